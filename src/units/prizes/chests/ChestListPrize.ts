import type { StageReward } from '../../families/StageRecord.ts';
import type { ChestList } from './ChestRule.ts';
import { mainChests } from './mainChests.ts';

/** What every chest holds, by its code and stage. Those of other boards come with the first journey. */
export const ChestListPrize = new Map<string, ChestList>(Object.entries(mainChests));

const treasureExp = [undefined, { exp: 1 }, { exp: 2 }];
const resourceExp = [undefined, { exp: 5 }, { exp: 15 }];

/** What the player gets when a chest is made. */
export const ChestCreatePrize: ReadonlyMap<string, readonly (StageReward | undefined)[]> = new Map([
  ['treasure', treasureExp],
  ['coinsplantchest', treasureExp],
  ['rubiesplantchest', treasureExp],
  ['energyplantchest', treasureExp],
  ['woodchest', [undefined, { exp: 1 }, { exp: 3 }]],
  ['stonechest', resourceExp],
  ['wagonchest', resourceExp],
  ['bamboochest', resourceExp],
  ['sapphirechest', resourceExp],
  ['snowchest', resourceExp],
  ['lavachest', resourceExp],
  ['sandchest', resourceExp],
  ['asiachest', resourceExp],
  ['sacks', treasureExp],
]);

/** Energy that a chest adds while chest time runs. */
export const ChestEnergyPrize: ReadonlyMap<string, readonly number[]> = new Map([
  ['treasure', [4, 12, 36]],
  ['freechest', [1, 3, 9]],
  ['herochest', [3, 9, 27]],
  ['dailytaskchest', [15, 30, 60]],
  ['coinsplantchest', [3, 9, 27]],
  ['rubiesplantchest', [3, 9, 27]],
  ['energyplantchest', [3, 9, 27]],
  ['woodchest', [3, 9, 27]],
  ['stonechest', [3, 9, 27]],
  ['wagonchest', [3, 9, 27]],
  ['bamboochest', [3, 9, 27]],
  ['sapphirechest', [3, 9, 27]],
  ['snowchest', [3, 9, 27]],
  ['lavachest', [3, 9, 27]],
  ['sandchest', [3, 9, 27]],
  ['asiachest', [3, 9, 27]],
  ['sacks', [1, 3, 9]],
  ['seasonchest', [1, 3, 9]],
]);
