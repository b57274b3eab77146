/*
 * Draws the belongings of a sea captain, then his instruments, his ship and the man himself, as
 * one family that ends with the figure. Paints, an anchor badge, the cap, the epaulettes and the
 * coat front are defined once and used both for the loose objects and for the figure, so these
 * match and change together. Pieces are painted in list order, and many drawings rely on it: rough
 * ends such as pipe feet, spokes and sleeves are covered by what comes next. The captain is
 * exported as separate limbs and also put together for the last picture.
 */
import * as k from '../../kit.ts';
import { brass, bubbles, eye, porthole } from '../undersea/parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The cloth of everything that belongs to the uniform: glove cuffs, cap band, coat and sleeves,
 * and the cover of the logbook too.
 */
const coat = k.mix('night', 'teal', 0.3);
/**
 * Used for hair, beard and brows, and lightened for the moustache, so that it stands out from the
 * beard below it.
 */
const beard = k.mix('silver', 'milk', 0.45);
/**
 * One skin for face, nose and arms; the limbs are drawn apart and would not match if one of them
 * used another mix.
 */
const weathered = k.mix('skin', 'tan', 0.45);

/**
 * Draws the anchor at a fixed 40, scales it by size / 48 and lifts it by 0.42 of the size so that
 * it sits centred on its ground. For a size of 30 that is a scale of 0.625 and a lift of 12.6. The
 * lift depends on the size alone, so a caller only has to give the middle of the badge.
 */
const anchorMark = (size: number, paint: k.Paint = 'gold') =>
  at(0, -size * 0.42, at(0, 0, k.anchor(40, paint, false), { scale: size / 48 }));

/**
 * The flat rim comes first and the dome over it, which hides the far side of the rim and makes the
 * head look raised.
 */
const rivet = unit(
  shadow(3, 3, 40, 17),
  body(k.ellipse(0, -8, 36, 18), brass),
  body(path('M-25 -10C-28 -44 28 -44 25 -10C14 0 -14 0 -25 -10Z'), brass, { gloss: true }),
  stroke(path('M-10 -30L10 -22'), brass, 5),
);

/**
 * Two buttons: one lies flat behind, the other leans against it. The badge of the front one is
 * turned with it, because all three of its parts share one rotation of -8 degrees.
 */
const button = unit(
  shadow(3, 3, 46, 19),
  body(k.ellipse(16, -10, 30, 17), 'gold', { on: flat(k.ellipse(16, -12, 20, 10), 'honey') }),
  at(
    -8,
    -34,
    [
      body(k.circle(0, 0, 31), 'gold', { gloss: true }),
      stroke(k.circle(0, 0, 23), 'honey', 4, 'dark'),
      anchorMark(30, 'honey'),
    ],
    { rotate: -8 },
  ),
);

/**
 * (0, 0) is the middle of the lower edge of the cuff and `s` roughly the height. The fingers are
 * 0.2 * s wide and centred on their x by the 0.1 taken off; the outer two are shorter, so at 62
 * they end at about -57 and the inner ones at about -63. Fingers reach down into the palm, and the
 * cuff is painted last over the lower edge of the palm, so no gap opens at any size.
 */
const glove = (s: number) => [
  k.bodies(
    [
      ...[-0.3, -0.1, 0.1, 0.29].map((x, index) =>
        k.rect((x - 0.1) * s, -s * (index === 0 || index === 3 ? 0.92 : 1.02), s * 0.2, s * 0.5, s * 0.1),
      ),
      k.rect(-s * 0.4, -s * 0.66, s * 0.79, s * 0.4, s * 0.13),
      k.poly(
        [
          [s * 0.24, -s * 0.4],
          [s * 0.54, -s * 0.72],
          [s * 0.68, -s * 0.62],
          [s * 0.42, -s * 0.26],
        ],
        s * 0.09,
      ),
    ],
    'milk',
    { line: 3 },
  ),
  body(
    k.poly(
      [
        [-s * 0.34, -s * 0.32],
        [s * 0.34, -s * 0.32],
        [s * 0.44, 0],
        [0, s * 0.06],
        [-s * 0.44, 0],
      ],
      4,
    ),
    coat,
    {
      on: stroke(
        path(`M${-s * 0.6} ${-s * 0.1}Q0 ${s * 0.02} ${s * 0.6} ${-s * 0.1}`),
        'gold',
        s * 0.07,
        'base',
      ),
    },
  ),
];
/**
 * The same glove twice, the front one mirrored to put its thumb on the other side. The one behind
 * is a little smaller, 58 against 62, and leans the other way.
 */
