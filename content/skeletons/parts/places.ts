import type { DrawingSet } from '../../drawings/Drawing.ts';
import { type Movement, type Moves, softly } from '../rig.ts';
import { alive, unitSkeletons } from './unit.ts';

/** Makers of skeletons for the houses and machines of a board, out of these drawings. */
export function placesOf(drawn: readonly DrawingSet[]) {
  const pictureOf = (code: string, stage = 1) =>
    drawn.find(({ bundle }) => bundle === `unit_${code}`)!.frames![`unit_${code}${stage}`]!;
  return {
    /** What a thing does all the time, by its stages. */
    living(code: string, ...stages: Moves[][]) {
      const stage = (moves: Moves[], index: number) => [
        index + 1,
        alive(pictureOf(code, index + 1), { idle: softly(6, moves), idle_fog: softly(12, moves) }),
      ];
      return unitSkeletons(code, Object.fromEntries(stages.map(stage)));
    },

    /** What works for the player, in all its states. */
    machine: (code: string, animations: Record<string, Movement>) =>
      unitSkeletons(code, { 1: alive(pictureOf(code), { ...animations, idle_fog: animations.idle! }) }),
  };
}
