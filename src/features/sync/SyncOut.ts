import { host } from '../../engine/host.ts';
import { accumulate } from '../../engine/util/callbacks.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { RestOptions } from '../../framework/core/RestClient.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { CustomSyncers } from './CustomSyncers.ts';
import type { Synchronizer } from './Synchronizer.ts';

const FAST_ACCUMULATE_TIMEOUT = 2000;
const MEDIUM_ACCUMULATE_TIMEOUT = 10_000;
const SLOW_ACCUMULATE_TIMEOUT = 60_000;
const RETRY_TIMEOUT = 60_000;
/** New players' progress is sent soon after each change. */
const NEW_FOR = 3 * ONE_DAY;
/** The server's word that another device has taken over. */
const SESSION_EXPIRED = 99;

const isKnown = (key: string) => Object.hasOwn(CustomSyncers.extractors, key);

/** Sends what has changed, many changes together. What was not sent yet outlives the page. */
export class SyncOut {
  private tasks: Set<string>;
  /** On their way. */
  private currentTasks = new Set<string>();
  /** Uploads that have no answer yet. */
  private unanswered = 0;
  /** What went when the page was last left. */
  private last: ReadonlySet<string> | undefined;
  private sendNextUpdate = accumulate(FAST_ACCUMULATE_TIMEOUT, () => this.send());

  constructor(private readonly synchronizer: Synchronizer) {
    const stored = DataLoader.load(DataLoaderTypes.SYNC);
    // Some features say only later how they are sent.
    this.tasks = new Set(
      Array.isArray(stored) ? stored.filter((key): key is string => typeof key === 'string') : [],
    );
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.SYNC, [...this.currentTasks, ...this.tasks]);
  }

  addUpdateTask(key: string): void {
    if (!isKnown(key) || this.tasks.has(key) || mirvane.userDelete.isPlanned()) return;
    this.tasks.add(key);
    this.save();
    if (mirvane.allInitialized) this.run();
  }

  sendAllData(): void {
    if (!mirvane.userDelete.isPlanned())
      for (const key of Object.keys(CustomSyncers.extractors)) this.tasks.add(key);
    this.save();
    this.run();
  }

  /** What the server would get if everything had changed; nothing when a feature fails. */
  getAllData(): Record<string, unknown> | undefined {
    try {
      return Object.fromEntries(Object.entries(CustomSyncers.extractors).map(([key, get]) => [key, get()]));
    } catch (error) {
      throwAsync(`SyncOut.getAllData error: ${error}`);
      return undefined;
    }
  }

  reset(): void {
    this.tasks = new Set();
    this.currentTasks = new Set();
    this.save();
  }

  run(): void {
    if (this.synchronizer.synced) this.sendNextUpdate();
  }

  /** What is sent has been written, so the server is never ahead of the device. */
  private send(): void {
    this.sendNextUpdate = accumulate(this.getAccumulateTimeout(), () => this.send());
    DataLoader.onSaved(() => {
      if (this.unanswered === 0 && this.synchronizer.synced && this.mayGo()) this.sendNow();
    });
  }

  private mayGo(): boolean {
    return !mirvane.userDelete.isDeleted() && DataLoader.checkClientSession();
  }

  /**
   * The page is left, and may never come back. Whatever the server has not confirmed goes at once, what is already on
   * its way as well: that may end with the page.
   */
  sendLast(): void {
    const isGone = this.last === this.currentTasks && this.tasks.size === 0;
    if (isGone || !this.mayGo()) return;
    this.putBack();
    this.sendNow({ outlivesPage: true });
    this.last = this.currentTasks;
  }

  private sendNow(options?: RestOptions): void {
    const { synchronizer } = this;
    const keys = [...this.tasks].filter(isKnown);
    if (keys.length === 0) return;
    const batch = new Set(keys);
    this.currentTasks = batch;
    this.tasks = new Set([...this.tasks].filter((key) => !batch.has(key)));
    // Of two that are on their way the older one may arrive last. Then nobody knows what the server has.
    const isAlone = this.unanswered === 0;
    this.unanswered++;
    const { session } = synchronizer;
    // Whatever happened to the session meanwhile has decided about the batch as well.
    const finish = (handle: () => void) => {
      this.unanswered--;
      if (batch === this.currentTasks) handle();
      else this.run();
    };
    mirvane.restClient.post(
      synchronizer.getPath('sync'),
      { ...extract(keys), version: mirvane.config.version },
      (answer) =>
        finish(() => {
          const isExpired = isRecord(answer) && answer.error === SESSION_EXPIRED;
          if (isExpired && synchronizer.synced && session === synchronizer.session) synchronizer.renew();
          else if (isExpired || !isAlone) this.sendAgain();
          else this.onSuccess();
        }),
      () => finish(() => this.onFailure()),
      options,
    );
  }

  private sendAgain(): void {
    this.putBack();
    this.run();
  }

  private onSuccess(): void {
    this.currentTasks = new Set();
    this.save();
    this.run();
  }

  private onFailure(): void {
    this.putBack();
    mirvane.timeouts.setTimeout(() => this.run(), RETRY_TIMEOUT);
  }

  private putBack(): void {
    this.tasks = new Set([...this.currentTasks, ...this.tasks]);
    this.currentTasks = new Set();
  }

  private getAccumulateTimeout(): number {
    const { config, paymentsHistory, platform, user } = mirvane;
    const isNew = user.registered + NEW_FOR > host.now();
    if (config.debugMode || isNew || paymentsHistory.isPayer()) return FAST_ACCUMULATE_TIMEOUT;
    const isSlow = this.synchronizer.zeroSession || platform.traits.isForPassersBy;
    return isSlow ? SLOW_ACCUMULATE_TIMEOUT : MEDIUM_ACCUMULATE_TIMEOUT;
  }
}

/** A feature that fails leaves the others alone. */
function extract(keys: readonly string[]): Record<string, unknown> {
  const records: Record<string, unknown> = {};
  for (const key of keys)
    try {
      records[key] = CustomSyncers.extractors[key]!();
    } catch (error) {
      throwAsync(error);
    }
  return records;
}
