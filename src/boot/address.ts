import { mirvane } from '../mirvane.ts';
import { system } from './native/system.ts';

/** A browser page that a developer's own machine serves. */
export function isLocalhost(): boolean {
  if (system.isNative || typeof location === 'undefined') return false;
  const { host } = location;
  const name = host.replace(/:\d+$/, '');
  return name === 'localhost' || name === '127.0.0.1' || host.startsWith('192.168.');
}

/** A browser page with the developer tools on the operator's test server. */
export function isStaging(): boolean {
  return !system.isNative && Boolean(mirvane.config.debugMode) && !isLocalhost();
}

/** The page runs inside the phone app of the OK network. */
export function isOkApp(): boolean {
  return !system.isNative && navigator.userAgent.includes('OkApp');
}
