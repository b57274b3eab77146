/*
 * Ties a cup's charges to a bar on its unit's view. Binding, the first drawing and every later
 * charge change meet in one update, which looks up the cup and its bar by the view.
 */
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { hasSound } from '../../../boot/resources/resolve.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { CupComponent } from '../../components/CupComponent.ts';
import { UnitBar } from './UnitBar.ts';

const cups = new WeakMap<UnitView, { cup: CupComponent; bar: UnitBar }>();

const bind = bindHooks<CupComponent, UnitView>({ onChargesChanged: updateProgress });

/** How much is left in a cup from which something has been taken. */
export function CupComponentView(cup: CupComponent, view: UnitView): void {
  bind(cup, view);
  cups.set(view, { cup, bar: new UnitBar(view, styles.CupComponentView) });
  // The entry in the map has to exist by now, since the update reads it without a check.
  updateProgress(view, true);
}

function updateProgress(view: UnitView, atOnce = false): void {
  const { cup, bar } = cups.get(view)!;
  const { code } = view.unit;
  const total = view.unit.getData().cup!.amount;
  // Both ends hide the bar: of a total of 8, an amount of 6 shows 75 percent, while 8 or 0 shows
  // none.
  const isOpened = cup.amount > 0 && cup.amount < total;
  if (isOpened && !mirvane.gameModes?.hideGuideAndProgress) bar.show((100 * cup.amount) / total, atOnce);
  else bar.hide();
  if (hasSound('cup', `${code}_effect`)) mirvane.audio.playSound(url('cup', `${code}_effect`));
}
