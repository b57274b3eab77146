/*
 * Picks one level a day by calendar date and keeps track of whether the player has won it. The day
 * comes from the request's event parameter or, failing that, from the player's clock, and is held
 * as six digits such as "260314". load compares it with the saved record, getCurrentLevel turns it
 * into a level number by counting days from a fixed date, and start opens that level. onWin saves
 * the result under the day being played, even if midnight has passed meanwhile. The saved state
 * counts once load has run, which isActive sees to when no day is set yet.
 */
import { isLocalhost } from '../../boot/address.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { composed } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import type { TextParameters } from '../../engine/text/PlainText.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { getRequestParameters } from '../../engine/util/page.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGameParts } from '../game/LevelGameParts.ts';
import { LevelStartWindow } from '../start/LevelStartWindow.ts';
import { WindowBoostersBefore } from '../start/WindowBoostersBefore.ts';

/**
 * The request's event parameter begins with this, as in "dailylevel260314", and so does the name
 * of the status set on a win.
 */
export const EVENT_NAME = 'dailylevel';
/**
 * Months count from zero here, so this is 17 December 2019, day 0 for getCurrentLevel.
 */
const FIRST_DAY = Date.UTC(2019, 11, 17);
const LEVELS_A_DAY = 1;

const wordsAmount = composed(['1', '234', '5'], (form) => `DailyLevel.Status.wordsAmount${form}`);

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** In the player's own time. */
function findToday(): string {
  const now = new Date(host.now());
  return [now.getFullYear() % 100, now.getMonth() + 1, now.getDate()].map(twoDigits).join('');
}

/** Milliseconds of the day that an event is named after, as in "260314"; nothing where it is none. */
function readDay(event: string): number | undefined {
  if (!/^\d{6}$/.test(event)) return undefined;
  const [year, month, day] = [0, 2, 4].map((at) => Number(event.slice(at, at + 2))) as [
    number,
    number,
    number,
  ];
  // Date.UTC rolls impossible days over: "260231" becomes 3 March, the month no longer matches,
  // and the text is refused. Working in UTC keeps days equally long, so daylight saving cannot
  // upset the count of days.
  const time = new Date(Date.UTC(2000 + year, month - 1, day));
  return time.getUTCMonth() === month - 1 && time.getUTCDate() === day ? time.getTime() : undefined;
}

/** One level for everybody, every day another one. */
export class DailyLevel {
  static readonly AVAILABLE: Availability = {
    projectName: ['plenwick', 'dustane', 'varnoth', 'sornel', 'ulmarin'],
    language: 'ru',
    source: ['web_ok', 'mobile_ok'],
  };

  currentEvent: string | undefined;
  passed = false;
  levelsToPass = LEVELS_A_DAY;
  /**
   * Set when the request named a valid day. That day then stays, whatever the clock says.
   */
  private startFromPortlet = false;

  /** The rule says to whom levels of the day are open. */
  constructor(private readonly rule: Availability = DailyLevel.AVAILABLE) {}

  load(): this {
    if (!this.isAvailable()) return this;
    const { event = '' } = getRequestParameters();
    const asked = event.startsWith(EVENT_NAME) ? event.slice(EVENT_NAME.length) : '';
    this.startFromPortlet = readDay(asked) !== undefined;
    this.currentEvent = this.startFromPortlet ? asked : findToday();
    const record = DataLoader.loadFields(DataLoaderTypes.DAILY_LEVEL);
    const left = record?.number('levelsToPass') ?? 0;
    // A win is a record of this very day with nothing left to pass. A record of another day, or
    // none, leaves the level open.
    this.passed = record?.text('event') === this.currentEvent && left === 0;
    this.levelsToPass = left || LEVELS_A_DAY;
    return this;
  }

  private findBundle() {
    return bundles.episode_daily_levels_ru ?? bundles.episode_daily_levels;
  }

