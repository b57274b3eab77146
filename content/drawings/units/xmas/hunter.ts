/*
 * Draws a hunter's belongings and the hunter herself, and exports them as one family of units.
 * Each drawing starts from a ground shadow, with y growing downwards, so heights are negative and
 * things stand near y = 0. Art is painted in the order listed, which means that back parts come
 * first and whatever must hide a join comes last. Small builders such as the sock, mitten,
 * snowshoe and ski return art in their own coordinates, which the units then place, tilt and
 * scale. The flap hat is built for a given head radius, so the loose hat and the worn one share a
 * single shape.
 */
import * as k from '../../kit.ts';
import { lacquer, mustard, pair, pineWood, wool } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// She hunts for tracks, and has never caught more than a cold.

const pelt = k.mix('umber', 'copper', 0.3);
/**
 * Yarn, socks, hat crown, snowshoe webbing, coat and her own tunic and sleeves share this mix, so
 * a change here recolours them together and her things go on matching her.
 */
const rust = k.mix('brick', 'copper', 0.4);
/**
 * The counter-colour to the rust: sock cuffs, mitten cord, hat laces, flask and her leggings take
 * it, and so does the fir on the map.
 */
const jade = k.mix('teal', 'pine', 0.35);

/**
 * The needle stands upright from (0, 0) with its knob at the far end, so `turn` swings the knob
 * outwards while the point stays at the given x and y.
 */
const needles = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    [tube(k.line([0, 0], [0, -74]), 'straw', 5, 2.2), body(k.circle(0, -76, 6), lacquer, { line: 2.4 })],
    { rotate: turn },
  );
/**
 * Both needles come before the ball, which hides their crossing points and leaves the knobs
 * sticking out above. The loose end of yarn comes last because it lies in front.
 */
const yarn = unit(
  shadow(2, 4, 46, 18),
  needles(2, -10, 34),
  needles(-2, -10, -30),
  at(0, -26, k.woolBall(29, rust)),
  tube(path('M20 -6Q44 4 50 -8Q50 -18 40 -14'), rust, 5, 2.2),
);

/**
 * The knit, the toe patch and the stripe are cut larger than the sock and rely on `on` keeping
 * them inside its outline: the stripe is 60 wide on a leg of about 34. The cuff runs from -90 to
 * -70 and the leg ends at -76, so the cuff has to follow the leg to cover its top edge.
 */
const sock = (size: number) =>
  at(
    0,
    0,
    [
      body(path('M-17 -76L17 -76L16 -34C34 -32 54 -22 50 -4C46 8 -8 8 -20 2C-30 -6 -18 -30 -17 -76Z'), rust, {
        on: [
          at(10, 4, k.knit(rust, 100, 90, 9)),
          flat(k.ellipse(46, -8, 16, 20), jade),
          flat(k.rect(-30, -58, 60, 9), 'cream'),
        ],
      }),
      body(k.rect(-22, -90, 44, 20, 7), jade),
    ],
    { scale: size },
  );
/**
 * The smaller, tilted sock is painted first and ends up behind the other, which stands 12 lower.
 */
const socks = unit(shadow(4, 4, 58, 20), at(-26, -8, sock(0.9), { rotate: -6 }), at(12, 4, sock(0.98)));

/**
 * The thumb is on the right, and a left mitten is had by flipping. The opening is at the bottom,
 * where the fur trim goes on last to cover the raw edge of the pelt.
 */
const mitten = (size: number) =>
  at(
    0,
    0,
    [
      body(
        path(
          'M-26 0C-32 -30 -34 -60 -22 -74C-8 -88 16 -86 22 -66C25 -52 22 -42 25 -36C36 -48 50 -46 50 -36C48 -24 36 -8 26 0Z',
        ),
        pelt,
        { on: at(0, 0, k.pelt(pelt, 110, 90, 15)) },
      ),
      k.furTrim(
        [
          [-28, 0],
          [0, 6],
          [28, 0],
        ],
        20,
        'cream',
      ),
    ],
    { scale: size },
  );
/**
 * The cord is laid before the mittens, so its two ends at y = -14 vanish beneath them. Only the
 * left mitten is flipped, which makes both thumbs point outwards.
 */
