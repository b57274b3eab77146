/*
 * Draws the equipment of an undersea scout, each piece as a still picture, and the scout in person
 * as a figure of separate limbs. The y axis grows downward, so whatever stands on the ground at y
 * 0 is built in negative y. Art is listed from back to front: shadows and glows come early, and
 * what hides a joint comes after the parts it joins. A few paints and small builders are shared,
 * so one change to them shows in several drawings. At the end the pieces are gathered into one
 * family, for which the limbed figure is first posed into a single picture.
 */
import * as k from '../../kit.ts';
import { brass, bubbles, flipper } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Worn by the neckerchief, the whistle's cord, the knife's handle, the rope's loose end, the
 * torch's loop, the scooter and the scarf. It ties them together as one outfit, so change the tint
 * here and not in one of them.
 */
const cloth = k.mix('red', 'coral', 0.2);
const khaki = k.mix('straw', 'wood', 0.3);
/**
 * Legs, hand, skull and nose belong to different limbs of the scout; this single tone makes them
 * one person.
 */
const skin = k.mix('tan', 'umber', 0.45);
/**
 * Used twice in the head, as a large cloud behind the skull and a smaller one over the brow, so
 * the face sits between two layers of the same paint.
 */
const hair = k.mix('ink', 'bark', 0.3);
/**
 * Paints the torch and the scooter's hull. The scooter is drawn both on its stand and with the
 * scout, so a change reaches three pictures.
 */
const hull = k.mix('lemon', 'honey', 0.3);

/**
 * The disc has radius 27 and its middle at y -27, so it just touches the ground, and tilting it by
 * -8 does not lift it. The ticks are one short line turned in steps of 18 degrees, and 20 * 18 =
 * 360 closes the circle; another count needs another step. They run from 26 to 21, which keeps
 * them between the rim at 27 and the inner face at 19.
 */
const badge = unit(
  shadow(3, 3, 40, 16),
  at(
    0,
    -27,
    [
      body(k.circle(0, 0, 27), 'gold'),
      k.times(20, (index) =>
        at(0, 0, stroke(k.line([0, -26], [0, -21]), 'honey', 2.6, 'line', 0.7), { rotate: index * 18 }),
      ),
      body(k.circle(0, 0, 19), 'sea', { line: 2.8 }),
      at(0, -10, at(0, 0, k.anchor(40, 'cream', false), { scale: 0.62 })),
    ],
    { rotate: -8 },
  ),
);

/**
 * The collar comes first, then the two tails, which start at (0, -20) and (6, -20). The brass
 * ring, radius 10 around (3, -18), goes on last and covers both starts; if a tail moves, the ring
 * has to follow or the joint shows.
 */
const neckerchief = unit(
  shadow(2, 3, 52, 20),
  body(path('M-44 -46C-20 -62 22 -62 46 -46C40 -32 22 -22 4 -14C-14 -22 -36 -30 -44 -46Z'), cloth, {
    on: [
      stroke(path('M-40 -42C-16 -54 20 -54 42 -42'), 'cream', 5, 'base'),
      stroke(path('M-34 -36C-10 -46 14 -46 36 -36'), cloth, 3, 'dark'),
    ],
  }),
  body(path('M0 -20C-14 -8 -24 0 -34 2L-18 14C-8 6 2 -2 6 -14Z'), cloth, {
    on: stroke(path('M-36 4L-16 16'), 'cream', 5, 'base'),
  }),
  body(path('M6 -20C16 -6 28 2 40 2L24 16C12 8 4 -4 2 -14Z'), cloth, {
    on: stroke(path('M42 4L22 18'), 'cream', 5, 'base'),
  }),
  at(3, -18, body(k.circle(0, 0, 10), brass, { gloss: true })),
);

/**
 * The cord is one path stroked twice, 6.4 wide and then 3 wide, which leaves a rim of 1.7 on
 * either side; edit both copies of the path together. It is not part of the tilted group, so its
 * start was fitted by hand: the small ring at (-18, -28), turned by -10 and moved by (2, -26),
 * lands near (-21, -50), close around the cord's start at (-16, -50).
 */
