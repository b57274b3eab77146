import { call, delay, easeIn, sequence } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { ScrollAction } from '../../framework/ui/scroll/ScrollAction.ts';
import { ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import type { Merge } from './Merge.ts';

/** The way of the sweep over the board, and the milliseconds that it takes. */
interface SweepWay {
  first: Point;
  last: Point;
  duration: number;
}

/** The player sees the board from afar, and follows from near. Seconds, but for the zooms. */
const SWEEP = { far: 0.5, near: 0.9, pause: 1, end: 1.4, wayOverBoard: 2.4, easing: 1.4 };

/** The player looks on while the board is swept from the first row to the last; meanwhile it begins. */
export function followSweep(game: Merge, way: SweepWay, begin: () => void, done: () => void): void {
  const { first, last, duration } = way;
  const { map } = game;
  const view = map.getView();
  if (!view?.scroll) {
    begin();
    game.setTimeout(done, duration);
    return;
  }
  const { far, near, pause, end, wayOverBoard, easing } = SWEEP;
  const wayThere = Math.max(1, (wayOverBoard * map.getCenterDistance(first)) / map.width);
  const scrollTo = ({ x, y }: Point, seconds: number) =>
    new ScrollAction(view.alignInIsometricGrid(x, y), { duration: seconds }).easing(easeIn(easing));
  view.scroll
    .runAction(
      sequence(
        new ZoomAction(0.7, { zoom: far }),
        delay(pause),
        scrollTo(first, wayThere),
        delay(0.2),
        new ZoomAction(0.4, { zoom: near }),
        call(begin),
        scrollTo(last, duration / 1000),
        delay(end),
      ),
    )
    .whenOver(done);
}
