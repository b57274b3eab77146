/*
 * Tests the server from outside, through HTTP requests, and judges it by statuses, answers and the
 * files it leaves. Every test gets a server of its own in a new folder, so ids start afresh and
 * nothing is carried over. The helper ask finds the server through a shared variable; a test that
 * restarts it has to assign the new one there, or later requests and the cleanup would go to the
 * closed one.
 */
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { startServer } from './startServer.ts';

let folder: string;
let server: Awaited<ReturnType<typeof startServer>>;

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'server-'));
  // Port 0 lets the system pick a free port; ask reads the real one from the server.
  server = await startServer({ port: 0, folder });
});
afterEach(async () => {
  // The server keeps its files in the folder, so it is closed before the folder is removed.
  await server.close();
  rmSync(folder, { recursive: true });
});

/** The answer's status, and what it holds. */
function ask(path: string, body: object | string = {}, headers = {}): Promise<[number, unknown]> {
  // With node's own request a test can set Host, Origin and Sec-Fetch-Site itself, which the first
  // test depends on.
  const options = { port: server.port, path: `/zelvora-rest${path}`, method: 'POST', headers };
  return new Promise((done, fail) => {
    const question = request(options, async (response) => {
      let text = '';
      for await (const part of response) text += part;
      // Only a 200 is read as JSON; a refusal comes back as its plain text, such as "Not signed
      // in".
      done([response.statusCode!, response.statusCode === 200 ? JSON.parse(text) : text]);
    });
    question.on('error', fail);
    // A text is sent as it stands, so that a test can send broken JSON.
    question.end(typeof body === 'string' ? body : JSON.stringify(body));
  });
}

it('answers pages of this machine alone, and only what it understands', async () => {
  const path = '/teststore/products/';
  const status = async (...question: Parameters<typeof ask>) => (await ask(...question))[0];
  // The path and body stay the same in these four requests, so the headers alone decide between
  // 200 and 403.
  expect(await status(path, {}, { Origin: 'http://localhost:42000' })).toBe(200);
  expect(await status(path, {}, { Origin: 'https://game.test' })).toBe(403);
  expect(await status(path, {}, { Host: 'game.test' })).toBe(403);
  expect(await status(path, {}, { 'Sec-Fetch-Site': 'cross-site' })).toBe(403);
  expect(await status('/passwords/')).toBe(404);
  // %E0 opens a UTF-8 sequence that nothing completes, so the path cannot be decoded. That has to
  // end in a 400 rather than a failure of the server.
  expect(await status('/subscriptions/get/%E0')).toBe(400);
  // The first body is valid JSON but a list, the second is cut off; neither is the record that
  // handlers expect.
  expect([await status(path, '[1]'), await status(path, '{"a')]).toEqual([400, 400]);
  expect(await status(path, { text: 'x'.repeat(2_000_000) })).toBe(413);
});

it('knows what was bought when it starts again, and sets aside a file that it cannot read', async () => {
  // The quote would end a text inside a statement put together by hand. Finding exactly one order
  // under the same account later shows that it was stored as a mere value.
  await ask('/teststore/buy/', { account: "me'; DROP TABLE orders", name: '500gold' });
  const orders = async (account = "me'; DROP TABLE orders") =>
    ((await ask('/teststore/orders/', { account }))[1] as unknown[]).length;
  const restart = async () => {
    await server.close();
    server = await startServer({ port: 0, folder });
  };
  await restart();
  expect([await orders(), await orders('other')]).toEqual([1, 0]);
  await server.close();
  // SQLite cannot read this, so openDatabase finds no version, renames the file and begins a new
  // one. Hence no orders, and two files in the folder.
  writeFileSync(join(folder, 'server.sqlite'), 'of another time'.repeat(99));
  server = await startServer({ port: 0, folder });
  expect([await orders(), readdirSync(folder).length]).toEqual([0, 2]);
});

