/*
 * Draws sleds, from a single runner up to a loaded sleigh with a deer in front, and the snowy firs
 * that go with them. The small sleds are flat drawings, two are built from blocks in the slanted
 * view, and the big ones share `sleigh`, which takes its load as art and paints it behind the
 * hull. The deer comes from another module as a table of limbs and is flattened here into one
 * still picture. Both rows end up in `sets`.
 */
import * as k from '../../kit.ts';
import { deer } from './deer.ts';
import { holly, jingle, lacquer, mustard, pair, pineWood, snowed, spruce } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

export const varnish = k.mix('copper', 'red', 0.4);
/**
 * Gold and honey, so the runners come out yellow, not grey.
 */
const steel = k.mix('gold', 'honey', 0.3);

const one = unit(
  shadow(2, 4, 58, 15),
  at(0, 0, k.runner(104, varnish, steel)),
  at(14, -12, k.bow(30, spruce)),
);

/**
 * The grain follows the slant of the long edges. The band runs from 6 to -46, a few units past
 * both edges, so that it seems to go round the board.
 */
const board = unit(
  shadow(2, 4, 62, 20),
  at(0, -14, [
    body(path('M-64 8L-52 -34L62 -52L56 -8Z'), pineWood, {
      on: [
        [-60, -6, 60, -26],
        [-60, -20, 60, -40],
      ].map(([a, b, c, d]) => stroke(k.line([a!, b!], [c!, d!]), pineWood, 3.4, 'dark')),
    }),
    [
      [-46, 0],
      [-40, -24],
      [44, -16],
      [46, -40],
    ].map(([x, y]) => body(k.circle(x!, y!, 4), 'silver', { line: 2 })),
    k.band(path('M-8 6L0 -46'), varnish, 13),
  ]),
);

/**
 * The handles come first, so that the dish covers their inner ends. The star is stretched to 1.2
 * across and pressed to 0.62 in height, to lie flat in the dish.
 */
const saucer = unit(
  shadow(2, 4, 66, 26),
  at(
    0,
    -24,
    [
      pair((side) => tube(path(`M${side * 50} -16Q${side * 84} -12 ${side * 64} 10`), 'timber', 8)),
      body(k.ellipse(0, 0, 66, 34), varnish, { gloss: true }),
      body(k.ellipse(0, 2, 50, 24), k.shade(varnish, -0.14), { line: 3 }),
      at(0, 4, [flat(k.moved(k.star(0, 0, 19, 6, 0.5), 0, 0), mustard)], { scale: [1.2, 0.62] }),
    ],
    { rotate: -8 },
  ),
);

/**
 * Widths and depths of a block count in hundreds of drawing units, but its height in single ones,
 * hence the factor on only one of the two. A slat of w 0.78, d 0.12 and h 8 gets planks of 78 by 8
 * and 12 by 8.
 */
const slats = (block: k.Block, paint: k.Paint) =>
  k.box(block, paint, {
    left: k.planks(paint, block.w * 100, block.h, 6),
    right: k.planks(paint, block.d * 100, block.h, 6),
  });
/**
 * Three slats of depth 0.12 stand 0.15 apart, which leaves gaps of 0.03. Their tops are at 26 + 8
 * = 34, and the bow is placed just above, at 36.
 */
const little = unit(
  shadow({ w: 0.74, d: 0.5 }),
  k.runners({ w: 0.7, d: 0.46, z: 22 }, varnish, steel),
  [-0.15, 0, 0.15].map((v) => slats({ v, w: 0.78, d: 0.12, h: 8, z: 26 }, pineWood)),
  tube(path('M50 -6Q84 24 64 34Q44 38 36 24'), 'straw', 5, 2.2),
  at(...iso(-0.06, 0.02, 36), k.bow(40, spruce)),
);

/**
 * Heights build on each other: the deck starts at 28 and is 11 thick, so the seat begins at 39.
 * The wheel's post starts at 38, slightly sunk in. A thicker deck means raising seat, post and
 * flag as well.
 */
const steering = unit(
  shadow({ w: 0.86, d: 0.54 }),
  k.runners({ w: 0.8, d: 0.48, z: 24 }, varnish, steel),
  slats({ w: 0.86, d: 0.44, h: 11, z: 28 }, varnish),
  k.box({ u: -0.16, w: 0.46, d: 0.36, h: 15, z: 39 }, mustard, { round: 8 }),
  at(...iso(0.28, 0, 38), [
    tube(k.line([0, 0], [-14, -38]), 'iron', 7),
    at(-15, -42, [
      stroke(k.ellipse(0, 0, 24, 15), 'timber', 11),
      stroke(k.ellipse(0, 0, 24, 15), 'timber', 6, 'base'),
      stroke(k.line([-20, 0], [20, 0]), 'iron', 4),
    ]),
  ]),
  at(...iso(-0.4, 0, 40), k.flag(54, spruce)),
  at(...iso(0.42, 0.1, 22), k.lantern(26, 'lemon', 'gold')),
);

