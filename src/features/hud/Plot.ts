import { isLocalhost } from '../../boot/address.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import type { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/** What a game with levels tells between them. */
export interface LevelPlot {
  onStartup(done: () => void): void;
  firstScene(): FixedWidthScene;
  GameLeave(done: () => void, options: { level: Level }): void;
}

/** What the player sees first, and what follows a level. */
export const Plot = {
  ofLevels: undefined as LevelPlot | undefined,

  onStartup(done: () => void): void {
    if (Plot.ofLevels) Plot.ofLevels.onStartup(done);
    else gotoMainScene(done);
  },

  /** The scene that start-up will open. */
  firstScene(): FixedWidthScene {
    return Plot.ofLevels?.firstScene() ?? new (mirvane.meta.getMainScene())();
  },

  /** The player has left a level. */
  GameLeave(done: () => void, options: { level: Level }): void {
    if (Plot.ofLevels) {
      Plot.ofLevels.GameLeave(done, options);
      return;
    }
    if (!isLocalhost()) mirvane.rewardedAdsManager.showInterstitial();
    gotoMainScene(done);
  },
};
