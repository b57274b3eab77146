/*
 * Draws the octopus family from a drop of ink up to a giant that collects ships. The members share
 * a few builders: a head of any size, pairs of arms lying on the ground, tentacles and spots.
 * Sizes are passed in and multiplied into the coordinates, so a head and the spots on it must be
 * given the same number. The giant is a record of limbs with its face drawn separately; the others
 * are finished units. The head and the skin colour are also used by the wreck among the nurseries.
 */
import * as k from '../../kit.ts';
import { brass, bubbles, eye, pearl, tentacle, traced } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

export const skin = k.mix('violet', 'pink', 0.3);
/**
 * The second colour of every tentacle drawn here. The lying arms take it whatever paint they are
 * given, so another skin would still show this tone.
 */
const light = k.mix('lilac', 'rose', 0.4);

/** Head and face; (0, 0) is where the arms begin, 76 wide at size 1. */
export const octopusHead = (
  s: number,
  paint: k.Paint = skin,
  {
    on,
    iris = 'gold',
    mouth = true,
    eyes = true,
  }: { on?: k.Art; iris?: k.Paint; mouth?: boolean; eyes?: boolean } = {},
): string =>
  k.art(
    body(
      traced(
        'M-28 6C-38 -8 -40 -24 -36 -42C-34 -74 -18 -90 4 -90C28 -90 42 -70 40 -44C40 -24 36 -8 28 6C10 14 -10 14 -28 6Z',
        s,
      ),
      paint,
      { gloss: true, on },
    ),
    [-1, 1].map((side) => flat(k.ellipse(side * 28 * s, -12 * s, 7 * s, 4.6 * s), 'coral', 'base', 0.6)),
    eyes && [-1, 1].map((side) => at(side * 15 * s, -26 * s, eye(11.4 * s, iris, -side * 0.2))),
    mouth && at(0, -6 * s, k.smile(15 * s, true)),
  );

/** Arms that lie on the ground around (0, 0), `reach` to either side. */
const lying = (reach: number, width: number, paint: k.Paint = skin, count = 3) =>
  k.times(count, (index) => {
    // Falls from 1 towards 0, so each further pair is shorter and, with a larger index, bends
    // lower in the picture, in front of the one before. The farthest point is reach * (0.5 + part
    // * 0.5): with reach 66 and count 2 the pairs extend to 66 and 49.5. Every step makes a left
    // and a right arm, so count 3 means six arms.
    const part = 1 - index / count;
    return [-1, 1].map((side) =>
      tentacle(
        [
          [side * reach * 0.16, -width * 1.1],
          [side * reach * (0.3 + part * 0.3), -width * (0.5 - index * 0.3)],
          [side * reach * (0.42 + part * 0.5), width * (0.1 + index * 0.34)],
          [side * reach * (0.5 + part * 0.5), -width * (0.5 - index * 0.2)],
          [side * reach * (0.36 + part * 0.46), -width * (0.86 - index * 0.2)],
        ],
        width,
        width * 0.3,
        paint,
        light,
      ),
    );
  });

/**
 * Not the same as the palette name 'ink' in quotes, which the lines on the jar and the giant's hat
 * use.
 */
const ink = k.mix('night', 'ink', 0.5);
const drop = unit(
  shadow(3, 3, 42, 18),
  body(
    k.blob([
      [-38, -2],
      [-26, -10],
      [-8, -8],
      [10, -12],
      [30, -8],
      [40, 0],
      [22, 8],
      [2, 6],
      [-22, 9],
    ]),
    ink,
  ),
  body(k.drop(0, -28, 23, 2), ink, { gloss: true }),
  [-1, 1].map((side) => at(side * 8, -29, eye(5.6, 'violet', -side * 0.3))),
  stroke(path('M-5 -17Q0 -13 5 -17'), 'lilac', 2.8, 'light'),
  body(k.circle(32, -24, 6), ink, { line: 2.4 }),
);

/**
 * The arms are painted first and seem to creep out from beneath the shell: they reach 50 while the
 * shell ends at 28, so 22 show on either side.
 */
const egg = unit(
  shadow(3, 3, 48, 19),
  lying(50, 13, skin, 2),
  body(
    path('M-26 -28C-26 -50 -12 -70 2 -78C14 -70 28 -50 28 -28C26 -10 14 -4 0 -4C-14 -4 -24 -10 -26 -28Z'),
    k.mix('lilac', 'milk', 0.4),
    {
      gloss: true,
      on: [
        [-12, -44, 5],
        [8, -56, 4.6],
        [14, -34, 6],
        [-6, -24, 5],
      ].map(([x, y, r]) => flat(k.circle(x!, y!, r!), skin, 'base', 0.8)),
    },
  ),
  band(path('M-27 -24C-16 -12 16 -12 28 -24'), light, 8),
);

