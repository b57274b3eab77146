/*
 * Draws four families of six treasures each and exports them as sets. Anchors and wheels come from
 * one builder apiece, which takes a look object and falls back to plain parts where a field is
 * left out; most spyglasses are chained together from barrels, and most hooks combine a bent tube
 * with a cuff. Builders draw around their own origin, and the units then lift, turn or scale the
 * result onto a base. Order in a list is order of painting: glow and shadow first, supports next,
 * ornaments last.
 */
import * as k from '../../kit.ts';
import { brass, eye, kelp, pearl, weed } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

// What pirates wish for: anchors, wheels, spyglasses and hooks, from what is washed up to what is sung about.

const hemp = k.mix('sand', 'honey', 0.35);
/**
 * Shared by the silver anchor, wheel, spyglass and hook, so the four match.
 */
const silver = k.mix('silver', 'blue', 0.14);
/**
 * Serves both the rusted hooks and the spot on the tin spyglass.
 */
const rust = k.mix('brick', 'copper', 0.4);
/**
 * Each triple is x, y and the size of one sparkle. The units call it outside their scaled or
 * lifted groups, so the places count from the ground.
 */
const glitter = (...places: [number, number, number][]) =>
  places.map(([x, y, r]) => at(x, y, k.sparkle(r, 'milk')));
/**
 * Sets one link on each point and adds none between, so the caller must space the points closer
 * than a link is long. At size 9 a link is 18 by about 11, and the first step of the chained
 * anchor is about 15, which lets them overlap. Odd links turn by 62 and even ones by 8, so
 * neighbours seem to interlock.
 */
const chain = (way: k.Point[], paint: k.Paint = 'iron', size = 8) =>
  way.map(([x, y], index) =>
    at(x, y, band(k.ellipse(0, 0, size, size * 0.62), paint, size * 0.56), { rotate: index % 2 ? 62 : 8 }),
  );

/**
 * One rope drawn in two pieces: the first lies behind the stone and comes out at the right, the
 * second leaves the dark hole in front and bends over to meet it. Moving both to one side of the
 * stone in the list would undo the threading.
 */
const stoneAnchor = unit(
  shadow(3, 3, 42, 17),
  tube(
    [
      [0, -44],
      [20, -62],
      [42, -46],
      [46, -14],
      [34, 4],
    ],
    hemp,
    7,
  ),
  body(
    path('M-31 0C-34 -26 -22 -56 0 -58C22 -56 34 -26 31 0C16 10 -16 10 -31 0Z'),
    k.mix('slate', 'iron', 0.3),
  ),
  flat(k.circle(0, -42, 8), 'ink', 'line'),
  tube(
    [
      [0, -42],
      [-2, -58],
      [6, -66],
      [14, -58],
    ],
    hemp,
    7,
  ),
);
/**
 * The left pole stands at y -12 and the right one at -4, because the second crossbeam slopes down
 * to the right. The two lashings come after the three poles, since they have to wrap over the
 * tops.
 */
const woodenAnchor = unit(
  shadow(3, 3, 52, 20),
  tube(
    [
      [-44, -2],
      [40, -14],
    ],
    'wood',
    12,
  ),
  tube(
    [
      [-34, -16],
      [34, 0],
    ],
    'wood',
    12,
  ),
  k.body(k.ellipse(0, -24, 21, 17), 'slate'),
  [
    [-1, -30],
    [1, -22],
  ].map(([side, foot]) =>
    tube(
      [
        [side! * 30, foot! + 18],
        [side! * 27, -34],
        [side! * 6, -72],
      ],
      'wood',
      9,
    ),
  ),
  tube(
    [
      [4, 2],
      [2, -36],
      [2, -74],
    ],
    'wood',
    8,
  ),
  [-70, -62].map((y) => band(k.line([-12, y], [14, y - 2]), hemp, 8)),
  tube(
    [
      [2, -74],
      [12, -90],
      [30, -84],
    ],
    hemp,
    6,
  ),
);
/**
 * What one anchor changes against the plain form. Places in these fields are those of the anchor
 * at size 1 and grow with it.
 */
