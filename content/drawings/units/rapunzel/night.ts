/*
 * Builds finished pictures of spiders, mushrooms and bats, and of the places they come from, once
 * when the module is loaded, and hands them out grouped into families. Small builders such as
 * `web`, `spider`, `bellCap`, `batHead` and `hanging` return nested lists of art around their own
 * (0, 0); `at` then moves, turns or scales them into a scene, and `unit` closes the scene. Within
 * a list, later entries lie over earlier ones, so order decides what is in front. The mixed
 * colours are shared constants that must be defined above the scenes using them.
 */
import * as k from '../../kit.ts';

/**
 * Coordinates follow SVG: y grows downwards, so heights are negative. The scenes stand on about y
 * = 0, with their shadows a few units below it.
 */
const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Who comes out around the tower when the lamps are lit.

const threads = (paint: k.Paint, ...ways: k.Point[][]) =>
  ways.map((way) => [
    stroke(k.curve(way), paint, 3.6, 'dark', 0.5),
    stroke(k.curve(way), paint, 2.4, 'light'),
  ]);

/** Web around (0, 0), as far as the given ends of its spokes. */
const web = (ends: k.Point[], rounds = 3) => {
  // `part` is how far out the ring lies, as a share of the spokes. Each side of the ring is a
  // curve of three points whose middle is pulled in to 0.84 of the chord's middle, which makes the
  // thread sag towards the hub. For the ends (-54, -10) and (-44, 42) at part 1, the middle (-49,
  // 16) becomes (-41.16, 13.44).
  const ring = (part: number) =>
    ends.map((end, index) => {
      // The remainder closes the ring: with eight ends, index 7 is joined to index 0. The ends
      // must therefore be given in order around the hub, or threads would cross.
      const next = ends[(index + 1) % ends.length]!;
      // Plain multiplication works as scaling because the hub is (0, 0).
      const [ax, ay, bx, by] = [end[0] * part, end[1] * part, next[0] * part, next[1] * part];
      // The first and last point lie exactly on two neighbouring spokes, so sides of the same ring
      // meet without a gap.
      return [
        [ax, ay],
        [((ax + bx) / 2) * 0.84, ((ay + by) / 2) * 0.84],
        [bx, by],
      ] as k.Point[];
    });
  // Spokes come first and the rings are laid over them. With 3 rounds the parts are 0.3, 0.63 and
  // 0.97, with 4 they are 0.225, 0.475, 0.725 and 0.975: no ring shrinks to a point, and the
  // outermost stays just inside the ends of the spokes.
  return [
    ends.map((end) => threads('milk', [[0, 0], end])),
    Array.from({ length: rounds }, (_, index) => threads('milk', ...ring((index + 0.9) / rounds))),
  ];
};

/**
 * Shared by the round body, the legs and the three tufts on top, so that they look like one coat.
 */
const fuzz = k.mix('ink', 'night', 0.34);
/**
 * Colours the feet only. The cheeks name their own coral, so a change here leaves them as they
 * are.
 */
const sock = 'coral';

/** Round spider whose eight feet wear socks; (0, 0) is its middle, `r` its size. */
const spider = (r: number, { spread = 1, on }: { spread?: number; on?: k.Art } = {}) => [
  [-1, 1].map((side) =>
    [
      [-0.5, 1.5, -0.9, 1.9, 0.1],
      [-0.2, 1.7, -0.4, 2.1, 0.7],
      [0.15, 1.6, 0.1, 1.9, 1.15],
      [0.45, 1.2, 0.6, 1.3, 1.5],
    ].map(([y, kneeX, kneeY, footX, footY]) => {
      // Hip, knee and foot, taken from a row of multiples of `r` and mirrored by `side`. For r =
      // 20 the first row on the right gives (14, -10), (30, -18) and (38, 2). `spread` moves knee
      // and foot sideways but not the hip, so a narrower spider keeps its legs attached.
      const way: k.Point[] = [
        [side * r * 0.7, y! * r],
        [side * kneeX! * r * spread, kneeY! * r],
        [side * footX! * r * spread, footY! * r],
      ];
      // The sock is set on the last point of the leg and comes after it, covering the open end of
      // the tube. It is shifted outwards by 0.05 of `r`, which gives the foot a direction. The
      // line width of 2.4 stays the same at every size.
      return [
        tube(way, fuzz, r * 0.16, 2.4),
        at(...way[2]!, body(k.ellipse(side * r * 0.05, 0, r * 0.2, r * 0.15), sock, { line: 2.4 })),
      ];
    }),
  ),
  body(k.circle(0, 0, r), fuzz, {
    on: [flat(k.ellipse(0, r * 0.66, r * 0.62, r * 0.36), 'plum', 'light', 0.6)],
  }),
  [-0.3, 0, 0.3].map((x) =>
    at(x * r, -r * 0.9, body(k.petal(r * 0.34, r * 0.17, 0.8), fuzz, { line: 2.4 }), { rotate: x * 80 }),
  ),
  [-1, 1].map((side) => [
    body(k.circle(side * r * 0.36, -r * 0.1, r * 0.32), 'milk', { line: 2.4 }),
    flat(k.circle(side * r * 0.3, -r * 0.06, r * 0.17), 'ink', 'line'),
    flat(k.circle(side * r * 0.3 - r * 0.05, -r * 0.13, r * 0.06), 'milk', 'shine'),
    flat(k.circle(side * r * 0.66, r * 0.3, r * 0.13), 'coral', 'base', 0.8),
  ]),
  at(0, r * 0.36, k.smile(r * 0.44)),
  on,
];

