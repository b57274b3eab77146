/*
 * Checks the search for an ingredient's source on a small farm board, and the gold price of
 * ingredients by their recipes.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { calcIngredientsPrice } from './calcIngredientsPrice.ts';
import { findIngredientSource } from './findIngredientSource.ts';

afterEach(() => {
  vi.unstubAllGlobals();
});

it('finds where an ingredient comes from', () => {
  const clock = useTestClock();
  usePageStorage();
  const game = openMergeGame({
    page: 'farm',
    rows: ['b......', '...m...', 'w.....w'],
    legend: { b: 'fmbakery_1', m: 'fmmine_1', w: 'fmwood_0' },
  });
  clock.advance(3000);
  const find = (code: string) => {
    const { code: found, x, y } = findIngredientSource(game, code) ?? {};
    return found && `${found} ${x}_${y}`;
  };
  // From here the wood at 6_2 is 1 cell away and the wood at 0_2 is 5, so the right one must win.
  game.map.getScreenCenterCell = () => ({ x: 5, y: 1 });
  expect(find('fmwood')).toBe('fmwood 6_2');
  // No coal lies on the board, so the mine that can yield it is the answer.
  expect(find('fmcoal')).toBe('fmmine 3_1');
  expect(find('fmbread')).toBe('fmbakery 0_0');
  expect(find('fmwool')).toBeUndefined();
});

it('asks for gold by what an ingredient is made of', () => {
  expect(calcIngredientsPrice({ fmwheat: 2 })).toBe(6);
  // The wheat costs 3 and the eggs 18 through their recipe, which makes 21.
  expect(calcIngredientsPrice({ fmwheat: 1, fmeggs: 1 })).toBe(3 + 2 * 3 * 3);
});
