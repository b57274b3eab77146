import { Plot } from '../features/hud/Plot.ts';
import type { LevelDoors } from '../framework/core/mainObject.ts';
import { Episode } from '../levels/Episode.ts';
import type { Level } from '../levels/Level.ts';
import { placementWindows } from '../levels/placements/placementWindows.ts';
import { mirvane } from '../mirvane.ts';
import { ShopUserGoldView } from './offers/ShopUserGoldView.ts';
import { LevelStartWindow } from './start/LevelStartWindow.ts';
import { WindowBoostersBefore } from './start/WindowBoostersBefore.ts';
import { levelPlot } from './way/levelPlot.ts';

function findCurrentLevel(): Level {
  const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
  return new Episode(episodeNo).getLevel(levelNo)!;
}

/** How levels begin, wherever the player comes from. */
export const levelDoors: LevelDoors = {
  openLivesShop: () => void placementWindows.LivesShopWindow?.open(),

  /** The step goes on only when the player does not play: the window hands the focus over. */
  start(done, { level = findCurrentLevel() }, { level: before, playNext }) {
    const { meta, user } = mirvane;
    levelPlot.isPassedAllEpisodes = user.isPassedAll();
    if (!LevelStartWindow.isAvailable(level) || !WindowBoostersBefore.isAvailable()) {
      meta.showControlsWhileFocused('mainTableView');
      level.play(done);
      return;
    }
    const leave = () => (playNext && before ? Plot.GameLeave(done, { level: before }) : done());
    meta.openWindow(leave, () => new LevelStartWindow({ level }).open());
  },

  createPurse: () => (ShopUserGoldView.isAvailable() ? new ShopUserGoldView() : undefined),

  hasBoostersBefore: () => WindowBoostersBefore.isAvailable(),

  openLevelStart: ({ level }) => void new LevelStartWindow({ level: level!, replay: true }).open(),
};
