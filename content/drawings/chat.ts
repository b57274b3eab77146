/*
 * Draws the frames of the chat: planks, speech bubbles, ticks, pills and small signs. Helpers
 * build one kind of picture each from a paint or a flag, and the frames table calls them, so a
 * pair such as button_png and button_on_png differs in its arguments alone. The bundle name is
 * exported beside the frames, not inside a set.
 */
import type { Drawing } from './Drawing.ts';
import { downwards, parchment, tick } from './interface.ts';
import * as k from './kit.ts';

/** Where the player writes to the help desk. */
export const bundle = 'chat';

/** A plank above and below the conversation. */
const plank = (isLower: boolean): Drawing => {
  // Runs 20 past the picture on the left and on the right, as do the lines on it, so no end of the
  // plank comes into sight.
  const shape = k.rect(-20, 0, 80, 130);
  // The dark edge lies on the side of the conversation: at the top of the lower plank and at the
  // bottom of the upper one.
  const edge = isLower ? 4 : 126;
  return k.picture(40, 130, [
    downwards(shape, ['wood', 'light', 0], ['wood', 'base', 0.4], ['wood', 'dark', 1]),
    k.stroke(k.line([-20, edge], [60, edge]), 'timber', 8, 'base'),
    k.stroke(k.line([-20, isLower ? 10 : 119], [60, isLower ? 10 : 119]), 'wood', 3, 'light'),
  ]);
};

const bubble = (paint: k.Paint): Drawing => {
  // The faint shadow beneath ends at 75 and this shape at 71, so 4 of it show below the bubble.
  const shape = k.rect(5, 5, 70, 66, 24);
  return k.picture(80, 80, [
    k.flat(k.rect(6, 11, 68, 64, 24), 'ink', 'base', 0.18),
    k.flat(shape, paint, 'light'),
    k.stroke(shape, paint, 4, 'dark', 0.5),
  ]);
};

const pill = (paint: k.Paint, isDown = false): Drawing => {
  // Pressed, the face sinks by 3 while the darker base stays where it is, so the visible rim
  // shrinks from 4 to 1. The picture keeps its size, and the two states can be swapped without a
  // jump.
  const shape = k.rect(4, isDown ? 7 : 4, 92, 58, 28);
  return k.picture(100, 70, [
    k.flat(k.rect(4, 8, 92, 58, 28), k.shade(paint, -0.3)),
    k.flat(shape, paint, isDown ? 'base' : 'light'),
    k.stroke(shape, paint, 3, 'dark', 0.6),
  ]);
};

/**
 * Spreads the ticks evenly around the middle, 14 apart: one tick sits at 0, two sit at -7 and 7.
 */
const ticks = (paint: k.Paint, count: number) =>
  k.icon(
    44,
    30,
    k.times(count, (i) => k.at((i - (count - 1) / 2) * 14, 0, tick(9, paint))),
  );

/** A paper boat: it takes the message along. */
const boat = (paint: k.Paint, sail: k.Paint) =>
  k.icon(118, 118, [
    k.body(
      k.poly(
        [
          [-46, 12],
          [46, 12],
          [28, 38],
          [-28, 38],
        ],
        6,
      ),
      paint,
      { line: 4 },
    ),
    k.body(
      k.poly(
        [
          [-4, -42],
          [-4, 8],
          [-34, 8],
        ],
        5,
      ),
      sail,
      { line: 4 },
    ),
    k.body(
      k.poly(
        [
          [5, -42],
          [5, 8],
          [36, 8],
        ],
        5,
      ),
      sail,
      { line: 4 },
    ),
  ]);

/**
 * Centres of the two wavy lines in window_bg. Each line reaches 14 to either side, so both stay
 * clear of the picture's edges and none is cut off there.
 */
const shells = [
  [20, 26],
  [78, 70],
] as const;

export const frames: Record<string, Drawing> = {
  panelup: plank(false),
  paneldown: plank(true),
  window_bg: k.picture(120, 120, [
    k.flat(k.rect(-5, -5, 130, 130), k.mix('parchment', 'ice', 0.55), 'light'),
    shells.map(([x, y]) =>
      k.stroke(
        k.curve([
          [x - 14, y + 4],
          [x - 6, y - 4],
          [x + 4, y + 4],
          [x + 14, y - 4],
        ]),
        k.mix('sand', 'ice', 0.5),
        5,
        'base',
        0.4,
      ),
    ),
  ]),
  icon_back: k.icon(110, 110, [
    k.body(
      k.poly(
        [
          [-42, 0],
          [4, -42],
          [4, -18],
          [42, -18],
          [42, 18],
          [4, 18],
          [4, 42],
        ],
        9,
      ),
      'cream',
      { line: 5 },
    ),
  ]),
  dialog_box_white: bubble('milk'),
  dialog_box_green: bubble(k.mix('leaf', 'milk', 0.55)),
  checkmark_tmp: ticks('stone', 1),
  checkmark_sent: ticks('moss', 1),
  checkmark_read: ticks('teal', 2),
  gift_bg: k.picture(90, 90, parchment(k.rect(3, 3, 84, 84, 20), 4)),
  checkmark_gift: k.icon(80, 64, tick(28)),
  dialogue_separator: k.picture(12, 6, k.flat(k.rect(0, 0, 12, 6), 'sand', 'dark', 0.7)),
  active_category_close: k.icon(40, 40, [
    k.body(k.circle(0, 0, 16), 'red', { line: 3 }),
    k.stroke(k.line([-5, -5], [5, 5]), 'milk', 5, 'light'),
    k.stroke(k.line([5, -5], [-5, 5]), 'milk', 5, 'light'),
  ]),
  panel_on: boat('coral', 'milk'),
  panel_off: boat('stone', 'stone'),
  textbox: k.picture(90, 90, [
    k.flat(k.rect(3, 3, 84, 84, 26), 'milk', 'light'),
    k.stroke(k.rect(3, 3, 84, 84, 26), 'timber', 5, 'base', 0.7),
  ]),
  button_png: pill(k.mix('leaf', 'lime')),
  button_on_png: pill(k.mix('leaf', 'lime'), true),
  category_png: pill('cream'),
  category_on_png: pill('gold', true),
};
