/*
 * Paints the loading screens, the hint to turn the phone, and the pattern and post beside the
 * canvas. Small builders for clouds, water, land, trees and lettering feed one large island, which
 * a view function sets between sky and sea. That function is called twice, once wide and once
 * tall, with measures that move horizon, title and side islands. Later items cover earlier ones,
 * so the order inside each list decides what stands in front. Scattered details are placed by
 * arithmetic on their index, not at random, so the pictures come out the same on each run.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

const { at, flat, stroke, times } = k;

/** Soft cloud bank; (0, 0) is the middle of its flat foot. */
const cloudBank = (width: number, opacity = 0.95): string =>
  at(
    0,
    0,
    [
      flat(k.cloud(0, -width * 0.12, width * 0.36, width * 0.17, 9), 'milk', 'base'),
      flat(k.cloud(-width * 0.24, -width * 0.05, width * 0.24, width * 0.1, 7), 'milk', 'base'),
      flat(k.cloud(width * 0.27, -width * 0.05, width * 0.22, width * 0.09, 7), 'milk', 'base'),
      flat(k.cloud(-width * 0.06, -width * 0.15, width * 0.22, width * 0.11, 7), 'milk', 'shine'),
    ],
    { opacity },
  );

/** Short strokes of light on water. */
export const glints = (width: number, height: number, count: number): string =>
  times(count, (index) => {
    // Stepping by the golden ratio and keeping the fraction spreads the strokes evenly without a
    // visible grid. The result runs from -width / 2 up to, but not including, width / 2: index 0
    // gives -0.5 * width, index 1 about 0.118 * width.
    const x = (((index * 0.618034) % 1) - 0.5) * width;
    // The power above 1 pulls values towards 0, so strokes crowd near the top, where the water is
    // farthest away: 0.5 becomes about 0.41.
    const part = ((index * 0.7548) % 1) ** 1.3;
    // Half the length of a stroke, from 10 far away to just under 44 close by. The same part also
    // sets the thickness and the distance down, so the three agree in perspective.
    const size = 10 + part * 34;
    return at(
      x,
      part * height,
      stroke(
        k.curve([
          [-size, 0],
          [-size * 0.3, -size * 0.1],
          [size * 0.3, size * 0.05],
          [size, 0],
        ]),
        'ice',
        2 + part * 3,
        'light',
        0.55,
      ),
    );
  });

/** Ground seen from slightly above: foam, beach, cliff and meadow. */
function land(rx: number, ry: number, high: number): string {
  // One outline of the shore, widened by grow and lowered to y. Depth grows by only 0.55 of the
  // width, as the ground is seen at a slant. All layers of the land use this outline with other
  // numbers.
  const coast = (grow: number, y: number) =>
    k.blob(
      k.around(16, 0, y, rx + grow, ry + grow * 0.55).map(([x, yy], index): k.Point => {
        // The waves depend on the index alone, so each layer bulges at the same places and the
        // bands between them keep an even look. The factor stays within 0.94 and 1.06; index 0
        // gives 1.025.
        const wave = 1 + Math.sin(index * 2.3) * 0.035 + Math.cos(index * 3.7) * 0.025;
        // The height is stretched about the layer's own centre. Multiplying yy directly would also
        // stretch the drop by y and push low layers out of place.
        return [x * wave, y + (yy - y) * wave];
      }),
    );
  // From the widest and lowest to the narrowest and highest, since each layer covers the middle of
  // the one before and leaves only its rim in sight. With high = 54 the centres lie at 80, 72, 64,
  // 54, 24.3 and 0. Changing the order would bury the beach or the cliff.
  return k.art(
    flat(coast(64, high + 26), 'ice', 'base', 0.35),
    flat(coast(42, high + 18), 'milk', 'base', 0.6),
    k.body(coast(30, high + 10), 'sand', { line: 0, depth: 14 }),
    k.body(coast(4, high), 'clay', { line: 5, depth: 16 }),
    k.body(coast(4, high * 0.45), 'earth', { line: 0, depth: 10 }),
    k.body(coast(0, 0), 'grass', {
      line: 5,
      depth: 12,
      on: times(26, (index) => {
        // Different steps for x and y keep the patches from lining up. They spread over 0.95 of rx
        // and 0.9 of ry to either side of the centre.
        const [x, y] = [(((index * 0.618) % 1) - 0.5) * rx * 1.9, (((index * 0.37) % 1) - 0.5) * ry * 1.8];
        // Width cycles through four values, height through three and shade through two, so the
        // same combination returns only after twelve patches.
        return flat(
          k.ellipse(x, y, 30 + (index % 4) * 16, 10 + (index % 3) * 5),
          'grass',
          index % 2 ? 'light' : 'dark',
          0.28,
        );
      }),
    }),
  );
}

