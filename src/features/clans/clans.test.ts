/*
 * Plays one long story of clan help and gifts against a real local server that keeps its data in a
 * temporary folder. play() fills the shared mirvane object anew for a given player, while devices
 * keeps a storage for each id, so a second play() with the same id amounts to a restart of his
 * game. Network can hold back the answer to a chosen request that the server has already handled.
 * With that the story checks that a reward whose answer was lost is paid after the restart, and
 * not again after the next one.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startServer } from '../../../scripts/server/startServer.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { PageStorage } from '../../../test/pageStorage.ts';
import type { Stage } from '../../../test/stage.ts';
import { showWindows } from '../../../test/windows.ts';
import { PlatformManager } from '../../boot/platform/PlatformManager.ts';
import { Node } from '../../engine/Node.ts';
import { RestClient } from '../../framework/core/RestClient.ts';
import { Lives } from '../../merge/energy/Lives.ts';
import { mirvane } from '../../mirvane.ts';
import { ClanMessage } from './ClanMessage.ts';
import { MESSAGE_TYPE_ENERGY, MESSAGE_TYPE_GIFT } from './ClansConfig.ts';
import { clanServices } from './clanServices.ts';

let clock: TestClock;
let folder: string;
let server: Awaited<ReturnType<typeof startServer>>;
let stage: Stage;
const devices = new Map<string, PageStorage>();

beforeEach(async () => {
  // The clock comes first because the server's now() reads it. Port 0 lets the system pick a free
  // port, which play() takes from server.port.
  clock = useTestClock();
  folder = mkdtempSync(join(tmpdir(), 'clans-'));
  server = await startServer({ port: 0, folder, now: () => clock.now() });
});
afterEach(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
  devices.clear();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** The answers to these questions never come. */
let lost: string | undefined;

class Network extends RestClient {
  override post(...[path, data, onSuccess, onFailure, options]: Parameters<RestClient['post']>): void {
    // Just the success callback is swapped, so the server still does its work while the game hears
    // nothing of it. A failure would still reach onFailure.
    const isLost = lost !== undefined && path.includes(lost);
    super.post(path, data, isLost ? () => void answered() : onSuccess, onFailure, options);
  }
}
let answered = () => {};

/** The player opens the game on a device of his own; whatever ran before is gone. */
async function play(id: string): Promise<void> {
  lost = undefined;
  // A known id gets its old storage back, so whatever the game saved before an answer was lost is
  // there at the next start.
  const device = devices.get(id) ?? new PageStorage();
  devices.set(id, device);
  vi.stubGlobal('localStorage', device);
  openMergeGame({ rows: ['..'] });
  stage = showWindows({ main: ['wait_json'] });
  Object.assign(mirvane.config, { source: 'android', deployment: `http://127.0.0.1:${server.port}` });
  mirvane.platform = PlatformManager.create();
  mirvane.flags.norest = false;
  mirvane.user.setId(id);
  // Shown as 10, since getShownLevel() adds one.
  mirvane.user.level = 9;
  Object.assign(mirvane.social, { initialized: true, getAccessToken: () => `local-${id}` });
  mirvane.restClient = new Network();
  mirvane.userClan = clanServices.createUserClan();
  mirvane.clans = clanServices.createClans();
  mirvane.clanMessages = clanServices.createMessages();
  // Messages arrive some time after start(), so play() resolves once the first update has been
  // announced; before that ofType() could find nothing.
  const loaded = vi.fn();
  mirvane.clanMessages.onMessagesUpdated = loaded;
  await until(() => loaded.mock.calls.length);
}

const ofType = (type: number) =>
  mirvane.clanMessages!.listMessages().find((message) => message.type === type)!;
const until = (happened: () => unknown) => expect.poll(happened).toBeTruthy();
/**
 * For things that must not happen: until() can wait for an event, but not for its absence.
 */
const passMoment = () => new Promise((done) => setTimeout(done, 30));

/** Loses the answer to the question that follows, and tells when the server has given it. */
function loseAnswer(path: string): () => Promise<void> {
  let isGiven = false;
  // Has to be set before the request goes out, because post() compares the path at that moment. It
  // stays in force until the next play().
  lost = path;
  answered = () => {
    isGiven = true;
  };
  return () => until(() => isGiven);
}

it('lets members help one another and leave gifts, whatever becomes of pages and answers', async () => {
  await play('ann');
  const { clanMessages, clans, userClan } = mirvane;
  // These three belong to ann's first start. Later steps read mirvane again, because play()
  // replaces the objects.
  expect([userClan!.name, userClan!.getOwner(), clans!.isAvailable()]).toEqual(['Lighthouse', 'ann', true]);
  clanMessages!.postMessage(MESSAGE_TYPE_ENERGY);
  await until(() => !ofType(MESSAGE_TYPE_ENERGY).isFresh());
  expect(clanMessages!.needsAttention()).toBe(false);

  for (const friend of ['bob', 'cat']) {
    await play(friend);
    expect(mirvane.clanMessages!.canSendHelp()).toBe(true);
    mirvane.clanMessages!.sendHelp(ofType(MESSAGE_TYPE_ENERGY));
    await until(() => !mirvane.clanMessages!.needsAttention());
  }

  await play('ann');
  const request = ofType(MESSAGE_TYPE_ENERGY);
  // Copying a message through getInfo() and update() must lose nothing.
  expect(new ClanMessage().update(request.getInfo()).getInfo()).toEqual(request.getInfo());
  // The spy still runs the real method, and play() doesn't reset it, so its calls add up over the
  // restarts below.
  const give = vi.spyOn(Lives.prototype, 'give');
  const collect = (index: number) =>
    mirvane.clanMessages!.collectHelp(request, request.listHelp()[index]!, stage.scene.addChild(new Node()));
  collect(0);
  await until(() => request.getCurrentHelp() === 5);
  const answer = loseAnswer('collecthelp');
  collect(1);
  await answer();
  // The server has handled the second help, but its answer was swallowed, so nothing but the first
  // one has been given so far.
  expect(give).toHaveBeenCalledTimes(1);
  for (const _ of ['the next start', 'and the one after it']) {
    await play('ann');
    await passMoment();
    // The first 5 came before the loss and the second with the restart. A third entry in the
    // second round would mean that the help was paid twice.
    expect(give.mock.calls.map(([amount]) => amount)).toEqual([5, 5]);
    expect(mirvane.clanMessages!.needsAttention()).toBe(false);
  }

  mirvane.clans!.sendGift({ purchase: 'gold6000' });
  await until(() => mirvane.clanMessages!.isGiftSent);
  await play('bob');
  // Bob's coins before the gift, to measure both later starts against.
  const { soft } = mirvane.user;
  const message = ofType(MESSAGE_TYPE_GIFT);
  const gift = loseAnswer('collectgift');
  mirvane.clanMessages!.collectGift(message, message.gift!);
  await gift();
  // The same sum is expected twice: the first start adds the 300 that were lost, and the second
  // must not raise them to 600.
  for (const coins of [soft + 300, soft + 300]) {
    await play('bob');
    await passMoment();
    expect(mirvane.user.soft).toBe(coins);
  }
  mirvane.clans!.leave();
  await until(() => mirvane.userClan!.id === undefined);
  expect([mirvane.clanMessages!.listMessages(), mirvane.clans!.isAvailable()]).toEqual([[], false]);
  // Leaving has to outlast a restart as well.
  await play('bob');
  expect(mirvane.userClan!.id).toBeUndefined();
});
