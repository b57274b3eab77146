/*
 * Holds the sizes, places and fonts of the shop's windows and tiles and adds them to the shared
 * style tables. The numbers come from one function, and the types of the new entries are derived
 * from what it returns, so a table added there is known to the rest of the program without a
 * second declaration. The types hold from the start but the values do not: installShopStyles() has
 * to run before anything reads them.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Place } from '../../engine/position.ts';
import { bottom, centerX, centerY, middle, right, top } from '../../framework/ui/kit/places.ts';

/** Where the title stands: below the picture, above it, or below the description. */
export type ContentOrder = 'default' | 'titleTop' | 'titleBottom';

/** A card with a thing for sale. Its parts stand in a column, from which each may be moved a little. */
export interface TileLook {
  width: number;
  height: number;
  /**
   * The scale may be left out, as in the default look; the small coin tile sets 0.8.
   */
  badge: Place & { scale?: number };
  /** How far the column stands above the card's lower edge, and the gaps in it. */
  content: { bottom: number; margin: number; order?: ContentOrder };
  /**
   * The y here, as in title and description, moves the part away from its place in the column and
   * is 0 where nothing is moved.
   */
  icon: { height: number; y: number };
  /**
   * Absent from the default look, so code that draws a tile must be ready for a card without a
   * title.
   */
  title?: { width: number; y: number; text: Place };
  /** Below the awning. */
  limit: Place & { width: number; height: number };
  description: { width: number; height: number; y: number };
  /** Named as in the table of ornaments. */
  decorators: readonly string[];
}

/**
 * Fills in what a look leaves out, but only one level deep: a nested object replaces the default
 * one as a whole. To change only the margin from 30 to 14, PackProductTile therefore has to repeat
 * bottom: 70 as well. An empty list of decorators likewise removes the default marquise.
 */
const tile = (look: Partial<TileLook>): TileLook => ({
  width: 420,
  height: 747,
  badge: { x: right(-34), y: top(-80) },
  content: { bottom: 70, margin: 30 },
  icon: { height: 250, y: 0 },
  limit: { x: centerX(), y: top(-112), width: 340, height: 38 },
  description: { width: 325, height: 120, y: 0 },
  decorators: ['shop_marquise_coins'],
  ...look,
});

/**
 * Builds new objects at each call. Casts such as `undefined as string | undefined` widen the
 * derived type, so that another value can be set later. Some numbers belong together: two small
 * tiles and their gap take 370 + 20 + 370 = 760, about the 747 of a large tile, and in
 * GrowthFundLevelView a button 180 wide around x 562 reaches from 472 to 652 in a row of 670.
 * TroopProductTile adds its own fields outside tile(), because TileLook does not know them.
 */
