/*
 * Plays the merge game on small boards and checks what becomes of the units, above all over
 * restarts. Boards are drawn as rows of letters with a legend, and `listUnits` names each unit as
 * column_row: code_stage. A test moves time on through `clock`. `leave` closes a game and writes
 * out what is pending, so that the next `openMergeGame` of the same test finds the stored units;
 * tests that stop a game without it play a page that dies early.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { seededChance } from '../../../test/chance.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import { mergeBonus } from './mergeBonus.ts';
import { sweepBoard } from './sweep.ts';

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

afterEach(() => {
  vi.unstubAllGlobals();
});

/** Lets everything that a game has begun come to its end, and closes the page. */
function leave(game: ReturnType<typeof openMergeGame>): void {
  clock.advance(5000);
  game.stop();
  DataLoader.flushAll();
}

// Columns are the count, the units of the next stage, those kept, and the next larger group size.
// 16 splits into 9, 5 and 2, which gives 4 + 2 = 6 and keeps 2; one more unit would fill a group
// of 17.
it.each([
  [2, 0, 2, 5],
  [3, 1, 0, 5],
  [4, 1, 1, 5],
  [5, 2, 0, 9],
  [8, 3, 0, 9],
  [9, 4, 0, 17],
  [16, 6, 2, 17],
  [17, 8, 0, 33],
])(
  '%i units give %i of the next stage, keep %i, and more come from %i on',
  (count, bonus, keepLast, next) => {
    openMergeGame({ rows: ['..'] });
    expect(mergeBonus({ code: 'wood', stage: 0 }, count)).toEqual({ bonus, keepLast, next });
  },
);

it('puts one hero together from five of his last pieces, and keeps the other two', () => {
  openMergeGame({ rows: ['..'] });
  const { units } = mirvane.families.get('king')!;
  // The last stage is the complete hero, so `length - 2` is the stage before it. Three pieces are
  // used up; five of wood would give two units instead.
  expect(mergeBonus({ code: 'king', stage: units.length - 2 }, 5)).toMatchObject({ bonus: 1, keepLast: 2 });
});

const meadow: MergeBoard = {
  rows: ['wwwws.', 'd.....', '......'],
  legend: { w: 'wood_0', s: 'stone_2', d: 'dwarf_1' },
};

it('pays for pieces that are left over what the complete hero is worth in coins', () => {
  const game = openMergeGame({ rows: ['k.p', 'r..'], legend: { k: 'king_3', p: 'king_0', r: 'king_1' } });
  clock.advance(5000);
  // The complete hero stays, and each loose piece has turned into coins in its own cell.
  expect(listUnits(game)).toEqual(['0_0: king_3', '0_1: coins_3', '2_0: coins_3']);
  leave(game);
});

it('merges a group, tells of it, and finds the same board again', () => {
  let game = openMergeGame(meadow);
  clock.advance(1000);
  const events: string[] = [];
  // Subscribed only after the opening, so that events from setting up the board don't count.
  mirvane.eventBus.on('gameEvent', (type) => void events.push(type));
  const cells = [0, 1, 2, 3].map((x) => game.map.getUnit(x, 0)!);
  const dragged = game.put({ code: 'wood', stage: 0 }, { x: 3, y: 2 });
  game.merge(
    cells.map(({ x, y }) => ({ x: x!, y: y! })),
    dragged,
    cells[0]!,
  );
  const board = listUnits(game);
  // Four on the board and the dragged one make five, which give two of the next stage.
  expect(board.filter((unit) => unit.includes('wood'))).toHaveLength(2);
  leave(game);
  expect(events).toEqual(['spawn', 'spawn', 'merge']);
  game = openMergeGame(meadow);
  clock.advance(1000);
  expect(listUnits(game)).toEqual(board);
  expect(mirvane.unitsLibrary.isOpened({ code: 'wood', stage: 1 })).toBe(true);
});

it('fells the five nearest trees around a merge when developers want it', async () => {
  await fetchLateScripts();
  const trees = { w: 'wood_0', t: 'wheat_5' };
  // Six trees stand around the target at 1_1: three beside it and three at its corners. Five are
  // felled, so one corner is left, and the test pins down that it is 0_0.
  const game = openMergeGame({ rows: ['tt..', 'wwt.', 'ttt.', '....'], legend: trees });
  clock.advance(1000);
  mirvane.gameModes.axemerge = true;
  const cells = [1, 0].map((x) => ({ x, y: 1 }));
  const dragged = game.put({ code: 'wood', stage: 0 }, { x: 3, y: 3 });
  game.merge(cells, dragged, game.map.getUnit(1, 1)!);
  clock.advance(5000);
  expect(listUnits(game).filter((unit) => unit.includes('wheat'))).toEqual(['0_0: wheat_5']);
  leave(game);
});

