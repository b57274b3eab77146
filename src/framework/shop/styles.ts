import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { LayoutCoordinate, Place } from '../../engine/position.ts';

const center = (dx = 0): LayoutCoordinate => ({ align: 'center', dx });
const middle = (dy = 0): LayoutCoordinate => ({ align: 'center', dy });
const right = (dx: number): LayoutCoordinate => ({ align: 'right', dx });
const top = (dy: number): LayoutCoordinate => ({ align: 'top', dy });

/** A card with a thing for sale. Its parts stand in a column, from which each may be moved a little. */
export interface TileLook {
  width: number;
  height: number;
  badge: Place;
  /** How far the column stands above the card's lower edge, and the gaps in it. */
  content: { bottom: number; margin: number };
  icon: { height: number; y: number };
  title?: { width: number; y: number; text: Place };
  /** Below the awning. */
  limit: Place & { width: number; height: number };
  description: { width: number; height: number; y: number };
  /** Named as in the table of ornaments. */
  decorators: readonly string[];
}

const tile = (look: Partial<TileLook>): TileLook => ({
  width: 420,
  height: 747,
  badge: { x: right(-34), y: top(-80) },
  content: { bottom: 70, margin: 30 },
  icon: { height: 250, y: 0 },
  limit: { x: center(), y: top(-112), width: 340, height: 38 },
  description: { width: 325, height: 120, y: 0 },
  decorators: ['shop_marquise_coins'],
  ...look,
});

const tables = () => ({
  ShopWindow: {
    tileMargin: 80,
    rowsPadding: 50,
    /** Of the tiles and the gaps between them, by wide mode. */
    wideModeScales: [0.7, 0.85, 1] as readonly number[],
    /** Tiles so far out of sight are still drawn. */
    tilesVisibilityPadding: 30,
    /** The title drops a little before it flies off. */
    title: { moveDownY: 30 },
  },
  CoinsProductTile: tile({}),
  SoftCurrencyTile: tile({
    content: { bottom: 75, margin: 30 },
    title: { width: 320, y: 10, text: { x: center(), y: middle(4) } },
  }),
  LivesProductTile: tile({
    width: 460,
    content: { bottom: 60, margin: 13 },
    icon: { height: 250, y: -15 },
    title: { width: 340, y: 0, text: { x: center(), y: middle(4) } },
    description: { width: 310, height: 70, y: 3 },
    decorators: ['shop_marquise_lives'],
  }),
  TileButton: { width: 280, height: 104 },
  /** Between a clock and its time. */
  TileTimer: { margin: 6 },
});

type Tables = ReturnType<typeof tables>;
type ShopFonts = Record<
  | 'PRODUCT_TILE_LIMIT_TEXT'
  | 'SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT'
  | 'SHOP_WINDOW_SMALL_TILE_TITLE'
  | 'TILE_SHOP_COINS_OFFER_LARGE',
  FontStyle
>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts extends ShopFonts {}
}

export function installShopStyles(): void {
  Object.assign(styles, tables());
  const { COLOR_WINDOW_TEXT } = styles.COLORS;
  overrideFonts(styles.FONTS, {
    PRODUCT_TILE_LIMIT_TEXT: { size: 35, color: COLOR_WINDOW_TEXT },
    SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT: { size: 30, color: COLOR_WINDOW_TEXT },
  });
}
