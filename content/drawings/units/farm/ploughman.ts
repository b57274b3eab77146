/*
 * Draws five pieces of field gear and earth, then a troll dressed for the work, as one family of
 * six units. The plough is a function because it serves twice: at 96 in a unit of its own, and at
 * 62, flipped, by the troll's hand. There it hangs at (70, -46) and is moved by (-12, 50), which
 * puts its share at (58, 4), on the ground, before any pose. The troll's own limbs are reused as
 * they are, with trousers, scarf and hat laid on body and head.
 */
import * as k from '../../kit.ts';
import { troll } from '../heroes/troll.ts';
import { pitchfork, strawHat } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Grass and flower come before the clod so that it hides where they start. The turf is a shape
 * wider and higher than the clod, drawn as a mark on it: just its wavy lower edge is meant to be
 * seen, while the upper one follows the clod's outline. The pink tube is last and begins inside
 * the outline, at (22, -6), so it seems to come out of the earth; its eye belongs to the end at
 * (48, -24).
 */
const clod = unit(
  shadow(0, 4, 42, 18),
  at(-2, -30, k.grass(30, 'leaf')),
  at(16, -26, k.flower(26, k.blossom(9, 'milk'))),
  body(
    path('M-38 -4C-42 -20 -28 -36 -10 -34C6 -40 30 -32 36 -14C42 2 26 10 0 10C-20 12 -36 8 -38 -4Z'),
    'earth',
    {
      on: [
        flat(path('M-44 -16C-20 -24 16 -26 44 -12L40 -44L-40 -44Z'), 'leaf'),
        [
          [-20, -4, 5],
          [16, -6, 4],
          [2, 4, 5],
        ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.7), 'earth', 'dark')),
      ],
    },
  ),
  // Somebody lives in it.
  tube(
    [
      [22, -6],
      [34, -12],
      [40, -24],
      [48, -24],
    ],
    'rose',
    8,
    2.6,
  ),
  flat(k.circle(47, -26, 1.8), 'ink', 'line'),
);

/** Its blade is in the ground at (0, 0), the grip above. */
const stuckSpade = (length: number) => [
  tube(k.line([0, -20], [0, -length]), 'wood', 8),
  tube(
    path(
      `M-13 ${-length - 14}L-13 ${-length - 4}C-10 ${-length + 6} 10 ${-length + 6} 13 ${-length - 4}L13 ${-length - 14}`,
    ),
    'wood',
    6,
    2.8,
  ),
  tube(k.line([-15, -length - 15], [15, -length - 15]), 'red', 8, 2.8),
  body(path('M-21 -42C-10 -46 10 -46 21 -42L19 0C10 10 -10 10 -19 0Z'), 'silver', { gloss: true }),
  body(k.rect(-6, -52, 12, 18, 4), 'iron', { line: 2.6 }),
];
/**
 * The mound follows the spade and covers the tip of the blade. In the other order the spade would
 * stand in front of the earth instead of in it.
 */
const spade = unit(
  shadow(0, 4, 48, 22),
  at(4, 2, stuckSpade(82), { rotate: 10 }),
  at(0, 10, k.mound(76, 24)),
  at(-34, 12, k.grass(16)),
);

/**
 * Shared by the heap, the stalks on it and the loose ones at its edge; the stalks on the heap
 * stand out by shade alone.
 */
const hayPaint = k.mix('straw', 'honey', 0.5);
/**
 * The fork is drawn first, with its handle's end at (22, 4) inside the heap. Leaning by 22
 * degrees, its 128 still reach about 115 high, well over the heap's top at about 70, so the tines
 * stay in view. Scaling the whole unit takes the shadow along.
 */
const hay = k.scaled(
  0.9,
  unit(
    shadow(0, 4, 62, 26),
    at(22, 4, pitchfork(128), { rotate: 22 }),
    body(
      path(
        'M-58 4C-64 -14 -50 -22 -46 -38C-38 -62 -20 -72 -4 -70C16 -70 30 -56 36 -36C40 -20 54 -14 50 2C34 14 -42 16 -58 4Z',
      ),
      hayPaint,
      {
        on: k.times(16, (index) => {
          // Scatters the stalks without chance, so the drawing is the same on each load. The
          // remainders keep x from -54 to 41 and y from -62 to 3. Index 3 gives 111 % 96 = 15 and
          // 87 % 66 = 21, hence (-39, -41). As 37 shares no factor with 96, no two of the sixteen
          // start at the same x.
          const [x, y] = [-54 + ((index * 37) % 96), -62 + ((index * 29) % 66)];
          // Odd stalks fall to the right by 15, even ones to the left by 13, and both drop by 9.
          // Those whose index divides by 3 are light: number 3 runs from (-39, -41) to (-24, -32)
          // in the light shade.
          return stroke(
            k.line([x, y], [x + (index % 2 ? 15 : -13), y + 9]),
            hayPaint,
            3.4,
            index % 3 ? 'dark' : 'light',
          );
        }),
      },
    ),
    [
      [-56, 6, -60],
      [48, 4, 62],
      [-12, -68, -30],
    ].map(([x, y, turn]) => at(x!, y!, tube(k.line([0, 0], [0, -14]), hayPaint, 4, 2.4), { rotate: turn! })),
  ),
);

