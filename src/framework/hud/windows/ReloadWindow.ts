import { styles } from '../../../boot/base/styles.ts';
import { mirvane } from '../../../mirvane.ts';
import { Messages } from '../../core/Messages.ts';
import { VERTICAL } from '../../ui/kit/constants.ts';
import { Layout } from '../../ui/Layout.ts';
import { createMessage } from '../../ui/windows/message.ts';
import { Window } from '../../ui/windows/Window.ts';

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
