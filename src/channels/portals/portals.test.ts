/*
 * Tries the portals' social adapters against simulated kits and servers. Each entry of rows
 * becomes a network in putOnTrial, and writeScript turns its visitor into the script that the test
 * portal follows; visitNetwork then starts the game with both. The table drives the checks that
 * the portals share, and the tests after it cover what single portals do in their own way. asked
 * and answers are shared by the scripts and are reset before each test. Answers may depend on
 * timers, so tests advance the clock with pass before they look at results.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import {
  itKnowsPlayers,
  type NetworkOnTrial,
  pass,
  type Visitor,
  visitNetwork,
} from '../../../test/networks.ts';
import { portals } from '../../boot/config/portals.ts';
import { showPageNotice } from '../../boot/pageNotice.ts';
import { page } from '../../boot/platform/kits.ts';
import { loader } from '../../engine/Loader.ts';
import { PaymentsManager } from '../../features/monetisation/payments/PaymentsManager.ts';
import { Product } from '../../features/shop/Product.ts';
import { Activity, type ResultCallback, type ShareData } from '../../features/social/Social.ts';
import { SocialManager } from '../../features/social/SocialManager.ts';
import { Share } from '../../features/social/sharing/Share.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Timeouts } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';
import { KIT_HOST } from '../testPortals/gamePortals.ts';
import type { PortalScript, TestPerson, TestPortal } from '../testPortals/TestPortal.ts';
import { type PortalSource, testPortals } from '../testPortals/testPortals.ts';

// With spy the real functions stay in place and their calls are recorded. The Draugiem test counts
// the notices and replaces what one returns.
vi.mock(import('../../boot/pageNotice.ts'), { spy: true });

const person = (id: string, firstName: string, lastName = 'Miller'): TestPerson => ({
  id,
  firstName,
  lastName,
  picture: `https://pictures.test/${id}.png`,
});
const friends = [person('11', 'Ann'), person('12', 'Bob')];
const invitable = [person('13', 'Cem')];
/**
 * The picture carries a query on purpose: the dialogue test expects that no question contains ?1,
 * so an adapter has to drop it before it shows the picture.
 */
const post: ShareData = {
  name: 'Isle',
  description: 'Look!',
  picture: '/res/share/island.png?1',
  vk: 'photo-1_2',
};

/** What the visitor was asked. */
let asked: string[] = [];
/** His next answers, before the usual one. */
let answers: boolean[] = [];

function writeScript(visitor: Visitor, tell: PortalScript['tell'] = (answer) => answer()): PortalScript {
  const [firstName = '', lastName] = visitor.name.split(' ');
  return {
    player: person(visitor.id, firstName, lastName),
    token: visitor.token,
    friends,
    invitable,
    tell,
    // Read and written through to the visitor, because putOnTrial writes separate scripts for the
    // kit, the address and the server. A sign-in noted by one of them is thereby known to the
    // others.
    get isKnown() {
      return visitor.isKnown;
    },
    set isKnown(isKnown) {
      visitor.isKnown = isKnown;
    },
    // Queued answers go first, and a queued false counts too, since ?? passes on only when the
    // queue is empty. With answers of [true, false], the third question gets the visitor's usual
    // answer.
    ask({ title, picture = '' }, onAnswer) {
      asked.push(`${title} ${picture}`.trim());
      onAnswer(answers.shift() ?? visitor.answer === 'accept');
    },
    buy: (product) => void asked.push(`Buy ${product}`),
  };
}

interface Row {
  source: PortalSource;
  id?: string;
  /**
   * What the adapter should return, which need not be the visitor's own token: secret becomes
   * VK_secret on web_vk, while mbga has a fixed word.
   */
  token: string;
  /** The names in the page of which the kit consists. */
  objects?: NetworkOnTrial['objects'];
  /**
   * Spread last in putOnTrial, so it wins over the defaults: yandex turns hasNoSignIn off this
   * way.
   */
  own?: Partial<NetworkOnTrial>;
  /** As the game names them: who plays, and who can be invited. */
  people?: [string, string];
  /** How invitations, requests and posts end when the player declines; nothing where there are none. */
  refusals: readonly (number | undefined)[];
}

