/*
 * Builds an upright shrimp from a size and a few options, and dresses it as a dancer, boxer, cook,
 * king and others. `shrimp` returns a list of art from back to front, and costumes slip into fixed
 * places in it: `behind`, `on`, `before` and `hat`. The size scales the creature but not the
 * costume, so callers write costume coordinates at their final size. `sets` gathers the drawings
 * in order, ending with the palace, whose named parts are first put together by `k.posed`.
 */
import * as k from '../../kit.ts';
import { bubbles, eye, jellyfish, pearl, porthole } from '../undersea/parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The default shrimp colour, also used for the eggs, the palace's middle roof and one of the
 * farm's young in nurseries.ts.
 */
export const rosy = k.mix('coral', 'pink', 0.35);

/**
 * Everything may be left out, which gives a plain rosy shrimp. Art options are inserted unscaled,
 * so changing the size of a dressed shrimp means adjusting its costume too.
 */
interface ShrimpOptions {
  /**
   * `rings` and `feelers` take their defaults from this, so it must stay ahead of them in the
   * parameter list: a default can read only parameters to its left.
   */
  paint?: k.Paint;
  /** Rings between its plates. */
  rings?: k.Paint;
  /**
   * Follows the rings in the list given to `k.flesh`, so the boxer's shorts cover them.
   */
  on?: k.Art;
  /**
   * Measured from the head's origin, at (-8, -92) times the size. It lies over the face but under
   * the eyes, which come last, so a helmet cannot hide them.
   */
  hat?: k.Art;
  behind?: k.Art;
  /**
   * Lies over body and feelers but under the head, so raised arms and fur collars never cover the
   * face.
   */
  before?: k.Art;
  feelers?: k.Paint;
  /**
   * Enlarges the head alone, on top of the size. The head's place depends on the size only, so a
   * larger value makes it grow around the same spot.
   */
  young?: number;
}

/** Stands upright on its tail and looks to the left; 118 high at size 1. Lines keep their width. */
export const shrimp = (
  s: number,
  {
    paint = rosy,
    rings = k.shade(paint, 0.35),
    on,
    hat,
    behind,
    before,
    feelers = paint,
    young = 1,
  }: ShrimpOptions = {},
) => {
  const p = (x: number, y: number): k.Point => [x * s, y * s];
  const h = s * young;
  // Runs from the tail up to the neck, with the thickness third. All three numbers scale: at size
  // 0.5 the station (26, -24, 27) becomes (13, -12, 13.5).
  const spine = [
    [-6, -8, 14],
    [14, -8, 20],
    [26, -24, 27],
    [24, -46, 33],
    [10, -66, 36],
    [-4, -84, 34],
  ].map(([x, y, w]): k.Station => [x! * s, y! * s, w! * s]);
  // The order matters: tail fan, legs, body, feelers, then the head over the feelers' roots. Each
  // ring is stroked twice, 6 wide in the body paint and then 3.4 wide in the ring paint, which
  // leaves a border of 1.3 on either side at size 1.
  return [
    behind,
    [-30, 0, 30].map((turn) =>
      at(...p(-10, -8), body(k.petal(25 * s, 14 * s, 0.3), rings, { line: 2.8 }), { rotate: turn - 84 }),
    ),
    k.times(4, (index) =>
      tube(
        [
          p(4 + index * 4, -26 - index * 10),
          p(-10 + index * 2, -20 - index * 10),
          p(-14 + index * 2, -10 - index * 10),
        ],
        paint,
        4.4 * s,
        2.4,
      ),
    ),
    k.flesh(spine, paint, {
      on: [
        [
          [-2, -2, 6, -18],
          [10, -14, 32, -12],
          [8, -26, 46, -34],
          [4, -40, 46, -56],
          [-6, -54, 32, -78],
        ].map(([a, b, c, d]) => [
          stroke(k.line(p(a!, b!), p(c!, d!)), paint, 6 * s),
          stroke(k.line(p(a!, b!), p(c!, d!)), rings, 3.4 * s, 'base'),
        ]),
        on,
      ],
    }),
    [
      [-1, -34, -128],
      [1, -6, -138],
    ].map(([side, x, y]) =>
      stroke(
        k.curve([p(-12 + side! * 3, -98), p(-18 + side! * 12, -120), p(x!, y! + 2), p(x! - 16, y! + 12)]),
        feelers,
        3.4,
      ),
    ),
    before,
    at(...p(-8, -92), [
      body(
        k.path(
          `M${20 * h} ${8 * h}C${26 * h} ${-12 * h} ${6 * h} ${-25 * h} ${-12 * h} ${-20 * h}C${-24 * h} ${-18 * h} ${-32 * h} ${-10 * h} ${-42 * h} ${-10 * h}C${-34 * h} ${-2 * h} ${-30 * h} ${12 * h} ${-16 * h} ${17 * h}C${0} ${20 * h} ${16 * h} ${20 * h} ${20 * h} ${8 * h}Z`,
        ),
        paint,
        { gloss: true },
      ),
      flat(k.ellipse(-12 * h, 9 * h, 6 * h, 4 * h), 'red', 'base', 0.4),
      stroke(
        k.curve([
          [-27 * h, 7 * h],
          [-21 * h, 12 * h],
          [-14 * h, 10 * h],
        ]),
        'ink',
        3,
      ),
      hat,
      [-1, 1].map((side) => at((side * 9 - 6) * h, (-14 - (side > 0 ? 2 : 0)) * h, eye(8 * h, 'ink', -0.4))),
    ]),
  ];
};

