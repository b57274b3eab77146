/*
 * Builds a table of three mission rows: BoostTime, ChestTime and Caravan. Each row spreads the
 * result of `seenIn`, so one opener serves as start window, view and finish window alike. Two of
 * the openers create their window from a module that `late` hands them, while ChestTime uses an
 * opener of its own. ChestTime and Caravan also name a logic class, which BoostTime does without.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { missionTypes, semaphores } from '../../../framework/core/missionTypes.ts';
import { Caravan } from '../logics/Caravan.ts';
import { ChestTime } from '../logics/ChestTime.ts';
import type { MissionTypeRow } from '../MissionRecord.ts';
import { openChestTime } from '../times/findChestTimeWindow.ts';
import { seenIn } from './seenIn.ts';

/**
 * The import is passed as a function, so building the table does not itself ask for the window's
 * module. The opener gets the module in its callback.
 */
const boostTime = late(() => import('../times/BoostTimeMissionWindow.ts'));
const caravan = late(() => import('../caravan/CaravanMissionWindow.ts'));

/** Days on which something is better than usual. */
export const times: readonly MissionTypeRow[] = [
  {
    type: missionTypes.TYPE_BOOSTTIME,
    name: 'BoostTime',
    title: 'BoostTimeMissionWindow.title',
    available: { level: 9.5 },
    semaphore: semaphores.SEMAPHORE_SECONDARY,
    duration: '3 day',
    teaser: true,
    episode: 'all',
    ...seenIn((mission) =>
      boostTime(({ BoostTimeMissionWindow }) => new BoostTimeMissionWindow(mission).open()),
    ),
    bundle: 'boosttime',
    sideBarJson: 'boosttime_icon_json',
  },
  {
    type: missionTypes.TYPE_CHESTTIME,
    name: 'ChestTime',
    title: 'ChestTimeMissionWindow.title',
    available: { level: 9.5 },
    semaphore: semaphores.SEMAPHORE_SECONDARY,
    duration: '3 day',
    teaser: true,
    logic: ChestTime,
    ...seenIn(openChestTime),
    bundle: 'chesttime',
    sideBarJson: 'chesttime_icon_json',
  },
  {
    type: missionTypes.TYPE_CARAVAN,
    name: 'Caravan',
    title: 'CaravanMissionWindow.Title',
    available: { level: 8 },
    semaphore: semaphores.SEMAPHORE_CUSTOM_SALE,
    duration: '3 day',
    teaser: true,
    logic: Caravan,
    ...seenIn((mission) => caravan(({ CaravanMissionWindow }) => new CaravanMissionWindow(mission).open())),
    bundle: 'caravan',
    sideBarJson: 'caravan_icon_json',
  },
];
