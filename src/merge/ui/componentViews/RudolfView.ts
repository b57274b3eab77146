/*
 * Shows an exchange from the filling of a progress bar, through a run with a clock, to the showing
 * of the prize. `update` is the common end of these paths: it derives idle clip, clock and bar
 * from the component's present state. Start and completion first play a clip of their own and call
 * `update` when it ends, or at once if there is no spine yet. Each view's bar is kept in `bars`,
 * which must be filled before a hook runs.
 */
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { Rudolf } from '../../components/Rudolf.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';
import { UnitBar } from './UnitBar.ts';

const bars = new WeakMap<UnitView, UnitBar>();
const componentOf = ({ unit }: UnitView) => unit.findComponent('Rudolf')!;

const bind = bindHooks<Rudolf, UnitView>({
  onStateChanged: update,
  onAcceptDraggable: fillBar,
  onExchangeStart: start,
  onExchangeComplete: complete,
  // Only the bar and the clock go; the idle clip stays as it is until the next `update`.
  onHideDetails(view) {
    bars.get(view)?.hide();
    view.removeAdditionalView('timer');
  },
});

/** He counts the gifts that he is given, goes to and fro with them, and comes back with something else. */
export function RudolfView(rudolf: Rudolf, view: UnitView): void {
  bars.set(view, new UnitBar(view, styles.RudolfView.progress));
  bind(rudolf, view);
  whenPlaced(view, () => update(view));
}

function fillBar(view: UnitView): void {
  bars.get(view)!.show(componentOf(view).getProgressPercentage());
}

function update(view: UnitView): void {
  const rudolf = componentOf(view);
  const left = rudolf.getTimeLeft();
  const percentage = rudolf.getProgressPercentage();
  view.setIdle(left > 0 ? 'run2' : 'idle');
  showClock(view, left, Rudolf.EXCHANGE_DURATION);
  // The bar is for collecting only. At 40 percent it shows if no time is left and no prizes wait;
  // at 0 percent, during the run or with prizes waiting, it is hidden.
  if (left === 0 && !view.unit.prizes && percentage > 0) fillBar(view);
  else bars.get(view)!.hide();
}

function start(view: UnitView): void {
  mirvane.audio.playSound(url('machines', 'rudolf_start_effect'));
  const spine = view.getAnimation();
  if (!spine) {
    // His picture is still to come.
    update(view);
    return;
  }
  spine.setAnimation(0, 'swap');
  // The run and its clock begin only after the swap clip, as `update` would change the idle clip.
  spine.setCompleteListenerOnce(() => update(view));
}

/** What he brings is seen once he has presented it. */
function complete(view: UnitView): void {
  const spine = view.getAnimation();
  view.removeAdditionalView('timer');
  mirvane.audio.playSound(url('machines', 'rudolf_complete_effect'));
  if (!spine) {
    update(view);
    return;
  }
  // The prize picture is taken away so that it does not show before the clip has presented it; the
  // listener below puts it back.
  view.removeAdditionalView('prize', true);
  spine.setAnimation(0, 'swap2');
  spine.setCompleteListenerOnce(() => {
    update(view);
    view.showPrizeView();
  });
}
