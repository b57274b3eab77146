/*
 * Keeps a count per code for one slot in memory and writes the whole map to storage after every
 * change. Additions and withdrawals both go through their list forms, which save first and then
 * announce the change to listeners and to the toolbar's orders. A silent addition is saved but not
 * announced. Instances come from create, which either loads the stored amounts or starts empty.
 */
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { FactoriesPrizes } from '../../units/prizes/Factories.ts';
import { takeOldField } from './takeOldField.ts';

/** Amounts by the codes of fruit and crops. */
export type Ingredients = Readonly<Record<string, number>>;

/** The stage at which harvested fruit is shown. */
const SHOWN_STAGE = { main: 4, expedition: 0 };

/** Fruit and crops that the player has picked on the boards of one slot. */
export class Harvested extends EventEmitter<{ onChangeItems: [] }> {
  /**
   * A code may stay here with an amount of 0 after everything was taken; loading drops such
   * entries.
   */
  private items = new Map<string, number>();

  private constructor(private readonly slot: string) {
    super();
  }

  static create(slot: string, isNewGame?: boolean): Harvested {
    const harvested = new Harvested(slot);
    // Saving the empty map at once replaces what an earlier game left in this slot; otherwise the
    // next load would bring it back.
    if (isNewGame) harvested.save();
    else harvested.load();
    return harvested;
  }

  private load(): void {
    // Comes before the load, which reads the same kind of record and would otherwise miss an
    // amount moved there.
    if (this.slot === SLOT_MAIN) takeOldField('harvested', DataLoaderTypes.HARVESTED, 'harvested');
    const stored = DataLoader.load(DataLoaderTypes.HARVESTED + this.slot);
    const entries = Object.entries(typeof stored === 'object' && stored !== null ? stored : {});
    // Entries that are not positive numbers are dropped, so a damaged record costs only its bad
    // entries.
    this.items = new Map(entries.filter(([, amount]) => typeof amount === 'number' && amount > 0));
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.HARVESTED + this.slot, Object.fromEntries(this.items));
    // The task name carries the slot, which keeps the updates of different slots apart. Without a
    // synchronizer the amounts are only stored locally.
    mirvane.synchronizer?.addUpdateTask(`harvested${this.slot}`);
  }

  onChange(): void {
    this.trigger('onChangeItems');
    mirvane.toolbar.resetByType('orders');
  }

  get(code: string): number {
    return this.items.get(code) ?? 0;
  }

  add(code: string, amount: number, silent?: boolean): void {
    this.addList({ [code]: amount }, silent);
  }

  addList(ingredients: Ingredients, silent?: boolean): void {
    for (const [code, amount] of Object.entries(ingredients)) this.items.set(code, this.get(code) + amount);
    this.save();
    if (!silent) this.onChange();
  }

  canTake(code: string, amount: number): boolean {
    // The first test matters for an amount of 0: with nothing in stock even that is refused, and
    // in a list it makes the whole withdrawal fail.
    return this.get(code) > 0 && this.get(code) >= amount;
  }

  canTakeList(ingredients: Ingredients): boolean {
    return Object.entries(ingredients).every(([code, amount]) => this.canTake(code, amount));
  }

  take(code: string, amount: number): boolean {
    return this.takeList({ [code]: amount });
  }

  /** All or nothing. */
  takeList(ingredients: Ingredients): boolean {
    // Every amount is checked before the first is subtracted, so a refusal changes nothing, saves
    // nothing and announces nothing.
    if (!this.canTakeList(ingredients)) return false;
    for (const [code, amount] of Object.entries(ingredients)) this.items.set(code, this.get(code) - amount);
    this.save();
    this.onChange();
    return true;
  }

  calcMissingIngredients(ingredients: Ingredients): Ingredients {
    // With 3 in stock and 5 needed, 2 are missing; with 7 in stock the result is -2, which the
    // filter below removes. An empty result means that nothing is lacking.
    const missing = Object.entries(ingredients).map(
      ([code, amount]) => [code, amount - this.get(code)] as const,
    );
    return Object.fromEntries(missing.filter(([, amount]) => amount > 0));
  }

  /** Whether the player knows all of them. */
  isIngredientsAvailable(ingredients: Ingredients): boolean {
    const { families, unitsLibrary } = mirvane;
    return Object.keys(ingredients).every((code) => {
      // For a family any opened stage will do. Other codes are looked up among the factory prizes,
      // and one found in neither place counts as unknown. An empty list passes.
      if (families.get(code)) return unitsLibrary.hasOpened(code);
      const prize = FactoriesPrizes.get(code);
      return prize !== undefined && unitsLibrary.isOpened(prize);
    });
  }

  listIngredients(): (UnitReference & { amount: number })[] {
    const stage = this.restoreIngredientStage();
    // Skips codes that were used up but still have an entry.
    return [...this.items].flatMap(([code, amount]) => (amount > 0 ? [{ code, stage, amount }] : []));
  }

  restoreIngredientStage(): number {
    return this.slot === SLOT_MAIN ? SHOWN_STAGE.main : SHOWN_STAGE.expedition;
  }
}
