/*
 * Draws the ornaments of dragonia: trees, rocks, things on slopes, things in the sea, and those
 * that move. Each is a list of layers painted from back to front and handed to the local ornament
 * function, which builds the drawing and passes its svg through atItsHour. The ground is at y 0
 * and heights are negative. The still groups are merged into sets at the end, while living is
 * exported by itself. Helpers and colours are constants used during loading, so they have to stand
 * above the first group that calls them.
 */
import { atItsHour } from '../hours.ts';
import * as k from '../kit.ts';
import { basalt, carvedHead, charred, column, crack, ember, fireBowl } from '../units/dragonia/parts.ts';
import { ornament as anyOrnament, ornamentSets } from './ornament.ts';

/**
 * These two frame what stands in water. Surf is painted first, where ornaments on land mostly have
 * a shadow; lap comes after the rock or hull and covers its foot, so that it seems to stand in the
 * sea and not on it.
 */
const { at, lap, surf } = k;

/**
 * Takes the place of the imported function of the same name, which is why that one is renamed on
 * import. Ornaments built through this one cannot miss the step for dragonia; calling anyOrnament
 * directly would leave it out.
 */
const ornament = (...content: k.Art[]) => {
  const drawing = anyOrnament(...content);
  // Returns a copy in which the svg alone is replaced. The size and whatever else the drawing
  // carries pass through unchanged, and the object made by anyOrnament is not altered.
  return { ...drawing, svg: atItsHour(drawing.svg, 'dragonia') };
};

/**
 * Colours the tufts at the foot of many ornaments and also the growth on top of the rocks in the
 * sea, which ties the groups together. A change here shows in nearly every group.
 */
const dryGrass = k.mix('straw', 'honey', 0.4);
/**
 * Shared by the cushions and by the heads of the thistles.
 */
const heather = k.mix('berry', 'lilac', 0.35);
/**
 * Used by pad alone, and so by the crown of the cedar.
 */
const needles = k.mix('pine', 'teal', 0.3);
/**
 * The crown of the maple and the leaves lying below it use the same mix, so the fallen leaves
 * match the tree.
 */
const maple = k.mix('red', 'berry', 0.3);

/** Cushion of heather in bloom. */
const cushion = (width: number) =>
  k.bush(
    width,
    width * 0.6,
    heather,
    [
      [-0.26, -0.22],
      [0.06, -0.4],
      [0.28, -0.2],
      [-0.04, -0.14],
    ].map(([x, y]) => k.flat(k.circle(x! * width, y! * width, 3), 'rose', 'light')),
  );

/** Flat cloud of needles at the end of a branch. */
const pad = (x: number, y: number, rx: number) => at(x, y, k.foliage(rx, rx * 0.42, needles));

/**
 * The fallen maple leaves take their angle from their place, three degrees for each unit of x:
 * -132, -54 and 108, so they lie in different directions without a table of angles. In the cedar,
 * trunk and branches come first and the pads of needles afterwards, to cover the bare ends. The
 * branches end at (-46, -72) and (52, -94), and the pads are centred on (-48, -78) and (52, -100).
 * Whoever bends a branch has to move its pad too, or the tip will stick out.
 */
const trees = {
  drmaple: ornament(
    k.shadow(8, 4, 52),
    k.tree(164, 134, { crown: maple, bark: charred }),
    [
      [-44, 8],
      [-18, 16],
      [36, 12],
    ].map(([x, y]) => at(x!, y!, k.leaf(14, 9, maple), { rotate: x! * 3 })),
    at(30, 6, k.grass(20, dryGrass)),
  ),
  /** Bent by the wind, its needles in flat clouds. */
  drcedar: ornament(
    k.shadow(14, 4, 56),
    k.tube(
      [
        [-8, 2],
        [-16, -36],
        [8, -70],
        [0, -108],
        [22, -140],
      ],
      charred,
      15,
    ),
    k.tube(
      [
        [-8, -46],
        [-34, -62],
        [-46, -72],
      ],
      charred,
      8,
    ),
    k.tube(
      [
        [6, -74],
        [40, -86],
        [52, -94],
      ],
      charred,
      8,
    ),
    pad(-48, -78, 36),
    pad(52, -100, 40),
    pad(-14, -122, 36),
    pad(24, -150, 46),
    at(-34, 8, k.stone(26, 18, basalt)),
  ),
};

