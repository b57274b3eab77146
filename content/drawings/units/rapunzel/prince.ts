/*
 * Draws the prince's belongings, from a button to his sword, and the prince himself on foot and on
 * horseback. Belongings are fixed scenes. The figures are records of limbs, in which `on` names
 * the limb that carries another and `at` is its joint; `k.posed` turns such a record into a
 * picture. Joints are counted from the figure's own (0, 0), not from the carrying limb, while a
 * limb's art is counted from its joint. `hat` and `princeHead` are shared by both figures, so a
 * change shows in each.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Also the colour of the breeches, the cuffs of the gloves and the grip of the sword, so they
 * match what he wears.
 */
export const doublet = k.mix('blue', 'night', 0.3);
/**
 * Cloak, hat and the horse's reins share it.
 */
const cloakRed = k.mix('red', 'berry', 0.4);
/**
 * Hair, beard and brows.
 */
const curls = 'bark';
/**
 * His belt has this colour too.
 */
const boots = k.mix('timber', 'brick', 0.2);
/**
 * Duller than plain gold, which is kept for trimmings.
 */
const brass = k.mix('gold', 'clay', 0.36);

/**
 * The lily is drawn in darker tones of the same brass, so it looks stamped, not painted. The side
 * petals are one path mirrored by `side`. The torn thread starts within the button's edge, about
 * 27 from its middle where the radius is 30, so it seems to come from the button.
 */
const button = unit(
  shadow(2, 3, 40, 16),
  at(0, -28, [
    body(k.circle(0, 0, 30), brass, { gloss: true }),
    stroke(k.circle(0, 0, 22), brass, 3.4, 'dark'),
    // His crest: a lily.
    flat(path('M0 -15C8 -6 7 2 3 8L-3 8C-7 2 -8 -6 0 -15Z'), brass, 'line'),
    [-1, 1].map((side) =>
      stroke(path(`M${side * 3} 5C${side * 14} 4 ${side * 15} -8 ${side * 9} -8`), brass, 4.4, 'line'),
    ),
    flat(k.rect(-8, 7, 16, 4, 1), brass, 'line'),
  ]),
  stroke(
    k.curve([
      [22, -12],
      [34, -2],
      [28, 8],
      [44, 10],
    ]),
    'blue',
    3.4,
    'base',
  ),
);

/**
 * `side` is where the thumb goes, 1 for the right. The fingers stand at -9, -3, 3 and 9 and fan
 * out by 0.6 of the listed turn. Their upper ends are shifted by the distance from 1.6, which
 * makes the two middle ones reach furthest: -19.2, -22.2, -22.8, -19.8. The palm follows to hide
 * their roots, and the cuff covers the lower edge of the palm.
 */
const glove = (side: number) => [
  [-30, -10, 10, 28].map((turn, index) =>
    at(
      index * 6 - 9,
      -36,
      body(k.rect(-5, -24 + Math.abs(index - 1.6) * 3, 10, 28, 5), 'clay', { line: 2.8 }),
      { rotate: turn * 0.6 },
    ),
  ),
  at(side * 15, -22, body(k.rect(-5, -18, 10, 22, 5), 'clay', { line: 2.8 }), { rotate: side * 48 }),
  body(k.rect(-16, -40, 32, 32, 9), 'clay'),
  body(path('M-16 -12L16 -12L27 12C10 20 -10 20 -27 12Z'), doublet, {
    on: stroke(path('M-25 6C-10 14 10 14 25 6'), 'gold', 4, 'base'),
  }),
];
/**
 * The second glove is lower and drawn later, so it lies in front of the first.
 */
const gloves = unit(
  shadow(2, 5, 54, 22),
  at(22, -6, glove(1), { rotate: 26 }),
  at(-18, 2, glove(1), { rotate: -14 }),
);

/**
 * The toe points left. The sole is a rectangle far wider than the boot and is given in `on`, which
 * fits it to the outline. The turned top is wider than the shaft and comes after it, hiding its
 * upper edge; the strap goes around the ankle at y = -34 to -25.
 */
