/*
 * Builds ten drawings for cosy autumn evenings, from a single leaf to a house made of a teapot,
 * and exports them as one family in `sets`. Builders such as `mapleLeaf`, `teaCup`, `folded` and
 * `shelfBooks` turn a size, a height or a range into art, which the drawings then stack by
 * position and drawing order. Leaf and cup are reused at small sizes in the larger scenes, so
 * their proportions have to hold from about 10 units upwards. The drawings are created while the
 * module loads, which fixes the order of definitions except for the one hoisted function,
 * `lyingBook`.
 */
import * as k from '../../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * The origin is near the middle of the blade and all coordinates are fractions of `r`, so outline,
 * stem and veins keep their proportions at any size.
 */
const mapleLeaf = (r: number, paint: k.Paint) => {
  // The right side only, listed from the base up to just below the tip. The points where x is
  // largest are the lobes; the veins further down aim roughly at them and need a look if these
  // change.
  const half: k.Point[] = [
    [0.16, 0.42],
    [0.6, 0.5],
    [0.5, 0.28],
    [0.96, 0.02],
    [0.78, -0.1],
    [0.86, -0.44],
    [0.54, -0.36],
    [0.42, -0.28],
    [0.42, -0.74],
    [0.2, -0.66],
  ];
  // Runs once round the leaf: tip, down the right side, the notch at the base, then up the left
  // side with x negated, 22 points in all. `reverse` changes an array in place, so it works on a
  // copy; without the copy the left side would run the wrong way and the outline would cross
  // itself.
  const outline: k.Point[] = [
    [0, -1.05],
    ...[...half].reverse(),
    [0, 0.34],
    ...half.map(([x, y]): k.Point => [-x, y]),
  ];
  // The stem starts at 0.3r, above the notch at 0.34r, and is drawn first, so the blade covers its
  // upper end. The veins spread from 0.36r and stop at 0.86 of their listed direction to stay
  // short of the edge. At r 40 the middle one ends at y -31, while the tip is at -42.
  return k.art(
    k.tube(
      [
        [0, r * 0.3],
        [r * 0.05, r * 0.7],
        [r * 0.16, r * 0.98],
      ],
      paint,
      r * 0.09,
      2.6,
    ),
    k.body(
      k.poly(
        outline.map(([x, y]): k.Point => [x * r, y * r]),
        r * 0.07,
      ),
      paint,
      {
        on: [
          [0, -0.9],
          [0.74, -0.3],
          [-0.74, -0.3],
          [0.7, 0.1],
          [-0.7, 0.1],
        ].map(([x, y]) =>
          k.stroke(k.line([0, r * 0.36], [x! * r * 0.86, y! * r * 0.86]), paint, r * 0.055, 'line', 0.55),
        ),
      },
    ),
  );
};
/**
 * With r 40 the stem ends 39.2 below the leaf's centre, so a centre at -38 puts it about on the
 * ground before the slight turn.
 */
const leaf = unit(shadow(0, 2, 44, 18), at(0, -38, mapleLeaf(40, 'flame'), { rotate: 17 }));

/**
 * A cup standing on its origin, `size` wide at the rim and 0.68 of that high. The veranda and the
 * teapot house use it as a small prop without `on`.
 */
const teaCup = (size: number, paint: k.Paint, on?: k.Art) => {
  // Half the width. Horizontal measures mostly use `r` and vertical ones `size`, so the two must
  // keep this ratio for the body to meet the rim.
  const r = size / 2;
  // The handle goes first and the body hides its ends. The rim ellipse is centred on the body's
  // flat top edge and has the same half-width, which closes the shape. For size 66 that is y -44.9
  // and 33. The tea is a smaller ellipse set 0.02 of the size lower, here 1.3, so a ring of the
  // inner wall stays visible. Gloss is kept for cups above 40, as small ones have little room for
  // it.
  return k.art(
    k.tube(
      [
        [r * 0.86, -size * 0.58],
        [r * 1.54, -size * 0.58],
        [r * 1.34, -size * 0.2],
        [r * 0.66, -size * 0.16],
      ],
      paint,
      size * 0.1,
    ),
    k.body(
      k.path(
        `M${-r} ${-size * 0.68}C${-r * 0.96} ${-size * 0.2} ${-r * 0.5} 0 0 0C${r * 0.5} 0 ${r * 0.96} ${-size * 0.2} ${r} ${-size * 0.68}Z`,
      ),
      paint,
      { gloss: size > 40, on },
    ),
    k.body(k.ellipse(0, -size * 0.68, r, r * 0.36), k.shade(paint, 0.24), { line: 2.8 }),
    k.flat(k.ellipse(0, -size * 0.66, r * 0.8, r * 0.25), 'copper'),
  );
};
/**
 * The outer dots are raised by 0.16 of their distance from the middle, so x 18 lands at y -24.9
 * against -22 in the centre. The string of the tea bag runs over the rim and ends at (-36, -30).
 * The label is drawn after it and reaches up to -31, so it covers the loose end.
 */
