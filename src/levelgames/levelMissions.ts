import type { MissionLogic } from '../features/missions/MissionLogic.ts';
import type { MissionTypeRow } from '../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../framework/core/missionTypes.ts';
import { bonusWorldMission } from './bonusworld/bonusWorldMission.ts';
import { LanternMissionLogic } from './lantern/Lantern.ts';
import { miniGameMissions } from './minigames/miniGameMissions.ts';
import { levelPassMission } from './pass/levelPassMission.ts';
import { wardrobeMission } from './wardrobe/wardrobeMission.ts';

/** Only counts. */
class Collecting implements MissionLogic {}

/** What lies in the levels is collected for it. */
const tournament = (type: number, name: string, types: readonly string[]): MissionTypeRow => ({
  ...{ type, name, available: { level: 1.73, types }, duration: '1 day', sideBarJson: false },
  ...{ semaphore: semaphores.SEMAPHORE_SECONDARY, logic: Collecting },
});

/** Every kind of mission of the games with levels. Their lists of missions are made of it. */
export const levelMissions: readonly MissionTypeRow[] = [
  tournament(missionTypes.TYPE_COMBO, 'MagicTournament', ['match3']),
  tournament(missionTypes.TYPE_COLLECT_MARK, 'RoseTournament', ['match3']),
  tournament(missionTypes.TYPE_BURN_NEARBY, 'TulpanTournament', ['match3']),
  tournament(missionTypes.TYPE_LETTER, 'LetterTournament', ['board', 'solitaire', 'differences']),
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
