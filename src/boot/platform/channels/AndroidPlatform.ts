/*
 * Lays the traits of the main store's app over the shared Android ones and inherits all its
 * behaviour, including the review check. Compared with the Amazon channel it adds the myTarget
 * advert kit and the facebookPurchases listener, and it names 'ru' in storeClosedFor.
 */
import type { Traits } from '../Traits.ts';
import { AndroidBase } from './AndroidBase.ts';

/** The Android app of the main store. */
export class AndroidPlatform extends AndroidBase {
  static override readonly source = 'android';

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
    hasCommunity: true,
    hasAbout: true,
    storeLinks: 'beside',
    sells: 'goods',
    canLeaveStore: true,
    store: 'google',
    storeClosedFor: 'ru',
    subscription: 'store',
    livesOnAdverts: false,
    advertKits: ['adMob', 'myTarget'],
    listeners: ['game', 'firebase', 'facebook', 'facebookPurchases', 'unity'],
    adjust: 'shared',
  };
}
