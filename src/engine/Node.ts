import type { Action } from './actions/Action.ts';
import { actionManager } from './actions/ActionManager.ts';
import { type Color, WHITE } from './Color.ts';
import { addCleaner, runCleaners } from './cleaners.ts';
import type { Point, Rect, Size } from './geometry.ts';
import { rectContains } from './geometry.ts';
import { engineHooks } from './hooks.ts';
import { inputDispatcher } from './input/dispatcher.ts';
import type { Listener } from './input/Listener.ts';
import { type Coordinate, type PositionSpec, resolveCoordinate, resolveSpec } from './position.ts';
import type { View } from './render/Painter.ts';
import type { Scene } from './Scene.ts';
import { scheduler } from './Scheduler.ts';
import { sortBeforeDrawing, stage, visitBeforeDrawing } from './stage.ts';
import { type Matrix, multiply, rectThrough, through, throughInverse } from './transform.ts';
import { throwAsync } from './util/throwAsync.ts';

const OFF_STAGE = 0;
const ENTERED = 1;
const ON_STAGE = 2;
const LEAVING = 3;

const RADIANS = Math.PI / 180;
/** Where a point lies in the space of a node that is scaled to nothing: inside of no rectangle. */
const FAR = Number.MAX_SAFE_INTEGER;
/** What is paler lets be seen, and touched, what lies behind it. */
const SEE_THROUGH = 128;

/** @internal How many nodes have got a parent so far. */
export let additions = 0;

/**
 * One element of the picture tree. Its own space has its origin at the lower left of its content rectangle, y
 * points up, rotation is in degrees and clockwise; its position is where its anchor lies in its parent's space.
 *
 * Constructors only construct: a widget makes its content in `build`, which `create` calls.
 */
export class Node {
  name = '';
  /** The one live list, in drawing order once the frame is drawn. */
  readonly children: Node[] = [];
  parent: Node | null = null;

  /** True from the start of the exit, or from the clean-up, until the next enter has finished. */
  stopListeners = false;
  /** A position that waits for a parent; applied at each adding. */
  declare alignment?: PositionSpec;
  /** The resting scale of a node that is growing or pulsing; 0 counts as not set. */
  declare baseScale?: number;
  declare baseScaleX?: number;
  declare baseScaleY?: number;
  /** The resource bundles that a scene or window was built for. */
  declare bundles?: readonly string[];
  declare preferredBundles?: readonly string[];
  /** The resting place that some views keep before they move a node. */
  declare originalPosition?: Point;
  declare hideHandler?: { initialize(): void; originalPosition?: Point };
  declare private cropContainer?: Node | null;
  /** Hidden by its scroll view because it is out of sight. */
  declare beyondScroll?: boolean;

  /** What takes a press and the mouse, in the node's own space; by default the content rectangle. */
  declare clickRect?: Rect;
  /** The lower left corner of the press and mouse rectangles where they have the node's size. */
  declare clickPosition?: Point;
  declare hoverPosition?: Point;
  /** Keeps its size when it is pressed or hovered. */
  declare ignoreScale?: boolean;
  /** While a click listener holds a touch. */
  declare isTouchBegan?: boolean;
  declare lastClickTime?: number;
  declare mouseOver?: boolean;
  declare hoverListener?: Listener;

  /** What draws this node, while it has been on screen. */
  view: View | null = null;
  /** What draws the node's own picture: the view itself as long as the node has no children. */
  picture: View | null = null;
  /** Texts in it are drawn for so many times the screen's pixels: it is mostly seen enlarged. */
  declare nearness?: number;

  private life = OFF_STAGE;
  /** @internal Orders children of one z-order. */
  addedAt = 0;
  private unsorted = false;
  private wantsVisit = false;
  private isGray = false;
  private isRenderGroup = false;
  private isVisible = true;
  private z = 0;
  private positionX = 0;
  private positionY = 0;
  private ownScaleX = 1;
  private ownScaleY = 1;
  private ownFeedback = 1;
  private ownRotationX = 0;
  private ownRotationY = 0;
  private ownAnchorX = 0;
  private ownAnchorY = 0;
  private ownWidth = 0;
  private ownHeight = 0;
  private ownOpacity = 255;
  private ownColor = WHITE;
  private opacityCascades = false;
  private colorCascades = false;

