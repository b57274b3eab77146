/*
 * Describes the bonus world as one row of mission data. Fixed fields are spread in, while
 * availability and the once-per-event rule are getters, so they follow the configuration at every
 * read and not just at import.
 */
import { FORCES } from '../../features/hud/forces/forcesTable.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { BonusWorldConfig } from './BonusWorldConfig.ts';
import { BonusWorldMissionLogic } from './BonusWorldMissionLogic.ts';
import { BonusWorldScene } from './BonusWorldScene.ts';

export const bonusWorldMission: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_BONUS_WORLD, name: 'BonusWorld', feature: 'bonusworld', duration: '7 days' },
  get available() {
    // A match3 game asks for level 5.67, a game of another type for 1.93.
    const level = mirvane.config.type === 'match3' ? 5.67 : 1.93;
    return { level, projectName: ['kepsile', 'brastow', 'quendal'] };
  },
  /** Developers walk through it as often as they like. */
  get oncePerEvent() {
    // In debug mode the limit is lifted with undefined, not with false.
    return mirvane.config.debugMode ? undefined : true;
  },
  semaphore: semaphores.SEMAPHORE_CUSTOM_EXPEDITION_SLOT1,
  ...{ sideBarJson: BonusWorldConfig.summer.sideBarJson, iconForce: FORCES.BONUS_WORLD.id },
  logic: BonusWorldMissionLogic,
  scene: (mission) => new BonusWorldScene(mission),
};
