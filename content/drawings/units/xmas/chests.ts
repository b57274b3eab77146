/*
 * Builds nine families of Christmas chests as vector drawings, three units to a family, assembled
 * while the module loads. Most units start from k.coffer, which is handed paints, a lock and a
 * surface callback that decorates the faces for the width and height it is given; the rest are put
 * together from cylinders, domes and paths. Art is layered in the order it is listed, so shadows
 * and glows come first and ornaments last, and y grows downwards, so heights are negative. Units
 * without a coffer name their loose part with moving('lid', ...) and trace their mouth with
 * opening. The finished lists leave through sets.
 */
import * as k from '../../kit.ts';
import { caramel, peppermint, sugar } from './candy.ts';
import {
  amberIce,
  ginger,
  holly,
  icing,
  jingle,
  lacquer,
  mustard,
  pair,
  pineWood,
  sprig,
  spruce,
  wool,
} from './parts.ts';
import { varnish } from './sleds.ts';
import { yarn } from './socks.ts';
import { rockingHorse } from './toys.ts';

/**
 * Taken out of the kit when the module loads, as the drawings below also call it at once. The kit
 * therefore has to be evaluated first, and an import cycle back to this module could break
 * loading. Rarer helpers keep their k. prefix.
 */
const { at, body, flat, iso, lit, moving, opening, path, shadow, stroke, tube, unit } = k;

/**
 * w and d are the footprint in the units iso takes for its first two arguments, and h is the
 * height in drawing units. The corners lie at half of w and d, here 0.23 and 0.18. The sleds
 * spread this object and add z or a new w, which makes a copy, so the constant stays as it is for
 * the other families.
 */
const small = { w: 0.46, d: 0.36, h: 30 };
/**
 * Ornaments for the lid are placed with crest, which gives 40 + 0.44 * 74 = 72.56 here, plus the
 * lift. The rocking horse asks for a lift of 12 and so stands at 84.56. The fur on the velvet
 * chest repeats this block as plain numbers (0.3, about 0.22, and 40), so a change here has to be
 * carried over there.
 */
const middle = { w: 0.6, d: 0.44, h: 40 };
/**
 * Used by the third chest of most families. crest gives 48 + 0.54 * 74 = 87.96 for it, and a
 * negative lift sinks an ornament a little into the vault so that no gap shows beneath it. Half
 * the footprint is 0.39 by 0.27; the ice hoard and the fir chest write those corners and the
 * height 48 out by hand and must follow any change.
 */
const large = { w: 0.78, d: 0.54, h: 48 };
/** Middle of a closed vault's top. */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, block.h + block.d * 74 + lift);
/**
 * Shared between the toy chests and the round snowflake box among the free ones, so another
 * mixture recolours both families.
 */
const azure = k.mix('blue', 'sky', 0.25);

/** What is round opens along the near half of its rim. */
const roundOpening = (r: number, y: number, depth: number) =>
  opening(
    ...Array.from({ length: 11 }, (_, index): k.Point => {
      // Dividing by 10 while making 11 points puts a point on both ends of the half circle. The
      // minus before the cosine makes the curve run from left to right, and adding the sine bends
      // it downwards, towards the viewer. With r 44, y -50 and depth 11, index 0 gives (-44, -50),
      // index 5 gives (0, -39) and index 10 gives (44, -50).
      const angle = (index / 10) * Math.PI;
      return [-Math.cos(angle) * r, y + Math.sin(angle) * depth];
    }),
  );

// Toys guard toys.

