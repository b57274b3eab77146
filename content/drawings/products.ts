/*
 * Draws product pictures of 200 by 200 and keeps them by file path instead of in bundles. Heaps
 * grow with the number of rows, while other goods reuse art from the shop and are fitted to the
 * same size. The starter packs take their file endings from their place in the list: the first
 * gets 0, the second nothing, the third 2, so a fourth would need an ending of its own.
 */
import { signs } from './buttons.ts';
import type { Drawing } from './Drawing.ts';
import { openSafe } from './fund.ts';
import * as k from './kit.ts';
import { comfort } from './premium.ts';
import { starterPacks } from './starterPacks.ts';

/**
 * Draws one piece of radius r around (0, 0); the heap sets the radius and the place.
 */
type Piece = (r: number) => k.Art;

/** Rows, from the piece on top to the front. */
const heap = (rows: number, piece: Piece): k.Art => {
  // More rows make smaller pieces: one row gives a radius of 80, five give about 21, and the
  // bottom row stays between 160 and 177 wide.
  const r = 96 / (rows * 0.85 + 0.35);
  // Centres the rows on 0: three rows of radius 33 lie at about -35, 0 and 35.
  const top = (-r * 1.05 * (rows - 1)) / 2;
  // Row 2 has three pieces, at -1, 0 and 1 steps from the middle. A step of 1.62 radii is less
  // than a piece is wide, so neighbours overlap.
  return k.times(rows, (row) =>
    k.times(row + 1, (index) =>
      k.at((index - row / 2) * r * 1.62, top + row * r * 1.05, piece(r), {
        rotate: ((index * 7 + row * 5) % 5) * 9 - 18,
      }),
    ),
  );
};

/**
 * Up to two rows get one sparkle, three or four get two, five get three; a false entry draws
 * nothing.
 */
const product = (rows: number, piece: Piece = signs.gold!): Drawing =>
  k.icon(200, 200, [
    heap(rows, piece),
    k.at(64, -60, k.sparkle(20)),
    rows > 2 && k.at(-68, -40, k.sparkle(14)),
    rows > 4 && k.at(30, -80, k.sparkle(11)),
  ]);

/** What is more than a heap of gold. */
const special = (art: k.Art): Drawing => k.fitted(200, 200, art);

/** For a journey by sea. */
const expeditionPack = k.coffer(
  { w: 0.74, d: 0.54, h: 48 },
  {
    paint: 'wood',
    metal: 'iron',
    lid: 'open',
    lock: k.lock(22, 'silver', 'water'),
    filling: [k.at(-14, -26, k.scroll(64, 46), { rotate: -14 }), k.at(28, -20, k.anchor(62), { rotate: 16 })],
  },
);

/** Pictures that notices fetch by their addresses: the store sees them, too. */
export const pageFiles: Record<string, Drawing> = {
  'res/fbproducts/gold2_200.png': product(1),
  'res/fbproducts/gold3_200.png': product(2),
  'res/fbproducts/heap_gold.png': product(3),
  'res/fbproducts/gold4_200.png': product(4),
  'res/fbproducts/gold5_200.png': product(5),
  'res/fbproducts/soft_currency_very_small_200.png': product(2, k.coin),
  'res/fbproducts/soft_currency_small_200.png': product(3, k.coin),
  'res/fbproducts/soft_currency_medium_200.png': product(4, k.coin),
  'res/fbproducts/soft_currency_large_200.png': product(5, k.coin),
  ...Object.fromEntries(
    starterPacks.map(({ open }, stage) => [
      `res/fbproducts/starter_pack${['0', '', '2'][stage]}.png`,
      special(open),
    ]),
  ),
  'res/fbproducts/growth_fund.png': special(openSafe(150, 170)),
  'res/fbproducts/premium.png': special(comfort),
  'res/fbproducts/expedition_pack.png': special(expeditionPack),
};
