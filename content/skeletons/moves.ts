import { type Paint, tone } from '../drawings/palette.ts';
import type { Channel, Key, Move, Moves } from './rig.ts';

/** How a part differs from its rest: shifts and turns are added, scales and opacity multiply. */
export interface Pose {
  x?: number;
  y?: number;
  turn?: number;
  /** Both scales at once. */
  scale?: number;
  /** Flatter and wider when above 0, taller and thinner below: the volume stays. */
  squash?: number;
  scaleX?: number;
  scaleY?: number;
  opacity?: number;
}

/** A pose at a moment, and how it passes to the next. */
export type Frame = readonly [time: number, pose: Pose, curve?: Key[2]];

function numbersOf({
  x,
  y,
  turn,
  scale,
  squash,
  scaleX,
  scaleY,
  opacity,
}: Pose): Partial<Record<Channel, number>> {
  const isScaled = [scale, squash, scaleX, scaleY].some((value) => value !== undefined);
  const flat = squash ?? 0;
  return {
    x,
    y,
    rotation: turn,
    scaleX: isScaled ? (scale ?? 1) * (scaleX ?? 1) * (1 + flat) : undefined,
    scaleY: isScaled ? (scale ?? 1) * (scaleY ?? 1) * (1 - flat) : undefined,
    alpha: opacity,
  };
}

const multiplied = new Set<Channel>(['scaleX', 'scaleY', 'alpha']);

/** The basis of all moves: a part passes through poses. What a pose does not name is at rest there. */
export function poses(part: string, ...frames: Frame[]): Move[] {
  const numbers = frames.map(([time, pose, curve]) => ({ time, curve, values: numbersOf(pose) }));
  const channels = new Set(
    numbers.flatMap(({ values }) =>
      Object.entries(values).flatMap(([channel, value]) => (value === undefined ? [] : [channel as Channel])),
    ),
  );
  return [...channels].map((channel) => ({
    part,
    channel,
    keys: numbers.map(
      ({ time, curve, values }): Key => [
        time,
        values[channel] ?? (multiplied.has(channel) ? 1 : 0),
        curve ?? 'swing',
      ],
    ),
  }));
}

export interface Rhythm {
  /** How often in the whole movement. */
  times?: number;
  /** How much later than others, as a share of one swing: followers get a little more each. */
  late?: number;
}

/** Swings between two poses for as long as the movement lasts; loops without a seam. */
export const swing =
  (part: string, from: Pose, to: Pose, { times = 1, late = 0 }: Rhythm = {}): Moves =>
  (duration) => {
    const half = duration / times / 2;
    const frames: Frame[] = [];
    // Begins before the start, so that a late swing is on its way already.
    for (let step = -2; step <= times * 2 + 1; step++)
      frames.push([(step + late * 2) * half, step % 2 === 0 ? from : to]);
    return poses(part, ...frames);
  };

/** Sways around its rest. */
export const sway = (part: string, { x = 0, y = 0, turn = 0 }: Pose, rhythm?: Rhythm): Moves =>
  swing(part, { x: -x, y: -y, turn: -turn }, { x, y, turn }, rhythm);

/** Living things are never quite still. */
export const breathe = (part: string, amount = 0.02, rhythm?: Rhythm): Moves =>
  swing(part, { squash: 0 }, { squash: -amount }, rhythm);

/** Floats up and down. */
export const float = (part: string, height = 8, rhythm?: Rhythm): Moves =>
  swing(part, { y: 0 }, { y: -height }, rhythm);

/** Grows and shrinks like a heart or a light. */
export const pulse = (part: string, amount = 0.06, rhythm?: Rhythm): Moves =>
  swing(part, { scale: 1 }, { scale: 1 + amount }, rhythm);

/** Turns round evenly, whole turns in the movement. */
export const spin =
  (part: string, turns = 1): Moves =>
  (duration) => ({
    part,
    channel: 'rotation',
    keys: [
      [0, 0],
      [duration, turns * 360],
    ],
  });

/** What hangs or trails (hair, tails, ropes) follows what carries it, each a little later and wider. */
export const trail = (parts: readonly string[], turn = 4, { times = 1, late = 0.1 }: Rhythm = {}): Moves =>
  parts.map((part, index) =>
    sway(part, { turn: turn * (1 + index * 0.3) }, { times, late: late * (index + 1) }),
  );

