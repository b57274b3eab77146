/*
 * Draws the buildings of the winter village: workshops that make things, a market stall, and three
 * houses. Most stand on the slab from `yard`, and their parts are set with `iso(u, v, z)` and
 * listed from back to front, so the order of a list decides what hides what. Parts that can move
 * are wrapped in `moving` or `turning` under a name. The point given to `moving` belongs to the
 * coordinates of the surrounding group, so it often repeats the position of the art and must
 * change with it. Sleigh, horse, engine and yarn come from the neighbouring files.
 */
import * as k from '../../kit.ts';
import { caramel, peppermint, sugar } from './candy.ts';
import { amberIce, ginger, icing, lacquer, mustard, pair, pineWood, snowed, spruce } from './parts.ts';
import { sleigh, varnish } from './sleds.ts';
import { yarn } from './socks.ts';
import { engine, rockingHorse } from './toys.ts';

const { at, body, flat, iso, moving, path, shadow, smoking, stroke, tube, turning, unit } = k;

// Where everything is made that one finds under the trees.

const azure = k.mix('blue', 'sky', 0.25);
/**
 * The slab is 10 high, so whatever stands on it has to be lifted by 10, either as the third number
 * of `iso` or with `at(0, -10, ...)` around a group. The factory has a slab of its own, 12 high,
 * and lifts by 12.
 */
const yard = (paint: k.Paint = k.snow) => k.box({ w: 1.56, d: 1.56, h: 10 }, paint);
/**
 * (x, y) is the mouth of the chimney or pot. The three clouds rise, drift to the right, grow and
 * fade: for (-8, -60) they lie at (-8, -76), (4, -100) and (20, -126), with opacity going from
 * 0.85 to 0.4.
 */
const steamOf = (x: number, y: number, paint: k.Paint = 'milk') =>
  smoking(
    [
      flat(k.cloud(x, y - 16, 14, 11, 7), paint, 'light', 0.85),
      flat(k.cloud(x + 12, y - 40, 18, 13, 7), paint, 'light', 0.6),
      flat(k.cloud(x + 28, y - 66, 22, 15, 7), paint, 'light', 0.4),
    ],
    [x, y],
  );
/** Snow along the lower edge of a roof. */
const eaves = (block: k.Block) => {
  // The block is lowered by 8 and widened by 0.13, so the snow hangs slightly below the top of the
  // wall and just outside the roofs, which reach out by 0.12 or 0.1. A wall of 84 gives an edge at
  // 76. Both tubes share the `front` corner and meet there without a gap; the two edges at the
  // back get no snow.
  const { left, front, right } = k.corners({ ...block, h: block.h - 8 }, 0.13).top;
  return [tube([left, front], k.snow, 13, 2.8), tube([front, right], k.snow, 13, 2.8)];
};

/**
 * House and eaves both read this block, so they stay together. The horse on the roof does not: its
 * u, v and height are written out again, and 166 is 2 below the ridge at 84 + 84 = 168, so the
 * rockers do not float. Bakery and factory write their block twice, once for the house and once
 * for `eaves`, and both places have to agree.
 */
const shop = { u: -0.12, v: -0.14, w: 1.02, d: 0.92, h: 84 };
const toyWorkshop = unit(
  shadow({ w: 1.5, d: 1.5 }),
  yard(),
  at(0, -10, [
    k.house(shop, {
      walls: mustard,
      surface: 'planks',
      roof: lacquer,
      rise: 84,
      over: 0.12,
      left: [
        k.door(36, 58, lacquer, 'cream'),
        pair((side) => at(side * 36, -24, k.window(24, 32, { frame: 'cream' }))),
      ],
      right: [pair((side) => at(side * 22, -24, k.window(22, 32, { frame: 'cream' })))],
    }),
    eaves(shop),
    at(...iso(-0.12, -0.14, 166), moving('horse', at(0, -2, rockingHorse(58)), [0, 0])),
  ]),
  at(...iso(0.54, 0.2, 10), engine(64)),
  at(...iso(-0.3, 0.62, 10), [
    k.box({ w: 0.24, d: 0.24, h: 24 }, azure),
    at(0, -26, k.box({ w: 0.18, d: 0.18, h: 18 }, lacquer)),
  ]),
  at(...iso(0.2, 0.64, 10), k.critter(52, 'tan', { ears: 'round', tail: false })),
);

