import { LocalStorageDisabledWindow } from './framework/hud/windows/LocalStorageDisabledWindow.ts';
import { RateWindow } from './framework/hud/windows/RateWindow.ts';
import { placementWindows } from './levels/placements/placementWindows.ts';

/** Enters the windows that open by themselves. */
export function installPlacementWindows(): void {
  Object.assign(placementWindows, {
    LocalStorageDisabledWindow: { open: () => new LocalStorageDisabledWindow().open() },
    RateWindow: { open: () => new RateWindow().open(), isWanted: RateWindow.CanRate },
  } satisfies typeof placementWindows);
}
