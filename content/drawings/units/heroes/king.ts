/*
 * Draws four royal pieces from small makers that return nested lists of art. Height is negative y,
 * and later entries in a list lie over earlier ones, so their order is part of the picture. The
 * sceptre and crown makers scale their shapes from one size, which lets them serve both as lone
 * pieces and on the figure. The figure is a record of limbs: `on` names the limb that carries
 * another, `at` is a joint in the space of the whole figure, and `art` is drawn from that joint.
 * The train therefore shifts by (-20, 60) to undo its own joint at (20, -60).
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/** Little black tails on white fur. */
const tails = (places: k.Point[]) => places.map(([x, y]) => k.flat(k.drop(x, y, 2.6, 2.8), 'ink', 'line'));

/**
 * Measures follow `r`, apart from the star's line of 2.6. The band sags by 0.3 of the radius to
 * make the ball look round. The sceptre puts this at 1.1 of its length with a radius of 0.14, so
 * the ball reaches down to 0.96 and covers the end of the rod.
 */
const orb = (r: number) => [
  k.body(k.circle(0, 0, r), 'gold', { gloss: true }),
  k.stroke(
    k.curve([
      [-r, 0],
      [0, r * 0.3],
      [r, 0],
    ]),
    'berry',
    r * 0.34,
    'base',
  ),
  at(0, -r * 1.4, [k.body(k.star(0, 0, r * 0.72, 4, 0.42), 'gold', { line: 2.6 })]),
];

/** Gold rod with the orb on its head, from its end at (0, 0) upwards. */
const sceptre = (length: number) => [
  k.tube(
    [
      [0, 0],
      [0, -length],
    ],
    'gold',
    length * 0.085,
  ),
  [0.3, 0.5].map((part) =>
    k.body(k.ellipse(0, -length * part, length * 0.085, length * 0.038), 'berry', { line: 2.4 }),
  ),
  k.body(k.circle(0, 0, length * 0.08), 'gold', { line: 2.8 }),
  at(0, -length * 0.98, k.body(k.petal(length * 0.2, length * 0.3, 0), 'gold', { line: 2.8 }), {
    rotate: 180,
  }),
  at(0, -length * 1.1, orb(length * 0.14)),
];

/** Crown with arches over a cap of velvet; (0, 0) is the middle of its rim. */
const crown = (w: number) => {
  // The shapes are laid out for a width of 100 and scaled from there, so a `w` of 88 gives 0.88.
  // The lines of the pearls and stones keep their own thickness. The gold rim comes after the
  // arches because it has to cover their feet at -14.
  const s = w / 100;
  // Scales and formats in one go, so the long path of the cap stays readable.
  const p = (...values: number[]) => values.map((value) => k.num(value * s));
  // Pass positive numbers here, as the path writes the minus signs itself and a negative value
  // would put two in a row. At a width of 100 the cap starts at (-46, -10), bulges towards 58 and
  // peaks at (0, -84), just behind the meeting point of the arches at -82.
  const [a, b, c, f, g, h] = p(46, 10, 58, 26, 84, 62);
  return [
    k.body(k.path(`M-${a} -${b}C-${c} -${h} -${f} -${g} 0 -${g}C${f} -${g} ${c} -${h} ${a} -${b}Z`), 'berry'),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * 47 * s, -14 * s],
          [side * 52 * s, -48 * s],
          [side * 30 * s, -76 * s],
          [0, -82 * s],
        ],
        'gold',
        8 * s,
      ),
    ),
    k.tube(
      [
        [0, -14 * s],
        [0, -82 * s],
      ],
      'gold',
      8 * s,
    ),
    [-30, -10, 10, 30].map((x, index) =>
      k.body(k.circle(x * s, (index % 3 ? -70 : -64) * s + 14 * s, 3.4 * s), 'milk', { line: 1.8 }),
    ),
    at(0, -92 * s, orb(9 * s)),
    k.body(
      k.path(
        `M${-47 * s} ${-4 * s}L${-54 * s} ${-36 * s}L${-30 * s} ${-24 * s}L${-18 * s} ${-40 * s}L0 ${-24 * s}L${18 * s} ${-40 * s}L${30 * s} ${-24 * s}L${54 * s} ${-36 * s}L${47 * s} ${-4 * s}C${20 * s} ${8 * s} ${-20 * s} ${8 * s} ${-47 * s} ${-4 * s}Z`,
      ),
      'gold',
      { gloss: true },
    ),
    [-26, 0, 26].map((x) =>
      k.body(k.ellipse(x * s, (x ? -13 : -10) * s, 6 * s, 7 * s), x ? 'water' : 'red', { line: 2.2 }),
    ),
  ];
};

