/*
 * Plays tutorials on a fake clock and compares what the player was told with what the lesson
 * contains. Listeners added in open write step texts and the word 'done' into told, and keep the
 * latest suggested move. doAsTold plays an obedient player for one second, and the tests repeat it
 * until a lesson is over. Other tests disobey, close the page, remove units or cut the network, to
 * check that a lesson continues or lets go of the focus. Clock and game are shared variables,
 * because reopening replaces both.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { dragUnit, follow, lessonBoard, lessonLegend, lessonRows } from '../../../test/lessons.ts';
import { type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import type { Point } from '../../engine/geometry.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdviceMove } from '../advice/AdviceMove.ts';
import { FEED_HERO } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { playerProgress } from '../game/playerProgress.ts';
import { MergeTutorials } from './MergeTutorials.ts';

let clock: TestClock;
let game: Merge;
/** The texts of the steps as the player sees them, and the end of each. */
let told: unknown[];
/**
 * Stays set after a step has ended, so it may be followed only once the expected text has been
 * told.
 */
let move: AdviceMove | undefined;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  told = [];
});

afterEach(() => {
  // The game stops first, so that it adds no more saves. What is pending is then flushed while the
  // stubbed globals are still in place.
  game.stop();
  DataLoader.flushAll();
  vi.unstubAllGlobals();
});

function open(board: MergeBoard): void {
  game = openMergeGame(board);
  // They would begin lessons of their own.
  mirvane.gameModes.skipQuests = true;
  // The text may be undefined, as some steps have none. A step that is skipped fires only the
  // finish event, so it leaves a 'done' without a text before it.
  game.tutorial.on('showTutorialStep', (step, shown) => {
    told.push(step.text);
    move = shown;
  });
  game.tutorial.on('finishTutorialStep', () => void told.push('done'));
}

/** Once a step is shown and the board is at rest, the player does as he is told. */
function doAsTold(): void {
  // A trailing 'done' means that no step is waiting. While the counter is active the board is
  // still busy, and a move would come too early.
  const isShown = told.length > 0 && told.at(-1) !== 'done';
  const next = isShown && !game.counter.isActive() ? game.advice.findMove() : undefined;
  if (next) follow(game, next);
  // Time passes even without a move, since steps can also wait for something to happen on the
  // board.
  clock.advance(1000);
}

/**
 * Rows are five cells wide here: positions([0, 1]) gives ten cells, from 0,0 to 4,1.
 */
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
  // This merges the three pieces of wood, which is not what the step asks for. The lesson must
  // stay at its first text, with fog1 still closed.
  dragUnit(game, { x: 4, y: 0 }, { x: 3, y: 0 });
  clock.advance(5000);
  expect([told.length, game.fogs.isOpened('fog1')]).toEqual([1, false]);
  // The cells of a merge advice come in the order of the drag, start first.
  const [from, to] = move!.cells as [Point, Point];
  dragUnit(game, from, to);
  clock.advance(3000);
  expect([told, game.fogs.isOpened('fog1')]).toEqual([['Tutorial.dwarf.step1', 'done'], true]);
  expect([mirvane.meta.focus, game.advice.hintActive]).toEqual([false, false]);
});

it.each(Object.keys(lessonRows) as (keyof typeof lessonRows)[])(
  'leads through the lesson "%s" whoever does as he is told',
  (name) => {
    open(lessonBoard(name));
    clock.advance(3000);
    // The higher level can open more fog and set off other things. The nine seconds let these
    // finish, and only then is told emptied, so that it holds this lesson alone.
    mirvane.user.level = 1;
    game.fogs.calcFogStates();
    clock.advance(9000);
    told = [];
    const lesson = MergeTutorials[name]!;
    const ended = vi.fn();
    mirvane.meta.displayIfFree({
      focus: name,
      action: (done) =>
        game.tutorial.showTutorial(lesson, () => {
          ended();
          done();
        }),
    });
    // The limit of 200 makes a stuck lesson fail at the comparison instead of looping for ever.
    for (let second = 0; second < 200 && ended.mock.calls.length === 0; second++) doAsTold();
    const texts = lesson.steps.map(({ text }) => text);
    // For the texts a and b this expects a, done, b, done: no step skipped, repeated or left open,
    // and the end reported exactly once.
    expect([ended.mock.calls.length, told]).toEqual([1, texts.flatMap((text) => [text, 'done'])]);
  },
);

