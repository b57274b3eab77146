/*
 * Draws four dolls and two toy chests and hands them on as two families in `sets`. Each unit is a
 * list of art from back to front, so limbs come before the clothes that hide their joints, and a
 * face comes after its head. Helpers take a radius or a position and scale their details from it,
 * which lets the porcelain and the royal doll share `china`, `paintedFace` and `ringlets`.
 * Everything is built once, at load, so shared colours and helpers stand above their users.
 */
import * as k from '../../kit.ts';
import { lace, velvet } from './parts.ts';

const { at, body, flat, path, shadow, stroke, unit } = k;

/**
 * One line runs from `from` to each end. The skirt's lines start at -50, 2 above its collar, so
 * that they seem to come out of the knot at the neck.
 */
const stalks = (from: k.Point, to: k.Point[], plane: k.Plane = 'dark') =>
  to.map((end) => stroke(k.line(from, end), 'straw', 2.6, plane, 0.8));

/**
 * Three tufts spread 24 degrees to either side of `turn`, where 0 points up. For the left hand,
 * -112 gives -136, -112 and -88, which is outwards and a little down.
 */
const frayed = (turn: number) =>
  [-24, 0, 24].map((more) =>
    at(0, 0, body(k.petal(17, 8, 0.6), 'straw', { line: 2.4 }), { rotate: turn + more }),
  );

/**
 * The hands are drawn before the arms, whose ends then cover the roots of the tufts. The head and
 * its face share the centre 0 -66 and the radius 20, so change them together; the bow hides the
 * seam at the neck.
 */
const straw = unit(
  shadow(0, 3, 40, 17),
  at(-35, -33, frayed(-112)),
  at(35, -33, frayed(112)),
  k.tube(
    [
      [-36, -33],
      [0, -46],
      [36, -33],
    ],
    'straw',
    12,
  ),
  body(
    path(
      'M-9 -48C-14 -30 -26 -14 -33 2L-24 2L-20 8L-11 4L-4 11L4 5L12 10L19 4L25 7L33 2C26 -14 14 -30 9 -48Z',
    ),
    'straw',
    {
      on: stalks(
        [0, -50],
        [
          [-22, 10],
          [-10, 12],
          [2, 12],
          [13, 12],
          [24, 10],
        ],
      ),
    },
  ),
  at(0, -80, frayed(0)),
  body(k.circle(0, -66, 20), 'straw', {
    on: [-12, 12].map((x) =>
      stroke(
        k.curve([
          [x * 0.4, -88],
          [x, -66],
          [x * 0.4, -46],
        ]),
        'straw',
        2.6,
        'dark',
        0.7,
      ),
    ),
  }),
  at(0, -66, k.face(20, 'happy')),
  at(0, -45, k.bow(30, 'red')),
);

/** Head of cloth: buttons for eyes, a mouth sewn on. */
const sewnFace = (r: number) => [
  [-1, 1].map((side) => flat(k.ellipse(side * r * 0.62, r * 0.3, r * 0.2, r * 0.15), 'coral', 'base', 0.7)),
  [-1, 1].map((side) =>
    at(side * r * 0.4, -r * 0.02, [
      body(k.circle(0, 0, r * 0.2), side < 0 ? 'ink' : 'blue', { line: 2.2, depth: 1 }),
      [-1, 1].map((hole) => flat(k.circle(hole * r * 0.06, 0, r * 0.045), 'milk')),
    ]),
  ),
  stroke(
    k.curve([
      [-r * 0.34, r * 0.36],
      [0, r * 0.54],
      [r * 0.34, r * 0.36],
    ]),
    'red',
    2.8,
  ),
];

/**
 * The knee lies halfway between hip and foot: for -12 and a foot at -33 it is at -22.5. The shoe
 * sits 2 below the foot and is drawn last, over the end of the stocking.
 */
const stocking = (x: number, foot: k.Point) => [
  k.candyCane([[x, -16], [(x + foot[0]) / 2, -6], foot], 15, 'teal', 'milk'),
  at(foot[0], foot[1] + 2, body(k.ellipse(0, 0, 13, 10), 'red', { line: 3 })),
];

const yarn = k.mix('flame', 'brick', 0.4);
/**
 * The limbs are uneven, with the feet at 9 and 12 and the hands at -17 and -24, so they are
 * written out instead of mirrored with `side`. Legs and arms come before the dress, which covers
 * the places where they join, and the bunches of hair come before the head.
 */
