import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { StickersCollectionLogic } from './StickersCollection.ts';
import { StickersCollectionWindow } from './StickersCollectionWindow.ts';
import { TreasureSearchMissionLogic } from './TreasureSearch.ts';
import { TreasureSearchWindow } from './TreasureSearchWindow.ts';

const common = { duration: '3 days', minigame: { price: 1 }, semaphore: semaphores.SEMAPHORE_PRIMARY };

/** Small games that are paid for with what levels bring. */
export const miniGameMissions: readonly MissionTypeRow[] = [
  {
    ...{ ...common, type: missionTypes.TYPE_TREASURE_SEARCH, name: 'TreasureSearch' },
    available: {
      level: 1.73,
      projectName: ['brastow', 'quendal', 'varnoth', 'sornel', 'lumiset', 'kepsile', 'ulmarin'],
    },
    ...{ prize: RewardsConfig.TreasureSearch, logic: TreasureSearchMissionLogic },
    view: (mission) => new TreasureSearchWindow(mission).open(),
  },
  {
    ...{ ...common, type: missionTypes.TYPE_STICKERS_COLLECTION, name: 'StickersCollection' },
    available: { level: 1.73, projectName: ['plenwick', 'dustane', 'hollisk'] },
    ...{ startCurrency: 0, prize: RewardsConfig.StickersCollection, logic: StickersCollectionLogic },
    view: (mission) => new StickersCollectionWindow(mission).open(),
  },
];
