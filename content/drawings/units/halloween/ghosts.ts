/*
 * Draws a family of ten hauntings, from a curl of mist to a haunted house, and a second family of
 * three misty places they rise from. Most figures share one recipe: a pale shadow, a body wrapped
 * in a mint light, a face laid over it, then clothes and props. List order is depth, so whatever
 * stands behind the ghost has to come before its shroud. Hands, links, roses, trim and plaid come
 * from small helpers that must be defined above the units calling them, since all the art is built
 * at load.
 */
import * as k from '../../kit.ts';
import { amber, gaze, mist, pair, plank, shingle, shroud, spook, tombstone } from './parts.ts';

const { at, body, flat, iso, lit, moving, path, shadow, stroke, tube, unit } = k;

const hem = k.mix('mint', 'sky', 0.4);
/**
 * Ground shadow for a floating body, with the depth tied to the width: 40 gives 12.8. It stays
 * near y 4 while the body hangs a little higher.
 */
const faint = (rx: number) => shadow(0, 4, rx, rx * 0.32, 0.3);
/**
 * A stubby arm whose root is at (x, y) and whose tip is 28 to the right before scaling. A negative
 * side mirrors it to the left. Side is separate from x, so an arm on the right of a body can still
 * reach back across it.
 */
const small = (x: number, y: number, side: 1 | -1, size = 1) =>
  at(x, y, body(path('M0 -9C14 -13 26 -8 28 2C20 10 8 10 0 8Z'), mist, { line: 3 }), {
    flip: side < 0,
    scale: size,
  });

/**
 * The face sits at x -14, over the thick left end of the curl, because the rest is too thin to
 * hold one.
 */
const wisp = unit(
  faint(40),
  lit(
    'mint',
    body(
      path(
        'M-34 -10C-44 -26 -26 -42 -10 -36C-12 -56 18 -62 26 -44C34 -30 22 -18 12 -22C22 -28 16 -38 8 -34C2 -30 6 -20 16 -16C30 -12 40 -22 44 -14C42 0 20 6 4 2C-10 8 -30 4 -34 -10Z',
      ),
      mist,
    ),
  ),
  at(-14, -18, spook(17, 'sleepy')),
);

/**
 * The inner flame stays well inside the outer one, x -24 to 22 against -40 to 46, so a coloured
 * rim is left all round. Both are in one lit group; face and sparkles lie outside it.
 */
const glowing = unit(
  faint(42),
  k.glow(0, -44, 66, 'mint', 0.7),
  lit('mint', [
    body(
      path(
        'M0 -4C-34 -4 -40 -38 -22 -56C-18 -46 -12 -46 -10 -52C-14 -72 2 -92 12 -98C8 -82 20 -76 26 -60C28 -64 28 -70 26 -76C46 -54 42 -4 0 -4Z',
      ),
      hem,
    ),
    flat(
      path('M0 -10C-20 -10 -24 -32 -12 -44C-4 -38 -2 -50 4 -58C12 -48 22 -40 20 -26C18 -14 10 -10 0 -10Z'),
      'milk',
      'light',
    ),
  ]),
  at(2, -30, spook(20)),
  at(-44, -62, k.sparkle(11, 'mint')),
  at(44, -26, k.sparkle(9, 'mint')),
);

/**
 * Arms come before the shroud here, so it covers their roots at 34 and leaves the tips, at 34 +
 * 0.8 * 28 = 56.4, sticking out.
 */
const baby = unit(
  faint(42),
  lit('mint', [small(34, -34, 1, 0.8), small(-34, -34, -1, 0.8), at(0, -8, shroud(84, 84))]),
  at(0, -58, spook(32)),
  at(0, -42, [
    body(k.ellipse(0, 0, 12, 9), 'coral', { line: 2.8 }),
    stroke(k.circle(0, 9, 7), 'gold', 4),
    stroke(k.circle(0, 9, 7), 'gold', 2, 'base'),
  ]),
  at(0, -92, k.tube(path('M-2 4Q-8 -14 4 -16Q14 -16 10 -6'), mist, 6, 2.6)),
);

