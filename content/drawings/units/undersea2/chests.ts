/*
 * Builds four families of containers as the module loads, three sizes in each, and gathers them in
 * `sets`. Each chest hands `k.coffer` a block size and paints, and the patterned ones also a
 * surface function that takes a paint, a width and a height and returns the pattern. The pieces of
 * a `unit` are painted in list order, so what follows the coffer lies over it and what precedes it
 * is partly hidden. Helpers and mixed paints have to stand above the arrays that use them, because
 * those arrays are evaluated at once.
 */
import * as k from '../../kit.ts';
import { eye, kelp, pearl, weed } from '../undersea/parts.ts';
import { hide, tartan } from './monsters.ts';
import { rosy, shrimp } from './shrimps.ts';

const { at, body, flat, iso, path, shadow, stroke, unit } = k;

/**
 * `w` and `d` are on another scale than `h`: `crest` multiplies `d` by 74 before adding it to `h`,
 * which it uses as it is.
 */
const small = { w: 0.46, d: 0.36, h: 30 };
const middle = { w: 0.6, d: 0.44, h: 40 };
const large = { w: 0.76, d: 0.54, h: 48 };
/**
 * Point on top of a closed chest, found by adding the depth to the height, since a deeper chest
 * has a higher lid. For `large` that is 48 + 0.54 * 74 = 87.96; a negative `lift` sinks the point,
 * so -4 gives 83.96 and things set there seem to rest in the lid instead of floating on it.
 */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, block.h + block.d * 74 + lift);

// Wrapped in the colours of a clan that has one member.

const plaid = (_: k.Paint, width: number, height: number) => at(0, 6, tartan(width * 1.2, height + 20, 14));
/**
 * Neck and head looking left, with (x, y) at the foot of the neck. All offsets grow with `s`, but
 * things set on the head do not follow: at (-66, 6) and size 1.7 the head is centred at y = 6 -
 * 71.4 = -65.4 and ends near -86, which is why the crown of the largest chest is placed by hand at
 * -82.
 */
const peep = (x: number, y: number, s: number) =>
  at(x, y, [
    k.flesh(
      [
        [0, 0, 16 * s],
        [5 * s, -18 * s, 14 * s],
        [0, -36 * s, 13 * s],
      ],
      hide,
    ),
    body(k.ellipse(-8 * s, -42 * s, 19 * s, 12 * s), hide, { gloss: true }),
    at(-4 * s, -47 * s, eye(6 * s, 'honey', -0.4)),
  ]);
/**
 * Tails come before the coffer so that their roots vanish behind it. The middle chest has its neck
 * behind the box too, while the largest paints it last, in front.
 */
const monster = [
  unit(
    shadow(0, 3, 48, 20),
    k.coffer(small, {
      body: 'drum',
      paint: 'red',
      metal: 'gold',
      surface: plaid,
      lidPaint: hide,
      lock: k.lock(15, 'gold', 'lime'),
    }),
    at(0, -56, k.bow(30, 'lemon')),
  ),
  unit(
    shadow(0, 5, 66, 26),
    k.flesh(
      [
        [44, -6, 16],
        [62, -4, 14],
        [70, -22, 9],
      ],
      hide,
    ),
    at(72, -26, body(k.petal(20, 18, 0.4), hide, { line: 2.8 }), { rotate: 20 }),
    peep(-52, 2, 1.16),
    k.coffer(middle, {
      paint: 'red',
      metal: 'gold',
      surface: plaid,
      lidPaint: hide,
      lock: k.lock(20, 'gold', 'lime'),
    }),
  ),
  unit(
    shadow(0, 6, 80, 32),
    k.flesh(
      [
        [56, -10, 22],
        [78, -6, 18],
        [86, -30, 12],
      ],
      hide,
    ),
    at(88, -34, body(k.petal(27, 24, 0.4), hide, { line: 2.8 }), { rotate: 20 }),
    k.coffer(large, {
      paint: 'red',
      metal: 'gold',
      surface: plaid,
      lidPaint: hide,
      lock: k.lock(26, 'gold', 'lime'),
    }),
    k.thorns(
      [
        [crest(large)[0] - 34, crest(large)[1] - 12],
        [crest(large)[0], crest(large)[1] + 4],
        [crest(large)[0] + 34, crest(large)[1] + 26],
      ],
      21,
      'lime',
      5,
    ),
    peep(-66, 6, 1.7),
    at(-78, -82, at(0, 0, k.hats.crown(13, 'gold', 'red'))),
  ),
];

