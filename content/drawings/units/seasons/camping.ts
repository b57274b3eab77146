/*
 * Builds a family of ten camping drawings and exports it as `sets`. Each drawing is a constant
 * made by `unit` from nested `kit` calls while the module loads, so a helper such as `cabin` or
 * `paddle` has to stand above the drawings that call it. Flat parts use plain x and y with y
 * growing downwards, so heights are negative and the ground lies near y 0. Parts with depth go
 * through `iso(u, v, z)`, whose result is spread into `at`. Arguments are listed from back to
 * front, and moving one changes what covers what.
 */
import * as k from '../../kit.ts';

/**
 * These four are called in nearly every drawing and get short names, while the rest of the kit
 * stays behind `k`. The one `k.at` inside the canoe is this same function.
 */
const { at, iso, shadow, unit } = k;

/**
 * Shared by the sleeping bag and the tent. The tent's right slope passes this value through
 * `k.shade` again with -0.12, so a change here moves the front, the slope and the bag together.
 */
const canvas = k.shade('pine', 0.1);

/**
 * The rectangle is centred on 0, 0, so `at` places its middle and not a corner. For 30 by 25 it
 * spans -15 to 15 and -12.5 to 12.5. The honey patch is centred on the lower edge at y 12.5, and
 * the smaller umber one at y 14, so the darker tone sits closest to that edge.
 */
const toasted = (w: number, h: number) =>
  k.body(k.rect(-w / 2, -h / 2, w, h, h * 0.34), 'milk', {
    on: [
      k.flat(k.ellipse(w * 0.1, h * 0.5, w * 0.6, h * 0.3), 'honey', 'base', 0.8),
      k.flat(k.ellipse(w * 0.2, h * 0.56, w * 0.42, h * 0.2), 'umber', 'base', 0.7),
    ],
  });
/**
 * The marshmallow positions are worked out by hand from the stick, which runs from (-34, 0) to
 * (34, -70). At x -4 the stick is at y -30.9 and at x 19 at y -54.6, hence -31 and -55. Its slope
 * is about 46 degrees, close to the rotation of 44. If the stick moves, both have to follow. The
 * stones come last to cover its lower end.
 */
const marshmallow = unit(
  shadow(0, 2, 44, 19),
  k.glow(10, -46, 42, 'flame', 0.6),
  k.tube(
    [
      [-34, 0],
      [34, -70],
    ],
    'wood',
    6,
  ),
  at(-4, -31, toasted(30, 25), { rotate: 44 }),
  at(19, -55, toasted(30, 25), { rotate: 44 }),
  at(-30, 4, k.stone(30, 19)),
  at(-8, 7, k.stone(22, 14)),
);

/**
 * Steam comes before the mug so that the mug hides where it starts. The decoration is in the mug's
 * own coordinates: a band from y -14 to -6, a mountain outline standing on y -18, and three dots
 * above the peaks. The marshmallows lie outside the shifted group, so moving the mug leaves them
 * where they are.
 */
const campMug = unit(
  shadow(0, 2, 46, 19),
  at(-2, 0, [
    k.steam(40, 24, -64),
    k.mug(66, 'pine', 'umber', [
      k.flat(k.rect(-50, -14, 100, 8), 'milk'),
      k.flat(
        k.poly(
          [
            [-24, -18],
            [-10, -42],
            [-2, -30],
            [8, -48],
            [24, -18],
          ],
          2,
        ),
        'milk',
      ),
      [
        [-24, -48],
        [20, -52],
        [-6, -52],
      ].map(([x, y]) => k.flat(k.circle(x!, y!, 2.6), 'milk')),
    ]),
  ]),
  at(34, 6, k.marshmallows(26)),
);

/**
 * The handle is drawn first, so the body covers its ends. The glass, the flame and the bars share
 * an origin at y -20, and the glass reaches 50 above that, which is why the cap group starts at y
 * -70. The outer bars bulge with the glass: x 18 becomes 24.3 at half height, inside the glass
 * edge at 28, while the middle bar stays straight because 0 times 1.35 is 0.
 */
