/*
 * Shows the hero in a box beneath a message, with an OK button and a sound for the opening.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { createHeroBox } from './createHeroBox.ts';

/** The hero in a costume that is new. */
export class WardrobeReceiveWindow extends Window {
  override listBundles(): readonly string[] {
    return ['wardrobe_window'];
  }

  protected override onWindowLoaded(): void {
    // Read when the window loads, so the WardrobeReceiveWindow styles must be installed by then;
    // taking fields from a missing entry would throw.
    const { width, margin, hero, button } = styles.WardrobeReceiveWindow;
    const text = createMessage(textKey('WardrobeRecieveText'), width);
    // The close button is turned off, which leaves OK as the one button set up here.
    super.onWindowLoaded({
      name: 'wardrobereceivewindow',
      content: Layout.create([text, createHeroBox(hero)], { direction: VERTICAL, margin, x: 0 }),
      closeButton: false,
      button: { ...button, text: 'OK' },
      showSound: url('main', 'reward_window_effect'),
    });
  }
}
