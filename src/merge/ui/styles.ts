import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';

const unitAdditionalView = {
  /** Over units that make orders, prize bubbles stand a little aside. */
  makesorder: { x: -10, y: 8 },
};

const prizeView = {
  width: 90,
  height: 90,
  padding: { x: 12, y: 10 },
  /** Seconds up, and how far. */
  duration: 1,
  delta: 10,
  pointer: { y: 4 },
  waiting: { y: 3, scale: 0.8 },
};

/** Points a second at which floating views drift apart. */
const pushingCollection = { gravity: 100 };

const pocketBubbleView = { width: 80, height: 80 };

const fogTint = (r: number, g: number, b: number) => ({ color: new Color(r, g, b), opacity: 120 });

const fogTileView = {
  anchorX: 0.5,
  anchorY: 0.22,
  fogUnits: fogTint(0, 150, 255),
  moneyFogUnits: fogTint(255, 100, 100),
};

declare module '../../boot/base/styles.ts' {
  interface Styles {
    UnitAdditionalView: typeof unitAdditionalView;
    PrizeView: typeof prizeView;
    FogTileView: typeof fogTileView;
    PushingCollection: typeof pushingCollection;
    PocketBubbleView: typeof pocketBubbleView;
  }
}

export function installMergeUiStyles(): void {
  styles.UnitAdditionalView = unitAdditionalView;
  styles.PrizeView = prizeView;
  styles.FogTileView = fogTileView;
  styles.PushingCollection = pushingCollection;
  styles.PocketBubbleView = pocketBubbleView;
}