/**
 * The outer bottom eggs leave a gap of 34 - 2 × 15 = 4, which the egg at x = 0 covers. The upper
 * two come last and rest on these.
 */
const roe = unit(
  shadow(3, 3, 42, 17),
  [
    [-17, -14],
    [17, -14],
    [0, -10],
    [-8, -32],
    [10, -32],
  ].map(([x, y]) =>
    body(k.circle(x!, y!, 15), rosy, {
      gloss: true,
      on: [
        flat(k.circle(x!, y! + 2, 9), 'lemon', 'light', 0.6),
        flat(k.circle(x! - 3, y! + 1, 2.6), 'ink', 'line'),
      ],
    }),
  ),
  at(-30, 4, k.grass(22, 'moss')),
);
/**
 * The head factor is 0.5 × 1.7 = 0.85, close to the dancer's 0.9 × 1.05 = 0.945 on a much smaller
 * body, hence the childish look.
 */
const baby = unit(shadow(2, 3, 40, 15), shrimp(0.5, { young: 1.7 }), bubbles([-42, -66, 5], [-36, -80, 4]));
const glassy = k.mix('ice', 'sky', 0.4);
/** Is not in love yet, but well prepared. */
const glass = unit(
  shadow(2, 3, 42, 16),
  stroke(path('M-26 -44C-40 -66 -34 -84 -44 -100'), 'milk', 3.2),
  body(k.heart(-46, -120, 21), 'red', { gloss: true }),
  shrimp(0.72, { paint: glassy, rings: 'milk', young: 1.16, feelers: 'milk' }),
  tube(
    [
      [0, -46],
      [-14, -38],
      [-26, -44],
    ],
    glassy,
    6,
  ),
);
const tutu = (y: number, r: number) =>
  k.times(9, (index) => {
    // Nine petals go from -104 to -104 + 8 × 26 = 104 degrees, even on both sides. Another number
    // of petals needs another start or step.
    const turn = -104 + index * 26;
    return at(12, y, body(k.petal(r, r * 0.5, 0.8), index % 2 ? 'rose' : 'milk', { line: 2.6 }), {
      rotate: turn,
    });
  });
