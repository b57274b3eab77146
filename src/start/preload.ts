import { retryPause } from '../boot/resources/retryPause.ts';
import { host } from '../engine/host.ts';
import { loader } from '../engine/Loader.ts';
import type { LoadError } from '../engine/request.ts';

const ATTEMPTS = 10;

export interface PreloadOptions {
  onSuccess(): void;
  /** After each failure, with the number of the attempt that follows. */
  onFailure(errors: LoadError[], attempt: number): void;
  /** After the last one. */
  onGivenUp(): void;
}

/** Fetches files, again and again after longer and longer pauses. */
export function preload(urls: readonly string[], options: PreloadOptions, attempt = 0): void {
  loader.load(urls, {
    onDone: (errors) => {
      if (!errors) {
        options.onSuccess();
        return;
      }
      const next = attempt + 1;
      if (next === ATTEMPTS) {
        options.onGivenUp();
        return;
      }
      options.onFailure(errors, next);
      host.setTimeout(() => preload(urls, options, next), retryPause(next));
    },
  });
}
