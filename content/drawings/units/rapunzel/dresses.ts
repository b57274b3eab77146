/*
 * Draws four pieces of dressmaking and two wardrobes from the shapes of the shared kit, and hands
 * them on as the two families in `sets`. Everything is built once, while the module loads, so the
 * helpers and paints must stand above the drawings that call them. Inside a drawing the order of
 * the list is depth: what comes later covers what came before, which is why shadows and glows
 * lead. Coordinates grow to the right and downwards with the ground near 0, so anything that
 * stands up has negative heights.
 */
import * as k from '../../kit.ts';
import { lace } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Each fold starts at its place on the waist and ends `spread` times as far from the middle at the
 * hem. Half way down it has made only 0.3 of that move, so the line falls steeply first and flares
 * late. With the default spread, a fold at 14 from -56 to 0 runs through (14, -56), (17.78, -28)
 * and (26.6, 0). A place of 0 gives a straight fold, and negative places lean to the left by the
 * same rule.
 */
const folds = (paint: k.Paint, places: number[], top: number, hem: number, spread = 1.9) =>
  places.map((x) =>
    stroke(
      k.curve([
        [x, top],
        [x * (1 + (spread - 1) * 0.3), (top + hem) / 2],
        [x * spread, hem],
      ]),
      paint,
      3.4,
      'dark',
      0.75,
    ),
  );

/**
 * The origin is the pivot: the blades reach up to -0.62 of the size, and the rings sit below it.
 * Both halves have the same shape and are only turned 17 degrees either way, so they cross there,
 * and the rivet comes last to cover the crossing. Each ring is stroked twice, 8 wide and then 4.4,
 * which leaves a rim of 1.8 on both sides. For a size of 56 the tips are at -34.72 and the ring
 * centres at 13.44 before the turn.
 */
const scissors = (size: number) => [
  [-1, 1].map((side) =>
    at(
      0,
      0,
      [
        body(
          k.poly(
            [
              [-4, 4],
              [4, 4],
              [1, -size * 0.62],
              [-2, -size * 0.62],
            ],
            1.5,
          ),
          'silver',
          { line: 2.4 },
        ),
        stroke(k.ellipse(0, size * 0.24, size * 0.13, size * 0.18), 'red', 8),
        stroke(k.ellipse(0, size * 0.24, size * 0.13, size * 0.18), 'red', 4.4, 'base'),
      ],
      { rotate: side * 17 },
    ),
  ),
  flat(k.circle(0, 0, 2.6), 'iron', 'line'),
];

/**
 * The loose cloth comes before the roll, so the roll hides where the two meet. Its dots stand in
 * two rows, the upper one shifted by 10 to fall between the dots of the lower. The disc at (54,
 * -34) closes the right end of the tube, which stops at (52, -34), and has to move along with it.
 * The scissors are last because they lie on the cloth.
 */
const roll = unit(
  shadow(2, 5, 62, 24),
  // Some of it has been unrolled.
  body(path('M-40 -16C-56 -4 -58 10 -50 18C-30 28 6 22 30 26C44 26 54 16 48 4L36 -14Z'), 'pink', {
    on: [
      [-30, -10, 10, 30].map((x) => flat(k.circle(x, 14, 3.6), 'milk')),
      [-20, 0, 20].map((x) => flat(k.circle(x, 5, 3.6), 'milk')),
    ],
  }),
  tube(
    [
      [-50, -24],
      [52, -34],
    ],
    'pink',
    32,
    3.4,
  ),
  at(54, -34, [
    body(k.ellipse(0, 0, 12, 18), 'pink'),
    [8, 4.6].map((r, index) => stroke(k.ellipse(0, 0, r, r * 1.5), 'pink', 2.4, index ? 'line' : 'dark')),
    body(k.ellipse(0, 0, 3.6, 5), 'wood', { line: 2 }),
  ]),
  at(-8, 6, scissors(56), { rotate: 64 }),
);

/**
 * Sleeves, dress and folds share this one paint, so the folds are a darker tone of the very cloth
 * they lie on.
 */
