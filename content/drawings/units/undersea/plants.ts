/*
 * Draws two plants in stages, ten for the sea lily and four for the kelp, each list running from a
 * bud to the full plant. Small helpers make feathers, cups, stalks, leaves, roots and air bladders
 * around their own foot or middle, and the stages place them from the ground upwards. A joint is
 * hidden by whatever is painted after it, so stems come before heads, and feathers or leaves
 * before the cup or bladder that holds them. The lists call the helpers while the module loads, so
 * the helpers must stand above them.
 */
import * as k from '../../kit.ts';
import { bubbles, kelp, pearl } from './parts.ts';

const { at, body, path, shadow, stroke, tube, unit } = k;

// Sea lilies: feathers that catch the light.

const stem = k.mix('pine', 'teal', 0.4);
const plume = k.mix('pink', 'violet', 0.3);
/**
 * Used with 'milk' tips for the inner feathers, which are painted over the outer ones in `plume`
 * and need to stand out from them.
 */
const pale = k.mix('lilac', 'pink', 0.3);
/**
 * The more a feather leans, the shorter it is: at 104 it keeps about 0.75 of its length, upright
 * all of it. The order of `turns` is the order of painting, so lists go from the outside in and
 * end with the feather that should lie in front.
 */
const feathers = (length: number, turns: readonly number[], paint: k.Paint = plume, tip: k.Paint = 'lemon') =>
  turns.map((turn) => at(0, 0, k.feather(length * (1 - Math.abs(turn) / 420), paint, tip), { rotate: turn }));
/**
 * Knots sit on the inner points only, since the ends vanish in the ground and under the head; a
 * way of two points gets none. Each head below is placed 2 units lower than the end of its stalk,
 * for instance -82 on a stalk that ends at -84, so no gap shows. Keep that when a stalk changes.
 */
const stalk = (way: k.Point[], width = 8) => [
  tube(way, stem, width),
  way.slice(1, -1).map(([x, y]) => body(k.ellipse(x, y, width * 0.85, width * 0.46), stem, { line: 2.4 })),
];
/** Fern that has not unrolled yet. */
const curl = (h: number, side: 1 | -1) =>
  tube(
    [
      [0, 0],
      [side * h * 0.06, -h * 0.6],
      [side * h * 0.2, -h],
      [side * h * 0.46, -h * 0.92],
      [side * h * 0.44, -h * 0.68],
      [side * h * 0.28, -h * 0.74],
    ],
    plume,
    h * 0.12,
  );
/**
 * (0, 0) lies inside the cup, which spans from 0.4 of `r` above it to 0.2 below at the middle.
 * Feathers that start at the same point therefore have their feet covered, provided the cup is
 * painted after them.
 */
const cup = (r: number) =>
  body(
    path(
      `M${-r} ${-r * 0.7}C${-r * 0.6} ${r * 0.5} ${r * 0.6} ${r * 0.5} ${r} ${-r * 0.7}C${r * 0.4} ${-r * 0.3} ${-r * 0.4} ${-r * 0.3} ${-r} ${-r * 0.7}Z`,
    ),
    stem,
    { line: 3 },
  );
/** Open flower; (0, 0) is its cup. */
const lily = (size: number, heart?: k.Art) => [
  feathers(size, [-104, 104, -78, 78]),
  feathers(size * 0.98, [-52, 52, -26, 26, 0], pale, 'milk'),
  cup(size * 0.24),
  heart,
];
/**
 * The wide pair comes first and the steeper teal pair in front. Unlike in `feathers`, leaning does
 * not shorten a leaf. The casts are there because each row mixes a number with a paint.
 */
const leavesAt = (size: number) =>
  [
    [-62, stem],
    [62, stem],
    [-36, 'teal'],
    [36, 'teal'],
  ].map(([turn, paint]) =>
    at(0, 0, k.feather(size, paint as k.ColorName, 'mint'), { rotate: turn as number }),
  );
/**
 * Wraps the plant itself; ground shadows, the large glows and the loose glints are passed to
 * `unit` beside it, so they stay out of this light.
 */
const lit = (...art: k.Art[]) => k.lit('lilac', ...art);

/**
 * From the seventh stage on, the flower is a whole `lily`. In the last two, side flowers are
 * painted before the middle one, which has to lie on top. The four branches of the last stage all
 * start at (0, -20) and come before the trunk of 17, which hides that shared start; each bends at
 * 0.6 of its x and 0.7 of its y.
 */