const toyChests = [
  unit(
    shadow(0, 4, 42),
    k.coffer(small, {
      body: 'drum',
      paint: lacquer,
      metal: 'gold',
      lidPaint: 'cream',
      // Draws the cords of the drum as one zigzag in six strokes. Each stroke ends at (index - 2)
      // * 0.15 of the width, which is where the next one starts, so the corners meet. On a face
      // 100 wide, index 0 runs from -45 up to -37.5 and down to -30, and index 5 ends at 45. The
      // paint argument goes unused because the cords are gold on any ground.
      surface: (_, width, height) =>
        k.times(6, (index) =>
          stroke(
            k.line(
              [(index - 3) * width * 0.15, 0],
              [(index - 2.5) * width * 0.15, -height],
              [(index - 2) * width * 0.15, 0],
            ),
            'gold',
            3,
            'base',
          ),
        ),
      lock: at(0, 0, k.goldStar(9)),
    }),
    [-34, 30].map((turn) =>
      at(
        0,
        -62,
        [tube(k.line([0, 0], [0, -34]), pineWood, 5, 2.4), body(k.circle(0, -36, 7), mustard, { line: 2.6 })],
        { rotate: turn },
      ),
    ),
  ),
  unit(
    shadow(middle),
    k.axled(
      { w: 0.56, d: 0.42 },
      at(
        0,
        -10,
        k.coffer(middle, {
          paint: azure,
          metal: 'gold',
          lidPaint: lacquer,
          // The x list and the paint list are read by the same index and have to stay equally
          // long, or a star would get an undefined paint that the ! hides from the compiler. `as
          // const` keeps the names as literal paints instead of plain strings. Positions are
          // shares of the face, so the row fits a wide face and a narrow one alike: on 100 by 40
          // the stars sit at -30, 0 and 30, 20 above the foot.
          surface: (_, width, height) =>
            [-0.3, 0, 0.3].map((x, index) =>
              at(
                x * width,
                -height * 0.5,
                flat(k.star(0, 0, 8), (['lemon', 'cream', 'lemon'] as const)[index]!),
              ),
            ),
          lock: k.lock(20, 'gold', 'red'),
        }),
      ),
      { r: 15, wheels: mustard },
    ),
    at(...crest(middle, 12), rockingHorse(40)),
  ),
  // It springs at whoever opens it.
  unit(
    k.glow(0, -80, 116, 'gold', 0.5),
    shadow(large),
    k.coffer(large, {
      paint: lacquer,
      metal: 'gold',
      lid: 'open',
      lidPaint: azure,
      lining: 'night',
      // One colour is enough here, so no second list has to be kept in step. The outer stars stand
      // at 0.34 of the width from the middle, which on a face 100 wide leaves 16 to the edge, 6
      // more than their radius of 10.
      surface: (_, width, height) =>
        [-0.34, 0, 0.34].map((x) => at(x * width, -height * 0.5, flat(k.star(0, 0, 10), 'lemon'))),
      lock: k.lock(24, 'gold', 'teal'),
      filling: [
        [0, 1, 2, 3].map((index) => [
          stroke(k.ellipse(0, 4 - index * 13, 21, 9), 'silver', 8),
          stroke(k.ellipse(0, 4 - index * 13, 21, 9), 'silver', 4.4, 'base'),
        ]),
        at(0, -72, [
          pair((side) => [
            body(
              path(
                `M${side * 4} -22C${side * 20} -44 ${side * 44} -40 ${side * 48} -16C${side * 36} -26 ${side * 28} -14 ${side * 24} -4Z`,
              ),
              side < 0 ? mustard : spruce,
            ),
            at(side * 48, -12, jingle(8)),
          ]),
          k.head(30, { style: 'bald', mood: 'laughing', ears: false }),
          at(0, 6, body(k.circle(0, 0, 8), 'red', { line: 2.6, gloss: true })),
        ]),
        at(
          0,
          -40,
          body(path('M-34 0L-20 -10L-8 0L0 -12L8 0L20 -10L34 0L20 12L8 4L0 14L-8 4L-20 12Z'), 'cream', {
            line: 2.8,
          }),
        ),
      ],
    }),
  ),
];

// Knitted by somebody who had time.

const knitted = (paint: k.Paint, width: number, height: number) => [
  k.knit(paint, width, height, 10),
  flat(k.rect(-width / 2, -height * 0.66, width, height * 0.18), 'cream', 'base', 0.8),
];
/**
 * Drawn upright from its point at (0, 0) and turned only when placed, so x and y say where the
 * point rests whatever the angle. The knob's centre lies 3 beyond the shaft with a radius of 7 and
 * so covers the shaft's end: for a length of 56 the shaft stops at -56 and the knob reaches from
 * -52 to -66.
 */
const needle = (x: number, y: number, turn: number, length = 70) =>
  at(
    x,
    y,
    [
      tube(k.line([0, 0], [0, -length]), 'straw', 5, 2.2),
      body(k.circle(0, -length - 3, 7), mustard, { line: 2.4 }),
    ],
    { rotate: turn },
  );
/**
 * Order decides what holds the needles. In the second chest they come before the coffer, so the
 * lid hides their points and they seem stuck in from behind. In the third they come after it, but
 * before the balls of wool, which cover the points instead. The four holes of a button are rows of
 * a plain number[][], hence the ! after x and y; each row must hold two numbers. An empty straps
 * list is passed for the large chest.
 */
