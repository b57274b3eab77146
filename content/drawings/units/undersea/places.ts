/*
 * Puts together the buildings of the sea, its pirate and its portal from the shared props and from
 * the kit. Each `unit` is a stack painted from first to last: the shadow lies at the bottom,
 * things at the back follow, and things that stand in front come at the end. Parts wrapped in
 * `moving` or `k.turning` carry a name, and most `moving` parts also a point in the unit's own
 * coordinates, which has to be shifted together with the art. Everything is drawn once, while the
 * module loads, and then handed out in `sets`.
 */
import * as k from '../../kit.ts';
import { crab, shell } from './crabs.ts';
import { octopusHead, skin } from './octopuses.ts';
import {
  anemone,
  brass,
  bubbles,
  eye,
  jellyfish,
  kelp,
  pearl,
  porthole,
  seaFan,
  sponge,
  tentacle,
  weed,
} from './parts.ts';

/**
 * `shadow` is called in two ways below: with four numbers for the hut, the shell house and the
 * pirate, and with `w` and `d` for the rest. `iso` gives a pair that is spread into the first two
 * arguments of `at`.
 */
const { at, band, body, flat, iso, moving, path, shadow, stroke, tube, unit } = k;

/**
 * Not the same as the colour name 'rose' in quotes, which is used unmixed for the palace's dome,
 * while its middle tower takes this mix. The same goes for `sand` and 'sand'.
 */
const rose = k.mix('rose', 'coral', 0.35);
const rock = k.mix('slate', 'plum', 0.35);
const sand = k.mix('sand', 'honey', 0.24);

/**
 * (0, 0) is the lowest point of the door, not its middle, so a door can be set straight on the
 * ground line. The cream frame is 1.22 times as large around the same middle and therefore hangs
 * 0.22 of `r` below: a door of 32 has a frame that reaches about 7 under its own foot. It gives
 * back a list, which `at` takes like any other art.
 */
const roundDoor = (r: number, paint: k.Paint = 'teal') => [
  body(k.circle(0, -r, r * 1.22), 'cream'),
  body(k.circle(0, -r, r), paint, {
    on: [-0.5, 0, 0.5].map((x) => stroke(k.line([x * r, -r * 2], [x * r, 0]), paint, 3)),
  }),
  body(k.circle(r * 0.5, -r, r * 0.13), 'gold', { line: 2.2 }),
];

/** Its builder has moved out, slowly. */
const hut = unit(
  shadow(6, 8, 128, 56),
  at(-96, 12, kelp(104, weed), { rotate: -8 }),
  body(path('M-50 -12C0 -60 90 -50 132 16C90 44 -20 46 -66 26Z'), 'cream', {
    on: flat(k.ellipse(60, 40, 90, 30), rose, 'light'),
  }),
  moving('smoke', bubbles([44, -170, 9], [56, -194, 7])),
  at(34, -138, k.cylinder(13, 30, brass)),
  at(-14, -70, k.snailShell(88, k.mix('violet', 'lilac', 0.3), 'lilac')),
  at(-24, 20, roundDoor(32, 'teal')),
  at(84, 12, porthole(19, brass, 'lemon')),
  at(-92, 34, k.stone(34, 22, rock)),
  at(112, 32, anemone(44, 'lemon', 'honey')),
);

/**
 * The smaller shell is painted before the large one and tucks in behind it; door and windows
 * follow both, or the shells would cover them. The windows' rows are typed as plain lists of
 * numbers, so the `!` marks promise that each row holds x, y and radius. The corals step from
 * (-110, 38) to (-65, 62), each a little lower than the last and so in front of it.
 */
const shellHouse = unit(
  shadow(6, 8, 128, 58),
  at(92, -6, seaFan(110, 'violet'), { rotate: 8 }),
  moving('smoke', bubbles([70, -138, 9], [82, -160, 7])),
  at(62, 14, k.conch(126, 'lemon', { band: 'cream' })),
  at(-24, 22, k.conch(232, rose, { band: 'cream' })),
  at(-66, 28, roundDoor(30, 'sea')),
  [
    [-20, -52, 17],
    [-34, -104, 14],
  ].map(([x, y, r]) => at(x!, y!, porthole(r!, brass, 'lemon'))),
  at(44, -22, porthole(12, brass, 'lemon')),
  k.times(4, (index) => at(-110 + index * 15, 38 + index * 8, k.coral(30, 'coral'))),
  at(112, 34, sponge(14, 34, 'honey')),
);

