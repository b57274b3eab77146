import type { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { MenuBarItem } from './MenuBarItem.ts';

/** A counter of what there is at most so much of. Below it a clock may run. */
export abstract class LimitedMenuBarItem extends MenuBarItem {
  /** The clock counts hours; otherwise they are told in words. */
  timerShowHours = false;

  /** What the player sees beside the amount. */
  limits = { total: 0, totalIcon: undefined as string | undefined, isHighlighted: false, hasSticker: false };

  /** Silent when a clock has only taken the place of another. */
  onChangeTimer: (silent: boolean) => void = () => {};

  /** The sticker of subscribers may have come or gone. */
  onChangeSticker: () => void = () => {};

  /** The counter has got another look. */
  onChangeLook: () => void = () => {};

  abstract getTotal(): number;

  /** Stands in place of the amount. */
  getTotalIcon(): string | undefined {
    return undefined;
  }

  /** A subscription adds to it. */
  hasSticker(): boolean {
    return false;
  }

  /** The maximum is larger than usual. */
  highlightTotal(): boolean {
    return false;
  }

  protected override refresh(): void {
    super.refresh();
    this.refreshLimits();
  }

  protected refreshLimits(): void {
    this.limits = {
      total: this.getTotal(),
      totalIcon: this.getTotalIcon(),
      isHighlighted: this.highlightTotal(),
      hasSticker: this.hasSticker(),
    };
  }

  protected setTimer(timer: CountDown | undefined): void {
    const wasRunning = this.timer !== undefined;
    this.stopTimer();
    this.timer = timer;
    this.onChangeTimer(wasRunning === (timer !== undefined));
  }
}
