/*
 * Links the level and experience of the running board to the hooks that a view sets. The shown
 * amount is refreshed before a hook is called, so the view can read `currentValue` at once.
 * Without a board nothing is linked.
 */
import { addCleaner } from '../../../engine/cleaners.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { GameLevel } from '../../../merge/game/GameLevel.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { MenuBarItem } from './MenuBarItem.ts';

/** The player's level and the way to the next one. */
export class GameLevelMenuBarItem extends MenuBarItem {
  onChangeLevelNo: () => void = () => {};
  onChangeExpProgress: () => void = () => {};

  protected override customInit(): void {
    const gameLevel = currentMerge()?.gameLevel;
    if (!gameLevel) return;
    gameLevel.onChangeValue = () => {
      this.refresh();
      this.onChangeLevelNo();
    };
    gameLevel.onChangeExp = () => {
      this.refresh();
      this.onChangeExpProgress();
    };
    // The board has room for one handler of each kind. They are emptied on `stop`, and also when
    // `init` runs again, just before new ones are set.
    addCleaner(this, () => {
      gameLevel.onChangeValue = () => {};
      gameLevel.onChangeExp = () => {};
    });
  }

  getLevel(): number {
    // The stored level counts from zero: 0 is shown as 1.
    return mirvane.user.level + 1;
  }

  override getCurrentValue(): number {
    return mirvane.user.exp;
  }

  getThreshold(): number {
    return GameLevel.nextLevelThreshold();
  }

  /** Developers grow with a click. */
  press(): void {
    if (mirvane.config.debugMode) new RewardsList({ exp: this.getThreshold() }).receiveUnseen();
  }
}
