/*
 * Draws things made of or made for long golden hair, and the heroine herself, once in a window and
 * once as a figure with movable limbs. `heroineHair` and `heroineHead` scale with a radius, so the
 * same face serves both pictures; each of them adds the eyes on its own. Layers are painted in the
 * order in which they are listed, so hair goes behind the head, and the fringe over the face.
 * `sets` collects the eight drawings, while the paint of the frock, the head, its hair and the
 * limbs are exported for use elsewhere.
 */
import * as k from '../../kit.ts';
import { bellRoof, braid, golden, lace, masonry } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Worn as the belt of the frock, and used again for the brush and the cushion below the wreath, so
 * a change here shows in three drawings.
 */
const sash = k.mix('teal', 'pine', 0.2);
/**
 * Paints the gown, its sleeves and the bodice in the window. It is exported, so other drawings may
 * have to match it too.
 */
export const frock = k.mix('coral', 'red', 0.26);

/** Lines that run along the hair. */
const shine = (...ways: k.Point[][]) => ways.map((way) => stroke(k.curve(way), golden, 3.4, 'dark', 0.8));

/**
 * The lock narrows from 22 to 5 along a path that turns back on itself, which makes the curl. The
 * shine follows the first five points, two to four units higher for most of the way, and stops
 * before the path turns inwards, where the hair is too thin for it. The bow comes after the hair
 * and covers the blunt end where it was cut.
 */
const lock = unit(
  shadow(2, 4, 46, 18),
  at(0, 0, [
    k.taper(
      [
        [-34, -40],
        [-8, -52],
        [22, -40],
        [28, -16],
        [4, -2],
        [-18, -12],
        [-10, -28],
        [4, -24],
      ],
      22,
      5,
      golden,
      shine([
        [-34, -44],
        [-6, -54],
        [22, -42],
        [27, -16],
        [4, -3],
      ]),
    ),
    at(-30, -41, k.bow(30, 'pink'), { rotate: -62 }),
  ]),
  at(38, -50, k.sparkle(12, 'milk')),
);

/**
 * All numbers inside are measured before the scaling by 0.88, shadow included: the leftmost point
 * of the plait, at -48, ends up at -42.24. The three petals fan out from (-42, -34), right beside
 * the first point of the plait, and stand for the loose ends above the binding. Move both
 * together.
 */
const goldenPlait = k.scaled(
  0.88,
  unit(
    shadow(2, 5, 60, 26),
    braid(
      [
        [-40, -34],
        [-6, -50],
        [40, -36],
        [44, -8],
        [2, 6],
        [-44, -2],
        [-48, 12],
        [-20, 24],
      ],
      26,
      { ribbon: 'red' },
    ),
    at(-42, -34, [
      [-60, -85, -110].map((turn) =>
        at(0, 0, body(k.petal(24, 11, 0.6), golden, { line: 2.4 }), { rotate: turn }),
      ),
    ]),
  ),
);

/**
 * Each part stands on the one before: the core starts at -9 and is 42 high, so it ends at -51, and
 * the upper disc at -52 hides its top. That is why the core needs no lid. The six turns of ribbon
 * are 8 apart, sag by 12 in the middle and alternate between dark and light, beginning with dark
 * at the bottom. They reach from -24 to 24 over a core of radius 22, so that they run right round
 * its edges. The flying end comes later, as it passes in front.
 */
const reel = k.scaled(
  0.84,
  unit(
    shadow(2, 5, 52, 24),
    // On its reel, with one end that dances.
    k.cylinder(33, 10, 'wood'),
    at(0, -9, [
      k.cylinder(22, 42, 'pink', {
        lid: false,
        on: k.times(6, (index) =>
          stroke(
            k.curve([
              [-24, -index * 8 + 2],
              [0, -index * 8 + 14],
              [24, -index * 8 + 2],
            ]),
            'pink',
            2.6,
            index % 2 ? 'light' : 'dark',
          ),
        ),
      }),
    ]),
    at(0, -52, [k.cylinder(33, 10, 'wood'), flat(k.ellipse(0, -10, 8, 4.6), 'wood', 'line')]),
    body(
      path('M18 -40C44 -52 40 -24 58 -30C76 -36 70 -8 86 -14L80 0C62 4 66 -18 52 -14C34 -8 40 -32 20 -26Z'),
      'pink',
      {
        line: 2.8,
      },
    ),
    at(-6, -82, k.bow(62, 'pink')),
  ),
);

/**
 * The bristles spread a little: their roots are 7.4 apart and their tips 8. Tips are highest in
 * the middle, at -52, and fall by 2 for each step away from it, to -44 at both ends. The wooden
 * back is painted after them and covers the roots at -28. The caught hair is the same curve twice,
 * 5 wide and then 2.4 in a lighter tone, so both lists of points have to stay equal. Turn and
 * scale apply to the whole brush, but not to its shadow.
 */