it.each([
  'openfog2',
  'wood_1',
  'wood_2',
  'story_fog_fog4_0',
  'build_wood_2',
  'woodgenerator_1',
  'crystal_use',
] as const)(
  'goes on with "%s" wherever the page was closed in it, and never comes back once it is over',
  (name) => {
    // The first cell of the second row becomes a dwarf, whatever stood there, so that the first
    // lesson is already fulfilled.
    const rows = lessonRows[name].map((row, y) => (y === 1 ? `d${row.slice(1)}` : row));
    const board = lessonBoard(name, 0, rows);
    // Units there would mean that the block of this lesson is open, too.
    if (name === 'openfog2') delete board.content!.regions!.fog4_0;
    const reopen = () => {
      told.push('closed');
      // Stopping and flushing come before opening, because the new game has to load everything the
      // old one saved. The new clock starts at the old time, or stored moments would lie in the
      // future.
      game.stop();
      DataLoader.flushAll();
      clock = useTestClock(clock.now());
      open(board);
      clock.advance(9000);
    };
    open(board);
    mirvane.user.level = 1;
    mirvane.user.save();
    // This first reopening marks the start of the comparison: the entries before the first
    // 'closed' are cut off below.
    reopen();
    const playUntil = (text: unknown) => {
      // Ends as soon as the wanted entry is the last one told, or after 60 seconds, in which case
      // the comparison below fails.
      for (let second = 0; second < 60 && told.at(-1) !== text; second++) doAsTold();
    };
    const lesson = MergeTutorials[name]!;
    game.tutorial.triggerTutorial(lesson);
    game.counter.trigger();
    for (const { text } of lesson.steps) {
      playUntil(text);
      // Closed right after the text appeared and before the player acts. The step must therefore
      // be told again after loading, which gives text, closed, text, done for each step.
      reopen();
    }
    playUntil('done');
    // One more reopening after the end. Nothing may follow this last 'closed', which proves that
    // the lesson does not return.
    reopen();
    const shown = lesson.steps.flatMap(({ text }) => [text, 'closed', text, 'done']);
    // The dwarf of the first lesson stands there already.
    expect(told.slice(told.indexOf('closed'))).toEqual(['closed', 'done', ...shown, 'closed']);
  },
);

it('goes on with the lesson of a pass only as long as that runs', () => {
  const board = { rows: ['d.f..', '.....'], legend: { d: 'dwarf_1', f: 'fruitshop_0' } };
  const step = 'Tutorial.salepass.step1';
  open(board);
  clock.advance(9000);
  game.tutorial.triggerTutorial(MergeTutorials.salepass);
  // The rounds build on each other: the second loads what the first left in storage, with the
  // lesson still unfinished.
  const isTold = [true, false].map((isRunning) => {
    game.stop();
    DataLoader.flushAll();
    clock = useTestClock(clock.now());
    // The spy has to be in place before the board opens, because the decision to go on falls
    // during loading. It is restored at the end of the round, so that the next can set its own
    // answer.
    const isMissionRunning = vi.spyOn(playerProgress, 'isMissionRunning').mockReturnValue(isRunning);
    told = [];
    open(board);
    game.counter.trigger();
    clock.advance(9000);
    isMissionRunning.mockRestore();
    return told.includes(step);
  });
  expect(isTold).toEqual([true, false]);
});

it('welcomes the player to the land of the dragons, and leads him to its first fog', () => {
  const shore = positions([0, 1, 2]);
  open({
    page: 'dragonia',
    rows: ['d.d..', '.....', '..d..', '..s..'],
    legend: { d: 'dragonblue_0', s: 'drwoodsource_0' },
    content: {
      regions: {
        fog0: { positions: shore, head: shore[0] },
        fog1: { positions: positions([3]), head: { x: 4, y: 3 } },
      },
    },
  });
  // Replaces the window by its effect, as doAsTold makes moves on the board only and could not
  // press a button there.
  game.windows.openRefillTank = (tank) => tank.refill();
  for (let second = 0; second < 100; second++) doAsTold();
  // Step 2 appears twice because two steps in a row share one text. The seven steps thus make
  // fourteen entries.
  const texts = [1, 2, 2, 3, 4, 5, 6].map((step) => `Tutorial.dragonia.step${step}`);
  expect(told).toEqual(texts.flatMap((text) => [text, 'done']));
  expect([game.fogs.isOpened('fog1'), mirvane.meta.focus]).toEqual([true, false]);
});

