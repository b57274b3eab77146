/*
 * Gives the Android channels their common traits and passes review, invitation and referrer
 * requests to plugins on the page. Subclasses spread the shared traits into their own table and
 * add the rest. A review runs in two halves: requestReview stores a listener and calls the plugin,
 * and onRequestReview later hands the answer to that listener.
 */
import { logEvent } from '../../logEvent.ts';
import { page } from '../kits.ts';
import type { ChannelOptions, InvitationData } from '../Platform.ts';
import type { Traits } from '../Traits.ts';
import { NativeApp } from './NativeApp.ts';

/** What all Android apps share. */
export abstract class AndroidBase extends NativeApp {
  /** What each of them says the same. */
  static readonly shared = {
    playerPrefix: '',
    minFrameSize: 150,
    files: 'app',
    canReload: false,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    isForPassersBy: false,
    likeButtons: 'none',
    rewardsVisits: true,
    sellsChances: true,
    priceShare: 1,
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    hasOnlyOwnAdverts: false,
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
  } satisfies Partial<Traits>;

  private reviewListener: ((result: unknown) => void) | undefined;

  override canReview(): boolean {
    return page.ReviewPlugin !== undefined;
  }

  /**
   * The listener is stored before the plugin is called, so even an immediate answer finds it. An
   * answer of 'ok' is logged as native_review_ok.
   */
  override requestReview(): void {
    this.reviewListener = (result) => logEvent(`native_review_${result}`);
    console.log('Android Review - start');
    page.ReviewPlugin?.requestReview();
  }

  /** The app's answer. */
  onRequestReview(result: unknown): void {
    console.log(`Android Review - finish, result - ${result}`);
    // Taken out before the call, so a second answer to the same request is printed but not logged
    // again.
    const listener = this.reviewListener;
    this.reviewListener = undefined;
    listener?.(result);
  }

  protected override sendInvitation({ title, message }: InvitationData, link: string): void {
    page.MessagesPlugin?.sendMessageAllVariants(JSON.stringify({ title, message, link }));
  }

  /** The app answers later, with the referrer of the installation. */
  override calcChannel(options: ChannelOptions = {}): string {
    // If the plugin or its method is absent, nothing is asked.
    if (options.isNewUser) page.AdverstingPlugin?.getInstallReferrer?.();
    return '';
  }
}
