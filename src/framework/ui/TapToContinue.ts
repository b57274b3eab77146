/*
 * Shows a line of text that fades in and out on request. `show` and `hide` both stop the running
 * fade first, so the later call wins.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { fadeIn, fadeOut, hide, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { generateOnlyText } from './kit/texts.ts';

const FADE = 0.3;

/** Tells the player that a tap closes the window. */
export class TapToContinue extends Node {
  constructor(readonly options: { text?: unknown } = {}) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    // The fades run on this node, and the label follows only through the cascade.
    this.cascadeOpacity = true;
  }

  override build(): void {
    // Anything but a string, including undefined, falls back to the standard message key.
    const { text } = this.options;
    // The windows bring this font.
    const fonts: { TEXT: FontStyle; CLOSE_TEXT?: FontStyle } = styles.FONTS;
    const label = generateOnlyText(
      typeof text === 'string' ? text : 'Window.ClickToClose',
      fonts.CLOSE_TEXT ?? fonts.TEXT,
    );
    this.setContentSize(label.getContentSize());
    label.setPosition(this.width / 2, this.height / 2);
    this.addChild(label);
  }

  show(): void {
    this.stopAllActions();
    this.opacity = 0;
    this.visible = true;
    this.runAction(fadeIn(FADE));
  }

  hide(atOnce = false): void {
    this.stopAllActions();
    // Leaves the opacity as it is; `show` starts again from 0 anyway.
    if (atOnce) this.visible = false;
    else this.runAction(sequence(fadeOut(FADE), hide()));
  }
}
