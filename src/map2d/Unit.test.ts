/*
 * Plays whole moves on small boards built from rows of letters, then compares what is left: the
 * units by cell, the records in `game.saved`, the pocket and the rewards. The drag tests go
 * through `handleDragStart`, `handleDragMove` and `handleDragEnd` in that order, as a finger
 * would, and a board is made anew for each case. Later tests turn to records, prizes, fog and
 * prices, where a second game or unit is often built to show that nothing depends on the first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type Legend, makeBoard } from '../../test/board.ts';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { Random } from '../framework/core/Random.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { Draggable } from '../merge/components/Draggable.ts';
import { mirvane } from '../mirvane.ts';
import { FogTile } from './FogTile.ts';
import { Unit } from './Unit.ts';
import { CalcCupStars } from './unit/sale.ts';
import { CalcSellPrice } from './unit/sellPrice.ts';

/**
 * Kept at hand because an error thrown by `throwAsync` surfaces only when the clock is advanced,
 * as the last test does.
 */
let clock: TestClock;
beforeEach(() => {
  clock = useTestClock();
});

/**
 * `G` needs the long form, since a plain key has no place for `grounded`. `coins_11` is a last
 * stage, so three of them have nothing to merge into.
 */
const legend: Legend = {
  w: 'wood_0',
  s: 'stone_0',
  G: { code: 'woodsource', stage: 0, grounded: 1 },
  c: 'crystal_3',
  L: 'coins_11',
  g: 'woodgenerator_0',
};

/** Drags the unit at the start of the board over a cell, and drops it. */
function drop(rows: string[], x: number, y: number, prepare?: (board: ReturnType<typeof makeBoard>) => void) {
  // Only boards with a third row get the region. Its name starts with `match3`, which makes cell
  // 3,2 special ground on which a plain wood may not stand.
  const board = makeBoard(rows, {
    legend,
    regions: rows[2] ? { match3: { positions: [{ x: 3, y: 2 }] } } : {},
  });
  prepare?.(board);
  const unit = board.map.getUnit(0, 0)!;
  const moved = vi.spyOn(unit, 'onMove');
  expect(unit.handleDragStart()).toBe(true);
  // This changes just `dragX` and `dragY`; the unit keeps its own cell until the drop.
  unit.handleDragMove(x, y);
  unit.handleDragEnd();
  // Whether the unit landed, merged or went back, no trace of the drag may stay on the unit or the
  // board.
  expect([unit.isDragged(), board.map.dragging, unit.light]).toEqual([false, undefined, undefined]);
  return { ...board, moved };
}

// Each row gives a name, the board, the target cell and the units expected afterwards. In `w.s0`
// the water at 3 leaves cell 1 as the nearest place for the stone. In `w.w0` two equal units are
// too few to merge, so the standing one makes way in the same manner.
it.each([
  ['empty ground', ['w...'], 2, 0, ['2_0: wood_0']],
  ['a movable unit, which makes way', ['w.s0'], 2, 0, ['1_0: stone_0', '2_0: wood_0']],
  ['a grounded unit', ['w.G.'], 2, 0, ['0_0: wood_0', '2_0: woodsource_0']],
  ['fog', ['w.#.'], 2, 0, ['0_0: wood_0']],
  ['water', ['w.0.'], 2, 0, ['0_0: wood_0']],
  ['a place outside the board', ['w...'], 2, -1, ['0_0: wood_0']],
  ['ground of another kind', ['w...', '....', '....'], 3, 2, ['0_0: wood_0']],
  ['a large unit', ['w.g.', '....'], 3, 1, ['0_0: wood_0', '2_0: woodgenerator_0']],
  ['an equal pair', ['w.ww'], 2, 0, ['2_0: wood_1']],
  ['a single equal unit', ['w.w0'], 2, 0, ['1_0: wood_0', '2_0: wood_0']],
  ['units of the last stage', ['L.LL'], 2, 0, ['1_0: coins_11', '2_0: coins_11', '3_0: coins_11']],
])('drops a unit on %s', (_, rows, x, y, expected) => {
  expect(drop(rows, x, y).game.listUnits()).toEqual(expected);
});

