/*
 * Asks the player whether to leave, with a red button for going and another for playing on. The
 * caller's options decide the question, what is shown as lost and what happens afterwards. Both
 * buttons close the window; the exit button first queues the caller's action, so that it runs once
 * the closing is over.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { RewardsListComponent } from '../../../framework/rewards/RewardsListComponent.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';

/**
 * Everything here may be left out: the window then asks its standard question, shows no losses,
 * and leaving does no more than close it.
 */
export interface ConfirmExitOptions {
  /** Runs when the window has closed and the player wants to leave. */
  action?(): void;
  /** A message key. */
  text?: string;
  /** What he has won so far, and loses. */
  reward?: RewardMap;
  /** Shows what he would lose. */
  createLosses?(): Node | undefined;
}

/** Makes sure that the player wants to leave. */
export class ConfirmExitWindow extends Window {
  constructor(private readonly leaving: ConfirmExitOptions = {}) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { button } = styles.ConfirmExitWindow;
    super.onWindowLoaded({
      name: 'confirmexitwindow',
      title: 'ConfirmExitWindow.title',
      content: this.createContent(),
      person: { role: 'hero', emotion: 'sad' },
      closeByBackButton: true,
      buttons: [
        Button.create({
          ...button,
          text: textKey('Exit'),
          type: styles.UI.Button.Images.button_red,
          // Only this button goes through `leave`; the other one calls `close` directly, so the
          // action is not queued.
          onClicked: () => this.leave(),
        }),
        Button.create({ ...button, text: textKey('PlayOn'), onClicked: () => this.close() }),
      ],
    });
  }

  private createContent(): Layout {
    // `createLosses` is taken off the options and called on its own, so it cannot rely on `this`
    // being the options object.
    const { createLosses, text, reward } = this.leaving;
    const { text: message, margin, rewards } = styles.ConfirmExitWindow;
    return Layout.create(
      [
        createMessage(text ?? textKey('AreYouSure'), message.width),
        createLosses?.(),
        reward &&
          RewardsListComponent.create(reward, { font: styles.FONTS.WINDOW_TEXT, margin: rewards.margin }),
      ],
      { direction: VERTICAL, margin, x: 0 },
    );
  }

  private leave(): void {
    const { action } = this.leaving;
    // Queued before `close`, so that it is already in the list when the closing begins. The
    // function is handed over bare and, like `createLosses`, loses its `this`.
    if (action) this.closeAnimationCallbacks.push(action);
    this.close();
  }
}
