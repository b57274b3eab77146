import { frame } from '../../boot/resources/links.ts';
import { type SpriteFrame, spriteFrames } from '../../engine/frames.ts';
import type { Point, Rect } from '../../engine/geometry.ts';
import { Piece, PiecesNode } from '../../engine/PiecesNode.ts';
import { mirvane } from '../../mirvane.ts';
import { CELL_WIDTH, type Direction, Iso } from '../iso.ts';
import { LAYER_GROUND, LAYER_WATER, TILE_GREEN_LEVEL_2 } from '../layers.ts';
import type { Map2d } from '../Map2d.ts';
import type { Map2dView } from './Map2dView.ts';

/** Something on the water that comes, moves and fades away, over and over. */
interface Ripple extends Point {
  frame: SpriteFrame;
  mirrored: boolean;
  /** How far it moves meanwhile. */
  way: Point;
  seconds: number;
  /** The part of its round that is over when the board appears, from 0 to 1. */
  start: number;
  opacity: number;
}

/** Where foam laps at a cell of water: the land it comes from, the middle of its line, and the way back to the sea. */
const SHORES: readonly { land: Direction; place: Point; way: Point; atFoot?: true }[] = [
  { land: Iso.UP_LEFT, place: { x: -42, y: -9 }, way: { x: 9, y: -6 }, atFoot: true },
  { land: Iso.UP_RIGHT, place: { x: 42, y: -9 }, way: { x: -9, y: -6 }, atFoot: true },
  { land: Iso.DOWN_LEFT, place: { x: -37, y: -17 }, way: { x: 8, y: 5 } },
  { land: Iso.DOWN_RIGHT, place: { x: 37, y: -17 }, way: { x: -8, y: 5 } },
];
/** The cliffs of raised land go down so much further. */
const RAISED = 32;

const FOAM_SECONDS = 4.6;
const WAVE_SECONDS = 7.5;
const DRIFT = { x: 44, y: -6 };
/** One in so many cells of open water has a wave. */
const WAVES_APART = 3;
/** How far outside the screen ripples go on, so that others are looked for only now and then. */
const MARGIN = 3 * CELL_WIDTH;

/** The life of the sea around a board: waves drift by, and foam breathes along the shores. */
export class SeaView extends PiecesNode {
  private readonly ripples: Ripple[] = [];
  /** Those near the screen; each has its piece. */
  private shown: readonly Ripple[] = [];
  private area: Rect | undefined;
  private time = 0;

  constructor(private readonly mapView: Map2dView) {
    super();
  }

  override build(): void {
    this.setContentSize(this.mapView.getContentSize());
    this.renderGroup = true;
    const { map2d } = this.mapView;
    const foam = spriteFrames.get(frame('tiles', 'foam'));
    const waves = [1, 2].flatMap((number) => spriteFrames.get(frame('tiles', `wave${number}`)) ?? []);
    map2d.iterateLayerCells(LAYER_WATER, (x, y, water) => {
      if (water === undefined) return;
      if (foam) this.addFoam(map2d, x, y, foam);
      const number = Math.abs(x * 7 + y * 11);
      const wave = waves[number % waves.length];
      if (wave && number % WAVES_APART === 0 && isOpen(map2d, x, y)) this.addWave(x, y, wave);
    });
    this.schedule((seconds) => this.flow(seconds));
  }

  private addFoam(map: Map2d, x: number, y: number, foam: SpriteFrame): void {
    const cell = this.mapView.alignInIsometricGrid(x, y);
    for (const { land, place, way, atFoot } of SHORES) {
      const ground = map.getValue(LAYER_GROUND, x + land.x, y + land.y);
      if (ground === undefined) continue;
      this.ripples.push({
        x: cell.x + place.x,
        y: cell.y + place.y - (atFoot && ground === TILE_GREEN_LEVEL_2 ? RAISED : 0),
        frame: foam,
        // The line falls to the right as it is drawn.
        mirrored: land === Iso.UP_LEFT || land === Iso.DOWN_RIGHT,
        way,
        seconds: FOAM_SECONDS,
        // It runs along the shore.
        start: (((x + y) * 0.13) % 1) + 1,
        opacity: 0.85,
      });
    }
  }

  private addWave(x: number, y: number, wave: SpriteFrame): void {
    const cell = this.mapView.alignInIsometricGrid(x, y);
    this.ripples.push({
      x: cell.x - DRIFT.x / 2 + ((x * 31) % 23),
      y: cell.y - DRIFT.y / 2 + ((y * 17) % 19),
      frame: wave,
      mirrored: false,
      way: DRIFT,
      seconds: WAVE_SECONDS + (Math.abs(x - y) % 5),
      start: (Math.abs(x * 13 + y * 29) % 17) / 17,
      opacity: 0.5,
    });
  }

  setVisibleRect(rect: Rect): void {
    const { x, y, width, height } = rect;
    // The player may also have come much closer since.
    if (this.area && contains(this.area, rect) && this.area.width < width + 4 * MARGIN) return;
    const area = { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
    this.area = area;
    this.shown = this.ripples.filter((ripple) => contains(area, { ...ripple, width: 0, height: 0 }));
    while (this.pieces.length < this.shown.length) this.pieces.push(new Piece());
    for (let index = this.shown.length; index < this.pieces.length; index++) this.pieces[index]!.frame = null;
  }

  private flow(seconds: number): void {
    this.time += seconds;
    for (const [index, ripple] of this.shown.entries()) {
      const piece = this.pieces[index]!;
      const { width, height } = ripple.frame.originalSize;
      const part = (this.time / ripple.seconds + ripple.start) % 1;
      piece.frame = ripple.frame;
      piece.a = ripple.mirrored ? -1 : 1;
      piece.x = ripple.x + ripple.way.x * part + (ripple.mirrored ? width / 2 : -width / 2);
      piece.y = ripple.y + ripple.way.y * part - height / 2;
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

const AROUND = Object.values(Iso);

/** Whether no land lies beside a cell. */
export function isOpen(map: Map2d, x: number, y: number): boolean {
  return AROUND.every((step) => map.getValue(LAYER_GROUND, x + step.x, y + step.y) === undefined);
}

/** Boards whose skin has other water, or none, have no such sea. */
export const hasOwnSea = () => mirvane.skins.getSlot('water') === frame('tiles', 'water');
