/*
 * Draws a long-necked water monster from a loose scale and an egg up to the grown animal, which is
 * exported both as a set of limbs and as the last picture of its family. `monster` does the main
 * work: from a list of neck stations and a list of humps it works out where head, tail and sand
 * go, and paints them from back to front. `head`, `neckOf` and `ridge` are shared by it and by the
 * grown figure, so a change to one of them shows at several ages. `hide` and `tartan` also dress
 * the chests in chests.ts.
 */
import * as k from '../../kit.ts';
import { bubbles, eye } from '../undersea/parts.ts';

const { at, band, body, flat, flesh, path, shadow, stroke, tube, unit } = k;

/**
 * The skin of the animal at every age, and of the lids, necks and tails of the chests that import
 * it, so a new mix recolours both families.
 */
export const hide = k.mix('leaf', 'teal', 0.42);
const belly = k.mix('lemon', 'mint', 0.35);
const spots = k.mix('lime', 'mint', 0.3);
/**
 * Only the ground colour of the cloth. `tartan` draws nothing but the threads, so a shape has to
 * be filled with this first and the threads laid over it.
 */
const plaid = 'red';

/** Threads of wool that cross. */
export const tartan = (width: number, height: number, size = 13): k.Art => [
  k.times(Math.ceil(width / size) + 1, (index) =>
    flat(k.rect(-width / 2 + index * size, -height, size * 0.4, height * 1.3), 'pine', 'base', 0.75),
  ),
  k.times(Math.ceil(height / size) + 1, (index) =>
    flat(k.rect(-width / 2, -height + index * size, width, size * 0.4), 'pine', 'base', 0.75),
  ),
  k.times(Math.ceil(width / size) + 1, (index) =>
    stroke(
      k.line(
        [-width / 2 + index * size + size * 0.7, -height],
        [-width / 2 + index * size + size * 0.7, height * 0.3],
      ),
      'lemon',
      1.6,
      'base',
    ),
  ),
];

/**
 * Hat and mouth are drawn in the coordinates of the head, before it is scaled, so they grow and
 * shrink with it.
 */
interface HeadOptions {
  /**
   * Painted before the eye, so a hat that hangs low cannot cover the eye.
   */
  hat?: k.Art;
  /**
   * Replaces the usual smile instead of being added to it; left out, the smile is drawn.
   */
  mouth?: k.Art;
  iris?: k.Paint;
}
/** Looks to the left; (0, 0) is where the neck begins behind it. At size 1 it is 74 long. */
const head = (s: number, { hat, mouth, iris = 'honey' }: HeadOptions = {}) =>
  at(
    0,
    0,
    [
      [-1, 1].map((side) => [
        tube(
          [
            [4 + side * 8, -18],
            [7 + side * 11, -34],
          ],
          hide,
          5,
          2.6,
        ),
        body(k.circle(7 + side * 11, -37, 5.4), spots, { line: 2.6 }),
      ]),
      body(
        path('M22 -8C22 -26 4 -30 -10 -24C-24 -26 -50 -18 -52 -2C-52 12 -34 18 -14 17C8 18 22 10 22 -8Z'),
        hide,
        {
          gloss: true,
          on: flat(path('M-60 6C-30 14 0 12 24 0L24 30L-60 30Z'), belly, 'base', 0.9),
        },
      ),
      flat(k.ellipse(-42, -7, 3, 2.2), hide, 'line'),
      flat(k.ellipse(-16, 4, 6, 4), 'pink', 'base', 0.6),
      mouth ?? stroke(path('M-49 3C-38 12 -24 12 -14 7'), 'ink', 3.2),
      hat,
      at(-9, -12, eye(10.5, iris, -0.4)),
    ],
    { scale: s },
  );

/** Row of soft fins along a back. */
const ridge = (
  spine: readonly k.Station[],
  count: number,
  size: number,
  range: [number, number] = [0.1, 0.95],
  side: 1 | -1 = 1,
) =>
  k.crest(
    spine,
    side,
    count,
    (_, part) =>
      body(
        path(
          `M${-size * 0.5} ${size * 0.3}C${-size * 0.3} ${-size * 0.5} ${-size * 0.1} ${-size * 0.8} 0 ${-size}C${size * 0.2} ${-size * 0.6} ${size * 0.4} ${-size * 0.2} ${size * 0.5} ${size * 0.3}Z`,
        ),
        part > 0.5 ? spots : k.shade(spots, -0.08),
        { line: 2.8 },
      ),
    range,
  );

/**
 * Each station is x, y and thickness, listed from the ground up. What is passed as `on` comes
 * after the pale belly strip and therefore lies over it.
 */
