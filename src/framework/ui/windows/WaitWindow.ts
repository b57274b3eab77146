import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { delay, fadeIn, sequence, show } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { createLoadingIndicator } from './loadingIndicator.ts';
import { WINDOWS_ZORDER } from './zOrders.ts';

/** What takes input while a wait window is open: nothing. */
const nobody: readonly Node[] = [];

const FADE = 0.3;

/**
 * Holds the game while it waits. It is none of the player's windows: it stands above them, and only its opener can
 * close it. A short wait is over before it is seen.
 */
export class WaitWindow extends Node {
  private static instance: WaitWindow | undefined;
  /** Requests for the shared window. */
  private static counter = 0;
  private static openWindows = 0;
  /** Who may take input again when the last one closes. */
  private static oldEventNodes: readonly Node[] = [];

  private isOpen = false;

  /** Whether anybody waits. */
  static isShown(): boolean {
    return WaitWindow.openWindows > 0;
  }

  /** Opens the window that all who wait share. Each call needs its `hide`. */
  static show(): void {
    WaitWindow.counter++;
    WaitWindow.instance ??= new WaitWindow().open();
  }

  static hide(): void {
    if (!WaitWindow.instance || --WaitWindow.counter > 0) return;
    const { instance } = WaitWindow;
    WaitWindow.instance = undefined;
    instance.close();
  }

  open(): this {
    const scene = getRunningScene();
    if (!scene) return this;
    const { meta } = mirvane;
    this.isOpen = true;
    WaitWindow.openWindows++;
    if (meta.eventNodes !== nobody) WaitWindow.oldEventNodes = meta.eventNodes;
    meta.setEventNodes(nobody);
    scene.addChild(this, WINDOWS_ZORDER);
    const indicator = createLoadingIndicator();
    const center = () => indicator.setPosition(scene.width / 2, scene.height / 2);
    center();
    mirvane.eventBus.on('changeSceneSize', center, this);
    indicator.setCascadeOpacityEnabledRecursively(true);
    indicator.visible = false;
    indicator.opacity = 0;
    this.addChild(indicator);
    indicator.runAction(sequence(delay(styles.WaitWindow.delay), show(), fadeIn(FADE)));
    return this;
  }

  close(): void {
    const isInScene = this.isRunning;
    this.finish();
    // If somebody has named other nodes that take input since, these stay.
    if (isInScene && WaitWindow.openWindows === 0 && mirvane.meta.eventNodes === nobody)
      mirvane.meta.setEventNodes(WaitWindow.oldEventNodes);
    this.removeFromParent();
  }

  private finish(): void {
    if (this.isOpen) WaitWindow.openWindows--;
    this.isOpen = false;
  }

  override cleanup(): void {
    super.cleanup();
    this.finish();
  }
}
