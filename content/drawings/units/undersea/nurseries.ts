/*
 * Draws five underwater nurseries, each the single member of its own family. The hatchery, the
 * fish globe and the stable stand on a shared square lot, while the lagoon and the wreck bring
 * their own ground and shadow. The inhabitants come from the neighbouring modules and are shrunk
 * or enlarged by a size argument, so changes to a crab or seahorse there show up here as well.
 * Parts meant to move are wrapped with a name such as 'claw' or 'fish', and several parts may
 * share one name.
 */
import * as k from '../../kit.ts';
import { claw, crab, shell } from './crabs.ts';
import { octopusHead, skin } from './octopuses.ts';
import { anemone, brass, bubbles, eye, kelp, pearl, porthole, seaFan, tentacle, weed } from './parts.ts';
import { seahorse } from './seahorses.ts';
import { hide } from './sharks.ts';
import { reefRock, sand } from './sources.ts';

/**
 * Two kinds of measure meet below: widths and depths of lots and houses are in cells, heights and
 * flat shapes in drawing units. The result of iso is spread into an x and a y, which lets flat art
 * stand at a place given in cells. Where a moving part has a third argument, that point repeats
 * the part's root, as (side * 70, -66) does for the hatchery's claws, and the two must be changed
 * together.
 */
const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

/** The ground on which they are built: 2 × 2 cells. */
const lot = (paint: k.Paint, rim: k.Paint = k.shade(paint, -0.2)) => [
  shadow({ w: 1.56, d: 1.56 }),
  k.box({ w: 1.52, d: 1.52, h: 9 }, rim),
  k.box({ w: 1.42, d: 1.42, h: 5, z: 9 }, paint, { line: 2.6 }),
];

/** Warm as under a mother, because it is one. */
const hatchery = unit(
  lot(sand, 'timber'),
  [-1, 1].map((side) =>
    k.moving(
      'claw',
      [
        tube(
          [
            [side * 70, -66],
            [side * 112, -84],
            [side * 114, -120],
          ],
          shell,
          20,
        ),
        at(side * 114, -116, at(0, 0, claw(1.6, shell), { flip: side > 0 }), { rotate: side * 8 }),
      ],
      [side * 70, -66],
    ),
  ),
  [-1, 1].map((side) =>
    k.moving(
      'stalk',
      [
        tube(
          [
            [side * 26, -132],
            [side * 32, -172],
          ],
          shell,
          13,
        ),
        at(side * 32, -184, eye(19, 'umber', -side * 0.2)),
      ],
      [side * 26, -132],
    ),
  ),
  k.moving('smoke', bubbles([10, -186, 8], [2, -206, 6])),
  body(path('M-104 -22C-110 -96 -62 -146 0 -146C62 -146 110 -96 104 -22C60 12 -60 12 -104 -22Z'), shell, {
    depth: 16,
    on: [
      [-62, -92, 11],
      [-30, -124, 9],
      [38, -120, 12],
      [72, -82, 9],
    ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.8), 'honey', 'light', 0.9)),
  }),
  body(path('M-52 2C-56 -50 -34 -78 0 -78C34 -78 56 -50 52 2C30 14 -30 14 -52 2Z'), 'cream'),
  flat(path('M-41 0C-44 -42 -26 -66 0 -66C26 -66 44 -42 41 0C24 9 -24 9 -41 0Z'), 'umber', 'line'),
  k.glow(0, -16, 44, 'honey', 0.8),
  [
    [-18, -4],
    [18, -4],
    [0, 4],
  ].map(([x, y]) =>
    at(
      x!,
      y!,
      body(k.ellipse(0, -16, 14, 18), k.mix('rose', 'coral', 0.4), {
        gloss: true,
        on: [
          [-5, -10],
          [5, -20],
        ].map(([a, b]) => flat(k.circle(a!, b!, 3), shell)),
      }),
    ),
  ),
  at(-72, 18, crab(0.5, shell, { eyes: 1.3 })),
  at(-72, -10, at(0, 0, k.hats.chef(9))),
  at(74, 16, k.sign(52, 'wood', at(0, 0, k.loveHeart(7)))),
);