/**
 * The middle is 24 above the ground while the front feet reach 1.5 * 20 = 30 below it, so they
 * stand at y = 6 and the back ones at -22. That difference makes the flat drawing look as if it
 * stood on a floor.
 */
const tinySpider = unit(shadow(2, 3, 44, 17), at(0, -24, spider(20)));

/** Dry branch that bends over from the ground on the left. */
const bough = (height: number, reach: number, width = 11) => [
  tube(
    [
      [-reach * 0.7, 4],
      [-reach * 0.86, -height * 0.56],
      [-reach * 0.4, -height * 0.94],
      [reach * 0.6, -height],
    ],
    'timber',
    width,
  ),
  tube(
    [
      [-reach * 0.8, -height * 0.52],
      [-reach * 1.3, -height * 0.72],
    ],
    'timber',
    width * 0.7,
  ),
];

/**
 * The thread ends at y = -64, but the spider's body starts at -46 - 21 = -67, so the last 3 units
 * are hidden behind it and no gap shows. Move thread and spider together. `spread` 0.8 brings the
 * widest feet from 44 to about 35 units from the middle, as legs hang closer when nothing is under
 * them.
 */
const onThread = unit(
  shadow(0, 4, 52, 20),
  bough(128, 52),
  at(30, -126, k.leaf(22, 12, 'flame'), { rotate: 80 }),
  threads('milk', [
    [12, -122],
    [12, -64],
  ]),
  at(12, -46, spider(21, { spread: 0.8 })),
);

/**
 * Web and spider share the place (2, -66), which keeps the spider on the hub. The ends of the
 * spokes are measured from there to meet the hoop: (56, 2) lands on (58, -64), beside the hoop's
 * point (62, -62). If the hoop changes, the ends must be fitted again by hand. The web follows the
 * hoop so that its threads lie over the wood.
 */
const inWeb = unit(
  shadow(0, 5, 62, 24),
  // Its web is stretched in a hoop of bent willow.
  tube(
    [
      [-12, 8],
      [-56, -30],
      [-58, -92],
      [-10, -136],
      [44, -118],
      [62, -62],
      [36, -8],
      [6, 8],
    ],
    'timber',
    11,
  ),
  at(
    2,
    -66,
    web(
      [
        [-54, -10],
        [-44, 42],
        [-2, 66],
        [42, 44],
        [56, 2],
        [40, -46],
        [-4, -64],
        [-46, -46],
      ],
      4,
    ),
  ),
  at(2, -66, spider(25)),
  at(-38, -104, k.waterDrop(5)),
  at(42, -30, k.waterDrop(4.6)),
  at(-52, -30, k.leaf(26, 14, 'flame'), { rotate: -70 }),
);

/**
 * The additions in `on` use the spider's own coordinates but fixed numbers. The spectacles at 11.6
 * fit eyes at 0.36 * 32 = 11.52, so another size needs new numbers. The gold thread starts at
 * (-60, -96), just under the edge of the body, which is drawn later and hides the start; it ends
 * at (28, -34), where the needle is placed. The reel's core has no lid because the upper disc
 * covers it. The tape is drawn twice, wide and then narrower, which leaves a rim.
 */