it('confirms purchases that it has sold, and no others', async () => {
  const buy = async (name: string, wait = 0) =>
    (await ask('/teststore/buy/', { account: 'me', name, wait }))[1] as {
      receipt: { purchaseToken: string; productId: string; orderId: string };
    };
  const validate = async (receipt: unknown, productId: unknown, pending?: boolean) =>
    (await ask('/purchasevalidator/validate/', { receipt, productId, pending }))[1];
  const { receipt: sold } = await buy('500gold');
  const refused = { error: 'unknown purchase' };
  expect(await validate(sold.purchaseToken, '500gold')).toEqual({ receipt: { orderId: sold.orderId } });
  // The token is genuine, but it was sold for another product.
  expect(await validate(sold.purchaseToken, '25000gold')).toEqual(refused);
  // Values of the wrong type have to get the same answer as an invented token, not an error of the
  // database.
  expect([await validate('forged', '500gold'), await validate({}, ['500gold'])]).toEqual([refused, refused]);
  // The wait puts the payment into the future. The same receipt is then an error, or an empty
  // receipt when the game says that it knows of the delay.
  const { receipt: open } = await buy('500gold', 60_000);
  expect(await validate(open.purchaseToken, '500gold')).toEqual({ error: 'not paid yet' });
  expect(await validate(open.purchaseToken, '500gold', true)).toEqual({ receipt: {} });

  const { receipt: month } = await buy('subsmonth');
  const isActive = async (tokens: object) => (await ask('/subscriptions/get/me%2F1', { tokens }))[1];
  expect(await isActive({ subsmonth: month })).toEqual({ active: true });
  expect(await isActive({ subsmonth: { ...month, purchaseToken: 'forged' } })).toEqual({ active: false });
  // The token stays known and paid after this, so the consumption alone ends the subscription.
  await ask('/teststore/consume/', { account: 'me', orderId: month.orderId });
  expect(await isActive({ subsmonth: month })).toEqual({ active: false });
});

it('confirms what was paid at a portal once, to the player who has paid, and nothing that is not signed', async () => {
  const buy = async () =>
    (await ask('/testportal/buy/', { player: '__me', item: 'gold500' }))[1] as {
      paymentId: string;
      signature: string;
    };
  const { paymentId, signature } = await buy();
  // The player stands second after the method, since listOrders skips the first part of the path.
  const answers = (method: string, body = {}, player = '__me') =>
    ask(`/payments/${method}/web_ok/${player}`, { itemId: 'gold500', ...body });
  const age = expect.any(Number);
  expect(await answers('open')).toEqual([200, { paymentId, age }]);
  // A guest may ask without a token and simply has no payments; somebody who is no guest is
  // refused.
  expect(await answers('open', {}, '__other')).toEqual([200, {}]);
  expect((await answers('open', {}, 'somebody'))[0]).toBe(403);
  // The payment is still open, but restore leaves out what the game lists as consumed. Without the
  // list it is found.
  expect(await answers('restore', { consumed: [paymentId] })).toEqual([200, {}]);
  expect(await answers('restore')).toEqual([200, { paymentId, productId: 'gold500', age }]);
  const confirm = (text: string) => ask('/yandexpayments/addPayment', { signature: text });
  const [text = '', seal] = signature.split('.');
  // The forged order is well formed but carries the seal of another text, and the second attempt
  // has no seal at all. Both have to fail before the order is used.
  const other = { id: paymentId, player: '__other', item: 'gold500' };
  const forged = Buffer.from(JSON.stringify(other)).toString('base64url');
  const refused = await Promise.all([confirm(`${forged}.${seal}`), confirm(text)]);
  expect(refused.map(([status]) => status)).toEqual([403, 403]);
  expect(await confirm(signature)).toEqual([200, 'ok']);
  // The confirmation has marked the payment as validated, so it no longer counts as open.
  expect(await answers('open')).toEqual([200, {}]);
  const second = await buy();
  const { paymentId: secondId } = second;
  // This way needs no signature: the player's own paymentId is enough, and a repeated question
  // would find the same payment again.
  expect(await answers('validate', { paymentId: secondId })).toEqual([200, { paymentId: secondId }]);
  expect(await answers('open')).toEqual([200, {}]);
});

