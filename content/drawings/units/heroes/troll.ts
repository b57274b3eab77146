/*
 * Draws a troll and the things around him as layered vector art, and exports them as one family.
 * Helpers such as the tooth, the spiral and the club take a size and draw around a fixed origin,
 * so the same shape serves both a prop and the figure, or several props. Each prop starts with its
 * shadow, and later pieces cover earlier ones. The troll is a record of parts that name the part
 * they hang on, and becomes one picture at the end. The constants are built while the module
 * loads, so helpers stand above their first use.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * Skin colour, shared by the troll and the toes that look out of the boot, so a change here alters
 * both.
 */
const hide = k.mix('slate', 'lilac', 0.3);
const pale = k.mix('cloth', 'lilac', 0.35);
/**
 * Shared by the fish, the teeth, the horns of the helmet and the drumsticks.
 */
const bone = k.mix('cream', 'sand', 0.3);

/**
 * The spine is drawn first; the head and the tail come later and cover its two ends at x -30 and
 * 40. The whole fish is laid out level and then turned by -16, so its numbers can be read without
 * the tilt.
 */
const fishBone = unit(
  shadow(0, 2, 52, 20),
  at(
    0,
    -18,
    [
      k.stroke(k.line([-30, 0], [40, 0]), bone, 10),
      k.stroke(k.line([-30, 0], [40, 0]), bone, 5, 'base'),
      k.times(4, (index) => {
        // Ribs stand 12 apart at -8, 4, 16 and 28 and shrink towards the tail, with half heights
        // of 17, 14, 11 and 8. A fifth would be at 40, on the tail.
        const [x, h] = [-8 + index * 12, 17 - index * 3];
        // Both ends lie at x + 5 and the middle bows back to x + 0.5, so the ribs bulge towards
        // the head. The first runs from (-3, -17) through (-7.5, 0) to (-3, 17).
        const rib = k.path(`M${x + 5} ${-h}C${x - 1} ${-h * 0.5} ${x - 1} ${h * 0.5} ${x + 5} ${h}`);
        // The wide stroke has to come first: the narrow one covers its middle and leaves 2.3 on
        // either side as an edge.
        return [k.stroke(rib, bone, 9), k.stroke(rib, bone, 4.4, 'base')];
      }),
      k.body(k.path('M36 0C44 -6 50 -16 58 -20C56 -8 56 8 58 20C50 16 44 6 36 0Z'), bone, { line: 3 }),
      k.body(k.path('M-54 2C-48 -18 -28 -24 -14 -19C-18 -6 -18 6 -14 19C-28 24 -46 18 -54 10L-42 6Z'), bone),
      k.stroke(k.path('M-37 -11L-27 -1M-27 -11L-37 -1'), 'ink', 4),
    ],
    { rotate: -16 },
  ),
);

/** Tooth with its root up at (0, 0). */
const tooth = (length: number) =>
  k.body(
    k.path(
      `M${-length * 0.26} 0C${-length * 0.3} ${length * 0.6} ${-length * 0.1} ${length * 0.9} ${length * 0.1} ${length}C${length * 0.3} ${length * 0.7} ${length * 0.34} ${length * 0.3} ${length * 0.26} 0C${length * 0.1} ${-length * 0.1} ${-length * 0.1} ${-length * 0.1} ${-length * 0.26} 0Z`,
    ),
    bone,
    { line: 2.8 },
  );

/**
 * The cord repeats its first point at the end to close the loop. Rows of teeth hold x, y, length
 * and turn; the roots sit on the cord and the turns spread the tips outwards. The longest tooth is
 * last so that it lies over its neighbours. For the beads, index % 3 is 0 only for the first and
 * the last of the four, which puts those at y -14 and the inner two at -6, along the sag of the
 * cord.
 */
const necklace = unit(
  shadow(0, 4, 60, 26),
  k.tube(
    [
      [-40, -46],
      [-16, -62],
      [16, -62],
      [40, -46],
      [46, -26],
      [28, -10],
      [0, -4],
      [-28, -10],
      [-46, -26],
      [-40, -46],
    ],
    'timber',
    6,
  ),
  [
    [-42, -20, 26, 32],
    [-23, -9, 30, 14],
    [23, -9, 30, -14],
    [42, -20, 26, -32],
    [0, -4, 38, 0],
  ].map(([x, y, length, turn]) => at(x!, y!, tooth(length!), { rotate: turn })),
  [-33, -11, 11, 33].map((x, index) =>
    k.body(k.circle(x, index % 3 ? -6 : -14, 6), index % 2 ? 'red' : 'teal', { line: 2.4, gloss: true }),
  ),
);

