/*
 * Draws pieces of a knight's gear, a suit of armour on its stand, and the knight himself. Plates
 * that occur more than once, such as the cuirass, greaves, shoulders and quartered shield, are
 * built here once and reused, so a change to one shows in several drawings. Most lists run from
 * back to front, because later art covers the loose ends of earlier art. The knight is a record of
 * limbs with joints in the space of the whole figure, and shared plates have to be shifted back by
 * the joint of the limb that carries them.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * One gold for the star of the shield, whether it is drawn large on the easel or small on the
 * knight's arm.
 */
const lion = k.shade('gold', 0.05);

/**
 * The two gold discs must sit on the ends of the iron heel band, at (-44, -44) and (-42, -8). The
 * wheel comes last: with its centre at x = 38 and a size of 19 it reaches back to 19 and covers
 * the end of the stem at 24.
 */
const spur = unit(
  shadow(4, 2, 50, 20),
  k.tube(
    [
      [-44, -44],
      [-6, -48],
      [8, -30],
      [-4, -12],
      [-42, -8],
    ],
    'iron',
    9,
  ),
  k.tube(
    [
      [8, -30],
      [24, -34],
    ],
    'iron',
    8,
  ),
  [-44, -42].map((x, index) => k.body(k.circle(x, index ? -8 : -44, 7), 'gold', { line: 2.6 })),
  at(38, -36, [
    k.body(k.star(0, 0, 19, 8, 0.5, 1), 'silver', { line: 3 }),
    k.body(k.circle(0, 0, 4.6), 'iron', { line: 2.2 }),
  ]),
);

/**
 * The dark ellipse is the inside of the belt, and the front drawn over it leaves just the far part
 * in view. The holes climb from (32, -11) to (41, -15) to follow the bend. The frame is stroked 14
 * and then 8 wide, which leaves a rim of 3, and the pin comes last to lie across it.
 */
const buckle = unit(
  shadow(0, 3, 60, 26),
  k.body(k.ellipse(0, -36, 50, 21), k.shade('blue', -0.35)),
  k.body(k.path('M-50 -38C-48 -12 48 -12 50 -38L50 -14C48 16 -48 16 -50 -14Z'), 'blue', {
    on: [
      k.stroke(k.path('M-50 -32C-48 -6 48 -6 50 -32'), 'lemon', 2.4, 'base'),
      k.stroke(k.path('M-50 -19C-48 10 48 10 50 -19'), 'lemon', 2.4, 'base'),
    ],
  }),
  [32, 41].map((x, index) => k.flat(k.circle(x, -11 - index * 4, 3), 'ink', 'line')),
  at(-2, -6, [
    k.stroke(k.rect(-20, -19, 40, 38, 8), 'iron', 14),
    k.stroke(k.rect(-20, -19, 40, 38, 8), 'iron', 8, 'base'),
    k.stroke(k.path('M-22 10L-22 -14C-22 -20 -18 -21 -12 -21L8 -21'), 'silver', 3, 'light'),
    k.tube(
      [
        [-20, 0],
        [22, 1],
      ],
      'silver',
      6,
      2.4,
    ),
  ]),
);

/**
 * Draws one finger standing on y = -62, with its tip 2 beyond `length`. The joints are set by
 * share of the length, so a finger of 24 has them at -70.4 and -80.
 */
const fingers = (x: number, length: number) => [
  k.tube(
    [
      [x, -62],
      [x, -64 - length],
    ],
    'silver',
    11,
    2.8,
  ),
  [0.35, 0.75].map((part) =>
    k.stroke(k.line([x - 6, -62 - length * part], [x + 6, -62 - length * part]), 'silver', 2.4),
  ),
];
/**
 * Palm follows fingers and thumb to hide their roots, and the cuff follows the palm to hide its
 * lower edge. The lengths are matched to the places by index, so the finger at -6 gets 33. Both
 * lists need the same number of entries: the `!` silences the type check, and a missing length
 * would turn the coordinates into NaN.
 */
