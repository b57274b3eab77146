import type { Placement } from '../levels/placements/Placement.ts';
import { listPlacements } from '../levels/placements/table.ts';
import { bonusWorldPlacements } from './bonusworld/bonusWorldPlacements.ts';
import { wardrobePlacement } from './wardrobe/wardrobePlacement.ts';
import { duePlacement } from './way/duePlacement.ts';
import { newcomerPlacement } from './way/newcomerPlacement.ts';

/** All scheduled features of a game with levels: those of every game, and its own in their places among them. */
export const listLevelPlacements = (): Record<string, Placement> => ({
  ...listPlacements(),
  ...newcomerPlacement,
  ...duePlacement,
  ...wardrobePlacement,
  ...bonusWorldPlacements,
});
