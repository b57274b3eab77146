/*
 * Builds ten Christmas drawings, from a single bauble to a whole market, and exports them as one
 * family in `sets`. Small builders such as `bauble`, `gingerbread`, `garlandAt` and `hut` return
 * art around their own origin, and the drawings place it with `at`. Several pieces serve more than
 * one drawing: the `hook` points, the `sweets` colours and the tree ornaments, so a change to one
 * of them shows in several places. All of it runs once as the module loads, which means helpers
 * must be defined above their first use. Within a drawing, later parts cover earlier ones.
 */
import * as k from '../../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * The origin is the centre of the ball, and the other parts are fractions of `r`. The cap runs
 * from -1.22r to -0.9r, so it overlaps the ball a little, and it hides the foot of the ring drawn
 * before it. Small baubles are simplified: up to 12 the ring is left out, where the condition
 * yields false in place of art, up to 8 there is no gloss, and below 12 the outlines get thinner.
 * At 32 the cap goes from about -39 to -28.8.
 */
const bauble = (r: number, paint: k.Paint, on?: k.Art) =>
  k.art(
    r > 12 && k.stroke(k.circle(0, -r * 1.34, r * 0.18), 'gold', Math.max(2, r * 0.1), 'dark'),
    k.body(k.circle(0, 0, r), paint, { gloss: r > 8, line: r < 12 ? 2.2 : 3.2, on }),
    k.body(k.rect(-r * 0.26, -r * 1.22, r * 0.52, r * 0.32, r * 0.08), 'gold', { line: r < 12 ? 1.8 : 2.6 }),
  );
/**
 * A fan of seven needles turned in steps of 26 around the middle one, from -78 to 78. Only index 3
 * has the full length. At size 32 it is 32 long and the others 26.9.
 */
const sprig = (size: number, paint: k.Paint = 'pine') =>
  k.times(7, (index) =>
    at(0, 0, k.body(k.petal(size * (index === 3 ? 1 : 0.84), size * 0.17), paint, { line: 2.2 }), {
      rotate: (index - 3) * 26,
    }),
  );
/**
 * The sprigs come first, so the ball covers the point where their needles meet. With radius 32 and
 * its centre at -30, the ball ends at y 2, the height of the shadow. The five stars sit 13 apart,
 * from -26 to 26, on the pale band.
 */
const oneBauble = unit(
  shadow(0, 2, 40, 17),
  at(-22, -4, sprig(32), { rotate: -66 }),
  at(22, -4, sprig(32), { rotate: 66 }),
  at(
    0,
    -30,
    bauble(32, 'red', [
      k.flat(k.rect(-40, -9, 80, 17), 'milk'),
      k.times(5, (index) => k.flat(k.star((index - 2) * 13, 0, 5.4), 'gold')),
    ]),
  ),
);

/**
 * The centre line of a candy cane, from the foot up and over to the tip. Because it starts at 0,
 * 0, multiplying the points keeps the foot where `at` puts it: at 0.6 the tip (42, -58) becomes
 * (25.2, -34.8). The smaller canes map to new arrays and leave this one alone. Thickness is a
 * separate argument and has to be reduced by hand, 16 here against 9 on the small ones.
 */
const hook: k.Point[] = [
  [0, 0],
  [0, -26],
  [0, -52],
  [2, -70],
  [10, -84],
  [24, -90],
  [38, -84],
  [44, -70],
  [42, -58],
];
/**
 * The hook reaches 44 to the right of the foot, so the foot is set at x -14 to bring the cane
 * nearer the middle. Bow and sprigs are tied to the straight part at y -34 and sit in the same
 * rotated group, so they lean with the cane.
 */
const cane = unit(
  shadow(0, 2, 36, 15),
  k.drift(62, 13),
  at(
    -14,
    -4,
    [
      k.candyCane(hook, 16),
      at(0, -34, [
        at(-2, 2, sprig(26), { rotate: -50 }),
        at(2, 2, sprig(26), { rotate: 40 }),
        k.bow(44, 'leaf'),
      ]),
    ],
    { rotate: 5 },
  ),
);

/**
 * Takes open lines, not closed shapes, and gives the smile and the cuffs on arms and legs the same
 * look.
 */
