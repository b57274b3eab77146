import { missionTypes, semaphores } from '../../../framework/core/missionTypes.ts';
import { CaravanMissionWindow } from '../caravan/CaravanMissionWindow.ts';
import { Caravan } from '../logics/Caravan.ts';
import { ChestTime } from '../logics/ChestTime.ts';
import type { MissionTypeRow, MissionWindowClass } from '../MissionRecord.ts';
import { BoostTimeMissionWindow } from '../times/BoostTimeMissionWindow.ts';
import { ChestTimeMissionWindow } from '../times/ChestTimeMissionWindow.ts';

/** One window announces the event, explains it while it runs, and shows its end. */
const seenIn = (view: MissionWindowClass) => ({ startWindow: view, view, finishWindow: view });

/** Days on which something is better than usual. */
export const times: readonly MissionTypeRow[] = [
  {
    type: missionTypes.TYPE_BOOSTTIME,
    name: 'BoostTime',
    available: { level: 9.5 },
    semaphore: semaphores.SEMAPHORE_SECONDARY,
    duration: '3 day',
    teaser: true,
    episode: 'all',
    ...seenIn(BoostTimeMissionWindow),
    bundle: 'boosttime',
    sideBarJson: 'boosttime_icon_json',
  },
  {
    type: missionTypes.TYPE_CHESTTIME,
    name: 'ChestTime',
    available: { level: 9.5 },
    semaphore: semaphores.SEMAPHORE_SECONDARY,
    duration: '3 day',
    teaser: true,
    logic: ChestTime,
    ...seenIn(ChestTimeMissionWindow),
    bundle: 'chesttime',
    sideBarJson: 'chesttime_icon_json',
  },
  {
    type: missionTypes.TYPE_CARAVAN,
    name: 'Caravan',
    available: { level: 8 },
    semaphore: semaphores.SEMAPHORE_CUSTOM_SALE,
    duration: '3 day',
    teaser: true,
    logic: Caravan,
    ...seenIn(CaravanMissionWindow),
    bundle: 'caravan',
    sideBarJson: 'caravan_icon_json',
  },
];
