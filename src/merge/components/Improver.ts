/*
 * Holds one gift at a time and turns it into the same gift one stage higher. acceptDraggable
 * stores the gift and the moment, wait leads to complete, and complete offers the better gift as a
 * prize. The gift stays in present until that prize is picked, which is what keeps a second one
 * out. Only then does reset empty the unit for the next.
 */
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import { ImproverGuideOptions } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import { pastTime } from './pastTime.ts';
import type { UnitInfo } from './UnitInfo.ts';

const CODES = [
  ...['xmgiftball', 'xmgiftdoll', 'xmgiftbear'],
  ...['drgiftaxe', 'drgiftcuirass', 'drgifthelm', 'drgiftshield'],
  ...['seaanchor', 'seawheel', 'seaspyglass', 'seapiratehook'],
];
const BEST_STAGE = 4;
/** In gold, however much time is left. */
const SPEED_UP_PRICE = 99;

/** Takes in a gift, and after half an hour gives back a better one. */
export class Improver implements Component {
  static readonly GENERATE_DURATION = parseInterval('30 minutes');

  readonly kind = 'Improver';
  /** The gift inside. */
  present: UnitReference | undefined;
  /** When the work began; 0 while there is none to do. */
  private readonly began: PastMoment;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { pc, ps, time }: UnitRecord,
  ) {
    // The types are tested rather than the values, because stage 0 is a valid stage that a plain
    // truth test would drop.
    if (typeof pc === 'string' && typeof ps === 'number') this.present = { code: pc, stage: ps };
    this.began = pastTime(unit, time);
    unit.onPrizeHarvested = () => {
      this.reset();
      this.onStateChanged();
    };
    // The handler above is already in place, as the time may have run out while the game was
    // closed. A record with a gift takes up the wait from its stored moment.
    if (this.present) this.wait();
  }

  onStateChanged(): void {}
  onGenerationStart(): void {}
  onGenerationComplete(): void {}

  save(record: UnitRecord): void {
    if (!this.present) return;
    const { code, stage } = this.present;
    Object.assign(record, { pc: code, ps: stage, time: this.began.time });
  }

  destructor(): void {
    this.timeout?.remove();
  }

  getTimeLeft(): number {
    return this.began.getLeft(Improver.GENERATE_DURATION);
  }

  private wait(): void {
    this.timeout = this.began.wait(Improver.GENERATE_DURATION, () => this.complete());
  }

  canAcceptDraggable({ code, stage }: Unit): boolean {
    // Stage 4 is the highest that is taken in, so stage 5 is the best that can come out.
    return !this.present && CODES.includes(code) && stage <= BEST_STAGE;
  }

  acceptDraggable(gift: Unit): void {
    const { code, stage } = gift;
    this.present = { code, stage };
    // wait counts from this moment and save writes it, so both have to follow. The gift itself is
    // let go only after the unit that now holds it has been saved.
    this.began.time = host.now();
    this.wait();
    this.unit.save();
    gift.getDnDAccepted(this.unit);
    this.onGenerationStart();
  }

  complete(): void {
    // After a speed-up the timer would still be running and would complete the same gift a second
    // time.
    this.timeout?.remove();
    // With 0 no time is left, so the panel drops the countdown and the button. present stays, and
    // a save now still holds the gift.
    this.began.time = 0;
    const { code, stage } = this.present!;
    const better = mirvane.families.getStage(code, stage + 1);
    // If the family has no next stage, the unit is emptied and saved without offering a prize.
    if (!better) {
      this.reset();
      return;
    }
    // A gift of stage 2 comes back as stage 3, with the experience that the data of stage 3 names,
    // if it names one.
    this.unit.setPrizes([{ code, stage: stage + 1 }], better.createPrize?.exp);
    this.onGenerationComplete();
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit);
  }

  reset(): void {
    this.timeout?.remove();
    this.began.time = 0;
    this.present = undefined;
    this.unit.save();
  }

  getInfo(): UnitInfo {
    const { unit } = this;
    // Ten minutes after the start 20 of the 30 are left, and the countdown and button show; at 0
    // only the title and guide remain.
    const duration = this.getTimeLeft();
    const speedup = { unit, duration, price: SPEED_UP_PRICE, action: () => this.complete() };
    return {
      title: unit,
      windowParameters: { unit, guideOptions: ImproverGuideOptions },
      ...(duration > 0 && { countdown: duration, buttons: { speedup } }),
    };
  }
}
