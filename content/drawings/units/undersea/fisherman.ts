/*
 * Draws a fisherman and the tackle around him. Float, hook, rod, boot and hat are functions of
 * size, shown as pieces of their own and then reused in the box, in the standing rod or on the
 * man. The rod brings no line: whoever places it draws one from its tip and hangs something on the
 * end. The figure is exported as limbs, and the bell scene borrows the head and eyes, so those two
 * names and the head's position have to stay.
 */
import * as k from '../../kit.ts';
import { bubbles } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Shared by coat, sleeves and hat; the pocket is a darker shade of it.
 */
const oilskin = k.mix('lemon', 'honey', 0.45);
const beard = k.mix('silver', 'cream', 0.3);

/** Red above, cork below; (0, 0) is its middle. */
const floatOf = (r: number) => [
  tube(
    [
      [0, -r * 1.5],
      [0, r * 1.5],
    ],
    'timber',
    r * 0.2,
    2.4,
  ),
  body(k.circle(0, 0, r), 'cream', {
    on: flat(k.rect(-r * 1.2, -r * 1.2, r * 2.4, r * 1.3), 'red'),
    gloss: true,
    line: r > 14 ? 3.4 : 2.6,
  }),
  stroke(k.line([-r, r * 0.1], [r, r * 0.1]), 'ink', Math.max(2.4, r * 0.12), 'line'),
];
/**
 * The red half ends at 0.1 * r, exactly under the ink line that hides the seam. Outlines thin from
 * 3.4 to 2.6 once r is 14 or less, which spares the small floats in the box and on the rod, and
 * the seam never gets finer than 2.4.
 */
const corkFloat = unit(
  shadow(4, 3, 42, 17),
  stroke(path('M22 -48C60 -56 48 -10 22 -2C2 4 -26 8 -48 0'), 'cloth', 3.4, 'line'),
  at(0, -27, floatOf(25), { rotate: 24 }),
);

/**
 * The shank starts at (0, 0) just below the ring, and the bend opens to the left. The triangle is
 * listed after the shank and covers its end. Sizes follow s except the triangle's outline, which
 * stays at 2.8.
 */
const barb = (s: number, metal: k.Paint = k.mix('blue', 'slate', 0.5)) => [
  tube(
    k.curve([
      [0, 0],
      [0, 34 * s],
      [-6 * s, 54 * s],
      [-24 * s, 58 * s],
      [-38 * s, 44 * s],
      [-36 * s, 28 * s],
    ]),
    metal,
    8 * s,
  ),
  body(
    k.poly(
      [
        [-36 * s, 18 * s],
        [-46 * s, 36 * s],
        [-24 * s, 38 * s],
      ],
      2,
    ),
    metal,
    { line: 2.8 },
  ),
  band(k.circle(0, -7 * s, 7 * s), metal, 6 * s),
];
/**
 * At 1.2 the bend reaches down 58 * 1.2, about 70, so hanging it at -74 keeps it just clear of the
 * ground. The feathers turn to 96, 120 and about 143 degrees, and the bead comes after them to
 * hide their roots.
 */
const hook = unit(
  shadow(2, 3, 46, 18),
  at(16, -74, [
    barb(1.2),
    [-40, 0, 38].map((turn, index) =>
      at(0, 8, k.feather(36, index === 1 ? 'lemon' : 'red', 'coral'), { rotate: 120 + turn * 0.6 }),
    ),
    body(k.ellipse(0, 10, 8, 10), 'teal', { line: 2.8 }),
  ]),
);

/** What he hopes for swims above him. */
const rodOf = (h: number) => [
  tube(
    [
      [0, 0],
      [6, -h * 0.3],
      [20, -h * 0.66],
      [54, -h],
    ],
    'wood',
    6.4,
  ),
  tube(
    [
      [0, 0],
      [4, -h * 0.2],
    ],
    'red',
    9,
  ),
  at(8, -h * 0.26, [
    body(k.circle(0, 0, 10), 'silver', { line: 3 }),
    flat(k.circle(0, 0, 4), 'iron'),
    tube(
      [
        [0, 0],
        [-13, 6],
      ],
      'iron',
      4,
      2,
    ),
  ]),
];
/**
 * The shadow's w and d are slightly more than the box's, so enlarge them together. In rodOf the
 * height follows h but the tip stays 54 to the side, so this short rod leans more than the long
 * ones.
 */
const tackleBox = k.scaled(
  0.86,
  unit(
    shadow({ w: 0.66, d: 0.42 }),
    k.coffer(
      { w: 0.62, d: 0.4, h: 36 },
      {
        paint: k.mix('sea', 'night', 0.3),
        metal: 'silver',
        lid: 'open',
        lining: 'sea',
        lock: k.lock(17, 'silver', 'lemon'),
        filling: [
          at(-24, -6, floatOf(12), { rotate: -16 }),
          at(22, -4, floatOf(10), { rotate: 30 }),
          at(2, -16, at(0, 0, k.reefFish(34, 'coral'), { rotate: -70 })),
          at(-8, 6, k.reefFish(26, 'lemon')),
        ],
      },
    ),
    at(-66, 6, rodOf(86)),
  ),
);

