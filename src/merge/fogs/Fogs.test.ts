/*
 * Plays whole games on small boards to check how fog blocks wait, open, are sold and survive a
 * restart. A board is drawn as two grids of letters, one for units and one for fog. The helper
 * start opens it and lets the test clock run; leave stops the game and flushes what it stored, so
 * that opening the same board again is a restart. Clock and storage are set up anew before each
 * test. The last two tests use the real main board instead of a drawn one.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { boards } from '../../../content/boards/main.ts';
import { compileBoard } from '../../../scripts/content/boards.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import type { Point } from '../../engine/geometry.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { handOver } from '../../gallery/handOver.ts';
import type { Region } from '../../map2d/Map2d.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { currentMerge, type Merge } from '../game/Merge.ts';
import { CANOPEN, CANTOPEN, NOTREADY, UNAVAILABLE } from './FogBlock.ts';
import { listValuables } from './valuables.ts';

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

afterEach(() => {
  const game = currentMerge();
  if (game) leave(game);
  vi.unstubAllGlobals();
});

/** Each letter of the fog names a block; "." lies open from the beginning. */
function board(rows: string[], fog: string[], names: Record<string, string>, legend = {}): MergeBoard {
  const regions: Record<string, Region> = {};
  for (const [letter, name] of Object.entries(names)) {
    // Cells are gathered row by row, so the head is the leftmost cell of the first row that has
    // the letter: b in the meadow gives 2,0, 3,0, 2,1 and 3,1, with the head at 2,0.
    const positions = fog.flatMap((row, y) =>
      [...row].flatMap((own, x) => (own === letter ? [{ x, y }] : [])),
    );
    regions[name] = { positions, head: positions[0] };
  }
  return { rows, legend, content: { regions } };
}

function start(level: MergeBoard): Merge {
  const game = openMergeGame(level);
  clock.advance(3000);
  return game;
}

/** Closes the page. What is stored is what the next start finds. */
function leave(game: Merge): void {
  game.stop();
  DataLoader.flushAll();
}

const state = (game: Merge, key: string) => game.fogs.getBlockById(key)?.state;
const meadow = board(['......', '......'], ['aabbcc', 'aabbcc'], { a: 'fog0', b: 'fog2', c: 'fog3' });

it('lets a block wait for its parent, then for a level, then for wands', () => {
  const game = start(meadow);
  const states = [[state(game, 'fog2'), state(game, 'fog3')]];
  const step = (change: () => void) => {
    change();
    // The flag is what lets calcFogStatesStage work; without it the stage returns at once, and the
    // change just made might go unseen.
    game.fogs.wantsCalcFogStates = true;
    game.counter.trigger();
    clock.advance(20_000);
    states.push([state(game, 'fog2'), state(game, 'fog3')]);
  };
  step(() => {
    mirvane.user.level = 1;
  });
  step(() => game.setWands(5));
  step(() => game.setWands(4));
  step(() => game.setWands(7));
  step(() => void game.fogs.getBlockById('fog2')!.open());
  expect(states).toEqual([
    [NOTREADY, UNAVAILABLE],
    [CANTOPEN, UNAVAILABLE],
    [CANOPEN, UNAVAILABLE],
    [CANTOPEN, UNAVAILABLE],
    [CANOPEN, UNAVAILABLE],
    [undefined, NOTREADY],
  ]);
  expect(game.wands).toBe(2);
});

it('lifts fog like a zip, every other column from the other side', () => {
  const game = openMergeGame(board(['ww', 'ww', 'ww'], ['bb', 'bb', 'bb'], { b: 'fog2' }));
  // The left column opens from y 0 to y 2, the right one from y 2 back to y 0: at x 1 the order is
  // 2 - y. The plain sort below compares the triples as text, which is enough for single digits.
  const orders = game.fogs.getBlockById('fog2')!.tiles.map(({ x, y, openOrder }) => [x, y, openOrder]);
  expect(orders.sort()).toEqual([
    [0, 0, 0],
    [0, 1, 1],
    [0, 2, 2],
    [1, 0, 2],
    [1, 1, 1],
    [1, 2, 0],
  ]);
});

