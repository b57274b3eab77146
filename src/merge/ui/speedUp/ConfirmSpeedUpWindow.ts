/*
 * Shows a window with a running countdown and a button that buys the remaining time. The options
 * bring the time left, the price and the callback that does the actual skipping; the window itself
 * changes no job. One countdown feeds the timer, bars payment once it reaches zero, and closes the
 * window when it finishes.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { SpeedUpOptions } from '../../../boot/doors.ts';
import { delay, repeatForever, sequence, tintTo } from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import type { Node } from '../../../engine/Node.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { calcSpeedUpPrice } from '../../game/speedUpPrice.ts';
import { createTimer } from './createTimer.ts';

const PULSE = { seconds: 0.6, rest: 0.1, color: new Color(160, 160, 160) };

/** Asks whether so much time is worth so much gold, and takes it. */
export class ConfirmSpeedUpWindow extends Window {
  private readonly countdown: CountDown;

  constructor(private readonly options: SpeedUpOptions) {
    super();
    this.countdown = new CountDown(options.timeLeft, { owner: this, onFinish: () => this.finish() });
  }

  protected override onWindowLoaded(): void {
    const { margin, text } = styles.ConfirmSpeedUpWindow;
    mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
    super.onWindowLoaded({
      name: 'ConfirmSpeedUpWindow',
      title: 'ConfirmSpeedUpWindow.title',
      person: 'worker',
      content: Layout.create(
        [createMessage('ConfirmSpeedUpWindow.text', text.width), this.createTimer(), this.createButton()],
        { direction: VERTICAL, margin, x: 0 },
      ),
    });
  }

  private finish(): void {
    // The button may have closed the window before the countdown ends, and it must not be closed
    // twice.
    if (!this.closed) this.close();
  }

  private createTimer(): Node {
    const view = createTimer(
      this.countdown,
      styles.ConfirmSpeedUpWindow.timer.width,
      this.options.totalDuration,
    );
    const { seconds, rest, color } = PULSE;
    const tint = (to: Color) => tintTo(seconds, to.r, to.g, to.b);
    // The bar is there because createTimer always asks for one. One round of the pulse lasts 0.6 +
    // 0.1 + 0.6 + 0.1 = 1.4 seconds.
    view.bar!.progress.runAction(
      repeatForever(sequence(tint(color), delay(rest), tint(styles.COLORS.WHITE), delay(rest))),
    );
    return view;
  }

  private createButton(): Node {
    const { price, timeLeft, eventName, source, callback } = this.options;
    // A price of 0 counts as none given and is worked out from timeLeft instead. Either way it is
    // set when the button is made and does not fall with the countdown.
    return UseGoldButton.create({
      ...styles.ConfirmSpeedUpWindow.button,
      type: styles.UI.Button.Images.button_blue,
      price: price || calcSpeedUpPrice(timeLeft),
      canCoins: true,
      eventName,
      source,
      // The time may have run out a moment ago: then there is nothing left to pay for.
      filter: () => !this.closed && this.countdown.getTimeLeft() > 0,
      // The callback comes first, while the window is still open; closing follows in the same
      // click.
      onClicked: () => {
        callback();
        this.close();
      },
    });
  }
}
