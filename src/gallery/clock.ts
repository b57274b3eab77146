import { realHost, setHost } from '../engine/host.ts';

let turned = 0;

/** The gallery's clock goes on from the real one, as far as it was turned. */
export function installClock(): void {
  setHost({ ...realHost, now: () => realHost.now() + turned });
}

/** From now on it is so much later, in milliseconds. */
export function turnClock(time: number): void {
  turned += time;
}
