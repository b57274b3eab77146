import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';

type Amount = number | readonly [least: number, most: number];

/** Wood, and what the next hero is made of, by the step. */
const YIELDS: readonly (readonly [wood: Amount, hero?: Amount])[] = [
  [1],
  [[1, 2]],
  [2, [0, 1]],
  [
    [2, 3],
    [0, 1],
  ],
  [3, [0, 2]],
  [
    [3, 4],
    [0, 2],
  ],
  [4, [1, 3]],
  [
    [4, 5],
    [1, 3],
  ],
  [5, [2, 4]],
];

/** Whatever is dug on the farm, it gives wood. */
export function FarmSourceMine(step: number): PrizeSpec {
  const [wood, hero] = YIELDS[step] ?? YIELDS.at(-1)!;
  return [
    prize('fmwood', 0, { amount: wood }),
    ...(hero ? [{ units: [{ currentType: 'fmhero', stage: 0 }], amount: hero }] : []),
  ];
}