const teacup = unit(
  shadow(0, 3, 56, 23),
  at(0, -6, k.plate(52, 'milk', 'berry')),
  at(-2, -10, [
    k.steam(38, 26, -52),
    teaCup(
      66,
      'berry',
      [-18, 0, 18].map((x) => k.flat(k.circle(x, -22 + Math.abs(x) * -0.16, 6), 'rose')),
    ),
  ]),
  k.stroke(
    k.curve([
      [-22, -54],
      [-36, -46],
      [-36, -30],
    ]),
    'milk',
    2.8,
    'base',
  ),
  at(-36, -22, k.body(k.rect(-8, -9, 16, 18, 3), 'lemon', { line: 2.6 })),
);

/**
 * The knitted coat is drawn over a finished teapot, and its outline is fitted by hand to the size
 * of 100; a different pot size needs a new outline. Knit pattern and cream band are wider than the
 * coat, 110 and 100 against 90, so that they reach both of its edges. The heart sits on top of
 * both.
 */
const teapot = unit(
  shadow(0, 2, 60, 25),
  k.steam(26, 16, -84, -78),
  k.teapot(100, 'berry', 'cream', true),
  // It wears a knitted coat.
  k.body(
    k.blob(
      [
        [-42, -22],
        [-45, -46],
        [-36, -66],
        [0, -70],
        [36, -66],
        [45, -46],
        [42, -22],
        [0, -12],
      ],
      0.7,
    ),
    'teal',
    {
      on: [
        at(0, -8, k.knit('teal', 110, 70, 11)),
        k.stroke(
          k.curve([
            [-50, -40],
            [0, -30],
            [50, -40],
          ]),
          'cream',
          9,
          'base',
        ),
      ],
    },
  ),
  at(0, -44, k.body(k.heart(0, 0, 11), 'cream', { line: 2.6 })),
);

/**
 * The needles start close together, at a tenth of their final x, and fan outwards. They come
 * before the basket so that its wool hides their lower ends. The loose thread is the same curve
 * drawn twice, wide and then narrow and light, so edit both lists of points together. It runs out
 * to the small ball at (58, 2), which is drawn last and covers part of it.
 */
const woolBasket = unit(
  shadow(0, 3, 62, 26),
  [
    [-30, -112],
    [26, -118],
  ].map(([x, y]) => [
    k.tube(
      [
        [x! * 0.1, -46],
        [x!, y!],
      ],
      'honey',
      5,
      2.4,
    ),
    k.body(k.circle(x!, y! - 2, 7), 'berry', { line: 2.6 }),
  ]),
  k.basket(
    104,
    'clay',
    [
      at(0, -28, k.woolBall(25, 'teal')),
      at(-30, -8, k.woolBall(23, 'berry')),
      at(30, -8, k.woolBall(23, 'honey')),
      at(0, -2, k.woolBall(20, 'rose')),
    ],
    false,
  ),
  k.stroke(
    k.curve([
      [24, -40],
      [50, -26],
      [44, 0],
      [56, 10],
    ]),
    'honey',
    5,
  ),
  k.stroke(
    k.curve([
      [24, -40],
      [50, -26],
      [44, 0],
      [56, 10],
    ]),
    'honey',
    2.6,
    'light',
  ),
  at(58, 2, k.woolBall(13, 'honey')),
);

