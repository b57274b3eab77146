/*
 * Checks that the first prize of a feast is given exactly once, whatever the player is doing when
 * the feast ends. Each case wins a feast, lets it end in one of the ways in `moments`, then brings
 * the player home twice and counts the prizes there. player.travel() only moves him, while the
 * local travel() also lets him stay, so that missions are processed where he arrives.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { processMissions, startJourneys } from '../../../test/missions.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { type BundleEntry, bundles } from '../../boot/resources/bundles.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

const { TYPE_DRAGONIA_EXPEDITION: DRAGONIA } = missionTypes;
/**
 * An empty board, so the units that countPrizes() finds later were not laid out by the test.
 */
const rows = Array.from({ length: 8 }, () => '........');
const island = { rows, legend: {} };
const dragons = { rows, legend: {}, page: 'dragonia' };
const LONG = 4 * ONE_DAY;

let player: TestPlayer;

beforeEach(() => {
  bundles.episode_dragonia = { levelsAmount: 1, frames: {} } as BundleEntry;
  player = new TestPlayer(island);
  // Saved at once, so that the level outlasts the travels of the tests.
  mirvane.user.level = 7;
  mirvane.user.save();
});

afterEach(() => {
  delete bundles.episode_dragonia;
  DataLoader.flushAll();
});

function travel(board: typeof island, pause = 0): void {
  player.travel(board, pause);
  stay();
}

/** He looks at what comes. */
function stay(): void {
  startJourneys();
  // Does nothing here, so that a call to go to the main scene cannot take the player off the board
  // under test.
  mirvane.travelBook.gotoMainScene = () => {};
  for (let minute = 0; minute < 3; minute++) {
    // Processed before the clock moves, so what is already due on arrival is dealt with first; two
    // more rounds follow, a minute apart.
    processMissions();
    player.clock.advance(ONE_MINUTE);
  }
}

/** What he has on the island by now, of what can be won. */
function countPrizes(): number {
  const { game } = player;
  // A prize may lie on the map or still wait in the pocket, so both are counted.
  const units = [...game.map.listAvailableUnits(), ...mirvane.pockets['']!.listUnits()].map(GetKey);
  return units.filter((unit) => unit === 'treasure_2' || unit === 'energytree_2').length;
}

/**
 * Each function gets the board on which the feast was won and has to let the feast run out. They
 * differ in whether missions are processed meanwhile, and where.
 */
const moments: [string, (home: typeof island) => void][] = [
  ['looks on', () => player.clock.sleep(LONG)],
  [
    'looks at something else',
    () => {
      // The focus is held over the end and a minute beyond it, so the ending can only be shown in
      // the stay() that follows.
      mirvane.meta.focus = 'window';
      player.clock.sleep(LONG);
      player.clock.advance(ONE_MINUTE);
      mirvane.meta.focus = false;
    },
  ],
  ['has closed the page', (home) => player.travel(home, LONG)],
  ['is away for a month', (home) => player.travel(home, 40 * ONE_DAY)],
  ['is elsewhere', (home) => travel(home === island ? dragons : island, LONG)],
];

/** The feasts of the island, and one that is won among the dragons. */
const feasts = [
  { type: missionTypes.TYPE_LIVESFEAST, board: island, amount: 2 },
  { type: missionTypes.TYPE_KRAKENFEAST, board: island, amount: 1 },
  { type: `${missionTypes.TYPE_EXPEDITION_FEAST}_${DRAGONIA}`, board: dragons, amount: 1 },
];

// Five moments with three feasts each make 15 cases.
it.each(moments.flatMap(([moment, end]) => feasts.map((feast) => ({ ...feast, moment, end }))))(
  'gives the first prize of feast $type once, if the player $moment when it ends',
  ({ type, board, amount, end }) => {
    // The feast among the dragons belongs to this journey, so it is added and saved before the
    // player travels.
    startJourneys().add(DRAGONIA);
    mirvane.missionManager.save();
    player.travel(board);
    // A million points, to put the player in first place.
    startJourneys().add(type).update(1e6);
    mirvane.missionManager.save();
    end(board);
    stay();
    // Two more visits home: the first lets a prize won elsewhere arrive, and both would raise the
    // count if it were given again.
    travel(island, 40 * ONE_DAY);
    travel(island, ONE_DAY);
    expect([countPrizes(), mirvane.missionManager.findByType(type)]).toEqual([amount, undefined]);
  },
);
