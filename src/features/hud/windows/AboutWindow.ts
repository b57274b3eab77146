/*
 * Tells the player the title and version from the config, with buttons below for the operator's
 * terms and privacy pages. `onWindowLoaded` stacks the message and the links in one layout and
 * hands it to the base class, while `createLinks` decides how many buttons there are and which way
 * they run.
 */
import { styles } from '../../../boot/base/styles.ts';
import { operator } from '../../../boot/config/operator.ts';
import { openPage } from '../../../boot/shortcuts.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { wrapWithPadding } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

/** Which game this is, in which version, and what its operator has to say about it. */
export class AboutWindow extends Window {
  protected override onWindowLoaded(): void {
    const { text } = styles.AboutWindow;
    const { title, version = '' } = mirvane.config;
    const message = createMessage('AboutWindow.text', text.width, { gameTitle: title, version });
    super.onWindowLoaded({
      title: 'AboutWindow.title',
      name: 'aboutwindow',
      content: Layout.create([wrapWithPadding(message, text.padding), this.createLinks()], {
        direction: VERTICAL,
        x: 0,
      }),
    });
  }

  /**
   * Gives undefined when the operator has neither address, and that goes into the content list in
   * place of a layout.
   */
  private createLinks(): Layout | undefined {
    const { button } = styles.AboutWindow;
    const { termsUrl, privacyUrl } = operator;
    // An entry without an address drops out here: an operator with terms but no privacy page gets
    // one button.
    const links = [
      { text: 'AboutWindow.terms', address: termsUrl },
      { text: 'AboutWindow.privacy', address: privacyUrl },
    ].filter(({ address }) => address);
    if (links.length === 0) return undefined;
    const buttons = links.map(({ text, address }) =>
      Button.create({ text, width: button.width, onClicked: () => openPage(address) }),
    );
    // The mode is read once, while the window is being built: vertical mode puts the buttons in a
    // column, any other mode in a row, each with its own margin.
    return mirvane.wideMode.mode === WideMode.VERTICAL
      ? Layout.create(buttons, { direction: VERTICAL, margin: button.verticalMargin, x: 0 })
      : Layout.create(buttons, { direction: HORIZONTAL, margin: button.margin, y: 0 });
  }
}