const seamstress = unit(
  shadow(2, 7, 74, 32),
  // On a reel of gold thread, before a dress that is nearly done.
  at(-34, 4, [
    k.cylinder(27, 8, 'wood'),
    at(
      0,
      -7,
      k.cylinder(18, 30, 'gold', {
        lid: false,
        on: k.times(6, (index) =>
          stroke(
            k.curve([
              [-20, -index * 6],
              [0, -index * 6 + 11],
              [20, -index * 6],
            ]),
            'gold',
            2.6,
            'dark',
          ),
        ),
      }),
    ),
    at(0, -36, k.cylinder(27, 8, 'wood')),
  ]),
  at(44, 0, [
    tube(
      [
        [0, 2],
        [0, -84],
      ],
      'timber',
      8,
    ),
    k.cylinder(17, 6, 'timber'),
    body(
      path(
        'M-15 -86C-6 -78 6 -78 15 -86C18 -72 13 -62 12 -54C22 -36 30 -22 32 -10C14 -2 -14 -2 -32 -10C-30 -22 -22 -36 -12 -54C-13 -62 -18 -72 -15 -86Z',
      ),
      'mint',
      {
        on: [
          [-14, -16],
          [2, -24],
          [16, -14],
          [-4, -44],
          [8, -62],
        ].map(([x, y]) => flat(k.star(x!, y!, 5, 5, 0.5), 'lemon')),
      },
    ),
  ]),
  threads('lemon', [
    [-60, -96],
    [-10, -40],
    [28, -34],
  ]),
  at(-34, -78, [
    spider(32, {
      on: [
        // Spectacles for fine work, and a measuring tape.
        [-1, 1].map((side) => [
          stroke(k.circle(side * 11.6, -3, 13), 'gold', 4.4),
          stroke(k.circle(side * 11.6, -3, 13), 'gold', 2, 'light'),
        ]),
        at(0, -30, [
          body(path('M-22 4C-22 -18 22 -18 22 4C8 10 -8 10 -22 4Z'), 'milk', { line: 2.8 }),
          at(0, -14, k.bow(17, 'pink')),
        ]),
        stroke(
          k.curve([
            [-26, 16],
            [0, 31],
            [26, 16],
          ]),
          'lemon',
          8,
        ),
        stroke(
          k.curve([
            [-26, 16],
            [0, 31],
            [26, 16],
          ]),
          'lemon',
          5,
          'base',
        ),
      ],
    }),
  ]),
  at(28, -34, [
    stroke(k.line([-4, 2], [16, -10]), 'silver', 6),
    stroke(k.line([-4, 2], [16, -10]), 'silver', 3, 'light'),
  ]),
);

// ---- their corners

const plank = k.mix('timber', 'clay', 0.4);
/**
 * The walls stand on the floor slab, hence z: 9 for a slab 9 high, and end flush with it: 0.37
 * plus half of 0.08 is 0.41, half of 0.82. They come before the web, which hangs in front of them.
 * The web's scale of 0.76 does not reach the spider, which is placed separately, so its 9 is its
 * real size here.
 */
const corner = unit(
  shadow({ w: 0.84, d: 0.84 }),
  k.box({ w: 0.82, d: 0.82, h: 9 }, plank, {
    left: k.planks(plank, 90, 9, 9),
    right: k.planks(plank, 90, 9, 9),
  }),
  // Two walls that meet in the back.
  k.box({ u: -0.37, v: 0, w: 0.08, d: 0.82, h: 70, z: 9 }, 'tan', { right: k.planks('tan', 90, 70, 18) }),
  k.box({ u: 0, v: -0.37, w: 0.82, d: 0.08, h: 50, z: 9 }, 'tan', { left: k.planks('tan', 90, 50, 17) }),
  at(
    0,
    -36,
    web(
      [
        [-58, -6],
        [-46, 28],
        [0, 34],
        [46, 28],
        [58, -6],
        [30, -34],
        [0, -50],
        [-30, -34],
      ],
      3,
    ),
    { scale: 0.76 },
  ),
  at(16, -28, spider(9)),
  at(-26, 6, k.bucket(32, 'water', false)),
  // The broom knows why it stays outside.
  tube(
    [
      [66, 6],
      [48, -62],
    ],
    'wood',
    8,
  ),
  at(66, 4, [
    [-24, -8, 8, 24].map((turn) =>
      at(0, 0, body(k.petal(34, 13, 0.2), 'straw', { line: 2.6 }), { rotate: 168 + turn }),
    ),
    body(k.rect(-9, -8, 18, 10, 4), 'red', { line: 2.6 }),
  ]),
);

/**
 * Belongs to this roof alone. The colour of the same name in parts.ts is a different mix and is
 * not used here.
 */
const slates = k.mix('slate', 'violet', 0.4);
/** On its roof: from the ridge down to the eaves, and from its front to its back, both from 0 to 1. */
const onRoof = (down: number, back: number) => k.iso(0.54 * down, 0.5 - 0.96 * back, 100 - 90 * down);
/**
 * `onRoof` repeats the corners given to `k.slope`: down 0 is the ridge at height 100, down 1 the
 * eaves at 0.54 and height 10. If the slope moves, change both, or the window leaves the roof. The
 * bars cross at (0.46, 0.48), halfway between the window's edges 0.26 and 0.66, and 0.3 and 0.66.
 * The dark gable comes first, then what is inside it, and the beams last to cover the raw edges.
 * The final thread drops 22 straight down from the end of the cross beam, because only its second
 * coordinate changes.
 */