const old = k.mix('timber', 'bark', 0.5);
/**
 * The dark gap, the toes and then the sole must keep this order, as the sole closes the front from
 * below. Each toe is one smaller and one lower than the one before, so all three end at y -8: -16
 * + 8, -15 + 7 and -14 + 6. The laces step down by 13, at y -74, -61 and -48 on their left ends.
 * The plants come last, over the opening at y -89.
 */
const boot = unit(
  shadow(10, 3, 62, 26),
  k.body(
    k.path('M-36 -88C-20 -94 4 -94 16 -86L18 -44C30 -40 58 -42 62 -20L60 0L-34 0C-30 -30 -40 -60 -36 -88Z'),
    old,
    {
      on: [k.flat(k.rect(-60, -10, 140, 14), old, 'line')],
    },
  ),
  k.body(k.ellipse(-10, -89, 27, 8), k.shade(old, -0.25), { line: 3 }),
  // The toes look out of the front.
  k.body(k.path('M34 -30C44 -38 66 -36 68 -18C68 -6 50 -8 36 -10Z'), 'ink', { line: 2.8 }),
  [44, 55, 64].map((x, index) =>
    k.body(k.ellipse(x, -16 + index, 7.5 - index, 8 - index), hide, { line: 2.4 }),
  ),
  k.body(k.path('M30 -10C48 -8 64 -8 72 -10L70 2L28 2Z'), old, { line: 3 }),
  k.body(k.path('M-30 -44L-6 -48L-4 -26L-27 -22Z'), 'coral', {
    line: 2.4,
    on: k.stroke(k.rect(-27, -44, 20, 18, 2), 'cream', 2, 'light'),
  }),
  k.times(3, (index) =>
    k.tube(
      [
        [-2, -74 + index * 13],
        [17, -70 + index * 13],
      ],
      'straw',
      4,
      2,
    ),
  ),
  k.tube(
    [
      [17, -72],
      [30, -64],
      [34, -54],
    ],
    'straw',
    4,
    2,
  ),
  at(-22, -90, k.mushroom(30, 'honey', 'cream')),
  at(-2, -88, k.grass(20)),
);

/**
 * Winds inwards from (r, 0) around its centre, through 12 points joined by a curve.
 */
const spiral = (r: number, paint: k.Paint, width = 4) =>
  k.stroke(
    k.curve(
      Array.from({ length: 12 }, (_, index): k.Point => {
        // In radians, so the last point, index 11, is at 9.35, or about one and a half turns.
        const angle = index * 0.85;
        // The divisor is larger than the last index, so the line stops short of the centre: for r
        // = 17 the reach falls from 17 to about 2.6.
        const reach = r * (1 - index / 13);
        return [Math.cos(angle) * reach, Math.sin(angle) * reach];
      }),
    ),
    paint,
    width,
    'line',
    0.75,
  );

/**
 * The handle comes first and its ends at x 32 vanish behind the cylinder, whose radius is 38. The
 * drink is moved up by 74, the cylinder's height, and at 32 wide it leaves the rim visible. The
 * foam covers the drink, and the drip is drawn after it to run down over the front of the mug.
 */
const mug = unit(
  shadow(2, 3, 58, 28),
  k.tube(
    [
      [32, -64],
      [62, -60],
      [60, -22],
      [32, -16],
    ],
    'stone',
    14,
  ),
  k.cylinder(38, 74, 'stone', {
    on: [
      at(-6, -20, spiral(17, 'stone', 5)),
      k.flat(k.path('M12 -64L22 -58L14 -52Z'), 'stone', 'dark'),
      k.flat(k.path('M20 -6L30 -2L22 6Z'), 'stone', 'dark'),
    ],
  }),
  at(0, -74, [
    k.flat(k.ellipse(0, 0, 32, 17), 'honey'),
    k.bodies(
      [
        k.circle(-24, -4, 13),
        k.circle(-4, -12, 17),
        k.circle(20, -6, 14),
        k.circle(6, 4, 15),
        k.circle(-14, 5, 12),
      ],
      'cream',
    ),
    k.body(k.path('M-30 2C-32 26 -20 30 -18 14C-16 8 -12 10 -10 4Z'), 'cream', { line: 2.6 }),
  ]),
  at(-34, 10, k.cap(24, 'moss', 6)),
);

