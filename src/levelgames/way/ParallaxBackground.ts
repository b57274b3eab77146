import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { getSceneSize } from '../../framework/ui/kit/scene.ts';
import { DIRECTIONS, type Direction } from './PagingScrollView.ts';

/** Units by which the tiles of a layer overlap. */
const OVERLAP = 2;

/** One of the two tiles of a layer. It covers the stretch that is seen, or the one after it. */
class ParallaxFrame extends Node {
  constructor(
    private readonly frame: Node,
    private readonly offset: Point,
    private readonly direction: Direction,
  ) {
    super();
    this.setContentSize(frame.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    this.addChild(this.frame).setPosition(this.width / 2, this.height / 2);
  }

  /** The window's edge, in the layer's space. */
  updatePosition(edge: number): void {
    const isHorizontal = this.direction === DIRECTIONS.Horizontal;
    const [axis, side] = isHorizontal ? (['x', 'width'] as const) : (['y', 'height'] as const);
    const size = this[side];
    const place = Math.floor(edge / size) * size + size / 2 + this.offset[axis];
    this.setPosition({ x: this.width / 2, y: this.height / 2, [axis]: place });
    this.visible = place + size / 2 >= edge && place - size / 2 < edge + getSceneSize()[side];
  }
}

/** A layer that repeats itself without an end, and moves at a part of the speed of what it lies in. */
export class ParallaxBackground extends Node {
  private readonly tiles: readonly ParallaxFrame[];

  constructor(
    /** 0 stands still on the screen, 1 moves with the pages. */
    readonly ratio: number,
    private readonly direction: Direction,
    createTile: () => Node,
  ) {
    super();
    const first = ParallaxFrame.create(createTile(), { x: 0, y: 0 }, direction);
    const offset = { x: first.width - OVERLAP, y: first.height - OVERLAP };
    this.tiles = [first, ParallaxFrame.create(createTile(), offset, direction)];
  }

  override build(): void {
    for (const tile of this.tiles) this.addChild(tile);
    this.scheduleUpdate();
  }

  override onEnterTransitionDidFinish(): void {
    super.onEnterTransitionDidFinish();
    this.updatePosition();
  }

  override update(seconds: number): void {
    super.update(seconds);
    this.updatePosition();
  }

  updatePosition(): void {
    if (!this.parent) return;
    const { x, y } = this.parent;
    this.setPosition(-x * (1 - this.ratio), -y * (1 - this.ratio));
    const edge = this.direction === DIRECTIONS.Horizontal ? -(x + this.x) : -(y + this.y);
    for (const tile of this.tiles) tile.updatePosition(edge);
  }
}
