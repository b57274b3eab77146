/*
 * Runs the mission manager on small boards and tables of made-up mission rows, and checks what it
 * plans, keeps, ends and forgets. Each test gives rows to `startMissions`, often after saving a
 * stored list for it to read, then moves the clock of the test player or reopens the game and
 * looks at the manager again. The player, its clock and the list of opened prizes are shared and
 * made anew or emptied before each test. A manager belongs to one opening of the game, so tests
 * that reopen go on with the one that `reopen` returns.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../test/missions.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../../expeditions/travelBook/pages.ts';
import { type MissionType, semaphores } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { GameSaver, storeKeyOf } from '../../levels/game/GameSaver.ts';
import { mirvane } from '../../mirvane.ts';
import type { Mission } from './Mission.ts';
import type { MissionManager } from './MissionManager.ts';
import type { MissionTypeRow } from './MissionRecord.ts';
import { canCreateTypes } from './planMissions.ts';

/**
 * `vi.mock` is lifted above the imports, so the array that its factory uses has to be lifted as
 * well. Each call of `openRewards` only leaves its rewards here.
 */
const { prizes } = vi.hoisted(() => ({ prizes: [] as unknown[] }));
vi.mock('../../framework/rewards/openRewards.ts', () => ({
  openRewards: (rewards: unknown) => void prizes.push(rewards),
}));

/**
 * With this logic a completed mission goes away in `removeSilents`; a logic without the method,
 * such as `Won` below, leaves it waiting to be shown.
 */
class Logic {
  canRemoveSilently = () => true;
}

const view = () => {};

/** A mission of two hours without an icon. */
const row = (type: MissionType, own: Partial<MissionTypeRow> = {}): MissionTypeRow => ({
  type,
  name: `mission${type}`,
  duration: '2 hour',
  logic: Logic,
  sideBarJson: false,
  ...own,
});

let player: TestPlayer;
beforeEach(() => {
  // Emptied in place, because the mocked `openRewards` holds on to this very array.
  prizes.length = 0;
  player = new TestPlayer({ rows: ['d...'], legend: { d: 'dwarf_1' } });
});

afterEach(() => DataLoader.flushAll());

const list = ({ missions }: MissionManager) => missions.map(({ type }) => type);
/**
 * Closes the game for `pause` milliseconds and starts it again with the same rows. A negative
 * pause sets the clock back.
 */
const reopen = (pause: number, rows: readonly MissionTypeRow[]) => {
  player.reopen(pause);
  return startMissions(rows);
};

const { SEMAPHORE_PRIMARY: PRIMARY, SEMAPHORE_CUSTOM_EXPEDITION_SLOT2: SLOT2 } = semaphores;
const event = { start: '2026-01-14', finish: '2026-01-17' };
/**
 * The calendar of the table below has an event for `sale` alone, so the same row with the feature
 * `pack` is not planned. A removal at the very finish of the event still counts as having had it.
 */
const periodic = {
  feature: 'sale',
  oncePerEvent: true,
  semaphore: semaphores.SEMAPHORE_PERIODIC_SALE,
} as const;

