/*
 * Draws a set of beach props and a surfing shark as layered vector art, and exports them as one
 * family. Helpers that take a size return bare art around their own origin; unit then joins such
 * art with a ground shadow, which comes first so that the rest lies over it. Within a picture,
 * later pieces cover earlier ones, so the order of arguments is part of the drawing. The shark is
 * a record of named parts, each hung on another by name, and is turned into one picture at the
 * end. The constants are built while the module loads, so a helper must stand above its first use.
 */
import * as k from '../../kit.ts';

/**
 * iso turns a place on the floor, with an optional height as third number, into a screen point.
 * Its result can go straight into a list of points or be spread into at as x and y.
 */
const { at, iso, shadow, unit } = k;

/**
 * Goes right after the shadow, so the props stand on the sand. Callers keep its radius below the
 * shadow's width, as with 74 against 82 for the chair.
 */
const beach = (rx: number) => k.patch(rx, 'sand', 7);

/**
 * Up is negative y and the ground lies near 0, as in all these drawings. The slate root must
 * follow the milk crown, because it covers the crown's lower edge, which sags to about -6.5 in the
 * middle while the root there spans -18 to -2. The right edge steps between x 27 and 33 to give
 * the saw teeth.
 */
const tooth = unit(
  shadow(2, 0, 54, 21),
  // It stands on its root, bent like a fin.
  k.body(
    k.path(
      'M-40 -14C-34 -50 -10 -82 34 -92C40 -93 42 -88 38 -84L31 -74L33 -66L27 -58L31 -50L27 -42L33 -34L31 -26L40 -14C20 -4 -20 -4 -40 -14Z',
    ),
    'milk',
    { gloss: true, depth: 9 },
  ),
  k.body(
    k.path(
      'M-48 -16C-34 -27 -16 -19 0 -18C16 -19 34 -27 48 -16C54 -4 46 8 33 8C20 8 13 -2 0 -2C-13 -2 -20 8 -33 8C-46 8 -54 -4 -48 -16Z',
    ),
    'slate',
  ),
);

/**
 * One glass of the pair. side must be -1 or 1, and (0, 0) is the middle of the bridge, so both
 * glasses are drawn from the same origin without being moved.
 */
const lens = (side: number, w: number) => {
  // Signed scale for x, which mirrors the outline for the left glass. The path was laid out for w
  // = 46, so w = 54 gives about 1.17 and an outer corner at 50 * s, near 58.7.
  const s = (w / 46) * side;
  // Unsigned scale for heights and line widths. With s in its place the left glass would stand on
  // its head and get negative widths.
  const t = w / 46;
  // The inner corner starts at 4 * s, about 0.087 of w from the middle. The bridge ends at 0.1 of
  // w, just inside that corner, and is drawn before the glasses, so its ends are covered.
  const shape = k.path(
    `M${4 * s} ${-14 * t}C${16 * s} ${-19 * t} ${40 * s} ${-19 * t} ${50 * s} ${-13 * t}C${50 * s} ${10 * t} ${40 * s} ${18 * t} ${27 * s} ${18 * t}C${12 * s} ${18 * t} ${5 * s} ${6 * t} ${4 * s} ${-14 * t}Z`,
  );
  // The tint and the gleam reach past the outline and count on the body to cut them off. The gleam
  // picks its x by side and not through s, because mirroring would tilt the two against each
  // other; now both run from lower left to upper right, x 14 to 28 on the right and -38 to -24 on
  // the left. The rim is a stroke of 9 with one of 4.6 over it, which leaves 2.2 of the first
  // showing on either side, times t.
  return [
    k.body(shape, 'night', {
      line: 0,
      on: [
        k.flat(
          k.path(`M${-10 * s} ${-30 * t}L${60 * s} ${-30 * t}L${60 * s} ${-2 * t}L${-10 * s} ${-2 * t}Z`),
          'violet',
          'base',
          0.5,
        ),
        k.flat(
          k.path(
            `M${(side > 0 ? 14 : -38) * t} ${20 * t}L${(side > 0 ? 28 : -24) * t} ${-20 * t}L${(side > 0 ? 38 : -14) * t} ${-20 * t}L${(side > 0 ? 24 : -28) * t} ${20 * t}Z`,
          ),
          'sky',
          'light',
          0.6,
        ),
      ],
    }),
    k.stroke(shape, 'lemon', 9 * t),
    k.stroke(shape, 'lemon', 4.6 * t, 'base'),
  ];
};
/** Sunglasses; (0, 0) is the middle of their bridge. */
const glasses = (w: number) => [
  k.tube(
    [
      [-w * 0.1, -w * 0.24],
      [0, -w * 0.3],
      [w * 0.1, -w * 0.24],
    ],
    'lemon',
    w * 0.09,
    2.4,
  ),
  lens(-1, w),
  lens(1, w),
];

