/*
 * Draws the houses, stall, hall, gate and forge of the dragons' country and the old dragon who
 * keeps its stores, then groups them into families. A unit is a list painted from back to front
 * with its shadow first, so moving an entry changes what it hides. Domes and round doors are built
 * here, while carved heads and fire bowls come from the shared parts. Pieces wrapped in `moving`
 * carry a name and a point; that point is counted in the frame around the piece, so it usually has
 * to shift along with the piece's own `at`.
 */
import * as k from '../../kit.ts';
import { basalt, carvedHead, charred, fireBowl } from './parts.ts';

/**
 * `iso` turns a place on the floor and a height into x and y, which are spread into `at`. The
 * stall's goods use height 42, just above its box of 40. The armoury's carved head uses 166, just
 * under walls plus roof, 84 + 84 = 168, and has the house's u of -0.14 so that it stays on the
 * ridge. `flip` mirrors about the origin of its `at`: the gate's dragons are drawn once with
 * positive x and mirrored about the middle, while horns and wings are first moved to their side
 * and mirrored there.
 */
const { at, body, flat, flesh, iso, moving, path, paw, shadow, stroke, unit } = k;

/**
 * Colours the lodge's wings, dome and carved head, the head over the stall, and the old dragon
 * from tail to hands, so a change shows in all of them. The dragon's hands are small circles of
 * this paint inside the `list` and `sword` pieces, drawn after what they hold. They belong there:
 * outside those pieces a hand would stay behind when its list or sword moves.
 */
const hide = k.mix('teal', 'pine', 0.25);
/**
 * Besides the stall's cloth this paints the webs of wings, some fins and the tip of the old
 * dragon's tail. It has the same mix as `ember` in parts.ts but is a constant of its own, so
 * changing one leaves the other as it was. The cloth's stripes fan out because their top edge uses
 * x * 0.6 and their lower edge x itself: for x = -62 a stripe runs from -41.2 to -25.2 at the top
 * and from -72 to -48 below.
 */
const awning = k.mix('flame', 'honey', 0.3);
/**
 * Shared by the round house's roof and the carved head beside it, which should keep one paint so
 * that the head reads as part of the roof. The armoury's door and the forge's wing use it as well,
 * so they change along with the house.
 */
const brickRed = k.mix('red', 'berry', 0.35);
/**
 * Used for the tufts on the burrow. Their places are plain arrays, which TypeScript infers as
 * `number[]`, so with checked index access x and y may be undefined; the exclamation marks there
 * only quiet the type checker and do nothing when the code runs. A pair with a number left out
 * would put NaN or `undefined` into the drawing.
 */
const dryGrass = k.mix('straw', 'honey', 0.4);

/** Round roof of overlapping scales with a ridge of thorns; (0, 0) is the middle of its foot. */
const scaledDome = (r: number, height: number, paint: k.Paint, thorns: k.Paint = 'cream') => [
  body(k.domeShape(r, height), paint, {
    depth: 14,
    on: at(0, r * 0.5, k.scales(paint, r * 2.4, height + r, r * 0.26)),
  }),
  k.thorns(
    Array.from({ length: 9 }, (_, index): k.Point => {
      // Spreads nine thorns from 0.12 to 0.88 of a half turn, that is from 21.6 to 158.4 degrees,
      // leaving the lowest part of both sides bare. The minus before the cosine makes them run
      // from left to right. For r = 116 and height 96 the first lies at (-101.4, -35.7) and the
      // fifth, at 90 degrees, at (0, -97). The divisor 8 is the count less one; change the length
      // of the array and it must change too, or the row is no longer even.
      const angle = Math.PI * (0.12 + (index / 8) * 0.76);
      return [-Math.cos(angle) * r * 0.94, -Math.sin(angle) * height * 1.01];
    }),
    r * 0.26,
    thorns,
    7,
  ),
];

/**
 * The origin is the lowest point of the door, not of its frame. With r = 36 the door fills y from
 * -72 to 0, and the stone ring behind it, of radius 43.9, reaches almost 8 further down, so leave
 * that much room below when placing it. The order of ring, door and knob is what leaves the ring
 * visible as a frame.
 */
const roundDoor = (r: number, paint: k.Paint = 'timber') => [
  body(k.circle(0, -r, r * 1.22), basalt),
  body(k.circle(0, -r, r), paint, {
    on: [-0.5, 0, 0.5].map((x) => stroke(k.line([x * r, -r * 2], [x * r, 0]), paint, 3)),
  }),
  body(k.circle(r * 0.5, -r, r * 0.12), 'gold', { line: 2.2 }),
];

