/*
 * Draws what comes to visit by water or caravan: floating barrels and rafts, boxes, a trading
 * ship, a covered riddle and the ground under an ornament. Parts such as mast, sail and raft are
 * made around their own (0, 0) and stacked with at, mostly from back to front, so that hulls,
 * decks and casks hide the feet of what stands in them. Adrift puts a craft on the water as one
 * moving part, while the ship sets up its own moving parts for wake, hull, sails and foam. The
 * finished lists leave through sets.
 */
import * as k from '../kit.ts';

const { at, floating, iso, lap, shadow, surf, unit } = k;

const cask = (height: number, paint: k.Paint = 'wood') => k.barrel(height, paint, 'copper');
/**
 * Stands on (0, 0) and reaches up to -height, so whatever hangs on it is placed by that number: a
 * mast of 124 carries its sail at -120, just under the top.
 */
const mast = (height: number, width = 8) =>
  k.tube(
    [
      [0, 0],
      [0, -height],
    ],
    'timber',
    width,
  );
/** Square sail filled by the wind; (0, 0) is the middle of its yard. */
const sail = (width: number, height: number, first: k.Paint, second: k.Paint, sign?: k.Art) => {
  // Half the width; the points below are counted from the middle of the yard.
  const w = width / 2;
  // Both sides bend to the right, which is what makes the wind visible: the right one bulges out
  // to 1.14 w, the left one is drawn in to 0.8 w. The lower edge rises in the middle to about 0.9
  // of the height. A stripe or sign has to lean the same way to look as if it were on the cloth.
  const shape = k.path(
    `M${-w * 0.9} 0L${w * 0.9} 0C${w * 1.14} ${height * 0.34} ${w * 1.14} ${height * 0.7} ${w * 0.96} ${height}C${w * 0.4} ${height * 0.86} ${-w * 0.4} ${height * 0.86} ${-w * 0.96} ${height}C${-w * 0.8} ${height * 0.7} ${-w * 0.8} ${height * 0.34} ${-w * 0.9} 0Z`,
  );
  // Three stripes of the first paint over the second. For a width of 108 they start at -54, -10.8
  // and 32.4 and are 21.6 wide, so the last one ends exactly at 54. Their edges curve like the
  // cloth, and the sign sits slightly right of the middle for the same reason. The yard comes last
  // to cover the upper edge; it is at least 6 thick, and the factor takes over for sails wider
  // than about 171.
  return [
    k.body(shape, second, {
      on: k.times(3, (index) =>
        k.flat(
          k.path(
            `M${-w + index * w * 0.8} 0L${-w + (index + 0.5) * w * 0.8} 0C${-w * 0.76 + (index + 0.5) * w * 0.8} ${height * 0.4} ${-w * 0.76 + (index + 0.5) * w * 0.8} ${height * 0.7} ${-w + (index + 0.5) * w * 0.8} ${height}L${-w + index * w * 0.8} ${height}C${-w * 0.76 + index * w * 0.8} ${height * 0.7} ${-w * 0.76 + index * w * 0.8} ${height * 0.4} ${-w + index * w * 0.8} 0Z`,
          ),
          first,
        ),
      ),
    }),
    sign && at(w * 0.06, height * 0.46, sign),
    k.tube(
      [
        [-w * 1.04, 0],
        [w * 1.04, 0],
      ],
      'timber',
      Math.max(6, width * 0.07),
    ),
  ];
};

/**
 * Two logs and two casks with a deck across them. The deck is drawn last and covers the upper
 * parts of the casks. Its top lies at 26 + 11 = 37, which is why masts are set at about -40. Two
 * of the drawings below share this one piece.
 */
const raft = k.art(
  [-46, 46].map((x) => at(x, 6, at(0, 0, k.log(86, 13, 'tan')))),
  at(-46, 2, cask(46)),
  at(46, 2, cask(46)),
  k.box({ w: 0.86, d: 0.56, h: 11, z: 26 }, 'wood', {
    left: k.planks('wood', 90, 11, 11),
    right: k.planks('wood', 60, 11, 11),
  }),
);
/** What floats can bob, arrive and sink. */
const adrift = (width: number, ...content: k.Art[]) => floating(width, k.moving('craft', content));