const cloth = unit(
  shadow(0, 6, 52, 22),
  stocking(-12, [-33, 9]),
  stocking(12, [31, 12]),
  k.tube(
    [
      [-15, -48],
      [-36, -34],
      [-42, -17],
    ],
    'cream',
    12,
  ),
  k.tube(
    [
      [15, -48],
      [38, -38],
      [47, -24],
    ],
    'cream',
    12,
  ),
  body(path('M-14 -58C-24 -36 -34 -16 -36 -6C-18 6 18 6 36 -6C34 -16 24 -36 14 -58Z'), 'sky', {
    on: [
      [
        [-20, -14],
        [-4, -22],
        [16, -10],
        [-12, -36],
        [10, -42],
      ].map(([x, y]) => flat(k.circle(x!, y!, 3.6), 'milk')),
      at(15, -26, k.loveHeart(9)),
    ],
  }),
  lace(
    [
      [-34, -5],
      [0, 3],
      [34, -5],
    ],
    7,
  ),
  [-1, 1].map((side) =>
    at(side * 34, -78, [
      body(k.cloud(side * 4, 12, 15, 20, 7), yarn),
      at(0, -4, k.bow(18, 'teal'), { rotate: side * 20 }),
    ]),
  ),
  body(k.circle(0, -84, 30), 'cream'),
  body(
    path(
      'M-31 -86C-36 -120 36 -120 31 -86C24 -98 16 -102 8 -101C4 -96 -4 -96 -8 -101C-16 -102 -24 -98 -31 -86Z',
    ),
    yarn,
    { on: [-16, 0, 16].map((x) => stroke(k.line([x * 0.3, -118], [x, -94]), yarn, 3, 'dark')) },
  ),
  at(0, -80, sewnFace(28)),
);

const china = k.mix('milk', 'skin', 0.3);
/** Painted on glazed porcelain. */
const paintedFace = (r: number) => [
  [-1, 1].map((side) => flat(k.circle(side * r * 0.55, r * 0.34, r * 0.2), 'rose')),
  k.eyes(r, 'blue', { size: 0.86, lashes: true }).open,
  flat(k.heart(0, r * 0.56, r * 0.13), 'red'),
  k.highlight(
    [
      [-r * 0.62, -r * 0.3],
      [-r * 0.4, -r * 0.56],
    ],
    r * 0.1,
  ),
];

/**
 * Curls are placed 1.3 `r` apart but are 1.6 `r` tall, so each overlaps the one above. With `r` 9
 * and a count of 4 the steps are 11.7 and the last centre lies 35.1 below `y`.
 */
const ringlets = (x: number, y: number, count: number, paint: k.Paint, r = 9) =>
  k.times(count, (index) =>
    at(x, y + index * r * 1.3, body(k.ellipse(0, 0, r, r * 0.8), paint, { line: 2.6 })),
  );

/**
 * The order around the head matters: bonnet, lace, ringlets, skull, hair, face. The ringlets reach
 * inwards to x 21 and the skull of 31 then hides their inner sides. The lace follows an ellipse of
 * 40 by 39 around the bonnet's own centre, which keeps it 5 and 4 inside the edge.
 */
const porcelain = unit(
  shadow(0, 3, 56, 23),
  k.feet(11, 9, 'ink'),
  k.gown([-74, 17], [-8, 50], 'blue', [
    [-30, -10, 10, 30].map((x) => stroke(k.line([x * 0.4, -70], [x, 4]), 'blue', 3, 'dark', 0.7)),
  ]),
  lace(
    [
      [-49, -10],
      [-24, -1],
      [0, 1],
      [24, -1],
      [49, -10],
    ],
    9,
  ),
  lace(
    [
      [-36, -34],
      [0, -26],
      [36, -34],
    ],
    7,
  ),
  [-1, 1].map((side) => [
    body(k.circle(side * 22, -68, 13), 'blue'),
    k.tube(
      [
        [side * 26, -60],
        [side * 32, -46],
        [side * 24, -36],
      ],
      china,
      9,
    ),
  ]),
  at(
    0,
    -38,
    k.strewn(5, 9, 5, (index) => k.blossom(7, index % 2 ? 'pink' : 'lemon')),
  ),
  // The bonnet stands around the head.
  body(k.ellipse(0, -108, 45, 43), 'blue'),
  lace(
    k.around(17, 0, -108, 40, 39).map(([x, y]): k.Point => [x, y]),
    8,
  ),
  ringlets(-30, -104, 4, 'umber'),
  ringlets(30, -104, 4, 'umber'),
  at(0, -104, k.skull(31, china, false, false)),
  body(path('M-31 -106C-32 -142 32 -142 31 -106C20 -122 8 -126 0 -132C-8 -126 -20 -122 -31 -106Z'), 'umber'),
  at(0, -102, paintedFace(30)),
  at(0, -72, k.bow(34, 'pink')),
);

