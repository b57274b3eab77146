/*
 * Puts a queueing function on the page, loads Facebook's script and counts the first page view.
 * Later events go through whatever function then stands under fbq, and create yields nothing in
 * debug mode or without an id.
 */
import { loadSdk } from '../../../engine/util/page.ts';
import { mirvane } from '../../../mirvane.ts';

type Pixel = ((...call: unknown[]) => void) & { queue?: unknown[][]; callMethod?: Pixel };

const SCRIPT = 'https://connect.facebook.net/en_US/fbevents.js';

/** Counts visits of the web shop for its advertising. Until its script is there, calls wait in a queue. */
export class FbPixel {
  private constructor(id: string) {
    const page = globalThis as { fbq?: Pixel; _fbq?: Pixel };
    const queue: unknown[][] = [];
    // The loaded script sets callMethod, and calls then go straight to it; the queue holds earlier
    // ones in their order.
    const pixel: Pixel = Object.assign(
      (...call: unknown[]) => (pixel.callMethod ? pixel.callMethod(...call) : void queue.push(call)),
      { queue, push: (...call: unknown[]) => pixel(...call), loaded: true, version: '2.0' },
    );
    // A function that is already there is kept.
    page.fbq ??= pixel;
    page._fbq ??= page.fbq;
    loadSdk(SCRIPT);
    page.fbq('init', id);
    page.fbq('track', 'PageView');
  }

  static create(): FbPixel | undefined {
    const { config, platform } = mirvane;
    const isThere =
      platform.traits.listeners.includes('facebookPixel') && config.fbPixelId && !config.debugMode;
    return isThere ? new FbPixel(config.fbPixelId!) : undefined;
  }

  logEvent(name: string, parameters: object): void {
    (globalThis as { fbq?: Pixel }).fbq?.('track', name, parameters);
  }
}
