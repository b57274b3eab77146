/*
 * Puts small boards written as rows of letters before the advice and checks which move it finds,
 * when an idle player gets help and in what order the finger comes and goes. Most tests go through
 * open, which starts a game, lets its first three seconds pass and then records the hint events in
 * trace. From there they either set a logic and read findMove, or let the clock run and read the
 * events. The clock, the game and the trace are shared variables, so a test has to assign the game
 * before it reads it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { director } from '../../engine/Director.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from './AdviceMove.ts';

// startInactiveHint gives up while the hint chooser has not arrived, so it is loaded before the
// tests run.
await fetchLateScripts();

let clock: TestClock;
let game: Merge;
let trace: string[];

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

// The game stops first, while the stubbed globals are still in place.
afterEach(() => {
  game.stop();
  DataLoader.flushAll();
  vi.unstubAllGlobals();
});

const legend: MergeBoard['legend'] = {
  t: 'wood_0',
  s: 'stone_0',
  c: 'crystal_3',
  d: 'dwarf_1',
  b: 'woodchest_0',
  o: 'woodsource_1',
};

/**
 * The screen covers columns and rows 0 to 2, so land is in sight and no idle hint turns into a
 * scroll home. The trace begins after the first three seconds and holds nothing from the opening.
 */
function open(rows: string[]): void {
  game = openMergeGame({ rows, legend });
  mirvane.gameModes.skipQuests = true;
  clock.advance(3000);
  game.map.setScreenRect({ x: 0, y: 0, width: 3, height: 3 });
  trace = [];
  game.advice.on('showHint', () => trace.push('show'));
  game.advice.on('hideHint', () => trace.push('hide'));
}

/**
 * Column and row are joined without a separator, so { x: 4, y: 0 } becomes '40'. That stays
 * readable for single digits, which these boards keep to.
 */
const cellsOf = (list: AdviceMove['cells']) => list?.map(({ x, y }) => `${x}${y}`).join(' ');

// In 't.t..t' the drag ends on 10, which is free, while the cluster starts with 20, the unit
// beside it. In 'tt..tt' the drop is on a unit, so 10 ends the drag and also starts the cluster.
it.each<[string, string[], AdviceOptions, Partial<Record<keyof AdviceMove, string>> | undefined]>([
  ['drags the farthest onto the middle', ['tttt..'], {}, { cells: '00 10', mergeCluster: '10 00 20 30' }],
  ['prefers what can merge at once', ['tt..tt', 'sss...'], {}, { cells: '01 11', mergeCluster: '11 01 21' }],
  ['pools pairs that lie apart', ['tt..tt'], {}, { cells: '40 10', mergeCluster: '10 40 50 00' }],
  ['puts what lies apart side by side', ['t.t..t'], {}, { cells: '00 10', mergeCluster: '20 50 00' }],
  ['needs enough of a kind', ['tt.ss.'], {}, undefined],
  ['lights a whole kind', ['ttt.t.'], { highlight: true }, { cells: '10', highlight: '00 10 20 40' }],
  [
    'points where the player was led',
    ['ttt.t.'],
    { highlight: true, near: { x: 4, y: 0 } },
    { cells: '40', highlight: '00 10 20 40' },
  ],
  [
    'lets a crystal stand for one',
    ['bb...c'],
    {
      targets: [legend.c, legend.b].map((key) => ({
        code: String(key).split('_')[0],
        stage: Number(String(key).split('_')[1]),
      })),
    },
    { cells: '50 10 00', mergeCluster: '50 00 10' },
  ],
  ['misses the crystal', ['bbb...'], { targets: { code: 'crystal', stage: 3 } }, undefined],
])('%s', (_, rows, options, expected) => {
  open(rows);
  game.advice.setLogic('merge', options);
  const move = game.advice.findMove();
  // All fields of the move are turned into text, so a field that the table does not name fails the
  // comparison too.
  const shown =
    move && Object.fromEntries(Object.entries(move).map(([name, cells]) => [name, cellsOf(cells)]));
  expect(shown).toEqual(expected);
});

// Levels up to 5 react to the short pause, 6 to 15 to the long one, and 16 to neither. Eleven
// seconds are past the short pause, 61 past the long one.
it.each([
  [1, 11, true],
  [5, 11, true],
  [6, 11, false],
  [6, 61, true],
  [16, 61, false],
])('helps an idle player of level %i after %i seconds: %s', (level, seconds, isHelped) => {
  open(['ttt...']);
  // The user's level counts from zero here: 4 is level 5, the last one that the short pause helps.
  mirvane.user.level = level - 1;
  // The idle time starts over here, so the seconds of the table count from this action.
  game.userStatus.reportUserAction();
  clock.advance(1000 * seconds);
  expect([game.advice.inactiveHintRunning, trace.includes('show')]).toEqual([isHelped, isHelped]);
  game.userStatus.reportUserAction();
  expect(game.advice.hintActive).toBe(false);
});

