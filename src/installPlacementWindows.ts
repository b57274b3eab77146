import { LocalStorageDisabledWindow } from './framework/hud/windows/LocalStorageDisabledWindow.ts';
import { placementWindows } from './levels/placements/placementWindows.ts';

/** Enters the windows that open by themselves. */
export function installPlacementWindows(): void {
  Object.assign(placementWindows, {
    LocalStorageDisabledWindow: () => new LocalStorageDisabledWindow().open(),
  } satisfies typeof placementWindows);
}
