/*
 * Draws machine parts, a telescope before and after its repair, a centaur and two pictures of a
 * long-haired maid, then groups them into families in `sets`. Plain objects are units listed from
 * back to front, built from `tube`, `body` and boxes. The centaur is different: he is kept as
 * named limbs in `alvin` and becomes a unit only through `k.posed`. `telescope` and `alvin` are
 * exported in their raw form as well, so a change to them also reaches whoever imports them. Units
 * are built at load, so colours and helpers must come first.
 */
import * as k from '../../kit.ts';
import { frock, heroineHair, heroineHead } from './heroine.ts';
import { bellRoof, braid, masonry } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

const steel = k.mix('slate', 'silver', 0.3);
const brass = k.mix('gold', 'clay', 0.24);

// ---- what the machines lack

const trolleyWheel = unit(
  shadow(8, 4, 50, 20),
  // With its axle.
  tube(
    [
      [10, -34],
      [60, -12],
    ],
    steel,
    12,
  ),
  body(k.circle(63, -11, 10), steel, { line: 3 }),
  at(0, -36, [
    at(7, 5, body(k.circle(0, 0, 36), k.shade('red', -0.3))),
    body(k.circle(0, 0, 36), 'red'),
    k.times(5, (index) => {
      // `k.around` gives the whole ring of points and this takes one of them, so its 5 has to
      // match the count in `k.times`. With fewer points the lookup would yield undefined and the
      // destructuring would throw, since `!` checks nothing at run time.
      const [x, y] = k.around(5, 0, 0, 20)[index]!;
      // At 20 from the centre a hole of 7.4 spans 12.6 to 27.4, clear of the hub at 8 and of the
      // light ring at 30.
      return body(k.circle(x, y, 7.4), k.shade('red', -0.36), { line: 2.4 });
    }),
    stroke(k.circle(0, 0, 30), 'red', 3, 'light', 0.7),
    body(k.circle(0, 0, 8), steel, { line: 2.8, gloss: true }),
  ]),
);

/**
 * Each `z` is the sum of the heights below it: sleepers 8, foot 8 + 6 = 14, web 14 + 14 = 28, and
 * the head rests there. Change one height and the parts above must follow. The depths 0.17, 0.06
 * and 0.12 give the rail its narrow waist.
 */
const steelRail = unit(
  shadow({ w: 0.95, d: 0.3 }),
  [-0.28, 0.08, 0.42].map((u) => k.box({ u: u - 0.06, v: 0.02, w: 0.13, d: 0.5, h: 8 }, 'timber')),
  k.box({ w: 0.98, d: 0.17, h: 6, z: 8 }, steel),
  k.box({ w: 0.98, d: 0.06, h: 14, z: 14 }, steel, { line: 2.8 }),
  k.box({ w: 0.98, d: 0.12, h: 7, z: 28 }, 'silver', { line: 3 }),
);

/**
 * The seven notches run from -66 to 66 in steps of 22, with index 3 upright, so the scale stays
 * even on both sides. The lever leans 24 across for 66 up, about 20 degrees, and the red grip is
 * turned by the same 20 to stay in line. The hub comes last to cover the lever's foot.
 */
const brakeLever = unit(
  shadow(2, 5, 50, 22),
  k.box({ w: 0.5, d: 0.34, h: 16 }, steel),
  at(0, -20, [
    body(path('M-32 4C-32 -34 32 -34 32 4Z'), brass, {
      on: k.times(7, (index) =>
        at(0, 4, stroke(k.line([0, -24], [0, -34]), brass, 3.4), { rotate: -66 + index * 22 }),
      ),
    }),
    tube(
      [
        [0, 0],
        [24, -66],
      ],
      steel,
      11,
    ),
    at(27, -78, body(k.ellipse(0, 0, 13, 19), 'red', { gloss: true }), { rotate: 20 }),
    body(k.circle(0, 0, 8), steel, { line: 2.8 }),
  ]),
);

const coal = k.mix('ink', 'night', 0.4);
/**
 * The stones in the mouth of the sack are listed with the upper ones first, so the lower ones lie
 * in front. The two spilled beside it are smaller and come after the sack.
 */
