import type { Point } from '../../src/engine/geometry.ts';
import { CELL_HEIGHT } from '../../src/map2d/iso.ts';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import type { DecoratorRecord } from '../../src/map2d/view/Map2dDecorator.ts';

/** What there is to know of a board's cells. */
export interface Land {
  width: number;
  height: number;
  /** The letter of the terrain of level ground, with its height: "g1", "s2". Nothing for water and slopes. */
  groundAt(x: number, y: number): string | undefined;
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

/**
 * Patches that lie flat on the ground, larger than a cell, so that no grid is seen. A patch hangs in the lowest of its
 * cells, which is drawn last.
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
  return records;
}

type Put = (ground: string, picture: string, cell: Point, more: Partial<DecoratorRecord>) => void;

/** A smaller patch lies half on a large one, at any of its sides, so that hardly two of them look alike. */
const BESIDE = [0, 1].flatMap((along) => [
  { x: 2, y: -along },
  { x: -1, y: -along },
  { x: along, y: 1 },
  { x: along, y: -2 },
]);

/** Large ones first; between two of them there is room. */
function addPatches(land: Land, cells: readonly Point[], put: Put): void {
  const covered = new Set<number>();
  const key = (x: number, y: number) => y * land.width + x;
  const isFree = ({ x, y }: Point, size: number, ground: string) =>
    Array.from({ length: size * size }, (_, index) => ({
      x: x + (index % size),
      y: y - Math.floor(index / size),
    })).every(
      (cell) =>
        land.groundAt(cell.x, cell.y) === ground &&
        !land.isTaken(cell.x, cell.y) &&
        !covered.has(key(cell.x, cell.y)),
    );
  const lay = ({ x, y }: Point, size: number, ground: string, picture: string, least: number) => {
    const scale = (salt: number) => Math.round(100 * least + 30 * chance(x, y, salt)) / 100;
    const way = chance(x, y, 3) < 0.5 ? -1 : 1;
    const dy = ((size - 1) * CELL_HEIGHT) / 2;
    put(ground, picture, { x, y }, { dy, scaleX: way * scale(4), scaleY: scale(5) });
  };
  const cover = ({ x, y }: Point, size: number) => {
    for (let dy = -size; dy <= 1; dy++) for (let dx = -1; dx <= size; dx++) covered.add(key(x + dx, y + dy));
  };
  const inRandomOrder = [...cells].sort((a, b) => chance(a.x, a.y) - chance(b.x, b.y));
  for (const size of [3, 2])
    for (const cell of inRandomOrder) {
      const ground = land.groundAt(cell.x, cell.y);
      if (!ground || !isFree(cell, size, ground)) continue;
      lay(cell, size, ground, `patch${size - 1}`, 0.8);
      const first = Math.floor(BESIDE.length * chance(cell.x, cell.y, 6));
      const beside = [...BESIDE.slice(first), ...BESIDE.slice(0, first)]
        .map(({ x, y }) => ({ x: cell.x + x, y: cell.y + y }))
        .find((place) => size === 3 && isFree(place, 2, ground));
      cover(cell, size);
      if (!beside) continue;
      lay(beside, 2, ground, 'patch2', 0.45);
      cover(beside, 2);
    }
}
