/*
 * Draws ten summer fair pictures, from a balloon to a Ferris wheel, and exports them as one family
 * for the season7 key. Small builders such as pinwheel, horse, puppet, mount and gondola return
 * art around their own origin, and the units place that art with `at` on screen or `iso` on the
 * slanted ground. Negative y is up. Pieces listed later cover earlier ones, so the order inside a
 * unit is its depth order, and moving a line can put a rider in front of its boat. Nothing here
 * changes after the module has loaded.
 */
import * as k from '../../kit.ts';

const { at, iso, shadow, unit } = k;

const balloon = unit(
  shadow(0, 2, 30, 13),
  k.balloon(92, 'red', 6),
  k.body(
    k.poly(
      [
        [-12, -12],
        [12, -12],
        [15, 3],
        [0, 8],
        [-15, 3],
      ],
      4,
    ),
    'gold',
    { line: 3 },
  ),
);

/**
 * Turns one blade about the origin in steps of 90 degrees, so four paints fill the circle at 0,
 * 90, 180 and 270, and a fifth would land on the first. Within a blade the shaded triangle comes
 * first, and the curved sail in the full paint lies over part of it. The hub goes last to hide the
 * point where the blades meet; for r = 42 its radius is 6.72.
 */
const pinwheel = (r: number, paints: k.Paint[] = ['red', 'gold', 'water', 'leaf']) =>
  k.art(
    paints.map((paint, index) =>
      at(
        0,
        0,
        [
          k.body(
            k.poly(
              [
                [0, 0],
                [-r * 0.06, -r],
                [r * 0.72, -r * 0.72],
              ],
              [0, 4, 4],
            ),
            k.shade(paint, -0.24),
            { line: 2.8 },
          ),
          k.body(
            k.path(`M0 0L${-r * 0.06} ${-r}C${r * 0.24} ${-r * 0.9} ${r * 0.5} ${-r * 0.5} 0 0Z`),
            paint,
            { line: 2.8 },
          ),
        ],
        { rotate: index * 90 },
      ),
    ),
    k.body(k.circle(0, 0, r * 0.16), 'milk', { line: 2.6 }),
  );
/**
 * The pole ends at y -74 and the pinwheel turns about y -78, so the hub hides the pole's top. Move
 * both together when changing the height.
 */
const windmill = unit(
  shadow(0, 2, 36, 16),
  k.mound(48, 14, 'leaf'),
  k.tube(
    [
      [0, 0],
      [0, -74],
    ],
    'milk',
    6,
  ),
  at(0, -78, pinwheel(42), { rotate: 14 }),
);

/**
 * The cone comes before the floss, whose lower part hides the cone's open top at y -58. The two
 * red stripes slope upwards to the right: for y = -36 the line runs from (-20, -28) to (20, -44),
 * wider than the cone's half width of 15, so that it crosses the whole cone.
 */
const candyfloss = unit(
  shadow(0, 2, 42, 18),
  k.body(
    k.poly(
      [
        [-15, -58],
        [15, -58],
        [4, 2],
        [-4, 2],
      ],
      3,
    ),
    'milk',
    { on: [-36, -16].map((y) => k.stroke(k.line([-20, y + 8], [20, y - 8]), 'red', 7, 'base')) },
  ),
  at(0, -92, k.foliage(45, 43, 'rose', { lumps: 11 })),
  at(
    -6,
    -98,
    k.stroke(
      k.curve([
        [-22, 8],
        [-10, -16],
        [14, -14],
        [18, 8],
        [0, 16],
        [-8, 4],
        [4, -2],
      ]),
      'pink',
      4,
      'base',
      0.55,
    ),
  ),
  at(34, -128, k.sparkle(11, 'milk')),
);

/**
 * The three loose pieces lie around the foot of the box and are drawn after it. Their rows are
 * inferred as plain number arrays, so x and y may be typed as possibly undefined; the `!` relies
 * on each row holding two numbers.
 */
const popcorn = unit(
  shadow(0, 2, 58, 24),
  k.popcorn(116),
  [
    [-54, 4],
    [50, 8],
    [38, 16],
  ].map(([x, y]) => at(x!, y!, k.body(k.cloud(0, -8, 11, 10, 5), 'lemon', { line: 2.4 }))),
  at(0, -46, k.goldStar(21, 'gold')),
);

