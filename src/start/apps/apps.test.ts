import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { settled } from '../../../test/settled.ts';
import { browserStore, gameStore, useStore } from '../../boot/native/KeyValueStore.ts';
import { ASIDE_KEY } from '../../boot/native/NativeStore.ts';
import { system } from '../../boot/native/system.ts';
import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import { page } from '../../boot/platform/kits.ts';
import { mirvane } from '../../mirvane.ts';
import { enterApp } from './enterApp.ts';

const methods = ['log', 'warn', 'debug', 'info', 'error'] as const;
/**
 * Taken before any test runs, because forwardConsole assigns its own functions to the console and
 * restoring spies would not undo that.
 */
const ownConsole = methods.map((method) => [method, console[method]] as const);

let clock: TestClock;
let isInvited: boolean;
let sent: [handler: string, message: Record<string, unknown>][];

beforeEach(() => {
  clock = useTestClock();
  useServices();
  // While this is false, messages for a service that does not exist yet are tried again instead of
  // dropped.
  mirvane.allInitialized = false;
  isInvited = false;
  sent = [];
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
  });
  vi.stubGlobal('location', { search: '' });
  for (const method of methods) vi.spyOn(console, method).mockImplementation(() => {});
});

afterEach(() => {
  for (const [method, original] of ownConsole) console[method] = original;
  for (const name of ['webkit', 'chrome', 'webViewData', 'AdjustPlugin', 'AudioPlugin'] as const)
    delete page[name];
  // An Apple app has put its own store in place of the browser's, and the next test would go on
  // with it.
  useStore(browserStore);
  vi.unstubAllGlobals();
});

const handler = (name: string) => ({
  postMessage: (text: string) => void sent.push([name, JSON.parse(text)]),
});

/**
 * Does not wait for enterApp, which stays pending until the test calls onInit. It returns a
 * function so that the test can ask again after the answer.
 */
async function enterApple(source = 'ios'): Promise<() => boolean> {
  Object.assign(mirvane.config, { source, languages: ['en', 'fr', 'zh'] });
  Object.assign(system, { isNative: true, isMobile: true, language: 'en' });
  page.webkit = { messageHandlers: { localStorage: handler('localStorage'), console: handler('console') } };
  let hasEntered = false;
  void enterApp().then(() => {
    hasEntered = true;
  });
  // First the script of the app has to be imported, then its promises need a turn to reach the
  // request for data.
  await vi.dynamicImportSettled();
  await settled();
  isInvited = sent.some(([name, { action }]) => name === 'localStorage' && action === 'init');
  return () => hasEntered;
}

// In the whole records "5%200" is decoded to "5 0", while "50 %" has no valid escape and stays as
// it is. Empty or damaged texts give no records and leave the language at "en", and the game
// begins all the same.
it.each([
  [
    'whole',
    '{"gold":"5%200","odd":"50 %"}',
    '%7B%22langCode%22%3A%22fr%22%7D',
    { gold: '5 0', odd: '50 %' },
    'fr',
  ],
  ['empty', '', '', {}, 'en'],
  ['damaged', '{"gold":', '{"langCode', {}, 'en'],
])(
  'an Apple app begins the game with records that are %s',
  async (_, records, device, expected, language) => {
    const hasEntered = await enterApple();
    expect([isInvited, hasEntered()]).toEqual([true, false]);
    page.webViewData!.onInit(records, device);
    await settled();
    expect([hasEntered(), gameStore.getData(), system.language]).toEqual([true, expected, language]);
    // Only the damaged text ends with a colon. It is kept aside unchanged in the browser's store;
    // the other two rows leave nothing there.
    const isKept = browserStore.getItem(`${ASIDE_KEY}1`);
    expect(isKept).toBe(records.endsWith(':') ? records : null);
    // A write must reach both the copy that the game reads and the app.
    gameStore.setItem('gold', '60');
    expect(gameStore.getItem('gold')).toBe('60');
    expect(sent.at(-1)).toEqual(['localStorage', { action: 'setItem', key: 'gold', value: '60' }]);
  },
);