const brush = unit(
  shadow(2, 5, 62, 22),
  at(
    -22,
    -4,
    [
      // Bristles first, with what they have caught.
      k.times(9, (index) =>
        stroke(
          k.line([-30 + index * 7.4, -28], [-32 + index * 8, -52 + Math.abs(index - 4) * 2]),
          'umber',
          4.6,
        ),
      ),
      stroke(
        k.curve([
          [-30, -50],
          [-8, -42],
          [10, -52],
          [34, -44],
          [44, -30],
        ]),
        golden,
        5,
      ),
      stroke(
        k.curve([
          [-30, -50],
          [-8, -42],
          [10, -52],
          [34, -44],
          [44, -30],
        ]),
        golden,
        2.4,
        'light',
      ),
      body(
        path(
          'M-42 -20C-44 -36 44 -38 46 -22C60 -18 96 -18 104 -10C108 0 98 6 88 2C62 -4 44 -2 34 4C6 14 -40 8 -42 -20Z',
        ),
        sash,
        {
          gloss: true,
          on: [
            at(-2, -12, k.blossom(10, 'milk')),
            [-22, 20].map((x) => at(x, -12, k.leaf(13, 7, 'lime'), { rotate: x < 0 ? -90 : 90 })),
          ],
        },
      ),
      body(k.circle(100, -4, 7), 'gold', { line: 2.6 }),
    ],
    { rotate: -20, scale: 1.18 },
  ),
);

/**
 * The handle ends at -46 while the frame's lower edge is at -36, so the frame overlaps it by 10
 * and no seam shows. The frame is 45 by 50 and the glass 34 by 39, which leaves a rim of 11 all
 * round. The gleams are bands that run beyond the glass and therefore sit in its `on`. The petals
 * precede the frame, so that only their outer parts stick out. The sparkle stays outside the
 * turned group and keeps upright.
 */
const mirror = unit(
  shadow(2, 6, 52, 22),
  at(
    -6,
    -6,
    [
      tube(
        [
          [0, 2],
          [0, -46],
        ],
        'gold',
        13,
      ),
      [-8, -22, -36].map((y) => body(k.ellipse(0, y, 10, 5), 'gold', { line: 2.6 })),
      at(0, -86, [
        [-1, 1].map((side) =>
          at(side * 34, 22, body(k.petal(26, 15, 0.4), 'gold', { line: 2.8 }), { rotate: side * 116 }),
        ),
        body(k.ellipse(0, 0, 45, 50), 'gold', { gloss: true }),
        body(k.ellipse(0, 0, 34, 39), 'sky', {
          line: 3,
          on: [
            flat(
              k.poly([
                [-40, 10],
                [10, -46],
                [24, -46],
                [-40, 28],
              ]),
              'milk',
              'light',
              0.8,
            ),
            flat(
              k.poly([
                [-30, 44],
                [40, -30],
                [40, -20],
                [-20, 50],
              ]),
              'milk',
              'light',
              0.6,
            ),
          ],
        }),
        at(0, -50, k.rose(14, 'pink')),
      ]),
    ],
    { rotate: 14 },
  ),
  at(46, -128, k.sparkle(14, 'milk')),
);

/**
 * Shared by the wreath, the window sill and the crown of flowers. The wreath counts modulo 5 and
 * the crown takes the places 0 to 4, so the list must keep at least five names; the `!` after each
 * lookup only quiets the compiler and checks nothing at run time.
 */
const meadowFlowers: k.ColorName[] = ['pink', 'lemon', 'milk', 'flame', 'violet'];
/**
 * The ring is drawn twice: first 7 lower, wide and dark, then narrower in its place, which gives
 * it an underside. The leaves turn by 33 degrees from one to the next, nearly 360 / 11, so they
 * keep step with the ring. Of the nine flowers, those at 2, 5 and 8 are roses; the other six take
 * their colour by place, and all five colours occur, as place 6 repeats lemon and place 7 brings
 * milk.
 */