const gloves = unit(
  shadow(3, 3, 54, 19),
  at(22, -2, glove(58), { rotate: 24 }),
  at(-16, 2, at(0, 0, glove(62), { flip: true, rotate: -10 })),
);

/**
 * The chain goes first and so runs behind the case, starting at (-6, -78) near the top of the
 * stem. Every second link is turned by 60 degrees, so that they seem to hook into each other. The
 * twelve marks stand 30 degrees apart from -24 inwards; those whose index divides by 3 are 6 long
 * and the others 3, which picks out the quarters of the dial.
 */
const watch = unit(
  shadow(3, 3, 56, 20),
  [
    [-6, -78],
    [10, -88],
    [28, -86],
    [40, -74],
    [46, -58],
    [48, -40],
    [46, -22],
    [50, -6],
  ].map(([x, y], index) =>
    at(x!, y!, band(k.ellipse(0, 0, 8, 5), 'gold', 5), { rotate: index % 2 ? 60 : 0 }),
  ),
  at(-8, -36, [
    body(k.rect(-5, -46, 10, 12, 3), 'gold', { line: 2.8 }),
    body(k.circle(0, 0, 36), 'gold'),
    body(k.circle(0, 0, 27), 'cream', { line: 3 }),
    k.times(12, (index) =>
      at(0, 0, stroke(k.line([0, -24], [0, index % 3 ? -21 : -18]), 'ink', 3), { rotate: index * 30 }),
    ),
    stroke(k.line([0, 0], [0, -16]), 'ink', 4),
    stroke(k.line([0, 0], [11, 7]), 'ink', 4),
    flat(k.circle(0, 0, 3.6), 'red'),
  ]),
);

/**
 * Frame, arc, marks, then the moving arm, so the arm lies over the scale it points at. The arm
 * turns about the knob at (0, -92) and ends at (16, -10), on the arc; the knob comes after the
 * three bars and covers the place where they meet.
 */
const sextant = unit(
  shadow(3, 3, 60, 21),
  at(0, -4, [
    tube(
      [
        [0, -92],
        [-44, -22],
      ],
      brass,
      8,
    ),
    tube(
      [
        [0, -92],
        [44, -22],
      ],
      brass,
      8,
    ),
    band(path('M-48 -24C-28 -2 28 -2 48 -24'), brass, 16),
    k.times(9, (index) => {
      // Angle in radians from straight down, from -0.76 to 0.76, with index 4 at zero. The marks
      // are measured from (0, -76), not from the knob, because this fits the flatter curve of the
      // arc.
      const a = (index - 4) * 0.19;
      // Sine gives x and cosine y, since the angle starts at the downward direction. The middle
      // mark runs from (0, -14) to (0, -8), well inside the brass band, whose own middle is at
      // -7.5 and which is 16 wide.
      return stroke(
        k.line([Math.sin(a) * 62, -76 + Math.cos(a) * 62], [Math.sin(a) * 68, -76 + Math.cos(a) * 68]),
        'ink',
        2.6,
      );
    }),
    tube(
      [
        [0, -92],
        [16, -10],
      ],
      'gold',
      7,
    ),
    body(k.circle(0, -92, 10), 'gold', { gloss: true, line: 3 }),
    at(-30, -58, body(k.rect(-26, -8, 44, 16, 5), 'timber', { gloss: true }), { rotate: -8 }),
    body(k.rect(12, -66, 13, 22, 3), 'teal', { line: 2.8, gloss: true }),
  ]),
);

