/*
 * A button whose size falls back to the window styles wherever the settings give none.
 */
import { styles } from '../../../boot/base/styles.ts';
import { Button, type ButtonSettings } from '../Button.ts';

/** The button below a window's content. */
export class BottomButton extends Button {
  constructor(settings: ButtonSettings) {
    const { width, height } = styles.Window.BottomButton;
    // Spread first, so an undefined width cannot undo the default; 0 is kept.
    super({ ...settings, width: settings.width ?? width, height: settings.height ?? height });
  }
}
