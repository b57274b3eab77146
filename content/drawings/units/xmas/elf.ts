/*
 * Draws the elf, his clothes and the tools of his workshop, and gathers them into one family.
 * Garments are functions of a size with a fixed origin, such as the middle of a sole or of a brim,
 * so the same shoe and cap serve both as separate pieces and on the elf himself. He is described
 * as limbs that hang on one another by name, and k.posed turns them into art when the family is
 * built. Green, lacquer and mustard are shared between figure and things and tie them together.
 */
import * as k from '../../kit.ts';
import { jingle, lacquer, mustard, pair, pineWood, sprig } from './parts.ts';

/**
 * iso stays behind its prefix because only the workbench needs it.
 */
const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Whoever works for Christmas has his name on the cup and paint on his nose.

const green = k.mix('leaf', 'pine', 0.35);
/**
 * Worn by the elf alone, whereas the green above it also colours things that lie about.
 */
const hair = k.mix('copper', 'flame', 0.3);

/**
 * The sprig comes last and covers the place where the ribbon meets the bell, both at x -4.
 */
const bell = unit(
  shadow(2, 4, 42, 16),
  at(-4, -30, jingle(28)),
  tube(path('M-4 -62Q14 -72 30 -58'), green, 6, 2.4),
  at(-4, -60, sprig(26), { rotate: -50 }),
);

/** Stocking that hangs from (0, 0), its curled toe to the right. */
const sock = (length: number, first: k.Paint, second: k.Paint = 'cream') => {
  // Short only to keep the path below readable. Its coordinates are multiples of it, so the
  // stocking scales as a whole: at 70 the leg is 22.4 wide and the sole lies at 65.8.
  const l = length;
  // The stripes reach a full length to either side, much wider than the leg, so the foot gets them
  // as well. At 70 the first starts at 7, just under the cuff, which ends at 5.6, and each is 7.7
  // high. The cuff is painted after the leg and covers its upper edge; the bell comes last, on the
  // tip of the toe.
  return [
    body(
      path(
        `M${-l * 0.16} 0L${l * 0.16} 0L${l * 0.16} ${l * 0.56}C${l * 0.4} ${l * 0.58} ${l * 0.58} ${l * 0.66} ${l * 0.6} ${l * 0.46}C${l * 0.76} ${l * 0.6} ${l * 0.66} ${l * 0.94} ${l * 0.36} ${l * 0.94}L${-l * 0.02} ${l * 0.94}C${-l * 0.2} ${l * 0.92} ${-l * 0.16} ${l * 0.6} ${-l * 0.16} 0Z`,
      ),
      first,
      {
        on: [0.1, 0.34, 0.58, 0.82].map((part) =>
          flat(
            path(`M${-l} ${l * part}L${l} ${l * part}L${l} ${l * (part + 0.11)}L${-l} ${l * (part + 0.11)}Z`),
            second,
          ),
        ),
      },
    ),
    body(k.rect(-l * 0.22, -l * 0.08, l * 0.44, l * 0.16, l * 0.06), green, { line: 2.8 }),
    at(l * 0.6, l * 0.44, jingle(l * 0.07)),
  ];
};
/**
 * The line comes first, then the stockings, then the pegs, so that each peg grips both. The x
 * values -32 and 20 appear once for the stockings and again for the pegs and have to be moved
 * together.
 */
const socks = unit(
  shadow(2, 4, 56, 18),
  tube(path('M-58 -82Q0 -72 58 -84'), 'straw', 4, 2.2),
  at(-32, -78, sock(70, lacquer)),
  at(20, -78, sock(70, lacquer)),
  [-32, 20].map((x) => at(x, -82, body(k.rect(-4, -10, 8, 20, 3), pineWood, { line: 2.4 }))),
);