const tables = () => ({
  ShopWindow: {
    tileMargin: 80,
    /** Where they stand in more than one row, or in two sizes. */
    patternMargin: { x: 50, y: 90 },
    /** Between the two small tiles that have the room of a large one. */
    smallTilesMargin: 20,
    rowsPadding: 35,
    /** A picture side by side behind the tiles, and how far below the top it hangs. */
    repeatablePattern: undefined as string | undefined,
    patternInset: 5,
    /** Of the tiles and the gaps between them, by wide mode. */
    wideModeScales: [0.85, 0.85, 1] as readonly number[],
    /** Tiles so far out of sight are still drawn. */
    tilesVisibilityPadding: 30,
    /** The title drops a little before it flies off. */
    title: { moveDownY: 30 },
  },
  CoinsProductTile: tile({}),
  CoinsProductSmallTile: tile({
    width: 310,
    height: 370,
    badge: { x: right(27), y: top(40), scale: 0.8 },
    content: { bottom: 30, margin: 9 },
    icon: { height: 134, y: 0 },
    limit: { x: centerX(), y: top(-24), width: 250, height: 28 },
    description: { width: 220, height: 60, y: 0 },
    decorators: [],
  }),
  PackProductTile: tile({
    content: { bottom: 70, margin: 14 },
    icon: { height: 230, y: 0 },
    title: { width: 360, y: 0, text: { x: centerX(), y: centerY(4) } },
    description: { width: 345, height: 136, y: 0 },
  }),
  SubscriptionTile: tile({
    width: 460,
    content: { bottom: 70, margin: 4 },
    icon: { height: 250, y: -14 },
    title: { width: 380, y: 10, text: { x: centerX(), y: centerY(4) } },
    description: { width: 380, height: 145, y: 8 },
    decorators: ['shop_marquise_prem'],
  }),
  GrowthFundTile: tile({
    width: 460,
    content: { bottom: 70, margin: 4 },
    icon: { height: 250, y: -10 },
    title: { width: 380, y: 10, text: { x: centerX(), y: centerY(4) } },
    description: { width: 380, height: 145, y: 8 },
    decorators: ['shop_marquise_prem'],
  }),
  TroopProductTile: {
    ...tile({
      width: 460,
      content: { bottom: 50, margin: 22 },
      description: { width: 320, height: 190, y: 0 },
      decorators: ['shop_marquise_lives'],
    }),
    starsMargin: 5,
    /** From the common ones on. */
    rarityColors: [new Color(70, 120, 60), new Color(40, 100, 180), new Color(140, 60, 190)],
  },
  MoreTile: {
    width: 310,
    height: 370,
    text: { width: 230, height: 150, x: centerX(), y: centerY(55) },
    button: { x: centerX(), y: centerY(-108) },
  },
  SoftCurrencyTile: tile({
    content: { bottom: 75, margin: 30 },
    title: { width: 320, y: 10, text: { x: centerX(), y: centerY(4) } },
  }),
  LivesProductTile: tile({
    width: 460,
    content: { bottom: 60, margin: 13 },
    icon: { height: 250, y: -15 },
    title: { width: 340, y: 0, text: { x: centerX(), y: centerY(4) } },
    description: { width: 390, height: 84, y: 3 },
    decorators: ['shop_marquise_lives'],
  }),
  PackWindow: {
    margin: 10,
    icon: { width: 130, height: 130 },
    rewardsMargin: { x: 40, y: 20 },
    button: { width: 300, height: 110 },
  },
  GrowthFundWindow: {
    margin: 14,
    padding: { left: 34, right: 34, top: 62, bottom: 40 },
    top: {
      width: 690,
      height: 290,
      safe: middle(-188, 4),
      text: { ...middle(132, 62), width: 384, lineHeight: 84, margin: 4 },
      button: { ...middle(132, -78), width: 270, height: 100 },
      mark: middle(132, -74),
    },
    rowMargin: 8,
    paddingX: 10,
    listHeight: 560,
    uprightListHeight: 880,
  },
  GrowthFundLevelView: {
    width: 670,
    height: 140,
    icon: { width: 150, height: 112 },
    title: { x: 172, y: 94, width: 284 },
    reward: { x: 172, y: 44 },
    button: { width: 180, height: 84 },
    /** The middle of the button, or of the mark in its place. */
    end: { x: 562, y: 70 },
  },
  GrowthFundBuyWindow: {
    margin: 12,
    badge: { x: right(-40), y: top(-60) },
    line: { width: 520, height: 70 },
    button: { width: 300, height: 110 },
  },
  SubscriptionWindow: {
    width: 600,
    margin: 26,
    icon: { width: 150, height: 150 },
    rewardsMargin: { x: 44, y: 20 },
    termsMargin: 8,
    footerWidth: 580,
  },
  SubscriptionButtons: { width: 310, height: 110, titleHeight: 84, margin: { x: 24, y: 8 } },
  TileButton: { width: 280, height: 104 },
  SmallTileButton: { width: 200, height: 80 },
  UnitsShopTile: {
    width: 460,
    height: 750,
    icon: { x: centerX(), y: centerY(85), scale: 1.3 },
    lock: { x: centerX(), y: centerY(70) },
    plate: { x: centerX(), y: centerY(-62), width: 380, height: 92 },
    name: { x: centerX(), y: centerY(-160), width: 350, height: 84 },
    left: { x: centerX(), y: centerY(300), width: 300 },
    button: { x: centerX(), y: centerY(-262) },
    help: { x: centerX(-168), y: centerY(302) },
    bubble: { x: right(7), y: bottom(245), scale: 1.3 },
  },
  /** Below the tiles. */
  UnitsShopLine: {
    height: 110,
    bottom: 180,
    /** Without anything below it. */
    bottomAlone: 40,
    margin: 30,
    text: { width: 330 },
    refresh: { width: 360, height: 90 },
  },
  UnitsShopCart: {
    width: 200,
    height: 150,
    /** Where the units lie in it. */
    items: { x: centerX(), y: centerY(28) },
    unit: { width: 110, height: 100 },
    /** Two of them stand one behind the other. */
    back: { x: -32, y: 14 },
    front: { x: 28, y: 0 },
    badge: { x: right(-12), y: top(-26) },
    amountWidth: 40,
    /** How far it rolls over the board. */
    drop: { x: 500, y: 400 },
  },
});

/**
 * Entries made by tile() have the type TileLook here, so their title counts as optional even where
 * one is given.
 */
type Tables = ReturnType<typeof tables>;
/**
 * Written out by hand, unlike Tables: a font added in installShopStyles() is unknown to the type
 * Fonts until its name stands here too.
 */