const windows = (places: [number, number][]) => places.map(([x, y]) => at(x, y, k.window(15, 22)));

/** The castle that every player dreams of building. */
const castle = k.art(
  k.shadow(0, 0, 190),
  at(-8, -54, k.tower(38, 190, { roof: 'blue', flag: 'gold', windows: 3 })),
  at(-112, -30, k.tower(30, 128, { roof: 'berry', flag: 'gold', windows: 2 })),
  at(112, -30, k.tower(30, 128, { roof: 'berry', flag: 'gold', windows: 2 })),
  k.house(
    { w: 1.1, d: 1.1, h: 84 },
    {
      surface: 'bricks',
      walls: 'cream',
      roof: 'blue',
      rise: 96,
      left: [
        at(0, 0, k.door(40, 54, 'timber', 'gold')),
        windows([
          [-38, -44],
          [38, -44],
        ]),
      ],
      right: windows([
        [-38, -44],
        [0, -44],
        [38, -44],
      ]),
    },
  ),
  at(0, 62, k.tower(22, 54, { roof: 'berry', windows: 1 })),
);

/**
 * Trees are drawn by rising y, so that a nearer one overlaps those behind it, whatever order the
 * caller lists them in. The spread copies the list first, because sort would otherwise reorder the
 * caller's array. Kind 0 is a plain tree, 1 a fir, 2 a tree with a rose crown, and any other
 * number a lime one with fruit.
 */
const grove = (places: [x: number, y: number, height: number, kind: number][]): string =>
  k.art(
    [...places]
      .sort((a, b) => a[1] - b[1])
      .map(([x, y, height, kind]) =>
        at(x, y, [
          k.shadow(0, 0, height * 0.34),
          kind === 0
            ? k.tree(height)
            : kind === 1
              ? k.fir(height)
              : kind === 2
                ? k.tree(height, height * 0.8, { crown: 'rose' })
                : k.tree(height, height * 0.8, { crown: 'lime', fruit: k.fruit(height * 0.055) }),
        ]),
      ),
  );

/**
 * The hull comes last because it hides the foot of the mast: the mast ends at y -10, while the
 * hull's upper edge there lies at about -16.
 */
const boat = k.art(
  flat(k.ellipse(0, 16, 100, 16), 'milk', 'base', 0.5),
  k.tube(
    [
      [4, -10],
      [4, -150],
    ],
    'timber',
    8,
  ),
  k.body(k.path('M10 -146C70 -120 84 -70 78 -34L10 -26Z'), 'cream', {
    on: [flat(k.rect(0, -116, 100, 16), 'red'), flat(k.rect(0, -76, 100, 16), 'red')],
  }),
  k.body(k.path('M-4 -130C-40 -96 -48 -60 -50 -34L-4 -28Z'), 'milk'),
  at(4, -150, k.flag(34, 'gold')),
  k.body(k.path('M-92 -26C-40 -12 50 -12 98 -34C92 6 66 20 40 20L-44 20C-72 18 -88 0 -92 -26Z'), 'wood', {
    on: [flat(k.rect(-100, -2, 220, 7), 'gold'), flat(k.rect(-100, 10, 220, 20), 'wood', 'dark')],
  }),
);

