/*
 * Builds six undersea drawings, from an egg in kelp to a whole shoal, and hands them to k.family
 * as one set. Heights are negative y, and pieces listed earlier lie beneath later ones, so a fin
 * that grows out from behind stands before its body. Tail fins sit at positive x and faces towards
 * negative x. The shoal is kept as named limbs with their own anchor points, exported that way and
 * also posed into a plain unit for the set. Counts and turns belong together: the puffer's 18
 * spikes turn by 20 each, which closes the circle.
 */
import * as k from '../../kit.ts';
import { anemone, bubbles, eye, kelp, traced } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Shared by the curl in the egg, the small fish, the one in the anemone and the leader of the
 * shoal, so a change here recolours them together.
 */
const orange = k.mix('flame', 'honey', 0.25);
/**
 * The straight side lies at x 0 and the mouth bulges to -x, so x is where it meets the face. Only
 * the path takes s; the line stays 2.4 at every size.
 */
const lips = (x: number, y: number, s = 1) =>
  at(x, y, body(traced('M0 -5C-7 -8 -12 -4 -8 0C-12 4 -7 8 0 5Z', s), 'coral', { line: 2.4 }));

/**
 * The egg has radius 27 and its middle at y -26, so it dips 1 below the ground line and looks
 * settled. The eye at (-9, 5) lies over the start of the curl at (-9, 8), which makes that end the
 * head.
 */
const roe = unit(
  shadow(3, 3, 40, 17),
  at(-24, 4, kelp(46, undefined, { width: 15 }), { rotate: -38 }),
  at(22, 4, kelp(40, undefined, { width: 14 }), { rotate: 44 }),
  at(0, -26, [
    body(k.circle(0, 0, 27), k.mix('honey', 'coral', 0.4), {
      gloss: true,
      on: [
        flat(k.circle(0, 2, 20), 'lemon', 'light', 0.6),
        stroke(path('M-9 8C-2 16 14 12 14 0C14 -8 8 -13 2 -13'), orange, 9, 'base'),
        at(-9, 5, eye(7.4, 'ink')),
      ],
    }),
  ]),
);

/**
 * Tail and back fin come before the body so that it covers their roots, while the side fin comes
 * after it and lies on the flank. The bubbles stand outside the lifted group, so their heights
 * count from the ground and not from the fish.
 */
const little = unit(
  shadow(4, 3, 42, 15),
  at(0, -38, [
    at(22, 0, k.fin(27, orange, { wide: 34 })),
    at(2, -18, k.fin(19, orange, { wide: 26 }), { rotate: -66 }),
    body(path('M-32 0C-26 -24 6 -27 28 -5L28 5C6 27 -26 24 -32 0Z'), orange, { gloss: true }),
    at(-14, -5, eye(9.4, 'umber')),
    at(4, 5, k.fin(17, orange, { wide: 19, rays: 3 }), { rotate: 24 }),
    stroke(path('M-29 6Q-23 11 -18 8'), 'ink', 3),
  ]),
  bubbles([-38, -62, 5], [-32, -76, 3.6]),
);

/**
 * Strokes one path twice, 18 wide in ink and then 12 in milk, which leaves an ink edge of (18 -
 * 12) / 2 = 3 on either side. Swapping the two would bury the milk.
 */
