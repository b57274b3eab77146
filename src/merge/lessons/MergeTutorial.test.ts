import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { pressFirstButton } from '../../../test/pressFirstButton.ts';
import type { Point } from '../../engine/geometry.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdviceMove } from '../advice/AdviceMove.ts';
import type { Merge } from '../game/Merge.ts';
import { MergeTutorials, type TutorialStep } from './MergeTutorials.ts';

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
  DataLoader.flushAll();
  vi.unstubAllGlobals();
});

function open(board: MergeBoard): void {
  game = openMergeGame(board);
  // They would begin lessons of their own.
  mirvane.gameModes.skipQuests = true;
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

/** Does what the finger shows. */
function follow({ cells = [], fogView }: AdviceMove): void {
  const [from, to] = cells as [Point, Point?];
  const unit = game.map.getUnit(from.x, from.y);
  const worker = unit && game.workers.findAssigned(unit);
  if (fogView) game.fogs.getBlockById('fog2')!.open();
  else if (to) drag(from, to);
  else if (game.tutorial.checkTypes(['speedup'])) worker?.speedUp();
  else if (unit && !worker && !unit.handleClick() && !unit.onTouchBeginEvent()) pressFirstButton(unit);
}

const lessons: Record<string, { rows: string[] }> = {
  wheat_3: { rows: ['aaabbccdd', '.........'] },
  dishes_0: { rows: ['dd.w.....', '.........', '.........'] },
  openfog2: { rows: ['mmmmm....', '.........'] },
  wood_1: { rows: ['..s..tt..', '.........', '.........'] },
  wood_2: { rows: ['..u......', '.........', '.........'] },
  story_fog_fog4_0: { rows: ['ttttt....', '.........'] },
  build_wood_2: { rows: ['.h.......', '.........'] },
  woodgenerator_1: { rows: ['.........', '...g.....', '.........', '.........'] },
  crystal_use: { rows: ['kkk..ee..', '.........'] },
};
const legend: MergeBoard['legend'] = {
  a: 'wheat_0',
  b: 'wheat_1',
  c: 'wheat_2',
  d: 'dwarf_1',
  w: 'wheat_3',
  m: 'wands_0',
  s: 'woodsource_1',
  t: 'wood_0',
  u: { code: 'woodsource', stage: 1, mined: 1 },
  g: 'woodgenerator_0',
  k: 'crystal_2',
  e: 'woodchest_1',
  h: { code: 'wood', stage: 2, unbuilt: true },
};

it.each(Object.keys(lessons))('leads through the lesson "%s" whoever does as he is told', (name) => {
  const { rows } = lessons[name]!;
  const fog0 = { positions: rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y }))).slice(0, -1) };
  const fog2 = { positions: [{ x: rows[0]!.length - 1, y: rows.length - 1 }] };
  const regions = { fog0, fog2: { ...fog2, head: fog2.positions[0] }, fog4_0: fog0 };
  open({ rows, legend, content: { regions } });
  clock.advance(3000);
  mirvane.user.level = 1;
  game.fogs.calcFogStates();
  clock.advance(9000);
  told = [];
  const lesson = MergeTutorials[name]!;
  const ended = vi.fn();
  mirvane.meta.display({
    focus: name,
    action: (done) =>
      game.tutorial.showTutorial(lesson, () => {
        ended();
        done();
      }),
  });
  for (let second = 0; second < 200 && ended.mock.calls.length === 0; second++) {
    const isShown = told.length > 0 && told.at(-1) !== 'done';
    const next = isShown && !game.counter.isActive() ? game.advice.findMove() : undefined;
    if (next) follow(next);
    clock.advance(1000);
  }
  const texts = lesson.steps.map(({ text }) => text);
  expect([ended.mock.calls.length, told]).toEqual([1, texts.flatMap((text) => [text, 'done'])]);
});

it('skips what cannot be done, and gives up when nothing comes to point at', () => {
  open({ rows: ['ttt...', '......'], legend: { t: 'wood_0' } });
  clock.advance(3000);
  told = [];
  const merge = (code: string, text: string) => ({ type: 'merge', targets: { code, stage: 0 }, text });
  const ended = vi.fn();
  const steps = [
    merge('stone', 'no stone'),
    merge('wood', 'wood'),
    { type: 'spawn', targets: { code: 'dwarf', stage: 1 }, wait: '15 seconds', text: 'no dwarf' },
    merge('wood', 'too late'),
  ];
  mirvane.meta.display({ focus: 'steps', action: (done) => game.tutorial.showTutorial(steps, done) });
  mirvane.meta.whenFreeFocus(ended);
  clock.advance(1000);
  expect(told).toEqual(['done', 'wood']);
  follow(move!);
  clock.advance(14_000);
  expect([told, ended.mock.calls.length]).toEqual([['done', 'wood', 'done'], 0]);
  clock.advance(5000);
  expect([told, ended.mock.calls.length]).toEqual([['done', 'wood', 'done', 'done'], 1]);
});

it('goes on when the player tries the crystal on other chests', () => {
  open({ rows: ['kkk..ee..', 'xx.......'], legend: { ...legend, x: 'woodchest_0' } });
  clock.advance(3000);
  told = [];
  const { crystal_use: lesson } = MergeTutorials;
  mirvane.meta.display({ focus: 'lesson', action: (done) => game.tutorial.showTutorial(lesson!, done) });
  clock.advance(5000);
  follow(move!);
  clock.advance(5000);
  const [crystal] = game.map.listAvailableUnits({ code: 'crystal', stage: 3 });
  drag(crystal as Point, { x: 1, y: 1 });
  clock.advance(60_000);
  expect([told.length, mirvane.meta.focus]).toEqual([4, false]);
});

it('goes on when work ends that the player did not want to speed up', () => {
  open({ rows: ['...h...', '.......'], legend });
  clock.advance(3000);
  told = [];
  const { build_wood_2: lesson } = MergeTutorials;
  mirvane.meta.display({ focus: 'lesson', action: (done) => game.tutorial.showTutorial(lesson!, done) });
  clock.advance(500);
  follow(move!);
  clock.advance(10 * 60_000);
  expect([told.length, mirvane.meta.focus]).toEqual([4, false]);
});