const attic = unit(
  shadow({ w: 1, d: 0.9 }),
  k.box({ w: 0.94, d: 0.84, h: 16 }, 'tan', {
    left: k.planks('tan', 100, 16, 8),
    right: k.planks('tan', 100, 16, 8),
  }),
  // The gable is open towards us.
  body(k.poly([k.iso(-0.47, 0.42, 16), k.iso(0.47, 0.42, 16), k.iso(0, 0.42, 94)], 3), 'ink', {
    on: [flat(k.circle(-40, -20, 40), 'plum', 'base', 0.6)],
  }),
  k.slope(
    [k.iso(0.54, 0.5, 10), k.iso(0.54, -0.46, 10)],
    [k.iso(0, 0.5, 100), k.iso(0, -0.46, 100)],
    slates,
    { shaded: true, rows: 6 },
  ),
  // Somebody is up.
  body(k.poly([onRoof(0.26, 0.3), onRoof(0.26, 0.66), onRoof(0.66, 0.66), onRoof(0.66, 0.3)], 3), 'lemon', {
    line: 4,
    on: k.glow(...onRoof(0.46, 0.48), 26, 'milk', 0.8),
  }),
  stroke(k.line(onRoof(0.26, 0.48), onRoof(0.66, 0.48)), 'timber', 4),
  stroke(k.line(onRoof(0.46, 0.3), onRoof(0.46, 0.66)), 'timber', 4),
  at(
    ...k.iso(0, 0.42, 46),
    [
      web(
        [
          [-34, -26],
          [-38, 12],
          [-4, 40],
          [30, 56],
          [32, 18],
          [10, -38],
          [-6, -66],
        ],
        3,
      ),
      at(2, 2, spider(14)),
    ],
    { scale: 0.66 },
  ),
  at(...k.iso(-0.22, 0.42, 18), k.candle(17, 'cream', 'gold')),
  at(...k.iso(0.26, 0.5, 14), at(0, 0, k.chest(32, 'teal'))),
  tube([k.iso(-0.54, 0.5, 10), k.iso(0, 0.5, 100)], plank, 12),
  tube([k.iso(0.54, 0.5, 10), k.iso(0, 0.5, 100)], plank, 12),
  tube([k.iso(-0.28, 0.5, 56), k.iso(0.28, 0.5, 56)], plank, 9),
  at(...k.iso(0, 0.5, 100), body(k.circle(0, -4, 9), 'gold', { gloss: true })),
  threads('milk', [k.iso(0.3, 0.5, 56), [k.iso(0.3, 0.5, 56)[0], k.iso(0.3, 0.5, 56)[1] + 22]]),
);

// ---- mushrooms that shine

const pale = k.mix('milk', 'mint', 0.3);
/**
 * Default colour of `bellCap` hats, and used for the big lantern hat too, so one change keeps the
 * glowing ones alike.
 */
const shining = k.mix('teal', 'mint', 0.4);

/**
 * Defaults are filled in by `bellCap`, so a caller names just what differs.
 */
interface CapOptions {
  /**
   * Colour of the hat alone.
   */
  paint?: k.Paint;
  /**
   * Colour of the stalk alone; the underside with its lines stays `pale` whatever is given here.
   */
  stem?: k.Paint;
  /**
   * Used in its light tone. The four spots are placed by shares of width and height, so they keep
   * their pattern on tall and flat hats.
   */
  spots?: k.Paint;
  /** Lines below the cap are seen. */
  open?: boolean;
}
/** Mushroom with a hat like a bell, on (0, 0). */
const bellCap = (
  height: number,
  w: number,
  { paint = shining, stem = pale, spots = 'lemon', open = true }: CapOptions = {},
) => [
  k.taper(
    [
      [0, 2],
      [w * 0.06, -height * 0.3],
      [0, -height * 0.62],
    ],
    w * 0.46,
    w * 0.3,
    stem,
  ),
  at(0, -height * 0.5, [
    open &&
      body(k.ellipse(0, 0, w * 0.5, w * 0.17), pale, {
        line: 2.8,
        on: [-0.3, -0.1, 0.1, 0.3].map((x) =>
          stroke(k.line([x * w, -20], [x * w * 0.6, 20]), pale, 2.4, 'dark'),
        ),
      }),
    body(
      path(
        `M${-w * 0.56} ${w * 0.04}C${-w * 0.5} ${-height * 0.3} ${-w * 0.2} ${-height * 0.52} ${w * 0.02} ${-height * 0.52}C${w * 0.24} ${-height * 0.52} ${w * 0.5} ${-height * 0.3} ${w * 0.56} ${w * 0.04}C${w * 0.2} ${-w * 0.1} ${-w * 0.2} ${-w * 0.1} ${-w * 0.56} ${w * 0.04}Z`,
      ),
      paint,
      {
        on: [
          [-0.24, -0.14, 0.1],
          [0.16, -0.24, 0.12],
          [0.32, -0.06, 0.08],
          [-0.06, -0.38, 0.07],
        ].map(([x, y, r]) => flat(k.ellipse(x! * w, y! * height, r! * w, r! * w * 0.84), spots, 'light')),
      },
    ),
  ]),
];

