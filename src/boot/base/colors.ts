/*
 * Builds the table of named colours that strokes, shadows and fonts refer to. The objects are
 * shared rather than copied, so setting new values in one of them, as `overrideColors` does,
 * reaches whatever holds it.
 */
import { Color } from '../../engine/Color.ts';

/**
 * Names with equal values still have objects of their own: DAILY_TOURNAMENT_TIMER and
 * COLOR_WINDOW_TEXT are both 130, 70, 40, yet changing one leaves the other.
 */
const baseColors = {
  BLACK: new Color(0, 0, 0),
  BLACK_STROKE: new Color(0, 0, 0, 90),
  COLOR_GRAY: new Color(200, 200, 200),
  COLOR_DARK_GRAY: new Color(150, 150, 150),
  COLOR_VERY_DARK_GRAY: new Color(100, 100, 100),
  WHITE: new Color(255, 255, 255),
  GREEN: new Color(13, 119, 0),
  YELLOW: new Color(255, 255, 0),
  HOVER: new Color(230, 230, 230),
  COLOR_BROWN: new Color(60, 45, 25),
  COLOR_RED: new Color(255, 0, 0),
  COLOR_BLUE: new Color(0, 177, 249),
  MESSAGE_GREEN: new Color(4, 160, 41),
  LIFE_GREEN: new Color(24, 200, 61),
  PINK: new Color(255, 102, 102),
  COLOR_DARK_BROWN: new Color(120, 85, 85),
  HERO_STATS_UPGRADE: new Color(57, 237, 7),
  REWARDS_TEXT_STROKE_COLOR: new Color(76, 98, 109),
  GRAY_SCALE_COLOR: new Color(135, 135, 135),
  GRAY_SCALE_RESTORE_COLOR: new Color(255, 255, 255),
  DAILY_TOURNAMENT_TIMER: new Color(130, 70, 40),
  DARK_RED: new Color(200, 0, 0),
  COLOR_DARK_YELLOW: new Color(255, 194, 9),
  COLOR_BROWN_2: new Color(173, 61, 0),
  COLOR_WINDOW_TEXT: new Color(130, 70, 40),
  COLOR_VERYLIGHTBROWN: new Color(220, 191, 144),
  TOOLTIP_COLOR: new Color(148, 49, 19),
  COINS_REWARD_YELLOW: new Color(255, 244, 55),
  COINS_REWARD_STROKE_COLOR: new Color(149, 67, 23),
  MINIGAME_REWARD_TEXT: new Color(66, 68, 80),
  DARK_TEXT_COLOR: new Color(255, 255, 255),
  DRAGGING_UNIT_COLOR: new Color(180, 255, 180),
  LIGHT_TEXT_COLOR: new Color(255, 255, 255),
  LIGHT_TEXT_STROKE_COLOR: new Color(0, 0, 0, 125),
  LIGHT_TEXT_SHADOW_COLOR: new Color(9, 0, 0, 100),
};

type BaseColors = typeof baseColors;

/** The shared colours. A module that adds one declares it here by merging. */
export interface Colors extends BaseColors {}

/**
 * The cast only widens the type. A colour declared by merging is undefined here until its module
 * puts it in.
 */
export const COLORS = baseColors as Colors;