const sockChests = [
  unit(
    shadow(0, 4, 42),
    k.coffer(small, {
      body: 'basket',
      paint: yarn,
      metal: mustard,
      surface: knitted,
      lidPaint: 'cream',
      lock: at(0, 2, body(k.circle(0, 0, 8), mustard, { line: 2.6 })),
    }),
  ),
  unit(
    shadow(middle),
    needle(-18, -66, -30, 56),
    needle(16, -70, 30, 56),
    k.coffer(middle, {
      paint: yarn,
      metal: mustard,
      surface: knitted,
      lidPaint: yarn,
      lock: at(0, 10, [
        body(k.circle(0, 0, 12), 'cream', { line: 3 }),
        [
          [-3, -3],
          [3, -3],
          [-3, 3],
          [3, 3],
        ].map(([x, y]) => flat(k.circle(x!, y!, 1.8), 'ink')),
      ]),
    }),
    at(...crest(middle, 6), k.woolBall(19, mustard)),
  ),
  unit(
    k.glow(0, -70, 116, 'rose', 0.6),
    shadow(large),
    k.coffer(large, {
      paint: yarn,
      metal: mustard,
      surface: knitted,
      lidPaint: 'cream',
      straps: [],
      lock: at(0, 14, [
        body(k.circle(0, 0, 16), 'cream', { line: 3 }),
        [
          [-4, -4],
          [4, -4],
          [-4, 4],
          [4, 4],
        ].map(([x, y]) => flat(k.circle(x!, y!, 2.4), 'ink')),
      ]),
    }),
    at(...crest(large, -2), [
      needle(-30, 0, -46, 74),
      needle(30, 0, 46, 74),
      at(0, -6, k.woolBall(31, yarn)),
      at(-30, 2, k.woolBall(19, mustard)),
      at(30, 2, k.woolBall(19, spruce)),
      at(0, -26, k.hats.crown(20, 'gold', 'red')),
    ]),
    tube(path('M40 20Q66 30 74 14Q76 0 64 2'), yarn, 7, 2.6),
  ),
];

// One may lick at them.

const striped = (paint: k.Paint, width: number, height: number) =>
  [-0.7, -0.4, -0.1, 0.2, 0.5].map((part) =>
    flat(
      k.poly([
        [width * part, 0],
        [width * (part + 0.14), 0],
        [width * (part + 0.3), -height],
        [width * (part + 0.16), -height],
      ]),
      paint === 'cream' ? lacquer : 'cream',
    ),
  );
/**
 * The dish and the cake have no coffer, so rim, lid and opening must agree by hand. The cake's
 * lower layer stands at -8 and is 34 high, which puts its top at -42, the y given to roundOpening.
 * Its lid sits inside the same shifted group, so there the same height is written -34. In the
 * third chest the body is 'cream', which makes striped choose lacquer for its bands. Its canes
 * stand at three corners; the far one, (-0.42, -0.3), would be behind the chest.
 */
