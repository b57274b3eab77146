/*
 * Draws a kelp cutter and three of his belongings: a coil of kelp rope, a pair of boots and a
 * coral axe. Boot and axe are functions of size, used once for the standing pieces and again on
 * the man himself. His limbs take positions from the figure's origin even when they hang on
 * another limb, so the axe at (66, -40) has to match the right hand, which ends at (40 + 24, -76 +
 * 32) = (64, -44).
 */
import * as k from '../../kit.ts';
import { brass, diversHelmet, kelp, weed } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Shared by trunk and sleeves, though the checks lie on the trunk alone.
 */
const shirt = k.mix('red', 'brick', 0.3);
/**
 * Colours the brows as well, so that they match the beard.
 */
const beard = k.mix('copper', 'umber', 0.3);
/**
 * Used for the boots, the braces and the belt.
 */
const leather = k.mix('timber', 'umber', 0.4);

const rope = k.mix('leaf', 'lime', 0.3);
/**
 * One turn of rope. The second stroke is 13 wide on top of 19, which leaves an edge of 3 on either
 * side. The slanted ticks alternate between two tones, and their number must stay even, or two
 * alike would meet where the ring closes.
 */
const coil = (y: number, rx: number) => [
  stroke(k.ellipse(0, y, rx, rx * 0.5), rope, 19),
  stroke(k.ellipse(0, y, rx, rx * 0.5), rope, 13, 'base'),
  k
    .around(14, 0, y, rx, rx * 0.5)
    .map(([x, py], index) =>
      stroke(k.line([x - 4, py - 5], [x + 4, py + 5]), rope, 2.6, index % 2 ? 'dark' : 'line', 0.7),
    ),
];
/**
 * The turns go from the widest at the bottom to the narrowest on top, each over the one before.
 * They rise by 13 and 12, less than the 19 of the rope's width, so no gap opens between them. The
 * leaves fan out from the loose end.
 */
const kelpRope = unit(
  shadow(2, 3, 52, 24),
  coil(-8, 35),
  coil(-21, 32),
  coil(-33, 27),
  tube(
    [
      [24, -30],
      [46, -18],
      [52, 4],
    ],
    rope,
    12,
  ),
  [-30, 10, 48].map((turn) => at(52, 2, k.leaf(26, 12, weed), { rotate: turn + 90 })),
  at(-30, -36, k.leaf(30, 14, weed), { rotate: -46 }),
  at(-18, -42, k.leaf(26, 13, weed), { rotate: -8 }),
);

/** With lead in its sole, or he would be up again at once. */
const bootOf = (scale: number) =>
  at(
    0,
    0,
    [
      body(
        path('M-14 -74L18 -74C17 -52 16 -40 20 -30C38 -26 48 -18 46 -6L-18 -6C-12 -30 -12 -50 -14 -74Z'),
        leather,
        {
          on: [
            stroke(path('M-18 -50Q0 -42 24 -50'), 'straw', 5, 'base'),
            stroke(path('M-18 -34Q0 -26 26 -34'), 'straw', 5, 'base'),
          ],
        },
      ),
      body(path('M18 -26C36 -26 50 -18 47 -3L16 -3C12 -10 12 -20 18 -26Z'), brass, { gloss: true, line: 3 }),
      body(k.rect(-21, -9, 70, 13, 4), 'iron', { line: 3 }),
      band(path('M-17 -73Q2 -67 21 -73'), brass, 9),
    ],
    { scale },
  );
/**
 * The farther boot comes first, a little smaller and higher, so the nearer one overlaps it. Both
 * toes point the same way here; the cutter flips one of his.
 */
const boots = unit(shadow(8, 3, 62, 21), at(18, -8, bootOf(1.08)), at(-28, 3, bootOf(1.16)));

/** Blade of coral on a piece of driftwood; the grip's end is at (0, 0). */
const coralAxe = (h: number) =>
  at(
    0,
    0,
    [
      tube(
        [
          [0, 0],
          [3, -40],
          [-2, -80],
          [2, -112],
        ],
        'wood',
        9,
      ),
      body(
        path(
          'M-6 -104C12 -108 20 -118 34 -126C40 -108 50 -98 46 -84C52 -74 42 -62 36 -54C26 -64 14 -70 -6 -72Z',
        ),
        'coral',
        {
          on: [
            [22, -100],
            [30, -84],
            [24, -72],
          ].map(([x, y]) => flat(k.circle(x!, y!, 3.6), 'coral', 'light')),
        },
      ),
      at(-8, -88, k.coral(28, 'coral'), { rotate: -84 }),
      [-78, -88, -98].map((y) => band(k.line([-8, y], [9, y - 3]), 'straw', 7)),
    ],
    { scale: h / 126 },
  );
