/*
 * Draws three series of toys to give away: balls, dolls and bears, with six drawings in each. The
 * drawings are composed from back to front, mostly on a shadow near (0, 0), with upward being
 * negative y, so the order of the arguments decides what hides what. Parts that return are small
 * functions: dollFace for the dolls' heads, nestOf for the nested dolls, room for the doll house
 * and teddy for the bears. They work out their measurements from a size or radius and are called
 * while the module loads, so they have to be defined before the drawings that use them.
 */
import * as k from '../../kit.ts';
import { lacquer, mustard, pair, pineWood, snowed, spruce } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Balls.

const glass = k.mix('teal', 'mint', 0.35);
const rubber = k.mix('violet', 'pink', 0.4);

/**
 * The small ball comes second and overlaps the big one slightly: the big one ends at x 12, the
 * small one begins at x 10. Their undersides are at y 2 and 4, which keeps both on the shadow.
 */
const marble = unit(
  shadow(2, 4, 34, 14),
  at(
    -10,
    -20,
    body(k.circle(0, 0, 22), glass, {
      gloss: true,
      on: [
        stroke(path('M-14 10Q-4 -14 6 6Q12 18 18 -10'), lacquer, 7, 'base'),
        stroke(path('M-10 14Q0 -6 10 12'), 'lemon', 4, 'base'),
      ],
    }),
  ),
  at(
    22,
    -8,
    body(k.circle(0, 0, 12), 'honey', {
      gloss: true,
      on: stroke(path('M-8 4Q0 -8 8 2'), 'cream', 5, 'light'),
    }),
  ),
);
/**
 * Centre -52 and radius 31 put the underside at -21, while the shadow stays at the ground. That
 * gap, with the curved strokes on both sides, makes the ball look as if it were in mid-air.
 */
const bouncy = unit(
  shadow(0, 4, 38, 13, 0.34),
  at(
    0,
    -52,
    body(k.circle(0, 0, 31), rubber, {
      gloss: true,
      on: [
        [-14, -10, 9],
        [12, 4, 10],
        [-4, 20, 8],
        [16, -18, 6],
      ].map(([x, y, r]) => flat(k.circle(x!, y!, r!), 'lemon')),
    }),
  ),
  [-1, 1].map((side) => [
    stroke(path(`M${side * 30} -6Q${side * 44} -14 ${side * 46} -28`), 'milk', 4, 'light', 0.9),
    stroke(path(`M${side * 18} -10Q${side * 26} -14 ${side * 28} -20`), 'milk', 3.4, 'light', 0.8),
  ]),
);
/**
 * Three coloured panels, turned by 120 degrees each, meet at (8, -14) with cream left between
 * them. The small disc at the same point covers the spot where they meet, so both positions must
 * be moved together. Lying off the centre, that point makes the ball look turned towards the
 * viewer.
 */
const striped = unit(
  shadow(2, 4, 56, 22),
  at(0, -46, [
    body(k.circle(0, 0, 47), 'cream', {
      gloss: true,
      on: [0, 1, 2].map((index) =>
        at(8, -14, flat(path('M0 0Q34 -46 70 -40L70 6Q34 -10 0 0Z'), [lacquer, mustard, glass][index]!), {
          rotate: index * 120,
        }),
      ),
    }),
    body(k.circle(8, -14, 8), 'cream', { line: 3 }),
  ]),
  at(38, -2, k.bow(30, spruce)),
);
/**
 * A pentagon of radius 19 sits in the middle, and five copies of a seam with an outer patch are
 * turned around it by 72 degrees. The seams start 19 from the centre, so changing the pentagon's
 * radius means changing them too. The patches reach past the ball's radius of 55, so that they
 * look cut off by its edge.
 */
