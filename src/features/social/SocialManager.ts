/*
 * Picks the social network and carries out what follows from its sign-in events. A login compares
 * the network's id with the current one: a temporary or device id gives way to it, while a
 * different account either causes a clean reload or is switched to in place. The refreshes after a
 * login wait until everything is initialized, and the profile they request arrives in
 * onLoadUserInfo. All state is shared through mirvane, so its social, user and platform must be
 * set before onLogin runs.
 */
import { logEvent } from '../../boot/logEvent.ts';
import { host } from '../../engine/host.ts';
import { PlainText } from '../../engine/text/PlainText.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { NoSocial } from './NoSocial.ts';
import type { Social, SocialUser } from './Social.ts';

const NAME_LENGTH = 50;
const WELCOME_DELAY = 1000;

/** What kits give as an id when they know nobody, also behind an adapter's own prefix. */
const NO_IDENTITY = /^__|^([A-Za-z]+_)*(undefined|null|NaN|0?)$/;

/** Chooses the social network, and does what a sign-in leads to. */
export const SocialManager = {
  create(): Social {
    const { channel, flags } = mirvane;
    // The flag wins before the channel is asked. A channel without a social factory also ends in
    // NoSocial.
    if (flags.nosocial) return new NoSocial();
    return channel.social?.() ?? new NoSocial();
  },

  /** The network has signed the player in. Answers whether it really knows the player. */
  onLogin(): boolean {
    const { social, user, platform } = mirvane;
    const id = social.getUserID() ?? '';
    // Refuses "undefined", "fb_null" or "fb_0", but lets "fb_10" pass, because the zero must be
    // all that follows the prefix.
    if (NO_IDENTITY.test(id)) {
      // Taking it for another account would delete the player's progress.
      throwAsync('Login without an identity');
      return false;
    }
    if (user.haveTmpId() || user.id === platform.getDeviceId()) {
      retireId(user.id, id);
    } else if (user.id !== id) {
      console.log(`second login! old - ${user.id}, new - ${id}`);
      logEvent('second_login');
      if (platform.traits.canReload) {
        DataLoader.cleanAndReload(social.getSignInRecord?.());
        return true;
      }
      // Without a reload the running game keeps its objects, so each holder of the old account's
      // data is told separately, after the id has changed.
      user.setId(id);
      mirvane.payments.ledger.forgetPayer();
      mirvane.synchronizer?.reset();
      mirvane.localPushes.onIdChanged();
      mirvane.userClan?.load();
    }
    // Reached with a replaced id, a switched account, or the same id as before; only the reload
    // skips it.
    DataLoader.processSaveQueue();
    social.deleteAllRequests();
    mirvane.synchronizer?.syncWhenReady();
    mirvane.whenAllInitialized(SocialManager.onLoginRefreshes);
    return true;
  },

  onFailedLogin(): void {
    mirvane.notification.create('SocialManager.FailedLogging');
  },

  onLoginRefreshes(): void {
    if (mirvane.platform.traits.signIn !== 'portal') mirvane.notification.create('SocialManager.Connected');
    mirvane.social.aboutMe(SocialManager.onLoadUserInfo);
    mirvane.localPushes.initSender();
    mirvane.user.calcIdfa();
    mirvane.friends?.reload();
    mirvane.invitalbleFriends?.reload();
  },

  onLoadUserInfo(person: SocialUser): void {
    const { friends, info, flags } = mirvane;
    friends?.updatePlayerInfo(person);
    if (person.currency) mirvane.shopCurrency?.adopt(person.currency.user_currency);
    const { first_name: firstName, name } = person;
    if (firstName && !flags.nologin)
      host.setTimeout(() => {
        const toReplace = { userName: new PlainText(firstName) };
        const image = friends?.createPlayerAvatar();
        mirvane.notification.create('SocialManager.Welcome', { toReplace, image });
      }, WELCOME_DELAY);
    if (name) info?.setKeyValue('name', name.slice(0, NAME_LENGTH));
    const avatar = person.picture?.data.url;
    if (avatar) info?.setKeyValue('avatar', avatar);
    mirvane.periodicBonus?.refreshItems();
  },
};

/** The network's id takes the place of the one that the game made up. */
function retireId(old: string, id: string): void {
  // Nothing waits for the answer: the id changes here even if the server cannot be reached, and
  // both callbacks only log.
  mirvane.restClient.post(
    `/users/off/${encodeURIComponent(old)}`,
    { newId: id },
    () => console.log('Success marked off: ', old, id),
    () => console.log('Failed marking off: ', old, id),
  );
  mirvane.user.setLoggedIn(host.now());
  mirvane.user.setId(id);
  mirvane.synchronizer?.reset();
  mirvane.info.onChangeUserId();
  mirvane.localPushes.onIdChanged();
  // The parameter still holds the previous id, although user.id was overwritten above.
  mirvane.userClan?.changeUserId(old, id);
}