const candyChests = [
  // A bonbon dish on its foot.
  unit(
    shadow(0, 4, 40, 17),
    k.cylinder(25, 7, 'gold'),
    k.cylinder(9, 18, 'gold'),
    body(path('M-44 -50C-42 -16 -18 -12 0 -12C18 -12 42 -16 44 -50C24 -38 -24 -38 -44 -50Z'), sugar, {
      gloss: true,
      on: [-30, -10, 10, 30].map((x) => stroke(k.line([x * 1.3, -52], [x * 0.5, -8]), 'cream', 6, 'light')),
    }),
    moving(
      'lid',
      [
        body(path('M-44 -50C-42 -92 42 -92 44 -50C24 -36 -24 -36 -44 -50Z'), k.mix('ice', 'cream', 0.4), {
          gloss: true,
          on: (
            [
              [-26, -52, 'lime'],
              [0, -48, 'lemon'],
              [26, -52, 'sky'],
              [-13, -66, 'flame'],
              [13, -66, 'red'],
            ] as const
          ).map(([x, y, paint]) => body(k.circle(x, y, 12), paint, { line: 2.6 })),
        }),
        body(k.circle(0, -90, 9), 'gold', { gloss: true }),
      ],
      [0, -50],
    ),
    k.band(path('M-44 -50Q0 -32 44 -50'), 'gold', 8),
    roundOpening(44, -50, 11),
  ),
  // A cake whose top comes off.
  unit(
    shadow(0, 4, 58),
    k.cylinder(54, 10, 'cream'),
    at(0, -8, [
      k.cylinder(46, 34, sugar, { lid: 'cream' }),
      moving(
        'lid',
        [
          at(0, -34, [
            k.cylinder(44, 20, caramel, { lid: 'cream' }),
            at(0, -14, k.drips(82, 26, 'cream', 6, 5)),
            k.times(5, (index) =>
              at((index - 2) * 18, -22 - (index % 2) * 8, k.softServe(8, 13, 'cream', 2)),
            ),
            at(0, -30, k.fruit(13, 'red')),
          ]),
        ],
        [0, -34],
      ),
    ]),
    at(0, -16, k.loveHeart(10, lacquer)),
    roundOpening(46, -42, 22),
  ),
  unit(
    k.glow(0, -70, 116, 'pink', 0.5),
    shadow(large),
    k.coffer(large, {
      paint: 'cream',
      metal: lacquer,
      surface: striped,
      lidPaint: sugar,
      lock: k.lock(26, 'gold', 'pink'),
    }),
    [
      [-0.42, 0.32],
      [0.42, 0.32],
      [0.42, -0.3],
    ].map(([u, v]) =>
      at(
        ...iso(u!, v!),
        k.candyCane(
          [
            [0, 4],
            [0, -54],
            [-3, -68],
            [-13, -73],
            [-23, -66],
          ],
          11,
        ),
      ),
    ),
    at(...crest(large, -4), [
      at(-22, 6, k.lollipop(70, 'lime', 'milk'), { rotate: -22 }),
      at(22, 6, k.lollipop(70, 'sky', 'milk'), { rotate: 22 }),
      at(0, 4, k.lollipop(92, 'red', 'milk')),
      at(0, 0, k.bow(50, peppermint)),
    ]),
  ),
];

// They come by themselves when it goes downhill.

const panels = (paint: k.Paint, width: number, height: number) => k.planks(paint, width, height, 12);
/**
 * Each chest is raised by the same z as its runners, 14, 20 and 24; changing only one of the two
 * would make the chest float or sink. Overrides stand after the spread because the last key wins,
 * which is how the runners get wider than the chest, for instance 0.94 under 0.78. The antlers'
 * height is what crest gives plus the runners: 24 + 48 + 39.96 = 111.96. Jingles placed with iso
 * on the two lower sleds likewise carry their own height.
 */
const sledChests = [
  unit(
    shadow(small),
    k.runners({ ...small, w: 0.52, z: 14 }, varnish, 'gold'),
    k.coffer(
      { ...small, z: 14 },
      {
        paint: pineWood,
        surface: panels,
        metal: varnish,
        lid: 'flat',
        rise: 10,
        lock: k.lock(16, 'gold', 'teal'),
      },
    ),
  ),
  unit(
    shadow(middle),
    k.runners({ ...middle, w: 0.7, z: 20 }, varnish, 'gold'),
    k.coffer(
      { ...middle, z: 20 },
      { paint: varnish, surface: panels, metal: 'gold', lidPaint: spruce, lock: k.lock(20, 'gold', 'teal') },
    ),
    at(...iso(0.44, 0.1, 20), jingle(10)),
    at(...iso(0.44, -0.12, 20), jingle(10)),
  ),
  unit(
    k.glow(0, -70, 120, 'gold', 0.5),
    shadow(large),
    k.runners({ ...large, w: 0.94, z: 24 }, 'gold', 'gold'),
    k.coffer(
      { ...large, z: 24 },
      { paint: varnish, surface: panels, metal: 'gold', lidPaint: varnish, lock: k.lock(26, 'gold', 'teal') },
    ),
    at(...iso(0, -0.02, 24 + large.h + large.d * 74), [
      pair((side) =>
        at(
          side * 16,
          0,
          [
            tube(path('M0 0Q4 -28 28 -40Q42 -50 34 -70'), 'sand', 9),
            tube(path('M8 -22Q22 -22 32 -30'), 'sand', 6),
            tube(path('M28 -42Q46 -40 52 -56'), 'sand', 6),
          ],
          { flip: side < 0 },
        ),
      ),
      holly(48),
    ]),
    [-0.24, 0, 0.24].map((u) => at(...iso(u, 0.34, 46), jingle(10))),
  ),
];