const football = unit(
  shadow(2, 4, 64, 25),
  at(
    0,
    -54,
    body(k.circle(0, 0, 55), 'cream', {
      gloss: true,
      on: [
        flat(k.poly(k.around(5, 0, -2, 19, 19), 2), 'umber', 'line'),
        k.times(5, (index) =>
          at(
            0,
            -2,
            [
              stroke(k.line([0, -19], [0, -40]), 'umber', 4),
              flat(
                k.poly(
                  [
                    [-14, -44],
                    [0, -36],
                    [14, -44],
                    [10, -62],
                    [-10, -62],
                  ],
                  2,
                ),
                'umber',
                'line',
              ),
            ],
            { rotate: index * 72 },
          ),
        ),
      ],
    }),
  ),
  at(-40, -92, at(0, 0, k.woollyHat(22, lacquer, 'cream')), { rotate: -36 }),
);
/**
 * Mirror tiles in six rows of nine. They span x -62 to 62, a little more than the ball's radius of
 * 58, so no bare strip is left at the sides. The colour index moves by 2 along a row and by 3 from
 * row to row, modulo 5, which means that neighbours beside or above one another never match: row 0
 * starts pink, gold, teal, and row 1 starts violet.
 */
const glitter = unit(
  k.glow(0, -62, 92, 'lilac', 0.5),
  shadow(2, 4, 68, 27),
  at(0, -62, [
    body(k.circle(0, 0, 58), 'silver', {
      gloss: true,
      on: [
        [-40, -24, -8, 8, 24, 40].map((y, row) =>
          k.times(9, (index) =>
            flat(
              k.rect((index - 4.5) * 14 + 1, y - 7, 12, 14, 2),
              (['pink', 'blue', 'gold', 'violet', 'teal'] as const)[(index * 2 + row * 3) % 5]!,
              index % 2 ? 'base' : 'light',
              0.9,
            ),
          ),
        ),
      ],
    }),
    body(k.rect(-13, -72, 26, 18, 5), 'gold', { line: 3 }),
    stroke(k.circle(0, -80, 9), 'gold', 8),
    stroke(k.circle(0, -80, 9), 'gold', 4, 'base'),
  ]),
  at(-56, -98, k.sparkle(15)),
  at(58, -34, k.sparkle(13)),
);
/**
 * The sphere is painted after its base and reaches down to y -26, while the base begins at -40, so
 * the glass seems to sit in it. Inside, the order is glow, snowy ground, fir, house and then
 * flakes, which lets the flakes fall in front of the house. The highlight comes after the whole
 * sphere, to lie on the glass and not in the scene.
 */
const globe = unit(
  k.glow(0, -80, 104, 'sky', 0.5),
  shadow(2, 6, 74, 30),
  body(path('M-58 4C-66 -14 -50 -34 -46 -40L46 -40C50 -34 66 -14 58 4C34 22 -34 22 -58 4Z'), lacquer, {
    gloss: true,
    on: stroke(path('M-70 -10Q0 14 70 -10'), 'gold', 7, 'base'),
  }),
  at(0, -92, [
    body(k.circle(0, 0, 66), k.mix('night', 'sea', 0.55), {
      on: [
        k.glow(0, 20, 70, 'sky', 0.7),
        flat(k.ellipse(0, 56, 66, 28), 'milk', 'light'),
        at(-26, 44, k.fir(58, 36, spruce, true)),
        at(
          22,
          42,
          k.house(
            { w: 0.3, d: 0.26, h: 22 },
            {
              walls: 'honey',
              roof: lacquer,
              rise: 24,
              base: false,
              left: at(0, -4, k.window(9, 11)),
            },
          ),
        ),
        [
          [-36, -20],
          [-12, -40],
          [18, -30],
          [40, -10],
          [4, -8],
          [-20, 2],
          [34, -42],
        ].map(([x, y]) => flat(k.circle(x!, y!, 4), 'milk', 'shine')),
      ],
    }),
    k.highlight(
      [
        [-46, -24],
        [-32, -44],
        [-12, -54],
      ],
      8,
      0.8,
    ),
  ]),
  at(0, -6, k.goldStar(14)),
);

// Dolls.

const bisque = k.mix('skin', 'cream', 0.3);
/**
 * Eyes, cheeks and mouth as shares of r, around the middle of the head. Call it after the head and
 * the hair, or they will cover it. The mouth is at least 2 thick so that it stays visible on small
 * heads: radius 17 would give 1.53 and gets 2, while radius 26 gets 2.34.
 */