const neckOf = (spine: k.Station[], on?: k.Art) =>
  flesh(spine, hide, { on: [k.underside(spine, belly, [-1.3, -0.25], 3), on] });
/**
 * Spreads to the left and down from its root at (x, y), reaching 38 * s sideways. `turn` is in
 * degrees and swings it about that root.
 */
const flipper = (x: number, y: number, s: number, turn = 0) =>
  at(
    x,
    y,
    body(
      path(
        `M${-8 * s} ${-10 * s}C${-26 * s} ${-4 * s} ${-38 * s} ${10 * s} ${-38 * s} ${20 * s}C${-20 * s} ${22 * s} 0 ${16 * s} ${10 * s} ${2 * s}Z`,
      ),
      hide,
    ),
    { rotate: turn },
  );

/**
 * The pale lower part is drawn from -40 to 40 although the scale is at most 34 to a side, so its
 * side edges stay outside the outline.
 */
const scale = unit(
  shadow(3, 3, 40, 17),
  body(path('M0 -66C22 -58 34 -38 30 -14C22 4 -22 4 -30 -14C-34 -38 -22 -58 0 -66Z'), hide, {
    gloss: true,
    on: [
      flat(path('M-40 -20C-14 -32 14 -32 40 -20L40 20L-40 20Z'), spots),
      stroke(k.line([0, -64], [0, 8]), hide, 3, 'dark'),
    ],
  }),
  at(26, -54, k.sparkle(11, 'milk')),
);

/**
 * Shared by the whole egg and the broken one. On the broken shell only the lower two spots reach
 * below the jagged rim; the one at (10, -58), for instance, ends at -53, where the shell is
 * already gone. TypeScript sees each row as a plain list of numbers, so the `!` vouches for three
 * values and a shorter row would go unnoticed.
 */
const eggSpots = [
  [-14, -48, 7],
  [10, -58, 5],
  [14, -34, 8],
  [-6, -24, 6],
].map(([x, y, r]) => flat(k.circle(x!, y!, r!), spots, 'base', 0.9));
/** A label hangs on it: "Not a dragon's." */
const egg = unit(
  shadow(3, 3, 46, 19),
  body(
    path('M-32 -26C-32 -52 -14 -74 0 -74C14 -74 32 -52 32 -26C30 -6 16 4 0 4C-16 4 -30 -6 -32 -26Z'),
    hide,
    {
      gloss: true,
      on: [
        eggSpots,
        at(0, 4, [
          flat(k.rect(-40, -26, 80, 16), plaid),
          k.clip(k.rect(-40, -26, 80, 16), at(0, -10, tartan(90, 18, 14))),
        ]),
      ],
    },
  ),
  at(30, -24, [
    tube(
      [
        [-2, 0],
        [12, 8],
      ],
      'straw',
      3,
      2,
    ),
    body(
      k.poly(
        [
          [8, 4],
          [28, 6],
          [27, 22],
          [8, 20],
        ],
        2,
      ),
      'parchment',
      { line: 2.6 },
    ),
  ]),
  [-16, 16].map((x) => at(x * 2.2, 4, k.grass(20, 'moss'))),
);
/**
 * The shell is painted after neck and head so that it hides the foot of the neck and the animal
 * seems to stand inside it. The cap of shell is placed with the head, at the same (0, -82), and
 * moves with it.
 */
const hatching = unit(
  shadow(3, 3, 50, 20),
  neckOf([
    [8, -24, 26],
    [12, -52, 22],
    [4, -74, 20],
  ]),
  at(0, -82, [head(0.74), at(2, -22, k.eggCap(34, hide), { rotate: 12 })]),
  body(
    path('M-34 -26L-24 -40L-14 -30L-2 -42L10 -30L22 -42L34 -26C32 -4 16 5 0 5C-16 5 -32 -4 -34 -26Z'),
    hide,
    {
      on: [
        eggSpots,
        at(0, 4, [
          flat(k.rect(-40, -22, 80, 14), plaid),
          k.clip(k.rect(-40, -22, 80, 14), at(0, -8, tartan(90, 16, 14))),
        ]),
      ],
    },
  ),
);

/**
 * Whatever is not named in the parameter list of `monster` is collected in `face` and handed to
 * `head`, which is how hat, mouth and iris get there.
 */
