/*
 * Draws enchanted plants, treasure plants and two kinds of trees as lists of drawings that mostly
 * grow in size from one entry to the next. Helpers return loose art around their own origin, and a
 * unit sets that art on a mound of soil. The treasure plants share three builders that take the
 * kind of treasure and look up paints, shape and flowers by it, while the other plants are written
 * out one by one. Later parts cover earlier ones, so shadows and soil come first and flowers,
 * lanterns and bolts last.
 */
import * as k from '../kit.ts';

const { at, shadow, unit } = k;

/** Tendril that rolls itself up, from (0, 0) upwards. */
const curl = (size: number, paint: k.Paint, width = size * 0.17) =>
  k.tube(
    [
      [0, 0],
      [size * 0.02, -size * 0.46],
      [size * 0.26, -size * 0.84],
      [size * 0.62, -size * 0.82],
      [size * 0.72, -size * 0.5],
      [size * 0.5, -size * 0.36],
      [size * 0.38, -size * 0.52],
    ],
    paint,
    width,
  );
/**
 * The height follows from the width, 28 for a mound of 100, so callers give one number. The other
 * plants use the kit's mound directly.
 */
const soil = (width: number, paint: k.Paint = k.mix('earth', 'plum', 0.45)) =>
  k.mound(width, width * 0.28, paint);
/**
 * Puts one piece of art at each point. The callback gets the index alone, which callers use to
 * vary size or tilt, so the order of the points decides both the look and which piece lies on top.
 */
const places = (all: [number, number][], make: (index: number) => k.Art) =>
  all.map(([x, y], index) => at(x, y, make(index)));

const magic = k.mix('violet', 'blue', 0.35);
/**
 * Not to be confused with the paint name 'bark' in quotes, which the withered trees further down
 * use.
 */
const bark = k.mix('plum', 'umber', 0.35);
/**
 * The two leaves are turned 50 degrees to either side and painted after the petal, so they clasp
 * its foot. The shine is dropped at a size of 10 or less.
 */
const bud = (size: number) => [
  k.glow(0, 0, size * 1.5, 'sky', 0.6),
  k.body(k.petal(size * 1.7, size * 1.1, 0.5), 'sky', { gloss: size > 10, line: 2.4 }),
  [-1, 1].map((side) => at(0, 2, k.leaf(size, size * 0.5, 'teal'), { rotate: side * 50 })),
];
const bloom = (r: number) => [
  k.glow(0, 0, r * 1.4, 'sky', 0.6),
  k.blossom(r, 'sky', { petals: 6, wide: 0.56, tip: 0.8, heart: 'lemon' }),
];
/**
 * Curls come first, so the bushes hide where they start; the middle bush then covers the inner
 * edges of the two darker ones. Extra art is painted last, in the shrub's own coordinates. For 122
 * by 92 the middle bush sits at y -46 and the curls at x -41.48 and 41.48.
 */
const shrub = (width: number, height: number, ...art: k.Art[]) => [
  [-0.34, 0.34].map((x) => at(x * width, -height * 0.6, curl(height * 0.42, magic, 7), { flip: x < 0 })),
  at(-width * 0.24, -height * 0.36, k.foliage(width * 0.28, height * 0.34, k.shade(magic, -0.12))),
  at(width * 0.24, -height * 0.34, k.foliage(width * 0.28, height * 0.32, k.shade(magic, -0.16))),
  at(0, -height * 0.5, k.foliage(width * 0.34, height * 0.44, magic)),
  art,
];
/**
 * Both branches are painted before the stem, which covers their lower ends. For a height of 84 and
 * a width of 17 the right one ends at (39.1, -82.32) and the left one, lower, at (-37.4, -75.6). A
 * crown has to be placed so that it hides these tips.
 */
