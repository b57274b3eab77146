/** Both are asked of the page, never of the configuration: the phone app also runs on a desk. */

export function hasMouse(): boolean {
  return typeof matchMedia === 'undefined' || matchMedia('(any-pointer: fine)').matches;
}

export function hasTouchScreen(): boolean {
  return typeof window === 'undefined' || navigator.maxTouchPoints > 0;
}

/** A phone or tablet: what the player points with first is a finger. */
export function isHandheld(): boolean {
  return typeof matchMedia !== 'undefined' && matchMedia('(pointer: coarse)').matches;
}
