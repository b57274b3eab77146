/*
 * Draws gingerbread, the giver of presents with his things, and three carol singers. The three
 * figures are tables of limbs: each limb names its joint and may name the limb it hangs on, and
 * `k.posed` turns the whole table into art for a unit. The still pieces, such as cutter, mittens,
 * hat and presents, are units from the start. Builders for sweets, the sack and a singer are
 * called with different sizes or paints, so a change in one shows in several drawings. `sets`
 * lines the results up, with a posed figure at the end of each family.
 */
import * as k from '../../kit.ts';
import {
  bobbleCap,
  ginger,
  holly,
  icing,
  lacquer,
  mitten,
  mustard,
  pair,
  pineWood,
  sprig,
  wool,
} from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Baked this morning, and already on his way.

const man =
  'M0 -104C28 -104 34 -82 24 -66L50 -68C66 -66 66 -44 50 -42L28 -38L37 -4C38 13 14 16 9 3L0 -20L-9 3C-14 16 -38 13 -37 -4L-28 -38L-50 -42C-66 -44 -66 -66 -50 -68L-24 -66C-34 -82 -28 -104 0 -104Z';

/**
 * The same outline is stroked five times and never filled, so the dough shows through the middle.
 * Two strokes lie at the bottom and three narrower ones are shifted by (-2, -8), which gives the
 * metal its height. The scale also thins the lines: 15 becomes about 11. Changing `man` changes
 * all five at once.
 */
const cutter = unit(
  shadow(2, 4, 56, 22),
  body(k.ellipse(0, -8, 62, 28), k.mix('cream', 'straw', 0.4)),
  at(
    0,
    8,
    [
      stroke(path(man), 'copper', 15),
      stroke(path(man), 'copper', 9, 'dark'),
      at(-2, -8, [
        stroke(path(man), 'copper', 12),
        stroke(path(man), 'copper', 6.5, 'base'),
        stroke(path(man), 'copper', 2.4, 'light'),
      ]),
    ],
    { scale: 0.74 },
  ),
  at(54, -6, k.grain(18, 'honey'), { rotate: 60 }),
);

/**
 * Takes its place directly instead of through `at`, in the coordinates of the limb it is drawn in.
 * The outline stays 2.2 for any radius, so very small sweets would be mostly line.
 */
const sweet = (x: number, y: number, paint: k.Paint, r = 5.4) =>
  body(k.circle(x, y, r), paint, { line: 2.2, gloss: true });

/** Runs as fast as he can. */
export const cookie: k.Limbs = {
  shadow: { art: shadow(4, 3, 56, 22) },
  legs: {
    art: pair((side) => [
      body(
        path(
          `M${side * 4} -58L${side * 36} -54C${side * 42} -30 ${side * 44} -16 ${side * 42} -6C${side * 38} 12 ${side * 12} 12 ${side * 10} -6Z`,
        ),
        ginger,
      ),
      icing(`M${side * 13} -14Q${side * 20} -22 ${side * 27} -14Q${side * 34} -8 ${side * 40} -16`),
    ]),
  },
  leftArm: {
    on: 'body',
    at: [-24, -96],
    art: [
      body(path('M4 -14C-20 -18 -40 -34 -50 -44C-64 -52 -76 -36 -66 -24C-52 -8 -26 12 4 16Z'), ginger),
      icing('M-58 -22Q-52 -28 -52 -36Q-50 -42 -44 -42'),
    ],
  },
  rightArm: {
    on: 'body',
    at: [24, -96],
    art: [
      body(path('M-4 -14C20 -14 36 -10 48 0C62 10 54 30 40 26C26 22 12 18 -4 16Z'), ginger),
      icing('M36 20Q42 16 42 8Q44 0 50 4'),
    ],
  },
  body: {
    art: [
      body(
        path(
          'M-30 -112C-12 -120 12 -120 30 -112C36 -90 40 -66 40 -50C20 -40 -20 -40 -40 -50C-40 -66 -36 -90 -30 -112Z',
        ),
        ginger,
      ),
      sweet(0, -92, 'red', 6.4),
      sweet(0, -70, 'leaf', 6.4),
    ],
  },
  head: {
    on: 'body',
    at: [0, -112],
    art: [
      body(k.ellipse(0, -36, 44, 42), ginger, {
        on: pair((side) => k.glow(side * 28, -22, 14, 'coral', 0.8)),
      }),
      icing('M-34 -56Q-26 -66 -18 -60Q-10 -72 0 -64Q10 -72 18 -60Q26 -66 34 -56', 5),
      icing('M-16 -20Q0 -8 16 -20', 4.4),
    ],
  },
  eyes: {
    on: 'head',
    at: [0, -150],
    art: {
      open: k.art(
        pair((side) => [
          body(k.circle(side * 16, 0, 8), 'milk', { line: 2.4 }),
          flat(k.circle(side * 15, 1, 4.6), 'ink', 'line'),
        ]),
      ),
      closed: k.art(pair((side) => icing(`M${side * 24} 0Q${side * 16} 6 ${side * 8} 0`, 4))),
    },
  },
  scarf: {
    on: 'body',
    at: [0, -112],
    art: [
      body(path('M-34 -8C-16 6 16 6 34 -8L34 8C16 20 -16 20 -34 8Z'), wool, {
        on: at(0, 20, k.knit(wool, 80, 34, 9)),
      }),
      body(path('M12 6L32 2L44 34L24 40Z'), wool, { on: at(26, 40, k.knit(wool, 50, 44, 9)) }),
    ],
  },
};

