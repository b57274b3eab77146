/*
 * Draws chests, sacks and baskets in three growing versions per theme, mostly by giving k.coffer a
 * block of measures and a set of paints and options. The blocks small, middle and large are shared
 * by the themes, while helpers such as box, crest and feet supply the shadow and place ornaments
 * from a block's measures. Pieces are listed from back to front, so auras, flags and flames that
 * belong behind a chest must come before it. A surface option is a function that receives paint,
 * width and height and draws on a wall, with x running from the middle and y negative upwards. The
 * pictures are built when the module loads and are exported as families; royalChest is also
 * exported for use with other contents.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

type Options = k.CofferOptions;
/** Three sizes that every family of chests goes through. */
const small = { w: 0.44, d: 0.34, h: 30 };
const middle = { w: 0.62, d: 0.44, h: 40 };
/**
 * Half of the depth is 0.27, so hand-placed pieces at v = 0.27 or 0.28 sit on or just before the
 * front wall. Those numbers do not follow a change made here, unlike crest and feet, which
 * calculate from the block.
 */
const large = { w: 0.8, d: 0.54, h: 50 };
/**
 * A chest with its own body gets a round shadow sized from the block: for middle, (0.62 + 0.44) *
 * 46 = 48.8. Without a body the shadow takes the block's own shape. Extra pieces come after the
 * chest, so anything that belongs behind it needs a direct call of unit instead.
 */
const box = (block: k.Block, options: Options, ...more: k.Art[]) =>
  unit(options.body ? shadow(0, 4, (block.w + block.d) * 46) : shadow(block), k.coffer(block, options), more);
/** Middle of a closed vault's top. */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, block.h + block.d * 74 + lift);
/**
 * The corner at the far back, (-1, -1), is left out because the chest stands in front of it. For
 * large the feet land at (-0.4, 0.27), (0.4, 0.27) and (0.4, -0.27).
 */
const feet = (block: k.Block, paint: k.Paint = 'gold') =>
  [
    [-1, 1],
    [1, 1],
    [1, -1],
  ].map(([u, v]) =>
    at(...iso((u! * block.w) / 2, (v! * block.d) / 2, -2), k.body(k.circle(0, 0, 7), paint, { line: 2.8 })),
  );

/** The largest treasure chest, without what lies in it. */
export const royalChest = (options: Pick<Options, 'lid' | 'filling'> = {}): string =>
  k.art(
    k.coffer(large, {
      paint: 'red',
      // Spreads the stars at a quarter, half and three quarters of the wall: a width of 80 gives x
      // = -20, 0 and 20. They sit at 46 percent of its height.
      surface: (_, width, height) =>
        [-0.5, 0, 0.5].map((x) =>
          at((x * width) / 2, -height * 0.46, k.flat(k.star(0, 0, 7), 'gold', 'light')),
        ),
      lining: 'violet',
      rise: 50,
      straps: [],
      lock: k.lock(24, 'gold', 'teal'),
      ...options,
    }),
    feet(large),
  );

/**
 * The small knob uses crest, which gives 30 + 0.34 * 74 + 2 = 57.2 as its height. The last chest
 * hands its lid and filling to royalChest, where they are spread after the fixed options and so
 * win over them. Its aura comes even before the shadow, and the sparkles come last to lie over the
 * gold.
 */
const treasure = [
  box(
    small,
    { paint: 'red', surface: () => '', metal: 'gold', straps: [0], lock: k.lock(17, 'gold', 'teal') },
    at(...crest(small, 2), k.body(k.circle(0, 0, 6), 'gold', { line: 2.6 })),
  ),
  box(middle, {
    paint: 'wood',
    lid: 'open',
    lock: k.lock(20),
    filling: at(0, 8, k.coinHeap(84)),
  }),
  unit(
    at(0, -74, k.aura(104, 'lemon')),
    shadow(large),
    royalChest({
      lid: 'open',
      filling: [
        at(0, 12, k.coinHeap(112)),
        at(-34, -16, k.gem(15, 'teal'), { rotate: -16 }),
        at(30, -10, k.gem(15, 'violet'), { rotate: 14 }),
        at(2, -22, k.hats.crown(28)),
      ],
    }),
    at(0, -86, k.sparkles(62, 46, 5)),
  ),
];

/**
 * The strap comes first so that its ends disappear behind the bag. The flap then covers the upper
 * part of the bag, and the shield lies over the flap like a clasp.
 */
const satchel = unit(
  shadow(0, 3, 50),
  k.tube(
    [
      [-30, -40],
      [-22, -72],
      [22, -74],
      [31, -42],
    ],
    'timber',
    7,
  ),
  k.body(k.rect(-38, -50, 76, 54, 13), 'wood'),
  k.body(k.path('M-41 -53L41 -53C44 -30 30 -16 0 -14C-30 -16 -44 -30 -41 -53Z'), k.shade('wood', 0.14), {
    on: k.stroke(k.path('M-34 -50C-34 -32 -22 -22 0 -21C22 -22 34 -32 34 -50'), 'straw', 2.6, 'light'),
  }),
  at(0, -22, k.shield(32, 'red', 'gold')),
);
/**
 * The shift and the star both grow with the shield: size 30 moves it down 9 and gives a star of
 * 7.2, size 40 gives 12 and 9.6.
 */
