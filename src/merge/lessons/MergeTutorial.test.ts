import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import type { Point } from '../../engine/geometry.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdviceMove } from '../advice/AdviceMove.ts';
import type { Merge } from '../game/Merge.ts';
import type { TutorialStep } from './MergeTutorials.ts';

let clock: TestClock;
let game: Merge;
/** The texts of the steps as the player sees them, and the end of each. */
let told: unknown[];
let move: AdviceMove | undefined;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  told = [];
});

afterEach(() => {
  game.stop();
  vi.unstubAllGlobals();
});

function open(board: MergeBoard): void {
  game = openMergeGame(board);
  game.tutorial.on('showTutorialStep', (step: TutorialStep, shown?: AdviceMove) => {
    told.push(step.text);
    move = shown;
  });
  game.tutorial.on('finishTutorialStep', () => void told.push('done'));
}

function drag(from: Point, to: Point): void {
  const unit = game.map.getUnit(from.x, from.y)!;
  unit.handleDragStart();
  unit.handleDragMove(to.x, to.y);
  unit.handleDragEnd();
}

const positions = (rows: number[]) => rows.flatMap((y) => [0, 1, 2, 3, 4].map((x) => ({ x, y })));

it('waits between the first blocks of fog until the dwarf is there, whatever else the player merges', () => {
  open({
    rows: ['ddwww', 'd....', '.....', 's....'],
    legend: { d: 'dwarf_0', w: 'wood_0', s: 'stone_0' },
    content: {
      regions: { fog0: { positions: positions([0, 1, 2]) }, fog1: { positions: positions([3]) } },
    },
  });
  clock.advance(2000);
  expect([told, mirvane.meta.focus]).toEqual([['Tutorial.dwarf.step1'], 'Education']);
  drag({ x: 4, y: 0 }, { x: 3, y: 0 });
  clock.advance(5000);
  expect([told.length, game.fogs.isOpened('fog1')]).toEqual([1, false]);
  const [from, to] = move!.cells as [Point, Point];
  drag(from, to);
  clock.advance(3000);
  expect([told, game.fogs.isOpened('fog1')]).toEqual([['Tutorial.dwarf.step1', 'done'], true]);
  expect([mirvane.meta.focus, game.advice.hintActive]).toEqual([false, false]);
});
