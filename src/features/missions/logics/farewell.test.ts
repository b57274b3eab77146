/*
 * Checks that whatever a player has earned on a journey reaches his home, however and wherever he
 * meets its end. The main test fills a board, the pocket, the quests and the pass, lets the
 * journey end in one of several ways, and compares what he owns at home before and after. Two more
 * tests do the same for a worker still at his job and a guest just helped. stay starts the
 * missions again and gives them a few minutes, so it has to follow whatever ends the journey.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import * as contents from '../../../../content/data/quests.ts';
import { provideData } from '../../../../test/bundleData.ts';
import { processMissions, startJourneys } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { type BundleEntry, bundles } from '../../../boot/resources/bundles.ts';
import { ONE_DAY, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../../mirvane.ts';

vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

const { TYPE_RAPUNZEL_EXPEDITION: TOWER, TYPE_EXPEDITION_PASS } = missionTypes;
/**
 * The pass is a child mission, whose type is its kind followed by that of its journey.
 */
const TOWER_PASS = `${TYPE_EXPEDITION_PASS}_${TOWER}`;
/** That of two levels of the pass, whose window has not shown them yet. */
const passEnergy = 2 * 20;
const episodes = ['episode_rapunzel', 'episode_xmas'];
const island = { rows: ['d....'], legend: { d: 'dwarf_1' } };
/** Coins and energy lie there, and somebody has paid a worker and left what he found. */
const garden = {
  page: 'rapunzel',
  rows: ['c..e.', '..s..'],
  legend: {
    c: 'coins_3',
    e: 'energy_1',
    s: { code: 'rpdollsource', stage: 0, state: 1, prizes: [{ code: 'coins', stage: 2 }] },
  },
};

let player: TestPlayer;

beforeEach(() => {
  provideData(contents);
  for (const name of episodes) bundles[name] = { levelsAmount: 1, frames: {} } as BundleEntry;
  player = new TestPlayer(island);
  mirvane.user.level = 7;
  mirvane.user.save();
});

afterEach(() => {
  for (const name of episodes) delete bundles[name];
  DataLoader.flushAll();
});

function begin() {
  mirvane.config.debugMode = true;
  const manager = startJourneys();
  // Its windows would come later than the test goes on.
  Object.assign(mirvane.missions.get(TOWER_PASS)!, {
    view: undefined,
    finishWindow: undefined,
    lastChanceView: undefined,
  });
  // Never calls back, so the player does not arrive home by himself; a test that wants him there
  // has to travel.
  mirvane.travelBook.gotoMainScene = () => {};
  return manager;
}

/** What he has wherever he goes. Energy that comes back by itself is none of it. */
function takeStock() {
  const { user, livesBySlots } = mirvane;
  const home = livesBySlots['']!;
  // Energy counts only above the home maximum, up to which it refills with time; below that the
  // result is 0.
  return {
    ...{ gold: user.gold, coins: user.soft, exp: user.exp },
    energy: Math.max(0, home.amount - home.getMaxLives()),
  };
}

/** For so many minutes he looks at what comes. */
function stay(minutes = 3): void {
  begin();
  for (let minute = 0; minute < minutes; minute++) {
    processMissions();
    player.clock.advance(ONE_MINUTE);
  }
}

/** Who comes back is also paid for what his workers have done. */
const withoutWork = { gold: 6 + 5, coins: 10 + 3 + 3, exp: 70, energy: 50 + 10 + passEnergy };
/**
 * The same gains but for the 5 points of experience that the worker's job brings.
 */
const everything = { ...withoutWork, exp: 70 + 5 };

