import {
  getDistance,
  nearestToRect,
  type Point,
  type Rect,
  rectAddPadding,
  rectContains,
  type Size,
} from './geometry.ts';
import { engineHooks } from './hooks.ts';
import { host, type TimerId } from './host.ts';
import { inputDispatcher, listenMouse, listenTouch } from './input/dispatcher.ts';
import type { InputEvent } from './input/InputEvent.ts';
import type { Listener } from './input/Listener.ts';
import type { Touch } from './input/Touch.ts';
import type { TouchHandlers, TouchListener } from './input/TouchListener.ts';
import { additions, Node } from './Node.ts';
import { throttle } from './util/callbacks.ts';

/** Milliseconds. */
export const DRAG_THROTTLE = 50;
export const DRAG_HOLD_TIME = 300;
export const LONG_CLICK_TIMEOUT = 400;
export const DOUBLE_CLICK_WAIT = 300;

const PRESSED_SCALE = 0.97;
const HOVERED_SCALE = 1.03;

/** Switched off while an overlay of the page lies over the game. */
export const hover = { disabled: false };

/** A diamond-shaped cell as the place that takes the touch. */
export interface IsometricCell extends Size {
  padding?: { bottom?: number };
}

interface HitOptions {
  filter?(touch: Touch): boolean;
  isometricCell?: IsometricCell;
}

interface ScaleOptions {
  /** The node does not change its size when it is pressed or hovered. */
  ignoreScale?: boolean;
}

// ---- where a node can be hit

/** Whether a touch counts for the node now. */
export function clickApplicable(node: Node, touch: Touch, options: HitOptions = {}): boolean {
  if (!node.isDisplayed() || !engineHooks.mayTakeInput(node, touch)) return false;
  if (layBehindLastPress(node, touch)) return false;
  if (options.filter && !options.filter(touch)) return false;
  return (
    isInCropContainer(node, touch.location) &&
    targetContainPoint(node, node.convertToNodeSpace(touch.location), options.isometricCell)
  );
}

/** The control that was pressed last, when that began, and the number of nodes by then. */
let lastPress: { node: Node; time: number; additions: number } | undefined;

/**
 * The second tap of a double tap is still meant for the control that the first one has sent away. What has come in its
 * place may be tapped as fast as the player likes.
 */
function layBehindLastPress(node: Node, { firstTapTime }: Touch): boolean {
  if (!lastPress || lastPress.time !== firstTapTime) return false;
  if (lastPress.node.isDisplayed() && inputDispatcher.isTouchable(lastPress.node)) return false;
  for (let each: Node | null = node; each; each = each.parent)
    if (each.addedAt > lastPress.additions) return false;
  return true;
}

function isInCropContainer(node: Node, location: Point): boolean {
  const container = node.getCropContainer();
  return !container || rectContains(contentRect(container), container.convertToNodeSpace(location));
}

function contentRect(node: Node, origin: Point = { x: 0, y: 0 }): Rect {
  return { x: origin.x, y: origin.y, width: node.width, height: node.height };
}

/** Where the node itself is pressed, in its own space. */
function getOwnRect(node: Node): Rect {
  return node.clickRect ?? contentRect(node, node.clickPosition);
}

/** Where a press counts: in the node's own space, and large enough for a finger. */
export function getPressRect(node: Node): Rect {
  const rect = getOwnRect(node);
  const fingertip = engineHooks.fingertip();
  const scale = Node.GetHierarchyScale(node);
  if (!fingertip || !rect.width || !rect.height || !scale.x || !scale.y) return rect;
  const x = Math.max(0, fingertip / Math.abs(scale.x) - rect.width) / 2;
  const y = Math.max(0, fingertip / Math.abs(scale.y) - rect.height) / 2;
  return rectAddPadding(rect, { left: x, right: x, top: y, bottom: y });
}

/** Whether a point of the node's own space lies in its hit area. */
export function targetContainPoint(node: Node, point: Point, cell?: IsometricCell): boolean {
  return cell ? isInDiamond(node, point, cell) : rectContains(getPressRect(node), point);
}

