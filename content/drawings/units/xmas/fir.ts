/*
 * Draws a snowy fir that is dressed a little more with each level, from bare at 0 to fully lit at
 * 25. The measurements in tiers drive nearly everything: the boughs, their snow, and the helpers
 * hang and chain, which turn a row number and a share of the width into a position. Their results
 * fill the ornaments table once, while the module loads. After that, tree() picks the entries
 * whose level range fits, sorts them into layers and stacks them over pot, trunk and boughs. The
 * helpers and paints must therefore stand above the table that calls them.
 */
import * as k from '../../kit.ts';
import { ginger, icing, jingle, lacquer, mitten, mustard, pair, wool } from './parts.ts';
import { stocking } from './socks.ts';
import { engine } from './toys.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// The tree of the village. With each level everybody brings something more for it.

const needles = k.mix('pine', 'leaf', 0.32);
const silvery = k.mix('silver', 'cream', 0.4);
const azure = k.mix('blue', 'sky', 0.2);

/**
 * One bough layer. y is its lower edge, negative meaning upwards, and the tip lies at y - height.
 * The lowest layer, with y -46 and height 118, peaks at -164. The lower edge is drawn as uneven
 * scallops, and three dark chevrons suggest needles.
 */
const tier = (y: number, width: number, height: number) => {
  // Horizontal offsets are shares of this half width, so a tier can be widened without touching
  // the path.
  const w = width / 2;
  return body(
    path(
      `M0 ${y - height}C${w * 0.14} ${y - height * 0.7} ${w * 0.5} ${y - height * 0.3} ${w} ${y}C${w * 0.8} ${y + 12} ${w * 0.7} ${y - 2} ${w * 0.6} ${y + 14}C${w * 0.46} ${y + 24} ${w * 0.36} ${y + 4} ${w * 0.24} ${y + 20}C${w * 0.1} ${y + 30} ${-w * 0.02} ${y + 8} ${-w * 0.14} ${y + 22}C${-w * 0.28} ${y + 30} ${-w * 0.38} ${y + 4} ${-w * 0.52} ${y + 16}C${-w * 0.66} ${y + 20} ${-w * 0.76} ${y} ${-w} ${y}C${-w * 0.5} ${y - height * 0.3} ${-w * 0.14} ${y - height * 0.7} 0 ${y - height}Z`,
    ),
    needles,
    {
      depth: 12,
      on: [-0.5, -0.1, 0.32].map((x, index) =>
        stroke(
          path(
            `M${(x - 0.1) * w} ${y - height * 0.2 - index * 4}L${x * w} ${y - height * 0.08 - index * 4}L${(x + 0.1) * w} ${y - height * 0.2 - index * 4}`,
          ),
          needles,
          4,
          'dark',
        ),
      ),
    },
  );
};
/**
 * Lower edge, full width and height, from the bottom up. Each tip must reach above the next edge
 * or the trunk line shows a gap: the first peaks at -164 and the second starts at -114, an overlap
 * of 50. The row numbers used by hang, chain and the ornaments are indexes into this list, so
 * reordering it moves the decorations.
 */
const tiers = [
  [-46, 268, 118],
  [-114, 224, 108],
  [-180, 174, 100],
  [-242, 122, 92],
] as const;
/**
 * Snow on the outer corners, from 0.5 to 0.3 of the width. Only x is multiplied by side, which
 * mirrors the shape without changing its height.
 */
const snowOn = tiers.map(([y, width]) =>
  pair((side) =>
    body(
      path(
        `M${side * width * 0.5} ${y}C${side * width * 0.42} ${y - 14} ${side * width * 0.34} ${y - 16} ${side * width * 0.3} ${y - 20}C${side * width * 0.28} ${y - 6} ${side * width * 0.38} ${y + 2} ${side * width * 0.5} ${y}Z`,
      ),
      k.snow,
      { line: 2.6 },
    ),
  ),
);

/** Places in rows from below: how far to the side, in parts of the tier, and how high over its edge. */
const hang = (
  rows: readonly (readonly [row: number, x: number, lift?: number])[],
  make: (index: number) => k.Art,
) =>
  rows.map(([row, x, lift = 6], index) => {
    // Rows 0 to 3 exist; another number would fail here while the module loads, because undefined
    // can't be destructured.
    const [y, width] = tiers[row]!;
    // Places further out sit up to 8 higher, following the rising ends of the bough. For row 0, x
    // -0.72 and the usual lift of 6, that gives -96.48 across and -46 + 4 - 6 - 5.76 = -53.76
    // down.
    return at((x * width) / 2, y + 4 - lift + Math.abs(x) * -8, make(index));
  });
/**
 * Spreads pieces evenly over 84% of a tier and lets the middle sag along half a sine wave. With 7
 * pieces and sag 28 on row 1, the ends sit at y -140 and the middle at -112. It needs at least two
 * pieces, since the spacing divides by count - 1.
 */
