/*
 * Plays quests through in a whole game on a test clock: how they begin, are announced, count, pay,
 * are followed and come back from storage. Each test gets fresh data, a fresh clock and fresh
 * storage, and most open their board with `open`, which sets `game` for the rest of the test.
 * Nothing waits for real time, so what a test finds depends on how far it has moved the clock
 * before it looks. Some windows are replaced or spied on, where only the call matters.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import * as contents from '../../../content/data/quests.ts';
import { provideData } from '../../../test/bundleData.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { makeStage } from '../../../test/stage.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { passTime, showWindows } from '../../../test/windows.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { HARVEST, MERGE } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { bindWindows } from '../ui/bindWindows.ts';
import type { Quests } from './Quests.ts';
import { RepeatedQuests } from './RepeatedQuests.ts';
import { listStrip } from './stageStrip.ts';

await fetchLateScripts();

let clock: TestClock;
let game: Merge;

beforeEach(() => {
  provideData(contents);
  clock = useTestClock();
  usePageStorage();
});

afterEach(() => {
  makeStage();
  // `mirvane` is shared by all tests, so a mode that one of them switched on would last into the
  // next.
  mirvane.gameModes.skipQuests = false;
  vi.unstubAllGlobals();
});

const legend = { w: 'wood_0', s: 'stone_0', k: 'king_0', d: 'dwarf_1', c: 'candies_0' };

/** The board of somebody who has played for a while. */
function open(rows: readonly string[] = ['d...', '....'], level = 4): Quests {
  // The game is opened twice: the first one is stopped at once, then the level is written, and the
  // second one starts with it. The level is stored one lower, so 4 becomes 3.
  openMergeGame({ rows, legend }).stop();
  mirvane.user.level = level - 1;
  mirvane.user.save();
  // The second game reads from the storage, so what was saved has to be there before it opens.
  DataLoader.flushAll();
  game = openMergeGame({ rows, legend });
  mirvane.meta.onFocusLostListenerPlacements = () => game.counter.trigger();
  return game.quests;
}

const idsOf = ({ quests }: Pick<Quests, 'quests'>) => quests.map(({ id }) => id);

it('leads a quest from its unit to its prize, which is paid once, whenever the page is closed', () => {
  const player = new TestPlayer({ rows: ['www..', '.....', 'd....'], legend });
  mirvane.user.level = 3;
  mirvane.user.save();
  const before = mirvane.user.soft;
  // Whether the quest runs, and the coins gained since the beginning.
  const state = () => [player.game.quests.isRunning('wood_1'), mirvane.user.soft - before];
  expect(state()).toEqual([true, 0]);
  player.reopen();
  player.drag(player.unitAt(2, 0), 1, 0);
  player.clock.advance(1500);
  // It is reached, and the player looks at his firewood.
  player.reopen();
  const { prize } = player.game.quests.config!.wood_1!.quest;
  // The prize is there right after the page is opened again, although no window was closed for it.
  expect(state()).toEqual([false, prize!.coins]);
  // Opened once more, the page must not pay a second time.
  player.reopen();
  expect(state()).toEqual([false, prize!.coins]);
});

it.each(['moves it', 'lets it go back'])(
  'pays for a quest that ends while the player holds something, once he %s',
  (end) => {
    open();
    clock.advance(3000);
    game.quests.startQuests([game.quests.config!.king_3!]);
    clock.advance(3000);
    const finish = vi.spyOn(game.windows, 'openFinishQuest');
    const [held] = game.map.listAvailableUnits() as [Unit];
    held.handleDragStart();
    game.quests.quests[0]!.addProgress();
    // Ten seconds are far more than the pause before the celebration, so it is the held unit that
    // keeps the window back, not the time.
    clock.advance(10_000);
    expect(finish).not.toHaveBeenCalled();
    // Only one of the two cases moves the unit; both let it go below.
    if (end === 'moves it') held.handleDragMove(2, 1);
    held.handleDragEnd();
    clock.advance(100);
    expect(finish).toHaveBeenCalledOnce();
  },
);