/** The wheel turns, and at the other end a scarf comes out. */
const knittingMill = unit(
  shadow({ w: 1.5, d: 1.4 }),
  yard(),
  at(-20, -40, [
    k.cylinder(64, 96, 'cream', {
      top: 52,
      lid: false,
      on: [-20, -46, -72].map((y) =>
        flat(path(`M-80 ${y}Q0 ${y + 44} 80 ${y}L80 ${y - 12}Q0 ${y + 32} -80 ${y - 12}Z`), yarn),
      ),
    }),
    at(-4, 36, k.door(34, 54, lacquer, mustard)),
    at(0, -96, [
      k.cone(
        68,
        78,
        yarn,
        [-16, -36, -54].map((y) => stroke(path(`M-80 ${y}Q0 ${y + 36} 80 ${y}`), yarn, 4, 'dark')),
      ),
      at(0, -80, k.woolBall(17, mustard)),
    ]),
    at(
      0,
      -92,
      turning('wheel', [
        [0, 90, 180, 270].map((turn) =>
          at(
            0,
            0,
            [
              tube(k.line([0, 0], [0, -86]), 'straw', 8),
              body(path('M4 -26L26 -30L26 -80L4 -84Z'), turn % 180 ? 'cream' : yarn, {
                on: at(15, -26, k.knit(turn % 180 ? 'cream' : yarn, 30, 66, 9)),
              }),
            ],
            { rotate: turn + 20 },
          ),
        ),
        body(k.circle(0, 0, 11), 'gold'),
      ]),
    ),
  ]),
  at(...iso(0.4, 0.3, 10), [
    body(path('M-44 -34L6 -8C20 0 20 12 34 20L16 34C0 26 -4 14 -20 8L-62 -16Z'), lacquer, {
      on: [-40, -20, 0, 20].map((x) =>
        flat(
          k.poly([
            [x, -40],
            [x + 10, -40],
            [x - 8, 40],
            [x - 18, 40],
          ]),
          'cream',
        ),
      ),
    }),
  ]),
  at(
    ...iso(0.62, -0.16, 10),
    k.basket(
      54,
      'straw',
      [
        [-14, 0, yarn],
        [12, -2, mustard],
        [0, -14, spruce],
      ].map(([x, y, paint]) => at(x as number, y as number, k.woolBall(13, paint as k.Paint))),
    ),
  ),
  at(...iso(0.1, 0.66, 10), k.woolBall(20, mustard)),
);

/**
 * The tower's stripes are 12 thick and repeat every 30, starting at y = -10 - 30 * index, so the
 * fifth begins at -130, at the top of the 128 high cylinder. The kitchen stacks up by hand: slab
 * 10, walls 50 and roof plate 10 put the pot at 70. The spoon is drawn after the sugar and is
 * anchored at (12, -42), where its handle enters the pot. The striped pipe joins tower and roof,
 * so it is listed after both.
 */
