/*
 * Builds the wood drawings: bundles and log buildings, the trees they come from, and three
 * woodland settlements, exported as three families in `sets`. Everything is assembled while the
 * module loads, so each builder and shared piece, such as the acorn or the antlers, has to be
 * declared before its first use. Builders for towers, pines and clearings return art that the
 * units place with at and iso. Within a drawing later art covers earlier art, and that order
 * decides what stands in front.
 */
import * as k from '../kit.ts';

/**
 * Only these four are taken out of k. The other helpers keep their prefix, because drawings here
 * reuse such names: `logHouse` is a finished drawing, k.logHouse the builder it calls.
 */
const { at, iso, shadow, unit } = k;

/**
 * The thin branch is painted first, so the thick one covers the joint at (6, 0). Two of the leaves
 * sit on the branches' end points and must move with them.
 */
const twig = k.anchored(
  0.48,
  0.42,
  unit(
    at(-6, 12, [
      shadow(2, 4, 50, 18),
      k.tube(
        [
          [6, 0],
          [22, -20],
          [34, -32],
        ],
        'wood',
        7,
      ),
      k.tube(
        [
          [-44, 12],
          [-10, 4],
          [16, -6],
          [46, -8],
        ],
        'wood',
        11,
      ),
      k.flat(k.ellipse(-44, 12, 3, 4), 'straw', 'light'),
      at(33, -32, k.leaf(30, 17), { rotate: -18 }),
      at(45, -9, k.leaf(28, 16), { rotate: 62 }),
      at(-12, 2, k.leaf(24, 14), { rotate: -26 }),
    ]),
  ),
);

/**
 * Remainders vary the logs without random numbers: the lengths run 88, 96, 104 and start again,
 * and the shades step between -0.12 and 0.12. The rope follows the logs so that it lies across
 * them, and the bow sits on the rope's path.
 */
const firewood = unit(
  shadow(0, 4, 58, 26),
  [
    [-6, -36],
    [12, -30],
    [-14, -20],
    [6, -16],
    [24, -12],
    [-4, -2],
    [16, 2],
  ].map(([x, y], index) =>
    at(x!, y!, k.log(88 + ((index * 7) % 3) * 8, 9.5, k.shade('wood', ((index * 3) % 4) * 0.08 - 0.12))),
  ),
  k.tube(
    [
      [-14, -50],
      [0, -34],
      [10, -8],
      [8, 14],
    ],
    'red',
    9,
  ),
  at(4, -26, k.bow(36, 'red')),
);

const logs = unit(
  shadow(4, 4, 76, 36),
  at(4, 0, k.logPile(3, 96, 15)),
  at(18, -64, k.stuckAxe(66)),
  at(-52, 20, k.grass(20)),
);

/** Lean-to of logs from the ground to a ridge pole. */
const shelter = unit(
  shadow(4, 2, 84),
  k.flat(k.poly([iso(0.34, 0.34), iso(0.34, -0.34), iso(0.34, 0, 84)]), 'timber', 'line'),
  k.flat(k.poly([iso(0.34, 0.2), iso(0.34, -0.3), iso(0.34, -0.02, 60)]), 'timber', 'dark', 0.6),
  k.tube([iso(0.36, -0.36), iso(0.36, 0.03, 98)], 'wood', 11),
  k.bars([iso(-0.42, 0.36), iso(0.36, 0.36)], [iso(-0.42, 0, 88), iso(0.36, 0, 88)], 8, 'wood', 12),
  k.tube([iso(-0.48, 0, 88), iso(0.46, 0, 88)], 'timber', 9),
  [
    [-0.34, 0.05, 74, -150],
    [-0.14, 0.02, 80, 170],
    [0.06, 0.05, 76, -165],
    [0.24, 0.03, 80, 160],
  ].map(([u, v, z, turn]) => at(...iso(u!, v!, z), k.leaf(34, 20, 'pine'), { rotate: turn! })),
  k.tube([iso(0.38, 0.38), iso(0.38, -0.04, 100)], 'wood', 11),
  at(58, 16, k.campfire(38)),
);

/**
 * The axe is raised by 18 because the stump is 18 high; the two numbers belong together wherever
 * an axe stands in a stump.
 */