it('gives back foreign, unknown and damaged records as it got them', () => {
  leave(openMergeGame(meadow));
  const saver = mirvane.unitSavers['']!;
  // A code and a field that the game doesn't know. The text is compared raw at the end, so even
  // `mood` has to survive.
  const future = '{"code":"flyingwhale","stage":3,"mood":"happy"}';
  DataLoader.save(saver.getStoreKey(1, 1), future, { raw: true });
  DataLoader.save(saver.getStoreKey(2, 1), '{"code":"seacrab","stage":0}', { raw: true });
  DataLoader.save(saver.getStoreKey(3, 1), '{"code":', { raw: true });
  DataLoader.flushAll();
  // Twice, because the first start could already have overwritten the records that the second one
  // reads.
  for (let start = 0; start < 2; start++) {
    const game = openMergeGame(meadow);
    expect(game.map.getUnit(1, 1)?.code).toBe('unknown');
    expect([game.map.getUnit(2, 1), game.map.getUnit(3, 1)]).toEqual([undefined, undefined]);
    // An explicit save must write back the record as it was found, not the code `unknown` that the
    // unit shows.
    game.map.getUnit(1, 1)!.save();
    try {
      leave(game);
    } catch {
      // The damaged record is reported.
    }
  }
  expect(DataLoader.load(saver.getStoreKey(1, 1), { raw: true })).toBe(future);
});

it('finds another cell for whoever stands where a new version has an ornament', () => {
  const stocked: MergeBoard = { rows: ['dw..', '....'], legend: { d: 'dwarf_1', w: 'wood_3' } };
  leave(openMergeGame(stocked));
  // The ornament takes 1_0, where wood_3 stood. The second start shows whether the move was stored
  // although the first was cut short: the wood must be neither lost nor doubled.
  for (let start = 0; start < 2; start++) {
    const game = openMergeGame({ rows: ['.o..', '....'], legend: { o: 'decorator_0' } });
    expect(game.map.listAvailableUnits().map(GetKey).sort()).toEqual(['decorator_0', 'dwarf_1', 'wood_3']);
    // The page dies before the board is at rest.
    game.stop();
    DataLoader.flushAll();
  }
});

it('lets work go on at a unit that has to make room for an ornament or for a larger unit', () => {
  const site = { code: 'wood', stage: 7, unbuilt: true };
  const yard: MergeBoard = { rows: ['d....', '..w..', '.....', '.....'], legend: { d: 'dwarf_1', w: site } };
  const busy = () => game.workers.listBusy().map(({ unit }) => unit?.getKey());
  let game = openMergeGame(yard);
  clock.advance(1000);
  // Read before the worker is sent. After the restarts the amount has to be the same, with work
  // still going on at wood_7.
  const energy = mirvane.lives.amount;
  expect(game.workers.findFree()!.assign(game.map.getUnit(2, 1)!)).toBe(true);
  leave(game);
  const start = (next: MergeBoard) => {
    game = openMergeGame(next);
    // The page dies once before the board is at rest.
    game.stop();
    DataLoader.flushAll();
    game = openMergeGame(next);
    clock.advance(1000);
    expect([busy(), mirvane.lives.amount]).toEqual([['wood_7'], energy]);
  };
  start({ rows: ['d....', '..o..', '.....', '.....'], legend: { o: 'decorator_0' } });
  const { x, y } = game.map.listAvailableUnits({ code: 'wood' })[0]!;
  leave(game);
  // One cell up and to the left, but not past the edge: for 2_1 this is 1_0, for 0_1 it is 0_0.
  // The larger unit put on record there gets in the way of the building site.
  const before = { x: x! - (x! > 0 ? 1 : 0), y: y! - (y! > 0 ? 1 : 0) };
  mirvane.unitSavers['']!.update(before.x, before.y, { code: 'wood', stage: 9 });
  DataLoader.flushAll();
  start(yard);
  leave(game);
});

it('lets an important building stand once that was on record below a larger unit', () => {
  const coast: MergeBoard = {
    page: 'dragonia',
    rows: ['.....', '..s..', '.....', '.....'],
    legend: { s: 'drshop_0' },
  };
  leave(openMergeGame(coast));
  // Written straight into the storage between two games, since play itself would not put one unit
  // on top of another.
  mirvane.unitSavers['2']!.update(1, 0, { code: 'drhouse', stage: 0 });
  DataLoader.flushAll();
  const game = openMergeGame(coast);
  clock.advance(1000);
  // Units with a `head` are left out, so that a unit covering several cells counts once.
  const units = game.map.listAvailableUnits(({ head }) => !head);
  expect(units.map(GetKey).sort()).toEqual(['drhouse_0', 'drshop_0']);
  leave(game);
});

it('leaves a large unit its place when a small one is on record there as well', () => {
  const page = 'dragonia';
  const shop: MergeBoard = { page, rows: ['s...', '....'], legend: { s: 'drfactory_0' } };
  leave(openMergeGame(shop));
  mirvane.unitSavers['2']!.update(1, 1, { code: 'coins', stage: 1 });
  DataLoader.flushAll();
  for (let start = 0; start < 2; start++) {
    const game = openMergeGame(shop);
    clock.advance(1000);
    // The factory must keep its place. The coins may lie in whichever cell they have found, so
    // only their name is compared.
    expect(listUnits(game)).toEqual(['0_0: drfactory_0', expect.stringMatching('coins_1')]);
    leave(game);
  }
});

