/*
 * Draws burnt, still glowing wood as two families: five drawings made of the wood and three of the
 * trees and stumps it comes from. Helpers such as the beams, the perch bar and the burnt tree
 * return art that the finished drawings place by coordinates, with y growing downward, so heights
 * are negative. Parts given earlier lie behind later ones, which is why shadows come first and
 * sparks or smoke come late. Everything is built once as the module loads, so a helper must stand
 * above the drawings that call it.
 */
import * as k from '../../kit.ts';
import { basalt, carvedHead, charred, crack, ember } from './parts.ts';

const { at, iso, shadow, unit } = k;

/**
 * All eight drawings take this paint for their wood, so a change here shows in both families at
 * once.
 */
const coal = k.shade(charred, 0.06);
/**
 * Colour of the wood inside: the sawn face of the log and the round ends of the stacked beams.
 */
const heart = k.mix('honey', 'flame', 0.5);
const cloth = k.mix('red', 'berry', 0.25);

/** Smoke from wood that still smoulders. */
const wisp = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    [
      [0, 0, 6],
      [6, -12, 8],
      [0, -27, 10],
    ].map(([dx, dy, r]) => k.flat(k.circle(dx!, dy!, r!), 'slate', 'light', 0.5)),
    { scale: size },
  );

/**
 * The halo grows with the core at 3.4 times its radius, so r = 5 gives a glow of 17. The halo
 * comes first, or it would veil the bright core.
 */
const spark = (x: number, y: number, r = 4) => [
  k.glow(x, y, r * 3.4, 'flame', 0.7),
  k.flat(k.circle(x, y, r), 'lemon', 'light'),
];

/**
 * Each spark sits on the tip of a tube, as (30, -42) on the branch that ends at (30, -40). Move a
 * tip and its spark must move along.
 */
const twig = unit(
  shadow(2, 8, 44, 17),
  k.tube(
    [
      [-4, 2],
      [-18, -18],
      [-30, -26],
      [-34, -44],
    ],
    coal,
    8,
  ),
  k.tube(
    [
      [-40, 14],
      [-8, 4],
      [14, -12],
      [30, -40],
    ],
    coal,
    12,
  ),
  k.tube(
    [
      [12, -10],
      [32, -8],
      [44, -18],
    ],
    coal,
    8,
  ),
  crack(
    [
      [-26, 8],
      [-14, 8],
      [-4, 0],
    ],
    3,
  ),
  spark(30, -42, 6),
  spark(-34, -46, 5),
  spark(45, -19, 4),
);

/**
 * The log is drawn around its own middle and raised by 24, while the smoke stands outside that
 * group and counts from the ground. The side branch ends at (40, -36), thus at (40, -60) in the
 * whole, and the wisp starts just above it. The branch comes before the body, which hides its
 * root.
 */
const log = unit(
  shadow(2, 4, 60, 24),
  at(0, -24, [
    k.tube(
      [
        [20, -8],
        [26, -26],
        [40, -36],
      ],
      coal,
      12,
    ),
    k.body(
      k.path('M-50 -8C-20 -20 20 -30 48 -36C62 -34 64 -4 52 4C24 10 -14 22 -40 30C-62 30 -64 -2 -50 -8Z'),
      coal,
      {
        on: [
          k.stroke(k.line([-30, 6], [10, -6], [50, -16]), coal, 4, 'dark'),
          crack(
            [
              [-22, 18],
              [-4, 6],
              [8, 10],
              [24, -8],
              [40, -8],
            ],
            5,
          ),
          crack(
            [
              [2, -24],
              [10, -12],
              [24, -8],
            ],
            4,
          ),
        ],
      },
    ),
    k.body(k.ellipse(-46, 11, 14, 20), heart, {
      line: 3.4,
      on: [k.flat(k.ellipse(-46, 11, 9, 13), 'flame'), k.flat(k.ellipse(-46, 11, 4.6, 7), 'lemon', 'light')],
    }),
  ]),
  wisp(34, -66, 0.8),
);

/** Beams laid crosswise, layer on layer. */
const beam = (axis: 'u' | 'v', place: number, z: number, length = 0.66) =>
  k.box(
    axis === 'u' ? { v: place, w: length, d: 0.15, h: 19, z } : { u: place, w: 0.15, d: length, h: 19, z },
    coal,
    {
      line: 3,
      ...(axis === 'u'
        ? { right: k.flat(k.circle(0, -9.5, 6), heart) }
        : { left: k.flat(k.circle(0, -9.5, 6), heart) }),
    },
  );

/**
 * Even layers run along u and odd ones along v, two beams in each, at -gap and +gap. The step of
 * 19 is the height of a beam, so the layers rest on one another without a gap; change one and the
 * other must follow.
 */