const glove = unit(
  shadow(0, 3, 48, 22),
  at(
    0,
    0,
    [
      [-17, -6, 6, 17].map((x, index) => fingers(x, [24, 33, 31, 21][index]!)),
      k.tube(
        [
          [20, -50],
          [37, -64],
          [40, -74],
        ],
        'silver',
        12,
        2.8,
      ),
      k.body(k.path('M-25 -34L-25 -60C-24 -70 24 -70 25 -60L25 -34Z'), 'silver', {
        gloss: true,
        on: k.stroke(k.path('M-26 -50C-10 -44 10 -44 26 -50'), 'silver', 2.6),
      }),
      k.body(k.path('M-24 -40C-8 -34 8 -34 24 -40L37 -2C20 8 -20 8 -37 -2Z'), 'iron', {
        on: k.stroke(k.path('M-34 -12C-14 -3 14 -3 34 -12'), 'gold', 5, 'base'),
      }),
      k.body(k.circle(0, -22, 7), 'blue', { line: 2.6, gloss: true }),
    ],
    { rotate: -7 },
  ),
);

/**
 * The sheath starts on the right and leans left, the blade starts on the left and leans right, so
 * they cross, with the blade on top as it comes later. The gold band and the dark half of the
 * blade are drawn wider than the shapes that carry them, and count on being cut to the outline.
 */
const dagger = unit(
  shadow(0, 3, 62, 28),
  at(
    42,
    -6,
    [
      k.body(k.path('M-12 0L12 0L8 -74C4 -86 -4 -86 -8 -74Z'), 'blue', {
        on: [
          k.flat(k.path('M-20 -76L20 -76L20 -60L-20 -60Z'), 'gold'),
          k.times(3, (index) =>
            k.stroke(k.line([-12, -14 - index * 15], [12, -22 - index * 15]), 'lemon', 2.6, 'base'),
          ),
        ],
      }),
      k.body(k.rect(-15, -6, 30, 12, 5), 'gold', { line: 2.8 }),
    ],
    { rotate: -56 },
  ),
  at(
    -36,
    -4,
    [
      k.body(k.path('M-11 -30L11 -30C14 -56 8 -82 0 -98C-8 -82 -14 -56 -11 -30Z'), 'silver', {
        on: k.flat(k.path('M0 -20L20 -20L0 -100Z'), 'silver', 'dark'),
      }),
      k.tube(
        [
          [0, 0],
          [0, -24],
        ],
        'timber',
        11,
      ),
      k.body(k.path('M-25 -22C-10 -34 10 -34 25 -22C24 -34 10 -42 0 -40C-10 -42 -24 -34 -25 -22Z'), 'gold', {
        line: 2.8,
      }),
      k.body(k.circle(0, 3, 9), 'red', { line: 2.8, gloss: true }),
    ],
    { rotate: 52 },
  ),
);

/**
 * The plume has fixed coordinates that suit a helmet of 86. It doesn't follow that number, which
 * is why the smaller helmet of the suit has a plume of its own.
 */
const plumed = unit(
  shadow(0, 3, 56, 26),
  k.body(k.path('M-38 -6C-48 8 -30 16 0 17C30 16 48 8 38 -6Z'), 'iron'),
  k.helmet(86, 'silver', false),
  k.body(
    k.path(
      'M-6 -84C-22 -92 -20 -116 0 -122C26 -130 62 -112 66 -74C68 -56 62 -42 54 -34C56 -46 50 -54 46 -58C40 -74 22 -84 -6 -84Z',
    ),
    'red',
    {
      on: [
        k.stroke(k.path('M0 -96C24 -104 48 -84 54 -56'), 'red', 4, 'dark'),
        k.stroke(k.path('M0 -110C28 -114 54 -96 60 -66'), 'red', 3, 'light'),
      ],
    },
  ),
);

/**
 * The order makes the sword look stuck in the rock: one stone behind, then the sword, then the
 * larger stone over its lower end. The sword hangs from 166 up, and 174 degrees turn it almost
 * upside down with a slight lean.
 */
