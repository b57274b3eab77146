/*
 * Draws a family of scarecrow pieces, from a tuft of straw to the whole figure. Small builders
 * return art around a (0, 0) of their own, and the units and the figure place, turn and scale
 * them, so a change in one builder can show in several pictures. Parts are listed from back to
 * front, shadow first. In the figure's table of limbs `on` names the parent's key, while `at`
 * counts from the figure's own origin: the hands' -122 is the body's -40, plus 8, minus the
 * sleeve's 90.
 */
import * as k from '../../kit.ts';
import { pair, plank } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * This mix paints stalks and hats; the laces and the pole's lashings use the plain 'straw' paint
 * and do not follow a change here.
 */
const straw = k.mix('straw', 'gold', 0.4);
const coat = k.mix('sea', 'slate', 0.35);
const leather = k.mix('tan', 'wood', 0.4);
const check = k.mix('red', 'coral', 0.3);

/** Stalks that stick out at (0, 0), upwards. */
const wisp = (length: number, count = 7, spread = 80) =>
  k.times(count, (index) => {
    // Steps of 3 visit the slots out of order, so neighbours are not drawn one after the other.
    // With 7 stalks the slots run 0, 3, 6, 2, 5, 1, 4, and a spread of 80 turns them from -40 to
    // 40 degrees. A count divisible by 3 would fill some slots twice and leave others empty, and a
    // count of 1 would divide by zero.
    const turn = ((index * 3) % count) / (count - 1) - 0.5;
    return at(
      0,
      0,
      body(k.petal(length * (0.8 + ((index * 5) % 4) * 0.07), length * 0.15), straw, { line: 2.6, depth: 2 }),
      {
        rotate: turn * spread,
      },
    );
  });

const blades = unit(
  shadow(2, 3, 42, 16),
  at(0, 4, wisp(58, 7, 96)),
  at(0, -6, k.band(path('M-12 -4Q0 2 12 -4'), check, 9)),
);

/**
 * Stalks go up and stems go down from the same point, (-4, -36). The middle stem is 36 long and so
 * ends at y 0, on the ground. The band and the bow come last because they hide the joint.
 */
const bundle = unit(
  shadow(2, 3, 52, 22),
  at(-4, -36, wisp(50, 11, 110)),
  at(
    -4,
    -36,
    k.times(7, (index) =>
      at(0, 0, tube(k.line([0, 0], [0, 36]), straw, 9, 2.8), { rotate: (index - 3) * 11 }),
    ),
  ),
  k.band(path('M-20 -36Q-4 -28 13 -36'), check, 14),
  at(16, -34, k.bow(28, check), { rotate: 30 }),
);

/**
 * The two stitches straddle the left and right edges: each runs from 0.36 to 0.7 of the size, and
 * the edge lies at 0.5.
 */
const patch = (size: number, paint: k.Paint, turn = 0) =>
  at(
    0,
    0,
    [
      body(k.rect(-size / 2, -size / 2, size, size * 0.92, 2), paint, { line: 2.4 }),
      stroke(k.line([-size * 0.7, -size * 0.2], [-size * 0.36, -size * 0.2]), 'cream', 2.6, 'light'),
      stroke(k.line([size * 0.36, size * 0.2], [size * 0.7, size * 0.2]), 'cream', 2.6, 'light'),
    ],
    { rotate: turn },
  );

/** Work glove with its fingers up, straw in its cuff; (0, 0) is the cuff. */
const glove = (size: number, paint: k.Paint, on?: k.Art) =>
  at(
    0,
    0,
    [
      at(0, -4, wisp(30, 7, 90), { rotate: 180 }),
      body(
        path(
          'M-20 0L-22 -30C-26 -46 -24 -60 -17 -60C-11 -60 -12 -48 -10 -44L-9 -68C-8 -78 3 -78 3 -68L4 -46L7 -66C9 -75 19 -73 18 -64L16 -40C24 -50 36 -52 36 -43C34 -32 26 -20 20 0C8 6 -8 6 -20 0Z',
        ),
        paint,
        { on },
      ),
      body(path('M-23 4C-10 12 10 12 23 4L22 -8C10 0 -10 0 -22 -8Z'), check),
    ],
    { scale: size },
  );

