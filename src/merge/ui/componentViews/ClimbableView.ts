import { url } from '../../../boot/resources/links.ts';
import { hasSound } from '../../../boot/resources/resolve.ts';
import { call, delay, sequence } from '../../../engine/actions/index.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { ZoomAction } from '../../../framework/ui/scroll/ZoomAction.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Climbable } from '../../components/Climbable.ts';

const ZOOM_BACK = 0.3;

const bind = bindHooks<Climbable, UnitView>({ updateStage: climb });

/** A guest climbs before he takes the look of his next stage. */
export function ClimbableView(component: Climbable, view: UnitView): void {
  bind(component, view);
}

function climb(view: UnitView, next: () => void, milliseconds: number): void {
  const { unit, parent } = view;
  const spine = view.getAnimation();
  const board = unit.game.map.getView();
  const finish = once(next);
  if (!spine?.hasAnimation('climb') || !board?.scroll || !parent) {
    unit.game.counter.setTimeout(finish, milliseconds);
    return;
  }
  const { scroll, animations } = board;
  const { zoom } = scroll;
  view.addCleaner(finish);
  view.replaceParentSamePlace(animations, { keepScale: true });
  view.runAction(
    sequence(
      delay(milliseconds / 1000),
      call(() => {
        const id = `climb_effect_${unit.code}_${unit.stage}`;
        if (hasSound('merge', id)) mirvane.audio.playSound(url('merge', id));
        spine.setCompleteListenerOnce(() => {
          view.replaceParentSamePlace(parent, { keepScale: true });
          scroll.runAction(new ZoomAction(ZOOM_BACK, { zoom }));
          finish();
        });
        spine.setAnimation(0, 'climb');
      }),
    ),
  );
}
