/*
 * Draws the places where wood, iron and coal are gathered, each as a family of three units that
 * grow from small to rich. Trees come from oak, which scales one crown and trunk, except for the
 * youngest, which is drawn by hand; iron piles repeat the imported ore at different sizes; coal
 * piles combine layered rock with loose lumps. Every unit starts with its shadow, and the shadows
 * widen along with the stages. Inside a unit, later entries stand in front of earlier ones, so the
 * order of the lists matters.
 */
import * as k from '../../kit.ts';
import { ore } from './goods.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Shared by the sapling's foliage and the crowns made by oak, so that the three ages of tree keep
 * one colour.
 */
const oakLeaf = k.mix('leaf', 'pine', 0.35);
/**
 * Used for the loose lumps and for the seams in the rock, which keeps both recognisable as the
 * same coal.
 */
const soot = k.shade('slate', -0.82);

/** Acorn hanging from (0, 0). */
const acorn = (size = 20) => [
  body(
    path(
      `M${-size * 0.36} ${size * 0.3}C${-size * 0.34} ${size} ${size * 0.34} ${size} ${size * 0.36} ${size * 0.3}Z`,
    ),
    'honey',
    {
      line: 2.6,
      gloss: true,
    },
  ),
  body(
    path(
      `M${-size * 0.48} ${size * 0.38}C${-size * 0.44} ${-size * 0.1} ${size * 0.44} ${-size * 0.1} ${size * 0.48} ${size * 0.38}Z`,
    ),
    'umber',
    {
      line: 2.6,
    },
  ),
];

/** Wide crown in three clumps on a trunk that forks; (0, 0) is between its roots. */
const oak = (s: number, on: k.Art) => {
  // Scales the points and the thickness together, so a branch keeps its proportions: 15 becomes
  // 12.6 at s 0.84 and 16.8 at s 1.12. The strokes of bark grain further down keep a fixed width
  // of 3 at every size.
  const limb = (way: k.Point[], width: number) =>
    tube(
      way.map(([x, y]) => [x * s, y * s]),
      'bark',
      width * s,
    );
  // Position and both radii are given for s = 1 and multiplied here. At s 0.84 the left clump
  // moves from (-52, -98) to (-43.68, -82.32), and its radii shrink from 38 and 30 to 31.92 and
  // 25.2. The last number only changes the shade, which lets overlapping clumps stand out from
  // each other.
  const clump = (x: number, y: number, rx: number, ry: number, deep: number) =>
    at(x * s, y * s, k.foliage(rx * s, ry * s, k.shade(oakLeaf, deep)));
  // Branches come first so that the trunk covers their lower ends, and the clumps come last so
  // that the crown hides the tops of both. The caller's art goes in between: it lies over the bark
  // but under the leaves. It is not multiplied by s, so it must be drawn for the size of the tree
  // it is meant for.
  return [
    limb(
      [
        [-4, -40],
        [-30, -70],
        [-50, -84],
      ],
      15,
    ),
    limb(
      [
        [4, -40],
        [30, -66],
        [52, -78],
      ],
      15,
    ),
    body(
      path(
        `M${-15 * s} ${-84 * s}C${-12 * s} ${-40 * s} ${-14 * s} ${-16 * s} ${-34 * s} ${4 * s}C${-20 * s} ${6 * s} ${-12 * s} ${2 * s} ${-6 * s} ${8 * s}C${2 * s} ${2 * s} ${14 * s} ${12 * s} ${34 * s} ${6 * s}C${14 * s} ${-14 * s} ${12 * s} ${-40 * s} ${15 * s} ${-84 * s}Z`,
      ),
      'bark',
      {
        on: [
          stroke(
            path(`M${-5 * s} ${-70 * s}C${-2 * s} ${-40 * s} ${-8 * s} ${-20 * s} ${-14 * s} ${-4 * s}`),
            'bark',
            3,
            'dark',
          ),
          stroke(
            path(`M${6 * s} ${-60 * s}C${4 * s} ${-36 * s} ${8 * s} ${-20 * s} ${14 * s} 0`),
            'bark',
            3,
            'dark',
          ),
        ],
      },
    ),
    on,
    clump(0, -128, 46, 34, -0.1),
    clump(-52, -98, 38, 30, -0.06),
    clump(52, -94, 38, 30, -0.14),
    clump(0, -98, 46, 30, 0.04),
  ];
};