/**
 * A closed book built from four faces: the underside, the two visible sides and the cover, in that
 * order, so that the cover hides the upper edges of the sides. The sides are 14 high, from 2 up to
 * -12 at the left corner, and the cover sticks out 2 beyond them there. The anchor is squeezed to
 * 0.66 of its height to make it lie flat on the slanted cover. Pen and inkwell come last and stand
 * in front.
 */
const logbook = unit(
  shadow({ w: 0.66, d: 0.5 }),
  at(0, -26, [
    body(
      k.poly(
        [
          [-62, 2],
          [-4, -32],
          [62, 2],
          [4, 38],
        ],
        5,
      ),
      'cream',
    ),
    body(
      k.poly(
        [
          [-62, 2],
          [4, 38],
          [4, 24],
          [-62, -12],
        ],
        3,
      ),
      'parchment',
      { on: [-3, 3, 9].map((y) => stroke(k.line([-64, y - 4], [6, y + 32]), 'parchment', 2.4, 'dark')) },
    ),
    body(
      k.poly(
        [
          [4, 38],
          [62, 2],
          [62, -12],
          [4, 24],
        ],
        3,
      ),
      k.shade(coat, -0.2),
    ),
    body(
      k.poly(
        [
          [-64, -14],
          [-4, -50],
          [64, -14],
          [4, 24],
        ],
        6,
      ),
      coat,
      {
        on: stroke(
          k.poly(
            [
              [-48, -14],
              [-3, -40],
              [48, -14],
              [3, 14],
            ],
            3,
          ),
          'gold',
          4,
          'base',
        ),
      },
    ),
    at(0, -13, anchorMark(44), { scale: [1, 0.66] }),
  ]),
  at(26, -44, k.feather(76, 'milk', 'sky'), { rotate: 28 }),
  at(-52, 8, [k.cylinder(12, 15, 'teal', { lid: 'ink' })]),
);

/** Its peak points down; (0, 0) is the middle of a head of radius 40. */
const cap = [
  body(path('M-42 -24C-60 -54 -34 -78 0 -78C34 -78 60 -54 42 -24C20 -34 -20 -34 -42 -24Z'), 'milk'),
  body(path('M-43 -28C-20 -40 20 -40 43 -28L41 -8C20 -20 -20 -20 -41 -8Z'), coat, {
    on: stroke(path('M-44 -12C-20 -24 20 -24 44 -12'), 'gold', 5, 'base'),
  }),
  body(path('M-38 -10C-20 -22 20 -22 38 -10C28 4 -28 4 -38 -10Z'), 'ink', { gloss: true, line: 3 }),
  at(0, -34, [body(k.circle(0, 0, 11), 'gold', { line: 2.8 }), anchorMark(13, 'honey')]),
];
/**
 * The cap is drawn for a head of radius 40; enlarged by 1.36 it fills the cushion. Its brim ends
 * close to its own zero, so raising it by 12 sets it down on the top of the cushion, which has to
 * be painted first.
 */
const captainsCap = unit(
  shadow(2, 3, 58, 21),
  body(path('M-52 -2C-46 -20 -20 -24 0 -24C20 -24 46 -20 52 -2C34 12 -34 12 -52 -2Z'), 'berry', {
    on: stroke(path('M-54 -2C-30 8 30 8 54 -2'), 'gold', 5, 'base'),
  }),
  at(0, -12, at(0, 0, cap, { scale: 1.36 })),
);

/**
 * (0, 0) is the middle of the pad. The five fringes spread slightly, the outer ones from 10 to
 * 10.8, and are painted first so that the pad covers their upper ends. `side` is -1 or 1 and only
 * moves the glint 5 towards the outside; placing and tilting the piece on its shoulder is left to
 * the caller.
 */