/** Roll of white fur along a way. */
const ermine = (way: k.Point[], width: number, spots: k.Point[]) => [
  k.tube(way, 'milk', width),
  tails(spots),
];

/**
 * The hoop is one ellipse stroked twice: 10 wide over 16 leaves a rim of 3 on either side, so both
 * strokes need the same ellipse. The shadow stays outside the turned group, or it would tilt by 12
 * degrees along with the ring.
 */
const ring = unit(
  shadow(2, 2, 42, 18),
  at(
    0,
    -3,
    [
      k.stroke(k.ellipse(0, -24, 26, 23), 'gold', 16),
      k.stroke(k.ellipse(0, -24, 26, 23), 'gold', 10, 'base'),
      k.stroke(k.ellipse(0.6, -22, 24, 21), 'gold', 3.4, 'dark'),
      k.stroke(k.path('M-28 -30C-26 -42 -18 -48 -8 -49'), 'gold', 3.4, 'shine'),
      k.body(k.path('M-23 -46C-16 -40 16 -40 23 -46L17 -36C8 -31 -8 -31 -17 -36Z'), 'gold', { line: 2.8 }),
      k.body(k.rect(-26, -74, 52, 33, 12), 'gold', { gloss: true }),
      k.body(k.rect(-18, -68, 36, 21, 8), 'berry', { line: 2.6 }),
      k.flat(k.path('M-11 -52L-13 -63L-6 -58L0 -65L6 -58L13 -63L11 -52Z'), 'lemon'),
    ],
    { rotate: 12 },
  ),
);

/**
 * `w` is half the width and stretches the cushion sideways, while its height stays fixed. The gold
 * cord is the same curve drawn 5.5 and then 3 wide, so the two lists of points must stay equal.
 * The tassels mirror each other: `side` turns them to 158 degrees on the right and 202 on the
 * left.
 */
const cushion = (w: number, paint: k.Paint) => [
  k.body(
    k.path(
      `M${-w} -10C${-w * 0.94} -34 ${-w * 0.5} -34 0 -36C${w * 0.5} -34 ${w * 0.94} -34 ${w} -10C${w * 1.04} 8 ${w * 0.6} 12 0 17C${-w * 0.6} 12 ${-w * 1.04} 8 ${-w} -10Z`,
    ),
    paint,
    { on: k.flat(k.ellipse(0, -22, w * 0.62, 10), paint, 'light', 0.5) },
  ),
  k.stroke(
    k.curve([
      [-w, -8],
      [-w * 0.5, 2],
      [0, 5],
      [w * 0.5, 2],
      [w, -8],
    ]),
    'gold',
    5.5,
  ),
  k.stroke(
    k.curve([
      [-w, -8],
      [-w * 0.5, 2],
      [0, 5],
      [w * 0.5, 2],
      [w, -8],
    ]),
    'gold',
    3,
    'base',
  ),
  [-1, 1].map((side) =>
    at(
      side * (w + 3),
      -8,
      [k.body(k.petal(19, 15, 0), 'gold', { line: 2.6 }), k.body(k.circle(0, 0, 6), 'gold', { line: 2.6 })],
      { rotate: 180 - side * 22 },
    ),
  ),
];

/**
 * The sceptre turns about its lower end, so (-42, -20) fixes that end on the left of the cushion
 * and the 62 degrees lay the rest across to the right.
 */
const rod = unit(
  shadow(0, 4, 66, 28),
  at(0, 2, cushion(54, 'berry')),
  at(-42, -20, sceptre(92), { rotate: 62 }),
);

/**
 * Builds upwards from the feet, through the stool and the fur, to the crown. The crown shares the
 * fur's centre at (0, -28), so moving one means moving the other. Its zigzag points spread 54 *
 * 0.88 = 47.5 to either side, which leaves fur showing around them.
 */
const coronation = unit(
  shadow(0, 5, 76, 36),
  // A stool with gold feet, and the crown on its white fur.
  [-46, 46].map((x) =>
    k.body(k.path(`M${x - 7} -16L${x + 7} -16L${x + 4} 8L${x - 4} 8Z`), 'gold', { line: 2.8 }),
  ),
  k.cylinder(58, 22, 'berry', { on: [k.stroke(k.path('M-60 6C-30 38 30 38 60 6'), 'gold', 6, 'base')] }),
  k.body(k.cloud(0, -28, 57, 28, 15), 'milk', {
    on: tails([
      [-38, -20],
      [-14, -10],
      [14, -10],
      [38, -20],
    ]),
  }),
  at(0, -28, crown(88)),
);

