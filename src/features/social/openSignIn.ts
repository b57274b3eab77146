/*
 * Opens the sign-in window under a given focus and reports to one of two callbacks.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { mirvane } from '../../mirvane.ts';
import type { SignInOptions } from './FbConnectWindow.ts';

const scripts = late(() => import('./FbConnectWindow.ts'));

/** However it goes, whoever waits for an answer goes on. */
export function openSignIn(
  focus: string,
  onSuccess: () => void,
  onFailure: () => void,
  options: SignInOptions,
): void {
  const open = () =>
    scripts(({ FbConnectWindow }) => new FbConnectWindow(onSuccess, onFailure, options).open())?.catch(
      (error) => {
        // Answers the waiting caller first, then throws again, so that the error still reaches
        // whoever handles the promise.
        onFailure();
        throw error;
      },
    );
  mirvane.meta.openAnytime(focus, open);
}
