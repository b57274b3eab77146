/*
 * Draws treasure chests in seven styles, each in three sizes or stages of splendour, and gathers
 * them into families. Many rest on `k.coffer`, which is given a paint, a surface painter and
 * fittings; the rest are built by hand, some with a separate moving lid and a line for the
 * opening. Shared block sizes keep shadow, box and ornaments in step. Painting follows list order,
 * so whatever stands behind a chest is listed before it. Everything is built on load, with the
 * brick and slate tones taken from the castle's module.
 */
import * as k from '../../kit.ts';
import { brick, slates } from './castle.ts';
import { carvedHead, charred, crack, ember } from './parts.ts';
import { light, rock } from './runes.ts';
import { hide, wood as lacquer } from './sleds.ts';

const { at, flesh, iso, shadow, unit } = k;

/**
 * These three blocks are shared by several styles. Where a chest needs other measures it spreads
 * one into a new object, so the shared one stays as it is.
 */
const small = { w: 0.44, d: 0.36, h: 30 };
const middle = { w: 0.6, d: 0.44, h: 40 };
/**
 * For this block `crest` gives 48 + 0.54 * 74, about 88. The perch and the castle's golden head
 * stand 4 above that.
 */
const large = { w: 0.78, d: 0.54, h: 48 };
/** Middle of a closed vault's top. */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, (block.z ?? 0) + block.h + block.d * 74 + lift);
/**
 * Left first, then right. The side serves as a factor for x and for turns, so one recipe yields
 * both halves.
 */
const pair = (make: (side: 1 | -1) => k.Art) => [make(-1), make(1)];
/**
 * The left horn is mirrored and turned the other way, so a positive turn treats both sides alike.
 * The position is left to an outer `at`.
 */
const horn = (size: number, side: 1 | -1, turn = 20) =>
  at(0, 0, k.dragonHorn(size, 'cream', 0.5), { flip: side < 0, rotate: side * turn });
/** Corners that one sees, with what stands there. */
const cornered = (block: k.Block, make: (index: number) => k.Art, lift = 0) =>
  [
    [-1, 1],
    [1, -1],
    [1, 1],
  ].map(([u, v], index) => at(...iso((u! * block.w) / 2, (v! * block.d) / 2, lift), make(index)));

// Charred timber, still glowing inside.

const heartwood = k.mix('straw', 'honey', 0.35);
/**
 * Has the shape of a coffer's surface painter, which is called with paint, width and height. The
 * glowing strokes lie at 13 and 26, one and two rows of logs up, so they fall into the joints; a
 * new row height must move them. Their ends are shares of the width and suit wide and narrow
 * faces.
 */
const logs = (paint: k.Paint, width: number, height: number) => [
  k.logRows(paint, width, height, 13),
  k.stroke(k.line([-width * 0.3, -13], [width * 0.1, -13]), ember, 3.4, 'base'),
  k.stroke(k.line([width * 0.05, -26], [width * 0.4, -26]), ember, 3.4, 'base'),
];
const stakes = (r: number, height: number) =>
  k.times(14, (index) => {
    // From the back to the front, so that the nearer ones cover the farther ones.
    const step = index % 2 ? -(index + 1) / 2 : index / 2;
    // Indices 0, 1, 2, 3, 4 become steps 0, -1, 1, -2, 2, and the last, 13, becomes -7. Step 0
    // points to -90 degrees, the far side; the others go round by both sides until -7 reaches the
    // very front. All 14 places are taken once.
    const angle = (step / 14) * Math.PI * 2 - Math.PI / 2;
    // `k.FLAT` presses the circle into the ellipse it forms on the ground; negative y is the far
    // half.
    const [x, y] = [Math.cos(angle) * r, Math.sin(angle) * r * k.FLAT];
    // Three heights in turn, 42, 47 and 52 for a height of 42, make the palisade uneven. The shade
    // below follows the same rhythm.
    const tall = height + (index % 3) * 5;
    // Stakes on the far side give `false` instead of a drawing, as the lid and the front ones
    // would hide them. The limit of -4 still lets through those just behind the middle.
    return (
      y > -4 &&
      at(
        x,
        y,
        k.body(
          k.poly(
            [
              [-8, 2],
              [-8, -tall + 9],
              [0, -tall - 6],
              [8, -tall + 9],
              [8, 2],
            ],
            2,
          ),
          k.shade(charred, (index % 3) * 0.07),
          { line: 2.8 },
        ),
      )
    );
  });
