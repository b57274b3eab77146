/*
 * Runs an exchange in which three gifts are added up and, fifteen minutes later, paid for with
 * drawn rewards. acceptDraggable raises progress and value; the third gift sets the start time and
 * begins the wait, complete draws the prizes, and harvesting them leads to reset. The phase
 * follows from the shared state: fewer than three gifts is collecting, three with a start time is
 * exchanging, three with prizes is paying out. The constructor finds its way back into the same
 * phase from the record.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { composed } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { countEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import { RudolfGuideOptions } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { UnitEntry } from '../../units/prizes/PrizeSpec.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import { RUDOLF_COMPLETED } from '../game/events.ts';
import type { Component } from './Component.ts';
import { keepDrawn, readDrawn } from './drawnPrizes.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** A unit, or the chest that belongs to a family of the type. */
type ExchangeUnit = UnitEntry | { chest: string; stage: number };

/** What a board gives for gifts. */
export interface Exchange {
  /** The most that one exchange brings. */
  maxRewards: number;
  /** What each gift is worth, by its code and stage. */
  values: Readonly<Record<string, readonly number[]>>;
  /**
   * May stand in any order, as drawRewards sorts a copy by value.
   */
  rewards: readonly { value: number; unit: ExchangeUnit }[];
}

const MAX_PROGRESS = 3;
const infoOf = composed(
  () => mirvane.families.codes.filter((code) => mirvane.families.getStage(code, 0)?.rudolf),
  (code) => `Units.${code}.info`,
);
/** In gold, however much time is left. */
const SPEED_UP_PRICE = 99;
/** One of so many, the best that can be afforded. */
const CHOICE = 3;
/** By then the player has taken his rewards. */
const REPORT_DELAY = 1000;

/** Takes in three gifts, and after a while pays with what they are worth. */
export class Rudolf implements Component {
  static readonly EXCHANGE_DURATION = parseInterval('15 minutes');

