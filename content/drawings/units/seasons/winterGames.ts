/*
 * Draws ten winter pictures, from a mitten to a ski lodge, and exports them as one family for the
 * season0 key. Plain art such as skate, ski, runner, lamp and cocoa is built around its own origin
 * without a shadow, so that units can reuse it at several places. Flat objects use screen
 * coordinates with negative y as up, while the sledge, slide and buildings use `iso` with a height
 * as third value. Later pieces cover earlier ones, and several units split an object in two to put
 * something between its halves.
 */
import * as k from '../../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Hand and thumb go into one k.bodies call, so they share one paint and one knit pattern. The cuff
 * follows because it has to cover their lower ends at y -12. The snowdrift stays outside the
 * turned group and therefore remains level.
 */
const mitten = unit(
  shadow(0, 2, 46, 20),
  k.drift(88, 20),
  at(
    0,
    -8,
    [
      k.bodies(
        [
          k.blob([
            [-21, -12],
            [-25, -40],
            [-16, -66],
            [4, -72],
            [21, -58],
            [22, -30],
            [19, -12],
          ]),
          k.blob([
            [12, -18],
            [20, -38],
            [34, -52],
            [42, -44],
            [36, -26],
            [20, -12],
          ]),
        ],
        'red',
        { on: k.knit('red', 100, 90, 9) },
      ),
      at(-2, -42, k.snowflake(14, 'milk')),
      k.body(k.rect(-25, -16, 49, 20, 9), 'cream', {
        on: [-16, -8, 0, 8, 16].map((x) => k.stroke(k.line([x, -14], [x, 2]), 'cream', 2.4, 'dark')),
      }),
    ],
    { rotate: 8 },
  ),
);

/**
 * Nine triangles, each 12 wide, run from x -54 to 54 without gaps. Their bases lie on the band's
 * lower edge at y -21 and their tips at -31, inside the band, whose top is at -34.
 */
const hat = unit(
  shadow(0, 2, 60, 25),
  k.drift(116, 22),
  at(
    0,
    -22,
    k.woollyHat(46, 'red', 'cream', [
      k.flat(k.rect(-60, -34, 120, 13), 'water'),
      k.times(9, (index) =>
        k.flat(
          k.poly([
            [-54 + index * 12, -21],
            [-42 + index * 12, -21],
            [-48 + index * 12, -31],
          ]),
          'milk',
        ),
      ),
    ]),
  ),
);

/**
 * The posts reach y -17, just behind the sole of the boot placed at -16, so the boot must come
 * after them. Having no shadow or ground of its own lets the same skate be placed twice.
 */
const skate = k.art(
  k.tube(
    [
      [-26, -3],
      [34, -3],
      [43, -10],
    ],
    'silver',
    5,
  ),
  [-14, 20].map((x) =>
    k.tube(
      [
        [x, -5],
        [x, -17],
      ],
      'silver',
      5,
    ),
  ),
  at(0, -16, [
    k.boot(74, 'red', 'cream'),
    [-26, -36, -46].map((y) => k.stroke(k.line([2, y], [15, y - 4]), 'milk', 4, 'light')),
  ]),
);

/**
 * The second skate stands lower on the screen and is drawn later, so it reads as the nearer one.
 */
const skates = unit(
  shadow(0, 2, 66, 28),
  k.body(k.ellipse(0, 0, 66, 26), 'ice', { depth: 4 }),
  k.stroke(
    k.curve([
      [-46, 4],
      [-10, 15],
      [36, 9],
    ]),
    'milk',
    3,
    'shine',
  ),
  at(-20, -12, skate),
  at(12, 6, skate),
);

/**
 * The tip is at -length and the bands sit at fractions of it, but their thickness is fixed. At 138
 * the top band starts at y -107.64; at the lodge's 78 it starts at -60.84 and is still 12 thick,
 * so it takes up more of the ski.
 */
const ski = (length: number) =>
  k.body(
    k.blob(
      [
        [-8, 4],
        [-8, -length * 0.5],
        [-8, -length * 0.86],
        [0, -length],
        [8, -length * 0.86],
        [8, -length * 0.5],
        [8, 4],
      ],
      0.7,
    ),
    'red',
    {
      on: [
        k.flat(k.rect(-10, -length * 0.78, 20, 12), 'lemon'),
        k.flat(k.rect(-10, -length * 0.66, 20, 7), 'milk'),
        k.flat(k.rect(-10, -length * 0.3, 20, 15), 'ink'),
      ],
    },
  );
/**
 * The grip is a wider tube over the top 20 units of the shaft, and the basket stays 14 above the
 * ground at any length. A pole therefore has to be clearly longer than 34 to keep the two apart.
 */