/**
 * Too young for a hat, so it is not made by `bellCap`. The ellipse has its middle at -22 and is 22
 * high to each side, which sets its lowest point on y = 0, in the earth of the mound drawn before
 * it.
 */
const mushroomButton = unit(
  shadow(2, 3, 40, 16),
  at(0, 2, k.mound(76, 20, 'bark')),
  body(k.ellipse(0, -22, 25, 22), pale, { gloss: true, on: flat(k.ellipse(4, -8, 22, 12), 'mint') }),
  at(0, -18, k.face(18, 'sleeping')),
  at(-32, 4, k.grass(18)),
);

/**
 * The hat of a `bellCap` sits at half its height and rises 0.52 of the height above that. The
 * small tip is thus at 4 - 42 * 1.02 = -38.84, about level with the big hat's foot at 2 - 42 =
 * -40, so the small one fits beneath the brim. The big one has a stronger mix than `pale`, which
 * keeps the two apart.
 */
const paleMushroom = unit(
  shadow(2, 4, 46, 18),
  at(-26, 4, bellCap(42, 34, { paint: pale, spots: 'mint' })),
  at(8, 2, bellCap(84, 62, { paint: k.mix('milk', 'mint', 0.46), spots: 'milk' })),
);

/**
 * The glow is first so that it stays behind everything. Inside `k.lit` the tall mushroom comes
 * last and overlaps its neighbours. Its stalk goes up to 0.62 of the height, past the hat's foot
 * at 0.5, so that no gap can open; the hat covers the rest. The three sparks are outside `k.lit`
 * and keep their plain colour.
 */
const glowingMushroom = unit(
  k.glow(0, -60, 96, 'mint', 0.6),
  shadow(2, 5, 56, 22),
  k.lit('mint', [at(-38, 4, bellCap(62, 42)), at(40, 8, bellCap(50, 36)), at(0, 0, bellCap(122, 84))]),
  [
    [-54, -84],
    [48, -96],
    [20, -138],
  ].map(([x, y]) => flat(k.circle(x!, y!, 4), 'lemon', 'light')),
);

/**
 * A `bellCap` built by hand, since the stalk has to be thick enough for a door. The lines under
 * the brim run from (index - 4) * 18 to (index - 4) * 10, so index 4 is upright and the outer ones
 * lean in from 72 to 40. The lanterns hang at -58 and 60, inside the hat's half width of 72, and
 * are left out of `k.lit` because they have a light of their own.
 */
const mushroomLantern = unit(
  k.glow(0, -86, 118, 'lemon', 0.5),
  shadow(2, 7, 66, 30),
  k.lit('mint', [
    at(-48, 6, bellCap(58, 40)),
    // Somebody has put a door into it, and windows, and lives there.
    k.taper(
      [
        [0, 6],
        [4, -40],
        [0, -92],
      ],
      60,
      46,
      pale,
    ),
    at(0, -84, [
      body(k.ellipse(0, 0, 64, 20), pale, {
        line: 3,
        on: k.times(9, (index) =>
          stroke(k.line([(index - 4) * 18, -20], [(index - 4) * 10, 20]), pale, 2.6, 'dark'),
        ),
      }),
      body(path('M-72 6C-66 -50 -28 -90 4 -92C34 -90 66 -50 72 6C26 -14 -26 -14 -72 6Z'), shining, {
        on: [
          [-30, -22, 13],
          [16, -46, 15],
          [44, -12, 10],
          [-8, -74, 8],
        ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.84), 'lemon', 'light')),
      }),
    ]),
    at(-2, 5, k.door(22, 34, 'brick', 'clay')),
    at(2, -50, [
      body(k.circle(0, 0, 13), 'timber'),
      body(k.circle(0, 0, 9), 'lemon', { line: 2.4 }),
      stroke(k.line([-9, 0], [9, 0]), 'timber', 3),
      stroke(k.line([0, -9], [0, 9]), 'timber', 3),
    ]),
  ]),
  // Lights hang from its brim.
  [-58, 60].map((x) =>
    at(x, -76, [stroke(k.line([0, 0], [0, 16]), 'timber', 3), at(0, 30, k.lantern(24, 'gold', 'timber'))]),
  ),
  at(46, 12, k.grass(24)),
);

/**
 * One colour for both logs, so that they look like the same wood.
 */
const wet = k.mix('bark', 'slate', 0.24);
/**
 * Log, moss, mushroom: each rests on the one before. The moss reaches from x = -36 to 52, and the
 * mushroom at -22 has to stay within that to grow out of it.
 */
