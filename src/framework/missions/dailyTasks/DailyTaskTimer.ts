/*
 * Lays a caption and a countdown side by side. The layout starts empty, and build fills it,
 * handing the callback kept by the constructor on to the timer.
 */
import { styles } from '../../../boot/base/styles.ts';
import { mirvane } from '../../../mirvane.ts';
import { HORIZONTAL } from '../../ui/kit/constants.ts';
import { generateOnlyText } from '../../ui/kit/texts.ts';
import { Layout } from '../../ui/Layout.ts';
import { Timer } from '../../ui/views/Timer.ts';

/** How long the tasks of today stay. */
export class DailyTaskTimer extends Layout {
  constructor(private readonly onFinish: () => void) {
    super([], { direction: HORIZONTAL, margin: styles.DailyTaskTimer.margin, y: 0 });
  }

  override build(): void {
    const { width, timerWidth } = styles.DailyTaskTimer;
    const label = generateOnlyText('DailyTasksWindow.TimeToRefresh', styles.FONTS.DAILY_TASK_CTA);
    label.fitTo(width);
    // The time left is read here, not in the constructor, so each build counts from the current
    // remainder.
    this.setItems([
      label,
      Timer.create(mirvane.dailyTasks.getTimeLeft(), this.onFinish, { width: timerWidth }),
    ]);
  }
}
