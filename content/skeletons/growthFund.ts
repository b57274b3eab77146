/*
 * One function draws a safe to any width and height, and two skeletons of different size come from
 * it. Opening swings the door aside and brings out light, plant and heap in turn; idling then
 * keeps them moving. Both animations share one pose for the open door, so passing from the first
 * to the second makes no jump.
 */
import { growing, rubyHeap } from '../drawings/fund.ts';
import * as k from '../drawings/kit.ts';
import { breathe, popIn, poses, pulse, rise, spin, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

/** A safe whose door swings open; the plant of rubies in it goes on growing. */
const safe = (width: number, height: number): Rig => {
  // The door scales about this point, 8 in from the left edge: a width of 158 gives -71 across,
  // and the second value comes to 0.
  const hinge = [-width / 2 + 8, height / 2 - height / 2] as const;
  // A negative scale folds the door over to the far side of its hinge. Opening narrows it to 0.06,
  // swings past to -0.48 and settles here.
  const door = { scaleX: -0.4 };
  // Light and plant appear around 0.62, when the door is nearly edge on. The idle turn of 1/16
  // matches the 16 rays, so the light looks the same at the end of the loop as at its start.
  return {
    size: [width * 2, height * 1.5],
    parts: {
      light: {
        art: [k.glow(0, 0, height * 0.8, 'lemon', 0.7), k.rays(height * 0.82, 16, 'lemon', 0.4)],
      },
      shade: { at: [0, height / 2 + 10], art: k.shadow(0, 0, width * 0.74, 16) },
      box: { at: [0, height / 2], art: k.safe(width, height) },
      plant: { on: 'box', at: [0, height / 2 - width * 0.15], art: growing(height / 205) },
      heap: { at: [width * 0.52, height / 2 + 16], art: rubyHeap(width * 0.5, 2) },
      door: {
        on: 'box',
        at: hinge,
        art: k.safeDoor(width * 0.9, height * 0.92),
      },
      glint: {
        at: [width * 0.2, -height * 0.3],
        art: k.sparkle(height * 0.09, 'cream'),
        hidden: true,
      },
      glint2: {
        at: [-width * 0.1, -height * 0.1],
        art: k.sparkle(height * 0.07, 'cream'),
        hidden: true,
      },
    },
    animations: {
      open: movement(
        1.4,
        poses('box', [0, {}], [0.14, { squash: 0.05 }], [0.3, { squash: -0.03 }], [0.44, {}]),
        poses(
          'door',
          [0, {}],
          [0.4, {}, 'in'],
          [0.62, { scaleX: 0.06 }, 'out'],
          [0.9, { scaleX: -0.48 }],
          [1.1, door],
        ),
        popIn('light', { at: 0.5, length: 0.6 }),
        popIn('plant', { at: 0.62, length: 0.5 }),
        popIn('heap', { at: 0.85, length: 0.4 }),
        rise('glint', { at: 0.8, length: 0.6, height: 40, turn: 50 }),
      ),
      idle: softly(
        4,
        poses('door', [0, door]),
        spin('light', 1 / 16),
        pulse('light', 0.04, { times: 2 }),
        sway('plant', { turn: 2.4 }, { times: 2 }),
        breathe('plant', 0.02, { times: 2 }),
        rise('glint', { at: 0.6, length: 1.1, height: 40, turn: 50 }),
        rise('glint2', { at: 2.4, length: 1.1, height: 34, turn: -50 }),
      ),
    },
  };
};

/**
 * The plant scales with the height: 190 / 205 is about 0.93 for the smaller safe, 290 / 205 about
 * 1.41 for the larger.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'growth_fund',
    skeletons: { main_win_safe: safe(158, 190), buy_fund_safe: safe(250, 290) },
  },
];