/** A node may rise above its cell: the diamond is drawn upwards by the difference. */
function isInDiamond(node: Node, point: Point, cell: IsometricCell): boolean {
  const below = cell.padding?.bottom ?? 0;
  const area = { x: 0, y: -below, width: node.width, height: node.height + below };
  if (!rectContains(area, point)) return false;

  let x = point.x + (cell.width - node.width) / 2;
  let y = point.y + below;
  if (x < 0 || x > cell.width) return false;
  const halfWidth = cell.width / 2;
  const halfHeight = cell.height / 2;
  if (x > halfWidth) x = cell.width - x;
  const height = Math.max(node.height + below, cell.height);
  if (y > halfHeight && y < height - halfHeight) return true;
  if (y > halfHeight) y = height - y;
  return y >= 0 && y <= halfHeight && (halfWidth - x) * halfHeight < y * halfWidth;
}

/** How far beside a node it is touched, on the screen: 0 on the node itself. */
function measureMiss(node: Node, { location }: Touch): number {
  const point = node.convertToNodeSpace(location);
  const nearest = nearestToRect(getOwnRect(node), point);
  return getDistance(node.convertToWorldSpace(nearest), node.convertToWorldSpace(point));
}

/**
 * Listens for a node that answers the touches that apply to it. What is enlarged for a finger gives way to whoever is
 * nearer to it, and so always to whoever is touched himself.
 */
function listenToMeant(
  node: Node,
  applies: (touch: Touch) => boolean,
  handlers: TouchHandlers,
): TouchListener {
  const getMiss = (touch: Touch) => (applies(touch) ? measureMiss(node, touch) : undefined);
  const listener = listenTouch(node, {
    getMiss,
    ...handlers,
    onBegan(touch, event) {
      const miss = getMiss(touch);
      if (miss === undefined || (miss > 0 && inputDispatcher.hasNearer(touch, listener, miss))) return false;
      return handlers.onBegan(touch, event);
    },
  });
  return listener;
}

// ---- answering a press or the mouse by size

export function applyInteractiveScale(node: Node, options: ScaleOptions = {}): void {
  if (options.ignoreScale || node.ignoreScale) return;
  node.feedback = node.isTouchBegan ? PRESSED_SCALE : node.mouseOver ? HOVERED_SCALE : 1;
}

// ---- clicks

export interface ClickOptions extends HitOptions, ScaleOptions {
  /** On unless switched off. */
  swallowTouches?: boolean;
  /** Also hears of taps that something above it has answered. */
  hearsAll?: boolean;
  /** A touch that moves too far is no click. */
  ignoreOnTouchMoved?: boolean;
  ignoreOnTouchMovedThreshold?: number;
  onLongClick?(): void;
  /** With it, a single click comes when no second one has followed. */
  onDoubleClick?(touch: Touch): void;
}

/** Whose click a touch was: what lies below and has let it through was not meant. */
const answeredBy = new WeakMap<Touch, Node>();

/** What a touch presses that keeps it from everything below. */
const presses = new WeakMap<Touch, { node: Node; cancel(): void }>();

/** Whether the touch presses something that stands on the node. */
export function isPressingOn(root: Node, touch: Touch): boolean {
  for (let node = presses.get(touch)?.node.parent; node; node = node.parent) if (node === root) return true;
  return false;
}

/** Nothing is clicked. */
export function cancelPress(touch: Touch): void {
  presses.get(touch)?.cancel();
  // Where two fingers press the same, that was the end of the other one.
  presses.delete(touch);
}

