import { EventEmitter } from '../../engine/EventEmitter.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import type { Level } from '../Level.ts';
import { Counter } from './Counter.ts';
import { GameSaver, type SavedGame, storeKeyOf } from './GameSaver.ts';
import { GameTimer } from './GameTimer.ts';
import { UserStatus } from './UserStatus.ts';

/** What whoever opens a game tells it. */
export type GameOptions = object;

/**
 * The base of the game on a level or board. It keeps to the page and slot that it was made with. Its counter is off until
 * the game is ready to play.
 */
export class GameBase<Own = never> extends EventEmitter<{ stop: [] } | Own> {
  savedGame: SavedGame;
  readonly timer = new GameTimer();
  readonly counter = new Counter();
  readonly userStatus = new UserStatus();
  stopped = false;

  constructor(
    readonly level: Level,
    readonly options: GameOptions = {},
  ) {
    super();
    this.counter.turnOff();
    this.savedGame = this.loadSave();
    Random.randomSeed();
  }

  /** Where the save of a level or a board lies. */
  static getStoreKey({ episode, levelNo }: Pick<Level, 'episode' | 'levelNo'>): string {
    // A cup borrows levels that the player may have begun on his own way.
    const isCup = episode.type === 'dailycup';
    return GameBase.storeKeyOf(
      episode.slot || (isCup ? `dailycup${episode.episodeNo}` : episode.episodeNo),
      levelNo,
    );
  }

  static readonly storeKeyOf = storeKeyOf;

  /** A timer of the game: nothing happens when it has stopped by then. */
  setTimeout(callback: () => void, milliseconds: number): TimerId {
    return host.setTimeout(() => {
      if (!this.stopped) callback();
    }, milliseconds);
  }

  /** What is kept of the game. */
  getInfo(): object {
    return {};
  }

  getInitialInfo(): SavedGame {
    return {};
  }

  storeSave(): void {
    GameSaver.saveInfo(GameBase.getStoreKey(this.level), this.getInfo());
    mirvane.synchronizer?.addUpdateTask(`games${this.level.episode.slot}`);
  }

  private loadSave(): SavedGame {
    const saved = GameSaver.load(GameBase.getStoreKey(this.level));
    return saved && Object.keys(saved).length > 0 ? saved : this.getInitialInfo();
  }

  stop(): void {
    this.counter.turnOff();
    this.userStatus.destructor();
    mirvane.menuBar.stopItems();
    this.stopped = true;
    this.trigger('stop');
  }
}
