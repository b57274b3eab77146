import type { Lives } from '../../merge/energy/Lives.ts';
import { currentMerge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';
import { FORCES } from '../hud/forces/forcesTable.ts';

/** Below this part of the maximum the player needs more energy soon. */
const LOW = 0.2;

export const runsLow = (lives: Lives): boolean => !lives.canTake(LOW * lives.getMaxLives());

/** Whether the player is on his island, and has yet to be shown where there is more energy. */
export const isToLearn = (): boolean =>
  !mirvane.forces.isShown(FORCES.BUY_ENERGY_ICON.id) &&
  currentMerge() !== undefined &&
  !mirvane.travelBook.isExpedition();

/** Also for whoever opens the shop before he is led there. */
export const isGiftDue = (): boolean => isToLearn() && runsLow(mirvane.lives);
