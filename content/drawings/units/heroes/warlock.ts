/*
 * Draws seven magical props and a bearded figure in a robe as layered vector art, and hands them
 * over as one family. Art is listed back to front, so each prop starts with its glow and ground
 * shadow, and later shapes cover the ends and seams of earlier ones. The ground is near y 0 and
 * height is negative y. The figure is a table of limbs in which `on` names the parent, while `at`
 * stays in figure coordinates and is not relative to that parent. The table is exported on its own
 * and is also posed for the family's last entry.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * Keeps the halo on the vertical axis and its last argument at 0.75, so a prop picks just the
 * height and radius. Its five callers leave `paint` at lilac; the candle and cauldron call
 * `k.glow` themselves for a mint light with a different last argument.
 */
const glimmer = (y: number, r: number, paint: k.Paint = 'lilac') => k.glow(0, y, r, paint, 0.75);

/**
 * The quill is drawn upright and the whole group is then turned by 34, so edit its coordinates as
 * if it stood straight. The five barb pairs start at y -14 and climb 13 per step, the last at -66,
 * which keeps them below the tip at -92. The shaft is one path stroked twice: 5.4 dark under 2.4
 * light leaves a rim of 1.5 on both sides, and both copies must stay identical.
 */
const feather = unit(
  glimmer(-34, 46),
  shadow(0, 2, 40, 17),
  at(
    -20,
    0,
    [
      k.body(k.path('M0 0C-26 -22 -24 -62 6 -92C26 -70 24 -26 0 0Z'), 'night', {
        on: [
          k.flat(k.path('M0 0C8 -30 10 -60 6 -92C26 -70 24 -26 0 0Z'), 'violet', 'base', 0.7),
          k.times(5, (index) => [
            k.stroke(k.line([3, -14 - index * 13], [-16, -28 - index * 13]), 'night', 2.4, 'line', 0.8),
            k.stroke(k.line([3, -14 - index * 13], [20, -26 - index * 13]), 'violet', 2.4, 'dark'),
          ]),
        ],
      }),
      k.stroke(k.path('M-3 16C0 -20 8 -50 6 -82'), 'night', 5.4),
      k.stroke(k.path('M-3 16C0 -20 8 -50 6 -82'), 'lilac', 2.4, 'light'),
    ],
    { rotate: 34 },
  ),
  at(-20, -56, k.sparkle(12, 'lilac')),
);

/**
 * The handle comes before the plate so that the plate, radius 34, hides its two ends at x 28. The
 * candle group is shifted by -8: its wick therefore runs from -54 to -64 and the flame is anchored
 * at -60. The glow at -82 lies outside that group and has to be moved by hand if the candle
 * changes height.
 */
const candle = unit(
  k.glow(0, -82, 46, 'mint', 0.9),
  shadow(2, 2, 46, 22),
  k.tube(
    [
      [28, -8],
      [50, -14],
      [46, 4],
      [28, 2],
    ],
    'gold',
    6,
  ),
  at(0, 0, k.cylinder(34, 7, 'gold')),
  at(0, -8, [
    k.cylinder(19, 48, 'violet'),
    at(0, -47, k.body(k.ellipse(0, 0, 19, 11), 'lilac', { line: 2.8 })),
    at(0, -39, k.drips(39, 25, 'lilac', 4, -8)),
    k.stroke(k.line([0, -46], [0, -56]), 'ink', 3.4),
    at(0, -52, k.flame(36, 'teal', 'mint')),
  ]),
);

/**
 * Stroke widths grow with `r`, so the sign keeps its weight at other sizes. For `r` 21 the ring is
 * 3.36 wide and its inner edge lies at 19.32; the star reaches 19.74, so its points end inside the
 * ring instead of floating free.
 */
const rune = (r: number, paint: k.Paint = 'violet') => [
  k.stroke(k.circle(0, 0, r), paint, r * 0.16, 'base'),
  k.stroke(k.star(0, 0, r * 0.94, 5, 0.46, 0), paint, r * 0.13, 'base'),
];

/**
 * Collar, label and bubbles are placed by hand against a bottle of 112 and do not follow its
 * height. The bubbles at -122 and -134 belong above the neck, so a taller bottle needs them raised
 * too.
 */