/** Painted horse in a gallop, looking to the left; (0, 0) is below its belly. */
const horse = (size: number, coat: k.Paint = 'milk', mane: k.Paint = 'honey', cloth: k.Paint = 'red') => {
  // The coordinates below are written for a size of 100. At 126 the factor is 1.26, so the tail's
  // root [38, -46] lands at [47.88, -57.96].
  const s = size / 100;
  const p = (points: k.Point[]): k.Point[] => points.map(([x, y]) => [x * s, y * s]);
  // Outline width does not follow s but has two steps: the carousel's 56 gets 2.6 and the rocking
  // horse's 126 gets 3.4. Exactly 70 already takes the thicker line.
  const thin = size < 70 ? 2.6 : 3.4;
  // Takes unscaled points, because it scales them itself; passing the result of p would scale
  // twice. The hoof sits on the last point, pushed down by 2 * s, so the list must run from hip to
  // foot and must not be empty. At size 126 the foot [-46, -14] gives a hoof centred at about
  // (-57.96, -15.12).
  const leg = (points: k.Point[]) => [
    k.tube(p(points), coat, 10 * s, thin * 0.8),
    k.body(k.ellipse(points.at(-1)![0] * s, points.at(-1)![1] * s + 2 * s, 7 * s, 5 * s), 'umber', {
      line: thin * 0.8,
    }),
  ];
  // Painted from far to near: tail and the two far legs first, so that the body hides their upper
  // ends, then neck, head, ear, mane and eye. The two near legs follow on top of the body, and the
  // cloth and the bridle come last because they lie over the coat.
  return k.art(
    k.tube(
      p([
        [38, -46],
        [54, -50],
        [60, -30],
        [54, -16],
      ]),
      mane,
      11 * s,
      thin * 0.8,
    ),
    leg([
      [-20, -30],
      [-36, -20],
      [-30, -4],
    ]),
    leg([
      [28, -30],
      [40, -16],
      [50, -6],
    ]),
    k.body(
      k.blob(
        p([
          [-34, -44],
          [-18, -58],
          [14, -54],
          [36, -56],
          [44, -38],
          [32, -22],
          [0, -22],
          [-28, -26],
        ]),
      ),
      coat,
      { line: thin },
    ),
    k.body(
      k.blob(
        p([
          [-40, -48],
          [-44, -74],
          [-34, -96],
          [-16, -92],
          [-14, -62],
          [-16, -40],
        ]),
      ),
      coat,
      { line: thin },
    ),
    k.body(
      k.blob(
        p([
          [-34, -100],
          [-18, -96],
          [-20, -76],
          [-44, -64],
          [-60, -66],
          [-62, -80],
          [-46, -88],
        ]),
      ),
      coat,
      { line: thin },
    ),
    at(-26 * s, -98 * s, k.body(k.petal(17 * s, 11 * s), coat, { line: thin * 0.8 }), { rotate: 12 }),
    k.body(
      k.blob(
        p([
          [-30, -106],
          [-14, -100],
          [-4, -80],
          [-4, -56],
          [-14, -62],
          [-16, -84],
          [-26, -94],
        ]),
        0.9,
      ),
      mane,
      { line: thin * 0.9 },
    ),
    k.flat(k.ellipse(-40 * s, -82 * s, 3 * s, 4 * s), 'ink', 'line'),
    k.flat(k.ellipse(-57 * s, -74 * s, 2 * s, 2.4 * s), 'ink'),
    leg([
      [-24, -28],
      [-42, -30],
      [-46, -14],
    ]),
    leg([
      [26, -28],
      [26, -12],
      [34, 0],
    ]),
    k.body(
      k.blob(
        p([
          [-10, -62],
          [16, -62],
          [20, -34],
          [4, -26],
          [-12, -34],
        ]),
        0.8,
      ),
      cloth,
      {
        line: thin,
        on: k.stroke(
          k.curve(
            p([
              [-14, -36],
              [4, -29],
              [22, -36],
            ]),
          ),
          'gold',
          5 * s,
          'base',
        ),
      },
    ),
    k.tube(
      p([
        [-58, -70],
        [-40, -70],
        [-34, -92],
      ]),
      cloth,
      4.4 * s,
      thin * 0.7,
    ),
  );
};
/**
 * The posts lean inwards, from x 34 at the foot to 31.28 at the top, and are drawn before the
 * horse so that its hooves overlap them. The gold seat is placed in the unit's own coordinates:
 * the cloth's top edge lies near y -94 (-62 * 1.26 - 16), and the seat spans -98 to -86. A change
 * to the horse's size or offset means moving the seat too.
 */
