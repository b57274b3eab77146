import { frame } from '../../boot/resources/links.ts';
import { delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Sprite } from '../../engine/Sprite.ts';

/** Seconds until the lantern has flown in and given the booster. */
const DELAY = 1.1;

/** The lantern gives this one. */
export class BoosterBeforeBonusView extends Sprite {
  constructor() {
    super(frame('boosters_before', 'booster_before_green_button_png'));
  }

  override build(): void {
    const icon = new Sprite(frame('boosters_before', 'booster_before_lantern_icon_png'));
    this.addChild(icon).setPosition(this.width / 2, this.height / 2);
  }

  popUp(): void {
    this.setScale(0);
    this.runAction(sequence(delay(DELAY), scaleTo(0.2, 1)));
  }
}