/**
 * Each patch goes in through `on`, so the cuff, drawn after the glove's body, stays on top of it.
 * The flip turns the left thumb outwards, as the right one is.
 */
const gloves = unit(
  shadow(2, 4, 62, 20),
  at(-27, -16, glove(0.94, leather, at(0, -24, patch(15, 'moss', 10))), { rotate: -12, flip: true }),
  at(26, -14, glove(1, leather, at(2, -22, patch(16, 'sea', -12))), { rotate: 10 }),
);

/** Worn boot from the side, a toe looking out; (0, 0) is its sole. */
const oldBoot = (height: number) =>
  at(
    0,
    0,
    [
      at(-6, -84, wisp(34, 7, 84)),
      body(
        path('M-30 -88C-16 -80 2 -80 16 -88L15 -44C32 -42 54 -34 56 -12L56 0L-30 0C-34 -30 -26 -56 -30 -88Z'),
        plank,
        {
          on: [
            [-70, -58, -46].map((y) => stroke(k.line([4, y], [18, y + 5]), 'straw', 4, 'base')),
            flat(path('M36 -30L60 -34L60 -8L40 -10Z'), 'ink', 'line'),
            flat(k.ellipse(50, -16, 11, 8), 'skin'),
          ],
        },
      ),
      body(k.rect(-34, -5, 94, 12, 4), 'timber', { line: 3 }),
      at(-14, -34, patch(17, 'moss', 14)),
    ],
    { scale: height / 100 },
  );
/**
 * The smaller boot stands 12 higher and is drawn first, so the bigger one passes in front of it.
 */
const boots = unit(shadow(6, 4, 68, 22), at(-22, -6, oldBoot(82)), at(14, 6, oldBoot(90)));

/**
 * Bars half a step wide run both ways over a square of twice `reach`. At the default size that
 * makes 240 / 16 = 15 bars each way, 8 wide. The grid is far larger than the cloth it decorates,
 * so hand it to a body's `on` rather than placing it bare.
 */
const checked = (paint: k.Paint, size = 16, reach = 120) => [
  k.times(Math.ceil((reach * 2) / size), (index) =>
    flat(k.rect(-reach + index * size, -reach, size / 2, reach * 2), paint, 'base', 0.62),
  ),
  k.times(Math.ceil((reach * 2) / size), (index) =>
    flat(k.rect(-reach, -reach + index * size, reach * 2, size / 2), paint, 'base', 0.62),
  ),
];
const fringe = (x: number, y: number, width: number, turn: number) =>
  at(
    x,
    y,
    k.times(5, (index) =>
      tube(k.line([(index - 2) * width * 0.22, 0], [(index - 2) * width * 0.24, 13]), check, 4, 2),
    ),
    { rotate: turn },
  );

/**
 * The fringes come before the tails, which cover their upper ends. The knot comes last, over the
 * place where both tails meet the loop, with a finer check of 12.
 */
const scarf = k.scaled(
  0.94,
  unit(
    shadow(2, 3, 66, 22),
    fringe(-52, -1, 26, 24),
    fringe(47, -12, 26, -30),
    body(path('M-8 -52C-26 -44 -46 -22 -64 -6L-42 4C-26 -10 -8 -26 10 -38Z'), 'cream', {
      on: checked(check),
    }),
    body(path('M2 -46C18 -42 38 -30 56 -18L40 -2C24 -14 6 -26 -8 -34Z'), 'cream', { on: checked(check) }),
    body(path('M-50 -66C-48 -102 48 -102 50 -66C46 -40 -46 -40 -50 -66Z'), 'cream', { on: checked(check) }),
    flat(path('M-27 -76C-20 -88 20 -88 27 -76C18 -66 -18 -66 -27 -76Z'), 'ink', 'line'),
    body(k.ellipse(2, -42, 16, 14), 'cream', { on: checked(check, 12) }),
  ),
);

