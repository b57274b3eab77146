import type { Drawing } from './Drawing.ts';
import * as k from './kit.ts';
import { filling, groove } from './widgets.ts';

// Fog lies on the cells as thick clouds, row before row, each reaching up over the one behind it.

const { at, flat, icon } = k;

const white = k.mix('milk', 'ice', 0.22);
const shaded = k.mix('sky', 'lilac', 0.5);

/** A billow: bright where it rises over the one behind, deeper where the next one covers it. */
const billow = (x: number, y: number, rx: number, ry: number, lumps: number) => {
  const shape = k.cloud(x, y, rx, ry, lumps, 0.5);
  return k.art(
    k.gradient(
      shape,
      [
        { at: 0, color: white.shine },
        { at: 0.18, color: white.light },
        { at: 0.5, color: k.mix('ice', 'lilac', 0.3).light },
        { at: 0.78, color: shaded.light },
        { at: 1, color: shaded.base },
      ],
      84,
    ),
    k.clip(shape, [
      flat(k.cloud(x - rx * 0.34, y - ry * 0.52, rx * 0.42, ry * 0.34, 7), white, 'shine', 0.5),
      flat(k.cloud(x + rx * 0.4, y - ry * 0.36, rx * 0.32, ry * 0.28, 6), white, 'shine', 0.5),
    ]),
  );
};

type Billow = [x: number, y: number, rx: number, ry: number, lumps: number];
/** The picture's middle lies 28 above that of its cell. */
const cloud = (billows: Billow[]): Drawing =>
  icon(250, 190, [
    flat(k.ellipse(0, 40, 96, 42), shaded, 'dark', 0.3),
    billows.map((each) => billow(...each)),
  ]);

const fogs: Billow[][] = [
  [
    [-6, 2, 98, 56, 9],
    [40, 34, 56, 32, 7],
  ],
  [
    [8, 0, 96, 60, 8],
    [-42, 34, 54, 32, 7],
  ],
  [
    [0, 6, 100, 52, 10],
    [4, 36, 62, 30, 8],
  ],
];

/**
 * Light along one side of a cell, as if the sun came through there: what can be cleared next. It is a row of soft spots
 * that goes on in the next cell at the same distance, so that no joint is seen. Its middle is that of the side.
 */
const seam = (down: boolean): Drawing => {
  const spots = [-7, -5, -3, -1, 1, 3, 5, 7].map((step) => step / 16);
  const light = (r: number, paint: k.Paint, opacity: number) =>
    spots.map((part) => k.glow(87 * part, (down ? 50 : -50) * part, r, paint, opacity, r * 0.75));
  return icon(170, 130, [light(42, 'honey', 0.1), light(28, 'lemon', 0.13), light(17, 'cream', 0.34)]);
};

/** What is left of the fog when the ground can be seen. */
const mist = icon(190, 116, [
  flat(
    k.poly(
      [
        [-87, 0],
        [0, -50],
        [87, 0],
        [0, 50],
      ],
      6,
    ),
    k.mix('sky', 'lilac', 0.3),
    'light',
    0.5,
  ),
  flat(k.cloud(-16, -6, 46, 18, 8, 0.3), 'milk', 'light', 0.3),
  flat(k.cloud(26, 12, 34, 12, 7, 0.3), 'milk', 'light', 0.3),
]);

export const bundle = 'fog';
export const frames: Record<string, Drawing> = {
  fog1_png: cloud(fogs[0]!),
  fog2_png: cloud(fogs[1]!),
  fog3_png: cloud(fogs[2]!),
  fog_up_left_png: seam(false),
  fog_up_right_png: seam(true),
  fog_down_left_png: seam(true),
  fog_down_right_png: seam(false),
  ground_fog_png: mist,
  /** Carries the button that opens a block, and its shadow on the ground. */
  fog_opener_window_bg: icon(300, 150, [
    at(0, 10, [
      k.bodies(
        [
          k.ellipse(-92, 4, 50, 40),
          k.ellipse(92, 4, 50, 40),
          k.ellipse(-36, -22, 60, 46),
          k.ellipse(40, -20, 58, 44),
          k.rect(-96, -10, 192, 54, 26),
        ],
        'milk',
      ),
      flat(k.ellipse(-40, -34, 40, 18), 'milk', 'shine', 0.9),
    ]),
  ]),
  /** How many of the wands that a block asks for the player has. */
  bg_fog: groove(60, 'timber'),
  bar_fog_blue: filling(60, k.mix('blue', 'water', 0.6)),
  bar_fog_green: filling(60, k.mix('leaf', 'lime', 0.4)),
  fog_opener_window_shadow: icon(220, 76, k.shadow(0, 0, 106, 34, 0.4)),
};
