/*
 * Tests what `LocalPushes` passes on to a device's plugin or to the server of a network. The
 * plugin put on `page` records each call in `sent`, while the server's tests record the posts of a
 * false `restClient`. `start` makes a new `LocalPushes` from what is stored, so calling it twice
 * in a test plays a restart.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { page } from '../../../boot/platform/kits.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { localPushTypes } from '../../../framework/core/localPushTypes.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Timeouts } from '../../../framework/ui/time/Timeouts.ts';
import { type Mirvane, mirvane } from '../../../mirvane.ts';
import { LocalPushes } from './LocalPushes.ts';

const { FRUIT_RIPE, LETS_PLAY, ORDER_READY } = localPushTypes;
/**
 * A title is one text, a message a list of two variants, both filed under the keys that the push
 * types name.
 */
const texts = Object.values(localPushTypes).flatMap(({ title, message }) => [
  [title, '%{gameTitle}'],
  [message, [`${message} 1`, `${message} 2`]],
]);

let clock: TestClock;
let sent: unknown[];

/** A new start of the game with what was stored. */
function start(source = 'ravave', own: Partial<Mirvane> = {}): LocalPushes {
  // A `user` in `own` replaces this one whole, as the spread is shallow: none of these methods is
  // left unless it is given again.
  const user = { id: '7', haveTmpId: () => false, haveDeviceId: () => false, checkAvailable: () => true };
  useServices(source, { user, settings: { language: 'en' }, timeouts: new Timeouts(), ...own } as never);
  mirvane.config.debugMode = false;
  Messages.setDictionaries([Object.fromEntries(texts)]);
  mirvane.localPushes = new LocalPushes().load();
  return mirvane.localPushes;
}

beforeEach(() => {
  clock = useTestClock();
  sent = [];
  // A schedule is recorded as code, delay and 'said', the last only if neither title nor text is
  // empty.
  page.LocalPushesPlugin = {
    scheduleNotification: (title, text, delay, code) =>
      void sent.push([code, delay, title && text && 'said']),
    cancelNotification: (code) => void sent.push([code, 'cancelled']),
  };
});
afterEach(() => {
  delete page.LocalPushesPlugin;
});

it('tells the device only what changes, also after a restart', () => {
  start().sendPush(FRUIT_RIPE, 2 * ONE_HOUR);
  // The same delay now ends 20 seconds later than the stored plan. So small a shift is no change,
  // and the device hears nothing.
  clock.advance(20_000);
  start().sendPush(FRUIT_RIPE, 2 * ONE_HOUR);
  expect(sent).toEqual([[8, 2 * ONE_HOUR, 'said']]);
  // Without a delay this takes a push back. As none was planned, there is nothing to cancel.
  mirvane.localPushes.sendPush(ORDER_READY);
  // Two minutes are too short to be worth a reminder: the old plan is cancelled and no new one
  // made. Four minutes are enough in a test below.
  mirvane.localPushes.sendPush(FRUIT_RIPE, 2 * ONE_MINUTE);
  expect(sent.slice(1)).toEqual([[8, 'cancelled']]);
});

it('waits for the texts, with the last word on each', () => {
  const pushes = start();
  // Without a dictionary nothing can be worded, so pushes are held back. Only the last call for
  // each code counts: three hours replace one, and the cancelled order is never sent.
  Messages.dictionary = undefined;
  pushes.sendPush(FRUIT_RIPE, ONE_HOUR);
  pushes.sendPush(FRUIT_RIPE, 3 * ONE_HOUR);
  pushes.sendPush(ORDER_READY, ONE_HOUR);
  pushes.cancelPush(ORDER_READY);
  expect(sent).toEqual([]);
  Messages.setDictionaries([Object.fromEntries(texts)]);
  expect(sent).toEqual([[8, 3 * ONE_HOUR, 'said']]);
});

it.each([
  [true, 23 * ONE_HOUR],
  [false, ONE_HOUR / 2],
])('calls whoever leaves back, and moves that with each return: at home %s', (isAtHome, delay) => {
  const pushes = start('ravave', { user: { checkAvailable: () => isAtHome } } as never);
  pushes.init();
  pushes.sendPush(FRUIT_RIPE, 4 * ONE_MINUTE);
  // Two of the four minutes are left on the return, so the fruit's push is cancelled, while the
  // call to play is planned anew with its full delay.
  clock.advance(2 * ONE_MINUTE);
  pushes.onShow();
  expect(sent).toEqual([
    [LETS_PLAY.code, delay, 'said'],
    [8, 4 * ONE_MINUTE, 'said'],
    [8, 'cancelled'],
    [LETS_PLAY.code, delay, 'said'],
  ]);
});

it('plans nothing where nobody could remind the player', () => {
  delete page.LocalPushesPlugin;
  const pushes = start();
  pushes.sendPush(FRUIT_RIPE, ONE_HOUR);
  expect([pushes.hasSender(), sent]).toEqual([false, []]);
  // A plugin without methods still counts as a sender, and `sendPush` must not fail on what it
  // lacks.
  page.LocalPushesPlugin = {};
  start().sendPush(FRUIT_RIPE, ONE_HOUR);
  expect(mirvane.localPushes.hasSender()).toBe(true);
});

it('lets the server of a network know all changes of some seconds at once', () => {
  const post = vi.fn();
  const restClient = { getBase: () => 'https://game', get() {}, post, sendRaw() {} };
  const pushes = start('web_ok', { restClient });
  pushes.sendPush(FRUIT_RIPE, 4 * ONE_MINUTE + 500);
  pushes.sendPush(ORDER_READY, ONE_HOUR);
  pushes.cancelPush(ORDER_READY);
  clock.advance(10_000);
  // One post carries all: the codes are the keys and whole seconds the values, so 240,500 ms goes
  // out as 240. The cancelled order is sent as 0, and the user's id has the network's prefix.
  expect(post.mock.calls.map(([path, data]) => [path, data])).toEqual([
    ['https://game/zelvora-push/sendBatch', { userId: 'ok_7', language: 'en', batch: { 8: 240, 10: 0 } }],
  ]);
  // While the id is only temporary nothing goes to the server: the count of posts stays at one.
  mirvane.user.haveTmpId = () => true;
  pushes.sendPush(ORDER_READY, ONE_HOUR);
  clock.advance(10_000);
  expect(post).toHaveBeenCalledOnce();
});

it('plans anew for who has signed in: the server has heard of nothing that was planned before', () => {
  const post = vi.fn();
  const restClient = { getBase: () => '', get() {}, post, sendRaw() {} };
  const pushes = start('web_ok', { restClient });
  mirvane.user.haveTmpId = () => true;
  pushes.sendPush(FRUIT_RIPE, ONE_HOUR);
  mirvane.user.haveTmpId = () => false;
  // Forgets the earlier plan. Otherwise the same push with the same delay would pass for unchanged
  // and never reach the server.
  pushes.onIdChanged();
  pushes.sendPush(FRUIT_RIPE, ONE_HOUR);
  clock.advance(10_000);
  // Keys that are whole numbers come in ascending order in JavaScript, so '5' before '8' says
  // nothing about which was planned first.
  expect(post.mock.calls.map(([, { batch }]) => Object.keys(batch))).toEqual([['5', '8']]);
});
