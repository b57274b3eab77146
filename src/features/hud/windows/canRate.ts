import { byPlatform } from '../../../boot/shortcuts.ts';
import type { Availability } from '../../../framework/core/Availables.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';

function available(): Availability {
  return { level: mirvane.config.type === 'merge' ? 6 : 1.2 };
}

export function findRatePage(): string | undefined {
  return byPlatform(mirvane.config.rate.urls);
}

/** The store can be reached, and the player knows the game by now and was not asked before. */
export function canRate(): boolean {
  const { flags, platform, user } = mirvane;
  return (
    DataLoader.load(DataLoaderTypes.RATED, { raw: true }) === undefined &&
    !flags.norest &&
    user.checkAvailable(available()) &&
    (platform.canReview() || !!findRatePage())
  );
}
