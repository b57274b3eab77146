/*
 * Draws a sea beast at three sizes, each in its own patch of water. One function stacks the layers
 * in order: sea, beast, foam, then the splash and sparkles that are kept as hiding parts. The
 * beast is put together from tapering arms, a head and a face; arms listed before the head seem to
 * come from behind it, and those listed after it lie in front.
 */
import * as k from '../../kit.ts';

const { at, lap, surf, unit } = k;

/** Its own piece of sea, so wide to either side and so deep. */
const sea = (rx: number, ry: number) => [
  surf(0, 0, rx, ry),
  k.flat(k.ellipse(0, 0, rx, ry), 'sea'),
  k.flat(k.ellipse(-rx * 0.1, -ry * 0.1, rx * 0.8, ry * 0.7), 'water'),
];
/**
 * Five drops spread over the width, in turn 16 and 32 above the water. Their size grows with the
 * patch but starts from 3, so a width of 48 still gets drops of 6.36.
 */
const splash = (rx: number) =>
  [-0.9, -0.5, 0, 0.45, 0.85].map((x, index) =>
    at(x * rx, -16 - (index % 2) * 16, k.waterDrop(rx * 0.07 + 3)),
  );
/**
 * The foam must follow the beast, because it draws the waterline over it. The point given at the
 * end for the magic repeats the place of the sparkles, so the two have to change together.
 */
const swimming = (rx: number, ry: number, ...art: k.Art[]) =>
  unit(
    k.moving('sea', sea(rx, ry)),
    k.moving('beast', art),
    k.moving('foam', lap(0, 0, rx, ry)),
    k.hiding('splash', splash(rx)),
    k.hiding('magic', at(0, -rx * 0.8, k.sparkles(rx, rx * 0.8, 9, 'lemon', 16)), [0, -rx * 0.8]),
  );

/**
 * Shared by arms, head and brows, so that they read as one body.
 */
const skin = k.mix('berry', 'violet', 0.45);
const pale = k.mix('rose', 'lilac', 0.4);

/** Arm with suckers on one side, thick at its first point. */
export const tentacle = (way: k.Point[], width: number, side: 1 | -1 = 1) =>
  k.taper(
    way,
    width,
    width * 0.28,
    skin,
    way.slice(0, -1).map(([x, y], index) => {
      // There is a next point for every index, since the last point was sliced off. A way of one
      // point therefore gets no suckers.
      const [bx, by] = way[index + 1]!;
      // Two equal points in a row would give a length of 0 and then NaN; with 1 the shift becomes
      // 0 and the suckers sit on the middle line.
      const reach = Math.hypot(bx - x, by - y) || 1;
      // Width of the arm halfway along this stretch, following the taper down to 0.28, which is 1
      // - 0.72. With a width of 42 and seven points it goes from 39.48 on the first stretch to
      // 14.28 on the last.
      const own = width * (1 - (0.72 * (index + 0.5)) / (way.length - 1));
      // A step square to the stretch, 0.26 of the width long. For a stretch straight up with `own`
      // = 20 and `side` = 1 it is (5.2, 0), to the right; -1 puts it on the left.
      const [dx, dy] = [(-(by - y) / reach) * own * 0.26 * side, ((bx - x) / reach) * own * 0.26 * side];
      // Quarter and three-quarter points keep the spacing even from one stretch to the next when
      // they are equally long.
      return [0.25, 0.75].map((part) => {
        const [px, py] = [x + (bx - x) * part + dx, y + (by - y) * part + dy];
        return [
          k.flat(k.circle(px, py, own * 0.2), skin, 'line', 0.7),
          k.flat(k.circle(px, py, own * 0.15), pale),
        ];
      });
    }),
  );

/** One that moves by itself. */
const arm = (way: k.Point[], width: number, side?: 1 | -1) =>
  k.moving('arm', tentacle(way, width, side), way[0]);