/** Shoe with a curl; (0, 0) is its sole's middle. */
const shoe = (size: number, paint: k.Paint = green) =>
  at(
    0,
    0,
    [
      body(
        path(
          'M-36 0C-44 -26 -34 -48 -30 -56L8 -56C8 -38 14 -32 28 -30C52 -28 62 -40 58 -58C54 -70 42 -66 42 -58C34 -74 56 -88 70 -72C86 -48 66 0 40 0Z',
        ),
        paint,
        { on: stroke(path('M-2 -34Q10 -14 30 -12'), paint, 3.6, 'dark') },
      ),
      body(path('M-38 -50L-24 -66L-14 -54L-2 -68L6 -54L16 -62L12 -44C0 -38 -24 -38 -36 -44Z'), lacquer, {
        line: 3,
      }),
      at(46, -60, jingle(9)),
      body(k.rect(-38, -4, 82, 9, 4), 'timber', { line: 2.6 }),
    ],
    { scale: size },
  );
/**
 * The farther shoe is smaller, stands higher and is painted first, which gives the pair its depth.
 * The elf wears the same drawing at 0.44.
 */
const shoes = unit(shadow(4, 4, 64, 22), at(-26, -8, shoe(0.84)), at(8, 6, shoe(0.94)));

/**
 * The outer at moves nothing and is there for its scale. The wrist lies at (0, 0), so a larger
 * glove grows away from it. The zigzag cuff follows the hand and covers its lower edge.
 */
const glove = (size: number) =>
  at(
    0,
    0,
    [
      body(
        path(
          'M-22 0L-24 -34C-28 -52 -26 -66 -18 -66C-11 -66 -11 -52 -10 -48L-8 -74C-7 -84 4 -84 4 -74L5 -50L9 -70C11 -80 21 -78 20 -68L17 -42C26 -54 38 -54 38 -44C34 -32 28 -20 22 0Z',
        ),
        green,
        { on: [-8, 4].map((x) => stroke(k.line([x, -44], [x + 1, -30]), green, 3, 'dark')) },
      ),
      body(path('M-30 2L-26 -14L-14 -6L0 -16L14 -6L26 -14L30 2C14 14 -14 14 -30 2Z'), lacquer),
    ],
    { scale: size },
  );
/**
 * A single glove serves for both hands: flip mirrors the left one, and the opposite angles lean
 * the pair evenly. The family scales them again by 0.88, so they end up at about 0.93 of the drawn
 * size.
 */
const gloves = unit(
  shadow(2, 4, 66, 22),
  at(-30, -8, glove(1.06), { rotate: -16, flip: true }),
  at(30, -8, glove(1.06), { rotate: 16 }),
);

/**
 * The dark patch inside the strap makes it read as a closed loop seen from above. Stroking the
 * buckle at 12 and then at 7 leaves an edge of 2.5 on both sides. Pouch and key are listed after
 * the strap, so they hang in front of it.
 */
const belt = unit(
  shadow(2, 4, 66, 26),
  body(path('M-62 -30C-62 -66 62 -66 62 -30C62 6 -62 6 -62 -30Z'), 'timber'),
  flat(path('M-46 -34C-46 -54 46 -54 46 -34C46 -20 -46 -20 -46 -34Z'), 'ink', 'line'),
  stroke(path('M-62 -22Q0 22 62 -22'), 'gold', 3, 'base', 0.9),
  stroke(k.rect(-22, -24, 44, 36, 6), 'gold', 12),
  stroke(k.rect(-22, -24, 44, 36, 6), 'gold', 7, 'base'),
  at(46, -8, [
    body(path('M-16 -10L18 -16L20 18L-14 24Z'), 'wood'),
    body(path('M-18 -12L20 -18L18 2L-16 8Z'), pineWood, { line: 3 }),
    body(k.circle(2, 2, 4), 'gold', { line: 2.2 }),
  ]),
  at(-46, -6, k.key(40, 'gold', 'leaf'), { rotate: 20 }),
);

/**
 * Despite its name this gives a pair of pointed ears. One ear is drawn to the right and mirrored
 * for the left. The root sits at 0.98 * r, which for 36 is 35.28 and thus inside the skull of 37
 * that the elf's head paints over it; the tip reaches 1.92 * r, about 69.
 */
