import { EVENTS } from '../boot/base/events.ts';
import { logEvent } from '../boot/logEvent.ts';
import { humanReadableNumber, LEVELS_PER_EPISODE } from '../engine/util/numbers.ts';
import type { Availability } from '../framework/core/Availables.ts';
import { Metha } from '../framework/core/Metha.ts';
import type { RecordFields } from '../framework/core/storage/RecordFields.ts';
import { User as BaseUser } from '../framework/core/user/User.ts';
import { mirvane } from '../mirvane.ts';
import { type AvailabilityOptions, isAvailable } from './availability.ts';
import { Episode } from './Episode.ts';
import { GameBase } from './game/GameBase.ts';
import { GameSaver } from './game/GameSaver.ts';
import { getLevelThreshold } from './levelThresholds.ts';
import { leadToShop } from './placements/leadToShop.ts';

/** More of them than anybody can own come from damaged saves. */
const MAX_WANDS = 50_000;

/** Levels of the first episodes are too easy for whoever has passed all. */
const FIRST_TO_REPEAT = 5;
/** Numbers of passed levels that are told, if they were reached within so many days. */
const PASSED_LEVELS = [50, 100, 200];
const DAYS = [1, 3, 5];

const { TARGET_FOR_BUYING } = EVENTS;

/** The player, with his place in the game. */
export class User extends BaseUser<{ incLevel: []; heroSkinUpdated: [skin: string] }> {
  /** In the merge game the level is the player's, and the episode stays the first. */
  episode = 0;
  level = 0;
  /** Levels played after the last episode. */
  progress = 0;
  /** The level that was started last, as it was then. */
  private uniqueStartEvent: string | undefined;
  /** Called for a level that the player has left, and for the one that he has reached. */
  onLevelStatusChanged: (episode: number, level: number) => void = () => {};
  override onCantTakeGold = () => leadToShop('HardCurrencyShopWindow', ['MenuBarGoldItem']);
  override onCantTakeSoft = () =>
    leadToShop('SoftCurrencyShopWindow', ['MenuBarGoldItem', 'MenuBarCoinsItem']);
  /** The league rose or fell, and the player has not been told. */
  isLeagueChanged = false;

  protected override loadData(record: RecordFields): void {
    super.loadData(record);
    this.episode = record.number('episode') ?? 0;
    this.level = record.number('level') ?? 0;
    this.progress = record.number('progress') ?? 0;
    // Its oldest records keep the coins with the board.
    if (mirvane.config.name === 'drovane' && record.number('soft') === undefined)
      this.soft = Number(GameSaver.loadProperty(GameBase.storeKeyOf(0, 0), 'coins')) || 0;
    this.uniqueStartEvent = record.text('uniqueStartEvent');
    this.exp = Math.floor(record.number('exp') ?? this.getProgress());
    this.shownExp = this.exp;
    this.league = this.calcLeague();
  }

  override getSaveInfo(): object {
    const { episode, level, uniqueStartEvent, progress } = this;
    return { ...super.getSaveInfo(), episode, level, uniqueStartEvent, progress };
  }

  // ---- the way from level to level, in games that have one

  /** After the last episode the player goes on with levels that he has played. */
  isPassedAll(): boolean {
    return this.episode >= mirvane.episodes.getAmountEpisodes();
  }

  getCurrentLevel(): { episodeNo: number; levelNo: number } {
    if (!this.isPassedAll()) return { episodeNo: this.episode, levelNo: this.level };
    const start = Math.min(FIRST_TO_REPEAT, mirvane.episodes.getAmountEpisodes() - 1);
    return Episode.LevelChooseAlgorithm({ start, seed: this.progress });
  }

  /** Answers whether another level was started in between. */
  isUniqueStart(episodeNo: number | string, levelNo: number, version: number): boolean {
    const key = `${episodeNo}_${levelNo}_${version}`;
    if (key === this.uniqueStartEvent) return false;
    this.uniqueStartEvent = key;
    this.save(false);
    return true;
  }

  /** The player has passed a level. */
  incLevel(): void {
    if (this.isPassedAll()) {
      this.progress++;
      this.trigger('incLevel');
      this.save();
      return;
    }
    const { episode, level } = this;
    const isLast = level + 1 >= LEVELS_PER_EPISODE;
    this.level = isLast ? 0 : level + 1;
    if (isLast) this.incEpisode();
    this.trigger('incLevel');
    this.calcRating();
    reportPassedLevels(this.getProgress(), this.getDaysSinceRegistration());
    this.onLevelStatusChanged(episode, level);
    this.onLevelStatusChanged(this.episode, this.level);
  }

  private incEpisode(): void {
    this.episode++;
    logEvent(EVENTS.GENERAL.LEVEL_UP, { level: this.episode });
    const reached = (TARGET_FOR_BUYING as Record<string, string>)[`BASE_REACH_${this.episode + 3}`];
    if (reached) logEvent(reached);
    if (this.episode >= 3) logEvent(TARGET_FOR_BUYING.BASE_PLAY_WATCH);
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

  isBeginner(): boolean {
    return this.episode <= 1;
  }

  isNovice(): boolean {
    return this.episode === 2 || this.episode === 3;
  }

  /** Whether experience counts in this game: in levels it makes heroes stronger. */
  expAvailable(): boolean {
    return mirvane.config.type === 'merge' || Boolean(mirvane.levelFeatures?.heroes?.isActive());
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
    const current = this.getCurrentLevel();
    return current.episodeNo === episodeNo && current.levelNo === levelNo;
  }
}

function reportPassedLevels(passed: number, day: number): void {
  if (!PASSED_LEVELS.includes(passed)) return;
  for (const limit of DAYS) if (day < limit) logEvent(`${EVENTS.STATS.LEVEL_PASS_EVENT}_${passed}_${limit}`);
}
