/*
 * Builds ten ice cream drawings out of kit shapes and exports them as one family. Helpers such as
 * the cherry, the dripping icing and the big cone return art around their own origin, which the
 * units then position with `at`. Heights are negative, because y grows downwards and a drawing's
 * foot lies near y 0. Parts are layered in list order, later ones over earlier ones, so reordering
 * arguments changes what hides what. The drawings are made while the module loads, so a helper has
 * to be declared above the units that call it.
 */
import * as k from '../../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Everything scales from r. The stem comes first so that the fruit covers its lower end. Its width
 * is 0.28 of r but never under 2.4: a cherry of 12 gets 3.36, while one of 8 would get 2.24 and is
 * held at 2.4.
 */
const cherry = (r = 9) =>
  k.art(
    k.stroke(
      k.curve([
        [0, -r * 0.6],
        [r * 0.2, -r * 1.6],
        [r, -r * 2.2],
      ]),
      'leaf',
      Math.max(2.4, r * 0.28),
    ),
    k.fruit(r, 'red', false),
  );

/**
 * The cherry is drawn after the block and slightly transparent, so it seems frozen inside, and the
 * two shines come later still to lie over it. The block is 0.46 wide and deep, which puts its
 * visible faces at 0.23; each shine keeps one coordinate at 0.23 to stay on its face, so both must
 * move if w or d changes.
 */
const iceCube = unit(
  k.body(k.ellipse(0, 4, 46, 19), 'water', { depth: 2 }),
  k.box({ w: 0.46, d: 0.46, h: 42 }, 'ice', { round: 9 }),
  at(0, -22, cherry(12), { opacity: 0.8 }),
  k.flat(
    k.poly([iso(-0.18, 0.23, 36), iso(-0.04, 0.23, 36), iso(-0.1, 0.23, 8), iso(-0.18, 0.23, 8)], 4),
    'milk',
    'shine',
    0.85,
  ),
  k.flat(
    k.poly([iso(0.23, 0.14, 34), iso(0.23, 0.08, 34), iso(0.23, 0.1, 18), iso(0.23, 0.14, 18)], 2),
    'milk',
    'shine',
    0.6,
  ),
  at(22, -60, k.sparkle(14, 'milk')),
);

/**
 * The cream and pink bands are 80 wide on a body of 56 and count on `on` to keep them within its
 * outline. They overlap by one unit, from -43 to -42, so that no mint line shows between them. The
 * shadow stays outside the tilted group and therefore lies flat.
 */
const lolly = unit(
  shadow(0, 2, 38, 16),
  at(
    0,
    0,
    [
      k.body(k.rect(-7, -36, 14, 38, 6), 'straw', { line: 3 }),
      k.body(
        k.poly(
          [
            [-28, -24],
            [-28, -82],
            [-14, -102],
            [14, -102],
            [28, -82],
            [28, -24],
          ],
          [10, 18, 16, 16, 18, 10],
        ),
        'mint',
        {
          on: [k.flat(k.rect(-40, -66, 80, 24), 'cream'), k.flat(k.rect(-40, -43, 80, 30), 'pink')],
        },
      ),
      [-10, 10].map((x) => k.stroke(k.line([x, -84], [x, -40]), 'milk', 5, 'shine', 0.5)),
    ],
    { rotate: 9 },
  ),
);

/**
 * The two legs are one shape mirrored by side, leaning inwards as they rise: at width 27 they go
 * from 18.9 off the middle to 16.74.
 */
const wire = (width: number) =>
  k.art(
    k.cylinder(width, 7, 'silver', { line: 3 }),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * width * 0.7, -5],
          [side * width * 0.62, -34],
        ],
        'silver',
        4.4,
        2.4,
      ),
    ),
  );
/**
 * The stand is split around the cone: base and legs are drawn before it, the front of the holding
 * ring after it. The ring ends at 17 either side at y -41, where the wafer is about 25 * 37 / 60 =
 * 15.4 wide on each side, so it just clears the cone. Reshaping the wafer means fitting the ring
 * again.
 */
