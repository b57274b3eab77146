/*
 * Draws the small parts of the interface, such as progress bars, tabs, the speech bubble, timers
 * and avatar frames, and lists them by bundle and frame name in sets. The bars are computed first:
 * a loop fills a shared record, a few entries are renamed or removed, and sets then takes the
 * finished record. Most shapes are inset from their picture so that the outline, which straddles
 * the edge, is not cut off. Art returned by clock or snail has no picture of its own and needs a
 * caller to place it.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, parchment, tick } from './interface.ts';
import {
  type Art,
  at,
  body,
  circle,
  clip,
  figure,
  flat,
  glow,
  icon,
  letters,
  line,
  mix,
  type Paint,
  picture,
  poly,
  rect,
  type Shape,
  shade,
  snailBody,
  snailShell,
  stroke,
} from './kit.ts';

/** Groove of a progress bar and the filling that lies over it, of one size. */
export const groove = (height: number, paint: Paint): Drawing => {
  // The inset of 2 is half the outline's width of 4, so the stroke ends exactly at the picture's
  // edge. The gradient runs from dark at the top to the base colour below, which makes the bar
  // look hollow.
  const shape = rect(2, 2, height * 1.5 - 4, height - 4, height / 2);
  return picture(height * 1.5, height, [
    downwards(shape, [shade(paint, -0.25), 'dark', 0], [paint, 'dark', 0.4], [paint, 'base', 1]),
    stroke(shape, paint, 4),
  ]);
};
export const filling = (height: number, paint: Paint): Drawing => {
  // Keeps the filling clear of the groove's rim. Heights of 40 and 56 give 5 and 7; the floor of 4
  // takes effect below a height of 27, which no bar here has.
  const inset = Math.max(4, Math.round(height * 0.13));
  const width = Math.round(height * 1.2);
  const shape = rect(inset, inset, width - inset * 2, height - inset * 2, height / 2);
  // A narrow highlight in the upper part. For a height of 40 the picture is 48 wide and the inset
  // 5, so the shine starts at (10, 8.6) and measures 28 by 6.8.
  const shine = rect(inset * 2, inset + height * 0.09, width - inset * 4, height * 0.17, height * 0.09);
  return picture(width, height, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.42], [paint, 'base', 0.66], [paint, 'dark', 1]),
    flat(shine, 'milk', 'shine', 0.45),
    stroke(shape, paint, 2.4, 'line', 0.75),
  ]);
};

/**
 * The keys are name suffixes: the empty one yields bar_blue, the next bar_blue_small. Adding a
 * size here adds six frames.
 */
const heights = { '': 40, _small: 28, _large: 56, _dailytask: 46 };
const sea = mix('blue', 'water', 0.6);
const bars: Record<string, Drawing> = {};
for (const [size, height] of Object.entries(heights)) {
  bars[`bar_blue${size}`] = filling(height, sea);
  bars[`bar_green${size}`] = filling(height, mix('leaf', 'lime', 0.4));
  bars[`bar_orange${size}`] = filling(height, 'honey');
  bars[`bar_red${size}`] = filling(height, 'red');
  bars[`bg_dark${size}`] = groove(height, 'timber');
  bars[`bg_green${size}`] = groove(height, 'pine');
}
// The daily tasks name their blue filling and their groove after themselves.
bars.bar_dailytask = bars.bar_blue_dailytask!;
bars.bg_dailytask = bars.bg_dark_dailytask!;
// Has to come after the two renames, which read two of these entries. The orange and red fillings
// of this size keep their long names.
for (const name of ['bar_blue_dailytask', 'bar_green_dailytask', 'bg_dark_dailytask', 'bg_green_dailytask'])
  delete bars[name];

// These two follow the default height of 40, while the pair below fixes its own 46 and does not
// change with the daily tasks.
bars.bar_vip = filling(heights[''], 'violet');
bars.bg_vip = groove(heights[''], 'plum');
bars.bar_passprogress = filling(46, 'gold');
bars.bg_passprogress = groove(46, 'timber');

/** A tab: parchment when it is open, wood when it waits. */
const tab = (shape: Shape, width: number, height: number, open: boolean): Drawing =>
  picture(width, height, [
    open
      ? // The colour of titles: texts on tabs are white.
        downwards(shape, ['berry', 'dark', 0], ['berry', 'base', 0.33], ['berry', 'base', 1])
      : downwards(
          shape,
          ['wood', 'light', 0],
          ['wood', 'base', 0.34],
          ['wood', 'base', 0.66],
          ['wood', 'dark', 1],
        ),
    stroke(shape, 'timber', 5),
    !open && clip(shape, `<g transform="translate(0 4)">${stroke(shape, 'wood', 7, 'light', 0.8)}</g>`),
    open && clip(shape, stroke(shape, 'gold', 13, 'base', 0.9), stroke(shape, 'timber', 5)),
  ]);
