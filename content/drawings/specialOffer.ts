/*
 * Builds a biplane from parts and registers it with a timer plate as the frames of one bundle.
 * Later parts cover earlier ones, so the order of the list is the depth. The lower wing takes two
 * calls, one before the body and one after it, because the body passes between its halves; the
 * upper wing goes over both.
 */
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { timerPlate } from './ruins.ts';

/** A wing across the plane, seen from above: its middle, how far its tips reach, and how broad it is. */
const wing = ([x, y]: k.Point, reach: k.Point, chord: number, tips: [far: number, near: number]) => {
  // Part runs along the reach, with 0 at the middle; side picks an edge and moves x only. For the
  // lower wing, tip(-1, 1) is (32 + 40 + 26, 6 - 60), or (98, -54).
  const tip = (part: number, side: number): k.Point => [
    x + reach[0] * part + (side * chord) / 2,
    y + reach[1] * part,
  ];
  const [far, near] = tips;
  const shape = k.poly([tip(far, -1), tip(far, 1), tip(near, 1), tip(near, -1)], 16);
  // Each band takes 0.14 of the reach, so both keep 0.16 from their end: tips -1 and 0 give bands
  // from -0.84 to -0.7 and from -0.3 to -0.16.
  const band = (part: number) =>
    k.flat(
      k.poly([tip(part, -1.2), tip(part, 1.2), tip(part + 0.14, 1.2), tip(part + 0.14, -1.2)]),
      'cream',
      'light',
    );
  return k.body(shape, 'red', { on: [band(far + 0.16), band(near - 0.3)], depth: 7 });
};

const SPAN: k.Point = [-40, 60];
/**
 * Starts on the lower wing; the upper wing, drawn later, hides its top end.
 */
const strut = (x: number, y: number) =>
  k.tube(
    [
      [x, y],
      [x + 4, y - 62],
    ],
    'wood',
    5,
    2.4,
  );

const fuselage = k.path(
  'M-146 -30C-90 -36 -50 -42 -4 -42C50 -42 84 -34 96 -14C104 2 96 22 76 28C20 38 -60 20 -146 -12C-152 -16 -152 -28 -146 -30Z',
);

/**
 * Must come before the body, whose upper edge hides the bottom of the head at y -35.
 */
const pilot = [
  k.tube(
    [
      [-52, -46],
      [-84, -54],
      [-112, -44],
    ],
    'gold',
    11,
    3,
  ),
  k.at(-42, -60, [
    k.body(k.circle(0, 0, 25), 'timber'),
    k.body(
      k.blob([
        [-2, -10],
        [14, -14],
        [24, -4],
        [20, 14],
        [4, 18],
        [-6, 6],
      ]),
      'skin',
      { line: 2.6 },
    ),
    k.body(k.circle(23, 5, 7), 'rose', { line: 2.6 }),
    k.stroke(k.line([-22, -8], [4, -9]), 'ink', 6, 'base'),
    k.body(k.ellipse(12, -8, 10, 10), 'sky', { gloss: true }),
  ]),
];

/** Brings parcels. It flies to the right, a little towards the player. */
const plane = k.icon(324, 232, [
  k.at(22, 12, [
    // The far halves.
    wing([32, 6], SPAN, 52, [-1, 0]),
    k.body(
      k.poly(
        [
          [-128, -28],
          [-150, -86],
          [-118, -84],
          [-92, -32],
        ],
        12,
      ),
      'red',
    ),
    k.at(-122, -58, k.goldStar(11, 'lemon')),
    strut(62, -34),
    [-1, 1].map((side) => k.at(44 + side * 16, 50 - side * 6, k.tyre(15, 'gold'))),
    k.tube(
      [
        [40, 20],
        [34, 46],
      ],
      'wood',
      6,
    ),
    pilot,
    k.body(fuselage, 'teal', {
      on: [
        k.flat(k.path('M-160 -12C-60 4 20 10 110 -2L110 50L-160 50Z'), 'cream'),
        k.stroke(k.path('M-160 -12C-60 4 20 10 110 -2'), 'gold', 6, 'base'),
      ],
    }),
    k.at(-62, -16, k.bow(30, 'red')),
    wing([-134, -20], [-24, 34], 34, [0, 1]),
    wing([32, 6], SPAN, 52, [0.1, 1]),
    strut(-16, 50),
    strut(14, 50),
    wing([40, -58], SPAN, 54, [-1, 1]),
    // The nose.
    k.flat(k.ellipse(104, -4, 11, 62), 'milk', 'base', 0.55),
    k.stroke(k.ellipse(104, -4, 11, 62), 'silver', 3, 'base', 0.8),
    k.body(
      k.blob([
        [92, -20],
        [112, -12],
        [118, -3],
        [112, 8],
        [92, 14],
      ]),
      'gold',
      { gloss: true },
    ),
  ]),
]);

export const sets: DrawingSet[] = [
  { bundle: 'specialoffer', frames: { specialoffer_plane: plane, timer_bg_png: timerPlate } },
];
