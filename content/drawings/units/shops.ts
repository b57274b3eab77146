/*
 * Builds the pictures of three market stalls, a bank, cinema gear with an open-air screen, three
 * television sets and a ruin. Small helpers return pieces of art, and larger constants nest those
 * pieces with at and iso and gather them in unit. Lists are painted in order, so what stands
 * behind comes first and what lies in front comes last. Everything is built once while the module
 * loads, so a constant must stand above the constants that use it. The finished drawings leave
 * through sets, grouped under family names, and ruins is also exported by itself.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Shared by the bank's steps, walls, brick pattern and gable, so a change here tints them all
 * together.
 */
const marble = k.mix('milk', 'silver', 0.4);

/**
 * Slides a box along the counter by u alone, with v fixed at 0. The fruit stall sets its boxes
 * 0.28 apart and each is 0.24 wide, which leaves a gap of 0.04; a wider crate would run into its
 * neighbour.
 */
const fruitBox = (u: number, filling: k.Art) => at(...iso(u, 0), [k.crate(0.24, 12, 'straw', filling)]);

/** Lie before a stall while its customers earn some. */
const passCrystals = (u: number, v: number) =>
  at(...iso(u, v), [
    at(-17, -4, k.hiding('crystal', k.crystal(50, 26, 'violet'))),
    at(15, -2, k.hiding('crystal2', k.crystal(42, 22, 'violet'))),
    at(-2, 9, k.hiding('crystal3', k.crystal(34, 20, 'violet'))),
    at(-23, -34, k.hiding('glint', k.sparkle(20, 'milk'))),
    at(20, -26, k.hiding('glint', k.sparkle(16, 'milk'))),
  ]);

/**
 * The filling of each box is placed from the crate's own middle, so the same three offsets serve
 * all three boxes and only the colour changes. The big apple sits in a part named 'sign', apart
 * from the fixed goods. Basket, pumpkin and crystals follow the booth because they stand in front
 * of it and must overlap its foot.
 */
const fruitStall = unit(
  k.booth(
    'wood',
    'leaf',
    'cream',
    [
      fruitBox(-0.28, [
        k.fruit(9, 'red', false),
        at(-10, -1, k.fruit(8, 'red', false)),
        at(8, -4, k.fruit(8, 'red', false)),
      ]),
      fruitBox(0, [
        k.fruit(9, 'flame', false),
        at(-10, -1, k.fruit(8, 'flame', false)),
        at(8, -4, k.fruit(8, 'flame', false)),
      ]),
      fruitBox(0.28, [
        k.fruit(9, 'plum', false),
        at(-10, -1, k.fruit(8, 'plum', false)),
        at(8, -4, k.fruit(8, 'plum', false)),
      ]),
    ],
    // An apple as large as the roof.
    k.moving('sign', at(0, -22, k.fruit(42, 'red'))),
  ),
  at(
    ...iso(-0.3, 0.64),
    k.basket(38, 'straw', [at(-8, -4, k.fruit(9, 'lemon')), at(8, -4, k.fruit(9, 'lemon'))], false),
  ),
  at(...iso(0.62, 0.1), k.pumpkin(40)),
  passCrystals(0.2, 0.66),
);

/**
 * Laid out like the fruit stall: goods along v 0, a sign part, then two piles and the crystals in
 * front. Saw and hammer lean by -38 and 36 degrees, so they cross, and the hammer is painted over
 * the saw. Both sit in one 'sign' part and so stay crossed when that part moves.
 */
const buildersStall = unit(
  k.booth(
    'timber',
    'blue',
    'cream',
    [
      at(...iso(-0.24, 0), k.ashlars(2, 0.15, 'stone')),
      at(...iso(0.06, 0), at(0, -1, k.log(38, 6, 'wood'))),
      at(...iso(0.28, 0), k.crystals(26, 'blue', 3)),
    ],
    k.moving('sign', [
      at(0, 20, k.saw(92), { rotate: -38 }),
      at(-22, 22, k.hammer(104, 'iron', 'wood'), { rotate: 36 }),
    ]),
  ),
  at(...iso(-0.36, 0.62), at(0, 0, k.logPile(2, 46, 8))),
  at(...iso(0.62, 0.06), k.ashlars(2, 0.18, 'brick')),
  passCrystals(0.2, 0.66),
);