/** The king with his sceptre; his train lies on the ground beside him. */
export const king: k.Limbs = {
  shadow: { art: shadow(24, 3, 90, 23) },
  train: {
    on: 'body',
    at: [20, -60],
    art: at(-20, 60, [
      k.body(
        k.path('M-24 -86C0 -96 26 -94 36 -80C50 -50 66 -22 104 -12C116 -4 108 12 86 15C50 20 0 14 -40 6Z'),
        'berry',
        { on: k.stroke(k.path('M30 -74C40 -40 58 -14 92 -2'), 'berry', 6, 'dark', 0.7) },
      ),
      ermine(
        [
          [106, -8],
          [100, 10],
          [70, 16],
          [36, 15],
        ],
        14,
        [
          [104, 2],
          [86, 15],
          [62, 17],
        ],
      ),
    ]),
  },
  sceptre: { on: 'leftArm', at: [-50, -60], art: at(3, 32, sceptre(82), { rotate: -7 }) },
  body: {
    art: [
      k.feet(17, 14, 'gold', 'timber'),
      k.gown([-80, 28], [-12, 44], 'red', [
        k.flat(k.path('M-12 -90L12 -90L16 10L-16 10Z'), 'cream'),
        k.stroke(k.path('M-13 -90L-17 10'), 'gold', 4, 'base'),
        k.stroke(k.path('M13 -90L17 10'), 'gold', 4, 'base'),
        [-42, -22].map((y) => k.flat(k.circle(0, y, 3.6), 'gold', 'dark')),
      ]),
      ermine(
        [
          [-43, -11],
          [-20, -4],
          [0, -3],
          [20, -4],
          [43, -11],
        ],
        12,
        [
          [-30, -4],
          [-10, 0],
          [10, 0],
          [30, -4],
        ],
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-28, -70],
    art: k.arm(
      [
        [0, 0],
        [-14, 16],
        [-18, 12],
      ],
      'red',
      'skin',
      { width: 17, cuff: 'milk' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [29, -70],
    art: k.arm(
      [
        [0, 0],
        [20, 12],
        [36, 2],
      ],
      'red',
      'skin',
      { width: 17, cuff: 'milk' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -80],
    art: at(0, -36, [
      [-1, 1].map((side) => k.body(k.cloud(side * 36, 4, 18, 30, 7), 'milk')),
      k.skull(45, 'skin', 'coral', false),
      // The collar of fur lies under the beard.
      k.body(k.path('M-40 28C-46 44 -30 56 0 58C30 56 46 44 40 28C20 40 -20 40 -40 28Z'), 'milk', {
        on: tails([
          [-30, 46],
          [30, 46],
        ]),
      }),
      k.body(
        k.path(
          'M-46 0C-40 12 -30 18 -18 16L18 16C30 18 40 12 46 0C52 22 44 34 36 38C38 50 26 58 18 56C12 68 -12 68 -18 56C-26 58 -38 50 -36 38C-44 34 -52 22 -46 0Z',
        ),
        'milk',
        {
          on: [
            k.stroke(k.path('M-22 34C-20 44 -12 48 -8 46'), 'silver', 3, 'dark', 0.7),
            k.stroke(k.path('M22 34C20 44 12 48 8 46'), 'silver', 3, 'dark', 0.7),
          ],
        },
      ),
      at(0, 29, k.smile(17, true)),
      k.body(
        k.path('M0 18C8 12 24 14 34 26C26 32 10 32 0 25C-10 32 -26 32 -34 26C-24 14 -8 12 0 18Z'),
        'milk',
        { line: 2.8 },
      ),
      at(0, 13, k.nose(9)),
      k.brows(45, 'silver', -0.4),
    ]),
  },
  eyes: { on: 'head', at: [0, -116], art: k.eyes(45, 'water') },
  crown: { on: 'head', at: [0, -142], art: crown(72) },
};

/**
 * The figure is posed from the same limbs that are exported above. Its joints are points of the
 * whole figure and not offsets from the parent: the head hangs at -80 with its art 36 higher, so
 * the face is centred on -116, which is just where the eyes have their joint.
 */
export const sets = [k.family('king', [ring, rod, coronation, k.anchored(0.35, 0.11, unit(k.posed(king)))])];