/**
 * The leaf is drawn last and overlaps its bloom: its centre is about 8.6 away and its radius 3.6,
 * so it reaches some 3 units inside the petal circle of radius 8. Places are in the coordinates of
 * the cloth they decorate.
 */
const roses = (places: readonly (readonly [number, number])[]) =>
  places.map(([x, y]) =>
    at(x, y, [
      flat(k.circle(0, 0, 8), 'coral'),
      flat(k.circle(0, 0, 3.4), 'lemon'),
      at(7, 5, flat(k.circle(0, 0, 3.6), 'leaf')),
    ]),
  );
/** Somebody has hung his best sheet on the line. */
const sheeted = unit(
  faint(60),
  stroke(path('M-76 -106Q0 -92 76 -110'), 'straw', 6),
  stroke(path('M-76 -106Q0 -92 76 -110'), 'straw', 3, 'light'),
  lit(
    'mint',
    body(
      path(
        'M-54 -10L-48 -98C-30 -92 -32 -112 0 -114C32 -112 30 -92 50 -100L56 -12C46 -2 36 -12 24 -6C12 2 4 -12 -8 -6C-22 2 -32 -14 -54 -10Z',
      ),
      'cream',
      {
        on: roses([
          [-36, -28],
          [-10, -24],
          [20, -24],
          [42, -38],
          [-36, -58],
          [40, -70],
        ]),
      },
    ),
  ),
  at(0, -74, spook(38)),
  [-42, 44].map((x) => at(x, -98, body(k.rect(-5, -14, 10, 26, 3), plank, { line: 2.6 }), { rotate: x / 6 })),
);

/**
 * Every measure is a multiple of r, half the width of the brim, so the cap fits any head. For r 32
 * the tip flops over to x 48 and the bobble hangs there at y 7. The stripes run to twice r on both
 * sides, past the cap's edge, and sag by 0.17 r in the middle.
 */
const nightcap = (r: number, paint: k.Paint) => [
  body(
    path(
      `M${-r} 0C${-r * 0.9} ${-r * 1.1} ${r * 0.1} ${-r * 1.6} ${r * 0.7} ${-r * 1.3}C${r * 1.2} ${-r * 1.1} ${r * 1.5} ${-r * 0.5} ${r * 1.5} ${r * 0.1}C${r * 1.2} ${-r * 0.3} ${r * 1.06} ${-r * 0.5} ${r} 0C${r * 0.4} ${r * 0.2} ${-r * 0.4} ${r * 0.2} ${-r} 0Z`,
    ),
    paint,
    {
      on: [-1.1, -0.7, -0.3].map((y) =>
        stroke(path(`M${-r * 2} ${y * r}Q0 ${(y + 0.34) * r} ${r * 2} ${y * r}`), 'cream', r * 0.16, 'base'),
      ),
    },
  ),
  body(k.circle(r * 1.5, r * 0.22, r * 0.24), 'cream', { line: 2.8 }),
];
/**
 * The arm starts at x 26 and ends at 54, just where the candle stands at 56. Move one and the
 * other has to follow.
 */
const sleepless = unit(
  faint(52),
  lit('mint', [at(0, -6, shroud(84, 116)), small(26, -46, 1)]),
  at(0, -82, spook(33, 'sleepy')),
  at(0, -104, nightcap(32, k.mix('sea', 'sky', 0.3))),
  at(56, -46, k.candle(34, 'cream', 'gold')),
);

const hood = k.mix('brick', 'copper', 0.4);
/**
 * The staff comes first, so the arm crosses in front of it: it runs from 32 to about 57 and the
 * pole is at 54. The crook ends at 54 + 24 = 78, the x of the lantern, which therefore hangs from
 * its tip. The hood is an arch with an open middle that leaves the face free.
 */
