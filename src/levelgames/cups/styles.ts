/*
 * Adds the sizes and fonts of the daily cup's views to the shared `styles`, and tells the compiler
 * about them by extending the interfaces of the base modules. `installCupStyles` has to run before
 * a view reads these entries, and after the base colours and decorators are there, since it reads
 * both.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { centerX, centerY, place } from '../../framework/ui/kit/places.ts';

/**
 * A function, so that the places are worked out at installation and not on import.
 */
const tables = () => ({
  /** So wide a scene must be to show the view at its own size. */
  DailyCupScene: { baseWidth: 850, dy: -30 },
  DailyCupView: {
    tableHeight: 640,
    /** Between the table and the buttons, and within the upper part. */
    margin: 40,
    topMargin: 20,
    title: { width: 700, height: 122, text: { width: 500, ...place(centerX(), centerY(8)) } },
    timer: { width: 300, height: 100, background: { width: 270, height: 55 } },
    finished: { width: 400, height: 80, padding: { x: 10, y: 5 } },
    buttonsMargin: 20,
    button: { width: 300, height: 125 },
    leaders: { width: 100, height: 100 },
    connection: { width: 480, height: 120, padding: 20 },
  },
  DailyCupLeadersWindow: { width: 830, height: 750 },
});
/**
 * The types follow from the tables themselves: a new entry above is known to `Styles` at once,
 * while a new font must be named below by hand.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    DAILY_CUP_TITLE_TEXT: FontStyle;
    DAILY_CUP_TIMER_TEXT: FontStyle;
  }
}

export function installCupStyles(): void {
  Object.assign(styles, tables());
  const white = { color: styles.COLORS.WHITE, stroke: styles.DECORATORS.IMAGE_FONT_STROKE, name: 'default' };
  overrideFonts(styles.FONTS, {
    DAILY_CUP_TITLE_TEXT: { ...white, size: 60 },
    DAILY_CUP_TIMER_TEXT: { ...white, size: 40 },
  });
}