const rockingHorse = unit(
  shadow(0, 3, 74, 28),
  k.tube(
    [
      [-64, -20],
      [-34, -1],
      [0, 5],
      [34, -1],
      [64, -20],
    ],
    'red',
    11,
  ),
  [-34, 34].map((x) =>
    k.tube(
      [
        [x, 0],
        [x * 0.92, -22],
      ],
      'wood',
      8,
    ),
  ),
  at(2, -16, horse(126, 'wood', 'cream', 'red')),
  at(6, -92, k.body(k.rect(-17, -6, 34, 12, 6), 'gold', { line: 3 })),
);

/**
 * Strokes the same flattened ellipse twice. The 4.4 wide line on the 8 wide one leaves a border of
 * 1.8 on both sides, which makes the ring look like an outlined tube. The half height is half the
 * radius, to match a ring lying flat.
 */
const ring = (r: number, paint: k.Paint) => [
  k.stroke(k.ellipse(0, 0, r, r * 0.5), paint, 8),
  k.stroke(k.ellipse(0, 0, r, r * 0.5), paint, 4.4, 'base'),
];
/**
 * Each bottle row holds a position along the counter, a paint and a flag; only the middle bottle
 * has 1 and wears a ring. Mixed rows lose their exact types, hence the casts. The gold, water and
 * red rings in front are raised by 0, 6 and 12, so that they read as a pile.
 */
const ringToss = k.scaled(
  0.86,
  unit(
    k.booth(
      'blue',
      'red',
      'milk',
      [
        [-0.28, 'leaf', 0],
        [-0.04, 'lemon', 1],
        [0.2, 'water', 0],
      ].map(([u, paint, hit]) =>
        at(...iso(u as number, 0), [
          k.bottle(38, paint as k.Paint, { round: false }),
          hit === 1 && at(0, -18, ring(12, 'red')),
        ]),
      ),
      at(0, -14, [
        k.body(k.circle(0, 0, 38), 'red'),
        k.body(k.circle(0, 0, 27), 'milk', { line: 2.4 }),
        k.body(k.circle(0, 0, 16), 'red', { line: 2.4 }),
        k.goldStar(12),
      ]),
      at(0, -16, k.goldStar(12)),
    ),
    at(...iso(-0.34, 0.62), [ring(19, 'gold'), at(3, -6, ring(19, 'water')), at(-1, -12, ring(19, 'red'))]),
    at(...iso(0.62, 0.04), k.critter(46, 'clay', { ears: 'round' })),
  ),
);

/**
 * side is -1 for the left curtain and 1 for the right, so subtracting side * n always moves
 * towards the middle of the stage. With x = -34 and side = -1 the cloth reaches to -14 at the top
 * but only to -29 at the foot, as if gathered there. The control points hang between top and foot,
 * so foot must be the larger y.
 */
const curtain = (x: number, side: number, top: number, foot: number) =>
  k.body(
    k.path(
      `M${x} ${top}L${x - side * 20} ${top}C${x - side * 18} ${(top + foot) / 2} ${x - side * 12} ${foot - 10} ${x - side * 5} ${foot}L${x} ${foot}Z`,
    ),
    'red',
    { line: 2.8, on: k.stroke(k.line([x - side * 8, top], [x - side * 4, foot]), 'red', 3, 'dark') },
  );
/**
 * Head and hat share one origin at y -27, so the hat has to be made for a head of radius 12. The
 * dress ends 6 below the puppet's own origin, which lets the stage ledge cover its hem.
 */