// Each case has a name, the rows, the stored list and the types planned, in their order. In the
// first one 3 was never removed and comes first, then 2, removed at 5, then 1, removed at 9.
it.each<[string, MissionTypeRow[], object[], MissionType[]]>([
  [
    'what was away the longest',
    [row(1), row(2), row(3)],
    [
      { type: 1, lastRemoved: 9 },
      { type: 2, lastRemoved: 5 },
    ],
    [3, 2, 1],
  ],
  ['nothing above the level', [row(1, { available: { level: 5 } }), row(2)], [], [2]],
  [
    'nothing that runs, or shares a semaphore with it',
    [row(1), row(2, { semaphore: PRIMARY }), row(3, { semaphore: PRIMARY })],
    [{ type: 1 }, { type: 2 }],
    [],
  ],
  [
    'nothing within an hour of its like',
    [row(1, { semaphore: PRIMARY }), row(2, { semaphore: PRIMARY })],
    [{ type: 2, lastRemoved: Date.UTC(2026, 0, 15, 11, 30) }],
    [],
  ],
  [
    'what comes once, once',
    [row(1, { oneShot: true, semaphore: SLOT2 }), row(2, { semaphore: SLOT2 })],
    [{ type: 1, lastRemoved: 5 }],
    [2],
  ],
  ['what the calendar has', [row(1, periodic), row(2, { ...periodic, feature: 'pack' })], [], [1]],
  [
    'nothing more with that event',
    [row(1, periodic)],
    [{ type: 1, lastRemoved: Date.parse(event.finish) }],
    [],
  ],
  [
    'no feast without enough rivals',
    [
      row(1, { view, competition: { amount: [20, 30], step: [1] } }),
      row(2, { view, competition: { amount: 5, step: [1] } }),
    ],
    [],
    [2],
  ],
  [
    'no feast in which nobody can score, and no journey to a board that is not there',
    [
      row(1, { view, competition: { amount: 5, step: [1] }, logic: undefined, sideBarJson: 'icon' }),
      row(2, { competition: { amount: 5, step: [1] } }),
      row(32, { kind: 'expedition', episode: 'dragonia' }),
    ],
    [],
    [],
  ],
  ['no pass of the main board', [row(15), row(25)], [], []],
  [
    'nothing that a tree begins, or that belongs elsewhere',
    [row(1, { manualStart: () => false }), row(32, { childMissions: [2] }), row(2)],
    [],
    [32],
  ],
])('plans %s', (_rule, rows, stored, planned) => {
  // Saved before the manager starts, since that is when it reads the list.
  DataLoader.save(DataLoaderTypes.MISSIONS, stored);
  const manager = startMissions(rows, [{ ...event, features: ['sale'] }]);
  expect(canCreateTypes(manager).missions).toEqual(planned);
});

it('puts no journey where the board of another one lies', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const manager = startMissions([
    row(1, { id: 'dragonia', slot: '2' }),
    row(2, { id: 'undersea', slot: '2' }),
    row(3, { id: 'xmas', slot: '1' }),
    row(4),
    row(5),
  ]);
  // The second 1 adds nothing, and 2 is refused because 1 holds slot 2. 3 has another slot, while
  // 4 and 5 have none and do not hinder each other.
  for (const type of [1, 1, 2, 3, 4, 5]) manager.planMission(type);
  expect(list(manager)).toEqual([1, 3, 4, 5]);
  // After its two hours 1 is over, but it holds the slot until it is removed.
  player.clock.advance(2 * ONE_HOUR);
  manager.planMission(2);
  expect(list(manager)).not.toContain(2);
  manager.remove(manager.findByType(1)!);
  manager.planMission(2);
  expect(list(manager)).toContain(2);
  // Of two that share a place, one can always be gone to.
  manager.add(1);
  // Writes whose board is saved in slot 2 and asks for both journeys. With `dragonia` saved there,
  // `undersea` is taken and `dragonia` is not, though mission 1 is in the list again; with
  // `undersea` saved it is the other way round.
  const areTaken = (expedition: string) => {
    GameSaver.saveInfo(storeKeyOf('2', 0), { expedition });
    return ['dragonia', 'undersea'].map((id) => manager.isTaken({ id, slot: '2' }));
  };
  expect(['', 'dragonia', 'undersea'].map(areTaken)).toEqual([
    [false, false],
    [false, true],
    [true, false],
  ]);
});