const whistle = unit(
  shadow(2, 3, 54, 19),
  stroke(path('M-16 -50C-50 -84 46 -92 40 -58C36 -38 60 -30 54 -6'), cloth, 6.4),
  stroke(path('M-16 -50C-50 -84 46 -92 40 -58C36 -38 60 -30 54 -6'), cloth, 3, 'base'),
  at(
    2,
    -26,
    [
      body(
        path('M-12 -24L50 -24L50 -8L16 -6C18 12 6 26 -12 26C-30 26 -42 14 -40 -2C-38 -16 -28 -24 -12 -24Z'),
        k.mix('gold', 'flame', 0.3),
        { gloss: true },
      ),
      flat(k.rect(8, -22, 12, 9, 2), 'ink', 'line'),
      body(k.circle(-12, 1, 11), 'teal', { line: 3 }),
      band(k.circle(-18, -28, 7), k.mix('gold', 'flame', 0.3), 5),
    ],
    { rotate: -10 },
  ),
);

/**
 * The three tools are painted before the handle, which hides their lower ends. Each turns about
 * its own root inside the handle, by -24, 4 and 32 degrees, so a tool can be opened further by its
 * angle alone without coming loose. The corkscrew repeats one path at widths 7 and 3, and both
 * copies must stay equal.
 */
const knife = unit(
  shadow(2, 3, 58, 20),
  at(
    -6,
    -30,
    [
      at(-26, -4, body(path('M-7 4L-9 -52C-2 -64 8 -56 7 4Z'), 'silver', { gloss: true }), { rotate: -24 }),
      at(
        -4,
        -6,
        [
          stroke(path('M0 2L0 -20C-9 -26 9 -32 0 -38C-9 -44 9 -50 0 -56'), 'iron', 7),
          stroke(path('M0 2L0 -20C-9 -26 9 -32 0 -38C-9 -44 9 -50 0 -56'), 'silver', 3, 'light'),
        ],
        { rotate: 4 },
      ),
      at(
        22,
        -4,
        body(
          k.poly(
            [
              [-6, 2],
              [-6, -46],
              [6, -46],
              [6, -38],
              [10, -34],
              [6, -30],
              [10, -25],
              [6, -21],
              [6, 2],
            ],
            1,
          ),
          'silver',
          { line: 3 },
        ),
        { rotate: 32 },
      ),
      body(k.rect(-42, -13, 84, 27, 13), cloth, { gloss: true }),
      [-30, 30].map((x) => flat(k.circle(x, 1, 3.4), 'silver', 'light')),
      at(0, -8, at(0, 0, k.anchor(22, 'cream', false), { scale: 0.7 })),
    ],
    { rotate: -6 },
  ),
);

const hemp = k.mix('sand', 'honey', 0.35);
/**
 * Holds one paint and a width of 10, so separate lengths read as a single rope. In the eight
 * below, each loop starts and ends at (0, -44), which keeps the crossing in place for each radius.
 * With r = 22 the upper loop swings out to 22 * 1.5 + 8 = 41 and climbs to -98; with r = 8 it gets
 * to 20 and -82, and so nests inside. The bands around y -44 follow the loops because they cover
 * the place where these meet.
 */
const strand = (way: k.Point[]) => tube(way, hemp, 10);
/** Wound as it is hung up, in an eight. */
const rope = unit(
  shadow(2, 3, 50, 20),
  [22, 15, 8].map((r, index) => [
    strand([
      [0, -44],
      [-r * 1.5 - 8, -66 - index * 2],
      [-r, -98 + index * 8],
      [r, -98 + index * 8],
      [r * 1.5 + 8, -66 - index * 2],
      [0, -44],
    ]),
    strand([
      [0, -44],
      [-r * 1.7 - 8, -26],
      [-r, 0 - index * 5],
      [r, 0 - index * 5],
      [r * 1.7 + 8, -26],
      [0, -44],
    ]),
  ]),
  [-9, 0, 9].map((y) => band(k.line([-20, -44 + y], [20, -47 + y]), hemp, 11)),
  strand([
    [18, -38],
    [40, -34],
    [48, -14],
    [40, 4],
  ]),
  at(40, 4, band(k.line([-6, 0], [6, 2]), cloth, 9)),
);

/**
 * Shapes are fractions of `r`, so the same dial serves the compass at 50 and the map at 18. Line
 * widths are fixed and weigh more on a small one. At r = 50 the face ends at 39 and the four marks
 * reach from 25 to 35, clear of its edge. The two halves of the needle share their base at the
 * middle and turn together by 28 degrees; the gold pin comes last to cover that seam.
 */
