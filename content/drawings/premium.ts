/*
 * Draws the golden shop tiles, their plates, a slanted sticker and the large pictures on them, and
 * lists them as named frames in two bundles. Pictures count from the top left corner, icons from
 * (0, 0) in the middle, so what is drawn around (0, 0) must be moved before it goes into a
 * picture. Later pieces in a list cover earlier ones. The helper with the crown is drawn by
 * products.ts as well.
 */
import { signs } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { openSafe } from './fund.ts';
import { downwards, parchment } from './interface.ts';
import * as k from './kit.ts';

// The two large tiles of the shop, for what is bought once and pays again and again.

const { at, flat, stroke } = k;

/** A card with a golden rim; its middle stretches. */
const card = (size: number): Drawing => {
  // For size 140 the board is 132 wide and the paper 100, which leaves 16 of gold on every side.
  const board = k.rect(4, 4, size - 8, size - 8, 38);
  const paper = k.rect(20, 20, size - 40, size - 40, 26);
  // The gold keeps one shade from 0.46 to 0.54, so that stretching the middle shows no step.
  return k.picture(size, size, [
    downwards(
      board,
      ['gold', 'light', 0],
      ['gold', 'base', 0.46],
      ['gold', 'base', 0.54],
      ['honey', 'base', 1],
    ),
    stroke(board, 'timber', 6),
    parchment(paper, 6),
    flat(paper, 'lilac', 'light', 0.35),
    stroke(paper, 'plum', 4, 'base', 0.8),
  ]);
};

const plate = (paint: k.Paint, rim: k.Paint, height: number): Drawing => {
  const shape = k.rect(4, 4, 142, height - 10, 30);
  // At height 92 the plate ends at 86 and the darker one under it at 89: those 3 are its visible
  // edge.
  return k.picture(150, height, [
    flat(k.rect(4, 9, 142, height - 12, 30), k.shade(paint, -0.35)),
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.35], [paint, 'base', 0.66], [paint, 'dark', 1]),
    stroke(shape, paint, 5),
    stroke(k.rect(13, 12, 124, height - 27, 22), rim, 3, 'light', 0.7),
  ]);
};

/** A helper with a crown, and a gift for every day. */
export const comfort: k.Art = [
  at(-50, 96, k.gift(0.66, 'violet', 'gold')),
  at(54, 96, k.gift(0.46, 'teal', 'red')),
  at(8, 26, signs.worker!(58)),
  at(8, -2, k.hats.crown(42, 'gold', 'red')),
];

/** A label on a slant, for what subscribers have more of. */
const label = k.rect(-88, -22, 176, 40, 15);
/**
 * The label is drawn around (0, 0), and (95, 40) is the middle of its 190 by 80 picture, with room
 * left for the tilted corners.
 */
const sticker: k.Art = at(
  95,
  40,
  [
    flat(k.rect(-88, -18, 176, 42, 15), 'timber'),
    downwards(label, ['gold', 'light', 0], ['gold', 'base', 1]),
    stroke(label, 'timber', 4),
  ],
  { rotate: -7 },
);

export const sets: DrawingSet[] = [
  { bundle: 'premium_sticker', frames: { premium_sticker: k.picture(190, 80, sticker) } },
  {
    bundle: 'tile_shop',
    frames: {
      prem_tile_bg: card(140),
      prem_title_bg: plate('violet', 'gold', 92),
      prem_rewards_bg: plate(k.mix('lilac', 'milk', 0.6), 'violet', 110),
      prem_crown: k.icon(74, 62, at(0, 22, k.hats.crown(32, 'gold', 'red'))),
      prem_tile_icon: k.icon(330, 250, [
        k.shadow(0, 96, 118, 15),
        at(0, -6, comfort, { scale: 0.96 }),
        at(-112, -50, k.sparkle(17)),
        at(110, -70, k.sparkle(14)),
      ]),
      growth_fund_icon: k.icon(330, 250, [
        k.shadow(-10, 106, 118, 11),
        at(26, 104, openSafe(156, 192)),
        at(128, -66, k.sparkle(18)),
        at(-110, -84, k.sparkle(14)),
      ]),
    },
  },
];
