/*
 * Animates the swap of landmarks and of their spots. Removal shrinks the old view and then takes
 * it away, while a new landmark waits unseen for just as long before it grows.
 */
import {
  backIn,
  backOut,
  delay,
  hide,
  removeSelf,
  scaleTo,
  sequence,
  show,
} from '../../../engine/actions/index.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { Landmark } from '../../components/Landmark.ts';
import type { LandmarkSpot } from '../../components/LandmarkSpot.ts';

const SMALL = 0.4;
const SHRINK = 0.2;
const GROW = 0.3;

const bind = bindHooks<Landmark, UnitView>({
  onRemove: shrink,
  onCreate(view) {
    view.setScale(SMALL);
    // The wait equals the shrinking time, 0.2 seconds, so the two do not overlap when both start
    // together.
    view.runAction(sequence(hide(), delay(SHRINK), show(), scaleTo(GROW, 1).easing(backOut)));
  },
});
const bindSpot = bindHooks<LandmarkSpot, UnitView>({ onRemove: shrink });

/** One landmark shrinks away before the next one pops up. */
export function LandmarkView(landmark: Landmark, view: UnitView): void {
  bind(landmark, view);
}

export function LandmarkSpotView(spot: LandmarkSpot, view: UnitView): void {
  bindSpot(spot, view);
}

function shrink(view: UnitView): void {
  view.removeAdditionalViews();
  // A growth still running would otherwise pull the scale the other way.
  view.stopAllActions();
  view.runAction(sequence(scaleTo(SHRINK, SMALL).easing(backIn), removeSelf()));
}
