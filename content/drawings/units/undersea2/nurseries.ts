/*
 * Composes three scenes, a grotto with a creature rising from its pool, a beach with turtles and
 * eggs, and a farm bed with young shrimps in a tub, and exports each as a family of its own. A
 * scene is one `unit` call whose parts run from back to front, so a later part covers an earlier
 * one and the order matters. Turtles and shrimps come from the neighbouring modules, sized by
 * their first argument. Parts that move are wrapped in `k.moving` under a name.
 */
import * as k from '../../kit.ts';
import { anemone, brass, bubbles, eye, kelp, porthole, sponge, weed } from '../undersea/parts.ts';
import { hide, tartan } from './monsters.ts';
import { rosy, shrimp } from './shrimps.ts';
import { turtle } from './turtles.ts';

/**
 * `iso` turns a floor position and a height into a pair that is spread into `at`. The farm uses
 * height 14, because its lower box is 9 high and the bed on it adds 5; change either box and the
 * three `iso` calls must follow.
 */
const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

/**
 * Wall and cracks share this paint, the cracks in the 'dark' tone, so a new mix recolours both.
 * The hollow is a separate ink shape laid on top.
 */
const rock = k.mix('slate', 'stone', 0.3);
/**
 * Fills the pool. The neck is painted after it, and a thin mint ellipse then goes over the neck's
 * foot, so the animal stands in the water and not on it. The neck's lowest point (14, 30) is
 * repeated as the last argument of its `k.moving`; move both together.
 */
const mire = k.mix('pine', 'teal', 0.5);
/**
 * Colours the island, the darker hollow under each egg and the filling of the bucket alike. Each
 * hollow is drawn before its egg, or it would cover the shell.
 */
const sand = k.mix('sand', 'honey', 0.24);

/** "Please do not take pictures", says the board, and everybody tries. */
const grotto = unit(
  shadow(4, 10, 142, 70),
  body(
    path(
      'M-138 20C-146 -60 -104 -150 -30 -168C44 -186 122 -130 138 -40C144 -10 142 10 136 24C90 62 -90 62 -138 20Z',
    ),
    rock,
    {
      depth: 18,
      on: [
        stroke(path('M66 -156C50 -110 92 -70 84 40'), rock, 5, 'dark'),
        stroke(path('M-96 -120C-86 -80 -112 -50 -104 30'), rock, 5, 'dark'),
        flat(k.cloud(-30, -160, 70, 24, 10), 'moss'),
        flat(k.cloud(100, -96, 34, 16, 8), 'moss'),
      ],
    },
  ),
  body(path('M-86 34C-98 -30 -64 -108 -8 -112C52 -110 86 -40 78 34C40 50 -46 50 -86 34Z'), 'ink', {
    on: k.glow(0, 0, 92, 'mint', 0.5),
  }),
  body(k.ellipse(-4, 32, 84, 27), mire, { on: flat(k.ellipse(-20, 26, 50, 12), 'mint', 'base', 0.4) }),
  k.moving(
    'head',
    [
      k.flesh(
        [
          [14, 30, 44],
          [24, -14, 36],
          [4, -52, 32],
        ],
        hide,
        {
          on: k.underside(
            [
              [14, 30, 44],
              [24, -14, 36],
              [4, -52, 32],
            ],
            k.mix('lemon', 'mint', 0.35),
            [-1.3, -0.25],
            3,
          ),
        },
      ),
      body(path('M28 -62C30 -84 4 -92 -16 -84C-38 -84 -62 -74 -62 -56C-60 -38 24 -30 28 -62Z'), hide, {
        gloss: true,
      }),
      at(-6, -70, eye(12, 'honey', -0.4)),
      stroke(path('M-58 -52C-46 -42 -32 -42 -20 -48'), 'ink', 3.4),
      at(4, -88, [
        body(path('M-24 6C-32 -10 18 -30 34 -4C30 8 20 4 20 8Z'), 'red', {
          on: at(0, 8, tartan(90, 50, 11)),
        }),
        body(k.circle(6, -14, 6), 'lemon', { line: 2.6 }),
      ]),
    ],
    [14, 30],
  ),
  flat(k.ellipse(14, 36, 34, 10), 'mint', 'base', 0.6),
  at(-104, 40, [
    k.sign(
      58,
      'wood',
      at(0, 0, [
        body(k.rect(-9, -6, 18, 12, 2), 'ink', { line: 2 }),
        flat(k.circle(0, 0, 3.6), 'milk'),
        stroke(k.line([-10, 8], [10, -8]), 'red', 4, 'base'),
      ]),
    ),
  ]),
  at(98, 44, [
    [-1, 1, 0].map((side) =>
      tube(
        [
          [0, -36],
          [side * 16, 0],
        ],
        'wood',
        5,
        2.6,
      ),
    ),
    body(k.rect(-16, -54, 32, 20, 4), 'ink'),
    body(k.circle(-4, -44, 8), 'silver', { line: 2.6 }),
    flat(k.circle(-4, -44, 4), 'night'),
  ]),
  at(-56, -166, k.fir(40, 28)),
);

