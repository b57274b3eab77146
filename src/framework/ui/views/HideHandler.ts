import {
  type Action,
  backIn,
  delay,
  elasticOut,
  fadeTo,
  hide,
  moveTo,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import type { Point } from '../../../engine/geometry.ts';
import { host, type TimerId } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import type { PositionSpec } from '../../../engine/position.ts';
import { HORIZONTAL, OPACITY_ANIMATION, SCALE_ANIMATION, VERTICAL } from '../kit/constants.ts';

const SLIDE_IN = 0.6;
const APPEAR = 0.3;
const DISAPPEAR = 0.15;
/** Milliseconds of `showForDuration`. */
const CALLBACK_DELAY = 500;
const SHOW_DURATION = 2000;

export interface HideOptions {
  /** Seconds of a slide. */
  duration?: number;
  /** Hides a hidden node once more. */
  force?: boolean;
}

/** `silent` jumps to the end state; the delay, in seconds, comes before the animation. */
export type ChangeShown = (silent?: boolean, wait?: number, options?: HideOptions) => void;

/** What a hideable node offers. Nothing of it acts once the node's listeners are stopped. */
export interface Hideable {
  hideHandler: HideHandler;
  show: ChangeShown;
  hide: ChangeShown;
  showAnimation: ChangeShown;
  hideAnimation: ChangeShown;
  isShown(): boolean | undefined;
  toggle(isShown: boolean, silent?: boolean): void;
  /** Shows the node for two seconds and calls back as soon as it stands. */
  showForDuration(callback?: () => void): void;
  pauseHideHandler(): void;
  resumeHideHandler(): void;
}

/** What a node may bring along to say how it hides. */
export interface HideSettings {
  /** The place when shown; the current one when not given. */
  originalPosition?: Point;
  /** Where it slides to; beyond the nearer edge of the window when not given. */
  hidePosition?: PositionSpec;
  baseOpacity?: number;
  onShow?: ChangeShown;
  onHide?: ChangeShown;
}

type Target = Node & Hideable & HideSettings;

/** Lets a node leave the screen while a flow hides the controls, and come back afterwards. */
export class HideHandler {
  initialized = false;
  /** The wanted state. */
  isShow = true;
  /** Changes are remembered, not shown. */
  paused = false;
  originalPosition!: Point;
  hidePosition!: Point;
  callbackTimeout: TimerId | undefined;
  hideTimeout: TimerId | undefined;
  /** A change came while the handler was paused. */
  private missedChange = false;
  private readonly endShow: () => void;

  constructor(
    readonly target: Target,
    readonly direction: number = HORIZONTAL,
  ) {
    this.endShow = target.createListener(() => {
      this.hide();
      this.clearTimeouts();
    });
  }

  /** Once the node has a parent, both places are known. */
  initialize(): void {
    if (this.initialized) return;
    this.initialized = true;
    const { target } = this;
    this.originalPosition = target.originalPosition ?? target.getPosition();
    this.hidePosition =
      (target.hidePosition && target.calculatePositionRound(target.hidePosition)) ??
      this.calcPlaceBeyondEdge();
    if (this.paused) this.missedChange = !this.isShow;
    else if (this.isShow) target.showAnimation(true);
    else target.hideAnimation(true);
  }

  /** Twice as far as the nearer edge. */
  private calcPlaceBeyondEdge(): Point {
    const { x, y } = this.originalPosition;
    const place = this.target.parent!.convertToWorldSpace(this.originalPosition);
    const toEdge = (at: number, length: number) => (at > length / 2 ? length - at : -at);
    return this.direction === VERTICAL
      ? { x, y: y + 2 * toEdge(place.y, director.size.height) }
      : { x: x + 2 * toEdge(place.x, director.size.width), y };
  }

  // ---- showing and hiding

  show(silent = false, wait = 0, options?: HideOptions): void {
    if (this.isShow && !silent && !this.missedChange) return;
    if (!this.change(true)) return;
    this.clearTimeouts();
    this.target.onShow?.(silent, wait, options);
    this.target.showAnimation(silent, wait, options);
  }

  hide(silent = false, wait = 0, options?: HideOptions): void {
    if (!this.isShow && !silent && !options?.force && !this.missedChange) return;
    if (!this.change(false)) return;
    this.target.onHide?.(silent, wait, options);
    this.target.hideAnimation(silent, wait, options);
  }

  /** Answers whether the change is to be seen now. */
  private change(isShow: boolean): boolean {
    this.isShow = isShow;
    this.missedChange = this.initialized && this.paused;
    return this.initialized && !this.paused;
  }

  toggle(isShow: boolean, silent?: boolean): void {
    if (isShow) this.show(silent);
    else this.hide(silent);
  }

  showForDuration(callback?: () => void): void {
    this.clearTimeouts();
    this.show();
    if (callback) this.callbackTimeout = host.setTimeout(callback, CALLBACK_DELAY);
    this.hideTimeout = host.setTimeout(this.endShow, SHOW_DURATION);
  }

  /** A node that was going to hide stays for so many milliseconds from now. */
  postponeHiding(milliseconds: number): void {
    if (this.hideTimeout === undefined) return;
    host.clearTimeout(this.hideTimeout);
    this.hideTimeout = host.setTimeout(this.endShow, milliseconds);
  }

  clearTimeouts(): void {
    host.clearTimeout(this.callbackTimeout);
    host.clearTimeout(this.hideTimeout);
    this.callbackTimeout = undefined;
    this.hideTimeout = undefined;
  }

  pauseHideHandler(): void {
    this.paused = true;
  }

  /** What was wanted meanwhile is seen with the next change. */
  resumeHideHandler(): void {
    this.paused = false;
  }

  // ---- how it looks

  showAnimation(silent = false, wait = 0, { duration = SLIDE_IN }: HideOptions = {}): void {
    if (this.direction === SCALE_ANIMATION) this.scaleShowAnimation(silent, wait);
    else if (this.direction === OPACITY_ANIMATION) this.opacityShowAnimation(silent, wait);
    else this.slideIn(silent, wait, duration);
  }

  private slideIn(silent: boolean, wait: number, duration: number): void {
    const { target, originalPosition } = this;
    const { x, y } = originalPosition;
    target.stopAllActions();
    target.visible = true;
    if (silent) target.setPosition(originalPosition);
    else target.runAction(sequence(delay(wait), moveTo(duration, x, y).easing(elasticOut(0.6))));
  }

  hideAnimation(silent = false, wait = 0, { duration = DISAPPEAR }: HideOptions = {}): void {
    if (this.direction === SCALE_ANIMATION) this.scaleHideAnimation(silent, wait);
    else if (this.direction === OPACITY_ANIMATION) this.opacityHideAnimation(silent, wait);
    else this.slideOut(silent, wait, duration);
  }

  private slideOut(silent: boolean, wait: number, duration: number): void {
    const { target, hidePosition } = this;
    const { x, y } = hidePosition;
    target.stopAllActions();
    if (silent) {
      target.setPosition(hidePosition);
      target.visible = false;
    } else target.runAction(sequence(delay(wait), moveTo(duration, x, y).easing(backIn), hide()));
  }

  opacityShowAnimation(silent: boolean, wait: number): void {
    this.appear(silent, wait, (seconds) => fadeTo(seconds, this.target.baseOpacity ?? 255));
  }

  opacityHideAnimation(silent: boolean, wait: number): void {
    this.disappear(silent, wait, (seconds) => fadeTo(seconds, 0));
  }

  scaleShowAnimation(silent: boolean, wait: number): void {
    this.appear(silent, wait, (seconds) => scaleTo(seconds, this.target.baseScale || 1));
  }

  scaleHideAnimation(silent: boolean, wait: number): void {
    this.disappear(silent, wait, (seconds) => scaleTo(seconds, 0));
  }

  private appear(silent: boolean, wait: number, change: (seconds: number) => Action): void {
    const { target } = this;
    target.stopAllActions();
    target.visible = true;
    if (silent && wait === 0) jump(target, change(0));
    else target.runAction(sequence(delay(wait), change(silent ? 0 : APPEAR)));
  }

  private disappear(silent: boolean, wait: number, change: (seconds: number) => Action): void {
    const { target } = this;
    target.stopAllActions();
    if (silent && wait === 0) {
      jump(target, change(0));
      target.visible = false;
    } else target.runAction(sequence(delay(wait), change(silent ? 0 : DISAPPEAR), hide()));
  }
}

/** To the end of an action at once. */
function jump(target: Node, action: Action): void {
  action.startWithTarget(target);
  action.stepTo(action.duration);
}

/** Gives the node a handler and puts its operations on the node, which may have some of its own already. */
export function makeHideable<T extends Node>(node: T, direction?: number): T & Hideable {
  const target = node as T & Target;
  const handler = new HideHandler(target, direction);
  const own: Partial<Hideable> = target;
  Object.assign(target, {
    hideHandler: handler,
    show: own.show ?? node.createListener((...args: Parameters<ChangeShown>) => handler.show(...args)),
    hide: own.hide ?? node.createListener((...args: Parameters<ChangeShown>) => handler.hide(...args)),
    showAnimation:
      own.showAnimation ??
      node.createListener((...args: Parameters<ChangeShown>) => handler.showAnimation(...args)),
    hideAnimation:
      own.hideAnimation ??
      node.createListener((...args: Parameters<ChangeShown>) => handler.hideAnimation(...args)),
    isShown: node.createListener(() => handler.isShow),
    toggle: node.createListener((isShow: boolean, silent?: boolean) => handler.toggle(isShow, silent)),
    showForDuration: node.createListener((callback?: () => void) => handler.showForDuration(callback)),
    pauseHideHandler: node.createListener(() => handler.pauseHideHandler()),
    resumeHideHandler: node.createListener(() => handler.resumeHideHandler()),
  } satisfies Hideable);
  if (node.parent) handler.initialize();
  return target;
}
