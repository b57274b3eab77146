import { FORCES } from '../../features/hud/forces/forcesTable.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { BonusWorldConfig } from './BonusWorldConfig.ts';
import { BonusWorldMissionLogic } from './BonusWorldMissionLogic.ts';
import { BonusWorldScene } from './BonusWorldScene.ts';

export const bonusWorldMission: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_BONUS_WORLD, name: 'BonusWorld', duration: '7 days' },
  available: { level: 1.93, projectName: ['kepsile', 'brastow', 'quendal'] },
  semaphore: semaphores.SEMAPHORE_CUSTOM_EXPEDITION_SLOT1,
  ...{ sideBarJson: BonusWorldConfig.summer.sideBarJson, iconForce: FORCES.BONUS_WORLD.id },
  logic: BonusWorldMissionLogic,
  scene: (mission) => new BonusWorldScene(mission),
};
