/*
 * Wraps the action classes in plain functions, so that callers can write `sequence(delay(1),
 * hide())` without constructors. Each maker returns a new action, which does nothing until a node
 * runs it. Loose coordinates are gathered into a point and colour channels into a `Color` on the
 * way. The base classes and the easing curves go out through the same door, for actions defined
 * elsewhere and for `easing`.
 */
import { Color } from '../Color.ts';
import type { Node } from '../Node.ts';
import type { Action } from './Action.ts';
import { Animate } from './Animate.ts';
import { type Bezier, BezierBy } from './BezierBy.ts';
import { BezierTo } from './BezierTo.ts';
import { Call } from './Call.ts';
import { Delay } from './Delay.ts';
import { FadeTo } from './FadeTo.ts';
import { JumpBy } from './JumpBy.ts';
import { JumpTo } from './JumpTo.ts';
import { MoveBy } from './MoveBy.ts';
import { MoveTo } from './MoveTo.ts';
import { Parallel } from './Parallel.ts';
import { Progress } from './Progress.ts';
import { RemoveSelf } from './RemoveSelf.ts';
import { Repeat } from './Repeat.ts';
import { RotateBy } from './RotateBy.ts';
import { RotateTo } from './RotateTo.ts';
import { ScaleBy } from './ScaleBy.ts';
import { ScaleTo } from './ScaleTo.ts';
import { Sequence } from './Sequence.ts';
import { SetVisible } from './SetVisible.ts';
import { TintTo } from './TintTo.ts';

export { Action } from './Action.ts';
export * from './easing.ts';
export { InstantAction } from './InstantAction.ts';
export { IntervalAction } from './IntervalAction.ts';

/** Makers of all actions. Durations are seconds, places those of the node's parent. */

export const delay = (seconds: number) => new Delay(seconds);
export const call = (func: (target: Node) => void) => new Call(func);
/**
 * The length is the sum of the parts, and a part reads the node only when its turn comes.
 */
export const sequence = (...actions: Action[]) => new Sequence(actions);
export const parallel = (...actions: Action[]) => new Parallel(actions);
export const repeat = (action: Action, times: number) => new Repeat(action, times);
/**
 * Left without a count, the repeat has no end. A round of no length runs once per frame.
 */
export const repeatForever = (action: Action) => new Repeat(action);

export const moveTo = (seconds: number, x: number, y: number) => new MoveTo(seconds, { x, y });
/**
 * Adds to wherever the node is, so a push from elsewhere during the move is kept.
 */
export const moveBy = (seconds: number, x: number, y: number) => new MoveBy(seconds, { x, y });
/**
 * The height is added on top of the straight way: from (10, 20) to (30, 20) with height 8 the node
 * is at (20, 28) half way.
 */
export const jumpTo = (seconds: number, x: number, y: number, height: number, jumps = 1) =>
  new JumpTo(seconds, { x, y }, height, jumps);
export const jumpBy = (seconds: number, x: number, y: number, height: number, jumps = 1) =>
  new JumpBy(seconds, { x, y }, height, jumps);
export const bezierTo = (seconds: number, points: Bezier) => new BezierTo(seconds, points);
/**
 * Points count from where the node starts; those of `bezierTo` are places. The last point is the
 * end of the curve.
 */
export const bezierBy = (seconds: number, points: Bezier) => new BezierBy(seconds, points);

/**
 * A missing `scaleY` is passed on as undefined, which makes the constructor use `scaleX` for both
 * axes.
 */
export const scaleTo = (seconds: number, scaleX: number, scaleY?: number) =>
  new ScaleTo(seconds, scaleX, scaleY);
/**
 * Multiplies the scale at the start: (2, 4) by 2 ends at (4, 8).
 */
export const scaleBy = (seconds: number, factorX: number, factorY?: number) =>
  new ScaleBy(seconds, factorX, factorY);
/**
 * The node ends at exactly the given number, so from 1460 to 10 it passes 15 and not 735.
 */
export const rotateTo = (seconds: number, angle: number) => new RotateTo(seconds, angle);
export const rotateBy = (seconds: number, angle: number) => new RotateBy(seconds, angle);

export const fadeTo = (seconds: number, opacity: number) => new FadeTo(seconds, opacity);
export const fadeIn = (seconds: number) => new FadeTo(seconds, 255);
export const fadeOut = (seconds: number) => new FadeTo(seconds, 0);
/**
 * The action gets a `Color` of its own, which no caller can change later.
 */
export const tintTo = (seconds: number, r: number, g: number, b: number) =>
  new TintTo(seconds, new Color(r, g, b));

export const show = () => new SetVisible(true);
export const hide = () => new SetVisible(false);
export const removeSelf = (cleanup = true) => new RemoveSelf(cleanup);
/**
 * With 3 to 5 in two steps of half the time, the function gets 4 and then 5.
 */
export const progress = (seconds: number, from: number, to: number, func: (value: number) => void) =>
  new Progress(seconds, from, to, func);
export const animate = <F>(frames: readonly F[], secondsPerFrame: number) =>
  new Animate(frames, secondsPerFrame);
