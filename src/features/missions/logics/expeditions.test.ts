/*
 * Plays whole journeys on a simulated clock and checks what is left of them on the board, in the
 * home pocket and among the missions. A test goes in rounds: travel or reopen moves the player on
 * by some time, begin starts the missions there, and run, advance or removeSilents let them react.
 * What one round leaves to the next goes through the saved records, which is why missions added by
 * hand are usually saved before the player leaves. The manager and the board belong to one round
 * and are fetched anew in the next.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { listUnits } from '../../../../test/mergeGame.ts';
import { startJourneys } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import type { BundleEntry } from '../../../boot/resources/bundles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { ONE_DAY, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { gameEvent } from '../../../map2d/gameEvents.ts';
import { BUILD, COMPLETE_MINING, SPAWN } from '../../../merge/game/events.ts';
import { UnitSaver } from '../../../merge/save/UnitSaver.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PassMissionLogic } from '../passes/PassMissionLogic.ts';
import { canCreateTypes } from '../planMissions.ts';
import { getSnailPoints } from './FeastExpeditionLogic.ts';

/**
 * Vitest lifts vi.mock above the imports, so the list that its factory uses has to be lifted along
 * with it.
 */
const { prizes } = vi.hoisted(() => ({ prizes: [] as unknown[] }));
// Rewards land in the list instead of a window; void drops the length that push returns.
vi.mock('../../../framework/rewards/openRewards.ts', () => ({
  openRewards: (rewards: unknown) => void prizes.push(rewards),
}));

const { TYPE_DRAGONIA_EXPEDITION: DRAGONIA, TYPE_UNDERSEA_EXPEDITION: UNDERSEA } = missionTypes;
const episodes = ['dragonia', 'undersea', 'undersea2', 'xmas', 'halloween'].map((page) => `episode_${page}`);
const island = { rows: ['d....'], legend: { d: 'dwarf_1' } };
/**
 * A column of three cells at x, headed by the one in the top row. Five such columns cover the
 * whole 5 by 3 board.
 */
const strip = (x: number) => ({ positions: [0, 1, 2].map((y) => ({ x, y })), head: { x, y: 0 } });
/** Blocks side by side. */
const abroad = (page: string, unit: string) => ({
  page,
  rows: ['u....', '.....', '..c..'],
  legend: { u: unit, c: 'coins_1' },
  content: { regions: { fog0: strip(0), fog1: strip(1), fog2: strip(2), fog5: strip(3), fog16: strip(4) } },
});
const dragons = abroad('dragonia', 'drwood_3');

let player: TestPlayer;

/** What start-up does beside opening the board, on a developer's machine. */
function begin(events: Parameters<typeof startJourneys>[0] = []) {
  // Debug mode cuts the pause between snail races to three minutes, so the test of that pause has
  // to turn it off after calling begin.
  mirvane.config.debugMode = true;
  const manager = startJourneys(events);
  // The page changes and done runs within the same call, so whatever waits for the arrival home
  // goes on at once.
  mirvane.travelBook.gotoMainScene = (done) => {
    mirvane.travelBook.setCurrentPage(mirvane.travelBook.getPageById('main')!);
    done();
  };
  return manager;
}

beforeEach(() => {
  // Emptied in place, because the mock goes on pushing into this very array.
  prizes.length = 0;
  for (const name of episodes) bundles[name] = { levelsAmount: 1, frames: {} } as BundleEntry;
  player = new TestPlayer(island);
  mirvane.user.level = 7;
  mirvane.user.save();
});

afterEach(() => {
  // The bundles are shared by the tests here, so entries must not outlive the one that added them.
  // The tower's is set by a single test; deleting it elsewhere does nothing.
  for (const name of [...episodes, 'episode_rapunzel']) delete bundles[name];
  DataLoader.flushAll();
});

/**
 * Shows the farewell of the mission that waits for it and gives it a minute to play out. There has
 * to be such a mission, or the action fails on undefined.
 */
const end = () => {
  const mission = mirvane.missionManager.wantsToShowCompleted();
  mirvane.meta.displayIfFree({ focus: 'end', action: (done) => mission!.displayCompleted(done) });
  player.clock.advance(ONE_MINUTE);
};