/** Dug into a hillock; only a door, a chimney and an eye-shaped window show. */
const burrow = unit(
  shadow(0, 6, 136, 66),
  at(40, -84, k.chimney(40, basalt)),
  body(path('M-136 26C-128 -40 -74 -98 -4 -100C66 -100 124 -44 136 26C76 66 -76 66 -136 26Z'), 'moss', {
    depth: 18,
    on: [
      flat(k.cloud(-46, -60, 70, 30, 9), 'moss', 'light', 0.5),
      [
        [-96, 10],
        [84, -14],
        [20, -78],
        [-50, -74],
      ].map(([x, y]) => at(x!, y!, k.grass(20, dryGrass))),
    ],
  }),
  at(-14, 42, roundDoor(36)),
  at(70, 2, [
    body(path('M-26 0C-14 -18 14 -18 26 0C14 18 -14 18 -26 0Z'), 'lemon', {
      on: flat(k.ellipse(0, 0, 5, 15), 'flame'),
    }),
    stroke(path('M-26 0C-14 -18 14 -18 26 0C14 18 -14 18 -26 0Z'), basalt, 7, 'base'),
    stroke(path('M-30 0C-16 -22 16 -22 30 0C16 22 -16 22 -30 0Z'), basalt, 3),
  ]),
  at(-84, 34, k.stone(32, 22, basalt)),
  at(-58, 46, k.stone(24, 16, 'slate')),
  at(52, 50, k.nest(26, k.dragonEgg(30, 'flame'))),
);

/** A house under a roof like a dragon's back. */
const house = unit(
  shadow({ w: 1.3, d: 1.3 }),
  at(52, -120, k.chimney(56, basalt)),
  k.cylinder(102, 74, 'cream', {
    lid: false,
    on: [
      [-70, -36, 4, 46, 82].map((x) => stroke(k.line([x, -80], [x, 60]), 'timber', 8, 'base')),
      stroke(
        k.curve([
          [-110, -36],
          [0, 18],
          [110, -36],
        ]),
        'timber',
        8,
        'base',
      ),
    ],
  }),
  at(0, -64, scaledDome(116, 96, brickRed)),
  at(-14, 56, roundDoor(32, 'pine')),
  at(56, 16, k.window(24, 28, { shutters: 'pine', flowers: 'lemon' })),
  at(-72, 6, k.window(22, 26, { shutters: 'pine' })),
  at(-112, -52, carvedHead(46, brickRed, { horn: 'cream', fin: awning })),
  at(104, 34, k.barrel(36)),
  at(-104, 40, k.bush(42, 30, 'leaf')),
);

/** Large enough for the whole brood: two storeys, wings for a porch, and a nest on the balcony. */
const lodge = unit(
  shadow({ w: 1.5, d: 1.5 }),
  [-1, 1].map((side) =>
    at(side * 84, -112, k.wing(98, hide, { web: awning, claws: 'cream' }), {
      flip: side < 0,
      rotate: side * 12,
    }),
  ),
  at(58, -196, k.chimney(50, basalt)),
  k.box({ w: 1.36, d: 1.36, h: 14 }, basalt),
  at(
    0,
    -12,
    k.cylinder(108, 66, 'cream', {
      lid: false,
      on: [[-78, -40, 2, 46, 86].map((x) => stroke(k.line([x, -80], [x, 60]), 'timber', 8, 'base'))],
    }),
  ),
  at(0, -74, k.cylinder(116, 12, 'clay', { lid: 'clay' })),
  at(
    0,
    -86,
    k.cylinder(86, 56, 'cream', {
      lid: false,
      on: [[-60, -28, 8, 40, 70].map((x) => stroke(k.line([x, -80], [x, 60]), 'timber', 7, 'base'))],
    }),
  ),
  at(0, -134, scaledDome(100, 84, hide, 'gold')),
  [-44, 0, 44].map((x) => at(x, -88 + (1 - Math.abs(x) / 60) * 34, k.window(20, 26))),
  at(-2, 44, roundDoor(32, 'red')),
  [-70, 68].map((x) => at(x, 4, k.window(22, 26, { flowers: 'flame' }))),
  at(0, -214, carvedHead(60, hide, { horn: 'gold', fin: awning })),
  at(-92, 30, fireBowl(16, 22)),
  at(92, 30, fireBowl(16, 22)),
);

