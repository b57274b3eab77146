/*
 * Checks how a dragon's tank fills over time, across restarts and changes of the clock, and how it
 * is filled for gold. A tank here holds five portions of two wands, and each portion takes ten
 * minutes to grow. Clicks on the dragon take one portion at a time, so the wands, the amount and
 * the time left can be followed by arithmetic.
 */
import { expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

const board = { page: 'dragonia', rows: ['d...', '....'], legend: { d: 'dragonblue_1' } };

it('gathers wands while the player is away, as many as the dragon can carry', () => {
  const player = new TestPlayer(board);
  const tank = () => player.unitAt(0, 0).findComponent('Tank')!;
  const take = (times: number) => {
    for (let i = 0; i < times; i++) player.unitAt(0, 0).handleClick();
  };
  expect(tank().amount).toBe(5);
  // A full one grows from the first portion that is taken.
  player.reopen(7 * ONE_MINUTE);
  take(5);
  // Five portions give 5 * 2 = 10 wands. The 7 minutes spent full do not count towards the next
  // portion, so all 10 minutes are left.
  expect([player.game.wands, tank().amount, tank().getTimeLeft()]).toEqual([10, 0, 10 * ONE_MINUTE]);
  take(1);
  expect(player.game.wands).toBe(10);
  player.pass(35 * 60);
  // 35 minutes make three portions and leave 5 minutes over, which the restart below completes to
  // a fourth.
  expect(tank().amount).toBe(3);
  player.reopen(5 * ONE_MINUTE);
  expect(tank().amount).toBe(4);
  // After the clock was set back, the next portion is no farther away than any other.
  take(4);
  player.reopen(-ONE_DAY);
  expect([player.game.wands, tank().getTimeLeft()]).toEqual([18, 10 * ONE_MINUTE - 3000]);
  player.reopen(3 * ONE_DAY);
  expect(tank().amount).toBe(5);
  // It is set back while he plays.
  take(5);
  player.clock.setBack(ONE_DAY);
  player.pass(11 * 60);
  expect(tank().amount).toBe(1);
});

it('is filled at once for gold, and calls the player back when it is full', () => {
  const player = new TestPlayer(board);
  // The first visit has its lesson.
  player.reopen();
  const { page } = player.game;
  const dragon = player.unitAt(0, 0);
  const tank = dragon.findComponent('Tank')!;
  const opened: unknown[] = [];
  player.game.windows.openRefillTank = (asked) => void opened.push(asked);
  // Five clicks empty the tank, and the sixth finds nothing to take and asks for the refill
  // window.
  for (let i = 0; i < 6; i++) dragon.handleClick();
  expect([opened, tank.getRefillPrice()]).toEqual([[tank], 100]);
  const isCalled = () => {
    page.findMission = () => ({ isRunning: () => true }) as never;
    page.state = 'active';
    return page.listEvents().some(({ type }) => type === 'keys');
  };
  expect([isCalled(), page.attentionEvent]).toEqual([false, 'keys']);
  // Five portions need 50 minutes, so after 51 the tank is full and the event is due.
  player.clock.advance(51 * ONE_MINUTE);
  expect(isCalled()).toBe(true);
  for (let i = 0; i < 5; i++) dragon.handleClick();
  tank.refill();
  expect([tank.amount, dragon.prizes]).toEqual([5, { resource: 'wands', amount: 2 }]);
  expect(mirvane.meta.focus).toBe(false);
});
