/*
 * Plays a whole game on one device, lets it travel through a test server to a second one and
 * expects the same records on both. playFor makes the records of a played game, earn adds what a
 * short game would not have, and read brings each record into a form that can be compared.
 * Depending on the case, the second device is empty, has a game of its own or even has the richer
 * one, but the game of the account has to win. Records that belong to a device are left out of the
 * comparison.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { type Records, TestServer } from '../../../test/devices.ts';
import { Newcomer } from '../../../test/Newcomer.ts';
import { closePage, openBoard, openPage, pass } from '../../../test/wholePage.ts';
import { host } from '../../engine/host.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { RestClient } from '../../framework/core/RestClient.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';
import { UnitPacker } from './UnitPacker.ts';

/** Records that stay on their device, by the pattern of what follows the channel's prefix. */
const OF_DEVICE: Readonly<Record<string, string>> = {
  _checksum: 'of the records beside it',
  _client_session: 'names the page that owns them',
  _session: 'names the device to the server',
  _sync: 'what it still has to send',
  _settings: 'its own sound and language',
  _info: 'describes it',
  _play_session: 'what was reported of the day',
  _local_pushes: 'it reminds the player by itself',
  _placements: 'when it last showed what shows itself',
  _quests_local: 'the quest that is unfolded there',
  _map2d: 'where its player looks',
  '_pixels_planner\\d?': 'when the next pixel flies by',
  '_travel_book_(events|attention)_\\w+': 'what the book has pointed out',
  _expedition_push_planning_time: 'when it reminds him of a journey',
  '_competition_\\d+': 'rivals are made up on each',
};
/**
 * Fields of the main record, the one whose key is the bare prefix, that may differ between the two
 * devices.
 */
const KEPT_FIELDS = ['source', 'visited', 'loggedIn'];
const PREFIX = 'zelvora';
/** The one on which the newcomer plays. */
const HIS_CHANNEL = '_nosocial';

let server: TestServer;
afterEach(() => {
  server.close();
  vi.unstubAllGlobals();
});

/** Somebody's records after so many moves, as if he had played on the channel of the page. */
function playFor(moves: number, seed: number): Records {
  // The newcomer has to leave before the storage is read. His channel is then taken out of keys
  // and texts, so that zelvora_nosocial_info becomes zelvora_info and the page finds it. A text
  // may name the channel more than once, hence replaceAll.
  const newcomer = new Newcomer(seed);
  for (let move = 0; move < moves; move++) newcomer.play();
  newcomer.leave();
  const records = Object.entries(localStorage) as [string, string][];
  return Object.fromEntries(
    records.map(([key, text]) => [key.replace(HIS_CHANNEL, ''), text.replaceAll(HIS_CHANNEL, '')]),
  );
}

/** Something of all that has a record and is not seen in the first hour. */
function earn({ harvested, pocket, workers }: Merge): void {
  // These belong to the board that is open now. What the journey changes is reached through
  // journey or read from mirvane again.
  const { user, lives, unlimitedLives, forces, serverFlags, packManager, paymentsHistory } = mirvane;
  user.level = 7;
  user.earnHard('found', 70);
  user.trigger('incLevel');
  lives.setAmount(80);
  unlimitedLives.buy('5 minutes');
  forces.saveForce(3);
  serverFlags.setFlag(2);
  packManager.updateInfo({ used: 1 });
  mirvane.synchronizer!.addUpdateTask('packs');
  mirvane.subscription.updateInfo({ facebook: { active: true, rewardTime: host.now() } });
  mirvane.growthFund!.updateInfo(2);
  mirvane.synchronizer!.addUpdateTask('growthfund');
  mirvane.competitionStatistics.saveBoardGameWordOpenByKeypadLengthTime(5, 40);
  paymentsHistory.addPayment({ itemId: 'gold500', price: 5 } as never);
  harvested.addList({ wheat: 50, candies: 29 });
  workers.addBonusWorkerPeriod(24 * ONE_HOUR);
  pocket!.addUnits({ code: 'coins', stage: 2 });
  mirvane.missionManager.run();
  mirvane.dailyTasks.processResults();
  mirvane.dailyTasks.getTasks()[0]!.setProgress(1000);
  const journey = openBoard('dragonia');
  journey.harvested.addList({ drwood: 3 });
  journey.workers.addBonusWorkerPeriod(24 * ONE_HOUR);
  journey.pocket!.addUnits({ code: 'coins', stage: 1 });
  // lives is read from mirvane anew after the other board was opened, not from the variable above,
  // which was given 80.
  mirvane.lives.setAmount(33);
}