const cone = unit(
  shadow(0, 2, 42, 18),
  wire(27),
  at(0, -8, [
    k.body(
      k.poly(
        [
          [-25, -56],
          [25, -56],
          [0, 4],
        ],
        [5, 5, 7],
      ),
      'honey',
      { on: k.waffle('honey', 70, 64, 13) },
    ),
    at(0, -56, [
      k.scoop(31, 'pink', 'umber'),
      at(10, -60, k.body(k.rect(-5, -24, 10, 30, 2), 'honey', { line: 2.6 }), { rotate: 24 }),
      at(-6, -62, cherry(10)),
    ]),
  ]),
  k.tube(
    [
      [-17, -41],
      [0, -35],
      [17, -41],
    ],
    'silver',
    5,
    2.4,
  ),
);

/**
 * Scoops and wafer come before the glass bowl, which hides their lower parts and makes them sit in
 * it. The bowl's bottom is at -26 while the stem reaches up to -30, so the joint is covered. The
 * three ice cream bands overlap by one unit each to leave no gaps.
 */
const sundae = unit(
  shadow(0, 2, 46, 19),
  k.body(
    k.blob(
      [
        [-28, 0],
        [-8, -12],
        [8, -12],
        [28, 0],
        [0, 9],
      ],
      0.8,
    ),
    'ice',
  ),
  k.body(k.rect(-6, -30, 12, 22, 3), 'ice', { line: 2.8 }),
  at(0, -26, [
    at(
      24,
      -74,
      k.body(k.rect(-6, -44, 12, 50, 3), 'honey', { line: 2.6, on: k.waffle('honey', 20, 60, 8) }),
      { rotate: 22 },
    ),
    at(-26, -52, k.scoop(24, 'mint')),
    at(26, -52, k.scoop(24, 'pink')),
    at(0, -62, k.scoop(27, 'cream', 'umber')),
    at(0, -112, cherry(11)),
    k.body(k.path('M-42 -62C-42 -20 -20 0 0 0C20 0 42 -20 42 -62C20 -50 -20 -50 -42 -62Z'), 'ice', {
      on: [
        k.flat(k.rect(-60, -42, 120, 18), 'pink'),
        k.flat(k.rect(-60, -25, 120, 14), 'cream'),
        k.flat(k.rect(-60, -12, 120, 20), 'mint'),
      ],
    }),
    k.highlight(
      [
        [-32, -46],
        [-26, -22],
      ],
      6,
    ),
  ]),
);

/**
 * Spreads items from left to right along the front half of a flattened circle; the back half gets
 * none. `make` receives the index so that items can differ.
 */
const rimOf = (count: number, r: number, make: (index: number) => k.Art) =>
  k.times(count, (index) => {
    // The half step keeps items away from both ends of the arc. With a count of 5 the angles are
    // 18, 54, 90, 126 and 162 degrees.
    const angle = ((index + 0.5) / count) * Math.PI;
    return at(-Math.cos(angle) * r, Math.sin(angle) * r * k.FLAT, make(index));
  });
/**
 * Icing that covers a round top and runs down its front. Pass the radius of the cylinder below and
 * its height as a negative y, as in a cylinder of 64 by 34 followed by drips(64, -34).
 */
