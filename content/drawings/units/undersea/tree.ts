/*
 * Draws one coral at 26 levels, from bare at 0 to fully decked at 25. The branches stay the same
 * throughout; a table says which ornament shows from which level to which and in what layer, and
 * coral() picks from it and stacks the layers. From level 11 the coral stands on a rock, and all
 * but the nearest layer is lifted with it. The art in the table is made once at loading and shared
 * by all levels that show it.
 */
import * as k from '../../kit.ts';
import { crab } from './crabs.ts';
import { anemone, brass, eye, jellyfish, kelp, pearl, trident, weed } from './parts.ts';
import { seahorse } from './seahorses.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Coral grows slowly, and whoever passes leaves something on it.

const living = k.mix('coral', 'pink', 0.35);
const rock = k.mix('slate', 'plum', 0.35);

/**
 * Thin side twigs come first, then the two arms, then the trunk, so each thicker tube covers the
 * roots of the thinner ones. The light dots at the end are placed by hand along the tubes: (-104,
 * -172), for one, lies on the left arm between (-106, -156) and (-102, -194). Whoever bends a tube
 * has to move its dots, and the polyps on its tip.
 */
const branches = [
  tube(
    [
      [0, -130],
      [-36, -164],
      [-50, -206],
      [-44, -238],
    ],
    living,
    21,
  ),
  tube(
    [
      [4, -138],
      [40, -172],
      [58, -214],
      [52, -248],
    ],
    living,
    21,
  ),
  tube(
    [
      [-84, -114],
      [-120, -118],
      [-138, -146],
    ],
    living,
    18,
  ),
  tube(
    [
      [88, -120],
      [126, -124],
      [142, -152],
    ],
    living,
    18,
  ),
  tube(
    [
      [-2, -60],
      [-40, -96],
      [-84, -112],
      [-106, -156],
      [-102, -194],
    ],
    living,
    26,
  ),
  tube(
    [
      [4, -76],
      [46, -108],
      [88, -118],
      [114, -164],
      [108, -204],
    ],
    living,
    26,
  ),
  tube(
    [
      [0, 10],
      [-4, -60],
      [6, -120],
      [0, -186],
      [4, -224],
    ],
    living,
    36,
  ),
  [
    [-4, -20],
    [6, -48],
    [-10, -84],
    [10, -112],
    [-2, -150],
    [-62, -106],
    [70, -116],
    [-104, -172],
    [110, -180],
    [-46, -216],
    [54, -228],
  ].map(([x, y]) => flat(k.circle(x!, y!, 5), living, 'light', 0.9)),
];

/**
 * The flower is centred on the point given. Callers put it a little above the end of a branch:
 * (-44, -244) is 6 above the tip at (-44, -238).
 */
const polyp = (x: number, y: number, paint: k.Paint) =>
  at(x, y, [k.blossom(25, paint, { petals: 10, wide: 0.36, tip: 0.2, heart: 'lemon' })]);

/**
 * The spines start in the middle and reach 44 out; the body of 24, painted over them, leaves 20 of
 * each to be seen.
 */
const urchin = [
  k.around(16, 0, 0, 44).map(([x, y]) =>
    tube(
      [
        [0, 0],
        [x, y],
      ],
      'violet',
      5,
      2.8,
    ),
  ),
  body(k.circle(0, 0, 24), 'plum', { gloss: true }),
  [-1, 1].map((side) => at(side * 9, -2, eye(7, 'lemon', -side * 0.3))),
];

/**
 * Whatever hangs here needs its origin at its top, as the ball and the bell have; the lantern is
 * shifted down by 36 for that. With y -100 and a length of 4 a ball hangs from -96 and ends at
 * -46.
 */
const hung = (x: number, y: number, length: number, what: k.Art) => [
  stroke(k.line([x, y], [x, y + length]), 'timber', 4),
  at(x, y + length, what),
];

/**
 * A curve passes halfway to its control point, so doubling x makes each string bulge by just x:
 * the control point 28 gives 14 at the middle of the ball.
 */
const floatBall = (paint: k.Paint) => [
  body(k.circle(0, 25, 25), paint, { gloss: true }),
  [-14, 0, 14].map((x) => stroke(path(`M0 0Q${x * 2} 25 0 50`), 'straw', 3.4, 'line', 0.9)),
  stroke(path('M-25 25Q0 35 25 25'), 'straw', 3.4, 'line', 0.9),
];

/**
 * Lies on its side with the neck to the right. The glass ends at x 56 and the cork starts at 52,
 * painted over it. The tilt is kept in here, so the table only has to place and scale the bottle.
 */
