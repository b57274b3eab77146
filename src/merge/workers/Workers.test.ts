/*
 * Plays whole games through TestPlayer and checks how workers take up jobs, keep them and let them
 * go. A tap starts or collects work, the clock moves time on while the board is open, and reopen()
 * closes the page for a given time, so that jobs have to survive being saved and loaded. Most
 * checks compare the free and total workers from count() with the time left at a site. The last
 * test feeds stored records to readWorkers directly.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { listUnits, type MergeBoard } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE, ZERO_DATE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { type Mirvane, mirvane } from '../../mirvane.ts';
import { readWorkers } from './workersRecord.ts';

/**
 * Castle and house share one code, so the stage alone tells them apart.
 */
const site = (stage: number) => ({ code: 'wood', stage, unbuilt: true });
/** A castle takes a day, the house a quarter of an hour. */
const yard: MergeBoard = {
  rows: ['d..c..c..', '.........', '...c.....', '.........', 'h........'],
  legend: { d: 'dwarf_1', c: site(9), h: site(7) },
};

afterEach(() => DataLoader.flushAll());

/** Free workers, and all. */
const count = ({ game: { workers } }: TestPlayer) => [
  workers.countRegularFree(),
  workers.countRegularTotal(),
];
const siteAt = (player: TestPlayer, x: number, y: number) => player.unitAt(x, y).findComponent('Buildable')!;

it('mines a source to its end, whatever interrupts it', () => {
  const player = new TestPlayer({
    rows: Array.from({ length: 8 }, (_, y) => ['d........', '...s.....'][y] ?? '.........'),
    legend: { d: 'dwarf_1', s: 'woodsource_1' },
  });
  const energy = mirvane.lives.amount;
  for (let position = 0; position < 2; position++) {
    player.tap(3, 1);
    expect(count(player)).toEqual([1, 2]);
    // The work goes on meanwhile.
    player.reopen(ONE_MINUTE);
    player.clock.advance(2000);
    const { prizes } = player.unitAt(3, 1);
    player.reopen();
    // The first entry makes sure that there were prizes before, as two missing ones would also be
    // equal.
    expect([prizes === undefined, player.unitAt(3, 1).prizes]).toEqual([false, prizes]);
    player.tap(3, 1);
    player.clock.advance(500);
  }
  // For a moment it stands there empty.
  player.tap(3, 1);
  // Taken before the page closes: afterwards the source must be gone and everything else
  // unchanged.
  const found = listUnits(player.game);
  player.reopen();
  expect(listUnits(player.game)).toEqual(found.filter((unit) => !unit.includes('woodsource')));
  // The two rounds cost 8 energy together, and the page closing in between adds nothing to that.
  expect([mirvane.lives.amount, count(player)]).toEqual([energy - 8, [2, 2]]);
});

it.each<[string, (player: TestPlayer) => void]>([
  ['while the player watches', ({ clock }) => clock.advance(ONE_HOUR + 1000)],
  ['while the page is closed', (player) => player.reopen(ONE_HOUR)],
])('lets the bonus worker go when his time is up, and keeps what he has done: %s', (_when, wait) => {
  const player = new TestPlayer(yard);
  // Two regular workers and this one make three, and the three taps below leave none of them free.
  player.game.workers.addBonusWorkerPeriod(ONE_HOUR);
  player.tap(3, 0);
  player.tap(6, 0);
  player.tap(3, 2);
  expect(count(player)).toEqual([0, 3]);
  wait(player);
  expect(count(player)).toEqual([0, 2]);
  // The one sent out last is the one who stops, hence the site at (3, 2). His hour stays credited
  // there, and rounding absorbs the extra second of the first case.
  expect(Math.round((ONE_DAY - siteAt(player, 3, 2).time) / ONE_HOUR)).toBe(1);
});