const powdered = k.mix('milk', 'sky', 0.16);
/**
 * The gems follow the curved front of the box: index 0 lies at -48 -1.6, index 4 at 0 12 and index
 * 8 at 48 -1.6. The 4 is the middle of nine, so a new count needs a new middle and a new start.
 * The doll is raised by 24 to stand on the box of 22, and her fan is placed by the raised right
 * hand, so the two must move together.
 */
const royal = unit(
  shadow(0, 8, 66, 32),
  // She turns on a musical box.
  k.cylinder(52, 22, 'gold', {
    on: [k.times(9, (index) => flat(k.circle(-48 + index * 12, 12 - Math.abs(index - 4) * 3.4, 3.4), 'red'))],
    lid: 'lemon',
  }),
  at(60, -8, [
    k.tube(
      [
        [-10, 0],
        [6, 2],
      ],
      'iron',
      6,
      2.4,
    ),
    [-1, 1].map((side) => body(k.circle(12, 2 + side * 9, 9), 'silver', { line: 2.8 })),
  ]),
  at(0, -24, [
    body(
      path(
        'M-16 -86C-30 -74 -66 -74 -72 -54C-76 -36 -64 -16 -60 0C-30 14 30 14 60 0C64 -16 76 -36 72 -54C66 -74 30 -74 16 -86Z',
      ),
      velvet,
      {
        on: [
          flat(path('M-8 -88L8 -88L26 20L-26 20Z'), 'cream'),
          [-66, -46, -26].map((y) => at(0, y, k.bow(26, 'gold'))),
          [-1, 1].map((side) =>
            stroke(
              k.curve([
                [side * 10, -86],
                [side * 22, -30],
                [side * 28, 14],
              ]),
              'gold',
              5,
              'base',
            ),
          ),
        ],
      },
    ),
    lace(
      [
        [-59, 0],
        [-30, 9],
        [0, 11],
        [30, 9],
        [59, 0],
      ],
      9,
      'lemon',
    ),
    [-1, 1].map((side) => [
      k.arm(
        [
          [side * 16, -82],
          [side * 36, -76],
          [side * 46, side < 0 ? -64 : -92],
        ],
        velvet,
        china,
        { width: 14, cuff: 'milk' },
      ),
    ]),
    // Her fan.
    at(54, -104, [
      [-50, -25, 0, 25, 50].map((turn, index) =>
        at(0, 0, body(k.petal(36, 17, 0.1), index % 2 ? 'gold' : 'teal', { line: 2.6 }), {
          rotate: turn + 20,
        }),
      ),
      body(k.circle(0, 0, 5), 'gold', { line: 2.2 }),
    ]),
    // Curls upon curls.
    body(k.cloud(0, -158, 34, 44, 9, 0.3), powdered),
    ringlets(-30, -122, 3, powdered, 10),
    ringlets(30, -122, 3, powdered, 10),
    at(0, -118, k.skull(29, china, false, false)),
    body(path('M-30 -122C-30 -152 30 -152 30 -122C18 -138 -18 -138 -30 -122Z'), powdered),
    at(0, -115, paintedFace(28)),
    at(
      0,
      -92,
      lace(
        [
          [-18, 0],
          [0, 6],
          [18, 0],
        ],
        7,
      ),
    ),
    at(0, -190, [
      body(
        k.poly(
          [
            [-24, 0],
            [-28, -26],
            [-13, -14],
            [0, -32],
            [13, -14],
            [28, -26],
            [24, 0],
          ],
          3,
        ),
        'gold',
        { gloss: true },
      ),
      [-13, 0, 13].map((x) => body(k.circle(x, -5, 4), x ? 'teal' : 'red', { line: 2 })),
    ]),
  ]),
);

