/*
 * Shows a unit's points as a badge on its view, and lets the badge shrink away or fly to the pass.
 * The badge lives in `view.pointAnimation` from `showPoints` until `takeBadge` empties the field,
 * so it is hidden or claimed only once.
 */
import { styles } from '../../boot/base/styles.ts';
import { json } from '../../boot/resources/links.ts';
import { call, moveBy, parallel, removeSelf, scaleTo, sequence } from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { onTouchBegan } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import type { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { makeSpine } from './effects.ts';
import type { UnitView } from './UnitView.ts';

// The badge of the battle-pass points that a unit carries.

const APPEAR_SECONDS = 1;
const VANISH_SECONDS = 0.3;
const SMALL = 0.1;

/** A badge with the look for an amount of points. */
export function makePointsBadge(points: number): Spine | undefined {
  const isSale = mirvane.missionManager.findLocalPass()?.type === missionTypes.TYPE_SALEPASS;
  const badge = makeSpine(json('merge', isSale ? 'salepass_point' : 'buildpass_point'));
  // 80 points still give size 1, 81 to 300 give 2, and more give 3. Only the sale pass has a look
  // for each size.
  const size = points > 300 ? 3 : points > 80 ? 2 : 1;
  badge?.setAnimation(0, isSale ? `${size}_idle` : 'idle', true);
  return badge;
}

export function showPoints(view: UnitView): void {
  const { unit } = view;
  // Calling it again while a badge is there changes nothing.
  if (view.pointAnimation || !unit.points) return;
  const badge = makePointsBadge(unit.points);
  if (!badge) return;
  const { place, offsetY } = styles.UnitView.pointsAnimation;
  view.addChild(badge);
  badge.setPositionRound(place);
  // Makes up for a view not anchored in its middle: 100 wide with anchorX 0.75 gives a shift of
  // 25.
  badge.x += view.width * (view.anchorX - 0.5);
  badge.setScale(SMALL);
  badge.runAction(parallel(scaleTo(APPEAR_SECONDS, 1), moveBy(APPEAR_SECONDS, 0, offsetY)));
  onTouchBegan(badge, () => void unit.onTouchBeginEvent());
  // A hidden badge is still kept on the view, so later calls find it as usual.
  badge.visible = !mirvane.gameModes?.hideUnitPointAnimation;
  view.pointAnimation = badge;
}

function takeBadge(view: UnitView): Spine | undefined {
  const badge = view.pointAnimation;
  view.pointAnimation = undefined;
  // It may still be growing and rising, which would disturb the move that comes next.
  badge?.stopAllActions();
  return badge;
}

function vanish(badge: Node): void {
  const { offsetY } = styles.UnitView.pointsAnimation;
  badge.runAction(
    sequence(parallel(scaleTo(VANISH_SECONDS, SMALL), moveBy(VANISH_SECONDS, 0, -offsetY)), removeSelf()),
  );
}

export function hidePoints(view: UnitView): void {
  const badge = takeBadge(view);
  if (badge) vanish(badge);
}

/** A unit that is nothing but points flies as a whole. */
function takeUnit(view: UnitView): UnitView | undefined {
  if (!view.unit.findComponent('BattlePassPoints')) return undefined;
  view.stopAllActions();
  view.removeAdditionalViews();
  return view;
}

/** The badge flies to the pass. */
export function claimPoints(view: UnitView, amount: number, done: () => void = () => {}): void {
  // The badge goes first; the whole view is taken only when there is none.
  const badge = takeBadge(view) ?? takeUnit(view);
  const scene = director.runningScene;
  // `done` is called on this way too, so that a caller waiting for it goes on.
  if (!badge || !scene) {
    done();
    return;
  }
  // In the scene the flight no longer depends on the unit's cell.
  badge.replaceParentSamePlace(scene, { keepScale: true });
  const pass = view.unit.game.findLocalPass();
  if (!pass) {
    // Without a pass there is no target, so it shrinks where it is and nobody waits for it.
    vanish(badge);
    done();
    return;
  }
  const options = { adjustToTarget: true, collectEffect: true, collectDelta: amount };
  badge.runAction(sequence(animateCollect(badge, `mission${pass.type}`, options), call(done), removeSelf()));
}