const boot = (paint: k.Paint) => [
  body(
    path(
      'M-20 -86L20 -86C16 -60 16 -40 18 -26C26 -18 22 -4 20 4L-42 4C-46 -10 -30 -18 -18 -26C-16 -44 -16 -62 -20 -86Z',
    ),
    paint,
    {
      on: [
        flat(k.rect(-60, -1, 100, 12), 'timber', 'line'),
        stroke(
          k.curve([
            [-16, -30],
            [0, -24],
            [17, -30],
          ]),
          paint,
          3.4,
          'dark',
        ),
      ],
    },
  ),
  // The top is turned down.
  body(path('M-27 -98C-10 -90 10 -90 27 -98L23 -68C10 -60 -10 -60 -23 -68Z'), 'cream'),
  body(k.rect(-20, -34, 40, 9, 3), 'gold', { line: 2.6 }),
];
/**
 * The boot behind is drawn first and a little darker, which tells the two apart where they
 * overlap. The spur is placed in the scene, not in `boot`, so just one boot has it, and it has to
 * be moved along with that boot.
 */
const leatherBoots = unit(
  shadow(4, 6, 62, 24),
  at(28, -6, boot(k.shade(boots, -0.1))),
  at(-16, 6, boot(boots)),
  at(28, 0, [stroke(k.line([-8, -4], [6, -4]), 'silver', 5), at(12, -4, k.goldStar(9))]),
);

/** Wide hat with a feather that is longer than useful; (0, 0) is the middle of its brim. */
const hat = (r: number, paint: k.Paint = cloakRed) => [
  at(r * 0.5, -r * 0.3, k.feather(r * 1.9, 'milk', 'sky'), { rotate: 58 }),
  body(
    path(
      `M${-r * 0.7} ${-r * 0.06}C${-r * 0.8} ${-r * 0.9} ${-r * 0.2} ${-r * 0.98} ${r * 0.1} ${-r * 0.86}C${r * 0.6} ${-r * 0.94} ${r * 0.84} ${-r * 0.5} ${r * 0.7} ${-r * 0.06}Z`,
    ),
    paint,
  ),
  body(
    path(
      `M${-r * 1.36} ${-r * 0.16}C${-r * 1.2} ${-r * 0.44} ${-r * 0.7} ${-r * 0.1} 0 ${-r * 0.1}C${r * 0.7} ${-r * 0.1} ${r * 1.2} ${-r * 0.44} ${r * 1.36} ${-r * 0.16}C${r * 1.1} ${r * 0.24} ${-r * 1.1} ${r * 0.24} ${-r * 1.36} ${-r * 0.16}Z`,
    ),
    paint,
    {
      on: stroke(
        path(
          `M${-r * 1.24} ${-r * 0.1}C${-r * 0.7} ${r * 0.14} ${r * 0.7} ${r * 0.14} ${r * 1.24} ${-r * 0.1}`,
        ),
        'gold',
        r * 0.07,
        'base',
      ),
    },
  ),
  at(r * 0.5, -r * 0.28, k.cabochon(r * 0.15, r * 0.17, 'teal')),
];

/**
 * Built upwards: foot, post, rounded block, and the hat last, so that it hides the block. The
 * hat's (0, 0) is the middle of the brim, which spreads 1.36 * 44 = 60 to each side, a little more
 * than the shadow.
 */
const featheredHat = unit(
  shadow(2, 6, 58, 22),
  // On a hatter's block.
  k.cylinder(26, 8, 'wood'),
  at(0, -7, k.cylinder(7, 30, 'wood')),
  at(0, -40, body(k.ellipse(0, -8, 26, 18), 'wood')),
  at(0, -44, hat(44)),
);

/**
 * The folds start at x = -16, 0 and 16 and end at twice that plus 6, so at -26, 6 and 38: they
 * widen and drift to the right, as the hem does. Stand and knob come before the cloth. The fur
 * reaches to 30 on both sides while the cloth starts at 26, so it covers the upper edge, and the
 * clasp sits on the fur.
 */
