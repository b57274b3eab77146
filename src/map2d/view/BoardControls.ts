import { styles } from '../../boot/base/styles.ts';
import type { Point } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { inputDispatcher, listenTouch } from '../../engine/input/dispatcher.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import type { TouchListener } from '../../engine/input/TouchListener.ts';
import { cancelPress, clickApplicable, isPressingOn, onClick } from '../../engine/listeners.ts';
import { mirvane } from '../../mirvane.ts';
import type { FogTile } from '../FogTile.ts';
import type { Unit } from '../Unit.ts';
import { GetPositionKey } from '../unitKeys.ts';
import { boardViews } from './boardViews.ts';
import type { Map2dView } from './Map2dView.ts';

/** The control under which flows of the interface allow the board. */
const CONTROL = 'map2d';
/** Points a second while a unit is held at the edge of the screen. */
const SCROLL_SPEED = 1500;
/** Where the edge begins, in per cent of the way there. */
const SCROLL_BORDER = 85;
/** Fingers that come down within this many milliseconds zoom, whatever lies below them. */
const PINCH_TIME = 150;
/** Milliseconds in which nobody sees that something is gone. */
const HASTE = 500;
const HALF_CELL = 0.5;
/** Before all that is drawn. */
const FIRST = -1;

interface Tap {
  touch: Touch;
  target: Unit | FogTile;
  hasMoved: boolean;
}

interface Drag {
  touch: Touch;
  unit: Unit;
  isDragging: boolean;
}

/**
 * Makes taps and drags of what touches the board. Each touch passes the tap, the drag and the closing of the panel in
 * this order, and the scrolling after them; a touch that the drag takes goes no further.
 */
export class BoardControls {
  private tap: Tap | undefined;
  private drag: Drag | undefined;
  /** The target has dealt with the touch as it began: nobody else may. */
  private isConsumed = false;
  private readonly dragListener: TouchListener;
  private readonly infoListener: TouchListener;
  private readonly listeners: readonly TouchListener[];

  constructor(private readonly view: Map2dView) {
    const tapListener = this.listenTap();
    this.dragListener = this.listenDrag();
    this.infoListener = this.listenInfo();
    this.listeners = [this.watchFingers(), tapListener, this.dragListener, this.infoListener];
    view.schedule((seconds) => this.scrollAtBorder(seconds));
    mirvane.meta?.registerControl(
      CONTROL,
      view.createListener((on: boolean) => this.toggle(on)),
    );
    view.map2d.on('stop', () => this.toggle(false), view);
  }

  /** A board whose game has stopped stays off. */
  toggle(on: boolean): void {
    const isOn = on && !this.view.map2d.stopped;
    for (const listener of this.listeners) listener.enabled = isOn;
    if (isOn) return;
    this.tap = undefined;
    this.cancelDrag();
  }

  /** What a finger holds, as long as it is there. */
  private get held(): Drag | undefined {
    if (this.drag && !this.drag.unit.isOnBoard()) this.drag = undefined;
    return this.drag;
  }

  private listenTap(): TouchListener {
    const { view } = this;
    return listenTouch(view.dynamicLayersViews, {
      // A bubble that is enlarged for a finger gives way to a unit that is seen there.
      getMiss: (touch) => (clickApplicable(view, touch) && view.findSeen(touch) ? 0 : undefined),
      onBegan: (touch) => {
        this.isConsumed = false;
        if (!clickApplicable(view, touch)) return false;
        const target = view.findTouchUnit(touch) ?? view.findTouchFog(touch);
        if (!target) return false;
        if ('onTouchBeginEvent' in target && target.onTouchBeginEvent()) {
          this.isConsumed = true;
          return false;
        }
        if (this.isTooLate(touch)) return false;
        this.tap = { touch, target, hasMoved: false };
        return true;
      },
      onMoved: (touch) => {
        // Also another finger: two that pan or zoom tap nothing.
        if (this.tap && isBeyondClick(touch)) this.tap.hasMoved = true;
      },
      onEnded: (touch) => {
        const { tap } = this;
        if (tap?.touch !== touch) return;
        this.tap = undefined;
        if (!tap.hasMoved && engineHooks.mayTakeInput(view)) tap.target.onClickEvent(touch);
      },
      onCancelled: (touch) => {
        if (this.tap?.touch === touch) this.tap = undefined;
      },
    });
  }

  /** It is meant for what has been collected there a moment ago, not for what stands behind. */
  private isTooLate(touch: Touch): boolean {
    const { collected } = this.view.map2d;
    const time = collected.get(GetPositionKey(this.view.getCellByTouch(touch))) ?? 0;
    return Math.abs(touch.startTime - time) < HASTE;
  }

