/*
 * Draws a yellow dragon through its growth, from a shed scale and an egg to the grown animal, and
 * exports them as one family. The face, the legs and the markings are functions of a size, so the
 * ages share their looks and differ in measures. Younger ones are composed as still drawings,
 * while the grown one is a table of limbs with joints that is posed at the end. Far limbs are
 * placed before the body and near ones after it, which gives the figure its depth.
 */
import * as k from '../../kit.ts';
import { sized } from './parts.ts';

const { at, eggCap, flesh, shadow, underside, unit } = k;

/**
 * Exported along with the face, so other modules can match this dragon's colour.
 */
export const skin = k.mix('gold', 'lemon', 0.35);
const belly = k.mix('cream', 'lemon', 0.2);
/**
 * Used well beyond the wings: toes, tail tufts, the beak and the markings on the eggs take it too.
 */
const web = k.mix('coral', 'flame', 0.5);
/**
 * Takes turns with the web colour in the crest, on the odd feathers.
 */
const plume = 'red';

/** Plumes that stream back from a head. */
const plumes = (size: number, count: number) =>
  k.times(count, (index) =>
    at(
      0,
      0,
      k.body(k.petal(size * (1 - Math.abs(index - 1) * 0.16), size * 0.36, 0.6), index % 2 ? plume : web, {
        line: 2.8,
      }),
      {
        rotate: -112 + index * (96 / Math.max(1, count - 1)),
      },
    ),
  );

/** Quick and curious like a bird's, with a beak; looks to the right. */
export const face = (r: number, feathers: number) => ({
  head: [
    at(-r * 0.3, -r * 0.5, plumes(r * (0.8 + feathers * 0.13), feathers)),
    k.body(
      k.blob(
        sized(r, [
          [-0.1, -0.92],
          [0.46, -0.84],
          [0.84, -0.4],
          [1.18, -0.12],
          [1.56, 0.2],
          [1.5, 0.46],
          [1.02, 0.62],
          [0.5, 0.76],
          [-0.2, 0.84],
          [-0.74, 0.58],
          [-0.94, 0],
          [-0.7, -0.66],
        ]),
      ),
      skin,
      {
        on: [
          k.flat(
            k.blob(
              sized(r, [
                [0.98, -0.4],
                [1.1, 0.1],
                [1.3, 0.36],
                [1.7, 0.5],
                [1.8, -0.2],
              ]),
            ),
            web,
          ),
          k.flat(
            k.blob(
              sized(r, [
                [1.5, 0.46],
                [0.9, 0.44],
                [0.3, 0.5],
                [-0.3, 0.3],
                [-0.5, 1],
                [1.4, 1],
              ]),
            ),
            belly,
          ),
          k.glow(-r * 0.34, r * 0.26, r * 0.24, 'coral', 0.9, r * 0.17),
        ],
      },
    ),
    k.stroke(
      k.curve(
        sized(r, [
          [1.46, 0.4],
          [0.9, 0.44],
          [0.3, 0.5],
          [-0.08, 0.34],
          [-0.16, 0.2],
        ]),
      ),
      skin,
      3,
    ),
    k.flat(k.ellipse(r * 1.2, r * 0.1, r * 0.07, r * 0.05), skin, 'line'),
  ],
  eyes: k.eyes(r, 'teal', { wide: 0.36, size: 1.3 }),
});

/** Long leg with three claws in front; (0, 0) is the hip. */
const leg = (length: number, lifted = false) => {
  const l = length;
  // Stations run from the hip to the ankle, each with x, y and a thickness that tapers from 0.5 to
  // 0.15 of the length. The lifted leg pushes its knee further forward and ends at 0.76 instead of
  // 0.94: for length 72 the ankle is at 54.7 rather than 67.7, so that foot hangs 13 higher.
  const way: k.Station[] = lifted
    ? [
        [0, 0, l * 0.5],
        [l * 0.3, l * 0.2, l * 0.34],
        [l * 0.16, l * 0.52, l * 0.18],
        [l * 0.2, l * 0.76, l * 0.15],
      ]
    : [
        [0, 0, l * 0.5],
        [l * 0.16, l * 0.3, l * 0.34],
        [-l * 0.02, l * 0.62, l * 0.18],
        [l * 0.06, l * 0.94, l * 0.15],
      ];
  // The toes start from the ankle, whichever way was chosen. Both ways have four stations, so
  // there is a last one.
  const [x, y] = way.at(-1)!;
  // Toes come before the leg, which then covers the place where they join. The 0.2 toe is painted
  // last of the three and set lowest, so it seems nearest.
  return k.art(
    [-0.2, 0.46, 0.2].map((toe) =>
      k.body(
        k.blob([
          [x - l * 0.06, y - l * 0.06],
          [x + l * toe, y - l * 0.05 + (toe < 0.4 ? l * 0.06 : 0)],
          [x + l * toe * 1.3, y + l * 0.06 + (toe === 0.2 ? l * 0.06 : 0)],
          [x, y + l * 0.08],
        ]),
        web,
        { line: 2.6 },
      ),
    ),
    flesh(way, skin, { line: 3.2 }),
  );
};

