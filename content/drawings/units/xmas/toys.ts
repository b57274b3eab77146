/*
 * Draws toys, first as finished pieces and then as the piles of lost ones. `top`, `rockingHorse`
 * and `engine` are written at a nominal size of 100 and scaled as a whole by `size / 100`, so
 * coordinates inside them never depend on the size. The units then place these builders, together
 * with `cube` and `wagonOf`, from back to front. Because the horse and the engine are also set up
 * in works.ts, a changed outline shows there too.
 */
import * as k from '../../kit.ts';
import { lacquer, mustard, pineWood, snowed, spruce } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * works.ts mixes its own paint of the same name from the same values. The two have to be changed
 * together if the engine is to match its surroundings there.
 */
const azure = k.mix('blue', 'sky', 0.25);

/**
 * `size` is a ground measure, and 96 turns it into a height: 0.42 gives a block about 40 high. The
 * cream panels run from 12 to 84 parts of that height, so the signs at 48 sit in their middle. The
 * signs themselves are not scaled here.
 */
const cube = (size: number, paint: k.Paint, sign: k.Art, other: k.Art) =>
  k.box({ w: size, d: size, h: size * 96 }, paint, {
    left: [flat(k.rect(-size * 38, -size * 84, size * 76, size * 72, 4), 'cream'), at(0, -size * 48, sign)],
    right: [flat(k.rect(-size * 38, -size * 84, size * 76, size * 72, 4), 'cream'), at(0, -size * 48, other)],
  });
/**
 * Callers choose the radius to suit the cube, for stars about 30 times its size: 13 on 0.42, 9 on
 * 0.3, 10 on 0.34.
 */
const starSign = (r: number) => flat(k.star(0, 0, r), lacquer);
/**
 * Hearts are kept a little smaller than stars on the same cube, about 26 times its size.
 */
const heartSign = (r: number) => flat(k.heart(0, 0, r), azure);
/**
 * The red piece stands at -40 because the cube below is 0.42 * 96, about 40, high.
 */
const block = unit(
  shadow({ w: 0.44, d: 0.44 }),
  cube(0.42, mustard, starSign(13), heartSign(11)),
  at(0, -40, body(path('M-21 2L0 -28L21 2C8 10 -8 10 -21 2Z'), lacquer)),
);

/** Humming top; its tip stands on (0, 0). */
export const top = (size: number) =>
  at(
    0,
    0,
    [
      tube(k.line([0, -78], [0, -104]), pineWood, 8),
      body(k.circle(0, -108, 9), 'gold', { gloss: true, line: 3 }),
      body(
        path('M-13 -86L13 -86L50 -52C54 -42 50 -34 42 -30L0 0L-42 -30C-50 -34 -54 -42 -50 -52Z'),
        lacquer,
        {
          gloss: true,
          on: [
            flat(path('M-60 -56Q0 -34 60 -56L60 -42Q0 -20 -60 -42Z'), mustard),
            k.times(6, (index) =>
              flat(k.star((index - 2.5) * 16, -38 + Math.abs(index - 2.5) * -2, 5), 'cream'),
            ),
            stroke(path('M-40 -26Q0 -8 40 -26'), azure, 6, 'base'),
          ],
        },
      ),
    ],
    { scale: size / 100, rotate: 10 },
  );
/**
 * The pale whirls are listed before the top and so pass behind it. The top leans by 10 degrees
 * around its tip, which therefore stays on (0, 0).
 */
const spinning = unit(
  shadow(0, 3, 48, 19),
  stroke(path('M-44 -2Q0 18 46 -2'), 'milk', 4, 'light', 0.8),
  stroke(path('M-30 -10Q0 2 34 -10'), 'milk', 3, 'light', 0.7),
  top(98),
);