const icing = (points: k.Point[], width = 3.6) => k.stroke(k.curve(points), 'milk', width, 'light');
/**
 * A gingerbread figure standing on its origin, used large on its own and small beside the house
 * and above a market stall.
 */
const gingerbread = (height: number) => {
  // The figure is drawn for a nominal height of 110: the head's top is at -84 - 25 = -109 and the
  // feet end at 2. Asking for 116 gives a factor of about 1.05, and 36 gives 0.33.
  const s = height / 110;
  // Scaling happens around the feet, so the figure stays on the ground at any height. Head, trunk,
  // arms and legs go into one `bodies` call and overlap on purpose: the arms begin at x 14 inside
  // a trunk that reaches 20, and the legs cross the middle line by 1. Pulling them apart would
  // open gaps. Eyes, icing, buttons and bow follow, since they lie on top.
  return at(
    0,
    0,
    [
      k.bodies(
        [
          k.circle(0, -84, 25),
          k.blob(
            [
              [-20, -62],
              [20, -62],
              [22, -30],
              [-22, -30],
            ],
            0.8,
          ),
          k.blob(
            [
              [-14, -62],
              [-44, -58],
              [-50, -47],
              [-42, -38],
              [-14, -42],
            ],
            0.9,
          ),
          k.blob(
            [
              [14, -62],
              [44, -58],
              [50, -47],
              [42, -38],
              [14, -42],
            ],
            0.9,
          ),
          k.blob(
            [
              [-20, -38],
              [-28, -10],
              [-20, 2],
              [-8, 0],
              [1, -28],
            ],
            0.9,
          ),
          k.blob(
            [
              [20, -38],
              [28, -10],
              [20, 2],
              [8, 0],
              [-1, -28],
            ],
            0.9,
          ),
        ],
        'clay',
      ),
      [-9, 9].map((x) => k.flat(k.circle(x, -88, 3.6), 'ink', 'line')),
      icing([
        [-11, -78],
        [0, -71],
        [11, -78],
      ]),
      [-13, 13].map((x) => k.flat(k.circle(x * 1.3, -79, 4), 'coral', 'base', 0.8)),
      icing([
        [-44, -56],
        [-40, -49],
        [-43, -42],
      ]),
      icing([
        [44, -56],
        [40, -49],
        [43, -42],
      ]),
      icing([
        [-26, -12],
        [-18, -9],
        [-10, -12],
      ]),
      icing([
        [26, -12],
        [18, -9],
        [10, -12],
      ]),
      [-45, -34].map((y, index) => k.body(k.circle(0, y, 4.2), index ? 'leaf' : 'red', { line: 2 })),
      at(0, -57, k.bow(27, 'red')),
    ],
    { scale: s },
  );
};
const gingerbreadMan = unit(shadow(0, 2, 52, 21), at(0, -2, gingerbread(116), { rotate: -3 }));

/**
 * The origin is the candle's foot. Glow and flame are placed at -height, so they stay on the tip
 * whatever length is asked for.
 */
const lightedCandle = (x: number, y: number, height: number) =>
  at(x, y, [
    k.cylinder(10, height, 'red', { line: 3 }),
    at(0, -height, [k.glow(0, -12, 26, 'lemon', 0.9), k.flame(24)]),
  ]);
/**
 * The two rear candles are drawn before the wreath and the two front ones after it, so the
 * greenery passes between them. The tufts are sorted by y, which puts nearer ones over farther
 * ones, and the shade index is taken after sorting, so the three tones alternate from back to
 * front. For the gold baubles, x * x > 2000 picks the outer pair: 66 gives 4356 and sits at y -8,
 * while 28 gives 784 and sits at 22.
 */
