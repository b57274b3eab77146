/*
 * Builds the clock that both speed-up windows share: a countdown view with a large blue bar and an
 * icon. Both pass the whole length of the job as fullValue, against which the time left is shown.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import type { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';

/** The time that can be bought, large. */
export function createTimer(countdown: CountDown, width: number, fullValue?: number): CountDownView {
  return CountDownView.create(countdown, {
    font: styles.FONTS.SPEEDUPWINDOW_TIMER_TEXT,
    bar: { type: ScaledProgressBar.Types.blue_large_with_frames, width, fullValue },
    icon: { json: json('timer', 'timer_json') },
  });
}
