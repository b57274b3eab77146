/*
 * Gives the resource generators their movements: for each building, a list with one entry per
 * stage is paired with the drawings of that stage and turned into skeletons. An entry holds what
 * goes on all the time and what happens now and then; from these two, every stage gets a calm
 * idle, a slower one for fog, and an animation that plays both together. Part names in the moves
 * are plain strings that have to match the parts of the drawing.
 */
import type { DrawingSet } from '../../drawings/Drawing.ts';
import { sets as bamboo } from '../../drawings/units/bamboo.ts';
import { sets as sapphire } from '../../drawings/units/sapphire.ts';
import { sets as stone } from '../../drawings/units/stone.ts';
import { sets as wagon } from '../../drawings/units/wagon.ts';
import { sets as wood } from '../../drawings/units/wood.ts';
import { float, hop, poses, pulse, spin, sway, swing, visit } from '../moves.ts';
import { smoking, striking, twinkling, waving } from '../parts/things.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { type Movement, type Moves, softly } from '../rig.ts';

/**
 * The latest key time written in the surprises below is 3.8, so an animation has a calm stretch
 * before its end at 6. A surprise that runs longer needs a longer length here.
 */
const LENGTH = 6;

/** What a generator does all the time, and what happens now and then: meanwhile the rest goes on. */
interface Life {
  /**
   * Goes into all three movements, so what is named here also moves during the surprise.
   */
  always: Moves;
  /**
   * Used in the animation alone, with times counted from its start.
   */
  surprise: Moves;
}

/**
 * The position in the list decides the stage: the first entry is stage 1, with the frame named
 * after the code and a 1.
 */
const generator = (code: string, drawn: DrawingSet[], stages: Life[]) => {
  // A code without a matching bundle throws here, when the module loads. A bundle without frames
  // passes as an empty object, and the frame looked up below is then undefined.
  const { frames = {} } = drawn.find(({ bundle }) => bundle === `unit_${code}`)!;
  // The fog idle has the same moves over 12 instead of 6.
  const movements = ({ always, surprise }: Life): Record<string, Movement> => ({
    idle: softly(LENGTH, always),
    // Half asleep.
    idle_fog: softly(2 * LENGTH, always),
    animation: softly(LENGTH, always, surprise),
  });
  // Keys count from 1 while the list counts from 0: index 2 gives key 3 and, for wood, the frame
  // unit_woodgenerator3.
  return unitSkeletons(
    code,
    Object.fromEntries(
      stages.map((life, index) => [index + 1, alive(frames[`unit_${code}${index + 1}`]!, movements(life))]),
    ),
  );
};

/**
 * With 0.74 the part shows from 0.74 to 1.34, is highest at 1.04 and has faded out when its visit
 * ends.
 */
const flying = (part: string, at: number): Moves => [
  visit(part, at, at + 0.6),
  poses(
    part,
    [at, { scale: 0.3, y: 8 }, 'out'],
    [at + 0.3, { scale: 1, y: -6 }, 'in'],
    [at + 0.6, { scale: 1.3, y: 6, opacity: 0 }],
  ),
];

/** Comes up, looks around and hides again. */
const peeping = (part: string, depth: number, from = 0.4, to = 3.4): Moves => [
  visit(part, from, to),
  poses(
    part,
    [from, { y: depth, scale: 0.15 }, 'out'],
    [from + 0.35, { y: -3 }],
    [from + 0.5, {}],
    [from + 0.9, { turn: -5 }],
    [from + 1.4, { turn: 5 }],
    [from + 1.8, {}],
    [to - 0.3, {}, 'in'],
    [to, { y: depth, scale: 0.15 }],
  ),
];

/**
 * The guest's eyes are flat (scaleY 0) at 0.4 and 3.5, the very ends of the visit, so they open
 * and close instead of popping in and out. The flat pose at 2.38 is a blink.
 */
const woods: Life[] = [
  {
    always: [
      waving(0, 'flag'),
      swing('fire', { scaleY: 0.93 }, { scaleY: 1.08 }, { times: 13 }),
      sway('fire', { turn: 3 }, { times: 7, late: 0.2 }),
    ],
    // Two eyes look out of the tent.
    surprise: [
      visit('guest', 0.4, 3.5),
      poses(
        'guest',
        [0.4, { scaleY: 0 }],
        [0.55, {}],
        [1, { x: -3 }],
        [1.35, { x: -3 }],
        [1.55, { x: 3 }],
        [1.95, { x: 3 }],
        [2.1, {}],
        [2.3, {}],
        [2.38, { scaleY: 0 }],
        [2.46, {}],
        [3.35, {}],
        [3.5, { scaleY: 0 }],
      ),
    ],
  },
  {
    always: smoking,
    surprise: [striking('axe', { turn: -42, y: -20, x: 10 }), flying('chips', 0.74)],
  },
  {
    always: [pulse('light', 0.12, { times: 3 })],
    surprise: peeping('squirrel', 34),
  },
];

/**
 * In the last stage wheel, rope and load share their key times. Rope scale and load height belong
 * together: a rope of about 118 shrunk to 0.58 loses 49.5, which is how far the load rises.
 */
