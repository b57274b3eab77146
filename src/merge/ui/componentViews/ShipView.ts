/*
 * Shows a ship's arrival and the time its mission has left. There are two ways to the timer: the
 * first placing of the view, and a custom spawn, which also shows the prize and plays a sound once
 * `comeLater` calls back. Both go through `showTimer`, which checks for itself whether a timer
 * makes sense.
 */
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Ship } from '../../components/Ship.ts';
import { ComponentTimer } from '../timers/ComponentTimer.ts';
import { comeLater, whenPlaced } from './later.ts';

/**
 * These hooks belong to the unit, not to the ship component, which is why `ShipView` binds `unit`.
 */
const bind = bindHooks<Unit, UnitView>({
  onCustomDie: (view) => view.onRemove(),
  onCustomSpawn: sailIn,
});

/** The caravan's ship sails in, and tells how long it will stay. */
export function ShipView({ unit }: Ship, view: UnitView): void {
  bind(unit, view);
  whenPlaced(view, () => showTimer(view));
}

function sailIn(view: UnitView, seconds = 0): void {
  comeLater(view, seconds, () => {
    showTimer(view);
    view.showPrizeView();
    mirvane.audio.playSound(url('ship', 'spawn_ship_effect'));
  });
}

function showTimer(view: UnitView): void {
  const mission = view.unit.findComponent('Ship')?.getMission();
  const left = mission?.getTimeLeft();
  // No timer appears without a mission, with no time left, or while the view is hidden. A ship
  // that is still to sail in thus gets its timer from `sailIn`.
  if (!mission || !left || !view.visible) return;
  // The countdown starts from what is left, while the bar is measured against the mission's whole
  // duration, so a ship seen halfway through starts with half a bar.
  const timer = ComponentTimer.create(new CountDown(left), {
    type: ScaledProgressBar.Types.blue,
    fullValue: parseInterval(mission.record.duration ?? 0),
  });
  timer.setPosition(view.width / 2, view.height / 2 - styles.ShipView.timer.below);
  view.insertAdditionalView('timer', timer, true);
}
