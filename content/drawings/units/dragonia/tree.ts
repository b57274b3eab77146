import * as k from '../../kit.ts';
import { carvedHead, charred, fireBowl } from './parts.ts';

const { at, body, flat, path, shadow, stroke, unit } = k;

// A tree like an umbrella, as they grow where dragons live. With each level it gets one ornament more.

const bark = k.mix('timber', 'plum', 0.34);
const leafage = k.mix('pine', 'teal', 0.35);
const fresh = k.mix('leaf', 'teal', 0.4);
const bronze = k.mix('copper', 'honey', 0.35);
const sleeper = k.mix('berry', 'red', 0.3);

const limb = (width: number, ...way: k.Point[]) => k.tube(way, bark, width, 3);

const branches = [
  limb(15, [-10, -84], [-46, -124], [-92, -150], [-116, -186]),
  limb(15, [10, -84], [46, -124], [92, -150], [116, -186]),
  limb(12, [-62, -136], [-66, -166], [-58, -204]),
  limb(12, [62, -136], [66, -166], [58, -204]),
  limb(14, [0, -80], [-4, -140], [0, -214]),
];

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

const bell = [
  body(path('M-16 28C-10 20 -12 3 0 0C12 3 10 20 16 28C8 34 -8 34 -16 28Z'), 'copper', {
    line: 2.8,
    gloss: true,
  }),
  body(k.circle(0, 35, 5), 'gold', { line: 2.2 }),
];

const plumes = (paints: k.ColorName[]) =>
  paints.map((paint, index) => at(0, 0, k.feather(62, paint, 'lemon'), { rotate: (index - 1) * 26 }));

const flagPaints = ['red', 'lemon', 'blue', 'leaf', 'milk', 'flame', 'lilac'] as const;
const prayerFlags = () => {
  const place = (part: number): k.Point => [part * 120, -178 + (1 - part * part) * 34];
  return [
    stroke(k.curve([-1, -0.5, 0, 0.5, 1].map(place)), charred, 2.8),
    flagPaints.map((paint, index) =>
      at(...place((index - 3) / 3.6), body(k.rect(-11, 0, 22, 25, 1.5), paint, { line: 2.4 })),
    ),
  ];
};

const beads = (from: k.Point, to: k.Point, sag: number) =>
  k.times(9, (index) => {
    const part = index / 8;
    const y = from[1] + (to[1] - from[1]) * part + Math.sin(Math.PI * part) * sag;
    return at(
      from[0] + (to[0] - from[0]) * part,
      y,
      body(k.circle(0, 0, index % 2 ? 6 : 9), index % 2 ? 'honey' : 'flame', { line: 2.2, gloss: true }),
    );
  });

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

const ribbon = (x: number, paint: k.Paint, side: number) =>
  k.tube(
    [
      [x, -182],
      [x + side * 12, -150],
      [x - side * 6, -120],
      [x + side * 14, -88],
      [x + side * 4, -62],
    ],
    paint,
    8,
    2.4,
  );

const post = (x: number, y: number) =>
  k.tube(
    [
      [x, y],
      [x, y - 34],
    ],
    'clay',
    5,
    2.2,
  );
const lookout = [
  [-26, 26].map((x) =>
    k.tube(
      [
        [x, -250],
        [x * 0.8, -274],
      ],
      'clay',
      7,
      2.4,
    ),
  ),
  [-24, 24].map((x) => post(x, -278)),
  body(path('M-34 -292C-20 -284 20 -284 34 -292L30 -268C16 -260 -16 -260 -30 -268Z'), 'clay', {
    on: [-20, -7, 7, 20].map((x) => stroke(k.line([x, -296], [x, -256]), 'clay', 2.6)),
  }),
  at(0, -308, [k.cone(38, 28, 'red'), at(0, -26, k.flag(26, 'lemon'))]),
];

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
    const angle = (degrees * Math.PI) / 180;
    return at(Math.cos(angle) * 150, Math.sin(angle) * 82 + 12, k.flame(40 + ((index * 7) % 3) * 7));
  });

const golden = at(0, -330, [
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
]);

type Layer = 'far' | 'above' | 'hanging' | 'trunk' | 'near';

