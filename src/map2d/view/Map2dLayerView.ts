import { director } from '../../engine/Director.ts';
import { type Rect, rectScale } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import {
  CELL_HEIGHT,
  CELL_WIDTH,
  type IsoRect,
  isoRectGetLines,
  isoRectIterate,
  isoRectMove,
} from '../iso.ts';
import { LAYER_UNITS, type Layer } from '../layers.ts';
import { Map2dCellView } from './Map2dCellView.ts';
import type { Map2dView } from './Map2dView.ts';

/** Boards begin left of and above their first cell, and end before this many more. */
const KEY_OFFSET = 512;
const KEY_SIDE = 2048;
const TOLERANCE = 0.001;

/** A cell of the grid or the sea around it, as a number. */
const keyOf = (x: number, y: number) => (y + KEY_OFFSET) * KEY_SIDE + x + KEY_OFFSET;

/**
 * The cells of one or more layers, drawn from the upper end of the board to the lower one. All are made at once; only
 * those near the visible part of the board are shown.
 */
export class Map2dLayerView extends Node {
  visibleIsoRect!: IsoRect;
  /** Shown at the end of the frame. */
  private visibleIsoRectDirty: IsoRect | undefined;
  private readonly cells: Map<number, Map2dCellView>[];
  private readonly largeCells = new Set<Map2dCellView>();
  /** All cells are still shown, as they were made. */
  private isWhole = true;

  constructor(
    readonly mapView: Map2dView,
    readonly layerIds: readonly Layer[],
  ) {
    super();
    this.cells = layerIds.map(() => new Map());
  }

  override build(): void {
    const { mapView } = this;
    this.renderGroup = true;
    this.setContentSize(mapView.getContentSize());
    for (const cell of this.createCells().sort(inDrawingOrder)) this.addChild(cell);
    this.visibleIsoRect = mapView.screenRectToIso(rectScale({ x: 0, y: 0, ...mapView.getContentSize() }, 2));
    director.on('afterUpdate', () => this.afterUpdate(), this);
  }

  private createCells(): Map2dCellView[] {
    const { mapView, layerIds } = this;
    const { map2d } = mapView;
    const list: Map2dCellView[] = [];
    for (const [index, layer] of layerIds.entries()) {
      const add = (x: number, y: number) => {
        const cell = new Map2dCellView({ x, y }, layer, this);
        this.cells[index]!.set(keyOf(x, y), cell);
        list.push(cell);
      };
      // Where the land is drawn as a whole, nothing but ornaments has a cell of its own.
      if (mapView.isOneLand && layer < LAYER_UNITS) {
        for (const { x, y } of map2d.decorators?.listPlaces?.(map2d, layer) ?? [])
          if (map2d.hasCell(layer, x, y)) add(x, y);
        continue;
      }
      map2d.iterateLayerCells(layer, (x, y) => {
        const canHoldUnit = layer === LAYER_UNITS && (map2d.isGround(x, y) || map2d.isWaterUnit(x, y));
        if (canHoldUnit || mapView.hasView(layer, x, y)) add(x, y);
      });
    }
    return list;
  }

  override showLate(cell: Node): void {
    (cell as Map2dCellView).complete();
    super.showLate(cell);
  }

  getCell(layer: Layer, x: number, y: number): Map2dCellView | undefined {
    return this.cells[this.layerIds.indexOf(layer)]?.get(keyOf(x, y));
  }

  addLargeCell(cell: Map2dCellView): void {
    this.largeCells.add(cell);
  }

  /** In the view's own space. However often it changes within a frame, the cells change once. */
  setVisibleRect(rect: Rect): void {
    const next = isoRectMove(this.mapView.screenRectToIso(rect), -1, 3, 3, 4);
    const isShown = isSameRect(next, this.visibleIsoRect);
    this.visibleIsoRectDirty = isShown ? undefined : next;
  }

  afterUpdate(): void {
    const rect = this.visibleIsoRectDirty;
    if (!rect) return;
    this.visibleIsoRectDirty = undefined;
    this.setVisibleIsoRect(rect);
  }

  setVisibleIsoRect(rect: IsoRect): void {
    if (this.isWhole) this.hideBeyond(rect);
    else this.follow(rect);
    for (const cell of this.largeCells) cell.updateLargeVisible(rect);
    this.visibleIsoRect = rect;
  }

  private hideBeyond(rect: IsoRect): void {
    this.isWhole = false;
    const lines = isoRectGetLines(rect);
    for (const cells of this.cells)
      for (const view of cells.values()) {
        const { x, y } = view.cell;
        const line = lines.get(y - x);
        view.setInSight(line !== undefined && x >= line.from && x <= line.to);
      }
  }

  private follow(rect: IsoRect): void {
    const set = (value: boolean) => (x: number, y: number) => {
      const key = keyOf(x, y);
      for (const cells of this.cells) cells.get(key)?.setInSight(value);
    };
    isoRectIterate(this.visibleIsoRect, set(false), { skipRect: rect });
    isoRectIterate(rect, set(true), { skipRect: this.visibleIsoRect });
  }

  /** Cells that were drawn in advance draw themselves again. */
  takeBack(baked: readonly Map2dCellView[]): void {
    const cells = [...(this.children as Map2dCellView[]), ...baked].sort(inDrawingOrder);
    for (const child of this.children.slice().reverse()) child.removeFromParent(false);
    for (const cell of cells) {
      cell.leaveBake();
      this.addChild(cell);
    }
  }

  /** The cells that lie wholly inside the board's view with all that they carry, in drawing order. */
  listInnerCells(): Map2dCellView[] {
    const left = CELL_WIDTH / 2 - TOLERANCE;
    const bottom = CELL_HEIGHT / 2 - TOLERANCE;
    return (this.children as Map2dCellView[]).filter(
      (cell) =>
        cell.x >= left &&
        cell.y >= bottom &&
        cell.x <= this.width - left &&
        cell.y <= this.height - bottom &&
        !cell.reachesOver(this.height),
    );
  }
}

/** What lies lower on screen is drawn later; at one height the cell further right comes first. */
function inDrawingOrder(a: Map2dCellView, b: Map2dCellView): number {
  return b.y - a.y || b.x - a.x || a.layerId - b.layerId;
}

function isSameRect(a: IsoRect, b: IsoRect): boolean {
  return a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;
}
