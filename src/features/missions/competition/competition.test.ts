/*
 * Plays a field of simulated rivals against the test player, in a mission of three days and in
 * single levels. The tests move the clock, close and reopen the game, and then read the results of
 * the running competition. Missions and competitions pass through DataLoader, so a reopened game
 * builds new objects from the stored record. The last tests cover the learnt solving times and the
 * competitions of levels.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../Mission.ts';
import type { MissionTypeRow } from '../MissionRecord.ts';
import { Competition } from './Competition.ts';
import { CompetitionStatistics } from './CompetitionStatistics.ts';
import { type Competitor, compareCompetitors } from './Competitor.ts';
import { optionsForKnockoutGame, optionsForTournament } from './levelCompetitions.ts';

/**
 * The step has two entries, so drawAmount() takes them as a range from 5 to 50. With 25 rivals the
 * results have 26 entries, the player's among them.
 */
const FEAST: MissionTypeRow = {
  type: 22,
  name: 'SoftFeast',
  duration: '3 day',
  sideBarJson: false,
  view: () => {},
  logic: class {},
  competition: { amount: 25, step: [5, 50], noPlayerEpisodeCoef: true },
  prize: [{ gold: 3 }, { gold: 2 }],
};
const KEY = () => `${DataLoaderTypes.COMPETITION}_22`;

let player: TestPlayer;
beforeEach(() => {
  player = new TestPlayer({ rows: ['d...'], legend: { d: 'dwarf_1' } });
});
afterEach(() => {
  vi.restoreAllMocks();
  DataLoader.flushAll();
});

const begin = (own: Partial<MissionTypeRow> = {}) => startMissions([{ ...FEAST, ...own }]).add(22);
/**
 * The old mission is of no use afterwards: callers must go on with the one returned here. It
 * starts from the plain FEAST row, without what begin() was given. A negative pause sets the clock
 * back.
 */
const reopen = (pause: number): Mission => {
  mirvane.missionManager.save();
  player.reopen(pause);
  return startMissions([FEAST]).findByType(22)!;
};
const rivalsOf = ({ runningCompetition }: Mission) =>
  runningCompetition!.results.filter((competitor) => !competitor.player);
const sumOf = (mission: Mission) => rivalsOf(mission).reduce((sum, { amount }) => sum + amount, 0);
/**
 * What has to stay the same over restarts. Sorting by id is needed because calcPlace() reorders
 * the results with each look at the places.
 */
const look = (mission: Mission) =>
  rivalsOf(mission)
    .map(({ id, force, sleep }) => ({ id, force, sleep }))
    .sort((a, b) => Number(a.id) - Number(b.id));

it.each<[string, Omit<Competitor, 'id'>, Omit<Competitor, 'id'>]>([
  ['more points', { amount: 9, event: 5 }, { amount: 8, event: 1 }],
  ['the player of equals', { amount: 5, player: true, event: 9 }, { amount: 5, event: 1 }],
  ['whoever had as much earlier', { amount: 5, event: 1 }, { amount: 5, event: 2 }],
])('ranks %s first', (_rule, first, second) => {
  const [a, b] = [
    { id: 'a', ...first },
    { id: 'b', ...second },
  ];
  // The pair goes in the wrong way round, so a comparison that answered 0 would leave it so and
  // fail.
  expect([b, a].sort(compareCompetitors)).toEqual([a, b]);
});

/** Nobody sleeps, and whoever may score does so at each step. */
function beginFast(): Mission {
  // With a single step of 1 the points of a rival count his steps. Force 10 gives strength 2, so
  // the chance in a short step is 5 s / 180 s * 1e6 * 2, far above 1. The player has 0 points, so
  // the coefficient for rivals who are ahead or level applies; the one for a big difference must
  // be 1 to keep it.
  const competition = { ...FEAST.competition!, step: [1], botAheadPlayerCoef: 1e6 };
  const mission = begin({
    competition: { ...competition, botAheadPlayerBigDifferenceCoef: 1 },
  });
  for (const rival of rivalsOf(mission)) Object.assign(rival, { force: 10, sleep: undefined });
  return mission;
}

// Long steps of 10 minutes run while more than 20 minutes are left, then short ones of 5 seconds.
// Of 35 minutes, 2 long steps leave 15 minutes, which are 180 short ones. Of five days only the
// three of the feast count: 430 long steps, then 240 short ones for the last 20 minutes.
it.each([
  ['ten seconds', 10_000, 2],
  ['35 minutes', 35 * ONE_MINUTE, 2 + 180],
  ['more than the whole feast', 5 * ONE_DAY, 430 + 240],
])('plays %s that the game was closed, and not beyond the end', (_time, pause, steps) => {
  const mission = beginFast();
  player.clock.sleep(pause);
  player.clock.advance(1000);
  expect(new Set(rivalsOf(mission).map(({ amount }) => amount))).toEqual(new Set([steps]));
});