  static create<A extends unknown[], T extends Node>(this: new (...args: A) => T, ...args: NoInfer<A>): T {
    const node = new this(...args);
    node.build();
    return node;
  }

  /** Names what draws the node's own picture; plain nodes have none. */
  get pictureKind(): string | undefined {
    return undefined;
  }

  /** Makes the content of a widget; the fields of the subclass exist by now. */
  build(): void {}

  // ---- place

  get x(): number {
    return this.positionX;
  }

  set x(value: number) {
    this.positionX = value;
    if (this.view !== null) this.view.position.x = value;
  }

  get y(): number {
    return this.positionY;
  }

  set y(value: number) {
    this.positionY = value;
    if (this.view !== null) this.view.position.y = value;
  }

  setPosition(x: number, y: number): void;
  setPosition(point: Point): void;
  setPosition(x: number | Point, y?: number): void {
    if (typeof x === 'number') {
      this.positionX = x;
      this.positionY = y!;
    } else {
      this.positionX = x.x;
      this.positionY = x.y;
    }
    if (this.view !== null) this.view.position.set(this.positionX, this.positionY);
  }

  getPosition(): Point {
    return { x: this.positionX, y: this.positionY };
  }

  get scaleX(): number {
    return this.ownScaleX;
  }

  set scaleX(value: number) {
    this.setScale(value, this.ownScaleY);
  }

  get scaleY(): number {
    return this.ownScaleY;
  }

  set scaleY(value: number) {
    this.setScale(this.ownScaleX, value);
  }

  setScale(scaleX: number, scaleY = scaleX): void {
    this.ownScaleX = scaleX;
    this.ownScaleY = scaleY;
    if (this.view !== null) this.view.scale.set(scaleX * this.ownFeedback, scaleY * this.ownFeedback);
  }

  /** What it answers to a press, the mouse or a gift: a factor on top of its scale, 1 at rest. */
  get feedback(): number {
    return this.ownFeedback;
  }

  set feedback(factor: number) {
    this.ownFeedback = factor;
    this.setScale(this.ownScaleX, this.ownScaleY);
  }

  /** The one scale of both axes; a mirrored or stretched node has none. */
  getScale(): number {
    if (this.ownScaleX !== this.ownScaleY)
      throw new Error(`getScale: the scales differ, ${this.ownScaleX} and ${this.ownScaleY}`);
    return this.ownScaleX;
  }

  /** A uniform scale, or a list of them by wide mode. */
  setScale2(scale: number | readonly number[]): void {
    this.setScale(typeof scale === 'number' ? scale : scale[engineHooks.wideMode()]!);
  }

  get rotation(): number {
    return this.ownRotationX;
  }

  set rotation(degrees: number) {
    this.setRotation(degrees, degrees);
  }

  get rotationX(): number {
    return this.ownRotationX;
  }

  set rotationX(degrees: number) {
    this.setRotation(degrees, this.ownRotationY);
  }

  get rotationY(): number {
    return this.ownRotationY;
  }

  set rotationY(degrees: number) {
    this.setRotation(this.ownRotationX, degrees);
  }

  private setRotation(x: number, y: number): void {
    this.ownRotationX = x;
    this.ownRotationY = y;
    if (this.view !== null) this.writeRotation(this.view);
  }

  get anchorX(): number {
    return this.ownAnchorX;
  }

  set anchorX(value: number) {
    this.setAnchorPoint(value, this.ownAnchorY);
  }

  get anchorY(): number {
    return this.ownAnchorY;
  }

  set anchorY(value: number) {
    this.setAnchorPoint(this.ownAnchorX, value);
  }

  setAnchorPoint(x: number, y: number): void;
  setAnchorPoint(point: Point): void;
  setAnchorPoint(x: number | Point, y?: number): void {
    if (typeof x === 'number') {
      this.ownAnchorX = x;
      this.ownAnchorY = y!;
    } else {
      this.ownAnchorX = x.x;
      this.ownAnchorY = x.y;
    }
    if (this.view !== null) this.writePivot(this.view);
  }

  getAnchorPoint(): Point {
    return { x: this.ownAnchorX, y: this.ownAnchorY };
  }

  /** Where the anchor lies in the node's own space. */
  protected anchorPlaceX(): number {
    return this.ownAnchorX * this.ownWidth;
  }

