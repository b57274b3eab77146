/*
 * Holds the measures of the settings window and the small windows around it, and adds them to the
 * shared `styles`. The types of these tables and fonts are merged into the shared interfaces at
 * compile time, but the values exist only once `installCommonWindowStyles` has run, so it must run
 * before one of these windows reads them.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { Place } from '../../../engine/position.ts';

/**
 * A function, so that each installation gets fresh objects and changes to an installed table do
 * not reach the next.
 */
const tables = () => ({
  SettingsWindow: {
    Window: { padding: { left: 70, right: 70, top: 70, bottom: 60 } },
    /** Between the groups. */
    margin: 20,
    groups: { margin: 19, padding: { x: 30, y: 30 } },
    /** `width2`: two share a row, `width3`: three. */
    button: { width: 563, width2: 269, width3: 175, height: 125, margin: 19 },
    loginButton: { width: 563, height: 100, margin: { x: 80, y: 20 } },
    version: { margin: 10 },
  },
  LanguagesWindow: { margin: 20 },
  RateWindow: {
    width: 850,
    /** Of the text, and between it and the picture. */
    height: 190,
    margin: 20,
    stars: { x: { align: 'center' }, y: { align: 'top', dy: 240 } } as Place,
    text: { width: 820, height: 170, x: { align: 'center' }, y: { align: 'center' } } as Place & {
      /**
       * Named in the cast so that the type keeps the size besides the fields of `Place`.
       */
      width: number;
      height: number;
    },
    button: { width: 300, height: 100 },
    contentPadding: { top: 100 },
  },
  ConfirmExitWindow: {
    margin: 20,
    text: { width: 500 },
    rewards: { margin: { x: 100 } },
    button: { width: 300, height: 100 },
  },
  AboutWindow: {
    text: { width: 500, padding: { x: 50, y: 100 } },
    button: { width: 450, margin: 200, verticalMargin: 20 },
  },
  PromotionWindow: {
    /** Between picture and text. */
    margin: 40,
    text: { width: 620, paddingBottom: 60 },
    button: { width: 250, height: 80 },
    /** From the upper right corner of the button. */
    badge: {
      x: 20,
      y: -33,
      rotation: 34,
      price: { x: { align: 'center', dx: 10 }, y: { align: 'center' } } as Place,
    },
  },
  TutorialFinishWindow: { width: 600, paddingTop: 20, paddingBottom: 50 },
});
/**
 * Derived from the values, so a new table or measure is typed without a second list.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../../boot/base/fonts.ts' {
  // Declares the names only; their sizes and colours are set in `overrideFonts` below.
  interface Fonts {
    RATE_WINDOW_TEXT: FontStyle;
    PROMOTION_TEXT: FontStyle;
    BADGE_TEXT: FontStyle;
    /** The version. */
    SETTINGS_WINDOW_ID_TEXT: FontStyle;
  }
}

/** Settings, and the small windows around them. */
export function installCommonWindowStyles(): void {
  // Replaces whole tables of the same name instead of merging them. `COLORS` is not among these
  // tables and must already be in `styles`.
  Object.assign(styles, tables());
  const { DARK_TEXT_COLOR, WHITE } = styles.COLORS;
  overrideFonts(styles.FONTS, {
    RATE_WINDOW_TEXT: { size: 60 },
    SETTINGS_WINDOW_ID_TEXT: { size: 40 },
    PROMOTION_TEXT: { size: 30, color: DARK_TEXT_COLOR },
    BADGE_TEXT: { size: 28, color: WHITE },
  });
}