const drips = (r: number, y: number, paint: k.Paint) => {
  const count = 9;
  // Maps 0 to 1 onto the front rim, from the far left through the nearest point to the far right.
  const edge = (part: number): k.Point => [
    -Math.cos(part * Math.PI) * r,
    y + Math.sin(part * Math.PI) * r * k.FLAT,
  ];
  // Each segment starts where the previous one ended, so the strings only work joined in order
  // after the opening move to edge(0).
  const text = Array.from({ length: count }, (_, index) => {
    const [a, b] = [edge(index / count), edge((index + 1) / count)];
    // The list holds one length per drip. Raising count without adding lengths would yield
    // undefined here and put NaN into the path.
    const fall = [13, 22, 11, 18, 26, 12, 20, 11, 15][index]!;
    // Both control points hang straight below the segment's ends, so a drip reaches three quarters
    // of its fall: 26 gives 19.5 below the rim line.
    return `C${a[0]} ${a[1] + fall} ${b[0]} ${b[1] + fall} ${b[0]} ${b[1]}`;
  }).join('');
  // The last curve closes the shape round the back of the top. Its control points are 0.76 of r
  // up, so it rises 0.57 of r at the middle.
  return k.art(
    k.body(
      k.path(`M${edge(0)[0]} ${edge(0)[1]}${text}C${r} ${y - r * 0.76} ${-r} ${y - r * 0.76} ${-r} ${y}Z`),
      paint,
      { line: 3 },
    ),
  );
};
/**
 * Each nested `at` lifts the next tier, so its offset must follow the height of the one below: 6
 * for the plate, then 38 for a cake 34 tall with its icing. The ring of scoops uses radius 53,
 * between the upper tier's 42 and the lower one's 64, and so rests on the ledge.
 */
const iceCreamCake = unit(
  shadow(0, 4, 82, 38),
  k.cylinder(76, 6, 'silver'),
  at(0, -6, [
    k.cylinder(64, 34, 'pink', { on: k.flat(k.path('M-70 -6C-40 34 40 34 70 -6L70 60L-70 60Z'), 'honey') }),
    drips(64, -34, 'cream'),
    at(0, -38, [
      k.cylinder(42, 26, 'mint'),
      drips(42, -26, 'umber'),
      rimOf(5, 53, (index) => at(0, 0, k.scoop(9, (['pink', 'cream', 'mint'] as const)[index % 3]!))),
      at(0, -24, [
        at(-16, -2, k.scoop(15, 'cream')),
        at(17, -2, k.scoop(15, 'pink')),
        at(0, 6, k.scoop(16, 'mint')),
        at(
          4,
          -50,
          at(
            0,
            0,
            k.body(
              k.poly(
                [
                  [-14, 28],
                  [14, 28],
                  [0, -16],
                ],
                3,
              ),
              'honey',
              { on: at(0, 30, k.waffle('honey', 40, 50, 9)) },
            ),
            { rotate: 14 },
          ),
        ),
        at(-14, -34, cherry(8)),
      ]),
    ]),
  ]),
);

/**
 * Matched by index with the seven positions and seven sizes in the tower, so the three lists have
 * to keep the same length.
 */
const towerPaints = ['pink', 'mint', 'cream', 'coral', 'umber', 'lilac', 'lemon'] as const;
/**
 * The bowl's inside is drawn after its outer wall and before the scoops, which then rise out of
 * it. Dots at the sides sit higher than the middle one, at -29.2 against -24, to follow the curve.
 * Only scoops 2 and 5 get a topping.
 */
const iceCreamTower = unit(
  shadow(0, 2, 62, 27),
  k.body(k.path('M-50 -52C-46 -14 -30 4 0 4C30 4 46 -14 50 -52Z'), 'pink', {
    gloss: true,
    on: [-26, 0, 26].map((x) => k.flat(k.circle(x, -24 + Math.abs(x) * -0.2, 7), 'milk')),
  }),
  k.body(k.ellipse(0, -52, 50, 17), k.shade('pink', 0.3), { line: 3 }),
  [
    [-27, -48],
    [27, -48],
    [0, -40],
    [-16, -80],
    [17, -80],
    [0, -112],
    [3, -140],
  ].map(([x, y], index) =>
    at(
      x!,
      y!,
      k.scoop(
        [25, 25, 26, 22, 22, 19, 14][index]!,
        towerPaints[index]!,
        index === 2 ? 'umber' : index === 5 ? 'pink' : undefined,
      ),
    ),
  ),
  at(4, -172, cherry(9)),
  at(-34, -92, k.body(k.rect(-5, -42, 10, 46, 3), 'honey', { line: 2.6, on: k.waffle('honey', 20, 60, 8) }), {
    rotate: -26,
  }),
  at(
    38,
    -94,
    [
      k.tube(
        [
          [0, 6],
          [0, -36],
        ],
        'wood',
        3.4,
        2,
      ),
      at(0, -34, k.canvasRoof(19, 15, 'coral', 'milk', 5, 3)),
    ],
    { rotate: 24 },
  ),
);

