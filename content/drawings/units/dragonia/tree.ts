/*
 * Draws one tree in 26 states, from level 0 to level 25, and exports them as a single family.
 * Branches, crown and trunk are fixed art; a table says at which levels an ornament shows and in
 * which layer it lies. For each level the tree picks the matching rows and stacks the layers from
 * back to front, so the order of painting decides what covers what. The ornaments are built once
 * as the module loads and shared by the levels, so each must be defined above the table that names
 * it.
 */
import * as k from '../../kit.ts';
import { carvedHead, charred, fireBowl } from './parts.ts';

const { at, body, flat, path, shadow, stroke, unit } = k;

// A tree like an umbrella, as they grow where dragons live. With each level it gets one ornament more.

const bark = k.mix('timber', 'plum', 0.34);
/**
 * Main green of the crown; a shaded form of it fills the mass behind the tufts.
 */
const leafage = k.mix('pine', 'teal', 0.35);
/**
 * Second green, which keeps the tufts from running together into one patch.
 */
const fresh = k.mix('leaf', 'teal', 0.4);
const bronze = k.mix('copper', 'honey', 0.35);
/**
 * Skin of the sleeping dragon; tail, body, wing and head all take it, so they read as one animal.
 */
const sleeper = k.mix('berry', 'red', 0.3);

/**
 * The width comes first so that the way can have as many points as needed, from the root to the
 * tip.
 */
const limb = (width: number, ...way: k.Point[]) => k.tube(way, bark, width, 3);

/**
 * The roots lie at -80 and lower or on another branch, where the trunk, painted later, covers the
 * middle ones. The tips matter too: the bare tree puts its twigs 4 above them, as (116, -190) over
 * (116, -186), so both lists must change together.
 */
const branches = [
  limb(15, [-10, -84], [-46, -124], [-92, -150], [-116, -186]),
  limb(15, [10, -84], [46, -124], [92, -150], [116, -186]),
  limb(12, [-62, -136], [-66, -166], [-58, -204]),
  limb(12, [62, -136], [66, -166], [58, -204]),
  limb(14, [0, -80], [-4, -140], [0, -214]),
];

/**
 * The three long grain lines bend at -24, -30 and -36, so they don't look like copies of one
 * another. The marks across them are fainter, at half strength.
 */
const trunk = body(
  path(
    'M-52 12C-34 2 -28 -20 -26 -50C-24 -74 -30 -88 -34 -102L-10 -92L0 -108L12 -92L34 -102C30 -88 24 -74 26 -50C28 -20 34 2 54 12C40 24 20 16 8 22C-12 28 -30 18 -52 12Z',
  ),
  bark,
  {
    on: [
      [-12, 4, 16].map((x, index) =>
        stroke(
          k.curve([
            [x * 1.6, 14],
            [x, -24 - index * 6],
            [x * 0.8, -60],
            [x * 1.5, -96],
          ]),
          bark,
          3.4,
          'dark',
        ),
      ),
      [-30, -56, -80].map((y) =>
        stroke(
          k.curve([
            [-30, y],
            [-12, y + 4],
            [0, y + 2],
          ]),
          bark,
          2.6,
          'line',
          0.5,
        ),
      ),
    ],
  },
);

/** Tuft of narrow leaves at the end of a branch. */
const tuft = (x: number, y: number, size: number, turn: number, paint: k.Paint) =>
  at(x, y, k.leaves(5, size, 124, paint), { rotate: turn });

/**
 * The dark mass comes first and closes the gaps between the tufts. Each tuft is x, y, size and
 * turn, and leans outward on its own side. Those with index 1, 4, 7 and 10 get the fresher green,
 * so reordering the rows also moves the colours.
 */
const crown = [
  body(
    path(
      'M-146 -172C-150 -210 -104 -256 -40 -266C-14 -270 14 -270 40 -266C104 -256 150 -210 146 -172C120 -186 92 -180 72 -186C48 -178 24 -182 0 -178C-24 -182 -48 -178 -72 -186C-92 -180 -120 -186 -146 -172Z',
    ),
    k.shade(leafage, -0.12),
  ),
  [
    [-126, -186, 50, -54],
    [126, -186, 50, 54],
    [-92, -222, 54, -34],
    [92, -222, 54, 34],
    [-46, -246, 52, -16],
    [46, -246, 52, 16],
    [0, -250, 54, 0],
    [-104, -184, 44, -30],
    [104, -184, 44, 30],
    [-62, -204, 50, -14],
    [62, -204, 50, 14],
    [-20, -214, 50, -5],
    [24, -212, 50, 6],
  ].map(([x, y, size, turn], index) => tuft(x!, y!, size!, turn!, index % 3 === 1 ? fresh : leafage)),
];

