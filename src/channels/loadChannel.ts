import { isLocalhost } from '../boot/address.ts';
import { system } from '../boot/native/system.ts';
import { page } from '../boot/platform/kits.ts';
import { PlatformManager } from '../boot/platform/PlatformManager.ts';
import type { Source } from '../boot/platform/platforms.ts';
import { hasServer } from '../boot/platform/Traits.ts';
import { toArray } from '../engine/util/collections.ts';
import { Availables } from '../framework/core/Availables.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';

type ChannelFile = () => Promise<{ channel: Channel }>;

/** The app around the game tells things of its own accord, too. */
const inApp =
  (load: ChannelFile): ChannelFile =>
  async () => {
    // Both imports run side by side. The app is listened to only after both have arrived, so a
    // failed import rejects the load before listenToApp is called.
    const [file, { listenToApp }] = await Promise.all([load(), import('./apps/listenToApp.ts')]);
    listenToApp();
    return file;
  };

const apps = inApp(() => import('./apps.ts'));
/** Apps that sell nothing for money, and where nobody signs in. */
const plainApps = inApp(() => import('./appAdverts.ts'));
const myMailRu: ChannelFile = () => import('./myMailRu.ts');
const ok: ChannelFile = () => import('./ok.ts');
const vk: ChannelFile = () => import('./vk.ts');

/** By the sources of their platforms. Some bring nothing of their own. */
const CHANNELS: Readonly<Record<Source, ChannelFile | undefined>> = {
  ...{ android: apps, amazon: apps, gpg: apps, ios: apps, macos: apps },
  ...{ ravave: plainApps, rustore: plainApps },
  ios_ch: inApp(() => import('./appInChina.ts')),
  draugiem: () => import('./draugiem.ts'),
  facebook: () => import('./facebook.ts'),
  fotostrana: () => import('./fotostrana.ts'),
  gdcom: () => import('./gdcom.ts'),
  instant: () => import('./instant.ts'),
  kongregate: () => import('./kongregate.ts'),
  mbga: () => import('./mobage.ts'),
  microsoft: () => import('./microsoft.ts'),
  ...{ mobile_mm: myMailRu, web_mm: myMailRu },
  mygames: () => import('./mygames.ts'),
  ...{ mobile_ok: ok, web_ok: ok },
  ...{ mobile_vk: vk, web_vk: vk },
  plng: () => import('./plinga.ts'),
  sp_mbga: () => import('./spMobage.ts'),
  xsolla: () => import('./xsolla.ts'),
  yandex: () => import('./yandex.ts'),
  ...{ playable: undefined, zezeze: undefined },
};

/**
 * A source is named either as a key of the rule itself or within rule.source, which may be one
 * value or a list. Even a named source gets clans only in a game of type 'merge'.
 */
function hasClans(source: Source): boolean {
  const rule = Availables.CLANS ?? {};
  const isNamed = Object.hasOwn(rule, source) || toArray(rule.source ?? []).includes(source);
  return mirvane.config.type === 'merge' && isNamed;
}

/** Fetches what the page's own channel brings, and nothing of the others. */
export async function loadChannel(pageSource = PlatformManager.getSource()): Promise<Channel> {
  const { findPlatform } = await PlatformManager.load();
  const { source } = findPlatform(pageSource);
  const channel = await loadOwnChannel(source);
  return isLocalhost() ? (await import('./standIns.ts')).addStandIns(channel, source) : channel;
}

/** The channel itself, without the stand-ins that it gets at a developer's address. */
export async function loadOwnChannel(pageSource: string): Promise<Channel> {
  const { findPlatform } = await PlatformManager.load();
  const { source, traits } = findPlatform(pageSource);
  // Sources whose entry is undefined skip the call, and the channel begins as an empty object that
  // the steps below can still extend.
  let channel = (await CHANNELS[source]?.())?.channel ?? {};
  if (page.WebViewAdsPlugin && !traits.hasOnlyOwnAdverts) {
    // The former factory is taken out before the spread replaces it. It still serves when
    // createAppAdverts returns nothing, and that is decided when adverts is called, not while
    // loading.
    const { adverts } = channel;
    const { createAppAdverts } = await import('./appAdverts.ts');
    channel = { ...channel, adverts: () => createAppAdverts() ?? adverts?.() };
  }
  if (hasServer(traits)) {
    const { createChat, createSynchronizer } = await import('./withServer.ts');
    channel = { ...channel, synchronizer: createSynchronizer, chat: createChat };
  }
  if (traits.accounts !== 'none') {
    const { createFriendship } = await import('../features/social/friendship.ts');
    // Called right here, so the channel holds the result itself, whereas chat and synchronizer are
    // handed over as functions.
    channel = { ...channel, friendship: createFriendship() };
  }
  if (hasClans(source)) {
    const { clanServices } = await import('../features/clans/clanServices.ts');
    channel = { ...channel, clans: clanServices };
  }
  if (!system.isMobile && hasServer(traits)) {
    const { sides } = await import('./pageSides/pageSides.ts');
    channel = { ...channel, sides };
  }
  return channel;
}