/**
 * Runs from the tip of the tail to the neck. The body and its paler underside are both built from
 * it and so stay aligned. The tail tufts repeat its first point, (-104, -112), by hand.
 */
const spine: k.Station[] = [
  [-104, -112, 8],
  [-78, -96, 14],
  [-46, -86, 34],
  [-10, -82, 62],
  [20, -96, 58],
  [36, -128, 36],
  [36, -160, 30],
];
/**
 * Head and eyes come from one call because they must share a radius. Five feathers make the crest
 * 38 * 1.45 = 55 long and spread it from -112 to -16 degrees in steps of 24.
 */
const own = face(38, 5);
/**
 * Joints are given in the coordinates of the whole figure, not of the parent limb. The head hangs
 * at (36, -152) with its art shifted by (6, -24), which is the (42, -176) where the eyes sit; move
 * one and the other must follow. The standing leg has its hip at -70 and its ankle 67.7 below,
 * close to the ground at 0. The eyes are handed over whole, not just open as in the younger ones.
 */
export const yellowDragon: k.Limbs = {
  shadow: { art: shadow(10, 2, 70, 24) },
  leftWing: {
    on: 'body',
    at: [16, -108],
    art: at(0, 0, k.wing(92, skin, { web, fingers: 3, hollow: 0.7 }), { rotate: 6 }),
  },
  farLeg: { on: 'body', at: [18, -74], art: at(0, 0, leg(72, true)) },
  body: {
    art: [
      [-100, -30, -65].map((turn, index) =>
        at(
          -104,
          -112,
          k.body(k.petal(index === 2 ? 44 : 34, 22, 0.9), index === 2 ? web : plume, { line: 3 }),
          { rotate: turn },
        ),
      ),
      flesh(spine, skin, { on: underside(spine, belly, [-0.2, -1.4], 3) }),
    ],
  },
  leg: { on: 'body', at: [-8, -70], art: leg(72) },
  rightWing: {
    on: 'body',
    at: [-6, -100],
    art: at(0, 0, k.wing(110, skin, { web, fingers: 4, hollow: 0.7 }), { flip: true, rotate: -2 }),
  },
  head: { on: 'body', at: [36, -152], art: at(6, -24, own.head) },
  eyes: { on: 'head', at: [42, -176], art: own.eyes },
};

/** Tongues of a darker yellow that run down from the top. */
const tongues = (r: number) => [
  k.flat(
    k.poly(
      [
        [-r * 1.2, -r * 1.6],
        [-r * 1.2, -r * 0.1],
        [-r * 0.72, -r * 0.7],
        [-r * 0.4, r * 0.06],
        [0, -r * 0.66],
        [r * 0.4, r * 0.06],
        [r * 0.72, -r * 0.7],
        [r * 1.2, -r * 0.1],
        [r * 1.2, -r * 1.6],
      ],
      2,
    ),
    web,
  ),
  [-0.56, 0, 0.56].map((x) => k.flat(k.ellipse(x * r, r * 0.44, r * 0.1, r * 0.14), web)),
];
/** Shed by a dragon and as large as a hand. */
const scale = unit(
  shadow(4, 2, 38, 16),
  at(
    0,
    0,
    k.body(k.path('M0 6C-26 -8 -34 -32 -26 -52C-14 -62 14 -62 26 -52C34 -32 26 -8 0 6Z'), skin, {
      gloss: true,
      on: [
        k.flat(k.path('M-40 -44Q0 -30 40 -44L40 -70L-40 -70Z'), web),
        [-0.5, 0, 0.5].map((x) =>
          k.stroke(k.path(`M${x * 34} -40Q${x * 30} -20 ${x * 8} 0`), skin, 3, 'dark'),
        ),
      ],
    }),
    { rotate: 10 },
  ),
);
/**
 * The feathers come before the egg, so only their ends show from behind it. Scaling by 0.86 makes
 * the egg slimmer but leaves its height.
 */