  protected anchorPlaceY(): number {
    return this.ownAnchorY * this.ownHeight;
  }

  /** The anchor, moved to the nearest whole point of the content rectangle. */
  setAnchorPoint2(x = 0.5, y = 0.5): void {
    const { ownWidth: width, ownHeight: height } = this;
    this.setAnchorPoint(
      width > 0 ? Math.round(width * x) / width : x,
      height > 0 ? Math.round(height * y) / height : y,
    );
  }

  get width(): number {
    return this.ownWidth;
  }

  get height(): number {
    return this.ownHeight;
  }

  getContentSize(): Size {
    return { width: this.ownWidth, height: this.ownHeight };
  }

  /** Every resize passes here: widgets override it. */
  setContentSize(width: number, height: number): void;
  setContentSize(size: Size): void;
  setContentSize(width: number | Size, height?: number): void;
  setContentSize(width: number | Size, height?: number): void {
    if (typeof width === 'number') {
      this.ownWidth = width;
      this.ownHeight = height!;
    } else {
      this.ownWidth = width.width;
      this.ownHeight = width.height;
    }
    if (this.view !== null) {
      this.writePivot(this.view);
      if (this.picture !== null) stage.painter!.updatePicture(this);
    }
  }

  /** For constructors, where `setContentSize` of a subclass must not run yet. */
  protected initContentSize(width: number, height: number): void {
    this.ownWidth = width;
    this.ownHeight = height;
  }

  /** The size with both sides rounded to even whole numbers; a list is taken by wide mode. */
  setContentSize2(width: number, height: number): void;
  setContentSize2(size: Size | readonly Size[]): void;
  setContentSize2(width: number | Size | readonly Size[], height?: number): void {
    if (typeof width === 'number') {
      this.setContentSize(even(width), even(height!));
      return;
    }
    const size = isList(width) ? width[engineHooks.wideMode()]! : width;
    this.setContentSize(even(size.width), even(size.height));
  }

  /**
   * Places the node at a described place or two coordinates, rounded down. Without a parent to refer to, it waits
   * in `alignment` and nothing moves.
   */
  setPositionRound(x: Coordinate, y: Coordinate, box?: Rect): void;
  setPositionRound(spec: PositionSpec, box?: Rect): void;
  setPositionRound(first: Coordinate | PositionSpec, second?: Coordinate | Rect, third?: Rect): void {
    const { spec, place, box } = resolveSpec(first, second, third);
    const point = this.resolvePlace(place.x, place.y, box);
    if (point) this.setPosition(point);
    else this.alignment = spec;
  }

  /** Puts the children whose places waited in `alignment` there again, after this node has changed its size. */
  alignChildren(): void {
    for (const child of this.children) if (child.alignment) child.setPositionRound(child.alignment);
  }

  /** Where `setPositionRound` would put the node; nothing while that depends on a parent to come. */
  calculatePositionRound(x: Coordinate, y: Coordinate, box?: Rect): Point | undefined;
  calculatePositionRound(spec: PositionSpec, box?: Rect): Point | undefined;
  calculatePositionRound(
    first: Coordinate | PositionSpec,
    second?: Coordinate | Rect,
    third?: Rect,
  ): Point | undefined {
    const { place, box } = resolveSpec(first, second, third);
    return this.resolvePlace(place.x, place.y, box);
  }

  private resolvePlace(x: Coordinate, y: Coordinate, box?: Rect): Point | undefined {
    const reference = box ?? this.parent;
    if (typeof x !== 'number') {
      if (!reference) return undefined;
      x = this.calculateCoordinate(x, 'x', reference.width, box?.x);
    }
    if (typeof y !== 'number') {
      if (!reference) return undefined;
      y = this.calculateCoordinate(y, 'y', reference.height, box?.y);
    }
    return { x: Math.floor(x), y: Math.floor(y) };
  }

  calculateCoordinate(
    coordinate: Exclude<Coordinate, number>,
    axis: 'x' | 'y',
    length: number,
    base = 0,
  ): number {
    const extent =
      axis === 'x' ? this.ownWidth * Math.abs(this.ownScaleX) : this.ownHeight * Math.abs(this.ownScaleY);
    const anchor = axis === 'x' ? this.ownAnchorX : this.ownAnchorY;
    return resolveCoordinate(coordinate, axis, length, base, extent, anchor);
  }

