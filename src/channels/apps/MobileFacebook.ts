/*
 * Connects the Facebook features of the game to a plugin on `page`: the one that the app has put
 * there or, outside Android, one that posts messages. Sign-ins, shares and requests each leave a
 * callback in `pending`, which the matching handler answers later. Calls to the Graph go through a
 * queue instead, and carry a tag by which a late answer is told from the expected one. The account
 * is held as an id and a token, which `take` always replaces together.
 */
import { system } from '../../boot/native/system.ts';
import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import { type FacebookPlugin, page } from '../../boot/platform/kits.ts';
import { textKey } from '../../boot/resources/names.ts';
import { director } from '../../engine/Director.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
} from '../../features/social/Social.ts';
import { readAppRecord } from '../../framework/core/readAppRecord.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { answerLogin } from '../answerLogin.ts';
import { CallQueue } from '../CallQueue.ts';
import { BaseFB, type GraphCallback } from '../facebook/BaseFB.ts';
import type { GraphMethod } from '../facebook/FacebookAgent.ts';
import { PendingAnswers } from '../PendingAnswers.ts';
import type { AppSocial } from './signIns.ts';

/** Apple's apps take messages. */
const tell = (action: string, data: object = {}) => webkitMessage('facebook', { action, ...data });
const applePlugin: FacebookPlugin = {
  init: () => tell('init'),
  login: (permissions) => tell('login', { permissions }),
  logout: () => tell('logout'),
  // The plugin interface passes JSON as text, while a message can carry objects, so the text is
  // parsed again before it is posted.
  dialog: (info) => tell('dialog', { jsonInfo: JSON.parse(info) }),
  api: (path, method, parameters, tag) =>
    tell('api', { path, method, paramsJson: JSON.parse(parameters), tag }),
  inviteFriendsWithInviteIds: (ids, title, text) =>
    tell('inviteFriendsWithInviteIds', { inviteIdsJson: ids && JSON.parse(ids), title, text }),
  logPurchase: (amount, currency) => tell('logPurchase', { amount, currency }),
  enableDebug: (enable) => tell('enableDebug', { enable }),
};

/** Facebook through the app around the game. */
export class MobileFacebook extends BaseFB implements AppSocial {
  private accessToken: string | undefined;
  private userID: string | undefined;
  private readonly pending = new PendingAnswers<{
    init: [];
    login: [code: number];
    share: [code: number];
    request: [code: number];
  }>();
  private readonly calls = new CallQueue();
  /** What takes the answer to the running call, and the name under which it comes. */
  private call: { tag: string; answer: GraphCallback } | undefined;
  /**
   * It never goes back to zero, or the tag of a call that was given up could be used again.
   */
  private lostCalls = 0;

  constructor() {
    super();
    const isApple = system.os !== 'Android';
    console.log(`Choosing ${isApple ? 'ios' : 'android'}-facebook (webview)`);
    // A plugin that is already on the page stays.
    if (isApple) page.FacebookPlugin ??= applePlugin;
  }

  /**
   * Looked up at each use, so the plugin that the constructor or installTestSignIns puts on the
   * page is found.
   */
  private get plugin(): FacebookPlugin | undefined {
    return page.FacebookPlugin;
  }

  protected override init(done: () => void): void {
    // page.socialAnswers must exist by now, as nothing here checks it. These handlers join those
    // that it already has.
    Object.assign(page.socialAnswers!, {
      onApi: (tag: string, response: string) => this.onApi(tag, response),
      onShared: (code: number) => this.onShared(code),
      onRequest: (code: number) => this.pending.answer('request', code),
    });
    director.on('show', () => this.deleteAllRequests(), this);
    // With no plugin to answer, the start ends at once and nobody is signed in.
    if (!this.plugin?.init) {
      done();
      return;
    }
    this.pending.expect('init', done);
    this.plugin.init();
  }

  onInit(details?: string): void {
    // The account comes first: api turns down calls while nobody is signed in, and whoever waits
    // for the start looks at isLoggedIn next.
    this.take(details);
    this.deleteAllRequests();
    this.pending.answer('init');
  }

