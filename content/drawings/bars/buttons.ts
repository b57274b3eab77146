/*
 * Draws the frames of the control buttons, the toolbar, the sidebar and the treasure bag, and
 * offers them as `sets`, grouped by bundle. Small helpers turn a paint, a button state or a
 * drawing function into a finished picture, and `sets` calls them while the module loads. Shapes
 * are given as lists that are painted in order, so what comes later covers what came before. Icons
 * are drawn around (0, 0), while pictures are measured from their upper left corner. `feature` and
 * `iconFrame` are exported, so a change of their sizes reaches beyond the frames listed here.
 */
import type { Drawing, DrawingSet } from '../Drawing.ts';
import { downwards, key, type Pressed } from '../interface.ts';
import * as k from '../kit.ts';

/**
 * The general buttons mix their blue from the same paints and share, so change both places
 * together if they are to match.
 */
const choose = k.mix('blue', 'water', 0.42);

/**
 * The plate stays bare: `key` gets no content here, because the signs are frames of their own.
 * Width and height are given to both the picture and the key and have to stay equal.
 */
const control = (paint: k.Paint, state: Pressed) => k.picture(116, 120, key(116, 120, paint, state, 38));

/** A white sign with a soft shade below it. */
const sign = (art: (paint: k.Paint, plane: k.Plane) => k.Art): Drawing =>
  k.icon(72, 72, [k.at(0, 4, art('ink', 'line'), { opacity: 0.4 }), art('milk', 'shine')]);

/**
 * `x` and `y` are -1 or 1 and mirror one arrow into the four corners. With 1 and 1 the angle runs
 * from (27, 9) over (27, 27) to (9, 27), and the shaft from (9, 9) to (22, 22), which ends inside
 * the angle.
 */
const corner = (x: number, y: number, paint: k.Paint, plane: k.Plane) => [
  k.stroke(k.line([x * 27, y * 9], [x * 27, y * 27], [x * 9, y * 27]), paint, 9, plane),
  k.stroke(k.line([x * 9, y * 9], [x * 22, y * 22]), paint, 8, plane),
];

/** What a button of the toolbar stands for, on a round plate that it reaches beyond. */
export const feature = (paint: k.Paint, art: k.Art): Drawing =>
  k.icon(140, 140, [
    k.body(k.circle(0, 8, 58), 'wood', { line: 5, depth: 6 }),
    k.body(k.circle(0, 6, 47), paint, { line: 3.5, depth: 5 }),
    k.glow(-10, -6, 40, 'cream', 0.7),
    art,
  ]);

/**
 * The lime fruit comes last and sits higher, so it lies over the gap between the other two.
 */
const fruits = [
  k.at(-17, 2, k.fruit(13, 'red')),
  k.at(14, 0, k.fruit(13, 'flame')),
  k.at(-1, -8, k.fruit(14, 'lime')),
];

/**
 * Filled and outlined from the same shape, so both edges agree. It ends at y 181 in a picture 165
 * high, which leaves its lower edge and lower round corners outside.
 */
const plank = k.rect(4, 6, 172, 175, 40);
/**
 * It runs past the lower edge as the plank does, down to y 190, and leaves 18 of the picture free
 * on the left and on the right.
 */
const panel = k.rect(18, 20, 144, 170, 28);

/** The frame that all icons at the sides share. */
export const iconFrame = (paint: k.Paint): k.Art => [
  k.body(k.rect(-84, -82, 168, 168, 44), 'wood', { line: 5, depth: 7 }),
  k.body(k.rect(-70, -70, 140, 140, 32), paint, { line: 4, depth: 5 }),
  k.glow(-14, -16, 62, 'cream', 0.75),
];