/**
 * The tutu goes in `behind`, so tail and body stand in front of it, and the outer scale flattens
 * the finished fan. The arms go in `before` and pass beneath the head on their way up.
 */
const dancer = unit(
  shadow(2, 3, 46, 17),
  shrimp(0.9, {
    paint: 'pink',
    young: 1.05,
    behind: at(0, 0, at(4, -10, tutu(-26, 44)), { scale: [1, 0.86] }),
    before: [
      at(14, -34, k.bow(22, 'lemon'), { rotate: 14 }),
      [-1, 1].map((side) =>
        tube(
          [
            [2 + side * 14, -58],
            [2 + side * 44, -80],
            [2 + side * 34, -118],
            [2 + side * 12, -128],
          ],
          'pink',
          7,
        ),
      ),
    ],
    hat: [body(k.circle(12, -24, 10), 'berry', { gloss: true }), at(2, -19, k.goldStar(8))],
  }),
);
/**
 * Stripes for the `on` option, which `shrimp` does not scale. So `s` must repeat the shrimp's own
 * size, as with 0.98 and 0.94 below; a width of 9 at 0.98 comes out as 8.82.
 */
const bars = (s: number, paint: k.Paint, width: number) =>
  [
    [-4, -12, 12, -26],
    [6, -34, 50, -44],
    [0, -50, 44, -70],
  ].map(([a, b, c, d]) => stroke(k.line([a! * s, b! * s], [c! * s, d! * s]), paint, width * s, 'base'));
/** Whoever looks like a sweet had better sell some. */
const striped = unit(
  shadow(-6, 3, 62, 19),
  at(
    -46,
    4,
    k.candyCane(
      [
        [0, 0],
        [0, -84],
        [-6, -100],
        [-22, -102],
        [-28, -86],
      ],
      14,
    ),
  ),
  shrimp(0.98, {
    paint: 'red',
    rings: 'milk',
    on: bars(0.98, 'milk', 9),
    feelers: 'milk',
    before: tube(
      [
        [-10, -62],
        [-30, -52],
        [-44, -58],
      ],
      'red',
      8,
    ),
    hat: at(2, -4, k.hats.straw(22, 'cream', 'red')),
  }),
);
/**
 * Paints the tiger's body and ears alike. Its hoop reaches from y = -142 down to -22, but flames
 * are kept only above y = -44, so the bottom stays bare. The shrimp comes last, in front of the
 * hoop.
 */
const amber = k.mix('flame', 'honey', 0.4);
/** Jumps through fire. Under water that is less dangerous than it looks, and much harder to light. */
const tiger = unit(
  shadow(2, 4, 66, 21),
  tube(
    [
      [6, 2],
      [6, -24],
    ],
    'iron',
    9,
  ),
  k
    .around(11, 6, -82, 60)
    .filter(([, y]) => y < -44)
    .map(([x, y]) => at(x, y + 8, k.flame(34))),
  band(k.ellipse(6, -82, 60, 60), 'gold', 11),
  at(
    4,
    -22,
    at(
      0,
      0,
      shrimp(0.94, {
        paint: amber,
        rings: 'ink',
        on: bars(0.94, 'ink', 7),
        feelers: 'ink',
        hat: [
          [-20, 20],
          [8, 42],
        ].map(([x, turn]) =>
          at(x! * 0.6 + 6, -17, body(k.petal(16, 14, 0.4), amber, { line: 2.8 }), { rotate: turn! }),
        ),
      }),
      { rotate: -14 },
    ),
  ),
);
/**
 * Unflipped, the cuff sits on the right at x 10 to 21, which suits an arm stretched to the left.
 * The flip is applied around the glove's own origin, before the outer `at` moves it.
 */
