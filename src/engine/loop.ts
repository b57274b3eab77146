import { actionManager } from './actions/ActionManager.ts';
import { director } from './Director.ts';

/** A longer gap means that the machine slept or the page stood still: no time of the game. */
const LONGEST_FRAME = 1;

/**
 * Runs a frame of the game with each frame of the page. Time spent hidden or paused is not played, nor is time in
 * which nothing can be drawn.
 */
export function startFrames(): void {
  let last: number | undefined;
  const frame = (time: number) => {
    // Asked for first: an error in one frame does not stop the game.
    requestAnimationFrame(frame);
    if (!director.canDraw) {
      last = undefined;
      return;
    }
    const seconds = last === undefined ? 0 : (time - last) / 1000;
    last = director.isPaused ? undefined : time;
    director.step(seconds > LONGEST_FRAME ? 0 : seconds);
  };
  document.addEventListener('visibilitychange', () => {
    last = undefined;
    director.trigger(document.hidden ? 'hide' : 'show');
  });
  actionManager.longestFirstStep = 1 / 30;
  director.isStarted = true;
  requestAnimationFrame(frame);
}
