/*
 * Draws two sets of vector pictures, rose scents and candles, and hands them on in `sets`. Helpers
 * such as `petalAt`, `drips` and `socket` return pieces of art, which the units place with `at`
 * and list from back to front, beginning with a shadow or a glow. Negative y is up, as in SVG. The
 * units are built while the module loads, so the colours and helpers they use must be declared
 * above them.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The outline starts and ends at 0 0, so x and y give the petal's base and `turn` swings the tip
 * around it. At size 32 the tip lies at y -28.8.
 */
const petalAt = (x: number, y: number, turn: number, paint: k.Paint = 'pink', size = 22) =>
  at(
    x,
    y,
    body(
      path(
        `M0 0C${-size * 0.7} ${-size * 0.3} ${-size * 0.6} ${-size} 0 ${-size * 0.9}C${size * 0.6} ${-size} ${size * 0.7} ${-size * 0.3} 0 0Z`,
      ),
      paint,
      { line: 2.8 },
    ),
    {
      rotate: turn,
    },
  );

/**
 * Rows are x, y and turn. The remainder test paints indexes 1, 4 and 7 red, so inserting a row
 * shifts the colours after it.
 */
const petals = unit(
  shadow(2, 5, 46, 19),
  [
    [-34, 4, -96],
    [34, 6, 92],
    [-18, -6, -52],
    [20, -6, 50],
    [0, -12, 6],
    [-22, 14, -74],
    [24, 16, 68],
    [-8, 6, -24],
    [12, 8, 30],
    [2, 20, -4],
  ].map(([x, y, turn], index) => petalAt(x!, y!, turn!, index % 3 === 1 ? 'red' : 'pink', 32)),
);

/** A shell-shaped basin of silver in which roses swim. */
const roseWater = unit(
  shadow(2, 6, 60, 26),
  k.cylinder(20, 13, 'gold', { top: 14 }),
  at(0, -12, [
    body(path('M-54 -30C-52 0 -28 12 0 12C28 12 52 0 54 -30C40 -16 -40 -16 -54 -30Z'), 'gold', {
      gloss: true,
      on: [-36, -18, 0, 18, 36].map((x) =>
        stroke(k.line([x * 0.3, 16], [x * 1.1, -30]), 'gold', 3.4, 'dark'),
      ),
    }),
    body(k.ellipse(0, -31, 54, 20), 'gold'),
    body(k.ellipse(0, -31, 45, 15), k.mix('pink', 'ice', 0.45), {
      line: 2.6,
      on: stroke(k.ellipse(4, -30, 30, 8), 'milk', 2.4, 'shine', 0.8),
    }),
    at(-16, -38, k.rose(16, 'red')),
    petalAt(14, -24, 70, 'pink', 18),
    petalAt(30, -34, 20, 'pink', 16),
  ]),
  at(28, -62, k.waterDrop(6, 'pink')),
);

const glass = k.mix('ice', 'milk', 0.3);
/**
 * The wavy top of the perfume is written twice, as a closed fill and as a bright line, so both
 * paths must change together. The fill reaches 60 to either side, well past the heart, which
 * counts on `on` art being cut off at the outline.
 */
const littleBottle = unit(
  shadow(2, 4, 44, 19),
  at(0, -42, [
    body(k.heart(0, 0, 43), glass, {
      on: [
        flat(path('M-60 -4C-30 -14 -10 6 16 -4C30 -10 44 -8 60 -4L60 60L-60 60Z'), 'pink'),
        stroke(path('M-60 -4C-30 -14 -10 6 16 -4C30 -10 44 -8 60 -4'), 'pink', 4, 'light'),
        [
          [-14, 12],
          [8, 20],
          [14, 6],
        ].map(([x, y]) => flat(k.circle(x!, y!, 3.4), 'pink', 'light')),
      ],
    }),
    k.highlight(
      [
        [-30, -18],
        [-33, -2],
        [-26, 12],
      ],
      5,
    ),
    body(k.rect(-10, -40, 20, 16, 3), 'gold', { line: 3 }),
    at(0, -54, [body(k.circle(0, 0, 15), 'violet', { gloss: true })]),
    at(0, -24, k.bow(28, 'red')),
  ]),
);

/**
 * The facets reuse corners of the outline, such as -52 -70 and 0 8, and share inner corners such
 * as 18 -56 with the shining edges; move a corner in each list that names it. Edges have two or
 * three points, hence the spread into `k.line`.
 */
