/*
 * Holds the default measures of the map, its levels and their windows, and adds them to the shared
 * styles object. One function builds the tables, and its return type also extends the Styles
 * interface, so values and types cannot drift apart. installWayStyles() has to run before code
 * that reads these entries.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { WHITE } from '../../engine/Color.ts';
import type { Point } from '../../engine/geometry.ts';
import { atBottom, atTop, centerX, centerY, middle, place } from '../../framework/ui/kit/places.ts';
import { Level } from '../../levels/Level.ts';
import type { ComicsRecord } from './ComicsScene.ts';

/**
 * A function rather than a constant: Level's type constants are read when it is called, not while
 * the modules load, and each call makes fresh objects.
 */
const tables = () => ({
  PagingScrollView: {
    touchScrollSpeedLevel: 2,
    wheelScrollSpeed: 700,
    scrollInertia: 200,
    /** What is to come after the last page, by how wide the window is. */
    comingSoonExtraLength: [0, 0, 0],
    slowScroll: { timeout: 0.8 },
  },
  PaginationView: {
    margin: 80,
    smallMargin: 30,
    progressBar: { widthOffset: 20 },
    targetOffset: { x: -16, y: 3 },
  },
  PlayButtonView: { width: 300, height: 100, bottom: 150 },
  LevelView: {
    dy: -10,
    coming_soon: { x: 375, y: 600 },
    LevelId: {
      ...place(centerX(), centerY(4)),
      showTypes: [Level.TYPE_PASSED, Level.TYPE_CURRENT, Level.TYPE_NOTPASSED] as readonly number[],
      alternativeSizes: [0.9, 0.8],
      scale: undefined as number | undefined,
    },
    clickSize: { width: 90, height: 75 },
    stars: middle(0, 50),
    prize: {
      ...{ width: 220, height: 180 },
      ...atTop(0, 190),
      arrow: atBottom(0, -27),
      animation: { dy: 20 },
      icon: { scale: 0.8 },
      offset: { x: -7, y: 7 },
    },
    hideHardLevelNo: false,
    /** Places of the levels on a page, by the names of the layouts. */
    layouts: {} as Partial<Record<string, readonly Point[]>>,
  },
  AllDoneWindow: { text: { width: 550, height: 400 }, button: { width: 300, height: 100 } },
  DailyLevelWindow: { text: { width: 600 }, button: { width: 200, height: 100 } },
  MiniGameWindow: {
    ...{ width: 560, height: 300, margin: 30 },
    text: { width: 500 },
    boxes: [
      { x: -180, y: -50 },
      { x: 0, y: 50 },
      { x: 180, y: -50 },
    ],
  },
  TacticalExtendWindow: {
    text: { width: 500 },
    animation: { width: 300, height: 300 },
    button: { width: 320, height: 120 },
  },
  FinisherWindow: {
    ...{ margin: 30, buttonsMargin: 30 },
    text: { width: 550 },
    button: { width: 460, height: 100 },
  },
  /** By the moment at which they are told: "begin", "finishEpisode", and the same with the episode's number. */
  comicses: {} as Record<string, ComicsRecord>,
});

declare module '../../boot/base/styles.ts' {
  // Takes its members from tables(), so a table added there is typed without being listed here.
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../boot/base/fonts.ts' {
  // These are written out by hand, since the fonts are assigned separately and are not part of
  // what tables() returns.
  interface Fonts {
    LEVEL_TITLE_TEXT: FontStyle;
    LEVEL_NOT_PASSED_TITLE_TEXT: FontStyle;
    LEVEL_REWARD_TEXT: FontStyle;
  }
}

export function installWayStyles(): void {
  // The copy is shallow: a table already present under the same name is replaced whole, not
  // merged. Changes to single values therefore have to come after this call.
  Object.assign(styles, tables());
  // WHITE_TEXT and WINDOW_TEXT must be in styles.FONTS by now, because they are spread at this
  // moment and later replacements do not reach the copies. The two title fonts share this one
  // object, so a change made through one name shows in the other.
  const number = { ...styles.FONTS.WHITE_TEXT, size: 40, color: WHITE };
  Object.assign(styles.FONTS, {
    LEVEL_TITLE_TEXT: number,
    LEVEL_NOT_PASSED_TITLE_TEXT: number,
    LEVEL_REWARD_TEXT: { ...styles.FONTS.WINDOW_TEXT, size: 40 },
  });
}
