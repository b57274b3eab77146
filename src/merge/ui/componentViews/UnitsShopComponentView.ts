import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { makePointsBadge } from '../../../map2d/view/unitPoints.ts';
import type { UnitsShopComponent } from '../../components/UnitsShopComponent.ts';

const crystals = new WeakMap<UnitView, Spine>();

const bind = bindHooks<UnitsShopComponent, UnitView>({ onShowCrystals: show, onHideCrystals: hide });

/** Crystals lie at the shop for as long as it has some. */
export function UnitsShopComponentView(component: UnitsShopComponent, view: UnitView): void {
  bind(component, view);
  component.checkCrystals();
}

function show(view: UnitView): void {
  const badge = crystals.has(view) ? undefined : makePointsBadge(0);
  if (!badge) return;
  badge.setPosition(0.8 * view.width, 0.25 * view.height);
  crystals.set(view, view.addChild(badge));
}

function hide(view: UnitView): void {
  crystals.get(view)?.removeFromParent();
  crystals.delete(view);
}