interface AnchorLook {
  paint: k.Paint;
  /**
   * Replaces the crossbar at y -70. The fallback works through ??, so an empty list counts as
   * given and leaves the anchor without a bar.
   */
  stock?: k.Art;
  /**
   * Asked once for -1 and once for 1; the result should sit on the arm ends at (side * 37, -34).
   */
  flukes?: (side: 1 | -1) => k.Art;
  /**
   * Painted last, over shaft, bar and ring.
   */
  on?: k.Art;
}
/** Stands on its crown at (0, 0), 100 high at size 1. */
const anchor = (s: number, { paint, stock, flukes, on }: AnchorLook) =>
  at(
    0,
    0,
    [
      tube(
        [
          [-37, -34],
          [-27, -12],
          [0, -4],
          [27, -12],
          [37, -34],
        ],
        paint,
        11 / s + 2,
      ),
      [-1, 1].map(
        (side) =>
          flukes?.(side as 1 | -1) ??
          body(
            k.poly(
              [
                [side * 24, -30],
                [side * 42, -52],
                [side * 51, -22],
              ],
              2,
            ),
            paint,
            { line: 3 },
          ),
      ),
      tube(
        [
          [0, -84],
          [0, -6],
        ],
        paint,
        12,
      ),
      stock ??
        tube(
          [
            [-25, -70],
            [25, -70],
          ],
          paint,
          9,
        ),
      band(k.circle(0, -95, 10), paint, 8),
      on,
    ],
    { scale: s },
  );
/**
 * Bar and flukes are the plain ones. The rope starts at y -92, within the ring around -95, so it
 * seems tied there. The arms are given the width 11 / s + 2, which scaling turns into 11 + 2s:
 * 12.9 here and 13.8 at size 1.42, so they hardly thicken while the shaft grows in full.
 */
const ironAnchor = unit(
  shadow(3, 3, 54, 20),
  anchor(0.94, {
    paint: 'iron',
    on: tube(
      [
        [0, -92],
        [18, -74],
        [-14, -52],
        [14, -30],
        [32, -36],
      ],
      hemp,
      6,
    ),
  }),
);
/**
 * The chain lies outside the scaled anchor and uses ground coordinates. The ring's middle comes to
 * -95 * 1.12 = -106.4, and the first link at (4, -112) hangs within it; a new size means moving
 * the links too.
 */
const chained = unit(
  shadow(3, 4, 60, 23),
  anchor(1.12, {
    paint: k.mix('night', 'iron', 0.5),
    // Only x is multiplied by side, so one path serves both arms: the tips land at (44, -60) and
    // (-44, -60).
    flukes: (side) =>
      body(
        path(
          `M${side * 22} -28C${side * 30} -40 ${side * 40} -52 ${side * 44} -60C${side * 52} -44 ${side * 54} -30 ${side * 48} -16Z`,
        ),
        k.mix('night', 'iron', 0.5),
      ),
  }),
  chain(
    [
      [4, -112],
      [18, -118],
      [32, -110],
      [42, -96],
      [46, -80],
      [42, -64],
      [30, -52],
      [14, -44],
      [0, -42],
      [-16, -44],
      [-30, -36],
      [-42, -22],
      [-48, -6],
      [-42, 6],
      [-28, 9],
      [-14, 8],
    ],
    'slate',
    9,
  ),
);
/**
 * The wider bar ends at 32, and the balls at 35 with radius 7.6 cover its ends. The bow sits at y
 * -70, where bar and shaft cross.
 */
const silverAnchor = unit(
  shadow(3, 4, 60, 23),
  anchor(1.26, {
    paint: silver,
    stock: [
      tube(
        [
          [-32, -70],
          [32, -70],
        ],
        silver,
        8,
      ),
      [-1, 1].map((side) => body(k.circle(side * 35, -70, 7.6), 'sea', { line: 2.8, gloss: true })),
    ],
    on: [at(0, -40, k.scallop(15, 'coral', false)), at(0, -70, k.bow(42, 'red'))],
  }),
  glitter([54, -110, 12]),
);
/**
 * A fish tail rooted on the arm end. The shape is symmetrical, so turning it by side * 22 is
 * enough to mirror the pair and no flip is needed. Its 0.86 multiplies with the anchor's own
 * scale, about 1.22 in all at 1.42.
 */