const watchman = unit(
  faint(58),
  at(54, -2, [tube(k.line([0, 0], [0, -138]), plank, 8), tube(path('M0 -136Q14 -150 24 -134'), plank, 7)]),
  lit('mint', at(-8, -6, shroud(86, 100))),
  body(
    path(
      'M-60 -16C-58 -60 -54 -128 -8 -134C40 -130 42 -60 46 -16L30 -26C34 -70 26 -104 -8 -106C-42 -104 -48 -70 -46 -26Z',
    ),
    hood,
  ),
  at(-8, -76, spook(34)),
  at(-8, -42, body(k.circle(0, 0, 8), 'gold', { line: 2.6, gloss: true })),
  small(32, -62, 1, 0.9),
  at(78, -104, k.lantern(42, amber)),
);

/**
 * Each entry is x, y and a turn in degrees that lets the chain bend. The oval is stroked twice, 8
 * wide in iron and 4 wide in silver, which leaves 2 of dark edge on either side.
 */
const links = (way: readonly (readonly [number, number, number])[]) =>
  way.map(([x, y, turn]) =>
    at(
      x,
      y,
      [stroke(k.ellipse(0, 0, 11, 7), 'iron', 8), stroke(k.ellipse(0, 0, 11, 7), 'silver', 4, 'base')],
      { rotate: turn },
    ),
  );
/**
 * The long chain sags over the chest and then drops; its last link at (64, -18) meets the ring of
 * the ball at (66, -20). The short one hangs from the left hand.
 */
const chained = unit(
  faint(70),
  lit('mint', [at(0, -6, shroud(120, 132)), small(48, -78, 1, 1.2), small(-48, -78, -1, 1.2)]),
  at(0, -92, spook(42, 'howling')),
  links([
    [-52, -52, 20],
    [-34, -44, 12],
    [-15, -40, 4],
    [5, -40, -6],
    [25, -44, -14],
    [45, -52, -24],
    [60, -38, 60],
    [64, -18, 84],
  ]),
  at(66, 2, [
    body(k.circle(0, 0, 21), 'iron', { gloss: true }),
    stroke(k.ellipse(0, -22, 6, 5), 'silver', 4, 'base'),
  ]),
  at(
    -74,
    -68,
    links([
      [0, 0, 80],
      [0, 18, 96],
    ]),
  ),
);

/**
 * Dark tails go on the odd-numbered points only, so five points give two tails, set 2 below the
 * trim.
 */
const ermine = (way: k.Point[]) => [
  k.furTrim(way, 19, 'cream'),
  way.filter((_, index) => index % 2).map(([x, y]) => flat(k.drop(x, y + 2, 3.4), 'ink')),
];
/**
 * The cape is listed before the shroud and so spreads out behind it, while the trim lies over the
 * chest. The scaled arm ends at 40 + 1.2 * 28 = 73.6, right at the sceptre's x of 74.
 */
const king = unit(
  faint(72),
  body(
    path('M-46 -92C-66 -60 -78 -24 -82 -4C-40 12 40 12 82 -4C78 -24 66 -60 46 -92Z'),
    k.mix('red', 'berry', 0.3),
  ),
  lit('mint', [at(0, -8, shroud(104, 142)), small(40, -60, 1, 1.2)]),
  at(0, -102, spook(40)),
  ermine([
    [-44, -72],
    [-24, -58],
    [0, -54],
    [24, -58],
    [44, -72],
  ]),
  at(0, -130, k.hats.crown(38, 'gold', 'red')),
  at(74, -58, [
    tube(k.line([0, 38], [0, -40]), 'gold', 7),
    body(k.circle(0, -48, 12), 'sky', { gloss: true }),
  ]),
);

const tartan = k.mix('red', 'flame', 0.2);
/**
 * Reach sets the spacing, not the length: the upright lines are 0.4 of it apart, 28 for a reach of
 * 70 and 16 for 40. All lines run 200 each way, beyond the garments that use them, so no line end
 * shows on the cloth.
 */
