import { director } from '../../../engine/Director.ts';
import { page } from '../kits.ts';
import { Platform } from '../Platform.ts';

export class Plinga extends Platform {
  static override readonly source = 'plng';
  static override readonly storagePrefix = '_plinga';

  protected override init(done: () => void): void {
    page.plingaPause = () => director.pause();
    page.plingaResume = () => director.resume();
    done();
  }

  override isFullscreenAvailable(): boolean {
    return false;
  }
}
