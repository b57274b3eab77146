/*
 * Checks what each channel brings along, by the source that names it. The first tests play
 * rewarded adverts: an entry of kits puts a make-believe kit on page, prepare() loads the channel
 * and readies its plugin, and the function that the entry returned ends the advert. The last test
 * loads every source of the tables at three places and compares the class names of adverts,
 * payments and sign-in with them. A kit must be on page before prepare(), because the plugin may
 * turn to it while it starts.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../test/clock.ts';
import { useServices } from '../../test/services.ts';
import { settled } from '../../test/settled.ts';
import { system } from '../boot/native/system.ts';
import type { GDCom } from '../boot/platform/channels/GDCom.ts';
import type { OKPlatform } from '../boot/platform/channels/OKPlatform.ts';
import { FakeFAPI } from '../boot/platform/FakeFAPI.ts';
import { page } from '../boot/platform/kits.ts';
import { PLATFORMS } from '../boot/platform/platforms.ts';
import type { AdsPlugin } from '../features/monetisation/ads/AdsPlugin.ts';
import { PaymentsManager } from '../features/monetisation/payments/PaymentsManager.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import type { Settings } from '../framework/core/Settings.ts';
import { mirvane } from '../mirvane.ts';
import { loadChannel } from './loadChannel.ts';
import { FakeVkBridge } from './portals/FakeVkBridge.ts';

// The rest of the module stays real.
vi.mock('../engine/util/page.ts', async (load) => ({
  ...(await load<object>()),
  // Reports success at once and loads nothing, so the plugin finds whatever kit the test has put
  // on page.
  loadSdk: (_url: string, { onSuccess }: { onSuccess(): void }) => onSuccess(),
}));

const told: string[] = [];

// Vitest takes a function returned from here for a teardown; void keeps back whatever useTestClock
// returns.
beforeEach(() => void useTestClock());
afterEach(() => {
  vi.unstubAllGlobals();
  // A kit left on page would be found by the channel of the next test.
  for (const name of [
    'WebViewAdsPlugin',
    'gdsdk',
    'plingaAds',
    'FAPI',
    'vkBridge',
    'FBInstant',
    'adsbygoogle',
    'ysdk',
  ])
    delete (page as unknown as Record<string, unknown>)[name];
});

/**
 * Services come first, then the channel, then its plugin, since each is made from what is set
 * before it. The caller gets a plugin that has been started and asked to load a rewarded advert.
 */
async function prepare(source: string): Promise<AdsPlugin> {
  useServices(source);
  mirvane.notification = {
    create: (text: string) => told.push(text),
  } as unknown as typeof mirvane.notification;
  mirvane.social.setInitialized(true);
  mirvane.channel = await loadChannel(source);
  const plugin = mirvane.channel.adverts!()!;
  plugin.init(() => {
    // The plugin is marked as started by its caller, here in the callback, and not by this test
    // beforehand.
    plugin.inited = true;
  });
  plugin.cache('rewarded');
  // Several kits answer by promises; this lets them finish, so the advert is loaded when the
  // plugin is handed back.
  await settled();
  return plugin;
}

