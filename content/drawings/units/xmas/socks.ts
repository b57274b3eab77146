/*
 * Draws woollen things in two families: finished goods, and the woolly plants they grow on.
 * `stocking` is the shared shape behind the small sock, the pair on the line, the stuffed one and
 * the three on the fireplace, while `fluff` makes the wool of the plants. Art is listed from back
 * to front. The boxes of `fireplace` are stacked by hand, with z at 0, 12, 94 and 106 and the top
 * at 162, so a new height in one of them moves all that stands above it.
 */
import * as k from '../../kit.ts';
import { holly, mustard, pair, pineWood, snowed, spruce } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

/**
 * Default paint of both `stocking` and `fluff`, and also used by the knitting mill in works.ts, so
 * all the wool changes together.
 */
export const yarn = k.mix('pink', 'coral', 0.45);
const deep = k.mix('berry', 'pink', 0.3);

/**
 * The ball has its centre at y = -28 and radius 30, so the bow at -58 sits exactly on its top.
 */
const ball = unit(
  shadow(2, 4, 44, 17),
  at(-6, -28, k.woolBall(30, yarn)),
  tube(path('M16 -4Q40 6 44 -10Q42 -24 32 -18'), yarn, 6, 2.4),
  at(-6, -58, k.bow(30, mustard)),
);

/** Stocking whose toe looks to the right; (0, 0) is the middle of its opening. */
export const stocking = (
  length: number,
  paint: k.Paint = yarn,
  cuff: k.Paint = 'cream',
  on?: k.Art,
  filling?: k.Art,
) => {
  // All measures are fractions of `l`; the foot reaches down to about 0.96 of it. The knit is the
  // exception, as its stitch never goes below 8: a length of 62 would give 6.2 and gets 8, while
  // 118 gets 11.8. `filling` comes before the body, which hides its lower part, and `on` comes
  // last, over the knit and the dark heel and toe.
  const l = length;
  return [
    filling,
    body(
      path(
        `M${-l * 0.22} ${-l * 0.02}L${l * 0.22} ${-l * 0.02}L${l * 0.2} ${l * 0.46}C${l * 0.42} ${l * 0.5} ${l * 0.68} ${l * 0.62} ${l * 0.62} ${l * 0.84}C${l * 0.54} ${l} ${l * 0.1} ${l * 0.98} ${-l * 0.12} ${l * 0.92}C${-l * 0.36} ${l * 0.82} ${-l * 0.2} ${l * 0.5} ${-l * 0.22} ${-l * 0.02}Z`,
      ),
      paint,
      {
        on: [
          at(l * 0.2, l, k.knit(paint, l * 1.2, l * 1.1, Math.max(8, l * 0.1))),
          flat(k.ellipse(l * 0.6, l * 0.8, l * 0.2, l * 0.24), deep),
          flat(k.ellipse(-l * 0.2, l * 0.8, l * 0.16, l * 0.2), deep),
          on,
        ],
      },
    ),
    body(k.rect(-l * 0.29, -l * 0.13, l * 0.58, l * 0.24, l * 0.09), cuff, {
      on: [-0.16, 0, 0.16].map((x) => stroke(k.line([l * x, -l], [l * x, l]), cuff, 3, 'dark')),
    }),
  ];
};

/**
 * A length of 62 hung at -56 brings the sole to about y = 4, so this sock stands on the ground.
 */
const babySock = unit(
  shadow(2, 4, 46, 18),
  at(-12, -56, stocking(62)),
  at(22, -48, k.bow(26, mustard)),
  at(34, 2, body(k.circle(0, -8, 8), 'cream', { line: 2.6 })),
);

/**
 * The pegs repeat the x of the stockings, -38 and 22, and must move with them. They are drawn last
 * and reach from -106 to -82, which covers both the string and the upper edge of the cuffs near
 * -95.
 */
const both = unit(
  shadow(2, 4, 62, 20),
  tube(path('M-66 -92Q0 -80 66 -94'), 'straw', 5, 2.2),
  at(-38, -84, stocking(84)),
  at(22, -84, stocking(84)),
  [-38, 22].map((x) => at(x, -94, body(k.rect(-5, -12, 10, 24, 3), pineWood, { line: 2.6 }))),
);

/**
 * The hearts are given as fractions of the length, so their factor 118 has to match the 118 passed
 * to `stocking`: (0.08, 0.62) becomes about (9, 73). Of the filling, the animal is listed last and
 * stands in front of the cane and the gift.
 */
const stuffed = unit(
  shadow(2, 4, 62, 24),
  at(
    -14,
    -108,
    stocking(
      118,
      yarn,
      'cream',
      [
        [0.02, 0.3],
        [0.08, 0.62],
      ].map(([x, y]) => flat(k.heart(118 * x!, 118 * y!, 11), 'cream')),
      [
        at(
          -18,
          4,
          k.candyCane(
            [
              [0, 10],
              [0, -24],
              [-3, -36],
              [-13, -41],
              [-22, -35],
            ],
            9,
          ),
        ),
        at(10, -2, k.gift(0.22, mustard, 'red'), { rotate: 8 }),
        at(-4, 4, k.critter(48, 'tan', { ears: 'round', tail: false })),
      ],
    ),
  ),
);