/**
 * The first handle starts at 42, right on a flat lid that ends at 30 + 11. In the second, the lid
 * comes before the stakes so that their points cover its lower edge, and the opening's line sags
 * from -48 at the sides to -30 in the middle, as a round rim does. The third carries its perch on
 * `crest`.
 */
const wood = [
  unit(
    shadow(small),
    k.coffer(small, {
      paint: charred,
      surface: logs,
      metal: false,
      lid: 'flat',
      lidPaint: heartwood,
      rise: 11,
      lock: at(0, 12, k.body(k.circle(0, 0, 8), 'gold', { line: 2.8 })),
    }),
    k.logEnds(small, 13),
    k.tube([iso(-0.14, 0, 42), iso(-0.1, 0, 60), iso(0.1, 0, 60), iso(0.14, 0, 42)], charred, 8),
  ),
  unit(
    shadow(0, 4, 58),
    k.moving(
      'lid',
      at(0, -46, [
        k.dome(
          42,
          30,
          heartwood,
          k.stroke(k.path('M-40 0Q0 16 40 0M-34 -12Q0 2 34 -12'), heartwood, 3.4, 'dark'),
        ),
        at(
          0,
          -28,
          k.tube(
            [
              [-17, 3],
              [-14, -14],
              [14, -14],
              [17, 3],
            ],
            charred,
            8,
          ),
        ),
        pair((side) => at(side * 34, -12, horn(24, side, 40))),
      ]),
      [0, -46],
    ),
    stakes(42, 42),
    k.band(k.path('M-50 -20C-36 12 36 12 50 -20'), 'iron', 10),
    at(0, 2, k.lock(22, 'gold', 'flame')),
    k.opening([-50, -48], [-25, -36], [0, -30], [25, -36], [50, -48]),
  ),
  unit(
    k.glow(0, -50, 104, 'flame', 0.5),
    shadow(large),
    k.coffer(large, {
      paint: charred,
      surface: logs,
      lidPaint: heartwood,
      metal: 'iron',
      lock: k.lock(26, 'gold', 'flame'),
    }),
    k.logEnds(large, 13),
    // The perch on its lid has looked out for dragons for so long that it became one.
    at(...crest(large, 4), [
      k.tube(
        [
          [0, 6],
          [0, -16],
        ],
        charred,
        11,
      ),
      k.tube(
        [
          [-50, -12],
          [50, -22],
        ],
        charred,
        12,
      ),
      at(-46, -8, carvedHead(27, charred, { fin: 'flame' })),
      at(48, -17, at(0, 0, carvedHead(27, charred, { fin: 'flame' }), { flip: true })),
    ]),
  ),
];

// Old stone, its runes awake.

const signs: k.Point[][] = [
  [
    [0, 13],
    [0, -13],
    [9, -5],
    [0, 2],
  ],
  [
    [-7, 12],
    [-7, -12],
    [7, 12],
    [7, -12],
  ],
  [
    [0, 13],
    [0, -13],
    [-9, -4],
    [0, -13],
    [9, -4],
  ],
];
/**
 * The remainder lets any index from 0 up find one of the three signs. These are drawn around their
 * middle, so scaling leaves them in place.
 */
const rune = (index: number, size = 1) => at(0, 0, crack(signs[index % 3]!, 5, light), { scale: size });
/**
 * Only the height varies; the foot stays 30 wide. The rune sits halfway up and has its full size
 * at 84: a stone of 112 gets 1.33, one of 42 gets half.
 */
