import { mirvane } from '../../mirvane.ts';
import { isLocalhost } from '../address.ts';
import { system } from '../native/system.ts';
import { Ravave } from './channels/Ravave.ts';
import type { Platform } from './Platform.ts';
import { type PageSigns, pageSigns } from './pageSigns.ts';
import type { Source } from './platforms.ts';

const SOURCES = Object.keys(pageSigns) as Source[];

type Platforms = typeof import('./platforms.ts');

/** The platforms of all channels. The product's pages need no other than their own, and go without. */
let all: Platforms | undefined;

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
  /** Pages of other channels cannot do anything before. */
  async load(): Promise<Platforms> {
    all ??= await import('./platforms.ts');
    return all;
  },

  create(): Platform {
    const source = PlatformManager.getSource();
    console.log(`Source ${source}`);
    if (!all && source !== Ravave.source) throw new Error(`No platform of ${source} has been loaded`);
    const platform = all?.findPlatform(source) ?? Ravave;
    return new platform();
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

  /** Storage prefixes of all channels but those that have none. No other begins like that of the product. */
  storagePrefixes(): string[] {
    const { PLATFORMS = [Ravave] } = all ?? {};
    return [...new Set(PLATFORMS.map(({ traits }) => traits.storagePrefix))].filter(Boolean);
  },
};
