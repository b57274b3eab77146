import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Backend } from '../../../scripts/server/Backend.ts';
import { openDatabase } from '../../../scripts/server/openDatabase.ts';
import { sync } from '../../../scripts/server/sync.ts';
import { listUnits } from '../../../test/mergeGame.ts';
import { usePayments } from '../../../test/payments.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { host } from '../../engine/host.ts';
import type { RestReply } from '../../framework/core/RestClient.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { Product } from '../shop/Product.ts';
import { CustomSyncers } from './CustomSyncers.ts';
import { Synchronizer } from './Synchronizer.ts';

vi.mock('../../framework/rewards/RewardWindow.ts', () => import('../../../test/unseenRewards.ts'));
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

const ISLAND = { rows: ['ww..', '....'], legend: { w: 'wheat_0' } };
/** Milliseconds from a question to its answer, and to the end of waiting for one. */
const ANSWER = 100;
const SILENCE = 10_000;

type Records = Record<string, string>;
/** What becomes of a question: the server hears it and its answer is lost, or it never hears it, or refuses it. */
type Fate = 'answered' | 'lost' | 'unheard' | 403;

let folder: string;
let backend: Backend;
let player: TestPlayer;
/** Of the next questions; all others are answered. */
let fates: Fate[];
let asked: string[];

function post(
  path: string,
  body: object = {},
  onSuccess: (answer: unknown) => void = () => {},
  onFailure: (reply: RestReply) => void = () => {},
): void {
  const [, name = '', ...rest] = path.split('/');
  const fate = fates.shift() ?? 'answered';
  asked.push(name);
  const fail = (status: number) => onFailure({ status, statusText: '', responseText: '' });
  if (fate === 'answered' || fate === 'lost') {
    const answer = sync.paths[`/${name}/`]!({ rest, body: JSON.parse(JSON.stringify(body)) }, backend);
    if (fate === 'answered') host.setTimeout(() => onSuccess(answer), ANSWER);
  }
  if (fate === 403) host.setTimeout(() => fail(403), ANSWER);
  else if (fate !== 'answered') host.setTimeout(() => fail(0), SILENCE);
}

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'sync-'));
  backend = { db: openDatabase(folder, sync.tables, 0), now: () => host.now(), version: '1' };
  fates = [];
  asked = [];
  reloading.isAccepted = true;
  player = new TestPlayer(ISLAND);
  mirvane.user.level = 2;
  mirvane.user.save();
});
afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
  delete mirvane.synchronizer;
  backend.db.close();
  rmSync(folder, { recursive: true });
});

const nothing = { getInfo() {}, updateInfo() {}, isPayer: () => false };

/** The page of a device opens; its game asks the server as soon as it runs. */
function visit(records?: Records): void {
  player.reopen(0, records);
  Object.assign(mirvane, {
    ...{ allInitialized: true, scenes: { sceneRefresh() {} } },
    ...{ serverFlags: nothing, competitionStatistics: nothing, missionManager: nothing },
  });
  mirvane.flags.norest = false;
  mirvane.restClient.post = post;
  mirvane.social.getAccessToken = () => 'local-me';
  mirvane.user.id = 'me';
  mirvane.user.save();
  mirvane.synchronizer = new Synchronizer();
  mirvane.synchronizer.watchUnits(mirvane.unitSavers);
  mirvane.synchronizer.syncWhenReady();
}

/** What a page that dies now leaves on the device. */
const leave = (): Records => ({ ...localStorage }) as unknown as Records;

/** The game that a device holds, without asking the server. */
function look(records: Records): object {
  delete mirvane.synchronizer;
  player.reopen(0, records);
  const { gold, soft } = mirvane.user;
  return { units: listUnits(player.game), gold, soft, pocket: mirvane.pockets['']!.listUnits() };
}

/** Moves a unit, finds gold and puts something into the pocket. */
function play(gold: number, x = 3): void {
  player.drag(player.game.map.listAvailableUnits()[0]!, x, 1);
  mirvane.user.earnHard('found', gold);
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
  for (let step = 0; step < 60; step++) {
    const records = leave();
    deaths.set(JSON.stringify(records), records);
    player.pass(0.1);
  }
  expect(deaths.size).toBeGreaterThan(1);
  for (const records of deaths.values()) {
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
  fates = [...lost];
  visit(one);
  play(30, 2);
  player.pass(300);
  expect(fates).toEqual([]);
  const game = look(leave());
  // A new device.
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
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
  asked = [];
  mirvane.synchronizer!.syncWhenReady();
  mirvane.synchronizer!.syncWhenReady();
  mirvane.synchronizer!.syncWhenReady();
  player.pass(1);
  expect(asked).toEqual(['newsync', 'newsync']);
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

it('leaves out a feature that fails', () => {
  visit();
  const { quests } = CustomSyncers.extractors;
  CustomSyncers.extractors.quests = () => {
    throw new Error('no quests');
  };
  expect(() => player.pass(5)).toThrow('no quests');
  CustomSyncers.extractors.quests = quests!;
  player.pass(5);
  const game = look(leave());
  visit({});
  player.pass(5);
  expect(look(leave())).toEqual(game);
});

it('gives what was paid for after the game that takes the place of this one', () => {
  const { other } = prepare();
  reloading.isAccepted = false;
  visit(other);
  const payments = usePayments();
  const told = vi.fn();
  Product.Create('gold500')!.buy(told);
  payments.answers[0]!(0, { itemId: 'gold500', paymentId: 'order' });
  expect(told).not.toHaveBeenCalled();
  player.pass(1);
  expect(told).toHaveBeenCalledWith(false, 'restoreCheck');
  const { gold } = mirvane.user;
  reloading.isAccepted = true;
  mirvane.synchronizer!.showReloadWindow();
  payments.showRestore();
  expect(mirvane.user.gold).toBeGreaterThan(gold + 200);
  expect(payments.isConsumed('order')).toBe(true);
});

it('asks whom the server refuses to sign in once after each start', () => {
  const checkConnection = vi.fn((_onSuccess: () => void, onFailure: () => void) => onFailure());
  for (const start of [1, 2]) {
    fates = Array(5).fill(403);
    visit();
    Object.assign(mirvane.social, { checkConnection, isLoggedIn: () => false });
    player.pass(300);
    expect(checkConnection).toHaveBeenCalledTimes(start);
  }
});
