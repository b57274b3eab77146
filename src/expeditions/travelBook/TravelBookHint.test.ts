/*
 * Runs the hint on a real board with plain mission objects and writes down what it shows. A shown
 * text goes into `hints` and hiding adds an empty string, so one list tells both what happened and
 * in which order. Each case calls `travelFor` first, since that fills the travel book and ties the
 * list to the current hint; the clock of the test player then drives pauses and timers.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../test/missions.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { ExpeditionPage } from './ExpeditionPage.ts';
import { PAGES } from './pages.ts';

const board = { rows: ['d...'], legend: { d: 'dwarf_1' } };
let player: TestPlayer;
let hints: string[];

/** Journeys with so much time left; without any they are over. */
function travelFor(...times: readonly number[]): Mission[] {
  startMissions([]);
  const missions = times.map((left, index) => {
    // The main page stands first in `PAGES` and has no mission type, so the journeys start at
    // index 1.
    const page = new ExpeditionPage(PAGES[index + 1]!);
    mirvane.travelBook.pages.push(page);
    const mission = {
      type: page.missionType,
      getTimeLeft: () => left,
      isCompleted: () => left === 0,
      canRemoveSilently: () => false,
    };
    page.findMission = () => mission as Mission;
    return mission as Mission;
  });
  hints = [];
  // `load` brings back the saved time, without which a restart would forget the daily pause.
  // `push` returns the new length, so the answer is true and the hint counts as seen.
  mirvane.travelBookHint.load().onShowHint = (text) => hints.push(text) > 0;
  mirvane.travelBookHint.onHideHint = () => void hints.push('');
  return missions;
}

beforeEach(() => {
  player = new TestPlayer(board);
});
afterEach(() => DataLoader.flushAll());

// Days are rounded up: exactly three give 3 and a hint, one millisecond more gives 4 and silence.
it.each([
  ['ends within three days', [3 * ONE_DAY], 'ExpeditionProgressHint.remaining'],
  ['ends later', [3 * ONE_DAY + 1], undefined],
  ['is over, before all others', [2 * ONE_DAY, 0], 'ExpeditionProgressHint.completed'],
])('speaks of a journey that %s', (_case, times, hint) => {
  travelFor(...times);
  mirvane.travelBookHint.check();
  expect(hints[0]).toBe(hint);
});

it('speaks once a day, over restarts, and again when the clock was set back', () => {
  const speak = (pause: number) => {
    player.reopen(pause);
    travelFor(ONE_DAY);
    mirvane.travelBookHint.check();
    return hints.length;
  };
  // The first hint sets the next time one day ahead. A minute too early nothing comes, and with
  // that minute gone it is due. Two days back, the saved time lies three days off, more than a
  // pause can be, so it speaks.
  expect([0, ONE_DAY - ONE_MINUTE, ONE_MINUTE, -2 * ONE_DAY].map(speak)).toEqual([1, 0, 1, 1]);
});

it('counts as shown when it stands, and keeps still of a journey that ends without a word', () => {
  const [mission] = travelFor(0);
  const { travelBookHint: hint } = mirvane;
  const show = vi.fn(() => false);
  hint.onShowHint = show;
  hint.check();
  hint.check();
  show.mockReturnValue(true);
  hint.check();
  hint.check();
  // Two refused calls leave the hint due, the third is accepted, and the fourth check stops before
  // it asks.
  expect(show).toHaveBeenCalledTimes(3);
  player.clock.advance(2 * ONE_DAY);
  mission!.canRemoveSilently = () => true;
  hint.check();
  expect(show).toHaveBeenCalledTimes(3);
});

it('speaks again when a window has come over it', () => {
  travelFor(0);
  const { travelBookHint: hint, meta } = mirvane;
  hint.check();
  meta.focus = 'window';
  // 5000 is past the 4000 for which a hint stands, so its timer runs while the window has the
  // focus and makes the hint due at once.
  player.clock.advance(5000);
  meta.focus = false;
  hint.check();
  player.clock.advance(5000);
  hint.check();
  expect(hints).toEqual(['ExpeditionProgressHint.completed', '', 'ExpeditionProgressHint.completed', '']);
});

it('ends with its game, and leaves the next one free to speak', () => {
  const [mission] = travelFor(0);
  const { travelBookHint: hint } = mirvane;
  hint.checkMission(mission!);
  player.game.stop();
  player.clock.advance(ONE_DAY);
  // The timer belongs to the stopped game, so no empty string follows even after a day.
  expect(hints).toHaveLength(1);
  player.reopen();
  vi.spyOn(mirvane.travelBook, 'findExpeditionByMission').mockReturnValue(new ExpeditionPage(PAGES[1]!));
  const next = travelFor(0);
  mirvane.travelBookHint.checkMission(next[0]!);
  player.clock.advance(5000);
  expect(hints).toEqual(['ExpeditionProgressHint.completed', '']);
});
