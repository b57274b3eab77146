/*
 * Draws the path between levels: stones for each state of a level, rows of stars, landscape layers
 * and the dots that show pages. The landscape is split into three pictures of one size, with sky
 * at the back, then far hills, then near hills with trees.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// The way from level to level, in games that have one. This one shows it in its gallery only.

const { at } = k;

/** A stone to stand on. */
const stone = (paint: k.Paint, mark?: k.Art): Drawing =>
  k.icon(110, 96, [
    k.shadow(0, 30, 46, 12),
    k.body(k.ellipse(0, 6, 46, 34), paint, { line: 5, depth: 10, gloss: true }),
    mark && at(0, -4, mark),
  ]);

/**
 * Place gives the position and index the comparison with the count. For 2, the stars at -32 and 0
 * are golden and the one at 32 is slate. Place is 0 for the middle star alone, which lifts it to
 * -4 while the others sit at 4.
 */
const stars = (count: number): Drawing =>
  k.icon(
    110,
    44,
    [-1, 0, 1].map((place, index) =>
      at(
        place * 32,
        place ? 4 : -4,
        index < count ? k.goldStar(15) : k.body(k.star(0, 0, 13), 'slate', { line: 3 }),
      ),
    ),
  );

/** Hills that repeat themselves: their left and right edges meet. */
const hills = (height: number, paint: k.Paint, top: number, wave: number): k.Art =>
  k.flat(
    k.path(
      `M-2 ${height}L-2 ${top}C160 ${top - wave} 260 ${top - wave} 400 ${top}S640 ${top + wave} 802 ${top}L802 ${height}Z`,
    ),
    paint,
  );
/**
 * Shared by all layers so that they line up when laid over one another. The hills carry 800 and
 * 600 as fixed numbers in their path and calls, so those must change along with this.
 */
const SIZE = { width: 800, height: 600 };
/**
 * Art may run past the frame, as the sky and the hills do by 2, so that no thin line is left bare
 * at the edge.
 */
const layer = (art: k.Art): Drawing => k.picture(SIZE.width, SIZE.height, art);

/**
 * The curve of the hills begins and ends at the same height and slope, so a copy set beside it
 * continues smoothly. Trees grow by 8 from one to the next, 130 to 154, and stand in turn at 470
 * and 494.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'level_way',
    frames: {
      level_past_png: stone('gold'),
      level_current_png: stone('leaf'),
      level_future_png: stone('silver'),
      level_hard_png: stone('red', at(0, -34, k.flame(24))),
      star_0_png: stars(0),
      star_1_png: stars(1),
      star_2_png: stars(2),
      star_3_png: stars(3),
      prize_bg_png: k.picture(120, 100, k.body(k.rect(6, 6, 108, 84, 26), 'milk', { line: 5 })),
      prize_arrow_png: k.icon(44, 34, k.body(k.path('M-16 -12L16 -12L0 14Z'), 'milk', { line: 4 })),
      episodes_bg_jpg_0: layer([
        k.flat(k.rect(-2, -2, 804, 604), 'sky', 'light'),
        at(180, 130, k.body(k.cloud(0, 0, 130, 60, 9), 'milk', { line: 0 })),
        at(560, 210, k.body(k.cloud(0, 0, 170, 70, 9), 'milk', { line: 0 })),
      ]),
      episodes_bg_jpg_1: layer(hills(600, 'teal', 330, 60)),
      episodes_bg_jpg_2: layer([
        hills(600, 'leaf', 440, 34),
        [90, 330, 560, 720].map((x, index) => at(x, 470 + (index % 2) * 24, k.tree(130 + index * 8))),
      ]),
    },
  },
  {
    bundle: 'pagination',
    frames: {
      point: k.icon(56, 56, k.body(k.circle(0, 0, 20), 'slate', { line: 5 })),
      point_completed: k.icon(56, 56, [k.body(k.circle(0, 0, 22), 'leaf', { line: 5 }), k.goldStar(13)]),
      bar_pagination: k.picture(60, 24, k.flat(k.rect(1, 1, 58, 22, 11), 'lime')),
      bg_pagination: k.picture(60, 24, k.flat(k.rect(0, 0, 60, 24, 12), 'slate', 'dark')),
    },
  },
  {
    bundle: 'comicses',
    frames: { bg: k.picture(600, 400, k.flat(k.rect(-2, -2, 604, 404), 'ink', 'dark')) },
  },
];