const rose = (r: number) => [
  body(k.circle(0, 0, r), brass),
  body(k.circle(0, 0, r * 0.78), 'cream', { line: 3 }),
  [0, 90, 180, 270].map((turn) =>
    at(
      0,
      0,
      flat(
        k.poly([
          [-r * 0.1, -r * 0.5],
          [0, -r * 0.7],
          [r * 0.1, -r * 0.5],
        ]),
        'sea',
      ),
      { rotate: turn },
    ),
  ),
  at(
    0,
    0,
    [
      body(
        k.poly(
          [
            [-r * 0.13, 0],
            [0, -r * 0.6],
            [r * 0.13, 0],
          ],
          1,
        ),
        'red',
        { line: 2.4 },
      ),
      body(
        k.poly(
          [
            [-r * 0.13, 0],
            [0, r * 0.6],
            [r * 0.13, 0],
          ],
          1,
        ),
        'slate',
        { line: 2.4 },
      ),
    ],
    { rotate: 28 },
  ),
  flat(k.circle(0, 0, r * 0.09), 'gold', 'light'),
];
/**
 * The lid is painted first, so its lower part disappears behind the bowl and the dial. Squeezing
 * the round dial to 0.62 of its height makes it seem to lie flat: radius 50 becomes 50 by 31. Its
 * width matches the bowl's rim, which runs from x -50 to 50, so resize both together.
 */
const compass = unit(
  shadow(4, 4, 62, 26),
  at(
    8,
    -72,
    [
      body(k.ellipse(0, 0, 44, 40), brass),
      body(k.ellipse(-1, 2, 34, 30), 'sea', {
        line: 3,
        on: at(0, 0, [k.body(k.star(0, 0, 22, 8, 0.5, 1), 'lemon', { line: 2 })]),
      }),
    ],
    { rotate: 10 },
  ),
  body(path('M-50 -26C-46 4 -26 12 0 12C26 12 46 4 50 -26Z'), brass),
  at(0, -27, rose(50), { scale: [1, 0.62] }),
  at(-2, 14, band(k.circle(0, 4, 9), brass, 6)),
);

/**
 * Four dots in the sheet's own paint sit on the red route and break it into dashes, the first at
 * (-30, 31) and the last at (3, 7). Repaint the sheet and they must be repainted too. The cross is
 * two strokes through (44, -28), each given as offsets from there. The rollers come after the
 * sheet because they cover its two side edges.
 */
const map = unit(
  shadow(2, 5, 78, 34),
  at(0, -46, [
    body(path('M-66 -42C-30 -54 20 -34 66 -48L72 42C30 56 -24 36 -70 50Z'), 'parchment', {
      on: [
        flat(
          k.blob([
            [-50, -30],
            [-20, -36],
            [-10, -14],
            [-30, 4],
            [-56, -4],
          ]),
          'teal',
          'light',
        ),
        flat(
          k.blob([
            [20, 2],
            [54, -8],
            [60, 24],
            [34, 36],
            [14, 22],
          ]),
          'leaf',
          'light',
        ),
        stroke(path('M-40 28C-20 38 -6 22 -2 6C2 -12 18 -20 30 -26'), 'red', 5, 'base'),
        k.times(4, (index) => flat(k.circle(-30 + index * 11, 31 - index * 8, 4), 'parchment')),
        [
          [-8, -8, 8, 8],
          [8, -8, -8, 8],
        ].map(([a, b, c, d]) => stroke(k.line([44 + a!, -28 + b!], [44 + c!, -28 + d!]), 'red', 6)),
        at(-42, 24, at(0, 0, rose(18), { scale: 0.9 })),
      ],
    }),
    [-1, 1].map((side) =>
      tube(
        [
          [side * 70 - 2, -52 + (side > 0 ? -2 : 6)],
          [side * 74, 54 - (side > 0 ? 8 : 0)],
        ],
        'wood',
        11,
      ),
    ),
  ]),
  at(-38, 4, k.scallop(15, 'coral', false)),
);

/**
 * Body, lens and loop are drawn upright and then tilted by -40 degrees together, but the beam and
 * the glow are already placed for that tilt. Another angle therefore means moving them by hand:
 * the lens, at (0, -48) in the group, ends up near (-29, -89), which is where the beam begins.
 */
