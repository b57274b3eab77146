import { afterEach, expect, it, vi } from 'vitest';
import { playLevels, TestLevel } from '../../../test/levels.ts';
import { mirvane } from '../../mirvane.ts';

afterEach(() => vi.unstubAllGlobals());

it.each([
  [
    'a newcomer',
    { episode: 1, level: 2, gold: 800 },
    [
      [5, 0],
      [10, 250],
      [5, 300],
    ],
  ],
  [
    'a player',
    { episode: 2, level: 0, gold: 500 },
    [
      [5, 100],
      [5, 300],
      [0, 0],
    ],
  ],
  [
    'a rich player',
    { episode: 2, level: 0, gold: 5000 },
    [
      [10, 250],
      [5, 300],
      [5, 500],
      [5, 700],
      [5, 1000],
      [5, 1000],
    ],
  ],
])('lets %s go on, dearer each time', (_who, player, expected) => {
  playLevels();
  const { user } = mirvane;
  Object.assign(user, player);
  user.onCantTakeGold = () => {};
  const game = new TestLevel().begin();
  const bought = expected.map(() => {
    const { gold } = user;
    game.setMoves(0);
    game.prolongation.getOffers('moves')[0]!.onClick();
    return [game.moves, gold - user.gold];
  });
  expect(bought).toEqual(expected);
});
