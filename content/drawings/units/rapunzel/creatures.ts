/*
 * Draws a chameleon from egg to rainbow coat, the foliage it hides in, and four woodland animals.
 * Shared builders do the repeated work: one function draws the three hatched chameleons from a few
 * options, another fans out jungle leaves, and a common face goes on each animal's head. They
 * return plain art in local coordinates, which the units shift, turn and scale with at. Everything
 * is built while the module loads, so helpers and paints have to stand above the units that call
 * on them. Lists are painted from back to front, and many details rely on a later shape hiding the
 * end of an earlier one.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * A paint, not a function. It is the default for both the chameleon and the eyes in the leaves,
 * and the tail that sticks out of the thicket is a shade of it, so the hidden animal matches the
 * visible one.
 */
const skinOf = k.mix('lime', 'leaf', 0.34);

/**
 * Every field may be left out, and the argument as a whole too. Stripes are given in the body's
 * coordinates, not the head's; the head merely checks that there are some and then adds one dark
 * patch of its own.
 */
interface ChameleonOptions {
  /**
   * Colours tail, legs, body and head alike. The belly, the eye socket and the line of the mouth
   * derive from it, so a new coat needs no other change.
   */
  paint?: k.Paint;
  /** On its side. */
  stripes?: k.Art;
  /** Thorns along its back. */
  crest?: k.Paint | false;
  /** Parts of its size by which the head is larger: the young are all head. */
  head?: number;
}

/** Chameleon that looks to the left, its feet on (0, 0); about 140 long. */
const chameleon = ({ paint = skinOf, stripes, crest = false, head = 1 }: ChameleonOptions = {}) => {
  // x is where the leg leaves the body and out is how far the knee bends, negative to the left.
  // The foot comes back to 0.4 of that: leg(16, 12) has its knee at 28 and its foot at 20.8, with
  // toes at 13.8 and 23.8. The toes sit at -7 and 3, not evenly, because the animal faces left.
  const leg = (x: number, out: number) => [
    tube(
      [
        [x, -18],
        [x + out, -9],
        [x + out * 0.4, 1],
      ],
      paint,
      10,
    ),
    [-7, 3].map((toe) => body(k.ellipse(x + out * 0.4 + toe, 4, 6.5, 4.6), paint, { line: 2.4 })),
  ];
  // Tail, far legs and crest come before the body, which covers their roots; the near legs and the
  // head come after it. The far legs are the same shapes pushed a little to the right. Without a
  // crest the list holds false at that place, and stripes may be undefined. The head is scaled
  // about its own origin at (-30, -44), so a bigger one grows from the neck and leaves the feet
  // alone: at 1.34 the snout moves from x -64 to about -75.6.
  return [
    k.taper(
      [
        [30, -36],
        [58, -40],
        [78, -26],
        [78, -5],
        [60, 2],
        [47, -9],
        [54, -22],
        [64, -18],
      ],
      19,
      6,
      paint,
    ),
    at(6, 0, leg(18, 12)),
    at(8, -2, leg(-22, -10)),
    crest &&
      k.thorns(
        [
          [-24, -58],
          [4, -66],
          [30, -54],
          [44, -42],
        ],
        17,
        crest,
        7,
      ),
    body(
      k.blob([
        [-34, -34],
        [-20, -56],
        [8, -64],
        [34, -52],
        [44, -34],
        [24, -15],
        [-6, -10],
        [-28, -16],
      ]),
      paint,
      { on: [flat(k.ellipse(0, -8, 40, 15), paint, 'light', 0.8), stripes] },
    ),
    leg(16, 12),
    leg(-18, -12),
    at(
      -30,
      -44,
      [
        body(
          k.blob([
            [-34, 2],
            [-30, -14],
            [-16, -25],
            [8, -44],
            [16, -22],
            [14, 4],
            [-6, 13],
            [-26, 11],
          ]),
          paint,
          { on: stripes && at(0, 0, flat(path('M10 -50L20 -10L6 20L-2 -20Z'), paint, 'dark', 0.4)) },
        ),
        stroke(
          k.curve([
            [-33, 3],
            [-16, 6],
            [0, -3],
          ]),
          paint,
          3.4,
        ),
        body(k.circle(-9, -11, 14), k.shade(paint, 0.3), { line: 3 }),
        stroke(k.circle(-9, -11, 9.6), paint, 2, 'dark', 0.7),
        flat(k.circle(-11, -11, 6.6), 'ink', 'line'),
        flat(k.circle(-13, -14, 2.6), 'milk', 'shine'),
        flat(k.ellipse(2, 3, 5, 3.4), 'coral', 'base', 0.6),
      ],
      { scale: head },
    ),
  ];
};