const candyKitchen = unit(
  shadow({ w: 1.5, d: 1.5 }),
  yard(),
  at(...iso(-0.3, -0.26, 10), [
    k.cylinder(46, 128, sugar, {
      on: [
        k.times(5, (index) =>
          flat(
            path(
              `M-60 ${-10 - index * 30}Q0 ${20 - index * 30} 60 ${-10 - index * 30}L60 ${-22 - index * 30}Q0 ${8 - index * 30} -60 ${-22 - index * 30}Z`,
            ),
            'cream',
          ),
        ),
      ],
    }),
    at(0, -128, [k.dome(48, 42, peppermint), at(0, -46, k.softServe(16, 26, 'cream', 3))]),
    at(-10, -60, k.window(24, 34, { frame: 'cream' })),
  ]),
  at(...iso(0.1, 0.1, 10), [
    k.box({ w: 0.8, d: 0.66, h: 50 }, caramel, {
      left: [
        k.door(28, 42, lacquer, 'cream'),
        pair((side) => at(side * 26, -14, k.window(18, 22, { frame: 'cream' }))),
      ],
      right: at(0, -14, k.window(26, 24, { frame: 'cream' })),
    }),
    k.box({ w: 0.9, d: 0.76, h: 10, z: 50 }, 'cream'),
  ]),
  // The pot on the roof never gets cold.
  at(...iso(0.1, 0.1, 70), [
    body(path('M-44 -44C-60 -30 -52 2 0 4C52 2 60 -30 44 -44Z'), 'copper', { gloss: true }),
    body(k.ellipse(0, -44, 48, 17), 'copper', { line: 3 }),
    flat(k.ellipse(0, -43, 39, 12), sugar),
    moving('spoon', tube(k.line([12, -42], [36, -98]), pineWood, 8), [12, -42]),
    body(k.circle(-14, -48, 8), sugar, { line: 2.4, gloss: true }),
    steamOf(-8, -60),
  ]),
  tube(path('M-46 -130Q0 -150 0 -118'), peppermint, 11),
  at(
    ...iso(0.6, -0.24, 10),
    k.candyCane(
      [
        [0, 0],
        [0, -68],
        [4, -84],
        [18, -90],
        [32, -82],
      ],
      15,
    ),
  ),
  at(...iso(-0.56, 0.4, 10), k.lollipop(94, 'lime', 'milk')),
  at(...iso(0.36, 0.62, 10), [
    k.candy(18, 'red', 'milk'),
    at(30, -14, k.candy(16, 'sky', 'milk'), { rotate: 20 }),
  ]),
);

/**
 * Three posts come before the log pile and the fourth after it, because that one stands at the
 * near corner and has to pass in front of the logs. The posts are 84 high and the roof starts at
 * 86, which hides their ends. The sleigh's position is written twice, once for the art and once as
 * its anchor, and the two must stay equal.
 */
const sledYard = unit(
  shadow({ w: 1.5, d: 1.5 }),
  yard(),
  at(...iso(-0.34, -0.24, 10), [
    [
      [-0.4, -0.34],
      [-0.4, 0.34],
      [0.4, -0.34],
    ].map(([u, v]) => at(...iso(u!, v!), tube(k.line([0, 0], [0, -84]), pineWood, 12))),
    at(...iso(-0.2, -0.1), k.logPile(3, 70, 12, pineWood)),
    at(...iso(0.4, 0.34), tube(k.line([0, 0], [0, -84]), pineWood, 12)),
    k.snowRoof({ w: 0.9, d: 0.8, h: 86 }, 52, { gable: varnish, over: 0.08 }),
  ]),
  at(...iso(0.36, 0.14, 10), k.hoist(130, 66, pineWood)),
  moving('sleigh', at(...iso(0.3, 0.44, 18), sleigh(92, varnish)), iso(0.3, 0.44, 18)),
  at(...iso(-0.42, 0.56, 10), [
    k.stump(20, 22, pineWood),
    moving('hammer', at(0, -24, k.hammer(54, lacquer, pineWood), { rotate: -30 }), [20, -66]),
  ]),
  at(...iso(0.66, -0.36, 10), [k.runner(64, varnish, 'gold'), at(6, -14, k.runner(58, varnish, 'gold'))]),
);

/**
 * Used for the barrel and the ring at its mouth, so that the two look like one piece of metal.
 */
const brass = k.mix('gold', 'copper', 0.35);
/**
 * The barrel is drawn level around its own origin and tilted by 20 degrees as a whole, with ring,
 * hole and blades inside the same group. It is anchored at (-4, -92), just above the iron stand
 * that ends at -88. The blades are turned first and then stretched by 2.6 upwards: 13 becomes
 * about 34, which fits the hole of 14 by 40. The flakes lie outside that group and are given in
 * the coordinates of the whole unit, so they do not follow when the cannon is moved.
 */
