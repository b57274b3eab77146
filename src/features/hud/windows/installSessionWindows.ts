import { openPageSpinner } from '../../../boot/pageSpinner.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { director } from '../../../engine/Director.ts';
import { host } from '../../../engine/host.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../../mirvane.ts';
import { askToLeaveApp } from './askToLeaveApp.ts';
import { type RestartOptions, showRestartNotice } from './restartTexts.ts';

const restart = late(() => import('./RestartWindow.ts'));
const noStorage = late(() => import('./LocalStorageDisabledWindow.ts'));
/** Milliseconds until the next look whether the player can be told something. */
const LOOK = 1000;

/** The game's own windows need a scene and their pictures. */
function canShowWindows(): boolean {
  return !!director.runningScene && mirvane.bundleLoader.isLoaded(['main']);
}

function openRestartWindow(options?: RestartOptions): void {
  const { bundleLoader, meta } = mirvane;
  if (!restart.areThere() || !canShowWindows() || !bundleLoader.isAllLoaded(['windows'])) {
    showRestartNotice(options);
    return;
  }
  meta.openAnytime('RestartWindow', () => restart(({ RestartWindow }) => new RestartWindow(options).open()));
}

export const openNoStorage = () =>
  noStorage(({ LocalStorageDisabledWindow }) => new LocalStorageDisabledWindow().open());

/** When the player is free to read it. What he did not see then comes again as a placement. */
function tellStorageDisabled(): void {
  mirvane.whenAllInitialized(() =>
    mirvane.meta.displayWhenFreeFocus({
      focus: 'LocalStorageDisabledWindow',
      filter: () => !DataLoader.alerted,
      action: (done) => mirvane.meta.openWindow(done, openNoStorage),
    }),
  );
}

/** A lesson lets the player touch the whole scene. */
function isInLesson(): boolean {
  return mirvane.meta.eventNodes[0] === director.runningScene && !mirvane.windows.isActive();
}

/**
 * Nothing follows on it but a new start: what the player did here would be lost. A lesson is long enough to be broken
 * off for it; whatever else he is in the middle of comes to its end.
 */
function showExpired(): void {
  const { meta } = mirvane;
  const focus = 'clientSessionExpired';
  const action = () =>
    openRestartWindow({
      title: 'ClientSessionExpired.title',
      contentMessage: 'ClientSessionExpired.message',
    });
  if (!meta.isFocused()) meta.displayIfFree({ focus, action });
  else if (isInLesson()) action();
  else if (meta.focus !== focus) host.setTimeout(showExpired, LOOK);
}

function tellExpired(): void {
  mirvane.synchronizer?.clientSessionExpired();
  showExpired();
}

/** Lets lower rooms speak to the player through windows: loading and storage on the plain page where there can be none. */
export function installSessionWindows(): void {
  mirvane.askToLeaveApp = askToLeaveApp;
  loadingHooks.openRestartWindow = openRestartWindow;
  loadingHooks.openWaitWindow = () => (canShowWindows() ? new WaitWindow().open() : openPageSpinner());
  DataLoader.onDisabled = tellStorageDisabled;
  DataLoader.onExpired = tellExpired;
}