it('leads to a hero only when there is something to cook or to take', () => {
  open(['d..b']);
  mirvane.user.level = 3;
  // Stopping at once clears hintActive, without which the next call would be refused. The chosen
  // logics stay, and findMove reads them.
  const findCell = () => {
    game.advice.startInactiveHint({});
    game.advice.stopHint();
    return cellsOf(game.advice.findMove()?.cells);
  };
  const maker = game.map.getUnit(0, 0)!.findComponent('MakesOrder')!;
  maker.order();
  const cells = [findCell()];
  game.harvested.addList(maker.recipe!.ingredients);
  cells.push(findCell());
  maker.cook();
  cells.push(findCell());
  maker.enjoy();
  cells.push(findCell());
  // The chest at 30 while ingredients are missing, the hero at 00 once they are there, the chest
  // again after cooking has begun, and the hero once more after enjoy.
  expect(cells).toEqual(['30', '00', '30', '00']);
});

it.each([
  ['b..o', '00'],
  ['...o', '30'],
])(
  'leads in %s past a source for which there is no energy, as long as there is something else',
  (row, cell) => {
    // With a chest on the board the finger goes to 00; with the source alone it still goes to 30,
    // although there are no lives.
    open([row]);
    mirvane.user.level = 3;
    mirvane.lives.setAmount(0);
    game.advice.startInactiveHint({});
    expect(cellsOf(game.advice.findMove()?.cells)).toBe(cell);
  },
);

it('brings back whoever sees nothing of his land any more', () => {
  open(['ttt...', '......']);
  const goals: unknown[] = [];
  game.advice.on('scrollTo', (cell) => goals.push(cell));
  // The board ends at column 5, so a screen from column 9 on shows none of it.
  game.map.setScreenRect({ x: 9, y: 0, width: 3, height: 1 });
  game.userStatus.reportUserAction();
  clock.advance(11_000);
  // The way home is taken before a hint starts, so the trace stays empty.
  expect([goals, trace]).toEqual([[{ x: 5, y: 1 }], []]);
});

it('shows the fog that can be lifted, and of several the one in sight', () => {
  const block = (x: number) => ({ positions: [{ x, y: 0 }], head: { x, y: 0 } });
  const regions = { fog0: block(0), fog4_0: block(5), fog4_1: block(11) };
  game = openMergeGame({ rows: ['............'], legend, content: { regions } });
  mirvane.user.level = 3;
  game.setWands(100);
  clock.advance(3000);
  const goals: unknown[] = [];
  game.advice.on('scrollTo', (cell) => goals.push(cell?.x));
  // Column 1 and column 10 carry no fog and lie on the screen, so the goals 5 and 11 come from the
  // chosen hint and not from the way home.
  for (const x of [0, 10]) {
    game.map.setScreenRect({ x, y: 0, width: 2, height: 1 });
    game.advice.startInactiveHint({});
    game.advice.stopHint();
  }
  expect(goals).toEqual([5, 11]);
});

// The board is out of sight throughout, so an idle pause that is not held back would scroll. A
// refused hint reports a user action, which starts the pause anew and lets the scroll come 11
// seconds after the unit is let go.
it('leaves the board under the finger that moves it or holds a unit', () => {
  open(['ttt...', '......']);
  const { map, userStatus } = game;
  let moves = 0;
  game.advice.on('scrollTo', () => moves++);
  map.setScreenRect({ x: 9, y: 0, width: 3, height: 1 });
  userStatus.reportUserAction();
  game.isScrolling = () => true;
  clock.advance(21_000);
  game.isScrolling = () => false;
  map.setDragging(map.getUnit(0, 0));
  clock.advance(21_000);
  expect(moves).toBe(0);
  map.setDragging();
  clock.advance(11_000);
  expect(moves).toBe(1);
});

it('makes way for the player, rests while the page is hidden, and stops after two looks', () => {
  open(['ttt...']);
  const { advice, map } = game;
  advice.setLogic('merge');
  advice.startHintOnce();
  map.setDragging(map.getUnit(0, 0));
  map.setDragging();
  clock.advance(1000);
  director.trigger('hide');
  clock.advance(500);
  director.trigger('show');
  // Picking up the unit hides the finger, and letting go changes nothing. It returns after
  // SCARED_TIMEOUT, goes with the page and comes back at once with it.
  expect(trace).toEqual(['show', 'hide', 'show', 'hide', 'show']);
  // The end was set at the start to two rounds, 4000 ms at 2000 each, and hiding the page does not
  // move it. The hint still stands at 3900 ms and is gone at 5100.
  clock.advance(2400);
  expect(advice.hintActive).toBe(true);
  clock.advance(1200);
  expect(advice.hintActive).toBe(false);
});
