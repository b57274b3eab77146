import * as k from '../drawings/kit.ts';
import { poses, pulse } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/** A soap bubble around a unit that waits for a free cell. */
const bubble: Rig = {
  size: [110, 110],
  parts: {
    skin: {
      art: [
        k.glow(0, 0, 52, 'sky', 0.55),
        k.stroke(k.circle(0, 0, 46), 'sky', 4),
        k.flat(k.ellipse(-20, -24, 11, 7), 'milk'),
        k.flat(k.circle(-31, -8, 4), 'milk'),
        k.flat(k.ellipse(22, 26, 8, 4), 'milk'),
      ],
    },
  },
  animations: {
    idle: movement(3, pulse('skin', 0.04, { times: 1 })),
    disappearance: movement(
      0.25,
      poses('skin', [0, {}], [0.12, { scale: 1.2, opacity: 0.9 }, 'out'], [0.25, { scale: 1.5, opacity: 0 }]),
    ),
  },
};

export const sets: SkeletonSet[] = [{ bundle: 'merge', skeletons: { recipe_bubble_json: bubble } }];
