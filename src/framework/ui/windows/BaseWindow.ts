import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { HeldBundles } from '../../../boot/resources/HeldBundles.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { inputDispatcher, listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import { Node } from '../../../engine/Node.ts';
import { checkStatus, unique } from '../../../engine/util/collections.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { Opener } from '../../core/Metha.ts';
import { getSafeArea } from '../kit/scene.ts';
import { showLoading } from './loadingIndicator.ts';
import { WINDOWS_ZORDER } from './zOrders.ts';

/** Seconds that the player waits for a window, and without a network. */
const PATIENCE = { usual: 5, cutOff: 0.5 };

/** Lets the player share what the window tells. */
export interface ShareCheckBoxDoor extends Node {
  updateState(): void;
  hide(atOnce?: boolean): void;
  /** Shares when it is ticked. */
  onWindowClose(done: () => void): void;
}

/**
 * The base of all windows: place, bundles, and the way from opening to closing. Making a window has no effect;
 * `open` puts it on top of the others at once and shows it when its bundles are there.
 */
export abstract class BaseWindow extends Node {
  /** What the window holds while it is open. */
  override bundles: readonly string[] = [];
  /** Stands over the scene itself instead of in its inner node. */
  protected parentScene = false;
  isBundlesLoaded = false;
  /** Its content was built; a window that gives that up leaves at once. */
  initializedSuccess = false;
  /** Its closing has begun. */
  closed = false;
  /** Windows opened later wait below it. */
  alwaysOnTop = false;
  /** Milliseconds between loading and showing. */
  displayDelay: number | undefined;
  /** Points the player to a place and leaves the window below in sight. */
  isForce = false;
  /** Points at bars of the scene, which therefore must not be built anew. */
  pointsAtBars = false;
  loading: Node | undefined;
  shareCheckBox: ShareCheckBoxDoor | undefined;
  /** Called once, when the window has left the others. */
  readonly closeAnimationCallbacks: (() => void)[] = [];
  /** What the phone's Back key and Escape do. */
  closeByBackButton: (() => void) | undefined;
  private readonly heldBundles = new HeldBundles();
  private isAskedFor = false;

  abstract readonly styles: { shadow?: boolean };
  /** Builds the content, and does so again when the device is turned. */
  protected abstract onWindowLoaded(): void;
  protected abstract popUpAnimation(): void;
  abstract closeAnimation(done: () => void): void;
  /** Milliseconds. */
  abstract closeDuration(): number;
  protected abstract touchInShadow(touch: Touch): boolean;
  protected abstract onTouchInShadow(touch: Touch): void;

  /** The bundles that the window needs besides "windows". */
  listBundles(): readonly string[] {
    return [];
  }

  /** Units that it shows, and bundles of other pictures, for which nobody waits when it opens. */
  listLatePictures(): readonly (UnitReference | string)[] {
    return [];
  }

  /** Open the windows to which this one leads, as far as they have bundles of their own. */
  listNext(): readonly Opener[] {
    return [];
  }

  /** Asking has no effect. */
  calcBundles(): string[] {
    const names = [...this.listBundles(), ...(mirvane.skins.getBundles() ?? []), 'windows'];
    return unique(names).filter((name) => bundles[name]);
  }

  /** May be overridden to load more; one of the two has to be called. */
  load(onSuccess: () => void, onFailure: (errors?: unknown) => void): void {
    this.heldBundles.load(this.bundles, { onSuccess, onFailure, waitNoSounds: true });
  }

  /** Flows open their windows through `openWindow` of `meta`, which waits for their end. */
  open(): this {
    const { foreseen, list } = mirvane.windows;
    if (foreseen) {
      foreseen.push(this);
      return this;
    }
    if (this.closed || list.includes(this)) {
      throwAsync(`Opening a window again: ${this.name}`);
      return this;
    }
    this.guard(() => this.takePlace());
    return this;
  }

  private takePlace(): void {
    this.isAskedFor = mirvane.windows.isAskedFor();
    this.getScreenParent().addChild(this, this.zOrder || WINDOWS_ZORDER);
    this.renderGroup = true;
    this.adjustBaseWindow();
    mirvane.windows.add(this);
    listenTouch(this, {
      swallow: true,
      onBegan: (touch) => this.onTouchStart(touch),
      onEnded: (touch) => this.onTouchEnd(touch),
    });
    const follow = () => {
      this.adjustBaseWindow();
      if (this.hasAppeared()) this.onChangeSceneSize();
    };
    mirvane.eventBus.on('changeSceneSize', follow, this);
    this.bundles = this.calcBundles();
    this.load(
      this.createListener(() => {
        this.hideLoading();
        this.guard(() => this.runWindow());
      }),
      this.createListener((errors?: unknown) => {
        if (!checkStatus(errors, 404)) {
          this.leaveUnseen();
          return;
        }
        this.deleteSelf();
        // Everything but this window is there.
        loadingHooks.openRestartWindow({ canGoOn: true });
      }),
    );
    if (!this.parent || this.isBundlesLoaded) return;
    this.loading = showLoading(this);
    const leave = () => {
      if (!this.isBundlesLoaded) this.leaveUnseen();
    };
    const { bundleLoader } = mirvane;
    const isHopeless = bundleLoader.isCutOff && !bundleLoader.areAtHand(this.bundles);
    this.scheduleOnce(leave, isHopeless ? PATIENCE.cutOff : PATIENCE.usual);
  }

