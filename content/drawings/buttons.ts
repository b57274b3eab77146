/*
 * Draws the buttons in their states and the signs that stand on them and in texts. `key` supplies
 * the plate of a button, and `set` applies it to a whole row of frame names. The `signs` table
 * holds functions of a radius instead of finished pictures, so one sign can serve at several
 * sizes, here and in the menu bar. `workerWith` is exported too and puts any headgear on the same
 * head.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { badge, chevrons, cross, downwards, key, type Pressed, screen, wand } from './interface.ts';
import {
  type Art,
  art,
  at,
  blob,
  bodies,
  body,
  bolt,
  clip,
  coin,
  ellipse,
  flat,
  fruit,
  gem,
  head,
  icon,
  letters,
  mix,
  type Paint,
  picture,
  poly,
  rect,
  stroke,
} from './kit.ts';

/** One colour for each meaning: green goes on, blue chooses, purple is special, red stops. */
const go = mix('leaf', 'lime', 0.32);
/**
 * The control buttons at the side repeat this mix, so a new blue has to be entered there as well.
 */
const choose = mix('blue', 'water', 0.42);

/** Pictures of a button: at rest, pressed and, where it has one of its own, switched off. */
const set = (ids: string[], size: number, paint: Paint, round?: number): Record<string, Drawing> => {
  // The place of a name in `ids` decides its state: the first is at rest, the second pressed, the
  // third switched off. With two names no picture for `off` is made, and a fourth name would have
  // no state.
  const states: Pressed[] = ['up', 'down', 'off'];
  return Object.fromEntries(
    ids.map((id, index) => [id, picture(size, size, key(size, size, paint, states[index], round))]),
  );
};

/** Helmet of the workers who build and mine. */
const helmet = (r: number): string =>
  art(
    body(
      blob(
        [
          [-r * 0.98, -r * 0.16],
          [-r * 0.7, -r * 0.86],
          [0, -r * 1.12],
          [r * 0.7, -r * 0.86],
          [r * 0.98, -r * 0.16],
          [0, -r * 0.3],
        ],
        0.9,
      ),
      'gold',
      {
        line: r * 0.13,
        on: flat(rect(-r * 0.16, -r * 1.2, r * 0.32, r), 'gold', 'light'),
      },
    ),
    body(rect(-r * 1.12, -r * 0.36, r * 2.24, r * 0.26, r * 0.12), 'gold', { line: r * 0.12 }),
  );
/** Whoever works there is known by what he wears. */
export const workerWith = (r: number, headgear: Art): string =>
  art(at(0, r * 0.16, [head(r * 0.76, { hair: 'timber' }), headgear]));
/**
 * The helmet is sized by 0.82 of `r` and the head by 0.76, so that the brim reaches out over the
 * hair.
 */
const worker = (r: number): string => workerWith(r, helmet(r * 0.82));

/** Where a building can be put up. */
const hammer = (r: number): string =>
  at(
    0,
    r * 0.1,
    [
      body(rect(-r * 0.14, -r * 0.4, r * 0.28, r * 1.34, r * 0.1), 'wood', { line: r * 0.12 }),
      body(rect(-r * 0.74, -r * 0.84, r * 1.4, r * 0.62, r * 0.16), 'silver', { line: r * 0.12 }),
    ],
    { rotate: 34 },
  );

/** A raised hand: stop. */
const hand = at(0, 2, [
  bodies(
    [
      rect(-15, -6, 30, 28, 11),
      ...[-11.5, -4, 3.5, 11].map((x, finger) => rect(x - 3.6, [-19, -26, -25, -18][finger]!, 7.2, 26, 3.6)),
      poly(
        [
          [-27, -4],
          [-21, -7],
          [-9, 10],
          [-12, 18],
        ],
        3,
      ),
    ],
    'milk',
    { line: 3 },
  ),
]);

/** Signs that stand in texts, drawn around (0, 0) with about the radius `r`. */
export const signs: Record<string, (r: number) => Art> = {
  // All measures are shares of `r`, line widths included, so a sign keeps its look at any size. A
  // fixed number here would make lines too heavy in small icons and too thin in large ones.
  gold: (r) => gem(r * 0.98, 'red'),
  coin: (r) => at(-r * 0.04, -r * 0.04, coin(r * 0.88)),
  ad: (r) => screen(r * 0.94),
  ok: (r) => badge(r * 0.86, 'OK', 'flame'),
  yandex: (r) => badge(r * 0.86, 'Y', 'red'),
  kred: (r) => badge(r * 0.86, 'K', 'berry'),
  energy: (r) => bolt(r * 0.96),
  // The bolt is painted last, over the lower right of the worker: with `r` 24 it sits at (12, 11)
  // with radius 12.
  instant_worker: (r) => [worker(r * 0.92), at(r * 0.5, r * 0.46, bolt(r * 0.5, 'lemon'))],
  wand: (r) => wand(r * 0.92),
  worker,
  speedup: (r) => chevrons(r * 0.92),
  // The trough follows the fruits and hides their lower parts, so they seem to lie in it. They
  // reach down to about 0.24 of `r`, while its upper edge is at 0.02.
  feed: (r) => [
    at(0, -r * 0.18, [
      at(-r * 0.34, 0, fruit(r * 0.42, 'red')),
      at(r * 0.36, r * 0.02, fruit(r * 0.4, 'lime')),
    ]),
    body(
      poly(
        [
          [-r * 0.94, r * 0.02],
          [r * 0.94, r * 0.02],
          [r * 0.56, r * 0.8],
          [-r * 0.56, r * 0.8],
        ],
        [r * 0.1, r * 0.1, r * 0.3, r * 0.3],
      ),
      'wood',
      { line: r * 0.12 },
    ),
  ],
};
/**
 * Leaves a margin of 1 all round: size 50 gives radius 24, and 90 gives 44. The name has to exist
 * in `signs`, otherwise the call fails while the module loads.
 */