/**
 * One folded blanket whose underside is at `z` and whose thickness is `h`. Pattern and trim are
 * measured from `size`, so a blanket of 0.84 gets a knit 92.4 wide. The trims start 2 above the
 * face and run past its bottom by the same amount, so they cross the full thickness.
 */
const folded = (z: number, h: number, size: number, paint: k.Paint, trim: k.Paint) =>
  k.box({ w: size, d: size * 0.78, h, z }, paint, {
    round: 9,
    left: [
      k.knit(paint, size * 110, h + 8, 10),
      k.flat(k.rect(-size * 26, -h - 2, 9, h + 4), trim),
      k.flat(k.rect(size * 18, -h - 2, 9, h + 4), trim),
    ],
    right: [
      k.stroke(
        k.curve([
          [-size * 34, -h * 0.5],
          [size * 30, -h * 0.5],
        ]),
        paint,
        3.4,
        'line',
        0.7,
      ),
    ],
  });
/**
 * Each blanket starts where the one below ends: 0 + 19 = 19, 19 + 18 = 37, and the top lies at 37
 * + 17 = 54. The hanging corner begins at 55, just above that, so a change of thickness has to be
 * carried through all of these and on to the cat. The fringe is drawn before the corner and starts
 * at 22, 2 above the corner's lower edge at 20, which hides where the threads begin.
 */
const blanket = unit(
  shadow(0, 3, 86, 44),
  folded(0, 19, 0.84, 'teal', 'cream'),
  folded(19, 18, 0.78, 'berry', 'rose'),
  folded(37, 17, 0.8, 'honey', 'cream'),
  // One corner hangs over the edge, with its fringe.
  k.times(6, (index) =>
    k.stroke(
      k.line(
        [iso(0.1 + index * 0.05, 0.32, 22)[0], iso(0.1 + index * 0.05, 0.32, 22)[1]],
        [iso(0.1 + index * 0.05, 0.32, 10)[0], iso(0.1 + index * 0.05, 0.32, 10)[1]],
      ),
      'honey',
      4,
    ),
  ),
  k.body(
    k.poly(
      [
        iso(0.06, 0.2, 55),
        iso(0.4, 0.2, 55),
        iso(0.4, 0.33, 46),
        iso(0.4, 0.33, 20),
        iso(0.06, 0.33, 20),
        iso(0.06, 0.33, 48),
      ],
      4,
    ),
    'honey',
    { on: k.stroke(k.line(iso(0.02, 0.33, 27), iso(0.42, 0.33, 27)), 'cream', 6, 'base') },
  ),
  // The cat has found it.
  at(-4, -68, [
    k.tube(
      [
        [28, 2],
        [44, 2],
        [34, 12],
        [6, 14],
      ],
      'flame',
      11,
    ),
    k.body(k.ellipse(2, -4, 36, 20), 'flame', {
      on: [-4, 8, 20].map((x) =>
        k.stroke(
          k.curve([
            [x, -26],
            [x + 5, -14],
          ]),
          'flame',
          5,
          'dark',
        ),
      ),
    }),
    at(-24, -6, [
      [-1, 1].map((side) =>
        k.body(
          k.poly(
            [
              [side * 16, -6],
              [side * 15, -24],
              [side * 3, -15],
            ],
            2,
          ),
          'flame',
          { line: 2.8 },
        ),
      ),
      k.body(k.ellipse(0, 0, 20, 17), 'flame'),
      k.face(18, 'sleeping'),
      k.flat(k.ellipse(0, 4, 2.6, 2), 'ink'),
    ]),
  ]),
);

/**
 * Runner, back post, front leg and armrest of one side, all in the plane at `v`. The runner is at
 * 0 in the middle and rises to 18 at both ends. The posts start at height 6 where the runner is
 * near 4, so they overlap it and look joined.
 */
const chairSide = (v: number) =>
  k.art(
    k.tube(
      [iso(-0.42, v, 18), iso(-0.24, v, 4), iso(0, v, 0), iso(0.26, v, 4), iso(0.46, v, 18)],
      'timber',
      9,
    ),
    k.tube([iso(-0.22, v, 6), iso(-0.36, v, 126)], 'wood', 8),
    k.tube([iso(0.24, v, 6), iso(0.24, v, 66)], 'wood', 8),
    k.tube([iso(-0.28, v, 68), iso(0.3, v, 66)], 'wood', 9),
  );