// Shells with a lid; they walk home when empty.

const skin = k.mix('lime', 'leaf', 0.3);
/**
 * Rows of six-cornered plates, counted upwards from the bottom edge. Odd rows shift by 10, about
 * half the column step of 21, to give the honeycomb. The extra row and column cover what the
 * rounding and the shift would leave bare: a width of 60 gives four columns, at -30, -9, 12 and
 * 33.
 */
const hex = (paint: k.Paint, width: number, height: number) =>
  k.times(Math.ceil(height / 17) + 1, (row) =>
    k.times(Math.ceil(width / 21) + 1, (column) =>
      flat(
        k.poly(k.around(6, -width / 2 + column * 21 + (row % 2) * 10, -row * 17 - 2, 9), 2),
        paint,
        'light',
        0.9,
      ),
    ),
  );
/**
 * Goes before the coffer in each turtle, so the shell lies over the feet. At 1.5 they are centred
 * at -57 and 57.
 */
const feet = (s: number) =>
  [-1, 1].map((side) => body(k.ellipse(side * 38 * s, -2 * s, 17 * s, 11 * s), skin));
/**
 * The eyes sit at -11 and 5 rather than evenly about the middle, and the smile is moved left by
 * the same 3, which turns the face to the left.
 */
const face = (x: number, y: number, s: number) =>
  at(x, y, [
    body(k.ellipse(0, 0, 23 * s, 20 * s), skin, { gloss: true }),
    [-1, 1].map((side) => at((side * 8 - 3) * s, -5 * s, eye(6.6 * s, 'umber', -0.3))),
    at(-3 * s, 8 * s, k.smile(12 * s)),
  ]);
const amber = k.mix('umber', 'honey', 0.4);
const turtles = [
  unit(
    shadow(0, 3, 50, 20),
    feet(0.8),
    k.coffer(small, { body: 'shell', paint: amber, lidPaint: amber, metal: 'gold', lock: '' }),
    face(-42, -26, 0.8),
  ),
  unit(
    shadow(0, 5, 64, 26),
    feet(1.16),
    k.coffer(middle, {
      paint: amber,
      lidPaint: 'leaf',
      surface: hex,
      metal: 'gold',
      lock: k.lock(20, 'gold', 'coral'),
    }),
    face(-56, -34, 1),
  ),
  unit(
    shadow(0, 6, 80, 32),
    feet(1.5),
    k.coffer(large, {
      paint: amber,
      lidPaint: k.mix('teal', 'sea', 0.4),
      surface: hex,
      metal: 'gold',
      lock: k.lock(25, 'gold', 'coral'),
    }),
    at(...crest(large, -4), [at(-18, -6, k.coral(36, 'coral')), at(20, 8, k.coral(30, 'pink')), pearl(13)]),
    face(-72, -44, 1.3),
    at(-74, -60, at(0, 0, k.hats.crown(14, 'gold', 'teal'))),
  ),
];

// Shrimps pack well: every belt has its hole.

const feeler = (x: number, y: number, s: number) =>
  [-1, 1].map((side) =>
    stroke(
      path(
        `M${x + side * 5} ${y}C${x + side * 14 * s} ${y - 26 * s} ${x + side * 34 * s} ${y - 30 * s} ${x + side * 44 * s} ${y - 12 * s}`,
      ),
      rosy,
      4,
    ),
  );
/**
 * Each stripe runs from -width to width, twice the width asked for, so its ends stay outside the
 * sides. The control point hangs 8 lower, which makes the middle sag by 4. A thin light line
 * follows 3 below as a shine. Two spare rows carry the pattern past the top: a height of 48 gives
 * six rows, the last at -65.
 */
const stripes = (paint: k.Paint, width: number, height: number) =>
  k.times(Math.ceil(height / 13) + 2, (row) => [
    stroke(path(`M${-width} ${-row * 13}Q0 ${-row * 13 + 8} ${width} ${-row * 13}`), paint, 4),
    stroke(
      path(`M${-width} ${-row * 13 + 3}Q0 ${-row * 13 + 11} ${width} ${-row * 13 + 3}`),
      paint,
      2.4,
      'light',
    ),
  ]);
/**
 * Feelers go behind the shell and eyes in front of it. The middle one copies `middle` with a
 * smaller depth, which leaves the shared size untouched for the other families. On the largest the
 * crown stands at a height of 92, a little above the 48 + 0.5 * 74 = 85 of its block, and has to
 * be moved by hand if that block changes.
 */
