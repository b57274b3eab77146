import { styles } from '../../../boot/base/styles.ts';
import { backOut, delay, moveBy, removeSelf, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { host } from '../../../engine/host.ts';
import { Node } from '../../../engine/Node.ts';
import { arrangeWithMargins, wrap } from '../kit/arrange.ts';
import { HORIZONTAL } from '../kit/constants.ts';
import type { Items } from '../Layout.ts';

const LEAVING = 0.3;

/** The row of buttons below a window's content. Two or more share the width of their parent. */
export class Buttons extends Node {
  private margin = 0;

  /** What exists and can be pressed. */
  static filter(items: Items): Node[] {
    return items.filter((item): item is Node => !!item && !!item.onMouseOver);
  }

  static choose(items: Items): Node | undefined {
    const list = Buttons.filter(items);
    return list[Math.floor(host.random() * list.length)];
  }

  /** Takes a button out of its row, unless it is the only one there, or out of any other parent. */
  static remove(button: Node): void {
    const { parent } = button;
    if (!(parent instanceof Buttons)) button.removeFromParent();
    else if (parent.children.length > 1) parent.remove(button);
  }

  constructor(private readonly items: Items = []) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    for (const item of Buttons.filter(this.items)) this.addChild(item);
    this.arrange();
  }

  override onEnterTransitionDidFinish(): void {
    this.spread();
  }

  /** Over the width of the parent. */
  spread(): void {
    const line = this.findLine();
    this.arrange();
    // They only spread: their line stays where the content ends.
    this.y += line - this.findLine();
  }

  /** Where the middles of the buttons lie in the parent. */
  private findLine(): number {
    return this.y + (this.children[0]?.y ?? 0) - this.height * this.anchorY;
  }

  add(button: Node): void {
    if (Buttons.filter([button]).length === 0) return;
    this.addChild(button);
    this.arrange();
  }

  arrange(): void {
    this.lineUp(this.parent?.width);
  }

  /** Side by side, in the least width that they need. */
  gather(): void {
    this.lineUp();
  }

  private lineUp(width?: number): void {
    const { margin, padding } = styles.Buttons;
    const { children } = this;
    this.margin = margin.x;
    let y = padding.y;
    if (children.length > 1 && width !== undefined) {
      const taken = children.reduce((sum, { width }) => sum + width, 0);
      const free = width - 2 * padding.x - taken;
      this.margin = Math.max(margin.x, Math.round(free / (children.length - 1)));
      y += Math.max(...children.map(({ height }) => height)) / 2;
    }
    arrangeWithMargins(children, { direction: HORIZONTAL, margin: this.margin, y });
    wrap(this);
  }

  /** The others close up. */
  remove(button: Node): void {
    if (button.parent !== this) return;
    const way = button.width + this.margin;
    button.stopAllActions();
    button.runAction(sequence(scaleTo(LEAVING, 0), removeSelf()));
    const moveLater = (node: Node, x: number) =>
      node.runAction(sequence(delay(LEAVING), moveBy(LEAVING, x, 0)));
    for (const other of this.children) if (other.x > button.x) moveLater(other, -way);
    moveLater(this, way / 2);
  }

  removeAll(): void {
    this.removeAllChildren();
  }

  onShow(): void {
    for (const button of this.children) {
      const scale = button.getScale();
      button.setScale(0);
      button.runAction(scaleTo(0.7, scale).easing(backOut));
    }
  }
}