const wreath = unit(
  shadow(2, 8, 64, 28),
  // It lies on a cushion, and its ribbons hang down.
  body(
    path('M-58 -10C-56 -32 -26 -28 0 -30C26 -28 56 -32 58 -10C62 10 30 10 0 16C-30 10 -62 10 -58 -10Z'),
    sash,
    {
      on: stroke(path('M-58 -4C-30 8 30 8 58 -4'), 'gold', 4, 'base'),
    },
  ),
  [-1, 1].map((side) =>
    body(
      path(
        `M${side * 40} -38C${side * 62} -30 ${side * 50} -14 ${side * 66} 0L${side * 56} 10C${side * 40} -6 ${side * 48} -22 ${side * 32} -28Z`,
      ),
      'pink',
      {
        line: 2.6,
      },
    ),
  ),
  at(0, -74, [
    [7, 0].map((offset, index) =>
      stroke(k.ellipse(0, offset, 48, 44), 'leaf', index ? 9 : 15, index ? 'base' : 'line'),
    ),
    k
      .around(11, 0, 3, 48, 44, 12)
      .map(([x, y], index) =>
        at(x, y, k.leaf(24, 13, index % 2 ? 'leaf' : 'lime'), { rotate: index * 33 + 50 }),
      ),
    k
      .around(9, 0, 3, 48, 44)
      .map(([x, y], index) =>
        index % 3 === 2 ? at(x, y, k.rose(14, 'red')) : at(x, y, k.blossom(15, meadowFlowers[index % 5]!)),
      ),
  ]),
);

/** Her head without eyes, for a radius around (0, 0); the hair behind it comes first. */
export const heroineHair = (r: number) =>
  body(
    k.blob([
      [-r * 1.1, r * 0.5],
      [-r * 1.3, -r * 0.2],
      [-r * 0.86, -r * 1.06],
      [0, -r * 1.34],
      [r * 0.86, -r * 1.06],
      [r * 1.3, -r * 0.2],
      [r * 1.1, r * 0.5],
      [0, r * 0.9],
    ]),
    golden,
  );
/**
 * Gives the layers from the skin up to the brows, and `open` only decides about the mouth. The
 * hair has to be placed before this and the eyes after it. Measures are shares of `r`, except that
 * a freckle never gets smaller than 1.3: at 23 the share would be 0.81 and the limit holds, at 44
 * it is 1.54. The left half of the fringe reaches to 0.24 of the radius and the right one starts
 * at 0.2, so they overlap at the parting and leave no bare skin.
 */
export const heroineHead = (r: number, open = true) => [
  k.skull(r, 'skin', 'coral', false),
  // Freckles.
  [-1, 1].map((side) =>
    [
      [0.44, 0.18],
      [0.56, 0.24],
      [0.34, 0.25],
    ].map(([x, y]) => flat(k.circle(side * r * x!, r * y!, Math.max(1.3, r * 0.035)), 'umber', 'base', 0.8)),
  ),
  at(0, r * 0.22, flat(k.ellipse(0, 0, r * 0.09, r * 0.06), 'skin', 'dark')),
  at(0, r * 0.42, k.smile(r * 0.42, open)),
  // The parting is not in the middle.
  body(
    path(
      `M${-r * 1.02} ${r * 0.1}C${-r * 1.12} ${-r * 0.7} ${-r * 0.5} ${-r * 1.12} ${r * 0.24} ${-r * 1.04}C${r * 0.1} ${-r * 0.62} ${-r * 0.5} ${-r * 0.4} ${-r * 1.02} ${r * 0.1}Z`,
    ),
    golden,
    {
      on: shine([
        [r * 0.1, -r],
        [-r * 0.4, -r * 0.7],
        [-r * 0.86, -r * 0.2],
      ]),
    },
  ),
  body(
    path(
      `M${r * 1.02} ${r * 0.1}C${r * 1.14} ${-r * 0.6} ${r * 0.76} ${-r * 1.08} ${r * 0.2} ${-r * 1.04}C${r * 0.3} ${-r * 0.66} ${r * 0.66} ${-r * 0.36} ${r * 1.02} ${r * 0.1}Z`,
    ),
    golden,
  ),
  k.brows(r, 'clay', -0.2),
];

/**
 * Sets five blossoms in an arch over a head whose centre is the origin, so whoever places it must
 * bring it to the middle of the head and not to the top.
 */
const crownOfFlowers = (r: number) =>
  k.times(5, (index) => {
    // Runs over -1, -0.5, 0, 0.5 and 1. Its square lowers the flowers towards the sides: for a
    // radius of 44 the middle one is at (0, -44.88) and the outer ones at 35.2 to either side and
    // -27.28.
    const part = (index - 2) / 2;
    return at(part * r * 0.8, -r * (1.02 - part * part * 0.4), k.blossom(r * 0.24, meadowFlowers[index]!));
  });

