/*
 * Draws a blue water dragon and the egg it comes from, and exports both as one family. The dragon
 * is a record of limbs, each with its art, a point of attachment and the limb it hangs on, which
 * is posed into a finished unit at the end. Fins from one helper serve as ears, wings, tail tip
 * and the egg's trimmings, so a change to that helper shows in all of them. The face can be made
 * at any radius and comes in two parts, head and eyes.
 */
import * as k from '../../kit.ts';
import { sized } from './parts.ts';

const { at, flesh, shadow, underside, unit } = k;

export const skin = k.mix('blue', 'water', 0.4);
const belly = k.mix('ice', 'cream', 0.35);
const web = k.mix('mint', 'lemon', 0.2);

/** Fin of rays with skin between them, from (0, 0) upwards. */
const frill = (size: number, rays = 4, spread = 76) => {
  // Point on the fan at a ray's position, with 0 degrees straight up. For 4 rays over 76 degrees
  // the rays stand at -38, -12.7, 12.7 and 38. The index may be fractional, and rays must be at
  // least 2, since the step divides by rays - 1.
  const tip = (index: number, reach = 1): k.Point => {
    const angle = ((-spread / 2 + (spread * index) / (rays - 1)) * Math.PI) / 180;
    return [Math.sin(angle) * size * reach, -Math.cos(angle) * size * reach];
  };
  // Takes half steps, so 4 rays give 7 points. The odd ones fall between two rays and are drawn in
  // to 0.82 of the size, which scallops the edge.
  const edge = Array.from({ length: rays * 2 - 1 }, (_, index) => tip(index / 2, index % 2 ? 0.82 : 1));
  // The rays stop at 0.88, short of the skin's tips. Small fins get a thinner outline, and the
  // rays never become thinner than 2.6, a limit that applies below a size of about 37.
  return k.art(
    k.body(k.blob([[0, size * 0.1], ...edge], 0.7), web, { line: size < 30 ? 2.6 : 3.2 }),
    k.times(rays, (index) =>
      k.stroke(k.line([0, 0], tip(index, 0.88)), skin, Math.max(2.6, size * 0.07), 'base'),
    ),
  );
};

/** Long-faced, with ears like fins; looks to the left. */
export const face = (r: number) => {
  // Head and eyes are returned apart so that the eyes can be a limb of their own. The ear fins
  // come first and so lie behind the skull.
  return {
    head: [
      at(r * 0.74, -r * 0.34, frill(r * 1.05, 4, 84), { rotate: 66 }),
      at(0, -r * 0.8, frill(r * 0.7, 3, 70), { rotate: 6 }),
      k.body(
        k.blob(
          sized(r, [
            [0.06, -0.96],
            [0.66, -0.76],
            [0.96, -0.1],
            [0.78, 0.48],
            [0.26, 0.8],
            [-0.46, 0.92],
            [-1.08, 0.82],
            [-1.32, 0.44],
            [-1.12, 0.1],
            [-0.84, -0.2],
            [-0.72, -0.62],
            [-0.4, -0.88],
          ]),
        ),
        skin,
        {
          on: [
            k.flat(
              k.blob(
                sized(r, [
                  [-1.5, 0.5],
                  [-0.9, 0.62],
                  [-0.2, 0.62],
                  [0.5, 0.36],
                  [0.5, 1.2],
                  [-1.5, 1.2],
                ]),
              ),
              belly,
            ),
            k.glow(r * 0.62, r * 0.22, r * 0.26, 'rose', 0.8, r * 0.2),
          ],
        },
      ),
      k.stroke(
        k.curve(
          sized(r, [
            [-1.16, 0.52],
            [-0.8, 0.64],
            [-0.2, 0.62],
            [0.3, 0.42],
            [0.42, 0.28],
          ]),
        ),
        skin,
        3,
      ),
      k.flat(k.ellipse(-r * 1.04, r * 0.26, r * 0.07, r * 0.05), skin, 'line'),
      k.flat(k.ellipse(-r * 0.74, r * 0.22, r * 0.07, r * 0.05), skin, 'line'),
    ],
    eyes: k.eyes(r, 'honey', { wide: 0.42, size: 1.3 }),
  };
};

