/*
 * Builds gingerbread treats, houses and spiced rocks out of kit shapes while the module loads, and
 * exports them as two families. Small helpers return lists of parts around a local origin, and the
 * units place those lists with their own offset and turn. Upright things stand on y 0 and rise
 * into negative y, while iso turns block coordinates into points on the page. Parts are listed
 * from back to front, so the order within a unit decides what covers what. Because everything is
 * built at load, a helper has to stand above the first unit that calls it.
 */
import * as k from '../../kit.ts';
import { ginger, icing, lacquer, mustard, pair, spruce } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

const dough = k.mix('tan', 'honey', 0.35);
/**
 * Gloss comes only above radius 6, so the default drop stays matt while the star's middle one, at
 * 9, shines.
 */
const drop = (x: number, y: number, paint: k.Paint, r = 6) =>
  body(k.circle(x, y, r), paint, { line: 2.2, gloss: r > 6 });
/**
 * Callers either wrap their index with % 5 or stay below five, and the non-null assertions rely on
 * that. Taking a colour out would let undefined through as a paint, so the 5s must change with the
 * list.
 */
const paints = ['red', 'leaf', 'lemon', 'sky', 'pink'] as const;

/**
 * Eight steps of 45 degrees close the full turn. All petals are laid before the first seed, since
 * a petal drawn later would overlap the seeds of its neighbour.
 */
const anise = (r: number) => [
  k.times(8, (index) =>
    at(0, 0, body(k.petal(r, r * 0.42, 0.8), 'umber', { line: 2.4 }), { rotate: index * 45 }),
  ),
  k.times(8, (index) =>
    at(0, 0, flat(k.ellipse(0, -r * 0.56, r * 0.08, r * 0.13), 'honey', 'light'), { rotate: index * 45 }),
  ),
];
/**
 * The stick runs from the origin to the right, and its cut end sits at x = length, so a caller
 * places the left end.
 */
const cinnamon = (length: number) => [
  tube(k.line([0, 0], [length, 0]), 'copper', 12),
  body(k.ellipse(length, 0, 5, 7), 'copper', { line: 2.4 }),
  flat(k.ellipse(length, 0, 2, 3), 'timber'),
];
const spice = unit(
  shadow(2, 4, 46, 18),
  at(-24, 0, cinnamon(50), { rotate: -16 }),
  at(-20, -12, cinnamon(44), { rotate: 8 }),
  at(-2, -30, anise(21), { rotate: 12 }),
);

const lump = unit(
  shadow(2, 4, 56, 22),
  body(k.ellipse(0, -2, 58, 20), 'cream', { depth: 3 }),
  body(path('M-42 -6C-52 -34 -26 -52 -4 -50C22 -58 52 -36 42 -8C24 8 -26 8 -42 -6Z'), dough, {
    gloss: true,
    on: stroke(path('M-14 -34Q6 -42 20 -28'), dough, 4, 'dark'),
  }),
  at(
    26,
    -50,
    [
      tube(k.line([-38, 0], [38, 0]), 'wood', 16),
      pair((side) => tube(k.line([side * 42, 0], [side * 54, 0]), lacquer, 8)),
    ],
    { rotate: -22 },
  ),
);

/**
 * The ring of drops uses cosine and sine on an oval of 24 by 18, raised by 2. Index 3 gives an
 * angle of 3.14 and lands near (-24, -2). The sixth drop wraps round to the first colour.
 */
const heart = unit(
  shadow(2, 4, 54, 20),
  at(0, -50, [
    body(k.heart(0, 0, 48), ginger),
    icing('M0 36C-30 14 -38 0 -36 -16C-34 -34 -12 -36 0 -20C12 -36 34 -34 36 -16C38 0 30 14 0 36', 5),
    at(0, -2, k.loveHeart(13, 'red')),
    k.times(6, (index) =>
      drop(Math.cos((index / 6) * 6.28) * 24, Math.sin((index / 6) * 6.28) * 18 - 2, paints[index % 5]!, 4.4),
    ),
  ]),
  tube(path('M-20 -88Q0 -112 20 -88'), lacquer, 5, 2.2),
);

const star = unit(
  shadow(2, 4, 62, 22),
  at(0, -60, [
    body(k.star(0, 0, 64, 5, 0.56, 16), ginger),
    k.stroke(k.star(0, 0, 51, 5, 0.56, 12), 'milk', 5, 'light'),
    body(k.circle(0, 0, 16), 'milk', { line: 2.6 }),
    drop(0, 0, 'red', 9),
    k.times(5, (index) => at(0, 0, drop(0, -38, paints[index]!, 5.4), { rotate: index * 72 })),
  ]),
);

