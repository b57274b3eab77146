/*
 * Moves the heroes' orders on and tells listeners about it. The makers are looked up anew on each
 * call, so no list here can go stale. processOrder chooses one step from the maker's present state
 * and either acts on the maker itself or fires an event that others answer. After start(), a
 * change in the harvest is passed on to the makers as well.
 */
import { EventEmitter, type Subscription } from '../../engine/EventEmitter.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';
import { MakesOrder } from '../components/MakesOrder.ts';
import type { Merge } from '../game/Merge.ts';

type OrderEvent = 'makerSelected' | 'orderStateChanged' | 'ingredientsConsumed' | 'orderClaimed';

/** The heroes who take orders. Whoever shows their orders follows them through its events. */
export class Orders extends EventEmitter<Record<OrderEvent, [maker: MakesOrder]>> {
  private subscription: Subscription | undefined;

  constructor(private readonly game: Merge) {
    super();
  }

  start(): this {
    // Call start() once: a second call would overwrite the subscription, and destructor could then
    // clear just the later one.
    this.subscription = this.game.harvested.on('onChangeItems', () => {
      for (const maker of this.listMakers()) maker.handleIngredientsUpdate();
    });
    return this;
  }

  destructor(): void {
    this.subscription?.clear();
    this.purge();
  }

  listMakers(): MakesOrder[] {
    return mirvane.unitsLibrary
      .listAvailableHeroes()
      .flatMap((hero) => hero.findComponent('MakesOrder') ?? []);
  }

  listAvailableMakers(): MakesOrder[] {
    return this.listMakers().filter(({ state }) => state !== MakesOrder.STATE_EMPTY);
  }

  findCanCook(): MakesOrder | undefined {
    return this.listMakers().find((maker) => maker.canCook());
  }

  findReady(): MakesOrder | undefined {
    return this.listMakers().find((maker) => maker.isReady());
  }

  /** The order that wants the player first. */
  findNext(): MakesOrder | undefined {
    // With one order ready and another that can be cooked, the ready one wins. The result is
    // undefined when every maker is empty.
    return this.findReady() ?? this.findCanCook() ?? this.listAvailableMakers()[0];
  }

  updateOrder(maker: MakesOrder): void {
    this.trigger('orderStateChanged', maker);
  }

  selectMaker(maker: MakesOrder): void {
    this.trigger('makerSelected', maker);
  }

  /** What the player does with an order. Whoever ends the cooking early has been paid for it. */
  processOrder(maker: MakesOrder): void {
    if (maker.canCook()) {
      // Fired before cook(), so that OrdersWindow can note the icons and freeze the card while the
      // order still shows its old state.
      this.trigger('ingredientsConsumed', maker);
      // The daily task advances only if cook() reports success.
      if (maker.cook()) mirvane.dailyTasks.addProgress('MAKE_ORDER');
    } else if (maker.isCooking()) maker.enjoy();
    else if (maker.isReady()) this.trigger('orderClaimed', maker);
    else if (maker.recipe) {
      const { harvested, windows } = gameOf(maker.unit);
      const missing = harvested.calcMissingIngredients(maker.recipe.ingredients);
      mirvane.meta.openAnytime('BuyIngredientsWindow', () => windows.openBuyIngredients(missing));
    }
  }
}
