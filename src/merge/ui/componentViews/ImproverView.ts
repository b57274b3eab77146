/*
 * Brings an improver's animation and clock in line with the time it has left. State changes,
 * start, completion and the first placing all pass through one update; start and completion add a
 * sound.
 */
import { url } from '../../../boot/resources/links.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { Improver } from '../../components/Improver.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';

const bind = bindHooks<Improver, UnitView>({
  onStateChanged: update,
  onGenerationStart(view) {
    update(view);
    mirvane.audio.playSound(url('machines', 'giftgenerator_start_effect'));
  },
  onGenerationComplete(view) {
    update(view);
    mirvane.audio.playSound(url('machines', 'giftgenerator_complete_effect'));
  },
});

/** Works at the gift inside, and says for how long. */
export function ImproverView(improver: Improver, view: UnitView): void {
  bind(improver, view);
  whenPlaced(view, () => update(view));
}

function update(view: UnitView): void {
  const left = view.unit.findComponent('Improver')!.getTimeLeft();
  // Time left alone decides the look: anything above 0 is at work, exactly 0 is idle.
  view.setIdle(left > 0 ? 'animation' : 'idle');
  showClock(view, left, Improver.GENERATE_DURATION);
}
