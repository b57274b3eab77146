/*
 * Gives the game its basic colours, outlines and lettering. Lists of font names with sizes are
 * joined with a common look into changes, and changeFonts lays these over the shared FONTS,
 * leaving out those it can't apply yet. Colours, decorators and fonts build on one another through
 * the shared COLORS and DECORATORS, so installThemeTexts writes them in that order. The font step
 * can also be run by itself, and changeFonts takes changes from other modules as well.
 */
import { COLORS, type Colors } from '../../boot/base/colors.ts';
import { DECORATORS, type Shadow, type Stroke } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { override, overrideColors, overrideFonts } from '../../boot/base/overriding.ts';
import { Color } from '../../engine/Color.ts';

const colors = () => ({
  DARK_TEXT_COLOR: new Color(137, 64, 45),
  GREEN: new Color(111, 192, 38),
  COLOR_RED: new Color(243, 73, 64),
  COLOR_BONUS: new Color(159, 91, 244),
  SHOP_STROKE_COLOR: new Color(0, 0, 0, 100),
  SHOP_SHADOW_COLOR: new Color(0, 0, 0, 80),
  TILE_REWARDS_COLOR: new Color(9, 89, 151),
  LIGHT_TEXT_COLOR: new Color(255, 255, 255),
  YELLOW_TEXT_COLOR: new Color(247, 230, 43),
  LIGHT_TEXT_DISABLED_COLOR: new Color(200, 200, 200),
  DARK_BLUE_TEXT_COLOR: new Color(50, 25, 119),
});
/**
 * Derived from the table, so that a colour added there needs no second declaration.
 */
type ThemeColors = ReturnType<typeof colors>;
declare module '../../boot/base/colors.ts' {
  interface Colors extends ThemeColors {}
}
declare module '../../boot/base/decorators.ts' {
  interface Decorators {
    SHOP_STROKE: Stroke;
    SHOP_SHADOW: Shadow;
    /** The shop's. */
    TILE_SHOP_BADGE_STROKE?: Stroke;
  }
}

/**
 * The blur is fixed at 3 and the offset only vertical: a height of -2 gives the direction { width:
 * 0, height: -2 }.
 */
const shadow = (color: Color, height: number): Shadow => ({
  color,
  direction: { width: 0, height },
  blur: 3,
});

/** Fonts without a size change one that a feature brings; until it does, they have nothing to change. */
type FontChange = Partial<FontStyle>;
/**
 * An undefined size means that the font keeps its own.
 */
type Sizes = Record<string, number | undefined>;

/**
 * Gives every name the same look with its own size: DAILY_TASK_FONT becomes the brown colour with
 * size 30, CHAT_REWARD_COUNT_TEXT the colour alone. Leaving the key out, rather than storing
 * undefined in it, keeps a missing size from being taken for a change of size.
 */
function each(sizes: Sizes, look: FontChange): Record<string, FontChange> {
  return Object.fromEntries(
    Object.entries(sizes).map(([name, size]) => [name, size === undefined ? look : { ...look, size }]),
  );
}

/** Brown on parchment. */
const DARK = {
  MENUBAR_TEXT: 50,
  MENUBAR_TIMER_TEXT: 32,
  SIDEBAR_ICON_TEXT: 45,
  TILE_SHOP_COINS_OFFER_SMALL: 40,
  SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT: 26,
  PRODUCT_TILE_LIMIT_TEXT: 26,
  TIMER_TEXT: 40,
  PACK_TILE_REWARDS_TEXT: 50,
  WINDOW_SMALL_TEXT: 30,
  TOURNAMENT_PLAYER_TEXT: 30,
  WINDOW_TEXT: 50,
  DARK_TEXT: 45,
  REWARD_WINDOW_REWARDS_TEXT: 40,
  FRIEND_REQUEST_TEXT: 35,
};

