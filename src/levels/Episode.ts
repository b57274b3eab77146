/*
 * Ties a numbered or named bundle to its Level objects and to the data they are played from.
 * Construction needs just the bundle's entry; loadData() fetches the content, and whoever calls
 * whenLoaded() is queued until it arrives or turns out to be missing. The content is then read
 * lazily and kept, with levels stored in one or several versions. When no level is held any more,
 * onLevelUnload() destroys the episode, which gives back its bundle and tells the removal
 * listeners.
 */
import { type BundleEntry, bundles } from '../boot/resources/bundles.ts';
import { loader } from '../engine/Loader.ts';
import { NO_ACTION } from '../engine/util/callbacks.ts';
import { LEVELS_PER_EPISODE } from '../engine/util/numbers.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';
import { Metha } from '../framework/core/Metha.ts';
import { Random, type Seed } from '../framework/core/Random.ts';
import { SuccessWait } from '../framework/core/SuccessWait.ts';
import { mirvane } from '../mirvane.ts';
import { boardOf, type MergeBoard } from './boardOf.ts';
import { Level } from './Level.ts';
import { hashContent, type LevelContent, type LevelEntry, type LevelsData } from './levelContent.ts';

const Types = {
  REGULAR: 'regular',
  BONUSROUNDS: 'bonusrounds',
  EDITOR: 'editor',
  DAILY_LEVELS: 'daily_levels',
  DAILYCUP: 'dailycup',
  BONUS_WORLD: 'bonus_world',
  ADS: 'ads',
  PLAYABLE_ADS: 'playable_ads',
  ADS_HALLOWEEN: 'ads_halloween',
  ADS_XMAS: 'ads_xmas',
  ADS_DRAGONIA: 'ads_dragonia',
  ADS_UNDERSEA: 'ads_undersea',
  ADS_UNDERSEA2: 'ads_undersea2',
} as const;
/**
 * Typed as a set of unknown, so that any episode number or name can be looked up in it.
 */
const TypeValues: ReadonlySet<unknown> = new Set(Object.values(Types));

export type EpisodeType = (typeof Types)[keyof typeof Types];

export interface EpisodeOptions {
  type?: EpisodeType;
  /** Every content that is handed out is a copy of its own. */
  copyData?: boolean;
}

export interface LevelHash {
  levelNo: number;
  version: number;
  hash: string;
}

interface Waiting {
  callback(episode: Episode): void;
  /** The game waits for it behind the wait window. */
  isBlocking: boolean;
}

/** A bundle of levels. It is cheap to make; its content is there while somebody holds one of its levels. */
export class Episode {
  static readonly Types = Types;
  static readonly TypeValues = TypeValues;
  static readonly LEVELS_PER_EPISODE = LEVELS_PER_EPISODE;

  readonly type: EpisodeType;
  readonly copyData: boolean;
  /**
   * Stays 1 for an episode made for a single level and for the one that is coming soon.
   */
  levelsPerEpisode = 1;
  levels: Level[] = [];
  mapSize: BundleEntry['mapSize'];
  loaded = false;
  deleted = false;
  onLoadListener: () => void = () => {};
  /**
   * Also the mark that loading was begun; it remains after success or failure.
   */
  private loadTask: SuccessWait | undefined;
  /** The server does not have the bundle. */
  private missing = false;
  private content: LevelsData | undefined;
  private mergeBoard: MergeBoard | undefined;
  private whenLoadedListeners: Waiting[] = [];
  private whenRemovedListeners: (() => void)[] = [];

  constructor(
    readonly episodeNo: number | string,
    readonly levelNo?: number,
    options: EpisodeOptions = {},
  ) {
    this.type = options.type ?? Episode.CalcType(episodeNo);
    this.copyData = options.copyData ?? false;
    this.init();
  }

  /**
   * Bonus worlds are looked up first, as their names are not type names. A name equal to a type is
   * that type, and the rest, numbers included, is regular.
   */
  static CalcType(episodeNo: number | string): EpisodeType {
    if (mirvane.bonusWorlds?.getConfigByEpisode(episodeNo)) return Types.BONUS_WORLD;
    return TypeValues.has(episodeNo) ? (episodeNo as EpisodeType) : Types.REGULAR;
  }

  /**
   * Board games in another language than English have their own bundles: episode 3 in 'de' is
   * episode_3_de.
   */
  static BundleId(episodeNo: number | string, language = mirvane.settings.language): string {
    const isTranslated = mirvane.config.type === 'board' && language !== 'en';
    return `episode_${episodeNo}${isTranslated ? `_${language}` : ''}`;
  }

