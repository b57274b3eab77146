import type { Point } from '../../engine/geometry.ts';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import type { Shape, UnitReference } from '../../units/families/StageRecord.ts';
import { type Direction, ISO_NEIGHBORS } from '../iso.ts';
import { isGroundTile, LAYER_FOG, LAYER_GROUND, LAYER_UNITS } from '../layers.ts';
import type { Map2d } from '../Map2d.ts';
import { GetShape } from '../shapes.ts';

/** How far units look for a good place before they take any: pushed aside, or as a prize beside its source. */
export const RADIUS_BIG = 5;
export const RADIUS_SMALL = 3;
const LAST_RING = 99;

export type Placeable = Readonly<UnitReference>;

export interface SlotOptions {
  radius?: number;
  /** Places out of sight are as good. */
  skipCheckScreen?: boolean;
  /** Places beside equal units are no better than others. */
  skipCheckResource?: boolean;
  preferredEarthType?: string;
}

/**
 * The origin of a free place for the unit near a cell: the nearest on screen beside an equal unit, else the nearest on
 * screen, beside an equal unit, or any. Each call takes four draws from the game's generator, whatever it finds.
 */
export function findEmptySlot(
  board: Map2d,
  x: number,
  y: number,
  unit?: Placeable,
  { radius = RADIUS_BIG, skipCheckScreen, skipCheckResource, preferredEarthType }: SlotOptions = {},
): Point | undefined {
  const directions = Random.shuffle(ISO_NEIGHBORS);
  const shape = GetShape(unit);
  const places = new Places(board, shape, preferredEarthType);
  const rings = places.findRings(x, y);
  if (!rings) return undefined;

  const isIndifferent =
    !unit || skipCheckResource || mirvane.families.getStage(unit.code, unit.stage)?.unmergeable;
  const isBesideEqual = (cell: Point) =>
    isIndifferent ||
    shape.every((offset) => hasEqualNeighbor(board, unit, cell.x + offset.x, cell.y + offset.y));
  const isOnScreen = (cell: Point) =>
    shape.every((offset) => board.isScreenCell(cell.x + offset.x, cell.y + offset.y));

  let checksScreen = !skipCheckScreen && board.screenRect !== undefined;
  let first: Point | undefined;
  let firstOnScreen: Point | undefined;
  let firstBesideEqual: Point | undefined;
  for (let ring = 0; ring <= LAST_RING; ring++) {
    if (first && (!checksScreen || ring > radius)) break;
    if (!checksScreen && !rings[ring]) continue;
    let isRingOnScreen = false;
    for (const cell of listRing(x, y, ring, directions)) {
      const onScreen = checksScreen && isOnScreen(cell);
      isRingOnScreen ||= onScreen;
      if (!places.has(cell)) continue;
      first ??= cell;
      if (onScreen) {
        firstOnScreen ??= cell;
        if (isBesideEqual(cell)) return cell;
      } else if (!firstBesideEqual && isBesideEqual(cell)) {
        firstBesideEqual = cell;
      }
    }
    checksScreen = isRingOnScreen;
  }
  return firstOnScreen ?? firstBesideEqual ?? first;
}

/** All origins where the shape fits, found at once: most searches fail cell by cell on a crowded board. */
class Places {
  private readonly fits: Uint8Array;

  constructor(
    private readonly board: Map2d,
    shape: Shape,
    earthType: string | undefined,
  ) {
    const { width, height } = board;
    const free = listFree(board, earthType);
    if (shape.length === 1) {
      this.fits = free;
      return;
    }
    this.fits = new Uint8Array(width * height);
    for (let y = 0; y < height; y++)
      for (let x = 0; x < width; x++)
        if (
          free[x + y * width] &&
          shape.every((offset) => {
            const cellX = x + offset.x;
            const cellY = y + offset.y;
            return cellX >= 0 && cellX < width && cellY >= 0 && free[cellX + cellY * width];
          })
        )
          this.fits[x + y * width] = 1;
  }

  has({ x, y }: Point): boolean {
    const { width } = this.board;
    return x >= 0 && x < width && y >= 0 && this.fits[x + y * width] === 1;
  }

  /** Marks the distances from the cell at which there are places; nothing when there are none at all. */
  findRings(x: number, y: number): Uint8Array | undefined {
    const { width, height } = this.board;
    let rings: Uint8Array | undefined;
    for (let cellY = 0; cellY < height; cellY++)
      for (let cellX = 0; cellX < width; cellX++)
        if (this.fits[cellX + cellY * width]) {
          rings ??= new Uint8Array(LAST_RING + 1);
          rings[Math.max(Math.abs(cellX - x), Math.abs(cellY - y))] = 1;
        }
    return rings;
  }
}

function listFree({ width, height, layers, earthType }: Map2d, wanted: string | undefined): Uint8Array {
  const free = new Uint8Array(width * height);
  for (let y = 0; y < height; y++) {
    const ground = layers[LAYER_GROUND][y]!;
    const units = layers[LAYER_UNITS][y]!;
    const fog = layers[LAYER_FOG][y]!;
    const earth = earthType[y]!;
    for (let x = 0; x < width; x++)
      if (isGroundTile(ground[x]) && !units[x] && !fog[x] && earth[x] === wanted) free[x + y * width] = 1;
  }
  return free;
}

/** The cells of a square ring from the middles of its sides towards the corners, which come up twice. */
function* listRing(x: number, y: number, ring: number, directions: readonly Direction[]): Generator<Point> {
  for (let step = 0; step <= 2 * ring; step++) {
    const along = step % 2 ? (step + 1) / 2 : -step / 2;
    for (const side of directions)
      yield side.x ? { x: x + side.x * ring, y: y + along } : { x: x + along, y: y + side.y * ring };
  }
}

function hasEqualNeighbor(board: Map2d, { code, stage }: Placeable, x: number, y: number): boolean {
  return ISO_NEIGHBORS.some((step) => {
    const other = board.getUnit(x + step.x, y + step.y);
    return other?.code === code && other.stage === stage && !board.getFog(x + step.x, y + step.y);
  });
}