it('counts what the rivals scored in the night of the end, even if the player is first to notice it', () => {
  const mission = beginFast();
  player.clock.sleep(3 * ONE_DAY);
  mission.update(5);
  // This place counts from 0: all 25 rivals are ahead, with 670 points each.
  expect([mission.isCompleted(), mission.getSummary().place]).toEqual([true, 25]);
});

it('keeps its field over restarts, in which the rivals play on', () => {
  let mission = begin();
  const field = look(mission);
  expect([field.length, new Set(field.map(({ id }) => id)).size]).toEqual([25, 25]);
  const sums = [0];
  for (const pause of [2 * ONE_HOUR, ONE_DAY, ONE_DAY]) {
    mission = reopen(pause);
    sums.push(sumOf(mission));
  }
  // Strength and sleep are drawn once. start() calls prepare() only when the first rival has no
  // force yet; a second call would also set the points back to 0.
  expect(look(mission)).toEqual(field);
  // The sums must grow strictly: an equal one would be lost in the set, and a smaller one would
  // change the order.
  expect(sums).toEqual([...new Set(sums)].sort((a, b) => a - b));
});

it('knows the player by his new id, and goes on when the clock was set back', () => {
  let mission = begin();
  mission.update(1e6);
  const field = look(mission);
  mirvane.user.id = 'another';
  mirvane.user.save();
  mission = reopen(ONE_HOUR);
  const { results, player: self } = mission.runningCompetition!;
  expect([results.length, self.id, self.amount]).toEqual([26, 'another', 1e6]);
  expect(look(mission)).toEqual(field);
  // The stored lastProcessed is now an hour ahead. catchUp() lowers it to the present; otherwise
  // the rivals would stand still until the clock got there again.
  mission = reopen(-ONE_HOUR);
  const before = sumOf(mission);
  player.clock.advance(30 * ONE_MINUTE);
  expect(sumOf(mission)).toBeGreaterThan(before);
  // So they do when it went ahead and back while the game was open.
  player.clock.sleep(ONE_DAY);
  player.clock.advance(10_000);
  player.clock.setBack(ONE_DAY);
  const ahead = sumOf(mission);
  // Two hours are far less than the day the clock went back, so rivals who waited for
  // lastProcessed would score nothing here.
  player.clock.advance(2 * ONE_HOUR);
  expect(sumOf(mission)).toBeGreaterThan(ahead);
});

it('gives placeholders the names of real players, of each only once', () => {
  // Chance repeats itself, and draws each number twice.
  const { random } = player.clock;
  let last: number | undefined;
  player.clock.random = () => {
    const drawn = last ?? random();
    last = last === undefined ? drawn : undefined;
    return drawn;
  };
  const mission = begin();
  const { results: field } = mission.runningCompetition!;
  expect(new Set(field.map(({ id }) => id)).size).toBe(26);
  // The player has no name in the results, so undefined counts as the 26th.
  expect(new Set(field.map(({ name }) => name)).size).toBe(26);
  const pool = mirvane.competitionPlayers;
  const profile = (id: number) => ({ id: `id${id}`, name: `Ann ${id}`, avatar: undefined });
  const names = () => rivalsOf(mission).filter(({ fake, name }) => !fake && name?.startsWith('Ann')).length;
  // Only two of the four are of use: the player's own id is filtered out, and an entry without a
  // name is not read.
  pool.replacePlayers([profile(1), profile(2), { id: mirvane.user.id, name: 'Me' }, { id: 'nameless' }]);
  expect([names(), pool.getAmount()]).toEqual([2, 0]);
  pool.replacePlayers(Array.from({ length: 40 }, (_, id) => profile(id)));
  expect([names(), new Set(rivalsOf(mission).map(({ id }) => id)).size]).toEqual([25, 25]);
  // Two rivals were real already, so 23 of the 40 profiles are taken. The 17 left include those
  // two, who are no strangers any more.
  expect(pool.getAmount()).toBe(17);
  // Somebody signs in, and has been a rival of himself.
  mirvane.user.id = 'id7';
  mirvane.user.save();
  const { results, player: self } = reopen(0).runningCompetition!;
  // The rival with this id gets an invented name and id but keeps his row, so the field still has
  // 26 entries.
  expect(results.filter(({ id }) => id === 'id7')).toEqual([self]);
  expect(results).toHaveLength(26);
});

