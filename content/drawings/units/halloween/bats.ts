/*
 * Draws bats and the trees they live in, and lends the bat's head and colours to other drawings.
 * Small parts come first, an ear, then a head, then whole bats flying or hanging, and the larger
 * scenes place those whole bats at chosen points and sizes. Parts are scaled by a radius and drawn
 * around their own origin, while finished units use fixed coordinates with the ground near y = 0
 * and negative y upwards. Layers are painted in the order listed, so much of the meaning lies in
 * that order. The constants are evaluated from top to bottom at load, so a helper must stand above
 * the first drawing that calls it.
 */
import * as k from '../../kit.ts';
import { amber, gaze, pair, plank, shingle, tombstone } from './parts.ts';

const { at, body, flat, iso, moving, path, shadow, stroke, tube, unit } = k;

// They eat fruit, and sleep late.

export const coat = k.mix('tan', 'honey', 0.45);
/**
 * Colour of the wing membrane, also used for folded wings, coat tails and some roofs. Several
 * calls hand it to k.wing through the shorthand { web }, so renaming this constant would also
 * rename the option; write web: newName there if you do. The castle paints whole wings in this
 * colour and therefore passes a shaded version as the membrane, so that the two stay apart.
 */
export const web = k.mix('berry', 'coral', 0.4);
/**
 * Bare parts of the animal: the inside of the ears, the nose and the feet of standing bats.
 */
const skin = k.mix('rose', 'coral', 0.3);
/**
 * Shared by boughs, the post of the box house and the trees further down, so a change recolours
 * both families.
 */
const bark = k.mix('umber', 'tan', 0.3);

/**
 * The outlines are written for the right side only and mirrored by flip when side is -1. Do not
 * multiply the coordinates by side as well, or the left ear would be turned back. The foot lies
 * slightly below the origin and the tip leans outwards: at length 64 it runs from y = 6.4 to a tip
 * at about (9, -64), while the inner shape stops at 0.74 of the length and leaves a rim of fur.
 */
const ear = (length: number, side: 1 | -1) =>
  at(
    0,
    0,
    [
      body(
        path(
          `M${-length * 0.34} ${length * 0.1}C${-length * 0.46} ${-length * 0.5} ${-length * 0.1} ${-length * 0.9} ${length * 0.14} ${-length}C${length * 0.4} ${-length * 0.7} ${length * 0.46} ${-length * 0.3} ${length * 0.34} ${length * 0.1}Z`,
        ),
        coat,
      ),
      flat(
        path(
          `M${-length * 0.14} ${length * 0.04}C${-length * 0.24} ${-length * 0.4} 0 ${-length * 0.66} ${length * 0.13} ${-length * 0.74}C${length * 0.24} ${-length * 0.5} ${length * 0.26} ${-length * 0.2} ${length * 0.2} ${length * 0.04}Z`,
        ),
        skin,
      ),
    ],
    { flip: side < 0 },
  );

/**
 * The mood changes the eyes alone. An asleep bat gets two sagging arcs in their place, a proud one
 * keeps open eyes and gains brows that rise outwards, and merry is what remains when neither test
 * matches. Lids and brows are a tenth of the radius thick but at least 2.4, so the floor applies
 * below a radius of 24: a head of 15 would give 1.5 and gets 2.4, whereas one of 47 gets 4.7.
 */
