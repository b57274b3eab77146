import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';

export type StorageKey = (typeof DataLoaderTypes)[keyof typeof DataLoaderTypes];

export interface ChestOptions {
  storage: StorageKey;
  /** Under this name the server gets it. */
  serverTaskName?: string;
  isNewUser: boolean;
}

/** Something that is open until the player has taken what is in it. */
export class Chest<Stored = boolean> {
  locked = false;
  /** The chest has opened or closed: its icon follows. */
  changeLockedListener: () => void = () => {};

  constructor(protected readonly options: ChestOptions) {}

  /** Its record is read, or begins. */
  start(): this {
    const record = this.options.isNewUser ? undefined : DataLoader.load(this.options.storage);
    if (record !== undefined && record !== null) {
      this.fromJSON(record);
      return this;
    }
    this.initializeForNewUser();
    this.save();
    return this;
  }

  save(upload = true): void {
    const { serverTaskName, storage } = this.options;
    DataLoader.save(storage, this.toJSON());
    if (upload && serverTaskName) mirvane.synchronizer?.addUpdateTask(serverTaskName);
  }

  /** It comes from the storage, where anything may be. */
  protected fromJSON(value: unknown): void {
    this.locked = value === true;
  }

  protected toJSON(): Stored {
    return this.locked as Stored;
  }

  protected initializeForNewUser(): void {
    this.locked = false;
  }

  open(): void {
    this.locked = true;
    this.changeLockedListener();
  }

  unlock(): void {
    this.locked = false;
    this.changeLockedListener();
  }
}