/**
 * The tip is at the origin, so callers place the cone by its point. One paint gives a single scoop
 * of 0.36 of size; two or more give three scoops of 0.24, with cream standing in for a missing
 * third and any beyond the third ignored. The list must not be empty, since its first entry is
 * used unchecked.
 */
const bigCone = (size: number, paints: k.Paint[] = ['pink']) =>
  k.art(
    k.body(
      k.poly(
        [
          [-size * 0.3, -size * 0.62],
          [size * 0.3, -size * 0.62],
          [0, 0],
        ],
        [4, 4, 5],
      ),
      'honey',
      { on: k.waffle('honey', size, size * 0.7, size * 0.15) },
    ),
    at(
      0,
      -size * 0.62,
      paints.length > 1
        ? [
            at(-size * 0.17, 0, k.scoop(size * 0.24, paints[0]!)),
            at(size * 0.17, 0, k.scoop(size * 0.24, paints[1]!)),
            at(0, -size * 0.24, k.scoop(size * 0.24, paints[2] ?? 'cream')),
          ]
        : k.scoop(size * 0.36, paints[0]!),
    ),
  );
/**
 * The pole is drawn first, so the cart hides its foot: it starts at 60, while the box ends at 22 +
 * 48 = 70. The awning begins at 122 and is 46 high, which meets the pole's top at 168. Moving the
 * pole means changing -0.24 in all four places.
 */
const iceCart = unit(
  shadow(0, 2, 86, 46),
  k.tube([iso(-0.24, 0, 60), iso(-0.24, 0, 168)], 'silver', 6),
  k.axled(
    { w: 0.7, d: 0.46 },
    [
      k.box({ w: 0.72, d: 0.46, h: 48, z: 22 }, 'mint', {
        round: 6,
        left: [
          k.flat(k.rect(-60, -11, 120, 11), 'pink'),
          at(14, -13, bigCone(34, ['pink'])),
          k.flat(k.rect(-32, -36, 26, 16, 5), 'cream'),
        ],
        right: [k.flat(k.rect(-60, -11, 120, 11), 'pink'), at(0, -26, k.loveHeart(9, 'pink'))],
      }),
      at(
        ...iso(0.16, 0, 72),
        [
          [-0.13, 'pink'],
          [0.02, 'cream'],
          [0.17, 'coral'],
        ].map(([u, paint]) =>
          at(...iso(u as number, 0), [
            k.cylinder(10, 4, 'silver', { line: 2.4 }),
            at(0, -5, k.scoop(9, paint as k.Paint)),
          ]),
        ),
      ),
      k.tube(
        [iso(-0.36, 0.2, 62), iso(-0.56, 0.2, 72), iso(-0.56, -0.2, 72), iso(-0.36, -0.2, 62)],
        'silver',
        5,
      ),
    ],
    { r: 20, wheels: 'pink' },
  ),
  at(...iso(-0.24, 0, 122), k.canvasRoof(72, 46, 'pink', 'milk', 9, 10)),
  at(...iso(-0.24, 0, 172), k.body(k.circle(0, 0, 6), 'gold', { line: 2.6 })),
);

/**
 * The counter is listed after the figure so that it hides the feet and the seller appears to stand
 * inside.
 */
