import { styles } from '../../boot/base/styles.ts';
import type { Place, PositionSpec } from '../../engine/position.ts';

const besideUnit = (dx: number): PositionSpec => ({
  x: { align: 'center', dx },
  y: { align: 'bottom', dy: 0 },
});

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

/** Beside the unit, at its foot. */
const workerView = {
  miningAnimation: { right: besideUnit(90), left: besideUnit(-45) },
  buildingAnimation: besideUnit(70),
  timer: { x: { align: 'center', dx: 10 }, y: { align: 'center', dy: -29 } } as Place,
};

const pocketBubbleView = { width: 80, height: 80 };

declare module '../../boot/base/styles.ts' {
  interface Styles {
    UnitAdditionalView: typeof unitAdditionalView;
    PrizeView: typeof prizeView;
    PushingCollection: typeof pushingCollection;
    PocketBubbleView: typeof pocketBubbleView;
    WorkerView: typeof workerView;
  }
}

export function installMergeUiStyles(): void {
  styles.UnitAdditionalView = unitAdditionalView;
  styles.PrizeView = prizeView;
  styles.PushingCollection = pushingCollection;
  styles.PocketBubbleView = pocketBubbleView;
  styles.WorkerView = workerView;
}