/** The same in whatever letters the font has. */
const DARK_OWN_LETTERS = {
  DAILY_TASK_FONT: 30,
  DAILY_TASK_NOTIFICATION_FONT: 30,
  EXPEDITION_WINDOW_TEXT: 32,
  CHAT_REWARD_COUNT_TEXT: undefined,
  RATE_WINDOW_TEXT: 60,
  GROWTH_FUND_LEVEL_TITLE: 35,
  FBCONNECT_WINDOW_TEXT: 50,
  SETTINGS_WINDOW_ID_TEXT: 40,
  TERMS_WINDOW_TEXT: 28,
  UNIT_PROB: 35,
  UNIT_AMOUNT: 50,
  FORCE_MESSAGE_TEXT: 45,
};

/** White with a soft outline. */
const LIGHT = {
  MENUBAR_TEXT_DELTA: 50,
  WINDOW_TITLE_TEXT: 50,
  WAIT_WINDOW_TEXT: 50,
  LIGHT_TITLE_TEXT: 50,
  BUTTON_TEXT: 50,
  LIGHT_TEXT: 35,
  LOADING_TEXT: 45,
  // These lie over whatever was open when the player left for a store or an advert.
  PAYMENT_OVERLAY_TEXT: undefined,
  PAYMENT_OVERLAY_CLOSE_TEXT: 45,
  REWARDED_AD_OVERLAY_TEXT: undefined,
  REWARDED_AD_OVERLAY_AUTO_CLOSE_TEXT: 45,
  VIPREWARDEDWINDOW_DESCRIPTION_TEXT: undefined,
  VIPREWARDEDWINDOW_TIMER_TEXT: undefined,
  VIPREWARDEDWINDOW_NOTE_TEXT: undefined,
};

/**
 * These are declared as always present, so each needs a size in the tables here. Without one,
 * changeFonts would skip it whenever FONTS lacks it, and the type would promise a font that isn't
 * there.
 */
type ThemeFonts = Record<
  'DARK_TEXT' | 'LIGHT_TEXT' | 'WINDOW_TITLE_TEXT' | 'LIGHT_TITLE_TEXT' | 'LIGHT_TITLE_TEXT_DISABLED',
  FontStyle
>;
declare module '../../boot/base/fonts.ts' {
  interface Fonts extends ThemeFonts {}
}