interface MonsterOptions extends HeadOptions {
  /**
   * From the ground up; the last station carries the head, so the list must not be empty. It
   * should start near x = -12, because the mound of sand that hides its foot is fixed there.
   */
  neck?: k.Station[];
  /**
   * Listed from left to right and never empty, since the tail is set behind the last one. They are
   * painted in the opposite order, so a hump nearer the neck overlaps the next; the reversal works
   * on a copy, because `reverse` would otherwise turn round the caller's list, which is read again
   * for the sand.
   */
  humps?: readonly [x: number, width: number, height: number][];
  /** Behind everything, on the body, and before everything. */
  on?: k.Art;
  /**
   * Covers the head too, but the mounds of sand still come after it.
   */
  before?: k.Art;
  /**
   * Scale of the head, 1 by default. The grown figure passes 0.01 to make it all but vanish,
   * because there the head is a limb of its own.
   */
  head?: number;
  /**
   * Size of the fins on neck and humps alike, 12 unless given.
   */
  fins?: number;
}
/** Swims through the ground as if it were water: what is seen are neck, humps and tail. */
const monster = ({
  neck = [
    [-12, -6, 36],
    [-18, -44, 28],
    [-6, -80, 24],
    [-14, -106, 22],
  ],
  humps = [[32, 58, 40]],
  on,
  before,
  head: size = 1,
  fins = 12,
  ...face
}: MonsterOptions = {}) => {
  // Top of the neck. The head is set 4 to the right and 4 above it, so a neck ending at (-14,
  // -106) puts the head at (-10, -110).
  const [x, y] = neck.at(-1)!;
  // Right foot of the last hump, from which tail and last mound are measured. The hump [32, 58,
  // 40] ends at 32 + 29 = 61, so the tail stands at 77 and its mound at 75.
  const end = humps.at(-1)![0] + humps.at(-1)![1] / 2;
  return [
    at(end + 16, 4, [
      body(
        path(
          'M-12 2C-10 -16 0 -30 14 -42C16 -36 16 -32 14 -26C22 -28 30 -28 36 -24C28 -14 14 -4 10 2C4 6 -6 6 -12 2Z',
        ),
        hide,
      ),
    ]),
    [...humps].reverse().map(([hx, w, h]) => {
      // Five stations make the arch. For [32, 58, 40] the feet are at 3 and 61 and the top at (32,
      // -32.8). The line stops at 0.82 of the height because the thickness of the body still adds
      // to it.
      const arch: k.Station[] = [
        [hx - w / 2, 0, 26],
        [hx - w * 0.3, -h * 0.62, 30],
        [hx, -h * 0.82, 32],
        [hx + w * 0.3, -h * 0.62, 30],
        [hx + w / 2, 0, 26],
      ];
      // Fins first, so that the hump hides their lower ends. They keep to the middle of the arch,
      // from 0.22 to 0.78, away from the feet where the sand lies.
      return [
        ridge(arch, 4, fins, [0.22, 0.78]),
        flesh(arch, hide, {
          on: [
            [-8, 0.9],
            [8, 0.8],
            [0, 0.55],
          ].map(([dx, up]) => flat(k.circle(hx + dx!, -h * up!, 4), spots)),
        }),
      ];
    }),
    ridge(neck, 6, fins, [0.2, 0.95], 1),
    neckOf(neck),
    on,
    at(x + 4, y - 4, head(size, face)),
    before,
    // Sand closes around it.
    [
      [-12, 27],
      ...humps.flatMap(([hx, w]) => [
        [hx - w / 2, 19],
        [hx + w / 2, 19],
      ]),
      [end + 14, 15],
    ].map(([fx, r]) => body(k.ellipse(fx!, 3, r!, r! * 0.34), k.mix('sand', 'lilac', 0.4), { line: 2.6 })),
  ];
};

/**
 * Looks young through its proportions: the neck ends at -52, about half the usual height, while
 * the head stays at 0.96 of full size.
 */
const baby = unit(
  shadow(4, 4, 58, 20),
  monster({
    neck: [
      [-14, -4, 30],
      [-18, -28, 25],
      [-10, -52, 22],
    ],
    humps: [[24, 40, 30]],
    head: 0.96,
    fins: 9,
  }),
);
/**
 * The glass is painted after the whole animal and placed in the coordinates of the picture, not of
 * the head. The neck ends at (4, -106), so the head sits at (8, -110) and the glass at (-34, -100)
 * covers its snout. Another neck means moving the glass by hand. The eye behind the lens is a
 * second one, slightly larger than that of the face.
 */