const heroEmblem = (size: number) =>
  at(
    0,
    size * 0.3,
    k.shield(size, 'red', 'gold', at(0, -1, k.flat(k.star(0, 0, size * 0.24), 'lemon', 'light'))),
  );
/**
 * The swords come before the chests, so the boxes hide the parts that cross behind them. On the
 * large chest they mirror each other, since side flips both the position and the angle of 34. The
 * helmet is set 6 below the crest, at 50 + 40 - 6 = 84, so that it sits on the lid without a gap.
 */
const hero = [
  satchel,
  unit(
    shadow(middle),
    at(18, -54, k.sword(78), { rotate: 34 }),
    k.coffer(middle, { paint: 'night', metal: 'silver', lock: heroEmblem(30) }),
  ),
  unit(
    at(0, -62, k.aura(96, 'sky')),
    shadow(large),
    [-1, 1].map((side) => at(side * 34, -30, k.sword(142, 'silver', 'gold'), { rotate: side * 34 })),
    k.coffer(large, { paint: 'red', metal: 'gold', lock: heroEmblem(40) }),
    feet(large),
    at(...crest(large, -6), k.helmet(52, 'gold', 'red')),
  ),
];

/**
 * Fixes the last argument of k.weave at 10, which leaves exactly the three arguments a surface
 * function receives.
 */
const wicker = (paint: k.Paint, width: number, height: number) => k.weave(paint, width, height, 10);
/**
 * Common options of the two woven chests below. They spread it first and add their own keys after
 * it; a key written before the spread would be overwritten.
 */
const hamper: Options = { paint: 'straw', surface: wicker, metal: false };
/**
 * The flat lid rises 11 above a box of 40, so the cloth and the handle's ends at height 52 rest
 * just on top of it. The cloths are drawn through k.wall to lean with the front side, and they
 * come after the chest because they hang over its edge. The parasol comes after two of the fruits
 * and before the bottle, which fixes who overlaps whom.
 */
const free = [
  unit(
    shadow(0, 3, 46),
    k.basket(74, 'straw', [
      at(-14, -8, k.fruit(15)),
      at(15, -8, k.fruit(15, 'honey')),
      at(0, -6, k.fruit(14, 'lime')),
    ]),
    at(0, -31, k.gingham(40, 22)),
  ),
  unit(
    shadow(middle),
    k.coffer(middle, { ...hamper, lid: 'flat', rise: 11 }),
    at(...iso(0, 0.24, 52), k.wall({ w: 0.6, d: 0, h: 0 }, 'left', k.gingham(44, 30))),
    k.tube([iso(-0.22, 0, 52), iso(-0.16, 0, 78), iso(0.16, 0, 78), iso(0.22, 0, 52)], 'clay', 7),
  ),
  unit(
    shadow(large),
    k.coffer(large, {
      ...hamper,
      lid: 'open',
      lining: 'rose',
      rise: 46,
      filling: [
        at(-30, -8, k.fruit(17)),
        at(28, -6, k.fruit(16, 'flame')),
        at(20, 0, k.parasol(112, 36, 'teal'), { rotate: 14 }),
        at(-14, -20, k.bottle(58, 'berry', { round: false })),
        at(10, 4, k.fruit(15, 'lime')),
        at(-14, 6, k.strawberry(13)),
      ],
    }),
    at(
      ...iso(0, 0.28, 46),
      k.wall({ w: 0.6, d: 0, h: 0 }, 'left', [k.gingham(66, 30), at(0, 6, k.bow(30, 'red'))]),
    ),
  ),
];

/** Chest of a day: its dial shows that the day's tasks are done. */
const dial = (r: number, metal: k.Paint) => [
  k.body(k.circle(0, 0, r), metal),
  k.body(k.circle(0, 0, r * 0.72), 'milk', { line: 2.4 }),
  k.stroke(k.line([-r * 0.36, 0], [-r * 0.08, r * 0.28], [r * 0.38, -r * 0.3]), 'leaf', r * 0.3),
  k.stroke(k.line([-r * 0.36, 0], [-r * 0.08, r * 0.28], [r * 0.38, -r * 0.3]), 'leaf', r * 0.17, 'base'),
];
/**
 * Has to be drawn before the dial and be larger than it, 36 against 26 on the large chest, or no
 * rays would show around the clock.
 */
const sunBehind = (r: number, metal: k.Paint) => k.body(k.star(0, 0, r, 12, 0.76), metal);
/**
 * On the small one the bells and handle come first and the dial last: with radius 21 around y =
 * -19 it fills the drum from -40 to 2. The middle clock is a separate case whose foot starts at y
 * = -78 + 18 = -60, on top of the flat lid. The large dial sits at v = 0.27, the plane of the
 * front wall, and its crown is sunk 10 into the lid.
 */
