/*
 * Shows on a bar how much of a mineable source remains. Mining and opening the details refresh it,
 * closing the details hides it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mineable } from '../../components/Mineable.ts';
import { UnitBar } from './UnitBar.ts';

const bars = new WeakMap<UnitView, UnitBar>();

const bind = bindHooks<Mineable, UnitView>({
  onMoveNext: (view) => showProgress(view),
  onShowDetails: (view) => showProgress(view),
  onHideDetails: (view) => bars.get(view)?.hide(),
});

/** What is left of a source, once somebody has begun to mine it. */
export function MineableView(component: Mineable, view: UnitView): void {
  // An endless source has no remainder to show, so it gets neither hooks nor bar.
  if (component.endless) return;
  bind(component, view);
  bars.set(view, new UnitBar(view, styles.MineableView));
  showProgress(view, true);
}

function showProgress(view: UnitView, atOnce = false): void {
  const { mined, total } = view.unit.findComponent('Mineable')!;
  // With 3 of 12 mined the bar stands at 75 percent; an untouched source shows none.
  if (mined > 0 && !mirvane.gameModes?.hideGuideAndProgress)
    bars.get(view)?.show(100 * (1 - mined / total), atOnce);
}
