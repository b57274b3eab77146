/*
 * Keeps one Apple account as an id, a token and a name, filled from what the native app answers.
 * The start and a sign-in both leave a callback in `pending` and post a message. The app's answer
 * reaches onInit or onLogin later, and `take` stores the record, asks the server for a missing
 * name and only then lets the waiting callback go. Each change is saved, and the saved record goes
 * out again with the next init message.
 */
import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import { CODE_SUCCEED, Social, type SocialUser } from '../../features/social/Social.ts';
import { readAppRecord } from '../../framework/core/readAppRecord.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { answerLogin } from '../answerLogin.ts';
import { PendingAnswers } from '../PendingAnswers.ts';
import type { AppSocial } from './signIns.ts';

/** Signs in with Apple, through the iOS or macOS app. */
export class AppleSocial extends Social implements AppSocial {
  static readonly CODE = 'applesocial';
  private id = '';
  private token = '';
  private name: string | undefined;
  private readonly pending = new PendingAnswers<{ init: []; login: [code: number] }>();

  constructor() {
    super();
    console.log('Choosing Apple Social');
  }

  /** The app looks whether the account that it gets is still signed in. */
  protected override init(done: () => void): void {
    // Registered before the message goes out, so that the answer finds it however soon it comes.
    this.pending.expect('init', done);
    const data = DataLoader.load(DataLoaderTypes.APPLE_SOCIAL);
    webkitMessage('appleSocial', { action: 'init', data });
  }

  onInit(details?: string): void {
    console.log('AppleSocial has started');
    this.take(details, () => this.pending.answer('init'));
  }

  override isLoggedIn(): boolean {
    return this.id !== '' && this.token !== '';
  }

  override getUserID(): string | undefined {
    // The prefix is part of the player's id in the game: 'ab1' becomes 'apple_ab1', and
    // SelectSocial recognises Apple players by it.
    return this.id ? `apple_${this.id}` : undefined;
  }

  override getAccessToken(): string | undefined {
    return this.token || undefined;
  }

  override login(onSuccess?: () => void, onFailure?: () => void): void {
    this.pending.expect('login', answerLogin(onSuccess, onFailure));
    webkitMessage('appleSocial', { action: 'login' });
  }

  /** A player who declines keeps the account that he had. */
  onLogin(code: number, details?: string): void {
    console.log(`AppleSocial.onLogin - ${code}`);
    const answer = () => this.pending.answer('login', code);
    if (code === CODE_SUCCEED) this.take(details, answer);
    else answer();
  }

  /** Apple tells the name once, at the first sign-in: afterwards the server knows it. */
  private take(details: string | undefined, done: () => void): void {
    const fields = new RecordFields(readAppRecord(details) ?? {});
    // An answer without id or token empties both, here and in storage, which signs the account
    // out. The name alone falls back to its old value.
    this.id = fields.text('id') ?? '';
    this.token = fields.text('token') ?? '';
    this.name = fields.text('name') ?? this.name;
    this.save();
    if (!this.id || this.name || mirvane.flags.norest) {
      done();
      return;
    }
    const takeName = (answer: unknown) => {
      this.name = isRecord(answer) ? new RecordFields(answer).text('name') : undefined;
      this.save();
      done();
    };
    // getUserID cannot be undefined here, as an empty id has already returned above.
    mirvane.restClient.get(`/info/name/${encodeURIComponent(this.getUserID()!)}`, {}, takeName, done);
  }

  private save(): void {
    const { id, token, name } = this;
    DataLoader.save(DataLoaderTypes.APPLE_SOCIAL, { id, token, name });
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    const { name } = this;
    callback({ id: this.getUserID() ?? '', first_name: name, name });
  }

  override getCode(): string {
    return AppleSocial.CODE;
  }
}