/**
 * The side arms come first so that the front covers their ends. They start at x 54, y -36, next to
 * the outer top corner of a glass, which lands near 58.7, -35 after the shift by -20. A new width
 * for the glasses means moving these points too.
 */
const sunglasses = unit(
  shadow(0, 3, 62, 22),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 54, -36],
        [side * 46, -62],
        [side * 30, -70],
      ],
      'lemon',
      6,
      2.8,
    ),
  ),
  at(0, -20, glasses(54)),
);

/**
 * Built from back to front: snorkel, its tip, strap, frame, glass, nose piece. The frame hides the
 * lower end of the snorkel and both ends of the strap. The tip spans y -110 to -92 and so covers
 * the tube's end at -100. The glass repeats the frame's outline about 10 further in on the left
 * and right, and that gap is the visible rim.
 */
const mask = unit(
  shadow(2, 3, 62, 26),
  k.tube(
    [
      [40, -14],
      [60, -24],
      [62, -60],
      [58, -100],
    ],
    'lime',
    13,
  ),
  k.body(k.rect(50, -110, 17, 18, 5), 'flame', { line: 2.8 }),
  k.tube(
    [
      [-46, -56],
      [-30, -82],
      [26, -82],
      [44, -56],
    ],
    'night',
    8,
  ),
  k.body(
    k.path(
      'M-50 -46C-52 -72 52 -72 50 -46C52 -14 34 -4 20 -6C10 -8 10 -22 0 -22C-10 -22 -10 -8 -20 -6C-34 -4 -52 -14 -50 -46Z',
    ),
    'flame',
    { gloss: false },
  ),
  k.body(
    k.path(
      'M-40 -46C-40 -62 40 -62 40 -46C42 -22 30 -14 21 -15C13 -16 12 -32 0 -32C-12 -32 -13 -16 -21 -15C-30 -14 -42 -22 -40 -46Z',
    ),
    'sky',
    {
      line: 3,
      on: k.flat(k.path('M-28 -10L-8 -70L8 -70L-12 -10Z'), 'milk', 'base', 0.55),
    },
  ),
  k.body(k.path('M-14 -20C-8 -34 8 -34 14 -20C16 -4 -16 -4 -14 -20Z'), 'flame', { line: 3 }),
);

/**
 * The heel is at (0, 0) and the blade points up, so a turn swings the blade around the heel. The
 * ribs fan out because their x grows from 0.6 to 1.3 times the base value: the outer one runs from
 * 8.4 to 18.2. The foot pocket follows the blade to hide where the ribs begin.
 */
const fin = (paint: k.Paint) => [
  k.body(
    k.path(
      'M-15 -44C-26 -70 -34 -90 -30 -108C-16 -104 -8 -106 0 -112C8 -106 16 -104 30 -108C34 -90 26 -70 15 -44Z',
    ),
    paint,
    {
      on: [-14, 0, 14].map((x) => k.stroke(k.line([x * 0.6, -50], [x * 1.3, -104]), paint, 4, 'dark')),
    },
  ),
  k.body(
    k.path('M-17 -50C-20 -26 -20 -8 -14 0C-4 5 4 5 14 0C20 -8 20 -26 17 -50C6 -58 -6 -58 -17 -50Z'),
    k.shade(paint, -0.14),
  ),
  k.flat(k.ellipse(0, -22, 9, 14), 'ink', 'line'),
];
/**
 * The heels stand apart and the turns lean the blades inwards, so the two cross. The left one is
 * drawn last and sits 6 lower, which puts it in front.
 */
