/*
 * Finds the running chest time mission and opens its window, whose code is imported when it is
 * asked for rather than together with this module.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { hasProperParent } from '../hasProperParent.ts';
import type { Mission } from '../Mission.ts';

const scripts = late(() => import('./ChestTimeMissionWindow.ts'));

export function openChestTime(mission: Mission): unknown {
  return scripts(({ ChestTimeMissionWindow }) => new ChestTimeMissionWindow(mission).open());
}

/** Opens the window of chest time, while it runs on this board. */
export function findChestTimeWindow(): Opener | undefined {
  const mission = mirvane.missionManager.findRunningMission(missionTypes.TYPE_CHESTTIME);
  // Gives undefined when no such mission runs or its record fails the parent check. Otherwise the
  // caller receives a function and decides when to open.
  return mission && hasProperParent(mission.record) ? () => openChestTime(mission) : undefined;
}