const tailFluke = (side: 1 | -1) =>
  at(
    side * 37,
    -34,
    body(
      path('M0 8C-10 -4 -26 -8 -30 -30C-18 -28 -6 -24 0 -12C6 -24 18 -28 30 -30C26 -8 10 -4 0 8Z'),
      'gold',
      { line: 3 },
    ),
    { rotate: side * 22, scale: 0.86 },
  );
/**
 * The base is 11 high and the anchor is raised by 10, so the crown sinks in by 1 and no gap shows.
 * The star at -99 lies on the ring, near y -151 after scaling and lifting.
 */
const goldenAnchor = unit(
  k.glow(0, -80, 104, 'honey', 0.6),
  shadow(3, 5, 64, 26),
  k.cylinder(36, 11, 'sea', { lid: 'water' }),
  at(
    0,
    -10,
    anchor(1.42, {
      paint: 'gold',
      flukes: tailFluke,
      stock: [
        tube(
          [
            [-34, -70],
            [-14, -66],
            [14, -66],
            [34, -70],
          ],
          'gold',
          8,
        ),
        [-1, 1].map((side) => at(side * 38, -72, k.gem(9, 'red'))),
      ],
      on: [at(0, -40, k.gem(12, 'teal')), at(0, -18, k.gem(7, 'red')), at(0, -99, k.goldStar(9))],
    }),
  ),
  glitter([-60, -130, 13], [64, -104, 12]),
);

/**
 * What one wheel changes. Fields that hold art use the wheel's middle as (0, 0) and are not scaled
 * for it, so their numbers must suit the r that is passed.
 */
interface WheelLook {
  paint: k.Paint;
  /**
   * Colours both the thin ring on the rim and the hub disc.
   */
  trim?: k.Paint;
  /**
   * Spokes stand 360 / spokes degrees apart, the first pointing straight up; each carries a grip.
   */
  spokes?: number;
  /**
   * Goes on top of the hub disc, whose radius is 0.28 of r.
   */
  hub?: k.Art;
  /**
   * Lies over the rings but under the hub disc.
   */
  rim?: k.Art;
  /**
   * Called for each spoke in that spoke's own turned frame, so it draws as if for the upright one,
   * at x 0 and about 1.36 * r above the middle.
   */
  grip?: (r: number) => k.Art;
}
/** Ship's wheel; (0, 0) is its middle, `r` the radius of its rim. */
const wheel = (r: number, { paint, trim = brass, spokes = 8, hub, rim, grip }: WheelLook) => [
  k.times(spokes, (index) =>
    at(
      0,
      0,
      [
        tube(
          [
            [0, 0],
            [0, -r * 1.34],
          ],
          paint,
          r * 0.12,
          3,
        ),
        grip?.(r) ?? body(k.ellipse(0, -r * 1.36, r * 0.1, r * 0.16), paint, { line: 2.8 }),
      ],
      { rotate: (index * 360) / spokes },
    ),
  ),
  stroke(k.circle(0, 0, r), paint, r * 0.3 + 6),
  stroke(k.circle(0, 0, r), paint, r * 0.3, 'base'),
  stroke(k.circle(0, 0, r), trim, r * 0.12, 'light'),
  rim,
  body(k.circle(0, 0, r * 0.28), trim, { gloss: r > 24, line: 3 }),
  hub,
];
/**
 * The pole starts at y -6, inside a base 9 high, so the two join without a gap. Its top at -h
 * should end behind the wheel: the callers stop it 14 to 18 below the wheel's middle.
 */
const post = (h: number, paint: k.Paint = 'timber') => [
  k.cylinder(27, 9, paint),
  tube(
    [
      [0, -6],
      [0, -h],
    ],
    paint,
    16,
  ),
];
/**
 * The clip's jagged lower edge runs between y -6 and 2, while the rim would reach 16 and beyond,
 * so the wheel is broken off at the ground. The sand comes afterwards and covers the cut.
 */
