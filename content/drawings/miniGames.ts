/*
 * Draws the pieces of a small treasure search on garden beds, and a gift for a sticker collection.
 * A single bed shape in different paints lies under the open cell, the covers and the mound, so
 * they match when one replaces another.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// Small games of missions beside levels. The island has none: the gallery shows them.

const bed = (paint: k.Paint): k.Art =>
  k.body(
    k.poly(
      [
        [-52, -38],
        [52, -38],
        [52, 38],
        [-52, 38],
      ],
      12,
    ),
    paint,
    { line: 4, depth: 6 },
  );

/** What grows on a bed: no two neighbours are alike. */
const plants: readonly (() => k.Art)[] = [
  () => k.bush(60),
  () => [k.at(-20, 0, k.bush(44, 34, 'moss')), k.at(20, 6, k.bush(38, 30, 'lime'))],
  () => k.flower(50, k.blossom(20, 'pink')),
  () => [k.at(-20, 0, k.flower(44, k.tulip(26, 'sky'))), k.at(20, 6, k.flower(38, k.tulip(26, 'lemon')))],
  () => [k.at(-18, 0, k.bush(40)), k.at(20, 4, k.flower(44, k.blossom(17, 'red')))],
];

/**
 * Each step to the right moves 3 places through the five plants and each row of five moves 1 more.
 * The first row is 0, 3, 1, 4, 2 and the second 1, 4, 2, 0, 3, so neighbours differ across and
 * down, provided the field is five wide.
 */
const covers: Record<string, Drawing> = Object.fromEntries(
  Array.from({ length: 20 }, (_, index) => [
    `cover_${index}`,
    k.icon(116, 120, [
      k.at(0, 8, bed('grass')),
      k.at(0, 24, plants[(index * 3 + Math.floor(index / 5)) % 5]!()),
    ]),
  ]),
);

export const sets: DrawingSet[] = [
  {
    bundle: 'treasuresearch',
    frames: {
      cell_bg: k.icon(116, 96, [bed('umber'), k.flat(k.ellipse(0, 2, 34, 20), 'umber', 'dark', 0.6)]),
      ...covers,
      mound: k.icon(116, 120, [
        k.at(0, 8, bed('sand')),
        k.at(0, 8, k.body(k.cloud(0, 0, 42, 28, 7), 'straw', { line: 4, depth: 5 })),
      ]),
      cross: k.icon(80, 80, k.at(0, 26, k.flower(46, k.blossom(18, 'violet')))),
      shovel: k.icon(100, 130, k.at(-16, 46, k.spade(96), { rotate: 24 })),
    },
  },
  {
    bundle: 'stickers_collection',
    frames: {
      gift: k.fitted(90, 90, k.gift(0.42, 'sky')),
    },
  },
];
