import { type AndroidSocialPlugin, type FacebookPlugin, page } from '../../boot/platform/kits.ts';
import { CODE_CANCELLED, CODE_SUCCEED, type SocialUser } from '../../features/social/Social.ts';
import { findPlayer, listFriendsOf, tokenOf } from '../testPeople.ts';

/** Milliseconds. */
const OPENING = 300;
const THINKING = 500;

const STYLE = `
.test-sign-in { position: fixed; inset: 0; z-index: 950; display: flex; align-items: center; justify-content: center; background: #0008; font: 500 17px/1.4 system-ui, sans-serif; }
.test-sign-in form { box-sizing: border-box; width: min(420px, calc(100vw - 32px)); max-height: calc(100vh - 32px); overflow: auto; padding: 24px; border-radius: 20px;
  background: #fff; color: #1d2b36; display: grid; gap: 10px; box-shadow: 0 12px 40px #0006; }
.test-sign-in h2 { margin: 0; font-size: 24px; }
.test-sign-in p { margin: 0 0 6px; color: #4b5d6b; overflow-wrap: anywhere; }
.test-sign-in button { min-height: 48px; padding: 10px 16px; border: 2px solid #c6d4de; border-radius: 12px; background: #fff; color: inherit; font: inherit; font-weight: 600; cursor: pointer; }
.test-sign-in button[value="yes"] { border-color: #1d7a3e; background: #1d7a3e; color: #fff; }
.test-sign-in button:focus-visible { outline: 3px solid #ffc93c; outline-offset: 2px; }
`;

const encode = (value: unknown) => encodeURIComponent(JSON.stringify(value));
const later = (answer: () => void) => void setTimeout(answer, THINKING);

/** A dialogue of the page's own, which says what it stands for. */
function ask(title: string, text: string, yes: string, onAnswer: (isAccepted: boolean) => void): void {
  const dialog = document.createElement('div');
  dialog.className = 'test-sign-in';
  dialog.setAttribute('role', 'dialog');
  dialog.setAttribute('aria-label', title);
  dialog.innerHTML = `<style>${STYLE}</style><form><h2></h2><p></p>
    <button value="yes"></button><button value="no">Decline</button></form>`;
  dialog.querySelector('h2')!.textContent = title;
  dialog.querySelector('p')!.textContent = text;
  dialog.querySelector('button')!.textContent = yes;
  dialog.querySelector('form')!.onsubmit = (event) => {
    event.preventDefault();
    dialog.remove();
    onAnswer((event.submitter as HTMLButtonElement).value === 'yes');
  };
  // At once, the tap that has opened it would press a button of it, too.
  setTimeout(() => {
    document.body.append(dialog);
    dialog.querySelector('button')!.focus();
  }, OPENING);
}

/** An account that the device remembers. */
class TestAccount {
  constructor(
    private readonly name: string,
    readonly player: SocialUser,
  ) {}

  isLoggedIn(): boolean {
    return localStorage.getItem(`test_account_${this.name}`) === this.player.id;
  }

  login(onAnswer: (code: number) => void): void {
    const { name, player } = this;
    ask(
      `Test sign-in: ${name}`,
      'No real account is asked for.',
      `Sign in as ${player.name}`,
      (isAccepted) => {
        if (isAccepted) localStorage.setItem(`test_account_${name}`, player.id);
        later(() => onAnswer(isAccepted ? CODE_SUCCEED : CODE_CANCELLED));
      },
    );
  }
}

function createGoogle(account: TestAccount): AndroidSocialPlugin {
  const { player } = account;
  return {
    init: () => later(() => page.socialAnswers?.onInit()),
    isLoggedIn: () => account.isLoggedIn(),
    getUserID: () => (account.isLoggedIn() ? player.id : ''),
    getAccessToken: () => (account.isLoggedIn() ? tokenOf({ id: `android_${player.id}` }) : ''),
    login: () => account.login((code) => page.socialAnswers?.onLogin(code)),
    aboutMe: () => encode(player),
  };
}

function createFacebook(account: TestAccount): FacebookPlugin {
  const { player } = account;
  const tellDetails = () => {
    const details = { userID: player.id, accessToken: tokenOf(player), graphDomain: 'facebook' };
    return encode(account.isLoggedIn() ? details : {});
  };
  const answerGraph = (path: string): unknown => {
    if (path.startsWith('/me/friends')) return { data: listFriendsOf(player) };
    return path.startsWith('me/apprequests') ? { data: [] } : player;
  };
  const post = (text: string, onAnswer: (code: number) => void) =>
    ask('Test sign-in: facebook', text, 'Post', (isAccepted) =>
      later(() => onAnswer(isAccepted ? CODE_SUCCEED : CODE_CANCELLED)),
    );
  return {
    init: () => later(() => page.socialAnswers?.onInit(tellDetails())),
    login: () => account.login((code) => page.socialAnswers?.onLogin(code, tellDetails())),
    api: (path, _method, _parameters, tag) =>
      later(() => page.socialAnswers?.onApi?.(tag, encode(answerGraph(path)))),
    dialog: (info) => post(info, (code) => page.socialAnswers?.onShared?.(code)),
    inviteFriendsWithInviteIds: (_ids, _title, message) =>
      post(message, (code) => page.socialAnswers?.onRequest?.(code)),
  };
}

/** Stands in for the sign-ins of an Android app, and says so. The people are those of the local network. */
export function installTestSignIns(): void {
  const player = findPlayer();
  page.AndroidSocialPlugin ??= createGoogle(new TestAccount('google', player));
  page.FacebookPlugin ??= createFacebook(new TestAccount('facebook', player));
}
