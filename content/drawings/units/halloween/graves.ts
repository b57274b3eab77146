/*
 * Draws two families of graveyard pictures: six graves, from a loose mound to a crypt, and three
 * places where something stirs below ground. A unit usually begins with a shadow and a mound or
 * slab, sets the marker on it, and ends with candles, grass or other small things in front. Since
 * list order is depth, moving an entry changes what hides what. One soil paint and one carved
 * headstone are shared, so an edit to either shows in several drawings.
 */
import * as k from '../../kit.ts';
import { amber, bone, bonyHead, gaze, pair, plank, tombstone } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

/**
 * Mounds and the rims of the open pits use this one paint, so dug earth matches its heap.
 */
const soil = k.mix('earth', 'clay', 0.3);
const marigold = k.mix('flame', 'gold', 0.4);

/**
 * Drawn from its own foot at (0, 0), which the mound unit places up on the soil so that the worm
 * seems to come out of it.
 */
const worm = [
  tube(path('M0 0Q-4 -18 8 -22Q22 -24 22 -12'), 'rose', 11, 2.8),
  flat(k.circle(21, -16, 2.2), 'ink', 'line'),
  stroke(path('M16 -9Q20 -6 24 -10'), 'ink', 2),
];

const loose = unit(
  shadow(2, 4, 46, 19),
  k.mound(84, 34, soil),
  at(-4, -24, worm),
  at(34, 8, k.stone(18, 12, tombstone)),
);

/**
 * A turn of 190 is half a circle plus a lean of 10, so the spade is upside down compared with how
 * the kit draws it.
 */
const heap = unit(
  shadow(2, 4, 58, 24),
  k.mound(112, 50, soil),
  at(16, -94, k.spade(80, 'silver', plank), { rotate: 190 }),
  at(-30, -18, bone(26, 5), { rotate: -58 }),
  at(-46, 8, k.grass(18, 'moss')),
);

/**
 * The scale is outside the unit, so shadow and mound grow with the cross. Boards, lashing and
 * wreath share one tilt of 4 degrees, while the candle is outside that group and stays upright.
 * The two straw bands cross at (0, -72), the middle of the joint between the boards.
 */
const wooden = k.scaled(
  1.12,
  unit(
    shadow(2, 4, 54, 22),
    k.mound(98, 24, soil),
    at(
      0,
      -8,
      [
        body(path('M-10 4L-12 -102L8 -106L11 4Z'), plank, {
          on: stroke(path('M-2 -4L-3 -96'), plank, 3, 'dark'),
        }),
        body(path('M-41 -84L40 -78L42 -60L-42 -65Z'), plank, {
          on: stroke(path('M-36 -74L36 -68'), plank, 3, 'dark'),
        }),
        pair((side) => k.band(k.line([side * 12, -87], [-side * 12, -57]), 'straw', 7)),
        at(
          0,
          -42,
          k.wreath(19, 'leaf', [k.blossom(9, marigold), k.blossom(9, marigold), k.blossom(9, marigold)]),
        ),
      ],
      { rotate: 4 },
    ),
    at(38, 8, k.candle(20, 'cream')),
  ),
);

/** Stone with shoulders and a carved heart. */
const headstone = (h: number) =>
  at(
    0,
    0,
    [
      at(
        9,
        -5,
        body(
          path('M-34 6L-36 -62C-36 -74 -24 -76 -20 -84C-12 -104 12 -104 20 -84C24 -76 36 -74 36 -62L34 6Z'),
          k.shade(tombstone, -0.25),
        ),
      ),
      body(
        path('M-34 6L-36 -62C-36 -74 -24 -76 -20 -84C-12 -104 12 -104 20 -84C24 -76 36 -74 36 -62L34 6Z'),
        tombstone,
        {
          on: [
            flat(k.heart(0, -66, 13), tombstone, 'dark'),
            [-38, -26].map((y) => stroke(k.line([-18, y], [18, y]), tombstone, 4, 'dark')),
            stroke(path('M26 -80L14 -58L24 -48'), tombstone, 3),
            flat(
              path('M-44 10L-40 -34C-30 -40 -26 -18 -16 -16C-6 -16 -2 -4 10 -6C22 -8 30 -2 40 10Z'),
              'moss',
            ),
            flat(path('M-40 -60C-34 -80 -22 -78 -18 -90L-44 -92Z'), 'moss'),
          ],
        },
      ),
    ],
    { scale: h / 100 },
  );