const mittens = unit(
  shadow(2, 4, 66, 22),
  tube(path('M-34 -14Q-60 -86 0 -90Q60 -86 34 -14'), jade, 6, 2.4),
  at(-31, -8, mitten(0.9), { rotate: -12, flip: true }),
  at(31, -8, mitten(0.9), { rotate: 12 }),
);

/** Hat with ear flaps, for a head of radius `r` whose centre is (0, 0). */
const flapHat = (r: number) => [
  pair((side) => [
    body(
      path(
        `M${side * r * 0.62} ${-r * 0.4}L${side * r * 1.2} ${-r * 0.3}C${side * r * 1.34} ${r * 0.3} ${side * r * 1.16} ${r * 0.7} ${side * r * 0.94} ${r * 0.74}C${side * r * 0.72} ${r * 0.6} ${side * r * 0.66} ${r * 0.2} ${side * r * 0.62} ${-r * 0.4}Z`,
      ),
      pelt,
      { on: at(side * r, r * 0.8, k.pelt(pelt, r, r * 1.2, 12)) },
    ),
    tube(
      path(`M${side * r * 0.94} ${r * 0.76}L${side * r * 0.96} ${r * 1.04}`),
      jade,
      Math.max(3, r * 0.08),
      2,
    ),
  ]),
  body(
    path(`M${-r * 1.02} ${-r * 0.3}C${-r * 1.1} ${-r * 1.4} ${r * 1.1} ${-r * 1.4} ${r * 1.02} ${-r * 0.3}Z`),
    rust,
    {
      on: [-0.4, 0.4].map((x) =>
        stroke(path(`M0 ${-r * 1.2}Q${r * x * 1.4} ${-r * 0.8} ${r * x * 1.3} ${-r * 0.3}`), rust, 3, 'dark'),
      ),
    },
  ),
  at(0, -r * 0.46, k.fur(r * 1.06, r * 0.32, pelt)),
  at(0, -r * 0.5, k.goldStar(r * 0.18)),
];
/**
 * With r = 52 the laces end at 52 * 1.04, about 54 below the hat's centre. Lifting the centre by
 * 56 therefore keeps them just clear of the ground; a larger radius needs a larger lift.
 */
const furHat = unit(shadow(2, 2, 66, 24), at(0, -56, flapHat(52)));

/**
 * The flask is moved 8 to the left to make room for the mug. Its stripes change colour at y = -40:
 * those at -66 and -54 are cream, those at -18 and -6 mustard. The silver cap dips below the
 * flask's shoulder and must come after it.
 */
const flask = unit(
  shadow(2, 4, 58, 22),
  at(-8, 0, [
    body(path('M-30 2L-30 -82C-30 -98 30 -98 30 -82L30 2C16 12 -16 12 -30 2Z'), jade, {
      gloss: true,
      on: [-66, -54, -18, -6].map((y) => flat(k.rect(-40, y, 80, 6), y > -40 ? mustard : 'cream')),
    }),
    body(path('M-22 -92L-22 -112C-22 -122 22 -122 22 -112L22 -92C14 -84 -14 -84 -22 -92Z'), 'silver'),
    tube(path('M30 -70Q56 -68 52 -36Q48 -18 30 -20'), jade, 8),
  ]),
  at(46, 6, k.mug(34, lacquer, 'umber')),
  k.steam(26, 14, -34, 44),
);

/**
 * Everything but the shadow is measured from the middle of the dial, 62 above the ground. One
 * tick, turned in steps of 90 degrees, makes all four marks. The two needle halves share a base at
 * the centre and turn together, and the small gold disc comes last to cover that joint. The ring
 * is stroked twice, 8 wide and then 4.4, which leaves a rim of 1.8 on either side.
 */