/**
 * The smile is switched off because the dummy takes its place: the head stands at -12, its mouth
 * would be 6 × 0.8 = 4.8 higher, and the dummy sits at -17. The leaves at -84 are on the crown, 90
 * × 0.8 = 72 above the head's origin.
 */
const baby = unit(
  shadow(3, 3, 52, 20),
  lying(52, 15),
  at(0, -12, octopusHead(0.8, skin, { iris: 'umber', mouth: false })),
  at(0, -17, [body(k.ellipse(0, 0, 11, 7), 'sky', { line: 2.8 }), band(k.circle(0, 5, 6), 'lemon', 4)]),
  at(
    4,
    -84,
    [-38, 0, 38].map((turn) => at(0, 0, k.leaf(19, 8, 'pink'), { rotate: turn })),
  ),
);

/**
 * Written for a head of size 1 and multiplied by s, so s must equal the head's own size. Each row
 * needs all three numbers: the exclamation marks silence the type check, and a missing one would
 * become NaN in the drawing.
 */
const dots = (s: number) =>
  [
    [-16, -66, 7],
    [6, -78, 6],
    [22, -62, 8],
    [-26, -46, 5],
    [30, -40, 5],
    [0, -56, 5],
  ].map(([x, y, r]) => flat(k.circle(x! * s, y! * s, r! * s), 'lemon', 'light', 0.95));
/**
 * Centred on the grip at (0, 0), so that it can be set at the end of an arm and tilted there. The
 * athlete passes side * 10, which leans the two in opposite directions.
 */
const dumbbell = (turn: number) =>
  at(
    0,
    0,
    [
      tube(
        [
          [-26, 0],
          [26, 0],
        ],
        'silver',
        8,
      ),
      [-1, 1].map((side) => [
        body(k.ellipse(side * 20, 0, 7, 16), 'iron', { gloss: true, line: 3 }),
        body(k.ellipse(side * 29, 0, 6, 12), 'iron', { gloss: true, line: 3 }),
      ]),
    ],
    { rotate: turn },
  );
/** Trains with as many weights as others would need friends for. */
const athlete = unit(
  shadow(3, 4, 66, 25),
  [-1, 1].map((side) => [
    tentacle(
      [
        [side * 26, -34],
        [side * 56, -32],
        [side * 68, -58],
        [side * 62, -84],
      ],
      18,
      8,
      skin,
      light,
    ),
    at(side * 62, -88, dumbbell(side * 10)),
  ]),
  lying(66, 18, skin, 2),
  at(0, -14, octopusHead(1, skin, { on: dots(1) })),
  at(0, -68, [
    band(path('M-38 6C-20 14 20 14 40 4'), 'red', 11),
    stroke(path('M-38 6C-20 14 20 14 40 4'), 'milk', 3, 'base'),
  ]),
);

const clay = k.mix('clay', 'brick', 0.3);
/**
 * Built from back to front: head and one arm, handles, jar, rim, and last the arm that hangs out
 * over the rim. The jar therefore hides the lower edge of the head and the ends of the handles.
 * The zigzag advances by 13 with teeth 12 wide, leaving a gap of 1.
 */
const inJar = unit(
  shadow(3, 4, 60, 24),
  at(0, -82, [
    tentacle(
      [
        [-20, 2],
        [-44, -2],
        [-58, 16],
        [-50, 34],
        [-42, 26],
      ],
      17,
      6,
      skin,
      light,
    ),
    octopusHead(0.94, skin, { on: dots(0.94) }),
  ]),
  [-1, 1].map((side) => [
    stroke(path(`M${side * 26} -74C${side * 62} -76 ${side * 58} -40 ${side * 38} -38`), clay, 13),
    stroke(path(`M${side * 26} -74C${side * 62} -76 ${side * 58} -40 ${side * 38} -38`), clay, 6.6, 'base'),
  ]),
  body(
    path(
      'M-30 -82C-22 -76 22 -76 30 -82C28 -70 28 -66 34 -58C50 -42 42 -12 24 4C10 10 -10 10 -24 4C-42 -12 -50 -42 -34 -58C-28 -66 -28 -70 -30 -82Z',
    ),
    clay,
    {
      on: [
        stroke(path('M-50 -40C-20 -30 20 -30 50 -40'), 'ink', 4, 'line'),
        stroke(path('M-50 -20C-20 -10 20 -10 50 -20'), 'ink', 4, 'line'),
        k.times(7, (index) =>
          stroke(
            path(`M${-42 + index * 13} -24L${-36 + index * 13} -32L${-30 + index * 13} -24`),
            'cream',
            3.6,
            'base',
          ),
        ),
      ],
    },
  ),
  band(path('M-31 -80C-18 -72 18 -72 31 -80'), clay, 10),
  tentacle(
    [
      [22, -84],
      [34, -74],
      [36, -54],
      [26, -44],
      [20, -52],
    ],
    15,
    5,
    skin,
    light,
  ),
);

