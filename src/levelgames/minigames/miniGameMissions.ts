/*
 * Lists the small games as rows for the mission system. Each row joins the shared terms with its
 * own availability, side bar picture, prize and logic, and with an opener that makes a new window
 * for the mission it is given.
 */
import { json } from '../../boot/resources/links.ts';
import type { MissionOpener, MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { StickersCollectionLogic } from './StickersCollection.ts';
import { StickersCollectionWindow } from './StickersCollectionWindow.ts';
import { TreasureSearchMissionLogic } from './TreasureSearch.ts';
import { TreasureSearchWindow } from './TreasureSearchWindow.ts';

/**
 * Spread into both rows, so a change here changes both games. The spread is shallow: the rows hold
 * the same minigame object, and writing to it through one row would show in the other. A row can
 * replace a term by naming it after the spread.
 */
const common = { duration: '3 days', minigame: { price: 1 }, semaphore: semaphores.SEMAPHORE_PRIMARY };
/** It announces the game, and invites to it whenever there is something to play with. */
const seenIn = (window: MissionOpener) => ({ startWindow: window, view: window, nudgeWindow: window });

/** Small games that are paid for with what levels bring. */
export const miniGameMissions: readonly MissionTypeRow[] = [
  {
    ...{ ...common, type: missionTypes.TYPE_TREASURE_SEARCH, name: 'TreasureSearch' },
    available: {
      level: 2.47,
      projectName: ['brastow', 'quendal', 'varnoth', 'sornel', 'lumiset', 'kepsile', 'ulmarin'],
    },
    sideBarJson: json('treasuresearch', 'treasure_icon_json'),
    ...{ prize: RewardsConfig.TreasureSearch, logic: TreasureSearchMissionLogic },
    ...seenIn((mission) => new TreasureSearchWindow(mission).open()),
  },
  {
    ...{ ...common, type: missionTypes.TYPE_STICKERS_COLLECTION, name: 'StickersCollection' },
    available: { level: 2.47, projectName: ['plenwick', 'dustane', 'hollisk'] },
    sideBarJson: json('stickers_collection', 'stickers_icon_json'),
    ...{ startCurrency: 0, prize: RewardsConfig.StickersCollection, logic: StickersCollectionLogic },
    ...seenIn((mission) => new StickersCollectionWindow(mission).open()),
  },
];