// He comes by night, and he is expected.

const mittens = unit(
  shadow(2, 4, 56, 20),
  tube(path('M-34 -12Q-60 -66 0 -74Q60 -66 34 -8'), 'cream', 5, 2.4),
  at(-28, -6, mitten(66, lacquer, 'cream'), { rotate: -14, flip: true }),
  at(28, -4, mitten(66, lacquer, 'cream'), { rotate: 14 }),
);

/**
 * The order matters: the fur band runs from -56 to 56 and covers the open lower edge of the cloth,
 * whose corners are at -52 and 52. The bobble then covers the tip near (78, -22). The holly, at
 * size 24, is below the limit of 34 from which its berries would get a gloss.
 */
const hat = unit(
  shadow(2, 4, 66, 26),
  body(path('M-52 -20C-54 -76 -20 -112 24 -108C64 -104 84 -66 78 -22C66 -46 58 -52 52 -20Z'), lacquer, {
    on: stroke(path('M6 -30Q8 -70 30 -92'), lacquer, 4, 'dark'),
  }),
  k.furTrim(
    [
      [-56, -14],
      [-20, -4],
      [20, -4],
      [56, -14],
    ],
    27,
    'cream',
  ),
  at(78, -14, k.fur(19, 18, 'cream')),
  at(-20, -34, holly(24), { rotate: -14 }),
);

/**
 * Used both on its own and on a back. Only the sack and the sideways places of the two gifts
 * follow `height`: at 112 they sit 22.4 to either side, at 118 it is 23.6. The gifts and the candy
 * cane keep their size, so a much smaller sack would look overfilled.
 */
const sack = (height: number) =>
  at(
    0,
    0,
    k.sack(height, mustard, {
      filling: [
        at(-height * 0.2, 4, k.gift(0.26, 'red', 'cream'), { rotate: -12 }),
        at(height * 0.2, 2, k.gift(0.24, 'leaf', 'gold'), { rotate: 10 }),
        at(
          0,
          -6,
          k.candyCane(
            [
              [0, 10],
              [0, -20],
              [3, -34],
              [12, -38],
              [20, -32],
            ],
            8,
          ),
        ),
      ],
    }),
  );
/**
 * The loose gift and the fir twig come after the sack and overlap its foot. The twig is drawn
 * upwards by `sprig`, and the turn of -60 lays it over to the left.
 */
const presents = unit(
  shadow(2, 4, 66, 28),
  sack(112),
  at(46, 8, k.gift(0.26, 'sky', 'red')),
  at(-44, 6, sprig(34), { rotate: -60 }),
);

/**
 * Joints are given in the coordinates of the whole figure, not of the parent limb: the head hangs
 * at -118 and its skull is drawn 30 higher, at -148, and the eyes on it have -150. Art is relative
 * to its own joint. That is why the cap, with its joint at -164, is pushed down by 14 again:
 * `bobbleCap` wants the centre of the head as its origin. Move a joint and the shift inside the
 * art has to change against it. The keys run from back to front, with the sack before the body.
 */