it('takes no more wands than there are, however quickly two buttons are pressed', () => {
  const islands = board(['......', '......'], ['aabbcc', 'aabbcc'], { a: 'fog0', b: 'fog2', c: 'fog4_0' });
  const game = start(islands);
  mirvane.user.level = 9;
  game.setWands(6);
  // Both calls come before the clock moves. Fog2 takes 5 of the 6 wands at once, so the second
  // call finds 1 and is refused; paying later would let both pass.
  const answers = ['fog2', 'fog4_0'].map((key) => game.fogs.getBlockById(key)!.open());
  expect([answers, game.wands]).toEqual([[true, false], 1]);
});

it('explains a tapped block unless a lesson does, and knows that the player is there', () => {
  const game = start(meadow);
  mirvane.user.level = 9;
  const say = vi.spyOn(game.centerHint, 'create');
  const block = game.fogs.getBlockById('fog3')!;
  const acted = vi.fn();
  game.userStatus.on('active', acted);
  for (const lesson of [false, true]) {
    game.tutorial.isActive = () => lesson as never;
    // Setting the state by hand spares the way there. Two states, each with and without a lesson,
    // make four taps: all count as activity, but just one brings a hint.
    for (const own of [UNAVAILABLE, CANOPEN] as const) {
      block.state = own;
      block.click();
    }
  }
  expect(say.mock.calls).toEqual([[{ text: 'Fog.clear.clearNow' }]]);
  expect(acted).toHaveBeenCalledTimes(4);
});

it('tells all that a block waits for beside a level', () => {
  const game = start(board(['....'], ['.bc.'], { b: 'fog10', c: 'moneyFog2' }));
  const say = vi.spyOn(game.centerHint, 'create');
  for (const fog of ['fog10', 'moneyFog2']) game.fogs.getBlockById(fog)!.click();
  expect(say.mock.calls.flat()).toEqual([
    { text: 'Fog.clear.levelCondition', level: 10, wands: 1000 },
    { text: 'Fog.clear.saleCondition', level: 7 },
  ]);
});

// The same wand lies on the open cell in both cases. It covers the 5 that fog2 asks for but not
// the 1000 of fog10, and the text follows from that.
it.each([
  { fog: 'fog2', wands: 5, text: 'wandsLieAround', what: 'collect a wand that is enough' },
  { fog: 'fog10', wands: 1000, text: 'notEnoughWands', what: 'earn what one wand cannot pay' },
])('asks the player to $what', ({ fog, wands, text }) => {
  const game = start(board(['w.'], ['ab'], { a: 'fog0', b: fog }, { w: 'wands_0' }));
  expect(game.fogs.getBlockById(fog)!.explainMissingWands()).toEqual({ text: `Fog.clear.${text}`, wands });
});

it('shows that a block can open when the window over the board has closed', () => {
  const game = start(meadow);
  mirvane.meta.displayIfFree({ focus: 'quest', action: () => {} });
  mirvane.user.level = 1;
  // Called outright, past calcFogStatesStage, which would itself wait for the focus. So the block
  // has to hold back its news, and the state stays NOTREADY until freeFocus.
  game.fogs.calcFogStates();
  clock.advance(5000);
  expect(state(game, 'fog2')).toBe(NOTREADY);
  mirvane.meta.freeFocus('quest');
  clock.advance(5000);
  expect(state(game, 'fog2')).toBe(CANTOPEN);
});