/**
 * Runs from the hips up to the neck. Both flesh and underside take this same list, which keeps the
 * pale belly in line with the body when the posture changes.
 */
const spine: k.Station[] = [
  [8, -26, 70],
  [6, -46, 80],
  [0, -70, 66],
  [-2, -98, 42],
  [6, -128, 34],
  [0, -152, 34],
];
/**
 * Measured from the tail's root, not from the ground. The fin in blueDragon is set at (60, -48) by
 * hand to meet the last station, so move them together.
 */
const tail: k.Station[] = [
  [0, 0, 46],
  [42, 8, 34],
  [72, -6, 24],
  [72, -36, 16],
  [58, -50, 10],
];
/** Foot of a swimmer, its toes to the viewer. */
const flipper = (size: number) =>
  k.art(
    k.body(
      k.blob(
        [
          [-size * 0.3, -size * 0.7],
          [size * 0.3, -size * 0.7],
          [size * 0.72, -size * 0.04],
          [size * 0.36, -size * 0.06],
          [0, size * 0.14],
          [-size * 0.36, -size * 0.06],
          [-size * 0.72, -size * 0.04],
        ],
        0.8,
      ),
      web,
      { line: 3 },
    ),
    [-0.56, 0, 0.56].map((x) =>
      k.stroke(
        k.line([x * size * 0.3, -size * 0.5], [x * size, x ? -size * 0.1 : size * 0.02]),
        skin,
        4,
        'base',
      ),
    ),
  );

/**
 * Made once, so that the head and the eyes below share one radius.
 */
const own = face(40);
/**
 * Attachment points are measured in the whole figure, not from the parent limb: the eyes hang on
 * the head, at -140, yet give -172, close to the head's centre at (-6, -168). The feet belong to
 * the body's art and can't move separately.
 */
export const blueDragon: k.Limbs = {
  shadow: { art: shadow(14, 2, 84, 26) },
  leftWing: { on: 'body', at: [-20, -92], art: at(0, 0, frill(70, 5, 96), { rotate: -62 }) },
  rightWing: { on: 'body', at: [24, -88], art: at(0, 0, frill(82, 5, 96), { rotate: 56 }) },
  tail: {
    on: 'body',
    at: [20, -18],
    art: [at(60, -48, frill(34, 4, 130), { rotate: -36 }), flesh(tail, skin)],
  },
  body: {
    art: [
      flesh(spine, skin, { on: underside(spine, belly, [0, 1.3], 3) }),
      [-1, 1].map((side) => at(side * 26 + 4, 0, flipper(25), { rotate: side * -8 })),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-22, -74],
    art: flesh(
      [
        [4, 0, 20],
        [-9, 14, 18],
        [-9, 30, 17],
        [-1, 42, 19],
      ],
      skin,
      { line: 3 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [30, -74],
    art: flesh(
      [
        [0, 0, 20],
        [9, 14, 18],
        [8, 30, 17],
        [-1, 42, 19],
      ],
      skin,
      { line: 3 },
    ),
  },
  head: { on: 'body', at: [2, -140], art: at(-8, -28, own.head) },
  eyes: { on: 'head', at: [-12, -172], art: own.eyes },
};

/** The fins of its ears and a wave around it show who is in it. */
const egg = unit(
  shadow(0, 3, 54),
  [-1, 1].map((side) => at(side * 30, -54, frill(30, 4, 84), { rotate: side * 62 })),
  at(0, -86, frill(20, 3, 70)),
  k.dragonEgg(92, skin, {
    on: [
      k.flat(k.path('M-50 6C-34 -8 -22 18 -8 6C6 -8 18 18 32 6C40 0 46 0 54 8L54 60L-50 60Z'), belly),
      k.stroke(k.path('M-50 6C-34 -8 -22 18 -8 6C6 -8 18 18 32 6C40 0 46 0 54 8'), web, 6, 'base'),
      [
        [-14, -22, 6],
        [10, -30, 4.4],
        [16, -12, 5.4],
      ].map(([x, y, r]) => k.flat(k.circle(x!, y!, r!), 'sky')),
    ],
  }),
);

/**
 * The egg stands first and the grown dragon second; as in the other families, position is all that
 * tells them apart.
 */
export const sets = [k.family('dragonblue', [egg, unit(k.posed(blueDragon))])];