const campLantern = unit(
  k.glow(0, -56, 74, 'lemon', 0.7),
  shadow(0, 2, 40, 17),
  k.tube(
    [
      [-26, -78],
      [-34, -112],
      [0, -128],
      [34, -112],
      [26, -78],
    ],
    'silver',
    5,
  ),
  k.cylinder(30, 20, 'pine', { top: 25 }),
  at(0, -20, [
    k.body(
      k.blob(
        [
          [-21, 2],
          [-28, -24],
          [-19, -50],
          [19, -50],
          [28, -24],
          [21, 2],
        ],
        0.8,
      ),
      'lemon',
      { on: k.glow(0, -22, 26, 'milk', 1) },
    ),
    at(0, -4, k.flame(32)),
    [-18, 0, 18].map((x) =>
      k.tube(
        [
          [x, 4],
          [x * 1.35, -24],
          [x, -50],
        ],
        'iron',
        4,
        2.2,
      ),
    ),
  ]),
  at(0, -70, [
    k.cylinder(27, 8, 'pine', { line: 3 }),
    at(0, -8, k.dome(21, 17, 'pine')),
    at(0, -30, k.cylinder(8, 8, 'silver', { line: 2.6 })),
  ]),
);

/**
 * Outline of the bag on the ground plane, from the head end round the foot and back. `grow` pushes
 * the long sides and the foot outwards but leaves the head end at u -0.44, so a larger copy does
 * not creep over the pillow. With 0.02 the widest half-width goes from 0.22 to 0.24.
 */
const bagShape = (grow: number): k.Point[] => [
  iso(-0.44, 0.17 + grow, 4),
  iso(-0.44, -0.17 - grow, 4),
  iso(0.1, -0.22 - grow, 8),
  iso(0.42 + grow, -0.13, 6),
  iso(0.47 + grow, 0, 4),
  iso(0.42 + grow, 0.13, 2),
  iso(0.1, 0.22 + grow, 4),
];
/**
 * The layers run mat, pillow, head, flame lining, then the canvas cover, so the head looks tucked
 * in. The cover reuses the lining's outline but is shrunk and shifted: together with its `at`, a
 * point at 0, 0 lands on (16, -10), while the lining has it at (0, -2). That offset leaves a flame
 * rim showing at the head end. Each quilting seam is a dark stroke plus a lighter one 0.02 lower
 * in u.
 */
const sleepingBag = unit(
  shadow(0, 4, 92, 46),
  at(0, 6, k.body(k.poly([iso(-0.48, 0.26), iso(-0.48, -0.26), iso(0.5, -0.26), iso(0.5, 0.26)], 8), 'sky')),
  at(
    ...iso(-0.38, 0, 12),
    k.body(
      k.blob([
        [-30, 4],
        [-20, -18],
        [12, -26],
        [36, -10],
        [24, 12],
        [-6, 20],
      ]),
      'cream',
    ),
  ),
  at(...iso(-0.34, 0.01, 32), at(0, 0, [k.head(24, { mood: 'sleeping', hair: 'timber' })], { rotate: -34 })),
  at(0, -2, k.body(k.blob(bagShape(0.02), 0.9), 'flame')),
  at(8, -12, [
    k.body(
      k.blob(
        bagShape(0).map(([x, y]): k.Point => [x * 0.93 + 8, y * 0.9 + 2]),
        0.9,
      ),
      canvas,
      {
        on: [-0.1, 0.08, 0.26, 0.42].map((u) => [
          k.stroke(k.curve([iso(u, 0.32), iso(u + 0.05, 0, 10), iso(u, -0.32)]), canvas, 4, 'dark'),
          k.stroke(
            k.curve([iso(u - 0.02, 0.32), iso(u + 0.03, 0, 10), iso(u - 0.02, -0.32)]),
            canvas,
            2.4,
            'light',
          ),
        ]),
      },
    ),
    k.tube([iso(-0.26, 0.19, 2), iso(-0.2, 0, 8), iso(-0.26, -0.19, 4)], 'flame', 10),
  ]),
);

/**
 * The three poles start at different feet and meet at (0, -122). The iron line hangs from there
 * down to y -96, and the pot's handle peaks at -66 - 32 = -98, so the two overlap by 2 and the pot
 * looks hung. Moving the pot group means changing the line's end as well. The loose logs come last
 * because they lie nearest to the viewer.
 */