  private listenDrag(): TouchListener {
    const { view } = this;
    return listenTouch(view, {
      swallow: true,
      onBegan: (touch) => {
        if (this.isConsumed) {
          this.isConsumed = false;
          return true;
        }
        if (!clickApplicable(view, touch) || this.beginsPinch(touch)) return false;
        // Another finger drops the unit where it hovers.
        const { held: drag } = this;
        if (drag?.isDragging) {
          this.drag = undefined;
          drag.unit.onDragEnd();
        }
        const unit = view.findTouchUnit(touch);
        if (!unit?.isMovable()) return false;
        this.drag = { touch, unit, isDragging: false };
        return true;
      },
      onMoved: (touch) => {
        const { held: drag } = this;
        if (drag?.touch !== touch) return;
        if (!drag.isDragging && isBeyondClick(touch) && drag.unit.onDragStart()) {
          drag.isDragging = true;
          // A hint or a lesson may be moving the board: from now on the player does.
          view.scroll?.stopScrollAction();
        }
        if (drag.isDragging) drag.unit.onDragMoveThrottled({ touch });
      },
      onEnded: (touch) => {
        const { held: drag } = this;
        if (drag?.touch !== touch) return;
        this.drag = undefined;
        if (!drag.isDragging) return;
        drag.unit.onDragMove({ touch });
        drag.unit.onDragEnd();
      },
      onCancelled: (touch) => {
        if (this.drag?.touch === touch) this.cancelDrag();
      },
    });
  }

  /** The second finger of a pinch; what the first one has taken hold of stays where it was. */
  private beginsPinch(touch: Touch): boolean {
    const first = inputDispatcher.listTouches().find((other) => other !== touch);
    if (!first || touch.startTime - first.startTime > PINCH_TIME) return false;
    const { drag } = this;
    if (drag?.touch === first) {
      if (this.hasLeftCell(first)) return false;
      this.cancelDrag();
      inputDispatcher.passOn(first, this.dragListener);
    }
    this.tap = undefined;
    return true;
  }

  /** Whatever stands on the board keeps its touches from it. */
  private watchFingers(): TouchListener {
    const listener = listenTouch(FIRST, {
      onBegan: () => true,
      onMoved: (touch) => {
        if (isBeyondClick(touch)) this.joinFingers();
      },
    });
    this.view.addCleaner(() => listener.remove());
    return listener;
  }

  /** Two fingers that move on the board zoom it, and what they have pressed there is not clicked. */
  private joinFingers(): void {
    const { view, infoListener } = this;
    const touches = inputDispatcher.listTouches().slice(0, 2);
    const pressing = touches.filter((touch) => isPressingOn(view, touch));
    if (touches.length < 2 || pressing.length === 0 || !engineHooks.mayTakeInput(view)) return;
    // A unit that one of them holds may be meant.
    if (this.held && !this.beginsPinch(touches[1]!)) return;
    if (!touches.every((touch) => pressing.includes(touch) || infoListener.touches.includes(touch))) return;
    this.tap = undefined;
    for (const touch of pressing) {
      cancelPress(touch);
      inputDispatcher.passOn(touch, this.dragListener);
    }
  }

  private hasLeftCell({ startLocation, location }: Touch): boolean {
    const [from, to] = [startLocation, location].map((place) =>
      this.view.getCellByCoordinates(this.view.convertToNodeSpace(place), true),
    ) as [Point, Point];
    return Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y)) > HALF_CELL;
  }

  private listenInfo(): TouchListener {
    const options = { swallowTouches: false, hearsAll: true, ignoreOnTouchMoved: true, ignoreScale: true };
    return onClick(this.view, () => boardViews.info.close(), options);
  }

  private cancelDrag(): void {
    const { held: drag } = this;
    this.drag = undefined;
    // A board that has stopped has let go of its units already.
    if (drag?.isDragging && !this.view.map2d.stopped) drag.unit.onDragCancel();
  }

  /** The board moves on under a finger that holds a unit at the edge of the screen. */
  private scrollAtBorder(seconds: number): void {
    const { held: drag } = this;
    const { scroll } = this.view;
    if (!drag?.isDragging || !scroll) return;
    const { touch, unit } = drag;
    if (scroll.borderTouchScrollIteration(touch, SCROLL_SPEED * seconds, SCROLL_BORDER))
      unit.onDragMoveThrottled({ touch });
  }
}

function isBeyondClick({ location, startLocation }: { location: Point; startLocation: Point }): boolean {
  const way = Math.abs(location.x - startLocation.x) + Math.abs(location.y - startLocation.y);
  return way > styles.UI.onClick.ignoreOnTouchMovedThreshold;
}