it.each<[string, () => void, object]>([
  ['is on the board', () => player.clock.sleep(5 * ONE_DAY), everything],
  [
    'holds some coins',
    () => {
      // The coins at 0_0 are in his hand when the time runs out, and must be paid like those that
      // lie on the board.
      player.unitAt(0, 0).handleDragStart();
      player.clock.sleep(5 * ONE_DAY);
    },
    everything,
  ],
  [
    'looks at a window',
    () => {
      mirvane.meta.focus = 'window';
      player.clock.sleep(5 * ONE_DAY);
      // Let go again, since the farewell needs free focus to be shown.
      mirvane.meta.focus = false;
    },
    everything,
  ],
  ['comes back a week later', () => player.travel(garden, 12 * ONE_DAY), everything],
  [
    'closes the page on the way home',
    () => {
      player.clock.sleep(5 * ONE_DAY);
      // The farewell plays on the journey's board first; the rest has to be collected at home, a
      // month later, without anything being paid twice.
      stay();
      player.travel(island, 30 * ONE_DAY);
    },
    everything,
  ],
  ['never comes back', () => player.travel(island, 30 * ONE_DAY), withoutWork],
  [
    'has gone on another journey',
    () => player.travel({ ...island, page: 'xmas', rows: ['.....'] }, 30 * ONE_DAY),
    withoutWork,
  ],
])('brings home what was earned on a journey, if the player %s when it ends', (_moment, end, earned) => {
  begin().add(TOWER);
  mirvane.missionManager.save();
  player.travel(garden);
  begin();
  // Brings the home energy to a known amount before the stock is taken.
  mirvane.livesBySlots['']!.reset();
  const before = takeStock();
  const { pocket, quests } = player.game;
  // What is in the pocket counts too, even prizes inside a source: its stage 2 coins and those of
  // the source on the board are the two threes in the sum.
  pocket!.addRecords([
    { code: 'rubies', stage: 2 },
    { code: 'rpdollsource', stage: 0, prizes: [{ code: 'coins', stage: 2 }] },
  ]);
  // Given to the journey's own energy, and expected at home as the 50 in the sum.
  mirvane.lives.give(50);
  quests.offer('rpdoll_3');
  quests.quests[0]!.finish();
  mirvane.missionManager.add(TOWER_PASS);
  // 15 and 45 fill the first two levels, and 3 are left over. The levels bring 20 energy each, 40
  // in all.
  mirvane.missionManager.dispatchEvent(TOWER_PASS, { amount: 15 + 45 + 3 });
  mirvane.missionManager.save();
  end();
  stay();
  const after = takeStock();
  const gained = Object.entries(after).map(([name, amount]) => [
    name,
    amount - before[name as keyof typeof before],
  ]);
  // Exact equality, so a gain that is lost fails the test just as one that is paid twice.
  expect(Object.fromEntries(gained)).toEqual(earned);
});

it('pays for the job at which a worker still is when the journey ends', () => {
  const left = begin().add(missionTypes.TYPE_XMAS_EXPEDITION).getTimeLeft();
  mirvane.missionManager.save();
  const source = { code: 'xmtoysource', stage: 2, mined: 3 };
  // Arrives with one second of the journey left.
  player.travel({ page: 'xmas', rows: ['s....', '.....'], legend: { s: source } }, left - 1000);
  begin();
  const { exp } = mirvane.user;
  player.unitAt(0, 0).findComponent('Mineable')!.startMine();
  const [worker] = player.game.workers.listBusy();
  // Makes sure that the job outlasts the journey, or the worker would simply finish in time.
  expect(worker!.getTimeLeft()).toBeGreaterThan(1000);
  player.clock.advance(1000);
  stay();
  expect([mirvane.user.exp > exp, worker!.isBusy()]).toEqual([true, false]);
});

it('pays for a guest who was helped in the last moment of somebody who never comes back', () => {
  begin().add(missionTypes.TYPE_XMAS_EXPEDITION);
  mirvane.missionManager.save();
  player.travel({ page: 'xmas', rows: ['p....', '.....'], legend: { p: 'xmplane_0' } });
  begin();
  const plane = player.unitAt(0, 0);
  // Set past the component's own methods, so the plane has to be saved by hand before the board is
  // left.
  Object.assign(plane.findComponent('Customer')!, { climbs: true });
  plane.save();
  const { exp } = mirvane.user;
  player.travel(island, 30 * ONE_DAY);
  stay();
  expect(mirvane.user.exp).toBeGreaterThan(exp);
});
