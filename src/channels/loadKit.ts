import { EVENTS } from '../boot/base/events.ts';
import { logEvent } from '../boot/logEvent.ts';
import { host, type TimerId } from '../engine/host.ts';
import { once } from '../engine/util/callbacks.ts';
import { loadSdk, type SdkOptions } from '../engine/util/page.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';

/** Milliseconds that a kit has to begin once its script is there. */
const START_LIMIT = 10_000;

/** Stand-ins of kits come without a script. */
export const kitScripts = { load: loadSdk };

export interface KitStart<Kit> extends Pick<SdkOptions, 'crossorigin' | 'attrs'> {
  /** The address of its script; an empty one is none. What the page has already is not fetched. */
  url?: string;
  /** The script is there. Hands over the kit once it can be asked. */
  start(onReady: (kit: Kit) => void, onFailure: () => void): void;
  /** Takes its place when it fails: whatever it is asked, it refuses. */
  quiet: Kit;
  /** Counts its failures in place of the common event. */
  failureEvent?: string;
}

/** Fetches the kit of a network and starts it. The game goes on with it or, when it is lost or silent, with a quiet one. */
export function loadKit<Kit>(
  { url, start, quiet, failureEvent = EVENTS.FAKEFB_BY_SCRIPT_ERROR, ...options }: KitStart<Kit>,
  done: (kit: Kit) => void,
): void {
  let timer: TimerId | undefined;
  const end = once((kit: Kit, failure?: string) => {
    host.clearTimeout(timer);
    if (failure) logEvent(failure);
    done(kit);
  });
  const fail = () => end(quiet, failureEvent);
  const begin = () => {
    timer = host.setTimeout(() => end(quiet, EVENTS.FAKEFB_BY_TIMEOUT), START_LIMIT);
    try {
      start((kit) => end(kit), fail);
    } catch (error) {
      throwAsync(error);
      fail();
    }
  };
  if (url === undefined) begin();
  else if (url) kitScripts.load(url, { ...options, onSuccess: begin, onFailure: fail });
  else fail();
}
