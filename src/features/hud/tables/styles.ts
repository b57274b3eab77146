/*
 * Supplies the sizes and fonts of result tables by merging them into the shared styles object and
 * the font list. installTableStyles has to run before the first TableView is constructed, because
 * that class reads its width in a field initialiser. The sizes come from functions, so each call
 * gives fresh objects.
 */
import { COLORS } from '../../../boot/base/colors.ts';
import { DECORATORS } from '../../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';

/** A line of any table. */
export const createRowStyles = () => ({
  width: 800,
  height: 82,
  paddingX: 15,
  content: { height: 62, margin: 10 },
  /** With badges, and without them. */
  place: { width: 100, textWidth: 50 },
  prize: { width: 80 },
  data: {
    paddingX: 10,
    height: 60,
    margin: 7,
    icon: { width: 45 },
    text: { width: 90, loneWidth: 100, height: 50 },
  },
  button: { width: 196, height: 75 },
  medals: { margin: 4, width: 80, badgeMargin: 2 },
});

const tables = () => ({
  /** The width is that of a table without rows. */
  TableView: { width: 500, margin: 4, padding: 6, innerPadding: 6 },
  Row: createRowStyles(),
});

/**
 * For the type checker only: the fields exist at run time once installTableStyles has run.
 */
declare module '../../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    ROW_TEXT: FontStyle;
    ROW_PLAYER_TEXT: FontStyle;
    ROW_DATA_TEXT: FontStyle;
  }
}

export function installTableStyles(): void {
  Object.assign(styles, tables());
  const white = { size: 40, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  overrideFonts(FONTS, {
    ROW_TEXT: white,
    ROW_PLAYER_TEXT: white,
    ROW_DATA_TEXT: white,
  });
}