/** Filled with the best water from far away. */
const fishNursery = unit(
  lot(k.mix('mint', 'cream', 0.3), 'pine'),
  at(-78, -14, kelp(120, weed)),
  at(82, -20, kelp(140, 'leaf')),
  [-1, 1].map((side) =>
    tube(
      [
        [side * 52, -44],
        [side * 72, 4],
      ],
      brass,
      12,
    ),
  ),
  k.cylinder(62, 20, brass),
  at(0, -108, [
    flat(k.circle(0, 0, 88), 'water', 'light', 0.6),
    flat(
      path('M-87 -14C-50 -26 -20 -4 20 -14C50 -22 70 -8 87 -14C90 40 54 88 0 88C-54 88 -90 40 -87 -14Z'),
      'water',
      'base',
      0.75,
    ),
    at(-26, 74, kelp(66, weed)),
    at(-6, 80, k.coral(46, 'pink')),
    at(38, 72, kelp(54, 'leaf')),
    k.moving('fish', at(-34, 12, k.reefFish(52, 'flame'))),
    k.moving('fish', at(32, 34, at(0, 0, k.reefFish(46, 'pink'), { flip: true }))),
    k.moving('fish', at(22, -2, k.reefFish(36, 'lemon'))),
    at(-14, 46, at(0, 0, k.reefFish(32, 'violet'), { flip: true })),
    stroke(k.circle(0, 0, 88), 'sea', 6, 'line', 0.8),
    stroke(k.circle(0, 0, 86), 'ice', 3, 'light'),
    k.highlight(
      [
        [-66, -16],
        [-56, -44],
        [-32, -64],
      ],
      11,
      0.85,
    ),
    flat(k.circle(56, 44, 7), 'milk', 'shine', 0.9),
  ]),
  at(0, -190, [body(k.ellipse(0, 0, 46, 14), brass), flat(k.ellipse(0, 0, 34, 8), 'water')]),
  at(58, -178, k.parasol(74, 40, 'coral', 'cream')),
  k.around(5, 0, -4, 46, 22, 108).map(([x, y]) => y > -2 && at(x, y, k.scallop(12, 'lemon', false))),
  at(-78, 22, at(0, 0, k.reefFish(36, 'lemon'), { rotate: -10 })),
  at(-64, 34, [
    body(k.rect(-8, -9, 17, 16, 4), 'red', { line: 2.6 }),
    stroke(k.line([-8, -2], [9, -2]), 'lemon', 3, 'base'),
  ]),
  bubbles([-14, -214, 8], [0, -234, 6]),
);

/**
 * Each coordinate of the fin is multiplied by s, instead of scaling the finished picture, so the
 * outline keeps its thickness. The foot stays at y 2 whatever the size, which keeps the fin at the
 * water line: at 1.1 it rises to -50.6 and its base runs from -22 to 24.2. The pale ellipse comes
 * first, so that the fin stands in front of its foam.
 */
const dorsal = (x: number, y: number, s: number) =>
  at(x, y, [
    flat(k.ellipse(4, 3, 27 * s, 8 * s), 'ice', 'light', 0.8),
    body(
      path(
        `M${-20 * s} 2C${-10 * s} ${-18 * s} ${2 * s} ${-38 * s} ${22 * s} ${-46 * s}C${14 * s} ${-28 * s} ${16 * s} ${-12 * s} ${22 * s} 2C${8 * s} ${7 * s} ${-8 * s} ${7 * s} ${-20 * s} 2Z`,
      ),
      hide,
    ),
  ]);
