import { COLORS } from '../../../boot/base/colors.ts';
import { DECORATORS } from '../../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';

const tables = () => {
  const Row = {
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
  };
  return {
    /** The width is that of a table without rows. */
    TableView: { width: 500, margin: 4, padding: 6, innerPadding: 6 },
    Row,
    ClansRow: {
      ...Row,
      width: 1245,
      height: 118,
      content: { height: 100, margin: 10 },
      leader: { width: 320, margin: 10 },
      prize: { width: 220, inset: 24, height: 60 },
      data: { ...Row.data, width: 200, height: 80, text: { width: 160, loneWidth: 160, height: 60 } },
      level: { width: 85, margin: 20 },
      members: { width: 235, height: 74, text: { width: 140, margin: 7 } },
      top: {
        margin: 10,
        padding: { x: 15, y: 5 },
        people: { width: 65 },
        crown: { width: 120 },
      },
      vertical: { width: 1000 },
    },
  };
};

declare module '../../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    ROW_TEXT: FontStyle;
    ROW_PLAYER_TEXT: FontStyle;
    ROW_DATA_TEXT: FontStyle;
    CLANS_ROW_PLACE_TEXT: FontStyle;
    CLANS_ROW_NAME_TEXT: FontStyle;
    CLANS_ROW_LEADER_TEXT: FontStyle;
    CLANS_ROW_DATA_TEXT: FontStyle;
    CLANS_ROW_PRIZE_TEXT: FontStyle;
  }
}

export function installTableStyles(): void {
  Object.assign(styles, tables());
  const white = { size: 40, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  overrideFonts(FONTS, {
    ROW_TEXT: white,
    ROW_PLAYER_TEXT: white,
    ROW_DATA_TEXT: white,
    CLANS_ROW_PLACE_TEXT: { ...white, size: 50 },
    CLANS_ROW_NAME_TEXT: { ...white, size: 50 },
    CLANS_ROW_LEADER_TEXT: { size: 34, color: COLORS.DARK_TEXT_COLOR },
    CLANS_ROW_DATA_TEXT: white,
    CLANS_ROW_PRIZE_TEXT: white,
  });
}