const dampLog = unit(
  shadow(2, 6, 72, 26),
  k.log(126, 22, wet),
  at(8, -40, [
    body(path('M-44 4C-40 -12 36 -14 44 2C40 14 30 8 24 18C16 10 4 12 -4 22C-12 10 -28 16 -34 8Z'), 'moss'),
  ]),
  at(-22, -40, bellCap(30, 24, { paint: pale, spots: 'mint' })),
  at(26, 12, k.waterDrop(6)),
  at(-6, 16, k.waterDrop(5)),
  at(64, 10, k.grass(24)),
);

/**
 * The dark ellipse turns the end of the log into an opening. The two little mushrooms are drawn
 * after it and are not part of its `on`, so their own place and size must keep them inside: at x =
 * -6 the opening ends at about y = 33, and that foot stands at 32. The others follow the moss and
 * stand on top or in front.
 */
const hollowLog = unit(
  shadow(4, 8, 84, 34),
  k.log(158, 38, wet),
  // One can see right into it, and it shines.
  at(-72, -40, [
    body(k.ellipse(0, 0, 28, 34), 'ink', { on: k.glow(0, 18, 30, 'mint', 0.9) }),
    at(-6, 32, bellCap(30, 21)),
    at(9, 30, bellCap(23, 17)),
  ]),
  at(8, -74, [
    body(
      path('M-62 6C-54 -18 56 -20 68 2C64 18 50 10 42 26C30 14 12 18 2 34C-10 16 -30 24 -42 14Z'),
      'moss',
      { on: [flat(k.cloud(-20, -4, 30, 8, 7), 'moss', 'light', 0.6)] },
    ),
  ]),
  at(-14, -78, bellCap(56, 40)),
  at(24, -80, bellCap(40, 30)),
  at(54, -66, k.grass(24, 'leaf')),
  at(78, 8, bellCap(38, 30)),
  at(34, 6, k.grass(28)),
);

// ---- bats

const coat = k.mix('brick', 'bark', 0.4);
/**
 * The bare part of the wings, spread or folded, against `coat` for the fur.
 */
const skin = k.mix('coral', 'clay', 0.4);

/**
 * Ears come first, so the head covers their roots, and they lean outwards by 24 degrees. Eyes and
 * mouth arrive as finished art in the head's coordinates and are not scaled by `r`; a caller that
 * changes the size must change them as well. The nose comes after the eyes and the mouth after the
 * nose.
 */
const batHead = (r: number, eyes: k.Art, mouth: k.Art = '') => [
  [-1, 1].map((side) =>
    at(
      side * r * 0.62,
      -r * 0.5,
      [body(k.petal(r * 1.3, r * 0.86, 0.8), coat), flat(k.petal(r * 0.9, r * 0.44, 0.8), 'rose')],
      { rotate: side * 24 },
    ),
  ),
  body(k.ellipse(0, 0, r, r * 0.9), coat, { on: flat(k.ellipse(0, r * 0.56, r * 0.56, r * 0.4), 'tan') }),
  [-1, 1].map((side) => flat(k.ellipse(side * r * 0.64, r * 0.3, r * 0.18, r * 0.13), 'coral', 'base', 0.7)),
  eyes,
  body(k.ellipse(0, r * 0.22, r * 0.16, r * 0.12), 'pink', { line: 2, depth: 1 }),
  mouth,
];
/**
 * `r` must be that of the head it goes on. For 26 the teeth start between 2.08 and 6.24 from the
 * middle and end at y = 18.2, while the chin is at 23.4, so they never stick out below the face.
 */
const fangs = (r: number) => [
  at(0, r * 0.44, k.smile(r * 0.44)),
  [-1, 1].map((side) =>
    body(
      k.poly(
        [
          [side * r * 0.08, r * 0.5],
          [side * r * 0.24, r * 0.47],
          [side * r * 0.17, r * 0.7],
        ],
        1,
      ),
      'milk',
      { line: 1.8, depth: 0.6 },
    ),
  ),
];

/** Wrapped up in its own wings, hanging head down from (0, 0). */
const hanging = (r: number, face: k.Art) => [
  [-1, 1].map((side) =>
    tube(
      [
        [side * r * 0.3, -4],
        [side * r * 0.3, r * 0.5],
      ],
      coat,
      r * 0.2,
      2.4,
    ),
  ),
  at(0, r * 2.5, face, { rotate: 180 }),
  body(
    path(
      `M${-r * 0.5} ${r * 0.3}C${-r * 1.3} ${r * 0.7} ${-r * 1.2} ${r * 1.8} ${-r * 0.3} ${r * 2.2}L${r * 0.1} ${r * 1.9}L${r * 0.1} ${r * 0.36}Z`,
    ),
    skin,
  ),
  body(
    path(
      `M${r * 0.5} ${r * 0.3}C${r * 1.3} ${r * 0.7} ${r * 1.2} ${r * 1.8} ${r * 0.3} ${r * 2.2}C${-r * 0.1} ${r * 1.6} ${-r * 0.14} ${r * 0.9} ${-r * 0.1} ${r * 0.3}Z`,
    ),
    k.shade(skin, -0.1),
    {
      on: [0.3, 0.7].map((part) =>
        stroke(
          k.curve([
            [r * part, r * 0.3],
            [r * (part + 0.16), r * 1.1],
            [r * 0.3, r * 2.2],
          ]),
          skin,
          3,
          'line',
          0.6,
        ),
      ),
    },
  ),
];