const velvetCloak = k.scaled(
  1.02,
  unit(
    shadow(2, 6, 62, 26),
    tube(
      [
        [0, 2],
        [0, -128],
      ],
      'timber',
      9,
    ),
    [-28, 26].map((x) =>
      tube(
        [
          [0, -14],
          [x, 6],
        ],
        'timber',
        8,
      ),
    ),
    body(k.circle(0, -136, 9), 'gold', { gloss: true }),
    // It blows to one side even when there is no wind.
    body(
      path(
        'M-26 -118C-10 -108 10 -108 26 -118C36 -90 40 -70 56 -46C66 -30 74 -24 70 -8C56 2 44 -6 30 -2C14 4 2 -4 -12 0C-28 4 -40 -2 -48 -10C-42 -40 -32 -80 -26 -118Z',
      ),
      cloakRed,
      {
        on: [
          [-16, 0, 16].map((x) =>
            stroke(
              k.curve([
                [x, -108],
                [x * 1.5, -54],
                [x * 2 + 6, 4],
              ]),
              cloakRed,
              4,
              'dark',
            ),
          ),
          stroke(
            path('M-52 -14C-34 -2 -20 -6 -10 -8C4 -10 14 -2 32 -10C46 -14 56 -6 72 -16'),
            'gold',
            6,
            'base',
          ),
        ],
      },
    ),
    k.furTrim(
      [
        [-30, -118],
        [0, -106],
        [30, -118],
      ],
      17,
      'milk',
    ),
    at(0, -100, k.cabochon(9, 10, 'teal')),
  ),
);

/**
 * The blade ends in a straight cut instead of a point, and does so at y = -20, in front of a stone
 * 46 high, which is why it seems to go into it. Showing the whole blade would need a real tip. The
 * dark rectangle starts at x = 0 and shades the right half, with the ridge drawn along its edge.
 * Guard, grip and jewel follow in that order, each hiding the end of the one before. The scale of
 * 1.2 applies to stone and shadow too.
 */
const silverSword = k.scaled(
  1.2,
  unit(
    shadow(2, 7, 56, 24),
    // As it should be, it is stuck in something.
    k.stone(96, 46, 'slate'),
    at(30, 2, k.grass(22)),
    at(0, -22, [
      body(
        k.poly(
          [
            [-9, 2],
            [9, 2],
            [10, -86],
            [-10, -86],
          ],
          1,
        ),
        'silver',
        {
          gloss: true,
          on: [
            flat(k.rect(0, -90, 12, 100), 'silver', 'dark', 0.8),
            stroke(k.line([0, -86], [0, 0]), 'silver', 3, 'line', 0.6),
          ],
        },
      ),
      body(
        path(
          'M-38 -92C-36 -104 -20 -96 0 -98C20 -96 36 -104 38 -92C30 -82 18 -84 0 -84C-18 -84 -30 -82 -38 -92Z',
        ),
        'gold',
        { gloss: true },
      ),
      tube(
        [
          [0, -100],
          [0, -126],
        ],
        doublet,
        12,
      ),
      [-106, -114, -122].map((y) => stroke(k.line([-7, y + 3], [7, y - 3]), 'gold', 3, 'base')),
      at(0, -138, k.cabochon(12, 13, 'red')),
    ]),
    at(-34, -132, k.sparkle(14, 'milk')),
  ),
);

/**
 * A head around (0, 0) without eyes or hat: those are limbs of their own, so that they can move or
 * change separately, and they must be given in a matching size. Hair comes first and shows only
 * around the skull. The beard runs from 0.7 to 1.06 of `r`, for 40 from 28 to 42.4, so it hangs
 * just over the chin.
 */
const princeHead = (r: number) => [
  body(k.cloud(0, -r * 0.1, r * 1.22, r * 1.04, 12, 0.4), curls),
  k.skull(r, 'tan', 'coral'),
  at(0, r * 0.26, k.nose(r * 0.13, 'tan')),
  // A small beard, of which he is very proud.
  body(
    path(
      `M${-r * 0.26} ${r * 0.7}C${-r * 0.2} ${r * 0.62} ${r * 0.2} ${r * 0.62} ${r * 0.26} ${r * 0.7}L${r * 0.04} ${r * 1.06}L${-r * 0.04} ${r * 1.06}Z`,
    ),
    curls,
    { line: 2.6 },
  ),
  at(0, r * 0.46, k.smile(r * 0.46, true)),
  k.brows(r, curls, -0.2),
];

/**
 * One leg standing at `x`, with stripes from -6 to -2 and from 2 to 6, even on both sides. The
 * boot follows the cloth to cover its lower edge. Both legs use the same boot, pointing left; the
 * one drawn later is in front.
 */
