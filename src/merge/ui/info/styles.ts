/*
 * Holds the measures and fonts of the info panel and of the window for selling a unit, and puts
 * them into the shared styles. The module declarations only tell the type checker about the new
 * keys; the values exist once installInfoStyles has run, so it must come before the first read of
 * them.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { Place } from '../../../engine/position.ts';

const infoView = {
  /** Above the unit. */
  dy: 10,
  padding: { x: 16, top: 12, bottom: 16 },
  /** Between the parts. */
  margin: 6,
  width: 185,
  pointer: { y: 2 },
  title: { height: 76 },
  description: { height: 60 },
  label: { height: 55 },
  bar: { width: 170, text: { y: 2 } },
  button: { width: 170, height: 70 },
  ingredients: { margin: 10 },
  help: { x: { align: 'right', dx: 50 }, y: { align: 'top', dy: 50 } } as Place,
};

const sellUnitWindow = {
  margin: 30,
  unit: { width: 280, height: 240, scale: 1.8 },
  text: { width: 1000 },
  button: { width: 340, height: 110 },
};

declare module '../../../boot/base/styles.ts' {
  interface Styles {
    SellUnitWindow: typeof sellUnitWindow;
    InfoView: typeof infoView;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    INFO_TEXT: FontStyle;
    /** Titles with a picture between their words. */
    INFO_BIG_TEXT: FontStyle;
    INFO_TIMER_TEXT: FontStyle;
    INFO_BAR_TEXT: FontStyle;
    /** Above a button. */
    BUTTON_LABEL: FontStyle;
  }
}

export function installInfoStyles(): void {
  styles.InfoView = infoView;
  styles.SellUnitWindow = sellUnitWindow;
  const { COLORS, FONTS } = styles;
  const dark = (size: number): FontStyle => ({ size, color: COLORS.COLOR_BROWN });
  // SMALL_WHITE_TEXT is copied here and now, with only its size replaced, so it must be in FONTS
  // already, and a later replacement of it would not reach INFO_BAR_TEXT.
  overrideFonts(FONTS, {
    INFO_TEXT: dark(28),
    INFO_BIG_TEXT: dark(36),
    INFO_TIMER_TEXT: dark(26),
    INFO_BAR_TEXT: { ...FONTS.SMALL_WHITE_TEXT, size: 26 },
    BUTTON_LABEL: dark(22),
  });
}
