/*
 * Shows the lives in the menu bar with a countdown beside them. A changed amount renews both text
 * and timer, while the start of a regeneration renews only the timer. Both handlers sit on the
 * shared `lives`, so a cleaner takes them off again.
 */
import { addCleaner } from '../../../engine/cleaners.ts';
import { mirvane } from '../../../mirvane.ts';
import { CountDown } from '../../ui/time/CountDown.ts';
import { LimitedMenuBarItem } from './LimitedMenuBarItem.ts';

const LISTENER = 'livesview';

/** The energy of the board that is played, and when more of it comes. */
export class LivesMenuBarItem extends LimitedMenuBarItem {
  protected override customInit(): void {
    const { lives } = mirvane;
    lives.onChangeAmountListeners.set(LISTENER, () => {
      this.changeText();
      this.updateTimer();
    });
    lives.onStartRegenerateListener = () => this.updateTimer();
    addCleaner(this, () => {
      lives.onChangeAmountListeners.delete(LISTENER);
      lives.onStartRegenerateListener = () => {};
    });
    this.updateTimer();
  }

  getTotal(): number {
    return mirvane.lives.getMaxLives();
  }

  private updateTimer(): void {
    const { lives } = mirvane;
    // Full lives have nothing to wait for: 0 leads to no countdown, which also clears one set
    // earlier.
    const left = lives.isFull() ? 0 : lives.calcTimeLeft();
    this.setTimer(left > 0 ? new CountDown(left, { permanent: true }) : undefined);
  }
}
