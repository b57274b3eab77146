/*
 * Draws ten pieces of a dragon rider's gear and then the rider, mounted, as the family 'drelf'.
 * Gear comes from helpers that take one size and express nearly all their coordinates as fractions
 * of it. Three of them, for glasses, arrow case and saddle, are called twice: large for the
 * separate item and small on the mounted figure, so an edit shows in both places. Lists paint from
 * back to front, y is negative upwards, and the module computes everything on loading, which fixes
 * the order of the declarations.
 */
import * as k from '../../kit.ts';

const { at, flesh, paw, shadow, underside, unit } = k;

/**
 * Ties the outfit together: glove cuffs, boot tops, belt pouch, bow grip, quiver, saddle blanket,
 * cloak and the rider's gown all take it.
 */
const cloth = k.mix('leaf', 'pine', 0.5);
/**
 * Second colour of the outfit, for gloves, boots, belt, goggle strap, quiver and the rider's leg.
 */
const leather = k.mix('timber', 'plum', 0.4);
const hair = 'silver';
/**
 * Belongs to the person's face and ears; the dragon's hide is scaly.
 */
const skin = k.mix('tan', 'umber', 0.3);
const scaly = k.mix('ice', 'cream', 0.3);
/**
 * Used for the dragon's underside and its lower jaw, so both match.
 */
const belly = k.mix('lemon', 'cream', 0.6);
/**
 * Fills the dragon's wings and also the petal at the tip of its tail.
 */
const web = 'teal';

/**
 * One wing path, drawn for the right, serves both sides through flip. The discs come afterwards
 * and hide where the wings meet; radii of 18 and 10.5 leave a silver rim of 7.5 around the stone.
 */
const clasp = unit(
  shadow(2, 2, 40, 16),
  at(0, -26, [
    [-1, 1].map((side) =>
      at(
        side * 9,
        4,
        k.body(
          k.path('M0 8C-4 -8 4 -24 26 -30C22 -22 30 -16 36 -14C26 -8 26 0 28 6C18 4 10 8 0 8Z'),
          'silver',
          { line: 2.8 },
        ),
        { flip: side < 0 },
      ),
    ),
    k.body(k.circle(0, 4, 18), 'silver'),
    k.body(k.circle(0, 4, 10.5), 'leaf', { line: 2.6, gloss: true }),
  ]),
);

/**
 * The origin is the middle of the cuff's lower edge and h is the height of the longest fingers.
 * Fingers are 0.17h wide but 0.16h apart, so neighbours overlap slightly: at h 60 that is 10.2
 * against 9.6. The outer two reach 0.92h. Finger ends run down into the palm, which starts at
 * 0.66h, and the cuff begins at 0.32h to cover the palm's end at 0.26h. Keep these overlaps when
 * changing a proportion, or gaps appear between the parts.
 */
const glove = (h: number) => [
  k.bodies(
    [
      ...[-0.24, -0.08, 0.08, 0.24].map((x, index) =>
        k.rect(x * h - h * 0.085, -h * (index === 0 || index === 3 ? 0.92 : 1), h * 0.17, h * 0.5, h * 0.08),
      ),
      k.rect(-h * 0.33, -h * 0.66, h * 0.66, h * 0.4, h * 0.12),
      k.poly(
        [
          [h * 0.2, -h * 0.4],
          [h * 0.44, -h * 0.74],
          [h * 0.58, -h * 0.66],
          [h * 0.36, -h * 0.28],
        ],
        h * 0.08,
      ),
    ],
    leather,
    { line: 3 },
  ),
  k.body(
    k.poly(
      [
        [-h * 0.28, -h * 0.32],
        [h * 0.28, -h * 0.32],
        [h * 0.42, 0],
        [0, h * 0.07],
        [-h * 0.42, 0],
      ],
      4,
    ),
    cloth,
    {
      on: k.stroke(
        k.path(`M${-h * 0.5} ${-h * 0.08}Q0 ${h * 0.02} ${h * 0.5} ${-h * 0.08}`),
        'gold',
        h * 0.06,
        'base',
      ),
    },
  ),
];
/**
 * The nearer glove is larger, lower and painted last. Its flip puts the thumbs on opposite sides
 * and makes the two a pair.
 */