const glove = (x: number, y: number, flip = false) =>
  at(
    x,
    y,
    at(
      0,
      0,
      [
        body(
          path('M14 -10C16 8 10 18 -4 18C-20 18 -26 6 -24 -6C-22 -20 -4 -24 6 -18C12 -16 14 -14 14 -10Z'),
          'red',
          { gloss: true },
        ),
        body(k.ellipse(-2, 6, 10, 6), 'red', { line: 2.6 }),
        body(k.rect(10, -10, 11, 20, 4), 'milk', { line: 2.8 }),
      ],
      { flip },
    ),
  );
const boxer = unit(
  shadow(2, 3, 56, 20),
  shrimp(1.06, {
    paint: rosy,
    on: [
      flat(path('M-10 -40L50 -30L44 -4L-10 0Z'), 'blue'),
      stroke(path('M-10 -38L52 -30'), 'lemon', 6, 'base'),
    ],
    before: [
      tube(
        [
          [-14, -66],
          [-40, -62],
          [-52, -74],
        ],
        rosy,
        8,
      ),
      tube(
        [
          [20, -62],
          [38, -58],
          [42, -74],
        ],
        rosy,
        8,
      ),
      glove(-62, -80),
      glove(50, -86, true),
    ],
    hat: band(path('M-30 -12C-14 -22 8 -22 22 -4'), 'lemon', 8),
  }),
);
/**
 * The blades cross at the origin, turned 14 degrees either way, so the barber can place and tilt
 * the whole pair with one `at`. His arm is drawn first and the handles cover its end.
 */
const scissors = [
  band(k.circle(-7, 12, 7), 'red', 5),
  band(k.circle(7, 12, 7), 'red', 5),
  at(
    0,
    0,
    body(
      k.poly(
        [
          [-3, 8],
          [0, -32],
          [4, 8],
        ],
        1,
      ),
      'silver',
      { line: 2.6 },
    ),
    { rotate: 14 },
  ),
  at(
    0,
    0,
    body(
      k.poly(
        [
          [-4, 8],
          [0, -32],
          [3, 8],
        ],
        1,
      ),
      'silver',
      { line: 2.6 },
    ),
    { rotate: -14 },
  ),
];
/** Cleans teeth as well, the customers are sharks. */
const barber = unit(
  shadow(4, 4, 64, 21),
  at(52, 2, [
    k.cylinder(13, 8, 'gold'),
    at(
      0,
      -8,
      k.cylinder(9, 76, 'milk', {
        on: k.times(9, (index) =>
          stroke(k.line([-14, 8 - index * 12], [14, -6 - index * 12]), index % 2 ? 'red' : 'blue', 5, 'base'),
        ),
      }),
    ),
    at(0, -86, body(k.circle(0, 0, 10), 'gold', { gloss: true })),
  ]),
  shrimp(1.16, {
    paint: k.mix('coral', 'honey', 0.3),
    before: [
      body(path('M-22 -60C-4 -50 14 -50 30 -58L32 -20C18 -10 -2 -12 -16 -22Z'), 'milk', {
        on: [-12, 0, 12, 24].map((x) => stroke(k.line([x, -66], [x + 2, -6]), 'sky', 3, 'base')),
      }),
      tube(
        [
          [-14, -64],
          [-40, -58],
          [-50, -72],
        ],
        k.mix('coral', 'honey', 0.3),
        8,
      ),
      at(-54, -86, scissors, { rotate: -16 }),
    ],
    hat: [
      body(
        path('M-30 4C-36 -2 -42 2 -46 -4C-44 8 -36 14 -28 10C-20 14 -12 8 -10 -2C-16 2 -22 0 -30 4Z'),
        'ink',
        { line: 2.4 },
      ),
      body(path('M-22 -18C-16 -38 18 -34 22 -8C12 -20 -4 -22 -22 -18Z'), 'ink', { gloss: true }),
    ],
  }),
);
/**
 * The pot is drawn before the shrimp, so the spoon, being part of `before`, hangs in front of it.
 * Legs, bubbles and fruit are measured from the pot's place at (-50, 4).
 */