const puppet = (dress: k.Paint, hat: k.Art, options: k.HeadOptions = {}) =>
  k.art(
    k.body(
      k.poly(
        [
          [-8, -18],
          [8, -18],
          [13, 6],
          [-13, 6],
        ],
        4,
      ),
      dress,
      { line: 2.6 },
    ),
    at(0, -27, [k.head(12, options), hat]),
  );
/**
 * The front is built from back to front: stripes, dark opening, puppets, curtains, scallops, then
 * the gold ledge. The puppets stand at y -48, so their hems reach -42 and vanish behind the ledge,
 * which spans -48 to -39. Five scallops of 13.6 fill the opening's width of 68 exactly. The same
 * w, d and h are repeated for box, roof and wall and must change together; the flag's height of
 * 172 is the wall's 126 plus the roof's 46.
 */
const puppetTheatre = unit(
  shadow({ w: 0.84, d: 0.5 }),
  k.box({ w: 0.84, d: 0.5, h: 126 }, 'water', {
    left: [
      k.times(6, (index) => k.flat(k.rect(-42 + index * 14.6, -130, 7.3, 134), 'milk', 'light')),
      k.body(k.rect(-34, -108, 68, 62, 4), 'night', { line: 3, on: k.glow(0, -60, 46, 'lemon', 0.9) }),
      at(-14, -48, puppet('leaf', k.hats.crown(12))),
      at(14, -48, puppet('violet', k.hats.wizard(11), { beard: 'milk' })),
      curtain(-34, -1, -108, -46),
      curtain(34, 1, -108, -46),
      k.times(5, (index) =>
        k.body(
          k.path(
            `M${-34 + index * 13.6} -110L${-20.4 + index * 13.6} -110C${-20.4 + index * 13.6} -92 ${-34 + index * 13.6} -92 ${-34 + index * 13.6} -110Z`,
          ),
          'red',
          { line: 2.4 },
        ),
      ),
      k.body(k.rect(-40, -48, 80, 9, 3), 'gold', { line: 3 }),
      at(0, -21, k.goldStar(12)),
    ],
    right: k.times(4, (index) => k.flat(k.rect(-25 + index * 14.6, -130, 7.3, 134), 'milk', 'light')),
  }),
  k.roof({ w: 0.84, d: 0.5, h: 126 }, 46, 'red', { ridge: 'v', gable: 'red', over: 0.07, gableArt: '' }),
  k.wall(
    { w: 0.84, d: 0.5, h: 126 },
    'left',
    at(
      0,
      -141,
      [-0.5, 0, 0.5].map((x) => k.body(k.circle(x * 28, x ? 5 : -6, 5), 'lemon', { line: 2.2 })),
    ),
  ),
  at(...iso(0, 0.28, 172), k.flag(30, 'gold')),
  at(...iso(-0.24, 0.56), [k.stump(12, 10), at(0, -8, k.critter(34, 'honey', { tail: false }))]),
  at(...iso(0.12, 0.58), [k.stump(12, 10), at(0, -8, k.critter(34, 'milk', { ears: 'long', tail: false }))]),
);

/**
 * The boat hangs between two pairs of legs: the blue pair is drawn before it and the water pair
 * after it. Ropes, riders and hull sit in one group whose origin is the axle at y -154, so the
 * single 15 degree turn swings them all about that point. Inside the group the dark inner hull
 * comes first, then the riders, then the red front that hides their lower halves.
 */