const stripe = (d: string) => [stroke(path(d), 'ink', 18, 'line', 0.8), stroke(path(d), 'milk', 12, 'base')];
/** Is at home, and would not open. */
const housed = unit(
  shadow(4, 4, 50, 19),
  anemone(112, 'pink', 'rose'),
  at(
    -4,
    -82,
    [
      at(36, 0, k.fin(33, orange, { wide: 46, edge: 'ink' })),
      at(-8, -27, k.fin(24, orange, { wide: 34, edge: 'ink' }), { rotate: -80 }),
      at(20, -20, k.fin(18, orange, { wide: 24, edge: 'ink' }), { rotate: -54 }),
      at(2, 26, k.fin(20, orange, { wide: 26, edge: 'ink' }), { rotate: 70 }),
      body(
        path('M-46 0C-40 -32 -2 -38 24 -20C34 -12 40 -8 42 -7L42 7C40 8 34 12 24 20C-2 38 -40 32 -46 0Z'),
        orange,
        {
          gloss: true,
          on: [stripe('M-16 -44C-8 -20 -8 20 -16 44'), stripe('M16 -40C24 -16 24 16 16 40')],
        },
      ),
      at(-30, -8, eye(9, 'ink')),
      at(-2, 8, k.fin(24, orange, { wide: 26, edge: 'ink', rays: 4 }), { rotate: 26 }),
      stroke(path('M-44 6Q-36 13 -29 8'), 'ink', 3),
    ],
    { scale: 0.9 },
  ),
  [-34, -18, 2, 20, 36].map((x, index) =>
    at(x * 0.66, -40, [
      tube(
        [
          [0, 4],
          [x * 0.2, -8],
          [x * 0.34, -15 - (index % 2) * 6],
        ],
        'pink',
        12,
        2.4,
      ),
      flat(k.circle(x * 0.34, -15 - (index % 2) * 6, 6.4), 'pink', 'light'),
    ]),
  ),
);

/**
 * Used for both long fins and for the two bands on the lemon body, which ties them together.
 */
const sail = k.mix('sea', 'violet', 0.25);
/**
 * The long fins begin at y -28 and 28, inside a body that reaches -42 and 42, so their roots
 * vanish under it. The lower one ends at 72 where the upper goes to 78: with the group lifted by
 * 72 its tip just touches the ground.
 */
const angel = unit(
  shadow(4, 3, 52, 17),
  at(0, -72, [
    at(36, 0, k.fin(30, 'lemon', { wide: 44, notch: 0.1 })),
    body(path('M-20 -28C-4 -44 14 -62 44 -78C36 -50 36 -34 32 -18Z'), sail, {
      on: [0, 12, 24].map((x) => stroke(k.line([x - 14, -20], [x + 22, -80]), 'lemon', 4, 'base')),
    }),
    body(path('M-20 28C-4 42 14 58 44 72C36 46 36 32 32 18Z'), sail, {
      on: [0, 12, 24].map((x) => stroke(k.line([x - 14, 20], [x + 22, 80]), 'lemon', 4, 'base')),
    }),
    body(
      path('M-48 2C-40 -16 -20 -40 8 -42C28 -40 36 -16 40 -8L40 8C36 16 28 40 8 42C-20 40 -40 18 -48 2Z'),
      'lemon',
      {
        gloss: true,
        on: [
          stroke(path('M-18 -50C-10 -20 -10 20 -18 50'), sail, 12, 'base'),
          stroke(path('M12 -50C20 -20 20 20 12 50'), sail, 12, 'base'),
        ],
      },
    ),
    at(-27, -7, eye(8.6, 'ink')),
    lips(-45, 3, 0.9),
    tube(
      [
        [-6, 36],
        [-8, 54],
        [-2, 74],
      ],
      'lemon',
      4,
      2.2,
    ),
    at(-2, 6, k.fin(20, 'lemon', { wide: 20, rays: 3 }), { rotate: 10 }),
  ]),
);

/**
 * Paints the ball and the lids over the eyes alike. The lids are drawn after the eyes and cut off
 * their upper part, which gives the scowl; in another colour they would read as brows.
 */