const fire = unit(
  shadow(0, 4, 78, 38),
  k.glow(0, -44, 92, 'flame', 0.5),
  [
    [-54, 2],
    [54, 0],
    [8, -26],
  ].map(([x, y]) =>
    k.tube(
      [
        [x!, y!],
        [0, -122],
      ],
      'timber',
      8,
    ),
  ),
  k.campfire(74),
  k.stroke(k.line([0, -118], [0, -96]), 'iron', 4),
  at(0, -66, [
    k.tube(
      [
        [-18, -14],
        [-14, -32],
        [14, -32],
        [18, -14],
      ],
      'iron',
      3.6,
      2.2,
    ),
    k.pot(46, 26, 'pine', 'honey'),
    k.steam(26, 18, -32),
  ]),
  at(58, 20, k.log(44, 10)),
  at(-60, 18, k.log(40, 10)),
);

/**
 * The origin is where shaft meets blade: the shaft goes up to -length and the blade down to 40, so
 * a length of 64 gives about 104 in all. Only the shaft and the cross grip follow `length`; the
 * blade keeps its size.
 */
const paddle = (length: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -length],
      ],
      'honey',
      6,
    ),
    k.body(
      k.blob(
        [
          [-9, 4],
          [-12, 24],
          [0, 40],
          [12, 24],
          [9, 4],
          [0, -4],
        ],
        0.8,
      ),
      'flame',
      { on: k.flat(k.rect(-20, 22, 40, 6), 'milk') },
    ),
    k.tube(
      [
        [-8, -length],
        [8, -length],
      ],
      'honey',
      6,
    ),
  );
/**
 * The near side has to come after the benches, the sack and the animal, because it hides their
 * lower parts. Hollow and near side share the tips (-94, -52) and (94, -52). In the middle the
 * hollow reaches down to y -28 and the near side starts at y -31, so they overlap and no gap
 * shows. The benches end at -24, behind that edge. Change the two paths together. The paddle is
 * turned a little past half a turn, which brings its blade to the top.
 */
const canoe = unit(
  shadow(0, 4, 98, 34),
  at(0, 10, k.body(k.ellipse(0, 0, 90, 30), 'water', { depth: 3 })),
  k.stroke(
    k.curve([
      [-70, 18],
      [-30, 30],
      [20, 32],
    ]),
    'ice',
    3.4,
    'light',
  ),
  // The hollow first, then the near side.
  k.body(
    k.path('M-94 -52C-60 -38 -30 -44 0 -44C30 -44 60 -38 94 -52C70 -20 -70 -20 -94 -52Z'),
    k.shade('wood', -0.2),
  ),
  [-36, 0, 36].map((x) =>
    k.body(
      k.poly(
        [
          [x - 8, -42],
          [x + 7, -42],
          [x + 9, -24],
          [x - 10, -24],
        ],
        2,
      ),
      'wood',
      { line: 2.6 },
    ),
  ),
  at(-52, -38, [k.sack(36, 'flame'), at(28, -2, k.at(0, 0, k.body(k.rect(-10, -14, 24, 16, 7), 'pine')))]),
  at(16, -46, k.critter(58, 'wood', { ears: 'pointed', tail: false })),
  k.body(k.path('M-94 -52C-98 -24 -72 12 -50 14L50 14C72 12 98 -24 94 -52C66 -24 -66 -24 -94 -52Z'), 'pine', {
    on: [
      k.stroke(
        k.curve([
          [-100, -30],
          [-50, -3],
          [0, 0],
          [50, -3],
          [100, -30],
        ]),
        'milk',
        7,
        'base',
      ),
      k.flat(
        k.poly([
          [-60, 14],
          [-52, 2],
          [52, 2],
          [60, 14],
        ]),
        'pine',
        'dark',
        0.4,
      ),
    ],
  }),
  k.tube(
    [
      [-93, -52],
      [-50, -29],
      [0, -25],
      [50, -29],
      [93, -52],
    ],
    'honey',
    7,
  ),
  at(52, -70, paddle(64), { rotate: 214 }),
);

/**
 * The ridge runs along u 0 at height 104 from v -0.42 to 0.42, and the slope and front both name
 * those corners, so a new height must be entered in each. The opening stops at 84, below the peak.
 * Its flap starts from the same two points as the opening's right edge, (0.24, 0.42) and (0, 0.42,
 * 84), which makes it look folded back. The animal is drawn between opening and flap so that the
 * flap can overlap it.
 */
