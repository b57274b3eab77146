import { InputEvent } from './InputEvent.ts';
import { Listener } from './Listener.ts';
import type { Touch } from './Touch.ts';

export interface TouchHandlers {
  /** Answers whether the listener claims the touch; only then it gets what follows. */
  onBegan(touch: Touch, event: InputEvent): boolean;
  onMoved?(touch: Touch, event: InputEvent): void;
  onEnded?(touch: Touch, event: InputEvent): void;
  /** The system took the touch away. */
  onCancelled?(touch: Touch, event: InputEvent): void;
  /**
   * For those who answer a touch, and do not just hear of it or keep it from others: how far beside them it would still
   * be theirs. Asking changes nothing.
   */
  getMiss?(touch: Touch): number | undefined;
  /** For those who only keep touches from what they cover: whether this is one. Asking changes nothing. */
  covers?(touch: Touch): boolean;
  /** Keeps claimed touches from every later listener. */
  swallow?: boolean;
}

export class TouchListener extends Listener {
  /** The touches it holds now, in the order of their claiming; without the one just being offered. */
  touches: readonly Touch[] = [];
  private missed: Touch[] = [];

  constructor(
    readonly handlers: TouchHandlers,
    ...rest: ConstructorParameters<typeof Listener>
  ) {
    super(...rest);
  }

  hold(touch: Touch): void {
    this.touches = [...this.touches, touch];
  }

  release(touch: Touch): void {
    this.touches = this.touches.filter((other) => other !== touch);
  }

  /** A held touch is over, but the listener is silent. */
  miss(touch: Touch): void {
    this.missed.push(touch);
  }

  /** A press that ended unseen must not last for ever. */
  protected override wakeUp(): void {
    const { missed } = this;
    this.missed = [];
    for (const touch of missed) this.handlers.onCancelled?.(touch, new InputEvent());
  }
}