const flask = unit(
  glimmer(-44, 62),
  shadow(0, 3, 52, 24),
  at(0, 2, k.bottle(112, 'pink', { cork: 'gold', full: 0.72 })),
  k.tube(
    [
      [-11, -70],
      [0, -66],
      [11, -70],
    ],
    'violet',
    6,
    2.4,
  ),
  at(
    12,
    -56,
    k.body(k.path('M-9 -8L9 -8L9 12L0 18L-9 12Z'), 'parchment', {
      line: 2.4,
      on: at(0, 3, k.flat(k.star(0, 0, 6), 'violet')),
    }),
    { rotate: -8 },
  ),
  at(-10, -122, k.body(k.circle(0, 0, 7), 'pink', { line: 2.4, gloss: true })),
  at(9, -134, k.body(k.circle(0, 0, 4.6), 'pink', { line: 2.2 })),
);

/**
 * The second text line stops at x 4 instead of 22, like the end of a paragraph. `side` mirrors one
 * ribbon tail into two that share the point (0, 25); the wax disc comes after them and covers
 * their upper ends.
 */
const scroll = unit(
  glimmer(-52, 74),
  shadow(0, 3, 58, 26),
  at(
    0,
    -52,
    [
      k.scroll(70, 92, [
        at(0, -12, rune(21)),
        [16, 25].map((y, index) => k.stroke(k.line([-22, y], [index ? 4 : 22, y]), 'plum', 4, 'base')),
      ]),
      at(22, 32, [
        [-1, 1].map((side) =>
          k.body(k.path(`M${side * 2} 0L${side * 12} 22L${side * 5} 19L0 25Z`), 'berry', { line: 2.4 }),
        ),
        k.body(k.circle(0, 0, 11), 'berry', { line: 2.8, gloss: true }),
      ]),
    ],
    { rotate: 10 },
  ),
  at(-44, -92, k.sparkle(15, 'lilac')),
  at(48, -72, k.sparkle(11, 'lilac')),
);

/** A book that looks back at its reader. */
const book = unit(
  glimmer(-56, 86),
  shadow(2, 3, 66, 30),
  at(
    0,
    -54,
    [
      k.body(k.rect(-40, -46, 88, 104, 7), k.shade('plum', -0.25)),
      k.body(k.rect(-38, -50, 82, 102, 4), 'parchment', {
        line: 2.6,
        on: k.times(4, (index) =>
          k.stroke(k.line([40 - index * 0, -48 + index * 4], [40, 50]), 'parchment', 2, 'dark'),
        ),
      }),
      k.body(k.path('M18 48L30 48L30 78L24 70L18 78Z'), 'red', { line: 2.6 }),
      k.body(k.rect(-46, -54, 82, 104, 8), 'plum', {
        on: [
          k.flat(k.rect(-46, -54, 15, 104), 'plum', 'dark'),
          k.stroke(k.rect(-25, -46, 54, 88, 9), 'gold', 3.4, 'base'),
        ],
      }),
      [
        [-46, -54],
        [36, -54],
        [36, 50],
        [-46, 50],
      ].map(([x, y]) =>
        k.body(k.circle(x! + (x! < 0 ? 5 : -5), y! + (y! < 0 ? 5 : -5), 8), 'gold', { line: 2.6 }),
      ),
      at(2, -4, [
        k.body(k.path('M-26 0C-14 -21 14 -21 26 0C14 21 -14 21 -26 0Z'), 'cream', { line: 3.4 }),
        k.body(k.circle(0, 0, 12.5), 'lime', { line: 2.6 }),
        k.flat(k.ellipse(0, 0, 4, 9), 'ink', 'line'),
        k.flat(k.circle(-4, -5, 3), 'milk', 'shine'),
      ]),
      at(2, -32, k.goldStar(7)),
      at(2, 28, k.goldStar(7)),
    ],
    { rotate: -9 },
  ),
  at(0, -56, k.glints(68, 62, 5, 'lilac', 13)),
);

/**
 * The foot is 11 high and the neck starts at -10 with 16 more, so its top is at -26. The ball,
 * radius 48 around -72, reaches down to -24 and sinks 2 into it. The claws follow the ball so that
 * they grip it from the front. For `side` 0 the claw is a straight upright ending at -50; the
 * outer two end at -58.
 */
const crystalBall = unit(
  glimmer(-82, 92),
  shadow(0, 4, 64, 30),
  k.cylinder(44, 11, 'gold'),
  at(0, -10, k.cylinder(31, 16, 'plum')),
  at(
    0,
    -72,
    k.orb(48, 'violet', [
      k.glow(6, 12, 36, 'mint', 0.9),
      k.stroke(k.path('M-26 14C-10 -10 4 26 18 4C28 -12 10 -24 0 -14'), 'mint', 6, 'light', 0.9),
      at(-12, -14, k.flat(k.star(0, 0, 7), 'lemon', 'light')),
      at(18, 22, k.flat(k.star(0, 0, 5), 'lemon', 'light')),
    ]),
  ),
  [-1, 0, 1].map((side) =>
    k.tube(
      [
        [side * 20, -22 + Math.abs(side) * -3],
        [side * 36, -32],
        [side * 34, -50 - Math.abs(side) * 8],
      ],
      'gold',
      9,
    ),
  ),
  at(0, -74, k.glints(72, 66, 5, 'lilac', 15)),
);

