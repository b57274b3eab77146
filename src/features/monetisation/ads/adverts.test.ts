/*
 * Plays through rewarded adverts with a fake plugin, a clock that the tests move by hand, and one
 * log of what the player would notice. ask() requests an advert, the answer() callbacks speak for
 * the plugin, and told() takes out what was logged since the last look. Later tests cover the
 * window for VIPs, the limits by level and payer, and their storage over restarts.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Stage } from '../../../../test/stage.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { showWindows } from '../../../../test/windows.ts';
import { type AdvertPlugin, page } from '../../../boot/platform/kits.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { CountDownManager } from '../../../framework/ui/time/CountDownManager.ts';
import { mirvane } from '../../../mirvane.ts';
import { AdsLimits } from './AdsLimits.ts';
import type { AdvertAim } from './advertAims.ts';
import { RewardedAdsManager } from './RewardedAdsManager.ts';
import type { VIPRewardedWindow } from './VIPRewardedWindow.ts';

let player: TestPlayer;
let stage: Stage;
let shown: number;
let log: string[];
let level: number;

/** The app's plugin. It answers when the test speaks for it. */
const plugin: AdvertPlugin = {
  // Answers at once, so the code under test must have set page.advertAnswers before it calls init.
  init: () => page.advertAnswers!.onInit(),
  cache: () => log.push('load'),
  show: () => void shown++,
};
const answer = () => page.advertAnswers!;

beforeEach(() => {
  player = new TestPlayer({ rows: ['....', '....'] });
  stage = showWindows({ main: ['wait_json'], vip_window: ['vip_icon_json'] });
  log = [];
  shown = 0;
  // High enough for each level that the merge limits ask for; tests that need less set it
  // themselves.
  level = 9;
  // Has to be on the page before the manager's init() below, which is when it is used.
  page.WebViewAdsPlugin = plugin;
  vi.spyOn(mirvane.user, 'getFloatLevel').mockImplementation(() => level);
  mirvane.flags.videoAdsMainMonetization = true;
  mirvane.notification = {
    create: (text: string) => log.push(text),
  } as unknown as typeof mirvane.notification;
  mirvane.audio = {
    playSound() {},
    mute: () => log.push('mute'),
    unmute: () => log.push('unmute'),
  } as unknown as typeof mirvane.audio;
  mirvane.rewardedAdsManager = new RewardedAdsManager().load();
  mirvane.adsLimits = new AdsLimits().start();
  mirvane.rewardedAdsManager.init();
});
afterEach(() => {
  page.WebViewAdsPlugin = undefined;
  DataLoader.flushAll();
});

const ask = (name = '') =>
  mirvane.rewardedAdsManager.loadAndPlay(
    'chest',
    () => log.push(`${name}paid`),
    () => log.push(`${name}cancelled`),
  );
const load = () => answer().onAdLoaded('rewarded');
/**
 * The overlay is the last child of the scene, so it lies on top.
 */
const tapOverlay = () => (stage.scene.children.at(-1) as unknown as { onTap(): void }).onTap();
/** What was told since the last look. */
const told = () => log.splice(0).join(' ');
/**
 * An advert mutes the countdowns and holds the focus; both must be given back, however it ends.
 */
const isQuiet = () => !CountDownManager.muted && mirvane.meta.focus === false;

it.each([
  ['watched', true, 'mute unmute paid'],
  ['skipped', false, 'mute unmute cancelled'],
])('pays for an advert that was %s', (_, isSeen, expected) => {
  load();
  told();
  ask();
  expect([shown, mirvane.meta.focus, CountDownManager.muted]).toEqual([1, 'ShowReward', true]);
  // A second request while one is running is refused at once with its own cancel, and the first
  // goes on undisturbed.
  ask('second ');
  expect(told()).toBe('mute AdsRunning second cancelled');
  if (isSeen) answer().onReward();
  answer().onAdClosed('rewarded');
  // The plugin may report the closing twice; the expected log has room for just one result.
  answer().onAdClosed('rewarded');
  expect([told(), isQuiet()]).toEqual([expected.replace('mute ', ''), true]);
});

it('cancels when the plugin fails to show anything', () => {
  load();
  told();
  vi.spyOn(plugin, 'show').mockImplementationOnce(() => {
    throw new Error('no activity');
  });
  ask();
  expect([told(), isQuiet()]).toEqual(['mute unmute cancelled', true]);
  // The error is not swallowed: it is thrown again from a timer, after the player has been let go.
  expect(() => player.clock.advance(0)).toThrow('no activity');
});

