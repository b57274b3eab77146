/*
 * Plays a guest's climb before the change of stage goes on. After a given wait the view moves to
 * the layer of animations, climbs, returns to its cell and lets the board's zoom go back; then it
 * calls the continuation it was given. Without a climb animation the continuation simply follows
 * the wait.
 */
import { url } from '../../../boot/resources/links.ts';
import { hasSound } from '../../../boot/resources/resolve.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { ZoomAction } from '../../../framework/ui/scroll/ZoomAction.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Climbable } from '../../components/Climbable.ts';
import { keepZoom } from '../../game/BoardZoom.ts';

const ZOOM_BACK = 0.3;
/** Milliseconds after which the end of the animation counts as missed. */
const GRACE = 500;

const bind = bindHooks<Climbable, UnitView>({ updateStage: climb });

/** A guest climbs before he takes the look of his next stage. */
export function ClimbableView(component: Climbable, view: UnitView): void {
  bind(component, view);
}

function climb(view: UnitView, next: () => void, milliseconds: number): void {
  const { unit } = view;
  // The cleaner, the timer and the arrival can all call this, but the stage must change only once.
  const finish = once(next);
  const isAnimated = view.getAnimation()?.hasAnimation('climb');
  if (isAnimated) view.addCleaner(finish);
  // Until then the player may move him.
  unit.game.counter.setTimeout(() => {
    if (isAnimated) showClimb(view, finish);
    else finish();
  }, milliseconds);
}

function showClimb(view: UnitView, finish: () => void): void {
  const { game, code, stage } = view.unit;
  const layer = view.getAnimationsLayer();
  const spine = view.getAnimation();
  // Checked again because the view may have left the board during the wait; the stage must still
  // go on.
  if (!spine || !layer || !view.parent) {
    finish();
    return;
  }
  const scroll = game.map.getView()?.scroll;
  const getZoomBefore = scroll && keepZoom(scroll);
  // Called by the end of the animation or by the timeout, whichever is first.
  const arrive = once(() => {
    const cell = view.getCell();
    // A view that has been taken off meanwhile is not put back, but the zoom and the continuation
    // still follow.
    if (cell && view.parent) view.replaceParentSamePlace(cell, { keepScale: true });
    scroll?.runAction(new ZoomAction(ZOOM_BACK, { zoom: getZoomBefore?.() }));
    finish();
  });
  const id = `climb_effect_${code}_${stage}`;
  if (hasSound('merge', id)) mirvane.audio.playSound(url('merge', id));
  view.replaceParentSamePlace(layer, { keepScale: true });
  spine.setCompleteListenerOnce(arrive);
  // Comes before the timeout below, which asks for the time left: 2 seconds make 1000 * 2 + 500 =
  // 2500 milliseconds.
  spine.setAnimation(0, 'climb');
  // Whoever is picked up on his way shows something else.
  game.counter.setTimeout(arrive, 1000 * spine.getTimeLeft() + GRACE);
}
