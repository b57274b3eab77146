import { getDistanceChebyshev, type Point } from '../../../engine/geometry.ts';
import { getLevelThreshold } from '../../../levels/levelThresholds.ts';
import { GetKey, getAllStagesTargets } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { FogBlock } from '../../fogs/FogBlock.ts';
import type { Merge } from '../../game/Merge.ts';
import type { Place } from '../mergeable.ts';
import { MINUTES } from './costs.ts';
import { EXPERIENCE, fogKey, isOnCell, type Need, need, WANDS, type Way } from './Way.ts';

/** What lies under fog is there once that is lifted, all of it at once. */
export function listHidden({ fogs, map }: Merge): Way[] {
  const found = new Map<string, Way>();
  for (const unit of fogs.listFakeUnits({})) {
    const fog = map.getFog(unit.x, unit.y)?.fogBlock as FogBlock | undefined;
    if (!fog) continue;
    const brings = GetKey(unit);
    const known = found.get(`${fog.id} ${brings}`);
    if (known) known.amount++;
    else if (fogs.blocks.has(fog.id)) {
      const needs = [{ key: fogKey(fog.id), amount: 1 }];
      found.set(`${fog.id} ${brings}`, { brings, amount: 1, minutes: MINUTES.tap, needs });
    } else {
      const place = findGuard(map, unit);
      found.set(`${fog.id} ${brings}`, { brings, amount: 1, minutes: MINUTES.barred, needs: [], place });
    }
  }
  return [...found.values()].map((way) => ({ ...way, limit: way.amount }));
}

/** Behind a source that is rooted in the ground the player gets nowhere until it is worked off. */
function findGuard(map: Merge['map'], hidden: Point): Place {
  const guards = map.listAvailableUnits((unit) => unit.isGrounded()).filter(isOnCell);
  return guards.reduce<Place>((best, guard) => {
    const isNearer = getDistanceChebyshev(guard, hidden) < getDistanceChebyshev(best, hidden);
    return best === hidden || isNearer ? guard : best;
  }, hidden);
}

export function listLifting({ fogs, map }: Merge, block: FogBlock): Way[] {
  const { available, debugMode, parentFogId = '' } = block.options;
  if (available === false || debugMode || !block.head) return [];
  const before = fogs.isOpened(parentFogId) ? [] : [{ key: fogKey(parentFogId), amount: 1 }];
  const conditions = block.listNotFinishedConditions();
  const needs: Need[] = [
    ...before,
    ...conditions.map(({ familyLastUnit, hero, level }) => {
      if (level !== undefined) return { key: EXPERIENCE, amount: calcExperience(level - 1) };
      return need(familyLastUnit ?? getAllStagesTargets(hero!).at(-1)!);
    }),
  ];
  const start = { brings: fogKey(block.id), amount: 1, place: block.head, fog: block.id };
  if (block.isMoney()) return [{ ...start, needs, minutes: MINUTES.gold }];
  const wands = block.countMissingWands() > 0 ? map.listAvailableUnits({ code: WANDS }).filter(isOnCell) : [];
  const missing = wands.reduce((left, unit) => left - unit.getData().value!, block.countMissingWands());
  if (missing > 0) needs.push({ key: WANDS, amount: missing });
  return [
    { ...start, needs, minutes: MINUTES.tap, supplies: needs.length > 0 ? [] : wands },
    // Where nothing brings what it waits for, the fog itself says what that is.
    { ...start, needs: before, minutes: MINUTES.unknown * (1 + conditions.length) },
  ];
}

/** Up to a level as the player's record counts them. */
function calcExperience(level: number): number {
  const { user } = mirvane;
  let sum = -user.exp;
  for (let each = user.level; each < level; each++) sum += getLevelThreshold(each);
  return Math.max(1, sum);
}