export type BatMood = 'merry' | 'asleep' | 'proud';
/** Head of radius `r` around (0, 0): all ears. */
export const batHead = (r: number, mood: BatMood = 'merry'): string =>
  k.art(
    pair((side) => at(side * r * 0.56, -r * 0.58, ear(r * 0.98, side), { rotate: side * 14 })),
    body(k.ellipse(0, 0, r, r * 0.9), coat, { on: flat(k.ellipse(0, r * 0.5, r * 0.6, r * 0.5), 'cream') }),
    pair((side) =>
      mood === 'asleep'
        ? stroke(
            path(
              `M${side * r * 0.62} ${-r * 0.04}Q${side * r * 0.42} ${r * 0.16} ${side * r * 0.22} ${-r * 0.04}`,
            ),
            'ink',
            Math.max(2.4, r * 0.1),
          )
        : [
            flat(k.ellipse(side * r * 0.42, -r * 0.06, r * 0.21, r * 0.27), 'ink', 'line'),
            flat(k.circle(side * r * 0.36, -r * 0.15, r * 0.08), 'milk', 'shine'),
            mood === 'proud' &&
              stroke(
                k.line([side * r * 0.2, -r * 0.3], [side * r * 0.66, -r * 0.44]),
                'ink',
                Math.max(2.4, r * 0.1),
              ),
          ],
    ),
    flat(k.ellipse(0, r * 0.22, r * 0.17, r * 0.12), skin, 'line'),
    stroke(
      path(`M${-r * 0.26} ${r * 0.44}Q0 ${r * 0.6} ${r * 0.26} ${r * 0.44}`),
      'ink',
      Math.max(2, r * 0.08),
    ),
    pair((side) =>
      body(
        path(`M${side * r * 0.2} ${r * 0.5}L${side * r * 0.08} ${r * 0.52}L${side * r * 0.12} ${r * 0.72}Z`),
        'milk',
        { line: 1.6, depth: 0.5 },
      ),
    ),
  );

/** In the air; (0, 0) is the middle of its body, `r` the radius of its head. */
export const flyingBat = (r: number, mood: BatMood = 'merry', lift = 0): string =>
  k.art(
    pair((side) =>
      moving(
        'wing',
        at(side * r * 0.5, r * 0.3, k.wing(r * 2.1, coat, { web, fingers: 3, claws: false }), {
          flip: side < 0,
          rotate: side * (20 - lift),
        }),
        [side * r * 0.5, r * 0.3],
      ),
    ),
    pair((side) => flat(k.ellipse(side * r * 0.3, r * 1.58, r * 0.16, r * 0.2), coat, 'line')),
    body(k.ellipse(0, r * 0.86, r * 0.66, r * 0.72), coat, {
      on: flat(k.ellipse(0, r, r * 0.4, r * 0.52), 'cream'),
    }),
    at(0, -r * 0.2, batHead(r, mood)),
  );

/** Head down under a branch at (0, 0), wrapped up in its wings. */
export const hangingBat = (r: number, mood: BatMood = 'asleep'): string =>
  moving(
    'bat',
    [
      pair((side) => tube(k.line([side * r * 0.24, -2], [side * r * 0.22, r * 0.5]), coat, r * 0.16, 2.4)),
      at(0, r * 2.5, batHead(r * 0.86, mood), { rotate: 180 }),
      body(
        path(
          `M0 ${r * 0.3}C${r * 0.9} ${r * 0.3} ${r * 1.1} ${r * 1.3} ${r * 0.66} ${r * 2.1}L${r * 0.24} ${r * 1.86}L0 ${r * 2.2}L${-r * 0.24} ${r * 1.86}L${-r * 0.66} ${r * 2.1}C${-r * 1.1} ${r * 1.3} ${-r * 0.9} ${r * 0.3} 0 ${r * 0.3}Z`,
        ),
        web,
        {
          on: [
            stroke(path(`M0 ${r * 0.3}Q${r * 0.3} ${r * 1.1} 0 ${r * 2.2}`), web, 3.4),
            pair((side) =>
              stroke(
                path(`M${side * r * 0.2} ${r * 0.3}Q${side * r * 0.7} ${r * 1.1} ${side * r * 0.4} ${r * 2}`),
                web,
                2.8,
                'dark',
              ),
            ),
          ],
        },
      ),
    ],
    [0, 0],
  );

/**
 * The fur trim comes after the ear because it hides the cut edge: the ear's foot ends near y = 0,
 * right where the trim runs. The ring is one circle stroked twice, 5 wide and then 2.6 wide in the
 * base tone, which leaves a border of 1.2 on either side of the line.
 */
