/*
 * Describes one person, an old sailor in a dark coat with a white beard, a cap and a spyglass, and
 * hands the description to `person`, which turns it into the skeleton. No movement is set here,
 * only paints, build and drawings for the places a look offers. In each list later drawings lie
 * over earlier ones: on the chest the shirt comes first, then lapels, gold edges and buttons.
 * Paired pieces are drawn once and repeated with `side` as -1 and 1, which mirrors them by
 * flipping the sign of x.
 */
import * as k from '../drawings/kit.ts';
import type { Look } from './parts/person.ts';
import { person } from './persons.ts';
import type { SkeletonSet } from './rig.ts';

/**
 * Also paints the band of the cap and the anchor on its badge, so cap and coat keep matching when
 * this mix changes.
 */
const coat = k.mix('night', 'teal', 0.3);
/**
 * Used for the skin alone. It is a mix and not the plain 'skin', which sets the face off from the
 * pale hair.
 */
const weathered = k.mix('skin', 'tan', 0.45);
/**
 * One mix for the hair, its back, the beard and the fringe. They are separate drawings that touch
 * each other, so a different paint in one of them would show as a seam.
 */
const hair = k.mix('silver', 'milk', 0.45);

/** A gold plate with its fringe, on the shoulder. */
const epaulette = (side: 1 | -1): k.Art => [
  k.times(7, (index) =>
    k.tube(
      [
        [(index - 3) * 9, 4],
        [(index - 3) * 9.6, 25 - Math.abs(index - 3) * 1.5],
      ],
      'honey',
      8,
      2.4,
    ),
  ),
  k.body(k.ellipse(0, 0, 34, 13), 'gold', { line: 3.5, gloss: true }),
  k.flat(k.circle(side * 12, -2, 4), 'honey', 'dark'),
];

/**
 * Drawn about 90 high around (0, 0) and then scaled, so `size` is roughly the finished height. For
 * the cap, 32 / 90 gives about 0.36: the arms, 64 wide, shrink to about 23 and fit on the badge,
 * which is 48 across. The strokes shrink along with it, from 10 to about 3.6. The shift of (0, 0)
 * moves nothing; the call is there for its scale.
 */
const anchor = (size: number, paint: k.Paint): k.Art =>
  k.at(
    0,
    0,
    [
      k.stroke(k.circle(0, -34, 9), paint, 8, 'base'),
      k.stroke(k.line([0, -24], [0, 36]), paint, 10, 'base'),
      k.stroke(k.line([-18, -12], [18, -12]), paint, 9, 'base'),
      k.stroke(k.path('M-32 8C-30 34 -12 40 0 40C12 40 30 34 32 8'), paint, 10, 'base'),
    ],
    { scale: size / 90 },
  );

/** Pulled out all the way. */
const spyglass: k.Art = k.at(
  2,
  0,
  [
    k.body(k.rect(-13, -18, 26, 62, 5), 'copper', { gloss: true }),
    k.body(k.rect(-16, 36, 32, 13, 5), 'gold', { line: 3 }),
    k.body(k.rect(-18, -76, 36, 60, 6), 'timber', { gloss: true }),
    k.body(k.rect(-21, -24, 42, 14, 5), 'gold', { line: 3 }),
    k.body(k.rect(-24, -130, 48, 56, 7), 'copper', { gloss: true }),
    k.body(k.rect(-27, -84, 54, 14, 5), 'gold', { line: 3 }),
    k.body(k.rect(-29, -142, 58, 18, 6), 'gold', { line: 3.5, gloss: true }),
  ],
  { rotate: 16 },
);