const compass = unit(
  shadow(2, 4, 66, 26),
  at(0, -62, [
    body(path('M-58 6C-58 -72 58 -72 58 6C54 -44 -54 -44 -58 6Z'), 'copper'),
    stroke(k.circle(0, -66, 10), 'gold', 8),
    stroke(k.circle(0, -66, 10), 'gold', 4.4, 'base'),
    body(k.circle(0, 0, 56), 'gold', { gloss: true }),
    body(k.circle(0, 0, 43), 'cream'),
    [0, 90, 180, 270].map((turn) => at(0, 0, flat(k.rect(-3, -39, 6, 12, 2), 'umber'), { rotate: turn })),
    at(
      0,
      0,
      [
        body(path('M-9 0L0 -34L9 0Z'), lacquer, { line: 2.8 }),
        body(path('M-9 0L0 34L9 0Z'), 'sea', { line: 2.8 }),
      ],
      { rotate: 32 },
    ),
    body(k.circle(0, 0, 6), 'gold', { line: 2.6 }),
  ]),
);

/**
 * Both creases follow corners of the outline and overshoot it a little, from -112 to -20 where the
 * paper spans -110 to -24, so they reach both edges. If a corner moves, its crease must move too.
 * For the cross, both wide strokes come before both narrow ones; finishing one arm at a time would
 * let the second arm's border cut through the first.
 */
const map = unit(
  shadow(2, 4, 78, 28),
  body(path('M-76 -12L-66 -96L-22 -110L20 -94L68 -112L76 -26L30 -8L-18 -24Z'), 'parchment', {
    on: [
      flat(path('M-90 -30C-50 -70 -30 -30 0 -60C30 -80 50 -50 90 -80L90 20L-90 20Z'), 'straw', 'base', 0.7),
      stroke(path('M-54 -34Q-30 -70 -4 -52Q20 -36 44 -66'), lacquer, 5, 'base'),
      stroke(k.line([-22, -112], [-18, -20]), 'parchment', 3, 'dark'),
      stroke(k.line([20, -96], [30, -4]), 'parchment', 3, 'dark'),
      at(-48, -62, k.fir(30, 20, jade)),
    ],
  }),
  at(46, -72, [
    stroke(k.line([-10, -10], [10, 10]), lacquer, 8),
    stroke(k.line([10, -10], [-10, 10]), lacquer, 8),
    stroke(k.line([-10, -10], [10, 10]), lacquer, 5, 'base'),
    stroke(k.line([10, -10], [-10, 10]), lacquer, 5, 'base'),
  ]),
);

/**
 * All measures except the thickness of webbing and band are shares of `height`, so the shoe keeps
 * its proportions at any size. The narrow tail is at (0, 0), and the rounded toe reaches about
 * 0.95 of the height.
 */
const snowshoe = (height: number) => {
  const h = height;
  // Kept in a constant because the backing, the clip and the wooden rim must follow exactly the
  // same outline.
  const frame = path(
    `M0 0C${-h * 0.06} ${-h * 0.2} ${-h * 0.24} ${-h * 0.4} ${-h * 0.24} ${-h * 0.66}C${-h * 0.24} ${-h * 1.04} ${h * 0.24} ${-h * 1.04} ${h * 0.24} ${-h * 0.66}C${h * 0.24} ${-h * 0.4} ${h * 0.06} ${-h * 0.2} 0 0Z`,
  );
  // Each part gives two crossing cords, 0.12 of the height apart at their ends. At height 118 and
  // part -0.9 one runs from about -106 to -120 and the other the opposite way. They span 0.3 to
  // each side while the frame reaches only 0.24, hence the clip. The rim is painted last to hide
  // the cut ends of cords and band.
  return [
    flat(frame, 'cream'),
    k.clip(
      frame,
      [-0.9, -0.76, -0.62, -0.48, -0.34, -0.2].map((part) => [
        stroke(k.line([-h * 0.3, h * part], [h * 0.3, h * (part - 0.12)]), rust, 3, 'base'),
        stroke(k.line([-h * 0.3, h * (part - 0.12)], [h * 0.3, h * part]), rust, 3, 'base'),
      ]),
    ),
    k.band(k.line([-h * 0.24, -h * 0.56], [h * 0.24, -h * 0.56]), lacquer, 12),
    tube(frame, pineWood, h * 0.07),
  ];
};
/**
 * The drift lies behind the shoes, and the opposite tilts spread their toes apart while the tails
 * stay close together.
 */
const snowshoes = unit(
  shadow(2, 4, 66, 24),
  k.drift(120, 24),
  at(-22, -8, snowshoe(118), { rotate: -14 }),
  at(24, -4, snowshoe(122), { rotate: 12 }),
);

