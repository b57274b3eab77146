/*
 * Congratulates the player with a happy hero and offers to go on with the next level. Loading also
 * sets a flag on the class.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';

/** Everything around the levels is done. The levels go on. */
export class AllDoneWindow extends Window {
  static showed = false;

  protected override onWindowLoaded(): void {
    const { button, text } = styles.AllDoneWindow;
    // The flag is shared by all instances and is not stored, so it lasts only until the page is
    // loaded anew.
    AllDoneWindow.showed = true;
    const message = createMessage('AllDoneWindow.text', text.width);
    message.fitTo(text.width, text.height);
    super.onWindowLoaded({
      name: 'alldonewindow',
      title: 'AllDoneWindow.title',
      content: message,
      person: { role: 'hero', emotion: 'happy' },
      button: { ...button, text: textKey('Play'), onPressed: () => this.play() },
    });
  }

  private play(): void {
    const { meta } = mirvane;
    this.close();
    meta.distract({ focus: 'PlayButton', action: (done) => meta.wantsToPlay(done) });
  }
}
