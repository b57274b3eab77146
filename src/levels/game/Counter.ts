import { host, type TimerId } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { mirvane } from '../../mirvane.ts';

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
  private isRunningStages = false;

  registerStage(priority: number, handler: () => void): void {
    if (this.stages.some((stage) => stage.handler === handler)) return;
    if (mirvane.config.debugMode && this.stages.some((stage) => stage.priority === priority))
      throwAsync(`Multiple stages with same priority: ${priority}`);
    this.stages.push({ priority, handler });
    this.stages.sort((a, b) => a.priority - b.priority);
  }

  /**
   * A stage that fails does not hold up those after it, and one that begins and ends something within its call does not
   * send them back to the first.
   */
  runStages(): void {
    if (this.isRunningStages || this.isActive() || this.off) return;
    this.isRunningStages = true;
    for (const { handler } of [...this.stages]) {
      attempt(handler);
      if (this.isActive() || this.off) break;
    }
    this.isRunningStages = false;
    if (this.isActive()) this.onStageActivatedListener();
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

  /** Lets the stages run if the game is idle, now or after a delay. A stage that asks for it sends all round once more. */
  trigger(delay = 0): void {
    if (this.off) return;
    if (delay > 0 || this.isRunningStages) host.setTimeout(() => this.trigger(), delay);
    else this.runStages();
  }

  inc(): void {
    this.value++;
  }

  dec(): void {
    if (this.value > 0) this.value--;
    else throwAsync('Something in the game has ended twice');
    if (this.isActive() || this.off) return;
    const { onceZero } = this;
    this.onceZero = undefined;
    if (onceZero) attempt(onceZero);
    if (this.isRunningStages) return;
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