const trunk = (height: number, width: number, paint: k.Paint = bark) => [
  k.tube(
    [
      [0, -height * 0.5],
      [width * 1.4, -height * 0.74],
      [width * 2.3, -height * 0.98],
    ],
    paint,
    width * 0.5,
  ),
  k.tube(
    [
      [0, -height * 0.4],
      [-width * 1.4, -height * 0.66],
      [-width * 2.2, -height * 0.9],
    ],
    paint,
    width * 0.46,
  ),
  k.body(
    k.blob([
      [-width * 1.2, 3],
      [-width * 0.6, -height * 0.2],
      [-width * 0.2, -height * 0.5],
      [-width * 0.66, -height],
      [width * 0.46, -height],
      [width * 0.7, -height * 0.5],
      [width * 0.46, -height * 0.22],
      [width * 1.2, 3],
      [0, width * 0.4],
    ]),
    paint,
    {
      on: [
        k.stroke(
          k.curve([
            [-width * 0.3, 0],
            [width * 0.26, -height * 0.4],
            [-width * 0.1, -height],
          ]),
          paint,
          3,
          'dark',
        ),
      ],
    },
  ),
];
/**
 * The y given is the middle of the crown, not its foot, and everything else is measured from it in
 * parts of r. The large middle bush comes last and covers the feet of the curls.
 */
const crown = (r: number, y: number) => [
  at(-r * 0.78, y + r * 0.34, curl(r * 0.7, magic, 8), { flip: true }),
  at(r * 0.78, y + r * 0.34, curl(r * 0.7, magic, 8)),
  at(0, y - r * 0.5, curl(r * 0.72, magic, 8)),
  at(-r * 0.56, y + r * 0.24, k.foliage(r * 0.56, r * 0.46, k.shade(magic, -0.1))),
  at(r * 0.58, y + r * 0.22, k.foliage(r * 0.56, r * 0.46, k.shade(magic, -0.16))),
  at(0, y, k.foliage(r * 0.78, r * 0.68, magic)),
];

/**
 * Ten drawings, from a glossy drop through sprouts, shrub and tree to a leafless last one. The two
 * shrubs use the same helper, first with buds and then with blooms. The last reuses the trunk
 * without its crown and mixes stone into the paints to make them dull. In the tree with lanterns a
 * row holds x, y and the length of the cord: (-64, -104, 30) hangs from y -142 to -104, and the
 * lantern is centred 14 below that.
 */
