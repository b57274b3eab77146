/*
 * Holds the measures of the two speed-up windows and the font of their timer, and adds them to the
 * shared styles, which must happen before either window is built.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';

const tables = {
  SpeedUpWindow: {
    /** Between the parts. */
    margin: 40,
    text: { width: 1100, height: 135 },
    timer: { width: 490, margin: 20 },
    stop: { width: 120, height: 120 },
    buttons: { margin: 40 },
    button: { width: 340, height: 110 },
    /** Above a button. */
    hint: { width: 340, height: 100, margin: 15 },
  },
  ConfirmSpeedUpWindow: {
    margin: 40,
    text: { width: 900 },
    timer: { width: 460 },
    button: { width: 340, height: 110 },
  },
};

type Tables = typeof tables;
declare module '../../../boot/base/styles.ts' {
  // The interface takes its keys from the tables, so a new table needs no declaration of its own.
  interface Styles extends Tables {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    SPEEDUPWINDOW_TIMER_TEXT: FontStyle;
  }
}

export function installSpeedUpStyles(): void {
  Object.assign(styles, tables);
  // LIGHT_TEXT is copied at this moment, so it must be set before.
  overrideFonts(styles.FONTS, { SPEEDUPWINDOW_TIMER_TEXT: { ...styles.FONTS.LIGHT_TEXT, size: 46 } });
}
