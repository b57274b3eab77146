export type TimerId = ReturnType<typeof setTimeout> | number;

/** All that the game takes from the outside world besides drawing: the clock, page timers and plain chance. */
export interface Host {
  /** Milliseconds since the epoch. */
  now(): number;
  setTimeout(callback: () => void, milliseconds: number): TimerId;
  clearTimeout(id: TimerId | undefined): void;
  /** Chance for effects and ids, never for prizes: those draw from the seeded generator. */
  random(): number;
}

export const realHost: Host = {
  now: () => Date.now(),
  setTimeout: (callback, milliseconds) => setTimeout(callback, milliseconds),
  clearTimeout: (id) => clearTimeout(id as ReturnType<typeof setTimeout>),
  random: () => Math.random(),
};

/** The host in use. Tests put a clock and a generator of their own in its place with `setHost`. */
export let host: Host = realHost;

export function setHost(replacement: Host): void {
  host = replacement;
}
