import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { PositionSpec } from '../../engine/position.ts';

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
};

const bonusWorkerWindow = {
  padding: { top: 50 },
  margin: 20,
  info: { width: 720, height: 250 },
  actions: { margin: 40 },
  button: { margin: 10, width: 380, height: 130 },
  timer: { width: 360, height: 85, text: { x: 15, y: 2 } },
};

const pocketBubbleView = { width: 80, height: 80 };

declare module '../../boot/base/styles.ts' {
  interface Styles {
    UnitAdditionalView: typeof unitAdditionalView;
    PrizeView: typeof prizeView;
    PushingCollection: typeof pushingCollection;
    PocketBubbleView: typeof pocketBubbleView;
    WorkerView: typeof workerView;
    BonusWorkerWindow: typeof bonusWorkerWindow;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    BONUS_WORKER_WINDOW_BUTTON_TITLE_TEXT: FontStyle;
    BONUS_WORKER_WINDOW_TIMER_TEXT: FontStyle;
    BONUS_WORKER_WINDOW_INFO_TEXT: FontStyle;
  }
}

export function installMergeUiStyles(): void {
  styles.UnitAdditionalView = unitAdditionalView;
  styles.PrizeView = prizeView;
  styles.PushingCollection = pushingCollection;
  styles.PocketBubbleView = pocketBubbleView;
  styles.WorkerView = workerView;
  styles.BonusWorkerWindow = bonusWorkerWindow;
  const { LIGHT_TEXT } = styles.FONTS;
  overrideFonts(styles.FONTS, {
    BONUS_WORKER_WINDOW_BUTTON_TITLE_TEXT: { ...LIGHT_TEXT, size: 38 },
    BONUS_WORKER_WINDOW_TIMER_TEXT: { ...LIGHT_TEXT, size: 45 },
    BONUS_WORKER_WINDOW_INFO_TEXT: { ...LIGHT_TEXT, size: 45 },
  });
}
