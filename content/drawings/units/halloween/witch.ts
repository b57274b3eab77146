/*
 * Draws the 'hlwitch' family: a twig, a pair of stockings, a hat, a broom and a witch in flight.
 * The art is built once, when the module loads, from kit shapes whose y grows downwards, so
 * heights are negative. `stocking` and `besom` work out their outlines from a single length, and
 * the besom serves both the lone broom and the figure. The witch is first a record of limbs tied
 * together through `on`; `k.posed` then turns that record into art for one unit.
 */
import * as k from '../../kit.ts';
import { amber, pair, plank, witchHat } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Shared by a leaf on the twig, the stocking stripes, the besom's bands and the witch's cuffs, hem
 * and leg stripes, so a change here recolours them together.
 */
const wool = k.mix('flame', 'coral', 0.3);
/**
 * Used for the stocking toes, both hats, the robe and the sleeves, which keeps the loose pieces
 * matched to the figure.
 */
const velvet = k.mix('teal', 'pine', 0.3);
const tomcat = k.mix('slate', 'iron', 0.4);

/**
 * The leaves are placed by hand where the branches end: the first branch stops at (2, -44) and its
 * leaf sits at (2, -46). Moving the end of a branch means moving its leaf too.
 */
const twig = k.scaled(
  0.86,
  unit(
    shadow(2, 4, 52, 18),
    tube(path('M-46 6Q-22 4 -8 -12Q4 -26 2 -44'), plank, 12),
    tube(path('M-10 -10Q12 -12 26 -26Q36 -34 46 -30'), plank, 10),
    tube(path('M-26 2Q-34 -12 -30 -26'), plank, 8),
    at(2, -46, k.leaf(32, 20, wool), { rotate: -14 }),
    at(46, -30, k.leaf(28, 18, 'honey'), { rotate: 76 }),
    at(-30, -27, k.leaf(22, 14, 'honey'), { rotate: -30 }),
  ),
);

/** Foot, heel and leg of a stocking whose toe looks to the right. */
const stocking = (height: number) => {
  const h = height;
  // All coordinates are fractions of the height, with the sole on y 0. For a height of 92 the top
  // edge runs from x -13.8 to 13.8 at y -92, and the toe meets the floor at x 40.5.
  const outline = path(
    `M${-h * 0.15} ${-h}L${h * 0.15} ${-h}C${h * 0.13} ${-h * 0.6} ${h * 0.11} ${-h * 0.4} ${h * 0.16} ${-h * 0.27}C${h * 0.36} ${-h * 0.27} ${h * 0.5} ${-h * 0.16} ${h * 0.44} 0L${-h * 0.06} 0C${-h * 0.22} ${-h * 0.02} ${-h * 0.2} ${-h * 0.2} ${-h * 0.17} ${-h * 0.4}Z`,
  );
  // Five stripes start 0.19 of the height apart and are 0.09 thick, from 0.92 down to 0.16 above
  // the sole. They reach from -h to h, far wider than the leg, so they count on `body` to keep
  // `on` art inside the outline.
  return body(outline, 'cream', {
    on: [
      k.times(5, (index) =>
        flat(
          path(
            `M${-h} ${-h * (0.92 - index * 0.19)}Q0 ${-h * (0.88 - index * 0.19)} ${h} ${-h * (0.92 - index * 0.19)}L${h} ${-h * (0.83 - index * 0.19)}Q0 ${-h * (0.79 - index * 0.19)} ${-h} ${-h * (0.83 - index * 0.19)}Z`,
          ),
          wool,
        ),
      ),
      flat(k.ellipse(h * 0.46, -h * 0.06, h * 0.16, h * 0.2), velvet),
    ],
  });
};
/**
 * The second stocking stands 6 lower and is listed later, so it lies over the toe of the first.
 */
const stockings = unit(
  shadow(4, 3, 54, 18),
  at(-24, -2, stocking(92), { rotate: -5 }),
  at(14, 4, stocking(98), { rotate: 4 }),
);

