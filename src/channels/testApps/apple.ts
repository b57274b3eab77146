/*
 * Plays the part of the iOS app in a browser, so that the game can run there against test
 * accounts, a test store and test adverts. install puts one message handler per name on
 * page.webkit; each shows the text it gets and passes the parsed message on to its handler, if it
 * has one. Handlers choose by action, and replies go back through the callbacks that the game has
 * set on page.
 */
import { TestAdvert } from '../../boot/native/TestAdvert.ts';
import { TestStore } from '../../boot/native/TestStore.ts';
import { type PurchaseKind, page } from '../../boot/platform/kits.ts';
import { createFacebook, encode, TestAccount } from '../apps/TestSignIns.ts';
import { findPlayer, tokenOf } from '../testPeople.ts';
import { showMessage } from './shell.ts';

type Message = Record<string, unknown> & { action?: string };
type Handler = (message: Message) => void;

/** The app's own store lies in the browser, as one record. */
const STORE = 'test_apple_app';
/** Milliseconds. */
const THINKING = 200;

function readStore(): Record<string, string> {
  // Before the first write there is no record, and an empty one stands in.
  return JSON.parse(localStorage.getItem(STORE) ?? '{}');
}

/**
 * Reads and writes the whole record for each change, so nothing is held in memory between
 * messages.
 */
function changeStore(change: (records: Record<string, string>) => void): void {
  const records = readStore();
  change(records);
  localStorage.setItem(STORE, JSON.stringify(records));
}

function answer(name: string, give: () => void): void {
  // The delay means that the game never gets its answer while it is still inside postMessage.
  setTimeout(() => {
    showMessage(name, '', true);
    give();
  }, THINKING);
}

const keepRecords: Handler = ({ action, key, value }) => {
  if (action === 'init') {
    const device = {
      deviceName: 'Test phone',
      deviceVersion: '1',
      langCode: navigator.language.slice(0, 2),
      source: 'ios',
      appleSocial: true,
    };
    // The store is read when the answer goes out, so changes posted during those 200 milliseconds
    // are in it.
    answer('onInit', () => page.webViewData?.onInit(JSON.stringify(readStore()), encode(device)));
  } else if (action === 'setItem')
    changeStore((records) => {
      // Values lie encoded and are handed back so by onInit: "a b" is kept as "a%20b".
      records[String(key)] = encodeURIComponent(String(value));
    });
  else if (action === 'removeItem')
    changeStore((records) => {
      delete records[String(key)];
    });
  else if (action === 'clear') localStorage.removeItem(STORE);
};

function signInWithApple(account: TestAccount): Handler {
  const { id, name } = account.player;
  // Made once per installation, so init and login tell of the same person. At init a player who is
  // not logged in gets an empty record instead.
  const person = encode({ id, name, token: tokenOf({ id }) });
  return ({ action }) => {
    if (action === 'init')
      answer('onInit', () => page.socialAnswers?.onInit(account.isLoggedIn() ? person : encode({})));
    else if (action === 'login') account.login((code) => page.socialAnswers?.onLogin(code, person));
  };
}

function openFacebook(account: TestAccount): Handler {
  const facebook = createFacebook(account);
  return ({ action, ...data }) => {
    // Objects go on as JSON text, while plain values are made strings with String.
    const text = (value: unknown) => JSON.stringify(value);
    if (action === 'init') facebook.init?.();
    else if (action === 'login') facebook.login?.(String(data.permissions));
    else if (action === 'api')
      facebook.api?.(String(data.path), String(data.method), text(data.paramsJson), String(data.tag));
    else if (action === 'dialog') facebook.dialog?.(text(data.jsonInfo));
    else if (action === 'inviteFriendsWithInviteIds')
      facebook.inviteFriendsWithInviteIds?.(text(data.inviteIdsJson), String(data.title), String(data.text));
  };
}

function openStore(store: TestStore): Handler {
  return ({ action, type, productName }) => {
    if (action === 'init') store.init();
    else if (action === 'refresh') {
      store.refresh(type as PurchaseKind);
      // Whatever was bought but not yet taken is told after the refresh, in the same delayed
      // answer.
      answer('onPurchaseResult', () => store.tellUntaken());
    } else if (action === 'purchase') store.purchase(String(productName));
    else if (action === 'restore')
      answer('onRestoreSuccess', () =>
        page.purchaseAnswers?.onRestoreSuccess?.(store.getSubscriptionsTokens()),
      );
  };
}

function showAdverts(): Handler {
  const adverts = new TestAdvert();
  return ({ action, name }) => {
    if (action === 'init') adverts.init();
    else if (action === 'cache') adverts.cache(String(name) as 'rewarded');
    else if (action === 'show') adverts.show(String(name) as 'rewarded');
  };
}

/** What the iOS app would do with the game's messages. Those without a row are only shown. */
export async function install(): Promise<void> {
  // The Apple and Facebook accounts belong to the same test player.
  const player = findPlayer();
  // The keys are the names under which the game finds the handlers, so they must match those it
  // posts to.
  const handlers: Partial<Record<string, Handler>> = {
    localStorage: keepRecords,
    appleSocial: signInWithApple(new TestAccount('apple', player)),
    facebook: openFacebook(new TestAccount('facebook', player)),
    purchase: openStore(await TestStore.open()),
    adMob: showAdverts(),
  };
  const names = ['console', 'adjust', 'audioPlugin', 'viewController', 'firebase', 'localPushes', 'messages'];
  const connect = (name: string) => ({
    postMessage(text: string) {
      showMessage(name, text);
      // Without a handler the argument is not evaluated either, so messages to names such as
      // console need not be JSON.
      handlers[name]?.(JSON.parse(text));
    },
  });
  // Set last, after the store has opened, so whoever finds webkit finds all its handlers ready.
  page.webkit = {
    messageHandlers: Object.fromEntries(
      [...names, ...Object.keys(handlers)].map((name) => [name, connect(name)]),
    ),
  };
}
