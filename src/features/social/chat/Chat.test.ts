/*
 * Tests Chat against a server played by hand. The fake restClient only records requests, and a
 * test decides when each one succeeds or fails, so it can stop between sending and answering. The
 * builders make records as the server would send them, and open starts a fresh Chat and feeds them
 * to it. What a test then checks is the resulting message list, the recorded requests, or the
 * services that were called.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { Metha } from '../../../framework/core/Metha.ts';
import type { MainObject } from '../../../framework/core/mainObject.ts';
import { Timeouts } from '../../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../../mirvane.ts';
import { Families } from '../../../units/families/Families.ts';
import { Chat } from './Chat.ts';
import { type ChatMessage, MESSAGE_TYPE } from './ChatMessage.ts';
import { cleanText } from './cleanText.ts';

/**
 * The two callbacks are those Chat handed to restClient; calling one plays the server's answer.
 */
interface Request {
  path: string;
  data: Record<string, unknown>;
  succeed(answer?: unknown): void;
  fail(): void;
}

const OFFLINE = 'ClansCupIcon.noConnectionTip';

let requests: Request[];
/**
 * Matches by prefix, so "/chat/message" also finds the loads under "/chat/messages/"; the indexes
 * used below count them too.
 */
const find = (path: string) => requests.filter((request) => request.path.startsWith(path));
const last = (path: string) => find(path).at(-1)!;

/**
 * A read answer of the desk in an open dialogue. Whatever is in more comes last and overrides
 * these defaults.
 */
const desk = (id: string, message: string, more: object = {}) => ({
  ...{ id, message, userId: '7', postDate: '2026-01-14T12:00:00Z', isResponse: 1, readByUser: 1 },
  ...{ tag: '', status: 'open', dialogueId: '1' },
  ...more,
});
const own = (id: string, message: string, more: object = {}) => desk(id, message, { isResponse: 0, ...more });
/**
 * The gift travels as JSON in the message text. Unless more says otherwise the id is "g", so gifts
 * opened one after another count as the same one.
 */
const gift = (body: object, more: object = {}) => desk('g', JSON.stringify(body), { tag: 'gift', ...more });

/** A new start of the game, after which the server tells the conversation. */
function open(...records: object[]): Chat {
  // start reads the stored ids of answered gifts, which is how an answer given in one chat is
  // known to the next.
  const chat = new Chat().start();
  mirvane.chat = chat;
  chat.load();
  last('/chat/messages/').succeed(records);
  return chat;
}

/**
 * Indexed by the numeric message type, so the order of the names matters.
 */
const kinds = ['message', 'service', 'sending', 'separator', 'subjects'];
const describe = ({ messages }: Chat) =>
  messages.map(({ type, message }: ChatMessage) =>
    type === MESSAGE_TYPE.SEPARATOR || type === MESSAGE_TYPE.CATEGORIES ? kinds[type] : message,
  );

/** What is around the levels. */
let around: Partial<MainObject>;

beforeEach(() => {
  around = {};
  useTestClock();
  requests = [];
  // Serves both get and post. The defaults stand in for callbacks that Chat leaves undefined, so a
  // test may answer any request.
  const ask = (path: string, data: object = {}, succeed = (_?: unknown) => {}, fail = () => {}) =>
    void requests.push({ path, data: data as Record<string, unknown>, succeed, fail });
  const families = new Families();
  families.initialize();
  useServices('facebook', {
    families,
    timeouts: new Timeouts(),
    restClient: { getBase: () => '', get: ask, post: ask, sendRaw() {} },
    settings: { language: 'en' },
    consoleStream: { enable: vi.fn(), disable: vi.fn() },
    audio: { playSound() {} },
    meta: { getMainObject: () => around },
    user: {
      ...{ id: '7', source: 'facebook', level: 3, episode: 0, save: vi.fn(), checkAvailable: () => true },
      ...{ haveDeviceId: () => false, getHumanReadableNumber: () => 4 },
    },
  } as never);
});

it('a place beside the levels is offered only where there is one', () => {
  const take = vi.fn();
  // Answers for "simple" alone; the farm gift finds no reader and must not be offered.
  around.readGift = (progress) => ('simple' in progress ? { text: { key: 'Picture' }, take } : undefined);
  const [farm, simple] = [{ farm: { building: 9 } }, { simple: { current: 3 } }].map((metha) => {
    // Index 1 is the gift, because the line with the date comes before it.
    const chat = open(gift({ metha }, { id: 'beside' }));
    return { chat, message: chat.messages[1]! };
  });
  expect([farm!.chat.isOffered(farm!.message), simple!.chat.isOffered(simple!.message)]).toEqual([
    false,
    true,
  ]);
  simple!.chat.acceptGift(simple!.message, true);
  expect(take).toHaveBeenCalledOnce();
});