const hat = unit(
  shadow(2, 2, 68, 26),
  at(0, -14, witchHat(40, velvet, 'flame')),
  at(-44, -20, [
    body(k.circle(0, 0, 11), 'lemon', { line: 2.8, gloss: true }),
    at(0, -9, k.leaf(26, 13, 'moss'), { rotate: -62 }),
  ]),
);

/** Besom from its tip at (0, 0) to the right. */
const besom = (length: number) => {
  // Handle and straw meet at this x, so both use it. `length` is not the full reach: the straw's
  // tip lies at 1.03 of it, which is 168.9 for a besom of 164.
  const brush = length * 0.62;
  // The bands come last, to lie over the straw, and the second is taller because the brush widens:
  // at length 164 their half heights are 10.2 and 15.1.
  return k.art(
    tube(path(`M0 0Q${length * 0.3} ${-length * 0.05} ${brush} 0`), plank, length * 0.05),
    body(
      path(
        `M${brush} ${-length * 0.045}C${length * 0.74} ${-length * 0.18} ${length * 0.86} ${-length * 0.17} ${length} ${-length * 0.12}L${length * 0.95} ${-length * 0.05}L${length * 1.03} 0L${length * 0.95} ${length * 0.05}L${length} ${length * 0.13}C${length * 0.86} ${length * 0.17} ${length * 0.74} ${length * 0.18} ${brush} ${length * 0.045}Z`,
      ),
      'straw',
      {
        on: [-0.08, -0.03, 0.03, 0.08].map((y) =>
          stroke(
            k.line([brush, y * length * 0.3], [length * 1.04, y * length]),
            'straw',
            length * 0.016,
            'dark',
          ),
        ),
      },
    ),
    [0.655, 0.715].map((part, index) =>
      k.band(
        k.line(
          [length * part, -length * (0.062 + index * 0.03)],
          [length * part, length * (0.062 + index * 0.03)],
        ),
        wool,
        length * 0.042,
      ),
    ),
  );
};

const broom = unit(
  shadow(0, 4, 60, 16, 0.3),
  k.lit('lemon', at(-70, -22, besom(164), { rotate: -32 })),
  at(-58, -64, k.sparkle(13)),
  at(24, -18, k.sparkle(11)),
  at(60, -34, k.sparkle(13)),
);

/**
 * Kept in three parts because the figure uses them as separate limbs, with two states for the
 * eyes. Head and eyes are drawn around the same (0, 0), so `catHead` and `catEyes` must keep the
 * same `at`. The ears precede the skull, which hides their lower edges.
 */
const cat = {
  body: [
    tube(path('M12 -8Q34 -10 32 -34Q30 -48 40 -52'), tomcat, 9),
    body(path('M-17 2C-22 -22 -12 -40 0 -42C14 -40 22 -20 18 2Z'), tomcat, {
      on: flat(k.ellipse(-2, -10, 8, 16), 'cream'),
    }),
  ],
  head: [
    pair((side) =>
      at(
        side * 11,
        -12,
        [body(path('M-8 4L0 -15L8 4Z'), tomcat, { line: 2.8 }), flat(path('M-3 3L0 -7L4 3Z'), 'rose')],
        {
          rotate: side * 15,
        },
      ),
    ),
    body(k.ellipse(0, 0, 20, 17), tomcat),
    flat(k.ellipse(0, 8, 8, 6), 'cream'),
    flat(k.ellipse(0, 5, 2.8, 2.2), 'rose', 'line'),
  ],
  eyes: {
    open: pair((side) => [
      flat(k.ellipse(side * 8, -2, 5.4, 6), 'lemon', 'light'),
      flat(k.ellipse(side * 8, -2, 1.8, 5), 'ink', 'line'),
    ]),
    closed: pair((side) => stroke(path(`M${side * 13} -2Q${side * 8} 3 ${side * 3} -2`), 'ink', 2.8)),
  },
};

const hair = k.mix('flame', 'copper', 0.35);

