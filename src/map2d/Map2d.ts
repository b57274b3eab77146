import { EventEmitter } from '../engine/EventEmitter.ts';
import { getDistance, type Point } from '../engine/geometry.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../mirvane.ts';
import type { FogTile } from './FogTile.ts';
import type { Highlight } from './Highlight.ts';
import {
  type Direction,
  Iso,
  type IsoRect,
  isoRectContainsPoint,
  isoRectGetCenter,
  isoRectIterate,
  round,
  SLOPES,
} from './iso.ts';
import {
  type Content,
  type Grid,
  isGroundTile,
  isWaterTile,
  LAYER_BORDERS,
  LAYER_FOG,
  LAYER_GROUND,
  LAYER_UNITS,
  LAYER_WATER,
  type Layer,
  type Layers,
  TILE_BORDER,
  TILE_GREEN_LEVEL_1,
  TILE_GREEN_LEVEL_2,
  TILE_GROW,
  TILE_WATER,
  TILE_WATER_UNIT,
  type Tile,
} from './layers.ts';
import { loadScrollState } from './scrollState.ts';
import { compareEqual, compareMergeable } from './search/compare.ts';
import { type CellTest, fill } from './search/fill.ts';
import { findEmptySlot, type Placeable, type SlotOptions } from './search/findEmptySlot.ts';
import { findPath } from './search/findPath.ts';
import {
  countEmptySlots,
  listAvailableGrounds,
  listAvailableUnits,
  listAvailableUnitsInRegion,
  type UnitFilter,
} from './search/listings.ts';
import { TERRAIN_EMPTY, TERRAIN_GREEN } from './terrains.ts';
import type { Unit } from './Unit.ts';
import type { UnitPatterns } from './unitPatterns.ts';
import type { SpotlightWindow } from './view/boardViews.ts';
import type { Map2dView } from './view/Map2dView.ts';
import {
  isCutAway,
  type PreparedVisibleBox,
  prepareVisibleBox,
  VISIBLE_BOX,
  type VisibleBox,
} from './visibleBox.ts';

/** How many cells of water lie around the visible part. */
const WATER_BORDER = 10;
/** Distances while no view says what is on screen. */
const NO_SCREEN_DISTANCE = 1000;

export interface Region {
  positions: readonly Point[];
  /** Carries the signs of a fog block. */
  head?: Point;
  balloons?: Point;
}

export interface Map2dOptions {
  visibleBox?: VisibleBox | readonly VisibleBox[];
  waterBorder?: number;
  /** Names the record of what the player sees of the board; empty on the main board. */
  slot?: string;
  regions?: Record<string, Region>;
  /** One letter for each cell. */
  terrains?: readonly string[];
}

export interface BoardDecorations {
  destructor(): void;
  hasView?(map: Map2d, layer: Layer, x: number, y: number): boolean;
  /** The cells of the layer on which one stands. */
  listPlaces?(map: Map2d, layer: Layer): Iterable<Point>;
  createViews?(view: Map2dView): void;
}

interface MapEvents {
  setValue: [layer: Layer, x: number, y: number];
  changeDragging: [unit: Unit | undefined];
  showMergeBonus: [cells: readonly Point[]];
  stop: [];
}

/** The isometric board of a game: its ground, what stands and lies on it, and what the player sees of it. */
export class Map2d extends EventEmitter<MapEvents> {
  /** The board made last. */
  static LATEST_MAP: Map2d | undefined;
  /** Fog views order their drawing by cell numbers up to this width. */
  static readonly MAXSIZE = 80;

  /** When something was collected from a cell. */
  readonly collected = new Map<string, number>();
  readonly width: number;
  readonly height: number;
  readonly visibleBox: PreparedVisibleBox;
  readonly waterBorder: number;
  readonly regions: Record<string, Region>;
  /** The ornaments, which end with the board. */
  decorators: BoardDecorations | undefined;
  readonly slot: string;
  readonly layers: Layers;
  /** The kind of special ground; only units made for it may stand there, and nowhere else. */
  readonly earthType: Grid<string>;
  readonly terrains: string[][];

