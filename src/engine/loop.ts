import { actionManager } from './actions/ActionManager.ts';
import { director } from './Director.ts';

/** A longer gap means that the machine slept or the page stood still: no time of the game. */
const LONGEST_FRAME = 1;

/** The screen's own rate, whatever it is. */
const FULL_RATE = 60;
/** Frames of a page come a little early or late, in milliseconds. */
const TOLERANCE = 4;

/**
 * Runs a frame of the game with each frame of the page. Time spent hidden or paused is not played, nor is time in
 * which nothing can be drawn.
 */
export function startFrames(frameRate = FULL_RATE): void {
  const shortest = frameRate < FULL_RATE ? 1000 / frameRate - TOLERANCE : 0;
  let last: number | undefined;
  const frame = (time: number) => {
    // Asked for first: an error in one frame does not stop the game.
    requestAnimationFrame(frame);
    if (!director.canDraw) {
      last = undefined;
      return;
    }
    if (last !== undefined && time - last < shortest) return;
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
