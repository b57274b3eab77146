/*
 * Fits the game to Yandex Games, where reminders depend on the game's name and reviews go through
 * the portal's kit. Whether a review is possible is asked of the social layer, while the request
 * itself goes to the kit object on the page. Player ids in an older spelling are turned into the
 * present one.
 */
import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { page } from '../kits.ts';
import { Platform, type PushSender } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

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

  static readonly traits: Traits = {
    storagePrefix: '_yandex',
    languages: ['ru'],
    playerPrefix: 'ya_',
    pushes: undefined,
    minFrameSize: 150,
    server: 'deployment',
    files: 'server',
    canReload: false,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: false,
    canShare: false,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'atEnd',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 20 / 75,
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'server',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  /**
   * Names are compared whole, so "drovane" gets the server as its sender, but "drovane_debug"
   * would get none.
   */
  override pushSender(): PushSender | undefined {
    return REMINDING.includes(mirvane.config.name) ? 'server' : undefined;
  }

  /** Its server does not know the character that once stood in the place of slashes. */
  override renewId(id: string): string {
    // Each tilde is replaced, not just the first: "ab~c~d" becomes "ab/c/d". An id without one
    // comes back unchanged, so renewing twice does no harm.
    const plain = id.replaceAll('~', '/');
    console.log(`replace ya id ${id} -> ${plain}`);
    return plain;
  }

  override canReview(): boolean {
    // A social layer without this method counts as one that can't review.
    return mirvane.social.canReviewGame?.() ?? false;
  }

  override requestReview(): void {
    // Without the kit object the whole chain is skipped, with neither an event nor a message.
    // Otherwise the outcome becomes part of the event's name, such as "social_review_true", and a
    // rejected request is only written to the console.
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