  /** The same seed always chooses the same level. */
  static LevelChooseAlgorithm(choice: { start: number; finish?: number; seed: Seed }): {
    levelNo: number;
    episodeNo: number;
  } {
    // start counts, finish does not. With 15 levels per episode, start 2 and finish 4 give numbers
    // from 30 to 59; 47 would be level 2 of episode 3.
    const { start, finish = mirvane.episodes.getAmountEpisodes(), seed } = choice;
    const number = Random.random(start * LEVELS_PER_EPISODE, finish * LEVELS_PER_EPISODE - 1, seed);
    return { levelNo: number % LEVELS_PER_EPISODE, episodeNo: Math.floor(number / LEVELS_PER_EPISODE) };
  }

  private init(): void {
    const bundle = this.getBundle();
    // getBundle() promises an entry without checking, so an unknown episode has to fail here,
    // before its levels are made.
    if (!bundle) throw new Error(`No bundle ${this.bundleId()}`);
    const { levelNo } = this;
    if (levelNo === undefined && !this.isComingSoon()) this.levelsPerEpisode = bundle.levelsAmount ?? 0;
    this.levels =
      levelNo === undefined
        ? Array.from({ length: this.levelsPerEpisode }, (_, number) => new Level(this, number).update())
        : [new Level(this, levelNo).update()];
    this.mapSize = bundle.mapSize;
  }

  /** What the episode is to the merge game. */
  get board(): MergeBoard {
    // Worked out on first use, so that episodes outside the merge game do not pay for it.
    this.mergeBoard ??= boardOf(this.episodeNo, this.levelNo ?? 0);
    return this.mergeBoard;
  }

  get slot(): string {
    return this.board.slot;
  }

  get families(): ReadonlySet<string> {
    return this.board.families;
  }

  get isStorage(): boolean {
    return this.board.isStorage;
  }

  bundleId(): string {
    return this.isComingSoon() ? 'episode_coming_soon' : Episode.BundleId(this.episodeNo);
  }

  isComingSoon(): boolean {
    // Episodes count from 0, so the number equal to their amount is the one after the last: of 40
    // episodes, 39 is the last and 40 is coming soon.
    return this.episodeNo === mirvane.episodes.getAmountEpisodes();
  }

  getBundle(): BundleEntry {
    return bundles[this.bundleId()]!;
  }

  getLevel(index: number): Level | undefined {
    // An episode made for one level holds it at place 0, whatever index is asked for.
    return this.levels[this.levelNo === undefined ? index : 0];
  }

  getCurrentLevel(): Level | undefined {
    return this.levels.find((level) => level.type === Level.TYPE_CURRENT);
  }

  // ---- its bundle

  /** Loads the bundle once; every further call has nothing to do. */
  loadData(): typeof NO_ACTION | undefined {
    // NO_ACTION tells the caller that no loading was begun by this call, undefined that it was. A
    // failed load is not tried again.
    if (this.loadTask || this.deleted) return NO_ACTION;
    const name = this.bundleId();
    this.loadTask = new SuccessWait(
      (answer) => mirvane.bundleLoader.loadBundle(name, answer),
      () => this.onLoaded(),
      () => this.onMissing(),
    );
    this.loadTask.run();
    return undefined;
  }

  private onLoaded(): void {
    // Set before anyone is called, so that a callback which calls whenLoaded() again is answered
    // at once and not queued.
    this.loaded = true;
    this.onLoadListener();
    for (const { callback, isBlocking } of this.takeWaiting()) {
      // Each blocking waiter added a block of its own, so each takes one away, before its callback
      // may open something else.
      if (isBlocking) mirvane.bundleLoader.removeBlockWindow();
      callback(this);
    }
  }

  /** After a new version of the game was put on the server, only loading the page again helps. */
  private onMissing(): void {
    // Remembered for those who ask later: whenLoaded() then fails them at once instead of leaving
    // them waiting.
    this.missing = true;
    for (const { isBlocking } of this.takeWaiting()) if (isBlocking) mirvane.bundleLoader.failBlocked();
  }

  private takeWaiting(): Waiting[] {
    const waiting = this.whenLoadedListeners;
    // The list is swapped before it is worked through, so nobody is answered twice if a callback
    // adds waiters or destroys the episode.
    this.whenLoadedListeners = [];
    return waiting;
  }

  /**
   * Does not start loading; loadData() has to be called as well.
   */
  whenLoaded(callback: (episode: Episode) => void, withoutBlock: boolean): void {
    if (this.loaded) {
      callback(this);
      return;
    }
    if (!withoutBlock) mirvane.bundleLoader.addBlockWindow();
    this.whenLoadedListeners.push({ callback, isBlocking: !withoutBlock });
    if (this.missing) this.onMissing();
  }

  whenRemoved(callback: () => void): void {
    this.whenRemovedListeners.push(callback);
  }