const capOf = (r: number) => [
  pair((side) =>
    at(
      side * r * 0.98,
      r * 0.06,
      body(
        path(
          `M0 ${-r * 0.2}C${r * 0.3} ${-r * 0.4} ${r * 0.7} ${-r * 0.4} ${r * 0.94} ${-r * 0.56}C${r * 0.8} 0 ${r * 0.4} ${r * 0.3} 0 ${r * 0.2}Z`,
        ),
        'skin',
      ),
      { flip: side < 0 },
    ),
  ),
];
/** Cap with a zigzag brim and a bell at its bent tip; (0, 0) is the middle of its brim. */
const cap = (r: number) => [
  body(
    path(
      `M${-r} 0C${-r * 0.96} ${-r * 0.9} ${-r * 0.4} ${-r * 1.7} ${r * 0.3} ${-r * 1.86}C${r * 0.9} ${-r * 1.9} ${r * 1.4} ${-r * 1.4} ${r * 1.42} ${-r * 0.96}C${r * 1.2} ${-r * 1.2} ${r * 0.94} ${-r * 1.2} ${r * 0.86} ${-r}C${r * 0.9} ${-r * 0.6} ${r} ${-r * 0.4} ${r} 0C${r * 0.4} ${r * 0.2} ${-r * 0.4} ${r * 0.2} ${-r} 0Z`,
    ),
    green,
    {
      on: stroke(
        path(`M${r * 0.1} ${-r * 1.3}Q${r * 0.4} ${-r * 1.1} ${r * 0.8} ${-r * 1.1}`),
        green,
        3.6,
        'dark',
      ),
    },
  ),
  body(
    path(
      `M${-r * 1.12} ${r * 0.1}L${-r * 0.84} ${-r * 0.34}L${-r * 0.5} ${-r * 0.02}L${-r * 0.24} ${-r * 0.38}L0 ${r * 0.02}L${r * 0.24} ${-r * 0.38}L${r * 0.5} ${-r * 0.02}L${r * 0.84} ${-r * 0.34}L${r * 1.12} ${r * 0.1}C${r * 0.5} ${r * 0.38} ${-r * 0.5} ${r * 0.38} ${-r * 1.12} ${r * 0.1}Z`,
    ),
    lacquer,
  ),
  at(r * 1.42, -r * 0.72, jingle(r * 0.2)),
];
/**
 * The bent tip makes the cap lopsided: for 52 the brim reaches 58 to the left, while the bell
 * hangs 74 to the right. Moving it by -8 puts the whole roughly over its shadow.
 */
const greenCap = unit(shadow(2, 4, 64, 24), at(-8, -14, cap(52)));

/**
 * Built from back to front: tin, rim, paint, and last the drips that run over the edge. The
 * paint's oval is 0.42 of the size against 0.52 for the rim, so at 56 a silver ring of 5.6 stays
 * visible at the sides.
 */
const paintPot = (size: number, paint: k.Paint) => [
  body(
    path(
      `M${-size * 0.5} ${-size * 0.8}L${-size * 0.46} 0C${-size * 0.2} ${size * 0.18} ${size * 0.2} ${size * 0.18} ${size * 0.46} 0L${size * 0.5} ${-size * 0.8}Z`,
    ),
    'silver',
    { gloss: true },
  ),
  body(k.ellipse(0, -size * 0.8, size * 0.52, size * 0.2), 'silver', { line: 3 }),
  flat(k.ellipse(0, -size * 0.79, size * 0.42, size * 0.14), paint),
  at(-size * 0.14, -size * 0.66, k.drips(size * 0.6, size * 0.4, paint, 3, 4)),
];
/**
 * The brush is painted before the pot it stands in, and its handle starts below that pot's rim, at
 * -60 against -64.8, so the tin hides the lower end. Its tip has the same 'sea' as the paint
 * there; change both together.
 */
const pots = unit(
  shadow(2, 4, 76, 28),
  at(8, -66, tube(k.line([0, 6], [18, -52]), pineWood, 8)),
  at(28, -128, body(path('M-9 14L-10 -10L0 -22L11 -12L9 14Z'), 'sea', { line: 3 }), { rotate: 16 }),
  at(2, -20, paintPot(56, 'sea')),
  at(-38, 2, paintPot(52, lacquer)),
  at(40, 6, paintPot(54, mustard)),
);

