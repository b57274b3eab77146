/*
 * Draws milk, yogurt and the cooked dishes of the farm, and hands them out under their codes
 * through `dishes`. Most are built once, when the module loads. The carrot shake and the cheese
 * soup need pictures of carrot and cheese that the caller brings along as `raw`, so they are made
 * anew with each call, as is the ice cream. The rows of numbers are read with `!`, which checks
 * nothing: a row that is too short would put a broken number into the drawing. Within a dish the
 * order is the depth, from what lies behind to what lies in front.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, stroke, tube } = k;

/** Round bowl on the ground at (0, 0); what lies in it counts from the middle of its rim. */
const bowl = (r: number, paint: k.Paint, filling: k.Art, stripe: k.Paint = 'cream') => {
  // Height of the rim above the ground, in step with the radius: 29.5 for the salad's 36 and 34.4
  // for the soup's 42. The filling is moved up by it, so its (0, 0) is the middle of the opening.
  const h = r * 0.82;
  // The filling lies between two walls: the shaded ellipse is the inside of the bowl, the last
  // body its front. The front's upper edge sags by three quarters of 0.46 r, which is 12.4 for a
  // radius of 36, while the opening reaches down 0.4 r, or 14.4. The front thus overlaps the
  // opening and leaves no gap. Whatever hangs below that edge is hidden, and what stands higher
  // shows above the rim.
  return k.art(
    body(k.ellipse(0, -3, r * 0.46, r * 0.2), paint, { line: 3 }),
    body(k.ellipse(0, -h, r, r * 0.4), k.shade(paint, -0.2), { line: 3 }),
    at(0, -h, filling),
    body(
      path(
        `M${-r} ${-h}C${-r * 0.94} ${-h * 0.1} ${-r * 0.5} 0 0 0C${r * 0.5} 0 ${r * 0.94} ${-h * 0.1} ${r} ${-h}C${r * 0.7} ${-h + r * 0.46} ${-r * 0.7} ${-h + r * 0.46} ${-r} ${-h}Z`,
      ),
      paint,
      {
        gloss: true,
        on: stroke(
          path(`M${-r} ${-h * 0.62}C${-r * 0.5} 0 ${r * 0.5} 0 ${r} ${-h * 0.62}`),
          stripe,
          5,
          'base',
        ),
      },
    ),
  );
};

/**
 * The lower end is at (0, 0) and the turn swings the upper one. It has to be drawn before its bowl
 * or cup, which then hides the lower end. In the yogurt, 78 long and turned by 24, it ends at
 * about (32, -71), well above the cup's edge at -44.
 */
const spoon = (length: number, turn: number, metal: k.Paint = 'silver') =>
  at(0, 0, [tube(k.line([0, 0], [0, -length]), metal, 6, 2.6)], { rotate: turn });

/** Milk stands up to its neck; a cow looks from the label. */
const milk = k.art(
  body(
    path('M-10 -62C-10 -50 -22 -46 -22 -32L-22 -6C-22 4 22 4 22 -6L22 -32C22 -46 10 -50 10 -62Z'),
    'milk',
    {
      on: [
        flat(k.rect(-30, -80, 60, 26), 'ice'),
        flat(k.rect(-30, -31, 60, 24), 'sky'),
        flat(k.cloud(-8, -21, 8, 6, 6), 'ink'),
        flat(k.cloud(11, -15, 6, 5, 6), 'ink'),
        flat(k.cloud(14, -29, 5, 4, 6), 'ink'),
      ],
    },
  ),
  k.highlight(
    [
      [-14, -42],
      [-15, -34],
    ],
    4,
  ),
  body(k.rect(-14, -72, 28, 13, 5), 'red', { line: 2.8 }),
);

/**
 * The pink bands are 60 wide and the cup at most 52, so they belong in `on`, within its outline.
 * The strawberry at -18 sits on the middle of the wider band, which goes from -24 to -11. The
 * cream is drawn after the cup and reaches 29 to each side, covering the edge, which reaches 26.
 */
