/*
 * Composes kit shapes into two families of drawings, one around a yeti and one around a penguin.
 * Builders that take a size, such as boot, clubOf and mask, draw around (0, 0), so the same art
 * serves for a loose item and for part of a figure. The two figures are maps of limbs, where on
 * names the limb that a part hangs from and at places it. The exported sets gather the items and
 * end both families with the posed figure. Constants are evaluated as the module loads, so a
 * builder must stand above the first constant that calls it.
 */
import * as k from '../../kit.ts';
import { lacquer, mustard, pair, pineWood, roseIce, snowed, wool } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// A yeti with cold feet: everything that he has is knitted.

const coat = k.mix('cream', 'rose', 0.35);
/**
 * Colours the face alone. The rest of the yeti is painted in coat, which also trims the mittens
 * and boots, so changing coat alters the loose items too.
 */
const skin = k.mix('coral', 'rose', 0.4);
const felt = k.mix('violet', 'berry', 0.45);

const tuft = unit(
  shadow(2, 4, 42, 16),
  at(0, -26, k.fur(33, 27, coat)),
  k.band(path('M-14 -8Q0 0 14 -8'), lacquer, 10),
  at(0, -10, k.bow(34, lacquer)),
);

/**
 * Later art covers earlier art: the post stands in front of the drift, the branch crosses the
 * post, and the snow comes last to lie on top of the branch.
 */
const icicle = unit(
  shadow(2, 4, 50, 18),
  k.drift(92, 18),
  tube(path('M-38 0Q-42 -50 -34 -86'), pineWood, 10),
  tube(path('M-40 -76Q0 -90 44 -80'), pineWood, 10),
  at(-14, -74, k.icicle(38, 17, roseIce)),
  at(10, -76, k.icicle(58, 23, roseIce)),
  at(33, -74, k.icicle(32, 15, roseIce)),
  at(4, -88, snowed(84, 15)),
);

/**
 * The toes are rows of x, y and radius, shrinking from 9 to 5 along the foot. Their height is 0.66
 * of their width, so the first is 9 by 5.94, which lays them flat like the print itself. The
 * non-null marks rely on all rows having three numbers.
 */
const footprint = unit(
  shadow(0, 2, 66, 30, 0.3),
  body(k.ellipse(0, 0, 66, 32), k.snow, { depth: 4 }),
  flat(path('M-34 6C-40 -12 -10 -16 10 -12C36 -8 40 10 20 16C0 20 -28 20 -34 6Z'), 'sea', 'base', 0.75),
  [
    [-40, -10, 9],
    [-24, -19, 8],
    [-4, -23, 7],
    [15, -22, 6],
    [31, -17, 5],
  ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.66), 'sea', 'base', 0.75)),
  at(4, 2, [tube(k.line([0, 4], [0, -44]), pineWood, 6), body(path('M2 -44L44 -36L2 -22Z'), lacquer)]),
);

/**
 * Drawn with the cuff at the origin and the fingers pointing up, so the yeti's hands turn it by
 * 190 and 176 degrees to make it hang. The size is a plain factor, not a height: 0.86 for the
 * loose mitten and 0.42 for a hand. The mustard stripe runs from -80 to 120, past both sides of
 * the outline, and counts on being cut off there.
 */
const huge = (size: number) =>
  at(
    0,
    0,
    [
      body(
        path(
          'M-36 -4C-44 -40 -46 -84 -32 -106C-14 -126 20 -122 28 -98C34 -80 30 -60 34 -50C48 -68 70 -68 70 -52C68 -32 50 -10 36 -4Z',
        ),
        felt,
        {
          on: [
            at(0, -2, k.knit(felt, 150, 130, 13)),
            flat(k.rect(-80, -62, 200, 16), mustard),
            at(-4, -86, flat(k.star(0, 0, 13, 6, 0.5), 'cream')),
          ],
        },
      ),
      k.furTrim(
        [
          [-38, -2],
          [0, 6],
          [38, -2],
        ],
        26,
        coat,
      ),
    ],
    { scale: size },
  );