const bottle = at(
  0,
  0,
  [
    body(
      path('M-44 -18C-48 -4 -48 6 -44 18L14 18C24 18 28 9 40 8L56 8L56 -8L40 -8C28 -9 24 -18 14 -18Z'),
      k.mix('leaf', 'mint', 0.4),
      {
        gloss: true,
        on: at(-12, 0, [
          flat(k.rect(-26, -9, 44, 18, 4), 'parchment'),
          stroke(k.line([-18, -3], [10, -3]), 'umber', 2.6),
          stroke(k.line([-18, 4], [4, 4]), 'umber', 2.6),
        ]),
      },
    ),
    body(k.rect(52, -7, 14, 14, 3), 'wood', { line: 2.8 }),
  ],
  { rotate: -12 },
);

/**
 * The clapper is painted first. It reaches from y 56 to 76, and the rim comes down to about 65 in
 * the middle, so only its lower half shows.
 */
const bell = [
  body(k.circle(0, 66, 10), 'iron', { line: 3 }),
  body(path('M-36 56C-22 42 -28 6 0 0C28 6 22 42 36 56C18 68 -18 68 -36 56Z'), brass, {
    gloss: true,
    on: stroke(path('M-34 46Q0 58 34 46'), 'teal', 6, 'base'),
  }),
];

/**
 * Both broad jets are painted before both thin ones. In a single loop the second broad jet would
 * cover the start of the first thin one, as they all spring from (0, -40).
 */
const fountain = [
  k.cylinder(27, 16, rock),
  at(0, -18, at(0, 0, k.scallop(34, 'lemon', false), { scale: [1.2, 0.6] })),
  [-1, 1].map((side) =>
    stroke(path(`M0 -40C${side * 10} -84 ${side * 42} -70 ${side * 46} -24`), 'sky', 9, 'base'),
  ),
  [-1, 1].map((side) =>
    stroke(path(`M0 -40C${side * 10} -84 ${side * 42} -70 ${side * 46} -24`), 'ice', 4, 'light'),
  ),
  body(k.drop(0, -54, 13, 2.4), 'sky', { gloss: true }),
];

/** What is "near" lies on the ground; everything else rises with the reef under the coral. */
type Layer = 'far' | 'above' | 'hanging' | 'trunk' | 'front' | 'near';
/** From which level it is there, where, and up to which level: old ones make room for new ones. */
type Ornament = [from: number, layer: Layer, art: k.Art, to?: number];

/**
 * Exactly one entry starts at each level from 1 to 25, so every level brings something new. Both
 * ends of a range count: the silver trident shows at 24 only, and the gold one takes over at 25.
 * Entries of one layer are painted in the order of the table. Places are written as if the coral
 * weren't lifted.
 */
const ornaments: Ornament[] = [
  [1, 'near', at(-58, 12, k.scallop(36, 'lemon', false)), 10],
  [2, 'trunk', at(0, -66, k.starfish(52, 'honey')), 9],
  [
    3,
    'far',
    [
      [-128, 0, 138, -10],
      [-100, -10, 108, 2],
      [130, -4, 144, 9],
      [100, -14, 112, -3],
    ].map(([x, y, h, turn], index) => at(x!, y!, kelp(h!, index % 2 ? 'leaf' : weed), { rotate: turn! })),
  ],
  [4, 'near', at(78, 0, urchin, { scale: 1.16 }), 10],
  [
    5,
    'trunk',
    at(
      -74,
      -128,
      at(0, 0, [at(0, 0, k.snailBody('lime')), at(-10, -38, k.snailShell(37, 'violet', 'lilac'))], {
        scale: 0.72,
      }),
    ),
    14,
  ],
  [6, 'above', [polyp(-44, -244, 'blue'), polyp(4, -232, 'blue'), polyp(52, -254, 'blue')]],
  [
    7,
    'above',
    [polyp(-103, -200, 'red'), polyp(109, -210, 'red'), polyp(-140, -152, 'red'), polyp(144, -158, 'red')],
  ],
  [
    8,
    'near',
    at(-118, 26, [
      at(14, 2, k.conch(78, 'lilac', { band: 'violet' }), { rotate: 16 }),
      at(-10, 4, crab(0.54, undefined, { eyes: 1.4 })),
    ]),
    13,
  ],
  [
    9,
    'above',
    [
      [-86, -248, 20],
      [-112, -276, 14],
      [88, -264, 22],
      [114, -296, 15],
      [26, -292, 17],
    ].map(([x, y, r]) => body(k.circle(x!, y!, r!), k.mix('ice', 'sky', 0.5), { gloss: true, line: 3 })),
    15,
  ],
  [10, 'front', at(164, -98, at(0, 0, k.reefFish(96, 'flame'), { rotate: -8 })), 17],
  [11, 'near', [at(92, 30, anemone(92, 'pink', 'berry')), at(42, 48, anemone(72, 'mint', 'teal'))], 16],
  [12, 'above', at(2, -276, [k.scallop(46, 'rose', false), at(0, 8, pearl(24))]), 23],
  [
    13,
    'trunk',
    [-1, 1].map((side) =>
      Array.from({ length: 8 }, (_, index) => {
        // The middle of each eighth, from 0.0625 to 0.9375, so no pearl lies on the trunk's axis.
        const part = (index + 0.5) / 8;
        // The sine makes the string sag and the last term lowers its outer end. The first pearl is
        // at y -178, the fourth at -126 and the last at -148, with x going from 16 to 130 on
        // either side.
        return at(
          side * (8 + part * 130),
          -190 + Math.sin(part * Math.PI) * 50 + part * 34,
          pearl(14, 'lemon'),
        );
      }),
    ),
    18,
  ],
  [14, 'near', at(-158, -104, k.anchor(134, 'iron', 'straw'), { rotate: -8 }), 21],
  [
    15,
    'hanging',
    [
      hung(-48, -100, 4, floatBall('red')),
      hung(48, -106, 6, floatBall('blue')),
      hung(132, -126, 4, floatBall('pink')),
    ],
    17,
  ],
  [16, 'above', at(-158, -232, jellyfish(42, 'lilac')), 24],
  [17, 'near', at(148, 22, seahorse(0.82, { paint: 'gold' }))],
  [
    18,
    'front',
    [k.glow(88, -84, 58, 'lemon', 0.8), hung(88, -122, 8, at(0, 36, k.lantern(72, 'lemon', brass)))],
    20,
  ],
  [19, 'near', at(-6, 78, bottle, { scale: 1.2 }), 22],
  [20, 'above', [k.glow(160, -250, 80, 'lemon', 0.9), at(160, -246, jellyfish(45, 'lemon'))], 24],
  [21, 'front', hung(-88, -116, 4, bell), 24],
  [22, 'near', at(-84, 46, at(0, 0, fountain, { scale: 1.1 }))],
  [
    23,
    'near',
    [
      at(
        74,
        54,
        k.shut(
          k.coffer(
            { w: 0.62, d: 0.44, h: 36 },
            { paint: 'red', metal: 'gold', lid: 'open', filling: at(0, 8, k.coinHeap(84)) },
          ),
        ),
      ),
    ],
  ],
  [24, 'far', at(0, -40, trident(346, 'silver')), 24],
  [25, 'far', [k.glow(0, -340, 150, 'honey', 0.8), at(0, -40, trident(400, 'gold'))]],
];