/** How the kit of each channel ends an advert that was seen, and one that was not. */
const kits: Record<string, (isSeen: boolean) => () => void> = {
  // Each entry sets up its kit and returns what ends the advert. Where the kit gives its verdict
  // as soon as the advert is shown, that function does nothing.
  gdcom(isSeen) {
    page.gdsdk = { preloadAd: async () => {}, showAd: isSeen ? async () => {} : () => Promise.reject() };
    return () => {
      // An advert that was seen ends with this event besides the resolved promise; one that was
      // not is told by the rejection alone.
      if (isSeen) (mirvane.platform as GDCom).eventListener({ name: 'SKIPPED' });
    };
  },
  plng(isSeen) {
    const showRewarded = (seen: () => void, failed: () => void) => (isSeen ? seen() : failed());
    page.plingaAds = { show() {}, showRewarded };
    return () => {};
  },
  web_ok(isSeen) {
    // The listener is removed before it is called, so one that it sets for the same method
    // meanwhile is kept. Showing needs this: "ad_prepared" comes first, and the final answer comes
    // later under the same name.
    const answer = (method: string, result: string, data: string) => {
      const { listeners } = mirvane.platform as OKPlatform;
      const listener = listeners.get(method);
      listeners.delete(method);
      listener?.(result, data);
    };
    const loadAd = () => answer('loadAd', 'ok', 'ready');
    const showLoadedAd = () => answer('showLoadedAd', 'ok', 'ad_prepared');
    page.FAPI = { ...FakeFAPI, UI: { ...FakeFAPI.UI, loadAd, showLoadedAd, showAd() {} } };
    return () => answer('showLoadedAd', isSeen ? 'ok' : 'error', isSeen ? 'complete' : 'skip');
  },
  web_vk(isSeen) {
    page.vkBridge = {
      ...FakeVkBridge,
      // The check for adverts succeeds in both cases; otherwise an advert that is not seen could
      // not even be started.
      send: async (method) => ({ result: method === 'VKWebAppCheckNativeAds' || isSeen }),
    };
    return () => {};
  },
  mobile_vk(isSeen) {
    page.vkBridge = {
      ...FakeVkBridge,
      // Here, too, only the showing depends on isSeen, while an advert is found either way.
      send: async (method) => (method === 'VKWebAppGetAds' ? { type: 'promo' } : { result: isSeen }),
    };
    return () => {};
  },
  instant(isSeen) {
    // The kit reports an advert that was broken off as a rejection with a code, not as a result.
    const showAsync = () => (isSeen ? Promise.resolve() : Promise.reject({ code: 'USER_INPUT' }));
    const advert = { loadAsync: async () => {}, showAsync };
    page.FBInstant = {
      getSupportedAPIs: () => ['getRewardedVideoAsync'],
      getRewardedVideoAsync: async () => advert,
    } as unknown as typeof page.FBInstant;
    return () => {};
  },
  xsolla(isSeen) {
    let hooks: Record<string, (show?: () => void) => void> = {};
    // Two kinds of command come through here. One with onReady is answered at once; any other is
    // an advert, whose hooks are kept for the end and whose beforeReward is given a show function
    // that does nothing.
    const push = (command: typeof hooks) => {
      if (command.onReady) command.onReady();
      else {
        hooks = command;
        command.beforeReward!(() => {});
      }
    };
    page.adsbygoogle = { push } as unknown as object[];
    return () => {
      hooks[isSeen ? 'adViewed' : 'adDismissed']!();
      // Comes after the verdict in both cases, and must not make the plugin report a second time.
      hooks.adBreakDone!();
    };
  },
  yandex(isSeen) {
    let callbacks: Record<string, () => void> = {};
    // Both kinds of advert share this; it merely keeps the callbacks, so nothing happens until the
    // returned function runs.
    const show = (options: { callbacks: object }) => {
      callbacks = options.callbacks as typeof callbacks;
    };
    page.ysdk = { adv: { showRewardedVideo: show, showFullscreenAdv: show } } as unknown as typeof page.ysdk;
    return () => {
      // Opening comes first, then the reward if there is one, then closing. An advert that was not
      // seen closes without a reward.
      callbacks.onOpen!();
      if (isSeen) callbacks.onRewarded!();
      callbacks.onClose!();
    };
  },
};

it.each(Object.keys(kits))('plays the adverts of %s', async (source) => {
  for (const isSeen of [true, false]) {
    const end = kits[source]!(isSeen);
    const plugin = await prepare(source);
    // Must hold for the advert that will not be seen as well, as the player learns the outcome
    // only at the end.
    expect(plugin.isAvailable('rewarded')).toBe(true);
    const onEnd = vi.fn();
    plugin.playAd('rewarded', onEnd);
    end();
    await settled();
    // Compares the whole list of calls, so a second report fails as surely as a wrong one.
    expect(onEnd.mock.calls).toEqual([[isSeen]]);
    expect(plugin.getECPM()).toBeGreaterThan(0.5);
  }
});

