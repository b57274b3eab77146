/*
 * Checks the rules of the mine without drawing anything: the first blow, winning, and going on or
 * giving up after a bomb. Each test plays through the public methods and reads back the logged
 * events and the saved data. A test clock stands in for time, so the delays of the game pass only
 * when a test advances it. Bombs lie at random, so the tests look up where they are and check
 * ranges, not fixed fields.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { useServices } from '../../test/services.ts';
import { GameDataSaver } from '../levels/game/GameDataSaver.ts';
import { type Cell, MineSweeper } from './MineSweeper.ts';

let clock: TestClock;
let saver: GameDataSaver;
/**
 * Every cell, row by row: index 10 is column 2 in row 1.
 */
const cells = Array.from({ length: 56 }, (_, index) => ({ col: index % 8, row: Math.floor(index / 8) }));

beforeEach(() => {
  clock = useTestClock();
  // explode() fades out the music, so the audio service needs at least this method.
  useServices('ravave', { audio: { fadeOut() {} } } as never);
  saver = new GameDataSaver('minigame');
  // The first blow has to clear the reward and leave x and y alone.
  saver.save({ x: 1, y: 2, reward: { canceled: true } });
});

/** A game, and everything that it has told. */
function start(): { game: MineSweeper; log: [string, never][]; bombs: Cell[] } {
  const game = new MineSweeper({ saver });
  const log: [string, never][] = [];
  const bombs: Cell[] = [];
  const names = [
    'open',
    'prize',
    'askContinue',
    'explodePrize',
    'lose',
    'win',
    'victory',
    'showBomb',
  ] as const;
  for (const name of names) game.on(name, (...[info]) => void log.push([name, info as never]));
  return { game, log, bombs };
}

/** Where the bombs are, as whoever gives up at once would see it. */
function findBombs(game: MineSweeper): Cell[] {
  // Empty until the first open(), which lays out the field.
  return (game as unknown as { bombs: Cell[] }).bombs;
}

const isAt = (bombs: readonly Cell[], { col, row }: Cell) =>
  bombs.some((bomb) => bomb.col === col && bomb.row === row);

it.each([
  ['in a corner', 0, 0],
  ['at an edge', 4, 0],
  ['inside', 3, 3],
])('lets the first blow %s open more than one cell, and hides the rest elsewhere', (_, col, row) => {
  const { game, log } = start();
  game.open(col, row);
  const bombs = findBombs(game);
  expect(bombs.length).toBe(11);
  expect(bombs.some((bomb) => Math.abs(bomb.col - col) < 2 && Math.abs(bomb.row - row) < 2)).toBe(false);
  // 45 is the 56 cells less 11 bombs, so each safe cell opened must have told 'open' once.
  expect(log.filter(([name]) => name === 'open').length).toBe(45 - game.cellsToOpen);
  // No bomb touches the first cell, so its neighbours open too; in a corner that makes at least
  // four cells.
  expect(45 - game.cellsToOpen).toBeGreaterThan(3);
  // Who has begun can't leave for free.
  expect(saver.load()).toEqual({ x: 1, y: 2 });
});

it('is won once, with every prize', () => {
  const { game, log } = start();
  game.open(0, 0);
  const bombs = findBombs(game);
  // Cells that have already opened by themselves are skipped by the game.
  for (const cell of cells) if (!isAt(bombs, cell)) game.open(cell.col, cell.row);
  clock.advance(1000);
  const told = log.map(([name]) => name);
  // One 'win' and one 'victory', and a 'prize' for each of the 14 + 16 + 2 prizes.
  expect(told.filter((name) => ['win', 'victory', 'prize'].includes(name)).length).toBe(2 + 32);
  expect([game.cellsToOpen, game.running]).toEqual([0, false]);
  expect(saver.load()).toEqual({ x: 1, y: 2, reward: game.reward });
  expect(Object.keys(game.reward!).sort()).toEqual(['coins', 'energy', 'gold']);
});

it('goes on after a bomb for gold, else takes most of what was found', () => {
  const { game, log } = start();
  game.open(0, 0);
  const [first, second] = findBombs(game) as [Cell, Cell];
  // With a flag on it the bomb must not go off; taking the flag away lets the same blow hit it.
  game.switchFlag(first.col, first.row);
  game.open(first.col, first.row);
  expect(game.paused).toBe(false);
  game.switchFlag(first.col, first.row);
  game.open(first.col, first.row);
  // The question comes half a second after the bomb.
  clock.advance(500);
  expect([game.paused, log.at(-1)]).toEqual([true, ['askContinue', first]]);
  game.resume();
  // Known amounts make the outcome checkable. Between 0.3 and 0.5 is kept, rounded down: 9 gives
  // 2.7 to 4.5, so 2 to 4, and 5 gives 1.5 to 2.5, so 1 or 2.
  game.reward = { energy: 9, coins: 5 };
  game.open(second.col, second.row);
  const exploded = vi.fn();
  game.on('bomb', exploded);
  game.explode(second);
  // No node plays the blast here, so the test itself reports that it is over, which lets the game
  // take the prizes and save.
  exploded.mock.calls[0]![0].callback();
  const { energy, coins } = game.reward;
  expect([2, 3, 4]).toContain(energy);
  expect([1, 2]).toContain(coins);
  expect(saver.load()).toMatchObject({ reward: { energy, coins } });
  expect(log.at(-1)![0]).toBe('lose');
});
