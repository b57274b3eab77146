/*
 * Composes two farm figures from borrowed and new limbs, and adds a jar and a hive to the second
 * one's family. The king keeps just his head and eyes; his clothes, arms and tools are made here
 * or come from the parts. The bear keeps his whole body, and suit, hat and smoker are laid on it.
 * Attached pieces name their limb and a point on it, and their drawing starts from that point, so
 * moving a hand means moving what it holds.
 */
import * as k from '../../kit.ts';
import { bear } from '../heroes/bear.ts';
import { king } from '../heroes/king.ts';
import { dungarees, glassJar, pitchfork, strawHat } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The side is -1 or 1 and mirrors the elbow but not the hand. On the left the hand is at (-18, 12)
 * from the shoulder, on the right at (32, 6). From shoulders at (-28, -70) and (29, -70) that
 * makes (-46, -58) and (61, -64), close to where fork and basket are attached; change one and the
 * other has to follow.
 */
const sleeve = (side: number) =>
  k.arm(
    [
      [0, 0],
      [side * 14, 16],
      [side * (side < 0 ? 18 : 32), side < 0 ? 12 : 6],
    ],
    'red',
    'skin',
    { width: 17, cuff: 'cream' },
  );

/** On his fields the king wears his crown around a hat of straw. */
export const farmerKing: k.Limbs = {
  shadow: { art: shadow(4, 3, 74, 22) },
  fork: { on: 'leftArm', at: [-50, -60], art: at(3, 52, pitchfork(136), { rotate: -6 }) },
  body: { art: dungarees('blue', 'red') },
  leftArm: { on: 'body', at: [-28, -70], art: sleeve(-1) },
  rightArm: { on: 'body', at: [29, -70], art: sleeve(1) },
  basket: {
    on: 'rightArm',
    at: [68, -58],
    art: at(
      2,
      46,
      k.basket(50, 'honey', [
        at(0, -7, k.fruit(10, 'gold')),
        at(-11, 1, k.fruit(10, 'red')),
        at(11, 1, k.fruit(10, 'red')),
      ]),
    ),
  },
  head: king.head!,
  eyes: king.eyes!,
  crown: {
    on: 'head',
    at: [0, -146],
    art: strawHat(124, 'red', [
      body(
        path('M-36 -4L-41 -30L-24 -20L-14 -34L0 -20L14 -34L24 -20L41 -30L36 -4C18 5 -18 5 -36 -4Z'),
        'gold',
        { gloss: true },
      ),
      [-20, 0, 20].map((x) => body(k.circle(x, x ? -9 : -6, 5), x ? 'water' : 'red', { line: 2.2 })),
    ]),
  },
};

/**
 * Sits with (0, 0) on the jar's rim, since the jar places its lid there. The size is given apart
 * from the jar's: 62 puts the tips at 34.7 to either side, just beyond a jar 64 wide. The stripes
 * spread by a tenth towards the hem and run past the edge; the gold cord is drawn over them.
 * Stripe and cord widths are fixed and do not grow with w.
 */
const cloth = (w: number) => [
  body(
    path(
      `M${-w * 0.56} ${w * 0.12}L${-w * 0.48} ${-w * 0.08}C${-w * 0.3} ${-w * 0.26} ${w * 0.3} ${-w * 0.26} ${w * 0.48} ${-w * 0.08}L${w * 0.56} ${w * 0.12}L${w * 0.34} ${w * 0.07}L${w * 0.17} ${w * 0.17}L0 ${w * 0.08}L${-w * 0.17} ${w * 0.17}L${-w * 0.34} ${w * 0.07}Z`,
    ),
    'milk',
    {
      on: [-0.44, -0.22, 0, 0.22, 0.44].map((part) => [
        stroke(k.line([part * w, -w * 0.4], [part * w * 1.1, w * 0.3]), 'red', 5, 'base', 0.85),
        stroke(k.line([-w, part * w * 0.8], [w, part * w * 0.8]), 'red', 4, 'base', 0.5),
      ]),
    },
  ),
  tube(
    path(
      `M${-w * 0.49} ${-w * 0.01}C${-w * 0.2} ${w * 0.08} ${w * 0.2} ${w * 0.08} ${w * 0.49} ${-w * 0.01}`,
    ),
    'gold',
    4,
    2.4,
  ),
];

/**
 * The honey is 80 wide, more than the glass, so it reaches both walls and depends on the jar to
 * cut it to shape. Its surface at -54 leaves 8 of air below the rim at -62. Label and bee come
 * after it, or they would be covered.
 */
const honeyJar = unit(
  shadow(0, 3, 48, 20),
  glassJar(
    64,
    62,
    [
      flat(k.rect(-40, -54, 80, 70), 'honey'),
      flat(k.ellipse(0, -54, 34, 5), 'honey', 'light'),
      at(0, -25, [body(k.ellipse(0, 0, 19, 14), 'cream', { line: 2.6 }), at(1, 2, k.bee(24))]),
    ],
    cloth(62),
  ),
);

/** Boxes with frames in them, as keepers have; their neighbours land on a board. */
const storey = (z: number, paint: k.Paint, size: number) =>
  k.box({ w: size, d: size, h: 30, z }, paint, {
    left: at(0, -15, flat(k.rect(-8, -3, 16, 6, 3), paint, 'line')),
    right: at(0, -15, flat(k.rect(-8, -3, 16, 6, 3), paint, 'line')),
  });
