/*
 * Draws the clan emblems, the banner and the title plate. Each row of signs pairs a paint with a
 * sign, and shield puts that sign on the common outline. The sets at the end number the results by
 * their place in the list.
 */
import type { Drawing, DrawingSet } from '../Drawing.ts';
import { downwards } from '../interface.ts';
import * as k from '../kit.ts';

const { at } = k;

/** Each clan chooses one: a sign with an outline of its own, on a shield. */
const signs: readonly (readonly [paint: k.Paint, sign: k.Art])[] = [
  ['blue', k.body(k.star(0, -6, 44), 'gold', { line: 4, gloss: true })],
  ['red', at(0, -4, k.bolt(48, 'gold'))],
  ['pine', at(0, 44, k.tree(100))],
  ['violet', at(0, -4, k.moon(42))],
  ['rose', at(0, -4, k.loveHeart(42))],
  ['night', at(0, 42, k.flame(92))],
  ['water', at(0, -44, k.anchor(80, 'silver'))],
  ['lime', at(0, 36, k.mushroom(84))],
  ['berry', at(0, 42, k.hats.crown(78))],
  ['honey', at(0, 40, k.critter(92, 'bark'))],
  ['teal', at(0, 48, k.tower(26, 48, { roof: 'red' }))],
  ['lilac', at(0, -4, k.blossom(44, 'milk'))],
];

/**
 * Used for the emblems and for no_emblem alike, so a clan without a sign shows the same
 * silhouette.
 */
const outline = k.path('M-66 -74Q0 -92 66 -74Q74 26 0 78Q-74 26 -66 -74Z');
/**
 * The sign is painted last and is not clipped, so its own size and offset have to keep it inside
 * the gold line.
 */
const shield = (paint: k.Paint, sign: k.Art): Drawing =>
  k.icon(150, 172, [
    k.body(outline, paint, { line: 6, gloss: true, depth: 7 }),
    k.stroke(outline, 'gold', 4),
    sign,
  ]);

/** Cloth that hangs from a pole, on the corner of a window. */
const cloth = k.poly(
  [
    [-92, -112],
    [92, -112],
    [92, 92],
    [0, 128],
    [-92, 92],
  ],
  10,
);
/**
 * The pole follows the cloth because it covers the upper hem: it is 18 thick around y -116, and
 * the cloth begins at -112.
 */
const banner = k.picture(236, 290, [
  at(118, 150, [
    k.body(cloth, 'berry', { line: 5, depth: 8, on: k.stroke(cloth, 'gold', 22, 'base', 0.9) }),
    k.tube(
      [
        [-102, -116],
        [102, -116],
      ],
      'wood',
      18,
    ),
    [-1, 1].map((side) => k.body(k.circle(side * 104, -116, 13), 'gold', { line: 4, gloss: true })),
  ]),
]);

const name = k.rect(4, 4, 112, 58, 22);

/**
 * Numbers start at 1, so the blue star is emblem_1. Append new signs at the end; one inserted
 * earlier would shift all the emblems after it.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'clan_banner',
    injectTo: ['clan'],
    frames: {
      banner,
      title: k.picture(120, 70, [
        k.flat(k.rect(4, 9, 112, 58, 22), 'timber', 'line'),
        downwards(name, ['wood', 'light', 0], ['wood', 'base', 0.5], ['wood', 'dark', 1]),
        k.stroke(name, 'timber', 5),
      ]),
      no_emblem: k.icon(150, 172, [
        k.flat(outline, 'plum', 'dark', 0.55),
        k.stroke(outline, 'gold', 4, 'base', 0.7),
        at(0, 0, k.letters('?', 84, 'cream', { line: 0, depth: 3 })),
      ]),
      ...Object.fromEntries(
        signs.map(([paint, sign], index) => [`emblem_${index + 1}`, shield(paint, sign)]),
      ),
    },
  },
];
