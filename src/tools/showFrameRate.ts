import { director } from '../engine/Director.ts';

const PERIOD = 500;

/** Writes into a corner of the page how many frames are drawn each second. */
export function showFrameRate(): void {
  const counter = document.createElement('div');
  counter.style.cssText =
    'position:fixed;left:0;bottom:0;padding:2px 6px;font:14px monospace;color:#fff;background:#000a;pointer-events:none';
  document.body.append(counter);
  let [frames, time] = [director.frames, performance.now()];
  setInterval(() => {
    const now = performance.now();
    counter.textContent = String(Math.round((1000 * (director.frames - frames)) / (now - time)));
    [frames, time] = [director.frames, now];
  }, PERIOD);
}
