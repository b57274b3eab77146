/*
 * Connects the game to the network OK through a kit that the platform starts and this class merely
 * picks up. Data requests go through call, whose callback the platform wraps. Dialogues go through
 * show, which leaves a listener with the platform under the method's name and translates the raw
 * result into the game's codes. Friends are fetched in two steps: first the ids, then the people
 * behind them in pages.
 */
import { logEvent } from '../../boot/logEvent.ts';
import type { OKPlatform } from '../../boot/platform/channels/OKPlatform.ts';
import { FakeFAPI } from '../../boot/platform/FakeFAPI.ts';
import { type OkCallback, type OkKit, page } from '../../boot/platform/kits.ts';
import { wait } from '../../engine/util/callbacks.ts';
import { splitToBatches, substract } from '../../engine/util/collections.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { getPictureUrl, type Identity, PortalSocial, sign } from './PortalSocial.ts';
import { createPersonReader, listOf } from './readPerson.ts';

/**
 * The word for success both in replies to calls and in results of dialogues.
 */
const OK = 'ok';
const NO_USERS = 'noUsers';
/** So many friends are looked up, and so many of them at once. */
const MOST_FRIENDS = 1000;
const PAGE = 100;

const formatUserData = createPersonReader({
  id: 'uid',
  names: ['first_name', 'last_name'],
  picture: 'pic128x128',
  noPicture: /stub_128x128\.gif|stub\/user/,
});

/**
 * Some replies wrap the ids in a record and some are the bare list: { uids: [1, 2] } and [1, 2]
 * both become ['1', '2'].
 */
const idsOf = (result: unknown) => listOf(isRecord(result) ? result.uids : result).map(String);

/** The network OK, in a browser and on phones. Its platform starts the kit. */
export class OKSocial extends PortalSocial<OkKit> {
  private get platform(): OKPlatform {
    // The cast holds only while the game runs on the OK platform; this class must not be used with
    // another.
    return mirvane.platform as OKPlatform;
  }

  protected override init(done: () => void): void {
    this.platform.whenInitialized('oksocial', () => {
      // The fake kit is treated as none at all. The player then counts as not logged in, and
      // dialogues answer CODE_FAILED instead of going to a fake.
      this.kit = page.FAPI === FakeFAPI ? undefined : page.FAPI;
      done();
    });
  }

  protected override identify(kit: OkKit | undefined): Identity {
    if (!kit) return {};
    const { logged_user_id: id, session_key, auth_sig } = kit.Util.getRequestParameters();
    // Both parts must be there, else sign gives no token and nobody is logged in. A session key
    // 'k' with the signature 's' gives 'OK_k_s'.
    return { id, token: sign('OK_', session_key, auth_sig) };
  }

  private call(method: string, parameters: object, callback: OkCallback): void {
    // Without a kit the callback still runs, at once and with a status that is not OK, so callers
    // need no check of their own.
    if (!this.kit) callback('error', undefined);
    else this.kit.Client.call({ method, ...parameters }, this.platform.createFAPICallback(callback));
  }

  /** What the platform hears of the dialogue, it tells once. */
  private show(
    method: string,
    callback: ResultCallback | undefined,
    open: (ui: OkKit['UI']) => void,
    read: (result: unknown, data: unknown) => Parameters<ResultCallback>,
  ): void {
    this.open(callback, (kit, answer) => {
      // Set before the dialogue opens, so that its result cannot come too early. The method's name
      // is the key, so it has to be the very name of the kit's method that open calls.
      this.platform.listeners.set(method, (result, data) => answer(...read(result, data)));
      open(kit.UI);
    });
  }

  override inviteFriends({ message }: { message: string }, callback?: ResultCallback): void {
    this.show(
      'showInvite',
      callback,
      (ui) => ui.showInvite(message),
      (result, data) => {
        // Tells the player why no dialogue came up. The code returned below still depends on the
        // result alone.
        if (data === NO_USERS) mirvane.notification.create('inviteFriends.noUsers');
        return [result === OK ? CODE_SUCCEED : CODE_CANCELLED];
      },
    );
  }

