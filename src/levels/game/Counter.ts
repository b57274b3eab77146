import { host, type TimerId } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';

interface Stage {
  priority: number;
  handler: () => void;
}

/**
 * Counts what a game is busy with. Each time it falls idle, its stages take turns by their priority, until one of them
 * makes it busy again.
 */
export class Counter {
  value = 0;
  /** Run once, the next time the game falls idle, before and after the stages. */
  onceZero: (() => void) | undefined;
  afterRunStages: (() => void) | undefined;
  /** While off nothing runs, and delayed actions that fall due are dropped for good. */
  off = false;
  onStageActivatedListener: () => void = () => {};
  private stages: Stage[] = [];

  registerStage(priority: number, handler: () => void): void {
    if (this.stages.some((stage) => stage.handler === handler)) return;
    if (this.stages.some((stage) => stage.priority === priority))
      throwAsync(`Multiple stages with same priority: ${priority}`);
    this.stages.push({ priority, handler });
    this.stages.sort((a, b) => a.priority - b.priority);
  }

  /** A stage that fails does not hold up those after it. */
  runStages(): void {
    if (this.value !== 0 || this.off) return;
    for (const { handler } of [...this.stages]) {
      attempt(handler);
      if (this.off) return;
      if (this.isActive()) {
        this.onStageActivatedListener();
        return;
      }
    }
  }

  turnOff(): void {
    this.off = true;
  }

  turnOn(): void {
    this.off = false;
  }

  isActive(): boolean {
    return this.value > 0;
  }

  /** Lets the stages run if the game is idle, now or after a delay. */
  trigger(delay?: number): void {
    if (this.off) return;
    if (delay === undefined) this.runStages();
    else host.setTimeout(() => this.trigger(), delay);
  }

  inc(): void {
    this.value++;
  }

  dec(): void {
    this.value--;
    if (this.value !== 0 || this.off) return;
    const { onceZero } = this;
    this.onceZero = undefined;
    if (onceZero) attempt(onceZero);
    this.runStages();
    const { afterRunStages } = this;
    this.afterRunStages = undefined;
    if (afterRunStages) attempt(afterRunStages);
  }

  /** The game is busy until the callback has run. */
  setTimeout(callback: () => void, milliseconds: number): TimerId {
    this.inc();
    return host.setTimeout(() => {
      if (this.off) return;
      attempt(callback);
      this.dec();
    }, milliseconds);
  }
}

function attempt(callback: () => void): void {
  try {
    callback();
  } catch (error) {
    throwAsync(error);
  }
}
