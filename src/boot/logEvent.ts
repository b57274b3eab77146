import { host } from '../engine/host.ts';
import { mirvane } from '../mirvane.ts';

/** Reports an analytics event. What happens before the logger exists is reported as soon as start-up has made it. */
export function logEvent(name: string, parameters?: Record<string, unknown>): void {
  if (mirvane.eventLogger) mirvane.eventLogger.logEvent(name, parameters);
  else host.setTimeout(() => mirvane.eventLogger?.logEvent(name, parameters), 0);
}
