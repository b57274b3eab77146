/*
 * Plays the periodic sale from purchase to prize on a small board, with a calendar of two sales
 * and a pack between them. Each test gets a new player and a running mission. A call of reopen
 * saves, loads and starts again, so what is checked afterwards has gone through storage. Gold is
 * compared with an amount remembered earlier in the test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PeriodicSaleLogic } from './PeriodicSaleLogic.ts';

// Vitest lifts this above the imports, so the sale's logic already gets the replacement when it
// loads.
vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

const { TYPE_PERIODIC_SALE: SALE } = missionTypes;
/**
 * Puts the number in unpadded, so it has to have two digits.
 */
const day = (number: number) => `2026-01-${number}`;
/** The test begins on the 15th at noon. */
const calendar = [
  { features: ['periodic_sale'], start: day(14), finish: day(17) },
  { features: ['periodic_pack'], start: day(18), finish: day(20) },
  { features: ['periodic_sale'], start: day(21), finish: day(24) },
];

let player: TestPlayer;
beforeEach(() => {
  player = new TestPlayer({ rows: ['d.....', '......', '......'], legend: { d: 'dwarf_1' } });
  mirvane.user.level = 6;
  mirvane.user.earnHard('test', 900);
  start();
});
afterEach(() => DataLoader.flushAll());

function start(): void {
  startMissions(undefined, calendar).run();
}

function reopen(pause = 0): void {
  mirvane.user.save();
  player.reopen(pause);
  start();
}

/**
 * Looked up anew on each call, because a restart or the next sale brings another mission object.
 */
const find = () => mirvane.missionManager.findByType(SALE)!;
const logic = () => find().logic as PeriodicSaleLogic;
const count = (code: string) => player.game.map.listAvailableUnits({ code }).length;
const showEnd = () =>
  mirvane.meta.displayIfFree({ focus: 'end', action: (done) => find().displayCompleted(done) });

it('sells each lot once, over restarts, and gives the prize once when all are sold', () => {
  const { gold } = mirvane.user;
  expect([logic().buy(1), logic().buy(1)]).toEqual([true, false]);
  reopen(ONE_HOUR);
  expect(logic().buy(0)).toBe(true);
  reopen(ONE_HOUR);
  // Lots 0 and 1 cost 378 together; the refused second purchase of lot 1 added nothing.
  expect([logic().countSoldLots(), mirvane.user.gold, count('crystal'), count('herochest')]).toEqual([
    2,
    gold - 378,
    5,
    5,
  ]);
  // The last five and the prize need six cells.
  player.game.put(
    { code: 'stone', stage: 0 },
    player.game.map.findEmptySlot(0, 0, { code: 'stone', stage: 0 })!,
  );
  // With this stone 13 of the 18 cells are taken: the dwarf, ten units and two stones. Five are
  // free where six are needed, hence the one in the hint.
  player.game.put(
    { code: 'stone', stage: 0 },
    player.game.map.findEmptySlot(0, 0, { code: 'stone', stage: 0 })!,
  );
  const hint = vi.spyOn(player.game.centerHint, 'create').mockImplementation(() => {});
  expect([logic().buy(2), hint.mock.lastCall]).toEqual([false, [{ text: 'Spawn.nospace', left: 1 }]]);
  player.game.map.listAvailableUnits({ code: 'stone' })[0]!.remove(true);
  expect([logic().buy(2), logic().isAllSold()]).toEqual([true, true]);
  const mission = find();
  mission.handOutPrizes();
  mission.handOutPrizes();
  // The last lot cost 499, which makes 378 + 499 = 877. The 30 gold and the worker come once,
  // despite two calls.
  expect([find(), mirvane.user.gold, count('worker')]).toEqual([undefined, gold - 877 + 30, 1]);
  reopen(ONE_HOUR);
  expect(mirvane.missionManager.missions).toEqual([]);
});

it('counts what was paid for after the end, whose display brings the prize that a closed page has left', () => {
  mirvane.user.earnHard('test', 900);
  for (const lot of [0, 1]) logic().buy(lot);
  // From noon on the 15th this leads to 02:24 on the 17th, past the finish of the sale.
  player.clock.advance(1.6 * ONE_DAY);
  expect(find().isCompleted()).toBe(true);
  const { gold } = mirvane.user;
  expect(logic().buy(2)).toBe(true);
  reopen(0);
  expect([find().isCompleted(), logic().isAllSold()]).toEqual([true, true]);
  showEnd();
  expect([find(), mirvane.user.gold]).toEqual([undefined, gold - 499 + 30]);
});

it('starts afresh with the next sale, also for whoever missed the end of the last one', () => {
  logic().buy(0);
  // Now it is noon on the 21st. The next sale is already on, yet the old mission remains with its
  // one sold lot until its end has been shown.
  reopen(6 * ONE_DAY);
  expect([find().isCompleted(), logic().countSoldLots()]).toEqual([true, 1]);
  showEnd();
  expect(find()).toBeUndefined();
  player.clock.advance(ONE_HOUR);
  mirvane.missionManager.run();
  // At one in the afternoon of the 21st, two days and eleven hours remain until the 24th.
  expect([find().getTimeLeft() > 2 * ONE_DAY, logic().countSoldLots()]).toEqual([true, 0]);
});
