/*
 * Checks that a game reaches the server and comes back whole when pages die, answers get lost or
 * two devices play apart. A test opens a page over a set of records with `visit`, lets time pass
 * so that the synchronizer can work, and takes the records away with `leave`. `look` turns such
 * records into a plain object for comparison, but replaces the running game, so a test leaves
 * first and visits again afterwards. The fate of requests is scripted in `server.fates`, and
 * `server.asked` tells which were made.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type Fate, leaveDevice, openDevice, type Records, TestServer } from '../../../test/devices.ts';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import { CustomSyncers } from './CustomSyncers.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));
/** The player presses its button as soon as he may. */
const reloading = vi.hoisted(() => ({ isAccepted: true }));
vi.mock('../hud/windows/ReloadWindow.ts', () => ({
  ReloadWindow: class {
    constructor(private readonly accept: () => void) {}
    open(): void {
      if (reloading.isAccepted) this.accept();
    }
  },
}));
await fetchLateScripts();

const ISLAND = { rows: ['ww..', '....'], legend: { w: 'wheat_0' } };
let server: TestServer;
let player: TestPlayer;

beforeEach(() => {
  server = new TestServer();
  reloading.isAccepted = true;
  player = new TestPlayer(ISLAND);
  mirvane.user.level = 2;
  mirvane.user.save();
});
afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
  delete mirvane.synchronizer;
  server.close();
});

const visit = (records?: Records) => openDevice(player, server, records);
const leave = leaveDevice;

/** The game that a device holds, without asking the server. */
function look(records: Records): object {
  // With the synchronizer gone, reopening reads the records alone; otherwise the server's game
  // could take their place before anybody has looked.
  delete mirvane.synchronizer;
  player.reopen(0, records);
  const { gold, soft } = mirvane.user;
  // The server keeps its units in an order of their own.
  const pocket = mirvane.pockets['']!.listUnits().map(GetKey).sort();
  return { units: listUnits(player.game), gold, soft, pocket };
}

/** Moves a unit, finds gold and puts something into the pocket. */
function play(gold: number, x = 3): void {
  player.drag(player.game.map.listAvailableUnits()[0]!, x, 1);
  mirvane.user.earnHard('found', gold);
  // The stage follows from the amount, which makes the pockets of different plays differ: 70 gives
  // stage 1, 20 gives 2 and 30 gives 0.
  mirvane.pockets['']!.addUnits({ code: 'coins', stage: gold % 3 });
}

/** Two devices: the one has played on, the other has played less and knows nothing of it. */
function prepare(): { one: Records; other: Records } {
  player.pass(5);
  const other = leave();
  visit();
  play(70);
  mirvane.user.earnHard('found', 1);
  player.pass(5);
  const one = leave();
  // Without the synchronizer the second device plays on unnoticed: the first one has found 71 gold
  // under the server's eyes, this one only its 20.
  delete mirvane.synchronizer;
  player.reopen(0, other);
  play(20, 2);
  player.pass(5);
  return { one, other: leave() };
}

it('has one whole game on the other device, whenever its page dies', () => {
  const { one, other } = prepare();
  const games = [look(other), look(one)];
  visit(other);
  const deaths = new Map<string, Records>();
  // Sixty steps of a tenth of a second cover six seconds of syncing. Records are keyed by their
  // text, so equal states are tried once.
  for (let step = 0; step < 60; step++) {
    const records = leave();
    deaths.set(JSON.stringify(records), records);
    player.pass(0.1);
  }
  expect(deaths.size).toBeGreaterThan(1);
  for (const records of deaths.values()) {
    // A mix of both games would match neither entry: `games[0]` is the device's own and `games[1]`
    // the one that was played further. After one more visit it has to be the latter.
    expect(games).toContainEqual(look(records));
    visit(records);
    player.pass(5);
    expect(look(leave())).toEqual(games[1]);
  }
});

