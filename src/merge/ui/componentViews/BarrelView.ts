/*
 * Gives a barrel its animations and sounds as it appears and goes, and opens its advert window on
 * request. The hooks are one table shared by all barrels; each receives the view it concerns.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { url } from '../../../boot/resources/links.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { explode } from '../../../map2d/view/unitAnimations.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Barrel } from '../../components/Barrel.ts';

const adverts = late(() => import('../BarrelAdsWindow.ts'));

const bind = bindHooks<Barrel, UnitView>({
  onSpawn(view) {
    // A view without an animation skips this, but the sound is still played.
    view.getAnimation()?.setAnimationAndIdleAfter('animation', 'idle');
    mirvane.audio.playSound(url('merge', 'barrel_appear_sfx'));
  },
  onDestruction(view) {
    explode(view, true);
    view.getAnimation()?.setAnimation(0, 'hide');
    mirvane.audio.playSound(url('merge', 'barrel_hide_sfx'));
  },
  // The barrel is looked up when the window is built, so the unit must still have it then.
  openWindow: ({ unit }) =>
    adverts(({ BarrelAdsWindow }) => new BarrelAdsWindow(unit.findComponent('Barrel')!).open()),
});

/** Drifts in, and sinks when it is empty. */
export function BarrelView(barrel: Barrel, view: UnitView): void {
  bind(barrel, view);
}
