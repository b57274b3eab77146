import { easeInOut } from '../../engine/actions/index.ts';
import { CELL_HEIGHT } from '../../map2d/iso.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { AdviceTarget } from './findAdviceTarget.ts';
import { MergeAdviceView, middleOf, ZORDER } from './MergeAdviceView.ts';

/** Takes something from the button and goes over all the units with it. */
export function showResourceHint(view: MergeAdviceView, target: AdviceTarget, units: readonly Unit[]): void {
  const { animations } = view.mapView;
  const finger = view.createFinger(animations);
  finger.moveSpeed = MergeAdviceView.DRAG_SPEED;
  const start = animations.convertToNodeSpace(middleOf(target));
  view.takeHold(finger, start);
  const icon = target.createAdviceIcon?.();
  if (icon) {
    animations.addChild(icon).setPosition(start);
    finger.showPayload(icon);
  }
  for (const [index, unit] of units.entries()) {
    finger.moveTo(view.centerOf({ x: unit.x!, y: unit.y! }), easeInOut(1.5));
    if (index > 0) continue;
    // From here on it lies among the rows of the board.
    finger.addAction((next) => {
      finger.zOrder = ZORDER - start.y - CELL_HEIGHT;
      next();
    });
  }
  if (icon) finger.hidePayload();
  view.letGo(finger);
}
