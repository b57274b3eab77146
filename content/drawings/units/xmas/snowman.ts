/*
 * Draws the snowman and the single things he is made of, and gathers them into one family.
 * Builders such as `carrotBody`, `lump`, `armOf` and `bucketHat` draw around a local origin, so
 * the loose pieces and the finished figure share the same shapes at different sizes. Lists run
 * from back to front, and y grows downwards, so negative y is up. In `snowman`, `on` names the
 * limb that carries a part, while `at` is measured from the ground point of the whole figure: the
 * head circle is centred at -130 - 34 = -164, and the eyes at -174 lie just above that.
 */
import * as k from '../../kit.ts';
import { holly, lacquer, mitten, mustard, pair, pineWood, wool } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * These three paints are shared by the loose pieces and the figure, so a change here recolours
 * both.
 */
const twig = k.mix('timber', 'umber', 0.4);
const coal = k.mix('ink', 'slate', 0.3);
const scarfWool = k.mix('berry', 'red', 0.5);

/**
 * Blunt end at x = 0, tip at (`length`, 0), with all curves in fractions of `length`. For 70 the
 * creases stand at x = 14, 29.4 and 43.4. The odd index draws the middle one from -1.4 to 14, on
 * the lower half, and the outer two run from -14 to 2.8, on the upper half. The snowman's nose
 * uses the same shape with 44.
 */
const carrotBody = (length: number) =>
  body(
    path(
      `M0 ${-length * 0.17}C${length * 0.3} ${-length * 0.2} ${length * 0.8} ${-length * 0.05} ${length} 0C${length * 0.8} ${length * 0.07} ${length * 0.3} ${length * 0.2} 0 ${length * 0.17}C${-length * 0.1} ${length * 0.1} ${-length * 0.1} ${-length * 0.1} 0 ${-length * 0.17}Z`,
    ),
    'flame',
    {
      on: [0.2, 0.42, 0.62].map((part, index) =>
        stroke(
          path(
            `M${length * part} ${-length * (index % 2 ? 0.02 : 0.2)}Q${length * (part + 0.04)} 0 ${length * part} ${length * (index % 2 ? 0.2 : 0.04)}`,
          ),
          'flame',
          3,
          'dark',
        ),
      ),
    },
  );
/**
 * The leaves come first so that the carrot covers their roots. Turned by 14 degrees, the tip at
 * (70, 0) lands near (46, -3), just above the ground line.
 */
const carrot = unit(
  shadow(2, 4, 46, 16),
  at(
    -22,
    -20,
    [[-66, -92, -118].map((turn) => at(0, 0, k.leaf(32, 15, 'leaf'), { rotate: turn })), carrotBody(70)],
    { rotate: 14 },
  ),
);

/**
 * `turn` keeps lumps of equal size from looking alike, which is why the snowman passes each
 * button's y as its turn. Gloss needs a radius above 12, so the loose lumps of 20 to 22 shine and
 * his buttons of 7 do not.
 */
const lump = (r: number, turn: number) =>
  at(0, 0, body(k.poly(k.around(7, 0, 0, r, r * 0.86, turn), r * 0.26), coal, { gloss: r > 12 }), {});
const buttons = unit(
  shadow(2, 4, 56, 20),
  body(path('M-58 -14C-50 -26 50 -26 58 -14C56 8 34 14 0 14C-34 14 -56 8 -58 -14Z'), lacquer),
  body(k.ellipse(0, -15, 56, 13), k.shade(lacquer, 0.2), { line: 3 }),
  at(-28, -26, lump(20, 10)),
  at(26, -26, lump(21, 30)),
  at(-2, -40, lump(22, 50)),
);

/**
 * Grows upwards from (0, 0), and `height` is the reach of the longest finger. The fingers start at
 * 0.60 to 0.68 of the height, inside the main limb that ends at 0.72, so no gap shows at the fork.
 * Callers turn the whole arm about its root.
 */
const armOf = (height: number) => [
  tube(
    path(`M0 0Q${-height * 0.06} ${-height * 0.4} ${height * 0.04} ${-height * 0.72}`),
    twig,
    height * 0.1,
  ),
  tube(
    path(
      `M${height * 0.02} ${-height * 0.64}Q${-height * 0.1} ${-height * 0.8} ${-height * 0.2} ${-height * 0.9}`,
    ),
    twig,
    height * 0.06,
  ),
  tube(
    path(
      `M${height * 0.04} ${-height * 0.68}Q${height * 0.04} ${-height * 0.86} ${height * 0.08} ${-height}`,
    ),
    twig,
    height * 0.06,
  ),
  tube(
    path(
      `M${height * 0.03} ${-height * 0.6}Q${height * 0.16} ${-height * 0.74} ${height * 0.28} ${-height * 0.8}`,
    ),
    twig,
    height * 0.06,
  ),
];
/**
 * The mitten is placed by hand over the fingers of the first arm, whose longest tip ends near
 * (-41, -94). Moving or turning that arm means moving the mitten too.
 */
const twigs = unit(
  shadow(2, 4, 58, 22),
  k.drift(108, 26),
  at(-24, -8, armOf(88), { rotate: -16 }),
  at(26, -6, armOf(84), { rotate: 20 }),
  at(-40, -78, mitten(34, mustard, 'cream'), { rotate: -30 }),
);

/**
 * The fringe follows the slanting hem: x = 12, 22 and 32 give starts at y = 26, 22.6 and 19.2, a
 * little above the edge, so the threads seem to come out of the wool.
 */
