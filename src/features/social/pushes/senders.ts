/*
 * Chooses who delivers the player's reminders and gives native bridges and the game's server one
 * shape: send and cancel. createSender asks the platform for a kind and runs its factory, which
 * may answer undefined. For the three apps the words are drawn in withWords at the moment of
 * planning and go over with the delay, while ServerPushes passes on just code and delay.
 */
import { isLocalhost } from '../../../boot/address.ts';
import { webkitMessage } from '../../../boot/native/webkitMessage.ts';
import { windowsMessage } from '../../../boot/native/windowsMessage.ts';
import { page } from '../../../boot/platform/kits.ts';
import type { PushSender } from '../../../boot/platform/Platform.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import type { LocalPushType } from '../../../framework/core/localPushTypes.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Random } from '../../../framework/core/Random.ts';
import { mirvane } from '../../../mirvane.ts';
import { ServerPushes } from './ServerPushes.ts';

/** Whoever shows the reminders while the game is closed. */
export interface LocalPushSender {
  /**
   * The delay is in milliseconds, counted from the call.
   */
  sendPush(type: LocalPushType, delay: number): void;
  cancelPush(type: LocalPushType): void;
}

interface PushData {
  text: string;
  title: string;
}

/** A text and its title; both may have variants, which belong together. */
export function getPushData({ title, message }: LocalPushType): PushData {
  const parameters = { gameTitle: mirvane.config.title };
  const find = (key: string) =>
    Messages.has(key) ? [Messages.get<string | string[]>(key, parameters)].flat() : [];
  // One string becomes a list of one, and an unknown key an empty list, so both cases go the same
  // way below.
  const texts = find(message);
  const titles = find(title);
  const text = Random.mathChoose(texts) ?? '';
  // The title with the text's index goes with it: the second of three texts takes titles[1]. Where
  // there is a single title, titles[1] is missing and the draw gives that one.
  return { text, title: titles[texts.indexOf(text)] ?? Random.mathChoose(titles) ?? '' };
}

/** Hands over what there is to say, and reports a reminder without words. */
export function withWords(name: string, type: LocalPushType, send: (data: PushData) => void): void {
  const data = getPushData(type);
  if (data.text && data.title) send(data);
  else throwAsync(`empty ${name} push - ${type.code}`);
}

/** Says nothing when all went well. */
function reportError(what: string, error: unknown): void {
  // What the plugin returns is taken as the error. A missing plugin or method yields undefined and
  // so stays silent, too.
  if (error) throwAsync(`Android ${what} push error ${error}`);
}

const android: LocalPushSender = {
  sendPush: (type, delay) =>
    withWords('android', type, ({ text, title }) =>
      reportError('send', page.LocalPushesPlugin?.scheduleNotification?.(title, text, delay, type.code)),
    ),
  cancelPush: ({ code }) => reportError('cancel', page.LocalPushesPlugin?.cancelNotification?.(code)),
};

const apple: LocalPushSender = {
  sendPush: (type, timeout) =>
    withWords('ios', type, ({ text, title }) =>
      webkitMessage('localPushes', { action: 'sendPush', title, message: text, timeout, code: type.code }),
    ),
  cancelPush: ({ code }) => webkitMessage('localPushes', { action: 'cancelPush', code }),
};

const windows: LocalPushSender = {
  sendPush: (type, timeout) =>
    withWords('microsoft', type, ({ text, title }) => {
      // The code goes over as a string here and in cancelPush, so that both name the same
      // reminder.
      const code = String(type.code);
      windowsMessage({ handler: 'localPushes', method: 'send', title, message: text, timeout, code });
    }),
  cancelPush: ({ code }) => windowsMessage({ handler: 'localPushes', method: 'cancel', code: String(code) }),
};

/**
 * Factories, not finished senders: whether the plugin is there is looked up at each createSender
 * call, and each ServerPushes starts with an empty batch.
 */
const create: Record<PushSender, () => LocalPushSender | undefined> = {
  // In a browser the page of an app has nobody to remind the player.
  android: () => (page.LocalPushesPlugin ? android : undefined),
  ios: () => apple,
  windows: () => windows,
  server: () => (isLocalhost() ? undefined : new ServerPushes()),
};

/**
 * On undefined LocalPushes falls back to its debug sender, if it has one.
 */
export function createSender(): LocalPushSender | undefined {
  const kind = mirvane.platform.pushSender();
  return kind && create[kind]();
}