/**
 * Legs and flames come before the pot, which hides their upper parts. In the flame list 0 is
 * falsy, so the middle flame takes the second choices: lower at 12, larger at 42, and last, hence
 * in front. Everything in the pot group is shifted by -30, which puts the brew's surface at -104.
 * The stick is drawn after the brew and before the bubbles, so froth hides the spot where it goes
 * in.
 */
const cauldron = unit(
  k.glow(0, -116, 80, 'mint', 0.7),
  shadow(0, 4, 82, 34),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 34, -34],
        [side * 56, 8],
      ],
      'iron',
      11,
    ),
  ),
  [-26, 26, 0].map((x) => at(x, x ? 6 : 12, k.flame(x ? 36 : 42, 'violet', 'pink'))),
  at(0, -30, [
    k.body(k.path('M-50 -72C-84 -46 -72 2 -30 8C-10 12 10 12 30 8C72 2 84 -46 50 -72Z'), 'iron', {
      gloss: true,
    }),
    [-1, 1].map((side) =>
      k.stroke(k.path(`M${side * 64} -52C${side * 84} -50 ${side * 84} -26 ${side * 66} -28`), 'gold', 8),
    ),
    [-1, 1].map((side) =>
      k.stroke(
        k.path(`M${side * 64} -52C${side * 84} -50 ${side * 84} -26 ${side * 66} -28`),
        'gold',
        4,
        'base',
      ),
    ),
    at(0, -32, k.moon(17)),
    k.body(k.ellipse(0, -74, 62, 24), 'slate'),
    k.flat(k.ellipse(0, -74, 51, 17), 'lime', 'dark'),
    k.flat(k.ellipse(0, -72, 47, 14), 'lime'),
    k.tube(
      [
        [20, -74],
        [44, -130],
      ],
      'wood',
      8,
    ),
    [
      [-30, -82, 12],
      [-8, -92, 17],
      [14, -80, 11],
      [-20, -68, 8],
      [34, -74, 8],
    ].map(([x, y, r]) => k.body(k.circle(x!, y!, r!), 'lime', { line: 2.6, gloss: true })),
    at(-44, -62, k.drips(26, 26, 'lime', 2, -2)),
  ]),
  at(-36, -146, k.body(k.circle(0, 0, 8), 'lime', { line: 2.4, gloss: true })),
  at(-6, -156, k.body(k.circle(0, 0, 5.5), 'lime', { line: 2.2 })),
  at(-58, -132, k.sparkle(13, 'lilac')),
);

/** Raven sitting on (0, 0), looking to the left. */
const raven = [
  k.body(k.path('M8 -16C24 -14 38 -2 44 10C32 10 20 6 12 -2Z'), 'night', { line: 2.8 }),
  k.stroke(k.path('M-2 -2L-3 5M6 -2L7 5'), 'gold', 3.4, 'dark'),
  k.body(k.path('M-10 -40C-24 -34 -20 -4 0 0C18 2 26 -10 18 -22C12 -34 4 -42 -10 -40Z'), 'night', {
    on: k.flat(k.path('M2 -26C20 -26 30 -10 24 4C8 2 -2 -12 2 -26Z'), 'violet', 'base', 0.55),
  }),
  k.body(k.path('M-20 -36L-38 -28L-18 -24Z'), 'gold', { line: 2.4 }),
  k.body(k.circle(-12, -34, 12.5), 'night', { line: 2.8 }),
  k.flat(k.circle(-15, -36, 4.4), 'cream'),
  k.flat(k.circle(-16, -36, 2.4), 'ink', 'line'),
  k.stroke(k.path('M-8 -46L-3 -52M-4 -45L3 -49'), 'night', 3),
];

/**
 * Both arms, the skull and the nose share this paint; they sit in separate limbs, and mixing it
 * once keeps the skin tone equal across them.
 */
const olive = k.mix('skin', 'clay', 0.5);