  // ---- spaces

  private localMatrix(
    scaleX = this.ownScaleX * this.ownFeedback,
    scaleY = this.ownScaleY * this.ownFeedback,
  ): Matrix {
    let a = scaleX;
    let b = 0;
    let c = 0;
    let d = scaleY;
    if (this.ownRotationX !== 0 || this.ownRotationY !== 0) {
      const x = -this.ownRotationX * RADIANS;
      const y = -this.ownRotationY * RADIANS;
      a = Math.cos(y) * scaleX;
      b = Math.sin(y) * scaleX;
      c = -Math.sin(x) * scaleY;
      d = Math.cos(x) * scaleY;
    }
    const pivotX = this.anchorPlaceX();
    const pivotY = this.anchorPlaceY();
    return {
      a,
      b,
      c,
      d,
      x: this.positionX - a * pivotX - c * pivotY,
      y: this.positionY - b * pivotX - d * pivotY,
    };
  }

  private localMatrixAtRest(): Matrix {
    const { baseScale } = this;
    return this.localMatrix(
      this.baseScaleX || baseScale || this.ownScaleX,
      this.baseScaleY || baseScale || this.ownScaleY,
    );
  }

  /** From the node's own space into the world. */
  worldMatrix(): Matrix {
    const matrix = this.localMatrix();
    return this.parent ? multiply(this.parent.worldMatrix(), matrix) : matrix;
  }

  convertToWorldSpace(point: Point = { x: 0, y: 0 }): Point {
    return through(this.worldMatrix(), point);
  }

  convertToNodeSpace(worldPoint: Point): Point {
    return throughInverse(this.worldMatrix(), worldPoint) ?? { x: FAR, y: FAR };
  }

  /** The content rectangle in the parent's space, at the resting scale: a pressed node reports its calm box. */
  getBoundingBox(): Rect {
    return rectThrough(this.localMatrixAtRest(), this.ownWidth, this.ownHeight);
  }

  getBoundingBoxToWorld(): Rect {
    return this.getGlobalBoundingBox();
  }

  /** The content rectangle in world space, at the current scale. */
  getGlobalBoundingBox(): Rect {
    return rectThrough(this.worldMatrix(), this.ownWidth, this.ownHeight);
  }

  /**
   * From the node's own space into the world, as it will be when the node and all above it have come to rest. What hides
   * for a while rests where it is seen.
   */
  protected restingMatrix(): Matrix {
    const matrix = this.localMatrixAtRest();
    const place = this.hideHandler?.originalPosition;
    if (place) {
      matrix.x += place.x - this.positionX;
      matrix.y += place.y - this.positionY;
    }
    return this.parent ? multiply(this.parent.restingMatrix(), matrix) : matrix;
  }

  /** The content rectangle in world space, however the node is still growing or on its way. */
  getRestingBox(): Rect {
    return rectThrough(this.restingMatrix(), this.ownWidth, this.ownHeight);
  }

  getCenterPos(): Point {
    const box = this.getBoundingBox();
    return { x: Math.round(box.x + box.width / 2), y: Math.round(box.y + box.height / 2) };
  }

  /** Another node's resting place in the space of this node's parent. */
  getRelativeCoordinates(node: Node): Point {
    const place = node.hideHandler?.originalPosition ?? node.originalPosition ?? node.getPosition();
    return this.parent!.convertToNodeSpace(node.parent!.convertToWorldSpace(place));
  }

  hasTouch(touch: { location: Point }): boolean {
    if (!this.isVisible) return false;
    const content = { x: 0, y: 0, width: this.ownWidth, height: this.ownHeight };
    return rectContains(content, this.convertToNodeSpace(touch.location));
  }

  /** Whether the node or one of its children hides what lies behind that point of the world. */
  hides(point: Point): boolean {
    if (!this.isVisible || this.ownOpacity < SEE_THROUGH) return false;
    return this.isOpaqueAt(point) || this.children.some((child) => child.hides(point));
  }

  protected isOpaqueAt(_point: Point): boolean {
    return false;
  }

  static GetHierarchyScale(node?: Node | null): Point {
    const scale = { x: 1, y: 1 };
    for (let each = node; each; each = each.parent) {
      scale.x *= each.ownScaleX;
      scale.y *= each.ownScaleY;
    }
    return scale;
  }

