/*
 * Animates wands, glowing coals and workmen. Wands share their hovering and, except where a stage
 * brings its own movements, the wave with its burst of glitter. The three workmen differ only in
 * their drawing: one table of movements serves them all, so each drawing must have the parts that
 * the table names.
 */
import type { Drawing } from '../../drawings/Drawing.ts';
import { sets as lavaSets } from '../../drawings/units/lava.ts';
import { divingWorkman } from '../../drawings/units/undersea/visitors.ts';
import { sets as valuables, workman } from '../../drawings/units/valuables.ts';
import { winterWorkman } from '../../drawings/units/xmas/islanders.ts';
import { blink, breathe, float, glance, hop, poses, pulse, sway, swing, visit } from '../moves.ts';
import { alive, character, unitSkeletons } from '../parts/unit.ts';
import { type Movement, type Moves, softly } from '../rig.ts';

/**
 * The code is used twice, for the bundle and for the frame: lava with stage 2 means unit_lava2 in
 * the bundle unit_lava. A missing set throws while the module loads.
 */
const drawingOf = (sets: typeof valuables, code: string, stage: number): Drawing =>
  sets.find(({ bundle }) => bundle === `unit_${code}`)!.frames![`unit_${code}${stage}`]!;

/**
 * The glitter is shown only during the burst and has faded out at its end. Started at 0.58 with
 * the usual length, it is full size at 0.98 and gone at 1.38, so a burst must start early enough
 * to finish within its movement.
 */
const bursting = (at: number, length = 0.8): Moves => [
  visit('glitter', at, at + length),
  poses(
    'glitter',
    [at, { scale: 0.2 }, 'out'],
    [at + length * 0.5, { scale: 1, turn: 20 }],
    [at + length, { scale: 1.2, turn: 45, opacity: 0 }],
  ),
];

/** Wands sway over their pool of light; what crowns them has a life of its own. */
const hovering: Moves = [
  sway('wand', { turn: 1.6 }),
  swing('pool', { scale: 1 }, { scale: 1.05, opacity: 0.8 }),
];

/** A wave of the wand, and magic bursts out of it. */
const waved = softly(
  1.5,
  poses(
    'wand',
    [0.1, {}],
    [0.45, { turn: -20 }, 'in'],
    [0.65, { turn: 15 }, 'out'],
    [0.95, { turn: -5 }],
    [1.2, { turn: 2 }],
    [1.4, {}],
  ),
  poses('jewel', [0.5, {}, 'out'], [0.68, { scale: 1.3 }], [1.1, {}]),
  poses('pool', [0.5, {}, 'out'], [0.7, { scale: 1.16 }], [1.2, {}]),
  bursting(0.58),
);

/**
 * The record in more replaces the default and is not merged with it. Stage 1 therefore names the
 * wave again beside its extra movements, and stage 6 passes an empty record to have nothing but
 * idle.
 */
const wand = (stage: number, crown: Moves, more: Record<string, Movement> = { animation: waved }) =>
  alive(drawingOf(valuables, 'wands', stage), { idle: softly(3.2, hovering, crown), ...more });

/**
 * Jewels that turn a full circle keep 360 in their last key, because going back to an empty pose
 * would unwind the turn. In animation3 the light stays almost out from 0.5 to 1, and the glitter
 * follows at 1.02, just as it swells. In animation2 the second hop starts at 0.65, exactly when
 * the first lands.
 */
