import { toArray } from '../../../engine/util/collections.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { Equals, findUnit } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { MakesOrder } from '../../components/MakesOrder.ts';
import { SPAWN, SPEED_UP } from '../../game/events.ts';
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { isWindowOnTop, UNITS_SHOP_WINDOW } from '../isWindowOnTop.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** At this level of the game a bush ripens as soon as a hint looks for fruit. */
const RIPENING_LEVEL = 2;
/** The window in which the units of a type give. */
const WINDOWS: Readonly<Record<string, string>> = {
  hero: 'orderswindow',
  chest: 'openchestwindow',
  unitsshop: UNITS_SHOP_WINDOW,
  rpcustomer: 'customerswindow',
};

/** A unit out of which others come. */
export class MergeAdviceSpawnLogic extends MergeAdviceBaseLogic {
  private readonly prizes: readonly UnitReference[];

  constructor(game: Merge, options: AdviceOptions = {}) {
    super(game, options);
    this.prizes = toArray<UnitReference>(options.prizes) ?? [];
  }

  override findMove(): AdviceMove | undefined {
    // All are asked: the lessons rely on the orders and the fruit that come of it.
    const unit = this.findBest(this.listAvailableUnits().filter((each) => this.checkUnitPrizes(each)));
    if (!unit) return undefined;
    const { map, tutorial } = this.game;
    const type = unit.getType() ?? '';
    const cell = cellOf(unit);
    const isAsked = ['chest', 'unitsshop'].includes(type) && tutorial.checkTargets(unit);
    const hasRoom = isAsked || map.findEmptySlot(cell.x, cell.y) !== undefined;
    const isWindowOpen = isWindowOnTop(WINDOWS[type]);
    if (!hasRoom && !isWindowOpen) return undefined;
    return {
      ...(hasRoom && { cells: [cell] }),
      ...(isWindowOpen && { window: SPAWN }),
      ...(unit.findComponent('Factory') && { unitView: [SPAWN, SPEED_UP] }),
    };
  }

  /** Whether it gives what is wanted. On the way an idle hero takes an order, and a bush may ripen. */
  checkUnitPrizes(unit: Unit): boolean {
    // Whoever looks for just anything is led to no stall where nothing is free, and to no wish that he cannot fulfil.
    const isIndifferent = !this.targets && this.prizes.length === 0;
    const shop = unit.findComponent('UnitsShopComponent');
    if (shop) return !isIndifferent || shop.hasGift();
    const { chest, customer } = unit.getData();
    if (chest || customer) return true;
    const maker = unit.findComponent('MakesOrder');
    if (maker) {
      if (maker.state === MakesOrder.STATE_EMPTY && !mirvane.windows?.isActive()) maker.order();
      if (isIndifferent) return maker.canCook() || maker.isReady();
      return this.holdsWanted(maker.createPrizeUnits());
    }
    const factory = unit.findComponent('Factory');
    if (factory && this.prizes.length > 0) {
      const { recipe } = factory;
      if (!recipe) return this.prizes.some((prize) => factory.findRecipe(prize));
      if (!unit.prizes) return this.prizes.some((prize) => Equals(prize, recipe.prize));
    }
    const fruit = unit.findComponent('Fruit');
    const isRipening = fruit && this.game.gameLevel.getLevel() === RIPENING_LEVEL;
    if (isRipening && !fruit.isGrowing() && !unit.prizes) fruit.makeReady();
    const { prizes } = unit;
    return Array.isArray(prizes) && prizes.length > 0 && this.holdsWanted(prizes);
  }

  private holdsWanted(units: readonly UnitReference[]): boolean {
    return this.prizes.every((prize) => findUnit(units, prize));
  }
}
