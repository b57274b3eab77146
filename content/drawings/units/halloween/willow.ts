/*
 * Draws one willow at 26 levels, from a bare tree to one full of ornaments. The tree's parts are
 * built once and shared by the levels, and `ornaments` tells for each decoration the first and
 * last level and the layer it belongs to. `willow` picks what a level shows, stacks it with the
 * tree from back to front, and sets size and foot. A new ornament therefore needs just a row in
 * that table, unless it calls for a new layer.
 */
import * as k from '../../kit.ts';
import { amber, bone, cobweb, gaze, pair, plank, shroud, spider, spook, witchHat } from './parts.ts';

const { at, body, flat, lit, path, shadow, stroke, tube, unit } = k;

// A willow that listens. With each level something more hangs in it.

const bark = k.mix('umber', 'tan', 0.3);
const foliage = k.mix('lime', 'moss', 0.45);
const young = k.mix('lime', 'lemon', 0.45);

/**
 * Four limbs start inside the top of the trunk, which is drawn later and hides their roots. The
 * fifth is a twig that leaves the first limb halfway. The casts are needed because rows of text
 * and number lose their order in the inferred type.
 */
const limbs = [
  ['M-8 -104Q-50 -150 -104 -172Q-132 -180 -140 -160', 15],
  ['M10 -108Q50 -164 100 -180Q134 -188 142 -164', 15],
  ['M-4 -110Q-34 -176 -56 -208', 14],
  ['M4 -110Q20 -180 44 -220', 14],
  ['M-56 -138Q-78 -142 -92 -126', 9],
].map(([way, width]) => tube(path(way as string), bark, width as number));

const trunk = body(
  path(
    'M-64 14C-34 4 -40 -20 -46 -44C-52 -70 -30 -84 -30 -110L-14 -98L0 -118L12 -100L32 -116C30 -84 50 -72 40 -40C34 -18 36 4 68 14C44 28 24 18 6 26C-14 30 -40 22 -64 14Z',
  ),
  bark,
  {
    on: [-20, -2, 16].map((x, index) =>
      stroke(
        path(`M${x * 1.6} 16Q${x - 12} -30 ${x + 4} -${60 + index * 8}Q${x + 8} -84 ${x} -104`),
        bark,
        3.6,
        'dark',
      ),
    ),
  },
);

/** A branch full of leaves that hangs down from (0, 0). */
const strand = (length: number, paint: k.Paint, sway = 0) =>
  body(
    path(
      `M-13 0C-20 ${length * 0.2} -8 ${length * 0.24} -17 ${length * 0.4}C-8 ${length * 0.46} -14 ${length * 0.56} -13 ${length * 0.68}C-6 ${length * 0.72} ${sway - 8} ${length * 0.86} ${sway} ${length}C${sway + 8} ${length * 0.86} 8 ${length * 0.78} 14 ${length * 0.66}C10 ${length * 0.54} 18 ${length * 0.46} 16 ${length * 0.36}C10 ${length * 0.24} 18 ${length * 0.14} 13 0Z`,
    ),
    paint,
    { on: stroke(path(`M0 0Q2 ${length * 0.5} ${sway * 0.8} ${length * 0.9}`), paint, 3, 'dark') },
  );

/**
 * Rows hold x, y, length and sway. The sway has the sign of x or is 0, so the tips lean outwards
 * or hang straight.
 */
const far = [
  [-118, -186, 112, -8],
  [-78, -214, 110, -4],
  [-36, -232, 90, 0],
  [14, -238, 84, 0],
  [58, -226, 100, 4],
  [100, -204, 118, 6],
].map(([x, y, length, sway]) => at(x!, y!, strand(length!, k.shade(foliage, -0.16), sway)));
/**
 * Goes over the near strands: its edge hides their flat tops, which start between -196 and -216.
 */