/**
 * The foot of the tower stands on (x, y). The flag is painted first, so that the shell covers the
 * bottom of its pole, and it sits at 1.02 of the height; without a paint for it, none is drawn.
 * The flag is always 44, whatever the tower measures, but the window grows with it: a height of
 * 250 gives a radius of 18.75. Below a height of about 173 the window is too small for the studs
 * that `porthole` adds above a radius of 13, so the little lemon towers have none.
 */
const tower = (x: number, y: number, h: number, paint: k.Paint, flag?: k.Paint) =>
  at(x, y, [
    flag && at(0, -h * 1.02, k.flag(44, flag)),
    k.conch(h, paint, { band: 'cream' }),
    at(-h * 0.14, -h * 0.34, porthole(h * 0.075, brass, 'lemon')),
  ]);
/**
 * The tall towers come before the dome, which hides their feet, and the middle one comes last of
 * the three because it overlaps its neighbours. The seven pearls run from x -78 to 78 in steps of
 * 26 and follow half a sine wave: the outer ones lie at y -12, the next at -62 and the middle one
 * at -112, all 6 higher once the group is moved. `side` mirrors only the places, so both small
 * towers have their window on the left. The stairs close the stack, in front of the door.
 */
const palace = unit(
  shadow({ w: 1.6, d: 1.5 }),
  k.cylinder(146, 13, sand, { lid: 'cream' }),
  tower(-74, -34, 186, 'lilac', 'pink'),
  tower(78, -36, 176, 'lilac', 'pink'),
  tower(0, -48, 250, rose, 'lemon'),
  at(0, -6, [
    body(path('M-84 6C-116 -46 -78 -112 0 -124C78 -112 116 -46 84 6C50 22 -50 22 -84 6Z'), 'rose', {
      on: [-0.84, -0.5, -0.17, 0.17, 0.5, 0.84].map((x) =>
        stroke(path(`M${x * 50} 20Q${x * 120} -50 ${x * 56} -126`), 'pink', 5, 'base'),
      ),
    }),
    k.times(7, (index) => at(-78 + index * 26, -12 - Math.sin((index / 6) * Math.PI) * 100, pearl(9))),
    at(0, 14, roundDoor(35, 'violet')),
  ]),
  [-1, 1].map((side) => [
    at(side * 62, 2, porthole(16, brass, 'lemon')),
    at(side * 112, 22, tower(0, 0, 74, 'lemon')),
  ]),
  at(0, 46, at(0, 0, k.steps(3, 'cream'))),
);

/** The awning minds its own business, and everybody else's. */
const market = unit(
  shadow({ w: 0.9, d: 0.66 }),
  [-52, 52].map((x) =>
    tube(
      [
        [x, 4],
        [x + (x > 0 ? 5 : -5), -40],
        [x, -112],
      ],
      'coral',
      10,
    ),
  ),
  k.box({ w: 0.82, d: 0.5, h: 40 }, k.mix('wood', 'honey', 0.3), {
    left: [k.planks(k.mix('wood', 'honey', 0.3), 90, 40, 12), at(0, -20, k.scallop(14, 'coral', false))],
    right: k.planks(k.mix('wood', 'honey', 0.3), 56, 40, 12),
  }),
  at(...iso(-0.26, 0.04, 46), at(0, 0, k.reefFish(32, 'sea'))),
  at(...iso(0, 0.06, 46), [k.coinHeap(26), at(-2, -12, pearl(7))]),
  at(...iso(0.24, 0.02, 44), k.bottle(32, 'pink')),
  at(6, -66, crab(0.44, shell, { eyes: 1.3 })),
  moving(
    'awning',
    at(
      0,
      -112,
      jellyfish(
        76,
        'pink',
        [-52, -18, 18, 52].map((x) =>
          stroke(path(`M${x * 0.3} -90Q${x} -50 ${x * 1.06} 20`), 'cream', 11, 'base'),
        ),
        false,
      ),
    ),
    [0, -150],
  ),
  at(-66, 18, k.basket(36, 'straw', [k.fruit(7, 'coral'), at(9, 0, k.fruit(7, 'lemon'))])),
  at(66, 18, k.sack(32, 'cloth', { band: 'teal' })),
);

