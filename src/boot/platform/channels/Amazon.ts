/*
 * Describes the Amazon channel: its own traits are laid over the ones shared by the Android apps,
 * and review requests are switched off. Invitations and the referrer lookup come unchanged from
 * the base class.
 */
import type { Traits } from '../Traits.ts';
import { AndroidBase } from './AndroidBase.ts';

/** The Android app from the Amazon store, which has no review dialogue. */
export class Amazon extends AndroidBase {
  static override readonly source = 'amazon';

  static readonly traits: Traits = {
    ...AndroidBase.shared,
    storagePrefix: '',
    languages: ['en'],
    pushes: 'android',
    server: 'deployment',
    soundFromApp: true,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: false,
    helpDesk: 'open',
    hasCommunity: false,
    hasAbout: false,
    storeLinks: 'beside',
    sells: 'goods',
    canLeaveStore: false,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'server',
    livesOnAdverts: false,
    advertKits: ['adMob'],
    listeners: ['game', 'firebase', 'facebook', 'unity'],
    adjust: 'own',
  };

  /**
   * Holds even when the page has a ReviewPlugin, which is what the inherited check looks for.
   */
  override canReview(): boolean {
    return false;
  }
}