const curious = unit(
  shadow(4, 4, 66, 21),
  monster({
    neck: [
      [-10, -6, 32],
      [0, -44, 26],
      [18, -78, 23],
      [4, -106, 21],
    ],
    humps: [[44, 46, 34]],
    head: 0.98,
  }),
  // He has found his first magnifying glass.
  at(-34, -100, [
    tube(
      [
        [14, 18],
        [26, 36],
      ],
      'timber',
      7,
    ),
    body(k.circle(0, 0, 21), 'gold'),
    flat(k.circle(0, 0, 15.4), 'ice', 'light', 0.55),
    at(0, 0, eye(11, 'honey', -0.2)),
    k.highlight(
      [
        [-10, -4],
        [-4, -11],
      ],
      3,
      0.9,
    ),
  ]),
);
/**
 * One bow is a hat and follows the head; the other has its own place in the picture, and has to be
 * moved by hand when the hump or the tail moves.
 */
const bowed = unit(
  shadow(4, 4, 72, 23),
  monster({
    humps: [[36, 54, 42]],
    neck: [
      [-14, -6, 36],
      [-22, -46, 29],
      [-8, -86, 25],
      [-16, -116, 22],
    ],
    hat: at(10, -30, k.bow(46, 'pink'), { rotate: 12 }),
  }),
  at(60, -52, k.bow(32, 'pink'), { rotate: 40 }),
);
/**
 * A knitted band along `way`, with two yellow bars on each stretch between neighbouring points:
 * three points give four bars, four points give six.
 */
const stripes = (way: k.Point[], width: number) => [
  tube(way, 'red', width),
  k.times(way.length * 2 - 2, (index) => {
    // Two indices in a row share a stretch: 0 and 1 take the first, 2 and 3 the second. The count
    // of 2 * length - 2 keeps the second point inside the list.
    const [a, b] = [way[Math.floor(index / 2)]!, way[Math.floor(index / 2) + 1]!];
    // Even indices give 0.25 and odd ones 0.75, which spaces the bars evenly across the joints
    // when the stretches are equally long.
    const part = (index % 2) / 2 + 0.25;
    // Measured along the straight line between the two points. From (-42, -104) to (-20, -94) the
    // bars fall at (-36.5, -101.5) and (-25.5, -96.5).
    const [x, y] = [a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part];
    // Direction of the stretch in radians; its sine and cosine, swapped and with one sign changed,
    // point straight across the band.
    const turn = Math.atan2(b[1] - a[1], b[0] - a[0]);
    // Reaches 0.42 of the width to either side, 13.44 in all on a band of 16, so a red edge stays
    // visible at both ends.
    return stroke(
      k.line(
        [x - Math.sin(turn) * width * 0.42, y + Math.cos(turn) * width * 0.42],
        [x + Math.sin(turn) * width * 0.42, y - Math.cos(turn) * width * 0.42],
      ),
      'lemon',
      6,
      'base',
    );
  }),
];
/** Knitted over a whole winter, and still a little short. */
const scarfed = unit(
  shadow(4, 4, 80, 25),
  monster({
    neck: [
      [-16, -6, 38],
      [-30, -50, 30],
      [-12, -96, 26],
      [-18, -130, 23],
    ],
    humps: [
      [30, 48, 44],
      [82, 38, 30],
    ],
    on: [
      stripes(
        [
          [-42, -104],
          [-20, -94],
          [4, -100],
        ],
        16,
      ),
      stripes(
        [
          [-48, -80],
          [-26, -70],
          [0, -76],
        ],
        16,
      ),
      stripes(
        [
          [-50, -56],
          [-28, -46],
          [-4, -52],
        ],
        16,
      ),
      stripes(
        [
          [-2, -98],
          [18, -78],
          [14, -46],
          [24, -22],
        ],
        15,
      ),
    ],
  }),
);
/**
 * (0, 0) is the middle of the lower rim and `r` about half its width. The cloth overhangs to 1.5 *
 * r on the right, so the threads are laid 4 * r wide to cover it. The dark band comes after the
 * cloth and hides its lower edge, and the bobble goes on last.
 */
const tamCap = (r: number) => [
  body(
    path(
      `M${-r} 4C${-r * 1.5} ${-r * 0.6} ${r * 1.2} ${-r * 1.4} ${r * 1.5} ${-r * 0.1}C${r * 1.3} ${r * 0.4} ${r * 0.9} ${r * 0.2} ${r * 0.9} 4Z`,
    ),
    plaid,
    { on: at(0, 4, tartan(r * 4, r * 2, 11)) },
  ),
  band(path(`M${-r} 4C${-r * 0.4} ${r * 0.5} ${r * 0.5} ${r * 0.5} ${r * 0.96} 2`), 'ink', 9),
  body(k.circle(r * 0.2, -r * 0.94, r * 0.26), 'lemon', { line: 2.8 }),
];
/**
 * The cap is raised by 22 in head coordinates to sit on the brow. The piper wears it with the same
 * numbers, so a change to the fit belongs in both.
 */
