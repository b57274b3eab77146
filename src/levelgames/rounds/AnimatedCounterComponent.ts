/*
 * Shows a number that counts step by step from one value to another, pulsing at each. Building
 * sets the size and the first number, and nothing moves until runAnimation is called. After that
 * step calls itself at the end of each pulse, until the last number has been shown and onFinish is
 * told.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { call, delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { mirvane } from '../../mirvane.ts';

export interface CounterOptions {
  from: number;
  to: number;
  font: FontStyle;
  /** Seconds to grow, to shrink, and to rest. */
  time?: number;
  scale?: number;
  /** Each number has its sound. */
  sfx?: boolean;
  onFinish?(): void;
}

const countSound = composed<number>([1, 2, 3], (number) => url('tournament', `countdown_effect_${number}`));

/** Counts up or down, and pulses with each number. */
export class AnimatedCounterComponent extends Node {
  private text!: LabelTTF;
  private readonly increment: number;
  private current: number;
  private started = false;

  constructor(private readonly options: CounterOptions) {
    super();
    const { from, to } = options;
    // Gives 1, -1 or 0. The two values must lie a whole number apart, or the end is never met
    // exactly. If they are equal, the counter finishes at once without a pulse.
    this.increment = Math.sign(to - from);
    this.current = from;
  }

  override build(): void {
    const { from, to, font } = this.options;
    // The node is measured with as many zeros as the longer number has digits, so from 10 to 9 it
    // keeps the width of '00' and the numbers stay centred.
    const widest = Math.max(String(from).length, String(to).length);
    this.text = __generateNotLocalizedText('0'.repeat(widest), font);
    this.setContentSize(this.text.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.text.setPlainString(String(from));
    this.addChild(this.text).setPosition(this.width / 2, this.height / 2);
  }

  runAnimation(): void {
    // A second call would start a second chain of steps on the same text and count too fast.
    if (this.started) return;
    this.started = true;
    this.step();
  }

  private step(): void {
    const { increment, options, text } = this;
    const { to, time = 0.3, scale = 1.3, sfx, onFinish } = options;
    // The end lies one step past the last number, so that this one pulses too: from 3 to 1 the
    // pulses show 3, 2 and 1, and the counter stops at 0 without showing it.
    if (this.current === to + increment) {
      onFinish?.();
      return;
    }
    const count = call(() => {
      text.setPlainString(String(this.current));
      if (sfx) mirvane.audio.playSound(countSound(this.current));
    });
    const goOn = call(() => {
      this.current += increment;
      this.step();
    });
    // The number changes when the text is largest. Growing, shrinking and resting take the same
    // time, so with the default 0.3 a number lasts 0.9 seconds, and from 3 to 1 it takes 2.7 until
    // onFinish.
    text.runAction(sequence(scaleTo(time, scale), count, scaleTo(time, 1), delay(time), goOn));
  }
}
