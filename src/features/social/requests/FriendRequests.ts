/*
 * Keeps the requests that wait for the player, stores them and brings them into line with the
 * server. load must come before start, because it replaces both lists; start then looks at once
 * and every minute for requests from the server and for made-up ones. New ones enter through add
 * and answered ones leave through removeById. The ids of answered ones are remembered until the
 * server no longer sends them, so that a late or failed deletion does not bring a request back.
 */
import { host } from '../../../engine/host.ts';
import { ONE_MINUTE, parseInterval } from '../../../engine/util/intervals.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { asPlayer } from '../../../framework/core/RestClient.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import type { GameTimer } from '../../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../../mirvane.ts';
import { sendFakeRequests } from './FakeRequestSender.ts';
import { FriendRequest } from './FriendRequest.ts';
import { REQUESTS } from './requestKinds.ts';

const RELOAD_INTERVAL = parseInterval('10 minutes');

/** What friends ask of the player and have sent him, until he answers. */
export class FriendRequests {
  /** The oldest first. */
  notProcessed: readonly FriendRequest[] = [];
  /** Answered, and perhaps still on the server. */
  private processedIds: readonly string[] = [];
  private timer: GameTimer | undefined;
  /**
   * Kept with the player's id, so that after a change of player the server is asked without
   * waiting.
   */
  private lastServerReload: { time: number; player: string } | undefined;

  load(): this {
    const stored = DataLoader.load(DataLoaderTypes.FRIEND_REQUESTS);
    if (!isRecord(stored)) return this;
    const { notProcessed, processedIds } = stored;
    this.notProcessed = readRequests(notProcessed);
    // Made strings because they are compared strictly with the ids of records.
    this.processedIds = (Array.isArray(processedIds) ? processedIds : []).map(String);
    return this;
  }

  private save(): void {
    const notProcessed = this.notProcessed.map(({ record }) => record);
    DataLoader.save(DataLoaderTypes.FRIEND_REQUESTS, { notProcessed, processedIds: this.processedIds });
  }

  /**
   * Storing does not wait for the rest of the game; the toolbar does.
   */
  private onChange(): void {
    this.save();
    mirvane.whenAllInitialized(() => mirvane.toolbar.resetByType('requests'));
  }

  /** Looks for new ones from now on. */
  start(): this {
    // Made-up ones from an earlier run may still be stored; sendFakeRequests adds no more under
    // this flag.
    if (mirvane.flags.noviral) this.deleteFakeRequests();
    const look = () => {
      this.serverReload();
      sendFakeRequests(this);
    };
    look();
    this.timer = mirvane.timeouts.setInterval(look, ONE_MINUTE);
    return this;
  }

  stop(): void {
    mirvane.timeouts.clearInterval(this.timer);
  }

  existNotProcessed(): boolean {
    return this.notProcessed.length > 0;
  }

  /** There is one that came after the player last looked. Without friends he can do little about it. */
  hasNews(): boolean {
    // add appends, so the last one is the newest.
    const newest = this.notProcessed.at(-1)?.record.id;
    const hasFriends = [mirvane.friends, mirvane.invitalbleFriends].some((list) => list?.listIds().length);
    return (
      hasFriends &&
      newest !== undefined &&
      newest !== DataLoader.load(DataLoaderTypes.LAST_VIEWED_FRIEND_REQUEST, { raw: true })
    );
  }

  /** The player looks at them. */
  markViewed(): void {
    const newest = this.notProcessed.at(-1)?.record.id;
    // Written raw because hasNews reads it raw; the two must stay alike for the comparison to
    // hold.
    if (newest !== undefined)
      DataLoader.save(DataLoaderTypes.LAST_VIEWED_FRIEND_REQUEST, newest, { raw: true });
    mirvane.toolbar.resetByType('requests');
  }

  /**
   * Made-up requests count as well, so a friend who already waits is not drawn again.
   */
  existRequestFrom(friend: string): boolean {
    return this.notProcessed.some(({ record }) => record.from === friend);
  }

  /**
   * Does not look for duplicates: onServerLoad has sorted out known ids before, and made-up ones
   * get random ids.
   */
  add(requests: readonly FriendRequest[]): void {
    this.notProcessed = [...this.notProcessed, ...requests];
    this.onChange();
  }