const crib = (layers: number, length = 0.66, gap = 0.22) =>
  k.times(layers, (layer) =>
    [-gap, gap].map((place) => beam(layer % 2 ? 'v' : 'u', place, layer * 19, length)),
  );

/**
 * Five layers of 19 reach up to 95. The axe stands at 92, a little below that top, so that it
 * seems to bite into the wood.
 */
const stack = unit(
  shadow({ w: 0.66, d: 0.66 }),
  crib(5),
  at(...iso(-0.05, 0.1, 92), k.stuckAxe(66, 'clay', 'copper')),
  at(-62, 12, k.stone(22, 15, basalt)),
);

/** Post on which a dragon sits, its ends carved into horns. */
const perchBar = (width: number, y: number) => [
  k.tube(
    [
      [-width, y - 26],
      [-width * 0.9, y - 4],
      [-width * 0.6, y + 2],
      [width * 0.6, y + 2],
      [width * 0.9, y - 4],
      [width, y - 26],
    ],
    coal,
    15,
  ),
  [-1, 1].map((side) =>
    at(
      side * width,
      y - 26,
      k.body(
        k.poly(
          [
            [-8, 4],
            [8, 4],
            [side * 2, -18],
          ],
          3,
        ),
        'gold',
        { line: 2.8 },
      ),
    ),
  ),
];

/**
 * The post ends at -14 - 88 = -102 and the middle of the bar runs at -100 + 2 = -98. The cloth is
 * painted after both and begins at -106, so it covers the place where they meet.
 */
const perch = unit(
  shadow(0, 2, 54, 26),
  at(0, 0, k.cylinder(38, 16, basalt)),
  at(0, -14, [
    k.tube(
      [
        [-30, 0],
        [-4, -52],
      ],
      coal,
      9,
    ),
    k.tube(
      [
        [30, 4],
        [4, -52],
      ],
      coal,
      9,
    ),
    k.tube(
      [
        [0, 4],
        [0, -88],
      ],
      coal,
      17,
    ),
  ]),
  perchBar(58, -100),
  k.body(k.path('M-26 -106L26 -106L24 -50L0 -66L-24 -50Z'), cloth, {
    on: [k.flat(k.rect(-40, -62, 80, 6), 'gold'), at(0, -84, k.flat(k.star(0, 0, 11, 4, 0.5), 'gold'))],
  }),
  at(-46, 16, k.stone(22, 15, basalt)),
);

/** Platform in a frame of burnt beams, a nest under a roof of scales. */
const roost = unit(
  shadow({ w: 0.76, d: 0.76 }),
  at(
    ...iso(-0.3, -0.3),
    k.tube(
      [
        [0, 0],
        [0, -200],
      ],
      coal,
      12,
    ),
  ),
  [
    [-0.32, 0.32],
    [0.32, -0.32],
  ].map(([u, v]) => k.tube([iso(u!, v!), iso(u! * 0.86, v! * 0.86, 188)], coal, 13)),
  k.tube([iso(-0.3, 0.32, 12), iso(0.3, 0.32, 66)], coal, 7),
  k.tube([iso(0.32, 0.3, 12), iso(0.32, -0.3, 66)], coal, 7),
  k.box({ w: 0.86, d: 0.86, h: 16, z: 74 }, coal, {
    left: k.planks(coal, 90, 16, 9),
    right: k.planks(coal, 90, 16, 9),
  }),
  at(
    ...iso(0.02, 0.02, 94),
    k.nest(44, [at(-14, -2, k.dragonEgg(46, 'flame')), at(16, 2, k.dragonEgg(40, 'teal'))], 'timber'),
  ),
  k.tube([iso(0.32, 0.32), iso(0.3, 0.3, 188)], coal, 13),
  at(...iso(0, 0, 184), [
    k.roof({ w: 0.7, d: 0.7, h: 6 }, 58, cloth, { rows: 5, over: 0.12 }),
    at(4, -56, carvedHead(34, coal, { horn: 'gold', fin: 'gold' })),
  ]),
  at(...iso(0.16, 0.44), k.ladder(86, 14, 20, 'clay')),
  at(...iso(0.46, 0.02, 66), k.lantern(26, 'flame')),
);

