/*
 * Sets up the RuStore app as a variant of AndroidBase that sells nothing and lives on adverts from
 * the myTarget kit.
 */
import type { Traits } from '../Traits.ts';
import { AndroidBase } from './AndroidBase.ts';

/** The Android app from RuStore. */
export class Rustore extends AndroidBase {
  static override readonly source = 'rustore';

  /**
   * Later keys win over the spread, so a trait that is missing here is decided in AndroidBase, and
   * a change there reaches this app too.
   */
  static readonly traits: Traits = {
    ...AndroidBase.shared,
    storagePrefix: '_nosocial',
    languages: ['ru'],
    pushes: 'android',
    server: 'deployment',
    soundFromApp: true,
    accounts: 'none',
    signIn: 'none',
    canAskFriends: false,
    canShare: false,
    helpDesk: 'open',
    hasCommunity: false,
    hasAbout: false,
    storeLinks: 'atEnd',
    sells: 'nothing',
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'server',
    livesOnAdverts: true,
    advertKits: ['myTarget'],
    listeners: [],
    adjust: 'none',
  };
}
