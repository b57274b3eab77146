import * as k from '../drawings/kit.ts';
import { rise } from './moves.ts';
import { type Rig, type SkeletonSet, softly } from './rig.ts';

// What only games with levels sell. This one shows it in its gallery only.

const PLACES = [
  [-112, 44, 34],
  [104, 62, 30],
  [-70, -24, 26],
  [78, -34, 32],
] as const;

/** Energy that never runs out bubbles over. */
const endless: Rig = {
  size: [320, 260],
  parts: Object.fromEntries(
    PLACES.map(([x, y, size], index) => [
      `bolt${index}`,
      { at: [x, y] as const, art: k.bolt(size, 'lemon'), hidden: true },
    ]),
  ),
  animations: {
    animation: softly(
      3,
      PLACES.map((_, index) =>
        rise(`bolt${index}`, { at: 0.1 + index * 0.7, length: 0.8, height: 60, turn: 12 }),
      ),
    ),
  },
};

export const sets: SkeletonSet[] = [
  {
    bundle: 'level_shops',
    injectTo: ['dev_resources'],
    skeletons: { shop_lives_animations_json: endless },
  },
];
