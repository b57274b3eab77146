/*
 * Feeds the clock with the lock's remaining time and checks the price of skipping it on build and
 * on each tick. Once that price is zero, a button appears that unlocks the component.
 */
import { textKey } from '../../../boot/resources/names.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import type { LockedComponent } from '../../components/LockedComponent.ts';
import { calcSpeedUpPrice } from '../../game/speedUpPrice.ts';
import { ComponentTimer } from './ComponentTimer.ts';

/** How long a padlock still holds; the last moments can be skipped for nothing. */
export class LockedComponentTimer extends ComponentTimer {
  private isFree = false;

  constructor(private readonly locked: LockedComponent) {
    const countdown = new CountDown(locked.getTimeLeft(), { onTick: () => this.updateState() });
    super(countdown, { fullValue: locked.harvestDuration });
  }

  override build(): void {
    super.build();
    this.updateState();
  }

  private updateState(): void {
    // The flag lets the button be added only once, however many ticks follow.
    if (this.isFree || calcSpeedUpPrice(this.locked.getTimeLeft()) > 0) return;
    this.isFree = true;
    this.showButton(textKey('FREE'), () => this.locked.unlock());
  }
}