const menhir = (height: number, index = 0) => [
  k.body(
    k.poly(
      [
        [-15, 3],
        [-13, -height * 0.8],
        [-3, -height],
        [11, -height * 0.88],
        [15, 3],
        [0, 8],
      ],
      4,
    ),
    rock,
  ),
  at(0, -height * 0.5, rune(index, height / 84)),
];
/**
 * Standing stones are split around the coffers: those behind are listed before, those in front
 * after. On the largest, the loose crystal is set at 84 and reaches 10 below that, so it dips
 * under the lid's top at 48 + 30 and does not float.
 */
const stone = [
  unit(
    shadow(0, 3, 44, 22),
    k.prism(k.around(6, 0, 0, 0.26, 0.26, 15), 0, 28, rock, () => at(0, -14, rune(0, 0.7))),
    k.prism(k.around(6, 0, 0, 0.31, 0.31, 15), 28, 9, k.shade(rock, 0.12)),
    at(
      0,
      -42,
      k.body(
        k.poly(
          [
            [-14, 4],
            [-10, -12],
            [2, -18],
            [13, -8],
            [15, 4],
            [0, 9],
          ],
          4,
        ),
        light,
        { gloss: true },
      ),
    ),
  ),
  unit(
    shadow({ w: 0.86, d: 0.5 }),
    at(...iso(-0.42, -0.08), menhir(78, 1)),
    k.coffer(middle, {
      paint: rock,
      // Ignores paint and size, so each face that asks gets the same rune, a little below the
      // middle of a height of 40.
      surface: () => at(0, -18, rune(2, 0.8)),
      metal: 'copper',
      straps: [-0.36, 0.36],
      lid: 'flat',
      rise: 15,
      lidPaint: k.shade(rock, 0.12),
      lock: '',
    }),
    at(...iso(0.46, -0.02), menhir(66, 0)),
  ),
  unit(
    k.glow(0, -50, 108, 'mint', 0.6),
    shadow({ w: 1, d: 0.8 }),
    at(...iso(-0.34, -0.4), menhir(112, 0)),
    at(...iso(0.38, -0.42), menhir(104, 1)),
    at(
      0,
      -92,
      k.body(
        k.poly(
          [
            [-72, 6],
            [-66, -15],
            [62, -24],
            [72, -2],
            [2, 8],
          ],
          5,
        ),
        rock,
      ),
    ),
    k.coffer(large, {
      paint: rock,
      // Spreads the three signs by the width of the face: at 80 they stand at -20, 0 and 20. The
      // index picks a different sign for each place.
      surface: (_, width) => [-0.25, 0, 0.25].map((x, index) => at(x * width, -23, rune(index, 0.85))),
      lidPaint: k.shade(rock, 0.2),
      metal: 'gold',
      straps: [-0.38, 0.38],
      rise: 30,
      lock: '',
    }),
    at(...iso(0, -0.02, 84), [
      k.glow(0, -4, 30, 'mint', 0.7),
      k.body(
        k.poly(
          [
            [-15, 4],
            [-9, -14],
            [2, -20],
            [14, -9],
            [15, 4],
            [0, 10],
          ],
          4,
        ),
        light,
        { gloss: true },
      ),
    ]),
    at(...iso(-0.46, 0.4), menhir(46, 2)),
    at(...iso(0.48, 0.38), menhir(42, 1)),
  ),
];

// Sapphires as they are found, and held.

const claw = (way: readonly k.Station[], tip: k.Point, turn: number) => [
  flesh(way, 'gold', { line: 3 }),
  at(tip[0], tip[1], k.dragonHorn(20, 'cream', 0.3), { rotate: turn }),
];
/**
 * Eight corners lie 45 degrees apart; starting at half of that turns a flat edge, not a corner, to
 * the top and the bottom.
 */
const ball = (r: number): k.Point[] => k.around(8, 0, 0, r, r, 22.5);
/**
 * `w` is half the width and `h` the height of the rim above the ground. The filling counts from
 * the middle of the rim, while `on` lies on the outer shell and counts from the ground.
 */
