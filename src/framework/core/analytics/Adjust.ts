/*
 * Starts the Adjust plugin that the surrounding app puts on the page and passes it events and
 * purchases, each under a token from the configuration. Whether there is an instance at all is
 * settled in create, so callers must expect undefined. A name without a token is dropped silently.
 */
import type { AdjustSettings } from '../../../boot/config/operator.ts';
import { system } from '../../../boot/native/system.ts';
import { page } from '../../../boot/platform/kits.ts';
import { mirvane } from '../../../mirvane.ts';

/** Tells the service that measures advertising which players it has brought are worth it. */
export class Adjust {
  private constructor(private readonly settings: Partial<AdjustSettings>) {
    const { debugMode } = mirvane.config;
    page.AdjustPlugin?.init(
      settings.token!,
      debugMode ? 'sandbox' : 'production',
      debugMode ? 'VERBOSE' : 'ERROR',
    );
  }

  /** Only for apps that have the service and an account there. */
  static create(): Adjust | undefined {
    const { config, flags, platform } = mirvane;
    const section = (config as unknown as Record<string, { adjust?: Partial<AdjustSettings> } | undefined>)[
      platform.source
    ];
    // A section under the platform's source replaces the general settings as a whole; the two are
    // not merged. Where the trait is 'own', the general ones do not step in either.
    const settings = section?.adjust ?? (platform.traits.adjust === 'own' ? undefined : config.adjust);
    const isThere = system.isNative && page.AdjustPlugin && !flags.noadjust;
    return isThere && settings?.token ? new Adjust(settings) : undefined;
  }

  logEvent(name: string): void {
    const token = this.settings.eventTokens?.[name];
    if (token) page.AdjustPlugin?.logEvent(token);
  }

  logPurchase(orderId: string, amount: number, currency: string): void {
    const { purchaseToken } = this.settings;
    if (purchaseToken) page.AdjustPlugin?.logPurchase(purchaseToken, orderId, amount, currency);
  }
}