const skin = k.mix('straw', 'flame', 0.3);
/** Nobody asked him, that is what he is angry about. */
const puffer = unit(
  shadow(4, 4, 64, 24),
  at(0, -66, [
    k.around(18, 0, 0, 58, 55).map(([x, y], index) =>
      at(
        x,
        y,
        body(
          k.poly(
            [
              [-6, 5],
              [0, -15],
              [6, 5],
            ],
            1.6,
          ),
          'cream',
          { line: 2.6 },
        ),
        { rotate: index * 20 },
      ),
    ),
    at(54, -4, k.fin(27, 'coral', { wide: 40 })),
    at(0, -52, k.fin(22, 'coral', { wide: 34 }), { rotate: -74 }),
    body(k.circle(0, 0, 57), skin, {
      gloss: true,
      on: [
        flat(k.ellipse(-4, 44, 54, 36), 'cream'),
        [
          [-10, -40, 8],
          [18, -44, 6],
          [36, -22, 8],
          [34, 4, 5],
          [-38, -30, 6],
        ].map(([x, y, r]) => flat(k.circle(x!, y!, r!), 'umber', 'base', 0.7)),
        [
          [-24, 30],
          [0, 36],
          [24, 30],
          [-10, 18],
          [14, 18],
        ].map(([x, y]) => stroke(k.line([x!, y!], [x! + 2, y! + 8]), 'straw', 3, 'dark')),
      ],
    }),
    [-1, 1].map((side) =>
      at(
        -6 + side * 23,
        -8,
        [
          eye(14.5, 'teal', 0.1 - side * 0.2),
          body(path('M-17 -4C-14 -20 14 -20 17 -4C6 -10 -6 -10 -17 -4Z'), skin, { line: 2.8 }),
        ],
        { rotate: side * -16 },
      ),
    ),
    at(-6, 18, [
      body(k.ellipse(0, 0, 12, 9), 'coral', { line: 2.8 }),
      flat(k.ellipse(0, 1, 6, 4), 'berry', 'line'),
    ]),
    at(46, 20, k.fin(27, 'coral', { wide: 32, rays: 4 }), { rotate: 40 }),
    at(-48, 20, at(0, 0, k.fin(24, 'coral', { wide: 30, rays: 4 }), { flip: true, rotate: -40 })),
  ]),
);

/**
 * One fish of the shoal, its parts measured in fractions of length around (0, 0). At length 42 the
 * body runs from -20.2 to 15.1, the tail ends at 23.5 and the eye sits at -10.9. The lines stay
 * 2.8 wide at any length, so small fish look bolder.
 */
const member = (length: number, paint: k.Paint) => [
  body(
    path(
      `M${length * 0.2} 0L${length * 0.56} ${-length * 0.26}Q${length * 0.46} 0 ${length * 0.56} ${length * 0.26}Z`,
    ),
    paint,
    { line: 2.8 },
  ),
  body(k.ellipse(-length * 0.06, 0, length * 0.42, length * 0.27), paint, { line: 2.8, gloss: true }),
  at(-length * 0.26, -length * 0.05, eye(length * 0.1, 'ink')),
];
/**
 * The shoal picks from this list by index % 8, so the 8 there must follow the length here. The ten
 * body fish start at orange and repeat orange and lemon at the end; the tail starts three further
 * on, at pink, and its sixth fish wraps round to orange.
 */
const colours: k.Paint[] = [orange, 'lemon', 'coral', 'pink', 'violet', 'sea', 'red', 'lime'];
/** Together they are one fish, and nobody eats a fish that large. */
export const shoal: k.Limbs = {
  shadow: { art: shadow(4, 4, 96, 26) },
  tail: {
    at: [70, -92],
    art: [
      [30, -42, -30],
      [42, -18, -12],
      [42, 16, 14],
      [28, 42, 32],
      [10, -14, -10],
      [12, 14, 12],
    ].map(([x, y, turn], index) => at(x!, y!, member(34, colours[(index + 3) % 8]!), { rotate: turn! })),
  },
  body: {
    at: [0, -92],
    art: [
      [
        [50, -4, 0],
        [34, -30, 12],
        [34, 26, -12],
        [6, -48, 10],
        [8, 46, -10],
        [12, 4, 0],
        [-8, -22, 6],
        [-10, 24, -6],
        [-34, -40, -14],
        [-30, 42, 14],
      ].map(([x, y, turn], index) => at(x!, y!, member(42, colours[index % 8]!), { rotate: turn! })),
    ],
  },
  leader: {
    at: [-56, -92],
    art: [member(62, orange), at(-15, -8, at(0, 0, k.hats.pirate(13, 'night'), { rotate: -14 }))],
  },
  air: { art: bubbles([-96, -134, 7], [-84, -154, 5], [-96, -170, 4]) },
};

/**
 * The small fish is enlarged only here, so the numbers in its drawing are not the final ones: its
 * eye of 9.4 comes out at about 11.3.
 */
export const sets = [
  k.family('seafishes', [roe, k.scaled(1.2, little), housed, angel, puffer, unit(k.posed(shoal))]),
];
