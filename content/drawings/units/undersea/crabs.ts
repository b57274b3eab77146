/*
 * Draws a family of crabs from one pincer and one front view. Both multiply their coordinates by
 * the size they are given, and crab hangs a claw on each of its two arms. The baby and the
 * musician are that crab with other options, while the egg, the hermit and the king have bodies of
 * their own and borrow just the pincer. Within a drawing, parts are listed from back to front, so
 * that a shell hides the roots of legs and arms.
 */
import * as k from '../../kit.ts';
import { eye, traced } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Default paint of crab, also named directly by the egg and the hermit; the king wears royal
 * instead.
 */
export const shell = k.mix('red', 'flame', 0.42);
const belly = k.mix('cream', 'honey', 0.3);

/** Pincer with its joint at (0, 0), held up. */
export const claw = (s: number, paint: k.Paint): string =>
  k.art(
    body(
      traced(
        'M0 6C-18 4 -28 -14 -21 -34C-15 -50 -4 -54 6 -50L0 -27L14 -42C26 -34 27 -12 16 0C12 6 6 8 0 6Z',
        s,
      ),
      paint,
      {
        gloss: s > 0.7,
        on: [
          [-14, -12],
          [-16, -26],
        ].map(([x, y]) => flat(k.circle(x! * s, y! * s, 2.4 * s), paint, 'light')),
      },
    ),
  );

/**
 * Claws, stalk and eyes are factors on top of s. The baby's pincers come to 0.78 * 0.62, about
 * 0.48, too small for the gloss that claw gives above 0.7. Stalks end at -46 - 14 * stalk and eyes
 * sit at -52 - 14 * stalk, both times s, so the eyes keep the same distance from the ends at any
 * length.
 */
interface CrabOptions {
  /** How large the pincers are, the left one first. */
  claws?: [number, number];
  /** Length of the eye stalks. */
  stalk?: number;
  /**
   * Factor on an eye size of 10.5 * s. With 1.5 the baby gets 12.3, more than the 11.8 of the
   * bigger musician.
   */
  eyes?: number;
  /**
   * Laid on the shell after the belly patch. Crab does not scale it, so it must arrive already
   * multiplied by s.
   */
  on?: k.Art;
  iris?: k.Paint;
  /**
   * Replaces the default smile instead of joining it, and is drawn as given, so it must bring its
   * own position and size.
   */
  mouth?: k.Art;
}

/** From the front, its feet on (0, 0); at size 1 its shell is 84 wide. */
export const crab = (
  s: number,
  paint: k.Paint = shell,
  {
    claws = [1, 1],
    stalk = 1,
    eyes = 1,
    on,
    iris = 'ink',
    mouth = at(0, -19 * s, k.smile(17 * s, true)),
  }: CrabOptions = {},
): string =>
  k.art(
    k.times(3, (index) =>
      [-1, 1].map((side) =>
        tube(
          [
            [side * 26 * s, (-20 + index * 4) * s],
            [side * (58 - index * 7) * s, (-32 + index * 9) * s],
            [side * (62 - index * 10) * s, (-3 + index * 3) * s],
          ],
          k.shade(paint, -0.08),
          7.6 * s,
          3,
        ),
      ),
    ),
    [-1, 1].map((side, index) => [
      tube(
        [
          [side * 30 * s, -28 * s],
          [side * 52 * s, -38 * s],
          [side * 55 * s, -52 * s],
        ],
        paint,
        10 * s,
      ),
      at(side * 55 * s, -54 * s, at(0, 0, claw(s * claws[index]!, paint), { flip: side > 0 }), {
        rotate: side * 8,
      }),
    ]),
    [-1, 1].map((side) =>
      tube(
        [
          [side * 12 * s, -42 * s],
          [side * 14 * s, (-46 - 14 * stalk) * s],
        ],
        paint,
        7 * s,
        2.8,
      ),
    ),
    body(
      traced(
        'M-42 -26C-42 -46 -20 -53 0 -53C20 -53 42 -46 42 -26C38 -8 18 -2 0 -2C-18 -2 -38 -8 -42 -26Z',
        s,
      ),
      paint,
      {
        on: [flat(traced('M-40 -14C-20 -22 20 -22 40 -14L30 6L-30 6Z', s), belly, 'base', 0.9), on],
      },
    ),
    [-1, 1].map((side) => flat(k.ellipse(side * 27 * s, -26 * s, 6 * s, 4 * s), 'pink', 'base', 0.5)),
    mouth,
    [-1, 1].map((side) => at(side * 14 * s, (-52 - 14 * stalk) * s, eye(10.5 * s * eyes, iris, -side * 0.3))),
  );

