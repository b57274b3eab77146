/*
 * Supplies the sizes, places and fonts of the clan windows and merges them into the shared
 * `styles` object at run time. `tables` builds the layout numbers; `addTables` copies them in and
 * then derives the fonts from the colours and strokes it finds there; `installClanStyles` hands
 * that work to `installLate`. The two module declarations only tell the compiler about the new
 * keys, so code that reads them compiles even when the tables are not yet in place. A `vertical`
 * part holds just some of the keys beside it and cannot stand alone.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { installLate } from '../../../boot/base/scaling.ts';
import { styles } from '../../../boot/base/styles.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { atBottom, atTop, left, middle, place, right, top } from '../../../framework/ui/kit/places.ts';
import { createRowStyles } from '../../hud/tables/styles.ts';

/**
 * Built once as the module loads. `ClansRow` spreads it first, so its own width and height win
 * over shared ones. The spread is shallow, which is why `row.data` is spread again inside `data`:
 * otherwise the object written there would replace the shared one whole.
 */
const row = createRowStyles();

/**
 * A function, so the place helpers run at installation and not at import. Its inferred return type
 * also feeds `Styles` below: a key added or renamed here changes the type without a second edit.
 */
const tables = () => ({
  ClansRow: {
    ...row,
    width: 1245,
    height: 118,
    content: { height: 100, margin: 10 },
    leader: { width: 320, margin: 10 },
    prize: { width: 220, inset: 24, height: 60 },
    data: { ...row.data, width: 200, height: 80, text: { width: 160, loneWidth: 160, height: 60 } },
    level: { width: 54, margin: 20 },
    members: { width: 235, height: 74, icon: { width: 64 }, text: { width: 140, margin: 7 } },
    top: { margin: 10, padding: { x: 15, y: 5 }, people: { width: 65 }, crown: { width: 120 } },
    vertical: {
      width: 704,
      place: { width: 84 },
      button: { width: 170 },
      leader: { width: 130 },
      prize: { width: 130, inset: 14 },
      data: { width: 130, icon: { width: 34 }, text: { width: 120 } },
      members: { width: 150, icon: { width: 38 }, text: { width: 94, margin: 3 } },
      top: { margin: 4, people: { width: 44 }, crown: { width: 84 } },
    },
  },

  BaseClanWindow: {
    width: 1460,
    height: 1100,
    /** The banner hangs beside it. */
    outer: { left: 40, top: 0 },
    /** Around the open page. */
    padding: { left: 75, right: 75, top: 92, bottom: 64 },
    /** Where there are no tabs. */
    lonePage: { top: 92 },
    tabs: place(left(-112), top(-290)),
    tab: { width: 130, height: 140 },
    banner: {
      ...place(left(-150), top(40)),
      scale: 1,
      emblem: middle(0, 14),
      name: { ...atBottom(0, -44), width: 230, height: 66, padding: 24 },
    },
    vertical: {
      width: 800,
      height: 1440,
      padding: { left: 36, right: 36, top: 200, bottom: 60 },
      lonePage: { top: 136 },
      tabs: place(right(-50), top(-78)),
      tab: { width: 150, height: 112 },
      outer: { left: 0, top: 76 },
      banner: { ...place(left(-10), top(104)), scale: 0.72 },
    },
  },

  ClanTab: {
    /** Between the table and what stands above and below it. */
    margin: 16,
    button: { width: 300, height: 104 },
    buttonsMargin: 20,
    info: { height: 104, padding: 26, margin: 12, iconHeight: 70, text: { width: 190, height: 84 } },
    search: { height: 96, button: { width: 130 } },
    vertical: { button: { width: 330 }, info: { text: { width: 210 } } },
  },

  ClanTextField: { padding: 24, fontSize: 46 },

  ClansChatTab: {
    margin: 14,
    button: { width: 480, height: 118, textHeight: 56 },
    phrases: {
      padding: 24,
      margin: 16,
      button: { width: 310, height: 96 },
      arrow: { x: 210, y: -26 },
    },
    vertical: {
      button: { width: 350 },
      phrases: { padding: 16, margin: 10, button: { width: 214, height: 110 }, arrow: { x: 160 } },
    },
  },

  ClanMessageRow: {
    /** So much of the chat's width the bubbles leave free on either side. */
    inset: 40,
    /** Requests are all as wide. */
    width: 960,
    widest: 1000,
    title: { height: 66, padding: 16, margin: 10, avatar: 54, gap: 46 },
    /** By what a message holds; each answer adds a line, and all of them a foot. */
    content: { phrase: 84, help: 116, gift: 116, line: 92, foot: 14, padding: 26, margin: 20 },
    bar: { width: 470, iconHeight: 66 },
    button: { width: 300, height: 84 },
    gift: { icon: 88, text: { width: 420, height: 90 } },
    answer: {
      avatar: 66,
      text: { width: 440, height: 60 },
      lines: { direction: HORIZONTAL, margin: 10, y: 0 },
    },
    arrow: { x: 4, y: -40 },
    vertical: {
      inset: 30,
      width: 620,
      widest: 620,
      bar: { width: 270 },
      button: { width: 250 },
      gift: { icon: 70, text: { width: 210 } },
      answer: { text: { width: 220, height: 84 }, lines: { direction: VERTICAL, margin: 0, x: 0 } },
    },
  },

  AddClanWindow: {
    margin: 26,
    emblem: {
      width: 330,
      height: 270,
      picture: { width: 170, height: 170, ...middle(0, -26) },
      edit: atTop(0, -14),
      /** Below its middle. */
      line: 22,
    },
    /** Between a label and what it names. */
    labelMargin: 24,
    label: { width: 340, height: 90 },
    name: { width: 620, height: 96 },
    level: { width: 170, height: 96 },
    arrows: { margin: 26 },
    button: { width: 420, height: 120 },
    vertical: { name: { width: 600 } },
  },

  ClansCupWindow: {
    width: 1290,
    height: 780,
    margin: 18,
    tab: { width: 380, height: 96 },
    footer: { width: 700, height: 70 },
    vertical: { width: 740, height: 940, tab: { width: 330 } },
  },

  ClanConfirmActionWindow: { text: { width: 560, margin: 20 }, button: { width: 230, height: 100 } },
});

