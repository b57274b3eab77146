/*
 * Draws five things a child might collect by the sea and a mermaid on a rock, and lists them as
 * one family, the mermaid last. The glass dome is a function, since the helmet standing alone and
 * the one on the mermaid's head need it in two sizes. Everything else is built once as a constant.
 * The mermaid is a record of limbs that point to each other by key, with the boat tied to
 * 'leftArm' and the helmet to 'head'.
 */
import * as k from '../../kit.ts';
import { anemone, bubbles, pearl } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

const tail = k.mix('teal', 'leaf', 0.2);
const hair = k.mix('lemon', 'honey', 0.4);

/**
 * The rose ellipse reaches down to y 9, lower than the cream body beside it, and counts on being
 * cut off at the body's edge. The snail shell comes last and sits over the body's back.
 */
const shell = unit(
  shadow(4, 3, 44, 18),
  body(path('M-8 -46C10 -56 36 -40 44 -16C48 0 36 8 18 6C2 4 -16 0 -22 -10Z'), 'cream', {
    on: flat(k.ellipse(30, -8, 10, 17), 'rose'),
  }),
  at(-12, -28, k.snailShell(29, 'lilac', 'violet')),
);

/**
 * Cord and beads use the same ellipse, centre (0, -19) and radii 38 and 20, so they must change
 * together. The beads repeat in threes: shell, pearl, coral ball. Shells fall on 0, 3, 6 and 9,
 * alternately even and odd, which gives violet, coral, violet, coral. Keep the count a multiple of
 * 6: with 9 beads, the shells at 6 and 0 would be violet neighbours.
 */
const bracelet = unit(
  shadow(2, 3, 52, 25),
  stroke(k.ellipse(0, -19, 38, 20), 'straw', 5, 'base'),
  k
    .around(12, 0, -19, 38, 20)
    .map(([x, y], index) =>
      at(
        x,
        y,
        index % 3 === 0
          ? at(0, -2, k.scallop(13, index % 2 ? 'coral' : 'violet', false))
          : index % 3 === 1
            ? pearl(8)
            : body(k.circle(0, 0, 7.4), 'coral', { line: 2.6, gloss: true }),
      ),
    ),
  at(0, 6, k.scallop(21, 'pink', false)),
);

/**
 * The numbers inside are sizes before enlarging: the starfish of 36 ends up as 46.8. Shadow and
 * wire grow with it, because the whole unit is scaled and not its parts.
 */
const hairpin = k.scaled(
  1.3,
  unit(
    shadow(4, 3, 44, 17),
    k.tube(
      [
        [34, -6],
        [-24, -18],
        [-30, -28],
        [-22, -34],
        [30, -26],
      ],
      'gold',
      6,
    ),
    at(2, -40, k.starfish(36, 'coral')),
    k.around(5, 2, -38, 19).map(([x, y]) => at(x, y, pearl(4.4))),
  ),
);

/**
 * The stripes run past what they decorate, the cream one to x 60 on a hull that ends at 54, and
 * rely on being trimmed to its outline. That way their ends need not follow the curve.
 */
const toyBoat = unit(
  shadow(2, 4, 54, 20),
  tube(
    [
      [2, -30],
      [2, -96],
    ],
    'wood',
    6,
  ),
  body(path('M8 -92C34 -76 42 -54 42 -38L8 -36Z'), 'milk', {
    on: flat(path('M0 -70L50 -64L50 -52L0 -56Z'), 'coral'),
  }),
  body(path('M-4 -80C-22 -66 -30 -50 -30 -40L-4 -38Z'), 'lemon'),
  at(2, -94, body(path('M0 0L24 -7L0 -14Z'), 'red', { line: 2.8 })),
  body(path('M-52 -36C-20 -26 24 -26 54 -36C50 -10 34 2 0 2C-34 2 -48 -10 -52 -36Z'), 'red', {
    on: [
      flat(path('M-60 -22C-20 -12 24 -12 60 -22L60 -12C24 -2 -20 -2 -60 -12Z'), 'cream'),
      stroke(path('M-52 -33C-20 -23 24 -23 54 -33'), 'red', 4, 'light'),
    ],
  }),
  at(-18, -10, k.goldStar(8)),
);

/**
 * Goes after whatever is inside, because it is the see-through front of the glass. Positions and
 * the highlight's width grow with r, while the two rims keep their widths of 5 and 2.6: at r 44
 * the highlight is 5.72 wide, at r 57 it is 7.41. The thin rim sits at r - 1, so it stays within
 * the thick one.
 */
const overDome = (r: number) => [
  flat(k.circle(0, 0, r), 'ice', 'light', 0.26),
  stroke(k.circle(0, 0, r), 'sea', 5, 'line', 0.75),
  stroke(k.circle(0, 0, r - 1), 'ice', 2.6, 'light'),
  k.highlight(
    [
      [-r * 0.7, -r * 0.1],
      [-r * 0.56, -r * 0.46],
      [-r * 0.3, -r * 0.68],
    ],
    r * 0.13,
    0.9,
  ),
  flat(k.circle(r * 0.52, r * 0.46, r * 0.08), 'milk', 'shine', 0.9),
];
/** A fish lives in it until she needs it. */
const bubbleHelmet = unit(
  shadow(2, 3, 52, 21),
  at(0, -58, [
    flat(k.circle(0, 0, 44), 'water', 'light', 0.55),
    flat(path('M-42 10C-20 2 20 18 42 8C36 34 20 44 0 44C-20 44 -36 34 -42 10Z'), 'water', 'base', 0.8),
    at(0, 14, at(0, 0, k.reefFish(38, 'flame'), { flip: true })),
    overDome(44),
  ]),
  k.cylinder(34, 11, 'pink', { top: 31, lid: false }),
  k.around(7, 0, -4, 32, 18, 90).map(([x, y]) => y > -5 && at(x, y, pearl(5))),
  at(
    36,
    -18,
    tube(
      [
        [0, 0],
        [14, -12],
        [10, -32],
      ],
      'pink',
      7,
      2.6,
    ),
  ),
);