const plaid = (reach = 70) => [
  [-0.8, -0.4, 0, 0.4, 0.8].map((part) =>
    stroke(k.line([part * reach, -200], [part * reach, 200]), 'pine', 6, 'base', 0.8),
  ),
  [-0.6, -0.2, 0.2, 0.6].map((part) =>
    stroke(k.line([-200, part * reach], [200, part * reach]), 'lemon', 3, 'base', 0.9),
  ),
];
/**
 * The drones are drawn first and rise from behind the back; their turns become -6, 6 and 20 after
 * the added 20. The bag covers part of the face, and the mirrored hand is placed after the chanter
 * so that it rests on it.
 */
const piper = unit(
  faint(74),
  [
    [20, -26],
    [38, -14],
    [56, 0],
  ].map(([x, turn]) =>
    at(
      x!,
      -92,
      [
        tube(k.line([0, 0], [0, -92]), plank, 9),
        [-34, -86].map((y) => k.band(k.line([-7, y], [7, y]), 'gold', 8)),
      ],
      { rotate: turn! + 20 },
    ),
  ),
  lit('mint', [at(-14, -8, shroud(106, 150))]),
  body(
    path('M-66 -46C-40 -30 12 -30 38 -46L40 -8C24 4 20 -8 8 -2C-6 6 -14 -8 -26 -2C-40 6 -50 -10 -68 -6Z'),
    tartan,
    { on: at(-14, -20, plaid()) },
  ),
  at(-14, -112, spook(40)),
  body(path('M4 -94C12 -116 56 -118 74 -96C86 -76 70 -50 42 -50C16 -52 0 -70 4 -94Z'), tartan, {
    on: at(40, -80, plaid(60)),
    gloss: true,
  }),
  tube(path('M10 -86Q-2 -96 -12 -96'), plank, 7),
  tube(k.line([26, -56], [2, -20]), plank, 8),
  [
    [18, -46],
    [10, -34],
  ].map(([x, y]) => flat(k.circle(x!, y!, 2.6), 'ink')),
  small(30, -62, -1, 0.9),
  at(
    -16,
    -144,
    [
      body(path('M-44 6C-54 -18 -20 -30 4 -26C34 -28 54 -12 42 6C20 12 -20 12 -44 6Z'), tartan, {
        on: plaid(40),
      }),
      body(k.circle(0, -28, 9), 'lemon', { line: 2.6 }),
    ],
    { rotate: -6 },
  ),
  at(
    -74,
    -116,
    moving('note', [
      flat(k.ellipse(0, 0, 8, 6), 'lemon', 'light'),
      stroke(path('M7 -2L7 -28Q18 -24 18 -14'), 'lemon', 4, 'light'),
    ]),
  ),
);

/**
 * Painted from back to front: the chimney hides the foot of its ghost, and the house hides the
 * foot of the chimney. The stack's top is at -140 - 36 = -176, so the ghost at -178 seems to come
 * out of it. The house is raised by 12, the height of its slab.
 */
const manor = unit(
  shadow({ w: 0.94, d: 0.9 }),
  k.glow(0, -60, 120, 'mint', 0.35),
  moving('chimneyGhost', lit('mint', at(52, -178, [shroud(40, 46), at(0, -26, spook(15))])), [52, -178]),
  at(46, -140, k.box({ w: 0.2, d: 0.2, h: 36 }, 'brick', { line: 3 })),
  k.box({ w: 0.94, d: 0.9, h: 12 }, tombstone),
  at(
    0,
    -12,
    k.crookedHouse(
      { w: 0.74, d: 0.7, h: 104 },
      {
        walls: k.mix('cloth', 'mint', 0.3),
        roof: shingle,
        lean: 6,
        rise: 96,
        left: [
          k.door(26, 42, plank, 'timber'),
          at(-21, -74, k.litWindow(20, 28)),
          at(20, -72, k.litWindow(20, 28, 'mint')),
        ],
        right: [
          at(-12, -32, k.litWindow(20, 28)),
          at(14, -78, [k.litWindow(20, 28, 'mint'), at(0, 4, spook(9))]),
        ],
      },
    ),
  ),
  at(...iso(0.1, 0.5), lit('mint', [at(10, -8, shroud(34, 40)), at(10, -32, spook(13))])),
  at(...iso(-0.34, 0.5), k.grass(24, 'moss')),
);

