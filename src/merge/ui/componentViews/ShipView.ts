import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Ship } from '../../components/Ship.ts';
import { ComponentTimer } from '../timers/ComponentTimer.ts';

/** Seconds; by then the unit has its place. */
const TIMER_DELAY = 0.1;

const bind = bindHooks<Unit, UnitView>({
  onCustomDie: (view) => view.onRemove(),
  onCustomSpawn: sailIn,
});

/** The caravan's ship sails in, and tells how long it will stay. */
export function ShipView({ unit }: Ship, view: UnitView): void {
  bind(unit, view);
  view.scheduleOnce(() => showTimer(view), TIMER_DELAY);
}

function sailIn(view: UnitView, seconds = 0): void {
  view.stopAllActions();
  view.visible = false;
  view.hideAdditionalViews(true);
  view.scheduleOnce(() => {
    view.visible = true;
    showTimer(view);
    view.showPrizeView();
    mirvane.audio.playSound(url('ship', 'spawn_ship_effect'));
    const spine = view.getAnimation();
    if (spine?.hasAnimation('spawn')) spine.setAnimationAndIdleAfter('spawn', 'idle');
  }, seconds);
}

/** The figure stands still until the ship is shown anew. */
function showTimer(view: UnitView): void {
  const mission = view.unit.findComponent('Ship')?.getMission();
  const left = mission?.getTimeLeft();
  if (!mission || !left || !view.visible) return;
  const timer = ComponentTimer.create(left, {
    type: ScaledProgressBar.Types.blue,
    fullValue: parseInterval(mission.record.duration ?? 0),
  });
  timer.setPosition(view.width / 2, view.height / 2 - styles.ShipView.timer.below);
  view.insertAdditionalView('timer', timer, true);
}
