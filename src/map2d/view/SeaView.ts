import { frame, parseLink } from '../../boot/resources/links.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { type SpriteFrame, spriteFrames } from '../../engine/frames.ts';
import { type Point, type Rect, rectOverlaps } from '../../engine/geometry.ts';
import { Piece, PiecesNode } from '../../engine/PiecesNode.ts';
import { mirvane } from '../../mirvane.ts';
import { CELL_WIDTH, Iso, isoRectIterate } from '../iso.ts';
import { LAYER_GROUND, LAYER_WATER } from '../layers.ts';
import type { Map2d } from '../Map2d.ts';
import type { Map2dView } from './Map2dView.ts';

/** Something on the water that comes, moves and fades away, over and over. */
interface Ripple extends Point {
  frame: SpriteFrame;
  /** The way of its right side. */
  along: Point;
  /** How far it moves meanwhile. */
  way: Point;
  seconds: number;
  /** The part of its round that is over when the board appears, from 0 to 1. */
  start: number;
  opacity: number;
}

/** How far foam runs out from the shore. */
const EBB = 8;

const SURF_SECONDS = 4.6;
const WAVE_SECONDS = 7.5;
const DRIFT = { x: 44, y: -6 };
/** One in so many cells of open water has a wave. */
const WAVES_APART = 3;
/** How far outside the screen ripples go on, so that others are looked for only now and then. */
const MARGIN = 3 * CELL_WIDTH;

/** The life of the sea around a board: waves drift by, and foam breathes along the shores. */
export class SeaView extends PiecesNode {
  /** Those of the cells that have been near the screen. */
  private readonly ripples = new Map<string, readonly Ripple[]>();
  private surf: ReadonlyMap<string, readonly Ripple[]> | undefined;
  /** Those near the screen; each has its piece. */
  private shown: readonly Ripple[] = [];
  private waves: SpriteFrame[] = [];
  private obstacles: readonly Rect[] | undefined;
  private visibleRect: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private area: Rect | undefined;
  private time = 0;

  constructor(private readonly mapView: Map2dView) {
    super();
  }

  override build(): void {
    this.setContentSize(this.mapView.getContentSize());
    this.renderGroup = true;
    this.waves = [1, 2].flatMap((number) => loadSeaFrame(`wave${number}`) ?? []);
    this.schedule((seconds) => this.flow(seconds));
  }

  private listRipples(x: number, y: number): readonly Ripple[] {
    const key = keyOf({ x, y });
    let ripples = this.ripples.get(key);
    if (!ripples) {
      this.surf ??= this.makeSurf();
      ripples = [...(this.surf.get(key) ?? []), ...this.makeWaves(x, y)];
      this.ripples.set(key, ripples);
    }
    return ripples;
  }

  private makeWaves(x: number, y: number): readonly Ripple[] {
    const { map2d } = this.mapView;
    if (map2d.getValue(LAYER_WATER, x, y) === undefined) return [];
    const number = Math.abs(x * 7 + y * 11);
    const wave = this.waves[number % this.waves.length];
    return wave && number % WAVES_APART === 0 && isOpen(map2d, x, y) ? this.makeWave(x, y, wave) : [];
  }

  /** Still ornaments in the water, and on land, whose tops may rise before the water behind them. */
  private listObstacles(): readonly Rect[] {
    this.obstacles ??= this.mapView.ornaments.map((ornament) => {
      const box = ornament.getBoundingBox();
      const { x, y } = ornament.cell;
      return { ...box, x: box.x + x, y: box.y + y };
    });
    return this.obstacles;
  }

  /** Foam that comes and goes along the shores. */
  private makeSurf(): Map<string, Ripple[]> {
    const surf = new Map<string, Ripple[]>();
    const frame = loadSeaFrame('foam');
    const breakers = this.mapView.staticLayersView.land?.breakers;
    if (!frame || !breakers) return surf;
    for (const [index, { x, y, normal }] of breakers.entries()) {
      if (this.listObstacles().some((box) => contains(box, { x, y, width: 0, height: 0 }))) continue;
      const cell = this.mapView.getCellByCoordinates({ x, y });
      const ripples = surf.get(keyOf(cell)) ?? [];
      surf.set(keyOf(cell), ripples);
      ripples.push({
        x,
        y,
        frame,
        along: { x: -normal.y, y: normal.x },
        way: { x: normal.x * EBB, y: normal.y * EBB },
        seconds: SURF_SECONDS,
        // It runs along the shore, so slowly that no joint is seen.
        start: (index * 0.02) % 1,
        opacity: 0.9,
      });
    }
    return surf;
  }

