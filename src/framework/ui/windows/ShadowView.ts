import { styles } from '../../../boot/base/styles.ts';
import { fadeTo, hide, sequence } from '../../../engine/actions/index.ts';
import { ColorLayer } from '../../../engine/ColorLayer.ts';
import { director } from '../../../engine/Director.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { WINDOWS_ZORDER } from './zOrders.ts';

const BELOW_WINDOWS = WINDOWS_ZORDER - 2;
/** Between a window and the tutorial force that points at it. */
const ABOVE_WINDOWS = WINDOWS_ZORDER + 8;

/** How far the black reaches beyond each edge of the screen: a part of its size and some points. */
const OVERLAP = { part: 0.025, points: 2 };

/** Covers the screen, however its parent is scaled. */
export class ShadowLayer extends ColorLayer {
  constructor() {
    super(styles.COLORS.BLACK, 0);
  }

  override onEnter(): void {
    this.adjustSize();
  }

  adjustSize(): void {
    const { width, height } = director.size;
    const [x, y] = [width, height].map((side) => side * OVERLAP.part + OVERLAP.points) as [number, number];
    const corner = this.parent!.convertToNodeSpace({ x: -x, y: -y });
    const opposite = this.parent!.convertToNodeSpace({ x: width + x, y: height + y });
    this.setPosition(corner);
    this.setContentSize(opposite.x - corner.x, opposite.y - corner.y);
  }
}

/** Dims the scene below the windows. Every scene has one, and the newest serves. */
export class ShadowView extends Node {
  readonly shadow = new ShadowLayer();
  /** Whether the shadow is wanted. */
  show = false;

  override build(): void {
    const { windows, allInitialized } = mirvane;
    if (!windows) throw new Error(`No mirvane.windows mirvane.allInitialized - ${allInitialized}`);
    this.zOrder = BELOW_WINDOWS;
    this.shadow.visible = false;
    this.addChild(this.shadow);
    windows.onShowShadow = this.createListener(this.createShadow);
    windows.onHideShadow = this.createListener(this.deleteShadow);
    windows.onMoveShadowUp = this.createListener(this.moveUp);
    windows.onMoveShadowDown = this.createListener(this.moveDown);
    mirvane.eventBus.on('changeSceneSize', () => this.shadow.adjustSize(), this);
  }

  createShadow(): void {
    if (this.show) return;
    this.show = true;
    const { duration, opacity } = styles.ShadowView;
    this.shadow.stopAllActions();
    this.shadow.visible = true;
    this.shadow.adjustSize();
    this.shadow.runAction(fadeTo(duration, opacity));
  }

  deleteShadow(): void {
    if (!this.show) return;
    this.show = false;
    this.shadow.stopAllActions();
    this.shadow.runAction(sequence(fadeTo(styles.ShadowView.duration, 0), hide()));
  }

  moveUp(): void {
    this.zOrder = ABOVE_WINDOWS;
  }

  moveDown(): void {
    this.zOrder = BELOW_WINDOWS;
  }
}
