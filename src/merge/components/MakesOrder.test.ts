/*
 * Takes one order through its whole life, from the empty state through the request and the cooking
 * to the payment. The game is reopened between the steps, so each state must survive saving and
 * restoring.
 */
import { expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import { MakesOrder } from './MakesOrder.ts';

it('asks for a dish, cooks it and pays, once and over restarts', () => {
  const player = new TestPlayer({
    rows: ['d....k', '.w.c..', '......'],
    legend: { d: 'dwarf_1', k: 'king_3', w: 'wheat_0', c: 'candies_0' },
  });
  const { STATE_EMPTY, STATE_RECIPE } = MakesOrder;
  const hero = () => player.unitAt(0, 0);
  const maker = () => hero().findComponent('MakesOrder')!;
  player.clock.advance(60_000);
  // A beginner has nothing to cook yet.
  expect(maker().state).toBe(STATE_EMPTY);
  mirvane.user.level = 1;
  mirvane.user.save();
  // An attempt that finds no recipe starts another wait of 30 seconds, so the next one falls
  // within this step.
  player.clock.advance(30_000);
  player.reopen();
  expect([maker().state, maker().recipe?.code]).toEqual([STATE_RECIPE, 'icecream']);
  const mark = hero().prizes;
  // One wheat is too little: the tap starts nothing and the icon stays the same. Two more are
  // enough, and the icon changes without a tap.
  player.game.harvested.add('wheat', 1);
  hero().handleClick();
  expect([maker().state, hero().prizes]).toEqual([STATE_RECIPE, mark]);
  player.game.harvested.add('wheat', 2);
  expect(hero().prizes).not.toEqual(mark);

  hero().handleClick();
  expect([maker().isCooking(), player.game.harvested.get('wheat')]).toEqual([true, 1]);
  player.clock.advance(2000);
  hero().handleClick();
  expect(maker().isCooking()).toBe(true);
  // The dish takes no longer than its recipe.
  player.reopen(-ONE_DAY);
  // The clock was set back by a day, yet the time left must not grow beyond the full 10 seconds.
  expect(maker().getTimeLeft()).toBeLessThanOrEqual(10_000);
  player.reopen(10_000);
  expect(maker().isReady()).toBe(true);

  hero().handleClick();
  player.reopen();
  expect([maker().state, hero().prizes]).toEqual([STATE_EMPTY, undefined]);
  // Exactly one payment lies on the board, although the game was reopened after it was taken.
  expect(player.game.map.listAvailableUnits({ code: 'wands' })).toHaveLength(1);
});