/**
 * Drawn around its own origin and laid last on the star of the bargain stall's roof, so that rays
 * and star stay behind it.
 */
const percent = k.letters('%', 30, 'milk', { line: 2.8 });

/**
 * Each nested group stands on the one before, so heights add up: the gold base is 10 high and the
 * next group starts at -10, the roof sits 84 above that and the star another 76, which puts the
 * star at -170. Changing the base height means changing that first offset too. The stripes are
 * larger than what they cover: the outermost roof stripe reaches 80 * 0.96 * 1.15, about 88, on a
 * cone of radius 80, so no bare strip is left at the rim.
 */
const bargainStall = unit(
  shadow(0, 2, 102, 54),
  // A round booth like a fairground tent.
  k.cylinder(68, 10, 'gold'),
  at(0, -10, [
    k.cylinder(58, 34, 'pink', {
      on: [-44, -16, 14, 42].map((x) => k.flat(k.rect(x - 7, -40, 13, 90), 'milk')),
    }),
    k.hoops(60, [31], 'gold', 7),
    at(0, -36, [
      k.body(k.ellipse(0, 0, 52, 28), 'berry', { line: 3 }),
      at(-26, 4, k.gift(0.22, 'water', 'gold')),
      at(24, 6, k.gift(0.24, 'leaf', 'red')),
      at(0, 14, k.gift(0.22, 'violet', 'lemon')),
    ]),
    [-56, 56].map((x) =>
      k.tube(
        [
          [x, -30],
          [x, -92],
        ],
        'gold',
        7,
      ),
    ),
    at(0, -84, [
      k.cone(
        80,
        66,
        'milk',
        [-0.84, -0.42, 0, 0.42, 0.84].map((part) =>
          k.flat(
            k.poly([
              [0, -66],
              [80 * (part - 0.1) * 1.15, 66],
              [80 * (part + 0.12) * 1.15, 66],
            ]),
            'pink',
          ),
        ),
      ),
      at(0, -76, [
        k.rays(58, 12, 'lemon', 0.6),
        at(0, 0, k.body(k.star(0, 0, 42, 12, 0.78, 4), 'red')),
        percent,
      ]),
    ]),
  ]),
  at(-74, 14, k.moving('balloon', k.balloon(104, 'water', -8))),
  at(76, 14, k.moving('balloon', k.balloon(92, 'gold', 8))),
  passCrystals(0.36, 0.36),
);

/** White hall with golden columns that keeps the island's coins. */
const bank = unit(
  shadow({ w: 1.02, d: 0.98 }),
  k.box({ w: 1.02, d: 0.98, h: 10 }, marble),
  k.box({ w: 0.92, d: 0.88, h: 9, z: 10 }, marble),
  at(0, -19, [
    k.box({ u: -0.06, v: -0.02, w: 0.66, d: 0.7, h: 66 }, marble, {
      left: [
        k.bricks(marble, 70, 66, 14),
        [-16, 14].map((x) => at(x, -20, k.window(17, 30, { frame: 'gold' }))),
      ],
      right: [
        k.body(k.rect(-20, -54, 40, 56, 4), 'gold', { line: 3 }),
        // The vault's door with its wheel.
        k.body(k.circle(0, -26, 18), 'iron'),
        k.stroke(k.circle(0, -26, 8), 'gold', 4, 'base'),
        [0, 60, 120].map((turn) =>
          at(0, -26, k.stroke(k.line([0, -11], [0, 11]), 'gold', 3.4, 'base'), { rotate: turn }),
        ),
      ],
    }),
    [-0.32, -0.11, 0.11, 0.32].map((v) =>
      at(...iso(0.38, -v), [
        k.cylinder(8, 6, 'gold', { line: 2.6 }),
        at(0, -5, k.cylinder(5.6, 58, 'gold', { line: 2.8 })),
        at(0, -62, k.cylinder(8, 5, 'gold', { line: 2.6 })),
      ]),
    ),
    k.roof({ u: 0.02, v: 0, w: 0.88, d: 0.82, h: 70 }, 46, 'teal', {
      ridge: 'u',
      gable: marble,
      over: 0.07,
      gableArt: at(0, -10, k.coin(12)),
    }),
    at(...iso(-0.04, 0, 116), [
      k.glow(0, -22, 48, 'lemon', 0.8),
      k.cylinder(13, 7, 'gold', { line: 2.8 }),
      at(0, -34, k.coin(27)),
    ]),
  ]),
  at(-66, 24, k.coinHeap(46)),
  at(...iso(0.62, 0.34), k.coinStack(4, 12)),
);

