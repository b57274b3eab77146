import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { hasProperParent } from '../hasProperParent.ts';
import { ChestTimeMissionWindow } from './ChestTimeMissionWindow.ts';

/** Opens the window of chest time, while it runs on this board. */
export function findChestTimeWindow(): (() => void) | undefined {
  const mission = mirvane.missionManager.findRunningMission(missionTypes.TYPE_CHESTTIME);
  return mission && hasProperParent(mission.record)
    ? () => void new ChestTimeMissionWindow(mission).open()
    : undefined;
}
