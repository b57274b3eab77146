import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { page } from '../kits.ts';
import { Platform } from '../Platform.ts';

/** The Mygames desktop launcher. */
export class Mygames extends Platform {
  static override readonly source = 'mygames';
  static override readonly languages = ['ru'];

  override canReview(): boolean {
    return true;
  }

  override requestReview(): void {
    page.mygamesClient?.showReview(mirvane.config.mygames?.gcId);
    logEvent('social_review_true');
  }

  override isFullscreenAvailable(): boolean {
    return this.getFullscreener() !== undefined;
  }
}