type ShopFonts = Record<
  | 'GROWTH_FUND_RECEIVE_AMOUNT'
  | 'GROWTH_FUND_CTA1'
  | 'GROWTH_FUND_CTA2'
  | 'GROWTH_FUND_LEVEL_VALUE'
  | 'GROWTH_FUND_LEVEL_TITLE'
  | 'PACKWINDOW_LABEL_TEXT'
  | 'PACK_TILE_REWARDS_TEXT'
  | 'PRODUCT_TILE_LIMIT_TEXT'
  | 'SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT'
  | 'SHOP_WINDOW_LIVES_TEXT'
  | 'SHOP_WINDOW_SMALL_TILE_TITLE'
  | 'TILE_SHOP_COINS_OFFER_LARGE'
  | 'TILE_SHOP_COINS_OFFER_SMALL'
  | 'SUBSCRIPTION_BUTTON_TITLE'
  | 'SUBSCRIPTION_MAIN_TEXT'
  | 'SUBSCRIPTION_PRIZE_SUBTITLE'
  | 'TERMS_LINK_TEXT'
  | 'TERMS_TEXT'
  | 'TILE_REWARDS'
  | 'TROOP_CARD_PROB'
  | 'TROOP_CARD_TEXT'
  | 'UNITSSHOPTILE_AMOUNT'
  | 'UNITSSHOPTILE_NAME'
  | 'UNITSSHOPTILE_LEFT'
  | 'UNITSSHOP_APPEAR_IN'
  | 'UNITSSHOP_TIMER'
  | 'UNITSSHOP_CART_AMOUNT',
  FontStyle
>;
/**
 * Merges the tables into the Styles interface of that module. An empty interface that extends them
 * is needed because a type alias cannot be merged. A table whose name is already taken there with
 * another type is reported by the type checker.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts extends ShopFonts {}
}

/**
 * Expects the shared COLORS, DECORATORS and FONTS to be in place already, since the fonts below
 * are put together from them.
 */
export function installShopStyles(): void {
  // Copies one level deep: a table of the same name is replaced as a whole, and a second call
  // would drop changes made to these tables since the first. COLORS, DECORATORS and FONTS are not
  // among the new names, so they stay as they are.
  Object.assign(styles, tables());
  const { COLOR_WINDOW_TEXT, WHITE } = styles.COLORS;
  const { IMAGE_FONT_STROKE } = styles.DECORATORS;
  // The fonts go through overrideFonts() and not through the assignment above, which would have
  // put a new FONTS in place of the shared one and lost the fonts of the other features.
  overrideFonts(styles.FONTS, {
    GROWTH_FUND_RECEIVE_AMOUNT: { size: 56, name: 'default' },
    GROWTH_FUND_CTA1: { size: 46, color: WHITE, stroke: IMAGE_FONT_STROKE },
    GROWTH_FUND_CTA2: { size: 32, color: WHITE, stroke: IMAGE_FONT_STROKE },
    GROWTH_FUND_LEVEL_VALUE: { size: 44, name: 'default' },
    GROWTH_FUND_LEVEL_TITLE: { size: 36, color: COLOR_WINDOW_TEXT },
    PACKWINDOW_LABEL_TEXT: { size: 56, color: WHITE, stroke: IMAGE_FONT_STROKE },
    PRODUCT_TILE_LIMIT_TEXT: { size: 35, color: COLOR_WINDOW_TEXT },
    SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT: { size: 35, color: COLOR_WINDOW_TEXT },
    SUBSCRIPTION_BUTTON_TITLE: { size: 32, color: WHITE, stroke: IMAGE_FONT_STROKE },
    SUBSCRIPTION_MAIN_TEXT: { size: 32, color: WHITE, stroke: IMAGE_FONT_STROKE },
    SUBSCRIPTION_PRIZE_SUBTITLE: { size: 48, color: WHITE, stroke: IMAGE_FONT_STROKE },
    TERMS_LINK_TEXT: { size: 28, color: styles.COLORS.LIGHT_TEXT_COLOR, stroke: IMAGE_FONT_STROKE },
    TERMS_TEXT: { size: 26, color: WHITE, stroke: IMAGE_FONT_STROKE },
    TILE_REWARDS: { size: 36, color: WHITE, stroke: IMAGE_FONT_STROKE },
    TROOP_CARD_TEXT: { size: 34, color: COLOR_WINDOW_TEXT },
    TROOP_CARD_PROB: { size: 34, name: 'nostroke', color: COLOR_WINDOW_TEXT },
    UNITSSHOPTILE_AMOUNT: { size: 58, name: 'default' },
    UNITSSHOPTILE_NAME: { size: 36, color: COLOR_WINDOW_TEXT },
    UNITSSHOPTILE_LEFT: { size: 32, color: COLOR_WINDOW_TEXT },
    UNITSSHOP_APPEAR_IN: { size: 38, color: WHITE, stroke: IMAGE_FONT_STROKE },
    UNITSSHOP_TIMER: { size: 50, name: 'default' },
    UNITSSHOP_CART_AMOUNT: { size: 40, name: 'default' },
  });
}
