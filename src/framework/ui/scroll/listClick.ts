import type { ClickOptions } from '../../../engine/listeners.ts';

/**
 * How rows and tiles of a scrolling list take a click: the list gets the touch as well, and once the finger has
 * moved it is no click any more. A button on such a tile keeps its touch to itself.
 */
export const listClick: ClickOptions = { swallowTouches: false, ignoreOnTouchMoved: true };