const epaulette = (side: number) => [
  k.times(5, (index) =>
    tube(
      [
        [(index - 2) * 5, 2],
        [(index - 2) * 5.4, 13],
      ],
      'honey',
      4.4,
      2.2,
    ),
  ),
  body(k.ellipse(0, 0, 16, 7), 'gold', { line: 3, gloss: true }),
  flat(k.circle(side * 5, -1, 2), 'honey', 'dark'),
];
/**
 * Outline of the empty coat on its stand, with the shoulders at -112 and the hem corners at -22.
 * The captain's coat has an outline of its own because of its tails, but keeps the same shoulder
 * height, since both wear the same `front`.
 */
const torso = path(
  'M-32 -112C-20 -120 20 -120 32 -112C44 -100 42 -60 38 -22C20 -12 -20 -12 -38 -22C-42 -60 -44 -100 -32 -112Z',
);
/**
 * Shirt, lapels and two rows of three buttons, mirrored by `side`. The shirt runs from -124 to 0,
 * past the collar and the hem of either coat, so its ends never show on the cloth. The numbers are
 * those of the coat; moving the shoulders of one outline puts the lapels out of place on it.
 */
const front = [
  flat(path('M-14 -124L14 -124L10 0L-10 0Z'), 'cream'),
  [-1, 1].map((side) => [
    body(
      path(`M${side * 8} -122L${side * 26} -116L${side * 20} -92L${side * 25} -88L${side * 8} -66Z`),
      'teal',
      { line: 2.8 },
    ),
    [-58, -42, -27].map((y) => flat(k.circle(side * 17, y, 4), 'gold', 'light')),
  ]),
];
/**
 * The coat hangs 18 higher than its own numbers say. Its hem then reaches about -32.5 in the
 * middle, below the end of the pole at -40, so the pole seems to go up into it. Sleeves are
 * painted before the body, which covers their upper ends, and the epaulettes last, over both.
 */
const uniform = unit(
  shadow(2, 3, 50, 20),
  k.cylinder(27, 8, 'timber'),
  tube(
    [
      [0, -4],
      [0, -40],
    ],
    'wood',
    9,
  ),
  at(0, -18, [
    body(k.circle(0, -124, 11), 'wood', { gloss: true }),
    [-1, 1].map((side) =>
      tube(
        [
          [side * 32, -104],
          [side * 46, -74],
          [side * 43, -42],
        ],
        coat,
        17,
      ),
    ),
    [-1, 1].map((side) => band(k.line([side * 34, -46], [side * 52, -44]), 'gold', 8)),
    body(torso, coat, { on: front }),
    [-1, 1].map((side) => at(side * 33, -110, epaulette(side), { rotate: side * 14 })),
  ]),
);

/**
 * The bent head begins at -134 and the tube ends at -136, so the two overlap and no seam shows.
 * The handles are one bar right across the tube; the red grips cover its ends at -42 and 42, and
 * the eyepiece is painted over its middle.
 */
const periscope = unit(
  shadow(3, 4, 52, 20),
  k.cylinder(38, 10, 'iron'),
  k.cylinder(15, 136, brass, { on: [-30, -70].map((y) => stroke(k.line([-30, y], [30, y]), brass, 4)) }),
  body(path('M-17 -134C-20 -160 -6 -168 10 -168L48 -168L48 -134L17 -134Z'), brass, { gloss: true }),
  body(k.ellipse(49, -151, 9, 18), 'water', { gloss: true, line: 3 }),
  at(0, -56, [
    tube(
      [
        [-42, 0],
        [42, 0],
      ],
      'iron',
      9,
    ),
    [-1, 1].map((side) => body(k.rect(side * 43 - 9, -7, 18, 14, 6), 'red', { line: 3 })),
    body(k.rect(-21, -24, 34, 25, 7), 'timber', { line: 3 }),
    [-12, 5].map((x) => body(k.circle(x, -12, 6.4), 'ink', { line: 2.6 })),
  ]),
);

/**
 * Eight spokes, 45 degrees apart, run from the hub past the rim and end in brass knobs at 65. The
 * rim is one circle of radius 44 stroked three times, each time narrower: 21, 14 and 5. The widest
 * reaches from 33.5 to 54.5, and what the next leaves uncovered becomes the edge, so the order
 * cannot be changed. Rim and hub come after the spokes and hide their crossing in the middle.
 */
