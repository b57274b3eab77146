import type { Config } from '../config/Config.ts';
import type { OperatingSystem } from '../native/system.ts';
import type { Source } from './platforms.ts';

/** By what a page is known to be one of the channel. What its own configuration says comes before all of it. */
export interface PageSigns {
  /** All of these stand in the page's address. Where several channels fit, the first of the table counts. */
  address?: readonly string[];
  /** The game's number on the portal, which stands in the address as well. */
  appId?(config: Config): string | undefined;
  /** Any page becomes one of the channel when its address asks for it: "?source=android". */
  isAskedFor?: true;
  /** Another name to ask by, with the developer tools. */
  testName?: string;
  /** Apps for this system belong to the channel, unless they name another one. */
  app?: OperatingSystem;
  /** Its pages are those of an app for such a device. Apple's apps say it themselves, each of its own. */
  device?: 'phone' | 'computer';
  /** The app around them is one for Android, also on a computer. */
  isAndroid?: true;
  /** No other channel has such a page, so that its first scripts can believe what it says of itself. */
  hasOwnPage?: true;
  /**
   * What the platform says of its server, for scripts that run before there is a platform. Without it they report to
   * the server that the page comes from.
   */
  server?: 'deployment' | 'none';
}

const myMailRu = (config: Config) => config.myMailRu?.appId;

/** All that the page of a channel is recognised by. Scripts of the page itself read it, too, so it fetches nothing. */
export const pageSigns: Readonly<Record<Source, PageSigns>> = {
  microsoft: { address: ['microsoft'], hasOwnPage: true, server: 'deployment', device: 'computer' },
  draugiem: { address: ['dr_auth_code'] },
  mobile_ok: { address: ['logged_user_id', 'mob=true'] },
  web_ok: { address: ['logged_user_id'] },
  mobile_vk: { address: ['api.vk.', 'vkmobile=true'] },
  web_vk: { address: ['api.vk.'] },
  mobile_mm: { address: ['view=app_mobile'], appId: myMailRu },
  web_mm: { address: [], appId: myMailRu },
  yandex: { address: ['yandex'], server: 'deployment' },
  fotostrana: { address: ['fotostrana.ru'] },
  sp_mbga: { address: ['source=spmobage'] },
  mbga: { address: ['mbga-platform.jp'], server: 'deployment' },
  android: { isAskedFor: true, app: 'Android', device: 'phone', isAndroid: true },
  ios: { isAskedFor: true, app: 'iOS', device: 'phone' },
  macos: { app: 'OS X' },
  amazon: { isAskedFor: true, device: 'phone', isAndroid: true },
  plng: { isAskedFor: true, testName: 'plinga' },
  ravave: { isAskedFor: true, hasOwnPage: true, server: 'none', device: 'phone', isAndroid: true },
  rustore: { isAskedFor: true, device: 'phone', isAndroid: true },
  ios_ch: { isAskedFor: true },
  gdcom: { isAskedFor: true, hasOwnPage: true, server: 'deployment' },
  mygames: { isAskedFor: true, hasOwnPage: true, server: 'deployment', device: 'computer' },
  kongregate: { isAskedFor: true },
  instant: { hasOwnPage: true, server: 'deployment' },
  zezeze: { hasOwnPage: true, server: 'none' },
  playable: { hasOwnPage: true, server: 'none' },
  gpg: { device: 'computer', isAndroid: true },
  // Pages that no other channel claims are those of the game's own site, or else Facebook's.
  xsolla: {},
  facebook: {},
};

/** What is known of pages with this source. */
export const findPageSigns = (source: string): PageSigns => pageSigns[source as Source] || {};
