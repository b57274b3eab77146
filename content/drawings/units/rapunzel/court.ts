/*
 * Draws the furniture of a court as fixed units built once, when the module loads: a throne with a
 * sleeping cat, two chests and a tower shop. Small pieces such as the cat, the arm and the tassel
 * are plain lists of art that the larger units place with at. Lists run from back to front, later
 * entries covering earlier ones, so their order is part of the picture. Because the constants are
 * evaluated from top to bottom, a piece must be declared above the unit that uses it. The finished
 * units leave through sets, each under its family key.
 */
import * as k from '../../kit.ts';
import { bellRoof, braid, masonry, velvet } from './parts.ts';

/**
 * Points are [x, y] with y growing downwards, so anything tall has negative y. iso turns a place
 * on the floor, u and v, and a height into such a point; the height is 0 when left out, as at the
 * foot of the carpet.
 */
const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

/** Sleeps wherever it is soft, rolled up around (0, 0). */
const cat = [
  body(k.ellipse(0, -16, 32, 20), 'slate', {
    on: [-16, -4, 8].map((x) =>
      stroke(
        k.curve([
          [x, -38],
          [x + 5, -26],
          [x + 2, -18],
        ]),
        'slate',
        4,
        'line',
      ),
    ),
  }),
  k.taper(
    [
      [28, -8],
      [18, 4],
      [-8, 6],
      [-22, 0],
    ],
    12,
    8,
    'slate',
  ),
  at(-20, -18, [
    [-1, 1].map((side) =>
      body(
        k.poly(
          [
            [side * 5, -12],
            [side * 15, -25],
            [side * 17, -6],
          ],
          2,
        ),
        'slate',
        { line: 2.8 },
      ),
    ),
    body(k.ellipse(0, 0, 18, 15), 'slate'),
    k.eyes(17, 'ink', { wide: 0.42 }).closed,
    flat(k.ellipse(0, 4, 3, 2.2), 'pink'),
  ]),
];

/**
 * Shared by the box and by the ornaments on its left wall, so that the two cannot drift apart. It
 * stands at z 28, the top of the two steps of 14 each. The golden crest begins at y -146, two
 * units inside the plate's height of 148; change h and the crest, its jewel and the heart have to
 * move too.
 */
const back = { u: 0, v: -0.36, w: 0.78, d: 0.12, h: 148, z: 28 };
/**
 * The velvet disc sits at -17, half of the arm's height of 34. With v -0.02 and depth 0.56 the arm
 * reaches back to -0.30, which is just where the front of the back plate lies (-0.36 + 0.06).
 */
const arm = (u: number) => [
  k.box({ u, v: -0.02, w: 0.13, d: 0.56, h: 34, z: 72 }, 'gold', {
    left: at(0, -17, body(k.circle(0, 0, 8), velvet, { line: 2.4 })),
  }),
];
/**
 * Stacked by height: steps to 28, seat to 68, cushion to 81, and the cat at 84. The carpet is four
 * flat pieces, light where it lies and plain where it hangs, and its edges at v 0.62 and 0.8 are
 * half the widths 1.24 and 1.6 of the steps. The arm at -0.34 comes before the seat and the one at
 * 0.34 after the cat, so the cat lies between them. Candlesticks stand at three corners; the far
 * one, behind the throne, has none.
 */