/**
 * Here y is the line of the two lower corners, and the tip lies at y - height. The first tier, 112
 * wide at -26 and 54 high, spans x -56 to 56 with its tip at -80. The hem waves below y and ends
 * at y + 10 in the middle.
 */
const treeTier = (width: number, y: number, height: number) => [
  body(
    path(
      `M${-width / 2} ${y}C${-width * 0.4} ${y - height * 0.4} ${-width * 0.16} ${y - height * 0.9} 0 ${y - height}C${width * 0.16} ${y - height * 0.9} ${width * 0.4} ${y - height * 0.4} ${width / 2} ${y}C${width * 0.3} ${y + 14} ${width * 0.16} ${y + 2} 0 ${y + 10}C${-width * 0.16} ${y + 2} ${-width * 0.3} ${y + 14} ${-width / 2} ${y}Z`,
    ),
    ginger,
  ),
  icing(
    `M${-width * 0.42} ${y - 4}Q${-width * 0.26} ${y + 2} ${-width * 0.14} ${y - 6}Q0 ${y + 4} ${width * 0.14} ${y - 6}Q${width * 0.26} ${y + 2} ${width * 0.42} ${y - 4}`,
    5,
  ),
];
/**
 * Tiers go from the bottom up, so that each upper hem hides the tip beneath it: the second starts
 * at -62, below the first tip at -80. The last tip is at -94 - 46 = -140, which is why the star
 * sits at -142. Moving one tier means moving its neighbours and the drops.
 */
const breadTree = unit(
  shadow(2, 4, 60, 24),
  body(k.ellipse(0, -2, 54, 22), 'cream', { depth: 4 }),
  body(k.rect(-10, -30, 20, 30, 4), k.shade(ginger, -0.16)),
  treeTier(112, -26, 54),
  treeTier(88, -62, 50),
  treeTier(60, -94, 46),
  [
    [-30, -36],
    [4, -40],
    [32, -36],
    [-16, -72],
    [18, -72],
    [0, -104],
  ].map(([x, y], index) => drop(x!, y!, paints[index % 5]!, 5.4)),
  at(0, -142, k.goldStar(15)),
);

/**
 * The icing keeps 6 inside the face on each side, with the foot of the wall at y 0. A face of 88
 * by 84 gets a line from x -38 to 38 and from y -78 to -6.
 */
const tile = (width: number, height: number) => [
  icing(
    `M${-width / 2 + 6} -6L${-width / 2 + 6} ${-height + 6}L${width / 2 - 6} ${-height + 6}L${width / 2 - 6} -6Z`,
    4,
  ),
];
/**
 * The given point is the middle of the sill, so pane(28, -34) fills the wall from y -58 up to its
 * sill at -34.
 */
const pane = (x: number, y: number) =>
  at(x, y, [
    flat(k.rect(-10, -24, 20, 24, 3), 'lemon', 'light'),
    k.stroke(k.rect(-10, -24, 20, 24, 3), 'milk', 4, 'light'),
    k.stroke(k.line([0, -24], [0, 0]), 'milk', 3, 'light'),
  ]);
const wall = unit(
  shadow({ w: 0.92, d: 0.24 }),
  k.box({ w: 0.88, d: 0.13, h: 84 }, ginger, {
    left: [
      tile(88, 84),
      at(0, 0, [body(path('M-13 0L-13 -34C-13 -48 13 -48 13 -34L13 0Z'), lacquer, { line: 2.6 })]),
      pane(-28, -34),
      pane(28, -34),
    ],
  }),
  [-0.36, -0.12, 0.12, 0.36].map((u, index) =>
    at(...iso(u, 0, 88), k.candy(9, paints[index]!, 'milk'), { rotate: 30 }),
  ),
  at(...iso(-0.3, 0.28), k.marshmallows(30)),
);

