import { isLocalhost } from '../../../boot/address.ts';
import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { browserStore, gameStore } from '../../../boot/native/KeyValueStore.ts';
import { PlatformManager } from '../../../boot/platform/PlatformManager.ts';
import { host, type TimerId } from '../../../engine/host.ts';
import { castType, hashCode32 } from '../../../engine/util/numbers.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import { Versions } from '../Versions.ts';
import { DAMAGED, FLUSH, isForeignKey } from './channelKeys.ts';
import { completeKeys, DataLoaderTypes } from './DataLoaderTypes.ts';
import { FlushJournal } from './FlushJournal.ts';
import { isRecord, RecordFields } from './RecordFields.ts';
import { eraseText, readText, writeText } from './texts.ts';

const { CLEARANCE } = EVENTS.DEBUG;

/** How long a change may wait until it is written. */
const FLUSH_DELAY = 1000;
const VALUE_LENGTH_LIMIT = 10_000_000;
/** How many keys a list holds before its oldest record makes room for a new one. */
const FIFO_LIMIT = 10;
/** Versions up to this one kept no checksum. */
const LAST_WITHOUT_CHECKSUM = '1.237.0';
/** Packed records carry their text with the code of every character moved on by this much. */
const CODE_SHIFT = 1;
/** What a damaged record that is kept aside leaves free for the others, in characters. */
const FREE_ROOM = 500_000;
/** Records that a cleaning leaves alone. */
const KEPT_RECORDS = ['_editor_episode_', '_constant'];

export interface SaveOptions {
  /** Store the value's plain text instead of its JSON. */
  raw?: boolean;
  /** The key of a list that this record joins; when the list is full, its oldest record goes. */
  fifoKey?: string;
  limit?: number;
}

export interface LoadOptions {
  raw?: boolean;
  /** Ask the storage again. */
  forceLoad?: boolean;
}

interface Saving {
  value: unknown;
  options: SaveOptions;
}

interface Removal {
  removed: true;
  fifoKey?: string;
}

function textOf(value: unknown, raw?: boolean): string {
  return raw ? String(value) : JSON.stringify(value);
}

function unpack(value: unknown): unknown {
  const codes = typeof value === 'object' && value !== null && 'dataCodes' in value && value.dataCodes;
  if (typeof codes !== 'string') return value ?? undefined;
  const characters = codes.split('').map((code) => String.fromCharCode(code.charCodeAt(0) - CODE_SHIFT));
  return JSON.parse(characters.join(''));
}

/**
 * The only way to the player's records. All of them are held in memory, and changes are written together. When the
 * storage refuses a change, was cleared from outside or belongs to a copy of the game that started later, writing
 * stops for the rest of the run and the game goes on in memory.
 */
export class RecordStore {
  readonly types = DataLoaderTypes;
  /** False when the storage did not work from the start. */
  enabled = true;
  /** Writing has stopped. */
  corrupted = false;
  /** Whether the records are as the last run left them; unset when there was nothing to compare. */
  checksumMatch: boolean | undefined;
  /** Another copy of the game has taken over the records. */
  expired = false;
  /** The player has been told that nothing is kept. */
  alerted = false;
  /** Nothing is kept any more. */
  onDisabled: () => void = () => {};
  /** Called when another copy has taken over, and again until the player has left this one. */
  onExpired: () => void = () => {};
  /** The page is hidden or closed, or its records are about to go for good, and all is written. */
  onLeft: () => void = () => {};

  /** The texts by key as they are in the storage. */
  private data = new Map<string, string>();
  /** All of the storage has been read, so what is not in `data` is not there. */
  private isComplete = false;
  /** What the storage still holds of records that have changed in `data`. */
  private replaced = new Map<string, string | undefined>();
  /** All texts of `data` but its own record and those kept aside, joined by exclusive or. */
  private checksum = 0;
  private asidePrefix = '';
  private journal = new FlushJournal('');
  private queue = new Map<string, Saving | Removal>();
  private flushTimer: TimerId | undefined;
  private afterFlush: (() => void)[] = [];
  /** Says which copy of the game owns the page's storage. */
  private clientSession: string | undefined;
  private damaged = new Set<string>();
  private held = new Set<string>();

  init(): void {
    const prefix = this.getLocalStoragePrefix();
    this.asidePrefix = prefix + DAMAGED;
    this.journal = new FlushJournal(prefix + FLUSH);
    this.journal.complete();
    completeKeys(prefix);
    try {
      this.data = new Map(this.listOwnRecords());
      this.isComplete = true;
    } catch (error) {
      console.warn('DataLoader.getData cant read all data', error);
    }
    const stored = this.loadChecksum();
    this.checksum = 0;
    for (const [key, text] of this.data) this.addChecksum(key, text);
    this.compareChecksum(stored);
    this.resetClientSession();
    this.flushWhenLeft();
  }

