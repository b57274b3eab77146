/*
 * Draws standing stones with glowing signs, the rocks they are cut from and the quarry that yields
 * them, as three families. Nearly everything goes through rune, which scales one of six line signs
 * and paints it in layers; the drawings then lay these signs on boxes, crags and slabs. Solid
 * pieces are listed from back to front, since later art covers earlier art. Stacked boxes carry
 * their heights by hand, so a changed height has to be followed up in the pieces above it.
 */
import * as k from '../../kit.ts';
import { basalt, carvedHead, charred, column } from './parts.ts';

const { at, body, iso, shadow, stroke, unit } = k;

/**
 * The ground paint of the stones, and also the colour of the groove inside each sign. A sign on a
 * pale surface therefore still has a groove in this paint.
 */
export const rock = k.mix('slate', 'stone', 0.45);
/**
 * A lighter rock for caps, lids and lintels, which sets them off from the blocks below.
 */
const pale = k.shade(rock, 0.2);
/**
 * The default paint of a sign, also used for the crystal, the rings, the fire and most of the
 * glows, so that they seem to share one source.
 */
export const light = k.mix('mint', 'teal', 0.3);
const dryGrass = k.mix('straw', 'honey', 0.4);

/** Signs of the old dragons, each of a few strokes in a box of 2 × 3. */
const signs: k.Point[][][] = [
  [
    [
      [0, -3],
      [0, 3],
    ],
    [
      [0, -3],
      [2, -1],
      [0, 1],
    ],
  ],
  [
    [
      [-1.4, -3],
      [1.4, 0],
      [-1.4, 3],
    ],
    [
      [1.6, -3],
      [1.6, 3],
    ],
  ],
  [
    [
      [0, 3],
      [0, -3],
    ],
    [
      [-1.8, -1],
      [0, -3],
      [1.8, -1],
    ],
  ],
  [
    [
      [-1.5, -3],
      [-1.5, 3],
    ],
    [
      [1.5, -3],
      [1.5, 3],
    ],
    [
      [-1.5, -1.6],
      [1.5, 1.6],
    ],
  ],
  [
    [
      [0, -3],
      [-1.7, 0],
      [0, 3],
      [1.7, 0],
      [0, -3],
    ],
  ],
  [
    [
      [-1.7, 3],
      [0, -3],
      [1.7, 3],
    ],
    [
      [-1, 0.6],
      [1, 0.6],
    ],
  ],
];

/** A glowing sign cut into stone; (0, 0) is its middle. */
const rune = (index: number, size = 8, paint: k.Paint = light) => {
  // The index wraps round, so 6 gives the first sign again; a negative one would find nothing and
  // fail on the map call. Points reach from -3 to 3 in height and are divided by 3, which makes
  // size half the sign's height: size 8 gives a sign from -8 to 8.
  const ways = signs[index % signs.length]!.map((points) =>
    k.line(...points.map(([x, y]): k.Point => [(x * size) / 3, (y * size) / 3])),
  );
  // Four passes over the same lines, each narrower than the one before, so that the earlier ones
  // stay visible as borders. At size 10 they are a faint halo of 8.6, a rock groove of 5, the
  // paint at 3.2 and a bright core of 2. In another order the wide strokes would bury the thin
  // ones.
  return [
    ways.map((way) => stroke(way, paint, size * 0.86, 'base', 0.3)),
    ways.map((way) => stroke(way, rock, size * 0.5)),
    ways.map((way) => stroke(way, paint, size * 0.32)),
    ways.map((way) => stroke(way, paint, size * 0.2, 'shine')),
  ];
};

/**
 * The warm glow is drawn first and shows around the pebble, while a second one lies on its surface
 * beneath the sign. The two milk-coloured wisps start at y -52, above the stone's highest point at
 * -44, and the second is fainter than the first.
 */