/**
 * The columns of drspires are given as ground coordinates and a height, the stones of drcairn as
 * screen coordinates with width and height. The cairn is listed from the bottom up, so each stone
 * overlaps the one beneath, and its colours alternate, starting with slate. The plinth of the
 * statue has its second box at z 18, exactly the height of the first. The steps are 0.15 wide and
 * 0.15 apart, so they touch; their heights fall from 46 to 8.4 by 9.4 each, and a sixth step would
 * come out at -1.
 */
const rocks = {
  drspires: ornament(
    k.shadow(6, 4, 66),
    [
      [-0.16, -0.16, 118],
      [-0.34, 0.02, 76],
      [0.04, -0.32, 92],
      [0.02, 0.02, 58],
      [-0.18, 0.2, 34],
      [0.22, -0.14, 40],
    ].map(([u, v, height]) => column(u!, v!, 0.11, height!)),
    at(34, 16, cushion(30)),
  ),
  drcairn: ornament(
    k.shadow(4, 2, 44),
    [
      [0, 2, 74, 34],
      [2, -24, 58, 28],
      [-3, -46, 46, 24],
      [3, -64, 34, 18],
      [0, -78, 20, 13],
    ].map(([x, y, w, h], index) => at(x!, y!, k.stone(w, h, index % 2 ? basalt : 'slate'))),
    at(-36, 8, k.grass(20, dryGrass)),
  ),
  /** The ribs of something that was larger than any dragon of today. */
  drribs: ornament(
    k.shadow(0, 6, 86, 30),
    [0, 1, 2, 3].map((index) => {
      // Sets the four pairs of ribs in a row along one ground axis, at -0.42, -0.16, 0.1 and 0.36,
      // and turns each place into screen coordinates. The later pairs are painted over the earlier
      // ones.
      const [x, y] = k.iso(-0.42 + index * 0.26, -0.1);
      // The middle pairs are the tallest, which gives the rib cage its arched back. The list needs
      // one height for each index: a fifth pair without its own entry would get undefined, and its
      // coordinates would become NaN.
      const height = [66, 88, 84, 58][index]!;
      // Both ribs end in the same point, (2, -height), and so close at the top. The bends are
      // fractions of the height, which keeps the shape alike at any size: at 88 the left rib
      // passes y -44 and about -81 before it reaches -88. The feet stand at y 14 and -6, so one
      // side appears nearer than the other.
      return at(x, y, [
        k.tube(
          [
            [-34, 14],
            [-44, -height * 0.5],
            [-22, -height * 0.92],
            [2, -height],
          ],
          'cloth',
          9,
        ),
        k.tube(
          [
            [34, -6],
            [40, -height * 0.56],
            [22, -height * 0.94],
            [2, -height],
          ],
          'cloth',
          9,
        ),
      ]);
    }),
    at(-64, 16, k.grass(22, dryGrass)),
    at(50, 26, cushion(34)),
  ),
  /** Watches over a path. */
  drstatue: ornament(
    k.shadow({ w: 0.56, d: 0.56 }),
    k.box({ w: 0.56, d: 0.56, h: 18 }, 'slate'),
    k.box({ w: 0.42, d: 0.42, h: 20, z: 18 }, basalt, {
      left: at(0, -10, k.flat(k.circle(0, 0, 5), ember)),
    }),
    at(8, -40, carvedHead(62, 'slate', { horn: 'stone', eye: 'flame', fin: basalt })),
    at(-46, 12, k.grass(20, dryGrass)),
  ),
  drsteps: ornament(
    [0, 1, 2, 3, 4].map((step) =>
      k.box({ u: -0.44 + step * 0.15, w: 0.15, d: 0.66, h: 46 - step * 9.4 }, k.mix('slate', 'rose', 0.25), {
        line: 2.8,
        round: 2,
      }),
    ),
    [-1, 1].map((side) => at(...k.iso(-0.1, side * 0.4), k.grass(18, dryGrass))),
  ),
};

