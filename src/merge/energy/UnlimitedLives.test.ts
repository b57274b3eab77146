/*
 * Checks the period of free energy against a clock that the test moves: how purchases add up, what
 * is left when the clock is set back, and that the promotion opens once after the end. Both tests
 * work on the shared mirvane.unlimitedLives, and left() gives its rest in minutes.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';

const left = () => mirvane.unlimitedLives.getLeftTime() / ONE_MINUTE;

afterEach(() => {
  DataLoader.flushAll();
  // The table of windows is shared by the module, so the stub would otherwise stay for later
  // tests.
  delete placementWindows.ExtendUnlimitedLivesWindow;
});

it('runs on through purchases and restarts, and no longer when the clock is set back', () => {
  const player = new TestPlayer({ rows: ['w'], legend: { w: 'wood_0' } });
  mirvane.unlimitedLives.buy('30 minutes');
  player.clock.sleep(10 * ONE_MINUTE);
  mirvane.unlimitedLives.buy('15 minutes');
  expect(left()).toBe(35);
  player.reopen(-60 * ONE_MINUTE);
  player.clock.sleep(5 * ONE_MINUTE);
  // The start moves to now with all 45 bought minutes, of which 5 then pass. With 0 digits the
  // result may be off by less than half a minute.
  expect(left()).toBeCloseTo(40, 0);
});

it('makes play free of charge, and is offered again once', () => {
  const { game, clock } = new TestPlayer({ rows: ['c'], legend: { c: 'coins_0' } });
  const { lives, unlimitedLives } = mirvane;
  const unit = game.map.getUnit(0, 0)!;
  const open = vi.fn();
  placementWindows.ExtendUnlimitedLivesWindow = { open, isWanted: () => true };
  lives.setAmount(2);
  expect(game.useEnergy(5, unit)).toBe(false);
  unlimitedLives.buy('1 minute');
  expect([game.useEnergy(5, unit), lives.amount, lives.isFull()]).toEqual([true, 2, true]);
  unlimitedLives.displayPromotionOnFinish();
  clock.sleep(2 * ONE_MINUTE);
  for (let time = 0; time < 2; time++) unlimitedLives.displayPromotionOnFinish();
  expect([game.useEnergy(5, unit), open.mock.calls.length]).toEqual([false, 1]);
});