const shrimps = [
  unit(
    shadow(0, 3, 46, 19),
    feeler(0, -58, 0.8),
    k.coffer(small, { body: 'egg', paint: rosy, metal: 'cream', surface: stripes, lock: '' }),
    [-1, 1].map((side) => at(side * 9, -50, eye(7, 'ink', -side * 0.3))),
  ),
  unit(
    shadow(0, 5, 66, 25),
    at(
      46,
      -30,
      [-26, 0, 26].map((turn) =>
        at(0, 0, body(k.petal(32, 18, 0.3), rosy, { line: 2.8 }), { rotate: 84 + turn }),
      ),
    ),
    feeler(-42, -72, 1.1),
    k.coffer(
      { ...middle, d: 0.42 },
      { body: 'barrel', paint: rosy, metal: 'cream', surface: stripes, lock: k.lock(18, 'gold', 'sea') },
    ),
    [-1, 1].map((side) => at(-44 + side * 9, -70 + side * 3, eye(7.6, 'ink', -0.3))),
  ),
  unit(
    shadow(0, 6, 78, 32),
    at(66, 4, shrimp(0.92, { paint: 'red', rings: 'milk' })),
    at(-62, 2, at(0, 0, shrimp(0.92, { paint: 'red', rings: 'milk' }), { flip: true })),
    k.coffer(
      { w: 0.68, d: 0.5, h: 48 },
      { paint: rosy, lidPaint: 'pink', metal: 'gold', surface: stripes, lock: k.lock(25, 'gold', 'sea') },
    ),
    at(...iso(0, 0, 92), at(0, 0, k.hats.crown(20, 'gold', 'sea'))),
  ),
];

// Sacks of sailcloth; the weeds that tie them are still growing.

const canvas = k.mix('sand', 'cream', 0.3);
/**
 * The three stitches run from -11 to -6 and so cross the upper edge of the cloth at -8. Cloth and
 * stitches are turned together by 12 degrees.
 */
const patch = (x: number, y: number, paint: k.Paint) =>
  at(
    x,
    y,
    [
      body(k.rect(-9, -8, 19, 17, 3), paint, { line: 2.8 }),
      [-6, 0, 6].map((dx) => stroke(k.line([dx, -11], [dx, -6]), 'umber', 2.2)),
    ],
    { rotate: 12 },
  );
/**
 * The points given to `k.opening` are written out for each sack and spread with its size: 20, 27
 * and 38 to either side. Change them together with the number given to `k.sack`.
 */
const sacks = [
  unit(
    shadow(0, 3, 44, 18),
    k.sack(58, canvas, { band: 'teal', on: at(0, 0, k.scallop(10, 'coral', false)) }),
    at(22, 4, k.scallop(10, 'lemon', false)),
    k.opening([-20, -40], [0, -36], [20, -40]),
  ),
  unit(
    shadow(0, 4, 58, 23),
    at(38, -4, kelp(54, weed), { rotate: 16 }),
    k.sack(86, canvas, {
      band: 'coral',
      filling: [at(-12, -4, k.starfish(15, 'flame')), at(12, -6, k.scallop(15, 'pink', false)), pearl(9)],
    }),
    patch(-20, -24, 'sea'),
    at(-36, 6, k.coinStack(2, 13)),
    k.opening([-27, -62], [0, -54], [27, -62]),
  ),
  unit(
    shadow(0, 6, 76, 30),
    at(-56, 2, k.sack(58, 'rose', { band: 'violet' })),
    k.sack(126, canvas, {
      band: 'gold',
      filling: [
        at(-24, 0, k.coinHeap(40)),
        at(22, -2, k.gem(16, 'red')),
        at(0, -12, k.starfish(20, 'lemon')),
        at(-22, -18, pearl(12)),
        at(30, -22, k.gem(11, 'teal')),
      ],
    }),
    patch(26, -32, 'coral'),
    patch(-26, -46, 'teal'),
    at(0, -48, at(0, -14, at(0, 0, k.anchor(34, 'sea', false)))),
    at(48, 12, k.coinHeap(42)),
    k.opening([-38, -92], [0, -80], [38, -92]),
  ),
];

/**
 * Each list runs from the smallest container to the largest, and its order is passed on to
 * `k.family` as it stands.
 */
export const sets = [
  k.family('sealochnesschest', monster),
  k.family('seaturtlechest', turtles),
  k.family('seashrimpschest', shrimps),
  k.family('seasack', sacks),
];