const hut = unit(
  shadow({ w: 0.58, d: 0.56 }),
  k.house(
    { w: 0.58, d: 0.56, h: 46, u: -0.06, v: -0.06 },
    {
      surface: 'planks',
      walls: 'clay',
      roof: 'straw',
      rise: 62,
      left: k.door(26, 38),
      right: at(0, -15, k.window(18, 20)),
    },
  ),
  at(-52, 24, [k.stump(20, 18), at(0, -18, k.stuckAxe(46))]),
  at(52, 22, k.logPile(2, 34, 7)),
);

/**
 * The chimney comes before the house, so the roof hides its foot.
 */
const cabin = unit(
  shadow(0, 0, 92),
  at(30, -60, k.chimney(56, 'stone')),
  k.logHouse(
    { w: 0.74, d: 0.6, h: 52 },
    {
      ridge: 'u',
      roof: 'umber',
      rise: 58,
      left: [at(-17, 0, k.door(24, 38)), at(16, -14, k.window(19, 21, { shutters: 'red' }))],
      right: at(0, -15, k.window(20, 22)),
      gableArt: at(0, -9, k.window(14, 16)),
    },
  ),
  at(-74, 14, k.logPile(2, 30, 8)),
  at(72, 16, k.fir(56, 38)),
);

/**
 * The balcony fits the house by numbers: the wall's front is at v 0.33, the floor spans 0.33 to
 * 0.47, and the railing stands on its outer edge at 44 + 7 = 51. The door is 40 high and stays
 * clear below it. Change the house's depth and all of these must follow.
 */
const logHouse = unit(
  shadow(0, 0, 104),
  at(-50, -22, k.fir(126, 66)),
  k.logHouse(
    { w: 0.66, d: 0.66, h: 96 },
    {
      ridge: 'v',
      roof: 'pine',
      rise: 66,
      over: 0.12,
      left: [k.door(28, 40, 'red'), at(-19, -60, k.window(16, 20)), at(19, -60, k.window(16, 20))],
      right: [
        at(-13, -58, k.window(17, 22, { shutters: 'red' })),
        at(0, -14, k.window(20, 22, { flowers: 'pink' })),
      ],
      gableArt: at(0, -10, k.window(18, 22)),
    },
  ),
  // A balcony above the door.
  k.box({ u: 0, v: 0.4, w: 0.62, d: 0.14, h: 7, z: 44 }, 'straw'),
  at(...iso(-0.3, 0.47, 51), k.fence(5, 'right', 'straw', 18)),
  at(68, 20, [k.barrel(30), at(22, 4, k.bush(30))]),
  at(-78, 14, k.bush(36)),
);

/** Carved beast's head on a gable's end. */
const beast = (flip = false) =>
  at(
    0,
    0,
    k.body(
      k.blob([
        [-5, 4],
        [-6, -14],
        [-2, -28],
        [10, -34],
        [24, -28],
        [22, -22],
        [10, -20],
        [6, -8],
        [7, 4],
      ]),
      'gold',
      { line: 3 },
    ),
    { flip },
  );

/** A hall whose roofs rise in tiers, with beasts on the gables. */

const logTower = (
  u: number,
  v: number,
  size: number,
  height: number,
  options: { flag?: k.Paint; rise?: number; window?: boolean } = {},
) => {
  // Without a rise the roof grows with the tower's width: size 0.44 gives 74.8.
  const { flag, rise = size * 170, window = true } = options;
  // The same window art goes on both walls. With `window` false the expression yields false in its
  // place, and the wall shows only logs.
  const light = at(0, -height * 0.62, k.window(16, 24));
  // The top room is 0.12 wider than the shaft and starts at `height`; the roof repeats its h 22
  // and z so that it sits on that room. The peak is therefore at height + 22 + rise, and the flag,
  // or a gold ball when none is given, starts 2 below it: 112 and 56 give 190 and 188. Rows and
  // log ends both use 13, which keeps them lined up.
  return k.art(
    k.box({ u, v, w: size, d: size, h: height }, 'wood', {
      left: [k.logRows('wood', size * 100, height, 13), window && light],
      right: [k.logRows('wood', size * 100, height, 13), window && light],
    }),
    k.logEnds({ u, v, w: size, d: size, h: height }, 13, height - 8),
    k.box({ u, v, w: size + 0.12, d: size + 0.12, h: 22, z: height }, 'clay', {
      left: k.planks('clay', size * 130, 22, 11),
      right: k.planks('clay', size * 130, 22, 11),
    }),
    k.roof({ u, v, w: size + 0.08, d: size + 0.08, h: 22, z: height }, rise, 'pine', { rows: 6 }),
    at(
      ...iso(u, v, height + 20 + rise),
      flag ? k.flag(40, flag) : k.body(k.circle(0, -3, 6), 'gold', { line: 2.6 }),
    ),
  );
};

