const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 10_000;

/** Milliseconds after so many failures: longer and longer, as a phone may be without a network for a while. */
export function retryPause(failures: number): number {
  return Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE);
}