const tent = unit(
  shadow(0, 2, 98, 54),
  k.stroke(k.line(iso(0, 0.42, 104), iso(0.1, 0.78)), 'straw', 3),
  k.tube([iso(0, -0.42, 100), iso(0, -0.42, 112)], 'wood', 6),
  // Right slope, then the front with its open flap.
  k.body(
    k.poly([iso(0.4, 0.42), iso(0.4, -0.42), iso(0, -0.42, 104), iso(0, 0.42, 104)], [5, 8, 8, 5]),
    k.shade(canvas, -0.12),
    {
      on: [
        k.stroke(k.line(iso(0.32, 0.44, 20), iso(0.32, -0.44, 20)), 'flame', 7, 'base'),
        k.stroke(k.line(iso(0.2, 0, 0), iso(0, 0, 104)), canvas, 3, 'line', 0.5),
      ],
    },
  ),
  k.body(k.poly([iso(-0.4, 0.42), iso(0.4, 0.42), iso(0, 0.42, 104)], 4), canvas, {
    on: k.stroke(k.line(iso(-0.4, 0.42, 16), iso(0.4, 0.42, 16)), 'flame', 7, 'base'),
  }),
  k.body(k.poly([iso(-0.2, 0.42), iso(0.24, 0.42), iso(0, 0.42, 84)], 3), 'umber', {
    on: k.glow(...iso(0, 0.42, 24), 44, 'lemon', 1),
  }),
  at(...iso(0.05, 0.42, 3), k.critter(44, 'honey', { tail: false })),
  k.body(k.poly([iso(0.24, 0.42), iso(0, 0.42, 84), iso(0.16, 0.44, 46), iso(0.34, 0.5, 4)], 4), 'flame', {
    line: 3,
  }),
  k.tube([iso(0, 0.42, 100), iso(0, -0.42, 100)], canvas, 6),
  at(...iso(0, 0.42, 100), k.flag(38, 'flame')),
  k.stroke(k.line(iso(0.3, -0.42, 30), iso(0.56, -0.46)), 'straw', 3),
  at(...iso(-0.34, 0.66), [
    k.body(k.rect(-15, -34, 30, 36, 9), 'flame'),
    k.body(k.rect(-11, -17, 22, 15, 5), 'honey', { line: 2.6 }),
    at(0, -40, k.body(k.rect(-18, -6, 36, 12, 6), 'sky', { line: 2.8 })),
  ]),
  at(...iso(0.5, 0.44), k.campfire(26)),
);

/**
 * A window centred on `x` whose lower edge is fixed at y -27, so panes of different heights still
 * line up at the bottom. The curtains are one shape mirrored by `side`. For a width of 24 their
 * inner edge runs from 2.9 at the top to 10.1 at the bottom, which leaves the opening wider below
 * than above.
 */
const pane = (x: number, w: number, h = 20) =>
  at(x, -27, [
    k.body(k.rect(-w / 2, -h, w, h, 4), 'sky', {
      line: 3,
      on: k.flat(
        k.poly([
          [-w / 2, -h],
          [0, -h],
          [-w * 0.3, 0],
          [-w / 2, 0],
        ]),
        'milk',
        'shine',
        0.7,
      ),
    }),
    [-1, 1].map((side) =>
      k.flat(
        k.poly([
          [side * w * 0.5, -h],
          [side * w * 0.12, -h],
          [side * w * 0.42, 0],
          [side * w * 0.5, 0],
        ]),
        'flame',
        'light',
      ),
    ),
  ]);
/**
 * The door is listed after the two wide panes and carries its own narrower one, 17 high, so that
 * it fits under the door's top at -50. The roof load stands at height 92, a figure entered by hand
 * and not derived from `h` or `rise`; change those and the load must be moved too. The mug is
 * placed at height 12, matching the 12 given to the stump below it.
 */
