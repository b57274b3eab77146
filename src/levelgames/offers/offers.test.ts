/*
 * Checks the two offers, PiggyBank and FlyingAd, against a test clock and stubbed services. The
 * setup before each test rebuilds the clock, the page storage and mirvane, so no state passes from
 * one test to the next. Time moves only when a test calls sleep or advance, which lets days and
 * pauses be checked exactly.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { usePayments } from '../../../test/payments.ts';
import { useServices } from '../../../test/services.ts';
import { GameModes } from '../../boot/platform/GameModes.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { Product } from '../../features/shop/Product.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { Settings } from '../../framework/core/Settings.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Timeouts } from '../../framework/ui/time/Timeouts.ts';
import { Windows } from '../../framework/ui/windows/Windows.ts';
import type { User } from '../../levels/User.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import { FlyingAd } from './FlyingAd.ts';
import { PiggyBank } from './PiggyBank.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

let clock: TestClock;

// The order counts: mirvane must have its services before config, meta and user can be changed,
// and those are in place before DataLoader and the payments start.
beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  useServices('facebook', {
    ...{ meta: new Metha(), timeouts: new Timeouts(), gameModes: new GameModes() },
    ...{ settings: new Settings(), windows: new Windows() },
    bundleLoader: { clearUnusedResources() {} } as unknown as typeof mirvane.bundleLoader,
  });
  mirvane.config.type = 'match3';
  mirvane.meta.focus = false;
  mirvane.user = { id: 'me', checkAvailable: () => true, incProgressCompare() {} } as unknown as User;
  DataLoader.init();
  usePayments();
});

it('fills a piggy bank win by win, and begins the next when it was bought or its time is over', () => {
  const bank = new PiggyBank().load();
  expect([bank.amount, bank.getAddAmount(), bank.getMaxAmount()]).toEqual([500, 20, 700]);
  // Twelve wins of 20 would bring 500 to 740, but the bank stops at its maximum of 700.
  for (let win = 0; win < 12; win++) bank.addGold(bank.getAddAmount());
  expect([bank.amount, bank.isFull()]).toEqual([700, true]);
  // A second PiggyBank is loaded after the sleep, so what it knows comes from storage. Its info is
  // read before isActive is asked: first it still describes the ended bank with 700, then a new
  // one has begun with 500.
  clock.sleep(4 * ONE_DAY);
  const later = new PiggyBank().load();
  // It ended with its third day, not when the player came back.
  expect(later.getInfo()).toEqual({ active: false, when: clock.now() - ONE_DAY, level: 0, amount: 700 });
  expect([later.isActive(), later.amount]).toEqual([true, 500]);
  mirvane.piggyBank = later;
  mirvane.audio = { playSound() {} } as unknown as typeof mirvane.audio;
  later.addGold(later.getAddAmount());
  mirvane.payments.skipSocialCheck = () => true;
  later.buy(() => {});
  // It was paid for, and is delivered by another run.
  const { content } = mirvane.payments.purchaseProduct!;
  // The purchase is completed through restore with the content kept from buy. The 520 is the new
  // bank's 500 plus one win of 20, and the bank ends at the moment of delivery.
  const earnHard = vi.fn();
  Object.assign(mirvane.user, { earnHard });
  Product.Create('piggybank500')!.restore({ paymentId: 'late', content });
  expect(earnHard.mock.lastCall![1]).toBe(520);
  expect(later.getInfo()).toMatchObject({ active: false, when: clock.now() });
});

// Only the advert for COMBO is ready, so that is the one booster that can be offered. Playing the
// advert gives its reward at once, which is why used can be checked without waiting.
it('offers for an advert what fits the screen, and comes back after a while', () => {
  const used: number[] = [];
  const shown: (string | undefined)[] = [];
  mirvane.adsLimits.state = (aim) => (aim === 'COMBO' ? 'ready' : 'limited');
  mirvane.adsLimits.watch = () => {};
  mirvane.rewardedAdsManager.loadAndPlay = (_event, onReward) => onReward();
  const level = { kind: 'level' as const, moves: 2, use: (booster: number) => void used.push(booster) };
  const ad = new FlyingAd(level).start();
  ad.on('enable', () => shown.push(ad.getSkin()));
  ad.update();
  // With 2 moves the first update offered nothing; with 3 the combo appears.
  level.moves = 3;
  ad.update();
  expect(shown).toEqual(['combo']);
  // Nobody has tapped it.
  clock.advance(45_000);
  ad.update();
  // The first offer goes untapped, and after 45 and 60 more seconds, with an update after each, it
  // has been shown a second time. The update straight after the click adds no third.
  clock.advance(60_000);
  ad.update();
  expect(shown).toEqual(['combo', 'combo']);
  ad.onClick();
  ad.update();
  expect([used, shown.length]).toEqual([[boosterTypes.COMBO], 2]);
});
