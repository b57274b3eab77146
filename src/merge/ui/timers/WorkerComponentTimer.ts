/*
 * Shows a worker's remaining job time and keeps the button in step with what he can be offered.
 * Each tick of the countdown works out the offer anew, but the button is rebuilt only when the
 * offer differs from the one remembered.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import { calcSpeedUpPrice } from '../../game/speedUpPrice.ts';
import { SPEEDUP_BONUS_TIME, type Worker } from '../../workers/Worker.ts';
import { ComponentTimer } from './ComponentTimer.ts';

/** What the button below the clock offers. */
type Offer = 'free' | 'coins' | 'shorten' | 'complete';

/** How long a worker still needs, and now and then a way to hurry him. */
export class WorkerComponentTimer extends ComponentTimer {
  private offer: Offer | undefined;

  constructor(private readonly worker: Worker) {
    const onTick = () => this.updateState();
    const countdown = new CountDown(worker.getTimeLeft(), { onTick });
    super(countdown, { fullValue: worker.getFullJobTime() });
    // Stops the countdown when the worker is destroyed. This is a single handler slot, so setting
    // it again replaces this one.
    worker.onDestructor = () => countdown.stop();
  }

  override build(): void {
    super.build();
    this.updateState();
  }

  private calcState(): Offer | undefined {
    const { worker } = this;
    const left = worker.getTimeLeft();
    // The order ranks the offers: free beats coins, and coins beat the advert.
    if (calcSpeedUpPrice(left) === 0) return 'free';
    if (mirvane.missionManager.hasBoostTime()) return 'coins';
    if (!worker.isSpeedUpBonusActive()) return undefined;
    // With 14 minutes left the advert's 15 finish the job; with 25 they only shorten it. Exactly
    // 15 counts as complete.
    return left <= parseInterval(SPEEDUP_BONUS_TIME) ? 'complete' : 'shorten';
  }

  private updateState(): void {
    const { worker } = this;
    const offer = this.calcState();
    // Without this check every tick would replace the button and restart its animation.
    if (offer === this.offer) return;
    this.offer = offer;
    this.hideButton();
    if (offer === 'free') this.showButton(textKey('FREE'), () => worker.speedUp());
    else if (offer === 'coins')
      this.showButton('>>', () => this.openWindow(), styles.ComponentTimer.button.iconWidth);
    else if (offer)
      this.showButton(offer === 'complete' ? '##ComponentTimer.complete' : '##ComponentTimer.boost', () =>
        worker.speedUpForVideo(),
      );
  }

  private openWindow(): void {
    const { unit } = this.worker;
    if (unit) gameOf(unit).showSpeedUp(this.worker, 'FromTimerSpeedUp');
  }

  /** So much has been taken off the job. From then on the clock has no button. */
  showBoost(left: number, amount: number, duration: number): void {
    // The button goes first, as runFast replaces only the clock.
    this.hideButton();
    this.runFast(left, amount, duration);
  }
}
