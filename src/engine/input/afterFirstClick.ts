import { inputDispatcher } from './dispatcher.ts';

/**
 * The function runs at once when the player has touched the screen since this call, else with the first touch,
 * with the arguments of its latest call.
 */
export function afterFirstClick<A extends unknown[]>(func: (...args: A) => void): (...args: A) => void {
  let touched = false;
  let waiting: A | undefined;
  const listener = inputDispatcher.listenTouch(-1, {
    onBegan() {
      listener.remove();
      touched = true;
      if (waiting) func(...waiting);
      return false;
    },
  });
  return (...args) => {
    if (touched) func(...args);
    else waiting = args;
  };
}
