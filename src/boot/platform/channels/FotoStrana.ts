/*
 * Sets the source name, storage prefix, Russian language and a wider minimum frame.
 */
import { Platform } from '../Platform.ts';

export class FotoStrana extends Platform {
  static override readonly source = 'fotostrana';
  static override readonly storagePrefix = '_FS';
  static override readonly languages = ['ru'];

  override readonly minFrameSize = 350;
}