/** Open sleigh seen from the side, its curl on the left; (0, 0) is below its middle. */
export const sleigh = (size: number, paint: k.Paint, load: k.Art = '', trim: k.Paint = 'gold') =>
  at(
    0,
    0,
    [
      tube(path('M84 -2Q40 2 -50 0Q-92 -4 -88 -34Q-80 -52 -66 -40'), trim, 8),
      [-40, 44].map((x) => tube(k.line([x, 0], [x, -22]), trim, 7)),
      load,
      body(
        path(
          'M-74 -62C-90 -84 -66 -98 -58 -80C-50 -58 -20 -56 8 -58C40 -60 48 -84 50 -108C66 -118 84 -104 80 -84C74 -48 70 -26 44 -20C10 -14 -36 -16 -54 -24C-68 -32 -70 -48 -74 -62Z',
        ),
        paint,
        {
          on: [
            stroke(path('M-70 -44Q-20 -20 78 -54'), trim, 5, 'base'),
            at(4, -40, flat(k.star(0, 0, 11, 6, 0.5), trim)),
          ],
        },
      ),
      stroke(
        path('M-72 -62C-84 -80 -66 -92 -58 -78C-48 -56 -20 -54 8 -56C40 -58 48 -84 50 -106Q66 -116 78 -94'),
        trim,
        8,
      ),
      stroke(
        path('M-72 -62C-84 -80 -66 -92 -58 -78C-48 -56 -20 -54 8 -56C40 -58 48 -84 50 -106Q66 -116 78 -94'),
        trim,
        4.4,
        'base',
      ),
    ],
    { scale: size / 100 },
  );

/**
 * The blanket goes in as load, so the hull hides its lower edge, and it shrinks with the sleigh to
 * 0.96. Lantern, bell and holly are placed outside that scale.
 */
const horseSleigh = unit(
  shadow(4, 4, 86, 26),
  at(
    6,
    0,
    sleigh(96, varnish, [
      body(path('M-30 -60C-20 -84 20 -88 44 -74L44 -50L-30 -50Z'), mustard, {
        on: k.times(6, (index) => flat(k.rect(-34 + index * 15, -100, 7, 60), spruce)),
      }),
    ]),
  ),
  at(62, -92, k.lantern(30, 'lemon', 'gold')),
  at(-70, -52, jingle(10)),
  at(-4, -50, holly(26)),
  tube(path('M-68 -24Q-92 -30 -104 -44'), varnish, 6, 2.4),
);

/**
 * Puts each limb at its own joint without adding the parent's, which works because joints are
 * given for the whole figure. A limb with several states, such as open and closed eyes, shows the
 * first one; arrays are objects too and must be ruled out. The deer's shadow is dropped, since the
 * unit below has one for the whole team.
 */
const ahead = k.art(
  Object.entries(deer)
    .filter(([name]) => name !== 'shadow')
    .map(([, { at: [x, y] = [0, 0], art: own }]) =>
      at(x, y, typeof own === 'object' && !Array.isArray(own) ? Object.values(own)[0] : own),
    ),
);
/**
 * The load is listed from back to front: sack, passenger, gift. Everything in it is scaled by 0.88
 * along with the sleigh.
 */
const santas = unit(
  k.glow(0, -60, 120, 'lemon', 0.4),
  shadow(4, 6, 96, 28),
  at(-58, -2, ahead, { scale: 0.58 }),
  tube(path('M-30 -52Q-10 -40 8 -50'), lacquer, 5, 2.2),
  at(
    40,
    4,
    sleigh(88, lacquer, [
      at(34, -66, [
        k.sack(74, mustard, {
          filling: [at(-14, 2, k.gift(0.2, 'sky', 'cream')), at(14, 0, k.gift(0.2, 'leaf', 'gold'))],
        }),
      ]),
      at(-14, -54, k.critter(48, 'tan', { ears: 'round', tail: false })),
      at(4, -46, k.gift(0.2, 'violet', 'gold')),
    ]),
  ),
);

// Firs that one has to free from their snow.

const laden = (height: number, width: number, tiers: number) => k.fir(height, width, spruce, true, tiers);
const sapling = unit(
  shadow(2, 4, 44, 18),
  k.drift(84, 22),
  at(0, -8, laden(84, 54, 2)),
  at(26, 2, k.stump(10, 8, pineWood)),
);
const firTree = unit(
  shadow(2, 4, 58, 24),
  k.drift(112, 26),
  at(0, -8, laden(144, 88, 3)),
  at(34, 8, k.log(34, 8, pineWood)),
);
/**
 * The two rear firs come first and the front one after them, so that it overlaps both. The axe
 * sits at -14 because the stump is 14 high.
 */
const grove = unit(
  shadow(2, 8, 84, 38),
  k.drift(170, 40),
  at(-42, -18, laden(146, 80, 3)),
  at(42, -22, laden(172, 92, 4)),
  at(0, 4, laden(118, 74, 3)),
  at(52, 14, [k.logPile(2, 44, 9, pineWood), at(2, -30, snowed(38, 9))]),
  at(-52, 12, [k.stump(15, 14, pineWood), at(2, -14, k.stuckAxe(42, lacquer))]),
);

export const sets = [
  k.family('xmsled', [one, board, saucer, little, steering, horseSleigh, santas]),
  k.family('xmsledsource', [sapling, firTree, grove]),
];