/** A cord from the crown with something at its end. */
const hung = (x: number, y: number, length: number, what: k.Art) => [
  stroke(k.line([x, y], [x, y + length]), bark, 3),
  at(x, y + length, what),
];

/**
 * (0, 0) is the top, where the cord ends. The clapper comes first, so the bell covers its upper
 * part and only the lower edge peeks out.
 */
const bell = [
  body(k.circle(0, 52, 8), 'gold', { line: 2.4 }),
  body(path('M-25 43C-15 31 -19 5 0 0C19 5 15 31 25 43C13 52 -13 52 -25 43Z'), 'copper', { gloss: true }),
];

/**
 * The fan turns around its second feather: three paints stand at -26, 0 and 26 degrees. Another
 * count would make it lopsided.
 */
const plumes = (paints: k.ColorName[]) =>
  paints.map((paint, index) => at(0, 0, k.feather(104, paint, 'lemon'), { rotate: (index - 1) * 26 }));

const flagPaints = ['red', 'lemon', 'blue', 'leaf', 'milk', 'flame'] as const;
/** A cord of them from the crown to a peg on either side. */
const prayerFlags = [-1, 1].map((side) => {
  // Gives a point on the cord, from the crown at part 0 to the ground at part 1. The sine draws it
  // up to 10 toward the trunk halfway: on the right it runs from (128, -190) through (135, -87) to
  // (162, 16).
  const place = (part: number): k.Point => [
    side * (128 + part * 34 - Math.sin(Math.PI * part) * 10),
    -190 + part * 206,
  ];
  // The peg reaches from 0.94 to 1.03, a bit past the end of the cord, so the cord seems tied to
  // it. Flags start at 0.35 / 6.2 = 0.06, and the last at 5.35 / 6.2 = 0.86, which keeps them
  // clear of both fastenings. Their corners are multiplied by the side, so they blow outward left
  // and right.
  return [
    k.tube([place(0.94), place(1.03)], 'timber', 6, 2.4),
    stroke(k.curve([0, 0.25, 0.5, 0.75, 1].map(place)), charred, 3),
    flagPaints.map((paint, index) =>
      at(
        ...place((index + 0.35) / 6.2),
        body(
          k.poly(
            [
              [0, 0],
              [side * 36, 5],
              [side * 33, 31],
              [side * 4, 27],
            ],
            2,
          ),
          paint,
          { line: 2.6 },
        ),
      ),
    ),
  ];
});

/**
 * Neighbouring strings share an end point, and both ends of a string carry a large bead, so the
 * joined strings look like one garland.
 */
const beads = (from: k.Point, to: k.Point, sag: number) =>
  k.times(7, (index) => {
    // Seven beads need six steps, so the first lies exactly on one end and the last on the other.
    const part = index / 6;
    // The sine is zero at both ends and one in the middle. Between two points at -212 with a sag
    // of 30, the middle bead hangs at -182.
    const y = from[1] + (to[1] - from[1]) * part + Math.sin(Math.PI * part) * sag;
    return at(
      from[0] + (to[0] - from[0]) * part,
      y,
      body(k.circle(0, 0, index % 2 ? 12 : 17), index % 2 ? 'lemon' : 'flame', { line: 2.6, gloss: true }),
    );
  });

/**
 * (0, 0) is the middle of the head and r its radius; the body ends at 2.1 * r below. Wings come
 * first and the face last, so the body covers the wing roots and the head the horn roots.
 */
const hatchling = (r: number, skin: k.Paint) => [
  [-1, 1].map((side) =>
    at(side * r * 0.5, r * 0.8, k.wing(r * 1.3, skin, { fingers: 3, claws: false }), {
      flip: side < 0,
      rotate: side * 20,
    }),
  ),
  body(k.ellipse(0, r * 1.3, r * 0.72, r * 0.8), skin, {
    on: flat(k.ellipse(0, r * 1.6, r * 0.42, r * 0.7), 'cream'),
  }),
  [-1, 1].map((side) =>
    at(side * r * 0.5, -r * 0.76, k.dragonHorn(r * 0.56, 'cream', 0.3), {
      flip: side < 0,
      rotate: side * 14,
    }),
  ),
  body(k.circle(0, 0, r), skin),
  k.dragonFace(r, skin).open,
];

/**
 * The side mirrors the swings, so a ribbon on the left waves opposite to one on the right.
 */
