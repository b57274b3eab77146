import { pageTexts, reloadPage, showPageNotice } from '../../../boot/pageNotice.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { mirvane } from '../../../mirvane.ts';

export interface RestartOptions {
  /** Message keys; what is missing follows from the reason that the game knows. */
  title?: string;
  contentMessage?: string;
  /** The player may close the message and play on. */
  canGoOn?: boolean;
}

/** Messages that promise that nothing is lost. */
const PROMISES = ['RestartWindow.AnErrorOccured', 'RestartWindow.OnError'];

/** What the player reads when the game has to be loaded again. Without a dictionary the page's own words do. */
export function restartTexts({ title, contentMessage }: RestartOptions = {}) {
  const [reason, explanation] = mirvane.versionChecker?.isNewClientVersionAvailable()
    ? ['RestartWindow.NewVersionTitle', 'RestartWindow.NewVersionAvailable']
    : ['RestartWindow.Title', 'RestartWindow.AnErrorOccured'];
  const message = contentMessage ?? explanation;
  const isKept = mirvane.dataLoader.isKeeping() || !PROMISES.includes(message);
  return {
    title: Messages.get(title ?? reason) || 'Try again',
    message: Messages.get(isKept ? message : 'RestartWindow.NotSaved') || pageTexts().failed,
    button: Messages.get('RestartWindow.ButtonMessage') || pageTexts().reload,
  };
}

/** The same on the plain page. */
export function showRestartNotice(options: RestartOptions = {}): void {
  const { message, button } = restartTexts(options);
  const { canGoOn } = options;
  showPageNotice({ text: message, button, canBeClosed: canGoOn, onClick: reloadPage });
}