const breeches = (x: number) => [
  body(k.cloud(x, -26, 15, 14, 7, 0.3), doublet, {
    on: [-6, 2].map((dx) => flat(k.rect(x + dx, -50, 4, 50), 'lemon')),
  }),
  at(x, 0, body(path('M-9 -22L9 -22L9 -10C14 -6 12 2 10 3L-16 3C-18 -5 -12 -8 -9 -10Z'), boots, { line: 3 })),
];

/** The prince, with whatever he holds in his left hand, counted from there. */
const princeWith = (held: k.Limb, near: readonly k.Point[], hand: readonly k.Point[]): k.Limbs => ({
  shadow: { art: shadow(6, 4, 62, 20) },
  cloak: {
    on: 'body',
    at: [0, -82],
    art: at(
      0,
      82,
      body(
        path(
          'M-24 -92C0 -98 24 -92 28 -82C36 -56 54 -36 62 -14C48 -4 34 -10 20 -6C0 -2 -24 -4 -36 -12C-40 -40 -32 -70 -24 -92Z',
        ),
        cloakRed,
        {
          on: stroke(path('M-40 -16C-10 -6 30 -6 64 -20'), 'gold', 5, 'base'),
        },
      ),
    ),
  },
  body: {
    art: [
      breeches(13),
      breeches(-13),
      body(
        path(
          'M-22 -84C-10 -90 10 -90 22 -84C26 -64 26 -48 28 -34C12 -26 -12 -26 -28 -34C-26 -48 -26 -64 -22 -84Z',
        ),
        doublet,
        {
          on: [
            flat(path('M-6 -92L6 -92L5 -20L-5 -20Z'), 'cream'),
            [-72, -60, -48].map((y) => flat(k.circle(0, y, 3), 'gold', 'dark')),
          ],
        },
      ),
      tube(
        [
          [-28, -40],
          [0, -34],
          [28, -40],
        ],
        boots,
        7,
        2.4,
      ),
      body(k.rect(-6, -43, 12, 11, 3), 'gold', { line: 2.4 }),
    ],
  },
  held,
  leftArm: {
    on: 'body',
    at: [-24, -76],
    art: [
      k.arm([...near], doublet, 'tan', { width: 15, cuff: 'cream' }),
      body(k.cloud(-3, 1, 13, 12, 7), doublet),
    ],
  },
  rightArm: {
    on: 'body',
    at: [24, -76],
    art: [
      k.arm([...hand], doublet, 'tan', { width: 15, cuff: 'cream' }),
      body(k.cloud(3, 1, 13, 12, 7), doublet),
    ],
  },
  head: { on: 'body', at: [0, -84], art: at(0, -34, princeHead(40)) },
  eyes: { on: 'head', at: [0, -120], art: k.eyes(40, 'timber') },
  hat: { on: 'head', at: [0, -142], art: hat(38) },
});

/**
 * (0, 0) is where the hand holds it. The lowest rose is last and lies over the others, and the
 * paper covers the stems. Whoever holds something needs matching numbers: the left shoulder (-24,
 * -76) plus the last arm point (-28, 6) gives a hand at (-52, -70), and the flowers are held at
 * (-52, -72). Changing the arm means changing that place as well. The casts are needed because
 * each row mixes numbers with a colour name.
 */
const bouquet = [
  [-22, 0, 22].map((turn) => at(0, 0, k.leaf(30, 14), { rotate: turn * 1.8 })),
  [
    [-14, -30, 'pink'],
    [13, -32, 'red'],
    [0, -46, 'red'],
    [-1, -24, 'lemon'],
  ].map(([x, y, paint]) => at(x as number, y as number, k.rose(13, paint as k.ColorName))),
  body(path('M-15 -18C-6 -12 6 -12 15 -18L5 14L-5 14Z'), 'milk', { line: 2.8 }),
  at(0, 2, k.bow(18, 'teal')),
];

/** He waits below the tower, with flowers. */
export const suitor = princeWith(
  { on: 'leftArm', at: [-52, -72], art: at(0, 0, bouquet, { rotate: -16 }) },
  [
    [0, 0],
    [-16, 12],
    [-28, 6],
  ],
  [
    [0, 0],
    [18, 14],
    [8, 26],
  ],
);

