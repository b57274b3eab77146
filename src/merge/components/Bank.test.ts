import { afterEach, expect, it } from 'vitest';
import { useAdverts } from '../../../test/adverts.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { page } from '../../boot/platform/kits.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';

afterEach(() => {
  DataLoader.flushAll();
  page.WebViewAdsPlugin = undefined;
});

const openBank = (rows = ['b...d', '.....']) =>
  new TestPlayer({ rows, legend: { b: 'bank_0', d: 'dwarf_1', w: 'wood_0', s: 'stone_0' } });

const listCoins = ({ game }: TestPlayer) =>
  game.map.listAvailableUnits(({ code }) => code === 'coins').map(({ stage }) => stage);

it('gives smaller coins from one to the next, and a large one twice a day', () => {
  const player = openBank();
  const taken: (number | undefined)[] = [];
  const take = () => {
    player.unitAt(0, 0).takePrizes();
    const coins = player.game.map.listAvailableUnits(({ code }) => code === 'coins');
    taken.push(coins[0]?.stage);
    for (const coin of coins) coin.remove();
  };
  take();
  for (const hours of [2, 1, 3, 3, 3]) {
    player.reopen(hours * ONE_HOUR);
    take();
  }
  expect(taken).toEqual([2, undefined, 1, 0, 0, 2]);
  // Set back, the clock does not hold the next coin back for longer than ever.
  player.reopen(-48 * ONE_HOUR);
  player.reopen(3 * ONE_HOUR + ONE_MINUTE);
  take();
  expect(taken.at(-1)).toBe(1);
});

it('keeps its coin while the board is full', () => {
  const player = openBank(['bdws', 'wsws']);
  const hints: unknown[] = [];
  player.game.centerHint.create = (hint) => void hints.push(hint);
  player.unitAt(0, 0).takePrizes();
  expect(hints).toEqual([{ text: 'Spawn.nospace', left: 1 }]);
  expect(player.unitAt(0, 0).prizes).toEqual([{ code: 'coins', stage: 2 }]);
});

it.each([
  ['watched', true, [2]],
  ['broken off', false, []],
])('has no other advert while one runs, and pays for what was watched: %s', (_, isSeen, coins) => {
  const player = openBank();
  const adverts = useAdverts();
  const bank = player.unitAt(0, 0);
  expect(bank.prizes).toBeUndefined();
  adverts.onAdLoaded('rewarded');
  expect(bank.prizes).toEqual([{ code: 'coins', stage: 2 }]);
  bank.takePrizes();
  expect([bank.prizes, listCoins(player)]).toEqual([undefined, []]);
  if (isSeen) adverts.onReward();
  adverts.onAdClosed('rewarded');
  expect(listCoins(player)).toEqual(coins);
  player.clock.advance(ONE_MINUTE);
  adverts.onAdLoaded('rewarded');
  expect(bank.prizes).toEqual(isSeen ? undefined : [{ code: 'coins', stage: 2 }]);
});