/** Crouches, jumps, lands and settles. */
export const hop = (part: string, { at = 0, height = 40, length = 0.6 } = {}): Moves =>
  poses(
    part,
    [at, {}, 'out'],
    [at + length * 0.2, { squash: 0.12 }, 'out'],
    [at + length * 0.5, { y: -height, squash: -0.08 }, 'in'],
    [at + length * 0.75, { squash: 0.14 }, 'out'],
    [at + length, {}],
  );

/** Comes out of nothing, a little too large at first. */
export const popIn = (part: string, { at = 0, length = 0.4 } = {}): Moves =>
  poses(
    part,
    ...((at > 0 ? [[0, { scale: 0 }, 'hold']] : []) as Frame[]),
    [at, { scale: 0 }, 'out'],
    [at + length * 0.45, { scale: 1.12, squash: -0.08 }],
    [at + length * 0.72, { scale: 0.97, squash: 0.04 }],
    [at + length, { scale: 1 }],
  );

/** Draws breath and is gone. */
export const popOut = (part: string, { at = 0, length = 0.3 } = {}): Moves =>
  poses(part, [at, { scale: 1 }], [at + length * 0.35, { scale: 1.1 }, 'in'], [at + length, { scale: 0 }]);

export const fadeIn = (part: string, { at = 0, length = 0.3 } = {}): Moves =>
  poses(part, [at, { opacity: 0 }, 'linear'], [at + length, { opacity: 1 }]);

export const fadeOut = (part: string, { at = 0, length = 0.3 } = {}): Moves =>
  poses(part, [at, { opacity: 1 }, 'linear'], [at + length, { opacity: 0 }]);

/** Colours a part whose art is white. */
export const tint = (part: string, paint: Paint): Moves => {
  const { base } = tone(paint);
  return (['red', 'green', 'blue'] as const).map((channel, index) => ({
    part,
    channel,
    keys: [[0, Number.parseInt(base.slice(1 + index * 2, 3 + index * 2), 16) / 255]],
  }));
};

/** Shows the part's pictures one after another. */
export const show = (part: string, ...pictures: [time: number, picture: string | null][]): Move => ({
  part,
  pictures,
});

/** A part that is hidden at rest is there from one time to another. */
export const visit = (part: string, from: number, to: number): Move =>
  show(part, [0, from > 0 ? null : 'rest'], [from, 'rest'], [to, null]);

/** A hidden part comes up, rises and is gone: notes, hearts, sparks. */
export const rise = (part: string, { at = 0, length = 1.2, height = 50, x = 0, turn = 0 } = {}): Moves => [
  visit(part, at, at + length),
  poses(
    part,
    [at, { scale: 0 }, 'out'],
    [at + length * 0.3, { scale: 1, y: -height * 0.4, x: -x * 0.4, turn: -turn }],
    [at + length * 0.65, { scale: 1, y: -height * 0.75, x, turn }],
    [at + length, { scale: 0.7, y: -height, x: x * 0.4, opacity: 0 }],
  ),
];

/** Looks aside for a while. */
export const glance = (eyes: string, at: number, x: number, y = 0, length = 0.9): Moves =>
  poses(eyes, [at, {}], [at + 0.1, { x, y }], [at + length - 0.12, { x, y }], [at + length, {}]);

/** Closes the eyes for a moment at these times. The part has the pictures "open" and "closed". */
export const blink = (part: string, ...times: number[]): Moves =>
  show(
    part,
    [0, 'open'],
    ...times.flatMap((time): [number, string][] => [
      [time, 'closed'],
      [time + 0.12, 'open'],
    ]),
  );

/** Speaks: the part's pictures in the rhythm of syllables, closed at the end. */
export const chatter =
  (part: string, pictures: readonly string[], closed: string, syllable = 0.11): Moves =>
  (duration) => {
    const count = Math.floor(duration / syllable);
    const order = Array.from({ length: count }, (_, index): [number, string] => [
      index * syllable,
      // Uneven, as speech is, but the same each time.
      index % 5 === 4 ? closed : pictures[(index * 7 + Math.floor(index / 3)) % pictures.length]!,
    ]);
    return show(part, ...order, [duration - syllable, closed]);
  };

/** Begins later: the same moves at another time. */
export const after = (delay: number, moves: Moves): Moves =>
  Array.isArray(moves)
    ? moves.map((each) => after(delay, each))
    : typeof moves === 'function'
      ? (duration) => after(delay, moves(duration))
      : 'pictures' in moves
        ? { ...moves, pictures: moves.pictures.map(([time, picture]) => [time + delay, picture] as const) }
        : { ...moves, keys: moves.keys.map(([time, value, curve]) => [time + delay, value, curve] as const) };
