import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { UnitsShopComponent } from '../../components/UnitsShopComponent.ts';

/** Before these stalls crystals lie. */
const shining = new WeakSet<UnitView>();

const bind = bindHooks<UnitsShopComponent, UnitView>({ onShowCrystals: show, onHideCrystals: hide });

/** Crystals lie at the shop for as long as it has some. */
export function UnitsShopComponentView(component: UnitsShopComponent, view: UnitView): void {
  bind(component, view);
  component.checkCrystals();
}

function show(view: UnitView): void {
  if (shining.has(view)) return;
  shining.add(view);
  view.setIdle('salepass');
}

/** Other shops move in their own way. */
function hide(view: UnitView): void {
  if (shining.delete(view)) view.setIdle('animation');
}
