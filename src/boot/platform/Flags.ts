import { mirvane } from '../../mirvane.ts';
import { hasServer } from './Traits.ts';

/** What the game does without on some channels, or does there alone. */
export class Flags {
  /** No server. */
  norest = false;
  /** No analytics events. */
  noLogEvents = false;
  /** No invitations and no requests to friends. */
  noviral = false;
  noshares = false;
  /** Rewarded videos are the main income. */
  videoAdsMainMonetization = false;
  nofirebase = false;
  noadjust = false;
  nofacebookevents = false;
  /** No social network. */
  nosocial = false;
  /** Nobody is ever asked to sign in. */
  nologin = false;
  /** Packs of soft currency are sold for real money. */
  softCurrencyRealProduct = false;
  /** Scenes follow one another without curtains. */
  noTransitionAnimation = false;
  /** Developers see where a bubble could have stood. */
  declare debugMinimalDialogue?: boolean;

  /** The levels a player must have passed before friends come into play. */
  static get MIN_PROGRESS_VIRAL_ADS(): number {
    return mirvane.config.type === 'merge' ? 3 : 20;
  }

  /** Takes the platform's switches, and later follows the player's payments. */
  start(): this {
    this.init();
    mirvane.whenAllInitialized?.(() => {
      const update = () => this.update();
      mirvane.paymentsHistory.onAddPaymentListeners.set('flags', update);
      mirvane.payments.whenInitialized('flags', update);
    });
    return this;
  }

  init(): void {
    const { accounts, adjust, canAskFriends, canShare, listeners, livesOnAdverts, sells } =
      mirvane.platform.traits;
    this.norest = !hasServer(mirvane.platform.traits);
    this.noLogEvents = !listeners.includes('game');
    this.noviral = !canAskFriends;
    this.noshares = !canShare;
    this.videoAdsMainMonetization = livesOnAdverts;
    this.nofirebase = !listeners.includes('firebase');
    this.noadjust = adjust === 'none';
    this.nofacebookevents = !listeners.includes('facebook');
    this.nosocial = accounts === 'none';
    this.nologin = this.nosocial || Boolean(mirvane.config.nologin);
    this.softCurrencyRealProduct = sells === 'goodsAndCoins';
  }

  /** Adds what follows from the player. It only ever sets switches; `reset` clears them. */
  update(): void {
    const { payments, paymentsHistory, platform, user } = mirvane;
    if (!payments.isAvailable()) this.videoAdsMainMonetization = true;
    // Whoever has paid within the last month is not to be bothered with it.
    if (paymentsHistory.classify() > 0 || user.getProgress() < Flags.MIN_PROGRESS_VIRAL_ADS) this.stopViral();
    if (!this.noviral && !platform.canAskFriends()) this.stopViral();
    if (user.cheater) this.norest = true;
    mirvane.adsLimits.initialize();
  }

  reset(): void {
    this.init();
    this.update();
  }

  private stopViral(): void {
    this.noviral = true;
    mirvane.friendRequests?.deleteFakeRequests();
  }
}
