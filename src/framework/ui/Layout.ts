import type { PaddingSpec, Point, Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import type { PositionSpec } from '../../engine/position.ts';
import {
  type ArrangeOptions,
  arrangeWithMargins,
  setDimensions,
  wrap,
  wrapWithPadding,
} from './kit/arrange.ts';

/** Places for items that may be missing. */
export type Items = readonly (Node | null | undefined | false)[];

export interface LayoutOptions extends Omit<ArrangeOptions, 'iterator'> {
  padding?: PaddingSpec;
  /** The final size on screen; a missing side follows the items. */
  dimensions?: Partial<Size>;
}

/** Lines its items up in a row or a column and is as large as they are. */
export class Layout extends Node {
  /** For each item the place that its owner gave it, and where the layout has put it. */
  private places = new Map<Node, { given: Point; taken: Point }>();

  constructor(
    private readonly items: Items = [],
    readonly options: LayoutOptions = {},
  ) {
    super();
  }

  override build(): void {
    if (this.items.length > 0) this.setItems(this.items);
  }

  /** Items that stay keep their listeners and actions. */
  setItems(items: Items): void {
    for (const child of [...this.children]) this.removeChild(child, !items.includes(child));
    for (const item of items) if (item) this.addChild(item);
    this.reshape();
  }

  /** Lines the items up again after one of them has changed its size. */
  reshape(): this {
    const { padding, dimensions } = this.options;
    // The room that is measured next must not depend on how far the items had to shrink the last time.
    if (dimensions) this.setScale(1);
    const given = this.children.map((item) => this.takeBack(item));
    arrangeWithMargins(this.children, this.options);
    wrap(this, { considerRotation: true });
    if (padding) wrapWithPadding(this, padding, true);
    if (dimensions) setDimensions(this, dimensions);
    this.places = new Map(
      this.children.map((item, index) => [item, { given: given[index]!, taken: item.getPosition() }]),
    );
    return this;
  }

  /** Each arrangement starts from the place that the owner gave, not from where the last one ended. */
  private takeBack(item: Node): Point {
    const place = this.places.get(item);
    if (place && item.x === place.taken.x && item.y === place.taken.y) item.setPosition(place.given);
    return item.getPosition();
  }
}

interface Reshaped {
  reshape(): unknown;
}

function canReshape(node: Node | null): node is Node & Reshaped {
  return node !== null && 'reshape' in node;
}

/** After a node has changed its size: the layouts around it, one in the other, and their window follow. */
export function reshapeAround(node: Node): void {
  for (let { parent } = node; canReshape(parent); parent = parent.parent) parent.reshape();
}

/** Keeps a place in a layout for a node that is not ready yet. */
export class AsyncChild extends Node {
  constructor() {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  reshape(node: Node): void {
    this.setContentSize(node.width * node.scaleX, node.height * node.scaleY);
    this.addChild(node);
    node.setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
    const { alignment }: { alignment?: PositionSpec } = this;
    if (alignment) this.setPositionRound(alignment);
    reshapeAround(this);
  }
}
