import { Platform } from '../Platform.ts';

/** The build for partner portals, without a server. */
export class Zezeze extends Platform {
  static override readonly source = 'zezeze';
  static override readonly storagePrefix = '_nosocial';
}
