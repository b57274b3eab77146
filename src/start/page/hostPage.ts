import type { HostPageSettings } from '../../boot/config/page.ts';
import { findPageSigns } from '../../boot/platform/pageSigns.ts';

export interface HostPage {
  ccConfig?: HostPageSettings;
  /** This page has only finished a payment or a sign-in: no game starts in it. */
  mobileOkReturned?: boolean;
}

export const hostPage = globalThis as HostPage;

/** Those that the address alone tells apart. All other pages report as Facebook's. */
const PORTALS = ['mobile_ok', 'web_ok', 'mobile_vk', 'web_vk', 'mbga', 'draugiem', 'yandex'] as const;

/** Through which channel the page was opened, as far as it can tell. */
export function mirvaneCalcSource(): string {
  const { source = '' } = hostPage.ccConfig || {};
  if (findPageSigns(source).hasOwnPage) return source;
  const { href, hostname } = location;
  const [portal = 'facebook'] = PORTALS.filter((each) => {
    // Other pages name this host in their addresses.
    const text = each === 'mbga' ? hostname : href;
    return findPageSigns(each).address!.every((sign) => text.indexOf(sign) >= 0);
  });
  return portal;
}

/** Where the game's server hears of this page; nothing where none wants to. */
function serverAddress(): string | undefined {
  const { ccConfig } = hostPage;
  if (!ccConfig) return '';
  const { server } = findPageSigns(mirvaneCalcSource());
  if (server === 'none') return undefined;
  if (/^(localhost|127\.0\.0\.1)$/.test(location.hostname)) return '';
  return `${(server && ccConfig.deployment) || ''}/${ccConfig.projectName}-rest`;
}

/** Tells the game's server something. Nobody hears whether it has arrived. */
export function mirvaneSendRequest(method: 'POST', path: string, body: string): void {
  const server = serverAddress();
  if (server === undefined) return;
  const request = new XMLHttpRequest();
  request.open(method, server + path);
  request.send(body);
}
