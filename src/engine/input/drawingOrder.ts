import type { Node } from '../Node.ts';

/** Numbers the given nodes in the order in which they are drawn, the first drawn with the lowest number. */
export function drawingOrder(root: Node | null, nodes: Iterable<Node>): Map<Node, number> {
  const order = new Map<Node, number>();
  if (!root) return order;

  const wanted = new Set(nodes);
  // Only branches that lead to a wanted node are walked.
  const branches = new Set<Node>();
  for (const node of wanted)
    for (let branch: Node | null = node; branch && !branches.has(branch); branch = branch.parent)
      branches.add(branch);

  const visit = (node: Node) => {
    node.sortChildren();
    let isDrawn = !wanted.has(node);
    const draw = () => {
      isDrawn = true;
      order.set(node, order.size);
    };
    for (const child of node.children) {
      // The node's own picture comes between its children below and above zero.
      if (!isDrawn && child.zOrder >= 0) draw();
      if (branches.has(child)) visit(child);
    }
    if (!isDrawn) draw();
  };
  visit(root);
  return order;
}