/**
 * Declaration merging: it exists for the compiler only and puts nothing into `styles`. The values
 * arrive through `addTables`.
 */
declare module '../../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
/**
 * Unlike the tables, fonts are listed by hand. A new one needs its name here and its value in
 * `addTables`; the compiler does not derive one from the other.
 */
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    CLANS_ROW_PLACE_TEXT: FontStyle;
    CLANS_ROW_NAME_TEXT: FontStyle;
    CLANS_ROW_LEADER_TEXT: FontStyle;
    CLANS_ROW_DATA_TEXT: FontStyle;
    CLANS_ROW_PRIZE_TEXT: FontStyle;
    /** On wood and on coloured bars. */
    CLAN_LIGHT_TEXT: FontStyle;
    CLAN_SETTING_TEXT: FontStyle;
    CLAN_CHANGE_EMBLEM_TEXT: FontStyle;
    CLAN_PROPERTY_TEXT: FontStyle;
    CLAN_CHAT_PHRASE: FontStyle;
    CLAN_CHAT_TEAMMATE_PHRASE: FontStyle;
    CLAN_CHAT_USERNAME_TEXT: FontStyle;
    CLANS_CHAT_TIMER_TEXT: FontStyle;
  }
}

/** They come with the first clan window. */
export const installClanStyles = () => installLate(addTables);

/**
 * `Object.assign` changes the shared object in place, so modules that already hold `styles` see
 * the new entries. It is shallow: an existing entry of the same name would be replaced whole, not
 * merged.
 */
function addTables(): void {
  Object.assign(styles, tables());
  // Read at this point, not at import, so the fonts take the colours and strokes that the table
  // holds when the installation runs.
  const { COLORS, DECORATORS, FONTS } = styles;
  // Carries a size of its own, so the data and prize fonts use it unchanged at 40. The place font
  // writes `size: 50` after the spread and gets 50; written before the spread, it would fall back
  // to 40.
  const white = { size: 40, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  const light = {
    ...{ color: COLORS.LIGHT_TEXT_COLOR, stroke: DECORATORS.LIGHT_TEXT_STROKE },
    shadow: DECORATORS.LIGHT_TEXT_SHADOW,
  };
  // Like `light`, it has no size, so whatever spreads it has to add one.
  const dark = { color: COLORS.DARK_TEXT_COLOR };
  overrideFonts(FONTS, {
    CLANS_ROW_PLACE_TEXT: { ...white, size: 50 },
    CLANS_ROW_NAME_TEXT: { ...dark, size: 50 },
    CLANS_ROW_LEADER_TEXT: { ...dark, size: 34 },
    CLANS_ROW_DATA_TEXT: white,
    CLANS_ROW_PRIZE_TEXT: white,
    CLAN_LIGHT_TEXT: { ...light, size: 40 },
    CLAN_SETTING_TEXT: { ...dark, size: 46 },
    CLAN_CHANGE_EMBLEM_TEXT: { ...dark, size: 46 },
    CLAN_PROPERTY_TEXT: { ...dark, size: 38 },
    CLAN_CHAT_PHRASE: { ...dark, size: 40 },
    CLAN_CHAT_TEAMMATE_PHRASE: { ...dark, size: 40 },
    CLAN_CHAT_USERNAME_TEXT: { ...light, size: 38 },
    CLANS_CHAT_TIMER_TEXT: { ...light, size: 34 },
  });
}