const advent = unit(
  shadow(0, 4, 78, 36),
  k.cylinder(70, 5, 'wood'),
  at(0, -14, [
    lightedCandle(-27, -20, 60),
    lightedCandle(27, -20, 48),
    k
      .around(18, 0, 0, 52, 28)
      .sort((a, b) => a[1] - b[1])
      .map(([x, y], index) => at(x, y, k.foliage(19, 16, k.shade('pine', (index % 3) * 0.07), { lumps: 8 }))),
    lightedCandle(-50, 8, 44),
    lightedCandle(50, 8, 34),
    [-66, -28, 28, 66].map((x) => at(x, x * x > 2000 ? -8 : 22, bauble(7.4, 'gold'))),
    [-46, 46].map((x) => at(x, 17, [k.fruit(6.5, 'red', false), at(9, 2, k.fruit(6.5, 'red', false))])),
    at(0, 25, k.bow(54, 'gold')),
  ]),
);

/**
 * Paired parts are written once and mirrored with `side`, -1 or 1. A rectangle needs its left edge
 * shifted instead of flipped: side * 13 - 10 gives legs from -23 to -3 and from 3 to 23. The order
 * matters on the way up: the coat covers the shoulders and the leg tops, the head stands on the
 * coat, the beard follows the mouth, and the hat, ending at -134, overlaps the head's top edge at
 * -136.
 */
const nutcracker = unit(
  shadow(0, 2, 50, 21),
  k.cylinder(37, 10, 'leaf'),
  at(0, -8, [
    [-1, 1].map((side) => [
      k.body(k.rect(side * 13 - 10, -44, 20, 40, 4), 'milk'),
      k.body(k.rect(side * 13 - 11, -20, 22, 22, 5), 'ink'),
    ]),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * 30, -86],
          [side * 38, -66],
          [side * 34, -48],
        ],
        'red',
        13,
      ),
    ),
    [-1, 1].map((side) => k.body(k.circle(side * 34, -44, 7), 'skin', { line: 2.8 })),
    k.body(
      k.poly(
        [
          [-28, -94],
          [28, -94],
          [25, -40],
          [-25, -40],
        ],
        6,
      ),
      'red',
      {
        on: [
          k.flat(k.rect(-30, -54, 60, 8), 'ink'),
          k.flat(k.rect(-6, -56, 12, 11, 2), 'gold', 'light'),
          [-86, -75, -64].map((y) => [
            k.stroke(k.line([-15, y], [15, y]), 'gold', 3.6, 'base'),
            k.flat(k.circle(0, y, 3.2), 'lemon', 'light'),
          ]),
        ],
      },
    ),
    [-1, 1].map((side) => k.body(k.ellipse(side * 29, -92, 12, 6.5), 'gold', { line: 2.8 })),
    k.body(k.rect(-24, -136, 48, 44, 8), 'skin'),
    [-1, 1].map((side) =>
      k.body(
        k.blob(
          [
            [side * 25, -138],
            [side * 31, -116],
            [side * 21, -112],
            [side * 20, -134],
          ],
          0.8,
        ),
        'milk',
        { line: 2.6 },
      ),
    ),
    [-9, 9].map((x) => [
      k.flat(k.ellipse(x, -122, 3.4, 4.4), 'ink', 'line'),
      k.flat(k.circle(x * 1.6, -113, 4), 'coral', 'base', 0.7),
    ]),
    k.stroke(
      k.curve([
        [-15, -130],
        [-9, -133],
        [-4, -130],
      ]),
      'ink',
      3,
    ),
    k.stroke(
      k.curve([
        [4, -130],
        [9, -133],
        [15, -130],
      ]),
      'ink',
      3,
    ),
    // Teeth and the beard below them.
    k.body(k.rect(-11, -110, 22, 9, 2), 'milk', {
      line: 2.4,
      on: [-4, 3].map((x) => k.stroke(k.line([x, -112], [x, -98]), 'milk', 1.8)),
    }),
    k.stroke(
      k.curve([
        [-15, -109],
        [-6, -115],
        [0, -112],
        [6, -115],
        [15, -109],
      ]),
      'ink',
      4.4,
      'line',
    ),
    k.body(
      k.blob(
        [
          [-12, -100],
          [12, -100],
          [9, -80],
          [0, -74],
          [-9, -80],
        ],
        0.8,
      ),
      'milk',
      { line: 2.8 },
    ),
    k.body(k.rect(-25, -172, 50, 38, 7), 'ink', {
      on: [k.flat(k.rect(-30, -144, 60, 6), 'gold'), k.flat(k.rect(-30, -174, 60, 5), 'gold')],
    }),
    at(0, -156, k.body(k.star(0, 0, 10), 'gold', { line: 2.4 })),
    at(0, -172, k.body(k.petal(26, 15, 0.2), 'red', { line: 2.8 })),
  ]),
);

