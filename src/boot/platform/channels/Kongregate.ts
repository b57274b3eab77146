import { Platform } from '../Platform.ts';

export class Kongregate extends Platform {
  static override readonly source = 'kongregate';
  static override readonly storagePrefix = '_kongregate';

  override isFullscreenAvailable(): boolean {
    return false;
  }
}
