/*
 * Keeps a label for every text in the same spot and makes one of them visible at a time. `build`
 * creates the labels and shows the first, but the turns begin with `reinitTimer`, which the owner
 * or a click on the arrow has to call. The timer and the arrow both change texts through `next`.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { call, delay, repeatForever, sequence } from '../../engine/actions/index.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { generateOnlyText } from './kit/texts.ts';
import type { LabelTTF } from './text/LabelTTF.ts';

/**
 * Seconds.
 */
const SHOWN_FOR = 5;

/** Shows several texts in turn in one place. */
export class AutoScrollText extends Node {
  private labels: LabelTTF[] = [];
  index = 0;

  constructor(
    readonly texts: readonly string[],
    readonly options: { width: number; height: number; font?: FontStyle },
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.initContentSize(options.width, options.height);
  }

  override build(): void {
    const { width, height, font = styles.FONTS.WINDOW_TEXT } = this.options;
    this.labels = this.texts.map((text) => {
      const label = generateOnlyText(text, font);
      label.setHorizontalAlignment('center');
      label.setWrapWidth(width);
      // Fitted after wrapping, since the height depends on how many lines the text takes at this
      // width.
      label.fitTo(undefined, height);
      label.setPosition(width / 2, height / 2);
      label.visible = false;
      return this.addChild(label);
    });
    this.createArrow(font);
    this.setTextByIndex(0);
  }

  next(): void {
    // Goes round: with three texts, 2 is followed by 0.
    this.setTextByIndex((this.index + 1) % this.labels.length);
  }

  /** Starts the turns anew; without it the texts stand still. */
  reinitTimer(): void {
    // Without this every call would add one more loop, and the texts would change too often.
    this.stopAllActions();
    this.runAction(
      repeatForever(
        sequence(
          delay(SHOWN_FOR),
          call(() => this.next()),
        ),
      ),
    );
  }

  setTextByIndex(index: number): void {
    const [old, shown] = [this.labels[this.index], this.labels[index]];
    // Hiding comes first, because both may be the same label, as in `build` or with a single text;
    // the other order would leave it hidden.
    if (old) old.visible = false;
    if (shown) shown.visible = true;
    this.index = index;
  }

  private createArrow(font: FontStyle): void {
    const { width, height, place } = styles.AutoScrollText.arrow;
    const box = new Node();
    box.setContentSize(width, height);
    box.setAnchorPoint(0.5, 0.5);
    const arrow = generateOnlyText('▼', font);
    arrow.setPosition(width / 2, height / 2);
    box.addChild(arrow);
    this.addChild(box);
    box.setPositionRound(place);
    // The click also restarts the wait, so that the text just chosen stays for its full five
    // seconds.
    onClick(box, () => {
      this.next();
      this.reinitTimer();
    });
  }
}