const magicplant = [
  unit(
    shadow(0, 2, 34, 15),
    k.lit(
      'lilac',
      at(0, -20, [
        k.body(k.drop(0, 0, 20, 1.9), magic, { gloss: true }),
        k.stroke(
          k.curve([
            [-9, 6],
            [2, 10],
            [9, 0],
            [1, -6],
            [-3, 1],
          ]),
          'sky',
          3.6,
          'light',
        ),
      ]),
    ),
  ),
  unit(
    shadow(0, 4, 46),
    soil(74),
    at(0, -14, curl(52, 'teal', 9)),
    at(20, -38, [k.glow(0, 0, 20, 'sky', 0.9), k.body(k.circle(0, 0, 7), 'sky', { line: 2.2 })]),
    at(-1, -24, k.leaf(26, 14, magic), { rotate: -62 }),
  ),
  unit(
    shadow(0, 4, 54),
    soil(84),
    at(4, -14, curl(58, 'teal', 8)),
    at(-4, -14, curl(48, 'teal', 8), { flip: true }),
    at(0, -16, k.leaves(5, 46, 170, magic)),
    at(0, -50, bud(14)),
  ),
  unit(
    shadow(0, 4, 68),
    soil(100),
    at(6, -12, curl(98, magic, 15)),
    at(-6, -12, curl(76, k.shade(magic, -0.12), 13), { flip: true }),
    at(0, -14, k.leaves(7, 62, 176, 'teal')),
  ),
  // Its first buds sit on the leaves.
  unit(
    shadow(0, 4, 70),
    soil(112),
    at(
      0,
      -8,
      shrub(
        122,
        92,
        places(
          [
            [-40, -30],
            [-22, -62],
            [22, -64],
            [42, -32],
            [2, -34],
          ],
          (index) => at(0, 12, bud(index % 2 ? 15 : 18), { rotate: (index - 2) * 9 }),
        ),
      ),
    ),
  ),
  unit(
    shadow(0, 4, 82),
    soil(120),
    at(
      0,
      -8,
      shrub(
        142,
        108,
        places(
          [
            [-46, -38],
            [-20, -76],
            [26, -76],
            [50, -40],
            [4, -40],
          ],
          (index) => bloom(index % 2 ? 19 : 22),
        ),
      ),
    ),
  ),
  unit(shadow(0, 4, 72), soil(104), at(0, -8, [trunk(84, 17), crown(56, -112)])),
  // Lanterns hang from its branches.
  k.scaled(
    0.92,
    unit(
      shadow(0, 4, 80),
      soil(116),
      at(0, -8, [
        trunk(106, 21),
        crown(68, -148),
        [
          [-64, -104, 30],
          [-34, -92, 24],
          [38, -92, 26],
          [66, -106, 30],
        ].map(([x, y, length]) => [
          k.stroke(k.line([x!, y! - length! - 8], [x!, y!]), 'teal', 4),
          k.glow(x!, y! + 14, 34, 'sky', 0.8),
          at(x!, y! + 14, k.body(k.drop(0, 0, 17, 1.7), 'sky', { gloss: true })),
        ]),
      ]),
    ),
  ),
  unit(
    at(
      0,
      0,
      [
        at(0, -130, k.aura(124, 'lilac')),
        shadow(0, 4, 88),
        k.lit(
          'lilac',
          soil(122),
          at(0, -8, [
            trunk(112, 25),
            crown(78, -152),
            places(
              [
                [-58, -118],
                [-32, -158],
                [6, -172],
                [42, -156],
                [60, -118],
                [2, -116],
              ],
              (index) => [
                k.glow(0, -16, 26, 'pink', 0.7),
                k.crystal(index % 2 ? 40 : 46, 22, index % 2 ? 'pink' : 'violet'),
              ],
            ),
            at(0, -140, k.sparkles(92, 74, 6, 'lilac', 15)),
          ]),
          at(-46, 10, k.crystals(28, 'pink', 3)),
          at(46, 10, k.crystals(28, 'violet', 3)),
        ),
      ],
      { scale: 0.86 },
    ),
  ),
  unit(
    shadow(0, 4, 74),
    soil(112, k.mix('earth', 'stone', 0.5)),
    at(0, -8, [
      [
        [0, -100, 42],
        [-38, -84, 34],
        [40, -90, 36],
      ].map(([x, y, size]) => at(x!, y!, curl(size!, k.mix('plum', 'stone', 0.6), 8), { flip: x! < 0 })),
      trunk(110, 22, k.mix('plum', 'stone', 0.6)),
    ]),
    at(36, 6, at(0, 0, k.crystal(26, 13, k.mix('violet', 'stone', 0.6)), { rotate: 64 })),
    at(-38, 8, at(0, 0, k.leaf(24, 14, k.mix('violet', 'stone', 0.5)), { rotate: -70 })),
  ),
];

