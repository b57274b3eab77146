/*
 * Builds two families of Halloween figures: a stitched-together one with a pile of screws that
 * precedes it, and a group of four in costume. Small builders turn a size and a paint into art,
 * and the limb records gather that art under named parts with a position and, where needed, a
 * parent part. k.posed turns each record into one drawing, unit wraps it, and k.family files it
 * under its key. Everything is built while the module loads, so a helper must stand above the
 * constants that call it. Within a list, later art covers earlier art.
 */
import * as k from '../../kit.ts';
import { amber, bonePaint, mist, pair, spook } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// He was put together on a shelf, and is still small.

const skin = k.mix('leaf', 'mint', 0.45);
const mop = k.mix('ink', 'timber', 0.3);
/**
 * Torso and both sleeves take this paint, so the shoulder joints show no change of colour.
 */
const jacket = k.mix('brick', 'flame', 0.3);
/**
 * Default paint of every screw, so the loose pile and the pair in the head match unless a caller
 * passes another.
 */
const steel = k.mix('copper', 'honey', 0.45);

/** Thick screw with a six-sided head; it points down from (0, 0). */
const screw = (length: number, paint: k.Paint = steel) => {
  // Half the shaft's width, from which the head is also sized. For length 62 it is 10.54, so the
  // head reaches 2.2 times that, about 23.2, to each side. The head dips to 0.13 of the length
  // below zero and is drawn second, which hides the square top of the shaft.
  const w = length * 0.17;
  return k.art(
    body(path(`M${-w} 0L${w} 0L${w} ${length * 0.9}L0 ${length}L${-w} ${length * 0.9}Z`), paint, {
      on: [0.34, 0.48, 0.62, 0.76].map((part) =>
        stroke(k.line([-w * 1.2, length * part], [w * 1.2, length * (part - 0.07)]), paint, length * 0.055),
      ),
    }),
    body(
      k.poly(
        [
          [-w * 2.2, length * 0.04],
          [-w * 2.2, -length * 0.14],
          [-w * 1.1, -length * 0.26],
          [w * 1.1, -length * 0.26],
          [w * 2.2, -length * 0.14],
          [w * 2.2, length * 0.04],
          [0, length * 0.13],
        ],
        2,
      ),
      k.shade(paint, 0.1),
      {
        on: [-0.9, 0.9].map((x) => stroke(k.line([w * x, -length * 0.1], [w * x, length * 0.2]), paint, 3)),
      },
    ),
    flat(k.ellipse(0, -length * 0.14, w * 1.5, length * 0.06), paint, 'light'),
  );
};

/**
 * The glow comes before the lightning bolt at the same point, (2, -66), so it shines from behind
 * it.
 */
const bolts = unit(
  shadow(2, 4, 56, 20),
  at(-22, -34, screw(62), { rotate: 42 }),
  at(26, -44, screw(66), { rotate: -28 }),
  k.glow(2, -66, 30, 'sky', 0.7),
  at(2, -66, k.bolt(17, 'lemon'), { rotate: 64 }),
);

/**
 * Draws the scar as one line through the points, then one cross-stitch per segment. Three points
 * give two stitches; size is half a stitch's length.
 */
const stitches = (way: k.Point[], size = 5) =>
  k.art(
    stroke(k.line(...way), skin, 3),
    way.slice(1).map(([x, y], index) => {
      // slice(1) shifts the list by one, so the same index in the full list is the point before.
      // It exists whenever its successor does, which is why the assertion holds.
      const [px, py] = way[index]!;
      // Two equal neighbouring points would make this zero and the next division NaN, so
      // consecutive points must differ.
      const length = Math.hypot(x - px, y - py);
      // Turns the segment by a right angle and stretches it to size. From (22, -14) to (30, -4)
      // the step is (8, 10) and the length 12.8, giving about (-3.9, 3.1).
      const [nx, ny] = [(-(y - py) / length) * size, ((x - px) / length) * size];
      const [mx, my] = [(x + px) / 2, (y + py) / 2];
      // Goes equally far to both sides of the midpoint. In the same example the middle is (26, -9)
      // and the stitch runs from (29.9, -12.1) to (22.1, -5.9).
      return stroke(k.line([mx - nx, my - ny], [mx + nx, my + ny]), skin, 3);
    }),
  );