const mitten = unit(shadow(2, 4, 62, 24), at(-8, -8, huge(0.86), { rotate: 6 }));

/**
 * Takes the wanted height, unlike huge, and divides it by the 104 units in which the boot is
 * drawn: boot(48) scales by about 0.46. If the paths are made taller or shorter, 104 has to change
 * with them. The sole is drawn after the upper to cover its lower edge, and sticks out 6 units at
 * both ends.
 */
const boot = (height: number) =>
  at(
    0,
    0,
    [
      body(path('M-34 -92L28 -92L28 -44C58 -44 74 -28 70 0L-36 0C-42 -30 -32 -60 -34 -92Z'), mustard, {
        on: [
          at(-4, -44, [flat(k.star(0, 0, 15, 6, 0.5), lacquer), flat(k.circle(0, 0, 5), 'cream')]),
          stroke(path('M20 -40Q36 -36 44 -22'), mustard, 4, 'dark'),
        ],
      }),
      body(k.rect(-42, -5, 118, 14, 5), 'timber', { line: 3 }),
      k.furTrim(
        [
          [-38, -94],
          [-4, -88],
          [30, -94],
        ],
        25,
        coat,
      ),
    ],
    { scale: height / 104 },
  );
/**
 * The smaller boot stands 14 units higher and is drawn first, so the larger one overlaps it and
 * appears nearer.
 */
const boots = unit(shadow(4, 4, 72, 26), at(-30, -10, boot(92)), at(12, 4, boot(102)));

/** Ice that has grown on a branch; the grip's end is at (0, 0). */
const clubOf = (h: number) => [
  tube(k.line([0, 0], [0, -h * 0.6]), pineWood, h * 0.09),
  body(
    path(
      `M${-h * 0.1} ${-h * 0.4}L${-h * 0.24} ${-h * 0.72}L${-h * 0.18} ${-h * 0.98}L${h * 0.02} ${-h * 1.08}L${h * 0.22} ${-h * 0.96}L${h * 0.26} ${-h * 0.68}L${h * 0.1} ${-h * 0.4}Z`,
    ),
    roseIce,
    {
      gloss: true,
      on: [
        flat(
          path(`M0 ${-h * 1.1}L${h * 0.04} ${-h * 0.4}L${h * 0.3} ${-h * 0.4}L${h * 0.3} ${-h * 1.1}Z`),
          roseIce,
          'dark',
          0.5,
        ),
        stroke(
          k.line([-h * 0.24, -h * 0.72], [h * 0.04, -h * 0.66], [h * 0.26, -h * 0.7]),
          roseIce,
          3,
          'light',
        ),
      ],
    },
  ),
  [-0.08, -0.18, -0.28].map((part) =>
    k.band(k.line([-h * 0.055, h * part], [h * 0.055, h * (part - 0.03)]), lacquer, h * 0.05),
  ),
];
/**
 * Nearly all measures in clubOf are shares of its height. At 138 the stick ends at -82.8 while the
 * ice already begins at -55.2, so the wood vanishes inside the ice and leaves no gap. The peak is
 * at about -149, because the ice rises to 1.08 of the height.
 */
const club = unit(shadow(2, 4, 60, 22), k.drift(104, 24), at(-12, -8, clubOf(138), { rotate: 14 }));

/**
 * Painted from back to front: rock, snow cap, dark opening, then icicles, fire and washing line.
 * The opening's fill is a rectangle larger than the mouth, so the clip path alone decides its
 * shape. The line sinks and rises with its ends: it passes x = -24 at about -27.6 and x = 20 at
 * about -30.2, which is why the two hanging pieces sit at -28 and -30. Move them along with the
 * line.
 */