  static GetHierarchyRotation(node?: Node | null): Point {
    const rotation = { x: 0, y: 0 };
    for (let each = node; each; each = each.parent) {
      rotation.x += each.ownRotationX;
      rotation.y += each.ownRotationY;
    }
    return rotation;
  }

  /** The scale that keeps the node's size on screen under another parent. */
  adjustScaleTo(parent: Node): Point {
    const own = Node.GetHierarchyScale(this);
    const other = Node.GetHierarchyScale(parent);
    return {
      x: other.x === 0 ? this.ownScaleX : own.x / other.x,
      y: other.y === 0 ? this.ownScaleY : own.y / other.y,
    };
  }

  adjustRotationTo(parent: Node): Point {
    const own = Node.GetHierarchyRotation(this);
    const other = Node.GetHierarchyRotation(parent);
    return { x: own.x - other.x, y: own.y - other.y };
  }

  // ---- tree

  get zOrder(): number {
    return this.z;
  }

  set zOrder(value: number) {
    if (value === this.z) return;
    this.z = value;
    this.parent?.orderChanged();
  }

  addChild<T extends Node>(child: T, zOrder?: number): T {
    if (child.parent) throw new Error('addChild: the node already has a parent');
    for (let node: Node | null = this; node; node = node.parent)
      if (node === child) throw new Error('addChild: a node cannot stand inside itself');
    if (zOrder !== undefined) child.z = zOrder;
    child.parent = this;
    child.addedAt = ++additions;
    const last = this.children[this.children.length - 1];
    this.children.push(child);
    if (this.view !== null && (child.isVisible || child.view !== null)) {
      const wasShown = child.view !== null;
      stage.painter!.addChild(this, child);
      if (wasShown) child.updateShade(true);
    }
    if (child.z < 0 || (last !== undefined && last.z > child.z)) this.orderChanged();
    else if (this.life !== OFF_STAGE) inputDispatcher.orderChanged();
    if (this.life === ENTERED || this.life === ON_STAGE) child.enterStage();
    if (child.alignment !== undefined) child.setPositionRound(child.alignment);
    if (child.hideHandler !== undefined) child.hideHandler.initialize();
    return child;
  }

  /** Without clean-up the child keeps its actions, timers and listeners and takes them up when added again. */
  removeChild(child: Node, cleanup = true): void {
    if (child.parent !== this) return;
    child.leaveStage();
    // A callback of the exit may have removed the child already.
    if (child.parent === this) this.detach(child);
    if (cleanup && !child.parent) {
      child.cleanup();
      stage.painter?.release(child);
    }
  }

  private detach(child: Node): void {
    const { children } = this;
    const last = children.length - 1;
    // Quicker than `splice` where thousands follow.
    for (let i = this.indexOf(child); i < last; i++) children[i] = children[i + 1]!;
    children.length = last;
    child.parent = null;
    if (child.view !== null) stage.painter!.removeChild(child);
    if (this.life !== OFF_STAGE) inputDispatcher.orderChanged();
  }

