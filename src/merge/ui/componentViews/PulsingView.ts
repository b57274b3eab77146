/*
 * Draws attention to units with a flickering light behind them and a repeated hop of their sprite.
 * The hooks and `PulsingView` start a pulse through `startWhenUseful`, while `startPulse` and
 * `stopPulse` can also be called from elsewhere. The map `pulses` holds the state of each pulsing
 * view: its presence there prevents a second start and lets `hopAfter` go on scheduling itself.
 * The light can go before the hopping does, and `stopPulse` ends both.
 */
import { json } from '../../../boot/resources/links.ts';
import type { Action } from '../../../engine/actions/Action.ts';
import {
  call,
  cubicOut,
  delay,
  moveBy,
  parallel,
  repeat,
  scaleTo,
  sequence,
  show,
} from '../../../engine/actions/index.ts';
import { host } from '../../../engine/host.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Pulsing } from '../../components/Pulsing.ts';

/** Seconds; points from where the unit touches the ground. */
const REST = 1;
const SPAWNING = 0.6;
const FLICKER = { x: 2, y: 4 };
const HOP = 20;

/**
 * The light may be undefined while the entry lives on: either no spine could be made, or the light
 * was already removed. `jump` is the action now running on the sprite, kept so that it can be
 * stopped.
 */
interface Pulse {
  flicker: Spine | undefined;
  jump?: Action;
}

/** The units that invite a tap now. */
const pulses = new WeakMap<UnitView, Pulse>();

/**
 * Both `init` and `buildingComplete` may find the unit ready. Starting twice does no harm, since
 * `startPulse` leaves a view alone that is already in the map.
 */
const bind = bindHooks<Pulsing, UnitView>({
  init: startWhenUseful,
  buildingComplete: startWhenUseful,
  beforeSpawn: hideWhileSpawning,
  beforeCollect: removeFlickering,
});

/** A unit that waits for a tap flickers and hops. */
export function PulsingView(component: Pulsing, view: UnitView): void {
  bind(component, view);
  startWhenUseful(view);
}

/** Materials are of use only when there is a building that they are for. */
function startWhenUseful(view: UnitView): void {
  const { unit } = view;
  if (!unit.isBuilt()) return;
  // Asked only for units of type resource: at least one available unit with the same code must be
  // upgradable. Other types pulse as soon as they are built.
  const isNeeded = () =>
    unit.game.map.listAvailableUnits({ code: unit.code }).some((other) => other.isUpgradable());
  if (unit.getType() !== 'resource' || isNeeded()) startPulse(view);
}

export function startPulse(view: UnitView): void {
  if (pulses.has(view) || mirvane.gameModes?.unitsPulsingDisabled) return;
  const flicker = makeSpine(json('merge', 'flickering_json'));
  if (flicker) {
    flicker.setPosition(view.width * view.anchorX + FLICKER.x, view.height * view.anchorY + FLICKER.y);
    flicker.setAnimation(0, 'yellow', true);
    view.addChild(flicker, -1);
  }
  pulses.set(view, { flicker });
  // The first wait is stretched at random, so units that start together drift apart: a random
  // value of 0.5 gives 1.5 seconds.
  hopAfter(view, REST * (1 + host.random()));
}

/** Breathes up to three times, and hops. */
function hopAfter(view: UnitView, seconds: number): void {
  const pulse = pulses.get(view);
  // A view that has left the map gets no further round, which breaks the chain of calls.
  if (!pulse) return;
  const breath = sequence(scaleTo(1, 1, 0.95), scaleTo(1, 1, 1));
  // The two tracks run together: the sprite squats for 0.4 seconds, stretches while it rises, and
  // flattens on landing. The moves cancel out, so a whole hop ends at the height where it began.
  const hop = parallel(
    sequence(delay(0.4), moveBy(0.2, 0, HOP), moveBy(0.2, 0, -HOP)),
    sequence(
      scaleTo(0.4, 1, 0.9).easing(cubicOut),
      scaleTo(0.2, 1, 1.15),
      scaleTo(0.3, 1, 0.95),
      scaleTo(0.1, 1, 1),
    ),
  );
  // A random value of 0.5 gives 1 + floor(1.5) = 2 breaths, of two seconds each.
  const breaths = 1 + Math.floor(3 * host.random());
  pulse.jump = view.sprite.runAction(
    sequence(
      delay(seconds),
      repeat(breath, breaths),
      hop,
      call(() => hopAfter(view, 0)),
    ),
  );
}

function hideWhileSpawning(view: UnitView): void {
  const flicker = pulses.get(view)?.flicker;
  if (!flicker) return;
  flicker.visible = false;
  flicker.runAction(sequence(delay(SPAWNING), show()));
}

/** The light finishes its round where the unit was. */
function removeFlickering(view: UnitView): void {
  const pulse = pulses.get(view);
  const flicker = pulse?.flicker;
  if (!flicker) return;
  // Cleared before the light is let go, so a second call finds nothing to do. The map entry stays,
  // and with it the hopping.
  pulse!.flicker = undefined;
  if (!view.parent) {
    flicker.removeFromParent();
    return;
  }
  // Moved to the unit's parent, the light no longer depends on the view and can play to its end if
  // the unit goes.
  flicker.replaceParentSamePlace(view.parent);
  flicker.setCompleteListenerRemove();
}

export function stopPulse(view: UnitView): void {
  // This must come before the entry is deleted, because it looks the light up there.
  removeFlickering(view);
  const { sprite } = view;
  const jump = pulses.get(view)?.jump;
  pulses.delete(view);
  if (!jump) return;
  // A hop may be cut off in mid-air, so scale and position are put back by hand; otherwise the
  // sprite would stay squashed or raised.
  sprite.stopAction(jump);
  sprite.setScale(1);
  sprite.setPosition(sprite.basePosition!);
}
