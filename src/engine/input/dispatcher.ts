import type { Point } from '../geometry.ts';
import { engineHooks } from '../hooks.ts';
import { host } from '../host.ts';
import type { Node } from '../Node.ts';
import { stage } from '../stage.ts';
import { drawingOrder } from './drawingOrder.ts';
import { InputEvent, MouseMoveEvent, WheelEvent } from './InputEvent.ts';
import { type KeyHandlers, KeyListener } from './KeyListener.ts';
import type { Listener, Priority } from './Listener.ts';
import { type MouseHandlers, MouseListener } from './MouseListener.ts';
import { Touch } from './Touch.ts';
import { type TouchHandlers, TouchListener } from './TouchListener.ts';

/** Milliseconds between the beginnings of two taps that were meant as one. */
const DOUBLE_TAP_TIME = 500;

/**
 * Brings input to the listeners: fixed priorities below 0 first, then the nodes' listeners, the node drawn last
 * first, then the other fixed ones. An event goes only to the listeners there were when it came.
 */
export class InputDispatcher {
  /** Replaced, never changed: a dispatch under way keeps to the list it began with. */
  private listeners: readonly Listener[] = [];
  private isSorted = true;
  private ofNode = new Map<Node, readonly Listener[]>();
  private touches = new Map<number, Touch>();
  private lastTouch?: Touch;
  private mouse: Point = { x: 0, y: 0 };
  /** When the last finger left the screen, in milliseconds since the epoch. */
  lastTouchEnd = Number.NEGATIVE_INFINITY;

  // ---- listeners

  listenTouch(priority: Priority, handlers: TouchHandlers): TouchListener {
    return this.register(new TouchListener(handlers, priority, this.forget));
  }

  listenMouse(priority: Priority, handlers: MouseHandlers): Listener {
    return this.register(new MouseListener(handlers, priority, this.forget));
  }

  listenKeys(priority: Priority, handlers: KeyHandlers): Listener {
    return this.register(new KeyListener(handlers, priority, this.forget));
  }

  /** Removes the listeners of a node, or of its whole branch. */
  removeListeners(node: Node, wholeBranch = false): void {
    if (wholeBranch) node.performRecursive((child) => this.removeNode(child));
    else this.removeNode(node);
  }

  /** Whether the node itself takes touches now. */
  isTouchable(node: Node): boolean {
    return this.listenersOf(node).some((listener) => listener instanceof TouchListener && listener.isActive);
  }

  /** Of those that the node has, in vain: an older one keeps every touch from them. */
  countDeaf(node: Node): number {
    const listeners = this.listenersOf(node).filter(
      (each): each is TouchListener => each instanceof TouchListener && each.isActive,
    );
    const first = listeners.findIndex(({ handlers }) => handlers.swallow);
    return first < 0 ? 0 : listeners.length - 1 - first;
  }

  private register<L extends Listener>(listener: L): L {
    this.listeners = [...this.listeners, listener];
    this.isSorted = false;
    const { node } = listener;
    if (node) this.ofNode.set(node, [...this.listenersOf(node), listener]);
    return listener;
  }

  private forget = (listener: Listener): void => {
    const isOther = (other: Listener) => other !== listener;
    this.listeners = this.listeners.filter(isOther);
    const { node } = listener;
    if (!node) return;
    const left = this.listenersOf(node).filter(isOther);
    if (left.length > 0) this.ofNode.set(node, left);
    else this.ofNode.delete(node);
  };

  private listenersOf(node: Node): readonly Listener[] {
    return this.ofNode.get(node) ?? NONE;
  }

  // ---- called by the nodes

  pauseNode(node: Node): void {
    for (const listener of this.listenersOf(node)) listener.setPaused(true);
  }

  resumeNode(node: Node): void {
    for (const listener of this.listenersOf(node)) listener.setPaused(false);
  }

  removeNode(node: Node): void {
    for (const listener of this.listenersOf(node)) listener.remove();
  }

  /** The tree or a z-order changed; the listeners are sorted when the next input comes. */
  orderChanged(): void {
    this.isSorted = false;
  }

  private inOrder(): readonly Listener[] {
    if (this.isSorted) return this.listeners;
    this.isSorted = true;
    const order = drawingOrder(stage.scene, this.ofNode.keys());
    const group = ({ node, priority }: Listener) => (node ? 0 : priority < 0 ? -1 : 1);
    const height = ({ node }: Listener) => (node && order.get(node)) ?? -1;
    this.listeners = [...this.listeners].sort(
      (a, b) =>
        group(a) - group(b) || a.priority - b.priority || height(b) - height(a) || a.number - b.number,
    );
    return this.listeners;
  }

  // ---- input, in world units

  /** A finger is on the screen, or the mouse is pressed. */
  get isTouched(): boolean {
    return this.touches.size > 0;
  }

  /** All that are down, the oldest first. */
  listTouches(): Touch[] {
    return [...this.touches.values()];
  }