/** A chimney that does not need a house. */
const fireplace = unit(
  shadow({ w: 0.94, d: 0.56 }),
  k.glow(-10, -40, 92, 'flame', 0.45),
  k.box({ w: 0.92, d: 0.54, h: 12 }, 'stone'),
  k.box({ w: 0.82, d: 0.44, h: 82, z: 12 }, 'brick', {
    left: [
      k.bricks('brick', 90, 90, 14),
      flat(path('M-26 0L-26 -36C-26 -56 26 -56 26 -36L26 0Z'), 'ink', 'line'),
      k.glow(0, -8, 32, 'flame', 1),
      k.flame(38),
    ],
    right: k.bricks('brick', 50, 90, 14),
  }),
  k.box({ w: 0.94, d: 0.58, h: 12, z: 94 }, pineWood),
  k.box({ w: 0.42, d: 0.34, h: 56, z: 106 }, 'brick', {
    left: k.bricks('brick', 50, 60, 14),
    right: k.bricks('brick', 40, 60, 14),
  }),
  at(...iso(0, 0, 164), snowed(70, 16)),
  at(...iso(-0.32, 0.27, 94), at(0, 4, stocking(38, yarn))),
  at(...iso(-0.02, 0.3, 92), at(0, 4, stocking(38, mustard))),
  at(...iso(0.28, 0.3, 92), at(0, 4, stocking(38, spruce))),
  at(...iso(-0.4, 0.1, 106), k.candle(24, 'cream')),
  at(...iso(0.38, 0.08, 106), k.candle(20, 'cream')),
  at(...iso(0.04, 0.2, 112), holly(26)),
);

// Wool grows in the snow, if one lets it.

const fluff = (rx: number, ry: number, paint: k.Paint = yarn) =>
  body(k.cloud(0, 0, rx, ry, Math.max(7, Math.round(rx / 6)), 0.5), paint, {
    on: [
      [-0.4, -0.3],
      [0.2, -0.46],
      [0.44, 0.1],
      [-0.14, 0.2],
    ].map(([x, y], index) =>
      stroke(
        path(
          `M${(x! - 0.16) * rx} ${y! * ry}C${(x! - 0.1) * rx} ${(y! - 0.34) * ry} ${(x! + 0.24) * rx} ${(y! - 0.2) * ry} ${(x! + 0.1) * rx} ${(y! + 0.06) * ry}`,
        ),
        paint,
        3.4,
        index % 2 ? 'dark' : 'light',
      ),
    ),
  });
/**
 * For these small puffs `fluff` falls back on its minimum of 7 for the cloud, since 20 / 6 rounds
 * to 3. The crown of `tree`, with 56, gets 9.
 */
const tuft = unit(
  shadow(2, 4, 46, 18),
  k.drift(80, 18),
  [
    [-16, -10, 20],
    [14, -14, 22],
    [0, -34, 20],
  ].map(([x, y, r]) => at(x!, y!, fluff(r!, r! * 0.9))),
);
/**
 * The branches end near y = -50, behind the puffs, so they have to be drawn before them.
 */
const bush = unit(
  shadow(2, 4, 64, 26),
  k.drift(124, 26),
  pair((side) => tube(path(`M0 -6Q${side * 16} -30 ${side * 28} -50`), pineWood, 8)),
  at(-32, -40, fluff(34, 28)),
  at(34, -38, fluff(32, 27)),
  at(0, -66, fluff(36, 31, k.shade(yarn, 0.12))),
  at(30, -4, k.woolBall(13, yarn)),
);
/**
 * The thread of each fruit ends at y and the ball of radius 12 is centred at y + 10, so they
 * overlap by 2 and the fruit does not float. The snow at -188 lies on the top of the crown, which
 * is -142 - 46.
 */
const tree = unit(
  shadow(4, 6, 76, 32),
  k.drift(140, 30),
  k.trunk(104, 24, pineWood),
  at(-44, -106, fluff(42, 34)),
  at(46, -102, fluff(40, 33)),
  at(0, -142, fluff(56, 46, k.shade(yarn, 0.1))),
  [
    [-34, -72],
    [38, -66],
    [4, -84],
  ].map(([x, y]) => [
    stroke(k.line([x!, y! - 20], [x!, y!]), yarn, 3),
    at(x!, y! + 10, k.woolBall(12, mustard)),
  ]),
  at(4, -188, snowed(54, 13)),
);

/**
 * The scales apply to the finished unit, shadow included, so positions inside it stay as written.
 */
export const sets = [
  k.family('xmsocks', [k.scaled(0.9, ball), k.scaled(1.05, babySock), both, stuffed, fireplace]),
  k.family('xmsockssource', [tuft, bush, tree]),
];
