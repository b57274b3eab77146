/*
 * Shows a tilted badge that can pop up after a short pause and then pulse without end.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import {
  backOut,
  call,
  delay,
  easeIn,
  hide,
  repeatForever,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import { Sprite } from '../../engine/Sprite.ts';

const BEAT = 0.5;

/** The badge that warns of a hard level. */
export class HardLevelWindowIcon extends Sprite {
  constructor() {
    super(frame('hard_level_icon', 'hard_level_icon'));
    this.rotation = styles.HardLevelWindowIcon.rotation;
  }

  /**
   * Earlier actions are stopped first, so a repeated call starts over instead of adding a second
   * pulse.
   */
  pulseAnimation(): void {
    this.stopAllActions();
    this.setScale(0.1);
    const beat = (scale: number) => scaleTo(BEAT, scale).easing(easeIn(1));
    // Starts once the badge has reached 1.1; each round down to 0.9 and back takes one second.
    const pulse = call(() => this.runAction(repeatForever(sequence(beat(0.9), beat(1.1)))));
    this.runAction(sequence(hide(), delay(0.4), show(), scaleTo(BEAT, 1.1).easing(backOut), pulse));
  }
}