// The cinema: what it takes, and at last the screen under the stars.
const reelOf = (r: number, paint: k.Paint = 'silver') =>
  k.art(
    k.body(k.circle(0, 0, r), paint, { gloss: false }),
    k.around(5, 0, 0, r * 0.56).map(([x, y]) => k.body(k.circle(x, y, r * 0.24), 'night', { line: 2.4 })),
    k.body(k.circle(0, 0, r * 0.15), 'red', { line: 2.2 }),
  );

const film = (points: k.Point[]) =>
  k.art(
    k.stroke(k.curve(points), 'ink', 23, 'line'),
    k.stroke(k.curve(points), 'night', 18, 'base'),
    k.stroke(k.curve(points), 'lemon', 9, 'base'),
  );

/**
 * The strip is painted before the reel, so its loose start is hidden. The first point (6, -6) lies
 * about 35 from the reel's centre at (0, -40), inside the radius of 42, while the second point
 * (34, 0) lies about 52 away and shows.
 */
const reel = unit(
  shadow(2, 2, 58, 26),
  film([
    [6, -6],
    [34, 0],
    [56, -12],
    [72, 2],
  ]),
  at(0, -40, reelOf(42)),
);

/**
 * Runs three legs from one shared top at (0, -height) to fixed feet, so only the height varies and
 * the spread stays the same. The foot nearest to us, at y 14, comes last and is painted over the
 * other two. Whatever stands on top should start a little lower than the height: the camera sits
 * at -62 on 66 and the small projector at -32 on 36, which hides the joint. The exclamation marks
 * are there because the pairs are typed as plain number lists.
 */
const tripod = (height: number) =>
  [
    [-30, 2],
    [30, 2],
    [4, 14],
  ].map(([x, y]) =>
    k.tube(
      [
        [0, -height],
        [x!, y!],
      ],
      'wood',
      7,
    ),
  );

/**
 * The camera looks to the left: the hood widens from 22 at the body to 38 at its mouth, and the
 * glass closes that mouth at x -58. The reels overlap the top of the body a little, the larger one
 * ending at -66 + 21 = -45 where the body starts at -48, so they do not seem to float.
 */
const camera = unit(
  shadow(0, 4, 56, 28),
  tripod(66),
  at(0, -62, [
    k.body(k.rect(-36, -48, 66, 48, 7), 'umber', {
      on: [k.flat(k.rect(-40, -16, 80, 8), 'gold')],
    }),
    k.body(
      k.poly(
        [
          [-34, -34],
          [-34, -12],
          [-58, -4],
          [-58, -42],
        ],
        3,
      ),
      'iron',
    ),
    k.body(k.ellipse(-58, -23, 7, 19), 'sky', { line: 3, gloss: true }),
    at(-16, -66, reelOf(21)),
    at(22, -62, reelOf(18)),
    k.tube(
      [
        [30, -22],
        [44, -22],
        [44, -10],
      ],
      'gold',
      5,
      2.4,
    ),
  ]),
);

