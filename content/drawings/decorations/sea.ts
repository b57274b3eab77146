/*
 * Draws the decorations found in and on the water, from rocks and lily pads to a pier and a wreck,
 * and hands them out as ornament sets. Small builders make one plant, branch or plank each around
 * its own origin, with negative y pointing up, and `at` then moves, turns or fades the piece into
 * place. The finished pieces are listed back to front inside `ornament`, because what comes later
 * is painted over what came before. Everything is worked out once, while the module loads, and no
 * state changes afterwards.
 */
import * as k from '../kit.ts';
import { ornament, ornamentSets } from './ornament.ts';

/**
 * Read from the kit at load time, so the kit must have finished loading before this module runs.
 * Where both appear, `surf` goes in before the thing standing in the water and `lap` after it,
 * across its foot.
 */
const { at, lap, surf } = k;

/** Seen through the water: paler, and without a hard line. */
const sunk = (content: k.Art) => at(0, 0, content, { opacity: 0.62 });

/**
 * The notch points right before turning. Its corners (0.94r, ±0.34r) lie on the circle of radius
 * r, about 20 degrees either side of the axis, and the large-arc flag sends the outline the long
 * way round; without it only the small wedge would be drawn. The veins start out pointing left and
 * skip 180 degrees, which would put one in the notch. The squash to 0.55 wraps the turn, so a pad
 * lies flat on the water whatever its turn.
 */
const pad = (r: number, turn = 0) =>
  at(
    0,
    0,
    at(
      0,
      0,
      [
        k.flat(k.ellipse(2, 5, r, r), 'sea', 'line', 0.3),
        k.body(k.path(`M0 0 L${r * 0.94} ${-r * 0.34} A${r} ${r} 0 1 0 ${r * 0.94} ${r * 0.34} Z`), 'leaf', {
          line: 2.8,
        }),
        [-120, -60, 0, 60, 120].map((angle) =>
          at(0, 0, k.stroke(k.line([-r * 0.15, 0], [-r * 0.7, 0]), 'leaf', 2, 'light', 0.7), {
            rotate: angle,
          }),
        ),
      ],
      { rotate: turn },
    ),
    { scale: [1, 0.55] },
  );

/**
 * The number of leaves and their size are fixed, so height changes just the spacing: 0.19 × 56
 * puts them about 10.6 apart, 0.19 × 74 about 14. A negative `bend` mirrors the stem, while the
 * leaves keep their alternating turns of 64 degrees.
 */
const kelp = (height: number, bend: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [bend, -height * 0.4],
        [-bend * 0.4, -height * 0.75],
        [bend * 0.6, -height],
      ],
      'pine',
      7,
      2.6,
    ),
    k.times(4, (step) =>
      at(step % 2 ? bend * 0.4 : -bend * 0.1, -height * (0.2 + step * 0.19), k.leaf(20, 10, 'moss'), {
        rotate: step % 2 ? 64 : -64,
      }),
    ),
  );

/**
 * Four branches fan out from one foot. `index % 3` is 0 for the first and the last, so the outer
 * two are shorter: at size 46 they reach 36.8 and the inner two 46. Thickness follows size as
 * well, here 9.2.
 */
const reef = (x: number, y: number, size: number, paint: k.Paint) =>
  at(x, y, [
    [-40, -14, 14, 40].map((turn, index) =>
      at(
        0,
        0,
        k.tube(
          [
            [0, 0],
            [index % 2 ? 3 : -3, -size * 0.5],
            [0, -size * (index % 3 ? 1 : 0.8)],
          ],
          paint,
          size * 0.2,
          2.4,
        ),
        { rotate: turn },
      ),
    ),
  ]);

/**
 * The underside lies at z 20 and the top at 20 + 6 = 26, the height at which the barrel and the
 * coil of rope are set down. Change one and the others must follow.
 */
const board = (v: number) => k.box({ v, w: 0.44, d: 0.1, h: 6, z: 20 }, 'wood', { line: 2.6, round: 1 });
/**
 * The row at u -0.2 is drawn before the boards and the taller row at u 0.26 after them, so the
 * deck passes between the two.
 */
const pile = (u: number, v: number, height = 30) => {
  const [x, y] = k.iso(u, v);
  // The order matters: the post hides the middle of the surf, and the lap then hides the foot of
  // the post.
  return at(x, y + 6, [surf(0, 0, 9), k.cylinder(6, height, 'timber', { line: 2.6 }), lap(0, 1, 8)]);
};

/**
 * Each `lap` sits close to the foot of the piece it belongs to, so moving a rock means moving its
 * lap too. The pale strokes over coral and seaweed stay outside `sunk`, which keeps them crisp on
 * the surface. The rows of reeds are x, y and height; the `!` marks silence the compiler, so a row
 * without its height would end as NaN in the drawing. The hull of the wreck comes after the mast
 * and covers its foot.
 */