const noSignIn = { hasNoSignIn: true };
const named = { isNamedInAddress: true };
const rows: Row[] = [
  { source: 'web_vk', token: 'VK_secret', objects: ['VK'], own: named, refusals: [0, 2, 2] },
  {
    source: 'mobile_vk',
    token: 'VK_secret',
    objects: ['vkBridge'],
    own: named,
    people: ['11 12', ''],
    refusals: [1, 2, 1],
  },
  { source: 'web_ok', token: 'OK_secret_signature', objects: ['FAPI'], refusals: [2, 2, 2] },
  {
    source: 'web_mm',
    token: 'MM_secret_app_id=1vid=7',
    objects: ['mailru'],
    own: named,
    refusals: [2, 2, 2],
  },
  {
    source: 'mobile_mm',
    token: 'MM_secret_app_id=1vid=7',
    objects: ['mailru'],
    own: named,
    refusals: [2, 2, 2],
  },
  {
    source: 'mbga',
    token: 'mbga',
    objects: ['opensocial'],
    own: { isApp: true, patience: 8000 },
    refusals: [2, 2, 2],
  },
  { source: 'sp_mbga', token: 'mbga', objects: ['mobage'], refusals: [2, 0, 0] },
  { source: 'instant', token: 'instant', objects: ['FBInstant'], people: ['11 12', ''], refusals: [1, 1, 1] },
  {
    source: 'plng',
    token: 'PLINGA_secret_key',
    objects: ['plingaRpc'],
    people: ['11 12', ''],
    refusals: [0, undefined, 1],
  },
  {
    source: 'kongregate',
    token: 'KONGREGATE_secret',
    objects: ['kongregateAPI'],
    own: { hasNoProfiles: true },
    people: ['', ''],
    refusals: [0, undefined, 1],
  },
  {
    source: 'fotostrana',
    id: 'FS_7',
    token: 'FS_secret',
    objects: ['fsapi'],
    own: named,
    people: ['FS_11 FS_12', 'FS_13'],
    refusals: [2, 2, 2],
  },
  {
    source: 'yandex',
    token: 'YA_secret',
    objects: ['YaGames'],
    own: { guestToken: 'YA_0', hasNoSignIn: false },
    people: ['', ''],
    refusals: [undefined, undefined, undefined],
  },
  {
    source: 'draugiem',
    token: 'DRG_secret',
    objects: ['draugiemSay'],
    own: { name: 'Miller Skip' },
    people: ['11 12', ''],
    refusals: [2, 2, 1],
  },
  {
    source: 'xsolla',
    token: 'XS_secret',
    own: {
      guestToken: 'XS_0',
      // Only a known visitor has a token in storage. XsollaSocial.init finds it there and signs
      // him in; anybody else starts as a guest with XS_0.
      store: ({ isKnown, token }) => {
        if (isKnown) DataLoader.save(DataLoaderTypes.XSOLLA_ACCESS_TOKEN, token);
      },
    },
    people: ['', ''],
    refusals: [undefined, undefined, undefined],
  },
  { source: 'mygames', token: 'mygames', people: ['', ''], refusals: [undefined, undefined, 0] },
];

function putOnTrial({ source, id = '7', token, objects = [], own }: Row): NetworkOnTrial {
  const portal: TestPortal = testPortals[source];
  return {
    ...noSignIn,
    ...{ source, id, token, objects },
    // A portal without a kit has no install, and bringing it then does nothing. The script is
    // written anew for each visitor, but stays tied to that visitor object.
    bring: (visitor, tell) => portal.install?.(writeScript(visitor, tell)),
    address: (visitor) => portal.address?.(writeScript(visitor)) ?? {},
    serve: portal.serve && ((visitor, ...question) => portal.serve!(writeScript(visitor), ...question)),
    ...own,
  };
}

/**
 * Shared by the tests. Whoever changes the answer or the sign-in works on a copy, or the change
 * would carry over into the tests that follow.
 */