const cook = unit(
  shadow(4, 4, 68, 23),
  at(-50, 4, [
    [-18, 0, 18].map((x) =>
      tube(
        [
          [x, 2],
          [x * 0.8, -6],
        ],
        'iron',
        6,
      ),
    ),
    k.pot(58, 40, 'iron', 'lemon'),
    k.moving('smoke', bubbles([-8, -52, 6], [8, -64, 5])),
    at(8, -42, k.fruit(6, 'red', false)),
  ]),
  shrimp(1.14, {
    paint: rosy,
    before: [
      body(path('M-22 -62C-4 -52 14 -52 32 -62L34 -18C18 -8 -2 -10 -16 -22Z'), 'milk'),
      stroke(path('M-20 -44C0 -36 16 -36 34 -44'), 'red', 5, 'base'),
      tube(
        [
          [-14, -64],
          [-36, -60],
          [-46, -68],
        ],
        rosy,
        8,
      ),
      at(
        -46,
        -72,
        [
          tube(
            [
              [0, -18],
              [-4, 34],
            ],
            'wood',
            6,
          ),
          body(k.ellipse(0, -24, 8, 10), 'wood', { line: 2.8 }),
        ],
        { rotate: 10 },
      ),
    ],
    hat: at(0, -2, k.hats.chef(26)),
  }),
);
const steel = k.mix('silver', 'sky', 0.25);
/**
 * Body plates are shaped from a half width `r` and listed from the tail upwards, so a higher plate
 * overlaps the one below. Their places are final and do not follow the size 1.2. In the hat the
 * helmet comes after the feathers and hides their roots.
 */
const knight = unit(
  shadow(4, 4, 66, 23),
  shrimp(1.2, {
    paint: 'red',
    behind: body(path('M14 -96C44 -96 62 -60 66 -14C48 -8 30 -12 20 -20Z'), 'blue'),
    before: [
      [
        [2, -24, 18],
        [24, -40, 23],
        [18, -62, 25],
        [4, -82, 25],
      ].map(([x, y, r]) =>
        at(
          x!,
          y!,
          body(
            path(
              `M${-r!} -6C${-r! * 0.6} -17 ${r! * 0.6} -17 ${r!} -6L${r! * 0.9} 9C${r! * 0.4} 17 ${-r! * 0.4} 17 ${-r! * 0.9} 9Z`,
            ),
            steel,
            { gloss: true, line: 3 },
          ),
          { rotate: 16 },
        ),
      ),
      tube(
        [
          [-12, -68],
          [-36, -60],
          [-48, -66],
        ],
        'red',
        8,
      ),
      at(-52, -64, k.shield(50, 'blue', 'gold', at(0, 0, k.starfish(11, 'lemon')))),
    ],
    hat: [
      at(
        12,
        -20,
        [-30, 0, 30].map((turn) => at(0, 0, k.feather(42, 'blue', 'lemon'), { rotate: turn + 24 })),
      ),
      body(path('M-34 -8C-30 -32 20 -34 25 6C14 0 2 -4 -6 -12C-14 -8 -24 -8 -34 -8Z'), steel, {
        gloss: true,
      }),
      band(path('M-34 -8C-24 -8 -14 -8 -6 -12C2 -4 14 0 25 6'), 'gold', 5),
    ],
  }),
);
/**
 * The violet and pink mix is written out for the body, for the arm and again for the owner in
 * `palace`; keep the three equal. The collar ends `before`, so the head covers its upper edge.
 */
