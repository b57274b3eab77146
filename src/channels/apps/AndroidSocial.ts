/*
 * Connects the game's social interface to the plugin object that the Android app puts on the page.
 * State such as the account or token is read from the plugin at each use, while start and sign-in
 * are answered later through `onInit` and `onLogin`, which hand the answer to the callback kept in
 * `pending`.
 */
import { page } from '../../boot/platform/kits.ts';
import { director } from '../../engine/Director.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { decodeWebViewData } from '../../engine/util/page.ts';
import { Social, type SocialUser } from '../../features/social/Social.ts';
import { mirvane } from '../../mirvane.ts';
import { answerLogin } from '../answerLogin.ts';
import { PendingAnswers } from '../PendingAnswers.ts';
import type { AppSocial } from './signIns.ts';

const REFRESH = parseInterval('10 minutes');

/** Signs in through the Android app, which keeps the account. */
export class AndroidSocial extends Social implements AppSocial {
  static readonly CODE = 'androidsocial';
  private readonly pending = new PendingAnswers<{ init: []; login: [code: number] }>();

  constructor() {
    super();
    console.log('Choosing Android Social');
  }

  private get plugin() {
    return page.AndroidSocialPlugin;
  }

  protected override init(done: () => void): void {
    const refresh = () => this.plugin?.refresh?.();
    director.on('show', refresh, this);
    mirvane.timeouts?.setInterval(refresh, REFRESH);
    // Without a plugin that can start, no answer would ever come, so the start ends at once.
    if (!this.plugin?.init) {
      done();
      return;
    }
    // Registered before the plugin is called, as an answer given within that call would otherwise
    // be dropped.
    this.pending.expect('init', done);
    this.plugin.init();
  }

  onInit(): void {
    console.log('AndroidSocial has started');
    this.pending.answer('init');
  }

  override isLoggedIn(): boolean {
    return Boolean(this.plugin?.isLoggedIn?.());
  }

  override getUserID(): string | undefined {
    const id = this.plugin?.getUserID?.();
    return id ? `android_${id}` : undefined;
  }

  override getAccessToken(): string | undefined {
    // An empty token becomes undefined, so the staging prefix is not put before nothing.
    const token = this.plugin?.getAccessToken?.() || undefined;
    return token && mirvane.config.androidStaging ? `androidStaging_${token}` : token;
  }

  override login(onSuccess?: () => void, onFailure?: () => void): void {
    this.pending.expect('login', answerLogin(onSuccess, onFailure));
    this.plugin?.login?.();
  }

  onLogin(code: number): void {
    this.pending.answer('login', code);
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    const text = this.plugin?.aboutMe?.();
    if (!text) return;
    const user: SocialUser = JSON.parse(decodeWebViewData(text));
    // The picture's address is encoded once more inside the encoded text, hence the second
    // decoding.
    const { url } = user.picture?.data ?? {};
    callback(url ? { ...user, picture: { data: { url: decodeWebViewData(url) } } } : user);
  }

  override getCode(): string {
    return AndroidSocial.CODE;
  }
}
