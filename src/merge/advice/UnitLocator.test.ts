/*
 * Checks where UnitLocator.find leads the player, on small boards drawn with letters. A spy in the
 * onAddTarget slot of the map catches the cell, and the tests then look up which unit or fog is
 * there; other spies catch what is said by notification or centre hint. Each test starts with a
 * fresh game on a test clock, and many stop it and open a board of their own, let time pass and
 * search there. The last group lets the clock run on after the search, to count how often the
 * player is led again.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { host } from '../../engine/host.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import { Lives } from '../energy/Lives.ts';
import type { Merge } from '../game/Merge.ts';
import { type LocatorOptions, UnitLocator } from './UnitLocator.ts';

/**
 * Tests that open their own board put it here, after stopping the one before, so that afterEach
 * stops the one that is still running.
 */
let game: Merge;
let clock: TestClock;
/**
 * Shared by all tests, so its calls have to be cleared before each.
 */
const notify = vi.fn();

beforeEach(() => {
  // The clock and the storage come before the game, which is then opened with them in place.
  clock = useTestClock();
  usePageStorage();
  // A letter's place in its row is x and the row is y; dots are free cells. So three wood_0 lie at
  // x 0 to 2 and two wood_1 beside them, one too few for a merge of three.
  game = openMergeGame({
    rows: ['wwwxx....', 'g....cc.d', '...t....s', 'b........'],
    legend: {
      w: 'wood_0',
      x: 'wood_1',
      g: 'woodgenerator_0',
      c: 'woodchest_0',
      d: 'dwarf_1',
      t: 'stone_1',
      s: { code: 'stone', stage: 2, unbuilt: true },
      b: 'wands_0',
    },
  });
  clock.advance(3000);
  mirvane.notification = { create: notify } as unknown as typeof mirvane.notification;
  game.map.setScreenRect({ x: 0, y: 0, width: 1, height: 1 });
  // Comes last, so that nothing said while the board was opened counts in a test.
  notify.mockClear();
});