it('puts days, subjects and what comes next between the messages', () => {
  const other = { dialogueId: '2' };
  // An empty conversation gets the greeting and, as nothing was unread, the subjects.
  expect(describe(open())).toEqual(['ChatGreetingMessage', 'subjects']);
  expect(
    describe(
      open(
        own('1', 'Hello'),
        desk('2', 'Hello!', { status: 'resolved' }),
        own('3', 'Me again', { ...other, postDate: '2026-01-15T08:00:00Z' }),
        desk('4', 'No answer', { ...other, status: 'no answer needed', postDate: '2026-01-15T08:00:00Z' }),
      ),
    ),
  ).toEqual([
    ...['January 14, 2026', 'Hello', 'Hello!', 'separator', 'January 15, 2026', 'Me again', 'No answer'],
    ...['separator', 'subjects'],
  ]);
  // An unread answer suppresses the subjects, so the closing separator stays last.
  const unread = open(desk('1', 'Hello!', { readByUser: 0, status: 'resolved' }));
  expect([unread.hasUnread, describe(unread).at(-1)]).toEqual([true, 'separator']);
});

it('gives back what could not be sent, and tells two equal messages apart', () => {
  const chat = open(own('1', 'Hello'));
  const back = vi.fn();
  chat.on('returnMessageBack', back);
  chat.postMessage('Skip');
  chat.postMessage('Skip');
  expect(new Set(chat.messages.map(({ id }) => id)).size).toBe(chat.messages.length);
  // Fails the second "Skip". Chat removes the message by identity, so the first one, with equal
  // text, stays in the list.
  last('/chat/message').fail();
  expect(back).toHaveBeenCalledWith('Skip');
  expect(describe(chat).slice(2)).toEqual(['Skip', OFFLINE]);
  // Index 0 is the load made by open, so index 1 is the first "Skip". Its success makes Chat load
  // the conversation again, which the next line answers.
  find('/chat/message')[1]!.succeed();
  last('/chat/messages/').succeed([own('1', 'Hello'), own('2', 'Skip')]);
  expect(describe(chat).slice(1)).toEqual(['Hello', 'Skip']);
});

it('says once that there is no connection, to whoever waits, and keeps what was written', () => {
  const chat = open(own('1', 'Hello'));
  mirvane.environment = { hasScene: () => true } as never;
  const shown = describe(chat);
  // reload passes a failure callback that does nothing, so these failures leave the list as it
  // was.
  for (let minute = 0; minute < 3; minute++) {
    chat.reload();
    last('/chat/messages/').fail();
  }
  expect(describe(chat)).toEqual(shown);
  // load without arguments falls back to printConnectionError. The failed post below calls it too,
  // yet one notice remains, since the old one is filtered out first.
  chat.load();
  last('/chat/messages/').fail();
  chat.postMessage('Skip');
  chat.draft = 'to my lou';
  last('/chat/message').fail();
  expect([describe(chat), chat.draft]).toEqual([[...shown, OFFLINE], 'Skip to my lou']);
  // The records equal those of the start, but adding lines had cleared the remembered text, so the
  // list is rebuilt and the notice goes.
  chat.reload();
  last('/chat/messages/').succeed([own('1', 'Hello')]);
  expect(describe(chat)).toEqual(shown);
});

it('takes gifts and orders from the help desk alone', () => {
  const body = JSON.stringify({ presents: [{ type: 'gold', amount: 5 }] });
  // The player's own messages carry the same tags as the desk's, and must neither become gifts nor
  // switch the stream.
  const chat = open(own('1', body, { tag: 'gift' }), own('2', '', { tag: 'stream_on' }));
  expect([chat.hasUnread, chat.messages[1]!.gift]).toEqual([false, undefined]);
  expect(mirvane.consoleStream!.enable).not.toHaveBeenCalled();
  open(desk('2', '', { tag: 'stream_on' }));
  expect(mirvane.consoleStream!.enable).toHaveBeenCalledOnce();
  // Only the last order in the conversation counts: the stream is switched once, after all
  // messages are read.
  open(desk('2', '', { tag: 'stream_on' }), own('3', '', { tag: 'stream_off' }));
  expect(mirvane.consoleStream!.disable).toHaveBeenCalledOnce();
});