it('counts a job from now when the clock was set back', () => {
  const player = new TestPlayer(yard);
  player.tap(0, 4);
  // The job's start now lies a day in the future. Unless it is counted afresh, the house would
  // need a day and a quarter of an hour.
  player.reopen(-ONE_DAY);
  player.clock.advance(15 * ONE_MINUTE);
  expect(player.unitAt(0, 4).isBuilt()).toBe(true);
});

it('goes on with a job on a device whose clock is years behind, and ends it once the clock is right', () => {
  const player = new TestPlayer(yard);
  // A negative distance that takes the clock back to 1 June 2019; its opposite later sets it
  // right.
  const wrong = Date.UTC(2019, 5, 1) - player.clock.now();
  player.reopen(wrong);
  // Ten below the present amount, so that energy refilled while the page is closed would show in
  // the comparison.
  const energy = mirvane.lives.amount - 10;
  mirvane.lives.setAmount(energy);
  player.game.workers.addBonusWorkerPeriod(ONE_DAY);
  player.tap(3, 0);
  player.reopen(ONE_MINUTE);
  expect([count(player), mirvane.lives.amount]).toEqual([[2, 3], energy]);
  player.reopen(23 * ONE_HOUR);
  player.clock.advance(ONE_HOUR - 2 * ONE_MINUTE);
  // One minute, 23 hours and 58 minutes have gone by, which is a minute short of the castle's day.
  expect(player.unitAt(3, 0).isBuilt()).toBe(false);
  player.tap(6, 0);
  player.clock.advance(ONE_MINUTE);
  expect(player.unitAt(3, 0).isBuilt()).toBe(true);
  // The second castle is only a minute old, but the leap over the years goes far beyond its day.
  player.reopen(-wrong);
  player.clock.advance(3000);
  expect(player.unitAt(6, 0).isBuilt()).toBe(true);
});

it('pays for a building once, whoever finishes it', () => {
  const player = new TestPlayer(yard);
  const { game, clock } = player;
  const built = vi.fn();
  mirvane.eventBus.on('gameEvent', (type) => {
    if (type === 'build') built();
  });
  player.tap(0, 4);
  // A third of the quarter of an hour is done, and 10 minutes are left for the helper.
  clock.advance(5 * ONE_MINUTE);
  const helper = game.put({ code: 'worker', stage: 4 }, { x: 0, y: 2 });
  game.onUnitAvailable(helper);
  player.drag(helper, 0, 4);
  // The helper takes over the site, so the regular worker is free again, and the helper cannot be
  // moved while he builds.
  expect([count(player), helper.isMovable()]).toEqual([[2, 2], false]);
  // Another tap while the helper is at work must not lead to a second 'build' event.
  player.tap(0, 4);
  clock.advance(6000);
  expect(player.unitAt(0, 4).isBuilt()).toBe(true);
  expect(built).toHaveBeenCalledOnce();

  // What is left of his hour is not enough for a castle, and then he is a simple piece again.
  helper.findComponent('InstantWorker')!.buildInstantly(siteAt(player, 3, 0));
  clock.advance(7000);
  // The house used 10 minutes of the helper's hour, so the castle gets the other 50.
  expect(siteAt(player, 3, 0).time).toBe(ONE_DAY - 50 * ONE_MINUTE);
  expect(listUnits(game).join()).toMatch(/worker_0/);
});

it('does no magic at a site that is gone by then', () => {
  const player = new TestPlayer(yard);
  const { game, clock } = player;
  const helper = game.put({ code: 'worker', stage: 4 }, { x: 0, y: 2 });
  const site = siteAt(player, 0, 4);
  helper.findComponent('InstantWorker')!.buildInstantly(site);
  // The site goes after the work has begun but before it takes effect.
  site.unit.remove(true);
  clock.advance(6000);
  // The site stays unfinished, and the helper has used up nothing.
  expect([site.isCompleted(), helper.findComponent('InstantWorker')!.isFresh()]).toEqual([false, true]);
});

