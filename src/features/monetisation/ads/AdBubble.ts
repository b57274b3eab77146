import { runCleaners } from '../../../engine/cleaners.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { mirvane } from '../../../mirvane.ts';
import type { AdvertAim } from './advertAims.ts';

export interface AdBubbleOptions {
  /** The name under which the advert is reported. */
  event: string;
  onSuccess(): void;
  canClick?(): boolean;
  /** Without one the offer always stands. */
  limit?: AdvertAim;
  skin?: string;
}

/** The offer to have something for an advert. Whoever makes it ends it: it may have several views, one after another. */
export class AdBubble extends EventEmitter<{ update: [isActive: boolean]; adsUpdate: []; pop: [] }> {
  private active = false;

  constructor(private readonly options: AdBubbleOptions) {
    super();
  }

  start(): this {
    if (this.options.limit) mirvane.adsLimits.on('update', () => this.onAdsUpdate(), this);
    this.onAdsUpdate();
    return this;
  }

  private onAdsUpdate(): void {
    this.setActive(this.isAdAvailable());
    this.trigger('adsUpdate');
  }

  isAdAvailable(): boolean {
    const { limit } = this.options;
    return !limit || mirvane.adsLimits.state(limit) === 'ready';
  }

  isActive(): boolean {
    return this.active;
  }

  setActive(active: boolean): void {
    if (active === this.active) return;
    this.active = active;
    this.trigger('update', active);
  }

  getSkin(): string {
    return this.options.skin ?? 'regular';
  }

  onClick(): void {
    const { canClick, event, limit, onSuccess } = this.options;
    if (!this.active || canClick?.() === false) return;
    mirvane.rewardedAdsManager.loadAndPlay(event, () => {
      if (limit) mirvane.adsLimits.watch(limit);
      this.trigger('pop');
      onSuccess();
    });
  }

  onExit(): void {
    runCleaners(this);
    this.purge();
  }
}