/** Striped awning on horns, goods on the counter, a dragon's head that looks over the top. */
const bazaar = unit(
  shadow({ w: 0.9, d: 0.66 }),
  [-56, 56].map((x) =>
    k.tube(
      [
        [x, 4],
        [x, -112],
      ],
      charred,
      9,
    ),
  ),
  k.box({ w: 0.82, d: 0.5, h: 40 }, 'timber', {
    left: [k.planks('timber', 90, 40, 12), at(0, -20, k.shield(24, 'copper', 'gold', undefined, true))],
    right: k.planks('timber', 56, 40, 12),
  }),
  at(...iso(-0.22, 0.02, 42), k.dragonEgg(30, 'blue')),
  at(...iso(0, 0, 42), k.bottle(32, 'flame')),
  at(...iso(0.22, -0.02, 42), k.dragonEgg(28, 'lemon')),
  moving(
    'awning',
    at(
      0,
      -16,
      body(
        path(
          'M-78 -86C-60 -124 60 -124 78 -86L74 -66C64 -58 56 -58 48 -68C40 -58 30 -58 22 -68C12 -58 2 -58 -6 -68C-14 -58 -24 -58 -32 -68C-40 -58 -50 -58 -58 -68C-62 -60 -70 -60 -76 -68Z',
        ),
        awning,
        {
          on: [-62, -22, 18, 58].map((x) =>
            flat(path(`M${x * 0.6 - 4} -124L${x * 0.6 + 12} -124L${x + 14} -50L${x - 10} -50Z`), 'berry'),
          ),
        },
      ),
    ),
    [0, -110],
  ),
  [-1, 1].map((side) =>
    at(side * 74, -100, k.dragonHorn(40, 'cream', 0.4), { flip: side < 0, rotate: side * 22 }),
  ),
  at(10, -128, carvedHead(50, hide, { fin: 'red' })),
  at(-66, 18, k.sack(34, 'cloth', { band: 'red' })),
  at(64, 20, k.lantern(26, 'flame')),
);

/** Hall of black timber, full of what knights of the air put on. */
const armoury = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.box({ w: 1.5, d: 1.5, h: 16 }, basalt, {
    left: k.cobbles(basalt, 160, 16, 14),
    right: k.cobbles(basalt, 160, 16, 14),
  }),
  at(0, -16, [
    k.house(
      { u: -0.14, v: -0.1, w: 1.06, d: 0.96, h: 84 },
      {
        ridge: 'v',
        walls: charred,
        surface: 'planks',
        roof: k.mix('copper', 'honey', 0.2),
        rise: 84,
        over: 0.12,
        base: false,
        left: [
          k.door(46, 66, brickRed, 'copper'),
          [-42, 42].map((x) => at(x, -40, k.shield(30, x < 0 ? 'red' : 'blue', 'gold', undefined, true))),
        ],
        right: [-26, 22].map((x) => at(x, -30, k.window(22, 30))),
        gableArt: at(0, -20, [
          at(0, 0, k.sword(56, 'silver', 'gold'), { rotate: 35 }),
          at(0, 0, k.sword(56, 'silver', 'gold'), { rotate: -35 }),
          k.shield(36, 'flame', 'gold'),
        ]),
      },
    ),
    at(
      ...iso(-0.14, 0.5, 166),
      carvedHead(54, k.mix('copper', 'honey', 0.2), { horn: 'cream', fin: 'teal' }),
    ),
  ]),
  // Armour on a stand, and weapons in a barrel.
  at(-96, 16, [
    k.tube(
      [
        [0, 4],
        [0, -44],
      ],
      'timber',
      7,
    ),
    body(path('M-22 -50C-10 -42 10 -42 22 -50L20 -16C8 -8 -8 -8 -20 -16Z'), 'silver', {
      gloss: true,
      on: stroke(k.line([0, -60], [0, 0]), 'silver', 3),
    }),
    moving('helmet', at(0, -50, k.helmet(34, 'silver', 'red')), [0, -50]),
  ]),
  at(76, 34, [
    moving('spear', at(-6, -24, k.spear(76, 'silver', 'wood', 'red'), { rotate: -10 }), [-6, -24]),
    moving('axe', at(8, -24, k.axe(56, 'silver', 'wood'), { rotate: 14 }), [8, -24]),
    k.barrel(40),
  ]),
  at(116, 6, k.flag(90, 'flame')),
  at(10, 62, fireBowl(18, 20)),
);

