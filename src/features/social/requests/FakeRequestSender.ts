/*
 * Adds made-up requests for help from randomly drawn friends to those that wait for an answer.
 * FriendRequests calls sendFakeRequests again and again; the stored time of the last batch and the
 * number still waiting decide whether anything comes of it. New ones go back through add, like
 * those from the server.
 */
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import { FriendRequest } from './FriendRequest.ts';
import type { FriendRequests } from './FriendRequests.ts';
import { REQUEST_TYPES, REQUESTS } from './requestKinds.ts';

/** So many made-up requests may wait for the player's answer at once. */
const MAX_REQUESTS = 2;
const ASKED_FRIENDS = 10;
const LARGEST_ID = 1e15;
const QUICK_GAMES = ['dustane', 'kepsile', 'hollisk'];
const KINDS = [REQUESTS.TYPE_ASK_HELP_LIVE, REQUESTS.TYPE_ASK_HELP_STAR, REQUESTS.TYPE_ASK_HELP_COINS];

function getPeriod(): number {
  const { debugMode, name } = mirvane.config;
  if (debugMode) return parseInterval('1 minute');
  return parseInterval(QUICK_GAMES.includes(name) ? '3 hours' : '12 hours');
}

/** Now and then a friend seems to ask for help, so that the player thinks of him. */
export function sendFakeRequests(requests: FriendRequests): void {
  const { config, flags, friends } = mirvane;
  const friendIds = friends?.listIds() ?? [];
  if (friendIds.length === 0 || config.type === 'merge' || flags.noviral) return;
  const stored = DataLoader.load(DataLoaderTypes.FAKE_REQUESTS);
  // Nothing stored counts as 0, so at the first call the full number is due.
  const last = Number(isRecord(stored) && stored.lastLoadTime) || 0;
  // After a clock that was wrong they come again at once.
  const passed = Math.abs(host.now() - last);
  const waiting = requests.notProcessed.filter(({ record }) => record.fake).length;
  // With a period of 12 hours, 30 hours passed and one still waiting, this is min(2, 2 - 1) = 1.
  const due = Math.min(Math.floor(passed / getPeriod()), MAX_REQUESTS - waiting);
  if (due <= 0) return;
  const senders = inAnyOrder(friendIds)
    .slice(0, ASKED_FRIENDS)
    .filter((id) => !requests.existRequestFrom(id))
    .slice(0, due);
  if (senders.length === 0) return;
  // Written once senders are found; otherwise the next call tries again. Counting restarts from
  // now, so hours beyond a full period are dropped.
  DataLoader.save(DataLoaderTypes.FAKE_REQUESTS, { lastLoadTime: host.now() });
  // Asking for stars needs its entry in the table; lives and coins are in it from the start, so
  // the list is not empty.
  const kinds = KINDS.filter((type) => REQUEST_TYPES[type]);
  requests.add(
    senders.map((from) => {
      // The fake flag, not this prefix, keeps the request away from the server in removeById.
      const id = `__${Math.floor(host.random() * LARGEST_ID)}`;
      const type = kinds[Math.floor(host.random() * kinds.length)]!;
      return new FriendRequest({ id, from, type, fake: true });
    }),
  );
}

/**
 * Each id draws its lot once, so the comparisons agree with one another throughout the sort.
 */
function inAnyOrder(ids: readonly string[]): string[] {
  const drawn = ids.map((id) => ({ id, lot: host.random() }));
  return drawn.sort((a, b) => a.lot - b.lot).map(({ id }) => id);
}