const wands = {
  1: wand(1, swing('jewel', { scale: 1 }, { scale: 0.84, turn: 24 }, { times: 2 }), {
    animation: waved,
    // Nobody holds it, so it hops about.
    animation2: softly(
      1.5,
      hop('wand', { at: 0.1, height: 18, length: 0.55 }),
      hop('wand', { at: 0.65, height: 26, length: 0.6 }),
      poses('jewel', [0.2, {}, 'out'], [1.3, { turn: 360 }]),
    ),
    // The light goes out, and comes back larger.
    animation3: softly(
      1.9,
      hovering,
      poses(
        'jewel',
        [0.1, {}],
        [0.25, { scale: 0.4 }],
        [0.35, { scale: 0.8 }],
        [0.5, { scale: 0.05 }, 'hold'],
        [1, { scale: 0.05 }, 'backOut'],
        [1.3, { scale: 1.45, turn: 360 }],
        [1.7, { turn: 360 }],
      ),
      bursting(1.02),
    ),
  }),
  2: wand(2, [sway('jewel', { turn: 7 }, { times: 1, late: 0.2 }), sway('leaf', { turn: 5 })]),
  3: wand(3, [
    sway('jewel', { turn: 5 }, { late: 0.2 }),
    swing('star', { scale: 1 }, { scale: 0.75, turn: 36 }, { times: 2 }),
  ]),
  4: wand(4, float('jewel', 4, { times: 2 })),
  5: wand(5, [
    swing('wings', { scaleX: 1 }, { scaleX: 0.84 }, { times: 4 }),
    pulse('jewel', 0.14, { times: 4, late: 0.1 }),
    swing('star', { scale: 1 }, { scale: 0.5 }, { times: 2 }),
  ]),
  6: wand(
    6,
    [
      sway('cloud', { x: 2.5, y: 1 }),
      sway('cloud2', { x: 2.5, y: 1 }, { late: 0.3 }),
      poses('jewel', [1.4, {}], [2.6, { turn: 360 }], [3.2, { turn: 360 }]),
      pulse('jewel', 0.08, { times: 2 }),
    ],
    {},
  ),
};

/**
 * Five stretches against three swings: the two rhythms meet again only at the end of the movement,
 * so the flame doesn't look regular. The delay keeps two flames apart.
 */
const flickering = (part: string, late: number): Moves => [
  swing(part, { scaleY: 0.93 }, { scaleY: 1.07 }, { times: 5, late }),
  sway(part, { turn: 3 }, { times: 3, late }),
];
/**
 * When blown into, the flames go on flickering while they grow. The second follows 0.05 later and
 * grows larger, 1.5 against 1.35. The sparks are in view from 0.2 to 1.3 and have faded completely
 * when they are taken away.
 */
const coals = alive(drawingOf(lavaSets, 'lava', 2), {
  idle: softly(2.4, flickering('flame', 0), flickering('flame2', 0.35), pulse('light', 0.05, { times: 3 })),
  // Somebody has blown into the coals.
  animation: softly(
    1.6,
    flickering('flame', 0),
    flickering('flame2', 0.35),
    poses('flame', [0.1, {}, 'out'], [0.35, { scale: 1.35 }], [0.9, { scale: 1.1 }], [1.4, {}]),
    poses('flame2', [0.15, {}, 'out'], [0.42, { scale: 1.5 }], [0.95, { scale: 1.1 }], [1.45, {}]),
    poses('light', [0.1, {}, 'out'], [0.4, { scale: 1.16 }], [1.4, {}]),
    visit('sparks', 0.2, 1.3),
    poses(
      'sparks',
      [0.2, { scale: 0.3, y: 16 }, 'out'],
      [0.7, { scale: 1, y: -12 }],
      [1.3, { scale: 1.15, y: -34, opacity: 0 }],
    ),
  ),
});

/** Arms and helmet lag behind the leap. */
function leaping(side: number) {
  // The side is -1 or 1 and only changes which way the body tilts: first 8 degrees, then 3. The
  // leap ends with that tilt and with the arms spread, not in the rest pose.
  return softly(
    0.45,
    poses(
      'body',
      [0, { squash: 0.1 }, 'out'],
      [0.12, { squash: -0.1, turn: side * 8 }],
      [0.45, { turn: side * 3 }],
    ),
    poses('leftArm', [0, {}], [0.15, { turn: 70 }], [0.45, { turn: 30 }]),
    poses('rightArm', [0, {}], [0.15, { turn: -70 }], [0.45, { turn: -30 }]),
    poses('helmet', [0, {}], [0.2, { y: 5 }, 'in'], [0.36, { y: -10 }], [0.45, {}]),
  );
}

