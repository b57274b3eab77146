/*
 * Shows one job as an icon that can be tapped, dragged or asked for details. A tap gives the job
 * to the panel's unit. A drag lifts the icon out of its row into the map's animation layer, offers
 * the job to each unit found under the pointer, and puts the icon back at the end. A locked job
 * can still be explained, but it is neither given nor dragged. The remembered home links the start
 * of a drag to its end.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { easeIn, scaleTo } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { applyHover, applyInteractiveScale, onClick, onDrag } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { ACTION_HARVEST, type UnitAction } from '../components/UnitInfo.ts';
import { SPAWN } from '../game/events.ts';
import type { ResourceView } from './ResourceView.ts';

const DRAGGED = { scale: 1.3, seconds: 0.2 };

/** One job of a field or a building. A tap gives it to that unit; dragged, it goes to all units on its way. */
export class ResourceIcon extends Node {
  readonly adviceTarget = SPAWN;
  readonly adviceParent: ResourceView;
  /**
   * Set only from a successful lift until the icon is put back; undefined means that there is
   * nothing to undo.
   */
  private home: { parent: Node; place: Point } | undefined;

  constructor(
    readonly action: UnitAction,
    private readonly panel: ResourceView,
  ) {
    super();
    this.adviceParent = panel;
  }

  override build(): void {
    const { width, height, locked } = styles.ResourceIcon;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    // The picture is a child, so the opacity and colour of a locked icon must be passed down to
    // reach it.
    this.cascadeOpacity = true;
    this.cascadeColor = true;
    this.createAdviceIcon();
    // Decided once, while building: the handlers below keep this answer even if the action changes
    // later.
    const isLocked = Boolean(this.action.locked);
    if (isLocked) {
      this.opacity = locked.opacity;
      this.color = locked.color;
    }
    this.onMouseOver = () => {
      if (!isLocked) applyInteractiveScale(this);
      this.panel.showDetails(this);
    };
    this.onMouseOut = () => {
      if (!isLocked) applyInteractiveScale(this);
      this.panel.hideDetails(this);
    };
    // A finger has no way to leave like a mouse, so the end of a touch hides the details that a
    // long press brought up.
    this.onTouchEnded = () => this.onMouseOut?.();
    onClick(this, () => !isLocked && this.give(this.panel.unit), {
      ...{ swallowTouches: false, ignoreOnTouchMoved: true, ignoreScale: isLocked },
      onLongClick: () => this.onMouseOver?.(),
    });
    applyHover(this, { ignoreScale: isLocked });
    if (!isLocked) this.listenDrag();
  }

  /** Another picture of the job, which a hint carries to the unit. */
  createAdviceIcon(): Node {
    // Building the icon uses this too, for its own picture. Each call makes a new one and adds it
    // to the icon.
    const { width, height, maxScale } = styles.ResourceIcon;
    const { type, unit } = this.action;
    // A harvest, or a job without a unit to show, gets the common harvest picture.
    const picture =
      type === ACTION_HARVEST || !unit
        ? new Sprite(frame('merge', 'harvest_field'))
        : makeUnitImage(unit, { preferStatic: true, alignAnchorX: true });
    fitToBox(picture, { width, height, maxScale });
    this.addChild(picture).setPosition(width / 2, height / 2);
    return picture;
  }

  /** The first component that has a use for the job does it. */
  private give(unit: Unit): void {
    const { action } = this;
    // The search stops at the first component that accepts, so the order of components decides. If
    // none does, nothing happens.
    unit.components.find((component) => component.canAcceptAction?.(action))?.acceptAction?.(action);
  }

  private listenDrag(): void {
    onDrag(this, {
      swallowTouches: true,
      followPointer: true,
      onDragStart: () => this.lift(),
      onDragMove: ({ touch }) => this.passOver(touch),
      onDragEnd: () => this.putBack(),
    });
  }

  private lift(): boolean {
    const { game } = this.panel.unit;
    const view = game.map.getView();
    // Without a view of the map, without a parent, or while something else is dragged, the lift is
    // refused. Home then stays empty, and putting back does nothing.
    if (!view || !this.parent || game.map.dragging) return false;
    // Must come before the change of parent, which would overwrite both values.
    this.home = { parent: this.parent, place: this.getPosition() };
    this.replaceParentSamePlace(view.animations, { keepScale: true });
    this.runAction(scaleTo(DRAGGED.seconds, DRAGGED.scale).easing(easeIn(1)));
    game.map.setDragging(this.panel.unit);
    game.userStatus.reportUserAction();
    return true;
  }

  private passOver(touch: Touch): void {
    // Runs with each movement, so the same unit may be asked many times in one drag. It is up to
    // its components to refuse a job they can no longer take.
    const unit = this.panel.unit.game.map.getView()?.findTouchUnit(touch);
    if (unit) this.give(unit);
  }

  /** Its panel may have closed meanwhile, and then it leaves with it. */
  private putBack(): void {
    const { home } = this;
    if (!home) return;
    // Cleared first, so a second call returns at the check above.
    this.home = undefined;
    this.panel.unit.game.map.setDragging(undefined);
    // A drag shorter than 0.2 seconds ends while the icon is still growing, and the running action
    // would undo the scale set next.
    this.stopAllActions();
    this.setScale(1);
    if (home.parent.stopListeners) {
      this.removeFromParent();
      return;
    }
    // Changing the parent keeps the icon where it was dropped, so its old place in the row has to
    // be restored separately.
    this.replaceParentSamePlace(home.parent);
    this.setPosition(home.place);
  }
}