const geode = (w: number, h: number, filling: k.Art, on?: k.Art) => {
  // The last four corners, together with the first and the fifth, form the near edge. The shell
  // below repeats these points, so both must change together or a gap opens. With 78 and 52 the
  // near edge dips to about -25 and the far one rises to -80.
  const rim = k.path(
    `M${-w} ${-h}L${-w * 0.6} ${-h - w * 0.28}L${w * 0.1} ${-h - w * 0.36}L${w * 0.7} ${-h - w * 0.24}L${w} ${-h}L${w * 0.5} ${-h + w * 0.26}L${-w * 0.2} ${-h + w * 0.34}L${-w * 0.7} ${-h + w * 0.2}Z`,
  );
  // Back rim, dark hollow, filling, then the shell: that order makes the crystals stand inside.
  // The ten radii match the shell's ten corners, nearly sharp along the broken edge and round
  // below.
  return [
    k.body(rim, 'blue'),
    k.flat(k.ellipse(0, -h, w * 0.74, w * 0.22), 'blue', 'line'),
    at(0, -h, filling),
    k.body(
      k.poly(
        [
          [-w, -h],
          [-w * 0.7, -h + w * 0.2],
          [-w * 0.2, -h + w * 0.34],
          [w * 0.5, -h + w * 0.26],
          [w, -h],
          [w * 0.94, -h * 0.4],
          [w * 0.6, 4],
          [w * 0.1, 12],
          [-w * 0.5, 6],
          [-w * 0.94, -h * 0.36],
        ],
        [2, 2, 2, 2, 2, 8, 10, 10, 10, 8],
      ),
      rock,
      {
        on: [
          k.stroke(
            k.line(
              [-w, -h + 6],
              [-w * 0.7, -h + w * 0.2 + 6],
              [-w * 0.2, -h + w * 0.34 + 6],
              [w * 0.5, -h + w * 0.26 + 6],
              [w, -h + 6],
            ),
            'sky',
            7,
            'base',
          ),
          on,
        ],
      },
    ),
  ];
};
/**
 * The first claw precedes the ball and the other two follow it, so the ball is held from both
 * sides; the gold palm comes last and hides where they begin. On the second, the crystals belong
 * to the moving lid and stand at 56, one below its top. In the geode the colour hangs on `x % 4`:
 * of the five large crystals only the one at -24 is blue, so moving one may recolour it.
 */
const sapphire = [
  // A claw closes around it.
  unit(
    shadow(0, 3, 42, 19),
    claw(
      [
        [26, -8, 12],
        [38, -30, 11],
        [30, -48, 9],
      ],
      [30, -50],
      -56,
    ),
    at(0, -42, [
      k.body(k.poly(ball(30), 2), 'blue', {
        on: [
          k.flat(k.poly(ball(17)), 'water'),
          ball(30).map(([x, y]) => k.stroke(k.line([x, y], [x * 0.56, y * 0.56]), 'sky', 2.4, 'light')),
        ],
        gloss: true,
      }),
      k.band(k.path('M-29 4C-16 14 16 14 29 4'), 'gold', 6),
    ]),
    claw(
      [
        [-26, -6, 12],
        [-38, -28, 11],
        [-30, -48, 9],
      ],
      [-30, -50],
      34,
    ),
    claw(
      [
        [0, 2, 14],
        [2, -14, 12],
        [0, -30, 9],
      ],
      [0, -30],
      2,
    ),
    k.body(k.path('M-34 -2C-30 -16 30 -16 34 -2C26 12 -26 12 -34 -2Z'), 'gold', { gloss: true }),
    k.opening([-29, -38], [-14, -31], [0, -29], [14, -31], [29, -38]),
  ),
  unit(
    shadow(0, 4, 62, 30),
    k.prism(k.around(6, 0, 0, 0.36, 0.36, 15), 0, 10, 'gold'),
    k.prism(k.around(6, 0, 0, 0.32, 0.32, 15), 10, 38, 'blue', (width, height) =>
      k.flat(
        k.poly([
          [0, -height + 5],
          [width * 0.28, -height / 2],
          [0, -5],
          [-width * 0.28, -height / 2],
        ]),
        'water',
      ),
    ),
    k.moving('lid', [
      k.prism(k.around(6, 0, 0, 0.37, 0.37, 15), 48, 9, 'gold'),
      [
        [-0.2, -0.1],
        [0.16, -0.2],
        [-0.06, 0.2],
        [0.2, 0.1],
      ].map(([u, v], index) =>
        at(...iso(u!, v!, 56), k.crystal(32 + (index % 2) * 9, 17, index % 2 ? 'water' : 'blue')),
      ),
      at(...iso(0, 0, 56), k.crystal(58, 26, 'sky')),
    ]),
    at(0, -30, k.lock(20, 'gold', 'water')),
    k.opening([-56, -48], [-34, -32], [20, -26], [56, -42]),
  ),
  unit(
    k.glow(0, -60, 112, 'sky', 0.6),
    shadow(0, 5, 92, 42),
    geode(
      78,
      52,
      [
        [
          [-46, 44, -30],
          [46, 46, 28],
          [-24, 66, -14],
          [26, 62, 13],
          [2, 78, 0],
        ].map(([x, size, turn]) =>
          at(x!, 4, k.crystal(size!, size! * 0.4, x! % 4 ? 'water' : 'blue'), { rotate: turn }),
        ),
        at(-34, 10, k.gem(14, 'water')),
        at(30, 12, k.gem(15, 'blue')),
        at(0, 2, k.hats.crown(27, 'gold', 'water')),
      ],
      crack(
        [
          [-60, -40],
          [-44, -24],
          [-48, -8],
        ],
        3,
        'water',
      ),
    ),
    pair((side) => at(side * 66, 12, k.crystals(32, side < 0 ? 'blue' : 'water', 3))),
  ),
];

