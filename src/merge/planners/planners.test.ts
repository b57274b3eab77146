/*
 * Checks on a small board how krakens, a caravan ship and pass points come and go as missions
 * start and end. A TestPlayer opens the game and moves its clock forward, while the mocked mission
 * manager answers from the shared array `running`, so a test ends a feast by emptying that array.
 * The usual path is to spawn, let minutes pass, kill or reopen, and then count what stands on the
 * board. Time has to be advanced after a change before its result is read, because monsters arrive
 * with the clock and not within the call.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { KrakenFeast } from '../../features/missions/logics/KrakenFeast.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import { MINE } from '../game/events.ts';

const { TYPE_KRAKENFEAST, TYPE_CARAVAN } = missionTypes;
/**
 * Six rows of eight free cells, so 48 positions, the first of them at x 0, y 0.
 */
const rows = Array(6).fill('........');
const positions = rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
const regions = {
  fog0: { positions, head: positions[0] },
  monsters: { positions: [0, 3, 6].map((x) => ({ x, y: 0 })) },
  ships: { positions: [{ x: 2, y: 4 }] },
};

/** What runs when the page is opened. */
let running: number[];
let player: TestPlayer;

beforeEach(() => {
  running = [TYPE_KRAKENFEAST];
  player = new TestPlayer({ rows, content: { regions } });
  mirvane.user.level = 5;
  mirvane.user.save();
  // Reads `running` at the moment of the call, so a test that assigns a new array changes the
  // answer at once, also for a game that is already open. The object has just the members listed
  // here.
  const find = (type: unknown) =>
    running.includes(type as number)
      ? ({ record: {}, isRunning: () => true, update() {}, onUpdateMission() {} } as unknown as Mission)
      : undefined;
  vi.spyOn(mirvane.missionManager, 'findRunningMission').mockImplementation(find);
  vi.spyOn(mirvane.missionManager, 'findByType').mockImplementation(find);
});
afterEach(() => {
  // The game stops while the mocks still stand; restored first, they would leave it running
  // against the real mission manager.
  player.game.stop();
  vi.restoreAllMocks();
});

/**
 * Takes `player.game` afresh on each call, so it keeps working after the player has reopened the
 * page.
 */
const list = (code: string) => player.game.map.listAvailableUnits({ code });
const passMinutes = (minutes: number) => player.clock.advance(minutes * ONE_MINUTE);

/**
 * Orders a monster for the free places and waits a minute for them to rise. With the three cells
 * of the region `monsters` this gives three krakens.
 */
function begin(): Unit[] {
  player.game.monstersPlanner.spawnToAllSlots();
  passMinutes(1);
  return list('kraken');
}

it('fills all places as the feast begins, and again after a long absence', () => {
  expect(begin()).toHaveLength(3);
  const kill = () => {
    list('kraken')[0]!.findComponent('Monster')!.die();
    passMinutes(1);
  };
  // Two kills with a minute after each bring the clock to minute 3 with one kraken left. At minute
  // 20 there is still one, at minute 23 there are two: a lost monster is replaced after a wait,
  // and one at a time.
  kill();
  kill();
  passMinutes(17);
  expect(list('kraken')).toHaveLength(1);
  passMinutes(3);
  expect(list('kraken')).toHaveLength(2);
  // Ten minutes away are too short for another monster, while the two hours further down fill all
  // three places again, although just one kraken was left.
  player.reopen(10 * ONE_MINUTE);
  passMinutes(1);
  expect(list('kraken')).toHaveLength(2);
  kill();
  player.reopen(2 * ONE_HOUR);
  passMinutes(1);
  expect(list('kraken')).toHaveLength(3);
});

