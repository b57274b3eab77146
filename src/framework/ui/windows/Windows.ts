import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { inputDispatcher } from '../../../engine/input/dispatcher.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { mirvane } from '../../../mirvane.ts';
import type { BaseWindow } from './BaseWindow.ts';

/** How long the shadow needs to drop back below the window that a tutorial force pointed at. */
const FORCE_DELAY = 150;
/** Milliseconds after a tap in which a window opens that the player has asked for. */
const ANSWER = 500;

/**
 * The open windows. The last one is seen and takes input; the one below it comes back when it closes.
 *
 * Events: "openWindow" when the first one opens, "closeWindows" when the last one has gone, "missWindow" when one has
 * left before it was seen.
 */
export class Windows extends EventEmitter<{ openWindow: []; closeWindows: []; missWindow: [] }> {
  /** From the bottom up. */
  list: BaseWindow[] = [];

  /** While somebody asks what would open: those that were made for it. Nothing else may happen then. */
  foreseen: BaseWindow[] | undefined;

  /** The dimming layer of the newest scene takes these over. */
  onShowShadow: () => void = () => {};
  onHideShadow: () => void = () => {};
  onMoveShadowUp: () => void = () => {};
  onMoveShadowDown: () => void = () => {};

  isActive(): boolean {
    return this.list.length > 0;
  }

  get listNames(): string[] {
    return this.list.map(({ name }) => name);
  }

  currentWindow(): BaseWindow | undefined {
    return this.list.at(-1);
  }

  /** The windows that this would open. They are made, and go no further; those whose scripts are still to come are not. */
  foresee(open: () => unknown): readonly BaseWindow[] {
    const foreseen: BaseWindow[] = [];
    this.foreseen = foreseen;
    try {
      open();
    } finally {
      this.foreseen = undefined;
    }
    return foreseen;
  }

  /** Whether one that opens now answers the player. */
  isAskedFor(): boolean {
    return host.now() - inputDispatcher.lastTouchEnd < ANSWER;
  }

  /** The player goes on without one, and hears why if he has asked for it. */
  miss(isAskedFor: boolean): void {
    if (isAskedFor) mirvane.notification.tellCutOff();
    this.trigger('missWindow');
  }

  /** Forgets the windows, which went with their scene. */
  reset(): void {
    this.list = [];
    this.onHideShadow();
  }

  closeBottomWindows(): void {
    for (const window of this.list.slice(0, -1).reverse()) if (!window.closed) window.close();
  }

  /** The flow that has opened them goes on. */
  closeAll(): void {
    this.closeBottomWindows();
    const top = this.currentWindow();
    if (top && !top.closed) top.close();
  }

  add(window: BaseWindow): void {
    const { meta, restoreProgress } = mirvane;
    if (!meta.isFocused() && window.name !== 'promptwindow')
      meta.debugMessage('Trying to show window without user focus!');
    const top = this.currentWindow();
    if (top?.alwaysOnTop) {
      // It waits below and shows when the top one closes.
      this.list.splice(-1, 0, window);
      window.visible = false;
      return;
    }
    if (top && !window.isForce) {
      top.visible = false;
      this.onHideShadow();
      if (top.initializedSuccess) top.onHide();
    }
    this.list.push(window);
    this.levelShadow();
    window.displaySelf();
    if (this.list.length === 1 && !window.isForce) this.trigger('openWindow');
    restoreProgress?.update();
  }

  /** Closes a window; only the one on top plays its animation. */
  remove(window: BaseWindow): void {
    if (window.closed) return;
    window.closed = true;
    window.stop();
    if (window.isCurrent()) mirvane.meta.setEventNodes([]);
    this.runClose(window);
  }

  private runClose(window: BaseWindow): void {
    const leave = once(() => this.leave(window));
    const share = once(() => (window.shareCheckBox ? window.shareCheckBox.onWindowClose(leave) : leave()));
    window.beforeCloseAnimation(once(() => (window.isCurrent() ? window.closeAnimation(share) : share())));
  }

  private leave(window: BaseWindow): void {
    this.delete(window);
    window.onClose();
    mirvane.environment.onCloseWindow();
    for (const callback of window.closeAnimationCallbacks.splice(0)) callback();
    window.removeFromParent();
    this.notifyLater();
  }

  /** Takes a window out and brings back the one below. */
  delete(window: BaseWindow): void {
    const wasCurrent = window.isCurrent();
    this.list = this.list.filter((other) => other !== window);
    this.levelShadow();
    if (!wasCurrent) return;
    const next = this.currentWindow();
    if (!next) this.onEmpty(window.closeDuration());
    else if (!window.isForce || !next.visible) next.displaySelf();
    else
      host.setTimeout(() => {
        const current = this.currentWindow();
        if (current) mirvane.meta.setEventNodes([current]);
      }, FORCE_DELAY);
  }

  /** It covers the window that a force on top points at, and no other. */
  private levelShadow(): void {
    if (this.currentWindow()?.isForce && this.list.length > 1) this.onMoveShadowUp();
    else this.onMoveShadowDown();
  }

  private onEmpty(closeDuration: number): void {
    this.onHideShadow();
    getRunningScene()?.onShow?.();
    host.setTimeout(() => {
      if (!this.isActive()) this.trigger('closeWindows');
    }, closeDuration);
  }

  /** The flow that waits for the end of the windows goes on, once the current call has finished. */
  notifyLater(): void {
    host.setTimeout(() => {
      if (!this.isActive()) mirvane.meta.onNoWindows();
      mirvane.restoreProgress?.update();
    }, 0);
  }
}
