/*
 * Tries the sign-in of several networks against fakes of the kits and apps that they talk to. The
 * bring method of a network puts its fake on the page, which answers by the visitor: whether he is
 * known already, and whether he accepts, declines or fails. Five networks go through the common
 * itKnowsPlayers. The Windows app has its own test, whose steps build on each other: refused
 * logins, a good one, a late one and a restart.
 */
import { expect, it, vi } from 'vitest';
import { itKnowsPlayers, type NetworkOnTrial, type Visitor, visitNetwork } from '../../test/networks.ts';
import { type FacebookReply, page } from '../boot/platform/kits.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import { mirvane } from '../mirvane.ts';
import { enter as enterWindowsApp } from '../start/apps/windowsApp.ts';

/**
 * What the fakes of the apps pass to onLogin for each answer of the visitor. The browser's fake
 * replies with objects instead.
 */
const CODES = { accept: 0, decline: 2, fail: 1 };
const encode = (record: object) => encodeURIComponent(JSON.stringify(record));
const pictureOf = () => ({ data: { url: 'https://pictures.test/7.png' } });
const personOf = ({ id, name }: Visitor) => ({ id, name, first_name: name, picture: pictureOf() });

/** Apple's apps take messages, and answer through the page. */
function answerMessages(name: string, answer: (action: string) => void): void {
  // A message is JSON text, of which only the action is passed on. Replies don't return from
  // postMessage but go through page.socialAnswers.
  page.webkit = {
    messageHandlers: { [name]: { postMessage: (text) => answer(JSON.parse(text).action) } },
  };
}

const facebook: NetworkOnTrial = {
  source: 'facebook',
  objects: ['FB', 'fbAsyncInit'],
  id: '7',
  token: 'secret',
  bring(visitor, tell) {
    const sessionOf = ({ id, token }: Visitor): FacebookReply => ({
      status: 'connected',
      authResponse: { userID: id, accessToken: token },
    });
    page.FB = {
      init() {},
      // The first status goes through tell, while login below answers at once.
      getLoginStatus: (answer) =>
        tell(() => answer(visitor.isKnown ? sessionOf(visitor) : { status: 'unknown' })),
      login(answer) {
        // Declining looks like an unknown visitor, without any error; only a failure carries an
        // error_code.
        if (visitor.answer === 'accept') answer(sessionOf(visitor));
        else answer(visitor.answer === 'fail' ? { error_code: 190 } : { status: 'unknown' });
      },
      logout: (answer) => answer(sessionOf(visitor)),
      ui() {},
      api: (_path, _method, _parameters, answer) => answer(personOf(visitor)),
    };
  },
};

/** The same in the apps for both systems, but for the way to them. */
const facebookDetails = ({ id, token }: Visitor) => encode({ userID: id, accessToken: token });
const facebookInAndroid: NetworkOnTrial = {
  source: 'amazon',
  isApp: true,
  objects: ['FacebookPlugin', 'socialAnswers'],
  id: '7',
  token: 'secret',
  bring(visitor, tell) {
    page.FacebookPlugin = {
      // An unknown visitor is told by an empty text in place of the encoded details.
      init: () => tell(() => page.socialAnswers!.onInit(visitor.isKnown ? facebookDetails(visitor) : '')),
      login: () => page.socialAnswers!.onLogin(CODES[visitor.answer], facebookDetails(visitor)),
      api: (_path, _method, _parameters, tag) => page.socialAnswers!.onApi!(tag, encode(personOf(visitor))),
    };
  },
};
const facebookInIOS: NetworkOnTrial = {
  ...facebookInAndroid,
  source: 'ios',
  objects: ['FacebookPlugin', 'socialAnswers', 'webkit'],
  bring(visitor, tell) {
    // The Android fake is set up first and its functions are taken over. Its plugin is then
    // deleted, so that the messages to webkit are the only way left to them.
    facebookInAndroid.bring(visitor, tell);
    const { init, login, api } = page.FacebookPlugin!;
    delete page.FacebookPlugin;
    page.webkit = {
      messageHandlers: {
        facebook: {
          postMessage(text) {
            const { action, path, method, tag } = JSON.parse(text);
            if (action === 'init') init!();
            else if (action === 'login') login!('');
            else api!(path, method, '{}', tag);
          },
        },
      },
    };
  },
};