/** A burnt tree stands like a claw, still glowing within. */
const burnt = (height: number, lean = 0, leafy = true) => {
  // Half the measures of the trunk hang on this width, the others on the height. At height 130 it
  // is 15.6, and the foot reaches from -26.5 to 31.2.
  const w = height * 0.12;
  // Points and width are fractions of the height, with negative y going up, so the limbs keep
  // their proportion at whatever size. A width of 0.065 at height 130 gives 8.45.
  const limb = (points: k.Point[], width: number) =>
    k.tube(
      points.map(([x, y]): k.Point => [x * height, y * height]),
      coal,
      width * height,
      3,
    );
  // Limbs come first so that the trunk hides their roots, and leaves come last. Leaning moves the
  // treetop by lean * height, 14 to the left for height 140 and lean -0.1, and pulls the roots of
  // the first two limbs along. Limb tips and leaves stay put, so a strong lean would part them
  // from the trunk. The crack never gets thinner than 4: height 110 would give 3.74, height 156
  // gives 5.3.
  return k.art(
    limb(
      [
        [0.02 + lean * 0.4, -0.46],
        [-0.2, -0.6],
        [-0.3, -0.82],
      ],
      0.065,
    ),
    limb(
      [
        [0.02 + lean * 0.5, -0.54],
        [0.22, -0.66],
        [0.26, -0.9],
      ],
      0.06,
    ),
    limb(
      [
        [-0.18, -0.6],
        [-0.34, -0.62],
        [-0.42, -0.7],
      ],
      0.04,
    ),
    k.body(
      k.path(
        `M${-w * 1.7} 4C${-w} -6 ${-w * 0.8} ${-height * 0.3} ${-w * 0.7 + lean * height * 0.4} ${-height * 0.5}C${-w * 0.6 + lean * height * 0.5} ${-height * 0.7} ${lean * height} ${-height * 0.9} ${lean * height + w * 0.2} ${-height}C${lean * height + w * 0.8} ${-height * 0.8} ${w * 0.9 + lean * height * 0.5} ${-height * 0.66} ${w * 0.9 + lean * height * 0.4} ${-height * 0.46}C${w} ${-height * 0.2} ${w * 1.2} -6 ${w * 2} 6C${w} 12 ${-w} 12 ${-w * 1.7} 4Z`,
      ),
      coal,
      {
        on: crack(
          [
            [w * 0.2, 2],
            [-w * 0.2, -height * 0.16],
            [w * 0.3, -height * 0.28],
            [lean * height * 0.4, -height * 0.5],
            [lean * height * 0.6 + w * 0.2, -height * 0.66],
          ],
          Math.max(4, height * 0.034),
        ),
      },
    ),
    leafy &&
      [
        [-0.32, -0.84, -20],
        [0.27, -0.92, 16],
        [-0.44, -0.7, -60],
        [0.34, -0.8, 60],
      ].map(([x, y, turn]) =>
        at(x! * height, y! * height, k.leaf(height * 0.16, height * 0.09, ember), { rotate: turn! }),
      ),
  );
};

/**
 * Glow and smoke come after the body, so the light falls over the jagged rim instead of vanishing
 * behind it.
 */
const stump = unit(
  shadow(2, 3, 56, 26),
  k.body(
    k.path(
      'M-50 8C-34 0 -34 -20 -32 -40L-24 -54L-14 -40L-4 -62L6 -42L18 -52L28 -38C30 -16 34 0 52 8C24 24 -24 24 -50 8Z',
    ),
    coal,
    {
      on: [
        crack(
          [
            [-16, 14],
            [-8, -8],
            [-18, -24],
            [-8, -42],
          ],
          5,
        ),
        crack(
          [
            [16, 10],
            [10, -14],
            [18, -30],
          ],
          4,
        ),
      ],
    },
  ),
  k.glow(0, -44, 40, 'flame', 0.4),
  wisp(4, -66, 0.9),
  at(40, 14, k.grass(18, k.mix('straw', 'honey', 0.4))),
);

const tree = unit(
  shadow(4, 3, 58, 28),
  burnt(130),
  at(-40, 12, k.stone(24, 16, basalt)),
  at(36, 12, k.grass(20, k.mix('straw', 'honey', 0.4))),
);

/**
 * The two trees behind lean away from each other and make room for the shorter one, which stands
 * lowest at y = 18 and is painted after them. The tallest top lies at -6 - 156 = -162, and the
 * smoke starts above it at -176.
 */
const grove = unit(
  shadow(4, 2, 76, 38),
  k.glow(0, -30, 80, 'flame', 0.3),
  at(-38, -8, burnt(140, -0.1)),
  at(36, -6, burnt(156, 0.1)),
  at(0, 18, burnt(110, 0.04)),
  at(-54, 16, k.stone(26, 18, basalt)),
  at(50, 20, k.grass(20, k.mix('straw', 'honey', 0.4))),
  wisp(-6, -176, 1),
);

/**
 * The drawings carry no names of their own here, only their place in the list, so a new one
 * belongs at the end if the others are to keep theirs.
 */
export const sets = [
  k.family('drwood', [twig, log, stack, perch, roost]),
  k.family('drwoodsource', [stump, tree, grove]),
];
