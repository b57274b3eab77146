import { mirvane } from '../../mirvane.ts';
import { isLocalhost } from '../address.ts';
import { system } from '../native/system.ts';
import { Amazon } from './channels/Amazon.ts';
import { AndroidPlatform } from './channels/AndroidPlatform.ts';
import { Draugiem } from './channels/Draugiem.ts';
import { FacebookCanvas } from './channels/FacebookCanvas.ts';
import { FotoStrana } from './channels/FotoStrana.ts';
import { GDCom } from './channels/GDCom.ts';
import { GPG } from './channels/GPG.ts';
import { Instant } from './channels/Instant.ts';
import { IOS } from './channels/IOS.ts';
import { IOSCh } from './channels/IOSCh.ts';
import { Kongregate } from './channels/Kongregate.ts';
import { MacOS } from './channels/MacOS.ts';
import { Microsoft } from './channels/Microsoft.ts';
import { Mobage } from './channels/Mobage.ts';
import { MobileMyMailRu } from './channels/MobileMyMailRu.ts';
import { MobileOK } from './channels/MobileOK.ts';
import { MobileVk } from './channels/MobileVk.ts';
import { Mygames } from './channels/Mygames.ts';
import { MyMailRu } from './channels/MyMailRu.ts';
import { OKPlatform } from './channels/OKPlatform.ts';
import { Playable } from './channels/Playable.ts';
import { Plinga } from './channels/Plinga.ts';
import { Ravave } from './channels/Ravave.ts';
import { Rustore } from './channels/Rustore.ts';
import { SPMobage } from './channels/SPMobage.ts';
import { VKPlatform } from './channels/VKPlatform.ts';
import { Xsolla } from './channels/Xsolla.ts';
import { Yandex } from './channels/Yandex.ts';
import { Zezeze } from './channels/Zezeze.ts';
import type { Platform } from './Platform.ts';

const PLATFORMS = [
  Microsoft,
  GDCom,
  Instant,
  MobileOK,
  OKPlatform,
  MobileMyMailRu,
  MyMailRu,
  MobileVk,
  VKPlatform,
  SPMobage,
  Mobage,
  Draugiem,
  FotoStrana,
  Xsolla,
  Yandex,
  MacOS,
  IOS,
  GPG,
  AndroidPlatform,
  Ravave,
  Plinga,
  Kongregate,
  Rustore,
  Amazon,
  Mygames,
  IOSCh,
  Zezeze,
  Playable,
  FacebookCanvas,
];

/** Sources that the page's address may ask for. */
const ADDRESS_SOURCES = [
  'android',
  'amazon',
  'ios',
  'plng',
  'ravave',
  'rustore',
  'ios_ch',
  'gdcom',
  'mygames',
  'kongregate',
];

const APP_SOURCES: Record<string, string> = { Android: 'android', iOS: 'ios', 'OS X': 'macos' };

/** Texts by which the address of a portal's page is known. */
const MARKERS = {
  vkApi: 'api.vk.com',
  fotostrana: 'fotostrana.ru',
  mobage: 'mbga-platform.jp',
};

/** What the choice of the platform reads from the page. */
export interface PageLocation {
  href: string;
  /** The page is shown inside another one. */
  framed: boolean;
}

function currentPage(): PageLocation {
  return { href: location.href, framed: window.parent !== window };
}

function portalSource({ href, framed }: PageLocation): string {
  const { config } = mirvane;
  const has = (text: string) => href.includes(text);
  if (has('microsoft')) return 'microsoft';
  if (has('dr_auth_code')) return 'draugiem';
  if (has('logged_user_id')) return has('mob=true') ? 'mobile_ok' : 'web_ok';
  if (has(MARKERS.vkApi)) return has('vkmobile=true') ? 'mobile_vk' : 'web_vk';
  if (config.myMailRu && has(`app_id=${config.myMailRu.appId}`))
    return has('view=app_mobile') ? 'mobile_mm' : 'web_mm';
  if (has('yandex')) return 'yandex';
  if (has(MARKERS.fotostrana)) return 'fotostrana';
  if (has('source=spmobage')) return 'sp_mbga';
  if (has(MARKERS.mobage)) return 'mbga';
  if (config.xsollaProjectId && !isLocalhost() && (has('Xsolla') || !framed)) return 'xsolla';
  return 'facebook';
}

function findPlatform(source: string) {
  return PLATFORMS.find((candidate) => candidate.source === source) ?? FacebookCanvas;
}

/** Finds out through which channel the game runs. */
export const PlatformManager = {
  create(): Platform {
    const source = PlatformManager.getSource();
    console.log(`Source ${source}`);
    const platform = findPlatform(source);
    return new platform();
  },

  /** The channel that serves a page of this source. */
  getChannel(source?: string): string {
    return findPlatform(source ?? PlatformManager.getSource()).source;
  },

  /** The first rule that gives an answer counts. */
  getSource(page?: PageLocation): string {
    const { config } = mirvane;
    if (config.source) return config.source;
    const asked = config.requestParamSource ?? '';
    if (ADDRESS_SOURCES.includes(asked)) return asked;
    if (config.debugMode && asked === 'plinga') return 'plng';
    const app = system.isNative ? APP_SOURCES[system.os] : undefined;
    return app ?? portalSource(page ?? currentPage());
  },

  /** Storage prefixes of all channels but those that have none. */
  storagePrefixes(): string[] {
    return [...new Set(PLATFORMS.map((platform) => platform.storagePrefix))].filter(Boolean);
  },
};