  /** The record is written within a second. An absent value removes it. */
  save(key: string, value: unknown, options: SaveOptions = {}): void {
    if (value === undefined) this.remove(key, options.fifoKey);
    else this.enqueue(key, { value, options });
  }

  remove(key: string, fifoKey?: string): void {
    this.enqueue(key, { removed: true, fifoKey });
  }

  /** What is not written yet is the very object that was saved. */
  load(key: string, options: LoadOptions = {}): unknown {
    const queued = this.queue.get(key);
    if (queued) {
      if ('removed' in queued) return undefined;
      const { raw } = queued.options;
      return raw || options.raw ? textOf(queued.value, raw) : (queued.value ?? undefined);
    }
    const text = this.read(key, options.forceLoad);
    if (text === undefined || options.raw) return text;
    try {
      return unpack(JSON.parse(text));
    } catch {
      this.keepAside(key);
      return undefined;
    }
  }

  /** The record by its fields; none when there is no record, or nothing to read in it. */
  loadFields(key: string): RecordFields | undefined {
    const record = this.load(key);
    if (isRecord(record)) return new RecordFields(record, () => this.keepAside(key));
    // One that is about to be removed is none.
    if (record !== undefined) this.keepAside(key);
    return undefined;
  }

  /** Nothing when the storage let the game read only record by record. */
  listKeys(prefix: string): string[] | undefined {
    if (!this.isComplete) return undefined;
    const keys = new Set([...this.data.keys(), ...this.queue.keys()]);
    return [...keys].filter((key) => key.startsWith(prefix));
  }

  /** A record that waits for its removal still counts. */
  hasKey(key: string): boolean {
    return this.queue.has(key) || this.read(key) !== undefined;
  }

  /** Whether the player has played before, even when the player's own record is damaged. */
  haveSavedData(): boolean {
    return this.hasKey(DataLoaderTypes.ID);
  }

  /** For records that cannot be used as they are: their text may still hold the player's progress. */
  keepAside(key: string): void {
    const text = this.read(key);
    if (text === undefined || this.damaged.has(key)) return;
    this.damaged.add(key);
    throwAsync(`Damaged record ${key}`);
    this.save(this.asidePrefix + key.slice(this.getLocalStoragePrefix().length), text, { raw: true });
  }

  /** Whoever looks after the record has failed: until it is let go, it stays as it is, whatever is saved. */
  hold(key: string): void {
    this.held.add(key);
  }

  letGo(key: string): void {
    this.held.delete(key);
  }

  /** Calls back when everything saved so far has been written. */
  onSaved(callback: () => void): void {
    if (this.flushTimer === undefined) callback();
    else this.afterFlush.push(callback);
  }

  /** Writes all changes now. */
  processSaveQueue(): void {
    const { queue } = this;
    this.queue = new Map();
    for (const [key, change] of queue)
      try {
        if ('removed' in change) this.forget(key, change.fifoKey);
        else this.change(key, change.value, change.options);
      } catch (error) {
        // A value that has no text must not take the other changes with it.
        throwAsync(error);
      }
    this.saveChecksum();
    host.clearTimeout(this.flushTimer);
    this.flushTimer = undefined;
    // Lists of keys that became shorter wait for the next time.
    if (this.queue.size > 0) this.scheduleFlush();
    for (let callback = this.afterFlush.shift(); callback; callback = this.afterFlush.shift()) callback();
  }

  /** Writes all changes, and those that follow from them. */
  flushAll(): void {
    while (this.queue.size > 0) this.processSaveQueue();
  }

  /** Deletes the game's records on this channel, but for the one with this key. */
  cleanAll(spared?: string): void {
    this.onSaved(() => {
      console.log('Clearing LOCALSTORAGE');
      const kept = this.isPageStore() ? this.cleanPageStore(spared) : this.cleanWrapper();
      this.data = new Map(kept);
      this.checksum = 0;
      for (const [key, text] of kept) this.addChecksum(key, text);
      this.resetClientSession();
    });
  }

  /** Deletes the records, and nothing that still runs can bring them back. */
  cleanForGood(spared?: string): void {
    this.leave();
    this.onLeft = () => {};
    this.cleanAll(spared);
    this.onSaved(() => {
      this.enabled = false;
    });
  }