const oneEar = unit(
  shadow(2, 4, 40, 16),
  at(0, -6, ear(64, 1), { rotate: -10 }),
  k.furTrim(
    [
      [-25, -3],
      [0, 3],
      [25, -3],
    ],
    17,
    coat,
  ),
  at(-22, -34, [stroke(k.circle(0, 6, 7), 'gold', 5), stroke(k.circle(0, 6, 7), 'gold', 2.6, 'base')]),
);

/**
 * The bundle is painted before the head, so the chin rests on top of it. The mint circle comes
 * last and must follow the head if that moves: with radius 29 at y = -42 the middle of the mouth
 * falls about 15 lower, near -27, and a circle of radius 7 at -28 covers it together with the
 * fangs.
 */
const baby = unit(
  shadow(2, 4, 48, 20),
  body(path('M-40 -22C-40 8 -20 10 0 10C20 10 40 8 40 -22C30 -42 -30 -42 -40 -22Z'), 'sky', {
    on: [
      stroke(path('M-44 -30Q0 8 44 -20'), 'sky', 4, 'dark'),
      [
        [-20, -6],
        [4, 0],
        [24, -8],
      ].map(([x, y]) => flat(k.star(x!, y!, 6), 'lemon')),
    ],
  }),
  at(0, -42, batHead(29)),
  at(0, -28, body(k.circle(0, 0, 7), 'mint', { line: 2.4 })),
);

/**
 * Returns a list of layers to be dropped into a unit. The value y marks roughly the top of the
 * bend: the curve starts 8 below it, ends 2 below it and passes about 2.5 above it in the middle.
 * Callers put the bough after the bats so that the wood lies over the ends of their feet.
 */
const bough = (width: number, y: number) => [
  tube(path(`M${-width} ${y + 8}Q0 ${y - 10} ${width} ${y + 2}`), bark, 11),
  at(width * 0.9, y, k.leaf(24, 14, amber), { rotate: 70 }),
  at(-width * 0.5, y - 2, k.leaf(22, 13, 'honey'), { rotate: -24 }),
];
/**
 * A hanging bat reaches about 3.8 times its r below the point it hangs from, counted to the tips
 * of its upturned ears. With 27 that is some 102 units, so from -98 the ears end near y = 4, level
 * with the shadow. A larger bat needs a higher bough.
 */
const hanging = unit(
  shadow(2, 4, 50, 20),
  tube(path('M-44 2Q-52 -60 -44 -104'), bark, 13),
  at(8, -98, hangingBat(27)),
  bough(50, -104),
);

/**
 * The gap to the shadow makes it float. Feet of a flying bat end at 1.78 times its radius, here
 * about 59 below -64, so they stop some 5 units above zero. The shadow is also given a strength of
 * 0.32, which the drawings standing on the ground leave at the default.
 */
const fluttering = unit(shadow(0, 4, 50, 15, 0.32), at(0, -64, flyingBat(33)));

/** Wings folded like a tail coat. */
const dandy = unit(
  shadow(2, 4, 54, 22),
  pair((side) => body(k.ellipse(side * 13, 1, 13, 8), skin, { line: 2.8 })),
  body(k.ellipse(0, -36, 27, 38), 'cream', {
    on: [-26, -10].map((y) => flat(k.circle(0, y, 4), 'ink', 'line')),
  }),
  pair((side) =>
    body(
      path(
        `M${side * 14} -70C${side * 44} -70 ${side * 54} -40 ${side * 44} 6L${side * 34} -8L${side * 26} 2L${side * 20} -14C${side * 24} -34 ${side * 22} -52 ${side * 14} -70Z`,
      ),
      web,
      { on: stroke(path(`M${side * 20} -64Q${side * 40} -36 ${side * 34} -4`), web, 3.4, 'dark') },
    ),
  ),
  at(0, -96, batHead(36, 'proud')),
  at(0, -62, k.bow(44, 'lemon')),
);

