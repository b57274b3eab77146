import { engineHooks } from '../../engine/hooks.ts';
import { host } from '../../engine/host.ts';
import { hashCode } from '../../engine/util/numbers.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';

const MODULUS = 2147483648;
const MULTIPLIER = 1103515245;
const INCREMENT = 12345;

/** A text or a number gives the same draws every time; false asks for a fresh seed. */
export type Seed = string | number | false;

let state = 0;

function drawnFrom<T>(seed: Seed, draw: () => T): T {
  const before = state;
  Random.seed(seed === false ? Math.floor(host.random() * 1000000) : seed);
  const result = draw();
  state = before;
  return result;
}

/**
 * The game's one seeded generator. Its draws decide prizes: every seeding and every draw changes all later
 * draws of the whole game, so effects take their chance from the host instead.
 */
export const Random = {
  seed(value: unknown): number {
    if (typeof value === 'string') return Random.seed(hashCode(value));
    if (typeof value !== 'number') {
      throwAsync('Expecting string as seed');
      return state;
    }
    state = Math.abs(Number.parseInt(String(value), 10) || 0) % MODULUS;
    return state;
  },

  /** Starts an unpredictable stretch, never from a state that soon repeats itself. */
  randomSeed(): void {
    let start: number;
    let seen: Set<number>;
    do {
      start = Math.floor(host.random() * MODULUS);
      state = start;
      seen = new Set(Array.from({ length: 100 }, Random.nextInt));
    } while (seen.size < 100);
    state = start;
  },

  /** The product may leave the range of exact whole numbers. Stored games rely on the rounded results. */
  nextInt(): number {
    state = (MULTIPLIER * state + INCREMENT) % MODULUS;
    return state;
  },

  /** From 0 up to, but never, 1. */
  nextDouble(): number {
    return Random.nextInt() / MODULUS;
  },

  /** Several draws from a seed of their own, which leave the sequence as it was. */
  drawnFrom,

  /** One draw from a seed of its own, which leaves the sequence as it was. */
  seededDouble(seed: Seed): number {
    return drawnFrom(seed, Random.nextDouble);
  },

  /** A whole number below `low`, or from `low` to `high`, both included. */
  random(low: number, high?: number, seed?: Seed): number {
    if (seed !== undefined) return drawnFrom(seed, () => Random.random(low, high));
    if (high === undefined) return Random.random(0, low - 1);
    return low + Math.floor(Random.nextDouble() * (high - low + 1));
  },

  choose<T>(list: readonly T[], seed?: Seed): T | undefined {
    return list.length ? list[Random.random(0, list.length - 1, seed)] : undefined;
  },

  /** Plain chance: it leaves the sequence alone. */
  mathChoose<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(host.random() * list.length)];
  },

  shuffle<T>(list: readonly T[]): T[] {
    const rest = [...list];
    return list.map(() => rest.splice(Random.random(rest.length), 1)[0]!);
  },

  /** The index that the weights draw, or nothing when they add up to no more than the draw. */
  pickOne(weights: readonly number[]): number | undefined {
    let left = Random.nextDouble();
    const index = weights.findIndex((weight) => {
      left -= weight;
      return left < 0;
    });
    return index < 0 ? undefined : index;
  },

  /**
   * Draws as many of the values as the count says, repeats allowed. Missing weights share what is left of 1 and
   * are added to the given list.
   */
  probability<T>(count: number | readonly [number, number], weights: number[], values: readonly T[]): T[] {
    const draws = typeof count === 'number' ? count : Random.random(count[0], count[1]);
    const missing = values.length - weights.length;
    if (missing > 0) {
      const share = (1 - weights.reduce((sum, weight) => sum + weight, 0)) / missing;
      for (let i = 0; i < missing; i++) weights.push(share);
    }
    const drawn: number[] = [];
    for (let i = 0; i < draws; i++) {
      const index = Random.pickOne(weights);
      if (index !== undefined) drawn.push(index);
    }
    // Sorted as texts, 10 before 2: the order decides which prize lands where.
    return drawn.sort().map((index) => values[index]!);
  },
};

Random.randomSeed();
engineHooks.randomInt = Random.random;