/**
 * The tab builder clips its rim to this shape, so of the open tab's 13 wide gold stroke just the
 * inner 6.5 shows. The gold also covers the inner half of the outline, which is therefore stroked
 * once more on top.
 */
const upright = rect(4, 4, 112, 152, 30);
const sideways = rect(4, 4, 152, 112, 30);

/**
 * The timber disc sits 4 units lower than the face and is 2 larger, which shows as a thicker edge
 * at the bottom. Its outline ends at 3 + 52 + 2 = 57, just inside the icon's half height of 58.
 */
const roundTab = (open: boolean): Drawing =>
  icon(116, 116, [
    body(circle(0, 3, 52), 'timber', { line: 4 }),
    body(circle(0, -1, 50), open ? 'cream' : 'wood', { line: 0, depth: 5 }),
    stroke(circle(0, -1, 43), open ? 'gold' : 'wood', 4, open ? 'base' : 'light'),
  ]);

/** Speech bubble and its pointer, which covers the bubble's edge. */
const bubble = rect(4, 4, 92, 88, 30);
const pointer = (lip: boolean): Drawing => {
  // With a lip, everything moves up by 1 to make room for the shadow stroke 4 units lower: its tip
  // ends at 29.5 + 4 + 2.25 = 35.75 in a picture 36 high.
  const top = lip ? 11 : 12;
  // The second list gives one corner radius per point, so the tip alone is rounded. The shape
  // starts 7 above the shoulders to lay parchment over the bubble's outline.
  const shape = poly(
    [
      [5, top - 7],
      [43, top - 7],
      [43, top],
      [24, 30],
      [5, top],
    ],
    [0, 0, 0, 5, 0],
  );
  // The outline follows the two slopes and leaves the top open, so pointer and bubble read as one
  // surface. The shadow goes first, or it would cross the parchment.
  return picture(48, 36, [
    lip && at(0, 4, stroke(line([5, top], [23, 29.5], [25, 29.5], [43, top]), 'timber', 4.5)),
    flat(shape, 'parchment', 'light'),
    stroke(line([4, top], [23, 29.5], [25, 29.5], [44, top]), 'timber', 4.5),
  ]);
};

/**
 * The knob comes first so that the case hides its foot, and the red cap last to cover the joint of
 * the hands. One mark is turned four times about the centre. The marks span 0.5r to 0.64r, and the
 * long hand stops at 0.46r, just short of them.
 */
export const clock = (r: number): Art => [
  body(rect(-r * 0.2, -r * 1.14, r * 0.4, r * 0.3, 4), 'gold', { line: 3 }),
  body(circle(0, 0, r), 'gold', { line: 4 }),
  body(circle(0, 0, r * 0.74), 'milk', { line: 3, depth: 3 }),
  [0, 90, 180, 270].map((turn) =>
    at(0, 0, flat(rect(-1.6, -r * 0.64, 3.2, r * 0.14, 1), 'wood'), { rotate: turn }),
  ),
  stroke(line([0, 0], [0, -r * 0.46]), 'brick', r * 0.13),
  stroke(line([0, 0], [r * 0.32, r * 0.1]), 'brick', r * 0.13),
  flat(circle(0, 0, r * 0.1), 'red'),
];

/** Portrait under a frame; both are stretched to one size. */
export const portrait = (sky: Paint, person: Art): Drawing =>
  picture(120, 120, [
    downwards(rect(0, 0, 120, 120), [sky, 'light', 0], [sky, 'base', 1]),
    glow(60, 54, 62, 'milk', 0.6),
    clip(rect(0, 0, 120, 120), at(60, 196, person)),
  ]);
/**
 * Makes a frame with a real hole, 108 wide in a border of 11, so that a portrait can show through.
 * Extra art goes on last and may lie across the border.
 */
const ring = (paint: Paint, on?: Art): Drawing => {
  const [outer, inner] = [rect(3, 3, 130, 130, 26), rect(14, 14, 108, 108, 16)];
  // Joins both outlines in one path and keeps the outer shape's other fields. The even-odd rule,
  // put in by editing the markup that flat returns, is what leaves the inner rectangle empty; if
  // flat stopped writing '<path ' that way, the replace would do nothing.
  const both: Shape = { ...outer, d: outer.d + inner.d };
  return picture(136, 136, [
    flat(both, paint).replace('<path ', '<path fill-rule="evenodd" '),
    stroke(rect(7, 7, 122, 122, 22), paint, 3, 'light'),
    stroke(inner, paint, 3.5),
    stroke(outer, paint, 5),
    on,
  ]);
};
/** It creeps along the lower edge. */
const snail = (skin: Paint, shell: Paint, band: Paint): Art =>
  at(98, 127, [snailBody(skin), at(-10, -38, snailShell(37, shell, band))], { scale: 0.42 });

