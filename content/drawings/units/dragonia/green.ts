/*
 * Draws a green dragon at four stages, from an egg to a grown animal built of separate limbs.
 * `face` makes a head with its eyes for a given radius and `shell` the plated back; the hatchling
 * and the grown dragon use both. Art is listed from back to front, so a piece covers what stands
 * before it in the list, and negative y points upwards. The grown dragon stays a set of named
 * limbs until the last line, which turns it into one drawing beside the younger three.
 */
import * as k from '../../kit.ts';
import { sized } from './parts.ts';

const { at, eggCap, flesh, paw, shadow, unit } = k;

export const skin = k.mix('leaf', 'pine', 0.25);
const belly = k.mix('lemon', 'cream', 0.5);
const plate = k.mix('copper', 'honey', 0.4);
const horn = k.mix('sand', 'honey', 0.2);

/** Broad as a toad's, its eyes on top under heavy lids; (0, 0) is its middle. */
export const face = (r: number, { tooth = true }: { tooth?: boolean } = {}) => {
  // Shares its centre with the eye in `lid`, so the two must move together. At r = 46 the bulge
  // has radius 16.56 and the eye 12.42, which leaves a rim of about 4.
  const bulge = (side: number) => k.circle(side * r * 0.62, -r * 0.56, r * 0.36);
  const lid = (side: number, isOpen: boolean) => {
    const [x, y, e] = [side * r * 0.62, -r * 0.56, r * 0.27];
    // An open eye stacks smaller and smaller ellipses, then lays a flap of skin over their top.
    // The shine is not multiplied by `side`, so it falls left of the middle in both eyes. Strokes
    // have a least width: 46 * 0.05 is 2.3, so 2.4 is used.
    return isOpen
      ? [
          k.flat(k.ellipse(x, y, e, e * 1.04), 'ink', 'line'),
          k.flat(k.ellipse(x, y + e * 0.12, e * 0.82, e * 0.78), 'lemon'),
          k.flat(k.ellipse(x, y + e * 0.22, e * 0.5, e * 0.56), 'ink', 'line'),
          k.flat(k.circle(x - e * 0.26, y + e * 0.02, e * 0.22), 'milk', 'shine'),
          k.flat(
            k.path(
              `M${x - e * 1.2} ${y - e * 0.1}Q${x} ${y - e * 0.42} ${x + e * 1.2} ${y - e * 0.1}C${x + e * 1.1} ${y - e * 1.5} ${x - e * 1.1} ${y - e * 1.5} ${x - e * 1.2} ${y - e * 0.1}Z`,
            ),
            skin,
            'light',
          ),
          k.stroke(
            k.path(`M${x - e * 1.14} ${y - e * 0.1}Q${x} ${y - e * 0.42} ${x + e * 1.14} ${y - e * 0.1}`),
            skin,
            Math.max(2.4, r * 0.05),
          ),
        ]
      : [
          k.stroke(
            k.curve([
              [x - e, y + e * 0.2],
              [x, y + e * 0.56],
              [x + e, y + e * 0.2],
            ]),
            'ink',
            Math.max(2.6, r * 0.06),
          ),
        ];
  };
  const both = (make: (side: 1 | -1) => k.Art) => [make(-1), make(1)];
  const skull = k.blob(
    sized(r, [
      [0, -0.56],
      [0.8, -0.5],
      [1.24, 0.02],
      [1.22, 0.42],
      [0.7, 0.74],
      [0, 0.8],
      [-0.7, 0.74],
      [-1.22, 0.42],
      [-1.24, 0.02],
      [-0.8, -0.5],
    ]),
  );
  // Head and eyes come back apart but on one origin, because the grown dragon needs open and
  // closed eyes as a limb of their own. Whoever draws both must put the eyes after the head.
  // Without `tooth` the horn on the nose shrinks too, from 0.42 to 0.26 of r.
  return {
    head: [
      k.bodies([bulge(-1), bulge(1), skull], skin),
      k.clip(
        skull,
        k.flat(
          k.path(
            `M${-r * 1.3} ${r * 0.1}C${-r * 0.8} ${r * 0.42} ${r * 0.8} ${r * 0.42} ${r * 1.3} ${r * 0.1}L${r * 1.3} ${r}L${-r * 1.3} ${r}Z`,
          ),
          belly,
          'base',
          0.9,
        ),
        both((side) => k.glow(side * r * 0.98, r * 0.06, r * 0.2, 'coral', 0.8, r * 0.14)),
      ),
      k.stroke(
        k.curve(
          sized(r, [
            [-1.1, 0.06],
            [-0.94, 0.22],
            [-0.4, 0.36],
            [0, 0.32],
            [0.4, 0.36],
            [0.94, 0.22],
            [1.1, 0.06],
          ]),
        ),
        skin,
        Math.max(2.8, r * 0.065),
      ),
      both((side) => k.flat(k.ellipse(side * r * 0.24, r * 0.04, r * 0.06, r * 0.045), skin, 'line')),
      k.body(
        k.poly(
          [
            [-r * 0.12, r * 0.02],
            [r * 0.12, r * 0.02],
            [0, -r * (tooth ? 0.42 : 0.26)],
          ],
          2,
        ),
        horn,
        { line: 2.6, depth: 1 },
      ),
      tooth &&
        k.body(
          k.poly(
            [
              [r * 0.5, r * 0.35],
              [r * 0.74, r * 0.31],
              [r * 0.64, r * 0.1],
            ],
            2,
          ),
          'milk',
          { line: 2.4, depth: 1 },
        ),
    ],
    eyes: { open: k.art(both((side) => lid(side, true))), closed: k.art(both((side) => lid(side, false))) },
  };
};