const ribbon = (x: number, paint: k.Paint, side: number) =>
  k.tube(
    [
      [x, -182],
      [x + side * 18, -146],
      [x - side * 10, -108],
      [x + side * 20, -68],
      [x + side * 4, -34],
    ],
    paint,
    13,
    2.8,
  );

/** On a long pole behind the tree. */
const lookout = at(104, -6, [
  k.tube(
    [
      [0, 0],
      [0, -290],
    ],
    'timber',
    13,
  ),
  body(path('M-42 -322C-26 -312 26 -312 42 -322L36 -284C18 -272 -18 -272 -36 -284Z'), 'clay', {
    on: [-24, -8, 8, 24].map((x) => stroke(k.line([x, -330], [x, -268]), 'clay', 2.8)),
  }),
  [-32, 32].map((x) =>
    k.tube(
      [
        [x, -318],
        [x, -352],
      ],
      'clay',
      6,
      2.4,
    ),
  ),
  at(0, -350, [k.cone(48, 36, 'red'), at(0, -34, k.flag(32, 'lemon'))]),
]);

/**
 * Each gold stroke ends where the next begins: the first goes through x = -26, -21, -16 and the
 * second starts at -16. A step other than 10 would break the zigzag.
 */
const drum = [
  k.cylinder(24, 30, 'red', {
    lid: 'cream',
    on: k.times(6, (index) =>
      stroke(
        k.line([-26 + index * 10, 14], [-21 + index * 10, -34], [-16 + index * 10, 14]),
        'gold',
        3,
        'base',
      ),
    ),
  }),
  at(
    10,
    -40,
    k.tube(
      [
        [0, 0],
        [22, -16],
      ],
      'wood',
      5,
      2.2,
    ),
  ),
  at(
    -6,
    -42,
    k.tube(
      [
        [0, 0],
        [-20, -14],
      ],
      'wood',
      5,
      2.2,
    ),
  ),
];

/**
 * It has a shadow of its own because it lies well in front of the tree. The tail comes before the
 * body and the head last, so the head rests over the chest.
 */
const asleep = [
  shadow(0, 4, 92, 22),
  k.tube(
    [
      [70, -8],
      [96, 0],
      [84, 14],
      [44, 14],
    ],
    sleeper,
    15,
  ),
  at(
    36,
    14,
    body(
      k.poly(
        [
          [10, -10],
          [10, 10],
          [-14, 0],
        ],
        2,
      ),
      'honey',
      { line: 2.6 },
    ),
  ),
  body(path('M-54 8C-58 -30 -14 -52 26 -46C66 -42 92 -18 84 6C50 20 -20 20 -54 8Z'), sleeper, {
    on: at(16, 24, k.scales(sleeper, 160, 90, 17)),
  }),
  k.thorns(
    [
      [-22, -38],
      [16, -47],
      [54, -36],
      [80, -12],
    ],
    17,
    'honey',
    6,
  ),
  at(34, -12, k.wing(64, sleeper, { web: 'flame', claws: 'cream' }), { rotate: 66 }),
  at(-62, -10, [
    [-1, 1].map((side) =>
      at(side * 15, -18, k.dragonHorn(24, 'cream', 0.4), { flip: side < 0, rotate: side * 26 }),
    ),
    body(
      k.blob([
        [-26, -14],
        [0, -24],
        [26, -14],
        [32, 8],
        [16, 22],
        [-16, 22],
        [-32, 8],
      ]),
      sleeper,
    ),
    k.dragonFace(25, sleeper).closed,
  ]),
];

/** Behind the tree there are more of them: before it somebody sleeps. */
const flames = (isFront: boolean) =>
  (isFront ? [8, 24, 42, 138, 156, 172] : [196, 216, 238, 260, 280, 302, 324, 344]).map((degrees, index) => {
    // The flames stand on a flattened ring, 150 wide and 82 deep to each side of (0, 12). Since y
    // grows downward, angles below 180 lie in front and those above it behind. The front leaves 42
    // to 138 degrees open for the sleeper.
    const angle = (degrees * Math.PI) / 180;
    // The sizes repeat as 62, 72, 82, because index * 7 has the same remainder by 3 as the index
    // itself. This gives uneven flames that are the same at each build.
    return at(Math.cos(angle) * 150, Math.sin(angle) * 82 + 12, k.flame(62 + ((index * 7) % 3) * 10));
  });

