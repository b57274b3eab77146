/*
 * Plays the season in a whole game on a small board: units are spawned, the clock is moved on, and
 * the record and the rewards are compared. openRewards is replaced by a recorder that fills the
 * shared list below, which is emptied before each test along with a new player.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

const given: unknown[] = [];

// Vitest lifts this call above the imports. That works because the list is touched only when
// openRewards is called, and by then it exists.
vi.mock('../../framework/rewards/openRewards.ts', () => ({
  openRewards: (rewards: unknown) => void given.push(rewards),
}));

let player: TestPlayer;

/** It is the middle of January. */
beforeEach(() => {
  given.length = 0;
  player = new TestPlayer({ rows: ['.....', '.....'] });
  // The lowest level at which the season runs.
  reach(5);
});

function reach(level: number): void {
  mirvane.user.level = level;
  mirvane.user.save();
}

function make(stage: number, code = 'season0'): void {
  player.game.spawn([{ code, stage }], { x: 0, y: 0 });
  // Leaves time for the pause before the news and for the windows that follow it.
  player.clock.advance(3000);
}

const rewards = (...stages: number[]) => stages.map((stage) => player.game.season!.getReward(stage));

it('rewards every stage once, also those that were skipped', () => {
  const season = player.game.season!;
  make(0);
  expect([season.opened, season.fresh, given]).toEqual([1, 0, []]);
  // Coming from stage 0, this adds 3 + 1 - 1 = 3 fresh stages, so 1, 2 and 3 are paid. The stage 2
  // made afterwards is already opened and changes nothing.
  make(3);
  expect([season.opened, season.fresh]).toEqual([4, 0]);
  make(2);
  expect(given).toEqual(rewards(1, 2, 3));
  player.reopen(ONE_DAY);
  expect([player.game.season!.opened, given.length]).toEqual([4, 3]);
});

it('goes on where the page was closed between two rewards', () => {
  const { meta } = mirvane;
  const openWindow = vi.spyOn(meta, 'openWindow');
  // The first reward's window stays open.
  openWindow.mockImplementation((done, open) => {
    open();
    if (given.length === 0) done();
  });
  make(3);
  expect(given).toEqual([{ unit: { code: 'worker', stage: 1, amount: 1 } }]);
  // Stage 1 was taken off the record before its window opened, so the save holds 20004: two fresh
  // of four opened, in month 0. Only stages 2 and 3 are left to pay.
  player.reopen();
  player.game.season!.processFresh();
  player.clock.advance(3000);
  expect(given).toEqual(rewards(1, 2, 3));
});

it('begins anew with each month', () => {
  make(2);
  const { game, clock } = player;
  const season = game.season!;
  expect(season.getTimeLeft()).toBeGreaterThan(15 * ONE_DAY);
  clock.sleep(20 * ONE_DAY);
  // January's item made in February starts the new month but does not count for it.
  make(5);
  expect([season.runningSeason, season.opened, season.save()]).toEqual([1, 0, undefined]);
  make(1, 'season1');
  expect([season.opened, given.length]).toEqual([2, 3]);
  player.reopen(30 * ONE_DAY);
  expect(player.game.getInfo()).not.toHaveProperty('season');
});

/** Leaves the month with six stages that were reached and not rewarded: nobody gets anything for the first one. */
it.each<[string, () => void]>([
  [
    'with the window of the first reward before him',
    () => {
      const { meta } = mirvane;
      const openWindow = vi.spyOn(meta, 'openWindow');
      // Replaced with every window that opens: the first call closes the collection, the second
      // the reward of stage 1.
      let close = () => {};
      openWindow.mockImplementation((done, open) => {
        open();
        close = done;
      });
      make(5);
      player.clock.sleep(20 * ONE_DAY);
      close();
      player.clock.advance(100);
      make(0, 'coins');
      close();
    },
  ],
  [
    'while something else was shown',
    () => {
      // While something has the focus, processFresh() does not begin, so all six stages are still
      // owed when the month ends.
      mirvane.meta.focus = 'lesson';
      make(5);
      player.clock.sleep(20 * ONE_DAY);
      make(0, 'coins');
    },
  ],
  [
    'with his page closed',
    () => {
      mirvane.meta.focus = 'lesson';
      make(5);
      // Here start() finds the old month and puts what is owed into the pocket, without any
      // window.
      player.reopen(20 * ONE_DAY);
    },
  ],
])('pays for all that was reached to whoever ends the month %s', (_moment, end) => {
  end();
  const waiting = player.game.pocket!.listUnits();
  // A prize holds one unit when it is for a single stage and a list when a month is settled;
  // flatMap takes both. Stages 1 to 5 come to 1 + 1 + 2 + 1 + 1 = 6.
  const units = given.flatMap((prize) => (prize as { unit: { amount: number }[] }).unit);
  const sum = units.reduce((total, { amount }) => total + amount, waiting.length);
  expect([sum, player.game.season!.save()]).toEqual([6, undefined]);
});

it('is closed to newcomers, and cuts what a damaged record claims', () => {
  const season = player.game.season!;
  // Read as 99 fresh, month 0 and 99 opened; both counts are cut to the 10 entries of the reward
  // table.
  season.load(990_099);
  expect([season.opened, season.fresh, season.isOpened(9)]).toEqual([10, 10, true]);
  reach(4);
  expect([season.hasFresh(), season.getSeasonItems(), season.getTimeLeft()]).toEqual([false, [], 0]);
});
