import type { Node } from '../Node.ts';
import type { Action } from './Action.ts';

class ActionManager {
  add(_target: Node, _action: Action, _paused: boolean): void {}
  remove(_action: Action): void {}
  removeByTag(_target: Node, _tag: number): void {}
  removeAll(_target: Node): void {}
  get(_target: Node, _tag: number): Action | undefined {
    return undefined;
  }
  pause(_target: Node): void {}
  resume(_target: Node): void {}
  step(_seconds: number): void {}
}

export const actionManager = new ActionManager();
