/*
 * Puts a yes-or-no question to the player, made of a title, a fixed question and an optional
 * warning. Yes runs the caller's action and does nothing else, so the window stays open until that
 * action closes it. No closes it without calling the action.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';

interface ConfirmActionOptions {
  title: string;
  /** What the player may not know. */
  warning?: string;
  /** Closes the window when it has succeeded. */
  action(): void;
}

/** Asks whether the player means it. */
export class ClanConfirmActionWindow extends Window {
  constructor(private readonly question: ConfirmActionOptions) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { title, warning, action } = this.question;
    // An empty warning counts as none: the list then holds just the question, and the layout has
    // no second text to leave a gap for.
    const texts = [textKey('AreYouSure'), ...(warning ? [warning] : [])];
    const { text, button } = styles.ClanConfirmActionWindow;
    super.onWindowLoaded({
      ...{
        name: 'ClanConfirmActionWindow',
        title,
        content: Layout.create(
          texts.map((each) => createMessage(each, text.width)),
          { direction: VERTICAL, margin: text.margin, x: 0 },
        ),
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