/** Old and round, with spectacles, a list, and a weakness for good steel. */
const quartermaster = unit(
  shadow(4, 4, 66, 28),
  flesh(
    [
      [26, -10, 34],
      [58, -4, 24],
      [76, -18, 14],
      [74, -36, 7],
    ],
    hide,
  ),
  at(
    74,
    -40,
    body(
      k.poly(
        [
          [-9, 4],
          [9, 4],
          [0, -18],
        ],
        2,
      ),
      awning,
      { line: 2.6 },
    ),
  ),
  [-1, 1].map((side) =>
    at(side * 26, -78, k.wing(52, hide, { web: awning, claws: false, fingers: 3 }), {
      flip: side < 0,
      rotate: side * 16,
    }),
  ),
  [-20, 20].map((x) => at(x, 4, paw(26, hide))),
  body(k.ellipse(0, -46, 44, 48), hide, {
    on: [
      flat(k.ellipse(-2, -36, 28, 42), 'sand'),
      [-56, -42, -28, -14].map((y) =>
        stroke(
          k.curve([
            [-26, y],
            [0, y + 5],
            [26, y],
          ]),
          'sand',
          2.6,
          'dark',
        ),
      ),
    ],
  }),
  // A belt with keys.
  k.band(
    k.curve([
      [-42, -34],
      [0, -22],
      [42, -34],
    ]),
    'timber',
    12,
  ),
  at(22, -26, k.key(24, 'gold', 'red'), { rotate: 160 }),
  body(k.rect(-9, -33, 18, 15, 4), 'gold', { line: 2.6 }),
  moving(
    'head',
    [
      [-1, 1].map((side) =>
        at(side * 26, -134, k.dragonHorn(34, 'cream', 0.5), { flip: side < 0, rotate: side * 24 }),
      ),
      body(
        k.blob([
          [-40, -112],
          [-30, -138],
          [0, -148],
          [30, -138],
          [40, -112],
          [36, -84],
          [0, -72],
          [-36, -84],
        ]),
        hide,
      ),
      at(0, -110, k.dragonFace(38, hide).open),
      [-1, 1].map((side) => stroke(k.circle(side * 15, -116, 13), 'gold', 3.4, 'base')),
      stroke(
        k.curve([
          [-3, -118],
          [0, -121],
          [3, -118],
        ]),
        'gold',
        3.4,
        'base',
      ),
      // A moustache of smoke.
      [-1, 1].map((side) =>
        body(
          path(
            `M0 -88C${side * 14} -98 ${side * 34} -92 ${side * 44} -78C${side * 28} -80 ${side * 12} -76 0 -84Z`,
          ),
          'milk',
          { line: 2.6 },
        ),
      ),
      at(0, -146, [
        body(path('M-30 4C-26 -14 26 -14 30 4C14 10 -14 10 -30 4Z'), 'red', { line: 3 }),
        body(k.circle(0, -14, 6), 'gold', { line: 2.4 }),
      ]),
    ],
    [0, -82],
  ),
  moving(
    'list',
    at(-44, -52, [
      at(
        -4,
        -2,
        k.scroll(
          32,
          40,
          [-8, 0, 8].map((y) => stroke(k.line([-9, y], [9, y]), 'umber', 2.6)),
        ),
      ),
      body(k.circle(8, 8, 9), hide, { line: 2.8 }),
    ]),
    [-34, -44],
  ),
  moving(
    'sword',
    at(48, -46, [
      at(4, 6, k.sword(56, 'silver', 'gold', 'blue'), { rotate: 18 }),
      body(k.circle(0, 0, 9), hide, { line: 2.8 }),
    ]),
    [48, -46],
  ),
);