/** Frayed straw hat; (0, 0) is the middle of its brim. */
const strawHat = (r: number) => [
  body(
    path(
      `M${-r * 1.7} ${r * 0.04}C${-r * 1.4} ${-r * 0.5} ${r * 1.4} ${-r * 0.5} ${r * 1.7} ${r * 0.04}L${r * 1.36} ${r * 0.12}L${r * 1.3} ${r * 0.36}L${r * 0.9} ${r * 0.28}L${r * 0.5} ${r * 0.5}L${r * 0.1} ${r * 0.34}L${-r * 0.4} ${r * 0.5}L${-r * 0.8} ${r * 0.28}L${-r * 1.24} ${r * 0.34}L${-r * 1.3} ${r * 0.12}Z`,
    ),
    straw,
    {
      on: [0.7, 1.1, 1.4].map((size) =>
        stroke(k.ellipse(0, 0, r * size, r * 0.3 * size), straw, 2.6, 'dark'),
      ),
    },
  ),
  body(
    path(
      `M${-r * 0.92} ${-r * 0.04}C${-r * 0.96} ${-r * 0.7} ${-r * 0.6} ${-r * 1.16} ${-r * 0.1} ${-r * 0.98}C${r * 0.3} ${-r * 1.24} ${r * 0.9} ${-r * 0.9} ${r * 0.92} ${-r * 0.04}C${r * 0.4} ${r * 0.18} ${-r * 0.4} ${r * 0.18} ${-r * 0.92} ${-r * 0.04}Z`,
    ),
    straw,
    {
      on: [
        k.waffle(straw, r * 2, r * 1.3, r * 0.26),
        stroke(
          path(`M${-r * 1.1} ${-r * 0.24}Q0 ${r * 0.06} ${r * 1.1} ${-r * 0.24}`),
          check,
          r * 0.27,
          'base',
        ),
      ],
    },
  ),
  at(r * 0.4, -r * 0.62, patch(r * 0.36, 'moss', 12)),
];
const hat = unit(
  shadow(2, 2, 78, 28),
  at(0, -16, strawHat(54)),
  at(-44, -28, k.flower(44, k.blossom(17, 'sky', { petals: 6 }), { leaves: false }), { rotate: -22 }),
);

/** Coat with torn hems, its arms spread; (0, 0) is the middle between the hems. */
const coatOf = (wide: number) => [
  pair((side) => [
    at(side * wide, -90, wisp(28, 7, 90), { rotate: side * 96 }),
    body(
      path(
        `M${side * 14} -112C${side * 40} -114 ${side * wide * 0.7} -110 ${side * (wide + 4)} -106L${side * (wide - 4)} -98L${side * (wide + 6)} -90L${side * (wide - 2)} -82L${side * (wide + 2)} -74C${side * wide * 0.6} -74 ${side * 40} -70 ${side * 22} -70Z`,
      ),
      coat,
    ),
  ]),
  body(
    path(
      'M-26 -116C-10 -108 10 -108 26 -116C36 -80 42 -40 48 -2L36 -10L30 6L18 -6L8 6L-2 -8L-14 6L-22 -6L-34 4L-38 -8L-48 0C-44 -40 -36 -80 -26 -116Z',
    ),
    coat,
    {
      on: [
        stroke(path('M0 -112L2 10'), coat, 3.6),
        [-92, -66, -40].map((y) => flat(k.circle(10, y, 5), 'gold')),
      ],
    },
  ),
  at(-22, -34, patch(19, check, -8)),
  at(27, -24, patch(16, 'moss', 12)),
];
/**
 * Lowering the coat by 12 brings its collar from -116 to -128, where the hanger's shoulders end.
 * The hook is stroked twice along one path, 8 wide and then 4, which leaves a dark rim of 2 on
 * each side.
 */
const tattered = unit(
  shadow(2, 3, 60, 24),
  tube(k.line([0, 4], [0, -130]), plank, 10),
  at(0, -12, coatOf(66)),
  tube(path('M-16 -128Q0 -116 16 -128'), plank, 8),
  stroke(path('M0 -128Q0 -146 10 -146Q20 -146 18 -136'), 'iron', 8),
  stroke(path('M0 -128Q0 -146 10 -146Q20 -146 18 -136'), 'silver', 4, 'base'),
);

/**
 * Its feet end at y 12, so whoever places the crow must put it that much above its perch.
 */