  isAvailable(): boolean {
    const { source: _, ...here } = this.rule;
    // On localhost the condition on the source is dropped, while project and language still count.
    const rule = isLocalhost() ? here : this.rule;
    return mirvane.user.checkAvailable(rule) && this.findBundle() !== undefined;
  }

  isActive(): boolean {
    if (!this.isAvailable()) return false;
    // The player has only now chosen the language that has these levels.
    if (!this.currentEvent) this.load();
    // A level already won becomes active again when the date changes, and start then moves on to
    // the new day.
    return !this.passed || this.isOver();
  }

  /** The next day has begun. Whoever plays still wins the level of the last one. */
  private isOver(): boolean {
    return !this.startFromPortlet && this.currentEvent !== findToday();
  }

  isStartFromPortlet(): boolean {
    return this.isAvailable() && this.startFromPortlet;
  }

  getCurrentEvent(): string {
    return this.currentEvent ?? findToday();
  }

  /** The levels follow one another, and begin anew after the last one. */
  getCurrentLevel(): number {
    const event = this.getCurrentEvent();
    const days = Math.floor((readDay(event)! - FIRST_DAY) / ONE_DAY);
    // The bundle is taken for granted here, so isAvailable must hold before this is called.
    const choice = this.findBundle()!.levelsAmount! - LEVELS_A_DAY + 1;
    // With 100 levels, "191218" is day 1 and gives 1 + 1 - 1 = 1. For a day before the first one %
    // keeps the minus sign, so choice is added: -1 becomes 99.
    const levelNo = (((days % choice) + choice) % choice) + LEVELS_A_DAY - this.levelsToPass;
    console.log(`dailylevel.getCurrentLevel event ${event} levelNo ${levelNo}`);
    return levelNo;
  }

  start(done: () => void): void {
    if (this.isOver()) this.load();
    const { DAILY_LEVELS } = Episode.Types;
    const level = new Episode(DAILY_LEVELS, this.getCurrentLevel(), { type: DAILY_LEVELS }).levels[0]!;
    // The player's ordinary level, not the daily one, decides whether the start window with
    // boosters comes first.
    const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
    const own = new Episode(episodeNo).getLevel(levelNo);
    if (own && LevelStartWindow.isAvailable(own) && WindowBoostersBefore.isAvailable())
      mirvane.meta.openWindow(done, () => new LevelStartWindow({ level }).open());
    else level.play(done);
  }

  onWin(game: LevelGameParts): void {
    const event = this.getCurrentEvent();
    this.levelsToPass--;
    // Saved under the day played, so a win after midnight does not use up the new day's level.
    DataLoader.save(DataLoaderTypes.DAILY_LEVEL, { event, levelsToPass: this.levelsToPass });
    if (this.levelsToPass > 0) return;
    this.passed = true;
    mirvane.social.setStatus?.(EVENT_NAME + event, this.getStatus(game));
    logEvent(`daily_level_passed_${event}`);
  }

  reset(): void {
    this.passed = false;
    this.levelsToPass = LEVELS_A_DAY;
    DataLoader.remove(DataLoaderTypes.DAILY_LEVEL);
  }

  /** What the player's friends read. */
  getStatus({ words: game, cards }: LevelGameParts): string {
    const { base = '', words = [] } = game ?? {};
    const count = (amount: number) =>
      Messages.get(wordsAmount(amount === 1 ? '1' : amount < 5 ? '234' : '5'), { amount });
    // Both kinds of project fill the same text: board games with their words, the others with
    // their cards.
    const values: TextParameters =
      mirvane.config.type === 'board'
        ? {
            firstWord: (words[0] ?? '').toUpperCase(),
            base: base.toUpperCase(),
            amountMinus1: count(words.length - 1),
            baseLength: base.length,
            wordsAmount: count(words.length),
          }
        : { cardsCount: cards?.beginCards ?? 0, movesLeft: cards?.cardsInHand ?? 0 };
    return Messages.get('DailyLevel.Status.common', values);
  }
}
