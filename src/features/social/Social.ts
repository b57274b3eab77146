import { logEvent } from '../../boot/logEvent.ts';
import type { InvitationData } from '../../boot/platform/Platform.ts';
import { Readiness } from '../../boot/platform/Readiness.ts';
import { once } from '../../engine/util/callbacks.ts';
import { toArray } from '../../engine/util/collections.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';

export const CODE_SUCCEED = 0;
export const CODE_FAILED = 1;
export const CODE_CANCELLED = 2;

/** A person as every network hands one over. */
export interface SocialUser {
  id: string;
  name?: string;
  first_name?: string;
  /** Without an address the network has only a stub picture. */
  picture?: { data: { url?: string } };
  currency?: { user_currency: string };
}

/** A result code: one of the three above, or a network's own. Whoever asks takes the first answer alone. */
export type ResultCallback = (code: number, reached?: string[]) => void;
export type FriendsCallback = (code: number, friends?: SocialUser[]) => void;

export interface SocialRequest {
  to: string[];
  message: string;
  title: string;
  /** The path of a picture that goes with it, where the network shows one. */
  image?: string;
}

export interface ShareData {
  name: string;
  description: string;
  picture: string;
  vk?: string;
}

export interface LoginOptions {
  /** The network that the player chose among several. */
  source?: string;
  /** Ask in the sign-in window first. */
  withWindow?: boolean;
  /** The window then says what went wrong the last time. */
  errorMessage?: string;
}

export enum Activity {
  LVL_PASSED,
  DAILY_TASK,
}

/** How often an activity is posted, and the texts to pick from. */
export const ACTIVITIES_CONFIG: Record<
  Activity,
  { probability: number; messages: [title: string, body: string][] }
> = {
  [Activity.LVL_PASSED]: {
    probability: 0.25,
    messages: [
      ['Activity.PassLevel.title', 'Activity.PassLevel.body1'],
      ['Activity.PassLevel.title', 'Activity.PassLevel.body2'],
      ['Activity.PassLevel.title', 'Activity.PassLevel.body3'],
    ],
  },
  [Activity.DAILY_TASK]: {
    probability: 0.5,
    messages: [
      ['Activity.DailyTask.title', 'Activity.DailyTask.body1'],
      ['Activity.DailyTask.title', 'Activity.DailyTask.body2'],
    ],
  },
};

function none(): void {}

/**
 * The social network that the game runs in. Adapters override what their network offers; everything else keeps the
 * defaults here, which do nothing. Some features look whether an operation was overridden at all.
 */
export class Social extends Readiness {
  /** Codes by which the player declined; they are no errors. */
  readonly cancelCodes: readonly number[] = [CODE_CANCELLED];
  /** How many friends one request may reach. */
  readonly maxInviteRandomFriends: number = 10;
  /** How many of them the player may choose for one request. */
  readonly maxSelectedFriends: number = 10;

  getSuggestedLanguage(): string | undefined {
    return undefined;
  }

  isLoggedIn(): boolean {
    return false;
  }

  getUserID(): string | undefined {
    return undefined;
  }

  /** By it the back-end checks the player. */
  getAccessToken(): string | undefined {
    return undefined;
  }

  login(_onSuccess?: () => void, _onFailure?: () => void, _options?: LoginOptions): void {}

  inviteFriends(_data: InvitationData, _callback?: ResultCallback): void {}

  /** Only networks that invite override `inviteFriends`. */
  canInviteFriends(): boolean {
    return this.inviteFriends !== Social.prototype.inviteFriends;
  }

  request(_data: SocialRequest, _callback?: ResultCallback): void {}

  shareDialog(_data: ShareData, _callback?: ResultCallback): void {}

  /** Whoever offers to post waits for an answer. */
  canShare(): boolean {
    return this.shareDialog !== Social.prototype.shareDialog;
  }

  /** Friends who play the game. */
  listFriends(callback: FriendsCallback): void {
    callback(CODE_SUCCEED, []);
  }

  listInvitableFriends(callback: FriendsCallback): void {
    callback(CODE_SUCCEED, []);
  }

  aboutMe(callback: (user: SocialUser) => void): void {
    this.aboutUser('me', callback);
  }