/** Gable roof of gingerbread over a block, its ridge along u. */
const breadRoof = (block: k.Block, rise: number, dots = 5) => {
  // Position defaults to the origin, so a caller with a centred block on the ground needs to give
  // only w, d and h.
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  // The ridge runs above the middle of the depth and sticks out 0.06 at both ends. A block 0.78
  // wide gets a ridge from u -0.45 to 0.45.
  const [near, far] = [iso(u + w / 2 + 0.06, v, z + h + rise), iso(u - w / 2 - 0.06, v, z + h + rise)];
  // The front eaves reach 0.08 past the wall and hang 8 below the top of the block, which hides
  // the seam between wall and roof.
  const [low, lowFar] = [
    iso(u + w / 2 + 0.06, v + d / 2 + 0.08, z + h - 8),
    iso(u - w / 2 - 0.06, v + d / 2 + 0.08, z + h - 8),
  ];
  // The rear slope faces away, so this one corner is enough for it: it gives the white edge that
  // is laid first, behind the front slope.
  const behind = iso(u + w / 2 + 0.06, v - d / 2 - 0.08, z + h - 8);
  const between = (a: k.Point, b: k.Point, part: number): k.Point => [
    a[0] + (b[0] - a[0]) * part,
    a[1] + (b[1] - a[1]) * part,
  ];
  return [
    tube([near, behind], 'milk', 11),
    body(k.poly([lowFar, low, near, far], 5), k.shade(ginger, -0.12), {
      on: [0.25, 0.5, 0.75].map((part) =>
        k.times(dots, (index) => {
          const [a, b] = [between(lowFar, far, part), between(low, near, part)];
          // The first step finds the ends of a row on the two sloping edges, the second walks
          // between them. The middle row starts at 0.75 instead of 0.4, which staggers the dots.
          // With five dots its last one lies at 4.75 / 5 = 0.95, still on the slope.
          const [x, y] = between(a, b, (index + (part === 0.5 ? 0.75 : 0.4)) / dots);
          // The rounding gives 1, 2 and 3 for the three rows, so each row starts one colour
          // further on.
          return drop(x, y, paints[(index + Math.round(part * 4)) % 5]!, 5);
        }),
      ),
    }),
    tube([lowFar, low], 'milk', 11),
    tube([near, low], 'milk', 11),
    tube([far, near], 'milk', 12),
  ];
};
/**
 * The gable stands at u 0.37, half the width of the base, and peaks at 74, under a ridge at 14 +
 * 74 = 88. The roof comes after the gable to cover its slanting edges.
 */
const roofOnly = unit(
  shadow({ w: 0.9, d: 0.7 }),
  k.box({ w: 0.74, d: 0.56, h: 16 }, ginger),
  at(0, -10, [
    body(k.poly([iso(0.37, 0.28, 10), iso(0.37, -0.28, 10), iso(0.37, 0, 74)]), k.shade(ginger, -0.2)),
    breadRoof({ w: 0.78, d: 0.58, h: 14 }, 74, 5),
  ]),
  at(...iso(-0.1, -0.06, 92), [
    k.box({ w: 0.14, d: 0.14, h: 30 }, lacquer, { line: 2.8 }),
    at(0, -32, k.softServe(14, 22, 'milk', 3)),
  ]),
);

/**
 * Faces are measured in hundredths of a block unit, hence w * 100 for the icing. The front windows
 * appear only above a width of 0.6, which both 0.72 and 0.66 pass. The gable has to come before
 * the roof, whose overhang covers its edges.
 */
const cottageOf = (w: number, d: number, h: number, rise: number) => [
  k.box({ w, d, h }, ginger, {
    left: [
      tile(w * 100, h),
      body(path('M-13 0L-13 -34C-13 -48 13 -48 13 -34L13 0Z'), lacquer, { line: 2.6 }),
      flat(k.circle(7, -18, 2.6), 'gold'),
      w > 0.6 && [pane(-27, -14), pane(27, -14)],
    ],
    right: [tile(d * 100, h), pane(0, -18)],
  }),
  body(k.poly([iso(w / 2, d / 2, h), iso(w / 2, -d / 2, h), iso(w / 2, 0, h + rise)]), k.shade(ginger, -0.2)),
  breadRoof({ w, d, h }, rise, 4),
];
/**
 * Height lengthens only the straight stem; the hook keeps its shape and adds 14, so the default of
 * 46 peaks at 60.
 */
const canes = (u: number, v: number, height = 46) =>
  at(
    ...iso(u, v),
    k.candyCane(
      [
        [0, 0],
        [0, -height],
        [3, -height - 10],
        [12, -height - 14],
        [20, -height - 8],
      ],
      9,
    ),
  );
const cottage = unit(
  shadow({ w: 0.96, d: 0.92 }),
  k.box({ w: 0.96, d: 0.92, h: 8 }, 'cream'),
  at(0, -8, cottageOf(0.72, 0.62, 60, 58)),
  canes(-0.42, 0.42),
  at(...iso(0.2, 0.42, 8), [
    k.body(k.circle(0, -8, 9), spruce, { line: 2.6 }),
    at(0, -14, k.body(k.circle(0, -6, 7), spruce, { line: 2.6 })),
  ]),
  at(...iso(0.43, 0.4, 8), k.lollipop(44, 'pink', 'milk')),
);

