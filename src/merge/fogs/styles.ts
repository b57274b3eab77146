import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';

interface Tint {
  color: Color;
  opacity: number;
}

/** Some units, by code and stage, have one of their own. */
export type FogTints = Tint & { units?: Record<string, Tint> };

const fogTint = (r: number, g: number, b: number): FogTints => ({ color: new Color(r, g, b), opacity: 120 });

const fogTileView = {
  anchorX: 0.5,
  anchorY: 0.22,
  fogUnits: fogTint(0, 150, 255),
  moneyFogUnits: fogTint(255, 100, 100),
  /** Sights that rise out of the fog: whether clouds and borders are around them, and what they play. */
  pointsOfInterest: { borders: true, center: true, animation: 'idle_fog', likeGroundState: false },
  /** From the middle of the cell. */
  whirlwind: { x: 35, y: 25 },
};

const fogBlockView = {
  /** The locks, from the middle of the cell; the others stand over its upper corner. */
  blocker: { size: 100, margin: 25, y: 50, content: { size: 68, picture: 84, y: -12 } },
  opener: { length: 280, textWidth: 200, y: 70, wand: { scale: 0.8 } },
  openerWindow: { y: 70, bob: 8, shadow: { y: -110 }, button: { width: 240, height: 70, y: -10 } },
  shop: { y: 60, bubbles: { margin: 20, y: -100 } },
  balloons: { width: 150, height: 270, foot: 30 },
};

const buyFogWindow = {
  width: 1100,
  height: 1000,
  /** The island keeps away from the edges of the screen. */
  margin: 30,
  /** All places are from the middle. */
  island: { width: 1300, height: 580, x: 0, y: 190 },
  badge: { x: 430, y: 380 },
  balloons: { x: -430, y: 250, rise: 370, scale: 1.3 },
  goods: {
    ...{ x: 0, y: -240, margin: 20, itemMargin: 40 },
    tile: { width: 100, height: 60 },
    /** Two lines on a narrow screen. */
    titleHeight: 110,
    /** Below a title without a tile: what it speaks of rises towards it. */
    titleAir: 20,
  },
  valuable: { size: 130, maxScale: 1.45, shine: { scale: 0.6 } },
  button: { width: 250, height: 100 },
};

declare module '../../boot/base/styles.ts' {
  interface Styles {
    FogTileView: typeof fogTileView;
    FogBlockView: typeof fogBlockView;
    BuyFogWindow: typeof buyFogWindow;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    /** The level on a lock. */
    FOG_BLOCKER_TEXT: FontStyle;
    WAND_PROGRESS_TEXT: FontStyle;
  }
}

export function installFogStyles(): void {
  styles.FogTileView = fogTileView;
  styles.FogBlockView = fogBlockView;
  styles.BuyFogWindow = buyFogWindow;
  const { LIGHT_TEXT } = styles.FONTS;
  overrideFonts(styles.FONTS, {
    FOG_BLOCKER_TEXT: { ...LIGHT_TEXT, size: 56 },
    WAND_PROGRESS_TEXT: { ...LIGHT_TEXT, size: 40, name: 'default' },
  });
}
