/*
 * Runs a hero's orders as a cycle of four states: empty, asking, cooking, ready. Each change goes
 * through setState, which replaces the timer and refreshes the icon, the order list, the pushes
 * and the toolbar. Timers lead from empty to asking and from cooking to ready; the player starts
 * the cooking, and taking the payment resets the cycle. The ingredients come from the game's
 * shared stock, so a change there can alter the icon without a change of state.
 */
import { frame, url } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { Prizes, UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { type MakerType, type Recipe, Recipes } from '../../units/prizes/Recipes.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';
import { pastTime } from './pastTime.ts';

const ORDER_TIMEOUT = parseInterval('30 seconds');
/** Lessons give the player time. */
export const BEGINNER_TIMEOUT = parseInterval('120 seconds');
/** Of many recipes the latest is the likeliest; each step back is taken with this chance. */
const STEP_BACK = 0.6;
const FEW_RECIPES = 3;

/** A finished hero: he asks for a dish, cooks it from the player's stock, and pays. */
export class MakesOrder implements Component {
  readonly kind = 'MakesOrder';
  static readonly STATE_EMPTY = 0;
  /** He asks for the dish. */
  static readonly STATE_RECIPE = 1;
  static readonly STATE_COOKING = 2;
  /** He holds the payment. */
  static readonly STATE_READY = 3;

  state: number = MakesOrder.STATE_EMPTY;
  recipe: Recipe | undefined;
  /** When he began to cook. */
  private cooking: PastMoment | undefined;
  private timeout: LongTimeout | undefined;
  /** Whether he was shown as ready to cook. */
  private canCookCache = false;

  constructor(
    readonly unit: Unit,
    record: UnitRecord,
  ) {
    // Taking the payment is what closes the cycle: the hero goes back to empty and waits for his
    // next order.
    unit.onPrizeHarvested = () => this.reset();
    this.restore(record);
  }

  save(record: UnitRecord): void {
    record.state = this.state;
    if (this.recipe) record.recipe = this.recipe.code;
    // The end of the cooking is saved, not its start, and restore() subtracts the duration again.
    // A dish of 10,000 begun at 50,000 is saved as 60,000 and comes back as 50,000.
    if (this.cooking) record.timeToReady = this.cooking.time + this.getCookingTime();
  }

  private restore({ state, recipe: code, timeToReady }: UnitRecord): void {
    const recipe = this.restoreRecipe(code);
    // A code that is no longer among the known recipes also ends here, so the hero starts over
    // with a new wait.
    if (!recipe || !state) this.reset();
    else if (state === MakesOrder.STATE_RECIPE) this.setState(MakesOrder.STATE_RECIPE, recipe);
    else if (state === MakesOrder.STATE_COOKING) {
      const began = (Number(timeToReady) || 0) - parseInterval(recipe.time);
      this.setState(MakesOrder.STATE_COOKING, recipe, pastTime(this.unit, began));
    } else this.setState(MakesOrder.STATE_READY, recipe);
  }

  private restoreRecipe(code: unknown): Recipe | undefined {
    return this.listKnownRecipes().find((recipe) => recipe.code === code);
  }

  destructor(): void {
    this.timeout?.remove();
  }

  private listRecipes(): readonly Recipe[] {
    return Recipes[this.unit.getType() as MakerType];
  }

  /** Those whose ingredients the player has met. */
  private listKnownRecipes(): Recipe[] {
    const { harvested } = gameOf(this.unit);
    return this.listRecipes().filter(({ ingredients }) => harvested.isIngredientsAvailable(ingredients));
  }

  private setState(state: number, recipe?: Recipe, cooking?: PastMoment): void {
    // The old timer goes first. Otherwise a pending wait for an order could fire in a later state
    // and overwrite the recipe.
    this.timeout?.remove();
    this.timeout = undefined;
    this.state = state;
    this.recipe = recipe;
    this.cooking = cooking;
    // getCookingTime() reads this.recipe, so the recipe has to be set before the wait begins.
    if (cooking) this.timeout = cooking.wait(this.getCookingTime(), () => this.enjoy());
    else if (state === MakesOrder.STATE_EMPTY) {
      const wait = this.unit.game.tutorial.isActive() ? BEGINNER_TIMEOUT : ORDER_TIMEOUT;
      this.timeout = new LongTimeout(() => this.order(), wait);
    }
    // canCook() needs the new state and recipe, and getShownPrizes() needs the cache, so these two
    // lines must keep their order.
    this.canCookCache = this.canCook();
    this.unit.setPrizes(this.getShownPrizes());
    gameOf(this.unit).orders.updateOrder(this);
    gameOf(this.unit).pushes.updateOrders();
    mirvane.toolbar?.resetByType('orders');
  }

  private getShownPrizes(): Prizes | undefined {
    switch (this.state) {
      case MakesOrder.STATE_RECIPE:
        return {
          sprite: frame('merge', this.canCookCache ? 'prize_exclamation' : 'prize_exclamation_off'),
        };
      case MakesOrder.STATE_COOKING:
        return { waiting: true };
      case MakesOrder.STATE_READY:
        return this.createPrizeUnits();
      default:
        return undefined;
    }
  }

  createPrizeUnits(): UnitReference[] {
    // Copies, so that setting a field on a prize does not change the shared recipe table. Without
    // a recipe the list is empty.
    return this.recipe?.prize.map((unit) => ({ ...unit })) ?? [];
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit);
  }

  order(): void {
    const recipe = this.chooseFreeRecipe();
    // With nothing to ask for, the reset starts another wait, so the hero tries again later.
    if (!recipe) {
      this.reset();
      return;
    }
    this.setState(MakesOrder.STATE_RECIPE, recipe);
    mirvane.audio.playSound(url('merge', 'new_order_effect'));
  }

  private chooseFreeRecipe(): Recipe | undefined {
    const { gameLevel, orders } = gameOf(this.unit);
    const level = gameLevel.getLevel();
    const taken = orders.listMakers().map(({ recipe }) => recipe);
    const [first] = this.listRecipes();
    // The first recipe is held back as a reserve. The others must have known ingredients, fit the
    // player's level and not be in another hero's hands.
    const free = this.listKnownRecipes().filter(
      (recipe) => recipe !== first && (recipe.level ?? 0) <= level && !taken.includes(recipe),
    );
    // The reserve is handed out above level 1 even if another hero already has it. Up to level 1
    // there is no order at all.
    if (free.length === 0) return level > 1 ? first : undefined;
    if (free.length <= FEW_RECIPES) return Random.choose(free);
    // Starts at the latest recipe and walks towards the first. With five free recipes the chances
    // from last to first are 40%, 24%, 14.4%, 8.64% and 12.96%; the first one collects what
    // remains because the walk stops there.
    let index = free.length - 1;
    while (index > 0 && Random.nextDouble() < STEP_BACK) index--;
    return free[index];
  }

  canCook(): boolean {
    return (
      this.state === MakesOrder.STATE_RECIPE &&
      gameOf(this.unit).harvested.canTakeList(this.recipe!.ingredients)
    );
  }

  /** The stock has changed. */
  handleIngredientsUpdate(): void {
    // The prizes are set again only when the answer flips, not at each change of the stock.
    if (this.canCook() === this.canCookCache) return;
    this.canCookCache = this.canCook();
    this.unit.setPrizes(this.getShownPrizes());
  }

  cook(): boolean {
    const { recipe } = this;
    if (!recipe || !this.canCook()) return false;
    // The state changes before the stock does. If taking the ingredients leads to
    // handleIngredientsUpdate(), canCook() and its cache are both false by then and nothing is
    // redrawn.
    this.setState(MakesOrder.STATE_COOKING, recipe, new PastMoment(host.now()));
    gameOf(this.unit).harvested.takeList(recipe.ingredients);
    return true;
  }

  /** The dish is done. */
  enjoy(): boolean {
    // Outside cooking this does nothing, so a late or repeated call cannot produce a second
    // payment.
    if (!this.isCooking()) return false;
    this.setState(MakesOrder.STATE_READY, this.recipe);
    return true;
  }

  reset(): void {
    this.setState(MakesOrder.STATE_EMPTY);
  }

  isCooking(): boolean {
    return this.state === MakesOrder.STATE_COOKING;
  }

  isReady(): boolean {
    return this.state === MakesOrder.STATE_READY;
  }

  private getCookingTime(): number {
    return parseInterval(this.recipe?.time ?? 0);
  }

  getTimeLeft(): number {
    return this.cooking?.getLeft(this.getCookingTime()) ?? 0;
  }

  /** Until he pays, a tap opens his order. */
  handlePrizes(): boolean {
    // False while he is empty or ready leaves the tap to the caller.
    if (this.state !== MakesOrder.STATE_RECIPE && !this.isCooking()) return false;
    const { unit } = this;
    openAtUnit(unit, { focus: 'openOrdersWindow' }, () => gameOf(unit).windows.openOrders(this));
    return true;
  }
}
