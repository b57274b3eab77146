/*
 * Plugs the mine into the merge game in one call: its styles, the `MiniGame` component with its
 * view, and the optional `miniGames` entry of `mirvane`.
 */
import { enterComponents } from '../merge/components/ComponentsFactory.ts';
import { MiniGame } from '../merge/components/MiniGame.ts';
import { MiniGameView } from '../merge/ui/componentViews/MiniGameView.ts';
import { enterViews } from '../merge/ui/ViewFactory.ts';
import { mirvane } from '../mirvane.ts';
import { MineGameScene } from './MineGameScene.ts';
import { installMineStyles } from './styles.ts';

/** From now on units may have a mine. */
export function installMine(): void {
  installMineStyles();
  enterComponents({ MiniGame });
  enterViews({ MiniGame: MiniGameView });
  mirvane.miniGames = {
    // Each opening makes a new scene around the saver it is given.
    open: (saver, done) => mirvane.scenes.replaceScene(new MineGameScene({ saver }), done),
    giveRewards: MiniGame.ProcessRewardsStage,
  };
}
