/*
 * Draws the places where sea animals are found: sand heaps, weeds, rocks, sunken jars and corals,
 * three drawings to each kind. Small helpers build the shapes that repeat, units put them
 * together, and the list at the end hands the units over in families. Everything is drawn once,
 * while the module loads, so a helper or paint has to stand above the first unit that uses it.
 * Within a unit the order is the order of painting: the shadow comes first, and what comes later
 * covers what came before.
 */
import * as k from '../../kit.ts';
import { claw, shell } from './crabs.ts';
import { skin } from './octopuses.ts';
import { anemone, bubbles, eye, kelp, seaFan, sponge, tentacle, traced, weed } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

// Sand in which crabs dig.

export const sand = k.mix('sand', 'honey', 0.24);
/**
 * The dark inside is smaller than the rim and moved by (2, 3), so more of the rim shows at the
 * upper left. For r = 22 the rim is 22 by 17.16, the inside 17.6 by 13.2, and the eyes sit 7.48 to
 * either side. With looksOut false the last entry is just false, and the hole stays empty.
 */
const hole = (r: number, looksOut = true) => [
  body(k.ellipse(0, 0, r, r * 0.78), k.shade(sand, -0.3), { line: 3 }),
  flat(k.ellipse(2, 3, r * 0.8, r * 0.6), 'umber', 'line'),
  looksOut && [-1, 1].map((side) => at(side * r * 0.34, -r * 0.04, eye(r * 0.25, 'ink', -side * 0.3))),
];
/**
 * Only the outline follows s. What is passed as "on" keeps its own coordinates, so with another
 * size than 1 the grains would have to be placed anew.
 */
const heap = (d: string, s = 1, on?: k.Art) => body(traced(d, s), sand, { depth: 12, on });
/**
 * Places are in the coordinates of whatever the grains lie on: fixed pairs on the heaps, parts of
 * radius and height on a turret.
 */
const grains = (...places: [number, number][]) =>
  places.map(([x, y]) => flat(k.ellipse(x, y, 3.4, 2.4), sand, 'dark', 0.8));

/**
 * The 1 is only there to reach the third argument; it is the default size.
 */
const sandyHole = unit(
  shadow(2, 4, 62, 24),
  heap(
    'M-60 2C-52 -18 -34 -42 -6 -44C26 -44 48 -18 62 2C36 16 -34 16 -60 2Z',
    1,
    grains([-36, -8], [34, -14], [24, 2], [-20, -34]),
  ),
  at(-4, -17, hole(22)),
  at(42, 5, k.starfish(12, 'coral')),
);
/**
 * The second hole is without eyes because an arm comes out of it: the tube runs from (38, -8) to
 * (42, -28), and the claw sits at its end. The claw is mirrored in an inner at(0, 0), about its
 * own wrist, before it is moved there.
 */
const burrow = unit(
  shadow(2, 5, 72, 30),
  heap('M-70 4C-66 -28 -44 -70 -12 -74C16 -76 30 -58 40 -44C58 -36 68 -18 72 4C42 20 -42 20 -70 4Z', 1, [
    stroke(path('M40 -44C30 -36 22 -30 16 -18'), sand, 4, 'dark'),
    grains([-50, -8], [56, -10], [-36, -46], [4, -62], [-8, -4]),
  ]),
  at(-20, -40, hole(24)),
  at(38, -12, hole(17, false)),
  at(38, -8, [
    tube(
      [
        [0, 0],
        [4, -20],
      ],
      shell,
      9,
    ),
    at(4, -20, at(0, 0, claw(0.8, shell), { flip: true })),
  ]),
  at(-58, 8, k.scallop(13, 'pink', false)),
);
/** Baked in a bucket, and let to whoever walks sideways. */
const turret = (x: number, y: number, r: number, h: number, flag?: k.Paint) =>
  at(x, y, [
    k.cylinder(r, h, sand, { top: r * 0.82, on: grains([-r * 0.4, -h * 0.3], [r * 0.2, -h * 0.7]) }),
    at(0, -h, k.battlements(r * 0.82, sand, 7)),
    flag && at(0, -h - 4, k.flag(38, flag)),
  ]);