it('pays when the window of a reached quest closes, not before', () => {
  open();
  clock.advance(3000);
  const stage = showWindows({ startquest: ['quest_light_json', 'quest_tile_json', 'quest_checkmark'] });
  bindWindows(game);
  const wait = (seconds: number) => passTime(clock, stage, seconds);
  const gold = mirvane.user.gold;
  const count = vi.spyOn(mirvane.dailyTasks, 'addProgress');
  // The open window, the number of running quests, the gold gained, and how often the daily tasks
  // were told.
  const state = () => [
    mirvane.windows.currentWindow()?.name,
    ...[game.quests.count(), mirvane.user.gold - gold, count.mock.calls.length],
  ];
  game.quests.startQuests([game.quests.config!.king_3!]);
  wait(2);
  expect(state()).toEqual(['StartQuestWindow', 1, 0, 0]);
  mirvane.windows.currentWindow()!.close();
  wait(3);
  game.quests.quests[0]!.addProgress();
  wait(3);
  // While the window is open the reached quest still counts as running, and nothing is paid.
  expect(state()).toEqual(['FinishQuestWindow', 1, 0, 0]);
  mirvane.windows.currentWindow()!.close();
  // The clock is not moved after closing, so the payment has to come with the close itself. The
  // name of the window is left out, as it does not matter here.
  expect(state().slice(1)).toEqual([0, game.quests.config!.king_3!.quest.prize!.gold, 1]);
});

it('announces two quests at once, only one of them with words, and the others later', () => {
  const quests = open(['d.wsk', '.....']);
  const announced: unknown[] = [];
  // No window opens; the ids of each batch are noted instead.
  game.windows.openStartQuest = (batch) => void announced.push(batch.map(({ id }) => id));
  clock.advance(60_000);
  expect(announced).toEqual([
    ['wood_1', 'king_1'],
    ['king_3', 'stone_1'],
  ]);
  // The quest that was announced last is the one followed.
  expect(quests.getSelectedQuest()?.id).toBe('stone_1');
});

it('keeps to the quest that the player follows, until that one is reached', () => {
  const quests = open(['d..sk', '.....']);
  clock.advance(5000);
  const [first, second, third] = quests.quests;
  expect(idsOf(quests)).toEqual(['king_1', 'king_3', 'stone_1']);
  quests.select(second!);
  // Counts one event and waits three seconds, long enough for a reached quest to end before the
  // selection is asked for.
  const reach = (quest = first!) => {
    quest.addProgress();
    clock.advance(3000);
    return quests.getSelectedQuest();
  };
  // Reaching another quest leaves the selection alone. Reaching the followed one passes it on to
  // the third, and after that one nothing is left to follow.
  expect(reach(first)).toBe(second);
  expect(reach(second)).toBe(third);
  expect(reach(third)).toBe(undefined);
});

it('begins at most two repeated quests, and none beside five others', () => {
  const quests = open(['d..c', '....']);
  clock.advance(5000);
  quests.runRepeatedQuests();
  const count = () => idsOf(quests).filter((id) => id in RepeatedQuests).length;
  expect(count()).toBe(0);
  mirvane.user.level++;
  // Asked three times, to show that the third call adds nothing to the two.
  for (let hour = 0; hour < 3; hour++) quests.runRepeatedQuests();
  expect(count()).toBe(2);
  for (const { goal, unit, entry } of quests.quests)
    if (entry.dynamic?.getUnit) expect([goal > 0, unit?.code]).toEqual([true, 'candies']);
  // Far more than any goal here needs; the count stops at the goal and the quest ends.
  quests.quests[0]!.addProgress(99);
  clock.advance(3000);
  quests.startQuests(['king_1', 'king_2', 'bear_1', 'elf_1'].map((id) => quests.config![id]!));
  clock.advance(70_000);
  quests.runRepeatedQuests();
  // One of the two has ended and four other quests have begun, so the place that became free is
  // not filled again.
  expect(count()).toBe(1);
});

it('goes on with the stored quests that there still are', () => {
  open();
  // A game that still runs could write its own quests over those stored below.
  game.stop();
  // Old forms, known and unknown ids, and broken records are mixed. `constructor` is among them
  // because every plain object inherits that name, so a careless lookup would find something under
  // it.
  const stored = [
    { id: 'woodsource_1', configIndex: 1, goal: 1, progress: 0 },
    { id: 'woodsource_1_1', goal: 5, progress: 2 },
    { id: 'wood_9', configIndex: 1, amount: 6, progress: 4 },
    // Nobody begins it at this level any more, but here it is reached.
    { id: 'wheat_3', goal: 1, progress: 1 },
    { id: 'kraken_0', goal: 1, progress: 0 },
    { id: 'r_collectfruit', goal: 8, progress: 1 },
    { id: 'r_createfruit', goal: 1, progress: 0, unit: { code: 'wheat', stage: 3 } },
    ...['constructor', 'gone_1'].map((id) => ({ id, goal: 1, progress: 0 })),
    ...[null, 'stone_1', { goal: 3 }],
  ];
  DataLoader.save(DataLoaderTypes.QUESTS, { quests: stored });
  DataLoader.save(DataLoaderTypes.QUESTS_LOCAL, { selected: 7 });
  const quests = open();
  // `woodsource_1` with index 1 comes back as `woodsource_1_1` at 0 of 1, and the later record of
  // that id, at 2 of 5, is dropped. `wood_9` becomes `wheat_4`, with its `amount` of 6 as the
  // goal. `r_collectfruit` was stored without a unit and is gone, while `r_createfruit` has one
  // and stays.
  expect(quests.quests.map(({ id, progress, goal }) => [id, progress, goal])).toEqual([
    ['woodsource_1_1', 0, 1],
    ['wheat_4', 4, 6],
    ['wheat_3', 1, 1],
    ['r_createfruit', 0, 1],
  ]);
  // The stored selection, 7, belongs to no quest, so the last of the list is followed.
  expect(quests.getSelectedQuest()?.id).toBe('r_createfruit');
});