  cleanAndReload(spared?: string): void {
    this.cleanForGood(spared);
    this.onSaved(() => location.reload());
  }

  /** Whether this copy of the game still owns the records: the one that started last does. */
  checkClientSession(): boolean {
    if (isLocalhost() || !this.clientSession) return true;
    const owner = readText(DataLoaderTypes.CLIENT_SESSION);
    if (this.expired) return false;
    if (!owner || owner === this.clientSession) return true;
    this.expired = true;
    this.corrupted = true;
    logEvent(CLEARANCE.LOCALSTORAGE_SESSION_EXPIRED);
    this.onExpired();
    return false;
  }

  /** Makes this copy of the game the owner of the records. */
  resetClientSession(): void {
    this.clientSession = undefined;
    this.enabled = true;
    this.corrupted = false;
    this.expired = false;
    if (this.isPageStore()) {
      const session = String(Math.floor(host.random() * 1e9) + 1);
      this.change(DataLoaderTypes.CLIENT_SESSION, session, { raw: true });
      if (!this.commit()) {
        this.enabled = false;
        this.onDisabled();
        return;
      }
      this.clientSession = session;
    }
    this.saveChecksum();
  }

  /** Whether what is saved now will be there after the game was closed. */
  isKeeping(): boolean {
    return this.enabled && !this.corrupted;
  }

  /** Whether the storage works. */
  isEnabled(): boolean {
    if (!this.isPageStore()) return true;
    try {
      gameStore.setItem('test', 'testValue');
      if (gameStore.getItem('test') !== 'testValue') return false;
      gameStore.removeItem('test');
      return true;
    } catch {
      return false;
    }
  }

  getLocalStoragePrefix(): string {
    return mirvane.config.name + mirvane.platform.getLocalStoragePreffix();
  }

  loadChecksum(): number | undefined {
    const stored = castType(this.load(DataLoaderTypes.CHECKSUM));
    return typeof stored === 'number' ? stored : undefined;
  }

  /** The checksum is written with what it was made of. */
  saveChecksum(): void {
    this.change(DataLoaderTypes.CHECKSUM, this.checksum);
    if (this.commit()) return;
    this.corrupted = true;
    eraseText(DataLoaderTypes.SESSION_SAVE_KEY);
    this.onDisabled();
  }

  addChecksum(key: string, text: string | undefined): void {
    if (text === undefined || key === DataLoaderTypes.CHECKSUM || this.isAside(key)) return;
    this.checksum ^= hashCode32(text);
  }

  private isAside(key: string): boolean {
    return key.startsWith(this.asidePrefix);
  }

  private compareChecksum(stored: number | undefined): void {
    const user = this.load(DataLoaderTypes.ID) as { version?: unknown } | undefined;
    const version = typeof user?.version === 'string' ? user.version : undefined;
    if (stored === undefined && Versions.compare(version, LAST_WITHOUT_CHECKSUM) <= 0) return;
    this.checksumMatch = stored === this.checksum;
    if (this.checksumMatch) return;
    if (mirvane.config.debugMode)
      console.error(`checksum different storage - ${stored}, actual - ${this.checksum}`);
    else console.log('checksum different');
  }

  /** An app around the game may bring a store of its own. */
  private isPageStore(): boolean {
    return gameStore === browserStore;
  }

  private listOwnRecords(): [key: string, text: string][] {
    const project = mirvane.config.name;
    const own = mirvane.platform.getLocalStoragePreffix();
    const channels = PlatformManager.storagePrefixes();
    return Object.entries(gameStore.getData()).filter(
      ([key]) => key.startsWith(this.getLocalStoragePrefix()) && !isForeignKey(key, project, own, channels),
    );
  }

  private cleanPageStore(spared?: string): [string, string][] {
    try {
      const isKept = ([key]: [string, string]) =>
        key === spared || KEPT_RECORDS.some((part) => key.includes(part));
      const records = this.listOwnRecords();
      for (const record of records) {
        if (isKept(record)) continue;
        console.log(`Clearing LOCALSTORAGE:${record[0]}`);
        gameStore.removeItem(record[0]);
      }
      return records.filter(isKept);
    } catch {
      return [];
    }
  }

  private cleanWrapper(): [string, string][] {
    gameStore.clear();
    return [];
  }

  private enqueue(key: string, change: Saving | Removal): void {
    if (this.held.has(key)) return;
    this.queue.set(key, change);
    this.scheduleFlush();
  }

  private scheduleFlush(): void {
    this.flushTimer ??= host.setTimeout(() => this.processSaveQueue(), FLUSH_DELAY);
  }