const skiPole = (length: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -length],
      ],
      'silver',
      5,
      2.4,
    ),
    k.tube(
      [
        [0, -length + 20],
        [0, -length],
      ],
      'night',
      8,
      2.6,
    ),
    k.body(k.ellipse(0, -14, 12, 5), 'water', { line: 2.4 }),
  );
/**
 * The right ski leans left and the left one leans right, so they cross near the top: at 138 a tip
 * moves about 28.7 sideways, from x 17 to about -11.7. The poles turn the other way and spread
 * outwards behind them.
 */
const skis = (length = 138) =>
  k.art(
    at(-34, -6, skiPole(length * 0.8), { rotate: -13 }),
    at(34, -6, skiPole(length * 0.8), { rotate: 13 }),
    at(17, -8, ski(length), { rotate: -12 }),
    at(-17, -4, ski(length), { rotate: 12 }),
  );

/**
 * The second drift is drawn after the skis and a little lower, which buries their ends and makes
 * them look stuck in the snow.
 */
const skisAndPoles = unit(shadow(0, 2, 68, 30), k.drift(124, 20), skis(), at(0, 7, k.drift(112, 20)));

/**
 * v selects the side of the sledge. The rail stays at height 3 until u 0.3 and then curls up to 42
 * at the front, where the crossbar joins it. The struts end at 24, just under the slats at 28.
 */
const runner = (v: number) =>
  k.art(
    k.tube(
      [iso(-0.48, v, 3), iso(0.3, v, 3), iso(0.5, v, 10), iso(0.56, v, 32), iso(0.46, v, 42)],
      'honey',
      8,
    ),
    [-0.3, 0.2].map((u) => k.tube([iso(u, v, 4), iso(u, v, 24)], 'wood', 7)),
  );
/**
 * The far runner comes before the deck and the near one after it, so the seat lies between them.
 * The cushion starts at height 33 and is 13 high, which is why the snowflake is placed at 46. The
 * pull rope is one curve stroked twice, 6 wide and then 3 wide in a lighter tone; both point lists
 * must stay the same.
 */
const sledge = unit(
  shadow(0, 4, 92, 46),
  runner(-0.17),
  k.tube([iso(0.46, -0.17, 42), iso(0.46, 0.17, 42)], 'wood', 7),
  k.bars(
    [iso(-0.46, -0.17, 28), iso(-0.46, 0.17, 28)],
    [iso(0.36, -0.17, 28), iso(0.36, 0.17, 28)],
    4,
    'wood',
    10,
  ),
  k.box({ u: -0.14, v: 0, w: 0.5, d: 0.36, h: 13, z: 33 }, 'red', {
    round: 7,
    left: [-18, -6, 6, 18].map((x) => k.flat(k.rect(x - 2.5, -14, 5, 14), 'cream')),
    right: k.flat(k.rect(-24, -9, 48, 4), 'cream'),
  }),
  at(...iso(-0.14, 0, 46), k.snowflake(15, 'milk')),
  runner(0.17),
  k.stroke(
    k.curve([iso(0.5, 0.17, 38), iso(0.72, 0.1, 10), iso(0.78, -0.1, 6), iso(0.5, -0.17, 38)]),
    'straw',
    6,
  ),
  k.stroke(
    k.curve([iso(0.5, 0.17, 38), iso(0.72, 0.1, 10), iso(0.78, -0.1, 6), iso(0.5, -0.17, 38)]),
    'straw',
    3,
    'light',
  ),
);

/**
 * The broom is drawn first so that the snowman can overlap its handle. The handle ends at y -108,
 * exactly where the straw head starts, and the bristle lines fan out from half of x to 1.4 times
 * x.
 */
const snowman = unit(
  shadow(0, 2, 66, 30),
  k.drift(128, 24),
  at(0, 4, [
    at(
      46,
      -62,
      k.tube(
        [
          [0, 66],
          [0, -46],
        ],
        'wood',
        6,
      ),
    ),
    at(
      46,
      -108,
      k.body(
        k.poly(
          [
            [-5, 2],
            [5, 2],
            [15, -34],
            [-15, -34],
          ],
          3,
        ),
        'straw',
        {
          on: [-7, 0, 7].map((x) => k.stroke(k.line([x * 0.5, 0], [x * 1.4, -36]), 'straw', 2.6, 'dark')),
        },
      ),
    ),
    k.snowman(142, k.woollyHat(32, 'red', 'water'), 'red'),
  ]),
);

/**
 * Everything follows from size, so the cup can be used at any scale. At 70 the two marshmallows
 * sit at y -61.6, near the rim, and come after the mug so that they float on top of it.
 */