export const santa: k.Limbs = {
  shadow: { art: shadow(4, 3, 76, 30) },
  sack: { on: 'body', at: [56, -100], art: at(14, 74, sack(118)) },
  body: {
    art: [
      k.feet(24, 22, 'ink'),
      body(
        path(
          'M-38 -122C-14 -130 14 -130 38 -122C60 -88 66 -46 60 -18C30 -4 -30 -4 -60 -18C-66 -46 -60 -88 -38 -122Z',
        ),
        lacquer,
        {
          on: [flat(k.rect(-9, -130, 18, 130), 'cream'), stroke(path('M-70 -58Q0 -36 70 -58'), 'ink', 16)],
        },
      ),
      stroke(k.rect(-14, -58, 28, 20, 4), 'gold', 9),
      stroke(k.rect(-14, -58, 28, 20, 4), 'gold', 5, 'base'),
      k.furTrim(
        [
          [-58, -16],
          [-20, -6],
          [20, -6],
          [58, -16],
        ],
        18,
        'cream',
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-42, -106],
    art: k.arm(
      [
        [0, 0],
        [-26, 16],
        [-40, 0],
      ],
      lacquer,
      'leaf',
      { width: 24, cuff: 'cream', fist: 15 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [42, -106],
    art: k.arm(
      [
        [0, 0],
        [20, 18],
        [14, 2],
      ],
      lacquer,
      'leaf',
      { width: 24, cuff: 'cream', fist: 15 },
    ),
  },
  head: {
    on: 'body',
    at: [0, -118],
    art: at(0, -30, [
      k.skull(38, 'skin', 'coral'),
      body(path('M-40 4C-30 16 -16 12 0 8C16 12 30 16 40 4C50 40 26 74 0 80C-26 74 -50 40 -40 4Z'), 'cream', {
        on: [-20, 0, 20].map((x) =>
          stroke(path(`M${x} 26Q${x * 0.8} 46 ${x * 0.5} 64`), 'cream', 3.6, 'dark'),
        ),
      }),
      body(path('M0 14C-10 4 -30 8 -38 22C-26 30 -8 30 0 22C8 30 26 30 38 22C30 8 10 4 0 14Z'), 'milk'),
      at(0, 10, k.nose(10, 'rose')),
      at(0, 26, k.smile(13, true)),
      pair((side) => body(k.ellipse(side * 16, -17, 10, 5), 'milk', { line: 2.2 })),
    ]),
  },
  eyes: { on: 'head', at: [0, -150], art: k.eyes(37, 'sea') },
  cap: { on: 'head', at: [0, -164], art: at(0, 14, bobbleCap(38)) },
};

// They know only one song, but all of its verses.

const book = [
  body(path('M-22 -8L0 -2L22 -8L22 16L0 22L-22 16Z'), 'parchment', { line: 3 }),
  stroke(k.line([0, -2], [0, 22]), 'parchment', 2.6),
  [-13, 10].map((x) => [
    stroke(k.line([x, 2], [x, 10]), 'ink', 2),
    flat(k.ellipse(x - 2, 11, 3, 2.4), 'ink', 'line'),
  ]),
];
/**
 * Hat and scarf are fitted to the critter by proportion alone, around a point 0.62 of the height
 * above the feet. They come after the critter so that they lie on it. Since `options` is spread
 * after the mood, a mood passed in would win; the callers here pass none, so all of them laugh.
 */
const singer = (height: number, paint: k.Paint, options: k.CritterOptions, cap: k.Paint, scarf: k.Paint) => {
  // The measure for everything worn. At a height of 104 it is 31.2: the hat gets a radius of about
  // 26, and the tail of the scarf ends 60.5 below the centre at -64.5, so about 4 above the feet.
  const r = height * 0.3;
  return [
    k.critter(height, paint, { mood: 'laughing', ...options }),
    at(0, -height * 0.62, [
      k.woollyHat(r * 0.84, cap, 'cream'),
      body(
        path(
          `M${-r} ${r * 0.74}C${-r * 0.4} ${r * 1.06} ${r * 0.4} ${r * 1.06} ${r} ${r * 0.74}L${r * 0.96} ${r * 1.16}C${r * 0.4} ${r * 1.44} ${-r * 0.4} ${r * 1.44} ${-r * 0.96} ${r * 1.16}Z`,
        ),
        scarf,
      ),
      body(
        path(`M${r * 0.3} ${r * 1.1}L${r * 0.72} ${r}L${r * 0.86} ${r * 1.9}L${r * 0.4} ${r * 1.94}Z`),
        scarf,
      ),
    ]),
  ];
};
/** They stand in front of their foot point. */
export const singers: k.Limbs = {
  shadow: { art: shadow(4, -24, 100, 24) },
  star: {
    at: [4, -60],
    art: [
      tube(k.line([0, 20], [0, -112]), pineWood, 7),
      k.glow(0, -132, 46, 'lemon', 0.6),
      at(0, -132, k.goldStar(26)),
    ],
  },
  bear: { at: [-42, -44], art: singer(112, 'umber', { ears: 'round', tail: false }, mustard, lacquer) },
  rabbit: {
    at: [46, -44],
    art: singer(104, k.mix('tan', 'cream', 0.4), { ears: 'round', tail: false }, 'leaf', mustard),
  },
  fox: {
    at: [2, -10],
    art: [singer(104, 'flame', { ears: 'pointed', tail: false }, 'sea', 'leaf'), at(0, -22, book)],
  },
};

/**
 * In the first two families the things come before the one they belong to: the cutter before the
 * cookie, then mittens, hat and presents before their owner. The singers are a family with a
 * single member. Posing happens here, once, while the exported limb tables stay as they are for
 * other uses.
 */
export const sets = [
  k.family('xmcookie', [cutter, unit(k.posed(cookie))]),
  k.family('xmsanta', [mittens, hat, presents, unit(k.posed(santa))]),
  k.family('xmpack', [unit(k.posed(singers))]),
];
