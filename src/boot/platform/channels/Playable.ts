import { Platform } from '../Platform.ts';

/** A playable advert. */
export class Playable extends Platform {
  static override readonly source = 'playable';
  static override readonly storagePrefix = '_nosocial';
}