/** The house of a large family, with a tower to look out for guests. */
const hall = unit(
  shadow(0, 0, 116),
  logTower(-0.26, -0.32, 0.36, 112, { rise: 56, flag: 'red' }),
  k.logHouse(
    { u: 0.04, v: 0.06, w: 0.92, d: 0.72, h: 60 },
    {
      ridge: 'v',
      roof: 'pine',
      rise: 68,
      over: 0.1,
      rows: 5,
      size: 12.5,
      left: [k.door(30, 42, 'red', 'gold'), [-32, 32].map((x) => at(x, -18, k.window(17, 22)))],
      right: [-17, 17].map((x) => at(x, -18, k.window(17, 22))),
      gableArt: at(0, -14, k.window(18, 22, { flowers: 'rose' })),
    },
  ),
  at(-88, 8, k.fir(62, 40)),
  at(84, 22, k.barrel(32)),
  at(-34, 54, k.bush(36, 24)),
);

/**
 * Each corner shows a different stage: bare scaffold, finished tower, low log walls and a pile of
 * logs. The walls end at 12 + 36 = 48, which is where their scaffold begins.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.plot(1.6),
  at(...iso(-0.5, -0.5, 12), k.scaffold({ w: 0.44, d: 0.44, h: 110 })),
  k.palisade(iso(-0.72, 0.1, 12), iso(-0.72, -0.7, 12), 44, 'wood', 15),
  logTower(-0.5, 0.5, 0.42, 116, { flag: 'red' }),
  k.box({ u: 0.5, v: -0.5, w: 0.42, d: 0.42, h: 36, z: 12 }, 'wood', {
    left: k.logRows('wood', 50, 36, 13),
    right: k.logRows('wood', 50, 36, 13),
  }),
  k.logEnds({ u: 0.5, v: -0.5, w: 0.42, d: 0.42, h: 36, z: 12 }, 13),
  at(...iso(0.5, -0.5, 48), k.scaffold({ w: 0.42, d: 0.42, h: 40 })),
  at(...iso(0.02, 0.02, 12), k.hoist(128, 70, 'clay', at(0, 10, k.log(56, 9)), 56)),
  at(...iso(0.42, 0.42, 12), k.logPile(3, 70, 11)),
  at(...iso(-0.16, 0.62, 12), k.ladder(64, -16)),
);

/**
 * The high palisades at the back come before the hall and the low ones at the front after it, so
 * the fence encloses the hall without hiding it. The beast sits at the end of the ridge, a little
 * below its height of 12 + 82 + 84 = 178.
 */
const castle = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.plot(1.6, 'stone', 'sand'),
  k.palisade(iso(-0.7, 0.2, 12), iso(-0.7, -0.6, 12), 50, 'wood', 15),
  k.palisade(iso(-0.66, -0.7, 12), iso(0.6, -0.7, 12), 50, 'wood', 15),
  logTower(-0.4, 0.4, 0.46, 168, { flag: 'red' }),
  k.logHouse(
    { u: -0.02, v: -0.22, w: 0.94, d: 0.78, h: 82, z: 12 },
    {
      ridge: 'u',
      roof: 'pine',
      rise: 84,
      over: 0.1,
      rows: 6,
      left: [at(-14, -40, k.window(18, 26)), at(26, -40, k.window(18, 26))],
      right: [k.door(34, 50, 'red', 'gold'), [-28, 28].map((x) => at(x, -40, k.window(14, 24)))],
      gableArt: at(0, -12, k.window(24, 30, { flowers: 'pink' })),
    },
  ),
  at(...iso(0.52, -0.22, 172), beast()),
  logTower(0.5, 0.5, 0.32, 62, { rise: 52, flag: 'gold' }),
  k.palisade(iso(-0.1, 0.7, 12), iso(0.3, 0.7, 12), 34, 'wood', 14),
  k.palisade(iso(0.7, 0.12, 12), iso(0.7, 0.3, 12), 34, 'wood', 14),
);

