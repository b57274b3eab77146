import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';

const guideWindow = {
  /** Between the description and the pages. */
  margin: 24,
  description: { width: 1160, verticalWidth: 700, air: { width: 40, height: 22 } },
  stages: {
    width: 400,
    height: 520,
    /** Between pages and arrows, and between a page and its caption. */
    margin: 10,
    description: { width: 340, height: 130 },
    air: { width: 24, height: 26 },
    /** On an upright screen. */
    narrow: { scale: 0.6, width: 440, height: 260, fontSize: 50, lineHeight: 56, margin: -14 },
  },
  /** In their cells. */
  arrow: { y: 20 },
};

declare module '../../../boot/base/styles.ts' {
  interface Styles {
    GuideWindow: typeof guideWindow;
  }
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    GUIDEWINDOW_DESCRIPTION_TEXT: FontStyle;
    GUIDE_WINDOW_STAGE_TEXT: FontStyle;
  }
}

export function installGuideStyles(): void {
  styles.GuideWindow = guideWindow;
  const text = { ...styles.FONTS.LIGHT_TEXT, size: 35, lineHeight: 40 };
  overrideFonts(styles.FONTS, { GUIDEWINDOW_DESCRIPTION_TEXT: text, GUIDE_WINDOW_STAGE_TEXT: text });
}
