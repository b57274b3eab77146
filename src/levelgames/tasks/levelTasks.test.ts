/*
 * Checks that installing the level tasks changes which daily tasks a game draws, and that progress
 * reaches only tasks whose drawn thing matches. start() sets up a game of the given type and
 * returns its tasks; load() then puts known tasks in place of drawn ones, so that the expected
 * progress can be read by position.
 */
import { afterEach, expect, it } from 'vitest';
import { playLevels } from '../../../test/levels.ts';
import { host } from '../../engine/host.ts';
import { DailyTasks } from '../../features/missions/dailyTasks/DailyTasks.ts';
import { dailyTaskTables } from '../../features/missions/dailyTasks/DailyTasksConfig.ts';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import { processDiscoverWord, processOpenCard } from './countLevelPlay.ts';
import { installLevelTasks } from './levelTasks.ts';

// installLevelTasks() writes to a table that outlives a single test, so it is taken out again
// after each one.
afterEach(() => {
  dailyTaskTables.levels = undefined;
});

function start(type: typeof mirvane.config.type, language = 'en'): DailyTasks {
  playLevels({ type });
  mirvane.settings.language = language;
  Object.assign(mirvane.rewardedAdsManager, { isEnabled: () => false });
  Object.assign(mirvane, { localPushes: { sendPush() {} } });
  installLevelTasks();
  mirvane.dailyTasks = new DailyTasks().start(true);
  return mirvane.dailyTasks;
}

it.each([
  ['match3', 'en', [8, 10, 24]],
  ['board', 'en', [16, 47]],
  ['board', 'ko', [47]],
  ['solitaire', 'en', [25, 26, 48]],
] as const)('a day of %s (%s) has tasks of its own', (type, language, expected) => {
  const tasks = start(type, language);
  const seen = new Set<number>();
  // One day holds only a few tasks, so types are gathered over 300 draws; fixed seeds keep the
  // outcome the same on each run.
  for (let seed = 0; seed < 300; seed++) {
    Random.seed(seed * 7919);
    tasks.load({ whenStart: 0 });
    tasks.processResults();
    for (const task of tasks.getTasks()) seen.add(task.type);
  }
  const special = [8, 10, 16, 24, 25, 26, 47, 48];
  expect(special.filter((number) => seen.has(number))).toEqual(expected);
});

const entry = (type: number, data = {}) => ({ type, goal: 9, progress: 0, data });

function load(tasks: DailyTasks, ...special: object[]): void {
  const others = [4, 46, 13, 49, 9].map((type) => entry(type));
  // Five tasks and then type 41: two special ones leave room for 4, 46 and 13.
  tasks.load({ whenStart: host.now(), tasks: [...special, ...others].slice(0, 5).concat(entry(41)) });
}

it('counts letters, long words and cards of the drawn kind alone', () => {
  const words = start('board');
  load(words, entry(16, { letter: 'e' }), entry(47));
  for (const word of ['TREE', 'LANTERN', 'OAK']) processDiscoverWord(word);
  // TREE has two e's but counts once, LANTERN adds the second point and, with exactly 7 letters,
  // is the one long word.
  expect(words.getTasks().map(({ progress }) => progress)).toEqual([2, 1, 0, 0, 0, 0]);

  const cards = start('solitaire');
  load(cards, entry(25, { cardValue: 'q' }), entry(26, { cardSuit: 'spades' }));
  for (const [rank, suit] of ['q hearts', 'k spades', 'q spades', '7 clubs'].map((card) => card.split(' ')))
    processOpenCard({ rank: rank!, suit: suit! });
  expect(cards.getTasks().map(({ progress }) => progress)).toEqual([2, 2, 0, 0, 0, 0]);
});

it('takes another thing where a stored task names one that there is not', () => {
  const tasks = start('match3');
  load(tasks, entry(10, { color: 'c' }));
  const { color } = tasks.getTasks()[0]!.data;
  expect(['a', 'b', 'd']).toContain(color);
  // Neither progress without a color nor progress for 'c' counts, so of 3, 3 and 2 only the last 2
  // stay.
  tasks.addProgress('COLLECT_COLOR_CELLS', 3);
  tasks.addProgress('COLLECT_COLOR_CELLS', 3, { color: 'c' });
  tasks.addProgress('COLLECT_COLOR_CELLS', 2, { color });
  expect(tasks.getTasks()[0]!.progress).toBe(2);
});