  /**
   * Answers whether it was still there. What it gives is written together with its end, and only then the server hears
   * of it, until it has forgotten it, too.
   */
  removeById(id: string, give: () => void = () => {}): boolean {
    const request = this.notProcessed.find(({ record }) => record.id === id);
    if (!request) return false;
    // Taken out before anything is given, so a second answer to the same request finds nothing and
    // returns false.
    this.notProcessed = this.notProcessed.filter((other) => other !== request);
    const isOnServer = !request.record.fake;
    if (isOnServer) this.processedIds = [...this.processedIds, id];
    this.onChange();
    // Has to stand before processSaveQueue: if the gift were stored later, a break in between
    // could leave the request gone and its gift lost.
    give();
    DataLoader.processSaveQueue();
    if (isOnServer) this.deleteOnServerById(id);
    return true;
  }

  deleteFakeRequests(): void {
    // Their ids need not be remembered, as the server cannot send them.
    const real = this.notProcessed.filter(({ record }) => !record.fake);
    if (real.length === this.notProcessed.length) return;
    this.notProcessed = real;
    this.onChange();
  }

  // ---- the server

  private getPath(name: string): string {
    return `/friendrequests/${name}/${encodeURIComponent(mirvane.user.id)}/a`;
  }

  sendServerRequest(toUserId: string, type: number): void {
    mirvane.restClient.post(this.getPath('create'), { toUserId, type }, undefined, undefined, asPlayer());
  }

  askForLife(friend: string): void {
    this.sendServerRequest(friend, REQUESTS.TYPE_ASK_LIVE);
  }

  /**
   * Needs no callback: if the deletion fails, the id turns up in a later answer and onServerLoad
   * deletes it again.
   */
  private deleteOnServerById(id: string): void {
    mirvane.restClient.post(this.getPath('delete'), { id }, undefined, undefined, asPlayer());
  }

  /** Not before the server has said whose game is played. */
  private serverReload(): void {
    // Where there is no synchronizer, nothing has to be waited for.
    if (mirvane.synchronizer?.synced === false) return;
    const now = host.now();
    const player = mirvane.user.id;
    const last = this.lastServerReload;
    // The absolute difference matters when the clock is set back: an hour back gives 60 minutes
    // and a new question, where plain subtraction would give -60 and block it until the clock had
    // caught up.
    if (last?.player === player && Math.abs(now - last.time) < RELOAD_INTERVAL) return;
    // Noted before the answer is there, so a failed question is also repeated after the interval
    // and not every minute.
    this.lastServerReload = { time: now, player };
    mirvane.restClient.get(
      this.getPath('getmy'),
      undefined,
      (answer) => this.onServerLoad(answer),
      undefined,
      asPlayer(),
    );
  }

  private onServerLoad(answer: unknown): void {
    if (!Array.isArray(answer)) {
      // Nothing is known of what the server has: what was answered must not come again.
      throwAsync(`FriendRequests.onServerLoad data type is - ${typeof answer}`);
      return;
    }
    // The sender's field is renamed to the one that FriendRequest.read expects; entries it cannot
    // read or does not know fall out here.
    const sent = readRequests(
      answer.filter(isRecord).map(({ id, fromUserId, type }) => ({ id, from: fromUserId, type })),
    );
    const isProcessed = ({ record }: FriendRequest) => this.processedIds.includes(record.id);
    const processed = sent.filter(isProcessed).map(({ record }) => record.id);
    for (const id of processed) this.deleteOnServerById(id);
    // Shrinks to what the server still has. With a and b answered and b and c sent, b is deleted
    // once more and stays remembered, a is forgotten, and c is news unless it already waits.
    this.processedIds = processed;
    const known = new Set([...processed, ...this.notProcessed.map(({ record }) => record.id)]);
    const news = sent.filter(({ record }) => !known.has(record.id));
    if (news.length > 0) this.add(news);
    else this.save();
  }
}

/**
 * Anything but an array counts as empty, and an unreadable entry leaves no gap.
 */
function readRequests(entries: unknown): FriendRequest[] {
  return (Array.isArray(entries) ? entries : []).flatMap((entry) => FriendRequest.read(entry) ?? []);
}
