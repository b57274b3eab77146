/*
 * Keeps one view for each message id and stacks them in a scrolled list. updateMessages is the
 * centre: it creates or updates the views from chat.messages, adds up their heights, places them
 * from the top down and scrolls to the end. The chat's events and a new window size lead back to
 * it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { Node } from '../../../engine/Node.ts';
import { SCROLLS, ScrollView } from '../../../framework/ui/scroll/ScrollView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Chat } from './Chat.ts';
import type { ChatMessage, MessageType } from './ChatMessage.ts';
import { getChatArea } from './chatArea.ts';
import { type LineView, MessageViewFactory } from './MessageViewFactory.ts';

/** The conversation, the newest line at the bottom. */
export class ChatView extends Node {
  private readonly lines = new Node();
  private readonly scroll = ScrollView.create(null, { scrollBarEnabled: false });
  /** By the ids of their messages, in the order in which they came. */
  private readonly messageViews = new Map<string, LineView>();

  constructor(private readonly chat: Chat) {
    super();
  }

  override build(): void {
    this.addChild(this.scroll);
    this.place();
    this.updateMessages();
    const { chat } = this;
    chat.on('messagesUpdated', () => this.updateMessages(), this);
    chat.on('removeMessagesByType', (type) => this.removeMessagesByType(type), this);
    mirvane.eventBus.on('changeSceneSize', () => this.onChangeSize(), this);
  }

  private place(): void {
    const { top, bottom } = styles.ChatScene.conversation;
    const area = getChatArea();
    this.scroll.setContentSize(area.width, area.height - top - bottom);
    this.scroll.setPosition(area.width / 2, area.y + bottom + this.scroll.height / 2);
  }

  private onChangeSize(): void {
    this.place();
    // The views must be laid out first, since their new heights decide the positions set by
    // updateMessages.
    for (const view of this.messageViews.values()) view.layOut();
    this.updateMessages();
  }

  removeMessagesByType(type: MessageType): void {
    for (const [id, view] of [...this.messageViews]) {
      if (view.chatMessage.type !== type) continue;
      view.removeFromParent();
      this.messageViews.delete(id);
    }
    // This reads chat.messages again, so a message of that type still in the list would get a new
    // view at once.
    this.updateMessages();
  }

  updateMessages(): void {
    for (const message of this.chat.messages) this.showMessage(message);
    const { margin } = styles.ChatScene.conversation;
    const views = [...this.messageViews.values()];
    const height = views.reduce((sum, view) => sum + view.height + margin, 0);
    // At least as high as the scroll, so a short conversation begins at the top. Heights of 50 and
    // 70 with a margin of 10 need 140: the views then stand at 90 and 10.
    this.lines.setContentSize(this.scroll.width, Math.max(height, this.scroll.height));
    let top = this.lines.height;
    for (const view of views) {
      view.setPosition(0, top - view.height);
      top -= view.height + margin;
    }
    if (this.scroll.innerContent) this.scroll.updateInnerContent();
    else this.scroll.setInnerContent(this.lines);
    // Each update jumps to the end, even if the player had scrolled up.
    this.scroll.scrollTo(SCROLLS.LOWER_RIGHT);
  }

  private showMessage(message: ChatMessage): void {
    // A known view keeps its place in the map, and with it its place in the list.
    const known = this.messageViews.get(message.id);
    if (known) {
      known.updateContent(message);
      return;
    }
    const view = MessageViewFactory.create(message, this.chat);
    this.lines.addChild(view);
    this.messageViews.set(message.id, view);
  }
}
