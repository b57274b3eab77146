import { beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

const HOUR = 3_600_000;
let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

/** A hero keeps the board from beginning anew. */
function open(board: MergeBoard): Merge {
  const game = openMergeGame({ ...board, legend: { d: 'dwarf_1', ...board.legend } });
  clock.advance(3000);
  return game;
}

function restart(game: Merge, board: MergeBoard): Merge {
  game.stop();
  DataLoader.flushAll();
  return open(board);
}

it('bears a crop every three hours, closed or open, and withers after the third', () => {
  const field: MergeBoard = { rows: ['d.....', '..b...', '......'], legend: { b: 'wheat_3' } };
  let game = open(field);
  const bush = () => game.map.getUnit(2, 1)!;
  let picked = 0;
  for (let crop = 1; crop <= 3; crop++) {
    const { length } = bush().prizes as readonly unknown[];
    expect(length).toBeGreaterThanOrEqual(4);
    const ripe = bush().prizes;
    game = restart(game, field);
    expect(bush().prizes).toEqual(ripe);
    expect(bush().handleClick()).toBe(true);
    clock.advance(1000);
    for (const ear of game.map.listAvailableUnits({ code: 'wheat', stage: 4 })) ear.onTouchBeginEvent();
    clock.advance(1000);
    picked += length;
    expect([game.harvested.get('wheat'), mirvane.user.exp]).toEqual([picked, 3 * crop]);
    if (crop === 3) break;
    expect(bush().prizes).toBeUndefined();
    clock.advance(2 * HOUR);
    game = restart(game, field);
    expect([bush().prizes, bush().getInfo()?.progress]).toEqual([undefined, { value: crop, total: 3 }]);
    clock.advance(HOUR);
  }
  expect(listUnits(game)).toEqual(['0_0: dwarf_1', '2_1: wheat_5']);
});

it('takes a unit off the board with a tap, and asks before precious ones', () => {
  const game = open({
    rows: ['daaac', 'v...w', 'a.b.W'],
    legend: { a: 'wheat_4', b: 'coins_1', c: 'coins_3', v: 'rubies_7', w: 'wands_0', W: 'wands_2' },
  });
  const { map, harvested } = game;
  const { user } = mirvane;
  const { soft, gold } = user;
  map.getUnit(1, 0)!.onTouchBeginEvent();
  expect(harvested.get('wheat')).toBe(1);
  clock.advance(250);
  expect(harvested.get('wheat')).toBe(3);
  expect(map.getUnit(2, 2)!.handleClick()).toBe(true);
  const chest = map.getUnit(4, 0)!;
  expect([chest.handleClick(), user.soft - soft]).toEqual([false, 1]);
  chest.getInfo()!.buttons!.valuable!.action();
  map.getUnit(0, 1)!.handleClick();
  map.getUnit(4, 1)!.handleClick();
  map.getUnit(4, 2)!.handleClick();
  expect([user.soft - soft, user.gold - gold, game.wands]).toEqual([11, 1620, 5]);
  expect(listUnits(game)).toEqual(['0_0: dwarf_1', '0_2: wheat_4', '4_2: wands_2']);
});

const yard: MergeBoard = {
  rows: ['dp..p', '.p..p', '.s...', '.....', '....p'],
  legend: { p: 'wood_7', s: 'wood_8' },
};

it('turns a site into a castle whose crops grow with its level', () => {
  const bring = (count: number) => {
    for (const piece of game.map.listAvailableUnits({ code: 'wood', stage: 7 }).slice(0, count)) {
      expect(piece.onTouchBeginEvent()).toBe(true);
      game = restart(game, yard);
    }
  };
  let game = open(yard);
  bring(5);
  clock.advance(1000);
  expect(listUnits(game)).toEqual(['0_0: dwarf_1', '1_2: wood_9']);
  usePageStorage();
  game = open({ ...yard, legend: { s: { code: 'wood', stage: 9, level: 4 } } });
  const castle = game.map.getUnit(1, 2)!;
  expect([10, 12, 14, 16]).toContain((castle.prizes as readonly unknown[]).length);
});