const skip: Visitor = { id: '7', token: 'secret', name: 'Skip Miller', isKnown: true, answer: 'accept' };

/**
 * Starts the game on the row of that source, with own replacing single parts of it. The three
 * seconds afterwards let answers arrive that come only after the start.
 */
async function visit(source: PortalSource, own: Partial<NetworkOnTrial> = {}, visitor = skip) {
  const network = putOnTrial(rows.find((row) => row.source === source)!);
  const game = await visitNetwork({ ...network, ...own }, visitor);
  await pass(game.clock, 3000);
  return game;
}

beforeEach(() => {
  asked = [];
  answers = [];
  const url = 'https://kit.test/kit.js';
  // The settings are shared objects that tests write to, so the ones needed here are set again
  // before each test.
  for (const settings of [
    portals.vk,
    portals.spMbga,
    portals.plinga,
    portals.kongregate,
    portals.yandex,
    portals.draugiem,
  ])
    settings.kit = url;
  portals.plinga.messages = url;
  portals.fotostrana.kitHosts = [KIT_HOST];
  // Posts and pictures are answered at once, without a request, so that only the portals' own
  // delays remain to be waited for.
  vi.spyOn(Share, 'load').mockImplementation((_id, onLoaded) => onLoaded(post));
  vi.spyOn(loader, 'load').mockImplementation((_urls, { onDone } = {}) => onDone?.());
  vi.spyOn(loader, 'get').mockReturnValue('base64');
});

for (const row of rows) {
  const { source, people = ['11 12', '13'], refusals } = row;
  itKnowsPlayers(source, putOnTrial(row));

  it(`${source} shows friends, and tells once how a dialogue has ended`, async () => {
    // A copy, because the answer changes halfway. The script reads it at each question, so the kit
    // already in the page declines from then on.
    const visitor: Visitor = { ...skip };
    const { social, clock } = await visitNetwork(putOnTrial(row), visitor);
    await pass(clock, 3000);
    mirvane.config.deployment = 'https://game.test';
    // Collects each call instead of the last one: an answer given twice shows as two codes, and a
    // missing one as an empty list.
    const hear = async (ask: (callback: ResultCallback) => void) => {
      const codes: number[] = [];
      ask((code) => codes.push(code));
      await pass(clock, 3000);
      return codes;
    };
    const lists: string[] = [];
    social.listFriends((_code, list = []) => lists.push(list.map(({ id }) => id).join(' ')));
    await pass(clock, 1000);
    social.listInvitableFriends((_code, list = []) => lists.push(list.map(({ id }) => id).join(' ')));
    await pass(clock, 1000);
    expect(lists).toEqual(people);

    // Splitting an empty text gives one empty id, not an empty list. The rows without friends
    // expect no answer to requests anyway, as their middle refusal is undefined.
    const to = people[0].split(' ');
    const texts = { title: 'Isle', message: 'Come!' };
    const play = async () => [
      await hear((callback) => social.inviteFriends(texts, callback)),
      await hear((callback) => social.request({ ...texts, to }, callback)),
      await hear((callback) => social.shareDialog(post, callback)),
    ];
    const isOnPhone = source === 'mobile_mm';
    // Accepting gives 0, except on mobile_mm, which is expected to report 2 even then. For
    // refusals of [0, undefined, 1] this line expects [[0], [], [0]], and the one after the
    // decline [[0], [], [1]].
    expect(await play()).toEqual(refusals.map((code) => (code === undefined ? [] : [isOnPhone ? 2 : 0])));
    visitor.answer = 'decline';
    expect(await play()).toEqual(refusals.map((code) => (code === undefined ? [] : [code])));
    expect(asked.join()).not.toContain('?1');
  });
}

