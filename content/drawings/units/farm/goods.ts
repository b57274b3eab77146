/*
 * Builds a table from item code to finished drawing, once, while the module loads. The longer
 * drawings are constants made beforehand; carrot and ore are functions because the table and other
 * modules need them in several sizes. The three animal heads go on the feed sacks, whose fillings
 * are small versions of the food itself. The wares and dishes are spread in last, so a code
 * repeated there replaces the one above it, and dishes receives a carrot of 44 and the finished
 * cheese, which must therefore exist by then.
 */
import * as k from '../../kit.ts';
import { dishes } from './dishes.ts';
import { wares } from './wares.ts';

const { at, body, flat, iso, path, stroke } = k;

/** Root and leaves from its tip at (0, 0) upwards. */
export const carrot = (height = 60): string => {
  // About half the greatest width of the root, since the curve stays inside its control points at
  // 1.7 w: a height of 60 gives w = 12 and a root some 22 wide.
  const w = height * 0.2;
  // Root and leaves share the height. At 60 the root ends at -37.2, and leaves of 26.4 starting 4
  // lower, at -33.2, bring the whole to about 60.
  const top = -height * 0.62;
  // The leaves come first so that the root covers their lower ends. The grooves alternate between
  // the left and right side and reach out to 1.4 w, past the root's edge, so they rely on being
  // drawn as marks on the body.
  return k.art(
    at(0, top + 4, k.leaves(5, height * 0.44, 90)),
    body(
      path(
        `M0 0C${-w * 0.7} ${top * 0.3} ${-w * 1.7} ${top} 0 ${top}C${w * 1.7} ${top} ${w * 0.7} ${top * 0.3} 0 0Z`,
      ),
      'flame',
      {
        gloss: true,
        on: [0.36, 0.58, 0.78].map((part, index) =>
          stroke(
            k.line([index % 2 ? 0 : -w * 1.4, top * part], [index % 2 ? w * 1.4 : -w * 0.2, top * part - 2]),
            'flame',
            2.6,
          ),
        ),
      },
    ),
  );
};

// Who shall eat it looks from the sack; what he likes looks out of it.

const eyes = (x: number, y: number) =>
  [-1, 1].map((side) => flat(k.ellipse(side * x, y, 1.9, 2.4), 'ink', 'line'));
/**
 * Like the other two heads it is centred near (0, 0), so feed can place them alike. The comb goes
 * under the head, its outer circles at -10.5 and the middle one at -12.
 */
const hen = [
  [-5, 0, 5].map((x) => body(k.circle(x, -12 + Math.abs(x) * 0.3, 4), 'red', { line: 2 })),
  body(k.circle(0, 0, 11.5), 'milk', { line: 2.6 }),
  eyes(5.4, -2),
  body(
    k.poly(
      [
        [-4.5, 1],
        [4.5, 1],
        [0, 8],
      ],
      1,
    ),
    'gold',
    { line: 2 },
  ),
];
/**
 * The ink patch lies over the place of the right eye, which is why that eye is milk and the left
 * one ink. Move the patch and the eye colours have to be thought over again.
 */
const cow = [
  [-1, 1].map((side) => [
    body(path(`M${side * 6} -9Q${side * 13} -12 ${side * 11} -18Q${side * 5} -15 ${side * 3} -10Z`), 'sand', {
      line: 2,
    }),
    body(k.ellipse(side * 13, -4, 5.5, 3.4), 'ink', { line: 2 }),
  ]),
  body(k.ellipse(0, 0, 10.5, 12), 'milk', { line: 2.6, on: flat(k.ellipse(7, -6, 7, 8), 'ink') }),
  flat(k.ellipse(4.6, -3, 1.9, 2.4), 'milk'),
  flat(k.ellipse(-4.6, -3, 1.9, 2.4), 'ink', 'line'),
  body(k.ellipse(0, 8, 10, 6), 'rose', { line: 2.4 }),
  [-3.4, 3.4].map((x) => flat(k.ellipse(x, 8, 1.4, 1.8), 'rose', 'line')),
];
/**
 * Ink eyes would be lost on the slate face, so milk circles of radius 2 go under pupils of radius
 * 1, set 0.4 lower to stay inside them.
 */
