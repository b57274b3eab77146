import { type Rect, rectGetCenter } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import type { ScrollView } from './ScrollView.ts';

/** Gathers the nodes that can be seen now. */
export type ChildrenVisibility = (view: ScrollView, nodes: readonly Node[], seen: Set<Node>) => void;

/** A node may be growing to its size just now: it counts at its full one. */
const fullSize = (size: number, scale: number) => size * Math.max(1, Math.abs(scale));

/** Tests every node. */
export const fullCheckVisibility: ChildrenVisibility = (view, nodes, seen) => {
  const content = view.innerContent!;
  const { childrenVisibilityPadding: padding = 0 } = view.options;
  const halfWidth = view.width / 2 / view.zoom + padding;
  const halfHeight = view.height / 2 / view.zoom + padding;
  const centerX = content.width / 2 - content.x;
  const centerY = content.height / 2 - content.y;
  // Numbers only: a list may hold hundreds of tiles, and this runs with every move.
  for (const node of nodes) {
    let width: number;
    let height: number;
    let x: number;
    let y: number;
    if (!node.parent || node.parent === content) {
      width = fullSize(node.width, node.scaleX);
      height = fullSize(node.height, node.scaleY);
      x = node.x + (0.5 - node.anchorX) * width;
      y = node.y + (0.5 - node.anchorY) * height;
    } else {
      const box = boxInContent(node, content);
      ({ width, height } = box);
      x = box.x + width / 2;
      y = box.y + height / 2;
    }
    if (Math.abs(x - centerX) <= halfWidth + width / 2 && Math.abs(y - centerY) <= halfHeight + height / 2)
      seen.add(node);
  }
};

/** Looks at the first and the last node only: for lists whose nodes stand evenly along one axis. */
export const linearVisibility: ChildrenVisibility = (view, nodes, seen) => {
  if (nodes.length <= 1) {
    for (const node of nodes) seen.add(node);
    return;
  }
  const content = view.innerContent!;
  const first = boxInContent(nodes[0]!, content);
  const last = boxInContent(nodes[nodes.length - 1]!, content);
  const begin = rectGetCenter(first);
  const end = rectGetCenter(last);
  // The nodes of a row may differ in height, and so a little in their places across it.
  const isVertical = Math.abs(end.y - begin.y) > Math.abs(end.x - begin.x);
  const step = (isVertical ? end.y - begin.y : end.x - begin.x) / (nodes.length - 1);
  if (step === 0) {
    for (const node of nodes) seen.add(node);
    return;
  }
  const start = isVertical ? first.y : first.x;
  const size = isVertical ? first.height : first.width;
  const lower = isVertical
    ? content.height / 2 - content.y - view.height / 2
    : content.width / 2 - content.x - view.width / 2;
  const upper = lower + (isVertical ? view.height : view.width);
  const ends = [(lower - size - start) / step, (upper - start) / step];
  const from = Math.max(0, Math.ceil(Math.min(...ends)));
  const to = Math.min(nodes.length - 1, Math.floor(Math.max(...ends)));
  for (let i = from; i <= to; i++) seen.add(nodes[i]!);
};

function boxInContent(node: Node, content: Node): Rect {
  const box = node.getBoundingBox();
  const { parent } = node;
  if (!parent || parent === content) return box;
  const corner = content.convertToNodeSpace(parent.convertToWorldSpace(box));
  const own = Node.GetHierarchyScale(parent);
  const outer = Node.GetHierarchyScale(content);
  return {
    ...corner,
    width: (box.width * own.x) / (outer.x || 1),
    height: (box.height * own.y) / (outer.y || 1),
  };
}