const brokenWheel = unit(
  shadow(3, 3, 50, 19),
  k.clip(
    path('M-90 -120L90 -120L90 -10L52 -6L34 2L6 -6L-20 2L-46 -4L-90 -2Z'),
    at(0, -16, wheel(32, { paint: 'wood', spokes: 6 }), { rotate: 12 }),
  ),
  body(
    path('M-56 2C-44 -14 -14 -16 2 -12C26 -16 48 -10 58 2C38 14 -38 14 -56 2Z'),
    k.mix('sand', 'honey', 0.2),
  ),
  at(40, 2, kelp(28, weed), { rotate: 20 }),
);
/**
 * Grips reach 1.52 * r from the middle, 47 at r 31, so the lowest one ends at about y -7, just
 * above the ground. A larger r needs a higher wheel and post.
 */
const woodenWheel = unit(
  shadow(3, 3, 46, 18),
  post(40),
  at(0, -54, wheel(31, { paint: 'wood', trim: 'straw', spokes: 6 })),
);
/**
 * The shells start at 22.5, half of the 45 between two spokes, so they fall into the gaps. Count,
 * start and turn all rely on the default of eight spokes and have to change with it.
 */
const carvedWheel = unit(
  shadow(3, 3, 50, 19),
  post(50),
  at(
    0,
    -66,
    wheel(37, {
      paint: k.mix('wood', 'copper', 0.4),
      trim: 'honey',
      rim: k
        .around(8, 0, 0, 37, 37, 22.5)
        .map(([x, y], index) => at(x, y, k.scallop(9, 'cream', false), { rotate: 22 + index * 45 })),
      hub: at(0, 0, k.starfish(9, 'coral')),
    }),
  ),
);
/**
 * The red trim reaches the hub disc as well, so the small gold circle is what sets the middle
 * apart.
 */
const brassWheel = unit(
  shadow(3, 3, 54, 21),
  post(58, 'pine'),
  at(
    0,
    -76,
    wheel(43, {
      paint: brass,
      trim: 'red',
      spokes: 10,
      // Same place as the plain grip, but round: at r 43 a ball of radius 5.6, 58.5 from the
      // middle.
      grip: (r) => body(k.circle(0, -r * 1.36, r * 0.13), 'red', { line: 2.8, gloss: true }),
      hub: flat(k.circle(0, 0, 6), 'gold', 'light'),
    }),
  ),
  at(40, 4, [
    k.cylinder(13, 22, brass),
    body(k.ellipse(0, -22, 13, 7), 'cream', { line: 2.6 }),
    stroke(k.line([-4, -19], [5, -25]), 'red', 3, 'base'),
  ]),
);
/**
 * A fish standing on its head, with the tail at the top. The flip sits on the inner group and the
 * shift on the outer, so the right one mirrors about its own axis and then moves to 31.
 */
const fishPost = (side: 1 | -1, paint: k.Paint) =>
  at(
    side * 31,
    0,
    at(
      0,
      0,
      [
        body(
          path('M-14 4C-18 -22 -6 -44 -14 -66C2 -70 18 -54 17 -30C16 -12 10 0 14 4C4 10 -6 10 -14 4Z'),
          paint,
          { on: at(0, 6, k.scales(paint, 44, 80, 10)) },
        ),
        body(
          path(
            'M-14 -62C-22 -74 -26 -86 -22 -96C-12 -92 -6 -86 -4 -78C4 -84 12 -86 20 -82C16 -70 6 -62 -6 -60Z',
          ),
          paint,
          { line: 3 },
        ),
        at(-2, -12, eye(5, 'ink')),
      ],
      { flip: side > 0 },
    ),
  );
/**
 * Eight pearls for the default eight spokes, with no start angle, so each covers the crossing of a
 * spoke and the rim.
 */
const silverWheel = unit(
  shadow(3, 4, 60, 23),
  k.cylinder(50, 9, 'sea'),
  at(0, -6, [fishPost(-1, silver), fishPost(1, silver)]),
  at(
    0,
    -94,
    wheel(48, {
      paint: silver,
      trim: 'sea',
      hub: at(0, 0, k.gem(9, 'sea')),
      rim: k.around(8, 0, 0, 48).map(([x, y]) => at(x, y, pearl(5))),
    }),
  ),
  glitter([62, -140, 12]),
);
/**
 * Twelve spokes stand 30 apart and the six gems start at 30 in steps of 60, so they take every
 * second spoke and leave the top one bare. The crown at y -72 covers the grip there, at about -71.
 */
