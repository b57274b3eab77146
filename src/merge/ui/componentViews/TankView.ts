/*
 * Shows a tank's stock as a bar and its time as a clock. The first placing and each change of the
 * amount lead to the same `update`, which reads everything from the component.
 */
import { styles } from '../../../boot/base/styles.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Tank } from '../../components/Tank.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';
import { UnitBar } from './UnitBar.ts';

const bars = new WeakMap<UnitView, UnitBar>();

const bind = bindHooks<Tank, UnitView>({ onChangeAmount: update });

/** A bar shows how much there is to take; when there is nothing, a clock tells for how long. */
export function TankView(tank: Tank, view: UnitView): void {
  bind(tank, view);
  whenPlaced(view, () => update(view));
}

function update(view: UnitView): void {
  const tank = view.unit.findComponent('Tank')!;
  // The bar is made on the first update and reused from `bars` afterwards, so it does not matter
  // which caller comes first.
  const bar = bars.get(view) ?? new UnitBar(view, styles.TankView.progress);
  bars.set(view, bar);
  // An amount of 3 out of 12 gives 25 percent.
  if (tank.amount > 0 && !mirvane.gameModes.hideTankProgress) bar.show((100 * tank.amount) / tank.most);
  else bar.hide();
  showClock(view, tank.getTimeLeft(), tank.getGrowTime());
}