it('keeps the game that got further, and takes changes from the latest device alone', async () => {
  // A device reports how far its game got. The answer may hold a key for sending changes, and a
  // game under sync if the device should take over the stored one.
  const meet = async (session: string, progressCompare: number, token = 'local-me') =>
    (await ask(`/newsync/me/${session}/${token}`, { progressCompare }))[1] as { key?: string; sync?: object };
  const send = async (session: string, records: object) => (await ask(`/sync/me/${session}`, records))[1];
  const first = await meet('a', 5);
  expect(first.sync).toBeUndefined();
  const records = { users: { progressCompare: 7 }, units_wood: 'AAA', units_wood_1: 'BBB', quests: [1] };
  expect(await send(first.key!, { ...records, version: '1' })).toEqual({});
  // The device comes back with the key it was given and is level with the server, so there is
  // neither a new key nor a game for it.
  expect(await meet(first.key!, 7)).toEqual({});

  // The stored game counts 7 and this device only 6, so it gets the stored one, and the right to
  // send changes passes to it.
  const second = await meet('a', 6);
  const { units_wood: wood, units_wood_1: journey, ...others } = records;
  // Units are sent as flat names and come back grouped: units_wood under units, units_wood_1 under
  // units1. The version that was sent along does not come back.
  expect(second.sync).toEqual({ ...others, units: { wood }, units1: { wood: journey } });
  // The second device has taken over, so the first one's change is refused; the [3] read below
  // shows that [2] was not kept.
  expect(await send(first.key!, { quests: [2] })).toEqual({ error: 99 });
  await send(second.key!, { quests: [3] });
  expect((await meet('a', 0)).sync).toHaveProperty('quests', [3]);
  // Of two that got equally far, the one that was played last is right.
  expect((await meet('a', 7)).sync).toHaveProperty('quests', [3]);
  // Equally far again, but this key sent the last change, so the device already has that game.
  expect((await meet(second.key!, 7)).sync).toBeUndefined();
  // Where the device got further, nothing of the other game is left.
  const third = await meet('a', 8);
  expect(third.sync).toBeUndefined();
  await send(third.key!, { users: { progressCompare: 8 } });
  expect((await meet('a', 0)).sync).toEqual({ users: { progressCompare: 8 } });

  // No token and the token of another player are refused alike, while a guest gets in without one.
  expect(await ask('/newsync/me/a/undefined')).toEqual([403, 'Not signed in']);
  expect(await ask('/newsync/other/a/local-me')).toEqual([403, 'Not signed in']);
  expect((await ask('/newsync/__guest/a/undefined'))[0]).toBe(200);
  expect(await ask('/getprogress/other/me')).toEqual([403, 'Not released']);
});

it('lets players speak for themselves alone', async () => {
  const authorization = 'local-me';
  const tell = async (player: string, info: object, headers = {}) =>
    (await ask(`/info/${player}`, info, headers))[0];
  expect(await tell('me', { name: 'Skip', avatar: 'a.png' }, { authorization })).toBe(200);
  // JSON.stringify drops the undefined name, so only the avatar is sent. The name read below has
  // to be the one from before.
  expect(await tell('me', { avatar: 'b.png', name: undefined }, { authorization })).toBe(200);
  // Neither a missing token nor that of another player may change anything; the name is still Skip
  // afterwards.
  expect([await tell('me', { name: 'Forged' }), await tell('other', {}, { authorization })]).toEqual([
    403, 403,
  ]);
  expect(await tell('__guest', { name: 'Guest' })).toBe(200);
  expect(await ask('/info/name/me')).toEqual([200, { name: 'Skip' }]);
  expect(await ask('/info/name/other')).toEqual([200, { name: '' }]);
  const leave = async (headers = {}) => (await ask('/clans/leave', { userId: 'me' }, headers))[0];
  // Here the player is named in the body instead of the path, and the same check applies. Leaving
  // succeeds even though he is in no clan.
  expect([await leave(), await leave({ authorization })]).toEqual([403, 200]);
});