/**
 * The group is raised by 10 to stand on the slab of that height. Both rear towers come before the
 * house and the front tower after it, so that they overlap properly. Each cone is placed at minus
 * the height of its cylinder, so the two numbers must change together.
 */
const palace = unit(
  shadow({ w: 1, d: 1 }),
  k.glow(0, -90, 130, 'honey', 0.4),
  k.box({ w: 1, d: 1, h: 10 }, 'cream'),
  at(0, -10, [
    at(...iso(-0.3, -0.3), [
      k.cylinder(21, 124, ginger, { on: [-30, -64, -98].map((y) => icing(`M-24 ${y}Q0 ${y + 14} 24 ${y}`)) }),
      at(0, -86, pane(0, 0)),
      at(0, -124, [
        k.cone(
          28,
          52,
          lacquer,
          [-14, -32].map((y) => icing(`M-30 ${y}Q0 ${y + 18} 30 ${y}`, 4)),
        ),
        at(0, -54, k.goldStar(12)),
      ]),
    ]),
    at(...iso(0.3, -0.28), [
      k.cylinder(18, 88, ginger, { on: [-26, -58].map((y) => icing(`M-22 ${y}Q0 ${y + 12} 22 ${y}`)) }),
      at(0, -88, [
        k.cone(
          25,
          44,
          spruce,
          [-14, -30].map((y) => icing(`M-28 ${y}Q0 ${y + 16} 28 ${y}`, 4)),
        ),
        at(0, -46, drop(0, 0, 'red', 7)),
      ]),
    ]),
    at(...iso(0.02, 0.04), cottageOf(0.66, 0.56, 74, 60)),
    at(...iso(-0.34, 0.34), [
      k.cylinder(16, 76, ginger, { on: [-22, -50].map((y) => icing(`M-20 ${y}Q0 ${y + 12} 20 ${y}`)) }),
      at(0, -76, [
        k.cone(
          22,
          42,
          mustard,
          [-14, -28].map((y) => icing(`M-26 ${y}Q0 ${y + 14} 26 ${y}`, 4)),
        ),
        at(0, -44, drop(0, 0, 'pink', 7)),
      ]),
    ]),
  ]),
  canes(0.44, 0.42, 34),
  canes(0.1, 0.48, 30),
);

// Rocks that smell of Christmas.

const rockOf = (width: number, height: number, lean: number, paint: k.Paint = 'copper') =>
  k.crag(width, height, paint, lean);
const cinnamonStone = unit(
  shadow(2, 4, 48, 20),
  rockOf(84, 48, 0.1),
  at(-30, 10, cinnamon(34), { rotate: -10 }),
  at(26, 4, anise(12)),
);
const gingerRock = unit(
  shadow(2, 4, 64, 28),
  at(26, -6, rockOf(66, 62, -0.2, ginger)),
  at(-18, 4, rockOf(84, 90, 0.14)),
  at(36, 12, anise(15)),
  at(-48, 14, cinnamon(40), { rotate: -8 }),
);
/**
 * The low third rock comes last of the three and covers the feet of the tall ones. The drips start
 * 12 below each top: -6 - 146 = -152 against -140, and -12 - 118 = -130 against -118.
 */
const cliff = unit(
  shadow(2, 6, 84, 40),
  at(38, -12, rockOf(82, 118, -0.16, ginger)),
  at(-36, -6, rockOf(86, 146, 0.14)),
  at(10, 10, rockOf(84, 70, -0.06, k.mix('copper', 'honey', 0.3))),
  at(-36, -140, k.drips(46, 22, 'milk', 4, 4)),
  at(38, -118, k.drips(40, 20, 'milk', 4, 4)),
  at(48, 16, anise(18)),
  at(-62, 18, cinnamon(46), { rotate: -6 }),
);

/**
 * Scaling wraps the finished unit, so shadow and parts grow together and the coordinates inside a
 * unit stay as written.
 */
export const sets = [
  k.family('xmbread', [
    spice,
    k.scaled(0.86, lump),
    k.scaled(1.06, heart),
    k.scaled(1.04, star),
    k.scaled(0.95, breadTree),
    k.scaled(1.1, wall),
    roofOnly,
    cottage,
    palace,
  ]),
  k.family('xmbreadsource', [cinnamonStone, gingerRock, cliff]),
];
