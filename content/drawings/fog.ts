import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import type { Art } from './paint.ts';
import { filling, groove } from './widgets.ts';

// Fog lies on the cells as thick clouds, row before row, each reaching up over the one behind it.

const { at, flat, icon } = k;

/** Where a cloud looks up, on its sides, and where others cover it. */
interface Vapour {
  white: k.Tone;
  side: k.Tone;
  shaded: k.Tone;
  /** The sun's light on it. */
  sun?: k.Tone;
}
const white = k.mix('milk', 'ice', 0.22);
const day: Vapour = { white, side: k.mix('ice', 'lilac', 0.3), shaded: k.mix('sky', 'lilac', 0.5) };
const dawn: Vapour = {
  white: k.mix('milk', 'rose', 0.16),
  side: k.mix('cream', 'rose', 0.5),
  shaded: k.mix('rose', 'lilac', 0.5),
};

/** Above the snow it is full of ice, and pink from the evening. */
const frosty: Vapour = {
  white: k.mix('milk', 'rose', 0.22),
  side: k.mix('lilac', 'rose', 0.4),
  shaded: k.mix('lilac', 'sky', 0.4),
};

/** Where no sun falls on the clouds, even their tops are no lighter than their colour. */
const dim = (paint: k.Paint): k.Tone => {
  const { light, base, dark, line } = k.tone(paint);
  return { shine: light, light: base, base: dark, dark, line };
};
/** Over the haunted village it takes the colours of the night. */
const night: Vapour = {
  white: dim(k.mix('violet', 'slate', 0.5)),
  side: dim(k.mix('night', 'violet', 0.5)),
  shaded: dim('night'),
};