/**
 * The stand reaches up to -36, well behind the hem, so the coat seems to hang on it. Sleeves come
 * before the body, which covers the shoulder joins. Hem and collar trims go on last and repeat the
 * outline's lower and upper corners roughly, so reshaping the coat means moving them as well.
 */
const coat = unit(
  shadow(2, 4, 66, 26),
  tube(k.line([0, 4], [0, -36]), pineWood, 11),
  pair((side) =>
    body(
      path(
        `M${side * 20} -122C${side * 50} -118 ${side * 70} -76 ${side * 76} -46L${side * 48} -38C${side * 42} -62 ${side * 36} -74 ${side * 30} -80Z`,
      ),
      rust,
    ),
  ),
  pair((side) =>
    k.furTrim(
      [
        [side * 46, -40],
        [side * 78, -46],
      ],
      18,
      'cream',
    ),
  ),
  body(
    path(
      'M-30 -126C-12 -116 12 -116 30 -126C42 -92 50 -56 54 -24C30 -12 -30 -12 -54 -24C-50 -56 -42 -92 -30 -126Z',
    ),
    rust,
    {
      on: [
        [-92, -70, -48].map((y) => [
          tube(k.line([-12, y], [12, y]), 'cream', 5, 2),
          flat(k.circle(0, y, 5), 'gold'),
        ]),
        stroke(k.line([0, -120], [0, -10]), rust, 3),
      ],
    },
  ),
  k.furTrim(
    [
      [-54, -22],
      [-20, -12],
      [20, -12],
      [54, -22],
    ],
    22,
    'cream',
  ),
  k.furTrim(
    [
      [-32, -120],
      [0, -108],
      [32, -120],
    ],
    26,
    pelt,
  ),
);

/**
 * The tip bends to the right above 0.86 of the height, at about -139 for a ski of 162. The stripes
 * are 0.1 of the height long against a thickness of 0.085, just enough to cross the whole ski.
 */
const ski = (height: number, paint: k.Paint) => [
  tube(path(`M0 0L0 ${-height * 0.86}Q0 ${-height} ${height * 0.07} ${-height}`), paint, height * 0.085),
  [0.3, 0.42].map((part) =>
    stroke(k.line([-height * 0.05, -height * part], [height * 0.05, -height * part]), 'cream', 6, 'base'),
  ),
  body(k.rect(-height * 0.06, -height * 0.56, height * 0.12, height * 0.07, 3), 'ink', { line: 2.6 }),
];
/**
 * The poles stand behind the skis. Their tilt is x / 4, giving -8.5 and 9 degrees, so each leans
 * towards its own side and moving one also changes its lean.
 */
const skis = unit(
  shadow(2, 4, 62, 24),
  k.drift(118, 26),
  [-34, 36].map((x) =>
    at(
      x,
      -6,
      [
        tube(k.line([0, 0], [0, -132]), 'silver', 5, 2.2),
        stroke(k.ellipse(0, -18, 12, 5), lacquer, 5),
        stroke(k.ellipse(0, -18, 12, 5), lacquer, 2.6, 'base'),
        body(k.rect(-5, -146, 10, 22, 4), 'timber', { line: 2.4 }),
      ],
      { rotate: x / 4 },
    ),
  ),
  at(-10, -6, ski(162, lacquer), { rotate: -7 }),
  at(12, -4, ski(162, lacquer), { rotate: 7 }),
);

const hornOf = (size: number) => [k.horn(size, 'cream', 'gold')];
/**
 * The strap is painted first, so the horn covers its lower ends; the bow then sits on top of the
 * horn.
 */
const horn = unit(
  shadow(2, 4, 78, 28),
  tube(path('M-62 -66Q-40 -150 20 -146Q70 -138 62 -86'), lacquer, 7, 2.6),
  at(0, -52, hornOf(128)),
  at(-6, -8, k.bow(44, jade)),
);