/** Knows the bottom of the sea as others know their garden. */
const look: Look = {
  build: { shoulders: 104, waist: 92, hips: 100, lean: -9 },
  akimbo: true,
  skin: weathered,
  cloth: coat,
  hair,
  eyes: 'teal',
  chest: [
    k.body(
      k.poly(
        [
          [-40, -190],
          [40, -190],
          [24, -70],
          [18, 90],
          [-18, 90],
          [-24, -70],
        ],
        8,
      ),
      'cream',
      { line: 3 },
    ),
    [-1, 1].map((side) =>
      k.body(
        k.poly(
          [
            [side * 30, -190],
            [side * 84, -168],
            [side * 62, -112],
            [side * 74, -96],
            [side * 22, -52],
          ],
          7,
        ),
        'teal',
        { line: 3.5 },
      ),
    ),
    [-1, 1].map((side) => k.stroke(k.line([side * 22, -52], [side * 17, 90]), 'gold', 7, 'base')),
    k.times(3, (row) =>
      [-1, 1].map((side) =>
        k.body(k.circle(side * (44 - row), -42 + row * 34, 9), 'gold', { line: 2.6, gloss: true }),
      ),
    ),
  ],
  collar: [
    k.body(
      k.blob(
        [
          [-46, -10],
          [0, 6],
          [46, -10],
          [42, 16],
          [0, 36],
          [-42, 16],
        ],
        0.9,
      ),
      'milk',
    ),
    k.at(-86, 24, epaulette(-1), { rotate: -14 }),
    k.at(86, 16, epaulette(1), { rotate: 14 }),
  ],
  back: k.body(
    k.blob(
      [
        [-90, -30],
        [0, -84],
        [90, -30],
        [96, 30],
        [78, 62],
        [-78, 62],
        [-96, 30],
      ],
      0.9,
    ),
    hair,
  ),
  beard: k.body(
    k.path(
      'M-86 4C-76 30 -60 40 -38 34C-18 26 18 26 38 34C60 40 76 30 86 4C96 46 86 72 66 90C58 106 44 104 36 118C24 128 14 120 0 134C-14 120 -24 128 -36 118C-44 104 -58 106 -66 90C-86 72 -96 46 -86 4Z',
    ),
    hair,
    {
      on: [-1, 1].map((side) => [
        k.stroke(k.path(`M${side * 62} 56C${side * 58} 74 ${side * 48} 86 ${side * 36} 98`), hair, 4, 'dark'),
        k.stroke(
          k.path(`M${side * 30} 84C${side * 27} 96 ${side * 21} 104 ${side * 14} 112`),
          hair,
          4,
          'dark',
        ),
      ]),
    },
  ),
  fringe: [-1, 1].map((side) => [
    k.body(
      k.path(
        `M0 28C${side * 10} 20 ${side * 26} 20 ${side * 40} 30C${side * 50} 36 ${side * 60} 32 ${side * 66} 22C${side * 70} 42 ${side * 50} 52 ${side * 32} 44C${side * 18} 38 ${side * 8} 38 0 37Z`,
      ),
      hair,
      { line: 3 },
    ),
  ]),
  hat: k.at(
    0,
    -73,
    [
      k.body(
        k.blob(
          [
            [-88, 2],
            [-106, -36],
            [-54, -64],
            [0, -72],
            [54, -64],
            [106, -36],
            [88, 2],
            [0, 12],
          ],
          0.8,
        ),
        'milk',
      ),
      k.body(k.path('M-88 -8C-50 8 50 8 88 -8L86 16C50 30 -50 30 -86 16Z'), coat),
      k.stroke(k.path('M-86 0C-50 16 50 16 86 0'), 'gold', 5, 'base'),
      k.body(k.path('M-78 15C-40 27 40 27 78 15C68 32 36 38 0 38C-36 38 -68 32 -78 15Z'), 'ink', {
        gloss: true,
      }),
      k.at(0, -18, [k.body(k.circle(0, 0, 24), 'gold', { line: 3.5, gloss: true }), anchor(32, coat)]),
    ],
    { rotate: -5 },
  ),
  holds: spyglass,
};

/**
 * The skeleton is made once, when this module loads. Changes to the figure belong in `look`; this
 * entry only ties the result to its bundle and key.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'person_capitannemo', skeletons: { capitannemo_json: person(look) } },
];