// Amounts may come as strings, and a unit without an amount counts as one. Bad entries, an
// unacceptable expedition or presents that are no list make the whole gift unknown, and it is not
// offered.
it.each([
  [
    {
      presents: [
        { type: 'gold', amount: '5' },
        { type: 'worker', amount: 2 },
      ],
    },
    { gold: 5, worker: '2 hour' },
  ],
  [
    { presents: [{ type: 'unit', code: 'wheat', stage: 1 }] },
    { unit: [{ code: 'wheat', stage: 1, amount: 1 }] },
  ],
  [
    { presents: [{ type: 'gold', amount: -5 }, { type: 'unit', code: 'nobody', stage: 1 }, 7, null] },
    undefined,
  ],
  [{ presents: [{ type: 'gold', amount: 5 }], expedition: '../x', expeditionType: 32 }, undefined],
  [{ presents: 'gold' }, undefined],
  [{ metha: { simple: { current: 3 } } }, undefined],
])('looks at what a gift holds before it is offered: %j', (body, reward) => {
  const chat = open(gift(body));
  const { gift: read } = chat.messages[1]!;
  expect(read).toEqual(reward ? { kind: 'presents', reward } : { kind: 'unknown' });
  expect(chat.isOffered(chat.messages[1]!)).toBe(reward !== undefined);
});

it('answers a gift once, and tells the server until it knows', () => {
  const offered = gift({ progress: { level: 8, episode: 0 } });
  const chat = open(offered);
  chat.acceptGift(chat.messages[1]!, true);
  expect([mirvane.user.level, find('/chat/acceptGift').length]).toEqual([8, 1]);
  // The id was stored before the request went out, so this failure loses nothing.
  last('/chat/acceptGift').fail();
  // A level other than the gift's 8 shows whether the gift is applied a second time.
  mirvane.user.level = 9;
  // The desk still tags it as untaken, so loading posts the confirmation again, which makes two.
  const again = open(offered);
  expect([again.isOffered(again.messages[1]!), find('/chat/acceptGift').length]).toEqual([false, 2]);
  // The "takengift" tag removes the id from the stored ones; neither this opening nor the next
  // posts anything more.
  open(gift({ progress: { level: 8 } }, { tag: 'takengift' }));
  open(gift({ progress: { level: 8 } }, { tag: 'takengift' }));
  expect([mirvane.user.level, find('/chat/acceptGift').length]).toEqual([9, 2]);
  const broken = open(gift({ progress: { level: -1 } }));
  expect(broken.isOffered(broken.messages[1]!)).toBe(false);
});

it('gives presents for a journey only to who has come there', () => {
  let isThere = false;
  // Arrival is reported at once, but isCurrent reads the variable on each call, so the test
  // decides whether the player is really there.
  const page = { id: 'dragonia', isCurrent: () => isThere, gotoExpedition: (done: () => void) => done() };
  const getPageById = () => page;
  Object.assign(mirvane, { travelBook: { getPageById }, meta: new Metha() });
  mirvane.meta.focus = false;
  const { presents } = new Chat();
  const take = () => {
    presents.take({ kind: 'presents', reward: { coins: 5 }, expedition: 'dragonia' }, () => {});
    return presents.areWaiting();
  };
  // Has to run before isThere changes; the same reward is then taken again for comparison.
  const withoutNetwork = take();
  isThere = true;
  expect([withoutNetwork, take()]).toEqual([false, true]);
});

it('confirms another progress when it has come', () => {
  const getProgress = vi.fn();
  mirvane.synchronizer = { getProgress } as never;
  const chat = open(gift({ restoreProgressId: '42' }));
  chat.acceptGift(chat.messages[1]!, true);
  // The progress was requested, but the gift is not confirmed until the callback given to
  // getProgress is called.
  expect([getProgress.mock.calls[0]![0], find('/chat/acceptGift').length]).toEqual(['42', 0]);
  getProgress.mock.calls[0]![1]();
  expect(find('/chat/acceptGift').length).toBe(1);
});

// Line breaks vanish without leaving a space, typographic signs become plain ones, and an emoji
// made of two UTF-16 units turns into a single replacement sign.
it.each([
  [' \r\n ', ''],
  ['two\nlines', 'twolines'],
  ['I can’t pay 5 €…', "I can't pay 5 EUR..."],
  ['😀 ☂', '\ufffd \ufffd'],
])('sends what the help desk can read: %j', (typed, sent) => {
  expect(cleanText(typed)).toBe(sent);
});
