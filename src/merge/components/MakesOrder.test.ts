import { beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { MakesOrder } from './MakesOrder.ts';

let clock: TestClock;
let game: Merge;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

const kitchen: MergeBoard = {
  rows: ['d....k', '.w.c..', '......'],
  legend: { d: 'dwarf_1', k: 'king_3', w: 'wheat_0', c: 'candies_0' },
};

const maker = (x = 0) => game.map.getUnit(x, 0)!.findComponent('MakesOrder')!;

function open(): void {
  game = openMergeGame(kitchen);
  clock.advance(3000);
}

function restart(): void {
  game.stop();
  DataLoader.flushAll();
  open();
}

it('asks for a dish, cooks it and pays, once and over restarts', () => {
  open();
  clock.advance(60_000);
  // A beginner has nothing to cook yet.
  expect(maker().state).toBe(MakesOrder.STATE_EMPTY);
  mirvane.user.level = 1;
  clock.advance(30_000);
  restart();
  mirvane.user.level = 1;
  expect([maker().state, maker().recipe?.code]).toEqual([MakesOrder.STATE_RECIPE, 'icecream']);
  const mark = maker().unit.prizes;
  game.harvested.add('wheat', 1);
  maker().unit.handleClick();
  expect([maker().state, maker().unit.prizes]).toEqual([MakesOrder.STATE_RECIPE, mark]);
  game.harvested.add('wheat', 2);
  expect(maker().unit.prizes).not.toEqual(mark);

  maker().unit.handleClick();
  expect([maker().isCooking(), game.harvested.get('wheat')]).toEqual([true, 1]);
  clock.advance(2000);
  maker().unit.handleClick();
  expect(maker().isCooking()).toBe(true);
  // The clock is set back by a day: the dish takes no longer than its recipe.
  game.stop();
  DataLoader.flushAll();
  clock = useTestClock(clock.now() - 86_400_000);
  open();
  expect(maker().getTimeLeft()).toBeLessThanOrEqual(10_000);
  clock.advance(10_000);
  restart();
  expect(maker().isReady()).toBe(true);

  maker().unit.handleClick();
  clock.advance(1000);
  restart();
  expect([maker().state, maker().unit.prizes]).toEqual([MakesOrder.STATE_EMPTY, undefined]);
  expect(game.map.listAvailableUnits({ code: 'wands' })).toHaveLength(1);
});
