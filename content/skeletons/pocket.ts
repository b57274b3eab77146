import * as k from '../drawings/kit.ts';
import { poses, pulse } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

const R = 48;
/** Part of a ring within the skin, from one angle to another. */
const arc = (r: number, from: number, to: number) => {
  const at = (turn: number): k.Point => [Math.cos(turn) * r, Math.sin(turn) * r];
  return k.curve([at(from), at((from + to) / 2), at(to)]);
};

/** A soap bubble around a unit that waits for a free cell: clear in the middle, in all colours at its rim. */
const bubble: Rig = {
  size: [110, 110],
  parts: {
    skin: {
      art: [
        k.radial(k.circle(0, 0, R), [
          { at: 0, color: k.tone('milk').light, opacity: 0.12 },
          { at: 0.62, color: k.tone('sky').light, opacity: 0.16 },
          { at: 0.86, color: k.tone('sky').base, opacity: 0.42 },
          { at: 1, color: k.tone('water').base, opacity: 0.8 },
        ]),
        k.stroke(arc(R - 7, 0.2, 1.5), 'rose', 6, 'light', 0.6),
        k.stroke(arc(R - 7, 1.7, 2.7), 'lemon', 5, 'light', 0.5),
        k.stroke(arc(R - 7, -1.2, -0.2), 'lilac', 5, 'light', 0.6),
        k.stroke(k.circle(0, 0, R), 'milk', 2.6, 'shine', 0.9),
        k.stroke(arc(R - 12, -2.9, -1.9), 'milk', 8, 'shine', 0.95),
        k.flat(k.circle(-5, 12 - R, 3.6), 'milk', 'shine'),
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
