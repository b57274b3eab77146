/*
 * Builds seven drawings of one red dragon, from a glowing ember to the grown animal, and registers
 * them as the family 'dragonred'. They share the four colours below and a few size-driven helpers,
 * so the same face, thorns and cracks return at several ages. Pictures are lists painted from back
 * to front, with y negative upwards and the ground near 0. Everything is computed while the module
 * loads, so a colour or helper has to be declared above the first drawing that calls it.
 */
import * as k from '../../kit.ts';
import { sized } from './parts.ts';

const { at, crest, eggCap, flesh, paw, shadow, underside, unit } = k;

/**
 * Colours six of the seven drawings; the ember takes its body from dark instead.
 */
export const skin = k.mix('red', 'brick', 0.3);
/**
 * Shared by the lower jaw and the chest, so a change keeps the two matching.
 */
const belly = k.mix('honey', 'sand', 0.5);
const web = k.mix('flame', 'honey', 0.3);
/**
 * Used for whatever is horn-hard or burnt: thorns, tail darts, coals, the ember's rock and the top
 * of the loose scale.
 */
const dark = k.mix('ink', 'iron', 0.3);

/** Heavy jaw, ridged brows, two great horns; looks to the left. */
export const face = (r: number, horns: number) => {
  // Points are fractions of r, so one outline serves all ages. The muzzle reaches 1.44 to the
  // left, about 66 units at r 46, against 0.94 at the back.
  const skull = k.blob(
    sized(r, [
      [0.1, -0.86],
      [0.7, -0.62],
      [0.94, -0.04],
      [0.86, 0.5],
      [0.4, 0.9],
      [-0.4, 1.06],
      [-1.12, 0.96],
      [-1.44, 0.56],
      [-1.34, 0.12],
      [-0.96, -0.08],
      [-0.76, -0.46],
      [-0.42, -0.78],
    ]),
  );
  const eye = k.eyes(r, 'lemon', { wide: 0.42, size: 1.14 });
  // The inner ends of both brows lie lower than the outer ones, which gives the stern look. The
  // ridge is added after the open and the closed eyes alike, so it covers their upper edge and
  // stays put in a blink.
  const ridge = k.art(
    k.body(
      k.blob(
        sized(r, [
          [-0.86, -0.34],
          [-0.5, -0.42],
          [-0.1, -0.1],
          [-0.2, -0.02],
          [-0.5, -0.2],
          [-0.84, -0.18],
        ]),
        0.8,
      ),
      skin,
      { line: 2.6 },
    ),
    k.body(
      k.blob(
        sized(r, [
          [0.84, -0.42],
          [0.46, -0.46],
          [0.06, -0.1],
          [0.16, -0.02],
          [0.48, -0.22],
          [0.8, -0.24],
        ]),
        0.8,
      ),
      skin,
      { line: 2.6 },
    ),
  );
  // Order matters: the far horn comes before the skull, which hides its root, and the near horn
  // after it. The belly patch runs past the outline (-1.6 against -1.44) so no rim of skin is left
  // along the jaw, and the mouth line follows the patch's upper edge. Eyes are returned apart from
  // the head so a posed figure can treat them as a limb.
  return {
    head: [
      at(-r * 0.36, -r * 0.66, k.dragonHorn(horns * 0.86, 'cream', 0.5), { rotate: -20, flip: true }),
      k.body(skull, skin, {
        on: [
          k.flat(
            k.blob(
              sized(r, [
                [-1.6, 0.62],
                [-0.9, 0.74],
                [-0.2, 0.74],
                [0.5, 0.46],
                [0.6, 1.3],
                [-1.6, 1.3],
              ]),
            ),
            belly,
          ),
          k.glow(r * 0.62, r * 0.26, r * 0.24, 'flame', 0.8, r * 0.18),
        ],
      }),
      at(r * 0.42, -r * 0.62, k.dragonHorn(horns, 'cream', 0.5), { rotate: 18 }),
      k.stroke(
        k.curve(
          sized(r, [
            [-1.3, 0.6],
            [-0.86, 0.76],
            [-0.2, 0.74],
            [0.36, 0.52],
            [0.52, 0.34],
          ]),
        ),
        skin,
        3.2,
      ),
      [
        [-1.02, 0.72],
        [-0.3, 0.74],
      ].map(([x, y]) =>
        k.body(
          k.poly(
            [
              [r * (x! - 0.1), r * y!],
              [r * (x! + 0.12), r * y!],
              [r * x!, r * (y! + 0.24)],
            ],
            1.5,
          ),
          'milk',
          { line: 2.2, depth: 1 },
        ),
      ),
      k.body(k.ellipse(-r * 1.14, r * 0.2, r * 0.15, r * 0.1), skin, { line: 2.4 }),
      k.body(k.ellipse(-r * 0.8, r * 0.14, r * 0.15, r * 0.1), skin, { line: 2.4 }),
      k.flat(k.ellipse(-r * 1.16, r * 0.22, r * 0.07, r * 0.05), 'ink', 'line'),
      k.flat(k.ellipse(-r * 0.82, r * 0.16, r * 0.07, r * 0.05), 'ink', 'line'),
    ],
    eyes: { open: k.art(eye.open, ridge), closed: k.art(eye.closed, ridge) },
  };
};