/**
 * In idle the hammer leaves the hand after 3.05, is highest at 3.45 and returns at 3.88, while the
 * arm gives way from 3.75 to 3.95 to catch it. These times belong together. Its 360 degrees are
 * kept until 9.6, the very end, so that it doesn't spin back in the hand. In building, the arm,
 * hammer and body have equal first and last keys, so strokes can follow each other without a jerk;
 * the blow falls at about 0.14.
 */
const working: Record<string, Movement> = {
  idle: softly(
    9.6,
    breathe('body', 0.018, { times: 3 }),
    sway('head', { turn: 1.5 }, { times: 3, late: 0.12 }),
    sway('leftArm', { turn: 2 }, { times: 3, late: 0.2 }),
    sway('rightArm', { turn: -2 }, { times: 3, late: 0.24 }),
    // Throws the hammer up and catches it.
    poses(
      'rightArm',
      [2.8, {}],
      [3, { turn: 16 }, 'out'],
      [3.2, { turn: -26 }],
      [3.75, { turn: -20 }],
      [3.95, { turn: 10 }],
      [4.3, {}],
    ),
    poses(
      'hammer',
      [2.95, {}],
      [3.05, { y: 4 }, 'out'],
      [3.45, { x: 36, y: -56, turn: 180 }, 'in'],
      [3.88, { turn: 360 }],
      [9.6, { turn: 360 }],
    ),
    glance('eyes', 3.1, 3, -3, 0.8),
    // Pushes his helmet straight.
    poses(
      'helmet',
      [6.3, {}, 'in'],
      [6.55, { y: 9, turn: 5 }],
      [7.3, { y: 9, turn: 5 }, 'out'],
      [7.5, { y: -6, turn: -3 }],
      [7.7, {}],
    ),
    poses('head', [6.4, {}], [6.6, { y: 3 }], [7.2, { turn: -5 }], [7.45, { turn: 3 }], [7.8, {}]),
    blink('eyes', 1.3, 4.4, 6.5, 7.5, 9),
  ),
  // Held up by the helmet.
  idle_up: softly(
    0.56,
    sway('body', { turn: 3.5 }),
    sway('head', { turn: 3 }, { late: 0.3 }),
    swing('leftArm', { turn: 30 }, { turn: 52 }, { late: 0.1 }),
    swing('rightArm', { turn: -40 }, { turn: -22 }),
    swing('eyes', { scale: 1.1 }, { scale: 1.14 }),
  ),
  jump: leaping(-1),
  jump_back: leaping(1),
  // Faster than anybody else.
  building: softly(
    0.36,
    poses('rightArm', [0, { turn: -70 }, 'in'], [0.13, { turn: 26 }, 'out'], [0.36, { turn: -70 }]),
    poses('hammer', [0, { turn: -14 }, 'in'], [0.14, { turn: 16 }], [0.36, { turn: -14 }]),
    poses('body', [0, { squash: -0.02 }, 'in'], [0.14, { squash: 0.05, turn: 3 }], [0.36, { squash: -0.02 }]),
    sway('leftArm', { turn: 8 }),
    poses('head', [0, {}], [0.15, { y: 3, turn: 3 }], [0.36, {}]),
  ),
};

/**
 * The workmen have a rig for stage 5 only, and the coals for stage 2 only.
 */
export const sets = [
  unitSkeletons('wands', wands),
  unitSkeletons('lava', { 2: coals }),
  unitSkeletons('worker', { 5: character(workman, working) }),
  unitSkeletons('seaworker', { 5: character(divingWorkman, working) }),
  unitSkeletons('xmworker', { 5: character(winterWorkman, working) }),
];
