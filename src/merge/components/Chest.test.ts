import { beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { runFirstAction } from '../ui/runFirstAction.ts';

const HOUR = 3_600_000;
let clock: TestClock;
let game: Merge;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

function open(board: MergeBoard): void {
  game = openMergeGame({ ...board, legend: { d: 'dwarf_1', ...board.legend } });
  clock.advance(3000);
}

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

const cave: MergeBoard = {
  rows: ['d.........', '..c.......', '......r.s.', '..........', '..........'],
  legend: {
    c: { code: 'treasure', stage: 1, lock: true },
    r: { code: 'woodchest', stage: 0, lock: true },
    s: { code: 'woodchest', stage: 1, lock: true },
  },
};

it('keeps a chest locked until its hour is over, also while the game is closed', () => {
  open(cave);
  const isLocked = (x: number, y: number) => game.map.getUnit(x, y)?.isLockedUnit();
  expect([isLocked(2, 1), isLocked(6, 2), isLocked(8, 2)]).toEqual([true, false, true]);
  restart(cave, 2 * HOUR);
  expect(isLocked(2, 1)).toBe(true);
  tap(2, 1);
  restart(cave, HOUR / 2);
  tap(2, 1);
  expect(isLocked(2, 1)).toBe(true);
  // A clock that was set back does not make it last longer.
  game.stop();
  DataLoader.flushAll();
  clock = useTestClock(clock.now() - 24 * HOUR);
  open(cave);
  restart(cave, HOUR);
  expect(isLocked(2, 1)).toBe(false);
  tap(8, 2);
  clock.advance(46_000);
  expect(isLocked(8, 2)).toBe(false);
});

it('gives all that is in a chest, or nothing when a cell is missing', () => {
  const events: string[] = [];
  const chest = () => game.map.getUnit(1, 0)!.findComponent('Chest')!;
  const openOn = (free: number) => {
    usePageStorage();
    open({ rows: ['dc'.padEnd(free + 2, '.')], legend: { c: 'sacks_2' } });
    mirvane.user.id = 'player';
    mirvane.eventBus.on('gameEvent', (type: string) => void events.push(type));
    chest().setExtraPrizes({ code: 'coins', stage: 2 });
  };
  openOn(19);
  const inside = chest().listPrize();
  expect(chest().listPrize()).toEqual(inside);
  expect(inside.length).toBeGreaterThan(2);
  openOn(inside.length - 1);
  const before = listUnits(game);
  tap(1, 0);
  expect([listUnits(game), events]).toEqual([before, []]);
  openOn(inside.length);
  tap(1, 0);
  expect(listUnits(game)).toHaveLength(inside.length + 2);
  expect(events).toEqual(['prizeharvested', 'openchest']);
});

it('turns an exhausted generator into the next one', () => {
  const mine: MergeBoard = {
    rows: ['d.........', '..g.......', '..........', '..........'],
    legend: { g: { code: 'woodgenerator', stage: 0, level: 2, changedLevels: 2 } },
  };
  open(mine);
  const generator = () => game.map.getUnit(2, 1)!.findComponent('Generator')!;
  expect(generator().getGeneratorInfo()).toEqual({ progress: 3, total: 3 });
  generator().gotoNextLevel();
  clock.advance(700);
  expect([game.map.getUnit(2, 1)!.stage, game.map.getUnit(2, 1)!.getInfo()]).toEqual([0, undefined]);
  restart(mine);
  expect([game.map.getUnit(2, 1)!.stage, generator().level, generator().changedLevels]).toEqual([1, 0, 3]);
});
