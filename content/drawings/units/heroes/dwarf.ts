/*
 * Draws the 'dwarf' family: a cap on its own and the dwarf who wears one like it. Her figure is a
 * record of limbs, placed in shared coordinates and linked by `on`, which `k.posed` turns into art
 * for a single unit. Both caps come from `k.dwarfCap` with the same sprig pinned on, so the loose
 * piece matches the figure.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * The berry follows the leaves and covers the point where they meet. The sprig is pinned by hand,
 * at (-25, -35) on the worn cap of 46 and (-26, -36) on the loose one of 47, so a new cap size
 * needs a new spot.
 */
const sprig = [
  at(0, 0, k.leaves(3, 25, 90), { rotate: -20 }),
  at(0, 3, k.body(k.circle(0, 0, 6.5), 'red', { line: 2.4 })),
];

/** The dwarf with her lamp. She leans on her pickaxe: raised, it would hide what lies behind her. */
export const dwarf: k.Limbs = {
  shadow: { art: shadow(6, 2, 66, 18) },
  pickaxe: { on: 'body', at: [46, -46], art: at(4, 0, k.pickaxe(62, 'slate', 'wood'), { rotate: 170 }) },
  body: {
    art: [
      k.feet(19, 15, 'timber'),
      k.gown([-74, 25], [-15, 42], 'moss', [
        k.body(k.path('M-20 -80L20 -80L27 0L-27 0Z'), 'brick', { line: 3 }),
        k.times(2, (index) => [
          k.stroke(k.line([-8, -62 + index * 12], [8, -56 + index * 12]), 'cream', 3, 'base'),
          k.stroke(k.line([8, -62 + index * 12], [-8, -56 + index * 12]), 'cream', 3, 'base'),
        ]),
      ]),
      k.body(k.path('M-39 -34C-16 -26 16 -26 39 -34L41 -23C16 -15 -16 -15 -41 -23Z'), 'timber', { line: 3 }),
      k.body(k.rect(-12, -34, 24, 19, 5), 'gold', { line: 3 }),
      k.flat(k.rect(-5, -28, 10, 7, 2), 'timber', 'dark'),
    ],
  },
  lamp: {
    on: 'leftArm',
    at: [-50, -44],
    art: at(0, 31, [k.lantern(31, 'lemon', 'copper')]),
  },
  leftArm: {
    on: 'body',
    at: [-26, -66],
    art: k.arm(
      [
        [0, 0],
        [-20, 8],
        [-29, 20],
      ],
      'moss',
      'skin',
      { cuff: 'cream' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [26, -66],
    art: k.arm(
      [
        [0, 0],
        [14, 16],
        [19, 14],
      ],
      'moss',
      'skin',
      { cuff: 'cream' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -74],
    art: at(0, -38, [
      k.body(k.path('M-48 -14C-50 -62 50 -62 48 -14C52 26 40 40 0 40C-40 40 -52 26 -48 -14Z'), 'flame'),
      at(-41, 18, k.plait(56, 'flame', 'gold', -8)),
      at(41, 18, k.plait(56, 'flame', 'gold', 8)),
      k.skull(46, 'skin', 'coral', false),
      [-1, 1].map((side) =>
        [
          [-4, -1],
          [3, -3],
          [1, 4],
        ].map(([x, y]) => k.flat(k.circle(side * 25 + x!, 14 + y!, 1.7), 'clay', 'dark', 0.8)),
      ),
      at(0, 13, k.nose(7.5)),
      at(0, 24, k.smile(20, true)),
      k.body(
        k.path(
          'M-48 8C-50 -32 -30 -50 4 -50C34 -50 50 -30 48 8C44 -6 38 -18 24 -24C8 -24 -4 -22 -12 -16C-28 -16 -42 -8 -48 8Z',
        ),
        'flame',
      ),
      k.brows(46, 'brick'),
    ]),
  },
  eyes: { on: 'head', at: [0, -112], art: k.eyes(46, 'sea', { lashes: true }) },
  cap: { on: 'head', at: [0, -112], art: [k.dwarfCap(46), at(-25, -35, sprig)] },
};

/**
 * The worn cap shares its `at` of (0, -112) with the eyes, which is also the head's centre, -74 -
 * 38. Its art is thus drawn around a head's middle, and the loose cap is moved down by 15 to sit
 * on its shadow. The dark ellipse comes first, as the underside behind the brim.
 */
const cap = unit(
  shadow(2, 2, 56, 24),
  at(0, 15, [
    k.flat(k.ellipse(0, -18, 44, 15), 'pine', 'line'),
    k.dwarfCap(47),
    at(-26, -36, sprig),
    k.highlight(
      [
        [-30, -52],
        [-18, -68],
      ],
      4,
      0.5,
    ),
  ]),
);

export const sets = [k.family('dwarf', [cap, k.spaced(0.38, 0.09, unit(k.posed(dwarf)))])];
