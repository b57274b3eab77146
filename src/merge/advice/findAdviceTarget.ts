import type { Node } from '../../engine/Node.ts';
import { UnitView } from '../../map2d/view/UnitView.ts';

/** A control that hints know by a name. */
export interface AdviceTarget extends Node {
  adviceTarget?: string;
  /** Where the finger stands, when not on the control itself. */
  adviceParent?: Node;
  /** What the finger takes along from it. */
  createAdviceIcon?(): Node | undefined;
}

/** The nearest to the root comes first; what hangs above a unit belongs to it. */
export function findAdviceTarget(root: Node, names: readonly string[]): AdviceTarget | undefined {
  const nodes: AdviceTarget[] = [root];
  for (const node of nodes) {
    if (node.adviceTarget !== undefined && names.includes(node.adviceTarget)) return node;
    nodes.push(...node.children);
    if (node instanceof UnitView) nodes.push(...node.listAdditionalViews());
  }
  return undefined;
}