const lilies = [
  unit(
    shadow(2, 3, 34, 15),
    lit(
      at(0, -18, [
        body(path('M-27 4C-22 -18 2 -28 28 -24C26 0 8 20 -14 18C-24 16 -28 10 -27 4Z'), plume, {
          gloss: true,
          on: stroke(path('M-26 6C-8 6 10 -6 26 -22'), 'lemon', 4, 'base'),
        }),
      ]),
    ),
    at(24, -44, k.sparkle(10, 'milk')),
  ),
  unit(
    shadow(2, 3, 36, 15),
    lit(
      stalk(
        [
          [0, 2],
          [-2, -18],
          [2, -34],
        ],
        7,
      ),
      at(2, -32, feathers(32, [-50, 50, 0])),
    ),
  ),
  unit(shadow(2, 3, 42, 17), lit(at(-14, 2, curl(52, -1)), at(14, 2, curl(56, 1)), at(0, 4, curl(76, 1)))),
  unit(
    shadow(2, 3, 52, 20),
    lit(at(0, 2, [leavesAt(62), feathers(74, [-20, 20], 'teal', 'mint'), feathers(80, [0], stem, 'mint')])),
  ),
  unit(
    shadow(2, 3, 48, 19),
    lit(
      at(0, 2, leavesAt(46)),
      stalk([
        [0, 2],
        [-4, -26],
        [3, -54],
        [0, -70],
      ]),
      at(0, -68, [feathers(50, [-15, 15, -6, 6, 0]), cup(13)]),
    ),
  ),
  unit(
    shadow(2, 3, 52, 20),
    lit(
      at(0, 2, leavesAt(52)),
      stalk([
        [0, 2],
        [5, -30],
        [-3, -58],
        [0, -78],
      ]),
      at(0, -76, [feathers(58, [-44, 44, -26, 26]), feathers(56, [-8, 8], pale, 'milk'), cup(15)]),
    ),
  ),
  unit(
    shadow(2, 3, 56, 21),
    lit(
      at(0, 2, leavesAt(56)),
      stalk([
        [0, 2],
        [-5, -32],
        [4, -62],
        [0, -84],
      ]),
      at(0, -82, lily(66)),
    ),
  ),
  unit(
    shadow(2, 3, 58, 22),
    lit(
      at(0, 2, leavesAt(62)),
      stalk(
        [
          [0, 2],
          [5, -34],
          [-4, -68],
          [0, -92],
        ],
        10,
      ),
      at(0, -90, [lily(76), at(0, -20, k.scallop(22, 'rose', false)), at(0, -18, pearl(13))]),
    ),
  ),
  unit(
    k.glow(0, -110, 106, 'pink', 0.6),
    shadow(2, 4, 64, 25),
    lit(
      at(0, 2, leavesAt(66)),
      stalk(
        [
          [0, 2],
          [-22, -34],
          [-44, -60],
        ],
        8,
      ),
      stalk(
        [
          [0, 2],
          [24, -30],
          [46, -54],
        ],
        8,
      ),
      stalk(
        [
          [0, 2],
          [4, -40],
          [-3, -82],
          [0, -108],
        ],
        10,
      ),
      at(-44, -58, lily(44, at(0, -8, pearl(8)))),
      at(46, -52, lily(44, at(0, -8, pearl(8)))),
      at(0, -106, lily(72, at(0, -12, pearl(13)))),
    ),
    at(0, -110, k.glints(90, 76, 5, 'milk', 11)),
  ),
  unit(
    k.glow(0, -130, 136, 'pink', 0.75),
    shadow(2, 5, 74, 29),
    lit(
      at(0, 4, leavesAt(70)),
      [
        [-66, -78],
        [66, -74],
        [-40, -128],
        [42, -126],
      ].map(([x, y]) =>
        tube(
          [
            [0, -20],
            [x! * 0.6, y! * 0.7],
            [x!, y!],
          ],
          stem,
          10,
        ),
      ),
      stalk(
        [
          [0, 6],
          [-5, -44],
          [5, -90],
          [0, -148],
        ],
        17,
      ),
      at(-66, -76, lily(44, at(0, -8, pearl(8)))),
      at(66, -72, lily(44, at(0, -8, pearl(8)))),
      at(-40, -126, lily(46, at(0, -8, pearl(8)))),
      at(42, -124, lily(46, at(0, -8, pearl(8)))),
      at(0, -146, lily(72, [at(0, -12, pearl(15)), at(0, -12, k.sparkle(15, 'milk'))])),
    ),
    at(0, -124, k.glints(112, 100, 7, 'lemon', 12)),
  ),
];

