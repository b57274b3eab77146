import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { page } from '../kits.ts';
import { Platform, type PushSender } from '../Platform.ts';

/** Games whose reminders the portal knows. */
const REMINDING = [
  'drovane',
  'zelvora_debug',
  'brastow_debug',
  'quendal_debug',
  'kepsile_debug',
  'sornel_debug',
];

/** Yandex Games. */
export class Yandex extends Platform {
  static override readonly source = 'yandex';
  static override readonly storagePrefix = '_yandex';
  static override readonly playerPrefix = 'ya_';
  static override readonly languages = ['ru'];

  override pushSender(): PushSender | undefined {
    return REMINDING.includes(mirvane.config.name) ? 'server' : undefined;
  }

  override canReview(): boolean {
    return mirvane.social.canReviewGame?.() ?? false;
  }

  override requestReview(): void {
    page.ysdk?.feedback
      .requestReview()
      .then(({ feedbackSent }) => logEvent(`social_review_${feedbackSent}`))
      .catch((error: unknown) => console.log('Yandex review failed', error));
  }

  override isFullscreenAvailable(): boolean {
    return false;
  }

  override needWindowForLogin(): boolean {
    return true;
  }
}
