/*
 * Offers the ways into a level, and the windows around it, as one object that other parts of the
 * game can call. Where no level is given, the one at the user's current position is played. Some
 * windows may be unavailable, and the doors then do without them.
 */
import type { LevelDoors } from '../framework/core/mainObject.ts';
import { Episode } from '../levels/Episode.ts';
import type { Level } from '../levels/Level.ts';
import { placementWindows } from '../levels/placements/placementWindows.ts';
import { mirvane } from '../mirvane.ts';
import { lacksLife } from './game/levelLives.ts';
import { ShopUserGoldView } from './offers/ShopUserGoldView.ts';
import { LevelStartWindow } from './start/LevelStartWindow.ts';
import { WindowBoostersBefore } from './start/WindowBoostersBefore.ts';
import { prepareRewardByRich, setRandomBoostersReward } from './way/prepareRewardByRich.ts';

function chooseLevel(): Level {
  const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
  return new Episode(episodeNo).getLevel(levelNo)!;
}

/** How levels begin, wherever the player comes from. */
export const levelDoors: LevelDoors = {
  // Without a shop among the placements nothing opens, and the caller is not told.
  openLivesShop: () => void placementWindows.LivesShopWindow?.open(),

  lacksLife() {
    const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
    return lacksLife(new Episode(episodeNo).getLevel(levelNo)!);
  },

  /** The step goes on only when the player does not play: the window hands the focus over. */
  start(done, { level = chooseLevel() }) {
    const { meta } = mirvane;
    // Both have to be available; if either is not, the level begins at once with no window before
    // it.
    if (!LevelStartWindow.isAvailable(level) || !WindowBoostersBefore.isAvailable()) {
      meta.showControlsWhileFocused('mainTableView');
      level.play(done);
      return;
    }
    // Here `done` belongs to the window's way, while above it is handed to the level itself.
    meta.openWindow(done, () => new LevelStartWindow({ level }).open());
  },

  createPurse: () => (ShopUserGoldView.isAvailable() ? new ShopUserGoldView() : undefined),

  suitPrize: prepareRewardByRich,
  setRandomBoostersReward,

  hasBoostersBefore: () => WindowBoostersBefore.isAvailable(),

  openLevelStart: ({ level }) => void new LevelStartWindow({ level: level! }).open(),
};