const crystalBottle = unit(
  k.glow(0, -78, 100, 'pink', 0.45),
  shadow(2, 7, 62, 28),
  // The pump: a ball of silk on a hose, with its tassel.
  tube(
    [
      [8, -122],
      [48, -126],
      [66, -104],
      [60, -84],
    ],
    'gold',
    8,
  ),
  at(58, -62, [
    body(k.ellipse(0, 0, 21, 24), 'violet', {
      on: [-12, 0, 12].map((x) =>
        stroke(
          k.curve([
            [x * 0.3, -26],
            [x, 0],
            [x * 0.3, 26],
          ]),
          'violet',
          3,
          'dark',
        ),
      ),
    }),
    body(k.circle(0, 25, 6), 'gold', { line: 2.4 }),
    [-16, 0, 16].map((turn) =>
      at(0, 28, body(k.petal(20, 7, 0.2), 'gold', { line: 2 }), { rotate: 180 + turn }),
    ),
  ]),
  // Cut like a diamond.
  body(
    k.poly(
      [
        [-16, -108],
        [16, -108],
        [52, -70],
        [34, -8],
        [0, 8],
        [-34, -8],
        [-52, -70],
      ],
      5,
    ),
    glass,
    {
      on: [
        flat(
          k.poly([
            [-60, -66],
            [60, -66],
            [60, 20],
            [-60, 20],
          ]),
          'pink',
        ),
        flat(
          k.poly([
            [-52, -70],
            [-18, -56],
            [-14, -4],
            [-34, -8],
          ]),
          'pink',
          'light',
        ),
        flat(
          k.poly([
            [52, -70],
            [18, -56],
            [14, -4],
            [34, -8],
          ]),
          'pink',
          'dark',
          0.7,
        ),
        flat(
          k.poly([
            [-18, -56],
            [18, -56],
            [14, -4],
            [0, 8],
            [-14, -4],
          ]),
          'pink',
          'base',
          0.6,
        ),
        [
          [
            [-52, -70],
            [-18, -56],
            [-16, -108],
          ],
          [
            [52, -70],
            [18, -56],
            [16, -108],
          ],
          [
            [-18, -56],
            [18, -56],
          ],
          [
            [-18, -56],
            [-14, -4],
            [0, 8],
          ],
          [
            [18, -56],
            [14, -4],
            [0, 8],
          ],
        ].map((way) => stroke(k.line(...(way as k.Point[])), 'milk', 2.8, 'shine', 0.8)),
      ],
    },
  ),
  body(k.rect(-18, -124, 36, 18, 4), 'gold', { gloss: true }),
  body(k.rect(-9, -138, 18, 15, 4), 'gold'),
  at(0, -152, k.rose(17, 'pink')),
  // A puff of it.
  [
    [-34, -138, 9],
    [-50, -148, 13],
    [-70, -150, 17],
  ].map(([x, y, r]) => flat(k.cloud(x!, y!, r!, r! * 0.8, 7), 'rose', 'light', 0.85)),
  at(-66, -112, k.sparkle(13, 'milk')),
);

const wax = k.mix('cream', 'honey', 0.3);

/**
 * Grows up from the origin, so callers place its foot on the wax. They set the flame 3 below the
 * tip, 6 up a wick of 9 or 3 up one of 6; keep that gap when changing a length.
 */
const wick = (length = 9) =>
  stroke(
    k.curve([
      [0, 0],
      [2, -length * 0.5],
      [0, -length],
    ]),
    'ink',
    3.4,
  );
/**
 * The glow comes first so that the flame stands in front of it. Both names repeat with each
 * candle, five times over in the candelabrum.
 */
const light = (size: number) => [
  k.moving('light', k.glow(0, -size * 0.4, size * 1.6, 'gold', 0.6)),
  k.moving('fire', k.flame(size)),
];

const lump = unit(
  shadow(2, 3, 46, 19),
  body(
    k.blob([
      [-38, 2],
      [-34, -22],
      [-14, -38],
      [10, -32],
      [32, -36],
      [40, -12],
      [34, 8],
      [0, 12],
    ]),
    wax,
    {
      gloss: true,
      on: [
        // One can still see whose work it was.
        at(
          6,
          -8,
          k.honeycomb(8, [
            [0, 0],
            [1, 0],
            [0.5, 1],
            [-0.5, 1],
          ]),
        ),
      ],
    },
  ),
  at(-24, -40, k.bee(27)),
);

/**
 * Expects the same `r` and `height` as the candle's cylinder, and must be drawn after it. Width
 * follows `r` and the length of the runs follows `height`: for 20 and 58 the path starts at -21.6
 * -56, just outside the wax and 2 below its rim.
 */
