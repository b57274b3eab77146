/*
 * Gives four garden decorations (tower, lamp, fountain and peacock) their movements and wraps each
 * as a skeleton set of its own. Drawings from `living` go through `alive` together with a
 * movement, and the finished rigs are turned into bundles at the end. The parts named in a
 * movement have to exist in its rig, since `makeSkeleton` throws on an unknown one.
 */
import { living } from '../drawings/decorations/rapunzel.ts';
import { poses, pulse, sway, swing } from './moves.ts';
import { alive } from './parts/unit.ts';
import { movement, type SkeletonSet } from './rig.ts';

// What moves in the gardens around the tower.

const rigs = {
  rptower: alive(living.rptower, {
    animation: movement(
      9,
      sway('plait', { turn: 1.2 }, { times: 2 }),
      pulse('light', 0.12, { times: 3 }),
      // She looks to both sides: is anybody coming?
      poses(
        'maid',
        [1, {}],
        [1.8, { x: -5, turn: -5 }],
        [3, { x: -5, turn: -5 }],
        [4, { x: 6, turn: 5 }],
        [5.4, { x: 6, turn: 5 }],
        [6.4, {}],
      ),
    ),
  }),
  rplamp: alive(living.rplamp, {
    animation: movement(4, sway('lantern', { turn: 6 }, { times: 2 }), pulse('light', 0.12, { times: 3 })),
  }),
  rpfountain: alive(living.rpfountain, {
    animation: movement(1.6, swing('jet', { scaleY: 0.94 }, { scaleY: 1.06 }, { times: 2 })),
  }),
  rppeacock: alive(living.rppeacock, {
    animation: movement(
      8,
      sway('neck', { turn: 4 }, { times: 3 }),
      poses(
        'fan',
        [0, { scaleX: 0.24, scaleY: 0.9, turn: 58 }],
        [3, { scaleX: 0.24, scaleY: 0.9, turn: 58 }, 'out'],
        [3.7, { scaleX: 1.06 }],
        [4, {}],
        [6.4, {}],
        [7.2, { scaleX: 0.24, scaleY: 0.9, turn: 58 }],
        [8, { scaleX: 0.24, scaleY: 0.9, turn: 58 }],
      ),
    ),
  }),
};

/**
 * The key in `rigs` names both the bundle and its single skeleton: `rptower` becomes
 * `decorator_rptower` twice. Renaming a key therefore renames both.
 */
export const sets: SkeletonSet[] = Object.entries(rigs).map(([code, rig]) => ({
  bundle: `decorator_${code}`,
  injectTo: ['tiles_rapunzel', 'tiles_rapunzel2'],
  skeletons: { [`decorator_${code}`]: rig },
}));
