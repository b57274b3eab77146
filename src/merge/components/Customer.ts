import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import { RADIUS_BIG } from '../../map2d/search/findEmptySlot.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { PrizeUnit, UnitRecord } from '../../map2d/UnitRecord.ts';
import { handOver, leaveBehind } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { Amount, CustomerIngredient } from '../customers/CustomerRecipe.ts';
import { CustomerRecipe } from '../customers/CustomerRecipe.ts';
import { EXCHANGE } from '../game/events.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';
import { pastTime } from './pastTime.ts';

/** Before the next wish. */
const COOLDOWN = parseInterval('30 seconds');
/** How often he thinks again before he stays with a wish that nobody can fulfil. */
const SECOND_THOUGHTS = 30;
/** Milliseconds in which what he takes flies in, and his goods come out before he climbs. */
const TAKING = { perUnit: 300, end: 700 };
const GIVING = { perUnit: 100, end: 1200 };

const sum = (amounts: readonly Amount[]) => amounts.reduce((total, { amount }) => total + amount, 0);

/** A guest of an expedition asks for units, and hands out others for them. */
export class Customer implements Component {
  readonly kind = 'Customer';
  recipe: CustomerRecipe | undefined;
  /** He has just got everything. */
  wantsWindow = false;
  /** The player may not see his wish: the first one of a newcomer, or one whose window has moved the board. */
  isOutOfSight = false;
  /** A window tells of them. */
  areWishesHidden = false;
  /** From the first exchange on it decides what he wishes next. */
  private seed: number | undefined;
  /** When he began to think of it. */
  private readonly appearTime: PastMoment;
  /** He was paid, and becomes his next stage. */
  private climbs: boolean;
  private timeout: LongTimeout | undefined;

  onRecipeChanged: () => void = () => {};
  onAmountChanged: () => void = () => {};
  /** He may be ready now, or no longer. */
  onUpdateAttention: () => void = () => {};
  onExchange: (taken: readonly Unit[]) => void = () => {};
  /** Brings his wish into sight. */
  onPresent: () => void = () => {};

  constructor(
    readonly unit: Unit,
    { seed, appearTime, climbs }: UnitRecord,
  ) {
    this.seed = typeof seed === 'number' ? seed : undefined;
    this.appearTime = pastTime(unit, appearTime ?? host.now());
    // From the server it returns as a text.
    this.climbs = Boolean(climbs);
    // By then he stands on his cell.
    gameOf(unit).counter.setTimeout(() => this.arrive(), 0);
  }

  private arrive(): void {
    const { unit } = this;
    if (!unit.isOnBoard()) return;
    gameOf(unit).customers.add(this);
    if (this.climbs) this.climb(0);
    else this.think();
  }

  save(record: UnitRecord): void {
    record.appearTime = this.appearTime.time;
    if (this.seed !== undefined) record.seed = this.seed;
    if (this.climbs) record.climbs = true;
  }

  handleRemove(): void {
    gameOf(this.unit).customers.remove(this);
  }

  destructor(): void {
    this.timeout?.remove();
  }

  // ---- his wish

  private think(): void {
    this.timeout?.remove();
    const left = this.appearTime.getLeft(COOLDOWN);
    this.isOutOfSight = this.seed === undefined && left > 0;
    this.timeout = this.appearTime.wait(COOLDOWN, () => this.makeWish());
  }

  private makeWish(): void {
    const { unit } = this;
    const game = gameOf(unit);
    if (!unit.isOnBoard()) return;
    this.recipe = this.chooseWish();
    if (this.recipe) for (const other of game.map.listAvailableUnits()) this.onUnitAvailable(other);
    this.onRecipeChanged();
    game.customers.updateMarks();
    if (this.isOutOfSight) game.counter.trigger();
  }

  /** What is used up everywhere is nothing to wait for: he asks for something else. */
  private chooseWish(): CustomerRecipe | undefined {
    const { unit } = this;
    const { time } = this.appearTime;
    const draw = (seed?: number) => CustomerRecipe.draw(gameOf(unit), unit, { seed, time });
    const first = draw(this.seed);
    if (!first || first.isWithinReach()) return first;
    const seeds = Array.from({ length: SECOND_THOUGHTS }, (_, index) => time + index + 1);
    const seed = seeds.find((each) => draw(each)?.isWithinReach());
    if (seed === undefined) return first;
    this.seed = seed;
    unit.save();
    return draw(seed);
  }

  /** A source was used up. */
  reconsider(): void {
    if (this.recipe?.isWithinReach() === false) this.makeWish();
  }

  onUnitAvailable(other: Unit): void {
    if (!this.changeAmounts((ingredient) => ingredient.add(other))) return;
    this.wantsWindow = true;
    gameOf(this.unit).counter.trigger();
  }

  onUnitRemoved(other: Unit): void {
    this.changeAmounts((ingredient) => ingredient.remove(other));
  }

  /** Answers whether he has become ready by it. */
  private changeAmounts(change: (ingredient: CustomerIngredient) => boolean): boolean {
    const { recipe } = this;
    if (!recipe) return false;
    const wasReady = recipe.isReady();
    if (recipe.ingredients.filter(change).length === 0) return false;
    this.onAmountChanged();
    const isReady = recipe.isReady();
    if (isReady === wasReady) return false;
    this.onUpdateAttention();
    mirvane.toolbar.resetByType('customers');
    return isReady;
  }

  hideWishes(isHidden: boolean): void {
    this.areWishesHidden = isHidden;
    this.onRecipeChanged();
  }

  handleClick(): boolean {
    const { recipe, unit } = this;
    // Who has no wish greets all the same.
    unit.squeeze();
    if (!recipe) return false;
    openAtUnit(unit, { focus: 'CustomersWindow' }, () => gameOf(unit).customers.openWindow(this));
    return true;
  }

  // ---- the exchange

  /** So many cells have to be free. */
  calcRequiredSpace(): number {
    const { recipe } = this;
    return recipe ? sum(recipe.getOrder()) - sum(recipe.ingredients) : 0;
  }

  /** He takes and gives in one turn; the player sees it one after the other. */
  exchange(done: () => void = () => {}): void {
    const { recipe, unit } = this;
    if (!recipe?.isReady()) {
      done();
      return;
    }
    const game = gameOf(unit);
    const taken = recipe.listTaken();
    const goods = recipe.listGoods();
    this.recipe = undefined;
    this.climbs = unit.findComponent('Climbable') !== undefined;
    if (!this.climbs) {
      this.appearTime.time = host.now();
      this.seed = this.appearTime.time;
      this.think();
    }
    unit.save();
    this.onExchange(taken);
    const carried = taken.flatMap(takeOff);
    const wait = TAKING.perUnit * taken.length + TAKING.end;
    leaveBehind(unit, [...goods, ...carried], { radius: RADIUS_BIG, delay: wait });
    this.onRecipeChanged();
    game.customers.updateMarks();
    game.counter.setTimeout(() => {
      if (this.climbs) this.climb(GIVING.perUnit * goods.length + GIVING.end);
      gameEvent(EXCHANGE, { affected: unit });
      done();
    }, wait);
  }

  private climb(delay: number): void {
    this.unit.findComponent('Climbable')?.gotoNextStage(() => {}, delay);
  }
}

/** The unit leaves the board; what it carried stays with the player. */
function takeOff(unit: Unit): readonly PrizeUnit[] {
  const carried = handOver(unit);
  unit.setCustomerMark(false);
  unit.remove(true);
  return carried;
}
