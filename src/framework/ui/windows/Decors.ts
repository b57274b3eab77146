import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { call, delay, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { Node } from '../../../engine/Node.ts';
import type { Coordinate, Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HORIZONTAL } from '../kit/constants.ts';
import { createScale9Sprite } from '../kit/sprites.ts';
import { Spine } from '../views/Spine.ts';
import type { Window } from './Window.ts';

type Scale = number | Point;

/** An ornament of windows. Where it is attached follows from the first "loves" that fits, else it is the content. */
export interface DecoratorRecord {
  type: number;
  /** A frame of the "main" bundle, or a link. */
  image?: string;
  /** A skeleton of the "main" bundle, or a link. */
  json?: string;
  animation?: string;
  looped?: boolean;
  /** Seconds until the animation starts. */
  delay?: number;
  /** Follows the animation and is repeated. */
  idle?: string;
  /** A negative x mirrors; a list goes by wide mode. */
  scale?: Scale | readonly Scale[];
  rotation?: number;
  zOrder?: number;
  width?: number | 'parent';
  height?: number | 'parent';
  direction?: number;
  step?: number;
  x?: Coordinate;
  y?: Coordinate;
  /** By wide mode, in place of `x` and `y`. */
  position?: readonly Place[];
  /** True, or the one kind of title that it goes with. */
  lovesTitle?: boolean | 'default' | 'alternative';
  lovesBackground?: boolean;
  lovesBackgroundAndForeground?: boolean;
  lovesWindow?: boolean;
  lovesButton?: boolean;
  /** Leaves tall windows alone. */
  fearHigh?: boolean;
}

const TALL = 0.8;

function byMode<T>(value: T | readonly T[]): T {
  return Array.isArray(value) ? value[engineHooks.wideMode()] : (value as T);
}

/** The picture of this name in the main bundle, else what the name itself says. */
function picture(name = ''): string {
  return bundles.main?.frames?.[name] ? frame('main', name) : name;
}

function skeleton(name = ''): string {
  return bundles.main?.jsons?.[name] ? json('main', name) : name;
}

/** Dresses a window with the ornaments that are switched on for it. */
export class Decors {
  static readonly TYPE_IMAGE = 0;
  static readonly TYPE_ANIMATION = 1;
  static readonly TYPE_SCALE9 = 2;
  static readonly TYPE_REPEATABLE = 3;

  private readonly nodes = new Map<string, Node>();

  constructor(
    readonly owner: Window,
    readonly switches: Record<string, boolean> = {},
  ) {}

  start(): this {
    this.init(this.listWanted().filter((id) => this.fits(styles.Decorators[id]!)));
    return this;
  }

  private listWanted(): string[] {
    return Object.keys(this.switches).filter((id) => this.switches[id] === true && styles.Decorators[id]);
  }

  private fits(record: DecoratorRecord): boolean {
    const { bg, foreground, window, windowTitle, windowScale } = this.owner;
    const { lovesTitle } = record;
    if (record.lovesBackground && !bg) return false;
    if (record.lovesBackgroundAndForeground && !bg && !foreground) return false;
    if (record.fearHigh && window && (window.height * windowScale) / styles.SCENE_HEIGHT > TALL) return false;
    if (!lovesTitle) return true;
    if (!windowTitle) return false;
    return lovesTitle === true || windowTitle.type === styles.WindowTitle.Types[lovesTitle];
  }

  init(ids: readonly string[]): void {
    for (const id of ids) this.add(id);
  }

  /** For a title that was made after the window's other parts. */
  initTitleDecorators(): void {
    this.init(this.listWanted().filter((id) => styles.Decorators[id]!.lovesTitle));
  }

  add(id: string): Node | undefined {
    const record = styles.Decorators[id];
    const parent = record && this.getParent(record);
    const node = record && parent && this.createNode(record, parent);
    if (!node) return undefined;
    parent.addChild(node);
    node.setPositionRound(this.getPos(record));
    this.nodes.set(id, node);
    return node;
  }

  getDecorById(id: string): Node | undefined {
    return this.nodes.get(id);
  }

  setVisible(id: string, visible: boolean): boolean {
    const node = this.nodes.get(id);
    if (!node) return false;
    if (!visible) node.stopAllActions();
    node.visible = visible;
    return true;
  }

  /** After a change of the screen or of a part that ornaments are attached to. */
  updateAll(): void {
    for (const [id, node] of this.nodes) {
      const record = styles.Decorators[id]!;
      if (node.parent) stretch(node, record, node.parent);
      node.setPositionRound(this.getPos(record));
    }
  }

  private getParent(record: DecoratorRecord): Node | undefined {
    const { owner } = this;
    if (record.lovesTitle) return owner.windowTitle;
    if (record.lovesBackground) return owner.bg;
    if (record.lovesBackgroundAndForeground && (owner.foreground || owner.bg))
      return owner.foreground ?? owner.bg;
    if (record.lovesWindow) return owner;
    if (record.lovesButton && owner.button) return owner.button;
    return owner.window;
  }

  private getPos({ position, x = 0, y = 0 }: DecoratorRecord): Place {
    return position ? byMode(position) : { x, y };
  }

  private createNode(record: DecoratorRecord, parent: Node): Node | undefined {
    switch (record.type) {
      case Decors.TYPE_IMAGE:
        return this.addImage(record);
      case Decors.TYPE_ANIMATION:
        return this.addAnimation(record);
      case Decors.TYPE_SCALE9:
        return this.addScale9(record, parent);
      case Decors.TYPE_REPEATABLE:
        return this.addPattern(record, parent);
      default:
        return undefined;
    }
  }

  private addImage(record: DecoratorRecord): Node {
    return adjust(new Sprite(picture(record.image)), record);
  }

  private addScale9(record: DecoratorRecord, parent: Node): Node {
    const node = createScale9Sprite(picture(record.image));
    stretch(node, record, parent);
    return adjust(node, record);
  }

  private addAnimation(record: DecoratorRecord): Node {
    const node = new Spine(skeleton(record.json));
    const { animation = 'animation', idle, looped = true, delay: wait } = record;
    const start = () => node.setAnimation(0, animation, looped);
    if (wait) node.runAction(sequence(delay(wait), call(start)));
    else if (idle) node.setAnimationAndIdleAfter(animation, idle);
    else start();
    return adjust(node, record);
  }

  private addPattern(record: DecoratorRecord, parent: Node): Node {
    const node = new Node();
    stretch(node, record, parent);
    node.setAnchorPoint(0.5, 0.5);
    node.zOrder = record.zOrder ?? 0;
    return node;
  }
}

/** What goes by the parent's size follows it. */
function stretch(node: Node, record: DecoratorRecord, parent: Node): void {
  if (record.type === Decors.TYPE_REPEATABLE) repeatAlong(node, record, parent);
  if (record.type !== Decors.TYPE_SCALE9) return;
  const { width = node.width, height = node.height } = record;
  node.setContentSize(
    width === 'parent' ? parent.width : width,
    height === 'parent' ? parent.height : height,
  );
}

/** Copies along the parent's length; a column goes downwards. */
function repeatAlong(node: Node, { image, direction, step = 1 }: DecoratorRecord, parent: Node): void {
  const isRow = direction === HORIZONTAL;
  const count = Math.ceil((isRow ? parent.width : parent.height) / step) - 1;
  for (const copy of node.children.slice(Math.max(0, count))) copy.removeFromParent();
  for (let index = node.children.length; index < count; index++) {
    const copy = node.addChild(new Sprite(picture(image)));
    copy.setPosition(isRow ? index * step : 0, isRow ? 0 : -index * step);
  }
}

function adjust<T extends Node>(node: T, { scale = 1, rotation, zOrder = 0 }: DecoratorRecord): T {
  const chosen = byMode(scale);
  const { x, y } = typeof chosen === 'number' ? { x: chosen, y: chosen } : chosen;
  node.setScale(x, y);
  node.baseScale = Math.abs(x);
  node.baseScaleX = x;
  node.baseScaleY = y;
  node.zOrder = zOrder;
  if (rotation !== undefined) node.rotation = rotation;
  return node;
}