  /** Where the queries that take a direction start. */
  pointer: Point = { x: 0, y: 0 };
  /** Where the player looked last, and how closely. */
  scrollCell: Point | undefined;
  zoom: number | undefined;
  /** The cells on screen, once there is a view. */
  screenRect: IsoRect | undefined;
  private screenCenter: Point | undefined;
  dragging: Unit | undefined;
  stopped = false;

  constructor(rows: readonly (string | readonly Tile[])[], options: Map2dOptions = {}) {
    super();
    this.visibleBox = prepareVisibleBox(options.visibleBox ?? VISIBLE_BOX);
    this.waterBorder = options.waterBorder ?? WATER_BORDER;
    this.regions = options.regions ?? {};
    this.slot = options.slot ?? '';
    const tiles = rows.map((row) => (typeof row === 'string' ? [...row].map(readTile) : row));
    this.width = tiles[0]!.length;
    this.height = tiles.length;
    this.layers = {
      [LAYER_WATER]: this.map(tiles, (tile) => (isWaterTile(tile) ? tile : undefined)),
      [LAYER_BORDERS]: this.map(tiles, (tile) => (isWaterTile(tile) ? TILE_BORDER : undefined)),
      [LAYER_GROUND]: this.map(tiles, (tile) => (isWaterTile(tile) ? undefined : tile)),
      [LAYER_UNITS]: this.map<Tile, Unit>(tiles, () => undefined),
      [LAYER_FOG]: this.map<Tile, FogTile>(tiles, () => undefined),
    };
    this.earthType = this.map<Tile, string>(tiles, () => undefined);
    for (const [name, { positions }] of Object.entries(this.regions))
      if (name.startsWith('match3')) for (const { x, y } of positions) this.earthType[y]![x] = 'match3';
    this.terrains = this.completeTerrains(options.terrains ?? []);
    this.constructGrowth();
    this.load();
  }

  // What the view of the board takes over.
  onAdd(_layer: Layer, _x: number, _y: number, _object: Content | Highlight): void {}
  onDecorationsAdd(_object: unknown): void {}
  onAnimationsAdd(_object: unknown): void {}
  onAddTarget(_x: number, _y: number): void {}
  /** Shows the unit of which the window speaks. */
  moveUnitToRightAndHighlight(_unit: Unit, _window: SpotlightWindow): void {}
  onDiscoverView(): Map2dView | undefined {
    return undefined;
  }
  getScrollZoom(): number | undefined {
    return undefined;
  }

  getView(): Map2dView | undefined {
    return this.onDiscoverView();
  }

  getValue<L extends Layer>(layer: L, x: number, y: number): Content<L> | undefined;
  getValue(layer: Layer, x: number, y: number): Content | undefined {
    const row = this.layers[layer][y];
    // The sea goes on around the board.
    if (layer === LAYER_WATER && (!row || x < 0 || x >= this.width))
      return this.isHiddenCorner(x, y) ? undefined : TILE_WATER;
    return row?.[x];
  }

  /** Neither this nor `remove` tells a view. */
  add<L extends Layer>(layer: L, x: number, y: number, object: Content<L>): void {
    (this.layers[layer] as Grid<Content<L>>)[y]![x] = object;
  }

  remove(layer: Layer, x: number, y: number): void {
    this.layers[layer][y]![x] = undefined;
  }

  getUnit(x: number, y: number): Unit | undefined {
    return this.layers[LAYER_UNITS][y]?.[x];
  }

  /** A cell that a large unit covers gives that unit. */
  getUnitWithHead(x: number, y: number): Unit | undefined {
    const unit = this.getUnit(x, y);
    return unit?.head ?? unit;
  }

  getFog(x: number, y: number): FogTile | undefined {
    return this.layers[LAYER_FOG][y]?.[x];
  }

  getEarthType(x: number, y: number): string | undefined {
    return this.earthType[y]?.[x];
  }

  getDecoratorUnit(x: number, y: number): boolean {
    return this.getUnit(x, y)?.code === 'decorator';
  }