const helm = unit(
  shadow(3, 4, 62, 24),
  k.box({ w: 0.62, d: 0.5, h: 12 }, 'timber'),
  body(
    path('M-24 -10C-14 -40 -16 -60 -12 -78L12 -78C16 -60 14 -40 24 -10C12 -2 -12 -2 -24 -10Z'),
    k.mix('timber', 'red', 0.3),
    { on: at(0, -30, anchorMark(34)) },
  ),
  at(0, -108, [
    k.times(8, (index) =>
      at(
        0,
        0,
        [
          tube(
            [
              [0, 0],
              [0, -62],
            ],
            'timber',
            8,
          ),
          body(k.ellipse(0, -65, 6, 10), brass, { line: 2.8 }),
        ],
        { rotate: index * 45 },
      ),
    ),
    stroke(k.circle(0, 0, 44), 'timber', 21),
    stroke(k.circle(0, 0, 44), k.mix('timber', 'red', 0.3), 14, 'base'),
    stroke(k.circle(0, 0, 44), brass, 5, 'light'),
    body(k.circle(0, 0, 15), brass, { gloss: true }),
  ]),
  at(50, -4, [
    tube(
      [
        [0, 0],
        [0, -64],
        [10, -76],
      ],
      brass,
      8,
    ),
    at(16, -82, body(path('M-12 8C-10 -4 4 -16 16 -14C20 -4 12 12 0 16Z'), brass, { line: 3 })),
  ]),
);

/**
 * Each pipe is given as its x and its height, with the tallest pair in the middle and brass and
 * gold taking turns. Their feet at -44 vanish behind the red board and the case painted next. The
 * 15 gaps between the key lines are 9.4 wide at the back and 10.4 in front, so the lines run from
 * -70 to 71 above and from -78 to 78 below and follow the slanted keyboard. Dark keys are left out
 * where the index is 2, 6 or 10, which breaks them into groups; `false` stands in the list there
 * instead of a drawing.
 */
const organ = k.scaled(
  0.94,
  unit(
    shadow({ w: 0.98, d: 0.6 }),
    [
      [-66, 118],
      [-48, 138],
      [-30, 160],
      [-10, 184],
      [12, 184],
      [32, 160],
      [50, 138],
      [68, 118],
    ].map(([x, h], index) => [
      body(
        path(
          `M${x! - 9} -44L${x! - 9} ${-h!}C${x! - 9} ${-h! - 7} ${x! + 9} ${-h! - 7} ${x! + 9} ${-h!}L${x! + 9} -44Z`,
        ),
        index % 2 ? brass : 'gold',
        { gloss: true },
      ),
      body(path(`M${x! - 4} -68L${x! + 4} -68L${x!} -84Z`), 'ink', { line: 2 }),
    ]),
    body(path('M-80 -64C-40 -48 40 -48 80 -64L76 -32C40 -18 -40 -18 -76 -32Z'), 'berry', {
      on: stroke(path('M-80 -54C-40 -38 40 -38 80 -54'), 'gold', 5, 'base'),
    }),
    body(k.rect(-70, -38, 140, 42, 5), k.mix('timber', 'berry', 0.3)),
    body(
      k.poly(
        [
          [-76, -36],
          [76, -36],
          [86, -16],
          [-86, -16],
        ],
        3,
      ),
      'milk',
      {
        on: k.times(16, (index) =>
          stroke(k.line([-70 + index * 9.4, -38], [-78 + index * 10.4, -14]), 'ink', 2.4),
        ),
      },
    ),
    k.times(
      11,
      (index) =>
        index % 4 !== 2 &&
        flat(
          k.poly([
            [-62 + index * 12, -36],
            [-55 + index * 12, -36],
            [-57 + index * 12.5, -26],
            [-65 + index * 12.5, -26],
          ]),
          'ink',
          'line',
        ),
    ),
    at(0, 16, [k.stump(18, 14, 'berry')]),
    [-1, 1].map((side) => at(side * 62, -48, k.candle(30, 'cream', 'gold'))),
  ),
);

