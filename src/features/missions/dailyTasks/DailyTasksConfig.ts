import { frame } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import type { Node } from '../../../engine/Node.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { Random } from '../../../framework/core/Random.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import type { LevelTaskTypes } from '../../../levelgames/tasks/levelTaskTypes.ts';
import { Game } from '../../../levels/Game.ts';
import { mirvane } from '../../../mirvane.ts';

/** Of other merge games: this one never draws them, and has neither texts nor pictures for them. */
const foreignTaskTypes = { MERGE_SOLDIERS: 31, PLAY_MINESWEEPER: 38 } as const;

/** Those that the player may be given here. */
export const boardTaskTypes = {
  WATCH_ADS: 7,
  SPEND_GOLD: 13,
  DESTROY_ENT: 28,
  MAKE_ORDER: 29,
  USE_RAINBOW: 30,
  HARVEST_FRUITS: 32,
  USE_WORKER: 33,
  OPEN_CHEST: 34,
  COLLECT_PIXEL: 35,
  MERGE: 36,
  BUY_UNITS_SHOP_ITEMS: 37,
  SPEND_COINS: 39,
  CREATE_SOURCE: 40,
  COMPLETE_ALL: 41,
  BUILD: 43,
  GROW_PLANT: 44,
  ENERGY_LOTTERY: 52,
  OPEN_FOG: 53,
  FINISH_QUEST: 54,
  USE_UP_INSTANT_WORKER: 55,
} as const;

/** The kinds of daily tasks by their permanent numbers, which stand in saved games. Games with levels add their own. */
export const dailyTaskTypes: typeof foreignTaskTypes & typeof boardTaskTypes & Partial<LevelTaskTypes> = {
  ...foreignTaskTypes,
  ...boardTaskTypes,
};
export type DailyTaskName = keyof typeof dailyTaskTypes;

/** Tasks in a set. The last one is to finish all others. */
export const ACTIVE_TASKS = 6;

/** What a task is about, and what was done. */
export interface TaskSubject {
  /** The units of a merge. */
  readonly mergeAmount?: number;
  readonly color?: string;
  readonly letter?: string;
  readonly cardValue?: string;
  readonly cardSuit?: string;
}

/** What was drawn for a task: its goal for each slot in which it may stand, and what it is about. */
export type DailyTaskData = Readonly<Record<number, number>> & TaskSubject;

export interface DailyTaskRow {
  reward: RewardMap | ((slot: number) => RewardMap);
  dynamic(): DailyTaskData;
  /** Whether it may be drawn now. */
  filter?(): boolean;
  /** What is stored of it, so that it can be done; nothing where nobody could do it. */
  read?(data: DailyTaskData): DailyTaskData | undefined;
  /** What its title names. */
  describe?(data: DailyTaskData, goal: number): TextParameters;
  /** Where it depends on what was drawn. */
  createIcon?(data: DailyTaskData): Node;
}

/** The tasks of a game, by their numbers, and how they look. */
export interface DailyTaskTable {
  rows: Readonly<Record<number, DailyTaskRow>>;
  title(type: number): string;
  icon(type: number): Picture;
  /** What lies beside the pictures of all tasks: among it, the chest for doing all where that is no unit. */
  own?: { bundle: string; chest: Picture };
}

/** A handful, some, and a day's work. */
export const SHORT = [0, 1];
export const MIDDLE = [2, 3];
export const LONG = [4];

export const inSlots = (slots: readonly number[], goal: number): DailyTaskData =>
  Object.fromEntries(slots.map((slot) => [slot, goal]));
export const between = (slots: readonly number[], low: number, high: number) => () =>
  inSlots(slots, Random.random(low, high));

const coins = (amount: number): RewardMap => ({ coins: amount });
const dayWage = { coins: 50, exp: 100 };

const LAST_BEGINNER_LEVEL = 8;
const isBeginner = () => mirvane.user.level <= LAST_BEGINNER_LEVEL;
const hasUnitsShop = () => mirvane.unitsShop.getAvailableShops().length > 0;

export function canWatchAds(): boolean {
  const { rewardedAdsManager: adverts } = mirvane;
  return adverts.isEnabled() && adverts.isAvailable('rewarded');
}

function drawMerge(): DailyTaskData {
  const mergeAmount = Random.choose([9, 17])!;
  const goal = mergeAmount === 9 ? Random.random(5, 10) : Random.random(3, 4);
  return { ...inSlots(MIDDLE, goal), mergeAmount };
}

const types = dailyTaskTypes;