const snowCannon = unit(
  shadow({ w: 1.4, d: 1.3 }),
  yard(),
  at(...iso(0.44, -0.42, 10), k.drift(120, 52, k.mix('rose', 'cream', 0.35))),
  at(...iso(-0.1, 0.04, 10), [
    k.box({ w: 0.84, d: 0.64, h: 34 }, lacquer, {
      left: [k.planks(lacquer, 90, 34, 12), at(0, -17, k.snowflake(13, 'milk'))],
      right: k.planks(lacquer, 70, 34, 12),
    }),
    pair((side) => at(side * 40, 16 - side * 10, k.wheel(25, mustard, 8, 0.9))),
    tube(path('M-30 -34L-8 -88L20 -34'), 'iron', 13),
    moving(
      'barrel',
      at(
        -4,
        -92,
        [
          body(
            path('M-62 -20C-70 20 -56 34 -40 34L44 50C66 52 78 -40 54 -46L-36 -34C-50 -34 -60 -30 -62 -20Z'),
            brass,
            {
              gloss: true,
              on: [-36, 24].map((x) => stroke(k.line([x, -60], [x - 4, 60]), lacquer, 9, 'base')),
            },
          ),
          body(k.ellipse(58, 2, 21, 49), brass),
          flat(k.ellipse(59, 2, 14, 40), 'ink', 'line'),
          at(
            59,
            2,
            [20, 80, 140].map((turn) =>
              at(0, 0, stroke(k.line([0, -13], [0, 13]), 'silver', 5, 'base'), { rotate: turn }),
            ),
            { scale: [1, 2.6] },
          ),
        ],
        { rotate: -20 },
      ),
      [-4, -92],
    ),
  ]),
  moving(
    'snow',
    [
      [88, -150, 18],
      [118, -164, 13],
      [108, -132, 11],
      [140, -148, 9],
    ].map(([x, y, r]) => body(k.circle(x!, y!, r!), k.snow, { line: 2.6 })),
    [70, -130],
  ),
  at(...iso(-0.4, 0.6, 10), [k.barrel(48, azure), at(26, 8, k.bucket(24, lacquer, 'milk'))]),
  at(...iso(0.62, 0.3, 10), k.snowman(66, k.woollyHat(14, mustard, 'cream'), lacquer)),
);

/**
 * Takes its position directly instead of being wrapped in `at`. The four loaves share a single
 * `moving` part and therefore travel as one batch.
 */
const loaf = (x: number, y: number, paint: k.Paint = 'honey') =>
  body(k.ellipse(x, y, 13, 8), paint, { line: 2.8 });
/**
 * The chimney stands at the back and is listed before the house, which covers its foot. Its steam
 * starts at the top, at -178, and comes before the cream cap, so the cap hides where it begins.
 * The heart at -150 marks the ridge: walls of 72 and a rise of 78. Change either number and the
 * heart has to follow, as does the block given to `eaves`.
 */