/**
 * The circle is centred `r` above the origin, so the ball rests on the point where it is placed,
 * whatever its size.
 */
const ball = (r: number) =>
  body(k.circle(0, -r, r), 'red', {
    gloss: true,
    on: [
      stroke(k.ellipse(0, -r, r * 0.42, r * 1.04), 'lemon', r * 0.3, 'base'),
      flat(k.circle(0, -r * 2, r * 0.36), 'milk'),
    ],
  });

/**
 * Letter and star are raised by 10, half of the block's height of 20, to sit in the middle of
 * their faces.
 */
const block = (paint: k.Paint, letter: string) =>
  k.box({ w: 0.2, d: 0.2, h: 20 }, paint, {
    left: at(0, -10, k.letters(letter, 12, 'milk', { line: 1.6 })),
    right: at(0, -10, k.goldStar(6)),
  });

/**
 * The cobweb measures its angles from straight down, which is why x takes the sine and y the
 * cosine. At 72 degrees the outer thread ends at about 32.3 10.5, on the spoke turned by -72. Both
 * lists of angles must stay alike or the threads miss the spokes, and the threads end at 34 to
 * stay within spokes of 36.
 */
const dusty = unit(
  shadow({ w: 0.72, d: 0.5 }),
  k.coffer(
    { w: 0.7, d: 0.46, h: 42 },
    {
      paint: k.mix('teal', 'slate', 0.4),
      metal: 'clay',
      lock: k.lock(22, 'clay', 'ink'),
    },
  ),
  // Nobody has played here for years.
  at(4, -76, [
    flat(k.cloud(-8, 4, 34, 12, 7), 'cloth', 'light', 0.85),
    flat(k.cloud(18, 14, 18, 8, 6), 'cloth', 'light', 0.75),
  ]),
  at(-58, -28, [
    [0, 18, 36, 54, 72].map((turn) =>
      at(0, 0, stroke(k.line([0, 0], [0, 36]), 'milk', 2.4, 'base', 0.9), { rotate: -turn }),
    ),
    [14, 25, 34].map((r) =>
      stroke(
        k.curve(
          [0, 18, 36, 54, 72].map(
            (turn): k.Point => [Math.sin((turn * Math.PI) / 180) * r, Math.cos((turn * Math.PI) / 180) * r],
          ),
        ),
        'milk',
        2,
        'base',
        0.9,
      ),
    ),
  ]),
  at(50, 16, ball(15)),
);

/**
 * The things in `filling` belong to the open chest, while the blocks and the spinning top are
 * drawn after it and so lie in front.
 */
const overflowing = unit(
  shadow({ w: 0.86, d: 0.6 }),
  k.coffer(
    { w: 0.84, d: 0.54, h: 48 },
    {
      paint: 'teal',
      metal: 'gold',
      lining: 'plum',
      lid: 'open',
      lock: k.lock(26, 'gold', 'red'),
      filling: [
        at(-34, -6, k.critter(66, 'clay', { ears: 'round', tail: false })),
        at(34, -18, [
          k.tube(
            [
              [-14, 24],
              [0, 0],
              [12, -26],
            ],
            'gold',
            9,
          ),
          at(14, -30, body(path('M-8 8L10 -2L20 -28L-20 -16Z'), 'gold', { gloss: true }), { rotate: 10 }),
        ]),
        at(4, 6, ball(21)),
        at(36, 8, k.woolBall(14, 'pink')),
      ],
    },
  ),
  at(-58, 26, block('red', 'A')),
  at(-26, 40, block('blue', 'B')),
  at(66, 12, [
    k.tube(
      [
        [0, -2],
        [0, -40],
      ],
      'wood',
      6,
      2.4,
    ),
    body(path('M-17 -24C-17 -34 17 -34 17 -24L0 2Z'), 'pink', {
      on: flat(k.rect(-20, -25, 40, 6), 'lemon'),
    }),
  ]),
);

/**
 * Scaling is left to the end, so the chests above keep their own measures. The full one remains
 * the wider: 0.84 at 0.82 is about 0.69, against 0.7 at 0.84, about 0.59.
 */
export const sets = [
  k.family('rpdoll', [straw, cloth, porcelain, royal]),
  k.family('rpdollsource', [k.scaled(0.84, dusty), k.scaled(0.82, overflowing)]),
];
