/*
 * Gives out units from a cup or box, one charge per click, and removes it when the last charge is
 * spent. A click draws a unit by weight, tries to place it and only then counts the charge down.
 * Two counters are saved with the unit: the charges left, and how many of them are reserved for
 * guaranteed units.
 */
import { host, type TimerId } from '../../engine/host.ts';
import { Random } from '../../framework/core/Random.ts';
import { RADIUS_SMALL } from '../../map2d/search/findEmptySlot.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { CupData, UnitReference } from '../../units/families/StageRecord.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** Every tap takes one unit out of it, until it is empty. */
export class CupComponent implements Component {
  readonly kind = 'CupComponent';
  /** The charges that are left. */
  amount: number;
  /** How many of them are kept for what the cup gives for certain. */
  private fixedAmount: number;
  private readonly data: CupData;
  private emptyTimeout: TimerId | undefined;

  constructor(
    private readonly unit: Unit,
    { amount, fa }: UnitRecord,
  ) {
    this.data = unit.getData().cup!;
    const { amount: total, fixedAmount = 0 } = this.data;
    // Capped at the stage's total: a record of 10 with a total of 8 gives 8. Without a number the
    // cup starts full.
    this.amount = typeof amount === 'number' ? Math.min(amount, total) : total;
    this.fixedAmount = typeof fa === 'number' ? Math.min(fa, fixedAmount) : fixedAmount;
    // Deferred, so the unit is not removed while it is still being built; the destructor cancels
    // it if the unit goes first.
    if (this.isEmpty()) this.emptyTimeout = host.setTimeout(() => this.remove(true), 0);
  }

  onChargesChanged(): void {}

  save(record: UnitRecord): void {
    record.amount = this.amount;
    if (this.data.fixedAmount) record.fa = this.fixedAmount;
  }

  destructor(): void {
    host.clearTimeout(this.emptyTimeout);
  }

  isFull(): boolean {
    return this.amount >= this.data.amount;
  }

  isEmpty(): boolean {
    return this.amount < 1;
  }

  handleClick(): boolean {
    const { mission } = this.data;
    this.unit.squeeze();
    if (mission !== undefined && !mirvane.missionManager.findRunningMission(mission))
      this.unit.game.centerHint.create({ text: 'MissionNotStarted.SnailFeast' });
    else this.spendCharge();
    return true;
  }

  private spendCharge(): void {
    const { unit } = this;
    if (this.isEmpty()) return;
    const drawn = this.pickRandomUnit();
    // A non-empty result means that the unit found no room, so the charge is kept.
    if (!drawn || gameOf(unit).spawn([drawn], unit, { radius: RADIUS_SMALL }).length > 0) return;
    // A guaranteed unit that comes early uses up its reservation, and the last charge is then free
    // to give anything.
    if (this.fixedAmount > 0 && this.data.fixed?.includes(drawn.code)) this.fixedAmount--;
    this.amount--;
    if (this.isEmpty()) this.remove();
    else unit.save();
    this.onChargesChanged();
  }

  /** The last charges are kept for what has not come by then. */
  private pickRandomUnit(): UnitReference | undefined {
    const { units, probabilities, fixed } = this.data;
    // With 8 charges and 1 reserved, the first 7 draw from everything; at 1 <= 1 only the fixed
    // codes remain.
    const isKept = this.amount <= this.fixedAmount;
    // One by one: what the player can't have yet takes its weight with it.
    const candidates = units.flatMap((entry, index) => {
      const [prize] = Prizes.Generate([{ units: [entry] }], { listOnly: true });
      if (!prize || 'resource' in prize || (isKept && !fixed?.includes(prize.code))) return [];
      return [{ prize, weight: probabilities[index]! }];
    });
    // What is beyond 1 is never drawn.
    const total = Math.min(
      1,
      candidates.reduce((sum, { weight }) => sum + weight, 0),
    );
    // Weights that sum to less than 1 are scaled up: 0.5 and 0.3 become 0.625 and 0.375.
    const index = Random.pickOne(candidates.map(({ weight }) => weight / total));
    // If no index is picked, the last candidate is taken; with no candidates the result is
    // undefined and no charge is spent.
    return candidates[index ?? candidates.length - 1]?.prize;
  }

  private remove(isQuiet = false): void {
    const { unit } = this;
    unit.remove(true);
    if (isQuiet) unit.onRemove();
    else unit.onDestruction();
  }
}
