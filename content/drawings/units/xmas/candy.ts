/*
 * Draws sweets and hills of sugar, and exports them as two families along with three mixed
 * colours. Helpers such as the swirl, the bowl and the hill take a size and derive their curves
 * from it; the units call them with fixed numbers and add kit sweets around them. Parts are listed
 * from back to front, so a piece named early can have its foot or joint hidden by a later one. All
 * of it is computed once, at load, and each helper must be defined before the units that use it.
 */
import * as k from '../../kit.ts';
import { holly, lacquer, pair } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

export const caramel = k.mix('honey', 'copper', 0.3);
export const sugar = k.mix('pink', 'rose', 0.5);
export const peppermint = k.mix('mint', 'leaf', 0.3);

/**
 * The grains lie on the left face of the larger cube. They reach up to y -22 plus a radius of 2.6,
 * which keeps them inside its height of 28.
 */
const cube = unit(
  shadow({ w: 0.34, d: 0.34 }),
  at(
    -14,
    -4,
    k.box({ w: 0.3, d: 0.3, h: 28 }, sugar, {
      left: [
        [-8, -8],
        [6, -18],
        [-2, -22],
      ].map(([x, y]) => flat(k.circle(x!, y!, 2.6), 'milk')),
    }),
  ),
  at(24, 6, k.box({ w: 0.24, d: 0.24, h: 22 }, sugar)),
  at(2, -30, k.sparkle(12, 'milk')),
);

/**
 * One twisted end is drawn for the right and mirrored for the left. Both start at 24 from the
 * middle and come before the oval of radius 33, which hides the joints. The folds fan outwards:
 * the one for y = 10 runs from 3 at the knot to 20 at the rim.
 */
const wrapped = unit(
  shadow(2, 4, 56, 18),
  at(
    0,
    -28,
    [
      pair((side) =>
        at(
          side * 24,
          0,
          body(path('M0 -8L34 -26L28 -10L38 0L28 10L34 26L0 8Z'), lacquer, {
            on: [-10, 0, 10].map((y) => stroke(k.line([0, y * 0.3], [40, y * 2]), lacquer, 3, 'dark')),
          }),
          { flip: side < 0 },
        ),
      ),
      body(k.ellipse(0, 0, 33, 26), lacquer, {
        gloss: true,
        on: [-20, 0, 20].map((x) =>
          stroke(path(`M${x - 8} -30Q${x + 12} 0 ${x - 8} 30`), 'cream', 8, 'light'),
        ),
      }),
    ],
    { rotate: -9 },
  ),
);

const swirlOf = (r: number) => {
  // One arm of the swirl: sixteen points whose distance from the middle grows evenly while the
  // angle advances by 0.24. Over 15 steps that is 3.6 radians, a little more than half a turn.
  const spiral = (turn: number) =>
    Array.from({ length: 16 }, (_, index): k.Point => {
      const angle = turn + index * 0.24;
      // Dividing by 15 and not 16 puts the first point in the middle and the last exactly at
      // radius r.
      return [Math.cos(angle) * r * (index / 15), Math.sin(angle) * r * (index / 15)];
    });
  // Four arms start a quarter turn apart, and their stroke width follows r, so the pattern keeps
  // its proportions at other sizes.
  return body(k.circle(0, 0, r), caramel, {
    gloss: true,
    on: [0, 1, 2, 3].map((index) =>
      stroke(k.curve(spiral((index * Math.PI) / 2)), 'cream', r * 0.22, 'light'),
    ),
  });
};
/**
 * The disc reaches down to -92 + 38 = -54 and so covers the top of the stick at -64; the bow then
 * hides the place where they meet. This is a separate drawing from k.lollipop, which the sugar
 * hills use.
 */
const lollipop = unit(
  shadow(2, 4, 46, 18),
  k.drift(76, 20),
  tube(k.line([0, -6], [0, -64]), 'cream', 8),
  at(0, -92, swirlOf(38)),
  at(0, -50, k.bow(36, lacquer)),
);

/** Lies where it fell. */
const cane = unit(
  shadow(0, 4, 72, 22),
  at(44, 8, [
    k.candyCane(
      [
        [0, 0],
        [-40, -14],
        [-78, -30],
        [-104, -46],
        [-112, -66],
        [-98, -82],
        [-78, -76],
      ],
      24,
    ),
    at(-42, -14, [at(0, 0, holly(34), { rotate: 20 }), at(0, 8, k.bow(40, peppermint), { rotate: 20 })]),
  ]),
);