// On runners, with the dragon ahead.

const prowed = (block: k.Block, size: number, load: k.Art, fin: k.Paint = 'flame') => [
  k.runners({ w: block.w, d: block.d, z: block.z ?? 14 }, lacquer, lacquer),
  load,
  at(
    ...iso(block.w / 2 + 0.1, 0.04, (block.z ?? 14) - 2),
    at(0, 0, carvedHead(size, hide, { fin }), { flip: true }),
  ),
];
/**
 * `prowed` lays runners, load and head in that order but does not lift the load. Each sled does so
 * itself: the first coffer has z 13 like its runners, the second is raised by 18 onto a deck that
 * ends at 21, and the third stands at 24, the top of a deck of 16 + 8. Of the last one's wings,
 * one goes behind and one in front.
 */
const sled = [
  unit(
    shadow({ w: 0.62, d: 0.36 }),
    prowed(
      { ...small, z: 13 },
      27,
      k.coffer(
        { ...small, w: 0.4, z: 13, h: 26 },
        {
          paint: hide,
          surface: () => '',
          lidPaint: 'honey',
          metal: lacquer,
          lid: 'flat',
          straps: [0],
          lock: '',
        },
      ),
    ),
  ),
  unit(
    shadow({ w: 0.76, d: 0.46 }),
    at(...iso(-0.3, -0.26, 14), k.flag(96, 'flame')),
    prowed({ ...middle, z: 14 }, 36, [
      k.box({ w: 0.66, d: 0.44, h: 7, z: 14 }, 'wood'),
      at(0, -18, [
        k.coffer(middle, {
          body: 'drum',
          paint: lacquer,
          lidPaint: 'cream',
          metal: hide,
          lock: k.lock(20, 'gold', 'teal'),
        }),
      ]),
    ]),
  ),
  unit(
    shadow({ w: 0.94, d: 0.56 }),
    at(...iso(-0.1, -0.3, 70), k.wing(78, hide, { web: 'flame', fingers: 4 }), { rotate: 8 }),
    prowed({ ...large, z: 16 }, 44, [
      k.box({ w: 0.86, d: 0.54, h: 8, z: 16 }, 'gold'),
      k.coffer(
        { ...large, w: 0.72, d: 0.48, h: 42, z: 24 },
        {
          paint: hide,
          // `scaly` would do the same, but it is declared farther down, and this list is built at
          // once on load; using it here would throw.
          surface: (paint, width, height) => k.scales(paint, width, height, 15),
          lidPaint: lacquer,
          metal: 'gold',
          lock: k.lock(24, 'gold', 'red'),
        },
      ),
    ]),
    at(
      ...iso(-0.16, 0.28, 62),
      at(0, 0, k.wing(72, hide, { web: 'flame', fingers: 4 }), { flip: true, rotate: -4 }),
    ),
    at(...iso(0.5, 0.3, 60), k.lantern(22)),
  ),
];

