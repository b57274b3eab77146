/*
 * Builds a window from a single message, with the game's title filled in, and hands it to the base
 * window with an OK button and no close button.
 */
import { styles } from '../../../boot/base/styles.ts';
import { mirvane } from '../../../mirvane.ts';
import { wrapWithPadding } from '../../ui/kit/arrange.ts';
import { createMessage } from '../../ui/windows/message.ts';
import { Window } from '../../ui/windows/Window.ts';

/** Praises the player who has finished the lessons. */
export class TutorialFinishWindow extends Window {
  protected override onWindowLoaded(): void {
    // The two paddings are renamed to the keys that wrapWithPadding is given.
    const { width, paddingTop: top, paddingBottom: bottom } = styles.TutorialFinishWindow;
    const message = createMessage('TutorialFinishWindow.text', width, { gameTitle: mirvane.config.title });
    super.onWindowLoaded({
      title: 'TutorialFinishWindow.title',
      name: 'tutorialfinishwindow',
      content: wrapWithPadding(message, { top, bottom }),
      button: { text: 'OK' },
      closeButton: false,
    });
  }
}
