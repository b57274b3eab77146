/*
 * Provides sign-in plugins for a page without the app, with test dialogues in place of real
 * accounts. A TestAccount keeps in localStorage whether its player is signed in, and both plugins
 * read that state afresh whenever they are asked. Their answers go to page.socialAnswers after a
 * short wait, and are dropped if nobody has set a handler by then. A plugin that the page already
 * has is never replaced.
 */
import { openTestDialog } from '../../boot/native/openTestDialog.ts';
import { type AndroidSocialPlugin, type FacebookPlugin, page } from '../../boot/platform/kits.ts';
import { CODE_CANCELLED, CODE_SUCCEED, type SocialUser } from '../../features/social/Social.ts';
import { findPlayer, listFriendsOf, tokenOf } from '../testPeople.ts';

/** Milliseconds. */
const OPENING = 300;
/**
 * The wait before an answer: it never comes while the call that asked for it is still running.
 */
const THINKING = 500;

/**
 * Records travel as URI-encoded JSON: { a: 1 } becomes '%7B%22a%22%3A1%7D'.
 */
export const encode = (value: unknown) => encodeURIComponent(JSON.stringify(value));
const later = (answer: () => void) => void setTimeout(answer, THINKING);

/** At once, the tap that has opened the dialogue would press a button of it, too. */
function ask(title: string, text: string, accept: string, onAnswer: (isAccepted: boolean) => void): void {
  const dialog = { title, text, choices: { accept, decline: 'Decline' } };
  // Only 'accept' counts as consent; any other choice is a refusal.
  setTimeout(() => openTestDialog(dialog, (choice) => onAnswer(choice === 'accept')), OPENING);
}

/** An account that the device remembers. */
export class TestAccount {
  constructor(
    private readonly name: string,
    readonly player: SocialUser,
  ) {}

  isLoggedIn(): boolean {
    // The id is stored rather than a flag, so a device that now has another player counts as
    // signed out.
    return localStorage.getItem(`test_account_${this.name}`) === this.player.id;
  }

  login(onAnswer: (code: number) => void): void {
    const { name, player } = this;
    ask(
      `Test sign-in: ${name}`,
      'No real account is asked for.',
      `Sign in as ${player.name}`,
      (isAccepted) => {
        // Stored before the answer goes out, because tellDetails reads this state when it answers.
        // A refusal leaves an earlier sign-in as it was.
        if (isAccepted) localStorage.setItem(`test_account_${name}`, player.id);
        later(() => onAnswer(isAccepted ? CODE_SUCCEED : CODE_CANCELLED));
      },
    );
  }
}

function createGoogle(account: TestAccount): AndroidSocialPlugin {
  const { player } = account;
  return {
    // This answer carries no details: the account is read through the getters below, which give
    // empty strings while nobody is signed in.
    init: () => later(() => page.socialAnswers?.onInit()),
    isLoggedIn: () => account.isLoggedIn(),
    getUserID: () => (account.isLoggedIn() ? player.id : ''),
    // The token is made for the prefixed id, while getUserID gives the bare one: for the player
    // '7' it is a token of 'android_7'.
    getAccessToken: () => (account.isLoggedIn() ? tokenOf({ id: `android_${player.id}` }) : ''),
    login: () => account.login((code) => page.socialAnswers?.onLogin(code)),
    aboutMe: () => encode(player),
  };
}

export function createFacebook(account: TestAccount): FacebookPlugin {
  const { player } = account;
  // Signed out, it gives an empty record, from which MobileFacebook takes that there is no
  // account.
  const tellDetails = () => {
    const details = { userID: player.id, accessToken: tokenOf(player), graphDomain: 'facebook' };
    return encode(account.isLoggedIn() ? details : {});
  };
  // Friends are asked for with a leading slash and requests without one. There are never any
  // requests, and every other path gets the player himself.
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
    // The tag goes back unchanged, since MobileFacebook drops an answer whose tag is not that of
    // the running call.
    api: (path, _method, _parameters, tag) =>
      later(() => page.socialAnswers?.onApi?.(tag, encode(answerGraph(path)))),
    dialog: (info) => post(info, (code) => page.socialAnswers?.onShared?.(code)),
    inviteFriendsWithInviteIds: (_ids, _title, message) =>
      post(message, (code) => page.socialAnswers?.onRequest?.(code)),
  };
}

/** Stands in for the sign-ins of an Android app, and says so. The people are those of the local network. */
export function installTestSignIns(): void {
  // Both accounts have the same player but separate keys in localStorage, so he can be signed in
  // to one and not to the other.
  const player = findPlayer();
  page.AndroidSocialPlugin ??= createGoogle(new TestAccount('google', player));
  page.FacebookPlugin ??= createFacebook(new TestAccount('facebook', player));
}