it('leads a journey from the first day to what the player brings home, wherever he closes the page', () => {
  let manager = begin();
  manager.run();
  const page = () => mirvane.travelBook.getPageById('dragonia')!;
  page().updateState();
  expect([manager.findByType(DRAGONIA)?.isRunning(), page().attention?.type]).toEqual([true, 'start']);

  player.travel(dragons);
  manager = begin();
  player.game.setWands(100);
  for (const fog of ['fog1', 'fog2']) player.game.fogs.getBlockById(fog)!.open();
  player.clock.advance(2000);
  const units = listUnits(player.game);
  // Keys are x_y. The coins lie in column 2 and so under fog2; they are listed because that block
  // has just been opened.
  expect(units).toEqual(['0_0: drwood_3', '2_2: coins_1']);
  player.travel(island, 2 * ONE_DAY);
  player.travel(dragons, ONE_DAY);
  // Three days of coming and going change nothing: the same units, and the 90 wands that were left
  // of 100 after two blocks.
  expect([listUnits(player.game), player.game.wands]).toEqual([units, 90]);

  // Together with the 2 days and 1 day before, this makes 20 days, and the journey is over.
  player.travel(island, 17 * ONE_DAY);
  const hints: string[] = [];
  manager = begin();
  // push returns the new length, so the listener answers true for each hint it gets.
  mirvane.travelBookHint.onShowHint = (text) => hints.push(text) > 0;
  mirvane.travelBookHint.check();
  // At home the end is not shown, since the farewell belongs to the journey's own board; a hint
  // calls the player there instead.
  expect([manager.wantsToShowCompleted(), hints]).toEqual([undefined, ['ExpeditionProgressHint.completed']]);

  player.travel(dragons);
  manager = begin();
  const soft = mirvane.user.soft;
  // Swallows the way home without calling back, as if the page were closed before the arrival.
  const home = vi.spyOn(mirvane.travelBook, 'gotoMainScene').mockImplementation(() => {});
  end();
  // The farewell clears the board and pays out its coins, but the prize of the journey waits until
  // the player is home, so no reward has been opened yet.
  expect([listUnits(player.game), home.mock.calls.length, prizes]).toEqual([[], 1, []]);
  expect(mirvane.user.soft).toBeGreaterThan(soft);
  // The page is closed on the way home.
  player.travel(island);
  manager = begin();
  end();
  // fog1 and fog2 were opened, and only fog1 is in the prize table, hence 10 coins. Of the mission
  // itself just the time of its removal is kept.
  expect([prizes, manager.getInfo()]).toEqual([
    [{ coins: 10 }],
    [{ type: DRAGONIA, lastRemoved: expect.any(Number) }],
  ]);
  page().updateState();
  // With this journey done its page is skipped, and the undersea one is next in line.
  expect([page().state, canCreateTypes(manager).missions[0]]).toEqual(['skip', UNDERSEA]);
});

it('says farewell to whoever is on the board when the time is up', () => {
  begin().add(DRAGONIA);
  mirvane.missionManager.save();
  // 19 days have gone by on arrival; the day and the minute below then run out while the board is
  // open.
  player.travel(dragons, 19 * ONE_DAY);
  const manager = begin();
  const ended: unknown[] = [];
  // Notes which mission waits for its farewell whenever focus is lost, as the end may come at any
  // point of the advance.
  mirvane.meta.onFocusLostListenerPlacements = () => ended.push(manager.wantsToShowCompleted()?.type);
  player.clock.advance(ONE_DAY + ONE_MINUTE);
  expect(ended).toContain(DRAGONIA);
});

it('says farewell also to whoever has left the page open for a month', () => {
  begin().add(DRAGONIA);
  mirvane.missionManager.save();
  player.travel(dragons);
  const manager = begin();
  player.clock.sleep(50 * ONE_DAY);
  player.clock.advance(1000);
  // A journey that still has a farewell to show must survive the clearing away of silent missions.
  manager.removeSilents();
  expect(manager.wantsToShowCompleted()?.type).toBe(DRAGONIA);
});

