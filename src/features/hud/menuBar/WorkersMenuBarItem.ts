/*
 * Feeds the counter of workers from the current merge game: its listeners pass changes on to the
 * text, the clock, the sticker and the mark. Without a game nothing is hooked, and the getters
 * answer 0 or false.
 */
import { addCleaner } from '../../../engine/cleaners.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { LimitedMenuBarItem } from './LimitedMenuBarItem.ts';

/** How many workers are free, and how long a hired one stays. */
export class WorkersMenuBarItem extends LimitedMenuBarItem {
  override timerShowHours = true;

  protected override customInit(): void {
    const workers = currentMerge()?.workers;
    if (!workers) return;
    workers.onChangeStatusListener = () => this.changeText();
    workers.onChangeTotalAmount = (amount) => {
      // A change of the total passes its amount on, unlike a change of status, which passes none.
      this.changeText(amount);
      this.updateTimer();
      this.onChangeSticker();
      this.updateAttention();
    };
    addCleaner(this, () => {
      // Empty functions, not undefined, keep the slots callable after the item has ended.
      workers.onChangeStatusListener = () => {};
      workers.onChangeTotalAmount = () => {};
    });
  }

  getTotal(): number {
    return currentMerge()?.workers.countRegularTotal() ?? 0;
  }

  override highlightTotal(): boolean {
    return currentMerge()?.workers.hasHelper() ?? false;
  }

  override hasSticker(): boolean {
    return currentMerge()?.workers.isSubscribed() ?? false;
  }

  protected override updateTimer(): void {
    const left = currentMerge()?.workers.bonusWorkerLeftTime() ?? 0;
    // No time left means no clock.
    this.setTimer(left > 0 ? new CountDown(left, { permanent: true }) : undefined);
  }
}