const sheep = [
  body(k.cloud(0, -2, 14, 13, 9, 0.2), 'milk', { line: 2.6 }),
  [-1, 1].map((side) => body(k.ellipse(side * 11, 1, 5, 3), 'slate', { line: 2 })),
  body(k.ellipse(0, 3, 8, 9.5), 'slate', { line: 2.4 }),
  [-1, 1].map((side) => flat(k.circle(side * 3.4, 1, 2), 'milk')),
  [-1, 1].map((side) => flat(k.circle(side * 3.4, 1.4, 1), 'ink', 'line')),
];

/**
 * The sack is 64 for the three feeds; colour, head and filling tell them apart. The filling is
 * passed on unchanged, so its coordinates are those of the sack's opening.
 */
const feed = (paint: k.Paint, eater: k.Art, filling: k.Art) =>
  k.art(k.sack(64, paint, { filling, on: at(0, 2, eater) }));

const loaf = k.art(
  body(path('M-34 -4C-40 -30 -20 -36 0 -36C20 -36 40 -30 34 -4C22 6 -22 6 -34 -4Z'), 'tan', {
    gloss: true,
    on: [-18, 0, 18].map((x) => stroke(k.line([x - 6, -38], [x + 7, -14]), 'parchment', 6, 'light')),
  }),
);

/**
 * The topping's ellipse is smaller and its middle 2 higher than the dough's. That leaves a rim of
 * 4 at the back (-32 to -28) and 8 at the front (4 to 12), which gives the crust its thickness.
 */
const pizza = k.art(
  body(k.ellipse(0, -10, 38, 22), 'tan'),
  body(k.ellipse(0, -12, 30, 16), 'lemon', { line: 2.6 }),
  [
    [-14, -14],
    [6, -20],
    [16, -10],
    [-2, -5],
  ].map(([x, y]) => body(k.ellipse(x!, y!, 6.5, 4.4), 'red', { line: 2 })),
  [
    [-4, -13],
    [-20, -7],
    [18, -18],
  ].map(([x, y]) => flat(k.ellipse(x!, y!, 4, 2.4), 'leaf')),
);

/**
 * Drawn around its own middle and then raised by its radius of 28, so the lowest point touches the
 * ground at y = 0.
 */
const biscuit = at(
  0,
  -28,
  body(k.circle(0, 0, 28), 'clay', {
    on: [
      [-12, -10],
      [8, -15],
      [14, 4],
      [-4, 6],
      [-15, 10],
      [4, 18],
    ].map(([x, y]) => flat(k.circle(x!, y!, 4.6), 'timber', 'dark')),
  }),
);

const cheese = k.art(
  body(
    k.poly(
      [
        [-36, -24],
        [14, -46],
        [36, -28],
        [36, -4],
        [-36, 2],
      ],
      4,
    ),
    'gold',
  ),
  flat(
    k.poly(
      [
        [-31, -24],
        [14, -42],
        [32, -28],
      ],
      3,
    ),
    'lemon',
    'light',
  ),
  [
    [-16, -11, 7],
    [10, -14, 5.5],
    [24, -12, 4],
  ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.84), 'honey', 'dark')),
);

const butter = at(0, -4, [k.plate(38, 'milk', 'water'), at(0, 2, k.box({ w: 0.3, d: 0.2, h: 18 }, 'lemon'))]);

/**
 * The legs are drawn before the top and rise to 34 while its underside is at 30, so the last 4 are
 * hidden behind the board and no gap shows. The corner at (-0.16, -0.14) has no leg.
 */
const table = k.art(
  [iso(-0.16, 0.14), iso(0.16, -0.14), iso(0.16, 0.14)].map(([x, y]) =>
    k.tube(
      [
        [x, y],
        [x, y - 34],
      ],
      'timber',
      8,
    ),
  ),
  k.box({ w: 0.44, d: 0.4, h: 9, z: 30 }, 'wood'),
);

