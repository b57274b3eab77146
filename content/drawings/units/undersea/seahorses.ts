/*
 * Builds seahorses from one shared curve and dresses them up in different ways, then adds a
 * carriage with a seahorse in front. The common builder scales the body, sets a head of separately
 * chosen size on the neck, and fits the caller's art in at fixed depths. That extra art is not
 * scaled along, so each costume is drawn for the size it is used at. Simple pieces are finished as
 * units at once, while the carriage stays a set of limbs until it is posed for the family.
 */
import * as k from '../../kit.ts';
import { bubbles, eye, traced, weed } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

const yellow = k.mix('gold', 'lemon', 0.4);
const fins = k.mix('coral', 'flame', 0.4);

/**
 * The paints and `young` have defaults; the art slots go in as they are, without being multiplied
 * by the size. Whoever changes the size of a dressed seahorse has to refit what it wears.
 */
interface SeahorseOptions {
  paint?: k.Paint;
  fin?: k.Paint;
  /** On its flank. */
  on?: k.Art;
  /** Behind it and before it. */
  behind?: k.Art;
  /**
   * Lies over the body and under the head, which is painted later, so armour or a saddle cannot
   * cover the face.
   */
  before?: k.Art;
  /** On its head; (0, 0) is the middle of it. */
  hat?: k.Art;
  /** How much larger the head is than that of a grown one. */
  young?: number;
  belly?: k.Paint;
}

/**
 * Each station is x, y and width at size 1, in order from the tip of the tail to the neck. The
 * first six wind up the tail, the width peaks at 34 by the belly and falls to 22 at the top, just
 * below the head at y -114. The order matters, as the body is drawn along it.
 */
const SPINE: k.Station[] = [
  [-6, -15, 6],
  [1, -21, 7],
  [9, -15, 8],
  [6, -4, 9],
  [-8, -1, 11],
  [-18, -14, 15],
  [-10, -34, 23],
  [4, -52, 32],
  [10, -72, 34],
  [4, -92, 26],
  [-4, -106, 22],
];

/** Looks to the left, its tail rolled up on (0, 0); 138 high at size 1. */
export const seahorse = (s: number, options: SeahorseOptions = {}): string => {
  // A default also steps in when an option is passed as undefined, so optional paints can be
  // handed through unchecked.
  const { paint = yellow, fin = fins, on, behind, before, hat, young = 1, belly = 'cream' } = options;
  // Builds new stations and leaves the shared curve untouched. Width is scaled along with
  // position: at s = 0.6 the station (10, -72, 34) becomes (6, -43.2, 20.4).
  const spine = SPINE.map(([x, y, width]): k.Station => [x * s, y * s, width * s]);
  // Only the head's own shapes use this; its place on the neck uses `s`, so a big head stays
  // attached. The foal gets 0.6 * 1.5 = 0.9, half as large again as its body would suggest.
  const h = s * young;
  // The belly is laid out on the same scaled spine as the body, so the two bend together, and `on`
  // follows it to lie above the belly. `hat` is last inside the head's group: it is measured from
  // the head, unlike `before`, and covers the eye if it reaches that far.
  return k.art(
    behind,
    at(24 * s, -62 * s, k.fin(28 * s, fin, { wide: 42 * s, notch: 0.1 }), { rotate: -4 }),
    k.flesh(spine, paint, { on: [k.underside(spine, belly, [0.2, 1.3], 3), on] }),
    before,
    at(-4 * s, -114 * s, [
      [-44, -12, 20].map((turn, index) =>
        at(
          (index - 1) * 7 * h + 4 * h,
          -14 * h,
          body(traced('M-5 6C-8 -4 -4 -14 0 -20C4 -14 8 -4 5 6Z', h), fin, { line: 2.6 }),
          { rotate: turn },
        ),
      ),
      at(17 * h, 2 * h, k.fin(15 * h, fin, { wide: 20 * h, rays: 3 }), { rotate: 16 }),
      body(
        traced(
          'M16 8C20 -8 8 -20 -8 -18C-18 -16 -20 -8 -28 -6C-36 -6 -44 -10 -48 -8C-52 -4 -52 8 -47 11C-42 12 -36 8 -28 9C-18 12 -8 18 4 18C12 18 15 14 16 8Z',
          h,
        ),
        paint,
        { gloss: true },
      ),
      flat(k.ellipse(-10 * h, 9 * h, 6 * h, 4 * h), 'pink', 'base', 0.6),
      at(-8 * h, -3 * h, eye(8.6 * h, 'umber', -0.4)),
      hat,
    ]),
  );
};