const daily = [
  // Their clocks tell that the day's tasks are done.
  unit(
    shadow(0, 3, 38, 20),
    k.coffer(small, { body: 'drum', paint: 'copper', metal: 'honey', lidPaint: 'copper' }),
    [-1, 1].map((side) => at(side * 16, -56, k.body(k.circle(0, 0, 12), 'gold', { gloss: true }))),
    k.tube(
      [
        [-6, -66],
        [0, -76],
        [6, -66],
      ],
      'honey',
      4.5,
      2.4,
    ),
    at(0, -19, dial(21, 'copper')),
  ),
  unit(
    shadow(middle),
    k.coffer(middle, {
      paint: 'silver',
      surface: () => '',
      metal: 'slate',
      lid: 'flat',
      straps: [-0.3, 0.3],
      lock: '',
    }),
    at(0, -78, [
      k.body(k.path('M-38 22C-40 -4 -26 -34 0 -36C26 -34 40 -4 38 22Z'), 'slate'),
      at(0, -4, dial(25, 'silver')),
      k.body(k.rect(-42, 18, 84, 11, 4), 'silver'),
    ]),
    at(0, -122, k.goldStar(11)),
  ),
  unit(
    at(0, -70, k.aura(92, 'lemon')),
    shadow(large),
    k.coffer(large, { paint: 'gold', surface: () => '', metal: 'honey', straps: [] }),
    feet(large, 'honey'),
    at(...iso(0, 0.27, 52), [sunBehind(36, 'honey'), dial(26, 'gold')]),
    at(...crest(large, -10), k.hats.crown(26, 'lemon', 'leaf')),
    at(0, -70, k.sparkles(76, 44, 5)),
  ),
];

/**
 * The upright ear comes first, so the two tilted ones overlap it. The sheaf is shared by two of
 * the sacks, and a change shows in both.
 */
const harvest = [
  at(0, -6, k.ear(40)),
  at(-14, -2, k.ear(36), { rotate: -22 }),
  at(14, -2, k.ear(36), { rotate: 22 }),
];
/**
 * The square is centred before it is turned by 12 degrees, so it tilts on the spot: size 22 runs
 * from -11 to 11. The whole patch then moves down by 4.
 */
const patch = (size: number, paint: k.Paint = 'red') =>
  at(0, 4, [k.body(k.rect(-size / 2, -size / 2, size, size, 3), paint, { line: 2.4 })], { rotate: 12 });
/**
 * The big heap is ordered by depth: the rear sack at y = -34, the two beside it near 0, and the
 * small one, the pumpkin and the cob lower down in front. The rear sack uses the sheaf twice, the
 * second time at 0.8 and 4 lower, to look fuller. Its cloth is slightly darker than the others.
 */
const sacks = [
  unit(shadow(0, 2, 42, 20), k.sack(64, 'cloth', { on: patch(15, 'teal') })),
  unit(
    shadow(0, 2, 56, 26),
    k.sack(98, 'cloth', {
      filling: [harvest, at(-20, 2, k.fruit(12)), at(20, 2, k.fruit(12)), at(0, 6, k.cob(30))],
      on: patch(22, 'teal'),
    }),
  ),
  unit(
    shadow(0, 4, 88, 42),
    at(
      0,
      -34,
      k.sack(92, k.shade('cloth', -0.06), { filling: [harvest, at(0, 4, harvest, { scale: 0.8 })] }),
    ),
    at(-42, -4, k.sack(82, 'cloth', { on: patch(18), band: 'teal' })),
    at(
      42,
      0,
      k.sack(84, k.shade('cloth', 0.15), {
        filling: [at(-14, 0, k.fruit(13)), at(13, 0, k.fruit(13)), at(0, -8, k.fruit(13))],
      }),
    ),
    at(0, 22, k.sack(54, 'tan', { band: 'gold' })),
    at(-66, 14, k.pumpkin(40)),
    at(66, 20, at(0, 0, k.cob(42), { rotate: 40 })),
  ),
];

/** Chests that plants have grown over; what they hold flowers on them. */
const grown = (kind: k.Treasure, forms: (k.CofferBody | undefined)[]) => {
  // The kind picks the palette: leaves paints tufts, open lids and linings, petals paints the
  // metal parts and the bud, and inner is needed just for the aura of the large chest.
  const { leaves, petals, inner } = k.treasurePaints[kind];
  // Wood mixed with moss by 0.35, used as the body paint of the three sizes whatever the kind.
  const old = k.mix('wood', 'moss', 0.35);
  // Serves as the lock. The radius grows with the chest, 12, 14 and 16, while the shift of 8 stays
  // the same.
  const sign = (r: number) => at(0, 8, k.treasureSign(kind, r));
  const tuft = (x: number, y: number, size: number, turn = 0) =>
    at(x, y, k.leaves(3, size, 110, leaves), { rotate: turn });
  // The petal with turn 0 comes last, so it lies over its neighbours, and because 0 counts as
  // false it gets the length 50 instead of 44. The four leaves are drawn before the petals and
  // stay behind them.
  const bud = [
    [-64, 64, -34, 36].map((turn) => at(0, 0, k.leaf(42, 22, leaves), { rotate: turn })),
    [-22, 22, 0].map((turn) =>
      at(0, -8, k.body(k.petal(turn ? 44 : 50, 30, 0.5), petals, { line: 2.8 }), { rotate: turn }),
    ),
  ];
  // The list needs three entries, since the exclamation marks below do no check; with two, reading
  // third.body would throw. An entry may be undefined, which leaves the body option unset and
  // keeps the plain box.
  const [first, second, third] = forms.map((body) => ({ body, paint: old, metal: petals, lining: leaves }));
  // The shadow follows the form: round for a chosen body, otherwise the shape of the block. The
  // round ones are set by hand, 40, 50 and 66, a little wider than the 35.9, 48.8 and 61.6 that
  // box would calculate, so the plants at the sides have ground too. Only the middle chest stays
  // closed, so its tufts lie on the lid instead of growing from the filling.
  return [
    k.scaled(
      0.9,
      unit(
        first!.body ? shadow(0, 3, 40, 21) : shadow(small),
        k.coffer(small, { ...first, lid: 'open', lidPaint: leaves, lock: sign(12), filling: bud }),
      ),
    ),
    k.spaced(
      0.41,
      0.34,
      unit(
        second!.body ? shadow(0, 3, 50) : shadow(middle),
        k.coffer(middle, { ...second, lock: sign(14) }),
        at(-18, -70, [tuft(0, 0, 30, -20), tuft(20, 4, 24, 26)]),
        tuft(46, 12, 34, 12),
        tuft(-46, 8, 26, -8),
        at(56, -8, k.treasureFlower(kind, 19)),
      ),
    ),
    k.spaced(
      0.46,
      0.33,
      unit(
        at(0, -66, k.aura(84, inner)),
        third!.body ? shadow(0, 3, 66) : shadow(large),
        k.coffer(large, {
          ...third,
          lid: 'open',
          rise: 44,
          lock: sign(16),
          filling: [
            [-40, 40, -20, 20, 0].map((x) => tuft(x * 0.9, 4, 40, x * 0.7)),
            at(-34, -14, k.treasureFlower(kind, 23)),
            at(34, -12, k.treasureFlower(kind, 23)),
            at(0, -40, k.treasureFlower(kind, 28)),
            at(2, -2, k.treasureFlower(kind, 21)),
          ],
        }),
        tuft(62, 16, 34, 14),
        tuft(-64, 12, 34, -14),
        at(76, 2, k.treasureFlower(kind, 17)),
      ),
    ),
  ];
};