afterEach(() => {
  game.stop();
  // Flushed while the globals of the test still stand; they are given back only on the next line.
  DataLoader.flushAll();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it.each<[string, UnitPattern, LocatorOptions, string | undefined]>([
  ['merge', { code: 'wood', stage: 0 }, {}, 'wood_0'],
  ['merge', { code: 'wood', stage: 1 }, { minUnits: 2 }, 'wood_1'],
  // Wands come from whoever takes orders.
  ['merge', { code: 'wands', stage: 0 }, {}, 'dwarf_1'],
  // Only new ones count.
  ['spawn', { code: 'wood', stage: 0 }, {}, 'woodchest_0'],
  ['spawn', { code: 'wood', stage: 3 }, {}, 'wood_0'],
  ['build', { code: 'stone' }, {}, 'stone_2'],
  ['openfog', {}, {}, undefined],
])('%s of %j leads with %j to %s', (type, target, options, key) => {
  // A case without a key expects three things together: the answer false, no call of the spy, and
  // one notification. With a key there must be no notification. For wood_3 the way begins at the
  // three wood_0, although nothing on the board gives wood_3 directly.
  const led = vi.fn();
  game.map.onAddTarget = led;
  expect(UnitLocator.find(game, type, target, options)).toBe(key !== undefined);
  const [x, y] = led.mock.calls[0] ?? [];
  expect(x === undefined ? undefined : game.map.getUnit(x, y)?.getKey()).toBe(key);
  expect(notify).toHaveBeenCalledTimes(key ? 0 : 1);
});

/** Answers whether the player is led anywhere on that board, and the unit there. */
function search(
  board: MergeBoard,
  type: string,
  target: UnitPattern,
  options?: LocatorOptions,
): { isFound: boolean; key: string | undefined } {
  // The game from beforeEach still runs and would be lost once the variable is overwritten.
  game.stop();
  game = openMergeGame(board);
  clock.advance(3000);
  const led = vi.fn();
  game.map.onAddTarget = led;
  mirvane.notification = { create: notify } as unknown as typeof mirvane.notification;
  const isFound = UnitLocator.find(game, type, target, options);
  // Without a call there is no x, and so no key. A test can thus tell a search that failed from
  // one that led to a cell without a unit, by isFound.
  const [x, y] = led.mock.lastCall ?? [];
  return { isFound, key: x === undefined ? undefined : game.map.getUnit(x, y)?.getKey() };
}

it('leads to young plants that can be merged while the ripe one still grows', () => {
  game.stop();
  // The bush at x 0 was harvested at this very moment, so the three seconds below do not make it
  // ripe. The plants are at x 2 to 4.
  game = openMergeGame({
    rows: ['r.ppp'],
    legend: { r: { code: 'wheat', stage: 3, sinceLastHarvest: host.now() }, p: 'wheat_1' },
  });
  clock.advance(3000);
  const led = vi.fn();
  const shown = vi.fn();
  game.map.onAddTarget = led;
  game.advice.on('showHint', shown);
  UnitLocator.find(game, 'harvest', { code: 'wheat', stage: 4 });
  // Any x above 1 is a plant and not the bush. The hint has to show all three plants as one
  // cluster, too.
  expect(led.mock.lastCall?.[0]).toBeGreaterThan(1);
  expect(shown.mock.lastCall?.[0].mergeCluster).toHaveLength(3);
});

it('leads to where most of those lie together that merge', () => {
  game.stop();
  game = openMergeGame({ rows: ['k.....kk'], legend: { k: 'king_2' } });
  clock.advance(3000);
  // The single king is on the screen and the pair at x 6 and 7 is not, so the test shows that
  // being in sight does not outweigh lying together.
  game.map.setScreenRect({ x: 0, y: 0, width: 1, height: 1 });
  const led = vi.fn();
  game.map.onAddTarget = led;
  UnitLocator.find(game, 'spawn', { code: 'king', stage: 3 });
  expect(led.mock.lastCall?.[0]).toBeGreaterThan(5);
});

it('leads into the fog to a guest who hands out what is wanted', () => {
  game.stop();
  // A region of a single cell, which is its own head. The head is the cell to which the player is
  // led.
  const block = (x: number) => ({ positions: [{ x, y: 0 }], head: { x, y: 0 } });
  game = openMergeGame({
    ...{ page: 'rapunzel', rows: ['..t'], legend: { t: 'rpthrone_0' } },
    content: { regions: { fog0: block(0), fog1: block(2) } },
  });
  clock.advance(3000);
  const led = vi.fn();
  game.map.onAddTarget = led;
  UnitLocator.find(game, 'spawn', { code: 'rprapunzel', stage: 1 });
  // The throne lies at x 2 under fog1, and the way goes straight there, not to fog0.
  expect(led).toHaveBeenCalledWith(2, 0);
});

it.each([
  ['dragonia', 'dryeti', 'drwoodsource'],
  ['xmas', 'xmelf', 'xmtoysource'],
])('leads on %s to %s through what brings others before him', (page, hero, source) => {
  game.stop();
  game = openMergeGame({ page, rows: ['s...'], legend: { s: `${source}_0` } });
  clock.advance(3000);
  // The source is the only unit on the board, so the answer is enough, and the cell is not looked
  // up.
  expect(UnitLocator.find(game, 'spawn', { code: hero, stage: 3 }, { minUnits: 1, isFarOff: true })).toBe(
    true,
  );
});

it.each<[string, UnitPattern, string | undefined, string]>([
  ['build', { code: 'stone', stage: 2 }, 'stonesource_1', 'empty'],
  ['spawn', { code: 'magicplant', stage: 1 }, 'wheat_5', 'empty'],
  ['spawn', { code: 'king', stage: 2 }, undefined, 'few'],
  ['spawn', { code: 'elf', stage: 1 }, undefined, 'empty'],
])('%s of %j leads past those who make other things, to %s', (type, target, key, answer) => {
  // The generator, the wood source and the single king_0 are what could mislead: none of them may
  // be chosen for a target to which it does not lead.
  const board = {
    rows: ['g...o.s', '.......', 'w.r....'],
    legend: { g: 'woodgenerator_2', o: 'woodsource_1', s: 'stonesource_1', w: 'wheat_5', r: 'king_0' },
  };
  expect(search(board, type, target).key).toBe(key);
  // The answer is read only where no unit is expected, so in the first two rows it has no effect.
  // One king_0 lies there, hence "few" for king_2; for the elf there is nothing at all, hence
  // "empty".
  if (!key) expect(notify).toHaveBeenCalledWith(`Quest.find.${answer}`);
});

it.each<[string, UnitPattern, string | undefined]>([
  ['spawn', { code: 'king', stage: 2 }, 'woodgenerator_2'],
  ['build', { code: 'stone', stage: 2 }, 'woodgenerator_2'],
  ['spawn', { code: 'magicplant', stage: 1 }, 'wheat_3'],
  // He comes after the king.
  ['spawn', { code: 'elf', stage: 1 }, undefined],
])('%s of %j leads to what has to be dug up or grown first, to %s', (type, target, key) => {
  // Compared with the board before, a dwarf and stone_0 have taken the place of the two sources,
  // and the wheat is younger. King_2, for which there was no way, now leads to the generator.
  const board = {
    rows: ['g...d.t', '.......', 'w.r....'],
    legend: { g: 'woodgenerator_2', d: 'dwarf_1', t: 'stone_0', w: 'wheat_3', r: 'king_0' },
  };
  expect(search(board, type, target)).toEqual({ isFound: key !== undefined, key });
});

it.each<[string, string, UnitPattern, number, string | undefined, string?]>([
  ['younger ones, of which one more is made', 'aaa.bb.c', { code: 'wood', stage: 1 }, 3, 'wood_0'],
  ['what brings more of the kind that lacks least', 'aaaa.b.h', {}, 5, 'woodchest_0', 'Quest.find.few'],
  ['the one that only has to be built', 'ssssu.h.', {}, 5, 'stone_2', 'Quest.find.few'],
  ['pieces of a crystal that is not there yet', 'mmm.....', { code: 'crystal', stage: 3 }, 3, 'crystal_2'],
  ['nothing where nothing brings more', 'cc......', {}, 5, undefined, 'Quest.find.empty'],
])('leads whoever has too few for a merge to %s', (_, row, target, minUnits, key, answer) => {
  const legend = {
    ...{ a: 'wood_0', b: 'wood_1', c: 'king_0', h: 'woodchest_0', m: 'crystal_2', s: 'stone_2' },
    u: { code: 'stone', stage: 2, unbuilt: true },
  };
  // In the first row two wood_1 lack one for a merge of three, and three wood_0 make just that
  // one. In the second, four wood_0 lack one of five, so the chest wins over anything for the lone
  // wood_1. In the third, four finished stone_2 need the fifth, which already stands there
  // unbuilt.
  expect(search({ rows: [row, '........'], legend }, 'merge', target, { minUnits })).toEqual({
    isFound: key !== undefined,
    key,
  });
  // Compares the whole list, so a case without an answer also proves that nothing was said.
  expect(notify.mock.calls).toEqual(answer ? [[answer]] : []);
});

const growing = { code: 'wheat', stage: 3, sinceLastHarvest: 0 };

it.each<[string, string, UnitPattern, string, string | undefined]>([
  [
    'younger plants rather than the bush that is there',
    'b.ppp.s',
    { code: 'wheat', stage: 3 },
    'spawn',
    'wheat_2',
  ],
  ['the sack that holds seeds', 'b.pp..s', { code: 'wheat', stage: 3 }, 'spawn', 'sacks_0'],
  ['the castle that rests', 'ttt.c..', { code: 'wood', stage: 9 }, 'prizeharvested', 'wood_9'],
  [
    'a chest rather than a source without energy',
    'h.....o',
    { code: 'wood', stage: 3 },
    'spawn',
    'woodchest_0',
  ],
  [
    'a source without energy when there is nothing else',
    '......o',
    { code: 'wood', stage: 3 },
    'spawn',
    'woodsource_1',
  ],
])('leads to %s', (_, row, target, type, key) => {
  // Made inside the test because the castle needs the time of the test clock: it has begun to rest
  // just now, and still it is chosen over the three wood_1 that could merge.
  const legend = {
    ...{ b: growing, p: 'wheat_2', s: 'sacks_0', t: 'wood_1', o: 'woodsource_1', h: 'woodchest_0' },
    c: { code: 'wood', stage: 9, sinceLastHarvest: host.now() },
  };
  // Nobody has energy in any of these cases. The source therefore loses to the chest, but is still
  // shown when it stands alone.
  vi.spyOn(Lives.prototype, 'canTake').mockReturnValue(false);
  expect(search({ rows: [row, '.......'], legend }, type, target)).toEqual({ isFound: true, key });
});

it('leads to the fog that has to be lifted before the one under which something sleeps', () => {
  game.stop();
  // Three regions of one cell each at x 0, 2 and 4, with the throne under the last.
  const block = (x: number) => ({ positions: [{ x, y: 0 }], head: { x, y: 0 } });
  game = openMergeGame({
    ...{ page: 'rapunzel', rows: ['....t'], legend: { t: 'rpthrone_0' } },
    content: { regions: { fog0: block(0), fog1: block(2), fog2: block(4) } },
  });
  clock.advance(3000);
  const led = vi.fn();
  game.map.onAddTarget = led;
  UnitLocator.find(game, 'spawn', { code: 'rprapunzel', stage: 1 });
  // Fog1 at x 2 is expected and not the fog over the throne, as fog2 can only follow after it.
  expect(led).toHaveBeenCalledWith(2, 0);
});

it('leads to pieces under fog that only wants wands rather than to fog that waits for a level, or to an island for sale', () => {
  game.stop();
  const block = (...columns: number[]) => {
    const positions = columns.map((x) => ({ x, y: 0 }));
    return { positions, head: positions[0] };
  };
  // A king_1 lies ready under fog5 and another under moneyFog4, while fog3 hides three king_0 that
  // first have to merge into one. The longer way through fog3 is expected, as its fog can be had
  // for wands.
  game = openMergeGame({
    ...{ rows: ['s.rrr.s'], legend: { s: 'king_1', r: 'king_0' } },
    content: { regions: { fog5: block(0), fog3: block(2, 3, 4), moneyFog4: block(6) } },
  });
  mirvane.user.level = 2;
  clock.advance(3000);
  const led = vi.fn();
  game.map.onAddTarget = led;
  const hint = vi.spyOn(game.centerHint, 'create');
  UnitLocator.find(game, 'spawn', { code: 'king', stage: 1 });
  // The head of fog3, the first of its columns 2, 3 and 4.
  expect(led).toHaveBeenLastCalledWith(2, 0);
  expect(hint).toHaveBeenLastCalledWith({ text: 'Fog.way.wands', wands: 5 });
  // One level lower the same search has to speak of the level instead of the wands. Only the text
  // is checked this time, not the cell.
  mirvane.user.level = 1;
  UnitLocator.find(game, 'spawn', { code: 'king', stage: 1 });
  expect(hint).toHaveBeenLastCalledWith(expect.objectContaining({ text: 'Fog.way.level' }));
});

it.each<[string, string, number, string, string | undefined, number?]>([
  ['a wand that lies there', 'bd.', 0, 'wands_0', 'wandsLieAround'],
  ['whoever takes orders', '.d.', 0, 'dwarf_1', 'notEnoughWands', 5 * ONE_MINUTE],
  ['whoever will soon have an order', '.d.', 0, 'dwarf_1', 'orderSoon'],
  ['the fog that can be lifted', 'bd.', 5, 'fog', undefined],
  ['the fog where nobody has wands', '...', 0, 'fog', 'notEnoughWands'],
])('leads whoever wants to lift fog to %s', (_, row, wands, key, text, wait = 3000) => {
  game.stop();
  const block = (...columns: number[]) => {
    const positions = columns.map((x) => ({ x, y: 0 }));
    return { positions, head: positions[0] };
  };
  // The extra dot makes a fourth column for fog2. Fog0 spans the other three, yet the units there
  // are expected to be free of fog, so fog2 is the one to lift.
  game = openMergeGame({
    ...{ rows: [`${row}.`], legend: { b: 'wands_0', d: 'dwarf_1' } },
    content: { regions: { fog0: block(0, 1, 2), fog2: block(3) } },
  });
  mirvane.user.level = 2;
  // This alone separates the two cases with the same dwarf and no wands: after three seconds his
  // order is said to come soon, after five minutes there are simply not enough wands.
  clock.advance(wait);
  game.setWands(wands);
  const led = vi.fn();
  game.map.onAddTarget = led;
  const hint = vi.spyOn(game.centerHint, 'create');
  expect(UnitLocator.find(game, 'openfog', {})).toBe(true);
  const [x, y] = led.mock.lastCall!;
  // The fog is asked first, since a cell under fog may have no unit whose key could be compared.
  expect(game.map.getFog(x, y) ? 'fog' : game.map.getUnit(x, y)?.getKey()).toBe(key);
  // Where no text is given, this expects undefined, which means that no hint was created.
  expect(hint.mock.lastCall?.[0]).toEqual(text && expect.objectContaining({ text: `Fog.clear.${text}` }));
});

it('says what may come out of the chest or the tree to which it leads', () => {
  const hint = vi.spyOn(game.centerHint, 'create');
  // No such source is on the board, so the key in the text below can only be that of what is
  // wanted, not of the unit to which the player is led.
  const unit = { code: 'woodsource', stage: 0 };
  UnitLocator.find(game, 'spawn', unit);
  const items = [{ text: 'CenterHint.findHere' }, { unit }];
  expect(hint).toHaveBeenLastCalledWith({ text: 'woodsource_0', items });
});

interface Search {
  page?: string;
  /** Its letters are named below. */
  row: string;
  type: string;
  target: UnitPattern;
  options?: LocatorOptions;
  key: string | undefined;
}

/**
 * By page, as the same letter means different units: p is an unfinished wood_2 on the main page
 * and a hero on rapunzel2. Digits work as letters because the keys of an object are strings.
 */
const legends: Record<string, MergeBoard['legend']> = {
  main: {
    ...{ a: 'wheat_0', b: 'wheat_1', c: 'wheat_2', f: 'wheat_3', w: 'wheat_5', k: 'candies_3' },
    ...{ 1: 'wood_1', C: 'wood_9', 8: 'wood_8', 7: 'wood_7' },
    p: { code: 'wood', stage: 2, unbuilt: true },
    S: { code: 'wood', stage: 9, unbuilt: true },
    ...{ g: 'woodgenerator_0', s: 'woodsource_1', h: 'woodchest_0', d: 'dwarf_1', t: 'stone_0' },
    l: { code: 'woodchest', stage: 1, lock: true },
    ...{ F: 'fruitshop_0', R: 'resourceshop_0', D: 'discountshop_0' },
  },
  rapunzel2: {
    ...{ c: 'rpcentaur_1', t: 'rptrolley_3', p: 'rpprincehero_4' },
    P: { code: 'rpprincehero', stage: 5, unbuilt: true },
  },
  xmas: { g: 'xmgnome_0', l: 'xmlamberjack_0' },
};

/** A site on which the work has just ended is not the same as after the next start. */
function completeSites(stage: number): void {
  // Called with 2, this finishes the wood_2 sites and leaves the castle of stage 9 and the hero of
  // stage 5 unbuilt, which other cases need.
  for (const unit of game.map.listAvailableUnits((each) => each.stage === stage && !each.isBuilt())) {
    unit.findComponent('Buildable')?.buildingComplete();
  }
}

// Some rows count on whole chains. With aaabbccs, three wheat_0 make a third wheat_1, those make a
// third wheat_2, and those make the wheat_3 that can be harvested, so the first grains are
// expected and not the source.
it.each<[string, Search]>([
  ['the ripe bush', { row: 'a.f..h', type: 'harvest', target: { code: 'wheat', stage: 4 }, key: 'wheat_3' }],
  [
    'any ripe bush',
    { row: 'a.k..F', type: 'harvest', target: { code: 'candies', stage: 4 }, key: 'candies_3' },
  ],
  [
    'grains that become a ripe bush with what lies there rather than to a tree',
    { row: 'aaabbccs', type: 'harvest', target: { code: 'wheat', stage: 4 }, key: 'wheat_0' },
  ],
  [
    'what was built a moment ago',
    { row: 'ppp..h', type: 'build', target: { code: 'wood', stage: 3 }, key: 'wood_2' },
  ],
  [
    'the site of the very castle',
    { row: '777.S.', type: 'build', target: { code: 'wood', stage: 9 }, key: 'wood_9' },
  ],
  [
    'the piece for which the site waits',
    { row: '8..7.h', type: 'build', target: { code: 'wood', stage: 9 }, key: 'wood_7' },
  ],
  [
    'the hero who only wants energy',
    {
      ...{ page: 'rapunzel2', row: 'ppp.P.', type: 'build' },
      ...{ target: { code: 'rpprincehero', stage: 5 }, key: 'rpprincehero_5' },
    },
  ],
  [
    'the generator, which alone becomes a better one',
    { row: 'g..h.s', type: 'spawn', target: { code: 'woodgenerator', stage: 1 }, key: 'woodgenerator_0' },
  ],
  [
    'nobody who makes other parts',
    {
      page: 'rapunzel2',
      row: 'c..t..',
      type: 'spawn',
      target: { code: 'rpcampaign', stage: 3 },
      key: undefined,
    },
  ],
  [
    'the guest who makes that part',
    {
      page: 'xmas',
      row: 'g..l..',
      type: 'spawn',
      target: { code: 'xmorder', stage: 0 },
      key: 'xmlamberjack_0',
    },
  ],
  [
    'the shop that sells such chests',
    { row: 't..R..', type: 'prizeharvested', target: { code: 'stonechest' }, key: 'resourceshop_0' },
  ],
  [
    'pieces that make a site rather than to a ripe castle',
    { row: 'C..111', type: 'build', target: { type: 'resource' }, key: 'wood_1' },
  ],
  [
    'young plants rather than to a withered one',
    { row: 'w..bbb', type: 'spawn', target: { code: 'wheat', stage: 3 }, key: 'wheat_1' },
  ],
  [
    'the open chest rather than to the locked one',
    { row: 'l....h', type: 'prizeharvested', target: { code: 'woodchest' }, key: 'woodchest_0' },
  ],
  [
    'the chest that is free in the shop rather than to a source',
    { row: '1.R..s', type: 'prizeharvested', target: { code: 'woodchest' }, key: 'resourceshop_0' },
  ],
  [
    'the shop that sells pieces of the hero, not to one that may hold them',
    { row: 'R.d..D', type: 'spawn', target: { code: 'king', stage: 1 }, key: 'discountshop_0' },
  ],
])('leads to %s', (_, { key, options, page = 'main', row, target, type }) => {
  game.stop();
  // Two empty rows below give every board free cells, however full its first row is.
  const free = '.'.repeat(row.length);
  game = openMergeGame({ page, rows: [row, free, free], legend: legends[page] });
  clock.advance(3000);
  // After the waiting, so that the work has ended only just before the search.
  completeSites(2);
  const led = vi.fn();
  game.map.onAddTarget = led;
  expect(UnitLocator.find(game, type, target, options)).toBe(key !== undefined);
  const [x, y] = led.mock.lastCall ?? [];
  expect(x === undefined ? undefined : game.map.getUnit(x, y)?.getKey()).toBe(key);
});

// The last number counts how often the player is led in all: 2 means that he was led again after
// the second window, 1 that it stayed at the first time.
it.each<[string, { pause?: number; touches?: boolean; isReached?: boolean }, number]>([
  ['comes back after what has cut it off', {}, 2],
  ['comes back after what has come even before its window was gone', { pause: 0 }, 2],
  ['does not come back to a player who has acted by himself', { touches: true }, 1],
  ['does not come back when the goal was reached meanwhile', { isReached: true }, 1],
  ['does not come back when it has been seen', { pause: 8000 }, 1],
])('%s', (_rule, { pause = 1000, touches = false, isReached = false }, times) => {
  const { meta } = mirvane;
  const led = vi.fn();
  game.map.onAddTarget = led;
  // Nothing else begins by itself.
  game.counter.turnOff();
  meta.focus = false;
  meta.grabFocus('QuestsWindow');
  // The search starts while the first window still has the focus, and that window goes 300 ms
  // later.
  UnitLocator.find(game, 'spawn', { code: 'wood', stage: 0 }, { isReached: () => isReached });
  clock.advance(300);
  meta.freeFocus('QuestsWindow');
  // With a pause of 0 the second window opens in the same moment in which the first is gone. With
  // 8000 the player has had time to see where he was led.
  if (pause) clock.advance(pause);
  if (touches) {
    inputDispatcher.touchBegan(1, 5, 5);
    inputDispatcher.touchEnded(1, 5, 5);
  }
  meta.grabFocus('StartQuest');
  clock.advance(4000);
  meta.freeFocus('StartQuest');
  // Long enough for a second leading to happen, so a count of 1 is not just a matter of having
  // looked too early.
  clock.advance(20_000);
  expect(led).toHaveBeenCalledTimes(times);
});

/** Tells where the player is led; nothing begins by itself. */
function watchInPeace() {
  // The focus is freed and the tutorial answers that it is not active, so that neither holds back
  // the repeats which the following tests count. The spy is returned for that count.
  mirvane.meta.focus = false;
  game.counter.turnOff();
  vi.spyOn(game.tutorial, 'isActive').mockReturnValue(undefined);
  const led = vi.fn();
  game.map.onAddTarget = led;
  return led;
}

it('leads a player who does nothing to the same again, until he acts or there is no way any more', () => {
  const led = watchInPeace();
  const find = () => UnitLocator.find(game, 'spawn', { code: 'wood', stage: 0 });
  find();
  clock.advance(12_000);
  expect(led).toHaveBeenCalledTimes(2);
  // With the clock set back, the touch has an earlier time than the search before it. It must end
  // the repeats all the same.
  clock.setBack(ONE_HOUR);
  inputDispatcher.touchBegan(1, 5, 5);
  inputDispatcher.touchEnded(1, 5, 5);
  clock.advance(30_000);
  expect(led).toHaveBeenCalledTimes(2);
  find();
  // Takes every way from the search that has just led for the third time. The repeat then has to
  // fail silently: the count stays at 3 and no notification comes.
  vi.spyOn(game.map, 'listAvailableUnits').mockReturnValue([]);
  clock.advance(30_000);
  expect([led.mock.calls.length, notify.mock.calls]).toEqual([3, []]);
});

it('leads on to a goal of which the player has done a part, until it is reached', () => {
  const led = watchInPeace();
  let isReached = false;
  UnitLocator.find(game, 'spawn', { code: 'wood', stage: 0 }, { isReached: () => isReached });
  // The same touch as in the test before, but this search can ask whether its goal is reached, so
  // it leads again after the touch.
  inputDispatcher.touchBegan(1, 5, 5);
  inputDispatcher.touchEnded(1, 5, 5);
  clock.advance(12_000);
  expect(led).toHaveBeenCalledTimes(2);
  // From here on the goal answers for itself, and 30 more seconds must bring no third leading.
  isReached = true;
  clock.advance(30_000);
  expect(led).toHaveBeenCalledTimes(2);
});

it('leads again to a guest whose wishes are not there yet', () => {
  game.stop();
  game = openMergeGame({ page: 'rapunzel2', rows: ['t....c', '......'], legend: legends.rapunzel2! });
  clock.advance(3000);
  const led = watchInPeace();
  UnitLocator.find(game, 'spawn', { code: 'rpcentaur', stage: 1 }, { useStageForCustomerSearch: true });
  clock.advance(12_000);
  // Both times it is the guest at x 5 and not the trolley at x 0.
  expect(led.mock.calls).toEqual([
    [5, 0],
    [5, 0],
  ]);
});

it('leads once to a factory, which works by itself', () => {
  game.stop();
  game = openMergeGame({ page: 'xmas', rows: ['......', '.f....', '......'], legend: { f: 'xmfactory_0' } });
  clock.advance(3000);
  const led = watchInPeace();
  UnitLocator.find(game, 'spawn', { code: 'xmgiftball', stage: 0 });
  clock.advance(12_000);
  // The twelve seconds are the same as in the tests above, where they brought a second leading.
  expect(led).toHaveBeenCalledTimes(1);
});
