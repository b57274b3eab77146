import { afterEach, expect, it, vi } from 'vitest';
import { playLevels, TestLevel } from '../../../test/levels.ts';
import { Product } from '../../features/shop/Product.ts';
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

it('brings the presents that come along with bought moves', () => {
  playLevels();
  Object.assign(mirvane.user, { episode: 2, level: 0 });
  const product = {
    moves: 5,
    bonus: 1,
    getCurrentPrice: () => '$1',
    buy: (done: (ok: boolean) => void) => done(true),
  };
  vi.spyOn(Product, 'Create').mockReturnValue(product as unknown as Product);
  const game = new TestLevel().begin();
  const setMoves = vi.spyOn(game, 'setMoves');
  game.prolongation.getOffers('moves').at(-1)!.onClick();
  expect(setMoves).toHaveBeenCalledWith(5, expect.objectContaining({ bonus: 1 }));
  vi.restoreAllMocks();
});
