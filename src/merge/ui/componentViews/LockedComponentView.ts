/*
 * Hangs a padlock on a locked unit and carries it through unlocking. The view starts in whichever
 * state the component is in; from there the hooks move the padlock to the middle beside a timer,
 * and finally play its opening. The padlock is remembered by view, so that each step finds the one
 * already hanging.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { moveTo } from '../../../engine/actions/index.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { LockedComponent } from '../../components/LockedComponent.ts';
import { LockedComponentTimer } from '../timers/LockedComponentTimer.ts';
import { whenPlaced } from './later.ts';

const MOVE = 0.25;
const padlocks = new WeakMap<UnitView, Spine>();

const bind = bindHooks<LockedComponent, UnitView>({ onStartUnlock: startUnlock, onUnlock: unlock });

/** A padlock hangs at the unit; it moves to the middle while its clock runs. */
export function LockedComponentView(component: LockedComponent, view: UnitView): void {
  bind(component, view);
  whenPlaced(view, () => {
    // Asked first, so that an unlock already running goes straight to the padlock in the middle.
    if (component.isUnlockInProcess()) startUnlock(view);
    else if (component.isLockActive()) {
      const padlock = addPadlock(view);
      padlock?.setPositionRound(styles.LockedComponentView.lock);
      padlock?.setAnimation(0, 'idle', true);
    }
  });
}

function addPadlock(view: UnitView): Spine | undefined {
  const padlock = makeSpine(json('merge', 'unit_lock_json'));
  if (!padlock) return undefined;
  padlocks.set(view, padlock);
  return view.addChild(padlock, 1);
}

function startUnlock(view: UnitView): void {
  const component = view.unit.findComponent('LockedComponent')!;
  const hanging = padlocks.get(view);
  const padlock = hanging ?? addPadlock(view);
  const middle = { x: view.width / 2, y: view.height / 2 };
  // Only a padlock that was already hanging glides to the middle; a new one is placed there
  // directly.
  if (hanging) hanging.runAction(moveTo(MOVE, middle.x, middle.y));
  else padlock?.setPosition(middle);
  padlock?.setAnimation(0, 'lock', true);
  // A clock with nothing to count is not shown, and a second call does not add another.
  if (component.getTimeLeft() === 0 || view.getAdditionalView('timer')) return;
  const timer = LockedComponentTimer.create(component);
  timer.setPositionRound(styles.LockedComponentView.timer);
  view.insertAdditionalView('timer', timer);
}

function unlock(view: UnitView): void {
  const padlock = padlocks.get(view);
  // Forgotten at once, while it may still be opening, so that a later lock gets a new padlock.
  padlocks.delete(view);
  view.removeAdditionalView('timer');
  padlock?.setCompleteListenerRemove();
  padlock?.setAnimation(0, 'open');
}