/** Carved beam with two bows, for two broad necks. */
const yoke = unit(
  shadow(0, 4, 72, 24),
  [-1, 1].map((side) => [
    tube(k.line([side * 66, -60], [side * 76, 4]), 'timber', 9),
    tube(
      path(`M${side * 36 - 21} -70C${side * 36 - 25} 0 ${side * 36 + 25} 0 ${side * 36 + 21} -70`),
      'straw',
      9,
      3,
    ),
  ]),
  body(
    path(
      'M-82 -70C-70 -100 -50 -104 -36 -92C-22 -82 -16 -104 0 -104C16 -104 22 -82 36 -92C50 -104 70 -100 82 -70C70 -60 50 -78 36 -68C20 -58 12 -72 0 -72C-12 -72 -20 -58 -36 -68C-50 -78 -70 -60 -82 -70Z',
    ),
    'wood',
    { on: [stroke(path('M-70 -80C-56 -92 -46 -88 -36 -82M70 -80C56 -92 46 -88 36 -82'), 'wood', 3, 'dark')] },
  ),
  [-1, 1].map((side) => body(k.circle(side * 36, -81, 7), 'gold', { line: 2.6 })),
  // The bell tells where they are.
  at(0, -70, [
    tube(k.line([0, 0], [0, 12]), 'red', 7, 2.6),
    body(path('M-8 10C-10 10 10 10 8 10C12 20 12 28 18 36C8 42 -8 42 -18 36C-12 28 -12 20 -8 10Z'), 'gold', {
      gloss: true,
    }),
    body(k.circle(0, 41, 5), 'umber', { line: 2.4 }),
  ]),
);

/** Drawn to the left; the share cuts into the ground at (0, 0). */
const plough = (size: number, frame: k.Paint = 'red') =>
  at(
    0,
    0,
    [
      tube(
        [
          [0, -30],
          [44, -50],
          [78, -96],
          [96, -100],
        ],
        'wood',
        9,
      ),
      tube(
        [
          [10, -34],
          [-40, -44],
          [-88, -34],
        ],
        frame,
        12,
      ),
      tube(k.line([-62, -42], [-62, -18]), 'iron', 7),
      at(-62, -16, k.wheel(21, 'timber', 6)),
      // Knife, mouldboard and share.
      body(path('M-26 -46L-14 -44L-22 2L-30 -6Z'), 'silver', { line: 2.8 }),
      body(path('M-20 4C-8 -30 14 -40 44 -36C40 -18 30 2 14 8Z'), 'silver', {
        gloss: true,
        on: flat(path('M-20 6C0 -6 20 -4 40 -16L40 20L-20 20Z'), 'iron', 'base', 0.6),
      }),
      tube(
        [
          [22, -26],
          [58, -52],
          [90, -84],
          [108, -84],
        ],
        'wood',
        9,
      ),
    ],
    { scale: size / 100 },
  );
/**
 * The first mound is listed after the plough and lies over the foot of the share, so the iron
 * seems to be in the ground. The second is to the right, behind a plough that is drawn to the
 * left, where the turned earth belongs.
 */
const ploughUnit = unit(
  shadow(0, 4, 74, 28),
  at(-8, 4, plough(96)),
  at(20, 12, k.mound(62, 20)),
  at(54, 10, k.mound(40, 14)),
);

/** No ox is as strong, or eats so much. */
export const ploughman: k.Limbs = {
  shadow: troll.shadow!,
  leftArm: troll.leftArm!,
  body: troll.body!,
  trousers: {
    on: 'body',
    at: [0, -40],
    art: [
      tube(k.line([-30, -4], [22, -56]), 'red', 10, 2.8),
      body(path('M-60 -8C-20 8 20 8 60 -8L56 24C40 32 18 30 6 26L0 16L-6 26C-18 30 -40 32 -56 24Z'), 'sea', {
        on: [stroke(path('M-62 0C-20 16 20 16 62 0'), 'sea', 3, 'dark')],
      }),
      at(
        28,
        12,
        body(k.rect(-9, -8, 18, 16, 3), 'honey', {
          line: 2.6,
          on: stroke(k.line([-9, 0], [9, 0]), 'honey', 3, 'dark'),
        }),
        { rotate: -8 },
      ),
      body(k.circle(-29, 1, 5), 'gold', { line: 2.4 }),
    ],
  },
  head: troll.head!,
  eyes: troll.eyes!,
  brows: troll.brows!,
  hat: {
    on: 'head',
    at: [0, -160],
    art: strawHat(132, 'red', [
      at(-30, -18, k.flower(26, k.blossom(11, 'lemon')), { rotate: -16 }),
      at(34, 4, [
        k.flat(
          k.poly(
            [
              [-8, -2],
              [6, -4],
              [2, 6],
            ],
            1,
          ),
          'moss',
          'dark',
        ),
      ]),
    ]),
  },
  scarf: {
    on: 'body',
    at: [0, -88],
    art: [
      body(path('M-38 0C-20 18 20 18 38 0C42 8 36 16 26 20L0 40L-26 20C-36 16 -42 8 -38 0Z'), 'red', {
        on: [
          [-18, 14],
          [0, 20],
          [18, 14],
          [0, 32],
        ].map(([x, y]) => flat(k.circle(x!, y!, 3), 'cream')),
      }),
    ],
  },
  plough: { on: 'rightArm', at: [70, -46], art: at(-12, 50, plough(62), { flip: true }) },
  rightArm: troll.rightArm!,
};

/**
 * The five things come first and the posed figure last, the same order as in the families of the
 * knight and the bear.
 */
export const sets = [k.family('fmtroll', [clod, spade, hay, yoke, ploughUnit, unit(k.posed(ploughman))])];