/** A billow: bright where it rises over the one behind, deeper where the next one covers it. */
const billow = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  lumps: number,
  { white, side, shaded }: Vapour = day,
) => {
  const shape = k.cloud(x, y, rx, ry, lumps, 0.5);
  return k.art(
    k.gradient(
      shape,
      [
        { at: 0, color: white.shine },
        { at: 0.18, color: white.light },
        { at: 0.5, color: side.light },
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
const cloud = (billows: Billow[], vapour: Vapour): Drawing =>
  icon(250, 224, [k.shadow(0, 44, 108, 52, 0.26), billows.map((each) => billow(...each, vapour))]);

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
 * A soft spot that lies on the ground, or along one side of a cell. Many of them, one for each cell, run into one even
 * area without seams: their reach is that of a bell curve with half a cell as its width.
 */
function spot(paint: k.Tone, strength: number, width = 1, turn = 0): string {
  const shape = k.ellipse(0, 0, 190, 190 * width);
  const stops = Array.from({ length: 13 }, (_, index) => {
    const distance = (index / 12) * 3.1;
    return {
      at: index / 12,
      color: paint.base,
      opacity: strength * (Math.exp(-(distance ** 2) / 2) - 0.008),
    };
  });
  return k.at(0, 0, k.at(0, 0, k.radial(shape, stops), { rotate: turn }), { scale: [1, k.FLAT] });
}

/** Light along one side of a cell, as if the sun came through there: what can be cleared next. */
const seam = (down: boolean, { sun }: Vapour): Drawing =>
  icon(400, 260, [
    spot(sun ?? k.mix('lemon', 'honey'), 0.1, 0.7, down ? 45 : -45),
    spot(sun ?? k.mix('lemon', 'milk', 0.6), 0.24, 0.4, down ? 45 : -45),
  ]);

/** Clouds before the foot of what stands out of them: their places cover two cells in both directions. */
const steps = [-1, 1].flatMap((side) =>
  [
    [150, 12, 52, 30],
    [96, 42, 60, 34],
    [36, 74, 64, 36],
  ].map(([x, y, rx, ry], index) => ({ x: side * x!, y: y!, rx: rx!, ry: ry!, index })),
);
const bank = ({ white }: Vapour, parts: Art): Drawing =>
  icon(460, 300, [
    [0, 1, 2].map((step) => k.glow(0, 26 + step * 16, 190 - step * 10, white, 0.34, 74)),
    parts,
  ]);

/** Mist behind what waits in it. */
const veil = ({ white }: Vapour): Drawing =>
  icon(
    96,
    96,
    k.radial(
      k.circle(0, 0, 48),
      [0.86, 0.84, 0.74, 0.5, 0.2, 0].map((opacity, index) => ({
        at: index / 5,
        color: white.light,
        opacity,
      })),
    ),
  );

/** Clouds of every form, and the light at their borders. */
const cover = (vapour: Vapour): Record<string, Drawing> => ({
  fog1_png: cloud(fogs[0]!, vapour),
  fog2_png: cloud(fogs[1]!, vapour),
  fog3_png: cloud(fogs[2]!, vapour),
  fog_up_left_png: seam(false, vapour),
  fog_up_right_png: seam(true, vapour),
  fog_down_left_png: seam(true, vapour),
  fog_down_right_png: seam(false, vapour),
  fog_bank: bank(
    vapour,
    steps.map(({ x, y, rx, ry, index }) => billow(x, y, rx, ry, 8 + index, vapour)),
  ),
  veil: veil(vapour),
});

const surf: Vapour = {
  sun: k.mix('cream', 'rose', 0.3),
  white: k.mix('ice', 'milk', 0.4),
  side: k.mix('sky', 'ice', 0.4),
  shaded: k.mix('water', 'sky', 0.4),
};
/** Far down, little light falls through it. */
const gloom: Vapour = {
  sun: k.mix('sky', 'lilac', 0.4),
  white: k.mix('lilac', 'ice', 0.4),
  side: k.mix('lilac', 'water', 0.5),
  shaded: k.mix('violet', 'water', 0.5),
};
const ball = (x: number, y: number, r: number, { white, shaded }: Vapour): Art => [
  k.gradient(
    k.circle(x, y, r),
    [
      { at: 0, color: white.shine },
      { at: 0.4, color: white.base },
      { at: 1, color: shaded.base },
    ],
    60,
  ),
  k.stroke(k.circle(x, y, r - 1), white, 2.4, 'shine', 0.8),
  flat(k.ellipse(x - r * 0.34, y - r * 0.4, r * 0.26, r * 0.18), 'milk', 'shine'),
];
type Bubble = readonly [x: number, y: number, r: number];
const bubbles: readonly Bubble[] = [
  [-74, -14, 19],
  [-44, -40, 25],
  [-6, -48, 21],
  [32, -40, 27],
  [70, -16, 20],
  [-58, 18, 15],
  [-18, -8, 29],
  [30, 4, 22],
  [62, 22, 16],
  [-36, 40, 21],
  [8, 38, 18],
  [40, 46, 13],
];
const heap: readonly Bubble[] = [
  [-0.72, 0.1, 0.5],
  [0.7, -0.06, 0.54],
  [-0.14, -0.46, 0.62],
  [0.3, 0.44, 0.66],
  [-0.4, 0.62, 0.46],
  [0.86, 0.56, 0.34],
];
/** At the bottom of the sea air lies on the ground, and would rather be elsewhere. */
const foam = (vapour: Vapour): Record<string, Drawing> => ({
  ...cover(vapour),
  ...Object.fromEntries(
    fogs.map((billows, seed): [string, Drawing] => [
      `fog${seed + 1}_png`,
      icon(250, 224, [
        k.shadow(0, 44, 108, 52, 0.26),
        billows.map((each) => billow(...each, vapour)),
        bubbles.map(([x, y, r], index) => {
          const turn = (index * 5 + seed * 7) % 9;
          return ball(x + turn - 4, y + ((turn * 3) % 7) - 3, r * (0.78 + turn * 0.05), vapour);
        }),
      ]),
    ]),
  ),
  fog_bank: bank(
    vapour,
    steps.map(({ x, y, rx, ry, index }) =>
      heap.map(([dx, dy, r]) => ball(x + dx * rx, y + dy * ry, r * (ry - index * 2), vapour)),
    ),
  ),
});

/** What is left of the fog when the ground can be seen: a veil, and shreds that drift in it. */
const mist = icon(384, 224, spot(k.mix('sky', 'milk', 0.6), 0.46));
const shred = (puffs: readonly (readonly [x: number, y: number, r: number])[]) =>
  icon(
    330,
    120,
    puffs.map(([x, y, r]) => [
      k.glow(x, y, r, 'milk', 0.5, r * 0.42),
      k.glow(x - r * 0.3, y - r * 0.1, r * 0.6, 'milk', 0.4, r * 0.24),
    ]),
  );

export const frames: Record<string, Drawing> = {
  ...cover(day),
  ground_fog_png: mist,
  shred1: shred([
    [-60, 6, 70],
    [10, -8, 84],
    [76, 10, 52],
  ]),
  shred2: shred([
    [-40, -6, 60],
    [44, 8, 78],
  ]),
  /** Runs over the ground of a block that opens. */
  gleam: icon(330, 190, [k.glow(0, 0, 160, 'lemon', 0.85, 92), k.glow(0, 0, 92, 'milk', 0.8, 53)]),
  glint: icon(48, 48, k.sparkle(22, 'milk')),
  glint_star: icon(48, 48, k.goldStar(17)),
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

export const sets: DrawingSet[] = [
  { bundle: 'fog', frames },
  // Around the tower it is always early or late.
  { bundle: 'game_rapunzel', frames: cover(dawn) },
  { bundle: 'undersea', frames: foam(surf) },
  { bundle: 'game_undersea2', frames: foam(gloom) },
  { bundle: 'game_halloween', frames: cover(night) },
  { bundle: 'game_xmas', frames: cover(frosty) },
];