/** The game's name, letter by letter on an arch. */
const title = (size: number): string => {
  const name = [...'Zelvora'];
  // A letter is as wide as its widest shape plus a gap of a tenth of the size; 108 gives a gap of
  // 10.8. A letter without shapes would take up the gap alone.
  const widths = name.map(
    (letter) => k.letterShapes(letter, size).reduce((sum, shape) => Math.max(sum, shape.w), 0) + size * 0.1,
  );
  const whole = widths.reduce((sum, width) => sum + width, 0);
  // A running left edge, starting at minus half the width so that the word is centred on 0. The
  // map below moves it on letter by letter and so must run in reading order.
  let x = -whole / 2;
  const placed = name.map((letter, index) => {
    const middle = x + widths[index]! / 2;
    x += widths[index]!;
    // Position along the word, between -0.5 and 0.5, with 0 in the middle. Its square bends the
    // arch: the ends sink by up to 0.155 of the size, and the letters there lean outwards by up to
    // 7.5 degrees.
    const part = middle / whole;
    return { letter, x: middle, y: part * part * size * 0.62, turn: part * 15 };
  });
  // Draws the whole word once with the given look. Working in passes over the word, not letter by
  // letter, keeps the thick outline of one letter from covering the gold of its neighbour.
  const each = (make: (letter: string) => k.Art) =>
    placed.map((one) => at(one.x, one.y, make(one.letter), { rotate: one.turn }));
  // Three passes from wide to narrow: a dark outline pushed down as a shadow, a berry rim, then
  // the gold faces. The leaves and blossoms at both ends follow, so they lie over the lettering.
  return k.art(
    each((letter) =>
      at(
        0,
        size * 0.09,
        k.letterShapes(letter, size).map((shape) => stroke(shape, 'timber', size * 0.32, 'line')),
      ),
    ),
    each((letter) =>
      k.letterShapes(letter, size).map((shape) => stroke(shape, 'berry', size * 0.22, 'base')),
    ),
    each((letter) => k.letters(letter, size, 'gold', { line: size * 0.03, depth: size * 0.07 })),
    at(-whole * 0.5, size * 0.74, [k.leaves(3, size * 0.5, 150), k.blossom(size * 0.2, 'pink')]),
    at(whole * 0.5, size * 0.74, [k.leaves(3, size * 0.5, 150), k.blossom(size * 0.2, 'rose')]),
  );
};

/** Trodden path with soft edges. */
const path = (points: k.Point[], width = 24): string =>
  k.art(
    stroke(k.curve(points), 'clay', width + 5, 'base', 0.55),
    stroke(k.curve(points), 'sand', width, 'base'),
    stroke(k.curve(points), 'parchment', width * 0.4, 'light', 0.6),
  );

/**
 * Posts, planks and deck edges all descend to the right at nearly the same slope, about 0.57 down
 * for each step across. The deck is drawn after the posts and covers their heads.
 */
const pier = k.art(
  [0, 1, 2, 3].map((index) =>
    k.tube(
      [
        [18 + index * 30, 26 + index * 17],
        [18 + index * 30, 56 + index * 17],
      ],
      'timber',
      7,
    ),
  ),
  k.body(
    k.poly(
      [
        [-10, 10],
        [26, -10],
        [150, 62],
        [114, 82],
      ],
      3,
    ),
    'wood',
    {
      on: times(8, (index) =>
        stroke(k.line([index * 16 - 4, 16 + index * 9.2], [index * 16 + 34, -6 + index * 9.2]), 'wood', 2.4),
      ),
    },
  ),
);