const sign = (name: string, size: number): Drawing => icon(size, size, signs[name]!(size / 2 - 1));

/**
 * Unlike the close buttons it is also drawn switched off. The size stands twice, for the picture
 * and for its key, and both must agree.
 */
const help = (state: Pressed): Drawing =>
  picture(80, 84, key(80, 84, choose, state, 38, letters('?', 38, 'milk', { line: 0 })));
const close = (state: Pressed): Drawing => picture(92, 96, key(92, 96, 'red', state, 32, cross(20)));
/**
 * A drawing of its own and not a scaled copy, with its own rounding and a cross of 14 instead of
 * 20.
 */
const closeSmall = (state: Pressed): Drawing => picture(64, 66, key(64, 66, 'red', state, 24, cross(14)));

/** Cloth that hangs from the upper edge of the screen; the way out. */
const cloth = poly(
  [
    [6, 2],
    [94, 2],
    [94, 166],
    [51, 150],
    [49, 150],
    [6, 166],
  ],
  [2, 2, 12, 2, 2, 12],
);
/**
 * The gold stripes cover 14 to 20 and 80 to 86, equally far from both sides. They run the full 176
 * down, past the notched lower edge, so the clip has to cut them to the cloth; the red outline
 * comes last and covers the cut ends.
 */
const band = picture(100, 176, [
  downwards(cloth, ['red', 'dark', 0], ['red', 'base', 0.3], ['red', 'base', 0.6], ['red', 'light', 1]),
  clip(
    cloth,
    [14, 80].map((x) => flat(rect(x, 0, 6, 176), 'gold')),
  ),
  stroke(cloth, 'red', 5),
]);

/**
 * Every key of `signs` becomes a frame called `<name>_icon_png`, so a new sign appears in the
 * first bundle without an entry here, and renaming one renames its frame. The larger versions are
 * listed by hand. The hand is drawn once at its own size and enlarged by 1.5, which also thickens
 * its line of 3 to 4.5.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'buttons',
    frames: {
      ...set(['button_png', 'button_on_png', 'button_disabled_png'], 100, go),
      ...set(['blue_button_png', 'blue_button_on_png'], 100, choose),
      ...set(['red_button', 'red_button_on'], 100, 'red'),
      ...set(['purple_button_png', 'purple_button_on_png'], 100, 'violet'),
      ...set(['small_button', 'small_button_on', 'small_button_off'], 72, go, 22),
      ...set(['small_blue_button', 'small_blue_button_on'], 72, choose, 22),
      ...set(['field_green_button', 'field_green_button_on', 'field_button_off'], 84, go, 36),
      ...set(['field_blue_button', 'field_blue_button_on'], 84, choose, 36),
      ...set(['sign_in_button_png', 'sign_in_button_on_png'], 100, 'cream', 28),
      help_button_png: help('up'),
      help_button_on_png: help('down'),
      help_button_off_png: help('off'),
      ...Object.fromEntries(Object.keys(signs).map((name) => [`${name}_icon_png`, sign(name, 50)])),
      stop_icon_png: icon(84, 84, at(0, 0, hand, { scale: 1.5 })),
      landmark_deploy_icon: icon(50, 50, hammer(23)),
    },
  },
  {
    bundle: 'big_buttons',
    frames: {
      big_gold_icon_png: sign('gold', 90),
      big_coin_icon_png: sign('coin', 90),
      big_ad_icon_png: sign('ad', 90),
    },
  },
  {
    bundle: 'buttons_main',
    frames: {
      window_close_png: close('up'),
      window_close_on_png: close('down'),
      close_small: closeSmall('up'),
      close_small_on: closeSmall('down'),
      scene_exit_button: band,
      close_band_icon: icon(60, 60, [stroke(ellipse(0, 0, 25), 'milk', 4.5, 'light'), cross(13)]),
    },
  },
];
