/*
 * Keeps one button in a box of fixed size and swaps it whole when it goes from ready to resting or
 * back. The state comes from getPause alone: more than 0 means a disabled button with a clock.
 * When the clock runs out getPause is asked again, so the button wakes only if no pause is left.
 * The owner has to call refresh when the pause may have changed in between.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Button, type ButtonType } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';

/**
 * The text and icons serve both states: they are the button's own while it is ready, and the title
 * above the clock while it rests.
 */
interface RestingButtonOptions extends Size {
  type: ButtonType;
  text: string;
  icons?: Record<string, string>;
  /** Milliseconds until it can be pressed. */
  getPause(): number;
  onClicked(): void;
}

/** Rests for a while after the player has written, and says how long. */
export class RestingButton extends Node {
  private button: Button | undefined;
  /** While it rests. */
  private countDown: CountDown | undefined;

  constructor(private readonly options: RestingButtonOptions) {
    super();
  }

  override build(): void {
    const { width, height } = this.options;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.refresh();
  }

  /** The pause may have begun, changed its length, or ended before its time. */
  refresh(): void {
    const pause = this.options.getPause();
    // Compares whether the button rests with whether it should. At first there is no button, and
    // undefined differs from both true and false, so one is always made. A resting button whose
    // pause is now 5000 keeps its clock and only gets the new time; a ready one with a pause of 0
    // is left alone.
    if (this.button?.disabled !== pause > 0) this.show(pause);
    else if (pause > 0) this.countDown?.resetTimeLeft(pause);
  }

  private show(pause: number): void {
    const { width, height, type, text, icons, onClicked } = this.options;
    this.button?.removeFromParent();
    // The handler is passed in both cases, and disabled is what keeps a resting button from being
    // pressed.
    const look = pause > 0 ? { content: this.createClock(pause), disabled: true } : { text, icons };
    this.button = Button.create({ width, height, type, onClicked, ...look });
    this.addChild(this.button).setPosition(width / 2, height / 2);
  }

  private createClock(pause: number): Node {
    const { text, icons, width, height } = this.options;
    const { BUTTON_TEXT, CLANS_CHAT_TIMER_TEXT: font } = styles.FONTS;
    const title = TextWithIcon.create(text, { font: BUTTON_TEXT, icons });
    // In a button of 200 by 80 the title gets at most 160 by 40, which leaves the lower half to
    // the clock.
    fitToBox(title, { width: 0.8 * width, height: 0.5 * height });
    // Calls show and not refresh, because the button is still disabled here: with some pause left,
    // refresh would only set the time of a countdown that has ended, while show makes a new one.
    const onFinish = this.createListener(() => this.show(this.options.getPause()));
    this.countDown = new CountDown(pause, { onFinish });
    const clock = CountDownView.create(this.countDown, { font });
    return Layout.create([title, clock], { direction: VERTICAL, margin: 0, x: 0 });
  }
}
