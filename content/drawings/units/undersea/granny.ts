/*
 * Draws the seven pieces of the granny family, from loose wool to a submarine in a pullover, which
 * is also exported as separate limbs. Knitted things share one recipe: a body in a yarn colour
 * with k.knit in the same colour laid on it. The submariner's limbs name the limb they hang on,
 * yet their at points are given in the whole drawing's coordinates: the head's art is raised 30
 * from -96, so eyes and glasses are anchored at -126. Shifting the head therefore means shifting
 * those two as well.
 */
import * as k from '../../kit.ts';
import { brass, bubbles, kelp, porthole, weed } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The main yarn, used from the first fleece to the boat's pullover, so the later pieces look
 * knitted from the same wool.
 */
const wool = k.mix('violet', 'lilac', 0.45);
/**
 * The second yarn: fins and stripes of the knitted fish, the ball on the chair and the band around
 * the boat.
 */
const other = k.mix('lemon', 'cream', 0.3);
/**
 * Hair and bun of the submariner. Both need the same colour, as they are separate shapes with the
 * skull drawn between them.
 */
const grey = k.mix('silver', 'lilac', 0.25);

/** Shorn from whoever held still. */
const seaWool = unit(
  shadow(4, 3, 46, 19),
  body(k.cloud(0, -24, 42, 26, 10, 0.6), wool, {
    on: [
      [-22, -28, 9],
      [0, -34, 11],
      [20, -26, 9],
      [-8, -16, 10],
      [14, -12, 8],
    ].map(([x, y, r]) =>
      stroke(
        path(
          `M${x! - r!} ${y}C${x! - r!} ${y! - r! * 1.4} ${x! + r!} ${y! - r! * 1.4} ${x! + r! * 0.7} ${y}C${x! + r! * 0.3} ${y! + r! * 0.6} ${x! - r! * 0.5} ${y! + r! * 0.3} ${x! - r! * 0.2} ${y! - r! * 0.2}`,
        ),
        wool,
        3,
        'dark',
      ),
    ),
  }),
  at(-34, -8, k.leaf(24, 11, weed), { rotate: -60 }),
  at(30, 2, k.starfish(11, 'coral'), { rotate: 20 }),
);

/**
 * The working point is at (0, 0) and the knob at the far end, so a caller places the point and
 * turns the needle about it.
 */
const needle = (length: number, paint: k.Paint) => [
  tube(
    [
      [0, 0],
      [0, -length],
    ],
    paint,
    6,
    2.8,
  ),
  at(0, -length, body(k.circle(0, 0, 8), 'pink', { line: 2.8, gloss: true })),
];
/**
 * Turned by 40 and -40 about points at x -20 and 20, the needles cross at about y -26, and the
 * knobs end up on the opposite sides near x 30 and -30. The knitting spans that crossing and comes
 * after them, so it hangs in front. The loose thread starts at its right edge and is painted last.
 */
const needles = unit(
  shadow(2, 3, 54, 20),
  at(-20, -2, needle(78, brass), { rotate: 40 }),
  at(20, -2, needle(78, brass), { rotate: -40 }),
  body(path('M-30 -44C-10 -36 10 -36 30 -44L34 -4C16 6 -16 6 -34 -4Z'), wool, {
    on: at(0, 6, k.knit(wool, 90, 60, 11)),
  }),
  tube(
    [
      [32, -8],
      [46, 6],
      [30, 12],
      [14, 8],
    ],
    wool,
    5,
    2.4,
  ),
);

/**
 * With chain on, nine beads hang in a sine arc: at r 25 they begin at (-57.5, 12.5), sink to y
 * 35.5 at the fifth and rise again. The 8 in the sine is the bead count less one. The flag also
 * picks the lenses, full lilac for glasses lying alone and ice at 0.25 for a worn pair, so that
 * the eyes show through. The Math.max floors keep small frames visible: at r 11 the rim would be
 * 3.1 wide and is drawn at 5.
 */
const glasses = (r: number, chain = true) => [
  chain &&
    k.times(9, (index) =>
      flat(
        k.circle(-r * 2.3 + index * r * 0.56, r * (0.5 + Math.sin((index / 8) * Math.PI) * 0.92), r * 0.12),
        'gold',
        'line',
      ),
    ),
  band(
    k.curve([
      [-r * 0.3, -2],
      [0, -r * 0.24],
      [r * 0.3, -2],
    ]),
    'gold',
    Math.max(5, r * 0.26),
  ),
  [-1, 1].map((side) =>
    at(side * r * 1.14, 0, [
      flat(k.circle(0, 0, r), chain ? 'lilac' : 'ice', 'light', chain ? 1 : 0.25),
      band(k.circle(0, 0, r), 'gold', Math.max(5, r * 0.28)),
      k.highlight(
        [
          [-r * 0.5, 0],
          [-r * 0.22, -r * 0.46],
        ],
        Math.max(2.4, r * 0.13),
        0.9,
      ),
    ]),
  ),
];
/**
 * The side arms start at x 52, just inside the lenses' outer edge at 1.14 * 25 + 25 = 53.5, and
 * are listed first so the frames cover the joints. A different radius needs new arm positions.
 */