// Small fortresses.

const walls = (paint: k.Paint, width: number, height: number) => k.bricks(paint, width, height);
/**
 * Four corners and four edge middles, sorted by u + v so that the nearest comes last and covers
 * the others. The array is new on each call, so sorting it in place touches nothing else. The
 * small castle passes 0.4 instead of 0.44: half of it plus half a tooth makes 0.26, which juts
 * 0.04 beyond the wall.
 */
const merlon = (block: k.Block) =>
  [
    [-0.5, 0.5],
    [0, 0.5],
    [0.5, 0.5],
    [0.5, 0],
    [0.5, -0.5],
    [0, -0.5],
    [-0.5, -0.5],
    [-0.5, 0],
  ]
    .sort((a, b) => a[0]! + a[1]! - b[0]! - b[1]!)
    .map(([u, v]) =>
      k.box(
        { u: u! * block.w, v: v! * block.d, w: 0.12, d: 0.12, h: 13, z: block.h + (block.z ?? 0) },
        brick,
        { line: 2.8 },
      ),
    );
/**
 * The scales are 2.2 radii wide and moved down by half a radius, so they also fill the rounded
 * lower edge of the cone. The ball marks the tip at -h.
 */
const scaled = (r: number, h: number, paint: k.Paint = slates) => [
  k.cone(r, h, paint, at(0, r * 0.5, k.scales(paint, r * 2.2, h, 11))),
  at(0, -h, k.body(k.circle(0, 0, 5), 'gold', { line: 2.6 })),
];
/**
 * On the round one the lid's ring goes from 48 to 57, where the roof begins; ring, roof, horns and
 * flag move together. On the largest, index 2 is the corner nearest to the viewer. Its tower is 12
 * lower and hides less of the chest, and its roof has to come down by the same 12.
 */
const castle = [
  unit(
    shadow(small),
    k.box(small, brick, {
      left: [walls(brick, 44, 30), at(0, 0, k.door(17, 22, 'timber', 'gold'))],
      right: walls(brick, 36, 30),
    }),
    merlon({ ...small, w: 0.4, d: 0.32 }),
    at(...iso(0, 0, 30), k.flag(40, 'flame')),
    k.opening(iso(-0.22, 0.18, 30), iso(0.22, 0.18, 30), iso(0.22, -0.18, 30)),
  ),
  unit(
    shadow(0, 4, 60, 28),
    k.cylinder(44, 50, brick, { on: at(0, 20, walls(brick, 100, 80)) }),
    at(0, 22, k.door(25, 34, 'timber', 'gold')),
    k.moving('lid', [
      at(0, -48, k.cylinder(50, 9, 'gold')),
      at(0, -57, scaled(50, 62)),
      pair((side) => at(side * 32, -72, horn(26, side, 40))),
      at(0, -116, k.flag(28, 'flame')),
    ]),
    k.opening([-46, -50], [-26, -32], [0, -26], [26, -32], [46, -50]),
  ),
  unit(
    shadow({ w: 0.96, d: 0.76 }),
    at(...iso(-0.4, -0.28), [
      k.cylinder(18, 84, brick, { on: walls(brick, 40, 90) }),
      at(0, -84, scaled(24, 40)),
    ]),
    k.coffer(large, { paint: brick, surface: walls, lidPaint: slates, metal: 'gold', lock: '' }),
    at(...crest(large, 4), carvedHead(40, 'gold', { horn: 'cream', fin: 'flame', eye: 'teal' })),
    k.wall(large, 'left', [
      at(0, 0, k.door(28, 38, 'timber', 'gold')),
      pair((side) =>
        at(side * 27, -12, k.body(k.path('M-6 8L-6 -6Q0 -13 6 -6L6 8Z'), 'lemon', { line: 2.6 })),
      ),
    ]),
    cornered(large, (index) => [
      k.cylinder(16, 70 - (index === 2 ? 12 : 0), brick, { on: at(0, 8, walls(brick, 36, 80)) }),
      at(0, -70 + (index === 2 ? 12 : 0), scaled(22, 36)),
    ]),
  ),
];