  /** Layers hold thousands of children: while they are in order, the place is found by halving. */
  private indexOf(child: Node): number {
    if (this.unsorted) return this.children.indexOf(child);
    let low = 0;
    let high = this.children.length - 1;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (inDrawingOrder(this.children[middle]!, child) < 0) low = middle + 1;
      else high = middle;
    }
    return low;
  }

  removeFromParent(cleanup = true): void {
    this.parent?.removeChild(this, cleanup);
  }

  removeAllChildren(cleanup = true): void {
    for (const child of this.children.slice().reverse()) this.removeChild(child, cleanup);
  }

  /** A hidden branch is made ready when there is time, or when it is first shown. */
  showLate(child: Node): void {
    stage.painter!.addChild(this, child);
    if (child !== this.children[this.children.length - 1] || child.z < 0) this.sortLater();
  }

  private orderChanged(): void {
    if (this.life !== OFF_STAGE) inputDispatcher.orderChanged();
    this.sortLater();
  }

  private sortLater(): void {
    if (this.unsorted) return;
    this.unsorted = true;
    sortBeforeDrawing(this);
  }

  /** Puts the children into drawing order; done before each drawing where an order changed. */
  sortChildren(): void {
    if (!this.unsorted) return;
    this.unsorted = false;
    this.children.sort(inDrawingOrder);
    if (this.view !== null) stage.painter!.sortChildren(this);
  }

  /** Moves the node to another parent; its actions, timers and listeners go on. */
  replaceParent(parent: Node): void {
    this.removeFromParent(false);
    parent.addChild(this);
  }

  /** Moves the node to another parent and keeps its place on screen. */
  replaceParentSamePlace(parent: Node, options: { keepScale?: boolean; keepRotation?: boolean } = {}): void {
    if (options.keepScale) {
      const scale = this.adjustScaleTo(parent);
      this.setScale(scale.x, scale.y);
    }
    if (options.keepRotation) {
      const rotation = this.adjustRotationTo(parent);
      this.setRotation(rotation.x, rotation.y);
    }
    const place = this.parent!.convertToWorldSpace(this.getPosition());
    const point = throughInverse(parent.worldMatrix(), place) ?? this.getPosition();
    this.replaceParent(parent);
    this.setPosition(point);
  }

  performRecursive(func: (node: Node) => void): void {
    const stack: Node[] = [this];
    for (let node = stack.pop(); node; node = stack.pop()) {
      func(node);
      for (const child of node.children) stack.push(child);
    }
  }

  /** The scene that is this node's topmost ancestor, on stage or not. */
  getScene(): Scene | null {
    return this.root().asScene();
  }

  private root(): Node {
    let node: Node = this;
    while (node.parent) node = node.parent;
    return node;
  }

  protected asScene(): Scene | null {
    return null;
  }

  /** The nearest scroll view around the node, itself included. */
  getCropContainer(): Node | null {
    if (this.cropContainer === undefined) {
      let node: Node | null = this;
      while (node && !engineHooks.isCropContainer(node)) node = node.parent;
      this.cropContainer = node;
    }
    return this.cropContainer;
  }

  /** The bundles whose copy of a shared picture this node should show. */
  getPreferredBundles(): readonly string[] | undefined {
    if (!this.bundles) return this.parent?.getPreferredBundles();
    this.preferredBundles ??= this.bundles.flatMap((bundle) => engineHooks.injectTo(bundle));
    return this.preferredBundles;
  }

  // ---- look

  get visible(): boolean {
    return this.isVisible;
  }

  set visible(value: boolean) {
    this.isVisible = value;
    if (this.view !== null) this.view.visible = value;
    else if (value && this.parent !== null && this.parent.view !== null) this.parent.showLate(this);
  }

  /** Visible with all its ancestors, in the running scene. */
  isDisplayed(): boolean {
    let node: Node = this;
    while (node.isVisible && node.parent) node = node.parent;
    return node.isVisible && node === stage.scene;
  }

  get opacity(): number {
    return this.ownOpacity;
  }

  set opacity(value: number) {
    if (value === this.ownOpacity) return;
    this.ownOpacity = value;
    this.updateShade(this.opacityCascades);
  }

  get color(): Color {
    return this.ownColor;
  }

  set color(value: Color) {
    if (value === this.ownColor) return;
    this.ownColor = value;
    this.updateShade(this.colorCascades);
  }

  /** Whether the children fade with this node. */
  get cascadeOpacity(): boolean {
    return this.opacityCascades;
  }

  set cascadeOpacity(value: boolean) {
    if (value === this.opacityCascades) return;
    this.opacityCascades = value;
    this.updateShade(true);
  }

  /** Whether the children are tinted with this node. */
  get cascadeColor(): boolean {
    return this.colorCascades;
  }

  set cascadeColor(value: boolean) {
    if (value === this.colorCascades) return;
    this.colorCascades = value;
    this.updateShade(true);
  }

  setCascadeOpacityEnabledRecursively(value: boolean): void {
    this.performRecursive((node) => {
      node.cascadeOpacity = value;
    });
  }

  setRecCascadeColorEnabled(): void {
    this.performRecursive((node) => {
      node.cascadeColor = true;
    });
  }

  /** The opacity that is seen, 0 to 255. */
  getShownOpacity(): number {
    let opacity = this.ownOpacity;
    for (let node = this.parent; node?.opacityCascades; node = node.parent)
      opacity = (opacity * node.ownOpacity) / 255;
    return Math.min(Math.max(opacity, 0), 255);
  }

  getShownColor(): Color {
    if (!this.parent?.colorCascades) return this.ownColor;
    const shown = this.ownColor.clone();
    for (let node: Node | null = this.parent; node?.colorCascades; node = node.parent) {
      shown.r = (shown.r * node.ownColor.r) / 255;
      shown.g = (shown.g * node.ownColor.g) / 255;
      shown.b = (shown.b * node.ownColor.b) / 255;
    }
    return shown;
  }

  /** Draws the node in its shown colour and opacity, which its parents may have changed. */
  updateShade(withChildren: boolean): void {
    if (this.view === null) return;
    if (this.picture !== null) stage.painter!.updateShade(this);
    if (!withChildren) return;
    for (const child of this.children) child.updateShade(child.opacityCascades || child.colorCascades);
  }

  /** Shows the node's own picture, not its children, in shades of grey. */
  setGray(on: boolean): void {
    if (on === this.isGray) return;
    this.isGray = on;
    if (this.picture !== null) stage.painter!.updateGray(this);
  }

  get gray(): boolean {
    return this.isGray;
  }

  /** A large layer that moves as a whole is drawn much cheaper as a group of its own. */
  get renderGroup(): boolean {
    return this.isRenderGroup;
  }

  set renderGroup(value: boolean) {
    if (value === this.isRenderGroup) return;
    this.isRenderGroup = value;
    if (this.view !== null) stage.painter!.updateRenderGroup(this);
  }

  /** Looks up again what the node shows by a link: its ancestors now say which bundles it should come from. */
  protected refreshLinks(): void {}

  /** Subclasses call this when something changed that their own picture shows. */
  protected updatePicture(): void {
    if (this.picture !== null) stage.painter!.updatePicture(this);
  }

  /** Gives a new view all numbers that the setters keep up to date from now on. */
  writeTransform(view: View): void {
    view.position.set(this.positionX, this.positionY);
    const { ownScaleX, ownScaleY, ownFeedback } = this;
    if (ownScaleX !== 1 || ownScaleY !== 1 || ownFeedback !== 1)
      view.scale.set(ownScaleX * ownFeedback, ownScaleY * ownFeedback);
    if (this.ownRotationX !== 0 || this.ownRotationY !== 0) this.writeRotation(view);
    this.writePivot(view);
    if (!this.isVisible) view.visible = false;
  }

  private writeRotation(view: View): void {
    view.rotation = -this.ownRotationX * RADIANS;
    const skew = (this.ownRotationX - this.ownRotationY) * RADIANS;
    if (skew !== 0 || view.skew.y !== 0) view.skew.y = skew;
  }

  private writePivot(view: View): void {
    const x = this.anchorPlaceX();
    const y = this.anchorPlaceY();
    if (x !== 0 || y !== 0 || view.pivot.x !== 0 || view.pivot.y !== 0) view.pivot.set(x, y);
  }

  // ---- life

  /** On stage: in the running scene, from its enter to its exit. */
  get isRunning(): boolean {
    return this.life !== OFF_STAGE;
  }

  /** The node came on stage with all its children. */
  onEnter(): void {}

  /** The whole branch has entered; callbacks of this node work from now on. */
  onEnterTransitionDidFinish(): void {}

  /** The node is about to leave; its callbacks are silent from now on. */
  onExitTransitionDidStart(): void {}

  onExit(): void {}

  /** Called each frame once `scheduleUpdate` has asked for it. */
  update(_seconds: number): void {}

  /** Called before each drawing while the node is displayed and `needsVisit` is set. */
  visit(): void {}

  get needsVisit(): boolean {
    return this.wantsVisit;
  }

  set needsVisit(value: boolean) {
    this.wantsVisit = value;
    if (this.life !== OFF_STAGE) visitBeforeDrawing(this, value);
  }

  /** For the tree and the director: brings the branch on stage. */
  enterStage(): void {
    this.enter();
    this.finishEnter();
  }

  /** For the tree and the director: takes the branch off the stage. */
  leaveStage(): void {
    if (this.life === OFF_STAGE) return;
    this.startExit();
    this.exit();
  }

  private enter(): void {
    if (this.life !== OFF_STAGE) return;
    this.life = ENTERED;
    if (this.wantsVisit) visitBeforeDrawing(this, true);
    this.eachChild((child) => child.enter());
    scheduler.resume(this);
    actionManager.resume(this);
    inputDispatcher.resumeNode(this);
    this.onEnter();
  }

  private finishEnter(): void {
    if (this.life !== ENTERED) return;
    this.life = ON_STAGE;
    this.stopListeners = false;
    this.refreshLinks();
    this.eachChild((child) => child.finishEnter());
    this.onEnterTransitionDidFinish();
  }

  private startExit(): void {
    if (this.life === OFF_STAGE || this.life === LEAVING) return;
    this.life = LEAVING;
    this.stopListeners = true;
    if (this.cropContainer !== undefined) this.cropContainer = undefined;
    this.onExitTransitionDidStart();
    this.eachChild((child) => child.startExit());
  }

  private exit(): void {
    if (this.life === OFF_STAGE) return;
    this.onExit();
    this.life = OFF_STAGE;
    if (this.wantsVisit) visitBeforeDrawing(this, false);
    scheduler.pause(this);
    actionManager.pause(this);
    inputDispatcher.pauseNode(this);
    this.eachChild((child) => child.exit());
  }

  /** Children that a callback takes away meanwhile are left out. */
  private eachChild(func: (child: Node) => void): void {
    if (this.children.length === 0) return;
    for (const child of this.children.slice()) if (child.parent === this) func(child);
  }

  /** Ends the node: its cleaners, its actions, timers and listeners, then its children. */
  cleanup(): void {
    this.stopListeners = true;
    runCleaners(this);
    actionManager.removeAll(this);
    scheduler.unscheduleAll(this);
    inputDispatcher.removeNode(this);
    this.eachChild((child) => child.cleanup());
  }

  addCleaner(cleaner: () => void): void {
    addCleaner(this, cleaner);
  }

  /** Wraps a callback so that it works only while this node is live, with the node as its receiver. */
  createListener<A extends unknown[], R>(func: (this: this, ...args: A) => R): (...args: A) => R | undefined {
    let callback: typeof func | undefined = func;
    let node: this | undefined = this;
    this.addCleaner(() => {
      callback = undefined;
      node = undefined;
    });
    return (...args) => (callback && node && !node.stopListeners ? callback.apply(node, args) : undefined);
  }

  // ---- input

  /** A press on the node began and ended; called by its click listeners. */
  onTouchBegan?(): void;
  onTouchEnded?(): void;

  onMouseOver?(): void;
  onMouseOut?(): void;

  // ---- time

  /** Whoever waits for something on a node that has ended waits for ever. */
  private checkEnd(call: string): void {
    if (this.stopListeners && engineHooks.debugMode()) throwAsync(`${call} on stopped node`);
  }

  scheduleUpdate(): void {
    scheduler.scheduleUpdate(this, !this.isRunning);
  }

  unscheduleUpdate(): void {
    scheduler.unscheduleUpdate(this);
  }

  /** Calls the function every so many seconds (0: every frame), the first time after the delay. */
  schedule(
    func: (seconds: number) => void,
    interval = 0,
    repeat = Number.POSITIVE_INFINITY,
    delay = 0,
  ): void {
    this.checkEnd('schedule');
    scheduler.schedule(this, func, interval, repeat, delay, !this.isRunning);
  }

  scheduleOnce(func: (seconds: number) => void, delay = 0): void {
    this.schedule(func, 0, 0, delay);
  }

  unschedule(func: (seconds: number) => void): void {
    scheduler.unschedule(this, func);
  }

  runAction<T extends Action>(action: T): T {
    this.checkEnd('runAction');
    actionManager.add(this, action, !this.isRunning);
    return action;
  }

  stopAction(action: Action): void {
    actionManager.remove(action);
  }

  stopActionByTag(tag: number): void {
    actionManager.removeByTag(this, tag);
  }

  stopAllActions(): void {
    actionManager.removeAll(this);
  }

  /** Whether an action or a timer of its own is still to come to its end. */
  hasPlans(): boolean {
    return actionManager.isRunning(this) || scheduler.isWaiting(this);
  }
}

function inDrawingOrder(a: Node, b: Node): number {
  return a.zOrder - b.zOrder || a.addedAt - b.addedAt;
}

function isList(value: Size | readonly Size[]): value is readonly Size[] {
  return Array.isArray(value);
}

function even(side: number): number {
  return 2 * Math.round(side / 2);
}