// Somebody has thought of a lid for snowmen.

const evening = k.mix('rose', 'cream', 0.35);
/**
 * Measures are shares of r from the root of the nose at (0, 0), so the face grows with the head.
 * With r 33 the eyes sit 11.22 to either side and the tip of the carrot lies 23.1 to the right.
 * The mouth's line would be 0.08 * r, here 2.64, but never thinner than 2.4, a floor that takes
 * effect for r below 30.
 */
const snowFace = (r: number) => [
  pair((side) => flat(k.ellipse(side * r * 0.34, -r * 0.1, r * 0.12, r * 0.16), 'ink', 'line')),
  body(path(`M0 0L${r * 0.7} ${r * 0.12}L0 ${r * 0.24}Z`), 'flame', { line: 2.4 }),
  stroke(
    path(`M${-r * 0.3} ${r * 0.36}Q0 ${r * 0.56} ${r * 0.34} ${r * 0.36}`),
    'ink',
    Math.max(2.4, r * 0.08),
  ),
];
/**
 * What sits inside moving goes with the lid. The first snowman lifts only his cap, so his face is
 * listed outside it and stays on the body. The second lifts his whole head, so face and hat belong
 * to the lid, while the scarf is painted before it and stays behind. The height of each lid's
 * point and of its opening are separate numbers, -54 beside -52 and -60 beside -60, and have to be
 * moved together when a body changes.
 */
const snowChests = [
  unit(
    shadow(0, 4, 42),
    at(0, -34, body(k.circle(0, 0, 37), evening)),
    moving(
      'lid',
      at(0, -58, [
        k.dome(32, 18, lacquer, k.knit(lacquer, 80, 40, 9)),
        k.furTrim(
          [
            [-32, 2],
            [0, 14],
            [32, 2],
          ],
          14,
          'cream',
        ),
        at(0, -24, k.fur(10, 10, 'cream')),
      ]),
      [0, -54],
    ),
    at(0, -28, snowFace(33)),
    opening([-36, -52], [0, -42], [36, -52]),
  ),
  unit(
    shadow(0, 4, 54),
    body(k.ellipse(0, -32, 54, 38), evening),
    [-44, -26].map((y) => flat(k.circle(0, y, 5), 'ink', 'line')),
    k.band(path('M-33 -62Q0 -46 33 -62'), spruce, 13),
    moving(
      'lid',
      at(0, -88, [
        body(k.circle(0, 0, 36), evening),
        snowFace(33),
        at(0, -28, [
          body(k.ellipse(0, 4, 38, 9), 'ink'),
          body(path('M-24 4L-26 -32L26 -32L24 4C10 12 -10 12 -24 4Z'), 'ink', {
            on: flat(k.rect(-40, -10, 80, 9), lacquer),
          }),
        ]),
      ]),
      [0, -60],
    ),
    pair((side) =>
      tube(
        path(`M${side * 48} -42L${side * 68} -62L${side * 76} -56M${side * 68} -62L${side * 70} -74`),
        'timber',
        5,
        2.4,
      ),
    ),
    opening([-32, -60], [0, -52], [32, -60]),
  ),
  unit(
    k.glow(0, -80, 120, 'rose', 0.6),
    shadow(large),
    k.coffer(large, {
      paint: evening,
      metal: 'gold',
      // Passes on the paint it receives instead of naming evening, so the stones follow whatever
      // colour the coffer gives a face. The other numbers are the face's own size, and only the 18
      // is chosen here.
      surface: (paint, width, height) => k.cobbles(paint, width, height, 18),
      lidPaint: k.snow,
      lock: k.lock(26, 'gold', 'red'),
    }),
    at(...crest(large, 0), [
      body(k.circle(0, -20, 35), evening),
      at(0, -18, snowFace(33)),
      at(0, -46, k.hats.crown(26, 'gold', 'red')),
      tube(path('M-30 6Q0 20 30 6'), lacquer, 12),
      tube(path('M18 10Q30 26 26 40'), lacquer, 11),
      pair((side) =>
        tube(
          path(`M${side * 34} -12L${side * 60} -38L${side * 70} -32M${side * 60} -38L${side * 60} -52`),
          'timber',
          6,
          2.4,
        ),
      ),
    ]),
  ),
];

// Never leave them alone with children.

