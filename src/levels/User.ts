import type { UserDoor } from '../boot/doors.ts';
import { EventEmitter } from '../engine/EventEmitter.ts';
import { host } from '../engine/host.ts';
import { humanReadableNumber } from '../engine/util/numbers.ts';
import { Metha } from '../framework/core/Metha.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import type { RecordFields } from '../framework/core/storage/RecordFields.ts';
import { mirvane } from '../mirvane.ts';

const TEMPORARY = '__';

/** The player's own record. */
export class User extends EventEmitter implements UserDoor {
  cheater?: boolean;
  checkAvailable?: UserDoor['checkAvailable'];
  id = '';
  gold = 0;
  soft = 0;
  exp = 0;
  registered = 0;
  visited = 0;
  source = '';
  channel: string | undefined;
  loggedIn: number | undefined;
  progressCompare = 0;
  /** In the merge game the level is the player's, and the episode stays the first. */
  episode = 0;
  level = 0;
  /** Levels played after the last episode. */
  progress = 0;

  constructor(readonly isNewUser: boolean) {
    super();
  }

  /** Reads the stored record, or begins one. */
  start(): this {
    const stored = DataLoader.loadFields(DataLoaderTypes.ID);
    // Where the record is damaged, the player's others may still be sound.
    if (stored) this.loadData(stored);
    else this.initializeNewPlayer();
    const channel = mirvane.platform.calcChannel({ isNewUser: this.isNewUser });
    if (channel) this.setChannel(channel);
    this.save();
    return this;
  }

  private initializeNewPlayer(): void {
    const isMerge = mirvane.config.type === 'merge';
    this.id = this.generateTmpId();
    this.gold = isMerge ? 15 : 100;
    this.soft = isMerge ? 100 : 0;
    this.registered = host.now();
    this.visited = this.registered;
    this.source = mirvane.platform.source;
  }

  private loadData(record: RecordFields): void {
    const now = host.now();
    this.id = record.text('id') ?? this.generateTmpId();
    this.gold = record.number('gold') ?? 0;
    this.soft = record.number('soft') ?? 0;
    this.registered = record.number('registered') ?? now;
    this.visited = now;
    this.source = record.text('source') ?? mirvane.platform.source;
    this.channel = record.text('channel');
    this.loggedIn = record.number('loggedIn') || undefined;
    this.progressCompare = record.number('progressCompare') ?? 0;
    this.episode = record.number('episode') ?? 0;
    this.level = record.number('level') ?? 0;
    this.progress = record.number('progress') ?? 0;
    this.exp = Math.floor(record.number('exp') ?? this.getProgress());
  }

  getSaveInfo(): object {
    const { id, gold, soft, registered, visited, source, channel, exp, progressCompare, loggedIn } = this;
    const { episode, level, progress } = this;
    const { version } = mirvane.config;
    return {
      ...{ id, gold, soft, registered, visited, source, channel, exp, progressCompare, version, loggedIn },
      ...{ episode, level, progress },
    };
  }

  save(): void {
    DataLoader.save(DataLoaderTypes.ID, this.getSaveInfo());
    mirvane.synchronizer?.addUpdateTask('users');
  }

  /** Serves until the device or a social network gives a better one. */
  generateTmpId(): string {
    return TEMPORARY + Math.floor(host.random() * 1e15);
  }

  haveTmpId(): boolean {
    return this.id.startsWith(TEMPORARY);
  }

  setId(id: string): void {
    this.id = id;
    this.save();
  }

  setLoggedIn(time: number): void {
    this.loggedIn = time;
  }

  setChannel(channel: string): void {
    this.channel = channel;
  }

  calcIdfa(): void {}

  getHumanReadableNumber(): number {
    return humanReadableNumber(this.episode, this.level);
  }

  getProgress(): number {
    return this.getHumanReadableNumber() - 1;
  }

  getVirtualLevel(): number {
    return this.getHumanReadableNumber() + this.progress;
  }

  isPassedLevel(levelNo: number, episodeNo: number | string): boolean {
    const distance = this.episode - Number(episodeNo) || this.level - levelNo;
    return distance > 0;
  }

  /** Only some games lead from level to level; elsewhere every level is the current one. */
  isCurrentLevel(levelNo: number, episodeNo: number | string): boolean {
    if (mirvane.meta.getType() !== Metha.HOSE) return true;
    return this.episode === episodeNo && this.level === levelNo;
  }
}
