import type { Node } from '../../engine/Node.ts';
import type { TextParameters } from '../../engine/text/PlainText.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import type { Level } from '../../levels/Level.ts';
import type { RewardMap } from '../rewards/RewardsList.ts';
import type { DialogueStage } from '../ui/dialogues/Dialogue.ts';
import type { FixedWidthScene } from '../ui/windows/FixedWidthScene.ts';

/** A scene, made for what it shows. Making one has no effect until it is loaded. */
export type MainSceneClass = new (options?: { level?: Level; gameOptions?: object }) => FixedWidthScene;

/** What a level is started with. */
export interface PlayOptions {
  level?: Level;
  /** What the level is played for, where levels belong to buildings. */
  building?: unknown;
  /** Its window has led to the level. */
  mission?: Mission;
  /** The next level follows one that was won. */
  playNext?: true;
  /** The same level once more: whoever does not want that leaves it. */
  replay?: true;
}

/** What a place around the levels is made of. */
export interface MethaConfig {
  questItems?: readonly string[];
  dialogues?: Partial<Record<string, readonly DialogueStage[]>>;
}

export interface GiftOfProgress {
  /** Asks the player whether he wants it. */
  text: { key: string; parameters?: TextParameters };
  take(): void;
}

/** What is around the levels: a home, a farm, a way from level to level. */
export interface MainObject {
  gamePlayed(outcome: unknown, game: unknown): void;
  /** What the next level is, and which building it is played for. */
  chooseLevel?(options: PlayOptions): PlayOptions;
  /** The player's place, where levels are counted apart from the player's record. */
  getPlace?(): { episode: number; level: number };
  /** As the server keeps it; a map of levels follows the player's record. */
  getInfo?(): object;
  updateInfo?(info: unknown): void;
  readConfig?(): MethaConfig;
  /** A place that the help desk offers the player there; nothing if there is no such place. */
  readGift?(progress: object): GiftOfProgress | undefined;
  wantsToReplay?(done: () => void, options: PlayOptions): void;
  /** Leads to duels against other players, and shows what the last of them has brought. */
  knockoutGame?: {
    wantsToPlay?(done: () => void, options: PlayOptions): void;
    openWindow?(done: () => void): void;
  };
}

/** An episode as a map of levels shows it. */
export interface EpisodeOnMap {
  readonly pageNo: number;
  isComingSoon(): boolean;
  animatePass(done: () => void): void;
  animateOpen(done: () => void): void;
}

/** Leads from episode to episode. */
export interface LevelMap {
  episodes: readonly EpisodeOnMap[];
  /** The player is on his way to the next one. */
  changeEpisodeAnimation: boolean;
  gotoNextEpisode(done: () => void, options: { target: number }): void;
  /** Another game has taken the place of the player's. */
  reset(episode: number): void;
}

/** By their kinds. Each says besides what a won level may make possible there. */
export interface MainObjects {
  hose?: MainObject & Partial<LevelMap> & { isStarChestFull?(): boolean };
  farm?: MainObject & {
    isCompleted(): boolean;
    getBuilding(): { getQuest(): { isCompleted(): boolean } };
    justCollectedDialogue: boolean;
  };
  home?: MainObject & {
    isCompleted(): boolean;
    getFurnitureToUpgrade(): { getInfo(): { cost: number } } | undefined;
    stars: number;
    amountLevelStars(level: Level): number;
  };
  shortmeta?: MainObject & { multiplyRewards(): void; incLevel(): void };
  simple?: MainObject & {
    canMoveNext(): boolean;
    stars: number;
    getRequiredStars(): number;
    amountLevelStars(level: Level): number;
  };
  none?: MainObject;
  rorodov?: MainObject;
}

/** How levels are started from outside of the board. */
export interface LevelDoors {
  /** The player has no energy left. */
  openLivesShop(): void;
  /** The player's next level costs a life, and he has none. */
  lacksLife(): boolean;
  start(done: () => void, choice: PlayOptions): void;
  /** Boosters are offered before a level starts. */
  hasBoostersBefore(): boolean;
  openLevelStart(options: PlayOptions): void;
  /** What the player gets of a prize that was not made for him alone. */
  suitPrize(prize: RewardMap): RewardMap;
  /** For shops: what the player has of gold and boosters; nothing as long as he has no boosters. */
  createPurse(): Purse | undefined;
  /** Boosters of a gift that are left to chance become real ones. */
  setRandomBoostersReward(reward: RewardMap): RewardMap;
}

export interface Purse extends Node {
  display(): void;
  hide(): void;
}
