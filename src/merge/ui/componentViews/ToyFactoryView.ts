/*
 * Switches a factory between working and waiting, judged by whether the unit holds prizes.
 * `update` sets the idle clip and the clock from that, both on placing and on each state change.
 */
import { url } from '../../../boot/resources/links.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { ToyFactory } from '../../components/ToyFactory.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';

const bind = bindHooks<ToyFactory, UnitView>({
  onStateChanged(view) {
    // The old timer goes first, so that `update` builds the clock for the new round from the
    // present time.
    view.removeAdditionalView('timer', true);
    update(view);
    if (!view.unit.prizes) mirvane.audio.playSound(url('machines', 'toyfactory_effect'));
  },
});

/** Works as long as its belt has room, and says when the next gift comes. */
export function ToyFactoryView(factory: ToyFactory, view: UnitView): void {
  bind(factory, view);
  whenPlaced(view, () => update(view));
}

function update(view: UnitView): void {
  const isWaiting = view.unit.prizes !== undefined;
  const left = view.unit.findComponent('ToyFactory')!.getTimeLeft();
  view.setIdle(isWaiting ? 'idle' : 'work');
  // While prizes wait, the clock is given 0 whatever the component says, because nothing is being
  // produced.
  showClock(view, isWaiting ? 0 : left, ToyFactory.PRODUCTION_DURATION);
}
