/*
 * Ties the life of a game to that of its scene. Once the scene has loaded, the level is written to
 * the environment, the subclass opens the game, and scenes.stopGame becomes the way to end it.
 * Ending it triggers the game's stop event, which comes back here and detaches the scene from the
 * window's size.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { Environment } from '../../boot/Environment.ts';
import { logEvent } from '../../boot/logEvent.ts';
import {
  type AudioStyles,
  FixedWidthScene,
  type SceneOptions,
} from '../../framework/ui/windows/FixedWidthScene.ts';
import { mirvane } from '../../mirvane.ts';
import type { Level } from '../Level.ts';
import type { GameBase, GameOptions } from './GameBase.ts';

export interface GameSceneOptions extends SceneOptions {
  gameOptions?: GameOptions;
}

/** A scene in which a game is played. The game begins when the scene is there, and ends before the next scene loads. */
export abstract class GameSceneBase<Played extends GameBase> extends FixedWidthScene {
  /**
   * Unset until onSceneLoaded has run, so nothing that is called earlier may read it.
   */
  game!: Played;
  private readonly gameOptions: GameOptions;

  constructor({ gameOptions = {}, ...options }: GameSceneOptions = {}) {
    super(options);
    this.gameOptions = gameOptions;
  }

  protected abstract openGame(level: Level, options: GameOptions): Played;

  override listBundles(): readonly string[] {
    // A scene without a level, or a level whose content is not there yet, asks for the first
    // bundle alone.
    return ['dialogues_minimal', ...(this.level?.content?.bundles ?? [])];
  }

  override onSceneLoaded(sceneName: string = Environment.SCENE_GAME): void {
    const level = this.level!;
    const { environment, scenes } = mirvane;
    environment.levelNo = level.levelNo;
    environment.episodeNo = level.episodeNo;
    environment.setScene(sceneName);
    const game = this.openGame(level, this.gameOptions);
    this.game = game;
    // The function replaces itself before it stops the game, so a second call, even from a
    // listener of the stop event, does nothing.
    scenes.stopGame = () => {
      scenes.stopGame = () => {};
      game.stop();
    };
    game.on('stop', () => this.onStop(), this);
    super.onSceneLoaded(sceneName);
    if (level.isRegular()) logEvent(EVENTS.STATS.LEVEL_START, { hash: level.hash });
  }

  override getAudioStyles(): AudioStyles {
    const { sound } = styles.GameScene;
    return { ...sound, res: mirvane.skins.getSlot('gameAudio') ?? sound.res };
  }

  /** What is left on the screen no longer follows the window. */
  protected onStop(): void {
    // Set on the instance, where it hides the method of the class for this scene alone.
    this.onChangeSize = () => {};
  }
}