/** A dome of plates with a row of spikes, its foot at (0, 0). */
const shell = (w: number, h: number) => {
  const dome = k.path(
    `M${-w * 0.34} 0C${-w * 0.56} ${-h * 0.1} ${-w * 0.56} ${-h} 0 ${-h}C${w * 0.56} ${-h} ${w * 0.56} ${-h * 0.1} ${w * 0.34} 0Z`,
  );
  const size = Math.max(24, w * 0.25);
  // `x` is a part of the width; spikes sink and lean outwards with distance from the middle. For
  // shell(172, 142), x = 0.36 lands at (61.9, -111.6), turned by 39.6 degrees. The dome is drawn
  // afterwards and hides their feet.
  const spike = (x: number) =>
    at(
      x * w,
      -h * (0.98 - x * x * 1.5),
      k.body(
        k.poly(
          [
            [-size * 0.36, 6],
            [size * 0.36, 6],
            [0, -size * 0.62],
          ],
          3,
        ),
        horn,
        { line: 3 },
      ),
      { rotate: x * 110 },
    );
  return k.art(
    [-0.36, -0.13, 0.13, 0.36].map(spike),
    k.body(dome, k.shade(plate, -0.34), {
      on: k.times(4, (row) =>
        k.times(6, (column) => {
          // Lays a honeycomb: 2.5 centres the six columns, odd rows move half a plate sideways,
          // and rows stand 0.86 of a plate apart so that the hexagons interlock. With plates of
          // 43, row 0 starts at x = -107.5 and row 1 at -86.
          const [x, y] = [(column - 2.5 + (row % 2) / 2) * size, -h * 0.9 + row * size * 0.86];
          return [
            k.flat(k.poly(k.around(6, x, y, size * 0.5, size * 0.48), 3), plate),
            k.flat(k.poly(k.around(6, x - 2, y - 2, size * 0.3, size * 0.28), 3), plate, 'light'),
          ];
        }),
      ),
    }),
  );
};

const club: k.Station[] = [
  [0, 0, 44],
  [30, 10, 34],
  [56, 0, 24],
  [70, -22, 18],
];

const own = face(46);
/**
 * In the body's art the shell comes first, then the hind paws, then the belly in front. The eyes'
 * -90 is the head's -76 plus the -14 by which its art is raised; shift either and the eyes must
 * follow, or they leave their bulges.
 */