it('counts only what a quest asks for', () => {
  const quests = open(['dwwwwws', '.......']);
  clock.advance(5000);
  const units = game.map.listAvailableUnits({ code: 'wood' });
  const [bonus, fruit, castle] = ['r_bonusmerge', 'candies_4', 'stone_2'].map((id) => quests.config![id]!);
  quests.startQuests([bonus!, fruit!, castle!]);
  const progressOf = (id: string) => quests.quests.find((quest) => quest.id === id)?.progress;
  // Three units are too few for the bonus merge, and wheat is not the wanted fruit, so both stay
  // at 0. All five units of wood count further down.
  quests.onGameEvent(MERGE, { affected: units.slice(0, 3) });
  quests.onGameEvent(HARVEST, { affected: { code: 'wheat', stage: 4 } });
  expect([progressOf('r_bonusmerge'), progressOf('candies_4')]).toEqual([0, 0]);
  quests.onGameEvent(MERGE, { affected: units });
  quests.onGameEvent(HARVEST, { affected: { code: 'candies', stage: 4 }, amount: 99 });
  // Whoever buys a building needs no builder.
  quests.onGameEvent('spawn', { unit: { code: 'stone', stage: 2 }, affected: { code: 'specialoffer' } });
  // The goal is read from the running quest, since an entry may give a pair from which it is
  // drawn.
  const { goal } = quests.quests.find(({ id }) => id === 'candies_4')!;
  expect(['r_bonusmerge', 'candies_4', 'stone_2'].map(progressOf)).toEqual([1, goal, 1]);
});

it('shows seven stages at most, with the wanted one among them', () => {
  open();
  // How many stages are shown, and at which place the wanted one stands, counted from 0.
  const strip = (code: string, stage?: number) => {
    const units = listStrip({ code, stage });
    return [units.length, units.findIndex(({ isGoal }) => isGoal)];
  };
  // Six stages fit whole, so the place equals the stage. With `gnomes` the strip is cut to seven:
  // stage 4 stands at place 1, and without a stage the wanted one is the last.
  expect([strip('wood', 0), strip('bear', 3), strip('gnomes', 4), strip('gnomes')]).toEqual([
    [6, 0],
    [6, 3],
    [7, 1],
    [7, 6],
  ]);
});

it('has a goal and a prize for every quest that can begin', () => {
  const { config } = open(undefined, 1);
  // Only a filter that answers exactly false excludes a quest; one without a filter, or without
  // hooks, can begin by its trigger.
  const begun = Object.values(config!).filter(
    ({ trigger, dynamic, quest }) =>
      quest.id! in RepeatedQuests || (trigger && dynamic?.filter?.({ create: true }) !== false),
  );
  // The ids are compared with an empty list, so a failure names the quests that lack something.
  expect(begun.filter(({ quest }) => !quest.goal || !quest.prize).map(({ quest }) => quest.id)).toEqual([]);
});

it('asks for the last trunk as long as there is one, since nobody makes new ones', () => {
  const player = new TestPlayer({
    ...{ page: 'rapunzel2', rows: ['r.t'] },
    legend: { r: 'rprapuncust_1', t: 'rpdollsource_0' },
  });
  const { counter, quests } = player.game;
  // Triggers the counter and lets three seconds pass, so that the game can begin or end the quest
  // before it is looked for.
  const isAsking = () => {
    counter.trigger();
    player.pass(3);
    return quests.isRunning('rapunzel2_chop');
  };
  expect(isAsking()).toBe(true);
  // The trunk goes away without being chopped, and the quest has to go with it.
  player.unitAt(2, 0).remove(true);
  expect(isAsking()).toBe(false);
});