it('keeps missions over restarts, and whatever it does not know as it is', () => {
  const rows = [row(1), row(32, { childMissions: [44, 45] }), row(44), row(45), row(2)];
  const unknown = { type: 99, started: 5, secret: [1] };
  const stored = {
    missions: [
      { type: '1', started: player.clock.now() - ONE_HOUR, result: 7, details: { a: 1 } },
      { type: 1, started: 1, result: 3 },
      { type: 32, started: player.clock.now() },
      { type: 28, started: player.clock.now(), result: 4 },
      { type: 17, started: 5 },
      unknown,
      null,
    ],
    lastRemoved: { 2: 50, '45_32': 60, constructor: 5 },
  };
  DataLoader.save(DataLoaderTypes.MISSIONS, stored);
  let manager = startMissions(rows);
  // The type '1' is read as 1, and the second entry for it is dropped, so the result stays 7.
  // Mission 32 brings one of its children along: 44, which has no removal time, and not 45,
  // removed at 60.
  expect(list(manager)).toEqual([1, 32, '44_32']);
  manager.save();
  const info = manager.getInfo();
  // `constructor` is also the name of something that plain objects inherit, so it shows that
  // removal times are kept under any key without being mixed up with that.
  expect(info).toContainEqual({ type: 'constructor', lastRemoved: 5 });
  expect(info).toContainEqual(unknown);
  manager = reopen(0, rows);
  manager.save();
  // Saving and reading again must change nothing, or entries would be lost a little with every
  // start.
  expect(reopen(0, rows).getInfo()).toEqual(info);
  expect([
    manager.findByType('1')?.result,
    manager.getRemovalTime('2'),
    manager.getRemovalTime('45_32'),
  ]).toEqual([7, 50, 60]);
});

it('takes a time to come as now, after the clock was set back', () => {
  const rows = [row(1), row(2, { semaphore: PRIMARY }), row(3, { semaphore: PRIMARY })];
  let manager = startMissions(rows);
  manager.add(1);
  // Leaves a removal time for 2, which also holds back 3, as both share a semaphore.
  manager.remove(manager.add(2));
  manager = reopen(-ONE_DAY, rows);
  expect(manager.findByType(1)?.getTimeLeft()).toBe(2 * ONE_HOUR);
  // The removal now lies a day ahead and counts as just made, so the hour of waiting begins anew
  // instead of lasting a day longer.
  expect(canCreateTypes(manager).missions).toEqual([]);
  manager = reopen(ONE_HOUR, rows);
  // One millisecond more than an hour is the bound, so exactly an hour passes.
  expect(manager.findByType(1)?.getTimeLeft()).toBeLessThan(ONE_HOUR + 1);
  expect(canCreateTypes(manager).missions).toEqual([3, 2]);
});

it('loses no time of a mission while the clock is set back', () => {
  const rows = [row(1, { duration: '20 days' })];
  startMissions(rows).run();
  // Each call moves the clock on from where the call before left it, so the order of the pauses
  // matters.
  const days = (pause: number) => {
    const left = reopen(pause * ONE_DAY, rows)
      .findByType(1)!
      .getTimeLeft();
    return Math.round(left / ONE_DAY);
  };
  // The mission starts on day 0. On day 2 there are 18 days left; on day -10 its start lies ahead,
  // so all 20 are; on day -7 three of those have gone, which leaves 17. On day 2 again the first
  // start counts once more, and 18 are left, not 8.
  expect([2, -12, 3, 9].map(days)).toEqual([18, 20, 17, 18]);
});

it('ends a mission whose time was up while the page was closed, and keeps its prize until there is room', () => {
  // Four units for a board of four places, one of which the dwarf holds: one too many until it is
  // gone.
  const units = ['treasure', 'energytree', 'coinstree', 'sacks'].map((code) => ({ code, stage: 0 }));
  // Kept outside the class, so that it counts calls over both instances of the logic, before and
  // after the reopening.
  const stop = vi.fn();
  class Won {
    stop = stop;
    getPrize = () => ({ units });
  }
  const rows = [row(1, { logic: Won, semaphore: PRIMARY }), row(2, { semaphore: PRIMARY })];
  let manager = startMissions(rows);
  manager.run();
  manager = reopen(3 * ONE_HOUR, rows);
  const mission = manager.findByType(1)!;
  expect([mission.isCompleted(), stop.mock.calls]).toEqual([true, [[false]]]);
  manager.removeSilents();
  expect(manager.wantsToShowCompleted()).toBe(mission);
  const hint = vi.spyOn(player.game.centerHint, 'create').mockImplementation(() => {});
  const show = () =>
    mirvane.meta.displayIfFree({ focus: 'end', action: (done) => mission.displayCompleted(done) });
  show();
  expect([prizes, hint.mock.lastCall, list(manager)]).toEqual([
    [],
    [{ text: 'Spawn.nospace', left: 1 }],
    [1],
  ]);
  // A prize without room is put off: the mission stays in the list but does not ask again at once,
  // and the focus is given back.
  expect([manager.wantsToShowCompleted(), mirvane.meta.focus]).toEqual([undefined, false]);

  player.unitAt(0, 0).remove(true);
  show();
  // The prize is opened once and the mission goes. Its removal keeps both rows back for an hour,
  // after which 2, which has never run, comes before 1.
  expect([prizes, list(manager), canCreateTypes(manager).missions]).toEqual([[{ units }], [], []]);
  player.clock.advance(ONE_HOUR + ONE_MINUTE);
  expect(canCreateTypes(manager).missions).toEqual([2, 1]);
});