const chain = (row: number, make: (part: number) => k.Art, count = 9, sag = 22) => {
  const [y, width] = tiers[row]!;
  return k.times(count, (index) => {
    const part = index / (count - 1);
    return at((part - 0.5) * width * 0.84, y - 26 + Math.sin(part * Math.PI) * sag, make(index));
  });
};
const bauble = (r: number, paint: k.Paint) => [
  body(k.circle(0, 0, r), paint, { gloss: true, line: 3 }),
  body(k.rect(-r * 0.3, -r * 1.3, r * 0.6, r * 0.36, 2), 'gold', { line: 2.2 }),
];
/**
 * Each straw runs right through the centre, so four of them at steps of 45 degrees make eight
 * points.
 */
const strawStar = (r: number) =>
  k.times(4, (index) =>
    at(0, 0, [tube(k.line([0, -r], [0, r]), 'straw', r * 0.2, 2.4)], { rotate: index * 45 }),
  );
/**
 * Shared by the cones of levels 2 to 4 and the azure baubles of levels 9 to 14. The ranges must
 * stay apart, or both would hang on the same spots.
 */
const first = [
  [0, -0.72],
  [0, 0.34],
  [1, -0.12],
  [2, 0.5],
] as const;
const second = [
  [0, -0.2],
  [0, 0.76],
  [1, 0.52],
  [2, -0.44],
] as const;
const third = [
  [0, 0.08, 30],
  [1, -0.64],
  [2, 0.04],
  [3, -0.1],
] as const;

type Layer = 'behind' | 'tree' | 'top' | 'before';
/** With which level an ornament comes, up to which it stays, and what it lies before. */
const ornaments: readonly (readonly [from: number, layer: Layer, art: k.Art, to?: number])[] = [
  [1, 'top', at(0, -340, strawStar(34)), 23],
  [
    2,
    'tree',
    hang(first, () =>
      body(path('M0 -34C26 -22 28 14 0 40C-28 14 -26 -22 0 -34Z'), 'umber', {
        on: at(0, 40, k.scales('umber', 70, 80, 15)),
      }),
    ),
    4,
  ],
  [3, 'tree', hang(second, () => k.fruit(29, 'red')), 6],
  [
    4,
    'tree',
    chain(
      1,
      () => body(path('M0 -14C15 -12 15 12 0 17C-15 12 -15 -12 0 -14Z'), 'gold', { line: 2.8, gloss: true }),
      7,
      28,
    ),
    5,
  ],
  [
    5,
    'tree',
    [0, 2].map((row) =>
      chain(
        row,
        (index) => {
          // The same ring is stroked twice, 9 wide and then 5 wide in the base tone, so the wider
          // one remains as a rim.
          const paint = [lacquer, mustard, azure][index % 3]!;
          return [
            stroke(k.ellipse(0, 0, 21, 15), paint, 9),
            stroke(k.ellipse(0, 0, 21, 15), paint, 5, 'base'),
          ];
        },
        row ? 7 : 11,
        30,
      ),
    ),
    7,
  ],
  [
    6,
    'tree',
    hang(
      [
        [0, -0.9, 16],
        [0, 0.9, 16],
        [1, -0.9, 16],
        [1, 0.9, 16],
        [2, -0.88, 16],
        [2, 0.88, 16],
      ],
      () => k.bow(54, lacquer),
    ),
    12,
  ],
  [
    7,
    'tree',
    hang(
      [
        [0, -0.46, -6],
        [0, 0.56, -6],
        [1, 0.16, -6],
        [2, -0.3, -6],
      ],
      (index) =>
        k.candyCane(
          [
            [0, 30],
            [0, -16],
            [4, -30],
            [17, -36],
            [30, -26],
          ].map(([x, y]): k.Point => [index % 2 ? -x! : x!, y!]),
          14,
        ),
    ),
    9,
  ],
  [
    8,
    'tree',
    hang(
      [
        [3, 0.6, -8],
        [3, -0.6, -8],
        [1, -0.5, 34],
        [0, 0, -8],
      ],
      () => jingle(22),
    ),
    10,
  ],
  [9, 'tree', hang(first, () => bauble(25, azure)), 14],
  [10, 'tree', hang(second, () => bauble(25, 'red')), 17],
  [11, 'tree', hang(third, () => bauble(24, 'gold'))],
  [
    12,
    'tree',
    hang(
      [
        [0, -0.46, 42],
        [1, 0.2, 40],
        [2, -0.14, 42],
      ],
      () => [
        body(k.heart(0, 0, 38), ginger),
        icing('M0 25C-22 10 -28 0 -26 -11C-23 -26 -8 -26 0 -15C8 -26 23 -26 26 -11C28 0 22 10 0 25', 4),
      ],
    ),
    14,
  ],
  [
    13,
    'tree',
    hang(
      [
        [0, -0.98, 26],
        [0, 0.98, 26],
        [1, -0.97, 26],
        [1, 0.97, 26],
        [2, -0.96, 26],
        [2, 0.96, 26],
      ],
      () => k.candle(40, 'cream', 'gold'),
    ),
    20,
  ],
  [
    14,
    'tree',
    [1, 3].map((row) => chain(row, () => flat(k.star(0, 0, 13, 6, 0.4), silvery, 'light'), 13 - row * 2, 34)),
    17,
  ],
  [
    15,
    'tree',
    hang(
      [
        [0, -0.5, -26],
        [0, 0.48, -26],
      ],
      (index) => at(0, 30, mitten(62, [wool, mustard][index]!, 'cream')),
    ),
    17,
  ],
  [
    16,
    'before',
    at(-108, 34, [
      k.cylinder(36, 40, lacquer, {
        lid: 'cream',
        on: k.times(7, (index) =>
          stroke(
            k.line([(index - 3.5) * 13, 20], [(index - 3) * 13, -44], [(index - 2.5) * 13, 20]),
            'gold',
            3,
            'base',
          ),
        ),
      }),
      [-26, 24].map((turn) =>
        at(turn * 0.4, -48, tube(k.line([0, 0], [0, -38]), 'wood', 7, 2.4), { rotate: turn }),
      ),
    ]),
    22,
  ],
  [
    17,
    'tree',
    [0, 2].map((row) => {
      const [y, width] = tiers[row]!;
      return k.lights(
        [-width * 0.46, y - 34],
        [width * 0.46, y - 34],
        ['red', 'lemon', 'sky', 'lime', 'pink'],
        10 - row * 2,
      );
    }),
  ],
  [
    18,
    'tree',
    [
      at(-128, -128, k.bird(56, 'red', 'cream')),
      at(118, -176, at(0, 0, k.bird(52, 'sky', 'cream'), { flip: true })),
    ],
  ],
  [19, 'before', at(90, 44, engine(98))],
  [
    20,
    'tree',
    hang(
      [
        [0, -0.5, 6],
        [0, 0.46, 6],
      ],
      (index) => at(0, -8, stocking(66, index ? mustard : wool)),
    ),
    22,
  ],
  [
    21,
    'tree',
    [0, 1, 2].map((row) => {
      // The inner end is 10 lower than the outer one, to follow the dip of the scalloped edge.
      const [y, width] = tiers[row]!;
      return pair((side) =>
        k.icicles([side * width * 0.5, y + 4], [side * width * 0.2, y + 14], 4, 34, 'rose'),
      );
    }),
    23,
  ],
  [
    22,
    'tree',
    hang(
      [
        [1, -0.44, 22],
        [1, 0.44, 22],
      ],
      () => [
        k.wings(46, 'cream'),
        at(0, -12, [k.gown([-2, 8], [42, 25], 'sky'), at(0, -14, k.head(17, { hair: 'honey' }))]),
        stroke(k.ellipse(0, -50, 13, 5), 'gold', 5),
      ],
    ),
  ],
  [
    23,
    'before',
    [
      at(-30, 58, k.gift(0.46, azure, 'cream')),
      at(-74, 62, k.gift(0.36, mustard, lacquer)),
      at(20, 70, k.gift(0.36, 'violet', 'lemon')),
      at(-34, 86, k.gift(0.28, 'pink', 'cream')),
    ],
  ],
  [
    24,
    'top',
    at(0, -344, [k.glow(0, 0, 80, 'sky', 0.6), body(k.star(0, 0, 46), silvery, { gloss: true })]),
    24,
  ],
  [25, 'top', at(0, -350, [k.glow(0, 0, 120, 'lemon', 0.9), k.rays(110, 12, 'lemon', 0.6), k.goldStar(58)])],
];

