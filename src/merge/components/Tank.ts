import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Goods } from '../../map2d/unit/goods.ts';
import { REFILL } from '../game/events.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';
import { pastTime } from './pastTime.ts';

/** In the lesson it begins nearly empty, and is never quite filled. */
const LESSON_AMOUNTS = { beginner: 2, refill: 3 };

/** A finished hero gathers wands: one portion after another, up to what he can carry. */
export class Tank implements Component {
  readonly kind = 'Tank';
  /** Portions that can be taken. */
  amount: number;
  /** From then on the next portion grows. */
  private readonly lastHarvested: PastMoment;
  private readonly growTime: number;
  private timeout: LongTimeout | undefined;
  onChangeAmount: () => void = () => {};

  constructor(
    readonly unit: Unit,
    { amount, lastHarvested }: UnitRecord,
  ) {
    this.growTime = parseInterval(this.data.growTime);
    this.amount = Math.min(Math.max(0, Math.floor(Number(amount) || 0)), this.most);
    this.lastHarvested = pastTime(unit, lastHarvested);
    unit.onPrizeHarvested = () => this.takeOne();
    if (lastHarvested === undefined && this.getLessonAmount() === 'beginner') this.begin('beginner');
    this.refresh();
  }

  private get data() {
    return this.unit.getData().tank!;
  }

  /** So many portions fill it. */
  get most(): number {
    return this.data.maxGrow;
  }

  private getLessonAmount() {
    return gameOf(this.unit).tutorial.step?.tankAmount;
  }

  save(record: UnitRecord): void {
    record.amount = this.amount;
    record.lastHarvested = this.lastHarvested.time;
  }

  destructor(): void {
    this.timeout?.remove();
  }

  getGrowTime(): number {
    return this.growTime;
  }

  /** Until there is something to take. */
  getTimeLeft(): number {
    return this.amount > 0 ? 0 : this.lastHarvested.getLeft(this.growTime);
  }

  isFull(): boolean {
    return this.amount === this.most;
  }

  /** When it will be full, if it is not. */
  getFullTime(): number {
    return this.lastHarvested.time + this.growTime * (this.most - this.amount);
  }

  // ---- portions grow

  /** Shows what there is by now, and looks again when the next portion is due. */
  private refresh(): void {
    const { unit } = this;
    this.grow();
    if (this.amount === 0) unit.setPrizes({ waiting: true });
    else if (!unit.prizes || 'waiting' in unit.prizes) unit.setPrizes(this.data.prize);
    this.timeout?.remove();
    this.timeout = this.isFull() ? undefined : this.lastHarvested.wait(this.growTime, () => this.refresh());
    this.onChangeAmount();
  }

  private grow(): void {
    const now = host.now();
    while (this.amount < this.most && this.lastHarvested.getLeft(this.growTime) === 0) {
      this.amount++;
      this.lastHarvested.time += this.growTime;
    }
    const { page, pushes } = gameOf(this.unit);
    page.planEvent('keys', this.isFull() ? now : this.getFullTime());
    if (!this.isFull()) page.setAttentionEvent('keys');
    pushes.updateTanks();
  }

  getGoods(): Goods {
    const { resource, amount } = this.data.prize;
    return { prizes: this.amount > 0 ? [{ resource, amount: amount * this.amount }] : [] };
  }

  private takeOne(): void {
    this.grow();
    // A full one has not grown for a while.
    if (this.isFull()) this.lastHarvested.time = host.now();
    this.amount--;
    this.refresh();
  }

  // ---- an empty one is filled for gold

  handlePrizes(): boolean {
    const { unit } = this;
    if (this.amount > 0) return false;
    const open = () => gameOf(unit).windows.openRefillTank(this);
    openAtUnit(unit, { focus: 'refillTankWindow', lessonSteps: [REFILL] }, open);
    return true;
  }

  getRefillPrice(): number {
    return gameOf(this.unit).tutorial.checkTypes([REFILL]) ? 0 : this.data.refillPrice;
  }

  /** It has been paid for. */
  refill(): void {
    if (this.getLessonAmount() === 'refill') this.begin('refill');
    else this.amount = this.most;
    this.refresh();
    gameEvent(REFILL, { affected: this.unit });
  }

  private begin(lesson: keyof typeof LESSON_AMOUNTS): void {
    this.amount = LESSON_AMOUNTS[lesson];
    this.lastHarvested.time = host.now();
  }
}
