/*
 * Gives a monster its sounds and animations for spawning, battle and death. Death and battle each
 * have a follow-up, removing the view or calling back, which waits for the animation when there is
 * one and happens at once when there is not.
 */
import { url } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Monster } from '../../components/Monster.ts';
import { comeLater } from './later.ts';

const pushSound = composed<number>([0, 1, 2], (stage) => url('monster', `push_effect_${stage}`));
/** Of the largest one the head comes up as well. */
const HEAD_STAGE = 2;

const bind = bindHooks<Monster, UnitView>({ onDie: die, onSpawn: spawn, onBattle: battle });

/** A monster rises, fights and sinks. */
export function MonsterView(component: Monster, view: UnitView): void {
  bind(component, view);
}

function die(view: UnitView): void {
  mirvane.audio.playSound(url('monster', 'die_effect'));
  const spine = view.getAnimation();
  if (!spine?.hasAnimation('die')) {
    view.onRemove();
    return;
  }
  // The view must outlive the animation, so its removal hangs on the end of it.
  spine.setCompleteListenerOnce(() => view.onRemove());
  spine.setAnimation(0, 'die');
}

function spawn(view: UnitView, seconds = 0): void {
  // The sound sits in the callback, so that it goes with the delayed appearance.
  comeLater(view, seconds, () => {
    const isHead = view.unit.stage === HEAD_STAGE;
    const sound = isHead ? url('monster', 'head_spawn_effect') : url('monster', 'tentacles_spawn_effect');
    mirvane.audio.playSound(sound);
  });
}

function battle(view: UnitView, done: () => void): void {
  mirvane.audio.playSound(pushSound(view.unit.stage));
  const spine = view.getAnimation();
  if (!spine?.hasAnimation('battle')) {
    // The caller is told even when there is nothing to play, or it would wait in vain.
    done();
    return;
  }
  spine.setCompleteListenerOnce(done);
  spine.setAnimationAndIdleAfter('battle', 'idle');
}