const coalSack = unit(
  shadow(4, 5, 52, 22),
  k.sack(88, k.mix('clay', 'cloth', 0.45), {
    filling: [
      [-20, -2],
      [18, -2],
      [0, -14],
      [-8, 4],
      [10, 6],
    ].map(([x, y]) => at(x!, y!, k.stone(28, 22, coal))),
    on: at(0, 6, k.bolt(19, 'flame')),
  }),
  at(-40, 10, k.stone(26, 19, coal)),
  at(42, 14, k.stone(22, 16, coal)),
);

const hookIron = k.mix('iron', 'ink', 0.3);
/**
 * The hook's path is stroked 24 wide and again 16 wide, which leaves an edge of 4 on both sides;
 * both copies must stay alike. The block is drawn over the shank, whose top at -62 vanishes behind
 * the block's lower edge at -54. The stripes are 12 wide and 24 apart, and overshoot the block
 * above and below so that their slanted ends don't show.
 */
const hook = k.scaled(
  1.26,
  unit(
    shadow(2, 5, 48, 20),
    at(-4, -8, [
      // The block with its wheel, from which it hangs.
      stroke(path('M0 -62L0 -40C0 -34 26 -28 24 -8C22 12 -18 12 -22 -12'), hookIron, 24),
      stroke(path('M0 -62L0 -40C0 -34 26 -28 24 -8C22 12 -18 12 -22 -12'), hookIron, 16, 'base'),
      stroke(path('M-4 -62L-4 -40C-2 -32 20 -28 18 -10'), hookIron, 4, 'light'),
      body(
        k.poly(
          [
            [-33, -8],
            [-11, -8],
            [-24, -30],
          ],
          3,
        ),
        steel,
        { line: 3 },
      ),
      body(k.rect(-27, -116, 54, 62, 15), 'gold', {
        on: [-40, -16, 8, 32].map((x) =>
          flat(
            k.poly([
              [x, -50],
              [x + 12, -50],
              [x + 44, -120],
              [x + 32, -120],
            ]),
            'ink',
            'base',
            0.85,
          ),
        ),
      }),
      body(k.circle(0, -86, 18), steel, { gloss: true }),
      body(k.circle(0, -86, 6), 'iron', { line: 2.4 }),
      stroke(k.line([-10, -116], [-12, -134]), 'straw', 6),
      stroke(k.line([10, -116], [12, -134]), 'straw', 6),
    ]),
  ),
);

/**
 * Rows are u, v and z. The first two bars lie side by side on the ground, and the third rests on
 * them because its z of 24 equals their height. Index 2 also selects the flame colour and the
 * star, so the glowing bar must stay last in the list. Steam starts at 50, just above the top at
 * 48.
 */
const ironBar = unit(
  k.glow(0, -30, 78, 'flame', 0.5),
  shadow({ w: 0.86, d: 0.62 }),
  // Fresh from the press: the last one still glows.
  [
    [0, -0.17, 0],
    [0, 0.17, 0],
    [0, 0, 24],
  ].map(([u, v, z], index) =>
    k.box({ u, v, w: 0.82, d: 0.26, h: 24, z }, index === 2 ? 'flame' : steel, {
      left: at(0, -12, index === 2 ? k.goldStar(8) : flat(k.rect(-16, -4, 32, 8, 3), steel, 'dark')),
    }),
  ),
  at(...k.iso(0, 0, 50), k.steam(42, 26, -8)),
  at(...k.iso(0.02, 0.32, 4), [
    tube(
      [
        [-4, 8],
        [-40, 36],
      ],
      'iron',
      7,
    ),
    tube(
      [
        [8, 4],
        [-28, 42],
      ],
      'iron',
      7,
    ),
  ]),
);

/**
 * The lens is drawn between the rack and its two pegs, so it seems to stand in the slot: its lower
 * edge is at -64 + 52 = -12 and the pegs span -30 to -8. The rivets sit at 46, about midway
 * between the glass of 39 and the rim of 52. The night disc is 1 larger than the glass, which
 * leaves no pale ring at the edge.
 */