const google: NetworkOnTrial = {
  source: 'gpg',
  isApp: true,
  objects: ['AndroidSocialPlugin', 'socialAnswers'],
  id: 'android_7',
  token: 'secret',
  bring(visitor, tell) {
    let player: Visitor | undefined;
    page.AndroidSocialPlugin = {
      init: () =>
        tell(() => {
          // The fake keeps a copy of the visitor as its player, and the getters below read that
          // copy. It is set before onInit or onLogin is told, since those calls carry no details
          // and the listener has to ask for them.
          player = visitor.isKnown ? { ...visitor } : undefined;
          page.socialAnswers!.onInit();
        }),
      login() {
        if (visitor.answer === 'accept') player = { ...visitor };
        page.socialAnswers!.onLogin(CODES[visitor.answer]);
      },
      isLoggedIn: () => player !== undefined,
      getUserID: () => player?.id ?? '',
      getAccessToken: () => player?.token ?? '',
      aboutMe: () => encode(personOf(visitor)),
    };
  },
};

const apple: NetworkOnTrial = {
  source: 'macos',
  isApp: true,
  objects: ['socialAnswers', 'webkit'],
  id: 'apple_7',
  token: 'secret',
  bring(visitor, tell) {
    answerMessages('appleSocial', (action) => {
      // Any action other than 'init' counts as a sign-in.
      if (action === 'init')
        tell(() => page.socialAnswers!.onInit(visitor.isKnown ? encode(visitor) : encode({})));
      else page.socialAnswers!.onLogin(CODES[visitor.answer], encode(visitor));
    });
  },
};

itKnowsPlayers('Facebook in a browser', facebook);
itKnowsPlayers('Facebook in an Android app', facebookInAndroid);
itKnowsPlayers('Facebook in an iOS app', facebookInIOS);
itKnowsPlayers('an Android app', google);
itKnowsPlayers('an app for Macs', apple);

it('the Windows app signs in at Facebook, and remembers who it was', async () => {
  const visitor: Visitor = { id: '42', token: 'secret', name: 'Ann', isKnown: false, answer: 'accept' };
  const network = {
    ...google,
    source: 'microsoft',
    objects: ['chrome', 'MicrosoftHandler', 'AdjustPlugin'] as const,
  };
  // Nothing is brought by the network here; the test puts its own handlers on the page below.
  const { social, clock } = await visitNetwork(
    { ...network, objects: [...network.objects], bring() {} },
    visitor,
  );
  enterWindowsApp();
  // Speaks as the app does, with an encoded message that names handler and method. JSON leaves out
  // an undefined authUrl, so onFbLogin then gets none.
  const answer = (authUrl?: string) =>
    page.MicrosoftHandler!(encode({ handler: 'social', method: 'onFbLogin', authUrl }));
  let address: string | undefined;
  page.chrome = { webview: { postMessage: () => answer(address) } };
  // The player's id comes as the number 42 and is expected as the text '42'. The other id, 7, must
  // not become the id of the player.
  const get = vi.fn((_path: string, _data?: object, onSuccess?: (person: unknown) => void) =>
    onSuccess?.({ instant_game_player_id: 42, id: 7, name: 'Ann', first_name: 'Ann' }),
  );
  mirvane.restClient.get = get;
  const signIn = (authUrl?: string) => {
    address = authUrl;
    const log: string[] = [];
    social.login(
      () => log.push('in'),
      () => log.push('out'),
    );
    clock.advance(10);
    return log;
  };
  // Neither a missing address nor one without a token may lead to a request for the profile, hence
  // the 0.
  expect([signIn(), signIn('https://facebook.test/#error=declined'), get.mock.calls.length]).toEqual([
    ['out'],
    ['out'],
    0,
  ]);
  expect([signIn('https://facebook.test/#state=1&access_token=secret'), social.getUserID()]).toEqual([
    ['in'],
    '42',
  ]);
  // Whoever looks for his password finds the game waiting no more, and enters it nevertheless.
  mirvane.user.id = '__made_up';
  // The app now stays silent, so the login remains open until its limit.
  page.chrome = { webview: { postMessage() {} } };
  const late = signIn();
  // 200,000 milliseconds are more than the 3 minutes, or 180,000, that the login waits.
  clock.advance(200_000);
  expect([late, mirvane.user.id]).toEqual([['out'], '__made_up']);
  // The late answer must not call the callbacks of the old login again: the log keeps its single
  // 'out', while the user's id changes to '42'.
  answer('https://facebook.test/#access_token=secret');
  clock.advance(10);
  expect([late, mirvane.user.id]).toEqual([['out'], '42']);
  // A fresh social object knows the player without any login, from what the former one has saved.
  const again = SocialManager.create();
  again.initialize(() => {});
  expect([again.getUserID(), again.getAccessToken()]).toEqual(['42', 'microsoft']);
});
