import { mirvane } from '../../../mirvane.ts';
import { Messages } from '../../core/Messages.ts';

/** Message keys; what is missing follows from the reason that the game knows. */
export interface RestartOptions {
  title?: string;
  contentMessage?: string;
}

/** What the player reads when the game has to be loaded again. Without a dictionary it speaks English. */
export function restartTexts({ title, contentMessage }: RestartOptions = {}) {
  const [reason, explanation] = mirvane.versionChecker?.isNewClientVersionAvailable?.()
    ? ['RestartWindow.NewVersionTitle', 'RestartWindow.NewVersionAvailable']
    : ['RestartWindow.Title', 'RestartWindow.AnErrorOccured'];
  return {
    title: Messages.get(title ?? reason) || 'Try again',
    message: Messages.get(contentMessage ?? explanation) || 'An error occurred',
    button: Messages.get('RestartWindow.ButtonMessage') || 'Reload',
  };
}
