import { host } from '../../../engine/host.ts';
import { RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { type ChatGift, readGift } from './ChatGift.ts';

export const MESSAGE_TYPE = {
  /** Of the conversation. */
  CHAT: 0,
  /** A line in the middle: a date, a greeting, a notice. */
  SERVICE: 1,
  /** The player's own while it is being sent. */
  TEMPORARY: 2,
  /** Between two dialogues. */
  SEPARATOR: 3,
  /** The player chooses what he writes about. */
  CATEGORIES: 4,
  /** The server does not answer. */
  OFFLINE: 5,
} as const;

export type MessageType = (typeof MESSAGE_TYPE)[keyof typeof MESSAGE_TYPE];

/** These close a dialogue. */
const CLOSED = ['resolved', 'no answer needed'];
let lastTemporary = 0;

/** A line of the conversation, and what the server has said of it. */
export class ChatMessage {
  message = '';
  /** Milliseconds. */
  postDate = 0;
  /** From the help desk. */
  isResponse = false;
  readByUser = false;
  tag = '';
  status = '';
  dialogueId = '';
  /** Only the help desk gives any. */
  gift: ChatGift | undefined;

  private constructor(
    readonly id: string,
    readonly type: MessageType,
    values: Partial<ChatMessage> = {},
  ) {
    Object.assign(this, values);
  }

  static fromData(record: Readonly<Record<string, unknown>>): ChatMessage {
    const fields = new RecordFields(record);
    const text = (name: string) => fields.text(name) ?? '';
    const message = text('message');
    const tag = text('tag');
    const isResponse = fields.flag('isResponse') ?? false;
    const isGift = isResponse && (tag === 'gift' || tag === 'takengift');
    return new ChatMessage(text('id'), MESSAGE_TYPE.CHAT, {
      message,
      tag,
      isResponse,
      postDate: readDate(record.postDate),
      readByUser: fields.flag('readByUser') ?? false,
      status: text('status'),
      dialogueId: text('dialogueId'),
      gift: isGift ? readGift(message) : undefined,
    });
  }

  static createServiceMessage(message: string, id = `service_${message}`): ChatMessage {
    return new ChatMessage(id, MESSAGE_TYPE.SERVICE, { message });
  }

  static createSeparator(dialogueId: string): ChatMessage {
    return new ChatMessage(`separator_${dialogueId}`, MESSAGE_TYPE.SEPARATOR);
  }

  /** The player may send the same text twice. */
  static createTemporaryMessage(message: string): ChatMessage {
    const id = `tmp_${++lastTemporary}`;
    return new ChatMessage(id, MESSAGE_TYPE.TEMPORARY, { message, postDate: host.now() });
  }

  static createOfflineNotice(): ChatMessage {
    return new ChatMessage('offline', MESSAGE_TYPE.OFFLINE, { message: 'ClansCupIcon.noConnectionTip' });
  }

  static createCategoryButtons(): ChatMessage {
    return new ChatMessage('category_buttons', MESSAGE_TYPE.CATEGORIES);
  }

  hasGift(): boolean {
    return this.gift !== undefined;
  }

  isGiftTaken(): boolean {
    return this.tag === 'takengift';
  }

  /** What the game writes on its console goes to the server, for the help desk alone to ask for. */
  isTurningOnConsoleStream(): boolean {
    return this.isResponse && this.tag === 'stream_on';
  }

  isTurningOffConsoleStream(): boolean {
    return this.tag === 'stream_off';
  }

  isClosing(): boolean {
    return CLOSED.includes(this.status);
  }
}

function readDate(value: unknown): number {
  const date = new Date(typeof value === 'number' ? value : String(value)).getTime();
  return Number.isFinite(date) ? date : host.now();
}
