import { styles } from '../../boot/base/styles.ts';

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

declare module '../../boot/base/styles.ts' {
  interface Styles {
    UnitAdditionalView: typeof unitAdditionalView;
    PrizeView: typeof prizeView;
    PushingCollection: typeof pushingCollection;
    PocketBubbleView: typeof pocketBubbleView;
  }
}

export function installMergeUiStyles(): void {
  styles.UnitAdditionalView = unitAdditionalView;
  styles.PrizeView = prizeView;
  styles.PushingCollection = pushingCollection;
  styles.PocketBubbleView = pocketBubbleView;
}
