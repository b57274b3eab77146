import type { Node } from '../Node.ts';

class InputDispatcher {
  pauseNode(_node: Node): void {}
  resumeNode(_node: Node): void {}
  removeNode(_node: Node): void {}
  /** The tree or a z-order changed, so that listeners may have another order. */
  orderChanged(): void {}
}

export const inputDispatcher = new InputDispatcher();
