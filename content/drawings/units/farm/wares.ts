/*
 * Draws goods made of wood, iron and wool, one drawing each, and exports them in a table keyed by
 * their codes. Simple ones are taken straight from the kit, the others are composed above as
 * constants, and small functions exist for parts that are needed more than once. The results are
 * bare art without shadow or ground, so whoever places them has to add those. Most are drawn
 * upwards from about y 0, which lets them be set down by their foot.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, stroke, tube } = k;

/** Large-headed, with its tip at (0, 0). */
const nail = (length: number) => [
  body(path(`M-4.5 ${-length}L4.5 ${-length}L4 -14L0 3L-4 -14Z`), 'slate', { line: 3 }),
  body(k.ellipse(0, -length, 15, 5), 'silver', { line: 3 }),
];

/** Thread on its spool, and the needle that has it already. */
const needle = k.art(
  body(k.ellipse(-8, -5, 23, 10), 'wood'),
  body(path('M-26 -40C-20 -34 4 -34 10 -40L10 -8C4 0 -20 0 -26 -8Z'), 'red', {
    on: k.times(5, (index) =>
      stroke(
        path(`M-28 ${-33 + index * 7}C-20 ${-27 + index * 7} 4 ${-27 + index * 7} 12 ${-33 + index * 7}`),
        'red',
        2.4,
        'dark',
      ),
    ),
  }),
  body(k.ellipse(-8, -44, 23, 10), 'wood'),
  flat(k.ellipse(-8, -45, 6, 2.8), 'timber', 'line'),
  stroke(path('M8 -20C20 -8 44 -22 34 -44C30 -54 26 -58 25 -62'), 'red', 5.4),
  stroke(path('M8 -20C20 -8 44 -22 34 -44C30 -54 26 -58 25 -62'), 'red', 2.6, 'base'),
  at(
    18,
    2,
    [
      body(path('M0 0C-6 -24 -7 -58 -5 -68C-3 -77 3 -77 5 -68C7 -58 6 -24 0 0Z'), 'silver', { line: 2.8 }),
      flat(k.ellipse(0, -64, 2, 6), 'iron', 'line'),
    ],
    { rotate: 8 },
  ),
);

/**
 * The centres lie only about 28.6 apart, less than 16 + 26, so the wheels overlap. The gold one
 * comes second and therefore lies in front; moving either centre changes how they seem to mesh.
 */
const cogwheel = k.art(at(18, -42, k.gear(16, 'iron', 8)), at(-5, -25, k.gear(26, 'gold', 9)));

/** Sawn board with its grain on top, along one axis or the other. */
const board = (along: 'u' | 'v', side: number, z: number, paint: k.Paint) => {
  // Length and width in plan units, used for the box as well as for the grain so that the lines
  // cannot run off the wood.
  const [long, wide] = [0.62, 0.2];
  // Finds a point on the top face: part runs along the length and across over the width, both from
  // -0.5 to 0.5 with the middle at 0. For the board along u with side -0.13 and z 0, place(-0.4,
  // -0.14) gives u -0.248, v -0.158 and height 8. The 8 added to z is the h of the box below, so
  // the two must change together.
  const place = (part: number, across: number) =>
    along === 'u'
      ? k.iso(long * part, side + wide * across, z + 8)
      : k.iso(side + wide * across, long * part, z + 8);
  // Only the sideways position is given to the box; along its length the board stays at the box's
  // default, and place counts on that being the centre, as it adds no offset there.
  return [
    k.box(
      along === 'u' ? { v: side, w: long, d: wide, h: 8, z } : { u: side, w: wide, d: long, h: 8, z },
      paint,
    ),
    stroke(k.line(place(-0.4, -0.14), place(0.16, -0.14)), paint, 2.4, 'dark'),
    stroke(k.line(place(-0.1, 0.2), place(0.4, 0.2)), paint, 2.4, 'dark'),
  ];
};
/**
 * Each board is 0.2 wide, so the lower two cover -0.23 to -0.03 and 0.03 to 0.23 and leave a gap
 * of 0.06. The third lies across them at height 9, just over their tops at 8, and has to be listed
 * last to be seen on top.
 */
const timber = k.art(board('u', -0.13, 0, 'clay'), board('u', 0.13, 0, 'clay'), board('v', 0, 9, 'straw'));

/**
 * The position is the button's centre. Gold is the default that the coat relies on, while the
 * shirt asks for cream.
 */