const dollFace = (r: number) => [
  pair((side) => [
    flat(k.ellipse(side * r * 0.36, 0, r * 0.11, r * 0.15), 'ink', 'line'),
    flat(k.ellipse(side * r * 0.58, r * 0.28, r * 0.17, r * 0.12), 'coral', 'base', 0.7),
  ]),
  stroke(
    path(`M${-r * 0.16} ${r * 0.34}Q0 ${r * 0.5} ${r * 0.16} ${r * 0.34}`),
    'ink',
    Math.max(2, r * 0.09),
  ),
];
const peg = unit(
  shadow(2, 4, 34, 14),
  body(path('M-17 2L-14 -34C-14 -40 14 -40 14 -34L17 2C8 8 -8 8 -17 2Z'), lacquer, {
    on: [
      [-6, -12],
      [6, -22],
      [4, -6],
    ].map(([x, y]) => flat(k.circle(x!, y!, 3), 'cream')),
  }),
  at(0, -50, [body(k.circle(0, 0, 17), pineWood), dollFace(17)]),
);
/**
 * Arms and legs come before the dress, which hides where they begin, and the plaits before the
 * head, so that they hang from behind it.
 */
const rag = unit(
  shadow(2, 4, 46, 18),
  pair((side) => [
    tube(k.line([side * 10, -26], [side * 20, 0]), 'cream', 10),
    tube(k.line([side * 16, -54], [side * 36, -42]), 'cream', 10),
  ]),
  body(path('M-14 -62L14 -62L34 -20C16 -10 -16 -10 -34 -20Z'), mustard, {
    on: [
      body(k.rect(4, -36, 14, 13, 2), lacquer, { line: 2.2 }),
      stroke(path('M-40 -24Q0 -10 40 -24'), glass, 5, 'base'),
    ],
  }),
  at(0, -80, [
    pair((side) => at(side * 21, -4, k.plait(44, lacquer, glass, side * 8))),
    body(k.circle(0, 0, 24), 'cream'),
    body(path('M-25 4C-30 -30 30 -30 25 4C14 -12 -14 -12 -25 4Z'), lacquer),
    dollFace(24),
  ]),
);
/**
 * Stands on (0, 0), so scaling leaves its foot on the ground whatever the size. The face is made
 * for radius 16 on a head of 18, which leaves room for the hair around it.
 */
const nestOf = (size: number, paint: k.Paint, apron: k.Paint) =>
  at(
    0,
    0,
    [
      body(
        path('M-34 0C-46 -26 -44 -56 -30 -74C-34 -110 34 -110 30 -74C44 -56 46 -26 34 0C18 12 -18 12 -34 0Z'),
        paint,
        {
          gloss: true,
          on: [
            flat(path('M-26 20C-34 -20 -24 -50 0 -52C24 -50 34 -20 26 20Z'), apron),
            at(0, -22, k.blossom(12, 'pink', { petals: 6 })),
            stroke(path('M-60 -58Q0 -44 60 -58'), 'gold', 4, 'base'),
          ],
        },
      ),
      body(k.circle(0, -78, 18), bisque, { line: 2.8 }),
      at(0, -78, [flat(path('M-17 -2C-17 -20 17 -20 17 -2C8 -14 -8 -14 -17 -2Z'), 'timber'), dollFace(16)]),
    ],
    { scale: size },
  );
/**
 * From the biggest to the smallest, and that is also from back to front: the two small dolls stand
 * lower in the picture and may cover the edge of the big one.
 */
const nesting = unit(
  shadow(2, 6, 66, 24),
  at(-14, -6, nestOf(1.08, lacquer, 'cream')),
  at(38, 6, nestOf(0.6, glass, 'lemon')),
  at(-50, 8, nestOf(0.42, mustard, 'cream')),
);

const tutu = k.mix('pink', 'rose', 0.45);
/**
 * The dancer is raised by 24 to stand on the 22 high box. Its dots follow the curve of the front:
 * the middle one is at y 14, the outermost at 14 - 3 * 3 = 5. The skirt is painted over the tops
 * of the legs and the bodice over the skirt, which hides the joints.
 */
