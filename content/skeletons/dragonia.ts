/*
 * Adds movement to the decorations of the dragons' land, whose parts come ready drawn in `living`.
 * `alive` joins such a drawing with its animations, so the part names used here have to exist
 * there. `smoking`, `burning` and `waving` are shared moves; `smoking` takes the duration from the
 * `movement` around it and so fits both the volcano and the geyser.
 */
import { living } from '../drawings/decorations/dragonia.ts';
import { float, poses, pulse, sway, swing, visit } from './moves.ts';
import { alive } from './parts/unit.ts';
import { type Moves, movement, type SkeletonSet } from './rig.ts';

// What moves on and around the dragons' land.

const smoking: Moves = (duration) => {
  const half = duration / 2;
  const low = { y: 30, scale: 0.4, opacity: 0 };
  const high = { y: -46, x: 18, scale: 1.3, opacity: 0 };
  // Two clouds follow the same path half a movement apart: `smoke` starts in the middle while
  // `puff` starts at the bottom. Both ends of the path have opacity 0, so the jump back down is
  // not seen.
  return [
    visit('puff', 0, duration),
    poses('smoke', [0, {}, 'linear'], [half, high, 'hold'], [half + 0.01, low, 'linear'], [duration, {}]),
    poses('puff', [0, low, 'linear'], [half, {}, 'linear'], [duration, high]),
  ];
};

const burning: Moves = [
  swing('fire', { scaleY: 0.92 }, { scaleY: 1.08 }, { times: 7 }),
  sway('fire', { turn: 4 }, { times: 4, late: 0.2 }),
];

/**
 * Each further flag starts 0.15 later, as if the wind reached them in turn.
 */
const waving = (...flags: string[]): Moves =>
  flags.map((flag, index) => [
    swing(flag, { scaleX: 1.03 }, { scaleX: 0.84 }, { times: 3, late: index * 0.15 }),
    sway(flag, { turn: 5 }, { times: 3, late: 0.15 + index * 0.15 }),
  ]);

const rigs = {
  drvolcano: alive(living.drvolcano, { animation: movement(7, smoking, pulse('light', 0.16, { times: 2 })) }),
  drbrazier: alive(living.drbrazier, { animation: movement(2.4, burning) }),
  drflags: alive(living.drflags, { animation: movement(4, waving('flag', 'flag2', 'flag3', 'flag4')) }),
  /** Now and then the water shoots up. */
  drgeyser: alive(living.drgeyser, {
    animation: movement(
      8,
      smoking,
      visit('jet', 5, 7),
      poses(
        'jet',
        [5, { scale: 0.1 }, 'out'],
        [5.5, { scale: 1, squash: -0.06 }],
        [6, { scale: 0.94, squash: 0.04 }],
        [6.4, { scale: 1 }, 'in'],
        [7, { scale: 0.1 }],
      ),
    ),
  }),
  drlongship: alive(living.drlongship, {
    animation: movement(
      6,
      sway('ship', { turn: 2 }),
      float('ship', 4, { times: 2 }),
      swing('sail', { scaleX: 1, scaleY: 1 }, { scaleX: 0.95, scaleY: 1.03 }, { times: 2 }),
      waving('flag'),
    ),
  }),
};

export const sets: SkeletonSet[] = Object.entries(rigs).map(([code, rig]) => ({
  bundle: `decorator_${code}`,
  injectTo: ['tiles_dragonia'],
  skeletons: { [`decorator_${code}`]: rig },
}));