/**
 * Stations are x, y and thickness, from hip to neck. Crest, flesh and underside all read this
 * list, so spikes and belly follow any change of posture.
 */
const spine: k.Station[] = [
  [6, -36, 84],
  [2, -66, 96],
  [-2, -104, 74],
  [-4, -134, 52],
  [-4, -158, 46],
];
/**
 * Starts at 0, 0 because the limb supplies the position. The dart sits at 70, -48, just beyond the
 * last station; move both together.
 */
const tail: k.Station[] = [
  [0, 0, 44],
  [40, 12, 32],
  [72, 0, 22],
  [80, -26, 14],
  [70, -46, 10],
];
/**
 * The base lies 4 below the origin so it sinks into whatever carries it. The tip leans right: size
 * 20 puts it at 4, -20.
 */
const thorn = (size: number) =>
  k.body(
    k.poly(
      [
        [-size * 0.46, 4],
        [size * 0.46, 4],
        [size * 0.2, -size],
      ],
      2,
    ),
    dark,
    { line: 2.8 },
  );

/**
 * One call feeds both the head and the eyes limb, so they agree in size. Horns exceed r here, 72
 * against 46; the younger faces keep them near 0.7 of r.
 */
const own = face(46, 72);
/** He is as large as his place allows. */
export const RED_SCALE = 0.8;
/**
 * Joints are given in coordinates of the whole figure, not of the parent, while art is measured
 * from its joint. The head's centre is thus -2 - 8, -146 - 30, or -10, -176, and the eyes at -12,
 * -180 land on it. Moving the head means moving the eyes' joint as well.
 */
export const redDragon: k.Limbs = {
  shadow: { art: shadow(12, 2, 92, 28) },
  leftWing: {
    on: 'body',
    at: [-30, -112],
    art: at(0, 0, k.wing(122, skin, { web, fingers: 5 }), { flip: true, rotate: 2 }),
  },
  rightWing: {
    on: 'body',
    at: [32, -112],
    art: at(0, 0, k.wing(130, skin, { web, fingers: 5 }), { rotate: -2 }),
  },
  tail: {
    on: 'body',
    at: [26, -22],
    art: [
      at(
        70,
        -48,
        k.body(
          k.poly(
            [
              [-18, 6],
              [0, -8],
              [18, 6],
              [0, -34],
            ],
            3,
          ),
          dark,
        ),
        { rotate: -30 },
      ),
      flesh(tail, skin),
    ],
  },
  body: {
    art: [
      crest(spine, -1, 4, (index) => thorn(24 - index * 2), [0.34, 0.92]),
      [-1, 1].map((side) => [
        k.body(k.ellipse(side * 42 + 4, -26, 32, 30), skin),
        at(side * 54 + 4, 2, paw(36, skin)),
      ]),
      flesh(spine, skin, { on: underside(spine, belly, [-0.3, 1.3], 3) }),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-32, -78],
    art: [
      flesh(
        [
          [0, 0, 38],
          [-6, 34, 30],
          [2, 62, 26],
        ],
        skin,
      ),
      at(2, 80, paw(32, skin)),
    ],
  },
  rightArm: {
    on: 'body',
    at: [30, -78],
    art: [
      flesh(
        [
          [0, 0, 38],
          [8, 34, 30],
          [0, 62, 26],
        ],
        skin,
      ),
      at(0, 80, paw(32, skin)),
    ],
  },
  head: { on: 'body', at: [-2, -146], art: at(-8, -30, own.head) },
  eyes: { on: 'head', at: [-12, -180], art: own.eyes },
};

