import { COLORS } from '../../../boot/base/colors.ts';
import { FONTS, type FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';

const tables = () => ({
  /** How far a flight bows at most, and its points in a second. */
  CollectAnimation: { height: 700, speed: 2600 },
  /** Where a reward may jump before it flies off. */
  AnimateJumpCollect: {
    height: 200,
    right: { x1: 50, x2: 150, y1: -50, y2: -100 },
    left: { x1: -50, x2: -150, y1: -50, y2: -100 },
    both: { x1: -50, x2: 50, y1: -50, y2: -100 },
  },
});

const uiTables = () => ({
  /** How far a floating amount rises. */
  delta: { y: 20, icon: { margin: 5 } },
  shake: { dx: 1, dy: 1 },
});

const rewardTable = () => ({
  /** Where a target shows the amount that it has got. */
  sidebarDelta: { x: { align: 'center' }, y: { align: 'center', dy: 100 } } as const,
});

/** What rewards look like; later modules add their part. */
export interface RewardStyles extends ReturnType<typeof rewardTable> {}

declare module '../../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {
    Reward: RewardStyles;
  }
  interface UIStyles extends ReturnType<typeof uiTables> {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    /** Amounts that rise over the scene. */
    SCENE_ANIMATE_DELTA_TEXT: FontStyle;
  }
}

export function installAnimationStyles(): void {
  Object.assign(styles, tables());
  Object.assign(styles.UI, uiTables());
  styles.Reward = { ...styles.Reward, ...rewardTable() };
  overrideFonts(FONTS, {
    // Over white fog, too.
    SCENE_ANIMATE_DELTA_TEXT: {
      size: 52,
      color: COLORS.LIGHT_TEXT_COLOR,
      stroke: { color: COLORS.COLOR_BROWN, size: 5 },
    },
  });
}