const longSword = unit(
  shadow(0, 4, 66, 32),
  at(-22, 2, k.stone(66, 46)),
  at(6, -166, [k.sword(166, 'silver', 'gold', 'blue')], { rotate: 174 }),
  at(8, 12, k.stone(96, 54)),
  k.stroke(k.path('M12 -40L2 -30L10 -22L4 -12'), 'stone', 3.4),
  at(-46, 14, k.grass(28)),
  at(52, 16, k.flower(26, k.blossom(9, 'milk'))),
);

/**
 * Two cream squares, upper left and lower right, turn the blue disc into quarters. They run out to
 * the full `r` although the disc ends at 0.83, so they too rely on being cut to it.
 */
const quartered = (r: number) => [
  k.body(k.circle(0, 0, r), 'silver', { gloss: false }),
  k.body(k.circle(0, 0, r * 0.83), 'blue', {
    line: 3,
    on: [k.flat(k.rect(-r, -r, r, r), 'cream'), k.flat(k.rect(0, 0, r, r), 'cream')],
  }),
  k.times(8, (index) => {
    // The rivets run along the middle of the rim, as 0.915 is halfway between 0.83 and 1. With `r`
    // = 58 that is a ring of 53.07. The count of 8 must match the `k.times` around it, since each
    // index picks its own point.
    const [x, y] = k.around(8, 0, 0, r * 0.915, r * 0.915, 22)[index]!;
    return k.flat(k.circle(x, y, r * 0.045), 'iron', 'line');
  }),
  k.body(k.circle(0, 0, r * 0.4), 'silver', { line: 3 }),
  k.goldStar(r * 0.32, lion),
];

/**
 * The shield comes after the easel and rests on its clay rail: centred on -62 with a radius of 58,
 * it ends at -4, where the rail runs at about -6. Narrowing it to 0.96 makes it look slightly
 * turned.
 */
const round = unit(
  shadow(2, 4, 70, 32),
  k.tube(
    [
      [14, -108],
      [50, 2],
    ],
    'wood',
    9,
  ),
  k.tube(
    [
      [-6, -108],
      [-36, 8],
    ],
    'wood',
    9,
  ),
  k.tube(
    [
      [6, -108],
      [24, 12],
    ],
    'wood',
    9,
  ),
  k.tube(
    [
      [-42, -8],
      [34, -4],
    ],
    'clay',
    9,
  ),
  at(-4, -62, at(0, 0, quartered(58), { scale: [0.96, 1] })),
);

/** Breastplate and its skirt of plates, the neck at (0, -88). */
const cuirass = [
  k.body(k.path('M-30 -46C-12 -40 12 -40 30 -46L38 -20C14 -9 -14 -9 -38 -20Z'), 'iron', {
    on: k.stroke(k.path('M-36 -32C-14 -22 14 -22 36 -32'), 'silver', 3, 'light'),
  }),
  k.body(
    k.path(
      'M-22 -90C-10 -82 10 -82 22 -90C42 -82 42 -54 30 -42C12 -34 -12 -34 -30 -42C-42 -54 -42 -82 -22 -90Z',
    ),
    'silver',
    {
      gloss: true,
      on: [k.flat(k.path('M0 -84C24 -84 42 -60 28 -30L0 -30Z'), 'silver', 'dark', 0.5)],
    },
  ),
  k.stroke(k.path('M0 -83L0 -38'), 'silver', 3),
  k.stroke(k.path('M-24 -88C-10 -80 10 -80 24 -88'), 'gold', 6),
  k.stroke(k.path('M-24 -88C-10 -80 10 -80 24 -88'), 'gold', 3.2, 'base'),
];
/**
 * `side` is -1 or 1 and mirrors the plate by flipping its x values. The place at (36, -78) is
 * built in, so the knight's arms undo their joint first: 36 - 36 + 36 gives 36 again. Used
 * directly in `map`, it ignores the index that comes as a second argument.
 */
const shoulder = (side: number) =>
  at(side * 36, -78, [
    k.body(
      k.path(
        `M${-side * 12} -10C${side * 4} -18 ${side * 20} -8 ${side * 18} 12C${side * 8} 18 ${-side * 4} 14 ${-side * 10} 8Z`,
      ),
      'silver',
    ),
    k.stroke(k.path(`M${side * 17} 6C${side * 8} 11 ${-side * 2} 8 ${-side * 8} 3`), 'gold', 3.4, 'base'),
  ]);

