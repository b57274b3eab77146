import { Platform } from '../Platform.ts';

/** The site with its own sign-in. */
export class Xsolla extends Platform {
  static override readonly source = 'xsolla';
  static override readonly storagePrefix = '_xsolla';

  override needWindowForLogin(): boolean {
    return true;
  }
}