// Once the corner unit is lifted, the other two touch only diagonally. A game therefore finds a
// pair and no group of three, while a lesson still merges all three into one `wood_1`.
it.each([
  ['a game', false, ['0_1: wood_0', '1_0: wood_0']],
  ['a lesson', true, ['1_0: wood_1']],
])('in %s, the one between two others is dropped on one of them', (_, isLesson, expected) => {
  const { game } = drop(['ww', 'w.'], 1, 0, (board) => {
    board.game.tutorial.isActive = () => isLesson;
  });
  expect(game.listUnits()).toEqual(expect.arrayContaining(expected));
  // The unit that made way has two free cells equally near, so only the number of units is checked
  // for it.
  expect(game.listUnits()).toHaveLength(isLesson ? 1 : 3);
});

it('lets a crystal join any group, after the player has agreed', () => {
  const rows = ['c.ww'];
  const asked = (answer: boolean, meanwhile?: (board: ReturnType<typeof makeBoard>) => void) =>
    drop(rows, 2, 0, (board) => {
      // Stands in for the question to the player. `meanwhile` changes the board between the
      // question and the answer.
      board.game.confirmMerge = (_unit, _target, _bonus, callback) => {
        meanwhile?.(board);
        callback(answer);
      };
    });
  expect(asked(true).game.listUnits()).toEqual(['2_0: wood_1']);
  const declined = asked(false);
  expect(declined.game.listUnits()).toEqual(['0_0: crystal_3', '2_0: wood_0', '3_0: wood_0']);
  // The crystal ends in its old cell, so the list of units alone would not show that `onMove` was
  // called.
  expect(declined.moved).toHaveBeenCalled();
  // With one wood gone the group is too small by the time the player agrees, so even a yes must
  // not merge anything.
  const changed = asked(true, ({ map }) => map.getUnit(3, 0)!.remove());
  expect(changed.game.listUnits()).toEqual(['0_0: crystal_3', '2_0: wood_0']);
});

it('reaches for the next cell near an edge, and lights what would merge', () => {
  const { game, map } = makeBoard(['w...ww', '......'], { legend });
  const unit = map.getUnit(0, 0)!;
  unit.handleDragStart();
  unit.handleDragMove(3.3, 0);
  expect([unit.dragX, unit.clusters]).toEqual([3, undefined]);
  // Plain rounding would leave 3.4 in cell 3. The drag already reaches for cell 4, where the unit
  // would merge with the woods at 4 and 5.
  unit.handleDragMove(3.4, 0);
  expect([unit.dragX, map.getUnit(5, 0)!.light !== undefined, game.hints]).toEqual([4, true, [3]]);
  unit.handleDragMove(2, 1);
  expect([unit.dragX, map.getUnit(5, 0)!.light, unit.light!.error]).toEqual([2, undefined, false]);
});

it('ends an interrupted drag where it began', () => {
  const { game, map } = makeBoard(['w.ww'], { legend });
  const unit = map.getUnit(0, 0)!;
  const released = vi.fn();
  const draggable = new Draggable(unit);
  draggable.onDragEnd = released;
  unit.components.push(draggable);
  // Cancelling comes first because the unit must still be on the board to be dragged a second
  // time; after `remove` it could not be. The late `handleDragEnd` must not release the drag
  // again.
  for (const interrupt of [() => unit.handleDragCancel(), () => unit.remove()]) {
    unit.handleDragStart();
    unit.handleDragMove(2, 0);
    interrupt();
    unit.handleDragEnd();
    expect([map.dragging, map.getUnit(2, 0)!.light]).toEqual([undefined, undefined]);
    expect(released).toHaveBeenCalledOnce();
    released.mockClear();
  }
  expect(game.listUnits()).toEqual(['2_0: wood_0', '3_0: wood_0']);
});

it('goes back when something that does not make way has come to rest below it', () => {
  const { game, map } = makeBoard(['w...', '....'], { legend });
  const unit = map.getUnit(0, 0)!;
  unit.handleDragStart();
  unit.handleDragMove(2, 0);
  // The generator arrives while the wood hovers, so a check made during the move is out of date
  // and the drop has to look at the cell again.
  const generator = new Unit({ code: 'woodgenerator', stage: 0 }, game);
  generator.setPosition(2, 0);
  unit.handleDragEnd();
  expect([unit.x, map.getUnitWithHead(2, 0)]).toEqual([0, generator]);
});

