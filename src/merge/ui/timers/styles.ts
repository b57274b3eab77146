/*
 * Adds the clock's sizes and font to the shared styles, both as types and as values.
 * installTimerStyles must run before a ComponentTimer is built, because the timer reads them then.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';

const componentTimer = {
  width: 136,
  /** Below the bar. */
  button: { y: -45, width: 140, height: 50, iconWidth: 110 },
};

declare module '../../../boot/base/styles.ts' {
  interface Styles {
    ComponentTimer: typeof componentTimer;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    COMPONENT_TIMER_TEXT: FontStyle;
  }
}

export function installTimerStyles(): void {
  styles.ComponentTimer = componentTimer;
  // Copies the small white font as it is at this moment and changes only the size.
  overrideFonts(styles.FONTS, { COMPONENT_TIMER_TEXT: { ...styles.FONTS.SMALL_WHITE_TEXT, size: 22 } });
}
