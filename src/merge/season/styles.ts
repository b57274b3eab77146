/*
 * Holds the measures of the season window and its rows, for wide and for upright screens, and
 * enters them into the shared styles together with their fonts. installSeasonStyles() has to run
 * before either getter is used. The getters ask wideMode on each call, so callers should fetch the
 * measures when they build and not keep them.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { centerY, left, place } from '../../framework/ui/kit/places.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * The heights depend on each other. The plate ends 128 + 210 = 338 below the top and the list
 * begins 20 + 690 = 710 above the bottom, which leaves 2 of the 1050. The vertical block lists
 * only what differs.
 */
const seasonWindow = {
  width: 1080,
  height: 1050,
  timer: {
    x: { align: 'center' },
    y: { align: 'top', dy: -52 },
    margin: 24,
    /** At both ends of the line. */
    inset: 24,
    width: 270,
    height: 58,
    text: { width: 200 },
  } as const,
  top: {
    x: { align: 'center' },
    y: { align: 'top', dy: -128 },
    width: 980,
    height: 210,
    icon: place(left(20), centerY()),
    button: { x: { align: 'right', dx: -30 }, y: { align: 'bottom', dy: 18 }, width: 240, height: 80 },
    description: { x: { align: 'left', dx: 225 }, y: { align: 'top', dy: -24 }, width: 650, height: 84 },
  } as const,
  scroll: { x: { align: 'center' }, y: { align: 'bottom', dy: 20 }, width: 1025, height: 690 } as const,
  rows: { margin: 0, padding: { top: 25, bottom: 30 } },
  vertical: {
    width: 740,
    height: 1290,
    // At Christmas twigs hang down beside it.
    timer: { y: { dy: -62 }, inset: 80 },
    top: {
      width: 690,
      height: 290,
      button: { width: 300, height: 100 },
      description: { width: 440, height: 140 },
    },
    scroll: { width: 720, height: 840 },
  },
};

/**
 * A row must fit into the list: 980 in 1025, or 690 in 720 when upright. The mark may overlap the
 * reward's place, since a row has one or the other.
 */
const seasonStage = {
  width: 980,
  height: 160,
  background: { width: 970, height: 150 },
  frame: { ...place(left(22), centerY()), width: 135, height: 135 },
  name: { ...place(left(185), centerY()), width: 430, height: 88 },
  reward: {
    x: { align: 'center', dx: 230 },
    y: { align: 'center' },
    width: 125,
    height: 125,
    maxScale: 1.25,
  },
  amount: { x: { align: 'center', dx: 345 }, y: { align: 'center' } },
  mark: { x: { align: 'center', dx: 290 }, y: { align: 'center' } },
  vertical: {
    width: 690,
    background: { width: 684 },
    name: { width: 240 },
    reward: { x: { dx: 155 } },
    amount: { x: { dx: 265 } },
    mark: { x: { dx: 220 } },
  },
} as const;

/** How the collection of the month looks on this screen. */
export const getSeasonStyles = () => mirvane.wideMode.read(styles.SeasonWindow);
export const getStageStyles = () => mirvane.wideMode.read(styles.SeasonStage);

/**
 * This adds to the types alone; the values are missing until installSeasonStyles() has run.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    SeasonWindow: typeof seasonWindow;
    SeasonStage: typeof seasonStage;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    SEASON_TIMER_TEXT: FontStyle;
    SEASONAL_TIMER_TEXT: FontStyle;
    SEASON_DESCRIPTION_TEXT: FontStyle;
    SEASON_STAGE_TEXT: FontStyle;
    SEASON_AMOUNT_TEXT: FontStyle;
  }
}

export function installSeasonStyles(): void {
  styles.SeasonWindow = seasonWindow;
  styles.SeasonStage = seasonStage;
  // The light fonts are copies of LIGHT_TEXT with another size, so that font must be final by now:
  // later changes to it do not reach them.
  const { COLORS, FONTS } = styles;
  const dark = (size: number): FontStyle => ({ size, color: COLORS.COLOR_BROWN });
  overrideFonts(FONTS, {
    SEASON_TIMER_TEXT: dark(38),
    SEASONAL_TIMER_TEXT: { ...FONTS.LIGHT_TEXT, size: 45 },
    SEASON_DESCRIPTION_TEXT: dark(36),
    SEASON_STAGE_TEXT: dark(40),
    SEASON_AMOUNT_TEXT: { ...FONTS.LIGHT_TEXT, size: 52 },
  });
}