  /** The player goes on without it. Its pictures are fetched all the same: it will open at the next attempt. */
  private leaveUnseen(): void {
    mirvane.lateBundles.hold(this.bundles);
    this.deleteSelf();
    this.onMissed();
  }

  /** It has left before the player saw it. */
  protected onMissed(): void {
    mirvane.windows.miss(this.isAskedFor);
  }

  /** A window with an error in it leaves, and the flow that waits for it goes on. */
  protected guard(build: () => void): void {
    try {
      build();
    } catch (error) {
      throwAsync(error);
      this.deleteSelf();
    }
  }

  private getScreenParent(): Node {
    const scene = getRunningScene()!;
    if (mirvane.config.wysiwygMode) return scene.emulatorScene ?? scene;
    return this.parentScene || scene.windowsContainer ? scene : (scene.scene ?? scene);
  }

  /** Covers all that is safe of the screen, at its own size, whatever the scene's scale. */
  protected adjustBaseWindow(): void {
    const { parent } = this;
    if (!parent) return;
    const area = mirvane.config.wysiwygMode ? parent.getBoundingBoxToWorld() : getSafeArea();
    this.setContentSize(area);
    this.setScale(1 / Node.GetHierarchyScale(parent).x);
    this.setPosition(parent.convertToNodeSpace(area));
    this.loading?.setPosition(this.width / 2, this.height / 2);
  }

  /** The screen has another size, or another shape. */
  protected onChangeSceneSize(): void {}

  isCurrent(): boolean {
    return mirvane.windows.currentWindow() === this;
  }

  hasAppeared(): boolean {
    return this.isBundlesLoaded;
  }

  private hideLoading(): void {
    this.loading?.removeFromParent();
    this.loading = undefined;
  }

  private runWindow(): void {
    this.isBundlesLoaded = true;
    this.onWindowLoaded();
    if (!this.initializedSuccess) {
      this.deleteSelf();
      return;
    }
    this.onOpened();
    if (this.displayDelay) {
      this.hideSelf();
      this.scheduleOnce(() => this.displaySelf(), this.displayDelay / 1000);
    } else this.displaySelf();
  }

  /** Whether it is built and on top. One that closes goes on with that, whatever comes and goes above it. */
  protected canBeShown(): boolean {
    return this.hasAppeared() && this.isCurrent() && !this.closed;
  }

  displaySelf(): void {
    if (!this.canBeShown()) return;
    this.visible = true;
    mirvane.meta.setEventNodes([this]);
    if (this.styles.shadow) mirvane.windows.onShowShadow();
    mirvane.environment.onOpenWindow();
    this.popUpAnimation();
    this.onShow();
  }

  hideSelf(): void {
    if (!this.isCurrent()) return;
    this.visible = false;
    if (this.styles.shadow) mirvane.windows.onHideShadow();
    this.onHide();
  }

  /** Leaves without a word to the player; the flow that waits for the window goes on. */
  deleteSelf(): void {
    mirvane.windows.delete(this);
    this.removeFromParent();
    mirvane.windows.notifyLater();
  }

  onShow(): void {}
  onHide(): void {}

  /** The content stands for the first time: whatever the window listens to, counts or asks for begins here. */
  protected onOpened(): void {}

  // ---- touches beside the content

  private onTouchStart(touch: Touch): boolean {
    return this.isDisplayed() && this.touchInShadow(touch) && mirvane.meta.checkEventNode(this, touch);
  }

  private onTouchEnd(touch: Touch): void {
    if (this.touchInShadow(touch) && mirvane.meta.checkEventNode(this)) this.onTouchInShadow(touch);
  }

  // ---- closing

  /** Nothing in the window reacts any more. */
  stop(): void {
    this.performRecursive((node) => inputDispatcher.removeNode(node));
  }

  /** A window that still loads cannot be closed. */
  close(): void {
    if (this.closed) throwAsync(`Closing already closed window: ${this.name}`);
    else if (this.hasAppeared()) {
      this.hideParts();
      mirvane.windows.remove(this);
    }
  }

  /** What does not wait for the closing animation. */
  protected hideParts(): void {}

  beforeCloseAnimation(done: () => void): void {
    done();
  }

  onClose(): void {}

  /** Until it has gone, also on its way out, it may show something new. */
  override cleanup(): void {
    super.cleanup();
    this.heldBundles.release();
  }
}
