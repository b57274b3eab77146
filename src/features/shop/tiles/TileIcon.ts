import { json } from '../../../boot/resources/links.ts';
import { call, delay, sequence } from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import { host } from '../../../engine/host.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';

const SPARKLES = json('tile_shop', 'shop_sparkles_large_json');
const OFF = { color: new Color(200, 200, 200), opacity: 180 };
const ON = { color: new Color(255, 255, 255), opacity: 255 };

/** Nothing without a skeleton. */
export interface IconAnimation {
  json?: string;
  jsonzOrder?: number;
  delay?: number;
}

interface IconOptions {
  /** Of its room in the tile. */
  height: number;
  /** It may be no higher than its room. */
  isSmall: boolean;
  /** The picture keeps its size. */
  skipScale?: boolean;
  /** What moves over the picture in place of the light. */
  animationOverride?: IconAnimation;
  zOrder?: number;
}

/** The picture of what a tile sells. Light plays over it, on each tile from another moment on. */
export class TileIcon extends Node {
  private readonly image: Sprite;
  private sparkles: Spine | undefined;

  constructor(
    frame: string,
    private readonly options: IconOptions,
  ) {
    super();
    this.image = new Sprite(frame);
  }

  override build(): void {
    const { image, options } = this;
    const { height, isSmall, skipScale, zOrder = 0 } = options;
    this.zOrder = zOrder;
    if (isSmall && !skipScale) fitToBox(image, { height });
    this.setContentSize(image.width * image.scaleX, height);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(image).setPosition(this.width / 2, this.height / 2);
    this.enable();
  }

  enable(): void {
    Object.assign(this.image, ON);
    const { animationOverride = { json: SPARKLES } } = this.options;
    const { json: skeleton, jsonzOrder = 1, delay: wait = host.random() } = animationOverride;
    if (!skeleton || this.sparkles) return;
    const sparkles = new Spine(skeleton, this.image.scaleX);
    this.sparkles = this.addChild(sparkles, jsonzOrder);
    sparkles.setPosition(this.width / 2, this.height / 2);
    sparkles.runAction(
      sequence(
        delay(wait),
        call(() => sparkles.setAnimation(0, 'animation', true)),
      ),
    );
  }

  disable(): void {
    Object.assign(this.image, OFF);
    this.sparkles?.removeFromParent();
    this.sparkles = undefined;
  }
}