// Kelp that carries its own air.

const amber = k.mix('honey', 'umber', 0.4);
const blade = k.mix('leaf', 'honey', 0.5);
/**
 * Two roots on each side leave one point at 10 `s` above the ground and end 5 `s` below it. At 1.6
 * the outer ones reach about 39 sideways and the inner ones 21.6. Stems are painted afterwards and
 * cover the start.
 */
const roots = (s: number) =>
  [-1, 1].map((side) =>
    [0.9, 0.5].map((reach) =>
      tube(
        [
          [0, -10 * s],
          [side * 14 * s * reach, -4 * s],
          [side * 27 * s * reach, 5 * s],
        ],
        amber,
        6 * s,
        2.8,
      ),
    ),
  );
/**
 * Wider and calmer than plain kelp. The tip of `kelp` drifts to the left, so turns of -42 and 42
 * do not give mirror images.
 */
const streamer = (length: number, turn: number) =>
  at(0, 0, kelp(length, blade, { sway: 0.1, width: length * 0.24 }), { rotate: turn });
/**
 * Goes after the streamers of its group, to cover their feet.
 */
const bladder = (r: number) => body(k.circle(0, 0, r), amber, { gloss: true });
/**
 * In the first stage two of seven sprouts are skipped, which leaves a gap in the ring; a sprout of
 * 30 shows only its outer 11 beyond the bladder of 19. Later bladders sit a few units above the
 * end of their stem and are large enough to cover it: in the last stage the stem ends at -112, and
 * a bladder of 27 around -118 reaches down to -91.
 */
const growing = [
  unit(
    shadow(2, 3, 36, 15),
    roots(0.8),
    at(0, -22, [
      k.around(7, 0, 0, 30).map(
        ([x, y], index) =>
          index !== 3 &&
          index !== 4 &&
          tube(
            [
              [0, 0],
              [x, y],
            ],
            blade,
            4,
            2.4,
          ),
      ),
      bladder(19),
    ]),
    at(17, -46, k.sparkle(9, 'milk')),
  ),
  unit(
    shadow(2, 3, 44, 17),
    roots(1),
    tube(
      [
        [0, -6],
        [-5, -20],
        [0, -36],
      ],
      amber,
      9,
    ),
    at(0, -40, [streamer(48, -26), streamer(44, 28), bladder(14)]),
  ),
  unit(
    shadow(2, 3, 50, 19),
    roots(1.2),
    tube(
      [
        [0, -8],
        [8, -36],
        [-4, -70],
      ],
      amber,
      11,
    ),
    [
      [7, -34, 50],
      [3, -52, -56],
    ].map(([x, y, turn]) => at(x!, y!, [streamer(44, turn!), bladder(9)])),
    at(-4, -74, [streamer(62, -42), streamer(62, 42), streamer(78, -14), streamer(74, 16), bladder(19)]),
  ),
  unit(
    k.glow(0, -130, 96, 'lemon', 0.5),
    shadow(2, 4, 62, 24),
    roots(1.6),
    tube(
      [
        [-8, -10],
        [-34, -46],
        [-42, -80],
      ],
      amber,
      11,
    ),
    tube(
      [
        [8, -10],
        [34, -40],
        [44, -70],
      ],
      amber,
      11,
    ),
    at(-42, -82, [streamer(54, -48), streamer(60, -10), bladder(16)]),
    at(44, -72, [streamer(54, 50), streamer(60, 12), bladder(16)]),
    tube(
      [
        [0, -10],
        [-6, -60],
        [4, -112],
      ],
      amber,
      14,
    ),
    at(4, -118, [
      streamer(78, -50),
      streamer(78, 50),
      streamer(98, -20),
      streamer(94, 24),
      streamer(106, 2),
      bladder(27),
      at(0, 1, k.goldStar(14)),
    ]),
    bubbles([66, -196, 7], [78, -214, 5]),
  ),
];

export const sets = [k.family('seamagicplant', lilies), k.family('seagrowing', growing)];
