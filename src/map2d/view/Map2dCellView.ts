import type { Point, Rect } from '../../engine/geometry.ts';
import { rectOverlaps } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { CELL_HEIGHT, CELL_WIDTH, type IsoRect, isoRectContainsPoint } from '../iso.ts';
import type { Layer } from '../layers.ts';
import type { Map2dLayerView } from './Map2dLayerView.ts';

/** Pictures of a cell that are not large reach less far from its middle. */
const REACH = { x: 2 * CELL_WIDTH, y: 2 * CELL_HEIGHT };

export function isNear({ x, y }: Point, part: Rect): boolean {
  return (
    x > part.x - REACH.x &&
    x < part.x + part.width + REACH.x &&
    y > part.y - REACH.y &&
    y < part.y + part.height + REACH.y
  );
}

/** Draws elsewhere than in its cell, and follows what happens to that. */
interface CellFollower {
  onCellSetVisible?(visible: boolean): void;
}

/** Stands in the middle of a cell and carries what one layer shows there. */
export class Map2dCellView extends Node {
  /** Where its large children lie in the board; they stay there. */
  private readonly largeBoxes: Rect[] = [];
  /** Drawn in advance: it stays as it is, and only its followers come and go. */
  isBaked = false;
  /** It has what its layer shows there. */
  isFilled = false;
  isPostponed = false;
  private isInSight = true;

  constructor(
    readonly cell: Point,
    readonly layerId: Layer,
    readonly layerView: Map2dLayerView,
  ) {
    super();
    const { x, y } = layerView.mapView.alignInIsometricGrid(cell.x, cell.y);
    this.setPosition(Math.round(x), Math.round(y));
    this.cascadeOpacity = true;
  }

  /** What it shows is made when it comes into sight, or when there is time. */
  postpone(): void {
    this.isPostponed = true;
    this.isInSight = false;
    this.visible = false;
  }

  complete(): void {
    if (!this.isPostponed) return;
    this.isPostponed = false;
    this.layerView.mapView.fillCell(this);
    if (!this.isInSight) this.tellFollowers();
  }

  setInSight(value: boolean): void {
    if (value === this.isInSight) return;
    this.isInSight = value;
    if (value) this.complete();
    if (!this.isBaked) this.visible = value;
    this.tellFollowers();
  }

  private tellFollowers(): void {
    for (const child of this.children)
      child.performRecursive((node) => (node as CellFollower).onCellSetVisible?.(this.isInSight));
  }

  leaveBake(): void {
    this.isBaked = false;
    this.visible = this.isInSight;
  }

  /** A child that reaches far beyond the cell keeps it shown for as long as a part of it can be seen. */
  addLargeChild(child: Node): void {
    const box = child.getBoundingBox();
    this.largeBoxes.push({ ...box, x: box.x + this.x, y: box.y + this.y });
    this.layerView.addLargeCell(this);
  }

  updateLargeVisible(rect: IsoRect): void {
    const { visibleRect } = this.layerView.mapView;
    const { x, y } = this.cell;
    const reachesIn = this.largeBoxes.some((box) => rectOverlaps(box, visibleRect));
    this.setInSight(reachesIn || isoRectContainsPoint(rect, x, y));
  }

  /** Whether a picture of the cell may lie in a part of the board. */
  reachesInto(part: Rect): boolean {
    return isNear(this, part) || this.largeBoxes.some((box) => rectOverlaps(box, part));
  }

  /** A tree at the far end of the board stands out over its edge. */
  reachesOver(height: number): boolean {
    return this.largeBoxes.some((box) => box.y + box.height > height);
  }
}