/**
 * Does not go through oak, because a sapling has a thin bent stem and no forks. The red tie ends
 * at x 26, where the stake stands, so the two have to be moved together.
 */
const young = unit(
  shadow(0, 3, 44, 19),
  // Tied to its stake, so that no storm takes it.
  tube(k.line([26, 4], [26, -62]), 'straw', 8),
  at(0, 0, [
    tube(
      [
        [0, 2],
        [-2, -30],
        [2, -58],
      ],
      'bark',
      11,
    ),
    tube(k.line([2, -36], [26, -40]), 'red', 4.5, 2.4),
    at(-20, -72, k.foliage(24, 20, oakLeaf)),
    at(20, -76, k.foliage(24, 20, k.shade(oakLeaf, -0.1))),
    at(0, -92, k.foliage(26, 20, oakLeaf)),
    at(-14, -66, acorn(17)),
  ]),
  at(-26, 8, k.grass(20)),
);

/**
 * Nothing sits on this trunk, but the second parameter of oak is required, hence the explicit
 * undefined. The acorns are placed in final coordinates outside oak, so a different scale than
 * 0.84 would leave them hanging off the crown unless they are moved too.
 */
const grown = unit(
  shadow(2, 4, 64, 26),
  oak(0.84, undefined),
  [
    [-46, -78],
    [-8, -70],
    [36, -70],
    [10, -112],
  ].map(([x, y]) => at(x!, y!, acorn(20))),
  at(46, 6, k.stump(17, 13)),
);

/**
 * The owl is handed to oak so that it ends up between trunk and crown. Its hole is 15 wide to each
 * side, which fits this tree because the trunk's upper corners lie at 15 * 1.12 = 16.8; on a
 * smaller tree it would have to shrink.
 */
const old = unit(
  shadow(2, 5, 76, 32),
  oak(1.12, [
    // An owl has moved in.
    at(0, -46, [
      body(k.ellipse(0, 0, 15, 19), k.shade('bark', -0.4), { line: 3 }),
      body(k.ellipse(0, 6, 10, 13), 'tan', { line: 2.6 }),
      [-4.6, 4.6].map((x) => [
        body(k.circle(x, -1, 4.8), 'cream', { line: 2.2 }),
        flat(k.circle(x, -1, 2.2), 'ink', 'line'),
      ]),
      body(
        k.poly(
          [
            [-2.6, 3],
            [2.6, 3],
            [0, 8],
          ],
          1,
        ),
        'gold',
        { line: 2 },
      ),
    ]),
  ]),
  [
    [-64, -102],
    [-20, -92],
    [44, -90],
    [70, -110],
    [4, -150],
    [-36, -134],
  ].map(([x, y]) => at(x!, y!, acorn(23))),
  at(-52, 12, k.mushroom(30, 'clay', 'cream')),
  at(58, 10, k.stuckAxe(46)),
);

/**
 * One ore drawing serves for all the stones: flip mirrors some of them and the scale pairs stretch
 * two in height only, so that neighbours do not look alike. Bigger stones at the back are listed
 * first.
 */
const ironSource = [
  unit(
    shadow(0, 4, 50, 22),
    at(16, -6, ore(54), { flip: true }),
    at(-18, 4, ore(62)),
    at(38, 8, k.grass(16)),
  ),
  unit(
    shadow(0, 5, 66, 30),
    at(-22, -14, ore(84)),
    at(28, -10, ore(74), { flip: true }),
    at(-2, 10, ore(64)),
    at(-54, 10, k.grass(20)),
  ),
  unit(
    shadow(0, 6, 78, 36),
    at(-26, -26, ore(104), { scale: [1, 1.5] }),
    at(32, -22, ore(88), { flip: true, scale: [1, 1.24] }),
    at(-6, 8, ore(92)),
    at(54, 12, ore(42), { flip: true }),
    at(-60, 14, k.pickaxe(78, 'iron', 'clay'), { rotate: 12 }),
  ),
];

