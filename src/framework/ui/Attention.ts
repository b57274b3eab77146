/*
 * A small sprite that draws the eye by swelling and shrinking, either without end or three times.
 * Both movements start from one remembered scale.
 */
import { frame } from '../../boot/resources/links.ts';
import { easeIn, easeOut, repeat, repeatForever, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Sprite } from '../../engine/Sprite.ts';

/** The small mark on what has news for the player. */
export class Attention extends Sprite {
  constructor() {
    super(frame('attention', 'attention_png'));
    this.zOrder = 2;
  }

  pulse(): void {
    this.runAction(repeatForever(this.swell(1.1, 0.3, 0.2)));
  }

  jump(): void {
    this.runAction(repeat(this.swell(1.15, 0.4, 0.3), 3));
  }

  private swell(factor: number, growing: number, shrinking: number) {
    // Remembered on first use, so a call in the middle of a swell does not take the enlarged size
    // for the normal one.
    this.baseScale ||= this.getScale();
    return sequence(
      scaleTo(growing, factor * this.baseScale).easing(easeOut(2)),
      scaleTo(shrinking, this.baseScale).easing(easeIn(2)),
    );
  }
}