/**
 * The red turret stands before the heap in the list, so the sand covers its foot at y -52, while
 * its battlements rise to -126. The other two come after the heap and stand in front of it. The
 * arm ends at (-24, 0), and the claw begins 2 lower so that the two overlap.
 */
const dune = unit(
  shadow(2, 6, 78, 36),
  turret(-2, -52, 27, 74, 'red'),
  heap(
    'M-76 6C-72 -24 -52 -60 -20 -66C8 -70 34 -62 50 -44C66 -30 74 -14 78 6C46 24 -46 24 -76 6Z',
    1,
    grains([-56, -4], [60, -8], [-30, -50], [20, -54]),
  ),
  turret(-50, -10, 20, 52),
  turret(50, -8, 21, 60, 'lemon'),
  at(-4, -28, hole(25)),
  at(-16, 14, [
    tube(
      [
        [0, 0],
        [-8, -14],
      ],
      shell,
      8,
    ),
    at(-8, -12, claw(0.62, shell)),
  ]),
  at(26, 12, k.scallop(14, 'pink', false)),
);

// Weeds, and who plays hide and seek in them.

const leaves = (
  list: readonly (readonly [number, number, number, number])[],
  paints: k.Paint[] = [weed, 'leaf', k.mix('lime', 'leaf', 0.5)],
) =>
  list.map(([x, y, height, turn], index) =>
    at(x, y, kelp(height, paints[index % paints.length], { sway: index % 2 ? 0.08 : -0.08 }), {
      rotate: turn,
    }),
  );

/**
 * Each row is x, y, height and turn. Leaves on the left turn by negative degrees and those on the
 * right by positive ones, so the tuft fans out. Paints go round in threes, which gives the fourth
 * leaf the first paint again, and the sway changes sides from leaf to leaf. The stone comes last
 * to hide the roots.
 */
const tuft = unit(
  shadow(2, 3, 44, 18),
  leaves([
    [-8, 0, 58, -16],
    [10, 0, 62, 18],
    [0, 2, 66, 0],
    [-20, 4, 38, -42],
    [22, 4, 36, 44],
  ]),
  at(-4, 6, k.stone(36, 18, 'slate')),
);
/**
 * The fish is listed between two rows of leaves, so the tall ones are behind it and the short ones
 * may cover it. Each call of leaves starts again at the first paint.
 */
const weedBush = unit(
  shadow(2, 4, 62, 25),
  leaves([
    [-24, -4, 84, -22],
    [24, -4, 86, 20],
    [-6, -6, 104, -5],
    [12, -4, 96, 8],
  ]),
  at(-14, -52, at(0, 0, k.reefFish(42, 'flame'), { flip: true })),
  leaves([
    [-34, 4, 62, -36],
    [34, 4, 62, 34],
    [-14, 4, 62, -12],
    [16, 4, 58, 14],
    [0, 6, 40, 2],
  ]),
  at(0, 9, k.stone(54, 24, 'slate')),
);
/**
 * Three rows from back to front, with heights of up to 166, 104 and 46. The eyes are painted
 * before the last row, at y -34, about where its tallest leaf ends (12 - 46), so they just peep
 * over it.
 */
