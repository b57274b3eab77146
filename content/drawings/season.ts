/*
 * Builds the eight frames of the `season_window` bundle, all of them once, when the module loads.
 * Four are stretchable backgrounds from `row`, which takes a fill and a rim colour; the rest are
 * icons drawn around (0, 0) and one plate shared with the ruins. Within each list the later art
 * lies over the earlier, so shadows come first and rims after their fills.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards, tick } from './interface.ts';
import * as k from './kit.ts';
import { paperPlate } from './ruins.ts';

/** A row of the collection: stretched in both directions. */
const row = (paint: k.Paint, rim: k.Paint) =>
  k.picture(100, 100, [
    k.flat(k.rect(4, 8, 92, 88, 24), 'umber', 'dark', 0.28),
    downwards(k.rect(4, 4, 92, 88, 24), [paint, 'light', 0], [paint, 'light', 0.33], [paint, 'base', 1]),
    k.stroke(k.rect(5, 5, 90, 86, 23), rim, 5, 'base'),
  ]);

/**
 * One line through three points makes both hands, so they join at (0, 0) without a gap. The longer
 * one reaches 11 from the middle, inside the cream dial of radius 18.
 */
const clock = k.icon(64, 64, [
  k.body(k.circle(0, 0, 26), 'gold', { line: 4, gloss: true }),
  k.body(k.circle(0, 0, 18), 'cream', { line: 3 }),
  k.stroke(k.line([0, -11], [0, 0], [8, 5]), 'umber', 4.5),
]);

/** Snow, blossoms, sun and leaves on the sheet of a calendar. */
const calendar = k.icon(190, 190, [
  k.flat(k.rect(-68, -58, 148, 146, 18), 'umber', 'dark', 0.3),
  k.body(k.rect(-74, -66, 148, 146, 18), 'cream', { line: 4 }),
  k.clip(k.rect(-74, -66, 148, 146, 18), k.flat(k.rect(-80, -70, 160, 38), 'red')),
  k.stroke(k.rect(-74, -66, 148, 146, 18), 'umber', 4),
  [-40, 0, 40].map((x) =>
    k.tube(
      [
        [x, -78],
        [x, -52],
      ],
      'silver',
      9,
    ),
  ),
  k.at(-35, -4, k.body(k.star(0, 0, 23, 6, 0.42), 'sky', { line: 3, gloss: true })),
  k.at(35, -4, k.blossom(23, 'rose')),
  k.at(-35, 48, [
    k.times(8, (index) =>
      k.at(0, 0, k.at(0, -20, k.flat(k.rect(-2.6, -6, 5.2, 10, 2.6), 'honey')), { rotate: index * 45 }),
    ),
    k.body(k.circle(0, 0, 14), 'lemon', { line: 3, gloss: true }),
  ]),
  k.at(30, 64, [
    k.at(0, 0, k.leaf(40, 22, 'flame'), { rotate: 32 }),
    k.at(2, 0, k.leaf(34, 19, 'red'), { rotate: -24 }),
  ]),
]);

/**
 * The three `stage_` rows differ only in their two colours, so a new state needs just another
 * pair.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'season_window',
    frames: {
      stage_open_bg: row('cream', 'lime'),
      stage_unopen_bg: row('cloth', 'tan'),
      stage_fresh_bg: row('lemon', 'honey'),
      top_bg: row('ice', 'water'),
      timer_substrate: paperPlate,
      timer_icon: clock,
      season_icon: calendar,
      checkmark_stroke_png: k.icon(90, 90, [k.at(0, 0, tick(34, 'leaf'))]),
    },
  },
];
