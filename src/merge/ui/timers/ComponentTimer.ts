/*
 * Draws a countdown bar from a time source and can put one button under it. On build the source
 * becomes a CountDownView; runFast swaps that view for one fed by a FastCountdown, with the same
 * options. Subclasses decide when the button comes and goes, so the clock and the button are
 * replaced independently of each other.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { removeSelf, repeat, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import {
  type CountDownStyle,
  CountDownView,
  type TimeSource,
} from '../../../framework/ui/views/CountDownView.ts';
import { SPEED_UP } from '../../game/events.ts';
import { FastCountdown } from './FastCountdown.ts';

export interface ComponentTimerOptions
  extends Partial<Pick<NonNullable<CountDownStyle['bar']>, 'type' | 'reversed'>> {
  /** Milliseconds of a full bar; the time left when not given. */
  fullValue?: number;
}

/** How far the clock swells while time runs fast, and how quickly its button comes and goes. */
const PULSE = 1.15;
const BUTTON = { seconds: 0.2, small: 0.3 };

/** The small clock under a unit that takes its time. */
export class ComponentTimer extends Node {
  protected countdown: CountDownView | undefined;
  private button: Button | undefined;

  constructor(
    private readonly source: TimeSource,
    protected readonly options: ComponentTimerOptions = {},
  ) {
    super();
  }

  override build(): void {
    this.createTimer(this.source, this.options);
  }

  /** Takes the place of the clock before. */
  protected createTimer(source: TimeSource, options: ComponentTimerOptions): void {
    // The default applies only when type is undefined, so a caller can change one option and keep
    // the rest.
    const { type = ScaledProgressBar.Types.blue_with_frames, reversed, fullValue } = options;
    this.countdown?.removeFromParent();
    this.countdown = CountDownView.create(source, {
      font: styles.FONTS.COMPONENT_TIMER_TEXT,
      bar: { type, reversed, fullValue, width: styles.ComponentTimer.width },
      icon: { json: json('merge', 'timer_icon_json') },
    });
    this.addChild(this.countdown);
  }

  /** So many milliseconds vanish within the duration. */
  runFast(left: number, limit: number, duration: number): void {
    this.createTimer(new FastCountdown(left, limit, duration), this.options);
    // Whole pulses are fitted into the duration: 2500 ms gives 3 pulses, each half lasting 2.5 / 3
    // / 2, about 0.42 seconds. The last one ends at scale 1.
    const count = Math.ceil(duration / 1000);
    const seconds = duration / 1000 / count / 2;
    this.countdown!.runAction(repeat(sequence(scaleTo(seconds, PULSE), scaleTo(seconds, 1)), count));
  }

  /**
   * Does not remove an earlier button, so call hideButton first when one may be standing.
   */
  protected showButton(
    text: string,
    onClicked: () => void,
    width = styles.ComponentTimer.button.width,
  ): void {
    const { y, height } = styles.ComponentTimer.button;
    const type = styles.UI.Button.Images.field_button_blue;
    const button = Button.create({ type, text, width, height, onClicked });
    Object.assign(button, { adviceTarget: SPEED_UP });
    button.setPosition(0, y);
    button.setScale(BUTTON.small);
    button.runAction(scaleTo(BUTTON.seconds, 1));
    this.button = this.addChild(button);
  }

  protected hideButton(): void {
    const { button } = this;
    // Cleared before the animation, so a second call finds nothing to hide.
    this.button = undefined;
    if (!button) return;
    // The button stays in the tree while it shrinks, so it must stop taking clicks now. A growing
    // action still running would pull against the shrinking one.
    button.disable();
    button.stopAllActions();
    button.runAction(sequence(scaleTo(BUTTON.seconds, BUTTON.small), removeSelf()));
  }
}
