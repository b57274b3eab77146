/*
 * Draws sapphires from rough chips to a whole hoard, then the rocks they grow in and the mine. Two
 * small builders carry the gems: raw gives an uneven stone that can be turned, and cut gives a
 * regular eight-sided one with a highlight. Cup and crown are builders too, scaled by their
 * arguments, and come back smaller in the hoard. Each drawing is stacked from back to front, so
 * the order of the parts decides what is held, covered or heaped up.
 */
import * as k from '../../kit.ts';
import { basalt, carvedHead, charred } from './parts.ts';

const { at, body, faceted, flat, path, shadow, stroke, unit } = k;

/**
 * The one paint of the gems: raw, cut and the streak in the vein take it, so changing it here
 * keeps them alike.
 */
const blue = k.mix('blue', 'sea', 0.2);
const velvet = k.mix('berry', 'plum', 0.3);
/**
 * The rune and sled drawings mix the same grass paint for themselves, so a change here does not
 * reach theirs.
 */
const dryGrass = k.mix('straw', 'honey', 0.4);

/** A stone as it comes out of the rock: six sides, none like another. */
const raw = (size: number, turn = 0) =>
  at(
    0,
    0,
    faceted(
      [
        [-0.5, -0.1],
        [-0.34, -0.62],
        [0.1, -0.86],
        [0.46, -0.5],
        [0.5, 0.02],
        [0.1, 0.24],
        [-0.32, 0.16],
      ].map(([x, y]): k.Point => [x! * size, y! * size]),
      blue,
      0.46,
    ),
    { rotate: turn },
  );

/** Cut and polished, seen from the front; (0, 0) is its middle. */
const cut = (r: number) =>
  k.art(
    faceted(k.around(8, 0, 0, r, r, 22.5), blue, 0.56),
    k.highlight(
      [
        [-r * 0.5, -r * 0.5],
        [-r * 0.2, -r * 0.62],
      ],
      r * 0.14,
    ),
  );

/**
 * The biggest stone comes last and lies in front of the two turned ones. A raw stone stands mostly
 * above its point: at 46 it goes from about 40 above to 11 below, so y is close to where it rests.
 */
const chip = unit(shadow(1, 3, 46, 18), at(-24, 2, raw(32, -30)), at(24, 0, raw(30, 34)), at(0, 6, raw(46)));

/**
 * The basalt lump is the bed, the three gems grow out of it with the largest in front, and the
 * small stone at the end covers part of the bed's foot.
 */
const rough = unit(
  shadow(2, 3, 54, 24),
  at(-4, 6, k.stone(92, 46, basalt)),
  at(-18, -26, raw(54, -16)),
  at(20, -24, raw(48, 22)),
  at(2, -22, raw(70, 2)),
  at(-40, 10, k.stone(24, 16, basalt)),
);

/** A claw of copper holds it. */
const cutStone = unit(
  shadow(1, 3, 46, 21),
  k.glow(0, -62, 62, 'sky', 0.5),
  k.cylinder(36, 12, charred),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 6, -12],
        [side * 34, -24],
        [side * 40, -54],
      ],
      'copper',
      9,
    ),
  ),
  at(0, -66, cut(38)),
  k.tube(
    [
      [0, -12],
      [4, -26],
      [0, -40],
    ],
    'copper',
    9,
  ),
  [-1, 1].map((side) =>
    at(
      side * 40,
      -56,
      k.body(
        k.poly(
          [
            [-5, 4],
            [5, 4],
            [-side * 5, -12],
          ],
          1.5,
        ),
        'cream',
        { line: 2.2 },
      ),
    ),
  ),
);

/**
 * The strokes lie on one another to round the band: the widest, 21, covers radii from 26.5 to
 * 47.5, and thinner ones add the lighter and darker edges. Each red gem is first moved up by 37,
 * onto the middle of the band, and then turned about the ring's centre. Angles of 90 and 150 to
 * both sides keep the upper half free for the dragons. They are flipped the other way round than
 * on the goblet, and the blue stone comes last, over them.
 */
