/*
 * Describes one figure as a plain `Look` and lets `person` turn it into a rig, so there are no
 * animations of its own here. The drawings are fixed numbers except the crown, which is sized from
 * `HEAD` and follows it. The seven stripes fan out with the waistcoat: they stand 16 apart at the
 * top, from -48 to 48, and 24 apart at the bottom, from -72 to 72, inside edges at 52 and 78.
 */
import * as k from '../drawings/kit.ts';
import { HEAD, type Look } from './parts/person.ts';
import { person } from './persons.ts';
import type { SkeletonSet } from './rig.ts';

/**
 * Only x is multiplied by the side, so -1 gives the mirror image: the point (62, 2) becomes (-62,
 * 2). The two halves start at x 4 and -4, and the beard sets both at the same height.
 */
const curl = (side: 1 | -1): k.Art =>
  k.tube(
    [
      [side * 4, 0],
      [side * 34, 12],
      [side * 62, 2],
      [side * 66, -18],
      [side * 50, -20],
    ],
    'straw',
    17,
    3.5,
  );

/** The king of the fair: nobody has more fun at his wheel than he himself. */
const look: Look = {
  build: { shoulders: 88, waist: 108, hips: 104, lean: -8 },
  akimbo: true,
  cloth: 'violet',
  hair: 'straw',
  eyes: 'blue',
  chest: [
    // A striped waistcoat over a round belly, and the tails of his coat.
    k.flat(
      k.poly([
        [-52, -190],
        [52, -190],
        [78, 90],
        [-78, 90],
      ]),
      'cream',
    ),
    k.times(7, (index) =>
      k.stroke(k.line([-48 + index * 16, -190], [-72 + index * 24, 90]), 'coral', 9, 'base'),
    ),
    [-1, 1].map((side) => k.stroke(k.line([side * 54, -190], [side * 80, 90]), 'gold', 9, 'base')),
    k.times(3, (index) => k.body(k.circle(0, -104 + index * 42, 9), 'gold', { line: 3, gloss: true })),
  ],
  collar: [
    k.body(
      k.blob(
        [
          [-70, -12],
          [0, 12],
          [70, -12],
          [84, 14],
          [40, 36],
          [0, 40],
          [-40, 36],
          [-84, 14],
        ],
        0.9,
      ),
      'milk',
      {
        on: [-56, -28, 0, 28, 56].map((x) => k.flat(k.ellipse(x, 16, 4, 7), 'ink', 'line')),
      },
    ),
    k.at(0, 34, k.bow(66, 'red')),
  ],
  fringe: k.at(
    0,
    -10,
    k.body(
      k.blob(
        [
          [-88, 16],
          [-86, -46],
          [-34, -82],
          [40, -82],
          [86, -46],
          [88, 16],
          [76, -8],
          [54, -36],
          [8, -44],
          [-40, -38],
          [-72, -10],
        ],
        0.8,
      ),
      'straw',
    ),
  ),
  back: k.body(k.cloud(0, 10, 100, 84, 9, 0.4), 'straw'),
  hat: k.at(10, -18, k.hats.crown(0.86 * HEAD, 'gold', 'berry'), { rotate: 11 }),
  beard: k.at(0, 32, [curl(-1), curl(1)]),
  holds: [
    k.glow(0, -86, 56, 'lemon', 0.8),
    k.tube(
      [
        [0, 96],
        [0, -50],
      ],
      'gold',
      11,
    ),
    k.body(k.circle(0, -48, 12), 'berry', { line: 3 }),
    k.at(0, -86, k.goldStar(38)),
  ],
};

/**
 * The rig is made once, while the module loads.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'person_lotteryking', skeletons: { lotteryking_json: person(look) } },
];
