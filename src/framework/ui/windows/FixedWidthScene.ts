import { styles } from '../../../boot/base/styles.ts';
import { Environment } from '../../../boot/Environment.ts';
import { system } from '../../../boot/native/system.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { isPlayableAdvert } from '../../../boot/shortcuts.ts';
import { director } from '../../../engine/Director.ts';
import { keepError } from '../../../engine/frameErrors.ts';
import { type Point, rectGetCenter } from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { Scene } from '../../../engine/Scene.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { unique } from '../../../engine/util/collections.ts';
import type { Pieces } from '../../../engine/util/pieces.ts';
import type { Level } from '../../../levels/Level.ts';
import { mirvane } from '../../../mirvane.ts';
import { HORIZONTAL } from '../kit/constants.ts';
import { getSafeArea, getSceneScale, getSceneSize } from '../kit/scene.ts';
import { createPatternSprite, createScale9Sprite, Scale9Rect } from '../kit/sprites.ts';
import { Layout } from '../Layout.ts';
import { Spine } from '../views/Spine.ts';
import { ShadowView } from './ShadowView.ts';
import { sceneBars } from './sceneBars.ts';
import { WINDOWS_ZORDER } from './zOrders.ts';

/** What lies behind a scene: the first of the kinds that is given. */
export interface BackgroundStyles {
  /** A picture; the other kinds may use it too. */
  background?: string;
  /** A picture that is repeated over the window. */
  pattern?: string;
  /** The background stands side by side as often as the scene is wide. */
  horizontalPattern?: boolean;
  /** A frame whose middle stretches. */
  scale9?: string;
  /** A skeleton that moves for ever. */
  movableAnimation?: string;
  /** A skeleton that moves on the background. */
  animation?: string;
  skin?: string;
  /** A skeleton that moves before a board, along the lower edge of the screen. */
  topAnimation?: string;
  /** Instead of covering the window. */
  scale?: number;
  /** How far it follows a board to each side, in parts of the window and as far as it covers that. */
  reach?: Point;
}

export interface AudioStyles {
  res: string;
  /** Seconds. */
  delay?: number;
  fadeIn?: number;
}

const BACKGROUND_ZORDER = -10;
const LANDSCAPE = 0;
const PORTRAIT = 1;

export interface SceneOptions {
  /** Loaded before anything else of the scene. */
  level?: Level;
}

/** The node of fixed height that everything in a scene lies in. */
export type InnerScene = Node & { resizeScale: number };
type Background = Node & { animation?: Spine };

/**
 * Every scene of the game: the bundles that it needs, its background and music, and how it follows the window.
 * Making one has no effect; the scene manager prepares, shows, loads and builds it in turn.
 */
export class FixedWidthScene extends Scene {
  /** A change of the window's size may interrupt the flow that runs. */
  static canDistractChangeSize = false;
  /** Changes that could not be followed yet. */
  static changedSize = false;
  static changedOrientation = false;

  readonly level: Level | undefined;
  /** The bundles that the scene holds, once it is prepared. */
  override bundles: readonly string[] = [];
  /** What the scene before has handed over, loaded. */
  prevSceneBundles: readonly string[] = [];
  /** There from `onSceneLoaded` on. */
  scene!: InnerScene;
  /** For what flies above the windows. */
  movingNode!: Node;
  currentOrientation = LANDSCAPE;
  needDisplayIntro = false;
  /**
   * For one frame: nodes add to it in their `visit`. What a callback moves into the layer that it is given is drawn
   * right above the shade, or above everything while there is none.
   */
  shadowVisitQueue: ((layer: Node) => void)[] = [];
  afterVisitShadowProcessing = false;
  private shade: ShadowView | undefined;
  /** Windows stay below it while it is shown. */
  upMenuBar: Node | undefined;
  upMenuButtons: Node | undefined;
  sideBar: Node | undefined;
  downToolBar: Node | undefined;
  treasureBag: Node | undefined;
  restoreProgress: Node | undefined;
  background: Background | undefined;
  backgroundStyles: BackgroundStyles | undefined;
  /** The background is larger than the window by this. */
  bgScaleMargin = 1;
  /** Whether a narrower window shrinks the content; otherwise it is laid out anew. */
  changeSizeResizeScale = true;
  /** Needs a wider window than others. */
  isWide = false;
  /** A game is played here. */
  isGame = false;
  /** Its game has ended, and the player has not been shown what follows. */
  wantsOutcome = false;
  playChangeOutcome?(): void;
  /** Called when the last window closes. */
  onShow?(): void;