/**
 * Places are in the coordinates of the shape the spots lie on. Each spot is a little flat, 5 by 4
 * at the default r. The type does not demand pairs, and the ! silences the compiler, so an entry
 * with one number would pass unnoticed.
 */
const spots = (places: number[][], paint: k.Paint, r = 5) =>
  places.map(([x, y]) => flat(k.ellipse(x!, y!, r, r * 0.8), paint));

/**
 * Centred on x 0. Only the x values follow length; the bends and the thickness of 12 stay the
 * same, so a long twig looks straighter. Extras are painted over the wood in the twig's own
 * coordinates: at length 136 the right end is x 68, which is why the leaves of the perch sit at 64
 * and 56.
 */
const twig = (length: number, ...more: k.Art[]) => [
  tube(
    [
      [-length * 0.5, 6],
      [-length * 0.16, 0],
      [length * 0.2, 4],
      [length * 0.5, -6],
    ],
    'timber',
    12,
  ),
  more,
];

/**
 * The egg has its origin at its middle, so with a half height of 31 placed at -26 it reaches 5
 * below the ground line and looks settled between the leaves. The pink patch runs out to -30 and
 * 32 although the shell is 24 to either side; it counts on `on` to cut it at the outline. The
 * spots follow the patch so that the lower two lie on the pink.
 */
const chameleonEgg = unit(
  shadow(2, 4, 44, 18),
  at(-4, 6, k.leaf(74, 40, 'leaf'), { rotate: -72 }),
  at(4, 8, k.leaf(64, 34, 'pine'), { rotate: 76 }),
  // It cannot decide on a colour even now.
  at(
    0,
    -26,
    body(k.ellipse(0, 0, 24, 31), 'lime', {
      gloss: true,
      on: [
        flat(path('M-30 40L-30 2C-14 12 -4 -8 8 4C16 10 24 4 32 -6L32 40Z'), 'pink'),
        spots(
          [
            [-10, -14],
            [8, -18],
            [14, -4],
          ],
          'leaf',
        ),
        spots(
          [
            [-12, 16],
            [4, 20],
          ],
          'lemon',
        ),
      ],
    }),
    { rotate: 8 },
  ),
);

/**
 * The two scales multiply: the body shrinks to 0.78, but the head ends at 1.34 * 0.78, about 1.05,
 * as large as on a grown one. Change one and the other has to be weighed again.
 */
const babyChameleon = unit(
  shadow(4, 4, 52, 18),
  at(
    6,
    0,
    chameleon({
      head: 1.34,
      stripes: spots(
        [
          [-10, -44],
          [10, -48],
          [26, -38],
          [4, -30],
        ],
        'leaf',
      ),
    }),
    {
      scale: 0.78,
    },
  ),
);

/**
 * Multiplying the turn by side opens the wings to 50 degrees left and right. The body follows and
 * covers the point where they meet.
 */
const fly = at(0, 0, [
  [-1, 1].map((side) => at(0, -3, body(k.petal(14, 9, 0.1), 'ice', { line: 2 }), { rotate: side * 50 })),
  body(k.ellipse(0, 0, 6, 5), 'ink', { line: 2 }),
]);