const linen = k.mix('cream', 'straw', 0.2);
/**
 * The stand is drawn first and the sleeves before the dress, so that the dress covers the shoulder
 * ends of both sleeves. The coral band is 120 wide while the dress is 84 wide near its hem, and
 * the folds run on to 0 below the cloth. Both therefore belong in `on`, with the body they
 * decorate, and not beside it. The stitches on the patch go from -11 to -6 and so cross its upper
 * edge at -8.
 */
const frock = unit(
  shadow(2, 4, 48, 20),
  // It hangs on a stand of wood.
  tube(
    [
      [0, 2],
      [0, -104],
    ],
    'wood',
    9,
  ),
  [-26, 24].map((x) =>
    tube(
      [
        [0, -14],
        [x, 4],
      ],
      'wood',
      8,
    ),
  ),
  body(k.circle(0, -110, 9), 'wood', { gloss: true }),
  [-1, 1].map((side) =>
    k.taper(
      [
        [side * 12, -88],
        [side * 36, -76],
        [side * 46, -58],
      ],
      20,
      22,
      linen,
    ),
  ),
  body(
    path(
      'M-17 -96C-8 -88 8 -88 17 -96C22 -78 16 -66 18 -58C30 -42 38 -28 42 -14C20 -4 -20 -4 -42 -14C-38 -28 -30 -42 -18 -58C-16 -66 -22 -78 -17 -96Z',
    ),
    linen,
    {
      on: [folds(linen, [-10, 2, 14], -56, 0), flat(k.rect(-60, -26, 120, 6), 'coral', 'base', 0.9)],
    },
  ),
  tube(
    [
      [-19, -60],
      [0, -55],
      [19, -60],
    ],
    'coral',
    7,
    2.4,
  ),
  // Mended more than once.
  at(17, -36, [
    body(k.rect(-8, -8, 16, 16, 2), 'sky', { line: 2.4 }),
    [-4, 4].map((x) => stroke(k.line([x, -11], [x, -6]), 'ink', 2)),
  ]),
);

/** Dressmaker's figure on a turned foot; its neck is at (0, -height). */
const mannequin = (height: number, cloth: k.Paint, foot: k.Paint) => [
  k.cylinder(24, 7, foot),
  at(0, -6, k.cylinder(6, height * 0.4, foot)),
  at(0, -height, [
    body(k.ellipse(0, 14, 21, 17), cloth),
    body(path('M-9 2L-8 -18C-4 -23 4 -23 8 -18L9 2Z'), cloth, { line: 3 }),
    body(k.circle(0, -26, 7), foot, { line: 2.8, gloss: true }),
  ]),
];

/**
 * The skirt, its folds, the light streak and the puffed sleeves all take this mixture, so a change
 * here keeps them matched.
 */
const silk = k.mix('teal', 'water', 0.36);
/**
 * The figure's height and the neckline depend on each other: with 118 the neck sits at -118, two
 * units above the dress's shoulder points at -116. The folds use a spread of 2.6 because the skirt
 * is wide; the one at 14 ends at 36.4. Both ends of the sash hang from the same point, (16, -74),
 * turned by 8 and -16 degrees, and the bow follows them to hide the joint. The sleeves come last
 * and cover the corners of the neckline.
 */