const lens = k.scaled(
  1.16,
  unit(
    k.glow(0, -66, 84, 'sky', 0.5),
    shadow(2, 6, 52, 24),
    // In a rack of wood, so that nobody steps on it.
    k.box({ w: 0.62, d: 0.3, h: 13 }, 'timber'),
    at(0, -64, [
      at(8, 4, body(k.circle(0, 0, 52), k.shade(brass, -0.3))),
      body(k.circle(0, 0, 52), brass, { gloss: true }),
      k.around(8, 0, 0, 46).map(([x, y]) => flat(k.circle(x, y, 2.8), brass, 'line')),
      body(k.circle(0, 0, 39), 'sky', {
        line: 3,
        on: [
          flat(k.circle(0, 0, 40), 'night'),
          [
            [-18, -12, 8],
            [12, -20, 5],
            [18, 10, 7],
            [-8, 16, 5],
          ].map(([x, y, r]) => flat(k.star(x!, y!, r!, 4, 0.4), 'lemon', 'light')),
          flat(
            k.poly([
              [-50, 14],
              [14, -50],
              [28, -50],
              [-50, 30],
            ]),
            'milk',
            'light',
            0.4,
          ),
        ],
      }),
    ]),
    [-24, 24].map((x) => body(k.rect(x - 6, -30, 12, 22, 4), 'timber', { line: 3 })),
  ),
);

// ---- the telescope

const tripod = (paint: k.Paint, legs: k.Point[], top: k.Point) =>
  legs.map((foot) => [
    tube([top, foot], paint, 9),
    body(k.circle(foot[0], foot[1], 6), brass, { line: 2.4 }),
  ]);

/** Three tubes that slide into one another, pointing to the right; the eye looks in at (0, 0). */
const spyglass = (paint: k.Paint, stars = false) => [
  body(k.rect(-12, -9, 16, 18, 4), 'ink'),
  body(k.rect(0, -13, 34, 26, 4), brass, { gloss: true }),
  body(k.rect(30, -18, 42, 36, 4), paint, {
    on: stars && [at(44, -4, k.goldStar(6)), at(60, 6, k.goldStar(4.6))],
  }),
  body(k.rect(66, -23, 50, 46, 5), paint, {
    on: stars && [at(82, 6, k.goldStar(8)), at(100, -8, k.goldStar(6))],
  }),
  [2, 34, 70].map((x, index) =>
    body(k.rect(x - 4, -16 - index * 5, 9, 32 + index * 10, 3), brass, { line: 2.8 }),
  ),
  body(k.rect(108, -27, 13, 54, 5), brass, { gloss: true }),
];

/**
 * The opening and the patch are placed by hand to fit a spyglass turned by 19 degrees from -50
 * -66. Its far end, 121 along, comes to about 64 -27, where the dark opening is set at 66 -26, and
 * the patch falls near the second ring. Change the angle or the start and both must be moved and
 * turned as well. The tripod gets two legs here because the third is drawn lying on the ground.
 */
const brokenTelescope = unit(
  shadow(2, 5, 66, 26),
  tripod(
    'timber',
    [
      [-40, 4],
      [34, 8],
    ],
    [-2, -58],
  ),
  // The third leg lies beside it.
  tube(
    [
      [4, 20],
      [60, 10],
    ],
    'timber',
    9,
  ),
  at(-50, -66, [spyglass(k.mix('slate', 'violet', 0.3))], { rotate: 19 }),
  // Where the glass was, somebody has moved in.
  at(
    66,
    -26,
    [
      body(k.ellipse(0, 0, 11, 25), 'ink', { line: 2.6 }),
      [-4, 4].map((x) => [flat(k.circle(x, -2, 4.6), 'lemon'), flat(k.circle(x, -2, 2), 'ink', 'line')]),
    ],
    { rotate: 19 },
  ),
  at(
    -14,
    -62,
    [
      body(k.rect(-15, -7, 30, 14, 4), 'tan', { line: 2.4 }),
      [-8, 0, 8].map((x) => flat(k.circle(x, 0, 1.8), 'tan', 'line')),
    ],
    { rotate: 19 },
  ),
  at(
    46,
    16,
    [-20, 30, 80].map((turn) =>
      at(
        0,
        0,
        body(
          k.poly(
            [
              [0, 0],
              [4, -17],
              [11, -6],
            ],
            1,
          ),
          'ice',
          { line: 2.2 },
        ),
        { rotate: turn },
      ),
    ),
  ),
);