/**
 * In the menu icon `y - 5.5` centres a bar 11 high: the middle one covers -5.5 to 5.5. The plank
 * keeps one colour between 0.33 and 0.66, so its shading lies near the ends. The lock strokes one
 * bow twice, 15 wide and then 8, which leaves 3.5 of iron on both sides of the silver; its box has
 * to follow, since it starts at y -6 and hides the ends of the bow at y 0.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'controlbuttons',
    frames: {
      control_button_png: control(choose, 'up'),
      control_button_on_png: control(choose, 'down'),
      back_button_png: control('red', 'up'),
      back_button_on_png: control('red', 'down'),
      menu_icon_png: sign((paint, plane) =>
        [-20, 0, 20].map((y) => k.flat(k.rect(-27, y - 5.5, 54, 11, 5), paint, plane)),
      ),
      fullscreen_icon_png: sign((paint, plane) =>
        [-1, 1].map((x) => [-1, 1].map((y) => corner(x, y, paint, plane))),
      ),
      back_icon_png: sign((paint, plane) => [
        k.stroke(k.line([2, -24], [-22, 0], [2, 24]), paint, 11, plane),
        k.stroke(k.line([-18, 0], [27, 0]), paint, 11, plane),
      ]),
    },
  },
  {
    bundle: 'toolbar',
    frames: {
      toolbar_bg_png: k.picture(180, 165, [
        downwards(
          plank,
          ['wood', 'light', 0],
          ['wood', 'base', 0.33],
          ['wood', 'base', 0.66],
          ['wood', 'dark', 1],
        ),
        k.stroke(plank, 'timber', 5),
        downwards(panel, ['sand', 'base', 0], ['parchment', 'base', 0.33], ['parchment', 'base', 1]),
        k.stroke(panel, 'timber', 4),
      ]),
      toolbar_orders_icon_png: feature('lime', k.at(0, 40, k.basket(82, 'straw', fruits))),
      toolbar_units_library_icon_png: feature(
        'sky',
        k.at(0, 0, k.book(70, 'berry', k.goldStar(16)), { rotate: -8 }),
      ),
      toolbar_unit_shop_icon_png: feature('rose', k.at(0, 52, k.stall(94, { goods: k.coinHeap(40) }))),
      toolbar_travel_book_icon_png: feature(
        'water',
        k.at(
          0,
          -2,
          k.scroll(84, 72, [
            k.stroke(
              k.curve([
                [-28, 18],
                [-10, 2],
                [4, 12],
                [22, -8],
              ]),
              'brick',
              5,
              'base',
            ),
            k.at(22, -14, k.flag(26, 'red')),
          ]),
          { rotate: 6 },
        ),
      ),
      toolbar_customers_icon_png: feature('lilac', [
        k.at(-8, 6, k.head(31, { hair: 'copper', style: 'long' })),
        k.body(k.ellipse(36, -30, 25, 21), 'milk', { line: 3.5 }),
        k.at(36, -30, k.loveHeart(11)),
      ]),
    },
  },
  {
    bundle: 'sidebar',
    frames: {
      icon_bg: k.icon(178, 178, iconFrame('sky')),
      xmas_sidebar_bg: k.icon(178, 178, iconFrame('coral')),
      icon_text_bg: k.picture(70, 66, [
        downwards(k.rect(3, 3, 64, 60, 24), ['wood', 'light', 0], ['wood', 'base', 0.4], ['wood', 'dark', 1]),
        k.stroke(k.rect(3, 3, 64, 60, 24), 'timber', 5),
        downwards(
          k.rect(11, 10, 48, 44, 18),
          ['sand', 'base', 0],
          ['parchment', 'light', 0.4],
          ['parchment', 'light', 1],
        ),
        k.stroke(k.rect(11, 10, 48, 44, 18), 'timber', 3),
      ]),
      lock: k.icon(62, 76, [
        k.stroke(k.path('M-15 0L-15 -14C-15 -36 15 -36 15 -14L15 0'), 'iron', 15),
        k.stroke(k.path('M-15 0L-15 -14C-15 -36 15 -36 15 -14L15 0'), 'silver', 8, 'base'),
        k.body(k.rect(-26, -6, 52, 40, 11), 'gold', { line: 4, depth: 5 }),
        k.flat(k.circle(0, 9, 6), 'timber', 'line'),
        k.flat(k.rect(-2.5, 10, 5, 13, 2), 'timber', 'line'),
      ]),
    },
  },
  {
    bundle: 'treasurebag',
    frames: { treasurebag_bg_png: k.icon(178, 178, iconFrame('lemon')) },
  },
];