const ornaments = {
  searocks1: ornament(
    surf(0, 12, 66),
    at(24, 4, k.crag(46, 62, 'slate', -0.3)),
    at(-16, 12, k.crag(62, 84, 'slate', 0.25, k.flat(k.cloud(-6, -82, 26, 12, 6), 'moss'))),
    at(36, 20, k.stone(32, 22, 'slate')),
    lap(-16, 14, 33, 10),
    lap(37, 20, 18, 6),
  ),
  searocks2: ornament(
    surf(-4, 8, 62),
    at(-32, 4, k.crag(40, 42, 'slate', 0.2)),
    at(8, 10, k.crag(56, 56, 'slate', -0.2)),
    at(42, 16, k.stone(24, 16, 'slate')),
    lap(-31, 5, 21, 7),
    lap(9, 12, 30, 9),
    lap(42, 16, 13, 5),
  ),
  iceberg: ornament(
    surf(0, 14, 84),
    at(34, 6, k.crag(64, 70, 'ice', -0.2)),
    at(-18, 14, k.crag(96, 118, 'ice', 0.15)),
    at(-12, -92, k.cap(50, 'milk', 14)),
    at(34, -50, k.cap(34, 'milk', 9)),
    lap(-18, 17, 50, 14),
    lap(44, 10, 26, 9),
  ),
  coral: ornament(
    k.flat(k.cloud(0, 10, 72, 30, 9), 'mint', 'light', 0.3),
    sunk([
      reef(-34, 18, 46, 'coral'),
      reef(30, 22, 40, 'rose'),
      reef(0, 28, 34, 'lilac'),
      at(-8, 26, k.stone(30, 16, 'slate')),
      at(48, 28, k.stone(22, 12, 'slate')),
    ]),
    k.stroke(
      k.curve([
        [-50, 2],
        [-30, -3],
        [-10, 2],
      ]),
      'ice',
      3,
      'light',
      0.7,
    ),
    k.stroke(
      k.curve([
        [14, 12],
        [32, 7],
        [50, 12],
      ]),
      'ice',
      3,
      'light',
      0.7,
    ),
  ),
  lilies: ornament(
    at(-34, -4, pad(30, 20)),
    at(24, -14, pad(24, 160)),
    at(14, 18, pad(32, -70)),
    at(-30, -8, at(0, 0, k.blossom(15, 'rose', { petals: 8 }), { scale: [1, 0.8] })),
    at(20, 14, at(0, 0, k.blossom(12, 'milk', { petals: 8 }), { scale: [1, 0.8] })),
  ),
  reeds: ornament(
    k.flat(k.ellipse(0, 14, 52, 18), 'mint', 'light', 0.35),
    [
      [-32, 14, 62],
      [-16, 18, 84],
      [2, 12, 70],
      [18, 20, 92],
      [34, 16, 58],
    ].map(([x, y, height], index) =>
      at(x!, y!, [
        at(-3, 0, k.leaf(height! * 0.8, 9, index % 2 ? 'leaf' : 'moss'), { rotate: -14 }),
        k.tube(
          [
            [0, 0],
            [2, -height!],
          ],
          'moss',
          4,
          2.2,
        ),
        k.tube(
          [
            [1.6, -height! + 22],
            [2, -height!],
          ],
          'timber',
          9,
          2.4,
        ),
        at(4, 0, k.leaf(height! * 0.62, 9, 'leaf'), { rotate: 16 }),
      ]),
    ),
    lap(0, 18, 46, 8),
  ),
  seaweed: ornament(
    k.flat(k.cloud(0, 12, 56, 24, 8), 'mint', 'light', 0.25),
    sunk([at(-24, 24, kelp(56, 8)), at(4, 30, kelp(74, -9)), at(30, 24, kelp(48, 7))]),
    k.stroke(
      k.curve([
        [-34, -4],
        [-16, -8],
        [2, -4],
      ]),
      'ice',
      3,
      'light',
      0.7,
    ),
  ),
  /** Runs from the shore at the upper right towards the lower left. */
  pier: ornament(
    [0.02, 0.62, 1.22].map((v) => pile(-0.2, v)),
    k.times(15, (index) => board(-0.62 + index * 0.135)),
    [0.02, 0.62, 1.22].map((v) => pile(0.26, v, 40)),
    at(...k.iso(-0.04, 1.1, 26), k.barrel(26)),
    at(...k.iso(0, 0.5, 26), k.stroke(k.ellipse(0, 0, 12, 6), 'straw', 4, 'dark')),
  ),
  shipwreck: ornament(
    surf(0, 26, 112),
    // The mast with what is left of the sail.
    at(
      14,
      4,
      [
        k.tube(
          [
            [0, 0],
            [2, -128],
          ],
          'timber',
          10,
        ),
        k.tube(
          [
            [-40, -98],
            [42, -100],
          ],
          'timber',
          7,
        ),
        k.body(
          k.poly(
            [
              [-36, -94],
              [38, -96],
              [34, -58],
              [20, -66],
              [8, -44],
              [-8, -58],
              [-20, -40],
              [-34, -54],
            ],
            4,
          ),
          'cloth',
          { on: [k.stroke(k.line([-40, -78], [40, -80]), 'berry', 10, 'base', 0.55)] },
        ),
      ],
      { rotate: 12 },
    ),
    k.body(
      k.path(
        'M-96 -22 C-92 6 -70 32 -40 36 L60 36 C88 30 104 -2 112 -40 C92 -30 84 -22 72 -14 L-52 -12 C-68 -12 -80 -16 -96 -22 Z',
      ),
      'wood',
      {
        on: [
          [0, 14, 28].map((y) =>
            k.stroke(
              k.curve([
                [-100, y - 8],
                [0, y],
                [110, y - 16],
              ]),
              'wood',
              3,
              'line',
              0.7,
            ),
          ),
          k.flat(
            k.poly(
              [
                [-30, 2],
                [-12, -4],
                [2, 6],
                [8, 20],
                [-10, 28],
                [-30, 20],
              ],
              4,
            ),
            'ink',
          ),
        ],
      },
    ),
    at(62, -14, k.grass(18, 'moss')),
    lap(4, 26, 92, 16),
    at(-86, 30, k.crate(0.22)),
  ),
};

/**
 * A drawing added to `ornaments` goes out through this call without being listed again.
 */
export const sets = ornamentSets(ornaments);