/**
 * From a lone cask to a raft with treasure. Flag and mast come before the cask they stand in, so
 * its front hides their lower ends; on the rafts the deck is there first and the mast stands on
 * it. The aura of the last one is inside adrift and moves along with the craft.
 */
const barrel = [
  adrift(40, at(0, 2, cask(78), { rotate: -9 })),
  adrift(42, at(0, 2, [at(4, -66, k.flag(50, 'red')), cask(82)], { rotate: 5 })),
  adrift(
    46,
    at(0, 2, [
      at(0, -70, mast(104)),
      cask(86),
      at(0, -168, sail(84, 72, 'red', 'cream')),
      at(0, -172, k.flag(22, 'lemon')),
    ]),
  ),
  adrift(
    84,
    at(0, -4, [
      raft,
      at(0, -40, [mast(124), at(0, -120, sail(108, 84, 'teal', 'cream')), at(0, -122, k.flag(24, 'red'))]),
    ]),
  ),
  adrift(
    84,
    at(0, -104, k.aura(100, 'lemon')),
    at(0, -4, [
      raft,
      at(-18, -42, [
        mast(142),
        at(0, -138, sail(116, 82, 'berry', 'cream', k.goldStar(21))),
        at(0, -140, k.flag(26, 'gold')),
      ]),
      at(
        12,
        -30,
        k.coffer(
          { w: 0.5, d: 0.36, h: 28 },
          {
            paint: 'wood',
            lid: 'open',
            rise: 32,
            lock: k.lock(16),
            filling: [at(0, 8, k.coinHeap(68)), at(-10, -18, k.gem(10, 'red'))],
          },
        ),
      ),
    ]),
  ),
];

/**
 * Two straight cords over the full height of a face, at 22 percent of the width to either side of
 * the middle: x -22 and 22 on a face 100 wide.
 */
const rope = (width: number, height: number) =>
  [-0.22, 0.22].map((x) => k.stroke(k.line([x * width, 0], [x * width, -height]), 'straw', 5, 'dark'));
const label = k.body(k.rect(-11, -8, 22, 17, 2), 'parchment', {
  line: 2.2,
  on: [
    k.stroke(k.line([-6, -2], [6, -2]), 'ink', 1.8, 'base'),
    k.stroke(k.line([-6, 3], [2, 3]), 'ink', 1.8, 'base'),
  ],
});
/** Palm between dunes: the sign of the caravan. */
const palmSign = (r: number) => [
  k.body(k.circle(0, 0, r), 'gold'),
  k.body(k.circle(0, 0, r * 0.74), 'sky', {
    line: 2.2,
    on: k.flat(k.ellipse(0, r * 0.8, r, r * 0.5), 'sand'),
  }),
  at(-r * 0.08, r * 0.44, k.palm(r * 1.06, { nuts: false })),
];
/**
 * This list is evaluated while the module loads, although rope2 and rivets are written below it.
 * That works because function declarations are hoisted; as arrow functions in constants they would
 * throw here. The handle of the second box starts at z 66, the height of 50 plus the rise of 16.
 * The strongbox repeats its measures of 0.76, 0.6 and 74 for both walls, so door and sign stay in
 * place only if the three are changed together.
 */
