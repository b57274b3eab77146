import { host, type TimerId } from '../../engine/host.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { EVENTS } from '../base/events.ts';
import { logEvent } from '../logEvent.ts';

let pending = 0;
let freezeTimer: TimerId | undefined;

/** While a dialogue of the platform is open, no advert may start. */
export function pendingRequests(): number {
  return pending;
}

function settle(): void {
  pending = Math.max(0, pending - 1);
  if (pending === 0) host.clearTimeout(freezeTimer);
}

/** Counts a request to the platform while it is pending, an hour at most. */
export function countPendingRequests<T>(request: Promise<T>): Promise<T> {
  if (pending === 0)
    freezeTimer = host.setTimeout(() => {
      if (pending === 0) return;
      pending = 0;
      logEvent(EVENTS.DEBUG.PENDING_REQUESTS_FREEZE);
    }, ONE_HOUR);
  pending++;
  return request.finally(settle);
}