/**
 * The far side is drawn first and the near side almost last, so the seat, the cushions and the
 * blanket sit between the two. The bars of the back lean from u -0.28 to -0.36 like the posts, and
 * the seat pad tops out at 44 + 12 = 56, just under the cushion at 58. The blanket's stripes step
 * down by 17 from 126 to 75, within its drop from 136 to 66.
 */
const rockingChair = unit(
  shadow(0, 3, 88, 44),
  chairSide(-0.26),
  k.bars(
    [iso(-0.24, -0.26, 40), iso(0.26, -0.26, 40)],
    [iso(-0.24, 0.26, 40), iso(0.26, 0.26, 40)],
    5,
    'wood',
    9,
  ),
  k.bars(
    [iso(-0.28, -0.2, 48), iso(-0.28, 0.2, 48)],
    [iso(-0.36, -0.2, 122), iso(-0.36, 0.2, 122)],
    4,
    'wood',
    7,
  ),
  k.tube([iso(-0.36, -0.28, 122), iso(-0.37, 0, 132), iso(-0.36, 0.28, 122)], 'timber', 12),
  k.box({ u: 0.0, v: 0, w: 0.46, d: 0.46, h: 12, z: 44 }, 'teal', { round: 7 }),
  // A blanket over the back, a cushion, a ball of wool.
  k.body(
    k.poly([iso(-0.38, -0.22, 136), iso(-0.38, 0.18, 136), iso(-0.3, 0.18, 66), iso(-0.3, -0.22, 66)], 5),
    'berry',
    {
      on: [0, 1, 2, 3].map((index) =>
        k.stroke(
          k.line(iso(-0.34, -0.3, 126 - index * 17), iso(-0.34, 0.3, 126 - index * 17)),
          index % 2 ? 'honey' : 'cream',
          6,
          'base',
        ),
      ),
    },
  ),
  at(
    ...iso(-0.04, 0.02, 58),
    at(0, 0, [k.body(k.rect(-21, -34, 42, 38, 10), 'honey', { on: k.flat(k.heart(0, -15, 9), 'berry') })], {
      rotate: -6,
    }),
  ),
  chairSide(0.26),
  at(...iso(0.42, 0.46), k.woolBall(15, 'berry')),
);

/**
 * Fills a shelf from left to right with books standing on `y`. Sizes and colours come from
 * arithmetic on a running index and not from random numbers, so the same arguments give the same
 * shelf each time, and a different `seedNo` gives another mix.
 */
const shelfBooks = (y: number, from: number, to: number, seedNo: number) => {
  const books: string[] = [];
  // Stops once no more than 5 units are left before `to`. The last book may still stick out, by
  // less than 5.2, since the widest is 10.2 and starts more than 5 before the end. Leave that much
  // room beside whatever stands next to the row. A range of 5 or less gives an empty list.
  for (let x = from, index = seedNo; x < to - 5; index++) {
    // Widths are 7, 8.6 or 10.2 and heights 21, 23.4, 25.8 or 28.2. Index 1 gives remainders 2 and
    // 3, so a book of 10.2 by 28.2. The tallest fits easily under the next shelf, as the shelves
    // are 44 apart.
    const [w, h] = [7 + ((index * 5) % 3) * 1.6, 21 + ((index * 7) % 4) * 2.4];
    // Stepping by 3 through seven colours visits all of them before one returns, so neighbours
    // never match. From index 1 the row begins blue, plum, honey. Adding or removing a colour
    // changes this; with a multiple of 3 most colours would never appear.
    const paint = (['berry', 'teal', 'honey', 'blue', 'leaf', 'coral', 'plum'] as const)[(index * 3) % 7]!;
    books.push(
      k.body(k.rect(x, y - h, w, h, 1.6), paint, {
        line: 2.2,
        depth: 1.5,
        on: k.flat(k.rect(x, y - h + 5, w, 3), 'cream'),
      }),
    );
    // The gap of 0.6 keeps the outlines apart. This is also the step that ends the loop, as the
    // header advances only the index.
    x += w + 0.6;
  }
  return books;
};
/**
 * Books and ornaments share the y values of their shelf, -100, -56 or -12, and the ranges given to
 * `shelfBooks` leave room for the plant, the candle and the wool. The cornice starts at 146 and is
 * 8 thick, so the things on top stand at 154. The two lying books are offset by 0 and 9, the
 * thickness of one book.
 */