const swingBoat = unit(
  shadow(0, 4, 88, 38),
  k.body(k.poly([iso(-0.46, 0.4), iso(0.46, 0.4), iso(0.46, -0.4), iso(-0.46, -0.4)], 8), 'wood', {
    on: k.times(7, (index) =>
      k.stroke(k.line(iso(-0.46 + index * 0.15, -0.5), iso(-0.46 + index * 0.15, 0.5)), 'wood', 2.4, 'dark'),
    ),
  }),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 50, -16],
        [0, -156],
      ],
      'blue',
      9,
    ),
  ),
  at(
    0,
    -154,
    at(
      0,
      0,
      [
        [-34, 34].map((x) => k.stroke(k.line([0, 0], [x, 92]), 'gold', 7)),
        [-34, 34].map((x) => k.stroke(k.line([0, 0], [x, 92]), 'gold', 3.4, 'base')),
        k.body(k.path('M-64 74C-40 90 40 90 64 74C52 98 -52 98 -64 74Z'), k.shade('red', -0.35)),
        at(-20, 96, k.critter(50, 'honey', { mood: 'laughing', tail: false })),
        at(20, 96, k.critter(50, 'milk', { ears: 'long', mood: 'laughing', tail: false })),
        k.body(k.path('M-70 66C-64 116 -34 122 0 122C34 122 64 116 70 66C52 90 -52 90 -70 66Z'), 'red', {
          on: [
            k.stroke(
              k.curve([
                [-72, 84],
                [-40, 103],
                [0, 107],
                [40, 103],
                [72, 84],
              ]),
              'gold',
              7,
              'base',
            ),
          ],
        }),
        at(0, 104, k.goldStar(10, 'lemon')),
        at(-66, 64, k.body(k.circle(0, 0, 8), 'gold', { line: 2.8 })),
        at(66, 64, k.body(k.circle(0, 0, 8), 'gold', { line: 2.8 })),
      ],
      { rotate: 15 },
    ),
  ),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 62, 10],
        [0, -154],
      ],
      'water',
      10,
    ),
  ),
  at(0, -158, [k.glow(0, 0, 30, 'lemon', 0.8), k.goldStar(19)]),
);

/**
 * Only the horse moves with lift; the pole always starts at the deck. That gives neighbouring
 * horses different heights, such as 24 and 16, while their poles stay planted. The pole is drawn
 * first, so the horse hides the part behind it.
 */
const mount = (coat: k.Paint, mane: k.Paint, cloth: k.Paint, lift: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -116],
      ],
      'gold',
      5,
      2.4,
    ),
    at(2, -lift, horse(56, coat, mane, cloth)),
  );
/**
 * Layers run from back to front: two far mounts, the central column, three near mounts, then the
 * roof over the pole tops. The bulbs on the base follow its front curve: y is 44 in the middle and
 * about 7.9 at the sixth bulb on either side. Math.abs is needed there, since a negative number
 * raised to 1.9 gives NaN.
 */
const carousel = unit(
  shadow(0, 6, 96, 50),
  k.cylinder(84, 10, 'blue', {
    on: k.times(13, (index) =>
      k.flat(k.circle((index - 6) * 13.4, 44 - Math.abs(index - 6) ** 1.9 * 1.2, 3.4), 'lemon', 'light'),
    ),
  }),
  at(0, -10, [
    k.cylinder(76, 8, 'gold'),
    at(0, -8, [
      at(-36, -22, mount('honey', 'umber', 'water', 24)),
      at(38, -22, mount('milk', 'umber', 'leaf', 16)),
      k.cylinder(17, 118, 'red', { on: [-14, 4].map((x) => k.flat(k.rect(x, -140, 8, 160), 'gold')) }),
      at(-50, 10, mount('milk', 'honey', 'red', 14)),
      at(52, 12, mount('rose', 'milk', 'blue', 24)),
      at(0, 28, mount('milk', 'coral', 'violet', 20)),
      at(0, -112, [
        k.canvasRoof(88, 58, 'red', 'milk', 11, 14),
        k.times(8, (index) => {
          // The half step keeps the eight bulbs off the two ends and evenly mirrored: the angles
          // run from 11.25 to 168.75 degrees.
          const angle = ((index + 0.5) / 8) * Math.PI;
          // The sine is positive over this range, so the bulbs stay on the front half of the rim,
          // going from x -86.3 to 86.3. The 88 must match the roof's radius above.
          return at(
            -Math.cos(angle) * 88,
            Math.sin(angle) * 88 * k.FLAT,
            k.body(k.circle(0, 0, 5), 'lemon', { line: 2.2 }),
          );
        }),
        at(0, -54, [
          k.cylinder(15, 10, 'gold', { line: 3 }),
          at(0, -10, k.canvasRoof(21, 24, 'blue', 'milk', 5, 4)),
          at(0, -32, k.flag(34, 'gold')),
        ]),
      ]),
    ]),
  ]),
);

/**
 * The rider is drawn before the tub, which starts at y 17 and hides the lower body. Without a
 * rider the `&&` passes a falsy value on, so the car is simply empty.
 */
