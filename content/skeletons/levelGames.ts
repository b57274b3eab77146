/*
 * Defines a counter gem that beats once in a while and a burst of light for a reward, then puts
 * each into its own bundle. The gem rests until 1.4, peaks at 1.6 and is back at 1.9; equal first
 * and last poses let it repeat without a jump.
 */
import * as k from '../drawings/kit.ts';
import { fadeOut, poses, spin } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// For games of the family that are played in levels. This one shows them in its gallery only.

const counterCoin: Rig = {
  size: [70, 70],
  parts: { coin: { art: k.gem(31, 'red') } },
  animations: {
    coin_idle_counter: softly(
      3,
      poses('coin', [0, {}], [1.4, {}], [1.6, { scale: 1.12 }], [1.9, {}], [3, {}]),
    ),
  },
};

/**
 * The fade runs from 0.5 to 1, so it ends together with the movement.
 */
const coinsReward: Rig = {
  size: [400, 400],
  parts: {
    light: { art: k.glow(0, 0, 90, 'lemon', 0.9), scale: 2, light: true },
    rays: { art: k.rays(90, 10, 'lemon', 0.8), scale: 2, light: true },
  },
  animations: {
    animation: movement(
      1,
      ['light', 'rays'].map((part) => [
        poses(part, [0, { scale: 0.1 }, 'out'], [0.35, { scale: 1.1 }], [1, { scale: 1 }]),
        fadeOut(part, { at: 0.5, length: 0.5 }),
      ]),
      spin('rays', 0.2),
    ),
  },
};

/**
 * Only the first set names an injectTo target.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'card', injectTo: ['dev_resources'], skeletons: { marks_json: counterCoin } },
  { bundle: 'game', skeletons: { coins_reward_json: coinsReward } },
];
