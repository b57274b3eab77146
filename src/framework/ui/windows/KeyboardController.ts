import { engineHooks } from '../../../engine/hooks.ts';
import { listenKeys } from '../../../engine/input/dispatcher.ts';
import { throttle } from '../../../engine/util/callbacks.ts';
import { mirvane } from '../../../mirvane.ts';
import { ScreenOverlay } from './ScreenOverlay.ts';

/** Milliseconds within which a second press counts as an accident. */
const RETURN_THROTTLE = 250;
const RETURN_KEYS = ['Escape', 'Back'];

const KEYS = ['Control', 'Shift'];
const DEBUG_KEYS = [...KEYS, 'Alt', 'Delete', ' ', ...'sdrjachwmfqvyl'];

interface Binding {
  combo: readonly string[];
  callback(): void;
}

/** With Shift held, letters arrive as capitals. */
function nameOf(key: string): string {
  return key.length === 1 ? key.toLowerCase() : key;
}

/** Keys held and combinations bound, and the way back by the Escape key or the phone's own. */
export class KeyboardController {
  readonly bindings = new Map<string, Binding>();
  private readonly pressed = new Set<string>();
  private readonly tracked = new Set(engineHooks.debugMode() ? DEBUG_KEYS : KEYS);

  /** Closes the window on top, or puts the developer's tools away. */
  readonly returnAction = throttle(RETURN_THROTTLE, () => {
    const { sceneDebugger, windows } = mirvane;
    if (sceneDebugger?.clearSelection()) return;
    if (windows.isActive() && !ScreenOverlay.isShown) windows.currentWindow()!.closeByBackButton?.();
  });

  start(): this {
    listenKeys(2, {
      onPressed: (key) => this.onKeyPressedHandler(nameOf(key)),
      onReleased: (key) => this.onKeyReleasedHandler(nameOf(key)),
    });
    return this;
  }

  bindKeys(id: string, combo: readonly string[], callback: () => void): string {
    this.bindings.delete(id);
    this.bindings.set(id, { combo, callback });
    return id;
  }

  unbindKeys(id: string): void {
    this.bindings.delete(id);
  }

  isPressed(key: string): boolean {
    return this.pressed.has(nameOf(key));
  }

  /** Of all combinations that fit, the longest counts. */
  private onKeyPressedHandler(key: string): void {
    if (this.tracked.has(key)) this.pressed.add(key);
    const fits = (each: string) => (this.tracked.has(each) ? this.pressed.has(each) : each === key);
    [...this.bindings.values()]
      .sort((a, b) => b.combo.length - a.combo.length)
      .find(({ combo }) => combo.every(fits))
      ?.callback();
  }

  private onKeyReleasedHandler(key: string): void {
    this.pressed.delete(key);
    if (RETURN_KEYS.includes(key)) this.returnAction();
  }
}