const throne = unit(
  shadow({ w: 1.62, d: 1.62 }),
  k.box({ w: 1.6, d: 1.6, h: 14 }, masonry, {
    left: k.bricks(masonry, 170, 20, 14),
    right: k.bricks(masonry, 170, 20, 14),
  }),
  k.box({ w: 1.24, d: 1.24, h: 14, z: 14 }, masonry),
  // The carpet comes down the steps.
  flat(
    k.poly([iso(-0.28, 0.62, 28), iso(0.28, 0.62, 28), iso(0.28, -0.3, 28), iso(-0.28, -0.3, 28)]),
    velvet,
    'light',
  ),
  flat(
    k.poly([iso(-0.28, 0.62, 28), iso(0.28, 0.62, 28), iso(0.28, 0.62, 14), iso(-0.28, 0.62, 14)]),
    velvet,
  ),
  flat(
    k.poly([iso(-0.28, 0.62, 14), iso(0.28, 0.62, 14), iso(0.28, 0.8, 14), iso(-0.28, 0.8, 14)]),
    velvet,
    'light',
  ),
  flat(k.poly([iso(-0.28, 0.8, 14), iso(0.28, 0.8, 14), iso(0.28, 0.8), iso(-0.28, 0.8)]), velvet),
  // Wings of gold stand behind it.
  at(...iso(-0.3, -0.4, 130), k.wings(150, 'lemon')),
  k.box(back, 'gold', {
    left: [
      body(path('M-30 -44L-30 -104C-30 -148 30 -148 30 -104L30 -44Z'), velvet, {
        on: [-14, 14].map((x) => [-64, -86, -108].map((y) => flat(k.circle(x, y, 3.6), 'gold'))),
      }),
    ],
  }),
  k.wall(back, 'left', [
    body(
      path('M-46 -146C-48 -176 -22 -172 -16 -190C-8 -206 8 -206 16 -190C22 -172 48 -176 46 -146Z'),
      'gold',
      { gloss: true },
    ),
    at(0, -172, k.cabochon(12, 14, 'teal')),
    at(-40, -164, body(k.circle(0, 0, 8), 'gold', { line: 2.8 })),
    at(40, -164, body(k.circle(0, 0, 8), 'gold', { line: 2.8 })),
    at(0, -214, k.loveHeart(14, 'red')),
  ]),
  arm(-0.34),
  k.box({ u: 0, v: 0, w: 0.58, d: 0.58, h: 40, z: 28 }, 'gold', {
    left: flat(k.rect(-24, -34, 48, 26, 4), velvet),
    right: flat(k.rect(-24, -34, 48, 26, 4), velvet),
  }),
  k.box({ u: 0, v: 0, w: 0.54, d: 0.54, h: 13, z: 68 }, velvet, { round: 8 }),
  at(...iso(0, 0.04, 84), cat),
  arm(0.34),
  [
    [-0.62, 0.62],
    [0.62, 0.62],
    [0.62, -0.62],
  ].map(([u, v]) =>
    at(...iso(u!, v!, 14), [
      k.cylinder(9, 8, 'gold'),
      at(0, -7, k.cylinder(4, 34, 'gold', { line: 2.8 })),
      at(0, -40, [
        k.cylinder(7, 14, 'cream', { line: 2.8 }),
        at(0, -18, [k.moving('light', k.glow(0, -6, 26, 'gold', 0.6)), k.moving('fire', k.flame(20))]),
      ]),
    ]),
  ),
);

/**
 * Goes into the coffer as its paint and comes back to the surface callback as an argument, so the
 * stars on it follow this one mix.
 */
const royalBlue = k.mix('blue', 'violet', 0.34);
/**
 * Here (x, y) is the middle of the knot, and the fringe hangs to 19 below it. Callers spread an
 * iso point into the two arguments.
 */
const tassel = (x: number, y: number) =>
  at(x, y, [
    body(k.circle(0, 0, 5), 'gold', { line: 2.4 }),
    body(path('M-4 3L4 3L7 19L-7 19Z'), 'gold', { line: 2.4 }),
  ]);

/** It does not walk: it is carried. */
const royalChest = unit(
  shadow({ w: 0.9, d: 0.56 }),
  tube([iso(-0.74, -0.26, 30), iso(0.74, -0.26, 30)], 'wood', 9),
  [-0.32, 0.32].map((u) =>
    [-0.2, 0.2].map((v) => at(...iso(u, v), body(k.circle(0, -5, 9), 'gold', { line: 3 }))),
  ),
  k.coffer(
    { w: 0.8, d: 0.5, h: 42, z: 10 },
    {
      paint: royalBlue,
      // Eight stars in two rows of four, measured from the middle of the lower edge. On a face 80
      // wide and 50 high the columns fall at -30, -10, 10 and 30; indices 0 to 3 lie at -15 and 4
      // to 7 at -36. Using fractions of the size lets the same callback fit faces of different
      // widths.
      surface: (paint, width, height) =>
        k.times(8, (index) =>
          at(
            -width / 2 + ((index % 4) + 0.5) * (width / 4),
            -height * (index < 4 ? 0.3 : 0.72),
            flat(k.star(0, 0, 4.6, 4, 0.45), paint, 'light'),
          ),
        ),
      rise: 34,
      lock: k.lock(30, 'gold', 'red'),
    },
  ),
  tube([iso(-0.74, 0.34, 30), iso(0.74, 0.34, 30)], 'wood', 9),
  [-0.74, 0.74].map((u) => at(...iso(u, 0.34, 30), body(k.circle(0, 0, 8), 'gold', { gloss: true }))),
  [-0.24, 0.24].map((u) => tassel(...iso(u, 0.36, 26))),
  // A cushion, and what belongs on it.
  at(2, -98, [
    body(
      path('M-36 4C-36 -14 -16 -10 0 -12C16 -10 36 -14 36 4C38 18 16 12 0 16C-16 12 -38 18 -36 4Z'),
      velvet,
    ),
    at(0, -4, [
      body(
        k.poly(
          [
            [-23, 0],
            [-28, -26],
            [-12, -14],
            [0, -33],
            [12, -14],
            [28, -26],
            [23, 0],
          ],
          3,
        ),
        'gold',
        { gloss: true },
      ),
      [-12, 0, 12].map((x) => body(k.circle(x, -6, 3.8), x ? 'water' : 'red', { line: 2 })),
    ]),
  ]),
);