const dome = body(
  path(
    'M-156 -170C-166 -196 -150 -216 -134 -222C-132 -244 -104 -256 -88 -252C-74 -272 -44 -276 -30 -268C-14 -284 22 -284 36 -270C54 -278 84 -268 92 -252C114 -254 134 -238 136 -220C152 -212 166 -190 154 -170C142 -158 128 -168 120 -180C106 -166 88 -174 82 -188C66 -174 46 -182 40 -196C24 -184 4 -188 -4 -200C-18 -184 -38 -188 -44 -198C-56 -178 -80 -178 -88 -190C-98 -168 -120 -170 -126 -180C-134 -162 -150 -160 -156 -170Z',
  ),
  foliage,
  {
    depth: 16,
    on: [
      [-80, -222],
      [-20, -250],
      [50, -244],
      [104, -208],
    ].map(([x, y]) => flat(k.cloud(x!, y!, 34, 14, 8), young, 'light', 0.55)),
  },
);
/**
 * No strand starts between -70 and 72, which keeps the trunk in view.
 */
const near = [
  [-136, -196, 156, -14],
  [-106, -208, 104, -6],
  [-70, -214, 78, -4],
  [72, -216, 76, 4],
  [108, -208, 110, 6],
  [136, -198, 160, 14],
].map(([x, y, length, sway], index) => at(x!, y!, strand(length!, index % 2 ? young : foliage, sway)));

/**
 * The string ends at `y + length`, and that point becomes the (0, 0) of `what`, so the art has to
 * hang down from its origin. A lantern does not by itself here and is lowered by 34 first.
 */
const hung = (x: number, y: number, length: number, what: k.Art) => [
  stroke(k.line([x, y], [x, y + length]), bark, 3),
  at(x, y + length, what),
];
const cat = k.mix('iron', 'slate', 0.3);

const blackCat = [
  tube(path('M14 -6Q40 -8 36 -40Q34 -54 46 -58'), cat, 10),
  body(path('M-22 4C-28 -28 -14 -52 0 -54C16 -52 28 -28 22 4Z'), cat),
  at(0, -64, [
    pair((side) =>
      at(side * 14, -14, body(path('M-9 5L0 -18L9 5Z'), cat, { line: 2.8 }), { rotate: side * 14 }),
    ),
    body(k.ellipse(0, 0, 25, 21), cat),
    at(0, -2, gaze(13)),
  ]),
];
const raven = [
  body(path('M24 -2L50 8L34 -16Z'), 'iron', { line: 2.8 }),
  body(
    path('M-24 -44C-8 -56 10 -46 16 -28C32 -20 38 -4 30 6C10 14 -10 8 -18 -8C-24 -20 -26 -34 -24 -44Z'),
    'iron',
  ),
  body(path('M-22 -42L-46 -32L-21 -28Z'), 'gold', { line: 2.6 }),
  flat(k.circle(-12, -38, 5), 'lemon', 'light'),
];
/**
 * Both wings share the edge from (0, 0) to (0, 20), so the mirrored halves join into one bat.
 */
const paperBat = pair((side) =>
  body(path(`M0 0L${side * 36} -14L${side * 30} 14L${side * 16} 6L0 20Z`), 'coral', { line: 2.6 }),
);
const sweets = [
  [-174, -262, -60, -300],
  [-60, -300, 64, -304],
  [64, -304, 176, -266],
].map(([ax, ay, bx, by]) =>
  k.times(5, (index) => {
    // The half step gives 0.1, 0.3, 0.5, 0.7 and 0.9, never 0 or 1, so no two sweets meet where
    // one span ends and the next begins.
    const part = (index + 0.5) / 5;
    // A straight line between the ends, plus a sine that sags most in the middle. The third sweet
    // of the middle span lands at x 2 and y -302 + 28 = -274.
    return at(
      ax! + (bx! - ax!) * part,
      ay! + (by! - ay!) * part + Math.sin(part * Math.PI) * 28,
      k.candy(14, (['lime', 'pink', 'lemon'] as const)[index % 3], 'milk'),
      { rotate: index * 30 },
    );
  }),
);
/**
 * The rails shift 3 to the right for each bone of 54, and the rungs shift 1.6 for each 26, so they
 * keep to the lean.
 */