const coal = k.shade('slate', -0.55);

/**
 * Declared above the table because ore is called while that is being built and falls back on this
 * colour for its rock.
 */
export const rust = k.mix('brick', 'umber', 0.5);
/** A broken rock, as wide as it says, with bright metal in its cracks. */
export const ore = (width: number, metal: k.Paint = 'silver', rock: k.Paint = rust): string => {
  // The points below are laid out for a width of 64, from -32 to 32. A width of 52 gives s =
  // 0.8125 and edges at -26 and 26.
  const s = width / 64;
  // Scales the rounding along with the corners, so a small rock keeps the same form. Line widths
  // are not scaled here.
  const shape = (points: k.Point[], round = 3) =>
    k.poly(
      points.map(([x, y]) => [x * s, y * s]),
      round * s,
    );
  // The light and dark faces repeat corners of the outline, such as (-15, -44) and (27, -30); a
  // corner moved in one list has to move in the other. The metal follows last, so it lies over
  // both faces.
  return k.art(
    body(
      shape([
        [-32, 0],
        [-30, -22],
        [-15, -44],
        [9, -46],
        [27, -30],
        [32, -4],
        [14, 7],
        [-18, 7],
      ]),
      rock,
      {
        on: [
          flat(
            shape(
              [
                [-30, -20],
                [-15, -44],
                [9, -46],
                [-2, -28],
                [-16, -16],
              ],
              1,
            ),
            rock,
            'light',
            0.9,
          ),
          flat(
            shape(
              [
                [32, -4],
                [27, -30],
                [14, -14],
                [14, 8],
              ],
              1,
            ),
            rock,
            'dark',
          ),
        ],
      },
    ),
    k.faceted(
      [
        [-22, -16],
        [-9, -33],
        [5, -29],
        [0, -13],
        [-12, -4],
      ].map(([x, y]) => [x! * s, y! * s]),
      metal,
    ),
    k.faceted(
      [
        [9, -9],
        [13, -25],
        [23, -22],
        [23, -8],
        [15, 0],
      ].map(([x, y]) => [x! * s, y! * s]),
      metal,
    ),
  );
};

/** One piece of everything, about as high as a hand is wide, on the ground at (0, 0). */
export const goods = {
  fmwheat: k.sheaf(66, 5, 'straw', k.ear(26)),
  fmcorn: at(-3, 2, k.cob(64), { rotate: 8 }),
  fmcarrot: at(6, 4, carrot(68), { rotate: 14 }),
  fmwood: at(0, -6, k.logPile(2, 46, 12)),
  fmiron: k.art(at(-8, -2, ore(52)), at(22, 4, ore(30), { flip: true })),
  fmcoal: k.art(at(-14, 0, k.stone(40, 32, coal)), at(14, 4, k.stone(36, 26, k.shade(coal, 0.12)))),
  fmdiamond: at(0, -24, k.gem(27, 'sky')),
  fmchickenfeed: feed('honey', hen, [
    body(k.ellipse(0, -4, 17, 10), 'lemon', { line: 2.6 }),
    [-9, 0, 9].map((x) => at(x, -6 - (x ? 0 : 4), k.grain(11), { rotate: x * 4 })),
  ]),
  fmcowfeed: feed('water', cow, [
    at(-9, 14, k.cob(38), { rotate: -14 }),
    at(9, 14, k.cob(38), { rotate: 14 }),
  ]),
  fmsheepfeed: feed(
    'leaf',
    sheep,
    [-11, 11, 0].map((x) => at(x, 26, carrot(46), { rotate: x * 1.4 })),
  ),
  fmbread: loaf,
  fmpizza: pizza,
  fmcookie: biscuit,
  fmtable: table,
  fmcheese: cheese,
  fmbutter: butter,
  fmeggs: k.nest(30, k.art(at(-11, -12, k.egg(13)), at(11, -12, k.egg(13, 'parchment')))),
  ...wares,
  ...dishes({ carrot: carrot(44), cheese }),
} satisfies Record<string, string>;