/**
 * The tongue is placed by hand in the unit's coordinates. The head's origin lands at (10 - 30, -56
 * - 44) = (-20, -100), and the left end of the mouth at (-53, -97), where the tongue starts at
 * (-52, -98). Moving the chameleon or giving it another head size means moving the tongue as well.
 * It is stroked twice on the same curve, 8 wide and then 4.4, which leaves a rim, and the fly
 * comes last to cover the tip.
 */
const onTwig = unit(
  shadow(0, 4, 56, 20),
  // A forked branch, stuck into the ground.
  tube(
    [
      [20, 4],
      [18, -24],
      [2, -50],
    ],
    'timber',
    14,
  ),
  at(
    6,
    -54,
    twig(
      136,
      at(64, -8, k.leaf(30, 17), { rotate: 50 }),
      at(56, -2, k.leaf(26, 15, 'pine'), { rotate: 120 }),
    ),
  ),
  at(
    10,
    -56,
    chameleon({
      paint: k.mix('lime', 'teal', 0.34),
      stripes: [-22, 0, 22].map((x) =>
        flat(path(`M${x - 5} -70L${x + 7} -70L${x + 3} -4L${x - 3} -4Z`), 'lemon'),
      ),
      crest: 'lemon',
    }),
  ),
  // The tongue is as long as he is.
  stroke(
    k.curve([
      [-52, -98],
      [-66, -104],
      [-78, -124],
    ]),
    'pink',
    8,
  ),
  stroke(
    k.curve([
      [-52, -98],
      [-66, -104],
      [-78, -124],
    ]),
    'pink',
    4.4,
    'base',
  ),
  at(-80, -132, fly),
);

/**
 * Listed from snout to tail. The length matters as well as the order: six bands at steps of 16 are
 * what it takes to cover the body.
 */
const bands = ['red', 'flame', 'lemon', 'leaf', 'water', 'violet'] as const;
/**
 * Each band is 17 wide at steps of 16, so neighbours overlap by one and no pink skin shows between
 * them. The first starts at -44 and the last ends at 53 along the top, past both ends of the body.
 * Legs, tail and head keep the pink coat. The inner scale of 1.34 is reduced by the outer 0.94, so
 * he ends up about 1.26 times the plain size, while twig and trunk get the 0.94 alone.
 */
const rainbow = k.scaled(
  0.94,
  unit(
    shadow(0, 6, 70, 28),
    tube(
      [
        [26, 8],
        [22, -20],
        [0, -44],
      ],
      'timber',
      18,
    ),
    tube(
      [
        [16, -26],
        [44, -44],
        [62, -40],
      ],
      'timber',
      11,
    ),
    at(66, -44, k.blossom(15, 'pink')),
    at(0, -48, twig(170)),
    at(-74, -46, [k.leaf(32, 18, 'leaf'), at(0, 0, k.blossom(14, 'rose'))], { rotate: -60 }),
    at(82, -56, k.leaf(34, 18, 'leaf'), { rotate: 60 }),
    at(
      12,
      -50,
      chameleon({
        paint: k.mix('pink', 'coral', 0.3),
        stripes: bands.map((paint, index) =>
          flat(
            path(
              `M${-44 + index * 16} -80L${-27 + index * 16} -80L${-31 + index * 16} 0L${-48 + index * 16} 0Z`,
            ),
            paint,
          ),
        ),
        crest: 'gold',
        head: 1.08,
      }),
      { scale: 1.34 },
    ),
    at(-26, -176, k.sparkle(15, 'lemon')),
    at(84, -118, k.sparkle(12, 'milk')),
  ),
);