const ring = unit(
  shadow(1, 4, 50, 20),
  k.glow(0, -100, 54, 'sky', 0.5),
  at(0, -42, [
    stroke(k.circle(0, 0, 37), 'gold', 21),
    stroke(k.circle(0, 0, 37), 'gold', 14, 'base'),
    stroke(k.circle(-2, -2, 39), 'gold', 4, 'light'),
    stroke(k.circle(2, 2, 34), 'gold', 3, 'dark'),
    [-150, -90, 90, 150].map((turn) => at(0, 0, at(0, -37, k.gem(5, 'red')), { rotate: turn })),
  ]),
  // Two small dragons hold the stone.
  [-1, 1].map((side) =>
    at(side * 24, -72, carvedHead(25, 'gold', { horn: 'cream', fin: false }), {
      flip: side < 0,
      rotate: side * -14,
    }),
  ),
  at(0, -104, cut(26)),
);

/**
 * The handles are given as shares of the height, so the cup can be made in any size: at 120 they
 * are 8.4 thick and reach about 62 to each side. The undefined keeps the goblet's own default for
 * its third argument while the fourth is set.
 */
const cup = (height: number) =>
  k.art(
    k.goblet(height, 'gold', undefined, false),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * height * 0.26, -height * 0.46],
          [side * height * 0.5, -height * 0.5],
          [side * height * 0.52, -height * 0.78],
          [side * height * 0.36, -height * 0.92],
        ],
        'gold',
        height * 0.07,
        2.6,
      ),
    ),
  );

/**
 * The dragon heads go before the cup, which covers their inner ends. The raw stones come after it,
 * at y -122 against a cup height of 120, so they lie heaped over the rim.
 */
const goblet = unit(
  k.glow(0, -92, 80, 'sky', 0.4),
  shadow(1, 4, 48, 22),
  [-1, 1].map((side) => at(side * 40, -62, carvedHead(38, 'gold', { fin: 'copper' }), { flip: side > 0 })),
  cup(120),
  at(0, -72, cut(19)),
  at(0, -122, [raw(30, -14), at(20, 3, raw(24, 20)), at(-20, 3, raw(24, -30))]),
);

/**
 * Draws a crown whose front foot is at (0, 0), with r as half its width there. Only the metal
 * grows with r and height; the stones keep their fixed sizes, so the smaller crown in the hoard
 * looks more richly set.
 */
const crownShape = (r: number, height: number) => {
  // Peaks have even indexes and dips odd ones, and the jewels below rely on that. For r 48 and
  // height 84 the middle peak is at -84, the outer ones at about -52 and the dips at about -34.
  const points: k.Point[] = [
    [-r * 1.06, -height * 0.62],
    [-r * 0.56, -height * 0.4],
    [0, -height],
    [r * 0.56, -height * 0.4],
    [r * 1.06, -height * 0.62],
  ];
  // The dark ellipse is the inside of the far rim and has to come before the front. Dips get a
  // milk-coloured ball and peaks a cut stone, 14 in the middle and 10 at the ends. Along the band,
  // part 0 counts as false and so picks the blue stone, while the outer two get red gems. These
  // are raised by 0.62 * 6, about 3.7, to follow the band's bend.
  return k.art(
    flat(k.ellipse(0, -height * 0.34, r * 0.98, r * 0.36), 'gold', 'line'),
    body(
      path(
        `M${-r} 0L${points.map(([x, y]) => `${x} ${y}`).join('L')}L${r} 0C${r * 0.5} ${r * 0.34} ${-r * 0.5} ${r * 0.34} ${-r} 0Z`,
      ),
      'gold',
    ),
    points.map(([x, y], index) =>
      at(x, y, index % 2 ? body(k.circle(0, 0, 5), 'milk', { line: 2.4 }) : cut(index === 2 ? 14 : 10)),
    ),
    [-0.62, 0, 0.62].map((part) =>
      at(part * r, r * 0.06 - Math.abs(part) * 6, part ? k.gem(8, 'red') : cut(12)),
    ),
  );
};

/**
 * Body and corners are shares of the width, while the gold knobs and tassels keep one size and
 * hang at half the width on each side. At 108 the top bulges to about 36 above (0, 0).
 */
const cushion = (width: number) =>
  k.art(
    body(
      path(
        `M${-width / 2} 4C${-width * 0.56} ${-width * 0.12} ${-width * 0.52} ${-width * 0.26} ${-width * 0.42} ${-width * 0.26}C${-width * 0.2} ${-width * 0.36} ${width * 0.2} ${-width * 0.36} ${width * 0.42} ${-width * 0.26}C${width * 0.52} ${-width * 0.26} ${width * 0.56} ${-width * 0.12} ${width / 2} 4C${width * 0.2} ${width * 0.14} ${-width * 0.2} ${width * 0.14} ${-width / 2} 4Z`,
      ),
      velvet,
    ),
    [-1, 1].map((side) =>
      at(side * width * 0.5, 4, [
        body(k.circle(0, 0, 6), 'gold', { line: 2.4 }),
        body(k.petal(-18, 10, 0.2), 'gold', { line: 2.4 }),
      ]),
    ),
  );

