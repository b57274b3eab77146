import { host } from '../../engine/host.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

/** Milliseconds in which the window closes that leads somewhere. */
const CLOSING = 1500;
/** Milliseconds in which the player sees where he is led, and from one look at him to the next. */
const SEEN = 6000;
const LOOK = 100;

/** What the player was shown last. */
let latest: (() => void) | undefined;

/** Whatever comes just then takes the finger away: when it is over, he is shown the same again, unless he acts first. */
export function keepShown(game: Merge, showAgain: () => void): void {
  const { meta } = mirvane;
  const start = host.now();
  latest = showAgain;
  const isOver = () => latest !== showAgain || game.stopped;
  const comeBack = () => {
    if (!isOver()) showAgain();
  };
  meta.whenFreeFocus(() => {
    const free = host.now();
    const watch = () => {
      const hasActed = inputDispatcher.isTouched || inputDispatcher.lastTouchEnd > free;
      if (isOver() || hasActed || host.now() - free > SEEN) return;
      if (meta.isFocused()) meta.whenFreeFocus(comeBack);
      else game.setTimeout(watch, LOOK);
    };
    if (free - start > CLOSING) comeBack();
    else watch();
  });
}
