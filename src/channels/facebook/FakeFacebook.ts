/*
 * Plays Facebook's part without a network. The sign-in is a stored time that counts for ten days,
 * and the people come from the test people. Invitations, requests and shares all take one path
 * through a yes-or-no question. Answers about people come after a delay, so callers cannot count
 * on having them at once.
 */
import type { InvitationData } from '../../boot/platform/Platform.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { answerLogin } from '../answerLogin.ts';
import { findPlayer, INVITABLE, listFriendsOf, tokenOf } from '../testPeople.ts';
import { BaseFB } from './BaseFB.ts';

/**
 * Must be in the same unit as host.now(), since isLoggedIn adds and compares the two.
 */
const FAKE_SESSION_TIMEOUT = parseInterval('10 days');
/** Milliseconds that a real network would take. */
const START = 1000;
const ANSWER = 500;

/** Stands in for the portal's network in local play, with people of its own. Its dialogues are the browser's. */
export class FakeFacebook extends BaseFB {
  private readonly player = findPlayer();

  protected override init(done: () => void): void {
    host.setTimeout(done, START);
  }

  /**
   * A record that is missing or not a number counts as time 0. The session ends exactly when the
   * ten days are full, because the comparison is strict.
   */
  override isLoggedIn(): boolean {
    const time = Number(DataLoader.load(DataLoaderTypes.FAKE_FACEBOOK_LOGGING_TIME)) || 0;
    return time + FAKE_SESSION_TIMEOUT > host.now();
  }

  override getSignInRecord(): string {
    return DataLoaderTypes.FAKE_FACEBOOK_LOGGING_TIME;
  }

  /**
   * Known even when nobody is signed in, unlike the access token.
   */
  override getUserID(): string {
    return this.player.id;
  }

  override getAccessToken(): string | undefined {
    return this.isLoggedIn() ? tokenOf(this.player) : undefined;
  }

  /**
   * The record is changed before the answer goes out, so a callback that asks isLoggedIn sees the
   * new state. A no also ends a session that was still running.
   */
  override login(onSuccess?: () => void, onFailure?: () => void): void {
    const { FAKE_FACEBOOK_LOGGING_TIME } = DataLoaderTypes;
    const isConfirmed = this.ask('Do you want to log in?');
    if (isConfirmed) DataLoader.save(FAKE_FACEBOOK_LOGGING_TIME, host.now());
    else DataLoader.remove(FAKE_FACEBOOK_LOGGING_TIME);
    answerLogin(onSuccess, onFailure)(isConfirmed ? CODE_SUCCEED : CODE_FAILED);
  }

  /**
   * The browser's box halts the page until it is answered. So the answer can simply be returned,
   * and callbacks of login and askToPost run before those methods return.
   */
  protected ask(question: string): boolean {
    return window.confirm(question);
  }

  private askToPost(data: object, callback?: ResultCallback): void {
    const isConfirmed = this.ask(`Do you to post ${JSON.stringify(data)}?`);
    callback?.(isConfirmed ? CODE_SUCCEED : CODE_CANCELLED);
  }

  override inviteFriends({ element: _, ...data }: InvitationData, callback?: ResultCallback): void {
    this.askToPost(data, callback);
  }

  override request(data: SocialRequest, callback?: ResultCallback): void {
    this.askToPost(data, callback);
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    this.askToPost(data, callback);
  }

  override listFriends(callback: FriendsCallback): void {
    host.setTimeout(() => callback(CODE_SUCCEED, listFriendsOf(this.player)), ANSWER);
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    host.setTimeout(() => callback(CODE_SUCCEED, INVITABLE), ANSWER);
  }

  /**
   * The spread makes a new object, so adding the currency leaves the shared test person as he was.
   */
  override aboutMe(callback: (user: SocialUser) => void): void {
    host.setTimeout(() => callback({ ...this.player, currency: { user_currency: 'USD' } }), ANSWER);
  }

  /** There is no Graph behind it. */
  override api(): void {}
}