const yogurt = k.art(
  spoon(78, 24),
  body(path('M-26 -44L26 -44L19 -2C12 5 -12 5 -19 -2Z'), 'milk', {
    on: [flat(k.rect(-30, -24, 60, 13), 'pink'), flat(k.rect(-30, -8, 60, 5), 'pink', 'light')],
  }),
  at(0, -18, k.strawberry(9)),
  at(0, -45, [
    body(k.ellipse(0, 0, 29, 10), 'cream', { line: 3 }),
    at(-2, 1, k.softServe(20, 26, 'rose', 2)),
    at(-4, -24, k.fruit(8, 'berry', false)),
  ]),
);

/** A folded corn shell, fuller than it can hold. */
const taco = at(
  0,
  -2,
  k.art(
    body(path('M-40 0C-42 -34 -18 -54 6 -52C30 -50 44 -30 42 -8Z'), k.shade('honey', -0.08)),
    [
      [-31, -25, 11],
      [-20, -41, 12],
      [-2, -51, 13],
      [18, -48, 12],
      [33, -33, 11],
    ].map(([x, y, r]) => body(k.cloud(x!, y!, r!, r! * 0.9, 7), 'leaf', { line: 2.6 })),
    [
      [-25, -31],
      [6, -47],
      [28, -36],
    ].map(([x, y]) => body(k.circle(x!, y!, 7.5), 'red', { line: 2.4, gloss: true })),
    [
      [-12, -42, 24],
      [19, -42, -30],
    ].map(([x, y, turn]) =>
      at(x!, y!, body(k.rect(-8, -4, 16, 8, 2), 'lemon', { line: 2.2 }), { rotate: turn! }),
    ),
    body(path('M-42 0C-42 -26 -22 -42 0 -42C22 -42 40 -26 42 0C30 6 -30 6 -42 0Z'), 'honey', {
      on: [
        [-24, -12, 4],
        [-6, -26, 5],
        [10, -10, 4],
        [24, -20, 4.6],
      ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.7), 'clay', 'base', 0.8)),
    }),
  ),
);

/**
 * Positions count from the middle of the rim. The leaves come first, the ones at the back before
 * the two in front, and `concat` lays tomatoes, egg and cucumber over them. The leftmost leaf
 * reaches x -26 - 13 = -39, past the radius of 36, so it hangs over the side. The rows mix numbers
 * with paints, which is why each value needs a cast: a paint in the wrong column would not be
 * noticed by the compiler.
 */
const salad = bowl(
  36,
  'wood',
  [
    [-26, -10, 13, 'leaf'],
    [24, -12, 14, 'leaf'],
    [-4, -20, 16, 'lime'],
    [-14, -4, 12, 'lime'],
    [14, -4, 12, 'leaf'],
  ]
    .map(([x, y, r, paint]) =>
      body(k.cloud(x as number, y as number, r as number, (r as number) * 0.86, 8), paint as k.Paint, {
        line: 2.8,
      }),
    )
    .concat([
      at(-18, -15, body(k.circle(0, 0, 8.5), 'red', { line: 2.6, gloss: true })),
      at(19, -12, [body(k.ellipse(0, 0, 10, 8), 'milk', { line: 2.6 }), flat(k.circle(1, 0, 4.6), 'gold')]),
      at(1, -8, [body(k.circle(0, 0, 8), 'lime', { line: 2.6 }), flat(k.circle(0, 0, 5), 'cream')]),
      at(4, -29, body(k.circle(0, 0, 7.5), 'red', { line: 2.6, gloss: true })),
    ]),
  'straw',
);