/**
 * Ends at 192, while the timber slab beneath it starts and ends 4 lower, leaving a dark lip along
 * the bottom of the notification.
 */
const board = rect(4, 4, 192, 188, 40);
const sheet = rect(20, 20, 160, 154, 26);

export const sets: DrawingSet[] = [
  { bundle: 'progress_bar', frames: bars },
  {
    bundle: 'tabs',
    frames: {
      shop_tab_off: tab(upright, 120, 160, false),
      shop_tab_on: tab(upright, 120, 160, true),
      vertical_shop_tab_off: tab(sideways, 160, 120, false),
      vertical_shop_tab_on: tab(sideways, 160, 120, true),
      custom_tab_off: tab(rect(4, 4, 112, 112, 28), 120, 120, false),
      custom_tab_on: tab(rect(4, 4, 112, 112, 28), 120, 120, true),
      round_tab_bg: roundTab(false),
      round_tab_bg_selected: roundTab(true),
    },
  },
  {
    bundle: 'tooltip',
    frames: {
      tooltip_bg_png: picture(100, 100, [
        at(0, 5, flat(bubble, 'timber', 'line')),
        flat(bubble, 'parchment', 'light'),
        clip(bubble, stroke(bubble, 'sand', 11, 'base', 0.7)),
        stroke(bubble, 'timber', 4.5),
      ]),
      tooltip_arrow_png: pointer(false),
      tooltip_shadow_arrow_png: pointer(true),
    },
  },
  {
    bundle: 'notification',
    frames: {
      notification_bg: picture(200, 200, [
        flat(rect(4, 8, 192, 188, 40), 'timber', 'line'),
        downwards(
          board,
          ['wood', 'light', 0],
          ['wood', 'base', 0.3],
          ['wood', 'base', 0.7],
          ['wood', 'dark', 1],
        ),
        stroke(board, 'timber', 5),
        parchment(sheet, 6),
        stroke(sheet, 'timber', 4.5),
      ]),
    },
  },
  {
    bundle: 'big_timer',
    frames: {
      big_timer_bg_png: picture(72, 44, [
        downwards(
          rect(2, 2, 68, 40, 19),
          ['sand', 'base', 0],
          ['parchment', 'light', 0.4],
          ['parchment', 'light', 1],
        ),
        stroke(rect(2, 2, 68, 40, 19), 'timber', 4),
      ]),
      big_timer_png: icon(70, 76, at(0, 4, clock(29))),
    },
  },
  { bundle: 'scrollbar', frames: { scrollbar_png: picture(12, 24, flat(rect(0, 0, 12, 24, 6), 'white')) } },
  {
    bundle: 'checkbox',
    frames: {
      background_png: icon(64, 64, [
        body(rect(-29, -29, 58, 58, 15), 'wood', { line: 4 }),
        body(rect(-21, -21, 42, 42, 9), 'cream', { line: 3, depth: 3 }),
      ]),
      check_mark_png: icon(64, 58, at(1, -1, tick(25))),
    },
  },
  {
    bundle: 'attention',
    frames: {
      attention_png: icon(48, 48, [
        body(circle(0, 0, 21), 'red', { gloss: true, line: 3.5 }),
        stroke(circle(0, 0, 17.5), 'milk', 2, 'light', 0.8),
        letters('!', 24, 'milk', { line: 0 }),
      ]),
    },
  },
  {
    bundle: 'avatar',
    frames: {
      default_avatar: portrait('water', figure(190, { hair: 'timber', dress: 'leaf', mood: 'happy' })),
      user_avatar: portrait(
        'honey',
        figure(190, { hair: 'copper', style: 'long', dress: 'teal', mood: 'laughing' }),
      ),
      avatar_frame: ring('wood'),
      avatar_frame2: ring('gold'),
    },
  },
  {
    bundle: 'undersea',
    frames: {
      avatar_frame: ring('teal', snail('lime', 'violet', 'lilac')),
      avatar_frame2: ring('gold', snail('lime', 'coral', 'lemon')),
    },
  },
  // White, to be coloured by whoever stretches them.
  { bundle: 'pixel', frames: { pixel_png: picture(4, 4, flat(rect(0, 0, 4, 4), 'white')) } },
  { bundle: 'game', frames: { line_png: picture(36, 17, flat(rect(0, 0, 36, 17, 8), 'white')) } },
  { bundle: 'digits', frames: { underline_png: picture(6, 6, flat(rect(0, 0, 6, 6), 'white')) } },
];