it('leaves nothing of one journey to the next one in its slot', () => {
  const manager = begin();
  manager.add(DRAGONIA);
  player.travel(dragons);
  player.game.setWands(100);
  for (const fog of ['fog1', 'fog2']) player.game.fogs.getBlockById(fog)!.open();
  player.game.pocket!.addUnits({ code: 'crystal', stage: 1 });
  player.game.harvested.add('wheat', 3);
  player.clock.advance(2000);
  player.travel(island, 30 * ONE_DAY);
  begin().add(UNDERSEA);
  player.travel(abroad('undersea', 'sealisa_0'));
  const { game } = player;
  // The new board has its own unit, no wands, and the blocks closed again. fog0 is not among them,
  // although the content has a region of that name.
  expect([listUnits(game), game.wands, [...game.fogs.blocks.keys()]]).toEqual([
    ['0_0: sealisa_0'],
    0,
    ['fog1', 'fog2', 'fog5', 'fog16'],
  ]);
  expect([game.pocket!.listUnits(), game.harvested.get('wheat')]).toEqual([[], 0]);
});

it('takes up a journey whose record was damaged, and forgets one that nobody has been to', () => {
  begin().add(UNDERSEA);
  mirvane.missionManager.save();
  player.travel(abroad('undersea', 'sealisa_0'));
  begin();
  player.travel(island);
  // A plain text where the records of the missions should be, so nothing can be read about the
  // journey that is under way.
  DataLoader.save(DataLoaderTypes.MISSIONS, 'damaged');
  let manager = begin();
  // The saved board is the one trace left of the journey: its page tells which mission to take up
  // again, and its size is that of the boards made by abroad.
  const sea = UnitSaver.create('2', { width: 5, height: 3, page: 'undersea' });
  mirvane.unitSavers = { ...mirvane.unitSavers, 2: sea };
  for (let moment = 0; moment < 3; moment++) manager.run();
  expect([manager.findByType(UNDERSEA)?.isRunning(), manager.findByType(DRAGONIA)]).toEqual([
    true,
    undefined,
  ]);
  player.travel(abroad('undersea', 'seacrab_3'));
  // The content now has a seacrab_3 there, but the saved board wins, which shows that the old
  // journey goes on.
  expect(listUnits(player.game)).toEqual(['0_0: sealisa_0']);

  manager = begin();
  manager.remove(manager.findByType(UNDERSEA)!);
  manager.add(DRAGONIA);
  manager.save();
  player.travel(island, 21 * ONE_DAY);
  manager = begin();
  // Nobody has been to this journey, so there is neither a farewell nor a prize to wait for, and
  // it goes silently.
  manager.removeSilents();
  expect(manager.findByType(DRAGONIA)).toBeUndefined();
});

it('calls nobody to the end of a journey to which he has never been', () => {
  begin().add(DRAGONIA);
  mirvane.missionManager.save();
  player.travel(island, 20 * ONE_DAY - ONE_MINUTE);
  const journey = begin().findByType(DRAGONIA)!;
  const hint = vi.fn();
  mirvane.travelBookHint.onShowHint = hint;
  // Moves exactly to the end of the journey, which is a minute away.
  player.clock.advance(journey.getTimeLeft());
  expect([journey.isCompleted(), hint.mock.calls]).toEqual([true, []]);
});

it('ends a season with its season, and begins the next one anew', () => {
  const winter = (year: number) => ({
    features: ['xmas_expedition'],
    start: `${year}-12-18`,
    finish: `${year + 1}-01-20`,
  });
  const events = [2025, 2026].map(winter);
  const { TYPE_XMAS_EXPEDITION: XMAS } = missionTypes;
  let manager = begin(events);
  const first = manager.add(XMAS);
  manager.save();
  // The season's finish on 20 January cuts the journey short, so the clock must stand in the last
  // days of the first winter.
  expect(first.getTimeLeft()).toBeLessThan(5 * ONE_DAY);
  // From mid January, 350 days lead to about New Year, well within the second winter.
  player.reopen(350 * ONE_DAY);
  manager = begin(events);
  // The old journey is still on record, but the new season does not set it going again. It has to
  // be removed before another can be created.
  expect(manager.findByType(XMAS)?.isRunning()).toBe(false);
  manager.removeSilents();
  player.clock.advance(2 * ONE_MINUTE);
  expect(canCreateTypes(manager).missions).toContain(XMAS);
});