/** An old ship, turned over: now the rain comes from below, and there is none. */
const workshop = unit(
  shadow({ w: 1.6, d: 1.4 }),
  k.box({ w: 1.52, d: 1.4, h: 9 }, 'timber', {
    left: k.planks('timber', 160, 9, 9),
    right: k.planks('timber', 150, 9, 9),
  }),
  k.smoking(bubbles([66, -250, 9], [74, -272, 7], [62, -290, 5]), [66, -240]),
  at(66, -172, k.cylinder(14, 62, 'iron', { lid: 'ink' })),
  at(0, -10, [
    k.box({ w: 1.04, d: 0.9, h: 84 }, k.mix('wood', 'timber', 0.3), {
      left: [
        k.planks(k.mix('wood', 'timber', 0.3), 120, 84, 14),
        body(path('M-30 0L-30 -40C-28 -58 28 -58 30 -40L30 0Z'), 'ink', {
          line: 3,
          on: k.glow(0, -6, 42, 'flame', 1),
        }),
      ],
      right: [
        k.planks(k.mix('wood', 'timber', 0.3), 120, 84, 14),
        [-22, 22].map((x) => at(x, -36, porthole(13, brass, 'lemon'))),
      ],
    }),
    moving('fire', k.glow(-38, 2, 36, 'flame', 0.9), [-38, 2]),
    at(0, -46, [
      body(
        path(
          'M-140 -40C-132 -104 -70 -150 12 -152C84 -150 132 -112 142 -62C120 -34 60 -4 2 2C-50 0 -110 -16 -140 -40Z',
        ),
        k.mix('red', 'timber', 0.45),
        {
          depth: 14,
          on: [
            [0, 1, 2, 3, 4].map((row) =>
              stroke(
                path(
                  `M-150 ${-46 - row * 12}C-90 ${-26 - row * 24} 60 ${-20 - row * 28} 150 ${-66 - row * 14}`,
                ),
                k.mix('red', 'timber', 0.45),
                3.6,
                'dark',
              ),
            ),
            flat(k.cloud(-60, -104, 36, 14, 8), 'teal', 'base', 0.8),
            flat(k.cloud(70, -120, 28, 11, 8), 'teal', 'base', 0.8),
          ],
        },
      ),
      tube(
        [
          [-138, -42],
          [-80, -114],
          [12, -154],
          [90, -126],
          [142, -64],
        ],
        'timber',
        13,
      ),
    ]),
  ]),
  at(-44, -164, k.turning('wheel', k.waterWheel(27, 'wood'))),
  // Half-finished things wait in front of it.
  at(-98, 22, [
    moving('anchor', at(0, -64, k.anchor(62, 'iron', 'straw'), { rotate: -8 }), [0, -64]),
    tube(
      [
        [0, 4],
        [0, -76],
        [-14, -84],
      ],
      'timber',
      7,
    ),
  ]),
  at(90, 26, [
    moving(
      'hook',
      at(
        -6,
        -34,
        tube(
          [
            [0, 10],
            [0, -8],
            [10, -20],
            [4, -36],
            [-10, -36],
            [-16, -26],
          ],
          'silver',
          7,
        ),
      ),
      [-6, -30],
    ),
    moving(
      'spyglass',
      at(10, -36, body(k.rect(-5, -26, 10, 34, 3), brass, { line: 3 }), { rotate: 20 }),
      [8, -30],
    ),
    k.barrel(42),
  ]),
  at(34, 52, crab(0.54, shell, { eyes: 1.2 })),
  at(34, 22, at(0, 0, k.hats.cap(10, 'sea', 'cream'))),
);

/**
 * Points run from the body to the tip, as the width falls from 19 to 7. `tentacle` puts suckers on
 * all points but the first and the last, so five points give three suckers, each smaller than the
 * one before. Two tips matter to other parts: the left arm ends at (-72, -64), the very point
 * given to the list, and the right one at (58, -82), just under the hook's socket. Move an arm and
 * those have to follow.
 */
