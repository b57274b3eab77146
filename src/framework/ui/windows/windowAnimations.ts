/*
 * Moves the content of a window in and out by a table of named animations, each a pair of moves
 * that get the owner and a callback for the end. The timed moves built here go through one helper,
 * which draws the first state and then runs an action on the content node. Target places and
 * scales are read from the owner again with each frame, so a move still ends right when the screen
 * changes on the way.
 */
import {
  backIn,
  backOut,
  call,
  type Easing,
  easeIn,
  easeOut,
  progress,
  sequence,
} from '../../../engine/actions/index.ts';
import type { Point, Size } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';

/** What an animation moves, and where that ends: both may change on the way, when the screen does. */
export interface AnimatedWindow extends Size {
  readonly window?: Node;
  readonly windowScale: number;
  readonly basePosition: Point;
  readonly dialogue?: { close(done: () => void): void };
}

type Move = (owner: AnimatedWindow, done: () => void) => void;
export interface WindowAnimation {
  open: Move;
  close: Move;
}

const LINEAR: Easing = (t) => t;
const atOnce: Move = (_owner, done) => done();

/** Draws the first state at once and the others with the frames. */
function play(
  owner: AnimatedWindow,
  seconds: number,
  easing: Easing,
  draw: (content: Node, t: number) => void,
  done: () => void,
): void {
  const content = owner.window!;
  // Without this the content could be seen at its final place until the action draws for the first
  // time.
  draw(content, 0);
  content.runAction(sequence(progress(seconds, 0, 1, (t) => draw(content, t)).easing(easing), call(done)));
}

/**
 * The progress may leave the range from 0 to 1: an easing that overshoots gives 1.1, and
 * between(0.8, 1, 1.1) is 1.02, a little too large before it settles.
 */
const between = (from: number, to: number, t: number) => from + (to - from) * t;

function slide(seconds: number, easing: Easing, from: (owner: AnimatedWindow) => Point): Move {
  return (owner, done) =>
    play(
      owner,
      seconds,
      easing,
      (content, t) => {
        const start = from(owner);
        const { x, y } = owner.basePosition;
        content.setPosition(between(start.x, x, t), between(start.y, y, t));
      },
      done,
    );
}

function leave(seconds: number, to: (owner: AnimatedWindow, from: Point) => Point): Move {
  return (owner, done) => {
    // Read once, because the content itself is moved from the first frame on. Only the end is
    // asked for again while it runs.
    const from = owner.window!.getPosition();
    play(
      owner,
      seconds,
      backIn,
      (content, t) => {
        const end = to(owner, from);
        content.setPosition(between(from.x, end.x, t), between(from.y, end.y, t));
      },
      done,
    );
  };
}

/**
 * A cubic curve through the first and last point. Halfway the weights are 0.125, 0.375, 0.375 and
 * 0.125, which add up to 1. The callers give the start twice, so the content sets off slowly.
 */
function bezier(points: readonly [Point, Point, Point, Point], t: number): Point {
  const weights = [(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3];
  const sum = (axis: 'x' | 'y') => points.reduce((all, point, i) => all + weights[i]! * point[axis], 0);
  return { x: sum('x'), y: sum('y') };
}

/** How windows come and go, by the names that styles use. */
export const WINDOW_ANIMATIONS: Record<string, WindowAnimation> = {
  default: {
    open: (owner, done) =>
      play(
        owner,
        0.3,
        backOut,
        (content, t) => content.setScale(owner.windowScale * between(0.8, 1, t)),
        done,
      ),
    close: atOnce,
  },
  fallIn: {
    open(owner, done) {
      // Opacity is set on the content alone, so its children must take it over to fade with it.
      owner.window!.setCascadeOpacityEnabledRecursively(true);
      play(
        owner,
        0.5,
        LINEAR,
        (content, t) => {
          // Scale and opacity follow different curves, so each eases here and the helper runs with
          // plain linear progress.
          content.setScale(owner.windowScale * between(3.2, 1, easeIn(1.5)(t)));
          content.opacity = between(30, 255, easeIn(2)(t));
        },
        done,
      );
    },
    close: atOnce,
  },
  fromLeft: {
    open: slide(0.3, backOut, ({ basePosition: { x, y } }) => ({ x: -x, y })),
    close: leave(0.3, (_owner, { x, y }) => ({ x: -x, y })),
  },
  fromBelow: {
    open: slide(0.3, backOut, ({ basePosition: { x } }) => ({ x, y: 0 })),
    close: leave(0.4, (_owner, { x }) => ({ x, y: 0 })),
  },
  fromLeftToRight: {
    open: slide(0.3, backOut, ({ window, basePosition: { y } }) => ({ x: -window!.width / 2, y })),
    close: leave(0.3, ({ width, window }, { y }) => ({ x: width + window!.width / 2, y })),
  },
  bezierCircle: {
    open: (owner, done) =>
      play(
        owner,
        0.25,
        LINEAR,
        (content, t) => {
          const { width, height, basePosition: end, windowScale } = owner;
          const start = { x: end.x + 0.2 * width, y: height - content.height / 2 };
          const bend = { x: end.x + 0.35 * width, y: end.y - content.height / 6 };
          content.setPosition(bezier([start, start, bend, end], t));
          content.setScale(windowScale * between(0.3, 1, easeIn(3)(t)));
        },
        done,
      ),
    close: (owner, done) =>
      play(
        owner,
        0.25,
        LINEAR,
        (content, t) => {
          const { width, height, basePosition: start, windowScale } = owner;
          const end = { x: start.x - 0.2 * width, y: height - content.height / 2 };
          const bend = { x: start.x - 0.35 * width, y: start.y - content.height / 2 };
          content.setPosition(bezier([start, start, bend, end], t));
          content.setScale(between(windowScale, 0.3, easeOut(0.33)(t)));
        },
        done,
      ),
  },
  instant: { open: atOnce, close: atOnce },
  /** A dialogue leaves by its own way. */
  force: { open: atOnce, close: (owner, done) => owner.dialogue!.close(done) },
};
