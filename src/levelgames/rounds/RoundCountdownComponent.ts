/*
 * Shows a text 3 seconds after build has scheduled it, then swaps it for a counter that runs from
 * 3 to 1 and calls the constructor's callback at its end. Text and counter share one place, so
 * both start hidden and take turns.
 */
import { styles } from '../../boot/base/styles.ts';
import { Node } from '../../engine/Node.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { AnimatedCounterComponent } from './AnimatedCounterComponent.ts';

/** Seconds until it says what comes, and until it counts. */
const SAY = 3;
const COUNT = 1.5;

/** Three, two, one, and the next round begins. */
export class RoundCountdownComponent extends Node {
  constructor(private readonly onFinish: () => void) {
    super();
  }

  override build(): void {
    const { WHITE_TEXT: font } = styles.FONTS;
    const { below } = styles.RoundCountdownComponent;
    const text = generateOnlyText('RoundCountdownComponent.text', font);
    const counter = AnimatedCounterComponent.create({
      ...{ from: 3, to: 1, font, scale: 1.5, sfx: true },
      onFinish: this.onFinish,
    });
    this.setContentSize(Math.max(text.width, counter.width), text.height + below);
    this.setAnchorPoint(0.5, 0.5);
    for (const node of [text, counter]) {
      node.visible = false;
      this.addChild(node).setPosition(this.width / 2, below + text.height / 2);
    }
    this.scheduleOnce(() => {
      text.visible = true;
    }, SAY);
    // Both delays start in build, which is why COUNT is added to SAY: the counter starts at 4.5
    // seconds, when the text has stood for 1.5.
    this.scheduleOnce(() => {
      text.visible = false;
      counter.visible = true;
      counter.runAnimation();
    }, SAY + COUNT);
  }
}