/** Small things on slopes. */
const slopes = {
  drheather: ornament(k.shadow(2, 16, 52, 20), at(-24, 14, cushion(54)), at(18, 20, cushion(62))),
  drembers: ornament(
    k.glow(0, 6, 60, 'flame', 0.4, 34),
    k.shadow(0, 16, 52, 20),
    at(
      -20,
      14,
      k.stone(
        52,
        38,
        charred,
        crack(
          [
            [-24, -8],
            [-8, -18],
            [4, -8],
            [16, -26],
          ],
          4,
        ),
      ),
    ),
    at(
      22,
      20,
      k.stone(
        38,
        27,
        charred,
        crack(
          [
            [-14, -16],
            [0, -8],
            [14, -14],
          ],
          3.4,
        ),
      ),
    ),
    at(48, 24, k.stone(18, 12, charred)),
  ),
  drthistles: ornament(
    k.shadow(0, 18, 44, 16, 0.25),
    [
      [-26, 14, 48],
      [0, 20, 60],
      [26, 18, 42],
    ].map(([x, y, height]) =>
      at(
        x!,
        y!,
        k.flower(height!, [
          at(0, -4, k.leaves(7, 18, 120, heather)),
          k.body(k.ellipse(0, 2, 9, 8), 'moss', { line: 2.6 }),
        ]),
      ),
    ),
    [-40, -12, 14, 40].map((x) => at(x, 23, k.grass(16, dryGrass))),
  ),
  drgrass: ornament(
    k.shadow(0, 18, 46, 16, 0.25),
    [
      [-30, 14, 30],
      [-4, 10, 36],
      [22, 16, 32],
      [-14, 22, 26],
      [38, 22, 22],
    ].map(([x, y, size]) => at(x!, y!, k.grass(size, dryGrass))),
  ),
};

/**
 * The order of layers matters in each of these: surf, then rock, then lap over its foot. A lap
 * belongs to a certain rock and has to move with it; in the arch the crags stand at (-52, 4) and
 * (46, 22), their laps at (-50, 7) and (47, 25). The arch paints its lintel after both crags, to
 * hide where they meet it. The columns of drseaspires repeat the ground plan of drspires with
 * smaller heights and share a single lap. In drlavarocks the rock lower on the screen is painted
 * second, so it stands in front.
 */
const inSea = {
  /** A gate of rock that the sea has made. */
  drseaarch: ornament(
    surf(0, 18, 104, 40),
    at(-52, 4, k.crag(56, 96, basalt, 0.16)),
    at(46, 22, k.crag(60, 100, basalt, -0.16)),
    k.body(
      k.poly(
        [
          [-84, -76],
          [-74, -106],
          [-24, -122],
          [36, -110],
          [80, -84],
          [76, -52],
          [40, -70],
          [-4, -86],
          [-44, -66],
        ],
        10,
      ),
      basalt,
      {
        on: [
          k.flat(k.cloud(-20, -118, 60, 16, 9), dryGrass),
          k.stroke(k.line([20, -60], [28, -92], [50, -104]), basalt, 3, 'line', 0.5),
        ],
      },
    ),
    lap(-50, 7, 30, 9),
    lap(47, 25, 33, 10),
  ),
  drseaspires: ornament(
    surf(0, 12, 66),
    [
      [-0.16, -0.16, 96],
      [-0.34, 0.02, 60],
      [0.04, -0.32, 74],
      [0.02, 0.02, 44],
      [-0.18, 0.2, 24],
      [0.22, -0.14, 28],
    ].map(([u, v, height]) => column(u!, v!, 0.11, height!)),
    lap(0, 14, 56, 12),
  ),
  drlavarocks: ornament(
    surf(0, 12, 64),
    k.glow(0, 0, 70, 'flame', 0.35, 44),
    at(
      22,
      4,
      k.crag(
        50,
        56,
        charred,
        -0.2,
        crack(
          [
            [-8, 4],
            [4, -20],
            [-4, -40],
          ],
          4,
        ),
      ),
    ),
    at(
      -20,
      14,
      k.crag(
        60,
        76,
        charred,
        0.2,
        crack(
          [
            [-14, 4],
            [2, -24],
            [-8, -44],
            [2, -70],
          ],
          5,
        ),
      ),
    ),
    lap(-20, 16, 32, 10),
    lap(26, 8, 27, 8),
  ),
};