const pebble = unit(
  k.glow(0, -18, 50, 'flame', 0.55),
  shadow(1, 4, 34, 15),
  body(
    k.blob([
      [-34, -8],
      [-26, -32],
      [2, -44],
      [28, -32],
      [36, -8],
      [18, 8],
      [-18, 9],
    ]),
    rock,
    { on: [k.glow(0, 8, 40, 'flame', 0.9, 30), at(0, -18, rune(4, 18, 'lemon'))] },
  ),
  [-16, 14].map((x, index) =>
    stroke(
      k.curve([
        [x, -52],
        [x + 5, -60],
        [x - 2, -68],
        [x + 3, -76],
      ]),
      'milk',
      4,
      'light',
      index ? 0.6 : 0.8,
    ),
  ),
);

/**
 * The foot goes to 4 and 6 below the ground line and the top slopes from -h to -0.94h, so no two
 * corners mirror each other. menhir draws this shape twice, the darker copy first and shifted: at
 * width 58 by about 8 to the right and 3.5 up, which gives the stone its thickness.
 */
const slabShape = (w: number, h: number) =>
  k.poly(
    [
      [-w * 0.5, 4],
      [-w * 0.46, -h * 0.7],
      [-w * 0.2, -h],
      [w * 0.3, -h * 0.94],
      [w * 0.5, -h * 0.6],
      [w * 0.46, 6],
    ],
    8,
  );

/** Standing stone with thickness, its face to the viewer. */
const menhir = (w: number, h: number, on: k.Art, paint: k.Paint = rock) => [
  at(w * 0.14, -w * 0.06, body(slabShape(w, h), k.shade(paint, -0.24))),
  body(slabShape(w, h), paint, { on }),
];

/**
 * Size 30 makes the sign 60 high, from y -66 to -6 on a stone of 74. Its strokes lie to the right
 * of its own axis, from x 0 to 20.
 */
const stone = unit(
  shadow(4, 2, 46, 20),
  menhir(58, 74, at(0, -36, rune(0, 30))),
  at(-34, 8, k.grass(18, dryGrass)),
);

/**
 * The second box starts at 22, the height of the first, and is 14 high, so the top lies at 36;
 * that is the height given to iso for the ring and its sign. Change one box and this number must
 * follow. The scale by k.FLAT presses ring and sign together to lie on that top. The sign's tips
 * reach 34 from the middle and so pass the ring of 26.
 */
const slab = unit(
  shadow({ w: 0.8, d: 0.62 }),
  k.box({ w: 0.8, d: 0.62, h: 22 }, rock, {
    left: [-26, 0, 26].map((x, index) => at(x, -11, rune(index, 10))),
    right: [-18, 8].map((x, index) => at(x, -11, rune(index + 3, 10))),
  }),
  k.box({ w: 0.62, d: 0.44, h: 14, z: 22 }, pale, { line: 3 }),
  // A sign lies on top, as the ground lies.
  at(
    ...iso(0, 0, 36),
    at(0, 0, [stroke(k.circle(0, 0, 26), light, 3.4, 'base', 0.9), rune(4, 34)], { scale: [1, k.FLAT] }),
  ),
  at(...iso(-0.34, 0.4), k.stone(22, 15, basalt)),
  at(...iso(0.46, 0.18), k.grass(20, dryGrass)),
  k.glow(0, -52, 44, light, 0.5, 28),
);

/**
 * The heights add up by hand: a foot of 16, a shaft of 98 that ends at 114, a cap of 13 that ends
 * at 127, and the crystal at 130, just above it. The left face carries signs 1 to 3 and the right
 * one 3 to 5.
 */
const pillar = unit(
  shadow({ w: 0.5, d: 0.5 }),
  k.box({ w: 0.5, d: 0.5, h: 16 }, rock),
  k.box({ w: 0.34, d: 0.34, h: 98, z: 16 }, rock, {
    left: [-18, -46, -76].map((y, index) => at(0, y, rune(index + 1, 12))),
    right: [-18, -46, -76].map((y, index) => at(0, y, rune(index + 3, 12))),
  }),
  k.box({ w: 0.46, d: 0.46, h: 13, z: 114 }, pale),
  at(...iso(0, 0, 130), [k.glow(0, -10, 38, light, 0.7), k.crystal(36, 20, light)]),
  at(-42, 16, k.grass(20, dryGrass)),
);