/**
 * Puts a young plant on its mound. The extra pieces are passed on as one nested array and painted
 * after `art`.
 */
const sapling = (art: k.Art, ...more: k.Art[]) => unit(shadow(0, 2, 44), k.mound(70, 22), art, more);

/** Pine: a bare reddish trunk and flat cushions of needles. */
const pine = (height: number) => {
  // All arguments but the tone are shares of the tree's height, y counted upwards. For height 84
  // the top cushion, at 0.92 with r 0.2, lands at y -77.3 and gets the sizes 16.8 and 8.7.
  const cushion = (x: number, y: number, r: number, tone = 0) =>
    at(x * height, -y * height, k.foliage(r * height, r * height * 0.52, k.shade('pine', tone)));
  // The branches come before the trunk, which covers where they join. Each ends near a cushion,
  // the left one at 0.62 beside the cushion at 0.66, so moving a cushion may leave a bare branch.
  return k.art(
    k.tube(
      [
        [0, -height * 0.5],
        [-height * 0.2, -height * 0.62],
      ],
      'copper',
      height * 0.035,
    ),
    k.tube(
      [
        [0, -height * 0.42],
        [height * 0.2, -height * 0.54],
      ],
      'copper',
      height * 0.035,
    ),
    k.trunk(height * 0.8, height * 0.11, 'copper', false),
    cushion(0.2, 0.56, 0.17, -0.08),
    cushion(-0.22, 0.66, 0.18),
    cushion(0.12, 0.76, 0.2, -0.04),
    cushion(-0.02, 0.92, 0.2, 0.06),
  );
};

/**
 * The cup is painted over the nut and hides its upper end. The piece is drawn around (0, 0), so
 * the oak, its sapling and the manor's tree can all place it.
 */
const acorn = at(0, 0, [
  k.body(k.ellipse(0, 4, 7, 9), 'honey', { line: 2.4 }),
  k.body(k.path('M-9 2C-9 -9 9 -9 9 2C4 5 -4 5 -9 2Z'), 'timber', { line: 2.4 }),
]);

/**
 * The crown is built from the darker outer masses to the middle one, and the acorns follow so that
 * no leaves cover them. The lowest mass is centred at y -118, well above the owl's hollow at -44.
 */
const oak = unit(
  shadow(0, 2, 90),
  k.trunk(128, 56, 'timber'),
  // An owl lives in the hollow.
  at(0, -44, [
    k.body(k.ellipse(0, 0, 14, 18), 'ink', { line: 3 }),
    k.body(k.ellipse(0, 6, 11, 13), 'tan', { line: 2.4 }),
    [-1, 1].map((side) => [
      k.body(k.circle(side * 5, 0, 5), 'cream', { line: 1.8 }),
      k.flat(k.circle(side * 5, 0, 2.4), 'ink', 'line'),
    ]),
    k.flat(
      k.poly([
        [-2.5, 4],
        [2.5, 4],
        [0, 9],
      ]),
      'honey',
    ),
  ]),
  at(54, -112, k.foliage(44, 36, k.shade('leaf', -0.16))),
  at(-56, -114, k.foliage(46, 38, k.shade('leaf', -0.08))),
  at(30, -160, k.foliage(50, 42, k.shade('leaf', -0.05))),
  at(-26, -164, k.foliage(58, 48, 'leaf')),
  at(4, -118, k.foliage(48, 34, k.shade('leaf', 0.05))),
  [
    [-64, -104],
    [-30, -148],
    [26, -172],
    [60, -118],
    [2, -116],
  ].map(([x, y]) => at(x!, y!, acorn)),
  at(-46, 10, k.mushroom(28)),
  at(44, 12, k.grass(24)),
);