const goldenWheel = unit(
  k.glow(0, -96, 112, 'honey', 0.6),
  shadow(3, 5, 66, 27),
  k.cylinder(56, 9, 'red'),
  at(0, -8, k.cylinder(42, 9, 'gold')),
  at(0, -14, [
    tube(
      [
        [-22, 0],
        [0, -70],
      ],
      'gold',
      12,
    ),
    tube(
      [
        [22, 0],
        [0, -70],
      ],
      'gold',
      12,
    ),
  ]),
  at(0, -110, [
    wheel(53, {
      paint: 'gold',
      trim: 'red',
      spokes: 12,
      // The drop points outwards on each spoke because the spoke's frame is turned, not the drop.
      grip: (r) => body(k.drop(0, -r * 1.34, r * 0.12, 2), 'teal', { line: 2.8 }),
      hub: at(0, 0, k.goldStar(15)),
      rim: k.around(6, 0, 0, 53, 53, 30).map(([x, y]) => at(x, y, k.gem(7, 'teal'))),
    }),
    at(0, -72, k.hats.crown(17, 'gold', 'red')),
  ]),
  glitter([-76, -160, 13], [78, -130, 12]),
);

/**
 * One section of a spyglass, listed from the eye-piece to the front.
 */
interface Barrel {
  length: number;
  /**
   * Half the height of the section; above 9 it also gets a gloss.
   */
  r: number;
  paint: k.Paint;
  /**
   * Drawn from the section's own left end on the middle line, so its x does not depend on the
   * sections before it.
   */
  on?: k.Art;
}
/** Tubes one after the other, the eye-piece at (0, 0), looking along `turn`. */
const spyglass = (turn: number, trim: k.Paint, parts: readonly Barrel[], on?: k.Art) => {
  // Where the next section begins. The map below moves it on, so it must run in order and before x
  // is used for the front glass: lengths 30, 44 and 40 begin at 0, 30 and 74 and leave x at 114.
  let x = 0;
  const drawn = parts.map(({ length, r, paint, on: own }) => {
    const from = x;
    x += length;
    // The trim ring spans x - 7 to x + 2 and stands 2.5 out on both sides, so it hides the joint.
    // The next section is painted over its last 2.
    return [
      body(k.rect(from, -r, length, r * 2, 3), paint, { gloss: r > 9, on: own && at(from, 0, own) }),
      body(k.rect(x - 7, -r - 2.5, 9, r * 2 + 5, 3), trim, { line: 2.8 }),
    ];
  });
  // Needs at least one section; with an empty list, reading the radius of the first one below
  // throws.
  const last = parts.at(-1)!;
  // Turns about the eye-piece, so a negative turn lifts the front and the caller places only the
  // near end.
  return at(
    0,
    0,
    [
      body(k.rect(-8, -parts[0]!.r - 3, 11, parts[0]!.r * 2 + 6, 4), trim, { line: 2.8 }),
      drawn,
      body(k.ellipse(x + 2, 0, 5, last.r), 'water', { line: 2.8, gloss: last.r > 12 }),
      on,
    ],
    { rotate: turn },
  );
};
/**
 * The brass disc of 29 under a glass of 21.5 leaves a frame 7.5 wide. Its lowest point is at y -5,
 * on the cloth.
 */
