import type { Node } from './Node.ts';

type Tick = (seconds: number) => void;

class Scheduler {
  schedule(
    _target: object,
    _func: Tick,
    _interval: number,
    _repeat: number,
    _delay: number,
    _paused: boolean,
  ): void {}
  unschedule(_target: object, _func: Tick): void {}
  unscheduleAll(_target: object): void {}
  scheduleUpdate(_target: Node, _paused: boolean): void {}
  unscheduleUpdate(_target: Node): void {}
  pause(_target: object): void {}
  resume(_target: object): void {}
  /** The timers of this frame; they run before the actions. */
  step(_seconds: number): void {}
  /** The `update` of every node that asked for it; they run after the actions. */
  stepUpdates(_seconds: number): void {}
}

export const scheduler = new Scheduler();
