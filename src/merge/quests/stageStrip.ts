import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { LibraryUnit } from '../library/libraryTabs.ts';
import { UnitsLibrary } from '../library/UnitsLibrary.ts';
import type { QuestEntry } from './QuestEntry.ts';

const LONGEST = 7;
/** What the player may see of what follows. */
const AHEAD = 5;

export interface StripUnit extends LibraryUnit {
  isGoal: boolean;
}

/**
 * The stages around the one that the quest asks for; for a guest of a journey all that he can become, each with the
 * picture of its own quest. Nothing for families of a single stage.
 */
export function listStrip({ code = '', stage }: UnitPattern, entry?: QuestEntry): readonly StripUnit[] {
  const units = UnitsLibrary.ListByCode(code);
  if (units.length < 2) return [];
  if (entry?.campaign)
    return units.slice(1).map((unit) => {
      const picture = entry.dynamic!.getIcon!(unit) as UnitReference;
      return { ...picture, isGoal: unit.stage === stage };
    });
  const goal = stage ?? units.at(-1)!.stage;
  if (mirvane.families.get(code)!.oneViewForStages) return [{ code, stage: goal, isGoal: true }];
  const above = units.filter((unit) => unit.stage > goal).slice(0, AHEAD);
  return [...units.filter((unit) => unit.stage <= goal), ...above].slice(-LONGEST).map((unit) => {
    const isGoal = unit.stage === goal;
    return { ...unit, isGoal, ...(!isGoal && !mirvane.unitsLibrary.isOpened(unit) && { unknown: true }) };
  });
}