/** Large leaf with slits, as they grow in the jungle, from (0, 0) upwards. */
const jungleLeaf = (size: number, paint: k.Paint = 'leaf') => {
  // One edge of the leaf from base to tip, in parts of its size; the points go out and in by
  // turns, which makes the slits. sign mirrors the edge: at size 100 the pair [0.4, 0.38] becomes
  // (-40, -38) on the left and (40, -38) on the right.
  const side = (sign: number): k.Point[] =>
    [
      [0.2, 0.06],
      [0.34, 0.2],
      [0.16, 0.28],
      [0.4, 0.38],
      [0.18, 0.46],
      [0.38, 0.58],
      [0.16, 0.64],
      [0.28, 0.78],
      [0.1, 0.82],
    ].map(([x, y]) => [sign * x! * size, -y! * size]);
  // The outline climbs the left edge, passes the tip and comes down the right one. The right edge
  // is listed upwards too, so it must be reversed; otherwise the line would jump from the tip to
  // the base and cross the leaf. The rib stops at 0.86 of the height, short of the tip.
  return body(k.poly([[0, 0], ...side(-1), [0, -size], ...side(1).reverse()], size * 0.06), paint, {
    on: stroke(k.line([0, 0], [0, -size * 0.86]), paint, 4, 'light'),
  });
};

/** Somebody looks out of the leaves. */
const lookout = (r: number, paint: k.Paint = skinOf) => [
  body(k.circle(0, 0, r), k.shade(paint, 0.24), { line: 3 }),
  stroke(k.circle(0, 0, r * 0.72), paint, 2, 'dark', 0.7),
  flat(k.circle(-r * 0.14, 0, r * 0.5), 'ink', 'line'),
  flat(k.circle(-r * 0.3, -r * 0.22, r * 0.2), 'milk', 'shine'),
];

/**
 * Takes turns with plain leaf by index. As the lists below go left, right, left, right and end in
 * the middle, the leaves on the left and in the middle are plain and those on the right have this
 * mix. An entry added in between swaps the paints after it.
 */
const jungle = k.mix('pine', 'leaf', 0.3);
/** Leaves that spread from the ground, each as [turn, size], the far ones first. */
const spreading = (leaves: [turn: number, size: number][], y = 0) =>
  leaves.map(([turn, size], index) =>
    at(turn * 0.24, y, jungleLeaf(size, index % 2 ? jungle : 'leaf'), { rotate: turn }),
  );

/**
 * Two layers with the eyes between them: big leaves behind, then the eyes, then small leaves that
 * start lower, at y 8. Eyes moved to the end would sit on top of the bush instead of peering out.
 * The eyes are 32 apart with a radius of 13, which leaves a gap of 6. Feet of the leaves spread
 * with their turn, so -68 starts at x -20.4.
 */
const jungleBush = unit(
  shadow(2, 4, 62, 26),
  spreading([
    [-72, 76],
    [70, 78],
    [-38, 92],
    [36, 94],
    [0, 98],
  ]),
  at(-18, -36, lookout(13)),
  at(14, -35, lookout(13)),
  [-68, 66, -34, 32, 0].map((turn, index) =>
    at(turn * 0.3, 8, k.leaf(40, 21, index % 2 ? jungle : 'leaf'), { rotate: turn }),
  ),
);

/**
 * Built in layers like the bush, with flowers behind the eyes and a vine between eyes and front
 * leaves. The first two eyes take the default skin and make a pair; the violet one is smaller and
 * belongs to somebody else. The tail has to stay last, or the front leaves would cover it and the
 * joke would be lost.
 */
const tangled = unit(
  shadow(2, 5, 76, 34),
  spreading([
    [-80, 98],
    [78, 100],
    [-54, 124],
    [52, 126],
    [-26, 148],
    [24, 144],
    [0, 124],
  ]),
  at(-60, -86, k.blossom(19, 'pink')),
  at(64, -80, k.blossom(17, 'flame')),
  at(4, -118, k.blossom(18, 'rose')),
  at(-24, -56, lookout(16)),
  at(16, -54, lookout(16)),
  at(50, -44, lookout(10, 'violet')),
  tube(
    [
      [-76, -2],
      [-40, -34],
      [4, -22],
      [44, -28],
      [78, 0],
    ],
    'moss',
    7,
    2.6,
  ),
  [-74, 72, -42, 40, -12, 14].map((turn, index) =>
    at(turn * 0.4, 14, k.leaf(50, 26, index % 2 ? jungle : 'leaf'), { rotate: turn }),
  ),
  // The tail of somebody who thinks that he is hidden.
  k.taper(
    [
      [30, 4],
      [58, -8],
      [76, 6],
      [64, 22],
      [50, 14],
      [58, 6],
    ],
    15,
    6,
    k.shade(skinOf, 0.2),
  ),
);