/**
 * Rows go from the bottom up, and later sweets overlap earlier ones. With radius 14 the highest
 * reach -90, under the glass rim at -96. The const assertion keeps the colour names as literals,
 * so that they still fit the paint type.
 */
const jarGoods = [
  [-24, -14, 'lime'],
  [0, -12, 'pink'],
  [24, -14, 'lemon'],
  [-14, -36, 'sky'],
  [12, -36, 'flame'],
  [-24, -56, 'pink'],
  [2, -58, 'lime'],
  [24, -54, 'red'],
  [-8, -76, 'lemon'],
  [16, -76, 'violet'],
] as const;
/**
 * The sweets are passed as the glass body's own decoration, not as parts beside it. The lid spans
 * -112 to -92 and so overlaps the rim by 4; the label comes last, in front of the sweets.
 */
const jar = unit(
  shadow(2, 4, 58, 24),
  body(
    path('M-44 -4C-54 -20 -54 -80 -36 -96L36 -96C54 -80 54 -20 44 -4C26 8 -26 8 -44 -4Z'),
    k.mix('ice', 'cream', 0.4),
    {
      gloss: true,
      on: jarGoods.map(([x, y, paint]) => body(k.circle(x, y, 14), paint, { line: 2.6, gloss: true })),
    },
  ),
  k.highlight(
    [
      [-38, -76],
      [-42, -50],
      [-40, -28],
    ],
    6,
    0.8,
  ),
  k.moving(
    'lid',
    [body(k.rect(-42, -112, 84, 20, 8), lacquer), body(k.circle(0, -120, 10), 'gold', { gloss: true })],
    [0, -100],
  ),
  body(k.ellipse(0, -44, 25, 17), 'cream', { line: 3 }),
  at(0, -44, k.loveHeart(10, lacquer)),
);

/**
 * The rim lies at y and the bowl hangs below it. The filling takes only 0.86 of the radius, so a
 * ring of the lighter paint stays visible: 44.7 of 52 for the largest bowl.
 */
const bowlOf = (r: number, y: number, paint: k.Paint) => [
  body(
    path(
      `M${-r} ${y}C${-r * 0.8} ${y + r * 0.5} ${r * 0.8} ${y + r * 0.5} ${r} ${y}C${r * 0.6} ${y + r * 0.16} ${-r * 0.6} ${y + r * 0.16} ${-r} ${y}Z`,
    ),
    paint,
  ),
  body(k.ellipse(0, y, r, r * 0.28), k.shade(paint, 0.2), { line: 3 }),
  flat(k.ellipse(0, y + 1, r * 0.86, r * 0.2), 'umber'),
];
/**
 * Five streams start just below y, and every second one ends 8 higher. For radius 48 at -62 with a
 * drop of 38 the sides end at -24 and -32 in turn, before the rounded tip.
 */
const falls = (r: number, y: number, drop: number) =>
  [-0.86, -0.5, -0.1, 0.34, 0.76].map((x, index) =>
    body(
      path(
        `M${x * r - 9} ${y + r * 0.14}L${x * r + 9} ${y + r * 0.14}L${x * r + 7} ${y + drop - (index % 2) * 8}Q${x * r} ${y + drop + 10 - (index % 2) * 8} ${x * r - 7} ${y + drop - (index % 2) * 8}Z`,
      ),
      'umber',
      { line: 2.6, depth: 2 },
    ),
  );
/**
 * Built from the lowest tier up. Streams come before their own bowl, which covers their heads, but
 * after the bowl beneath, so they fall in front of it. Their radius is 4 less than the bowl's. The
 * drops fit the spacing: -104 + 38 = -66 ends close to the bowl at -62. The dots on the base sink
 * from y 6 at the sides to 22 in the middle, following its round front.
 */
const fountain = unit(
  shadow(2, 8, 80, 36),
  k.cylinder(70, 20, lacquer, {
    lid: sugar,
    on: k.times(9, (index) => flat(k.circle((index - 4) * 17, 22 - Math.abs(index - 4) * 4, 5), 'cream')),
  }),
  flat(k.ellipse(0, -20, 58, 32), 'umber'),
  k.candyCane(
    [
      [0, -20],
      [0, -160],
    ],
    18,
  ),
  falls(48, -62, 38),
  bowlOf(52, -62, caramel),
  falls(33, -104, 38),
  bowlOf(37, -104, sugar),
  falls(20, -140, 32),
  bowlOf(24, -140, caramel),
  at(0, -162, k.strawberry(17)),
  at(-60, -6, k.candy(15, 'lime', 'milk'), { rotate: 20 }),
  at(56, 2, k.candy(15, 'pink', 'milk'), { rotate: -24 }),
  at(-24, 20, k.marshmallows(34)),
);