const flippers = unit(
  shadow(0, 3, 68, 30),
  at(24, 2, fin('lime'), { rotate: -30 }),
  at(-24, 8, fin('lime'), { rotate: 32 }),
);

/**
 * The centre is at (0, 0). The four coloured wedges start from a pole set up and to the left, at
 * (-10.4, -17.7) for r = 52, and turn to -20, 70, 160 and 250 degrees, with the milk body showing
 * between them. They reach about 2r, while the far rim is only about 1.4r from the pole, so no
 * wedge ends inside the ball. The small cap uses the same offset as the wedges and must keep it,
 * since it hides the point where they meet.
 */
const ball = (r: number) =>
  at(0, 0, [
    k.body(k.circle(0, 0, r), 'milk', {
      depth: r * 0.16,
      on: at(
        -r * 0.2,
        -r * 0.34,
        (['red', 'lemon', 'sea', 'lime'] as const).map((paint, index) =>
          at(
            0,
            0,
            k.flat(
              k.path(
                `M0 0C${r * 0.5} ${-r * 0.16} ${r * 1.2} ${-r * 0.1} ${r * 2} ${r * 0.3}L${r * 1.3} ${r * 1.6}C${r} ${r * 0.9} ${r * 0.5} ${r * 0.3} 0 0Z`,
              ),
              paint,
            ),
            {
              rotate: index * 90 - 20,
            },
          ),
        ),
      ),
    }),
    at(-r * 0.2, -r * 0.34, k.body(k.ellipse(0, 0, r * 0.17, r * 0.13), 'milk', { line: 2.6 })),
    k.highlight(
      [
        [-r * 0.78, r * 0.1],
        [-r * 0.66, r * 0.42],
      ],
      r * 0.12,
    ),
  ]);
/**
 * The ball hangs around its centre, so it has to be lifted by nearly its radius: 52 - 48 leaves
 * its lowest point at y 4, on the shadow.
 */
const beachBall = unit(shadow(2, 2, 58, 26), at(0, -48, ball(52)));

/** Ring to swim in, with the head of a duck. */
const ring = unit(
  shadow(0, 6, 82, 38),
  k.body(k.path('M42 -36C60 -54 78 -50 82 -42C76 -34 66 -26 54 -22Z'), 'lemon'),
  k.body(
    k.path(
      'M-74 -22C-74 -66 74 -66 74 -22C74 24 -74 24 -74 -22ZM-30 -28C-30 -14 30 -14 30 -28C30 -42 -30 -42 -30 -28Z',
    ),
    'lemon',
    {
      gloss: true,
      on: [
        k.stroke(k.path('M-60 -4C-30 14 30 14 60 -4'), 'flame', 7, 'base'),
        k.flat(k.ellipse(0, -30, 33, 12), 'honey', 'dark'),
      ],
    },
  ),
  at(-46, -40, [
    k.body(
      k.path('M-16 18C-22 -4 -30 -12 -28 -34C-26 -60 18 -62 20 -34C20 -14 14 -4 20 18C8 26 -8 26 -16 18Z'),
      'lemon',
      { gloss: true },
    ),
    k.body(k.path('M-24 -34C-40 -38 -50 -30 -46 -24C-40 -18 -30 -18 -22 -22Z'), 'flame', { line: 3 }),
    k.flat(k.ellipse(-10, -40, 4.4, 6), 'ink', 'line'),
    k.flat(k.circle(-11.6, -42.4, 1.9), 'milk', 'shine'),
    k.flat(k.ellipse(-2, -28, 6, 4), 'coral', 'base', 0.7),
  ]),
);