const golden = at(
  0,
  -30,
  [
    k.glow(0, -26, 80, 'lemon', 0.8),
    [-1, 1].map((side) =>
      at(side * 8, -16, k.wing(66, 'gold', { web: 'lemon', claws: 'cream' }), { flip: side < 0 }),
    ),
    k.tube(
      [
        [14, 2],
        [40, 8],
        [46, -10],
      ],
      'gold',
      9,
    ),
    body(path('M-20 8C-22 -14 -14 -30 0 -32C16 -30 22 -14 20 8C8 14 -8 14 -20 8Z'), 'gold', {
      on: flat(k.ellipse(-4, 0, 9, 20), 'cream'),
    }),
    at(2, -20, carvedHead(36, 'gold', { horn: 'cream', eye: 'red', fin: 'honey' })),
  ],
  { scale: 1.9 },
);

/**
 * The band spans 27 to each side at -70, about the width of the trunk there. Reshape the trunk and
 * the scarf must follow.
 */
const scarf = [
  k.band(
    k.curve([
      [-27, -70],
      [0, -58],
      [27, -70],
    ]),
    'red',
    25,
  ),
  [-58, -14].map((turn) =>
    at(
      18,
      -68,
      body(path('M-9 0L13 0C22 22 14 40 28 66L-2 70C-10 46 -2 22 -9 0Z'), 'red', {
        line: 2.8,
        on: [38, 54].map((y) => flat(k.rect(-20, y, 60, 8), 'cream')),
      }),
      { rotate: turn, scale: 1.5 },
    ),
  ),
];
const fallenScale = body(
  path('M-36 -40C-14 -54 14 -54 36 -40C40 0 24 30 0 48C-24 30 -40 0 -36 -40Z'),
  'teal',
  {
    gloss: true,
    on: [-17, 0, 17].map((x) => stroke(k.line([x, -56], [x * 0.4, 50]), 'teal', 3.4, 'light')),
  },
);
/**
 * The spots are given around the middle of the egg and passed as art on its shell.
 */
const spottedEgg = k.dragonEgg(82, 'cream', {
  on: [
    [-10, -14],
    [11, 3],
    [-7, 20],
    [13, -23],
  ].map(([x, y]) => flat(k.circle(x!, y!, 6), 'berry')),
});
/**
 * The rails drift 6 to the right over their 198 of height. Rungs lie 22 apart, which makes about
 * 0.7 of drift for each, and so they stay centred between the rails.
 */
const ladder = [
  [40, 78].map((x) =>
    k.tube(
      [
        [x, -182],
        [x + 6, 16],
      ],
      'straw',
      5,
      2.4,
    ),
  ),
  k.times(8, (index) =>
    k.tube(
      [
        [39 + index * 0.7, -158 + index * 22],
        [81 + index * 0.7, -158 + index * 22],
      ],
      'wood',
      8,
      2.4,
    ),
  ),
];
/**
 * It stays once it has come, for the little dragon of level 20 sits on it: the bar lies at 16 - 86
 * = -70, and the body of that dragon reaches down to about -60.
 */
const perch = at(124, 16, [
  k.tube(
    [
      [0, 4],
      [0, -84],
    ],
    'timber',
    12,
  ),
  k.tube(
    [
      [-34, -86],
      [34, -86],
    ],
    'clay',
    13,
  ),
]);
/**
 * Lies in the layer painted straight after the trunk, so it shows on the wood where the branches
 * part.
 */
const rubyHeart = [
  at(0, -104, [
    body(k.heart(0, 0, 31), 'red', { gloss: true }),
    k.highlight(
      [
        [-16, -12],
        [-7, -17],
      ],
      5,
    ),
  ]),
];

/**
 * The nest has one place on top of the crown. Its four rows in the table cover levels 7, 8 to 12,
 * 13 to 24 and 25, so from level 7 on there is exactly one; overlapping ranges would paint two
 * over each other.
 */
const nest = (content?: k.Art) => at(0, -268, k.nest(58, content, 'clay'));

/**
 * From back to front the layers are far, above, hanging, trunk, near. The crown lies between far
 * and above, and the trunk itself just before its own layer.
 */
type Layer = 'far' | 'above' | 'hanging' | 'trunk' | 'near';

/**
 * With which level an ornament comes, up to which it stays, and what it lies before.
 * Old ones leave when new ones come, so that the trunk stays free and each has its place.
 */