/**
 * Three pairs, each a young tree followed by the grown one: fir, pine, oak. Both pines come from
 * the same builder, at heights 84 and 206.
 */
const trees = [
  sapling(at(0, -8, k.fir(62, 46))),
  unit(
    shadow(0, 2, 66),
    k.fir(178, 112, 'pine', false, 4),
    at(-40, 8, k.grass(22)),
    at(36, 12, k.mushroom(26)),
  ),
  sapling(at(2, -10, pine(84))),
  unit(shadow(0, 2, 74), pine(206), at(44, 8, k.stone(30, 20)), at(-36, 10, k.grass(24))),
  sapling(
    k.tube(
      [
        [0, -10],
        [3, -34],
        [0, -58],
      ],
      'timber',
      7,
    ),
    at(0, -54, k.leaves(5, 34, 190)),
    at(2, -32, k.leaf(28, 16), { rotate: 66 }),
    at(2, -26, k.leaf(28, 16), { rotate: -66 }),
    at(24, 2, acorn),
  ),
  oak,
];

/**
 * The ground shared by the three settlements; things placed on it with iso stand at z 12.
 */
const clearing = k.plot(1.6, 'clay', 'leaf');
/**
 * Paints shadow and ground before whatever is passed in, and gives each settlement the same
 * anchor, so they line up when one takes another's place.
 */
const settled = (...art: k.Art[]) => k.anchored(0.44, 0.3, unit(shadow(0, 0, 150, 92), clearing, art));

/**
 * The eyes follow the tent, or its cloth would cover them. They are wrapped as one hiding group,
 * so eyes and pupils appear and vanish together.
 */
const camp = settled(
  at(...iso(-0.7, -0.2, 12), k.fir(130, 84)),
  at(...iso(0.4, -0.72, 12), k.fir(150, 98)),
  at(...iso(-0.24, -0.16, 12), [
    k.tent(70, 108, 'pine', 'cream'),
    // Somebody lives in the tent.
    at(
      0,
      16,
      k.hiding(
        'guest',
        [-1, 1].map((side) => [
          k.flat(k.ellipse(side * 6, 0, 4.4, 5.6), 'lemon', 'light'),
          k.flat(k.ellipse(side * 6, 0.6, 1.9, 3.4), 'ink', 'line'),
        ]),
      ),
    ),
  ]),
  at(...iso(0.76, -0.7, 12), k.fir(206, 136)),
  at(...iso(-0.56, 0.56, 12), k.logPile(3, 60, 10)),
  at(...iso(0.24, 0.5, 12), k.campfire(56)),
  at(...iso(0.62, -0.16, 12), [k.stump(26, 24), at(0, -24, k.stuckAxe(56))]),
  at(...iso(0.7, 0.46, 12), k.stump(17, 14)),
  at(2, 88, k.grass(24)),
);

/**
 * The points describe one antler, and multiplying x by side mirrors it: (24, -24) becomes (-24,
 * -24). The return type is spelled out because a mapped pair would otherwise be typed as a plain
 * number array. The skull comes last and covers both roots.
 */
const antlers = k.art(
  [-1, 1].map((side) =>
    [
      [
        [0, 0],
        [16, -6],
        [24, -24],
      ],
      [
        [12, -6],
        [14, -18],
      ],
      [
        [20, -14],
        [32, -18],
      ],
    ].map((way) =>
      k.tube(
        way.map(([x, y]): k.Point => [x! * side, y!]),
        'cream',
        4,
        2.2,
      ),
    ),
  ),
  k.body(k.ellipse(0, 4, 8, 9), 'wood', { line: 2.4 }),
);

/** They fly where an axe strikes (0, 0). */
const chips = k.hiding(
  'chips',
  [
    [-20, -12, 30],
    [-9, -24, -40],
    [9, -22, 20],
    [21, -10, 70],
  ].map(([x, y, turn]) =>
    at(x!, y!, k.body(k.rect(-5, -3, 10, 6, 2), 'straw', { line: 2 }), { rotate: turn }),
  ),
);

/**
 * The chips are placed at -24, just above the stump's top at -22, and after the axe so that they
 * fly in front of it. They stay outside the axe's moving group, or they would swing along with it.
 * The windows on the right wall end up at -30, 0 and 30 once 4 is taken off.
 */