/**
 * The order runs from back to front: cape, feet, body, collar, head, gem. The collar has to come
 * after the body and before the head, so that it stands up behind the face yet closes over the
 * chest. The gem at -66 covers the point where both collar halves meet, between -74 and -66. Here
 * the sides are mirrored by multiplying x by side, not by flip as in the ear.
 */
const count = unit(
  shadow(2, 4, 72, 28),
  body(
    path(
      'M-30 -112C-58 -74 -74 -30 -80 0L-58 -10L-40 6L-20 -6L0 8L20 -6L40 6L58 -10L80 0C74 -30 58 -74 30 -112Z',
    ),
    'pine',
    { on: flat(path('M-20 -110C-46 -60 -56 -30 -60 10L60 10C56 -30 46 -60 20 -110Z'), 'red') },
  ),
  pair((side) => body(k.ellipse(side * 13, 0, 13, 8), skin, { line: 2.8 })),
  body(k.ellipse(0, -42, 29, 42), coat, { on: flat(k.ellipse(0, -36, 18, 32), 'cream') }),
  pair((side) =>
    body(
      path(
        `M${side * 6} -74C${side * 26} -96 ${side * 52} -104 ${side * 60} -122C${side * 64} -92 ${side * 44} -62 ${side * 6} -66Z`,
      ),
      'pine',
      {
        on: flat(
          path(
            `M${side * 10} -72C${side * 30} -84 ${side * 46} -92 ${side * 54} -106C${side * 54} -86 ${side * 36} -70 ${side * 10} -68Z`,
          ),
          'red',
        ),
      },
    ),
  ),
  at(0, -108, batHead(38, 'proud')),
  at(0, -66, k.gem(13, 'lemon')),
);

/**
 * A lift of 26 turns the wings past level: each is rotated by side * (20 - 26), so by 6 degrees in
 * the opposite direction to the usual 20. The two bodies tilt by -8 and 8, which keeps the pair
 * mirrored around the heart although one flies 34 units higher.
 */
const couple = unit(
  shadow(0, 4, 74, 20, 0.32),
  at(-44, -62, flyingBat(30, 'merry', 26), { rotate: -8 }),
  at(44, -96, flyingBat(32, 'merry', 26), { rotate: 8 }),
  at(-6, -148, k.loveHeart(16, 'red')),
);

/**
 * The big bats come before the small ones, so the young overlap their elders where they meet.
 * Moods not given fall back to asleep, which leaves two awake and two sleeping. Their hanging
 * points, from -142 to -146, lie just under the bough at -148 and have to move with it.
 */
const family = unit(
  shadow(2, 4, 76, 26),
  tube(path('M-78 4Q-88 -60 -76 -152'), bark, 15),
  tube(path('M74 4Q84 -80 72 -150'), bark, 13),
  at(-40, -142, hangingBat(31, 'merry')),
  at(30, -142, hangingBat(28)),
  at(-4, -146, hangingBat(18, 'merry')),
  at(58, -144, hangingBat(16)),
  bough(86, -148),
);

const fig = (x: number, y: number, r = 9) => at(x, y, k.fruit(r, k.mix('berry', 'violet', 0.3), true));
/**
 * The mouth's outline appears twice, first filled with ink and then as the clip for the glow and
 * the two pairs of eyes; edit both strings together, or light will spill onto the rock or stop
 * short of the edge. The bat in the entrance hangs from (2, -78), the top of that outline, and is
 * placed after the clip so that it is not cut off. At radius 19 it reaches about 72 down and stays
 * inside the opening.
 */