/** Bright eyes, a nose and cheeks for a head of radius `r`. */
const muzzle = (r: number, nose: k.Paint = 'ink', cheeks: k.Paint = 'coral') => [
  [-1, 1].map((side) => flat(k.ellipse(side * r * 0.66, r * 0.34, r * 0.2, r * 0.14), cheeks, 'base', 0.6)),
  k.eyes(r, 'umber', { wide: 0.46, size: 0.9 }).open,
  at(0, r * 0.3, [
    stroke(
      k.curve([
        [-r * 0.2, r * 0.22],
        [-r * 0.08, r * 0.3],
        [0, r * 0.14],
        [r * 0.08, r * 0.3],
        [r * 0.2, r * 0.22],
      ]),
      'ink',
      2.6,
    ),
    body(k.ellipse(0, 0, r * 0.15, r * 0.11), nose, { line: 2, depth: 1 }),
  ]),
];

/**
 * Shared by belly, ears and head, which overlap and so have to match.
 */
const grey = k.mix('slate', 'milk', 0.3);
/**
 * The ears come before the head, which hides their inner halves: they reach in to x 6, while the
 * head is 26 to either side. The cheese lies over the belly, and the paws follow it so that they
 * seem to hold it. The face is laid out for a radius of 24, between the head's 26 and 22.
 */
const mouse = unit(
  shadow(2, 3, 42, 17),
  k.taper(
    [
      [16, -6],
      [40, -2],
      [52, -16],
      [42, -30],
      [52, -42],
    ],
    7,
    3,
    'rose',
  ),
  body(k.ellipse(2, -18, 24, 21), grey, { on: flat(k.ellipse(0, -10, 14, 14), 'milk') }),
  [-11, 13].map((x) => body(k.ellipse(x, 1, 9, 5), 'rose', { line: 2.6 })),
  [-1, 1].map((side) => [
    body(k.circle(side * 23, -58, 17), grey),
    flat(k.circle(side * 23, -57, 10.5), 'rose'),
  ]),
  body(k.ellipse(0, -42, 26, 22), grey),
  at(0, -43, muzzle(24, 'pink')),
  // Cheese, of course.
  at(-2, -16, [
    body(
      k.poly(
        [
          [-17, 8],
          [15, 10],
          [18, -8],
        ],
        3,
      ),
      'gold',
      { on: [flat(k.circle(6, 4, 3.6), 'gold', 'dark'), flat(k.circle(12, -2, 2.6), 'gold', 'dark')] },
    ),
  ]),
  [-13, 13].map((x) => body(k.circle(x, -16, 5), 'rose', { line: 2.4 })),
);

/**
 * One coat for tail, body, ears and paws; the streak on the tail is the light tone of the same
 * paint.
 */
const russet = k.mix('brick', 'flame', 0.42);
/**
 * The tail is first because its root lies behind the body. The head is centred on x -6, and that
 * number recurs in the ears, the cream patch and the face, so they move together. Each ear's tuft
 * is drawn in the ear's own coordinates and leans outwards with it. The acorn comes before the
 * paws, which close over it.
 */