/** Flies past, her tomcat behind her. */
export const witch: k.Limbs = {
  shadow: { art: shadow(4, 2, 66, 14, 0.3) },
  broom: { at: [0, -70], art: at(-112, 16, besom(222), { rotate: -8 }) },
  cat: { on: 'broom', at: [72, -84], art: at(0, -6, cat.body) },
  catHead: { on: 'cat', at: [66, -128], art: k.art(cat.head) },
  catEyes: {
    on: 'catHead',
    at: [66, -128],
    art: { open: k.art(cat.eyes.open), closed: k.art(cat.eyes.closed) },
  },
  body: {
    on: 'broom',
    at: [-16, -70],
    art: [
      // One leg over the other, shoes with points.
      [
        [-24, 6],
        [-2, 12],
      ].map(([x, y], index) => [
        tube(path(`M${x! + 8} ${y! - 12}Q${x! - 2} ${y! + 8} ${x! - 4} ${y! + 26}`), 'cream', 13),
        [2, 12, 22].map((down) =>
          stroke(
            k.line([x! - 8 + (22 - down) * 0.2, y! + down], [x! + 4 + (22 - down) * 0.2, y! + down]),
            wool,
            5,
            'base',
          ),
        ),
        at(
          x! - 5,
          y! + 32,
          body(
            path('M9 -10C12 2 8 9 0 10L-18 8C-30 6 -34 -4 -30 -10C-26 -2 -20 -2 -12 -6L-8 -12Z'),
            'timber',
            { line: 3 },
          ),
          { rotate: index * 8 },
        ),
      ]),
      body(
        path('M-18 -62C-6 -66 8 -66 18 -62C26 -44 34 -18 44 -2C26 12 -20 14 -46 6C-40 -16 -26 -40 -18 -62Z'),
        velvet,
        {
          on: [
            stroke(path('M-52 -4Q0 14 52 -12'), wool, 7, 'base'),
            k.band(path('M-26 -38Q0 -30 28 -40'), 'timber', 9),
            body(k.rect(-7, -41, 14, 12, 3), 'gold', { line: 2.2 }),
          ],
        },
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-30, -124],
    art: k.arm(
      [
        [0, 0],
        [-20, 18],
        [-34, 38],
      ],
      velvet,
      'skin',
      { width: 14, cuff: wool },
    ),
  },
  rightArm: {
    on: 'body',
    at: [-2, -124],
    art: k.arm(
      [
        [0, 0],
        [16, 18],
        [8, 40],
      ],
      velvet,
      'skin',
      { width: 14, cuff: wool },
    ),
  },
  head: {
    on: 'body',
    at: [-16, -132],
    art: at(0, -28, [
      body(path('M-34 -16C-52 6 -50 34 -58 44C-34 54 34 54 62 40C52 30 52 4 34 -16Z'), hair, {
        on: [-40, -26, 30, 44].map((x) =>
          stroke(path(`M${x * 0.8} -6Q${x * 1.1} 20 ${x} 50`), hair, 3, 'dark'),
        ),
      }),
      k.skull(35, 'skin', 'coral', false),
      body(
        path('M-35 4C-38 -26 -20 -36 0 -36C22 -36 38 -24 35 4C26 -4 14 -14 4 -20C-8 -10 -22 -2 -35 4Z'),
        hair,
      ),
      at(0, 13, k.nose(6)),
      at(0, 20, k.smile(18, true)),
    ]),
  },
  eyes: { on: 'head', at: [-16, -158], art: k.eyes(35, 'leaf', { lashes: true }) },
  hat: { on: 'head', at: [-16, -182], art: at(0, -4, witchHat(35, velvet, amber), { rotate: -6 }) },
};

/**
 * Applied only after posing: the exported `witch` limbs keep their unscaled measures, so her besom
 * of 222 comes out about 217.6 long in `flying`.
 */
export const WITCH_SCALE = 0.98;
export const flying = k.spaced(0.52, 0.06, k.scaled(WITCH_SCALE, unit(k.posed(witch))));

export const sets = [k.family('hlwitch', [twig, stockings, hat, broom, flying])];
