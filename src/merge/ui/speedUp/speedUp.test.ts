/*
 * Plays through speeding up on a small board with a house under construction and a dwarf: the
 * price table, a paid finish, and a payment that comes too late. Each test starts with 20 gold and
 * the first tap on the house already made; the stage and the player's clock are moved on together
 * by wait.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { passTime, pressButton, showWindows } from '../../../../test/windows.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import { calcSpeedUpPrice } from '../../game/speedUpPrice.ts';
import { bindWindows } from '../bindWindows.ts';
import { ConfirmSpeedUpWindow } from './ConfirmSpeedUpWindow.ts';

// Windows loaded late must be there before a test opens one.
await fetchLateScripts();

let player: TestPlayer;
let stage: Stage;

/** A house that takes a quarter of an hour, and somebody who builds it. */
beforeEach(() => {
  const house = { code: 'wood', stage: 7, unbuilt: true };
  player = new TestPlayer({ rows: ['h...d'], legend: { h: house, d: 'dwarf_1' } });
  stage = showWindows({ timer: ['timer_json'] });
  bindWindows(player.game);
  mirvane.user.gold = 20;
  player.tap(0, 0);
});

afterEach(() => {
  makeStage();
  vi.unstubAllGlobals();
});

const wait = (seconds: number) => passTime(player.clock, stage, seconds);

it('asks for more gold the more time is skipped, and for none for the last half minute', () => {
  const minutes = [0.5, 0.5001, 1, 10, 14.8, 60];
  expect(minutes.map((time) => calcSpeedUpPrice(time * ONE_MINUTE))).toEqual([0, 1, 1, 7, 11, 42]);
});

it('finishes a job in the moment in which it is paid for', () => {
  player.tap(0, 0);
  wait(1);
  // The button must show 11, the price for nearly a quarter of an hour; 20 - 11 leaves the 9
  // expected below.
  pressButton(stage, '$$11');
  expect([player.unitAt(0, 0).isBuilt(), mirvane.user.gold]).toEqual([true, 9]);
  makeStage();
  // Opening the game anew shows that the finished house was saved, not merely displayed.
  player.reopen();
  expect(player.unitAt(0, 0).isBuilt()).toBe(true);
});

it('takes nothing for time that has run out meanwhile', () => {
  const callback = vi.fn();
  const options = { timeLeft: ONE_MINUTE, totalDuration: ONE_MINUTE, callback };
  mirvane.meta.displayIfFree({
    focus: 'confirm',
    action: (done) => mirvane.meta.openWindow(done, () => new ConfirmSpeedUpWindow(options).open()),
  });
  wait(1);
  // Only the clock moves on, not the stage, so the window is still open with its button when the
  // time is already up. The press must then be refused by the button's filter.
  player.clock.sleep(ONE_MINUTE);
  pressButton(stage, '$$');
  expect([callback.mock.calls.length, mirvane.user.gold]).toEqual([0, 20]);
  // Now the stage catches up, the countdown finishes and the window closes by itself.
  wait(2);
  expect(mirvane.windows.list).toEqual([]);
});