/** Ready for whatever guards her. */
export const onFoot = princeWith(
  {
    on: 'leftArm',
    at: [-54, -88],
    art: at(0, 0, at(0, -10, k.sword(112, 'silver', 'gold', 'red')), { rotate: -18 }),
  },
  [
    [0, 0],
    [-18, 4],
    [-30, -10],
  ],
  [
    [0, 0],
    [22, 12],
    [32, 0],
  ],
);

/**
 * The far legs use a darker shade of it, which keeps them apart from the near ones.
 */
const white = k.mix('milk', 'ice', 0.2);
/**
 * Tail, mane and forelock.
 */
const mane = k.mix('sky', 'lilac', 0.4);
/**
 * The leg starts at y = -62, within the belly, and ends 6 above the hoof's point, so the hoof
 * covers its end: for (-38, 2) the leg stops at -4 and the hoof goes from -8 to 4. Far legs are
 * drawn before the belly and near ones after it. A hoof at y = -26 is a raised one.
 */
const horseLeg = (x: number, knee: k.Point, hoof: k.Point, paint: k.Paint) => [
  k.taper([[x, -62], knee, [hoof[0], hoof[1] - 6]], 23, 13, paint),
  body(
    k.poly(
      [
        [hoof[0] - 9, hoof[1] - 10],
        [hoof[0] + 8, hoof[1] - 10],
        [hoof[0] + 11, hoof[1] + 2],
        [hoof[0] - 12, hoof[1] + 2],
      ],
      3,
    ),
    'gold',
    { line: 2.8 },
  ),
];

/** The prince as a rider who sits on (0, 0), seen from the side. */
const rider = [
  body(path('M-14 -54C4 -60 18 -54 24 -44C40 -20 60 -6 84 0C74 16 40 12 16 6Z'), cloakRed, {
    on: stroke(path('M20 0C44 10 66 10 84 0'), 'gold', 5, 'base'),
  }),
  k.taper(
    [
      [0, -4],
      [-16, 14],
      [-10, 38],
    ],
    22,
    15,
    doublet,
  ),
  at(-12, 52, body(path('M-9 -20L9 -20L8 -6C12 -2 10 5 8 6L-18 6C-20 -2 -12 -5 -9 -8Z'), boots, { line: 3 })),
  body(
    path('M-19 -52C-8 -58 8 -58 18 -52C22 -34 22 -18 20 -2C8 6 -10 6 -20 -2C-22 -18 -22 -34 -19 -52Z'),
    doublet,
    {
      on: [
        flat(path('M-12 -60L-2 -60L-4 10L-12 10Z'), 'cream'),
        [-42, -30, -18].map((y) => flat(k.circle(-8, y, 3), 'gold', 'dark')),
      ],
    },
  ),
];

/**
 * Limbs are listed from back to front. The neck is drawn in the figure's coordinates: its joint is
 * (-44, -84), and `at(44, 84)` takes that back, so both must change together. The other limbs are
 * drawn from their joint. Bridle and reins belong to the neck and move with it, not with the
 * rider's hand. The rider sits at (8, -104), just at the top of the saddle cloth, and carries arm
 * and head; hat and eyes follow the head. The horse's eye has an open and a closed drawing under
 * the same joint, so it can blink.
 */
