import type { UnitView } from '../../../map2d/view/UnitView.ts';

/** Seconds; by then a new unit has its place. */
const PLACED = 0.1;

export function whenPlaced(view: UnitView, show: () => void): void {
  view.scheduleOnce(show, PLACED);
}

/** What those wait for who are still to come; nothing for those who are there. */
const arrivals = new WeakMap<UnitView, (() => void) | undefined>();

/**
 * A guest is not seen before so many seconds; then it rises or sails in. Called again, it waits for that alone, unless it
 * has come already.
 */
export function comeLater(view: UnitView, seconds: number, onCome: () => void): void {
  const earlier = arrivals.get(view);
  if (earlier) view.unschedule(earlier);
  else if (arrivals.has(view)) return;
  view.stopAllActions();
  view.hideAdditionalViews(true);
  view.visible = false;
  const come = () => {
    arrivals.set(view, undefined);
    view.visible = true;
    const spine = view.getAnimation();
    if (spine?.hasAnimation('spawn')) spine.setAnimationAndIdleAfter('spawn', 'idle');
    onCome();
  };
  arrivals.set(view, come);
  view.scheduleOnce(come, seconds);
}
