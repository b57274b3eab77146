import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { humanReadableNumber } from '../../../engine/util/numbers.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { Interval } from '../../../framework/ui/time/Interval.ts';
import { PastMoment } from '../../../framework/ui/time/PastMoment.ts';
import { mirvane } from '../../../mirvane.ts';
import { type AdvertAim, advertAims } from './advertAims.ts';
import { createLimits, DISABLED, type Limit, type LimitTable } from './limits.ts';

const CHECK_INTERVAL = parseInterval('1 minute');

/** What the player can do for an advert: nothing ever, nothing yet, nothing for now, nothing without one, or watch. */
export type AdvertState = 'disabled' | 'unavailable' | 'limited' | 'noads' | 'ready';

/** The adverts of the period that runs. It began with the first of them. */
interface Counter {
  watchCount: number;
  lastRefresh: number;
}

/** Says for what adverts pay now, and counts them. Its event "update" tells that this may have changed. */
export class AdsLimits extends EventEmitter<{ update: [] }> {
  private limits: LimitTable = {};
  private counters = new Map<AdvertAim, Counter>();
  /** A period has ended since the last event. */
  private dirty = false;

  start(): this {
    this.load();
    this.initialize();
    mirvane.rewardedAdsManager.on('changeLoaderState:rewarded', () => this.notifyUpdated());
    new Interval(() => this.update(), CHECK_INTERVAL, { permanent: true });
    return this;
  }

  /** The limits depend on the channel, whose switches may change. */
  initialize(): void {
    this.limits = createLimits();
    this.dirty = true;
    this.update();
  }

  // ---- the record

  private load(): void {
    const stored = DataLoader.load(DataLoaderTypes.ADS_LIMITS_DATA);
    const data = isRecord(stored) ? stored : {};
    for (const [aim, id] of Object.entries(advertAims)) {
      const counter = data[id];
      const fields = new RecordFields(isRecord(counter) ? counter : {});
      const watchCount = fields.number('watchCount');
      const lastRefresh = fields.number('lastRefresh');
      if (watchCount && lastRefresh) this.counters.set(aim as AdvertAim, { watchCount, lastRefresh });
    }
  }

  private save(): void {
    const entries = [...this.counters].map(([aim, counter]) => [advertAims[aim], counter]);
    DataLoader.save(DataLoaderTypes.ADS_LIMITS_DATA, Object.fromEntries(entries));
  }

  // ---- asking

  state(aim: AdvertAim): AdvertState {
    this.endPeriod(aim);
    const { disabled, available } = this.getLimit(aim);
    if (disabled) return 'disabled';
    if (!mirvane.user.checkAvailable(available)) return 'unavailable';
    if (this.getLimitLeftCount(aim) === 0) return 'limited';
    return mirvane.rewardedAdsManager.isAvailable('rewarded') ? 'ready' : 'noads';
  }

  private getLimit(aim: AdvertAim): Limit {
    const limit = this.limits[aim] ?? DISABLED;
    if (!('nonpayer' in limit)) return limit;
    return mirvane.paymentsHistory.getStatus() === 'nonpayer' ? limit.nonpayer : limit.undecided;
  }

  /** Milliseconds until the running period ends. */
  getLimitLeftTime(aim: AdvertAim): number {
    const { lastRefresh = 0 } = this.counters.get(aim) ?? {};
    return new PastMoment(lastRefresh).getLeft(this.getLimit(aim).timeout ?? 0);
  }

  getWatchCount(aim: AdvertAim): number {
    return this.counters.get(aim)?.watchCount ?? 0;
  }

  getLimitLeftCount(aim: AdvertAim): number {
    const { limit = 0 } = this.getLimit(aim);
    return limit === 'unlimited' ? 1 : Math.max(0, limit - this.getWatchCount(aim));
  }

  /** From which level on, as the player reads it. */
  getLimitLevel(aim: AdvertAim): number {
    return humanReadableNumber({ floatLevel: this.getLimit(aim).available?.level });
  }

  // ---- counting

  watch(aim: AdvertAim): void {
    const { watchCount, lastRefresh } = this.counters.get(aim) ?? { watchCount: 0, lastRefresh: host.now() };
    this.counters.set(aim, { watchCount: watchCount + 1, lastRefresh });
    this.save();
    this.notifyUpdated();
  }

  private endPeriod(aim: AdvertAim): void {
    const counter = this.counters.get(aim);
    const { timeout } = this.getLimit(aim);
    if (!counter || timeout === undefined) return;
    const now = host.now();
    if (counter.lastRefresh > now) {
      // The clock was set back.
      counter.lastRefresh = now;
      this.save();
    }
    if (counter.lastRefresh + timeout > now) return;
    this.counters.delete(aim);
    this.save();
    this.dirty = true;
  }

  private update(): void {
    for (const aim of this.counters.keys()) this.endPeriod(aim);
    if (this.dirty) this.notifyUpdated();
  }

  private notifyUpdated(): void {
    this.dirty = false;
    this.trigger('update');
  }
}