export const mounted: k.Limbs = {
  shadow: { art: shadow(6, 4, 104, 24) },
  tail: {
    on: 'body',
    at: [66, -88],
    art: k.taper(
      [
        [-6, 0],
        [20, -12],
        [40, 8],
        [34, 40],
        [48, 62],
      ],
      25,
      6,
      mane,
    ),
  },
  body: {
    art: [
      horseLeg(-30, [-52, -48], [-58, -26], k.shade(white, -0.12)),
      horseLeg(44, [36, -32], [44, 0], k.shade(white, -0.12)),
      body(
        k.blob([
          [-52, -86],
          [-34, -106],
          [10, -100],
          [48, -106],
          [76, -88],
          [72, -60],
          [44, -48],
          [0, -44],
          [-40, -50],
        ]),
        white,
        { on: flat(k.ellipse(10, -44, 52, 12), 'milk', 'light', 0.8) },
      ),
      horseLeg(-40, [-46, -30], [-38, 2], white),
      horseLeg(58, [68, -30], [62, 2], white),
      body(path('M-18 -106C4 -100 24 -100 40 -104L44 -62C24 -50 0 -50 -20 -58Z'), 'teal', {
        on: [stroke(path('M-24 -66C0 -56 24 -56 48 -68'), 'gold', 5, 'base'), at(30, -80, k.goldStar(8))],
      }),
    ],
  },
  neck: {
    on: 'body',
    at: [-44, -84],
    art: at(44, 84, [
      k.taper(
        [
          [-36, -74],
          [-58, -110],
          [-66, -142],
        ],
        50,
        32,
        white,
      ),
      [
        [-34, -98, 40],
        [-42, -118, 34],
        [-50, -138, 28],
        [-56, -154, 22],
      ].map(([x, y, size]) => body(k.cloud(x!, y!, size! * 0.44, size! * 0.4, 7, 0.5), mane, { line: 3 })),
      [-1, 0].map((ear) =>
        at(-66 + ear * 13, -166, body(k.petal(25, 14, 0.7), white, { line: 3 }), { rotate: ear ? -16 : 8 }),
      ),
      body(
        k.blob([
          [-46, -152],
          [-60, -172],
          [-82, -166],
          [-104, -140],
          [-116, -122],
          [-108, -108],
          [-90, -110],
          [-62, -124],
        ]),
        white,
        {
          on: flat(k.ellipse(-110, -116, 18, 15), 'rose', 'light', 0.8),
        },
      ),
      flat(k.circle(-109, -121, 2.8), 'ink'),
      stroke(
        k.curve([
          [-108, -111],
          [-98, -112],
          [-92, -117],
        ]),
        'ink',
        2.6,
      ),
      body(k.cloud(-66, -168, 13, 10, 6), mane, { line: 2.8 }),
      tube(
        [
          [-92, -111],
          [-84, -134],
          [-76, -158],
        ],
        cloakRed,
        5,
        2.2,
      ),
      stroke(
        k.curve([
          [-86, -122],
          [-60, -108],
          [-34, -118],
        ]),
        cloakRed,
        6,
      ),
      stroke(
        k.curve([
          [-86, -122],
          [-60, -108],
          [-34, -118],
        ]),
        cloakRed,
        3,
        'base',
      ),
    ]),
  },
  horseEye: {
    on: 'neck',
    at: [-80, -145],
    art: {
      open: k.art(
        flat(k.ellipse(0, 0, 6.4, 8.6), 'ink', 'line'),
        flat(k.circle(-2, -3, 2.6), 'milk', 'shine'),
      ),
      closed: stroke(
        k.curve([
          [-7, 0],
          [0, 4],
          [7, 0],
        ]),
        'ink',
        3,
      ),
    },
  },
  rider: { on: 'body', at: [8, -104], art: rider },
  leftArm: {
    on: 'rider',
    at: [-4, -148],
    art: k.arm(
      [
        [0, 0],
        [-20, 14],
        [-34, 16],
      ],
      doublet,
      'tan',
      { width: 14, cuff: 'cream' },
    ),
  },
  head: { on: 'rider', at: [8, -158], art: at(0, -30, princeHead(36)) },
  eyes: { on: 'head', at: [8, -190], art: k.eyes(36, 'timber') },
  hat: { on: 'head', at: [8, -210], art: hat(34) },
};

/** As large as they stand on the board, compared with their limbs. */
export const FOOT_SCALE = 1.1;
/**
 * Smaller than the scale on foot. Both are applied after posing, so the limbs themselves keep
 * unscaled coordinates, and code that draws them directly has to scale them itself.
 */
export const RIDER_SCALE = 1.06;

/**
 * The hero's pictures go from a lost button up to the rider. The suitor is posed without a scale,
 * so he is slightly smaller than the same figure with a sword.
 */
export const sets = [
  k.family('rpprince', [unit(k.posed(suitor))]),
  k.family('rpprincehero', [
    button,
    gloves,
    leatherBoots,
    featheredHat,
    velvetCloak,
    silverSword,
    k.scaled(FOOT_SCALE, unit(k.posed(onFoot))),
    k.scaled(RIDER_SCALE, unit(k.posed(mounted))),
  ]),
];