/**
 * The headstone is drawn about 100 high and scaled by h / 100, so 118 gives a factor of 1.18 and a
 * top near -117.
 */
const mossy = unit(
  shadow(4, 4, 62, 26),
  k.mound(116, 26, soil),
  at(-2, -8, headstone(118), { rotate: -4 }),
  at(46, 10, k.mushroom(28, 'red')),
  at(-46, 10, k.candle(26, 'cream')),
);

/** Holds a lamp for whoever comes home late. */
const angel = unit(
  shadow({ w: 0.62, d: 0.62 }),
  k.box({ w: 0.62, d: 0.62, h: 18 }, tombstone),
  k.box({ w: 0.46, d: 0.46, h: 20, z: 18 }, tombstone, {
    left: flat(path('M-24 0L-14 -14L0 -6L10 -16L24 0Z'), 'moss'),
  }),
  at(0, -34, [
    pair((side) =>
      at(
        side * 12,
        -58,
        [68, 54, 40].map((length, index) =>
          at(0, index * 7, body(k.petal(length, length * 0.34, 0.3), k.shade(tombstone, 0.12)), {
            rotate: side * (36 + index * 26),
          }),
        ),
      ),
    ),
    k.gown(
      [-66, 14],
      [0, 32],
      tombstone,
      [-16, 0, 16].map((x) =>
        stroke(path(`M${x * 0.4} -60Q${x * 0.8} -30 ${x * 1.4} 10`), tombstone, 3.4, 'dark'),
      ),
    ),
    k.arm(
      [
        [-12, -56],
        [-26, -44],
        [-10, -34],
      ],
      tombstone,
      tombstone,
      { width: 12 },
    ),
    at(34, -40, k.lantern(32, amber)),
    k.arm(
      [
        [12, -56],
        [26, -50],
        [34, -62],
      ],
      tombstone,
      tombstone,
      { width: 12 },
    ),
    at(0, -84, [
      body(k.circle(0, 0, 22), tombstone),
      body(
        path('M-24 6C-28 -28 28 -28 24 6C16 -10 8 -14 0 -16C-8 -14 -16 -10 -24 6Z'),
        k.shade(tombstone, -0.12),
        { line: 3 },
      ),
      pair((side) => stroke(path(`M${side * 13} 2Q${side * 8} 7 ${side * 4} 2`), tombstone, 3)),
      stroke(path('M-5 11Q0 15 5 11'), tombstone, 3),
    ]),
    stroke(k.ellipse(0, -114, 18, 6), 'gold', 7),
    stroke(k.ellipse(0, -114, 18, 6), 'gold', 3.6, 'base'),
  ]),
  at(-52, 10, k.grass(22, 'moss')),
);

/**
 * Everything on the slab is raised by its height of 14. The cross is set at 138, just above walls
 * plus roof, 78 + 58 = 136, and its foot reaches 8 lower, so it looks planted in the ridge; change
 * either height and this number must follow. In the doorway the dark arch comes first, then the
 * eyes, then the open door leaf over the arch's edge. Candles and grass use 0.5, past the slab's
 * half sides of 0.46 and 0.44, to stand in front of it.
 */
