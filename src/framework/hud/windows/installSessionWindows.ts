import { showPageNotice } from '../../../boot/pageNotice.ts';
import { openPageSpinner } from '../../../boot/pageSpinner.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { director } from '../../../engine/Director.ts';
import { mirvane } from '../../../mirvane.ts';
import { DataLoader } from '../../core/storage/DataLoader.ts';
import { WaitWindow } from '../../ui/windows/WaitWindow.ts';
import { LocalStorageDisabledWindow } from './LocalStorageDisabledWindow.ts';
import { RestartWindow } from './RestartWindow.ts';
import { type RestartOptions, restartTexts } from './restartTexts.ts';

/** The game's own windows need a scene and their pictures. */
function canShowWindows(): boolean {
  return !!director.runningScene && mirvane.bundleLoader.isLoaded(['main']);
}

function openRestartWindow(options?: RestartOptions): void {
  const { meta, bundleLoader } = mirvane;
  if (!canShowWindows() || !bundleLoader.isAllLoaded(['windows'])) {
    const { message, button } = restartTexts(options);
    showPageNotice({ text: message, button, onClick: () => location.reload() });
    return;
  }
  // The flow ends with the page.
  if (meta.isFocused()) new RestartWindow(options).open();
  else meta.display({ focus: 'RestartWindow', action: () => void new RestartWindow(options).open() });
}

/** Once in a run of the program, when the player is free to read it. */
function tellStorageDisabled(): void {
  if (DataLoader.alerted) return;
  DataLoader.alerted = true;
  mirvane.whenAllInitialized(() =>
    mirvane.meta.displayWhenFreeFocus({
      focus: 'LocalStorageDisabledWindow',
      action: (done) => {
        new LocalStorageDisabledWindow().open();
        mirvane.meta.onceNoWindowsListener = done;
      },
    }),
  );
}

function tellExpired(): void {
  if (mirvane.synchronizer) mirvane.synchronizer.clientSessionExpired();
  else
    openRestartWindow({
      title: 'ClientSessionExpired.title',
      contentMessage: 'ClientSessionExpired.message',
    });
}

/** Lets loading and storage speak to the player through windows; on the plain page where there can be none. */
export function installSessionWindows(): void {
  loadingHooks.openRestartWindow = () => openRestartWindow();
  loadingHooks.openWaitWindow = () => (canShowWindows() ? new WaitWindow().open() : openPageSpinner());
  DataLoader.onDisabled = tellStorageDisabled;
  DataLoader.onExpired = tellExpired;
}
