import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import type { Easing } from '../../../engine/actions/easing.ts';
import {
  call,
  delay,
  easeInOut,
  fadeIn,
  fadeOut,
  moveBy,
  moveTo,
  removeSelf,
  rotateTo,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import { getDistance, type Point, type Rect } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { Path } from '../Path.ts';

export interface FingerOptions {
  scaleX?: number;
  scaleY?: number;
  /** The frame of another hand. */
  image?: string;
  /** Drags leave a line of this colour. */
  pathColor?: { r: number; g: number; b: number };
  /** Comes and goes with this control of the interface. */
  control?: string;
  /** Seconds after which it comes back with its control. */
  showDelay?: number;
}

/** Calls back when the next one may begin. */
export type FingerStep = (next: () => void) => void;

export interface FingerRun {
  looped?: boolean;
  onIterationFinish?(): void;
  onFinish?(): void;
}

export interface StandardLoop {
  fadeInPosition?: Point;
  fadeInStartPosition?: Point;
  /** How often it presses. */
  loops?: number;
  /** Seconds of rest, after the presses unless one of the next two says otherwise. */
  delay?: number;
  delayOnBegin?: boolean;
  delayOnBeginAndFinish?: boolean;
  runOnce?: boolean;
  /** Called after every round. */
  onIterationFinish?(): void;
}

const ZORDER = 100;
const SPEED = 500;
const MOVE = 0.2;
const FADE = 0.3;
const PRESSED_SCALE = 0.7;
const PRESSED_ANGLE = 0;
const UNPRESSED_ANGLE = -7;
/** Where the hand would hang over the lower edge, it points from the side. */
const SIDEWAYS_ANGLE = -80;
const PATH = { alpha: 255, lineWidth: 15, interval: 0.02, fadeOut: 400 };

/** Whoever points at the board always does so from below. */
interface Ground extends Node {
  keepsFingerUpright?: true;
}

/** A finger presses the middle of the node, again and again. */
export function pointAt(node: Node): FingerView {
  const finger = node.addChild(FingerView.create());
  finger.setPosition(node.width / 2, node.height / 2);
  finger.standardLoop({ delayOnBeginAndFinish: true });
  return finger;
}

/**
 * A hand that shows what to do: it presses, drags and lets go as its script says. The script is queued first and then
 * run, once or for ever. Only one finger runs at a time: a new one takes the place of the old.
 */
export class FingerView extends Node {
  static currentFinger: FingerView | undefined;

  /** Points a second. */
  moveSpeed = SPEED;
  private hand!: Sprite;
  private baseRotation = 0;
  private actions: FingerStep[] = [];
  private isPressed = false;
  private path: Path | undefined;
  private payload: Node | undefined;

  constructor(private readonly options: FingerOptions = {}) {
    super();
  }

  override build(): void {
    const { scaleX = 1, scaleY = 1, image, pathColor, control } = this.options;
    const { anchorX, anchorY } = styles.FingerView;
    this.setScale(scaleX, scaleY);
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = ZORDER;
    this.cascadeOpacity = true;
    this.hand = this.addChild(new Sprite(image ?? frame('finger', 'tutorial_hand_png')));
    this.hand.setAnchorPoint(anchorX, anchorY);
    this.hand.opacity = 0;
    this.addCleaner(() => {
      if (FingerView.currentFinger === this) FingerView.currentFinger = undefined;
    });
    if (pathColor) this.addPath(pathColor);
    if (control) this.followControl(control);
  }

  private addPath({ r, g, b }: { r: number; g: number; b: number }): void {
    this.path = this.addChild(Path.create(new Color(r, g, b, PATH.alpha), PATH.lineWidth), -2);
    this.schedule(() => this.path!.draw(this.isPressed ? this.hand.getPosition() : undefined), PATH.interval);
  }

  private followControl(control: string): void {
    const { showDelay = 0 } = this.options;
    const appear = () => {
      this.visible = true;
    };
    const toggle = this.createListener((isShown: boolean) => {
      this.unschedule(appear);
      if (isShown && showDelay > 0) this.scheduleOnce(appear, showDelay);
      else this.visible = isShown;
    });
    mirvane.meta.registerControl(control, toggle);
  }

  /** What the hand covers while it presses there. */
  getHandAt({ x, y }: Point): Rect {
    const { dx, dy } = styles.FingerView;
    const { width, height, anchorX, anchorY } = this.hand;
    return { x: x + dx - width * anchorX, y: y + dy - height * anchorY, width, height };
  }

  // ---- the script

  addAction(step: FingerStep): void {
    this.actions.push(step);
  }

  /** The step that runs comes to its end. */
  clearActions(): void {
    this.actions = [];
  }

  delay(seconds: number): void {
    this.addAction((next) => void this.hand.runAction(sequence(delay(seconds), call(next))));
  }

  fadeIn(position: Point, startPosition?: Point): void {
    const { dx, dy, offsetY } = styles.FingerView;
    const target = { x: position.x + dx, y: position.y + dy };
    const start = startPosition ?? { x: position.x, y: position.y + offsetY };
    this.addAction((next) => {
      const { hand } = this;
      this.isPressed = false;
      hand.opacity = 0;
      hand.setScale(1);
      hand.setPosition(start);
      this.turnWhereCut(target);
      hand.rotation = this.baseRotation + UNPRESSED_ANGLE;
      hand.runAction(sequence(moveTo(FADE, target.x, target.y), call(next)));
      hand.runAction(fadeIn(FADE));
    });
  }

  /** Low in a list, or on the screen, most of the hand would not be seen. */
  private turnWhereCut(target: Point): void {
    let area: Node | null = this.parent;
    for (; area?.parent && area !== area.getCropContainer(); area = area.parent)
      if ((area as Ground).keepsFingerUpright) return;
    if (!area) return;
    const tip = area.convertToNodeSpace(this.convertToWorldSpace(target));
    this.baseRotation = tip.y - this.hand.height * this.hand.anchorY <= 0 ? SIDEWAYS_ANGLE : 0;
  }

  fadeOut(): void {
    this.addAction((next) => {
      this.hand.runAction(moveBy(FADE, 0, -styles.FingerView.offsetY));
      this.hand.runAction(sequence(fadeOut(FADE), call(next)));
    });
  }

  press({ noCircle = false } = {}): void {
    this.addAction((next) => {
      this.isPressed = true;
      this.path?.reset();
      this.path?.push(this.hand.getPosition());
      this.bend(PRESSED_ANGLE, PRESSED_SCALE, next);
    });
    if (!noCircle) this.clickCircle();
  }

  unPress(): void {
    this.addAction((next) => {
      this.isPressed = false;
      this.path?.animateFadeOut(PATH.fadeOut);
      this.bend(UNPRESSED_ANGLE, 1, next);
    });
  }

  private bend(angle: number, scale: number, next: () => void): void {
    this.hand.runAction(rotateTo(MOVE, this.baseRotation + angle));
    this.hand.runAction(sequence(scaleTo(MOVE, scale), call(next)));
  }

  moveTo(point: Point, easing: Easing = easeInOut(1)): void {
    this.addAction((next) => {
      const seconds = getDistance(this.hand.getPosition(), point) / this.moveSpeed;
      const arrive = () => {
        if (this.isPressed) this.path?.push(point);
        next();
      };
      this.hand.runAction(sequence(moveTo(seconds, point.x, point.y).easing(easing), call(arrive)));
    });
  }

  clickCircle(): void {
    this.addAction((next) => {
      if (this.isDisplayed()) this.addCircle();
      next();
    });
  }

  private addCircle(): void {
    const circle = new Sprite(frame('finger', 'tutorial_click_png'));
    circle.setPosition(this.hand.getPosition());
    circle.setScale(0);
    this.addChild(circle, -1);
    mirvane.audio.playSound(url('finger', 'press_effect'));
    circle.runAction(sequence(delay(0.2), fadeOut(0.3), removeSelf()));
    circle.runAction(scaleTo(0.5, 1));
  }

  /** The hand takes the node along. */
  showPayload(node: Node): void {
    node.visible = false;
    node.zOrder = -1;
    this.addAction((next) => {
      node.replaceParentSamePlace(this.hand, { keepScale: true });
      node.visible = true;
      node.runAction(scaleTo(MOVE, node.scaleX * 1.3, node.scaleY * 1.3));
      this.payload = node;
      next();
    });
  }

  hidePayload(): void {
    this.addAction((next) => {
      this.payload?.removeFromParent();
      this.payload = undefined;
      next();
    });
  }

  addPressLoops(count = 1, pause = 0.1): void {
    for (let i = 0; i < Math.max(1, count); i++) {
      this.delay(0.1);
      this.press();
      this.delay(pause);
      this.unPress();
    }
  }

  /** Comes, presses and leaves, again and again. */
  standardLoop(options: StandardLoop = {}): void {
    const { loops = 2, delayOnBegin, delayOnBeginAndFinish, onIterationFinish } = options;
    const rest = () => this.delay(options.delay ?? 1);
    if (delayOnBegin || delayOnBeginAndFinish) rest();
    this.fadeIn(options.fadeInPosition ?? { x: 0, y: 0 }, options.fadeInStartPosition);
    this.addPressLoops(loops, loops === 1 ? 0.3 : 0.1);
    this.fadeOut();
    if (!delayOnBegin || delayOnBeginAndFinish) rest();
    if (options.runOnce)
      this.runOnce(() => {
        this.removeFromParent();
        onIterationFinish?.();
      });
    else this.run({ looped: true, onIterationFinish });
  }

  // ---- playing it

  run({ looped, onIterationFinish, onFinish }: FingerRun = {}): void {
    const other = FingerView.currentFinger;
    FingerView.currentFinger = this;
    if (other !== this) other?.removeFromParent();
    const { actions } = this;
    const play = (index: number): void => {
      if (actions.length === 0 || this.actions !== actions) return;
      const step = actions[index];
      if (step) step(() => play(index + 1));
      else if (looped) {
        onIterationFinish?.();
        play(0);
      } else onFinish?.();
    };
    play(0);
  }

  /** Afterwards it can be given another script. */
  runOnce(onDone: () => void): void {
    this.run({
      onFinish: () => {
        this.clearActions();
        onDone();
      },
    });
  }
}