it('offers an advert for long work at a building, whose time counts at once', () => {
  const player = new TestPlayer(yard);
  const watched = vi.fn();
  // Workers subscribes to the manager when it is constructed, so on() has to work here. The reward
  // comes as soon as the advert is asked for.
  mirvane.rewardedAdsManager = Object.assign(new EventEmitter(), {
    isAvailable: () => true,
    loadAndPlay: (_event: string, onReward: () => void) => onReward(),
  }) as unknown as Mirvane['rewardedAdsManager'];
  // The limit is always ready, so the offer depends on the job alone, and watch() counts the
  // offers.
  mirvane.adsLimits = { state: () => 'ready', watch: watched } as unknown as Mirvane['adsLimits'];
  player.tap(3, 0);
  const worker = player.game.workers.findLeastBusy()!;
  expect(worker.isSpeedUpBonusActive()).toBe(true);
  expect(watched).toHaveBeenCalledOnce();
  // The page closes while the time is still seen running down.
  worker.onShowSpeedUp = () => {};
  worker.speedUpForVideo();
  player.reopen();
  const resumed = player.game.workers.findLeastBusy()!;
  // The empty callback never reports that the clock has run down, yet the 15 minutes are already
  // in the stored job.
  expect(Math.round((ONE_DAY - resumed.getTimeLeft()) / ONE_MINUTE)).toBe(15);
  resumed.speedUp();
  expect([player.unitAt(3, 0).isBuilt(), count(player)]).toEqual([true, [2, 2]]);
});

it('forgets the work at what has left the board', () => {
  const player = new TestPlayer(yard);
  player.tap(3, 0);
  player.unitAt(3, 0).remove();
  // The same kind of site on the same cell: a job remembered by its cell alone would be taken up
  // here.
  player.game.put(site(9), { x: 3, y: 0 });
  player.reopen();
  expect([count(player), siteAt(player, 3, 0).time]).toEqual([[2, 2], ONE_DAY]);
});

it('offers another worker at most once a minute, and otherwise says that all are busy', () => {
  const { game, clock } = new TestPlayer(yard);
  const answers: string[] = [];
  // Runs the action as if the meta were free, so the offer really goes through.
  vi.spyOn(mirvane.meta, 'displayIfFree').mockImplementation(({ focus, action }) => {
    answers.push(focus);
    action?.(() => {});
  });
  vi.spyOn(game.centerHint, 'create').mockImplementation((hint) => {
    if ('text' in hint) answers.push(hint.text);
  });
  game.workersBusyHint();
  clock.advance(30_000);
  game.workersBusyHint();
  // Now 61 seconds after the first offer but only 31 after the busy hint, so the hint must not
  // restart the minute.
  clock.advance(31_000);
  game.workersBusyHint();
  expect(answers).toEqual(['BonusWorkerWindow', 'Workers.busy', 'BonusWorkerWindow']);
});

it('reads older records, and nothing out of damaged ones', () => {
  const unit = { x: 3, y: 0 };
  const start = ZERO_DATE + ONE_DAY;
  // The older form lists workers, with null for an idle one, and gives the duration as text.
  const old = { regular: [{ unit, start, duration: '2 hours' }, null], bonusWorkerEnd: start };
  expect(readWorkers(old)).toEqual({
    jobs: [{ unit, start, duration: 2 * ONE_HOUR }],
    bonusWorkerEnd: start,
  });
  // In the short form the key is the cell and the value counts seconds from ZERO_DATE, so 60
  // becomes one minute. A key without two numbers or a value that is no number is dropped, and a
  // bonus end of 0 means none.
  expect(readWorkers({ bw: 0, '0_3': 60, '3_x': 60, '4_4': 'soon' })).toEqual({
    jobs: [{ unit: { x: 0, y: 3 }, start: ZERO_DATE + ONE_MINUTE }],
    bonusWorkerEnd: undefined,
  });
  // Undefined rather than an empty record, which lets load() in Workers turn to the older place of
  // storage.
  expect(readWorkers('gone')).toBeUndefined();
});