const squirrel = unit(
  shadow(10, 4, 54, 22),
  // The tail is half of him.
  body(
    path(
      'M14 -2C40 8 66 -8 66 -40C68 -66 56 -74 60 -96C62 -112 48 -126 30 -120C8 -114 4 -90 18 -78C30 -66 24 -44 14 -28Z',
    ),
    russet,
    {
      on: [
        stroke(
          k.curve([
            [28, -10],
            [50, -36],
            [42, -74],
            [44, -100],
          ]),
          russet,
          15,
          'light',
          0.7,
        ),
      ],
    },
  ),
  body(k.ellipse(-4, -26, 27, 29), russet, { on: flat(k.ellipse(-8, -18, 16, 22), 'cream') }),
  [-19, 11].map((x) => body(k.ellipse(x, 2, 13, 7), russet, { line: 3 })),
  [-1, 1].map((side) =>
    at(
      -6 + side * 19,
      -84,
      [body(k.petal(30, 19, 0.9), russet), stroke(k.line([0, -24], [side * 4, -36]), russet, 4)],
      { rotate: side * 14 },
    ),
  ),
  body(k.ellipse(-6, -68, 31, 26), russet, { on: flat(k.ellipse(-6, -52, 18, 13), 'cream') }),
  at(-6, -70, muzzle(28)),
  // His acorn.
  at(-8, -30, [
    body(k.ellipse(0, 3, 12, 14), 'clay', { gloss: true }),
    body(path('M-15 -3C-13 -15 13 -15 15 -3C6 2 -6 2 -15 -3Z'), 'timber'),
    stroke(k.line([0, -12], [3, -19]), 'timber', 4),
  ]),
  [-22, 8].map((x) => body(k.circle(x, -29, 6.5), russet, { line: 2.8 })),
);

/**
 * Kept a touch away from plain milk, which the shirt front, the teeth and the watch face use, so
 * that these still show against the fur.
 */
const snowy = k.mix('milk', 'ice', 0.12);
/**
 * The tail goes before the body, leaving just its outer side in view, and the waistcoat lies over
 * the body before the feet and the head. The teeth are 6 wide at -3 and 3, so they meet in the
 * middle, and they follow the face in order to hang over the mouth. The chain ends at (34, -28),
 * under the watch centred near (38, -40), so its loose end is hidden. The paw on that side comes
 * after the watch and grips it.
 */
const rabbit = unit(
  shadow(2, 4, 54, 22),
  body(k.circle(34, -16, 13), snowy),
  body(k.ellipse(0, -32, 34, 36), snowy),
  // A waistcoat, and a watch, because he is late.
  body(
    path('M-31 -44C-36 -22 -30 -8 -20 -2C-8 4 8 4 20 -2C30 -8 36 -22 31 -44C18 -52 -18 -52 -31 -44Z'),
    'teal',
    {
      on: [
        flat(path('M-8 -56L8 -56L0 -26Z'), 'milk'),
        stroke(k.line([0, -28], [0, 6]), 'teal', 3, 'line'),
        [-20, -8].map((y) => flat(k.circle(-5, y, 3), 'gold')),
      ],
    },
  ),
  [-19, 19].map((x) => body(k.ellipse(x, 2, 17, 8), snowy)),
  [-1, 1].map((side) =>
    at(side * 15, -108, [body(k.petal(60, 24, 0.1), snowy), at(0, -6, flat(k.petal(44, 11, 0.1), 'rose'))], {
      rotate: side * 9,
    }),
  ),
  body(k.ellipse(0, -88, 35, 30), snowy),
  at(0, -90, muzzle(32, 'pink')),
  at(
    0,
    -68,
    [-3, 3].map((x) => body(k.rect(x - 3, 0, 6, 9, 1.5), 'milk', { line: 2 })),
  ),
  stroke(
    k.curve([
      [4, -18],
      [22, -6],
      [34, -28],
    ]),
    'gold',
    3.4,
    'base',
  ),
  at(38, -40, [
    k.coin(16, 'gold', [
      flat(k.circle(0, 0, 10.5), 'milk'),
      stroke(k.line([0, -7], [0, 0], [5, 3]), 'ink', 2.4),
    ]),
  ]),
  body(k.circle(28, -30, 7.5), snowy, { line: 2.8 }),
  body(k.circle(-26, -32, 7.5), snowy, { line: 2.8 }),
);

/**
 * The coat of trunk, neck, head, ears and near legs; the far legs take a shade of it.
 */
const dun = k.mix('clay', 'flame', 0.24);
/**
 * Unlike the chameleon's spots these have a fixed size and paint. The places belong to the shape
 * they lie on, so trunk and head each need their own list.
 */
