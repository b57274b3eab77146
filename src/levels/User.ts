import type { UserDoor } from '../boot/doors.ts';
import { EventEmitter } from '../engine/EventEmitter.ts';
import { host } from '../engine/host.ts';
import { humanReadableNumber } from '../engine/util/numbers.ts';
import { Metha } from '../framework/core/Metha.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../mirvane.ts';

const TEMPORARY = '__';

function numberOf(value: unknown, otherwise = 0): number {
  return typeof value === 'number' && Number.isFinite(value) ? value : otherwise;
}

function textOf(value: unknown): string | undefined {
  return typeof value === 'string' && value !== '' ? value : undefined;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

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
    const stored = this.isNewUser ? undefined : DataLoader.load(DataLoaderTypes.ID);
    if (isRecord(stored)) this.loadData(stored);
    else {
      // The player's other records may still be sound.
      DataLoader.keepAside(DataLoaderTypes.ID);
      this.initializeNewPlayer();
    }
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

  private loadData(record: Record<string, unknown>): void {
    this.id = textOf(record.id) ?? this.generateTmpId();
    this.gold = numberOf(record.gold);
    this.soft = numberOf(record.soft);
    this.registered = numberOf(record.registered, host.now());
    this.visited = host.now();
    this.source = textOf(record.source) ?? mirvane.platform.source;
    this.channel = textOf(record.channel);
    this.loggedIn = numberOf(record.loggedIn) || undefined;
    this.progressCompare = numberOf(record.progressCompare);
    this.episode = numberOf(record.episode);
    this.level = numberOf(record.level);
    this.progress = numberOf(record.progress);
    this.exp = Math.floor(numberOf(record.exp, this.getProgress()));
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