it('gives a large unit that has lost its place room for all of it', () => {
  const page = 'dragonia';
  const shop: MergeBoard = {
    page,
    rows: ['s..c', '....', '....', '....'],
    legend: { s: 'drfactory_0', c: 'coins_1' },
  };
  leave(openMergeGame(shop));
  // This cell lies under the factory, so the house has to move. The coins at 2_2 and 3_0 narrow
  // the choice: both must stay where they are, and the house ends up at 0_2.
  mirvane.unitSavers['2']!.update(1, 1, { code: 'drhouse', stage: 0 });
  mirvane.unitSavers['2']!.update(2, 2, { code: 'coins', stage: 2 });
  DataLoader.flushAll();
  const game = openMergeGame(shop);
  clock.advance(1000);
  expect(listUnits(game)).toEqual(['0_0: drfactory_0', '0_2: drhouse_0', '2_2: coins_2', '3_0: coins_1']);
  leave(game);
});

it('keeps what a restless player does, over many restarts', () => {
  // A fixed seed makes the moves the same in every run, so a failure can be repeated.
  const chance = seededChance(7);
  const pick = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)]!;
  const board: MergeBoard = {
    rows: Array.from({ length: 8 }, (_, y) => (y < 5 ? 'wwssccww' : 'd.......')),
    legend: { w: 'wood_0', s: 'stone_0', c: 'coins_0', d: 'dwarf_1' },
  };
  let game = openMergeGame(board);
  for (let move = 1; move <= 2000; move++) {
    const movable = game.map.listAvailableUnits((unit: Unit) => unit.isMovable());
    const unit = pick(movable);
    if (unit?.handleDragStart()) {
      unit.handleDragMove(Math.floor(chance() * 8), Math.floor(chance() * 8));
      unit.handleDragEnd();
    }
    // Merging uses units up; new ones keep the player busy through all 2000 moves.
    if (movable.length < 12)
      game.spawn([{ code: pick(['wood', 'stone', 'coins']), stage: 0 }], { x: 4, y: 4 });
    clock.advance(200);
    // Every hundredth move is followed by a restart, 20 in all.
    if (move % 100 > 0) continue;
    // The board must be at rest before it is listed, or the time that passes in `leave` could
    // still change it.
    clock.advance(5000);
    const before = listUnits(game);
    const pocket = game.pocket!.listUnits();
    leave(game);
    game = openMergeGame(board);
    clock.advance(1000);
    expect(listUnits(game)).toEqual(before);
    // Units without a free cell may wait in the pocket, so it has to survive the restart as well.
    expect(game.pocket!.listUnits()).toEqual(pocket);
  }
});

it('leaves nothing of value on a journey, however short the look back at it was', () => {
  const game = openMergeGame({ rows: ['c..', '...', '..c'], legend: { c: 'coins_2' } });
  clock.advance(2000);
  const before = mirvane.user.soft;
  const done = vi.fn();
  // The look back ends at once, without ever calling `_begin`. Both coins must be paid for all the
  // same, and `done` is called exactly once.
  sweepBoard(game, done, (_game, _way, _begin, finish) => finish());
  const { value = 0 } = mirvane.families.getStage('coins', 2)!;
  expect([mirvane.user.soft - before, done.mock.calls.length]).toEqual([2 * value, 1]);
});

it('reports a lost hero once, until he is back', () => {
  const island: MergeBoard = { rows: ['kd..', '....'], legend: { k: 'king_3', d: 'dwarf_1' } };
  const reports = () => {
    const game = openMergeGame(island);
    const names: string[] = [];
    // Replaced after the opening, so each list holds what is logged during the two seconds that
    // follow.
    mirvane.eventLogger = { logEvent: (name: string) => void names.push(name) } as typeof mirvane.eventLogger;
    clock.advance(2000);
    return { game, losses: names.filter((name) => name.startsWith('units_reset')) };
  };
  const first = reports();
  first.game.map.getUnit(0, 0)!.remove();
  leave(first.game);
  const second = reports();
  leave(second.game);
  const third = reports();
  third.game.put({ code: 'king', stage: 3 }, { x: 3, y: 1 }).save();
  leave(third.game);
  const fourth = reports();
  fourth.game.map.getUnit(3, 1)!.remove();
  leave(fourth.game);
  // The king is removed at the end of the first visit and missed in the second. The third stays
  // silent, as the loss is known, and puts him back. The fourth finds him and removes him again,
  // so the fifth reports a new loss.
  const losses = [first, second, third, fourth, reports()].map((each) => each.losses);
  expect(losses).toEqual([
    [],
    ['units_reset', 'units_reset_king'],
    [],
    [],
    ['units_reset', 'units_reset_king'],
  ]);
});