/**
 * Rows are x, y and radius on a shell of size 1, close to its top edge at -53. Pass the same s as
 * to crab, or the spots miss their places on the shell.
 */
const spots = (s: number) =>
  [
    [-22, -44, 5],
    [4, -47, 6],
    [25, -42, 4],
  ].map(([x, y, r]) => flat(k.ellipse(x! * s, y! * s, r! * s, r! * 0.7 * s), belly, 'light', 0.9));

/** Who is in it cannot wait. */
const egg = unit(
  shadow(3, 3, 42, 18),
  [-1, 1].map((side) => [
    tube(
      [
        [side * 7, -50],
        [side * 9, -66],
      ],
      shell,
      6,
      2.8,
    ),
    at(side * 9, -70, eye(8, 'ink', -side * 0.3)),
  ]),
  body(
    path('M-29 -24C-29 -46 -14 -60 0 -60C14 -60 29 -46 29 -24C28 -4 14 4 0 4C-14 4 -28 -4 -29 -24Z'),
    k.mix('rose', 'coral', 0.4),
    {
      gloss: true,
      on: [
        [-16, -14],
        [6, -8],
        [18, -28],
        [-4, -32],
      ].map(([x, y]) => flat(k.circle(x!, y!, 5), shell, 'base', 0.75)),
    },
  ),
  at(28, 0, at(0, 0, claw(0.5, shell), { flip: true, rotate: -18 })),
);

/**
 * Made young by proportion alone: the same shell, about 66 wide, with small pincers, short stalks
 * and big eyes.
 */
const baby = unit(
  shadow(4, 3, 52, 19),
  crab(0.78, shell, { claws: [0.62, 0.62], eyes: 1.5, stalk: 0.5, iris: 'umber' }),
);

/**
 * The conch comes first, so that legs and body overlap it. Neither pincer is flipped, as he is
 * turned to one side; the smaller one is listed last and lies in front. The big pincer's joint
 * repeats the last point of its arm, (-60, -38), so move both together.
 */
const hermit = unit(
  shadow(12, 3, 70, 23),
  at(26, 2, k.conch(104, 'lilac', { band: 'violet' }), { rotate: 14 }),
  k.times(3, (index) =>
    tube(
      [
        [-16 + index * 9, -16],
        [-34 + index * 14, -20 + index * 2],
        [-38 + index * 15, 4],
      ],
      shell,
      7,
      2.8,
    ),
  ),
  body(
    k.blob([
      [-46, -36],
      [-26, -50],
      [0, -46],
      [8, -24],
      [-10, -8],
      [-36, -12],
    ]),
    shell,
    { on: flat(k.ellipse(-26, -10, 24, 10), belly) },
  ),
  [
    [-34, -48, -40, -68],
    [-16, -50, -16, -72],
  ].map(([a, b, c, d]) => [
    tube(
      [
        [a!, b!],
        [c!, d!],
      ],
      shell,
      6,
      2.8,
    ),
    at(c!, d! - 6, eye(9.6, 'umber', -0.6)),
  ]),
  stroke(path('M-40 -26Q-32 -20 -24 -26'), 'ink', 3.2),
  tube(
    [
      [-38, -22],
      [-56, -26],
      [-60, -38],
    ],
    shell,
    9,
  ),
  at(-60, -38, claw(0.78, shell)),
  tube(
    [
      [-12, -18],
      [-14, -6],
      [-24, -4],
    ],
    shell,
    8,
  ),
  at(-22, -4, claw(0.5, shell), { rotate: -70 }),
);

/**
 * The origin lies on the handle, which is where the musician's pincers hold it and what it turns
 * about. The head reaches down to -10 and covers the handle's top at -14. The stripes overrun its
 * half-width of 15 so that they meet both edges.
 */
const maraca = (paint: k.Paint) => [
  tube(
    [
      [0, 16],
      [0, -14],
    ],
    'wood',
    7,
  ),
  body(k.ellipse(0, -28, 15, 18), paint, {
    gloss: true,
    on: [
      stroke(path('M-20 -30Q0 -20 20 -30'), 'lemon', 5, 'base'),
      stroke(path('M-20 -20Q0 -10 20 -20'), 'milk', 4, 'base'),
    ],
  }),
];
/** Has rhythm in all ten legs. */
const musician = unit(
  shadow(4, 4, 82, 26),
  [-1, 1].map((side) => at(side * 64, -112, maraca(side < 0 ? 'teal' : 'pink'), { rotate: side * 16 })),
  crab(1.12, shell, { claws: [1.1, 1.1], on: spots(1.12), iris: 'umber' }),
  at(0, -81, k.hats.straw(27, 'straw', 'teal')),
);

