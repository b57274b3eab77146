/*
 * Plays friend requests from one player to another through the server's own handlers and a
 * database in a temporary folder. A single page serves for all players: visit() stores the page's
 * localStorage for whoever leaves, reopens it with that of whoever comes, and builds the services
 * again. Calls to the rest client go straight to the handlers and are answered before they return.
 * The variables result and nonsense decide what the network and the server say, so a test sets
 * them before the step they should affect.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Backend } from '../../../../scripts/server/Backend.ts';
import { friends } from '../../../../scripts/server/friends.ts';
import { openDatabase } from '../../../../scripts/server/openDatabase.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import type { RestClient } from '../../../framework/core/RestClient.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { FriendSorter } from '../FriendSorter.ts';
import { FriendsCache } from '../FriendsCache.ts';
import { CODE_CANCELLED, CODE_SUCCEED, type ResultCallback, Social } from '../Social.ts';
import { FriendRequests } from './FriendRequests.ts';
import { REQUESTS } from './requestKinds.ts';

let folder: string;
let backend: Backend;
let player: TestPlayer;
let result: number;
/** What the server says in place of an answer. */
let nonsense: unknown;
/**
 * What each player's localStorage held when his page was last left, by his id.
 */
const devices = new Map<string, Record<string, string>>();

class Network extends Social {
  override isLoggedIn = () => true;
  override getAccessToken = () => `local-${mirvane.user.id}`;
  override request(_data: unknown, callback?: ResultCallback): void {
    // The answer comes twice, so the tests also cover a network that repeats itself: one process()
    // by bob must leave ann a single gift.
    callback?.(result);
    callback?.(result);
  }
}

/**
 * The first two parts of the path name the handler and the others become its decoded arguments:
 * "/friendrequests/delete/a%20b" calls "/friendrequests/delete/" with rest ["a b"]. For an unknown
 * path neither callback runs. While nonsense is set the handler is not called at all, so the
 * database stays as it was.
 */
const ask: RestClient['get'] = (path, body = {}, onSuccess = () => {}, _onFailure, options) => {
  const [, room, name, ...rest] = path.split('/');
  const answer = friends.paths[`/${room}/${name}/`];
  const question = { rest: rest.map(decodeURIComponent), body: { ...body }, ...options };
  if (answer) onSuccess(nonsense ?? answer(question, backend));
};

/** The page that was open dies; this player's device shows the game again. */
function visit(id: string): FriendRequests {
  // Must come before user.id changes below, since the storage belongs to the player who is
  // leaving. If the same player returns, he gets back just what had reached localStorage.
  devices.set(mirvane.user.id, { ...localStorage } as Record<string, string>);
  player.reopen(0, devices.get(id) ?? {});
  mirvane.social = new Network();
  mirvane.social.setInitialized(true);
  mirvane.flags.norest = false;
  mirvane.flags.noviral = false;
  Object.assign(mirvane.restClient, { get: ask, post: ask });
  mirvane.user.id = id;
  mirvane.user.save();
  mirvane.friends = new FriendsCache(false).load();
  mirvane.friendSorter = new FriendSorter().load();
  mirvane.friendRequests = new FriendRequests().load().start();
  return mirvane.friendRequests;
}
/**
 * Looks up the current friendRequests at each call, so after visit() it tells of the new player.
 */
const listTypes = () => mirvane.friendRequests!.notProcessed.map(({ record }) => record.type);

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'friends-'));
  // Each test has a database of its own, as the folder is new.
  backend = { db: openDatabase(folder, friends.tables, 0), now: Date.now, version: '1' };
  result = CODE_SUCCEED;
  nonsense = undefined;
  devices.clear();
  player = new TestPlayer({ rows: ['....'] });
});
afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
  // The database is closed before its folder goes, because some systems do not delete open files.
  backend.db.close();
  rmSync(folder, { recursive: true });
});