/** Round head with spots, rising from the water at (0, 0). */
const head = (r: number, on?: k.Art) =>
  k.body(
    k.path(
      `M${-r * 0.72} ${r * 0.2}C${-r * 0.8} ${-r * 0.3} ${-r * 1.06} ${-r * 0.5} ${-r} ${-r * 1.1}C${-r * 0.92} ${-r * 2} ${r * 0.92} ${-r * 2} ${r} ${-r * 1.1}C${r * 1.06} ${-r * 0.5} ${r * 0.8} ${-r * 0.3} ${r * 0.72} ${r * 0.2}C${r * 0.4} ${r * 0.44} ${-r * 0.4} ${r * 0.44} ${-r * 0.72} ${r * 0.2}Z`,
    ),
    skin,
    {
      gloss: true,
      on: [
        [
          [0.5, -1.5, 0.13],
          [0.68, -1.24, 0.09],
          [0.3, -1.66, 0.07],
          [-0.72, -0.94, 0.08],
        ].map(([x, y, size]) =>
          k.flat(k.ellipse(x! * r, y! * r, size! * r, size! * r * 0.8), pale, 'base', 0.85),
        ),
        on,
      ],
    },
  );
/**
 * Give it the same `r` as the head, as eyes, cheeks and mouth are placed by shares of it. It takes
 * just the `open` drawing of the eyes.
 */
const look = (r: number, iris: k.Paint, mouth: k.Art) => [
  [-1, 1].map((side) => k.glow(side * r * 0.64, -r * 0.5, r * 0.2, 'coral', 0.8, r * 0.14)),
  at(0, -r * 0.76, k.eyes(r, iris, { wide: 0.4, size: 1.15 }).open),
  at(0, -r * 0.4, mouth),
];

/**
 * The arms start at 26 to either side, about where the head's foot ends (0.72 * 36), so the head
 * covers their roots. The left arm passes -1 to mirror its suckers.
 */
const hatchling = swimming(
  48,
  19,
  at(0, -2, [
    arm(
      [
        [-26, 0],
        [-44, -16],
        [-50, -38],
        [-38, -48],
        [-32, -38],
      ],
      17,
      -1,
    ),
    arm(
      [
        [26, 0],
        [46, -12],
        [54, -34],
        [44, -48],
        [34, -40],
      ],
      17,
    ),
    head(36),
    look(36, 'lemon', k.smile(13, true)),
    // The top of its egg still sits on its head.
    at(
      4,
      -56,
      k.body(k.path('M-27 4C-26 -30 24 -32 27 0L19 10L11 0L2 11L-7 1L-16 12Z'), 'cream', {
        on: [k.flat(k.circle(-8, -12, 4), 'teal', 'light'), k.flat(k.circle(10, -8, 3.4), 'teal', 'light')],
      }),
      {
        rotate: 9,
      },
    ),
    at(-30, 8, k.body(k.path('M-17 -4L-9 -12L-2 -3L6 -12L15 -4C12 10 -12 12 -17 -4Z'), 'cream', { line: 3 })),
  ]),
);

/**
 * The fish follows the arm whose tip is at (88, -110), so it seems caught on it. Two thinner arms
 * and a short line of foam come after the head to bring them to the front.
 */
const young = swimming(
  76,
  28,
  at(0, -4, [
    arm(
      [
        [-34, -2],
        [-66, -20],
        [-78, -62],
        [-62, -96],
        [-44, -92],
        [-46, -78],
      ],
      27,
      -1,
    ),
    arm(
      [
        [36, -2],
        [66, -16],
        [82, -50],
        [74, -92],
        [88, -110],
      ],
      27,
    ),
    at(
      88,
      -118,
      [
        k.body(k.path('M-24 0C-14 -15 10 -15 22 -2L36 -12L35 12L22 2C10 14 -14 13 -24 0Z'), 'honey', {
          line: 3,
        }),
        k.flat(k.circle(-12, -3, 2.8), 'ink', 'line'),
      ],
      { rotate: -18 },
    ),
    head(54),
    look(54, 'lemon', [k.smile(24, true), k.body(k.path('M-8 2L-4 11L0 2Z'), 'milk', { line: 1.8 })]),
    arm(
      [
        [-48, 10],
        [-70, 8],
        [-80, -6],
        [-72, -18],
        [-64, -10],
      ],
      20,
      -1,
    ),
    arm(
      [
        [42, 12],
        [64, 12],
        [76, 0],
        [70, -12],
        [60, -6],
      ],
      20,
    ),
    lap(0, 12, 43),
  ]),
);