export const nameGoal = (_data: DailyTaskData, amount: number) => ({ amount });

export const completeAll = () => inSlots([ACTIVE_TASKS - 1], ACTIVE_TASKS - 1);

const rows: DailyTaskTable['rows'] = {
  [types.PLAY_MINESWEEPER]: {
    ...{ reward: coins(30), dynamic: between(MIDDLE, 2, 3) },
    filter: () => mirvane.config.name === 'drovane',
  },
  [types.MERGE_SOLDIERS]: {
    ...{ reward: { coins: 50, exp: 100 }, dynamic: between(LONG, 10, 15) },
    filter: () => mirvane.config.name !== 'zelvora',
  },
  [types.WATCH_ADS]: {
    reward: (slot) => coins(SHORT.includes(slot) ? 15 : 25),
    dynamic: () => ({ ...between(SHORT, 2, 3)(), ...between(MIDDLE, 7, 10)() }),
    filter: canWatchAds,
  },
  [types.SPEND_GOLD]: { reward: { rubies: 6 }, dynamic: () => inSlots(SHORT, 5), describe: nameGoal },
  [types.DESTROY_ENT]: { reward: coins(15), dynamic: between(SHORT, 3, 4) },
  [types.MAKE_ORDER]: { reward: coins(15), dynamic: () => inSlots(SHORT, 3) },
  [types.USE_RAINBOW]: { reward: coins(25), dynamic: between(MIDDLE, 1, 2) },
  [types.HARVEST_FRUITS]: { reward: coins(15), dynamic: between(MIDDLE, 30, 40) },
  [types.USE_WORKER]: { reward: coins(15), dynamic: between(MIDDLE, 25, 50) },
  [types.OPEN_CHEST]: { reward: dayWage, dynamic: between(LONG, 20, 30) },
  [types.COLLECT_PIXEL]: {
    reward: dayWage,
    dynamic: between(LONG, 40, 55),
    // Only while there is a collection of the month are swarms large enough for these goals.
    filter: () => Game.currentGame?.season?.isRunning() ?? false,
  },
  [types.MERGE]: {
    ...{ reward: coins(20), dynamic: drawMerge },
    read: (data) => (data.mergeAmount! > 0 ? data : undefined),
    describe: ({ mergeAmount }) => ({ amount: mergeAmount! }),
  },
  [types.BUY_UNITS_SHOP_ITEMS]: { reward: coins(30), dynamic: between(SHORT, 1, 2), filter: hasUnitsShop },
  [types.SPEND_COINS]: {
    ...{ reward: coins(40), dynamic: () => inSlots(SHORT, 35), filter: hasUnitsShop },
    describe: nameGoal,
  },
  [types.CREATE_SOURCE]: { reward: dayWage, dynamic: between(LONG, 10, 15) },
  [types.COMPLETE_ALL]: {
    reward: { unit: { code: 'dailytaskchest', stage: 0, amount: 1 } },
    dynamic: completeAll,
  },
  [types.BUILD]: { reward: dayWage, dynamic: between(LONG, 50, 65) },
  [types.GROW_PLANT]: { reward: dayWage, dynamic: between(LONG, 85, 100) },
  [types.ENERGY_LOTTERY]: {
    reward: coins(10),
    dynamic: () => inSlots(SHORT, 1),
    filter: () => isBeginner() && !!Game.currentGame?.energyLottery?.isAvailable(),
  },
  [types.OPEN_FOG]: { reward: coins(15), dynamic: () => inSlots(MIDDLE, 1), filter: isBeginner },
  [types.FINISH_QUEST]: {
    reward: coins(20),
    dynamic: between(MIDDLE, 3, 5),
    filter: isBeginner,
  },
  [types.USE_UP_INSTANT_WORKER]: {
    reward: { coins: 45, exp: 100 },
    dynamic: () => inSlots(LONG, 1),
    filter: isBeginner,
  },
};

const known: readonly number[] = Object.values(boardTaskTypes);

/** Whoever has levels puts a table of his own beside that of the boards. */
export const dailyTaskTables: { readonly board: DailyTaskTable; levels?: DailyTaskTable } = {
  board: {
    rows,
    title: composed(known, (type) => `DailyTask.${type}.Title`),
    icon: composed(known, (type) => frame('dailytasks', `daily_task_icon_${type}_png`)),
  },
};

export function getTaskTable(): DailyTaskTable {
  const { board, levels } = dailyTaskTables;
  return (mirvane.config.type !== 'merge' && levels) || board;
}