const cave = unit(
  shadow(2, 6, 84, 40),
  body(
    path(
      'M-82 10C-88 -50 -60 -110 -30 -118C-20 -142 14 -146 26 -124C60 -116 88 -56 82 10C40 30 -40 30 -82 10Z',
    ),
    tombstone,
    {
      on: [
        flat(path('M-90 -30C-60 -40 -60 -80 -30 -84L-20 -130L-100 -130Z'), tombstone, 'light', 0.5),
        flat(path('M-40 -112C-20 -100 10 -116 40 -106L20 -150L-30 -140Z'), 'moss'),
      ],
    },
  ),
  flat(path('M-50 16C-56 -30 -36 -76 0 -78C36 -76 56 -30 50 16C20 24 -20 24 -50 16Z'), 'ink', 'line'),
  k.clip(
    path('M-50 16C-56 -30 -36 -76 0 -78C36 -76 56 -30 50 16C20 24 -20 24 -50 16Z'),
    k.glow(0, 10, 60, 'flame', 0.6),
    [
      [-24, -28],
      [20, -14],
    ].map(([x, y]) => at(x!, y!, gaze(10))),
  ),
  at(2, -78, hangingBat(19, 'merry')),
  at(-66, -118, flyingBat(17)),
  at(62, -146, flyingBat(19)),
  at(54, 14, [fig(0, -8), fig(16, -4, 8)]),
);

/**
 * The hole has radius 19 but the clip only 17, which keeps the glow and the head clear of the gold
 * ring. The head is set 8 below the centre of the hole on purpose: its ear tips then end near
 * -148, inside the clip's top at -151, while the chin at about -112 is cut at -117, so the bat
 * seems to look out from within.
 */
const boxHouse = unit(
  shadow(2, 4, 50, 22),
  tube(k.line([0, 4], [0, -80]), bark, 15),
  pair((side) => tube(k.line([side * 30, -68], [0, -36]), bark, 8)),
  at(4, -74, hangingBat(20, 'merry')),
  body(path('M-44 -80L-48 -170L46 -174L46 -78Z'), plank, {
    on: [
      at(0, -78, k.planks(plank, 110, 100, 18)),
      flat(path('M-40 -78L40 -78L40 -88L-40 -88Z'), 'ink', 'line'),
    ],
  }),
  body(
    path('M-64 -160C-40 -176 -26 -206 -2 -216C22 -206 40 -180 64 -164L54 -152C20 -174 -18 -174 -54 -150Z'),
    web,
  ),
  flat(k.circle(-2, -134, 19), 'ink', 'line'),
  stroke(k.circle(-2, -134, 19), 'gold', 6),
  stroke(k.circle(-2, -134, 19), 'gold', 3, 'base'),
  k.clip(k.circle(-2, -134, 17), [k.glow(-2, -126, 22, 'flame', 0.9), at(-2, -126, batHead(15))]),
  at(62, -126, flyingBat(20)),
  at(-58, -196, flyingBat(16)),
);

/**
 * The storeys are stacked by z and must add up: 14 for the step, 14 + 96 = 110 for the slab, 110 +
 * 10 = 120 for the belfry floor, from which posts, bell and roof are measured. Three posts are
 * painted before the bell and the nearest one, at (0.28, 0.28), after it, so the bell hangs
 * between them. Listing the four together would put the bell in front of that post or behind none.
 */
const belfry = unit(
  shadow({ w: 0.78, d: 0.78 }),
  k.box({ w: 0.78, d: 0.78, h: 14 }, tombstone),
  k.box({ w: 0.6, d: 0.6, h: 96, z: 14 }, tombstone, {
    left: [
      k.bricks(tombstone, 70, 100, 15),
      k.door(24, 42, plank, 'timber'),
      at(0, -72, k.litWindow(18, 24)),
    ],
    right: [k.bricks(tombstone, 70, 100, 15), at(0, -52, k.litWindow(18, 26))],
  }),
  k.box({ w: 0.7, d: 0.7, h: 10, z: 110 }, tombstone),
  at(...iso(0, 0, 120), [
    [
      [-0.28, -0.28],
      [-0.28, 0.28],
      [0.28, -0.28],
    ].map(([u, v]) => at(...iso(u!, v!), tube(k.line([0, 0], [0, -84]), plank, 9))),
    moving(
      'bell',
      at(
        0,
        -74,
        body(path('M-24 44C-14 34 -16 8 0 4C16 8 14 34 24 44C12 52 -12 52 -24 44Z'), 'gold', { gloss: true }),
      ),
      [0, -72],
    ),
    at(-32, -64, hangingBat(13)),
    at(...iso(0.28, 0.28), tube(k.line([0, 0], [0, -84]), plank, 9)),
    k.roof({ w: 0.58, d: 0.58, h: 92 }, 54, web, { over: 0.07, rows: 4 }),
  ]),
  at(68, -176, flyingBat(18)),
  at(-66, -214, flyingBat(15)),
);

