/*
 * Shows ruins with their remaining time, opens their window from a module imported on demand, and
 * plays their end. The skin is optional, and the clock waits until the view is placed.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { Ruins, type TierName } from '../../components/Ruins.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';

const digging = late(() => import('../RuinsWindow.ts'));

const bind = bindHooks<Ruins, UnitView>({
  onBlowUp: blowUp,
  openWindow: ({ unit }) =>
    digging(({ RuinsWindow }) => new RuinsWindow(unit.findComponent('Ruins')!).open()),
});

/** A clock tells how long they will stand. */
export function RuinsView(ruins: Ruins, view: UnitView): void {
  bind(ruins, view);
  const skin = mirvane.skins.getSlot('ruinsViewSkin');
  if (skin) view.getAnimation()?.setSkin(skin);
  whenPlaced(view, () => showClock(view, ruins.getTimeLeft(), Ruins.LIFETIME));
}

/** The dust hides the place until the find lies there. */
function blowUp(view: UnitView, tier: TierName): void {
  // With a spine, the view stays until the explosion clip has finished and is removed by the
  // listener. Without one no clip could ever report its end, so the unit's destruction is called
  // directly.
  const spine = view.getAnimation();
  if (!spine) {
    view.unit.onDestruction();
    return;
  }
  spine.setCompleteListenerOnce(() => view.onRemove());
  // Only the tier `cheap` gets the small explosion; every other tier gets the big one.
  spine.setAnimation(0, tier === 'cheap' ? 'boom_small' : 'boom_big');
}
