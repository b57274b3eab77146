import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../families/StageRecord.ts';
import { listChestCodes } from './chests/chestPrizes.ts';
import type { Mine, MinedUnit } from './mines/Mine.ts';
import { Mines } from './mines/Mines.ts';
import type { UnitEntry } from './PrizeSpec.ts';

/** Some mines draw while they say what they hold. These seeds bring up all of it. */
const SEEDS = Array.from({ length: 12 }, (_, index) => `${index}`);

function isOf(code: string, entry: UnitEntry): boolean {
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
  const yielded = listYield(mine, mineable.length, unit, from);
  // What a building digs up is worked in its turn.
  return (
    yielded.some((entry) => isOf(code, entry)) ||
    (!!generator && yielded.some((entry) => mayYield(asMined(entry), code)))
  );
}

/** All that comes up from the given step on, each once. */
function listYield(mine: Mine, steps: number, unit: MinedUnit, from: number): UnitEntry[] {
  const found = new Map<string, UnitEntry>();
  const dig = () => {
    for (let step = from; step < steps; step++)
      for (const entry of mine(step, unit)?.flatMap(({ units }) => units) ?? [])
        if (!('resource' in entry)) found.set(JSON.stringify(entry), entry);
  };
  for (const seed of SEEDS) Random.drawnFrom(seed, dig);
  return [...found.values()];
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
