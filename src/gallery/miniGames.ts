import { Mission } from '../features/missions/Mission.ts';
import type { MissionRecord } from '../features/missions/MissionRecord.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { RewardsConfig } from '../framework/rewards/RewardsConfig.ts';
import { Button } from '../framework/ui/Button.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { StickersCollectionLogic } from '../levelgames/minigames/StickersCollection.ts';
import { StickersCollectionWindow } from '../levelgames/minigames/StickersCollectionWindow.ts';
import { installMiniGameStyles } from '../levelgames/minigames/styles.ts';
import { TreasureSearchMissionLogic } from '../levelgames/minigames/TreasureSearch.ts';
import { TreasureSearchWindow } from '../levelgames/minigames/TreasureSearchWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { prepareForWindows } from './windows.ts';

const minigame = { price: 1 };
const duration = '3 days';

/** A mission with its window; a button stands for the levels that bring its currency. */
const section = (
  name: string,
  record: MissionRecord,
  earned: number,
  create: (mission: Mission) => Window,
): GallerySection => ({
  name,
  build(stage) {
    installMiniGameStyles();
    prepareForWindows(stage);
    const mission = new Mission(record).start(true);
    stage.addCleaner(() => mission.beforeRemove());
    const { meta } = mirvane;
    const open = () =>
      meta.display({ focus: name, action: (done) => meta.openWindow(done, () => create(mission).open()) });
    const buttons = {
      'Win a level': () => void mission.logic?.processEvent?.({ amount: earned }),
      Open: open,
    };
    for (const [index, [text, onClicked]] of Object.entries(buttons).entries()) {
      const button = stage.addChild(Button.create({ text, width: 300, height: 96, onClicked }));
      button.setPosition(stage.width / 2 + (index - 0.5) * 330, 80);
    }
    mission.logic?.processEvent?.({ amount: earned });
    open();
  },
});

export const miniGameSections: GallerySection[] = [
  section(
    'treasure-search',
    {
      ...{ type: missionTypes.TYPE_TREASURE_SEARCH, name: 'TreasureSearch', duration, minigame },
      ...{ prize: RewardsConfig.TreasureSearch, logic: TreasureSearchMissionLogic },
    },
    3,
    (mission) => new TreasureSearchWindow(mission),
  ),
  section(
    'sticker-album',
    {
      ...{ type: missionTypes.TYPE_STICKERS_COLLECTION, name: 'StickersCollection', duration, minigame },
      ...{ startCurrency: 0, prize: RewardsConfig.StickersCollection, logic: StickersCollectionLogic },
    },
    7,
    (mission) => new StickersCollectionWindow(mission),
  ),
];