/** Two dragons of stone bend their necks towards each other; what shines between them is home. */
const gate = unit(
  shadow({ w: 1.5, d: 1.2 }),
  k.cylinder(142, 16, basalt, { lid: k.mix('slate', 'rose', 0.25) }),
  at(0, -12, k.cylinder(112, 12, 'slate')),
  moving(
    'light',
    [
      k.glow(0, -130, 120, 'sky', 0.8),
      body(k.ellipse(0, -122, 66, 96), 'blue', {
        line: 0,
        on: [k.glow(0, -122, 90, 'sky', 1), at(0, -122, k.swirl(70, 110, 'milk', 3))],
      }),
    ],
    [0, -122],
  ),
  [-1, 1].map((side) =>
    at(
      0,
      0,
      [
        flesh(
          [
            [112, -14, 62],
            [120, -80, 52],
            [106, -140, 46],
            [94, -166, 44],
          ],
          'slate',
          {
            on: at(80, 0, k.scales('slate', 220, 260, 24)),
          },
        ),
        k.thorns(
          [
            [140, -40],
            [146, -84],
            [132, -136],
            [122, -168],
          ],
          24,
          'cloth',
          5,
        ),
        at(96, -150, carvedHead(76, 'slate', { horn: 'cloth', eye: 'sky', fin: basalt })),
        [94, 126].map((x) => at(x, 10, paw(34, 'slate', 'cloth'))),
      ],
      { flip: side < 0 },
    ),
  ),
  at(0, -216, [k.glow(0, -22, 46, 'sky', 0.8), k.crystal(50, 25, 'water')]),
);

/** Its bellows are wings, its fire is a dragon's; what lies on the anvil comes off it better. */
const forge = unit(
  shadow({ w: 0.9, d: 0.8 }),
  k.smoking(
    [
      [0, 0, 11],
      [8, -16, 14],
      [-2, -32, 11],
    ].map(([x, y, r]) => at(20, -174, flat(k.cloud(x!, y!, r!, r! * 0.74, 8, 0.4), 'slate', 'light', 0.55))),
    [20, -170],
  ),
  at(20, -30, k.cylinder(24, 134, basalt, { top: 16, on: at(0, 20, k.cobbles(basalt, 80, 170, 17)) })),
  at(62, -46, k.wing(50, brickRed, { web: awning, claws: 'cream' }), { rotate: 14 }),
  body(path('M-30 4C-34 -48 -18 -86 20 -88C58 -86 74 -48 70 4C44 22 -4 22 -30 4Z'), basalt, {
    on: at(20, 30, k.cobbles(basalt, 130, 140, 19)),
  }),
  body(path('M-10 10C-12 -30 0 -48 20 -48C40 -48 52 -30 50 10C36 18 4 18 -10 10Z'), 'ink', {
    on: k.glow(20, 4, 44, 'flame', 1),
  }),
  moving('fire', at(20, 10, k.flame(48)), [20, 10]),
  [4, 20, 36].map((x) =>
    at(
      x,
      -44,
      body(
        k.poly(
          [
            [-6, -2],
            [6, -2],
            [0, 12],
          ],
          1.5,
        ),
        'cloth',
        { line: 2.6 },
      ),
    ),
  ),
  [-1, 1].map((side) => [
    body(k.ellipse(20 + side * 18, -64, 8, 7), 'lemon', { line: 2.8 }),
    flat(k.ellipse(20 + side * 17, -64, 2.4, 6), 'ink'),
    at(20 + side * 34, -82, k.dragonHorn(30, 'cream', 0.44), { flip: side < 0, rotate: side * 22 }),
  ]),
  at(-42, 16, [
    k.stump(24, 24),
    at(0, -24, [
      body(
        path(
          'M-34 -28L26 -28C32 -22 40 -20 46 -20C36 -10 20 -10 12 -8L16 4L-18 4L-14 -8C-26 -10 -34 -18 -34 -28Z',
        ),
        'iron',
        {},
      ),
      at(-4, -30, [k.glow(0, 0, 26, 'flame', 0.8), body(k.rect(-16, -6, 34, 7, 2), 'flame', { line: 2.4 })]),
    ]),
    moving('hammer', at(14, -56, k.hammer(46, 'iron', 'wood'), { rotate: 40 }), [34, -40]),
  ]),
);

/**
 * Has to come after the units, since they are constants and reading one before its line has run
 * throws an error. The houses are listed from the smallest to the largest, and the other families
 * hold one drawing apiece. In the lodge, the three upper windows follow the round wall: their
 * formula gives y = -54 for the middle one and about -78.9 for those at x = -44 and 44, so the
 * middle hangs lowest, as the near side of a drum does.
 */
export const sets = [
  k.family('drhouse', [burrow, house, lodge]),
  k.family('drshop', [bazaar]),
  k.family('drfactory', [armoury]),
  k.family('drrudolf', [quartermaster]),
  k.family('drportal', [gate]),
  k.family('drgiftgenerator', [forge]),
];
