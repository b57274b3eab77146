/*
 * Draws ten love-themed pictures from kit shapes and exports them as one family. Plain units are
 * lists of layered parts, later ones over earlier ones, while the wreath and the arches first
 * compute points along an outline and then set leaves and roses on them. Variation comes from the
 * index of each item, by remainder or multiplication, so the pictures are identical on every load.
 * Units are built as the module loads, which is why each helper stands above its first use.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * Shared by the letter's flap, the lining of the chocolate box and the pavilion's floor, so a
 * change here recolours all three.
 */
const blush = k.mix('rose', 'milk', 0.35);

/**
 * The white heart is 38 against 30 for the red one and shows as a border. The dark half is a
 * rectangle larger than the heart, relying on `on` to trim it, and the crease line hides its
 * straight edge.
 */
const paperHeart = unit(
  shadow(0, 2, 44, 18),
  at(
    0,
    -38,
    [
      k.body(k.heart(0, 0, 38), 'milk', { line: 3 }),
      k.body(k.heart(0, 0, 30), 'red', {
        line: 2.6,
        // Folded along its middle.
        on: k.flat(
          k.poly([
            [0, -40],
            [40, -40],
            [40, 40],
            [0, 40],
          ]),
          'red',
          'dark',
          0.6,
        ),
      }),
      k.stroke(k.line([0, -12], [0, 26]), 'red', 2.4),
    ],
    { rotate: -9 },
  ),
);

/**
 * The two folds are drawn before the flap and end beneath it: at y 2 the flap is still about 14.9
 * wide on each side, while the folds stop at 8. The heart comes last to seal the flap's tip.
 */
const letter = unit(
  shadow(0, 3, 60, 24),
  at(
    0,
    -38,
    [
      k.body(k.rect(-50, -32, 100, 68, 6), 'cream'),
      k.stroke(k.line([-47, 33], [-8, 2]), 'cream', 3, 'dark'),
      k.stroke(k.line([47, 33], [8, 2]), 'cream', 3, 'dark'),
      k.body(
        k.poly(
          [
            [-50, -31],
            [50, -31],
            [0, 16],
          ],
          [6, 6, 14],
        ),
        blush,
        { line: 3 },
      ),
      at(0, 8, k.loveHeart(18)),
    ],
    { rotate: -7 },
  ),
);

/**
 * The small leaves around the bloom are listed before it, so only their ends stick out. Their
 * turns are multiplied by 1.7, giving -74.8, 0 and 74.8 degrees.
 */
const redRose = unit(
  shadow(0, 2, 44, 18),
  at(
    -6,
    0,
    [
      k.tube(
        [
          [4, 0],
          [-2, -46],
          [6, -94],
        ],
        'leaf',
        7,
      ),
      at(0, -26, k.leaf(42, 24, 'leaf'), { rotate: -58 }),
      at(0, -46, k.leaf(44, 25, 'leaf'), { rotate: 56 }),
      [
        [-4, -64, -60],
        [9, -34, 60],
      ].map(([x, y, turn]) => at(x!, y!, k.body(k.petal(9, 7), 'moss', { line: 2 }), { rotate: turn! })),
      at(6, -104, [
        [-44, 0, 44].map((turn) => at(0, 14, k.leaf(32, 15, 'leaf'), { rotate: turn * 1.7 })),
        k.rose(29),
      ]),
      at(0, -8, k.bow(40, 'gold')),
    ],
    { rotate: 6 },
  ),
);

/**
 * Fakes a solid side by stacking flattened hearts 4 units apart. A lift of 22 rounds to 6 layers,
 * from 0 up to -20, and whoever adds a lid or lining must place it at that last offset with the
 * same 0.62 squash. A lift under 2 leaves no layers, just the outline.
 */
const heartBox = (lift: number, paint: k.Paint, scale = 1) =>
  k.art(
    k.times(Math.round(lift / 4), (index) =>
      at(0, -index * 4, k.flat(k.heart(0, 0, 60), paint, index ? 'dark' : 'line'), {
        scale: [scale, 0.62 * scale],
      }),
    ),
    at(0, 0, k.stroke(k.heart(0, 0, 60), paint, 5), { scale: [scale, 0.62 * scale] }),
  );