it('shows adverts between scenes where the portal wants them', async () => {
  kits.gdcom!(true);
  const { types, interstitialRules } = await prepare('gdcom');
  expect([types.length, interstitialRules]).toMatchObject([2, { chances: [1], interval: '5 minutes' }]);
});

it('pays nothing for an advert that the kit has never opened', async () => {
  // The function that would open and close the advert is dropped on purpose, so onOpen does not
  // come.
  kits.yandex!(true);
  const plugin = await prepare('yandex');
  const onEnd = vi.fn();
  plugin.playAd('rewarded', onEnd);
  // Claims a reward directly; as the kit opened nothing, the player must still hear false.
  plugin.finish('rewarded', true);
  expect(onEnd).toHaveBeenCalledWith(false);
});

/** By source: whose adverts there are in a browser, at a developer's own address, and in an app that brings some. */
const adverts: Record<string, [browser: string, local: string, app: string]> = {
  ...Object.fromEntries(
    [...['android', 'amazon', 'gpg', 'ios', 'ravave', 'rustore', 'microsoft', 'mygames']].map((source) => [
      source,
      ['', '', 'WebViewAds'],
    ]),
  ),
  ...Object.fromEntries(
    [
      ...['facebook', 'zezeze', 'playable', 'kongregate', 'draugiem', 'fotostrana', 'somewhere'],
      ...['web_mm', 'mobile_mm', 'mbga', 'sp_mbga', 'ios_ch', 'macos'],
    ].map((source) => [source, ['', 'VideoAds', 'WebViewAds']]),
  ),
  gdcom: ['GDComAds', 'GDComAds', 'GDComAds'],
  plng: ['PlingaAds', 'PlingaAds', 'PlingaAds'],
  instant: ['InstantAds', 'InstantAds', 'WebViewAds'],
  web_ok: ['OKAds', 'OKAds', 'WebViewAds'],
  mobile_ok: ['OKAds', 'OKAds', 'WebViewAds'],
  web_vk: ['VKAds', 'VKAds', 'WebViewAds'],
  mobile_vk: ['VKAppAds', 'VKAppAds', 'WebViewAds'],
  xsolla: ['GoogleWebAds', 'GoogleWebAds', 'WebViewAds'],
  yandex: ['YandexAds', 'VideoAds', 'WebViewAds'],
};
/**
 * Compared with the source of the platform in use, not with the key of the table, which may differ
 * from it.
 */
const WITH_CLANS = ['facebook', 'instant', 'android', 'amazon', 'microsoft', 'xsolla'];
/**
 * These get no play money at a developer's address.
 */
const CLOSED = ['zezeze', 'ravave', 'rustore', 'ios_ch', 'android'];

/** By source: with what players sign in. */
const networks: Record<string, string> = {
  facebook: 'FacebookCanvasSocial',
  somewhere: 'FacebookCanvasSocial',
  android: 'SelectSocial',
  amazon: 'MobileFacebook',
  ios: 'MobileFacebook',
  gpg: 'AndroidSocial',
  macos: 'AppleSocial',
  microsoft: 'MicrosoftFacebook',
  web_vk: 'VKSocial',
  mobile_vk: 'MobileVkSocial',
  web_ok: 'OKSocial',
  mobile_ok: 'OKSocial',
  web_mm: 'MyMailRuSocial',
  mobile_mm: 'MobileMyMailRuSocial',
  mbga: 'MobageSocial',
  sp_mbga: 'SPMobageSocial',
  instant: 'InstantSocial',
  plng: 'PlingaSocial',
  kongregate: 'KongregateSocial',
  fotostrana: 'FotoStranaSocial',
  yandex: 'YandexSocial',
  draugiem: 'DraugiemSocial',
  xsolla: 'XsollaSocial',
  mygames: 'MygamesSocial',
};
/** At a developer's address Facebook has stand-ins. */
const networkOf = (source: string, place: string) => {
  // A source without an entry has no sign-in: "rustore" gives "NoSocial".
  const name = networks[source] ?? 'NoSocial';
  const isAtHome = place === 'localhost:42';
  // Only two names change: "FacebookCanvasSocial" becomes "FakeFacebook" and "InstantSocial"
  // becomes "FakeInstant". Others, such as "VKSocial", pass through as they are.
  return isAtHome
    ? name.replace('FacebookCanvasSocial', 'FakeFacebook').replace('InstantSocial', 'FakeInstant')
    : name;
};

