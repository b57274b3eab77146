/*
 * Answers a request that no worker is free to take. With a bonus worker bought, or an offer made
 * within the interval, it shows a text and points at the unit of the least busy worker. Otherwise
 * it opens the window that offers another worker.
 */
import { host } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

/** The player is offered another worker at most so often. */
const OFFER_INTERVAL = ONE_MINUTE;

/** Nobody has time for what the player has asked for. */
export function workersBusyHint(game: Merge): void {
  const { centerHint, map, workers } = game;
  if (workers.isBonusWorkerBuyed() || workers.lastOffer.getLeft(OFFER_INTERVAL) > 0) {
    centerHint.create({ text: 'Workers.busy' });
    const busy = workers.findLeastBusy()?.unit;
    if (busy) {
      game.scrollToUnit(busy);
      map.onAddTarget(busy.x!, busy.y!);
    }
    return;
  }
  const { meta } = mirvane;
  meta.displayIfFree({
    focus: 'BonusWorkerWindow',
    control: ['MenuBarGoldItem', 'MenuBarWorkersItem'],
    action: (done) => {
      // Stamped inside the action, so the interval counts from the moment the window is brought
      // up.
      workers.lastOffer.time = host.now();
      meta.openWindow(done, () => placementWindows.BonusWorkerWindow?.open());
    },
  });
}