// The columns are the portal, the four answers in turn, the final code and the friends reached.
// The code does not follow from the list alone: web_vk ends with 2 although 11 and 14 accepted,
// mobile_vk with 0 although 13 declined.
it.each<[PortalSource, boolean[], number, string]>([
  ['web_vk', [true, false, false, true], 2, '11 14'],
  ['mobile_vk', [true, true, false, true], 0, '11 12 14'],
  ['mbga', [false, true, false, false], 0, '12'],
  ['draugiem', [false, false, false, false], 2, ''],
])('%s asks one friend after the other', async (source, will, code, reached) => {
  const { social, clock } = await visit(source);
  // Set only after the visit, so that no question during the start can use up an answer.
  answers = will;
  const onAnswer = vi.fn();
  social.request({ to: ['11', '12', '13', '14'], title: '', message: '' }, onAnswer);
  // The patient ones pause for 500 milliseconds between questions, so after 400 only the first has
  // been asked. Four questions need three pauses, 1500 in total, which the next 2000 cover.
  const isPatient = source === 'mbga' || source === 'draugiem';
  await pass(clock, 400);
  expect(asked).toHaveLength(isPatient ? 1 : 4);
  await pass(clock, 2000);
  expect(onAnswer).toHaveBeenCalledExactlyOnceWith(code, reached ? reached.split(' ') : []);
});

it('Mobage sells on phones to whoever shows the token that it gave him', async () => {
  const { clock } = await visit('sp_mbga');
  Object.assign(mirvane, { settings: { language: 'en' }, timeouts: new Timeouts() });
  const payments = PaymentsManager.init();
  payments.initialize();
  payments.purchase(Product.Create('gold500')!, () => {});
  await pass(clock, 1000);
  expect(asked).toEqual(['Buy gold500']);
});

it('runs no script that a prepared address names', async () => {
  // In turn: a foreign host, a known host without https, a host that merely begins like the known
  // one, and two texts that are no full address.
  for (const fsapi of [
    'https://evil.test/a.js',
    'http://kit.test/a.js',
    'https://kit.test.evil.test/a.js',
    'x',
    '',
  ]) {
    const { social } = await visit('fotostrana', {
      address: () => ({ fsapi, viewerId: '7', authKey: 'secret' }),
    });
    // The kit stays out of the page, yet the player is still known by the viewerId of the address.
    expect([page.fsapi, social.getUserID()]).toEqual([undefined, 'FS_7']);
  }
});

it('Draugiem changes each code once, and the key stays out of the address', async () => {
  const actions: unknown[] = [];
  let isBlocked = false;
  const serve: NetworkOnTrial['serve'] = (visitor, path, data) => {
    actions.push(data.action);
    return testPortals.draugiem.serve!(writeScript(visitor), path, data);
  };
  // The value is fixed when store runs, not when isEnabled is asked. That is why block calls
  // own.store again after isBlocked has changed.
  const own = { serve, store: () => void vi.spyOn(DataLoader, 'isEnabled').mockReturnValue(!isBlocked) };
  await visit('draugiem', own);
  const stored = DataLoader.load(DataLoaderTypes.DRAUGIEM_AUTH_DATA);
  expect([actions, stored]).toEqual([['authorize'], { code: 'code', token: 'secret' }]);

  // Puts the record of the first visit back for the second, which should then ask for userdata
  // only and not spend the code again.
  const restore = () => DataLoader.save(DataLoaderTypes.DRAUGIEM_AUTH_DATA, stored);
  const { social } = await visit('draugiem', { serve, store: restore });
  expect([actions[1], social.getAccessToken(), social.getUserID()]).toEqual(['userdata', 'DRG_secret', '7']);

  isBlocked = true;
  const state: { signIn?: object } = {};
  const replaceState = (next: object) => Object.assign(state, next);
  // Without storage the sign-in has to survive in the history state. Both visits share one state
  // object, so the second finds what the first has put there: one authorize, then one userdata.
  const block = () => {
    own.store();
    vi.stubGlobal('history', { state, replaceState });
  };
  await visit('draugiem', { serve, store: block });
  await visit('draugiem', { serve, store: block });
  expect([actions.slice(2), state.signIn]).toEqual([['authorize', 'userdata'], stored]);

  // Whoever has lost his key as well signs in anew.
  delete state.signIn;
  vi.mocked(showPageNotice).mockReturnValue(undefined);
  const refuse = () => ({ error: { code: 106 } });
  const guest = await visit('draugiem', { serve: refuse, store: block });
  expect([guest.social.isLoggedIn(), vi.mocked(showPageNotice).mock.calls.length]).toEqual([false, 1]);
  // Later tests need the storage again, so the spy that reports it as disabled must not outlive
  // this one.
  vi.mocked(DataLoader.isEnabled).mockRestore();
});