// It snows sugar there.

const sparkleOn = (places: readonly (readonly [number, number])[]) =>
  places.map(([x, y], index) => at(x, y, k.sparkle(index % 2 ? 8 : 11, 'milk')));
/**
 * Slopes and summit follow the height, but the bulge of the foot follows the width alone, so a
 * taller hill keeps its footing. The two dark creases are fractions of the same sizes and move
 * along.
 */
const hill = (width: number, height: number) =>
  body(
    path(
      `M${-width / 2} 4C${-width * 0.46} ${-height * 0.4} ${-width * 0.3} ${-height * 0.5} ${-width * 0.2} ${-height * 0.86}C${-width * 0.1} ${-height * 1.1} ${width * 0.1} ${-height * 1.1} ${width * 0.16} ${-height * 0.76}C${width * 0.24} ${-height * 0.5} ${width * 0.44} ${-height * 0.5} ${width / 2} 4C${width * 0.3} ${width * 0.16} ${-width * 0.3} ${width * 0.16} ${-width / 2} 4Z`,
    ),
    sugar,
    {
      on: [
        stroke(
          path(
            `M${-width * 0.3} ${-height * 0.2}Q${-width * 0.1} ${-height * 0.5} ${width * 0.06} ${-height * 0.3}`,
          ),
          sugar,
          4,
          'dark',
        ),
        stroke(
          path(`M0 ${-height * 0.7}Q${width * 0.1} ${-height * 0.6} ${width * 0.12} ${-height * 0.44}`),
          sugar,
          4,
          'dark',
        ),
      ],
    },
  );
const mound = unit(
  shadow(2, 4, 52, 20),
  hill(96, 46),
  sparkleOn([
    [-18, -30],
    [20, -12],
  ]),
  at(34, 8, k.candy(9, 'lime', 'milk')),
);
/**
 * The lollipop comes before the hill, which hides the lower end of its stick; the cane and the
 * loose sweet come after and stand in front.
 */
const drift = unit(
  shadow(2, 4, 72, 28),
  at(30, -50, k.lollipop(66, 'lemon', 'milk'), { rotate: 16 }),
  hill(136, 74),
  at(
    -38,
    -16,
    k.candyCane(
      [
        [0, 10],
        [0, -34],
        [4, -48],
        [16, -52],
        [26, -44],
      ],
      12,
    ),
    { rotate: -12 },
  ),
  sparkleOn([
    [-10, -58],
    [34, -22],
    [-52, -8],
  ]),
  at(10, 8, k.candy(13, 'sky', 'milk'), { rotate: 16 }),
);
/**
 * The drips go under the glossy cap, so their upper ends are hidden. The cap peaks at -112 - 30 =
 * -142, and the fruit at -146 rests on it. A new hill height means moving all three.
 */
const mountain = unit(
  shadow(2, 6, 86, 38),
  at(50, -64, k.lollipop(92, 'lime', 'milk'), { rotate: 20 }),
  at(-44, -70, k.lollipop(84, 'flame', 'milk'), { rotate: -18 }),
  hill(170, 128),
  at(-4, -112, [
    k.drips(70, 30, 'umber', 5, 5),
    body(path('M-36 4C-30 -24 -10 -30 0 -30C14 -30 30 -20 36 4C16 14 -16 14 -36 4Z'), 'umber', {
      gloss: true,
    }),
  ]),
  at(0, -146, k.fruit(12, 'red')),
  at(
    44,
    -14,
    k.candyCane(
      [
        [0, 10],
        [0, -44],
        [4, -60],
        [18, -66],
        [30, -56],
      ],
      14,
    ),
    { rotate: 12 },
  ),
  at(-46, 4, k.candy(16, 'sky', 'milk'), { rotate: -20 }),
  at(6, 18, k.candy(14, 'lemon', 'milk'), { rotate: 14 }),
  sparkleOn([
    [-40, -50],
    [30, -60],
    [-66, -12],
  ]),
);

/**
 * Only the cane gets spacing of its own, applied around the already scaled drawing.
 */
export const sets = [
  k.family('xmcandy', [cube, wrapped, lollipop, k.spaced(0.5, 0.44, k.scaled(0.86, cane)), jar, fountain]),
  k.family('xmcandysource', [mound, drift, mountain]),
];
