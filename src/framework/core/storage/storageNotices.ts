/*
 * Hooks two handlers into the data loader, which show a page notice when storage is disabled or
 * the client session has expired. An expired session goes to the synchronizer if there is one, and
 * only otherwise to the notice whose button reloads the page.
 */
import { showPageNotice } from '../../../boot/pageNotice.ts';
import { mirvane } from '../../../mirvane.ts';
import { Messages } from '../Messages.ts';
import { DataLoader } from './DataLoader.ts';

/** Texts come with the first language; the storage may fail before. */
function whenTexts(show: () => void): void {
  if (Messages.isInitialized()) {
    show();
    return;
  }
  Messages.onInitializedListeners.set('storageNotices', () => {
    // Takes itself off first, so that a later initialization of the texts does not show the same
    // notice again.
    Messages.onInitializedListeners.delete('storageNotices');
    show();
  });
}

function tellDisabled(): void {
  // Checked only once the texts are there, so of several failures that come before them one notice
  // is left.
  if (DataLoader.alerted) return;
  DataLoader.alerted = true;
  const text = ['text2', 'text1'].map((name) => Messages.get(`LocalStorageDisabledWindow.${name}`));
  showPageNotice({ text: text.join('\n\n'), button: 'OK', onClick: () => {} });
}

function tellExpired(): void {
  showPageNotice({
    text: Messages.get('ClientSessionExpired.message'),
    button: Messages.get('RestartWindow.ButtonMessage'),
    onClick: () => location.reload(),
  });
}

/** Tells the player when progress is no longer kept. */
export function installStorageNotices(): void {
  DataLoader.onDisabled = () => whenTexts(tellDisabled);
  DataLoader.onExpired = () => {
    if (mirvane.synchronizer) mirvane.synchronizer.clientSessionExpired();
    else whenTexts(tellExpired);
  };
}