/**
 * The curled tail comes before the shell, which hides its inner end at (16, -14) and makes it seem
 * to poke out from behind.
 */
const egg = unit(
  shadow(3, 3, 40, 17),
  tube(
    [
      [16, -14],
      [36, -8],
      [44, -22],
      [36, -32],
      [28, -25],
    ],
    yellow,
    9,
  ),
  body(
    path('M-26 -28C-26 -48 -12 -62 0 -62C12 -62 26 -48 26 -28C25 -8 12 2 0 2C-12 2 -25 -8 -26 -28Z'),
    yellow,
    {
      gloss: true,
      on: [-44, -28, -12].map((y) => [stroke(path(`M-30 ${y}Q0 ${y + 12} 30 ${y}`), fins, 6, 'base')]),
    },
  ),
  [-30, 0, 30].map((turn) =>
    at(turn * 0.3, -60, body(k.petal(17, 10, 0.8), fins, { line: 2.6 }), { rotate: turn }),
  ),
);

const foal = unit(
  shadow(3, 3, 42, 17),
  seahorse(0.6, { young: 1.5 }),
  bubbles([-52, -94, 5], [-46, -108, 4]),
);
/** Learns to swim. Everybody else down here thinks that this goes without saying. */
const ring = (s: number, front: boolean) =>
  k.clip(k.rect(-80, front ? -6 : -60, 160, front ? 66 : 54), [
    band(k.ellipse(0, -6, 38 * s, 15 * s), 'red', 21 * s),
    [-150, -96, -40, 20, 74, 130].map((turn) => {
      // Places a dot on the ring's centre line. For turn -150 and s 1.1 it is about (-36, -14).
      // Negative turns lie above y -6 and so mostly in the rear half, positive ones in the front
      // half; both calls draw all six and leave the choice to the clip.
      const [x, y] = [
        Math.cos((turn * Math.PI) / 180) * 38 * s,
        Math.sin((turn * Math.PI) / 180) * 15 * s - 6,
      ];
      return flat(k.ellipse(x, y, 7 * s, 9.4 * s), 'milk');
    }),
  ]);
/**
 * The rear half, the swimmer and the front half must stay in this order, or the ring no longer
 * goes round the body. Both halves need the same place and size, because they meet along one cut
 * at y -44 - 6 = -50.
 */
const grown = unit(
  shadow(3, 3, 46, 18),
  at(4, -44, ring(1.1, false)),
  seahorse(0.86, { young: 1.12 }),
  at(4, -44, ring(1.1, true)),
);

/**
 * Takes its own size because `on` is not scaled by the builder; pass the same number to both, as
 * the couple does with 0.94.
 */
const stripes = (s: number, paint: k.Paint) =>
  [
    [-26, -22, 8, -36],
    [-18, -44, 26, -52],
    [-14, -62, 36, -68],
    [-14, -82, 34, -84],
    [-18, -98, 26, -98],
  ].map(([a, b, c, d]) => stroke(k.line([a! * s, b! * s], [c! * s, d! * s]), paint, 8 * s, 'base'));
/**
 * For the partner at x 42, who looks left. The other is moved to 42 as well and then mirrored as a
 * whole, which puts it at -42 looking right, so the two face each other.
 */
const sunset = k.mix('coral', 'pink', 0.3);
/** Two heads and two necks make a heart. */
const couple = unit(
  shadow(2, 3, 72, 21),
  at(0, 0, at(42, 0, seahorse(0.94, { paint: sunset, fin: 'lemon', on: stripes(0.94, 'milk') }))),
  at(0, 0, at(42, 0, seahorse(0.94, { paint: yellow, on: stripes(0.94, fins) })), { flip: true }),
  body(k.heart(0, -146, 15), 'red', { gloss: true }),
);

/**
 * Grows upward from its root at (x, y) and is then turned about that root. At size 44 the stem is
 * 26.4 long and the three leaves spread from 22 up, so they hide its end.
 */