/** All its roofs are ears. */
const castle = unit(
  shadow({ w: 0.98, d: 0.94 }),
  k.glow(0, -80, 130, 'flame', 0.3),
  pair((side) =>
    at(side * 30, -96, k.wing(104, web, { web: k.shade(web, 0.24), claws: 'cream', fingers: 4 }), {
      flip: side < 0,
      rotate: side * 14,
    }),
  ),
  k.box({ w: 0.96, d: 0.92, h: 12 }, tombstone),
  at(-34, -32, k.tower(20, 118, { walls: tombstone, roof: shingle, rise: 58 })),
  at(44, -30, k.tower(18, 96, { walls: tombstone, roof: shingle, rise: 52 })),
  at(4, -4, [
    k.cylinder(41, 96, tombstone, { top: 46, on: at(0, 30, k.bricks(tombstone, 110, 140, 15)) }),
    flat(path('M-19 16L-19 -18C-19 -42 19 -42 19 -18L19 16Z'), 'ink', 'line'),
    k.clip(path('M-19 16L-19 -18C-19 -42 19 -42 19 -18L19 16Z'), k.glow(0, 10, 26, 'flame', 1)),
    [-16, -9, -2, 5, 12].map((x) => stroke(k.line([x + 2, -34], [x + 2, 20]), plank, 3.4)),
    pair((side) => at(side * 20, -54, k.litWindow(20, 24))),
    at(0, -134, [batHead(47, 'proud'), at(0, -40, k.hats.crown(22, 'gold', 'red'))]),
  ]),
  at(82, -190, flyingBat(14)),
);

// Trees in which they live.

const hollow = (x: number, y: number, rx: number, ry: number, size: number) => [
  body(k.ellipse(x, y, rx + 5, ry + 5), bark, { line: 3 }),
  flat(k.ellipse(x, y, rx, ry), 'ink', 'line'),
  at(x, y, gaze(size)),
];
/**
 * The position is where the tuft stands; callers place it at about y = 14 to 18, in front of the
 * roots, and late in their lists so that it covers the edge of the wood.
 */
const mossy = (x: number, y: number, size = 22) => at(x, y, k.grass(size, 'moss'));
/**
 * The grain is drawn in the on layer of the wood, so the hollow that follows covers it. A hollow
 * takes its centre, two radii and an eye size, and adds a rim of 5 around them: 16 by 15 here
 * becomes bark of 21 by 20 beneath the dark opening.
 */
const stump = unit(
  shadow(2, 4, 62, 28),
  body(
    path(
      'M-56 8C-40 0 -40 -18 -38 -40L-32 -58L-20 -44L-8 -66L6 -46L20 -60L34 -42C36 -18 40 0 60 8C28 24 -28 24 -56 8Z',
    ),
    bark,
    {
      on: [
        [-26, 4],
        [24, 2],
      ].map(([x, y]) => stroke(path(`M${x} ${y}Q${x! * 0.9} -20 ${x} -44`), bark, 4, 'dark')),
    },
  ),
  hollow(0, -20, 16, 15, 12),
  at(-38, -34, k.mushroom(22, 'coral')),
  mossy(46, 14),
);
/**
 * Branches come before the trunk, which hides the places where they join. The two leaves are fixed
 * to branch ends by repeated coordinates, (50, -128) and (-56, -104), so bending a branch means
 * moving its leaf too.
 */