it('the pop-up of the own site signs in, and no other page does', async () => {
  const onLogin = vi.fn();
  const onFailure = vi.fn();
  const guest = { ...skip, isKnown: false };
  const { social, clock } = await visit('xsolla', {}, guest);
  let popup = { closed: false };
  // Each login gets a new window object, and popup points to the latest. The default source in
  // send is evaluated at each call, so it follows along.
  const open = vi.fn(() => (popup = { closed: false }));
  Object.assign(window, { open });
  vi.stubGlobal('screen', { width: 1280, height: 800 });
  const send = (data: unknown, source: unknown = popup, origin = 'https://game.test') =>
    window.dispatchEvent(Object.assign(new Event('message'), { data, source, origin }));

  social.login(onLogin, onFailure);
  expect(open.mock.calls[0]).toEqual([
    'https://game.test/xsolla-login.html',
    'popup',
    expect.stringContaining('width=800, height=600, top=100, left=240'),
  ]);
  // Each message breaks one condition of the listener: the origin, the source, and the type of the
  // data. None may end the login, neither as a success nor as a failure.
  send('foreign', popup, 'https://evil.test');
  send('foreign', {});
  send({ token: 'foreign' });
  await pass(clock, 1000);
  expect([social.isLoggedIn(), onFailure.mock.calls.length]).toEqual([false, 0]);
  // Closing the window without a token is what ends the first attempt as a failure.
  popup.closed = true;
  await pass(clock, 1000);
  expect(onFailure).toHaveBeenCalledOnce();

  // The token and the closing now both arrive. One success is expected, and the failure count
  // stays at the 1 of the first attempt.
  social.login(onLogin, onFailure);
  send('secret');
  popup.closed = true;
  await pass(clock, 1000);
  expect([onLogin.mock.calls.length, onFailure.mock.calls.length]).toEqual([1, 1]);
  expect([social.getAccessToken(), mirvane.user.id]).toEqual(['XS_secret', '7']);
  expect(mirvane.notification.create).not.toHaveBeenCalledWith('SocialManager.FailedLogging');
});

it.each<[PortalSource, () => unknown]>([
  ['xsolla', () => DataLoader.load(DataLoaderTypes.XSOLLA_ACCESS_TOKEN)],
  ['draugiem', () => DataLoader.load(DataLoaderTypes.DRAUGIEM_AUTH_DATA)],
])('another account of %s takes the place of the last one at the first try', async (source, readSignIn) => {
  const { social, clock } = await visit(source);
  const reload = vi.spyOn(location, 'reload');
  // The game now believes that somebody else played before, so onLogin meets an account that
  // differs from the saved one.
  mirvane.user.id = 'somebody';
  const signIn = readSignIn();
  DataLoader.flushAll();
  DataLoader.save(DataLoaderTypes.ID, 'progress of somebody');
  SocialManager.onLogin();
  await pass(clock, 2000);
  // Makes sure that there is a sign-in at all; otherwise the last comparison could succeed with
  // undefined on both sides.
  expect(social.isLoggedIn() && signIn).toBeTruthy();
  expect(reload).toHaveBeenCalledOnce();
  // Reads the storage as the reloaded page would. The sign-in must still be there, or the player
  // would have to repeat it, while the progress of the other account must be gone.
  DataLoader.init();
  expect([readSignIn(), DataLoader.load(DataLoaderTypes.ID)]).toEqual([signIn, undefined]);
});