/** Coins grow upright and round, rubies bow down as hearts, and lightning is all points. */
const single = (kind: k.Treasure) => {
  const { leaves } = k.treasurePaints[kind];
  const flower = k.treasureFlower(kind, 31);
  // All three entries are built on every call and two are thrown away, which works because they
  // share the one flower made above. The Record type makes the compiler ask for an entry if a kind
  // is added. In the last entry turn % 25 is zero for 50 and -50, so those leaves get 48, while 24
  // and -24 leave a remainder and get 36.
  const habit: Record<k.Treasure, k.Art> = {
    coins: k.flower(72, flower, { stem: leaves, sway: 6 }),
    rubies: [
      k.tube(
        [
          [-14, 0],
          [-24, -46],
          [-8, -82],
          [22, -86],
          [34, -66],
        ],
        leaves,
        7,
      ),
      [-62, 58].map((turn) => at(-18, -18, k.leaf(30, 17, leaves), { rotate: turn })),
      at(34, -44, flower, { scale: 0.86 }),
    ],
    energy: [
      k.band(k.line([0, 0], [-9, -28], [9, -42], [0, -72]), leaves, 13),
      [-50, 50, -24, 24].map((turn) => at(0, 0, k.leaf(turn % 25 ? 36 : 48, 13, leaves), { rotate: turn })),
      at(0, -88, flower),
    ],
  };
  // Lifting the plant by 12 sets its foot within the mound, which is 22 high, so no gap shows
  // below the stem.
  return unit(shadow(0, 4, 42, 21), k.mound(74, 22), at(0, -12, habit[kind]));
};
const bush = (kind: k.Treasure) => {
  const { leaves } = k.treasurePaints[kind];
  // The last point in a list gets the large flower of 29, the others 23. Callers therefore list
  // the top middle one last, which also paints it over its neighbours.
  const flowers = (all: [number, number][]) =>
    places(all, (index) => k.treasureFlower(kind, index === all.length - 1 ? 29 : 23));
  // Holds functions, not finished art, so that just the chosen shape is built, flowers included.
  const habit: Record<k.Treasure, () => k.Art> = {
    coins: () => [
      at(-36, -36, k.foliage(38, 32, k.shade(leaves, -0.1))),
      at(36, -34, k.foliage(38, 32, k.shade(leaves, -0.14))),
      at(0, -54, k.foliage(50, 46, leaves)),
      at(0, -20, k.foliage(52, 24, leaves)),
      flowers([
        [-42, -54],
        [42, -52],
        [-20, -20],
        [26, -18],
        [0, -76],
      ]),
    ],
    // A heart as the crown on a bare trunk. The three cloud shapes are lighter patches on its
    // surface, measured from the middle of the heart, whereas the flowers are measured from the
    // ground.
    rubies: () => [
      k.trunk(52, 15, 'clay', false),
      at(
        0,
        -92,
        k.body(k.heart(0, 0, 62), leaves, {
          depth: 9,
          on: [
            [-30, -22, 24],
            [24, -28, 20],
            [-6, 14, 22],
          ].map(([x, y, r]) => k.flat(k.cloud(x!, y!, r!, r! * 0.8, 7), leaves, 'light', 0.5)),
        }),
      ),
      flowers([
        [-36, -112],
        [36, -112],
        [-17, -74],
        [21, -76],
        [0, -100],
      ]),
    ],
    // The leaves form a fan listed in mirrored pairs from the flattest to the steepest, so the
    // upright ones lie on top. The first four are 78 long and the rest 94. The shade changes from
    // pair to pair: 78 and 34 degrees are darker, 56 and 12 lighter.
    energy: () => [
      [-78, 78, -56, 56, -34, 34, -12, 12].map((turn, index) =>
        at(0, -4, k.leaf(index < 4 ? 78 : 94, 25, k.shade(leaves, index % 4 < 2 ? -0.1 : 0.05)), {
          rotate: turn,
        }),
      ),
      flowers([
        [-56, -54],
        [56, -54],
        [-31, -88],
        [33, -86],
        [0, -112],
      ]),
    ],
  };
  // The heart stands on a slim trunk and gets a narrow shadow; the other two are broad down to the
  // ground.
  return unit(shadow(0, 4, kind === 'rubies' ? 40 : 68), habit[kind]());
};
/** How high an arch stands at an angle, in parts of its radius. */
const arches: Record<k.Treasure, (angle: number) => number> = {
  // Nearly a half circle, slightly raised: 1.08 at the top.
  coins: (angle) => Math.sin(angle) * 1.08,
  // The second term is a narrow dip around the middle that gives the two humps of a heart. At 90
  // degrees the height is 1.5 - 0.62 = 0.88, at 60 degrees about 1.26, and at the ends the dip is
  // practically zero, so the feet stay in place.
  rubies: (angle) => Math.sin(angle) * 1.5 - 0.62 * Math.exp(-((Math.cos(angle) / 0.3) ** 2)),
  // The absolute value makes a sharp bend at 90 degrees, hence a point at 1.9. At 60 degrees the
  // height is just half of that, 0.95, so the sides curve inwards.
  energy: (angle) => (1 - Math.abs(Math.cos(angle))) * 1.9,
};
/**
 * Two cream hoops with a vine between them, flowers on the vine and a treasure sign hanging from
 * the top. The kind changes the curve, the paints and the flowers; the order of the layers stays
 * the same.
 */
