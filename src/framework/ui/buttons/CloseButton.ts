/*
 * Puts a close button at the place its maker gives, or else at the shared default, and switches it
 * between hidden and shown. Hiding takes effect at once, while showing lets it grow from a small
 * scale.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { backOut, scaleTo } from '../../../engine/actions/index.ts';
import type { PositionSpec } from '../../../engine/position.ts';
import { Button, type ButtonType } from '../Button.ts';

const type: ButtonType = {
  button_png: frame('buttons_main', 'window_close_png'),
  button_on_png: frame('buttons_main', 'window_close_on_png'),
};

/** The cross on the corner of a window. */
export class CloseButton extends Button {
  private readonly place: PositionSpec | undefined;

  constructor(options: { onClicked(): void; styles?: PositionSpec }) {
    super({ onClicked: options.onClicked, type });
    this.place = options.styles;
  }

  override build(): void {
    super.build();
    this.zOrder = 3;
    this.setPositionRound(this.place ?? styles.CloseButton);
  }

  /** The cross never fades out: it goes at once, whatever is asked. */
  hide(_atOnce?: boolean): void {
    // Otherwise a growth begun by show would go on scaling the cross while it is hidden.
    this.stopAllActions();
    this.visible = false;
  }

  show(): void {
    this.stopAllActions();
    // Set anew at each show, since the last growth has left the scale at 1 or on its way there.
    this.setScale(0.3);
    this.visible = true;
    this.runAction(scaleTo(0.4, 1).easing(backOut));
  }
}