/** "No running at the edge", says the board. About biting it says nothing. */
const lagoon = unit(
  shadow(4, 10, 142, 72),
  at(-58, -58, body(path('M-56 20C-50 -30 -22 -84 26 -104C18 -70 36 -40 66 14Z'), reefRock)),
  at(54, -60, body(path('M-60 16C-36 -20 -24 -50 -10 -66C14 -54 36 -20 60 20Z'), reefRock)),
  body(k.ellipse(0, -6, 138, 74), reefRock, { depth: 12 }),
  body(k.ellipse(0, -14, 114, 56), 'sea', {
    on: [
      flat(k.ellipse(-14, -22, 92, 38), 'water', 'base', 0.8),
      stroke(path('M-70 -22Q-50 -30 -30 -22M30 -2Q50 -10 70 -2M-20 16Q0 8 20 16'), 'ice', 4, 'light', 0.8),
    ],
  }),
  k.moving('fin', dorsal(-46, -18, 1.1)),
  k.moving('fin', dorsal(22, 8, 1)),
  at(52, -26, [
    flat(k.ellipse(0, 6, 32, 9), 'ice', 'light', 0.8),
    body(path('M-32 6C-30 -22 -10 -34 6 -32C24 -28 34 -10 32 6C12 14 -14 14 -32 6Z'), hide, {
      on: flat(path('M-40 -2C-20 -10 20 -10 40 -2L40 20L-40 20Z'), 'milk'),
    }),
    [-1, 1].map((side) => at(side * 11 - 2, -13, eye(7.6, 'sea', -0.2))),
    stroke(path('M-12 2Q-2 8 10 2'), 'ink', 3),
  ]),
  // The lifeguard's seat.
  at(96, -34, [
    [-16, 16].map((x) =>
      tube(
        [
          [x * 1.4, 34],
          [x * 0.8, -62],
        ],
        'wood',
        8,
      ),
    ),
    [8, -16].map((y) =>
      tube(
        [
          [-19, y],
          [19, y],
        ],
        'wood',
        6,
      ),
    ),
    body(k.rect(-22, -70, 44, 12, 4), 'red', { line: 3 }),
    at(0, -70, crab(0.42, shell, { eyes: 1.3 })),
    at(26, -52, k.parasol(86, 42, 'red', 'cream')),
  ]),
  at(-112, 12, k.sign(58, 'wood', at(0, 0, stroke(path('M-9 4L-3 -5L3 4L9 -5'), 'red', 4, 'base')))),
  at(-36, 58, k.stone(38, 24, reefRock)),
  at(34, 60, anemone(36, 'lemon', 'honey')),
);

/** Nobody salvages it: it would have to pay rent. */
const octopusWreck = unit(
  shadow(4, 12, 134, 56),
  k.moving(
    'head',
    [
      at(
        14,
        -86,
        octopusHead(1.4, skin, {
          on: [
            [-22, -88, 9],
            [14, -104, 10],
            [38, -78, 8],
          ].map(([x, y, r]) => flat(k.circle(x!, y!, r!), 'lemon', 'light', 0.95)),
        }),
      ),
      at(18, -172, at(0, 0, k.hats.pirate(42, 'night'), { rotate: 6 })),
    ],
    [14, -86],
  ),
  at(0, 4, k.wreck(254, { paint: k.mix('timber', 'plum', 0.2), moss: 'teal', sail: false })),
  at(-112, -116, k.flag(74, 'red', k.flat(k.circle(0, 0, 5), 'milk'))),
  tentacle(
    [
      [-78, -56],
      [-104, -60],
      [-126, -40],
      [-120, -14],
      [-106, -20],
    ],
    22,
    7,
    skin,
  ),
  tentacle(
    [
      [-32, -36],
      [-46, -12],
      [-74, 4],
      [-84, 24],
      [-68, 32],
    ],
    21,
    7,
    skin,
  ),
  tentacle(
    [
      [16, -26],
      [22, 4],
      [48, 22],
      [74, 16],
      [70, 2],
    ],
    21,
    7,
    skin,
  ),
  tentacle(
    [
      [86, -66],
      [112, -62],
      [130, -84],
      [118, -104],
      [108, -92],
    ],
    21,
    7,
    skin,
  ),
  at(-106, 34, k.anchor(56, 'iron', 'straw'), { rotate: 24 }),
  at(96, 40, k.shut(k.chest(52, 'wood'))),
);