/** Her fox has found nothing, too. */
export const hunter: k.Limbs = {
  shadow: { art: shadow(6, 5, 96, 26) },
  skis: {
    art: [
      [-6, -2],
      [10, 10],
    ].map(([x, y]) =>
      tube(path(`M${x! + 62} ${y}L${x! - 66} ${y}Q${x! - 84} ${y} ${x! - 88} ${y! - 15}`), lacquer, 8),
    ),
  },
  poles: {
    on: 'rightArm',
    at: [40, -72],
    art: [
      tube(k.line([0, -14], [16, 74]), 'silver', 5, 2.2),
      body(k.rect(-5, -24, 10, 22, 4), 'timber', { line: 2.4 }),
    ],
  },
  body: {
    art: [
      pair((side) => [
        tube(k.line([side * 15, -46], [side * 16, -16]), jade, 20),
        body(
          path(
            `M${side * 16 + 14} 6L${side * 16 + 13} -18L${side * 16 - 12} -18L${side * 16 - 26} -2L${side * 16 - 26} 6Z`,
          ),
          'timber',
          { line: 3 },
        ),
      ]),
      body(
        path(
          'M-30 -112C-10 -118 10 -118 30 -112C40 -90 46 -62 48 -42C26 -30 -26 -30 -48 -42C-46 -62 -40 -90 -30 -112Z',
        ),
        rust,
        {
          on: [
            [-92, -72, -54].map((y) => flat(k.circle(4, y, 4), 'gold')),
            stroke(path('M-60 -66Q0 -52 60 -66'), 'timber', 10, 'base'),
          ],
        },
      ),
      k.furTrim(
        [
          [-48, -40],
          [-16, -32],
          [16, -32],
          [48, -40],
        ],
        18,
        'cream',
      ),
      at(-26, -62, k.horn(38, 'cream', 'gold'), { rotate: 20 }),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-32, -102],
    art: k.arm(
      [
        [0, 0],
        [-22, 18],
        [-34, 6],
      ],
      rust,
      pelt,
      { width: 18, cuff: 'cream', fist: 12 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [32, -102],
    art: k.arm(
      [
        [0, 0],
        [16, 22],
        [10, 34],
      ],
      rust,
      pelt,
      { width: 18, cuff: 'cream', fist: 12 },
    ),
  },
  head: {
    on: 'body',
    at: [0, -110],
    art: at(0, -34, [
      body(path('M-36 0C-50 20 -46 46 -40 52C-20 56 20 56 40 52C46 46 50 20 36 0Z'), 'ink'),
      k.skull(38, 'tan', 'coral', false),
      body(
        path('M-38 2C-38 -26 -20 -34 0 -34C20 -34 38 -26 38 2C28 -10 10 -18 0 -14C-14 -18 -28 -10 -38 2Z'),
        'ink',
      ),
      at(0, 12, k.nose(6, 'tan')),
      at(0, 22, k.smile(18)),
    ]),
  },
  eyes: { on: 'head', at: [0, -142], art: k.eyes(38, 'umber', { lashes: true }) },
  hat: { on: 'head', at: [0, -144], art: at(0, -8, flapHat(37)) },
  scarf: {
    on: 'body',
    at: [0, -110],
    art: [
      body(path('M-32 -6C-14 8 14 8 32 -6L30 12C14 24 -14 24 -30 12Z'), wool, {
        on: at(0, 24, k.knit(wool, 80, 34, 9)),
      }),
      body(path('M14 12L32 6L46 38L28 44Z'), wool, { on: at(30, 44, k.knit(wool, 50, 44, 9)) }),
    ],
  },
  fox: { at: [-78, 6], art: at(0, 4, k.critter(58, 'flame', { belly: 'cream' }), { flip: true }) },
};

/**
 * The scale factors even out drawings made at different sizes without touching their paths. In
 * `hunter` the `at` points are all given in whole-figure coordinates, even for a limb hung on
 * another: the head joins at -110 and its art is lifted 34, which puts the skull at -144, exactly
 * where the hat is attached. Moving the head therefore means moving the eyes and hat too.
 */
export const sets = [
  k.family('xmhunter', [
    yarn,
    socks,
    k.scaled(0.9, mittens),
    furHat,
    flask,
    compass,
    map,
    snowshoes,
    k.scaled(0.86, coat),
    k.scaled(0.95, skis),
    k.scaled(1.12, horn),
    unit(k.posed(hunter)),
  ]),
];