const ballerina = unit(
  shadow(0, 6, 52, 24),
  k.cylinder(46, 22, lacquer, {
    lid: 'gold',
    on: k.times(7, (index) => flat(k.circle((index - 3) * 14, 14 - Math.abs(index - 3) * 3, 4), 'cream')),
  }),
  at(0, -24, [
    tube(k.line([0, 0], [0, -46]), bisque, 8),
    tube(path('M2 -46Q34 -40 22 -18'), bisque, 8),
    body(
      path(
        'M-50 -50C-30 -72 30 -72 50 -50C40 -36 30 -48 20 -38C10 -30 4 -42 -6 -36C-16 -30 -22 -44 -32 -40C-42 -38 -46 -42 -50 -50Z',
      ),
      tutu,
    ),
    body(path('M-13 -94L13 -94L11 -60C4 -56 -4 -56 -11 -60Z'), tutu),
    pair((side) => tube(path(`M${side * 12} -90Q${side * 40} -104 ${side * 12} -142`), bisque, 7)),
    at(0, -112, [
      body(k.circle(0, -22, 10), 'umber'),
      body(k.circle(0, 0, 20), bisque),
      body(path('M-21 2C-24 -24 24 -24 21 2C12 -12 -12 -12 -21 2Z'), 'umber'),
      dollFace(20),
    ]),
  ]),
);
const gownPaint = k.mix('violet', 'lilac', 0.35);
/**
 * The hair is in two parts, one behind the head and one over the forehead, so the head has to stay
 * between them. The wand's shaft runs from y -110 to -146 beside the raised hand at (46, -118); if
 * that arm is moved, the wand must follow.
 */
const princess = unit(
  shadow(2, 6, 68, 28),
  body(path('M-14 -84L14 -84C26 -56 56 -40 64 0C30 18 -30 18 -64 0C-56 -40 -26 -56 -14 -84Z'), gownPaint, {
    on: [
      flat(path('M-8 -90L8 -90L22 20L-22 20Z'), 'cream'),
      stroke(path('M-80 -12Q0 16 80 -12'), 'gold', 8, 'base'),
      [-40, 40].map((x) => at(x, -18, flat(k.star(0, 0, 8), 'lemon'))),
    ],
  }),
  body(path('M-15 -114L15 -114L14 -82C6 -78 -6 -78 -14 -82Z'), gownPaint),
  k.arm(
    [
      [-14, -108],
      [-36, -96],
      [-30, -76],
    ],
    gownPaint,
    bisque,
    { width: 10 },
  ),
  k.arm(
    [
      [14, -108],
      [34, -104],
      [46, -118],
    ],
    gownPaint,
    bisque,
    { width: 10 },
  ),
  at(52, -124, [tube(k.line([0, 14], [0, -22]), 'gold', 4, 2), at(0, -28, k.goldStar(13))]),
  at(0, -136, [
    body(path('M-26 -4C-46 20 -34 40 -38 50C-20 46 20 46 38 50C34 40 46 20 26 -4Z'), 'honey'),
    body(k.circle(0, 0, 26), bisque),
    body(path('M-27 4C-32 -30 32 -30 27 4C18 -14 4 -16 -4 -18C-10 -10 -20 -8 -27 4Z'), 'honey'),
    dollFace(26),
    at(0, -10, k.hats.crown(19, 'gold', 'pink')),
  ]),
);
/**
 * y is the floor, not the upper edge. With y -58 and height 44 the wall covers -102 to -58, and
 * the contents are set on the floor at half the width. Furniture should thus be drawn standing on
 * (0, 0). It isn't cut off at the walls.
 */
const room = (x: number, y: number, width: number, height: number, paint: k.Paint, inside: k.Art) => [
  body(k.rect(x, y - height, width, height, 2), paint, { line: 3, depth: 3 }),
  at(x + width / 2, y, inside),
];
/**
 * Two rooms on each of two floors, with strips of 8 left between them as walls. The roof follows
 * the rooms because its lower edge, at -98, reaches just over the upper ones, whose walls start at
 * -102. Window, chimney and snow lie on the roof and must come after it.
 */