/**
 * The axe is drawn 126 high and scaled by h / 126, so 126 leaves it as it is and the cutter's 142
 * enlarges it about 1.13 times. A new outline needs a new divisor. It stands between the two
 * stones, one listed before it and one after.
 */
const axe = unit(
  shadow(4, 3, 50, 20),
  at(-26, 2, k.stone(44, 26, 'slate')),
  at(2, 4, coralAxe(126), { rotate: 12 }),
  at(24, 8, k.stone(34, 20, 'slate')),
  at(-38, 8, kelp(40, weed)),
);

/**
 * Bars 7 wide, 18 apart, running past the shirt on its sides so that no edge stays bare. They are
 * see-through, which makes the crossings darker, as in woven cloth.
 */
const checks = [
  k.times(7, (index) => flat(k.rect(-60 + index * 18, -110, 7, 110), 'ink', 'base', 0.42)),
  k.times(6, (index) => flat(k.rect(-70, -108 + index * 18, 140, 7), 'ink', 'base', 0.42)),
];

/** Cuts the kelp before it reaches the ships. His beard would not go into the helmet. */
export const cutter: k.Limbs = {
  shadow: { art: shadow(6, 3, 84, 26) },
  kelp: {
    on: 'body',
    at: [0, -70],
    art: [
      [-52, -34],
      [-30, -18],
      [40, 24],
      [58, 40],
    ].map(([x, turn], index) =>
      at(x! * 0.5, -6, kelp(92 - (index % 2) * 14, weed, { sway: 0.05 }), { rotate: turn! }),
    ),
  },
  body: {
    art: [
      at(-22, -1, at(0, 0, bootOf(0.52), { flip: true })),
      at(22, -1, bootOf(0.52)),
      body(
        path(
          'M-40 -82C-26 -94 26 -94 40 -82C52 -62 54 -44 46 -26C28 -14 -28 -14 -46 -26C-54 -44 -52 -62 -40 -82Z',
        ),
        shirt,
        { on: checks },
      ),
      [-1, 1].map((side) => band(k.line([side * 24, -88], [side * 20, -24]), leather, 8)),
      band(path('M-48 -32C-20 -22 20 -22 48 -32'), leather, 11),
      at(0, -25, body(k.rect(-9, -7, 18, 14, 3), brass, { line: 2.6 })),
    ],
  },
  axe: { on: 'rightArm', at: [66, -40], art: at(0, 42, coralAxe(142), { rotate: 4 }) },
  leftArm: {
    on: 'body',
    at: [-40, -76],
    art: k.arm(
      [
        [0, 0],
        [-24, 18],
        [-14, 38],
      ],
      shirt,
      'skin',
      { width: 21, cuff: 'ink' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [40, -76],
    art: k.arm(
      [
        [0, 0],
        [24, 14],
        [24, 32],
      ],
      shirt,
      'skin',
      { width: 21, cuff: 'ink' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -84],
    art: at(0, -34, [
      diversHelmet(33, [
        at(0, 4, [k.skull(32, 'skin', 'coral', false), k.brows(32, beard, 0.3), at(0, 9, k.nose(8))]),
      ]),
      body(
        path(
          'M-27 16C-18 12 -10 20 0 16C10 20 18 12 27 16C36 34 32 52 16 62C12 74 4 82 0 86C-4 82 -12 74 -16 62C-32 52 -36 34 -27 16Z',
        ),
        beard,
        {
          on: [-12, 0, 12].map((x) =>
            stroke(
              k.curve([
                [x, 26],
                [x * 1.2, 46],
                [x * 0.5, 68],
              ]),
              beard,
              3.2,
              'dark',
            ),
          ),
        },
      ),
      at(0, 26, k.smile(15, true)),
    ]),
  },
  eyes: { on: 'head', at: [0, -116], art: k.eyes(32, 'sea') },
};

/**
 * The beard is listed after the helmet and so hangs over it. The head's art is raised by 34, so
 * the eyes, which have a position of their own, must be moved along with it.
 */
export const sets = [k.family('sealumberjack', [kelpRope, boots, axe, unit(k.posed(cutter))])];
