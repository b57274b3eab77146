/*
 * Puts a unit's picture into a floating bubble and lets the bubble vanish when the unit is
 * collected. The bubble is remembered by view, so that the hook can find it later.
 */
import { json } from '../../../boot/resources/links.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { Bubble } from '../../components/Bubble.ts';

const bubbles = new WeakMap<UnitView, Spine>();
/** The room in it, and how high it floats. */
const ROOM = 56;
const HEIGHT = { bubble: 35, unit: 70 };

const bind = bindHooks<Bubble, UnitView>({
  beforeCollect(view) {
    const bubble = bubbles.get(view);
    view.sprite.stopAllActions();
    // Without a bubble, or with the view already off the board, there is nothing to play.
    if (!bubble || !view.parent) return;
    bubbles.delete(view);
    // Moved out of the view, the bubble can finish vanishing even if the view is removed
    // meanwhile.
    bubble.replaceParentSamePlace(view.parent);
    bubble.setCompleteListenerRemove();
    bubble.setAnimation(0, 'disappearance');
  },
});

/** A cooked dish floats in a bubble. */
export function BubbleView(component: Bubble, view: UnitView): void {
  const { sprite } = view;
  bind(component, view);
  view.setAnchorPoint(0.5, 0.5);
  fitToBox(sprite, { width: ROOM, height: ROOM });
  sprite.y += HEIGHT.unit;
  const bubble = makeSpine(json('merge', 'recipe_bubble_json'));
  if (!bubble) return;
  // A view 100 high puts the bubble at 50 + 35 = 85.
  bubble.setPosition(view.width / 2, view.height / 2 + HEIGHT.bubble);
  bubble.setAnimation(0, 'idle', true);
  bubbles.set(view, view.addChild(bubble, 1));
}
