/*
 * Puts an ornament's picture on the board and lends the ornament its eyes and its smile. While the
 * view lives, its own isOnScreen and smile replace the ornament's defaults, so the choice of who
 * smiles depends on what is really displayed. A still picture is a child of this node, whereas a
 * Spine hangs in another layer and has to be placed and hidden by hand.
 */
import { resolutionScale } from '../../boot/base/resolution.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { isNodeOnScene } from '../../framework/ui/kit/scene.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { Map2dCellView } from './Map2dCellView.ts';
import type { Map2dDecorator } from './Map2dDecorator.ts';
import type { Map2dView } from './Map2dView.ts';

const SMILE_SOUND_THROTTLE = parseInterval('5 seconds');
/** Above the ground of its cell. */
const ZORDER = 1;

/** When each kind was heard last, by code. */
const smileSoundTimeouts = new Map<string, number>();

/**
 * Shows an ornament in its cell. One that moves is drawn in the board's layer of decorations instead, which stays live
 * when the ground is drawn in advance; it still comes and goes with its cell.
 */
export class Map2dDecoratorView extends Node {
  image!: Spine | Sprite;

  constructor(
    readonly decorator: Map2dDecorator,
    readonly cell: Map2dCellView,
    private readonly mapView: Map2dView,
  ) {
    super();
  }

  override build(): void {
    const { decorator, cell } = this;
    const { dx = 0, dy = 0, rotation = 0, scale, scaleX, scaleY } = decorator.record;
    this.image = this.createImage();
    this.setContentSize(this.image.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.setPosition(dx * resolutionScale, dy * resolutionScale);
    this.rotation = rotation;
    // A common scale wins over the separate ones, and 0 counts as not given.
    this.setScale(scale || scaleX || 1, scale || scaleY || 1);
    cell.addChild(this, ZORDER);
    if (this.image instanceof Spine) {
      // The layer of decorations knows nothing of the cell, so the cell's place and the offset
      // within it are added up here.
      this.image.setPosition(cell.x + this.x, cell.y + this.y);
      this.image.setScale(this.scaleX, this.scaleY);
      this.mapView.decorations.addChild(this.image);
    } else {
      this.image.setPosition(this.width / 2, this.height / 2);
      this.addChild(this.image);
    }
    // Own properties hide the methods of the class; deleting them on cleanup brings the defaults
    // back, and an ornament without a view then counts as off screen and cannot smile.
    decorator.isOnScreen = () => this.isOnScreen();
    decorator.onSmile = () => this.smile();
    this.addCleaner(() => {
      Reflect.deleteProperty(decorator, 'isOnScreen');
      Reflect.deleteProperty(decorator, 'onSmile');
    });
  }

  private createImage(): Spine | Sprite {
    const { json, frame, record } = this.decorator;
    if (json) {
      const spine = new Spine(json);
      spine.setAnimation(0, 'animation', true);
      return spine;
    }
    if (!frame) throw new Error(`Not found resources for decorator ${record.code}`);
    return new Sprite(frame);
  }

  onCellSetVisible(visible: boolean): void {
    // A sprite vanishes together with its cell. A Spine has another parent, so it must be told,
    // also when the cell is baked and keeps its own visibility.
    if (this.image.parent !== this) this.image.visible = visible;
  }

  /** Well inside the scene. */
  isOnScreen(): boolean {
    return this.image.isDisplayed() && isNodeOnScene(this.image, 2, 2);
  }

  /** Once the current round is over. */
  smile(): void {
    const { image } = this;
    if (!(image instanceof Spine)) return;
    image.setCompleteListenerOnce(() => {
      image.setAnimationAndIdleAfter('smile', 'animation');
      this.playSmileSound();
    });
  }

  private playSmileSound(): void {
    const { effect, record } = this.decorator;
    // The times are shared by all views, so two ornaments of one code also share the pause. Minus
    // infinity lets the first sound through.
    const last = smileSoundTimeouts.get(record.code) ?? Number.NEGATIVE_INFINITY;
    const now = host.now();
    if (!effect || now - last < SMILE_SOUND_THROTTLE) return;
    smileSoundTimeouts.set(record.code, now);
    mirvane.audio.playSound(effect, { throttle: SMILE_SOUND_THROTTLE });
  }
}