const arm = (way: k.Point[], width = 19) => tentacle(way, width, 7, skin);
/** Buys everything, and can hold all of it at once. */
const pirate = unit(
  shadow(4, 4, 70, 28),
  [-1, 1].map((side) => [
    arm([
      [side * 12, -22],
      [side * 34, -12],
      [side * 58, 2],
      [side * 70, -12],
      [side * 58, -20],
    ]),
    arm([
      [side * 8, -18],
      [side * 22, 0],
      [side * 42, 12],
      [side * 52, 4],
      [side * 44, -4],
    ]),
  ]),
  arm([
    [26, -40],
    [50, -40],
    [62, -62],
    [58, -82],
  ]),
  moving(
    'hook',
    at(58, -84, [
      body(k.rect(-10, -6, 20, 17, 4), 'timber', { line: 3 }),
      tube(
        [
          [0, -8],
          [0, -16],
          [12, -28],
          [6, -46],
          [-9, -46],
          [-15, -34],
        ],
        'silver',
        7,
      ),
    ]),
    [56, -70],
  ),
  moving(
    'head',
    [
      at(0, -18, octopusHead(1.16, skin, { eyes: false, mouth: false })),
      at(-18, -50, eye(14, 'gold', 0.2)),
      stroke(path('M-44 -76C-10 -78 26 -60 46 -36'), 'ink', 5, 'line'),
      body(path('M4 -62C14 -66 30 -62 33 -52C34 -40 24 -34 16 -36C6 -40 2 -50 4 -62Z'), 'ink', { line: 3 }),
      at(0, -24, k.smile(22, true)),
      body(
        path(
          'M0 -32C-12 -40 -30 -36 -38 -24C-26 -26 -12 -22 0 -28C12 -22 26 -26 38 -24C30 -36 12 -40 0 -32Z',
        ),
        'timber',
        { line: 2.8 },
      ),
      at(2, -90, at(0, 0, k.hats.pirate(44, 'ink'), { rotate: 5 })),
      at(-42, -30, band(k.circle(0, 0, 6), 'gold', 5)),
    ],
    [0, -20],
  ),
  arm([
    [-24, -32],
    [-50, -28],
    [-70, -42],
    [-72, -64],
  ]),
  moving(
    'list',
    at(-80, -76, [
      k.scroll(
        34,
        44,
        [-9, 0, 9].map((y) => stroke(k.line([-9, y], [9, y]), 'umber', 2.6)),
      ),
      body(k.circle(8, 12, 8), skin, { line: 2.8 }),
    ]),
    [-72, -64],
  ),
);

/** Two dolphins of stone keep the water turning. */
const portal = unit(
  shadow({ w: 1.5, d: 1.2 }),
  k.cylinder(142, 15, rock, { lid: k.mix('teal', 'slate', 0.4) }),
  at(0, -12, k.cylinder(110, 11, k.mix('teal', 'slate', 0.2))),
  moving(
    'light',
    [
      k.glow(0, -128, 122, 'water', 0.8),
      body(k.ellipse(0, -122, 70, 96), 'sea', { line: 0 }),
      at(
        0,
        -122,
        k.turning('whirl', [
          [
            [80, 'water', 17],
            [60, 'sky', 15],
            [40, 'water', 13],
            [21, 'ice', 10],
          ].map(([r, paint, width], index) =>
            at(
              0,
              0,
              stroke(
                k.curve(
                  Array.from({ length: 9 }, (_, step): k.Point => {
                    // Nine points half a radian apart cover 4 radians, about 229 degrees, so each
                    // ring stays an open arc. The arcs are then set 70 apart by their index, which
                    // keeps their ends from lining up.
                    const angle = step * 0.5;
                    // Every step pulls the arc in by 3 percent, down to 0.76 at the last: the arc
                    // of 80 ends at 60.8, close to where the one of 60 begins, and together they
                    // read as a spiral. The casts are needed because the rows mix numbers with
                    // colour names.
                    const reach = (r as number) * (1 - step * 0.03);
                    // A true circle is drawn here, and the scale of 0.72 sits outside `k.turning`,
                    // so that the whirl turns first and is squeezed afterwards. Inside, the
                    // squeezed shape itself would tumble. With half its line the widest arc
                    // reaches about 64 by 88.5, which stays within the sea-coloured oval of 70 by
                    // 96.
                    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
                  }),
                ),
                paint as k.ColorName,
                width as number,
                'light',
                0.85,
              ),
              { rotate: index * 70 },
            ),
          ),
        ]),
        { scale: [0.72, 1] },
      ),
      k.glow(0, -122, 34, 'milk', 1),
    ],
    [0, -122],
  ),
  [-1, 1].map((side) =>
    at(
      0,
      0,
      [
        body(
          path(
            'M126 -28C140 -30 160 -22 170 -6C150 -2 140 2 128 4C120 16 106 24 92 22C94 6 104 -10 112 -22Z',
          ),
          'slate',
        ),
        k.flesh(
          [
            [116, -16, 22],
            [128, -62, 44],
            [122, -116, 58],
            [96, -164, 56],
            [60, -188, 44],
            [36, -190, 26],
            [18, -184, 14],
          ],
          'slate',
          {
            on: k.underside(
              [
                [116, -16, 22],
                [128, -62, 44],
                [122, -116, 58],
                [96, -164, 56],
                [60, -188, 44],
                [36, -190, 26],
                [18, -184, 14],
              ],
              'silver',
              [-1.2, -0.3],
              0,
            ),
          },
        ),
        body(path('M136 -128C158 -134 172 -150 182 -166C160 -170 140 -166 124 -154Z'), 'slate'),
        body(path('M92 -124C84 -104 70 -94 52 -90C56 -108 68 -128 84 -142Z'), 'slate'),
        at(60, -196, eye(7, 'sea')),
        stroke(path('M24 -182Q44 -178 58 -182'), 'slate', 3.4),
      ],
      { flip: side < 0 },
    ),
  ),
  at(0, -222, [k.glow(0, 0, 44, 'water', 0.8), pearl(20)]),
  at(-108, 34, anemone(44, 'coral', 'berry')),
  at(108, 36, k.coral(46, 'pink')),
);

