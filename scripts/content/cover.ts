import type { Point } from '../../src/engine/geometry.ts';
import { CELL_HEIGHT, CELL_WIDTH } from '../../src/map2d/iso.ts';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import type { DecoratorRecord } from '../../src/map2d/view/Map2dDecorator.ts';

/** What there is to know of a board's cells. */
export interface Land {
  width: number;
  height: number;
  /** The letter of the terrain of level ground, with its height: "g1", "s2". Nothing for water and slopes. */
  groundAt(x: number, y: number): string | undefined;
  /** Whether there is no water. */
  isLand(x: number, y: number): boolean;
  /** Whether an ornament of the author stands there. */
  isTaken(x: number, y: number): boolean;
}

/** Always the same for a cell, and nothing like that of its neighbours; from 0 to 1. */
function chance(x: number, y: number, salt = 0): number {
  let hash =
    Math.imul(x + 101, 374_761_393) ^ Math.imul(y + 57, 668_265_263) ^ Math.imul(salt + 1, 2_246_822_519);
  hash = Math.imul(hash ^ (hash >>> 13), 1_274_126_177);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** The upper sides of a cell: what lies beyond them, where their middles are, and the way along them upwards. */
const SIDES = [
  { beyond: { x: 0, y: -1 }, along: { x: 1, y: 0 }, sign: -1 },
  { beyond: { x: 1, y: 0 }, along: { x: 0, y: -1 }, sign: 1 },
] as const;

/**
 * Pictures that lie flat on the ground, so that no grid is seen: patches larger than a cell, ground that reaches over
 * the border to another kind, and the far edges of raised land. A picture hangs in the lowest of its cells, which is
 * drawn last.
 */
export function spreadCover(land: Land, bundle: string): DecoratorRecord[] {
  const records: DecoratorRecord[] = [];
  const put = (ground: string, picture: string, cell: Point, more: Partial<DecoratorRecord>) => {
    const terrain = TERRAINS[ground[0]!]!;
    records.push({ code: `${bundle}_${terrain}#${picture}_${terrain}`, ...cell, ...more });
  };
  const cells = Array.from({ length: land.width * land.height }, (_, index) => ({
    x: index % land.width,
    y: Math.floor(index / land.width),
  }));
  addPatches(land, cells, put);
  addCrests(land, cells, put);
  addSpills(land, cells, put);
  addKnolls(land, cells, put);
  return records;
}

const middleOf = ({ sign }: (typeof SIDES)[number]) => ({ dx: (sign * CELL_WIDTH) / 4, dy: CELL_HEIGHT / 4 });

/** The far edges of raised land. */
function addCrests(land: Land, cells: readonly Point[], put: Put): void {
  for (const { x, y } of cells)
    for (const side of SIDES) {
      const own = land.groundAt(x, y);
      const other = land.groundAt(x + side.beyond.x, y + side.beyond.y);
      if (own?.[1] === '2' && other?.[1] === '1')
        put(own, 'crest', { x, y }, { ...middleOf(side), scaleX: -side.sign });
    }
}

/** Where two kinds of ground meet, now the one reaches over, now the other. */
function addSpills(land: Land, cells: readonly Point[], put: Put): void {
  /** What reaches over which edge: where two reached over each other, torn pieces would be left. */
  const spilled = new Map<string, string>();
  for (const { x, y } of cells)
    for (const side of SIDES) {
      const { beyond, along, sign } = side;
      const own = land.groundAt(x, y);
      const other = land.groundAt(x + beyond.x, y + beyond.y);
      if (!own || !other || own[1] !== other[1] || own[0] === other[0]) continue;
      // What stands beyond would lose its foot.
      const isHidden = [beyond, { x: beyond.x + along.x, y: beyond.y + along.y }, along].some((step) =>
        land.isTaken(x + step.x, y + step.y),
      );
      if (isHidden || chance(x, y, 1) < 0.35) continue;

      // A path stays as wide as it is.
      const isOwnPath = land.groundAt(x - beyond.x, y - beyond.y) !== own;
      const isOtherPath = land.groundAt(x + 2 * beyond.x, y + 2 * beyond.y) !== other;
      const isOwn = isOwnPath === isOtherPath ? chance(x, y, 2) < 0.5 : isOwnPath;
      const ground = isOwn ? own : other;
      const edgeAt = (step: number) => `${sign} ${x + step * along.x} ${y + step * along.y}`;
      if ([-2, -1, 1, 2].some((step) => (spilled.get(edgeAt(step)) ?? ground) !== ground)) continue;
      spilled.set(edgeAt(0), ground);

      const goesOn =
        land.groundAt(x + along.x, y + along.y) === own &&
        land.groundAt(x + along.x + beyond.x, y + along.y + beyond.y) === other;
      // In cells: into the other ground, and up along the edge.
      const inwards = (isOwn ? 1 : -1) * 0.08 * chance(x, y, 3);
      const upwards = goesOn ? 0.5 : 0.06;
      const { dx, dy } = middleOf(side);
      put(
        ground,
        goesOn ? 'spill2' : 'spill1',
        { x, y },
        {
          dx: Math.round(dx + (sign * CELL_WIDTH * (inwards - upwards)) / 2),
          dy: Math.round(dy + (CELL_HEIGHT * (inwards + upwards)) / 2),
          scaleX: -sign,
        },
      );
    }
}

/** The walls below raised land end in the slope before it. */
function addKnolls(land: Land, cells: readonly Point[], put: Put): void {
  const isRaised = (x: number, y: number) => land.groundAt(x, y)?.[1] === '2';
  for (const { x, y } of cells) {
    if (land.groundAt(x, y) || !land.isLand(x, y) || land.isTaken(x, y)) continue;
    for (const { beyond, along, sign } of SIDES) {
      const raised = land.groundAt(x + beyond.x, y + beyond.y);
      if (!raised || !isRaised(x + beyond.x, y + beyond.y)) continue;
      if (isRaised(x + beyond.x + along.x, y + beyond.y + along.y) || isRaised(x + along.x, y + along.y))
        continue;
      put(raised, 'knoll', { x, y }, { dx: -sign * 44, dy: 14, scaleX: -sign });
    }
  }
}

type Put = (ground: string, picture: string, cell: Point, more: Partial<DecoratorRecord>) => void;

/** Large ones first; between two of them there is room. */
function addPatches(land: Land, cells: readonly Point[], put: Put): void {
  const covered = new Set<number>();
  const key = (x: number, y: number) => y * land.width + x;
  const inRandomOrder = [...cells].sort((a, b) => chance(a.x, a.y) - chance(b.x, b.y));
  for (const size of [3, 2])
    for (const { x, y } of inRandomOrder) {
      const ground = land.groundAt(x, y);
      if (!ground) continue;
      const square = Array.from({ length: size * size }, (_, index) => ({
        x: x + (index % size),
        y: y - Math.floor(index / size),
      }));
      const isFree = square.every(
        (cell) =>
          land.groundAt(cell.x, cell.y) === ground &&
          !land.isTaken(cell.x, cell.y) &&
          !covered.has(key(cell.x, cell.y)),
      );
      if (!isFree) continue;
      for (let dy = -size; dy <= 1; dy++)
        for (let dx = -1; dx <= size; dx++) covered.add(key(x + dx, y + dy));
      put(
        ground,
        `patch${size - 1}`,
        { x, y },
        {
          dy: ((size - 1) * CELL_HEIGHT) / 2,
          scaleX: (chance(x, y, 3) < 0.5 ? -1 : 1) * (0.8 + Math.round(3 * chance(x, y, 4)) / 10),
          scaleY: 0.8 + Math.round(3 * chance(x, y, 5)) / 10,
        },
      );
    }
}