/** Tickets and popcorn. */
/** On its table, with a beam that already looks for a screen. */
const projector = unit(
  shadow({ w: 0.62, d: 0.4 }),
  k.box({ w: 0.62, d: 0.4, h: 30 }, 'red', {
    left: k.bunting([-28, -27], [28, -27], ['lemon', 'teal', 'cream'], 4),
  }),
  at(0, -33, [
    at(
      -52,
      -26,
      k.flat(
        k.poly([
          [0, -9],
          [-54, -34],
          [-54, 30],
          [0, 9],
        ]),
        'lemon',
        'light',
        0.6,
      ),
    ),
    at(-12, -82, reelOf(32)),
    at(40, -66, reelOf(25, 'gold')),
    k.body(
      k.poly(
        [
          [-34, -52],
          [40, -52],
          [46, -6],
          [-34, -6],
        ],
        7,
      ),
      'teal',
      {
        on: [
          k.flat(k.rect(-40, -20, 90, 8), 'gold'),
          [10, 20, 30].map((x) => k.stroke(k.line([x, -44], [x, -28]), 'teal', 3.4)),
        ],
      },
    ),
    k.body(k.rect(-54, -38, 24, 24, 4), 'iron'),
    k.body(k.ellipse(-55, -26, 7, 14), 'lemon', { line: 3, gloss: true }),
  ]),
);

/** Red bench with its back to us and three who watch. */
const bench = (u: number, v: number) =>
  k.art(
    k.box({ u, v, w: 1.1, d: 0.13, h: 14, z: 12 }, 'red', { line: 3 }),
    (
      [
        [-0.36, 'umber'],
        [0, 'gold'],
        [0.34, 'ink'],
      ] as [number, k.ColorName][]
    ).map(([place, hair], index) =>
      at(...iso(u + place, v, 26), [
        k.body(k.rect(-11, -16, 22, 24, 7), index % 2 ? 'water' : 'leaf', { line: 2.8 }),
        k.body(k.circle(0, -24, 12), hair, { line: 2.8 }),
      ]),
    ),
    k.box({ u, v: v + 0.1, w: 1.1, d: 0.05, h: 27, z: 12 }, 'red', { line: 3 }),
  );

/**
 * The screen hangs between two posts and its numbers must agree with theirs. Its middle at u -0.1
 * and width of 1.26 give ends at -0.73 and 0.53, so the posts at -0.66 and 0.46 stand 0.07 inside
 * each end. It begins at height 26, which is 14 above the plot's surface at 12, and ends at 152,
 * below the post tops at 168.
 */
const wallScreen = { u: -0.1, v: -0.58, w: 1.26, d: 0.1, h: 126, z: 26 };
/**
 * Painted from the back of the plot to the front: glow, posts, screen, bunting, then the bench at
 * v -0.1 before the one at 0.3, so the front row covers the row behind. Things on the ground take
 * 12 as their third iso value, because that is the height of the plot; a plot of another height
 * would need all of them moved. The projector is put together from the same tripod and reels as
 * the larger pieces.
 */
const openAir = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.plot(1.6, 'brick', 'leaf'),
  k.glow(0, -120, 150, 'lemon', 0.4),
  [-0.66, 0.46].map((u) => k.tube([iso(u, -0.58, 12), iso(u, -0.58, 168)], 'timber', 11)),
  k.box(wallScreen, 'red', {
    left: [
      k.body(k.rect(-56, -117, 112, 108, 3), 'night', {
        line: 3,
        on: [
          k.glow(0, -64, 84, 'sky', 0.9),
          k.flat(k.ellipse(0, -6, 90, 32), 'leaf'),
          k.flat(k.ellipse(-30, 2, 50, 30), 'pine'),
          k.flat(k.circle(34, -92, 11), 'lemon'),
          at(2, -28, k.castleTower(12, 34, { roof: 'pink' })),
          at(-24, -22, k.critter(36, 'honey')),
        ],
      }),
    ],
  }),
  k.bunting(iso(-0.72, -0.52, 166), iso(0.52, -0.52, 166), ['gold', 'water', 'pink'], 9),
  at(...iso(-0.1, -0.58, 166), k.goldStar(20)),
  bench(-0.06, -0.1),
  bench(-0.06, 0.3),
  at(...iso(-0.6, 0.66, 12), k.popcorn(46)),
  at(...iso(0.62, 0.6, 12), [
    tripod(36),
    at(0, -32, [
      k.body(k.rect(-17, -24, 34, 24, 4), 'iron', { line: 3 }),
      at(-8, -32, reelOf(12)),
      at(13, -31, reelOf(10, 'gold')),
      k.body(k.ellipse(-19, -13, 4, 8), 'lemon', { line: 2.4 }),
    ]),
  ]),
);