/** A cannon that has given up fighting, and burns all the same. */
const forge = unit(
  shadow({ w: 0.9, d: 0.8 }),
  k.smoking(bubbles([22, -182, 10], [30, -204, 8], [18, -222, 6]), [22, -172]),
  moving('fire', at(22, -138, k.flame(44)), [22, -138]),
  [-1, 1].map((side) =>
    tube(
      [
        [22 + side * 22, -30],
        [22 + side * 36, 6],
      ],
      'timber',
      11,
    ),
  ),
  body(
    path(
      'M-8 6C-14 -20 -10 -52 -2 -76L0 -134C12 -142 32 -142 44 -134L46 -76C54 -52 58 -20 52 6C36 18 8 18 -8 6Z',
    ),
    k.mix('night', 'iron', 0.45),
    { gloss: true },
  ),
  flat(k.ellipse(22, -137, 18, 7), 'flame', 'light'),
  band(path('M-1 -133Q22 -122 45 -133'), k.mix('night', 'iron', 0.45), 11),
  band(path('M-3 -76Q22 -64 47 -76'), brass, 10),
  band(path('M-10 -14Q22 2 54 -14'), brass, 10),
  body(path('M4 -20C4 -40 10 -52 22 -52C34 -52 40 -40 40 -20C30 -14 14 -14 4 -20Z'), 'ink', {
    on: k.glow(22, -20, 30, 'flame', 1),
  }),
  at(-42, 16, [
    k.stump(24, 22),
    at(0, -22, [
      body(
        path(
          'M-34 -28L26 -28C32 -22 40 -20 46 -20C36 -10 20 -10 12 -8L16 4L-18 4L-14 -8C-26 -10 -34 -18 -34 -28Z',
        ),
        'iron',
      ),
      at(-4, -32, [k.glow(0, 0, 26, 'flame', 0.8), band(path('M-12 2C-12 -12 10 -12 10 2'), 'flame', 7)]),
    ]),
    moving('hammer', at(14, -54, k.hammer(46, 'iron', 'red'), { rotate: 40 }), [34, -38]),
  ]),
  at(
    60,
    16,
    [0, 1, 2].map((index) =>
      body(k.circle(index * 13 - 13, index === 1 ? -16 : -6, 9), 'ink', { gloss: true, line: 3 }),
    ),
  ),
);

/**
 * The names of the families differ from those of the drawings: the pirate is 'searudolf' and the
 * forge 'seagiftgenerator', so look here first when searching for one by the other. Only
 * 'seahouse' holds more than one drawing, from the hut to the palace. This list has to stay below
 * all the units, since it reads them as soon as the module loads.
 */
export const sets = [
  k.family('seahouse', [hut, shellHouse, palace]),
  k.family('seashop', [market]),
  k.family('seafactory', [workshop]),
  k.family('searudolf', [pirate]),
  k.family('seaportal', [portal]),
  k.family('seagiftgenerator', [forge]),
];
