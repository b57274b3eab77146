import { styles } from '../../../boot/base/styles.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { ComponentTimer, type ComponentTimerOptions } from '../timers/ComponentTimer.ts';

/** A clock under the unit for as long as there is time left; one that runs already stays. */
export function showClock(
  view: UnitView,
  left: number,
  fullValue: number,
  options?: Omit<ComponentTimerOptions, 'fullValue'>,
): void {
  if (left === 0) view.removeAdditionalView('timer');
  else if (!view.getAdditionalView('timer')) {
    const timer = ComponentTimer.create(new CountDown(left), { ...options, fullValue });
    timer.setPositionRound(styles.TankView.timer);
    view.insertAdditionalView('timer', timer);
  }
}