// A number, or a list that begins with one, is read as bits: 5 has bits 0 and 2 set, and fog0 and
// fog2 are expected open. Names are taken as they are; fog3 is closed again where its parent fog2
// is missing, and cellar matches no block.
describe('the record', () => {
  it.each<[string, unknown, string[]]>([
    ['names', ['fog0', 'fog2'], ['fog3']],
    ['bits', 5, ['fog3']],
    ['more bits', [5, 0], ['fog3']],
    ['a block whose parent is closed', ['fog0', 'fog3'], ['fog2', 'fog3']],
    ['a name that nobody knows', ['fog0', 'cellar'], ['fog2', 'fog3']],
  ])('may hold %s', (_, stored, closed) => {
    // Somebody who makes orders stands on the board: this is no new game.
    const inhabited = { ...meadow, rows: ['k.....', '......'], legend: { k: 'king_3' } };
    const before = start(inhabited);
    mirvane.user.level = 5;
    mirvane.user.save();
    before.stop();
    // Saved after the stop, so that the running game does not write its own record over this one.
    DataLoader.save(DataLoaderTypes.FOGS, stored);
    DataLoader.flushAll();
    const game = openMergeGame(inhabited);
    expect([...game.fogs.blocks.keys()]).toEqual(closed);
    expect(game.fogs.getInfo()).toEqual(['fog0', 'fog2', 'fog3'].filter((key) => !closed.includes(key)));
  });
});

// The generator at 4, 0 stands on fog3. findInhabited marks that block and climbs by parentFogId
// to fog2, so both are open again even where the record names neither, or fog3 alone.
it.each<[string, string | undefined]>([
  ['is gone', undefined],
  ['cannot be read', '["fog0","fo'],
  ['has lost a name', '["fog0","fog3"]'],
])('leaves what stands on a block in the light when the record %s', (_, text) => {
  const town = { ...meadow, rows: ['k...s.', '......'], legend: { k: 'king_3', s: 'woodgenerator_1' } };
  const before = start(town);
  mirvane.user.level = 9;
  before.setWands(99);
  for (const key of ['fog2', 'fog3']) before.fogs.getBlockById(key)!.open();
  clock.advance(5000);
  const units = listUnits(before);
  leave(before);
  if (text === undefined) localStorage.removeItem(DataLoaderTypes.FOGS);
  else localStorage.setItem(DataLoaderTypes.FOGS, text);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const game = openMergeGame(town);
  expect([listUnits(game), game.fogs.getInfo()]).toEqual([units, ['fog0', 'fog2', 'fog3']]);
  expect(units).toContain('4_0: woodgenerator_1');
});

// Once opened, the block shows its source at 2, 0 but not the wood at 3, 0 and 4, 0. That stays
// fenced in until the source is removed and the blocked grounds are worked out again.
it('holds back the ground behind a source until that is gone', () => {
  const legend = { s: 'woodsource_0', w: 'wood_2', d: 'dwarf_1' };
  const nook = board(['d.sww'], ['aabbb'], { a: 'fog0', b: 'fog2' }, legend);
  const game = start(nook);
  mirvane.user.level = 1;
  game.setWands(5);
  expect(game.fogs.getBlockById('fog2')!.open()).toBe(true);
  clock.advance(2000);
  expect(listUnits(game)).toEqual(['0_0: dwarf_1', '2_0: woodsource_0']);
  game.map.getUnit(2, 0)!.remove();
  game.blockedGrounds.updateBlockedGrounds();
  expect(listUnits(game)).toEqual(['0_0: dwarf_1', '3_0: wood_2', '4_0: wood_2']);
});

it('keeps what lies behind an ornament after the next start', () => {
  const legend = { o: 'decorator_0', s: 'woodsource_0', w: 'wood_2', d: 'dwarf_1' };
  const terrace = board(['dosww'], ['abbbb'], { a: 'fog0', b: 'fog2' }, legend);
  const before = start(terrace);
  mirvane.user.level = 2;
  before.setWands(5);
  expect(before.fogs.getBlockById('fog2')!.open()).toBe(true);
  clock.advance(2000);
  const units = listUnits(before);
  // Makes sure that the wood is there at all; otherwise the comparison after the restart could
  // hold with it missing both times.
  expect(units).toContain('3_0: wood_2');
  leave(before);
  expect(listUnits(openMergeGame(terrace))).toEqual(units);
});