const iced = (_: k.Paint, width: number, height: number) => [
  icing(
    `M${-width * 0.44} -6L${-width * 0.44} ${-height + 8}L${width * 0.44} ${-height + 8}L${width * 0.44} -6Z`,
    4,
  ),
  [-0.24, 0, 0.24].map((x, index) =>
    body(k.circle(x * width, -height * 0.44, 5), (['red', 'leaf', 'lemon'] as const)[index]!, { line: 2 }),
  ),
];
/**
 * The tin's lid has radius 45 over a tin of 40 and starts at -44 although the tin is 46 high, so
 * it overlaps the rim by 2 and hides it. The hearts on its front follow the round wall through a
 * cosine in radians: x 0 gives y -5, while x 24 gives about -9.1, so the middle one hangs lowest.
 * The two coffers share iced, whose frame keeps 6 from the foot and 8 from the top; on a face less
 * than 14 high it would turn inside out.
 */
const breadChests = [
  // A tin for biscuits; one of them is its knob.
  unit(
    shadow(0, 4, 46, 22),
    k.cylinder(40, 46, ginger, {
      on: [
        icing('M-44 -6Q-33 20 -22 4Q-11 28 0 10Q11 28 22 4Q33 20 44 -6', 5),
        [-24, 0, 24].map((x) => at(x, -9 + 4 * Math.cos(x / 15), k.loveHeart(9, 'red'))),
      ],
    }),
    moving(
      'lid',
      at(0, -44, [
        k.cylinder(45, 13, lacquer, { lid: k.shade(lacquer, -0.2) }),
        at(0, -13, [
          icing('M-35 0C-35 -25 35 -25 35 0C35 25 -35 25 -35 0', 4.4),
          at(0, -13, [
            body(k.heart(0, 0, 23), ginger),
            icing('M0 15C-12 7 -15 0 -14 -7C-13 -13 -5 -14 0 -8C5 -14 13 -13 14 -7C15 0 12 7 0 15', 4),
          ]),
        ]),
      ]),
      [0, -50],
    ),
    roundOpening(45, -44, 25),
  ),
  unit(
    shadow(middle),
    k.coffer(middle, {
      paint: ginger,
      metal: 'cream',
      surface: iced,
      lidPaint: ginger,
      straps: [],
      lock: at(0, 8, k.candy(12, 'red', 'milk')),
    }),
    at(...crest(middle, 0), [k.softServe(21, 34, 'cream', 3), at(0, -36, k.fruit(10, 'red', false))]),
  ),
  unit(
    k.glow(0, -70, 116, 'honey', 0.5),
    shadow(large),
    k.coffer(large, {
      paint: ginger,
      metal: 'cream',
      surface: iced,
      lidPaint: lacquer,
      lock: at(0, 12, k.loveHeart(17, 'red')),
    }),
    at(...crest(large, -2), [
      body(
        path(
          'M0 -84C20 -84 26 -66 19 -54L38 -54C50 -52 50 -38 38 -36L22 -34L26 4L-26 4L-22 -34L-38 -36C-50 -38 -50 -52 -38 -54L-19 -54C-26 -66 -20 -84 0 -84Z',
        ),
        ginger,
      ),
      pair((side) => flat(k.circle(side * 8, -70, 3.4), 'ink', 'line')),
      icing('M-8 -60Q0 -54 8 -60', 3.4),
      [-40, -24].map((y) => body(k.circle(0, y, 5), 'red', { line: 2.2 })),
      at(0, -72, k.hats.crown(16, 'gold', 'red')),
    ]),
    [
      [-0.46, 0.32],
      [0.46, 0.34],
    ].map(([u, v]) => at(...iso(u!, v!), k.lollipop(58, 'leaf', 'milk'))),
  ),
];

// What lies in the ice keeps for ever.

const clear = (_: k.Paint, width: number, height: number) => [
  k.glow(0, -height * 0.4, width * 0.4, 'flame', 0.55),
  stroke(k.line([-width * 0.36, -height * 0.8], [-width * 0.36, -height * 0.36]), 'milk', 5, 'light'),
];
/**
 * The flat lid tops out at 30 + 14 = 44, and its crystals start at 46. The tallest is listed last
 * and stands before its neighbours. The igloo's whole dome is the lid, set at -10 on a floor 12
 * high, so its foot is tucked in by 2. The third has no lid: crystals come before the coffer and
 * seem to rise from inside it, coins come after it at its height of 48, and the opening is traced
 * by hand through the three visible corners at 0.39 and 0.27.
 */