it('lets the player out of an advert that does not end, and hears no late answer', () => {
  load();
  told();
  ask('first ');
  // After 4 seconds a tap on the overlay does nothing yet. After 6 it ends the advert, and the
  // player is paid, though the plugin has said nothing.
  player.clock.advance(4000);
  tapOverlay();
  expect(told()).toBe('mute');
  player.clock.advance(2000);
  tapOverlay();
  expect([told(), isQuiet()]).toEqual(['unmute first paid', true]);
  player.clock.advance(60_000);
  load();
  told();
  ask('second ');
  // The plugin ends the first one only now.
  answer().onReward();
  // After such an exit, answers belong to the old advert until onAdOpened reports the new one.
  // Otherwise the late reward would pay for the second request.
  answer().onAdClosed('rewarded');
  expect(told()).toBe('mute');
  answer().onAdOpened();
  answer().onAdClosed('rewarded');
  expect(told()).toBe('unmute second cancelled');
});

it('closes by itself when nobody does anything', () => {
  load();
  ask();
  // Still running after 64 seconds and ended by 66, again with the reward.
  player.clock.advance(64_000);
  expect(mirvane.rewardedAdsManager.adIsRunning()).toBe(true);
  player.clock.advance(2000);
  expect([log.at(-1), isQuiet()]).toEqual(['paid', true]);
});

it('waits for an advert without letting anything else begin', () => {
  const begun = vi.fn();
  // Stands for whatever wants to begin when the focus is free. It must not be called between the
  // wait and the advert, where the focus passes from LoadingAds to ShowReward, but once after the
  // advert has closed.
  mirvane.meta.onFocusLostListenerPlacements = begun;
  ask();
  expect([told(), mirvane.meta.focus]).toEqual(['load', 'LoadingAds']);
  player.clock.advance(3000);
  load();
  expect([told(), mirvane.meta.focus]).toEqual(['mute', 'ShowReward']);
  player.clock.advance(1000);
  expect(begun).not.toHaveBeenCalled();
  answer().onAdClosed('rewarded');
  player.clock.advance(0);
  expect(begun).toHaveBeenCalledOnce();
});

it('ends the wait when a load has failed, and after a while when none begins', () => {
  ask();
  answer().onAdFailedToLoad('rewarded');
  expect([told(), isQuiet()]).toEqual(['load NoAdsFound cancelled', true]);
  // No load is under way now, since the last one has just failed. The request gives up after 10
  // seconds, and the next load comes only within the following two minutes.
  ask();
  player.clock.advance(9000);
  expect(told()).toBe('');
  player.clock.advance(1000);
  expect(told()).toBe('NoAdsFound cancelled');
  player.clock.advance(2 * ONE_MINUTE);
  expect(told()).toBe('load');
});

it('loads the next one a while after the last', () => {
  load();
  told();
  ask();
  // The advert being shown is used up, so there is none for another aim until the next load, 15
  // seconds after the closing.
  expect(mirvane.adsLimits.state('WORKER')).toBe('noads');
  answer().onAdClosed('rewarded');
  told();
  player.clock.advance(14_000);
  expect(told()).toBe('');
  player.clock.advance(1000);
  expect(told()).toBe('load');
});

it('lets whoever has paid a lot wait in place of an advert, longer each time', async () => {
  const { paymentsHistory, user, windows } = mirvane;
  vi.spyOn(paymentsHistory, 'isVIP').mockReturnValue(true);
  vi.spyOn(paymentsHistory, 'calculateMinimalVipSum').mockReturnValue('$30');
  const wait = async (seconds: number) => {
    told();
    ask();
    // The window's module is imported on demand, so it has to arrive before a frame can show it.
    await vi.dynamicImportSettled();
    stage.frame();
    // Stops a second short of the expected wait: early must be empty and late must hold the
    // reward, which pins the length to the second.
    player.clock.advance(1000 * (seconds - 1));
    const early = told();
    player.clock.advance(1000);
    const late = told();
    stage.frame(0.5, 6);
    player.clock.advance(1000);
    return [early, late, mirvane.meta.focus];
  };
  expect(await wait(12)).toEqual(['', 'paid', false]);
  expect(await wait(14)).toEqual(['', 'paid', false]);
  // Two waits have brought the level to 2. Eleven minutes take off floor(660 / 300) = 2, so the
  // next wait is 12 seconds again.
  player.clock.advance(11 * ONE_MINUTE);
  expect(await wait(12)).toEqual(['', 'paid', false]);
  // Closing by hand must cancel, cost no gold and show no advert.
  ask();
  const { gold } = user;
  (windows.currentWindow() as VIPRewardedWindow).close();
  stage.frame(0.5, 6);
  player.clock.advance(1000);
  expect([told(), user.gold, shown]).toEqual(['cancelled', gold, 0]);

  ask();
  // The window goes without close(), as when its scene is removed. The cancel then comes from
  // cleanup(), and the manager must not stay busy.
  windows.currentWindow()!.removeFromParent();
  windows.reset();
  expect([told(), mirvane.rewardedAdsManager.adIsRunning()]).toEqual(['cancelled', false]);
});

