import type { MouseMoveEvent, WheelEvent } from './InputEvent.ts';
import { Listener } from './Listener.ts';

export interface MouseHandlers {
  onMove?(event: MouseMoveEvent): void;
  onScroll?(event: WheelEvent): void;
  /** Any button but the main one, which is a touch. */
  onOtherPressed?(event: MouseMoveEvent): void;
}

export class MouseListener extends Listener {
  constructor(
    readonly handlers: MouseHandlers,
    ...rest: ConstructorParameters<typeof Listener>
  ) {
    super(...rest);
  }
}
