/*
 * Builds the named strokes and shadows of texts from the shared colours, for the font table to
 * refer to.
 */
import { Color } from '../../engine/Color.ts';
import { COLORS } from './colors.ts';

export interface Stroke {
  color: Color;
  size: number;
}

export interface Shadow {
  color: Color;
  direction: { width: number; height: number };
  blur: number;
}

const stroke = (color: Color, size: number): Stroke => ({ color, size });
/**
 * Puts the two offsets into `direction`: WHITE_TEXT_SHADOW gets width 0, height -4 and blur 5.
 */
const shadow = (color: Color, width: number, height: number, blur: number): Shadow => ({
  color,
  direction: { width, height },
  blur,
});

/**
 * Entries made from COLORS hold the very same colour objects and follow when those are changed in
 * place. The three with a `new Color` have their own, which no change to COLORS reaches.
 */
const baseDecorators = {
  WHITE_TEXT_SHADOW: shadow(COLORS.BLACK, 0, -4, 5),
  BROWN_STROKE: stroke(COLORS.COLOR_BROWN_2, 3),
  BUTTON_TEXT_SHADOW: shadow(COLORS.BLACK, 0, 0, 5),
  BUTTON_TEXT_STROKE: stroke(COLORS.BLACK, 2),
  WINDOW_WHITE_TEXT_STROKE: stroke(COLORS.BLACK, 1),
  REWARDS_TEXT_STROKE: stroke(COLORS.REWARDS_TEXT_STROKE_COLOR, 3),
  DAILY_TOURNAMENT_TITLE_STROKE: stroke(new Color(116, 17, 168), 4),
  TILE_SHOP_WINDOW_STROKE: stroke(new Color(150, 111, 72), 2),
  TILE_SHOP_WINDOW_TITLE_SHADOW: shadow(new Color(112, 109, 109), 0, -4, 0),
  IMAGE_FONT_STROKE: stroke(COLORS.BLACK_STROKE, 1),
  IMAGE_FONT_SHADOW: shadow(COLORS.BLACK, 0, -1, 3),
  TRANSPARENT_BLACK_2PX: stroke(COLORS.BLACK_STROKE, 2),
  WHITE_STROKE: stroke(COLORS.WHITE, 2),
  LIGHT_TEXT_STROKE: stroke(COLORS.LIGHT_TEXT_STROKE_COLOR, 1),
  LIGHT_TEXT_SHADOW: shadow(COLORS.LIGHT_TEXT_SHADOW_COLOR, 0, -3, 3),
  RED_STROKE: stroke(COLORS.COLOR_RED, 2),
  BLUE_STROKE: stroke(COLORS.COLOR_BLUE, 2),
  PAGINATION_TEXT_SHADOW: shadow(COLORS.LIGHT_TEXT_SHADOW_COLOR, 0, -6, 1),
};

type BaseDecorators = typeof baseDecorators;

/** The shared strokes and shadows of texts. */
export interface Decorators extends BaseDecorators {}

/**
 * As with the colours, merging declares a name but gives it no value.
 */
export const DECORATORS = baseDecorators as Decorators;