/**
 * The nut comes before its cup, which overlaps the top. The point (0, 0) lies inside the nut, so a
 * caller places an acorn by its lower half.
 */
const acorn = [
  k.body(k.ellipse(0, -6, 9, 11), 'honey', { line: 2.6 }),
  k.body(k.path('M-11 -10C-11 -22 11 -22 11 -10C5 -6 -5 -6 -11 -10Z'), 'timber', { line: 2.6 }),
];
/**
 * The acorns on the large lid use one front-to-back line, v = 0, at the heights 84 and 92. The log
 * ends come after the chest and are given a height of 44 instead of the full 50.
 */
const wood = [
  box(
    small,
    { paint: 'wood', metal: false, lid: 'flat' },
    at(-2, -52, [k.leaf(24, 14), at(0, 0, k.leaf(20, 12), { rotate: 70 })]),
  ),
  box(
    middle,
    { body: 'barrel', paint: 'wood', lidPaint: 'pine', metal: 'clay', lock: k.lock(18, 'gold', 'leaf') },
    at(-14, -74, [k.leaf(30, 17), at(0, 0, k.leaf(26, 15), { rotate: 70 }), at(8, 4, acorn)]),
  ),
  unit(
    shadow(large),
    k.coffer(large, {
      paint: 'wood',
      // The 12 here is repeated in the k.logEnds call below; both have to agree, or the ends no
      // longer match the rows of logs.
      surface: (paint, width, height) => [k.logRows(paint, width, height, 12)],
      lidPaint: 'pine',
      metal: 'clay',
      lock: [at(0, 16, k.body(k.circle(0, 0, 20), 'gold')), at(0, 32, k.fir(34, 24))],
    }),
    k.logEnds({ ...large, h: 44 }, 12),
    at(...iso(0.42, 0, 84), acorn),
    at(...iso(-0.4, 0, 92), acorn),
  ),
];

/**
 * Fixes the stone size at 15, so that the casket and the castle share one pattern.
 */
const stoneWall = (paint: k.Paint, width: number, height: number) => k.cobbles(paint, width, height, 15);
/**
 * The castle is two chests: an open-topped box of height 50 and, at z 50, a second one only 2 high
 * that serves as its lid. At 0.72 by 0.46 it leaves a ledge of 0.04 on every side. The towers
 * stand on the corners of large, 0.4 and 0.27, and leave out the rear one. Each cone is lifted by
 * 62, the height of its cylinder.
 */
const stone = [
  box(
    small,
    {
      paint: 'stone',
      surface: () => '',
      metal: false,
      lid: 'flat',
      lidPaint: k.shade('stone', 0.2),
      rise: 14,
      lock: at(0, 15, k.gem(9, 'blue')),
    },
    at(...iso(-0.04, -0.02, 44), [at(10, 2, k.stone(20, 14, 'slate')), k.stone(30, 24, 'stone')]),
  ),
  box(middle, {
    body: 'casket',
    paint: 'stone',
    surface: stoneWall,
    lidPaint: k.shade('stone', 0.1),
    metal: 'slate',
    lock: k.shield(30, 'blue', 'gold'),
  }),
  unit(
    shadow(large),
    k.coffer(large, {
      paint: 'stone',
      surface: stoneWall,
      lid: 'none',
      metal: false,
      lock: at(0, 20, k.shield(34, 'blue', 'gold')),
    }),
    k.coffer(
      { ...large, w: 0.72, d: 0.46, h: 2, z: 50 },
      { paint: 'slate', surface: () => '', lidPaint: 'blue', metal: 'silver' },
    ),
    [
      [-1, 1],
      [1, -1],
      [1, 1],
    ].map(([u, v]) =>
      at(...iso(u! * 0.4, v! * 0.27, 0), [k.cylinder(11, 62, 'stone'), at(0, -62, k.cone(15, 24, 'blue'))]),
    ),
  ),
];