/**
 * Paints the plain door in the right-hand wall; the beams on the walls come from the house's own
 * surface setting.
 */
const beamsOf = 'timber';
/**
 * The order makes the depth: frame, dark opening, horse, then the half door over its chest. The
 * cut-out lets the horse lean out above and to the right, as far as x 60, but trims it at the
 * sill. Its left edge slants from (-60, -160) to (-16, 0), so the neck may pass the frame on that
 * side while the lower body may not; halfway up, at y -80, the limit is x -38.
 */
const stallDoor = (x: number, horse: k.Art) =>
  at(x, 0, [
    body(path('M-21 0L-21 -52C-20 -70 20 -70 21 -52L21 0Z'), 'umber', { line: 3 }),
    flat(path('M-16 0L-16 -50C-15 -64 15 -64 16 -50L16 0Z'), 'umber', 'line'),
    k.clip(path('M-60 -160L60 -160L60 0L-16 0Z'), horse),
    body(k.rect(-20, -27, 40, 27, 2), 'coral', {
      line: 3,
      on: [
        stroke(k.line([-20, -27], [20, 0]), 'cream', 4, 'base'),
        stroke(k.line([20, -27], [-20, 0]), 'cream', 4, 'base'),
      ],
    }),
  ]);
/**
 * The heights add up by hand. The lot is 9 + 5 = 14 high, which is why bucket and foal stand at
 * 14. The house begins at 12, and with walls of 92 and a roof of 70 its ridge is at 174; the pearl
 * takes 178 and is then lowered by 4. Change one of these and the others have to follow. The stall
 * doors at -30 and 22 are 42 wide, which leaves 10 between them.
 */
const stable = unit(
  lot(k.mix('straw', 'sand', 0.4), reefRock),
  at(-104, 6, seaFan(96, 'violet')),
  k.house(
    { u: -0.1, v: -0.14, w: 1.16, d: 0.76, h: 92, z: 12 },
    {
      ridge: 'u',
      walls: 'cream',
      surface: 'beams',
      roof: k.mix('sea', 'violet', 0.35),
      rise: 70,
      left: [
        stallDoor(-30, at(10, 12, seahorse(0.56))),
        stallDoor(22, at(10, 12, seahorse(0.56, { paint: k.mix('coral', 'pink', 0.3), fin: 'lemon' }))),
      ],
      right: [k.door(32, 50, beamsOf, 'gold')],
      gableArt: at(0, -20, porthole(15)),
    },
  ),
  at(...iso(-0.1, -0.14, 178), [at(0, 4, pearl(11))]),
  at(...iso(0.6, 0.0, 14), k.bucket(34, 'teal', 'water')),
  k.moving('foal', at(...iso(0.52, 0.56, 14), at(0, 0, seahorse(0.5, { young: 1.4 }))), iso(0.52, 0.56, 14)),
);

/**
 * Painting order matters in the larger units. The hatchery's claws and eye stalks come before the
 * shell, which hides their roots. The octopus's head comes before the wreck, so it rises from
 * behind, and its arms come after, so they lie across the hull. In the globe the fish are painted
 * before the rims and highlight. The scallops at its foot are kept only where y is above -2, on
 * the front of their ring.
 */
export const sets = [
  k.family('seacrabgenerator', [hatchery]),
  k.family('seafishesgenerator', [fishNursery]),
  k.family('seasharkgenerator', [lagoon]),
  k.family('seaoctopusgenerator', [octopusWreck]),
  k.family('seahorsegenerator', [stable]),
];
