/*
 * Answers the questions that prize drawing asks about a player, without a real collection.
 * Everything about units follows from the family data and one function, `knows`, while the
 * progress answers are fixed. The two exported players differ only in level, season and what they
 * know.
 */
import { Messages } from '../framework/core/Messages.ts';
import type { Families } from './families/Families.ts';
import type { PlayerProgress } from './prizes/PlayerProgress.ts';
import type { UnitsLibraryDoor } from './UnitsLibraryDoor.ts';

interface Sample {
  level: number;
  /** The highest stage that the player knows of a family; below 0 for none. */
  knows(code: string, lastStage: number): number;
  season?: string;
}

interface SamplePlayer {
  unitsLibrary: UnitsLibraryDoor;
  progress: PlayerProgress;
}

/** A player made up for prizes that are drawn without a collection of one's own. */
function samplePlayer(families: Families, { level, knows, season }: Sample): SamplePlayer {
  // Stages count from 0, so a family of five units ends at 4. The code must belong to a family,
  // and `isOpened` relies on this too; `isHidden` is the check for codes that may not.
  const lastStage = (code: string) => families.get(code)!.units.length - 1;
  const codesOf = (type: string) => families.codes.filter((code) => families.get(code)!.type === type);
  const known = (code: string) => knows(code, lastStage(code)) >= 0;
  // "Last" means last in the order of `families.codes`, not the highest stage. If nothing of the
  // type is known, its first family is used, so a type with any family still has a current one.
  const lastKnown = (type: string) => codesOf(type).filter(known).at(-1) ?? codesOf(type)[0];

  const unitsLibrary: UnitsLibraryDoor = {
    isOpened: ({ code, stage }) => stage <= knows(code, lastStage(code)),
    isHidden: ({ code }) => !families.get(code),
    getUnitName: ({ code, stage }) => Messages.get(`Units.${code}.stage${stage + 1}.name`),
    getCurrentOfType(type) {
      // Sources and chests follow the current resource: `wood` leads to `woodsource` and
      // `woodchest`.
      if (type === 'source' || type === 'chest') return `${lastKnown('resource')}${type}`;
      if (type === 'seasonitem') return season;
      // The current hero is the first unfinished one, and undefined once all are complete.
      if (type.endsWith('hero')) return unitsLibrary.listUnopenedHeroes(type)[0];
      return type === 'fruit' || type.endsWith('resource') ? lastKnown(type) : undefined;
    },
    listAvailableByType(type) {
      const available = codesOf(type).filter(known);
      const current = unitsLibrary.getCurrentOfType(type);
      return available.length || !current ? available : [current];
    },
    // The second filter counts positions among the unfinished families only. If A, B and C are
    // unfinished and only C has `parallelDrop`, the list is A and C.
    listUnopenedHeroes: (type) =>
      codesOf(type)
        .filter((code) => knows(code, lastStage(code)) < lastStage(code))
        .filter((code, index) => index === 0 || families.get(code)!.parallelDrop),
  };
  const progress: PlayerProgress = {
    gameLevel: () => level,
    playerLevel: () => level,
    hasUnitOnBoard: () => false,
    boardHasEnergy: () => true,
    isMissionRunning: () => true,
    hasRewardedAdverts: () => true,
  };
  return { unitsLibrary, progress };
}

/** Has merged a little wood and wheat. */
export function newPlayer(families: Families): SamplePlayer {
  // The values are highest known stages, so 2 opens stages 0 to 2. Families not listed get -1
  // below, which `known` treats as never seen.
  const known: ReadonlyMap<string, number> = new Map([
    ['wood', 2],
    ['wheat', 2],
    ['coins', 1],
  ]);
  return samplePlayer(families, { level: 1, knows: (code) => known.get(code) ?? -1 });
}

/** Knows all but the newest heroes and castles, in the middle of a season. */
export function advancedPlayer(families: Families): SamplePlayer {
  const newest = new Set(['asia', 'gnomes', 'shark']);
  return samplePlayer(families, {
    level: 30,
    // The newest families are open up to stage 3, and count as unfinished if they go on beyond it.
    knows: (code, lastStage) => (newest.has(code) ? 3 : lastStage),
    season: 'season5',
  });
}