/**
 * `hanging` sets the head 2.5 * r below the feet and turns it by 180 degrees, so the face is
 * written upright here, with the smile at +9, and appears upside down. Both 19s, for wrapping and
 * head, must agree, or the wings no longer meet the face. The feet begin 4 above the given place:
 * -96 - 4 = -100, the height of the branch. The wings are drawn after the head and close over the
 * neck.
 */
const sleepingBat = unit(
  shadow(0, 4, 50, 18),
  bough(100, 48, 10),
  at(8, -96, hanging(19, batHead(19, k.eyes(19, 'umber', { wide: 0.44 }).closed, at(0, 9, k.smile(8))))),
  at(36, -40, k.letters('Z', 11, 'sky', { line: 2 })),
);

/**
 * The half turn in `hanging` also swaps the sides: the open eye at x = -10 is seen on the right,
 * where the wing is stretched. That wing comes before the body, so its root disappears behind the
 * wrapped one. Since the eyes differ, they are drawn by hand instead of with `k.eyes`.
 */
const wakingBat = unit(
  shadow(0, 5, 58, 21),
  bough(132, 58, 12),
  at(-70, -92, k.leaf(24, 13, 'flame'), { rotate: -60 }),
  // He stretches one wing.
  at(22, -98, k.wing(66, coat, { web: skin, claws: 'cream' }), { rotate: 46 }),
  at(
    10,
    -126,
    hanging(
      24,
      batHead(
        24,
        [
          // One eye is awake.
          at(-10, -2, [
            flat(k.ellipse(0, 0, 5, 6.6), 'ink', 'line'),
            flat(k.circle(-1.6, -2.4, 2), 'milk', 'shine'),
          ]),
          stroke(
            k.curve([
              [6, -1],
              [10.6, 2],
              [15, -1],
            ]),
            'ink',
            2.6,
          ),
        ],
        body(k.ellipse(0, 12, 6, 7), 'berry', { line: 2.2 }),
      ),
    ),
  ),
  // The moon woke it.
  at(-30, -46, k.moon(17)),
);

/**
 * The wing is drawn for the right side. The left one is flipped and gets the opposite turn and
 * place, which keeps the pair symmetrical whatever the span.
 */
const batWings = (span: number) =>
  [-1, 1].map((side) =>
    at(side * 10, -4, k.wing(span, coat, { web: skin, claws: 'cream' }), {
      flip: side < 0,
      rotate: side * 14,
    }),
  );

/**
 * What makes it fly is the gap: the feet end at -66 + 47 = -19, and the shadow stays on the
 * ground. Wings are first and the head last, to hide the joints. The 26 appears for head, eyes and
 * fangs and must be the same in all three.
 */
const flyingBat = k.scaled(
  1.14,
  unit(
    shadow(0, 4, 54, 17, 0.24),
    at(0, -66, [
      batWings(78),
      body(k.ellipse(0, 16, 19, 25), coat, { on: flat(k.ellipse(0, 20, 11, 16), 'tan') }),
      [-7, 7].map((x) => body(k.ellipse(x, 41, 5, 6), 'rose', { line: 2.2 })),
      at(0, -18, batHead(26, k.eyes(26, 'umber', { wide: 0.42 }).open, fangs(26))),
    ]),
  ),
);

/**
 * The strap ends at (24, 40), beneath the bag that covers x 17 to 51 and y 36 to 62, so draw the
 * bag after it. The feet come before the letter, whose upper edge at -8 hides their lower part:
 * that is how they seem to hold it. Bag, letter and cap have fixed sizes and do not follow the
 * head's 32. The letter ends about 4 above the ground, so there is little room to hang anything
 * lower.
 */