const silkDress = unit(
  shadow(2, 5, 58, 24),
  mannequin(118, 'cream', 'timber'),
  body(
    path(
      'M-22 -116C-10 -104 10 -104 22 -116C28 -98 20 -84 17 -74C22 -50 30 -34 36 -22C44 -8 62 -2 66 8C48 22 14 14 -6 12C-28 12 -40 10 -46 0C-40 -16 -24 -48 -17 -74C-20 -84 -28 -98 -22 -116Z',
    ),
    silk,
    {
      gloss: true,
      on: [
        folds(silk, [-8, 4, 14], -72, 20, 2.6),
        stroke(
          k.curve([
            [-4, -70],
            [-12, -30],
            [-16, 10],
          ]),
          silk,
          7,
          'light',
          0.8,
        ),
      ],
    },
  ),
  // A sash whose ends nearly reach the ground.
  tube(
    [
      [-19, -78],
      [0, -72],
      [19, -78],
    ],
    'pink',
    10,
    2.6,
  ),
  [-8, 16].map((turn) =>
    at(16, -74, body(path('M-6 0L7 0C12 18 8 34 15 52L-4 56C-8 36 -2 20 -6 0Z'), 'pink', { line: 2.6 }), {
      rotate: -turn,
    }),
  ),
  at(16, -76, k.bow(28, 'pink')),
  [-1, 1].map((side) => at(side * 23, -112, body(k.cloud(0, 0, 13, 11, 7), silk))),
);

/**
 * A plain colour name, kept apart so that `k.shade` can derive the second tone for the middle
 * flounce and the sleeves from it.
 */
const gown = 'coral';
/**
 * The figure is lifted by 24, which puts its neck at -146, again two units above the bodice.
 * Flounces are listed from the ground up as hem, half width and height, and each hem hangs 18
 * below the top of the one beneath: the second ends at -32 while the first begins at -50. Keep
 * that overlap when changing a row, or the figure shows through. At its middle the lace drops 0.23
 * of the half width, close to the 0.225 that the curved hem reaches; for 78 that is 17.94 against
 * 17.55.
 */
const ballGown = unit(
  k.glow(0, -84, 104, 'pink', 0.4),
  shadow(0, 8, 74, 36),
  at(0, -24, mannequin(122, 'cream', 'gold')),
  // Three flounces, each with its lace.
  [
    [0, 78, 50],
    [-32, 62, 46],
    [-60, 44, 42],
  ].map(([y, wide, tall], index) => [
    body(
      path(
        `M${-wide! * 0.42} ${y! - tall!}C${-wide! * 0.8} ${y! - tall! * 0.7} ${-wide!} ${y! - tall! * 0.3} ${-wide!} ${y!}C${-wide! * 0.5} ${y! + wide! * 0.3} ${wide! * 0.5} ${y! + wide! * 0.3} ${wide!} ${y!}C${wide!} ${y! - tall! * 0.3} ${wide! * 0.8} ${y! - tall! * 0.7} ${wide! * 0.42} ${y! - tall!}Z`,
      ),
      index % 2 ? k.shade(gown, 0.24) : gown,
      { on: folds(gown, [-26, -10, 6, 22], y! - tall!, y! + 20, 2.2) },
    ),
    lace(
      [
        [-wide! * 0.98, y!],
        [-wide! * 0.5, y! + wide! * 0.18],
        [0, y! + wide! * 0.23],
        [wide! * 0.5, y! + wide! * 0.18],
        [wide! * 0.98, y!],
      ],
      9,
      'lemon',
    ),
  ]),
  body(
    path('M-24 -144C-10 -130 10 -130 24 -144C30 -124 22 -108 19 -96L-19 -96C-22 -108 -30 -124 -24 -144Z'),
    gown,
    {
      gloss: true,
      on: [-6, 6].map((x) => stroke(k.line([x, -140], [x * 0.5, -94]), 'gold', 3, 'base')),
    },
  ),
  [-1, 1].map((side) => at(side * 29, -136, body(k.cloud(0, 0, 19, 16, 8), k.shade(gown, 0.24)))),
  tube(
    [
      [-20, -98],
      [0, -92],
      [20, -98],
    ],
    'gold',
    8,
    2.6,
  ),
  [
    [-34, -44],
    [32, -48],
    [-54, -10],
    [50, -14],
    [0, 2],
  ].map(([x, y], index) => at(x!, y!, k.rose(index > 1 ? 12 : 10, 'red'))),
  at(-62, -116, k.sparkle(14, 'lemon')),
  at(66, -80, k.sparkle(15, 'milk')),
);

/**
 * Only an outline in the dark tone of the given paint, without a filling, so the wood behind it
 * stays visible and the line reads as a groove.
 */