function fonts(all: Colors): Record<string, FontChange> {
  const { WHITE, YELLOW, COLOR_RED } = all;
  const { DARK_TEXT_COLOR, LIGHT_TEXT_COLOR, LIGHT_TEXT_DISABLED_COLOR, TILE_REWARDS_COLOR } = all;
  // Read at each call, because TILE_SHOP_BADGE_STROKE is optional and may still be undefined the
  // first time. A later run of changeThemeFonts picks it up once it is set.
  const { SHOP_STROKE, SHOP_SHADOW, IMAGE_FONT_STROKE, TILE_SHOP_BADGE_STROKE } = DECORATORS;
  // Stroke and shadow travel together, so a font that spreads this gets both, and GROWTH_FUND_CTA2
  // changes nothing else.
  const outline = { stroke: DECORATORS.LIGHT_TEXT_STROKE, shadow: DECORATORS.LIGHT_TEXT_SHADOW };
  const offer = { name: 'default', color: LIGHT_TEXT_COLOR, stroke: SHOP_STROKE };
  return {
    ...each(DARK, { name: 'nostroke', color: DARK_TEXT_COLOR }),
    ...each(DARK_OWN_LETTERS, { color: DARK_TEXT_COLOR }),
    ...each(LIGHT, { color: LIGHT_TEXT_COLOR, ...outline }),
    ...each({ DAILY_TASK_CTA: 30 }, { color: WHITE, ...outline }),
    DAILY_TASK_PROGRESS_FONT: { size: 30, ...outline },
    LIGHT_TITLE_TEXT_DISABLED: { size: 50, color: LIGHT_TEXT_DISABLED_COLOR, ...outline },
    GROWTH_FUND_CTA2: outline,
    GROWTH_FUND_CTA1: { color: YELLOW, ...outline },

    // The shop.
    ...each(
      { TILE_SHOP_OFFER_TEXT_LARGE: 45, TILE_SHOP_OFFER_TEXT_SMALL: 40, TILE_SHOP_COINS_OFFER_LARGE: 60 },
      offer,
    ),
    SHOP_WINDOW_SMALL_TILE_TITLE: {
      size: 40,
      color: LIGHT_TEXT_COLOR,
      stroke: SHOP_STROKE,
      shadow: SHOP_SHADOW,
    },
    SHOP_WINDOW_LIVES_TEXT: {
      size: 40,
      name: 'nostroke',
      color: DARK_TEXT_COLOR,
      stroke: SHOP_STROKE,
      shadow: SHOP_SHADOW,
    },
    SHOP_WINDOW_LARGE_TILE_TITLE: { size: 55, name: 'default', color: WHITE },
    TILE_SHOP_BADGE_TEXT: { size: 30, color: WHITE, stroke: TILE_SHOP_BADGE_STROKE },

    // Single ones.
    MENUBAR_LEVEL_TEXT: { size: 66 },
    MENUBAR_PROGRESS_TEXT: { size: 40, color: LIGHT_TEXT_COLOR },
    ...each({ TILE_REWARDS: 40 }, { name: 'nostroke', color: TILE_REWARDS_COLOR }),
    DAILY_TASK_REWARD_FONT: { size: 32, name: 'nostroke', color: new Color(83, 138, 26) },
    SMALL_TEXT_ERROR: { size: 40, color: COLOR_RED },
    ...each({ TERMS_TEXT: 22 }, { color: LIGHT_TEXT_DISABLED_COLOR, stroke: IMAGE_FONT_STROKE }),
    ...each(
      { SUBSCRIPTION_BUTTON_TITLE: 30, SUBSCRIPTION_MAIN_TEXT: 34, TERMS_LINK_TEXT: 26 },
      { color: LIGHT_TEXT_COLOR, stroke: IMAGE_FONT_STROKE },
    ),
    PROLONG_BUTTON_AMOUNT_TEXT: { size: 35, color: WHITE },
  };
}

/** Changes fonts that exist, and adds new ones that are complete. */
export function changeFonts(changes: Record<string, FontChange>): void {
  // The wider type allows a lookup by any name, with undefined for a font that doesn't exist.
  const known: Partial<Record<string, FontStyle>> = { ...FONTS };
  // A change passes if its font exists or if it brings a size; a size of 0 counts as none.
  // PAYMENT_OVERLAY_CLOSE_TEXT with 45 is thus added even when new, while PAYMENT_OVERLAY_TEXT has
  // no size and is dropped without an error until its font is there.
  overrideFonts(
    FONTS,
    Object.fromEntries(Object.entries(changes).filter(([name, { size }]) => known[name] || size)),
  );
}

/** Colours first: what refers to one of them follows. */
export function installThemeTexts(): void {
  overrideColors(COLORS, colors());
  // The values are worked out after the colours have changed, so the shop's stroke and shadow take
  // the theme's translucent blacks.
  override(DECORATORS, {
    SHOP_STROKE: { color: COLORS.SHOP_STROKE_COLOR, size: 1 },
    SHOP_SHADOW: shadow(COLORS.SHOP_SHADOW_COLOR, -2),
    LIGHT_TEXT_STROKE: { color: COLORS.LIGHT_TEXT_STROKE_COLOR, size: 1 },
    LIGHT_TEXT_SHADOW: shadow(COLORS.LIGHT_TEXT_SHADOW_COLOR, -3),
  });
  // Comes last, since the font changes pick their strokes and shadows out of DECORATORS.
  changeThemeFonts();
}

/**
 * Works from the colours and decorators as they are at the call, so it can be repeated when
 * features have brought more fonts.
 */
export const changeThemeFonts = () => changeFonts(fonts(COLORS));
