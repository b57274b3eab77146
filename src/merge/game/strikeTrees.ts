import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { Merge } from './Merge.ts';

const SIDES = [
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: -1, y: 0 },
  { x: 0, y: -1 },
];
/** Cells from a new unit, each way. */
const REACH = 2;
const MOST = 5;
/** Milliseconds after the merge. */
const SHOT = 700;
const REMOVAL = 1400;

/** New units fire at what can be mined around them; a mode that developers turn on. */
export function strikeTrees(game: Merge, units: readonly (Unit & Point)[]): void {
  const { blockedGrounds, counter } = game;
  for (const [target, origin] of findTrees(game, units)) {
    counter.setTimeout(() => target.onDestruction(false, origin), SHOT);
    counter.setTimeout(() => {
      target.remove(true);
      blockedGrounds.updateBlockedGrounds();
    }, REMOVAL);
  }
}

/** Each with the unit that is nearest to it. */
function findTrees({ map }: Merge, units: readonly (Unit & Point)[]): Map<Unit, Unit> {
  const trees = new Map<Unit, Unit>();
  const steps = units.map((origin) => ({ x: origin.x, y: origin.y, origin }));
  const seen = new Set(steps.map(({ x, y }) => map.getPositionKey(x, y)));
  for (const { x, y, origin } of steps)
    for (const side of SIDES) {
      const cell = { x: x + side.x, y: y + side.y };
      const key = map.getPositionKey(cell.x, cell.y);
      const isFar = Math.abs(cell.x - origin.x) > REACH || Math.abs(cell.y - origin.y) > REACH;
      if (isFar || seen.has(key)) continue;
      seen.add(key);
      steps.push({ ...cell, origin });
      const unit = map.getUnit(cell.x, cell.y);
      if (unit?.findComponent('Mineable')) trees.set(unit, trees.get(unit) ?? origin);
      if (trees.size === MOST) return trees;
    }
  return trees;
}