/**
 * The top level, the end of ornaments that name none, and the measure for growth. An ornament that
 * starts later than this never shows.
 */
const LAST = 25;

/** Rock under the coral, which has grown to this height: old coral, in whose holes others live. */
const reef = (height: number) => [
  height > 0 && [
    body(
      k.blob([
        [-112, 30],
        [-104, -4 - height * 0.4],
        [-70, 2 - height],
        [0, -10 - height],
        [72, 0 - height],
        [106, -6 - height * 0.4],
        [116, 30],
        [60, 50],
        [-60, 50],
      ]),
      rock,
    ),
    [
      [-74, 4 - height * 0.4, 13],
      [70, -2 - height * 0.3, 15],
      [10, 4 - height * 0.5, 11],
    ].map(([x, y, r], index) => [
      body(k.ellipse(x!, y!, r! * 1.2, r!), rock, { line: 3 }),
      flat(k.ellipse(x!, y!, r! * 0.9, r! * 0.72), rock, 'line'),
      index < 2 && [-1, 1].map((side) => at(x! + side * r! * 0.34, y!, eye(r! * 0.28, 'lemon', 0))),
    ]),
  ],
];

/** The coral on its level; 0 is bare. */
function coral(level: number) {
  // An entry without an end gets LAST here. The starfish, from 2 to 9, is still there at 9 and
  // gone at 10.
  const layer = (name: Layer) =>
    ornaments
      .filter(([from, where, , to = LAST]) => where === name && level >= from && level <= to)
      .map(([, , art]) => art);
  // One step, not slow growth: the rock is there in full from level 11.
  const height = level < 11 ? 0 : 40;
  // Lifts art by the height of the rock; up is negative.
  const risen = (...art: k.Art[]) => at(0, -height, art);
  // The whole grows from 0.7 at level 0 over about 0.78 at 11 to 0.88 at 25. The ground is painted
  // after the branches to hide the foot of the trunk: lifted by 40 it ends at y -30, while the
  // rock's top is at -50. Ornaments on the trunk and in front must follow the ground, and those
  // lying near come last and aren't lifted.
  return k.scaled(
    0.7 + (0.18 * level) / LAST,
    unit(
      shadow(4, 8, 104, 50),
      risen(layer('far'), branches, layer('above'), layer('hanging')),
      height > 0 ? reef(height) : at(0, 24, k.stone(168, 52, rock)),
      risen(layer('trunk'), layer('front')),
      layer('near'),
    ),
  );
}

/**
 * The place in the array is the level, so there is one drawing more than LAST.
 */
export const sets = [
  k.family(
    'seabattlepass',
    Array.from({ length: LAST + 1 }, (_, level) => coral(level)),
  ),
];