/** Wooden horse on rockers, looking to the left. */
export const rockingHorse = (size: number) =>
  at(
    0,
    0,
    [
      tube(path('M-74 -16Q-40 14 0 14Q40 14 74 -16'), azure, 11),
      [-30, 34].map((x) => tube(k.line([x * 0.8, -50], [x * 1.3, 4]), pineWood, 13)),
      tube(path('M38 -66Q66 -70 66 -40Q64 -26 74 -20'), lacquer, 13),
      body(path('M-40 -76C-20 -84 24 -84 44 -74C52 -56 40 -40 20 -38C-4 -36 -30 -38 -42 -48Z'), pineWood, {
        on: [
          [10, -66],
          [26, -56],
          [0, -52],
        ].map(([x, y]) => flat(k.circle(x!, y!, 5), 'cream')),
      }),
      body(path('M-18 -84C-4 -78 14 -78 24 -84L28 -54C12 -46 -8 -46 -22 -54Z'), lacquer, {
        on: stroke(path('M-40 -58Q0 -44 40 -58'), 'gold', 5, 'base'),
      }),
      body(
        path(
          'M-24 -62C-34 -80 -30 -104 -40 -126C-52 -128 -70 -116 -86 -104C-90 -92 -80 -86 -66 -90C-54 -92 -52 -78 -46 -56Z',
        ),
        pineWood,
      ),
      body(
        path('M-36 -134C-20 -128 -10 -108 -14 -84C-16 -72 -24 -66 -28 -66C-24 -86 -28 -108 -44 -126Z'),
        lacquer,
      ),
      body(path('M-44 -124L-42 -142L-32 -130Z'), pineWood, { line: 2.6 }),
      flat(k.ellipse(-56, -112, 4, 5), 'ink', 'line'),
      tube(path('M-74 -88Q-68 -104 -60 -122'), azure, 5, 2.2),
      tube(path('M-70 -96Q-40 -84 -18 -84'), azure, 4, 2),
    ],
    { scale: size / 100 },
  );
/**
 * The rockers dip to y = 14, which is about 13 at size 92. The lift of 8 leaves them 5 below the
 * origin, on the shadow.
 */
const horse = unit(shadow(2, 6, 68, 22), at(0, -8, rockingHorse(92)));

/**
 * Three lines through the hub, 60 degrees apart, make six spokes. The lowest point is `y + r`,
 * which decides where a vehicle touches the rail.
 */
const railWheel = (x: number, y: number, r: number) =>
  at(x, y, [
    body(k.circle(0, 0, r), mustard, { line: 3 }),
    flat(k.circle(0, 0, r * 0.3), lacquer),
    [0, 60, 120].map((turn) =>
      at(0, 0, stroke(k.line([0, -r * 0.7], [0, r * 0.7]), mustard, 2.4, 'dark'), { rotate: turn }),
    ),
  ]);
/** Engine from the side, on its way to the left. */
export const engine = (size: number, goods?: k.Art) =>
  at(
    0,
    0,
    [
      goods,
      body(k.rect(-12, -104, 56, 14, 5), azure),
      body(path('M-6 -92L38 -92L38 -30L-6 -30Z'), lacquer, {
        on: body(k.rect(4, -82, 24, 26, 3), 'lemon', { line: 3 }),
      }),
      body(k.rect(-72, -68, 72, 40, 16), spruce, {
        gloss: true,
        on: [-48, -24].map((x) => flat(k.rect(x, -80, 6, 60), 'gold')),
      }),
      body(path('M-60 -66L-64 -96L-40 -96L-44 -66Z'), mustard),
      k.smoking(
        [
          flat(k.cloud(-50, -112, 13, 10, 7), 'milk', 'light', 0.9),
          flat(k.cloud(-38, -132, 17, 12, 7), 'milk', 'light', 0.7),
        ],
        [-52, -96],
      ),
      body(path('M-74 -26L42 -26L42 -14L-86 -14Z'), 'timber'),
      [-56, -20, 20].map((x) => railWheel(x, -11, 15)),
      body(k.circle(-72, -50, 7), 'lemon', { line: 2.6 }),
    ],
    { scale: size / 100 },
  );
/**
 * The load comes first, so the side of the wagon hides its foot. Its upper edge is at -50, and
 * things set at -46 therefore sink in by 4.
 */
const wagonOf = (paint: k.Paint, load: k.Art) => [
  load,
  body(path('M-30 -50L30 -50L26 -16L-26 -16Z'), paint, {
    on: stroke(k.line([-40, -36], [40, -36]), 'gold', 4, 'base'),
  }),
  [-15, 15].map((x) => railWheel(x, -10, 12)),
];
/**
 * Engine and wagon need different offsets to run on one level. The engine's wheels reach 4 below
 * its origin, which at size 102 and y = 4 gives about 8; the wagon's reach 2, and y = 6 gives 8 as
 * well. The front rail lies at 9.
 */
const train = unit(
  shadow(4, 4, 92, 24),
  [-1, 1].map((side) => tube(path(`M-86 ${side * 5 + 4}L88 ${side * 5 + 4}`), pineWood, 4, 2)),
  at(-22, 4, engine(102)),
  tube(k.line([20, -12], [36, -12]), 'iron', 5),
  at(60, 6, wagonOf(mustard, [at(-10, -46, k.gift(0.2, lacquer, 'cream')), at(14, -46, k.goldStar(11))])),
);

