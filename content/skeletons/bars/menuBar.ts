/*
 * Moves two things in the menu bar: a crown that glints at rest and is thrown up on demand, and
 * sparks that rise from a counter. The crown's idle lasts nine seconds, with the glint shown for
 * less than one of them.
 */
import * as k from '../../drawings/kit.ts';
import { poses, rise } from '../moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from '../rig.ts';

/** Stands on the player's level, and is thrown up for every bit of experience. */
const crown: Rig = {
  size: [64, 50],
  parts: {
    crown: { at: [0, 16], art: k.at(0, 0, k.hats.crown(25, 'gold', 'red')) },
    glint: { on: 'crown', at: [13, -22], art: k.sparkle(13, 'cream') },
  },
  animations: {
    idle: softly(
      9,
      poses(
        'glint',
        [0, { scale: 0 }],
        [5, { scale: 0 }],
        [5.4, { scale: 1, turn: 40 }],
        [5.9, { scale: 0, turn: 90 }],
        [9, { scale: 0 }],
      ),
    ),
    animation: movement(
      0.7,
      poses(
        'crown',
        [0, {}, 'out'],
        [0.1, { squash: 0.18 }, 'out'],
        [0.32, { y: -20, turn: 14, squash: -0.08 }, 'in'],
        [0.52, { squash: 0.14 }],
        [0.7, {}],
      ),
      poses('glint', [0, { scale: 0 }], [0.2, { scale: 0 }], [0.35, { scale: 1.2 }], [0.6, { scale: 0 }]),
    ),
  },
};

/**
 * How far each spark drifts sideways; the position in the list also makes its name and delay.
 * Outer ones rise less: 57 high at -10, but 33 at -58. The latest starts at 0.12 and is done at
 * 0.72, before the movement ends at 0.8.
 */
const places = [-58, -34, -10, 14, 38, 62];

/** Burst out of a counter whose amount rises. */
const sparks: Rig = {
  size: [150, 150],
  parts: Object.fromEntries(
    places.map((_, index) => [
      `spark${index}`,
      { art: k.sparkle(15 + (index % 3) * 5, index % 2 ? 'lemon' : 'cream'), hidden: true },
    ]),
  ),
  animations: {
    animation_y: movement(
      0.8,
      places.map((x, index) =>
        rise(`spark${index}`, {
          at: (index % 3) * 0.06,
          length: 0.6,
          height: 62 - Math.abs(x) / 2,
          x,
          turn: 60,
        }),
      ),
    ),
  },
};

/**
 * The keys inside each rig, idle, animation and animation_y, are separate movements, and the
 * sparks have no idle.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'menubar', skeletons: { crown_json: crown, sparks_json: sparks } },
];