const bookcase = unit(
  shadow({ w: 0.8, d: 0.32 }),
  k.box({ w: 0.8, d: 0.32, h: 146 }, 'wood', {
    left: [
      k.flat(k.rect(-35, -140, 70, 132, 2), 'timber', 'line'),
      [-100, -56, -12].map((y) => [
        k.flat(k.rect(-36, y, 72, 6), 'wood', 'light'),
        k.stroke(k.line([-36, y + 6], [36, y + 6]), 'wood', 2.4),
      ]),
      shelfBooks(-100, -33, 10, 1),
      at(22, -100, [k.pot(18, 13, 'teal'), at(0, -13, k.leaves(5, 17, 150))]),
      shelfBooks(-56, -10, 34, 4),
      at(-22, -56, [k.glow(0, -14, 20, 'lemon', 0.8), k.candle(17)]),
      shelfBooks(-12, -33, 18, 2),
      at(26, -18, k.woolBall(8, 'berry')),
    ],
    right: k.planks('wood', 34, 146, 24),
  }),
  k.box({ w: 0.88, d: 0.4, h: 8, z: 146 }, 'timber', { line: 3 }),
  at(...iso(-0.2, -0.02, 154), [lyingBook(0, 'berry'), lyingBook(9, 'teal')]),
  at(...iso(0.14, 0, 154), k.critter(50, 'slate', { mood: 'sleeping' })),
);
/**
 * Must remain a function declaration. The bookcase above calls it while the module is loading,
 * which works because declarations are hoisted; as a `const` arrow it would not be initialised yet
 * and loading would fail.
 */
function lyingBook(z: number, paint: k.Paint) {
  return k.box({ w: 0.24, d: 0.18, h: 9, z }, paint, {
    line: 2.6,
    right: k.flat(k.rect(-12, -7, 24, 5), 'cream', 'light'),
  });
}

/**
 * Rug, chimney and hearth are separate boxes, and the wider hearth is drawn over the lower part of
 * the chimney. The mantel lies on the hearth at 92 and is 10 thick, so candle, plant and clock
 * stand at 102. The arch appears twice: a closed path for the dark opening and the same path
 * without its final Z for the cream border, which leaves no line along the floor. Logs and flame
 * follow so that they lie in front of the border.
 */
const fireplace = unit(
  shadow(0, 2, 92, 48),
  k.box({ u: 0.02, v: 0.36, w: 0.78, d: 0.3, h: 4 }, 'berry', { line: 3, left: '' }),
  k.box({ u: 0, v: -0.12, w: 0.46, d: 0.28, h: 176 }, 'brick', {
    left: k.bricks('brick', 50, 180, 14),
    right: k.bricks('brick', 30, 180, 14),
  }),
  k.box({ u: 0, v: -0.02, w: 0.88, d: 0.44, h: 92 }, 'brick', {
    left: [
      k.bricks('brick', 92, 92, 14),
      k.body(k.path('M-27 0L-27 -44C-27 -72 27 -72 27 -44L27 0Z'), 'ink', {
        on: [k.glow(0, -18, 40, 'flame', 1)],
      }),
      k.stroke(k.path('M-27 0L-27 -44C-27 -72 27 -72 27 -44L27 0'), 'cream', 6, 'base'),
      at(0, -2, [k.log(36, 6, 'wood'), at(0, -5, k.flame(44))]),
    ],
    right: k.bricks('brick', 48, 92, 14),
  }),
  k.box({ u: 0, v: 0, w: 0.98, d: 0.54, h: 10, z: 92 }, 'wood'),
  at(...iso(-0.3, 0.1, 102), k.candle(24)),
  at(...iso(0.3, 0.08, 102), [k.pot(20, 15, 'teal'), at(0, -15, k.leaves(5, 20, 130))]),
  at(...iso(0, 0.14, 102), [
    k.body(
      k.poly(
        [
          [-21, 0],
          [-19, -26],
          [0, -38],
          [19, -26],
          [21, 0],
        ],
        4,
      ),
      'timber',
    ),
    k.body(k.circle(0, -18, 12), 'milk', { line: 2.8 }),
    k.stroke(k.line([0, -25], [0, -18], [6, -15]), 'ink', 2.8),
  ]),
  at(...iso(-0.14, 0.58), k.critter(46, 'honey', { mood: 'sleeping' })),
);