  aboutUser(
    _id: string,
    _callback: (user: SocialUser) => void,
    _onFailure?: (code: number, response: unknown) => void,
  ): void {}

  deleteAllRequests(): void {}

  /** A raw call, in the network's own order of arguments. */
  api(..._parameters: unknown[]): void {}

  sendActivity?(kind: Activity, parameters: Record<string, string | number>): void;
  setStatus?(name: string, status: string): void;
  logEvent?(name: string, parameters?: Record<string, unknown>): void;
  createBot?(): void;
  /** The key of the record by which the player is known after a reload. It belongs to him, and not to his game. */
  getSignInRecord?(): string;
  /** Facebook's sign-in opens in a window of its own. */
  loginPopup?: boolean;
  /** Gifts that the network promises to players. */
  readonly promotion?: { isAvailable(): boolean; process(): void };
  /** What the network itself runs in. */
  getPlatform?(): string | undefined;
  canReviewGame?(): boolean;
  /** Shows how far the player and his friends are, in the network's own window. */
  showLeaderBoardBox?(data: { userResult: number }): void;

  /** The code of the network in use. */
  getCode(): string {
    return mirvane.platform.source;
  }

  getCodes(): string[] {
    return this.getCode().split('-').sort();
  }

  /** Makes sure that the player is signed in. The options may take the place of the failure callback. */
  checkConnection(
    onSuccess: () => void,
    onFailure: (() => void) | LoginOptions = none,
    options: LoginOptions = {},
  ): void {
    if (typeof onFailure !== 'function') {
      this.checkConnection(onSuccess, none, onFailure);
    } else if (mirvane.flags.nologin) {
      onSuccess();
    } else if (!this.isInitialized()) {
      mirvane.notification.create('SocialManager.Initialization');
      onFailure();
    } else if (this.isLoggedIn()) {
      onSuccess();
    } else if (mirvane.openSignInWindow && (options.withWindow || mirvane.platform.needWindowForLogin())) {
      mirvane.openSignInWindow(onSuccess, onFailure, options);
    } else {
      this.login(onSuccess, onFailure, options);
    }
  }

  /** Sends friends a request whose texts stand under the key. */
  sendRequest(ids: string | string[], key: string, onSuccess: () => void = none): void {
    const to = toArray(ids);
    this.checkConnection(() =>
      this.request(
        { to, message: Messages.get(`${key}.message`), title: Messages.get(`${key}.title`) },
        once((code) => {
          if (code === CODE_SUCCEED) {
            this.reportSent(to, key);
            onSuccess();
          } else this.reportFailed(code, to, key);
        }),
      ),
    );
  }

  private reportSent(to: string[], key: string): void {
    mirvane.friendSorter?.markUsed(to);
    const known = new Set(mirvane.friends?.listIds());
    const friends = to.filter((id) => known.has(id)).length;
    if (friends > 0) logEvent('message_friend', { value: friends });
    if (to.length > friends) logEvent('message_invite', { value: to.length - friends });
    logEvent(`message_sent_${key}`, { value: to.length });
  }

  private reportFailed(code: unknown, to: string[], key: string): void {
    logEvent(`message_cancel_${key}`, { value: to.length });
    if (this.cancelCodes.includes(code as number)) return;
    const suffix = typeof code === 'number' ? `_${code}` : '';
    logEvent(`message_error_${mirvane.platform.source}${suffix}`);
  }

  /** Invites through the network's own dialogue. */
  inviteFriendsWindow(onSuccess: () => void, key = 'SettingsWindow.InviteFriends'): void {
    this.checkConnection(() =>
      this.inviteFriends(
        { message: Messages.get(`${key}.message`), title: Messages.get(`${key}.title`) },
        once((code) => {
          if (code === CODE_SUCCEED) onSuccess();
        }),
      ),
    );
  }

  /** Asks a handful of friends who have not been asked lately. */
  inviteRandomFriends(onSuccess: () => void, key: string): void {
    this.checkConnection(() => {
      const inactive = mirvane.friendSorter?.listInactiveFriends() ?? [];
      const ids = Random.shuffle(inactive).slice(0, this.maxInviteRandomFriends);
      if (ids.length > 0) this.sendRequest(ids, key, onSuccess);
      else this.inviteFriendsWindow(onSuccess, key);
    });
  }
}