/**
 * An arc with its top near the middle; the outer two hang 22 above the ends of the juggler's
 * raised arms. The const assertion keeps each row a tuple of x, y and art, which the later
 * destructuring needs for its types.
 */
const thrown = [
  [-62, -112, at(0, 0, k.starfish(15, 'flame'))],
  [-34, -146, pearl(12)],
  [2, -160, at(0, 0, k.scallop(14, 'coral', false))],
  [38, -146, body(k.circle(0, 0, 12), 'lime', { gloss: true, line: 3 })],
  [64, -112, at(0, 0, k.reefFish(34, 'lemon'), { rotate: -40 })],
] as const;
/**
 * The fur trim follows both halves of the cap because it covers their lower edges. The thrown
 * things come last, in front of everything.
 */
const juggler = unit(
  shadow(3, 4, 68, 25),
  lying(64, 18, skin, 2),
  tentacle(
    [
      [-26, -34],
      [-52, -38],
      [-64, -62],
      [-58, -90],
    ],
    18,
    7,
    skin,
    light,
  ),
  tentacle(
    [
      [28, -34],
      [54, -38],
      [66, -62],
      [60, -90],
    ],
    18,
    7,
    skin,
    light,
  ),
  at(0, -14, octopusHead(1, skin, { on: dots(1) })),
  at(2, -92, [
    [-1, 1].map((side) => [
      body(
        path(
          `M0 4C${side * 2} -20 ${side * 18} -36 ${side * 38} -24C${side * 30} -18 ${side * 30} -4 ${side * 26} 8Z`,
        ),
        side < 0 ? 'red' : 'teal',
      ),
      body(k.circle(side * 39, -20, 6), 'gold', { line: 2.6 }),
    ]),
    k.furTrim(
      [
        [-28, 8],
        [0, 13],
        [28, 8],
      ],
      11,
      'cream',
    ),
  ]),
  thrown.map(([x, y, what]) => at(x, y, what)),
);

/**
 * The cords start 0.3 r apart and lean right by 0.15 r: with r 27 that is 8.1 and 4.05. The eighth
 * starts at 1.1 r, beyond the drum, and relies on being trimmed. The hoops come afterwards and
 * cover the cords near both ends.
 */
const drumOf = (r: number, h: number, paint: k.Paint) => [
  k.cylinder(r, h, paint, {
    lid: 'parchment',
    on: k.times(8, (index) =>
      stroke(k.line([-r + index * r * 0.3, 0], [-r * 0.85 + index * r * 0.3, -h]), 'gold', 3.4, 'base'),
    ),
  }),
  k.hoops(r, [h - 2, 4], 'gold', 5),
];
/**
 * Held near (0, 0), with 8 below the hand and the rest above. The drummer turns the pair by -50
 * and 50.
 */
const stick = (turn: number) =>
  at(
    0,
    0,
    [
      tube(
        [
          [0, 8],
          [0, -36],
        ],
        'wood',
        5,
        2.6,
      ),
      body(k.circle(0, -38, 6), 'cream', { line: 2.6 }),
    ],
    { rotate: turn },
  );
/** Four drums, two cymbals, and still a hand free to wave. */
const drummer = unit(
  shadow(2, 6, 92, 36),
  at(-74, -4, [
    tube(
      [
        [0, 0],
        [0, -110],
      ],
      brass,
      5,
      2.6,
    ),
    at(0, -112, body(k.ellipse(0, 0, 27, 9), 'gold', { gloss: true }), { rotate: -12 }),
  ]),
  at(74, -6, [
    tube(
      [
        [0, 0],
        [0, -120],
      ],
      brass,
      5,
      2.6,
    ),
    at(0, -122, body(k.ellipse(0, 0, 27, 9), 'gold', { gloss: true }), { rotate: 14 }),
  ]),
  tentacle(
    [
      [-26, -60],
      [-52, -70],
      [-60, -98],
      [-46, -116],
    ],
    18,
    7,
    skin,
    light,
  ),
  tentacle(
    [
      [28, -60],
      [54, -70],
      [62, -98],
      [48, -116],
    ],
    18,
    7,
    skin,
    light,
  ),
  at(-46, -114, stick(-50)),
  at(48, -114, stick(50)),
  at(0, -48, octopusHead(1.16, skin, { on: dots(1.16) })),
  at(
    2,
    -132,
    at(0, 0, [
      body(path('M-36 8C-34 -8 -18 -16 0 -16C18 -16 34 -8 36 8C20 2 -20 2 -36 8Z'), 'red'),
      body(path('M30 6C44 2 50 8 56 16C46 18 36 16 28 12Z'), 'red', { line: 2.8 }),
    ]),
  ),
  at(-50, 2, drumOf(27, 36, 'teal')),
  at(50, 2, drumOf(27, 36, 'teal')),
  at(0, 10, drumOf(38, 46, 'red')),
  tentacle(
    [
      [-22, -62],
      [-40, -66],
      [-50, -58],
      [-46, -48],
    ],
    15,
    6,
    skin,
    light,
  ),
  tentacle(
    [
      [24, -62],
      [42, -66],
      [52, -58],
      [48, -48],
    ],
    15,
    6,
    skin,
    light,
  ),
);

