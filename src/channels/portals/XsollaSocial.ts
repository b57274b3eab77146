/*
 * Signs the player in through a pop-up page and keeps the token in the game's storage. A token,
 * whether stored by an earlier visit or sent by the pop-up, counts only after loadUser has got an
 * id for it from the server; id and token are then set together. init tries the stored token and
 * calls done either way, while login waits for the pop-up's message or its closing and saves the
 * token before SocialManager.onLogin. init has to run before login, because it creates the overlay
 * that login shows.
 */
import { portals } from '../../boot/config/portals.ts';
import { projects } from '../../boot/config/projects.ts';
import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { Social, type SocialUser } from '../../features/social/Social.ts';
import { SocialManager } from '../../features/social/SocialManager.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { listOf } from './readPerson.ts';

/** Milliseconds between two looks at the pop-up. */
const LOOK = 100;

const OVERLAY =
  'display: none; position: absolute; left: 0px; top: 0px; width: 100%; height: 100%; background: #00000050; z-index: 1000000000';

/** The sign-in of the game's own site, in a page of its own. */
export class XsollaSocial extends Social {
  private accessToken: string | undefined;
  private id: string | undefined;
  private layout: HTMLElement | undefined;

  constructor() {
    super();
    console.log('Choosing Xsolla');
  }

  protected override init(done: () => void): void {
    this.layout = document.createElement('div');
    this.layout.id = 'xsollaLoginLayout';
    this.layout.style.cssText = OVERLAY;
    document.body.append(this.layout);
    const token = DataLoader.load(DataLoaderTypes.XSOLLA_ACCESS_TOKEN);
    if (typeof token !== 'string' || !token) {
      done();
      return;
    }
    // Both outcomes call done, so a refused token does not keep the game from starting. It is
    // removed, and the next start begins as a guest.
    this.loadUser(token, done, () => {
      DataLoader.remove(DataLoaderTypes.XSOLLA_ACCESS_TOKEN);
      done();
    });
  }

  private get(path: string, token: string, onAnswer: (answer: unknown) => void, onFailure: () => void): void {
    const options = { fullPath: true, authorization: `Bearer ${token}` };
    mirvane.restClient.get(`${portals.xsolla.api}/api/users/me${path}`, {}, onAnswer, onFailure, options);
  }

  /** Whose token it is. Until that is known, the one of before counts. */
  private loadUser(token: string, onSuccess: () => void, onFailure: () => void): void {
    // An answer without an id counts as a failure, just like a failed request, and leaves both
    // fields as they were.
    const take = (answer: unknown) => {
      const id = isRecord(answer) ? new RecordFields(answer).text('id') : undefined;
      if (!id) {
        onFailure();
        return;
      }
      this.accessToken = token;
      this.id = id;
      onSuccess();
    };
    this.get('', token, take, onFailure);
  }

  override isLoggedIn(): boolean {
    return this.id !== undefined;
  }

  override getSignInRecord(): string {
    return DataLoaderTypes.XSOLLA_ACCESS_TOKEN;
  }

  override getUserID(): string | undefined {
    return this.id;
  }

  override getAccessToken(): string {
    return `XS_${this.accessToken ?? 0}`;
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    // The callback hears only of success: a guest, an empty list and a failed request each end
    // without it, so no caller may depend on being called.
    const { id, accessToken = '' } = this;
    if (!id) return;
    const take = (answer: unknown) => {
      const [provider] = listOf(answer);
      if (!isRecord(provider)) {
        console.log('Error: no sign-in providers');
        return;
      }
      const fields = new RecordFields(provider);
      const picture = { data: { url: fields.text('picture') } };
      callback({ id, name: fields.text('full_name'), first_name: fields.text('nickname'), picture });
    };
    this.get('/social_providers', accessToken, take, () => console.log('Failed loading aboutMe'));
  }

  override login(onSuccess?: () => void, onFailure?: () => void): void {
    const popup = openPopup();
    if (!popup) {
      onFailure?.();
      return;
    }
    // A pop-up that sends its token and then closes gets here twice, first from listen and then
    // from look. once lets the first call decide.
    const end = once((token?: string) => {
      window.removeEventListener('message', listen);
      this.layout!.style.display = 'none';
      if (!token) {
        onFailure?.();
        return;
      }
      // Saved before onLogin, so that the token is already stored if onLogin reloads the page for
      // another account.
      const enter = () => {
        DataLoader.save(DataLoaderTypes.XSOLLA_ACCESS_TOKEN, token);
        if (SocialManager.onLogin()) onSuccess?.();
        else onFailure?.();
      };
      this.loadUser(token, enter, () => onFailure?.());
    });
    /** Any page may send messages. */
    const listen = ({ source, origin, data }: MessageEvent) => {
      if (source === popup && origin === location.origin && typeof data === 'string' && data) end(data);
    };
    const look = () => {
      if (popup.closed) end();
      else host.setTimeout(look, LOOK);
    };
    window.addEventListener('message', listen);
    this.layout!.style.display = 'block';
    look();
  }
}

function openPopup(): Window | null {
  // A screen of 1280 by 800 gives max(800, 640) = 800 and max(600, 480) = 600, hence left 240 and
  // top 100.
  const width = Math.max(800, screen.width / 2);
  const height = Math.max(600, screen.height * 0.6);
  const [left, top] = [(screen.width - width) / 2, (screen.height - height) / 2];
  const { useStandAppId, name } = mirvane.config;
  const project = useStandAppId && projects[name]?.basic.stand?.xsollaLoginProject;
  // Query, fragment and last path segment are cut off, so the page lies beside the game's own and
  // shares its origin, which listen insists on.
  const page = `${location.href.replace(/[?#].*/, '').replace(/[^/]*$/, '')}xsolla-login.html`;
  return window.open(
    page + (project ? `?projectId=${encodeURIComponent(project)}` : ''),
    'popup',
    `toolbar=no, location=no, directories=no, status=no, menubar=no, copyhistory=no, width=${width}, height=${height}, top=${top}, left=${left}`,
  );
}