/**
 * The stand comes first so that the cuirass hides the middle of the pole and the shoulder plates
 * cover much of the crossbar at -80. Lifting the group by 34 puts the neck at -122.
 */
const breastplate = unit(
  shadow(0, 4, 66, 32),
  k.cylinder(32, 9, 'wood'),
  at(0, -34, [
    k.tube(
      [
        [0, 28],
        [0, -104],
      ],
      'timber',
      11,
    ),
    k.body(k.circle(0, -108, 11), 'wood'),
    k.tube(
      [
        [-44, -80],
        [44, -80],
      ],
      'timber',
      10,
    ),
    cuirass,
    k.body(k.path('M-34 -76L-22 -86L36 -46L30 -34Z'), 'blue', { line: 2.8 }),
    k.body(k.circle(0, -62, 8), 'gold', { line: 2.6 }),
    [-1, 1].map(shoulder),
  ]),
);

/**
 * The cloth has stripes 15 wide every 30, so blue and cream are equally broad. The first begins at
 * -92, beyond the edge at -76, to keep the slanted pattern going into the corner. The pennon comes
 * before the shaft, which covers its straight edge at x = 4. The lance turns about the foot of its
 * grip.
 */
const lance = unit(
  shadow(0, 6, 84, 34),
  [-56, 56].map((x) => k.box({ u: x / 174, v: -x / 174, w: 0.1, d: 0.1, h: 62 }, 'wood')),
  k.body(k.rect(-76, -58, 152, 32, 4), 'cream', {
    on: k.times(6, (index) =>
      k.flat(
        k.path(
          `M${-92 + index * 30} -26L${-76 + index * 30} -58L${-61 + index * 30} -58L${-77 + index * 30} -26Z`,
        ),
        'blue',
      ),
    ),
  }),
  [-56, 56].map((x) => k.body(k.circle(x, -62, 8), 'gold', { line: 2.8 })),
  at(
    -58,
    4,
    [
      k.body(
        k.path('M4 -150C20 -160 34 -146 56 -152C48 -142 48 -134 58 -126C38 -122 22 -132 4 -122Z'),
        'red',
        {
          on: at(22, -138, k.flat(k.star(0, 0, 7), 'lemon')),
        },
      ),
      k.body(k.path('M-9 -34L9 -34L3.4 -196L-3.4 -196Z'), 'cream', {
        on: k.times(8, (index) =>
          k.flat(
            k.path(
              `M-12 ${-40 - index * 22}L12 ${-50 - index * 22}L12 ${-60 - index * 22}L-12 ${-50 - index * 22}Z`,
            ),
            'blue',
          ),
        ),
      }),
      k.body(k.path('M-8 -192L0 -214L8 -192C4 -188 -4 -188 -8 -192Z'), 'silver', { line: 2.8 }),
      k.tube(
        [
          [0, 0],
          [0, -28],
        ],
        'timber',
        10,
      ),
      k.body(k.path('M-20 -26C-10 -18 10 -18 20 -26L8 -52C4 -48 -4 -48 -8 -52Z'), 'silver', { gloss: true }),
      k.body(k.circle(0, 4, 8), 'gold', { line: 2.8 }),
    ],
    { rotate: 32 },
  ),
);

/**
 * The legs start at y = -34, above the lower edge of the cuirass's skirt, so the cuirass has to be
 * drawn after them or their open tops would show.
 */
const greaves = [-1, 1].map((side) => [
  k.tube(
    [
      [side * 13, -34],
      [side * 15, -8],
    ],
    'silver',
    17,
    3,
  ),
  k.body(k.ellipse(side * 15, -22, 10, 8), 'iron', { line: 2.6 }),
]);
/**
 * The second point of `way` is the elbow and gets the iron disc, so a way needs at least two
 * points; with fewer, reading `way[1]![0]` throws.
 */
const steel = (way: k.Point[]) => [
  k.arm(way, 'silver', 'iron', { width: 15 }),
  k.body(k.circle(way[1]![0], way[1]![1], 8.5), 'iron', { line: 2.6 }),
];
/**
 * Drawn after the greaves in both places, to cover the lower ends of the legs.
 */
