import { Platform } from '../Platform.ts';

/** Mobage on phones. */
export class SPMobage extends Platform {
  static override readonly source = 'sp_mbga';
  static override readonly storagePrefix = '_sp_mbga';
  static override readonly playerPrefix = 'mb_';
  static override readonly languages = ['ja'];
}
