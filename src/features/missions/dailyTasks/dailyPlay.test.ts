/*
 * Lets a simulated newcomer play and checks which tasks his play counts for. visit plays one
 * session and records the counts in place of the real addProgress, so the tasks themselves make no
 * progress through it; playDay sums four visits. The first test looks for the usual names after
 * one day, and the second, which runs only with DAYS set, compares a day's counts with the goals
 * of the long tasks.
 */
import { expect, it, vi } from 'vitest';
import { Newcomer } from '../../../../test/Newcomer.ts';
import { ONE_HOUR } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import { type DailyTaskName, dailyTaskTypes, getTaskTable } from './DailyTasksConfig.ts';

/**
 * In the newcomer's minutes, while the pause between visits is an interval of time.
 */
const VISIT = 20;
const BETWEEN_VISITS = 5 * ONE_HOUR;
const VISITS_A_DAY = 4;
const FIRST_LEVEL = 7;
/** The last slot before the one for all tasks asks for a day's work. */
const LONG = 4;
const longTasks = ['USE_UP_INSTANT_WORKER', 'OPEN_CHEST', 'BUILD', 'CREATE_SOURCE'] as const;
const tasks: readonly DailyTaskName[] = [...longTasks, 'GROW_PLANT', 'COLLECT_PIXEL'];
/**
 * `DAYS=6 npx vitest run dailyPlay` gives a player who has reached the daily tasks another of the long ones each day,
 * and tells how far he gets in all of them.
 */
const { DAYS, SEED } = process.env;

type Counts = Partial<Record<DailyTaskName, number>>;

/** Comes back for some minutes; answers what counted. */
function visit(newcomer: Newcomer): Counts {
  const counts: Counts = {};
  newcomer.reopen(BETWEEN_VISITS);
  const { dailyTasks } = mirvane;
  vi.spyOn(dailyTasks, 'addProgress').mockImplementation((name, amount = 1, { mergeAmount = 9 } = {}) => {
    // Counts without a merge size get 9 by default and pass, so this drops only merges of fewer
    // than nine units.
    if (mergeAmount >= 9) counts[name] = (counts[name] ?? 0) + amount;
  });
  const end = newcomer.minutes + VISIT;
  while (newcomer.minutes < end) newcomer.play();
  return counts;
}

function playDay(newcomer: Newcomer): Counts {
  const visits = Array.from({ length: VISITS_A_DAY }, () => Object.entries(visit(newcomer)));
  return visits.flat().reduce<Record<string, number>>((sum, [name, amount]) => {
    sum[name] = (sum[name] ?? 0) + amount;
    return sum;
  }, {});
}

it('counts whatever the player does on his island', () => {
  const newcomer = new Newcomer(1);
  const days = [playDay(newcomer)];
  newcomer.leave();
  const counted = new Set(days.flatMap(Object.keys));
  const usual: readonly DailyTaskName[] = [
    ...(['BUILD', 'COLLECT_PIXEL', 'CREATE_SOURCE', 'DESTROY_ENT', 'FINISH_QUEST', 'GROW_PLANT'] as const),
    ...(['HARVEST_FRUITS', 'MERGE', 'OPEN_CHEST', 'OPEN_FOG', 'SPEND_COINS', 'USE_WORKER'] as const),
  ];
  expect(usual.filter((name) => !counted.has(name))).toEqual([]);
});

/**
 * Goals are random, so the least of 200 draws stands for the lowest one: for BUILD, drawn from 50
 * to 65, that is very likely 50. It suits only tasks with a goal in slot 4; for others the result
 * is NaN, and no count would ever be below it.
 */
const smallestGoal = (name: DailyTaskName) => {
  const { dynamic } = getTaskTable().rows[dailyTaskTypes[name]!]!;
  return Math.min(...Array.from({ length: 200 }, () => dynamic()[LONG]!));
};

it.runIf(DAYS)(
  'has a long task for each day that a day is enough for',
  () => {
    const newcomer = new Newcomer(Number(SEED ?? 1));
    while (mirvane.user.level < FIRST_LEVEL) visit(newcomer);
    const missed: string[] = [];
    for (let day = 0; day < Number(DAYS); day++) {
      // The six tasks come round again, so day 6 has the same one as day 0.
      const task = tasks[day % tasks.length]!;
      newcomer.task = task;
      const counts = playDay(newcomer);
      const goal = smallestGoal(task);
      const { [task]: reached = 0 } = counts;
      process.stdout.write(`${task}: ${reached} of ${goal}. ${JSON.stringify(counts)}\n`);
      if (reached < goal) missed.push(task);
    }
    newcomer.leave();
    expect(missed).toEqual([]);
  },
  600_000,
);