/**
 * The two long poles lie behind the cloth, and the bars that hold it are drawn after it. The
 * stripes step by 16 at the top and 13 at the bottom, so they draw together towards the seat; the
 * first is 8 wide at the top and leaves 8 of cream before the next. They begin at y -130, above
 * the cloth's edge, to leave no bare strip there. Bars that meet share an end point, such as (-22,
 * -24), and must be moved together.
 */
const chair = unit(
  shadow(2, 5, 82, 36),
  at(0, 14, beach(74)),
  k.tube(
    [
      [46, -120],
      [-8, 20],
    ],
    'wood',
    8,
  ),
  k.tube(
    [
      [-14, -126],
      [-66, 4],
    ],
    'wood',
    8,
  ),
  k.body(
    k.path('M-12 -122L46 -116C42 -84 38 -62 36 -50C20 -30 -2 -26 -24 -26L-62 -50C-46 -54 -40 -60 -36 -70Z'),
    'cream',
    {
      on: k.times(4, (index) =>
        k.flat(
          k.path(
            `M${-8 + index * 16} -130L${0 + index * 16} -130C${-8 + index * 14} -84 ${-16 + index * 16} -62 ${-24 + index * 16} -50L${-60 + index * 13} -20L${-68 + index * 13} -24L${-32 + index * 16} -56C${-24 + index * 16} -66 ${-16 + index * 14} -84 ${-8 + index * 16} -130Z`,
          ),
          'teal',
        ),
      ),
    },
  ),
  k.tube(
    [
      [-16, -124],
      [50, -117],
    ],
    'wood',
    8,
  ),
  k.tube(
    [
      [-66, -50],
      [-22, -24],
    ],
    'wood',
    8,
  ),
  k.tube(
    [
      [-62, -48],
      [6, 6],
    ],
    'clay',
    8,
  ),
  k.tube(
    [
      [-22, -24],
      [62, 0],
    ],
    'clay',
    8,
  ),
  at(54, 12, [
    k.body(k.path('M-12 -34L12 -34L8 2C4 5 -4 5 -8 2Z'), 'coral', { line: 3 }),
    k.stroke(k.line([2, -34], [9, -56]), 'lime', 4, 'base'),
    at(-10, -36, k.fruit(7, 'flame', false)),
  ]),
);

/**
 * The tail is at (0, 0) and the nose points up, so callers place and turn the board by its tail.
 * The cream band takes over the slanted lower edge of the lemon one, from (-40, -104) to (40,
 * -128); change both or a gap opens.
 */
const board = (length: number) => {
  // The path is 190 long, so a length of 184 scales it by about 0.97 and 72 by about 0.38.
  const s = length / 190;
  return at(
    0,
    0,
    [
      k.body(
        k.path(
          'M0 0C-24 -10 -33 -50 -33 -92C-33 -140 -16 -176 0 -190C16 -176 33 -140 33 -92C33 -50 24 -10 0 0Z',
        ),
        'coral',
        {
          on: [
            k.flat(k.path('M-40 -200L40 -200L40 -128L-40 -104Z'), 'lemon'),
            k.flat(k.path('M-40 -104L40 -128L40 -112L-40 -88Z'), 'cream'),
            k.stroke(k.line([0, -4], [0, -186]), 'cream', 4, 'base'),
          ],
        },
      ),
    ],
    { scale: s },
  );
};

const hibiscus = (r: number, paint: k.Paint = 'pink') => k.blossom(r, paint, { petals: 5 });

/**
 * The mound comes after the board and covers its tail, which makes the board look stuck in the
 * sand. The small shark belongs to the turned group, so it leans along with the board, while the
 * flowers and the star are placed on their own.
 */