/** The callback gets the place in the node's space; the event only when there is no double click to wait for. */
export function onClick(
  node: Node,
  callback: (point: Point, event?: InputEvent) => void,
  options: ClickOptions = {},
): TouchListener {
  let held: Touch | undefined;
  let clickable = false;
  let longClick: TimerId | undefined;
  let singleClick: TimerId | undefined;

  const swallow = options.swallowTouches ?? true;

  const endPress = () => {
    if (held) presses.delete(held);
    held = undefined;
    node.onTouchEnded?.();
    node.isTouchBegan = false;
    applyInteractiveScale(node, options);
    host.clearTimeout(longClick);
  };

  const click = (touch: Touch, point: Point, event: InputEvent) => {
    if (!options.hearsAll) {
      const answering = answeredBy.get(touch) ?? node;
      if (answering !== node) return undefined;
      answeredBy.set(touch, node);
    }
    if (!options.onDoubleClick) return callback(point, event);
    const now = host.now();
    if (node.lastClickTime !== undefined && now - node.lastClickTime < DOUBLE_CLICK_WAIT) {
      host.clearTimeout(singleClick);
      options.onDoubleClick(touch);
      return;
    }
    node.lastClickTime = now;
    singleClick = host.setTimeout(() => callback(point), DOUBLE_CLICK_WAIT);
  };

  return listenToMeant(node, (touch) => clickApplicable(node, touch, options), {
    swallow,
    ...(options.hearsAll && { getMiss: undefined }),

    onBegan(touch) {
      held = touch;
      if (swallow) {
        presses.set(touch, { node, cancel: endPress });
        lastPress = { node, time: touch.startTime, additions };
      }
      clickable = true;
      node.onTouchBegan?.();
      node.isTouchBegan = true;
      applyInteractiveScale(node, options);
      host.clearTimeout(longClick);
      if (options.onLongClick)
        longClick = host.setTimeout(() => {
          clickable = false;
          options.onLongClick?.();
        }, LONG_CLICK_TIMEOUT);
      return true;
    },

    onMoved(touch) {
      if (touch !== held || !clickable || !options.ignoreOnTouchMoved) return;
      const { location, startLocation } = touch;
      const moved = Math.abs(location.x - startLocation.x) + Math.abs(location.y - startLocation.y);
      if (moved <= (options.ignoreOnTouchMovedThreshold ?? engineHooks.clickMaxDist())) return;
      clickable = false;
      host.clearTimeout(longClick);
    },

    onEnded(touch, event) {
      if (touch !== held) return;
      endPress();
      // A flow that has begun meanwhile has closed the node to the player.
      if (!engineHooks.mayTakeInput(node)) return;
      const point = node.convertToNodeSpace(touch.location);
      if (clickable && targetContainPoint(node, point, options.isometricCell)) click(touch, point, event);
    },

    onCancelled(touch) {
      if (touch === held) endPress();
    },
  });
}

// ---- drags

export interface DragInfo {
  /** The way from where the touch began, in units of the node's parent. */
  dx: number;
  dy: number;
  touch: Touch;
}

export interface DragOptions extends HitOptions {
  /** Off unless switched on. */
  swallowTouches?: boolean;
  /** With 0 a tap counts as a drag. */
  dragMinDist?: number;
  /** The touch must rest for a while before it can drag. */
  holdForDrag?: boolean;
  /** The node keeps under the finger. */
  followPointer?: boolean;
  onTouchBegan?(touch: Touch): void;
  /** Answers whether the drag may start; else it is asked again with the next move. */
  onDragStart?(): boolean;
  onDragMoveNotThrottled?(info: DragInfo): void;
  onDragMove?(info: DragInfo): void;
  onDragEnd?(info: DragInfo): void;
  onDragCancelled?(touch: Touch): void;
}