const lodge = settled(
  at(...iso(-0.72, -0.1, 12), k.fir(140, 90)),
  at(...iso(0.2, -0.76, 12), k.fir(150, 96)),
  at(-36, -128, k.chimney(56, 'stone')),
  k.logHouse(
    { u: -0.22, v: -0.16, w: 0.86, d: 0.92, h: 74, z: 12 },
    {
      ridge: 'v',
      roof: 'pine',
      rise: 80,
      over: 0.11,
      rows: 7,
      size: 14,
      left: [
        k.door(32, 48, 'red', 'straw'),
        [-30, 30].map((x) => at(x, -22, k.window(17, 24, { shutters: 'pine' }))),
      ],
      right: [-26, 4, 34].map((x) => at(x - 4, -22, k.window(17, 24))),
      gableArt: at(0, -20, antlers),
    },
  ),
  at(...iso(0.74, -0.68, 12), k.fir(150, 110)),
  at(...iso(0.52, -0.24, 12), k.logPile(3, 54, 10)),
  at(...iso(-0.5, 0.64, 12), [
    k.stump(24, 22),
    at(0, -22, k.moving('axe', k.stuckAxe(50))),
    at(0, -24, chips),
  ]),
  at(...iso(0.24, 0.62, 12), at(0, 0, k.fence(4, 'right', 'straw', 24))),
  at(...iso(0.68, 0.36, 12), k.barrel(32)),
  at(2, 94, k.grass(24)),
);

/**
 * The porch spans v 0.15 to 0.45 and so reaches slightly into the hall's front wall at 0.17,
 * leaving no gap. Its middle is 16 to the right of the wall's middle, which is why the front
 * windows skip from -14 to 40. The squirrel comes before the log pile, which hides part of it.
 */
const manor = settled(
  at(...iso(-0.74, 0, 12), k.fir(150, 92)),
  logTower(-0.48, -0.48, 0.44, 96),
  k.logHouse(
    { u: -0.1, v: -0.2, w: 1.04, d: 0.74, h: 92, z: 12 },
    {
      ridge: 'u',
      roof: 'pine',
      rise: 74,
      over: 0.1,
      rows: 7,
      size: 14,
      left: [-40, -14, 40].map((x) => [at(x, -54, k.window(16, 24)), at(x, -14, k.window(16, 24))]),
      right: [-18, 18].map((x) => [
        at(x, -54, k.window(16, 24)),
        at(x, -14, k.window(16, 24, { flowers: 'pink' })),
      ]),
      gableArt: at(0, -16, antlers),
    },
  ),
  // The porch with the golden door.
  k.logHouse(
    { u: 0.06, v: 0.3, w: 0.4, d: 0.3, h: 64, z: 12 },
    {
      ridge: 'v',
      roof: 'red',
      rise: 46,
      over: 0.08,
      rows: 4,
      left: k.door(28, 44, 'red', 'gold'),
      gableArt: at(0, -12, k.goldStar(10)),
    },
  ),
  at(...iso(0.76, -0.7, 12), k.tree(150, 124, { fruit: acorn, fruits: 5 })),
  at(
    ...iso(-0.52, 0.46, 12),
    k.hiding('squirrel', at(0, -16, k.critter(62, 'flame', { belly: 'cream', ears: 'pointed' }))),
  ),
  at(...iso(-0.48, 0.56, 12), k.logPile(3, 54, 10)),
  at(...iso(0.62, -0.04, 12), [k.stump(24, 22), at(0, -22, k.moving('axe', k.stuckAxe(50)))]),
  at(...iso(0.68, 0.46, 12), k.bush(38, 30, 'leaf', k.blossom(8, 'pink'))),
  at(...iso(0.34, 0.72, 12), k.lantern(26)),
  at(2, 98, k.grass(24)),
);

/**
 * Drawings are told apart only by family and position, so keep the order when adding one; `trees`
 * is already a list and is passed as it stands.
 */
export const sets = [
  k.family('wood', [twig, firewood, logs, shelter, hut, cabin, logHouse, hall, site, castle]),
  k.family('woodsource', trees),
  k.family('woodgenerator', [camp, lodge, manor]),
];