const arch = (kind: k.Treasure) => {
  const { leaves, inner } = k.treasurePaints[kind];
  // Samples the curve at 19 points, 10 degrees apart, from left to right. The odd number matters:
  // it puts index 9 exactly at the top.
  const way = (r: number): k.Point[] =>
    Array.from({ length: 19 }, (_, index): k.Point => {
      const angle = (index / 18) * Math.PI;
      // Minus the cosine starts the curve on the left. The curve begins 62 above the ground, and
      // the height function is scaled by the radius: for coins at 61 the top is at -62 - 65.88 =
      // -127.88.
      return [-Math.cos(angle) * r, -62 - arches[kind](angle) * r];
    });
  // Adds a foot on the ground at both ends, which turns the first and last stretch into upright
  // legs.
  const bow = (r: number): k.Point[] => [[-r, 0], ...way(r), [r, 0]];
  // Radius 61 is halfway between the hoops at 50 and 72, so the vine covers the space between
  // them.
  const vine = way(61);
  // Height of the middle point, used for the large flower and for the cord, which runs from 34
  // below it down to -74. For rubies that is -115.68 and leaves a cord of 7.68; an arch with a top
  // lower than about 0.75 would turn the cord upside down.
  const top = vine[9]![1];
  // Along the vine odd points get bushes in two alternating shades and even points get leaves,
  // turned by index * 10 - 90 so that they point away from the curve, from -90 at the left end to
  // 90 at the right. The flowers at 4 and 14 are mirror images, since 4 + 14 = 18, the last index.
  return unit(
    at(
      0,
      0,
      [
        at(0, -92, k.aura(112, inner)),
        shadow(0, 4, 88, 38),
        at(0, 4, k.pool(66, 22, 'sand')),
        k.tube(bow(50), 'cream', 7),
        k.tube(bow(72), 'cream', 8),
        vine.map(([x, y], index) =>
          index % 2
            ? at(x, y, k.foliage(21, 18, index % 4 === 1 ? leaves : k.shade(leaves, -0.1)))
            : at(x, y, k.leaves(3, 30, 100, leaves), { rotate: index * 10 - 90 }),
        ),
        [-61, 61].map((x) => [
          at(x, -36, k.foliage(22, 26, leaves)),
          at(x, -8, k.foliage(30, 20, k.shade(leaves, -0.08))),
        ]),
        places(
          [
            [-64, -16],
            [64, -16],
            [-62, -60],
            [62, -60],
          ],
          () => k.treasureFlower(kind, 21),
        ),
        [4, 14].map((index) => at(...vine[index]!, k.treasureFlower(kind, 21))),
        at(0, top, k.treasureFlower(kind, 33)),
        k.band(k.line([0, top + 34], [0, -74]), 'gold', 5),
        at(0, -56, k.treasureSign(kind, 21)),
      ],
      { scale: 0.88 },
    ),
  );
};
const bearing = (kind: k.Treasure) => [single(kind), bush(kind), arch(kind)];

/** Trunk that is bent like a flash. */
const zigzag = (height: number, width: number, paint: k.Paint = 'iron') => {
  const [h, w] = [height, width];
  // Ten corners and ten radii, matched by position, so a corner added to one list needs a radius
  // in the other. The two corners of the foot get the largest radius, 8, and lie 4 below the
  // origin so that the trunk sinks into the mound.
  return k.body(
    k.poly(
      [
        [-w * 0.2, -h],
        [w * 1.1, -h],
        [w * 0.5, -h * 0.66],
        [w * 1.3, -h * 0.66],
        [w * 0.5, -h * 0.28],
        [w * 1.3, 4],
        [-w * 1.2, 4],
        [-w * 0.4, -h * 0.34],
        [-w * 1.2, -h * 0.42],
        [-w * 0.3, -h * 0.74],
      ],
      [2, 2, 3, 3, 5, 8, 8, 3, 3, 3],
    ),
    paint,
  );
};
/**
 * Painted cloud around its own middle, unlike the kit function of the same name, which gives the
 * bare shape. The depth follows the height, 4.8 for 20.
 */
const cloud = (rx: number, ry: number, paint: k.Paint) =>
  k.body(k.cloud(0, 0, rx, ry, 8), paint, { depth: ry * 0.24 });
const blue = k.mix('blue', 'night', 0.25);
/**
 * Every second bolt is a little smaller, 18.92 against 22, so that a row does not look stamped.
 * The glow keeps the full size for both.
 */
