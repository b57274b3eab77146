/*
 * Builds the windows that lead a player through deleting an account: the question, the
 * confirmation, the notice while the time runs, and the end. Each subclass picks its texts, days
 * and buttons and passes them to `show`, which stacks a text panel above a row of buttons and
 * hands the result to `Window`. Time, start and cancellation belong to `mirvane.userDelete`;
 * nothing about the deletion is stored here.
 */
import { styles } from '../../../boot/base/styles.ts';
import { system } from '../../../boot/native/system.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { limitWidth } from '../../../framework/ui/windows/message.ts';
import { Window, type WindowOptions } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

/** Says what happens to the account, above what the player can do about it. */
abstract class AccountWindow extends Window {
  /**
   * `name` is also the prefix of the message keys: with 'DeleteAccountWindow', 'text1' becomes
   * 'DeleteAccountWindow.text1'. The options are spread last, so a subclass can override anything
   * set here, as `closeButton: false` does.
   */
  protected show(
    name: string,
    texts: readonly string[],
    days: number,
    buttons: readonly (Node | undefined)[],
    options: WindowOptions = {},
  ): void {
    const { Window: own, margin } = styles.DeleteAccountWindow;
    super.onWindowLoaded({
      name,
      title: `${name}.title`,
      styles: own,
      content: Layout.create(
        [
          createInfo(
            texts.map((text) => `${name}.${text}`),
            days,
          ),
          Layout.create(buttons, { direction: HORIZONTAL, margin, y: 0 }),
        ],
        { direction: VERTICAL, margin, x: 0 },
      ),
      ...options,
    });
  }
}

function createInfo(texts: readonly string[], days: number): Node {
  const { info } = styles.DeleteAccountWindow;
  // Chosen once, when the panel is built; the labels wrap to it before the column is measured.
  const width = mirvane.wideMode.mode === WideMode.VERTICAL ? info.narrowWidth : info.width;
  const labels = texts.map((text) => {
    const label = generateOnlyText(text, styles.FONTS.DELETE_ACCOUNT_TEXT, { days, newline: '\n' });
    label.setHorizontalAlignment('center');
    label.setWrapWidth(limitWidth(width));
    return label;
  });
  const column = Layout.create(labels, {
    direction: VERTICAL,
    margin: info.margin,
    padding: info.padding,
    x: 0,
  });
  const panel = createScale9Sprite(frame('windows', 'windows_details_bg_png'), Scale9Rect.TwoPixelXY);
  // The column has to be complete by now: the panel takes its size from it, padding included, and
  // then centres it.
  panel.setContentSize(column.getContentSize());
  panel.addChild(column).setPosition(panel.width / 2, panel.height / 2);
  return panel;
}

/** What ends the account is red, what keeps it green. */
function createButton(text: string, isDangerous: boolean, onClicked: () => void): Button {
  const { button_red, button_green } = styles.UI.Button.Images;
  return Button.create({
    ...styles.DeleteAccountWindow.button,
    text,
    type: isDangerous ? button_red : button_green,
    onClicked,
  });
}

/** Only some apps can close themselves. */
function createExit(): Button | undefined {
  // Undefined where the app cannot close itself; then no button is made and the row simply has a
  // gap in its list.
  const { closeApplication } = system;
  return closeApplication && createButton(textKey('Exit'), true, closeApplication);
}

/**
 * Whole days of the full period, rounded down: two and a half days give 2.
 */
const countAllDays = () => Math.floor(mirvane.userDelete.getFullTime() / ONE_DAY);

/** Asks whether the player wants his account deleted. */
export class DeleteAccountWindow extends AccountWindow {
  protected override onWindowLoaded(): void {
    this.show('DeleteAccountWindow', ['text1', 'text2', 'text3'], countAllDays(), [
      createButton(textKey('Continue'), true, () => {
        // The next window is opened before this one closes.
        new DeleteAccountConfirmationWindow().open();
        this.close();
      }),
      createButton(textKey('Cancel'), false, () => this.close()),
    ]);
  }
}

/** Asks once more, and tells what is lost. */
export class DeleteAccountConfirmationWindow extends AccountWindow {
  protected override onWindowLoaded(): void {
    // Deleting only starts the process; unlike Cancel, this click does not close the window
    // itself.
    this.show('DeleteAccountConfirmationWindow', ['text1', 'text2', 'text3'], countAllDays(), [
      createButton(textKey('Delete'), true, () => mirvane.userDelete.startDeletion()),
      createButton(textKey('Cancel'), false, () => this.close()),
    ]);
  }
}

/** In place of the game, until the time is up. */
export class DeleteAccountInformationWindow extends AccountWindow {
  protected override onWindowLoaded(): void {
    const { platform, userDelete } = mirvane;
    // Both of these stores get a fourth text, about revoking.
    const isApple = ['apple', 'appleInChina'].includes(platform.traits.store);
    const texts = ['time', 'text1', 'text2', ...(isApple ? ['revoke.apple'] : [])];
    // Rounds up, so a day that has begun still counts. With exactly one day left, the 1000 taken
    // off gives floor(0.99…) + 1 = 1, where 2 would appear without it; half a day also gives 1.
    const days = Math.floor((userDelete.getTimeLeft() - 1000) / ONE_DAY) + 1;
    const cancel = createButton(textKey('Cancel'), false, () => {
      this.close();
      userDelete.cancelDeletion();
    });
    // With no close button, cancelling is the way back to the game, beside the exit where there is
    // one.
    this.show('DeleteAccountInformationWindow', texts, days, [cancel, createExit()], { closeButton: false });
  }
}

/** The records are gone, and with them the game that could go on. */
export class DeleteAccountRestartWindow extends AccountWindow {
  protected override onWindowLoaded(): void {
    // Nothing is left to cancel, so the exit is the sole button offered, and no days are counted.
    this.show('DeleteAccountRestartWindow', ['text1'], 0, [createExit()], { closeButton: false });
  }
}