const bakery = unit(
  shadow({ w: 1.5, d: 1.5 }),
  yard(),
  at(...iso(-0.36, -0.34, 10), [
    k.box({ w: 0.4, d: 0.4, h: 178 }, 'brick', {
      left: k.bricks('brick', 44, 180, 16),
      right: k.bricks('brick', 44, 180, 16),
    }),
    at(0, -178, [steamOf(0, 0), k.box({ w: 0.5, d: 0.5, h: 10 }, 'cream')]),
  ]),
  at(...iso(0, 0, 10), [
    k.house(
      { w: 1.04, d: 0.9, h: 72 },
      {
        walls: ginger,
        roof: k.shade(ginger, -0.1),
        rise: 78,
        over: 0.12,
        base: 'cream',
        left: [
          icing('M-46 -10L-46 -64L46 -64L46 -10', 4.4),
          flat(path('M-22 0L-22 -26C-22 -46 22 -46 22 -26L22 0Z'), 'ink', 'line'),
          k.glow(0, -8, 28, 'flame', 1),
          pair((side) => at(side * 36, -26, k.window(15, 22, { frame: 'cream' }))),
        ],
        right: [
          icing('M-38 -10L-38 -64L38 -64L38 -10', 4.4),
          at(0, -18, k.window(30, 34, { frame: 'cream' })),
        ],
      },
    ),
    eaves({ w: 1.04, d: 0.9, h: 72 }),
    at(0, -150, k.loveHeart(19, 'red')),
  ]),
  at(...iso(-0.1, 0.66, 10), [
    k.box({ w: 0.6, d: 0.24, h: 18 }, pineWood),
    moving('bread', [loaf(-22, -28), loaf(2, -20), loaf(24, -10), loaf(-8, -36, ginger)], [0, -20]),
  ]),
  at(...iso(0.62, 0.1, 10), [
    k.sack(42, 'cream', { band: lacquer }),
    at(26, 8, k.sack(30, 'cream', { band: lacquer })),
  ]),
);

/**
 * `size` is a ground measure, `height` is in drawing units, and the glow depends on both. A block
 * of 0.26 and 28 has its light at y = -11.2, with a radius of about 11 on the left and 9 on the
 * right. The right side is also a bit weaker, which keeps it the darker face.
 */
const frozen = (size: number, height: number) =>
  k.box({ w: size, d: size, h: height }, amberIce, {
    left: k.glow(0, -height * 0.4, size * 44, 'flame', 0.5),
    right: k.glow(0, -height * 0.4, size * 36, 'flame', 0.4),
  });
/**
 * The belt starts at z = 10 and is 16 high, so the ice blocks ride at 26 and the rollers at 18 sit
 * halfway up its front. The two blocks have separate names and can move independently of each
 * other. The saw is drawn after them and so passes in front. In the stack at the front, 30 of ice
 * puts the next block at -32, and its 26 put the snow at -62.
 */
const iceWorks = unit(
  shadow({ w: 1.5, d: 1.5 }),
  yard(),
  at(...iso(-0.3, -0.3, 10), [
    k.box({ w: 0.74, d: 0.66, h: 96 }, azure, {
      left: [
        k.planks(azure, 80, 100, 15),
        flat(path('M-22 0L-22 -56L22 -56L22 0Z'), 'ink', 'line'),
        k.glow(0, -14, 30, 'flame', 0.9),
      ],
      right: [k.planks(azure, 70, 100, 15), at(0, -44, k.window(28, 34, { frame: 'cream' }))],
    }),
    k.snowRoof({ w: 0.74, d: 0.66, h: 96 }, 48, { gable: azure }),
  ]),
  k.box({ u: 0.14, v: 0.14, w: 1.1, d: 0.34, h: 16, z: 10 }, 'iron'),
  [-0.3, 0, 0.3, 0.56].map((u) =>
    at(...iso(u, 0.32, 18), body(k.ellipse(0, 0, 8, 9), 'gold', { line: 2.6 })),
  ),
  moving('block', at(...iso(0.02, 0.14, 26), frozen(0.26, 28)), iso(0.02, 0.14, 26)),
  moving('block2', at(...iso(0.46, 0.14, 26), frozen(0.26, 28)), iso(0.46, 0.14, 26)),
  at(...iso(0.24, -0.02, 60), [
    tube(k.line([0, 36], [0, -64]), 'iron', 10),
    tube(k.line([0, -62], [44, -42]), 'iron', 9),
    at(
      44,
      -16,
      turning('wheel', [
        body(
          k.poly(
            Array.from({ length: 28 }, (_, index): k.Point => {
              // Divides a full turn into 28 equal steps. The end of the turn is left out, since it
              // would repeat the first corner.
              const angle = (index / 28) * Math.PI * 2;
              // Odd corners lie on the outer radius and even ones on the inner, which makes 14
              // teeth. The count has to stay even: corner 27 is an outer one and closes onto
              // corner 0, an inner one. With an odd count two inner corners would meet there.
              const r = index % 2 ? 34 : 27;
              // The corners lie around (0, 0), where the hub is drawn too, so the blade stays
              // centred while it turns. Corner 0 is at (27, 0), and corner 7, a quarter turn on,
              // is at (0, 34).
              return [Math.cos(angle) * r, Math.sin(angle) * r];
            }),
            1,
          ),
          'silver',
          { gloss: true },
        ),
        body(k.circle(0, 0, 8), lacquer, { line: 2.8 }),
      ]),
    ),
  ]),
  at(...iso(-0.5, 0.56, 10), [frozen(0.32, 30), at(4, -32, frozen(0.26, 26)), at(0, -62, snowed(40, 9))]),
  at(...iso(0.3, 0.66, 10), k.saw(64, 'silver', lacquer), { rotate: -8 }),
);

