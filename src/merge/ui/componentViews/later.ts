import type { UnitView } from '../../../map2d/view/UnitView.ts';

/** Seconds; by then a new unit has its place. */
const PLACED = 0.1;

export function whenPlaced(view: UnitView, show: () => void): void {
  view.scheduleOnce(show, PLACED);
}

/** A guest is not seen before so many seconds; then it rises or sails in. */
export function comeLater(view: UnitView, seconds: number, onCome: () => void): void {
  view.stopAllActions();
  view.hideAdditionalViews(true);
  view.visible = false;
  view.scheduleOnce(() => {
    view.visible = true;
    const spine = view.getAnimation();
    if (spine?.hasAnimation('spawn')) spine.setAnimationAndIdleAfter('spawn', 'idle');
    onCome();
  }, seconds);
}