it('asks the server for more rivals as long as it names new ones', () => {
  const mission = begin();
  const pool = mirvane.competitionPlayers;
  const answer = ['ann', 'ben'].map((id) => ({ id, name: id }));
  const ask = vi.spyOn(mirvane.restClient, 'get').mockImplementation((_path, _data, onSuccess) => {
    player.clock.setTimeout(() => onSuccess?.(answer), 100);
  });
  pool.replacePlayers(answer);
  player.clock.advance(ONE_MINUTE);
  expect(rivalsOf(mission).filter(({ fake }) => !fake)).toHaveLength(2);
  // Taking both profiles asks the server once. Its answer names the same two, who take part
  // already, so nothing is taken, they stay in the pool and no further request follows.
  expect([ask.mock.calls.length, pool.getAmount()]).toEqual([1, 2]);
});

it('stores a long absence once, and ends with a prize for the place', () => {
  let mission = begin();
  // Out of reach for the rivals: 670 steps of at most 50 points make 33,500.
  mission.update(1e7);
  const save = vi.spyOn(DataLoader, 'save');
  mission = reopen(3 * ONE_DAY);
  expect(save.mock.calls.filter(([key]) => key === KEY())).toHaveLength(1);
  expect([mission.isRunning(), mission.getPrize()]).toEqual([false, { gold: 3 }]);
  expect(mission.getResults()[0]).toMatchObject({ player: true, place: 1, amount: 1e7 });
  // The rivals have played exactly up to the finish, however late the game is opened.
  expect(DataLoader.load(KEY())).toMatchObject({ algorithm: mission.finishTime() });
});

it('learns how fast the player is, from samples that can be true', () => {
  const learn = (keys: number, seconds: number) => {
    const statistics = new CompetitionStatistics().load();
    statistics.saveBoardGameWordOpenByKeypadLengthTime(keys, seconds);
    return statistics.getInfo();
  };
  // For five keys the usual time is 15 seconds, and samples must lie strictly between 3 and 75.
  // There is no entry for twelve keys. The last sample counts: 0.9 * 15 + 0.1 * 25 = 16.
  const samples = [
    [5, 75],
    [5, 3],
    [12, 60],
    [5, 25],
  ] as const;
  expect(samples.map(([keys, seconds]) => learn(keys, seconds))).toEqual([{}, {}, {}, { brd_l5: 16 }]);
  const { getBoardGameWordOpenByKeypadLengthTime: read } = CompetitionStatistics.prototype;
  const statistics = new CompetitionStatistics().load();
  // Reading clamps the number of keys to 4 to 9, where learning ignores unknown ones: 3 reads the
  // time for 4, and 12 that for 9.
  expect([3, 5, 12].map((keys) => read.call(statistics, keys))).toEqual([8, 16, 50]);
});

it('lets rivals in a level play up to its end, and waits while they are frozen', () => {
  mirvane.competitionStatistics = new CompetitionStatistics();
  const level = { level: 7, isEmpty: true, items: 6, kind: 'words', keys: 5 } as const;
  const meet = (own: object = {}) => optionsForTournament({ ...level, ...own });
  startMissions([]);
  expect(meet()).toBeUndefined();
  mirvane.competitionPlayers.replacePlayers(['a', 'b', 'c'].map((id) => ({ id, name: id })));
  const tournament = new Competition(meet()!);
  tournament.start();
  const force = (id: string) => tournament.results.find((each) => each.id === id)!.force!;
  // prepare() draws whole numbers, so these strengths came with the players, and start() left them
  // alone.
  expect(['a', 'b', 'c'].map(force).sort()).toEqual([0.5, 0.8, 1.1]);
  player.clock.advance(ONE_HOUR);
  expect(tournament.getFinishedOpponents()).toHaveLength(3);
  // Whoever comes back to the level finds the same rivals, and in another level there are others.
  expect(meet({ isEmpty: false })!.players).toHaveLength(3);
  expect(meet({ isEmpty: false, level: 8 })).toBeUndefined();

  const opponent = { id: 'd', name: 'd' };
  const duel = new Competition(
    optionsForKnockoutGame(level, { opponent, round: 2, kind: 'VERY_DIFFICULT_TOURNAMENT' }),
  );
  const lose = vi.fn();
  duel.onLoseListener = lose;
  // Freezing moves lastProcessed an hour ahead, so catchUp() has nothing to play until then. It
  // works before start() too.
  duel.freeze(ONE_HOUR);
  duel.start();
  player.clock.advance(ONE_HOUR - ONE_MINUTE);
  expect(duel.results.map(({ amount }) => amount)).toEqual([0, 0]);
  player.clock.advance(ONE_HOUR);
  expect(duel.results[0]).toMatchObject({ id: 'd', amount: 6 });
  // The only rival has reached the highest result, so the number of finished opponents equals the
  // amount and announce() calls the listener.
  expect(lose).toHaveBeenCalled();
});
