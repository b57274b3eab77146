import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';

/** The cells beside the unit that belong to it, column by column: a region of that name holds them and one of its own. */
export function findRegion(unit: Unit, prefix: string): Point[] {
  const own = unit.getShape().map((offset) => ({ x: unit.x! + offset.x, y: unit.y! + offset.y }));
  const isOwn = ({ x, y }: Point) => own.some((cell) => cell.x === x && cell.y === y);
  const region = Object.entries(unit.game.map.regions).find(
    ([name, { positions }]) => name.startsWith(prefix) && positions.some(isOwn),
  );
  const cells = region?.[1].positions.filter((cell) => !isOwn(cell)) ?? [];
  return cells.sort((a, b) => a.x - b.x || a.y - b.y);
}
