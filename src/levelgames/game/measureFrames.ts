/*
 * Counts drawn frames on an interval timer, turns each count into a capped rate, and after fifteen
 * samples logs one low figure; the module-level timer makes further calls return until then.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { director } from '../../engine/Director.ts';
import type { GameTimer } from '../../framework/ui/time/Timeouts.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

const INTERVAL = 500;
const SAMPLES = 15;
/** The worst ones are accidents. */
const IGNORED = 0.1;
const MOST = 60;

let timer: GameTimer | undefined;

/** Reports how smoothly the first seconds of a level were drawn. One at a time is measured. */
export function measureFrames({ episodeNo, levelNo }: Level): void {
  if (timer) return;
  const samples: number[] = [];
  let { frames } = director;
  timer = mirvane.timeouts.setInterval(() => {
    if (samples.length < SAMPLES) {
      // With 24 frames drawn since the last tick this gives 24 * 1000 / 500 = 48.
      samples.push(Math.min(MOST, Math.round(((director.frames - frames) * 1000) / INTERVAL)));
      frames = director.frames;
      return;
    }
    mirvane.timeouts.clearInterval(timer);
    timer = undefined;
    // Index floor(15 * 0.1) = 1 of the ascending list, so the lowest sample is dropped.
    const fps = samples.sort((a, b) => a - b)[Math.floor(SAMPLES * IGNORED)];
    console.log(`SAVE FPS: ${fps}`);
    logEvent(EVENTS.STATS.LEVEL_FPS, { episode: episodeNo, level: levelNo, fps });
  }, INTERVAL);
}
