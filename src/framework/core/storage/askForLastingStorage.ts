import { once } from '../../../engine/util/callbacks.ts';

/**
 * Some browsers clear what a page has stored when its player stays away for a week. They may keep it when they are
 * asked, which the player may be told of: so this waits until there is something to keep.
 */
export const askForLastingStorage = once(() => {
  globalThis.navigator?.storage?.persist?.().catch(() => {});
});