/**
 * All measures are shares of r, so the button keeps its look at any size. With r 25 the triangle
 * runs from x -8 to 14 and from y -12.5 to 12.5. It reaches further to the right on purpose of
 * balance: its centre of mass then lies less than 1 from the middle of the disc.
 */
const play = (r: number) =>
  k.art(
    k.body(k.circle(0, 0, r), 'red', { line: 2.8 }),
    k.flat(
      k.poly(
        [
          [-r * 0.32, -r * 0.5],
          [r * 0.56, 0],
          [-r * 0.32, r * 0.5],
        ],
        r * 0.12,
      ),
      'milk',
    ),
  );

/**
 * Mirrors one rod and its ball by multiplying x with side. Here w is the reach to one side only,
 * so antenna(34, 38) has its tips 68 apart. The origin is the foot between the rods, which start 3
 * to either side of it.
 */
const antenna = (w: number, h: number, paint: k.Paint = 'silver') =>
  [-1, 1].map((side) => [
    k.tube(
      [
        [side * 3, 0],
        [side * w, -h],
      ],
      paint,
      4,
      2.4,
    ),
    k.body(k.circle(side * w, -h, 5), 'red', { line: 2.4 }),
  ]);

/**
 * The origin is the middle of the lower edge, so the picture grows upward from where it is placed.
 * Both hills have their centres below that edge and show only their tops: at height 38 the grass
 * reaches 0.28 * 38, about 11, and the leaf hill about 8. The corner takes its radius from the
 * shorter side, so a flat picture is not rounded too much.
 */
const picture = (w: number, h: number) =>
  k.body(k.rect(-w / 2, -h, w, h, Math.min(w, h) * 0.16), 'sky', {
    line: 3,
    on: [
      k.glow(0, -h * 0.6, w * 0.6, 'milk', 0.7),
      k.flat(k.ellipse(-w * 0.2, h * 0.06, w * 0.6, h * 0.34), 'grass'),
      k.flat(k.ellipse(w * 0.4, h * 0.08, w * 0.5, h * 0.28), 'leaf'),
    ],
  });

/**
 * The play button has to be centred by hand, since a picture is placed by its lower edge: the edge
 * is at -22 and the picture is 38 high, so its middle is at -22 - 19 = -41. The knobs at -10 use
 * the strip left below it.
 */
const pocketTelly = unit(
  k.glow(0, -34, 58, 'sky', 0.8),
  shadow(0, 2, 42, 20),
  k.tube(
    [
      [16, -64],
      [34, -98],
    ],
    'silver',
    4,
    2.4,
  ),
  k.body(k.circle(35, -101, 5), 'red', { line: 2.4 }),
  k.body(k.rect(-35, -68, 70, 70, 14), 'teal'),
  at(0, -22, picture(54, 38)),
  at(0, -41, play(12)),
  k.body(k.circle(-18, -10, 5.4), 'lemon', { line: 2.2 }),
  k.body(k.circle(-3, -10, 5.4), 'red', { line: 2.2 }),
  k.stroke(k.line([12, -10], [24, -10]), 'teal', 4),
);

/**
 * Only three legs are drawn; the one at the far corner would stand behind the others. They start
 * at height 26, inside a cabinet that begins at 20, and come before it, so the box hides their
 * upper ends. Toward the ground they spread by 1.14 and 1.2, which takes (0.3, 0.18) to about
 * (0.34, 0.22).
 */
const woodenTelly = unit(
  k.glow(0, -62, 90, 'sky', 0.7),
  shadow(0, 4, 74, 36),
  [
    [-0.28, 0.18],
    [0.3, -0.16],
    [0.3, 0.18],
  ].map(([u, v]) => k.tube([iso(u!, v!, 26), iso(u! * 1.14, v! * 1.2)], 'timber', 8)),
  at(2, -112, antenna(34, 38)),
  k.box({ w: 0.84, d: 0.46, h: 76, z: 20 }, 'wood', {
    left: [
      k.planks('wood', 86, 76, 19),
      at(-9, -9, picture(58, 58)),
      at(-9, -38, play(15)),
      [-58, -42].map((y) => k.body(k.circle(32, y, 6.4), 'gold', { line: 2.4 })),
      [-26, -20, -14].map((y) => k.stroke(k.line([26, y], [38, y]), 'timber', 3)),
    ],
    right: k.planks('wood', 50, 76, 19),
  }),
  at(-4, -108, k.flower(24, k.blossom(9, 'pink'))),
);