/**
 * The glasshouse stands on a floor 10 high. Its walls of 88 and the 50 passed after the block
 * bring the top to 10 + 88 + 50 = 148, where the leaf ornament is set. `inside` is ordered from
 * the back, v -0.2, to the little table at 0.24. The armchair is built the same way: back, left
 * arm, seat, right arm, with the sleeping animal at 20, the seat's height. Cup and table both use
 * 16, so they touch.
 */
const veranda = unit(
  k.glow(0, -80, 112, 'lemon', 0.5),
  shadow({ w: 0.98, d: 0.86 }),
  k.box({ w: 0.98, d: 0.86, h: 10 }, 'wood', {
    left: k.planks('wood', 100, 10, 5),
    right: k.planks('wood', 90, 10, 5),
  }),
  k.glasshouse({ w: 0.88, d: 0.74, h: 88, z: 10 }, 50, {
    frame: 'teal',
    glass: 'lemon',
    panes: 3,
    inside: [
      at(...iso(-0.26, -0.2), [k.pot(28, 22, 'berry'), at(0, -22, k.leaves(7, 46, 130))]),
      at(...iso(0.24, -0.2), [
        k.tube(
          [
            [0, 0],
            [0, -62],
          ],
          'gold',
          4,
          2.2,
        ),
        at(0, -62, [
          k.glow(0, 0, 42, 'lemon', 1),
          k.body(
            k.poly(
              [
                [-9, -14],
                [9, -14],
                [17, 6],
                [-17, 6],
              ],
              3,
            ),
            'honey',
            { line: 2.8 },
          ),
        ]),
      ]),
      // Armchair.
      at(...iso(-0.04, 0), [
        k.box({ u: 0, v: -0.13, w: 0.42, d: 0.1, h: 50 }, 'berry', { round: 9 }),
        k.box({ u: -0.19, v: 0, w: 0.09, d: 0.34, h: 32 }, 'berry', { round: 6 }),
        k.box({ u: 0, v: 0.02, w: 0.3, d: 0.3, h: 20 }, 'coral', { round: 6 }),
        k.box({ u: 0.19, v: 0, w: 0.09, d: 0.34, h: 32 }, 'berry', { round: 6 }),
        at(...iso(0, 0, 20), k.critter(34, 'milk', { mood: 'sleeping' })),
      ]),
      at(...iso(0.16, 0.24), [k.cylinder(12, 16, 'wood', { line: 2.6 }), at(0, -16, teaCup(15, 'teal'))]),
    ],
    right: [
      k.body(k.rect(-15, -62, 30, 62, 3), 'teal', { line: 3 }),
      k.flat(k.rect(-10, -57, 20, 34, 2), 'lemon', 'light'),
      k.flat(k.circle(9, -15, 3), 'gold', 'light'),
    ],
  }),
  k.lights(iso(-0.46, 0.4, 96), iso(0.46, 0.4, 96), ['coral', 'lemon', 'honey'], 7, 4.6),
  at(...iso(0, 0, 148), [
    k.tube(
      [
        [0, 4],
        [0, -12],
      ],
      'timber',
      5,
    ),
    at(0, -26, mapleLeaf(19, 'flame')),
  ]),
  at(...iso(-0.3, 0.56), k.pumpkin(32)),
  at(...iso(-0.08, 0.6), k.pumpkin(24, 'honey')),
  at(...iso(0.58, 0.3), [k.pot(28, 20, 'berry'), at(0, -27, [k.foliage(16, 14), k.blossom(8, 'coral')])]),
);