/**
 * Built from the ground up, as later pieces cover earlier ones, and the heights have to join: the
 * floor goes from 12 to 18, the storeys to 48 and 78, the roof to 87. A higher storey means
 * raising z for what rests on it. The floor is deeper than the storeys, 0.62 against 0.46, and
 * shifted by 0.06, which leaves a ledge below the dark entrance.
 */
const hive = unit(
  shadow({ w: 0.54, d: 0.54 }),
  [
    [-0.22, 0.22],
    [0.22, 0.22],
    [0.22, -0.22],
  ].map(([u, v]) => tube([k.iso(u!, v!), k.iso(u!, v!, 14)], 'timber', 8)),
  k.box({ v: 0.06, w: 0.5, d: 0.62, h: 6, z: 12 }, 'wood'),
  storey(18, 'lemon', 0.46),
  storey(48, 'water', 0.46),
  k.box({ w: 0.56, d: 0.56, h: 9, z: 78 }, 'cream'),
  at(...k.iso(0, 0.24, 22), flat(k.rect(-13, -6, 20, 6, 3), 'ink', 'line')),
  at(-46, -84, k.bee(27)),
  at(46, -54, k.bee(25)),
  at(-40, -22, k.bee(23)),
  at(46, 12, k.flower(34, k.blossom(12, 'pink'))),
);

/**
 * Paints the two ears that are drawn on top of the straw hat. It is not exported, so the bear's
 * own limbs do not follow a change made here.
 */
const fur = k.mix('umber', 'clay', 0.4);
/**
 * Shared by the suit and its straps, so the two match; the pocket is told apart by a darker line
 * in the same colour.
 */
const white = k.mix('milk', 'cream', 0.5);
/** Can with bellows, whose smoke makes bees sleepy; it stands on (0, 0). */
const smoker = [
  k.smoking(flat(k.cloud(-22, -62, 13, 10), 'milk', 'base', 0.75), [-14, -50]),
  body(k.path('M10 -34L30 -40L32 -4L12 0Z'), 'umber', {
    on: [-26, -18, -10].map((y) => stroke(k.line([8, y], [36, y - 4]), 'umber', 2.6)),
  }),
  k.cylinder(16, 32, 'silver', { on: stroke(k.line([-20, -12], [20, -12]), 'silver', 3, 'dark') }),
  body(path('M-16 -32C-14 -46 -10 -50 -20 -56L-10 -60C2 -54 14 -46 16 -32C8 -26 -8 -26 -16 -32Z'), 'silver', {
    gloss: true,
  }),
];

/** The bear has learnt to ask before he takes. */
export const beekeeper: k.Limbs = {
  shadow: bear.shadow!,
  leftArm: bear.leftArm!,
  body: bear.body!,
  suit: {
    on: 'body',
    at: [0, -40],
    art: [
      [-1, 1].map((side) => tube(k.line([side * 22, -14], [side * 33, -46]), white, 9, 2.8)),
      body(
        path('M-26 -20L26 -20L30 0L51 4C52 20 44 30 32 35C12 41 -12 41 -32 35C-44 30 -52 20 -51 4L-30 0Z'),
        white,
        {
          on: [stroke(path('M-15 -6L15 -6L13 12L-13 12Z'), white, 3, 'dark')],
        },
      ),
      [-21, 21].map((x) => body(k.circle(x, -14, 4.4), 'honey', { line: 2.2 })),
      at(
        0,
        3,
        k.honeycomb(6, [
          [0, 0],
          [1, 0],
          [0.5, 1],
        ]),
      ),
    ],
  },
  head: bear.head!,
  eyes: bear.eyes!,
  hat: {
    on: 'head',
    at: [0, -160],
    art: [
      // The veil hangs from the brim; he sees well through it.
      flat(path('M-66 2C-74 40 -64 72 -44 82C-16 90 16 90 44 82C64 72 74 40 66 2Z'), 'milk', 'light', 0.15),
      [-44, -22, 0, 22, 44].map((x) =>
        stroke(path(`M${x * 1.3} 4Q${x * 1.5} 44 ${x} 84`), 'milk', 1.8, 'light', 0.6),
      ),
      [24, 44, 64].map((y) =>
        stroke(path(`M-69 ${y - 6}Q0 ${y + 14} 69 ${y - 6}`), 'milk', 1.8, 'light', 0.6),
      ),
      stroke(path('M-66 2C-74 40 -64 72 -44 82C-16 90 16 90 44 82C64 72 74 40 66 2'), 'cloth', 3.4),
      strawHat(146, 'honey', [
        // Room for his ears.
        [-1, 1].map((side) => [
          body(k.circle(side * 55, -10, 16), fur),
          flat(k.circle(side * 54, -7, 9), 'rose', 'dark', 0.85),
        ]),
      ]),
    ],
  },
  smoker: { on: 'body', at: [56, -28], art: at(4, 26, smoker) },
  rightArm: bear.rightArm!,
  bee: { at: [96, -126], art: k.bee(30) },
};

/**
 * Posing turns a set of limbs into one drawing, which unit then wraps like the jar and the hive.
 */
export const sets = [
  k.family('fmking', [unit(k.posed(farmerKing))]),
  k.family('fmbear', [honeyJar, hive, unit(k.posed(beekeeper))]),
];
