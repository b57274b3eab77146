import * as k from '../drawings/kit.ts';
import { poses } from './moves.ts';
import { type Moves, movement, type Part, type Rig } from './rig.ts';

export const bundle = 'notification';

/** Where the sparks leave a bar of 350, and how far they fly. */
const sparks = [
  { x: -150, y: -42, turn: -20 },
  { x: -86, y: 44, turn: 30 },
  { x: -20, y: -54, turn: 10 },
  { x: 52, y: 46, turn: -15 },
  { x: 112, y: -48, turn: 25 },
  { x: 168, y: 34, turn: 0 },
];
const LENGTH = 0.8;
/** The light passes over the bar, and each spark leaves as it comes by. */
const passes = (x: number) => 0.1 + ((x + 175) / 350) * 0.3;

/** Light runs along a bar that has just become full. */
const flash: Rig = {
  size: [380, 120],
  parts: {
    shine: { art: k.flat(k.rect(-176, -17, 352, 34, 17), 'white'), light: true },
    streak: { art: k.glow(0, 0, 46, 'white', 0.9), light: true },
    ...Object.fromEntries(
      sparks.map(({ x, turn }, index): [string, Part] => [
        `spark${index}`,
        { at: [x, 0], turn, art: k.body(k.star(0, 0, 13, 5), 'gold', { line: 2.5 }) },
      ]),
    ),
  },
  animations: {
    animation: movement(
      LENGTH,
      poses('shine', [0, { opacity: 0 }, 'out'], [0.16, { opacity: 0.5 }], [0.6, { opacity: 0 }, 'hold']),
      poses(
        'streak',
        [0, { x: -170, opacity: 0 }],
        [0.12, { x: -150, opacity: 1 }],
        [0.42, { x: 160, opacity: 1 }],
        [0.5, { x: 175, opacity: 0 }, 'hold'],
      ),
      sparks.map(({ x, y }, index): Moves => {
        const at = passes(x);
        return poses(
          `spark${index}`,
          [0, { opacity: 0, scale: 0.2 }, 'hold'],
          [at, { opacity: 1, scale: 0.2 }, 'out'],
          [at + 0.24, { y, scale: 1, turn: 60 }],
          [LENGTH, { y: y * 1.15, scale: 0.2, opacity: 0, turn: 120 }],
        );
      }),
    ),
  },
};

export const skeletons = { bar_flash_json: flash };