const gloves = unit(
  shadow(2, 2, 48, 18),
  at(20, -2, glove(56), { rotate: 22 }),
  at(-16, 2, glove(60), { rotate: -12, flip: true }),
);

/**
 * The sole rests on y 0 with the toe to the right; at h 76 the toe reaches about x 41. The cloth
 * top is wider than the shaft and starts at 1.02h, so it covers the leather's upper edge. The spur
 * is painted last, behind the heel at -0.3h. Template numbers go straight into path text, so keep
 * the spaces between coordinates.
 */
const ridingBoot = (h: number) => [
  k.body(
    k.path(
      `M${-h * 0.2} ${-h}L${h * 0.24} ${-h}C${h * 0.18} ${-h * 0.6} ${h * 0.16} ${-h * 0.4} ${h * 0.24} ${-h * 0.28}C${h * 0.4} ${-h * 0.24} ${h * 0.56} ${-h * 0.16} ${h * 0.54} 0L${-h * 0.22} 0C${-h * 0.16} ${-h * 0.3} ${-h * 0.14} ${-h * 0.6} ${-h * 0.2} ${-h}Z`,
    ),
    leather,
  ),
  k.body(
    k.poly(
      [
        [-h * 0.26, -h * 1.02],
        [h * 0.3, -h * 1.02],
        [h * 0.22, -h * 0.76],
        [h * 0.02, -h * 0.66],
        [-h * 0.2, -h * 0.76],
      ],
      3,
    ),
    cloth,
    { line: 3 },
  ),
  k.band(k.path(`M${-h * 0.18} ${-h * 0.26}Q0 ${-h * 0.14} ${h * 0.24} ${-h * 0.28}`), 'gold', h * 0.09),
  k.body(k.star(-h * 0.3, -h * 0.14, h * 0.1, 6, 0.5, 1), 'silver', { line: 2.2 }),
];
/**
 * Both boots point the same way, without a flip. The one behind is smaller, 72 against 76, and
 * stands 8 units higher to suggest distance.
 */
const boots = unit(shadow(6, 2, 56, 20), at(12, -6, ridingBoot(72)), at(-24, 2, ridingBoot(76)));

/** Rolled up, its buckle a dragon's eye. */
const belt = unit(
  shadow(4, 3, 62, 24),
  k.body(k.path('M4 -12C30 -4 52 -4 66 -16L72 -2C54 16 26 14 2 8Z'), leather, {
    on: [24, 40, 56].map((x) => k.flat(k.circle(x, -1 - Math.max(0, x - 40) * 0.24, 3), leather, 'line')),
  }),
  k.cylinder(40, 26, leather, {
    on: [k.stroke(k.path('M-42 -4C-20 22 20 22 42 -4'), 'gold', 3.4, 'base')],
    lid: k.shade(leather, -0.3),
  }),
  at(0, -26, [
    k.stroke(k.ellipse(0, 0, 28, 15), leather, 7, 'light'),
    k.stroke(k.ellipse(0, 0, 28, 15), leather, 2.4),
    k.stroke(k.ellipse(2, 1, 14, 7), leather, 6, 'light'),
  ]),
  at(-4, -2, [
    k.body(
      k.poly(
        [
          [-25, 0],
          [-14, -22],
          [14, -22],
          [25, 0],
          [14, 22],
          [-14, 22],
        ],
        5,
      ),
      'gold',
      { gloss: true },
    ),
    k.body(k.ellipse(0, 0, 13, 14), 'lime', { line: 2.8 }),
    k.flat(k.ellipse(0, 0, 3.4, 12), 'ink', 'line'),
  ]),
  at(44, -34, [
    k.body(k.rect(-15, -6, 30, 32, 8), cloth),
    k.body(k.path('M-17 -8L17 -8L14 8Q0 16 -14 8Z'), leather, { line: 2.8 }),
    k.flat(k.circle(0, 6, 3.4), 'gold', 'light'),
  ]),
);