/** With what they sell. */
const stores: Partial<Record<string, string>> = {
  facebook: 'FacebookPayments',
  somewhere: 'FacebookPayments',
  microsoft: 'MicrosoftPayments',
  web_vk: 'VKPayments',
  mobile_vk: 'MobileVkPayments',
  web_ok: 'OKPayments',
  mobile_ok: 'OKPayments',
  web_mm: 'MyMailRuPayments',
  mobile_mm: 'MobileMyMailRuPayments',
  mbga: 'MobagePayments',
  sp_mbga: 'SPMobagePayments',
  instant: 'InstantPayments',
  plng: 'PlingaPayments',
  kongregate: 'KongregatePayments',
  fotostrana: 'FotoStranaPayments',
  yandex: 'YandexPayments',
  draugiem: 'DraugiemPayments',
  xsolla: 'XsollaPayments',
  mygames: 'MygamesPayments',
};

it('gives each channel what is its own', async () => {
  // The loop below goes by the table, so a platform without a row would be passed over in silence.
  // Rows for other sources are allowed.
  const missing = PLATFORMS.map(({ source }) => source).filter((source) => !Object.hasOwn(adverts, source));
  expect(missing, 'not in the table of adverts').toEqual([]);
  for (const [source, [inBrowser, atHome, inApp]] of Object.entries(adverts))
    for (const [place, expected] of Object.entries({
      'game.test': inBrowser,
      'localhost:42': atHome,
      app: inApp,
    })) {
      // Set before the services and the channel are made, since what they choose depends on the
      // place.
      vi.stubGlobal('location', { host: place, search: '' });
      // Assigned in every round, because the plugin of the last "app" round would otherwise remain
      // for the next source.
      page.WebViewAdsPlugin = place === 'app' ? { init() {}, cache() {}, show() {} } : undefined;
      useServices(source, { settings: { language: 'en' } as Settings });
      mirvane.channel = await loadChannel(source);
      // Play money takes the place of the real store only here. For "android", which is closed to
      // it and has no entry in stores, "NoPayments" is expected; "xsolla" is exempted below and
      // keeps its own payments everywhere.
      const hasPlayMoney = place === 'localhost:42' && !system.isNative && !CLOSED.includes(source);
      // The first three are class names; the others say whether the channel has a part at all,
      // which follows from the platform's flags or, for clans, from the list above.
      expect(
        [
          mirvane.channel.adverts?.()?.constructor.name ?? '',
          PaymentsManager.init().constructor.name,
          SocialManager.create().constructor.name,
          mirvane.channel.synchronizer !== undefined,
          mirvane.channel.friendship !== undefined,
          mirvane.channel.clans !== undefined,
        ],
        `${source} at ${place}`,
      ).toEqual([
        expected,
        hasPlayMoney && source !== 'xsolla' ? 'FakePayments' : (stores[source] ?? 'NoPayments'),
        networkOf(source, place),
        !mirvane.flags.norest,
        !mirvane.flags.nosocial,
        WITH_CLANS.includes(mirvane.platform.source),
      ]);
    }
});
