/*
 * Two kinds of line that only show something: a centred text and a thin rule between dialogues.
 * Each adds its child in `build` and then calls `layOut`, which works everything out from the chat
 * area's present width. The same `layOut` serves again when the window's size changes, so it may
 * run any number of times and must add no children.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import type { ChatMessage } from './ChatMessage.ts';
import { getChatArea } from './chatArea.ts';

/** A date, a greeting or a notice. */
export class ServiceMessageView extends Node {
  private text!: LabelTTF;

  constructor(readonly chatMessage: ChatMessage) {
    super();
  }

  override build(): void {
    this.text = generateOnlyText(this.chatMessage.message, styles.ServiceMessageView.font);
    this.text.setHorizontalAlignment('center');
    this.addChild(this.text);
    this.layOut();
  }

  /**
   * The wrap width comes first: the text's height depends on it, and the line's height is taken
   * from the text. `padding` is the sum of both sides, so 50 leaves 25 at each edge.
   */
  layOut(): void {
    const { padding } = styles.ServiceMessageView;
    const { width } = getChatArea();
    this.text.setWrapWidth(width - padding);
    this.setContentSize(width, this.text.height + padding);
    this.text.setPosition(width / 2, this.height / 2);
  }

  updateContent(): void {}
}

/** Between two dialogues. */
export class MessageSeparatorView extends Node {
  private readonly line = createScale9Sprite(frame('chat', 'dialogue_separator'), Scale9Rect.TwoPixelXY);

  constructor(readonly chatMessage: ChatMessage) {
    super();
  }

  override build(): void {
    this.addChild(this.line);
    this.layOut();
  }

  layOut(): void {
    const { height, line, besides } = styles.MessageSeparatorView;
    const { width } = getChatArea();
    this.setContentSize(width, height);
    // `besides` counts both ends: with 80 the rule stops 40 short of either edge.
    this.line.setContentSize(width - besides, line);
    this.line.setPosition(width / 2, height / 2);
  }

  updateContent(): void {}
}
