/*
 * Adapts the OK channel to phones, where shortcuts and rating dialogues are offered on Android
 * only. Both requests work alike: a listener is stored under the method's name, then the kit is
 * told to show that dialogue.
 */
import { mirvane } from '../../../mirvane.ts';
import { isOkApp } from '../../address.ts';
import { logEvent } from '../../logEvent.ts';
import type { Traits } from '../Traits.ts';
import { OKPlatform } from './OKPlatform.ts';

/** OK on phones. */
export class MobileOK extends OKPlatform {
  static override readonly source = 'mobile_ok';

  static override readonly traits: Traits = {
    ...OKPlatform.traits,
    languages: ['ru'],
    asksToTurn: true,
    rebuildsUnturned: false,
  };

  override readonly subscriptionSource = 'web_ok';

  /**
   * Read from the request parameters that OK passes to the page, not from the browser.
   */
  isAndroid(): boolean {
    return this.kit.Util.getRequestParameters().mob_platform === 'android';
  }

  /** The phone settles the size. */
  override updateSize(): void {}

  override canCreateShortcut(): boolean {
    const { dataLoader } = mirvane;
    return this.isAndroid() && !dataLoader.load(dataLoader.types.SHORTCUT_CREATED);
  }

  override createShortcut(callback?: (result: unknown, data: unknown) => void): void {
    // Stored before the dialogue is opened, so the answer finds it. The callback hears any result,
    // but only 'ok' saves the mark that stops further offers.
    this.listeners.set('requestDesktopIcon', (result, data) => {
      console.log(result, data);
      callback?.(result, data);
      const { dataLoader } = mirvane;
      if (result === 'ok') dataLoader.save(dataLoader.types.SHORTCUT_CREATED, 1);
    });
    this.kit.invokeUIMethod('requestDesktopIcon');
  }

  override canReview(): boolean {
    return this.isAndroid();
  }

  override requestReview(): void {
    this.listeners.set('showRatingDialog', (result) => logEvent(`social_review_${result}`));
    this.kit.invokeUIMethod('showRatingDialog');
  }

  /**
   * Needs both: a page outside the OK app, and a full-screen method found by getFullscreener.
   */
  override isFullscreenAvailable(): boolean {
    return !isOkApp() && this.getFullscreener() !== undefined;
  }
}
