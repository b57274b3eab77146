/*
 * Plays small boards with taps, reopenings and a clock moved by hand, to check how chests lock,
 * open and keep their contents, and how a used-up generator moves on. A dwarf stands on each
 * board, so he counts in the totals of units.
 */
import { afterEach, expect, it } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';

afterEach(() => DataLoader.flushAll());

it('keeps a chest locked until its hour is over, also while the game is closed', () => {
  const player = new TestPlayer({
    rows: ['d.........', '..c.......', '......r.s.', '..........', '..........'],
    legend: {
      d: 'dwarf_1',
      c: { code: 'treasure', stage: 1, lock: true },
      r: { code: 'woodchest', stage: 0, lock: true },
      s: { code: 'woodchest', stage: 1, lock: true },
    },
  });
  const isLocked = (x: number, y: number) => player.unitAt(x, y).isLockedUnit();
  // The woodchest of stage 0 shows no lock although its legend asks for one.
  expect([isLocked(2, 1), isLocked(6, 2), isLocked(8, 2)]).toEqual([true, false, true]);
  // Two hours pass without a tap and the chest is still locked: the hour begins with the tap, not
  // with the board.
  player.reopen(2 * ONE_HOUR);
  expect(isLocked(2, 1)).toBe(true);
  player.tap(2, 1);
  player.reopen(ONE_HOUR / 2);
  // Half of the hour is left, so this tap must not open it.
  player.tap(2, 1);
  expect(isLocked(2, 1)).toBe(true);
  // A clock that was set back does not make it last longer.
  player.reopen(-ONE_DAY);
  // Whoever looks first sees no lock any more.
  const seen: boolean[] = [];
  player.onReopen = (game) => void seen.push(game.map.getUnit(2, 1)!.isLockedUnit());
  player.reopen(ONE_HOUR);
  expect([...seen, isLocked(2, 1)]).toEqual([false, false]);
  player.tap(8, 2);
  player.clock.advance(46_000);
  expect(isLocked(8, 2)).toBe(false);
});

it('gives all that is in a chest, or nothing when a cell is missing', () => {
  const events: string[] = [];
  const arrive = (free: number) => {
    // Here free counts the cells beyond the dwarf and the chest: arrive(3) lays out "dc...".
    const player = new TestPlayer({
      rows: ['dc'.padEnd(free + 2, '.')],
      legend: { d: 'dwarf_1', c: 'sacks_2' },
    });
    // The later boards are sized by what the first chest holds, so user and cell stay the same for
    // all of them.
    mirvane.user.id = 'player';
    mirvane.eventBus.on('gameEvent', (type) => void events.push(type));
    const chest = player.unitAt(1, 0).findComponent('Chest')!;
    chest.setExtraPrizes({ code: 'coins', stage: 2 });
    return { player, chest };
  };
  const { chest } = arrive(19);
  const inside = chest.listPrize();
  expect(chest.listPrize()).toEqual(inside);
  expect(inside.length).toBeGreaterThan(2);
  // With n things inside, the coins make n + 1, and the chest's own cell counts as room. Only n -
  // 1 cells are free here, so one thing has no place and the chest stays shut without an event.
  const { player: crowded } = arrive(inside.length - 1);
  const before = listUnits(crowded.game);
  crowded.tap(1, 0);
  crowded.clock.advance(300);
  expect([listUnits(crowded.game), events]).toEqual([before, []]);
  const { player } = arrive(inside.length);
  player.tap(1, 0);
  player.clock.advance(300);
  // With n free cells and its own the chest has just enough room; dwarf, contents and coins make n
  // + 2.
  expect(listUnits(player.game)).toHaveLength(inside.length + 2);
  // The harvest is reported by open, before unpack reports the chest.
  expect(events).toEqual(['prizeharvested', 'openchest']);
});

it('keeps the gift of an advert until it is opened', () => {
  const player = new TestPlayer({ rows: ['dc................'], legend: { d: 'dwarf_1', c: 'sacks_2' } });
  player.unitAt(1, 0).findComponent('Chest')!.setExtraPrizes({ code: 'wands', stage: 0 });
  // Reopening makes the chest again from its record, so the gift has to have been saved there.
  player.reopen();
  player.tap(1, 0);
  player.clock.advance(300);
  expect(listUnits(player.game).join()).toContain('wands');
});

it('turns an exhausted generator into the next one', () => {
  const player = new TestPlayer({
    rows: ['d.........', '..g.......', '..........', '..........'],
    legend: { d: 'dwarf_1', g: { code: 'woodgenerator', stage: 0, level: 2, changedLevels: 2 } },
  });
  const generator = () => player.unitAt(2, 1).findComponent('Generator')!;
  expect(generator().getGeneratorInfo()).toEqual({ progress: 3, total: 3 });
  generator().gotoNextLevel();
  player.clock.advance(700);
  // After 700 milliseconds the old stage still stands there but gives no info. Reopening brings
  // the next stage, with level back at 0 and changedLevels up from 2 to 3.
  expect([player.unitAt(2, 1).stage, player.unitAt(2, 1).getInfo()]).toEqual([0, undefined]);
  player.reopen();
  expect([player.unitAt(2, 1).stage, generator().level, generator().changedLevels]).toEqual([1, 0, 3]);
});

it('gives it also on a board without a pocket, as adverts show one', () => {
  const player = new TestPlayer({ rows: ['dc'.padEnd(30, '.')], legend: { d: 'dwarf_1', c: 'sacks_2' } });
  Object.assign(player.game, { pocket: undefined });
  const { length } = player.unitAt(1, 0).findComponent('Chest')!.listPrize();
  player.tap(1, 0);
  player.clock.advance(300);
  // The 1 is the dwarf: the chest is gone, and no gift was added to it this time.
  expect(listUnits(player.game)).toHaveLength(1 + length);
});
