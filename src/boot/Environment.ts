/*
 * Keeps the current scene, episode and level, and holds back work while the page is hidden.
 * `start` copies the player's place and subscribes to the director's "hide" and "show", which
 * drive `paused`. Callbacks given to `whenShow` run at once or wait in a list, which is emptied a
 * moment after the page has come back. Changes of scene and of windows report the visible screen
 * to `mirvane.firebase`, if there is one.
 */
import { director } from '../engine/Director.ts';
import { host, type TimerId } from '../engine/host.ts';
import { toArray } from '../engine/util/collections.ts';
import { mirvane } from '../mirvane.ts';

/** After its return a page needs a moment until everything works again. */
const SHOW_DELAY = 300;

/**
 * The union of the values, 'loaderScene' | 'main' | 'game' and so on: a new static whose name
 * begins with SCENE_ joins it by itself.
 */
export type SceneName = (typeof Environment)[Extract<keyof typeof Environment, `SCENE_${string}`>];

/** Knows where the player is, and whether the page is seen. */
export class Environment {
  static readonly SCENE_LOADER = 'loaderScene';
  static readonly SCENE_MAIN = 'main';
  static readonly SCENE_GAME = 'game';
  static readonly SCENE_EDITOR = 'editor';
  static readonly SCENE_ADMINISTRATOR = 'administrator';
  static readonly SCENE_COMICS = 'comics';
  static readonly SCENE_HEROES = 'heroes';
  static readonly SCENE_DAILY_CUP = 'dailycup';
  static readonly SCENE_SORNEL = 'sornel';
  static readonly SCENE_CHAT = 'chat';
  static readonly SCENE_WYSIWYG = 'wysiwyg';
  static readonly SCENE_BONUS_WORLD = 'bonusworld';
  static readonly SCENE_SLOT_MACHINE = 'slotmachine';
  static readonly SCENE_MINE = 'mine';
  static readonly SCENE_ATLAS_ANALYZER = 'atlasanalyzer';

  scene: string | undefined;
  episodeNo: number | string = 0;
  levelNo = 0;
  /** While the page is hidden, and a moment longer. */
  paused = false;
  /** How often the page was shown again: tells whether it was away in the meantime. */
  onShowCounter = 0;
  /**
   * Set at the show event itself, so it lies SHOW_DELAY before the end of the pause.
   */
  onShowTime = host.now();
  private onShowCallbacks: (() => void)[] = [];
  private showTimer: TimerId | undefined;

  start(): this {
    this.episodeNo = mirvane.user.episode;
    this.levelNo = mirvane.user.level;
    director.on('hide', () => this.onHide(), this);
    director.on('show', () => this.onShow(), this);
    return this;
  }

  setScene(name: string): void {
    this.scene = name;
    this.reportScreen();
  }

  getScene(): string | undefined {
    return this.scene;
  }

  hasScene(names: readonly string[]): boolean {
    return this.scene !== undefined && names.includes(this.scene);
  }

  /**
   * Both sides are compared as texts, since an episode may be a number or a string: 5 matches '5',
   * alone or in a list.
   */
  hasEpisode(episodes: number | string | readonly (number | string)[]): boolean {
    return toArray(episodes).map(String).includes(String(this.episodeNo));
  }

  /**
   * These are arrow fields, so they keep their `this` when handed over as callbacks.
   */
  isLoaderScene = () => this.scene === Environment.SCENE_LOADER;
  isMainScene = () => this.scene === Environment.SCENE_MAIN;
  isGameScene = () => this.scene === Environment.SCENE_GAME;
  isEditorScene = () => this.scene === Environment.SCENE_EDITOR;
  isAdministratorScene = () => this.scene === Environment.SCENE_ADMINISTRATOR;
  isComicsScene = () => this.scene === Environment.SCENE_COMICS;
  isHeroesScene = () => this.scene === Environment.SCENE_HEROES;
  isDailyCupScene = () => this.scene === Environment.SCENE_DAILY_CUP;
  isChatScene = () => this.scene === Environment.SCENE_CHAT;
  isWysiwygScene = () => this.scene === Environment.SCENE_WYSIWYG;
  isBonusWorldScene = () => this.scene === Environment.SCENE_BONUS_WORLD;
  isSlotMachineScene = () => this.scene === Environment.SCENE_SLOT_MACHINE;
  isMineScene = () => this.scene === Environment.SCENE_MINE;
  isAtlasAnalyzerScene = () => this.scene === Environment.SCENE_ATLAS_ANALYZER;

  isSceneWithPreview(): boolean {
    return this.isEditorScene() || this.isAdministratorScene() || this.isWysiwygScene();
  }

  /**
   * An empty name becomes undefined too; otherwise the `??` in `getScreen` would keep it instead
   * of falling back to the scene.
   */
  getActiveWindow(): string | undefined {
    return mirvane.windows?.currentWindow()?.name || undefined;
  }

  getScreen(): string | undefined {
    return this.getActiveWindow() ?? this.scene;
  }

  onOpenWindow(): void {
    this.reportScreen();
  }

  onCloseWindow(): void {
    this.reportScreen();
  }

  private reportScreen(): void {
    mirvane.firebase?.setScreenName(this.getScreen(), this.scene);
  }

  whenShow(callback: () => void): void {
    if (this.paused) this.onShowCallbacks.push(callback);
    else callback();
  }

  onHide(): void {
    this.paused = true;
    // A page hidden again within the delay stays paused: without this the timer would run the
    // waiting callbacks unseen. They stay in the list for the next show.
    host.clearTimeout(this.showTimer);
  }

  onShow(): void {
    this.onShowTime = host.now();
    this.onShowCounter++;
    host.clearTimeout(this.showTimer);
    this.showTimer = host.setTimeout(() => {
      this.paused = false;
      // The list is exchanged before the loop. If the first of three callbacks hides the page,
      // `whenShow` puts the other two into the new list, in their order; pushing them to the list
      // being walked would never end.
      const callbacks = this.onShowCallbacks;
      this.onShowCallbacks = [];
      // The page may be hidden again by one of them.
      for (const callback of callbacks) this.whenShow(callback);
    }, SHOW_DELAY);
  }
}

/** The function, called only while the page is seen. */
export function whenShow<T, A extends unknown[]>(func: (this: T, ...args: A) => void) {
  // A plain function, so that `this` of the call reaches `func`. Delayed calls keep their own
  // arguments and each of them runs later; the result of `func` is dropped.
  return function (this: T, ...args: A): void {
    mirvane.environment.whenShow(() => func.apply(this, args));
  };
}
