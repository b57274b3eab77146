import { frame } from '../../../boot/resources/links.ts';
import { addCleaner } from '../../../engine/cleaners.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { Game } from '../../../levels/Game.ts';
import { mirvane } from '../../../mirvane.ts';
import { LimitedMenuBarItem } from './LimitedMenuBarItem.ts';

const LISTENER = 'livesview';

/** The energy of the board that is played, and when more of it comes; or for how long there is no end to it. */
export class LivesMenuBarItem extends LimitedMenuBarItem {
  protected override customInit(): void {
    const { lives } = mirvane;
    lives.onChangeAmountListeners.set(LISTENER, () => {
      this.changeText();
      this.updateTimer();
    });
    lives.onStartRegenerateListener = () => this.updateTimer();
    lives.onBuyUnlimitedLivesListener = () => this.updateAll();
    addCleaner(this, () => {
      lives.onChangeAmountListeners.delete(LISTENER);
      lives.onStartRegenerateListener = () => {};
      lives.onBuyUnlimitedLivesListener = () => {};
    });
    const lottery = Game.currentGame?.energyLottery;
    lottery?.on('changeReady', () => this.updateAttention(), this);
    lottery?.on('changeHint', (isActive) => this.setFinger(isActive), this);
    this.setFinger(lottery?.isHintActive() ?? false);
  }

  getTotal(): number {
    return mirvane.lives.getMaxLives();
  }

  override getTotalIcon(): string | undefined {
    return mirvane.unlimitedLives.checkBuyed() ? frame('menubar', 'unlim_png') : undefined;
  }

  /** A clock that runs stands where the lottery's ticket would hang. */
  override hasTicket(): boolean {
    return super.hasTicket() && !this.timer;
  }

  override hasPlusButton(): boolean {
    return super.hasPlusButton() && !this.limits.totalIcon;
  }

  private updateAll(): void {
    this.refreshLimits();
    this.onChangeLook();
    this.updateTimer();
  }

  protected override updateTimer(): void {
    const { lives, unlimitedLives } = mirvane;
    const unlimited = unlimitedLives.getLeftTime();
    if (unlimited > 0) {
      this.setTimer(new CountDown(unlimited, { permanent: true, onFinish: () => this.finishUnlimited() }));
      return;
    }
    const left = lives.isFull() ? 0 : lives.calcTimeLeft();
    this.setTimer(left > 0 ? new CountDown(left, { permanent: true }) : undefined);
  }

  private finishUnlimited(): void {
    if (!mirvane.meta.isFocused()) mirvane.unlimitedLives.displayPromotionOnFinish();
    this.updateAll();
    // Some may have come back while there was no end to it.
    this.changeText();
  }
}
