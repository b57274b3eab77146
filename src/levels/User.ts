import { EVENTS } from '../boot/base/events.ts';
import { logEvent } from '../boot/logEvent.ts';
import { humanReadableNumber, LEVELS_PER_EPISODE } from '../engine/util/numbers.ts';
import type { Availability } from '../framework/core/Availables.ts';
import { Metha } from '../framework/core/Metha.ts';
import type { RecordFields } from '../framework/core/storage/RecordFields.ts';
import { User as BaseUser } from '../framework/core/user/User.ts';
import { mirvane } from '../mirvane.ts';
import { type AvailabilityOptions, isAvailable } from './availability.ts';
import { GameBase } from './game/GameBase.ts';
import { GameSaver } from './game/GameSaver.ts';
import { getLevelThreshold } from './levelThresholds.ts';

/** More of them than anybody can own come from damaged saves. */
const MAX_WANDS = 50_000;

/** The player, with his place in the game. */
export class User extends BaseUser {
  /** In the merge game the level is the player's, and the episode stays the first. */
  episode = 0;
  level = 0;
  /** Levels played after the last episode. */
  progress = 0;
  /** The league rose or fell, and the player has not been told. */
  isLeagueChanged = false;

  protected override loadData(record: RecordFields): void {
    super.loadData(record);
    this.episode = record.number('episode') ?? 0;
    this.level = record.number('level') ?? 0;
    this.progress = record.number('progress') ?? 0;
    this.exp = Math.floor(record.number('exp') ?? this.getProgress());
    this.shownExp = this.exp;
    this.league = this.calcLeague();
  }

  override getSaveInfo(): object {
    const { episode, level, progress } = this;
    return { ...super.getSaveInfo(), episode, level, progress };
  }

  /** The player has come further. */
  calcRating(): void {
    const league = this.calcLeague();
    if (league !== this.league) {
      this.league = league;
      this.isLeagueChanged = true;
      this.onLeagueChangeListener();
    }
    this.save();
  }

  protected override reportGame(): void {
    if (mirvane.config.type !== 'merge') return;
    const value = Number(GameSaver.loadProperty(GameBase.storeKeyOf(0, 0), 'wands'));
    if (!value || value > MAX_WANDS) return;
    logEvent(EVENTS.STATS.USER_WANDS_DAU_AMOUNT, { value });
    logEvent(EVENTS.STATS.USER_WANDS_DAU);
  }

  getHumanReadableNumber(): number {
    return humanReadableNumber(this.episode, this.level);
  }

  getProgress(): number {
    return this.getHumanReadableNumber() - 1;
  }

  getVirtualLevel(): number {
    return this.getHumanReadableNumber() + this.progress;
  }

  /** The level, its fraction being the way to the next one. */
  getFloatLevel(): number {
    const { episode, exp, level } = this;
    if (mirvane.config.type === 'merge')
      return level + Math.floor((exp / getLevelThreshold(level)) * 100) / 100;
    return episode + Math.round((level / LEVELS_PER_EPISODE) * 100) / 100;
  }

  /** Whether a feature is open to the player. */
  checkAvailable(rule?: Availability, options?: AvailabilityOptions): boolean {
    return isAvailable(rule, options);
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
