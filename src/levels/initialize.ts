/*
 * Starts the services one after another and reports the start, with the placements last, once
 * flags and wide mode are up to date.
 */
import { logEvent } from '../boot/logEvent.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { mirvane } from '../mirvane.ts';
import { Placements } from './placements/Placements.ts';
import { listPlacements } from './placements/table.ts';

/** What needs the player, the settings and the texts. */
export function initialize(): void {
  mirvane.rewardedAdsManager.init();
  mirvane.localPushes.init();
  logEvent('app_initialize');
  logEvent('render_type_webgl');
  // Undefined means that there is no result to report, which is not the same as a mismatch.
  if (DataLoader.checksumMatch !== undefined)
    logEvent(`dataloader_checksum_${DataLoader.checksumMatch ? 'match' : 'different'}`);
  mirvane.wideMode.refresh();
  mirvane.flags.update();
  mirvane.placements = new Placements(listPlacements()).start();
}
