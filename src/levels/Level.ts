import { isLocalhost } from '../boot/address.ts';
import type { BundleEntry } from '../boot/resources/bundles.ts';
import { humanReadableNumber } from '../engine/util/numbers.ts';
import { Metha } from '../framework/core/Metha.ts';
import { mirvane } from '../mirvane.ts';
import type { Episode } from './Episode.ts';
import { hashContent, type LevelContent } from './levelContent.ts';

/** One playable part of an episode, as scenes and games hold it. */
export class Level {
  static readonly TYPE_PASSED = 0;
  static readonly TYPE_CURRENT = 1;
  static readonly TYPE_NOTPASSED = 2;
  static readonly CalcHash = hashContent;

  readonly episodeNo: number | string;
  /** How many hold the level now. */
  counter = 0;
  type = Level.TYPE_CURRENT;
  stars = 0;
  content: LevelContent | undefined;
  /** How it has ended, and whether it was the player's next one then: his place may have moved on since. */
  lastPlay: { isPassed: boolean; wasCurrent: boolean } | undefined;
  private version: number | undefined;
  private hashed: { content: LevelContent; hash: string } | undefined;

  constructor(
    readonly episode: Episode,
    readonly levelNo: number,
  ) {
    this.episodeNo = episode.episodeNo;
  }

  /** Names the content in analytics. */
  get hash(): string | undefined {
    const { content } = this;
    if (content && content !== this.hashed?.content) this.hashed = { content, hash: hashContent(content) };
    return content && this.hashed?.hash;
  }

  /** Compares the level with the player's place, where levels follow one another. */
  update(): this {
    const place = playersPlace();
    const distance = place && (Number(this.episodeNo) - place.episode || this.levelNo - place.level);
    if (!distance) this.type = Level.TYPE_CURRENT;
    else this.type = distance < 0 ? Level.TYPE_PASSED : Level.TYPE_NOTPASSED;
    this.stars = this.type === Level.TYPE_PASSED ? 3 : 0;
    return this;
  }

  /** Answers within the call when the episode is there; `withoutBlock` lets the player go on meanwhile. */
  load(callback?: (level: Level) => void, withoutBlock = false): void {
    this.counter++;
    if (this.content && !mirvane.config.editorMode) {
      callback?.(this);
      return;
    }
    this.episode.loadData();
    this.episode.whenLoaded(() => {
      this.content = this.episode.getLevelContent(this.levelNo);
      callback?.(this);
    }, withoutBlock);
  }

  /** Lets a level stand among bundles that are to be loaded. */
  loadBundle({ onSuccess }: { onSuccess?(result: BundleEntry): void }): void {
    this.load(() => onSuccess?.(this.episode.getBundle()));
  }

  unload(): void {
    this.counter = Math.max(this.counter - 1, 0);
    this.episode.onLevelUnload();
  }

  getVersion(): number {
    this.version ??= this.episode.getLevelContent(this.levelNo)?.version ?? 0;
    return this.version;
  }

  /** Replaces the running scene by the level's game. */
  play(done: () => void, gameOptions: object = {}): void {
    const { config, rewardedAdsManager, scenes } = mirvane;
    if (config.editorMode) this.content = undefined;
    if (config.regime !== 'knockout' && !this.episode.isBonusRound() && !isLocalhost())
      rewardedAdsManager.showInterstitial();
    const { GameScene } = mirvane.mainScenes;
    scenes.replaceScene(new GameScene({ level: this, gameOptions }), done);
  }

  getHumanReadableNumber(): number {
    return humanReadableNumber(this.episodeNo, this.levelNo);
  }

  isRegular(): boolean {
    return this.episode.isRegular();
  }

  isCurrentLevel(): boolean {
    const isCurrent = () => this.isRegular() && mirvane.user.isCurrentLevel(this.levelNo, this.episodeNo);
    return this.lastPlay?.wasCurrent ?? isCurrent();
  }

  isPassedLevel(): boolean {
    return mirvane.user.isPassedLevel(this.levelNo, this.episodeNo);
  }

  isHard(): boolean {
    return this.episode.getHardLevels().includes(this.levelNo);
  }

  isTricky(): boolean {
    return this.episode.getTrickyLevels().includes(this.levelNo);
  }

  isNew(): boolean {
    return !this.isPassedLevel() || this.isCurrentLevel();
  }

  isLastLevelOnEpisode(): boolean {
    return this.episode.levels.indexOf(this) === this.episode.levelsPerEpisode - 1;
  }

  isInteractive(): boolean {
    return !mirvane.mainObjects?.shortmeta;
  }

  isClickable(): boolean {
    if (mirvane.config.editorMode) return true;
    if (this.type === Level.TYPE_NOTPASSED || !this.episode.isAvailableToPlay()) return false;
    return this.type === Level.TYPE_CURRENT || this.isInteractive();
  }
}

/** Only some games lead from level to level. */
function playersPlace(): { episode: number; level: number } | undefined {
  const type = mirvane.meta.getType();
  if (type === Metha.HOSE) return mirvane.user;
  return type === Metha.SHORTMETA ? mirvane.meta.getMainObject().getPlace?.() : undefined;
}