  constructor({ level }: SceneOptions = {}) {
    super();
    this.level = level;
    // Before it has content, a scene has nothing to lay out, whatever its class adds.
    const { onChangeSize } = this;
    this.onChangeSize = (isOtherOrientation) => {
      if (this.scene) onChangeSize.call(this, isOtherOrientation);
    };
  }

  /** The bundles that the scene needs besides "main". */
  listBundles(): readonly string[] {
    return [];
  }

  /** The bundle that the player will need soonest of those that are missing. */
  findLateBundle(_isMissing: (name: string) => boolean): string | undefined {
    return undefined;
  }

  // ---- the steps of a scene change

  prepareLoad(done: () => void): void {
    const { level } = this;
    mirvane.meta.compound(done, [
      (next) => (level ? level.load(next) : next()),
      (next) => {
        mirvane.eventManager.setCurrentFeatures();
        mirvane.skins.update();
        this.bundles = this.calcBundles();
        this.preferredBundles = undefined;
        next();
      },
    ]);
  }

  /** Asking has no effect. */
  calcBundles(): string[] {
    const tools = mirvane.config.debugMode ? ['dev_resources', 'orangery'] : [];
    const names = [...this.listBundles(), 'main', ...tools, ...(mirvane.skins.getBundles() ?? [])];
    return unique(names).filter((name) => bundles[name]);
  }

  /** What can be made while the curtains close. The scene's files may still be on their way. */
  *makeAhead(): Pieces {}

  load(done: () => void): void {
    const missing = this.bundles.filter((name) => !this.prevSceneBundles.includes(name));
    mirvane.bundleLoader.loadBundles(missing, {
      waitNoSounds: true,
      onSuccess: done,
      onFailure: () => {
        const { meta } = mirvane;
        // The flow ends with the page: nothing else may start.
        const flow = { focus: 'loadSceneBundlesFailure', action: () => loadingHooks.openRestartWindow() };
        meta.displayNow(flow);
      },
    });
  }

  unload(nextScene: { bundles?: readonly string[]; prevSceneBundles?: readonly string[] }): void {
    this.level?.unload();
    const { bundleLoader } = mirvane;
    this.bundles = [...this.bundles, ...mirvane.lateBundles.close()];
    // Of a scene that was left while it loaded, some are still on their way: the next one asks for them again.
    const kept = this.bundles.filter(
      (name) => nextScene.bundles?.includes(name) && bundleLoader.isLoaded(name),
    );
    nextScene.prevSceneBundles = kept;
    bundleLoader.deleteBundles(this.bundles.filter((name) => !kept.includes(name)));
    bundleLoader.clearUnusedResources();
  }

  isLoaded(): boolean {
    return this.bundles.length > 0 && mirvane.bundleLoader.isLoaded(this.bundles);
  }

  onSceneLoaded(sceneName: string = Environment.SCENE_MAIN): void {
    mirvane.wideMode.refresh();
    mirvane.environment.setScene(sceneName);
    this.setContentSize(director.size);
    this.currentOrientation = this.calcOrientation();
    this.scene = Object.assign(new Node(), { resizeScale: 1 });
    this.scene.setAnchorPoint(0.5, 0.5);
    this.fitInnerScene();
    this.addChild(this.scene);
    this.movingNode = new Node();
    this.scene.addChild(this.movingNode, WINDOWS_ZORDER + 3);
    this.addShadow();
    this.backgroundStyles = this.getBackgroundStyles();
    this.setBackground();
    const isEditor = mirvane.environment.isEditorScene();
    this.needDisplayIntro = !(isEditor && ['merge', 'tile3'].includes(mirvane.config.type));
    this.addTreasureBag();
    this.addMenuBar();
    this.addSideBar();
    this.addToolbar();
    if (mirvane.config.debugMode && !mirvane.config.wysiwygMode) this.addSnapshotbar();
    mirvane.windows?.reset();
    this.startMusic();
    this.addRestoreProgress();
    this.clearColor = styles.FixedWidthScene.clearColor;
  }

