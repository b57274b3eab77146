import { mirvane } from '../mirvane.ts';
import type { Unit } from './Unit.ts';
import type { Prizes } from './UnitRecord.ts';

export const CLICK_UNIT = 'clickunit';
export const HARVEST = 'harvest';
export const PRIZE_HARVESTED = 'prizeharvested';
export const BUILD = 'build';

/** What each event carries. Rooms above the board add their own events to this interface, as they do to `Styles`. */
export interface GameEvents {
  [CLICK_UNIT]: { affected: Unit };
  [HARVEST]: { affected: Unit };
  [PRIZE_HARVESTED]: { affected: Unit; prizes: Prizes };
  [BUILD]: { affected: Unit; time: number };
}

/** Quests, daily tasks and missions follow the play through these. */
export function gameEvent<T extends keyof GameEvents>(type: T, data: GameEvents[T]): void {
  mirvane.eventBus.trigger('gameEvent', type, data);
}
