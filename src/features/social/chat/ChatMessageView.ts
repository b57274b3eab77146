/*
 * Shows one chat message as a bubble with its time, and for the player's own messages a mark of
 * how far they have come. build makes the parts that last, while layOut replaces the content and
 * sizes everything around it, so it can run again after a new window size or a changed message.
 * The height follows from the content; whoever stacks these views has to place them anew after
 * layOut.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Color } from '../../../engine/Color.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Chat } from './Chat.ts';
import { type ChatMessage, MESSAGE_TYPE } from './ChatMessage.ts';
import { getChatArea } from './chatArea.ts';
import { GiftContentView } from './GiftContentView.ts';

/** Of a text, in parts of the window. */
const WIDTH = 0.7;
const WHITE = new Color(255, 255, 255);

/** A message in its bubble: the help desk's on the left, the player's on the right. */
export class ChatMessageView extends Node {
  private bubble!: NineSlice;
  private time!: LabelTTF;
  /**
   * Added as a child only for the player's own messages; a response leaves it unused.
   */
  private readonly mark = new Sprite();
  private content!: Node;

  constructor(
    public chatMessage: ChatMessage,
    private readonly chat: Chat,
  ) {
    super();
  }

  override build(): void {
    const { isResponse, postDate } = this.chatMessage;
    this.bubble = createScale9Sprite(
      isResponse ? frame('chat', 'dialog_box_white') : frame('chat', 'dialog_box_green'),
      Scale9Rect.TwoPixelXY,
    );
    this.time = __generateNotLocalizedText(formatTime(postDate), styles.ChatMessageView.fonts.time);
    this.addChild(this.bubble);
    this.addChild(this.time);
    if (!isResponse) this.addChild(this.mark);
    this.layOut();
  }

  /** It keeps its place. What the player could take has been taken, or was read. */
  updateContent(message: ChatMessage): void {
    const before = this.chatMessage;
    this.chatMessage = message;
    // Only these two fields cause a new layout. A change of text or status alone is stored but
    // stays unseen until the next layOut.
    if (message.tag !== before.tag || message.readByUser !== before.readByUser) this.layOut();
  }

  layOut(): void {
    const { chatMessage: message } = this;
    const { text, padding, dimmed } = styles.ChatMessageView;
    const { width: windowWidth } = getChatArea();
    // The upper bound is applied last: a window of 1000 asks for 700, which is then held between
    // text.min and text.max.
    const width = Math.min(Math.max(windowWidth * WIDTH, text.min), text.max);
    // Messages of other dialogues are dimmed. A temporary one is exempt, whatever the chat says of
    // its dialogue.
    const isOpen = this.chat.isFromActiveOrUnreadDialogue(message) || message.type === MESSAGE_TYPE.TEMPORARY;
    // There is no content yet on the first pass; later the old one has to go, or both would be
    // drawn.
    this.content?.removeFromParent();
    this.content = this.addChild(
      message.gift ? GiftContentView.create(message, this.chat) : this.createText(width, isOpen),
    );
    // The bubble takes its height from this size, so it has to be set first.
    this.setContentSize(windowWidth, this.content.height + padding);
    this.bubble.setContentSize(width + padding, this.height);
    this.bubble.color = isOpen ? WHITE : dimmed.color;
    this.bubble.opacity = isOpen ? 255 : dimmed.opacity;
    this.placeBubble();
  }

  /** The player's own words stay as he wrote them; those of the desk may be a key. */
  private createText(width: number, isOpen: boolean): Node {
    const { fonts } = styles.ChatMessageView;
    const { isResponse, message } = this.chatMessage;
    const font = isOpen ? fonts.message : fonts.dimmed;
    const label = isResponse ? generateOnlyText(message, font) : __generateNotLocalizedText(message, font);
    label.setHorizontalAlignment('left');
    label.setWrapWidth(width);
    return label;
  }

  private placeBubble(): void {
    const { side, time, mark, padding } = styles.ChatMessageView;
    const { bubble, content, height } = this;
    const { isResponse } = this.chatMessage;
    const isWide = mirvane.wideMode.mode !== WideMode.VERTICAL;
    const atLeft = isWide ? side.response.horizontal : side.response.vertical;
    const left = isResponse ? atLeft : this.width - side.own - bubble.width;
    bubble.setPosition(left + bubble.width / 2, height / 2);
    // A gift sits in the middle of the bubble. A text starts half a padding from its left edge:
    // with a padding of 40 and a label 100 wide the centre is at 70, so the label runs from 20 to
    // 120.
    const contentX = this.chatMessage.gift ? bubble.width / 2 : padding / 2 + content.width / 2;
    content.setPosition(left + contentX, height / 2 + (this.chatMessage.gift ? 0 : padding / 8));
    const right = left + bubble.width - time.right;
    // The player's own time moves left by the width kept for the mark.
    this.time.setPosition(right - this.time.width / 2 - (isResponse ? 0 : mark), time.bottom);
    if (isResponse) return;
    this.mark.setSpriteFrame(this.findMark());
    this.mark.setPosition(right - mark / 2, time.bottom);
  }

  private findMark(): string {
    const { readByUser, type } = this.chatMessage;
    // Having been read outranks the type, so even a temporary message would show the read mark.
    if (readByUser) return frame('chat', 'checkmark_read');
    return type === MESSAGE_TYPE.TEMPORARY ? frame('chat', 'checkmark_tmp') : frame('chat', 'checkmark_sent');
  }
}

function formatTime(time: number): string {
  // The language shapes the digits and the separator, but the clock stays at 24 hours, in the
  // device's time zone.
  const { language } = mirvane.settings;
  return new Date(time).toLocaleTimeString(language, { hour: '2-digit', minute: '2-digit', hour12: false });
}
