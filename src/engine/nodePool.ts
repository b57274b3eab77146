import { director } from './Director.ts';
import type { Node } from './Node.ts';

/** Nodes that were taken off the stage and may be shown again. Each change of scene empties it. */
class NodePool {
  private readonly nodes: Node[] = [];

  put(node: Node): void {
    if (!this.nodes.includes(node)) this.nodes.push(node);
  }

  /** A node of exactly this class. */
  take<T extends Node>(kind: new (...args: never[]) => T): T | undefined {
    const index = this.nodes.findIndex((node) => node.constructor === kind);
    return index < 0 ? undefined : (this.nodes.splice(index, 1)[0] as T);
  }

  clear(): void {
    this.nodes.length = 0;
  }
}

export const nodePool = new NodePool();

director.on('sceneChanged', () => nodePool.clear());