/** Gifts leave it day and night, in all directions. */
const factory = unit(
  shadow({ w: 1.64, d: 1.64 }),
  k.glow(0, -110, 180, 'gold', 0.35),
  k.box({ w: 1.62, d: 1.62, h: 12 }, 'stone', {
    left: k.cobbles('stone', 164, 12, 14),
    right: k.cobbles('stone', 164, 12, 14),
  }),
  at(0, -12, [
    at(...iso(-0.5, -0.38), [
      k.candyCane(
        [
          [0, 0],
          [0, -232],
        ],
        30,
      ),
      steamOf(0, -232),
    ]),
    at(...iso(0.1, -0.56), [
      k.candyCane(
        [
          [0, 0],
          [0, -190],
        ],
        26,
      ),
      steamOf(0, -190),
    ]),
    k.house(
      { u: -0.1, v: -0.08, w: 1.2, d: 1, h: 106 },
      {
        walls: lacquer,
        surface: 'bricks',
        roof: spruce,
        rise: 72,
        over: 0.1,
        left: [
          flat(path('M-24 0L-24 -40C-24 -64 24 -64 24 -40L24 0Z'), 'ink', 'line'),
          k.glow(0, -12, 32, 'gold', 1),
          pair((side) => [
            at(side * 42, -62, k.window(22, 30, { frame: 'cream' })),
            at(side * 42, -16, k.window(22, 26, { frame: 'cream' })),
          ]),
        ],
        right: [-30, 0, 30].map((x) => [
          at(x, -62, k.window(20, 30, { frame: 'cream' })),
          at(x, -16, k.window(20, 26, { frame: 'cream' })),
        ]),
      },
    ),
    eaves({ u: -0.1, v: -0.08, w: 1.2, d: 1, h: 106 }),
    at(...iso(-0.1, 0.3, 140), [
      turning('wheel', [k.gear(30, 'gold', 10)]),
      at(34, 12, turning('wheel', k.gear(20, 'copper', 8))),
    ]),
    at(...iso(-0.1, -0.08, 178), [k.goldStar(22)]),
  ]),
  // The belt that brings them out.
  k.box({ u: 0, v: 0.62, w: 0.36, d: 0.4, h: 20, z: 12 }, 'iron'),
  moving('gift', at(...iso(-0.02, 0.52, 34), k.gift(0.24, mustard, lacquer)), iso(-0.02, 0.52, 34)),
  moving('gift2', at(...iso(0.04, 0.74, 34), k.gift(0.22, azure, 'cream')), iso(0.04, 0.74, 34)),
  at(...iso(0.56, 0.56, 12), [k.gift(0.3, spruce, 'gold'), at(-6, -36, k.gift(0.22, 'violet', 'lemon'))]),
  at(...iso(-0.62, 0.62, 12), k.fir(80, 50, spruce, true)),
);