const capped = unit(
  shadow(4, 4, 84, 26),
  monster({
    neck: [
      [-20, -6, 40],
      [-10, -54, 32],
      [-26, -100, 28],
      [-14, -142, 24],
    ],
    humps: [
      [30, 48, 58],
      [80, 40, 36],
    ],
    hat: at(0, -22, tamCap(22), { rotate: -6 }),
  }),
);
/** Twice a year he may, and then everybody is away on a journey. */
const piper = unit(
  shadow(4, 4, 86, 27),
  monster({
    neck: [
      [-14, -6, 42],
      [-26, -58, 34],
      [-2, -104, 29],
      [-4, -150, 25],
    ],
    humps: [
      [42, 54, 56],
      [90, 36, 36],
    ],
    hat: at(0, -22, tamCap(22), { rotate: -6 }),
    mouth: tube(
      [
        [-42, 8],
        [-48, 26],
        [-44, 44],
      ],
      'ink',
      5,
      2.6,
    ),
    before: at(-50, -74, [
      [-28, -4, 18].map((turn) =>
        at(
          8,
          -20,
          [
            tube(
              [
                [0, 0],
                [0, -56],
              ],
              'timber',
              7,
            ),
            [-20, -40, -56].map((y) => band(k.line([-7, y], [7, y]), 'cream', 7)),
          ],
          { rotate: turn + 10 },
        ),
      ),
      body(path('M-30 -2C-32 -28 12 -34 30 -14C40 4 22 26 -2 26C-20 26 -30 14 -30 -2Z'), plaid, {
        on: at(0, 30, tartan(90, 70, 15)),
      }),
      tube(
        [
          [-14, 22],
          [-22, 44],
          [-18, 58],
        ],
        'timber',
        6,
      ),
      flipper(34, 8, 0.9, 10),
    ]),
  }),
);

/** Who looks for him stands on him. */
export const great: k.Limbs = {
  light: { art: k.glow(0, -96, 124, 'mint', 0.45) },
  shadow: { art: shadow(4, 6, 112, 32) },
  humps: {
    art: monster({
      neck: [
        [-44, -4, 10],
        [-44, -6, 10],
      ],
      humps: [
        [14, 66, 76],
        [74, 50, 52],
        [118, 34, 30],
      ],
      head: 0.01,
      fins: 17,
    }),
  },
  island: {
    at: [14, -78],
    art: [
      body(k.ellipse(0, 4, 33, 13), 'leaf'),
      at(0, 2, k.tower(17, 44, { roof: 'plum', flag: 'lemon', windows: 1 })),
      at(-22, 6, k.fir(30, 20)),
      at(22, 6, k.bush(18, 14)),
    ],
  },
  neck: {
    at: [-48, 0],
    art: [
      ridge(
        [
          [0, -6, 48],
          [-14, -64, 38],
          [10, -118, 33],
          [-2, -168, 28],
        ],
        8,
        19,
        [0.15, 0.95],
      ),
      neckOf([
        [0, -6, 48],
        [-14, -64, 38],
        [10, -118, 33],
        [-2, -168, 28],
      ]),
      body(k.ellipse(0, 3, 33, 11), k.mix('sand', 'lilac', 0.4), { line: 2.8 }),
      at(-4, -60, [
        body(path('M-24 -12C-8 -2 10 -4 22 -14L24 10C8 20 -12 20 -28 10Z'), plaid, {
          on: at(0, 24, tartan(80, 50, 13)),
        }),
        at(-2, 4, body(k.circle(0, 0, 9), 'gold', { gloss: true })),
      ]),
    ],
  },
  head: {
    on: 'neck',
    at: [-48, -172],
    art: head(1.34, { iris: 'gold', hat: at(2, -24, k.hats.crown(17, 'gold', 'red'), { rotate: 6 }) }),
  },
  air: { art: bubbles([-128, -196, 7], [-138, -216, 5]) },
};

/**
 * Ordered from the scale to the grown animal. The last entry puts the separate limbs of `great`
 * together into one still picture. Those limbs are placed by hand: the neck stands at x = -48 and
 * ends at (-2, -168) within itself, so the head at (-48, -172) has to move whenever the last
 * station does.
 */
export const sets = [
  k.family('sealochness', [
    scale,
    egg,
    hatching,
    baby,
    curious,
    bowed,
    scarfed,
    capped,
    piper,
    unit(k.posed(great)),
  ]),
];