const dollHouse = unit(
  shadow(2, 6, 84, 28),
  body(k.rect(-76, -112, 152, 116, 4), pineWood),
  room(-68, -58, 64, 44, 'rose', [
    k.critter(30, 'tan', { ears: 'round', tail: false }),
    at(20, 0, k.pot(16, 12, glass)),
  ]),
  room(4, -58, 64, 44, 'sky', [
    body(k.rect(-22, -14, 44, 14, 4), lacquer, { line: 2.6 }),
    body(k.rect(-22, -20, 16, 10, 4), 'cream', { line: 2.2 }),
  ]),
  room(-68, -4, 64, 46, 'mint', [
    tube(k.line([-16, -14], [16, -14]), pineWood, 5, 2),
    tube(k.line([0, 0], [0, -14]), pineWood, 5, 2),
    at(0, -18, k.teapot(13, 'pink')),
  ]),
  room(4, -4, 64, 46, 'lemon', [k.door(24, 36, lacquer, 'cream')]),
  body(path('M-90 -106L0 -178L90 -106L78 -98L-78 -98Z'), lacquer, {
    on: [-120, -136, -152].map((y) => stroke(path(`M-100 ${y}Q0 ${y + 10} 100 ${y}`), lacquer, 4, 'dark')),
  }),
  at(0, -126, [
    body(k.circle(0, 0, 14), 'lemon', { line: 3 }),
    stroke(k.line([-14, 0], [14, 0]), 'cream', 3, 'light'),
    stroke(k.line([0, -14], [0, 14]), 'cream', 3, 'light'),
  ]),
  at(44, -146, k.chimney(26, 'brick', false)),
  at(0, -176, snowed(48, 12)),
);

// Bears.

const teddyFur = k.mix('honey', 'tan', 0.5);
/** Sits on (0, 0) and has a seam down its belly. */
const teddy = (
  height: number,
  paint: k.Paint = teddyFur,
  on: { head?: k.Art; belly?: k.Art; mood?: k.Mood } = {},
) => {
  // Everything else is a multiple of this. The ears end 3.78 r above the ground, which is about
  // 0.98 of the height: for 62, r is 16.12 and they reach about -61.
  const r = height * 0.26;
  // Arms, trunk, feet, head, from back to front. Additions use two different origins: belly is
  // measured from the ground point, head from the middle of the head. The belly art follows the
  // seam, so clothes hide it, and the head art comes after the face and can cover it.
  return [
    pair((side) =>
      at(side * r * 0.98, -r * 1.3, body(k.ellipse(0, 0, r * 0.34, r * 0.62), paint), { rotate: side * -28 }),
    ),
    body(k.ellipse(0, -r * 0.98, r * 0.94, r * 1.04), paint, {
      on: [
        flat(k.ellipse(0, -r * 0.8, r * 0.56, r * 0.7), 'cream'),
        stroke(k.line([0, -r * 1.5], [0, -r * 0.1]), paint, 2.4, 'dark'),
        on.belly,
      ],
    }),
    pair((side) => [
      body(k.ellipse(side * r * 0.78, -r * 0.26, r * 0.48, r * 0.46), paint),
      flat(k.ellipse(side * r * 0.78, -r * 0.22, r * 0.27, r * 0.27), 'cream'),
    ]),
    at(0, -r * 2.7, [
      pair((side) => [
        body(k.circle(side * r * 0.78, -r * 0.7, r * 0.38), paint),
        flat(k.circle(side * r * 0.78, -r * 0.66, r * 0.19), 'rose'),
      ]),
      body(k.ellipse(0, 0, r * 1.08, r * 0.96), paint, {
        on: flat(k.ellipse(0, r * 0.4, r * 0.52, r * 0.42), 'cream'),
      }),
      k.face(r * 0.94, on.mood ?? 'happy'),
      flat(k.ellipse(0, r * 0.2, r * 0.16, r * 0.11), 'ink', 'line'),
      on.head,
    ]),
  ];
};
const tiny = unit(shadow(2, 4, 34, 14), teddy(62));
/**
 * The stitches cross the left and right edges: a patch of 13 ends at 6.5 and its stitches run from
 * 4.68 to 8.84. Both are turned together.
 */