/** Two round glasses on a strap; (0, 0) is between them. */
const glasses = (r: number, strap = true) => [
  strap &&
    k.stroke(
      k.path(`M${-r * 1.9} 0C${-r * 2.1} ${-r * 1.9} ${r * 2.1} ${-r * 1.9} ${r * 1.9} 0`),
      leather,
      r * 0.5,
    ),
  strap &&
    k.stroke(
      k.path(`M${-r * 1.9} 0C${-r * 2.1} ${-r * 1.9} ${r * 2.1} ${-r * 1.9} ${r * 1.9} 0`),
      leather,
      r * 0.5 - 5,
      'base',
    ),
  k.band(k.line([-r * 0.3, 0], [r * 0.3, 0]), 'gold', r * 0.34),
  [-1, 1].map((side) =>
    at(side * r * 1.08, 0, [
      k.body(k.circle(0, 0, r), 'gold'),
      k.body(k.circle(0, 0, r * 0.72), 'water', { line: Math.max(2.2, r * 0.09), gloss: true }),
    ]),
  ),
];
/**
 * Uses the default strap, whose inner stroke is r * 0.5 - 5 wide: 9 inside 14 at this size. That
 * width reaches zero at r 10, so a strapped pair needs a clearly larger r. The rider's pair, at
 * 11.5, turns the strap off and the head draws two short bands instead. There the lens outline
 * also falls to its floor of 2.2, as 0.09r would give about 1.
 */
const goggles = unit(shadow(2, 3, 62, 20), at(0, -26, glasses(28)));

/** Carved like a small dragon: one blows into its tail. */
const whistle = unit(
  shadow(4, 2, 56, 20),
  k.stroke(k.path('M30 -14C70 -10 66 -74 22 -92C-6 -102 -34 -92 -40 -72'), 'red', 7),
  k.stroke(k.path('M30 -14C70 -10 66 -74 22 -92C-6 -102 -34 -92 -40 -72'), 'red', 3, 'base'),
  at(0, -14, [
    at(0, -18, k.wing(42, 'straw', { web: 'cream', fingers: 3, claws: false })),
    k.thorns(
      [
        [-14, -46],
        [-12, -28],
        [-2, -20],
      ],
      13,
      'red',
      3,
    ),
    flesh(
      [
        [46, -4, 15],
        [20, 0, 22],
        [-6, -4, 38],
        [-28, -22, 28],
        [-32, -42, 26],
      ],
      'sand',
      {
        on: [
          k.stroke(k.line([30, -20], [34, 20]), 'red', 5, 'base'),
          k.flat(k.ellipse(2, -8, 9, 6), 'ink', 'line'),
        ],
      },
    ),
    k.body(
      k.blob([
        [-52, -54],
        [-70, -42],
        [-66, -34],
        [-44, -32],
        [-22, -34],
        [-18, -52],
        [-34, -64],
      ]),
      'sand',
    ),
    k.flat(k.circle(-38, -48, 3.6), 'ink', 'line'),
    [54, 20].map((turn) => at(-24, -60, k.dragonHorn(22, 'straw', 0.5), { rotate: turn })),
    k.stroke(k.path('M-66 -40C-54 -36 -44 -38 -34 -42'), 'sand', 2.6),
  ]),
);

/**
 * The origin is at the lower end, below the grip. The string is painted first and shares its end
 * points with the wood, at x -0.12h, so altering one end means altering both lists. Gold caps at
 * 0.98 and 0.02 of the height cover those joins. The cloth grip is thicker than the wood, 0.075h
 * against 0.06h, or 10.2 against about 8.2 at h 136, so it wraps around it.
 */