it('moves a large unit over small ones, and the pocket takes what finds no place', () => {
  const { game, map } = makeBoard(['g.ww', '..ws'], { legend });
  const generator = map.getUnit(0, 0)!;
  expect([map.getUnit(1, 1)!.head, map.getUnit(1, 1)!.isMovable()]).toEqual([generator, true]);
  generator.handleDragStart();
  // 2.5, 0.5 is the middle of the two by two cells that begin at 2,0, which is where the origin
  // lands.
  generator.handleDragMove(2.5, 0.5);
  generator.handleDragEnd();
  expect(map.getUnitWithHead(3, 1)).toBe(generator);
  expect(game.listUnits()).toHaveLength(5);
  expect([...game.saved.keys()].sort()).toEqual(['0_0', '0_1', '1_0', '1_1', '2_0']);
  // The generator and the four small units now fill all eight cells, so whatever stood at 0,0 can
  // only go to the pocket.
  new Unit({ code: 'wood', stage: 3 }, game).move(0, 0);
  expect(game.pocketed).toHaveLength(1);
  generator.remove();
  // A removed unit keeps its coordinates, but `save` asks `isOnBoard` first and so does not bring
  // the record back.
  generator.save();
  expect([map.countEmptySlots(), game.saved.has('2_0')]).toEqual([4, false]);
});

it('is made again from its record', () => {
  const { game, map } = makeBoard(['.G'], { legend });
  const unit = game.put({ code: 'woodchest', stage: 1, prizesCount: 2 }, 0, 0);
  const prizes = ['wood_0', 'wood_1', 'wood_2'].map((_, stage) => ({ code: 'wood', stage }));
  unit.setPrizes(prizes, 5);
  // Three prizes are drawn but the record says two are left, so the first counts as handed out
  // already.
  expect(unit.prizes).toEqual(prizes.slice(1));
  const record = JSON.parse(JSON.stringify(game.saved.get('0_0')));
  expect(record).toEqual({ code: 'woodchest', stage: 1, prizesCount: 2 });
  expect(new Unit(record, game)).toMatchObject(record);
  expect(game.saved.get('1_0')).toEqual({ code: 'woodsource', stage: 0, grounded: 1 });
  expect(new Unit(game.saved.get('1_0')!, game).isMovable()).toBe(false);

  const foreign = { code: 'future', stage: 3, colour: 'red' };
  // The other cell holds a grounded unit, so the chest that stood here goes to the pocket.
  const unknown = game.put({ code: 'unknown', stage: 0, _data: foreign }, 0, 0);
  expect(game.saved.get('0_0')).toMatchObject({ _data: foreign });
  expect(game.pocketed).toEqual(['woodchest_1']);
  unknown.remove();
  // `decorator` is among `DISABLED_CODES`, so it stands on the board without a record.
  game.put({ code: 'decorator', stage: 0 }, 0, 0);
  expect([...game.saved.keys()]).toEqual(['1_0']);
  expect(() => new Unit({ code: 'wood', stage: 99 }, game)).toThrow('creating unknown unit wood 99');
  const seed = vi.spyOn(Random, 'seed');
  unit.x = 12;
  unit.y = 7;
  unit.seedRandom(3);
  // The cell gives 1000 * 12 + 7 = 12007, and the extra 3 is added as a number before the text is
  // joined to the user's id.
  expect(seed).toHaveBeenCalledWith('player12010');
  expect(map.getUnit(1, 0)!.isGrounded()).toBe(true);
});

it('stands on the board again after a restart', () => {
  const rows = ['g.ww', '..Gs'];
  const { game, map } = makeBoard(rows, { legend });
  map.getUnit(0, 0)!.move(1, 0);
  map.getUnit(3, 1)!.remove();
  const restarted = makeBoard(['....', '....']).game;
  for (const [key, record] of game.saved) {
    const [x, y] = key.split('_').map(Number);
    restarted.put(JSON.parse(JSON.stringify(record)), x!, y!);
  }
  expect(restarted.listUnits()).toEqual(game.listUnits());
  // Body cells have no record of their own; placing the generator from its single record must fill
  // them again.
  expect(restarted.map.getUnit(2, 1)!.head?.code).toBe('woodgenerator');
});

