import { host } from '../../engine/host.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';

/** Whom the player has asked, until he may ask him again. */
export class AskedFriends {
  private times = new Map<string, number>();

  constructor(
    private readonly storageKey: string,
    /** Milliseconds. */
    private readonly pause: number,
  ) {}

  load(): this {
    const stored = DataLoader.load(this.storageKey);
    this.times = new Map(
      Object.entries(isRecord(stored) ? stored : {}).map(([id, time]) => [id, Number(time) || 0]),
    );
    this.forget();
    return this;
  }

  private save(): void {
    DataLoader.save(this.storageKey, Object.fromEntries(this.times));
  }

  /** Milliseconds; nothing for whoever may be asked. A time in the future comes from a clock that was set back. */
  getTimeLeft(id: string): number {
    const passed = host.now() - (this.times.get(id) ?? 0);
    return passed < 0 ? 0 : Math.max(0, this.pause - passed);
  }

  mark(ids: readonly string[]): void {
    for (const id of ids) this.times.set(id, host.now());
    this.save();
  }

  private forget(): void {
    const before = this.times.size;
    for (const id of [...this.times.keys()]) if (this.getTimeLeft(id) === 0) this.times.delete(id);
    if (this.times.size < before) this.save();
  }
}