const lens = unit(
  shadow(3, 3, 54, 19),
  body(
    path(
      'M-52 -2C-40 -16 -20 -12 -6 -14C14 -20 34 -14 52 -6C44 0 50 8 40 12C20 6 6 16 -12 10C-26 14 -40 10 -52 -2Z',
    ),
    'berry',
    {
      on: stroke(path('M-40 2C-20 -2 20 -6 44 0'), 'berry', 3.4, 'dark'),
    },
  ),
  at(0, -34, [
    body(k.circle(0, 0, 29), brass),
    body(k.circle(0, 0, 21.5), 'water', {
      gloss: true,
      line: 3,
      on: flat(path('M-30 8C-10 0 10 16 30 4L30 30L-30 30Z'), 'sky', 'light', 0.5),
    }),
    stroke(path('M6 -20L0 -6L8 2'), 'ice', 3, 'light'),
  ]),
);
const tin = k.mix('slate', 'night', 0.25);
/**
 * The rust spot at 16 belongs to the second section, so it lies 40 + 16 = 56 along the tube. The
 * stone comes last and hides what it props up.
 */
const tinGlass = k.scaled(
  1.16,
  unit(
    shadow(4, 3, 56, 18),
    at(
      -40,
      -14,
      spyglass(-16, k.shade(tin, -0.2), [
        { length: 40, r: 10, paint: tin },
        { length: 42, r: 14, paint: tin, on: flat(k.circle(16, 4, 5), rust) },
      ]),
    ),
    at(4, 4, k.stone(34, 18, 'stone')),
  ),
);
/**
 * Also the leather of the iron and steel hooks' cuffs.
 */
const leather = k.mix('timber', 'brick', 0.3);
/**
 * The strap is one path stroked 7 and then 3 wide, a dark edge of 2 on each side. The wrappings
 * run from -12 to 12 on a section of radius 10, so they cross it fully.
 */
const leatherGlass = unit(
  shadow(4, 3, 62, 20),
  stroke(path('M-30 -22C-50 24 20 34 34 -48'), leather, 7),
  stroke(path('M-30 -22C-50 24 20 34 34 -48'), leather, 3, 'light'),
  at(
    -44,
    -14,
    spyglass(-34, brass, [
      {
        length: 38,
        r: 10,
        paint: leather,
        on: k.times(3, (index) =>
          stroke(k.line([6 + index * 9, -12], [12 + index * 9, 12]), 'straw', 3, 'base'),
        ),
      },
      { length: 52, r: 15, paint: leather, on: [stroke(k.line([0, 0], [50, 0]), 'straw', 3, 'base')] },
    ]),
  ),
  at(6, 4, k.mound(56, 22)),
);
/**
 * The middle leg comes last and its foot is 8 lower, so it seems to stand nearer than the other
 * two. All three meet at (0, -h).
 */
const legs = (paint: k.Paint, h: number, spread: number) =>
  [-1, 1, 0].map((side) =>
    tube(
      [
        [0, -h],
        [side * spread, side === 0 ? 8 : 0],
      ],
      paint,
      8,
    ),
  );
/**
 * At a turn of -20 the tube's middle line passes x 0 at about y -71, above the legs' top at -58.
 * The red knob at -60 bridges the two.
 */
const brassGlass = unit(
  shadow(4, 3, 58, 21),
  legs('wood', 58, 32),
  at(
    -52,
    -52,
    spyglass(-20, 'red', [
      { length: 32, r: 9, paint: brass },
      { length: 36, r: 13, paint: brass },
      { length: 38, r: 18, paint: brass },
    ]),
  ),
  at(0, -60, body(k.circle(0, 0, 9), 'red', { line: 3 })),
);
/**
 * The fork is listed before the tube and so holds it from behind; the pearl covers the place where
 * its prongs part.
 */
const silverGlass = unit(
  shadow(4, 4, 62, 23),
  k.cylinder(31, 9, 'sea'),
  tube(
    [
      [0, -6],
      [0, -66],
    ],
    silver,
    14,
  ),
  [-1, 1].map((side) =>
    tube(
      [
        [side * 8, -64],
        [side * 20, -76],
        [side * 12, -90],
      ],
      silver,
      7,
    ),
  ),
  at(
    -58,
    -72,
    spyglass(-24, 'sea', [
      { length: 30, r: 11, paint: silver },
      { length: 44, r: 16, paint: silver, on: [14, 28].map((x) => flat(k.circle(x, 0, 4), 'sea')) },
      { length: 40, r: 22, paint: silver, on: at(16, 0, k.starfish(10, 'coral')) },
    ]),
  ),
  at(4, -62, pearl(9)),
  glitter([70, -136, 12]),
);
/**
 * The fin goes in as the spyglass's own ornament and turns with it. Its foot is at -24 + 6 = -18,
 * exactly on the edge of the middle section of radius 18.
 */