/**
 * Order matters: screws and ears come first so the skull covers their inner ends, the hair then
 * covers the top of the skull, and the tooth goes over the mouth line. Eyes are left out because
 * they form a limb of their own. That limb sits at -145 while this art lands at -106 - 42 = -148;
 * the two meet because both count from the figure's foot point, not from the parent limb.
 */
const headAlone = [
  pair((side) => [
    at(side * 50, 26, screw(24), { rotate: side * -90 }),
    body(k.ellipse(side * 51, 2, 9, 13), skin, { line: 3 }),
  ]),
  body(path('M-46 -34C-46 -46 46 -46 46 -34L51 16C52 46 30 52 0 52C-30 52 -52 46 -51 16Z'), skin, {
    depth: 8,
    on: [
      pair((side) => k.glow(side * 33, 25, 16, 'coral', 0.75)),
      stroke(path('M-40 -8Q-20 -18 0 -11Q20 -18 40 -8'), skin, 9, 'dark'),
    ],
  }),
  body(
    path(
      'M-54 2C-58 -30 -58 -50 -50 -58C-30 -68 32 -68 50 -58C58 -50 58 -30 54 2L46 -20L36 -12L26 -26L12 -14L0 -28L-12 -14L-26 -26L-36 -12L-46 -20Z',
    ),
    mop,
    { on: stroke(path('M-40 -50Q0 -60 40 -50'), mop, 5, 'light', 0.6) },
  ),
  stitches([
    [22, -14],
    [30, -4],
    [31, 8],
  ]),
  at(0, 22, k.nose(8, skin)),
  stroke(path('M-20 32Q0 43 22 31'), 'ink', 3.4),
  body(path('M8 36L18 33L15 23L9 25Z'), bonePaint, { line: 2.2, depth: 1 }),
];

