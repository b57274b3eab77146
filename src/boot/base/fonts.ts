/*
 * Builds the table of named text styles from the shared colours, strokes and shadows. The plain
 * records pass through `overrideFonts`, which registers each one as a font. From then on `clone`
 * shares them instead of copying, and `overrideStyles` replaces them whole instead of merging into
 * them. Whoever holds a font therefore sees later changes made to it in place.
 */
import { Color } from '../../engine/Color.ts';
import { url } from '../resources/links.ts';
import { COLORS } from './colors.ts';
import { DECORATORS, type Shadow, type Stroke } from './decorators.ts';
import { overrideFonts } from './overriding.ts';

/** How a text looks, whether it is drawn from pictures of letters or as a label. */
export interface FontStyle {
  size: number;
  color?: Color;
  /**
   * Unlike size and colour, a stroke or shadow that is left out of a later `overrideFonts` is
   * removed: changing BUTTON_TEXT with only `size: 44` keeps it white but takes both away.
   */
  stroke?: Stroke;
  shadow?: Shadow;
  /** The font of letter pictures, "default" when not given. */
  name?: string;
  /** The typeface of labels, when it is not the game's own. */
  font?: string;
  lineHeight?: number;
}

/**
 * Resolved once, when this module loads; the three STRICT fonts share the result.
 */
const strictFont = url('chat', 'strict_font_ttf');

/**
 * Several fonts may refer to one stroke or shadow, as TEXT and SMALL_TEXT do with
 * IMAGE_FONT_STROKE, so changing that object alters them all.
 */
const baseFonts = {
  SYSTEM: { size: 20, color: COLORS.BLACK },
  VICTORY_TEXT: { size: 56, color: COLORS.WHITE, shadow: DECORATORS.WHITE_TEXT_SHADOW },
  FBLOGINORINVITE_TEXT: { size: 28, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  BUTTON_TEXT: {
    size: 40,
    color: COLORS.WHITE,
    stroke: DECORATORS.BUTTON_TEXT_STROKE,
    shadow: DECORATORS.BUTTON_TEXT_SHADOW,
  },
  STRICT_TEXT: { size: 30, color: new Color(83, 97, 106), font: strictFont },
  STRICT_WHITE_TEXT: { size: 30, color: COLORS.WHITE, font: strictFont },
  STRICT_BLACK_TEXT: { size: 18, color: COLORS.BLACK, font: strictFont },
  TOURNAMENTSTORY_OFFERS_TEXT: {
    size: 16,
    color: COLORS.WHITE,
    stroke: DECORATORS.BUTTON_TEXT_STROKE,
    shadow: DECORATORS.BUTTON_TEXT_SHADOW,
  },
  TEXT: { size: 40, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  VICTORY_CHEST_TEXT: { size: 50, name: 'default' },
  SMALL_TEXT: { size: 30, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  SMALL_TEXT_BROWN: { size: 30, color: COLORS.COLOR_BROWN },
  WINDOW_TEXT: { size: 40, color: COLORS.COLOR_BROWN },
  DAILY_TASK_BOOSTER_AMOUNT_TEXT: { size: 60, color: COLORS.COLOR_BROWN },
  DELETE_ACCOUNT_TEXT: { size: 32, color: COLORS.COLOR_BROWN },
  WINDOW_SMALL_TEXT: { size: 30, color: COLORS.COLOR_BROWN },
  REWARDS_TEXT: { size: 30, color: COLORS.WHITE, stroke: DECORATORS.REWARDS_TEXT_STROKE },
  SMALL_TEXT_ERROR: { size: 30, color: COLORS.COLOR_RED },
  EPISODE_TITLE_TEXT: { size: 40, color: COLORS.COLOR_BROWN },
  WHITE_TEXT: { size: 40, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  BIG_BROWN_TITLE_TEXT: { size: 30, color: COLORS.COLOR_BROWN },
  SMALL_BROWN_TITLE_TEXT: { size: 15, color: COLORS.COLOR_BROWN },
  SMALL_WHITE_TEXT: {
    size: 30,
    color: COLORS.WHITE,
    stroke: DECORATORS.IMAGE_FONT_STROKE,
    name: 'default',
  },
  FORCE_MESSAGE_TEXT: { size: 40, color: COLORS.COLOR_BROWN, name: 'nostroke' },
  DAILY_TOURNAMENT_TEXT: { size: 40, color: COLORS.DAILY_TOURNAMENT_TIMER },
  WHITE_TITLE_TEXT: { size: 60, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  TOOLTIP_TEXT: { size: 40, color: COLORS.TOOLTIP_COLOR },
  TOOLTIP_FONT: { size: 40, color: COLORS.TOOLTIP_COLOR, name: 'nostroke' },
  TREASURE_SEARCH_PROGRESS_BAR_TEXT: {
    size: 35,
    color: COLORS.WHITE,
    stroke: DECORATORS.IMAGE_FONT_STROKE,
    name: 'default',
  },
  BOOSTERS_BEFORE_UNLOCK: { size: 30, color: COLORS.WHITE },
  UNDERLINE: { size: 25, name: 'default' },
  PAGINATION_TEXT: {
    size: 50,
    color: COLORS.WHITE,
    stroke: DECORATORS.LIGHT_TEXT_STROKE,
    shadow: DECORATORS.PAGINATION_TEXT_SHADOW,
  },
};

/**
 * Keeps the exact names but gives each entry the full FontStyle, so that optional fields such as
 * `stroke` can be read even from SYSTEM, which sets none.
 */
type BaseFonts = Record<keyof typeof baseFonts, FontStyle>;

/**
 * The shared fonts. A module that adds one declares it by merging,
 * `declare module '…/boot/base/fonts.ts' { interface Fonts { TIMER_TEXT: FontStyle } }`,
 * and puts it in with `overrideFonts(FONTS, { TIMER_TEXT: … })`.
 */
export interface Fonts extends BaseFonts {}

/**
 * The target is empty, so the records above are put in as they are, without copies, and the check
 * for unnecessary changes is not reached.
 */
export const FONTS = overrideFonts({}, baseFonts) as Fonts;
