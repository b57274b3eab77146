/*
 * Describes the wardrobe event to the mission system: when it is available, which logic counts its
 * points and which windows present it.
 */
import { json } from '../../boot/resources/links.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { WardRobeMissionLogic } from './WardRobeMissionLogic.ts';
import { WardrobeRulesWindow } from './WardrobeRulesWindow.ts';
import { WardrobeWindow } from './WardrobeWindow.ts';

export const wardrobeMission: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_WARDROBE, name: 'Wardrobe', feature: 'wardrobe', duration: '7 days' },
  available: { level: 1.73, projectName: ['plenwick', 'dustane', 'kepsile'] },
  semaphore: semaphores.SEMAPHORE_CUSTOM_WARDROBE,
  sideBarJson: json('wardrobe_window', 'wardrobe_icon_json'),
  logic: WardRobeMissionLogic,
  // A new event begins with the rules; closing them calls view below, so the player ends at the
  // table of costumes.
  startWindow: (mission) => new WardrobeRulesWindow(mission).open(),
  view: (mission) => new WardrobeWindow(mission).open(),
};
