import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';

export { BUILD, CLICK_UNIT, HARVEST, PRIZE_HARVESTED } from '../../map2d/gameEvents.ts';
export const MERGE = 'merge';
export const SPAWN = 'spawn';
export const OPENFOG = 'openfog';
export const OPENDRAGON = 'opendragon';

declare module '../../map2d/gameEvents.ts' {
  interface GameEvents {
    /** The dragged unit first. */
    [MERGE]: { affected: readonly Unit[] };
    /** What the new unit comes from, unless it flew in from outside the board. */
    [OPENFOG]: { fog: string };
    [OPENDRAGON]: undefined;
    [SPAWN]: { unit: Unit; affected?: Unit | Point | readonly Unit[] };
  }
}
