import type { Unit } from '../../map2d/Unit.ts';
import type { Merge } from './Merge.ts';

/** So many fall at once, no further away than this. */
const MOST_TARGETS = 5;
const REACH = 2;
const SIDES = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
] as const;
/** Milliseconds after the merge. */
const STRIKE = 700;
const FALL = 1400;

/** What can be mined beside the new units, nearest first, each with the one that strikes it. */
function findTargets({ map }: Merge, units: readonly Unit[]): Map<Unit, Unit> {
  const targets = new Map<Unit, Unit>();
  const seen = new Set(units.map(({ x, y }) => `${x},${y}`));
  const cells = units.map((origin) => ({ x: origin.x!, y: origin.y!, origin }));
  // The list grows on the way.
  for (const { x, y, origin } of cells)
    for (const [dx, dy] of SIDES) {
      const cell = { x: x + dx, y: y + dy, origin };
      const key = `${cell.x},${cell.y}`;
      const isNear = Math.abs(cell.x - origin.x!) <= REACH && Math.abs(cell.y - origin.y!) <= REACH;
      if (!isNear || seen.has(key)) continue;
      seen.add(key);
      cells.push(cell);
      const unit = map.getUnitWithHead(cell.x, cell.y);
      if (unit?.findComponent('Mineable') && !targets.has(unit)) targets.set(unit, origin);
      if (targets.size === MOST_TARGETS) return targets;
    }
  return targets;
}

/** Developers' merges also fell the trees around them. */
export function strikeAround(game: Merge, units: readonly Unit[]): void {
  const targets = findTargets(game, units);
  game.counter.setTimeout(() => {
    for (const [target, origin] of targets) target.onDestruction(false, origin);
  }, STRIKE);
  game.counter.setTimeout(() => {
    for (const target of targets.keys()) {
      if (!target.isOnBoard()) continue;
      game.workers.clearAssignment(target);
      target.remove(true);
      target.findComponent('Growing')?.remove();
    }
    game.blockedGrounds.updateBlockedGrounds();
  }, FALL);
}
