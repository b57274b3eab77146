/*
 * Adds the measures and the font of the centre hint to the shared styles. The module declarations
 * make the new entries known to TypeScript, and the install function fills them in; it has to run
 * before a CenterHintView shows a hint, because the view reads them at that moment.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Place } from '../../engine/position.ts';

/**
 * The declared type is derived from this result, so a new measure needs no second entry.
 */
const table = () => ({
  positions: {
    top: { x: { align: 'center' }, y: { align: 'top', dy: -200 } } as Place,
    bottom: { x: { align: 'center' }, y: { align: 'bottom', dy: 160 } } as Place,
  },
  /** Between the worker and his bubble, and around what it says. */
  margin: 30,
  padding: { left: 40, right: 40, top: 12, bottom: 35 },
  itemMargin: 10,
  iconHeight: 110,
  minWidth: 640,
  maxPaddingX: 500,
  maxTextWidth: 1000,
});

declare module '../../boot/base/styles.ts' {
  interface Styles {
    CenterHintView: ReturnType<typeof table>;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    CENTER_HINT_TEXT: FontStyle;
  }
}

export function installCenterHintStyles(): void {
  styles.CenterHintView = table();
  overrideFonts(styles.FONTS, { CENTER_HINT_TEXT: { size: 45, color: styles.COLORS.DARK_TEXT_COLOR } });
}
