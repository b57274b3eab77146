import { late } from '../../../boot/resources/lateScripts.ts';
import { throttle } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';
import { isRecord } from '../storage/RecordFields.ts';
import { ACTIVE_ON_EXPEDITIONS, type DayRecord } from './dayRecord.ts';

const scripts = late(() => import('./dayReporters.ts'));

/** Collects what happens in one day of play, over restarts, and reports it when the day is over. */
export class PlaySession {
  /** The player does something. Each minute with activity counts once. */
  readonly notifyActive = throttle(parseInterval('1 minute'), () => this.countMinute());
  private day: Record<string, unknown> = {};
  /** Days that are over, until they are reported. They stand in the record of the running one. */
  private ended: readonly DayRecord[] = [];

  load(): this {
    const stored = DataLoader.load(DataLoaderTypes.PLAY_SESSION);
    const { ended, ...day } = isRecord(stored) ? stored : {};
    this.day = day;
    this.ended = Array.isArray(ended) ? ended.filter(isRecord) : [];
    this.report();
    return this;
  }

  private save(): void {
    const { day, ended } = this;
    DataLoader.save(DataLoaderTypes.PLAY_SESSION, ended.length > 0 ? { ...day, ended } : day);
  }

  get(key: string): unknown {
    return this.day[key];
  }

  set(key: string, value: unknown): void {
    this.day[key] = value;
    this.save();
  }

  inc(key: string, amount = 1, subKey?: string): void {
    const value = this.day[key];
    if (subKey === undefined) this.set(key, (Number(value) || 0) + amount);
    else {
      const counts = isRecord(value) ? value : {};
      this.set(key, { ...counts, [subKey]: (Number(counts[subKey]) || 0) + amount });
    }
  }

  private countMinute(): void {
    this.inc('active_time');
    const expedition = mirvane.travelBook.getCurrentExpedition();
    if (expedition) this.inc(ACTIVE_ON_EXPEDITIONS, 1, expedition.episode);
  }

  endSession(): void {
    this.ended = [...this.ended, this.day];
    this.day = {};
    this.save();
    this.report();
  }

  /** A new day mostly begins with the start of the game, which fetches nothing beside the first board. */
  private report(): void {
    if (this.ended.length === 0) return;
    scripts.whenThere(({ reportSession }) => {
      const { ended } = this;
      this.ended = [];
      this.save();
      for (const day of ended) reportSession(day);
    });
  }
}