/** Deck chairs are reserved for mothers. */
const beach = unit(
  shadow(4, 10, 140, 70),
  body(
    path('M-142 6C-130 -30 -70 -66 0 -66C74 -66 130 -34 144 4C120 46 60 76 0 78C-62 76 -124 44 -142 6Z'),
    sand,
    { depth: 12 },
  ),
  body(path('M30 76C70 70 120 46 143 6C120 -6 96 2 84 16C64 18 56 34 44 44C32 50 24 64 30 76Z'), 'water', {
    on: stroke(path('M36 78C34 60 50 50 62 40C74 24 96 14 140 8'), 'milk', 9, 'base'),
    line: 3,
  }),
  at(-84, -22, k.palm(146)),
  at(54, -52, k.parasol(112, 62, 'coral', 'lemon')),
  at(42, -14, [
    body(path('M-44 -10L20 -10L46 -44L56 -38L30 2L-44 2Z'), 'sea', {
      on: [-30, -10, 10, 30].map((x) => flat(k.rect(x, -60, 9, 80), 'milk')),
    }),
    [-34, 20].map((x) =>
      tube(
        [
          [x, 0],
          [x, 12],
        ],
        'wood',
        6,
        2.6,
      ),
    ),
  ]),
  k.moving(
    'guest',
    at(
      38,
      -22,
      turtle(0.52, {
        head: 1.1,
        shell: k.mix('berry', 'red', 0.3),
        hat: [
          stroke(k.line([-24, -8], [20, -12]), 'ink', 4),
          body(k.ellipse(-9, -7, 11, 9), 'ink', { gloss: true }),
        ],
      }),
    ),
    [38, -22],
  ),
  [
    [-56, 26],
    [-28, 40],
    [-42, 12],
  ].map(([x, y]) =>
    at(x!, y!, [
      flat(k.ellipse(0, 1, 19, 8), sand, 'dark'),
      body(k.circle(0, -11, 14), 'milk', {
        gloss: true,
        on: [
          [-5, -14],
          [5, -8],
        ].map(([a, b]) => flat(k.circle(a!, b!, 3), 'lime')),
      }),
    ]),
  ),
  at(-96, 30, k.bucket(30, 'red', sand)),
  k.moving('child', at(14, 56, turtle(0.36, { head: 1.5, shell: 'honey' })), [14, 56]),
);

/** What is grown here is mostly gossip. */
const farm = unit(
  shadow({ w: 1.56, d: 1.56 }),
  k.box({ w: 1.52, d: 1.52, h: 9 }, 'timber'),
  k.box({ w: 1.42, d: 1.42, h: 5, z: 9 }, k.mix('earth', 'plum', 0.2), { line: 2.6 }),
  at(-44, -44, [
    sponge(62, 104, k.mix('rose', 'coral', 0.4)),
    at(0, -108, [k.cone(76, 76, 'violet'), at(0, -76, k.flag(44, 'lemon'))]),
    at(-14, 34, k.door(32, 46, 'teal', 'cream')),
    at(30, -18, porthole(15, brass, 'lemon')),
    at(-32, -44, porthole(12, brass, 'lemon')),
  ]),
  at(
    ...iso(0.48, -0.4, 14),
    [0, 1, 2].map((row) => at(row * 20 - 24, row * 12 - 8, kelp(42 + (row % 2) * 8, weed))),
  ),
  at(...iso(0.14, 0.5, 14), [
    body(path('M-54 -6C-40 -24 40 -24 54 -6C40 12 -40 12 -54 -6Z'), 'water', {
      on: flat(k.ellipse(-10, -10, 30, 6), 'ice', 'light', 0.7),
    }),
    [-26, 4, 32].map((x, index) =>
      at(
        x,
        -4 + (index % 2) * 5,
        shrimp(0.26, { young: 1.5, paint: [rosy, 'red', 'pink'][index]! as k.Paint }),
      ),
    ),
    body(path('M-54 -6C-40 12 40 12 54 -6C48 18 -48 18 -54 -6Z'), 'wood', { line: 3 }),
  ]),
  at(...iso(0.6, 0.02, 14), [
    k.moving(
      'farmer',
      at(0, 0, shrimp(0.54, { young: 1.15, hat: at(-2, -4, k.hats.straw(14, 'straw', 'red')) })),
    ),
    at(-22, 2, [
      tube(
        [
          [0, 0],
          [0, -62],
        ],
        'wood',
        5,
        2.6,
      ),
      [-9, 0, 9].map((x) =>
        tube(
          [
            [x, -62],
            [x, -80],
          ],
          'iron',
          3.6,
          2.2,
        ),
      ),
      tube(
        [
          [-9, -62],
          [9, -62],
        ],
        'iron',
        3.6,
        2.2,
      ),
    ]),
  ]),
  at(-112, 26, anemone(44, 'lemon', 'honey')),
  bubbles([-30, -270, 8], [-16, -290, 6]),
);

/**
 * On the beach the places (38, -22) and (14, 56) each stand twice, in `at` and as the last
 * argument of `k.moving`, and have to stay equal. The farm's tub is water, then shrimps, then a
 * front board that hides their lower bodies. Those shrimps take their paint by index, so a fourth
 * one needs a fourth paint: the `!` and the cast keep the compiler from noticing a gap.
 */
export const sets = [
  k.family('sealochnessgenerator', [grotto]),
  k.family('seaturtlegenerator', [beach]),
  k.family('seashrimpsgenerator', [farm]),
];
