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

interface IconOptions {
  /** Of its room in the tile. */
  height: number;
  isSparkling: boolean;
  /** It may be no higher than its room. */
  isSmall: boolean;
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
    const { height, isSmall } = options;
    if (isSmall) fitToBox(image, { height });
    this.setContentSize(image.width * image.scaleX, height);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(image).setPosition(this.width / 2, this.height / 2);
    this.enable();
  }

  enable(): void {
    Object.assign(this.image, ON);
    if (!this.options.isSparkling || this.sparkles) return;
    const sparkles = new Spine(SPARKLES, this.image.scaleX);
    this.sparkles = this.addChild(sparkles, 1);
    sparkles.setPosition(this.width / 2, this.height / 2);
    sparkles.runAction(
      sequence(
        delay(host.random()),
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