// From the bazaar: scales without and gold within.

const jade = k.mix('mint', 'teal', 0.6);
/**
 * Takes the size first and returns the painter a coffer expects, which then gets paint and
 * measures for each face.
 */
const scaly = (size: number) => (paint: k.Paint, width: number, height: number) =>
  k.scales(paint, width, height, size);
/**
 * Serves as the lock of the scaly chests. All parts follow r: at 10 the slit is 12.4 high and
 * stays inside the iris of 14.
 */
const eye = (r: number, paint: k.Paint = 'lemon') => [
  k.body(k.ellipse(0, 0, r * 1.24, r), 'gold', { gloss: true }),
  k.body(k.ellipse(0, 0, r * 0.84, r * 0.7), paint, { line: 2.4 }),
  k.flat(k.ellipse(0, 0, r * 0.2, r * 0.62), 'ink', 'line'),
];
/**
 * Three toes at each corner that can be seen, on the ground because no lift is given. At size 13
 * they stand 7.8 apart and are 9.4 wide, so they overlap into one paw.
 */
const feet = (block: k.Block, size: number) =>
  cornered(block, () =>
    [-0.6, 0, 0.6].map((x) =>
      at(x * size, 2, k.body(k.ellipse(0, 0, size * 0.36, size * 0.46), 'gold', { line: 2.6 })),
    ),
  );
/**
 * Body, thorns, tail, head: the tail sweeps from the rump along the belly, narrowing from 20 to 5,
 * and the head is laid over its end. The closed eye is a single stroke.
 */
const sleeper = [
  k.body(
    k.blob([
      [-48, 12],
      [-44, -12],
      [-20, -28],
      [14, -24],
      [34, -4],
      [30, 14],
      [0, 22],
      [-30, 20],
    ]),
    jade,
    {
      on: at(0, 26, k.scales(jade, 110, 60, 12)),
    },
  ),
  k.thorns(
    [
      [-44, -12],
      [-22, -28],
      [8, -26],
    ],
    14,
    'gold',
    4,
  ),
  flesh(
    [
      [-44, 12, 20],
      [-24, 22, 18],
      [6, 24, 14],
      [34, 18, 9],
      [48, 10, 5],
    ],
    jade,
  ),
  at(34, -4, [
    at(-10, -14, k.dragonHorn(18, 'cream', 0.5), { flip: true, rotate: -44 }),
    k.body(
      k.blob([
        [-18, -14],
        [0, -20],
        [16, -14],
        [34, 0],
        [34, 10],
        [16, 15],
        [-8, 14],
        [-21, 2],
      ]),
      jade,
    ),
    k.stroke(k.path('M-3 -5Q4 2 11 -4'), 'ink', 3),
    k.stroke(k.path('M33 7Q18 11 9 5'), jade, 2.6),
    k.flat(k.ellipse(29, -1, 2, 1.6), jade, 'line'),
  ]),
];
/**
 * The feet come before the coffer here, so the box covers their upper part; on the next size they
 * come after it and stand in front.
 */
const scaleBox = unit(
  shadow(small),
  feet(small, 13),
  k.coffer(small, {
    body: 'drum',
    paint: jade,
    surface: scaly(13),
    metal: 'gold',
    lidPaint: jade,
    lock: at(0, 4, eye(10)),
  }),
  pair((side) => at(side * 17, -54, horn(24, side))),
);
/**
 * The thorns use 72 where `crest` has 74. They start at about 71.7 instead of 72.6, so their roots
 * sink slightly into the lid.
 */
const scaleChest = unit(
  shadow(middle),
  k.coffer(middle, {
    paint: jade,
    surface: scaly(15),
    metal: 'gold',
    lidPaint: jade,
    straps: [],
    lock: at(0, 4, eye(14)),
  }),
  feet(middle, 15),
  k.thorns(
    [-0.26, -0.1, 0.08, 0.26].map((u) => iso(u, -0.02, middle.h + middle.d * 72)),
    22,
    'gold',
    4,
  ),
);
/**
 * There are two heaps of coins: one is the coffer's filling and sits within its walls, the other
 * spills out in front. The sleeper is last, as it lies on top of everything.
 */