/** Holds a flower out to whoever is looking. */
export const franky: k.Limbs = {
  shadow: { art: shadow(4, 3, 64, 26) },
  legs: {
    art: pair((side) => [
      tube(k.line([side * 21, -44], [side * 22, -18]), 'slate', 24),
      body(
        path(
          `M${side * 22 - 21} 4C${side * 22 - 24} -26 ${side * 22 + 24} -26 ${side * 22 + 21} 4C${side * 22 + 10} 12 ${side * 22 - 10} 12 ${side * 22 - 21} 4Z`,
        ),
        'timber',
        { on: flat(k.rect(side * 22 - 30, -2, 60, 16), 'ink') },
      ),
    ]),
  },
  body: {
    art: [
      body(
        path(
          'M-40 -104C-20 -112 20 -112 40 -104C46 -76 46 -52 42 -34C20 -24 -20 -24 -42 -34C-46 -52 -46 -76 -40 -104Z',
        ),
        jacket,
        {
          on: [
            flat(path('M-15 -120L15 -120L9 -20L-9 -20Z'), 'cream'),
            [-92, -76, -60, -44].map((y) => stroke(k.line([-20, y], [20, y + 2]), 'sea', 6, 'base')),
            stroke(path('M-16 -112L-9 -24'), jacket, 4),
            stroke(path('M16 -112L9 -24'), jacket, 4),
          ],
        },
      ),
      at(27, -52, body(k.rect(-9, -9, 19, 18, 2), 'moss', { line: 2.4 }), { rotate: 8 }),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-38, -94],
    art: k.arm(
      [
        [0, 0],
        [-17, 22],
        [-17, 48],
      ],
      jacket,
      skin,
      { width: 19, cuff: 'cream', fist: 13 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [38, -94],
    art: [
      at(41, -12, k.flower(46, k.blossom(19, 'milk', { petals: 9, wide: 0.34 }), { sway: 3 }), { rotate: 6 }),
      k.arm(
        [
          [0, 0],
          [24, 14],
          [38, 0],
        ],
        jacket,
        skin,
        { width: 19, cuff: 'cream', fist: 13 },
      ),
    ],
  },
  head: { on: 'body', at: [0, -106], art: at(0, -42, headAlone) },
  eyes: { on: 'head', at: [0, -145], art: k.eyes(45, amber, { wide: 0.42, size: 1.08 }) },
};

// Four who will not say who they are.

const pail = (size: number, paint: k.Paint) => [
  k.bucket(size, paint, false),
  at(0, -size * 0.82, [
    at(-size * 0.2, -3, k.candy(size * 0.15, 'lime', 'milk'), { rotate: 30 }),
    at(size * 0.2, -4, k.candy(size * 0.15, 'pink', 'milk'), { rotate: -30 }),
  ]),
];

/**
 * Each costume stands on its own (0, 0) with the shoes first, so gown or sheet falls over them;
 * the group record moves them into place. The bandages on the mummy's head alternate by index:
 * even ones drop 6 from left to right, odd ones rise 8. The strip of skin is painted after them,
 * which opens the gap for the eyes. Those use only the open drawing.
 */
const masks = {
  /** A sheet with holes, and shoes under it. */
  ghost: [
    k.feet(13, 13, 'red'),
    at(
      0,
      -8,
      body(
        path(
          'M-42 0C-36 -40 -40 -104 0 -106C40 -104 36 -40 42 0C28 8 20 -4 10 4C0 10 -10 -4 -20 4C-28 8 -38 6 -42 0Z',
        ),
        'milk',
        {
          on: [
            stroke(path('M-22 -10L-18 -50'), 'milk', 4, 'dark'),
            stroke(path('M24 -8L18 -44'), 'milk', 4, 'dark'),
          ],
        },
      ),
    ),
    at(0, -80, spook(34)),
  ],
  pumpkin: [
    k.feet(13, 12, 'timber'),
    k.gown([-58, 15], [-7, 31], 'pine', stroke(path('M-40 -12Q0 -2 40 -12'), amber, 6, 'base')),
    at(0, -48, k.pumpkin(82, 'flame', true)),
  ],
  cat: [
    k.feet(12, 12, 'slate'),
    k.gown([-56, 15], [-7, 29], 'sea', stroke(path('M-40 -12Q0 -2 40 -12'), 'lemon', 6, 'base')),
    at(0, -76, [
      pair((side) =>
        at(
          side * 23,
          -22,
          [body(path('M-15 6L0 -24L15 6Z'), 'slate'), flat(path('M-7 4L0 -13L7 4Z'), 'rose')],
          {
            rotate: side * 16,
          },
        ),
      ),
      k.head(33, { hair: 'copper', mood: 'laughing' }),
      body(path('M-36 -12C-18 -24 18 -24 36 -12C36 6 14 10 0 0C-14 10 -36 6 -36 -12Z'), 'slate'),
      pair((side) => flat(k.ellipse(side * 15, -7, 7.5, 6), 'lemon', 'light')),
      pair((side) => flat(k.ellipse(side * 15, -7, 2.4, 5), 'ink', 'line')),
    ]),
  ],
  mummy: [
    k.feet(13, 12, 'cloth'),
    body(path('M-26 -62C-10 -68 10 -68 26 -62L30 -10C14 0 -14 0 -30 -10Z'), 'cloth', {
      on: [-56, -42, -28, -14].map((y) => stroke(k.line([-40, y], [40, y + 10]), 'cloth', 3.4, 'line', 0.6)),
    }),
    at(0, -88, [
      body(k.ellipse(0, 0, 35, 34), 'cloth', {
        on: [
          [-24, -12, 20, 30].map((y, index) =>
            stroke(
              k.line([-44, y + (index % 2) * 10], [44, y + 6 - (index % 2) * 4]),
              'cloth',
              3.4,
              'line',
              0.6,
            ),
          ),
          flat(path('M-44 -8L44 -4L44 14L-44 10Z'), 'skin'),
        ],
      }),
      at(0, 2, k.eyes(34, 'leaf').open),
      tube(path('M30 20Q48 26 42 44'), 'cloth', 7, 2.6),
    ]),
  ],
};

/** They stand in front of their foot point. */
export const maskers: k.Limbs = {
  shadow: { art: shadow(4, -26, 104, 25) },
  mummy: { at: [-56, -50], art: masks.mummy },
  cat: { at: [30, -66], art: masks.cat },
  pumpkin: { at: [-20, -14], art: [masks.pumpkin, at(-36, 2, pail(32, amber))] },
  ghost: { at: [58, -12], art: [masks.ghost, at(40, 4, pail(34, mist))] },
};

/**
 * The 1.05 is applied outside unit, so it enlarges the whole finished figure, shadow included, and
 * leaves the exported limb record at its own size.
 */
export const sets = [
  k.family('hlfranky', [bolts, k.scaled(1.05, unit(k.posed(franky)))]),
  k.family('hlpack', [unit(k.posed(maskers))]),
];