const longBow = (h: number) => [
  k.stroke(k.line([-h * 0.12, -h], [-h * 0.12, 0]), 'cloth', 3, 'line'),
  k.tube(
    [
      [-h * 0.12, -h],
      [h * 0.02, -h * 0.88],
      [h * 0.14, -h * 0.5],
      [h * 0.02, -h * 0.12],
      [-h * 0.12, 0],
    ],
    'wood',
    h * 0.06,
  ),
  k.tube(
    [
      [h * 0.13, -h * 0.58],
      [h * 0.14, -h * 0.5],
      [h * 0.13, -h * 0.42],
    ],
    cloth,
    h * 0.075,
  ),
  [0.98, 0.02].map((part) =>
    at(-h * 0.12, -h * part, k.body(k.circle(0, 0, h * 0.035), 'gold', { line: 2.4 })),
  ),
];
/**
 * The stone comes last and covers the place where the two arrows are set down, so they seem to
 * stand behind it.
 */
const bow = unit(
  shadow(2, 2, 44, 18),
  at(-10, 0, longBow(136), { rotate: 8 }),
  at(20, 6, k.arrow(94, 'teal'), { rotate: 13 }),
  at(32, 3, k.arrow(88, 'red'), { rotate: 22 }),
  at(26, 9, k.stone(34, 20)),
);

/** (0, 0) is the middle of its foot. */
const arrowCase = (h: number, count = 5) => [
  k.times(count, (index) => {
    // Centres the row for odd and even counts alike. Five arrows at h 118 run from -23.6 to 23.6
    // in steps of 11.8; three at h 54 stand at -5.4, 0 and 5.4. The mouth is 0.27h to either side,
    // so seven arrows would put the outer shafts at 0.3h, beyond it.
    const x = (index - (count - 1) / 2) * h * 0.1;
    // Odd arrows stand 0.1h higher and take the other colour. Shafts are 0.3h long, so the raised
    // ones end at 0.76h, a mere 0.02h below the mouth at 0.78h. Shorten or lift them further and
    // their ends show above the rim. The case has to be painted after the arrows to hide these
    // ends.
    return at(x, -h * 0.96 - (index % 2) * h * 0.1, [
      k.stroke(k.line([0, 0], [0, h * 0.3]), 'straw', 5),
      [-1, 1].map((side) =>
        k.body(
          k.poly(
            [
              [0, -h * 0.16],
              [side * h * 0.09, -h * 0.24],
              [side * h * 0.09, h * 0.02],
              [0, h * 0.1],
            ],
            1.5,
          ),
          index % 2 ? 'teal' : 'red',
          { line: 2.4 },
        ),
      ),
    ]);
  }),
  k.body(
    k.path(
      `M${-h * 0.27} ${-h * 0.78}L${h * 0.27} ${-h * 0.78}L${h * 0.18} 0C${h * 0.1} ${h * 0.07} ${-h * 0.1} ${h * 0.07} ${-h * 0.18} 0Z`,
    ),
    leather,
    {
      on: [
        k.flat(
          k.path(
            `M${-h * 0.3} ${-h * 0.3}L0 ${-h * 0.12}L${h * 0.3} ${-h * 0.3}L${h * 0.3} ${h * 0.1}L${-h * 0.3} ${h * 0.1}Z`,
          ),
          cloth,
        ),
        at(0, -h * 0.5, k.flat(k.star(0, 0, h * 0.1, 4, 0.4, 1), 'gold', 'light')),
      ],
    },
  ),
  k.furTrim(
    [
      [-h * 0.28, -h * 0.78],
      [0, -h * 0.73],
      [h * 0.28, -h * 0.78],
    ],
    h * 0.13,
    'cream',
  ),
];
/**
 * The red strap is painted first, so it passes behind the case and shows at the right. Its points
 * are fixed numbers fitted to a case of 118 and do not follow that size.
 */
const quiver = unit(
  shadow(2, 2, 54, 20),
  k.tube(
    [
      [24, -88],
      [46, -52],
      [50, -8],
      [72, 6],
      [44, 14],
      [8, 4],
    ],
    'red',
    6,
    2.6,
  ),
  at(-6, 0, arrowCase(118), { rotate: 8 }),
);