/** Cracks through which its fire shines. */
const cracks = (r: number) =>
  [
    [
      [-1.1, -0.5],
      [-0.6, -0.3],
      [-0.4, -0.62],
      [0.06, -0.34],
      [0.1, 0.1],
    ],
    [
      [0.06, -0.34],
      [0.5, -0.6],
      [0.66, -0.3],
      [1.1, -0.44],
    ],
    [
      [0.1, 0.1],
      [-0.26, 0.3],
      [-0.2, 0.62],
      [-0.5, 0.9],
    ],
    [
      [0.1, 0.1],
      [0.5, 0.24],
      [0.56, 0.6],
    ],
  ].map((way) => {
    // Branches repeat the points 0.06, -0.34 and 0.1, 0.1 where they join; change one copy alone
    // and a gap opens.
    const shape = k.line(...way.map(([x, y]): k.Point => [x! * r, y! * r]));
    // The narrow lemon line must follow the wide flame one or it disappears. At r 38 they are
    // about 6.1 and 2.7 wide, leaving a flame rim.
    return [k.stroke(shape, 'flame', r * 0.16, 'base'), k.stroke(shape, 'lemon', r * 0.07, 'light')];
  });
/**
 * For w 40 the stones stand at x -40, -22, 20 and 40, with y alternating between 6 and 10.
 */
const coals = (w: number) =>
  [-1, -0.55, 0.5, 1].map((x, index) => at(x * w, 6 + (index % 2) * 4, k.stone(w * 0.5, w * 0.36, dark)));

/**
 * Flame and glow precede the rock, so the fire seems to rise from behind it.
 */
const ember = unit(
  k.glow(0, -20, 54, 'flame', 0.7),
  shadow(2, 2, 36, 16),
  at(4, -22, k.flame(40)),
  k.body(
    k.poly(
      [
        [-28, 0],
        [-32, -18],
        [-14, -32],
        [12, -30],
        [30, -16],
        [26, 2],
        [0, 9],
      ],
      6,
    ),
    dark,
    {
      on: at(0, -12, cracks(26)),
    },
  ),
);
/**
 * The ridge and dark cap start at -90, above the tip at -84, so the colour reaches the edge. The
 * tilt leaves the shadow flat.
 */
const scale = unit(
  shadow(4, 2, 42, 17),
  at(
    0,
    0,
    k.body(
      k.poly(
        [
          [0, 8],
          [-30, -18],
          [-34, -48],
          [-16, -58],
          [0, -84],
          [16, -58],
          [34, -48],
          [30, -18],
        ],
        5,
      ),
      skin,
      {
        gloss: true,
        on: [
          k.flat(
            k.poly([
              [0, -90],
              [-10, -50],
              [0, 12],
              [10, -50],
            ]),
            skin,
            'dark',
            0.8,
          ),
          k.flat(
            k.poly([
              [-40, -90],
              [40, -90],
              [40, -66],
              [0, -56],
              [-40, -66],
            ]),
            dark,
          ),
          k.stroke(k.path('M-30 -30Q-20 -10 0 0Q20 -10 30 -30'), web, 5, 'base'),
        ],
      },
    ),
    { rotate: -12 },
  ),
);
/**
 * Goes before the shell, which hides the bases. The lower pair turns 98 degrees, slightly below
 * level.
 */
const thorned = (r: number) =>
  [-1, 1].map((side) => [
    at(side * r * 0.86, -r * 1.3, thorn(r * 0.5), { rotate: side * 68 }),
    at(side * r * 0.9, -r * 0.74, thorn(r * 0.46), { rotate: side * 98 }),
  ]);
const egg = unit(
  k.glow(0, -40, 70, 'flame', 0.5),
  shadow(0, 3, 56),
  thorned(38),
  at(-16, -80, k.dragonHorn(26, 'cream', 0.5), { flip: true, rotate: -16 }),
  at(16, -80, k.dragonHorn(26, 'cream', 0.5), { rotate: 16 }),
  k.dragonEgg(93, skin, { on: cracks(38) }),
  coals(40),
);
/**
 * Kept in a constant so that head and eyes come from the same face.
 */