const frond = (x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    [
      tube(
        [
          [0, 0],
          [0, -size * 0.6],
        ],
        weed,
        4,
        2.4,
      ),
      [-40, 0, 40].map((spread) =>
        at(0, -size * 0.5, k.leaf(size * 0.62, size * 0.32, 'leaf'), { rotate: spread }),
      ),
    ],
    { rotate: turn },
  );
const mossy = k.mix('lime', 'moss', 0.35);
/**
 * The fronds on the body are given as `behind`, so their roots vanish under it and only the outer
 * parts show. Those on the head are measured from its middle; the one turned by 190 degrees hangs
 * down from the snout.
 */
const leafy = unit(
  shadow(3, 3, 56, 20),
  seahorse(1.04, {
    paint: mossy,
    fin: weed,
    behind: [
      frond(22, -84, 44, 66),
      frond(22, -46, 44, 100),
      frond(-14, -28, 32, -80),
      frond(12, -104, 40, 40),
      frond(-14, -76, 34, -76),
    ],
    hat: [frond(2, -14, 36, 14), frond(-10, -15, 28, -26), frond(-44, 10, 20, 190)],
  }),
);

/**
 * Drawn level around its own (0, 0), with the cloth under the seat, so that the rider's gear can
 * be tilted and shrunk in one go.
 */
const seat = [
  body(path('M-24 -4C-10 6 14 6 28 -8L26 22C10 32 -10 32 -22 22Z'), 'sea', {
    on: stroke(path('M-26 18C-10 28 10 28 30 18'), 'lemon', 5, 'base'),
  }),
  body(
    path('M-22 -12C-14 -16 -10 -4 2 -4C14 -4 16 -20 30 -20C30 -4 18 8 2 8C-14 8 -22 0 -22 -12Z'),
    'timber',
    { gloss: true },
  ),
];
/**
 * The reins are part of `hat` because that is painted after the saddle. Their lower end (26, 54)
 * counts from the head at about (-5, -139) and so arrives near (21, -85), close to the seat at
 * (12, -76).
 */
const saddled = unit(
  shadow(4, 3, 56, 20),
  seahorse(1.22, {
    paint: 'lemon',
    before: [
      at(12, -76, seat, { rotate: 62, scale: 0.9 }),
      at(2, -52, [
        stroke(k.line([0, 0], [-2, 14]), 'timber', 5),
        band(
          k.poly(
            [
              [-8, 14],
              [5, 14],
              [8, 25],
              [-12, 25],
            ],
            2,
          ),
          'gold',
          5,
        ),
      ]),
    ],
    hat: [
      band(path('M-30 -8C-26 -2 -26 6 -30 11'), 'red', 6),
      band(path('M-29 2C-14 10 4 8 14 10'), 'red', 5),
      stroke(path('M12 12C26 30 30 40 26 54'), 'timber', 5),
    ],
  }),
);

const steel = k.mix('silver', 'sky', 0.3);
/**
 * The plates follow the spine at size 1.2: the station (10, -72) becomes (12, -86.4), and its
 * plate sits at (12, -84). They are listed from the bottom up, so each overlaps the one below. `r`
 * is half a plate's width; its height is fixed.
 */
const armoured = unit(
  shadow(4, 3, 60, 21),
  at(52, 2, k.spear(150, 'silver', 'red', 'red'), { rotate: 10 }),
  seahorse(1.2, {
    paint: yellow,
    fin: 'red',
    before: [
      [-9, -44, 25],
      [4, -62, 33],
      [12, -84, 37],
      [6, -106, 31],
    ].map(([x, y, r]) =>
      at(x!, y!, [
        body(
          path(
            `M${-r!} -6C${-r! * 0.6} -18 ${r! * 0.6} -18 ${r!} -6L${r! * 0.9} 10C${r! * 0.4} 19 ${-r! * 0.4} 19 ${-r! * 0.9} 10Z`,
          ),
          steel,
          { gloss: true },
        ),
        [-0.6, 0.6].map((part) => flat(k.circle(part * r!, 2, 2.6), 'gold', 'light')),
      ]),
    ),
    hat: [
      at(
        8,
        -16,
        [-40, -14, 12].map((turn) => at(0, 0, k.feather(38, 'red', 'coral'), { rotate: turn + 30 })),
      ),
      body(path('M-24 -2C-20 -28 18 -28 21 4C12 0 2 -4 -4 -12C-10 -6 -18 -2 -24 -2Z'), steel, {
        gloss: true,
      }),
      band(path('M-24 -2C-18 -2 -10 -6 -4 -12C2 -4 12 0 21 4'), 'gold', 5),
    ],
  }),
);

