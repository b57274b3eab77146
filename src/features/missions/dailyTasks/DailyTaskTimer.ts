/*
 * Lays out a label and a countdown for the time left to the current set of tasks, handing the
 * caller's `onFinish` to the timer.
 */
import { styles } from '../../../boot/base/styles.ts';
import { inReadingOrder } from '../../../engine/text/direction.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { Timer } from '../../../framework/ui/views/Timer.ts';
import { mirvane } from '../../../mirvane.ts';

/** How long the tasks of today stay. */
export class DailyTaskTimer extends Layout {
  constructor(private readonly onFinish: () => void) {
    super([], { direction: HORIZONTAL, margin: styles.DailyTaskTimer.margin, y: 0 });
  }

  override build(): void {
    const { width, timerWidth } = styles.DailyTaskTimer;
    const label = generateOnlyText('DailyTasksWindow.TimeToRefresh', styles.FONTS.DAILY_TASK_CTA);
    label.fitTo(width);
    // The time left is read once, as the row is built.
    const timer = Timer.create(mirvane.dailyTasks.getTimeLeft(), this.onFinish, { width: timerWidth });
    // The label's own string decides the order of label and timer.
    this.setItems(inReadingOrder([label, timer], label.getString()));
  }
}