/** Whoever wants to be a mermaid puts on a tail. */
export const mermaid: k.Limbs = {
  shadow: { art: shadow(10, 4, 84, 28) },
  rock: {
    art: [
      at(-54, 4, anemone(46, 'lilac', 'violet')),
      at(6, 8, k.stone(112, 50, k.mix('slate', 'rose', 0.3))),
    ],
  },
  fin: {
    on: 'body',
    at: [62, -34],
    art: at(
      8,
      -6,
      [
        body(
          path('M-6 8C-10 -14 -14 -30 -4 -50C10 -44 16 -30 16 -18C28 -32 44 -34 56 -28C50 -8 34 6 8 10Z'),
          'mint',
          {
            on: [
              [-2, -44],
              [8, -34],
              [46, -24],
              [34, -12],
            ].map(([x, y]) => stroke(k.line([2, 4], [x!, y!]), 'teal', 3, 'base')),
          },
        ),
      ],
      { rotate: 8 },
    ),
  },
  body: {
    art: [
      k.flesh(
        [
          [-4, -52, 46],
          [12, -34, 46],
          [38, -24, 34],
          [60, -30, 22],
          [68, -40, 14],
        ],
        tail,
        { on: at(20, 10, k.scales(tail, 130, 90, 13)) },
      ),
      k.gown([-84, 13], [-46, 22], 'pink', [
        k.times(4, (index) => flat(k.circle(-14 + index * 9, -58 - (index % 2) * 12, 2.6), 'cream')),
      ]),
      band(path('M-21 -48C-8 -41 8 -41 21 -48'), 'gold', 7),
      at(0, -44, k.scallop(9, 'lemon', false)),
    ],
  },
  boat: {
    on: 'leftArm',
    at: [-46, -72],
    art: at(0, 0, [
      tube(
        [
          [2, -8],
          [2, -30],
        ],
        'wood',
        3.4,
        2.2,
      ),
      body(path('M6 -30C18 -22 20 -14 19 -9L6 -9Z'), 'milk', { line: 2.4 }),
      body(path('M-18 -8L22 -8C18 4 10 7 1 7C-8 7 -16 4 -18 -8Z'), 'red', { line: 2.6 }),
    ]),
  },
  leftArm: {
    on: 'body',
    at: [-13, -78],
    art: k.arm(
      [
        [0, 0],
        [-16, 12],
        [-28, 10],
      ],
      'pink',
      'skin',
      { width: 11 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [13, -78],
    art: k.arm(
      [
        [0, 0],
        [18, 8],
        [24, -8],
      ],
      'pink',
      'skin',
      { width: 11 },
    ),
  },
  head: {
    on: 'body',
    at: [0, -84],
    art: at(0, -34, [
      [-1, 1].map((side) => [
        body(
          path(
            `M${side * 30} -6C${side * 48} -22 ${side * 46} 4 ${side * 50} 12C${side * 44} 24 ${side * 34} 14 ${side * 30} -6Z`,
          ),
          hair,
          { line: 3 },
        ),
        at(side * 34, -9, body(k.circle(0, 0, 6), 'pink', { line: 2.4 })),
      ]),
      k.skull(35),
      at(0, 9, k.nose(3.6)),
      at(0, 17, k.smile(14, true)),
      body(
        path(
          'M-36 2C-42 -26 -22 -40 0 -40C24 -40 42 -26 36 2C32 -10 26 -18 14 -24C6 -14 -20 -12 -28 -16C-33 -10 -35 -4 -36 2Z',
        ),
        hair,
        { line: 3 },
      ),
      at(20, -27, [k.starfish(13, 'coral')], { rotate: 14 }),
    ]),
  },
  eyes: { on: 'head', at: [0, -118], art: k.eyes(35, 'teal', { lashes: true, size: 1.08 }) },
  helmet: {
    on: 'head',
    at: [0, -84],
    art: [at(0, -36, overDome(57)), band(path('M-31 10C-14 19 14 19 31 10'), 'pink', 12)],
  },
  air: { at: [50, -176], art: bubbles([0, 0, 6], [13, -12, 4]) },
};

/**
 * The loose helmet keeps just the pearls with y above -5 on a ring centred at -4, the front ones;
 * the rest turn into false, which the list has to tolerate. On the mermaid, the skull's -84 - 34
 * gives the -118 of the eyes, so head, eyes and helmet move together. The helmet follows the eyes
 * in the record because its dome belongs in front of the face.
 */
export const sets = [
  k.family('sealittlegirl', [shell, bracelet, hairpin, toyBoat, bubbleHelmet, unit(k.posed(mermaid))]),
];
