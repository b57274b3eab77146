import { isLocalhost } from '../../boot/address.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/** What the player sees first, and what follows a level. */
export const Plot = {
  onStartup(done: () => void): void {
    gotoMainScene(done);
  },

  /** The scene that start-up will open. */
  firstScene() {
    return new (mirvane.meta.getMainScene())();
  },

  /** The player has left a level. */
  GameLeave(done: () => void, _options: { level: Level }): void {
    if (!isLocalhost()) mirvane.rewardedAdsManager.showInterstitial();
    gotoMainScene(done);
  },
};
