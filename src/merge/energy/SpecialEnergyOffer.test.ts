/*
 * Plays through the offer's whole day on a test board: a look at the source with energy left and
 * with none, a purchase, and restarts shortly before and after the offer falls due again. The
 * helper look() returns how often the window has been opened so far, so each expected number is a
 * running total.
 */
import { expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

const { given } = vi.hoisted(() => ({ given: [] as unknown[] }));
vi.mock('../../framework/rewards/openRewards.ts', () => ({
  openRewards: (rewards: unknown) => void given.push(rewards),
}));

it('comes to whoever lacks energy for a tree, once a day, and not again at once after a purchase', () => {
  const player = new TestPlayer({ rows: ['dt...'], legend: { d: 'dwarf_1', t: 'woodsource_1' } });
  const offer = () => player.game.specialEnergyOffer;
  const shown = vi.fn();
  const look = () => {
    mirvane.user.level = 8;
    player.game.windows.openSpecialEnergyOffer = shown;
    player.unitAt(1, 0).onInfoClosed(false);
    player.clock.advance(100);
    return shown.mock.calls.length;
  };
  expect(look()).toBe(0);
  mirvane.lives.setAmount(0);
  expect([look(), look(), offer().getIconLeftTime() > 9 * ONE_MINUTE]).toEqual([1, 1, true]);
  offer().onBuy();
  expect([given, offer().getIconLeftTime()]).toEqual([[{ energy: 330 }], 0]);
  // The purchase saved a time ten minutes back, so the day ends ten minutes early: this restart
  // comes one minute too soon, and the two minutes below pass the mark.
  player.reopen(ONE_DAY - 11 * ONE_MINUTE);
  mirvane.lives.setAmount(0);
  expect(look()).toBe(1);
  player.clock.advance(2 * ONE_MINUTE);
  mirvane.lives.setAmount(0);
  expect(look()).toBe(2);
  // The clock is set back by a week: the offer counts from now.
  player.reopen(-7 * ONE_DAY);
  mirvane.user.level = 8;
  expect(offer().isReady()).toBe(false);
  player.reopen(ONE_DAY + ONE_HOUR);
  mirvane.user.level = 8;
  expect([offer().isReady(), offer().getIconLeftTime()]).toEqual([true, 0]);
});