  readonly kind = 'Rudolf';
  /** The gifts inside. */
  private progress: number;
  /** What they are worth together. */
  private value: number;
  /** When the exchange began; 0 while there is none. */
  private readonly filled: PastMoment;
  /** What the last exchange was worth, until it counts. */
  private feastPoints: number;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    const { progress, value, time, feastPoints } = record;
    // Missing or unreadable counts become 0 and larger ones are cut to 3, because acceptDraggable
    // recognizes the full state by equality with MAX_PROGRESS.
    this.progress = Math.min(Number(progress) || 0, MAX_PROGRESS);
    this.value = Number(value) || 0;
    this.filled = pastTime(unit, time);
    this.feastPoints = Number(feastPoints) || 0;
    unit.onPrizeHarvested = () => this.reset();
    unit.onInfoOpened = () => this.onHideDetails();
    unit.onInfoClosed = () => this.onStateChanged();
    if (this.progress < MAX_PROGRESS) return;
    // With three gifts inside, drawn prizes in the record mean that the exchange is over. Without
    // them it still runs, or ran out while nobody was there, and wait deals with both.
    const earned = readDrawn(record);
    if (earned) unit.setPrizes(earned, this.getExp());
    else this.wait();
  }

  onStateChanged(): void {}
  onExchangeStart(): void {}
  onExchangeComplete(): void {}
  onAcceptDraggable(): void {}
  onHideDetails(): void {}

  save(record: UnitRecord): void {
    const { progress, value, feastPoints, unit } = this;
    Object.assign(record, { progress, value, time: this.filled.time });
    keepDrawn(unit, record);
    if (feastPoints) record.feastPoints = feastPoints;
  }

  destructor(): void {
    this.timeout?.remove();
  }

  getTimeLeft(): number {
    return this.filled.getLeft(Rudolf.EXCHANGE_DURATION);
  }

  getProgressPercentage(): number {
    // Rounded down: one gift gives 33, two give 66, three give 100.
    return Math.floor((100 * this.progress) / MAX_PROGRESS);
  }

  /**
   * Undefined, not 0, marks a gift that the board does not take, so a gift listed with a worth of
   * 0 is still accepted.
   */
  private getValue({ code, stage }: UnitReference): number | undefined {
    return gameOf(this.unit).page.board.exchange?.values[code]?.[stage];
  }

  canAcceptDraggable(gift: Unit): boolean {
    return this.progress < MAX_PROGRESS && this.getValue(gift) !== undefined;
  }

  acceptDraggable(gift: Unit): void {
    this.progress++;
    this.value += this.getValue(gift)!;
    const isFull = this.progress === MAX_PROGRESS;
    // Has to be set before save and wait: the record needs it to resume the exchange, and the wait
    // counts from it.
    if (isFull) this.filled.time = host.now();
    this.unit.save();
    gift.getDnDAccepted(this.unit);
    this.onAcceptDraggable();
    if (isFull) {
      this.wait();
      this.onExchangeStart();
      logEvent(EVENTS.UNIT_VALUE + this.unit.code, { value: this.value });
    } else this.onStateChanged();
  }

  /** Whoever comes back after the end finds the rewards, and misses the show. */
  private wait(): void {
    // Read before the wait begins. Once the callback runs, the time is up in either case, and a
    // late return could no longer be told from an end that the player watches.
    const left = this.getTimeLeft();
    this.timeout = this.filled.wait(Rudolf.EXCHANGE_DURATION, () => this.complete(left === 0));
  }

  complete(isQuiet = false): void {
    // After a speedup the timeout is still pending and would complete the exchange again.
    this.timeout?.remove();
    // The draw comes before the start time is cleared, since that time is part of its seed.
    const rewards = this.drawRewards();
    this.filled.time = 0;
    this.feastPoints = this.value;
    this.unit.setPrizes(rewards, this.getExp());
    if (!isQuiet) this.onExchangeComplete();
  }

  private getExp(): number {
    // A third of the value, rounded down but at least 1: a value of 10 gives 3, a value of 2 gives
    // 1.
    return Math.floor(Math.max(1, this.value / 3));
  }

  /** A page that dies before they are stored draws the same ones again. */
  private drawRewards(): UnitReference[] {
    // A board without an exchange allows 0 rewards, so the loop does not start and nothing is
    // drawn.
    const { maxRewards = 0, rewards = [] } = gameOf(this.unit).page.board.exchange ?? {};
    const byValue = [...rewards].sort((a, b) => a.value - b.value);
    const drawn: UnitReference[] = [];
    let budget = this.value;
    // Both numbers were saved with the third gift, so a reload arrives at the same seed.
    this.unit.seedRandom(this.filled.time + this.value);
    while (drawn.length < maxRewards) {
      // With values 2, 5, 8, 20 and 40 and a budget of 30, the choice is among 5, 8 and 20. If 20
      // is drawn, 10 remains and the next choice is among 2, 5 and 8. The loop ends at maxRewards
      // or when nothing is affordable; what is left of the budget is dropped.
      const reward = Random.choose(byValue.filter(({ value }) => value <= budget).slice(-CHOICE));
      if (!reward) break;
      budget -= reward.value;
      drawn.push(findUnit(reward.unit));
    }
    return drawn;
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit);
  }

  /**
   * Opens the collecting phase again. feastPoints is not touched here, because handlePrizes clears
   * it.
   */
  private reset(): void {
    this.timeout?.remove();
    this.progress = 0;
    this.value = 0;
    this.filled.time = 0;
    this.unit.save();
    this.onStateChanged();
  }

  /** The player begins to take his rewards: the exchange counts, and only once. */
  handlePrizes(): boolean {
    const { unit, feastPoints: points } = this;
    if (points > 0) {
      // Cleared and saved before the report is scheduled, which carries its own copy in points; a
      // second tap during the delay finds 0 and reports nothing.
      this.feastPoints = 0;
      unit.save();
      gameOf(unit).counter.setTimeout(countEvent(RUDOLF_COMPLETED, { unit, points }), REPORT_DELAY);
    }
    // The answer is false in either case: this method only counts the exchange and does not hand
    // out the prizes itself.
    return false;
  }

  getInfo(): UnitInfo | false {
    const { unit, progress } = this;
    const info = { title: unit, windowParameters: { unit, guideOptions: RudolfGuideOptions } };
    if (progress < MAX_PROGRESS)
      return {
        ...info,
        progress: { total: MAX_PROGRESS, value: MAX_PROGRESS - progress },
        description: infoOf(unit.code),
      };
    const duration = this.getTimeLeft();
    // Full with no time left means that the rewards are out, and there is nothing to count down or
    // speed up.
    if (duration === 0) return false;
    const speedup = { unit, duration, price: SPEED_UP_PRICE, action: () => this.complete() };
    return { ...info, countdown: duration, buttons: { speedup } };
  }
}

function findUnit(wanted: ExchangeUnit): UnitReference {
  // A chest is named only by a type, so a unit of that type is drawn first to find the family.
  const entry = 'chest' in wanted ? { type: wanted.chest, stage: 0 } : wanted;
  const [unit] = Prizes.Generate([{ units: [entry] }]);
  // The fallback when no unit can be drawn, when a resource comes out, or when the family has no
  // such chest.
  const coins = { code: 'coins', stage: wanted.stage ?? 0 };
  if (!unit || 'resource' in unit) return coins;
  if (!('chest' in wanted)) return unit;
  // If the drawn unit has the code dwarf and stage 2 is wanted, this looks for dwarfchest at stage
  // 2, and gives coins of stage 2 if the families do not have it.
  const chest = { code: `${unit.code}chest`, stage: wanted.stage };
  return mirvane.families.getStage(chest.code, chest.stage) ? chest : coins;
}
