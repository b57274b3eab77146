/*
 * Lets a unit ask for food, take it and pay a reward for it. encourage is told whether there is
 * food and sets wantsFood, which governs the icon, the units accepted by dragging and the button
 * in the panel. Dragging and the button both go through the Collectible component of the food.
 * feed ends the wish, starts the cooldown and pays out.
 */
import { frame, url } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { countEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { FEED_HERO } from '../game/events.ts';
import type { Component } from './Component.ts';
import { FOOD_STAGE, isFood, listFood } from './food.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

const FOOD_FLY_TIME = 650;
const FEED_COOLDOWN = parseInterval('10 seconds');

/** A hero of an expedition: he asks for fruit, and pays wands for it. */
export class Feedable implements Component {
  readonly kind = 'Feedable';
  wantsFood = false;
  /** The food is still on its way. */
  eating = false;
  /** When he was last fed. */
  readonly fed = new PastMoment();
  private isPanelOpen = false;
  private timeout: LongTimeout | undefined;

  constructor(private readonly unit: Unit) {
    unit.onInfoOpened = () => {
      this.isPanelOpen = true;
    };
    // showHunger does nothing while the panel is open, so a wish that came up meanwhile gets its
    // icon here, unless the panel closed with an action.
    unit.onInfoClosed = (hasAction) => {
      this.isPanelOpen = false;
      if (!hasAction && this.wantsFood) this.showHunger();
    };
  }

  destructor(): void {
    this.timeout?.remove();
  }

  /**
   * A tap counts only while he is hungry; without a tap the stage alone decides.
   */
  canCollect(stage: number, isTap = false): boolean {
    return stage === FOOD_STAGE && (!isTap || this.wantsFood);
  }

  canAcceptDraggable(unit: Unit): boolean {
    return this.wantsFood && isFood(unit);
  }

  acceptDraggable(food: Unit): void {
    food.findComponent('Collectible')?.collect(this.unit);
  }

  feed(): void {
    const { unit } = this;
    const game = gameOf(unit);
    const { resource, amount } = unit.getData().prize!;
    this.eating = true;
    this.wantsFood = false;
    this.fed.time = host.now();
    unit.setPrizes();
    game.addReward(resource, amount, unit, { beginScale: 0.8, delay: FOOD_FLY_TIME });
    // countEvent runs at once, but the function it returns waits until the food has landed,
    // together with the sound and the end of eating.
    const show = countEvent(FEED_HERO, { affected: unit });
    game.counter.setTimeout(() => {
      this.eating = false;
      show();
      mirvane.audio.playSound(url('merge', 'feeding_effect'));
      game.processFeedable();
    }, FOOD_FLY_TIME);
  }

  /** There is food for him, or there is none. */
  encourage(want: boolean): void {
    this.timeout?.remove();
    const rest = this.fed.getLeft(FEED_COOLDOWN);
    // Fed 4 seconds ago, he has 6 of the 10 seconds left, so encourage runs again after those 6. A
    // call with false in between removes that timer, and no outdated wish comes up.
    if (want && rest > 0) {
      this.timeout = new LongTimeout(() => this.encourage(true), rest);
      return;
    }
    this.wantsFood = want;
    if (want) this.showHunger();
    else this.unit.setPrizes();
  }

  private showHunger(): void {
    if (!this.unit.prizes && !this.isPanelOpen)
      this.unit.setPrizes({ sprite: frame('buttons', 'feed_icon_png') });
  }

  getInfo(): UnitInfo | undefined {
    const { unit } = this;
    const food = this.wantsFood ? listFood(unit.game)[0]?.findComponent('Collectible') : undefined;
    return food && { title: unit, buttons: { feed: () => food.collect(unit) } };
  }
}
