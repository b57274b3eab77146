/*
 * Draws the gardener and her things for the `fmelf` family. Shadow, hair, body, head and eyes are
 * taken from the elf among the heroes; only apron, arms, hat and what she holds are added here.
 * The new limbs are placed by numbers that fit that elf, so a change to her shape can leave them
 * hanging beside it. The `!` behind the borrowed limbs only tells the compiler that they exist.
 */
import * as k from '../../kit.ts';
import { elf } from '../heroes/elf.ts';
import { strawHat } from './parts.ts';

const { at, body, path, shadow, stroke, tube, unit } = k;

/** Can with its rose to the left, on the ground at (0, 0). */
const wateringCan = (size: number, paint: k.Paint = 'teal') => {
  // `size` counts in percent: the shapes below are drawn for 100, and 84 gives a scale of 0.84.
  const s = size / 100;
  // Handle and spout come before the can itself, which covers the ends where they join it. The
  // rose sits at the tip of the spout.
  return at(
    0,
    0,
    [
      tube(
        [
          [10, -66],
          [30, -96],
          [62, -70],
          [40, -24],
        ],
        paint,
        9,
      ),
      tube(
        [
          [-24, -18],
          [-50, -36],
          [-62, -68],
        ],
        paint,
        13,
      ),
      at(-66, -74, body(k.path('M-19 3L-6 -17L12 -5L7 12Z'), 'honey'), { rotate: 12 }),
      k.cylinder(34, 58, paint, {
        top: 29,
        lid: k.shade(paint, -0.35),
        on: [stroke(path('M-40 -12Q0 14 40 -12'), 'honey', 6, 'base')],
      }),
      at(-3, -18, k.blossom(13, 'cream')),
    ],
    { scale: s },
  );
};
/**
 * Drawn in the measures of a can of size 100, to the left of its rose at (-66, -74).
 */
const drops = [
  [-82, -54, 6],
  [-94, -38, 5],
  [-78, -30, 6.4],
].map(([x, y, r]) => body(k.drop(x!, y!, r!, 2), 'water', { line: 2.4 }));
/**
 * The drops are no part of the can, so the one in her hand stays dry. Their scale of 0.84 has to
 * match the size of 84, or they drift away from the rose.
 */
const can = unit(shadow(0, 3, 44, 20), wateringCan(84), at(0, 0, drops, { scale: 0.84 }));

/** Thick cloth with a woollen cuff; its wrist is at (0, 0), the fingers point up. */
const glove = (paint: k.Paint) => [
  body(
    path(
      'M-19 -6C-24 -26 -24 -40 -22 -58C-21 -68 -11 -68 -10 -58C-10 -74 2 -76 3 -62C4 -76 15 -74 15 -60C17 -70 27 -66 26 -54L23 -30C32 -40 44 -36 38 -25C32 -14 24 -8 19 -4C8 2 -8 2 -19 -6Z',
    ),
    paint,
    {
      on: [
        [-9, 3, 15].map((x) => stroke(k.line([x, -56], [x, -40]), paint, 2.8)),
        [
          [-12, -24],
          [6, -18],
          [14, -34],
        ].map(([x, y]) => at(x!, y!, k.blossom(6.5, 'cream', { line: 1.6 } as k.FlowerOptions))),
      ],
    },
  ),
  body(k.rect(-23, -9, 45, 22, 7), 'leaf', {
    on: [-12, -2, 8].map((x) => stroke(k.line([x, -14], [x, 18]), 'leaf', 3, 'dark')),
  }),
];
/**
 * One outline makes the pair: `flip` mirrors the second glove. The darker one comes first and lies
 * behind.
 */
const gloves = unit(
  shadow(0, 4, 58, 24),
  at(18, -10, glove(k.shade('coral', -0.1)), { rotate: 24, scale: 1.12 }),
  at(-16, -8, glove('coral'), { rotate: -14, flip: true, scale: 1.12 }),
);