// The numbers name the texts in their order, and undefined stands for a step without one.
it.each<[string, MergeBoard, (number | undefined)[]]>([
  [
    'dragonia2',
    {
      rows: ['aaabb', 'ccd.d', '..d..', '..s..'],
      legend: { a: 'drfruit_0', b: 'drfruit_1', c: 'drfruit_2', d: 'dr2dragonblue_0', s: 'drwoodsource_0' },
      content: {
        regions: {
          fog0: { positions: positions([0, 1, 2]), head: { x: 0, y: 0 } },
          fog1: { positions: positions([3]), head: { x: 4, y: 3 } },
        },
      },
    },
    [1, 2, undefined, undefined, 3, 4, 5],
  ],
  [
    'farm',
    {
      rows: ['.....', '.....', '.....', '.....'],
      content: {
        field: [
          { code: 'fmfield', stage: 0, x: 0, y: 0, fresh: true },
          { code: 'fmbakery', stage: 1, x: 3, y: 0 },
          { code: 'fmking', stage: 0, x: 3, y: 2 },
        ],
      },
    },
    [1, 2, 3, 4, 5],
  ],
])('teaches how to live on the board %s', (page, board, steps) => {
  open({ page, ...board });
  // Shows columns and rows 0 to 4, so that everything in use lies on the screen and no step has to
  // lead the player there first.
  game.map.setScreenRect({ x: 0, y: 0, width: 5, height: 5 });
  // Nobody travels before that.
  vi.spyOn(game.gameLevel, 'getLevel').mockReturnValue(8);
  game.harvested.add('fmwheat', 1);
  for (let second = 0; second < 200; second++) doAsTold();
  // The && lets undefined through instead of building a key from it, which matches what the
  // listener records for a step without a text.
  const texts = steps.map((step) => step && `Tutorial.${page}.step${step}`);
  expect(told).toEqual(texts.flatMap((text) => [text, 'done']));
});

it('skips what cannot be done, and gives up when nothing comes to point at', () => {
  open({ rows: ['ttt...', '......'], legend: { t: 'wood_0' } });
  clock.advance(3000);
  told = [];
  const merge = (code: string, text: string) => ({ type: 'merge', targets: { code, stage: 0 }, text });
  const ended = vi.fn();
  // The first step has no target and is skipped, the second can be done, and the third waits for a
  // dwarf who never comes. The fourth must not be reached, because a wait that runs out ends the
  // whole lesson.
  const steps = [
    merge('stone', 'no stone'),
    merge('wood', 'wood'),
    { type: 'spawn', targets: { code: 'dwarf', stage: 1 }, wait: '15 seconds', text: 'no dwarf' },
    merge('wood', 'too late'),
  ];
  mirvane.meta.displayIfFree({ focus: 'steps', action: (done) => game.tutorial.showTutorial(steps, done) });
  // Called when the lesson releases the focus, which makes it a sign of the end that does not
  // depend on the steps.
  mirvane.meta.whenFreeFocus(ended);
  clock.advance(1000);
  expect(told).toEqual(['done', 'wood']);
  follow(game, move!);
  // Still within the 15 seconds of the wait. The next five bring the total to 19, after which the
  // lesson must have given up.
  clock.advance(14_000);
  expect([told, ended.mock.calls.length]).toEqual([['done', 'wood', 'done'], 0]);
  clock.advance(5000);
  expect([told, ended.mock.calls.length]).toEqual([['done', 'wood', 'done', 'done'], 1]);
});