const surfboard = unit(
  shadow(0, 5, 70, 32),
  at(0, 8, beach(66)),
  at(
    -4,
    10,
    [
      board(184),
      // A shark swims over the board.
      at(4, -66, k.body(k.path('M-22 10C-18 -8 -4 -22 12 -26C8 -14 12 0 20 10Z'), 'sea', { line: 3 })),
    ],
    { rotate: 9 },
  ),
  at(0, 10, k.mound(74, 22, 'sand')),
  at(-30, 6, hibiscus(15)),
  at(-44, 14, hibiscus(10, 'lemon')),
  at(42, 16, k.body(k.star(0, 0, 13), 'flame', { line: 2.8 })),
);

/**
 * The towel and its stripes are given in floor coordinates, so they lie flat. Each stripe moves on
 * by 0.2 and -0.11, which follows the towel's long side (0.54 and -0.3), and is 0.09 wide, leaving
 * 0.11 of milk between two. The ball and the bucket come last to stand in front of the pole.
 */
const umbrella = unit(
  shadow(0, 6, 92, 44),
  at(0, 4, beach(78)),
  k.body(k.poly([iso(-0.34, 0.06), iso(-0.1, 0.4), iso(0.44, 0.1), iso(0.2, -0.24)], 3), 'milk', {
    line: 3,
    on: k.times(3, (index) =>
      k.flat(
        k.poly([
          iso(-0.3 + index * 0.2, 0.04 - index * 0.11),
          iso(-0.06 + index * 0.2, 0.38 - index * 0.11),
          iso(0.03 + index * 0.2, 0.33 - index * 0.11),
          iso(-0.21 + index * 0.2, -0.01 - index * 0.11),
        ]),
        'coral',
      ),
    ),
  }),
  at(-18, -2, k.parasol(182, 86, 'coral', 'lemon')),
  at(46, -8, ball(20)),
  at(-58, 20, k.bucket(26, 'sky')),
);

/**
 * The ring is a thick stroke on a circle of radius r, so it covers about 0.69r to 1.31r. The milk
 * stroke is 5 thinner and leaves a red edge of 2.5 on both sides; r must stay above about 8.1 or
 * its width drops to zero or below. The red blocks reach from 0.76r to 1.26r, for r = 14 from 10.6
 * to 17.6, which spans the milk band from 12.2 to 15.8.
 */
const buoy = (r: number) => [
  k.stroke(k.circle(0, 0, r), 'red', r * 0.62),
  k.stroke(k.circle(0, 0, r), 'milk', r * 0.62 - 5, 'base'),
  k.times(4, (index) =>
    at(
      0,
      0,
      k.flat(
        k.path(
          `M${r * 0.76} ${-r * 0.26}L${r * 1.26} ${-r * 0.36}L${r * 1.26} ${r * 0.36}L${r * 0.76} ${r * 0.26}Z`,
        ),
        'red',
      ),
      { rotate: 45 + index * 90 },
    ),
  ),
];

/**
 * The heights depend on each other. The platform starts at 74 and is 10 thick, so its top is 84,
 * where the house and the fence stand. The legs end at 78, inside the platform, which is drawn
 * later and hides their ends; their feet are spread by 1.1. The house adds 58 of wall and 40 of
 * roof, which makes 182, and the flag sits at 184. Raising the platform means raising all of
 * these.
 */