it('raises every monster that was paid for, whatever comes between', () => {
  player.game.monstersPlanner.spawnToAllSlots();
  // Goes second by second to catch the moment when the first kraken stands and the others are
  // still due. The crash falls into that gap, and the full three must appear afterwards.
  while (list('kraken').length === 0) player.clock.advance(1000);
  player.crash();
  passMinutes(1);
  expect(list('kraken')).toHaveLength(3);
  mirvane.boardRewards.summonMonsters();
  passMinutes(1);
  player.reopen();
  // The board is full when three more are summoned, so they wait in `fresh`. The first three kills
  // use them up (3 to 2, 1, 0), each gap being filled within the minute. The fourth finds none
  // waiting, which leaves two krakens.
  for (const left of [2, 1, 0, 0]) {
    list('kraken')[0]!.findComponent('Monster')!.die();
    passMinutes(1);
    expect(player.game.monstersPlanner.fresh).toBe(left);
  }
  expect(list('kraken')).toHaveLength(2);
});

it('keeps monsters that were called on a journey until the player is back', () => {
  // One call before the journey and one during it make six monsters. Back home three fill the
  // places and the other three stay in `fresh`.
  mirvane.boardRewards.summonMonsters();
  player.travel({ page: 'dragonia', rows });
  mirvane.boardRewards.summonMonsters();
  player.travel({ rows, content: { regions } });
  passMinutes(1);
  // There is room for three.
  expect([list('kraken').length, player.game.monstersPlanner.fresh]).toEqual([3, 3]);
});

it('tells the story with the next monster when nobody has heard it to the end', () => {
  const listen = () => vi.spyOn(player.game.unitStories, 'showUnitStory');
  // The story is swallowed here, so it begins once for the three krakens but does not reach its
  // end.
  const cutOff = listen().mockImplementation(() => {});
  player.game.monstersPlanner.spawnToAllSlots(true);
  passMinutes(1);
  expect([list('kraken').length, cutOff.mock.calls.length]).toEqual([3, 1]);
  player.reopen();
  const told = listen();
  // After the first kill the real story runs, one call in all. The second kill must leave the
  // count at 1, since by then it has been told. Thirty minutes are enough for the killed monster
  // to be replaced.
  for (const times of [1, 1]) {
    list('kraken')[0]!.findComponent('Monster')!.die();
    passMinutes(30);
    expect([list('kraken').length, told.mock.calls.length]).toEqual([3, times]);
  }
});

it('raises no more once the feast is over', () => {
  player.game.monstersPlanner.spawnToAllSlots();
  while (list('kraken').length === 0) player.clock.advance(1000);
  // The feast ends between the first monster and the rest. The one that stands remains for now,
  // those still due are dropped from `fresh`, and the focus is given up.
  running = [];
  passMinutes(1);
  expect([list('kraken').length, player.game.monstersPlanner.fresh, mirvane.meta.focus]).toEqual([
    1,
    0,
    false,
  ]);
});

it.each(['at once', 'at the next start'])(
  'leaves what was won from a monster when its feast ends (%s)',
  (when) => {
    const monster = begin()[0]!;
    player.game.setWands(30);
    monster.findComponent('Monster')!.startBattle();
    // Another version may draw something else there.
    monster.setPrizes([{ code: 'rubies', stage: 1 }]);
    // The battle has begun, so its prize is already owed when the feast ends. Both ways of ending,
    // a direct stop and a new start without the mission, must leave the rubies and no kraken.
    running = [];
    if (when === 'at once') player.game.monstersPlanner.stop();
    else player.reopen();
    passMinutes(1);
    expect(player.game.map.listAvailableUnits().map(GetKey)).toEqual(['rubies_1']);
  },
);

it('pays nothing more for a monster that was beaten just before the page closed', () => {
  const monster = begin()[0]!;
  const { x, y } = monster;
  const mineable = monster.findComponent('Mineable')!;
  // One step short of the total, so the next battle is the last one this monster can take.
  mineable.mined = mineable.total - 1;
  player.game.setWands(100);
  monster.findComponent('Monster')!.startBattle();
  player.clock.advance(5000);
  monster.takePrizes();
  player.clock.advance(500);
  // Notes what lies on the board after the prizes were taken, before the page closes. Both lists
  // are sorted below, because the order of the units may differ after loading.
  const found = player.game.map.listAvailableUnits((unit) => unit.code !== 'kraken').map(GetKey);
  running = [];
  player.reopen();
  expect(player.unitAt(x!, y!)?.code).not.toBe('kraken');
  passMinutes(1);
  expect(player.game.map.listAvailableUnits().map(GetKey).sort()).toEqual(found.sort());
});