  override request({ to, message }: SocialRequest, callback?: ResultCallback): void {
    // Ids go out joined by semicolons but come back separated by commas: ['1', '2'] is sent as
    // '1;2', and the answer '1,2' is read as ['1', '2'].
    this.show(
      'showNotification',
      callback,
      (ui) => ui.showNotification(message, '', to.join(';')),
      (result, data) => {
        // Nobody left to ask is no failure: the caller gets success with an empty list. This has
        // to come before the test below, which would call it cancelled.
        if (result === 'error' && data === NO_USERS) return [CODE_SUCCEED, []];
        return result === OK ? [CODE_SUCCEED, String(data).split(',')] : [CODE_CANCELLED];
      },
    );
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    const { name, description: text } = data;
    const images = [{ url: getPictureUrl(data), title: name }];
    // The post is a single block for the game, and the share's name serves as the title of the
    // picture and as the text of the link.
    const media = [{ type: 'app', text, images, actions: [{ text: name, mark: name }] }];
    this.show(
      'postMediatopic',
      callback,
      (ui) => ui.postMediatopic({ media }, true),
      (result) => [result === OK ? CODE_SUCCEED : CODE_CANCELLED],
    );
  }

  // ---- people

  /** The ids that the network names, or nothing. */
  private listIds(method: string, parameters: object, callback: (ids?: string[]) => void): void {
    this.call(method, parameters, (status, result, data) => {
      if (status !== OK) console.log('list friends error: ', data);
      // undefined stands for a failed call and differs from an empty list, which only means that
      // nobody was found. The callers turn undefined into CODE_CANCELLED.
      callback(status === OK ? idsOf(result) : undefined);
    });
  }

  override listFriends(callback: FriendsCallback): void {
    this.listIds('friends.getAppUsers', {}, (players) => {
      if (players) this.loadFriendsPerPage(players, callback);
      else callback(CODE_CANCELLED);
    });
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    // The two lists are fetched one after the other, and a failure of either cancels the whole.
    // Friends 1, 2 and 3 with player 2 leave 1 and 3 to invite.
    this.listIds('friends.get', { sort_type: 'PRESENT' }, (friends) => {
      if (!friends) callback(CODE_CANCELLED);
      else
        this.listIds('friends.getAppUsers', {}, (players) => {
          if (players) this.loadFriendsPerPage(substract(friends, players), callback);
          else callback(CODE_CANCELLED);
        });
    });
  }

  /** What is lost of them is left out. */
  private loadFriendsPerPage(ids: readonly string[], callback: FriendsCallback): void {
    // Cuts the list before splitting it. 250 ids make pages of 100, 100 and 50; of 1500 ids the
    // last 500 are not looked up.
    const pages = splitToBatches(ids.slice(0, MOST_FRIENDS), PAGE);
    const people: SocialUser[] = [];
    const onPage = wait(pages.length, () => callback(CODE_SUCCEED, people));
    // The pages are requested without waiting for one another, so people stand in the order in
    // which the replies arrive, not in that of the ids.
    for (const page of pages)
      this.loadUsers(page, (users = []) => {
        // A failed page brings no users and adds nothing, but it must still be counted below, or
        // the callback would never come.
        people.push(...users);
        onPage();
      });
  }

  protected override loadUsers(
    ids: readonly string[],
    callback: (users?: SocialUser[], error?: unknown) => void,
  ): void {
    // The fields must cover what formatUserData reads: a new field there has to be requested here
    // too.
    const request = { uids: ids.join(','), fields: 'first_name,last_name,uid,pic128x128' };
    this.call('users.getInfo', request, (status, users, data) => {
      // No code goes with the error, so aboutUser reports CODE_CANCELLED.
      if (status === OK) callback(listOf(users).map(formatUserData));
      else callback(undefined, data);
    });
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    this.aboutUser(this.getUserID() ?? '', callback);
  }

  /** Friends read it at the player's name. */
  override setStatus(event: string, status: string): void {
    this.call('sdk.setStatus', { event, status }, (code, _result, data) => {
      const isSet = code === OK;
      const { error_msg, error_code } = isRecord(data) ? data : {};
      // An error is thrown only if the network gave a message or a code for it. Other failures
      // show up just in the event logged below.
      if (!isSet && (error_msg || error_code))
        throwAsync(
          `sdk.setStatus event: '${event}' status: '${status}' error: ${JSON.stringify({ error_msg, error_code })}`,
        );
      logEvent(isSet ? 'set_status_ok' : 'set_status_error');
    });
  }
}
