/*
 * Describes an Android app without accounts or sales by laying its own traits over those that
 * AndroidBase shares.
 */
import type { Traits } from '../Traits.ts';
import { AndroidBase } from './AndroidBase.ts';

/** The Android app without a server and a social network. */
export class Ravave extends AndroidBase {
  static override readonly source = 'ravave';

  /**
   * The spread has to stay first: keys written after it replace shared ones of the same name, and
   * keys not listed keep the shared value.
   */
  static readonly traits: Traits = {
    ...AndroidBase.shared,
    storagePrefix: '_nosocial',
    languages: ['en'],
    pushes: 'android',
    server: 'reports',
    soundFromApp: true,
    accounts: 'none',
    signIn: 'none',
    canAskFriends: false,
    canShare: false,
    helpDesk: 'none',
    hasCommunity: false,
    hasAbout: false,
    storeLinks: 'atEnd',
    sells: 'nothing',
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'server',
    livesOnAdverts: false,
    advertKits: [],
    listeners: [],
    adjust: 'none',
  };
}