it('brings energy from one friend to another, whenever their pages die', () => {
  visit('ann').askForLife('bob');
  visit('bob');
  expect(listTypes()).toEqual([REQUESTS.TYPE_ASK_LIVE]);
  // A cancelled answer must leave the request in place, so that bob can still process it later.
  result = CODE_CANCELLED;
  visit('bob').notProcessed[0]!.process();
  expect(listTypes()).toEqual([REQUESTS.TYPE_ASK_LIVE]);
  result = CODE_SUCCEED;
  visit('bob').notProcessed[0]!.process();
  // Another visit shows that the request is gone for good, and not just from the list of the page
  // that processed it.
  visit('bob');
  expect(listTypes()).toEqual([]);

  const [gift] = visit('ann').notProcessed;
  const { amount } = mirvane.lives;
  expect(listTypes()).toEqual([REQUESTS.TYPE_SENT_LIVE]);
  gift!.process();
  // The second call must add nothing: the storage below holds amount + 1, not amount + 2.
  gift!.process();
  // Written by now, together with the end of the request.
  expect(JSON.parse(localStorage.getItem(DataLoaderTypes.LIVES)!)).toEqual({ a: amount + 1 });
  visit('ann');
  expect(listTypes()).toEqual([]);
});

it('pays once for what the server still has, and forgets nothing when that answers nonsense', () => {
  visit('bob').sendServerRequest('ann', REQUESTS.TYPE_SENT_COINS);
  visit('bob').sendServerRequest('ann', 8);
  const { paths } = friends;
  // With an empty handler for deletion the server keeps the request after ann has used it, and
  // offers it again at her next visits. The casts merely give spyOn a key whose type it accepts.
  const forget = vi.spyOn(
    paths as Record<string, unknown> as { x: () => void },
    '/friendrequests/delete/' as 'x',
  );
  forget.mockImplementation(() => {});
  visit('ann').notProcessed[0]!.process();
  const { gold } = mirvane.user;
  nonsense = 'Busy';
  visit('ann');
  // The complaint about the answer is thrown from a later step of the clock, not from visit().
  expect(() => player.pass(0)).toThrow(/data type/);
  nonsense = undefined;
  visit('ann');
  // The server still has the coins, yet ann's device remembers that they were paid: the gold is
  // unchanged and nothing is listed.
  expect([mirvane.user.gold, listTypes()]).toEqual([gold, []]);
  forget.mockRestore();
  visit('ann');
  visit('ann');
  // Once deletion works again the paid request leaves the database. The one of type 8 was never
  // listed for ann, and it stays there.
  expect(backend.db.prepare('SELECT type FROM requests').all()).toEqual([{ type: 8 }]);
});

it('makes friends ask by themselves now and then, but only around levels', () => {
  const everybody = ['a', 'b', 'c'].map((id) => ({ id, first_name: id }));
  visit('ann');
  // Has to follow visit(), which makes a new Network, and precede reload(), which asks for the
  // list.
  mirvane.social.listFriends = (callback) => callback(CODE_SUCCEED, everybody);
  mirvane.friends!.reload();
  player.pass(70);
  expect(listTypes()).toEqual([]);
  mirvane.config.type = 'match3';
  player.pass(70);
  const { notProcessed } = mirvane.friendRequests!;
  expect(notProcessed.length).toBe(2);
  expect(new Set(notProcessed.map(({ record }) => record.from)).size).toBe(2);
  const isMarked = () => mirvane.friendRequests!.hasNews();
  expect(isMarked()).toBe(true);
  mirvane.friendRequests!.markViewed();
  notProcessed[0]!.cancel();
  // After 11 hours the cancelled request has no successor; after 13 hours there are two again, and
  // the new one counts as news although the others were viewed.
  player.pass(11 * 3600);
  expect([listTypes().length, isMarked()]).toEqual([1, false]);
  player.pass(2 * 3600);
  expect([listTypes().length, isMarked()]).toEqual([2, true]);
  mirvane.flags.noviral = true;
  visit('ann');
  // Set once more because visit() puts the flag back to false.
  mirvane.flags.noviral = true;
  mirvane.friendRequests!.deleteFakeRequests();
  expect(listTypes()).toEqual([]);
});
