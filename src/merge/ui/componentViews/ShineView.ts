/*
 * Adds a looping light at the middle of a unit's view, or leaves the view as it is when no spine
 * can be made.
 */
import { json } from '../../../boot/resources/links.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';

/** Light glides over the unit. */
export function ShineView(view: UnitView): void {
  const shine = makeSpine(json('shine', 'shine_animation_json'));
  if (!shine) return;
  shine.setPosition(view.width / 2, view.height / 2);
  shine.setAnimation(0, 'animation', true);
  view.addChild(shine);
}