/**
 * Also the end of any ornament without its own last level, and the divisor for the tree's growth.
 */
const LAST = 25;

/** The tree on its level; 0 is bare. */
function tree(level: number) {
  // Both ends of the range count, and table order is kept within a layer. At level 24 the top
  // holds just the silvery star: the straw one ended at 23 and the gold one starts at 25.
  const layer = (name: Layer) =>
    ornaments
      .filter(([from, where, , to = LAST]) => where === name && level >= from && level <= to)
      .map(([, , art]) => art);
  // Grows evenly from 0.58 at level 0 to 0.78 at 25. Later arguments cover earlier ones, so the
  // boughs hide the top of the trunk and the ornaments lie over the snow.
  return k.scaled(
    0.58 + (0.2 * level) / LAST,
    unit(
      level === LAST && k.glow(0, -300, 230, 'gold', 0.35),
      shadow(4, 8, 124, 56),
      layer('behind'),
      at(0, 0, [
        k.cylinder(44, 32, lacquer, { lid: 'earth', on: flat(k.rect(-60, -14, 120, 10), 'gold') }),
        tube(k.line([0, -26], [0, -60]), 'timber', 24),
      ]),
      tiers.map(([y, width, height]) => tier(y, width, height)),
      snowOn,
      layer('tree'),
      layer('top'),
      layer('before'),
    ),
  );
}

/**
 * The index in the list is the level, hence one drawing more than LAST.
 */
export const sets = [
  k.family(
    'xmbattlepass',
    Array.from({ length: LAST + 1 }, (_, level) => tree(level)),
  ),
];
