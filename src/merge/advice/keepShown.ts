import { host } from '../../engine/host.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

/** Milliseconds in which the window closes that leads somewhere. */
const CLOSING = 1500;
/** Milliseconds in which the player sees where he is led, and from one look at him to the next. */
const SEEN = 6000;
const LOOK = 100;

/**
 * Whatever comes just then takes the finger away: when it is over, the player is shown the same again, unless he acts
 * first. So is a player who does nothing.
 */
export function keepShown(game: Merge, showAgain: () => void): void {
  const { meta } = mirvane;
  const { advice } = game;
  const start = host.now();
  let free = Number.POSITIVE_INFINITY;
  const hasActed = () => inputDispatcher.isTouched || inputDispatcher.lastTouchEnd > free;
  const remind = () => {
    if (hasActed()) return false;
    showAgain();
    return true;
  };
  advice.remind = remind;
  const isOver = () => advice.remind !== remind || game.stopped;
  const comeBack = () => {
    if (!isOver()) showAgain();
  };
  meta.whenFreeFocus(() => {
    free = host.now();
    const watch = () => {
      if (isOver() || hasActed() || host.now() - free > SEEN) return;
      if (meta.isFocused()) meta.whenFreeFocus(comeBack);
      else game.setTimeout(watch, LOOK);
    };
    if (free - start > CLOSING) comeBack();
    else watch();
  });
}
