import { styles } from '../../boot/base/styles.ts';
import { Node } from '../../engine/Node.ts';
import { createSprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';

/** Names the episode that is played. So far it is a plate. */
export class CurrentEpisodeLabel extends Node {
  bgAnimation: Spine | undefined;

  override build(): void {
    const bg = this.createBg();
    if (!bg) return;
    this.setContentSize(bg.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(bg);
  }

  createBg(): Node | undefined {
    const { background } = styles.CurrentEpisodeLabel ?? {};
    if (!background) return undefined;
    const { width, height } = background;
    const bg =
      'json' in background ? new Node() : createSprite({ ...background, scale9: Scale9Rect.TwoPixelXY });
    if ('json' in background) {
      bg.setContentSize(width, height);
      bg.setAnchorPoint(0.5, 0.5);
      this.bgAnimation = new Spine(background.json);
      this.bgAnimation.setAnimation(0, 'idle');
      bg.addChild(this.bgAnimation).setPosition(width / 2, height / 2);
    }
    bg.setPosition(width / 2, height / 2);
    return bg;
  }
}