const grey = k.mix('stone', 'slate', 0.35);
/**
 * The shape's centre is raised by 0.36 of the size, so (x, y) is close to where the lump rests and
 * not its middle. For size 30 the centre is at -10.8, with 15 and 12.6 as its reach across and
 * upwards.
 */
const lump = (x: number, y: number, size: number) =>
  at(x, y, k.faceted(k.around(6, 0, -size * 0.36, size * 0.5, size * 0.42, 14), soot));

/** Grey rock in which coal lies in black seams, so many of them. */
const layered = (width: number, height: number, lean: number, seams: number) =>
  k.crag(
    width,
    height,
    grey,
    lean,
    k.times(seams, (index) => {
      // Spreads the seams upwards from a fifth of the height, and the step shrinks as their number
      // grows. With height 142 and 3 seams they lie at -28.4, -59.64 and -90.88. Since index stays
      // below seams, none gets as high as 0.86 of the height.
      const y = -height * (0.2 + (index * 0.66) / seams);
      // Half the width, because the rock is centred on x 0. The seam runs to 1.1 times this on
      // both sides, past the nominal edge, so that it does not stop short inside the rock.
      const w = width / 2;
      // Taken from the height of the rock and not from the number of seams, so many seams in one
      // rock move closer together without getting thinner.
      const thick = height * 0.11;
      // The first four points follow the upper edge from left to right and the other four return
      // along the lower edge; a different order would make the outline cross itself. The band dips
      // in the middle and climbs to the right. The light stroke is built from the same y and
      // thick, so it follows its seam.
      return [
        flat(
          k.poly([
            [-w * 1.1, y - thick * 0.9],
            [-w * 0.3, y + thick * 0.1],
            [w * 0.1, y - thick * 0.2],
            [w * 1.1, y - thick * 1.6],
            [w * 1.1, y - thick * 0.3],
            [w * 0.1, y + thick * 1.2],
            [-w * 0.4, y + thick * 1.3],
            [-w * 1.1, y + thick * 0.4],
          ]),
          soot,
        ),
        stroke(k.line([-w * 0.9, y - thick * 0.5], [-w * 0.34, y + thick * 0.3]), soot, 3, 'light', 0.9),
      ];
    }),
  );

/**
 * The seams add up to 1, 3 and 6 over the three stages, which is how the source looks richer. The
 * lumps in the bucket are placed relative to it at (8, 22), unlike the loose ones, which count
 * from the middle of the unit.
 */
const coalSource = [
  unit(shadow(0, 4, 48, 22), at(-6, 0, layered(72, 62, 0.1, 1)), lump(32, 8, 30), lump(12, 14, 24)),
  unit(
    shadow(0, 5, 64, 30),
    at(16, -12, layered(104, 98, 0.3, 2)),
    at(-26, 0, layered(78, 56, -0.3, 1)),
    lump(26, 12, 34),
    lump(2, 18, 28),
    lump(50, 10, 26),
  ),
  unit(
    shadow(0, 6, 76, 36),
    at(-8, -20, layered(128, 142, 0.3, 3)),
    at(36, -6, layered(82, 84, 0.4, 2)),
    at(-42, 2, layered(72, 70, -0.4, 1)),
    at(8, 22, [k.bucket(42, 'wood', false), lump(-9, -30, 20), lump(9, -30, 19), lump(0, -36, 20)]),
    lump(46, 16, 32),
    lump(-20, 24, 28),
    at(-56, 20, k.lantern(26)),
  ),
];

export const sets = [
  k.family('fmwoodsource', [young, grown, old]),
  k.family('fmironsource', ironSource),
  k.family('fmcoalsource', coalSource),
];