/**
 * The stall is built around its goods. Three posts come first, then the counter, the goods at 43,
 * just above its top at 42, and after them the near post, which stands in front of everything on
 * sale. The awning comes last and starts at 112, so it covers the ends of the 116 high posts.
 * Lights and star are inside the same `moving` part and go along with it.
 */
const market = unit(
  shadow({ w: 0.86, d: 0.66 }),
  k.glow(0, -70, 100, 'gold', 0.35),
  [
    [-0.38, -0.26],
    [-0.38, 0.26],
    [0.38, -0.26],
  ].map(([u, v]) => at(...iso(u!, v!), tube(k.line([0, 0], [0, -116]), pineWood, 9))),
  k.box({ w: 0.8, d: 0.54, h: 42 }, pineWood, {
    left: [k.planks(pineWood, 90, 42, 13), at(0, -21, k.loveHeart(12, 'red'))],
    right: k.planks(pineWood, 60, 42, 13),
  }),
  at(...iso(-0.24, 0.04, 43), k.mug(24, lacquer, 'umber')),
  at(...iso(-0.02, 0.02, 43), [k.box({ w: 0.16, d: 0.14, h: 15 }, ginger), at(0, -16, snowed(22, 6))]),
  at(...iso(0.22, -0.02, 43), [
    body(k.circle(0, -13, 13), lacquer, { line: 2.6, gloss: true }),
    at(20, 4, body(k.circle(0, -10, 10), mustard, { line: 2.6, gloss: true })),
  ]),
  at(...iso(0.38, 0.26), tube(k.line([0, 0], [0, -116]), pineWood, 9)),
  moving(
    'awning',
    [
      k.snowRoof({ w: 0.82, d: 0.6, h: 112 }, 46, { gable: pineWood, over: 0.1 }),
      k.lights(iso(-0.48, 0.4, 104), iso(0.5, 0.4, 104), ['red', 'lemon', 'leaf', 'sky'], 7),
      at(...iso(0.02, 0.06, 160), k.goldStar(17)),
    ],
    iso(0, 0, 112),
  ),
  at(-58, 16, k.sack(32, lacquer)),
  at(60, 14, k.fir(44, 30, spruce, true)),
);

// Where they live who do all that.

const logWalls = (block: k.Block, options: k.HouseOptions, rise: number) => [
  k.logHouse(block, { roof: 'wood', rise, base: false, ...options }),
  k.snowRoof(block, rise, {
    gable: pineWood,
    over: 0.12,
    gableArt: at(0, -8, k.window(15, 20, { frame: 'cream' })),
  }),
];
/**
 * `logWalls` passes one block and one rise to both the log house and its snow roof, so the two
 * cannot drift apart. The options are spread last and could replace its defaults for roof, rise
 * and base, though a different rise given there would not reach the snow. The chimney comes after
 * the walls because it has to show above the snow; its foot at 92 is below the ridge at 62 + 52 =
 * 114.
 */
const hut = unit(
  shadow({ w: 1.1, d: 1 }),
  k.drift(230, 34),
  at(...iso(0, -0.1), [
    logWalls(
      { w: 0.8, d: 0.7, h: 62 },
      { left: [k.door(28, 46, lacquer, 'cream'), at(26, -18, k.window(18, 22, { frame: 'cream' }))] },
      52,
    ),
    at(...iso(-0.2, -0.16, 92), k.chimney(34, 'stone')),
  ]),
  at(...iso(-0.36, 0.5), k.logPile(2, 50, 10, pineWood)),
  at(...iso(0.5, 0.4), k.fir(60, 40, spruce, true)),
);
/**
 * Built like the hut, with larger numbers. The wreath at -62 hangs over the door, which is 54
 * high, and has to rise with it. The chimney's foot at 118 again lies below the ridge, here 80 +
 * 66 = 146, so no gap opens between the two.
 */