it.each<[PortalSource, (onAsked: (give: () => void) => void) => void]>([
  [
    'yandex',
    (onAsked) => {
      // The kit exists only once init has resolved, so init is wrapped to reach getPlayer. The new
      // promise stays open until the test calls the function handed to onAsked.
      const { init } = page.YaGames!;
      page.YaGames!.init = async () => {
        const kit = await init();
        const { getPlayer } = kit;
        return {
          ...kit,
          getPlayer: () => new Promise((done) => onAsked(() => done(getPlayer({ signed: true })))),
        };
      };
    },
  ],
  [
    'sp_mbga',
    (onAsked) => {
      // Here the question itself is held back: the original get runs only when the test releases
      // it.
      const { people } = page.mobage!.api;
      const { get } = people;
      people.get = (...question) => onAsked(() => get(...question));
    },
  ],
])('%s names the player when the game runs already', async (source, makeSlow) => {
  // The original bring is taken out first, because the replacement calls it. It has to install the
  // kit before makeSlow can change it.
  const { bring } = putOnTrial(rows.find((row) => row.source === source)!);
  let answer = () => {};
  const own: Partial<NetworkOnTrial> = {
    bring(...page) {
      bring(...page);
      makeSlow((give) => {
        answer = give;
      });
    },
  };
  const { clock, onStarted } = await visit(source, own);
  // Together with the three seconds in visit this passes the ten seconds that YandexSocial waits
  // for a player. The game then runs under a made-up id until the late answer replaces it.
  await pass(clock, 12_000);
  expect(onStarted).toHaveBeenCalledOnce();
  expect(mirvane.user.id).toBe('__made_up');
  answer();
  await pass(clock, 1000);
  expect(mirvane.user.id).toBe('7');
});

it('the gift of a promotion is paid once the network has taken it back', async () => {
  Object.assign(portals.vk.promotion, { id: '5', from: '2026-01-01', to: '2026-02-01' });
  for (const [source, canUse] of [
    ['web_vk', true],
    ['mobile_vk', true],
    ['web_vk', false],
  ] as const) {
    const { social } = await visit(source);
    const calls: string[] = [];
    const ask = social.api.bind(social);
    // Notes each call and passes it on to the real api. Only in the run with canUse false is
    // taking the gift back answered with code 1, which stands for a refusal.
    social.api = (method: string, parameters: object, callback: (code: number, answer?: unknown) => void) => {
      calls.push(method);
      if (method === 'apps.promoUseGift' && !canUse) callback(1);
      else ask(method, parameters, callback);
    };
    // Holds the action that the promotion hands to displayWhenFreeFocus, so that the test decides
    // when it runs.
    let flow = (_done: () => void): void => {};
    mirvane.meta = {
      displayWhenFreeFocus: ({ action }: { action: typeof flow }) => {
        flow = action;
      },
      openWindow: () => calls.push('window'),
    } as unknown as typeof mirvane.meta;
    expect(social.promotion!.isAvailable()).toBe(true);
    social.promotion!.process();
    // The second call must not ask the network again: one question is expected for both.
    social.promotion!.process();
    expect(calls).toEqual(['apps.promoHasActiveGift']);
    const onDone = vi.fn();
    flow(onDone);
    // The window opens only after the network has taken the gift back. onDone then stays uncalled
    // while the window is open; after a refusal there is no window, and onDone is called at once.
    expect(calls.slice(1)).toEqual(canUse ? ['apps.promoUseGift', 'window'] : ['apps.promoUseGift']);
    expect(onDone).toHaveBeenCalledTimes(canUse ? 0 : 1);
    if (!canUse) continue;
    // The page has closed before the player had it, and the network has nothing any more.
    social.api = (_method: string, _parameters: object, callback: (code: number, answer: unknown) => void) =>
      callback(0, 0);
    // Would show up in calls if process registered no new action. Three entries exist by now, so
    // the fourth has to be the window: the gift is still owed although the network reports
    // nothing.
    flow = () => calls.push('nothing');
    social.promotion!.process();
    flow(onDone);
    expect(calls.slice(3)).toEqual(['window']);
  }
  // The settings outlive this test, so the promotion is switched off again for the next ones.
  Object.assign(portals.vk.promotion, { id: '' });
});

