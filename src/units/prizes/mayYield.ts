import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../families/StageRecord.ts';
import { listChestCodes } from './chests/chestPrizes.ts';
import type { MinedUnit } from './mines/Mine.ts';
import { Mines } from './mines/Mines.ts';
import type { PrizeEntry, UnitEntry } from './PrizeSpec.ts';

/** Some mines draw while they say what they hold. These seeds bring up all of it. */
const SEEDS = Array.from({ length: 12 }, (_, index) => `${index}`);

function isOf(code: string, entry: PrizeEntry): boolean {
  if ('resource' in entry) return false;
  const { unitsLibrary } = mirvane;
  if (entry.currentType) return unitsLibrary.getCurrentOfType(entry.currentType) === code;
  if (entry.type) return unitsLibrary.listAvailableByType(entry.type).includes(code);
  return entry.code === code;
}

/** Whether a unit of the family may come out of this one, when it is opened or worked from the given step on. */
export function mayYield(unit: MinedUnit, code: string, from = 0): boolean {
  const family = mirvane.families.get(unit.code);
  const { chest, mineable = [], generator } = family?.units[unit.stage] ?? {};
  if (chest) return listChestCodes(unit).includes(code);
  const mine = Mines.get(family?.type ?? '');
  if (mineable.length === 0 || !mine) {
    const next = findNext(unit);
    return !!next && mayYield(next, code);
  }
  // What a building digs up is worked in its turn.
  const leadsTo = (entry: PrizeEntry) =>
    isOf(code, entry) || (!!generator && !('resource' in entry) && mayYield(asMined(entry), code));
  return SEEDS.some((seed) =>
    Random.drawnFrom(seed, () =>
      mineable.some((_, step) => step >= from && mine(step, unit)?.some(({ units }) => units.some(leadsTo))),
    ),
  );
}

const asMined = ({ code = '', stage = 0 }: UnitEntry): MinedUnit => ({
  code,
  stage,
  isGrounded: () => false,
});

/** Young ones have to be merged before they can be worked, and bushes to bear fruit until they wither. */
function findNext({ code, stage }: UnitReference): MinedUnit | undefined {
  const { units = [] } = mirvane.families.get(code) ?? {};
  const { breakable, unmergeable } = units[stage] ?? {};
  if (breakable) return breakable.nextUnit && asMined(breakable.nextUnit);
  return unmergeable || stage + 1 >= units.length ? undefined : asMined({ code, stage: stage + 1 });
}
