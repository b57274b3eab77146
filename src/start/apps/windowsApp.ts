/*
 * Lets the Windows app and the game exchange JSON messages. A text from the app arrives at
 * page.MicrosoftHandler, is parsed and checked against METHODS in receive, and deliver hands it to
 * the service of that name on mirvane. In the other direction the Adjust plugin and the final
 * initialize message go out through windowsMessage.
 */
import { system } from '../../boot/native/system.ts';
import { windowsMessage } from '../../boot/native/windowsMessage.ts';
import { page } from '../../boot/platform/kits.ts';
import { host } from '../../engine/host.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { readAppRecord } from '../../framework/core/readAppRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { whenAllInitialized } from '../onStart.ts';

/** What the app may call, by who answers. */
const METHODS: Partial<Record<string, string[]>> = {
  payments: ['onInit', 'onPurchaseResult'],
  platform: ['onReceiveCampaignId', 'onRequestDeviceId', 'onReviewFinish'],
  social: ['onFbLogin'],
};
/** Milliseconds. */
const RETRY = 100;

type Message = Record<string, unknown>;

function deliver(message: Message): void {
  const { handler, method } = message as { handler: string; method: string };
  const taker = (mirvane as unknown as Message)[handler] as Record<string, unknown> | undefined;
  // The app may be quicker than the game's start.
  if (!taker && !mirvane.allInitialized) host.setTimeout(() => deliver(message), RETRY);
  // After a retry has been planned the taker is undefined, so this pass ends without a call. Once
  // the start is over, a message without a taker is dropped.
  const take = taker?.[method];
  if (typeof take === 'function') take.call(taker, message);
}

function receive(text: string): void {
  const message = readAppRecord(text);
  if (!message) return;
  // Only listed methods are called. A handler without a list is merely logged, and an unlisted
  // method of a known handler is ignored.
  const methods = METHODS[String(message.handler)];
  if (!methods) console.log(JSON.stringify(message));
  else if (methods.includes(String(message.method))) deliver(message);
}

function installAdjust(): void {
  const send = (method: string, data: object) => windowsMessage({ handler: 'adjust', method, ...data });
  page.AdjustPlugin = {
    init(appToken, environment) {
      console.log('MicrosoftAdjustPluginAdapter init');
      send('init', { appToken, environment });
    },
    logPurchase(eventToken, _order, amount, currency) {
      console.log('MicrosoftAdjustPluginAdapter logPurchase ', amount, currency);
      send('logPurchase', { eventToken, amount, currency });
    },
    logEvent(eventToken, amount, currency) {
      console.log('MicrosoftAdjustPluginAdapter logEvent');
      send('logEvent', { eventToken, amount, currency });
    },
  };
}

/** The Windows app and the game send each other texts. */
export function enter(): void {
  Object.assign(system, { isNative: true, isMobile: false, os: 'Windows' });
  // The app's call returns at once; the text is handled in a turn of its own.
  page.MicrosoftHandler = (text) => void host.setTimeout(() => receive(text), 0);
  installAdjust();
  // The title is a text of the game, and the texts are loaded before the queue of
  // whenAllInitialized runs.
  whenAllInitialized(() =>
    windowsMessage({ handler: 'app', method: 'initialize', title: Messages.get(mirvane.config.title) }),
  );
}
