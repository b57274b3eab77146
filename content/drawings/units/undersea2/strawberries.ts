/*
 * Draws a berry plant in six states, from a seed through sprout and bush to a withered one, with a
 * single fruit among them. Fronds and arms are placed by their root, while a fruit is placed by
 * the point it hangs from. The plants start with shadow and mound, then fronds, then whatever they
 * carry, so that nothing they bear is hidden by leaves.
 */
import * as k from '../../kit.ts';
import { bubbles, kelp } from '../undersea/parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Sea strawberries grow on arms that would like to hold something.

const green = k.mix('teal', 'leaf', 0.4);
/**
 * The mix for ripe fruit, shared by seed, fruit and the fallen berry. The paint 'berry' in quotes,
 * used for the shrivelled one, is another colour.
 */
const berry = k.mix('red', 'pink', 0.3);
/** Hangs from (0, 0); its seeds are tiny pearls. */
const fruit = (r: number) => [
  body(
    path(
      `M0 ${r * 2.3}C${-r * 0.8} ${r * 1.9} ${-r * 1.26} ${r * 1.2} ${-r * 1.1} ${r * 0.6}C${-r * 0.9} ${r * 0.1} ${-r * 0.3} ${r * 0.1} 0 ${r * 0.3}C${r * 0.3} ${r * 0.1} ${r * 0.9} ${r * 0.1} ${r * 1.1} ${r * 0.6}C${r * 1.26} ${r * 1.2} ${r * 0.8} ${r * 1.9} 0 ${r * 2.3}Z`,
    ),
    berry,
    {
      gloss: true,
      on: [
        [-0.6, 0.9],
        [0, 0.8],
        [0.6, 0.9],
        [-0.34, 1.3],
        [0.34, 1.3],
        [0, 1.76],
      ].map(([x, y]) => flat(k.circle(x! * r, y! * r, r * 0.11), 'milk', 'light')),
    },
  ),
  [-70, -30, 30, 70].map((turn) =>
    at(0, r * 0.34, body(k.petal(r * 0.9, r * 0.5, 0.8), green, { line: 2.6 }), { rotate: turn }),
  ),
];
/**
 * Width follows height, so a frond 116 high is 39.44 wide. A negative turn leans it to the left.
 */
const frond = (x: number, y: number, h: number, turn: number) =>
  at(x, y, kelp(h, green, { width: h * 0.34 }), { rotate: turn });
const arm = (way: k.Point[]) => tube(way, green, 7);

const seed = unit(
  shadow(2, 3, 36, 15),
  body(k.drop(0, -16, 20, 2.1), berry, {
    gloss: true,
    on: stroke(path('M-22 -14Q0 -4 22 -14'), 'milk', 4, 'base'),
  }),
  [-40, 40].map((turn) => at(0, -52, body(k.petal(20, 11, 0.8), green, { line: 2.6 }), { rotate: turn })),
);
const sprout = unit(
  shadow(2, 3, 42, 17),
  k.mound(62, 20, k.mix('sand', 'lilac', 0.3)),
  frond(-4, -12, 46, -34),
  frond(4, -12, 46, 34),
  frond(0, -12, 56, 0),
);
/**
 * Four fronds cross in pairs, the outer ones first. The flowers come last and need no arms yet.
 */
const young = unit(
  shadow(2, 4, 52, 20),
  k.mound(80, 22, k.mix('sand', 'lilac', 0.3)),
  frond(-10, -10, 62, -40),
  frond(10, -10, 62, 40),
  frond(-6, -10, 78, -12),
  frond(6, -10, 76, 14),
  [
    [-22, -46],
    [24, -42],
    [2, -66],
  ].map(([x, y]) => at(x!, y!, k.blossom(11, 'milk', { heart: 'lemon' }))),
);
/**
 * Each arm ends where a fruit hangs: the left one stops at (-54, -62) and its fruit starts at
 * (-54, -60), so the tip disappears under the leaves. Change both together. The fifth fruit has no
 * arm and hangs in front of the middle.
 */
const bush = unit(
  shadow(2, 5, 66, 26),
  k.mound(104, 26, k.mix('sand', 'lilac', 0.3)),
  frond(-16, -10, 84, -44),
  frond(16, -10, 84, 44),
  frond(-8, -12, 108, -16),
  frond(8, -12, 106, 18),
  frond(0, -12, 116, 0),
  arm([
    [-6, -20],
    [-34, -64],
    [-54, -62],
  ]),
  arm([
    [6, -20],
    [34, -60],
    [56, -54],
  ]),
  arm([
    [0, -30],
    [-4, -82],
    [-22, -92],
  ]),
  arm([
    [2, -30],
    [12, -74],
    [28, -86],
  ]),
  at(-54, -60, fruit(15)),
  at(56, -52, fruit(15)),
  at(-22, -90, fruit(14)),
  at(29, -84, fruit(14)),
  at(2, -48, fruit(16)),
);
/**
 * A fruit is 2.3 * r long, so with r 31 it reaches 71.3 down from y -72 and just touches the
 * ground. Another size needs another y.
 */
const single = unit(
  shadow(2, 3, 44, 18),
  at(0, -72, fruit(31)),
  at(
    2,
    -66,
    tube(
      [
        [0, 0],
        [4, -14],
        [14, -18],
      ],
      green,
      6,
    ),
  ),
  bubbles([36, -66, 5], [42, -80, 4]),
);
const dry = k.mix('umber', 'slate', 0.35);
/**
 * Each row holds x, height and turn. These leaves call kelp directly because they are thinner than
 * a frond: 80 high gives 16 wide instead of 27.2. The arm bends down again to (-40, -34), where
 * the shrivelled berry hangs.
 */
const withered = unit(
  shadow(2, 4, 58, 22),
  k.mound(92, 24, k.mix('sand', 'lilac', 0.3)),
  [
    [-14, 60, -58],
    [14, 58, 60],
    [-8, 76, -26],
    [8, 70, 30],
    [0, 80, 4],
  ].map(([x, h, turn]) => at(x!, -12, kelp(h!, dry, { width: h! * 0.2, sway: 0.2 }), { rotate: turn! })),
  tube(
    [
      [-4, -20],
      [-26, -50],
      [-40, -34],
    ],
    dry,
    6,
  ),
  at(-40, -34, body(k.drop(0, 14, 8, 2), k.mix('berry', 'umber', 0.5), { line: 2.6 })),
  at(26, -8, body(k.drop(0, 0, 9, 2), berry, { line: 2.8 })),
);

/**
 * A list even for one family, so it has the same shape as the sets of the neighbouring files.
 */
export const sets = [k.family('seastrawberry', [seed, sprout, young, bush, single, withered])];
