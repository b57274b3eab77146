import { parseInterval } from '../../engine/util/intervals.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { AskedFriends } from './AskedFriends.ts';

/** Remembers who was asked for anything within a day: others come first. */
export class FriendSorter {
  private readonly asked = new AskedFriends(
    DataLoaderTypes.SORTER,
    parseInterval(mirvane.config.debugMode ? '1 minute' : '1 day'),
  );

  load(): this {
    this.asked.load();
    return this;
  }

  canUse(id: string): boolean {
    return this.asked.getTimeLeft(id) === 0;
  }

  /** The friends have just been asked. */
  markUsed(ids: readonly string[]): void {
    this.asked.mark(ids);
  }

  /** Friends who can be invited and were not asked lately. */
  listInactiveFriends(): string[] {
    return (mirvane.invitalbleFriends?.listIds() ?? []).filter((id) => this.canUse(id));
  }
}
