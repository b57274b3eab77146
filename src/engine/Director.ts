import { mirvane } from '../mirvane.ts';
import { actionManager } from './actions/ActionManager.ts';
import { EventEmitter } from './EventEmitter.ts';
import { keepError, throwKeptErrors } from './frameErrors.ts';
import type { Size } from './geometry.ts';
import { host } from './host.ts';
import type { Scene } from './Scene.ts';
import { scheduler } from './Scheduler.ts';
import { sortChangedNodes, stage } from './stage.ts';

interface DirectorEvents {
  /** Once a frame, before drawing. */
  afterUpdate: [seconds: number];
  sceneChanged: [scene: Scene];
  /** The design window has another size. */
  sizeChanged: [size: Size];
  /** The page is no longer seen, or is seen again. */
  hide: [];
  show: [];
  /** The graphics card had lost all pictures. */
  contextRestored: [];
  /** The browser does not give the graphics card back. */
  contextMissing: [];
}

/** Runs the frames and the scenes. */
export class Director extends EventEmitter<DirectorEvents> {
  /** Set once the game has its canvas and its frames run. */
  isStarted = false;
  /** The page still hides the canvas behind a picture of its own. */
  isCovered = false;
  /** How many have been drawn. */
  frames = 0;
  private paused = false;
  private nextScene: Scene | null = null;

  /** The design window in world units. */
  get size(): Size {
    return stage.size;
  }

  get runningScene(): Scene | null {
    return stage.scene;
  }

  /** Browsers take the graphics away from a page now and then. */
  get canDraw(): boolean {
    return stage.painter?.canDraw() !== false;
  }

  get isPaused(): boolean {
    return this.paused;
  }

  setDesignSize(width: number, height: number): void {
    if (width === stage.size.width && height === stage.size.height) return;
    stage.size = { width, height };
    this.trigger('sizeChanged', stage.size);
  }

  /** Shows the scene with the next frame. */
  runScene(scene: Scene): void {
    this.nextScene = scene;
  }

  runSceneNow(scene: Scene): void {
    this.nextScene = null;
    const old = stage.scene;
    if (old === scene) return;
    if (old) {
      old.leaveStage();
      stage.scene = null;
      old.cleanup();
      stage.painter?.release(old);
    }
    stage.scene = scene;
    stage.painter?.showScene(scene);
    scene.enterStage();
    this.trigger('sceneChanged', scene);
  }

  pause(): void {
    if (this.paused) return;
    this.paused = true;
    mirvane.eventBus?.trigger('gamePause');
  }

  resume(): void {
    if (!this.paused) return;
    this.paused = false;
    mirvane.eventBus?.trigger('gameResume');
  }

  /** The app host's way to resume, which may come before the game has started. */
  resumeNative(): void {
    if (this.isStarted) this.resume();
    else host.setTimeout(() => this.resumeNative(), 1000);
  }

  /** One frame: timers, actions, node updates, "afterUpdate", drawing. A paused game is only drawn. */
  step(seconds: number): void {
    try {
      if (!this.paused) this.play(seconds);
    } catch (error) {
      keepError(error);
    }
    stage.scene?.visit();
    sortChangedNodes();
    if (!this.isCovered) stage.painter?.render();
    this.frames++;
    throwKeptErrors();
  }

  private play(seconds: number): void {
    if (this.nextScene) this.runSceneNow(this.nextScene);
    scheduler.step(seconds);
    actionManager.step(seconds);
    scheduler.stepUpdates(seconds);
    this.trigger('afterUpdate', seconds);
  }
}

export const director = new Director();