/**
 * The signs sit at fixed shares of the height, at about 27, 58 and 90 on a post of 112, and count
 * up from `from`. The arch passes 0 and 3, so its two posts together show each of the six signs
 * once.
 */
const post = (x: number, y: number, height: number, from: number) =>
  at(x, y, [
    k.box({ w: 0.24, d: 0.24, h: height }, rock, {
      left: [0.24, 0.52, 0.8].map((part, index) => at(0, -height * part, rune(from + index, 10))),
    }),
  ]);

/**
 * The lintel lies at -112, the height of the posts. Its lower edge hangs a little below that line
 * and comes after the posts, so it covers their tops; a new post height has to be repeated there.
 * Its signs keep clear of the middle, below the carved head.
 */
const arch = unit(
  shadow(0, 4, 78, 30),
  post(-48, 0, 112, 0),
  post(48, 0, 112, 3),
  k.glow(0, -50, 58, light, 0.55, 70),
  at(
    0,
    -112,
    body(
      k.poly(
        [
          [-82, 12],
          [-76, -22],
          [-30, -32],
          [30, -32],
          [76, -22],
          [82, 12],
          [30, 6],
          [-30, 6],
        ],
        7,
      ),
      pale,
      { on: [-52, -28, 28, 52].map((x, index) => at(x, -12, rune(index + 2, 10))) },
    ),
  ),
  at(10, -140, carvedHead(40, rock, { horn: 'stone', eye: 'mint', fin: basalt })),
  at(-74, 12, k.grass(20, dryGrass)),
  at(74, 14, k.stone(22, 15, basalt)),
);

/**
 * Takes a place on the ground and turns it into a place on the picture through iso, with the sign
 * a little above half height. The stone circle calls it for the tall far stones first, then draws
 * the fire, then the near ones. Those are at most 82 high against 106 and 118 behind, which keeps
 * the fire in sight.
 */
const standing = (u: number, v: number, h: number, sign: number) =>
  at(...iso(u, v), menhir(40, h, at(0, -h * 0.54, rune(sign, 18))));

/** Seven stones around a fire that nobody has to feed. */
const circle = unit(
  shadow(0, 0, 90, 48),
  k.cylinder(86, 14, rock, { lid: pale, line: 3.5 }),
  at(0, -14, [
    at(
      0,
      0,
      [
        stroke(k.circle(0, 0, 62), light, 4, 'base', 0.8),
        stroke(k.circle(0, 0, 50), light, 2.4, 'light', 0.8),
      ],
      {
        scale: [1, k.FLAT],
      },
    ),
    standing(0, -0.56, 118, 2),
    standing(-0.5, -0.2, 106, 1),
    standing(0.36, -0.44, 106, 3),
    k.glow(0, -50, 70, light, 0.7),
    k.cylinder(20, 16, basalt),
    k.moving('fire', at(0, -12, k.flame(72, light, 'mint')), [0, -14]),
    standing(-0.5, 0.24, 82, 0),
    standing(0.48, -0.06, 82, 4),
    standing(0.02, 0.6, 60, 5),
    standing(0.42, 0.36, 56, 1),
  ]),
);

/** Signs in the living rock, not yet cut free. */
const cracked = unit(
  shadow(3, 3, 58, 26),
  at(
    0,
    6,
    k.stone(
      100,
      66,
      rock,
      [
        [
          [-30, 8],
          [-12, -20],
          [-18, -40],
          [-4, -70],
        ],
        [
          [-12, -20],
          [12, -28],
          [40, -18],
        ],
      ].map((points) => [
        stroke(k.line(...(points as k.Point[])), light, 8, 'base', 0.4),
        stroke(k.line(...(points as k.Point[])), charred, 6, 'base'),
        stroke(k.line(...(points as k.Point[])), light, 2.6, 'light'),
      ]),
    ),
  ),
  at(-46, 14, k.stone(24, 16, basalt)),
  at(42, 14, k.grass(20, dryGrass)),
);

