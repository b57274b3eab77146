/*
 * Warns the player that progress will not be kept on this device, and notes in `DataLoader` that
 * the warning has been seen. The window has no close button, so its OK button is the one it offers
 * for going on.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';

/** The device keeps nothing, so the player's progress ends with the page. */
export class LocalStorageDisabledWindow extends Window {
  protected override onOpened(): void {
    // Set on opening rather than on construction: a window that was created but never opened does
    // not count as a warning.
    DataLoader.alerted = true;
  }

  protected override onWindowLoaded(): void {
    const { width, margin, padding, button } = styles.LocalStorageDisabledWindow;
    // The order of this list is the order in the layout, so `text2` comes before `text1`.
    const texts = ['text2', 'text1'].map((name) =>
      createMessage(`LocalStorageDisabledWindow.${name}`, width),
    );
    super.onWindowLoaded({
      name: 'localstoragedisabledwindow',
      title: 'LocalStorageDisabledWindow.title',
      content: Layout.create(texts, { direction: VERTICAL, margin, padding, x: 0 }),
      closeButton: false,
      button: { ...button, text: textKey('OK') },
    });
  }
}