const iceChests = [
  unit(
    shadow(small),
    k.coffer(small, {
      paint: amberIce,
      metal: 'gold',
      surface: clear,
      lid: 'flat',
      rise: 14,
      straps: [],
      lock: at(0, 8, k.gem(10, 'flame')),
    }),
    at(
      ...iso(0, 0, 46),
      [
        [-20, -26, 50],
        [20, 24, 44],
        [0, 0, 70],
      ].map(([x, turn, height]) =>
        at(x!, 0, k.crystal(height!, height! * 0.4, k.mix('honey', 'cream', 0.35)), { rotate: turn! }),
      ),
    ),
  ),
  unit(
    shadow(0, 4, 58),
    k.cylinder(56, 12, amberIce),
    moving(
      'lid',
      at(0, -10, [
        body(k.domeShape(50, 62), amberIce, {
          depth: 10,
          on: [
            k.glow(0, 0, 54, 'flame', 0.6),
            [-20, -40].map((y) => stroke(path(`M-60 ${y}Q0 ${y + 24} 60 ${y}`), amberIce, 3.4, 'dark')),
            [
              [-22, -20],
              [16, -16],
              [0, -40],
              [-34, -40],
              [30, -36],
            ].map(([x, y]) => stroke(k.line([x!, y! + 6], [x! + 2, y! + 26]), amberIce, 3.4, 'dark')),
          ],
        }),
        at(0, -60, [
          tube(k.line([0, 6], [0, -24]), 'gold', 5, 2.4),
          body(path('M1 -24L28 -17L1 -8Z'), lacquer, { line: 2.8 }),
        ]),
      ]),
      [0, -10],
    ),
    at(0, 0, k.lock(26, 'gold', 'flame')),
    opening([-54, -12], [0, 18], [54, -12]),
  ),
  unit(
    k.glow(0, -70, 120, 'flame', 0.5),
    shadow(large),
    lit(
      'honey',
      [
        [-34, -16, 104],
        [30, 16, 96],
        [0, 0, 136],
      ].map(([x, turn, height]) =>
        at(x! * 0.7, -46, k.crystal(height!, height! * 0.34, k.mix('honey', 'cream', 0.35)), {
          rotate: turn!,
        }),
      ),
    ),
    k.coffer(large, {
      paint: amberIce,
      metal: 'gold',
      surface: clear,
      lid: 'none',
      lock: k.lock(26, 'gold', 'flame'),
    }),
    at(...iso(0, 0, 48), [k.coinHeap(76)]),
    k.icicles(iso(-0.36, 0.29, 46), iso(0.34, 0.29, 46), 5, 16, amberIce),
    opening(iso(-0.39, 0.27, 48), iso(0.39, 0.27, 48), iso(0.39, -0.27, 48)),
  ),
];

// From the market, with a bow that nobody can tie again.

const velvet = k.mix('pine', 'teal', 0.2);
/**
 * The gold stripes on the round box run from -60 to 30 although its wall is only 40 high, so they
 * leave no gap at either end. Its lid has radius 46 over 42 and covers the rim. In the filling of
 * the third chest the tree comes before its star and baubles, and those are placed in the
 * filling's coordinates, so moving the fir means moving them too. Rows that mix numbers and a
 * paint name are typed as a union, which is why the casts are needed.
 */