const button = (x: number, y: number, paint: k.Paint = 'gold') =>
  body(k.circle(x, y, 3.2), paint, { line: 2 });

/** Short-sleeved, with a collar; its hem is at (0, 0). */
const shirt = k.art(
  body(
    path(
      'M-13 -58L-40 -46C-44 -36 -44 -30 -42 -24L-24 -26L-24 -2C-12 3 12 3 24 -2L24 -26L42 -24C44 -30 44 -36 40 -46L13 -58C6 -50 -6 -50 -13 -58Z',
    ),
    'coral',
    {
      on: [
        [-30, -14, 14, 30].map((x) => stroke(k.line([x, -70], [x, 10]), 'milk', 5, 'base')),
        flat(k.rect(-4.5, -60, 9, 64), 'red', 'base', 0.45),
        stroke(path('M-24 -26L-26 -40M24 -26L26 -40'), 'coral', 2.6),
      ],
    },
  ),
  [-36, -22, -9].map((y) => button(0, y, 'cream')),
  [-1, 1].map((side) =>
    body(path(`M0 -48L${side * 13} -60L${side * 21} -51L${side * 9} -40Z`), 'milk', { line: 2.8 }),
  ),
);

/** Long and warm, with fur where the wind comes in, on its hanger. */
const coat = k.art(
  stroke(path('M0 -74C0 -82 10 -82 8 -89C5 -95 -4 -93 -4 -88'), 'iron', 4.4),
  [-1, 1].map((side) =>
    at(
      side * 22,
      -64,
      [
        tube(k.line([0, 2], [0, 38]), 'sea', 17, 3.2),
        body(k.cloud(0, 43, 12, 7, 8, 0.2), 'cream', { line: 2.8 }),
      ],
      { rotate: side * -17 },
    ),
  ),
  body(path('M-14 -72C-28 -66 -24 -40 -25 -30L-32 -4C-12 4 12 4 32 -4L25 -30C24 -40 28 -66 14 -72Z'), 'sea', {
    on: [
      stroke(k.line([0, -70], [0, 6]), 'sea', 3),
      flat(path('M-40 -36C-14 -29 14 -29 40 -36L40 -28C14 -21 -14 -21 -40 -28Z'), 'timber'),
    ],
  }),
  [-49, -16].map((y) => [button(-7, y), button(7, y)]),
  body(k.rect(-6, -37, 12, 12, 3), 'gold', { line: 2.6 }),
  body(path('M-30 -9C-12 -2 12 -2 30 -9L33 2C12 10 -12 10 -33 2Z'), 'cream', { line: 2.8 }),
  body(k.cloud(0, -68, 22, 9, 10, 0.2), 'cream', { line: 2.8 }),
);

/** Felt, with a ribbon and a feather. */
const hat = at(0, -8, [
  at(18, -20, k.feather(46, 'lemon', 'flame'), { rotate: 32 }),
  body(path('M-44 -6C-42 -20 42 -20 44 -6C42 10 -42 10 -44 -6Z'), 'plum'),
  body(
    path(
      'M-25 -8C-26 -30 -22 -46 -12 -46C-6 -46 -4 -42 0 -42C4 -42 6 -46 12 -46C22 -46 26 -30 25 -8C12 -2 -12 -2 -25 -8Z',
    ),
    'plum',
    {
      on: flat(path('M-30 -22C-10 -14 10 -14 30 -22L30 -8C10 2 -10 2 -30 -8Z'), 'gold'),
    },
  ),
]);

/** What is made of wood, iron and wool, one piece each. */
export const wares = {
  fmwool: k.art(
    at(0, -26, k.woolBall(27, 'rose')),
    tube(
      [
        [10, -2],
        [26, 3],
        [38, -3],
        [44, -10],
      ],
      'rose',
      5,
      2.6,
    ),
  ),
  fmnails: k.art(at(24, 0, nail(62), { rotate: -40 }), at(-24, 2, nail(62), { rotate: 40 })),
  fmhammer: at(-16, 2, k.hammer(68), { rotate: 22 }),
  fmneedle: needle,
  fmcogwheel: cogwheel,
  fmtimber: timber,
  fmbarrel: k.barrel(62),
  fmshirt: shirt,
  fmcoat: at(0, 2, coat, { scale: 0.86 }),
  fmhat: hat,
};