/** As good as new, and full of stars. */
export const telescope = k.art(
  k.glow(30, -150, 100, 'sky', 0.4),
  shadow(2, 7, 72, 32),
  tripod(
    'timber',
    [
      [-50, 2],
      [50, 2],
      [2, 18],
    ],
    [0, -92],
  ),
  body(k.circle(0, -92, 15), brass, { gloss: true }),
  at(-54, -76, spyglass(k.mix('night', 'blue', 0.3), true), { rotate: -42, scale: 1.14 }),
  tube(
    [
      [0, -92],
      [-12, -102],
    ],
    brass,
    9,
  ),
  // A chair for long nights.
  at(-60, 10, [k.stump(18, 22, 'clay'), at(0, -24, body(k.ellipse(0, 0, 19, 8), 'red', { line: 3 }))]),
  [
    [70, -196, 15],
    [24, -198, 9],
    [88, -150, 10],
  ].map(([x, y, r]) => at(x!, y!, k.goldStar(r!))),
);
/**
 * The exported art is wrapped only here, which leaves `telescope` itself free to be placed inside
 * other drawings.
 */
const starTelescope = unit(telescope);

// ---- the centaur who repairs everything

const bay = k.mix('brick', 'clay', 0.3);
/**
 * Serves for the tail, the hair and the brows too, so they change colour together with the beard.
 */
const beard = k.mix('flame', 'brick', 0.3);
const apron = k.mix('timber', 'ink', 0.2);

/**
 * `x` is both hip and hoof, and `bend` moves only the joint between them: -18 with -3 runs through
 * -18, -21 and -18. The hair comes after the leg to hide where it ends, and the hoof comes last,
 * over the hair.
 */
const leg = (x: number, bend: number, paint: k.Paint) => [
  tube(
    [
      [x, -48],
      [x + bend, -28],
      [x, -12],
    ],
    paint,
    18,
    3,
  ),
  // Hair over his hooves, as heavy horses have it.
  body(k.cloud(x, -11, 15, 11, 7, 0.5), 'cream', { line: 2.8 }),
  body(path(`M${x - 10} -7L${x + 10} -7L${x + 13} 3C${x + 4} 6 ${x - 4} 6 ${x - 13} 3Z`), 'ink', {
    line: 2.8,
  }),
];

/**
 * The origin lies on the handle, 26 above its lower end, so the wrench can be placed and turned
 * where the hand holds it.
 */
const wrench = [
  tube(
    [
      [0, 26],
      [0, -34],
    ],
    'silver',
    10,
  ),
  body(path('M-18 -60C-24 -46 -16 -34 0 -32C16 -34 24 -46 18 -60L8 -54L7 -46L-7 -46L-8 -54Z'), 'silver', {
    gloss: true,
  }),
];

/**
 * `on` names the limb that a part hangs from, so a renamed key must be changed there too. `at` is
 * counted from the figure's own origin and not from the parent: the head hangs at -130 and draws
 * its skull 34 higher, at -164, while the eyes on it are given as -166. In the body the far legs
 * come first in a shaded coat, then the near ones, and the trunk covers the tops of all four.
 */