const cocoa = (size: number, on?: k.Art) =>
  k.art(
    k.steam(size * 0.8, size * 0.5, -size * 0.95),
    k.mug(size, 'red', 'umber', on),
    at(0, -size * 0.88, [
      k.body(k.cloud(-size * 0.13, 0, size * 0.13, size * 0.1, 6), 'milk', { line: 2.2 }),
      k.body(k.cloud(size * 0.13, size * 0.03, size * 0.13, size * 0.1, 6), 'milk', { line: 2.2 }),
    ]),
  );

/**
 * The marshmallows share their ground position with the drift before them and are raised by 8, so
 * they rest on the snow instead of sinking into it.
 */
const cocoaStand = k.scaled(
  0.76,
  unit(
    k.booth(
      'wood',
      'red',
      'cream',
      [-0.26, 0, 0.26].map((u) => at(...iso(u, 0), k.mug(20, 'water'))),
      at(0, 4, cocoa(70, at(0, -32, k.loveHeart(13, 'milk')))),
      at(0, -16, k.snowflake(13, 'milk')),
    ),
    at(...iso(-0.2, 0.62), k.drift(76, 20)),
    at(...iso(0.62, 0.02), k.drift(62, 18)),
    at(...iso(0.62, 0.02, 8), k.marshmallows(26)),
  ),
);

// The run falls from its tower towards the lower left, steep at first.
const slideAt = (part: number, u: number, lift = 0) =>
  iso(u, -0.2 + part * 0.74, 96 * (1 - part) ** 1.7 + 3 + lift);
/**
 * Samples the run at nine even steps from top to bottom. Height falls from 99 at the start to
 * about 32.5 halfway and 3 at the end, while v goes evenly from -0.2 to 0.54.
 */
const slideEdge = (u: number, lift = 0) =>
  Array.from({ length: 9 }, (_, index) => slideAt(index / 8, u, lift));
/**
 * The tower's height of 96 is also the start height in slideAt, so the two must change together.
 * For the ice, one edge is walked down and the other back up; without reverse() the outline would
 * cross itself. Reversing in place is harmless, because slideEdge builds a new array on each call.
 * The rider is drawn between the far and the near snow rim and so sits inside the run.
 */
const iceSlide = unit(
  shadow(0, 0, 92, 50),
  k.drift(150, 22, k.snow),
  k.box({ u: 0, v: -0.36, w: 0.44, d: 0.34, h: 96 }, 'water', {
    left: k.bricks('ice', 50, 96, 16),
    right: [k.bricks('ice', 40, 96, 16), at(0, 0, k.ladder(94, 0, 16, 'honey'))],
  }),
  [-0.2, 0.2].map((u) => k.tube([iso(u, -0.5, 96), iso(u, -0.5, 142)], 'red', 7)),
  k.body(k.poly([...slideEdge(0.2), iso(0.2, 0.54), iso(0.2, -0.2)], 2), 'water', {
    on: k.flat(k.rect(-100, -120, 300, 300), 'water', 'dark', 0.35),
  }),
  k.body(k.poly([...slideEdge(-0.2), ...slideEdge(0.2).reverse()], 2), 'ice', {
    on: [-0.08, 0.07].map((u) => k.stroke(k.curve(slideEdge(u)), 'milk', 4, 'shine')),
  }),
  k.tube(slideEdge(-0.2, 5), k.snow, 9),
  at(...slideAt(0.5, 0, 2), k.critter(52, 'wood', { ears: 'round', mood: 'laughing', tail: false })),
  at(...slideAt(0.5, 0, 2), at(0, -33, at(0, -3, k.woollyHat(14, 'red', 'milk')))),
  k.tube(slideEdge(0.2, 5), k.snow, 9),
  [-0.2, 0.2].map((u) => k.tube([iso(u, -0.2, 96), iso(u, -0.2, 142)], 'red', 7)),
  k.canopy({ u: 0, v: -0.36, w: 0.42, d: 0.34, h: 140 }, 'red', 'cream', 16, 0.08),
  at(...iso(0, -0.4, 158), k.flag(32, 'water')),
  at(...iso(-0.04, 0.6), k.drift(74, 17)),
);

/**
 * The hat is sized from the figure's height, 17.86 for a skater of 76, so both grow together.
 */
const skater = (height: number, dress: k.Paint, hatPaint: k.Paint, flip = false) =>
  at(0, 0, k.figure(height, { dress, trim: 'cream', hat: k.woollyHat(height * 0.235, hatPaint, 'cream') }), {
    flip,
    rotate: -7,
  });
const lamp = (height: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -height],
      ],
      'night',
      6,
    ),
    at(0, -height - 8, k.lantern(26, 'lemon', 'night')),
  );