/**
 * The block's z lifts the chest while the wheels are set by r, so the two must suit each other:
 * here z is 9 for a radius of 12. The wagons with a shaft or a separate wheelbase call k.axled
 * themselves.
 */
const rolling = (block: k.Block, r: number, options: Options) =>
  unit(shadow(block), k.axled(block, k.coffer(block, options), { r, wheels: 'gold' }));
/**
 * The two shaft bars come before the cart, so their inner ends vanish behind it, and the crossbar
 * comes after. It lies at u = 0.82 and height 40, where the bars end, and reaches 0.04 past them
 * on both sides. On the last wagon the lid's top is at 18 + 44 + 40 = 102, so the flag at 100 is
 * rooted slightly inside it.
 */
const wagon = [
  rolling({ ...small, z: 9 }, 12, {
    paint: 'teal',
    metal: 'gold',
    lid: 'flat',
    straps: [],
    lock: at(0, 10, k.goldStar(7)),
  }),
  // Two large wheels and a shaft: somebody pulls it along.
  unit(
    shadow({ w: 0.66, d: 0.6 }),
    [-0.1, 0.1].map((v) => k.tube([iso(0.3, v, 22), iso(0.62, v, 26), iso(0.82, v, 40)], 'wood', 6, 2.6)),
    k.axled(
      { w: 0.56, d: 0.46 },
      k.coffer(
        { ...middle, w: 0.56, z: 16, h: 34 },
        { paint: 'red', lidPaint: 'cream', metal: 'teal', lock: '' },
      ),
      { r: 26, places: [0], wheels: 'gold' },
    ),
    k.tube([iso(0.82, -0.14, 40), iso(0.82, 0.14, 40)], 'teal', 7, 2.6),
  ),
  unit(
    shadow({ w: 0.8, d: 0.66 }),
    k.axled(
      { w: 0.8, d: 0.54 },
      [
        k.coffer(
          { ...large, z: 18, h: 44 },
          { paint: 'red', lidPaint: 'red', metal: 'gold', lock: k.lock(24, 'gold', 'teal') },
        ),
      ],
      {
        r: 21,
        wheels: 'gold',
      },
    ),
    at(...iso(0, 0, 100), k.flag(32, 'lemon')),
  ),
];

/**
 * The rings on the cane sag like the edge of a round body: the ends lie at -y and the middle 13.5
 * lower. The red one starts at -30 and so reaches -16.5 in the middle, which is why the bow is
 * placed at y = -17. The lid starts at the cylinder's height of 56 and overhangs it by 3. On the
 * large chest the corner canes come after the box and leave out the rear corner.
 */
const bamboo = [
  // A piece of cane, closed with a lid.
  unit(
    shadow(0, 3, 30, 16),
    k.cylinder(27, 56, 'lime', {
      on: [8, 30, 52].map((y, index) =>
        k.stroke(
          k.path(`M-28 ${-y}C-20 ${18 - y} 20 ${18 - y} 28 ${-y}`),
          index === 1 ? 'red' : 'leaf',
          index === 1 ? 13 : 4,
          'base',
        ),
      ),
    }),
    at(0, -56, k.cylinder(30, 8, 'straw')),
    at(4, -17, k.bow(24, 'red')),
    at(12, -62, k.spray(30)),
  ),
  box(middle, {
    body: 'basket',
    paint: 'straw',
    surface: (paint, width, height) => k.weave(paint, width, height, 11),
    lidPaint: 'lime',
    metal: 'leaf',
    lock: k.lock(20, 'gold', 'red'),
  }),
  unit(
    shadow(large),
    k.coffer(large, {
      paint: 'straw',
      surface: (paint, width, height) => k.weave(paint, width, height, 11),
      lidPaint: 'lime',
      metal: 'leaf',
      straps: [-0.34, 0, 0.34],
    }),
    [-0.42, 0.44].map((u) => k.cane(iso(u, 0.28, -2), iso(u, 0.28, 60), 12)),
    k.cane(iso(0.42, -0.28, -2), iso(0.42, -0.28, 60), 12),
    at(...iso(0, 0.3, 52), [at(0, 2, k.paperLantern(28)), k.bow(26, 'red')]),
    at(...iso(-0.34, -0.2, 88), k.spray(40)),
    at(...iso(0.36, -0.2, 92), k.spray(34), { flip: true }),
  ),
];

/**
 * Covers a wall with a row of five tall triangles whose tips reach its top edge.
 */
const facets = (paint: k.Paint, width: number, height: number) =>
  k.times(5, (index) => {
    // Centres run from the left edge to the right edge: for a width of 80 they are -40, -20, 0, 20
    // and 40.
    const x = -width / 2 + (index * width) / 4;
    // Half a base is an eighth of the width, so neighbours touch without a gap. The first and last
    // triangles reach 10 past the edges at a width of 80.
    return k.flat(
      k.poly([
        [x - width / 8, 0],
        [x, -height],
        [x + width / 8, 0],
      ]),
      paint,
      'light',
      0.7,
    );
  });
/**
 * The start angle is half of the 45 degrees between corners, which turns flat sides instead of
 * corners towards the axes. The second map only narrows each pair to the Point type.
 */