const bolts = (all: [number, number][], size: number) =>
  places(all, (index) => [
    k.glow(0, 0, size * 1.3, 'lemon', 0.55),
    k.bolt(index % 2 ? size * 0.86 : size, 'lemon'),
  ]);
/**
 * Clouds take the place of leaves. In the larger trees the darker ones are painted first and the
 * 'water' ones over them, with the bolts in front. The bare last tree strokes its branches twice,
 * first wide and then narrower in the 'base' tone, so no outline crosses a joint. The table of
 * branches is written out twice for this, and both copies have to agree.
 */
const energytree = [
  unit(
    shadow(0, 4, 44),
    k.mound(72, 21),
    at(0, -12, zigzag(42, 9)),
    at(2, -64, cloud(27, 20, 'water')),
    at(2, -64, k.bolt(12, 'lemon')),
  ),
  unit(
    shadow(0, 4, 56),
    k.mound(86, 24),
    at(0, -12, zigzag(70, 13)),
    at(-20, -94, cloud(31, 23, k.shade('water', -0.12))),
    at(18, -106, cloud(38, 28, 'water')),
    bolts(
      [
        [-22, -76],
        [22, -84],
      ],
      15,
    ),
  ),
  unit(
    shadow(0, 4, 70),
    k.mound(98, 26),
    at(0, -12, zigzag(94, 18)),
    at(-42, -112, cloud(36, 27, blue)),
    at(42, -108, cloud(36, 27, blue)),
    at(0, -138, cloud(52, 38, 'water')),
    bolts(
      [
        [-44, -88],
        [0, -110],
        [44, -84],
      ],
      19,
    ),
  ),
  unit(
    at(
      0,
      0,
      [
        at(0, -146, k.aura(120, 'sky')),
        shadow(0, 4, 88),
        k.lit(
          'sky',
          k.mound(112, 28),
          at(0, -12, zigzag(122, 25)),
          at(-62, -128, cloud(42, 31, k.shade(blue, -0.1))),
          at(62, -124, cloud(42, 31, k.shade(blue, -0.1))),
          at(-32, -164, cloud(50, 37, blue)),
          at(34, -168, cloud(50, 37, blue)),
          at(0, -188, cloud(46, 36, 'water')),
          at(0, -142, cloud(52, 28, 'water')),
          bolts(
            [
              [-64, -96],
              [-28, -122],
              [28, -120],
              [66, -92],
            ],
            22,
          ),
          at(0, -176, k.bolt(32, 'lemon')),
        ),
      ],
      { scale: 0.86 },
    ),
  ),
  unit(
    shadow(0, 4, 70),
    k.mound(100, 25, 'slate'),
    at(0, -12, [
      [
        [0, -70, -34, -112],
        [8, -84, 38, -118],
        [6, -54, 46, -78],
      ].map(([a, b, c, d]) =>
        k.stroke(k.line([a!, b!], [(a! + c!) / 2 + 9, (b! + d!) / 2 + 8], [c!, d!]), 'bark', 12),
      ),
      [
        [0, -70, -34, -112],
        [8, -84, 38, -118],
        [6, -54, 46, -78],
      ].map(([a, b, c, d]) =>
        k.stroke(k.line([a!, b!], [(a! + c!) / 2 + 9, (b! + d!) / 2 + 8], [c!, d!]), 'bark', 6.5, 'base'),
      ),
      zigzag(100, 20, 'bark'),
    ]),
    at(-34, -140, cloud(22, 14, 'stone')),
    at(38, 8, at(0, 0, k.bolt(13, 'stone'), { rotate: 70 })),
  ),
];