  /** Accounts that are for games alone have another id, and the server knows them by the form of their token. */
  private take(details: string | undefined): void {
    // Missing details give an empty record, which clears both the id and the token. The logout
    // relies on this.
    const fields = new RecordFields(readAppRecord(details) ?? {});
    const [token, id] = [fields.text('accessToken'), fields.text('userID')];
    const isGaming = fields.text('graphDomain') === 'gaming';
    this.userID = isGaming ? fields.text('instantUserID') : id;
    // With userID '12', instantUserID '34' and accessToken 'ab', a gaming account gets the id '34'
    // and the token 'instant_12|ab'. Any other account gets '12' and 'ab'.
    this.accessToken = isGaming && id && token ? `instant_${id}|${token}` : token;
  }

  override isLoggedIn(): boolean {
    return Boolean(this.accessToken && this.userID);
  }

  override getUserID(): string | undefined {
    return this.userID;
  }

  override getAccessToken(): string | undefined {
    return this.accessToken;
  }

  override login(onSuccess?: () => void, onFailure?: () => void): void {
    this.pending.expect('login', answerLogin(onSuccess, onFailure));
    this.plugin?.login?.(this.getPermissions());
  }

  /** The app forgets him, too. */
  logout(): void {
    this.take(undefined);
    this.plugin?.logout?.();
  }

  /** A player who declines keeps the account that he had. */
  onLogin(code: number, details?: string): void {
    // Taken before the answer goes out, so that the waiting callback already finds the new
    // account.
    if (code === CODE_SUCCEED) this.take(details);
    this.pending.answer('login', code);
  }

  // ---- dialogues

  override request({ to, title, message }: SocialRequest, callback: ResultCallback = () => {}): void {
    this.pending.expect('request', callback);
    this.plugin?.inviteFriendsWithInviteIds?.(JSON.stringify(to), title, message);
  }

  override shareDialog(data: ShareData, callback: ResultCallback = () => {}): void {
    this.pending.expect('share', callback);
    const { name: title, description: text, picture } = data;
    const image = `${mirvane.config.deployment}${picture}`;
    const link = this.getShareDialogLink(data);
    this.plugin?.dialog?.(JSON.stringify({ type: 'link', link, title, text, image }));
  }

  /** Apple's apps cannot tell whether the player has closed the dialogue. */
  private onShared(code: number): void {
    const result = system.os !== 'Android' && code === CODE_CANCELLED ? CODE_SUCCEED : code;
    // Only a failure shows the notice, but the callback hears the result in each case.
    if (result === CODE_FAILED) mirvane.notification.create(textKey('ShareError'));
    this.pending.answer('share', result);
  }

  // ---- the Graph

  override api(path: string, method: GraphMethod, callback?: GraphCallback): void {
    if (!this.isLoggedIn()) {
      // Nothing enters the queue without an account; the callback is told at once.
      callback?.(CODE_CANCELLED, undefined);
      return;
    }
    this.calls.add((answer) => {
      // Under the old name the answer to a call may still come that was given up.
      if (this.call) this.lostCalls++;
      // The first call goes out as 'api'. If its answer has not come when the next one starts,
      // that one goes out as 'api1', and an answer that still comes for 'api' is dropped in onApi.
      // After an answered call the same tag can serve again.
      const tag = this.lostCalls > 0 ? `api${this.lostCalls}` : 'api';
      this.call = { tag, answer };
      // The parameters are always an empty object, so whatever a call needs must be in its path.
      this.plugin?.api?.(path, method === 'get' ? 'GET' : method, '{}', tag);
    }, callback as GraphCallback);
  }

  private onApi(tag: string, text: string): void {
    const { call } = this;
    if (call?.tag !== tag) return;
    // Cleared before the answer is passed on; otherwise a call that starts from within it would
    // count this one as lost.
    this.call = undefined;
    const response = readAppRecord(text);
    // An answer that gives no record is treated as an empty error and ends as CODE_FAILED. An
    // error with the code 190 passes on 190, and a record without an error means success.
    const { error } = response ?? { error: {} };
    const code = isRecord(error) ? Number(error.code) || CODE_FAILED : CODE_SUCCEED;
    call.answer(code, response);
  }

  override getCode(): string {
    return 'facebook';
  }
}
