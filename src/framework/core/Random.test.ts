/*
 * Checks the seeded generator by its draws. The state lives in the module and outlasts a test, so
 * each test seeds it first and then compares what follows with fixed numbers, with a replay or
 * with the allowed range.
 */
import { expect, it } from 'vitest';
import { Random } from './Random.ts';

it('gives the same draws for the same seed everywhere', () => {
  const draws: [unknown, number, number[]][] = [
    ['abc', 96354, []],
    [1, 1, [1103527590, 377401600]],
    [-5, 5, []],
    [2.9, 2, []],
    [Number.NaN, 0, [12345]],
    [2147483647, 2147483647, []],
  ];
  for (const [seed, state, next] of draws) {
    expect(Random.seed(seed)).toBe(state);
    // `nextInt` takes no arguments, so it ignores what `map` passes: seed 1 gives 1103515245 * 1 +
    // 12345 = 1103527590.
    expect(next.map(Random.nextInt)).toEqual(next);
  }
});

it('leaves the sequence alone when a draw has a seed of its own', () => {
  Random.seed(7);
  const expected = Random.nextInt();
  Random.seed(7);
  const first = [Random.random(1, 6, 'x'), Random.seededDouble('y'), Random.choose(['a', 'b', 'c'], 3)];
  expect([Random.random(1, 6, 'x'), Random.seededDouble('y'), Random.choose(['a', 'b', 'c'], 3)]).toEqual(
    first,
  );
  // Even a seed of false, taken from the host, puts the old state back afterwards.
  Random.random(1, 6, false);
  Random.mathChoose([1, 2, 3]);
  expect(Random.nextInt()).toBe(expected);
});

it('draws within its bounds', () => {
  Random.seed('bounds');
  const dice = Array.from({ length: 300 }, () => Random.random(1, 6));
  expect([...new Set(dice)].sort()).toEqual([1, 2, 3, 4, 5, 6]);
  const below = Array.from({ length: 300 }, () => Random.random(6));
  expect([...new Set(below)].sort()).toEqual([0, 1, 2, 3, 4, 5]);
  const list = [1, 2, 3, 4, 5, 6, 7, 8];
  const shuffled = Random.shuffle(list);
  expect(shuffled).not.toEqual(list);
  expect([...shuffled].sort()).toEqual(list);
  expect(Random.choose([])).toBeUndefined();
});

it('draws by weight', () => {
  Random.seed('weights');
  const weights = [0.5];
  const values = ['a', 'b', 'c'];
  const drawn = Random.probability(3, weights, values);
  expect(weights).toEqual([0.5, 0.25, 0.25]);
  expect(drawn).toHaveLength(3);
  expect(drawn).toEqual([...drawn].sort());
  const picked = Array.from({ length: 200 }, () => Random.pickOne([0.2, 0.3]));
  expect(new Set(picked)).toEqual(new Set([0, 1, undefined]));
  const many = Array.from({ length: 11 }, (_, index) => index);
  // Eleven values bring in an index of two digits. Sorted as texts the indexes run 0, 1, 10, 2, so
  // the last 10 stands before the first 2.
  const order = Random.probability(200, Array(11).fill(1 / 11), many);
  expect(order.lastIndexOf(10)).toBeLessThan(order.indexOf(2));
});