/** Horn that leaves to the right from (0, 0) and turns up. */
const tusk = (length: number) => [
  k.body(
    k.path(
      `M0 ${-length * 0.2}C${length * 0.4} ${-length * 0.16} ${length * 0.62} ${-length * 0.5} ${length * 0.66} ${-length * 0.98}C${length * 0.98} ${-length * 0.5} ${length * 0.74} ${length * 0.2} 0 ${length * 0.2}Z`,
    ),
    bone,
    {
      on: [0.26, 0.46].map((part) =>
        k.stroke(
          k.line([length * part, -length * 0.4], [length * (part + 0.1), length * 0.3]),
          bone,
          3.4,
          'dark',
        ),
      ),
    },
  ),
  k.body(k.ellipse(length * 0.02, 0, length * 0.1, length * 0.23), 'gold', { line: 2.8 }),
];

/** Iron cap with two horns; (0, 0) is the middle of its rim. */
const helmet = (w: number) => {
  // All measures below are shares of this half width, so the horns and the gold band grow with the
  // cap.
  const r = w / 2;
  // The horns come first because their roots, at 0.72r, lie inside the dome and have to be covered
  // by it. tusk only draws the right horn, so the left is flipped. The control points of the dome
  // are at -1.36r, but the curve reaches just three quarters of that, -1.02r, which is where the
  // knob sits.
  return [
    at(r * 0.72, -r * 0.56, tusk(r * 1.05)),
    at(-r * 0.72, -r * 0.56, tusk(r * 1.05), { flip: true }),
    k.body(k.path(`M${-r} 0C${-r * 1.06} ${-r * 1.36} ${r * 1.06} ${-r * 1.36} ${r} 0Z`), 'iron', {
      gloss: true,
    }),
    k.stroke(k.line([0, -r], [0, -4]), 'gold', r * 0.22),
    k.stroke(k.line([0, -r], [0, -4]), 'gold', r * 0.12, 'base'),
    k.body(k.circle(0, -r * 1.02, r * 0.13), 'gold', { line: 2.6 }),
  ];
};

/**
 * The helmet's rim is at y -6, and the fur is drawn after it to hide the edge.
 */
const horned = unit(shadow(0, 4, 66, 30), at(0, -6, helmet(96)), k.body(k.cloud(0, 0, 56, 15, 15), 'umber'));

/**
 * The zigzag goes on the bare cylinder, and the lower hoop follows to cover its bottom points. The
 * skin is moved up by 66, the cylinder's height, and the upper hoop is added after it. The sticks
 * come last and lie on top.
 */
const drum = unit(
  shadow(0, 4, 72, 36),
  at(0, 0, k.cylinder(50, 66, 'brick')),
  k.times(7, (index) => {
    // Spreads parts 0 to 7 over the visible half of the cylinder, from -50 to 50. Equal steps in
    // angle make the pattern narrower at the sides: the first step is about 5 wide and the middle
    // one, from 3 to 4, about 22.
    const x = (part: number) => Math.sin((part / 7 - 0.5) * Math.PI) * 50;
    // How far the front of the round wall comes down at that part: 0 at both sides and 28 in the
    // middle, at part 3.5.
    const y = (part: number) => Math.cos((part / 7 - 0.5) * Math.PI) * 28;
    // Each V goes down at the half step and ends at index + 1, which is where the next one starts,
    // so the seven pieces form one unbroken band. The last ends at part 7, the right side.
    const zig = k.line(
      [x(index), y(index) - 62],
      [x(index + 0.5), y(index + 0.5) - 4],
      [x(index + 1), y(index + 1) - 62],
    );
    // The lighter, thinner line must come second to leave 1.5 of the wide one as an edge on either
    // side.
    return [k.stroke(zig, 'straw', 6), k.stroke(zig, 'straw', 3, 'light')];
  }),
  k.hoops(51, [4], 'timber', 9),
  at(0, -66, [
    k.body(k.ellipse(0, 0, 53, 30), 'timber'),
    k.body(k.ellipse(0, -3, 47, 25), 'sand', { line: 2.8 }),
    at(0, -3, at(0, 0, spiral(20, 'brick', 5), { scale: [1, 0.56] })),
  ]),
  k.hoops(52, [64], 'timber', 8),
  at(14, -76, [
    [44, 74].map((turn, index) =>
      at(
        index * 6 - 6,
        index * 8,
        [
          k.stroke(k.line([0, 0], [0, -58]), bone, 12),
          k.stroke(k.line([0, 0], [0, -58]), bone, 6.6, 'base'),
          k.bodies([k.circle(-5, 3, 7), k.circle(6, 3, 7)], bone, { line: 3 }),
          k.bodies([k.circle(-4, -60, 5.5), k.circle(5, -60, 5.5)], bone, { line: 3 }),
        ],
        { rotate: turn },
      ),
    ),
  ]),
);