const patch = (x: number, y: number, size: number, paint: k.Paint) =>
  at(
    x,
    y,
    [
      body(k.rect(-size / 2, -size / 2, size, size, 2), paint, { line: 2.4 }),
      pair((side) => stroke(k.line([side * size * 0.36, 0], [side * size * 0.68, 0]), 'cream', 2.6, 'light')),
    ],
    { rotate: 10 },
  );
const patched = unit(
  shadow(2, 4, 44, 18),
  teddy(82, 'clay', { head: [patch(-12, -10, 13, glass)], belly: patch(6, -14, 14, lacquer) }),
  at(36, -32, stroke(path('M0 0Q12 -10 4 -20Q-4 -28 8 -36'), lacquer, 3)),
);
/**
 * The bow belongs at the neck. The head's lower edge is 1.74 r above the ground, here about -46,
 * so -44 fits; another height needs another value.
 */
const bowed = unit(shadow(2, 4, 54, 22), teddy(102, teddyFur), at(0, -44, k.bow(46, lacquer)));
const stripes = (paint: k.Paint) => [-46, -34, -22, -10].map((y) => flat(k.rect(-60, y, 120, 6), paint));
/**
 * The sky-coloured sheet must be the first of the belly art. It covers the cream belly and the
 * seam, and the stripes and buttons then lie on it. The cap is placed from the middle of the head
 * and brings its own stripes.
 */
const pyjamas = unit(
  shadow(2, 4, 58, 23),
  teddy(116, 'umber', {
    mood: 'sleeping',
    belly: [
      flat(k.rect(-60, -80, 120, 100), 'sky'),
      stripes('cream'),
      [-40, -24].map((y) => flat(k.circle(0, y, 3.4), 'gold')),
    ],
    head: at(0, -16, [
      body(path('M-28 0C-26 -26 6 -42 28 -32C48 -24 56 -4 54 14C44 0 36 -8 28 0C10 8 -10 8 -28 0Z'), 'sky', {
        on: [-26, -12].map((y) => flat(k.rect(-40, y, 120, 6), 'cream')),
      }),
      body(k.circle(54, 18, 8), 'cream', { line: 2.6 }),
    ]),
  }),
);
/**
 * The pot comes after the bear and so stands in front of its belly. The honey on the pot follows,
 * to run over the rim.
 */
const honeyed = unit(
  shadow(2, 4, 66, 25),
  teddy(128, teddyFur, { head: at(0, 16, k.drips(24, 14, 'honey', 3, 3)) }),
  at(2, 4, [
    k.pot(54, 40, lacquer),
    at(0, -38, [k.drips(44, 20, 'honey', 4, 4), body(k.ellipse(0, -2, 25, 8), 'honey', { line: 2.8 })]),
  ]),
  at(28, -44, k.dipper(52), { rotate: 34 }),
  at(-52, -96, k.bee(26)),
);
/**
 * Crown and bow are placed from the ground here and not through the head option. The crown's -156
 * is about 32 above the middle of the head, which lies at -124. The little bear is last because it
 * sits in front.
 */
const enormous = unit(
  k.glow(0, -80, 110, 'honey', 0.4),
  shadow(2, 6, 84, 32),
  teddy(176, k.mix('copper', 'honey', 0.35), {
    belly: at(0, -38, k.loveHeart(20, lacquer)),
    mood: 'laughing',
  }),
  at(0, -74, k.bow(70, spruce)),
  at(28, -156, k.hats.crown(26, 'gold', 'red'), { rotate: 10 }),
  at(-62, 8, teddy(48, 'clay')),
);

/**
 * The bears are listed by growing height, from 62 to 176. A new drawing put in between shifts the
 * positions of all that follow.
 */
export const sets = [
  k.family('xmgiftball', [marble, bouncy, striped, football, glitter, globe]),
  k.family('xmgiftdoll', [peg, rag, nesting, ballerina, princess, dollHouse]),
  k.family('xmgiftbear', [tiny, patched, bowed, pyjamas, honeyed, enormous]),
];