it('the bridge of VK answers each of two calls of one method', async () => {
  const { social, clock } = await visit('mobile_vk');
  const bridge = page.vkBridge!;
  const listeners: Parameters<typeof bridge.subscribe>[0][] = [];
  const sent: { request_id: string; params: { id: number } }[] = [];
  // send resolves without a result, so answers reach the adapter only as events, which the test
  // fires by hand through listeners.
  Object.assign(bridge, {
    subscribe: (listener: (typeof listeners)[0]) => void listeners.push(listener),
    unsubscribe: (listener: (typeof listeners)[0]) => void listeners.splice(listeners.indexOf(listener), 1),
    send: async (_method: string, parameters: (typeof sent)[0]) => void sent.push(parameters),
  });
  const heard: unknown[] = [];
  for (const id of [1, 2])
    social.api('users.get', { id }, (_code: number, answer: unknown) => heard.push(id, answer));
  const answer = (response: string, request_id?: string) =>
    listeners[0]!({ detail: { type: 'VKWebAppCallAPIMethodResult', data: { response, request_id } } });
  // Without a request_id the answers are matched by order: the first goes to call 1, the second to
  // call 2.
  answer('first');
  answer('second');
  expect(sent.map(({ params }) => params.id)).toEqual([1, 2]);
  expect(heard.splice(0)).toEqual([1, 'first', 2, 'second']);

  // One that was given up is answered after all, while the next one waits.
  for (const id of [3, 4])
    social.api('users.get', { id }, (_code: number, answer: unknown) => heard.push(id, answer));
  // Long enough for call 3 to be given up, which it hears as undefined. Its late answer carries
  // its own request_id and must not be handed to call 4, which is still waiting.
  clock.advance(40_000);
  answer('third', sent[2]!.request_id);
  expect(heard.splice(0)).toEqual([3, undefined]);
  answer('fourth', sent[3]!.request_id);
  // The empty list shows that each call has removed its listener again, the one that was given up
  // included.
  expect([heard, listeners]).toEqual([[4, 'fourth'], []]);
});

it('Mobage on phones asks for a token, and for a new one when that has ended', async () => {
  const paths: string[] = [];
  let isLost = true;
  const serve = (_visitor: Visitor, path: string) => {
    paths.push(path);
    return isLost ? {} : { accessToken: 'a', refreshToken: 'r&', expiresIn: 60 };
  };
  portals.spMbga.redirectUrl = 'https://game.test/index.html';
  const { social, clock } = await visit('sp_mbga', { serve });
  const log: string[] = [];
  const check = async () => {
    // The cast reaches a method that the general type of social does not offer.
    const adapter = social as unknown as {
      checkAccessToken(onValid: () => void, onFailure: () => void): void;
    };
    adapter.checkAccessToken(
      () => log.push('valid'),
      () => log.push('lost'),
    );
    await pass(clock, 1000);
  };
  // Four checks, three requests: the first gets an empty answer and is lost, the second gets a
  // token, the third reuses it. After 60 seconds, the expiresIn of that token, the fourth asks for
  // a refresh.
  await check();
  isLost = false;
  await check();
  await check();
  await pass(clock, 60_000);
  await check();
  expect(log).toEqual(['lost', 'valid', 'valid', 'valid']);
  // Ends in the middle of the path value, which get or refresh completes below. The & of the
  // refresh token has to arrive as %26, or it would split the query.
  const address = 'redirect_uri=https%3A%2F%2Fgame.test%2Findex.html&path=%2Fspmbgatoken%2F';
  const first = `/spmbgatoken/get?${address}get&code=code`;
  expect(paths).toEqual([first, first, `/spmbgatoken/refresh?${address}refresh&refresh_token=r%26`]);
});