/** A line in the rock through which it glows. */
const seam = (width: number, ...points: k.Point[]) => [
  k.stroke(k.curve(points), charred, width + 7),
  k.stroke(k.curve(points), 'flame', width),
  k.stroke(k.curve(points), 'lemon', width * 0.4, 'light'),
];

/**
 * A horn and a shoulder of rock for one side of the mountain. The offsets are multiplied by side,
 * which puts the horns at x -66 and 66 and the rocks at -176 and 176, and the art itself is
 * flipped for -1, so both sides mirror each other. The mountain paints both before its body, which
 * covers the inner part of the rocks and the roots of the horns. Called after the body, they would
 * lie on top of it instead.
 */
const cheek = (side: 1 | -1) => [
  at(side * 66, -236, k.dragonHorn(104, k.shade(basalt, 0.16), 0.42), { rotate: side * 20, flip: side < 0 }),
  at(
    side * 176,
    -6,
    at(0, 0, k.crag(84, 96, k.shade(basalt, -0.08), 0.3, k.flat(k.cloud(-8, -88, 34, 14, 8), dryGrass)), {
      flip: side < 0,
    }),
  ),
];

/** In the sea lies a mountain: a dragon that has slept for so long that it has turned to stone. */
const mountain = [
  surf(0, 12, 224, 74),
  k.glow(0, -270, 150, 'flame', 0.7),
  k.smoking(
    [
      [0, -300, 34],
      [26, -326, 40],
      [-14, -344, 34],
    ].map(([x, y, r]) => k.flat(k.cloud(x!, y!, r!, r! * 0.72, 8, 0.4), 'slate', 'light', 0.6)),
    [0, -296],
  ),
  cheek(-1),
  cheek(1),
  k.body(
    k.path(
      'M-206 4C-150 -40 -126 -120 -104 -190C-96 -222 -84 -246 -66 -262L66 -262C84 -246 96 -222 104 -190C126 -120 150 -40 206 4C140 62 -140 62 -206 4Z',
    ),
    basalt,
    {
      depth: 26,
      line: 4,
      on: [
        k.flat(k.path('M-66 -262C-100 -160 -60 -60 -90 60L-230 60L-230 -262Z'), basalt, 'light', 0.22),
        k.flat(k.path('M70 -262C120 -160 70 -60 120 60L230 60L230 -262Z'), basalt, 'dark', 0.4),
        [-150, -112, 118, 154].map((x, index) =>
          k.stroke(k.line([x, 40], [x * 0.86, -40 - index * 8], [x * 0.8, -90]), basalt, 5, 'dark', 0.6),
        ),
        // What flows out of its mouth.
        k.flat(k.path('M-16 -84C-20 -30 -36 10 -52 70L56 70C40 20 20 -10 16 -84Z'), 'flame'),
        k.flat(k.path('M-6 -84C-8 -30 -16 10 -24 70L22 70C16 20 8 -10 6 -84Z'), 'honey', 'light'),
      ],
    },
  ),
  k.body(k.ellipse(0, -262, 68, 24), charred, {
    line: 4,
    on: [k.flat(k.ellipse(0, -256, 56, 17), 'flame'), k.flat(k.ellipse(0, -252, 34, 9), 'lemon')],
  }),
  k.moving('light', k.glow(0, -262, 90, 'honey', 0.55, 50), [0, -262]),
  // Its face, fast asleep.
  k.body(k.ellipse(0, -112, 88, 40), k.shade(basalt, 0.06), { line: 3.4 }),
  [-1, 1].map((side) => [
    seam(7, [side * 82, -176], [side * 64, -160], [side * 44, -158], [side * 28, -168]),
    k.body(
      k.path(
        `M${side * 98} -204C${side * 70} -216 ${side * 36} -208 ${side * 18} -184C${side * 36} -192 ${side * 66} -196 ${side * 98} -184Z`,
      ),
      k.shade(basalt, 0.12),
      { line: 3.4 },
    ),
    k.body(k.ellipse(side * 26, -130, 13, 10), charred, {
      line: 3,
      on: k.flat(k.ellipse(side * 26, -127, 8, 6), 'flame'),
    }),
  ]),
  seam(7, [-84, -92], [-50, -76], [-20, -82], [0, -88], [20, -82], [50, -76], [84, -92]),
  [-54, 54].map((x) =>
    at(
      x,
      -80,
      k.body(
        k.poly(
          [
            [-10, 0],
            [10, 0],
            [0, 24],
          ],
          2,
        ),
        'cloth',
        { line: 3 },
      ),
    ),
  ),
  // And its paws.
  [-1, 1].map((side) =>
    at(
      side * 118,
      34,
      [-1, 0, 1].map((toe) => at(toe * 28, Math.abs(toe) * -5, k.stone(44, 40, k.shade(basalt, 0.06)))),
    ),
  ),
  at(-186, 8, cushion(48)),
  at(184, 10, cushion(40)),
  lap(0, 6, 204, 48),
  // Where the lava runs into the water it steams.
  [
    [-40, 58, 26],
    [-6, 64, 32],
    [34, 58, 26],
    [8, 40, 22],
  ].map(([x, y, r]) => k.flat(k.cloud(x!, y!, r!, r! * 0.6, 8, 0.4), 'milk', 'light', 0.75)),
];