/**
 * Centred on the axle, with a hub of 0.42 times the radius. The caller has to set the height so
 * that the rim meets the rail.
 */
const smallWheel = (r: number, paint: k.Paint = 'gold') =>
  k.art(
    k.body(k.circle(0, 0, r), paint, { line: 2.8 }),
    k.body(k.circle(0, 0, r * 0.42), 'red', { line: 2 }),
  );
/**
 * The sleepers step by 20 and span x -92 to 82, and the rail is drawn over them in two strokes, a
 * wide one and a lighter narrow one. Wheel height and radius are balanced: the car has -12 + 3 +
 * 11 = 2, the small engine wheels -12 + 4 + 10 = 2 and the large one -12 + 15 = 3, so all touch
 * the rail at about the same height. Presents come before the car's side, which hides their lower
 * part. The smoke puffs grow from 10 to 16 as they rise.
 */
const train = unit(
  shadow(0, 4, 92, 34),
  // Rails with their sleepers.
  k.times(9, (index) =>
    k.body(
      k.poly(
        [
          [-88 + index * 20, 2],
          [-78 + index * 20, 2],
          [-82 + index * 20, 15],
          [-92 + index * 20, 15],
        ],
        2,
      ),
      'timber',
      { line: 2.4 },
    ),
  ),
  k.stroke(k.line([-92, 4], [92, 4]), 'silver', 5),
  k.stroke(k.line([-92, 4], [92, 4]), 'silver', 2.4, 'light'),
  // The car with its presents.
  at(50, -12, [
    at(-16, -26, k.gift(0.23, 'water', 'milk', 21)),
    at(17, -26, k.gift(0.24, 'leaf', 'gold', 25)),
    at(0, -20, k.gift(0.25, 'red', 'gold', 21)),
    k.body(
      k.poly(
        [
          [-36, -27],
          [36, -27],
          [32, 0],
          [-32, 0],
        ],
        5,
      ),
      'leaf',
      { on: k.flat(k.rect(-40, -14, 80, 5), 'gold') },
    ),
    k.tube(
      [
        [-48, -5],
        [-34, -5],
      ],
      'iron',
      5,
    ),
    [-19, 19].map((x) => at(x, 3, smallWheel(11))),
  ]),
  at(-42, -12, [
    k.body(k.rect(-40, -34, 46, 32, 12), 'red', {
      on: [-28, -10].map((x) => k.flat(k.rect(x, -40, 5, 44), 'gold')),
    }),
    k.body(k.rect(0, -62, 34, 60, 4), 'red', { on: k.flat(k.rect(-4, -24, 44, 5), 'gold') }),
    k.body(k.rect(7, -54, 20, 21, 3), 'lemon', { line: 2.8 }),
    k.body(k.rect(-6, -70, 46, 11, 5), 'leaf'),
    k.body(
      k.poly(
        [
          [-30, -32],
          [-16, -32],
          [-12, -56],
          [-34, -56],
        ],
        3,
      ),
      'ink',
    ),
    k.body(k.rect(-36, -61, 26, 8, 3), 'gold', { line: 2.8 }),
    [
      [-24, -76, 10],
      [-12, -92, 13],
      [6, -106, 16],
    ].map(([x, y, r]) => k.body(k.cloud(x!, y!, r!, r! * 0.84, 7), 'milk', { line: 2.6 })),
    k.body(k.circle(-40, -18, 8), 'lemon', { line: 2.8 }),
    k.body(
      k.poly(
        [
          [-42, -4],
          [-26, -4],
          [-26, 10],
          [-54, 10],
        ],
        2,
      ),
      'gold',
      { line: 2.8 },
    ),
    k.body(k.rect(-38, -6, 74, 8, 3), 'ink'),
    [-14, 4].map((x) => at(x, 4, smallWheel(10))),
    at(24, 0, smallWheel(15)),
  ]),
);

