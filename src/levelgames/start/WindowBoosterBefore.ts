import { EVENTS } from '../../boot/base/events.ts';
import { EventEmitter, type Subscription } from '../../engine/EventEmitter.ts';
import { humanReadableNumber } from '../../engine/util/numbers.ts';
import { AdBubble } from '../../features/monetisation/ads/AdBubble.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import type { BaseBoosterBefore } from '../boosters/before/BaseBoosterBefore.ts';
import { Lantern } from '../lantern/Lantern.ts';

/**
 * Whether it is taken along: it can be chosen, or is. It may be locked, as the next one to come ("upcoming") or for
 * longer, to be had for an advert, or a gift of the lantern.
 */
export type ChoiceState = 'active' | 'selected' | 'disabled' | 'upcoming' | 'ad' | 'lantern';

/** A booster that the player may take along to a level. Choosing takes nothing from him: the level does, as it begins. */
export class WindowBoosterBefore extends EventEmitter<{
  update: [];
  changeAmount: [];
  showForce: [next: () => void];
}> {
  state: ChoiceState = 'active';
  readonly adBubble: AdBubble;
  private subscription: Subscription | undefined;

  constructor(
    readonly booster: BaseBoosterBefore,
    private readonly level: Level,
  ) {
    super();
    this.adBubble = new AdBubble({
      ...{ event: EVENTS.ADS.BEFORE, limit: 'BOOSTERS_BEFORE' },
      onSuccess: () => this.giveAdsReward(),
    });
  }

  start(): this {
    this.adBubble.on('adsUpdate', () => this.resetState());
    this.subscription = this.booster.on('changeAmount', () => {
      this.resetState();
      this.trigger('changeAmount');
    });
    this.adBubble.start();
    this.resetState();
    return this;
  }

  onExit(): void {
    this.subscription?.clear();
    this.adBubble.onExit();
  }

  // ---- its state

  private resetState(): void {
    this.setState(this.findState());
  }

  private findState(): ChoiceState {
    const { booster, level } = this;
    if (!booster.isAvailable()) return booster.isUpcoming() ? 'upcoming' : 'disabled';
    if (Lantern.GetBoosterBonus(level, booster)) return 'lantern';
    if (booster.canExecute()) return this.state === 'selected' ? 'selected' : 'active';
    return this.adBubble.isAdAvailable() ? 'ad' : 'active';
  }

  private setState(state: ChoiceState): void {
    this.state = state;
    this.adBubble.setActive(state === 'ad');
    this.trigger('update');
  }

  isLocked(): boolean {
    return this.state === 'disabled' || this.state === 'upcoming';
  }

  isTaken(): boolean {
    return this.state === 'selected' || this.state === 'lantern';
  }

  /** From which level on the player has it, as he reads it. */
  getLevelAvailable(): number {
    return humanReadableNumber({ floatLevel: this.booster.settings.available.level });
  }

  // ---- the player's choice

  onClick(): void {
    mirvane.forces.closeRunningForce();
    if (this.state === 'ad') this.adBubble.onClick();
    else if (this.state === 'selected') this.setState('active');
    else if (this.state === 'active' && (this.booster.canExecute() || this.booster.buy()))
      this.setState('selected');
  }

  private giveAdsReward(): void {
    mirvane.boosters!.add(this.booster.id);
    this.setState('selected');
  }

  /** Whoever sees it for the first time gets one. */
  showTutorialStep(next: () => void): void {
    const { booster, state } = this;
    if (!booster.isForceAvailable() || state !== 'active') {
      next();
      return;
    }
    if (!booster.canExecute()) mirvane.boosters!.add(booster.id);
    this.trigger('showForce', next);
  }
}
