import { director } from '../../src/engine/Director.ts';
import type { ScrollView } from '../../src/framework/ui/scroll/ScrollView.ts';
import type { BenchFrames } from './entries.ts';

const FRAME = 1 / 60;
/** Points a frame: a fast swipe, which brings something new every few frames. */
const SPEED = 50;

/** Scrolls to the end, back again, and so on. */
export function swipe(scroll: ScrollView, axis: 'x' | 'y'): BenchFrames {
  let step = -SPEED;
  return {
    frame() {
      const from = scroll.getContainerPosition()[axis];
      if (from + step < scroll.min[axis] || from + step > scroll.max[axis]) step = -step;
      scroll.scrollToPoint({ x: 0, y: 0, [axis]: from + step });
      director.step(FRAME);
    },
  };
}