/** The warlock, his staff and his raven. */
export const warlock: k.Limbs = {
  shadow: { art: shadow(0, 3, 70, 22) },
  staff: {
    on: 'leftArm',
    at: [-61, -62],
    art: [
      k.glow(0, -92, 36, 'mint', 0.9),
      k.tube(
        [
          [2, 60],
          [-3, 20],
          [3, -20],
          [-1, -64],
        ],
        'timber',
        9,
      ),
      k.tube(
        [
          [-1, -62],
          [-18, -76],
          [-14, -98],
        ],
        'timber',
        7,
      ),
      k.tube(
        [
          [-1, -62],
          [17, -76],
          [13, -98],
        ],
        'timber',
        7,
      ),
      at(-1, -68, k.crystal(42, 20, 'mint')),
    ],
  },
  body: {
    art: [
      k.feet(16, 14, 'plum', 'ink'),
      k.gown([-82, 24], [-12, 46], 'violet', [
        k.flat(k.path('M-12 -90L12 -90L17 10L-17 10Z'), 'night'),
        k.stroke(k.path('M-12 -90L-17 10M12 -90L17 10'), 'gold', 3.6, 'base'),
        at(-32, -22, k.flat(k.star(0, 0, 7), 'lemon')),
        at(31, -30, k.flat(k.star(0, 0, 6), 'lemon')),
        at(36, -10, k.flat(k.star(0, 0, 4), 'lemon')),
        k.stroke(k.path('M-50 -14C-20 -4 20 -4 50 -14'), 'gold', 5, 'base'),
      ]),
      k.body(k.path('M-30 -46C-10 -38 10 -38 30 -46L32 -36C10 -28 -10 -28 -32 -36Z'), 'plum', { line: 2.8 }),
      at(0, -37, k.moon(9)),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-24, -72],
    art: k.arm(
      [
        [0, 0],
        [-16, 16],
        [-25, 10],
      ],
      'violet',
      olive,
      { width: 17, cuff: 'gold' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [24, -72],
    art: k.arm(
      [
        [0, 0],
        [18, 14],
        [35, 4],
      ],
      'violet',
      olive,
      { width: 17, cuff: 'gold' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -82],
    art: at(0, -38, [
      k.body(k.path('M-44 -20C-52 10 -52 34 -40 44L-22 30L22 30L40 44C52 34 52 10 44 -20Z'), 'ink'),
      k.skull(43, olive, 'coral', false),
      // A beard that ends in a curl.
      k.body(
        k.path(
          'M-40 10C-30 24 -22 20 -14 22L14 22C22 20 30 24 40 10C40 34 26 44 16 50C14 66 20 72 28 70C20 82 -2 78 -6 56C-24 48 -40 34 -40 10Z',
        ),
        'ink',
      ),
      at(-1, 29, k.smile(15, true)),
      k.body(
        k.path('M0 19C6 15 18 16 27 10C26 24 10 29 0 24C-10 29 -26 24 -27 10C-18 16 -6 15 0 19Z'),
        'ink',
        { line: 2.4 },
      ),
      at(0, 12, k.nose(8, olive)),
      k.brows(43, 'ink', 0.7),
    ]),
  },
  eyes: { on: 'head', at: [0, -120], art: k.eyes(43, 'violet') },
  raven: { on: 'rightArm', at: [75, -77], art: at(0, 0, raven, { scale: 0.9 }) },
  hat: {
    on: 'head',
    at: [0, -149],
    art: [
      k.body(k.path('M-66 2C-60 -14 60 -14 66 2C50 20 -50 20 -66 2Z'), 'violet'),
      k.body(
        k.path(
          'M-38 0C-34 -34 -22 -66 2 -84C16 -94 38 -90 46 -74C34 -76 26 -70 26 -58C28 -38 36 -18 38 0C20 12 -20 12 -38 0Z',
        ),
        'violet',
        {
          on: [
            k.flat(k.path('M-44 -18C-20 -8 20 -8 44 -18L44 14L-44 14Z'), 'plum'),
            k.stroke(k.path('M-44 -18C-20 -8 20 -8 44 -18'), 'gold', 3.4, 'base'),
            at(8, -48, k.flat(k.star(0, 0, 8), 'lemon')),
            at(-14, -30, k.flat(k.star(0, 0, 4.6), 'lemon')),
          ],
        },
      ),
      at(0, 0, k.body(k.circle(0, 0, 8), 'mint', { line: 2.6, gloss: true })),
      at(46, -72, k.goldStar(9)),
    ],
  },
};

/**
 * The limb table has to pass through `k.posed` before `unit` can take it like the other art. Its
 * placements must agree by hand: the head hangs at -82 and draws its skull 38 higher, at -120,
 * which is exactly where `eyes` is placed. Moving the head means moving eyes and hat as well.
 */
export const sets = [
  k.family('warlock', [
    feather,
    candle,
    flask,
    scroll,
    book,
    crystalBall,
    cauldron,
    k.anchored(0.48, 0.12, unit(k.posed(warlock))),
  ]),
];
