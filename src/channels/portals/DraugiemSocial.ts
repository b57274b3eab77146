/*
 * Signs the player in at Draugiem through the game's server and offers the portal's friends,
 * dialogues and activities. The start loads the kit, then trades the code in the address for a
 * key, or takes up the key kept from an earlier load. Key and user are set only there: every later
 * question to the server carries the key, and the identity is made from both. Dialogues go through
 * the kit's functions, and everything else goes through the server.
 */
import { portals } from '../../boot/config/portals.ts';
import { showPageNotice } from '../../boot/pageNotice.ts';
import { page } from '../../boot/platform/kits.ts';
import { textKey } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  type Activity,
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { askInTurn, PATIENCE } from './askInTurn.ts';
import { type ApiCallback, agreed, type Identity, PortalSocial, sign } from './PortalSocial.ts';
import { pickActivity } from './pickActivity.ts';
import { createPersonReader } from './readPerson.ts';

const formatUserData = createPersonReader({
  id: 'uid',
  names: ['surname', 'name'],
  firstName: 'name',
  picture: 'img',
});

/**
 * Anything that is not a record becomes an empty one. Nested answers can then be read without
 * checks, and a missing list of users simply yields nobody.
 */
const recordOf = (value: unknown) => (isRecord(value) ? value : {});
const usersOf = (answer: unknown) => recordOf(recordOf(answer).users);

/** The code of the page's address was changed before. */
const USED = 106;

/** The kit's functions lie in the page. */
type DraugiemKit = Required<Pick<typeof page, 'draugiemSendInvite' | 'draugiemSendMessage' | 'draugiemSay'>>;

/** Draugiem. The game's server changes the code in the page's address into a key, and takes all questions with it. */
export class DraugiemSocial extends PortalSocial<DraugiemKit> {
  private accessToken: string | undefined;
  private user: SocialUser | undefined;
  /**
   * The first activity is never held back, since the time passed since then is infinite. The
   * moment lives in memory only and starts afresh with each load of the page.
   */
  private lastActivitySent = Number.NEGATIVE_INFINITY;

  constructor() {
    super();
    console.log('Choosing html5-draugiem');
  }

  override api(action: string, parameters: object = {}, callback?: ApiCallback): void {
    // The action and the key come after the parameters and win over fields of the same name. An
    // answer with an error counts as failed but is still handed on, while a failed request brings
    // no answer at all. The sign-in tells the two apart by this.
    mirvane.restClient.post(
      '/draugiem',
      { ...parameters, action, apikey: this.accessToken },
      (answer) => callback?.(recordOf(answer).error ? CODE_FAILED : CODE_SUCCEED, answer),
      () => callback?.(CODE_FAILED),
    );
  }

  // ---- who plays

  protected override init(done: () => void): void {
    // Both values are set before the kit is loaded, so that its script finds them in the page.
    page.draugiem_callback_url = `${mirvane.config.deployment ?? ''}/mirvane/res/callback.html`;
    page.draugiem_domain = portals.draugiem.domain;
    const start = (onReady: (kit: DraugiemKit) => void) => onReady(page as DraugiemKit);
    this.startKit({ url: portals.draugiem.kit, start }, () => {
      const { dr_auth_code: code } = this.address;
      // Without a kit or a code the start goes on all the same, only with no user and no key.
      if (this.kit && code) this.signIn(code, done);
      else done();
    });
  }

  /** A code can be changed once: whoever loads the page again has his key already. */
  private signIn(code: string, done: () => void): void {
    const kept = new RecordFields(recordOf(readKept()));
    // The kept key counts only for the very code that it was made from. A new code in the address
    // means a new sign-in, and the old key is passed over.
    if (kept.text('code') === code) {
      this.accessToken = kept.text('token');
      // Only the user is missing in this case. If the answer names none, he stays undefined, yet
      // the game starts.
      this.api('userdata', {}, (_code, answer) => {
        this.user = Object.values(usersOf(answer)).map(formatUserData)[0];
        done();
      });
      return;
    }
    this.api('authorize', { code }, (_code, answer) => {
      const fields = new RecordFields(recordOf(answer));
      const [token, uid] = [fields.text('apikey'), fields.text('uid')];
      // An answer with key and id signs the player in, a used code asks him to come in again, and
      // any other answer is reported. When the request itself failed there is no answer, and
      // nothing is reported. In every case done follows.
      if (token && uid) {
        this.accessToken = token;
        this.user = formatUserData(usersOf(answer)[uid]);
        keep({ code, token });
      } else if (new RecordFields(recordOf(recordOf(answer).error)).number('code') === USED)
        mirvane.whenAllInitialized(() => this.askToSignIn());
      else if (answer)
        throwAsync(`draugiem authorize empty result ${JSON.stringify(recordOf(answer).error)}`);
      done();
    });
  }