const camper = unit(
  shadow(0, 2, 106, 54),
  k.motorVan(
    { w: 0.98, d: 0.5, h: 54 },
    {
      paint: 'cream',
      lower: 'pine',
      rise: 20,
      left: [
        pane(-31, 24),
        pane(-2, 24),
        k.body(k.rect(15, -50, 21, 46, 3), 'pine', { line: 2.6 }),
        at(25, 0, pane(0, 14, 17)),
        k.flat(k.circle(31, -18, 2.4), 'gold', 'light'),
      ],
      front: [
        k.body(k.rect(-21, -50, 42, 21, 6), 'sky', {
          line: 3,
          on: k.flat(
            k.poly([
              [-20, -50],
              [-2, -50],
              [-14, -28],
              [-20, -28],
            ]),
            'milk',
            'shine',
            0.7,
          ),
        }),
        k.body(k.circle(0, -14, 6.5), 'milk', { line: 2.4 }),
      ],
    },
  ),
  // On the roof: luggage and a canoe.
  at(...iso(-0.1, -0.02, 92), [
    k.bars([iso(-0.3, -0.16), iso(0.3, -0.16)], [iso(-0.3, 0.16), iso(0.3, 0.16)], 3, 'silver', 4),
    at(
      ...iso(-0.24, 0, 2),
      k.box({ w: 0.2, d: 0.24, h: 20 }, 'flame', { left: k.flat(k.rect(-3, -30, 6, 40), 'milk') }),
    ),
    at(...iso(0.0, 0, 2), k.box({ w: 0.18, d: 0.26, h: 13 }, 'sky', { round: 5 })),
    k.tube([iso(0.17, 0.16, 8), iso(0.17, -0.16, 8)], 'pine', 15),
  ]),
  at(...iso(-0.42, 0.5), k.stump(11, 12)),
  at(...iso(-0.42, 0.5, 12), k.mug(14, 'flame')),
);

/**
 * A hut on a platform, shared by the tree house and the village. The platform is 0.16 larger than
 * the block both ways, so a block 0.5 wide gets a floor of 0.66, and the house is lifted by the
 * floor's thickness of 7. These two sevens belong together. The house's own base is switched off
 * because the platform takes its place. Smaller cabins pass their own door, as the default is 18
 * by 30.
 */
const cabin = (block: k.Block, roof: k.Paint, left: k.Art = k.door(18, 30), rise = 34) =>
  k.art(
    k.box({ w: block.w + 0.16, d: block.d + 0.16, h: 7 }, 'timber', { line: 3 }),
    at(
      0,
      -7,
      k.house(block, {
        ridge: 'v',
        walls: 'wood',
        surface: 'planks',
        roof,
        rise,
        base: false,
        over: 0.09,
        left,
        right: at(0, -12, k.window(14, 17, { flowers: 'coral' })),
      }),
    ),
  );
/**
 * Three large crowns go behind the cabin and two small ones in front, which sets the cabin inside
 * the leaves. The tyre is a wide ring with a narrower one on top. Its outer radius is about 11 +
 * 6.5 = 17.5, so it reaches up to y -47.5 and covers the rope's end at -44.
 */
const treeHouse = unit(
  shadow(0, 2, 82, 38),
  at(-6, 0, k.trunk(138, 40, 'timber')),
  at(-50, -136, k.foliage(42, 40, k.shade('leaf', -0.14))),
  at(44, -140, k.foliage(46, 42, k.shade('leaf', -0.14))),
  at(0, -178, k.foliage(58, 44, k.shade('leaf', -0.06))),
  at(2, -84, cabin({ w: 0.5, d: 0.46, h: 42 }, 'pine')),
  at(-54, -112, k.foliage(26, 24, 'leaf')),
  at(60, -116, k.foliage(24, 23, 'leaf')),
  at(-32, 6, k.ladder(80, 4, 17, 'straw')),
  // A tyre to swing on.
  k.stroke(k.line([54, -92], [54, -44]), 'straw', 4.6),
  at(54, -30, [k.stroke(k.circle(0, 0, 11), 'ink', 13), k.stroke(k.circle(0, 0, 11), 'ink', 7, 'base')]),
  at(-58, -78, [k.stroke(k.line([0, -16], [0, 0]), 'timber', 3), at(0, 14, k.lantern(24))]),
  at(26, 10, k.grass(24)),
  at(-40, 12, k.mushroom(20)),
);

/**
 * A hanging bridge between two points in the caller's coordinates. Planks, posts and rope all take
 * their positions from `place`, so they sag together.
 */