/**
 * Listed from the back of the pile to the front, so the big red parcel overlaps those behind it.
 * The animal and its cap are two separate entries with the same anchor (-34, -92), and the cap is
 * raised by a further 38. Move both or the cap is left behind.
 */
const presents = unit(
  shadow(0, 3, 90, 48),
  at(-34, -22, k.gift(0.5, 'water', 'milk', 56)),
  at(34, -26, k.gift(0.48, 'leaf', 'red', 40)),
  at(34, -78, k.gift(0.36, 'violet', 'lemon', 32)),
  at(-34, -92, k.critter(62, 'clay', { ears: 'round' })),
  at(-34, -92, at(0, -38, k.hats.cap(17))),
  at(0, 14, k.gift(0.52, 'red', 'gold', 52)),
  at(-62, 16, k.gift(0.27, 'lemon', 'red', 22)),
  at(62, 12, k.gift(0.3, 'coral', 'milk', 22)),
  at(
    60,
    -58,
    k.candyCane(
      hook.map(([x, y]): k.Point => [x * 0.6, y * 0.6]),
      9,
    ),
    { rotate: 10 },
  ),
);

/**
 * The colour follows the position in the list, repeating after four, so places 0, 4 and 8 are red.
 * Inserting a place in the middle recolours the ones after it. `as const` keeps the names as
 * literal types, which lets them pass as paints. Callers that ask for a radius above 8 also get
 * the gloss from `bauble`.
 */
const treeBaubles = (places: number[][], r = 8) =>
  places.map(([x, y], index) =>
    at(x!, y!, bauble(r, (['red', 'gold', 'water', 'pink'] as const)[index % 4]!)),
  );
/**
 * One swag across the tree, from -w to w around the middle. `deep` is how far it hangs, and
 * callers reduce it for the narrower swags near the top.
 */
const garlandAt = (y: number, w: number, deep = 13) => {
  // The right end finishes half of `deep` higher than the left, so the swag looks wound round the
  // tree and not level. With y -84, w 46 and deep 12 it starts at (-46, -84), dips to about -72
  // and ends at (46, -90).
  const way = k.curve([
    [-w, y],
    [-w * 0.4, y + deep],
    [w * 0.3, y + deep * 0.9],
    [w, y - deep * 0.5],
  ]);
  // Both strokes use the same curve, and the narrow light one has to come second to leave a gold
  // edge on either side.
  return [k.stroke(way, 'gold', 6.4), k.stroke(way, 'gold', 3.6, 'light')];
};
/**
 * The garlands widen from 19 at the top to 58 at the bottom to match the tree, and the baubles
 * come afterwards to hang in front. Their places, the garlands and the star at y -190 are plain
 * numbers fitted to this fir. Resizing the fir does not move them, so all have to be adjusted with
 * it.
 */
const christmasTree = unit(
  k.glow(0, -118, 110, 'lemon', 0.45),
  shadow(0, 2, 80, 36),
  k.body(k.ellipse(0, 2, 62, 26), k.snow, { depth: 3 }),
  k.fir(206, 150, 'pine', false, 4),
  garlandAt(-148, 19, 7),
  garlandAt(-122, 32, 10),
  garlandAt(-84, 46, 12),
  garlandAt(-44, 58, 12),
  treeBaubles(
    [
      [-46, -40],
      [-14, -24],
      [22, -28],
      [52, -44],
      [-34, -76],
      [2, -66],
      [36, -78],
      [-20, -112],
      [16, -108],
      [2, -146],
    ],
    9,
  ),
  at(0, -190, [k.glow(0, 0, 44, 'lemon', 1), k.goldStar(24)]),
  at(-46, 10, k.gift(0.28, 'red', 'gold', 24)),
  at(46, 12, k.gift(0.3, 'water', 'milk', 22)),
  at(8, 18, k.gift(0.24, 'leaf', 'red', 18)),
);

/**
 * Order and length both matter. The house's left wall shows all five in a row, its right wall
 * takes entries 1 to 3 through index + 1, and the market stall takes the first three. Those reads
 * use `!`, so a list that is too short would pass the type check and hand over undefined.
 */