/**
 * Has neither a shadow nor a unit of its own, because it is held up in the giant's left arm.
 */
const ship = [
  tube(
    [
      [0, -16],
      [0, -50],
    ],
    'timber',
    5,
    2.6,
  ),
  body(
    path('M-20 -46C-10 -50 12 -50 22 -44C16 -34 16 -26 20 -18C8 -22 -8 -22 -20 -18C-16 -28 -16 -36 -20 -46Z'),
    'cream',
    { line: 3, on: flat(k.rect(-30, -38, 60, 8), 'red') },
  ),
  at(0, -50, body(path('M0 0L16 -5L0 -11Z'), 'red', { line: 2.4 })),
  body(path('M-34 -18L-22 -12L22 -12L34 -20C32 0 18 10 0 10C-18 10 -30 2 -34 -18Z'), 'timber', {
    on: stroke(k.line([-40, -4], [40, -4]), 'gold', 4, 'base'),
  }),
];
/**
 * The way should begin at (0, 0), since the limb's own position is the shoulder. The default width
 * matches the 27 of the giant's lying arms.
 */
const arm = (way: k.Point[], width = 27): k.Art => tentacle(way, width, 8, skin, light);
/** Collects ships. The crew may go, and comes back for tea. */
export const giant: k.Limbs = {
  shadow: { art: shadow(4, 6, 112, 40) },
  leftArm: {
    at: [-40, -54],
    art: [
      arm([
        [0, 0],
        [-38, 0],
        [-64, -30],
        [-54, -66],
        [-36, -62],
      ]),
      at(-48, -66, ship, { rotate: -8 }),
    ],
  },
  rightArm: {
    at: [40, -54],
    art: arm([
      [0, 0],
      [38, -2],
      [62, -34],
      [56, -76],
      [36, -92],
      [30, -76],
    ]),
  },
  arms: { art: lying(108, 27) },
  head: { at: [0, -24], art: octopusHead(1.62, skin, { on: dots(1.62), mouth: false, eyes: false }) },
  eyes: {
    on: 'head',
    at: [0, -66],
    art: {
      open: k.art([-1, 1].map((side) => at(side * 24, 0, eye(18, 'gold', -side * 0.2)))),
      closed: k.art(
        [-1, 1].map((side) =>
          stroke(path(`M${side * 24 - 16} 0Q${side * 24} 12 ${side * 24 + 16} 0`), 'ink', 4.4),
        ),
      ),
    },
  },
  monocle: {
    on: 'head',
    at: [24, -66],
    art: [
      band(k.circle(0, 0, 22), 'gold', 8),
      k.highlight(
        [
          [-12, -2],
          [-5, -12],
        ],
        4,
        0.9,
      ),
      stroke(path('M18 14C34 30 30 46 22 56'), 'gold', 3.4),
    ],
  },
  mouth: { on: 'head', at: [0, -34], art: k.smile(26, true) },
  hat: {
    on: 'head',
    at: [4, -166],
    art: at(
      0,
      4,
      [
        body(k.ellipse(0, 0, 46, 13), 'ink'),
        body(path('M-30 0L-32 -44C-16 -52 16 -52 32 -44L30 0C14 7 -14 7 -30 0Z'), 'ink', {
          on: flat(path('M-50 -16C-20 -8 20 -8 50 -16L50 0C20 10 -20 10 -50 0Z'), 'teal'),
        }),
      ],
      { rotate: 8 },
    ),
  },
  air: { art: bubbles([86, -190, 7], [98, -208, 5]) },
};

/**
 * The giant's head is drawn without eyes and mouth, so that the eyes can have an open and a closed
 * state. Their places are worked out from the head at -24 and size 1.62: 26 × 1.62 is about 42,
 * which gives the eyes' -66, and 6 × 1.62 is about 10, which gives the mouth's -34. The monocle
 * shares the right eye's point (24, -66). A new size or position for the head means new numbers
 * for all three.
 */
export const sets = [
  k.family('seaoctopus', [
    drop,
    egg,
    baby,
    athlete,
    k.scaled(1.1, inJar),
    juggler,
    drummer,
    k.scaled(0.94, unit(k.posed(giant))),
  ]),
];