it('takes a load without an answer for a failed one', () => {
  told();
  // Nothing answers during these four minutes, yet one new load is begun. An answer that comes
  // afterwards is still accepted.
  player.clock.advance(4 * ONE_MINUTE);
  expect(told()).toBe('load');
  load();
  expect(mirvane.rewardedAdsManager.isAvailable('rewarded')).toBe(true);
});

// The third column holds while adverts are the main income, the fourth for a player with the
// status undecided. GOLD opens at 6, so 5.9 is too early; BANK has no level at all; TICKET and
// COMBO stay shut at 99, because it is not the level that holds them back.
it.each<[AdvertAim, at: number, nonpayer: string, undecided: string]>([
  ['GOLD', 5.9, 'unavailable', 'disabled'],
  ['WORKER', 6, 'ready', 'disabled'],
  ['OPEN_CHEST', 6, 'ready', 'disabled'],
  ['LIVES', 6.9, 'unavailable', 'unavailable'],
  ['PIXEL', 6, 'ready', 'ready'],
  ['BANK', 0, 'ready', 'ready'],
  ['TICKET', 99, 'unavailable', 'unavailable'],
  ['COMBO', 99, 'unavailable', 'unavailable'],
])('opens %s at level %d', (aim, at, nonpayer, undecided) => {
  load();
  level = at;
  expect(mirvane.adsLimits.state(aim)).toBe(nonpayer);
  mirvane.flags.videoAdsMainMonetization = false;
  vi.spyOn(mirvane.paymentsHistory, 'getStatus').mockReturnValue('undecided');
  expect(mirvane.adsLimits.state(aim)).toBe(undecided);
});

it('counts from the first advert of a period, over restarts', () => {
  const { adsLimits } = mirvane;
  for (let i = 0; i < 3; i++) {
    load();
    expect(adsLimits.state('WORKER')).toBe('ready');
    adsLimits.watch('WORKER');
    player.clock.advance(5 * ONE_HOUR);
  }
  // Watched at 0, 5 and 10 hours, and now it is 15. The period of 24 hours runs from the first
  // advert, so 24 - 15 = 9 hours are left; counted from the last one it would be 19.
  expect(adsLimits.getLimitLeftTime('WORKER')).toBe(9 * ONE_HOUR);
  // A new instance knows the count only from storage.
  const later = new AdsLimits().start();
  expect(later.state('WORKER')).toBe('limited');
  player.clock.advance(9 * ONE_HOUR);
  load();
  expect([later.state('WORKER'), later.getLimitLeftCount('WORKER')]).toEqual(['ready', 3]);
  later.watch('BANK');
  // BANK is unlimited for nonpayers, so watching twice in a row does not close it.
  later.watch('BANK');
  expect(later.state('BANK')).toBe('ready');
});

it('takes a first advert that lies ahead for one of now', () => {
  // As after the player has set his clock back. Taken literally, the limit would last for 1024
  // hours; it must last 24.
  const lastRefresh = player.clock.now() + 1000 * ONE_HOUR;
  DataLoader.save(DataLoaderTypes.ADS_LIMITS_DATA, {
    2: { watchCount: 3, lastRefresh },
    17: { watchCount: 1 },
  });
  const limits = new AdsLimits().start();
  expect(limits.getLimitLeftTime('WORKER')).toBe(24 * ONE_HOUR);
  player.clock.advance(24 * ONE_HOUR + 2 * ONE_MINUTE);
  expect(limits.getWatchCount('WORKER')).toBe(0);
});