/**
 * The stand comes first and the cloth hangs over it: the bar at -112 carries the shoulders, and
 * the hood, reaching -168, hides the pole's top at -150. The gold line repeats the hem's curve 8
 * units higher with its ends beyond the edge, so a new hem needs the same change there. Folds fan
 * out downwards, for example from x -13 to -28.6. The brooch is last, over the seam between hood
 * and cloak.
 */
const cloak = k.scaled(
  0.94,
  unit(
    shadow(2, 4, 62, 26),
    k.tube(
      [
        [0, 0],
        [0, -150],
      ],
      'wood',
      9,
    ),
    k.cylinder(30, 9, 'wood'),
    k.tube(
      [
        [-34, -112],
        [34, -112],
      ],
      'wood',
      8,
    ),
    k.body(
      k.path(
        'M-14 -130C-46 -118 -52 -80 -58 -22C-44 -8 -34 -22 -22 -10C-10 -2 6 -16 18 -8C32 0 44 -14 58 -22C52 -80 46 -118 14 -130Z',
      ),
      cloth,
      {
        on: [
          k.stroke(
            k.path('M-62 -30C-46 -16 -34 -30 -22 -18C-10 -10 6 -24 18 -16C32 -8 44 -22 62 -30'),
            'gold',
            5,
            'base',
          ),
          [-26, 2, 28].map((x) =>
            k.stroke(k.path(`M${x * 0.5} -110Q${x} -70 ${x * 1.1} -30`), cloth, 3.4, 'dark'),
          ),
        ],
      },
    ),
    k.body(
      k.path('M-32 -112C-36 -142 -20 -166 4 -168C30 -166 36 -140 32 -112C14 -102 -14 -102 -32 -112Z'),
      cloth,
    ),
    k.flat(
      k.path('M-20 -114C-22 -136 -12 -150 2 -150C18 -150 24 -136 20 -114C8 -108 -8 -108 -20 -114Z'),
      cloth,
      'line',
    ),
    at(0, -108, [
      k.body(k.circle(0, 0, 9), 'silver', { line: 2.8 }),
      k.flat(k.circle(0, 0, 4), 'leaf', 'light'),
    ]),
  ),
);

/** Sits on a back at (0, 0). */
const saddle = (w: number) => [
  k.body(
    k.path(
      `M${-w * 0.52} ${-w * 0.06}C${-w * 0.3} ${w * 0.06} ${w * 0.3} ${w * 0.06} ${w * 0.52} ${-w * 0.06}L${w * 0.46} ${w * 0.34}C${w * 0.2} ${w * 0.46} ${-w * 0.2} ${w * 0.46} ${-w * 0.46} ${w * 0.34}Z`,
    ),
    cloth,
    {
      on: k.stroke(
        k.path(
          `M${-w * 0.5} ${w * 0.27}C${-w * 0.2} ${w * 0.39} ${w * 0.2} ${w * 0.39} ${w * 0.5} ${w * 0.27}`,
        ),
        'gold',
        w * 0.05,
        'base',
      ),
    },
  ),
  k.body(
    k.path(
      `M${-w * 0.46} ${-w * 0.3}C${-w * 0.34} ${-w * 0.36} ${-w * 0.3} ${-w * 0.1} 0 ${-w * 0.1}C${w * 0.26} ${-w * 0.1} ${w * 0.28} ${-w * 0.4} ${w * 0.48} ${-w * 0.4}C${w * 0.5} ${-w * 0.1} ${w * 0.4} ${w * 0.1} 0 ${w * 0.12}C${-w * 0.36} ${w * 0.1} ${-w * 0.5} ${-w * 0.06} ${-w * 0.46} ${-w * 0.3}Z`,
    ),
    'wood',
    { gloss: true },
  ),
  at(-w * 0.42, -w * 0.34, k.body(k.circle(0, 0, w * 0.08), 'gold', { line: 2.6 })),
  k.band(k.line([-w * 0.04, w * 0.1], [-w * 0.08, w * 0.48]), 'timber', w * 0.075),
  k.band(
    k.poly(
      [
        [-w * 0.08, w * 0.48],
        [w * 0.03, w * 0.68],
        [-w * 0.19, w * 0.68],
      ],
      3,
    ),
    'gold',
    w * 0.075,
  ),
];
/**
 * The saddle rests on a trestle. In each pair the second value points outwards, so the left legs
 * run from x -44 to feet at -62 and -36, and the right ones mirror them. The outer feet stand
 * higher, at -4 against 6, which reads as farther away. The beam follows the legs and covers their
 * tops, and the saddle follows the beam so that its blanket hangs over it.
 */
