/*
 * Maps each node weakly to a plain key object, and that key to a weak reference, so that listing
 * works without keeping nodes alive.
 */
import type { Node } from '../Node.ts';

/** Nodes that can be listed, yet are forgotten with their last owner. */
export class WeakSetOfNodes {
  private readonly references = new Map<WeakKey, WeakRef<Node>>();
  private readonly keys = new WeakMap<Node, WeakKey>();
  private readonly gone = new FinalizationRegistry<WeakKey>((key) => this.references.delete(key));

  add(node: Node): void {
    if (this.keys.has(node)) return;
    const key = {};
    this.keys.set(node, key);
    this.references.set(key, new WeakRef(node));
    // The key is also the token with which delete cancels the clean-up.
    this.gone.register(node, key, key);
  }

  delete(node: Node): void {
    const key = this.keys.get(node);
    if (!key) return;
    this.keys.delete(node);
    this.references.delete(key);
    this.gone.unregister(key);
  }

  list(): Node[] {
    // A node may be collected before its clean-up has run; the empty array drops it.
    return [...this.references.values()].flatMap((reference) => reference.deref() ?? []);
  }
}
