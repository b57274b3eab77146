/*
 * Holds the measures and fonts of the travel book window and its cards, and adds them to the
 * shared `styles` and `FONTS`. Importing it changes neither at run time: `installTravelBookStyles`
 * does, and must run before a window or card reads its table. The type declarations make the same
 * names known to the compiler.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import {
  atBottom,
  atTop,
  bottom,
  centerY,
  left,
  middle,
  place,
  right,
  top,
} from '../../framework/ui/kit/places.ts';

/**
 * A function, so the places are worked out at installation and not on import. Each table has its
 * measures for an upright screen under `vertical`. On the normal card a picture 344 wide, centred
 * in 380, leaves 18 on either side; change the two widths together.
 */
const tables = () => ({
  TravelBookWindow: {
    Window: { padding: { left: 24, right: 27, top: 30, bottom: 30 } },
    /** Between the cards, and around them. */
    margin: 20,
    padding: { x: 60, y: 50 },
    vertical: {
      Window: { padding: { left: 16, right: 16, top: 20, bottom: 24 } },
      margin: 16,
      padding: { x: 14, y: 40 },
    },
  },
  ExpeditionPageView: {
    width: 380,
    height: 580,
    image: { width: 344, height: 430, ...middle(0, 35) },
    title: { width: 380, height: 83, textWidth: 330, ...atTop(0, 0) },
    message: {
      width: 260,
      height: 90,
      air: 18,
      ...atTop(28, -92),
      text: { width: 210, height: 76, ...middle(10, 2) },
      icon: { width: 70, height: 70, ...place(left(-50), centerY()) },
    },
    timer: { width: 200, ...atBottom(0, 128) },
    button: { width: 300, height: 90, ...atBottom(0, 23) },
    current: { textWidth: 250, margin: 10, ...atBottom(0, 35) },
    /** A card lies on its side, its picture on the left. */
    vertical: {
      width: 590,
      height: 350,
      image: { width: 270, height: 318, ...place(left(22), centerY()) },
      title: { width: 280, height: 76, textWidth: 244, ...place(right(-18), top(-18)) },
      message: {
        ...place(right(-14), top(-97)),
        width: 256,
        height: 138,
        air: 18,
        text: { width: 194, height: 128, ...middle(18, 2) },
      },
      timer: { width: 190, ...place(left(46), bottom(24)) },
      button: { width: 270, height: 88, ...place(right(-28), bottom(20)) },
      current: { textWidth: 186, ...place(right(-34), bottom(44)) },
    },
  },
});

/**
 * Taken from the function itself, so a new measure is typed without a second list to keep up.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  // The empty body is enough: declaration merging adds the tables to the shared interface.
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    TRAVEL_BOOK_BOTTOM_TEXT: FontStyle;
    TRAVEL_BOOK_TITLE_TEXT: FontStyle;
    TRAVEL_BOOK_MESSAGE_TEXT: FontStyle;
  }
}

export function installTravelBookStyles(): void {
  // The copy is shallow: a table of the same name already in `styles` is replaced whole, not
  // merged.
  Object.assign(styles, tables());
  const light = {
    color: COLORS.WHITE,
    stroke: DECORATORS.LIGHT_TEXT_STROKE,
    shadow: DECORATORS.LIGHT_TEXT_SHADOW,
  };
  overrideFonts(FONTS, {
    TRAVEL_BOOK_BOTTOM_TEXT: { name: 'nostroke', size: 35, color: COLORS.COLOR_BROWN },
    TRAVEL_BOOK_TITLE_TEXT: { size: 40, ...light },
    TRAVEL_BOOK_MESSAGE_TEXT: { size: 30, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  });
}