const octagon = (r: number): k.Point[] => k.around(8, 0, 0, r, r, 22.5).map(([u, v]): k.Point => [u, v]);
/**
 * The small jewel is a stack of prisms, each given its start and its height: 0 + 22 = 22, 22 + 7 =
 * 29, 29 + 9 = 38. The crystal starts at 36, two inside the top prism, so no gap shows. On the
 * large chest the crown is sunk 14 below the crest.
 */
const sapphire = [
  // Cut like its stones.
  unit(
    shadow(0, 3, 36, 19),
    k.prism(octagon(0.2), 0, 22, 'blue'),
    k.prism(octagon(0.24), 22, 7, 'silver'),
    k.prism(octagon(0.19), 29, 9, 'water'),
    at(0, -36, k.crystal(34, 24, 'sky')),
  ),
  box(middle, {
    body: 'egg',
    paint: 'blue',
    surface: (paint, width, height) => k.scales(paint, width, height, 17),
    metal: 'silver',
    lock: k.gem(15, 'water'),
  }),
  unit(
    at(0, -70, k.aura(90, 'sky')),
    shadow(large),
    k.coffer(large, { paint: 'blue', surface: facets, metal: 'silver', lock: at(0, 14, k.gem(19, 'water')) }),
    feet(large, 'silver'),
    at(...crest(large, -14), k.hats.crown(32, 'gold', 'water')),
    [-66, 66].map((x) => at(x, 10 - Math.abs(x) * 0.06, k.crystals(38, 'water', 3))),
  ),
];

/**
 * The cap scales with the chest, 68 wide for middle and 88 for large, and is set 4 below the crest
 * so that it seems to lie on the lid. The inner at turns it by 6 degrees on its own centre before
 * it is moved.
 */
const frost = (block: k.Block) =>
  at(...crest(block, -4), at(0, 0, k.cap(block.w * 110, 'milk', 16), { rotate: 6 }));
/**
 * Hangs six spikes from the upper edge of the left wall. The petals point upwards by themselves,
 * hence the turn of 180. The term index - 2.5 centres the row: for large they stand at -33.3, -20,
 * -6.7, 6.7, 20 and 33.3. Odd ones have 0.7 of the length, so 34 alternates with 23.8.
 */
const icicles = (block: k.Block, length: number) =>
  k.wall(
    block,
    'left',
    k.times(6, (index) =>
      at(
        ((index - 2.5) / 6) * block.w * 100,
        -block.h,
        k.body(k.petal(length * (index % 2 ? 0.7 : 1), 11), 'ice', { line: 2.2 }),
        { rotate: 180 },
      ),
    ),
  );
/**
 * The icicles of the small chest come before it and are fanned by their position: u = 0.14 adds
 * 12.6 degrees. The sledge lifts its chest by z 14, but icicles and frost are given middle without
 * a z, so at moves them up by the same 14. Change both numbers together.
 */
const snow = [
  unit(
    shadow(small),
    [-0.14, 0.14, 0].map((u, index) =>
      at(...iso(u, -0.04, 40), k.icicle(index === 2 ? 44 : 32, 17, 'sky'), { rotate: 180 + u * 90 }),
    ),
    k.coffer(small, {
      paint: 'water',
      surface: () => '',
      metal: false,
      lid: 'flat',
      lidPaint: 'sky',
      lock: at(0, 13, k.snowflake(11, 'blue')),
    }),
    at(...iso(0, 0, 44), k.cap(58, 'milk', 16)),
  ),
  unit(
    shadow({ w: 0.7, d: 0.44 }),
    k.runners({ w: 0.64, d: 0.44, z: 14 }, 'wood', 'red'),
    k.coffer(
      { ...middle, z: 14 },
      {
        paint: 'water',
        surface: () => '',
        lidPaint: 'sky',
        metal: 'silver',
        lock: '',
      },
    ),
    at(0, -14, [icicles(middle, 18), frost(middle)]),
  ),
  unit(
    shadow(large),
    k.coffer(large, { paint: 'water', surface: () => '', lidPaint: 'ice', metal: 'silver', lock: '' }),
    icicles(large, 34),
    frost(large),
    at(...crest(large, 10), k.snowflake(25, 'sky')),
    [-70, 70].map((x) => at(x, 12, k.crystals(40, 'ice', 3))),
  ),
];

/**
 * The paint argument is ignored, since the glow keeps its colours on any wall.
 */
const cracks = (_: k.Paint, width: number, height: number) => {
  // A zigzag from the bottom of the wall to its top. The sideways steps are fixed while the
  // heights follow the wall, so a low wall gets flatter bends.
  const way = (x: number) =>
    k.line([x, 0], [x + 7, -height * 0.36], [x - 5, -height * 0.6], [x + 5, -height]);
  // Each crack is the same line drawn twice, 7 wide and then 2.8 wide, which leaves a darker edge
  // of 2.1 around the bright core. The parts are 0.3 apart: a width of 80 puts the cracks at
  // -20.8, 3.2 and 27.2.
  return [-0.26, 0.04, 0.34].map((part) => [
    k.stroke(way(part * width), 'flame', 7, 'base'),
    k.stroke(way(part * width), 'lemon', 2.8, 'light'),
  ]);
};
const dark = k.shade('iron', -0.3);
/**
 * The puffs climb from y = -12 to -50, and each one overlaps the one below it. The chest is drawn
 * after them, so the lowest seems to come from behind the lid.
 */
