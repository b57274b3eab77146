import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ShareData,
  Social,
  type SocialUser,
} from '../../features/social/Social.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import type { GraphMethod } from './FacebookAgent.ts';

export type GraphCallback = (code: number, response: unknown) => void;

const MAX_PAGE = 20;
/** The person's account is gone. */
const USERS_BLACK_LIST_ERROR_CODES = [100];
/** The player has closed a dialogue. */
const FACEBOOK_CANCEL_DIALOG = 4201;
/** These games also ask who the player's friends are. */
const GAMES_WITH_FRIENDS = [
  ...['brastow', 'quendal', 'taldric', 'morvish', 'varnoth'],
  ...['plenwick', 'kepsile', 'hollisk', 'dustane', 'lumiset'],
];

const FRIENDS = '/me/friends?fields=first_name,id,picture.type(large)';
const PROFILE = 'fields=currency,first_name,name,picture.type(large)';

interface GraphPage {
  data?: unknown;
  paging?: { next?: string; cursors?: { after?: string } };
}

/** What Facebook offers in the same way on web pages and in apps. */
export abstract class BaseFB extends Social {
  override readonly cancelCodes: readonly number[] = [CODE_CANCELLED, FACEBOOK_CANCEL_DIALOG];

  /** What the player is asked to share when he signs in. */
  protected getPermissions(): string {
    const withFriends = GAMES_WITH_FRIENDS.includes(mirvane.config.name);
    return withFriends ? 'public_profile,user_friends' : 'public_profile';
  }

  /** Asks the Graph. Who has not signed in is refused. */
  abstract override api(path: string, method: GraphMethod, callback?: GraphCallback): void;

  /** A list as far as it can be had: an error ends it, but what was there before it counts. */
  protected loadPages(path: string, callback: FriendsCallback): void {
    const people: SocialUser[] = [];
    const load = (page: number, after: string) =>
      this.api(`${path}&limit=100${after}`, 'get', (code, response) => {
        const { data, paging } = (isRecord(response) ? response : {}) as GraphPage;
        if (code === CODE_SUCCEED && Array.isArray(data)) people.push(...data);
        const next = paging?.next && paging.cursors?.after;
        if (code !== CODE_SUCCEED && people.length === 0) callback(code);
        else if (code === CODE_SUCCEED && next && page < MAX_PAGE)
          load(page + 1, `&after=${encodeURIComponent(next)}`);
        else callback(CODE_SUCCEED, people);
      });
    load(1, '');
  }

  override listFriends(callback: FriendsCallback): void {
    this.loadPages(FRIENDS, callback);
  }

  override aboutUser(
    id: string,
    callback: (user: SocialUser) => void,
    onFailure?: (code: number, response: unknown) => void,
  ): void {
    this.api(`/${encodeURIComponent(id)}/?${PROFILE}`, 'get', (code, response) => {
      if (code === CODE_SUCCEED && isRecord(response)) {
        callback(response as unknown as SocialUser);
        return;
      }
      onFailure?.(code, response);
      if (USERS_BLACK_LIST_ERROR_CODES.includes(code))
        mirvane.restClient.post(`/users/blacklist/add/${encodeURIComponent(id)}`, { code, data: response });
    });
  }

  /** Facebook shows what stands on this page of the server. */
  protected getShareDialogLink({ name, description, picture }: ShareData): string {
    const { deployment = '', restApiURL } = mirvane.config;
    const query = new URLSearchParams({ name, description, picture: deployment + picture });
    return `${deployment}${restApiURL}/share/?${query}`;
  }

  /** Facebook keeps requests until they are deleted. By now the player has answered them, or never will. */
  override deleteAllRequests(): void {
    this.api('me/apprequests', 'get', (code, response) => {
      const { data } = (isRecord(response) ? response : {}) as GraphPage;
      if (code !== CODE_SUCCEED || !Array.isArray(data)) return;
      for (const request of data) if (isRecord(request)) this.api(String(request.id), 'delete');
    });
  }
}