it('VK closes test versions to all but testers', async () => {
  portals.vk.debugUsers = ['8'];
  const store = () => void Object.assign(mirvane.config, { debugMode: 1 });
  for (const [id, calls] of [
    ['7', 0],
    ['8', 1],
  ] as const) {
    const network = { ...putOnTrial(rows[0]!), store };
    const { clock, onStarted } = await visitNetwork(network, { ...skip, id });
    // Much longer than a start takes, so no call for visitor 7 means that the game stays closed to
    // him, not that it is slow.
    await pass(clock, 200_000);
    expect(onStarted).toHaveBeenCalledTimes(calls);
  }
});

it('VK hears of milestones, of other levels and of what was reached there', async () => {
  const { social } = await visit('web_vk');
  const get = vi.fn();
  // Replaced only after the visit, so that the requests of the start are not counted. The three
  // activities below lead to exactly two requests.
  mirvane.restClient.get = get;
  for (const level of [10, 11]) {
    mirvane.user.getHumanReadableNumber = () => level;
    social.sendActivity!(Activity.LVL_PASSED, { levelNo: 10, userName: 'Skip' });
  }
  social.sendActivity!(Activity.DAILY_TASK, { userName: 'Skip' });
  expect(get.mock.calls).toEqual([
    ['/vkappevents?user_id=7&activity_id=9&value=0&v=5.107'],
    ['/vkappevents?user_id=7&activity_id=1&value=10&v=5.107'],
  ]);
});

it('OK looks a thousand friends up, and leaves out what is lost of them', async () => {
  const { social } = await visit('web_ok');
  const pages: number[] = [];
  // Answers at once, so the result can be read without advancing the clock. The friend list has
  // 1250 ids, more than the adapter is expected to look up.
  page.FAPI!.Client.call = ({ method, uids }, callback) => {
    const ids =
      method === 'users.getInfo' ? String(uids).split(',') : Array.from({ length: 1250 }, (_, id) => id + 1);
    if (method !== 'users.getInfo') callback('ok', { uids: ids });
    else if (pages.push(ids.length) === 3) callback('error', null, {});
    else
      callback(
        'ok',
        ids.map((uid) => ({ uid, first_name: 'Ann', pic128x128: 'https://ok.test/stub/user.png' })),
      );
  };
  const onFriends = vi.fn();
  social.listFriends(onFriends);
  const [code, friends] = onFriends.mock.calls[0]!;
  expect([code, friends.length, pages.length]).toEqual([0, 900, 10]);
  // The picture address of the portal's stub image is expected to be dropped, not shown as the
  // friend's own.
  expect(friends[0]).toMatchObject({ id: '1', name: 'Ann', picture: { data: { url: undefined } } });
});

it('Instant Games offers its bot, and tells nothing to a friend who is there already', async () => {
  const { social, clock } = await visit('instant');
  const logEvent = vi.fn();
  Object.assign(mirvane, { eventLogger: { logEvent } });
  const kit = page.FBInstant!;
  // The message to the friend fails, yet the request still answers 0: its result does not depend
  // on the update.
  const updateAsync = vi.fn(() => Promise.reject(new Error('late')));
  Object.assign(kit, { updateAsync });
  const ask = async () => {
    const onAnswer = vi.fn();
    social.request({ to: ['11'], title: '', message: 'Come!' }, onAnswer);
    await pass(clock, 100);
    return onAnswer.mock.calls;
  };
  expect([await ask(), updateAsync.mock.calls.length]).toEqual([[[0]], 1]);
  // The friend is already in this context. The answer is 0 again, but the count of updates stays
  // at 1, so no second message goes out.
  kit.context.createAsync = () => Promise.reject({ code: 'SAME_CONTEXT' });
  expect([await ask(), updateAsync.mock.calls.length]).toEqual([[[0]], 1]);
  logEvent.mockClear();
  // One case for each event below, in the same order: the bot can be offered, the player has it
  // already, and any other error.
  for (const answer of [
    () => Promise.resolve(true),
    () => Promise.reject({ message: 'User already subscribed to this game bot.' }),
    () => Promise.reject({ message: 'other' }),
  ]) {
    kit.player.canSubscribeBotAsync = answer;
    social.createBot!();
    await pass(clock, 100);
  }
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual([
    'instant_bot_show',
    'instant_bot',
    'instant_bot_error',
  ]);
});