/** Let down from the window on a plait. */
const towerChest = unit(
  shadow(2, 6, 62, 28),
  braid(
    [
      [-20, -112],
      [4, -96],
      [22, -112],
      [2, -128],
      [-14, -108],
      [-2, -78],
    ],
    19,
    { tied: false },
  ),
  at(0, 2, [
    tube(
      [
        [-44, -36],
        [-26, -74],
        [26, -74],
        [44, -36],
      ],
      'wood',
      9,
    ),
    at(0, -40, [
      at(-22, 2, k.gift(0.24, 'pink', 'lemon', 26)),
      at(20, 0, k.bottle(44, 'violet')),
      at(2, 6, k.fruit(14, 'red')),
      at(-36, 8, k.blossom(11, 'milk')),
      at(36, 9, k.blossom(11, 'lemon')),
    ]),
    k.basket(98, 'clay', undefined, false),
    body(
      path(
        'M-50 -45C-24 -30 24 -30 50 -45L46 -20C36 -30 30 -14 20 -20C10 -10 -4 -24 -12 -14C-24 -22 -34 -12 -46 -22Z',
      ),
      'sky',
      {
        line: 3,
        on: k.times(9, (index) =>
          flat(k.circle(-44 + index * 11, -30 + (4 - Math.abs(index - 4)) * 1.5, 3), 'milk'),
        ),
      },
    ),
  ]),
  at(0, -74, k.bow(40, 'red')),
);

/**
 * The counter board comes after the goods and hides their feet, and the awning follows to cover
 * the top of the window. The three bottles index a list of three paints, and the ! hides a miss,
 * so a fourth bottle needs a fourth paint. The rope ends at y -66, just inside the basket's
 * handle, whose top is at -40 - 28 = -68. The [0, -80] given with the load, counted from the
 * basket's origin, is (84, -120), close to the rope's upper end; move beam, rope and basket
 * together.
 */
const shop = k.scaled(
  0.9,
  unit(
    shadow(4, 8, 78, 40),
    // The foot of a tower, with goods that come from above.
    k.cylinder(58, 10, k.shade(masonry, -0.12)),
    at(0, -9, k.cylinder(50, 116, masonry, { on: at(0, 28, k.bricks(masonry, 116, 170, 16)), lid: false })),
    at(-6, -40, [
      body(path('M-34 18L-34 -36C-34 -62 34 -62 34 -36L34 18Z'), 'plum', {
        on: [
          flat(k.ellipse(0, -20, 44, 30), 'gold', 'base', 0.35),
          stroke(k.line([-40, -18], [40, -18]), 'timber', 5, 'base'),
        ],
      }),
      [-20, -4, 14].map((x, index) => at(x, -20, k.bottle(20, (['pink', 'mint', 'lemon'] as const)[index]!))),
      at(-18, 15, k.fruit(9, 'red')),
      at(2, 16, at(0, 0, k.candle(26))),
      at(20, 14, k.loveHeart(9, 'pink')),
      body(k.rect(-43, 16, 86, 15, 4), 'wood'),
    ]),
    // Striped cloth over the counter.
    at(
      -6,
      -98,
      body(
        path(
          'M-34 -10C-12 -16 12 -16 34 -10L50 18C44 26 36 26 30 20C22 28 14 28 8 21C0 28 -8 28 -14 21C-22 28 -30 28 -36 20C-42 26 -48 24 -50 18Z',
        ),
        'milk',
        {
          on: [-41, -13, 15, 43].map((x) =>
            flat(
              k.poly([
                [x * 0.66 - 5, -20],
                [x * 0.66 + 5, -20],
                [x + 8, 30],
                [x - 8, 30],
              ]),
              'pink',
            ),
          ),
        },
      ),
    ),
    at(0, -124, bellRoof(54, 92, k.mix('teal', 'sea', 0.3))),
    // The beam with its basket.
    tube(
      [
        [36, -112],
        [92, -124],
      ],
      'timber',
      9,
    ),
    stroke(k.line([84, -122], [84, -66]), 'straw', 5),
    stroke(k.line([84, -122], [84, -66]), 'straw', 2.4, 'light'),
    at(
      84,
      -40,
      k.moving(
        'load',
        [
          tube(
            [
              [-18, -14],
              [0, -28],
              [18, -14],
            ],
            'clay',
            5,
            2.2,
          ),
          at(
            0,
            4,
            k.basket(40, 'clay', [at(-6, -2, k.fruit(8, 'flame')), at(8, -2, k.fruit(8, 'lime'))], false),
          ),
        ],
        [0, -80],
      ),
    ),
    at(-62, 12, k.sack(34, 'cloth', { band: 'violet' })),
  ),
);

/**
 * k.family takes a list of drawings, hence the brackets round a single unit.
 */
export const sets = [
  k.family('rpthrone', [throne]),
  k.family('rpshopchest', [royalChest]),
  k.family('rpfreechest', [towerChest]),
  k.family('rpshop', [shop]),
];
