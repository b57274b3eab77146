import { mirvane } from '../../mirvane.ts';
import { Amazon } from './channels/Amazon.ts';
import { AndroidPlatform } from './channels/AndroidPlatform.ts';
import { Draugiem } from './channels/Draugiem.ts';
import { GDCom } from './channels/GDCom.ts';
import { Instant } from './channels/Instant.ts';
import { IOS } from './channels/IOS.ts';
import { IOSCh } from './channels/IOSCh.ts';
import { MacOS } from './channels/MacOS.ts';
import { Microsoft } from './channels/Microsoft.ts';
import { Mobage } from './channels/Mobage.ts';
import { Mygames } from './channels/Mygames.ts';
import { Playable } from './channels/Playable.ts';
import { Plinga } from './channels/Plinga.ts';
import { Ravave } from './channels/Ravave.ts';
import { Rustore } from './channels/Rustore.ts';
import { SPMobage } from './channels/SPMobage.ts';
import { Xsolla } from './channels/Xsolla.ts';
import { Yandex } from './channels/Yandex.ts';
import { Zezeze } from './channels/Zezeze.ts';
import type { PlatformClass } from './Platform.ts';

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
    const on = (...platforms: PlatformClass[]) => mirvane.platform.oneOf(...platforms);
    this.norest = on(Zezeze, Ravave, Playable);
    this.noLogEvents = on(Zezeze, Ravave, Rustore, Playable);
    this.noviral = on(
      Zezeze,
      GDCom,
      Plinga,
      Ravave,
      Rustore,
      IOSCh,
      Xsolla,
      Playable,
      Yandex,
      Microsoft,
      MacOS,
      Mygames,
    );
    this.noshares = on(
      AndroidPlatform,
      Amazon,
      IOS,
      Ravave,
      Plinga,
      Rustore,
      SPMobage,
      IOSCh,
      Playable,
      Yandex,
      Microsoft,
      MacOS,
      Draugiem,
      Xsolla,
    );
    this.videoAdsMainMonetization = on(GDCom, Rustore, IOSCh);
    this.nofirebase = on(Ravave, Rustore, IOSCh, Playable, Microsoft, Mygames);
    this.noadjust = on(Ravave, Rustore, Playable, MacOS, Mygames);
    this.nofacebookevents = on(Ravave, Rustore, IOSCh, Playable, Microsoft, MacOS, Mygames);
    this.nosocial = on(Ravave, Rustore, Zezeze, IOSCh, Playable, GDCom);
    this.nologin = this.nosocial || Boolean(mirvane.config.nologin);
    this.softCurrencyRealProduct = on(Mobage, SPMobage);
  }

  /** Adds what follows from the player. It only ever sets switches; `reset` clears them. */
  update(): void {
    const { payments, paymentsHistory, user, platform, config } = mirvane;
    if (!payments.isAvailable()) this.videoAdsMainMonetization = true;
    if (paymentsHistory.isPayer() || user.getProgress() < Flags.MIN_PROGRESS_VIRAL_ADS) this.stopViral();
    if (!this.noviral && platform.oneOf(Instant) && config.platform === Instant.PLATFORM_WEB)
      this.stopViral();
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