/**
 * Filling repeats every three pieces and icing every two, so the looks repeat after six: piece 6
 * matches piece 0.
 */
const chocolate = (index: number) => {
  const paint = (['umber', 'timber', 'clay'] as const)[index % 3]!;
  return k.art(
    k.cylinder(11, 6, 'gold', { top: 12.5, line: 2.2 }),
    at(0, -6, k.dome(9.6, 10, paint)),
    k.stroke(
      k.curve([
        [-6, -11],
        [0, -8],
        [6, -12],
      ]),
      index % 2 ? 'rose' : 'milk',
      2.4,
      'light',
    ),
  );
};
/**
 * The lining sits at -20, the top layer of a box with lift 22. Pieces are listed from the back row
 * to the front, with y rising from -34 to -2, so nearer ones overlap those behind; keep that order
 * when adding more.
 */
const chocolates = unit(
  shadow(0, 4, 78, 36),
  // The lid leans behind.
  at(
    26,
    -52,
    [
      k.body(k.heart(3, 4, 52), k.shade('red', -0.25)),
      k.body(k.heart(0, 0, 50), 'red'),
      k.stroke(k.heart(0, 0, 41), 'gold', 3, 'base'),
      k.stroke(k.line([-44, -26], [36, 26]), 'gold', 11),
      k.stroke(k.line([-44, -26], [36, 26]), 'gold', 7, 'base'),
      at(-6, -2, k.bow(38, 'gold')),
    ],
    { rotate: 16 },
  ),
  at(-8, -6, [
    heartBox(22, 'red'),
    at(0, -20, [k.body(k.heart(0, 0, 60), 'red'), k.body(k.heart(0, 0, 51), blush, { line: 2.6 })], {
      scale: [1, 0.62],
    }),
    [
      [-28, -34],
      [26, -34],
      [-1, -27],
      [-40, -22],
      [38, -22],
      [-16, -15],
      [18, -14],
      [0, -2],
    ].map(([x, y], index) => at(x!, y!, chocolate(index))),
  ]),
);

/**
 * The sheet stands on y 0 with a foot 0.28 of w on each side and flares to the full w at height h.
 * The zigzag peaks go 14 percent above h, so a sheet of 82 reaches about 93.5.
 */
const paper = (w: number, h: number, paint: k.Paint) =>
  k.art(
    k.body(
      k.poly(
        [
          [-w, -h],
          [-w * 0.5, -h * 1.14],
          [0, -h * 0.98],
          [w * 0.5, -h * 1.14],
          [w, -h],
          [w * 0.28, 0],
          [-w * 0.28, 0],
        ],
        5,
      ),
      paint,
      {
        on: k.flat(
          k.poly([
            [w * 0.1, -h * 1.2],
            [w * 1.2, -h * 1.2],
            [w * 0.4, 4],
            [w * 0.1, 4],
          ]),
          paint,
          'dark',
          0.5,
        ),
      },
    ),
  );
/**
 * The flowers are sandwiched between the back sheet and the front wrap, which hides their missing
 * stems. The wrap's foot is 17 wide on each side, enough to cover the sheet's 14.56. Its seven
 * corner radii pair up with its seven points.
 */