const torch = k.scaled(
  1.36,
  unit(
    k.glow(-44, -84, 70, 'lemon', 0.75),
    shadow(6, 3, 62, 22),
    flat(path('M-34 -96L-96 -124L-84 -46L-24 -62Z'), 'lemon', 'light', 0.5),
    at(
      2,
      -52,
      [
        body(k.rect(-13, -18, 26, 74, 9), hull, {
          on: [12, 24, 36].map((y) => stroke(k.line([-20, y], [20, y]), hull, 4)),
        }),
        body(path('M-13 -14L-27 -36L27 -36L13 -14Z'), hull),
        body(k.rect(-31, -48, 62, 15, 6), 'ink', { line: 3 }),
        body(k.ellipse(0, -48, 27, 8), 'lemon', { line: 2.6 }),
        body(k.rect(-5, -6, 10, 14, 4), 'red', { line: 2.6 }),
        band(path('M-8 56C-10 76 12 76 9 56'), cloth, 6),
      ],
      { rotate: -40 },
    ),
  ),
);

/** `s` is its size; its foot is at (0, 0). */
const bottle = (s: number, paint: k.Paint = 'sea') => [
  body(k.rect(-17 * s, -92 * s, 34 * s, 90 * s, 15 * s), paint, {
    gloss: true,
    on: [
      flat(k.rect(-30 * s, -40 * s, 60 * s, 12 * s), 'lemon'),
      flat(k.rect(-30 * s, -62 * s, 60 * s, 5 * s), 'milk'),
    ],
  }),
  body(k.rect(-6 * s, -104 * s, 12 * s, 14 * s, 3), 'silver', { line: 2.8 }),
];
/**
 * At size 1.06 a bottle is 36 wide, so feet at x 19 and -19 leave a narrow gap between the two.
 * Their valves end near y -110 and -107, since the left bottle stands 3 lower, and the pipe's ends
 * at -112 and -108 allow for that. The straps come after the bottles to hold both, reaching from x
 * -40 to 40.
 */
const oxygen = k.scaled(
  1.14,
  unit(
    shadow(4, 3, 56, 21),
    at(19, 0, bottle(1.06)),
    at(-19, 3, bottle(1.06)),
    tube(
      [
        [-19, -108],
        [0, -118],
        [19, -112],
      ],
      'silver',
      8,
    ),
    band(path('M-40 -64Q0 -54 40 -66'), 'ink', 10),
    band(path('M-40 -26Q0 -16 40 -28'), 'ink', 10),
    tube(
      [
        [19, -112],
        [54, -104],
        [60, -60],
        [50, -26],
      ],
      'ink',
      7,
    ),
    at(50, -18, body(k.rect(-11, -8, 22, 16, 6), 'lemon', { line: 3 })),
    at(-50, -84, [
      tube(
        [
          [26, -24],
          [6, -14],
          [0, 0],
        ],
        'ink',
        6,
      ),
      body(k.circle(0, 12, 14), 'silver', { line: 3 }),
      flat(k.circle(0, 12, 8.6), 'milk'),
      stroke(k.line([0, 12], [5, 6]), 'red', 3, 'base'),
    ]),
  ),
);

/** Flies to the left; (0, 0) is its middle, 108 long. */
const scooterOf = [
  k.turning(
    'propeller',
    [0, 120, 240].map((turn) =>
      at(56, 0, body(k.petal(21, 14, 0.3), 'silver', { line: 2.6 }), { rotate: turn }),
    ),
  ),
  band(k.ellipse(54, 0, 9, 26), 'coral', 9),
  body(
    path('M-56 0C-50 -22 -24 -26 4 -24C28 -22 46 -14 54 -5L54 5C46 14 28 22 4 24C-24 26 -50 22 -56 0Z'),
    hull,
    {
      gloss: true,
      on: [
        flat(path('M-10 -40L8 -40L8 40L-10 40Z'), cloth),
        stroke(path('M-60 8C-20 18 20 16 60 4'), hull, 4, 'dark'),
      ],
    },
  ),
  body(k.ellipse(-50, 0, 9, 15), 'milk', { line: 3, gloss: true }),
  body(path('M10 -22C18 -38 30 -42 38 -42C38 -30 38 -24 34 -18Z'), 'coral', { line: 3 }),
];
/**
 * The craft is the same art as the scout's, here enlarged by 1.26 and raised to y -62, so 108
 * units of length become about 136. The legs of the stand spread by a factor of 1.3, from x -22 to
 * -28.6 and from 26 to 33.8. Glow, handle and pennant are placed for this size and do not follow
 * when the scale changes.
 */
