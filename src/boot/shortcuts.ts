import { mirvane } from '../mirvane.ts';
import type { InvitationData } from './platform/Platform.ts';
import { url } from './resources/links.ts';

/** The entry of the platform that the game runs on, else the default one. */
export function byPlatform<T>(table: Record<string, T> & { default?: T }): T | undefined {
  const { source } = mirvane.platform;
  return Object.hasOwn(table, source) ? table[source] : table.default;
}

/** The game is an advert for itself, played for a minute in a page that holds all its files. */
export const isPlayableAdvert = (): boolean => mirvane.config?.source === 'playable';

/** How a page is opened. Networks that do it themselves put their own function here. */
export const shortcutHooks = {
  openPage: (address: string): void => void window.open(address, '_blank', 'noopener'),
};

/** Shows a page in a tab of its own. */
export const openPage = (address: string): void => shortcutHooks.openPage(address);

/** Levels are played around a home, a farm or the like. */
export function isLevels(): boolean {
  return mirvane.config.meta !== 'none';
}

export function isKnockoutGame(): boolean {
  return mirvane.config.regime === 'knockout';
}

/** Through the platform where it can, else through the social network. */
export function inviteFriends(data: InvitationData, callback: (result: unknown) => void): void {
  const { platform, social } = mirvane;
  if (platform.canInviteFriends()) platform.inviteFriends?.(data, callback);
  else social.inviteFriends(data, callback);
}

export function goalCollectSound(): void {
  mirvane.audio.playSound(url('game', 'goal_inc_effect'), { throttle: 100 });
}
