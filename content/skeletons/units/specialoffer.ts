/*
 * Animates the two stages of a parcel, each with an opening and a quiet movement. The opening
 * brings box and flaps back to their rest pose, where the quiet movement begins, so one can follow
 * the other without a jump.
 */
import { sets as drawings } from '../../drawings/units/specialoffer.ts';
import { breathe, popIn, poses, pulse } from '../moves.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { movement, softly } from '../rig.ts';

/**
 * Both stages are taken from the first drawing set, so that set must stay in front.
 */
const { frames } = drawings[0]!;
/**
 * The flaps get the same keys and therefore open together.
 */
const FLAPS = ['flap', 'flap2'];

/** Springs open, and then rustles a little. */
const parcel = (stage: number) =>
  alive(frames![`unit_specialoffer${stage}`]!, {
    animation1: movement(
      0.6,
      poses(
        'box',
        [0, { squash: 0.2 }, 'out'],
        [0.16, { squash: -0.12 }],
        [0.32, { squash: 0.05 }],
        [0.45, {}],
      ),
      FLAPS.map((flap) =>
        poses(
          flap,
          [0, { scaleY: 0.1 }, 'out'],
          [0.2, { scaleY: 1.35 }],
          [0.34, { scaleY: 0.9 }],
          [0.48, {}],
        ),
      ),
      popIn('tissue', { length: 0.45 }),
    ),
    animation: softly(
      2.4,
      breathe('box', 0.012),
      pulse('tissue', 0.03, { late: 0.1 }),
      FLAPS.map((flap) => poses(flap, [0, {}], [1.2, { scaleY: 1.08 }], [2.4, {}])),
    ),
  });

export const sets = [unitSkeletons('specialoffer', { 1: parcel(1), 2: parcel(2) })];
