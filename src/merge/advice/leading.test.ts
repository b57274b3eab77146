import { expect, it } from 'vitest';
import { Follower, searchFor, VISIT, VISITS } from '../../../test/Follower.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { Merge } from '../game/Merge.ts';
import { leadToGoal } from '../quests/leadToGoal.ts';
import { Quest } from '../quests/Quest.ts';
import { RepeatedQuests } from '../quests/RepeatedQuests.ts';

/**
 * `BOARD=xmas DAYS=8 npx vitest run leading` plays that board for so many days. At the beginning and at the end of each
 * visit the player follows each "Show me", each search for what a guest wants, and the hint after a pause, and it is told
 * where they have led him. STEPS=40 lets him follow each one until it counts. SEED is his own.
 *
 * With `QUESTS=rapunzel2 DAYS=4` he does nothing but what "Show me" shows at his quests, and each step is told.
 */
const { BOARD, DAYS = '1', QUESTS, SEED = '1', STEPS = '1' } = process.env;
/** Work is done, and there is energy again. */
const PAUSE = 30 * ONE_MINUTE;
const ENERGY = 60;

interface Task {
  name: string;
  ask(game: Merge): void;
  /** How far it is. */
  count?(game: Merge): number;
}

const typeOf = (code = '') => mirvane.families.get(code)?.type ?? '';

function listTasks({ customers, page, quests }: Merge): Task[] {
  const running = quests.quests.map((quest) => ({ entry: quest.entry, info: quest.save() }));
  const repeated = Object.entries(page.isMain() ? RepeatedQuests : {}).flatMap(([id, entry]) => {
    const drawn = entry.dynamic?.filter?.({}) === false ? undefined : quests.generateConfig(entry);
    return drawn && !quests.isRunning(id) ? { entry, info: { id, goal: 5, unit: drawn.quest.unit } } : [];
  });
  const find = (game: Merge, { entry, info }: (typeof running)[number]) => {
    const known = game.quests.quests.find(({ id }) => id === info.id);
    const quest = known ?? new Quest(game, entry, info);
    if (!known) game.quests.quests = [...game.quests.quests, quest];
    return quest;
  };
  const wishes = customers.listActive().flatMap(({ recipe }) => recipe!.ingredients);
  return [
    { name: 'pause', ask: (game) => game.advice.startInactiveHint({ forceHint: true }) },
    ...[...running, ...repeated].map((each) => ({
      name: each.info.id.startsWith('r_')
        ? each.info.id
        : `${each.entry.quest.type} ${typeOf(each.info.unit?.code ?? each.entry.quest.unit?.code)}`,
      ask: (game: Merge) => leadToGoal(find(game, each), game),
      count: (game: Merge) => find(game, each).progress,
    })),
    ...wishes
      .filter((wish) => !wish.isReady())
      .map(({ unit }) => ({
        name: `wish for ${typeOf(unit.code)}`,
        ask: searchFor(unit),
        count: ({ map }: Merge) => map.listAvailableUnits(unit).filter((each) => each.isBuilt()).length,
      })),
  ];
}

/** Where each task has led, and how often. */
type Results = Map<string, Map<string, number>>;

function playAndAsk(page: PageId, seed: number, days: number, steps: number): Results {
  const follower = new Follower(seed, page);
  const { player } = follower;
  const results: Results = new Map();
  const now = () => player.minutes * ONE_MINUTE;
  const askAll = () => {
    if (player.game.tutorial.isActive()) return;
    const time = now();
    const tasks = listTasks(player.game);
    player.leave();
    const records = { ...localStorage };
    const goBack = () => player.reopen(time - now(), { ...records });
    for (const { name, ask, count } of tasks) {
      goBack();
      const start = count?.(player.game) ?? 0;
      const isReached = () => (count?.(player.game) ?? 0) > start;
      let result = '';
      for (let step = 0; step < steps && !isReached(); step++) {
        if (step > 0) {
          player.rest(PAUSE);
          mirvane.lives.setAmount(ENERGY);
        }
        // What he has found may bring a lesson.
        while (player.game.tutorial.isActive()) player.play();
        result = follower.follow(ask);
      }
      if (isReached()) result = 'COUNTS';
      const row = results.get(name) ?? new Map<string, number>();
      results.set(name, row.set(result, (row.get(result) ?? 0) + 1));
    }
    goBack();
  };
  for (let visit = 0; visit < days * VISITS; visit++) {
    const start = (visit * ONE_DAY) / VISITS;
    if (visit > 0) {
      player.reopen(start - now());
      askAll();
    }
    while (now() < start + VISIT) player.play();
    askAll();
  }
  player.leave();
  return results;
}

function print(results: Results): void {
  for (const [name, row] of [...results].sort(([a], [b]) => a.localeCompare(b))) {
    const lines = [...row].sort((a, b) => b[1] - a[1]).map(([result, count]) => `  ${count}\t${result}\n`);
    process.stdout.write(`${name}\n${lines.join('')}`);
  }
}

/** What nobody can help: such a chest comes from a shop that is not there yet. */
const PATIENCE = ['r_open_freechest', 'r_open_herochest'];

it.each(['main', 'rapunzel', 'xmas'] as const)(
  'leads whoever asks on %s to where he gets on',
  { timeout: ONE_MINUTE },
  (page) => {
    const isAimless = (result: string) => /NOWHERE|told|growing/.test(result);
    const results = [...playAndAsk(page, 1, 0.5, 1)];
    const aimless = results.flatMap(([name, row]) =>
      [...row.keys()].filter(isAimless).map((result) => `${name}: ${result}`),
    );
    expect(aimless.filter((line) => !PATIENCE.some((name) => line.startsWith(name)))).toEqual([]);
  },
);

it.each([
  { page: 'main', days: 0.25, level: 4, blocks: 4 },
  { page: 'rapunzel2', days: 1, level: 7, blocks: 3 },
] as const)('leads whoever does nothing else over the fog of $page', ({ page, days, level, blocks }) => {
  const follower = new Follower(1, page);
  const { size } = follower.game.fogs.blocks;
  follower.playQuests(days);
  expect(follower.game.gameLevel.getLevel()).toBeGreaterThanOrEqual(level);
  expect(size - follower.game.fogs.blocks.size).toBeGreaterThanOrEqual(blocks);
  follower.player.leave();
});

it.runIf(BOARD)(
  'tells where hints lead',
  () => print(playAndAsk(BOARD as PageId, Number(SEED), Number(DAYS), Number(STEPS))),
  60 * ONE_MINUTE,
);

it.runIf(QUESTS)(
  'tells how far "Show me" leads',
  () => {
    const follower = new Follower(Number(SEED), QUESTS as PageId);
    const { player } = follower;
    const { size } = follower.game.fogs.blocks;
    follower.playQuests(Number(DAYS), (quest, result) => {
      const opened = size - follower.game.fogs.blocks.size;
      const state = `level ${follower.game.gameLevel.getLevel()}, ${opened} blocks, ${player.reached.length} quests`;
      process.stdout.write(`${(player.minutes / 1440).toFixed(3)}\t${state}\t${quest}: ${result}\n`);
    });
    player.leave();
  },
  60 * ONE_MINUTE,
);
