/*
 * Draws the things and people from land as they look in the sea: a ruined temple, a workman in
 * diving gear, his tools and three sources of energy. The temple is made of named pieces, so that
 * its shade, walls, flash and dust can be handled apart; all seven clouds share the name "dust".
 * The temple and the workman are also exported for use outside the sets.
 */
import * as k from '../../kit.ts';
import { workman } from '../valuables.ts';
import { anemone, bubbles, eye, jellyfish, kelp, weed } from './parts.ts';
import { diversWear } from './worker.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

// What comes from the island looks different under water.

const marble = k.mix('cloth', 'sky', 0.3);
/**
 * The grooves run past both ends, from 20 above the top to r below the foot, so they span the
 * whole side. For a drum of 13 by 96 they stand at x -6.5, 0 and 6.5.
 */
const drum = (r: number, h: number) =>
  k.cylinder(r, h, marble, {
    on: [-0.5, 0, 0.5].map((x) => stroke(k.line([x * r, -h - 20], [x * r, r]), marble, 3, 'dark')),
  });
/** Sand and air that fly up where stones fall; seen only then. */
const cloud = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    k.hiding('dust', [
      body(k.cloud(0, 0, r, r * 0.8, 9), k.mix('cream', 'sky', 0.3), { line: 3 }),
      at(-r * 0.3, -r * 0.2, k.airBubble(r * 0.2)),
      at(r * 0.3, r * 0.1, k.airBubble(r * 0.14)),
    ]),
  );

/** A temple whose god has moved to a better place. */
export const temple = unit(
  k.moving('shade', shadow(0, 2, 104, 54)),
  k.moving(
    'walls',
    [
      k.box({ w: 1.04, d: 0.94, h: 12 }, marble),
      at(...iso(-0.36, -0.34, 12), [drum(13, 96), body(k.rect(-18, -106, 36, 11, 3), marble, { line: 3 })]),
      at(...iso(0.34, -0.34, 12), drum(13, 66)),
      body(
        k.poly(
          [
            [-66, -126],
            [0, -158],
            [40, -142],
            [30, -120],
            [6, -128],
            [-60, -106],
          ],
          4,
        ),
        marble,
        { on: stroke(path('M-52 -120L0 -144'), marble, 4, 'dark') },
      ),
      at(...iso(-0.36, 0.32, 12), drum(13, 40)),
      at(...iso(0.06, 0.24, 16), at(0, 0, drum(12, 54), { rotate: 68 })),
      at(...iso(0, -0.08, 12), k.shut(k.chest(44, 'wood'))),
      at(...iso(0.42, 0.3, 12), anemone(34, 'coral', 'berry')),
      at(-80, 6, kelp(72, weed)),
      at(20, 52, k.starfish(12, 'flame')),
    ],
    [0, 40],
  ),
  k.hiding('flash', k.rays(150, 14, 'lemon', 0.8), [0, -30]),
  cloud(0, -40, 70),
  cloud(-62, -70, 62),
  cloud(64, -66, 62),
  cloud(0, -96, 70),
  cloud(-72, 0, 60),
  cloud(74, 2, 60),
  cloud(0, 4, 78),
);

/**
 * A copy with two limbs changed; the workman from land stays as he is. The spreads have to come
 * first, or the old art would win. Hammer and helmet keep all their other settings, such as where
 * they are fixed, and get only new art.
 */
export const divingWorkman: k.Limbs = {
  ...workman,
  hammer: { ...workman.hammer, art: at(2, 20, k.pickaxe(80, 'coral', 'wood'), { rotate: 14 }) },
  helmet: { ...workman.helmet, art: diversWear.helmet },
};

/**
 * Both tools are drawn upright and then turned about their lower ends, one to the right and one to
 * the left, so they cross; the silver one lies on top.
 */
const tools = unit(
  shadow(0, 2, 56, 20),
  at(-36, -2, k.pickaxe(96, 'coral', 'wood'), { rotate: 36 }),
  at(
    34,
    0,
    [
      tube(
        [
          [0, 0],
          [0, -72],
        ],
        'silver',
        10,
      ),
      body(
        path('M-19 -104C-26 -88 -16 -74 0 -72C16 -74 26 -88 19 -104L8 -97L7 -86L-7 -86L-8 -97Z'),
        'silver',
        { gloss: true },
      ),
    ],
    { rotate: -40 },
  ),
);

/**
 * The origin is the middle of the bottom. The contents go between the tinted pane and the outline
 * with its highlight, so they seem to be inside. Nothing here cuts them off: they have to fit
 * between -w and w and above 0. The lid overlaps the rim by 3: for h = 92 it reaches from y -104
 * to -89.
 */
const glass = (w: number, h: number, ...inside: k.Art[]) => [
  flat(k.rect(-w, -h, w * 2, h, w * 0.4), 'sea', 'base', 0.55),
  inside,
  stroke(k.rect(-w, -h, w * 2, h, w * 0.4), 'sea', 4),
  k.highlight(
    [
      [-w * 0.7, -h * 0.3],
      [-w * 0.7, -h * 0.7],
    ],
    5,
    0.9,
  ),
  body(k.rect(-w * 0.7, -h - 12, w * 1.4, 15, 4), 'gold', { gloss: true }),
];
/**
 * From small to large. The glow or aura comes before the shadow, so it lies behind everything.
 */
const energy = [
  unit(
    k.glow(0, -40, 48, 'sky', 0.9),
    shadow(0, 3, 34, 15),
    at(0, -38, [jellyfish(26, 'sky'), at(0, -13, k.bolt(15, 'lemon'))]),
  ),
  // An eel in a bottle; he has been told it was a bath.
  unit(
    k.glow(0, -54, 78, 'sky', 0.9),
    shadow(0, 3, 50, 22),
    glass(34, 92, [
      tube(
        [
          [-16, -16],
          [14, -24],
          [-14, -42],
          [14, -56],
          [0, -72],
        ],
        'lemon',
        13,
      ),
      at(
        -2,
        -76,
        [-1, 1].map((side) => at(side * 5, 0, eye(5, 'ink', -0.3))),
      ),
    ]),
    [-1, 1].map((side) => at(side * 54, -62, k.bolt(15, 'lemon'), { rotate: side * 30 })),
  ),
  unit(
    at(0, -66, k.aura(84, 'sky')),
    shadow(0, 3, 64, 27),
    glass(
      50,
      122,
      k.glow(0, -60, 60, 'lemon', 0.8),
      at(-15, -74, [jellyfish(24, 'sky'), at(0, -11, k.bolt(13, 'lemon'))]),
      at(19, -44, [jellyfish(20, 'lilac'), at(0, -9, k.bolt(11, 'lemon'))]),
    ),
    at(0, -122, k.bow(36, 'coral')),
    bubbles([62, -120, 7], [72, -138, 5]),
  ),
];

/**
 * The temple is made smaller only here; the export keeps its full size. The last entry is written
 * by hand since it fills just two named frames of a bundle.
 */
export const sets = [
  k.family('searuins', [k.scaled(0.92, temple)]),
  k.family('seaenergy', energy),
  {
    bundle: 'unit_seaworker',
    frames: { unit_seaworker2: tools, unit_seaworker5: unit(k.posed(divingWorkman)) },
  },
];
