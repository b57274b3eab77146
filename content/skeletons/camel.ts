/*
 * Draws a camel that idles, rejoices and talks, and a small icon of a box hopping on a dune. The
 * camel is a chain: neck on body, head on neck, and ear, mouth and eyes on the head, so a move low
 * in the chain carries what hangs above it. Positions are counted from the origin of the rig and
 * not from the parent: the eyes at (84, -230) lie 22 right of and 24 above the head at (62, -206).
 * Points inside a part's art count from that part's own position. Mouth and eyes hold several
 * pictures, and the animations choose among them by key.
 */
import * as k from '../drawings/kit.ts';
import { caravanbox } from '../drawings/units/visitors.ts';
import { blink, breathe, hop, poses, show, sway, trail } from './moves.ts';
import { type Moves, movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// The caravan's animal, and the icon of its visit.

const fur = k.mix('sand', 'tan', 0.45);

/**
 * Hangs down from (0, 0), the point where it is tied, so a swing turns it about the knot. The cord
 * ends at 14 inside the ball, which spans 9 to 23, and the skirt starts at 20, over the ball's
 * lower edge, so no gap shows. `paint` colours the skirt only; cord and ball stay gold.
 */
const tassel = (paint: k.Paint): k.Art => [
  k.stroke(k.line([0, 0], [0, 14]), 'gold', 5, 'base'),
  k.body(k.circle(0, 16, 7), 'gold', { line: 2.6 }),
  k.body(
    k.poly(
      [
        [-7, 20],
        [7, 20],
        [11, 46],
        [-11, 46],
      ],
      3,
    ),
    paint,
    { line: 3 },
  ),
];

/**
 * The highest point is the hump at (-78, -140); from there the back falls to the right, where the
 * neck begins. The neck's lowest point is (-6, 30) from its place at (52, -20), that is (46, 10),
 * well inside this outline, so the joint stays covered while the neck sways. The blanket's left
 * and top edges lie outside the outline, at -170 and -150; if the hump grows, they must move out
 * too.
 */
const hump = k.blob([
  [-150, 90],
  [-152, -20],
  [-124, -92],
  [-78, -140],
  [-28, -104],
  [24, -62],
  [84, -40],
  [96, 90],
]);

/**
 * Idle and talk share this list; happy goes without it and brings its own moves for body, head and
 * tassels. The delay grows along the chain, 0.1 for the neck and 0.2 for head and tassels, so the
 * motion seems to travel outward from the body. The turns grow as well, from 1.4 to 2.4, and the
 * head's own turn comes on top of the neck's because it hangs there.
 */
const alive: Moves = [
  breathe('body', 0.012),
  sway('neck', { turn: 1.4 }, { late: 0.1 }),
  sway('head', { turn: 2.4 }, { late: 0.2 }),
  trail(['tassel', 'tassel2'], 5, { late: 0.2 }),
  poses('ear', [0, {}], [1.9, {}], [2, { turn: -22 }], [2.14, {}], [2.26, { turn: -16 }], [2.4, {}]),
];

/** It chews, and has seen everything. */
const camel: Rig = {
  size: [300, 400],
  origin: 'foot',
  parts: {
    body: {
      at: [0, 0],
      art: k.body(hump, fur, {
        depth: 14,
        on: [
          k.flat(
            k.poly([
              [-170, -44],
              [-120, -150],
              [-30, -150],
              [18, -20],
              [10, 100],
              [-170, 100],
            ]),
            'berry',
          ),
          [-120, -70, -20].map((x) => k.at(x, -4, k.flat(k.star(0, 0, 15, 4, 0.5), 'gold', 'light'))),
          k.stroke(k.line([20, -66], [14, 100]), 'gold', 13, 'base'),
          k.stroke(k.line([-170, 44], [14, 44]), 'teal', 14, 'base'),
        ],
      }),
    },
    neck: {
      on: 'body',
      at: [52, -20],
      art: [
        k.tube(
          [
            [-6, 30],
            [26, -24],
            [30, -96],
            [10, -176],
          ],
          fur,
          70,
          3.5,
        ),
        k.stroke(
          k.curve([
            [-8, -86],
            [30, -74],
            [66, -88],
          ]),
          'berry',
          16,
        ),
        k.stroke(
          k.curve([
            [-8, -86],
            [30, -74],
            [66, -88],
          ]),
          'berry',
          10,
          'base',
        ),
      ],
    },
    tassel: { on: 'neck', at: [76, -94], art: tassel('teal') },
    tassel2: { on: 'neck', at: [100, -100], art: tassel('flame') },
    ear: {
      on: 'head',
      at: [34, -264],
      art: k.body(k.ellipse(-12, -16, 13, 23), fur, { on: k.flat(k.ellipse(-11, -13, 5, 13), 'rose') }),
    },
    head: {
      on: 'neck',
      at: [62, -206],
      art: [
        k.body(
          k.blob([
            [-40, -10],
            [-26, -56],
            [20, -66],
            [64, -44],
            [112, -22],
            [124, 10],
            [98, 36],
            [40, 36],
            [-14, 30],
          ]),
          fur,
          { depth: 9, on: k.flat(k.ellipse(106, 14, 40, 34), 'cream', 'base', 0.7) },
        ),
        k.flat(k.ellipse(108, -6, 5, 3.4), 'ink', 'line'),
        k.stroke(
          k.curve([
            [48, -50],
            [56, -8],
            [46, 36],
          ]),
          'berry',
          13,
        ),
        k.stroke(
          k.curve([
            [48, -50],
            [56, -8],
            [46, 36],
          ]),
          'berry',
          7,
          'base',
        ),
        k.body(k.circle(54, -8, 8), 'gold', { line: 2.6 }),
        k.at(
          -4,
          -58,
          k.body(
            k.blob([
              [-28, 14],
              [-24, -12],
              [-4, -24],
              [20, -16],
              [32, 8],
              [8, 4],
            ]),
            'umber',
          ),
        ),
      ],
    },
    mouth: {
      on: 'head',
      at: [160, -190],
      art: {
        closed: k.stroke(
          k.curve([
            [22, -4],
            [2, 5],
            [-22, 1],
          ]),
          'ink',
          4.5,
        ),
        open: [
          k.body(k.ellipse(0, 5, 20, 10), 'berry', { line: 3.5 }),
          k.flat(k.rect(-10, -4, 18, 8, 2), 'milk'),
        ],
      },
    },
    eyes: {
      on: 'head',
      at: [84, -230],
      art: {
        open: [
          k.flat(k.ellipse(0, 0, 11, 14), 'ink', 'line'),
          k.flat(k.ellipse(1, 3, 8, 9), 'umber'),
          k.flat(k.ellipse(1, 1, 5, 7), 'ink', 'line'),
          k.flat(k.circle(-3, -5, 4), 'milk', 'shine'),
          // Half a lid, and long lashes.
          k.flat(k.path('M-14 -2C-12 -18 12 -18 14 -4Z'), fur, 'dark'),
          k.stroke(k.line([-14, -2], [16, -5]), 'ink', 4.5),
          k.stroke(k.line([12, -5], [22, -12]), 'ink', 3.5),
        ],
        closed: [
          k.stroke(
            k.curve([
              [-13, 0],
              [0, 7],
              [14, 0],
            ]),
            'ink',
            4.5,
          ),
          k.stroke(k.line([12, 1], [22, 5]), 'ink', 3.5),
        ],
      },
    },
  },
  animations: {
    idle: softly(
      4,
      alive,
      show('mouth', [0, 'closed']),
      poses('mouth', [0, {}], [0.3, { x: 4, y: 2 }], [0.6, {}], [0.9, { x: -4, y: 2 }], [1.2, {}], [4, {}]),
      blink('eyes', 1.2, 3.1),
    ),
    happy: softly(
      2.4,
      hop('body', { height: 16, length: 0.5 }),
      show('mouth', [0, 'open'], [1.5, 'closed']),
      poses('head', [0, {}], [0.4, { turn: -9 }], [0.9, { turn: 4 }], [1.4, { turn: -5 }], [2.4, {}]),
      trail(['tassel', 'tassel2'], 12, { times: 2 }),
      blink('eyes', 0.6, 1.9),
    ),
    talk: softly(
      1.6,
      alive,
      show(
        'mouth',
        [0, 'open'],
        [0.2, 'closed'],
        [0.4, 'open'],
        [0.7, 'closed'],
        [0.9, 'open'],
        [1.3, 'closed'],
      ),
      blink('eyes', 1.1),
    ),
  },
};

/**
 * Needs at least three drawings in the list. The `!` only satisfies the compiler: with fewer,
 * `box` would be undefined and reading `box.foot` below would throw while the module loads.
 */
const box = caravanbox[2]!;
/**
 * The point the box stands on; without one of its own, the middle of the bottom edge. A box 100
 * wide and 120 high gets (50, 120). The icon shifts the drawing by (-37, -88.8) and scales it by
 * 0.74, which puts that point exactly on the part's position, so squash and hop start from the
 * ground. The 0.74 of both shifts and of the scale must change together.
 */
const foot = box.foot ?? { x: box.width / 2, y: box.height };

/** The box jumps on the waves of dunes. */
const icon: Rig = {
  size: [150, 150],
  parts: {
    sun: {
      at: [0, -6],
      art: [k.body(k.circle(0, 0, 50), 'gold', { line: 3.5 }), k.glow(0, 0, 44, 'lemon', 0.8)],
    },
    box: {
      at: [0, 44],
      art: k.at(-foot.x * 0.74, -foot.y * 0.74, box.svg, { scale: 0.74 }),
    },
    dune: {
      at: [0, 54],
      art: k.body(
        k.blob([
          [-66, 10],
          [-40, -8],
          [-6, 2],
          [34, -12],
          [66, 10],
          [0, 20],
        ]),
        'sand',
      ),
    },
  },
  animations: {
    animation: movement(
      1.5,
      poses('box', [0, {}], [0.16, { squash: 0.08 }], [0.36, { squash: -0.05 }], [0.5, {}]),
      hop('box', { at: 0.16, height: 18, length: 0.55 }),
    ),
  },
};

/**
 * The icon goes into the sidebar's bundle, not the camel's, and the two rigs share no parts or
 * animations.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'person_camel', skeletons: { camel_json: camel } },
  { bundle: 'sidebar', skeletons: { caravan_icon_json: icon } },
];