/**
 * Steam, spout and handle come before the body, so its outline covers where they join. The lid
 * group sits at y -134, just inside the body's top edge at -136, which closes the seam. The dots
 * bend slightly with the pot: x 54 lands at y -117.4 and x 18 at -113.8. The seams of the lid all
 * end at (0, -40), where the gold knob hides the meeting point. Cup, sugar and leaves go at the
 * end, as they lie in front of the house.
 */
const teapotHouse = unit(
  k.glow(0, -100, 124, 'coral', 0.5),
  shadow(0, 6, 102, 50),
  at(
    0,
    8,
    k.body(k.ellipse(0, 0, 92, 45), 'milk', {
      on: k.stroke(k.ellipse(0, 0, 80, 38), 'berry', 6, 'base'),
      depth: 4,
    }),
  ),
  k.steam(44, 24, -158, -92),
  k.tube(
    [
      [-56, -44],
      [-82, -78],
      [-90, -140],
    ],
    'berry',
    24,
    3.6,
  ),
  k.body(k.ellipse(-91, -143, 17, 8), 'gold', { line: 3 }),
  k.tube(
    [
      [56, -120],
      [100, -116],
      [94, -58],
      [58, -40],
    ],
    'berry',
    15,
    3.6,
  ),
  k.body(
    k.blob(
      [
        [-48, 12],
        [-74, -44],
        [-66, -104],
        [-40, -136],
        [40, -136],
        [66, -104],
        [74, -44],
        [48, 12],
        [0, 22],
      ],
      0.95,
    ),
    'berry',
    {
      gloss: true,
      on: [
        k.stroke(
          k.curve([
            [-90, -98],
            [0, -80],
            [90, -98],
          ]),
          'cream',
          8,
          'base',
        ),
        k.stroke(
          k.curve([
            [-90, -4],
            [0, 18],
            [90, -4],
          ]),
          'cream',
          9,
          'base',
        ),
        [-54, -18, 18, 54].map((x) => k.flat(k.circle(x, -112 + Math.abs(x) * -0.1, 6), 'rose')),
      ],
    },
  ),
  at(0, 19, [k.door(36, 58, 'teal', 'cream'), k.flat(k.heart(0, -38, 6), 'lemon')]),
  [-1, 1].map((side) => at(side * 44, -26, k.window(23, 32, { frame: 'cream', flowers: 'coral' }))),
  at(0, -50, k.window(21, 25, { frame: 'cream' })),
  // The lid is the roof.
  at(0, -134, [
    k.body(k.ellipse(0, 2, 52, 17), 'gold'),
    k.dome(
      47,
      40,
      'teal',
      [-0.6, -0.2, 0.24, 0.66].map((part) =>
        k.stroke(
          k.curve([
            [47 * part * 1.1, 34],
            [47 * part * 1.14, -16],
            [0, -40],
          ]),
          'teal',
          3.6,
          'dark',
        ),
      ),
    ),
    at(0, -17, k.window(14, 17, { frame: 'cream' })),
    at(0, -41, [
      k.cylinder(9, 7, 'gold', { line: 2.8 }),
      k.body(k.circle(0, -20, 14), 'gold', { gloss: true }),
    ]),
  ]),
  at(-58, 30, [k.steam(16, 10, -26), teaCup(32, 'teal')]),
  at(54, 30, [
    k.box({ w: 0.17, d: 0.17, h: 13 }, 'milk', { line: 2.6 }),
    at(0, -11, k.box({ w: 0.15, d: 0.15, h: 11 }, 'milk', { line: 2.6 })),
  ]),
  at(-24, 36, mapleLeaf(10, 'flame'), { rotate: 40 }),
  at(30, 40, mapleLeaf(9, 'honey'), { rotate: -30 }),
  at(0, -120, k.glints(104, 96, 5)),
);

/**
 * Only the teapot house is scaled. It fills the widest and tallest area of these drawings, and the
 * factor of 0.86 is applied after it is built, so its own coordinates are untouched.
 */
export const sets = [
  k.family('season10', [
    leaf,
    teacup,
    teapot,
    woolBasket,
    blanket,
    rockingChair,
    bookcase,
    fireplace,
    veranda,
    k.scaled(0.86, teapotHouse),
  ]),
];