const drips = (r: number, height: number) =>
  body(
    path(
      `M${-r * 1.08} ${-height + 2}C${-r} ${-height - r * 0.7} ${r} ${-height - r * 0.7} ${r * 1.08} ${-height + 2}C${r * 1.16} ${-height * 0.6} ${r * 0.72} ${-height * 0.56} ${r * 0.62} ${-height * 0.82}C${r * 0.4} ${-height * 0.68} ${r * 0.1} ${-height * 0.74} ${-r * 0.02} ${-height * 0.8}C${-r * 0.14} ${-height * 0.34} ${-r * 0.74} ${-height * 0.3} ${-r * 0.76} ${-height * 0.7}C${-r * 1.1} ${-height * 0.66} ${-r * 1.2} ${-height * 0.8} ${-r * 1.08} ${-height + 2}Z`,
    ),
    k.shade(wax, 0.3),
    { line: 2.8 },
  );

const waxCandle = unit(
  shadow(2, 4, 48, 20),
  body(
    k.blob([
      [-42, 4],
      [-20, -8],
      [10, -8],
      [40, 0],
      [34, 12],
      [-6, 16],
    ]),
    k.shade(wax, 0.3),
  ),
  k.cylinder(20, 58, wax),
  drips(20, 58),
  at(0, -66, [wick(), at(0, -6, light(32))]),
);

const holder = k.mix('copper', 'red', 0.2);
/**
 * The ring is stroked 12 wide and again 6.4 wide, which leaves a rim of 2.8 on both sides. Each
 * tier starts level with the top of the one below or up to 2 lower, so no gap opens: the stem ends
 * at 22 + 22 = 44 and the cup sits at 42.
 */
const candlestick = unit(
  shadow(2, 6, 56, 26),
  // The dish has a ring for the finger.
  stroke(k.ellipse(56, -12, 13, 13), holder, 12),
  stroke(k.ellipse(56, -12, 13, 13), holder, 6.4, 'base'),
  k.cylinder(42, 9, holder, { top: 48 }),
  at(0, -8, k.cylinder(21, 14, holder, { top: 16 })),
  at(0, -22, [k.cylinder(9, 22, holder), at(0, -10, body(k.ellipse(0, 0, 15, 9), holder, { line: 3 }))]),
  at(0, -42, k.cylinder(20, 9, holder, { top: 24 })),
  at(0, -50, [k.cylinder(14, 46, wax), drips(14, 46), at(0, -52, [wick(8), at(0, -5, light(32))])]),
);

const branch = (side: number, out: number, up: number) =>
  tube(
    [
      [0, -46],
      [side * out * 0.5, -34],
      [side * out, -48],
      [side * out, up],
    ],
    'gold',
    8,
  );
/**
 * The wick starts `tall` + 10 above the socket's foot. On the candelabrum that gives -122 for the
 * outer pair, -139 for the inner pair and -159 in the middle.
 */
const socket = (x: number, y: number, tall: number) =>
  at(x, y, [
    k.cylinder(11, 7, 'gold', { top: 15, line: 3 }),
    at(0, -6, [
      k.cylinder(8, tall, k.shade('red', 0.1), { line: 3 }),
      at(0, -tall - 4, [wick(6), at(0, -3, light(25))]),
    ]),
  ]);
/**
 * Sockets must meet the ends of the branches: x 62 at -86 exactly, x 33 one unit higher at -99.
 * They are drawn later to cover those ends.
 */
const candelabrum = unit(
  shadow(0, 7, 58, 28),
  k.cylinder(36, 9, 'gold', { top: 30 }),
  at(0, -8, k.cylinder(22, 12, 'gold', { top: 11 })),
  tube(
    [
      [0, -18],
      [0, -112],
    ],
    'gold',
    12,
  ),
  [-34, -66].map((y) => body(k.ellipse(0, y, 15, 9), 'gold', { gloss: true })),
  [-1, 1].map((side) => [branch(side, 62, -86), branch(side, 33, -98)]),
  socket(-62, -86, 26),
  socket(62, -86, 26),
  socket(-33, -99, 30),
  socket(33, -99, 30),
  socket(0, -113, 36),
  [-1, 1].map((side) =>
    [24, 48].map((x) =>
      at(side * x, -32, [
        stroke(k.line([0, 0], [0, 9]), 'gold', 2.4),
        body(k.drop(0, 15, 5, 1.9), 'ice', { line: 2 }),
      ]),
    ),
  ),
);

export const sets = [
  k.family('rpperfume', [petals, roseWater, littleBottle, crystalBottle]),
  k.family('rpcandle', [lump, waxCandle, candlestick, candelabrum]),
];