const goldenGlass = unit(
  k.glow(0, -90, 108, 'honey', 0.6),
  shadow(4, 5, 66, 26),
  k.cylinder(42, 8, 'berry'),
  at(0, -7, k.cylinder(31, 8, 'gold')),
  at(
    0,
    -12,
    at(0, 0, [
      body(
        path('M-12 0C-16 -30 -8 -54 -22 -76C-8 -74 0 -66 0 -66C0 -66 8 -74 22 -76C8 -54 16 -30 12 0Z'),
        'gold',
        { gloss: true },
      ),
      at(0, -30, k.gem(9, 'teal')),
    ]),
  ),
  at(
    -70,
    -88,
    spyglass(
      -28,
      'berry',
      [
        { length: 32, r: 12, paint: 'gold' },
        { length: 46, r: 18, paint: 'gold', on: [12, 28].map((x) => at(x, 0, k.gem(6, 'red'))) },
        { length: 46, r: 25, paint: 'gold', on: at(18, 0, k.goldStar(12)) },
      ],
      at(
        46,
        -24,
        at(0, 0, body(path('M-16 6C-12 -12 0 -24 18 -26C12 -14 14 -2 20 6Z'), 'berry', { line: 3 })),
      ),
    ),
  ),
  glitter([-76, -140, 12], [76, -150, 14]),
);

/** Rises from its root at (0, 0) and bends to the left. */
const hookOf = (s: number, paint: k.Paint, width = 12) =>
  tube(
    k.curve([
      [0, 0],
      [0, -16 * s],
      [14 * s, -34 * s],
      [6 * s, -58 * s],
      [-18 * s, -62 * s],
      [-31 * s, -46 * s],
      [-27 * s, -32 * s],
    ]),
    paint,
    width,
  );
/**
 * The point is drawn outside the shifted group, so moving the shaft means moving it too: its wide
 * end is centred near (-25, -5), where the shaft starts at (-26, -6).
 */
const nail = unit(
  shadow(3, 3, 40, 15),
  at(4, -4, [
    tube(
      [
        [-30, -2],
        [2, -8],
        [18, -22],
        [12, -44],
      ],
      rust,
      9,
    ),
    at(12, -46, body(k.ellipse(0, 0, 14, 6), rust, { line: 3 }), { rotate: -14 }),
  ]),
  body(
    k.poly(
      [
        [-40, 0],
        [-26, -12],
        [-24, 2],
      ],
      1,
    ),
    rust,
    { line: 2.8 },
  ),
);
/**
 * The light spots are placed by hand along the bend at size 0.92 and do not follow another size.
 */
const rusty = unit(
  shadow(3, 3, 44, 17),
  hookOf(0.92, rust, 10),
  tube(
    [
      [-27, -8],
      [27, -8],
    ],
    'wood',
    15,
  ),
  body(k.rect(-7, -20, 14, 22, 3), rust, { line: 3 }),
  [
    [10, -38],
    [-8, -56],
    [4, -26],
  ].map(([x, y]) => flat(k.circle(x!, y!, 3), 'flame', 'light', 0.8)),
);
/**
 * w is half the width at the top and h the height; the foot narrows to 0.8 of w. With 23 and 36 it
 * spans 46 at the top and 36.8 at the foot. The rounded upper edge rises about 5 above h, which
 * hides a hook root set at that height.
 */
const cuff = (w: number, h: number, paint: k.Paint, on?: k.Art) =>
  body(
    path(
      `M${-w * 0.8} 2L${-w} ${-h}C${-w * 0.4} ${-h - 7} ${w * 0.4} ${-h - 7} ${w} ${-h}L${w * 0.8} 2C${w * 0.4} 10 ${-w * 0.4} 10 ${-w * 0.8} 2Z`,
    ),
    paint,
    { on },
  );
