/*
 * Connects the game with the apps for Apple's systems. It installs the plugins, then asks the app
 * for its data and holds the start until the app answers through page.webViewData. Only then are
 * language, system and source settled and the records put in place, so that the game does not read
 * a store that is about to be replaced. The edition whose source is already ios_ch leaves after
 * the plugins.
 */
import { effectiveSource } from '../../boot/config/Config.ts';
import { useStore } from '../../boot/native/KeyValueStore.ts';
import { NativeStore } from '../../boot/native/NativeStore.ts';
import { system } from '../../boot/native/system.ts';
import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import { offerReload } from '../../boot/pageNotice.ts';
import { page } from '../../boot/platform/kits.ts';
import { host } from '../../engine/host.ts';
import { WebViewData } from '../../framework/core/WebViewData.ts';
import { mirvane } from '../../mirvane.ts';
import { forwardConsole } from './forwardConsole.ts';

/** Milliseconds until the player learns that the app does not answer. By then all attempts to ask it are over. */
const PATIENCE = 15_000;

/**
 * Writes only: reading is answered from the data that the app handed over at the start.
 */
const store = {
  setItem: (key: string, value: string) => webkitMessage('localStorage', { action: 'setItem', key, value }),
  removeItem: (key: string) => webkitMessage('localStorage', { action: 'removeItem', key }),
  clear: () => webkitMessage('localStorage', { action: 'clear' }),
};

function installPlugins(): void {
  const adjust = (action: string, data: object) => {
    console.log(`IOSWebViewAdjustPluginAdapter ${action}`);
    webkitMessage('adjust', { action, ...data });
  };
  page.AdjustPlugin = {
    init: (appToken, environment) => adjust('init', { appToken, environment }),
    logPurchase: (eventToken, transactionID, amount, currency) =>
      adjust('logPurchase', { eventToken, transactionID, amount, currency }),
    logEvent: (eventToken, amount, currency) => adjust('logEvent', { eventToken, amount, currency }),
  };
  page.AudioPlugin = { sendBatch: (batch) => webkitMessage('audioPlugin', { action: 'sendBatch', batch }) };
}

/** One page serves all of these apps: the app says which one it is. */
function settle({ langCode, source }: WebViewData): void {
  const { config } = mirvane;
  if (langCode) system.language = langCode;
  // enter has set the system to iOS before the answer came; a Mac has to replace that and is no
  // mobile device.
  if (source === 'macos') {
    system.os = 'OS X';
    system.isMobile = false;
    config.source = source;
  } else if (source === 'ios_ch') {
    config.source = source;
    config.languages = ['en', 'zh'];
  }
  console.log('After webview init', config.source, source);
}

/** The apps for Apple's systems keep the player's records, and hand them over before the game begins. */
export async function enter(): Promise<void> {
  installPlugins();
  // Nothing is awaited here, and the page's own console and store stay in use.
  if (effectiveSource(mirvane.config) === 'ios_ch') return;
  system.os = 'iOS';
  forwardConsole();
  const data = new WebViewData();
  mirvane.webViewData = data;
  page.webViewData = data;
  await new Promise<void>((start) => {
    let notice: HTMLElement | undefined;
    // The notice does not end the wait: an answer after 20 seconds still removes it and starts the
    // game.
    const reminder = host.setTimeout(() => {
      notice = offerReload();
    }, PATIENCE);
    data.init(() => {
      host.clearTimeout(reminder);
      notice?.remove();
      start();
    });
  });
  settle(data);
  // Without records from the app the store in use so far remains.
  if (data.localStorageData) useStore(new NativeStore(store, data.localStorageData));
}