/** Knotty club, its grip's end at (0, 0). */
const club = (length: number) => {
  // The club is laid out with its top at -138, so it comes out a little longer than the number
  // passed: 150 scales by about 1.15 and reaches about 159.
  const s = length / 130;
  // Scaling works from the grip's end, so that point stays put whatever the length. Rows of spikes
  // hold x, y and turn. The three grip bands are 9 high and 9 apart, from y -30 to -3, so they
  // touch without a gap.
  return at(
    0,
    0,
    [
      k.body(
        k.path(
          'M-8 2C-10 -40 -16 -62 -24 -92C-30 -124 -12 -138 4 -138C24 -138 34 -120 28 -92C20 -62 10 -40 8 2C4 7 -4 7 -8 2Z',
        ),
        'wood',
        {
          on: [
            k.stroke(k.path('M-2 -20C-4 -60 -12 -90 -8 -116'), 'wood', 3, 'dark'),
            k.stroke(k.path('M6 -40C10 -70 16 -90 14 -110'), 'wood', 3, 'dark'),
          ],
        },
      ),
      [
        [-20, -98, -60],
        [24, -104, 60],
        [0, -120, 0],
        [10, -78, 80],
        [-10, -76, -80],
      ].map(([x, y, turn]) =>
        at(x!, y!, k.body(k.path('M-8 4L0 -13L8 4C4 8 -4 8 -8 4Z'), 'stone', { line: 2.8 }), {
          rotate: turn,
        }),
      ),
      [-8, -17, -26].map((y) => k.body(k.rect(-11, y - 4, 22, 9, 4), 'clay', { line: 2.6 })),
    ],
    { scale: s },
  );
};

/**
 * The stone lies behind the club. The leaf is placed by hand on the club's head, so a new length
 * or turn for the club means moving the leaf as well.
 */
const clubUnit = unit(
  shadow(0, 4, 66, 28),
  at(24, 0, k.stone(60, 38, 'stone')),
  at(-28, 4, club(150), { rotate: 18 }),
  at(-38, 10, k.grass(24)),
  at(12, -128, k.leaf(24, 13), { rotate: -34 }),
);

/**
 * The handle is drawn first and runs down to -20, behind the stone, which is 88 high and hides
 * that end. The grip bands are 12 high and 12 apart, so they touch. The straps start at y -86,
 * just under the stone's top, and lie over it. Only the hammer itself is in the turned group; the
 * moss, mushroom and grass stay upright and must be moved by hand if the turn changes.
 */
const hammer = unit(
  shadow(0, 6, 84, 40),
  at(
    0,
    0,
    [
      k.tube(
        [
          [0, -20],
          [0, -172],
        ],
        'wood',
        20,
        3.6,
      ),
      [-150, -138, -126].map((y) => k.body(k.rect(-15, y - 6, 30, 12, 5), 'clay', { line: 2.8 })),
      k.body(k.ellipse(0, -176, 15, 9), 'straw', { line: 3 }),
      k.stone(144, 88, 'stone', at(-26, -44, spiral(21, 'stone', 5))),
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 26, -86],
            [side * 8, -46],
            [side * 22, 2],
          ],
          'straw',
          8,
        ),
      ),
      k.tube(
        [
          [-44, -62],
          [0, -50],
          [48, -66],
        ],
        'straw',
        8,
      ),
    ],
    { rotate: 8 },
  ),
  at(-36, -74, k.cap(54, 'moss', 12)),
  at(-46, -80, k.mushroom(34, 'red', 'milk')),
  at(60, 14, k.grass(26)),
);

