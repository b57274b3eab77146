import { host, realHost, setHost } from '../engine/host.ts';

let turned = 0;

/** The gallery's clock goes on from the real one, as far as it was turned. */
export function installClock(): void {
  setHost({ ...realHost, now: () => realHost.now() + turned });
}

/** From now on it is so much later, in milliseconds. */
export function turnClock(time: number): void {
  turned += time;
}

/** From now on there is so much left, and less each second. */
export function countFrom(milliseconds: number): () => number {
  const end = host.now() + milliseconds;
  return () => Math.max(0, end - host.now());
}