/** Window in the tower, of which only this piece of wall is here. */
const atTheWindow = k.scaled(
  0.96,
  unit(
    shadow(2, 8, 68, 32),
    k.cylinder(58, 22, k.shade(masonry, -0.1)),
    at(0, -20, [
      k.cylinder(48, 122, masonry, { on: at(0, 26, k.bricks(masonry, 110, 170, 16)), lid: false }),
      // The window's arch.
      at(0, -42, [
        body(path('M-36 0L-36 -38C-36 -78 36 -78 36 -38L36 0Z'), 'milk'),
        body(path('M-28 0L-28 -36C-28 -66 28 -66 28 -36L28 0Z'), 'night', { line: 3 }),
      ]),
      at(0, -118, bellRoof(52, 84, k.mix('pink', 'violet', 0.5))),
      at(0, -62, [
        heroineHair(23),
        body(path('M-20 34C-22 20 -10 14 0 14C10 14 22 20 20 34Z'), frock),
        heroineHead(23),
        k.eyes(23, 'leaf', { lashes: true }).open,
      ]),
      // She leans on the sill between her flowers.
      body(k.rect(-44, -44, 88, 13, 4), 'milk'),
      [-34, -20, 34].map((x, index) => at(x, -46, k.blossom(9, meadowFlowers[index]!))),
    ]),
    braid(
      [
        [14, -68],
        [20, -40],
        [10, -12],
        [26, 8],
        [58, 12],
      ],
      19,
      { ribbon: 'teal' },
    ),
  ),
);

/** Rapunzel with her plait, which lies behind her in a heap. */
export const heroine: k.Limbs = {
  shadow: { art: shadow(12, 5, 88, 27) },
  heap: {
    on: 'shadow',
    at: [50, 0],
    art: at(-50, 0, [
      braid(
        [
          [24, -104],
          [56, -84],
          [76, -46],
          [86, -18],
          [50, -12],
          [20, -14],
        ],
        24,
        { tied: false },
      ),
      braid(
        [
          [24, -10],
          [70, -20],
          [98, -2],
          [70, 12],
          [34, 12],
        ],
        25,
        { ribbon: 'pink' },
      ),
    ]),
  },
  hair: { on: 'head', at: [0, -112], art: heroineHair(44) },
  body: {
    art: [
      k.feet(14, 11, 'skin', 'skin'),
      k.gown([-78, 22], [-10, 46], frock, [
        [-30, -12, 12, 30].map((x) => stroke(k.line([x * 0.5, -60], [x, 4]), frock, 3.4, 'dark', 0.7)),
        flat(path('M-24 -90L24 -90L20 -50L-20 -50Z'), sash),
        [-66, -58].map((y) => [
          stroke(k.line([-7, y], [7, y + 7]), 'gold', 3, 'base'),
          stroke(k.line([7, y], [-7, y + 7]), 'gold', 3, 'base'),
        ]),
        // An apron full of stars.
        flat(path('M-16 -50L16 -50L26 -4L-26 -4Z'), 'cream'),
        at(-8, -30, k.goldStar(6)),
        at(9, -18, k.goldStar(7)),
      ]),
      lace(
        [
          [-44, -11],
          [-20, -3],
          [0, -1],
          [20, -3],
          [44, -11],
        ],
        7,
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-24, -70],
    art: [
      k.arm(
        [
          [0, 0],
          [-18, 12],
          [-34, 2],
        ],
        'skin',
        'skin',
        { width: 13 },
      ),
      body(k.cloud(-3, 1, 14, 13, 7), frock),
    ],
  },
  rightArm: {
    on: 'body',
    at: [24, -70],
    art: [
      k.arm(
        [
          [0, 0],
          [20, 14],
          [12, 30],
        ],
        'skin',
        'skin',
        { width: 13 },
      ),
      body(k.cloud(3, 1, 14, 13, 7), frock),
    ],
  },
  head: { on: 'body', at: [0, -78], art: at(0, -36, heroineHead(44)) },
  eyes: { on: 'head', at: [0, -114], art: k.eyes(44, 'leaf', { lashes: true }) },
  wreath: { on: 'head', at: [0, -146], art: at(0, 32, crownOfFlowers(44)) },
  brush: {
    on: 'leftArm',
    at: [-64, -70],
    art: [
      tube(
        [
          [0, 4],
          [-4, -18],
        ],
        sash,
        8,
        2.6,
      ),
      at(-7, -34, [
        k.times(5, (index) => stroke(k.line([-4, -12 + index * 6], [-18, -13 + index * 6.6]), 'umber', 3)),
        body(k.ellipse(0, 0, 9, 18), sash, { gloss: true }),
      ]),
    ],
  },
};

/**
 * The figure is assembled from its limbs here, and the other seven are ready drawings. The `at` of
 * a limb is a point in the whole figure, not one relative to the limb it hangs on, and its art is
 * drawn from there. The numbers agree on the centre of the head that way: -78 - 36 for the head,
 * -114 for the eyes and -146 + 32 for the wreath. Whoever moves the head must correct the others
 * as well.
 */
export const sets = [
  k.family('rprapunzel', [
    lock,
    goldenPlait,
    reel,
    brush,
    mirror,
    wreath,
    atTheWindow,
    unit(k.posed(heroine)),
  ]),
];