const weedForest = unit(
  shadow(2, 5, 76, 34),
  leaves([
    [-44, -10, 134, -10],
    [-16, -14, 166, -3],
    [18, -14, 158, 4],
    [46, -8, 136, 11],
  ]),
  at(-30, -96, k.reefFish(40, 'pink'), { rotate: 8 }),
  at(28, -76, at(0, 0, k.reefFish(48, 'lemon'), { flip: true })),
  leaves([
    [-60, 2, 88, -24],
    [-30, 2, 104, -7],
    [2, 2, 96, 2],
    [34, 2, 104, 9],
    [60, 2, 84, 24],
  ]),
  [-13, -1].map((x) => at(x + 4, -34, eye(7, 'ink', 0))),
  leaves([
    [-44, 10, 44, -24],
    [-8, 12, 46, -10],
    [14, 12, 44, 14],
    [46, 10, 42, 24],
  ]),
  at(-20, 14, k.stone(46, 22, 'slate')),
  at(26, 16, k.stone(38, 20, k.mix('slate', 'teal', 0.3))),
  bubbles([64, -150, 6], [54, -168, 4]),
);

// Rocks that learned from their lodgers.

export const reefRock = k.mix('sea', 'ink', 0.46);
/**
 * The outline and the crack grow with s, but the art in "on" does not, so patches of algae must be
 * placed for the finished size. The tip is at (26, -92) times s: for 0.82 about (21, -75).
 */
const fang = (s: number, on?: k.Art) =>
  body(traced('M-34 4C-30 -26 -14 -66 26 -92C18 -64 22 -30 40 4C18 14 -14 14 -34 4Z', s), reefRock, {
    on: [stroke(traced('M26 -92C2 -56 -4 -28 -4 10', s), reefRock, 4, 'dark'), on],
  });
/**
 * The height is always 0.4 of the width, so a patch 30 wide gets 12.
 */
const algae = (x: number, y: number, w: number) => flat(k.cloud(x, y, w, w * 0.4, 7), 'teal', 'base', 0.85);
/**
 * The stone and the starfish come after the fang and cover the ends of its foot.
 */
const sharpRock = unit(
  shadow(4, 3, 50, 20),
  fang(0.82, [algae(-20, -2, 17), algae(22, 2, 15)]),
  at(-30, 6, k.stone(28, 18, reefRock)),
  at(34, 8, k.starfish(10, 'lemon')),
);
/**
 * Three fangs from back to front, each lower than the one before. The first is mirrored in an
 * inner at, so it leans left and its tip comes to about (-2, -113); the second ends near y -96 and
 * the third near -51.
 */
const sharkReef = unit(
  shadow(4, 4, 68, 27),
  at(28, -8, at(0, 0, fang(1.14, algae(0, 4, 30)), { flip: true })),
  at(-30, -2, fang(1.02, algae(4, 2, 24))),
  at(10, 10, fang(0.66)),
  at(-50, 8, k.coral(30, 'coral')),
  at(46, 12, sponge(11, 20, 'honey')),
);
/**
 * Each point of the way is the middle of a tooth's root, and the root is 0.92 of the size wide. A
 * tooth of 13 hanging from (-60, -51) spans x -66 to -54 and ends at y -38. The lower ones, 12
 * high, reach y -37 from a root at -25; they are set 10 further right, so the rows bite between
 * each other.
 */
const cliffTeeth = (way: k.Point[], down: boolean, size: number) =>
  way.map(([x, y]) =>
    body(
      k.poly(
        [
          [x - size * 0.46, y],
          [x + size * 0.46, y],
          [x, y + (down ? size : -size)],
        ],
        1.4,
      ),
      'cream',
      { line: 2.6, depth: 2 },
    ),
  );
