import { showPageNotice } from '../../boot/pageNotice.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { mirvane } from '../../mirvane.ts';
import { Messages } from './Messages.ts';
import { DataLoader } from './storage/DataLoader.ts';

const reload = () => location.reload();

/** Storage may fail before the first language is there. */
function whenTexts(show: () => void): void {
  if (Messages.isInitialized()) {
    show();
    return;
  }
  Messages.onInitializedListeners.set('plainNotices', () => {
    Messages.onInitializedListeners.delete('plainNotices');
    show();
  });
}

function tellDisabled(): void {
  if (DataLoader.alerted) return;
  DataLoader.alerted = true;
  const texts = ['text2', 'text1'].map((name) => Messages.get(`LocalStorageDisabledWindow.${name}`));
  showPageNotice({ text: texts.join('\n\n'), button: 'OK', onClick: () => {} });
}

function tellExpired(): void {
  const text = Messages.get('ClientSessionExpired.message');
  showPageNotice({ text, button: Messages.get('RestartWindow.ButtonMessage'), onClick: reload });
}

/** Without texts it speaks English. */
function tellFailure(): void {
  showPageNotice({
    text: Messages.get('RestartWindow.AnErrorOccured') || 'An error occurred',
    button: Messages.get('RestartWindow.ButtonMessage') || 'Reload',
    onClick: reload,
  });
}

/** Tells the player on the plain page what the game's windows would say. They take these hooks over. */
export function installPlainNotices(): void {
  DataLoader.onDisabled = () => whenTexts(tellDisabled);
  DataLoader.onExpired = () => {
    if (mirvane.synchronizer) mirvane.synchronizer.clientSessionExpired();
    else whenTexts(tellExpired);
  };
  loadingHooks.openRestartWindow = tellFailure;
}
