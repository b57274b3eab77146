/*
 * Turns a node into text for the console and for captions: its class, its chain of parents, or its
 * size, scale, place and rotation.
 */
import type { Point } from '../engine/geometry.ts';
import { Label } from '../engine/Label.ts';
import type { Node } from '../engine/Node.ts';
import { UnitView } from '../map2d/view/UnitView.ts';

const round = (value: number) => Math.round(value * 100) / 100;
/**
 * The inner rounding drops floating point noise before the ceiling: 1.1 * 100 is
 * 110.00000000000001, which would otherwise end as 1.11. A scale of 0.333 gives 0.34.
 */
const roundUp = (value: number) => Math.ceil(round(value * 100)) / 100;

export function classNameOf(node: Node): string {
  return node.constructor.name || '[unknown]';
}

/** The node and all that it stands in. */
export function describeParents(node: Node): string {
  const names: string[] = [];
  // Goes from the node outwards, so the outermost parent is named last.
  for (let each: Node | null = node; each; each = each.parent) names.push(classNameOf(each));
  return names.join('->');
}

/** What a developer carries over into a style table. */
export function describeNode(node: Node, moved: Point): string[] {
  const { width, height, scaleX, scaleY, x, y, rotation } = node;
  const box = node.getBoundingBox();
  const detail =
    node instanceof Label
      ? ` ${node.getFontSize()}`
      : node instanceof UnitView
        ? ` ${node.unit.getKey()}`
        : '';
  return [
    classNameOf(node) + detail,
    `${round(box.width)}x${round(box.height)} (${width}x${height})`,
    `scale: ${roundUp(scaleX)} x ${roundUp(scaleY)}`,
    `pos: ${x} x ${y}`,
    `offset: ${moved.x} x ${moved.y}`,
    `rotation ${rotation}`,
  ];
}