export const caravanbox = [
  unit(
    shadow(0, 3, 60),
    k.crate(0.52, 46, 'tan'),
    [iso(-0.1, 0.26, 46), iso(0.14, 0.26, 46)].map(([x, y]) =>
      k.tube(
        [
          [x, y + 46],
          [x, y],
          [x + 45, y - 26],
        ],
        'straw',
        4.5,
        2.2,
      ),
    ),
    at(...iso(0.06, 0.26, 22), label, { rotate: 24 }),
  ),
  unit(
    shadow(0, 3, 76),
    k.coffer(
      { w: 0.74, d: 0.48, h: 50 },
      {
        paint: 'copper',
        surface: rope2,
        metal: 'timber',
        lid: 'flat',
        rise: 16,
        lock: at(0, 16, palmSign(20)),
      },
    ),
    k.tube([iso(-0.12, 0, 66), iso(-0.09, 0, 82), iso(0.09, 0, 82), iso(0.12, 0, 66)], 'timber', 7),
    at(...iso(0.37, 0.02, 24), k.flat(k.circle(0, 0, 7), 'teal', 'light')),
  ),
  unit(
    at(0, -70, k.aura(96, 'lemon')),
    shadow(0, 3, 86),
    k.coffer(
      { w: 0.76, d: 0.6, h: 74 },
      {
        paint: 'teal',
        surface: rivets,
        metal: 'gold',
        lid: 'flat',
        lidPaint: 'teal',
        rise: 14,
        straps: [],
        lock: '',
      },
    ),
    k.wall({ w: 0.76, d: 0.6, h: 74 }, 'left', [
      k.body(k.rect(-25, -62, 50, 50, 5), k.shade('teal', 0.14), { line: 2.8 }),
      at(0, -37, [k.wheel(17, 'gold', 6), k.body(k.circle(0, 0, 6), 'red', { line: 2.2 })]),
    ]),
    k.wall({ w: 0.76, d: 0.6, h: 74 }, 'right', at(0, -37, palmSign(18))),
    at(0, -78, k.hats.crown(34, 'gold', 'red')),
    at(0, -70, k.sparkles(76, 46, 5)),
  ),
];
function rope2(paint: k.Paint, width: number, height: number) {
  // Faces of 60 or less get planks without cords; the false that this leaves in the list draws
  // nothing.
  return [k.planks(paint, width, height, height), width > 60 && rope(width, height)];
}
function rivets(_: k.Paint, width: number, height: number) {
  // Four rivets near the corners of a face, placed by proportion: a face 100 wide and 74 high has
  // them at x -38 and 38, about 12 and 62 above its lower edge.
  return [-0.38, 0.38].map((x) =>
    [0.16, 0.84].map((y) => k.flat(k.circle(x * width, -y * height, 3.4), 'gold')),
  );
}

/**
 * The upper edge sags from -92 at the stern and -98 at the bow to about -60 amidships. The golden
 * rail in caravanship follows it with points of its own and has to be changed along with it.
 */
const hull = k.path(
  'M-140 -92C-132 -40 -112 -4 -74 8C-20 18 46 18 84 6C122 -8 142 -50 150 -98C118 -74 96 -66 60 -62C10 -58 -50 -58 -84 -64C-104 -68 -122 -78 -140 -92Z',
);
const porthole = (x: number, y: number) =>
  at(x, y, [
    k.body(k.circle(0, 0, 10), 'gold', { line: 2.8 }),
    k.body(k.circle(0, 0, 6), 'lemon', { line: 2 }),
  ]);
/**
 * Water goes behind and in front: the wake is drawn before the ship and the foam after it, so the
 * hull sits in the sea. Masts and cargo start near -58 and come before the hull, which covers
 * their feet. The plank lines and the teal band run past both ends and leave it to the hull's
 * outline to cut them. The portholes climb slightly towards the ends, from about -29.2 at x -4 to
 * -32.1 at x -78, to follow the curve of the hull.
 */
