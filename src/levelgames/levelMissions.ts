import type { MissionTypeRow } from '../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../framework/core/missionTypes.ts';
import { bonusWorldMission } from './bonusworld/bonusWorldMission.ts';
import { LanternMissionLogic } from './lantern/Lantern.ts';
import { miniGameMissions } from './minigames/miniGameMissions.ts';
import { levelPassMission } from './pass/levelPassMission.ts';
import { tournaments } from './tournaments/tournaments.ts';
import { wardrobeMission } from './wardrobe/wardrobeMission.ts';

/** Every kind of mission of the games with levels. Their lists of missions are made of it. */
export const levelMissions: readonly MissionTypeRow[] = [
  ...tournaments,
  {
    ...{ type: missionTypes.TYPE_LANTERN, name: 'Lantern', duration: '5 days', sideBarJson: false },
    available: { level: 1.73, types: 'match3' },
    semaphore: semaphores.SEMAPHORE_CUSTOM_LANTERN,
    logic: LanternMissionLogic,
  },
  ...miniGameMissions,
  levelPassMission,
  wardrobeMission,
  bonusWorldMission,
];
