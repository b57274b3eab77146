import type { Node } from '../Node.ts';
import { WeakSetOfNodes } from '../render/WeakSetOfNodes.ts';

/** A node whose look depends on a typeface. */
export interface TypefaceUser extends Node {
  onTypefaceLoaded(): void;
}

const loaded = new Set<string>();
const waiting = new Map<string, WeakSetOfNodes>();

/** The typeface files that the browser has. Until one is there, another font is measured and drawn in its place. */
export const typefaces = {
  isLoaded: (family: string): boolean => loaded.has(family),

  add(family: string): void {
    loaded.add(family);
    const nodes = waiting.get(family)?.list() ?? [];
    waiting.delete(family);
    for (const node of nodes) (node as TypefaceUser).onTypefaceLoaded();
  },

  /** Tells the node once the typeface is there. */
  await(family: string, node: TypefaceUser): void {
    let nodes = waiting.get(family);
    if (!nodes) {
      nodes = new WeakSetOfNodes();
      waiting.set(family, nodes);
    }
    nodes.add(node);
  },
};
