import { backInOut, call, delay, type Easing, fadeTo, sequence } from '../../../engine/actions/index.ts';
import { ClippingNode } from '../../../engine/ClippingNode.ts';
import { getDistance, type Point, type Rect, rectContains, type Size } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { host } from '../../../engine/host.ts';
import { inputDispatcher } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import { Node } from '../../../engine/Node.ts';
import { type ChildrenVisibility, fullCheckVisibility, linearVisibility } from './childrenVisibility.ts';
import { DIR_HORIZONTAL, DIR_NONE, DIR_VERTICAL, SCROLLS } from './directions.ts';
import { ScrollAction, type ScrollActionOptions } from './ScrollAction.ts';
import type { BarPadding, ScrollBarHandler } from './ScrollBarHandler.ts';
import { ScrollHandler, type ScrollHandlerOptions } from './ScrollHandler.ts';
import { ZoomHandler, type ZoomOptions } from './ZoomHandler.ts';

export { DIR_BOTH, DIR_HORIZONTAL, DIR_NONE, DIR_VERTICAL, SCROLLS } from './directions.ts';

/** The view never touches the visibility of the content's nodes. */
export const CHILDREN_VISIBILITY_NONE = 0;
/** For long lists that stand evenly along one axis: costs the same whatever their length. */
export const CHILDREN_VISIBILITY_LINEAR = 1;
export const CHILDREN_VISIBILITY_FULLCHECK = 2;

const strategies: Record<number, ChildrenVisibility> = {
  [CHILDREN_VISIBILITY_LINEAR]: linearVisibility,
  [CHILDREN_VISIBILITY_FULLCHECK]: fullCheckVisibility,
};

/** One of `SCROLLS`, a node of the content, or a point in the content's own space. */
export type ScrollTarget = number | Node | Point;

/** What a view scrolls. */
export type ScrollContent = Node & {
  /** Draws only what can be seen, by itself. */
  setVisibleRect?(rect: Rect): void;
  /** The nodes to hide out of sight; the children when not given. */
  visibilityCheckList?: readonly Node[];
  /** Its items or their places in reading order, where the nodes to hide have another one or come only when seen. */
  readonly listed?: readonly (Node | Point)[];
};

export interface ScrollOptions extends ScrollHandlerOptions {
  /** Bits of `DIR_…`; found from the sizes when not given. */
  direction?: number;
  childrenVisibility?: number;
  /** A margin around the visible area in which nodes stay shown. */
  childrenVisibilityPadding?: number;
  /** On unless switched off. */
  clipping?: boolean;
  scrollBarEnabled?: boolean;
  /** Lets the player zoom; the wheel zooms then. */
  zoom?: boolean | ZoomOptions;
  containerMovedListener?(): void;
}

export interface ScrollToOptions extends ScrollActionOptions {
  easing?: Easing;
  callback?(): void;
}

/** Where the player is in a list. In another shape of the screen the same item stands in the middle. */
interface ListPlace {
  /** From 0 at the beginning to 1 at the end. */
  share: number;
  /** The wide mode in which that was. */
  shape: number;
  /** Its number; none at both ends. */
  item: number;
}

interface Borders {
  min: Point;
  max: Point;
}

const ORIGIN: Point = { x: 0, y: 0 };

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** The parent of the bars. */
export class ScrollBarContainer extends Node {}

/**
 * A window onto one content node, which moves under the finger, the wheel, the bars and on request. Its position is
 * the container position: (0, 0) shows the middle of the content, a larger x more of its right, a larger y more of
 * its top.
 */
