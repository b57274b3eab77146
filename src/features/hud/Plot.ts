import { gotoMainScene } from '../../framework/core/Scenes.ts';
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
};
