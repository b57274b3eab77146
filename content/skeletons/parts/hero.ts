import { blink, breathe, type Pose, poses, sway, swing } from '../moves.ts';
import { type Movement, type Moves, softly } from '../rig.ts';

/** Everybody breathes, and the head follows the breath. */
export const standing = (head = 1.5, times = 1): Moves => [
  breathe('body', 0.018, { times }),
  sway('head', { turn: head }, { times, late: 0.12 }),
  sway('leftArm', { turn: 2 }, { times, late: 0.2 }),
  sway('rightArm', { turn: -2 }, { times, late: 0.24 }),
];

/** Moves into a pose, stays there and comes back. */
export const hold = (part: string, from: number, to: number, pose: Pose, quick = 0.2): Moves =>
  poses(part, [from, {}], [from + quick, pose], [to - quick, pose], [to, {}]);

/** Lifted up, a hero waves with free arms; put down, he lands on his feet. `left` and `right` turn the arms. */
export const carried = (left: number, right: number): Record<string, Movement> => ({
  fly: softly(
    0.56,
    sway('body', { turn: 3.5 }),
    sway('head', { turn: 3 }, { late: 0.3 }),
    swing('leftArm', { turn: left * 0.7 }, { turn: left }, { late: 0.1 }),
    swing('rightArm', { turn: -right }, { turn: -right * 0.7 }),
    swing('eyes', { scale: 1.1 }, { scale: 1.14 }),
  ),
  fall: softly(
    0.55,
    poses(
      'body',
      [0, { y: -12, squash: -0.05 }, 'in'],
      [0.12, { squash: 0.12 }, 'out'],
      [0.3, { squash: -0.035 }],
      [0.55, {}],
    ),
    poses('head', [0.1, {}], [0.2, { y: 5 }], [0.4, { y: -2 }], [0.55, {}]),
    blink('eyes', 0.14),
  ),
});

/** Those who only rest do it at length, with something to see in between. */
export const resting = (movement: Movement): Record<string, Movement> => ({
  idle: movement,
  animation: movement,
});

/** What guests do besides: they hope while their window is open, and thank when they got what they wanted. */
export const guest = (waits: Movement, hope: Moves, thank: Moves): Record<string, Movement> => ({
  ...resting(waits),
  idle_fog: waits,
  hope: softly(2.4, hope),
  thank: softly(1.8, thank),
});