  private startMusic(): void {
    if (isPlayableAdvert()) return;
    const { res, delay = 0, fadeIn = 0 } = this.getAudioStyles();
    this.scheduleOnce(() => {
      mirvane.audio.insertDisk(res);
      mirvane.audio.fadeIn(fadeIn);
    }, delay);
  }

  getAudioStyles(): AudioStyles {
    return styles.FixedWidthScene.sound;
  }

  onTransitionAnimationDidStart(): void {
    mirvane.audio.fadeOut(0.1);
  }

  // ---- the intro, played when the player is first free to act

  displayIntro(): void {
    this.needDisplayIntro = false;
    mirvane.meta.displayIfFree({
      focus: 'Scene.intro',
      control: this.introControls(),
      action: (done) => this.playIntro(done),
    });
  }

  introControls(): readonly string[] {
    return [];
  }

  playIntro(done: () => void): void {
    done();
  }

  // ---- what the interface adds

  addShadow(): void {
    this.shade = this.scene.addChild(ShadowView.create());
  }

  override visit(): void {
    this.shadowVisitQueue = [];
    super.visit();
    this.afterVisitShadow();
  }

  afterVisitShadow(): void {
    const queue = this.shadowVisitQueue;
    this.shadowVisitQueue = [];
    this.afterVisitShadowProcessing = true;
    const layer = this.shade?.shadow.visible ? this.shade : this;
    for (const show of queue)
      try {
        show(layer);
      } catch (error) {
        keepError(error);
      }
    this.afterVisitShadowProcessing = false;
  }

  addMenuBar(): void {
    const isRebuilt = this.upMenuBar !== undefined;
    this.upMenuButtons?.removeFromParent();
    this.upMenuButtons = sceneBars.addControlButtons?.(this.scene);
    const { x, width } = this.upMenuButtons ?? { x: this.scene.width, width: 0 };
    this.upMenuBar?.removeFromParent();
    this.upMenuBar = sceneBars.addMenuBar?.(this.scene, x - width / 2);
    if (isRebuilt) mirvane.menuBar.showEnabledItems();
  }

  addSideBar(): void {
    this.sideBar?.removeFromParent();
    this.sideBar = sceneBars.addSideBar?.(this.scene);
  }

  addToolbar(): void {
    this.downToolBar?.removeFromParent();
    this.downToolBar = sceneBars.addToolbar?.(this.scene);
  }

  addTreasureBag(): void {
    this.treasureBag?.removeFromParent();
    this.treasureBag = sceneBars.addTreasureBag?.(this.scene);
  }

  addSnapshotbar(): void {}

  addRestoreProgress(): void {
    this.restoreProgress = sceneBars.addRestoreProgress?.(this.scene);
  }

  /** What the exit button does. */
  closeAction(): void {
    mirvane.meta.displayIfFree({
      focus: 'closeScene',
      action: (done) => mirvane.travelBook?.gotoMainScene?.(done),
    });
  }

  override getPreferredBundles(): readonly string[] {
    return (super.getPreferredBundles() ?? []).filter((name) => name !== 'dev_resources');
  }

  // ---- the background

  getBackgroundStyles(): BackgroundStyles | undefined {
    return mirvane.skins.getSlot('sceneBg') ?? styles.FixedWidthScene.background;
  }

  setBackground(): void {
    if (!this.backgroundStyles || mirvane.gameModes.noBg) return;
    const background: Background = this.createBackground(this.backgroundStyles);
    const { animation, skin } = this.backgroundStyles;
    if (animation) {
      background.animation = new Spine(animation);
      if (skin) background.animation.setSkin(skin);
      background.animation.setAnimation(0, 'animation', true);
      background.addChild(background.animation);
    }
    this.background = background;
    this.updateBackgroundScale();
    this.updateBackgroundPosition();
    this.scene.addChild(background, BACKGROUND_ZORDER);
  }

  private createBackground(style: BackgroundStyles): Node {
    if (style.pattern) {
      const container = new Node();
      container.setAnchorPoint(0.5, 0.5);
      container.setContentSize(this.width, this.height + 2);
      container.addChild(createPatternSprite(style.background ?? style.pattern, container.getContentSize()));
      return container;
    }
    if (style.horizontalPattern) return this.createRow(style.background!);
    if (style.scale9) return createScale9Sprite(style.scale9, Scale9Rect.TwoPixelXY);
    if (style.movableAnimation) {
      const spine = new Spine(style.movableAnimation);
      spine.setAnimation(0, 'animation', true);
      return spine;
    }
    return new Sprite(style.background);
  }

