import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { runFirstAction } from '../ui/runFirstAction.ts';

let clock: TestClock;
let game: Merge;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

afterEach(() => {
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
