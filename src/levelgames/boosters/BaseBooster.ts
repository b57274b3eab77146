import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import type { ForceConfig } from '../../features/hud/forces/forcesTable.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';

export interface BoosterSettings {
  /** Gold for one. */
  price: number;
  /** Points it out to the player, once. */
  force?: ForceConfig;
  available: Availability;
  /** A picture; those that are aimed have more. */
  icon: string;
  /** Heard when it is used from its button. */
  executeEffect?: string;
  /** Nobody is pushed to use it. */
  disableForceOnInactive?: true;
}

export type BoosterClass = new (id: number, settings: BoosterSettings) => BaseBooster;

/** A kind of booster, for as long as the program runs. It pays for itself and changes the level that is played. */
export abstract class BaseBooster<Own = never> extends EventEmitter<{ changeAmount: [] } | Own> {
  /** What gold spent on it is reported as. */
  protected readonly spentEvent: string = EVENTS.SPENT.BOOSTER;
  /** The level that began last. */
  protected game!: LevelGame;

  constructor(
    readonly id: number,
    readonly settings: BoosterSettings,
  ) {
    super();
  }

  onGameStarted(game: LevelGame): void {
    this.game = game;
  }

  isAvailable(): boolean {
    return mirvane.user.checkAvailable(this.settings.available);
  }

  isForceAvailable(): boolean {
    const { force } = this.settings;
    return force !== undefined && !mirvane.forces.isShown(force.id);
  }

  getPrice(): number {
    return this.settings.price;
  }

  getAmount(): number {
    return mirvane.boosters!.getAmount(this.id);
  }

  setAmount(amount: number): void {
    mirvane.boosters!.setAmount(this.id, amount);
  }

  /** Answers whether the player could pay; else the shop opens. */
  buy(): boolean {
    if (!mirvane.user.spendHard(this.spentEvent, this.getPrice())) return false;
    mirvane.boosters!.add(this.id);
    return true;
  }

  canExecute(): boolean {
    return mirvane.boosters!.has(this.id);
  }

  /** Takes one of the player's. */
  protected use(): void {
    if (!mirvane.boosters!.has(this.id)) return;
    mirvane.boosters!.take(this.id);
    if (!this.isGift()) this.game.stake.addBoosters(this.id, 1);
    this.logUseEvents();
    this.onUsed();
  }

  /** It was never the player's own. */
  protected isGift(): boolean {
    return false;
  }

  protected logUseEvents(): void {
    logEvent(EVENTS.HINT_USED, { value: this.getPrice() });
    logEvent(`${EVENTS.BOOSTERS_EXECUTE}_${this.id}`);
  }

  protected onUsed(): void {
    mirvane.dailyTasks.addProgress('USE_BOOSTER');
  }
}
