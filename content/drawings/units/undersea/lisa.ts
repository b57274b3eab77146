/*
 * Draws a diving mask on its own and a diver who wears one, and hands both over as one family.
 * They share the shapes of the pane and the snorkel, so a change to either shows in both pictures.
 * The diver is a record of limbs that refer to one another by key, as the eyes do to 'head', so a
 * renamed key must be changed in those strings too. Negative y is up, and later pieces in a list
 * are painted over earlier ones.
 */
import * as k from '../../kit.ts';
import { bubbles, flipper } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Legs, torso and both sleeves are separate shapes and take this one paint, so that no change of
 * colour shows where they meet.
 */
const suit = k.mix('berry', 'pink', 0.35);
const trim = 'lemon';
const strap = k.mix('ink', 'berry', 0.5);
const hair = k.mix('flame', 'copper', 0.4);

/**
 * Mirrored about x = 0, with the lower edge rising from y 20 to y 6 in the middle, where the nose
 * goes. Keep it centred: the lying mask draws it a second time at 0.8 of its width for the glass,
 * and 40 × 0.8 = 32 leaves a frame 8 wide at either side.
 */
const pane = path(
  'M-40 -12C-40 -25 -28 -27 0 -27C28 -27 40 -25 40 -12C41 14 28 23 16 20C10 18 8 6 0 6C-8 6 -10 18 -16 20C-28 23 -41 14 -40 -12Z',
);
/** Worn so that the eyes are seen through it; 80 wide. */
const glass = [
  flat(pane, 'ice', 'light', 0.28),
  band(pane, trim, 9),
  k.highlight(
    [
      [-29, 2],
      [-18, -17],
    ],
    4.6,
    0.9,
  ),
];
const snorkel = tube(
  [
    [0, 0],
    [14, 4],
    [18, -12],
    [18, -74],
  ],
  trim,
  9,
);
/**
 * Spans x 12 to 24 and y -86 to -66, so it is centred on the tube's x of 18 and overlaps its end
 * at -74 by 8. It has to follow if the tube's last point moves.
 */
const snorkelTip = body(k.rect(12, -86, 12, 20, 4), 'coral', { line: 2.8 });

/**
 * The strap is one path stroked twice, 9 wide and then 4.4, which leaves an edge of 2.3 along both
 * sides; change both paths together. The snorkel comes before the frame so that the frame lies
 * over the place where it starts.
 */
const mask = unit(
  shadow(4, 3, 56, 19),
  stroke(path('M-36 -34C-30 -66 44 -70 38 -34'), strap, 9),
  stroke(path('M-36 -34C-30 -66 44 -70 38 -34'), strap, 4.4, 'base'),
  at(34, -12, [snorkel, snorkelTip], { rotate: 16 }),
  at(0, -25, [
    body(pane, trim),
    at(0, -2, body(pane, 'water', { gloss: true, line: 3.6 }), { scale: [0.8, 0.74] }),
  ]),
);

/** Under water hair goes its own ways. */
const ponytail = body(
  path(
    'M-6 -4C6 -26 26 -26 34 -44C40 -58 34 -70 46 -80C48 -66 58 -62 62 -48C68 -62 66 -70 74 -76C80 -50 76 -22 54 -8C38 4 14 10 2 8Z',
  ),
  hair,
  {
    on: [
      stroke(path('M4 0C30 -10 44 -30 48 -66'), hair, 3.4, 'dark'),
      stroke(path('M10 4C46 -4 64 -30 70 -60'), hair, 3.4, 'dark'),
    ],
  },
);

/** Takes pictures of everybody down there, and waves first. */
export const diver: k.Limbs = {
  shadow: { art: shadow(6, 3, 70, 22) },
  ponytail: { on: 'head', at: [22, -150], art: ponytail },
  body: {
    art: [
      at(-15, -6, flipper(48, trim)),
      at(15, -4, at(0, 0, flipper(46, trim), { flip: true })),
      [-1, 1].map((side) =>
        tube(
          [
            [side * 9, -40],
            [side * 14, -22],
            [side * 13, -8],
          ],
          suit,
          17,
        ),
      ),
      body(
        path(
          'M-19 -88C-8 -94 8 -94 19 -88C22 -72 15 -62 17 -52C26 -42 24 -30 18 -28C8 -22 -8 -22 -18 -28C-24 -30 -26 -42 -17 -52C-15 -62 -22 -72 -19 -88Z',
        ),
        suit,
        {
          on: [
            [-1, 1].map((side) =>
              stroke(
                path(
                  `M${side * 20} -92C${side * 15} -74 ${side * 8} -62 ${side * 13} -50C${side * 18} -42 ${side * 18} -34 ${side * 15} -26`,
                ),
                trim,
                5.4,
                'base',
              ),
            ),
            stroke(k.line([0, -92], [0, -56]), 'silver', 3, 'base'),
          ],
        },
      ),
      band(path('M-18 -50C-8 -45 8 -45 18 -50'), strap, 8),
      at(0, -46, body(k.rect(-6, -5, 12, 10, 2), trim, { line: 2.4 })),
    ],
  },
  rightArm: {
    on: 'body',
    at: [18, -82],
    art: k.arm(
      [
        [0, 0],
        [22, -2],
        [36, -24],
      ],
      suit,
      'skin',
      { width: 13, cuff: trim },
    ),
  },
  leftArm: {
    on: 'body',
    at: [-18, -82],
    art: [
      k.arm(
        [
          [0, 0],
          [-18, 18],
          [-32, 14],
        ],
        suit,
        'skin',
        { width: 13, cuff: trim },
      ),
      at(-44, 12, [
        body(k.rect(-17, -13, 34, 27, 6), 'teal'),
        body(k.rect(-10, -19, 12, 8, 2), 'coral', { line: 2.4 }),
        body(k.circle(-1, 1, 9.5), 'silver', { line: 2.8 }),
        flat(k.circle(-1, 1, 5.4), 'night'),
        flat(k.circle(-3, -1, 2), 'milk', 'shine'),
      ]),
    ],
  },
  head: {
    on: 'body',
    at: [0, -88],
    art: at(0, -38, [
      body(path('M-45 12C-56 -40 -28 -52 2 -52C36 -52 54 -34 46 14C40 26 -38 26 -45 12Z'), hair),
      k.skull(43),
      at(0, 23, k.smile(17, true)),
      body(
        path(
          'M-44 0C-50 -30 -30 -50 2 -50C34 -50 50 -32 45 0C40 -16 34 -24 22 -30C6 -18 -20 -16 -34 -22C-40 -16 -42 -8 -44 0Z',
        ),
        hair,
        {
          line: 3,
          on: stroke(path('M-30 -30C-14 -26 8 -28 22 -38'), hair, 3, 'dark'),
        },
      ),
    ]),
  },
  eyes: { on: 'head', at: [0, -126], art: k.eyes(43, 'leaf', { lashes: true }) },
  mask: {
    on: 'head',
    at: [0, -124],
    art: [at(30, 16, at(0, 0, [snorkel, snorkelTip], { scale: 0.84 })), at(0, 1, glass, { scale: 0.95 })],
  },
  air: { at: [54, -206], art: bubbles([0, 0, 6], [12, -14, 4]) },
};

/**
 * The diver is posed into a single picture before it can become a unit. Its numbers hang together:
 * the head is at y -88 with the skull 38 higher, and that sum is the -126 of the eyes. If the head
 * moves, the eyes, mask and ponytail need the same shift.
 */
export const sets = [k.family('sealisa', [mask, unit(k.posed(diver))])];
