/*
 * Draws a mine and the pieces of its digging game: the cave behind the field, flags, a progress
 * bar, guide pictures and the building itself. One boulder shape, varied by place, radius and
 * lightness, makes up both the cave walls and the mound of the building. The pieces are grouped in
 * the exported sets by the bundle that carries them.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// A mine with its field. The island has none: the gallery shows it.

const stone = (x: number, y: number, r: number, light = 0): k.Art =>
  k.body(
    k.blob(
      [
        [x - r, y + r * 0.5],
        [x - r * 0.8, y - r * 0.4],
        [x, y - r * 0.8],
        [x + r * 0.9, y - r * 0.3],
        [x + r, y + r * 0.5],
      ],
      0.6,
    ),
    k.shade('slate', light),
    { line: 4 },
  );

/**
 * Boulders are scattered by remainders, so the cave looks irregular yet comes out the same each
 * time: i = 5 in the upper row gives x 215, y 135 and radius 65. The upper row ends at about y 224
 * and the lower begins at about 716, which keeps the middle free. Each glow is painted before its
 * lantern and so shines from behind it.
 */
const cave = k.picture(1200, 900, [
  downwards(k.rect(0, 0, 1200, 900), ['umber', 'base', 0], ['slate', 'dark', 0.45], ['umber', 'dark', 1]),
  k.times(26, (i) => stone((i * 283) % 1200, 40 + ((i * 97) % 130), 60 + ((i * 31) % 50), -0.3)),
  k.times(26, (i) => stone((i * 347) % 1200, 800 + ((i * 71) % 90), 56 + ((i * 43) % 50), -0.2)),
  [160, 1040].map((x) => [k.glow(x, 330, 260, 'honey', 0.35), k.at(x, 330, k.lantern(90))]),
]);

const person = (x: number, art: k.Art) => k.at(x, 0, art);

/**
 * In the mine building the order builds up the entrance: boulders, the arch, its dark opening, the
 * side posts, and then the beam, which overlaps the tops of the posts by 6.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'minesweeper',
    frames: {
      background: cave,
      bucket_png: k.icon(220, 250, [
        k.at(-30, -54, k.flag(110, 'red')),
        k.at(34, -40, k.flag(96, 'red'), { flip: true }),
        k.at(0, 90, k.bucket(150, 'iron', false)),
      ]),
      flag_png: k.icon(96, 110, k.at(-12, 46, k.flag(88, 'red'))),
      bar_minesweeper: k.picture(60, 50, [
        downwards(
          k.rect(2, 2, 56, 46, 22),
          ['honey', 'light', 0],
          ['honey', 'base', 0.4],
          ['clay', 'base', 1],
        ),
      ]),
    },
  },
  {
    bundle: 'mineguidewindow',
    frames: {
      guide_stage_1: k.icon(360, 300, [
        k.body(k.rect(-84, -84, 168, 168, 22), 'stone', { line: 6, depth: 8 }),
        k.at(30, 20, k.pickaxe(190), { rotate: 30 }),
      ]),
      guide_stage_2: k.icon(360, 300, [
        person(-90, [
          k.body(k.rect(-70, -70, 140, 140, 20), 'sand', { line: 5 }),
          k.letters('2', 90, 'leaf', { line: 5 }),
        ]),
        person(90, [
          k.body(k.rect(-70, -70, 140, 140, 20), 'stone', { line: 5 }),
          k.at(-14, 46, k.flag(96, 'red')),
        ]),
      ]),
      yellow_light: k.icon(360, 360, k.rays(170, 14, 'lemon', 0.6)),
      guide_prize: k.icon(260, 220, [
        k.at(-50, 20, k.gem(46, 'red')),
        k.at(46, 24, k.goldStar(52, 'gold')),
        k.at(0, -50, k.bolt(90)),
      ]),
    },
  },
  {
    bundle: 'unit_dragonmine',
    frames: {
      unit_dragonmine1: k.unit(
        k.shadow(0, -8, 168, 44),
        stone(-80, -30, 80),
        stone(76, -26, 84, 0.1),
        stone(0, -120, 96, 0.12),
        k.body(k.path('M-56 0L-56 -66C-56 -118 56 -118 56 -66L56 0Z'), 'umber', { line: 5 }),
        k.flat(k.path('M-42 0L-42 -62C-42 -98 42 -98 42 -62L42 0Z'), 'ink', 'dark', 0.8),
        [-1, 1].map((side) => k.body(k.rect(side * 62 - 9, -96, 18, 98, 4), 'wood', { line: 4 })),
        k.body(k.rect(-82, -112, 164, 22, 6), 'wood', { line: 4 }),
        k.at(0, -150, k.pickaxe(90), { rotate: 20 }),
        k.at(84, -74, k.lantern(40)),
      ),
    },
  },
];