/** With which level an ornament comes, up to which it stays, and what it lies before. */
const ornaments: readonly (readonly [from: number, layer: Layer, art: k.Art, to?: number])[] = [
  [
    2,
    'trunk',
    [
      k.band(
        k.curve([
          [-27, -66],
          [0, -56],
          [27, -66],
        ]),
        'red',
        16,
      ),
      body(path('M8 -62L26 -62L32 -22L12 -18Z'), 'red', {
        line: 2.8,
        on: flat(k.rect(0, -34, 40, 7), 'cream'),
      }),
    ],
  ],
  [
    3,
    'hanging',
    [
      hung(-102, -182, 14, bell),
      hung(100, -182, 18, bell),
      hung(-36, -184, 10, bell),
      hung(40, -184, 14, bell),
    ],
  ],
  [
    4,
    'above',
    [
      at(-88, -232, plumes(['flame', 'pink', 'blue']), { rotate: -38 }),
      at(88, -232, plumes(['lemon', 'teal', 'red']), { rotate: 38 }),
    ],
  ],
  [
    5,
    'trunk',
    at(
      -8,
      -20,
      body(path('M-22 -24C-8 -32 8 -32 22 -24C24 0 14 18 0 29C-14 18 -24 0 -22 -24Z'), 'teal', {
        gloss: true,
        on: [-10, 0, 10].map((x) => stroke(k.line([x, -34], [x * 0.4, 30]), 'teal', 2.6, 'light')),
      }),
    ),
  ],
  [6, 'hanging', prayerFlags()],
  [7, 'hanging', at(-64, -138, k.nest(30, undefined, 'clay')), 7],
  [
    8,
    'hanging',
    at(
      -64,
      -138,
      k.nest(
        30,
        k.dragonEgg(40, 'cream', {
          on: [
            [-6, -8],
            [7, 2],
            [-4, 12],
            [8, -14],
          ].map(([x, y]) => flat(k.circle(x!, y!, 3.6), 'berry')),
        }),
        'clay',
      ),
    ),
    12,
  ],
  [
    9,
    'hanging',
    [
      [42, 62].map((x) =>
        k.tube(
          [
            [x, -132],
            [x + 4, 12],
          ],
          'straw',
          4,
          2,
        ),
      ),
      k.times(7, (index) =>
        k.tube(
          [
            [43 + index * 0.5, -116 + index * 19],
            [64 + index * 0.5, -116 + index * 19],
          ],
          'wood',
          5,
          2,
        ),
      ),
    ],
  ],
  [
    10,
    'hanging',
    [
      hung(-126, -176, 16, k.paperLantern(34, 'red')),
      hung(126, -176, 14, k.paperLantern(34, 'flame')),
      hung(18, -182, 22, k.paperLantern(30, 'lemon')),
    ],
  ],
  [
    11,
    'above',
    [
      beads([-124, -200], [-42, -216], 22),
      beads([-42, -216], [42, -216], 26),
      beads([42, -216], [124, -200], 22),
    ],
  ],
  [
    12,
    'near',
    at(-62, 10, [
      k.crystal(60, 25, 'blue'),
      at(-16, 6, k.crystal(38, 18, 'water'), { rotate: -18 }),
      at(15, 7, k.crystal(36, 17, 'water'), { rotate: 18 }),
    ]),
  ],
  [13, 'hanging', at(-64, -138, k.nest(30, at(0, -34, hatchling(17, 'teal')), 'clay'))],
  [
    14,
    'near',
    at(112, 8, [
      k.tube(
        [
          [0, 4],
          [0, -70],
        ],
        'timber',
        9,
        2.6,
      ),
      k.tube(
        [
          [-28, -70],
          [28, -70],
        ],
        'clay',
        10,
        2.6,
      ),
    ]),
  ],
  [
    15,
    'near',
    [
      at(-30, -2, k.shield(42, bronze, 'gold', undefined, true)),
      at(30, 0, k.shield(42, bronze, 'gold', undefined, true)),
    ],
  ],
  [16, 'near', at(-112, 22, fireBowl(20, 26, 'flame', 'iron'))],
  [17, 'near', at(74, 34, drum)],
  [18, 'hanging', [ribbon(-112, 'pink', -1), ribbon(88, 'violet', 1), ribbon(-22, 'lemon', 1)]],
  [19, 'above', lookout],
  [20, 'near', at(112, -106, hatchling(16, 'flame'))],
  [
    21,
    'trunk',
    [
      k.glow(0, -96, 46, 'red', 0.8),
      at(0, -98, [
        body(k.heart(0, 0, 20), 'red', { gloss: true }),
        k.highlight(
          [
            [-10, -8],
            [-4, -11],
          ],
          4,
        ),
      ]),
    ],
  ],
  [
    22,
    'far',
    [-1, 1].map((side) =>
      at(side * 60, -104, k.wing(124, 'slate', { web: 'stone', claws: 'cloth' }), {
        flip: side < 0,
        rotate: side * 18,
      }),
    ),
  ],
  [23, 'near', at(-4, 52, asleep)],
  [24, 'far', flames(false)],
  [24, 'near', flames(true)],
  [25, 'above', golden],
];

const LAST = 25;

/** The tree on its level; 0 is bare. */
function tree(level: number) {
  const layer = (name: Layer) =>
    ornaments
      .filter(([from, where, , to = LAST]) => where === name && level >= from && level <= to)
      .map(([, , art]) => art);
  const hasLeaves = level > 0;
  return k.scaled(
    0.72 + (0.26 * level) / LAST,
    unit(
      level >= 21 && k.glow(0, -170, 210, 'honey', 0.35),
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

export const sets = [
  k.family(
    'drbattlepass',
    Array.from({ length: LAST + 1 }, (_, level) => tree(level)),
  ),
];