const boneLadder = [
  pair((side) =>
    at(
      side * 17,
      0,
      [0, 1, 2].map((index) => at(index * 3, -index * 54, bone(50, 6))),
    ),
  ),
  [0, 1, 2, 3, 4, 5].map((index) => at(-16 + index * 1.6, -14 - index * 26, bone(32, 5), { rotate: 90 })),
];
const owl = [
  body(
    path('M-25 4C-34 -30 -28 -56 -24 -62L-12 -54L12 -54L24 -62C28 -56 34 -30 25 4C10 12 -10 12 -25 4Z'),
    'tan',
    {
      on: at(0, 6, k.scales('cream', 34, 32, 11)),
    },
  ),
  pair((side) => [
    body(k.circle(side * 11, -38, 12), 'milk', { line: 2.6 }),
    flat(k.circle(side * 10, -37, 6), 'ink', 'line'),
  ]),
  body(path('M-5 -32L5 -32L0 -20Z'), 'gold', { line: 2 }),
];

/**
 * 'above' and 'hanging' lie over the leaves but behind the trunk, 'near' before everything. A new
 * name also needs its own call in `willow`, or its ornaments are not drawn.
 */
type Layer = 'behind' | 'above' | 'hanging' | 'trunk' | 'near';
/** With which level an ornament comes, up to which it stays, and what it lies before. */
const ornaments: readonly (readonly [from: number, layer: Layer, art: k.Art, to?: number])[] = [
  [1, 'near', at(-78, 40, k.pumpkin(80, 'flame'))],
  [2, 'near', at(-158, 18, k.pumpkin(104, amber))],
  [3, 'hanging', at(-146, -236, cobweb(150, 6)), 14],
  [4, 'hanging', at(-84, -250, spider(70, 40)), 16],
  [
    5,
    'near',
    [at(88, 36, k.candle(78, 'cream')), at(118, 26, k.candle(58, 'rose')), at(60, 46, k.candle(48, 'mint'))],
    20,
  ],
  [6, 'hanging', hung(112, -256, 46, at(0, 34, k.lantern(66, amber))), 18],
  [
    7,
    'trunk',
    [
      [-18, 'flame'],
      [-46, 'cream'],
      [-74, 'flame'],
      [-102, 'cream'],
    ].map(([y, paint]) => k.band(path(`M-60 ${y}Q0 ${Number(y) + 20} 56 ${y}`), paint as k.Paint, 20)),
    13,
  ],
  [8, 'near', at(166, 20, blackCat, { scale: 1.15 })],
  [9, 'above', [at(-92, -312, gaze(36)), at(78, -318, gaze(32, 'coral')), at(0, -292, gaze(26, 'milk'))], 15],
  [10, 'above', at(-166, -296, raven, { scale: 1.15 }), 22],
  [
    11,
    'hanging',
    [
      [-50, 26],
      [22, 10],
      [76, 30],
    ].map(([x, length]) => hung(x!, -264, length!, at(0, 14, paperBat))),
    16,
  ],
  [
    12,
    'hanging',
    [
      tube(k.line([-150, -232], [-156, -46]), 'straw', 6, 2.4),
      tube(k.line([-100, -240], [-88, -34]), 'straw', 6, 2.4),
      body(path('M-172 -36L-72 -24L-74 -6L-174 -18Z'), plank),
    ],
    17,
  ],
  [13, 'above', sweets, 21],
  [14, 'trunk', at(0, -78, k.hollowFace(52, 'lemon', { teeth: 2 }).open)],
  [
    15,
    'hanging',
    [
      [-168, 34, 'flame'],
      [-118, 60, 'lime'],
      [150, 66, 'pink'],
      [182, 30, 'lemon'],
    ].map(([x, length, paint]) =>
      hung(x as number, -246, length as number, k.paperLantern(54, paint as k.Paint)),
    ),
  ],
  [16, 'above', at(4, -354, witchHat(60, 'pine', 'flame'), { rotate: 6 })],
  [17, 'hanging', at(64, 30, boneLadder, { scale: 1.3 }), 22],
  [
    18,
    'near',
    at(-124, -140, [
      k.box({ w: 0.5, d: 0.44, h: 48 }, 'coral', { left: flat(k.circle(0, -24, 12), 'ink', 'line') }),
      k.roof({ w: 0.5, d: 0.44, h: 48 }, 42, 'pine', { over: 0.06, rows: 4 }),
    ]),
  ],
  [19, 'near', at(128, -150, owl, { scale: 1.5 })],
  [20, 'behind', lit('mint', at(206, -246, [shroud(80, 96), at(0, -62, spook(29))]))],
  [
    21,
    'near',
    at(-8, 60, [
      k.box({ w: 0.8, d: 0.28, h: 14 }, plank),
      [
        [-27, 'pink'],
        [0, 'lime'],
        [27, 'sky'],
      ].map(([x, paint]) =>
        at(x as number, -16 + (x as number) * 0.4, k.bottle(56, paint as k.Paint, { round: x === 0 })),
      ),
    ]),
  ],
  [
    22,
    'above',
    [
      [-196, -240, -56, -282],
      [-56, -282, 82, -284],
      [82, -284, 200, -244],
    ].map(([ax, ay, bx, by]) => k.lights([ax!, ay!], [bx!, by!], ['violet', 'pink', 'lilac'], 7)),
  ],
  [
    23,
    'behind',
    lit(
      'mint',
      [
        [-206, -288, 78],
        [-142, -366, 66],
        [150, -364, 70],
      ].map(([x, y, size]) =>
        at(x!, y!, [shroud(size!, size! * 1.2), at(0, -size! * 0.76, spook(size! * 0.36, 'howling'))]),
      ),
    ),
  ],
  [
    24,
    'behind',
    [
      k.glow(0, -400, 150, 'sky', 0.6),
      at(96, -444, k.moon(62, k.mix('silver', 'milk', 0.4)), { rotate: 160 }),
    ],
  ],
  [
    25,
    'above',
    at(12, -446, [k.glow(0, -24, 90, 'lemon', 0.7), k.hats.crown(60, 'gold', 'red')], { rotate: 6 }),
  ],
];

