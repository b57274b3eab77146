import { engineHooks } from '../../engine/hooks.ts';
import { isHandheld } from '../../engine/input/devices.ts';
import { COLORS, type Colors } from './colors.ts';
import { DECORATORS, type Decorators } from './decorators.ts';
import { FONTS, type Fonts } from './fonts.ts';

/** The interface kit's own numbers; its parts add their entries. */
export interface UIStyles {
  /** How far a touch moves before it drags. */
  DRAG_MIN_DIST: number;
  /** How far a touch may move and still be a click, and how large a thing is for a finger at least. */
  onClick: { ignoreOnTouchMovedThreshold: number; fingertip: number };
}

/**
 * Every visual number of the game, in design pixels of a scene 1334 high. A room has the tables of its classes in its
 * `styles.ts`:
 *
 *     const table = () => ({ margin: 20, font: FONTS.TEXT, image: frame('tabs', 'shop_tab_on') });
 *     declare module '…/boot/base/styles.ts' {
 *       interface Styles { Tabs: ReturnType<typeof table> }
 *     }
 *     export function installTabsStyles() { styles.Tabs = table(); }
 *
 * and its install function joins the list in `src/installStyles.ts`; views read `styles.Tabs`.
 */
export interface Styles {
  SCENE_HEIGHT: number;
  SCENE_MAX_WIDTH: number;
  SCENE_MIN_WIDTH: number;
  /** A theme may give very wide windows a width of their own. */
  SCENE_HORIZONTAL_WIDTH?: number;
  /** Windows lower than this, in page pixels, get the width above. */
  SCENE_HORIZONTAL_MAX_HEIGHT?: number;
  /** Window widths from which the interface is laid out square and horizontally. */
  SQUARE_MODE_WIDTH: number;
  HORIZONTAL_MODE_WIDTH?: number;
  /** Width of the page's strips beside the canvas, at design height, and their least overlap with it. */
  SIDEBAR_WIDTH: number;
  MIN_SIDEBAR_X: number;
  COLORS: Colors;
  DECORATORS: Decorators;
  FONTS: Fonts;
  UI: UIStyles;
}

export const styles: Styles = {
  SCENE_HEIGHT: 1334,
  SCENE_MAX_WIDTH: 1500,
  SCENE_MIN_WIDTH: 660,
  SQUARE_MODE_WIDTH: 1300,
  SIDEBAR_WIDTH: 35,
  MIN_SIDEBAR_X: 2,
  COLORS,
  DECORATORS,
  FONTS,
  UI: { DRAG_MIN_DIST: 5, onClick: { ignoreOnTouchMovedThreshold: 30, fingertip: 84 } },
} as Styles;

/** In place of a number it stands at the lower edge. */
export const ALIGN_BOTTOM = 'b';

/** Where a number or an alignment is, for something of the given size. */
export function GetRealCoord(value: unknown, { height }: { height: number }): number | undefined {
  if (typeof value === 'number') return value;
  return value === ALIGN_BOTTOM ? height / 2 : undefined;
}

engineHooks.dragMinDist = () => styles.UI.DRAG_MIN_DIST;
engineHooks.clickMaxDist = () => styles.UI.onClick.ignoreOnTouchMovedThreshold;
engineHooks.fingertip = () => (isHandheld() ? styles.UI.onClick.fingertip : 0);

export function installBaseStyles(orientation?: string): void {
  if (orientation !== 'horizontal') return;
  styles.SCENE_MAX_WIDTH = 3900;
  styles.HORIZONTAL_MODE_WIDTH = 2000;
}