const bouquet = unit(
  shadow(0, 2, 58, 24),
  [-58, -30, 30, 58].map((turn) => at(0, -66, k.leaf(72, 36, 'leaf'), { rotate: turn })),
  paper(52, 82, 'milk'),
  [
    [-26, -122],
    [8, -130],
    [36, -114],
    [-44, -96],
    [-10, -104],
    [22, -98],
    [48, -88],
    [-28, -78],
    [4, -80],
    [30, -74],
  ].map(([x, y], index) => at(x!, y!, k.rose(19, index % 3 === 1 ? 'rose' : 'red'))),
  [
    [-50, -112],
    [48, -126],
    [-8, -146],
  ].map(([x, y]) => at(x!, y!, k.blossom(9, 'milk'))),
  k.body(
    k.poly(
      [
        [-52, -76],
        [-20, -62],
        [0, -56],
        [20, -62],
        [52, -76],
        [17, 0],
        [-17, 0],
      ],
      [4, 8, 8, 8, 4, 5, 5],
    ),
    'rose',
    {
      on: k.flat(
        k.poly([
          [0, -60],
          [60, -90],
          [20, 6],
          [4, 6],
        ]),
        'rose',
        'dark',
        0.45,
      ),
    },
  ),
  at(0, -26, k.bow(58, 'gold')),
);

/**
 * The heart is drawn after the body but before the arms, so the arms close over it in a hug. Limbs
 * are written once and mirrored by side.
 */
const teddy = unit(
  shadow(0, 3, 68, 30),
  [-1, 1].map((side) => k.body(k.ellipse(side * 40, -16, 21, 17), 'wood')),
  k.critter(156, 'wood', { ears: 'round', belly: 'straw', tail: false }),
  [-1, 1].map((side) => [
    k.body(k.ellipse(side * 44, -15, 18, 18), 'wood'),
    k.flat(k.ellipse(side * 46, -14, 10, 11), 'straw'),
  ]),
  at(0, -40, k.loveHeart(33)),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 42, -58],
        [side * 38, -44],
        [side * 25, -39],
      ],
      'wood',
      17,
    ),
  ),
  at(34, -134, k.bow(44, 'rose'), { rotate: 24 }),
);

/**
 * The string always starts at (0, -44), so several balloons meet in one knot. For a balloon at
 * (-34, -158) of size 24 it bends near (-13.6, -101) and ends at -138.8, where the heart then
 * covers it.
 */
const heartBalloon = (x: number, y: number, r: number, paint: k.Paint) =>
  k.art(
    k.stroke(
      k.curve([
        [0, -44],
        [x * 0.4, (y - 44) * 0.5],
        [x, y + r * 0.8],
      ]),
      'ink',
      2.2,
      'base',
      0.7,
    ),
    at(x, y, k.loveHeart(r, paint)),
  );
/**
 * The gift follows the balloons so that it stands in front of the strings' shared knot.
 */
const balloons = unit(
  shadow(0, 2, 52, 24),
  heartBalloon(-34, -158, 24, 'rose'),
  heartBalloon(36, -164, 25, 'red'),
  heartBalloon(0, -182, 26, 'pink'),
  heartBalloon(-54, -116, 24, 'red'),
  heartBalloon(54, -118, 25, 'rose'),
  heartBalloon(0, -128, 29, 'red'),
  k.gift(0.44, 'milk', 'red', 34),
  [-1, 1].map((side) => at(side * 40, 10, k.rose(11, side > 0 ? 'rose' : 'red', true))),
);

/** Outline of a heart as points, for garlands. */
const heartWay = (r: number, count: number): k.Point[] =>
  Array.from({ length: count }, (_, index) => {
    // Dividing by count rather than count - 1 leaves out the closing point, which would otherwise
    // put two roses on the same spot.
    const t = (index / count) * Math.PI * 2;
    // Starts at the notch and ends its half turn at the tip. With r 80 the notch is at y -25.8 and
    // the tip at 87.7, so the shape reaches a little below r.
    return [
      r * 0.98 * Math.sin(t) ** 3,
      (-r * (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t))) / 15.5,
    ];
  });
/**
 * Leaves take the odd points of an outline with twice as many steps, which fall between the roses,
 * as the even points are the roses' own places. Skipped points yield false instead of art. A count
 * divisible by three keeps equal colours apart where the ring closes.
 */
