/*
 * Draws the background, title, timer and icons of the daily cup. The pattern can repeat without a
 * seam because its stars, at 60 and 180, are half a picture apart in both directions, so the next
 * copy continues the same spacing.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// Cups and leagues, which games with levels have. This one shows them in its gallery only.

const { at } = k;

/** Repeats itself in both directions. */
const pattern = k.picture(240, 240, [
  k.flat(k.rect(-2, -2, 244, 244), 'teal', 'dark'),
  [
    [60, 60],
    [180, 180],
  ].map(([x, y]) => k.flat(k.star(x!, y!, 26), 'teal', 'base', 0.55)),
]);

/**
 * The brick board behind is 10 wider on both sides and ends at 114, where the red plate ends at
 * 100, so it shows as a ledge.
 */
const title = k.picture(200, 122, [
  k.body(k.rect(4, 30, 192, 84, 26), 'brick', { line: 5 }),
  downwards(k.rect(14, 8, 172, 92, 26), ['red', 'light', 0], ['red', 'base', 0.5], ['red', 'dark', 1]),
  k.stroke(k.rect(14, 8, 172, 92, 26), 'red', 5),
]);

export const sets: DrawingSet[] = [
  {
    bundle: 'daily_cup',
    frames: {
      daily_cup_pattern: pattern,
      daily_cup_title_bg_png: title,
      daily_cup_leaders_icon_png: k.icon(120, 120, [
        k.body(k.circle(0, 0, 56), 'violet', { line: 5, gloss: true }),
        at(0, 36, k.goblet(72, 'gold')),
      ]),
      timer_bg_png: k.picture(60, 56, k.flat(k.rect(2, 2, 56, 52, 22), 'ink', 'dark', 0.86)),
      league_arrow_png: k.icon(
        84,
        92,
        k.body(
          k.poly(
            [
              [-26, -36],
              [32, 0],
              [-26, 36],
            ],
            10,
          ),
          'leaf',
          { line: 5, gloss: true, depth: 6 },
        ),
      ),
    },
  },
];