const roundGlasses = unit(
  shadow(2, 3, 62, 19),
  [-1, 1].map((side) =>
    tube(
      [
        [side * 52, -32],
        [side * 58, -62],
        [side * 42, -74],
      ],
      'gold',
      5,
      2.6,
    ),
  ),
  at(0, -30, glasses(25)),
);

/**
 * The handle comes before the cup, whose wall hides both its ends. It is one path stroked 14 and
 * then 7.6 wide, which leaves an edge of 3.2. Rim and tea follow as two ellipses, the smaller on
 * top so a ring of the rim stays, and the kelp after them so that it rises out of the tea.
 */
const tea = unit(
  shadow(4, 3, 58, 25),
  body(k.ellipse(2, -3, 52, 22), 'milk', { on: stroke(k.ellipse(2, -3, 44, 17), wool, 5, 'base') }),
  at(0, -8, [
    stroke(path('M30 -42C60 -46 60 -14 26 -14'), 'milk', 14),
    stroke(path('M30 -42C60 -46 60 -14 26 -14'), 'cream', 7.6, 'base'),
    body(path('M-36 -54L36 -54C36 -22 24 0 0 0C-24 0 -36 -22 -36 -54Z'), 'cream', {
      on: [
        [-22, -26],
        [0, -18],
        [20, -28],
      ].map(([x, y]) => at(x!, y!, k.blossom(8, 'violet'))),
    }),
    body(k.ellipse(0, -54, 36, 13), 'milk', { line: 3 }),
    flat(k.ellipse(0, -53, 29, 9), weed, 'light'),
    at(14, -52, kelp(38, weed, { width: 11 }), { rotate: 14 }),
    k.steam(34, 22, -60, -14),
  ]),
);

/** With a seam that runs around it, and one eye sewn on larger than the other. */
const knitted = unit(
  shadow(4, 3, 66, 21),
  body(
    path('M38 -48C56 -66 66 -84 82 -88C80 -66 78 -56 72 -46C80 -34 82 -22 80 -8C64 -12 52 -28 38 -42Z'),
    other,
    { on: at(60, 0, k.knit(other, 80, 100, 12)) },
  ),
  body(path('M-14 -76C-4 -96 20 -104 34 -98C30 -84 26 -76 22 -70Z'), other, {
    on: at(10, -60, k.knit(other, 80, 60, 12)),
  }),
  body(path('M-58 -42C-44 -78 4 -88 44 -50L44 -38C8 -2 -42 -6 -58 -42Z'), wool, {
    on: [
      at(0, 6, k.knit(wool, 150, 110, 12)),
      [-6, 22].map((x) =>
        stroke(path(`M${x} -90C${x + 12} -60 ${x + 12} -30 ${x} 0`), other, 10, 'base', 0.9),
      ),
    ],
  }),
  at(-32, -52, [
    body(k.circle(0, 0, 11), 'red', { line: 3 }),
    [
      [-3, -3],
      [3, 3],
      [3, -3],
      [-3, 3],
    ].map(([x, y]) => flat(k.circle(x!, y!, 1.8), 'ink', 'line')),
  ]),
  stroke(path('M-54 -34Q-44 -26 -36 -32'), 'ink', 3.4),
);

/**
 * Painted from back to front: far runner and legs, fins, backrest, seat, then the near runner and
 * legs, so the seat hides the tops of the far legs only. The near runner is the same curve moved
 * left and down, with a slightly deeper bend. The armrests are not mirrored: x - 6 takes both ends
 * to the left, from -44 to -50 and from 52 to 46, the way the chair faces.
 */
const rockingChair = unit(
  shadow(2, 5, 74, 27),
  at(12, -4, stroke(path('M-64 -10C-34 12 40 12 66 -16'), 'timber', 12)),
  at(12, -4, stroke(path('M-64 -10C-34 12 40 12 66 -16'), 'wood', 6, 'base')),
  [-26, 40].map((x) =>
    tube(
      [
        [x, -4],
        [x, -50],
      ],
      'wood',
      8,
    ),
  ),
  at(44, -116, at(0, 0, k.fin(40, 'coral', { wide: 50 }), { rotate: -40 })),
  at(-34, -116, at(0, 0, k.fin(40, 'coral', { wide: 50 }), { rotate: 220 })),
  body(path('M-34 -126C-20 -138 34 -138 48 -126L42 -54L-28 -54Z'), 'wood', {
    on: [-18, -2, 14, 30].map((x) => flat(k.rect(x - 3, -122, 9, 62, 4), 'timber', 'line', 0.8)),
  }),
  body(path('M-38 -58L46 -58L54 -40L-44 -40Z'), wool, { on: at(0, -36, k.knit(wool, 120, 40, 11)) }),
  at(-10, 4, stroke(path('M-64 -10C-34 14 40 14 66 -16'), 'timber', 13)),
  at(-10, 4, stroke(path('M-64 -10C-34 14 40 14 66 -16'), 'wood', 6.6, 'base')),
  [-40, 36].map((x) =>
    tube(
      [
        [x, 0],
        [x, -42],
      ],
      'wood',
      9,
    ),
  ),
  [-44, 52].map((x) =>
    tube(
      [
        [x * 0.92, -42],
        [x, -78],
        [x - 6, -82],
      ],
      'wood',
      8,
    ),
  ),
  at(4, -44, [k.woolBall(13, other)]),
);