const goldLeaf = k.mix('leaf', 'lemon', 0.42);
/** Flat cushion of leaves with coins hanging from it. */
const tray = (rx: number, coins: number, paint: k.Paint = goldLeaf) => [
  k.foliage(rx, rx * 0.42, paint),
  k.times(coins, (index) => {
    // Spreads the coins evenly over 1.7 times rx, each in the middle of its share. For rx 42 and
    // three coins that gives -23.8, 0 and 23.8.
    const x = ((index + 0.5) / coins - 0.5) * rx * 1.7;
    // Every second coin hangs 5 lower, so neighbours do not form a straight row: 12.6, 17.6, 12.6
    // for the same tray.
    const y = rx * 0.3 + (index % 2) * 5;
    // The cord starts 8 above y, within the leaves painted before it, and the coin follows so that
    // it covers the lower end. Coins keep one size on every tray, so more of them need a wider
    // tray.
    return [k.stroke(k.line([x, y - 8], [x, y]), 'timber', 2.6), at(x, y + 9, k.coin(11.5))];
  }),
];
const coinBark = 'wood';
/**
 * The trees grow by adding trays, listed from the lowest and widest to the top, each narrower and
 * lighter than the one below. The coins hanging from them number 5, 10 and 17 in the three trees
 * with trays. The last tree is bare: its branches are rows of three points, painted before the
 * trunk that hides their beginnings, with one dull coin left.
 */
const coinstree = [
  unit(
    shadow(0, 4, 44),
    k.mound(72, 21),
    k.tube(
      [
        [0, -14],
        [4, -34],
        [0, -50],
      ],
      coinBark,
      8,
    ),
    at(0, -60, k.foliage(29, 15, goldLeaf)),
    at(0, -76, k.coin(12)),
  ),
  unit(
    shadow(0, 4, 58),
    k.mound(88, 24),
    at(0, -10, k.trunk(70, 14, coinBark, false)),
    at(-4, -78, tray(42, 3)),
    at(4, -108, tray(27, 2, k.shade(goldLeaf, 0.1))),
  ),
  unit(
    shadow(0, 4, 72),
    k.mound(100, 26),
    at(0, -10, k.trunk(104, 19, coinBark, false)),
    at(-2, -78, tray(62, 5)),
    at(5, -120, tray(46, 3, k.shade(goldLeaf, 0.08))),
    at(-2, -154, tray(30, 2, k.shade(goldLeaf, 0.16))),
  ),
  unit(
    at(
      0,
      0,
      [
        at(0, -130, k.aura(118, 'lemon')),
        shadow(0, 4, 90),
        k.lit(
          'lemon',
          k.mound(114, 28),
          at(0, -10, k.trunk(138, 27, coinBark, false)),
          at(2, -80, tray(84, 7)),
          at(-4, -130, tray(66, 5, k.shade(goldLeaf, 0.06))),
          at(5, -174, tray(48, 3, k.shade(goldLeaf, 0.12))),
          at(-1, -208, tray(30, 2, k.shade(goldLeaf, 0.2))),
          at(0, -230, k.goldStar(18)),
          at(-44, 12, k.coinStack(3, 14)),
          at(46, 14, k.coinHeap(44)),
        ),
      ],
      { scale: 0.86 },
    ),
  ),
  unit(
    shadow(0, 4, 70),
    k.mound(102, 25, k.mix('earth', 'stone', 0.4)),
    at(0, -10, [
      [
        [0, -50, -40, -66, -54, -62],
        [0, -62, 38, -80, 56, -74],
        [0, -88, -26, -108, -40, -104],
        [0, -90, 16, -122, 32, -126],
      ].map(([a, b, c, d, e, f]) =>
        k.tube(
          [
            [a!, b!],
            [c!, d!],
            [e!, f!],
          ],
          'bark',
          7,
        ),
      ),
      k.trunk(100, 19, 'bark', false),
    ]),
    at(-56, -58, k.leaf(22, 12, 'copper'), { rotate: 190 }),
    at(56, -68, [
      k.stroke(k.line([0, -10], [0, 2]), 'timber', 2.6),
      at(0, 10, k.coin(10, k.mix('copper', 'stone', 0.4))),
    ]),
    at(34, 8, k.cylinder(11, 3, k.mix('copper', 'stone', 0.4), { line: 2.4 })),
  ),
];

/**
 * The enchanted plant has ten drawings, each treasure plant three and each tree five. For the
 * treasure plants the kind passed to the builder has to match the start of the family name, since
 * nothing here checks it.
 */
export const sets = [
  k.family('magicplant', magicplant),
  k.family('rubiesplant', bearing('rubies')),
  k.family('coinsplant', bearing('coins')),
  k.family('energyplant', bearing('energy')),
  k.family('energytree', energytree),
  k.family('coinstree', coinstree),
];