export class ScrollView extends ClippingNode {
  /** Boards have no bars: what makes them comes with the windows. */
  static createBars?: (scroll: ScrollView) => ScrollBarHandler;
  innerContent: ScrollContent | null = null;
  /** Carries the zoom, in the middle of the view. */
  readonly centerNode = new Node();
  barContainer?: ScrollBarContainer;
  barHandler?: ScrollBarHandler;
  scrollHandler!: ScrollHandler;
  zoomHandler?: ZoomHandler;
  zoom = 1;
  /** The lowest and the highest container position. */
  min: Point = ORIGIN;
  max: Point = ORIGIN;
  dir = DIR_NONE;
  /** A scroll action moves the content. */
  scrollActionRunning = false;
  onUpdatePositionListener: () => void = () => {};
  onUpdateZoomListener: () => void = () => {};
  readonly keeps = 'place';
  /** The player takes hold of the content, lets go of it, or turns the wheel. */
  onHandled: () => void = () => {};
  private roomBelow = 0;
  /** The wide mode for which it was made. The screen may have turned since. */
  private readonly shape = engineHooks.wideMode();
  /** Where a window that was built anew has put it. */
  private kept: { place: ListPlace; at: Point; since: number } | undefined;

  private readonly strategy: ChildrenVisibility | undefined;
  private visibilityCheckList: readonly Node[] = [];
  /** The nodes last counted as visible, and a spare set for the next count. */
  private seen = new Set<Node>();
  private spare = new Set<Node>();

  constructor(
    private readonly firstContent?: ScrollContent | null,
    readonly options: ScrollOptions = {},
  ) {
    super();
    this.strategy = strategies[options.childrenVisibility ?? CHILDREN_VISIBILITY_FULLCHECK];
  }

  override build(): void {
    const { clipping = true, scrollBarEnabled, zoom, mouseScroll } = this.options;
    this.clippingEnabled = clipping;
    this.setAnchorPoint2();
    this.addChild(this.centerNode);
    if (scrollBarEnabled !== false) this.addBars();
    // Made before the scroll handler, it is offered each touch first.
    if (zoom) this.zoomHandler = new ZoomHandler(this, zoom === true ? {} : zoom).listen();
    const options = { ...this.options, mouseScroll: !zoom && mouseScroll !== false };
    this.scrollHandler = new ScrollHandler(this, options).listen();
    if (this.firstContent) this.setInnerContent(this.firstContent);
    this.scheduleUpdate();
  }

  private addBars(): void {
    const container = this.addChild(new ScrollBarContainer(), 2);
    container.cascadeOpacity = true;
    container.opacity = 0;
    container.runAction(sequence(delay(0.3), fadeTo(0.3, 255)));
    this.barContainer = container;
    this.barHandler = ScrollView.createBars?.(this);
  }

  // ---- content and size

  isEmpty(): boolean {
    return !this.innerContent || this.innerContent.children.length === 0;
  }

  getInnerContainer(): ScrollContent | null {
    return this.innerContent;
  }

  override setContentSize(width: number, height: number): void;
  override setContentSize(size: Size): void;
  override setContentSize(width: number | Size, height?: number): void;
  override setContentSize(first: number | Size, second?: number): void {
    const { width, height } = this;
    super.setContentSize(first, second);
    if (width === this.width && height === this.height) return;
    this.barContainer?.setContentSize(this.width, this.height);
    this.centerNode.setPosition(this.width / 2, this.height / 2);
    if (!this.innerContent) return;
    this.calcBorders();
    this.scrollToPoint(this.getContainerPosition());
  }

  setInnerContent(content: ScrollContent): void {
    this.scrollHandler.stopAutoScroll();
    if (content !== this.innerContent) {
      this.innerContent?.removeFromParent();
      this.innerContent = content;
      this.centerNode.addChild(content);
    }
    // The whole list then moves as one group.
    content.renderGroup = true;
    content.setAnchorPoint2();
    content.setPositionRound(0, 0);
    this.visibilityCheckList = content.visibilityCheckList ?? content.children;
    if (this.width && this.height) {
      this.updateInnerContent();
      this.scrollToDefault();
    } else this.initChildrenVisibility();
  }

  /** To be called when the content has another size or other children. */
  updateInnerContent(): void {
    this.calcBorders();
    this.initChildrenVisibility();
    this.scrollToPoint(this.normalizePoint(this.getContainerPosition()));
  }

  // ---- borders

