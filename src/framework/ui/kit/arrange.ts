import { type PaddingSpec, type Point, padding, type Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { ALIGN_END, ALIGN_START, HORIZONTAL } from './constants.ts';

export interface ArrangeOptions {
  /** `HORIZONTAL`, or a column for anything else. */
  direction?: number;
  /** The gap between neighbours. */
  margin?: number;
  /** `ALIGN_START`, `ALIGN_CENTER` or `ALIGN_END`. */
  align?: number;
  /** Where a row begins, or the line that a column's middles stand on. */
  x?: number;
  /** Where a column begins, or the line that a row's middles stand on. */
  y?: number;
  /** A column has its first node at the bottom. */
  reversed?: boolean;
  /** Places the nodes instead. */
  iterator?(node: Node, x: number, y: number): void;
}

/** A pressed or pulsing node counts as large as it is at rest. */
function restingScale(node: Node): Point {
  return {
    x: Math.abs(node.baseScaleX || node.baseScale || node.scaleX),
    y: Math.abs(node.baseScaleY || node.baseScale || node.scaleY),
  };
}

/** Places nodes in a row or a column and answers where the last one ends. */
export function arrangeWithMargins(nodes: readonly Node[], options: ArrangeOptions): number {
  const { direction, margin = 0, align, reversed, iterator } = options;
  const isRow = direction === HORIZONTAL;
  let position = (isRow ? options.x : options.y) ?? 0;
  for (const node of isRow || reversed ? nodes : [...nodes].reverse()) {
    const scale = restingScale(node);
    const width = node.width * scale.x;
    const height = node.height * scale.y;
    let { x, y } = node;
    if (isRow) {
      x = position + width * node.anchorX;
      if (options.y !== undefined) y = options.y - (0.5 - node.anchorY) * height;
    } else {
      y = position + height * node.anchorY;
      if (options.x !== undefined) x = options.x - (0.5 - node.anchorX) * width;
    }
    if (iterator) iterator(node, x, y);
    else {
      const side = align === ALIGN_START ? 1 : align === ALIGN_END ? -1 : 0;
      if (isRow) y += (side * node.height * node.scaleY) / 2;
      else x += (side * node.width * node.scaleX) / 2;
      node.setPositionRound(x, y);
    }
    position += (isRow ? width : height) + margin;
  }
  return position - margin;
}

export interface WrapOptions {
  /** Measures turned children by the room they take. */
  considerRotation?: boolean;
  /** The children stay where they are on screen. */
  keepPosition?: boolean;
}

/** Makes a node as large as its children, the origin included, and moves them into it. */
export function wrap<T extends Node>(node: T, { considerRotation, keepPosition }: WrapOptions = {}): T {
  if (node.children.length === 0) return node;
  let [left, bottom, right, top] = [0, 0, 0, 0];
  for (const child of node.children) {
    const box = considerRotation ? child.getBoundingBox() : child;
    const scale = considerRotation ? { x: 1, y: 1 } : restingScale(child);
    const width = box.width * scale.x;
    const height = box.height * scale.y;
    const x = child.x - width * child.anchorX;
    const y = child.y - height * child.anchorY;
    left = Math.min(left, x);
    bottom = Math.min(bottom, y);
    right = Math.max(right, x + width);
    top = Math.max(top, y + height);
  }
  node.setContentSize2(right - left, top - bottom);
  moveChildren(node, -left, -bottom);
  if (keepPosition) node.setAnchorPoint2(-left / (node.width || 1), -bottom / (node.height || 1));
  else node.setAnchorPoint2(0.5, 0.5);
  return node;
}

function moveChildren(node: Node, x: number, y: number): void {
  for (const child of node.children) child.setPosition(child.x + x, child.y + y);
}

/** Keeps room around a node: in place by growing it, else in a new node around it, which is the answer. */
export function wrapWithPadding(node: Node, spec: PaddingSpec | number, inPlace = false): Node {
  const { top, right, bottom, left } = padding(spec);
  if (inPlace) {
    moveChildren(node, left, bottom);
    node.setContentSize(node.width + left + right, node.height + top + bottom);
    return node;
  }
  const width = node.width * node.scaleX;
  const height = node.height * node.scaleY;
  const holder = new Node();
  holder.addChild(node);
  holder.setContentSize2(width + left + right, height + top + bottom);
  holder.setAnchorPoint2(0.5, 0.5);
  node.setPosition(left + width / 2, bottom + height / 2);
  return holder;
}

export interface FitBox extends Partial<Size> {
  /** 1 when not given. */
  maxScale?: number;
}

/** Scales a node so that it fits the box; a missing side does not count. */
export function fitToBox(node: Node, { width = 0, height = 0, maxScale = 1 }: FitBox): void {
  const ratio = (room: number, length: number) => room / length || maxScale;
  const scale = Math.min(ratio(width, node.width), ratio(height, node.height), maxScale);
  node.setScale(node.scaleX < 0 ? -scale : scale, scale);
}

/** Shrinks a node to a size on screen, and pads it where it is smaller. */
export function setDimensions(node: Node, size: Partial<Size>): void {
  const width = size.width ?? node.width * node.scaleX;
  const height = size.height ?? node.height * node.scaleY;
  fitToBox(node, { width, height });
  const scale = Math.abs(node.scaleX);
  const x = Math.max(0, (width - node.width * scale) / 2 / scale);
  const y = Math.max(0, (height - node.height * scale) / 2 / scale);
  if (x > 0 || y > 0) wrapWithPadding(node, { left: x, right: x, top: y, bottom: y }, true);
}

/** How far the children reach from the origin, each anchored in its middle. */
export function calculateContentSize(node: Node): Size {
  const reach = (places: number[]) => Math.round(Math.max(0, ...places));
  return {
    width: reach(node.children.map((child) => child.x + (child.width * child.scaleX) / 2)),
    height: reach(node.children.map((child) => child.y + (child.height * child.scaleY) / 2)),
  };
}
