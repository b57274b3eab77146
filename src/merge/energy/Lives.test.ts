/*
 * Checks how energy is spent, comes back with time and is saved, and which reminders are planned
 * for it. The clock, page storage and services are set up anew for each test, and the clock is
 * moved by hand, also backwards. Records are written or reloaded through the data loader to stand
 * for a game that was closed meanwhile.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { ZERO_DATE } from '../../engine/util/intervals.ts';
import { localPushTypes } from '../../framework/core/localPushTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { User } from '../../levels/User.ts';
import { mirvane } from '../../mirvane.ts';
import { Lives } from './Lives.ts';

const MINUTE = 60_000;
let clock: TestClock;

// The storage has to be in place before the loader starts, and the user before any energy is
// created, because its maximum depends on his level.
beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  useServices();
  DataLoader.init();
  mirvane.user = new User(true);
});

afterEach(() => {
  vi.unstubAllGlobals();
});

// With periods of 3 minutes, 7 minutes give two units and leave 2 minutes of the third. A day
// would give far more than the 3 units missing up to 80, so it stops there. A start in the future
// gives nothing, and a whole period is left.
it.each([
  ['seven minutes ago', 70, -7, { amount: 72, left: 2 }],
  ['yesterday', 77, -24 * 60, { amount: 80, left: 3 }],
  ['in the future', 70, 60, { amount: 70, left: 3 }],
])('energy whose period began %s has come back as far as it can', (_when, amount, minutes, expected) => {
  // Records hold whole seconds since the zero date, not milliseconds.
  const seconds = Math.round((clock.now() + minutes * MINUTE - ZERO_DATE) / 1000);
  DataLoader.save(`${DataLoaderTypes.LIVES}2`, { a: amount, wc: seconds });
  const lives = Lives.create(false, '2');
  expect({ amount: lives.amount, left: lives.calcTimeLeft() / MINUTE }).toEqual(expected);
});

// Five lives are the maximum here. Taking one starts a period of 30 minutes, so after 29 there are
// still four and one minute to go.
it('gives a life back after half an hour, where a level costs one', () => {
  mirvane.config.type = 'match3';
  const lives = Lives.create(true, '');
  lives.take();
  clock.advance(29 * MINUTE);
  expect([lives.amount, lives.calcTimeLeft() / MINUTE]).toEqual([4, 1]);
  clock.advance(MINUTE);
  expect(lives.amount).toBe(5);
});

it('comes back in time when the clock is set back meanwhile, or was when the page is opened', () => {
  const lives = Lives.create(true, '');
  lives.spend(10);
  clock.advance(2 * MINUTE);
  // The period now seems to begin in the future, so a whole one is left. The next 6 minutes bring
  // two units, from 65 to 67.
  clock.setBack(24 * 60 * MINUTE);
  expect(lives.calcTimeLeft() / MINUTE).toBe(3);
  clock.advance(6 * MINUTE);
  expect(lives.amount).toBe(67);
  clock.setBack(24 * 60 * MINUTE);
  // This start saves the corrected beginning. Otherwise the one two minutes later would begin anew
  // and show 3 minutes left instead of 1.
  Lives.create(false, '');
  clock.advance(2 * MINUTE);
  const reopened = Lives.create(false, '');
  expect([reopened.amount, reopened.calcTimeLeft() / MINUTE]).toEqual([67, 1]);
});

it('spends, keeps what is too much, and never owes', () => {
  const lives = Lives.create(true, '');
  expect(lives.amount).toBe(75);
  lives.give(30);
  // 75 + 30 - 20 = 85 is still above the maximum, so nothing needs to come back and no period
  // runs.
  lives.setAmount(lives.amount - 20);
  expect([lives.amount, lives.isRegenerateRunning()]).toEqual([85, false]);
  lives.setAmount(-5);
  expect([lives.amount, lives.isEmpty(), lives.isRegenerateRunning()]).toEqual([0, true, true]);
  expect(DataLoader.load(DataLoaderTypes.LIVES)).toMatchObject({ a: 0 });
});

it('lets the player hear of the island and of each journey, but of none that will be over', () => {
  const { EXPEDITION_LIVES1, EXPEDITION_LIVES2, LIVES } = localPushTypes;
  const planned = new Map<unknown, number | undefined>();
  // An undefined delay is noted as such: it means that no reminder is wanted.
  mirvane.localPushes.sendPush = (type, delay) => void planned.set(type, delay && delay / MINUTE);
  // The second journey lasts less than 20 minutes more, too short for the energy to fill up.
  mirvane.travelBook.hasEnergyAfter = (slot, milliseconds) => slot === '1' || milliseconds < 20 * MINUTE;
  const [island, first, second] = ['', '1', '2'].map((slot) => Lives.create(true, slot));
  const list = () => [LIVES, EXPEDITION_LIVES1, EXPEDITION_LIVES2].map((type) => planned.get(type));
  island!.setAmount(65);
  clock.advance(MINUTE);
  // Ten missing units take 30 minutes, of which one has passed when this is planned. The journeys
  // are still full and have no reminder.
  expect(list()).toEqual([29, undefined, undefined]);
  first!.setAmount(70);
  second!.setAmount(70);
  clock.advance(MINUTE);
  // Both journeys lack ten of 80 and need 30 minutes; the second will be over by then, so nothing
  // is planned for it.
  expect(list().slice(1)).toEqual([30, undefined]);
});
