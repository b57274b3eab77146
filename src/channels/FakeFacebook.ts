import { host } from '../engine/host.ts';
import { parseInterval } from '../engine/util/intervals.ts';
import { Social, type SocialUser } from '../features/social/Social.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';

const FAKE_SESSION_TIMEOUT = parseInterval('10 days');
/** Milliseconds that a real network would take. */
const START = 1000;
const ANSWER = 500;
const PLAYER = '1';

/** Stands in for the portal's network in local play: whoever says so is signed in, everywhere as the same player. */
export class FakeFacebook extends Social {
  protected override init(done: () => void): void {
    host.setTimeout(done, START);
  }

  override isLoggedIn(): boolean {
    const time = Number(DataLoader.load(DataLoaderTypes.FAKE_FACEBOOK_LOGGING_TIME)) || 0;
    return time + FAKE_SESSION_TIMEOUT > host.now();
  }

  override getUserID(): string {
    return PLAYER;
  }

  /** The local server opens the progress of the player whom it names. */
  override getAccessToken(): string | undefined {
    return this.isLoggedIn() ? `local-${PLAYER}` : undefined;
  }

  override login(onSuccess: () => void = () => {}, onFailure: () => void = () => {}): void {
    const { FAKE_FACEBOOK_LOGGING_TIME } = DataLoaderTypes;
    if (this.ask('Do you want to log in?')) {
      DataLoader.save(FAKE_FACEBOOK_LOGGING_TIME, host.now());
      SocialManager.onLogin();
      onSuccess();
    } else {
      DataLoader.remove(FAKE_FACEBOOK_LOGGING_TIME);
      SocialManager.onFailedLogin();
      onFailure();
    }
  }

  protected ask(question: string): boolean {
    return window.confirm(question);
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    const user = { id: PLAYER, name: 'FakeFB User', first_name: 'FakeFB' };
    host.setTimeout(() => callback({ ...user, currency: { user_currency: 'USD' } }), ANSWER);
  }
}