/**
 * The crown is set to sink in: the cushion's top comes to about y -58, and the crown's foot at -54
 * curves down to about -42. The cushion also hangs over the front of the 20-high base. If its
 * width changes, the crown's y has to be set anew.
 */
const crown = unit(
  k.glow(0, -90, 88, 'sky', 0.45),
  shadow(1, 2, 66, 30),
  k.box({ w: 0.72, d: 0.72, h: 20 }, charred, {
    left: flat(k.rect(-40, -13, 80, 5), 'copper'),
    right: flat(k.rect(-40, -13, 80, 5), 'copper'),
  }),
  at(0, -22, cushion(108)),
  at(0, -54, crownShape(48, 84)),
);

/** All that a dragon has ever carried home. */
const hoard = unit(
  k.glow(0, -90, 130, 'sky', 0.4),
  shadow(0, 4, 88, 44),
  at(-66, -122, k.sword(112, 'silver', 'gold', 'blue'), { rotate: 152 }),
  at(52, -52, cup(92), { rotate: 12 }),
  at(0, 6, k.coinHeap(168)),
  at(-2, -20, k.coinHeap(130)),
  at(-6, -48, k.coinHeap(92)),
  at(-8, -82, crownShape(40, 70)),
  at(-58, 2, raw(40, -18)),
  at(52, -6, raw(46, 14)),
  at(12, 10, raw(38, 8)),
  at(-30, -38, cut(16)),
  at(28, -44, k.gem(12, 'red')),
  at(78, 14, raw(28, 30)),
  at(-84, 14, raw(26, -24)),
  at(0, -100, k.glints(84, 60, 5, 'milk', 13)),
);

/**
 * One curve is drawn three times: a dark bed of 20, the blue at 14 and a light line of 4 that is
 * raised by 3 to look like a gleam on the upper side. Its ends at x -60 and 60 pass the rock's
 * half width of 54, so the vein runs from edge to edge. Move a point in one curve and the other
 * two must follow.
 */
const vein = unit(
  shadow(3, 4, 62, 28),
  at(
    0,
    8,
    k.stone(108, 52, basalt, [
      stroke(
        k.curve([
          [-60, -12],
          [-20, -24],
          [14, -14],
          [60, -34],
        ]),
        charred,
        20,
      ),
      stroke(
        k.curve([
          [-60, -12],
          [-20, -24],
          [14, -14],
          [60, -34],
        ]),
        blue,
        14,
        'base',
      ),
      stroke(
        k.curve([
          [-60, -15],
          [-20, -27],
          [14, -17],
          [60, -37],
        ]),
        blue,
        4,
        'light',
      ),
    ]),
  ),
  [
    [-24, -20, 24, -20],
    [2, -14, 30, 6],
    [28, -22, 22, 26],
  ].map(([x, y, size, turn]) => at(x!, y!, raw(size!, turn!))),
  at(-50, 14, k.grass(20, dryGrass)),
);

/**
 * This is a finished drawing, not a paint like the `rock` in the rune drawings. Each row gives x,
 * y, size and turn for a raw stone, and the last row lies in front. The darker crag stands behind
 * the one that carries most of the gems.
 */
const rock = unit(
  shadow(4, 4, 68, 32),
  at(26, -10, k.crag(62, 92, k.shade(basalt, -0.1), -0.2)),
  at(-14, 6, k.crag(88, 116, basalt, 0.1)),
  [
    [-30, -34, 40, -34],
    [8, -58, 46, 18],
    [-18, -78, 36, -10],
    [34, -24, 38, 36],
    [-4, -14, 46, 0],
  ].map(([x, y, size, turn]) => at(x!, y!, raw(size!, turn!))),
  at(50, 14, k.stone(24, 16, basalt)),
);

/**
 * The dark opening is painted over the basalt dome and holds its own blue glow and a pool at its
 * foot. The gems come after it, so the first three stand in the entrance, before the dark, while
 * the others sit at the sides and over the arch. Their places are set by hand to fit the opening,
 * which is about 100 wide and 88 high.
 */