it('an Apple app says which of them it is, however late', async () => {
  const hasEntered = await enterApple();
  // Far beyond the 15 seconds after which the reload notice comes. The start still waits, and the
  // late answer is accepted.
  clock.advance(60_000);
  expect(hasEntered()).toBe(false);
  page.webViewData!.onInit('{}', '{"source":"macos"}');
  await settled();
  expect([hasEntered(), system.os, system.isMobile, mirvane.config.source]).toEqual([
    true,
    'OS X',
    false,
    'macos',
  ]);
  // enterApple sets the source back to ios, so the app is asked again and only its answer makes
  // this ios_ch.
  await enterApple();
  page.webViewData!.onInit('{}', '{"source":"ios_ch"}');
  await settled();
  expect([mirvane.config.source, mirvane.config.languages]).toEqual(['ios_ch', ['en', 'zh']]);
});

it('the edition for China keeps its page’s own console and records', async () => {
  // Here the source is known beforehand, so the start is over without any answer and nothing is
  // posted.
  const hasEntered = await enterApple('ios_ch');
  console.log('hello');
  expect([hasEntered(), gameStore, sent]).toEqual([true, browserStore, []]);
  expect([page.AdjustPlugin, page.AudioPlugin].every(Boolean)).toBe(true);
});

it('the console goes to the app, and what cannot go there stays in the page', async () => {
  // This spy has to be fetched before entering: forwardConsole keeps it as the page's log and then
  // replaces console.log.
  const log = vi.mocked(console.log);
  await enterApple();
  sent = [];
  // One value that looks like a node drops the whole call, not just that value.
  console.warn('gold', 5, { nodeType: 1, nodeName: 'DIV' });
  expect(sent).toEqual([]);
  console.warn('gold', 5);
  expect(sent).toEqual([['console', { method: 'warn', message: 'gold', params: [5] }]]);
  // A failing handler must not throw into the game; the failure is written to the page's own log.
  page.webkit!.messageHandlers!.console = {
    postMessage: () => {
      throw new Error('closed');
    },
  };
  log.mockClear();
  console.error('lost');
  expect(log.mock.calls).toEqual([['Post message to IOS failed. Error: closed']]);
});

it('a message waits for a handler that comes during the start', () => {
  page.webkit = { messageHandlers: {} };
  webkitMessage('adjust', { action: 'init' });
  // The handler is found by a later attempt, not in the moment it appears: nothing is sent at
  // 2500, and the message has gone by 3000.
  clock.advance(2500);
  page.webkit.messageHandlers!.adjust = handler('adjust');
  expect(sent).toEqual([]);
  clock.advance(500);
  expect(sent).toEqual([['adjust', { action: 'init' }]]);
});

it('the Windows app calls what is meant for it, and waits until somebody is there', async () => {
  page.chrome = { webview: { postMessage: (text) => void sent.push(['windows', JSON.parse(text)]) } };
  // This parameter selects the Windows app whatever source the configuration names.
  vi.stubGlobal('location', { search: '?microsoft=true' });
  await enterApp();
  expect(system).toMatchObject({ isNative: true, isMobile: false, os: 'Windows' });
  const answered: string[] = [];
  const tell = (message: object) => page.MicrosoftHandler!(encodeURIComponent(JSON.stringify(message)));
  const { platform } = mirvane;
  // Takes the platform away, as if the app had called before the services were made.
  mirvane.platform = undefined!;
  tell({ handler: 'platform', method: 'onRequestDeviceId', deviceId: 'pc' });
  // Neither of these two may arrive: getAccessToken is not listed for the platform, and user has
  // no list at all.
  tell({ handler: 'platform', method: 'getAccessToken' });
  tell({ handler: 'user', method: 'spendHard' });
  clock.advance(500);
  // Both methods exist here, so a forbidden call would show in answered.
  mirvane.platform = Object.assign(Object.create(platform), {
    onRequestDeviceId: ({ deviceId }: { deviceId: string }) => answered.push(deviceId),
    getAccessToken: () => answered.push('token'),
  });
  clock.advance(500);
  expect(answered).toEqual(['pc']);
  // The order id is left out of what is sent. The app's initialize message is missing too, because
  // the start never finishes here.
  page.AdjustPlugin!.logPurchase('token', 'order', 5, 'USD');
  expect(sent).toEqual([
    [
      'windows',
      { handler: 'adjust', method: 'logPurchase', eventToken: 'token', amount: 5, currency: 'USD' },
    ],
  ]);
});
