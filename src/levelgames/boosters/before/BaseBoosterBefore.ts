import { EVENTS } from '../../../boot/base/events.ts';
import { mirvane } from '../../../mirvane.ts';
import { Lantern } from '../../lantern/Lantern.ts';
import { BaseBooster } from '../BaseBooster.ts';

const DURATION = 0.3;

/** A booster that is chosen before a level and has its effect as it begins. */
export abstract class BaseBoosterBefore<Own = never> extends BaseBooster<Own> {
  protected override readonly spentEvent = EVENTS.SPENT.BOOSTER_BEFORE;

  /** Answers whether it has found room for its effect. */
  protected abstract apply(): boolean;

  /** What the lantern gives costs nothing. */
  protected override isGift(): boolean {
    return Lantern.GetBoosterBonus(this.game.level, this) > 0;
  }

  execute(): void {
    if (this.isGift()) mirvane.boosters!.add(this.id, 1, true);
    this.use();
    if (!this.apply()) this.giveBack();
  }

  private giveBack(): void {
    if (!mirvane.config.lives || this.isGift()) return;
    mirvane.boosters!.add(this.id);
    this.game.stake.addBoosters(this.id, -1);
  }

  protected override logUseEvents(): void {
    if (!this.isGift()) super.logUseEvents();
  }

  protected override onUsed(): void {
    mirvane.dailyTasks.addProgress('USE_BOOSTER_BEFORE');
  }

  /** Seconds until the next one may follow. */
  getExecuteDuration(): number {
    return mirvane.config.name === 'kepsile' ? 0 : DURATION;
  }

  /** The player gets it next. */
  isUpcoming(): boolean {
    return mirvane.boosters!.listBoostersBefore().find((booster) => !booster.isAvailable()) === this;
  }
}
