/*
 * Builds the skeletons for the five stages of one unit: each stage has its own drawing, while all
 * five share the same idle, arrival and sinking movements.
 */
import { sets as visitors } from '../../drawings/units/visitors.ts';
import { poses, sway, swing } from '../moves.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { movement, softly } from '../rig.ts';

/**
 * Runs at import: the `!` only quiets the type checker, so without a `unit_barrel` bundle the
 * destructuring throws here.
 */
const { frames } = visitors.find(({ bundle }) => bundle === 'unit_barrel')!;

/** Bobs at its place; comes from the open sea, and sinks when it is empty. */
const barrel = (stage: number) =>
  alive(frames![`unit_barrel${stage}`]!, {
    idle: softly(3.4, swing('craft', { y: 0 }, { y: -4 }), sway('craft', { turn: 2.5 }, { late: 0.2 })),
    animation: movement(
      1.8,
      poses('craft', [0, { x: -150, y: 60, opacity: 0 }, 'out'], [0.4, { x: -110, y: 44 }, 'out'], [1.7, {}]),
      sway('craft', { turn: 5 }, { times: 2 }),
    ),
    hide: movement(
      0.9,
      poses(
        'craft',
        [0, {}, 'out'],
        [0.25, { y: -12, turn: 6 }, 'in'],
        [0.85, { y: 26, scaleY: 0.1, turn: 14, opacity: 0 }],
      ),
    ),
  });

/**
 * Stage 3, for example, is drawn from the frame `unit_barrel3` and filed under the key 3.
 */
export const sets = [
  unitSkeletons('barrel', Object.fromEntries([1, 2, 3, 4, 5].map((stage) => [stage, barrel(stage)]))),
];
