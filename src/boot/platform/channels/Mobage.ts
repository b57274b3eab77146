import { Platform } from '../Platform.ts';

/** Mobage in a browser. */
export class Mobage extends Platform {
  static override readonly source = 'mbga';
  static override readonly storagePrefix = '_mbga';
  static override readonly playerPrefix = 'mb_';
  static override readonly languages = ['ja'];
  static override readonly pushes = 'server';

  override readonly pageHeight = 860;

  override isFullscreenAvailable(): boolean {
    return false;
  }
}