  /** His key is lost, with all that was stored. The portal's own page brings him back with a new code. */
  private askToSignIn(): void {
    showPageNotice({
      text: Messages.get(textKey('RestoreProgress.text')),
      button: Messages.get(textKey('SignIn')),
      // The target '_top' replaces the whole window, not just the frame that the game may be
      // running in.
      onClick: () => void window.open(this.link, '_top'),
      canBeClosed: true,
    });
  }

  override getSignInRecord(): string {
    return DataLoaderTypes.DRAUGIEM_AUTH_DATA;
  }

  protected override identify(): Identity {
    return { id: this.user?.id, token: sign('DRG_', this.accessToken) };
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    // Without a user the callback is not called at all, so callers must not wait for it.
    if (this.user) callback(this.user);
  }

  override listFriends(callback: FriendsCallback): void {
    this.api('app_friends', {}, (code, answer) => {
      if (code === CODE_SUCCEED) callback(code, Object.values(usersOf(answer)).map(formatUserData));
      else callback(code);
    });
  }

  /** The portal does not tell who could be invited. */
  override listInvitableFriends(callback: FriendsCallback): void {
    callback(CODE_FAILED);
  }

  // ---- dialogues

  private get link(): string {
    return mirvane.config.draugiem?.url ?? '';
  }

  override inviteFriends({ message }: { message: string }, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) => kit.draugiemSendInvite(message, '', agreed(answer, CODE_CANCELLED)));
  }

  private requestToOne(id: string, { title, message }: SocialRequest, callback: ResultCallback): void {
    const text = `${message}\n${this.link}`;
    this.open(callback, (kit, answer) =>
      kit.draugiemSendMessage(id, title, text, agreed(answer, CODE_FAILED)),
    );
  }

  override request(data: SocialRequest, callback?: ResultCallback): void {
    // One friend reached is enough here: 1 of 5 counts as success. Nobody reached, or an empty
    // list, counts as cancelled.
    askInTurn(
      data.to,
      (id, answer) => this.requestToOne(id, data, answer),
      (reached) => callback?.(reached.length > 0 ? CODE_SUCCEED : CODE_CANCELLED, reached),
      PATIENCE,
    );
  }

  override shareDialog({ name, description }: ShareData, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) =>
      kit.draugiemSay(name, this.link, Messages.get('PlayNow'), description, agreed(answer, CODE_FAILED)),
    );
  }

  /** Tells the player's friends what he has done, once a day at most. */
  override sendActivity(kind: Activity, parameters: Record<string, string | number>): void {
    // The day is counted from the last activity that the portal has accepted.
    if (host.now() - this.lastActivitySent < ONE_DAY) return;
    const activity = pickActivity(kind, parameters);
    if (!activity) return;
    const { title: prefix, body: text } = activity;
    this.api('add_activity', { prefix, text, link: mirvane.config.deployment }, (_code, answer) => {
      // Noted only when the answer says OK. A refused or failed activity does not use up the day,
      // and the next one may try again.
      if (recordOf(answer).status === 'OK') this.lastActivitySent = host.now();
    });
  }
}

/** The page's history has it where nothing is stored. In the address others would read it. */
function readKept(): unknown {
  // The entry in the history is read only when the storage has nothing. It outlives a reload of
  // the same tab, which is when the used code turns up again.
  return DataLoader.load(DataLoaderTypes.DRAUGIEM_AUTH_DATA) ?? history.state?.signIn;
}

function keep(signIn: { code: string; token: string }): void {
  // Without storage the key goes into the current history entry. The spread keeps what else lies
  // there, and replacing the entry adds no extra step for the back button.
  if (DataLoader.isEnabled()) DataLoader.save(DataLoaderTypes.DRAUGIEM_AUTH_DATA, signIn);
  else history.replaceState({ ...history.state, signIn }, '');
}
