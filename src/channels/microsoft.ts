/*
 * Signs players of the Windows app in at Facebook and remembers the last one. login registers a
 * pending answer and then asks the app to open the sign-in; the app comes back through onFbLogin,
 * which takes the token from the address, fetches the profile and answers the pending login. The
 * player is kept in a field that the getters read, and is saved so that init can restore him.
 */
import { MicrosoftPlugin } from '../boot/platform/channels/Microsoft.ts';
import { KIT_URLS } from '../boot/platform/kits.ts';
import { waitNoMore } from '../engine/util/callbacks.ts';
import { parseInterval } from '../engine/util/intervals.ts';
import { getRequestParameters } from '../engine/util/page.ts';
import { CODE_FAILED, CODE_SUCCEED, Social, type SocialUser } from '../features/social/Social.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../framework/core/storage/RecordFields.ts';
import { WaitWindow } from '../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../mirvane.ts';
import { answerLogin } from './answerLogin.ts';
import type { Channel } from './Channel.ts';
import { PendingAnswers } from './PendingAnswers.ts';
import { MicrosoftPayments } from './payments/MicrosoftPayments.ts';

/** So long the game waits for the player. Whoever signs in later enters all the same. */
const LOGIN_LIMIT = parseInterval('3 minutes');
const PROFILE = 'me?fields=instant_game_player_id,first_name,name,picture';

interface MicrosoftUser extends SocialUser {
  fbId?: string;
}

/** A player as Facebook describes him to games. */
function readUser(answer: unknown): MicrosoftUser | undefined {
  if (!isRecord(answer)) return undefined;
  const fields = new RecordFields(answer);
  const id = fields.text('instant_game_player_id');
  if (!id) return undefined;
  // The address of the picture is looked for in picture.data, and in the answer itself when that
  // nesting is missing, so RecordFields gets a record in either case.
  const picture = isRecord(answer.picture) && isRecord(answer.picture.data) ? answer.picture.data : answer;
  const url = new RecordFields(picture).text('url');
  return {
    id,
    fbId: fields.text('id'),
    name: fields.text('name'),
    first_name: fields.text('first_name'),
    picture: { data: { url } },
  };
}

/** Players of the Windows app sign in at Facebook, which the app opens for them. */
class MicrosoftFacebook extends Social {
  private user: MicrosoftUser | undefined;
  private readonly pending = new PendingAnswers<{ login: [code: number] }>();

  constructor() {
    super();
    console.log('Choosing microsoft-facebook');
  }

  protected override init(done: () => void): void {
    const stored = DataLoader.load(DataLoaderTypes.MS_SOCIAL);
    const user = isRecord(stored) ? stored.user : undefined;
    // Only a stored user with a non-empty text id is taken over. Otherwise the field stays
    // undefined, and initialization ends all the same.
    if (isRecord(user) && typeof user.id === 'string' && user.id)
      this.user = user as unknown as MicrosoftUser;
    done();
  }

  override login(onSuccess?: () => void, onFailure?: () => void): void {
    const wait = new WaitWindow().open();
    const finish = answerLogin(onSuccess, onFailure);
    let isLate = false;
    // A call without a code means that the limit has passed. The login then counts as failed, and
    // isLate changes what a later answer does.
    const end = waitNoMore<unknown, [number]>(LOGIN_LIMIT, (code?: number) => {
      isLate = code === undefined;
      wait.close();
      finish(code ?? CODE_FAILED);
    });
    // This stays registered after the limit. A late success enters the game through SocialManager,
    // because finish has already been told of a failure; a late failure changes nothing.
    this.pending.expect('login', (code) => {
      if (!isLate) end(code);
      else if (code === CODE_SUCCEED) SocialManager.onLogin();
    });
    MicrosoftPlugin.FBLogin();
  }

  /** The app tells the address at which the sign-in has ended. It holds the token, which nobody else needs. */
  onFbLogin({ authUrl }: { authUrl?: unknown }): void {
    const address = typeof authUrl === 'string' ? authUrl : '';
    const { access_token: token } = getRequestParameters(address.slice(address.indexOf('#')));
    if (!address.includes('#') || !token) {
      this.pending.answer('login', CODE_FAILED);
      return;
    }
    // Serves success and failure alike: called without an answer, it finds no user and fails the
    // login. The user is set before the login is answered, so whoever hears of the success can
    // already ask for the id.
    const take = (answer?: unknown) => {
      const user = readUser(answer);
      if (user) {
        this.user = user;
        DataLoader.save(DataLoaderTypes.MS_SOCIAL, { user });
      }
      this.pending.answer('login', user ? CODE_SUCCEED : CODE_FAILED);
    };
    const path = `${KIT_URLS.gamingGraph}${PROFILE}&access_token=${encodeURIComponent(token)}`;
    mirvane.restClient.get(path, {}, take, () => take());
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    if (this.user) callback(this.user);
  }

  override isLoggedIn(): boolean {
    return this.user !== undefined;
  }

  override getUserID(): string | undefined {
    return this.user?.id;
  }

  /** The server knows the player by his id. */
  override getAccessToken(): string | undefined {
    return this.user && 'microsoft';
  }
}

/** The Windows app. */
export const channel: Channel = {
  social: () => new MicrosoftFacebook(),
  payments: () => new MicrosoftPayments(),
};