/**
 * The whole island around its centre, painted from back to front. The castle hill is a group of
 * its own, moved up by 66, so the numbers inside it count from there: its steps end at 78 + 56 -
 * 66 = 68, which is where the path at (-26, 66) takes over. Moving the hill means moving that path
 * too. Houses, fountain and flowers come after the trees and may overlap them.
 */
export const home = at(0, 0, [
  land(430, 190, 54),
  path([
    [-96, 128],
    [-40, 150],
    [8, 176],
    [60, 156],
    [104, 140],
  ]),
  path([
    [8, 176],
    [70, 182],
    [160, 166],
    [236, 150],
  ]),
  at(0, -66, [
    flat(k.ellipse(0, 30, 252, 96), 'ink', 'line', 0.14),
    k.body(k.drum(230, 44, 216), 'earth', { line: 4 }),
    at(0, -44, [
      k.body(k.ellipse(0, 0, 216, 216 * k.FLAT), 'grass', { line: 4, depth: 10 }),
      path(
        [
          [-46, 22],
          [-76, 48],
          [-66, 84],
          [-30, 112],
        ],
        26,
      ),
    ]),
    at(-26, 78, [
      k.body(
        k.poly(
          [
            [-24, -6],
            [24, -6],
            [30, 56],
            [-30, 56],
          ],
          3,
        ),
        'stone',
        { line: 3 },
      ),
      times(5, (index) => stroke(k.line([-27, 6 + index * 10], [27, 6 + index * 10]), 'stone', 2.6)),
    ]),
    at(0, -62, castle),
    [
      [-178, -30, 54],
      [176, -28, 56],
      [-150, 26, 46],
      [158, 24, 44],
      [94, 56, 40],
      [-196, 0, 36],
    ].map(([x, y, size], index) =>
      at(
        x!,
        y!,
        k.bush(
          size!,
          size! * 0.7,
          index % 3 ? 'leaf' : 'grass',
          index % 2 === 0 && [at(-8, -4, k.blossom(6, 'rose')), at(9, 3, k.blossom(6, 'cream'))],
        ),
      ),
    ),
  ]),
  path([
    [-26, 66],
    [-24, 110],
    [8, 160],
  ]),
  grove([
    [-300, -70, 150, 1],
    [-360, -20, 130, 0],
    [-262, 0, 116, 3],
    [300, -66, 150, 1],
    [356, -14, 136, 2],
    [250, 8, 110, 0],
    [-206, 62, 88, 2],
    [246, 84, 84, 3],
    [-390, 40, 84, 1],
    [392, 40, 90, 0],
  ]),
  at(
    -110,
    118,
    k.house(
      { w: 0.68, d: 0.58, h: 50 },
      {
        ridge: 'u',
        surface: 'beams',
        roof: 'brick',
        rise: 46,
        left: [at(-16, 0, k.door(22, 36)), at(16, -15, k.window(16, 20, { flowers: 'pink' }))],
        right: at(0, -15, k.window(16, 20)),
      },
    ),
  ),
  at(
    122,
    122,
    k.house(
      { w: 0.56, d: 0.56, h: 44 },
      {
        surface: 'planks',
        walls: 'straw',
        roof: 'teal',
        rise: 50,
        left: k.door(20, 32),
        right: at(0, -13, k.window(15, 18)),
      },
    ),
  ),
  at(8, 148, k.basin(30, 16)),
  at(-330, 56, k.fence(6, 'right')),
  at(-250, 96, [k.ear(40), at(14, 6, k.ear(44)), at(-15, 7, k.ear(42)), at(2, 13, k.ear(40))]),
  [
    [196, 142, 'pink'],
    [214, 152, 'lemon'],
    [-196, 138, 'violet'],
    [-212, 128, 'cream'],
    [62, 190, 'rose'],
    [-60, 182, 'lemon'],
  ].map(([x, y, color]) => at(x as number, y as number, k.flower(30, k.blossom(9, color as k.ColorName)))),
  at(250, 168, pier),
  at(120, 330, boat),
]);

