import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { calcAlwaysNeed } from '../../../boot/resources/ResourceProcessor.ts';
import { Color } from '../../../engine/Color.ts';
import { ColorLayer } from '../../../engine/ColorLayer.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { mirvane } from '../../../mirvane.ts';
import type { SPMobageSocial } from './SPMobageSocial.ts';
import { SpPlatformButtons } from './SpPlatformButtons.ts';

const ZORDER = 9999;

/** Covers the game until its player has let it into his account at the portal. */
export class AutoLoginScreen extends ColorLayer {
  private readonly buttonNode: SpPlatformButtons;

  /** Whether its texts and buttons are there. */
  static isReady(): boolean {
    const { allInitialized, bundleLoader } = mirvane;
    return Boolean(getRunningScene()) && (allInitialized || bundleLoader.isLoaded(calcAlwaysNeed()));
  }

  constructor(social: SPMobageSocial, done: () => void) {
    super(new Color(255, 255, 255));
    const { eventNodes } = mirvane.meta;
    // A second tap brings a second answer.
    const leave = once(() => {
      mirvane.meta.setEventNodes(eventNodes);
      this.removeFromParent();
      done();
    });
    this.buttonNode = SpPlatformButtons.create(social, getRunningScene()!.width, leave);
  }

  open(): this {
    this.addChild(this.buttonNode);
    getRunningScene()!.addChild(this, ZORDER);
    this.place();
    // Nothing below it can be pressed meanwhile.
    mirvane.meta.setEventNodes([this.buttonNode]);
    mirvane.eventBus.on('changeSceneSize', () => this.place(), this);
    return this;
  }

  private place(): void {
    const { width, height } = getRunningScene()!;
    this.setContentSize(width, height);
    this.buttonNode.setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
  }
}