it('removes what runs inside a mission together with it, and forgets when it ended', () => {
  const rows = [row(32, { childMissions: [1, 2] }), row(1), row(2)];
  const manager = startMissions(rows);
  manager.add('1_32');
  // '2_32' is mission 2 inside mission 32. Its removal time is there until 32 itself is added,
  // which begins with a clean record for its children.
  manager.remove(manager.add('2_32'));
  manager.add(32);
  expect(manager.getRemovalTime('2_32')).toBeUndefined();
  manager.add('2_32');
  player.clock.advance(2 * ONE_HOUR);
  expect(manager.missions.every((mission) => mission.isCompleted())).toBe(true);
  manager.removeSilents();
  // Three missions have ended, yet a single removal time is left, that of the parent.
  expect(manager.getInfo()).toEqual([{ type: 32, lastRemoved: player.clock.now() }]);
});

// The logic changes its mission while it is being constructed, when later entries may not have
// been read yet. A save at that moment would lose mission 2.
it('saves nothing while the list is read', () => {
  class Eager extends Logic {
    constructor(mission: Mission) {
      super();
      mission.update(5);
    }
  }
  const rows = [row(1, { logic: Eager }), row(2)];
  let manager = startMissions(rows);
  manager.add(1);
  manager.add(2);
  manager.save();
  manager = reopen(0, rows);
  manager = reopen(0, rows);
  // The logic is constructed three times, once when added and once for each reopening, and each
  // adds 5.
  expect([list(manager), manager.findByType(1)!.result]).toEqual([[1, 2], 15]);
});

const announced = { teaser: true, view, sideBarJson: 'icon', available: { level: 5 } } as const;

it('announces a mission a level ahead, and no more when another game takes over', () => {
  const manager = startMissions([row(1, announced)]);
  const isAnnounced = () => mirvane.sideBar.icons.some(({ options }) => options.name === 'TeaserIcon');
  // One level below the 5 that the row asks for.
  mirvane.user.level = 4;
  manager.run();
  expect(isAnnounced()).toBe(true);
  // An empty list from outside replaces this one, and the icon of the teaser has to go with it.
  manager.updateInfo([]);
  expect(isAnnounced()).toBe(false);
});

it('knows which missions belong to the board that is shown', () => {
  const rows = [
    row(32, { id: 'dragonia', kind: 'expedition', childMissions: [44] }),
    row(44, { kind: 'pass' }),
    row(1, { kind: 'pass' }),
    row(23, { episode: 'all' }),
  ];
  const manager = startMissions(rows);
  for (const type of [32, '44_32', 1, 23]) manager.add(type);
  const look = () => [
    manager.findLocalExpedition()?.type,
    manager.findLocalPass()?.type,
    manager.hasBoostTime(),
  ];
  // On the main board the pass is 1. Once the page of `dragonia` is open, the pass that runs
  // inside 32 takes its place; 23 is for all episodes and gives its boost on both.
  expect(look()).toEqual([undefined, 1, true]);
  mirvane.travelBook.setCurrentPage(new ExpeditionPage(PAGES.find(({ id }) => id === 'dragonia')!));
  expect(look()).toEqual([32, '44_32', true]);
});