it.each<[string, Fate[]]>([
  ['nothing', []],
  ['the first question', ['unheard']],
  ['the answer to it', ['lost']],
  ['the sign-in', [403]],
  ['the upload', ['answered', 'unheard']],
  ['the answer to the upload', ['answered', 'lost']],
  ['the upload and the next questions', ['answered', 'unheard', 'unheard', 'lost']],
])('brings everything to the server in the end, whatever gets lost: %s', (_, lost) => {
  const { one } = prepare();
  server.fates = [...lost];
  visit(one);
  play(30, 2);
  player.pass(300);
  // An empty list proves that each scripted loss was really met, and that requests went on until
  // the last of them.
  expect(server.fates).toEqual([]);
  const game = look(leave());
  // A new device.
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('a game that developers have kept takes the place of the player’s on every device', () => {
  visit();
  play(30);
  player.pass(5);
  mirvane.snapshots = {
    importData(gold) {
      mirvane.user.gold = Number(gold);
      mirvane.user.save(false);
    },
  };
  server.asked = [];
  mirvane.synchronizer!.overrideProgress(777);
  player.pass(10);
  expect(server.asked).toContain('newsync');
  // The new device has no snapshots to import, so 777 can reach it only from the server.
  delete mirvane.snapshots;
  leave();
  visit({});
  player.pass(5);
  expect(mirvane.user.gold).toBe(777);
});

it('lets the game win that got further, when both were played on', () => {
  const { one, other } = prepare();
  visit(other);
  player.pass(5);
  const taken = leave();
  visit(one);
  play(40, 2);
  player.pass(5);
  const further = look(leave());
  // Its session is over: the server says so, and has the further game.
  visit(taken);
  player.pass(5);
  expect(look(leave())).toEqual(further);
});

it('sends what was not sent when the page died, and asks once more when it was asked to meanwhile', () => {
  visit();
  player.pass(5);
  server.asked = [];
  mirvane.synchronizer!.syncWhenReady();
  mirvane.synchronizer!.syncWhenReady();
  mirvane.synchronizer!.syncWhenReady();
  player.pass(1);
  // Three calls make two requests: one that runs, and a single repeat for the two calls that came
  // while it was under way.
  expect(server.asked).toEqual(['newsync', 'newsync']);
  play(5);
  player.pass(1.1);
  const records = leave();
  visit(records);
  player.pass(5);
  const game = look(leave());
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('gets the game back from the server when the record of the player is lost', () => {
  visit(prepare().one);
  player.pass(5);
  const records = leave();
  const game = look(records);
  visit(records);
  const { [DataLoaderTypes.ID]: _, ...others } = leave();
  visit(others);
  player.pass(5);
  expect(look(leave())).toEqual(game);
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('leaves out a feature that fails', () => {
  visit();
  const { quests } = CustomSyncers.extractors;
  CustomSyncers.extractors.quests = () => {
    throw new Error('no quests');
  };
  // The error still comes out while time passes, so it is not swallowed. The extractor is put back
  // afterwards because the tests share `CustomSyncers`.
  expect(() => player.pass(5)).toThrow('no quests');
  CustomSyncers.extractors.quests = quests!;
  player.pass(5);
  const game = look(leave());
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('has on another device what an older version had kept to itself', () => {
  const { harvested } = CustomSyncers.extractors;
  // With this extractor silent the server does not learn of the harvest, as if an older version
  // had sent the game.
  CustomSyncers.extractors.harvested = () => undefined;
  visit();
  player.game.harvested.addList({ wheat: 50 });
  player.pass(5);
  CustomSyncers.extractors.harvested = harvested!;
  const { [DataLoaderTypes.ID]: user = '', ...others } = leave();
  // The player's record now claims an older version, and the harvest must reach the server
  // although nothing was played since.
  visit({ ...others, [DataLoaderTypes.ID]: user.replace(mirvane.config.version, '1.300.0') });
  player.pass(5);
  visit({});
  player.pass(5);
  player.reopen();
  expect(player.game.harvested.get('wheat')).toBe(50);
});

it('asks whom the server refuses to sign in once after each start', () => {
  const checkConnection = vi.fn((_onSuccess: () => void, onFailure: () => void) => onFailure());
  for (const start of [1, 2]) {
    server.fates = Array(5).fill(403);
    visit();
    Object.assign(mirvane.social, { checkConnection, isLoggedIn: () => false });
    player.pass(300);
    // The mock counts across both rounds, so the totals are 1 and 2: further refusals within the
    // 300 seconds must not ask again.
    expect(checkConnection).toHaveBeenCalledTimes(start);
  }
});

/** The page is hidden, and may be closed without another word. */
function hide(): void {
  DataLoader.flushAll();
  DataLoader.onLeft();
}

it.each<[string, Fate[]]>([
  ['nothing else is on its way', []],
  ['what was sent before ends with the page', ['unheard']],
  ['what was sent before arrives after it', ['late']],
])('sends what waits when the page is hidden: %s', (_, fates) => {
  visit();
  player.pass(5);
  server.fates = [...fates];
  play(30);
  // An upload is on its way, and something else waits.
  player.pass(fates.length > 0 ? 2.1 : 0);
  play(5, 2);
  hide();
  const asked = server.asked.length;
  // The first hiding has sent what waited, so a second one must find nothing to send.
  hide();
  expect(server.asked.length).toBe(asked);
  // It stays open, and nobody plays.
  if (fates.includes('late')) player.pass(20);
  const game = look(leave());
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('sends the last moves of whoever signs out for somebody else, and nothing of what is left without his records', () => {
  visit();
  player.pass(5);
  play(30);
  DataLoader.flushAll();
  const records = leave();
  // The records are already in hand, so wiping the device does not touch the comparison. The
  // hiding that follows works on what is left, and must not replace the server's game with it.
  DataLoader.cleanForGood();
  hide();
  const game = look(records);
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('sends nothing for a session that is over, and takes the other game when the player is back', () => {
  visit();
  player.pass(5);
  const first = leave();
  visit({});
  player.pass(5);
  play(50);
  player.pass(5);
  const game = look(leave());
  // The first page was open all the time, without a line.
  server.fates = ['unheard'];
  visit(first);
  play(1, 2);
  hide();
  // Time enough to ask again after the unheard request; the single gold found here is given up for
  // the game of the newer session.
  player.pass(90);
  expect(look(leave())).toEqual(game);
});

/** What is earned so does not count as getting further. */
const harvest = (amount: number) => mirvane.lives.give(amount);
/**
 * Leaves the page open, so that a `leave` right after it yields the synchronized records.
 */
const energyAfter = (records: Records) => {
  visit(records);
  player.pass(5);
  return mirvane.lives.amount;
};

it('keeps what was earned last where nobody got further', () => {
  visit();
  player.pass(5);
  harvest(100);
  player.pass(5);
  const one = leave();
  const { amount } = mirvane.lives;
  // It goes on without a line, and the other one asks in vain.
  server.fates = Array(50).fill('unheard');
  visit(one);
  harvest(10);
  player.pass(2);
  const offline = leave();
  // The other device's question arrives and only the answer is lost, so the server has met another
  // visitor who played nothing.
  server.fates = ['lost'];
  visit({});
  leave();
  server.fates = [];
  expect(energyAfter(offline)).toBe(amount + 10);
  const sent = leave();
  // Now the other one plays.
  visit({});
  player.pass(5);
  harvest(20);
  player.pass(5);
  // 10 from the play without a line and 20 from the other device, on top of `amount`, which
  // already includes the first 100.
  expect(energyAfter(sent)).toBe(amount + 30);
});

it('keeps what was played without a line when another device has merely opened the game', () => {
  visit();
  player.game.spawn([{ code: 'wheat', stage: 4 }], { x: 2, y: 1 });
  player.pass(5);
  const one = leave();
  server.fates = Array(50).fill('unheard');
  visit(one);
  const ripe = player.game.map.listAvailableUnits().find(({ stage }) => stage === 4)!;
  player.tap(ripe.x!, ripe.y!);
  player.pass(2);
  const offline = leave();
  const picked = player.game.harvested.get('wheat');
  // Without this, a tap that gathers nothing would let the last line pass on two missing counts.
  expect(picked).toBeGreaterThan(0);
  server.fates = [];
  visit({});
  player.pass(5);
  visit(offline);
  player.pass(5);
  player.reopen();
  expect(player.game.harvested.get('wheat')).toBe(picked);
});
