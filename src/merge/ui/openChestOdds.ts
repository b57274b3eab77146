/*
 * Opens the window with a chest's prize odds, whose class is loaded late; the odds are worked out
 * only once that script is there, just before the window opens.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { ListPrizeProb } from '../../units/prizes/chests/chestPrizes.ts';

const scripts = late(() => import('./ChestPrizeProbWindow.ts'));

/** Tells what may be in a chest, and how often. */
export function openChestOdds(chest: UnitReference): void {
  mirvane.meta.openAnytime('ChestPrizeProbWindow', () =>
    scripts(({ ChestPrizeProbWindow }) => new ChestPrizeProbWindow(chest, ListPrizeProb(chest)).open()),
  );
}
