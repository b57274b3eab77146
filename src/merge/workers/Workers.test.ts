import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE, ZERO_DATE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { type Mirvane, mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { runFirstAction } from '../ui/runFirstAction.ts';
import { readWorkers } from './workersRecord.ts';

let clock: TestClock;
let game: Merge;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

afterEach(() => {
  game?.stop();
  DataLoader.flushAll();
  vi.unstubAllGlobals();
});

function open(board: MergeBoard): void {
  game = openMergeGame(board);
  clock.advance(1000);
}

/** Closes the page, and opens it again after a while. */
function restart(board: MergeBoard, pause = 0): void {
  game.stop();
  DataLoader.flushAll();
  clock.sleep(pause);
  open(board);
}

function tap(x: number, y: number): void {
  const unit = game.map.getUnit(x, y)!;
  if (!unit.handleClick()) runFirstAction(unit);
}

it('mines a source to its end, whatever the player interrupts', () => {
  const board: MergeBoard = {
    rows: Array.from({ length: 8 }, (_, y) => ['d........', '...s.....'][y] ?? '.........'),
    legend: { d: 'dwarf_1', s: 'woodsource_1' },
  };
  open(board);
  const energy = mirvane.lives.amount;
  restart(board);
  for (const position of [0, 1]) {
    tap(3, 1);
    expect(game.workers.countRegularFree()).toBe(1);
    restart(board, 40_000);
    expect([game.workers.countRegularFree(), game.map.getUnit(3, 1)!.prizes]).toEqual([1, undefined]);
    clock.advance(3000);
    const { prizes } = game.map.getUnit(3, 1)!;
    restart(board);
    expect([position, game.map.getUnit(3, 1)!.prizes]).toEqual([position, prizes]);
    tap(3, 1);
    clock.advance(500);
  }
  // For a moment it stands there empty.
  tap(3, 1);
  const found = listUnits(game);
  restart(board);
  expect(listUnits(game)).toEqual(found.filter((unit) => !unit.includes('woodsource')));
  expect([mirvane.lives.amount, game.workers.countRegularFree()]).toEqual([energy - 8, 2]);
});

const site = (stage: number) => ({ code: 'wood', stage, unbuilt: true });
/** A castle takes a day, the house a quarter of an hour. */
const yard: MergeBoard = {
  rows: ['d..c..c..', '.........', '...c.....', '.........', 'h........'],
  legend: { d: 'dwarf_1', c: site(9), h: site(7) },
};
const timeOf = (x: number, y: number) => game.map.getUnit(x, y)!.findComponent('Buildable')!.time;

it.each([
  ['while the player watches', () => clock.advance(ONE_HOUR + 1000)],
  ['while the page is closed', () => restart(yard, ONE_HOUR)],
])('lets the bonus worker go when his time is up, and keeps what he has done: %s', (_when, wait) => {
  open(yard);
  game.workers.addBonusWorkerPeriod(ONE_HOUR);
  for (const [x, y] of [
    [3, 0],
    [6, 0],
    [3, 2],
  ] as const)
    tap(x, y);
  expect([game.workers.countRegularTotal(), game.workers.countRegularFree()]).toEqual([3, 0]);
  wait();
  expect([game.workers.countRegularTotal(), game.workers.countRegularFree()]).toEqual([2, 0]);
  expect(Math.round((ONE_DAY - timeOf(3, 2)) / ONE_HOUR)).toBe(1);
});

it('counts a job from now when the clock was set back', () => {
  open(yard);
  tap(0, 4);
  DataLoader.flushAll();
  clock = useTestClock(clock.now() - ONE_DAY);
  open(yard);
  clock.advance(15 * ONE_MINUTE + 3000);
  expect(game.map.getUnit(0, 4)!.isBuilt()).toBe(true);
});

it('is paid for a building once, by whoever finishes it', () => {
  open(yard);
  const built: string[] = [];
  mirvane.eventBus.on('gameEvent', (type: string) => {
    if (type === 'build') built.push(type);
  });
  tap(0, 4);
  clock.advance(5 * ONE_MINUTE);
  const helper = game.put({ code: 'worker', stage: 4 }, { x: 0, y: 2 });
  game.onUnitAvailable(helper);
  helper.handleDragStart();
  helper.handleDragMove(0, 4);
  helper.handleDragEnd();
  expect([game.workers.countRegularFree(), helper.isMovable()]).toEqual([2, false]);
  tap(0, 4);
  clock.advance(6000);
  expect([game.map.getUnit(0, 4)!.isBuilt(), built]).toEqual([true, ['build']]);
  expect(helper.findComponent('InstantWorker')!.limit).toBe(50 * ONE_MINUTE);

  // What is left of the hour is not enough for a castle.
  helper.findComponent('InstantWorker')!.buildInstantly(game.map.getUnit(3, 0)!.findComponent('Buildable')!);
  clock.advance(7000);
  expect(timeOf(3, 0)).toBe(ONE_DAY - 50 * ONE_MINUTE);
  expect(listUnits(game).filter((unit) => unit.includes('worker'))).toEqual([
    expect.stringMatching('worker_0'),
  ]);
});

it('offers adverts for long work at buildings alone; they count at once', () => {
  open(yard);
  const watched: string[] = [];
  mirvane.rewardedAdsManager = Object.assign(new EventEmitter(), {
    isAvailable: () => true,
    loadAndPlay: (_event: string, onReward: () => void) => onReward(),
  }) as unknown as Mirvane['rewardedAdsManager'];
  mirvane.adsLimits = {
    state: () => 'ready',
    watch: (aim: string) => void watched.push(aim),
  } as unknown as Mirvane['adsLimits'];
  tap(3, 0);
  const worker = game.workers.findAssigned(game.map.getUnit(3, 0)!)!;
  expect([worker.isSpeedUpBonusActive(), watched]).toEqual([true, ['SPEEDUP']]);
  // The page closes while the time is still seen running down.
  worker.onShowSpeedUp = () => {};
  worker.speedUpForVideo();
  restart(yard);
  const { workers } = game;
  const left = workers.findLeastBusy()!.getTimeLeft();
  expect(Math.round((ONE_DAY - left) / ONE_MINUTE)).toBe(15);
  workers.findLeastBusy()!.speedUp();
  expect([game.map.getUnit(3, 0)!.isBuilt(), workers.countRegularFree()]).toEqual([true, 2]);
});

it('forgets the work at what has left the board', () => {
  open(yard);
  tap(3, 0);
  const { x, y } = game.map.getUnit(3, 0)! as { x: number; y: number };
  game.map.getUnit(x, y)!.remove();
  game.put(site(9), { x, y });
  restart(yard);
  expect([game.workers.countRegularFree(), timeOf(x, y)]).toEqual([2, ONE_DAY]);
});

it('offers another worker at most once a minute, and otherwise says that all are busy', () => {
  open(yard);
  const answers: string[] = [];
  vi.spyOn(mirvane.meta, 'display').mockImplementation(({ focus, action }) => {
    answers.push(focus);
    mirvane.windows = { list: [] } as unknown as Mirvane['windows'];
    action?.(() => {});
  });
  vi.spyOn(game.centerHint, 'create').mockImplementation((hint) => {
    if ('text' in hint) answers.push(hint.text);
  });
  game.workersBusyHint();
  clock.advance(30_000);
  game.workersBusyHint();
  clock.advance(31_000);
  game.workersBusyHint();
  expect(answers).toEqual(['BonusWorkerWindow', 'Workers.busy', 'BonusWorkerWindow']);
});

it('keeps what a beaten monster has left', () => {
  const cave: MergeBoard = {
    rows: ['d...m...'],
    legend: { d: 'dwarf_1', m: { code: 'kraken', stage: 0, state: 1 } },
  };
  open(cave);
  restart(cave);
  expect(game.map.getUnit(4, 0)!.findComponent('Mineable')!.state).toBe(1);
});

it('reads older records, and nothing out of damaged ones', () => {
  const unit = { x: 3, y: 0 };
  const start = clock.now();
  expect(
    readWorkers({ regular: [{ unit, start, duration: '2 hours' }, null], bonusWorkerEnd: start }),
  ).toEqual({
    jobs: [{ unit, start, duration: 2 * ONE_HOUR }],
    bonusWorkerEnd: start,
  });
  expect(readWorkers({ bw: 0, '0_3': 60, '3_x': 60, '4_4': 'soon' })).toEqual({
    jobs: [{ unit: { x: 0, y: 3 }, start: ZERO_DATE + 60_000 }],
    bonusWorkerEnd: undefined,
  });
  expect(readWorkers('gone')).toBeUndefined();
});
