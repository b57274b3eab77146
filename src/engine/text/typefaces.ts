import type { Node } from '../Node.ts';
import { WeakSetOfNodes } from '../render/WeakSetOfNodes.ts';

/** A node whose look depends on a typeface. */
export interface TypefaceUser extends Node {
  onTypefaceLoaded(): void;
}

const loaded = new Set<string>();
const fontLists = new Map<string, string>();
const listeners: (() => void)[] = [];
const waiting = new Map<string, WeakSetOfNodes>();

/** The typeface files that the browser has. Until one is there, another font is measured and drawn in its place. */
export const typefaces = {
  isLoaded: (family: string): boolean => loaded.has(family),

  /** The family, and after it all others: they bring the letters that it lacks, such as those of other scripts. */
  withOthers(family: string): string {
    const known = fontLists.get(family);
    if (known) return known;
    const others = [...loaded].filter((other) => other !== family);
    const list = [...[family, ...others].map((name) => `'${name}'`), 'sans-serif'].join(', ');
    fontLists.set(family, list);
    return list;
  },

  whenChanged(listener: () => void): void {
    listeners.push(listener);
  },

  add(family: string): void {
    loaded.add(family);
    fontLists.clear();
    for (const listener of listeners) listener();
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
