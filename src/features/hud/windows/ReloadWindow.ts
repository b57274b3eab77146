import { styles } from '../../../boot/base/styles.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

/** The server has a game of this player that takes the place of the one on the device. */
export class ReloadWindow extends Window {
  constructor(private readonly syncInCallback: () => void = () => {}) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { margin, text, button } = styles.ReloadWindow;
    const parameters = { gameTitle: Messages.get(mirvane.config.title) };
    const content = Layout.create(
      [
        createMessage('ReloadWindow.YouHaveSavedGame', text.width),
        createMessage('ReloadWindow.WeStoreGames', text.width, parameters),
      ],
      { direction: VERTICAL, margin, x: 0 },
    );
    super.onWindowLoaded({
      name: 'reloadwindow',
      title: 'ReloadWindow.Title',
      content,
      closeButton: false,
      button: { ...button, text: 'ReloadWindow.UpdateNow' },
    });
    // Whatever else was open belongs to the game that is given up.
    mirvane.windows.list = [this];
  }

  override onClose(): void {
    this.syncInCallback();
  }
}
