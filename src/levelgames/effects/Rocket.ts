import { styles } from '../../boot/base/styles.ts';
import { bezierTo, call, delay, easeIn, sequence, show } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';

/** A cell of the field: its row from the top, and where it lies in the grid's node. */
export interface RocketCell {
  column: number;
  row: number;
  place: Point;
}

export interface RocketOptions {
  /** A picture that points upwards. */
  rocket: string;
  cellSize: number;
  /** Columns of the field. */
  columns: number;
  startOffset?: Point;
  /** Seconds. */
  delay: number;
  duration: number;
  onLaunch?(): void;
  /** It leaves when `done` is called. */
  onArrive(done: () => void): void;
}

const EASING = 2;

/** Flies from one cell of the field to another, up first and down at last. */
export class Rocket extends Node {
  private last: Point | undefined;

  constructor(
    private readonly start: RocketCell,
    private readonly target: RocketCell,
    private readonly options: RocketOptions,
  ) {
    super();
  }

  override build(): void {
    const { delay: wait, duration, onArrive, onLaunch, rocket, startOffset } = this.options;
    const { place } = this.start;
    this.addChild(new Sprite(rocket));
    this.setPosition(place.x + (startOffset?.x ?? 0), place.y + (startOffset?.y ?? 0));
    this.visible = false;
    const launch = () => {
      onLaunch?.();
      this.last = this.getPosition();
      this.scheduleUpdate();
    };
    this.runAction(
      sequence(
        delay(wait),
        show(),
        call(launch),
        bezierTo(duration, this.findWay()).easing(easeIn(EASING)),
        call(() => {
          this.unscheduleUpdate();
          onArrive(() => this.removeFromParent());
        }),
      ),
    );
  }

  /** Two points that bend its way, and its end. */
  findWay(): [Point, Point, Point] {
    const { start, target } = this;
    const { cellSize, columns } = this.options;
    const { x, y } = this;
    const end = target.place;
    const height = Math.max(y, end.y) + styles.Rocket.flyUp;
    const first = { x, y: height };
    const second = { x: end.x, y: height };
    const side = start.column < columns / 2 ? 1 : -1;
    const down = target.row - start.row;
    if (down > 0 && Math.abs(target.column - start.column) <= 1) second.x += side * down * cellSize;
    else if (down < 0 && target.column === start.column) {
      const half = (-down * cellSize) / 2;
      first.x += side * half;
      first.y -= half;
      second.x = first.x;
      second.y = end.y + cellSize;
    }
    return [first, second, end];
  }

  /** It looks where it flies. */
  override update(): void {
    const { last, x, y } = this;
    if (last && (last.x !== x || last.y !== y))
      this.rotation = (Math.atan2(x - last.x, y - last.y) * 180) / Math.PI;
    this.last = { x, y };
  }
}