/**
 * The gold dot repeats the centre (0, -15) of the circle it lies on, because art given as on keeps
 * the coordinates of the face and does not start at the circle's middle. Move one and the other
 * must follow.
 */
const speaker = (u: number, v: number) =>
  k.box({ u, v, w: 0.22, d: 0.2, h: 46 }, 'plum', {
    left: [
      k.body(k.circle(0, -15, 8.5), 'ink', { line: 2.6, on: k.flat(k.circle(0, -15, 3.4), 'gold') }),
      k.body(k.circle(0, -34, 5.6), 'ink', { line: 2.4 }),
    ],
  });

/**
 * Spreads the row evenly around x 0, whether the count is odd or even. Seven bulbs with step 16
 * run from -48 to 48; four with step 10 would sit at -15, -5, 5 and 15.
 */
const bulbs = (count: number, step: number, y: number) =>
  k.times(count, (index) => k.flat(k.circle((index - (count - 1) / 2) * step, y, 3.8), 'lemon', 'light'));

/**
 * The stage is 16 high, so the group at -16 stands on its top. The curtains come after the picture
 * and hide its edges: they begin at x 46 where the picture ends at 45, hang inward to 14 at the
 * top and draw back to 34 at the bottom. Speakers and popcorn have a larger v than the set and
 * therefore follow it.
 */
const giantTelly = unit(
  k.glow(0, -90, 140, 'lemon', 0.6),
  shadow({ w: 1.16, d: 0.84 }),
  k.box({ w: 1.16, d: 0.84, h: 16 }, 'violet', { left: bulbs(7, 16, -8), right: bulbs(5, 16, -8) }),
  at(0, -16, [
    at(...iso(0, -0.2, 122), antenna(48, 46, 'gold')),
    k.box({ u: 0, v: -0.16, w: 1.04, d: 0.28, h: 120 }, 'gold', {
      left: [
        bulbs(7, 14.6, -114),
        at(0, -12, picture(90, 94)),
        at(0, -60, [k.rays(44, 10, 'milk', 0.7), play(25)]),
        // Curtains frame the picture.
        [-1, 1].map((side) =>
          k.body(
            k.path(
              `M${side * 46} -108L${side * 14} -108Q${side * 34} -72 ${side * 34} -12L${side * 46} -12Z`,
            ),
            'red',
            { line: 2.8 },
          ),
        ),
      ],
    }),
    speaker(-0.42, 0.2),
    at(...iso(-0.06, 0.22), k.popcorn(34)),
    speaker(0.42, 0.2),
    at(...iso(0, -0.1, 126), k.goldStar(20)),
  ]),
  at(0, -96, k.sparkles(104, 76, 5, 'lemon', 12)),
);

// What is left of an older town.
const old = k.mix('stone', 'sand', 0.4);

/**
 * The height counts from the top of the 8 high base to the tallest splinter, so brokenColumn(84)
 * stands 92 high in all. The second list gives one corner radius for each of the seven points; add
 * or remove a point and its radius must go along. The last point dips below the others to give the
 * shaft a round foot. The grooves run the full height, past the jagged edge.
 */
const brokenColumn = (height: number, r = 12) =>
  k.art(
    k.cylinder(r * 1.5, 8, old, { line: 3 }),
    at(0, -8, [
      k.body(
        k.poly(
          [
            [-r, 3],
            [-r, -height * 0.86],
            [-r * 0.3, -height],
            [r * 0.2, -height * 0.88],
            [r, -height * 0.96],
            [r, 3],
            [0, r * 0.5],
          ],
          [3, 3, 2, 2, 3, 3, 8],
        ),
        old,
        {
          on: [-0.36, 0.1, 0.5].map((part) =>
            k.stroke(k.line([r * part, 4], [r * part, -height]), old, 2.8, 'dark'),
          ),
        },
      ),
    ]),
  );

