import { mirvane } from '../../mirvane.ts';

/** Together with what the caller books in the same turn: a page that dies then keeps both or neither. */
export function saveSoon(): void {
  queueMicrotask(() => mirvane.dataLoader.processSaveQueue());
}