  private makeWave(x: number, y: number, wave: SpriteFrame): Ripple[] {
    const cell = this.mapView.alignInIsometricGrid(x, y);
    const start = { x: cell.x - DRIFT.x / 2 + ((x * 31) % 23), y: cell.y - DRIFT.y / 2 + ((y * 17) % 19) };
    const { width, height } = wave.originalSize;
    const room = {
      x: start.x - width / 2,
      y: start.y + DRIFT.y - height / 2,
      width: width + DRIFT.x,
      height: height - DRIFT.y,
    };
    if (this.listObstacles().some((box) => rectOverlaps(room, box))) return [];
    const seconds = WAVE_SECONDS + (Math.abs(x - y) % 5);
    const begin = (Math.abs(x * 13 + y * 29) % 17) / 17;
    return [{ ...start, frame: wave, along: UPRIGHT, way: DRIFT, seconds, start: begin, opacity: 0.5 }];
  }

  setVisibleRect(rect: Rect): void {
    this.visibleRect = rect;
  }

  private follow(rect: Rect): void {
    const { x, y, width, height } = rect;
    // The player may also have come much closer since.
    if (this.area && contains(this.area, rect) && this.area.width < width + 4 * MARGIN) return;
    const area = { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
    this.area = area;
    const shown: Ripple[] = [];
    isoRectIterate(this.mapView.screenRectToIso(area), (...cell) => shown.push(...this.listRipples(...cell)));
    this.shown = shown;
    while (this.pieces.length < this.shown.length) this.pieces.push(new Piece());
    for (let index = this.shown.length; index < this.pieces.length; index++) this.pieces[index]!.frame = null;
  }

  private flow(seconds: number): void {
    this.follow(this.visibleRect);
    this.time += seconds;
    for (const [index, ripple] of this.shown.entries()) {
      const piece = this.pieces[index]!;
      const { width, height } = ripple.frame.originalSize;
      const part = (this.time / ripple.seconds + ripple.start) % 1;
      piece.frame = ripple.frame;
      const { x, y } = ripple.along;
      [piece.a, piece.b, piece.c, piece.d] = [x, y, -y, x];
      piece.x = ripple.x + ripple.way.x * part - (x * width - y * height) / 2;
      piece.y = ripple.y + ripple.way.y * part - (y * width + x * height) / 2;
      piece.alpha = ripple.opacity * Math.sin(Math.PI * part) ** 1.5;
    }
    this.updatePicture();
  }
}

function contains(outer: Rect, { x, y, width, height }: Rect): boolean {
  return (
    x >= outer.x && y >= outer.y && x + width <= outer.x + outer.width && y + height <= outer.y + outer.height
  );
}

const UPRIGHT: Point = { x: 1, y: 0 };
const keyOf = ({ x, y }: Point) => `${x}_${y}`;
const AROUND = Object.values(Iso);

/** Whether no land lies beside a cell. */
export function isOpen(map: Map2d, x: number, y: number): boolean {
  return AROUND.every((step) => map.getValue(LAYER_GROUND, x + step.x, y + step.y) === undefined);
}

/**
 * The pictures of the sea lie beside that of the water that the board shows. Where the water is a picture behind the
 * whole board, they lie beside its grounds. Boards that have neither have no such sea.
 */
export function findSeaFrame(id: string): string | undefined {
  const { skins } = mirvane;
  const water = skins.getSlot('water');
  const page = water === false ? skins.getSlot('terrain')?.page : undefined;
  const bundle = water ? parseLink(water).bundle : page && `tiles_${page}`;
  return bundle && hasFrame(bundle, id) ? frame(bundle, id) : undefined;
}

function loadSeaFrame(id: string): SpriteFrame | undefined {
  const found = findSeaFrame(id);
  return found === undefined ? undefined : spriteFrames.get(found);
}

export const hasOwnSea = () => findSeaFrame('shallows') !== undefined;