/**
 * The nails share their foot at -26 and grow by 4 with the index, so they stand 16, 20 and 24
 * high, each head 1 above its shaft. k.hammer is the kit's tool and not this constant.
 */
const hammer = unit(
  shadow(2, 4, 62, 24),
  k.stump(40, 36, pineWood),
  at(10, -50, [k.hammer(104, lacquer, pineWood)], { rotate: -24 }),
  [-18, -6, 8].map((x, index) => [
    stroke(k.line([x, -42 - index * 4], [x, -26]), 'silver', 5),
    flat(k.ellipse(x, -43 - index * 4, 7, 3), 'silver', 'light'),
  ]),
  at(-40, -34, jingle(9)),
);

/**
 * The drawing lies on the sheet through `on`, and the rolled edge is painted afterwards, so it
 * covers the sheet's lower border. The pencil comes last and rests on top of both.
 */
const plans = unit(
  shadow(2, 4, 76, 30),
  body(path('M-66 -18L-34 -106C0 -96 40 -100 74 -112L62 -14C30 0 -20 0 -66 -18Z'), 'parchment', {
    on: at(2, -54, [
      stroke(path('M-34 20L-34 -10L-14 -24L6 -10L6 20Z'), 'sea', 4.4, 'base'),
      [k.circle(-26, 24, 8), k.circle(-2, 24, 8)].map((wheel) => stroke(wheel, 'sea', 4.4, 'base')),
      stroke(path('M16 16L50 12M16 2L50 -2M16 -12L40 -15'), 'sea', 4.4, 'base'),
      stroke(path('M-60 -34Q0 -20 56 -36'), 'sea', 3, 'base', 0.6),
    ]),
  }),
  body(path('M-74 -18C-78 -30 -62 -34 -58 -24L62 -8C74 -18 80 -4 70 4C30 14 -30 8 -74 -18Z'), 'parchment'),
  at(
    44,
    -10,
    [
      body(k.rect(-7, -66, 14, 62, 3), mustard, { line: 2.8 }),
      body(path('M-7 -4L7 -4L0 14Z'), 'cream', { line: 2.6 }),
    ],
    { rotate: 28 },
  ),
);

/**
 * Three legs are enough, as the fourth, at (-0.38, -0.22), would stand at the far corner. They are
 * 46 high under a top that starts at 44, so no gap shows. The top ends at 44 + 13 = 57 and the
 * things on it stand at 58; a change of height has to reach each of them. The gift has no height
 * and a v of 0.5, beyond the top's edge of 0.3, so it lies on the floor in front.
 */
const bench = unit(
  shadow({ w: 0.9, d: 0.6 }),
  [
    [-0.38, 0.22],
    [0.38, -0.22],
    [0.38, 0.22],
  ].map(([u, v]) => at(...k.iso(u!, v!), tube(k.line([0, 0], [0, -46]), pineWood, 11))),
  k.box({ w: 0.92, d: 0.6, h: 13, z: 44 }, pineWood, {
    left: k.planks(pineWood, 100, 13, 7),
    right: k.planks(pineWood, 64, 13, 7),
  }),
  at(...k.iso(-0.3, -0.1, 58), [
    k.box({ w: 0.3, d: 0.2, h: 54 }, lacquer, {
      left: [20, 38].map((y) => [
        stroke(k.line([-16, -y], [16, -y]), 'gold', 2.6, 'base'),
        flat(k.circle(0, -y + 9, 3), 'gold'),
      ]),
    }),
    at(0, -56, k.candle(20, 'cream')),
  ]),
  at(...k.iso(0.02, 0.06, 58), [
    k.critter(46, 'tan', { ears: 'round', tail: false }),
    at(0, -18, k.bow(18, lacquer)),
  ]),
  at(...k.iso(0.3, -0.02, 58), paintPot(24, green)),
  at(...k.iso(0.16, 0.24, 58), k.hammer(38, 'iron', pineWood), { rotate: 84 }),
  at(...k.iso(0.2, 0.5), k.gift(0.26, lacquer, 'gold')),
);

