/*
 * Animates a workman at two sizes. The small worker jumps in and out, chops and builds, and is
 * reused in several bundles with different clothes; the large friend waves from a window, on land
 * or under water. Both start from the limbs of the same drawing, but the worker gets his own arms
 * and a hammer in the left hand. Clothes come in as skins and have to be scaled like the figure
 * that wears them.
 */
import * as k from '../drawings/kit.ts';
import { ridersWear } from '../drawings/units/dragonia/worker.ts';
import { nightWear } from '../drawings/units/halloween/worker.ts';
import { gardenersWear, mechanicsWear } from '../drawings/units/rapunzel/worker.ts';
import { diversWear } from '../drawings/units/undersea/worker.ts';
import { workman } from '../drawings/units/valuables.ts';
import { blink, breathe, float, poses, rise, show, sway, swing, visit } from './moves.ts';
import { character } from './parts/unit.ts';
import { type Moves, movement, type SkeletonSet, softly } from './rig.ts';

/** He works at what stands to his left, so he has the hammer in that hand. */
const limbs: k.Limbs = {
  ...workman,
  hammer: { on: 'leftArm', at: [-60, -74], art: k.at(-2, 20, k.hammer(78, 'iron', 'red'), { rotate: -14 }) },
  leftArm: {
    on: 'body',
    at: [-26, -72],
    art: k.arm(
      [
        [0, 0],
        [-20, 14],
        [-30, 4],
      ],
      'cream',
      'skin',
      { width: 17, cuff: 'milk' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [26, -72],
    art: k.arm(
      [
        [0, 0],
        [20, 15],
        [12, 31],
      ],
      'cream',
      'skin',
      { width: 17, cuff: 'milk' },
    ),
  },
};

/**
 * Where each chip is at the top of its flight, and its full turn. With a blow at 0.58 the first
 * chip reaches -30, -46 at 0.78, half turned by -80; at 1 it is at -51, 22, turned by -160 and
 * faded out. That is before the chopping loop ends at 1.1.
 */
const CHIPS = [
  { x: -30, y: -46, turn: -160 },
  { x: -6, y: -62, turn: 120 },
  { x: 22, y: -40, turn: 200 },
];
/**
 * One hidden part for each entry of CHIPS, named by its index, which is how splintering finds it.
 * They all wait at the same spot, where the hammer hits, and are seen only during their visit.
 */
const chips = Object.fromEntries(
  CHIPS.map((_, index) => [
    `chip${index}`,
    {
      at: [-94, -34] as const,
      art: k.body(
        k.poly(
          [
            [-7, -3],
            [5, -5],
            [8, 3],
            [-4, 5],
          ],
          2,
        ),
        index === 1 ? 'wood' : 'sand',
        { line: 2.4 },
      ),
      hidden: true,
    },
  ]),
);

/** Something comes off where the hammer hits. */
const splintering = (at: number): Moves =>
  CHIPS.map(({ x, y, turn }, index) => [
    visit(`chip${index}`, at, at + 0.42),
    poses(
      `chip${index}`,
      [at, { scale: 0.6 }, 'out'],
      [at + 0.2, { x, y, turn: turn / 2 }, 'in'],
      [at + 0.42, { x: x * 1.7, y: 22, turn, opacity: 0 }],
    ),
  ]);

/** On the board he is this small. */
const SCALE = 0.72;
/**
 * Wraps every piece of clothing in the scale of its wearer, since skins are added after character
 * has been given its own scale. The default fits the worker; the window has to pass LARGE, or the
 * helmet would be far too small for the head.
 */
const dressed = (clothes: Record<string, k.Art>, scale = SCALE) =>
  Object.fromEntries(Object.entries(clothes).map(([part, art]) => [part, k.at(0, 0, art, { scale })]));

/**
 * The times of the tracks hang together. In jump he touches down at 0.26, when the shadow is full
 * and the body is squashed. In chop arm, hammer and body strike at 0.58, and splintering gets the
 * same number, so all of them must be moved at once. In building a blow lasts from 0.1 before its
 * time to 0.32 after it, just the 0.42 between two blows: the first ends at 0.52, where the second
 * begins. The last is over at 1.36, before the head turns at 1.4.
 */
const worker = character(
  limbs,
  {
    // Out of the air, onto his feet.
    jump: movement(
      0.5,
      poses(
        'body',
        [0, { y: -110, scale: 0.1 }, 'out'],
        [0.12, { y: -96 }, 'in'],
        [0.26, { squash: 0.16 }, 'out'],
        [0.38, { squash: -0.04 }],
        [0.5, {}],
      ),
      poses('shadow', [0, { scale: 0.3, opacity: 0 }, 'in'], [0.26, {}]),
      poses('leftArm', [0, { turn: 60 }], [0.26, { turn: 30 }, 'out'], [0.5, {}]),
      poses('rightArm', [0, { turn: -60 }], [0.26, { turn: -30 }, 'out'], [0.5, {}]),
    ),
    jump_back: movement(
      0.4,
      poses(
        'body',
        [0, {}],
        [0.12, { squash: 0.14 }, 'out'],
        [0.3, { y: -96 }, 'in'],
        [0.4, { y: -110, scale: 0.05 }],
      ),
      poses('shadow', [0.12, {}], [0.4, { scale: 0.3, opacity: 0 }]),
      poses('leftArm', [0.1, {}], [0.3, { turn: 70 }]),
      poses('rightArm', [0.1, {}], [0.3, { turn: -70 }]),
    ),
    // One heavy blow after another.
    chop: softly(
      1.1,
      poses(
        'leftArm',
        [0, { turn: 20 }],
        [0.42, { turn: 96 }, 'in'],
        [0.58, { turn: -34 }, 'out'],
        [0.7, { turn: -22 }],
        [1.1, { turn: 20 }],
      ),
      poses(
        'hammer',
        [0, {}],
        [0.42, { turn: 22 }, 'in'],
        [0.58, { turn: -34 }, 'out'],
        [0.72, { turn: -26 }],
        [1.1, {}],
      ),
      poses(
        'body',
        [0, {}],
        [0.42, { turn: 7, squash: -0.03 }, 'in'],
        [0.58, { turn: -9, squash: 0.05 }],
        [1.1, {}],
      ),
      poses('head', [0, {}], [0.42, { turn: 4 }], [0.6, { turn: -7, y: 3 }], [1.1, {}]),
      poses('rightArm', [0, {}], [0.42, { turn: -24 }], [0.6, { turn: 16 }], [1.1, {}]),
      splintering(0.58),
    ),
    // Three light ones, and a look at what it will be.
    building: softly(
      2.2,
      [0.2, 0.62, 1.04].map((at) => [
        poses(
          'leftArm',
          [at - 0.1, {}],
          [at + 0.08, { turn: 44 }, 'in'],
          [at + 0.2, { turn: -22 }, 'out'],
          [at + 0.32, {}],
        ),
        poses(
          'hammer',
          [at - 0.1, {}],
          [at + 0.08, { turn: 14 }, 'in'],
          [at + 0.2, { turn: -30 }],
          [at + 0.32, {}],
        ),
        poses('head', [at + 0.08, {}], [at + 0.2, { y: 3 }], [at + 0.32, {}]),
      ]),
      breathe('body', 0.02, { times: 2 }),
      poses('head', [1.4, {}], [1.62, { turn: 9, y: -2 }], [1.95, { turn: 9, y: -2 }], [2.2, {}]),
      sway('rightArm', { turn: 3 }, { times: 2 }),
      blink('eyes', 1.7),
    ),
  },
  { more: chips, scale: SCALE },
);

/** In the window he is this large. */
const LARGE = 1.7;

/**
 * Place and radius of each bubble. They start at 0.3, 1.1 and 1.9 and rise for 1.5, so the last is
 * done at 3.4, inside the loop of 3.6; a fourth would run past its end.
 */
const BUBBLES = [
  [-56, -118, 9],
  [48, -136, 7],
  [66, -104, 10],
] as const;
/** He waves: here I am. */
const waving: Moves = [
  sway('head', { turn: 2 }, { times: 2, late: 0.12 }),
  sway('rightArm', { turn: 3 }, { times: 2, late: 0.2 }),
  poses(
    'leftArm',
    [0.4, {}],
    [0.8, { turn: 118 }],
    [1.05, { turn: 96 }],
    [1.3, { turn: 122 }],
    [1.55, { turn: 96 }],
    [1.8, { turn: 118 }],
    [2.3, {}],
  ),
  blink('eyes', 0.5, 2.6),
];
/**
 * His helmet has two drawings under one part. The second animation switches to wet at its very
 * start, while the first never calls show. The waving is shared, so both loops need a length that
 * holds it: its last blink is at 2.6.
 */
const friend = character(
  {
    ...workman,
    helmet: { ...workman.helmet, art: { dry: workman.helmet!.art as k.Art, wet: diversWear.helmet } },
  },
  {
    animation: softly(3.6, breathe('body', 0.02, { times: 2 }), waving),
    // Below the sea he floats.
    animation2: softly(
      3.6,
      show('helmet', [0, 'wet']),
      float('body', 14),
      swing('shadow', { scale: 1 }, { scale: 0.86 }),
      waving,
      BUBBLES.map((_, index) =>
        rise(`bubble${index}`, { at: 0.3 + index * 0.8, length: 1.5, height: 70, x: 6 }),
      ),
    ),
  },
  {
    scale: LARGE,
    more: Object.fromEntries(
      BUBBLES.map(([x, y, r], index) => [
        `bubble${index}`,
        {
          at: [x, y] as const,
          art: k.body(k.circle(0, 0, r), 'ice', { gloss: true, line: 2.4 }),
          hidden: true,
        },
      ]),
    ),
  },
);

/**
 * The four bundles with a worker_json share one rig and differ in their skins alone, so a change
 * to his movements reaches all of them. An empty skin leaves him as drawn. In the window, size and
 * origin are set after the spread to replace the friend's own, and a light is added to his parts.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'bonusworkerwindow',
    skeletons: {
      product: {
        ...friend,
        size: [420, 320],
        origin: [210, 300],
        parts: { light: { at: [0, -140], art: k.aura(170, 'lemon') }, ...friend.parts },
        skins: { regular: {}, halloween: dressed({ helmet: nightWear.helmet! }, LARGE) },
      },
    },
  },
  {
    bundle: 'mineable',
    skeletons: { worker_json: { ...worker, skins: { regular: {}, dragonia: dressed(ridersWear) } } },
  },
  {
    bundle: 'game_rapunzel',
    skeletons: {
      worker_json: {
        ...worker,
        skins: { morning: dressed(gardenersWear), evening: dressed(mechanicsWear) },
      },
    },
  },
  { bundle: 'undersea', skeletons: { worker_json: { ...worker, skins: { undersea: dressed(diversWear) } } } },
  {
    bundle: 'game_halloween',
    skeletons: { worker_json: { ...worker, skins: { halloween: dressed(nightWear) } } },
  },
];