const shopChests = [
  unit(
    shadow(0, 4, 46),
    k.cylinder(42, 40, velvet, {
      on: [-30, -10, 10, 30].map((x) => flat(k.rect(x - 3, -60, 6, 90), 'gold')),
    }),
    moving(
      'lid',
      at(0, -38, [
        k.cylinder(46, 14, lacquer),
        stroke(path('M-44 -16Q0 -40 44 -12'), 'gold', 9, 'base'),
        at(0, -26, k.bow(54, 'gold')),
      ]),
      [0, -38],
    ),
    opening([-46, -40], [-24, -18], [0, -13], [24, -18], [46, -40]),
  ),
  unit(
    shadow(middle),
    k.coffer(middle, {
      paint: velvet,
      metal: 'gold',
      // The paint goes unused, since the stars are lemon on any ground. On a face 100 by 40 they
      // stand at -30, 2 and 32, all at half height, -20.
      surface: (_, width, height) =>
        [-0.3, 0.02, 0.32].map((x) => at(x * width, -height * 0.5, flat(k.star(0, 0, 8, 4, 0.4), 'lemon'))),
      lidPaint: lacquer,
      lock: k.lock(22, 'gold', 'red'),
    }),
    k.furTrim([iso(-0.3, 0.23, 40), iso(0.3, 0.23, 40), iso(0.3, -0.22, 40)], 14, 'cream'),
    at(...crest(middle, 2), holly(44)),
  ),
  unit(
    k.glow(0, -80, 126, 'gold', 0.6),
    shadow(large),
    k.coffer(large, {
      paint: velvet,
      metal: 'gold',
      lid: 'open',
      lidPaint: lacquer,
      lining: 'berry',
      lock: k.lock(26, 'gold', 'red'),
      filling: [
        at(0, 10, k.coinHeap(96)),
        at(-4, 0, k.fir(96, 62, spruce)),
        at(-4, -94, k.goldStar(14)),
        [
          [-18, -22, 'red'],
          [8, -26, 'lemon'],
          [-6, -46, 'sky'],
          [6, -64, 'red'],
        ].map(([x, y, paint]) =>
          body(k.circle(x as number, y as number, 6), paint as k.Paint, { line: 2.2, gloss: true }),
        ),
        at(34, 2, k.gift(0.2, 'violet', 'gold')),
      ],
    }),
    k.furTrim([iso(-0.39, 0.28, 48), iso(0.39, 0.28, 48), iso(0.39, -0.28, 48)], 16, 'cream'),
  ),
];

// Left at the door.

const freeChests = [
  unit(
    shadow(2, 4, 42, 17),
    body(path('M-38 2C-44 -16 -40 -36 -34 -44L34 -44C40 -36 44 -16 38 2C20 10 -20 10 -38 2Z'), 'parchment', {
      on: [
        [-22, -30],
        [14, -20],
        [-8, -8],
        [26, -34],
      ].map(([x, y]) => flat(k.star(x!, y!, 6), lacquer)),
    }),
    k.band(k.line([0, -46], [0, 8]), lacquer, 10),
    k.band(path('M-42 -22Q0 -14 42 -22'), lacquer, 10),
    at(0, -44, k.bow(42, lacquer)),
    opening([-36, -42], [0, -38], [36, -42]),
  ),
  unit(
    shadow(2, 4, 50, 22),
    k.cylinder(42, 74, azure, {
      on: [-20, -50].map((y) =>
        [-26, 0, 26].map((x, index) => at(x, y + (index % 2) * 14, k.snowflake(10, 'milk'))),
      ),
    }),
    moving(
      'lid',
      at(0, -72, [
        k.cylinder(46, 14, azure),
        stroke(path('M-44 -16Q0 -40 44 -12'), mustard, 10, 'base'),
        at(0, -26, k.bow(60, mustard)),
      ]),
      [0, -72],
    ),
    at(34, 10, sprig(32), { rotate: 60 }),
    opening([-46, -74], [-24, -52], [0, -47], [24, -52], [46, -74]),
  ),
  unit(
    k.glow(0, -70, 120, 'gold', 0.55),
    shadow(2, 8, 84, 38),
    at(-34, -16, k.gift(0.5, spruce, 'cream')),
    at(38, -14, k.gift(0.44, 'violet', 'lemon')),
    at(2, -60, k.gift(0.4, lacquer, 'gold')),
    at(0, 14, k.gift(0.36, mustard, lacquer)),
    at(-56, 16, [k.critter(46, 'tan', { ears: 'round', tail: false }), at(0, -18, k.bow(18, lacquer))]),
    at(54, 16, body(k.circle(0, -14, 15), wool, { gloss: true, on: flat(k.rect(-20, -18, 40, 8), 'cream') })),
    opening([-60, -60], [0, -66], [60, -60]),
  ),
];

/**
 * Every family holds three units, and the third one starts with a glow. The keys do not always
 * follow the constants: the snowmen go by 'xmcastlechest' and the ice by 'xmigloochest'. Search
 * for the string as well as the constant before renaming either, and keep the order within a list,
 * which runs from the plain chest to the grand one.
 */
export const sets = [
  k.family('xmtoychest', toyChests),
  k.family('xmsockschest', sockChests),
  k.family('xmcandychest', candyChests),
  k.family('xmsledchest', sledChests),
  k.family('xmcastlechest', snowChests),
  k.family('xmbreadchest', breadChests),
  k.family('xmigloochest', iceChests),
  k.family('xmshopchest', shopChests),
  k.family('xmfreechest', freeChests),
];
