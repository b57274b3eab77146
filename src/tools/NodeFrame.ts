import { frame } from '../boot/resources/links.ts';
import { Color } from '../engine/Color.ts';
import type { Point, Rect } from '../engine/geometry.ts';
import { listenKeys } from '../engine/input/dispatcher.ts';
import type { Listener } from '../engine/input/Listener.ts';
import { Label } from '../engine/Label.ts';
import type { Node } from '../engine/Node.ts';
import { Random } from '../framework/core/Random.ts';
import { createScale9Sprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';
import { LabelTTF } from '../framework/ui/text/LabelTTF.ts';
import { adjustNode } from './adjustNode.ts';
import { classNameOf, describeNode } from './describeNode.ts';

const COLORS = [new Color(255, 0, 0), new Color(255, 0, 255), new Color(255, 255, 0)];
const WHITE = new Color(255, 255, 255);
const BLACK = new Color(0, 0, 0);
const ZORDER = 10;

export interface BorderOptions {
  /** In place of size and class. */
  labelText?: string;
  showZOrder?: boolean;
  showPosition?: boolean;
  /** Does not look for the sources of its pictures. */
  noResLinks?: boolean;
  /** Sliders for colour and opacity. */
  showAttributes?: boolean;
}

/** The border and caption of a node that a developer looks at, and the keys that adjust it. */
export class NodeFrame {
  private readonly border: Node;
  private readonly caption: Label;
  private readonly keys: Listener;
  /** How far the arrows have moved the node. */
  private readonly moved: Point = { x: 0, y: 0 };

  constructor(
    private readonly node: Node,
    private readonly options: BorderOptions,
  ) {
    const color = Random.choose(COLORS, classNameOf(node).length)!;
    this.border = createScale9Sprite(frame('dev_resources', 'border'), Scale9Rect.TwoPixelY);
    this.border.color = regionOf(node) ? WHITE : color;
    this.caption = new Label('sans-serif', { size: 24, color, stroke: { color: BLACK, size: 2 } });
    for (const part of [this.border, this.caption]) {
      part.setAnchorPoint(0, 0);
      node.addChild(part, ZORDER);
    }
    this.keys = listenKeys(node, { onPressed: (key) => this.onKey(key) });
    this.update();
  }

  /** Only the selected node follows the keys. */
  set isSelected(value: boolean) {
    this.keys.enabled = value;
  }

  private onKey(key: string): void {
    if (!adjustNode(this.node, key, this.moved)) return;
    console.log(describeNode(this.node, this.moved).join('\t'));
    this.update();
  }

  private update(): void {
    const { node, border, caption } = this;
    const { x, y, width, height } = regionOf(node) ?? { x: 0, y: 0, ...node.getContentSize() };
    border.setPosition(x, y);
    border.setContentSize(width, height);
    caption.setString(this.getText());
    // Always upright, above the upper left corner as it is seen, and of one size.
    caption.setPosition(node.scaleX < 0 ? node.width : 0, node.scaleY < 0 ? 0 : node.height);
    caption.setScale(1 / (node.scaleX || 1), 1 / (node.scaleY || 1));
  }

  private getText(): string {
    const { node, moved } = this;
    const { labelText, showZOrder, showPosition } = this.options;
    if (labelText) return labelText;
    if (showZOrder) return String(node.zOrder);
    if (showPosition) return describeNode(node, moved).join('\n');
    return `${node.width} x ${node.height} ${classNameOf(node)}`;
  }

  remove(): void {
    this.border.removeFromParent();
    this.caption.removeFromParent();
    this.keys.remove();
  }
}

/** The box that a text was fitted to, around the text. */
function regionOf(node: Node): Rect | undefined {
  if (!(node instanceof LabelTTF) || !node.debugRegionForFitTo) return undefined;
  const width = node.debugRegionForFitTo.width || node.width;
  const height = node.debugRegionForFitTo.height || node.height;
  const above = node.format.verticalAlignment === 'center' ? 0.5 : 1;
  return { x: (node.width - width) / 2, y: (node.height - height) * above, width, height };
}