/** Nobody heard her coming: her boat wears a pullover. */
export const submariner: k.Limbs = {
  shadow: { art: shadow(8, 5, 104, 30) },
  propeller: {
    on: 'body',
    at: [92, -52],
    art: [
      tube(
        [
          [-14, 0],
          [6, 0],
        ],
        brass,
        9,
      ),
      [-1, 1].map((side) => body(k.ellipse(9, side * 18, 8, 18), brass, { line: 3 })),
      body(k.circle(8, 0, 8), brass, { line: 2.8 }),
    ],
  },
  periscope: {
    on: 'body',
    at: [50, -92],
    art: tube(
      [
        [0, 8],
        [0, -54],
        [-4, -60],
        [-20, -60],
      ],
      brass,
      11,
    ),
  },
  head: {
    on: 'body',
    at: [-12, -96],
    art: at(0, -30, [
      body(k.circle(4, -42, 16), grey, { on: stroke(path('M-6 -48Q4 -40 14 -48'), grey, 3, 'dark') }),
      at(4, -42, [
        tube(
          [
            [-18, 10],
            [18, -12],
          ],
          brass,
          3.6,
          2.2,
        ),
        body(k.circle(19, -13, 4.6), 'pink', { line: 2.2 }),
      ]),
      k.skull(33, 'skin', 'coral'),
      at(0, 9, k.nose(5)),
      at(0, 17, k.smile(15)),
      body(
        path('M-35 4C-42 -26 -22 -38 0 -38C24 -38 42 -26 35 4C32 -8 24 -20 2 -25C-22 -20 -32 -8 -35 4Z'),
        grey,
        { line: 3 },
      ),
    ]),
  },
  eyes: { on: 'head', at: [-12, -126], art: k.eyes(33, 'sea') },
  glasses: { on: 'head', at: [-12, -126], art: glasses(11, false) },
  dome: {
    on: 'body',
    at: [-12, -96],
    art: [
      flat(path('M-50 4C-60 -86 60 -86 50 4Z'), 'ice', 'light', 0.22),
      stroke(path('M-50 4C-60 -86 60 -86 50 4'), 'sea', 5, 'line', 0.7),
      stroke(path('M-49 4C-59 -85 59 -85 49 4'), 'ice', 2.4, 'light'),
      k.highlight(
        [
          [-38, -22],
          [-30, -44],
          [-16, -56],
        ],
        5,
        0.9,
      ),
    ],
  },
  body: {
    art: [
      [-1, 1].map((side) =>
        tube(
          [
            [side * 40, -18],
            [side * 46, 2],
          ],
          brass,
          8,
        ),
      ),
      tube(
        [
          [-66, 4],
          [66, 4],
        ],
        brass,
        9,
      ),
      body(
        path(
          'M-92 -52C-88 -88 -44 -100 0 -100C46 -100 88 -84 94 -52C88 -18 46 -8 0 -8C-46 -8 -90 -18 -92 -52Z',
        ),
        wool,
        {
          on: [
            at(0, 2, k.knit(wool, 220, 120, 14)),
            flat(path('M-100 -40L100 -40L100 -22L-100 -22Z'), other),
            at(0, -22, k.knit(other, 210, 18, 14)),
          ],
        },
      ),
      [
        [-54, -60],
        [0, -54],
        [52, -60],
      ].map(([x, y]) => at(x!, y!, porthole(17))),
      band(path('M-64 -92C-30 -84 10 -84 42 -93'), brass, 10),
    ],
  },
  air: { at: [96, -96], art: bubbles([0, 0, 7], [10, -18, 5], [0, -34, 4]) },
};

/**
 * The submariner is posed and shrunk to 0.92 only for this set; the exported limbs keep their full
 * size.
 */
export const sets = [
  k.family('seagranny', [
    seaWool,
    needles,
    roundGlasses,
    tea,
    knitted,
    rockingChair,
    k.scaled(0.92, unit(k.posed(submariner))),
  ]),
];
