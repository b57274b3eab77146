/*
 * Draws a worried cloud above a plug and a socket that keep failing to connect, as one movement of
 * 3.2 seconds. The plug and the socket have keys at the same times with mirrored `x`, and the
 * spark starts to grow at 1.3, just before they are nearest at 1.35, so these three must be
 * retimed together. The poses of the drop, plug, socket and spark end as they began, which lets
 * the movement start over without a jump. The drop goes back up while its scale is 0.
 */
import * as k from '../drawings/kit.ts';
import { blink, breathe, float, poses, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/** End of a cable: a plug with pins, or the socket that it misses. The cable leaves to the left. */
const cable = (paint: k.Paint, pins: boolean): k.Art => [
  k.tube(
    [
      [-112, 58],
      [-116, 30],
      [-88, 2],
      [-44, 0],
    ],
    paint,
    13,
  ),
  pins && [-11, 11].map((y) => k.body(k.rect(18, y - 4.5, 28, 9, 3), 'silver', { line: 3 })),
  k.body(k.rect(-50, -27, 72, 54, 17), paint, { gloss: true }),
  !pins && [-11, 11].map((y) => k.flat(k.rect(8, y - 5, 16, 10, 4), 'ink', 'line')),
];

/**
 * Drawn around `x` at height 0, since the part `eyes` sets the height for both. The highlight sits
 * 2 to the left in either eye, so the light seems to come from one side.
 */
const eye = (x: number) =>
  k.art(k.flat(k.ellipse(x, 0, 8, 11), 'ink', 'line'), k.flat(k.circle(x - 2, -5, 3.4), 'milk', 'shine'));
/**
 * Takes the same `x` as `eye`, -34 and 34, so that a blink swaps the pictures in place. The middle
 * of the line is 5 lower than its ends, like a lowered lid.
 */
const closed = (x: number) =>
  k.stroke(
    k.curve([
      [x - 9, 0],
      [x, 5],
      [x + 9, 0],
    ]),
    'ink',
    5,
  );

/** A cloud that looks worried at two cables which do not meet. */
const noConnection: Rig = {
  size: [400, 400],
  parts: {
    shade: { at: [0, 168], art: k.shadow(0, 0, 120, 20, 0.3) },
    cloud: { at: [0, -46], art: k.foliage(122, 84, 'ice', { lumps: 11 }) },
    eyes: {
      on: 'cloud',
      at: [0, -54],
      art: { open: [eye(-34), eye(34)], closed: [closed(-34), closed(34)] },
    },
    mouth: {
      on: 'cloud',
      at: [0, -22],
      art: [
        k.stroke(
          k.curve([
            [-15, 5],
            [0, -5],
            [15, 5],
          ]),
          'ink',
          5.5,
        ),
        [-62, 62].map((x) => k.flat(k.ellipse(x, -6, 14, 9), 'coral', 'base', 0.45)),
      ],
    },
    drop: { on: 'cloud', at: [92, -70], art: k.waterDrop(11, 'water') },
    plug: { at: [-42, 96], art: cable('flame', true) },
    socket: { at: [62, 96], art: k.at(0, 0, cable('teal', false), { flip: true }) },
    spark: { at: [14, 96], art: k.sparkle(24), light: true },
  },
  animations: {
    animation: movement(
      3.2,
      float('cloud', 9),
      breathe('cloud', 0.025, { times: 2 }),
      blink('eyes', 0.9, 2.3),
      sway('mouth', { turn: 3 }),
      poses(
        'drop',
        [0, { scale: 0 }],
        [0.5, { scale: 1 }],
        [1.1, { scale: 1, y: 6 }, 'in'],
        [1.7, { scale: 1, y: 74 }],
        [1.75, { scale: 0, y: 74 }],
        [3.2, { scale: 0 }],
      ),
      // They try, touch with a spark, and part again.
      poses(
        'plug',
        [0, { x: -22 }],
        [1, { x: -22 }, 'in'],
        [1.35, { x: 6 }, 'out'],
        [1.7, { x: -32 }],
        [3.2, { x: -22 }],
      ),
      poses(
        'socket',
        [0, { x: 22 }],
        [1, { x: 22 }, 'in'],
        [1.35, { x: -6 }, 'out'],
        [1.7, { x: 32 }],
        [3.2, { x: 22 }],
      ),
      poses(
        'spark',
        [0, { scale: 0 }],
        [1.3, { scale: 0 }, 'out'],
        [1.42, { scale: 1.5 }, 'in'],
        [1.75, { scale: 0, turn: 60 }],
        [3.2, { scale: 0 }],
      ),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'noconnection_window', skeletons: { no_connection_json: noConnection } },
];