/**
 * A small island half as wide as size on the left and right would be wrong to assume: size is the
 * radius of the meadow, and its depth is 0.42 of that, so 130 gives 54.6. The content is placed
 * from the centre of the meadow.
 */
const isle = (size: number, content: k.Art): string => k.art(land(size, size * 0.42, 22), content);
export const palmIsle = isle(130, [at(-8, 0, k.palm(210)), at(54, 16, k.chest(76))]);
export const crystalIsle = isle(150, [at(-40, -4, k.crystals(90, 'violet', 5)), at(44, 8, k.palm(180))]);

interface View {
  width: number;
  height: number;
  horizon: number;
  /** Size of the island: phones show only the middle 660 points. */
  scale: number;
  /**
   * This y counts from the upper edge of the picture, whereas the isles below count x from the
   * middle and y from the horizon.
   */
  title: [y: number, size: number];
  isles: [art: k.Art, x: number, y: number, scale: number][];
}

/** The island on a bright morning. The lower edge stays calm for the progress bar. */
function view({ width, height, horizon, scale, title: [top, size], isles }: View): Drawing {
  const middle = width / 2;
  // Reaches 4 points below the horizon; the sea is painted over that strip, so no gap can show
  // between the two.
  const sky = k.rect(0, 0, width, horizon + 4);
  const sea = k.rect(0, horizon, width, height - horizon);
  // Sky, light and clouds come first, then distant hills whose feet the sea covers, then glints,
  // islands and title. Clouds and hills keep fixed distances from the middle, so a narrow picture
  // simply loses the outer ones: at a width of 1000 everything centred beyond 500 lies past the
  // edge. The number of glints follows the width, 132 for 2900 and 45 for 1000.
  return {
    ...k.picture(width, height, [
      downwards(sky, ['blue', 'light', 0], ['sky', 'base', 0.5], ['cream', 'base', 1]),
      k.glow(middle + 190, horizon - 150, 520, 'lemon', 0.75),
      at(middle + 190, horizon - 150, k.rays(900, 16, 'lemon', 0.2)),
      at(middle - 330, horizon - 250, cloudBank(330, 0.85)),
      at(middle + 380, horizon - 330, cloudBank(380, 0.9)),
      at(middle - 780, horizon - 120, cloudBank(420, 0.9)),
      at(middle + 860, horizon - 90, cloudBank(440, 0.9)),
      at(middle - 60, horizon - 30, cloudBank(520, 0.5)),
      at(middle - 1240, horizon - 270, cloudBank(360, 0.85)),
      at(middle + 1290, horizon - 240, cloudBank(330, 0.85)),
      [-820, -470, 520, 900, -1180, 1230].map((x, index) =>
        at(
          middle + x,
          horizon + 3,
          flat(k.domeShape(120 + index * 20, 64 + (index % 2) * 26), 'teal', 'light', 0.6),
        ),
      ),
      downwards(sea, ['sky', 'base', 0], ['water', 'base', 0.12], ['sea', 'base', 0.6], ['sea', 'dark', 1]),
      at(middle, horizon + 26, glints(width, height - horizon - 30, Math.round(width / 22))),
      at(middle, horizon + 220 * scale, home, { scale }),
      isles.map(([content, x, y, grow]) => at(middle + x, horizon + y, content, { scale: grow })),
      at(middle, top, title(size)),
    ]),
  };
}

/**
 * Laid out at 2900 by 1334 and then shrunk as a whole to a width of 2048. The height of 942
 * written there is 1334 * 2048 / 2900, rounded, and has to be changed together with these
 * measures.
 */
const panorama = view({
  width: 2900,
  height: 1334,
  horizon: 545,
  scale: 1.1,
  title: [98, 108],
  isles: [
    [palmIsle, -720, 420, 1],
    [crystalIsle, 780, 380, 1],
  ],
});
/** Scaled to the largest side that every device can show. */
const wide: Drawing = {
  width: 2048,
  height: 942,
  svg: at(0, 0, panorama.svg, { scale: 2048 / panorama.width }),
};
/**
 * At a scale of 0.74 the meadow is about 636 wide, which fits the middle 660 points apart from the
 * waves of its shore.
 */