const dragonSaddle = k.scaled(
  0.9,
  unit(
    shadow(2, 4, 84, 32),
    [
      [-44, -1],
      [44, 1],
    ].map(([x, side]) => [
      k.tube(
        [
          [x!, -78],
          [x! + side! * 18, -4],
        ],
        'wood',
        10,
      ),
      k.tube(
        [
          [x!, -78],
          [x! - side! * 8, 6],
        ],
        'wood',
        10,
      ),
    ]),
    k.tube(
      [
        [-64, -78],
        [64, -78],
      ],
      'wood',
      15,
    ),
    at(0, -96, saddle(122)),
    at(
      46,
      -132,
      [-1, 1].map((side) =>
        at(0, 0, k.wing(24, 'gold', { web: 'lemon', fingers: 3, claws: false }), { flip: side < 0 }),
      ),
    ),
  ),
);

/**
 * Runs from the tail tip on the right to the neck on the left, so tail and trunk are one piece,
 * unlike the red dragon's separate tail. The first station is also where the petal is placed, and
 * the last lies close to the mount's joint at -62, -88; shifting either end means shifting what is
 * fixed there.
 */
const spine: k.Station[] = [
  [108, -70, 8],
  [92, -44, 16],
  [62, -42, 34],
  [24, -50, 58],
  [-18, -52, 60],
  [-52, -68, 40],
  [-66, -94, 32],
];
/**
 * The side bends the knee by 3 units, while the paw stays at -2, 40 for both. A joint at -38
 * therefore sets the paw at y 2, on the ground. The body calls this four times: two limbs before
 * the trunk, which hides their tops, and two after it for the near side.
 */
const limb = (side: number) => [
  flesh(
    [
      [0, 0, 30],
      [side * 3, 16, 24],
      [0, 28, 20],
    ],
    scaly,
  ),
  at(-2, 40, paw(25, scaly)),
];

