import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';

interface ConfirmActionOptions {
  title: string;
  /** Closes the window when it has succeeded. */
  action(): void;
}

/** Asks whether the player means it. */
export class ClanConfirmActionWindow extends Window {
  constructor(private readonly question: ConfirmActionOptions) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { title, action } = this.question;
    const { text, button } = styles.ClanConfirmActionWindow;
    super.onWindowLoaded({
      ...{
        name: 'ClanConfirmActionWindow',
        title,
        content: createMessage(textKey('AreYouSure'), text.width),
      },
      ...{ closeButton: false, closeByBackButton: true },
      buttons: [
        Button.create({
          ...{ ...button, text: textKey('Yes'), type: styles.UI.Button.Images.button_red },
          onClicked: action,
        }),
        Button.create({ ...button, text: textKey('No'), onClicked: () => this.close() }),
      ],
    });
  }
}