const egg = unit(
  shadow(0, 6, 58),
  k.nest(
    50,
    [
      at(0, -80, plumes(28, 3), { rotate: 62 }),
      at(0, 4, k.dragonEgg(94, skin, { on: tongues(38) }), { scale: [0.86, 1] }),
    ],
    'straw',
  ),
);
/**
 * Three feathers instead of five: a shorter crest, 33 * 1.19 = 39, with steps of 48 degrees.
 */
const baby = face(33, 3);
/**
 * What breaks out is listed from back to front: neck, head, open eyes and at last the piece of
 * shell, which sits on the head like a cap. The cap carries the same tongues as the egg, in a
 * smaller size.
 */
const hatching = unit(
  shadow(0, 6, 64),
  k.nest(
    56,
    at(
      0,
      4,
      k.dragonEgg(104, skin, {
        on: tongues(42),
        hatching: [
          flesh(
            [
              [0, 20, 38],
              [0, -8, 32],
            ],
            skin,
          ),
          at(-4, -24, [
            baby.head,
            baby.eyes.open,
            at(-4, -25, eggCap(40, skin, tongues(20)), { rotate: -12 }),
          ]),
        ],
      }),
      { scale: [0.92, 1] },
    ),
    'straw',
  ),
);
/**
 * Hips at -34 and legs of 38 bring the ankles to about 2 below the ground line, so longer legs
 * need higher hips. Both face calls must have the same numbers, or the eyes would not fit the
 * head.
 */
const hatchling = unit(
  shadow(6, 2, 56, 20),
  at(14, -34, leg(38)),
  at(-44, -50, k.body(k.petal(22, 17, 0.9), web, { line: 2.8 }), { rotate: -56 }),
  flesh(
    [
      [-44, -50, 10],
      [-22, -44, 30],
      [4, -44, 54],
      [14, -64, 36],
      [18, -80, 30],
    ],
    skin,
    {
      on: k.flat(k.ellipse(20, -40, 20, 30), belly),
    },
  ),
  at(-10, -34, leg(38)),
  at(-4, -58, k.wing(34, skin, { web, fingers: 3, hollow: 0.7, claws: false }), { flip: true }),
  at(18, -98, [face(36, 3).head, face(36, 3).eyes.open]),
);
/**
 * The first station is also where the tail tuft is fixed, at (-76, -86).
 */
const youngSpine: k.Station[] = [
  [-76, -86, 8],
  [-50, -72, 18],
  [-16, -64, 48],
  [12, -72, 48],
  [22, -90, 32],
  [24, -106, 28],
];
/**
 * One wing and one leg come before the body and their partners after it. The nearer wing is
 * larger, 64 against 56, and flipped to spread to the other side.
 */
const young = unit(
  shadow(8, 2, 62, 22),
  at(12, -84, k.wing(56, skin, { web, fingers: 3, hollow: 0.7 }), { rotate: 12 }),
  at(16, -56, leg(56)),
  at(-76, -86, k.body(k.petal(28, 22, 0.9), web, { line: 3 }), { rotate: -60 }),
  flesh(youngSpine, skin, { on: underside(youngSpine, belly, [-0.2, -1.4], 3) }),
  at(-8, -54, leg(56)),
  at(-6, -76, k.wing(64, skin, { web, fingers: 3, hollow: 0.7 }), { flip: true, rotate: -4 }),
  at(28, -124, [face(37, 3).head, face(37, 3).eyes.open]),
);
/**
 * Ordered by age. The grown dragon is posed from its limbs first, because a table of limbs is not
 * yet a drawing.
 */
export const sets = [
  k.family('dragonyellow', [scale, egg, hatching, hatchling, young, unit(k.posed(yellowDragon))]),
];
