/** Both are asked of the page, never of the configuration: the phone app also runs on a desk. */

export function hasMouse(): boolean {
  return typeof matchMedia === 'undefined' || matchMedia('(any-pointer: fine)').matches;
}

export function hasTouchScreen(): boolean {
  return typeof window === 'undefined' || navigator.maxTouchPoints > 0;
}