it('gives up when what it speaks of has gone', () => {
  open({ rows: ['w.ww.', 'd....'], legend: { w: 'wood_0', d: 'dwarf_1' } });
  clock.advance(9000);
  told = [];
  const step = { type: 'merge', targets: { code: 'wood', stage: 0 }, text: 'merge' } as const;
  mirvane.meta.displayIfFree({
    focus: 'lesson',
    action: (done) => game.tutorial.showTutorial([step, step], done),
  });
  // A minute of idleness must not end the lesson as long as the step can still be done.
  clock.advance(60_000);
  expect([told, mirvane.meta.focus]).toEqual([['merge'], 'lesson']);
  // Two pieces of wood are left, too few to merge. The same step follows again in the list, but
  // its text must not be told a second time.
  game.map.getUnit(0, 0)!.remove(true);
  clock.advance(25_000);
  expect([told, mirvane.meta.focus]).toEqual([['merge', 'done'], false]);
});

it('speaks on of a hungry hero while the player looks elsewhere, and leads back to him', () => {
  const legend = { l: 'sea2lisa_1', f: 'seastrawberry_4' };
  open({ page: 'undersea2', rows: ['l.f.........'], legend });
  const look = (x: number) => game.map.setScreenRect({ x, y: 0, width: 3, height: 1 });
  look(0);
  clock.advance(5000);
  // The view now covers columns 9 to 11, while the hero stands in 0 and his food in 2. The step
  // must stay, and the advice must still run from 2 to 0.
  look(9);
  clock.advance(60_000);
  expect([told.at(-1), game.tutorial.getCurrentStepType()]).toEqual(['Tutorial.undersea2.step4', FEED_HERO]);
  expect(game.tutorial.findMove()?.cells?.map(({ x }) => x)).toEqual([2, 0]);
});

it('goes on when the player tries the crystal on other chests', () => {
  // The x comes after the spread, so it wins over an entry of the same letter in the shared
  // legend.
  open({ rows: ['kkk..ee..', 'xx.......'], legend: { ...lessonLegend, x: 'woodchest_0' } });
  clock.advance(3000);
  told = [];
  const { crystal_use: lesson } = MergeTutorials;
  mirvane.meta.displayIfFree({
    focus: 'lesson',
    action: (done) => game.tutorial.showTutorial(lesson!, done),
  });
  clock.advance(5000);
  follow(game, move!);
  clock.advance(5000);
  const [crystal] = game.map.listAvailableUnits({ code: 'crystal', stage: 3 });
  // Uses the crystal on the chest at 1,1, chosen by the test and not taken from the suggested
  // move. The lesson must accept this and free the focus.
  dragUnit(game, crystal as Point, { x: 1, y: 1 });
  clock.advance(60_000);
  expect([told.length, mirvane.meta.focus]).toEqual([4, false]);
});

it('goes on when work ends that the player did not want to speed up', () => {
  open({ rows: ['...h...', '.......'], legend: lessonLegend });
  clock.advance(3000);
  told = [];
  const { build_wood_2: lesson } = MergeTutorials;
  mirvane.meta.displayIfFree({
    focus: 'lesson',
    action: (done) => game.tutorial.showTutorial(lesson!, done),
  });
  clock.advance(500);
  follow(game, move!);
  // Only the first move is made. In the ten minutes that follow the work finishes by itself, and a
  // step that asks for speeding it up must not hold the focus any longer.
  clock.advance(10 * 60_000);
  expect([told.length, mirvane.meta.focus]).toEqual([4, false]);
});

it('ends when its window cannot come without a network', () => {
  open({ rows: ['...h...', '.......'], legend: lessonLegend });
  clock.advance(3000);
  const { build_wood_2: lesson } = MergeTutorials;
  mirvane.meta.displayIfFree({
    focus: 'lesson',
    action: (done) => game.tutorial.showTutorial(lesson!, done),
  });
  clock.advance(500);
  // While the network is there, a missing window may still come, so the lesson stays active.
  mirvane.windows.trigger('missWindow');
  expect(game.tutorial.isActive()).toBeTruthy();
  mirvane.bundleLoader.isCutOff = true;
  // The same event with isCutOff set must end the lesson, or the focus would stay taken and block
  // whatever waits for it.
  mirvane.windows.trigger('missWindow');
  clock.advance(1000);
  expect(mirvane.meta.focus).toBe(false);
});