const roseHeart = (r: number, count: number, size: number) =>
  k.art(
    k.tube(k.blob(heartWay(r, 40)), 'leaf', size * 0.9),
    heartWay(r, count * 2).map(
      ([x, y], index) =>
        index % 2 === 1 && at(x, y, k.leaf(size * 1.5, size * 0.8, 'leaf'), { rotate: index * 53 }),
    ),
    heartWay(r, count).map(([x, y], index) =>
      at(x, y, k.rose(size, (['red', 'rose', 'pink'] as const)[index % 3]!)),
    ),
  );
/**
 * The wreath is drawn last to hide the tops of the ropes. They start at y -62, close to the
 * outline, which passes about y -59 at x 25; resizing the wreath means moving them too.
 */
const heartSwing = unit(
  shadow(0, 4, 78, 34),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 22, -22],
        [side * 50, 4],
      ],
      'timber',
      10,
    ),
  ),
  at(0, -98, [
    [-25, 25].map((x) => [
      k.stroke(k.line([x, -62], [x * 1.08, 36]), 'gold', 6),
      k.stroke(k.line([x, -62], [x * 1.08, 36]), 'gold', 3, 'light'),
    ]),
    k.body(k.rect(-35, 32, 70, 12, 5), 'wood'),
    k.body(k.rect(-30, 18, 60, 17, 8), 'red'),
    at(-15, 20, k.bird(40, 'milk', 'rose'), { flip: true }),
    at(15, 20, k.bird(40, 'rose', 'milk')),
    at(0, -22, k.loveHeart(11)),
    roseHeart(80, 18, 13),
  ]),
  at(-56, 8, k.grass(22)),
  at(56, 8, k.grass(22)),
);

/**
 * Runs up the left leg, over the top and down the right leg. Count must be at least 2, or the
 * division below gives NaN.
 */
const archWay = (r: number, foot: number, count: number): k.Point[] =>
  Array.from({ length: count }, (_, index) => {
    // A quarter of the points goes to each leg and half to the curve, whatever their lengths. With
    // 17 points, r 60 and foot 100, point 4 is the left shoulder at (-60, -100) and point 8 the
    // crown at about (0, -151.6).
    const part = index / (count - 1);
    if (part < 0.25) return [-r, -foot * part * 4];
    if (part > 0.75) return [r, -foot * (1 - part) * 4];
    const angle = ((part - 0.25) / 0.5) * Math.PI;
    return [-Math.cos(angle) * r, -foot - Math.sin(angle) * r * 0.86];
  });
/**
 * Foliage gets 1.4 times as many points as the roses, 24 for 17, so the two do not line up and
 * gaps are filled. Remainders nudge each rose by up to 4 sideways and 3 up or down. The paint list
 * must not be empty.
 */
const bloomingArch = (r: number, foot: number, count: number, size: number, paints: k.Paint[]) =>
  k.art(
    archWay(r, foot, Math.round(count * 1.4)).map(([x, y], index) =>
      at(x, y, k.foliage(size * 1.1, size, k.shade('leaf', (index % 3) * 0.07 - 0.1), { lumps: 6 })),
    ),
    archWay(r, foot, count).map(([x, y], index) =>
      at(
        x + ((index * 7) % 5) * 2 - 4,
        y + ((index * 5) % 3) * 3 - 3,
        k.rose(size * (index % 2 ? 0.72 : 0.88), paints[index % paints.length]!),
      ),
    ),
  );
/**
 * A smaller arch behind the bench and a larger one in front give the depth, so the bench must stay
 * between them. Red is listed twice to make it every second rose of the front arch.
 */
const arbour = unit(
  shadow(0, 0, 88, 46),
  k.body(k.ellipse(0, 4, 78, 38), 'grass', { depth: 3 }),
  k.body(k.ellipse(0, 12, 30, 22), 'sand', { line: 2.6, depth: 2 }),
  at(6, -22, bloomingArch(46, 94, 13, 15, ['rose', 'pink'])),
  // A bench for two.
  at(0, -10, [
    k.body(k.rect(-34, -66, 68, 34, 12), 'milk', {
      on: [-20, -7, 7, 20].map((x) => k.stroke(k.line([x, -70], [x, -30]), 'milk', 3, 'dark')),
    }),
    [-28, 28].map((x) =>
      k.tube(
        [
          [x, -26],
          [x, 0],
        ],
        'milk',
        6,
      ),
    ),
    k.body(k.rect(-38, -34, 76, 12, 5), 'milk'),
    at(0, -46, k.loveHeart(14)),
  ]),
  at(0, 10, bloomingArch(60, 100, 17, 18, ['red', 'rose', 'red', 'pink'])),
  at(0, -152, k.loveHeart(22, 'red')),
);