const crypt = unit(
  shadow({ w: 0.92, d: 0.88 }),
  k.glow(-10, -50, 90, 'flame', 0.3),
  k.box({ w: 0.92, d: 0.88, h: 14 }, tombstone),
  at(0, -14, [
    k.house(
      { w: 0.72, d: 0.66, h: 78 },
      {
        walls: tombstone,
        surface: 'bricks',
        roof: k.mix('pine', 'slate', 0.45),
        ridge: 'v',
        rise: 58,
        over: 0.1,
        base: false,
        left: [
          flat(path('M-19 0L-19 -44C-19 -66 19 -66 19 -44L19 0Z'), 'ink', 'line'),
          at(0, -34, gaze(13)),
          at(15, 0, body(path('M0 0L0 -46C2 -54 12 -58 16 -56L16 4Z'), plank, { line: 2.8 })),
          pair((side) => body(k.rect(side * 28 - 5, -72, 10, 72, 2), k.shade(tombstone, 0.2), { line: 2.6 })),
        ],
        right: at(0, -30, k.litWindow(20, 28)),
        gableArt: at(0, -20, bonyHead(15)),
      },
    ),
    at(
      ...iso(0, 0.38, 138),
      body(path('M-6 8L-6 -8L-16 -8L-16 -17L-6 -17L-6 -28L6 -28L6 -17L16 -17L16 -8L6 -8L6 8Z'), tombstone),
    ),
  ]),
  at(...iso(-0.32, 0.5), k.candle(26, 'cream')),
  at(...iso(0.3, 0.5), k.candle(20, 'cream')),
  at(...iso(0.5, 0.1), k.grass(24, 'moss')),
);

// Where they come from.

const dig = unit(
  shadow(2, 4, 58, 24),
  at(18, -12, k.mound(80, 42, soil)),
  body(k.ellipse(-12, 6, 44, 20), soil, { on: flat(k.ellipse(-10, 10, 34, 15), 'ink', 'line') }),
  at(36, -78, k.spade(70, 'silver', plank), { rotate: 194 }),
  at(-20, 8, gaze(9)),
);

/**
 * Depth comes from two ovals under one clip. The soil fills the opening, and the dark oval sits 17
 * lower, so a crescent of soil stays visible as the far wall. Without the clip the dark would run
 * down to y 50, across the front rim, instead of stopping at 33.
 */
const deep = unit(
  shadow(2, 4, 84, 40),
  at(24, -30, k.mound(104, 52, soil)),
  body(k.ellipse(-2, 4, 80, 38), soil),
  k.clip(
    k.ellipse(-2, 5, 64, 28),
    flat(k.ellipse(-2, 5, 64, 28), soil, 'line'),
    flat(k.ellipse(-2, 22, 62, 28), 'ink', 'line'),
  ),
  at(18, 16, gaze(13)),
  at(-26, 24, k.ladder(92, -6, 22, 'straw')),
  at(-70, -10, [
    tube(k.line([0, 0], [0, -74]), plank, 8),
    tube(k.line([0, -72], [22, -72]), plank, 7),
    at(22, -50, k.lantern(32, amber)),
  ]),
  at(52, 22, bone(32, 6), { rotate: 66 }),
);

/**
 * The two fences meet at (0, -40), the back corner, and so come before the graves. The kit graves
 * switch off their own mounds because all three stones share the large one. The front headstone
 * has a scale of 0.78 and is listed after the others to overlap them.
 */
const yard = unit(
  shadow(2, 4, 84, 40),
  k.mound(168, 34, soil),
  k.ironFence([-76, -2], [0, -40], 44, 'iron'),
  k.ironFence([0, -40], [76, -2], 44, 'iron'),
  at(-34, -8, k.grave(72, tombstone, { form: 'pointed', mound: false, lean: -9 })),
  at(36, -10, k.grave(80, tombstone, { form: 'cross', mound: false, lean: 7 })),
  at(0, 16, headstone(78), { rotate: 3 }),
  at(-44, 14, k.candle(24, 'cream')),
  at(46, 14, bonyHead(13)),
  at(0, -60, k.moving('wisp', k.glow(0, 0, 22, 'mint', 0.8))),
);

/**
 * Sizes are evened out here, not in the drawings: the pit's shadow of 84 shrinks to about 74, and
 * the yard's grows to about 87.
 */
export const sets = [
  k.family('hlgrave', [loose, heap, wooden, mossy, angel, crypt]),
  k.family('hlgravesource', [dig, k.scaled(0.88, deep), k.scaled(1.04, yard)]),
];
