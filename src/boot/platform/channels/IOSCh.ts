import { Platform } from '../Platform.ts';

/** The iOS app of the Chinese store. */
export class IOSCh extends Platform {
  static override readonly source = 'ios_ch';
  static override readonly storagePrefix = '_nosocial';
}