  isWaterUnit(x: number, y: number): boolean {
    return this.layers[LAYER_WATER][y]?.[x] === TILE_WATER_UNIT;
  }

  isGround(direction: Direction): boolean;
  isGround(x: number, y: number): boolean;
  isGround(x: number | Direction, y?: number): boolean {
    if (typeof x === 'object') return isGroundTile(this.getGround(x));
    return isGroundTile(this.layers[LAYER_GROUND][y!]?.[x]);
  }

  /** Ground on which nothing stands and no fog lies. */
  isEmpty(x: number, y: number): boolean {
    return this.isGround(x, y) && !this.getUnit(x, y) && !this.getFog(x, y);
  }

  getWidth(): number {
    return this.width;
  }

  getHeight(): number {
    return this.height;
  }

  getPositionKey(x: number, y: number): number {
    return x + y * this.width;
  }

  getMapCenterCell(): Point {
    return { x: round(this.width / 2), y: round(this.height / 2) };
  }

  /** The rectangle is rounded, and so its middle may lie beside the cell that is in the middle of the screen. */
  setScreenRect(rect: IsoRect, center: Point = isoRectGetCenter(rect)): void {
    this.screenRect = rect;
    this.screenCenter = center;
  }

  getScreenCenterCell(): Point | undefined {
    return this.screenCenter;
  }

  isScreenCell(x: number, y: number): boolean {
    return this.screenRect !== undefined && isoRectContainsPoint(this.screenRect, x, y);
  }

  getCenterDistance(cell: Point): number;
  getCenterDistance(x: number, y: number): number;
  getCenterDistance(x: number | Point, y?: number): number {
    const center = this.getScreenCenterCell();
    if (!center) return NO_SCREEN_DISTANCE;
    return getDistance(center, typeof x === 'object' ? x : { x, y: y! });
  }

  setPointer(x: number, y: number): void {
    this.pointer = { x, y };
  }

  getGround({ x, y }: Direction): Tile | undefined {
    return this.layers[LAYER_GROUND][this.pointer.y + y]?.[this.pointer.x + x];
  }

  isWater({ x, y }: Direction): boolean {
    return isWaterTile(this.getValue(LAYER_WATER, this.pointer.x + x, this.pointer.y + y));
  }

  setValue<L extends Layer>(layer: L, direction: Direction, value: Content<L>): void {
    const x = this.pointer.x + direction.x;
    const y = this.pointer.y + direction.y;
    this.add(layer, x, y, value);
    this.trigger('setValue', layer, x, y);
  }

  getTerrainCode(x = this.pointer.x, y = this.pointer.y): string {
    return this.terrains[y]?.[x] ?? TERRAIN_GREEN;
  }

  setTerrain(x: number, y: number, letter: string): void {
    this.terrains[y]![x] = letter;
  }

  findEmptySlot(x: number, y: number, unit?: Placeable, options?: SlotOptions): Point | undefined {
    return findEmptySlot(this, x, y, unit, options);
  }

  /** The connected cells that pass, the nearest first. */
  bfs(x: number, y: number, predicate: CellTest): Point[] {
    return fill(this, x, y, predicate);
  }

  compareMergeable(unit: Unit, x: number, y: number): boolean {
    return compareMergeable(this, unit, x, y);
  }

  compareEqual(unit: Unit, x: number, y: number): boolean {
    return compareEqual(this, unit, x, y);
  }

  findPath(from: Point, to: Point): Point[] | undefined {
    return findPath(this, from, to);
  }

  listAvailableGrounds(): Point[] {
    return listAvailableGrounds(this);
  }

  listAvailableUnits(filter?: UnitFilter): Unit[] {
    return listAvailableUnits(this, filter);
  }

  listAvailableUnitsInRegion(name: string, pattern?: UnitPatterns): Unit[] {
    return listAvailableUnitsInRegion(this, name, pattern);
  }

  countEmptySlots(): number {
    return countEmptySlots(this);
  }