const freckles = (places: number[][]) => places.map(([x, y]) => flat(k.ellipse(x!, y!, 4.6, 3.8), 'cream'));
/**
 * x is the top of the leg and foot the place of its hoof, so a difference between them makes it
 * slant. The knee has gone 0.4 of the way: fawnLeg(-30, -38) bends at x -33.2.
 */
const fawnLeg = (x: number, foot: number, back = false) => {
  // Sets the far pair apart from the near pair, which stands in front of it in the plain coat. The
  // flag alters the paint alone; being behind comes from the caller's order.
  const paint = back ? k.shade(dun, -0.16) : dun;
  // The limb ends at y -4 and the hoof begins at -8, so the hoof, wider than the limb's 9 and
  // painted later, caps its end.
  return [
    k.taper(
      [
        [x, -62],
        [x + (foot - x) * 0.4, -32],
        [foot, -4],
      ],
      18,
      9,
      paint,
    ),
    body(
      k.poly(
        [
          [foot - 6, -8],
          [foot + 6, -8],
          [foot + 8, 3],
          [foot - 8, 3],
        ],
        2,
      ),
      'ink',
      { line: 2.4 },
    ),
  ];
};
/**
 * Far legs and tail come before the trunk, which hides their tops, and the near legs after it.
 * Neck, ears, head and face follow in that order, so each covers the joint of the one before. Ears
 * and face are placed around x -36, the middle of the head, and shift with it. The garland comes
 * after the neck it hangs on, its daisies going milk, pink, milk, pink.
 */
const fawn = unit(
  shadow(4, 4, 62, 24),
  fawnLeg(-22, -16, true),
  fawnLeg(38, 32, true),
  at(56, -80, body(k.petal(26, 18, 0.4), 'cream'), { rotate: 50 }),
  body(
    k.blob([
      [-36, -66],
      [-24, -92],
      [14, -92],
      [48, -96],
      [58, -72],
      [42, -52],
      [0, -48],
      [-28, -50],
    ]),
    dun,
    {
      on: [
        flat(k.ellipse(4, -44, 46, 12), 'cream'),
        freckles([
          [-4, -82],
          [12, -74],
          [26, -84],
          [40, -74],
          [30, -66],
          [46, -86],
        ]),
      ],
    },
  ),
  fawnLeg(-30, -38),
  fawnLeg(46, 50),
  k.taper(
    [
      [-24, -76],
      [-34, -96],
      [-34, -116],
    ],
    32,
    26,
    dun,
  ),
  [-1, 1].map((side) =>
    at(-36 + side * 24, -146, [body(k.petal(38, 21, 0.5), dun), flat(k.petal(26, 10, 0.5), 'rose')], {
      rotate: side * 62,
    }),
  ),
  body(
    k.blob([
      [-66, -138],
      [-52, -164],
      [-20, -164],
      [-6, -138],
      [-18, -116],
      [-36, -106],
      [-54, -116],
    ]),
    dun,
    {
      on: [
        flat(k.ellipse(-36, -112, 17, 13), 'cream'),
        freckles([
          [-44, -158],
          [-28, -158],
          [-36, -150],
        ]),
      ],
    },
  ),
  at(-36, -137, muzzle(29)),
  // A garland of daisies.
  [
    [-52, -100],
    [-42, -92],
    [-30, -90],
    [-18, -94],
  ].map(([x, y], index) => at(x!, y!, k.blossom(8, index % 2 ? 'pink' : 'milk'))),
  at(-66, 8, k.flower(26, k.blossom(9, 'pink'))),
);

/**
 * The chameleons run from egg to rainbow, the foliage from bush to thicket; keep new drawings in
 * that order. The foliage is drawn large and reduced here, so the longest leaf of the thicket,
 * 148, ends up about 110 high.
 */
export const sets = [
  k.family('rpchameleon', [chameleonEgg, babyChameleon, onTwig, rainbow]),
  k.family('rpchameleonsource', [k.scaled(0.78, jungleBush), k.scaled(0.74, tangled)]),
  k.family('rpanimals', [mouse, squirrel, rabbit, fawn]),
];