/** What a record says, as far as it travels: units as their texts, and nothing where all is as without a record. */
function read(key: string, text = ''): unknown {
  // A record with only zeros, false or -1 in it counts as missing, so {"amount":0,"last":-1}
  // equals no record at all. A missing text ends here too, before JSON.parse could throw on it.
  if (!/[1-9]|true/.test(text.replaceAll('-1', ''))) return undefined;
  const record = JSON.parse(text);
  // The key already names the cell, so x and y are set to 0 and only the rest is compared. Packing
  // removes differences in how the same unit was stored. The key _map2d would match as well, but
  // it is filtered out before.
  if (/_map[\d_]/.test(key)) return UnitPacker.compactUnit({ ...(record as UnitRecord), x: 0, y: 0 });
  if (key !== PREFIX) return record;
  return Object.fromEntries(Object.entries(record).filter(([name]) => !KEPT_FIELDS.includes(name)));
}

/**
 * The pattern is bound at both ends: zelvora_quests_local stays out of the comparison, while
 * zelvora_quests is compared.
 */
const isOfDevice = new RegExp(`^${PREFIX}(${Object.keys(OF_DEVICE).join('|')})$`);

/** The account's game, or the one that it replaces, has something of everything. */
it.each<[string, { prepare(): Records; isRich?: boolean; leavesOut?: boolean }]>([
  ['that is new', { prepare: () => ({}), isRich: true }],
  ['with another game', { prepare: () => playFor(80, 2), isRich: true }],
  ['whose game had more in it', { prepare: () => playFor(80, 2) }],
  ['whose game had more in it, after an older version', { prepare: () => playFor(80, 2), leavesOut: true }],
])('has the whole game on a device %s', async (_, { prepare, isRich, leavesOut }) => {
  let other = prepare();
  const own = playFor(200, 1);
  // Taken after both games were played, and the base for all later times.
  const start = host.now();
  server = new TestServer();
  // Every request goes to the test server in memory. With leavesOut, fields that are null are not
  // passed on, and each answer comes back with its records in another order.
  vi.spyOn(RestClient.prototype, 'post').mockImplementation((path, body, onSuccess = () => {}, onFailure) => {
    const sent = Object.entries(body ?? {}).filter(([, value]) => !leavesOut || value !== null);
    server.post(path, Object.fromEntries(sent), (answer) => onSuccess(turnRound(answer)), onFailure);
  });
  // The fates are set before the page opens and emptied after it has closed, so that they hold for
  // every request in between and for none of the next page.
  const playAlone = async (records: Records, time: number, play: (game: Merge) => void = () => {}) => {
    server.fates = Array(100).fill('unheard');
    play(await openPage(records, time));
    const left = await closePage();
    server.fates = [];
    return left;
  };
  // Exactly one of the two games is enriched: here the one that will be replaced, below the one of
  // the account. In the first case, something of the old game could wrongly survive.
  if (!isRich) other = await playAlone(other, start, earn);
  const page = await openPage(own, start);
  if (isRich) earn(page);
  pass(600);
  const left = await closePage();
  // The first one opens as well, on its own, so that the same has happened on both since.
  const one = await playAlone(left, start + ONE_HOUR);
  await openPage(other, start + ONE_HOUR);
  const two = await closePage();
  // The keys of both devices are joined, so a record that is left over on just one of them is
  // noticed too.
  const keys = [...new Set([...Object.keys(one), ...Object.keys(two)])].filter(
    (key) => !isOfDevice.test(key),
  );
  // Records without content become undefined, which toEqual treats like a missing key.
  const list = (records: Records) => Object.fromEntries(keys.map((key) => [key, read(key, records[key])]));
  expect(list(two)).toEqual(list(one));
});

/** The server names its records in whatever order. */
function turnRound(answer: unknown): unknown {
  // Only sync is reversed: records a, b arrive as b, a. An import that relied on their order would
  // give another result here.
  const { sync, ...others } = answer as { sync?: object };
  return sync ? { ...others, sync: Object.fromEntries(Object.entries(sync).reverse()) } : answer;
}