  calcBorders(): void {
    if (this.isEmpty()) {
      this.min = ORIGIN;
      this.max = ORIGIN;
      return;
    }
    const { min, max } = this.bordersAt(this.zoom);
    this.min = min;
    this.max = max;
    this.setDirection();
    this.barHandler?.reset();
  }

  /** The container positions that can be reached at that zoom. */
  bordersAt(zoom: number): Borders {
    const { width, height } = this.innerContent!;
    const x = Math.max(0, (width - this.width / zoom) / 2);
    const y = Math.max(0, (height - this.height / zoom) / 2);
    return { min: { x: 0 - x, y: 0 - y - this.roomBelow }, max: { x, y } };
  }

  /** Lets the view look so much farther down than the content reaches; with less, the content comes back. */
  setRoomBelow(room: number): void {
    this.roomBelow = room;
    this.calcBorders();
    this.scrollHandler.afterContainerMove();
  }

  private setDirection(): void {
    const { min, max } = this;
    const found = (min.y < max.y ? DIR_VERTICAL : 0) | (min.x < max.x ? DIR_HORIZONTAL : 0);
    this.dir = this.options.direction || found;
  }

  normalizePoint({ x, y }: Point, { min, max }: Borders = this): Point {
    return { x: clamp(x, min.x, max.x), y: clamp(y, min.y, max.y) };
  }

  /** The way from a container position back to the borders. */
  backInside(position: Point, borders: Borders = this): Point {
    const inside = this.normalizePoint(position, borders);
    return { x: inside.x - position.x, y: inside.y - position.y };
  }

  // ---- position

  getContainerPosition(): Point {
    const content = this.innerContent;
    return content ? { x: 0 - content.x, y: 0 - content.y } : { x: 0, y: 0 };
  }

  /** The point of the content in the middle of the view. */
  getCurrentPosition(): Point {
    return this.toContent(this.getContainerPosition());
  }

  /** How far the view is from the right and from the upper end, from 0 to 1; beyond the borders less or more. */
  getCurrentScroll(): Point {
    const { min, max } = this;
    const at = this.getContainerPosition();
    const share = (axis: 'x' | 'y') =>
      max[axis] > min[axis] ? (max[axis] - at[axis]) / (max[axis] - min[axis]) : 0;
    return { x: share('x'), y: share('y') };
  }

  private toContent({ x, y }: Point): Point {
    const { width, height } = this.innerContent ?? this;
    return { x: x + width / 2, y: y + height / 2 };
  }

  /** Every move of the content passes here. Places beyond the borders are accepted. */
  scrollToPoint({ x, y }: Point): void {
    this.innerContent?.setPosition(0 - x, 0 - y);
    this.updateVisibility();
    this.barHandler?.updatePos();
    this.options.containerMovedListener?.();
    this.onUpdatePositionListener();
  }

  scrollToDefault(): void {
    if (this.innerContent) this.scrollTo(SCROLLS.UPPER_LEFT);
  }

  /** The container position that shows the target in the middle, or at the padding from there. */
  targetToPoint(target: ScrollTarget, padding: Point = ORIGIN): Point {
    const { min, max } = this;
    if (typeof target === 'number') {
      if (target === SCROLLS.UPPER_LEFT) return { x: min.x + padding.x, y: max.y + padding.y };
      if (target === SCROLLS.LOWER_RIGHT) return { x: max.x + padding.x, y: min.y + padding.y };
      return { x: padding.x, y: padding.y };
    }
    const point =
      target instanceof Node && target.parent
        ? this.innerContent!.convertToNodeSpace(target.parent.convertToWorldSpace(target.getPosition()))
        : target;
    const middle = this.toContent(padding);
    return { x: point.x - middle.x, y: point.y - middle.y };
  }

  /** With a duration in seconds it takes that time. */
  scrollTo(target: ScrollTarget | null | undefined, duration?: number, options: ScrollToOptions = {}): void {
    const { callback = () => {}, easing = backInOut, padding } = options;
    if (target === null || target === undefined) {
      callback();
      return;
    }
    const point = this.normalizePoint(this.targetToPoint(target, padding));
    if (duration) {
      const move = new ScrollAction(point, { ...options, duration, targetPoint: true });
      this.runAction(sequence(move.easing(easing), call(callback)));
      return;
    }
    this.jumpTo(point);
    callback();
  }