const cave = unit(
  shadow(2, 6, 84, 40),
  k.glow(0, -40, 92, 'flame', 0.35),
  body(
    path(
      'M-84 12C-92 -44 -66 -100 -34 -112C-14 -134 32 -130 46 -106C80 -94 92 -40 84 12C40 32 -40 32 -84 12Z',
    ),
    k.mix('stone', 'clay', 0.35),
    { depth: 13 },
  ),
  body(
    path(
      'M-78 -54C-74 -98 -44 -112 -30 -116C-10 -138 36 -132 50 -108C74 -96 82 -70 80 -52C66 -66 56 -56 46 -74C30 -60 14 -84 0 -74C-16 -60 -28 -84 -42 -70C-54 -56 -66 -72 -78 -54Z',
    ),
    k.snow,
  ),
  k.clip(path('M-42 20C-50 -30 -30 -62 0 -64C30 -62 50 -30 42 20C16 28 -16 28 -42 20Z'), [
    flat(k.rect(-60, -80, 120, 120), 'ink', 'line'),
    k.glow(0, 10, 56, 'flame', 1),
  ]),
  k.icicles([-34, -48], [34, -48], 5, 22, roseIce),
  at(0, 16, k.campfire(30)),
  tube(k.line([-52, -26], [50, -32]), 'straw', 4, 2),
  at(-24, -28, body(path('M-8 0L6 0L6 16L18 24L12 32L-8 24Z'), wool, { line: 2.6 })),
  at(20, -30, body(path('M-8 0L6 0L6 16L18 24L12 32L-8 24Z'), mustard, { line: 2.6 })),
);

/** Never leaves the cave without his scarf. */
export const yeti: k.Limbs = {
  shadow: { art: shadow(6, 4, 88, 32) },
  club: { on: 'rightArm', at: [86, -52], art: at(-2, 26, clubOf(132), { rotate: 16 }) },
  body: {
    art: [
      pair((side) => at(side * 30, 2, boot(48), { flip: side < 0 })),
      at(0, -88, k.fur(68, 68, coat, flat(k.ellipse(0, 26, 34, 36), coat, 'light', 0.8))),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-52, -118],
    art: [
      at(-16, 30, k.fur(24, 42, coat), { rotate: 26 }),
      at(-34, 66, at(0, 0, huge(0.42), { rotate: 190, flip: true })),
    ],
  },
  rightArm: {
    on: 'body',
    at: [52, -118],
    art: [
      at(16, 28, k.fur(24, 42, coat), { rotate: -26 }),
      at(33, 62, at(0, 0, huge(0.42), { rotate: 176 })),
    ],
  },
  head: {
    on: 'body',
    at: [0, -128],
    art: [
      pair((side) => at(side * 36, -58, k.dragonHorn(34, 'tan', 0.5), { flip: side < 0, rotate: side * 30 })),
      at(0, -28, k.fur(54, 48, k.shade(coat, 0.16))),
    ],
  },
  eyes: { on: 'head', at: [0, -156], art: { ...k.furryFace(45, skin, { iris: 'sea', fur: coat }) } },
  scarf: {
    on: 'body',
    at: [0, -114],
    art: [
      body(path('M-54 -12C-26 10 26 10 54 -12L52 14C26 34 -26 34 -52 14Z'), wool, {
        on: [
          at(0, 34, k.knit(wool, 130, 56, 11)),
          [-36, 0, 36].map((x) => flat(k.rect(x - 6, -20, 12, 60), 'cream')),
        ],
      }),
      body(path('M16 20L46 12L54 70L26 76Z'), wool, {
        on: [at(36, 76, k.knit(wool, 70, 70, 11)), flat(k.rect(0, 42, 80, 11), 'cream')],
      }),
    ],
  },
};

// She hatched out of a stone.