const king = unit(
  k.glow(0, -80, 108, 'honey', 0.5),
  shadow(4, 5, 74, 26),
  shrimp(1.28, {
    paint: k.mix('violet', 'pink', 0.4),
    rings: 'lemon',
    feelers: 'gold',
    behind: [
      body(path('M10 -116C56 -110 74 -54 78 2C50 18 10 18 -12 6Z'), 'red', {
        on: [40, 58].map((x) => stroke(path(`M${x * 0.6} -110Q${x} -50 ${x} 14`), 'red', 4, 'dark')),
      }),
      k.furTrim(
        [
          [-12, 8],
          [30, 17],
          [78, 4],
        ],
        15,
        'cream',
      ),
    ],
    before: [
      tube(
        [
          [-14, -76],
          [-42, -68],
          [-56, -76],
        ],
        k.mix('violet', 'pink', 0.4),
        9,
      ),
      at(-58, -78, [
        tube(
          [
            [0, 62],
            [0, -30],
          ],
          'gold',
          7,
        ),
        at(0, -46, k.scallop(18, 'coral')),
      ]),
      k.furTrim(
        [
          [-26, -86],
          [-6, -78],
          [16, -82],
          [34, -98],
        ],
        17,
        'cream',
      ),
    ],
    hat: at(0, 0, k.hats.crown(27, 'gold', 'teal')),
  }),
);

const shellPink = k.mix('rose', 'milk', 0.25);
/**
 * Stands on (x, y) and derives window, roof and pearl from radius and height. For the middle
 * tower, y = -38, r = 24 and h = 128 put the roof at -166 and the pearl 24 × 1.25 = 30 higher, at
 * -196.
 */
const spire = (x: number, y: number, r: number, h: number, roof: k.Paint) =>
  at(x, y, [
    k.cylinder(r, h, shellPink, {
      on: at(0, -h * 0.5, flat(k.ellipse(-r * 0.1, 0, r * 0.28, r * 0.44), 'lemon', 'light')),
    }),
    at(0, -h, jellyfish(r * 1.4, roof, undefined, false)),
    at(0, -h - r * 1.25, pearl(r * 0.26)),
  ]);
/** He has one guard, one cook, one barber, and a hundred rooms. */
export const palace: k.Limbs = {
  light: { art: k.glow(0, -110, 126, 'pink', 0.5) },
  shadow: { art: shadow(4, 7, 104, 38) },
  far: {
    art: [spire(-48, -28, 17, 102, 'violet'), spire(48, -28, 17, 92, 'violet'), spire(0, -38, 24, 128, rosy)],
  },
  hall: {
    art: [
      body(path('M-84 -4C-90 -56 -52 -92 0 -94C52 -92 90 -56 84 -4C52 14 -52 14 -84 -4Z'), shellPink, {
        on: [-0.8, -0.46, -0.15, 0.15, 0.46, 0.8].map((x) =>
          stroke(path(`M${x * 40} 16Q${x * 110} -40 ${x * 46} -98`), rosy, 4.6, 'base'),
        ),
      }),
      band(path('M-84 -4C-52 14 52 14 84 -4'), 'gold', 10),
      body(path('M-24 7L-24 -28C-22 -50 22 -50 24 -28L24 7Z'), 'violet', {
        on: [
          stroke(k.line([0, -60], [0, 10]), 'violet', 3.4),
          [-6, 6].map((x) => flat(k.circle(x, -16, 3), 'gold', 'light')),
        ],
      }),
      [-1, 1].map((side) => at(side * 52, -34, porthole(14, 'gold', 'lemon'))),
    ],
  },
  near: { art: [spire(-78, 10, 14, 50, 'lemon'), spire(78, 10, 14, 50, 'lemon')] },
  owner: {
    at: [-34, 20],
    art: shrimp(0.5, {
      paint: k.mix('violet', 'pink', 0.4),
      young: 1.2,
      hat: k.hats.crown(14, 'gold', 'teal'),
    }),
  },
};

/**
 * `palace` is a record of named parts and not a unit, hence `k.posed` and `unit` around it. Its
 * parts are written from back to front, with the owner last.
 */
export const sets = [
  k.family('seashrimps', [
    roe,
    baby,
    glass,
    dancer,
    striped,
    tiger,
    boxer,
    barber,
    cook,
    knight,
    king,
    unit(k.posed(palace)),
  ]),
];