/** The troll with moss on his head and his club on his shoulder. */
export const troll: k.Limbs = {
  shadow: { art: shadow(0, 3, 90, 14) },
  club: { on: 'rightArm', at: [66, -50], art: at(-6, 12, club(118), { rotate: 14 }) },
  leftArm: {
    on: 'body',
    at: [-50, -84],
    art: [
      k.tube(
        [
          [0, 0],
          [-24, 20],
          [-24, 50],
        ],
        hide,
        28,
        3.4,
      ),
      k.body(k.circle(-23, 58, 17), hide),
      k.stroke(k.path('M-30 62L-30 70M-22 64L-22 72'), hide, 3),
    ],
  },
  body: {
    art: [
      [-1, 1].map((side) => [
        k.tube(
          [
            [side * 26, -30],
            [side * 28, -12],
          ],
          hide,
          30,
          3.4,
        ),
        k.body(
          k.path(
            `M${side * 8} 0C${side * 6} -18 ${side * 44} -20 ${side * 52} 0C${side * 48} 5 ${side * 12} 5 ${side * 8} 0Z`,
          ),
          hide,
        ),
        [20, 31, 42].map((x) => k.body(k.ellipse(side * x, -2, 5.5, 4.6), pale, { line: 2.2 })),
      ]),
      k.body(k.path('M-42 -104C-72 -78 -68 -30 -40 -20C-14 -12 14 -12 40 -20C68 -30 72 -78 42 -104Z'), hide, {
        on: k.flat(k.ellipse(0, -52, 38, 34), pale),
      }),
      k.flat(k.ellipse(0, -46, 3.6, 3), hide, 'line'),
      // Fur around the hips, held by a rope.
      k.body(
        k.path(
          'M-58 -46C-20 -32 20 -32 58 -46C60 -34 56 -24 50 -16L38 -22L28 -8L14 -18L0 -4L-14 -18L-28 -8L-38 -22L-50 -16C-56 -24 -60 -34 -58 -46Z',
        ),
        'umber',
      ),
      k.tube(
        [
          [-59, -46],
          [-20, -33],
          [20, -33],
          [59, -46],
        ],
        'straw',
        6,
        2.6,
      ),
    ],
  },
  rightArm: {
    on: 'body',
    at: [50, -84],
    art: [
      k.tube(
        [
          [0, 0],
          [22, 16],
          [16, 34],
        ],
        hide,
        28,
        3.4,
      ),
      k.body(k.circle(14, 36, 17), hide),
    ],
  },
  head: {
    on: 'body',
    at: [0, -92],
    art: at(0, -32, [
      [-1, 1].map((side) =>
        at(side * 50, -4, [
          k.body(
            k.path(
              `M0 -13C${side * 18} -26 ${side * 38} -20 ${side * 40} -6C${side * 34} 10 ${side * 14} 16 0 14Z`,
            ),
            hide,
          ),
          k.flat(
            k.path(
              `M${side * 6} -6C${side * 16} -14 ${side * 28} -12 ${side * 30} -5C${side * 26} 4 ${side * 14} 8 ${side * 6} 7Z`,
            ),
            'rose',
            'dark',
            0.6,
          ),
        ]),
      ),
      k.body(
        k.path('M0 -44C34 -46 54 -28 56 0C60 32 40 48 0 48C-40 48 -60 32 -56 0C-54 -28 -34 -46 0 -44Z'),
        hide,
        {
          on: [-1, 1].map((side) => k.glow(side * 40, 16, 15, 'coral', 0.7, 11)),
        },
      ),
      at(0, 29, k.smile(46)),
      [-1, 1].map((side) =>
        k.body(k.path(`M${side * 12} 33L${side * 17} 17L${side * 24} 31Z`), 'cream', { line: 2.6 }),
      ),
      at(0, 10, k.nose(17, hide)),
      k.stroke(k.path('M-17 10C-18 22 18 24 18 10'), hide, 2.8, 'line', 0.6),
      // Moss for hair, with what grows in it.
      k.body(k.cloud(0, -40, 46, 19, 12), 'moss'),
      at(-24, -52, k.mushroom(32, 'red', 'milk')),
      at(14, -54, k.flower(24, k.blossom(10, 'lemon'))),
      at(32, -48, k.grass(20, 'moss')),
    ]),
  },
  eyes: { on: 'head', at: [0, -134], art: k.eyes(46, 'honey', { wide: 0.5 }) },
  brows: {
    on: 'head',
    at: [0, -134],
    art: [-1, 1].map((side) =>
      k.stroke(k.path(`M${side * 12} -12C${side * 20} -19 ${side * 30} -18 ${side * 36} -11`), 'moss', 6.5),
    ),
  },
  necklace: {
    on: 'body',
    at: [0, -88],
    art: [
      k.stroke(k.path('M-38 2C-20 22 20 22 38 2'), 'timber', 5),
      [-22, 0, 22].map((x) => at(x, x ? 13 : 17, tooth(x ? 13 : 17), { rotate: -x * 0.8 })),
    ],
  },
};

/**
 * Posing the troll joins his parts into one drawing before unit and anchored treat it like the
 * props. Parents are found by name, so the club can hang on the right arm though it is listed
 * earlier. The at values share one space: the head hangs at -92 and shifts its art by -32, which
 * puts the middle of the face at -124, and the eyes and brows at -134 therefore sit 10 above it.
 * Moving the head means changing those values too.
 */
export const sets = [
  k.family('troll', [
    fishBone,
    necklace,
    boot,
    mug,
    horned,
    drum,
    clubUnit,
    hammer,
    k.anchored(0.48, 0.07, unit(k.posed(troll))),
  ]),
];
