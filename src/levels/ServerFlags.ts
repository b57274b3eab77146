/*
 * Keeps a list of whole numbers that mark facts about the player, in memory, in local storage and,
 * through the synchronizer, on the server. Changes replace the list, store it and queue an upload
 * unless told otherwise; load just reads the stored list.
 */
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../mirvane.ts';

/** What the server remembers of the player, by numbers. */
export class ServerFlags {
  static readonly PAGE_LIKED = 2;
  static readonly EXPEDITION_COMPENSATION = 5;

  private flags: readonly number[] = [];

  load(): this {
    this.flags = readFlags(DataLoader.load(DataLoaderTypes.SERVER_FLAGS));
    return this;
  }

  hasFlag(flag: number): boolean {
    return this.flags.includes(flag);
  }

  setFlag(flag: number): void {
    // Setting a flag that is there already neither saves nor uploads anything.
    if (!this.hasFlag(flag)) this.change([...this.flags, flag]);
  }

  clearFlag(flag: number): void {
    if (this.hasFlag(flag)) this.change(this.flags.filter((other) => other !== flag));
  }

  reset(): void {
    this.change([]);
  }

  getInfo(): readonly number[] {
    return this.flags;
  }

  /** What comes from the server is not sent back. */
  updateInfo(flags: unknown, upload = true): void {
    this.change(readFlags(flags), upload);
  }

  private change(flags: readonly number[], upload = true): void {
    // The old array is left untouched, so a list handed out earlier by getInfo does not change.
    this.flags = flags;
    DataLoader.save(DataLoaderTypes.SERVER_FLAGS, flags);
    if (upload) mirvane.synchronizer?.addUpdateTask('serverflags');
  }
}

function readFlags(value: unknown): readonly number[] {
  // Anything but an array counts as no flags, and entries that are not whole numbers are dropped:
  // [2, '5', 1.5] gives [2].
  return Array.isArray(value) ? value.filter(Number.isInteger) : [];
}