/** Only the touch that began first counts; other fingers on the node meanwhile do nothing. */
export function onDrag(node: Node, options: DragOptions): TouchListener {
  let held: Touch | undefined;
  let parentScale: Point = { x: 1, y: 1 };
  let beganAt = 0;
  let dragging = false;
  let refused = false;

  const minDist = () => options.dragMinDist ?? engineHooks.dragMinDist();
  const infoOf = (touch: Touch): DragInfo => ({
    dx: (touch.location.x - touch.startLocation.x) / parentScale.x,
    dy: (touch.location.y - touch.startLocation.y) / parentScale.y,
    touch,
  });
  const throttledMove = throttle(DRAG_THROTTLE, (info: DragInfo) => options.onDragMove?.(info));

  const listener = listenToMeant(node, (touch) => clickApplicable(node, touch, options), {
    swallow: options.swallowTouches ?? false,

    onBegan(touch) {
      if (held && listener.touches.includes(held)) return true;
      held = touch;
      refused = false;
      dragging = false;
      parentScale = Node.GetHierarchyScale(node.parent);
      beganAt = host.now();
      options.onTouchBegan?.(touch);
      return true;
    },

    onMoved(touch) {
      if (touch !== held) return;
      const { location, startLocation } = touch;
      if (Math.hypot(location.x - startLocation.x, location.y - startLocation.y) < minDist()) return;
      if (options.holdForDrag && host.now() - beganAt < DRAG_HOLD_TIME) refused = true;
      if (refused) return;
      if (!dragging && options.onDragStart && !options.onDragStart()) return;
      dragging = true;
      if (options.followPointer && node.parent)
        node.setPositionRound(node.parent.convertToNodeSpace(location));
      const info = infoOf(touch);
      options.onDragMoveNotThrottled?.(info);
      throttledMove(info);
    },

    onEnded(touch) {
      if (touch !== held) return;
      held = undefined;
      if (refused || !(dragging || minDist() === 0)) return options.onDragCancelled?.(touch);
      dragging = false;
      const info = infoOf(touch);
      options.onDragMove?.(info);
      options.onDragEnd?.(info);
    },

    onCancelled(touch) {
      if (touch !== held) return;
      held = undefined;
      if (!dragging) return options.onDragCancelled?.(touch);
      dragging = false;
      options.onDragEnd?.(infoOf(touch));
    },
  });
  return listener;
}

// ---- plain touches

export function onTouchBegan(
  node: Node,
  callback: (point: Point) => void,
  options: { swallowTouches?: boolean; isometricCell?: IsometricCell } = {},
): TouchListener {
  const applies = ({ location }: Touch) =>
    node.isDisplayed() &&
    engineHooks.mayTakeInput(node) &&
    targetContainPoint(node, node.convertToNodeSpace(location), options.isometricCell);
  return listenToMeant(node, applies, {
    swallow: options.swallowTouches ?? true,
    onBegan({ location }) {
      callback(node.convertToNodeSpace(location));
      return true;
    },
  });
}

// ---- the mouse over a node

/** What a node with a hint offers, such as a button. */
interface Hinted {
  settings?: { hint?: unknown };
  showHint?(): void;
  hideHint?(): void;
}

export function applyHover(node: Node, options: ScaleOptions & { filter?(): boolean } = {}): Listener {
  const hinted: Node & Hinted = node;
  node.onMouseOver ??= () => {
    applyInteractiveScale(node, options);
    if (hinted.settings?.hint) hinted.showHint?.();
  };
  node.onMouseOut ??= () => {
    applyInteractiveScale(node, options);
    if (hinted.settings?.hint) hinted.hideHint?.();
  };

  const isOver = (location: Point) =>
    rectContains(contentRect(node, node.hoverPosition), node.convertToNodeSpace(location)) &&
    isInCropContainer(node, location) &&
    (!options.filter || options.filter()) &&
    engineHooks.mayTakeInput(node);

  node.hoverListener = listenMouse(node, {
    onMove({ location }) {
      if (hover.disabled) return;
      const over = isOver(location);
      if (over === (node.mouseOver ?? false)) return;
      node.mouseOver = over;
      if (over) node.onMouseOver?.();
      else node.onMouseOut?.();
    },
  });
  return node.hoverListener;
}

export function removeHover(node: Node): void {
  node.hoverListener?.remove();
  node.hoverListener = undefined;
  node.mouseOver = undefined;
  applyInteractiveScale(node);
}