/**
 * `on` names the limb that carries this one, and it may be listed later, as leftArm is after toy.
 * `at` counts from the figure's origin, while art counts from its own joint. The left arm starts
 * at (-24, -92) and its fist is at (-26, 4), which makes (-50, -88), and the toy hangs at (-50,
 * -86). The head's art is likewise raised by 32 from -102, which gives the eyes their -134. Move a
 * joint and the limbs it carries need new numbers too. The hammer precedes the right arm so that
 * the fist closes over its handle.
 */
export const elf: k.Limbs = {
  shadow: { art: shadow(4, 3, 62, 24) },
  toy: {
    on: 'leftArm',
    at: [-50, -86],
    art: at(-12, 10, [
      body(path('M-20 -22L0 -38L20 -22L20 2L-20 2Z'), mustard),
      [-12, 12].map((x) => body(k.circle(x, 4, 8), lacquer, { line: 2.6 })),
      body(k.rect(-7, -16, 14, 11, 2), 'sky', { line: 2.2 }),
    ]),
  },
  body: {
    art: [
      pair((side) => [
        tube(k.line([side * 13, -40], [side * 15, -12]), 'cream', 14),
        [-32, -20].map((y) => stroke(k.line([side * 14 - 7, y], [side * 14 + 7, y]), lacquer, 5, 'base')),
        at(side * 17, 4, shoe(0.44), { flip: side < 0 }),
      ]),
      body(
        path(
          'M-24 -100C-8 -106 8 -106 24 -100C34 -74 42 -50 46 -34L32 -42L20 -28L8 -40L-4 -28L-16 -40L-28 -28L-46 -34C-42 -50 -34 -74 -24 -100Z',
        ),
        green,
        { on: stroke(path('M-60 -62Q0 -50 60 -62'), 'timber', 11, 'base') },
      ),
      stroke(k.rect(-9, -64, 18, 15, 3), 'gold', 7),
      stroke(k.rect(-9, -64, 18, 15, 3), 'gold', 4, 'base'),
      body(path('M-30 -98L-16 -78L-4 -94L8 -78L20 -94L30 -98C12 -110 -12 -110 -30 -98Z'), lacquer, {
        line: 3,
      }),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-24, -92],
    art: k.arm(
      [
        [0, 0],
        [-20, 18],
        [-26, 4],
      ],
      green,
      'skin',
      { width: 15, cuff: lacquer, fist: 10 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [24, -92],
    art: [
      at(34, -12, k.hammer(58, 'iron', pineWood), { rotate: 16 }),
      k.arm(
        [
          [0, 0],
          [22, 14],
          [34, -6],
        ],
        green,
        'skin',
        { width: 15, cuff: lacquer, fist: 10 },
      ),
    ],
  },
  head: {
    on: 'body',
    at: [0, -102],
    art: at(0, -32, [
      capOf(36),
      k.skull(37, 'skin', 'coral', false),
      body(
        path(
          'M-38 -2C-40 -30 -20 -38 0 -38C20 -38 40 -30 38 -2C30 -10 26 -20 14 -22C4 -10 -14 -16 -20 -24C-28 -18 -30 -8 -38 -2Z',
        ),
        hair,
      ),
      at(0, 10, k.nose(8)),
      flat(k.ellipse(-3, 6, 4, 3), 'sea'),
      at(0, 20, k.smile(20, true)),
    ]),
  },
  eyes: { on: 'head', at: [0, -134], art: k.eyes(37, 'leaf') },
  cap: { on: 'head', at: [0, -156], art: at(0, 2, cap(35)) },
};

/**
 * The scales even out pieces drawn at different sizes without touching their coordinates. The elf
 * is posed first, then made a unit and then scaled, and his shadow comes from his limbs.
 */
export const sets = [
  k.family('xmelf', [
    bell,
    socks,
    shoes,
    k.scaled(0.88, gloves),
    k.scaled(1.08, belt),
    greenCap,
    k.scaled(0.92, pots),
    hammer,
    k.scaled(1.14, plans),
    bench,
    k.scaled(1.04, unit(k.posed(elf))),
  ]),
];
