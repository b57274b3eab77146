/*
 * Animates a sack of coins with a price tag. The tag's picture is shifted down by 40, so the upper
 * end of its string lies on the point it turns about and the tag swings from there. The sack is
 * moved twice, first squashed until 0.64 and then hopping from 0.9 to 1.3, so the two do not
 * overlap.
 */
import * as k from '../../drawings/kit.ts';
import { after, hop, poses, rise, sway } from '../moves.ts';
import { movement, type Rig, type SkeletonSet } from '../rig.ts';

/** A price tag that swings on its string, and glitters. */
const sale: Rig = {
  size: [150, 150],
  parts: {
    bag: { at: [-4, 58], art: k.sack(96, 'violet', { band: 'gold', filling: k.coinHeap(46) }) },
    tag: {
      at: [14, -42],
      art: k.at(0, 40, [
        k.stroke(k.line([0, -40], [0, -22]), 'timber', 4),
        k.body(
          k.poly(
            [
              [-15, -26],
              [15, -26],
              [32, -8],
              [32, 42],
              [-32, 42],
              [-32, -8],
            ],
            7,
          ),
          'red',
          { gloss: true },
        ),
        k.body(k.circle(0, -13, 5.5), 'cream', { line: 2.6 }),
        k.at(0, 17, k.letters('%', 34, 'milk', { line: 0 })),
      ]),
    },
    glint: { on: 'tag', at: [40, -18], art: k.sparkle(15, 'cream'), hidden: true },
  },
  animations: {
    animation: movement(
      1.7,
      sway('tag', { turn: 9 }, { times: 2 }),
      poses('bag', [0, {}], [0.2, { squash: 0.08 }], [0.42, { squash: -0.06 }], [0.64, {}]),
      after(0.9, hop('bag', { height: 8, length: 0.4 })),
      rise('glint', { at: 0.5, length: 0.7, height: 12, turn: 40 }),
    ),
  },
};

/**
 * Shares the bundle sidebar with the icons in sideBar.ts, so its key must differ from theirs.
 */
export const sets: SkeletonSet[] = [{ bundle: 'sidebar', skeletons: { periodic_sale_json: sale } }];