/**
 * Paint of the hull, its seams and the tower. It is a mix of its own and not the paint asked for
 * by the name 'iron' in the periscope, so changing this one leaves that drawing alone.
 */
const iron = k.mix('sea', 'night', 0.3);
/** Sailors took it for a fish; that was the idea. */
const nautilus = k.scaled(
  0.94,
  unit(
    k.glow(-84, -60, 62, 'lemon', 0.8),
    shadow(6, 5, 100, 28),
    [-30, 38].map((x) =>
      tube(
        [
          [x, -30],
          [x * 1.2, 0],
        ],
        brass,
        9,
      ),
    ),
    tube(
      [
        [-46, 4],
        [56, 4],
      ],
      brass,
      9,
    ),
    at(
      98,
      -62,
      [
        [-34, 1],
        [34, 1],
      ].map(([turn]) => at(0, 0, k.fin(38, 'coral', { wide: 30, rays: 3 }), { rotate: turn! })),
    ),
    k.times(6, (index) =>
      at(
        -52 + index * 21,
        -107 - Math.sin(((index + 1) / 7) * Math.PI) * 14,
        body(
          k.poly(
            [
              [-9, 10],
              [4, -16],
              [10, 10],
            ],
            2,
          ),
          'coral',
          { line: 3 },
        ),
      ),
    ),
    body(
      path(
        'M-104 -58C-92 -96 -40 -116 10 -112C60 -106 92 -80 106 -62C92 -40 56 -14 6 -12C-44 -10 -92 -24 -104 -58Z',
      ),
      iron,
      {
        on: [
          flat(path('M-120 -44C-60 -22 60 -20 120 -50L120 10L-120 10Z'), 'coral', 'base', 0.95),
          [-20, 34, 74].map((x) => stroke(path(`M${x} -120Q${x + 12} -60 ${x} 0`), iron, 3.4)),
          k.times(12, (index) =>
            flat(k.circle(-78 + index * 15, -96 + Math.abs(index - 5) * 3, 2.8), 'gold', 'light'),
          ),
        ],
      },
    ),
    at(-66, -62, porthole(29, brass, 'lemon', flat(k.circle(-3, 1, 9), 'ink', 'line'))),
    [0, 36].map((x) => at(x, -64, porthole(14, brass, 'lemon'))),
    stroke(path('M-96 -34C-80 -22 -62 -20 -48 -24'), 'ink', 4),
    at(18, -112, [
      body(path('M-22 6L-17 -24C-8 -30 12 -30 20 -24L26 6Z'), iron),
      tube(
        [
          [4, -26],
          [4, -52],
          [-12, -54],
        ],
        brass,
        8,
      ),
      band(path('M-18 -22Q2 -16 21 -22'), brass, 7),
    ]),
    bubbles([124, -96, 8], [136, -116, 5]),
  ),
);