const cabin = unit(
  shadow({ w: 1.4, d: 1.2 }),
  k.drift(286, 40),
  at(...iso(-0.02, -0.1), [
    logWalls(
      { w: 1.06, d: 0.86, h: 80 },
      {
        left: [
          k.door(32, 54, spruce, 'cream'),
          at(0, -62, k.wreath(11, spruce, [body(k.circle(0, 0, 4), 'red', { line: 2 })])),
          pair((side) => at(side * 34, -24, k.window(22, 28, { frame: 'cream', shutters: lacquer }))),
        ],
        right: at(0, -24, k.window(26, 28, { frame: 'cream', shutters: lacquer })),
      },
      66,
    ),
    at(...iso(-0.3, -0.2, 118), k.chimney(42, 'brick')),
  ]),
  at(...iso(-0.52, 0.56), k.snowman(66, k.woollyHat(14, lacquer, 'cream'), spruce)),
  at(...iso(0.26, 0.66), k.fence(5, 'right', lacquer, 30)),
  at(...iso(0.66, -0.1), k.fir(84, 54, spruce, true)),
);
/**
 * Two log houses overlap. The taller one, with walls of 136, stands at the back and is drawn
 * first, then the chimney, then the front wing of 84. The windows of the tall one sit at -96 and
 * -92 to stay clear of that wing. The chain of lights hangs at 84, level with the top of the front
 * walls, and would have to follow a new height. This yard gets a stone paint in place of the
 * default snow.
 */
export const lodge = unit(
  shadow({ w: 1.6, d: 1.5 }),
  k.glow(0, -100, 170, 'gold', 0.3),
  yard(k.mix('stone', 'cream', 0.4)),
  at(0, -10, [
    at(
      ...iso(-0.34, -0.3),
      logWalls(
        { w: 0.8, d: 0.76, h: 136 },
        {
          left: at(0, -96, k.window(24, 30, { frame: 'cream', shutters: spruce })),
          right: at(0, -92, k.window(24, 30, { frame: 'cream', shutters: spruce })),
        },
        60,
      ),
    ),
    at(...iso(0.14, -0.5, 120), k.chimney(66, 'stone')),
    at(
      ...iso(0.14, 0.14),
      logWalls(
        { w: 1.06, d: 0.82, h: 84 },
        {
          left: [
            k.door(40, 60, lacquer, 'gold'),
            pair((side) => at(side * 37, -26, k.window(24, 32, { frame: 'cream', shutters: spruce }))),
          ],
          right: pair((side) => at(side * 20, -26, k.window(20, 30, { frame: 'cream', shutters: spruce }))),
        },
        64,
      ),
    ),
    k.lights(iso(-0.5, 0.68, 84), iso(0.78, 0.68, 84), ['red', 'lemon', 'leaf', 'sky'], 9),
  ]),
  at(...iso(-0.56, 0.66, 10), [
    k.fir(118, 70, spruce),
    [
      [-16, -26, 'red'],
      [12, -34, 'lemon'],
      [-4, -56, 'sky'],
      [8, -78, 'red'],
    ].map(([x, y, paint]) => body(k.circle(x as number, y as number, 6), paint as k.Paint, { line: 2.2 })),
    at(0, -120, k.goldStar(12)),
  ]),
  at(...iso(0.66, 0.66, 10), k.runner(50, varnish, 'gold')),
);

/**
 * Most families hold a single drawing, while the houses come as three, from the hut to the lodge.
 * The names do not always tell what is drawn: `xmcastlegenerator` shows the snow cannon and
 * `xmigloogenerator` the ice works.
 */
export const sets = [
  k.family('xmtoygenerator', [toyWorkshop]),
  k.family('xmsocksgenerator', [knittingMill]),
  k.family('xmcandygenerator', [candyKitchen]),
  k.family('xmsledgenerator', [sledYard]),
  k.family('xmcastlegenerator', [snowCannon]),
  k.family('xmbreadgenerator', [bakery]),
  k.family('xmigloogenerator', [iceWorks]),
  k.family('xmfactory', [factory]),
  k.family('xmshop', [market]),
  k.family('xmhouse', [hut, cabin, lodge]),
];