  /** While the game was busy, a touch has waited: whoever knows when it began says so. */
  touchBegan(id: number, x: number, y: number, time?: number): void {
    this.touchCancelled(id);
    const touch = new Touch(id, { x, y }, time);
    const { lastTouch } = this;
    if (lastTouch && Math.abs(touch.startTime - lastTouch.startTime) < DOUBLE_TAP_TIME) {
      const { x: lastX, y: lastY } = lastTouch.startLocation;
      if (Math.hypot(x - lastX, y - lastY) < engineHooks.clickMaxDist())
        touch.firstTapTime = lastTouch.startTime;
    }
    this.lastTouch = touch;
    this.touches.set(id, touch);
    this.offer(touch, this.inOrder());
  }

  /** The listener has changed its mind: those after it are asked as if the touch had just begun. */
  passOn(touch: Touch, listener: TouchListener): void {
    listener.release(touch);
    const listeners = this.inOrder();
    this.offer(touch, listeners.slice(listeners.indexOf(listener) + 1));
  }

  private offer(touch: Touch, listeners: readonly Listener[]): void {
    const event = new InputEvent();
    for (const listener of listeners) {
      if (!(listener instanceof TouchListener) || !listener.isActive) continue;
      if (listener.handlers.onBegan(touch, event)) {
        listener.hold(touch);
        if (listener.handlers.swallow) return;
      }
      if (event.isStopped) return;
    }
  }

  /**
   * Whether the touch misses somebody who would be asked later by less. What a node stands on, or bears, is no other, and
   * what lies covered is out of reach.
   */
  hasNearer(touch: Touch, listener: TouchListener, miss: number): boolean {
    const listeners = this.inOrder();
    for (const other of listeners.slice(listeners.indexOf(listener) + 1)) {
      if (!(other instanceof TouchListener) || !other.isActive) continue;
      const { handlers, node } = other;
      const distance = handlers.getMiss?.(touch);
      if (distance !== undefined && distance < miss && !areOfOneBranch(listener.node, node)) return true;
      if (handlers.swallow && (distance === 0 || handlers.covers?.(touch))) return false;
    }
    return false;
  }

  touchMoved(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    touch.moveTo({ x, y });
    const event = new InputEvent();
    for (const listener of this.holdersOf(touch)) {
      if (listener.isActive && listener.touches.includes(touch)) listener.handlers.onMoved?.(touch, event);
      if (event.isStopped) return;
    }
  }

  touchEnded(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    touch.moveTo({ x, y });
    this.endTouch(touch, 'onEnded');
  }

  /** The system took the touch away: it ends where it was last. */
  touchCancelled(id: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    touch.moveTo(touch.location);
    this.endTouch(touch, 'onCancelled');
  }

  cancelAllTouches(): void {
    for (const id of [...this.touches.keys()]) this.touchCancelled(id);
  }

  private holdersOf(touch: Touch): TouchListener[] {
    return this.inOrder().filter(
      (listener): listener is TouchListener =>
        listener instanceof TouchListener && listener.touches.includes(touch),
    );
  }

  private endTouch(touch: Touch, end: 'onEnded' | 'onCancelled'): void {
    this.touches.delete(touch.id);
    this.lastTouchEnd = host.now();
    const holders = this.holdersOf(touch);
    for (const listener of holders) listener.release(touch);
    const event = new InputEvent();
    for (const listener of holders) {
      if (listener.isActive) listener.handlers[end]?.(touch, event);
      else listener.miss(touch);
      if (event.isStopped) return;
    }
  }

  mouseMoved(x: number, y: number): void {
    const event = new MouseMoveEvent({ x, y }, this.mouse);
    this.mouse = event.location;
    this.tell(MouseListener, event, ({ handlers }) => handlers.onMove?.(event));
  }

  wheel(x: number, y: number, scrollY: number): void {
    const event = new WheelEvent({ x, y }, scrollY);
    this.tell(MouseListener, event, ({ handlers }) => handlers.onScroll?.(event));
  }

  otherPressed(x: number, y: number): void {
    const event = new MouseMoveEvent({ x, y }, this.mouse);
    this.tell(MouseListener, event, ({ handlers }) => handlers.onOtherPressed?.(event));
  }

  keyPressed(key: string): void {
    const event = new InputEvent();
    this.tell(KeyListener, event, ({ handlers }) => handlers.onPressed?.(key, event));
  }

  keyReleased(key: string): void {
    const event = new InputEvent();
    this.tell(KeyListener, event, ({ handlers }) => handlers.onReleased?.(key, event));
  }

  private tell<L extends Listener>(
    kind: new (...args: never[]) => L,
    event: InputEvent,
    func: (listener: L) => void,
  ): void {
    for (const listener of this.inOrder()) {
      if (listener instanceof kind && listener.isActive) func(listener);
      if (event.isStopped) return;
    }
  }
}

function areOfOneBranch(a: Node | null, b: Node | null): boolean {
  const bears = (root: Node | null, node: Node | null) => {
    for (let each = node; each; each = each.parent) if (each === root) return true;
    return false;
  };
  return bears(a, b) || bears(b, a);
}

const NONE: readonly Listener[] = [];

export const inputDispatcher = new InputDispatcher();

export const listenTouch = (priority: Priority, handlers: TouchHandlers) =>
  inputDispatcher.listenTouch(priority, handlers);
export const listenMouse = (priority: Priority, handlers: MouseHandlers) =>
  inputDispatcher.listenMouse(priority, handlers);
export const listenKeys = (priority: Priority, handlers: KeyHandlers) =>
  inputDispatcher.listenKeys(priority, handlers);
