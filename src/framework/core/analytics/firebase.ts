/*
 * Sends events and screen names over one of three channels, or none. FirebaseManager.run picks the
 * channel, starts it and hands it back, so init has been called before the caller logs anything.
 * The two channels for apps share tellApp, which turns each call into a method name with a plain
 * record; they differ only in how that record leaves the page. The web channel talks to the SDK on
 * the page instead, and what is logged before the SDK has loaded is dropped by the optional calls.
 */
import { isAppleApp, system } from '../../../boot/native/system.ts';
import { webkitMessage } from '../../../boot/native/webkitMessage.ts';
import { page } from '../../../boot/platform/kits.ts';
import { loadSdk } from '../../../engine/util/page.ts';
import { mirvane } from '../../../mirvane.ts';
import { Batch } from './Batch.ts';

/** Counts events, and where players spend their time. */
export interface Firebase {
  init(): void;
  logEvent(name: string, parameters: object): void;
  setScreenName(screen: string | undefined, scene: string | undefined): void;
}

/** Each call as the apps take it. */
function tellApp(send: (method: string, data: Record<string, unknown>) => void): Firebase {
  return {
    init: () => send('setUserID', { id: mirvane.user.id }),
    // The parameters become text here already, so a batch encodes them twice: { value: 1 } travels
    // as the string {"value":1} inside the JSON of the batch.
    logEvent: (name, parameters) => send('logEvent', { name, data: JSON.stringify(parameters) }),
    setScreenName: (screen, scene) => send('setScreenName', { screen, scene }),
  };
}

const createWebViewIosFirebase = () =>
  tellApp((action, data) => webkitMessage('firebase', { action, ...data }));

function createWebViewAndroidFirebase(): Firebase {
  // The plugin is looked up when a batch leaves, not when the channel is made.
  const batch = new Batch<object>((calls) => page.FirebasePlugin?.sendBatch?.(JSON.stringify(calls)));
  return tellApp((method, data) => batch.add({ method, ...data }));
}

const KIT = 'https://www.gstatic.com/firebasejs/8.9.0/firebase-';

const WebFirebase: Firebase = {
  init() {
    const onSuccess = () => {
      // The config is there, since choose takes this channel only when webFirebase has an apiKey.
      page.firebase?.initializeApp(mirvane.config.webFirebase!);
      page.firebase?.analytics?.();
    };
    // One after the other: the analytics script attaches itself to the global that the app script
    // creates.
    loadSdk(`${KIT}app.js`, { onSuccess: () => loadSdk(`${KIT}analytics.js`, { onSuccess }) });
  },
  logEvent: (name, parameters) => page.firebase?.analytics?.().logEvent(name, parameters),
  setScreenName() {},
};

/** That of the device; most have none. */
export const FirebaseManager = {
  run(): Firebase | undefined {
    const firebase = this.choose();
    firebase?.init();
    return firebase;
  },

  choose(): Firebase | undefined {
    const { config, flags, platform } = mirvane;
    // This comes before the flag is read, so nofirebase has no effect in Apple apps.
    if (isAppleApp()) return createWebViewIosFirebase();
    if (flags.nofirebase) return undefined;
    if (system.isNative && page.FirebasePlugin) return createWebViewAndroidFirebase();
    // Without an account of the operator foreign scripts have no business on the page.
    if (platform.traits.listeners.includes('webFirebase') && config.webFirebase?.apiKey) return WebFirebase;
    if (system.isNative) console.log('No firebase plugin found!');
    return undefined;
  },
};