export const alvin: k.Limbs = {
  shadow: { art: shadow(8, 3, 96, 18) },
  tail: {
    on: 'body',
    at: [72, -78],
    art: [
      k.taper(
        [
          [-4, 0],
          [20, 0],
          [30, 20],
          [26, 34],
        ],
        23,
        15,
        beard,
      ),
      body(k.rect(18, 14, 17, 9, 3), 'teal', { line: 2.4 }),
    ],
  },
  body: {
    art: [
      leg(-18, -3, k.shade(bay, -0.14)),
      leg(46, 5, k.shade(bay, -0.14)),
      leg(-38, -4, bay),
      leg(64, 6, bay),
      body(
        path(
          'M-48 -92C-20 -98 24 -90 54 -93C86 -90 90 -56 76 -40C50 -28 22 -32 2 -30C-20 -28 -38 -30 -50 -40C-64 -54 -62 -84 -48 -92Z',
        ),
        bay,
        {
          on: flat(k.ellipse(30, -28, 46, 11), bay, 'light', 0.8),
        },
      ),
      // His workshop travels on his back.
      at(42, -92, [
        k.box({ w: 0.44, d: 0.3, h: 24 }, 'teal', {
          left: [flat(k.rect(-20, -20, 40, 5), 'gold'), body(k.circle(0, -9, 4), 'gold', { line: 2 })],
        }),
        at(-12, -26, k.gear(13, 'gold')),
        at(10, -24, k.saw(34), { rotate: 24 }),
        at(20, -20, k.scroll(12, 32), { rotate: 14 }),
      ]),
      tube(
        [
          [24, -84],
          [30, -60],
          [26, -36],
        ],
        'timber',
        7,
      ),
      body(
        path('M-50 -76C-58 -98 -52 -126 -40 -132L-6 -132C6 -126 10 -98 2 -76C-10 -64 -38 -64 -50 -76Z'),
        'cream',
        {
          on: [-120, -104, -88].map((y) => flat(k.rect(-70, y, 90, 6), 'teal')),
        },
      ),
      body(
        path('M-44 -114L-4 -114C2 -94 4 -72 0 -52C-14 -42 -34 -42 -48 -52C-52 -72 -50 -94 -44 -114Z'),
        apron,
        {
          on: [stroke(k.rect(-38, -82, 30, 20, 4), apron, 3, 'light')],
        },
      ),
      at(-30, -84, k.hammer(30, 'silver'), { rotate: 12 }),
      at(-16, -82, [
        tube(
          [
            [0, 0],
            [0, -12],
          ],
          'red',
          6,
          2.2,
        ),
      ]),
    ],
  },
  wrench: { on: 'leftArm', at: [-82, -118], art: at(0, 0, wrench, { rotate: -14 }) },
  leftArm: {
    on: 'body',
    at: [-44, -118],
    art: k.arm(
      [
        [0, 0],
        [-22, 14],
        [-33, 6],
      ],
      'cream',
      'skin',
      { width: 17, cuff: 'teal' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [-2, -118],
    art: k.arm(
      [
        [0, 0],
        [24, 14],
        [12, 32],
      ],
      'cream',
      'skin',
      { width: 17, cuff: 'teal' },
    ),
  },
  head: {
    on: 'body',
    at: [-23, -130],
    art: at(0, -34, [
      [-1, 1].map((side) =>
        at(side * 36, -14, body(k.petal(26, 14, 0.7), bay, { line: 2.8 }), { rotate: side * 56 }),
      ),
      k.skull(39, 'skin', 'coral', false),
      body(
        path(
          'M-40 -6C-42 30 -22 54 0 56C22 54 42 30 40 -6C34 12 24 16 14 12C4 18 -4 18 -14 12C-24 16 -34 12 -40 -6Z',
        ),
        beard,
        {
          on: [-20, 0, 20].map((x) =>
            stroke(
              k.curve([
                [x, 16],
                [x * 0.8, 34],
                [x * 0.5, 50],
              ]),
              beard,
              3,
              'dark',
            ),
          ),
        },
      ),
      at(0, 24, k.smile(20, true)),
      at(0, 10, k.nose(9)),
      body(k.cloud(0, -32, 34, 15, 9, 0.5), beard),
      k.brows(39, beard, -0.3),
      // Goggles for sparks, pushed up.
      stroke(
        k.curve([
          [-39, -18],
          [0, -30],
          [39, -18],
        ]),
        'timber',
        9,
      ),
      [-1, 1].map((side) => [
        body(k.circle(side * 15, -31, 14), brass, { line: 3 }),
        body(k.circle(side * 15, -31, 9), 'teal', { line: 2.2, gloss: true }),
      ]),
    ]),
  },
  eyes: { on: 'head', at: [-23, -166], art: k.eyes(39, 'leaf') },
};

const centaur = unit(k.posed(alvin));

// ---- who lives up there

const sleepy = unit(
  shadow(2, 7, 76, 34),
  // Bed, pillow and blanket are all her own hair.
  braid(
    [
      [-52, -6],
      [-62, -34],
      [-20, -46],
      [40, -46],
      [68, -26],
      [56, 2],
      [4, 14],
      [-44, 10],
    ],
    30,
    { tied: false },
  ),
  braid(
    [
      [-44, -10],
      [-34, -32],
      [16, -36],
      [50, -22],
      [36, -4],
      [-12, 2],
      [-46, 2],
    ],
    28,
    { tied: false },
  ),
  k.moving(
    'blanket',
    body(path('M-20 -34C0 -60 52 -52 62 -24C64 -8 34 2 8 -2C-8 -6 -22 -16 -20 -34Z'), 'sky', {
      on: [
        [0, -34],
        [22, -42],
        [42, -28],
        [20, -18],
        [2, -14],
      ].map(([x, y]) => flat(k.star(x!, y!, 6, 5, 0.5), 'lemon')),
    }),
    [20, -2],
  ),
  at(-30, -48, [heroineHair(29), heroineHead(29, false), k.eyes(29, 'leaf', { lashes: true }).closed], {
    rotate: -16,
  }),
  k.arm(
    [
      [-4, -30],
      [-12, -16],
      [-24, -18],
    ],
    frock,
    'skin',
    { width: 12 },
  ),
  // Her nightcap has slipped.
  at(
    -40,
    -76,
    [
      body(path('M-24 6C-20 -20 12 -28 30 -14C42 -6 52 -8 58 6C44 10 34 8 24 4C10 -2 -8 0 -24 6Z'), 'pink'),
      body(k.circle(60, 8, 8), 'milk', { line: 2.6 }),
    ],
    { rotate: -10 },
  ),
  [
    [26, -88, 13],
    [44, -104, 17],
    [66, -124, 22],
  ].map(([x, y, size]) =>
    k.moving('snore', at(x!, y!, k.letters('Z', size!, 'sky', { line: 2.4 })), [x!, y!]),
  ),
);

const roof = k.mix('teal', 'sea', 0.2);
/**
 * The storeys overlap slightly so that no gap shows: the shaft starts at -12, is 128 high and ends
 * at -140, while the upper part begins at -136. Inside that group y counts from its own foot, so
 * the roof at -92 is really at -228. The plait is outside the group and uses the tower's
 * coordinates; it starts at -142 to meet the window, whose foot is at -136 - 8 = -144. Move the
 * upper storey and the plait must follow.
 */
const tower = k.scaled(
  0.86,
  unit(
    shadow(4, 8, 74, 36),
    at(-54, 12, k.bush(46, 34, 'leaf', at(0, -20, k.blossom(8, 'pink')))),
    k.cylinder(52, 14, k.shade(masonry, -0.1)),
    at(
      0,
      -12,
      k.cylinder(44, 128, masonry, { top: 36, lid: false, on: at(0, 24, k.bricks(masonry, 110, 170, 15)) }),
    ),
    at(0, -34, k.door(28, 44, 'timber', 'milk')),
    // Where she lives, the tower is wider than below.
    at(0, -136, [
      k.cylinder(38, 14, 'milk', { top: 54, lid: false }),
      at(0, -12, k.cylinder(54, 80, masonry, { lid: false, on: at(0, 30, k.bricks(masonry, 120, 110, 15)) })),
      at(0, -8, [
        body(path('M-29 0L-29 -36C-29 -68 29 -68 29 -36L29 0Z'), 'milk'),
        body(path('M-23 0L-23 -34C-23 -60 23 -60 23 -34L23 0Z'), 'gold', { line: 3 }),
        k.moving(
          'maid',
          at(0, -29, [heroineHair(19), heroineHead(19), k.eyes(19, 'leaf', { lashes: true }).open]),
          [0, -6],
        ),
        body(k.rect(-32, -5, 64, 10, 4), 'milk'),
        k.times(5, (index) =>
          at(
            -25 + index * 12.5,
            -6,
            k.blossom(5.6, (['pink', 'lemon', 'red', 'milk', 'violet'] as const)[index]!),
          ),
        ),
      ]),
      at(0, -92, bellRoof(58, 108, roof)),
    ]),
    k.moving(
      'plait',
      braid(
        [
          [12, -142],
          [30, -120],
          [22, -70],
          [38, -30],
          [30, 4],
          [62, 20],
        ],
        19,
        { ribbon: 'pink' },
      ),
      [12, -162],
    ),
    [
      [-40, 13],
      [46, 10],
    ].map(([x, r]) => k.hiding('heart', at(x!, -200, k.loveHeart(r!, 'pink')), [x!, -200])),
    at(-74, -210, k.bird(28, 'water')),
  ),
);

/**
 * The order in each list is the order the family receives, with the broken telescope before the
 * repaired one. The seven centaurs are one and the same object, not copies, so a change made to
 * one entry would show in all of them.
 */
export const sets = [
  k.family('rpcampaign', [trolleyWheel, steelRail, brakeLever, coalSack, hook, ironBar, lens]),
  k.family('rptelescope', [brokenTelescope, starTelescope]),
  k.family(
    'rpcentaur',
    Array.from({ length: 7 }, () => centaur),
  ),
  k.family('rprapuncust', [sleepy, tower]),
];
