import type { Node } from '../../../engine/Node.ts';
import { CategoriesView } from './CategoriesView.ts';
import type { Chat } from './Chat.ts';
import { type ChatMessage, MESSAGE_TYPE } from './ChatMessage.ts';
import { ChatMessageView } from './ChatMessageView.ts';
import { MessageSeparatorView, ServiceMessageView } from './ServiceMessageView.ts';

/** A line of the conversation, as wide as the window. */
export interface LineView extends Node {
  chatMessage: ChatMessage;
  /** After the window's size has changed. */
  layOut(): void;
  /** The same message, as it is now. */
  updateContent(message: ChatMessage): void;
}

export const MessageViewFactory = {
  create(message: ChatMessage, chat: Chat): LineView {
    if (message.type === MESSAGE_TYPE.SERVICE || message.type === MESSAGE_TYPE.OFFLINE)
      return ServiceMessageView.create(message);
    if (message.type === MESSAGE_TYPE.SEPARATOR) return MessageSeparatorView.create(message);
    if (message.type === MESSAGE_TYPE.CATEGORIES) return CategoriesView.create(message, chat);
    return ChatMessageView.create(message, chat);
  },
};
