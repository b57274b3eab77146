import { type Pose, poses, sway, swing, visit } from '../moves.ts';
import type { Moves } from '../rig.ts';

// What things do wherever they stand, by the names that the kit gives their parts.

/** One cloud rises and is gone; the next one is there in time. */
export const smoking: Moves = (duration) => {
  const half = duration / 2;
  const low: Pose = { y: 14, x: -3, scale: 0.5, opacity: 0 };
  const high: Pose = { y: -16, x: 5, scale: 1.2, opacity: 0 };
  return [
    visit('puff', 0, duration),
    poses('smoke', [0, {}, 'linear'], [half, high, 'hold'], [half + 0.01, low, 'linear'], [duration, {}]),
    poses('puff', [0, low, 'linear'], [half, {}, 'linear'], [duration, high]),
  ];
};

export const waving = (late = 0, ...flags: string[]): Moves =>
  flags.map(
    (flag, index): Moves => [
      swing(flag, { scaleX: 1.03 }, { scaleX: 0.84 }, { times: 5, late: late + index * 0.2 }),
      sway(flag, { turn: 4 }, { times: 5, late: late + 0.15 + index * 0.2 }),
    ],
  );

/** Strikes three times. */
export const striking = (tool: string, lifted: Pose): Moves =>
  poses(
    tool,
    [0.2, {}],
    ...[0.2, 0.9, 1.6].flatMap((at) => [
      [at + 0.4, lifted, 'in'] as const,
      [at + 0.55, {}, 'hold'] as const,
      [at + 0.7, {}] as const,
    ]),
  );

export const twinkling = (part: string, at: number): Moves => [
  visit(part, at, at + 0.8),
  poses(
    part,
    [at, { scale: 0 }, 'out'],
    [at + 0.35, { scale: 1, turn: 30 }, 'in'],
    [at + 0.8, { scale: 0, turn: 70 }],
  ),
];

/** Flames lick; `part` is the fire. */
export const burning = (part = 'fire', late = 0): Moves => [
  swing(part, { scaleY: 0.92 }, { scaleY: 1.08 }, { times: 13, late }),
  sway(part, { turn: 3 }, { times: 7, late: late + 0.2 }),
];
