/*
 * Supplies the sizes, paddings, positions and fonts of the daily task windows. The measures come
 * out of a function and enter the shared styles and FONTS tables only when
 * installDailyTaskStyles() is called, so that call has to come before a view reads them. The
 * declarations in between merge the same entries into the shared interfaces, which lets other
 * modules read them with full types.
 */
import { COLORS } from '../../../boot/base/colors.ts';
import { DECORATORS } from '../../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { place } from '../../../framework/ui/kit/places.ts';

/**
 * In DailyTaskView the icon, text and progress widths add up to 1004 for `wide` and 594 for
 * `narrow`, before paddings and margins, so widening one of them widens the row unless another
 * gives way.
 */
const tables = () => ({
  DailyTasksWindow: {
    margin: 0,
    padding: { top: 35, x: 20, bottom: 24 },
    /** On a phone that is held across. */
    across: { margin: 0, padding: { top: 35, left: 48, right: 20, bottom: 24 } },
    /** The rows share their borders. */
    tasksMargin: -3,
    /** Upright screens have room for all of them. */
    scroll: { height: 590, narrowHeight: 725, paddingX: 20 },
  },
  /** `narrow` on upright screens, where a wide window would have to shrink. */
  DailyTaskView: {
    height: 138,
    wide: {
      padding: { left: 10, right: 40 },
      icon: { width: 250, height: 180 },
      text: { width: 524 },
      progress: { width: 230 },
    },
    narrow: {
      padding: { left: 8, right: 10 },
      icon: { width: 108, height: 130 },
      text: { width: 338 },
      progress: { width: 148 },
    },
    margin: 14,
    icon: { width: 112, height: 140 },
    titleHeight: 80,
    textMargin: 6,
    reward: { icon: { width: 46, height: 46 }, margin: 10 },
    barFrames: {
      0: frame('progress_bar', 'bar_red_dailytask'),
      30: frame('progress_bar', 'bar_orange_dailytask'),
      70: frame('progress_bar', 'bar_dailytask'),
    },
    buttonHeight: 80,
    swap: place({ align: 'right', dx: -275 }, { align: 'center' }),
    /** On the corner of the picture. */
    narrowSwap: place({ align: 'left', dx: 48 }, { align: 'top', dy: 4 }),
  },
  DailytaskSwapButton: { width: 70, height: 60 },
  DailyTaskTimer: { width: 410, margin: 16, timerWidth: 260 },
  DailyTasksCompleteAllView: {
    padding: { x: 24, y: 18 },
    margin: 18,
    icon: { width: 100, height: 100 },
    text: { wideWidth: 620, width: 360, height: 80, margin: 8 },
    barHeight: 40,
    mark: { width: 90, height: 90 },
  },
  BoxPrizeView: { width: 120, height: 120, maxScale: 1.6, floatHeight: 10 },
});

declare module '../../../boot/base/styles.ts' {
  // Follows tables() by itself: an entry added there is typed at once. The fonts below have no
  // such source and must be both declared here and defined in the installer.
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    DAILY_TASK_FONT: FontStyle;
    DAILY_TASK_REWARD_FONT: FontStyle;
    DAILY_TASK_CTA: FontStyle;
    DAILY_TASK_PROGRESS_FONT: FontStyle;
    DAILY_TASKS_BAR: FontStyle;
  }
}

export function installDailyTaskStyles(): void {
  // A shallow copy: an entry that styles already holds under one of these names is replaced whole,
  // not merged field by field.
  Object.assign(styles, tables());
  const white = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  // The spreads copy the window fonts as they are at this call, so setting a field of WINDOW_TEXT
  // afterwards does not reach DAILY_TASK_CTA.
  overrideFonts(FONTS, {
    DAILY_TASK_FONT: { ...FONTS.WINDOW_SMALL_TEXT },
    DAILY_TASK_REWARD_FONT: { ...FONTS.WINDOW_SMALL_TEXT },
    DAILY_TASK_CTA: { ...FONTS.WINDOW_TEXT },
    DAILY_TASK_PROGRESS_FONT: { size: 30, ...white },
    DAILY_TASKS_BAR: { size: 35, ...white },
  });
}