const baby = face(34, 24);
/**
 * Shell, cracks, thorns and coals all grow together from the egg's sizes: 93 to 104, 38 to 43, 38
 * to 42, 40 to 45. The loose horns are gone because the baby's face brings its own.
 */
const hatching = unit(
  k.glow(0, -40, 80, 'flame', 0.5),
  shadow(0, 3, 62),
  thorned(42),
  k.dragonEgg(104, skin, {
    on: cracks(43),
    hatching: at(6, -26, [baby.head, baby.eyes.open]),
  }),
  coals(45),
);
/**
 * Hind paws come before the body and front paws after it, which gives depth. The shell cap is
 * last, so it sits on top of the head.
 */
const hatchling = unit(
  shadow(8, 2, 66, 22),
  [-1, 1].map((side) =>
    at(side * 24, -56, k.wing(38, skin, { web, fingers: 3, claws: false }), { flip: side < 0 }),
  ),
  at(24, -14, [
    at(
      40,
      -20,
      k.body(
        k.poly(
          [
            [-10, 4],
            [0, -4],
            [10, 4],
            [0, -18],
          ],
          2,
        ),
        dark,
        { line: 2.8 },
      ),
      { rotate: 16 },
    ),
    flesh(
      [
        [0, 0, 24],
        [24, 4, 16],
        [40, -16, 9],
      ],
      skin,
    ),
  ]),
  [-1, 1].map((side) => at(side * 30, 2, paw(24, skin))),
  flesh(
    [
      [0, -24, 52],
      [0, -44, 48],
      [0, -62, 40],
    ],
    skin,
    { on: k.flat(k.ellipse(-3, -26, 18, 32), belly) },
  ),
  [-1, 1].map((side) => at(side * 13, 3, paw(20, skin))),
  at(4, -90, [face(40, 28).head, face(40, 28).eyes.open]),
  at(16, -122, eggCap(36, skin, cracks(18)), { rotate: 14 }),
);
/**
 * Sizes are before scaling: the widest station, 72, ends near 66 at 0.92, while the adult's 96
 * ends near 77 at 0.8.
 */
const youngSpine: k.Station[] = [
  [4, -28, 66],
  [2, -50, 72],
  [-2, -80, 54],
  [-2, -106, 42],
];
const young = k.scaled(
  0.92,
  unit(
    shadow(10, 2, 78, 25),
    at(-24, -84, k.wing(54, skin, { web, fingers: 3 }), { flip: true, rotate: -2 }),
    at(26, -84, k.wing(58, skin, { web, fingers: 3 }), { rotate: 2 }),
    at(22, -18, [
      at(
        58,
        -34,
        k.body(
          k.poly(
            [
              [-14, 5],
              [0, -6],
              [14, 5],
              [0, -26],
            ],
            3,
          ),
          dark,
          { line: 3 },
        ),
        { rotate: -10 },
      ),
      flesh(
        [
          [0, 0, 34],
          [32, 10, 24],
          [58, -4, 15],
          [58, -30, 9],
        ],
        skin,
      ),
    ]),
    crest(youngSpine, -1, 3, (index) => thorn(18 - index * 2), [0.34, 0.9]),
    [-1, 1].map((side) => [
      k.body(k.ellipse(side * 34 + 2, -20, 24, 23), skin),
      at(side * 42 + 2, 2, paw(28, skin)),
    ]),
    flesh(youngSpine, skin, { on: underside(youngSpine, belly, [-0.3, 1.3], 3) }),
    [-1, 1].map((side) =>
      at(side * 24, -58, [
        flesh(
          [
            [0, 0, 28],
            [side * 4, 26, 23],
            [0, 44, 20],
          ],
          skin,
        ),
        at(0, 60, paw(26, skin)),
      ]),
    ),
    at(-6, -130, [face(41, 30).head, face(41, 30).eyes.open]),
  ),
);
/**
 * The adult is posed into one drawing and scaled here, not in redDragon itself, so other users of
 * that table must apply RED_SCALE to match this size.
 */
export const sets = [
  k.family('dragonred', [
    ember,
    scale,
    egg,
    hatching,
    hatchling,
    young,
    k.scaled(RED_SCALE, unit(k.posed(redDragon))),
  ]),
];