it('hands out its prizes as far as there is room', () => {
  const { game, map } = makeBoard(['s.s', 'sss'], { legend });
  const unit = map.getUnit(0, 0)!;
  const rest = [
    { code: 'coins', stage: 1 },
    { code: 'coins', stage: 2 },
  ];
  unit.setPrizes([{ code: 'coins', stage: 0 }, ...rest], 9);
  // Cell 1,0 is the only free one, so one coin comes out and the experience waits for the last
  // prize.
  expect(unit.handleClick()).toBe(true);
  expect([map.getUnit(1, 0)!.getKey(), unit.prizes, unit.prizesCount]).toEqual(['coins_0', rest, 2]);
  map.getUnit(1, 1)!.remove();
  map.getUnit(2, 1)!.remove();
  const events: unknown[] = [];
  mirvane.eventBus.on('gameEvent', (type) => void events.push(type));
  unit.handleClick();
  expect([unit.prizes, game.rewards, events]).toEqual([undefined, [{ exp: 9 }], ['prizeharvested']]);
  unit.setPrizes({ sprite: 'picture' });
  expect([unit.handleClick(), unit.prizes]).toEqual([false, undefined]);
});

it('belongs to its board, also when another one has taken its place', () => {
  const first = makeBoard(['g...', '....'], { legend, slot: '_first' });
  const unit = first.map.getUnit(0, 0)!;
  unit.setPrizes([{ code: 'coins', stage: 0 }], 9);
  first.map.stop();
  const second = makeBoard(['....', '....'], { slot: '_second' });
  // `stop` leaves the grid filled, so the unit still counts as on its board and answers the click.
  // The coin, records and reward must reach the first game although a second board exists.
  unit.handleClick();
  first.map.setZoom(2);
  second.map.setZoom(3);
  expect([first.game.listUnits().length, first.game.saved.size, first.game.rewards]).toEqual([
    2,
    2,
    [{ exp: 9 }],
  ]);
  expect([second.game.listUnits(), second.game.saved.size, second.game.rewards]).toEqual([[], 0, []]);
  expect([DataLoader.load('_map2d_first'), DataLoader.load('_map2d_second')]).toEqual([
    { zoom: 2 },
    { zoom: 3 },
  ]);
});

it('opens what the level has hidden under fog', () => {
  const { game, map } = makeBoard(['...', '...']);
  const block = { state: 1, click: vi.fn() };
  const head = { code: 'woodgenerator', stage: 0, x: 0, y: 0, pointOfInterest: true };
  // Indexed by x, then by y. The entry at 0,1 only points to its head, as a body cell does.
  game.fogs.fakeUnits = { 0: { 0: head, 1: { head, x: 0, y: 1 } } };
  const tiles = [new FogTile(0, 1, game, block), new FogTile(0, 0, game, block)];
  tiles[0]!.onClickEvent({} as never);
  tiles[1]!.checkTouchInside = () => true;
  tiles[0]!.onClickEvent({} as never);
  // The first click misses the unit's picture and opens no talk of it; the second hits it, and the
  // block receives the head though the tile of a body cell was clicked.
  expect(block.click.mock.calls).toEqual([[], [head]]);
  tiles[0]!.open();
  // Only the head's tile brings out the generator, and then with all its cells, 1,1 included.
  expect(map.getUnit(0, 1)).toBeUndefined();
  tiles[1]!.open();
  expect([map.getUnitWithHead(1, 1)?.getKey(), map.getFog(0, 0)]).toEqual(['woodgenerator_0', undefined]);
});

it('knows what can be sold, and for how much', () => {
  const { game } = makeBoard(['.']);
  const sellable = (code: string) =>
    mirvane.families
      .get(code)!
      .units.flatMap((_, stage) => (new Unit({ code, stage }, game).isSellable() ? stage : []));
  expect(sellable('worker')).toEqual([0, 1, 2, 3]);
  expect(sellable('fruitshop')).toEqual([]);
  expect(sellable('coins')).toEqual([0]);
  expect(sellable('magicplant')).toHaveLength(8);
  const prices = [
    ['worker', 2, 8],
    ['drmagicplant', 0, 0],
    ['xmorder', 0, 5],
    ['wheat', 3, 8],
    ['woodsource', 2, 0],
    ['wood', 7, 19],
  ] as const;
  for (const [code, stage, price] of prices) expect(CalcSellPrice({ code, stage }), code).toBe(price);
  expect(CalcSellPrice({ code: 'nobody', stage: 1 })).toBe(0);
  // The price falls back to 0 at once, and the error comes later on a timer, so the caller is not
  // interrupted.
  expect(() => clock.advance(0)).toThrow('No family for code nobody');
  expect([2, 5, 8].map((stage) => CalcCupStars({ code: 'wood', stage }))).toEqual([2, 40, 400]);
});
