/*
 * Draws a ruined temple deep in snow and dresses an existing workman for winter. The temple is one
 * unit: first its shadow and walls, with columns, half a fallen ring and a statue, and after them
 * the hidden flash and snow layers, so that these lie on top when shown. The workman keeps
 * everything he had except the look of two limbs. All of it is built once, while the module loads,
 * and `sets` gathers both results.
 */
import * as k from '../../kit.ts';
import { workman } from '../valuables.ts';
import { spruce, wool } from './parts.ts';
import { winterWear } from './worker.ts';

const { at, body, path, shadow, stroke, tube, unit } = k;

// What comes from the island looks different in the snow.

const sandstone = k.mix('sand', 'coral', 0.34);

/**
 * Overwriting a key that the spread has already brought in keeps its place in the key order, and
 * the inner spreads keep every other field of the limb. So only the art changes; a limb written
 * out afresh here would lose those fields.
 */
export const winterWorkman: k.Limbs = {
  ...workman,
  hammer: { ...workman.hammer, art: at(2, 20, k.pickaxe(80, 'red', 'clay'), { rotate: 14 }) },
  helmet: { ...workman.helmet, art: winterWear.helmet },
};

/**
 * The foot is 7 high and the shaft stands on it, so the top lies at -(height + 7): column(48) ends
 * at -55, and its snow cap is placed at -58. The grooves sit at -0.4, 0.05 and 0.5 of the radius.
 */
const column = (height: number, r = 11) => [
  k.cylinder(r * 1.45, 7, sandstone, { line: 3 }),
  at(
    0,
    -7,
    k.cylinder(r, height, sandstone, {
      line: 3,
      on: [-0.4, 0.05, 0.5].map((part) =>
        stroke(k.line([r * part, -height], [r * part, r]), sandstone, 2.8, 'dark'),
      ),
    }),
  ),
];

/** Snow that flies up where stones fall; seen only then. */
const flurry = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    k.hiding('dust', [
      body(k.cloud(0, 0, r, r * 0.8, 9), 'milk', { line: 3 }),
      at(-r * 0.3, -r * 0.16, k.snowflake(r * 0.22, 'sky')),
    ]),
  );

/** Stands on his pedestal for a thousand years. Lately somebody knits for him. */
const statue = [
  k.cylinder(21, 8, sandstone, { line: 3 }),
  at(0, -8, k.cylinder(15, 24, sandstone, { line: 3 })),
  at(0, -32, [
    body(path('M-25 2C-25 -18 -12 -24 0 -24C12 -24 25 -18 25 2Z'), sandstone, { line: 3.2 }),
    at(0, -40, [
      body(k.circle(0, 0, 19), sandstone, { line: 3.2 }),
      [-1, 1].map((side) =>
        stroke(path(`M${side * 8 - 4} -1Q${side * 8} 3 ${side * 8 + 4} -1`), 'umber', 2.8),
      ),
      stroke(path('M-6 8Q0 13 6 8'), 'umber', 2.8),
      at(0, -8, k.woollyHat(19, wool, 'cream')),
    ]),
    tube(
      [
        [-18, -18],
        [0, -13],
        [18, -18],
      ],
      spruce,
      10,
    ),
    tube(
      [
        [10, -13],
        [14, 8],
      ],
      spruce,
      10,
    ),
  ]),
];

/**
 * The ring fits the columns by plain numbers. The left column ends at -14 - 7 - 92 = -113, next to
 * the ring's end at -112, and the rear one at -131, just under its crest at -135. Change a height
 * and the ring must follow. Icicles hang lower away from the middle: -115 at x = 16, -112 at x =
 * -42.
 */
export const pavilion = unit(
  k.moving('shade', shadow(0, 2, 104, 54)),
  k.moving(
    'walls',
    [
      at(0, 6, k.cylinder(74, 9, sandstone)),
      at(0, -3, k.cylinder(62, 8, sandstone, { lid: k.mix('milk', 'rose', 0.16) })),
      at(0, -11, [
        at(-46, -14, column(92)),
        at(46, -14, [column(48), at(0, -58, k.cap(32, 'milk', 8))]),
        at(0, -28, column(96)),
        // Half of the ring still lies on them.
        tube(
          [
            [-56, -112],
            [-34, -128],
            [0, -135],
            [26, -131],
          ],
          sandstone,
          17,
        ),
        [
          [-42, 17],
          [-24, 24],
          [16, 18],
        ].map(([x, length]) => at(x!, -117 + Math.abs(x!) * 0.12, k.icicle(length!, 8))),
        at(-30, -134, k.cap(46, 'milk', 9), { rotate: -22 }),
        at(4, -143, k.cap(50, 'milk', 9)),
        at(0, 8, statue),
        at(-44, 22, [column(26), at(0, -38, k.cap(30, 'milk', 7))]),
      ]),
      // The other half has come to rest, and serves as a bench.
      tube(
        [
          [14, 28],
          [38, 20],
          [58, 0],
        ],
        sandstone,
        17,
      ),
      at(36, 11, k.cap(34, 'milk', 7), { rotate: -26 }),
    ],
    [0, 40],
  ),
  k.hiding('flash', k.rays(150, 14, 'lemon', 0.8), [0, -30]),
  flurry(0, -40, 70),
  flurry(-62, -70, 62),
  flurry(64, -66, 62),
  flurry(0, -96, 70),
  flurry(-72, 0, 60),
  flurry(74, 2, 60),
  flurry(0, 4, 78),
);

/**
 * The temple is shrunk to 0.94 only here, so whoever imports `pavilion` gets it at full size. The
 * workman is listed as a single named frame in a bundle instead of a family.
 */
export const sets = [
  k.family('xmruins', [k.scaled(0.94, pavilion)]),
  { bundle: 'unit_xmworker', frames: { unit_xmworker5: unit(k.posed(winterWorkman)) } },
];