/**
 * Serves as the end of ornaments without a `to`, as the divisor of the tree's growth and as the
 * count of pictures. Raising it therefore makes the levels between smaller too.
 */
const LAST = 25;
/** Where their foot lies in the picture: the same for five levels each. */
const feet = [
  [0.44, 0.22],
  [0.47, 0.27],
  [0.46, 0.15],
  [0.44, 0.14],
  [0.45, 0.15],
] as const;

/** The tree on its level; 0 is bare. */
function willow(level: number) {
  // Both ends count. The trunk's bands still show on level 13, and on 14 the carved face takes
  // their place. Within a layer the order of the table decides what lies on top.
  const layer = (name: Layer) =>
    ornaments
      .filter(([from, where, , to = LAST]) => where === name && level >= from && level <= to)
      .map(([, , art]) => art);
  // Enlarges the tree's own parts about its foot. Ornaments are not enlarged, so their places are
  // given in the grown size: a limb's end at (-140, -160) is at about (-190, -218) for them.
  const grown = (art: k.Art) => at(0, 0, art, { scale: 1.36 });
  const isGreen = level > 0;
  // Level 25 would give 5, past the end of `feet`, so the last entry serves six levels, 20 to 25.
  const [x, y] = feet[Math.min(4, Math.floor(level / 5))]!;
  // The scale goes from 0.53 on level 0 through 0.59 on level 10 to 0.68 on the last. It takes in
  // the ornaments and the shadow as well.
  return k.spaced(
    x,
    y,
    k.scaled(
      0.53 + (0.15 * level) / LAST,
      unit(
        level > 20 && k.glow(0, -230, 280, 'gold', 0.35),
        shadow(4, 10, 136, 62),
        layer('behind'),
        isGreen && grown(far),
        grown(limbs),
        isGreen && grown([near, dome]),
        layer('above'),
        layer('hanging'),
        grown(trunk),
        layer('trunk'),
        layer('near'),
      ),
    ),
  );
}

/**
 * The place in the array is the level, so the bare tree has to come first.
 */
export const sets = [
  k.family(
    'hlbattlepass',
    Array.from({ length: LAST + 1 }, (_, level) => willow(level)),
  ),
];