/**
 * Height is the full height, both gold ends included: 126 leaves a shaft of 126 - 14 = 112 between
 * two ends of 7.
 */
const pillar = (height: number) =>
  k.art(
    k.cylinder(10, 7, 'gold', { line: 2.6 }),
    at(0, -7, k.cylinder(6.6, height - 14, 'milk', { line: 2.8 })),
    [0.2, 0.42, 0.64, 0.86].map((part, index) =>
      at(index % 2 ? 5 : -5, -height * part, k.rose(6.4, index % 2 ? 'rose' : 'red')),
    ),
    at(0, -height + 7, k.cylinder(10, 7, 'gold', { line: 2.6 })),
  );
/**
 * The floor offset of -19 is the sum of the two steps, 9 and 10. Hearts on the upper step drop
 * towards the middle, from about 10.3 at the ends to 30, to follow its round front. The roof sits
 * at -122 on pillars of 126, so their tops are tucked into it.
 */
const pavilion = unit(
  k.glow(0, -130, 122, 'rose', 0.7),
  shadow(0, 6, 96, 50),
  k.cylinder(86, 9, 'rose'),
  at(
    0,
    -9,
    k.cylinder(76, 10, 'milk', {
      on: k.times(11, (index) =>
        k.flat(k.heart((index - 5) * 15, 30 - Math.abs(index - 5) ** 1.6 * 1.5, 4.6), 'red'),
      ),
    }),
  ),
  at(0, -19, [
    k.body(k.ellipse(0, 0, 60, 33), blush, { line: 2.6 }),
    k.colonnade(4, 62, pillar(126), [
      k.cylinder(26, 9, 'gold'),
      at(0, -9, [
        k.glow(0, -22, 50, 'lemon', 0.8),
        at(-16, 3, k.bird(46, 'milk', 'rose'), { flip: true }),
        at(16, 3, k.bird(46, 'rose', 'milk')),
      ]),
    ]),
    at(0, -122, [
      k.cylinder(74, 9, 'gold'),
      at(
        0,
        -10,
        k.dome(
          67,
          54,
          'red',
          [-0.62, -0.2, 0.24, 0.66].map((part) =>
            k.stroke(
              k.curve([
                [71 * part * 1.1, 44],
                [71 * part * 1.14, -26],
                [0, -66],
              ]),
              'rose',
              4,
              'base',
              0.9,
            ),
          ),
        ),
      ),
      k.times(9, (index) => {
        // Nine roses over eight steps place one at each end of the front rim and one in the
        // middle.
        const angle = (index / 8) * Math.PI;
        return at(
          -Math.cos(angle) * 76,
          Math.sin(angle) * 76 * k.FLAT - 2,
          k.rose(12, index % 2 ? 'rose' : 'pink', true),
        );
      }),
      at(0, -62, [
        k.cylinder(9, 8, 'gold', { line: 2.8 }),
        k.glow(0, -32, 48, 'lemon', 0.7),
        at(0, -34, k.loveHeart(26)),
      ]),
    ]),
  ]),
  at(0, -130, k.glints(98, 88, 6)),
);

/**
 * The pavilion is scaled down here as a finished unit, which leaves its inner measurements
 * untouched.
 */
export const sets = [
  k.family('season1', [
    paperHeart,
    letter,
    redRose,
    chocolates,
    bouquet,
    teddy,
    balloons,
    heartSwing,
    arbour,
    k.scaled(0.88, pavilion),
  ]),
];