const panel = (x: number, y: number, w: number, h: number, paint: k.Paint) =>
  stroke(k.rect(x, y, w, h, 6), paint, 3.4, 'dark');

/** Wardrobes hide nobody who stands behind them: their walls are drawn for a higher one. */
const LOW = 0.6;
/**
 * The squeeze is about the origin, so the foot of a wall stays where it is and only heights
 * shrink: a door top at -104 lands at -62.4, while widths are untouched. Round things become flat
 * ones, such as the knob of radius 3.4 that ends up about 2 high on either side. Art that is not
 * passed through here must multiply its own heights by `LOW`.
 */
const lower = (content: k.Art) => at(0, 0, content, { scale: [1, LOW] });

const chestnut = k.mix('wood', 'brick', 0.3);
/**
 * The body stands at 8 and is 112 * 0.6 = 67.2 high, so the board on top starts at 75.2; its `z`
 * repeats that sum and must change together with the body. The legs are 10 high and reach two
 * units into the body, which avoids a gap. Only the two front legs are drawn. The loose door and
 * the sleeve come after the body because they hang in front of it, and the top board after both.
 */
const oldWardrobe = unit(
  shadow({ w: 0.82, d: 0.52 }),
  [-0.32, 0.32].map((u) => k.box({ u, v: 0.14, w: 0.1, d: 0.1, h: 10 }, 'timber')),
  k.box({ w: 0.74, d: 0.42, h: 112 * LOW, z: 8 }, chestnut, {
    left: lower([
      k.planks(chestnut, 80, 120, 40),
      // One door has never closed.
      flat(k.rect(-4, -104, 32, 98), 'ink', 'line'),
      body(path('M2 -92C10 -98 20 -96 26 -90L24 -20C16 -12 8 -14 2 -20Z'), 'pink', { line: 2.6 }),
      body(k.rect(-33, -104, 31, 98, 3), chestnut, { line: 3 }),
      panel(-28, -98, 21, 38, chestnut),
      panel(-28, -52, 21, 40, chestnut),
      body(k.circle(-7, -54, 3.4), 'gold', { line: 2 }),
    ]),
    right: lower(panel(-15, -100, 30, 86, chestnut)),
  }),
  // The open door and a sleeve that wants out.
  at(...k.iso(0.34, 0.22, 8), [
    body(
      k.poly(
        [
          [0, -60],
          [-26, -42],
          [-26, 16],
          [0, -6],
        ],
        3,
      ),
      chestnut,
      {
        on: [
          stroke(
            k.poly(
              [
                [-5, -88],
                [-21, -76],
                [-21, -2],
                [-5, -14],
              ],
              3,
            ),
            chestnut,
            3,
            'dark',
          ),
        ],
      },
    ),
  ]),
  k.taper(
    [
      [-6, -30],
      [-16, -10],
      [-34, 4],
      [-30, 18],
    ],
    14,
    18,
    'pink',
  ),
  k.box({ w: 0.82, d: 0.5, h: 9, z: 8 + 112 * LOW }, k.shade(chestnut, 0.1)),
  at(-8, -96, [k.box({ w: 0.3, d: 0.22, h: 14 }, 'sand'), at(0, -16, k.bow(17, 'red'))]),
  // Moths live in it.
  [
    [-62, -62, 22],
    [54, -98, 18],
  ].map(([x, y, size]) => at(x!, y!, k.butterfly(size!, 'cloth', 'clay'))),
);

/**
 * Walls, doors and the crest share this paint, so the opened doors belong to the same piece of
 * furniture.
 */
const lacquer = k.mix('blue', 'teal', 0.34);
/**
 * Three feet are enough, as the box hides the corner behind it. The clothes share one outline
 * built around `x`: the first, at -27, has a hem from -39 to -14. Their rows mix numbers and
 * names, which TypeScript widens to a union, hence the casts. On the right wall the frame is
 * scaled by hand so that the rose beside it stays round. The doors hinge at 0.43 and 0.23, half
 * the width and depth of the box; their outlines differ because one is seen broader than the
 * other, and only the broad one carries a heart.
 */
