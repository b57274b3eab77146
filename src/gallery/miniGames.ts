/*
 * Runs a mission of a minigame outside its game, with buttons that stand for winning a level and
 * for opening the window. The mission is started from its record in levelMissions, fed with
 * currency through processEvent, and shown in the window that the record makes. The level bundles
 * and styles come first, since the window relies on them.
 */
import { Mission } from '../features/missions/Mission.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { Button } from '../framework/ui/Button.ts';
import { levelMissions } from '../levelgames/levelMissions.ts';
import { installMiniGameStyles } from '../levelgames/minigames/styles.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadLevelPlay } from './practice/enterPractice.ts';
import { prepareForWindows } from './windows.ts';

/** A mission with its window; a button stands for the levels that bring its currency. */
const section = (name: string, type: number, earned: number): GallerySection => ({
  name,
  async build(stage) {
    await loadLevelPlay();
    installMiniGameStyles();
    prepareForWindows(stage);
    // The type must have a record in levelMissions, as nothing here handles a missing one.
    const record = levelMissions.find((row) => row.type === type)!;
    const mission = new Mission(record).start(true);
    stage.addCleaner(() => mission.beforeRemove());
    const { meta } = mirvane;
    const open = () =>
      meta.display({ focus: name, action: (done) => meta.openWindow(done, () => record.view!(mission)) });
    // The keys are the texts of the buttons, and their order is the order on the stage.
    const buttons = {
      'Win a level': () => void mission.logic?.processEvent?.({ amount: earned }),
      Open: open,
    };
    for (const [index, [text, onClicked]] of Object.entries(buttons).entries()) {
      const button = stage.addChild(Button.create({ text, width: 300, height: 96, onClicked }));
      // The two buttons stand 165 to the left and to the right of the middle.
      button.setPosition(stage.width / 2 + (index - 0.5) * 330, 80);
    }
    // One win is counted before the window opens, so that it does not begin empty.
    mission.logic?.processEvent?.({ amount: earned });
    open();
  },
});

export const miniGameSections: GallerySection[] = [
  section('treasure-search', missionTypes.TYPE_TREASURE_SEARCH, 3),
  section('sticker-album', missionTypes.TYPE_STICKERS_COLLECTION, 7),
];