it('opens an empty village after a year in which the player was away, and closes it within the hour', () => {
  const { TYPE_HALLOWEEN_EXPEDITION: HALLOWEEN } = missionTypes;
  const events = [2026, 2027, 2028].map((year) => ({
    features: ['halloween'],
    start: `${year}-10-18`,
    finish: `${year}-11-08`,
  }));
  // A date alone is read as midnight in UTC, one with an hour as local time.
  const until = (date: string) => Date.parse(date) - player.clock.now();
  const look = () => [
    player.game.wands,
    player.game.fogs.isExplored('fog1'),
    mirvane.unitsLibrary.isOpened({ code: 'hlwitch', stage: 4 }),
    ...listUnits(player.game),
  ];
  /** Comes home, and sees whether the way to the village is open. */
  const comeHome = (date: string) => {
    player.travel(island, until(date));
    const manager = begin(events);
    manager.removeSilents();
    player.clock.advance(2 * ONE_MINUTE);
    // Each free moment begins one mission.
    for (let moment = 0; moment < 5; moment++) manager.run();
    return manager.findByType(HALLOWEEN);
  };
  expect(comeHome('2026-10-17T12:00')).toBeUndefined();
  expect(comeHome('2026-10-20')?.isRunning()).toBe(true);
  player.travel(abroad('halloween', 'hlwitch_4'));
  player.game.setWands(100);
  player.game.fogs.getBlockById('fog1')!.open();
  player.clock.advance(2000);
  // Opening fog1 has cost 4 of the 100 wands.
  expect(look()).toEqual([96, true, true, '0_0: hlwitch_4']);

  const last = comeHome('2028-11-07T23:10')!;
  // The season finishes as 8 November begins. From 23:10, less the two minutes that comeHome lets
  // pass, some 48 minutes are left.
  expect([last.isRunning(), last.getTimeLeft() < 50 * ONE_MINUTE]).toEqual([true, true]);
  player.travel(abroad('halloween', 'hlgrave_0'));
  begin(events);
  // After two years nothing is left of the first visit: no wands, closed fog, a forgotten witch in
  // the library, and the unit of the new content.
  expect(look()).toEqual([0, false, false, '0_0: hlgrave_0']);
  player.clock.advance(50 * ONE_MINUTE);
  end();
  expect(mirvane.travelBook.isExpedition()).toBe(false);
  expect(comeHome('2028-11-08T01:00')).toBeUndefined();
});

it('counts for a feast what the player does on its board, and what a snail is worth in a race', () => {
  const manager = begin();
  manager.add(DRAGONIA);
  manager.save();
  player.travel(dragons);
  begin();
  const feast = mirvane.missionManager.add(`${missionTypes.TYPE_EXPEDITION_FEAST}_${DRAGONIA}`);
  const unit = player.unitAt(0, 0);
  // Points that a single event brings, taken as a difference because the feast's result keeps
  // growing.
  const score = (report: () => void) => {
    const before = feast.result;
    report();
    return feast.result - before;
  };
  const built = (time: number) => score(() => gameEvent(BUILD, { affected: unit, time }));
  const mined = (time: string) => score(() => gameEvent(COMPLETE_MINING, { unit, task: { time, exp: 0 } }));
  // A full hour brings 3 points and a minute less only 2; nine minutes still bring 1, and no time
  // brings none.
  expect([60, 59, 9, 0].map((minutes) => built(minutes * ONE_MINUTE))).toEqual([3, 2, 1, 0]);
  expect(['1 hour', '10 minutes', '45 seconds', '0 seconds'].map(mined)).toEqual([3, 2, 1, 0]);
  // Points for a merge vary, so sixty of them are made to see both the lowest and the highest.
  const merged = Array.from({ length: 60 }, () => score(() => gameEvent(SPAWN, { unit, affected: [unit] })));
  expect([Math.min(...merged), Math.max(...merged)]).toEqual([2, 5]);
  // A spawn whose affected is a single unit instead of a list is no merge and brings nothing.
  expect(score(() => gameEvent(SPAWN, { unit, affected: unit }))).toBe(0);
  // The same hour of building that brought 3 points on the journey's page counts for nothing on
  // the main one.
  mirvane.travelBook.setCurrentPage(mirvane.travelBook.getPageById('main')!);
  expect(built(60 * ONE_MINUTE)).toBe(0);
  // Up to 6, each step is worth more than twice the one before, as 10 after 3 and 165 after 65.
  expect([0, 1, 2, 3, 4, 5, 6, 10].map(getSnailPoints)).toEqual([0, 1, 3, 10, 25, 65, 165, 6500]);
});