/**
 * The sole is at 0 and the top at -h, with the toe to the right; the outline is given in fractions
 * of h, so a boot of any height stands on the same line. The two lemon trims keep a width of 9,
 * and so look bolder on the figure's boots of 42 than on the pair of 84 and 88.
 */
const welly = (h: number) => [
  body(
    path(
      `M${-h * 0.2} ${-h}L${h * 0.26} ${-h}C${h * 0.24} ${-h * 0.6} ${h * 0.24} ${-h * 0.46} ${h * 0.3} ${-h * 0.34}C${h * 0.54} ${-h * 0.3} ${h * 0.66} ${-h * 0.2} ${h * 0.64} 0L${-h * 0.24} 0C${-h * 0.2} ${-h * 0.3} ${-h * 0.18} ${-h * 0.6} ${-h * 0.2} ${-h}Z`,
    ),
    'pine',
    {
      gloss: true,
      on: stroke(k.line([-h, -2], [h, -2]), 'lemon', 9, 'base'),
    },
  ),
  band(path(`M${-h * 0.22} ${-h}Q${h * 0.04} ${-h * 0.9} ${h * 0.28} ${-h}`), 'lemon', 9),
];
/** One of them has a tenant. */
const wellies = unit(
  shadow(10, 3, 64, 22),
  at(18, -8, welly(84)),
  at(-26, -88, at(0, 0, k.reefFish(44, 'flame'), { rotate: -74 })),
  at(-28, 3, welly(88)),
);

/**
 * The brim is listed first and the crown covers its inner edge. Its right side hangs lower, to 50
 * against 34 on the left. On his head, at 0.76, the crown is about 36 to either side, enough to
 * cover a skull of 34.
 */
const southwester = (s: number) =>
  at(
    0,
    0,
    [
      body(path('M-46 6C-70 14 -80 26 -84 34C-48 26 46 26 92 50C92 30 70 12 46 4Z'), oilskin),
      body(path('M-48 8C-50 -36 -26 -54 2 -54C30 -54 50 -36 48 8C20 18 -20 18 -48 8Z'), oilskin, {
        gloss: true,
        on: [
          stroke(path('M0 -60C-4 -30 -4 0 0 20'), oilskin, 3.6, 'dark'),
          stroke(path('M-52 -2C-20 8 20 8 52 -2'), 'pine', 8, 'base'),
        ],
      }),
    ],
    { scale: s },
  );
/**
 * The coral serves as a hat stand and must come first, since the brim hangs down around it.
 */
const rainHat = unit(shadow(2, 3, 46, 20), at(0, 2, k.coral(66, 'red')), at(0, -76, southwester(0.74)));

/**
 * The tip lands at (-22 + 54, -128) = (32, -128), where the line begins. The line ends at (36,
 * -46), the top of the hook's ring: centre -40 - 7 * 0.42, less a radius of 2.9. Change the rod's
 * height or place and both must be worked out again.
 */
const rod = k.scaled(
  1.18,
  unit(
    shadow(4, 3, 48, 19),
    at(-22, 0, rodOf(128)),
    stroke(path('M32 -128C46 -110 44 -74 36 -46'), 'milk', 2.8, 'base'),
    at(36, -40, barb(0.42)),
    at(26, -8, at(0, 0, k.reefFish(40, 'coral'), { flip: true, rotate: -40 })),
    at(-30, 4, k.stone(40, 24, 'slate')),
    at(-4, 7, k.stone(28, 17, 'slate')),
  ),
);

/**
 * Two sets of slanting threads; the second swaps the heights of its ends and so leans the other
 * way. For w = 90 the threads are 15 apart. They run beyond the net's outline on purpose, to fill
 * it up to the edge.
 */
const mesh = (w: number, h: number) => [
  k.times(14, (index) =>
    stroke(
      k.line([-w + index * (w / 6), -h], [-w * 0.4 + index * (w / 6), h * 0.2]),
      'straw',
      3,
      'line',
      0.8,
    ),
  ),
  k.times(14, (index) =>
    stroke(
      k.line([-w + index * (w / 6), h * 0.2], [-w * 0.4 + index * (w / 6), -h]),
      'straw',
      3,
      'line',
      0.8,
    ),
  ),
];
/**
 * The mesh is last in the list laid on the net, so the catch lies behind the threads. Of the four
 * floats the outer two sit 5 higher, because index % 3 is 0 for the first and the fourth, and the
 * row sags in the middle.
 */