const postBat = unit(
  shadow(0, 5, 66, 22, 0.26),
  at(0, -92, [
    batWings(104),
    body(k.ellipse(0, 20, 24, 31), coat, { on: flat(k.ellipse(0, 24, 14, 20), 'tan') }),
    // His bag goes across.
    tube(
      [
        [-20, 2],
        [4, 24],
        [24, 40],
      ],
      'blue',
      6,
      2.4,
    ),
    at(34, 46, [
      body(k.rect(-17, -10, 34, 26, 5), 'blue'),
      body(path('M-17 -10L17 -10L17 -2L0 8L-17 -2Z'), 'blue', { line: 2.6 }),
      body(k.circle(0, 4, 4), 'gold', { line: 2 }),
    ]),
    at(
      -10,
      58,
      [
        [-8, 10].map((x) => body(k.ellipse(x, -10, 6, 7), 'rose', { line: 2.4 })),
        body(k.rect(-30, -8, 60, 38, 3), 'milk', {
          on: [stroke(k.line([-30, -8], [0, 14], [30, -8]), 'milk', 3, 'line', 0.7)],
        }),
        at(0, 12, k.loveHeart(9)),
      ],
      { rotate: -6 },
    ),
    at(0, -22, [
      batHead(32, k.eyes(32, 'umber', { wide: 0.42 }).open, fangs(32)),
      at(0, -22, [
        body(path('M-27 0C-30 -22 30 -22 27 0Z'), 'blue'),
        body(path('M-31 -3C-10 6 10 6 31 -3C30 10 14 14 0 13C-14 14 -30 10 -31 -3Z'), 'ink', { line: 2.8 }),
        at(0, -8, k.goldStar(7)),
      ]),
    ]),
  ]),
);

// ---- where they sleep

const rock = k.mix('slate', 'teal', 0.24);
/**
 * Eyes without a face; (x, y) is the point between them. For r = 5 the eyes lie 6 to each side and
 * are 5 wide to each side, leaving a gap of 2. The pupils sit at 5.5, a little nearer to the
 * middle.
 */
const peeping = (x: number, y: number, r: number, paint: k.Paint = 'lemon') =>
  [-1, 1].map((side) => [
    flat(k.ellipse(x + side * r * 1.2, y, r, r * 1.2), paint),
    flat(k.ellipse(x + side * r * 1.1, y, r * 0.42, r * 0.9), 'ink', 'line'),
  ]);

/**
 * The crack is handed to `k.crag` as something on the rock, but the eyes are drawn later and
 * freely. Each pair reaches 2.2 * r from its middle, 10 units for the upper one, and has to fit
 * the crack at that height.
 */
const cranny = unit(
  shadow(2, 6, 62, 28),
  k.crag(112, 78, rock, -0.1, [
    flat(
      path('M-8 8C-24 -8 -12 -22 -20 -36C-12 -46 4 -52 6 -60C14 -50 22 -40 14 -26C26 -12 20 -2 14 8Z'),
      'ink',
      'line',
    ),
  ]),
  peeping(0, -28, 4.6),
  peeping(3, -9, 3.6, 'flame'),
  at(-54, 8, k.stone(30, 20, rock)),
  at(50, 12, k.grass(24)),
);

/**
 * Three crags, the back one first, make one hill; the opening is cut over all of them. The teeth
 * stand along its upper edge and are turned by 180 degrees to point down, in the colour of the
 * rock so that they seem to grow from it. The eyes come after the teeth and look out in front of
 * them.
 */
const darkCave = unit(
  shadow(2, 8, 84, 38),
  k.crag(116, 110, rock, 0.14),
  at(-34, 4, k.crag(92, 84, k.shade(rock, 0.08), -0.14)),
  at(26, 10, k.crag(88, 68, rock, 0.1)),
  body(path('M-46 14C-52 -18 -34 -48 -2 -51C30 -49 46 -22 42 14C14 22 -18 22 -46 14Z'), 'ink', {
    on: flat(k.ellipse(0, 22, 40, 20), 'plum', 'base', 0.6),
  }),
  // Teeth of stone.
  [
    [-24, -38, 14],
    [-8, -47, 18],
    [12, -46, 14],
    [26, -38, 12],
  ].map(([x, y, length]) => at(x!, y!, body(k.petal(length!, 9, 1), rock, { line: 2.6 }), { rotate: 180 })),
  peeping(-20, -12, 5),
  peeping(16, -18, 4.4, 'flame'),
  peeping(6, 4, 5.4),
  at(-70, 12, k.stone(38, 26, rock)),
  at(66, 16, k.grass(28)),
);

/**
 * Order within each family runs from the plainest picture to the richest. The logs are reduced
 * here, not in their drawings, because they are the widest: 126 * 0.9 is 113 and 158 * 0.84 is
 * 133.
 */
export const sets = [
  k.family('rpspider', [tinySpider, onThread, inWeb, seamstress]),
  k.family('rpspidersource', [corner, attic]),
  k.family('rpmushroom', [mushroomButton, paleMushroom, glowingMushroom, mushroomLantern]),
  k.family('rpmushroomsource', [k.scaled(0.9, dampLog), k.scaled(0.84, hollowLog)]),
  k.family('rpbat', [sleepingBat, wakingBat, flyingBat, postBat]),
  k.family('rpbatsource', [cranny, darkCave]),
];