it('takes messages to the help desk from the player alone, and its gifts from the desk alone', async () => {
  const mine = { authorization: 'local-1' };
  const read = async (headers = mine) => (await ask('/chat/messages/1', {}, headers))[1];
  // This first look is needed for more than its answer: it makes player 1 the one to whom the
  // desk's lines go.
  expect(await read()).toEqual([]);
  // The message poses as a gift from the desk. Its row must still say isResponse 0, as the list
  // below shows.
  const post = { userid: '1', message: '{"presents":[]}', categoryTag: 'gift', isresponse: 1 };
  expect([(await ask('/chat/message', post))[0], (await ask('/chat/message', post, mine))[0]]).toEqual([
    403, 200,
  ]);
  server.answerAsDesk('{"presents":[{"type":"gold","amount":5}]}');
  // This line adds no row, so the list below has two entries and the real gift has the id 2.
  server.answerAsDesk('{broken');
  expect(await read()).toMatchObject([
    { isResponse: 0, readByUser: 1, tag: 'gift' },
    { id: 2, isResponse: 1, readByUser: 0, tag: 'gift' },
  ]);
  // The game of another account of his, too, comes only as a gift.
  const { key } = (await ask('/newsync/__old/a/undefined'))[1] as { key: string };
  await ask(`/sync/__old/${key}`, { quests: [1] });
  const takeOld = async () => (await ask('/getprogress/1/__old'))[0];
  expect(await takeOld()).toBe(403);
  // The gift releases the old account's game to player 1, so the request that was just refused now
  // succeeds.
  server.answerAsDesk('{"restoreProgressId":"__old"}');
  expect(await takeOld()).toBe(200);
  expect((await ask('/chat/acceptGift', { id: 2 }, { authorization: 'local-2' }))[0]).toBe(403);
  // Row 1 is the player's own message and keeps its tag, row 2 becomes a taken gift, and row 3,
  // the released game, was not accepted.
  for (const id of [1, 2]) await ask('/chat/acceptGift', { id }, mine);
  expect(await read()).toMatchObject([{ tag: 'gift' }, { tag: 'takengift' }, { tag: 'gift' }]);
  expect(await read({ authorization: 'local-2' })).toBe('Not signed in');
});

it('brings requests to their receivers, in the name of whoever has sent them', async () => {
  const of = (player: string) => ({ authorization: `local-${player}` });
  const send = async (player: string, headers = {}) =>
    (await ask(`/friendrequests/create/${player}/a`, { toUserId: 'bob', type: 0 }, headers))[0];
  // Only Ann's own token may send in her name: neither Eve's nor a missing one does.
  expect([await send('ann', of('ann')), await send('ann', of('eve')), await send('ann')]).toEqual([
    200, 403, 403,
  ]);
  // The friend would learn an id that proves who the player is.
  expect(await send('__guest')).toBe(403);
  const list = (headers: object) => ask('/friendrequests/getmy/bob/a', {}, headers);
  expect(await list(of('eve'))).toEqual([403, 'Not signed in']);
  const forget = (player: string) => ask(`/friendrequests/delete/${player}/a`, { id: '1' }, of(player));
  // Eve is signed in as herself, but request 1 is Bob's, so her call deletes nothing and he still
  // finds it.
  await forget('eve');
  // A single entry also shows that the refused requests left no rows behind.
  expect(await list(of('bob'))).toEqual([200, [{ id: '1', fromUserId: 'ann', type: 0 }]]);
  await forget('bob');
  expect(await list(of('bob'))).toEqual([200, []]);
  // The query after the path must not keep the handler from being found.
  expect((await ask('/competitionplayers/?locale=en'))[1]).toHaveLength(40);
});