const smoke = [
  [0, -12, 11],
  [9, -30, 14],
  [-2, -50, 11],
].map(([x, y, r]) => k.body(k.cloud(x!, y!, r!, r! * 0.9, 7), 'slate', { line: 2.2 }));
/**
 * The kettle is a stack of prisms: 12, then 34 up to 46, then a copper rim of 9 up to 55, with the
 * dome set at 54. The callback of k.prism passes width and height alone, so the call to cracks
 * fills in a paint that it never reads. On the large chest the tall flames come before the box and
 * rise behind it, while the two small ones come after it and burn in front.
 */
const lava = [
  unit(
    shadow(small),
    at(...iso(0.02, -0.06, 44), smoke),
    k.coffer(small, { paint: dark, surface: cracks, metal: false, lid: 'flat' }),
  ),
  unit(
    k.glow(0, -34, 80, 'flame', 0.6),
    shadow(0, 4, 48),
    k.prism(octagon(0.22), 0, 12, dark),
    k.prism(octagon(0.3), 12, 34, dark, (width, height) => cracks('iron', width, height)),
    k.prism(octagon(0.34), 46, 9, 'copper'),
    at(
      0,
      -54,
      k.dome(40, 30, 'flame', k.stroke(k.path('M-34 8L-18 -8L-2 6L12 -14L30 4'), 'lemon', 5, 'light')),
    ),
    at(0, -88, k.body(k.circle(0, 0, 8), 'copper', { gloss: true })),
    at(0, -16, k.lock(20, 'copper', 'lemon')),
  ),
  unit(
    k.glow(0, -50, 110, 'flame', 0.7),
    shadow(large),
    [
      [-0.34, 56],
      [0.3, 62],
      [-0.02, 78],
    ].map(([u, size]) => at(...iso(u!, -0.14, 66), k.flame(size!))),
    k.coffer(large, {
      paint: dark,
      surface: cracks,
      lidPaint: 'red',
      metal: 'gold',
      lock: k.lock(26, 'gold', 'flame'),
    }),
    [-58, 60].map((x) => at(x, 14, k.flame(34))),
  ),
];

/**
 * One more tile than the width needs is drawn, so the row reaches both edges: a width of 80 gives
 * 6 tiles from -40 to 40, and 75 also gives 6, the last centre lying at 42.5.
 */
const mosaic = (_: k.Paint, width: number, height: number) =>
  k.times(Math.ceil(width / 16) + 1, (index) => {
    // The step of 16 equals the width of a tile, so the tips touch. Changing one means changing
    // the other and the division above.
    const x = -width / 2 + index * 16;
    // A diamond around (x, y) that reaches 8 to every side.
    const tile = (y: number, paint: k.Paint) =>
      k.flat(
        k.poly([
          [x - 8, y],
          [x, y - 8],
          [x + 8, y],
          [x, y + 8],
        ]),
        paint,
      );
    // The row lies at half the wall's height and alternates, starting with copper. The result is a
    // list, so another row is one more call of tile with a different y.
    return [tile(-height * 0.5, index % 2 ? 'teal' : 'copper')];
  });
/**
 * On the round one the lid sits at the cylinder's height of 44 and is 8 thick, so the onion at 54
 * stands just above its top at 52. The palace chest has its big dome on a drum 8 high, and the
 * three small domes come after it; the one at the far back is left out. The door is drawn on the
 * left wall itself and leans with it.
 */
const sand = [
  // A round one, turned on the potter's wheel.
  unit(
    shadow(0, 3, 46),
    k.cylinder(31, 44, 'clay'),
    k.hoops(31, [17], 'teal', 10),
    at(0, -44, k.cylinder(35, 8, 'sand')),
    at(0, -54, k.onion(10, 19, 'teal')),
  ),
  box(middle, {
    body: 'pot',
    paint: 'copper',
    // Seven diamonds over 80 percent of the width: at 100 they run from -40 to 40 in steps of
    // 13.3, and as each is 18 wide they overlap a little. The height of 52 is fixed, so it fits
    // this pot and would have to change for a lower body.
    surface: (_, width) =>
      k.times(7, (index) =>
        at(
          (index / 6 - 0.5) * width * 0.8,
          -52,
          k.flat(
            k.poly([
              [-9, 0],
              [0, -11],
              [9, 0],
              [0, 11],
            ]),
            index % 2 ? 'teal' : 'sand',
          ),
        ),
      ),
    lidPaint: 'teal',
    metal: 'sand',
    lock: k.lock(20, 'gold', 'teal'),
  }),
  unit(
    shadow(large),
    k.coffer(large, {
      paint: 'sand',
      surface: mosaic,
      lid: 'flat',
      lidPaint: 'cream',
      metal: 'copper',
      straps: [],
      lock: '',
    }),
    at(...iso(0, 0, 64), [k.cylinder(34, 8, 'copper'), at(0, -8, k.onion(35, 66, 'teal'))]),
    [
      [-0.34, 0.2],
      [0.34, -0.2],
      [0.34, 0.2],
    ].map(([u, v]) => at(...iso(u!, v!, 64), k.onion(9, 20, 'gold'))),
    k.wall(large, 'left', at(0, -2, k.door(20, 32, 'teal', 'gold'))),
  ),
];

/**
 * A frame set in by 10 at the sides and the top but 8 at the bottom. On a wall 66 wide and 64 high
 * it spans -23 to 23 and -54 to -8.
 */