/** Knows every wreck by its first name. The squid goes where he goes. */
export const captain: k.Limbs = {
  shadow: { art: shadow(6, 3, 72, 24) },
  squid: {
    at: [62, -62],
    art: [
      [-9, -3, 4, 10].map((x, index) =>
        tube(
          [
            [x, 4],
            [x + (index % 2 ? 4 : -4), 18],
            [x, 30],
          ],
          'coral',
          5,
          2.4,
        ),
      ),
      body(path('M-18 6C-22 -8 -14 -24 -16 -32L0 -50L16 -32C14 -24 22 -8 18 6C8 12 -8 12 -18 6Z'), 'coral', {
        gloss: true,
      }),
      [-1, 1].map((side) => at(side * 7, -6, eye(6, 'ink', -side * 0.2))),
    ],
  },
  body: {
    art: [
      k.feet(16, 14, 'ink'),
      [-1, 1].map((side) =>
        tube(
          [
            [side * 13, -44],
            [side * 15, -14],
          ],
          'milk',
          18,
        ),
      ),
      at(0, 4, [
        body(
          path(
            'M-33 -112C-20 -120 20 -120 33 -112C44 -94 46 -54 52 -26C34 -16 12 -20 6 -34L-6 -34C-12 -20 -34 -16 -52 -26C-46 -54 -44 -94 -33 -112Z',
          ),
          coat,
          {
            on: [
              front,
              stroke(path('M-54 -28C-34 -18 -12 -22 -6 -36M54 -28C34 -18 12 -22 6 -36'), 'gold', 5, 'base'),
            ],
          },
        ),
      ]),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-32, -100],
    art: [
      at(-44, 2, [
        at(
          0,
          0,
          [
            body(k.rect(-7, -14, 14, 34, 4), brass, { gloss: true }),
            body(k.rect(-9, -44, 18, 32, 4), 'timber', { gloss: true }),
            body(k.rect(-11, -50, 22, 10, 4), 'gold', { line: 2.8 }),
            body(k.rect(-9, 16, 18, 8, 3), 'gold', { line: 2.6 }),
          ],
          { rotate: -24 },
        ),
      ]),
      k.arm(
        [
          [0, 0],
          [-22, 20],
          [-40, 12],
        ],
        coat,
        weathered,
        { width: 18, cuff: 'gold' },
      ),
    ],
  },
  rightArm: {
    on: 'body',
    at: [32, -100],
    art: k.arm(
      [
        [0, 0],
        [22, 18],
        [8, 42],
      ],
      coat,
      weathered,
      { width: 18, cuff: 'gold' },
    ),
  },
  shoulders: {
    on: 'body',
    at: [0, -106],
    art: [-1, 1].map((side) => at(side * 34, 2, epaulette(side), { rotate: side * 14 })),
  },
  head: {
    on: 'body',
    at: [0, -106],
    art: at(0, -34, [
      body(
        path('M-43 -8C-48 -44 48 -44 43 -8C48 14 42 26 36 30C10 24 -10 24 -36 30C-42 26 -48 14 -43 -8Z'),
        beard,
      ),
      k.skull(39, weathered),
      body(
        path(
          'M-38 4C-28 14 -14 12 0 10C14 12 28 14 38 4C44 32 30 56 14 62C8 72 -8 72 -14 62C-30 56 -44 32 -38 4Z',
        ),
        beard,
        {
          on: [-16, 0, 16].map((x) =>
            stroke(
              k.curve([
                [x, 28],
                [x * 0.8, 52],
              ]),
              beard,
              3.2,
              'dark',
            ),
          ),
        },
      ),
      at(0, 9, k.nose(6, weathered)),
      body(
        path('M0 14C-10 8 -26 12 -32 22C-20 22 -8 24 0 20C8 24 20 22 32 22C26 12 10 8 0 14Z'),
        k.shade(beard, 0.3),
        { line: 2.8 },
      ),
      at(0, 26, k.smile(12)),
      k.brows(39, beard, 0.3),
    ]),
  },
  eyes: { on: 'head', at: [0, -140], art: k.eyes(39, 'teal') },
  cap: { on: 'head', at: [0, -158], art: at(0, 17, cap, { scale: 0.98 }) },
  air: { art: bubbles([-74, -158, 6], [-84, -174, 4]) },
};

/**
 * Ordered from the smallest find to the captain himself, whose limbs are put together here into
 * one picture. Their places all count from the ground, even when a limb hangs on another: the head
 * hangs at -106 and draws its face 34 higher, at -140, which is exactly where the eyes are set,
 * and the cap at -158 moves its drawing back down by 17 to -141. Whoever moves the head has to
 * move both. The shoulders follow the arms in the list, so that the epaulettes lie over the
 * sleeves.
 */
export const sets = [
  k.family('sea2capitannemo', [
    rivet,
    button,
    gloves,
    watch,
    sextant,
    logbook,
    captainsCap,
    uniform,
    periscope,
    helm,
    organ,
    nautilus,
    unit(k.posed(captain)),
  ]),
];