  /** Every cell of the grid, row by row; for the water, every cell that the sea covers on screen. */
  iterateLayerCells<L extends Layer>(
    layer: L,
    callback: (x: number, y: number, value: Content<L> | undefined) => void,
  ): void {
    if (layer === LAYER_WATER) {
      this.iterateWaterCells(callback as (x: number, y: number, value: Tile | undefined) => void);
      return;
    }
    for (let y = 0; y < this.height; y++)
      for (let x = 0; x < this.width; x++) callback(x, y, this.getValue(layer, x, y));
  }

  hasCell(layer: Layer, x: number, y: number): boolean {
    if (layer === LAYER_WATER) return !this.isHiddenCorner(x, y);
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  iterateWaterCells(callback: (x: number, y: number, value: Tile | undefined) => void): void {
    const half = round(this.width / 2);
    const side = this.width + this.height;
    isoRectIterate({ x: -half, y: half, width: side, height: side }, (x, y) => {
      if (!this.isHiddenCorner(x, y)) callback(x, y, this.getValue(LAYER_WATER, x, y));
    });
  }

  /** A grid of the rows' shape, empty where the board is cut away. */
  map<T, U>(rows: readonly (readonly T[])[], transform: (value: T) => U | undefined): Grid<U> {
    return rows.map((row, y) =>
      row.map((value, x) => (this.isHiddenCorner(x, y) ? undefined : transform(value))),
    );
  }

  isHiddenCorner(x: number, y: number): boolean {
    return isCutAway(this.visibleBox, this, this.waterBorder, x, y);
  }

  load(): void {
    const stored = loadScrollState(this.slot);
    this.zoom = stored.zoom;
    this.scrollCell = stored.scrollCell;
  }

  save(): void {
    const { zoom, scrollCell } = this;
    mirvane.dataLoader.save(DataLoaderTypes.MAP2D + this.slot, { zoom, scrollCell });
  }

  setZoom(zoom: number | undefined): void {
    if (zoom === this.zoom) return;
    this.zoom = zoom;
    this.save();
  }

  setScrollCell(cell: Point | undefined): void {
    if (cell?.x === this.scrollCell?.x && cell?.y === this.scrollCell?.y) return;
    this.scrollCell = cell && { x: cell.x, y: cell.y };
    this.save();
  }

  onUpdateScroll(): void {
    if (this.stopped) return;
    this.setScrollCell(this.getScreenCenterCell() ?? this.scrollCell);
    this.setZoom(this.getScrollZoom() ?? this.zoom);
  }

  setDragging(unit?: Unit): void {
    this.dragging = unit;
    this.trigger('changeDragging', unit);
  }

  showMergeBonus(cells: readonly Point[]): void {
    this.trigger('showMergeBonus', cells);
  }

  stop(): void {
    this.stopped = true;
    for (const unit of this.listAvailableUnits()) unit.destructor();
    this.decorators?.destructor();
    if (Map2d.LATEST_MAP === this) Map2d.LATEST_MAP = undefined;
    this.trigger('stop');
  }

  private completeTerrains(rows: readonly string[]): string[][] {
    return this.layers[LAYER_GROUND].map((tiles, y) => {
      const letters = [...(rows[y] ?? '').padEnd(this.width, TERRAIN_EMPTY)];
      return letters.map((letter, x) =>
        letter === TERRAIN_EMPTY && isGroundTile(tiles[x]) ? TERRAIN_GREEN : letter,
      );
    });
  }

  /** The ground falls from each raised cell to the lower ones before it on screen. */
  private constructGrowth(): void {
    for (let y = 0; y < this.height; y++)
      for (let x = 0; x < this.width; x++) {
        this.setPointer(x, y);
        if (this.getGround(Iso.SAME) !== TILE_GREEN_LEVEL_2) continue;
        for (const below of SLOPES)
          if (this.getGround(below) === TILE_GREEN_LEVEL_1) this.setValue(LAYER_GROUND, below, TILE_GROW);
      }
    this.setPointer(0, 0);
  }
}

function readTile(character: string): Tile {
  return /\d/.test(character) ? Number(character) : character;
}