it('sells an island to whoever can pay', () => {
  const level = board(['d.ww'], ['aabb'], { a: 'fog0', b: 'moneyFog1' }, { w: 'wood_2', d: 'dwarf_1' });
  const game = start(level);
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  const island = game.fogs.getBlockById('moneyFog1')!;
  // Begins with no gold, so that the sums are exact: 250 earned less 10 left makes a price of 240.
  // The island is CANOPEN even while the player cannot pay; it is buy that refuses.
  mirvane.user.spendHard('other', mirvane.user.gold);
  expect(listValuables(island)).toMatchObject([{ code: 'wood', stage: 2, amount: 2 }]);
  expect([island.state, island.buy(), game.fogs.isOpened('moneyFog1')]).toEqual([CANOPEN, false, false]);
  mirvane.user.earnHard('other', 250);
  expect([island.buy(), game.fogs.isOpened('moneyFog1'), mirvane.user.gold]).toEqual([true, true, 10]);
  expect(listUnits(game)).toContain('3_0: wood_2');
  const shop = vi.spyOn(game.windows, 'openBuyFog');
  island.showBuyWindow();
  expect(shop).not.toHaveBeenCalled();
});

describe('the main island', () => {
  const open = () => {
    const { families } = mirvane;
    const level = compileBoard(boards[0]!, families, []);
    return start({ rows: level.map, content: { ...level } });
  };

  /** Three hats make a dwarf. */
  function mergeDwarf(game: Merge): void {
    const hats = game.map.listAvailableUnits({ code: 'dwarf', stage: 0 }) as (Unit & Point)[];
    const isBeside = (a: Point, b: Point) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y) === 1;
    // The middle hat has both others beside it. An outer one dropped on it makes a group of three,
    // so the middle must not be the one dragged.
    const middle = hats.find((hat) => hats.filter((other) => isBeside(hat, other)).length === 2)!;
    const dragged = hats.find((hat) => hat !== middle)!;
    dragged.handleDragStart();
    dragged.handleDragMove(middle.x, middle.y);
    dragged.handleDragEnd();
    clock.advance(5000);
  }

  it('greets a new player, who may leave at any moment', () => {
    start(meadow);
    let game = open();
    const restart = () => {
      leave(game);
      game = open();
    };
    const opened = () => ['fog0', 'fog1', 'fog2'].filter((key) => game.fogs.isOpened(key));
    expect(opened()).toEqual(['fog0']);
    restart();
    expect(opened()).toEqual(['fog0']);
    mergeDwarf(game);
    expect(opened()).toEqual(['fog0', 'fog1']);
    const board = listUnits(game);
    restart();
    expect(opened()).toEqual(['fog0', 'fog1']);
    expect(listUnits(game)).toEqual(board);
  });

  it('opens block by block to a player who is handed what they ask for, and hides nothing for ever', () => {
    start(meadow);
    const game = open();
    mergeDwarf(game);
    // The bound ends the loop even if some block stays closed; the check for remaining blocks then
    // fails instead of the test running on.
    for (let round = 0; round < 100 && game.fogs.blocks.size > 0; round++) {
      const block = [...game.fogs.blocks.values()].find((each) => each.isAvailable())!;
      handOver(block);
      clock.advance(10_000);
      // A block may have opened by itself while the clock ran; otherwise it is bought or opened
      // here. The id stands in the comparison so that a failure names its block.
      if (!game.fogs.isOpened(block.id))
        expect([block.id, block.isMoney() ? block.buy() : block.open()]).toEqual([block.id, true]);
      clock.advance(5000);
    }
    expect([...game.fogs.blocks.keys()]).toEqual([]);
    const isSource = (unit: Unit) => !unit.head && unit.isGrounded();
    for (
      let sources = game.map.listAvailableUnits(isSource);
      sources.length > 0;
      sources = game.map.listAvailableUnits(isSource)
    ) {
      // Sources go in waves: taking away the first ones may free ground with more of them, so the
      // list is drawn up anew until it is empty.
      for (const source of sources) source.remove(true);
      game.blockedGrounds.updateBlockedGrounds();
    }
    clock.advance(5000);
    expect(game.blockedGrounds.tiles.map(({ x, y }) => `${x}_${y}`)).toEqual([]);
  });
});