const bridge = (from: k.Point, to: k.Point) => {
  // Goes from `from` at part 0 to `to` at part 1 and adds a sine sag that is 0 at both ends and 13
  // in the middle. `lift` is subtracted because y grows downwards. For the village's bridge from
  // (-32, -58) to (33, -64), part 0.5 gives (0.5, -61 + 13) = (0.5, -48).
  const place = (part: number, lift = 0): k.Point => [
    from[0] + (to[0] - from[0]) * part,
    from[1] + (to[1] - from[1]) * part + Math.sin(part * Math.PI) * 13 - lift,
  ];
  // Each plank fills its seventh from 0.1 to 0.9, which leaves gaps between planks and a little
  // space at both ends. The four posts stand at 0.125, 0.375, 0.625 and 0.875 and are 18 high. The
  // rope is lifted 18 in the middle and 20 at the ends, so it meets the post tops, and it is drawn
  // last to cover them.
  return k.art(
    k.times(7, (index) =>
      k.body(
        k.poly(
          [
            [place((index + 0.1) / 7)[0], place((index + 0.1) / 7)[1] - 4],
            [place((index + 0.9) / 7)[0], place((index + 0.9) / 7)[1] - 4],
            [place((index + 0.9) / 7)[0], place((index + 0.9) / 7)[1] + 4],
            [place((index + 0.1) / 7)[0], place((index + 0.1) / 7)[1] + 4],
          ],
          1.5,
        ),
        'straw',
        { line: 2.6 },
      ),
    ),
    k.times(4, (index) =>
      k.stroke(k.line(place((index + 0.5) / 4), place((index + 0.5) / 4, 18)), 'timber', 3),
    ),
    k.stroke(
      k.curve([place(0, 20), place(0.25, 19), place(0.5, 18), place(0.75, 19), place(1, 20)]),
      'timber',
      4.6,
    ),
  );
};
/**
 * The two lower trees follow the tall one so that they stand in front of it. The bridge has to
 * come after all three, as it crosses the middle trunk. Its end points are plain numbers chosen to
 * meet the side cabins, which sit at x -54 and 54, so moving a side tree means adjusting the
 * bridge too.
 */
const village = unit(
  k.glow(0, -120, 126, 'lemon', 0.5),
  shadow(0, 4, 102, 50),
  at(0, 4, k.body(k.ellipse(0, 0, 88, 44), 'grass', { depth: 4 })),
  // The tall tree in the middle, two lower ones before it.
  at(0, -16, [
    k.trunk(190, 44, 'timber'),
    at(-36, -196, k.foliage(38, 36, k.shade('leaf', -0.14))),
    at(38, -192, k.foliage(38, 36, k.shade('leaf', -0.14))),
    at(0, -226, k.foliage(48, 36, k.shade('leaf', -0.06))),
    at(0, -132, cabin({ w: 0.44, d: 0.4, h: 40 }, 'flame', [k.door(16, 28), at(0, -33, '')], 34)),
    at(-8, 4, k.ladder(58, 2, 16, 'straw')),
  ]),
  at(-54, 6, [
    k.trunk(82, 28, 'timber'),
    at(0, -118, k.foliage(40, 34, k.shade('leaf', -0.1))),
    at(0, -60, cabin({ w: 0.34, d: 0.32, h: 32 }, 'pine', k.door(14, 23), 27)),
    at(-30, -82, k.foliage(17, 16, 'leaf')),
  ]),
  at(54, 2, [
    k.trunk(88, 28, 'timber'),
    at(0, -124, k.foliage(40, 34, k.shade('leaf', -0.1))),
    at(0, -66, cabin({ w: 0.34, d: 0.32, h: 32 }, 'pine', k.door(14, 23), 27)),
    at(30, -88, k.foliage(17, 16, 'leaf')),
  ]),
  bridge([-32, -58], [33, -64]),
  at(0, 24, k.campfire(38)),
  [
    [-70, -38],
    [74, -42],
  ].map(([x, y]) => at(x!, y!, k.lantern(20))),
  at(-30, 28, k.grass(18)),
  at(40, 26, k.mushroom(18)),
  at(0, -140, k.glints(104, 100, 5)),
);

/**
 * Canoe, tent and village are drawn larger than they are used and are shrunk here. Their own
 * coordinates stay unscaled, so adjust the factor here and not the numbers inside the drawing.
 */
export const sets = [
  k.family('season5', [
    marshmallow,
    campMug,
    campLantern,
    sleepingBag,
    fire,
    k.scaled(0.86, canoe),
    k.scaled(0.92, tent),
    camper,
    treeHouse,
    k.scaled(0.86, village),
  ]),
];