/**
 * Drawn from its upper corner at the mast, so the caller decides where it hangs. On the ship it is
 * moved up to y -154, and being 28 high at the mast, it reaches down to -126, just past the top at
 * -128. The point given with the moving flag, (0, -140), is the middle of that edge; if the cloth
 * is shifted, this point must be shifted as well, or the flag will no longer turn where it is
 * fastened.
 */
const cloth = (paint: k.Paint) =>
  k.body(k.path('M0 0C10 6 22 -4 34 2L30 14L36 26C24 32 12 22 0 28Z'), paint, { line: 2.8 });

/** Ornaments that move; their rigs are made of them. */
export const living = {
  drvolcano: ornament(mountain),
  drbrazier: ornament(
    k.shadow(4, 2, 40),
    k.cylinder(24, 12, 'slate'),
    at(0, -12, k.cylinder(14, 44, basalt)),
    at(0, -54, fireBowl(26, 20, 'flame', 'copper')),
    at(-28, 8, k.grass(18, dryGrass)),
  ),
  drflags: ornament(
    k.shadow(0, 4, 56, 20, 0.25),
    [-44, 44].map((x) => [
      k.tube(
        [
          [x, 8],
          [x, -120],
        ],
        charred,
        7,
      ),
      k.body(k.circle(x, -124, 6), 'gold', { line: 2.6 }),
    ]),
    k.stroke(
      k.curve([
        [-44, -112],
        [0, -92],
        [44, -112],
      ]),
      charred,
      3,
    ),
    [
      [-34, -107, 'red'],
      [-14, -97, 'lemon'],
      [7, -95, 'teal'],
      [27, -104, 'flame'],
    ].map(([x, y, paint]) =>
      k.moving(
        'flag',
        at(
          x as number,
          y as number,
          k.body(
            k.poly(
              [
                [-8, 0],
                [9, 0],
                [9, 26],
                [0, 20],
                [-8, 26],
              ],
              1.5,
            ),
            paint as k.ColorName,
            { line: 2.6 },
          ),
        ),
        [x as number, y as number],
      ),
    ),
    [-44, 44].map((x) => at(x, 12, k.stone(24, 16, basalt))),
  ),
  /** Hot water in a ring of stones. */
  drgeyser: ornament(
    k.shadow(0, 6, 66),
    k.body(k.ellipse(0, 2, 62, 34), k.mix('slate', 'rose', 0.3)),
    k.body(k.ellipse(0, 0, 46, 24), k.mix('teal', 'mint', 0.5), {
      on: k.flat(k.ellipse(-6, -4, 30, 12), 'mint', 'light'),
    }),
    k.hiding(
      'jet',
      [
        k.body(k.path('M-12 0C-10 -40 -14 -70 -24 -96C-4 -110 8 -112 24 -94C14 -70 10 -40 12 0Z'), 'ice', {
          line: 2.6,
        }),
        k.body(k.cloud(0, -100, 34, 20, 8), 'ice', { line: 2.6 }),
      ],
      [0, 0],
    ),
    k.smoking(
      [
        [-8, -26, 18],
        [10, -44, 22],
      ].map(([x, y, r]) => k.flat(k.cloud(x!, y!, r!, r! * 0.7, 8, 0.4), 'milk', 'light', 0.6)),
      [0, -10],
    ),
    k.ring(9, 56, (index) => k.stone(24 + ((index * 5) % 8), 17, index % 2 ? basalt : 'slate')),
  ),
  /** A ship of the dragon riders at anchor. */
  drlongship: ornament(
    surf(0, 30, 118, 34),
    k.moving(
      'ship',
      [
        k.tube(
          [
            [0, 8],
            [0, -128],
          ],
          'timber',
          9,
        ),
        k.moving(
          'sail',
          k.body(
            k.path(
              'M-56 -118C-20 -108 20 -108 56 -118C70 -86 70 -60 58 -34C20 -22 -20 -22 -58 -34C-46 -60 -46 -86 -56 -118Z',
            ),
            'cream',
            {
              on: [-44, -6, 32].map((x) => k.flat(k.rect(x, -130, 18, 120), 'red', 'base', 0.85)),
            },
          ),
          [0, -118],
        ),
        k.tube(
          [
            [-62, -120],
            [62, -120],
          ],
          'timber',
          7,
        ),
        k.moving('flag', at(0, -128, at(0, -26, cloth('flame'))), [0, -140]),
        at(-104, 2, carvedHead(46, 'copper', { fin: 'red' })),
        k.tube(
          [
            [100, 10],
            [122, -18],
            [116, -48],
            [100, -46],
          ],
          'copper',
          9,
        ),
        k.body(k.path('M-122 -8C-80 10 80 10 116 -8C108 30 70 46 0 46C-70 46 -108 30 -122 -8Z'), 'wood', {
          on: [
            k.stroke(
              k.curve([
                [-120, 14],
                [0, 28],
                [114, 14],
              ]),
              'wood',
              3,
              'line',
              0.7,
            ),
            k.stroke(
              k.curve([
                [-110, 28],
                [0, 40],
                [104, 28],
              ]),
              'wood',
              3,
              'line',
              0.7,
            ),
          ],
        }),
        [-78, -39, 0, 39, 78].map((x, index) =>
          at(
            x,
            6 + (1 - (x / 90) ** 2) * 6,
            k.shield(30, (['red', 'teal', 'gold'] as const)[index % 3]!, 'silver', undefined, true),
          ),
        ),
      ],
      [0, 30],
    ),
    lap(0, 34, 104, 16),
  ),
};

/**
 * Gathers the still groups in one record under their own keys. Should two groups use the same key,
 * the later one would win without a warning, so names must be unique across all four. A new group
 * has no effect until it is spread in here. The moving ornaments are left out on purpose of this
 * call and reach their users through the export of living.
 */
export const sets = ornamentSets({ ...trees, ...rocks, ...slopes, ...inSea }, 'dragonia');
