import type { HostPageSettings } from '../../boot/config/page.ts';

export interface HostPage {
  ccConfig?: HostPageSettings;
  /** This page has only finished a payment or a sign-in: no game starts in it. */
  mobileOkReturned?: boolean;
}

export const hostPage = globalThis as HostPage;

/** Pages of these are the page of one channel. */
const NAMED = ['instant', 'zezeze', 'gdcom', 'playable', 'microsoft', 'mygames', 'ravave'];
/** They have no server that wants to hear of them. */
const SILENT = ['zezeze', 'ravave', 'playable'];
/** Somebody else hosts their pages. */
const ELSEWHERE = ['instant', 'mbga', 'gdcom', 'yandex', 'microsoft', 'mygames'];
const MOBAGE_HOST = 'mbga-platform.jp';

/** Through which channel the page was opened, as far as it can tell. */
export function mirvaneCalcSource(): string {
  const { source = '' } = hostPage.ccConfig || {};
  const { href, hostname } = location;
  const has = (text: string) => href.indexOf(text) >= 0;
  if (NAMED.indexOf(source) >= 0) return source;
  if (has('logged_user_id')) return has('mob=true') ? 'mobile_ok' : 'web_ok';
  if (has('api.vk.')) return has('vkmobile=true') ? 'mobile_vk' : 'web_vk';
  if (hostname.indexOf(MOBAGE_HOST) >= 0) return 'mbga';
  if (has('dr_auth_code')) return 'draugiem';
  return has('yandex') ? 'yandex' : 'facebook';
}

/** Where the game's server hears of this page; nothing where none wants to. */
function serverAddress(): string | undefined {
  const { ccConfig } = hostPage;
  if (!ccConfig) return '';
  const source = mirvaneCalcSource();
  if (SILENT.indexOf(source) >= 0) return undefined;
  if (/^(localhost|127\.0\.0\.1)$/.test(location.hostname)) return '';
  const deployment = ELSEWHERE.indexOf(source) >= 0 ? ccConfig.deployment || '' : '';
  return `${deployment}/${ccConfig.projectName}-rest`;
}

/** Tells the game's server something. Nobody hears whether it has arrived. */
export function mirvaneSendRequest(method: 'POST', path: string, body: string): void {
  const server = serverAddress();
  if (server === undefined) return;
  const request = new XMLHttpRequest();
  request.open(method, server + path);
  request.send(body);
}