const tower = k.scaled(
  0.88,
  unit(
    shadow(0, 8, 96, 48),
    at(0, 6, beach(86)),
    [
      [-0.36, -0.3],
      [0.36, -0.3],
      [-0.36, 0.3],
      [0.36, 0.3],
    ].map(([u, v]) => k.tube([iso(u! * 1.1, v! * 1.1), iso(u!, v!, 78)], 'wood', 10)),
    k.tube([iso(-0.38, 0.32, 14), iso(0.36, 0.3, 66)], 'clay', 7),
    k.tube([iso(0.38, 0.32, 14), iso(0.36, -0.3, 66)], 'clay', 7),
    k.box({ w: 0.94, d: 0.8, h: 10, z: 74 }, 'wood', {
      left: k.planks('wood', 100, 10, 5),
      right: k.planks('wood', 90, 10, 5),
    }),
    at(...iso(-0.1, -0.1, 84), [
      k.house(
        { w: 0.58, d: 0.52, h: 58 },
        {
          walls: 'cream',
          surface: 'planks',
          roof: 'coral',
          rise: 40,
          over: 0.14,
          left: [k.flat(k.rect(-27, -15, 54, 13), 'coral'), at(0, -26, k.window(26, 22, { frame: 'teal' }))],
          right: [k.flat(k.rect(-24, -15, 48, 13), 'coral'), at(0, 0, k.door(22, 40, 'teal', 'cream'))],
        },
      ),
    ]),
    at(...iso(-0.1, -0.1, 184), k.flag(42, 'lemon')),
    at(...iso(-0.44, 0.38, 84), k.fence(5, 'right', 'cream', 20)),
    at(...iso(0.3, 0.34, 52), buoy(14)),
    at(...iso(0.52, -0.12), k.ladder(80, -10, 20, 'straw')),
    at(-60, 22, board(72), { rotate: -14 }),
    at(40, 34, hibiscus(11)),
  ),
);

/**
 * One colour for the tail, fins, legs and body, so the separate parts read as one skin.
 */
const grey = k.mix('sea', 'slate', 0.5);