const crow = [
  body(path('M22 -2L40 8L30 -12Z'), 'iron', { line: 2.6 }),
  body(
    path('M-18 -34C-6 -42 8 -34 12 -22C24 -16 30 -6 24 2C10 8 -8 4 -14 -8C-18 -16 -20 -26 -18 -34Z'),
    'iron',
    {
      on: flat(path('M0 -22C14 -20 24 -8 22 0C8 0 0 -8 0 -22Z'), 'iron', 'dark'),
    },
  ),
  body(path('M-18 -30L-36 -24L-17 -21Z'), 'gold', { line: 2.4 }),
  flat(k.circle(-10, -29, 4.4), 'lemon', 'light'),
  flat(k.circle(-11, -29, 2), 'ink', 'line'),
  [-2, 7].map((x) => stroke(k.line([x, 4], [x, 12]), 'gold', 3, 'dark')),
];

/**
 * The two lashings cross at (0, -109), the point where the sloping bar passes the pole. The mound
 * follows the pole in order to bury its foot.
 */
const pole = unit(
  shadow(2, 3, 50, 22),
  tube(k.line([2, 2], [0, -156]), plank, 15),
  tube(k.line([-76, -104], [74, -114]), plank, 13),
  [-1, 1].map((side) => k.band(k.line([side * 13, -96], [-side * 13, -122]), 'straw', 8)),
  at(0, 4, k.mound(76, 20, 'earth')),
  at(-48, -120, crow),
  at(-30, 8, k.grass(20, 'moss')),
);

/**
 * The pumpkin is lowered by 0.78 of `r` so that a face can share the gourd's (0, 0), as the carved
 * one does.
 */
const gourd = (r: number) => [
  k.glow(0, 0, r * 1.4, 'flame', 0.4),
  at(0, r * 0.78, k.pumpkin(r * 2.2, 'flame')),
];
/**
 * Eleven stalks at steps of 24 degrees fan from -120 to 120 and leave the underside free. Just the
 * `open` face is taken here, while the figure's eyes receive all that `hollowFace` returns.
 */
const carved = unit(
  shadow(2, 4, 74, 30),
  k.times(11, (index) =>
    at(0, -16, body(k.petal(84, 15), straw, { line: 2.6, depth: 2 }), { rotate: (index - 5) * 24 }),
  ),
  at(0, -64, [gourd(71), k.hollowFace(63, 'lemon', { teeth: 2 }).open]),
  at(-30, -130, k.leaf(42, 26, 'moss'), { rotate: -50 }),
);

/** Scares nobody: the crows like him. */
export const scarecrow: k.Limbs = {
  shadow: { art: shadow(4, 3, 66, 28) },
  pole: {
    art: [tube(k.line([0, 4], [0, -100]), plank, 15), tube(k.line([-82, -112], [82, -112]), plank, 11)],
  },
  legs: {
    on: 'pole',
    art: pair((side) => [
      tube(path(`M${side * 14} -50Q${side * 20} -36 ${side * 22} -26`), 'moss', 22),
      at(side * 21, -10, oldBoot(36), { flip: side < 0 }),
    ]),
  },
  body: { on: 'pole', at: [0, -40], art: at(0, 8, coatOf(66)) },
  leftHand: {
    on: 'body',
    at: [-68, -122],
    art: at(-6, 4, glove(0.5, leather), { rotate: -108, flip: true }),
  },
  rightHand: { on: 'body', at: [68, -122], art: at(6, 4, glove(0.5, leather), { rotate: 108 }) },
  crow: { on: 'pole', at: [-62, -148], art: at(0, 2, crow, { scale: 0.94 }) },
  head: { on: 'pole', at: [0, -140], art: at(0, -34, gourd(43)) },
  eyes: { on: 'head', at: [0, -172], art: { ...k.hollowFace(39, 'lemon', { teeth: 2 }) } },
  scarf: {
    on: 'pole',
    at: [0, -138],
    art: [
      fringe(28, 34, 20, -10),
      body(path('M10 -4L32 0L38 34L18 36Z'), 'cream', { on: checked(check, 12) }),
      body(path('M-32 -8C-20 8 20 8 32 -8L30 8C16 20 -16 20 -30 8Z'), 'cream', { on: checked(check, 12) }),
    ],
  },
  hat: { on: 'head', at: [0, -206], art: at(0, 2, strawHat(34), { rotate: -5 }) },
};

export const sets = [
  k.family('hlscarecrow', [
    blades,
    bundle,
    gloves,
    boots,
    scarf,
    hat,
    tattered,
    pole,
    carved,
    unit(k.posed(scarecrow)),
  ]),
];