/** Ships that saw it open its mouth turned round. */
const sharkCliff = unit(
  shadow(4, 5, 78, 32),
  body(path('M8 -122C18 -146 34 -162 54 -168C48 -148 50 -126 58 -108Z'), reefRock),
  body(
    path(
      'M-80 -66C-60 -106 -24 -130 18 -128C56 -126 74 -92 76 -50C80 -24 78 -6 72 6C36 22 -40 22 -66 8C-72 -6 -70 -16 -60 -24L-8 -30L-14 -50L-66 -50C-74 -52 -82 -58 -80 -66Z',
    ),
    reefRock,
    {
      on: [
        stroke(path('M20 -128C12 -100 30 -70 22 -20'), reefRock, 4, 'dark'),
        stroke(path('M50 -118C40 -90 58 -60 50 0'), reefRock, 4, 'dark'),
        algae(30, 10, 50),
        algae(-40, 12, 30),
      ],
    },
  ),
  flat(path('M-68 -50L-16 -50L-9 -30L-60 -25C-68 -30 -72 -42 -68 -50Z'), reefRock, 'line'),
  cliffTeeth(
    [
      [-60, -51],
      [-44, -51],
      [-28, -51],
    ],
    true,
    13,
  ),
  cliffTeeth(
    [
      [-50, -25],
      [-34, -27],
      [-18, -29],
    ],
    false,
    12,
  ),
  at(-30, -84, [
    body(k.circle(0, 0, 11), 'lemon', { line: 3.4 }),
    flat(k.circle(-2, 1, 4.6), 'ink', 'line'),
    stroke(path('M-14 -12L12 -7'), reefRock, 5),
  ]),
  at(56, 8, k.coral(40, 'coral')),
  at(-60, 12, anemone(30, 'lemon', 'honey')),
);

// Jars that went down with a potter's ship.

const clay = k.mix('brick', 'clay', 0.5);
/**
 * The tenant comes first, so the jar covers its lower end and it seems to look out of the mouth.
 * It isn't scaled by s: its way has to start near the mouth of the finished jar, at y -69 times s,
 * which is about -41 for 0.6. The handles are drawn twice, a broad stroke and a thinner one over
 * it, which leaves an edge on both sides, and the belly then hides where they join.
 */
const jar = (s: number, paint: k.Paint = clay, tenant?: k.Art) => [
  tenant,
  [-1, 1].map((side) => [
    stroke(
      traced(`M${side * 13} -62C${side * 38} -66 ${side * 36} -40 ${side * 24} -38`, s),
      paint,
      10 * s + 2,
    ),
    stroke(
      traced(`M${side * 13} -62C${side * 38} -66 ${side * 36} -40 ${side * 24} -38`, s),
      paint,
      5 * s,
      'base',
    ),
  ]),
  body(
    traced(
      'M-15 -70C-10 -66 10 -66 15 -70C14 -58 16 -54 22 -48C34 -32 26 -6 10 4C4 7 -4 7 -10 4C-26 -6 -34 -32 -22 -48C-16 -54 -14 -58 -15 -70Z',
      s,
    ),
    paint,
    {
      on: [
        stroke(traced('M-34 -34C-12 -26 12 -26 34 -34', s), 'ink', 3.4, 'line'),
        stroke(traced('M-34 -22C-12 -14 12 -14 34 -22', s), 'cream', 4.4, 'base'),
      ],
    },
  ),
  flat(k.ellipse(0, -69 * s, 13 * s, 4.6 * s), 'ink', 'line'),
  band(traced('M-16 -69C-8 -63 8 -63 16 -69', s), paint, 6),
];
/**
 * The first point is the root, which has to end up behind something.
 */
const curl = (way: k.Point[], width = 13) => tentacle(way, width, 5, skin, 'rose');
/**
 * This arm isn't a tenant but lies in the unit's own coordinates. Turned by -76 degrees, the jar
 * has its mouth near (-34, -16), and the arm starts at (-38, -16). If the jar is moved or turned,
 * the way has to be moved by hand.
 */
const sunkenJar = unit(
  shadow(2, 4, 52, 19),
  curl([
    [-38, -16],
    [-56, -18],
    [-62, -34],
    [-52, -42],
    [-46, -34],
  ]),
  at(30, 0, jar(0.96), { rotate: -76 }),
  at(10, 6, k.pebbles(40, sand, 3)),
);
/**
 * Here the arm is a tenant, so it moves and turns with its jar. The back jar stands 34 higher and
 * is painted first, so the two front ones overlap it.
 */