/** One wheel in front, and the whole spring on top. */
const barrow = unit(
  shadow(0, 4, 76, 26),
  tube(k.line([8, -26], [76, -50]), 'wood', 8),
  tube(k.line([36, -32], [44, 4]), 'wood', 8),
  [
    [-38, -70, 'pink', 15],
    [36, -66, 'lilac', 14],
    [-10, -92, 'lemon', 16],
    [20, -88, 'coral', 15],
    [-30, -50, 'cream', 14],
    [2, -64, 'red', 16],
    [26, -50, 'lemon', 13],
  ].map(([x, y, paint, r]) => [
    tube(k.line([x as number, y as number], [(x as number) * 0.6, -36]), 'leaf', 5, 2.4),
    at((x as number) * 0.9, (y as number) + 18, k.leaf(22, 12), { rotate: (x as number) * 1.6 }),
    at(x as number, y as number, k.blossom(r as number, paint as k.Paint)),
  ]),
  body(path('M-56 -50L48 -44L30 -14L-30 -14Z'), 'sea', {
    on: stroke(path('M-60 -40L52 -34'), 'sea', 4, 'light'),
  }),
  tube(k.line([-56, -50], [48, -44]), k.shade('sea', 0.14), 6),
  tube(k.line([-52, -4], [12, -22]), 'wood', 8),
  at(-50, -12, k.wheel(18, 'timber', 6)),
  tube(k.line([20, -24], [28, 8]), 'wood', 8),
  tube(k.line([10, -22], [72, -34]), 'wood', 8),
);

/**
 * The shoulder is at (0, 0), and `side` mirrors only x, so both arms are written as if for the
 * right. The left hand ends at -20 - 26 = -46 and -74 + 16 = -58, close to where the can hangs;
 * the right one at (47, -66), close to the flower. A new way for an arm means moving what it
 * holds.
 */
const arm = (side: number, way: k.Point[]) =>
  k.arm([[0, 0], ...way.map(([x, y]): k.Point => [side * x, y])], 'cream', 'coral', {
    width: 13,
    cuff: 'leaf',
    fist: 9.5,
  });

/** What she waters grows while one looks. */
export const gardener: k.Limbs = {
  shadow: elf.shadow!,
  hair: elf.hair!,
  body: elf.body!,
  apron: {
    on: 'body',
    at: [0, -44],
    art: [
      body(path('M-15 -30L15 -30L18 -8L32 24C12 32 -12 32 -32 24L-18 -8Z'), 'honey', {
        on: [stroke(path('M-34 18Q0 32 34 18'), 'cream', 5, 'base')],
      }),
      [-8, 8].map((x) => at(x, 4, k.leaf(18, 10), { rotate: x * 4 })),
      body(path('M-15 2L15 2L13 18C6 21 -6 21 -13 18Z'), k.shade('honey', -0.1), { line: 2.8 }),
    ],
  },
  can: { on: 'leftArm', at: [-52, -54], art: at(-8, 40, wateringCan(56)) },
  leftArm: {
    on: 'body',
    at: [-20, -74],
    art: arm(-1, [
      [16, 12],
      [26, 16],
    ]),
  },
  flower: {
    on: 'rightArm',
    at: [50, -66],
    art: at(0, 18, [k.flower(64, k.blossom(17, 'pink')), at(0, 0, k.leaf(20, 11), { rotate: 60 })]),
  },
  rightArm: {
    on: 'body',
    at: [20, -74],
    art: arm(1, [
      [16, 14],
      [27, 8],
    ]),
  },
  head: elf.head!,
  eyes: elf.eyes!,
  hat: {
    on: 'head',
    at: [0, -152],
    art: strawHat(120, 'leaf', [
      at(-22, -9, k.blossom(11, 'pink')),
      at(20, -9, k.blossom(10, 'cream')),
      at(0, -7, k.blossom(12, 'coral')),
    ]),
  },
};

/**
 * The gardener is posed into one picture here, while her limbs stay exported on their own.
 */
export const sets = [k.family('fmelf', [can, gloves, barrow, unit(k.posed(gardener))])];
