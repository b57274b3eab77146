import { keepError } from './frameErrors.ts';
import type { Size } from './geometry.ts';
import type { Node } from './Node.ts';
import type { Painter } from './render/Painter.ts';
import type { Scene } from './Scene.ts';

/** What is on now: read by every node, changed by the director and the renderer. */
export const stage = {
  scene: null as Scene | null,
  size: { width: 1334, height: 1334 } as Size,
  /** What draws the tree; without one everything else runs all the same. */
  painter: null as Painter | null,
};

let unsorted: Node[] = [];
const visiting = new Set<Node>();

export function sortBeforeDrawing(node: Node): void {
  unsorted.push(node);
}

export function sortChangedNodes(): void {
  if (unsorted.length === 0) return;
  const nodes = unsorted;
  unsorted = [];
  for (const node of nodes) node.sortChildren();
}

/** Nodes on stage that want their `visit` before each drawing. */
export function visitBeforeDrawing(node: Node, wanted: boolean): void {
  if (wanted) visiting.add(node);
  else visiting.delete(node);
}

export function visitNodes(): void {
  for (const node of visiting)
    try {
      if (node.isDisplayed()) node.visit();
    } catch (error) {
      keepError(error);
    }
}