const gondola = (paint: k.Paint, rider?: k.Art) =>
  k.art(
    k.stroke(k.line([-12, 8], [0, -5], [12, 8]), 'ink', 3, 'line'),
    rider && at(0, 21, rider),
    k.body(k.path('M-17 17C-16 32 -9 34 0 34C9 34 16 32 17 17Z'), paint, { line: 2.8 }),
    at(0, 6, k.body(k.path('M-18 5C-14 -9 14 -9 18 5Z'), k.shade(paint, 0.2), { line: 2.6 })),
  );
/**
 * One paint for each of the eight cars; the wheel reads this list by index with `!`, so it must
 * not be shorter than the number of cars. `as const` keeps the entries as exact names instead of
 * plain strings.
 */
const wheelPaints = ['red', 'gold', 'leaf', 'water', 'violet', 'coral', 'mint', 'pink'] as const;
/**
 * Four full diameters, turned by 22.5 degrees plus steps of 45, make eight spokes, and the cars
 * start at the same 22.5 so that they hang at the spoke ends. The cars are only moved, not turned,
 * which keeps them upright. Riders sit where index % 3 is 1: cars 1, 4 and 7. The wheel stands
 * between the night legs and the blue ones, and y -128 is the shared axle for legs, rims and hub.
 */
const ferrisWheel = unit(
  k.glow(0, -134, 128, 'lemon', 0.55),
  shadow(0, 6, 92, 44),
  k.cylinder(78, 9, 'blue', {
    on: k.times(11, (index) =>
      k.flat(k.circle((index - 5) * 14, 42 - Math.abs(index - 5) ** 1.9 * 1.5, 3.6), 'lemon', 'light'),
    ),
  }),
  at(0, -9, [
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * 40, -14],
          [0, -128],
        ],
        'night',
        8,
      ),
    ),
    at(0, -128, [
      k.times(4, (index) =>
        at(
          0,
          0,
          [
            k.stroke(k.line([0, -88], [0, 88]), 'red', 7),
            k.stroke(k.line([0, -88], [0, 88]), 'red', 3.6, 'light'),
          ],
          { rotate: index * 45 + 22.5 },
        ),
      ),
      [88, 62].map((r, index) => [
        k.stroke(k.circle(0, 0, r), 'red', index ? 8 : 13),
        k.stroke(k.circle(0, 0, r), 'red', index ? 4 : 8, 'base'),
      ]),
      k.around(24, 0, 0, 88).map(([x, y]) => k.flat(k.circle(x, y, 2.8), 'lemon', 'shine')),
      k.around(8, 0, 0, 90, 90, 22.5).map(([x, y], index) =>
        at(
          x,
          y,
          gondola(
            wheelPaints[index]!,
            index % 3 === 1 &&
              k.critter(30, index % 2 ? 'honey' : 'milk', {
                ears: index % 2 ? 'pointed' : 'long',
                tail: false,
              }),
          ),
        ),
      ),
    ]),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * 54, 18],
          [0, -128],
        ],
        'blue',
        11,
      ),
    ),
    at(0, -128, [k.glow(0, 0, 40, 'lemon', 0.9), k.body(k.circle(0, 0, 20), 'gold'), k.goldStar(13, 'red')]),
    at(0, 26, [
      k.box({ w: 0.3, d: 0.22, h: 22 }, 'red', {
        line: 3,
        left: k.flat(k.rect(-10, -17, 20, 9, 2), 'lemon', 'light'),
      }),
      at(0, -22, k.canvasRoof(24, 17, 'gold', 'milk', 5, 4)),
    ]),
  ]),
  at(0, -134, k.glints(106, 108, 5)),
);

/**
 * The largest rides are shrunk here, after they are drawn, so the numbers in their code are sizes
 * before scaling: the carousel's shadow of 96 ends up at 86.4. The ring toss already scales
 * itself.
 */
export const sets = [
  k.family('season7', [
    balloon,
    windmill,
    candyfloss,
    popcorn,
    rockingHorse,
    ringToss,
    puppetTheatre,
    k.scaled(0.94, swingBoat),
    k.scaled(0.9, carousel),
    k.scaled(0.94, ferrisWheel),
  ]),
];