it('turns snails into sea dwellers when their race is over, also the one in the hand', () => {
  const { TYPE_UNDERSEA2_EXPEDITION: DEEP, TYPE_SNAIL_FEAST: RACE } = missionTypes;
  begin().add(DEEP);
  mirvane.missionManager.save();
  const deep = abroad('undersea2', 'seasnail_5');
  // Puts a second snail below the first. The coins stay under fog2, so they are missing from the
  // list at the end.
  player.travel({ ...deep, rows: ['u....', 's....', '..c..'], legend: { ...deep.legend, s: 'seasnail_1' } });
  begin();
  const race = mirvane.missionManager.add(`${RACE}_${DEEP}`);
  const { pocket } = player.game;
  pocket!.addUnits({ code: 'seasnail', stage: 2 });
  // Held by the player while the race ends, this snail must be turned all the same.
  player.unitAt(0, 1).handleDragStart();
  player.clock.advance(7 * 60 * ONE_MINUTE);
  race.handOutPrizes();
  player.clock.advance(ONE_MINUTE);
  expect(listUnits(player.game)).toEqual(['0_0: seacrab_3', '0_1: seacrab_1']);
  // There will be another race.
  expect(pocket!.listUnits()).toEqual([{ code: 'seasnail', stage: 2 }]);
});

it('explains the first race, which begins at its house; the next ones follow by themselves after a pause', () => {
  const { TYPE_UNDERSEA2_EXPEDITION: DEEP, TYPE_SNAIL_FEAST: RACE } = missionTypes;
  begin().add(DEEP);
  mirvane.missionManager.save();
  player.travel({ page: 'undersea2', rows: ['......', '......', '......'], legend: {} });
  const manager = begin();
  mirvane.config.debugMode = false;
  const { clock, game } = player;
  // Only the house has a story, and an empty dialogue is enough to tell an explained race from one
  // without.
  game.unitStories.findStory = (key) => (key === 'seatournament_0' ? { dialogue: [] } : undefined);
  const findRace = () => manager.findByType(`${RACE}_${DEEP}`);
  const isExplained = () => findRace()!.logic!.unitStory !== undefined;
  /** Lets so many hours pass, and tells whether snails race by then. */
  const raceAfter = (hours: number) => {
    clock.advance(hours * 60 * ONE_MINUTE);
    manager.run();
    return findRace()?.isRunning() ?? false;
  };
  // Without the house on the board no race starts, however long the player waits.
  const races = [raceAfter(1)];
  game.put({ code: 'seatournament', stage: 0 }, { x: 1, y: 0 });
  // Six minutes after the house is placed the first race runs with its story; six hours later it
  // is over.
  races.push(raceAfter(0.1), isExplained(), raceAfter(6));
  manager.remove(findRace()!);
  // Out of debug mode the pause is as long as a race. Five hours after the removal are too few,
  // seven are enough, and this race has no story.
  races.push(raceAfter(5), raceAfter(2), isExplained());
  expect(races).toEqual([false, true, true, false, false, true, false]);
});

it.each([
  [false, 2],
  [true, 4],
])('grows a tree with the pass, and sends home what nobody takes; with the ticket %s', (hasTicket, count) => {
  let manager = begin();
  manager.add(DRAGONIA);
  manager.save();
  player.travel({ page: 'dragonia', rows: Array.from({ length: 6 }, () => '......'), legend: {} });
  begin();
  const { game, clock } = player;
  const tree = () => game.map.listAvailableUnits({ code: 'drbattlepass' })[0]!;
  game.put({ code: 'drbattlepass', stage: 0 }, { x: 2, y: 2 });
  clock.advance(100);
  const pass = mirvane.missionManager.findLocalPass()!.logic as PassMissionLogic;
  expect([pass.levels.length, game.missionTrees!.canGrow(), tree().prizes]).toEqual([25, false, undefined]);
  // Enough for two levels, which is why the tree reaches stage 2 below.
  pass.addProgress(100 + 175);
  // The player has not seen it.
  expect([game.missionTrees!.canGrow(), tree().prizes]).toEqual([false, { sprite: expect.any(String) }]);
  // Progress shows as a prize on the tree at once, but the tree can grow only after the player has
  // been shown it.
  pass.showProgress();
  const before = listUnits(game).length;
  mirvane.meta.focus = false;
  game.missionTrees!.grow();
  clock.advance(200);
  expect([tree().stage, listUnits(game).length - before, game.missionTrees!.canGrow()]).toEqual([
    2,
    5,
    false,
  ]);
  if (hasTicket) pass.setPremium();
  player.travel(island, 35 * ONE_DAY);
  manager = begin();
  manager.removeSilents();
  // Two levels leave two bubbles in the home pocket, and the ticket adds a second one for each.
  expect([manager.missions, mirvane.pockets['']!.bubbles.length]).toEqual([[], count]);
});