const pink = k.mix('lilac', 'pink', 0.35);
/**
 * The far wing is larger and goes behind the body, the near one goes before it, so the body stands
 * between the two.
 */
const winged = unit(
  k.glow(14, -90, 92, 'lilac', 0.55),
  shadow(4, 3, 60, 21),
  seahorse(1.24, {
    paint: pink,
    fin: 'lemon',
    behind: at(
      24,
      -96,
      at(0, 0, k.wing(92, 'violet', { web: 'lilac', fingers: 5, hollow: -0.4, claws: false }), {
        rotate: 24,
      }),
    ),
    before: at(
      14,
      -88,
      at(0, 0, k.wing(74, 'violet', { web: 'ice', fingers: 5, hollow: -0.4, claws: false }), { rotate: 44 }),
    ),
    hat: [at(-8, -30, k.goldStar(11))],
  }),
  at(-60, -150, k.sparkle(12, 'milk')),
);

const shellOf = k.mix('rose', 'milk', 0.3);
/** A shell on wheels, and at its window somebody who is late for the ball. */
export const carriage: k.Limbs = {
  shadow: { art: shadow(2, 6, 122, 30) },
  horse: {
    at: [-70, -4],
    art: seahorse(0.94, {
      fin: 'violet',
      hat: [
        at(8, -18, k.feather(34, 'violet', 'lilac'), { rotate: 20 }),
        band(path('M-30 -8C-26 -2 -26 6 -30 11'), 'violet', 6),
      ],
    }),
  },
  reins: {
    art: [
      stroke(path('M-62 -82C-40 -60 -20 -58 2 -56'), 'violet', 6),
      stroke(path('M-62 -82C-40 -60 -20 -58 2 -56'), 'lilac', 2.6, 'base'),
    ],
  },
  wheels: {
    art: [
      tube(
        [
          [-30, -22],
          [78, -22],
        ],
        'gold',
        8,
      ),
    ],
  },
  body: {
    at: [40, -30],
    art: [
      at(
        0,
        -62,
        [-1, 1].map((side) =>
          at(side * 2, -40, k.feather(30, side < 0 ? 'violet' : 'lilac'), { rotate: side * 22 }),
        ),
      ),
      body(path('M-58 -6C-66 -60 -34 -104 2 -104C40 -104 66 -62 58 -6C34 12 -34 12 -58 -6Z'), shellOf, {
        on: [-44, -26, -9, 9, 26, 44].map((x) =>
          stroke(path(`M${x * 0.3} 12Q${x * 1.4} -40 ${x * 0.3} -110`), 'pink', 4, 'base'),
        ),
      }),
      band(path('M-58 -6C-34 12 34 12 58 -6'), 'gold', 10),
      at(0, -50, [
        body(k.ellipse(0, 0, 25, 29), 'gold'),
        k.clip(k.ellipse(0, 0, 19, 23), [
          flat(k.ellipse(0, 0, 24, 28), 'violet', 'line'),
          at(0, 8, k.head(15, { style: 'long', hair: 'teal', mood: 'happy' })),
          at(0, 8, k.hats.crown(11)),
        ]),
        stroke(k.ellipse(0, 0, 19, 23), 'gold', 3),
      ]),
      at(0, -106, [body(k.circle(0, 0, 9), 'gold', { gloss: true })]),
      [-1, 1].map((side) => at(side * 60, -34, k.lantern(24))),
    ],
  },
  backWheel: { at: [78, -22], art: k.turning('wheel', k.wheel(25, 'gold', 8)) },
  frontWheel: { at: [4, -18], art: k.turning('wheel2', k.wheel(20, 'gold', 8)) },
};

/**
 * Posing turns the carriage's limbs, with its two turning wheels, into one picture that can stand
 * beside the others.
 */
export const sets = [
  k.family('seahorse', [egg, foal, grown, couple, leafy, saddled, armoured, winged, unit(k.posed(carriage))]),
];
