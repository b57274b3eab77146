/*
 * Builds the window that tells the player which version the server wants, and sends him on to get
 * it. Its one button leads to the store page found in the configuration, or reloads the page when
 * there is none.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { openPage } from '../../../boot/shortcuts.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

/** The game is too old for its server. Nothing closes it but a newer game. */
export class NewVersionWindow extends Window {
  protected override onWindowLoaded(): void {
    const { width, margin, button } = styles.NewVersionWindow;
    const { config, versionChecker } = mirvane;
    // The server version is taken as known, so the version check must have had its answer before
    // this window opens.
    const parameters = { version: versionChecker.serverVersion!, title: Messages.get(config.title) };
    super.onWindowLoaded({
      name: 'newversionwindow',
      title: 'NewVersionWindow.Title',
      content: Layout.create(
        [
          createMessage('NewVersionWindow.text1', width, parameters),
          createMessage('NewVersionWindow.text2', width),
        ],
        { direction: VERTICAL, margin, x: 0 },
      ),
      closeButton: false,
      button: { ...button, text: textKey('OK'), onPressed: () => this.openStore() },
    });
  }

  /** A page without a store gets the new game by itself. */
  private openStore(): void {
    const { config, user } = mirvane;
    const sections = config as unknown as Record<string, { url?: string } | undefined>;
    // A source without a section of its own falls back to the facebook one; a section that exists
    // but has no url does not, and ends in a reload.
    const address = (sections[user.source] ?? sections.facebook)?.url;
    if (address) openPage(address);
    else location.reload();
  }

  /**
   * Does nothing, so the window stays whoever calls it.
   */
  override close(): void {}
}