const hoard = unit(
  k.glow(0, -50, 116, 'lemon', 0.7),
  shadow(0, 6, 96, 44),
  at(
    ...iso(-0.16, -0.14, 6),
    k.coffer(
      { ...large, w: 0.66, d: 0.46, h: 40 },
      {
        paint: jade,
        surface: scaly(15),
        metal: 'gold',
        lidPaint: jade,
        lid: 'open',
        lining: 'berry',
        lock: '',
        filling: at(0, 8, k.coinHeap(90)),
      },
    ),
  ),
  at(8, 16, k.coinHeap(160)),
  at(-58, 10, k.goblet(34, 'gold')),
  at(60, 6, k.gem(15, 'red'), { rotate: 20 }),
  at(-26, 26, k.gem(12, 'violet'), { rotate: -18 }),
  at(4, -42, sleeper),
);

// What nests are left with.

const spotted = (height: number, paint: k.Paint, spots: k.Paint) =>
  k.dragonEgg(height, paint, {
    on: [
      [-10, -12, 6],
      [9, -2, 7],
      [-4, 12, 5],
      [6, -24, 4.4],
    ].map(([x, y, r]) => k.flat(k.circle((x! * height) / 62, (y! * height) / 62, (r! * height) / 62), spots)),
  });
/**
 * Spots are laid out for an egg 62 high and scale with it; at 80 they grow by 1.29. On the second
 * gift, one number both turns a feather and places it, so -58 stands at x -40.6 and the fan opens
 * evenly. Feathers precede the nests, which hide their quills.
 */
const free = [
  unit(
    shadow(0, 3, 34, 17),
    at(0, -2, k.cylinder(21, 22, charred)),
    at(0, -30, [k.nest(44, [at(0, 2, spotted(50, 'mint', 'teal'))], 'bark'), at(0, 16, k.bow(30, 'red'))]),
  ),
  unit(
    shadow(0, 8, 72, 38),
    [-58, -30, 34, 60].map((turn, index) =>
      at(turn * 0.7, -18, k.feather(62, index % 2 ? 'sky' : 'lemon', index % 2 ? 'blue' : 'red'), {
        rotate: turn,
      }),
    ),
    k.nest(
      62,
      [at(-18, 0, spotted(54, 'lilac', 'violet'), { rotate: -8 }), at(20, 2, k.gift(0.32, 'red', 'lemon'))],
      'bark',
    ),
  ),
  unit(
    k.glow(0, -46, 108, 'lemon', 0.7),
    shadow(0, 10, 92, 46),
    pair((side) => [
      at(side * 58, -22, k.feather(66, 'red', 'gold'), { rotate: side * 52 }),
      at(side * 36, -30, k.feather(78, 'lemon', 'flame'), { rotate: side * 24 }),
    ]),
    k.nest(
      80,
      [
        at(0, 8, k.coinHeap(112)),
        at(-2, -8, spotted(80, 'gold', 'honey')),
        at(-38, -10, k.gem(15, 'teal'), { rotate: -14 }),
        at(38, -8, k.gem(15, 'red'), { rotate: 14 }),
      ],
      'bark',
    ),
    at(0, -62, k.hats.crown(22, 'teal', 'red')),
  ),
];

/**
 * Only the shop's chests are wrapped in `k.spaced`, each with its own pair of numbers, and are
 * therefore listed one by one. Their spacing can be tuned here without touching the drawings.
 */
export const sets = [
  k.family('drwoodchest', wood),
  k.family('drstonechest', stone),
  k.family('drsapphirechest', sapphire),
  k.family('drsledchest', sled),
  k.family('drcastlechest', castle),
  k.family('drshopchest', [
    k.spaced(0.42, 0.43, scaleBox),
    k.spaced(0.42, 0.38, scaleChest),
    k.spaced(0.4, 0.33, hoard),
  ]),
  k.family('drfreechest', free),
];