const jarHeap = unit(
  shadow(2, 5, 68, 27),
  at(
    2,
    -34,
    jar(
      0.98,
      k.mix('teal', 'sea', 0.3),
      curl(
        [
          [0, -62],
          [2, -86],
          [20, -92],
          [26, -80],
          [18, -74],
        ],
        14,
      ),
    ),
    { rotate: 4 },
  ),
  at(-24, 4, jar(0.9), { rotate: -16 }),
  at(34, 5, jar(0.86, k.mix('honey', 'clay', 0.4)), { rotate: 18 }),
  at(4, 11, k.pebbles(50, sand, 4)),
);
/**
 * The jars are all about 0.6 in size to suit the ship, and the arm is thinner too, 11 instead of
 * 13.
 */
const potterShip = unit(
  shadow(4, 8, 78, 30),
  at(0, -2, k.wreck(144, { paint: 'timber', moss: 'teal', sail: k.mix('cream', 'coral', 0.3) })),
  at(34, -30, jar(0.62, k.mix('teal', 'sea', 0.3)), { rotate: 8 }),
  at(
    6,
    -38,
    jar(
      0.6,
      clay,
      curl(
        [
          [0, -42],
          [-4, -60],
          [-18, -64],
          [-22, -54],
          [-14, -50],
        ],
        11,
      ),
    ),
    { rotate: -6 },
  ),
  at(-44, 20, jar(0.56, k.mix('honey', 'clay', 0.4)), { rotate: -64 }),
  at(46, 18, jar(0.6), { rotate: 14 }),
);

// Corals, which are gardens that build themselves.

const little = unit(
  shadow(2, 3, 42, 17),
  at(2, 2, k.coral(54, 'pink')),
  at(0, 4, k.stone(44, 20, reefRock)),
  at(22, 8, k.scallop(10, 'lemon', false)),
);
/**
 * The stone is painted after the tall corals and hides their feet; the small coral and the anemone
 * follow it, so they grow on its front.
 */
const branching = unit(
  shadow(2, 4, 64, 25),
  at(-24, -2, seaFan(84, 'violet'), { rotate: -10 }),
  at(26, 0, k.coral(92, 'coral')),
  at(0, 7, k.stone(86, 30, reefRock)),
  at(-24, 6, k.coral(46, 'lemon')),
  at(26, 10, anemone(32, 'mint', 'teal')),
);
/**
 * The three sponges go from tall to short, each later one set lower, so none hides a shorter one.
 * The fish comes near the end of the list and swims in front of them.
 */
const garden = unit(
  shadow(2, 6, 78, 34),
  at(-40, -8, k.coral(118, 'pink')),
  at(40, -10, seaFan(128, 'violet'), { rotate: 8 }),
  at(2, -12, [
    sponge(15, 96, 'honey'),
    at(24, 6, sponge(12, 66, 'honey')),
    at(-20, 8, sponge(11, 52, 'honey')),
  ]),
  at(0, 10, k.stone(120, 40, reefRock)),
  at(-48, 6, anemone(48, 'lemon', 'flame')),
  at(46, 8, k.coral(56, 'coral')),
  at(4, 14, anemone(36, 'rose', 'berry')),
  at(-6, -84, k.reefFish(36, 'lemon')),
  bubbles([64, -132, 6], [72, -148, 4]),
);

/**
 * Each family goes from small to large, and the shadows grow with it: 62, 72 and 78 wide in the
 * first, 42, 64 and 78 in the last. Changing the order would change which drawing stands for which
 * step.
 */
export const sets = [
  k.family('seacrabsource', [sandyHole, burrow, dune]),
  k.family('seafishessource', [tuft, weedBush, weedForest]),
  k.family('seasharksource', [sharpRock, sharkReef, sharkCliff]),
  k.family('seaoctopussource', [sunkenJar, jarHeap, potterShip]),
  k.family('seahorsesource', [little, branching, garden]),
];