const tall = view({
  width: 1000,
  height: 1640,
  horizon: 690,
  scale: 0.74,
  title: [300, 98],
  isles: [
    [palmIsle, -190, 520, 0.8],
    [crystalIsle, 420, 470, 0.7],
  ],
});

/**
 * The arrow is drawn once beside the tilted phone and again turned by 180 degrees about the
 * centre, so the two chase each other round it.
 */
const phone = k.icon(220, 220, [
  k.glow(0, 0, 108, 'lemon', 0.5),
  at(
    0,
    0,
    [
      k.body(k.rect(-40, -70, 80, 140, 18), 'night', { line: 5 }),
      k.body(k.rect(-31, -56, 62, 108, 7), 'water', {
        line: 3,
        on: [at(0, 52, flat(k.ellipse(0, 0, 44, 26), 'grass')), at(0, 34, k.tree(56))],
      }),
      flat(k.circle(0, 61, 4.5), 'sky'),
    ],
    { rotate: -18 },
  ),
  [0, 180].map((turn) =>
    at(
      0,
      0,
      [
        k.tube(
          k.curve([
            [-84, -34],
            [-64, -70],
            [-26, -92],
          ]),
          'gold',
          11,
          3,
        ),
        at(
          -20,
          -95,
          k.body(
            k.poly(
              [
                [-6, -18],
                [22, 2],
                [-8, 18],
              ],
              4,
            ),
            'gold',
            { line: 3 },
          ),
          { rotate: -20 },
        ),
      ],
      { rotate: turn },
    ),
  ),
]);

/** Leaves that tile without a seam, beside the canvas on a wide page. */
const pattern: Drawing = {
  ...k.picture(240, 240, [
    flat(k.rect(0, 0, 240, 240), 'pine', 'dark'),
    [
      [60, 60, -30],
      [180, 70, 130],
      [110, 160, 60],
      [200, 190, -80],
      [30, 190, 160],
    ].map(([x, y, turn]) => at(x!, y!, flat(k.petal(52, 30), 'pine', 'base', 0.7), { rotate: turn! })),
    [
      [120, 40],
      [20, 120],
      [160, 125],
      [80, 220],
    ].map(([x, y]) => flat(k.circle(x!, y!, 5), 'pine', 'light', 0.35)),
  ]),
};

/**
 * As high as the panorama before shrinking. The gold bands sit 334 apart, at 160, 494, 828 and
 * 1162.
 */
const post = k.picture(36, 1334, [
  k.gradient(
    k.rect(0, 0, 36, 1334),
    [
      { at: 0, color: k.palette.timber.base },
      { at: 0.3, color: k.palette.wood.light },
      { at: 0.55, color: k.palette.wood.base },
      { at: 1, color: k.palette.timber.dark },
    ],
    0,
  ),
  stroke(k.line([2, 0], [2, 1334]), 'timber', 4),
  stroke(k.line([34, 0], [34, 1334]), 'timber', 4),
  times(4, (index) =>
    at(18, 160 + index * 334, [
      flat(k.rect(-16, -16, 32, 32), 'gold', 'line'),
      flat(k.rect(-16, -12, 32, 24), 'gold'),
      flat(k.rect(-16, -12, 32, 6), 'gold', 'light'),
    ]),
  ),
]);

/**
 * Only the shrunken wide view is handed on; the full panorama serves as its source.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'loading_scene_images',
    files: { background: wide, background_mobile_en: tall },
  },
  { bundle: 'rotate_phone', files: { rotate_png: phone } },
  { bundle: 'browser_resources', files: { pattern_bg_png: pattern, sidebar: post } },
];
