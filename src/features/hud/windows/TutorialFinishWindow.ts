/*
 * Shows a window with a message that names the game by its configured title, padded above and
 * below, and a single OK button.
 */
import { styles } from '../../../boot/base/styles.ts';
import { wrapWithPadding } from '../../../framework/ui/kit/arrange.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

/** Praises the player who has finished the lessons. */
export class TutorialFinishWindow extends Window {
  protected override onWindowLoaded(): void {
    const { width, paddingTop: top, paddingBottom: bottom } = styles.TutorialFinishWindow;
    const message = createMessage('TutorialFinishWindow.text', width, { gameTitle: mirvane.config.title });
    // With `closeButton: false` the window has no cross, which leaves OK as the button to close it
    // with.
    super.onWindowLoaded({
      title: 'TutorialFinishWindow.title',
      name: 'tutorialfinishwindow',
      content: wrapWithPadding(message, { top, bottom }),
      button: { text: 'OK' },
      closeButton: false,
    });
  }
}