/** The shark on his board, on top of the wave. */
export const shark: k.Limbs = {
  shadow: { art: shadow(0, 4, 96, 20) },
  wave: {
    art: [
      k.body(
        k.path(
          'M-92 2C-80 -14 -54 -12 -28 -14C16 -18 36 -40 50 -74C60 -98 86 -108 102 -92C108 -84 104 -74 96 -76C84 -78 80 -66 84 -50C90 -28 94 -10 80 6C50 18 -60 20 -92 2Z',
        ),
        'water',
        {
          on: [
            k.stroke(k.path('M-70 6C-20 0 40 -10 62 -56'), 'sky', 6, 'light', 0.9),
            k.stroke(k.path('M-40 12C20 8 66 -8 74 -40'), 'sea', 4, 'base', 0.6),
          ],
        },
      ),
      k.bodies(
        [k.circle(58, -92, 11), k.circle(74, -101, 13), k.circle(92, -98, 12), k.circle(101, -86, 9)],
        'milk',
        { line: 3 },
      ),
    ],
  },
  board: {
    on: 'wave',
    at: [0, -24],
    art: [
      k.body(
        k.path('M-94 -4C-70 -18 -20 -16 20 -14C56 -12 80 -16 92 -26C84 0 40 10 0 10C-44 10 -80 8 -94 -4Z'),
        'lemon',
        {
          on: [
            k.stroke(k.path('M-90 -4C-40 -4 40 0 90 -20'), 'coral', 6, 'base'),
            k.flat(k.path('M-100 -20L-64 -20L-72 20L-100 20Z'), 'coral'),
          ],
        },
      ),
    ],
  },
  tail: {
    on: 'body',
    at: [30, -62],
    art: k.body(
      k.path('M-14 8C10 6 24 -6 32 -30C40 -22 44 -14 44 -6C52 -4 60 2 64 10C40 14 10 26 -14 22Z'),
      grey,
    ),
  },
  body: {
    on: 'board',
    at: [0, -30],
    art: at(0, 30, [
      // Back fin, then the body with its white belly.
      k.body(k.path('M34 -150C52 -154 74 -144 84 -122C68 -122 54 -112 44 -96Z'), grey),
      [-1, 1].map((side) =>
        k.body(
          k.path(
            `M${side * 6} -54L${side * 26} -54C${side * 28} -44 ${side * 40} -40 ${side * 38} -30C${side * 26} -26 ${side * 12} -27 ${side * 6} -30Z`,
          ),
          grey,
        ),
      ),
      k.body(
        k.path(
          'M0 -208C34 -204 56 -166 55 -126C54 -88 44 -62 28 -50L-28 -50C-44 -62 -54 -88 -55 -126C-56 -166 -34 -204 0 -208Z',
        ),
        grey,
        {
          on: [
            k.flat(
              k.path(
                'M0 -150C34 -154 50 -138 46 -112C42 -76 30 -52 0 -46C-30 -52 -42 -76 -46 -112C-50 -138 -34 -154 0 -150Z',
              ),
              'milk',
            ),
            [-1, 1].map((side) => [
              k.glow(side * 36, -128, 13, 'coral', 0.7, 10),
              [0, 1, 2].map((index) =>
                k.stroke(
                  k.path(
                    `M${side * (46 - index * 2)} ${-100 + index * 9}L${side * (36 - index * 2)} ${-98 + index * 9}`,
                  ),
                  grey,
                  3,
                ),
              ),
            ]),
          ],
        },
      ),
      // Swimming trunks with flowers.
      k.body(
        k.path(
          'M-40 -74C-14 -66 14 -66 40 -74C40 -62 36 -52 32 -42L6 -42L0 -50L-6 -42L-32 -42C-36 -52 -40 -62 -40 -74Z',
        ),
        'flame',
        {
          on: [
            [-24, -56],
            [18, -58],
            [32, -46],
            [-6, -62],
          ].map(([x, y]) => k.flat(k.star(x!, y!, 6.5, 5, 0.5), 'lemon')),
        },
      ),
      // A grin full of teeth.
      k.body(
        k.path('M-32 -132C-14 -126 14 -126 32 -132C30 -108 14 -98 0 -98C-14 -98 -30 -108 -32 -132Z'),
        'berry',
        {
          line: 3,
          on: [
            k.flat(k.ellipse(0, -99, 16, 8), 'coral'),
            k.flat(
              k.path('M-36 -136L-26 -119L-19 -129L-11 -116L-4 -128L4 -116L11 -128L19 -116L26 -129L36 -136Z'),
              'milk',
            ),
          ],
        },
      ),
      [-5, 5].map((x) => k.flat(k.ellipse(x, -146, 2, 2.8), grey, 'line')),
    ]),
  },
  leftFin: {
    on: 'body',
    at: [-48, -106],
    art: k.body(k.path('M4 -12C-18 -14 -40 -6 -54 -26C-60 -8 -46 16 -24 20C-12 22 0 18 6 10Z'), grey),
  },
  rightFin: {
    on: 'body',
    at: [48, -106],
    art: k.body(k.path('M-4 -12C16 -16 32 -26 38 -48C52 -32 46 -4 28 10C16 18 2 18 -6 10Z'), grey),
  },
  eyes: { on: 'body', at: [0, -160], art: k.eyes(48, 'sea', { wide: 0.5 }) },
  glasses: { on: 'body', at: [0, -186], art: glasses(29) },
  foam: {
    on: 'wave',
    at: [0, 4],
    art: [
      k.bodies(
        [
          [-84, 0, 11],
          [-66, 6, 13],
          [-44, 9, 12],
          [-20, 11, 13],
          [4, 12, 11],
          [28, 10, 13],
          [52, 7, 12],
          [74, 2, 11],
        ].map(([x, y, r]) => k.circle(x!, y!, r!)),
        'milk',
        { line: 3 },
      ),
      [
        [-98, -22],
        [-86, -40],
        [-104, -44],
      ].map(([x, y]) => at(x!, y!, k.waterDrop(6))),
    ],
  },
};

/**
 * The shark is posed into one drawing before it gets scaled and anchored like a prop. The at
 * values of its parts share one space and are not offsets from the parent: the body hangs at -30
 * but shifts its art back by 30, so the nostrils at y -146 and the eyes at -160 can be compared
 * directly. Parents are found by name, which lets the tail be listed before the body.
 */
export const sets = [
  k.family('shark', [
    tooth,
    sunglasses,
    mask,
    flippers,
    beachBall,
    ring,
    chair,
    surfboard,
    umbrella,
    tower,
    k.anchored(0.5, 0.11, k.scaled(0.9, unit(k.posed(shark)))),
  ]),
];
