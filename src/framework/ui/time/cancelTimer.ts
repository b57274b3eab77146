import { host, type TimerId } from '../../../engine/host.ts';
import { CountDown } from './CountDown.ts';

/** Ends whatever a field holds that may be a countdown, a page timer or nothing. */
export function cancelTimer(timer: CountDown | TimerId | undefined): void {
  if (timer instanceof CountDown) timer.remove();
  else host.clearTimeout(timer);
}
