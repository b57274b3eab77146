/*
 * Makes a small button with a hint that hands its task to the daily tasks for swapping when
 * clicked.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { mirvane } from '../../../mirvane.ts';
import type { DailyTask } from './DailyTask.ts';

/** Lets another task come in place of one that the player does not like. */
export class DailytaskSwapButton extends Button {
  constructor(task: DailyTask) {
    super({
      ...styles.DailytaskSwapButton,
      type: styles.UI.Button.Images.small_button_blue,
      content: new Sprite(frame('dailytasks', 'swap_task_icon')),
      hint: 'DailyTasksWindow.swapTooltip',
      hintPosition: styles.UI.Tooltip.LOCATION.below,
      onClicked: () => {
        // The swap comes first, so the button stays if it throws; after a swap the button goes, as
        // it still holds the old task.
        mirvane.dailyTasks.swapOutTask(task);
        this.removeFromParent();
      },
    });
  }
}
