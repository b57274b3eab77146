import type { Point, Rect } from '../../../engine/geometry.ts';
import { listenTouch } from '../../../engine/input/dispatcher.ts';
import { Node } from '../../../engine/Node.ts';
import { FingerView } from '../../../framework/ui/dialogues/FingerView.ts';
import { MinimalDialogue } from '../../../framework/ui/dialogues/MinimalDialogue.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { runPendingChangeSize } from '../../../framework/ui/windows/runPendingChangeSize.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { WINDOWS_ZORDER } from '../../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../../mirvane.ts';
import { type FingerPlace, type ForceConfig, NO_ELEMENT } from './forcesTable.ts';

/** Above the shade that lies over the other windows. */
const ZORDER = WINDOWS_ZORDER + 9;
/** Seconds between two looks whether the element is still there. */
const CHECK = 5;

export type ForcedElement = Node | typeof NO_ELEMENT;

interface MarkedNode extends Node {
  forceTarget?: boolean;
}

/** Lifts one element out of the dimmed screen, with a finger on it and a word about it. */
export class Force extends Window {
  override isForce = true;
  override pointsAtBars = true;
  private readonly element: Node | undefined;
  private home: Node | null = null;
  private holder: Node | undefined;
  /** Where it stands there; the bar itself may slide away meanwhile. */
  private place: Point = { x: 0, y: 0 };
  private finger: FingerView | undefined;

  constructor(
    element: ForcedElement,
    readonly forceConfig: ForceConfig,
    /** What the bubble keeps clear of besides the element. */
    private readonly rects: readonly Rect[] = [],
  ) {
    super();
    this.element = element === NO_ELEMENT ? undefined : element;
    this.zOrder = ZORDER;
  }

  override listBundles(): readonly string[] {
    return ['dialogues_minimal'];
  }

  override isUnderWay(): boolean {
    return true;
  }

  protected override onWindowLoaded(): void {
    const { element, forceConfig } = this;
    super.onWindowLoaded({
      name: `forcewindow${forceConfig.id ?? ''}`,
      closeButton: false,
      styles: { windowShowUpAnimation: { name: 'instant', force: true } },
    });
    this.freezeBars();
    const rects = element ? [...this.rects, element.getGlobalBoundingBox()] : this.rects;
    if (element) {
      this.lift(element);
      this.schedule(() => this.checkElement(), CHECK);
    }
    if (!element || forceConfig.closeByTouchInShadow) this.closeByTouch();
    this.speak(rects);
    // The bars are made anew, and whatever was lifted out of them has no place any more.
    const drop = () => {
      // Another one may point at what has taken its place.
      if (this.closed) return;
      mirvane.forces.dropRunningForce();
      // The scene has spared them until now, and the next force may come at once.
      runPendingChangeSize();
    };
    mirvane.eventBus.on('changeSceneSize', drop, this);
  }

  /** What it holds goes on taking touches when the window ends: the last one may still be under way. */
  override stop(): void {}

  /** Until it has gone, in whatever way. */
  private freezeBars(): void {
    const bars = [mirvane.toolbar, mirvane.sideBar];
    for (const bar of bars) bar.freezeUpdates();
    this.addCleaner(() => {
      for (const bar of bars) bar.unfreezeUpdates();
    });
  }

  private lift(element: Node): void {
    this.home = element.parent;
    this.place = element.getPosition();
    const holder = this.addChild(new Node(), 1);
    this.holder = holder;
    const scale = this.home!.adjustScaleTo(this);
    holder.setScale(scale.x, scale.y);
    element.replaceParentSamePlace(holder);
    const finger = read(this.forceConfig.finger);
    if (finger !== false) this.addFinger(element, finger);
  }

  private addFinger(element: Node, place: FingerPlace = {}): void {
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    const { x = 0, y = 0, startY, useForceTarget } = (isNarrow && place.mobile) || place;
    const target = useForceTarget ? findForceTarget(element) : element;
    const finger = this.addChild(FingerView.create(), 2);
    const follow = () => finger.setPosition(this.convertToNodeSpace(middleOf(target)));
    this.finger = finger;
    follow();
    finger.standardLoop({
      loops: 1,
      fadeInPosition: { x, y },
      fadeInStartPosition: startY === undefined ? undefined : { x: 0, y: startY },
      delayOnBeginAndFinish: true,
      onIterationFinish: follow,
    });
  }

  private speak(rects: readonly Rect[]): void {
    const { forceConfig } = this;
    const { person } = forceConfig;
    const text = read(forceConfig.text, forceConfig, this.element ?? NO_ELEMENT);
    if (!text) return;
    const bubble = MinimalDialogue.create({ text, person, rects, forcePosition: read(forceConfig.position) });
    this.addChild(bubble, 3);
    bubble.display();
  }

  private closeByTouch(): void {
    listenTouch(this, {
      onBegan: () => {
        if (mirvane.forces.isRunningForce()) mirvane.forces.closeRunningForce();
        return false;
      },
    });
  }

  private checkElement(): void {
    if (this.element?.parent !== this.holder || !this.element?.visible) mirvane.forces.closeRunningForce();
  }

  /** It comes again when its pictures are there. */
  protected override onMissed(): void {}

  /** Whoever waits for its end goes on. */
  override deleteSelf(): void {
    this.putBack();
    super.deleteSelf();
    mirvane.forces.dropRunningForce();
  }

  override onClose(): void {
    this.putBack();
  }

  /** Unless somebody else has taken it meanwhile. */
  private putBack(): void {
    const { element, home, holder, place } = this;
    this.finger?.removeFromParent();
    if (!element || element.parent !== holder) return;
    if (home?.isRunning) {
      element.replaceParent(home);
      element.setPosition(place);
    } else element.removeFromParent();
  }
}

/** What a table says, or the function that stands there. */
function read<Value, Given extends unknown[]>(
  value: Value | ((...given: Given) => Value),
  ...given: Given
): Value {
  return typeof value === 'function' ? (value as (...given: Given) => Value)(...given) : value;
}

function middleOf(node: Node) {
  return node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 });
}

/** Level by level, the first part that is marked; else the element itself. */
function findForceTarget(element: Node): Node {
  const nodes: MarkedNode[] = [element];
  for (const node of nodes) {
    if (node.forceTarget) return node;
    nodes.push(...node.children);
  }
  return element;
}
