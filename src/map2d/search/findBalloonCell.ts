import type { Point } from '../../engine/geometry.ts';
import { ISO_NEIGHBORS, Iso } from '../iso.ts';
import type { Region } from '../Map2d.ts';

/** So many cells of water ahead make a direction open. */
const OPEN_CELLS = 2;
const MOST_CLOSED_DIRECTIONS = 3;

type WaterTest = (x: number, y: number) => boolean;

/** The water beside a region where its balloons float: in the open, far up and towards the side of the board. */
export function findBalloonCell(
  { positions, head }: Region,
  boardWidth: number,
  isWater: WaterTest,
): Point | undefined {
  let best: Point | undefined;
  for (const position of positions)
    for (const step of ISO_NEIGHBORS) {
      const cell = { x: position.x + step.x, y: position.y + step.y };
      if (!isWater(cell.x, cell.y) || !isOpen(cell, isWater) || (head && isBeside(cell, head))) continue;
      if (!best || isBetter(cell, best, boardWidth)) best = cell;
    }
  return best;
}

function isOpen({ x, y }: Point, isWater: WaterTest): boolean {
  const closed = Object.values(Iso).filter((step) => {
    if (step === Iso.SAME) return false;
    for (let far = 1; far <= OPEN_CELLS; far++) if (!isWater(x + step.x * far, y + step.y * far)) return true;
    return false;
  });
  return closed.length <= MOST_CLOSED_DIRECTIONS;
}

const isBeside = (a: Point, b: Point) => Math.abs(a.x - b.x) <= 1 && Math.abs(a.y - b.y) <= 1;

function isBetter(cell: Point, best: Point, boardWidth: number): boolean {
  const isFurtherOut = cell.x < boardWidth / 2 ? cell.x < best.x : cell.x > best.x;
  return cell.y < best.y || (cell.y <= best.y + 1 && isFurtherOut);
}