const scooter = unit(
  k.glow(-76, -50, 44, 'lemon', 0.7),
  shadow(2, 4, 78, 26),
  [-22, 26].map((x) =>
    tube(
      [
        [x, -30],
        [x * 1.3, 0],
      ],
      'iron',
      8,
    ),
  ),
  tube(
    [
      [-38, 2],
      [44, 2],
    ],
    'iron',
    8,
  ),
  at(0, -62, at(0, 0, scooterOf, { scale: 1.26 })),
  tube(
    [
      [-22, -90],
      [-16, -112],
      [4, -118],
    ],
    'iron',
    9,
  ),
  tube(
    [
      [0, -118],
      [18, -120],
    ],
    'ink',
    12,
  ),
  at(34, -104, [body(path('M0 0L34 6L6 24Z'), cloth, { line: 3 })]),
  bubbles([96, -74, 7], [108, -94, 5]),
);

/** Good deeds first, and at full speed. */
export const scout: k.Limbs = {
  shadow: { art: shadow(10, 3, 104, 26) },
  light: { art: k.glow(-96, -62, 44, 'lemon', 0.7) },
  legs: {
    on: 'body',
    at: [58, -84],
    art: [
      tube(
        [
          [0, 6],
          [26, 10],
          [50, 4],
        ],
        skin,
        13,
      ),
      at(54, 2, at(0, 0, flipper(44, 'coral'), { flip: true, rotate: -6 })),
      tube(
        [
          [0, -4],
          [24, -14],
          [44, -26],
        ],
        skin,
        13,
      ),
      at(48, -30, at(0, 0, flipper(44, 'coral'), { flip: true, rotate: -28 })),
      k.flesh(
        [
          [-10, 2, 36],
          [6, -2, 30],
          [20, -6, 28],
        ],
        'leaf',
      ),
    ],
  },
  bottle: { on: 'body', at: [44, -96], art: at(26, -12, at(0, 0, bottle(0.66), { rotate: -74 })) },
  body: {
    art: [
      k.flesh(
        [
          [2, -76, 40],
          [24, -80, 40],
          [50, -82, 36],
        ],
        khaki,
        { on: [stroke(path('M30 -110L34 -50'), 'umber', 6, 'base')] },
      ),
      tube(
        [
          [10, -64],
          [-10, -54],
          [-26, -58],
        ],
        khaki,
        14,
      ),
    ],
  },
  scooter: { on: 'body', at: [-40, -46], art: at(0, 2, scooterOf) },
  hand: {
    on: 'body',
    at: [-30, -62],
    art: [
      tube(
        [
          [2, 0],
          [-8, -16],
        ],
        'iron',
        7,
      ),
      body(k.circle(-4, -10, 10), skin, { line: 2.8 }),
    ],
  },
  scarf: {
    on: 'body',
    at: [0, -92],
    art: [
      body(path('M-18 4C-4 14 18 14 30 0L26 16C10 28 -10 24 -20 14Z'), cloth, { line: 3 }),
      body(path('M26 4C40 -2 52 2 66 -8C64 6 52 16 38 16C32 14 28 10 26 4Z'), cloth, {
        line: 3,
        on: stroke(path('M68 -6C62 6 52 16 38 18'), 'cream', 4, 'base'),
      }),
      body(k.circle(-3, 15, 6), brass, { line: 2.4 }),
    ],
  },
  head: {
    on: 'body',
    at: [0, -92],
    art: at(-4, -34, [
      body(k.cloud(3, -10, 45, 38, 11, 0.5), hair),
      k.skull(37, skin, 'coral'),
      at(0, 9, k.nose(5, skin)),
      at(0, 16, k.smile(17, true)),
      body(k.cloud(2, -30, 37, 16, 9, 0.4), hair, { line: 3 }),
      [-1, 1].map((side) => [
        body(k.circle(side * 14 + 1, -27, 13), 'coral', { line: 3 }),
        body(k.circle(side * 14 + 1, -27, 8.4), 'water', { line: 2.4, gloss: true }),
      ]),
    ]),
  },
  eyes: { on: 'head', at: [-4, -124], art: k.eyes(37, 'umber') },
  air: { at: [106, -140], art: bubbles([0, 0, 6], [12, -16, 4], [-12, -18, 4]) },
};

/**
 * A limb's `at` counts from the origin of the whole figure, even when `on` names a parent: the
 * scout's head hangs at (0, -92) with its skull around (-4, -126), and the eyes, though on the
 * head, are given as (-4, -124). Keep this in mind when moving a limb, because its dependants have
 * coordinates of their own.
 */
export const sets = [
  k.family('seascout', [
    badge,
    neckerchief,
    whistle,
    knife,
    rope,
    compass,
    map,
    torch,
    oxygen,
    k.scaled(0.94, scooter),
    unit(k.posed(scout)),
  ]),
];