/**
 * The two horses at the back come before the one in front, and the roof comes after all the poles
 * to cover their upper ends. The horse is drawn looking left, so the one with positive x is
 * flipped. The lamps follow the round edge: the middle one sits at y = 18 and the outermost at
 * about -0.4.
 */
const carousel = unit(
  shadow(0, 6, 80, 40),
  k.glow(0, -70, 104, 'gold', 0.35),
  k.cylinder(74, 14, lacquer, {
    lid: mustard,
    on: k.times(9, (index) =>
      flat(k.circle((index - 4) * 18, 18 - Math.abs(index - 4) * 4.6, 5), 'lemon', 'light'),
    ),
  }),
  tube(k.line([0, -14], [0, -118]), 'gold', 12),
  [
    [-44, -32, 0.46],
    [46, -32, 0.46],
  ].map(([x, y, size]) => [
    tube(k.line([x!, y!], [x!, -112]), 'gold', 5, 2.2),
    at(x!, y!, rockingHorse(100), { scale: size!, flip: x! > 0 }),
  ]),
  [[4, -6, 0.54]].map(([x, y, size]) => [
    tube(k.line([x!, y!], [x!, -108]), 'gold', 5, 2.2),
    at(x!, y!, rockingHorse(100), { scale: size! }),
  ]),
  at(0, -112, k.canvasRoof(80, 62, lacquer, 'cream')),
  at(0, -176, k.flag(34, azure)),
);

// Where lost toys lie until somebody finds them.

const bearOf = (height: number, paint: k.Paint = 'tan') =>
  k.critter(height, paint, { ears: 'round', tail: false });
/**
 * Bear and rattle are drawn before the box, so its walls hide their lower halves and they seem to
 * sit inside. The box is 36 high, and they start at -30 and -34, just below its edge.
 */
const crate = unit(
  shadow({ w: 0.56, d: 0.5 }),
  at(-16, -30, bearOf(62)),
  at(22, -34, [
    tube(k.line([0, 4], [6, -28]), pineWood, 5),
    body(k.circle(7, -32, 10), mustard, { line: 2.8 }),
  ]),
  k.box({ w: 0.52, d: 0.46, h: 36 }, pineWood, {
    left: [k.planks(pineWood, 60, 36, 12), flat(path('M2 0L12 -18L22 -14L26 0Z'), 'ink', 'line')],
    right: k.planks(pineWood, 50, 36, 12),
    roofless: true,
  }),
  at(46, 14, cube(0.16, lacquer, '', '')),
  at(-6, -2, k.drift(44, 9)),
);
/**
 * Listed roughly from far to near: the top and the bear stand higher up on the drift and are
 * partly covered by the cubes and the ball.
 */
const heap = unit(
  shadow(2, 6, 72, 32),
  k.drift(146, 44),
  at(34, -24, top(62)),
  at(-34, -28, bearOf(70, 'copper')),
  at(2, -10, cube(0.3, azure, starSign(9), heartSign(8))),
  at(44, 12, cube(0.2, mustard, '', '')),
  at(
    -46,
    14,
    k.body(k.circle(0, -14, 16), lacquer, { gloss: true, on: flat(k.rect(-20, -18, 40, 8), 'cream') }),
  ),
);
/**
 * The same rule on a larger pile, from the horse at -80 down to the engine at 16. The last patch
 * of snow shares x = -34 with the bear, whose head reaches to about -64 - 84 = -148, so it has to
 * move with him.
 */
const mountain = unit(
  shadow(2, 8, 86, 40),
  k.drift(172, 74),
  at(28, -80, rockingHorse(66), { rotate: 8 }),
  at(-34, -64, bearOf(84, 'copper')),
  at(44, -30, top(70)),
  at(2, -28, cube(0.34, lacquer, starSign(10), heartSign(9))),
  at(-54, 2, cube(0.26, mustard, heartSign(7), starSign(8))),
  at(36, 16, engine(52)),
  at(-34, -140, snowed(30, 9)),
);

/**
 * The first family holds the finished toys, the second the places where they are found, from the
 * smallest to the largest.
 */
export const sets = [
  k.family('xmtoy', [block, spinning, horse, train, carousel]),
  k.family('xmtoysource', [crate, heap, mountain]),
];
