/*
 * Shows a clock icon beside a background strip on which the time left counts down. The layout
 * starts empty; `build` makes both parts, fits the countdown's view into the strip and hands them
 * over as items.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HORIZONTAL } from '../kit/constants.ts';
import { createSprite, Scale9Rect } from '../kit/sprites.ts';
import { Layout } from '../Layout.ts';
import { CountDown } from '../time/CountDown.ts';
import { CountDownView, standingAt } from './CountDownView.ts';

/** A clock and the time left, which ends with the widget. */
export class Timer extends Layout {
  constructor(
    private readonly timeLeft: number,
    private readonly onFinish?: () => void,
    private readonly look: { width?: number; font?: FontStyle } = {},
  ) {
    super([], { direction: HORIZONTAL, margin: styles.Timer.margin });
  }

  override build(): void {
    const { timeLeft, onFinish } = this;
    const { height, timer, padding, width: usualWidth } = styles.Timer;
    const { width = usualWidth, font = styles.FONTS.TIMER_TEXT } = this.look;
    const image = frame('big_timer', 'big_timer_bg_png');
    const background = createSprite({ image, scale9: Scale9Rect.TwoPixelXY, width, height });
    const icon = new Sprite(frame('big_timer', 'big_timer_png'));
    // The style's margin of -40 makes the two items overlap, and this keeps the clock on top.
    icon.zOrder = 1;
    // With no time left the view stands at zero and `onFinish` isn't called.
    const countDown = timeLeft > 0 ? new CountDown(timeLeft, { onFinish }) : standingAt(0);
    const view = CountDownView.create(countDown, { font });
    background.addChild(view);
    view.setPositionRound(timer);
    // At the usual width of 300 the time gets 300 - 2 * 36 = 228.
    view.fitTo(width - 2 * padding.x, height);
    this.setItems([icon, background]);
  }
}
