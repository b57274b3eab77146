import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';

export { BUILD, CLICK_UNIT, HARVEST, PRIZE_HARVESTED } from '../../map2d/gameEvents.ts';
export const MERGE = 'merge';
export const SPAWN = 'spawn';

declare module '../../map2d/gameEvents.ts' {
  interface GameEvents {
    /** The dragged unit first. */
    [MERGE]: { affected: readonly Unit[] };
    /** What the new unit comes from, unless it flew in from outside the board. */
    [SPAWN]: { unit: Unit; affected?: Unit | Point | readonly Unit[] };
  }
}