const lacquer = (_: k.Paint, width: number, height: number) => [
  k.stroke(k.rect(-width / 2 + 10, -height + 10, width - 20, height - 18, 4), 'gold', 2.6, 'base'),
];
/**
 * A tray is 17 high with a rim of 4 on top, so the second starts at 21 and the lid at 42. The lid
 * ends at 51, just below the knob at 52. The large one is a box without a lid, and the roof takes
 * its place: it gets the same width and depth but a height of 66, two above the box, and its top
 * near 66 + 34 = 100 carries the onion at 104.
 */
const asia = [
  // Two trays, one on the other.
  unit(
    shadow(0, 3, 48),
    [0, 21].map((z) => [
      k.box({ w: 0.44, d: 0.36, h: 17, z }, 'red'),
      k.box({ w: 0.47, d: 0.39, h: 4, z: z + 17 }, 'gold', { line: 2.6 }),
    ]),
    k.box({ w: 0.42, d: 0.34, h: 9, z: 42 }, 'ink'),
    at(...iso(0, 0, 52), k.body(k.circle(0, -3, 6), 'gold', { line: 2.6 })),
    at(...iso(0, 0.2, 40), [k.bow(24, 'gold'), k.body(k.petal(16, 9, 0.3), 'gold', { line: 2.2 })]),
  ),
  box(
    middle,
    {
      body: 'drum',
      paint: 'red',
      lidPaint: 'ink',
      metal: 'gold',
      lock: at(0, 4, k.body(k.circle(0, 0, 13), 'gold', { on: k.flat(k.circle(0, 0, 5), 'ink') })),
    },
    at(0, -84, k.onion(13, 26, 'gold')),
  ),
  unit(
    shadow(large),
    k.coffer(
      { w: 0.66, d: 0.5, h: 64 },
      {
        paint: 'red',
        surface: lacquer,
        lid: 'none',
        metal: 'gold',
        straps: [0],
        lock: at(0, 30, [
          k.body(k.circle(0, 0, 14), 'gold'),
          k.flat(k.rect(-1.5, -14, 3, 28), 'gold', 'line'),
        ]),
      },
    ),
    k.pagodaRoof({ w: 0.66, d: 0.5, h: 66 }, 34, 'ink', 'gold', 0.12),
    at(0, -104, k.onion(10, 24, 'gold')),
    at(-72, -54, k.paperLantern(24)),
    at(72, -58, k.paperLantern(24)),
  ),
];

/**
 * The balloons and flags come before their chests, so that strings and poles vanish behind them.
 * The two garlands share the corner (0.42, 0.28) at height 52 and so run on around it from the
 * front to the right side. The star stands 12 above the crest, at about 102.
 */
const season = [
  // A surprise that knocks a balloon off, then one with three.
  box(
    small,
    { body: 'drum', paint: 'violet', metal: 'gold', lidPaint: 'pink', lock: '' },
    at(0, -64, k.bow(44, 'gold')),
  ),
  unit(
    shadow(middle),
    at(-26, -56, k.balloon(74, 'teal', -8)),
    at(22, -62, k.balloon(80, 'lemon', 10)),
    k.coffer(middle, {
      paint: 'violet',
      surface: () => '',
      lid: 'flat',
      lidPaint: 'pink',
      metal: 'gold',
      straps: [0],
      lock: at(0, 14, k.goldStar(13)),
    }),
    at(0, -58, k.bow(38, 'gold')),
  ),
  unit(
    at(0, -72, k.aura(92, 'rose')),
    shadow(large),
    [iso(-0.34, -0.24, 60), iso(0.38, -0.24, 60)].map(([x, y], index) =>
      at(x, y, k.flag(66, index ? 'teal' : 'lemon')),
    ),
    k.coffer(large, { paint: 'violet', surface: () => '', lidPaint: 'pink', metal: 'gold', lock: '' }),
    at(0, 0, k.bunting(iso(-0.42, 0.28, 52), iso(0.42, 0.28, 52), ['lemon', 'teal', 'red', 'lime'], 6)),
    at(0, 0, k.bunting(iso(0.42, 0.28, 52), iso(0.42, -0.28, 52), ['teal', 'red', 'lemon'], 4)),
    at(...crest(large, 12), k.goldStar(24)),
    at(0, -74, k.sparkles(76, 44, 5)),
  ),
];

/**
 * Each list holds three versions in growing order, and a new theme should keep to that. The plant
 * chests come from one function: coins keeps the plain box in every size because its bodies are
 * undefined, while rubies and energy name a body for each.
 */
export const sets = [
  k.family('treasure', treasure),
  k.family('herochest', hero),
  k.family('freechest', free),
  k.family('dailytaskchest', daily),
  k.family('sacks', sacks),
  k.family('coinsplantchest', grown('coins', [undefined, undefined, undefined])),
  k.family('rubiesplantchest', grown('rubies', ['drum', 'barrel', 'basket'])),
  k.family('energyplantchest', grown('energy', ['pot', 'egg', 'drum'])),
  k.family('woodchest', wood),
  k.family('stonechest', stone),
  k.family('wagonchest', wagon),
  k.family('bamboochest', bamboo),
  k.family('sapphirechest', sapphire),
  k.family('snowchest', snow),
  k.family('lavachest', lava),
  k.family('sandchest', sand),
  k.family('asiachest', asia),
  k.family('seasonchest', season),
];
