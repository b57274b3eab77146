import { host } from '../engine/host.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';
import { mirvane } from '../mirvane.ts';

interface Stage {
  priority: number;
  handler: () => void;
}

/**
 * Counts what runs in a game: animations, delayed steps, flights. Whenever nothing does, the game's stages get their
 * turn, the lowest priority first, until one of them starts something; those after it wait for its end.
 */
export class Counter {
  value = 0;
  /** Before the game is ready, and from its end on. */
  off = false;
  private stages: Stage[] = [];
  private isRunningStages = false;

  registerStage(priority: number, handler: () => void): void {
    if (this.stages.some((stage) => stage.handler === handler)) return;
    if (mirvane.config.debugMode && this.stages.some((stage) => stage.priority === priority))
      throwAsync(`Multiple stages with same priority: ${priority}`);
    this.stages = [...this.stages, { priority, handler }].sort((a, b) => a.priority - b.priority);
  }

  /** What a stage begins and ends within its call does not send the others back to the first one. */
  runStages(): void {
    if (this.isRunningStages || this.isActive() || this.off) return;
    this.isRunningStages = true;
    for (const { handler } of this.stages) {
      attempt(handler);
      if (this.isActive() || this.off) break;
    }
    this.isRunningStages = false;
  }

  /** Something has changed that a stage waits for. */
  trigger(delay = 0): void {
    if (this.off) return;
    if (delay > 0 || this.isRunningStages) host.setTimeout(() => this.trigger(), delay);
    else this.runStages();
  }

  turnOn(): void {
    this.off = false;
  }

  turnOff(): void {
    this.off = true;
  }

  isActive(): boolean {
    return this.value > 0;
  }

  inc(): void {
    this.value++;
  }

  dec(): void {
    if (!this.isActive()) throwAsync('Something in the game has ended twice');
    else this.value--;
    this.runStages();
  }

  /** The game is busy until then. */
  setTimeout(callback: () => void, milliseconds: number): void {
    this.inc();
    host.setTimeout(() => {
      if (this.off) return;
      attempt(callback);
      this.dec();
    }, milliseconds);
  }
}

/** An error is reported, and the game goes on. */
function attempt(callback: () => void): void {
  try {
    callback();
  } catch (error) {
    throwAsync(error);
  }
}