const ruby = k.mix('red', 'berry', 0.35);
/**
 * Four strokes meet at (0, 0.34r) and fan out to suggest cut stone, with one lighter triangle as a
 * lit face. The radius has to follow the egg: 30 goes with an egg of 74 and 36 with one of 92,
 * about 0.4 in both cases.
 */
const facets = (r: number) => [
  flat(
    k.poly([
      [-r, 0],
      [0, -r * 1.4],
      [r * 0.2, 0],
    ]),
    ruby,
    'light',
    0.5,
  ),
  stroke(k.line([-r * 1.2, -r * 0.1], [0, r * 0.34], [r * 1.2, -r * 0.1]), ruby, 3, 'light'),
  stroke(k.line([0, r * 0.34], [0, r * 1.4]), ruby, 3, 'light'),
  stroke(k.line([0, r * 0.34], [-r * 0.5, -r * 1.3]), ruby, 3, 'light'),
  stroke(k.line([0, r * 0.34], [r * 0.5, -r * 1.3]), ruby, 3, 'light'),
];
const nestOf = [
  body(k.ellipse(0, 2, 48, 20), k.snow, { depth: 3 }),
  pair((side) => at(side * 36, 4, body(k.petal(30, 13, 0.7), 'gold', { line: 2.6 }), { rotate: side * 64 })),
];
const egg = unit(
  shadow(2, 4, 50, 20),
  nestOf,
  k.glow(0, -36, 56, 'red', 0.45),
  at(0, 2, k.dragonEgg(74, ruby, { on: facets(30) })),
);

/**
 * Beak and cheeks without eyes, because the posed penguin keeps her eyes in a limb of their own.
 * The still drawings add penguinEyes(r).open themselves, with the same r so that the features line
 * up.
 */
const penguinFace = (r: number) => [
  body(path(`M${-r * 0.24} ${r * 0.12}L${r * 0.24} ${r * 0.12}L0 ${r * 0.5}Z`), 'gold', { line: 2.6 }),
  pair((side) => k.glow(side * r * 0.56, r * 0.24, r * 0.24, 'coral', 0.8)),
];
/**
 * Gives both states of the eyes around the centre of the face. In the figure that centre is the
 * head's -112 plus the offset of -32 inside its art, hence -144 for the eyes. The yeti follows the
 * same sum, -128 and -28 giving -156. Whoever moves a head must move its eyes as well.
 */
const penguinEyes = (r: number) => ({
  open: k.art(
    pair((side) => [
      flat(k.ellipse(side * r * 0.36, -r * 0.06, r * 0.15, r * 0.2), 'ink', 'line'),
      flat(k.circle(side * r * 0.31, -r * 0.14, r * 0.06), 'milk', 'shine'),
    ]),
  ),
  closed: k.art(
    pair((side) =>
      stroke(
        path(`M${side * r * 0.52} ${-r * 0.04}Q${side * r * 0.36} ${r * 0.1} ${side * r * 0.2} ${-r * 0.04}`),
        'ink',
        r * 0.09,
      ),
    ),
  ),
});
/**
 * Two lobes with a notch at -0.3r between them. The lower edge reaches 0.65r, below the beak's tip
 * at 0.5r: with r = 38 that is 24.7 against 19, so the beak stays on the cream.
 */
const mask = (r: number) =>
  flat(
    path(
      `M0 ${-r * 0.3}C${r * 0.3} ${-r * 0.8} ${r * 0.9} ${-r * 0.5} ${r * 0.74} ${r * 0.2}C${r * 0.6} ${r * 0.8} ${-r * 0.6} ${r * 0.8} ${-r * 0.74} ${r * 0.2}C${-r * 0.9} ${-r * 0.5} ${-r * 0.3} ${-r * 0.8} 0 ${-r * 0.3}Z`,
    ),
    'cream',
  );

