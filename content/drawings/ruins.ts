/*
 * Draws the window of the ruins, where finds are dug up, in an everyday and a snowy dress. Both
 * share the paper plate and the hourglass, and differ in the paints of the boards and in the
 * tools. The tools are drawn around (0, 0), either straight into an icon or fitted to 210 by 150,
 * so all four pictures have the same size.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards, parchment } from './interface.ts';
import * as k from './kit.ts';

/** A board on which the finds lie. */
const plate = (paint: k.Paint, rim: k.Paint) =>
  k.picture(120, 120, [
    k.flat(k.rect(6, 10, 108, 106, 28), 'umber', 'dark', 0.3),
    downwards(k.rect(4, 4, 112, 108, 28), [paint, 'light', 0], [paint, 'base', 0.4], [paint, 'base', 1]),
    parchment(k.rect(14, 14, 92, 88, 20), 3),
    k.stroke(k.rect(5, 5, 110, 106, 27), rim, 5, 'dark'),
  ]);

/**
 * The corner radius of 26 is half the height of 52, which makes the ends fully round. The paper
 * plate has the same outline, so either fits the same place.
 */
export const timerPlate = k.picture(80, 58, [
  downwards(k.rect(3, 3, 74, 52, 26), ['umber', 'dark', 0], ['umber', 'base', 0.5], ['umber', 'base', 1]),
  k.stroke(k.rect(3, 3, 74, 52, 26), 'timber', 4),
]);

/** Dark figures are read on it. */
export const paperPlate = k.picture(80, 58, [
  downwards(
    k.rect(3, 3, 74, 52, 26),
    ['sand', 'base', 0],
    ['parchment', 'light', 0.4],
    ['parchment', 'light', 1],
  ),
  k.stroke(k.rect(3, 3, 74, 52, 26), 'timber', 4),
]);

/**
 * The neck is 8 wide at y 0, with sand above and below it. The gold bars reach from 21 to 31 on
 * either side and come last, to cover the ends of the glass at 24.
 */
const hourglass = k.icon(60, 68, [
  k.body(
    k.path('M-17 -24L17 -24C17 -8 4 -6 4 0C4 6 17 8 17 24L-17 24C-17 8 -4 6 -4 0C-4 -6 -17 -8 -17 -24Z'),
    'ice',
  ),
  k.flat(k.path('M-10 -13L10 -13C8 -6 2 -5 0 0C-2 -5 -8 -6 -10 -13Z'), 'honey'),
  k.flat(k.path('M-13 22C-12 12 -4 10 0 7C4 10 12 12 13 22Z'), 'honey'),
  [-26, 26].map((y) => k.body(k.rect(-22, y - 5, 44, 10, 5), 'gold', { line: 3 })),
]);

/**
 * The stone comes first, so both tools lie over it; their places and turns mirror each other.
 */
const digging = k.icon(210, 150, [
  k.at(0, 62, k.stone(130, 48)),
  k.at(-46, 58, k.spade(136), { rotate: 36 }),
  k.at(46, 58, k.pickaxe(136), { rotate: -36 }),
]);

/**
 * The stick reaches from -84 up to its foot at 0, and it turns around that foot, so several of
 * them fan out at the top.
 */
const stick = (x: number, turn: number) =>
  k.at(
    x,
    46,
    [
      k.body(k.rect(-13, -84, 26, 84, 7), 'red', { line: 3.4, gloss: true }),
      k.flat(k.rect(-13, -30, 26, 5), 'red', 'dark'),
    ],
    { rotate: turn },
  );

/**
 * The middle stick comes after the outer two and lies in front; the dark band then ties all three.
 * A foot at 46 and a length of 84 put its top at -38, which is where the fuse begins: move one and
 * the other must follow.
 */
const blasting = k.fitted(
  210,
  150,
  k.at(
    0,
    6,
    [
      stick(-28, -6),
      stick(28, 6),
      stick(0, 0),
      k.body(k.rect(-46, -8, 92, 16, 7), 'timber', { line: 3 }),
      k.tube(
        [
          [0, -38],
          [6, -50],
          [24, -52],
        ],
        'straw',
        5,
      ),
      k.at(28, -50, k.sparkle(17, 'lemon')),
    ],
    { scale: 1.3 },
  ),
);

/** In the snow one shovels, or lights a fire. */
const shovelling = k.fitted(
  210,
  150,
  k.at(0, 0, [
    k.drift(150, 60),
    k.at(-16, -8, k.spade(124, 'red', 'clay'), { rotate: 200 }),
    k.at(42, -6, k.bucket(44, 'honey', 'milk')),
  ]),
);
/**
 * The fire burns on the snow because the drift is painted before it.
 */
const melting = k.fitted(210, 150, [
  k.drift(150, 30),
  k.at(0, -6, k.campfire(72)),
  k.at(62, -4, k.waterDrop(13)),
]);

/**
 * Both windows of the ruins use the same six frame names, so either bundle can fill the same
 * places.
 */
export const sets: DrawingSet[] = [
  { bundle: 'bank', frames: { timer_bg_png: timerPlate } },
  {
    bundle: 'ruinswindow',
    frames: {
      timer_substrate: paperPlate,
      timer_icon: hourglass,
      tier1_bg: plate('lime', 'leaf'),
      tier2_bg: plate('sky', 'water'),
      tier1_tool: digging,
      tier2_tool: blasting,
    },
  },
  {
    bundle: 'ruinswindow_xmas',
    frames: {
      timer_substrate: paperPlate,
      timer_icon: hourglass,
      tier1_bg: plate('rose', 'coral'),
      tier2_bg: plate('sky', 'sea'),
      tier1_tool: shovelling,
      tier2_tool: melting,
    },
  },
];