const sabatons = k.feet(16, 13, 'silver', 'iron');

/**
 * (0, 0) is where the hand grips. The suit puts that at (-50, -52), next to the hand at (-49,
 * -52), and the shaft runs 52 further down to end level with the feet.
 */
const halberd = [
  k.tube(
    [
      [0, 52],
      [0, -132],
    ],
    'wood',
    7,
  ),
  k.body(k.path('M4 -100C20 -102 26 -114 36 -116C42 -98 38 -84 28 -72C20 -82 14 -84 4 -84Z'), 'silver'),
  k.body(k.path('M-4 -100L-22 -92L-4 -86Z'), 'silver', { line: 2.8 }),
  at(0, -122, k.body(k.petal(38, 15), 'silver', { line: 2.8 })),
  k.body(k.path('M0 -80C-12 -74 -14 -62 -10 -54L0 -64Z'), 'red', { line: 2.4 }),
];

/**
 * The halberd is first in the group, so the left hand closes over it. The shoulder plates follow
 * the arms to hide where these begin at (34, -72) and its mirror point. The helmet is set on (0,
 * -88), the neck of the cuirass, and has to move with it.
 */
const suit = unit(
  shadow(0, 6, 74, 38),
  at(0, 6, k.cylinder(52, 14, 'slate')),
  at(0, -4, k.cylinder(43, 9, 'stone')),
  at(0, -14, [
    at(-50, -52, halberd),
    greaves,
    sabatons,
    cuirass,
    at(0, -52, k.flat(k.star(0, -8, 11), 'gold')),
    steel([
      [-34, -72],
      [-46, -62],
      [-49, -52],
    ]),
    steel([
      [34, -72],
      [44, -54],
      [34, -42],
    ]),
    [-1, 1].map(shoulder),
    at(0, -88, [
      k.helmet(62, 'silver', false),
      at(
        0,
        -58,
        k.body(k.path('M-6 4C-22 -12 -10 -34 8 -34C36 -34 48 -8 44 14C36 2 22 -2 -6 4Z'), 'red', {
          on: k.stroke(k.path('M-2 -12C14 -20 30 -12 38 0'), 'red', 3.4, 'dark'),
        }),
      ),
    ]),
  ]),
);

/**
 * Both states of the visor use these same discs. In the open state the plate is shifted by 8 but
 * the hinges are not, so they stay put when one state replaces the other.
 */
const hinges = [-1, 1].map((side) => k.body(k.circle(side * 49, 0, 7), 'gold', { line: 2.6 }));
/** Pushed up and shut; its hinges lie beside (0, 0). */
const visor = {
  open: k.art(
    at(
      0,
      8,
      k.body(k.path('M-48 -18C-46 -58 46 -58 48 -18C30 -34 -30 -34 -48 -18Z'), 'silver', {
        on: [
          k.stroke(k.path('M-36 -36C-14 -46 14 -46 36 -36'), 'ink', 4.6),
          k.stroke(k.path('M-50 -16C-28 -34 28 -34 50 -16'), 'gold', 7, 'base'),
        ],
      }),
    ),
    hinges,
  ),
  shut: k.art(
    k.body(k.path('M-48 -12C-26 -24 26 -24 48 -12C50 18 36 44 0 54C-36 44 -50 18 -48 -12Z'), 'silver', {
      gloss: true,
      on: [
        k.stroke(k.path('M-34 4C-14 -4 14 -4 34 4'), 'ink', 6.5),
        [-16, 0, 16].map((x) => k.stroke(k.line([x, 20], [x * 0.86, 36]), 'ink', 4.6)),
        k.stroke(k.path('M-50 -9C-26 -21 26 -21 50 -9'), 'gold', 7, 'base'),
      ],
    }),
    hinges,
  ),
};