/**
 * The darker crag goes first and so stands behind. Signs are handed to the crag or stone they
 * belong to instead of being laid over the whole drawing, and their places count from that rock's
 * own (0, 0).
 */
const outcrop = unit(
  shadow(4, 2, 70, 34),
  at(30, -8, k.crag(66, 92, k.shade(rock, -0.1), -0.2)),
  at(-16, 6, k.crag(88, 122, rock, 0.14, [at(-16, -46, rune(1, 26)), at(-10, -84, rune(2, 20))])),
  at(44, 14, k.stone(34, 24, rock, at(0, -12, rune(0, 11)))),
  at(-56, 14, k.grass(22, dryGrass)),
);

/**
 * Two darker crags stand behind the tallest one, which carries three signs one above the other.
 * The rows for the columns give a place on the ground and a height; the 0.1 between them is the
 * same for both.
 */
const cliff = unit(
  shadow(4, 2, 80, 42),
  at(46, -16, k.crag(64, 126, k.shade(rock, -0.14), -0.1)),
  at(-46, -12, k.crag(70, 140, k.shade(rock, -0.06), 0.16, at(-10, -70, rune(3, 20)))),
  at(
    4,
    8,
    k.crag(96, 176, rock, 0.08, [
      at(-14, -44, rune(4, 26)),
      at(-12, -86, rune(5, 26)),
      at(-6, -126, rune(2, 22)),
    ]),
  ),
  [
    [0.42, 0.1, 34],
    [0.28, 0.3, 22],
  ].map(([u, v, h]) => column(u!, v!, 0.1, h!)),
  at(-58, 16, k.stone(34, 24, rock, at(0, -12, rune(0, 11)))),
  k.glints(60, 70, 4, 'mint', 12),
);

/** A quarry in whose wall a dragon's face has come to light; a crane lifts out what is cut. */
const quarry = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.box({ w: 1.56, d: 1.56, h: 14 }, rock),
  at(-62, -16, k.crag(84, 112, k.shade(rock, -0.1), 0.2)),
  at(64, -22, k.crag(92, 130, k.shade(rock, -0.16), -0.2)),
  at(
    2,
    -12,
    k.crag(128, 194, rock, 0.06, [
      at(-20, -132, rune(2, 22)),
      at(14, -148, rune(1, 18)),
      at(-24, -74, rune(4, 24)),
      at(16, -96, rune(3, 20)),
    ]),
  ),
  k.moving('light', k.glow(-4, -116, 80, light, 0.4), [-4, -116]),
  at(-92, 6, k.ashlar(0.28, 26, pale)),
  at(-62, 22, k.ashlar(0.28, 26, pale)),
  at(-78, -6, k.ashlar(0.26, 22, rock)),
  at(
    80,
    14,
    k.hoist(
      150,
      58,
      'timber',
      k.moving('load', at(0, 16, menhir(32, 40, at(0, -20, rune(0, 16)))), [0, -24]),
      64,
    ),
  ),
  at(
    4,
    48,
    k.cart(
      78,
      'timber',
      at(0, -4, [k.stone(34, 24, rock, at(0, -12, rune(5, 12))), at(24, 2, k.stone(24, 18, rock))]),
    ),
  ),
  at(-116, 6, k.flag(64, 'teal')),
);

/**
 * The first family goes from a single pebble to the full circle, and the other two hold the rock
 * in the wild and the quarry. Moving parts inside these drawings carry a name and a point, as
 * 'fire', 'light' and 'load' do, and the point has to follow when such a part is moved.
 */
export const sets = [
  k.family('drstone', [pebble, stone, slab, pillar, arch, circle]),
  k.family('drstonesource', [cracked, outcrop, cliff]),
  k.family('drstonegenerator', [quarry]),
];