const trunk = unit(
  shadow(2, 4, 68, 30),
  tube(path('M24 -84Q44 -100 50 -128'), bark, 17),
  tube(path('M42 -106Q58 -108 68 -120'), bark, 8),
  tube(path('M-26 -70Q-50 -80 -56 -104'), bark, 14),
  body(
    path(
      'M-62 8C-40 0 -38 -40 -38 -92L-28 -122L-14 -104L0 -128L14 -104L28 -114L38 -90C38 -40 42 0 64 8C30 26 -30 26 -62 8Z',
    ),
    bark,
    {
      on: [
        [-26, 4],
        [26, 2],
      ].map(([x, y]) => stroke(path(`M${x} ${y}Q${x! * 0.8} -50 ${x} -100`), bark, 4, 'dark')),
    },
  ),
  hollow(0, -38, 18, 21, 13),
  hollow(6, -84, 10, 11, 7),
  at(50, -128, k.leaf(24, 14, amber), { rotate: 20 }),
  at(-56, -104, k.leaf(24, 14, 'honey'), { rotate: -30 }),
  mossy(-50, 14),
  at(46, 8, k.mushroom(28, 'coral')),
);
/**
 * The branch rows mix a path string with a width, so their elements have the type string or number
 * and need the casts. The first six leaf clusters sit within a few units of the branch ends, in
 * another order than the branches, and the last two fill the forks beside the trunk. Colour goes
 * by position, amber for even and honey for odd, so inserting a row swaps the colours after it.
 * The trunk follows and covers the inner ends of both.
 */
const oak = unit(
  shadow(4, 6, 88, 42),
  [
    ['M56 -126Q72 -146 76 -176', 19],
    ['M66 -136Q90 -138 100 -160', 12],
    ['M-58 -124Q-76 -140 -80 -170', 19],
    ['M-70 -134Q-94 -132 -104 -150', 12],
    ['M0 -138Q-2 -170 12 -206', 22],
    ['M2 -156Q-20 -176 -26 -204', 11],
  ].map(([way, width]) => tube(path(way as string), bark, width as number)),
  [
    [74, -178, 12],
    [98, -162, 50],
    [-78, -172, -12],
    [-104, -152, -50],
    [12, -208, 4],
    [-26, -206, -20],
    [44, -122, 80],
    [-48, -114, -80],
  ].map(([x, y, turn], index) =>
    at(x!, y!, k.leaves(3, 34, 80, index % 2 ? 'honey' : amber), { rotate: turn! }),
  ),
  body(
    path(
      'M-80 12C-48 2 -42 -40 -46 -84C-50 -104 -64 -116 -74 -124L-52 -134C-40 -124 -30 -112 -22 -112C-12 -114 -12 -132 -14 -146L14 -146C12 -130 14 -114 24 -112C32 -114 40 -126 52 -136L72 -126C60 -114 50 -104 46 -84C42 -40 50 2 82 12C36 32 -36 32 -80 12Z',
    ),
    bark,
    {
      on: [
        [-34, 6],
        [34, 4],
      ].map(([x, y]) => stroke(path(`M${x} ${y}Q${x! * 0.8} -50 ${x} -100`), bark, 5, 'dark')),
    },
  ),
  at(0, -54, k.hollowFace(40, amber, { teeth: 2 }).open),
  at(-88, -128, hangingBat(16)),
  at(84, -132, hangingBat(15)),
  mossy(-60, 18),
);

/**
 * Position in the list is what tells the drawings apart, so inserting one shifts those behind it.
 * The factors adjust single drawings without touching their coordinates: numbers worked out inside
 * fluttering, for example, still hold before it is shrunk to 0.86.
 */
export const sets = [
  k.family('hlbat', [
    oneEar,
    baby,
    hanging,
    k.scaled(0.86, fluttering),
    k.scaled(1.08, dandy),
    count,
    k.scaled(0.88, couple),
    k.scaled(1.06, family),
    cave,
    boxHouse,
    belfry,
    castle,
  ]),
  k.family('hlbatsource', [stump, trunk, oak]),
];