/** The knight in full armour, the visor open. */
export const knight: k.Limbs = {
  shadow: { art: shadow(0, 7, 80, 30) },
  sword: {
    on: 'rightArm',
    at: [60, -76],
    art: at(0, 8, k.sword(104, 'silver', 'gold', 'blue'), { rotate: 18 }),
  },
  plume: {
    on: 'head',
    at: [2, -164],
    art: k.body(
      k.path(
        'M-8 6C-26 -10 -16 -38 8 -40C44 -42 66 -14 62 22C60 34 54 42 48 46C48 32 40 22 32 18C20 8 6 6 -8 6Z',
      ),
      'red',
      {
        on: [
          k.stroke(k.path('M2 -10C24 -18 44 0 50 26'), 'red', 4, 'dark'),
          k.stroke(k.path('M4 -28C32 -30 52 -8 56 16'), 'red', 3, 'light'),
        ],
      },
    ),
  },
  body: {
    art: [
      greaves,
      sabatons,
      cuirass,
      // The surcoat with its star.
      k.body(k.path('M-21 -88C-8 -80 8 -80 21 -88L27 -14L14 -8L0 -14L-14 -8L-27 -14Z'), 'blue', {
        on: [
          k.flat(k.path('M0 -90L40 -90L40 0L0 0Z'), 'cream'),
          k.stroke(k.path('M-30 -12L-14 -5L0 -11L14 -5L30 -12'), 'gold', 6, 'base'),
        ],
      }),
      k.body(k.path('M-28 -45C-10 -38 10 -38 28 -45L29 -36C10 -29 -10 -29 -29 -36Z'), 'timber', {
        line: 2.6,
      }),
      at(0, -58, k.goldStar(13)),
    ],
  },
  rightArm: {
    on: 'body',
    at: [36, -74],
    art: [
      steel([
        [0, 0],
        [17, 8],
        [22, 0],
      ]),
      at(-36, 74, shoulder(1)),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-36, -74],
    art: [
      steel([
        [0, 0],
        [-12, 16],
        [-14, 24],
      ]),
      at(36, 74, shoulder(-1)),
    ],
  },
  head: {
    on: 'body',
    at: [0, -86],
    art: at(0, -40, [
      k.body(
        k.path('M0 -52C36 -52 54 -28 52 4C50 34 34 46 0 50C-34 46 -50 34 -52 4C-54 -28 -36 -52 0 -52Z'),
        'silver',
        { gloss: true },
      ),
      k.body(
        k.path('M0 -30C28 -32 40 -14 39 6C38 28 22 38 0 40C-22 38 -38 28 -39 6C-40 -14 -28 -32 0 -30Z'),
        'skin',
        {
          on: [
            k.flat(k.path('M-44 -40L44 -40L44 -22C14 -14 -14 -14 -44 -22Z'), 'skin', 'dark', 0.7),
            [-1, 1].map((side) => k.glow(side * 26, 17, 13, 'coral', 0.75, 10)),
            k.body(
              k.path(
                'M-30 -38L34 -38C32 -22 22 -14 12 -13C14 -18 12 -22 8 -24C4 -16 -8 -12 -18 -14C-14 -18 -14 -22 -16 -26C-20 -20 -26 -18 -32 -18Z',
              ),
              'honey',
              { line: 2.6 },
            ),
          ],
        },
      ),
      at(0, 14, k.nose(6.5)),
      at(0, 24, k.smile(18, true)),
    ]),
  },
  eyes: { on: 'head', at: [0, -123], art: k.eyes(43, 'sea', { wide: 0.36 }) },
  visor: { on: 'head', at: [0, -134], art: visor },
  shield: {
    on: 'leftArm',
    at: [-54, -42],
    art: at(-4, 4, quartered(37)),
  },
};

/**
 * The knight joins the loose pieces as one more unit, posed from the limbs above. Things he holds
 * have joints of their own near the hand: the right arm starts at (36, -74) and ends 22 further
 * out, at (58, -74), and the sword hangs at (60, -76). Moving an arm means moving what it carries
 * too.
 */
export const sets = [
  k.family('knight', [
    spur,
    buckle,
    glove,
    dagger,
    plumed,
    longSword,
    round,
    breastplate,
    lance,
    suit,
    k.anchored(0.46, 0.17, unit(k.posed(knight))),
  ]),
];