const kiosk = unit(
  shadow(0, 6, 84, 44),
  k.cylinder(76, 8, 'mint'),
  at(0, -8, [
    // The booth is a waffle cup, its roof the ice cream.
    k.cylinder(50, 104, 'honey', { top: 60, on: at(0, 34, k.waffle('honey', 170, 160, 20)) }),
    at(0, 22, [
      k.body(
        k.poly(
          [
            [-36, -92],
            [36, -92],
            [34, -46],
            [-34, -46],
          ],
          6,
        ),
        'umber',
        { on: k.glow(0, -66, 40, 'lemon', 1) },
      ),
      at(
        0,
        -46,
        k.figure(72, { dress: 'pink', hat: k.hats.chef(16), holds: at(0, 0, k.iceCream(28, ['mint'])) }),
        { scale: 0.78 },
      ),
      k.body(k.rect(-42, -50, 84, 12, 5), 'pink'),
      at(0, -22, k.loveHeart(12, 'pink')),
    ]),
    at(0, -106, [
      k.canvasRoof(65, 20, 'pink', 'milk', 11, 8),
      at(0, -10, k.softServe(54, 78, 'cream', 4)),
      [
        [-34, -26],
        [-10, -20],
        [20, -24],
        [38, -30],
        [-16, -42],
        [14, -42],
      ].map(([x, y], index) =>
        at(
          x!,
          y!,
          k.body(k.rect(-2.6, -7, 5.2, 14, 2.4), (['pink', 'mint', 'coral', 'water'] as const)[index % 4]!, {
            line: 2,
          }),
          { rotate: index * 50 },
        ),
      ),
      at(2, -96, cherry(12)),
    ]),
  ]),
  at(-66, 14, k.bush(30, 24)),
  at(66, 14, k.bush(30, 24)),
);

/**
 * The serving shelf follows the window and covers the bottoms of the scoops, which stand at its
 * lower edge.
 */
const van = unit(
  shadow(0, 2, 106, 54),
  k.motorVan(
    { w: 0.98, d: 0.52, h: 64 },
    {
      paint: 'cream',
      lower: 'pink',
      roof: 'mint',
      rise: 18,
      left: [
        k.body(k.rect(-34, -57, 54, 30, 3), 'umber', {
          line: 3,
          on: [
            k.glow(-6, -40, 36, 'lemon', 1),
            at(-20, -27, k.scoop(7, 'mint')),
            at(-5, -27, k.scoop(7, 'pink')),
            at(10, -27, k.scoop(7, 'cream')),
          ],
        }),
        k.body(k.rect(-38, -31, 62, 7, 3), 'milk', { line: 2.6 }),
        k.body(k.rect(28, -56, 15, 24, 4), 'sky', { line: 3 }),
        at(
          -7,
          -14,
          [-16, 0, 16].map((x, index) =>
            at(x, 0, k.flat(k.circle(0, 0, 4), (['lemon', 'milk', 'mint'] as const)[index]!)),
          ),
        ),
      ],
      front: [
        k.body(k.rect(-21, -58, 42, 25, 6), 'sky', {
          line: 3,
          on: k.flat(
            k.poly([
              [-20, -58],
              [-2, -58],
              [-14, -32],
              [-20, -32],
            ]),
            'milk',
            'shine',
            0.7,
          ),
        }),
        k.body(k.circle(0, -16, 7), 'mint', { line: 2.4 }),
      ],
    },
  ),
  k.canopy({ u: -0.07, v: 0.3, w: 0.5, d: 0.14, h: 68 }, 'mint', 'milk', 10, 0.05),
  at(...iso(-0.1, -0.04, 92), [
    k.cylinder(17, 6, 'pink', { line: 2.8 }),
    at(0, -4, bigCone(78, ['pink', 'cream', 'mint'])),
  ]),
);

/**
 * The glow goes first and the glints last, so the light lies behind the house and the sparkle in
 * front. Sprinkles repeat four paints and turn 47 degrees further each time, which looks scattered
 * yet is the same on every load.
 */