const hatching = unit(
  shadow(2, 4, 56, 22),
  nestOf,
  at(
    0,
    2,
    k.dragonEgg(92, ruby, {
      on: facets(36),
      hatching: at(0, -10, [
        body(k.circle(0, 0, 29), ruby, { on: mask(29) }),
        penguinFace(29),
        penguinEyes(29).open,
      ]),
    }),
  ),
);

/**
 * The body's top is at -82 and the head's lower edge at -54, so the two overlap by 28 units. The
 * scarf is drawn last, around -56, to hide that joint.
 */
const chick = unit(
  shadow(2, 4, 58, 22),
  pair((side) => body(k.ellipse(side * 16, 2, 15, 8), 'gold', { line: 3 })),
  pair((side) => at(side * 34, -48, body(k.petal(38, 18, 0.3), ruby), { rotate: side * 128 })),
  body(k.ellipse(0, -40, 40, 42), ruby, { on: flat(k.ellipse(0, -30, 27, 34), 'cream') }),
  at(0, -92, [
    body(k.circle(0, 0, 38), ruby, { on: mask(38) }),
    penguinFace(38),
    penguinEyes(38).open,
    [-16, 0, 16].map((turn) => at(0, -34, body(k.petal(20, 8, 0.6), ruby, { line: 2.4 }), { rotate: turn })),
  ]),
  at(0, -56, [tube(path('M-28 -4Q0 12 28 -4'), 'sea', 12), tube(path('M16 2Q26 16 22 30'), 'sea', 11)]),
);

/** Wears what she hatched from. */
export const penguin: k.Limbs = {
  shadow: { art: [k.glow(0, -90, 110, 'red', 0.35), shadow(4, 4, 70, 28)] },
  mantle: {
    on: 'body',
    at: [0, -104],
    art: body(path('M-40 -4C-62 36 -76 80 -80 104C-40 118 40 118 80 104C76 80 62 36 40 -4Z'), 'sea', {
      on: stroke(path('M-90 96Q0 120 90 96'), 'gold', 9, 'base'),
    }),
  },
  body: {
    art: [
      pair((side) => body(k.ellipse(side * 22, 4, 20, 10), 'gold', { line: 3 })),
      body(path('M0 -120C46 -120 60 -70 54 -30C48 6 -48 6 -54 -30C-60 -70 -46 -120 0 -120Z'), ruby, {
        on: flat(k.ellipse(0, -42, 37, 56), 'cream'),
      }),
      at(0, -54, k.gem(17, 'red')),
    ],
  },
  leftArm: { on: 'body', at: [-46, -96], art: at(0, 0, body(k.petal(62, 24, 0.3), ruby), { rotate: 204 }) },
  rightArm: { on: 'body', at: [46, -96], art: at(0, 0, body(k.petal(62, 24, 0.3), ruby), { rotate: 128 }) },
  head: {
    on: 'body',
    at: [0, -112],
    art: at(0, -32, [body(k.ellipse(0, 0, 48, 44), ruby, { on: mask(46) }), penguinFace(44)]),
  },
  eyes: { on: 'head', at: [0, -144], art: penguinEyes(44) },
  collar: {
    on: 'body',
    at: [0, -108],
    art: k.furTrim(
      [
        [-44, 0],
        [-16, 12],
        [16, 12],
        [44, 0],
      ],
      20,
      'cream',
    ),
  },
  crown: { on: 'head', at: [0, -184], art: at(0, 20, k.hats.crown(32, 'gold', 'red')) },
};

/**
 * Items have no names here; just the family name and the place in the array tell them apart, so
 * take care when inserting or reordering. The factors on boots and club adjust their size without
 * touching the builders that the yeti shares.
 */
export const sets = [
  k.family('xmyeti', [
    tuft,
    icicle,
    footprint,
    mitten,
    k.scaled(0.94, boots),
    k.scaled(1.14, club),
    cave,
    unit(k.posed(yeti)),
  ]),
  k.family('xmpenguin', [egg, hatching, chick, unit(k.posed(penguin))]),
];