  /** What moved the content until now would pull it away again. */
  private jumpTo(point: Point): void {
    this.stopScrollAction();
    this.scrollHandler.stopAutoScroll();
    this.scrollToPoint(point);
  }

  scrollBy(delta: Point, duration?: number, options?: ScrollToOptions): void {
    const { x, y } = this.getContainerPosition();
    this.scrollTo(this.toContent({ x: x + delta.x, y: y + delta.y }), duration, options);
  }

  /** Along the main axis: 0 shows the lower or left end, 100 the other one. */
  scrollToPercent(percent: number, duration?: number): void {
    const { min, max } = this;
    const share = clamp(percent, 0, 100) / 100;
    const point = this.getContainerPosition();
    if (this.dir & DIR_VERTICAL) point.y = min.y + (max.y - min.y) * share;
    else point.x = min.x + (max.x - min.x) * share;
    if (duration) this.runAction(new ScrollAction(point, { duration, targetPoint: true }).easing(backInOut));
    else this.jumpTo(point);
  }

  /** The least move that brings the node into the box, which is given in shares of the half view. */
  calcNodeDelta(node: Node, { visibleBox, zoom }: Pick<ScrollActionOptions, 'visibleBox' | 'zoom'>): Point {
    const { left = 1, right = 1, top = 1, bottom = 1 } = visibleBox ?? {};
    const isZoomed = this.zoomHandler !== undefined && zoom !== undefined;
    const at = isZoomed ? zoom : this.zoom;
    const halfWidth = this.width / 2 / at;
    const halfHeight = this.height / 2 / at;

    const box = node.getBoundingBox();
    const toCenter = (point: Point) =>
      this.centerNode.convertToNodeSpace(node.parent ? node.parent.convertToWorldSpace(point) : point);
    const lower = toCenter(box);
    const upper = toCenter({ x: box.x + box.width, y: box.y + box.height });

    const delta = {
      x: Math.max(0, upper.x - halfWidth * right) || Math.min(0, lower.x + halfWidth * left),
      y: Math.max(0, upper.y - halfHeight * top) || Math.min(0, lower.y + halfHeight * bottom),
    };
    const { x, y } = this.getContainerPosition();
    const borders = isZoomed && !this.isEmpty() ? this.bordersAt(at) : this;
    const back = this.backInside({ x: x + delta.x, y: y + delta.y }, borders);
    return { x: delta.x + back.x, y: delta.y + back.y };
  }

  /**
   * Scrolls on while something is dragged to the view's edge; called each frame. The zone begins at this percentage
   * of the way to the edge. Answers whether the content moved.
   */
  borderTouchScrollIteration(touch: Touch, step: number, zone: number): boolean {
    const { min, max, zoom } = this;
    const position = this.getContainerPosition();
    const place = this.centerNode.convertToNodeSpace(touch.location);
    const along = (at: number, half: number, from: number, least: number, most: number) => {
      const edge = (half / zoom) * (zone / 100);
      if (at < -edge) return Math.min(0, Math.max(-step / zoom, least - from));
      return at > edge ? Math.max(0, Math.min(step / zoom, most - from)) : 0;
    };
    const x = along(place.x, this.width / 2, position.x, min.x, max.x);
    const y = along(place.y, this.height / 2, position.y, min.y, max.y);
    if (x === 0 && y === 0) return false;
    this.scrollToPoint({ x: position.x + x, y: position.y + y });
    return true;
  }

  /** Nothing while the list itself is about to lead the player. Turned back, it stands exactly where it was. */
  get choice(): ListPlace | undefined {
    const { kept, mainAxis: axis, min, max } = this;
    const at = this.getContainerPosition();
    if (min[axis] === max[axis] || (kept?.at.x === at.x && kept.at.y === at.y)) return kept?.place;
    if (this.hasPlans()) return undefined;
    const share = (at[axis] - min[axis]) / (max[axis] - min[axis]);
    return {
      share: axis === 'y' ? 1 - share : share,
      shape: this.shape,
      item: share > 0 && share < 1 ? this.findMiddleItem() : -1,
    };
  }