const ornaments: readonly (readonly [from: number, layer: Layer, art: k.Art, to?: number])[] = [
  [2, 'trunk', scarf, 8],
  [
    3,
    'hanging',
    [
      hung(-104, -182, 12, bell),
      hung(104, -182, 16, bell),
      hung(-48, -184, 4, bell),
      hung(48, -184, 8, bell),
    ],
    9,
  ],
  [
    4,
    'above',
    [
      at(-84, -216, plumes(['flame', 'pink', 'blue']), { rotate: -36 }),
      at(84, -216, plumes(['lemon', 'violet', 'red']), { rotate: 36 }),
    ],
    12,
  ],
  [5, 'near', at(-66, -14, fallenScale, { rotate: 12 }), 11],
  [6, 'hanging', prayerFlags, 13],
  [7, 'above', nest(), 7],
  [8, 'above', nest(spottedEgg), 12],
  [9, 'hanging', ladder, 13],
  [
    10,
    'hanging',
    [
      hung(-98, -180, 16, k.paperLantern(56, 'red')),
      hung(-36, -180, 6, k.paperLantern(46, 'lemon')),
      hung(104, -180, 18, k.paperLantern(56, 'flame')),
    ],
    17,
  ],
  [
    11,
    'above',
    [
      beads([-128, -196], [-44, -212], 26),
      beads([-44, -212], [44, -212], 30),
      beads([44, -212], [128, -196], 26),
    ],
    16,
  ],
  [
    12,
    'near',
    at(-112, 20, [
      k.crystal(132, 50, 'blue'),
      at(-32, 8, k.crystal(84, 36, 'water'), { rotate: -18 }),
      at(30, 10, k.crystal(78, 34, 'water'), { rotate: 18 }),
    ]),
    22,
  ],
  [13, 'above', nest(at(0, -50, hatchling(31, 'teal'))), 24],
  [14, 'near', perch],
  [
    15,
    'near',
    [
      at(62, 22, k.shield(62, bronze, 'gold', undefined, true)),
      at(96, 40, k.shield(56, bronze, 'gold', undefined, true)),
    ],
    16,
  ],
  [16, 'near', at(-50, 58, fireBowl(32, 36, 'flame', 'iron')), 21],
  [17, 'near', at(66, 58, drum, { scale: 1.4 }), 22],
  [18, 'hanging', [ribbon(-112, 'pink', -1), ribbon(112, 'violet', 1), ribbon(-58, 'mint', -1)], 21],
  [19, 'far', lookout, 24],
  [20, 'near', at(124, -112, hatchling(25, 'flame'))],
  [21, 'trunk', rubyHeart],
  [
    22,
    'far',
    [-1, 1].map((side) =>
      at(side * 70, -120, k.wing(170, 'slate', { web: 'stone', claws: 'cloth' }), {
        flip: side < 0,
        rotate: side * 6,
      }),
    ),
  ],
  [23, 'near', at(0, 72, asleep, { scale: 1.12 })],
  [24, 'far', flames(false), 24],
  [24, 'near', flames(true), 24],
  [25, 'above', nest(golden)],
];

/**
 * Serves three ends: the upper bound for ornaments without one, the divisor for growth and the
 * number of drawings less one. Raising it would also make the levels in between smaller.
 */
const LAST = 25;

/** The tree on its level; 0 is bare. */
function tree(level: number) {
  // Both bounds count, and the order of the table is kept, so of two ornaments in one layer the
  // later row lies on top. At level 12 the layer above holds the feathers, the spotted egg and the
  // beads.
  const layer = (name: Layer) =>
    ornaments
      .filter(([from, where, , to = LAST]) => where === name && level >= from && level <= to)
      .map(([, , art]) => art);
  // Level 0 has no crown; small tufts in the colour of bark mark the branch tips instead.
  const hasLeaves = level > 0;
  // The tree grows with its level, from 0.72 at level 0 through 0.824 at level 10 to 0.98 at level
  // 25. Ornaments stand inside the scaled drawing, so they grow along and keep their places.
  return k.scaled(
    0.72 + (0.26 * level) / LAST,
    unit(
      level >= 25 && k.glow(0, -330, 210, 'honey', 0.5),
      shadow(4, 6, 92, 44),
      layer('far'),
      branches,
      !hasLeaves &&
        [
          [-116, -190],
          [116, -190],
          [-58, -208],
          [58, -208],
          [0, -218],
        ].map(([x, y]) => at(x!, y!, k.leaves(3, 20, 90, bark))),
      hasLeaves && crown,
      layer('above'),
      layer('hanging'),
      trunk,
      layer('trunk'),
      layer('near'),
    ),
  );
}

/**
 * The place in the list is the level, which is why it starts with the bare tree at 0 and has LAST
 * + 1 entries.
 */
export const sets = [
  k.family(
    'drbattlepass',
    Array.from({ length: LAST + 1 }, (_, level) => tree(level)),
  ),
];