/**
 * The ice ellipse is shifted down by 4 inside the water one, which leaves a darker strip along the
 * far edge and makes the rink look sunken. The light strings use the unit's own coordinates: the
 * lamp poles end at y -118 (-22 - 96) and the star's pole at -148 (-44 - 104), so the strings'
 * ends at -112 and -146 must follow any change to those heights.
 */
const rink = unit(
  shadow(0, 6, 96, 54),
  at(0, 10, k.body(k.ellipse(0, 0, 88, 50), k.shade(k.snow, -0.2), { depth: 3 })),
  k.body(k.ellipse(0, 0, 88, 50), k.snow),
  k.body(k.ellipse(0, 0, 73, 39), 'water', { on: k.flat(k.ellipse(0, 4, 73, 39), 'ice'), depth: 2 }),
  [
    [
      [-56, -4],
      [-20, 20],
      [30, 18],
    ],
    [
      [-20, -22],
      [24, -18],
      [52, 4],
    ],
  ].map((way) => k.stroke(k.curve(way as k.Point[]), 'milk', 3.2, 'shine')),
  at(-66, -22, lamp(96)),
  at(66, -22, lamp(96)),
  at(0, -44, [
    k.tube(
      [
        [0, 0],
        [0, -104],
      ],
      'night',
      6,
    ),
    at(0, -118, k.goldStar(21)),
  ]),
  k.lights([-66, -112], [0, -146], ['lemon', 'coral', 'mint'], 4, 5),
  k.lights([0, -146], [66, -112], ['mint', 'lemon', 'coral'], 4, 5),
  at(-26, -2, skater(76, 'red', 'water')),
  at(26, 12, skater(72, 'teal', 'red', true)),
  at(-72, 22, k.snowball(13)),
  at(74, 18, k.fir(54, 38, 'pine', true)),
);

/**
 * Shared by the walls, the log ends and the snow roof, so that they fit together. The log rows
 * repeat the height 96 by hand and do not follow this value.
 */
const hall = { w: 0.86, d: 0.7, h: 96 };
/**
 * The stone base is 9 high, hence the group at y -9 for all that stands on it. The chimney comes
 * before the roof so that the snow hides its foot, and the medal's ribbon before the coin that
 * covers its upper edge.
 */
const lodge = unit(
  k.glow(0, -110, 124, 'lemon', 0.45),
  shadow(0, 0, 104, 56),
  at(-74, -30, k.fir(120, 74, 'pine', true)),
  k.box({ w: 0.96, d: 0.8, h: 9 }, 'stone'),
  at(0, -9, [
    k.box(hall, 'wood', {
      left: [
        k.logRows('wood', 88, 96, 13),
        at(0, 0, k.door(28, 44, 'red', 'cream')),
        [-29, 29].map((x) => at(x, -15, k.window(17, 23, { flowers: 'red' }))),
        k.flat(k.rect(-50, -55, 100, 5), 'timber'),
      ],
      right: [
        k.logRows('wood', 72, 96, 13),
        k.flat(k.rect(-40, -55, 80, 5), 'timber'),
        [-15, 15].map((x) => at(x, -62, k.window(17, 22, { shutters: 'red' }))),
      ],
    }),
    k.logEnds(hall, 13, 56),
    at(...iso(-0.24, -0.12, 124), k.chimney(46, 'stone')),
    k.snowRoof(hall, 54, { gable: 'wood', gableArt: at(0, -9, k.snowflake(13, 'milk')), over: 0.09 }),
  ]),
  at(...iso(0.5, 0, 152), [
    k.glow(0, -22, 50, 'lemon', 0.9),
    k.body(
      k.poly(
        [
          [-14, -8],
          [-6, 16],
          [0, 8],
          [6, 16],
          [14, -8],
        ],
        2,
      ),
      'red',
      { line: 2.8 },
    ),
    at(0, -24, k.coin(22, 'gold', k.snowflake(12, 'milk'))),
  ]),
  at(...iso(0.56, 0.06), [at(13, 4, ski(78), { rotate: -13 }), at(-9, 8, ski(78), { rotate: 11 })]),
  at(...iso(-0.36, 0.56), k.drift(64, 16)),
  at(...iso(0.58, 0.12), k.drift(58, 14)),
  at(0, -140, k.glints(92, 84, 5)),
);

/**
 * Slide, rink and lodge are scaled as finished units, shadows included; the cocoa stand has its
 * factor in its own code.
 */
export const sets = [
  k.family('season0', [
    mitten,
    hat,
    skates,
    skisAndPoles,
    sledge,
    snowman,
    cocoaStand,
    k.scaled(0.92, iceSlide),
    k.scaled(0.88, rink),
    k.scaled(0.96, lodge),
  ]),
];
