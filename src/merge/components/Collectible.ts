import { url } from '../../boot/resources/links.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { countEvent, HARVEST } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetPositionKey } from '../../map2d/unitKeys.ts';
import type { UnitView } from '../../map2d/view/UnitView.ts';
import { mirvane } from '../../mirvane.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** Equal fruit beside one that is picked follows it. */
const NEIGHBOUR_DELAY = 100;
const NEIGHBOURS = [
  { x: 1, y: 0 },
  { x: -1, y: 0 },
  { x: 0, y: 1 },
  { x: 0, y: -1 },
];
/** From this stage on the player is asked before valuables are collected. */
const PRECIOUS_STAGE = 2;
/** Goes to heroes, not into the stock. */
const HERO_FOOD = ['drfruit', 'seafruit'];
const FOOD = ['fruit', 'fmresource', ...HERO_FOOD];

/** A tap takes the unit off the board: valuables into the purse, fruit into the stock or to a hungry hero. */
export class Collectible implements Component {
  readonly kind = 'Collectible';
  private collected = false;

  constructor(private readonly unit: Unit) {}

  /** Takes the picture off the board; the stock shows its new amount when that is done. */
  onCollection(done: () => void): void {
    this.unit.onRemove();
    done();
  }

  /** Takes the picture to the hero who eats it. */
  onFeed(_hero: UnitView | undefined): void {
    this.unit.onRemove();
  }

  needCollectConfirmation(): boolean {
    const { unit } = this;
    if (unit.isLast()) return false;
    return unit.code === 'energy' || (unit.getType() === 'valuables' && unit.stage >= PRECIOUS_STAGE);
  }

  getInfo(): UnitInfo | undefined {
    if (!this.needCollectConfirmation()) return undefined;
    return { title: 'Collect', buttons: { valuable: { action: () => this.collect(), unit: this.unit } } };
  }

  /** There has to be a hungry one. */
  isHeroFood(): boolean {
    return HERO_FOOD.includes(this.unit.getType() ?? '');
  }

  handleClick(): boolean {
    const hero = this.isHeroFood() ? this.findHungryHero() : undefined;
    if (this.isHeroFood() ? !hero : this.needCollectConfirmation()) return false;
    this.collect(hero);
    return true;
  }

  private findHungryHero(): Unit | undefined {
    const { stage, x = 0, y = 0 } = this.unit;
    const distance = (hero: Unit) => Math.hypot(hero.x! - x, hero.y! - y);
    return mirvane.unitsLibrary
      .listAvailableHeroes()
      .filter((hero) => hero.findComponent('Feedable')?.canCollect(stage, true))
      .reduce<Unit | undefined>(
        (best, hero) => (best && distance(best) <= distance(hero) ? best : hero),
        undefined,
      );
  }

  /** What merges no further is picked as soon as it is touched. */
  handleTouchBegin(): boolean {
    if (!this.unit.getData().unmergeable || this.isHeroFood()) return false;
    this.collect();
    return true;
  }

  collect(hero?: Unit): void {
    if (this.collected) return;
    this.collected = true;
    const { unit } = this;
    const { advice, counter } = gameOf(unit);
    const cell = { x: unit.x!, y: unit.y! };
    unit.game.map.collected.set(GetPositionKey(cell), host.now());
    if (unit.getType() === 'fruit') counter.setTimeout(() => this.collectNeighbours(cell), NEIGHBOUR_DELAY);
    unit.findComponent('Pulsing')?.beforeCollect();
    unit.findComponent('Bubble')?.beforeCollect();
    if (!this.needCollectConfirmation()) mirvane.audio.playSound(url('main', 'click_effect'));
    advice.boo();
    this.give(hero);
    unit.remove(true);
    counter.setTimeout(countEvent(HARVEST, { affected: unit }), 0);
  }

  private collectNeighbours({ x, y }: Point): void {
    const { unit } = this;
    for (const way of NEIGHBOURS) {
      const other = unit.game.map.getUnit(x + way.x, y + way.y);
      if (other?.equals(unit) && !other.points) other.findComponent('Collectible')?.collect();
    }
  }

  private give(hero: Unit | undefined): void {
    const { unit } = this;
    const { code } = unit;
    const { harvested } = gameOf(unit);
    const amount = unit.getData().value ?? 0;
    const feedable = hero?.findComponent('Feedable');
    if (!FOOD.includes(unit.getType() ?? '')) {
      unit.game.addReward(code, amount, unit, { withoutDelta: code === 'wands' });
      if (code === 'wands') unit.onDestruction();
      else unit.onRemove();
    } else if (feedable) {
      feedable.feed();
      this.onFeed(hero!.onGetView());
    } else {
      harvested.add(code, amount, true);
      this.onCollection(() => harvested.onChange());
    }
  }
}