const grotto = unit(
  shadow(4, 4, 80, 40),
  at(-50, -14, k.crag(64, 118, k.shade(basalt, -0.1), 0.16)),
  at(50, -12, k.crag(64, 104, k.shade(basalt, -0.14), -0.16)),
  body(
    path(
      'M-82 10C-88 -50 -66 -118 -24 -142C-2 -158 26 -146 46 -126C80 -98 88 -40 82 10C40 26 -40 26 -82 10Z',
    ),
    basalt,
    {
      on: [flat(path('M-90 -20L-40 -150L-10 -150L-50 20Z'), basalt, 'light', 0.3)],
    },
  ),
  body(path('M-50 12C-54 -40 -36 -86 0 -88C36 -86 54 -40 50 12C20 20 -20 20 -50 12Z'), 'night', {
    on: [k.glow(0, -26, 60, 'water', 0.9), flat(k.ellipse(0, 14, 40, 9), 'water')],
  }),
  [
    [-22, 4, 44, -12],
    [20, 4, 52, 10],
    [-2, 10, 40, 0],
    [-56, -60, 34, -40],
    [56, -50, 36, 40],
    [-18, -112, 38, -14],
    [18, -118, 30, 24],
  ].map(([x, y, size, turn]) => at(x!, y!, raw(size!, turn!))),
  at(-72, 16, k.stone(26, 18, basalt)),
  at(70, 18, k.grass(20, dryGrass)),
);

/** The way in is the mouth of a great stone head; a cart brings out what glitters in its throat. */
const mine = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.box({ w: 1.56, d: 1.56, h: 12 }, charred),
  at(-90, -26, k.crag(72, 90, k.shade(basalt, -0.12), 0.2)),
  at(92, -28, k.crag(72, 84, k.shade(basalt, -0.16), -0.2)),
  [-1, 1].map((side) =>
    at(side * 62, -168, k.dragonHorn(82, 'cloth', 0.44), { flip: side < 0, rotate: side * 26 }),
  ),
  body(
    path(
      'M-106 2C-120 -60 -104 -150 -58 -184C-30 -204 30 -204 58 -184C104 -150 120 -60 106 2C60 22 -60 22 -106 2Z',
    ),
    basalt,
    { depth: 18, on: at(0, 20, k.scales(basalt, 240, 240, 34)) },
  ),
  body(path('M-74 8C-84 -50 -66 -94 0 -96C66 -94 84 -50 74 8C30 22 -30 22 -74 8Z'), 'night', {
    on: [
      k.glow(0, -20, 84, 'water', 0.8),
      [-40, -14, 14, 40].map((x, index) => at(x, 2, raw(34 + (index % 2) * 10, x * 0.4))),
    ],
  }),
  [-52, -26, 26, 52].map((x, index) =>
    at(
      x,
      -88 + Math.abs(x) * 0.24,
      body(
        k.poly(
          [
            [-10, -4],
            [10, -4],
            [0, index === 1 || index === 2 ? 20 : 30],
          ],
          2,
        ),
        'cloth',
        { line: 3 },
      ),
    ),
  ),
  [-1, 1].map((side) => [
    body(k.ellipse(side * 44, -138, 19, 15), 'sky', {
      on: flat(k.ellipse(side * 42, -138, 5, 13), 'night', 'line'),
    }),
    body(
      path(
        `M${side * 76} -162C${side * 50} -168 ${side * 28} -156 ${side * 18} -134C${side * 34} -146 ${side * 56} -150 ${side * 76} -146Z`,
      ),
      k.shade(basalt, 0.1),
      { line: 3 },
    ),
    flat(k.ellipse(side * 14, -110, 6, 4.4), basalt, 'line'),
  ]),
  k.moving(
    'cart',
    at(0, 46, k.cart(84, 'timber', at(0, -2, [at(-18, 0, raw(30, -20)), at(18, 0, raw(28, 20)), raw(38)]))),
    [0, 46],
  ),
  at(-110, 18, k.lantern(28, 'sky')),
  at(108, 12, k.flag(66, 'blue')),
  k.moving('glint', at(-30, -20, k.sparkle(14, 'milk')), [-30, -20]),
);

/**
 * The first family goes from chips to the hoard; the others hold the places where the stones are
 * found and the mine. In the mine the teeth follow the curved lip through -88 + |x| * 0.24, which
 * puts the inner pair at about -82 and the outer at about -76.
 */
export const sets = [
  k.family('drsapphire', [chip, rough, cutStone, ring, goblet, crown, hoard]),
  k.family('drsapphiresource', [vein, rock, grotto]),
  k.family('drsapphiregenerator', [mine]),
];
