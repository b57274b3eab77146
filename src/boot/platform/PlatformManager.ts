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
import type { ChannelClass, Platform } from './Platform.ts';
import { type PageSigns, pageSigns } from './pageSigns.ts';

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
] satisfies ChannelClass[];

/** The codes of all channels. */
export type Source = (typeof PLATFORMS)[number]['source'];

const SOURCES = Object.keys(pageSigns) as Source[];

/** What the choice of the platform reads from the page. */
export interface PageLocation {
  href: string;
  /** The page is shown inside another one. */
  framed: boolean;
}

function currentPage(): PageLocation {
  return { href: location.href, framed: window.parent !== window };
}

function portalSource({ href, framed }: PageLocation): Source {
  const { config } = mirvane;
  const has = (text: string) => href.includes(text);
  const isHere = ({ address, appId }: PageSigns) => {
    const id = appId?.(config);
    return !!address?.every(has) && (!appId || (id !== undefined && has(`app_id=${id}`)));
  };
  const portal = SOURCES.find((source) => isHere(pageSigns[source]));
  if (portal) return portal;
  const isOwnSite = config.xsollaProjectId && !isLocalhost() && (has('Xsolla') || !framed);
  return isOwnSite ? 'xsolla' : 'facebook';
}

/** Finds out through which channel the game runs. */
export const PlatformManager = {
  create(): Platform {
    const source = PlatformManager.getSource();
    console.log(`Source ${source}`);
    const platform = PlatformManager.getClass(source);
    return new platform();
  },

  /** The platform of pages with this source. Whoever needs to know of it before there is one asks the class. */
  getClass(source: string): (typeof PLATFORMS)[number] {
    return PLATFORMS.find((candidate) => candidate.source === source) ?? FacebookCanvas;
  },

  /** The first rule that gives an answer counts. */
  getSource(page?: PageLocation): string {
    const { config } = mirvane;
    if (config.source) return config.source;
    const asked = config.requestParamSource;
    const named = SOURCES.find((source) => {
      const { isAskedFor, testName } = pageSigns[source];
      return (isAskedFor && asked === source) || (config.debugMode && testName && asked === testName);
    });
    if (named) return named;
    const app = system.isNative && SOURCES.find((source) => pageSigns[source].app === system.os);
    return app || portalSource(page ?? currentPage());
  },

  /** Storage prefixes of all channels but those that have none. */
  storagePrefixes(): string[] {
    return [...new Set(PLATFORMS.map((platform) => platform.storagePrefix))].filter(Boolean);
  },
};