it('lets its monsters go with the feast, also when it ended while nobody played', () => {
  begin();
  running = [];
  player.reopen();
  passMinutes(1);
  expect(list('kraken')).toHaveLength(0);
});

it('asks to chase a kraken away, and pays for it even when the feast is over by then', () => {
  const { quests } = player.game;
  const feast = new KrakenFeast({ record: {} } as Mission, true);
  const isAsked = () => quests.isRunning('kraken_0');
  expect(isAsked()).toBe(true);
  // The kill is reported before the feast stops. The quest therefore outlives the feast for a
  // moment and is gone a minute later, once it has been settled.
  quests.onGameEvent(MINE, { affected: { code: 'kraken', stage: 1 } });
  running = [];
  feast.stop();
  expect(isAsked()).toBe(true);
  passMinutes(1);
  expect(isAsked()).toBe(false);
});

it('books a battle as it begins: closing the page changes neither price nor prizes', () => {
  const monster = begin().find(({ stage }) => stage < 2)!;
  const cell = { x: monster.x!, y: monster.y! };
  const component = monster.findComponent('Monster')!;
  const hint = vi.spyOn(player.game, 'showLargestGroup').mockImplementation(() => {});
  // Without enough wands no battle starts; the player is shown a hint instead.
  component.startBattle();
  expect(hint).toHaveBeenCalledWith(expect.objectContaining({ wands: 5 }));
  // Out of sight its animation would never end.
  component.onBattle = () => {};
  player.game.setWands(30);
  // The second call comes while the battle is on. After both, 5 of the 30 wands are left, and the
  // monster still counts as fighting.
  component.startBattle(true);
  component.startBattle();
  expect([player.game.wands, component.battle, monster.handleClick()]).toEqual([5, true, true]);
  const { prizes } = monster;
  expect([monster.prizes, component.getInfo()]).toEqual([prizes, false]);
  // Closing in the middle of the battle must neither return the 25 wands nor draw other prizes.
  player.reopen();
  expect([player.game.wands, player.unitAt(cell.x, cell.y).prizes]).toEqual([5, prizes]);
  player.tap(cell.x, cell.y);
  passMinutes(1);
  // The battle counts as one step of progress after the reopening, and the next one is offered for
  // 10 wands.
  const info = player.unitAt(cell.x, cell.y).getInfo();
  expect(info).toMatchObject({ progress: { value: 1 }, buttons: { wands: { wands: 10 } } });
});

it('takes the points of other passes off the board', () => {
  const { map, bpPointsPlanner } = player.game;
  // With this pass running, the star points belong on the board and the crystal ones do not. The
  // wood shows that ordinary units are left alone.
  vi.spyOn(mirvane.missionManager, 'findLocalPass').mockReturnValue({ type: '44_45' } as unknown as Mission);
  player.game.spawn(
    ['bppointsstar', 'bppointscrystal', 'wood'].map((code) => ({ code, stage: 0 })),
    { x: 1, y: 3 },
  );
  passMinutes(1);
  bpPointsPlanner.removeWrongPoints();
  expect(
    map
      .listAvailableUnits()
      .map(({ code }) => code)
      .sort(),
  ).toEqual(['bppointsstar', 'wood']);
});

it('brings the ship with every start for as long as the caravan stays', () => {
  running = [TYPE_CARAVAN];
  for (let start = 0; start < 2; start++) {
    player.reopen(ONE_HOUR);
    // Compares the whole list, so a second ship added by the second start would fail here too.
    expect(list('caravanship').map(({ x, y }) => ({ x, y }))).toEqual(regions.ships.positions);
  }
  // The ship is taken away before the caravan ends, so the last start proves that no new one is
  // brought.
  player.game.shipsPlanner.removeUnit();
  expect(list('caravanship')).toEqual([]);
  running = [];
  player.reopen();
  expect(list('caravanship')).toEqual([]);
});