  /** Until the player touches something, nothing leads him away from there. */
  set choice(place: ListPlace) {
    const { share, shape, item } = place;
    const target = shape === this.shape ? undefined : this.listItems()[item];
    this.stopAllActions();
    if (target) this.scrollTo(target);
    else this.scrollToPercent(100 * (this.mainAxis === 'y' ? 1 - share : share));
    this.kept = { place, at: this.getContainerPosition(), since: host.now() };
  }

  private get mainAxis(): 'x' | 'y' {
    return this.dir & DIR_VERTICAL ? 'y' : 'x';
  }

  /** What was drawn already stands in that order, and new content does not yet. */
  private listItems(): readonly (Node | Point)[] {
    this.innerContent?.sortChildren();
    return this.innerContent?.listed ?? this.visibilityCheckList;
  }

  private findMiddleItem(): number {
    const middle = this.getContainerPosition();
    const distances = this.listItems().map((item) => getDistance(this.targetToPoint(item), middle));
    return distances.length > 1 ? distances.indexOf(Math.min(...distances)) : -1;
  }

  isKept(): boolean {
    return this.kept !== undefined && this.kept.since >= inputDispatcher.lastTouchEnd;
  }

  // ---- moving by itself

  override update(seconds: number): void {
    super.update(seconds);
    this.scrollHandler.processAutoScroll(seconds);
  }

  stopScrollAction(): void {
    if (!this.scrollActionRunning) return;
    ScrollAction.freezeAll();
    this.scrollActionRunning = false;
    this.scrollHandler.afterContainerMove();
  }

  stopAutoScroll(): void {
    this.scrollHandler.stopAutoScroll();
    this.stopScrollAction();
  }

  /** Milliseconds of the glide or bounce under way, else 0. */
  getScrollTotalTime(): number {
    return this.scrollHandler.getScrollTotalTime();
  }

  setBarPadding(padding: BarPadding): void {
    this.barHandler?.setPadding(padding);
  }

  // ---- what can be seen

  /** The visible part of the content, in its own space. */
  getVisibleRect(): Rect {
    const width = this.width / this.zoom;
    const height = this.height / this.zoom;
    const middle = this.getCurrentPosition();
    return {
      x: Math.round(middle.x - width / 2),
      y: Math.round(middle.y - height / 2),
      width: Math.round(width),
      height: Math.round(height),
    };
  }

  isVisiblePoint(point: Point): boolean {
    return rectContains(this.getVisibleRect(), point);
  }

  /** Counts all nodes as visible, so that the next update hides those out of sight. */
  initChildrenVisibility(): void {
    if (this.strategy) this.seen = new Set(this.visibilityCheckList);
  }

  /** Shows the nodes that have come into sight and hides those that have left it. */
  updateVisibility(): void {
    const content = this.innerContent;
    content?.setVisibleRect?.(this.getVisibleRect());
    if (!this.strategy || this.isEmpty() || this.width + this.height === 0) return;
    const { seen: before, spare: now } = this;
    this.strategy(this, this.visibilityCheckList, now);
    for (const node of now) {
      if (node.beyondScroll) node.beyondScroll = false;
      if (!node.visible) node.visible = true;
    }
    for (const node of before) {
      if (now.has(node) || !this.isChecked(node)) continue;
      node.visible = false;
      node.beyondScroll = true;
    }
    before.clear();
    this.seen = now;
    this.spare = before;
  }

  /** A node may have been taken out of the list since. */
  private isChecked(node: Node): boolean {
    const list = this.visibilityCheckList;
    return list === this.innerContent!.children ? node.parent === this.innerContent : list.includes(node);
  }
}

engineHooks.isCropContainer = (node) => node instanceof ScrollView;
