/*
 * Plays a simulated newcomer through whole days and counts which daily tasks his actions would
 * advance. A day is a run of visits whose counts are added up, and the test expects the first two
 * days together to touch every task in its list. With DAYS set it also prints the counts of
 * further days.
 */
import { expect, it, vi } from 'vitest';
import { Newcomer } from '../../../../test/Newcomer.ts';
import { ONE_HOUR } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import type { DailyTaskName } from './DailyTasksConfig.ts';

const VISIT = 20;
const BETWEEN_VISITS = 5 * ONE_HOUR;
const VISITS_A_DAY = 4;
const FIRST_LEVEL = 7;
/** `DAYS=3 npx vitest run dailyPlay` tells how far each task gets in a day, from the level of the daily tasks on. */
const { DAYS } = process.env;

type Counts = Partial<Record<DailyTaskName, number>>;

/** Comes back for some minutes; answers what counted. */
function visit(newcomer: Newcomer): Counts {
  const counts: Counts = {};
  newcomer.reopen(BETWEEN_VISITS);
  const { dailyTasks } = mirvane;
  // Set after reopen, so that the spy sits on the dailyTasks in use for this visit. A merge of
  // fewer than 9 is not counted; calls without a mergeAmount pass as 9.
  vi.spyOn(dailyTasks, 'addProgress').mockImplementation((name, amount = 1, { mergeAmount = 9 } = {}) => {
    if (mergeAmount >= 9) counts[name] = (counts[name] ?? 0) + amount;
  });
  dailyTasks.start(true);
  const end = newcomer.minutes + VISIT;
  while (newcomer.minutes < end) newcomer.play();
  return counts;
}

function playDay(newcomer: Newcomer): Counts {
  const visits = Array.from({ length: VISITS_A_DAY }, () => Object.entries(visit(newcomer)));
  // Adds up equal names: MERGE 3 in one visit and MERGE 2 in the next give MERGE 5.
  return visits.flat().reduce<Record<string, number>>((sum, [name, amount]) => {
    sum[name] = (sum[name] ?? 0) + amount;
    return sum;
  }, {});
}

it('counts whatever the player does on his island', () => {
  const newcomer = new Newcomer(1);
  const days = [playDay(newcomer), playDay(newcomer)];
  while (DAYS && mirvane.user.level < FIRST_LEVEL) visit(newcomer);
  for (let day = 0; day < Number(DAYS ?? 0); day++)
    process.stdout.write(`${JSON.stringify(playDay(newcomer))}\n`);
  newcomer.leave();
  const counted = new Set(days.flatMap(Object.keys));
  const usual: readonly DailyTaskName[] = [
    ...(['BUILD', 'CREATE_SOURCE', 'DESTROY_ENT', 'FINISH_QUEST', 'GROW_PLANT', 'HARVEST_FRUITS'] as const),
    ...(['MERGE', 'OPEN_CHEST', 'OPEN_FOG', 'USE_RAINBOW', 'USE_WORKER'] as const),
  ];
  // Comparing the missing names with an empty list makes a failure name them.
  expect(usual.filter((name) => !counted.has(name))).toEqual([]);
}, 60_000);
