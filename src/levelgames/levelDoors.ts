import type { LevelDoors } from '../framework/core/mainObject.ts';
import { Episode } from '../levels/Episode.ts';
import type { Level } from '../levels/Level.ts';
import { placementWindows } from '../levels/placements/placementWindows.ts';
import { mirvane } from '../mirvane.ts';

function findCurrentLevel(): Level {
  const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
  return new Episode(episodeNo).getLevel(levelNo)!;
}

/** How levels begin, wherever the player comes from. */
export const levelDoors: LevelDoors = {
  openLivesShop: () => void placementWindows.LivesShopWindow?.open(),

  start(done, { level = findCurrentLevel() }) {
    mirvane.meta.showControlsWhileFocused('mainTableView');
    level.play(done);
  },

  hasBoostersBefore: () => false,

  openLevelStart() {},
};