/** What rises where stones fall; seen only then. */
const dust = (x: number, y: number, r: number) =>
  at(x, y, k.hiding('dust', k.body(k.cloud(0, 0, r, r * 0.8, 9), k.mix('cream', 'sand', 0.4), { line: 3 })));

/**
 * Keeps what moves apart from what only shows at times: shadow and walls are separate moving
 * parts, while flash and dust are hidden ones. The order matters, since the dust has to lie over
 * the walls to veil them, and the flash lies between both. The clouds overlap from y -96 down to
 * 4, with the largest last and nearest. Inside the walls the rear pieces come before those in
 * front, so anything new belongs at the place its depth asks for.
 */
export const ruins = unit(
  k.moving('shade', shadow(0, 2, 104, 54)),
  k.moving(
    'walls',
    [
      k.body(
        k.poly(
          [iso(-0.5, 0.42), iso(0.1, 0.5), iso(0.5, 0.46), iso(0.52, -0.3), iso(0.4, -0.5), iso(-0.5, -0.48)],
          9,
        ),
        old,
        {
          on: [-0.3, 0, 0.3].map((place) => [
            k.stroke(k.line(iso(place, -0.6), iso(place, 0.6)), old, 3, 'dark'),
            k.stroke(k.line(iso(-0.6, place), iso(0.6, place)), old, 3, 'dark'),
          ]),
        },
      ),
      at(...iso(-0.36, -0.34), [
        // Half an arch still stands.
        k.body(k.path('M-34 4L-34 -70C-32 -112 6 -134 38 -122L34 -98C14 -104 -8 -94 -10 -62L-10 4Z'), old, {
          on: [-18, -42, -66].map((y) => k.stroke(k.line([-40, y], [0, y]), old, 3, 'dark')),
        }),
        at(-22, -106, k.leaves(4, 26, 140)),
        k.tube(
          [
            [-26, -100],
            [-36, -74],
            [-28, -48],
            [-36, -24],
          ],
          'leaf',
          4.6,
          2.4,
        ),
        [
          [-34, -78, -70],
          [-30, -52, 66],
          [-34, -30, -100],
        ].map(([x, y, turn]) => at(x!, y!, k.leaf(20, 12), { rotate: turn! })),
      ]),
      at(...iso(0.3, -0.36), brokenColumn(84)),
      at(...iso(-0.36, 0.32), brokenColumn(48)),
      at(...iso(-0.06, 0.3), k.cylinder(11, 52, old), { rotate: 66 }),
      at(...iso(0.44, 0.28), [k.ashlar(0.2, 18, old), at(0, -16, k.cap(34, 'moss', 7))]),
      at(...iso(0.04, -0.12), k.flower(26, k.blossom(9, 'lemon'))),
      at(-78, 8, k.grass(26)),
      at(14, 48, k.grass(24)),
    ],
    [0, 40],
  ),
  k.hiding('flash', k.rays(150, 14, 'lemon', 0.8), [0, -30]),
  dust(0, -40, 70),
  dust(-62, -70, 62),
  dust(64, -66, 62),
  dust(0, -96, 70),
  dust(-72, 0, 60),
  dust(74, 2, 60),
  dust(0, 4, 78),
);

/**
 * Ties each family name to its list of drawings. Within a family only the position tells the
 * drawings apart, so a new one in the middle shifts all that follow. The factors shrink whole
 * drawings, so measures inside them stay as written. The exported ruins is the full size, while
 * the one in its family is drawn at 0.92.
 */
export const sets = [
  k.family('fruitshop', [k.scaled(0.9, fruitStall)]),
  k.family('resourceshop', [k.scaled(0.9, buildersStall)]),
  k.family('discountshop', [k.scaled(0.92, bargainStall)]),
  k.family('bank', [k.scaled(0.86, bank)]),
  k.family('cinema', [reel, camera, projector, openAir]),
  k.family('telly', [pocketTelly, woodenTelly, k.scaled(0.84, giantTelly)]),
  k.family('ruins', [k.scaled(0.92, ruins)]),
];
