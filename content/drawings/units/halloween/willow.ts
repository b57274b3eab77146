import * as k from '../../kit.ts';
import { amber, bone, cobweb, gaze, pair, plank, shroud, spider, spook, witchHat } from './parts.ts';

const { at, body, flat, lit, path, shadow, stroke, tube, unit } = k;

// A willow that listens. With each level something more hangs in it.

const bark = k.mix('umber', 'tan', 0.3);
const foliage = k.mix('lime', 'moss', 0.45);
const young = k.mix('lime', 'lemon', 0.45);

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

const far = [
  [-118, -186, 112, -8],
  [-78, -214, 110, -4],
  [-36, -232, 90, 0],
  [14, -238, 84, 0],
  [58, -226, 100, 4],
  [100, -204, 118, 6],
].map(([x, y, length, sway]) => at(x!, y!, strand(length!, k.shade(foliage, -0.16), sway)));
const dome = body(
  path(
    'M-150 -168C-156 -214 -106 -262 -40 -272C-12 -278 24 -278 48 -270C112 -258 156 -212 150 -170C132 -184 118 -174 104 -190C86 -176 70 -190 56 -198C38 -184 20 -196 4 -202C-14 -190 -32 -200 -46 -196C-62 -184 -82 -192 -96 -188C-112 -174 -132 -184 -150 -168Z',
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
const near = [
  [-140, -178, 136, -12],
  [-110, -190, 78, -6],
  [-70, -200, 58, -4],
  [72, -202, 56, 4],
  [112, -192, 84, 6],
  [142, -180, 142, 12],
].map(([x, y, length, sway], index) => at(x!, y!, strand(length!, index % 2 ? young : foliage, sway)));

const hung = (x: number, y: number, length: number, what: k.Art) => [
  stroke(k.line([x, y], [x, y + length]), bark, 3),
  at(x, y + length, what),
];
const cat = k.mix('iron', 'slate', 0.3);

type Layer = 'behind' | 'above' | 'hanging' | 'trunk' | 'near';
/** With which level an ornament comes, and what it lies before. */
const ornaments: readonly (readonly [from: number, layer: Layer, art: k.Art])[] = [
  [1, 'near', at(-74, 30, k.pumpkin(82, 'flame'))],
  [2, 'near', at(-136, 14, k.pumpkin(72, amber))],
  [3, 'hanging', at(-104, -176, cobweb(112, 4.6))],
  [4, 'hanging', at(-46, -190, spider(46, 27))],
  [
    5,
    'near',
    [at(64, 30, k.candle(72, 'cream')), at(88, 22, k.candle(56, 'rose')), at(44, 38, k.candle(46, 'mint'))],
  ],
  [6, 'hanging', hung(82, -190, 40, at(0, 26, k.lantern(62, amber)))],
  [
    7,
    'trunk',
    [
      [-14, 'flame'],
      [-34, 'cream'],
      [-54, 'flame'],
      [-74, 'cream'],
    ].map(([y, paint]) => k.band(path(`M-45 ${y}Q0 ${Number(y) + 16} 42 ${y}`), paint as k.Paint, 15)),
  ],
  [
    8,
    'near',
    at(116, 18, [
      tube(path('M14 -6Q40 -8 36 -40Q34 -54 46 -58'), cat, 10),
      body(path('M-22 4C-28 -28 -14 -52 0 -54C16 -52 28 -28 22 4Z'), cat),
      at(0, -64, [
        pair((side) =>
          at(side * 14, -14, body(path('M-9 5L0 -18L9 5Z'), cat, { line: 2.8 }), { rotate: side * 14 }),
        ),
        body(k.ellipse(0, 0, 25, 21), cat),
        at(0, -2, gaze(13)),
      ]),
    ]),
  ],
  [9, 'above', [at(-66, -232, gaze(30)), at(54, -238, gaze(27, 'coral')), at(4, -216, gaze(22, 'milk'))]],
  [
    10,
    'above',
    at(-112, -226, [
      body(path('M24 -2L50 8L34 -16Z'), 'iron', { line: 2.8 }),
      body(
        path('M-24 -44C-8 -56 10 -46 16 -28C32 -20 38 -4 30 6C10 14 -10 8 -18 -8C-24 -20 -26 -34 -24 -44Z'),
        'iron',
      ),
      body(path('M-22 -42L-46 -32L-21 -28Z'), 'gold', { line: 2.6 }),
      flat(k.circle(-12, -38, 5), 'lemon', 'light'),
    ]),
  ],
  [
    11,
    'hanging',
    [
      [-34, 20],
      [18, 8],
      [54, 26],
    ].map(([x, length]) =>
      hung(
        x!,
        -196,
        length!,
        at(0, 8, [
          pair((side) =>
            body(path(`M0 0L${side * 26} -10L${side * 22} 10L${side * 12} 4L0 14Z`), 'coral', { line: 2.6 }),
          ),
        ]),
      ),
    ),
  ],
  [
    12,
    'hanging',
    [
      tube(k.line([-112, -170], [-118, -34]), 'straw', 5, 2.4),
      tube(k.line([-72, -176], [-62, -24]), 'straw', 5, 2.4),
      body(path('M-130 -40L-50 -30L-52 -16L-132 -26Z'), plank),
    ],
  ],
  [
    13,
    'above',
    [
      [-128, -196, -44, -222],
      [-44, -222, 46, -226],
      [46, -226, 130, -198],
    ].map(([ax, ay, bx, by]) =>
      k.times(5, (index) => {
        const part = (index + 0.5) / 5;
        return at(
          ax! + (bx! - ax!) * part,
          ay! + (by! - ay!) * part + Math.sin(part * Math.PI) * 24,
          k.candy(10, (['lime', 'pink', 'lemon'] as const)[index % 3], 'milk'),
          { rotate: index * 30 },
        );
      }),
    ),
  ],
  [14, 'trunk', at(0, -56, k.hollowFace(42, 'lemon', { teeth: 2 }).open)],
  [
    15,
    'hanging',
    [
      [-126, 26, 'flame'],
      [-88, 44, 'lime'],
      [112, 50, 'pink'],
      [134, 22, 'lemon'],
    ].map(([x, length, paint]) =>
      hung(x as number, -182, length as number, k.paperLantern(42, paint as k.Paint)),
    ),
  ],
  [16, 'above', at(2, -266, witchHat(50, 'pine', 'flame'), { rotate: 6 })],
  [
    17,
    'near',
    at(56, 24, [
      pair((side) =>
        at(
          side * 17,
          0,
          [0, 1, 2].map((index) => at(index * 3, -index * 54, bone(50, 6))),
        ),
      ),
      [0, 1, 2, 3, 4, 5].map((index) => at(-16 + index * 1.6, -14 - index * 26, bone(32, 5), { rotate: 90 })),
    ]),
  ],
  [
    18,
    'near',
    at(-88, -110, [
      k.box({ w: 0.36, d: 0.32, h: 36 }, 'coral', { left: flat(k.circle(0, -18, 9), 'ink', 'line') }),
      k.roof({ w: 0.36, d: 0.32, h: 36 }, 32, 'pine', { over: 0.06, rows: 3 }),
    ]),
  ],
  [
    19,
    'near',
    at(
      96,
      -106,
      [
        body(
          path('M-25 4C-34 -30 -28 -56 -24 -62L-12 -54L12 -54L24 -62C28 -56 34 -30 25 4C10 12 -10 12 -25 4Z'),
          'tan',
          { on: at(0, 6, k.scales('cream', 34, 32, 11)) },
        ),
        pair((side) => [
          body(k.circle(side * 11, -38, 12), 'milk', { line: 2.6 }),
          flat(k.circle(side * 10, -37, 6), 'ink', 'line'),
        ]),
        body(path('M-5 -32L5 -32L0 -20Z'), 'gold', { line: 2 }),
      ],
      { scale: 1.35 },
    ),
  ],
  [20, 'behind', lit('mint', at(148, -186, [shroud(66, 78), at(0, -50, spook(24))]))],
  [
    21,
    'near',
    at(-18, 48, [
      k.box({ w: 0.66, d: 0.24, h: 12 }, plank),
      [
        [-22, 'pink'],
        [0, 'lime'],
        [22, 'sky'],
      ].map(([x, paint]) =>
        at(x as number, -14 + (x as number) * 0.4, k.bottle(46, paint as k.Paint, { round: x === 0 })),
      ),
    ]),
  ],
  [
    22,
    'above',
    [
      k.lights([-146, -178], [-40, -206], ['violet', 'lilac', 'pink'], 9),
      k.lights([-40, -206], [60, -208], ['violet', 'lilac', 'pink'], 9),
      k.lights([60, -208], [148, -180], ['violet', 'lilac', 'pink'], 8),
    ].map((string) => at(0, 0, string)),
  ],
  [
    23,
    'behind',
    lit(
      'mint',
      [
        [-152, -210, 76],
        [-104, -274, 66],
        [112, -270, 70],
      ].map(([x, y, size]) =>
        at(x!, y!, [shroud(size!, size! * 1.2), at(0, -size! * 0.76, spook(size! * 0.36, 'howling'))]),
      ),
    ),
  ],
  [
    24,
    'behind',
    [
      k.glow(0, -300, 130, 'sky', 0.6),
      at(72, -318, k.moon(50, k.mix('silver', 'milk', 0.4)), { rotate: 160 }),
    ],
  ],
  [
    25,
    'above',
    at(8, -336, [k.glow(0, -24, 76, 'lemon', 0.7), k.hats.crown(50, 'gold', 'red')], { rotate: 6 }),
  ],
];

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
  const layer = (name: Layer) =>
    ornaments.filter(([from, where]) => where === name && level >= from).map(([, , art]) => art);
  const isGreen = level > 0;
  const [x, y] = feet[Math.min(4, Math.floor(level / 5))]!;
  return k.spaced(
    x,
    y,
    k.scaled(
      0.72 + (0.2 * level) / LAST,
      unit(
        level > 20 && k.glow(0, -170, 210, 'gold', 0.35),
        shadow(4, 8, 100, 46),
        layer('behind'),
        isGreen && far,
        limbs,
        isGreen && dome,
        layer('above'),
        isGreen && near,
        layer('hanging'),
        trunk,
        layer('trunk'),
        layer('near'),
      ),
    ),
  );
}

export const sets = [
  k.family(
    'hlbattlepass',
    Array.from({ length: LAST + 1 }, (_, level) => willow(level)),
  ),
];
