/*
 * Lays the traits for Google Play Games over the shared Android ones and inherits all its
 * behaviour. Unlike the phone apps of the Android family, it has no pushes, no advert kits and no
 * sound from the app, and it can share.
 */
import type { Traits } from '../Traits.ts';
import { AndroidBase } from './AndroidBase.ts';

/** Google Play Games on a computer. */
export class GPG extends AndroidBase {
  static override readonly source = 'gpg';

  static readonly traits: Traits = {
    ...AndroidBase.shared,
    storagePrefix: '',
    languages: ['en'],
    pushes: undefined,
    server: 'deployment',
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: true,
    helpDesk: 'open',
    hasCommunity: true,
    hasAbout: false,
    storeLinks: 'beside',
    sells: 'goods',
    canLeaveStore: true,
    store: 'google',
    storeClosedFor: undefined,
    subscription: 'server',
    livesOnAdverts: false,
    advertKits: [],
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'own',
  };
}
