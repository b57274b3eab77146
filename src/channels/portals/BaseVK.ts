/*
 * Holds what VK's variants have in common: who plays, friends, requests, posts and reports of
 * progress. The player's id and key are read from the page's address, and subclasses supply the
 * kit, the way to call the network's methods and the request to a single friend. Answers come back
 * as a code with optional data, and the lists of friends are put together from two such calls.
 */
import { isStaging } from '../../boot/address.ts';
import { portals } from '../../boot/config/portals.ts';
import { host } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  Activity,
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { askInTurn } from './askInTurn.ts';
import { type ApiCallback, type Identity, PortalSocial, sign } from './PortalSocial.ts';
import { createPersonReader, listOf } from './readPerson.ts';
import { VkPromo } from './VkPromo.ts';

export const API_VERSION = '5.107';
const APP_PAGE = 'https://vk.com/app';

export const formatUserData = createPersonReader({
  id: 'id',
  names: ['first_name', 'last_name'],
  picture: 'photo_200',
  noPicture: /camera_200\.png/,
});

/** The network's numbers of what players are proud of, by the levels reached. */
const MISSIONS: Readonly<Record<number, number>> = {
  ...{ 1: 3, 2: 4, 3: 5, 4: 6, 5: 7, 6: 8, 10: 9, 20: 10, 50: 11, 100: 12, 150: 13, 200: 14 },
  ...{ 300: 15, 500: 16, 750: 17, 1000: 18, 1500: 19, 2000: 20 },
};
const LEVEL_ACTIVITY = 1;
const SCORE_ACTIVITY = 2;

/** VK, in a browser or in an app. The page's address says who plays. */
export abstract class BaseVK<Kit> extends PortalSocial<Kit> {
  override readonly maxInviteRandomFriends = 1;
  /**
   * VkPromo receives this object while it is still being built. Fields of subclasses are not set
   * by then, so its constructor cannot rely on them.
   */
  override readonly promotion = new VkPromo(this);
  protected readonly friendsQuery: object = { count: 1000, fields: 'photo_200' };

  protected override identify(): Identity {
    const { viewer_id: id, auth_key: key } = this.address;
    return { id, token: sign('VK_', key) };
  }

  protected override init(done: () => void): void {
    // On staging, a viewer who is not listed gets the notice, and done is never called, so the
    // start ends there.
    if (isStaging() && !portals.vk.debugUsers.includes(this.address.viewer_id ?? '')) this.closePage();
    else this.initKit(done);
  }

  protected abstract initKit(done: () => void): void;

  /** Test versions are for testers alone: the game does not go on. */
  private closePage(): void {
    this.holdForPlayer();
    const notice = document.createElement('div');
    notice.textContent = 'приложение не доступно';
    notice.style.cssText = 'position: fixed; inset: 0; z-index: 1000; padding: 24px; background: #fff';
    document.body.append(notice);
  }

  abstract override api(method: string, parameters?: object, callback?: ApiCallback): void;

  protected abstract requestToOne(id: string, data: SocialRequest, callback: ResultCallback): void;

  /** A request to several friends has succeeded when most of them accept it. */
  override request(data: SocialRequest, callback?: ResultCallback): void {
    const { to } = data;
    // The friends who were reached must be more than half, rounded down: 3 of 4, 3 of 5, or 1 of
    // 1. An empty list counts as cancelled, because 0 is not more than 0.
    askInTurn(
      to,
      (id, answer) => this.requestToOne(id, data, answer),
      (reached) =>
        callback?.(reached.length > Math.floor(to.length / 2) ? CODE_SUCCEED : CODE_CANCELLED, reached),
    );
  }

  protected post(
    method: string,
    { description, vk = portals.vk.attachment }: ShareData,
    callback?: ResultCallback,
  ): void {
    // The portal's attachment stands in only when the caller gives none. If there is still nothing
    // to attach, the error is thrown apart from this call, and the callback is told of the failure
    // so that nobody waits.
    if (!vk) {
      throwAsync('No vk data to share!');
      callback?.(CODE_FAILED);
      return;
    }
    const { url, appId } = mirvane.config.vk!;
    const post = { message: `${description}\n${url}`, attachments: `${vk},${APP_PAGE}${appId}` };
    mirvane.platform.exitFullscreen(() => this.api(method, post, (code) => callback?.(code)));
  }

  override listFriends(callback: FriendsCallback): void {
    this.listFriendsByApp(true, callback);
  }

  protected listFriendsByApp(isInApp: boolean, callback: FriendsCallback): void {
    // The first call gives only the ids of friends who have the game, the second the friends
    // themselves. Both are needed to split them, so a failure of either ends with an empty list.
    this.api('friends.getAppUsers', {}, (code, ids) => {
      if (code !== CODE_SUCCEED || !Array.isArray(ids)) {
        callback(CODE_FAILED, []);
        return;
      }
      this.api('friends.get', this.friendsQuery, (code, answer) => {
        // The ids are turned into text because they are compared with the text ids of the
        // formatted users. Numbers would never match.
        if (code !== CODE_SUCCEED || !isRecord(answer)) callback(CODE_FAILED, []);
        else callback(CODE_SUCCEED, prepareFriendsData(listOf(answer.items), ids.map(String), isInApp));
      });
    });
  }

  /** Of level games: a milestone, or else the level or what was reached there. */
  override sendActivity(kind: Activity, { levelNo, score }: Record<string, string | number>): void {
    if (kind !== Activity.LVL_PASSED) return;
    // Reaching 10 sends activity 9 with the value 0. Reaching 11 is no milestone: with a score,
    // half of the cases send activity 2 and the score, the others activity 1 and the level.
    // Without a score it is always the level.
    const milestone = MISSIONS[mirvane.user.getHumanReadableNumber()];
    const tellsScore = !milestone && score !== undefined && host.random() >= 0.5;
    const query = new URLSearchParams({
      user_id: this.getUserID() ?? '',
      activity_id: String(milestone ?? (tellsScore ? SCORE_ACTIVITY : LEVEL_ACTIVITY)),
      value: String(milestone ? 0 : tellsScore ? score : levelNo),
      v: API_VERSION,
    });
    mirvane.restClient.get(`/vkappevents?${query}`);
  }
}

/** Of all friends those who have the game, or those who have not. */
function prepareFriendsData(
  users: readonly unknown[],
  appIds: readonly string[],
  isInApp: boolean,
): SocialUser[] {
  // Deactivated accounts are dropped before formatting. With friends 1, 2 and 3 and the game's id
  // list holding 2, isInApp gives friend 2, and its opposite gives 1 and 3.
  return users
    .filter((user) => isRecord(user) && !('deactivated' in user))
    .map(formatUserData)
    .filter(({ id }) => appIds.includes(id) === isInApp);
}