  /** As many pictures side by side as the scene is wide, and two at least. */
  private createRow(picture: string): Node {
    const width = new Sprite(picture).width || this.scene.width;
    const count = Math.max(Math.ceil(this.scene.width / width), 2);
    const pictures = Array.from({ length: count }, () => new Sprite(picture));
    return Layout.create(pictures, { direction: HORIZONTAL, y: 0 });
  }

  /** An extra factor on the scale at which the background covers the window. */
  getBackgroundScaleCoef(): number {
    return 1;
  }

  updateBackgroundScale(): void {
    const { backgroundStyles, bgScaleMargin: margin } = this;
    const { background } = this;
    if (!background || !backgroundStyles) return;
    if (background instanceof NineSlice)
      background.setContentSize(this.width * margin + 2, this.height * margin + 2);
    else if (backgroundStyles.scale !== undefined) background.setScale(backgroundStyles.scale);
    else {
      background.stopAllActions();
      const cover = Math.max(this.width / background.width, this.height / background.height);
      background.setScale(((cover * margin) / this.scene.resizeScale) * this.getBackgroundScaleCoef());
    }
    const { width, height, animation } = background as Background;
    animation?.setPosition(Math.round(width / 2), Math.round(height / 2));
  }

  updateBackgroundPosition(): void {
    this.background?.setPosition(this.getMiddle());
  }

  // ---- the window's size

  /** Apps never turn: they count as wide. */
  calcOrientation(): number {
    if (system.isNative || typeof window === 'undefined') return LANDSCAPE;
    return window.innerHeight < window.innerWidth ? LANDSCAPE : PORTRAIT;
  }

  /** A step that builds the scene anew for the other orientation. */
  getRefreshSceneActionOnChangeSize(): ((done: () => void) => void) | false {
    return false;
  }

  onChangeSize(isOtherOrientation = false): void {
    const orientation = this.calcOrientation();
    if (orientation !== this.currentOrientation || isOtherOrientation) {
      if (orientation === this.currentOrientation && !mirvane.platform.traits.rebuildsUnturned) return;
      this.currentOrientation = orientation;
      const action = this.getRefreshSceneActionOnChangeSize();
      if (action) {
        this.refreshScene(action);
        return;
      }
    }
    const { size } = director;
    const middle = rectGetCenter(getSafeArea());
    const isMoved = this.scene.x !== middle.x || this.scene.y !== middle.y;
    if (size.width !== this.width || size.height !== this.height || isMoved) this.resize();
  }

  private refreshScene(action: (done: () => void) => void): void {
    const { meta } = mirvane;
    const flow = { focus: `refreshSceneOnChangeSize${host.now()}`, action };
    if (meta.isFocused() && !FixedWidthScene.canDistractChangeSize) {
      FixedWidthScene.changedOrientation = true;
      return;
    }
    FixedWidthScene.canDistractChangeSize = false;
    meta.displayNow(flow);
  }

  private resize(): void {
    if (mirvane.meta.isFocused() && !FixedWidthScene.canDistractChangeSize)
      FixedWidthScene.changedSize = true;
    this.setContentSize(director.size);
    mirvane.wideMode.refresh();
    if (this.changeSizeResizeScale) {
      this.placeInnerScene(Math.min(getSceneScale(), getSafeArea().width / this.scene.width));
    } else {
      this.fitInnerScene();
      this.addSideBar();
    }
    if (!mirvane.gameModes.noBg) {
      this.updateBackgroundScale();
      this.updateBackgroundPosition();
    }
    if (mirvane.windows?.currentWindow()?.pointsAtBars) FixedWidthScene.changedSize = true;
    else {
      this.addMenuBar();
      this.addToolbar();
    }
    mirvane.eventBus.trigger('changeSceneSize');
  }

  /** The middle of the window, in the inner node. */
  protected getMiddle(): Point {
    return this.scene.convertToNodeSpace({ x: this.width / 2, y: this.height / 2 });
  }

  private fitInnerScene(): void {
    this.scene.setContentSize(getSceneSize());
    this.placeInnerScene(getSceneScale());
  }

  private placeInnerScene(scale: number): void {
    this.scene.resizeScale = scale;
    this.scene.setScale(scale);
    this.scene.setPosition(rectGetCenter(getSafeArea()));
  }
}
