/*
 * Runs a production building that works on one recipe at a time. Accepting an action takes the
 * ingredients, or first offers to buy them, and start then sets recipe and time, saves and waits.
 * When the time is up, complete puts the prize on the unit, and harvesting it resets the building
 * for the next order. The pair of recipe and time carries the whole state, so the two have to
 * change together.
 */
import { host } from '../../engine/host.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { FactoriesRecipes, type FactoryRecipe } from '../../units/prizes/Factories.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';
import type { UnitAction, UnitInfo } from './UnitInfo.ts';

const PRODUCE = 'produce';

/** A building of the farm that makes one thing at a time from what was harvested. */
export class Factory implements Component {
  /**
   * States are worked out, not stored: no recipe is empty, a recipe with a time is busy, and a
   * recipe without one is ready.
   */
  static readonly STATE_EMPTY = 0;
  static readonly STATE_BUSY = 1;
  static readonly STATE_READY = 2;

  readonly kind = 'Factory';
  recipe: FactoryRecipe | undefined;
  /** When the work began; nothing once it is done. */
  private time: PastMoment | undefined;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { recipe, time }: UnitRecord,
  ) {
    // The recipe is kept until the prize is harvested, so a finished building takes no new order
    // before that.
    unit.onPrizeHarvested = () => this.reset();
    unit.onInfoOpened = () => this.onHideDetails();
    unit.onInfoClosed = () => this.onShowDetails();
    // A missing recipe becomes -1, which finds nothing and leaves the building empty.
    const stored = this.recipes[Number(recipe ?? -1)];
    // A recipe above the unit's stage is dropped too.
    if (!stored || stored.stage > unit.stage) return;
    this.recipe = stored;
    if (time) this.time = pastTime(unit, time);
    this.wait();
  }

  onStart(): void {}
  onComplete(): void {}
  onHideDetails(): void {}
  onShowDetails(): void {}

  private get recipes(): readonly FactoryRecipe[] {
    return FactoriesRecipes[this.unit.code] ?? [];
  }

  /** What it will make after the next upgrade. */
  static NextStageRecipes({ code, stage }: UnitReference): FactoryRecipe[] {
    return (FactoriesRecipes[code] ?? []).filter((recipe) => recipe.stage === stage + 1);
  }

  save(record: UnitRecord): void {
    if (!this.recipe) return;
    // Saved as a position in the list for this unit code, so reordering that list would turn saved
    // work into another product.
    record.recipe = this.recipes.indexOf(this.recipe);
    record.time = this.time?.time;
  }

  destructor(): void {
    this.timeout?.remove();
  }

  findRecipe({ code, stage }: UnitReference): FactoryRecipe | undefined {
    return this.recipes.find(
      (recipe) =>
        recipe.stage <= this.unit.stage && recipe.prize.code === code && recipe.prize.stage === stage,
    );
  }

  getTimeLeft(): number {
    const { recipe, time } = this;
    // Yields 0 both for an empty building and for one whose work is done.
    return (recipe && time?.getLeft(recipe.duration)) ?? 0;
  }

  getState(): number {
    if (!this.recipe) return Factory.STATE_EMPTY;
    return this.time === undefined ? Factory.STATE_READY : Factory.STATE_BUSY;
  }

  getInfo(): UnitInfo {
    const { unit, recipe } = this;
    const duration = this.getTimeLeft();
    if (recipe && duration > 0)
      return {
        title: { ...recipe.prize, icon: true },
        countdown: duration,
        buttons: { speedup: { unit, duration, action: () => this.complete() } },
      };
    // At stage 2, recipes up to stage 2 can be ordered, those of stage 3 appear locked, and those
    // of stage 4 are not listed.
    const known = this.recipes.filter(({ stage }) => stage <= unit.stage);
    const actions: UnitAction[] = [
      ...known.map(({ prize, duration: time, ingredients }) => ({
        ...{ type: PRODUCE, unit: prize, duration: time },
        resources: ingredients,
      })),
      ...Factory.NextStageRecipes(unit).map(({ prize }) => ({
        ...{ type: PRODUCE, unit: prize },
        locked: 'Factory.info.upgrade',
      })),
    ];
    return actions.length > 0 ? { actions } : {};
  }

  canAcceptAction({ type, unit }: UnitAction): boolean {
    // Accepting an action relies on this check, as it takes for granted that the unit is given and
    // its recipe is found.
    return type === PRODUCE && !this.recipe && !!unit && this.findRecipe(unit) !== undefined;
  }

  /** What is missing can be bought. */
  acceptAction({ unit }: UnitAction): void {
    const { harvested, windows } = gameOf(this.unit);
    const { ingredients = {} } = this.findRecipe(unit!)!;
    boardViews.info.close();
    if (harvested.canTakeList(ingredients)) {
      this.start(unit!);
      return;
    }
    const { meta } = mirvane;
    const finish = (done: () => void) => () => {
      // Checked anew, since opening the window doesn't mean that anything was bought. Either way
      // done is called.
      if (harvested.canTakeList(ingredients)) this.start(unit!);
      done();
    };
    const open = () => windows.openBuyIngredients(harvested.calcMissingIngredients(ingredients));
    meta.displayIfFree({
      focus: 'BuyIngredientsWindow',
      action: (done) => meta.openWindow(finish(done), open),
    });
  }

  start(product: UnitReference): void {
    const recipe = this.findRecipe(product)!;
    // The recipe is tested first, so a building at work is not charged; takeList takes the
    // ingredients and answers whether it could.
    if (this.recipe || !gameOf(this.unit).harvested.takeList(recipe.ingredients ?? {})) return;
    this.recipe = recipe;
    this.time = new PastMoment(host.now());
    this.unit.save();
    this.wait();
    this.onStart();
  }

  private wait(): void {
    this.timeout?.remove();
    const finish = () => this.complete();
    // Work without a time was already finished when it was saved. It completes again through a
    // timeout of 0, which puts the prize back on the unit.
    this.timeout = this.time?.wait(this.recipe!.duration, finish) ?? new LongTimeout(finish, 0);
  }

  complete(): void {
    // The speedup button gets here before the timeout does; without this the work would be
    // completed a second time.
    this.timeout?.remove();
    // Clearing the time while the recipe stays is what turns busy into ready.
    this.time = undefined;
    this.unit.setPrizes([this.recipe!.prize]);
    this.onComplete();
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit);
  }

  private reset(): void {
    this.timeout?.remove();
    this.recipe = undefined;
    this.time = undefined;
    // Saved at once, so the harvested recipe is not restored from an older record.
    this.unit.save();
  }
}