const caravanship = unit(
  k.moving('wake', surf(0, -6, 140, 34)),
  k.moving(
    'ship',
    at(0, -4, [
      // Stern with its cabin, bow with its figure.
      at(-96, -66, [
        k.body(
          k.poly(
            [
              [-40, -4],
              [-44, -62],
              [30, -56],
              [34, 8],
            ],
            [4, 6, 6, 4],
          ),
          'copper',
          {
            on: k.planks('copper', 110, 90, 13),
          },
        ),
        [-18, 12].map((x) => at(x, -18, k.window(17, 25, { frame: 'gold' }))),
        k.tube(
          [
            [-52, -64],
            [36, -57],
          ],
          'gold',
          9,
        ),
        at(-48, -68, [
          k.stroke(k.line([0, 0], [0, -14]), 'gold', 5),
          at(0, -26, k.lantern(26, 'lemon', 'gold')),
        ]),
      ]),
      at(4, -58, [mast(230, 12)]),
      at(84, -58, [mast(150, 9)]),
      at(-48, -60, mast(154, 8)),
      at(-48, -208, k.moving('sail', sail(72, 72, 'teal', 'cream'))),
      at(86, -204, k.moving('sail', sail(84, 92, 'teal', 'cream'))),
      // Cargo on deck.
      at(-34, -56, at(0, 0, k.crate(0.3, 32, 'tan'))),
      at(52, -56, k.barrel(46)),
      at(112, -70, k.sack(44, 'cloth')),
      at(14, -50, k.sack(40, 'tan', { band: 'teal' })),
      at(4, -274, k.moving('sail', sail(150, 136, 'red', 'cream', palmSign(34)))),
      at(4, -286, k.flag(34, 'lemon')),
      k.body(hull, 'wood', {
        on: [
          k.times(5, (index) =>
            k.stroke(
              k.curve([
                [-150, -76 + index * 17],
                [-80, -46 + index * 16],
                [0, -40 + index * 15],
                [80, -46 + index * 16],
                [160, -82 + index * 18],
              ]),
              'wood',
              2.8,
              'line',
              0.6,
            ),
          ),
          k.stroke(
            k.curve([
              [-150, -60],
              [-80, -30],
              [0, -24],
              [80, -30],
              [160, -66],
            ]),
            'teal',
            15,
            'base',
          ),
        ],
      }),
      k.tube(
        [
          [-142, -94],
          [-86, -66],
          [0, -59],
          [70, -64],
          [118, -78],
          [152, -102],
        ],
        'gold',
        9,
      ),
      [-78, -42, -4, 34, 72].map((x) => porthole(x, -29 + Math.abs(x) * -0.04)),
      at(152, -108, at(0, 0, [k.body(k.circle(0, 0, 11), 'gold'), k.goldStar(9, 'lemon')])),
    ]),
  ),
  k.moving('foam', lap(0, -16, 122, 26)),
);

/** Something under a cloth: nobody knows what it is. */
const unknown = unit(
  k.glow(0, -52, 74, 'lilac', 0.7),
  shadow(0, 3, 62),
  k.body(
    k.blob(
      [
        [-58, 6],
        [-50, -30],
        [-30, -84],
        [0, -100],
        [32, -86],
        [50, -34],
        [60, 8],
        [40, 0],
        [24, 18],
        [4, 6],
        [-16, 20],
        [-36, 2],
      ],
      0.9,
    ),
    'violet',
    {
      on: [
        [
          [-20, -84, -36, 4],
          [22, -84, 40, 2],
        ].map(([a, b, c, d]) =>
          k.stroke(
            k.curve([
              [a!, b!],
              [(a! + c!) / 2 - 3, -40],
              [c!, d!],
            ]),
            'violet',
            4,
            'dark',
          ),
        ),
      ],
    },
  ),
  at(0, -46, k.letters('?', 52, 'lemon')),
  at(0, -50, k.sparkles(60, 52, 4, 'lilac', 12)),
);

/** What an ornament of the board stands on: trodden ground under its foot. */
const decorator = unit(
  k.flat(k.cloud(0, 0, 46, 17, 9), 'earth', 'dark', 0.16),
  at(-34, 6, k.stone(11, 8)),
  at(31, 8, k.stone(8, 6)),
);

/**
 * K.family takes a list, so the ship, the riddle and the ornament are wrapped in one of a single
 * drawing. In the other two the position tells the drawings apart and should be kept.
 */
export const sets = [
  k.family('barrel', barrel),
  k.family('caravanbox', caravanbox),
  k.family('caravanship', [caravanship]),
  k.family('unknown', [unknown]),
  k.family('decorator', [decorator]),
];
