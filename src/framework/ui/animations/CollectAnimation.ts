import { styles } from '../../../boot/base/styles.ts';
import { IntervalAction } from '../../../engine/actions/IntervalAction.ts';
import { director } from '../../../engine/Director.ts';
import type { Point } from '../../../engine/geometry.ts';
import { getDistance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Aim, TargetNode } from '../../../features/hud/Aims.ts';
import { mirvane } from '../../../mirvane.ts';

/** Seconds. */
export const SHORTEST_FLIGHT = 0.3;
const LONGEST_FLIGHT = 1;
/** How far a flight swings back before it sets off, as a share of its way. */
const SWING = 0.33;
const BOW = 1.5;

export interface FlightOptions {
  /** Rises straight up first. */
  jump?: boolean;
  /** Points in a second. */
  speed?: number;
}

const centerOf = (node: Node) => node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 });

/** Flies a node in an arc to the centre of another one, wherever that goes meanwhile. */
export class CollectAnimation extends IntervalAction {
  /** The centre of the flight's target on screen; where it was last once the target is gone. */
  private place: Point;
  private start: Point = { x: 0, y: 0 };
  private middle: Point = { x: 0, y: 0 };
  private readonly aim: Aim | undefined;

  constructor(
    duration: number,
    private goal: TargetNode,
    private readonly options: FlightOptions = {},
  ) {
    super(duration);
    this.place = centerOf(goal);
    this.aim = goal.aim;
  }

  /** Start, middle and end of the way from a node to a place on screen, in the space of the node's parent. */
  static calcPoints(node: Node, place: Point, options: FlightOptions = {}): [Point, Point, Point] {
    const toParent = (point: Point) => node.parent?.convertToNodeSpace(point) ?? point;
    const start = node.getPosition();
    const end = toParent(place);
    if (options.jump) return [start, { x: start.x, y: end.y }, end];
    const way = { x: end.x - start.x, y: end.y - start.y };
    const length = Math.hypot(way.x, way.y);
    if (length === 0) return [start, start, end];

    const bow = Math.min(styles.CollectAnimation.height, BOW * length) / length;
    const aside = { x: -way.y * bow, y: way.x * bow };
    const half = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 };
    const { width, height } = director.size;
    const center = toParent({ x: width / 2, y: height / 2 });
    // The flight bows towards the middle of the screen.
    const left = getDistance(center, { x: half.x + aside.x, y: half.y + aside.y });
    const right = getDistance(center, { x: half.x - aside.x, y: half.y - aside.y });
    const side = left < right ? 1 : -1;
    const middle = {
      x: start.x - SWING * way.x + side * aside.x,
      y: start.y - SWING * way.y + side * aside.y,
    };
    return [start, middle, end];
  }

  /** Seconds. */
  static calcDuration(node: Node, goal: Node, options: FlightOptions = {}): number {
    const [start, middle, end] = CollectAnimation.calcPoints(node, centerOf(goal), options);
    const length = getDistance(start, middle) + getDistance(middle, end);
    const seconds = length / (options.speed || styles.CollectAnimation.speed);
    return Math.min(Math.max(seconds, SHORTEST_FLIGHT), LONGEST_FLIGHT);
  }

  private findPlace(): Point {
    if (!this.goal.isRunning) this.goal = this.findSuccessor() ?? this.goal;
    if (this.goal.isRunning) this.place = centerOf(this.goal);
    return this.place;
  }

  /** The same counter in bars that were built anew. */
  private findSuccessor(): TargetNode | undefined {
    const { types, controls } = this.aim ?? {};
    const target = types && controls && mirvane.aims.getTarget(types, { noDefault: true });
    return target && target.aim?.controls === controls ? target : undefined;
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    [this.start, this.middle] = CollectAnimation.calcPoints(target, this.findPlace(), this.options);
  }

  update(t: number): void {
    const { target, start, middle } = this;
    if (!target.parent) return;
    const end = target.parent.convertToNodeSpace(this.findPlace());
    const atMiddle = 3 * t * t * (1 - t);
    const atEnd = t * t * t;
    target.setPosition(
      start.x + atMiddle * (middle.x - start.x) + atEnd * (end.x - start.x),
      start.y + atMiddle * (middle.y - start.y) + atEnd * (end.y - start.y),
    );
  }

  clone(): CollectAnimation {
    return new CollectAnimation(this.duration, this.goal, this.options).easedLike(this);
  }
}
