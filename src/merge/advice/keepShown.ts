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
 * first. So is a player who does nothing; where `hasEnd`, also after he has done a part of it. `showAgain` answers
 * whether there still was something to show.
 */
export function keepShown(game: Merge, showAgain: () => boolean, hasEnd: boolean): void {
  const { meta } = mirvane;
  const { advice } = game;
  const start = host.now();
  /** When the player's last touch had ended as he came to see it. */
  let touch: number | undefined;
  const hasActed = () =>
    inputDispatcher.isTouched || (touch !== undefined && touch !== inputDispatcher.lastTouchEnd);
  const remind = () => (hasEnd ? !inputDispatcher.isTouched : !hasActed()) && showAgain();
  advice.remind = remind;
  const isOver = () => advice.remind !== remind || game.stopped;
  const comeBack = () => {
    // The board stays where it is under a finger.
    if (!isOver() && !inputDispatcher.isTouched) showAgain();
  };
  meta.whenFreeFocus(() => {
    touch = inputDispatcher.lastTouchEnd;
    const watch = (left: number) => {
      if (isOver() || hasActed() || left < 0) return;
      if (meta.isFocused()) meta.whenFreeFocus(comeBack);
      else game.setTimeout(() => watch(left - LOOK), LOOK);
    };
    if (host.now() - start > CLOSING) comeBack();
    else watch(SEEN);
  });
}