const scarf = unit(
  shadow(2, 4, 68, 26),
  at(0, -2, [
    body(path('M-64 -24C-64 -56 64 -56 64 -24C64 10 -64 10 -64 -24Z'), scarfWool, {
      on: at(0, 8, k.knit(scarfWool, 150, 70, 11)),
    }),
    body(path('M-54 -44C-54 -74 54 -74 54 -44C54 -14 -54 -14 -54 -44Z'), scarfWool, {
      on: [
        at(0, -10, k.knit(scarfWool, 130, 60, 11)),
        flat(path('M-70 -40Q0 -14 70 -40L70 -30Q0 -4 -70 -30Z'), 'cream'),
      ],
    }),
    body(k.ellipse(0, -60, 30, 10), k.shade(scarfWool, -0.3), { line: 3 }),
    at(38, -18, [
      body(path('M-10 -10L22 -18L40 18L10 28Z'), scarfWool, {
        on: at(16, 28, k.knit(scarfWool, 70, 50, 11)),
      }),
      [12, 22, 32].map((x) =>
        tube(k.line([x, 26 - (x - 12) * 0.34], [x + 4, 40 - (x - 12) * 0.34]), 'cream', 5, 2.2),
      ),
    ]),
  ]),
);

/**
 * An upturned bucket: the narrow bottom lies at -`size` and the opening at 0. The lid ellipse
 * repeats the 0.42 of the outline and has to change with it.
 */
const bucketHat = (size: number) => [
  body(
    path(
      `M${-size * 0.42} ${-size}L${size * 0.42} ${-size}L${size * 0.54} 0C${size * 0.3} ${size * 0.16} ${-size * 0.3} ${size * 0.16} ${-size * 0.54} 0Z`,
    ),
    mustard,
    {
      gloss: true,
      on: stroke(
        path(`M${-size} ${-size * 0.2}Q0 ${size * 0.06} ${size} ${-size * 0.2}`),
        lacquer,
        size * 0.17,
        'base',
      ),
    },
  ),
  body(k.ellipse(0, -size, size * 0.42, size * 0.13), k.shade(mustard, 0.16), { line: 3 }),
  tube(
    path(`M${size * 0.5} ${-size * 0.08}Q${size * 0.86} ${size * 0.14} ${size * 0.5} ${size * 0.34}`),
    'iron',
    5,
    2.4,
  ),
  at(-size * 0.3, -size * 0.26, holly(size * 0.34), { rotate: -10 }),
];
/**
 * At size 100 the curved rim dips 12 below its origin, which the lift of 12 makes up for before
 * the slight tilt.
 */
const bucket = unit(shadow(4, 4, 66, 26), at(0, -12, bucketHat(100), { rotate: -7 }));

/** Stands where he was built, and is proud of his hat. */
export const snowman: k.Limbs = {
  shadow: { art: shadow(4, 4, 74, 32) },
  broom: {
    on: 'body',
    at: [72, -96],
    art: at(4, 0, [
      tube(k.line([0, 96], [0, -44]), pineWood, 7),
      at(
        0,
        -40,
        k.times(7, (index) =>
          at(0, 0, tube(k.line([0, 0], [0, -44]), 'straw', 6, 2.2), { rotate: (index - 3) * 8 }),
        ),
      ),
      k.band(k.line([-8, -46], [8, -46]), 'red', 8),
    ]),
  },
  body: {
    art: [
      body(k.ellipse(0, -40, 66, 46), k.snow, { depth: 13 }),
      body(k.ellipse(0, -100, 49, 40), k.snow, { depth: 10 }),
      [-112, -92, -50, -30].map((y) => at(-2, y, lump(7, y))),
    ],
  },
  leftArm: { on: 'body', at: [-42, -106], art: at(0, 0, armOf(74), { rotate: -62 }) },
  rightArm: {
    on: 'body',
    at: [44, -104],
    art: [at(0, 0, armOf(52), { rotate: 62 }), at(36, -14, mitten(30, wool, 'cream'), { rotate: 60 })],
  },
  head: {
    on: 'body',
    at: [0, -130],
    art: [
      body(k.circle(0, -34, 40), k.snow, {
        depth: 9,
        on: pair((side) => k.glow(side * 26, -22, 14, 'coral', 0.7)),
      }),
      stroke(path('M-18 -18Q0 -4 18 -18'), 'ink', 3.6),
      at(-2, -30, carrotBody(44), { rotate: 8 }),
    ],
  },
  eyes: {
    on: 'head',
    at: [0, -174],
    art: {
      open: k.art(
        pair((side) => [
          flat(k.ellipse(side * 15, 0, 6, 7.4), 'ink', 'line'),
          flat(k.circle(side * 15 - 2, -3, 2.3), 'milk', 'shine'),
        ]),
      ),
      closed: k.art(pair((side) => stroke(path(`M${side * 21} 0Q${side * 15} 5 ${side * 9} 0`), 'ink', 3.4))),
    },
  },
  scarf: {
    on: 'body',
    at: [0, -132],
    art: [
      body(path('M-38 -8C-18 8 18 8 38 -8L38 12C18 26 -18 26 -38 12Z'), scarfWool, {
        on: at(0, 26, k.knit(scarfWool, 90, 40, 10)),
      }),
      body(path('M-30 10L-8 16L-14 54L-36 48Z'), scarfWool, {
        on: at(-22, 54, k.knit(scarfWool, 50, 50, 10)),
      }),
    ],
  },
  hat: { on: 'head', at: [0, -198], art: at(0, 4, bucketHat(56), { rotate: -6 }) },
};

/**
 * The pieces come first and the whole figure last, turned from limbs into a plain drawing by
 * `posed`.
 */
export const sets = [
  k.family('xmsnowman', [carrot, buttons, k.scaled(0.9, twigs), scarf, bucket, unit(k.posed(snowman))]),
];
