import type { InputEvent } from './InputEvent.ts';
import { Listener } from './Listener.ts';

/** Keys go by the names of the page, such as "Escape" and "a"; the phone's Back key is "Back". */
export interface KeyHandlers {
  onPressed?(key: string, event: InputEvent): void;
  onReleased?(key: string, event: InputEvent): void;
}

export class KeyListener extends Listener {
  constructor(
    readonly handlers: KeyHandlers,
    ...rest: ConstructorParameters<typeof Listener>
  ) {
    super(...rest);
  }
}