  /** Phones end hidden pages without notice. The window hears of it last, when all others have saved. */
  private flushWhenLeft(): void {
    if (typeof document === 'undefined') return;
    window.addEventListener('visibilitychange', () => {
      if (document.visibilityState === 'hidden') this.leave();
    });
    window.addEventListener('pagehide', () => this.leave());
  }

  private leave(): void {
    this.flushAll();
    this.onLeft();
  }

  private read(key: string, again = false): string | undefined {
    const known = this.data.get(key);
    if (!this.enabled || (!again && (known !== undefined || this.isComplete))) return known;
    const text = readText(key);
    this.remember(key, text);
    return text;
  }

  private remember(key: string, text: string | undefined): void {
    this.addChecksum(key, this.data.get(key));
    this.addChecksum(key, text);
    if (text === undefined) this.data.delete(key);
    else this.data.set(key, text);
    this.damaged.delete(key);
  }

  // ---- changes: first in memory, then all together in the storage

  private replace(key: string, text: string | undefined): void {
    if (!this.replaced.has(key)) this.replaced.set(key, this.read(key));
    this.remember(key, text);
  }

  private change(key: string, value: unknown, options: SaveOptions = {}): void {
    const text = textOf(value, options.raw);
    if (options.fifoKey && !this.hasKey(key))
      this.joinList(key, options.fifoKey, options.limit ?? FIFO_LIMIT);
    this.replace(key, text);
  }

  private forget(key: string, fifoKey?: string): void {
    this.replace(key, undefined);
    if (!fifoKey) return;
    const list = this.loadList(fifoKey);
    if (list.includes(key))
      this.save(
        fifoKey,
        list.filter((other) => other !== key),
      );
  }

  /**
   * Brings the changes into the storage: all of them, or none when it refuses one. Records that belong together, as
   * the two cells of a unit that has moved, never part, not even when the game ends meanwhile. False when the storage
   * refused.
   */
  private commit(): boolean {
    const before = [...this.replaced];
    this.replaced = new Map();
    if (!this.enabled || this.corrupted || !this.checkClientSession()) return true;
    if (this.clientSession && !readText(DataLoaderTypes.CLIENT_SESSION)) {
      logEvent(CLEARANCE.LOCALSTORAGE_CLEARED);
      return false;
    }
    const changes = before.filter(([key]) => !this.isAside(key));
    if (changes.length > 1) this.journal.open(changes.map(([key]) => [key, this.data.get(key)]));
    const written: typeof before = [];
    for (const [key, old] of changes) {
      const text = this.data.get(key);
      if (text === undefined) continue;
      // The latest goes back first, so that each finds the room that it had.
      written.unshift([key, old]);
      if (this.store(key, text) || (this.journal.close() && this.store(key, text))) continue;
      for (const [each, oldText] of written) this.restore(each, oldText);
      return false;
    }
    for (const [key] of before) if (!this.data.has(key)) eraseText(key);
    this.journal.close();
    for (const [key] of before) if (this.isAside(key)) this.storeAside(key);
    return true;
  }

  /** False when the storage does not hold the text afterwards. */
  private store(key: string, text: string): boolean {
    if (text.length > VALUE_LENGTH_LIMIT)
      throwAsync(`Attempt to save huge value (${text.length}) to localstorage key - ${key}`);
    if (!writeText(key, text)) return false;
    if (!this.isPageStore() || readText(key) === text) return true;
    if (key !== DataLoaderTypes.CLIENT_SESSION) logEvent(CLEARANCE.LOCALSTORAGE_ERROR_SET_ITEM);
    return false;
  }

  private restore(key: string, text: string | undefined): void {
    if (text === undefined) eraseText(key);
    else writeText(key, text);
  }

  /** As much of a damaged record as there is room for, once the sound ones are safe. */
  private storeAside(key: string): void {
    const text = this.data.get(key) ?? '';
    const room = ' '.repeat(FREE_ROOM);
    let { length } = text;
    while (length > 0 && !writeText(key, text.slice(0, length) + room)) length >>= 1;
    this.restore(key, text.slice(0, length) || undefined);
  }

  private loadList(fifoKey: string): string[] {
    const list = this.load(fifoKey);
    return Array.isArray(list) ? list : [];
  }

  private joinList(key: string, fifoKey: string, limit: number): void {
    const list = [...this.loadList(fifoKey)];
    while (list.length >= limit) this.remove(list.shift()!, fifoKey);
    list.push(key);
    // A shorter list that still waits to be written would drop the key again.
    this.queue.delete(fifoKey);
    this.change(fifoKey, list);
  }
}

export const DataLoader = new RecordStore();