export const greenDragon: k.Limbs = {
  shadow: { art: shadow(10, 2, 96, 30) },
  tail: {
    on: 'body',
    at: [36, -26],
    art: [
      flesh(club, skin),
      at(72, -34, [
        k.body(k.star(0, 0, 26, 8, 0.7, 3), plate),
        k.body(k.circle(0, 0, 12), horn, { line: 2.6 }),
      ]),
    ],
  },
  leftWing: {
    on: 'body',
    at: [-52, -128],
    art: at(0, 0, k.wing(44, skin, { web: belly, fingers: 3 }), { flip: true }),
  },
  rightWing: { on: 'body', at: [54, -128], art: k.wing(44, skin, { web: belly, fingers: 3 }) },
  body: {
    art: [
      at(0, -16, shell(172, 142)),
      [-1, 1].map((side) => at(side * 58, 2, paw(32, skin, 'cream'))),
      k.body(
        k.blob([
          [-46, -90],
          [46, -90],
          [62, -40],
          [44, -6],
          [0, 0],
          [-44, -6],
          [-62, -40],
        ]),
        skin,
        {
          on: [
            k.flat(k.ellipse(0, -34, 40, 46), belly),
            [-44, -26, -10].map((y) => k.stroke(k.path(`M-44 ${y}Q0 ${y + 12} 44 ${y}`), belly, 2.8, 'dark')),
          ],
        },
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-42, -54],
    art: [
      flesh(
        [
          [0, 0, 30],
          [-4, 26, 28],
          [0, 46, 26],
        ],
        skin,
      ),
      at(0, 60, paw(30, skin)),
    ],
  },
  rightArm: {
    on: 'body',
    at: [42, -54],
    art: [
      flesh(
        [
          [0, 0, 30],
          [4, 26, 28],
          [0, 46, 26],
        ],
        skin,
      ),
      at(0, 60, paw(30, skin)),
    ],
  },
  head: { on: 'body', at: [0, -76], art: at(0, -14, own.head) },
  eyes: { on: 'head', at: [0, -90], art: own.eyes },
};

/** Spots and plates like those of its back. */
const eggArt = (r: number) =>
  k.times(3, (row) =>
    k.times(4, (column) => {
      // Four columns centred by 1.5, odd rows half a column over. For r = 34 the rows sit at y =
      // -39.4, -23.8 and -8.2.
      const [x, y] = [(column - 1.5 + (row % 2) / 2) * r * 0.56, -r * 1.16 + row * r * 0.46];
      return [
        k.flat(k.poly(k.around(6, x, y, r * 0.3, r * 0.28), 3), plate, 'line', 0.8),
        k.flat(k.poly(k.around(6, x, y, r * 0.25, r * 0.23), 3), plate),
      ];
    }),
  );
const moss = (w: number) => [
  at(-w * 0.5, 3, k.grass(w * 0.34, 'moss')),
  at(w * 0.52, 4, k.grass(w * 0.3, 'moss')),
];
/**
 * The spikes come before the egg so that it covers their feet. Scaling x alone by 1.22 widens the
 * egg, and its spots with it, but adds no height.
 */
const egg = unit(
  shadow(0, 3, 58),
  [-1, 0, 1].map((side) =>
    at(
      side * 15,
      -80 + Math.abs(side) * 6,
      k.body(
        k.poly(
          [
            [-8, 6],
            [8, 6],
            [0, -15],
          ],
          2,
        ),
        horn,
        { line: 2.8 },
      ),
      { rotate: side * 26 },
    ),
  ),
  at(0, 0, k.dragonEgg(84, skin, { on: eggArt(34) }), { scale: [1.22, 1] }),
  moss(70),
);
/**
 * `tooth` has no effect on the eyes, so they can come from a second call; only the radius, 35, has
 * to agree. The cap follows the eyes and so lies over them.
 */
const hatching = unit(
  shadow(0, 3, 64),
  at(
    0,
    0,
    k.dragonEgg(98, skin, {
      on: eggArt(40),
      hatching: at(0, -14, [
        face(35, { tooth: false }).head,
        face(35).eyes.open,
        at(2, -30, eggCap(40, skin, eggArt(26)), { rotate: 8 }),
      ]),
    }),
    { scale: [1.16, 1] },
  ),
  moss(78),
);
/**
 * Its head is large for its back: 41 to a shell of 126, against 46 to 172 when grown.
 */
const hatchling = unit(
  shadow(6, 3, 66),
  at(
    34,
    -14,
    flesh(
      [
        [0, 0, 26],
        [20, 6, 18],
        [32, -6, 13],
      ],
      skin,
    ),
  ),
  at(66, -24, k.body(k.circle(0, 0, 10), plate, { line: 3 })),
  [-1, 1].map((side) =>
    at(
      side * 38,
      -88,
      at(0, 0, k.wing(26, skin, { web: belly, fingers: 3, claws: false }), { flip: side < 0 }),
    ),
  ),
  at(0, -10, shell(126, 104)),
  [-1, 1].map((side) => at(side * 36, 2, paw(24, skin))),
  k.body(
    k.blob([
      [-30, -54],
      [30, -54],
      [38, -20],
      [0, 0],
      [-38, -20],
    ]),
    skin,
    { on: k.flat(k.ellipse(0, -20, 24, 26), belly) },
  ),
  [-1, 1].map((side) => at(side * 16, 3, paw(21, skin))),
  at(0, -62, [face(41, { tooth: false }).head, face(41).eyes.open]),
);

export const sets = [k.family('dragongreen', [egg, hatching, hatchling, unit(k.posed(greenDragon))])];