/**
 * Paint of the king's shell, limbs and eyelids. He is built from separate limbs instead of by
 * crab, with the same shell outline at 1.55, about 130 wide. His stalks belong to the body and end
 * at (20, -102) on the right, while open and closed eyes both sit at (20, -108): shift one and the
 * others must follow. The staff is listed before the right pincer, which therefore closes over it.
 */
const royal = k.mix('berry', 'red', 0.4);
/** Walks only sideways, so that nobody sees his back. */
export const kingCrab: k.Limbs = {
  shadow: { art: shadow(4, 5, 104, 32) },
  cloak: {
    art: [
      body(path('M-52 -62C-84 -40 -88 -6 -80 10C-40 26 40 26 80 10C88 -6 84 -40 52 -62Z'), 'violet'),
      k.furTrim(
        [
          [-78, 10],
          [-40, 21],
          [0, 24],
          [40, 21],
          [78, 10],
        ],
        15,
        'cream',
      ),
    ],
  },
  legs: {
    art: k.times(3, (index) =>
      [-1, 1].map((side) =>
        tube(
          [
            [side * 34, -28 + index * 5],
            [side * (88 - index * 12), -54 + index * 14],
            [side * (86 - index * 15), -2 + index * 4],
          ],
          royal,
          11,
        ),
      ),
    ),
  },
  leftArm: {
    at: [-44, -46],
    art: [
      tube(
        [
          [0, 0],
          [-30, -12],
          [-36, -34],
        ],
        royal,
        14,
      ),
      at(-36, -34, claw(1.4, royal), { rotate: -8 }),
    ],
  },
  rightArm: {
    at: [44, -46],
    art: [
      at(40, -56, [
        tube(
          [
            [-10, 54],
            [8, -34],
          ],
          'gold',
          7,
        ),
        at(10, -48, [body(k.circle(0, 0, 13), 'teal', { gloss: true }), at(0, -18, k.goldStar(10))]),
      ]),
      tube(
        [
          [0, 0],
          [28, -10],
          [34, -26],
        ],
        royal,
        14,
      ),
      at(34, -26, at(0, 0, claw(1.05, royal), { flip: true }), { rotate: 10 }),
    ],
  },
  body: {
    art: [
      [-1, 1].map((side) =>
        tube(
          [
            [side * 17, -74],
            [side * 20, -102],
          ],
          royal,
          10,
        ),
      ),
      body(
        traced(
          'M-42 -26C-42 -46 -20 -53 0 -53C20 -53 42 -46 42 -26C38 -8 18 -2 0 -2C-18 -2 -38 -8 -42 -26Z',
          1.55,
        ),
        royal,
        {
          on: [
            flat(path('M-62 -22C-30 -34 30 -34 62 -22L46 10L-46 10Z'), belly),
            [
              [-44, -58],
              [-30, -70],
              [32, -70],
              [46, -56],
            ].map(([x, y]) => flat(k.circle(x!, y!, 4.6), 'gold', 'light')),
          ],
        },
      ),
      [-1, 1].map((side) => flat(k.ellipse(side * 42, -40, 9, 6), 'pink', 'base', 0.5)),
      stroke(path('M-18 -28C-10 -18 10 -18 18 -28'), 'ink', 4),
      [-1, 1].map((side) =>
        body(
          path(
            `M0 -36C${side * 10} -46 ${side * 26} -44 ${side * 34} -34C${side * 24} -30 ${side * 8} -28 0 -36Z`,
          ),
          'cream',
          { line: 2.8 },
        ),
      ),
    ],
  },
  eyes: {
    art: {
      open: k.art([-1, 1].map((side) => at(side * 20, -108, eye(14, 'violet', -side * 0.2)))),
      closed: k.art(
        [-1, 1].map((side) => [
          body(k.circle(side * 20, -108, 14), royal, { line: 2.6 }),
          stroke(path(`M${side * 20 - 10} -106Q${side * 20} -98 ${side * 20 + 10} -106`), 'ink', 3),
        ]),
      ),
    },
  },
  crown: {
    at: [0, -78],
    art: [at(0, 6, k.hats.crown(27, 'gold', 'teal')), band(path('M-18 -10Q0 -2 18 -10'), 'gold', 7)],
  },
};

/**
 * The king is exported as loose limbs, so he has to be posed before unit can wrap him like the
 * others.
 */
export const sets = [k.family('seacrab', [egg, baby, hermit, musician, unit(k.posed(kingCrab))])];
