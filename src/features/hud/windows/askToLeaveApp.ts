import { system } from '../../../boot/native/system.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { mirvane } from '../../../mirvane.ts';

const question = late(() => import('./ConfirmExitWindow.ts'));

/** Closes the app if the player means it. Only some apps can close themselves. */
export function askToLeaveApp(): void {
  const { meta } = mirvane;
  const action = system.closeApplication;
  if (!action) return;
  meta.displayNow({
    focus: 'ConfirmExitWindow',
    action: (done) =>
      meta.openWindow(done, () =>
        question(({ ConfirmExitWindow }) => new ConfirmExitWindow({ action }).open()),
      ),
  });
}