const net = unit(
  shadow(2, 5, 82, 28),
  [-62, 62].map((x) =>
    tube(
      [
        [x, 4],
        [x * 0.98, -118],
      ],
      'timber',
      11,
    ),
  ),
  tube(
    [
      [-74, -108],
      [74, -112],
    ],
    'timber',
    9,
  ),
  body(
    path(
      'M-60 -108C-20 -100 20 -100 60 -110C68 -70 58 -38 44 -16C20 2 -24 0 -46 -18C-58 -40 -66 -70 -60 -108Z',
    ),
    k.mix('teal', 'sky', 0.3),
    {
      line: 3.4,
      on: [
        at(-18, -52, k.reefFish(46, 'flame'), { rotate: 24 }),
        at(22, -30, at(0, 0, k.reefFish(42, 'pink'), { flip: true, rotate: -10 })),
        at(22, -76, k.starfish(16, 'lemon')),
        mesh(90, 116),
      ],
    },
  ),
  [-44, -16, 14, 42].map((x, index) =>
    at(
      x,
      -106 + (index % 3 ? 5 : 0),
      body(k.ellipse(0, 0, 9, 11), index % 2 ? 'lemon' : 'red', { line: 2.8, gloss: true }),
    ),
  ),
);

/** Sits at the bottom and casts upwards: in the boats, he says, there are big ones. */
export const fisherman: k.Limbs = {
  shadow: { art: shadow(6, 3, 66, 24) },
  body: {
    art: [
      at(-16, 2, at(0, 0, welly(42), { flip: true })),
      at(16, 2, welly(42)),
      body(
        path(
          'M-22 -108C-8 -114 8 -114 22 -108C30 -84 36 -56 42 -26C20 -16 -20 -16 -42 -26C-36 -56 -30 -84 -22 -108Z',
        ),
        oilskin,
        {
          on: [
            stroke(k.line([0, -112], [0, -10]), oilskin, 3.4),
            [-88, -70, -52, -36].map((y) => flat(k.circle(7, y, 3.4), 'pine')),
            stroke(path('M-46 -28C-20 -17 20 -17 46 -28'), 'pine', 6, 'base'),
          ],
        },
      ),
      at(-22, -54, at(0, -8, k.reefFish(24, 'coral'), { rotate: -80 })),
      body(k.rect(-36, -52, 24, 20, 5), k.shade(oilskin, -0.12), { line: 2.8 }),
    ],
  },
  rod: {
    on: 'rightArm',
    at: [52, -86],
    art: [
      at(-4, 36, rodOf(136)),
      stroke(path('M50 -100C64 -112 72 -122 70 -136'), 'milk', 2.6, 'base'),
      at(70, -144, floatOf(9)),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-22, -100],
    art: k.arm(
      [
        [0, 0],
        [-20, 16],
        [-22, 36],
      ],
      oilskin,
      'skin',
      { width: 15, cuff: 'pine' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [22, -100],
    art: k.arm(
      [
        [0, 0],
        [18, 18],
        [28, 16],
      ],
      oilskin,
      'skin',
      { width: 15, cuff: 'pine' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -108],
    art: at(0, -30, [
      k.skull(34, k.mix('skin', 'tan', 0.4)),
      body(path('M-33 6C-20 12 -10 18 0 15C10 18 20 12 33 6C36 28 22 48 0 52C-22 48 -36 28 -33 6Z'), beard, {
        on: [-14, 0, 14].map((x) =>
          stroke(
            k.curve([
              [x, 22],
              [x * 0.9, 40],
            ]),
            beard,
            3,
            'dark',
          ),
        ),
      }),
      at(0, 10, k.nose(7, k.mix('skin', 'coral', 0.4))),
      at(0, 24, k.smile(12)),
      k.brows(34, beard, 0.1),
      at(0, -15, southwester(0.76)),
    ]),
  },
  eyes: { on: 'head', at: [0, -138], art: k.eyes(34, 'sea') },
  pipe: {
    on: 'head',
    at: [-14, -112],
    art: [
      tube(
        [
          [8, 0],
          [-12, 6],
          [-20, 2],
        ],
        'timber',
        5,
        2.6,
      ),
      body(k.rect(-28, -12, 14, 17, 4), 'timber', { line: 2.8 }),
      bubbles([-22, -22, 5], [-30, -36, 7], [-24, -54, 5]),
    ],
  },
};

/**
 * Seven things and then their owner. His rod is tied to his right arm: the hand ends at (22 + 28,
 * -100 + 16) = (50, -84), the rod is held at (52, -86), and its line starts from the tip at (50,
 * -100) in the rod's own coordinates.
 */
export const sets = [
  k.family('seafisherman', [
    corkFloat,
    hook,
    tackleBox,
    wellies,
    rainHat,
    rod,
    net,
    unit(k.posed(fisherman)),
  ]),
];
