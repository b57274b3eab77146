import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { isKnockoutGame } from '../../boot/shortcuts.ts';
import {
  between,
  canWatchAds,
  completeAll,
  type DailyTaskRow,
  type DailyTaskTable,
  dailyTaskTables,
  dailyTaskTypes,
  inSlots,
  LONG,
  levelTaskTypes,
  MIDDLE,
  SHORT,
} from '../../features/missions/dailyTasks/DailyTasksConfig.ts';
import { Random } from '../../framework/core/Random.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import { prepareRewardByRich } from '../way/prepareRewardByRich.ts';

const types = dailyTaskTypes;
const GOLD = { step: 50, least: 500, most: 750 };

/** Gold is worth less there to whoever has much of it. */
const SUITED_TYPES = ['board', 'match3'];

function rewardTask(slot: number): RewardMap {
  const prize = Random.choose(RewardsConfig.DailyTask[slot]!)!;
  return SUITED_TYPES.includes(mirvane.config.type) ? prepareRewardByRich(prize) : prize;
}

/** What counts here, and when it can be done. */
const goals: Readonly<Record<number, Omit<DailyTaskRow, 'reward'>>> = {
  [types.WATCH_ADS]: { dynamic: between(SHORT, 5, 7), filter: canWatchAds },
  [types.USE_BOOSTER]: {
    dynamic: between(SHORT, 3, 5),
    filter: () => (mirvane.boosters?.listBoosters() ?? []).length > 0,
  },
  [types.USE_BOOSTER_BEFORE]: {
    dynamic: between(SHORT, 3, 5),
    filter: () => (mirvane.boosters?.listBoostersBefore() ?? []).length > 0,
  },
  [types.PASS_DAILY_CUP_LEVEL]: {
    dynamic: between(SHORT, 2, 3),
    filter: () => mirvane.dailyCup?.isAvailable() ?? false,
  },
  [types.PLAY_MINI_GAME]: {
    dynamic: between(SHORT, 1, 1),
    filter: () => mirvane.periodicBonus !== undefined,
  },
  [types.PASS_LEVEL]: { dynamic: between(MIDDLE, 12, 15) },
  [types.PASS_LEVEL_HARD]: { dynamic: between(MIDDLE, 3, 4), filter: () => !isKnockoutGame() },
  [types.PASS_KNOCKOUT]: { dynamic: between(MIDDLE, 1, 1), filter: isKnockoutGame },
  [types.SPEND_GOLD]: {
    dynamic: () => inSlots(LONG, GOLD.step * Math.floor(Random.random(GOLD.least, GOLD.most) / GOLD.step)),
  },
  [types.COMPLETE_ALL]: { dynamic: completeAll },
};

const own: readonly number[] = Object.values(levelTaskTypes);
const title = composed(own, (type) => `DailyTask.${type}.Title`);
const icon = composed(own, (type) => frame('level_tasks', `task_icon_${type}_png`));

/** From now on the tasks of the day are about levels. */
export function installLevelTasks(): void {
  const { board } = dailyTaskTables;
  const levels: DailyTaskTable = {
    rows: Object.fromEntries(
      Object.entries(goals).map(([type, goal]) => [type, { ...goal, reward: rewardTask }]),
    ),
    title: (type) => (own.includes(type) ? title : board.title)(type),
    icon: (type) => (own.includes(type) ? icon : board.icon)(type),
    own: { bundle: 'level_tasks', chest: frame('level_tasks', 'chest_png') },
  };
  dailyTaskTables.levels = levels;
}