  /** Releases the episode for good. */
  destructor(): void {
    if (this.deleted) return;
    // Set first, so that a listener which calls the destructor again finds nothing to do.
    this.deleted = true;
    this.loadTask?.cancel();
    // Those still waiting are freed from the wait window, but their callbacks are not called.
    for (const { isBlocking } of this.takeWaiting()) if (isBlocking) mirvane.bundleLoader.removeBlockWindow();
    // A bundle that this episode never asked for is not its to delete.
    if (this.loadTask) mirvane.bundleLoader.deleteBundle(this.bundleId());
    const listeners = this.whenRemovedListeners;
    this.whenRemovedListeners = [];
    for (const listener of listeners) listener();
  }

  onLevelUnload(): void {
    // One level with a counter above 0 keeps the bundle for all of them.
    if (this.levels.every(({ counter }) => counter === 0)) this.destructor();
  }

  // ---- its content

  getContent(): LevelsData | undefined {
    if (this.content) return this.content;
    // Data that is not there yet gives undefined, which is not kept, so a later call looks again.
    const data = loader.get<LevelsData>(this.getBundle().jsons.levels ?? '');
    // The copy is made once per episode and then shared by its callers. Without copyData it is the
    // loader's own object that is handed on.
    this.content = this.copyData ? structuredClone(data) : data;
    return this.content;
  }

  getLevels(): LevelEntry[] | undefined {
    const content = this.getContent();
    // The data is either a bare list of levels or an object that holds the list beside other
    // fields.
    return Array.isArray(content) ? content : content?.levels;
  }

  isDebug(): boolean {
    const content = this.getContent();
    return !Array.isArray(content) && Boolean(content?.debug);
  }

  /** The contents of a level by their versions. */
  getLevelVersions(levelNo: number): Map<number, LevelContent> {
    const entry = this.getLevels()?.[levelNo];
    if (!entry) {
      throwAsync(`No levels for episode ${this.episodeNo} level ${levelNo}`);
      return new Map();
    }
    const versions = Array.isArray(entry) ? entry : [entry];
    // A content without a version takes its place in the list: three contents of which the second
    // says 5 become 0, 5 and 2. Where two agree, the later one wins.
    return new Map(versions.map((content, index) => [content.version ?? index, content]));
  }

  getMaxVersion(versions: ReadonlyMap<number, LevelContent>): number {
    // The 0 keeps an empty map from giving minus infinity.
    return Math.max(0, ...versions.keys());
  }

  /** What is played: the latest version. Nothing where the episode has no such level. */
  getLevelContent(levelNo: number): LevelContent | undefined {
    const versions = this.getLevelVersions(levelNo);
    const version = this.getMaxVersion(versions);
    const content = versions.get(version);
    // The fields are written into the kept content itself, not into a copy, so whoever changes the
    // result changes it for later callers too.
    return content && Object.assign(content, { episodeNo: this.episodeNo, levelNo, version });
  }

  getHashes(): Map<string, LevelHash> {
    // Keyed by hash, so of levels with equal hashes the last one remains.
    return new Map(this.levels.flatMap(({ levelNo }) => [...this.getLevelHashes(levelNo)]));
  }

  getLevelHashes(levelNo: number): Map<string, LevelHash> {
    return new Map(
      [...this.getLevelVersions(levelNo)].map(([version, content]) => {
        const hash = hashContent(content);
        return [hash, { levelNo, version, hash }];
      }),
    );
  }

  getLastVersionHashes(): string[] {
    return this.levels.map(({ levelNo }) => hashContent(this.getLevelContent(levelNo) ?? {}));
  }

  getHardLevels(): number[] {
    return this.getBundle().hard ?? [];
  }

  getTrickyLevels(): number[] {
    return this.getBundle().tricky ?? [];
  }

  // ---- its kind

  isRegular(): boolean {
    return this.type === Types.REGULAR;
  }

  isDailyCup(): boolean {
    return this.type === Types.DAILYCUP;
  }

  isBonusRound(): boolean {
    return this.type === Types.BONUSROUNDS;
  }

  isDailyLevel(): boolean {
    return this.type === Types.DAILY_LEVELS;
  }

  isBonusWorldLevel(): boolean {
    return this.type === Types.BONUS_WORLD;
  }

  isPassed(): boolean {
    // A named episode becomes NaN here, and every comparison with NaN is false, so it never counts
    // as passed.
    return mirvane.user.episode > Number(this.episodeNo);
  }

  isCurrent(): boolean {
    // Compared strictly: an episode number given as a string is never the current one.
    return mirvane.user.episode === this.episodeNo;
  }

  isAvailableToPlay(): boolean {
    // Progress restricts play on the main way alone; elsewhere and in the editor every episode is
    // open.
    const isOnWay = mirvane.meta.getType() === Metha.HOSE && !mirvane.config.editorMode;
    return !isOnWay || mirvane.user.episode >= Number(this.episodeNo);
  }
}