const sweets = ['red', 'lemon', 'leaf', 'water', 'pink'] as const;
/**
 * The house stands on a snowy slab 9 high, hence the shift of -9. Walls and roof are given the
 * same block of 0.78 by 0.66 by 74, and these must stay equal for the roof to fit. The chimney is
 * listed first so that the roof covers its foot. Sweets on the roof follow its slope by hand:
 * nearer the eaves v 0.26 goes with height 92, farther up 0.12 goes with 114. The left cane
 * multiplies x by -0.56, which mirrors the hook so that the two canes face apart.
 */
const gingerbreadHouse = unit(
  shadow({ w: 0.98, d: 0.88 }),
  k.box({ w: 0.98, d: 0.88, h: 9 }, k.snow),
  at(0, -9, [
    at(...iso(-0.2, -0.14, 116), k.chimney(42, 'pink')),
    k.box({ w: 0.78, d: 0.66, h: 74 }, 'clay', {
      left: [
        k.stroke(k.rect(-37, -73, 74, 72, 4), 'milk', 4, 'light'),
        k.body(k.path('M-13 0L-13 -28C-13 -48 13 -48 13 -28L13 0Z'), 'umber', { line: 3 }),
        k.stroke(k.path('M-13 0L-13 -28C-13 -48 13 -48 13 -28L13 0'), 'milk', 5, 'light'),
        at(0, -20, k.loveHeart(6)),
        [-27, 27].map((x) =>
          at(x, -24, [
            k.body(k.rect(-8, -19, 16, 19, 3), 'lemon', { line: 2.6 }),
            k.stroke(k.line([0, -19], [0, 0]), 'milk', 2.4, 'light'),
            k.stroke(k.line([-8, -10], [8, -10]), 'milk', 2.4, 'light'),
          ]),
        ),
        sweets.map((paint, index) => k.body(k.circle((index - 2) * 15, -60, 5), paint, { line: 2 })),
      ],
      right: [
        k.stroke(k.rect(-31, -73, 62, 72, 4), 'milk', 4, 'light'),
        at(0, -22, [
          k.body(k.heart(0, -12, 17), 'lemon', { line: 3 }),
          k.stroke(k.heart(0, -12, 18), 'milk', 3.4, 'light'),
        ]),
        [-22, 0, 22].map((x, index) => k.body(k.circle(x, -62, 5), sweets[index + 1]!, { line: 2 })),
      ],
    }),
    k.snowRoof({ w: 0.78, d: 0.66, h: 74 }, 58, {
      gable: 'clay',
      gableArt: at(0, -16, k.candy(9, 'red')),
      over: 0.08,
    }),
    // Sweets on the icing.
    [
      [-0.28, 0.26, 92],
      [-0.04, 0.26, 92],
      [0.2, 0.26, 92],
      [-0.16, 0.12, 114],
      [0.1, 0.12, 114],
      [0.32, 0.12, 114],
    ].map(([u, v, z], index) =>
      at(...iso(u!, v!, z!), k.body(k.ellipse(0, 0, 8.4, 7), sweets[index % 5]!, { gloss: true, line: 2.4 })),
    ),
    at(
      ...iso(0.02, 0, 136),
      [-0.3, -0.1, 0.1, 0.3].map((u, index) =>
        at(...iso(u, 0), k.body(k.drop(0, -2, 6.4, 1.8), index % 2 ? 'red' : 'leaf', { line: 2.4 })),
      ),
    ),
  ]),
  at(
    ...iso(-0.18, 0.52),
    k.candyCane(
      hook.map(([x, y]): k.Point => [x * -0.56, y * 0.56]),
      9,
    ),
  ),
  at(
    ...iso(0.2, 0.54),
    k.candyCane(
      hook.map(([x, y]): k.Point => [x * 0.56, y * 0.56]),
      9,
    ),
  ),
  at(...iso(0.62, 0.12), gingerbread(50)),
  at(...iso(-0.46, 0.5), [k.lollipop(46, 'pink')]),
  at(...iso(0.54, -0.28), k.fir(60, 42, 'mint', true)),
);

/**
 * One market stall, with its wares and sign supplied by the caller. `goods` is placed at y -22 and
 * the counter board, from -23 to -17, is drawn after it, so the board hides the bottom of whatever
 * stands there. Wares should therefore be drawn upwards from y 0. The sign comes after the canopy
 * and its strip of snow, and stands at height 76, just above them.
 */