/** The grown-up who flies: his dragon is a patient one. */
export const rider: k.Limbs = {
  shadow: { art: shadow(8, 2, 96, 28) },
  farWing: {
    on: 'body',
    at: [-14, -72],
    art: at(0, 0, k.wing(74, scaly, { web, fingers: 4 }), { flip: true, rotate: 18 }),
  },
  body: {
    art: [
      at(-24, -38, limb(-1)),
      at(48, -38, limb(1)),
      at(108, -70, k.body(k.petal(30, 24, 0.8), web, { line: 3 }), { rotate: 10 }),
      flesh(spine, scaly, { on: underside(spine, belly, [0.3, 1.3], 3) }),
      at(-36, -36, limb(-1)),
      at(34, -38, limb(1)),
    ],
  },
  mount: {
    on: 'body',
    at: [-62, -88],
    art: at(-8, -16, [
      at(22, -14, k.dragonHorn(26, 'cream', 0.5), { rotate: 56 }),
      at(12, -24, k.dragonHorn(28, 'cream', 0.5), { rotate: 30 }),
      k.body(
        k.blob([
          [4, -27],
          [24, -18],
          [28, 4],
          [14, 20],
          [-14, 24],
          [-42, 22],
          [-50, 8],
          [-42, -4],
          [-24, -10],
          [-14, -22],
        ]),
        scaly,
        {
          on: k.flat(
            k.blob([
              [-56, 12],
              [-20, 16],
              [10, 10],
              [14, 34],
              [-56, 34],
            ]),
            belly,
          ),
        },
      ),
      k.stroke(k.path('M-46 12C-30 18 -8 16 8 8'), scaly, 2.8),
      k.flat(k.ellipse(-40, 3, 2.8, 2.2), scaly, 'line'),
      // Bridle and reins.
      k.band(k.path('M-22 -12C-26 2 -24 14 -20 22'), 'timber', 5.5),
    ]),
  },
  eyes: { on: 'mount', at: [-70, -108], art: k.eyes(22, 'honey', { wide: 0.46, size: 1.3 }) },
  saddle: {
    on: 'body',
    at: [6, -76],
    art: [saddle(62), k.stroke(k.path('M-28 -22C-50 -12 -66 -2 -86 -12'), 'timber', 4)],
  },
  cloak: {
    on: 'body',
    at: [14, -118],
    art: k.body(
      k.path('M-14 -4C10 -10 26 6 42 34C50 46 58 50 66 50C56 64 30 66 16 52C-2 44 -12 20 -14 -4Z'),
      cloth,
      {
        on: k.stroke(k.path('M68 46C54 58 32 58 18 46'), 'gold', 4, 'base'),
      },
    ),
  },
  person: {
    on: 'body',
    at: [6, -78],
    art: [
      at(24, 2, arrowCase(54, 3), { rotate: 24 }),
      k.gown([-40, 13], [4, 20], cloth, k.flat(k.rect(-30, -12, 60, 7), 'timber')),
      k.tube(
        [
          [4, 0],
          [-8, 12],
          [-6, 30],
        ],
        leather,
        13,
      ),
      k.body(k.ellipse(-10, 36, 12, 7), 'timber', { line: 2.8 }),
    ],
  },
  leftArm: {
    on: 'person',
    at: [0, -112],
    art: k.arm(
      [
        [0, 0],
        [-12, 14],
        [-28, 14],
      ],
      cloth,
      leather,
      { width: 12, cuff: 'gold' },
    ),
  },
  head: {
    on: 'person',
    at: [6, -118],
    art: at(0, -32, [
      k.body(
        k.path('M-34 -4C-38 -46 42 -46 38 0C46 16 48 30 40 44C26 40 -20 40 -30 30C-36 20 -36 8 -34 -4Z'),
        hair,
      ),
      [-1, 1].map((side) =>
        at(
          side * 30,
          4,
          k.body(
            k.path(
              `M0 -8C${side * 10} -14 ${side * 20} -20 ${side * 28} -22C${side * 24} -6 ${side * 14} 8 0 10Z`,
            ),
            skin,
            { line: 2.8 },
          ),
        ),
      ),
      k.skull(34, skin, 'coral', false),
      at(0, 10, k.nose(4.4, skin)),
      at(0, 17, k.smile(15, true)),
      k.body(
        k.path(
          'M-36 4C-40 -26 -22 -40 0 -40C24 -40 40 -26 36 4C32 -8 24 -16 12 -20C0 -12 -18 -10 -26 -12C-32 -8 -34 0 -36 4Z',
        ),
        hair,
      ),
      k.brows(34, 'iron', -0.2),
      at(0, -26, glasses(11.5, false)),
      k.band(k.path('M-36 -14C-32 -20 -28 -24 -24 -26'), leather, 6),
      k.band(k.path('M36 -14C32 -20 28 -24 24 -26'), leather, 6),
    ]),
  },
  look: { on: 'head', at: [6, -150], art: k.eyes(34, 'pine') },
  nearWing: {
    on: 'body',
    at: [34, -70],
    art: at(0, 0, k.wing(82, scaly, { web, fingers: 4 }), { rotate: 22 }),
  },
};

/**
 * The rider is posed into a single drawing like the others, at its own size; cloak and saddle were
 * scaled where they were built. In that figure the order of limbs sets the depth: the far wing
 * comes early and the near wing last, in front of the person. It has two pairs of eyes, one joined
 * to the mount and one to the rider's head, and both joints are whole-figure coordinates that must
 * move along with those heads.
 */
export const sets = [
  k.family('drelf', [
    clasp,
    gloves,
    boots,
    belt,
    goggles,
    whistle,
    bow,
    quiver,
    cloak,
    dragonSaddle,
    unit(k.posed(rider)),
  ]),
];
