/*
 * Looks up the game's name in the list of the platform's source; a source without a list sells
 * nothing. In debug mode another list may take its place.
 */
import { isLocalhost } from '../../../boot/address.ts';
import { mirvane } from '../../../mirvane.ts';

// The games that have a subscription, by network.
const EVERYWHERE = ['drovane', 'zelvora', 'fennick', 'quendal', 'brastow', 'plenwick', 'dustane', 'sornel'];
const OK = [...EVERYWHERE, 'taldric', 'varnoth', 'kepsile', 'lumiset', 'hollisk'];
const FACEBOOK = [...EVERYWHERE, 'kepsile', 'hollisk', 'taldric', 'lumiset'];
const APPLE = ['drovane', 'dustane', 'plenwick', 'sornel'];
const SOURCES: Readonly<Record<string, readonly string[]>> = {
  ...{ web_ok: OK, mobile_ok: OK, facebook: FACEBOOK },
  android: [...EVERYWHERE, 'varnoth', 'kepsile', 'lumiset'],
  ...{ ios: APPLE, macos: APPLE },
};
/** There it is only being tried. */
const IN_DEBUG_MODE: typeof SOURCES = {
  instant: ['drovane', 'zelvora', 'fennick', 'sornel'],
  xsolla: OK,
  ...{ web_ok: [...OK, ...FACEBOOK], mobile_ok: [...OK, ...FACEBOOK] },
};

/** Whether the channel has a subscription of this game. */
export function isSubscriptionSold(): boolean {
  const { config, platform } = mirvane;
  // On localhost the source does not matter in debug mode: the games of both lists count.
  const inDebugMode = isLocalhost() ? [...OK, ...FACEBOOK] : IN_DEBUG_MODE[platform.source];
  // Android has no debug list, so it falls back to SOURCES even in debug mode.
  const games = (config.debugMode && inDebugMode) || SOURCES[platform.source];
  return games?.includes(config.name) ?? false;
}
