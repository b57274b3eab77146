import { styles } from '../../boot/base/styles.ts';
import { json } from '../../boot/resources/links.ts';
import { getCenter, type Point, type Rect, rectGetCenter, rectScale } from '../../engine/geometry.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { clickApplicable } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { SPAWN_UNITS_ANIMATION } from '../../framework/rewards/animationKinds.ts';
import { boardCells } from '../../framework/ui/scroll/CellScrollAction.ts';
import type { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { mirvane } from '../../mirvane.ts';
import { FogTile } from '../FogTile.ts';
import { Highlight } from '../Highlight.ts';
import { CELL_HEIGHT, CELL_WIDTH, Iso, type IsoRect, round, ScreenToIso } from '../iso.ts';
import {
  type Content,
  LAYER_BORDERS,
  LAYER_FOG,
  LAYER_GROUND,
  LAYER_UNITS,
  LAYER_WATER,
  type Layer,
} from '../layers.ts';
import type { Map2d } from '../Map2d.ts';
import { Unit } from '../Unit.ts';
import { measureVisiblePart } from '../visibleBox.ts';
import { BoardControls } from './BoardControls.ts';
import { boardViews } from './boardViews.ts';
import { playEffect } from './effects.ts';
import { LandView } from './land/LandView.ts';
import type { LandShapes } from './land/shapes.ts';
import { isNear, type Map2dCellView } from './Map2dCellView.ts';
import type { Map2dDecoratorView } from './Map2dDecoratorView.ts';
import { Map2dDynamicLayersView } from './Map2dDynamicLayersView.ts';
import { Map2dStaticLayersView } from './Map2dStaticLayersView.ts';
import { hasOwnSea, SeaView } from './SeaView.ts';
import { UnitSpotlights } from './UnitSpotlights.ts';
import { UnitView } from './UnitView.ts';
import * as ViewReader from './ViewReader.ts';

const LAYERS: readonly Layer[] = [LAYER_WATER, LAYER_BORDERS, LAYER_GROUND, LAYER_UNITS, LAYER_FOG];
/** Tall pictures in the cells before one may cover it. */
const IN_FRONT = [Iso.SAME, Iso.DOWN_BELOW, Iso.DOWN_LEFT, Iso.DOWN_RIGHT];

/** So far pictures rise from where they stand, and a little farther. */
const TALLEST = 4 * CELL_HEIGHT;

const VIEW_HOOKS = [
  'onDiscoverView',
  'onAdd',
  'onDecorationsAdd',
  'onAnimationsAdd',
  'moveUnitToRightAndHighlight',
] as const satisfies (keyof Map2d)[];

type Item = Content | Highlight | undefined;

/**
 * Draws a board. It has one view for every cell that shows something or can hold a unit, all made at once; what comes
 * later goes into these, or into the layers for decorations and for whatever moves across the cells.
 */
export class Map2dView extends Node {
  /** What of the board is shown, in points. */
  private readonly part: Rect;
  /** The ground is drawn as a whole, and not cell by cell. */
  isOneLand = false;
  staticLayersView!: Map2dStaticLayersView;
  private seaView?: SeaView;
  readonly decorations = new Node();
  /** The views of the board's ornaments, each in its cell. */
  readonly ornaments: Map2dDecoratorView[] = [];
  dynamicLayersViews!: Map2dDynamicLayersView;
  /** Dragged units, lights, effects and what hangs above units. */
  readonly animations = new Node();
  /** Flights that start on the board stay on it. */
  readonly movingNode = this.animations;
  readonly keepsFingerUpright = true;
  visibleRect: Rect = { x: 0, y: 0, width: 0, height: 0 };
  scroll: ScrollView | undefined;
  private controls!: BoardControls;
  private isBuilt = false;

  /** The shapes of its land may have been made ahead. */
  constructor(
    readonly map2d: Map2d,
    readonly landShapes?: LandShapes,
  ) {
    super();
    this.part = measureVisiblePart(map2d);
  }

  override build(): void {
    const { map2d } = this;
    map2d.onDiscoverView = () => this;
    this.setContentSize2(this.part);
    this.setAnchorPoint2();
    this.isOneLand = LandView.canShow(map2d);
    this.staticLayersView = this.addChild(Map2dStaticLayersView.create(this), 0);
    this.addLayer(this.decorations, 1);
    this.dynamicLayersViews = this.addChild(Map2dDynamicLayersView.create(this), 2);
    this.addLayer(this.animations, 3);

    map2d.iterateLayerCells(LAYER_UNITS, (x, y, value) => {
      if (value === undefined) return;
      map2d.setPointer(x, y);
      this.createView(value, this.getCell(LAYER_UNITS, x, y));
    });
    map2d.iterateLayerCells(LAYER_FOG, (x, y, tile) => {
      const cell = tile && this.getCell(LAYER_FOG, x, y);
      if (!cell) return;
      // It carries the signs of its block, which can be pointed at from afar.
      if (tile.isHead) this.fillCell(cell);
      else cell.postpone();
    });
    map2d.decorators?.createViews?.(this);
    if (hasOwnSea()) this.seaView = this.addChild(SeaView.create(this), 0);
    this.takeHooks();
    this.controls = new BoardControls(this);
    this.setVisibleRect(rectScale({ x: 0, y: 0, ...this.getContentSize() }, 2));
    this.isBuilt = true;
    map2d.on('showMergeBonus', (cells) => this.showMergeBonus(cells), this);
    this.staticLayersView.cacheAsBitmap(true);
    mirvane.aims?.registerTarget('units', this, {
      noTargetDelta: true,
      flyingUnderShadow: true,
      flyingAnimation: SPAWN_UNITS_ANIMATION,
    });
  }

  private addLayer(layer: Node, zOrder: number): void {
    layer.renderGroup = true;
    layer.setContentSize(this.getContentSize());
    this.addChild(layer, zOrder);
  }

  private takeHooks(): void {
    const { map2d } = this;
    map2d.onAdd = (layer, x, y, item) => {
      map2d.setPointer(x, y);
      const cell = this.getCell(layer, x, y);
      if (cell?.isPostponed) cell.complete();
      else this.createView(item, cell);
    };
    map2d.onDecorationsAdd = (item) => this.createView(item as Item, this.decorations);
    map2d.onAnimationsAdd = (item) => this.createView(item as Item, this.animations);
    const spotlights = new UnitSpotlights(this);
    map2d.moveUnitToRightAndHighlight = (unit, window) => spotlights.show(unit, window);
    // Ground that is drawn in advance is not on stage, and nothing scrolls to it.
    const getView = (x: number, y: number) => {
      const unit = map2d.getUnit(x, y);
      const isLarge = unit?.isMultiCell();
      return (isLarge && unit!.onGetView()) || (this.getCell(LAYER_UNITS, x, y) ?? this.getCellAny(x, y));
    };
    boardCells.getView = getView;
    this.addCleaner(() => {
      for (const hook of VIEW_HOOKS) Reflect.deleteProperty(map2d, hook);
      if (boardCells.getView === getView) boardCells.getView = () => undefined;
    });
  }

  override addChild<T extends Node>(child: T, zOrder?: number): T {
    if (this.isBuilt)
      throw new Error('Map2d.addChild is blocked after creations - map has many cell children');
    return super.addChild(child, zOrder);
  }

  // ---- cells

  getCell(layer: Layer, x: number, y: number): Map2dCellView | undefined {
    return this.staticLayersView.getCell(layer, x, y) ?? this.dynamicLayersViews.getCell(layer, x, y);
  }

  getCellAny(x: number, y: number): Map2dCellView | undefined {
    for (const layer of LAYERS) {
      const cell = this.getCell(layer, x, y);
      if (cell) return cell;
    }
    return undefined;
  }

  /** Whether the cell has something to show when the board is made. */
  hasView(layer: Layer, x: number, y: number): boolean {
    const { map2d } = this;
    const value = map2d.getValue(layer, x, y);
    map2d.setPointer(x, y);
    if (map2d.decorators?.hasView?.(map2d, layer, x, y)) return true;
    // What a shore looks like is found out when it is drawn.
    if (layer === LAYER_FOG || layer === LAYER_BORDERS) return value !== undefined;
    if (value instanceof Unit) return !map2d.getFog(value.x!, value.y!) && hasOwnView(value);
    return ViewReader.hasView(value, map2d);
  }

  /**
   * Gives a cell its pictures. There are thousands, so ground that is drawn in advance gets them only then, and fog when
   * it comes into sight. A board that is left stays as it is: the next one has taken over the looks.
   */
  fillCell(cell: Map2dCellView): void {
    if (cell.isFilled || this.map2d.stopped) return;
    cell.isFilled = true;
    if (this.isOneLand && cell.layerId < LAYER_UNITS) return;
    const { x, y } = cell.cell;
    const value = this.map2d.getValue(cell.layerId, x, y);
    this.map2d.setPointer(x, y);
    if (value !== undefined) this.createView(value, cell);
  }

  /** For a tile the board's pointer stands on its cell. */
  private createView(item: Item, target: Node | undefined): void {
    const views = this.makeViews(item);
    if (views.length === 0) return;
    if (!target) {
      throwAsync(`Map2dView.createView - cell undefined for object - ${describe(item)}`);
      return;
    }
    for (const view of views) target.addChild(view);
  }

  private makeViews(item: Item): Node[] {
    if (item instanceof Unit) return hasOwnView(item) ? [UnitView.create(item)] : [];
    const view =
      item instanceof FogTile
        ? boardViews.fog(item)
        : item instanceof Highlight
          ? boardViews.highlight(item)
          : undefined;
    if (view) return [view];
    return typeof item === 'object' ? [] : ViewReader.parse(item, this.map2d);
  }

  // ---- places

  alignInIsometricGrid(x: number, y: number): Point {
    return {
      x: ((x + y + 1) * CELL_WIDTH) / 2 - this.part.x,
      y: ((x - y + this.map2d.height) * CELL_HEIGHT) / 2 - this.part.y,
    };
  }

  /** The cell under a point of the view; raw, in fractions of cells. */
  getCellByCoordinates(point: Point, raw = false): Point {
    const origin = this.alignInIsometricGrid(0, 0);
    const { x, y } = ScreenToIso(point.x - origin.x, point.y - origin.y);
    return raw ? { x, y } : { x: round(x), y: round(y) };
  }

  getCellByTouch(touch: Touch): Point {
    return this.getCellByCoordinates(this.convertToNodeSpace(touch.location));
  }

  screenRectToIso({ x, y, width, height }: Rect): IsoRect {
    const cell = this.getCellByCoordinates({ x, y });
    return { ...cell, width: round(width / CELL_WIDTH), height: round(height / CELL_HEIGHT) };
  }

  /** The scroll view tells what it shows. */
  setVisibleRect(rect: Rect): void {
    this.visibleRect = rect;
    this.map2d.setScreenRect(this.screenRectToIso(rect), this.getCellByCoordinates(rectGetCenter(rect)));
    this.staticLayersView.setVisibleRect(rect);
    this.seaView?.setVisibleRect(rect);
    this.dynamicLayersViews.setVisibleRect(rect);
  }

  /** At once, not with the next frame. */
  hideUnseen(): void {
    for (const layers of [...this.staticLayersView.layersViews, this.dynamicLayersViews])
      layers.afterUpdate();
  }

  setScroll(scroll: ScrollView): void {
    this.scroll = scroll;
  }

  /** Where hints point at a cell, in the layer of animations. */
  getUnitCenterPos(x: number, y: number): Point {
    const unit = this.map2d.getUnitWithHead(x, y);
    this.getCell(LAYER_FOG, x, y)?.complete();
    const fog = this.map2d.getFog(x, y)?.onGetView() as (Node & { fogUnit?: Node }) | undefined;
    const node = (unit?.isMultiCell() && unit.onGetView()) || fog?.fogUnit;
    if (!node?.parent) return this.alignInIsometricGrid(x, y);
    return this.animations.convertToNodeSpace(node.parent.convertToWorldSpace(node.getCenterPos()));
  }

  getSourceCenterPosition(source: Point | Unit): Point {
    const place = this.alignInIsometricGrid(source.x!, source.y!);
    const center = source instanceof Unit ? source.findComponent('MultiCell')?.getCenter() : undefined;
    return { x: place.x + (center?.x ?? 0), y: place.y + (center?.y ?? 0) };
  }

  // ---- touches

  /** What a lesson asks for is hit wherever its picture is, whatever stands around it. */
  findTouchUnit(touch: Touch): Unit | undefined {
    const unit = this.findUnitInFront(touch);
    if (unit && isAskedFor(unit)) return unit;
    const isHit = (other: Unit) => {
      const view = isAskedFor(other) && other.onGetView();
      return view && clickApplicable(view, touch);
    };
    return this.map2d.listAvailableUnits().find(isHit) ?? unit;
  }

  /** What is seen is touched, or else whoever's cell it is. In the air around them the units before it are meant. */
  private findUnitInFront(touch: Touch): Unit | undefined {
    const cells = listInFront(this.getCellByTouch(touch));
    const [own, ...before] = cells.map(({ x, y }) => this.map2d.getUnitWithHead(x, y));
    const isHit = (unit: Unit | undefined) => unit?.checkTouchInside(touch);
    // What shows through the clouds lies over tall units.
    if (!isHit(own)) return (!this.findTouchSight(touch) && this.findSeen(touch)) || before.find(isHit);
    const seen = this.findSeen(touch, cells[0]) ?? own;
    // Behind what never moves he could not be reached otherwise.
    return seen!.isMovable() || this.findSeen({ location: middleOf(own!) }) === own ? seen : own;
  }

  /** The foremost unit whose picture is there. Whoever stands on the cell that may be meant hides what lies behind it. */
  findSeen({ location }: { location: Point }, meant?: Point): Unit | undefined {
    const target = meant && this.getCell(LAYER_UNITS, meant.x, meant.y);
    const { x, y } = this.convertToNodeSpace(location);
    const feet = { x, y: y - TALLEST, width: 0, height: TALLEST };
    const cells = [...this.dynamicLayersViews.children] as Map2dCellView[];
    const found = cells
      .reverse()
      .find((cell) => isNear(cell, feet) && (cell === target || cell.hides(location)));
    return found && this.map2d.getUnitWithHead(found.cell.x, found.cell.y);
  }

  findTouchFog(touch: Touch): FogTile | undefined {
    const { x, y } = this.getCellByTouch(touch);
    return this.findTouchSight(touch) ?? this.map2d.getFog(x, y);
  }

  /** Fog through which something is seen there. */
  private findTouchSight(touch: Touch): FogTile | undefined {
    return listInFront(this.getCellByTouch(touch))
      .map(({ x, y }) => this.map2d.getFog(x, y))
      .find((fog) => fog?.checkPointOfInterestTouchInside(touch));
  }

  /** Lets the player act on the board, or not: a drag under way then ends without effect. */
  toggleControls(on: boolean): void {
    this.controls.toggle(on);
  }

  // ---- effects

  showMergeBonus(units: readonly Point[]): void {
    const center = getCenter(
      units.flatMap(({ x, y }) => this.getCell(LAYER_UNITS, x, y)?.getPosition() ?? []),
    );
    if (!center) return;
    const { mergeBonus } = styles.Map2dView;
    playEffect(json('merge', 'bonus_shining_json'), this.animations, {
      x: center.x + mergeBonus.x,
      y: center.y + mergeBonus.y,
    });
  }
}

function listInFront({ x, y }: Point): Point[] {
  return IN_FRONT.map((step) => ({ x: x + step.x, y: y + step.y }));
}

function middleOf(unit: Unit): Point {
  return rectGetCenter(unit.onGetView()!.getBoundingBoxToWorld());
}

/** By the lesson that is running. */
function isAskedFor(unit: Unit): boolean {
  return unit.game.tutorial.checkTargets(unit);
}

/** The other cells of a large unit, and places kept free, show nothing. */
function hasOwnView(unit: Unit): boolean {
  return !unit.isMultiCellBody() && !unit.isPlaceholder();
}

function describe(item: Item): string {
  if (typeof item !== 'object') return JSON.stringify(item);
  const { x, y, code, stage, fogBlock } = item as Partial<Unit> & { fogBlock?: { id?: unknown } };
  return JSON.stringify({ x, y, code, stage, fogBlockId: fogBlock?.id });
}