const ironHook = unit(
  shadow(3, 3, 44, 17),
  at(0, -34, hookOf(0.98, k.mix('iron', 'night', 0.3), 11)),
  cuff(23, 36, leather, [
    stroke(path('M-30 -14Q0 -6 30 -14'), 'straw', 4, 'base'),
    stroke(path('M-30 -24Q0 -16 30 -24'), 'straw', 4, 'base'),
  ]),
);
/**
 * Each strap sags by 4.5 in the middle, so its buckle spans y + 1 to y + 9 to sit centred on it.
 * The spikes stay outside the cuff's own art because they stick out past its edge.
 */
const steelHook = unit(
  shadow(3, 3, 52, 20),
  at(0, -58, hookOf(1.06, k.mix('slate', 'blue', 0.3), 12)),
  cuff(31, 58, leather, [
    [-12, -32, -50].map((y) => [
      stroke(path(`M-40 ${y}Q0 ${y + 9} 40 ${y}`), 'ink', 8, 'line'),
      flat(k.rect(-6, y + 1, 12, 8, 2), 'gold'),
    ]),
  ]),
  [-1, 1].map((side) =>
    at(
      side * 27,
      -50,
      body(
        k.poly(
          [
            [0, -5],
            [side * 16, 0],
            [0, 7],
          ],
          1,
        ),
        'silver',
        { line: 2.6 },
      ),
    ),
  ),
);
/**
 * The cuff stands 14 up on the cushion and ends at -66, so the hook's root at -64 is tucked
 * inside.
 */
const silverHook = unit(
  shadow(3, 4, 58, 23),
  body(path('M-58 0C-56 -18 -30 -22 0 -22C30 -22 56 -18 58 0C40 14 -40 14 -58 0Z'), 'sea', {
    on: stroke(path('M-60 -2C-30 10 30 10 60 -2'), 'gold', 5, 'base'),
  }),
  [-1, 1].map((side) => body(k.circle(side * 56, 0, 7), 'gold', { line: 2.8 })),
  at(0, -64, hookOf(1.2, silver, 13)),
  at(
    0,
    -14,
    cuff(29, 52, silver, [
      at(0, -26, k.scallop(14, 'coral', false)),
      stroke(path('M-40 -46Q0 -38 40 -46'), 'sea', 6, 'base'),
    ]),
  ),
  glitter([-48, -128, 12]),
);
/**
 * Tail and bird form one group, so flipping it turns both.
 */
const parrot = at(0, 0, [
  body(path('M8 -6C22 4 30 22 28 40C14 36 4 20 -4 4Z'), 'blue', { line: 3 }),
  k.bird(52, 'red', 'lemon', { wing: 'blue' }),
]);
/**
 * The hook's bend peaks at about -84 - 62 * 1.44 = -173, and the parrot at y -172 perches there. A
 * new size or root height has to move the bird as well.
 */
const goldenHook = unit(
  k.glow(0, -90, 108, 'honey', 0.6),
  shadow(3, 5, 62, 25),
  k.cylinder(44, 9, 'berry'),
  at(0, -84, hookOf(1.44, 'gold', 16)),
  at(
    0,
    -8,
    cuff(37, 76, 'gold', [
      at(0, -38, k.gem(14, 'red')),
      [-1, 1].map((side) => at(side * 22, -38, k.gem(7, 'teal'))),
      stroke(path('M-50 -66Q0 -56 50 -66'), 'berry', 8, 'base'),
      stroke(path('M-50 -10Q0 0 50 -10'), 'berry', 8, 'base'),
    ]),
  ),
  at(12, -172, at(0, 0, parrot, { flip: true })),
  glitter([-64, -130, 13], [62, -96, 11]),
);

export const sets = [
  k.family('seaanchor', [stoneAnchor, woodenAnchor, ironAnchor, chained, silverAnchor, goldenAnchor]),
  k.family('seawheel', [brokenWheel, woodenWheel, carvedWheel, brassWheel, silverWheel, goldenWheel]),
  k.family('seaspyglass', [lens, tinGlass, leatherGlass, brassGlass, silverGlass, goldenGlass]),
  k.family('seapiratehook', [nail, rusty, ironHook, steelHook, silverHook, goldenHook]),
];
