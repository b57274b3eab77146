/*
 * Plays test levels through `game.prolongation` and clicks its offers as a window would, without
 * building any views. The first test pins the ladder of prices, the other two what happens when a
 * store or an advert answers late. They keep the callback handed to the fake and call it by hand,
 * before or after the level is lost.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { playLevels, TestLevel } from '../../../test/levels.ts';
import { Product } from '../../features/shop/Product.ts';
import { mirvane } from '../../mirvane.ts';

afterEach(() => vi.unstubAllGlobals());

// Pairs are moves gained and gold spent. The player with 500 is not above the limit for the rich,
// so he pays 100, then 300, and with 100 left cannot pay 500: hence `[0, 0]`.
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
    // Starting from zero makes `game.moves` equal to what this click brought.
    game.setMoves(0);
    game.prolongation.getOffers('moves')[0]!.onClick();
    return [game.moves, gold - user.gold];
  });
  expect(bought).toEqual(expected);
});

it('brings what was paid for whenever the store confirms it: moves and presents, or gold when the level is over', () => {
  playLevels();
  Object.assign(mirvane.user, { episode: 2, level: 0 });
  let confirm: (isBought: boolean) => void = () => {};
  const product = {
    ...{ moves: 5, bonus: 1, restoreReward: { gold: 200 }, reward: undefined },
    getCurrentPrice: () => '$1',
    buy: (done: typeof confirm) => {
      confirm = done;
    },
  };
  // The real shop is bypassed, so the product's `reward` can be read afterwards.
  vi.spyOn(Product, 'Create').mockReturnValue(product as unknown as Product);
  const game = new TestLevel().begin();
  const setMoves = vi.spyOn(game, 'setMoves');
  const buy = () => game.prolongation.getOffers('moves').at(-1)!.onClick();
  game.moves = 0;
  buy();
  confirm(true);
  expect(setMoves).toHaveBeenCalledWith(5, expect.objectContaining({ bonus: 1 }));
  // The level was still running at the confirmation, so moves came and `reward` was left alone.
  expect([game.stillNoPenalty(), product.reward]).toEqual([false, undefined]);
  // This purchase is still open when the level is lost; the outcome sets `reward` to the gold, and
  // the late confirmation leaves the 5 moves as they were.
  buy();
  game.lose();
  confirm(true);
  expect([game.moves, product.reward]).toEqual([5, { gold: 200 }]);
  vi.restoreAllMocks();
});

it('an advert that lasts longer than the level changes nothing in it', () => {
  playLevels();
  Object.assign(mirvane.user, { episode: 2, level: 0 });
  let end = () => {};
  const adsLimits = { state: () => 'ready', watch() {} };
  const rewardedAdsManager = { loadAndPlay: (_starter: string, onReward: () => void) => (end = onReward) };
  Object.assign(mirvane, { adsLimits, rewardedAdsManager });
  const game = new TestLevel().begin();
  // Gold comes first in the list, so index 1 is the advert, offered because its state is `ready`.
  game.prolongation.getOffers('moves')[1]!.onClick();
  game.moves = 0;
  game.lose();
  end();
  expect(game.moves).toBe(0);
});