/** A hill of noodles under its sauce, with a leaf of basil. */
const pasta = at(0, -8, [
  k.plate(44, 'milk', 'water'),
  body(k.cloud(0, -17, 35, 22, 14, 0.2), 'lemon', {
    on: k.times(7, (index) =>
      stroke(
        path(`M${-44 + index * 10} 4C${-34 + index * 9} -30 ${-16 + index * 9} -38 ${-4 + index * 10} -2`),
        'honey',
        2.8,
        index % 2 ? 'dark' : 'base',
      ),
    ),
  }),
  body(
    path('M-19 -31C-14 -44 14 -44 19 -31C21 -22 13 -24 9 -20C4 -18 0 -26 -5 -22C-12 -18 -21 -24 -19 -31Z'),
    'red',
    {
      gloss: true,
      line: 3,
    },
  ),
  at(-2, -37, k.leaf(17, 10), { rotate: -50 }),
  at(0, -37, k.leaf(17, 10), { rotate: 34 }),
  at(
    30,
    -6,
    [
      tube(k.line([0, 0], [0, -50]), 'silver', 5, 2.6),
      body(k.cloud(0, 6, 12, 10, 8, 0.2), 'lemon', {
        line: 2.6,
        on: stroke(path('M-10 3Q0 9 10 2M-8 9Q0 14 8 8'), 'honey', 2.4, 'dark'),
      }),
    ],
    { rotate: 26 },
  ),
]);

/** Still in its pan, folded over herbs and tomatoes. */
const omelette = at(-6, -8, [
  tube(k.line([24, -8], [60, -30]), 'timber', 9),
  body(k.ellipse(0, -4, 38, 23), 'iron'),
  flat(k.ellipse(0, -7, 31, 17), 'iron', 'line'),
  body(path('M-31 -6C-32 6 24 12 30 -4C24 -2 -20 0 -31 -6Z'), 'red', { line: 2.4 }),
  body(path('M-32 -9C-30 -34 26 -38 32 -9C24 0 -20 4 -32 -9Z'), 'lemon', {
    gloss: true,
    on: [
      [-14, -14],
      [-2, -23],
      [4, -9],
      [17, -17],
    ].map(([x, y], index) =>
      at(x!, y!, flat(k.rect(-4, -2, 8, 4, 1.5), 'leaf', 'dark'), { rotate: index * 50 }),
    ),
  }),
]);

/** Tall glass with a straw, cream, and the carrot to show what it was. */
const carrotShake = (carrot: string) =>
  k.art(
    tube(
      [
        [4, -40],
        [12, -80],
        [26, -86],
      ],
      'teal',
      6,
      2.6,
    ),
    body(path('M-21 -56L21 -56L14 -2C8 3 -8 3 -14 -2Z'), 'flame', {
      on: [flat(k.rect(-24, -60, 48, 10), 'ice'), flat(k.ellipse(0, -50, 21, 4), 'flame', 'light')],
    }),
    k.highlight(
      [
        [-13, -42],
        [-10, -18],
      ],
      4.4,
    ),
    at(-3, -55, k.softServe(21, 25, 'cream', 2)),
    at(24, -40, carrot, { rotate: -28 }),
  );

/** Thick and yellow, with fried bread and a corner of the cheese. */
const cheeseSoup = (cheese: string) =>
  k.art(
    k.steam(22, 14, -64, -4),
    at(30, -32, spoon(34, 40)),
    bowl(42, 'sea', [
      flat(k.ellipse(0, 2, 37, 13), 'honey', 'dark'),
      flat(k.ellipse(0, 1, 36, 12), 'lemon'),
      flat(k.ellipse(-12, -3, 14, 4), 'lemon', 'light'),
      at(-13, 2, cheese, { scale: 0.42 }),
      [
        [10, 4, 14],
        [21, 0, -20],
      ].map(([x, y, turn]) =>
        at(x!, y!, body(k.rect(-6, -6, 12, 11, 2), 'clay', { line: 2.4 }), { rotate: turn! }),
      ),
      [
        [2, -5],
        [-2, 8],
        [29, 5],
      ].map(([x, y]) => flat(k.ellipse(x!, y!, 3, 2), 'leaf', 'dark')),
    ]),
  );

/** What comes from the dairy and from kitchens, one piece each. */
export const dishes = (raw: { carrot: string; cheese: string }) => ({
  fmmilk: milk,
  fmyogurt: yogurt,
  fmicecream: k.iceCream(74, ['rose', 'cream'], at(0, -2, k.fruit(8, 'red', false))),
  fmtaco: taco,
  fmsalad: salad,
  fmpasta: pasta,
  fmomlette: omelette,
  fmcarrotmix: carrotShake(raw.carrot),
  fmcheesesoup: cheeseSoup(raw.cheese),
});
