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

/** What waits to be shown of the event that counts now. */
let unseen: (() => void)[] | undefined;

/**
 * Quests, daily tasks and missions count the event at once, in the turn that stores what has happened ("gameCount").
 * The answered function shows it when the player has seen how it came about, and lessons go on ("gameEvent").
 */
export function countEvent<T extends keyof GameEvents>(type: T, data: GameEvents[T]): () => void {
  const { eventBus } = mirvane;
  const outer = unseen;
  const news: (() => void)[] = [];
  unseen = news;
  try {
    eventBus.trigger('gameCount', type, data);
  } finally {
    unseen = outer;
  }
  return () => {
    for (const show of news) show();
    eventBus.trigger('gameEvent', type, data);
  };
}

/** The player sees it as it happens. */
export function gameEvent<T extends keyof GameEvents>(type: T, data: GameEvents[T]): void {
  countEvent(type, data)();
}

/** Whoever counts shows his new number through this. */
export function showCount(show: () => void): void {
  if (unseen) unseen.push(show);
  else show();
}