// Where the mist rises.

const fog = k.mix('mint', 'lilac', 0.3);
/**
 * Mist that several units share. All puffs carry the same moving name, even two within one unit,
 * so the name marks a kind of part and not a single one.
 */
const puff = (x: number, y: number, r: number, opacity = 0.85) =>
  k.moving('mist', at(x, y, flat(k.cloud(0, 0, r, r * 0.46, 8), 'ice', 'light'), { opacity }));
/**
 * The eyes come after the puffs, otherwise the mist would cover them.
 */
const puddle = unit(
  k.pool(56, 25, fog),
  stroke(k.ellipse(6, 2, 26, 10), fog, 3, 'light'),
  puff(-24, -12, 26),
  puff(22, -20, 20, 0.7),
  at(0, -4, gaze(9, 'mint')),
  at(46, 12, k.grass(20, 'moss')),
);
/**
 * Stone widths cycle through 26, 31 and 36. With eleven stones the last is 31 and the first 26, so
 * no two neighbours match, even where the ring closes. The fog is laid over the stones' inner
 * edges.
 */
const pool = unit(
  shadow(2, 4, 80, 38),
  k.ring(11, 68, (index) => k.stone(26 + (index % 3) * 5, 20, tombstone)),
  k.pool(60, 30, fog),
  lit('mint', at(-4, -2, [shroud(46, 52), at(0, -30, spook(17, 'howling'))])),
  puff(-34, -12, 26),
  puff(34, -2, 30),
  at(-58, 18, [
    tube(path('M0 0Q-4 -30 4 -50'), 'moss', 5, 2.4),
    body(k.rect(-2, -66, 12, 26, 6), 'timber', { line: 2.8 }),
  ]),
);
/**
 * The clip makes the ghost rise out of the shaft: it is open above the rim and, between -52 and
 * 52, ends in a curve that dips to y -15, so nothing shows through the front wall. The rim, drawn
 * afterwards with its middle at -10.5 and 14 thick, hides that cut. The clip wraps the moving
 * part, so the opening stays still while the ghost moves.
 */
const well = unit(
  shadow(2, 6, 70, 34),
  k.glow(0, -60, 90, 'mint', 0.5),
  pair((side) => tube(k.line([side * 48, -30], [side * 44, -134]), plank, 11)),
  tube(k.line([-54, -112], [54, -112]), plank, 9),
  k.cylinder(56, 42, tombstone, { lid: false, on: at(0, 30, k.cobbles(tombstone, 130, 84, 18)) }),
  flat(k.ellipse(0, -42, 52, 29), 'ink', 'line'),
  k.clip(
    path('M-80 -140L80 -140L80 -42L52 -42C46 -6 -46 -6 -52 -42L-80 -42Z'),
    lit(
      'mint',
      moving(
        'ghost',
        [at(0, -16, shroud(62, 82)), at(0, -66, spook(22)), small(28, -50, 1, 0.7), small(-28, -50, -1, 0.7)],
        [0, -20],
      ),
    ),
  ),
  stroke(path('M-56 -42C-50 0 50 0 56 -42'), tombstone, 14),
  stroke(path('M-56 -42C-50 0 50 0 56 -42'), tombstone, 7, 'light'),
  body(
    path('M-74 -130C-50 -146 -30 -186 4 -200C34 -182 50 -150 76 -132C40 -118 -40 -116 -74 -130Z'),
    shingle,
    {
      on: [-144, -160, -176].map((y) => stroke(path(`M-90 ${y}Q0 ${y + 14} 90 ${y}`), shingle, 4, 'dark')),
    },
  ),
  body(path('M0 -196C4 -212 16 -214 18 -206C12 -206 10 -200 8 -194Z'), shingle, { line: 3 }),
  puff(-52, 4, 28),
  puff(50, 8, 24),
);

export const sets = [
  k.family('hlghost', [wisp, glowing, baby, sheeted, sleepless, watchman, chained, king, piper, manor]),
  k.family('hlghostsource', [puddle, pool, well]),
];