const parlour = unit(
  k.glow(0, -110, 124, 'rose', 0.6),
  shadow({ w: 0.98, d: 0.86 }),
  k.box({ w: 0.98, d: 0.86, h: 8 }, 'cream'),
  at(0, -8, [
    k.box({ w: 0.84, d: 0.72, h: 92 }, 'mint', {
      left: [
        k.times(5, (index) => k.flat(k.rect(-42 + index * 17.6, -100, 8.4, 100), 'milk', 'light', 0.55)),
        k.flat(k.rect(-50, -10, 100, 10), 'pink'),
        at(-20, 0, k.door(25, 42, 'pink', 'milk')),
        at(18, -15, k.window(32, 27, { round: false, frame: 'milk' })),
        [-22, 18].map((x) => at(x, -60, k.window(18, 22, { frame: 'milk' }))),
      ],
      right: [
        k.flat(k.rect(-50, -10, 100, 10), 'pink'),
        at(0, -15, k.window(42, 27, { round: false, frame: 'milk' })),
        [-16, 16].map((x) => at(x, -60, k.window(18, 22, { frame: 'milk' }))),
      ],
    }),
    k.canopy({ u: 0, v: 0.4, w: 0.76, d: 0.1, h: 44 }, 'pink', 'milk', 12, 0.06),
    // Pink icing runs over the edge of the roof.
    k.body(
      k.path(
        (() => {
          // Splits the edge from a to b into as many equal parts as there are falls and hangs one
          // drip from each. It emits no move command, so the pen must already be at a.
          const drip = (a: k.Point, b: k.Point, falls: number[]) =>
            falls
              .map((fall, index) => {
                const place = (part: number): k.Point => [
                  a[0] + (b[0] - a[0]) * part,
                  a[1] + (b[1] - a[1]) * part,
                ];
                const [p, q] = [place(index / falls.length), place((index + 1) / falls.length)];
                return `C${p[0]} ${p[1] + fall} ${q[0]} ${q[1] + fall} ${q[0]} ${q[1]}`;
              })
              .join('');
          // Roof corners at the wall height of 92. They reach 0.46 and 0.4 where the walls end at
          // 0.42 and 0.36, so the icing overhangs by 0.04.
          const [l, f, r, b] = [
            iso(-0.46, 0.4, 92),
            iso(0.46, 0.4, 92),
            iso(0.46, -0.4, 92),
            iso(-0.46, -0.4, 92),
          ];
          // Only the two front edges drip. The first call ends at f, exactly where the second
          // begins, and the back edges are closed with two plain raised curves.
          return `M${l[0]} ${l[1]}${drip(l, f, [18, 30, 16, 26, 20, 14])}${drip(f, r, [24, 16, 30, 18, 22])}C${r[0]} ${r[1] - 26} ${r[0] - 20} ${r[1] - 28} ${b[0]} ${b[1] - 12}C${l[0] + 20} ${l[1] - 28} ${l[0]} ${l[1] - 26} ${l[0]} ${l[1]}Z`;
        })(),
      ),
      'pink',
      { depth: 7 },
    ),
    [
      [-40, -104],
      [-14, -92],
      [10, -82],
      [34, -96],
      [0, -118],
      [56, -108],
      [-58, -100],
    ].map(([x, y], index) =>
      at(
        x!,
        y!,
        k.body(k.rect(-2.8, -7, 5.6, 14, 2.6), (['lemon', 'mint', 'milk', 'water'] as const)[index % 4]!, {
          line: 2,
        }),
        { rotate: index * 47 },
      ),
    ),
    at(0, -102, [
      k.glow(0, -60, 70, 'lemon', 0.6),
      k.cylinder(24, 9, 'cream', { line: 3 }),
      at(0, -4, bigCone(106, ['mint', 'cream', 'coral'])),
      at(2, -126, cherry(9)),
    ]),
  ]),
  at(...iso(0.62, 0.16), [k.parasol(66, 30, 'mint', 'milk'), k.cylinder(11, 14, 'milk', { line: 2.6 })]),
  at(...iso(-0.3, 0.58), [k.pot(26, 18, 'pink'), at(0, -24, [k.foliage(14, 13), k.blossom(7, 'milk')])]),
  at(0, -140, k.glints(98, 96, 5)),
);

/**
 * Kiosk and parlour are shrunk here as a whole, so their own numbers remain in unscaled units.
 */
export const sets = [
  k.family('season6', [
    iceCube,
    lolly,
    cone,
    sundae,
    iceCreamCake,
    iceCreamTower,
    iceCart,
    k.scaled(0.86, kiosk),
    van,
    k.scaled(0.94, parlour),
  ]),
];