const stones: Life[] = [
  {
    always: sway('load', { turn: 5 }, { times: 2 }),
    surprise: [sway('load', { turn: 5 }, { times: 3 }), striking('pickaxe', { turn: -34, y: -8 })],
  },
  {
    always: smoking,
    // The statue stretches when nobody looks.
    surprise: [
      hop('statue', { at: 0.5, height: 14, length: 0.6 }),
      poses(
        'statue',
        [1.2, {}],
        [1.45, { turn: -7 }],
        [1.8, { turn: 7 }],
        [2.15, { turn: -7 }],
        [2.5, { turn: 7 }],
        [2.8, {}],
      ),
      hop('statue', { at: 2.9, height: 10, length: 0.5 }),
    ],
  },
  {
    always: [waving(0, 'flag'), sway('load', { turn: 2, x: 1 }), sway('rope', { turn: 0.5 })],
    // The wheel turns, and the block goes up and down.
    surprise: [
      poses('wheel', [0.2, {}], [1.7, { turn: 180 }], [2.3, { turn: 180 }], [3.8, {}]),
      poses('rope', [0.2, {}], [1.7, { scaleY: 0.58 }], [2.3, { scaleY: 0.58 }], [3.8, {}]),
      poses('load', [0.2, {}], [1.7, { y: -49.5 }], [2.3, { y: -49.5 }], [3.8, {}]),
    ],
  },
];

/**
 * Turns end on whole circles, 360 or 720, so the part looks the same when the movement starts
 * over. The cart's wheels follow its way: 60 for 17 forward, 18 back for 5 backward.
 */
const wagons: Life[] = [
  {
    always: [waving(0, 'flag'), spin('gold')],
    surprise: [
      striking('hammer', { turn: -40, y: -14 }),
      poses(
        'lying',
        [0.7, {}, 'out'],
        [1.4, { turn: 60 }],
        [1.45, { turn: 60 }, 'out'],
        [2.1, { turn: 120 }],
        [2.15, { turn: 120 }, 'out'],
        [3.4, { turn: 360 }],
      ),
    ],
  },
  {
    always: smoking,
    // The new cart is tried out.
    surprise: [
      poses(
        'cart',
        [0.3, {}],
        [1.4, { x: 17, y: 10 }],
        [1.8, { x: 17, y: 10 }],
        [3, { x: -5, y: -3 }],
        [3.5, {}],
      ),
      ['wheel4', 'wheel5'].map((wheel) =>
        poses(wheel, [0.3, {}], [1.4, { turn: 60 }], [1.8, { turn: 60 }], [3, { turn: -18 }], [3.5, {}]),
      ),
    ],
  },
  {
    always: waving(0, 'flag', 'flag2', 'flag3', 'flag4'),
    surprise: [
      poses('wheel', [0.2, {}], [1.8, { turn: 540 }, 'out'], [3.6, { turn: 720 }]),
      poses('wheel2', [0.4, {}], [2, { turn: -540 }, 'out'], [3.8, { turn: -720 }]),
    ],
  },
];

/**
 * The panda starts 30 below its place and keeps the default times, 0.4 to 3.4.
 */
const bamboos: Life[] = [
  { always: sway('canes', { turn: 0.9 }), surprise: peeping('panda', 30) },
  {
    always: [sway('culm', { turn: 1.6 }), sway('culm2', { turn: 1.8 }, { late: 0.2 })],
    surprise: peeping('panda', 30),
  },
  {
    always: [spin('wheel'), sway('culm', { turn: 1.4 }), sway('culm2', { turn: 1.6 }, { late: 0.2 })],
    surprise: peeping('panda', 30),
  },
];

/**
 * The bucket hangs on its rope as the stone load does: shrinking to 0.3 takes 0.7 of the length,
 * and 26.6 is 0.7 of 38. Change both numbers together.
 */
const sapphires: Life[] = [
  {
    always: [sway('bucket', { turn: 3 }), twinkling('glint', 2.2)],
    surprise: [
      poses('rope', [0.2, {}], [1.4, { scaleY: 0.3 }], [2.2, { scaleY: 0.3 }], [3.4, {}]),
      poses('bucket', [0.2, {}], [1.4, { y: -26.6 }], [2.2, { y: -26.6 }], [3.4, {}]),
    ],
  },
  {
    always: [twinkling('glint', 1), twinkling('glint2', 2.7)],
    surprise: [
      poses(
        'cart',
        [0.3, {}],
        [1.3, { x: 12, y: 7 }],
        [1.6, { x: 12, y: 7 }],
        [2.6, { x: -4, y: -2 }],
        [3, {}],
      ),
      float('cart', 1.5, { times: 8 }),
    ],
  },
  {
    always: [smoking, float('train', 1.2, { times: 14 }), twinkling('glint', 0.8), twinkling('glint2', 2.6)],
    // Off they go, and back again.
    surprise: poses('train', [0.2, {}], [1.6, { x: 19, y: 11 }], [2.2, { x: 19, y: 11 }], [3.8, {}]),
  },
];

/**
 * The codes must be those of the drawing bundles, without the unit_ in front.
 */
export const sets = [
  generator('woodgenerator', wood, woods),
  generator('stonegenerator', stone, stones),
  generator('wagongenerator', wagon, wagons),
  generator('bamboogenerator', bamboo, bamboos),
  generator('sapphiregenerator', sapphire, sapphires),
];