/**
 * (0, 0) is the foot of the mast, so the great beast's tilt swings it from there. The red stripes
 * run past the torn hem and rely on being cut to the sail.
 */
const mast = at(0, 0, [
  k.tube(
    [
      [0, 0],
      [0, -128],
    ],
    'timber',
    11,
  ),
  k.tube(
    [
      [-36, -96],
      [36, -96],
    ],
    'timber',
    8,
  ),
  k.body(
    k.path(
      'M-32 -92L32 -92C38 -70 36 -56 30 -40L18 -50L8 -34L-4 -48L-18 -36L-30 -50C-36 -64 -36 -78 -32 -92Z',
    ),
    'cream',
    {
      on: k.times(3, (index) => k.flat(k.rect(-30 + index * 24, -96, 12, 70), 'red')),
    },
  ),
  at(0, -126, k.flag(32, 'ink', at(13, -25, k.flat(k.circle(0, 0, 4.4), 'milk')))),
]);

/**
 * Mast and cask come before the arms that curl across them, so they look gripped. The front pair
 * rises from the water away from the body, and each of these arms needs its own foam at its root.
 * The cast on `side` is needed because the list is typed as plain numbers; it holds while the list
 * has just -1 and 1.
 */
const great = swimming(
  136,
  56,
  at(0, -8, [
    // Behind the head: a mast that it has broken off, and a cask.
    at(-106, -112, mast, { rotate: -16 }),
    arm(
      [
        [-50, -10],
        [-94, -24],
        [-126, -66],
        [-128, -112],
        [-100, -130],
        [-88, -112],
        [-104, -102],
      ],
      42,
      -1,
    ),
    at(112, -164, k.barrel(60, 'wood', 'iron'), { rotate: 20 }),
    arm(
      [
        [50, -10],
        [94, -20],
        [130, -58],
        [140, -110],
        [128, -154],
        [100, -160],
        [92, -142],
      ],
      42,
    ),
    arm(
      [
        [-30, -60],
        [-74, -110],
        [-82, -166],
        [-62, -200],
        [-42, -190],
        [-46, -174],
      ],
      32,
      -1,
    ),
    arm(
      [
        [30, -60],
        [76, -104],
        [84, -158],
        [66, -196],
        [46, -190],
        [48, -174],
      ],
      32,
    ),
    head(88),
    // A crown that a king must miss.
    at(2, -112, at(0, 0, k.hats.crown(52, 'gold', 'teal')), { rotate: 6 }),
    look(88, 'lemon', [
      k.smile(52, true),
      [-14, 14].map((x) => k.body(k.path(`M${x - 6} 4L${x} 18L${x + 6} 4Z`), 'milk', { line: 2.4 })),
    ]),
    [-1, 1].map((side) =>
      k.stroke(k.path(`M${side * 18} -92C${side * 30} -100 ${side * 44} -102 ${side * 56} -98`), skin, 8),
    ),
    arm(
      [
        [-72, 20],
        [-108, 24],
        [-136, 6],
        [-138, -18],
        [-120, -28],
        [-110, -14],
      ],
      32,
      -1,
    ),
    arm(
      [
        [70, 22],
        [106, 26],
        [134, 10],
        [140, -14],
        [122, -26],
        [110, -12],
      ],
      32,
    ),
    lap(0, 20, 72),
    [-1, 1].map((side) => [
      arm(
        [
          [side * 74, 50],
          [side * 78, 30],
          [side * 68, 12],
          [side * 52, 10],
          [side * 50, 22],
        ],
        24,
        side as 1 | -1,
      ),
      lap(side * 74, 47, 17),
    ]),
  ]),
);

/**
 * The largest is drawn at full size and shrunk here, so its half-width of 136 ends up as about
 * 125.
 */
export const sets = [k.family('kraken', [hatchling, young, k.scaled(0.92, great)])];
