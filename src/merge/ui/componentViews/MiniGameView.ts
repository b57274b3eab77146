/*
 * Puts a spine on the unit that tells waiting from ready for its small game. The component's two
 * hooks drive it, and the first state is shown through those same hooks.
 */
import { json } from '../../../boot/resources/links.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { MiniGame } from '../../components/MiniGame.ts';

const RAISED = 20;

const clocks = new WeakMap<UnitView, Spine>();

const bind = bindHooks<MiniGame, UnitView>({
  onStartWait: (view) => clocks.get(view)?.setAnimation(0, 'growing', true),
  onCompleteWait: (view) => clocks.get(view)?.setAnimationAndIdleAfter('blink', 'ready'),
});

/** Shows at the unit whether its small game can be played. */
export function MiniGameView(component: MiniGame, view: UnitView): void {
  const spine = makeSpine(json('fruit', 'castle_animation_json'));
  if (!spine) return;
  spine.setPosition(view.width / 2, view.height / 2 - RAISED);
  clocks.set(view, view.addChild(spine));
  // Binding comes before the calls below, which reach the spine through the bound hooks, and after
  // it is stored, as they look it up there.
  bind(component, view);
  if (component.isPrizeReady()) component.onCompleteWait();
  else component.onStartWait();
}