const royalWardrobe = unit(
  shadow({ w: 0.94, d: 0.62 }),
  [
    [-0.4, 0.2],
    [0.4, 0.2],
    [0.4, -0.2],
  ].map(([u, v]) => at(...k.iso(u!, v!), body(k.circle(0, -5, 9), 'gold', { gloss: true }))),
  k.box({ w: 0.86, d: 0.46, h: 132 * LOW, z: 12 }, lacquer, {
    left: lower([
      flat(k.rect(-38, -126, 76, 118, 3), 'plum', 'line'),
      [
        [-27, 'pink'],
        [-12, 'lemon'],
        [4, 'red'],
        [20, 'mint'],
      ].map(([x, paint]) => [
        stroke(k.line([x as number, -122], [x as number, -110]), 'gold', 3, 'base'),
        body(
          path(
            `M${(x as number) - 6} -108C${(x as number) - 2} -102 ${(x as number) + 2} -102 ${(x as number) + 6} -108C${(x as number) + 9} -84 ${(x as number) + 5} -80 ${(x as number) + 13} -24L${(x as number) - 12} -24C${(x as number) - 5} -80 ${(x as number) - 9} -84 ${(x as number) - 6} -108Z`,
          ),
          paint as k.ColorName,
          { line: 2.6 },
        ),
      ]),
      [-24, 0, 22].map((x) => at(x, -10, body(k.ellipse(0, 0, 9, 6), x ? 'red' : 'gold', { line: 2.2 }))),
    ]),
    right: [
      stroke(k.rect(-17, -120 * LOW, 34, 106 * LOW, 8), 'gold', 3.4, 'base'),
      at(0, -66 * LOW, k.rose(12, 'pink')),
    ],
  }),
  // Both doors stand open.
  [
    [-0.43, -1],
    [0.43, 1],
  ].map(([u, side]) =>
    at(
      ...k.iso(u!, 0.23, 12),
      body(
        side! < 0
          ? k.poly(
              [
                [0, -78],
                [-30, -54],
                [-30, 26],
                [0, 0],
              ],
              3,
            )
          : k.poly(
              [
                [0, -78],
                [-16, -56],
                [-16, 26],
                [0, 0],
              ],
              3,
            ),
        lacquer,
        {
          on: [
            stroke(
              side! < 0
                ? k.poly(
                    [
                      [-5, -66],
                      [-25, -48],
                      [-25, 12],
                      [-5, -8],
                    ],
                    3,
                  )
                : k.poly(
                    [
                      [-4, -64],
                      [-12, -52],
                      [-12, 12],
                      [-4, -6],
                    ],
                    2,
                  ),
              'gold',
              3.4,
              'base',
            ),
            side! < 0 && at(-15, -26, k.loveHeart(7, 'pink')),
          ],
        },
      ),
    ),
  ),
  k.box({ w: 0.94, d: 0.54, h: 10, z: 12 + 132 * LOW }, 'gold'),
  at(
    0,
    -104,
    [
      body(
        path('M-52 8C-46 -18 -20 -12 -14 -30C-8 -42 8 -42 14 -30C20 -12 46 -18 52 8C24 20 -24 20 -52 8Z'),
        lacquer,
        {
          on: stroke(path('M-44 6C-36 -10 -14 -6 -8 -24'), 'gold', 3.4, 'base'),
        },
      ),
      at(0, -10, k.cabochon(9, 10, 'pink')),
      at(0, -46, k.goldStar(14)),
    ],
    { scale: 0.86 },
  ),
);

/**
 * The lists hold finished drawings, not functions, so this has to stay below all of them. The
 * names given to `k.family` and the order within each list are what the rest of the program gets
 * to see; a drawing left out here is reachable from nowhere else, since nothing above is exported.
 */
export const sets = [
  k.family('rpdress', [roll, frock, silkDress, ballGown]),
  k.family('rpdresssource', [oldWardrobe, royalWardrobe]),
];