it('sends home what was won in a feast whose end the player never saw, and keeps what he has yet to bring home', () => {
  let manager = begin();
  manager.add(DRAGONIA);
  manager.save();
  player.travel(dragons);
  manager = begin();
  const feast = manager.add(`${missionTypes.TYPE_EXPEDITION_FEAST}_${DRAGONIA}`);
  // Far beyond any prize of the feast, so the outcome does not hang on its exact steps.
  feast.update(1e6);
  player.travel(island, 35 * ONE_DAY);
  manager = begin();
  manager.removeSilents();
  expect([manager.missions, mirvane.pockets['']!.listUnits()]).toEqual([
    [],
    [{ code: 'treasure', stage: 2 }],
  ]);

  manager = begin();
  // Stands in for an opened block. Unlike a journey that nobody has been to, one with a prize
  // still to bring home is not removed.
  manager.add(DRAGONIA).details.explored = 'fog1';
  manager.save();
  player.reopen(38 * ONE_DAY);
  manager = begin();
  manager.removeSilents();
  expect(manager.wantsToShowCompleted()?.getPrize()).toEqual({ coins: 10 });
});

it('begins the pass of a journey once, however often its tree is seen again', () => {
  let manager = begin();
  manager.add(DRAGONIA);
  manager.save();
  player.travel({ page: 'dragonia', rows: Array.from({ length: 6 }, () => '......'), legend: {} });
  manager = begin();
  // Replaces the tree by a new one, as if it were seen for the first time, and returns the pass
  // that runs afterwards.
  const plant = () => {
    for (const tree of player.game.map.listAvailableUnits({ code: 'drbattlepass' })) tree.remove();
    player.game.put({ code: 'drbattlepass', stage: 3 }, { x: 2, y: 2 });
    player.clock.advance(100);
    return manager.findLocalPass();
  };
  const pass = plant()!;
  // What was left on it comes in few windows.
  (pass.logic as PassMissionLogic).addProgress(1e9);
  pass.complete();
  pass.handOutPrizes();
  // 25 levels give 25 prizes, at most six to a window: four full ones and a last one with 1.
  expect(prizes.map((prize) => (prize as { unit: unknown[] }).unit.length)).toEqual([6, 6, 6, 6, 1]);
  // The time of the pass's removal is on record, and MissionTreeStarter refuses a type that has
  // one.
  expect(plant()).toBeUndefined();
  manager.remove(manager.findByType(DRAGONIA)!);
  manager.add(DRAGONIA);
  // Beginning the journey anew clears that record, so a tree may start its pass once more.
  expect(plant()).toBeDefined();
});

it('begins the pass of a tower once, though no tree stands for it', () => {
  bundles.episode_rapunzel = { levelsAmount: 1, frames: {} } as BundleEntry;
  let manager = begin();
  manager.add(missionTypes.TYPE_RAPUNZEL_EXPEDITION);
  manager.save();
  player.travel(abroad('rapunzel', 'rpdoll_0'));
  manager = begin();
  player.game.setWands(100);
  player.game.fogs.getBlockById('fog1')!.open();
  player.clock.advance(2000);
  manager.run();
  // No tree was placed, yet the pass must be running by now, or there would be nothing to remove.
  manager.remove(manager.findLocalPass()!);
  manager.run();
  expect(manager.findLocalPass()).toBeUndefined();
});