const hut = (paint: k.Paint, first: k.Paint, goods: k.Art, sign: k.Art) =>
  k.art(
    k.box({ w: 0.42, d: 0.36, h: 54 }, 'wood', {
      line: 3,
      left: [
        k.planks('wood', 44, 54, 11),
        k.body(k.rect(-17, -46, 34, 25, 2), 'umber', { line: 2.6, on: k.glow(0, -34, 22, 'lemon', 1) }),
        at(0, -22, goods),
        k.body(k.rect(-21, -23, 42, 6, 2), 'honey', { line: 2.4 }),
      ],
      right: k.planks('wood', 38, 54, 11),
    }),
    k.canopy({ u: 0, v: 0, w: 0.4, d: 0.34, h: 50 }, paint, first, 20, 0.08),
    k.body(
      k.poly([iso(-0.25, -0.22, 72), iso(0.25, -0.22, 72), iso(0.25, -0.1, 64), iso(-0.25, -0.1, 64)], 6),
      k.snow,
      { line: 2.8 },
    ),
    at(...iso(0, -0.16, 76), sign),
  );
/**
 * The ground is two equal ellipses 8 apart, the lower one in a shaded snow tone, which gives the
 * snow a thick edge. The tree is fully dressed before the stalls are placed, so they cover its
 * lower sides. The two strings of lights climb from the outer sides to y -112 near the middle and
 * pass over stalls and tree alike. The parcel and the two figures come after that because they
 * stand in front.
 */
const market = unit(
  k.glow(0, -120, 126, 'lemon', 0.55),
  shadow(0, 6, 104, 54),
  at(0, 12, k.body(k.ellipse(0, 0, 94, 48), k.shade(k.snow, -0.18), { depth: 3 })),
  at(0, 4, k.body(k.ellipse(0, 0, 94, 48), k.snow)),
  at(0, -20, [
    k.fir(216, 142, 'pine', true, 4),
    garlandAt(-126, 32, 10),
    garlandAt(-88, 46, 12),
    treeBaubles(
      [
        [-30, -80],
        [4, -72],
        [38, -84],
        [-20, -116],
        [18, -112],
        [2, -150],
        [-46, -48],
        [48, -48],
      ],
      8.4,
    ),
    at(0, -200, [k.rays(58, 12, 'lemon', 0.6), k.glow(0, 0, 48, 'lemon', 1), k.goldStar(26)]),
  ]),
  at(
    -52,
    -2,
    hut(
      'red',
      'milk',
      [-10, 0, 10].map((x, index) => k.body(k.circle(x, -4, 4.4), sweets[index]!, { line: 1.8 })),
      at(0, -12, gingerbread(36)),
    ),
  ),
  at(
    52,
    -2,
    hut(
      'leaf',
      'milk',
      [-9, 2].map((x) => at(x, 0, k.mug(11, 'red'))),
      at(0, 0, [k.steam(16, 8, -24), k.mug(25, 'red')]),
    ),
  ),
  k.lights([-84, -62], [-8, -112], ['red', 'lemon', 'water'], 5, 4.4),
  k.lights([10, -112], [86, -62], ['lemon', 'water', 'red'], 5, 4.4),
  at(0, 26, [k.gift(0.26, 'red', 'gold', 22)]),
  at(-24, 34, k.figure(52, { dress: 'teal', hat: k.woollyHat(12, 'red', 'cream') })),
  at(24, 36, k.snowman(50, k.hats.cap(11), 'leaf')),
  at(0, -130, k.glints(104, 98, 6)),
);

/**
 * The factors are applied to finished drawings, which keep their own coordinates. Five are shrunk
 * and the other five go in at the size they were drawn.
 */
export const sets = [
  k.family('season11', [
    oneBauble,
    cane,
    gingerbreadMan,
    advent,
    k.scaled(0.84, nutcracker),
    k.scaled(0.88, train),
    k.scaled(0.92, presents),
    christmasTree,
    k.scaled(0.9, gingerbreadHouse),
    k.scaled(0.84, market),
  ]),
];
